using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>All processors paint one picture together, each on a strip of it.</summary>
public static class Strips
{
    // Without it the drawing library uses only what the oldest processors can do, and takes half as long again.
    [ModuleInitializer]
    internal static void Begin() => SKGraphics.Init();

    const int Most = 8, Lines = 60;

    public static void Paint(SKBitmap picture, Action<SKCanvas> paint) => Paint(picture, paint, Math.Min(Math.Min(Most, Environment.ProcessorCount), picture.Height));

    /// <summary>What was noted down is painted in more strips than there are processors: some of them take much longer than others.</summary>
    public static void Paint(SKBitmap picture, SKPicture record) => Paint(picture, strip => strip.DrawPicture(record), 1 + picture.Height / Lines);

    internal static void Paint(SKBitmap picture, Action<SKCanvas> paint, int strips) => World.Together(Enumerable.Range(0, strips), strip =>
    {
        var (top, bottom) = (picture.Height * strip / strips, picture.Height * (strip + 1) / strips);
        using var surface = SKSurface.Create(picture.Info.WithSize(picture.Width, bottom - top), picture.GetAddress(0, top), picture.RowBytes);
        surface.Canvas.Translate(0, -top);
        paint(surface.Canvas);
    });

    /// <summary>What takes long to paint is noted down by one, and then painted by all.</summary>
    public static SKImage Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height));
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(SKRect.Create(width, height)));
        using var picture = recorder.EndRecording();
        Paint(bitmap, strip =>
        {
            strip.Clear();
            strip.DrawPicture(picture);
        });
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }
}
