/*
 * Models racing boats, a cloth dragon and a paddle as Clay, by pairing solid bodies with the skins
 * that color them. Boat hollows out a hull, bends it upwards at both ends and sets Head and Tail
 * on it, while ClothHead uses the same Head again and ClothRing the same Scales. Bodies are
 * described by a distance function, so shapes are bent by moving the point that is measured. The
 * skins held in static fields are shared by the models.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>Long boats with a dragon's head and tail, for races. They go to the left, and a whole team has room in them.</summary>
static class DragonBoats
{
    static readonly Skin green = Skin.Plain("#34BE7C", .55f), gold = Skin.Plain("#FFC234", .75f), white = Skin.Plain("#FFFDF4", .6f), ink = Skin.Plain("#2B2350", .9f), flame = Skin.Plain("#FF8A34", .4f);

    /// <param name="lines">The edges of its scales.</param>
    /// <param name="length">Of its hull.</param>
    public static Clay Boat(string color, string lines = "#FFD25A", float length = 960)
    {
        // Bow and stern rise.
        var rise = 320 / (length * length);
        // Shorter, lower and narrower than the hull, so cutting it out leaves a wall all round.
        var inside = Puffed(0, 150, 0, length - 80, 336, 134, 2.4f);
        // Keeps what lies between below and top. With 120 and 142 that is the gold rim, which
        // overlaps the hull's edge at 124 by 4. The cutting boxes are 1400 long, so length plus 28
        // must stay under that. Cutting comes before bending, so the edges follow the curve.
        Body Hull(float wide, float deep, float top, float below) => Risen(rise, Puffed(0, 150, 0, wide, 370, deep, 2.4f)
            .Without(inside, 4).Without(Box(0, top, -300, 1400, 400, 600, 0), 5).Without(Box(0, below - 400, -300, 1400, 400, 600, 0), 5));
        // Its head reaches further than its tail.
        return new Clay { IsInRoom = false }.Add(new Clay()
            .Add(Scales(color, lines, rise), Hull(length, 172, 124, -100))
            .Add(gold, Hull(length + 28, 196, 142, 120))
            .Add(Skin.Wood("#D9A06B", 'z'), new[] { -.25f, -.08f, .08f, .25f }.Select(share => share * length).Select(x => Box(x, 92 + x * x * rise, -54, 54, 14, 108, 5)))
            .Add(Head(), 50 - length / 2, 130)
            .Add(Tail(), length / 2 - 34, 150), 62);
    }

    /// <summary>
    /// Lowering the measured point by x * x * rise lifts the body by as much. At the ends of a boat
    /// that is 320 / 4 = 80 for any length, and 20 at the outer benches. Bending distorts
    /// distances, so .9 shortens them. The box grows by 95 at the top and 5 at the bottom to hold
    /// the lift.
    /// </summary>
    static Body Risen(float rise, Body hull) => new(p => hull.Distance(new Wide3(p.X, p.Y - p.X * p.X * rise, p.Z)) * .9f, hull.Middle + new Vector3(0, 45, 0), hull.Half + new Vector3(0, 50, 0));

    static Skin Scales(string color, string lines, float rise)
    {
        var (plain, light) = (Skin.Mixed(color), Skin.Mixed(lines));
        return new((p, _) =>
        {
            // Takes the hull's lift away again, so rows of scales follow its curve. ClothRing
            // passes a rise of 0 and gets level rows.
            var (across, up) = (p.X / 46, (p.Y - p.X * p.X * rise) / 25);
            var row = MathF.Floor(up);
            var aside = across + (row % 2 == 0 ? 0 : .5f);
            // Leaves the distance from the middle of the scale, -.5 to .5. Floor rounds down, so
            // this also holds for negative x.
            aside -= MathF.Floor(aside) + .5f;
            // Distance from the top middle of the scale, so equal values form an arc that hangs
            // down. At x 23 and y 4 without rise, aside is 0 and rim is .84, right on the line.
            var rim = MathF.Sqrt(aside * aside * 3.4f + MathF.Pow(up - row - 1, 2));
            return Vector3.Lerp(plain, light, Math.Clamp(1.6f - MathF.Abs(rim - .84f) * 16, 0, 1) * .8f);
        }, .5f);
    }

    static Clay Head()
    {
        var neck = Rod(new(30, -60, 0), new(-42, 90, 0), 116, 108).With(Rod(new(-42, 90, 0), new(-34, 190, 0), 108, 96), 30);
        var head = Puffed(-44, 252, 0, 168, 142, 136, 2.4f).With(Puffed(-132, 232, 0, 150, 84, 112, 2.6f), 34).With(Ball(-186, 262, 24, 46), 20).With(Ball(-186, 262, -24, 46), 20);
        // Bands the front of the neck, 29 of belly to 5 of fur. Below y 0 the remainder isn't
        // positive, so the neck stays plain there.
        var belly = Skin.Mixed("#FFE38A");
        // Same color as the green skin of the head, so the two need to change together.
        var fur = Skin.Mixed("#34BE7C");
        return new Clay { IsInRoom = false }
            .Add(new Skin((p, n) => n.X < -.62f && p.Y % 34 > 5 ? belly : fur, .5f), neck)
            .Add(green, head)
            .Add(Skin.Plain("#C43A52", .3f), Puffed(-128, 190, 0, 118, 22, 84, 2.6f))
            .Add(green, Puffed(-116, 172, 0, 130, 34, 92, 2.6f))
            .Add(white, new[] { -178, -146, -114 }.SelectMany(x => new[] { -36, 38 }.Select(z => Rod(new(x, 196, z), new(x, 176, z), 20, 5))))
            .Add(ink, Ball(-205, 268, 30, 12, 14, 12))
            .Add(white, Ball(-74, 282, 58, 66, 72, 34)).Add(ink, Ball(-84, 280, 74, 38, 46, 16)).Add(Skin.Plain("#FFFFFF", .2f) with { Glow = .6f }, Ball(-92, 290, 83, 13, 14, 7))
            .Add(Skin.Plain("#FF8FA6", .2f), Ball(-62, 226, 66, 42, 26, 14))
            .Add(gold, Bent(15, new(-112, 326, 54), new(-84, 338, 62), new(-50, 326, 62)))
            .Add(gold, new[] { -32, 34 }.SelectMany(z => new[] { Rod(new(-30, 312, z), new(6, 372, z * 1.3f), 30, 22), Rod(new(6, 372, z * 1.3f), new(58, 392, z * 1.4f), 22, 8), Rod(new(6, 372, z * 1.3f), new(-4, 410, z * 1.4f), 18, 7) }))
            .Add(gold, Bent(8, new(-176, 236, 56), new(-214, 214, 66), new(-232, 176, 70), new(-222, 148, 70)))
            .Add(flame, Flames((20, 300, 96, 40), (30, 254, 104, 18), (28, 206, 96, -4), (20, 156, 86, -16), (24, 106, 74, -20)));
    }

    /// <summary>
    /// Each rod starts where the one before ends and with the same width, so the tail tapers
    /// without a step.
    /// </summary>
    static Clay Tail() => new Clay { IsInRoom = false }
        .Add(green, Rod(new(-40, -60, 0), new(24, 20, 0), 74, 62).With(Rod(new(24, 20, 0), new(50, 84, 0), 62, 52), 40).With(Rod(new(50, 84, 0), new(46, 146, 0), 52, 42), 40).With(Rod(new(46, 146, 0), new(24, 196, 0), 42, 32), 30))
        .Add(flame, Flames((20, 196, -46, 70), (22, 200, 4, 96), (26, 196, 58, 66)));

    /// <summary>
    /// Far and Up count from the root. The middle joint has half of Far but .35 of Up, so a flame
    /// curls upwards: (20, 300, 96, 40) passes (68, 314) and ends at (116, 340).
    /// </summary>
    static IEnumerable<Body> Flames(params (float X, float Y, float Far, float Up)[] flames) => flames.Select(f => Rod(new(f.X, f.Y, 0), new(f.X + f.Far * .5f, f.Y + f.Up * .35f, 0), 54, 44).With(Rod(new(f.X + f.Far * .5f, f.Y + f.Up * .35f, 0), new(f.X + f.Far, f.Y + f.Up, 0), 44, 7), 10));

    /// <summary>A dragon of cloth, which many people carry on sticks: its head, and as many rings as there are people.</summary>
    public static Clay ClothHead() => new Clay { IsInRoom = false }.Add(Head(), 60, -60);

    /// <summary>
    /// One ring of the body. The flame's root at y 190 sits inside the ball, whose top is near 198,
    /// so it grows out of the cloth.
    /// </summary>
    public static Clay ClothRing(string color) => new Clay { IsInRoom = false }
        .Add(Scales(color, "#FFD25A", 0), Ball(0, 110, 0, 200, 176, 150))
        .Add(flame, Rod(new(-12, 190, 0), new(18, 216, 0), 60, 44).With(Rod(new(18, 216, 0), new(56, 244, 0), 44, 7), 10));

    /// <summary>Its blade is below.</summary>
    public static Clay Paddle() => new Clay { IsInRoom = false }
        .Add(Skin.Wood("#E0A064", 'y'), Rod(new(0, 90, 0), new(0, 330, 0), 17), Rod(new(-18, 334, 0), new(18, 334, 0), 19))
        .Add(gold, Puffed(0, 56, 0, 58, 118, 16, 2.8f));
}
