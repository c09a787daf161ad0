/*
 * Makes the paints and paths for simple shapes and draws lines, bows and ovals with them. Stroke
 * takes its path from a cache that lives as long as the program, while Bow builds a new one at
 * each call. Coordinates are those of the canvas, so y grows downwards.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Strokes and spots that faces are drawn with.</summary>
static class Ink
{
    public static readonly Color Dark = "#3B2A33";

    static readonly ConcurrentDictionary<string, SKPath> shapes = new();

    /// <summary>
    /// The same text gives the same path object, so callers must neither change nor dispose it.
    /// Texts with ever new numbers would let the cache grow.
    /// </summary>
    public static SKPath Shape(string path) => shapes.GetOrAdd(path, SKPath.ParseSvgPathData);

    /// <summary>
    /// Each call makes a new paint, which the caller disposes.
    /// </summary>
    public static SKPaint Fill(Color color) => new() { IsAntialias = true, Color = color };

    public static SKPaint Pen(Color color, float thick) =>
        new() { IsAntialias = true, Color = color, Style = SKPaintStyle.Stroke, StrokeWidth = thick, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>Colours that fade into each other downwards.</summary>
    public static SKShader Fading(float from, float to, Color top, Color bottom, Color? middle = null) => Engine.Fading.Down(from, to, top, bottom, middle);

    public static void Stroke(SKCanvas canvas, string path, float thick = 7.5f, Color? color = null)
    {
        using var pen = Pen(color ?? Dark, thick);
        canvas.DrawPath(Shape(path), pen);
    }

    /// <summary>
    /// The line doesn't reach the point it bends towards: with both ends at y = 0 and that point at
    /// 10, its middle is at 5.
    /// </summary>
    public static void Bow(SKCanvas canvas, Vector2 from, Vector2 by, Vector2 to, float thick, Color color)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(from.X, from.Y);
        builder.QuadTo(by.X, by.Y, to.X, to.Y);
        using var path = builder.Detach();
        using var pen = Pen(color, thick);
        canvas.DrawPath(path, pen);
    }

    /// <summary>
    /// Width and height are counted from the middle, so the oval is twice as large.
    /// </summary>
    public static void Oval(SKCanvas canvas, float x, float y, float width, float height, Color top, Color? bottom = null)
    {
        using var paint = Fill(top);
        if (bottom is { } deep) paint.Shader = Fading(y - height, y + height, top, deep);
        canvas.DrawOval(x, y, width, height, paint);
    }
}
