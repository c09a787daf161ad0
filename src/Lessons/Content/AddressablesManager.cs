namespace Kestova.Lessons;

/// <summary>Finds a lesson part by its key, fetches it and locks the lesson screen's menu meanwhile.</summary>
public sealed class AddressablesManager : Component
{
    public static AddressablesManager instance => World.Current.The<AddressablesManager>() ?? throw new InvalidOperationException("no lesson player is open");

    [NotStored]
    public ILessonContent Content { get; set; } = new NoContent();

    /// <summary>Newer lessons have been asked for, whatever came of it.</summary>
    public bool catalogUpdated { get; private set; }

    protected override void OnCreated() => World.Set(this);

    /// <summary>"C3_L05_V2": the lesson has two digits.</summary>
    public static string Key(int campId, int lessonId, int partId) => $"C{campId}_L{lessonId:00}_V{partId}";

    public void LoadBundle(int campId, int lessonId, int partId, Action<float>? progressCallback, Action<Node?>? bundleDownloadCompletedCallback, Action<bool>? resultCallback) =>
        LoadBundle(Key(campId, lessonId, partId), progressCallback, bundleDownloadCompletedCallback, resultCallback);

    /// <summary>Fetches a part.</summary>
    /// <param name="bundleDownloadCompletedCallback">Gets the scene, ready to be placed, or null when it can't be read.</param>
    /// <param name="resultCallback">Hears false when there is no such part.</param>
    public void LoadBundle(string key, Action<float>? progressCallback, Action<Node?>? bundleDownloadCompletedCallback, Action<bool>? resultCallback) =>
        Run(Download(key, progressCallback, bundleDownloadCompletedCallback, resultCallback));

    Steps Download(string key, Action<float>? progressCallback, Action<Node?>? bundleDownloadCompletedCallback, Action<bool>? resultCallback)
    {
        LockMenu(true);
        var got = 0f;
        var loading = Content.Load(key, share => got = share);
        while (!loading.IsCompleted)
        {
            if (got > 0) progressCallback?.Invoke(got);
            yield return Wait.Frame;
        }
        LockMenu(false);
        if (!loading.IsCompletedSuccessfully)
        {
            Log.Warning($"{key}: {loading.Exception?.InnerException?.Message ?? "given up"}");
            bundleDownloadCompletedCallback?.Invoke(null);
        }
        else if (loading.Result is { } scene)
        {
            World.Title = key;
            foreach (var friend in scene.AllBelow<Actor>(hidden: true)) friend.Prepare();
            bundleDownloadCompletedCallback?.Invoke(scene);
            // Its lines are spoken while the child looks at the first picture, and not while that is being painted.
            yield return Wait.Frame;
            if (!scene.Alive()) yield break;
            // What waits for its turn keeps no scene that has been left.
            var shown = new WeakReference<Node>(scene);
            _ = Sounds.Current.Prepare(scene.Values<Clip>().Select(c => c.Name), areWanted: () => shown.TryGetTarget(out var it) && it.Alive());
        }
        else
        {
            Log.Warning($"Addressable key not found: {key}");
            resultCallback?.Invoke(false);
        }
    }

    static void LockMenu(bool isLocked) => GameManager.instance.menuButtonObj!.Get<Button>()!.Interactable = !isLocked;

    // A download ends with its screen.
    protected override void OnHidden() => LockMenu(false);

    /// <summary>Takes a part back from the stage; nothing else of it is kept.</summary>
    public void ReleaseInstance(Node obj) => obj.Destroy();

    /// <summary>Asks for newer lessons, once a run, and goes on when that is done.</summary>
    public void EnsureCatalogUpdatedOnce(Action? onCatalogReady)
    {
        if (catalogUpdated) onCatalogReady?.Invoke();
        else Run(UpdateCatalog(onCatalogReady));
    }

    Steps UpdateCatalog(Action? onCatalogReady)
    {
        var updating = Content.Update();
        yield return Wait.Until(() => updating.IsCompleted);
        if (!updating.IsCompletedSuccessfully) Log.Warning("Catalog update failed.");
        else Log.Info(updating.Result ? "Catalogs updated successfully." : "No catalog updates found.");
        catalogUpdated = true;
        onCatalogReady?.Invoke();
    }
}

/// <summary>Where lesson parts come from.</summary>
public interface ILessonContent
{
    /// <summary>Builds the scene of that key, on any thread; null when there is no such key. Progress runs from 0 to 1.</summary>
    Task<Node?> Load(string key, Action<float> progress);

    /// <summary>Looks for newer lessons and tells whether there were any.</summary>
    Task<bool> Update() => Task.FromResult(false);
}

sealed class NoContent : ILessonContent
{
    public Task<Node?> Load(string key, Action<float> progress) => Task.FromResult<Node?>(null);
}
