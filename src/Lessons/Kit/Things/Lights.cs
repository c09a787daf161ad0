using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Light that is seen itself: around a lamp, from above onto a stage, in the sky after rain.
public static partial class Kit
{
    [ModuleInitializer]
    internal static void PaintLights()
    {
        // What a torch leaves around a thing.
        Sprite.Paint("soft light", 256, canvas =>
        {
            using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFE89A90", (Color)"#FFE89A60", (Color)"#FFE89A00"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(128, 128, 128, paint);
        });
        // It is white, and takes any colour.
        Sprite.Paint("light from above", 512, canvas =>
        {
            using var soft = new SKPaint
            {
                IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9),
                Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 512), [(Color)"#FFFFFFD0", (Color)"#FFFFFF40"], SKShaderTileMode.Clamp),
            };
            using var cone = SKPath.ParseSvgPathData("M 226 -20 H 286 L 490 500 H 22 Z");
            canvas.DrawPath(cone, soft);
        });
        // From the left it falls far into the dark.
        Sprite.Paint("torchlight", 512, canvas =>
        {
            using var light = new SKPaint
            {
                Shader = SKShader.CreateLinearGradient(new(20, 0), new(500, 0), [(Color)"#FFE9A0E0", (Color)"#FFD87098", (Color)"#FFCF6000"], [0, .5f, 1], SKShaderTileMode.Clamp),
                ImageFilter = SKImageFilter.CreateBlur(9, 9),
            };
            using var cone = SKPath.ParseSvgPathData("M 24 236 L 500 40 Q 530 256 500 472 L 24 276 Z");
            canvas.DrawPath(cone, light);
        });
        Sprite.Paint("rainbow", 1024, canvas =>
        {
            foreach (var (i, color) in new Color[] { "#FF6B78", "#FFAA5C", "#FFE46B", "#7EDB86", "#6BB8FF", "#B08CF5" }.Index())
            {
                using var paint = new SKPaint { IsAntialias = true, Color = color.Fade(.85f), Style = SKPaintStyle.Stroke, StrokeWidth = 34, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
                canvas.DrawCircle(512, 700, 480 - i * 31, paint);
            }
            Drawn.Fade(canvas, 560, 700);
        });
    }

    /// <summary>Soft light of a lamp or a fire, and behind whatever is worth looking at.</summary>
    public static Node Glow(float x, float y, float size = 1300) => Pic("soft light", x, y, size).Floating();

    /// <summary>A moon or a lantern in its own soft light, which is so many times as wide.</summary>
    public static Node Glowing(Sprite picture, float x, float y, float size, float light = 1.9f) => Group("", x, y, 0, 0, Glow(0, 0, size * light), Pic(picture, 0, 0, size).Floating());

    /// <summary>Light that falls from above onto a stage: so wide, and as low as feet stand there.</summary>
    public static Node Spotlight(float x, float wide = 700, string color = "#FFF2B8", float foot = -390) => AsOne(
        Scenic.Oval(x, foot, wide * .95f, wide * .2f, ((Color)color).Fade(.75f)),
        Scenic.Stretched("light from above", x, foot / 2 + 275, wide, 610 - foot).Lit(color));

    /// <summary>Light of a torch or a car that is here: it falls so far to the right or, with less than 0, to the left.</summary>
    public static Node Torchlight(float x, float y, float far = 760, float turn = 0)
    {
        var light = Scenic.Stretched("torchlight", x + far / 2, y, MathF.Abs(far), MathF.Abs(far) * .8f).Turned(turn).Floating().Shining();
        return far < 0 ? light.Mirrored() : light;
    }

    /// <summary>A rocket that has opened in the sky, that wide.</summary>
    public static Node Firework(float x, float y, float size, Color color, float at = 0) => Group("firework", x, y, 0, 0, Enumerable.Range(0, 16).SelectMany(i =>
    {
        var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 16);
        var far = size * (i % 2 == 0 ? .5f : .36f);
        return new[]
        {
            Scenic.Stroke($"M {Scenic.Point(cosine * far * .3f, -sine * far * .3f)} L {Scenic.Point(cosine * far, -sine * far)}", size * .027f, color),
            Scenic.Oval(cosine * far, sine * far, size * .06f, size * .06f, i % 2 == 0 ? "#FFF3B8" : color),
        };
    })).Comes(at).Shining();

    /// <summary>A whole rainbow, from the ground to the ground, and so far to both sides.</summary>
    public static Node Rainbow(float x, float foot, float far) => Pic("rainbow", x, foot + far * .383f, far * 2.083f).Floating();
}
