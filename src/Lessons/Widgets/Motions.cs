namespace Kestova.Lessons;

// Entrances, exits and ways. A motion begins anew from its first place whenever it starts.

/// <summary>Knows the place where its node belongs.</summary>
public abstract class Slide : Effect
{
    public float m_PeriodTime = 1;

    protected Vector2 placed;

    protected override void OnCreated() => placed = Node.LocalPosition;

    protected void ComeFrom(Vector2 start)
    {
        Node.LocalPosition = start;
        Play(Node.MoveLocalTo(placed, m_PeriodTime));
    }
}

/// <summary>Comes from, or goes to, a place far away in one direction.</summary>
public abstract class FarSlide : Slide
{
    public Vector2 m_Axis;
    public float m_Step = 1000;

    protected Vector2 Far => m_Axis * m_Step;
}

/// <summary>Slides in when it is shown, and perhaps again and again.</summary>
public sealed class AnimateMoveIn : FarSlide
{
    public bool isLoop;
    public float m_LoopTime = 1;

    double tmpTime;

    protected override void OnShown()
    {
        StartMove();
        tmpTime = m_LoopTime;
    }

    protected override void OnFrame()
    {
        if (!isLoop || (tmpTime -= World.Tick) > World.Tick / 2) return;
        StartMove();
        tmpTime = m_LoopTime;
    }

    public void StartMove() => ComeFrom(Far);
}

/// <summary>Stays for its time and slides out.</summary>
public sealed class AnimateMoveOut : FarSlide
{
    public float m_HideTime = 1;

    protected override void OnShown()
    {
        Node.LocalPosition = placed;
        Begin(Leave());
    }

    protected override void OnHidden() => StopSteps();

    Steps Leave()
    {
        yield return m_PeriodTime;
        Play(Node.MoveLocalTo(Far, m_HideTime));
    }
}

/// <summary>Slides out when it is switched off.</summary>
public sealed class AnimateMoveInOutOnDisable : FarSlide
{
    protected override void OnHidden()
    {
        Node.LocalPosition = placed;
        Play(Node.MoveLocalTo(Far, m_PeriodTime));
    }
}

/// <summary>Slides in from afar; or from another node's place, after a delay and perhaps again and again.</summary>
public sealed class AnimateGame : FarSlide
{
    public bool isUseTarget, isLoop;
    public Node? m_StartPos;
    public float m_DelayTime;

    protected override void OnShown()
    {
        if (isUseTarget) Begin(Enter());
        else ComeFrom(Far);
    }

    public Steps StartMove() => Only(Enter());

    Steps Enter()
    {
        yield return m_DelayTime;
        do
        {
            if (!m_StartPos.Alive()) yield break;
            ComeFrom(m_StartPos.LocalPosition);
            yield return m_PeriodTime;
        }
        while (isLoop);
    }
}

/// <summary>Flies in from two screens away.</summary>
public sealed class animationToCurrent : Slide
{
    public bool isRight;

    protected override void OnShown() => ComeFrom(Node.LocalPosition + new Vector2((isRight ? 2 : -2) * World.Width, 0));
}

/// <summary>Glides from point to point.</summary>
public sealed class AnimateMove : Effect
{
    public Node?[] m_Position = [];

    /// <summary>For each stretch between two points.</summary>
    public float m_PeriodTime = 3;

    protected override void OnShown() => Begin(Glide());
    protected override void OnHidden() => Halt();

    Steps Glide()
    {
        var points = m_Position.Where(Life.Alive).ToArray();
        if (points.Length > 0) Node.Position = points[0]!.LocalPosition;
        foreach (var point in points.Skip(1)) yield return Play(Node.MoveTo(point!.LocalPosition, m_PeriodTime));
    }
}

/// <summary>Shakes: from the first point to each of the others in turn, without end.</summary>
public sealed class AnimateVibrate : Effect
{
    public Node?[] m_Position = [];

    /// <summary>Jumps back to the first point after each leg.</summary>
    public bool isAnimStop;

