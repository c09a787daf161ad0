using SkiaSharp;

namespace Kestova.Engine;

/// <summary>Nothing on its node changes: it is painted once, and from then on it is one picture, however many things it is made of.</summary>
public sealed class Still : Component
{
    readonly AtRest turned = new();
    SKImage? copy;
    float painted, last;
    int times;

    /// <summary>How far its things reach beyond its node's box.</summary>
    public float Margin;

    internal void Draw(SKCanvas canvas, SKRect box, float opacity, Action<SKCanvas> paint)
    {
        var here = canvas.TotalMatrix;
        var scale = MathF.Sqrt(MathF.Abs(here.ScaleX * here.ScaleY - here.SkewX * here.SkewY));
        if (scale < .01f) return;
        box.Inflate(Margin, Margin);
        // While it grows or turns its copy does so, too. It gets a new one when it has come to rest.
        if (copy is null || scale != painted && scale == last) Paint(box, scale, paint);
        else if (scale != painted) World.Touch();
        last = scale;
        using var ink = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, opacity))) };
        var place = SKRect.Create(box.Left, box.Top, copy!.Width / painted, copy.Height / painted);
        if (scale == painted && here is { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 })
        {
            var corner = here.MapPoint(box.Left, box.Top);
            canvas.Save();
            canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(corner.X), MathF.Round(corner.Y)));
            canvas.DrawImage(copy, 0, 0, SKSamplingOptions.Default, ink);
            canvas.Restore();
        }
        else if (canvas.Context is null) turned.Draw(canvas, box, opacity, 0, times, sheet => sheet.DrawImage(copy, place, Picture.Smooth, ink));
        else canvas.DrawImage(copy, place, Picture.Smooth, ink);
    }

    void Paint(SKRect box, float scale, Action<SKCanvas> paint)
    {
        copy?.Dispose();
        copy = Strips.Paint((int)MathF.Ceiling(box.Width * scale), (int)MathF.Ceiling(box.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            canvas.Translate(-box.Left, -box.Top);
            paint(canvas);
        });
        painted = scale;
        times++;
    }

    protected override void OnHidden()
    {
        copy?.Dispose();
        copy = null;
    }
}
