using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A picture that can be painted on.</summary>
public class Sheet : Visual
{
    SKBitmap? bitmap;
    SKCanvas? brush;
    SKImage? shown;

    // Whatever lies outside of it is clear, and needs no drawing.
    SKRectI painted;

    /// <summary>Its pixels across and down; painting clears when they change.</summary>
    public int PixelWidth { get; set; } = 960;

    public int PixelHeight { get; set; } = 540;

    public Color Background { get; set; } = Color.Clear;

    /// <summary>Colours what lies below it, as a felt pen does, instead of covering it.</summary>
    public bool IsInk { get; set => Look(ref field, value); }

    /// <summary>Paint stays on these nodes, such as papers that lie below, or on the shape of a picture; without any it goes everywhere.</summary>
    [NotStored]
    public IReadOnlyList<Node> Papers { get; set; } = [];

    SKCanvas Brush
    {
        get
        {
            if (bitmap is { } b && b.Width == PixelWidth && b.Height == PixelHeight) return brush!;
            bitmap = new SKBitmap(PixelWidth, PixelHeight);
            brush = new SKCanvas(bitmap);
            Empty(brush);
            return brush;
        }
    }

    /// <summary>Paints a round stroke between two pixels, counted from the lower left. A clear colour rubs out.</summary>
    public void Stroke(Vector2 from, Vector2 to, float width, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, Style = SKPaintStyle.Stroke };
        if (color.A == 0) paint.BlendMode = SKBlendMode.Clear;
        if (from == to) to += new Vector2(.01f, 0);
        SKPoint begin = new(from.X, PixelHeight - from.Y), end = new(to.X, PixelHeight - to.Y);
        Paint(SKRect.Inflate(new SKRect(begin.X, begin.Y, end.X, end.Y).Standardized, width, width), pen => pen.DrawLine(begin, end, paint));
    }

    /// <summary>Sets a square of pixels, two radii wide, without blending.</summary>
    public void Square(Vector2 middle, int radius, Color color)
    {
        using var paint = new SKPaint { Color = color, BlendMode = SKBlendMode.Src };
        var (left, bottom) = (MathF.Floor(middle.X - radius), MathF.Floor(middle.Y - radius));
        var square = SKRect.Create(left, PixelHeight - bottom - 2 * radius, 2 * radius, 2 * radius);
        Paint(square, pen => pen.DrawRect(square, paint));
    }

    void Paint(SKRect area, Action<SKCanvas> stroke)
    {
        var pen = Brush;
        var before = pen.Save();
        var pictures = Papers.Where(paper => paper.Get<Picture>() is { Sprite.Image: not null }).ToArray();
        if (Papers.Count > pictures.Length)
        {
            using var papers = new SKPathBuilder();
            foreach (var paper in Papers)
            {
                var box = Box(paper);
                using var edge = new SKRoundRect(box, (paper.Get<Shape>()?.Radius ?? 0) * box.Width / paper.Width);
                papers.AddRoundRect(edge);
            }
            using var edges = papers.Detach();
            pen.ClipPath(edges, antialias: true);
            stroke(pen);
        }
        else if (pictures.Length > 0)
        {
            using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
            pen.ClipRect(area);
            pen.SaveLayer();
            stroke(pen);
            pen.SaveLayer(inside);
            foreach (var picture in pictures) picture.Get<Picture>()!.Fill(pen, Box(picture));
        }
        else stroke(pen);
        pen.RestoreToCount(before);
        Changed(SKRectI.Ceiling(area, outwards: true));
    }

    SKRect Box(Node paper)
    {
        var (low, high) = (Pixel(paper.FromHere(paper.Corner)), Pixel(paper.FromHere(paper.Corner + paper.Extent)));
        return new(low.X, PixelHeight - high.Y, high.X, PixelHeight - low.Y);
    }

    public void Clear()
    {
        Empty(Brush);
        Changed(default);
    }

    void Empty(SKCanvas brush)
    {
        brush.Clear(Background);
        painted = Background.A > 0 ? SKRectI.Create(PixelWidth, PixelHeight) : default;
    }

    /// <summary>One pixel. Beside the sheet there is nothing to see or to paint.</summary>
    public Color this[int x, int y]
    {
        get
        {
            _ = Brush;
            if (!Has(x, y)) return Color.Clear;
            var c = bitmap!.GetPixel(x, PixelHeight - 1 - y);
            return new(c.Red, c.Green, c.Blue, c.Alpha);
        }
        set
        {
            _ = Brush;
            if (!Has(x, y)) return;
            bitmap!.SetPixel(x, PixelHeight - 1 - y, value);
            Changed(SKRectI.Create(x, PixelHeight - 1 - y, 1, 1));
        }
    }

    bool Has(int x, int y) => x >= 0 && y >= 0 && x < PixelWidth && y < PixelHeight;

    public byte[] Png()
    {
        Brush.Flush();
        return bitmap!.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    /// <summary>A stage point as a pixel of this sheet.</summary>
    public Vector2 Pixel(Vector2 world) => (Node.FromWorld(world) - Node.Corner) / Node.Extent * new Vector2(PixelWidth, PixelHeight);

    void Changed(SKRectI area)
    {
        painted = painted.IsEmpty ? area : area.IsEmpty ? painted : SKRectI.Union(painted, area);
        shown?.Dispose();
        shown = null;
        World.Touch();
    }

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        Brush.Flush();
        // Soft edges reach into the next pixel.
        var part = SKRectI.Intersect(SKRectI.Inflate(painted, 1, 1), SKRectI.Create(PixelWidth, PixelHeight));
        if (painted.IsEmpty || part.IsEmpty) return;
        shown ??= SKImage.FromBitmap(bitmap);
        var (wide, high) = (box.Width / PixelWidth, box.Height / PixelHeight);
        using var paint = new SKPaint { Color = Color.Fade(opacity), BlendMode = IsInk ? SKBlendMode.Multiply : SKBlendMode.SrcOver };
        canvas.DrawImage(shown, part, SKRect.Create(box.Left + part.Left * wide, box.Top + part.Top * high, part.Width * wide, part.Height * high), Picture.Smooth, paint);
    }

    protected override void OnDestroyed()
    {
        shown?.Dispose();
        brush?.Dispose();
        bitmap?.Dispose();
        // A late stroke would bring the whole app down.
        (shown, brush, bitmap) = (null, null, null);
    }
}
