namespace Kestova.Lessons;

/// <summary>An arm or a leg: the point that bends it, and its hand or foot.</summary>
readonly record struct Limb(Vector2 Bend, Vector2 End)
{
    public static implicit operator Limb((float BendX, float BendY, float X, float Y) at) => new(new(at.BendX, at.BendY), new(at.X, at.Y));

    public static Limb operator +(Limb limb, (Vector2 Bend, Vector2 End) way) => new(limb.Bend + way.Bend, limb.End + way.End);

    public Limb Mirrored => new(Bend with { X = -Bend.X }, End with { X = -End.X });

    public Limb Toward(Limb other, float share) => new(Vector2.Lerp(Bend, other.Bend, share), Vector2.Lerp(End, other.End, share));
}

/// <summary>
/// Where the parts of a figure are whose feet stand at 0, 0 and whose chin is at 252. It looks to the left; the near arm is the left one. All of it glides from pose to pose.
/// </summary>
record Bones
{
    public Limb NearArm { get; init; } = (-152, 232, -112, 160);
    public Limb FarArm { get; init; } = (152, 232, 112, 160);
    public Limb NearLeg { get; init; } = (-46, 80, -46, 23);
    public Limb FarLeg { get; init; } = (46, 80, 46, 23);

    public Limb Tail { get; init; } = (196, 104, 184, 232);

    /// <summary>How much higher the upper body is than on straight legs.</summary>
    public float Lift { get; init; }

    /// <summary>How far the upper body leans forward, in degrees. Its arms and head go with it.</summary>
    public float Lean { get; init; }

    /// <summary>How far the whole figure is turned forward, and where it is then. Its shadow stays on the ground.</summary>
    public float Turn { get; init; }

    public Vector2 At { get; init; }
    public float Shadow { get; init; }
    public float Size { get; init; } = 1;

    /// <summary>How far the head nods forward, and where it is on its neck.</summary>
    public float Nod { get; init; }

    public Vector2 Head { get; init; }

    /// <summary>How far both eyes are moved forward (minus) and down (plus), at most 8.</summary>
    public Vector2 Looks { get; init; }

    /// <summary>One moment of a step; a whole one takes the phase from 0 to 1. Hands that are busy stay so.</summary>
    public Bones Walking(bool swings, float phase)
    {
        var (sin, cos) = MathF.SinCos(phase * 2 * MathF.PI);
        static Limb Leg(float x, float sin, float cos) => (x - 16 - sin * 22, 82 + Math.Max(0, cos) * 16, x - sin * 40, 23 + Math.Max(0, cos) * 30);
        var (elbow, hand, up) = swings ? (new Vector2(sin * 16, 0), new Vector2(sin * 44, 0), new Vector2(0, MathF.Abs(sin) * 10)) : default;
        return this with
        {
            NearArm = NearArm + (elbow, hand + up),
            FarArm = FarArm + (-elbow, up - hand),
            NearLeg = Leg(-30, sin, cos), FarLeg = Leg(34, -sin, -cos),
            Lift = -MathF.Abs(cos) * 7,
        };
    }

    /// <summary>Steps back and leans further, and keeps the near hand where it was, but that many times as high.</summary>
    public Bones Stooping(float degrees, float height)
    {
        var back = degrees * 1.8f;
        var (hip, lift) = (new Vector2(0, 128), new Vector2(0, Lift));
        Vector2 Reach(Vector2 at)
        {
            var spot = Turned(at - hip, Lean) + hip + lift;
            return Turned(new Vector2(spot.X - back, spot.Y * height) - hip - lift, -Lean - degrees) + hip;
        }
        return this with { At = At + new Vector2(back, 0), Lean = Lean + degrees, Nod = Nod - degrees * .7f, NearArm = new(Reach(NearArm.Bend), Reach(NearArm.End)) };
    }

    static Vector2 Turned(Vector2 at, float degrees) => Vector2.Transform(at, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));

    public static Bones Between(Bones a, Bones b, float share)
    {
        float Mix(float from, float to) => from + (to - from) * share;
        return new()
        {
            NearArm = a.NearArm.Toward(b.NearArm, share), FarArm = a.FarArm.Toward(b.FarArm, share),
            NearLeg = a.NearLeg.Toward(b.NearLeg, share), FarLeg = a.FarLeg.Toward(b.FarLeg, share),
            Tail = a.Tail.Toward(b.Tail, share),
            Lift = Mix(a.Lift, b.Lift), Lean = Mix(a.Lean, b.Lean), Turn = Mix(a.Turn, b.Turn), Nod = Mix(a.Nod, b.Nod),
            At = Vector2.Lerp(a.At, b.At, share), Shadow = Mix(a.Shadow, b.Shadow), Size = Mix(a.Size, b.Size),
            Head = Vector2.Lerp(a.Head, b.Head, share), Looks = Vector2.Lerp(a.Looks, b.Looks, share),
        };
    }
}
