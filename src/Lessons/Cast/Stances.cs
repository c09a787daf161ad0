/*
 * Turns a pose into the picture of a figure on four legs: Of chooses a ready Moment, and Striding
 * works one out from a phase. The others are built on stand, some by way of sit or jump, and name
 * only what differs, so a change to stand shows wherever they leave a value out. Poses that move
 * chain a second Moment with Then. Fields are set from top to bottom, so each must stay below what
 * it copies, as beg below sit and Leaping below jump.
 */
using static Kestova.Lessons.Feeling;
using static Kestova.Lessons.Layer;
using static Kestova.Lessons.Prop;
using static Kestova.Lessons.Way;

namespace Kestova.Lessons;

/// <summary>
/// What each pose looks like on four legs, in the measures of <see cref="Bones"/>. Arms are forelegs here, the head's place is that of its chin, and all of it counts from the ground.
/// </summary>
static class Stances
{
    /// <summary>
    /// Forward is towards smaller x: the chin is at -70, the tail ends at 196. The far legs end 7
    /// higher than the near ones, 27 against 20.
    /// </summary>
    static readonly Moment stand = new((-72, 70, -74, 20), (-8, 70, -6, 27), (88, 74, 98, 20), (136, 74, 142, 27))
    {
        Spine = (-38, 134, 96, 132), Tail = (214, 150, 196, 270), Head = new(-70, 142), Near = Mid, Shadow = 20,
    };

    static readonly Moment sit = stand with
    {
        NearArm = (-52, 70, -50, 20), FarArm = (8, 70, 10, 26), NearLeg = (20, 84, 18, 19), FarLeg = (110, 60, 100, 24),
        Spine = (-14, 136, 50, 84), Tail = (190, 10, 196, 96), Head = new(-22, 164), Legs = Front, Way = Stays,
    };

    static readonly Moment lie = stand with
    {
        NearArm = (-70, 40, -112, 19), FarArm = (-10, 36, -30, 22), NearLeg = (60, 60, 50, 18), FarLeg = (150, 30, 150, 20),
        Spine = (-10, 74, 96, 68), Tail = (226, 20, 214, 110), Head = new(-48, 72), Legs = Front, Way = Stays,
    };

    /// <summary>
    /// Tail, Legs and Way come from sit. The spine spans 20 across instead of 64, so the body is
    /// nearly upright.
    /// </summary>
    static readonly Moment beg = sit with
    {
        NearArm = (-92, 118, -62, 164), FarArm = (86, 118, 62, 164), NearLeg = (-10, 80, -34, 19), FarLeg = (90, 70, 62, 22),
        Spine = (2, 150, 22, 82), Head = new(-4, 186), Face = Happy, Near = Front, Far = Front,
    };

    /// <summary>
    /// The two steps are half a phase apart, .6 - .1 = .5, and take .3 seconds each.
    /// </summary>
    static readonly Moment walk = Step(.1f).Then(_ => Step(.6f));

    /// <summary>Its picture, in its stride.</summary>
    public static Moment Striding(float phase, bool isFast) => (Moment)(stand with { HasShadow = false, At = new(0, isFast ? 9 + 9 * MathF.Sin(phase * 4 * MathF.PI) : 0) }).Trotting(phase, isFast ? 1.5f : 1);

    public static readonly Moment Resting = stand with { HasShadow = false };

    /// <summary>
    /// The cast applies to what Trotting returns, not to stand.
    /// </summary>
    static Moment Step(float phase) => (Moment)(stand with { Seconds = .3f, Way = Goes }).Trotting(phase);

    /// <summary>
    /// The second half starts from stand and not from m, so the lift of 22 and Tells stay with the
    /// first.
    /// </summary>
    static readonly Moment run = (stand with
    {
        NearArm = (-110, 100, -160, 76), FarArm = (-70, 110, -112, 96), NearLeg = (150, 84, 196, 60), FarLeg = (160, 100, 220, 90),
        Spine = (-44, 150, 100, 140), Tail = (220, 160, 270, 200), Head = new(-84, 160), At = new(0, 22), Face = Happy, Seconds = .17f, Way = Goes, Tells = true,
    }).Then(m => stand with
    {
        NearArm = (-30, 70, 10, 30), FarArm = (0, 70, 40, 34), NearLeg = (60, 70, 30, 20), FarLeg = (90, 70, 66, 26),
        Spine = (-36, 136, 76, 146), Tail = (200, 170, 250, 236), Face = Happy, Seconds = .17f, Way = Goes,
    });

