using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What lies under it keeps its light and shade, and has only this colour: brown makes an old photo of it, and grey takes all colours away.</summary>
public sealed class OneColour : Visual
{
    public OneColour() => Touchable = false;

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        using var ink = new SKPaint { Color = Color.Fade(opacity), BlendMode = SKBlendMode.Color };
        canvas.DrawRect(box, ink);
    }
}
