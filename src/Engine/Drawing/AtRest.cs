using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A large thing that stands still, as the screen shows it. Where no graphics card draws, enlarging or turning its picture anew takes five times as long.</summary>
sealed class AtRest
{
    /// <summary>So many screens full of them.</summary>
    const int Screens = 3;

    static long room;

    /// <summary>Smaller ones are drawn as quickly as they are, in pixels.</summary>
    const int Least = 30_000;

    /// <summary>A new page doesn't wait until all of it is kept: so many pixels at a time.</summary>
    const int KeptAtOnce = 800_000;

    static readonly List<AtRest> kept = [];
    static (long Frame, int Kept) latest;

    (SKMatrix, SKRectI, SKRect, float, float, int) look;
    SKImage? image;
    SKPointI corner;
    bool isSmall;
    long seen;

    /// <param name="looks">How often it has changed.</param>
    public void Draw(SKCanvas canvas, SKRect box, float opacity, float sink, int looks, Action<SKCanvas> paint)
    {
        var (by, window) = (canvas.TotalMatrix, canvas.DeviceClipBounds);
        var now = (by, window, box, opacity, sink, looks);
        if (now != look)
        {
            Forget();
            (look, isSmall) = (now, false);
        }
        else if (image is null && !isSmall && HasTurn()) Keep(by, window, paint);
        if (!Show(canvas)) paint(canvas);
    }

    /// <summary>They take more room on larger screens.</summary>
    public static void Suit(float width, float height) => room = (long)(Screens * 4 * width * height);

    bool Show(SKCanvas canvas)
    {
        // Another world may forget it meanwhile.
        lock (kept)
        {
            if (image is null) return false;
            seen = World.Drawn;
            canvas.Save();
            canvas.SetMatrix(SKMatrix.CreateTranslation(corner.X, corner.Y));
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
            canvas.Restore();
            return true;
        }
    }

    static bool HasTurn()
    {
        lock (kept)
        {
            if (latest.Frame != World.Drawn)
            {
                latest = (World.Drawn, 0);
                Forget(World.StillShown);
            }
            return latest.Kept < KeptAtOnce && kept.Sum(k => k.image!.Info.BytesSize64) < room;
        }
    }

    void Keep(SKMatrix by, SKRectI window, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        var sheet = recorder.BeginRecording(window, useRTree: true);
        sheet.Concat(by);
        paint(sheet);
        using var record = recorder.EndRecording();
        var area = SKRectI.Intersect(SKRectI.Ceiling(record.CullRect, outwards: true), window);
        isSmall = area.Width <= 0 || area.Height <= 0 || area.Width * area.Height < Least;
        if (isSmall) return;
        var painted = Strips.Paint(area.Width, area.Height, canvas => canvas.DrawPicture(record, -area.Left, -area.Top));
        lock (kept)
        {
            (image, corner, seen) = (painted, area.Location, World.Drawn);
            latest.Kept += area.Width * area.Height;
            kept.Add(this);
        }
    }

    void Forget()
    {
        lock (kept)
        {
            if (image is null) return;
            kept.Remove(this);
            image.Dispose();
            image = null;
        }
    }

    /// <param name="since">What was drawn since then stays.</param>
    public static void Forget(long since = long.MaxValue)
    {
        lock (kept)
            foreach (var old in kept.Where(k => k.seen < since).ToArray()) old.Forget();
    }
}
