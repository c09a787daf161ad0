using SkiaSharp;

namespace Kestova.Desktop;

/// <summary>Draws a world without a graphics card: all processors share the work.</summary>
sealed class Painting : IDisposable
{
    /// <summary>A screen with more of them is so dense that nobody sees when this many are painted and enlarged.</summary>
    const int MostLines = 1440;

    SKBitmap? small;

    public static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);

    public void Draw(World world, SKBitmap screen)
    {
        if (screen.Height <= MostLines)
        {
            Paint(world, screen);
            return;
        }
        var info = Info(screen.Width * MostLines / screen.Height, MostLines);
        if (small?.Info != info)
        {
            small?.Dispose();
            small = new(info);
        }
        Paint(world, small);
        if (Enlarged.Fits(small, screen))
        {
            Enlarged.Paint(small, screen);
            return;
        }
        using var pixels = small.PeekPixels();
        using var image = SKImage.FromPixels(pixels);
        Strips.Paint(screen, strip => strip.DrawImage(image, SKRect.Create(screen.Width, screen.Height), new SKSamplingOptions(SKFilterMode.Linear)));
    }

    static void Paint(World world, SKBitmap picture)
    {
        using var recorder = new SKPictureRecorder();
        world.Draw(recorder.BeginRecording(SKRect.Create(picture.Width, picture.Height)), picture.Width, picture.Height);
        using var record = recorder.EndRecording();
        Strips.Paint(picture, record);
    }

    public void Dispose() => small?.Dispose();
}
