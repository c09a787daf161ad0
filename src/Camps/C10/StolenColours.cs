using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What lies under it keeps its light and shade, and all its colours are gone.</summary>
public sealed class StolenColours : Visual
{
    public StolenColours() => (Color, Touchable) = ("#808080", false);

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        using var grey = new SKPaint { Color = Color.Fade(opacity), BlendMode = SKBlendMode.Saturation };
        canvas.DrawRect(box, grey);
    }
}
