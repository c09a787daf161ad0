/*
 * Paints the pictures that belong to this one lesson, in code, with SkiaSharp and the Drawn
 * helper. The runtime runs Paint when the module loads, and Paint hands each painter to
 * Sprite.Paint under a name and a size. Scenes ask for a picture by that name, so a name has to
 * change in both places. Round pictures are built from Around, which turns an angle into a path
 * point. Holes are cut inside a layer of their own, so that whatever lies behind shows through
 * them.
 */
namespace Kestova.Camps;

// What this lesson paints itself. Some of it is seen from inside.
public sealed partial class C1_L05
{
    const string golden = "glass of golden apple juice";

    /// <summary>
    /// Many paths below hold plain numbers made for a square of 1024, so another value for Side
    /// would not scale them along.
    /// </summary>
    const int Side = 1024, Middle = Side / 2;

    /// <summary>
    /// Runs once, before other code of this module is used, so the pictures have their names before
    /// a scene can ask for one. The attribute demands a static method without parameters or result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tablecloth", Side, Tablecloth);
        Sprite.Paint("blanket from above", Side, Blanket);
        Sprite.Paint("slice of bread", Side, Slice);
        Sprite.Paint("slice with a hole", Side, Hole);
        Sprite.Paint("inside the apple", Side, Apple);
        Sprite.Paint("large banana", Side, canvas => Banana(canvas, false));
        Sprite.Paint("empty peel", Side, canvas => Banana(canvas, true));
        Sprite.Paint("ears of wheat", Side, Ears);
        Sprite.Paint("inside the basket", Side, Basket);
        // Both names look alike, but the second one ends in the invisible variation selector
        // U+FE0F, so as strings they differ.
        Coats.Dye("🥚", "🥚\uFE0F", new(1.12f, 1.08f, 1), .18f);
        Sprite.Paint("bitten carrot", Side, canvas => Bitten(canvas, "🥕", "#FFC27A", 80, Bite(690, 730, 190, 9)));
        Sprite.Paint("tunnel of ice", Side, Tunnel);
        Sprite.Paint(golden, 256, AppleJuice);
    }

    // An apple sits on the rim.
    static void AppleJuice(SKCanvas canvas)
    {
        // All numbers here are for the square of 256 that Paint asks for. The order matters: the
        // juice covers the glass, its bright surface and the shine cover the juice, and the apple
        // comes last.
        Drawn.Put(canvas, "empty glass", 0, 0, 256);
        Drawn.Fill(canvas, "M 64 88 L 79 224 Q 80 235 93 235 H 163 Q 176 235 177 224 L 192 88 Z", "#FFF27A", "#FFDC2B");
        Drawn.Fill(canvas, "M 64 88 Q 128 76 192 88 Q 128 100 64 88 Z", "#FFFBC4", "#FFF6A0");
        Drawn.Line(canvas, "M 82 104 L 92 206", "#FFFFFFB0", 9);
        Drawn.Put(canvas, "🍎", 8, 2, 112);
    }

    // Checked, and seen from the side.
    static void Tablecloth(SKCanvas canvas)
    {
        Color colour = "#2FA79B";
        const string cloth = "M 132 446 Q 512 438 892 446 L 1010 584 Q 512 600 14 584 Z";
        // Half clear on purpose: where a stripe down and a stripe across meet, the colour lies
        // twice and gets stronger, and that makes the checks.
        var stripe = colour.Fade(.34f);
        using var outline = SKPath.ParseSvgPathData(cloth);
        Drawn.Fill(canvas, cloth, "#FFFBF1", "#FBE9D2");
        canvas.Save();
        // The stripes run from 430 to 610 and so past the cloth, and the clip cuts them off. It
        // has to end before the outline is drawn, or the outer half of that line would be cut
        // away, too.
        canvas.ClipPath(outline, antialias: true);
        // Sixteen columns share the top edge in steps of 47.5 and the longer bottom edge in steps
        // of 62.2, and every other one is filled. For i = 2 the stripe goes from 227 at the top to
        // 200.6 at the bottom right. The numbers have fractions, and a decimal comma would break
        // the path, hence the invariant format.
        for (var i = 0; i < 16; i += 2) Drawn.Fill(canvas, FormattableString.Invariant($"M {132 + i * 47.5f} 430 h 47.5 L {14 + (i + 1) * 62.2f} 610 h -62.2 Z"), stripe, stripe);
        foreach (var (top, high) in new[] { (452, 20), (496, 25), (548, 32) }) Drawn.Fill(canvas, $"M 0 {top} H {Side} V {top + high} H 0 Z", stripe, stripe);
        canvas.Restore();
        Drawn.Line(canvas, cloth, colour, 9);
    }

    // Plaited rings, seen from its bottom, with the sky in the middle.
    static void Basket(SKCanvas canvas)
    {
        const float hole = 178;
        // A stroke of 620 around a radius of 488 covers everything from 178 to 798. The corners
        // are about 724 from the middle, so they are covered, while the hole stays unpainted.
        using var shade = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 620, Color = (Color)"#7A4722" };
        canvas.DrawCircle(Middle, Middle, hole + 310, shade);
        var (far, high) = (hole + 34, 15f);
        // The radius grows by the old height before the height itself grows, so each ring starts
        // where the last one ended: 212, then 227, then about 244.
        for (var ring = 0; far < Side * .76f; ring++, far += high, high *= 1.13f)
            for (var i = 0; i < 40; i += 2)
            {
                // Each ring has 20 strands, two fortieths of a turn apart, and odd rings are
                // shifted by one fortieth. The first strand goes from -.024 to .024 in ring 0 and
                // from .001 to .049 in ring 1, so it bridges a gap of the ring before.
                var (from, to) = ((i + ring % 2 - .96f) / 40, (i + ring % 2 + .96f) / 40);
                var colour = ((Color)"#E9B274").Lighter(ring * .035f);
                Drawn.Fill(canvas, $"M {Around(Middle, Middle, far, from)} Q {Around(Middle, Middle, far + high * 1.5f, (from + to) / 2)} {Around(Middle, Middle, far, to)} Q {Around(Middle, Middle, far - high * .6f, (from + to) / 2)} {Around(Middle, Middle, far, from)} Z", colour, colour.Darker(.2f));
            }
        // All the dark strokes come before the first light one. As they are 22 wide and the light
        // ones 16, a dark edge of 3 is left on both sides.
        foreach (var (color, wide) in new[] { ("#8A5528", 22), ("#F2C68C", 16) })
            for (var i = 0; i < 60; i++) Drawn.Line(canvas, $"M {Around(Middle, Middle, hole + 4, i / 60f)} L {Around(Middle, Middle, hole + 26, (i + .9f) / 60f)}", color, wide);
    }

    // Checked, and seen from the sky.
    static void Blanket(SKCanvas canvas)
    {
        const int cells = 11;
        var stripe = Color.Red.Fade(.42f);
        Drawn.Fill(canvas, $"M 20 20 H {Side - 20} V {Side - 20} H 20 Z", "#FFFBF1", "#FBE9D2");
        // With an odd number of cells the first and the last column are both striped. The six
        // stripes in each direction are half clear, so the squares where they cross are stronger.
        for (var i = 0; i < cells; i += 2)
        {
            var (from, wide) = (20 + i * (Side - 40f) / cells, (Side - 40f) / cells);
            using var paint = new SKPaint { Color = stripe };
            canvas.DrawRect(from, 20, wide, Side - 40, paint);
            canvas.DrawRect(20, from, Side - 40, wide, paint);
        }
    }

    static void Slice(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 150 430 C 30 420 30 190 210 160 Q 512 90 814 160 C 994 190 994 420 874 430 V 900 Q 874 960 810 960 H 214 Q 150 960 150 900 Z", "#DE9A4E", "#A85F27");
        Drawn.Fill(canvas, "M 196 396 C 96 386 96 226 232 206 Q 512 140 792 206 C 928 226 928 386 828 396 V 876 Q 828 914 790 914 H 234 Q 196 914 196 876 Z", "#FFF3D6", "#F3CF94");
        // The remainders scatter the crumbs but give the same picture each time. Crumb 1 starts at
        // 627, 521 and crumb 2 at 464, 792.
        for (var i = 0; i < 46; i++) Drawn.Line(canvas, $"M {230 + i * 397 % 560} {250 + i * 271 % 620} q {6 + i % 3 * 4} 5 {12 + i % 4 * 3} 0", "#E3B878", 7);
    }

    // Somebody has gone right through it.
    static void Hole(SKCanvas canvas)
    {
        void Eaten(SKBlendMode mode, float aside)
        {
            // The filter keeps only the outline of Pip and fills it with brown. The blend mode of
            // this paint takes effect when the layer is put down by Restore.
            using var paint = new SKPaint { BlendMode = mode, ColorFilter = SKColorFilter.CreateBlendMode((Color)"#A8662E", SKBlendMode.SrcIn) };
            canvas.SaveLayer(paint);
            Actor.Paint(canvas, SKRect.Create(242 + aside, 170 + aside, 540, 745), "pip", Pose.Stand);
            canvas.Restore();
        }
        // Without this outer layer both blend modes would also act on whatever the canvas already
        // held, and not on the bread alone.
        canvas.SaveLayer();
        Slice(canvas);
        // The brown shape lies 12 units up and to the left of the hole, and only where there is
        // bread. After the cut a brown rim is left on that side, like the thickness of the slice.
        Eaten(SKBlendMode.SrcATop, -12);
        Eaten(SKBlendMode.DstOut, 0);
        canvas.Restore();
    }

    /// <summary>
    /// Both pictures share the same peel, and only the flesh is left out when it is eaten, so one
    /// can take the place of the other without a jump.
    /// </summary>
    static void Banana(SKCanvas canvas, bool isEaten)
    {
        Drawn.Fill(canvas, "M 425 480 Q 360 415 300 418 Q 250 418 215 455 L 142 525 Q 120 572 170 572 H 360 Z", "#FFD08F", "#F0A04E");
        Drawn.Fill(canvas, "M 725 440 Q 770 422 810 426 Q 850 430 880 465 L 948 530 Q 970 576 925 576 H 790 Z", "#FFE09A", "#F2AE55");
        if (!isEaten) Drawn.Fill(canvas, "M 420 500 Q 470 350 458 190 Q 466 100 556 98 Q 716 130 742 445 V 500 Z", "#FFF8C8", "#FFD976");
        Drawn.Fill(canvas, "M 415 480 Q 350 600 240 650 Q 125 710 128 810 Q 135 955 300 955 Q 520 955 668 765 L 600 560 Z", "#FFE14A", "#F59A1C");
        Drawn.Fill(canvas, "M 150 796 Q 70 786 70 836 Q 72 882 150 874 Z", "#B9812F", "#7F5420");
        Drawn.Line(canvas, "M 176 836 Q 420 812 560 640", "#F2A324", 12);
        Drawn.Fill(canvas, "M 415 480 H 700 Q 805 480 806 590 V 820 Q 800 866 750 850 Z", "#FFEBB8", "#F4B766");
    }

    // Wheat near the eye: only its ears are seen.
    static void Ears(SKCanvas canvas)
    {
        // Grain and the loop share this paint, and Grain leaves its own colour in it. So the
        // colour is set again before each line.
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
        void Grain(float x, float y, float turn, Color color)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            paint.Color = color.Darker(.22f);
            canvas.DrawOval(0, 0, 13, 27, paint);
            paint.Color = color;
            canvas.DrawOval(-2, -3, 10, 22, paint);
            canvas.Restore();
        }
        for (var i = 0; i < 30; i++)
        {
            var color = ((Color)"#F2AE35").Mix("#FFE08A", i * 37 % 10 / 10f);
            canvas.Save();
            canvas.Translate(24 + i * 389 % 976, 70 + i * 173 % 240);
            canvas.RotateDegrees(i * 97 % 34 - 17);
            (paint.Color, paint.StrokeWidth) = (color.Darker(.3f), 9);
            // The stalk is as long as the picture is high. Even the highest and most slanted ear
            // therefore has a stalk that runs out at the bottom.
            canvas.DrawLine(0, 0, 0, Side, paint);
            paint.StrokeWidth = 3;
            // From the lowest row up to the tip, so that each grain overlaps the one below it.
            for (var row = 7; row >= 0; row--)
                foreach (var side in new[] { -1, 1 })
                {
                    paint.Color = color.Darker(.1f);
                    canvas.DrawLine(side * 12, row * 27, side * (34 + row * 3), row * 27 - 78, paint);
                    Grain(side * 14, row * 27, side * 24, color);
                }
            Grain(0, -22, 0, color);
            canvas.Restore();
        }
    }

    // Out through a bite, with the red skin around it.
    static void Apple(SKCanvas canvas)
    {
        using var flesh = new SKPaint { Shader = SKShader.CreateRadialGradient(new(Middle, Middle), Side * .7f, [(Color)"#FFFBE2", (Color)"#FFF0BC", (Color)"#E9C877"], [.3f, .5f, 1], SKShaderTileMode.Clamp) };
        using var bite = SKPath.ParseSvgPathData(Bite(Middle, Middle, 176, 9));
        using var skin = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 20, Color = (Color)"#D9283F" };
        using var gone = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        // The bite is cut out of this layer only, and the hole becomes clear instead of black.
        canvas.SaveLayer();
        canvas.DrawRect(0, 0, Side, Side, flesh);
        for (var i = 0; i < 48; i++) Drawn.Line(canvas, $"M {Around(Middle, Middle, 215 + i * 31 % 60, i / 48f)} L {Around(Middle, Middle, 300 + i * 53 % 120, i / 48f)}", "#FFFFFF70", 3);
        canvas.DrawPath(bite, skin);
        // The cut takes the inner half of the skin's stroke of 20 and leaves a red rim 10 wide.
        canvas.DrawPath(bite, gone);
        canvas.Restore();
    }

    // Rings of blocks, wider and lighter towards the eye.
    static void Tunnel(SKCanvas canvas)
    {
        var (far, wide) = (205f, 24f);
        for (var ring = 0; far < Side * .75f; ring++, far += wide, wide *= 1.32f)
        {
            var ice = ((Color)"#5C9BDD").Mix("#F4FBFF", Math.Min(1, ring / 5f));
            // One unit wider than the ring, so that no seam shows between neighbours.
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide + 1 };
            // The stops are parts of the outer radius. For ring 0 the inner edge lies at 205 /
            // 229, about .895, so the dark edge and the whole shine fall within the ring.
            paint.Shader = SKShader.CreateRadialGradient(new(Middle, Middle), far + wide, [ice.Darker(.22f), ice.Darker(.04f), ice.Lighter(.3f)], [far / (far + wide), far / (far + wide) + .05f, 1], SKShaderTileMode.Clamp);
            canvas.DrawCircle(Middle, Middle, far + wide / 2, paint);
            for (var block = 0; block < 14; block++)
            {
                // Odd rings are turned by half a block, as in a brick wall: block 1 starts at 1/14
                // in ring 0 and at 1.5/14 in ring 1.
                var turn = (block + ring % 2 * .5f) / 14;
                Drawn.Line(canvas, $"M {Around(Middle, Middle, far + wide * .1f, turn)} L {Around(Middle, Middle, far + wide, turn)}", ice.Darker(.2f), 2 + wide * .05f);
            }
        }
    }

    // Around the bites one sees what it is like inside.
    internal static void Bitten(SKCanvas canvas, Sprite food, Color inside, float thick, string bites)
    {
        using var path = SKPath.ParseSvgPathData(bites);
        // Paints only where the food already has colour, so the flesh cannot spill into the air
        // around it. Half of the stroke lies inside the bite and is cut away, and a thickness of
        // 80 shows as 40.
        using var flesh = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = thick, Color = inside, BlendMode = SKBlendMode.SrcATop };
        using var gone = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        canvas.SaveLayer();
        Drawn.Put(canvas, food, 0, 0, Side);
        canvas.DrawPath(path, flesh);
        canvas.DrawPath(path, gone);
        canvas.Restore();
    }

    // A hole with the marks of so many teeth.
    internal static string Bite(float x, float y, float far, int teeth)
    {
        // Half the distance between two neighbouring marks, made a tenth larger so that the arc
        // can span it. For a radius of 190 and 9 teeth that is about 71.5.
        var tooth = far * MathF.Sin(MathF.PI / teeth) * 1.1f;
        // Each arc bulges outwards and ends at the next mark, and the last one ends where the path
        // began. Without the cast to float, i / teeth would be 0 for all but the last tooth.
        return $"M {Around(x, y, far, 0)} {string.Join(' ', Enumerable.Range(1, teeth).Select(i => $"A {Scenic.Point(tooth, tooth)} 0 0 1 {Around(x, y, far, (float)i / teeth)}"))} Z";
    }

    /// <summary>
    /// A turn of 1 is the full circle, 0 points to the right and .25 down, as y grows downwards:
    /// 178 around 512, 512 gives 512, 690.
    /// </summary>
    static string Around(float x, float y, float far, float turn) => Scenic.Point(x + far * MathF.Cos(turn * MathF.Tau), y + far * MathF.Sin(turn * MathF.Tau));
}
