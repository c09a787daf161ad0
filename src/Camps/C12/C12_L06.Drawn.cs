/*
 * Draws the lesson's own animals and props with Skia and registers each painter under a name, so
 * that a scene can show it through Pic. Three module initializers do the registering while the
 * assembly loads; the painters work on a canvas of fixed size and lay the nearer shapes over the
 * farther ones. Ball is the ellipse that the faces and the lizard are built of. The methods that
 * return a Node work at the other end and place pictures, or plain ovals, in a scene.
 */
using static Kestova.Camps.SoftShapes;

namespace Kestova.Camps;

public sealed partial class C12_L06
{
    // The slowest of all guests has soft fur, long arms, and a face for each of its moods.
    static readonly Color fur = "#B08A68", pale = "#F5E3C8", mask = "#6B4A3C", claws = "#FFF4DE";

    /// <summary>
    /// Runs by itself before other code touches this class, so the names are there when a scene
    /// first asks for them. What follows the slash in a name comes in as about[0]: sloth/waves
    /// calls Sloth with waves.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheSloth()
    {
        // "sloth/waves", "sloth/smiles", "sloth/chews", "sloth/looks", "sloth/hangs" with its head down: its claws lie on a bough that isn't in the picture.
        Sprite.Paint("sloth", 1000, (canvas, about) => Sloth(canvas, about[0]));
        Sprite.Paint("🦥", 1000, canvas =>
        {
            Drawn.Tube(canvas, "M 60 96 Q 480 60 940 100", "#8C6242", 76);
            Sloth(canvas, "smiles");
        });
    }

    /// <summary>It hangs from a bough at this height.</summary>
    static Node Sloth(float x, float bough, float size, string does = "looks") => Pic($"sloth/{does}", x, bough - .4f * size, size).Floating();

    /// <summary>All that has come for it since Monday, in a heap.</summary>
    static Node Mail(float x, float y, float size) => AsOne(new[] { (-.66f, -.1f), (.6f, -.1f), (-.02f, -.05f), (.36f, .5f), (-.36f, .5f), (.02f, 1.04f) }
        .Select((at, i) => Pic(i % 3 == 2 ? "📦" : i % 2 == 0 ? "✉️" : "📰", x + at.Item1 * size, y + at.Item2 * size, size * .8f).Turned(i * 37 % 40 - 20)));

    /// <summary>
    /// Paints from back to front: the darker far limbs, body, belly, the near limbs, then the head.
    /// Only waves and hangs change anything here; the word goes on to Head, and one that neither
    /// method knows gives open eyes and a closed smile.
    /// </summary>
    static void Sloth(SKCanvas canvas, string does)
    {
        // A limb ends at y 96 of 1000, about .4 of the picture above its middle. The node Sloth
        // takes the same .4 off the bough's height: for a bough at 300 and a size of 620 the
        // middle goes to 52, and the hands come to about 302.
        Limb("M 640 640 Q 610 380 640 96", fur.Darker(.3f));
        // The waving arm ends in the air at 400, so it isn't a Limb and gets no claws. It still
        // comes before the body, which covers its shoulder.
        if (does == "waves") Drawn.Tube(canvas, "M 330 640 Q 90 640 70 400", fur.Darker(.14f), 104);
        else Limb("M 300 600 Q 250 380 290 96", fur.Darker(.3f));
        Solid(canvas, "M 250 660 C 240 470 420 520 560 540 C 700 560 800 430 880 560 C 960 720 830 930 580 940 C 360 950 250 830 250 660 Z", fur, 34);
        Solid(canvas, "M 420 640 C 520 600 660 620 730 640 C 720 730 640 770 570 770 C 500 770 430 720 420 640 Z", fur.Lighter(.3f), 30);
        Limb("M 470 700 Q 440 400 470 96", fur);
        Limb("M 826 690 Q 850 400 806 96", fur);
        // Turns the head about a point 20 below its own middle. The turn isn't taken back here, so
        // whatever is painted after it would be turned as well: the head has to stay last.
        if (does == "hangs") canvas.RotateDegrees(180, 300, 580);
        Head(canvas, does);

        void Limb(string way, Color color)
        {
            Drawn.Tube(canvas, way, color, 104);
            using var path = SKPath.ParseSvgPathData(way);
            var hand = path.LastPoint;
            // Three claws, 32 apart, each from 34 above the hand to 28 below it. Invariant keeps
            // the point in broken numbers: with a comma, the path would read one number as two.
            for (var i = -1; i < 2; i++) Drawn.Tube(canvas, FormattableString.Invariant($"M {hand.X + i * 32} {hand.Y - 34} q 4 34 -3 62"), claws, 24);
        }
    }

