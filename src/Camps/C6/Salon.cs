using System.Globalization;

namespace Kestova.Camps;

/// <summary>
/// What becomes of hair: "mane/straight", "mane/curls/12", wool, blown fur and a single curl in any colour, "fluff/#FFFFFF", "fur/#F0833A" and "curl/#FFFFFF", foam, mud, and hair that hangs over the eyes; and
/// Lion's head with each, "groomed lion/curls/12".
/// </summary>
static class Salon
{
    public const string Hairdresser = "👩🏻‍🦰", Lion = "🦁", Dryer = "hair-dryer", Band = "hairband", Shampoo = "🧴", Comb = "🪮", Scissors = "✂️", Mirror = "🪞";

    public static string Curls(int count) => $"groomed lion/curls/{count}";

    public const string Straight = "groomed lion/straight";

    /// <summary>The head of a friend of the usual size is there.</summary>
    public static float Head(float size) => Ground + 434 * size;

    /// <summary>Lion with his hair done.</summary>
    public static Node LionWith(string mane, float x, Pose pose = Pose.Stand, float size = 1.1f, Feeling feels = Feeling.None) =>
        Group("lion", x, 0, 0, 0, Pic(mane, 0, Head(size), 580 * size), Friend(Lion, 0, pose, size).Feels(feels));

    /// <summary>A room with mirrors, in which nobody keeps the hair that they came with.</summary>
    public static Node Room(params IEnumerable<IPiece?> with) => Page(Place.Bathroom, [.. Furnished(), .. with]).Bare();

    /// <summary>The same room from so much nearer.</summary>
    public static Node Nearer(float size, float x, params IEnumerable<IPiece?> with) =>
        View(Place.Bathroom, size, x, 60, [AsOne(Furnished()).Sized(size).At(x, 0).Meant(), .. with]).Bare();

    /// <summary>The same, and whoever is there sees himself.</summary>
    public static Node Mirrored(params IReadOnlyList<IPiece?> with)
    {
        var glass = AsOne(with.OfType<Node>().Select(piece => piece.Copy())).Sized(.62f).At(430, -60);
        glass.Opacity = .72f;
        return Room([Group("mirror", 0, 190, 1410, 430, new Mask { Radius = 30 }, glass).Meant(), .. with]);
    }

