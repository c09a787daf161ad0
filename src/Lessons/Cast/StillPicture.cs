using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Keeps a picture of what looks the same for a while, and moves only that. It is made when the same look comes a second time.</summary>
sealed class StillPicture
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    SKImage? image;
    SKRectI whole, area;
    bool isPainted;
    SKPoint origin;
    object? look;

    /// <param name="what">All that it depends on, besides where it is.</param>
    /// <param name="most">It never reaches further.</param>
    public void Draw(SKCanvas canvas, object what, SKRect most, Action<SKCanvas> paint)
    {
        var by = canvas.TotalMatrix;
        var now = (what, Round(by.ScaleX), Round(by.SkewX), Round(by.SkewY), Round(by.ScaleY));
        if (!now.Equals(look))
        {
            Forget();
            look = now;
            paint(canvas);
            return;
        }
        if (isPainted && !Shows(canvas.DeviceClipBounds, by)) Forget();
        if (!isPainted)
        {
            isPainted = true;
            using var recorder = new SKPictureRecorder();
            var all = by.MapRect(most);
            var record = recorder.BeginRecording(all, useRTree: true);
            record.Concat(by);
            paint(record);
            using var picture = recorder.EndRecording();
            (whole, origin) = (SKRectI.Ceiling(SKRect.Intersect(picture.CullRect, all), outwards: true), new(by.TransX, by.TransY));
            // Of who is seen from close by, most lies beside the window.
            var near = canvas.DeviceClipBounds;
            near.Inflate(near.Width / 4, near.Height / 4);
            area = SKRectI.Intersect(whole, near);
            if (IsNothing(area)) return;
            using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height));
            surface.Canvas.DrawPicture(picture, -area.Left, -area.Top);
            image = surface.Snapshot();
        }
        if (image is null) return;
        var (x, y) = (area.Left + by.TransX - origin.X, area.Top + by.TransY - origin.Y);
        canvas.Save();
        canvas.SetMatrix(SKMatrix.CreateTranslation(x, y));
        canvas.DrawImage(image, 0, 0, x == MathF.Round(x) && y == MathF.Round(y) ? SKSamplingOptions.Default : Smooth);
        canvas.Restore();
    }

    // Has it moved so far that a part comes in which isn't painted?
    bool Shows(SKRectI window, SKMatrix by)
    {
        window.Offset((int)MathF.Round(origin.X - by.TransX), (int)MathF.Round(origin.Y - by.TransY));
        var seen = SKRectI.Intersect(whole, window);
        return IsNothing(seen) || area.Contains(seen);
    }

    static bool IsNothing(SKRectI area) => area.Width <= 0 || area.Height <= 0;

    static int Round(float scale) => (int)MathF.Round(scale * 8192);

    public void Forget()
    {
        image?.Dispose();
        (image, isPainted) = (null, false);
    }
}
