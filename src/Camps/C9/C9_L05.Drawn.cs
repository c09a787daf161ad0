/*
 * Paints what lies underground in this lesson and builds nodes from it. PaintEarth hands each
 * drawing to WholeStage or Sprite under a name, and helpers such as Leaves, Dug and InEarth ask
 * for it by that same text, so a name has to change in both places. Paths are in canvas units,
 * where y grows downwards, while nodes are placed with y growing upwards. Curve, Hair, Lit and
 * Soil are shared brushes. Scatter comes from remainders of the loop counter, not from chance, so
 * a picture looks the same each time it is painted.
 */
namespace Kestova.Camps;

// What is below the grass: earth full of stones and old bones, a tunnel in it, and the walls of Badger's rooms.
public sealed partial class C9_L05
{
    // The grass begins that far above the middle of the stage.
    const float GrassAt = 205;

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// when the first page asks for them. It has to stay static, without parameters and without a
    /// result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintEarth()
    {
        WholeStage.Paint("cut earth", canvas =>
        {
            Soil(canvas, -GrassAt);
            for (var i = 0; i < 15; i++) Hair(canvas, -930 + i * 131, -GrassAt, 60 + i * 37 % 90);
            // The lower edge runs from right to left in 28 curves of 70, which is 1960, so it ends
            // exactly at -980 where Z closes it. Another width needs another count.
            Drawn.Fill(canvas, $"M -980 {-GrassAt - 30} H 980 V {-GrassAt + 26} {string.Concat(Enumerable.Range(0, 28).Select(i => Curve(980 - i * 70, -GrassAt + 26, 24 + i % 3 * 12)))} Z", "#8EDB6C", "#4FA653");
            for (var i = 0; i < 130; i++) Drawn.Line(canvas, FormattableString.Invariant($"M {-960 + i * 15} {-GrassAt - 22} q {i % 5 * 3 - 6} -14 {i % 7 * 4 - 12} {-24 - i * 7 % 20}"), i % 2 == 0 ? "#7CCF5F" : "#5DB554", 7);
        });
        WholeStage.Paint("tunnel in the earth", canvas =>
        {
            const string way = "M -1000 -40 C -700 -110 -480 -20 -200 -64 S 330 -110 560 -50 S 880 -90 1000 -40 V 420 C 700 470 -700 470 -1000 420 Z";
            // The line is drawn before the filling, which covers its inner half; 30 of the 60 stay
            // outside as a dark rim.
            Drawn.Line(canvas, way, "#5A3822", 60);
            Lit(canvas, way, "#B98256", "#6E472C", 900);
            Lit(canvas, "M -1000 340 C -600 310 -300 352 0 334 S 700 320 1000 346 V 560 H -1000 Z", "#A87349", "#5E3C25", 1100);
        });
        Sprite.Paint("burrow wall", 1536, (canvas, color) =>
        {
            canvas.Translate(768, 768);
            // The sheet is square but the room is wide, so stage units are squeezed into it and
            // the paths below can use them. Room stretches the sprite wide again.
            canvas.Scale(1536 / World.Width, 1536 / World.Height);
            Soil(canvas, -560);
            const string dome = "M -880 420 C -1010 -120 -700 -480 0 -480 S 1010 -120 880 420 Z";
            // Three lines lie on one another and the filling hides their inner halves. What stays
            // is 11 of bright rim, then mid brown out to 38 and dark brown out to 55.
            Drawn.Line(canvas, dome, "#5E3A22", 110);
            Drawn.Line(canvas, dome, "#B57B49", 76);
            Drawn.Line(canvas, dome, "#D9A468", 22);
            Color wall = color[0];
            Lit(canvas, dome, wall.Lighter(.5f), wall.Darker(.3f), 1050);
            // He dug it with his paws.
            for (var i = 0; i < 74; i++)
            {
                var (x, y) = (-800 + i * 211 % 1600, -400 + i * 97 % 680);
                // Leaves out marks near or beyond the edge of the dome. Above y 60 both directions
                // count, below it only x, as the walls are steep there. The first mark, at -800,
                // -400, gives 1 + .88 and is skipped; the fifth, at 44, -12, gives about .02 and
                // is drawn.
                if (x * x / 640000f + (y < 60 ? (y - 60) * (y - 60) / 240000f : 0) > .82f) continue;
                Drawn.Line(canvas, $"M {x} {y} q 26 -16 54 0 M {x + 6} {y + 20} q 26 -16 54 0", wall.Darker(.2f).Fade(.28f), 8);
            }
            // A candle burns in each hollow.
            foreach (var x in new[] { -610, 610 })
            {
                Drawn.Fill(canvas, $"M {x - 92} -60 V -170 A 92 92 0 0 1 {x + 92} -170 V -60 Z", "#A9703F", "#C48A55");
                Drawn.Fill(canvas, $"M {x - 74} -72 V -168 A 74 74 0 0 1 {x + 74} -168 V -72 Z", "#4A2C18", "#7A4E2C");
                Drawn.PutAround(canvas, "soft light", x, -140, 360);
                Drawn.PutAround(canvas, "🕯️", x, -130, 130);
            }
        });
        Sprite.Paint("nutshells", 512, canvas =>
        {
            foreach (var (x, y, angle) in new[] { (130, 300, -14), (300, 350, 16), (390, 250, -24) })
            {
                // Without Save and Restore each shell would be moved and turned from where the one
                // before it ended.
                canvas.Save();
                canvas.Translate(x, y);
                canvas.RotateDegrees(angle);
                Drawn.Fill(canvas, "M -84 0 C -84 110 84 110 84 0 Z", "#E2B071", "#A86F3A");
                Drawn.Fill(canvas, "M -84 0 C -60 -30 60 -30 84 0 C 60 28 -60 28 -84 0 Z", "#7A4A26", "#9B6534");
                canvas.Restore();
            }
        });
        // Roots come down from the ceiling and are its back, its arms and its seat.
        Sprite.Paint("root chair", 900, canvas =>
        {
            foreach (var (way, thick) in new[]
            {
                ("M 400 0 C 370 160 300 260 300 420 S 330 640 300 760", 40), ("M 500 0 C 540 170 600 260 600 420 S 570 640 600 760", 40),
                ("M 430 0 C 470 200 350 330 400 470 S 470 620 420 740", 32), ("M 470 0 C 420 210 560 330 500 470 S 430 620 490 740", 32),
                ("M 310 400 C 380 330 520 330 590 400", 34), ("M 300 500 C 380 560 520 450 600 520", 26),
                ("M 290 780 C 350 740 520 790 610 750", 62), ("M 280 820 C 380 850 500 790 620 830", 58),
                ("M 310 600 C 250 560 200 600 214 680 S 250 800 190 890", 50), ("M 590 600 C 650 560 700 600 686 680 S 650 800 710 890", 50),
                ("M 300 810 C 290 850 320 870 290 894", 30), ("M 600 810 C 610 850 580 870 610 894", 30),
            })
                Drawn.Tube(canvas, way, "#B9804C", thick);
        });
        // One knows from above what grows below: carrots have feathers, potatoes round leaves and flowers.
        Sprite.Paint("carrot leaves", 512, canvas =>
        {
            for (var i = -2; i <= 2; i++)
            {
                var (x, y) = (256 + i * 88f, 60 + Math.Abs(i) * 56f);
                Drawn.Line(canvas, FormattableString.Invariant($"M 256 505 Q {256 + i * 18} {y + 110} {x} {y}"), "#3F9A48", 14);
                // Six pairs of leaflets, at .35, .48 and so on up to 1. The limit is a little
                // above 1 so that rounding in the sum can't lose the pair at the tip.
                for (var t = .35f; t < 1.05f; t += .13f)
                {
                    var (a, b, c) = ((1 - t) * (1 - t), 2 * t * (1 - t), t * t);
                    // A point on the stalk, from the weights of a quadratic curve. Its three
                    // points must be those of the stalk's path above, or the leaflets come off it.
                    // They shrink from about 50 to 28 towards the tip.
                    var (px, py, far) = (256 * a + (256 + i * 18) * b + x * c, 505 * a + (y + 110) * b + y * c, 62 - 34 * t);
                    Drawn.Line(canvas, FormattableString.Invariant($"M {px - far} {py - far * .7f} L {px} {py} L {px + far} {py - far * .7f}"), i % 2 == 0 ? "#7CCF5F" : "#5DB554", 11);
                }
            }
        });
        Sprite.Paint("long bean", 512, canvas =>
        {
            // Closed, and two on one stalk.
            foreach (var way in new[] { "M 236 60 C 190 180 150 330 176 486", "M 262 60 C 330 170 350 310 312 452" }) Drawn.Tube(canvas, way, "#58B54E", 42);
            Drawn.Tube(canvas, "M 236 62 Q 246 30 250 8 M 262 62 Q 256 30 250 8", "#3F8E4A", 16);
        });
        Sprite.Paint("potato leaves", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 505 V 150 M 256 420 Q 150 400 110 270 M 256 420 Q 362 400 402 270", "#3F8E4A", 18);
            foreach (var (x, y, size) in new[] { (110, 250, 150), (402, 250, 150), (170, 380, 120), (342, 380, 120), (256, 170, 180) })
            {
                // A line of .1 is only a spot as wide as its stroke. The lighter one is 16 smaller
                // and 5 higher, so 3 of the dark shows above it and 13 below, like a shadow.
                Drawn.Line(canvas, $"M {x} {y} v .1", "#2F7D45", size);
                Drawn.Line(canvas, $"M {x} {y - 5} v .1", "#57B05A", size - 16);
                Drawn.Line(canvas, $"M {x} {y + size / 3} V {y - size / 3}", "#8FDB78", 8);
            }
            foreach (var (x, y) in new[] { (180, 90), (330, 80) })
            {
                Drawn.Line(canvas, $"M {x - 22} {y} h 44 M {x} {y - 22} v 44", "#FFFFFF", 34);
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFC93C", 26);
            }
        });
        // As deep as he has dug, with the marks of his paws.
        Sprite.Paint("dug shaft", 1024, canvas =>
        {
            const string shaft = "M 90 -20 C 60 200 130 380 76 560 S 140 900 300 970 Q 520 1040 740 964 C 900 890 880 740 946 560 S 900 200 940 -20 Z";
            Drawn.Line(canvas, shaft, "#3B2415", 44);
            using var inside = SKPath.ParseSvgPathData(shaft);
            Clay.Fill(canvas, inside, "#C99766", "#8A5C3A", hasRim: false, isWood: false);
            for (var i = 0; i < 46; i++)
            {
                var (x, y) = (190 + i * 211 % 600, 30 + i * 97 % 820);
                Drawn.Line(canvas, $"M {x} {y} q 34 -16 70 0 M {x + 8} {y + 22} q 34 -16 70 0", "#4A2C1848", 10);
            }
            for (var i = 0; i < 9; i++) Drawn.Line(canvas, $"M {(i % 2 == 0 ? 100 : 920)} {60 + i * 90} l 16 6", i % 3 == 0 ? "#D9B58C" : "#B98D63", 50);
        });
        // With stones and moss around it.
        Sprite.Paint("dug hole", 512, canvas =>
        {
            // 22 steps of .2856 make one full turn, so the ring of stones closes without a gap.
            // Count and angle belong together.
            for (var i = 0; i < 22; i++)
            {
                var (x, y) = (256 + MathF.Cos(i * .2856f) * 208, 256 + MathF.Sin(i * .2856f) * 208);
                // Invariant, because these numbers have fractions, and a decimal comma would be
                // read as a break between two numbers of the path.
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} v .1"), "#5E3A22", 74 + i * 7 % 16);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y - 3} v .1"), i % 3 == 0 ? "#D9B58C" : i % 3 == 1 ? "#B98D63" : "#C99B70", 60 + i * 7 % 16);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - 10} {y - 18} h 12"), "#FFFFFF60", 10);
                // Past the twelfth stone the angle is over half a turn and the sine is negative,
                // which is up on a canvas. So moss grows only on the upper stones.
                if (i > 11) Drawn.Line(canvas, FormattableString.Invariant($"M {x - 16} {y - 22} q 16 -14 34 0"), "#7CC75C", 20);
            }
            using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(256, 300), 210, [(Color)"#170C06", (Color)"#2E1A0E", (Color)"#5A3A22"], [0, .6f, 1], SKShaderTileMode.Clamp) };
            // Comes last to cover the inner sides of the stones. It is 380 of 512 wide, the three
            // quarters that Dug promises.
            canvas.DrawCircle(256, 256, 190, paint);
        });
    }

    static Node Leaves(string root, float x, float y, float size) => Pic(root == "🥕" ? "carrot leaves" : "potato leaves", x, y, size);

    /// <summary>
    /// One scallop, 70 to the left, which sags by half of "deep". The pen must already be at x, y,
    /// and the blank at the end parts it from the next one.
    /// </summary>
    static string Curve(float x, float y, float deep) => FormattableString.Invariant($"Q {x - 35} {y + deep} {x - 70} {y} ");

    static void Hair(SKCanvas canvas, float x, float y, float size) =>
        Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} q {size * .3f} {size * .5f} {size * .05f} {size} M {x + 8} {y + size * .4f} q {-size * .4f} {size * .2f} {-size * .5f} {size * .5f}"), "#E9C79A90", 7);

    /// <summary>
    /// The light sits at 0, 60, so this suits only canvases with their origin in the middle. Beyond
    /// "far" the colour stays "edge".
    /// </summary>
    static void Lit(SKCanvas canvas, string form, Color middle, Color edge, float far)
    {
        using var path = SKPath.ParseSvgPathData(form);
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(0, 60), far, [middle, edge], SKShaderTileMode.Clamp) };
        canvas.DrawPath(path, paint);
    }

    // From there down to the lower edge, darker and darker.
    static void Soil(SKCanvas canvas, float from)
    {
        using var whole = SKPath.ParseSvgPathData(FormattableString.Invariant($"M -980 {from} H 980 V 560 H -980 Z"));
        Clay.Fill(canvas, whole, "#B5804F", "#57361F", hasRim: false, isWood: false);
        // Each t mirrors the bend before it, so four pieces of 490 swing up and down across the
        // whole 1960.
        for (var i = 0; i < 6; i++)
            Drawn.Line(canvas, FormattableString.Invariant($"M -980 {from + 90 + i * 120} q 240 {i % 2 * 70 - 30} 490 0 t 490 0 t 490 0 t 490 0"), i % 2 == 0 ? "#4A2C1830" : "#F2C89426", 34);
        for (var i = 0; i < 70; i++)
        {
            // "from" has to be less than 540, as heights are spread by the remainder of 540 -
            // from. With -205 that is 745: stone 5 gets 865 % 745 = 120, so it lies at y -25, with
            // x -865 and size 23.
            var (x, y, size) = (-950 + i * 397 % 1900, from + 60 + i * 173 % (540 - from), 16 + i * 29 % 46);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} l {size * .5f} {size * .1f}"), "#4A2C1860", size + 8);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y - 4} l {size * .5f} {size * .1f}"), i % 3 == 0 ? "#D9B58C" : i % 3 == 1 ? "#B08A68" : "#C99B70", size);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x - size * .1f} {y - 4 - size * .2f} l {size * .3f} 0"), "#FFFFFF50", size * .24f);
        }
    }

    /// <summary>Its dark middle is three quarters as wide.</summary>
    static Node Dug(float x, float y, float width, float height) => Stretched((Sprite)"dug hole", x, y, width, height);

    /// <summary>Earth without a tunnel.</summary>
    static Node InEarth(params IEnumerable<IPiece?> with) => Page(Place.Meadow, [WholeStage.Of("cut earth"), .. with]);

    static Node Lantern(float x, float y, float size = 150) => Glowing("🏮", x, y, size, 5);
}
