using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Arms, legs and tails: soft round rolls. A net lies over the half of them that is seen, and each of its knots has its light.</summary>
static class Roll
{
    // Its round ends are made of so many pieces each, and what is between them of so many.
    const int End = 2, Most = 9;

    // Across it, from edge to edge. Outermost is a soft rim, one point of the screen wide.
    static readonly float[] across = [-1, -1, -.7f, 0, .7f, 1, 1];

    static readonly ushort[][] nets = [.. Enumerable.Range(0, Most + 1).Select(pieces => Net(pieces + 2 * End, across.Length))];

    /// <summary>The triangles between the knots of a net, whose rows have so many each.</summary>
    public static ushort[] Net(int rows, int knots) =>
    [
        .. from row in Enumerable.Range(0, rows)
           from at in Enumerable.Range(row * knots, knots - 1)
           from knot in new[] { at, at + 1, at + knots, at + 1, at + knots, at + knots + 1 }
           select (ushort)knot,
    ];

    /// <param name="look">How thick it is, and of which colour, at each share of its way.</param>
    /// <param name="cloth">Lies over it.</param>
    /// <param name="pieces">One is enough for a straight one.</param>
    public static void Draw(SKCanvas canvas, Vector2 start, Vector2 bend, Vector2 end, Func<float, (float Thick, Color Colour)> look, SKShader? cloth = null, int pieces = Most)
    {
        // However it is turned or mirrored, light comes from above.
        var seen = canvas.TotalMatrix;
        var scale = Math.Max(.05f, new Vector2(seen.ScaleX, seen.SkewY).Length());
        Vector2 right = new Vector2(seen.ScaleX, seen.SkewY) / scale, down = new Vector2(seen.SkewX, seen.ScaleY) / scale;

        (start, bend, end) = (start with { Y = -start.Y }, bend with { Y = -bend.Y }, end with { Y = -end.Y });
        var rows = pieces + 1 + 2 * End;
        var (places, colours) = (new SKPoint[rows * across.Length], new SKColor[rows * across.Length]);
        for (var row = 0; row < rows; row++)
        {
            var share = Math.Clamp((float)(row - End) / pieces, 0, 1);
            // Round ends lean away from us.
            var (sin, cos) = MathF.SinCos((row < End ? row - End : Math.Max(0, row - End - pieces)) * MathF.PI / 2 / End);
            var (thick, colour) = look(share);
            var way = Vector2.Normalize(Vector2.Lerp(bend - start, end - bend, share) + new Vector2(0, .001f));
            var (middle, side) = (Along(start, bend, end, share) + way * thick / 2 * sin, new Vector2(-way.Y, way.X));
            for (var i = 0; i < across.Length; i++)
            {
                var isRim = i == 0 || i == across.Length - 1;
                var place = middle + side * across[i] * Math.Max(0, thick / 2 * cos + (isRim ? .5f : -.5f) / scale);
                var flat = side * across[i] * cos + way * sin;
                var knot = row * across.Length + i;
                places[knot] = new(place.X, place.Y);
                colours[knot] = Light.On(colour, new(right * flat.X + down * flat.Y, MathF.Sqrt(1 - across[i] * across[i]) * cos)).Fade(isRim || row == 0 || row == rows - 1 ? 0 : 1);
            }
        }
        using var paint = new SKPaint { IsAntialias = true };
        using (var skin = SKVertices.CreateCopy(SKVertexMode.Triangles, places, null, colours, nets[pieces])) canvas.DrawVertices(skin, SKBlendMode.Dst, paint);
        if (cloth is not null) Cover(canvas, start, bend, end, look(1).Thick - 3, paint, cloth);
    }

    static Vector2 Along(Vector2 start, Vector2 bend, Vector2 end, float share) => Vector2.Lerp(Vector2.Lerp(start, bend, share), Vector2.Lerp(bend, end, share), share);

    // It begins where no seam is seen. A net of cloth would take three times as long.
    static void Cover(SKCanvas canvas, Vector2 start, Vector2 bend, Vector2 end, float thick, SKPaint paint, SKShader cloth)
    {
        const float begins = .16f;
        using var builder = new SKPathBuilder();
        var from = Along(start, bend, end, begins);
        builder.MoveTo(from.X, from.Y);
        var by = Vector2.Lerp(bend, end, begins);
        builder.QuadTo(by.X, by.Y, end.X, end.Y);
        using var path = builder.Detach();
        (paint.Shader, paint.Style, paint.StrokeWidth, paint.StrokeCap) = (cloth, SKPaintStyle.Stroke, thick, SKStrokeCap.Round);
        canvas.DrawPath(path, paint);
    }
}
