using SkiaSharp;

namespace Kestova.Engine;

/// <summary>All processors paint one picture together, each on a strip of it.</summary>
static class Strips
{
    const int Most = 8;

    public static void Paint(SKBitmap picture, Action<SKCanvas> paint) => Paint(picture, paint, Math.Min(Math.Min(Most, Environment.ProcessorCount), picture.Height));

    public static void Paint(SKBitmap picture, Action<SKCanvas> paint, int strips) => World.Together(Enumerable.Range(0, strips), strip =>
    {
        var (top, bottom) = (picture.Height * strip / strips, picture.Height * (strip + 1) / strips);
        using var surface = SKSurface.Create(picture.Info.WithSize(picture.Width, bottom - top), picture.GetAddress(0, top), picture.RowBytes);
        surface.Canvas.Translate(0, -top);
        paint(surface.Canvas);
    });
}
