using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// Pictures as the screen needs them: halved as long as they have twice the pixels that show. That looks smooth, and draws far quicker than the large ones.
/// </summary>
static class Smaller
{
    const long Room = 48 << 20;

    static readonly Dictionary<(SKImage, int), Copy> made = [];
    static long taken;

    /// <param name="HasHardEdges">Most pictures fade out before their border, and need no smoothing there, which would double the time of drawing them.</param>
    internal readonly record struct Copy(SKImage Image, bool HasHardEdges);

    public static Copy Of(SKImage image, float pixels)
    {
        var halvings = 0;
        for (var (width, height) = (image.Width, image.Height); width >= 2 * pixels && Math.Min(width, height) > 16; width /= 2, height /= 2) halvings++;
        lock (made) return Halved(image, halvings);
    }

    static Copy Halved(SKImage image, int times)
    {
        if (times == 0) return new(image, true);
        if (made.TryGetValue((image, times), out var known)) return known;
        var from = Halved(image, times - 1).Image;
        using var surface = SKSurface.Create(new SKImageInfo(from.Width / 2, from.Height / 2));
        surface.Canvas.DrawImage(from, new SKRect(0, 0, from.Width / 2, from.Height / 2), Picture.Smooth);
        var half = surface.Snapshot();
        taken += half.Info.BytesSize64;
        if (taken > Room)
        {
            // Drawing makes those that it still needs again.
            made.Clear();
            taken = half.Info.BytesSize64;
        }
        return made[(image, times)] = new(half, ReachesBorder(half.PeekPixels()));
    }

    static bool ReachesBorder(SKPixmap pixels)
    {
        var (right, bottom) = (pixels.Width - 1, pixels.Height - 1);
        bool IsSolid(int x, int y) => pixels.GetPixelColor(x, y).Alpha > 40;
        return Enumerable.Range(0, pixels.Width).Any(x => IsSolid(x, 0) || IsSolid(x, bottom))
            || Enumerable.Range(0, pixels.Height).Any(y => IsSolid(0, y) || IsSolid(right, y));
    }
}
