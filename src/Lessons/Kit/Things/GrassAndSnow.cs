/*
 * Registers ground cover and a snowman in two moods as named pictures when the module loads. Tufts
 * and Drift each paint into a layer of their own, fade it towards the bottom and only then
 * restore, which lays the result on the canvas. Both moods of the snowman come from one method,
 * whose flag changes arms, eyes, mouth and hat. That method paints from back to front and moves
 * the canvas itself just before the hat.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>"tufts" and "snowdrift" cover the feet of whoever stands in the grass or in the snow. The "snowman" is surprised as "snowman gasps".</summary>
static class GrassAndSnow
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tufts", 1024, Tufts);
        Sprite.Paint("snowdrift", 1024, Drift);
        foreach (var gasps in new[] { false, true }) Sprite.Paint(gasps ? "snowman gasps" : "snowman", 512, canvas => Snowman(canvas, gasps));
    }

    static void Tufts(SKCanvas canvas)
    {
        const int blades = 150;
        // The layer gathers blades and flowers, so that the fade acts on them together; it has to
        // come before Restore.
        canvas.SaveLayer();
        for (var i = 0; i < blades; i++)
        {
            // 61 and 150 share no factor, so each of the 150 places is taken once, in scattered
            // order: 0, 61, 122, 33 and so on. Neighbours thus overlap irregularly, yet the same
            // in every run.
            var place = i * 61 % blades / (float)blades;
            // The root of the sine brings the height down to 0 at the left end and low at the
            // right. For i = 1 the place is .407, x about 420, the height 87 * .978 = 85 and the
            // lean 9.
            var (x, high, lean) = (20 + 984 * place, (34 + i * 53 % 62) * MathF.Sqrt(MathF.Sin(MathF.PI * place)), i * 37 % 56 - 28);
            // Invariant keeps the decimal point in every culture; a decimal comma would split one
            // number into two in the path.
            using var blade = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x - 8} 560 Q {x - 6 + lean * .2f} {540 - high * .6f} {x + lean} {520 - high} Q {x + 8 + lean * .2f} {540 - high * .6f} {x + 8} 560 Z"));
            Color green = i % 3 == 0 ? "#8FD94E" : i % 3 == 1 ? "#6CC43C" : "#A4E362";
            // Each blade has its own gradient, which starts at its own tip, so short blades are as
            // light on top as tall ones.
            using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 520 - high), new(0, 550), [green.Lighter(.15f), green.Darker(.2f)], SKShaderTileMode.Clamp) };
            canvas.DrawPath(blade, paint);
        }
        foreach (var x in new[] { 150, 236, 590, 812, 870 }) Drawn.PutAround(canvas, "🌼", x, 492 + x % 3 * 10, 34);
        Drawn.Fade(canvas, 520, 556);
        canvas.Restore();
    }

    static void Drift(SKCanvas canvas)
    {
        canvas.SaveLayer();
        using var heap = SKPath.ParseSvgPathData("M 0 600 C 90 570 130 492 230 484 C 320 478 360 512 440 506 C 540 498 590 452 700 462 C 820 472 900 560 1024 600 V 660 H 0 Z");
        using var snow = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 460), new(0, 640), [SKColors.White, (Color)"#C3D6F2"], SKShaderTileMode.Clamp), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        canvas.DrawPath(heap, snow);
        Drawn.Fade(canvas, 540, 650);
        canvas.Restore();
    }

    // When he is surprised, his hat jumps.
    static void Snowman(SKCanvas canvas, bool gasps)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var hand = gasps ? 150 : 330;
            Drawn.Line(canvas, FormattableString.Invariant($"M {256 + side * 90} 310 L {256 + side * 200} {hand} M {256 + side * 176} {hand + (gasps ? 34 : -4)} L {256 + side * 216} {hand + (gasps ? 40 : -34)}"), "#7A5240", 13);
        }
        // The body comes first: its top at y = 288 lies under the head, which reaches down to 308,
        // and the scarf then covers the joint.
        Ball(256, 400, 112);
        Ball(256, 224, 84);
        Drawn.Fill(canvas, "M 178 270 Q 256 330 334 270 L 340 300 Q 256 362 172 300 Z M 300 306 L 344 300 L 356 388 L 310 392 Z", "#FF7D8C", "#E0455A");
        foreach (var x in new[] { 224f, 288 }) Dot(x, 206, gasps ? 14 : 11, "#33294A");
        foreach (var y in new[] { 380f, 430 }) Dot(256, y, 11, "#33294A");
        if (gasps) Drawn.Fill(canvas, "M 256 254 a 15 19 0 0 1 0 38 a 15 19 0 0 1 0 -38 Z", "#5A2340", "#8A3350");
        else Drawn.Line(canvas, "M 226 258 Q 256 282 286 258", "#33294A", 7);
        Drawn.Fill(canvas, "M 250 220 L 190 240 L 252 246 Z", "#FFB05C", "#F0822E");
        // From here on the canvas is moved, so whatever is not part of the hat has to be painted
        // before. The hat first turns about (256, 130) and is then lifted. In the jump its upper
        // left corner comes to about y = 3, so more height would cut it off.
        canvas.Translate(0, gasps ? -62 : 0);
        canvas.RotateDegrees(gasps ? 14 : -5, 256, 130);
        Drawn.Fill(canvas, "M 204 76 Q 256 60 308 76 L 314 150 Q 256 168 198 150 Z", "#6C86E0", "#3E55B0");
        Drawn.Fill(canvas, "M 164 150 Q 256 124 348 150 Q 348 172 256 174 Q 164 172 164 150 Z", "#7C96F0", "#3E55B0");

        void Ball(float x, float y, float radius)
        {
            // The light sits up and to the left of the middle. The rim farthest from it is about
            // 1.53 radii away, so the darkest colour, at 1.5, is just reached there.
            using var snow = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - radius * .35f, y - radius * .4f), radius * 1.5f, [SKColors.White, (Color)"#E9F1FF", (Color)"#9DB9E6"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(x, y, radius, snow);
        }

        void Dot(float x, float y, float radius, Color color)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = color };
            canvas.DrawCircle(x, y, radius, paint);
        }
    }
}
