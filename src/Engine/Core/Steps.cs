namespace Kestova.Engine;

/// <summary>What a routine waits for: seconds, a clip's length, another routine, a tween, a condition or a frame.</summary>
public readonly struct Wait
{
    internal readonly double Seconds;
    internal readonly Func<bool>? Over;
    internal readonly bool AtFrameEnd;

    /// <summary>The steps that it waits for, if any.</summary>
    internal readonly Routine? Inner;

    /// <summary>Only time passes.</summary>
    public bool IsPause => Over is null && Seconds > 0;

    Wait(double seconds, Func<bool>? over = null, bool atFrameEnd = false, Routine? inner = null) => (Seconds, Over, AtFrameEnd, Inner) = (seconds, over, atFrameEnd, inner);

    public static readonly Wait Frame = new(0);

    /// <summary>The end of this frame, when rows and grids have found their places.</summary>
    public static readonly Wait FrameEnd = new(0, null, true);

    public static Wait Until(Func<bool> condition) => new(0, condition);

    public static implicit operator Wait(float seconds) => new(seconds);
    public static implicit operator Wait(double seconds) => new(seconds);
    public static implicit operator Wait(int seconds) => new(seconds);
    public static implicit operator Wait(Clip? clip) => new(clip?.Length ?? 0);
    public static implicit operator Wait(Routine routine) => new(0, () => routine.IsOver, inner: routine);
    public static implicit operator Wait(Tween tween) => new(0, () => tween.IsOver);
}

/// <summary>Steps on their way. They belong to the component that they run on.</summary>
public sealed class Routine
{
    readonly IEnumerator<Wait> steps;
    readonly Component owner;
    Wait wait;
    double due;
    long frame;

    internal Routine(Component owner, Steps steps) => (this.owner, this.steps) = (owner, steps);

    public bool IsOver { get; private set; }

    /// <summary>Breaks it off, and the steps that it waits for, too.</summary>
    public void Stop()
    {
        if (IsOver) return;
        IsOver = true;
        owner.Routines?.Remove(this);
        wait.Inner?.Stop();
    }

    /// <summary>Goes on to the next wait, unless what it waits for is still to come.</summary>
    internal void Advance(World world)
    {
        try
        {
            if (wait.Over?.Invoke() == false) return;
            if (steps.MoveNext())
            {
                wait = steps.Current;
                due = world.Time + wait.Seconds - World.Tick / 100;
                frame = world.FrameNumber;
                return;
            }
        }
        catch (Exception e)
        {
            Log.Error($"{owner}: {e.Message}", e);
        }
        Stop();
    }

    internal void Continue(World world, bool frameEnd)
    {
        if (IsOver || wait.AtFrameEnd != frameEnd) return;
        if (owner.Node.Waits)
        {
            due += World.Tick;
            return;
        }
        if (frameEnd || (world.FrameNumber > frame && world.Time >= due)) Advance(world);
    }
}

/// <summary>A call that comes later unless it is cancelled.</summary>
public sealed class Delayed
{
    internal readonly Component Owner;
    internal double Due;
    internal readonly Action Action;

    internal Delayed(Component owner, double due, Action action) => (Owner, Due, Action) = (owner, due, action);

    public bool IsOver { get; internal set; }

    public void Cancel() => IsOver = true;
}