    /// <summary>
    /// It crouches first, the chin down from 142 to 106, and only then does At lift it by 70.
    /// </summary>
    static readonly Moment jump = (stand with { Spine = (-38, 100, 90, 104), Head = new(-70, 106), Seconds = .35f, Way = Goes }).Then(m => stand with
    {
        NearArm = (-110, 150, -150, 128), FarArm = (-60, 150, -96, 142), NearLeg = (140, 40, 176, 6), FarLeg = (160, 66, 208, 34),
        Spine = (-46, 170, 88, 104), Tail = (200, 90, 256, 130), Head = new(-84, 186), At = new(0, 70), Face = Happy, Tells = true, Seconds = .5f, Way = Goes,
    });

    /// <summary>
    /// The lift of 70 and the shadow are taken out, which leaves the bare figure at ground height.
    /// </summary>
    public static readonly Moment Leaping = jump.Telling with { HasShadow = false, At = default };

    /// <summary>
    /// The second half changes m, not stand, or the food in front and the lowered spine would be
    /// lost. Only the head moves, by 12.
    /// </summary>
    static readonly Moment eat = (stand with
    {
        Spine = (-34, 112, 96, 132), Head = new(-96, 22), Nod = 8, Looks = new(-2, 6), Seconds = .4f, Way = Stays, Face = Chews,
        InFront = [Own(null, -150, 34, 110)],
    }).Then(m => m with { Head = new(-96, 34), Nod = 4 });

    /// <summary>
    /// The spine drops to 84 in front and rises to 146 behind. Then the tail's end swings from 150
    /// to 230.
    /// </summary>
    static readonly Moment play = (stand with
    {
        NearArm = (-90, 40, -136, 19), FarArm = (-40, 40, -60, 24),
        Spine = (-30, 84, 92, 146), Tail = (190, 220, 150, 300), Head = new(-64, 82), Face = Happy, Seconds = .3f, Way = Stays,
    }).Then(m => m with { Tail = (230, 200, 230, 290), Nod = 5 });

    /// <summary>
    /// The tail ends at x 8 instead of 196, so it lies curled forward along the body.
    /// </summary>
    static readonly Moment sleep = stand with
    {
        NearArm = (-50, 30, -30, 19), FarArm = (0, 30, 0, 24), NearLeg = (80, 40, 70, 24), FarLeg = (100, 30, 100, 24),
        Spine = (10, 84, 74, 82), Round = 1.36f, Tail = (176, -16, 8, 28), Head = new(-74, 10), Nod = 8, Face = Asleep, Way = Stays,
    };

    /// <summary>
    /// Several poses share the nearest picture, and one that isn't listed stands. A wave lifts the
    /// near foreleg to 190, above the chin of sit at 164.
    /// </summary>
    public static Moment Of(Pose pose) => pose switch
    {
        Pose.Walk => walk,
        Pose.Run or Pose.Dance or Pose.Ski or Pose.Skate => run,
        Pose.Jump or Pose.Climb or Pose.Fly or Pose.Catch => jump,
        Pose.Sit or Pose.SitOnTheGround or Pose.Kneel or Pose.Listen => sit,
        Pose.Lie or Pose.Fall => lie,
        Pose.Sleep or Pose.SleepInBed => sleep,
        Pose.Eat or Pose.Drink or Pose.Pick or Pose.Dig => eat,
        Pose.Cheer or Pose.Clap or Pose.Laugh => beg,
        Pose.Bow or Pose.Push or Pose.Pull => play,
        Pose.Wave or Pose.Point or Pose.PointUp => sit with { NearArm = (-110, 130, -130, 190), Near = Front },
        Pose.Think => sit with { Nod = -12 },
        _ => stand,
    };
}
