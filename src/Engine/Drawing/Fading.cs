using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>Colours that fade into each other downwards. Each set is painted once, one point wide: stretching it costs a fifth of reckoning every point anew.</summary>
public static class Fading
{
    const int Length = 256, Most = 1000;

    static readonly ConcurrentDictionary<(Color Top, Color? Middle, Color Bottom), SKImage> strips = new();

    public static SKShader Down(float from, float to, Color top, Color bottom, Color? middle = null)
    {
        // Whatever changes its colour leaves one for each of them.
        if (strips.Count > Most) strips.Clear();
        // A level line has no height, and still a colour.
        if (to == from) to += .01f;
        return strips.GetOrAdd((top, middle, bottom), Paint).ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SKSamplingOptions.Default, SKMatrix.CreateScaleTranslation(1, (to - from) / Length, 0, from));
    }

    static SKImage Paint((Color Top, Color? Middle, Color Bottom) colours)
    {
        using var surface = SKSurface.Create(new SKImageInfo(1, Length));
        using var paint = new SKPaint();
        SKColor[] stops = colours.Middle is { } middle ? [colours.Top, middle, colours.Bottom] : [colours.Top, colours.Bottom];
        paint.Shader = SKShader.CreateLinearGradient(default, new(0, Length), stops, SKShaderTileMode.Clamp);
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
