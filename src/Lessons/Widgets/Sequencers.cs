namespace Kestova.Lessons;

// Things that show one after the other.

/// <summary>Counts frames and takes a step after each interval: through a list, round and round or a number of times.</summary>
public abstract class Stepper : Component
{
    public float anim_interval;

    /// <summary>How often the list plays with <see cref="isOneplay"/>.</summary>
    public int _repeatCount = 1;

    public bool isStop, isOneplay;

    /// <summary>Begins anew whenever it is shown.</summary>
    public bool isAuto = true;

    protected double tmpTime;
    protected int idx, count;

    protected abstract int Length { get; }

    protected abstract void Show(int index);

    /// <summary>Begins anew with the first entry.</summary>
    public virtual void Init()
    {
        isStop = false;
        Begin();
    }

    /// <summary>The first entry shows at once and, after a delay, two intervals long.</summary>
    protected void Begin(float delay = 0)
    {
        (idx, count, tmpTime) = (0, _repeatCount, delay + anim_interval);
        if (Length > 0) Show(0);
    }

    protected override void OnShown()
    {
        if (isAuto) Init();
    }

    protected override void OnFrame()
    {
        if (isStop || Length == 0) return;
        tmpTime -= World.Tick;
        if (tmpTime > World.Tick / 2) return;
        tmpTime = anim_interval;
        Step();
    }

    protected virtual void Step()
    {
        if (idx < Length) Show(idx++);
        else if (isOneplay && --count < 1) isStop = true;
        else
        {
            idx = 0;
            OnWrapped();
        }
    }

    protected virtual void OnWrapped() { }
}

/// <summary>A picture that flips through sprites. The last one stays for two intervals before the list begins again.</summary>
public sealed class AnimateSpriteList : Stepper
{
    public Picture? charImg;
    public List<Sprite?> charSprites = [];
    public float initDelay;

    protected override int Length => charSprites.Count;

    protected override void OnCreated() => charImg ??= Node.Get<Picture>();

    public override void Init()
    {
        isStop = false;
        Begin(initDelay);
    }

    protected override void Show(int index)
    {
        if (charImg.Alive()) charImg.Sprite = charSprites[index];
    }
}

/// <summary>Shows one node of a list at a time.</summary>
public abstract class NodeStepper : Stepper
{
    /// <summary>Its children are the list when none is given; it is the own node when not set.</summary>
    public Node? _parent;

    public List<Node> childObjects = [];

    protected override int Length => childObjects.Count;

    protected override void OnCreated()
    {
        if (childObjects.Count == 0) childObjects = [.. (_parent ??= Node).Children];
    }

    protected override void Show(int index) => childObjects.ShowOnly(index);
}

/// <summary>A flip-book of nodes. The first one shows for two intervals.</summary>
public class AnimateObjectList : NodeStepper
{
    /// <summary>What shows when it is switched off stays.</summary>
    public bool isRemained;

    protected override void OnWrapped() => Show(0);

    protected override void OnHidden()
    {
        if (!isRemained) Show(-1);
    }
}

/// <summary>Shows the first node at once and goes on after a delay.</summary>
public sealed class AnimateObjectListDelayed : AnimateObjectList
{
    public float m_DelayedTime;

    /// <summary>Goes on from where it is.</summary>
    public override void Init() => isStop = false;

    protected override void OnShown()
    {
        if (!isAuto) return;
        Init();
        Begin(m_DelayedTime);
    }
}

/// <summary>Shows each node for one interval. It plays its number of times and leaves nothing, or with <see cref="Stepper.isOneplay"/> without end.</summary>
public sealed class AnimateObjectList1 : NodeStepper
{
    protected override void OnShown() => Begin();
    protected override void OnHidden() => Show(-1);

    protected override void Step()
    {
        if (idx < Length) idx++;
        if (idx == Length && (isOneplay || --count > 0)) idx = 0;
        Show(idx);
    }
}

