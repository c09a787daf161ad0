using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What grows and lies before the friends' feet, and a snowman.</summary>
static class GrassAndSnow
{
    [ModuleInitializer]
    internal static void Paint()
    {
        // They cover the feet of whoever stands in the grass or in the snow.
        Sprite.Paint("tufts", 1024, Tufts);
        Sprite.Paint("snowdrift", 1024, Drift);
        Sprite.Paint("footprints", 512, canvas =>
        {
            for (var i = 0; i < 12; i++)
            {
                // They grow smaller far away.
                var (share, side) = (i / 12f, i % 2 * 2 - 1);
                var size = 34 * (1 - share * .75f);
                using var print = new SKPaint { IsAntialias = true, Color = (Color)"#7E9FD4B0" };
                canvas.DrawOval(90 + 330 * MathF.Sqrt(share) + side * size * .9f, 470 - 430 * (1 - MathF.Pow(1 - share, 1.8f)), size * .55f, size * .4f, print);
            }
        });
        // Wheels came from there.
        Sprite.Paint("tracks", 1024, canvas =>
        {
            foreach (var (way, wide) in new[] { ("M 0 492 C 300 492 700 520 1024 640", 24f), ("M 0 448 C 340 448 760 470 1024 540", 18) })
            {
                using var rut = SKPath.ParseSvgPathData(way);
                using var pressed = new SKPaint { IsAntialias = true, Color = (Color)"#7C8CD890", Style = SKPaintStyle.Stroke, StrokeWidth = wide, PathEffect = SKPathEffect.CreateDash([wide * .5f, wide * .25f], 0) };
                canvas.DrawPath(rut, pressed);
            }
        });
        // The far side of the stone bridge's arches, and their shade on the ground.
        Sprite.Paint("vaults", 900, canvas =>
        {
            foreach (var middle in new[] { 238.5f, 661.5f })
            {
                using var near = Arch(middle, 150, 158);
                using var far = Arch(middle - 8, 126, 134);
                using var stone = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 400), new(0, 676), [(Color)"#5E4270", (Color)"#A8748C"], SKShaderTileMode.Clamp) };
                canvas.Save();
                canvas.ClipPath(far, SKClipOperation.Difference, antialias: true);
                canvas.DrawPath(near, stone);
                canvas.Restore();
                using var shade = new SKPaint { Color = (Color)"#5E427078", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
                canvas.DrawOval(middle, 672, 150, 20, shade);
            }

            static SKPath Arch(float x, float half, float high) => SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x - half} 676 V 560 A {half} {high} 0 0 1 {x + half} 560 V 676 Z"));
        });
        foreach (var gasps in new[] { false, true }) Sprite.Paint(gasps ? "snowman gasps" : "snowman", 512, canvas => Snowman(canvas, gasps));
        Sprite.Paint("party hat", 256, canvas =>
        {
            using var cone = SKPath.ParseSvgPathData("M 128 24 L 214 226 Q 128 262 42 226 Z");
            Clay.Fill(canvas, cone, "#FF8FB8", "#F0558F");
            canvas.Save();
            canvas.ClipPath(cone, antialias: true);
            foreach (var y in new[] { 90, 150, 210 }) Drawn.Line(canvas, FormattableString.Invariant($"M 20 {y} Q 128 {y + 34} 236 {y}"), "#FFE46B", 16);
            canvas.Restore();
            Drawn.Fill(canvas, "M 128 0 A 30 30 0 0 1 128 60 A 30 30 0 0 1 128 0 Z", "#8ADCF7", "#3FA2E6");
        });
    }

    static void Tufts(SKCanvas canvas)
    {
        const int blades = 150;
        canvas.SaveLayer();
        for (var i = 0; i < blades; i++)
        {
            var place = i * 61 % blades / (float)blades;
            var (x, high, lean) = (20 + 984 * place, (34 + i * 53 % 62) * MathF.Sqrt(MathF.Sin(MathF.PI * place)), i * 37 % 56 - 28);
            using var blade = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x - 8} 560 Q {x - 6 + lean * .2f} {540 - high * .6f} {x + lean} {520 - high} Q {x + 8 + lean * .2f} {540 - high * .6f} {x + 8} 560 Z"));
            Color green = i % 3 == 0 ? "#8FD94E" : i % 3 == 1 ? "#6CC43C" : "#A4E362";
            using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 520 - high), new(0, 550), [green.Lighter(.15f), green.Darker(.2f)], SKShaderTileMode.Clamp) };
            canvas.DrawPath(blade, paint);
        }
        foreach (var x in new[] { 150, 236, 590, 812, 870 }) Drawn.PutAround(canvas, "🌼", x, 492 + x % 3 * 10, 34);
        Fade(canvas, 520, 556);
        canvas.Restore();
    }

    static void Drift(SKCanvas canvas)
    {
        canvas.SaveLayer();
        using var heap = SKPath.ParseSvgPathData("M 0 600 C 90 570 130 492 230 484 C 320 478 360 512 440 506 C 540 498 590 452 700 462 C 820 472 900 560 1024 600 V 660 H 0 Z");
        using var snow = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 460), new(0, 640), [SKColors.White, (Color)"#C3D6F2"], SKShaderTileMode.Clamp), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        canvas.DrawPath(heap, snow);
        Fade(canvas, 540, 650);
        canvas.Restore();
    }

    // What is below that ends softly.
    internal static void Fade(SKCanvas canvas, float from, float to)
    {
        using var foot = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(foot);
    }

    // When he is surprised, his hat jumps.
    static void Snowman(SKCanvas canvas, bool gasps)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var hand = gasps ? 150 : 330;
            Drawn.Line(canvas, FormattableString.Invariant($"M {256 + side * 90} 310 L {256 + side * 200} {hand} M {256 + side * 176} {hand + (gasps ? 34 : -4)} L {256 + side * 216} {hand + (gasps ? 40 : -34)}"), "#7A5240", 13);
        }
        Ball(256, 400, 112);
        Ball(256, 224, 84);
        Drawn.Fill(canvas, "M 178 270 Q 256 330 334 270 L 340 300 Q 256 362 172 300 Z M 300 306 L 344 300 L 356 388 L 310 392 Z", "#FF7D8C", "#E0455A");
        foreach (var x in new[] { 224f, 288 }) Dot(x, 206, gasps ? 14 : 11, "#33294A");
        foreach (var y in new[] { 380f, 430 }) Dot(256, y, 11, "#33294A");
        if (gasps) Drawn.Fill(canvas, "M 256 254 a 15 19 0 0 1 0 38 a 15 19 0 0 1 0 -38 Z", "#5A2340", "#8A3350");
        else Drawn.Line(canvas, "M 226 258 Q 256 282 286 258", "#33294A", 7);
        Drawn.Fill(canvas, "M 250 220 L 190 240 L 252 246 Z", "#FFB05C", "#F0822E");
        canvas.Translate(0, gasps ? -62 : 0);
        canvas.RotateDegrees(gasps ? 14 : -5, 256, 130);
        Drawn.Fill(canvas, "M 204 76 Q 256 60 308 76 L 314 150 Q 256 168 198 150 Z", "#6C86E0", "#3E55B0");
        Drawn.Fill(canvas, "M 164 150 Q 256 124 348 150 Q 348 172 256 174 Q 164 172 164 150 Z", "#7C96F0", "#3E55B0");

        void Ball(float x, float y, float radius)
        {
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
