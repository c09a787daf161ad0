namespace Kestova.Engine;

/// <summary>Something that a node can do. Override the steps of its life that matter; none needs its base called.</summary>
public abstract class Component : IPiece
{
    internal List<Routine>? Routines;
    bool started;

    public Node Node { get; internal set; } = null!;
    public bool Destroyed { get; private set; }

    /// <summary>Has its life begun? Before that it is only part of a scene.</summary>
    internal bool Begun { get; private set; }

    /// <summary>Was it told that it is shown, and not yet that it is hidden?</summary>
    internal bool Live { get; private set; }

    /// <summary>Off: it is told that it is hidden and gets no frames. Its running steps go on.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) TellShown();
            else TellHidden();
        }
    } = true;

    /// <summary>Once, before anything else; parents first.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Every time it comes into sight.</summary>
    protected virtual void OnShown() { }

    /// <summary>Once, before its first frame; never inside the call that shows it.</summary>
    protected virtual void OnStart() { }

    /// <summary>Sixty times a second while it is shown.</summary>
    protected virtual void OnFrame() { }

    protected virtual void OnHidden() { }

    protected virtual void OnDestroyed() { }

    // What scripts say most often.

    protected static World World => World.Current;

    /// <summary>Runs these steps up to their first wait at once, then on. They end when this component's node is hidden or destroyed.</summary>
    public Routine Run(Steps steps) => World.Current.Run(this, steps);

    /// <summary>Ends every routine that runs on this component.</summary>
    public void StopSteps()
    {
        if (Routines is null) return;
        foreach (var routine in Routines.ToArray()) routine.Stop();
    }

    /// <summary>Calls back later, also while the node is hidden, but never once it is destroyed.</summary>
    public Delayed After(float seconds, Action action) => World.Current.After(this, seconds, action);

    /// <summary>Counts from one value to another and hands each step to <paramref name="apply"/>.</summary>
    public Tween Count(float from, float to, float seconds, Action<float> apply) =>
        World.Current.Add(new Tween(Node, () => !Destroyed, seconds, () => t => apply(from + (to - from) * t)));

    /// <summary>How often it has begun to look different.</summary>
    internal int Looks { get; private set; }

    /// <summary>Sets what can be seen: the stage is drawn anew when it differs.</summary>
    protected void Look<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Looks++;
        World.Touch();
    }

    internal void Create()
    {
        if (Begun || Destroyed || !Node.Shown) return;
        Begun = true;
        World.Guard(this, OnCreated);
    }

    internal void TellShown()
    {
        if (Live || !Begun || !Enabled || Destroyed || !Node.Shown) return;
        Live = true;
        World.Current.Enlist(this);
        Arrive();
        World.Guard(this, OnShown);
    }

    /// <summary>Every time before <see cref="OnShown"/>.</summary>
    internal virtual void Arrive() { }

    internal void TellHidden()
    {
        if (!Live) return;
        Live = false;
        World.Guard(this, OnHidden);
    }

    internal void End()
    {
        TellHidden();
        StopSteps();
        if (Destroyed) return;
        Destroyed = true;
        if (Begun) World.Guard(this, OnDestroyed);
    }

    internal void StartOnce()
    {
        if (started || !Live) return;
        started = true;
        World.Guard(this, OnStart);
    }

    internal void Frame()
    {
        if (Live && started && !Node.Waits) World.Guard(this, OnFrame);
    }

    public override string ToString() => $"{GetType().Name} on \"{Node?.Path}\"";
}
