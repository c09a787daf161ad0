using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Pictures whose every point is worked out.</summary>
static class Pixels
{
    /// <summary>The colour at the middle of each point; red, green and blue are already as faint as it is.</summary>
    public static void Fill(SKCanvas canvas, int width, int height, Func<float, float, Vector4> color)
    {
        var pixels = new uint[width * height];
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++) pixels[y * width + x] = Packed(color(x + .5f, y + .5f));
        });
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), MemoryMarshal.AsBytes<uint>(pixels));
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }

    static uint Packed(Vector4 color)
    {
        var strong = Math.Clamp(color.W, 0, 1);
        var part = Vector4.Clamp(color, Vector4.Zero, new(strong)) * 255 + new Vector4(.5f);
        return (uint)part.X | (uint)part.Y << 8 | (uint)part.Z << 16 | (uint)part.W << 24;
    }
}