    static void Head(SKCanvas canvas, string does)
    {
        const float x = 300, y = 560;
        Ball(x, y, 214, 198, fur);
        // A tuft of hair, and a light face with a dark stripe through each eye.
        foreach (var turn in new[] { -44, 0, 40 }) Drawn.Tube(canvas, FormattableString.Invariant($"M {x + turn * .5f} {y - 170} q {turn * .2f} -30 {turn} -52"), fur, 34);
        Ball(x - 6, y + 22, 172, 152, pale);
        foreach (var side in new[] { -1, 1 })
        {
            Drawn.Tube(canvas, FormattableString.Invariant($"M {x - 6 + side * 66} {y + 4} L {x - 6 + side * 128} {y + 34}"), mask, 88);
            using var blush = new SKPaint { Color = (SKColor)(Color)"#FF7D92B0", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12) };
            canvas.DrawOval(x - 6 + side * 104, y + 102, 34, 24, blush);
            var eye = x - 6 + side * 76;
            // Closed eyes are a curve 54 wide, centred on the eye. Canvas heights grow downward,
            // so 26 makes it sag and -30, for chews, makes it arch.
            if (does is "smiles" or "chews") Drawn.Line(canvas, FormattableString.Invariant($"M {eye - 27} {y + 16} q 27 {(does == "chews" ? -30 : 26)} 54 0"), "#FFF3DC", 12);
            else
            {
                Ball(eye, y + 8, 30, 36, "#2B1A20");
                Ball(eye - 9, y - 6, 11, 12, Color.White);
                Ball(eye + 10, y + 20, 6, 6, Color.White);
            }
        }
        Ball(x - 6, y + 56, 36, 25, "#3F2A2C");
        Ball(x - 16, y + 48, 11, 6, "#A98C88");
        if (does == "waves") Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 52} {y + 96} q 46 14 92 0 q -8 62 -46 62 q -38 0 -46 -62 Z"), "#8E3048", "#E5697C");
        else Drawn.Line(canvas, FormattableString.Invariant($"M {x - 62} {y + 94} q 56 56 112 0"), "#5A3A36", 11);

        void Ball(float atX, float atY, float wide, float high, Color color) => C12_L06.Ball(canvas, atX, atY, wide, high, color);
    }

    /// <summary>
    /// Here wide and high are radii. Two half ellipses make the shape, because an SVG arc that ends
    /// where it starts draws nothing: for x 128 and wide 96 the path goes from 32 to 224 and back.
    /// </summary>
    static void Ball(SKCanvas canvas, float x, float y, float wide, float high, Color color) =>
        Solid(canvas, FormattableString.Invariant($"M {x - wide} {y} a {wide} {high} 0 1 1 {wide * 2} 0 a {wide} {high} 0 1 1 {wide * -2} 0 Z"), color, wide * .2f);

    // A lizard on its four feet, whose tail comes off, and a leaf that is broad enough for a frog.
    const string Lizard = "lizard on four feet";

    static readonly Color scales = "#3DBE8B";

    [ModuleInitializer]
    internal static void PaintTheLizard()
    {
        Sprite.Paint(Lizard, 512, canvas =>
        {
            // The tail is moved so that its root goes from (240, 210) to (314, 254), under the
            // body. Restore comes before the body, which mustn't be moved with it.
            canvas.Save();
            canvas.Translate(74, 44);
            LizardsTail(canvas);
            canvas.Restore();
            LizardsBody(canvas);
        });
        Sprite.Paint(NoTail, 512, LizardsBody);
        Sprite.Paint(Tail, 512, LizardsTail);
        Sprite.Paint(Leaf, 512, canvas =>
        {
            Solid(canvas, "M 24 300 C 100 96 380 70 492 196 C 420 400 150 440 24 300 Z", "#4DB85A", 34);
            Drawn.Line(canvas, "M 4 318 Q 200 240 470 200", "#C6EEA2", 13);
            Drawn.Line(canvas, "M 150 266 Q 190 200 250 160 M 250 238 Q 300 184 350 150 M 170 262 Q 230 320 290 346 M 270 234 Q 330 276 390 290", "#9BDA84", 7);
        });
    }

    /// <summary>It begins in the middle.</summary>
    static void LizardsTail(SKCanvas canvas) => Solid(canvas, "M 240 210 C 330 220 372 236 420 130 C 446 250 360 340 236 306 Z", scales, 24);

    static void LizardsBody(SKCanvas canvas)
    {
        foreach (var leg in new[] { "M 196 340 Q 232 384 206 426 h -30", "M 318 340 Q 356 380 332 426 h -30" }) Drawn.Tube(canvas, leg, scales.Darker(.25f), 34);
        Solid(canvas, "M 92 300 C 110 220 300 222 356 300 C 362 372 250 392 190 388 C 120 384 84 350 92 300 Z", scales, 30);
        foreach (var leg in new[] { "M 160 356 Q 122 392 140 440 h -34", "M 284 360 Q 248 396 266 440 h -34" }) Drawn.Tube(canvas, leg, scales, 38);
        foreach (var (x, y) in new[] { (230f, 268f), (282, 276), (256, 312) }) Ball(canvas, x, y, 13, 11, "#2A9A6C");
        Ball(canvas, 136, 222, 116, 98, scales);
        Ball(canvas, 126, 262, 88, 44, "#BFEFC0");
        foreach (var x in new[] { 86, 174 })
        {
            Ball(canvas, x, 172, 46, 48, scales);
            Ball(canvas, x - 3, 174, 35, 38, Color.White);
            Ball(canvas, x - 6, 178, 24, 29, "#2B1A20");
            Ball(canvas, x - 14, 166, 9, 10, Color.White);
            Ball(canvas, x + 2, 190, 5, 5, Color.White);
            using var blush = new SKPaint { Color = (SKColor)(Color)"#FF7D92C0", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
            canvas.DrawOval(130 + (x - 130) * 1.7f, 240, 19, 14, blush);
        }
        Drawn.Line(canvas, "M 84 246 Q 128 286 172 246", "#1F6B4C", 9);
    }

    // Who is seen from near in the forest: a crocodile that looks like a log, an eagle on its wings, and the parts of somebody who hides.
    const string Eagle = "eagle on its wings", Wing = "eagle's wing", Bulge = "bulge in a snake";

    static readonly string Crocodile = Dyed("🐊", "#A98A5A");

    [ModuleInitializer]
    internal static void PaintTheWild()
    {
        Sprite.Paint(Bulge, 256, canvas =>
        {
            Ball(canvas, 128, 128, 96, 112, "#4CC97C");
            Ball(canvas, 104, 84, 22, 30, "#9BEBB4");
        });
        Sprite.Paint(Wing, 512, canvas =>
        {
            // Five feathers in a fan: the first goes from (200, 290) to (290, 48), the last from
            // (320, 250) to (458, 280). The wing itself comes after them and covers their roots.
            for (var i = 0; i < 5; i++) Drawn.Tube(canvas, FormattableString.Invariant($"M {200 + i * 30} {290 - i * 10} L {290 + i * 42} {48 + i * 58}"), "#6F432C", 70);
            Solid(canvas, "M 60 430 C 40 300 130 130 300 110 C 400 150 440 260 420 300 C 350 400 190 470 60 430 Z", "#8A5638", 30);
        });
        Sprite.Paint(Eagle, () =>
        [
            Pic(Wing, 0, 75, 340).Turned(42), Friend("🦅", 0, Pose.Lie, 1, -260).Floating(), Pic(Wing, 185, -25, 350).Turned(-6),
        ]);
    }

    /// <summary>Leaves so near that they hide the feet of whoever stands behind them.</summary>
    static Node Undergrowth(params IEnumerable<float> at) => AsOne(at.Select((x, i) => Near(i % 2 == 0 ? "bush" : "ferns", x, -500, 820)));

    /// <summary>All that is seen of somebody in the dark.</summary>
    static Node ThreeEyes(float x, float y, float size) => AsOne(SideBySide(3, size * 1.15f).Select((side, i) =>
        AsOne(Oval(x + side, y + i % 2 * size * .5f, size, size, Color.White), Oval(x + side + size * .06f, y + i % 2 * size * .5f, size * .52f, size * .58f, "#2B1A20"), Oval(x + side - size * .04f, y + i % 2 * size * .5f + size * .12f, size * .16f, size * .16f, Color.White)))).Shining();

    static Node OldCalendar(string day, float x, float y, float size) => AsOne(CalendarPage(day, "1", x, y, size), Pic("🕸️", x + size * .34f, y - size * .4f, size * .5f));
}
