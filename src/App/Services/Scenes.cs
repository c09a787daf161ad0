namespace Kestova.App;

/// <summary>The app's scenes by name: one is on, others may lie over it. Whatever outlives them stands beside this node.</summary>
public sealed class Scenes : SingletonComponent<Scenes>
{
    int request;

    /// <summary>How each scene is built.</summary>
    [NotStored]
    public Dictionary<string, Func<Node>> Known { get; } = [];

    /// <summary>The scene that is on, without those over it.</summary>
    public string Current { get; private set; } = "";

    /// <summary>A scene has come on, also one over another.</summary>
    public event Action<string>? Loaded;

    /// <summary>Puts a scene in place of all others in the next frame; of two requests the later one counts.</summary>
    public void Load(string name)
    {
        var mine = ++request;
        World.Post(() =>
        {
            if (mine != request || Build(name) is not { } scene) return;
            Node.Index = 0;
            Node.DestroyChildren();
            Current = name;
            Place(scene);
        });
    }

    /// <summary>Lays a scene over the one that is on.</summary>
    public void LoadOver(string name)
    {
        var under = request;
        World.Post(() =>
        {
            if (under == request && Node.Child(name) is null && Build(name) is { } scene) Place(scene);
        });
    }

    /// <summary>Takes a scene away that lies over another.</summary>
    public void Remove(string name)
    {
        if (name != Current) Node.Child(name)?.Destroy();
    }

    Node? Build(string name)
    {
        if (!Known.TryGetValue(name, out var build))
        {
            Log.Error($"there is no scene \"{name}\"");
            return null;
        }
        var scene = build();
        scene.Name = name;
        return scene;
    }

    void Place(Node scene)
    {
        Node.Add(scene);
        Loaded?.Invoke(scene.Name);
    }
}
