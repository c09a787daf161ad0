/*
 * Draws the plants, seeds and soil of a garden lesson. PaintSeeds registers pictures by name when
 * the module loads, and Leaf does the drawing for the cabbage among them. The other helpers
 * combine such named pictures into nodes: a cabbage in its mound, a carrot cut off at the ground,
 * and a view of the earth below the grass. Cabbage depends on the picture that PaintSeeds stores
 * under Giant.
 */
namespace Kestova.Camps;

// The cabbage, what lies in the earth, and a look below the ground.
public sealed partial class C3_L18
{
    const string Farmer = "👨🏻‍🌾", Horse = "🐎", Giant = "giant cabbage";

    /// <summary>It sits deep in the earth.</summary>
    static Node Cabbage(float x, float y, float size) => AsOne(Pic(Giant, x, y, size).Floating(), Hill(x, y - size * .42f, size * 1.25f));

    /// <summary>
    /// The earth is drawn a tenth wider than asked: a cabbage of size 400 asks for 500 and gets
    /// 550.
    /// </summary>
    static Node Hill(float x, float y, float wide) => Near("earth", x, y, wide * 1.1f);

    /// <summary>Of a carrot that grows here one sees what is above the ground.</summary>
    static Node Carrot(float x, float ground, float up, float pulledBy = 0) => Group("carrot", x, ground, 0, 0,
        AsOne(new CutAway { Form = "M -900 0 H 900 V 900 H -900 Z" }, Pic("🥕", 0, up, 700).Turned(45).Moves(0, up + pulledBy, 1.8f, .5f).Moves(0, up, 2.6f, .3f)),
        Hill(0, -14, 420));

    /// <summary>We see what is below a garden, whose grass is at this height.</summary>
    static Node Underground(Backdrop place, float grass, params IEnumerable<IPiece?> with) => View(place, 1.4f, 0, grass + 345,
    [
        Flat("earth", 0, (grass - 560) / 2, 1960, grass + 560, "#8A5A3C", 0).Earthen(),
        .. new Vector3[] { new(-800, -90, 70), new(-560, -330, 54), new(820, -60, 80), new(640, -310, 60), new(-300, -200, 44), new(400, -180, 40) }
            .Select((at, i) => Oval(at.X, grass + at.Y - 60, at.Z * 1.4f, at.Z, i % 2 == 0 ? "#B99A84" : "#6E4A36", i % 2 == 0 ? "#8A6C5A" : "#5A3A2A")),
        Pic("tufts", -480, grass + 10, 1000),
        Pic("tufts", 480, grass + 10, 1000),
        .. with,
    ]);

    /// <summary>
    /// The runtime calls this before other code of the module uses its methods or static fields, so
    /// the names exist by the time a picture is asked for. It must stay static, without parameters
    /// and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintSeeds()
    {
        Sprite.Paint("cabbage seeds", 512, canvas =>
        {
            // A seed is a circle of radius 62 made of two half arcs, there and back: the first
            // goes from x 88 to 212 and returns. Invariant formatting keeps a decimal comma out of
            // the path.
            foreach (var (x, y) in new[] { (150f, 170f), (300, 130), (390, 260), (250, 290), (120, 340), (330, 400) })
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 62} {y} A 62 62 0 0 1 {x + 62} {y} A 62 62 0 0 1 {x - 62} {y} Z"),
                    "#70452C", "#3A2216");
        });
        // On flat roads.
        Sprite.Paint("level van", 512, () => Group("", 0, 0, 500, 500, Pic("🚐", 0, 0, 490).Turned(-8)));
        Sprite.Paint("pepper seed", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 256 60 Q 330 110 410 200 Q 470 330 360 420 Q 240 480 140 400 Q 50 300 120 190 Q 180 100 256 60 Z", "#FFE58A", "#EBB84A");
            Drawn.Line(canvas, "M 256 130 Q 200 220 190 330 M 256 130 Q 320 220 330 320", "#D9A03A", 12);
        });
        Sprite.Paint("flower seed", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 30 Q 400 190 390 340 Q 370 480 256 486 Q 142 480 122 340 Q 112 190 256 30 Z", "#3A4160", "#1E2333");
            Drawn.Line(canvas, "M 256 92 V 440 M 204 160 Q 168 270 192 400 M 308 160 Q 344 270 320 400", "#F2F6FB", 18);
        });
        Sprite.Paint(Giant, 512, canvas =>
        {
            // Shrinks all the leaves towards one point, so it has to come before them: an offset
            // of 150 from the middle becomes 126.
            canvas.Scale(.84f, .84f, 256, 330);
            // Later leaves cover earlier ones, so the order runs from the outer pairs to the front
            // leaf. The sign of `side` mirrors both offset and turn.
            foreach (var side in new[] { -1, 1 })
            {
                Leaf(canvas, 256 + side * 126, 262, 112, 190, side * 30, "#5FB04A", "#2F7D3E");
                Leaf(canvas, 256 + side * 150, 366, 96, 150, side * 66, "#6DBB50", "#37873F");
            }
            Leaf(canvas, 256, 240, 172, 186, 0, "#E6F9B4", "#A6D968");
            foreach (var side in new[] { -1, 1 }) Leaf(canvas, 256 + side * 84, 282, 104, 170, side * 15, "#CDEF94", "#82C450");
            Leaf(canvas, 256, 338, 128, 150, 0, "#B9E47C", "#68B146");
        });
    }

    // Curly at its edge, with veins that grow from its foot.
    static void Leaf(SKCanvas canvas, float x, float y, float wide, float high, float turn, Color top, Color foot)
    {
        // Undoes the rotation on leaving, so one leaf's turn isn't added to the next; the caller's
        // scale stays in force.
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.RotateDegrees(turn, x, y);
        // The 96 points stop one short of the full turn, since the last would repeat the first and
        // Z closes the outline.
        var edge = Enumerable.Range(0, 96).Select(i => i * MathF.Tau / 96).Select(at =>
        {
            // The two waves move the edge by at most 5.5 percent. Their factors 13 and 7 are whole
            // numbers, so the edge meets itself without a step after a full turn.
            var reach = 1 + .035f * MathF.Sin(at * 13) + .02f * MathF.Sin(at * 7 + 1);
            return FormattableString.Invariant($"{x + MathF.Cos(at) * wide * reach:0.0} {y + MathF.Sin(at) * high * reach:0.0}");
        });
        Drawn.Fill(canvas, $"M {string.Join(" L ", edge)} Z", top, foot);
        // The declared type matters: as a plain string the numbers would be formatted in the
        // current culture at once, before Invariant could act. The middle vein comes first, then a
        // lower and an upper pair, measured in parts of the leaf's width and height so that they
        // scale with it.
        FormattableString veins = $"M {x} {y + high * .9f} Q {x - 6} {y} {x} {y - high * .72f} M {x} {y + high * .5f} Q {x - wide * .3f} {y + high * .1f} {x - wide * .62f} {y - high * .1f} M {x} {y + high * .5f} Q {x + wide * .3f} {y + high * .1f} {x + wide * .62f} {y - high * .1f} M {x} {y + high * .05f} Q {x - wide * .2f} {y - high * .25f} {x - wide * .45f} {y - high * .45f} M {x} {y + high * .05f} Q {x + wide * .2f} {y - high * .25f} {x + wide * .45f} {y - high * .45f}";
        Drawn.Line(canvas, FormattableString.Invariant(veins), "#F4FFDC", 8);
    }
}
