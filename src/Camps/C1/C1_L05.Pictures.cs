/*
 * Paints the lesson's own pictures with SkiaSharp and Drawn, and gives them to Sprite.Paint under
 * the names by which the scenes ask for them. Paint is called by the runtime when the module
 * loads. Tablecloth serves two pictures in two colours, and Bitten serves the carrot directly and
 * the apple through Core. Bite and Around only build path text, which Bitten then uses twice, for
 * the rim of flesh and for the hole.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

// What this lesson paints itself. Some of it is seen from inside.
public sealed partial class C1_L05
{
    /// <summary>
    /// The scenes use this constant as well, so painter and user cannot drift apart in spelling.
    /// </summary>
    const string golden = "glass of golden apple juice";

    const int Side = 1024, Middle = Side / 2;

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tablecloth", Side, canvas => Tablecloth(canvas, "#2FA79B"));
        Sprite.Paint("picnic blanket", Side, canvas => Tablecloth(canvas, "#F4636A"));
        Sprite.Paint("inside the basket", Side, Basket);
        Coats.Dye("🥚", "🥚\uFE0F", new(1.12f, 1.08f, 1), .18f);
        Sprite.Paint("core of an apple", Side, Core);
        Sprite.Paint("bitten carrot", Side, canvas => Bitten(canvas, "🥕", "#FFC27A", 80, Bite(690, 730, 190, 9)));
        Sprite.Paint("play tunnel", Side, Tunnel);
        // The arc ends one unit beside its start, because an arc between two equal points draws
        // nothing. Closing the path then hides the gap.
        Sprite.Paint("snowball", 256, canvas => Drawn.Fill(canvas, "M 128 8 A 120 120 0 1 1 127 8 Z", "#FFFFFF", "#BFD8F2"));
        Sprite.Paint(golden, 256, AppleJuice);
    }

    // An apple sits on the rim.
    static void AppleJuice(SKCanvas canvas)
    {
        Drawn.Put(canvas, "empty glass", 0, 0, 256);
        Drawn.Fill(canvas, "M 64 88 L 79 224 Q 80 235 93 235 H 163 Q 176 235 177 224 L 192 88 Z", "#FFDF5E", "#F6A91F");
        Drawn.Fill(canvas, "M 64 88 Q 128 76 192 88 Q 128 100 64 88 Z", "#FFF1A6", "#FFE984");
        Drawn.Line(canvas, "M 82 104 L 92 206", "#FFFFFFB0", 9);
        Drawn.Put(canvas, "🍎", 8, 2, 112);
    }

    // Checked, and seen from the side.
    static void Tablecloth(SKCanvas canvas, Color colour)
    {
        const string cloth = "M 132 446 Q 512 438 892 446 L 1010 584 Q 512 600 14 584 Z";
        // Half clear, so the squares where two stripes cross become stronger and the cloth looks
        // checked.
        var stripe = colour.Fade(.34f);
        using var outline = SKPath.ParseSvgPathData(cloth);
        Drawn.Fill(canvas, cloth, "#FFFBF1", "#FBE9D2");
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        for (var i = 0; i < 16; i += 2) Drawn.Fill(canvas, FormattableString.Invariant($"M {132 + i * 47.5f} 430 h 47.5 L {14 + (i + 1) * 62.2f} 610 h -62.2 Z"), stripe, stripe);
        foreach (var (top, high) in new[] { (452, 20), (496, 25), (548, 32) }) Drawn.Fill(canvas, $"M 0 {top} H {Side} V {top + high} H 0 Z", stripe, stripe);
        canvas.Restore();
        Drawn.Line(canvas, cloth, colour, 9);
    }

    // Its far side, under a plaited rim.
    static void Basket(SKCanvas canvas)
    {
        const float high = 12, wide = 40, top = 262;
        // In the middle it is farther away.
        static float Bent(float x, float y) => y - 34 * (1 - MathF.Pow((x - Middle) / Middle, 2));
        // The control point lies 68 higher, and a curve of this kind rises half as far in its
        // middle. That is the same 34 by which Bent lifts the rows and the rim.
        Drawn.Fill(canvas, $"M 0 {top} Q {Middle} {top - 68} {Side} {top} V {Side} H 0 Z", "#B9793F", "#6E4020");
        // Odd rows start 40 further to the right, half of the 80 between two strands, so each
        // strand sits over a gap of the rows next to it.
        for (var row = 0; row < 30; row++)
            for (var x = row % 2 * wide - wide; x < Side + wide; x += wide * 2)
            {
                var y = Bent(x, top + 22 + row * high);
                var colour = ((Color)"#F3C286").Darker(row * .008f);
                // A strand reaches 43.2 to each side, a little more than half the step, so
                // neighbours overlap. Invariant format keeps a decimal comma out of the path.
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - wide * 1.08f} {y} Q {x} {y - high * 1.6f} {x + wide * 1.08f} {y} Q {x} {y + high * 1.6f} {x - wide * 1.08f} {y} Z"), colour, "#C07F42");
            }
        for (var x = -20f; x < Side + 20; x += 26)
        {
            var y = Bent(x, top);
            // The wide dark stroke comes first and the light one two units higher. Both are drawn
            // before the next strand, whose dark edge then falls on this one.
            Drawn.Line(canvas, FormattableString.Invariant($"M {x - 16} {y + 14} Q {x} {y + 8} {x + 18} {y - 14}"), "#9C6231", 27);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x - 16} {y + 12} Q {x} {y + 6} {x + 18} {y - 16}"), "#F2C68C", 20);
        }
    }

    // Rings of cloth, wider and lighter towards the eye.
    static void Tunnel(SKCanvas canvas)
    {
        Color[] cloth = [Color.Red, Color.Yellow, Color.Green, Color.Blue, Color.Purple];
        var (far, wide) = (205f, 26f);
        // Each ring begins where the last one ended: 205, 231, then about 264. Eight rings reach
        // about 781, past the corners at 724.
        for (var ring = 0; far < Side * .75f; ring++, far += wide, wide *= 1.28f)
        {
            var (dark, light) = (cloth[ring % cloth.Length].Darker(.25f), cloth[ring % cloth.Length].Lighter(.15f));
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide + 1 };
            // It stays dark up to the inner edge of the ring, at 205 / 231 for the first one, and
            // so the whole change to light happens within the ring.
            paint.Shader = SKShader.CreateRadialGradient(new(Middle, Middle), far + wide, [dark, dark, light], [0, far / (far + wide), 1], SKShaderTileMode.Clamp);
            canvas.DrawCircle(Middle, Middle, far + wide / 2, paint);
        }
    }

    // Two have eaten from it, one on each side.
    static void Core(SKCanvas canvas)
    {
        // Both bites are closed shapes in one path, so one call cuts both. They lie 362 to the
        // left and to the right of the middle.
        Bitten(canvas, "🍎", "#FFF3C4", 110, $"{Bite(150, 600, 190, 11)} {Bite(874, 600, 190, 11)}");
        // The rims of flesh do not meet between the bites. This broad line covers the red skin
        // that is left there, and the pips go on top.
        Drawn.Line(canvas, "M 512 490 V 710", "#FFF3C4", 275);
        foreach (var (x, y) in new[] { (482, 555), (538, 580) }) Drawn.Fill(canvas, $"M {x} {y} q 30 30 0 70 q -30 -40 0 -70 Z", "#8A4B2A", "#5E2F1B");
    }

    // Around the bites one sees what it is like inside.
    static void Bitten(SKCanvas canvas, Sprite food, Color inside, float thick, string bites)
    {
        using var path = SKPath.ParseSvgPathData(bites);
        // Stays on the food and never paints the air beside it. The half of the stroke that lies
        // inside the bite is removed by the cut.
        using var flesh = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = thick, Color = inside, BlendMode = SKBlendMode.SrcATop };
        using var gone = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        // The cut must only reach the food, so all three steps happen in one layer.
        canvas.SaveLayer();
        Drawn.Put(canvas, food, 0, 0, Side);
        canvas.DrawPath(path, flesh);
        canvas.DrawPath(path, gone);
        canvas.Restore();
    }

    // A hole with the marks of so many teeth.
    static string Bite(float x, float y, float far, int teeth)
    {
        // An arc needs at least half the distance between its ends as radius, and the extra tenth
        // makes it a little flatter than a half circle.
        var tooth = far * MathF.Sin(MathF.PI / teeth) * 1.1f;
        return $"M {Around(x, y, far, 0)} {string.Join(' ', Enumerable.Range(1, teeth).Select(i => $"A {Scenic.Point(tooth, tooth)} 0 0 1 {Around(x, y, far, (float)i / teeth)}"))} Z";
    }

    static string Around(float x, float y, float far, float turn) => Scenic.Point(x + far * MathF.Cos(turn * MathF.Tau), y + far * MathF.Sin(turn * MathF.Tau));
}
