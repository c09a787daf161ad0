namespace Kestova.App;

/// <summary>
/// The app's scenes by name: "Auth", "App", "ParentSetting" … One stands on the stage at a time; "Term" and "Share" open on top of it.
/// A scene changes in the next frame, so that whoever asked for it can finish. What lies outside the scenes survives.
/// </summary>
public sealed class AppScenes : SingletonComponent<AppScenes>
{
    readonly Dictionary<string, Func<Node>> builders = [];

    /// <summary>The name of the scene on the stage, without those on top of it.</summary>
    public string Current { get; private set; } = "";

    /// <summary>Tells that a scene stands, with its first screen.</summary>
    public event Action<string>? Loaded;

    protected override void OnCreated()
    {
        base.OnCreated();
        SeewoW1SoftKeyboardFallback.Install();
    }

    public void Register(string name, Func<Node> build) => builders[name] = build;

    /// <summary>Replaces everything on the stage.</summary>
    public void Load(string name) => Place(name, () =>
    {
        World.The<PopupManager>()?.Clear();
        Node.DestroyChildren();
        Current = name;
    });

    /// <summary>Opens a scene on top of the others. One that is open already begins anew.</summary>
    public void Add(string name) => Place(name, () => Remove(name));

    public void Remove(string name) => Node.Child(name)?.Destroy();

    public bool IsLoaded(string name) => Node.Child(name) is not null;

    void Place(string name, Action makeRoom)
    {
        if (!builders.TryGetValue(name, out var build))
        {
            Log.Error($"there is no scene \"{name}\"");
            return;
        }
        After(0, () =>
        {
            var scene = build();
            makeRoom();
            World.Desk.Tidy();
            scene.Name = name;
            Node.Add(scene.Fill());
            // The second tap of two was meant for the scene before.
            scene.Touchable = false;
            After(.35f, () => scene.Touchable = true);
            Loaded?.Invoke(name);
        });
    }
}
