using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>What a picture or a drawn form shows, without its clear margins.</summary>
/// <param name="Points">The outermost ones, as fractions of it from its upper left corner. However it is turned, its foot is among them.</param>
/// <param name="HasShadow">Was it painted with a shadow under its foot?</param>
sealed record Hull(Vector2[] Points, bool HasShadow)
{
    const int Ways = 32, Pixels = 96, Opaque = 140, Faint = 20;

    /// <summary>How much of its height counts as its foot.</summary>
    const float Foothold = .15f;

    static readonly ConditionalWeakTable<SKImage, Hull> known = [];

    public static readonly Hull Box = new([new(0, 0), new(1, 0), new(.95f, 1), new(.05f, 1)], false),
        Oval = new([.. Enumerable.Range(0, Ways).Select(i => MathF.SinCos(i * MathF.Tau / Ways)).Select(way => new Vector2(.5f + way.Cos / 2, .5f + way.Sin / 2))], false);

    /// <summary>The corners of a box around them.</summary>
    public Vector2 First { get; } = Points.Aggregate(Vector2.Min);
    public Vector2 Last { get; } = Points.Aggregate(Vector2.Max);

    public float Bottom => Last.Y;

    public static Hull Of(SKImage image) => known.GetValue(image, Measure);

    /// <summary>Where its foot begins and ends when the picture lies in this box and is moved and turned that way; and the corners of the whole. Here y points up.</summary>
    public (float Left, float Right, Vector2 Low, Vector2 High) Foot(SKRect place, Matrix3x2 way)
    {
        var (left, right, low, high) = (float.MaxValue, float.MinValue, new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var point in Points)
        {
            var at = On(point);
            (low, high) = (Vector2.Min(low, at), Vector2.Max(high, at));
        }
        foreach (var point in Points)
        {
            var at = On(point);
            if (at.Y < low.Y + (high.Y - low.Y) * Foothold) (left, right) = (Math.Min(left, at.X), Math.Max(right, at.X));
        }
        return (left, right, low, high);

        Vector2 On(Vector2 point) => Vector2.Transform(new(place.Left + point.X * place.Width, -place.Top - point.Y * place.Height), way);
    }

    static unsafe Hull Measure(SKImage image)
    {
        var small = Smaller.Of(image, Pixels);
        var pixels = new uint[small.Image.Height, small.Image.Width];
        fixed (uint* first = pixels) small.Image.ReadPixels(new(small.Image.Width, small.Image.Height), (nint)first);
        // What is faint everywhere has no rim.
        var rims = Rims(pixels).DefaultIfEmpty(new(.5f, 1)).Select(at => new Vector2(small.Part.Left, small.Part.Top) + at * new Vector2(small.Part.Width, small.Part.Height)).ToArray();
        Vector2[] points = [.. Enumerable.Range(0, Ways).Select(i => MathF.SinCos(i * MathF.Tau / Ways)).Select(way => rims.MaxBy(at => at.X * way.Cos + at.Y * way.Sin)).Distinct()];
        return new(points, LastRow(pixels, Faint) - LastRow(pixels, Opaque) > pixels.GetLength(0) * .02f);
    }

    // The lowest one of which a good part is more opaque than that.
    static int LastRow(uint[,] pixels, int alpha)
    {
        var width = pixels.GetLength(1);
        for (var y = pixels.GetLength(0) - 1; y > 0; y--)
        {
            var seen = 0;
            for (var x = 0; x < width; x++)
                if (pixels[y, x] >> 24 > alpha) seen++;
            if (seen > width / 12) return y;
        }
        return 0;
    }

    // Both ends of every row.
    static IEnumerable<Vector2> Rims(uint[,] pixels)
    {
        var (width, height) = (pixels.GetLength(1), pixels.GetLength(0));
        bool IsThere(int x, int y) => pixels[y, x] >> 24 > Opaque;
        for (var y = 0; y < height; y++)
        {
            var (left, right) = (0, width - 1);
            while (left < width && !IsThere(left, y)) left++;
            if (left == width) continue;
            while (!IsThere(right, y)) right--;
            yield return new((float)left / width, (y + 1f) / height);
            yield return new((right + 1f) / width, (y + 1f) / height);
        }
    }
}
