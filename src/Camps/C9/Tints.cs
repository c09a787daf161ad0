using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Pictures in other colours than their own, for whoever changes his skin.</summary>
static class Tints
{
    public static Sprite Painted(string what, string colour) => $"tinted/{what}/{colour}";

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("tinted", 512, (canvas, about) =>
    {
        Sprite picture = about[0];
        Color colour = about[1];
        // Only light and shade are left of the old colours.
        float[] Of(byte share) => [.35f * share / 255, .7f * share / 255, .15f * share / 255, 0, .38f * share / 255];
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.. Of(colour.R), .. Of(colour.G), .. Of(colour.B), 0, 0, 0, 1, 0]) };
        canvas.SaveLayer(paint);
        picture.Paint(canvas, new(0, 0, 512, 512));
        canvas.Restore();
    });
}
