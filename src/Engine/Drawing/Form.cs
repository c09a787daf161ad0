using SkiaSharp;

namespace Kestova.Engine;

/// <summary>Any form with a soft gradient: an SVG path, in which its box is 100 high and y points down.</summary>
public class Form : Visual
{
    SKPath? drawn;
    Hull? hull;

    public Form() { }

    public Form(string path, Color color) => (Path, Color) = (path, color);

    public string Path
    {
        get;
        set
        {
            Look(ref field, value);
            (drawn, hull, outline) = (null, null, null);
        }
    } = "";

    /// <summary>The colour at the lower end; by itself a little darker.</summary>
    public Color? Bottom { get; set => Look(ref field, value); }

    /// <summary>How far its rounded edge reaches out; of an open path, how thick the line is.</summary>
    public float Edge
    {
        get;
        set
        {
            Look(ref field, value);
            outline = null;
        }
    } = 4;

    /// <summary>Is it only the line?</summary>
    public bool Open { get; set => Look(ref field, value); }

    SKPath Drawn => drawn ??= SKPath.ParseSvgPathData(Path) ?? throw new FormatException($"\"{Path}\" is no path");

    /// <summary>The box that it really fills.</summary>
    internal SKRect Bounds(SKRect box)
    {
        var (scale, drawn) = (box.Height / 100, SKRect.Inflate(Drawn.Bounds, Edge / 2, Edge / 2));
        return new(box.Left + drawn.Left * scale, box.Top + drawn.Top * scale, box.Left + drawn.Right * scale, box.Top + drawn.Bottom * scale);
    }

    internal Hull Hull => hull ??= new([.. Drawn.Points.Select(p => (new Vector2(p.X, p.Y) - new Vector2(Drawn.Bounds.Left, Drawn.Bounds.Top)) / new Vector2(Math.Max(1, Drawn.Bounds.Width), Math.Max(1, Drawn.Bounds.Height)))], false);

    /// <summary>All that such a path covers, with its rounded edge.</summary>
    internal static SKPath Outline(string path, float edge)
    {
        using var drawn = SKPath.ParseSvgPathData(path);
        using var pen = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = edge, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        var all = pen.GetFillPath(drawn);
        // The pen's inner edge would be lit like the outer one.
        if (all.Simplify() is not { } outline) return all;
        all.Dispose();
        return outline;
    }

    SKRect? outline;

    internal override bool CanRest => true;

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (!Open && Node.Get<Surface>() is { } surface)
        {
            if (outline is null)
            {
                using var all = Outline(Path, Edge);
                outline = all.TightBounds;
            }
            var (times, o) = (box.Height / 100, outline.Value);
            if (surface.Draw(canvas, this, SKRect.Create(box.Left + o.Left * times, box.Top + o.Top * times, o.Width * times, o.Height * times), times, opacity)) return;
        }
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = Edge,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            Color = Color.White.Fade(opacity),
            Shader = Fading.Down(Drawn.Bounds.Top, Drawn.Bounds.Bottom, Color, Bottom ?? Color.Darker(.14f)),
        };
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Height / 100);
        if (Edge > 0) canvas.DrawPath(Drawn, paint);
        paint.Style = SKPaintStyle.Fill;
        if (!Open) canvas.DrawPath(Drawn, paint);
        canvas.Restore();
    }

    protected internal override bool Covers(Vector2 point)
    {
        var at = (point - Node.Corner) * 100 / Node.Height;
        return base.Covers(point) && (Open || Drawn.Contains(at.X, 100 - at.Y));
    }
}
