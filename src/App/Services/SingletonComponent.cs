namespace Kestova.App;

/// <summary>A component of which a world has only one. A second one takes its node away at once.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>
{
    /// <summary>Does it outlive a change of scenes?</summary>
    public bool UnDestroy = true;

    /// <summary>The one on stage, also when its own start is still to come.</summary>
    public static T Instance => Found ?? throw new InvalidOperationException($"there is no {typeof(T).Name} on stage");

    public static bool Exists => Found is not null;

    static T? Found
    {
        get
        {
            if (World.The<T>() is { } known) return known;
            if (World.Find<T>() is not { } found) return null;
            World.Set(found);
            return found;
        }
    }

    /// <summary>Whoever overrides it calls it first.</summary>
    protected override void OnCreated() => SetInstance();

    public bool SetInstance()
    {
        if (World.The<T>() is { } other && other != this)
        {
            Node.Destroy();
            return false;
        }
        World.Set((T)this);
        if (UnDestroy && Node.Parent != World.Root) Node.MoveUnder(World.Root, keepPlace: true);
        return true;
    }
}
