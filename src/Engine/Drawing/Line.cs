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

    public void Add(Vector2 point)
    {
        Points.Add(point);
        World.Touch();
    }

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (Points.Count < 2) return;
        using var builder = new SKPathBuilder();
        builder.MoveTo(Points[0].X, -Points[0].Y);
        foreach (var point in Points.Skip(1)) builder.LineTo(point.X, -point.Y);
        if (Closed || Solid) builder.Close();
        using var path = builder.Detach();
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = Color.Fade(opacity),
            Style = Solid ? SKPaintStyle.Fill : SKPaintStyle.Stroke,
            StrokeWidth = Thickness,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            PathEffect = Dashed ? SKPathEffect.CreateDash([Thickness, Thickness * 2], 0) : null,
        };
        canvas.DrawPath(path, paint);
    }
}
