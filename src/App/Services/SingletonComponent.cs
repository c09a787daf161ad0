namespace Kestova.App;

/// <summary>A service of which a world has only one, reached through its type.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>
{
    /// <summary>Does it outlive the scene that brings it?</summary>
    public bool UnDestroy = true;

    static T? instance => World.The<T>();

    /// <summary>The one on stage, also when its own start is still to come. Where <see cref="Exists"/> says no it is null.</summary>
    public static T Instance
    {
        get
        {
            if (instance is null && World.Find<T>() is { } found) World.Set(found);
            return instance!;
        }
    }

    public static bool Exists => Instance is not null;

    /// <summary>Whoever overrides it calls it first, or <see cref="SetInstance"/> to hear whether this is the one.</summary>
    protected override void OnCreated() => SetInstance();

    /// <summary>The first one stays; a later one goes at once, with its whole node.</summary>
    protected bool SetInstance()
    {
        if (instance is { } first && first != this)
        {
            Node.Destroy();
            return false;
        }
        World.Set((T)this);
        if (UnDestroy && Node.Parent?.Above<AppScenes>() is { Node: { Parent: { } stage } }) stage.Add(Node, 0);
        return true;
    }
}
