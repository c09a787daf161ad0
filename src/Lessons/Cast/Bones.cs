namespace Kestova.Lessons;

public enum Pose
{
    Stand, Wave, Point, Hold, Cheer,

    /// <summary>On whatever stands there: a chair, a bench, a box as high as its legs.</summary>
    Sit,

    /// <summary>On its back, with closed eyes.</summary>
    Sleep,

    /// <summary>A hand at the chin.</summary>
    Think,

    // Both hands there, as in songs about the body.
    Head, Shoulders, Knees, Toes, Eyes, Ears, Mouth, Nose,
}

/// <summary>
/// Where hands, elbows, feet and knees are, in a figure whose feet stand at 0, 0 and whose chin is at 260. It looks to the left; the near arm is the left one.
/// Poses differ in nothing else, so one glides into the other.
/// </summary>
readonly record struct Bones(Vector2 NearElbow, Vector2 NearHand, Vector2 FarElbow, Vector2 FarHand, Vector2 NearKnee, Vector2 NearFoot, Vector2 FarKnee, Vector2 FarFoot, float Low = 0)
{
    static readonly Bones stand = new(new(-152, 232), new(-112, 160), new(152, 232), new(112, 160), new(-46, 80), new(-46, 23), new(46, 80), new(46, 23));

    static readonly Dictionary<Pose, Bones> poses = new()
    {
        [Pose.Stand] = stand,
        [Pose.Wave] = stand with { NearElbow = new(-165, 236), NearHand = new(-156, 352) },
        [Pose.Point] = stand with { NearElbow = new(-120, 226), NearHand = new(-190, 264) },
        [Pose.Hold] = stand with { NearElbow = new(-165, 190), NearHand = new(-56, 186), FarElbow = new(165, 190), FarHand = new(56, 186) },
        [Pose.Cheer] = stand with { NearElbow = new(-165, 232), NearHand = new(-150, 356), FarElbow = new(165, 232), FarHand = new(150, 356) },
        [Pose.Sit] = stand with { NearElbow = new(-150, 210), NearHand = new(-76, 132), FarElbow = new(150, 210), FarHand = new(76, 132), NearKnee = new(-62, 92), NearFoot = new(-54, 23), FarKnee = new(62, 92), FarFoot = new(54, 23), Low = 34 },
        [Pose.Sleep] = stand with { NearElbow = new(-140, 200), NearHand = new(-92, 140), FarElbow = new(140, 200), FarHand = new(92, 140) },
        [Pose.Think] = stand with { NearElbow = new(-150, 170), NearHand = new(-62, 268), FarElbow = new(130, 170), FarHand = new(20, 176) },
        [Pose.Head] = Both(new(200, 380), new(78, 478)),
        [Pose.Shoulders] = Both(new(186, 170), new(84, 268)),
        [Pose.Knees] = Both(new(170, 170), new(66, 112)) with { NearKnee = new(-78, 78), FarKnee = new(78, 78), Low = -26 },
        [Pose.Toes] = Both(new(190, 150), new(86, 74)) with { NearKnee = new(-104, 72), FarKnee = new(104, 72), Low = -46 },
        [Pose.Eyes] = Both(new(190, 250), new(86, 352)),
        [Pose.Ears] = Both(new(200, 260), new(136, 350)),
        [Pose.Mouth] = Both(new(170, 200), new(54, 284)),
        [Pose.Nose] = Both(new(176, 210), new(46, 318)),
    };

    static Bones Both(Vector2 elbow, Vector2 hand) => stand with { NearElbow = elbow with { X = -elbow.X }, NearHand = hand with { X = -hand.X }, FarElbow = elbow, FarHand = hand };

    /// <summary>Who sits or lies with something in their hands has it before them.</summary>
    public static Bones Of(Pose pose, bool holds = false)
    {
        var (bones, hold) = (poses[pose], poses[Pose.Hold]);
        return holds && pose is (Pose.Sit or Pose.Sleep) ? bones with { NearElbow = hold.NearElbow, NearHand = hold.NearHand, FarElbow = hold.FarElbow, FarHand = hold.FarHand } : bones;
    }

    /// <summary>One moment of a step; a whole one takes the phase from 0 to 1. Hands that are busy stay so.</summary>
    public static Bones Walking(Bones arms, bool swings, float phase)
    {
        var (sin, cos) = MathF.SinCos(phase * 2 * MathF.PI);
        Vector2 Foot(float x, float sin, float cos) => new(x - sin * 40, 23 + Math.Max(0, cos) * 30);
        Vector2 Knee(float x, float sin, float cos) => new(x - 14 - sin * 22, 82 + Math.Max(0, cos) * 16);
        var (near, far) = (Foot(-30, sin, cos), Foot(34, -sin, -cos));
        return arms with
        {
            NearElbow = arms.NearElbow + (swings ? new Vector2(sin * 16, 0) : default),
            NearHand = arms.NearHand + (swings ? new Vector2(sin * 44, MathF.Abs(sin) * 10) : default),
            FarElbow = arms.FarElbow - (swings ? new Vector2(sin * 16, 0) : default),
            FarHand = arms.FarHand - (swings ? new Vector2(sin * 44, -MathF.Abs(sin) * 10) : default),
            NearFoot = near, FarFoot = far,
            NearKnee = Knee(-32, sin, cos), FarKnee = Knee(36, -sin, -cos),
            Low = -MathF.Abs(cos) * 7,
        };
    }

    public static Bones Between(Bones a, Bones b, float share)
    {
        Vector2 Mix(Vector2 from, Vector2 to) => Vector2.Lerp(from, to, share);
        return new(Mix(a.NearElbow, b.NearElbow), Mix(a.NearHand, b.NearHand), Mix(a.FarElbow, b.FarElbow), Mix(a.FarHand, b.FarHand),
            Mix(a.NearKnee, b.NearKnee), Mix(a.NearFoot, b.NearFoot), Mix(a.FarKnee, b.FarKnee), Mix(a.FarFoot, b.FarFoot), a.Low + (b.Low - a.Low) * share);
    }
}
