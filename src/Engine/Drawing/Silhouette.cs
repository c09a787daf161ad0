using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>Where a picture hides what is behind it: a stencil in which each point is there or not.</summary>
/// <param name="Part">Where it lies in the whole picture, as fractions.</param>
sealed record Silhouette(SKImage Stencil, SKRect Part)
{
    const int Pixels = 96, Opaque = 128;

    static readonly ConditionalWeakTable<SKImage, Silhouette> known = [];

    public static Silhouette Of(SKImage image) => known.GetValue(image, Cut);

    /// <summary>Fills it with one colour, without any soft edge.</summary>
    public void Fill(SKCanvas canvas, SKRect place, SKPaint ink) => canvas.DrawImage(Stencil, new Smaller.Copy(Stencil, Part, true).In(place), SKSamplingOptions.Default, ink);

    static unsafe Silhouette Cut(SKImage image)
    {
        var small = Smaller.Of(image, Pixels);
        var colours = new uint[small.Image.Width * small.Image.Height];
        fixed (uint* first = colours) small.Image.ReadPixels(new(small.Image.Width, small.Image.Height), (nint)first);
        var info = new SKImageInfo(small.Image.Width, small.Image.Height, SKColorType.Alpha8);
        return new(SKImage.FromPixelCopy(info, [.. colours.Select(c => (byte)(c >> 24 >= Opaque ? 255 : 0))], info.RowBytes), small.Part);
    }
}
