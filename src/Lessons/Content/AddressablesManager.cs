namespace Kestova.Lessons;

/// <summary>Finds a lesson part by its key, fetches it and locks the lesson screen's menu meanwhile.</summary>
public sealed class AddressablesManager : Component
{
    public static AddressablesManager instance => World.Current.The<AddressablesManager>() ?? throw new InvalidOperationException("no lesson player is open");

    [NotStored]
    public ILessonContent Content { get; set; } = new NoContent();

    protected override void OnCreated() => World.Set(this);

    /// <summary>"C3_L05_V2": the lesson has two digits.</summary>
    public static string Key(int campId, int lessonId, int partId) => $"C{campId}_L{lessonId:00}_V{partId}";

    /// <summary>Hands over the part's scene, ready to be placed, or null when there is none or it can't be read.</summary>
    public void LoadBundle(string key, Action<float> progress, Action<Node?> done) => Run(Download(key, progress, done));

    Steps Download(string key, Action<float> progress, Action<Node?> done)
    {
        var menu = World.Root.Tree().FirstOrDefault(n => n.Name == "MenuBtn")?.Get<Button>();
        if (menu is not null) menu.Interactable = false;
        var got = 0f;
        var loading = Content.Load(key, share => got = share);
        while (!loading.IsCompleted)
        {
            progress(got);
            yield return Wait.Frame;
        }
        if (menu is not null) menu.Interactable = true;
        var scene = loading.IsCompletedSuccessfully ? loading.Result : null;
        if (!loading.IsCompletedSuccessfully) Log.Warning($"{key}: {loading.Exception?.InnerException?.Message ?? "given up"}");
        else if (scene is null) Log.Warning($"Addressable key not found: {key}");
        // Its lines are spoken while the child looks at the first picture.
        else _ = Sounds.Current.Prepare(scene.Values<Clip>().Select(c => c.Name));
        done(scene);
    }
}

/// <summary>Where lesson parts come from.</summary>
public interface ILessonContent
{
    /// <summary>Builds the scene of that key, on any thread; null when there is no such key. Progress runs from 0 to 1.</summary>
    Task<Node?> Load(string key, Action<float> progress);
}

sealed class NoContent : ILessonContent
{
    public Task<Node?> Load(string key, Action<float> progress) => Task.FromResult<Node?>(null);
}
