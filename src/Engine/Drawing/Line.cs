using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A line through points, seen from the node's pivot, with round joints; or the area inside them.</summary>
public class Line : Visual
{
    public List<Vector2> Points { get; set => Look(ref field, value); } = [];
    public float Thickness { get; set => Look(ref field, value); } = 10;
    public bool Closed { get; set => Look(ref field, value); }
    public bool Solid { get; set => Look(ref field, value); }
    public bool Dashed { get; set => Look(ref field, value); }

    /// <summary>Small arrowheads one after the other, as on a road, in place of the line itself.</summary>
    public bool Arrows { get; set => Look(ref field, value); }

    public void Add(Vector2 point)
    {
        Points.Add(point);
        World.Touch();
    }

    /// <summary>Points along each stroke of an SVG path, from end to end and about that far apart; y points up.</summary>
    public static List<Vector2[]> Along(string path, float spacing)
    {
        using var parsed = SKPath.ParseSvgPathData(path);
        using var measure = new SKPathMeasure(parsed);
        var strokes = new List<Vector2[]>();
        do
        {
            var steps = Math.Max(1, (int)MathF.Round(measure.Length / spacing));
            strokes.Add([.. Enumerable.Range(0, steps + 1).Select(i => measure.GetPosition(measure.Length * i / steps)).Select(p => new Vector2(p.X, -p.Y))]);
        }
        while (measure.NextContour());
        return strokes;
    }

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (Points.Count < 2) return;
        using var builder = new SKPathBuilder();
        builder.MoveTo(Points[0].X, -Points[0].Y);
        foreach (var point in Points.Skip(1)) builder.LineTo(point.X, -point.Y);
        if (Closed || Solid) builder.Close();
        using var path = builder.Detach();
        using var effect = Effect();
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = Color.Fade(opacity),
            Style = Solid ? SKPaintStyle.Fill : SKPaintStyle.Stroke,
            StrokeWidth = Thickness,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            PathEffect = effect,
        };
        canvas.DrawPath(path, paint);
    }

    SKPathEffect? Effect()
    {
        if (Dashed) return SKPathEffect.CreateDash([Thickness, Thickness * 2], 0);
        if (!Arrows) return null;
        using var head = SKPath.ParseSvgPathData("M -5 -8 L 0 -8 L 7 0 L 0 8 L -5 8 L 2 0 Z");
        head.Transform(SKMatrix.CreateScale(Thickness / 10, Thickness / 10));
        return SKPathEffect.Create1DPath(head, Thickness * 3, Thickness * 1.5f, SKPath1DPathEffectStyle.Rotate);
    }
}
