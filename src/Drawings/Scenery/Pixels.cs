using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Pictures whose every point is worked out.</summary>
static class Pixels
{
    /// <summary>The colour at the middle of each point; red, green and blue are already as faint as it is.</summary>
    public static void Fill(SKCanvas canvas, int width, int height, Func<float, float, Vector4> color)
    {
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++) picture.SetPixel(x, y, Packed(color(x + .5f, y + .5f)));
        });
        using var image = SKImage.FromBitmap(picture);
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }

    static SKColor Packed(Vector4 color)
    {
        if (color.W <= 0) return default;
        static byte Part(float part) => (byte)Math.Clamp(part * 255 + .5f, 0, 255);
        return new(Part(color.X / color.W), Part(color.Y / color.W), Part(color.Z / color.W), Part(color.W));
    }
}
