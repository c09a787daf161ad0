using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Keeps a picture of what looks the same for a while, and moves only that. It is made when the same look comes a second time.</summary>
sealed class StillPicture
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    SKImage? image;
    SKRectI area;
    bool isPainted;
    SKPoint origin;
    object? look;

    /// <param name="what">All that it depends on, besides where it is.</param>
    /// <param name="most">It never reaches further.</param>
    public void Draw(SKCanvas canvas, object what, SKRect most, Action<SKCanvas> paint)
    {
        var by = canvas.TotalMatrix;
        var now = (what, by.ScaleX, by.SkewX, by.SkewY, by.ScaleY);
        if (!now.Equals(look))
        {
            Forget();
            look = now;
            paint(canvas);
            return;
        }
        if (!isPainted)
        {
            isPainted = true;
            using var recorder = new SKPictureRecorder();
            var all = by.MapRect(most);
            var record = recorder.BeginRecording(all, useRTree: true);
            record.Concat(by);
            paint(record);
            using var picture = recorder.EndRecording();
            (area, origin) = (SKRectI.Ceiling(SKRect.Intersect(picture.CullRect, all), outwards: true), new(by.TransX, by.TransY));
            if (area.IsEmpty) return;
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

    public void Forget()
    {
        image?.Dispose();
        (image, isPainted) = (null, false);
    }
}