    // A long mirror with lamps, bottles on the shelf below it, and hair on the floor.
    static IEnumerable<Node> Furnished() =>
    [
        Box(0, 190, 1500, 520, 50, "#FFE9C2", "#F2C98A"), Box(0, 190, 1420, 440, 30, "#EAF6FF", "#BFD9F2"),
        .. SideBySide(7, 225).Select(x => Oval(x, 430, 50, 50, "#FFF8D8", "#FFD65C")),
        Plank(0, -80, 1640, 40),
        .. new[] { -700, -600, 610, 710 }.Select((x, i) => Pic(i % 2 == 0 ? Shampoo : Comb, x, 0, 130)),
        .. new[] { -760, -420, 90, 430, 800 }.SelectMany((x, i) => new[] { -34, 0, 30 }.Select(at => Oval(x + at, -350 + i % 2 * 30 - Math.Abs(at) / 3, 74, 34, i % 2 == 0 ? "#E58A3C" : "#FFFFFF", i % 2 == 0 ? "#C76A22" : "#D8E2EE"))),
    ];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("mane", 512, Mane);
        Sprite.Paint("groomed lion", 512, (canvas, about) =>
        {
            Mane(canvas, about);
            ((Sprite)Lion).Paint(canvas, SKRect.Create(92, 92, 328, 328));
        });
        Sprite.Paint("fluff", 512, (canvas, about) => Fluff(canvas, about[0]));
        Sprite.Paint("curl", 110, (canvas, about) => Curl(canvas, 55, 55, about[0]));
        Sprite.Paint("fur", 512, (canvas, about) => Locks(canvas, about[0]));
        Sprite.Paint("fringe", 512, (canvas, about) =>
        {
            Color hair = about[0];
            for (var i = 0; i < 9; i++) Drawn.Line(canvas,
                Way($"M {256 + (i - 4) * 18} 90 Q {256 + (i - 4) * 52} 130 {256 + (i - 4) * 50} {330 - Math.Abs(i - 4) * 10}"),
                i % 2 == 0 ? hair : hair.Darker(.12f), 46);
        });
        Sprite.Paint("foam", 512, canvas =>
        {
            foreach (var (x, y, size) in new[]
            {
                (90f, 260f, 60f), (120, 170, 74), (200, 100, 80), (300, 92, 84), (390, 160, 76), (424, 262, 58), (254, 150, 70), (70, 340, 40),
                (440, 340, 42),
            }) Ball(canvas, x, y, size, "#FFFFFF", "#D8E9FB");
        });
        Sprite.Paint("honey on top", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 60 200 Q 80 70 256 70 Q 432 70 452 200 V 330 Q 430 360 410 330 V 250 Q 380 230 360 260 V 420 Q 335 455 310 420 V 270 Q 280 240 250 270 V 350 Q 226 380 204 350 V 250 Q 170 230 150 260 V 400 Q 128 430 106 400 V 240 Q 60 250 60 200 Z", "#FFC547", "#E8912A");
            Drawn.Line(canvas, "M 130 130 Q 190 96 260 100", "#FFE9A8", 22);
        });
        // It has been thrown, and runs down.
        Sprite.Paint("mud", 512, canvas =>
        {
            foreach (var (x, y, size) in new[] { (120f, 96f, 1f), (392, 150, .8f), (150, 330, .74f), (356, 372, 1.04f) })
            {
                canvas.Save();
                canvas.Translate(x, y);
                canvas.Scale(size);
                Drawn.Fill(canvas, "M -76 -8 Q -92 -52 -46 -50 Q -30 -84 6 -58 Q 50 -80 60 -38 Q 98 -26 74 8 V 62 Q 62 82 50 62 V 22 Q 36 10 26 26 V 96 Q 10 118 -6 96 V 26 Q -20 12 -30 26 V 50 Q -44 70 -56 48 V 16 Q -72 12 -76 -8 Z", "#8A5A3C", "#5F3A28");
                Drawn.Line(canvas, "M -48 -24 Q -30 -44 -8 -36", "#B98464", 10);
                foreach (var (dx, dy, drop) in new[] { (-104f, -50f, 11f), (92, -66, 9), (104, 34, 12) }) Ball(canvas, dx, dy, drop, "#8A5A3C", "#5F3A28");
                canvas.Restore();
            }
        });
        // For a king who has lost his crown, or nearly.
        Sprite.Paint("no hat", 8, _ => { });
    }

    static string Way(FormattableString path) => path.ToString(CultureInfo.InvariantCulture);

    static void Ball(SKCanvas canvas, float x, float y, float size, Color top, Color bottom) =>
        Drawn.Fill(canvas, Way($"M {x - size} {y} A {size} {size} 0 0 1 {x + size} {y} A {size} {size} 0 0 1 {x - size} {y} Z"), top, bottom);

    // Tufts in rings, the inner ones over the outer ones.
    static void Fluff(SKCanvas canvas, Color color)
    {
        for (var ring = 0; ring < 4; ring++)
        {
            var (count, far) = (15 - ring * 4, 190 * (1 - ring * .29f));
            // Every second one lies below its neighbours.
            foreach (var i in Enumerable.Range(0, count).OrderBy(i => i % 2))
            {
                var turn = (i + ring * .5f) * MathF.Tau / count;
                Ball(canvas, 256 + far * MathF.Cos(turn), 256 + far * MathF.Sin(turn), 62 * (.86f + (i * 7 + ring) % 4 * .07f), color.Lighter(.2f), color.Darker(.06f));
            }
        }
    }

    // Fine hairs that stand out on all sides, the inner ones over the outer ones, in a soft light from above.
    static void Locks(SKCanvas canvas, Color color)
    {
        using var soft = new SKPaint { IsAntialias = true, Color = color.Darker(.05f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        canvas.DrawCircle(256, 256, 208, soft);
        for (var ring = 0; ring < 11; ring++)
        {
            var count = 150 - ring * 11;
            for (var i = 0; i < count; i++)
            {
                float turn = (i + ring * .4f) * MathF.Tau / count, tip = 238 - ring * 20 - (i * 13 + ring * 5) % 7 * 4, root = Math.Max(0, tip - 46);
                var light = -MathF.Sin(turn) * .1f + (i * 5 + ring) % 4 * .05f;
                SKPoint At(float far, float aside) => new(256 + far * MathF.Cos(turn + aside), 256 + far * MathF.Sin(turn + aside));
                var (from, bend, end) = (At(root, 0), At((root + tip) / 2, .03f), At(tip, (i + ring) % 3 * .05f - .05f));
                Drawn.Line(canvas, Way($"M {from.X} {from.Y} Q {bend.X} {bend.Y} {end.X} {end.Y}"), light > 0 ? color.Lighter(light) : color.Darker(-light), 6.5f);
            }
        }
    }

    static void Mane(SKCanvas canvas, string[] about)
    {
        Color hair = "#D9772E";
        if (about[0] == "straight")
        {
            for (var i = 0; i < 11; i++) Drawn.Line(canvas,
                Way($"M {256 + (i - 5) * 22} 130 Q {256 + (i - 5) * 40} 180 {256 + (i - 5) * 37} {470 - i % 2 * 24}"), i % 2 == 0 ? hair : hair.Lighter(.14f),
                38);
            return;
        }
        if (about[0] == "ball")
        {
            Locks(canvas, hair.Lighter(.1f));
            return;
        }
        var count = int.Parse(about[1], CultureInfo.InvariantCulture);
        Ball(canvas, 256, 256, 150, hair, hair.Darker(.1f));
        for (var i = 0; i < count; i++)
        {
            // Where one round is full, a hill begins on top.
            var (angle, reach) = i < 14 ? (-MathF.PI / 2 + (i % 2 == 0 ? i / 2 : -(i + 1) / 2) * MathF.Tau / 14,
                170f) : (-MathF.PI / 2 + (i - 16.5f) * .34f, 218f);
            float x = 256 + reach * MathF.Cos(angle), y = 270 + reach * MathF.Sin(angle);
            Curl(canvas, x, y, hair);
        }
    }

    static void Curl(SKCanvas canvas, float x, float y, Color hair)
    {
        Ball(canvas, x, y, 42, hair.Lighter(.3f), hair);
        Drawn.Line(canvas, Way($"M {x} {y} Q {x + 16} {y - 12} {x + 4} {y - 22} Q {x - 24} {y - 26} {x - 24} {y + 2} Q {x - 18} {y + 28} {x + 10} {y + 26}"), hair.Darker(.25f), 8);
    }
}