    /// <summary>For all legs together.</summary>
    public float m_PeriodTime = 1;

    protected override void OnShown()
    {
        if (m_Position.Length > 1 && m_Position.All(Life.Alive)) Begin(Shake());
    }

    Steps Shake()
    {
        var rest = m_Position[0]!.LocalPosition;
        var leg = m_PeriodTime / (m_Position.Length - 1);
        while (true)
        {
            Node.LocalPosition = rest;
            foreach (var point in m_Position.Skip(1))
            {
                Play(Node.MoveTo(point!, leg)).Then(() => { if (isAnimStop) Node.LocalPosition = rest; });
                yield return leg + .1f;
            }
        }
    }
}

/// <summary>Flies somewhere after a delay, or when told; hidden, it returns to its place.</summary>
public abstract class Flight : Effect
{
    public float delay, interval;

    Vector2 initVec;

    protected abstract Node? First { get; }

    protected override void OnCreated() => initVec = Node.Position;

    protected override void OnShown()
    {
        if (First.Alive()) Begin(Start());
    }

    protected override void OnHidden()
    {
        Halt();
        Node.Position = initVec;
    }

    Steps Start()
    {
        yield return delay;
        MovePlay();
    }

    public abstract void MovePlay();
}

public sealed class C_MovingObj : Flight
{
    public Node? target;

    protected override Node? First => target;

    public override void MovePlay()
    {
        if (target.Alive()) Play(Node.MoveTo(target, interval));
    }
}

/// <summary>Spins on its way to one target and perhaps on to a second.</summary>
public sealed class C_RMoving_Obj : Flight
{
    public Node? target_1, target_2;

    /// <summary>A third of the degrees that it turns in a second.</summary>
    public float r_speed = -30;

    /// <summary>Hides the node at the end.</summary>
    public bool isInvisible;

    protected override Node? First => target_1;

    public override void MovePlay() => Fly(target_1, () => Fly(target_2, Land));

    void Fly(Node? target, Action then)
    {
        if (target.Alive()) Play(Node.MoveTo(target, interval)).Each(_ => Node.Angle += 3 * r_speed * (float)World.Tick).Then(then);
        else then();
    }

    void Land()
    {
        if (isInvisible) Node.Hide();
    }
}

/// <summary>Brings a node in after a delay and leads it from stop to stop.</summary>
public sealed class AccordingMove : Effect
{
    public float m_DelayTime;
    public Node? m_Trans;
    public PosList[] m_PosList = [];

    protected override void OnStart() => Begin(Lead());

    Steps Lead()
    {
        if (!m_Trans.Alive()) yield break;
        m_Trans.Hide();
        yield return m_DelayTime;
        m_Trans.Show();
        foreach (var stop in m_PosList)
            if (stop._pos.Alive()) yield return Play(m_Trans.MoveTo(stop._pos, stop._time));
    }
}

/// <summary>Leads a node from stop to stop, once or again and again, while its own node grows with every step.</summary>
public sealed class AnimateObjectsAlongPath : Effect
{
    public Node? m_Object;
    public PosList[] m_PosList = [];
    public bool isOneplay;

    Vector2 m_orignPos;

    protected override void OnCreated() => m_orignPos = m_Object?.WorldPosition ?? default;

    protected override void OnShown() => PlayPath();

    public void PlayPath()
    {
        if (Node.Shown && m_Object.Alive() && m_PosList.Length > 0) Begin(Lead(m_Object));
    }

    Steps Lead(Node led)
    {
        led.WorldPosition = m_orignPos;
        led.Show();
        foreach (var stop in m_PosList)
        {
            yield return stop._delay;
            if (!stop._pos.Alive()) continue;
            var before = Node.Scale;
            yield return Play(led.MoveTo(stop._pos, stop._time)).Each(p => Node.Scale = before + new Vector2(stop._scale * p));
        }
        if (isOneplay) yield break;
        led.Hide();
        PlayPath();
    }
}
