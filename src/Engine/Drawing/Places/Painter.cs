using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// Paints places from a few pieces that all share. Everything stands: x is its middle and y its foot, counted from the stage's middle to the right and up.
/// </summary>
sealed partial class Painter(SKCanvas canvas, Pieces pieces, Mood mood, int town = 0, Furnishing without = Furnishing.None, string goods = "")
{
    /// <summary>Where walls and far things meet the floor.</summary>
    const float Horizon = -200;

    // What the hour and the weather leave of every colour.
    Color light = Color.White;

    /// <summary>What it is in this town. The first is the one of the home screens and of whoever names no part.</summary>
    T Here<T>(params ReadOnlySpan<T> looks) => looks[town % looks.Length];

    bool Has(Furnishing piece) => !without.HasFlag(piece);

    bool IsNight => mood.HasFlag(Mood.Night);
    bool IsEvening => mood.HasFlag(Mood.Evening);
    bool Rains => mood.HasFlag(Mood.Rain);
    bool Snows => mood.HasFlag(Mood.Snow);

    // Soft shapes. Each is a little darker below, unless it is told otherwise.

    void Box(float x, float y, float width, float height, Color color, float radius = 0, Color? bottom = null)
    {
        if (radius <= 0) Plain(new(x - width / 2, y, x + width / 2, y + height), Lit(color), Lit(bottom ?? color.Darker(.08f)));
        else
        {
            using var paint = Ink(color, bottom, y, height);
            canvas.DrawRoundRect(new(x - width / 2, y, x + width / 2, y + height), radius, radius, paint);
        }
    }

    void Plain(SKRect area, Color top, Color bottom)
    {
        using var paint = new SKPaint();
        Shape.Stripes(canvas, area with { Top = area.Bottom, Bottom = area.Top }, paint, top, bottom);
    }

    void Oval(float x, float y, float width, float height, Color color, Color? bottom = null)
    {
        using var paint = Ink(color, bottom, y, height);
        canvas.DrawOval(new(x - width / 2, y, x + width / 2, y + height), paint);
    }

    /// <summary>An area with rounded corners.</summary>
    void Area(Color color, float soft, params ReadOnlySpan<(float X, float Y)> corners)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(corners[0].X, corners[0].Y);
        foreach (var (x, y) in corners[1..]) builder.LineTo(x, y);
        builder.Close();
        using var path = builder.Detach();
        Fill(path, color, soft);
    }

    /// <summary>Anything that lines and curves can enclose, as an SVG path whose y points up.</summary>
    void Area(string path, Color color, Color? bottom = null)
    {
        using var parsed = SKPath.ParseSvgPathData(path);
        Fill(parsed, color, 0, bottom);
    }

    void Fill(SKPath path, Color color, float soft, Color? bottom = null)
    {
        using var paint = Ink(color, bottom, path.Bounds.Top, path.Bounds.Height);
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeWidth = soft;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(path, paint);
    }

    void Stroke(string path, Color color, float thickness)
    {
        using var parsed = SKPath.ParseSvgPathData(path);
        using var paint = Ink(color, color, 0, 1);
        (paint.Style, paint.StrokeWidth, paint.StrokeCap, paint.StrokeJoin) = (SKPaintStyle.Stroke, thickness, SKStrokeCap.Round, SKStrokeJoin.Round);
        canvas.DrawPath(parsed, paint);
    }

    SKPaint Ink(Color color, Color? bottom, float y, float height) => new()
    {
        IsAntialias = true,
        Shader = Fading.Down(y + height, y, Lit(color), Lit(bottom ?? color.Darker(.08f))),
    };

    Color Lit(Color color) => new((byte)(color.R * light.R / 255), (byte)(color.G * light.G / 255), (byte)(color.B * light.B / 255), color.A);

    /// <summary>What shines by itself, whatever the hour.</summary>
    void Shining(Action paint)
    {
        var before = light;
        light = Color.White;
        paint();
        light = before;
    }

    /// <summary>A soft spot of light.</summary>
    void Glow(float x, float y, float size, Color color)
    {
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), size / 2, [color, color.Fade(0)], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, size / 2, paint);
    }

    // Pictures and writing.

    void Pic(Sprite picture, float x, float y, float size, float angle = 0)
    {
        if (picture.Image is not { } image) return;
        // Emoji have a clear margin, but stand on the ground all the same.
        Upright(x, y + size * .44f, () =>
        {
            canvas.RotateDegrees(-angle);
            var small = Smaller.Of(image, size * canvas.TotalMatrix.ScaleX);
            var place = small.In(SKRect.Create(-size / 2, -size / 2, size, size));
            if (Snows && isOutside)
            {
                using var white = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Lit(Color.White), SKBlendMode.SrcIn) };
                canvas.DrawImage(small.Image, place with { Top = place.Top - size * .05f, Bottom = place.Bottom - size * .05f }, Picture.Smooth, white);
            }
            // Paler than what a lesson puts here, so that a child sees which things count.
            using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Lit("#CFCFCF"), Lit("#282B2D")) };
            canvas.DrawImage(small.Image, place, Picture.Smooth, paint);
        });
    }

    /// <summary>Several pictures in a row: <c>"🍎🍌🍇"</c>.</summary>
    void Pics(string pictures, float x, float y, float size, float step)
    {
        var all = new System.Globalization.StringInfo(pictures);
        for (var i = 0; i < all.LengthInTextElements; i++)
            Pic(all.SubstringByTextElements(i, 1), x + (i - (all.LengthInTextElements - 1) / 2f) * step, y, size);
    }

    void Write(string text, float x, float y, float size, Color color)
    {
        using var font = new SKFont(Fonts.All.TypefaceFromStyle(new Topten.RichTextKit.Style { FontWeight = 800 }, false), size);
        using var paint = new SKPaint { IsAntialias = true, Color = Lit(color) };
        Upright(x, y, () => canvas.DrawText(text, 0, 0, SKTextAlign.Center, font, paint));
    }

    // Pictures and letters would stand on their heads where y points up.
    void Upright(float x, float y, Action paint)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, -1);
        paint();
        canvas.Restore();
    }
}
