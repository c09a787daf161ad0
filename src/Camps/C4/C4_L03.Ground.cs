/*
 * Hands Sprite.Paint a name, a canvas size and a drawing routine for footprints, wheel tracks, the
 * vaults of a bridge and a party hat. Paint is a module initializer, so it runs before any other
 * code of the module, and the names are known by the time a scene asks for one.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What the friends' way up the hill needs.</summary>
static class WayUpTheHill
{
    [ModuleInitializer]
    internal static void Paint()
    {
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
                // With the far arch cut out, near leaves just the inner side of the vault: 16 wide
                // on the left and 32 on the right, as far is 24 narrower on both sides and sits 8
                // to the left.
                canvas.ClipPath(far, SKClipOperation.Difference, antialias: true);
                canvas.DrawPath(near, stone);
                canvas.Restore();
                using var shade = new SKPaint { Color = (Color)"#5E427078", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
                canvas.DrawOval(middle, 672, 150, 20, shade);
            }

            // Invariant keeps the point in numbers such as 88.5. A culture that writes a comma
            // would hand the parser two numbers.
            static SKPath Arch(float x, float half, float high) => SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x - half} 676 V 560 A {half} {high} 0 0 1 {x + half} 560 V 676 Z"));
        });
        Sprite.Paint("party hat", 256, canvas =>
        {
            using var cone = SKPath.ParseSvgPathData("M 128 24 L 214 226 Q 128 262 42 226 Z");
            Clay.Fill(canvas, cone, "#FF8FB8", "#F0558F");
            canvas.Save();
            // The bands run from 20 to 236, wider than the cone, and are cut at its edge. The ball
            // on top reaches above the tip, so it waits for Restore.
            canvas.ClipPath(cone, antialias: true);
            foreach (var y in new[] { 90, 150, 210 }) Drawn.Line(canvas, FormattableString.Invariant($"M 20 {y} Q 128 {y + 34} 236 {y}"), "#FFE46B", 16);
            canvas.Restore();
            Drawn.Fill(canvas, "M 128 0 A 30 30 0 0 1 128 60 A 30 30 0 0 1 128 0 Z", "#8ADCF7", "#3FA2E6");
        });
    }
}
