using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What lies under it keeps its light and shade, and loses all colours but brown.</summary>
public sealed class OldPhoto : Visual
{
    public OldPhoto() => (Color, Touchable) = ("#B58A58", false);

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        using var brown = new SKPaint { Color = Color.Fade(opacity), BlendMode = SKBlendMode.Color };
        canvas.DrawRect(box, brown);
    }
}

static class OldPhotos
{
    /// <summary>Colours come into the old photos that are seen there.</summary>
    public static void Colour(this Node there)
    {
        foreach (var photo in there.AllBelow<OldPhoto>(hidden: false)) photo.Node.FadeTo(0, .6f);
    }
}