/// <summary>Shows each node for its own time, round and round, or once and then none.</summary>
public sealed class FlowObject : Effect
{
    public Node[] obj = [];
    public float[] flow_interval = [];
    public bool isStop, isOneplay;

    protected override void OnStart()
    {
        if (obj.Length > 1) Begin(Flow());
    }

    Steps Flow()
    {
        for (var i = 0; ; i = (i + 1) % obj.Length)
        {
            obj[i].Show();
            if (isStop) yield break;
            yield return flow_interval[i];
            obj[i].Hide();
            if (isOneplay && i == obj.Length - 1) yield break;
        }
    }
}

/// <summary>Shows each node for its own time; the last one stays.</summary>
public abstract class Pageant : Effect
{
    public Node[] s_objs = [];
    public float[] t_intervals = [];

    protected abstract bool Again { get; }

    protected Steps Pass(bool clear)
    {
        s_objs.ShowOnly(-1);
        while (s_objs.Length > 1)
        {
            for (var i = 0; i < s_objs.Length - 1; i++)
            {
                s_objs[i].Show();
                yield return t_intervals[i];
                s_objs.ShowOnly(i + 1);
            }
            if (!Again) yield break;
            if (clear) s_objs.ShowOnly(-1);
        }
    }
}

/// <summary>Plays from the start; in a loop the last node stays while the first one shows.</summary>
public class FlowSence : Pageant
{
    public bool Loop;

    protected override bool Again => Loop;

    protected override void OnStart() => Begin(Pass(clear: false));
}

/// <summary>Plays whenever it is shown; in a loop the last node is passed over.</summary>
public sealed class ActiveObject : Pageant
{
    public bool loop;

    protected override bool Again => loop;

    protected override void OnShown() => Begin(Pass(clear: true));
}

/// <summary>The same as <see cref="FlowSence"/>; scenes know both names.</summary>
public sealed class ActiveGB : FlowSence;

/// <summary>Does something to its node's children a while after it is shown. Hidden meanwhile, it waits anew the next time.</summary>
public abstract class ChildDelay : Effect
{
    protected void ShowChildren(bool shown)
    {
        foreach (var child in Node.Children) child.Active = shown;
    }

    protected void Later(float seconds, Action act, bool again = false) => Begin(Act(seconds, act, again));

    static Steps Act(float seconds, Action act, bool again)
    {
        do
        {
            yield return seconds;
            act();
        }
        while (again);
    }
}

/// <summary>The children appear together after a while.</summary>
public sealed class DelayAfterChildActive : ChildDelay
{
    public float m_PeriodTime = 1;

    protected override void OnShown()
    {
        ShowChildren(false);
        Later(m_PeriodTime, () => ShowChildren(true));
    }
}

/// <summary>The children appear together after a while that nobody foresees.</summary>
public sealed class RandomDelayAfterChildActive : ChildDelay
{
    public float m_MinTime, m_MaxTime = 1;

    protected override void OnShown()
    {
        ShowChildren(false);
        Later(m_MinTime + (m_MaxTime - m_MinTime) * World.Random.NextSingle(), () => ShowChildren(true));
    }
}

/// <summary>The children go together after a while.</summary>
public sealed class DelayAfterChildDisable : ChildDelay
{
    public float m_PeriodTime = 1;

    protected override void OnShown()
    {
        ShowChildren(true);
        Later(m_PeriodTime, () => ShowChildren(false));
    }
}

/// <summary>Restarts what the children do, again and again.</summary>
public sealed class DelayAfterChildRefresh : ChildDelay
{
    public float m_PeriodTime = 1;

    protected override void OnShown() => Later(m_PeriodTime, () =>
    {
        ShowChildren(false);
        ShowChildren(true);
    }, again: true);
}

/// <summary>Hides its own node after a while.</summary>
public sealed class DelayAfterDisable : ChildDelay
{
    public float m_PeriodTime = 1;

    protected override void OnShown() => Later(m_PeriodTime, Node.Hide);
}
