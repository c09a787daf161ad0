namespace Kestova.Lessons;

// Fading, growing and turning. Pairs with "OnDisable" do the same when they are switched off.

public abstract class Fade : Effect
{
    public float m_StartAlpha = 1, m_EndAlpha = 1, m_PeriodTime = 1;

    // The first alpha shows even where nothing can fade, because the whole node is hidden.
    protected void Begin()
    {
        Paint(m_StartAlpha);
        Begin(Blend(m_StartAlpha, m_EndAlpha, m_PeriodTime));
    }

    /// <summary>Goes a growing share of the way that is left, so it starts gently and is all but done after half the time.</summary>
    protected Steps Blend(float from, float to, float seconds)
    {
        var alpha = from;
        for (var time = 0.0; time < seconds; time += World.Tick)
        {
            alpha += (float)(time / seconds) * (to - alpha);
            Paint(alpha);
            yield return Wait.Frame;
        }
        Paint(to);
    }

    void Paint(float alpha)
    {
        if (Node.Get<Visual>() is { } visual) visual.Color = visual.Color with { A = (byte)(255 * alpha + .5f) };
    }
}

public sealed class AnimateFade : Fade
{
    protected override void OnShown() => Begin();
    protected override void OnHidden() => Halt();
}

public sealed class AnimateFadeOnDisable : Fade
{
    protected override void OnHidden() => Begin();
}

/// <summary>Letters over a sleeper: they pulse while they drift from one place to another, again and again.</summary>
public sealed class AnimateSleep : Fade
{
    public Node? m_StartTransform, m_EndTransform;
    public float m_StartScale = 1, m_EndScale = 1;

    public AnimateSleep() => m_PeriodTime = 2;

    protected override void OnShown()
    {
        Begin(Pulse());
        if (!m_StartTransform.Alive() || !m_EndTransform.Alive()) return;
        (Node.LocalPosition, Node.Rotation) = (m_StartTransform.LocalPosition, m_StartTransform.Rotation);
        Play(Node.MoveTo(m_EndTransform, m_PeriodTime).Loop().Each(p => Node.Zoom = m_StartScale + (m_EndScale - m_StartScale) * (1 - Math.Abs(1 - 2 * p))));
    }

    // Switched off while it is still to be seen, it only stops paling.
    protected override void OnHidden()
    {
        StopSteps();
        if (!Node.Shown) Halt();
    }

    Steps Pulse()
    {
        while (true)
        {
            for (var there = Blend(m_StartAlpha, m_EndAlpha, m_PeriodTime / 2); there.MoveNext();) yield return there.Current;
            for (var back = Blend(m_EndAlpha, m_StartAlpha, m_PeriodTime / 2); back.MoveNext();) yield return back.Current;
        }
    }
}

/// <summary>A cross drawn stroke by stroke. Mirror the second picture, and it runs from right to left.</summary>
public sealed class XMask : Effect
{
    public Picture? x_lr, x_rl;

    protected override void OnShown()
    {
        foreach (var stroke in new[] { x_lr, x_rl })
            if (stroke is not null) stroke.Filled = 0;
        Begin(Draw());
    }

    Steps Draw()
    {
        foreach (var stroke in new[] { x_lr, x_rl })
        {
            if (stroke is null) continue;
            for (; 1 - stroke.Filled > .0001f; stroke.Filled += (1 - stroke.Filled) * 10 * (float)World.Tick) yield return Wait.Frame;
            stroke.Filled = 1;
        }
    }
}

public abstract class Zoom : Effect
{
    public float m_StartScale = 1, m_EndScale = 1, m_PeriodTime = 1;

    protected void Begin()
    {
        Node.Zoom = m_StartScale;
        Play(Node.ScaleTo(m_EndScale, m_PeriodTime));
    }
}

public sealed class AnimateZoomInOut : Zoom
{
    protected override void OnShown() => Begin();
}

public sealed class AnimateZoomInOutOnDisable : Zoom
{
    protected override void OnHidden() => Begin();
}

/// <summary>Swells and shrinks for as long as it is shown.</summary>
public sealed class AnimateScaleLoop : Effect
{
    public Vector2 m_StartScale = Vector2.One, m_EndScale = Vector2.One;
    public float m_PeriodTime = 1;

    /// <summary>Ends it when it is back at its first size.</summary>
    public bool isStop;

    protected override void OnShown()
    {
        isStop = false;
        Node.Scale = m_StartScale;
        Begin(Pulse());
    }

    protected override void OnHidden()
    {
        Halt();
        Node.Scale = Vector2.One;
    }

    Steps Pulse()
    {
        while (!isStop)
        {
            yield return Play(Node.ScaleTo(m_EndScale, m_PeriodTime));
            yield return Play(Node.ScaleTo(m_StartScale, m_PeriodTime));
        }
    }
}

/// <summary>Takes another size after a while.</summary>
public sealed class C_ScalingObj : Effect
{
    public Vector2 scale;
    public float delay, interval;

    protected override void OnShown() => Play(Node.ScaleTo(scale, interval).Delay(delay));

    protected override void OnHidden()
    {
        Halt();
        Node.Scale = Vector2.One;
    }
}

/// <summary>Turns without end.</summary>
public sealed class AnimateRotate : Component
{
    /// <summary>How far it turns in a frame, about each axis, with a speed of 1.</summary>
    public Vector3 m_Axis;

    public float _speed;

    Vector3 _oriAngles;

    protected override void OnCreated() => _oriAngles = Node.Rotation;
    protected override void OnShown() => Node.Rotation = _oriAngles;
    protected override void OnFrame() => Node.Rotation += m_Axis * _speed;
}

/// <summary>Turns once, at its moment after it came to be; shown again later, it stands as at first.</summary>
public sealed class AnimateRotateFromTo : Component
{
    public Vector3 from, to;
    public float _time, delayTime;

    double born;

    protected override void OnCreated() => born = World.Time;
    protected override void OnShown() => Node.Rotation = from;

    protected override void OnFrame()
    {
        var time = World.Time - born - delayTime - World.Tick / 2;
        if (time > 0 && time < _time) Node.Rotation += (to - from) * (float)(World.Tick / _time);
    }
}

/// <summary>The hand of a clock: sweeps once from one angle to another.</summary>
public sealed class ClockArrowAnimation : Effect
{
    public Vector3 m_Axis;
    public float _periodTime, _startAngle, _endAngle;

    protected override void OnShown()
    {
        // It starts askew about no other axis, or it would be seen edge-on.
        float Start(float axis) => axis == 0 ? 0 : _startAngle;
        var start = Node.Rotation = new(Start(m_Axis.X), Start(m_Axis.Y), Start(m_Axis.Z));
        Play(Count(0, _endAngle - _startAngle, _periodTime, turned => Node.Rotation = start + m_Axis * turned));
    }

    protected override void OnHidden() => Halt();
}

/// <summary>Hops when it is touched.</summary>
public class Hop : Component, IAside
{
    public void OnTouched() => Springy.Spring(Node, from: .8f);
}

/// <summary>Springs up when it is shown, too.</summary>
public sealed class Springy : Hop
{
    protected override void OnShown() => Spring(Node);

    // In the picture only: it keeps its size, and the side to which it looks.
    internal static void Spring(Node node, float from = .5f)
    {
        node.Swell = from - 1;
        node.SwellTo(0, .4f).Ease(Ease.Back);
    }
}

/// <summary>Lets its node's children spring up when it is shown.</summary>
public sealed class PopUp : Component
{
    protected override void OnShown()
    {
        foreach (var child in Node.Children) Springy.Spring(child);
    }
}
