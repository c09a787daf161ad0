namespace Kestova.Camps;

/// <summary>
/// Walks out to one place and back to another, again and again, as long as it is shown. Both places lie beside it.
/// </summary>
public abstract class Stroller : Component
{
    public Node? target1, target2;

    /// <summary>How long each way takes.</summary>
    public float time1;

    Vector2 startPoint, endPoint1, endPoint2;
    double p_time;

    /// <summary>Does a figure turn round to walk back?</summary>
    protected virtual bool TurnsRound => true;

    protected override void OnCreated() =>
        (startPoint, endPoint1, endPoint2) = (Node.LocalPosition,
            target1?.LocalPosition ?? Node.LocalPosition, target2?.LocalPosition ?? Node.LocalPosition);

    protected override void OnFrame()
    {
        if (p_time >= 2 * time1)
        {
            (Node.LocalPosition, p_time) = (endPoint2, 0);
            Face(0);
            return;
        }
        var isOut = p_time < time1;
        p_time += World.Tick;
        if (!isOut) Face(180);
        Node.LocalPosition += (isOut ? endPoint1 - startPoint : endPoint2 - endPoint1) * (float)(World.Tick / time1);
    }

    void Face(float angle)
    {
        if (TurnsRound) Node.Rotation = new(0, angle, 0);
    }
}

/// <summary>A picture that turns round.</summary>
public abstract class TurningStroller : Stroller
{
    protected TurningStroller() => time1 = 2;
}

/// <summary>Takes its time and always looks the same way, as the moon does, or a friend who turns by himself.</summary>
public abstract class SlowStroller : Stroller
{
    protected SlowStroller() => time1 = 5;

    protected override bool TurnsRound => false;
}

static class Strolling
{
    /// <summary>Lets somebody walk to that place and back all the time: <c>Friend("mouse", -500).Strolls(400, new C10_L20_V1_Move_1())</c>.</summary>
    public static Node Strolls(this Node who, float to, Stroller mover, float seconds = 0)
    {
        (mover.target1, mover.target2) = (Group("there", to, who.Position.Y, 0, 0), Group("home", who.Position.X, who.Position.Y, 0, 0));
        if (seconds > 0) mover.time1 = seconds;
        // The places are those of feet, like its own.
        foreach (var place in new[] { mover.target1, mover.target2 }) place.Pivot = who.Pivot;
        return Group("stroll", 0, 0, 0, 0, mover.target1, mover.target2, who.With(mover));
    }
}
