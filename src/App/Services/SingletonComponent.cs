namespace Kestova.App;

/// <summary>A service of which a world has only one. A second one removes itself at once.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>
{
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

    /// <summary>Whoever overrides it calls it first, and goes on only when this is the one.</summary>
    protected override void OnCreated() => SetInstance();

    protected bool SetInstance()
    {
        if (Found == this) return true;
        Node.Remove(this);
        return false;
    }
}
