namespace Kestova.Camps;

/// <summary>Things show one after the other, like the pages of a flip-book, whenever the list is shown.</summary>
public abstract class TimedList : Component
{
    /// <summary>Holds the things when none are given; it is the own node when not set.</summary>
    public Node? _parent;

    public List<Node> childObjects = [];

    /// <summary>How often all are shown.</summary>
    public int _repeatCount = 1;

    public bool isStop, isOneplay;

    int idx, count;
    double tmpTime;
    bool isOver;

    protected abstract float Seconds(int index);

    /// <summary>Which one shows when the last round is over; behind the last one is none.</summary>
    protected virtual int Rest => childObjects.Count - 1;

    /// <summary>With <see cref="isOneplay"/>: round and round, or only once.</summary>
    protected abstract bool IsEndless { get; }

    protected virtual void Ended() => isOver = true;

    protected override void OnCreated()
    {
        if (childObjects.Count == 0) childObjects = [.. (_parent ?? Node).Children];
    }

    protected override void OnShown()
    {
        (count, isOver) = (_repeatCount, false);
        if (childObjects.Count > 0) Turn(0);
    }

    protected override void OnHidden()
    {
        if (idx < childObjects.Count) childObjects[idx].Hide();
    }

    protected override void OnFrame()
    {
        if (isStop || isOver || childObjects.Count == 0) return;
        tmpTime -= World.Tick;
        if (tmpTime > 0) return;
        childObjects[idx].Hide();
        if (idx + 1 < childObjects.Count) Turn(idx + 1);
        else if (isOneplay ? IsEndless : --count > 0) Turn(0);
        else
        {
            idx = isOneplay ? childObjects.Count - 1 : Rest;
            if (idx < childObjects.Count) childObjects[idx].Show();
            Ended();
        }
    }

    void Turn(int to)
    {
        idx = to;
        childObjects[idx].Show();
        tmpTime = Seconds(idx);
    }
}

/// <summary>All things show equally long.</summary>
public abstract class EvenList : TimedList
{
    public float anim_interval;

    protected override bool IsEndless => true;
    protected override float Seconds(int index) => anim_interval;
}

/// <summary>Shown once more, it stays with the first thing.</summary>
public abstract class EvenListOnce : EvenList
{
    protected override void Ended() => isStop = true;
}

/// <summary>Each thing has its own time, and in the end all are gone.</summary>
public abstract class PacedList : TimedList
{
    public float[] anim_interval = [];

    protected override bool IsEndless => false;
    protected override int Rest => childObjects.Count;
    protected override float Seconds(int index) => anim_interval.ElementAtOrDefault(index);
}

static class FlipBooks
{
    /// <summary>A flip-book with these pages.</summary>
    public static Node Turns(this TimedList list, params IEnumerable<Node> pages) =>
        Group("flip-book", 0, 0, 0, 0, [list, .. pages.Select((page, i) => i == 0 ? page : Later(page))]);
}

public sealed class AnimateObjectListC10_L01 : EvenList;
public sealed class AnimateObjectListC10_L01_V2 : EvenList;
public sealed class AnimateObjectListC10_L02 : EvenList;
public sealed class AnimateObjectListC10_L03 : EvenList;
public sealed class AnimateObjectListC10_L04 : EvenListOnce;
public sealed class AnimateObjectListC10_L05 : EvenListOnce;
public sealed class AnimateObjectListC10_L06 : EvenListOnce;

public sealed class DelayObjectListC10_L01 : PacedList;

/// <summary>In the end the first thing is back.</summary>
public sealed class DelayObjectListC10_L01_V2 : PacedList
{
    protected override int Rest => 0;
}

public sealed class DelayObjectListC10_L02 : PacedList;
public sealed class DelayObjectListC10_L03 : PacedList;
public sealed class DelayObjectListC10_L04 : PacedList;
public sealed class DelayObjectListC10_L05 : PacedList;
public sealed class DelayObjectListC10_L06 : PacedList;
