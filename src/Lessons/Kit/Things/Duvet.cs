/*
 * Draws the blanket in its own coordinates, from zero to the width and height of its box, with the
 * hem at the top or at the right. Draw mirrors the canvas when the face is on the left, so the
 * outlines from Lying and Tucked need no third form. The body comes first and becomes the clip for
 * stars, folds and hem. One paint goes through these steps, so each has to leave it without a
 * shader or blur that would spoil the next.
 */
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Where something is.</summary>
public enum Side { Above, Left, Right }

/// <summary>A soft blanket full of stars, with a light hem near the face of whoever lies under it.</summary>
public sealed class Duvet : Visual
{
    public Duvet() => Touchable = false;

    /// <summary>Where the face is of whoever lies under it.</summary>
    public Side Face { get; set => Look(ref field, value); }

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        var isAbove = Face == Side.Above;
        canvas.Save();
        // For a face on the left, zero is put at the right edge and x then runs leftwards, which
        // brings the hem to the left.
        canvas.Translate(Face == Side.Left ? box.Right : box.Left, box.Top);
        if (Face == Side.Left) canvas.Scale(-1, 1);
        using var form = isAbove ? Tucked(box.Width, box.Height) : Lying(box.Width, box.Height);
        // About a quarter of the shorter side, but never over 56: a box of 400 by 200 gets 52.
        var hem = Math.Min(56, Math.Min(box.Width, box.Height) * .26f);
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, box.Height), [Color.Lighter(.16f).Fade(opacity), Color.Darker(.14f).Fade(opacity)], SKShaderTileMode.Clamp);
        canvas.DrawPath(form, paint);
        // A shader would win over the plain colour that the stars need.
        paint.Shader = null;
        // From here on things may reach past the edge, as stars, folds and hem do, and are cut off
        // at the form.
        canvas.ClipPath(form, antialias: true);
        paint.Color = Color.Lighter(.55f).Fade(.75f * opacity);
        // Stars keep at least 74 between them, however small the blanket is. A hem of 56 gives
        // about 95.
        var (step, row) = (Math.Max(74, hem * 1.7f), 0);
        // Odd rows are moved by half a step and have smaller stars. With the hem above, the first
        // row starts lower, to stay clear of it.
        for (var y = isAbove ? hem * 1.75f : step * .55f; y < box.Height + 20; y += step * .72f, row++)
            for (var x = row % 2 * step / 2 + step * .4f; x < box.Width; x += step) Star(canvas, x, y, row % 2 == 0 ? step * .15f : step * .1f, paint);
        // Has to come before the paint is set to strokes, since folds are filled shapes.
        Soften(canvas, box.Width, box.Height, paint, opacity);
        // A shadow below the hem, then the hem.
        (paint.Style, paint.StrokeCap) = (SKPaintStyle.Stroke, SKStrokeCap.Round);
        // The line runs half a hem inside the edge, so that a stroke as thick as the hem just
        // reaches it.
        using var edge = isAbove ? Along(0, hem * .5f, box.Width, hem * .5f, hem * .16f) : Along(box.Width - hem * .5f, 0, box.Width - hem * .5f, box.Height, hem * .16f);
        // The shadow is 1.2 times as thick and goes first, so a tenth of the hem's width shows
        // beside it.
        foreach (var (color, thick) in new[] { (Color.Darker(.3f).Fade(.3f), hem * 1.2f), (Color.Lighter(.82f), hem) })
        {
            (paint.Color, paint.StrokeWidth) = (color.Fade(opacity), thick);
            canvas.DrawPath(edge, paint);
        }
        canvas.Restore();
    }

    // Folds fall from where it is held up, and its lower end turns away from the light.
    static void Soften(SKCanvas canvas, float w, float h, SKPaint paint, float opacity)
    {
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Math.Min(w, h) * .045f);
        for (var i = 0; i < 7; i++)
        {
            // Light folds start at .3 of the height and dark ones at .5, in turn: four light and
            // three dark.
            var (x, wide, down) = (w * (i + .5f) / 7, w * .04f, h * (i % 2 == 0 ? .3f : .5f));
            using var fold = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x} {down} Q {x - wide} {h * .8f} {x - wide * 1.2f} {h * 1.1f} H {x + wide * .5f} Q {x + wide * .3f} {h * .7f} {x} {down} Z"));
            paint.Color = (i % 2 == 0 ? Color.White.Fade(.34f) : new Color(50, 20, 110).Fade(.26f)).Fade(opacity);
            canvas.DrawPath(fold, paint);
        }
        // The blur must go before the shade is laid on, and the shader after it, as the hem uses
        // the same paint.
        paint.MaskFilter = null;
        paint.Shader = SKShader.CreateLinearGradient(new(0, h * .6f), new(0, h), [SKColors.Transparent, new Color(50, 20, 110).Fade(.3f * opacity)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, h * .6f, w, h * .5f, paint);
        paint.Shader = null;
    }

    // High over the shoulders, low at the knees, and round over the feet.
    static SKPath Lying(float w, float h)
    {
        using var path = new SKPathBuilder();
        // Goes from the upper right over the body to the left and down. Waves must take over at
        // the lower left, and Close draws the right side.
        path.MoveTo(w, h * .16f);
        path.CubicTo(w * .94f, -h * .02f, w * .7f, -h * .02f, w * .56f, h * .07f);
        path.CubicTo(w * .42f, h * .16f, w * .36f, h * .15f, w * .26f, h * .11f);
        path.CubicTo(w * .1f, h * .05f, 0, h * .16f, 0, h * .42f);
        path.LineTo(0, h * .95f);
        Waves(path, w, h);
        path.Close();
        return path.Detach();
    }

    static SKPath Tucked(float w, float h)
    {
        // Corners are rounded by 44 from a height of about 147 on, and by less below that.
        var round = Math.Min(44, h * .3f);
        using var path = new SKPathBuilder();
        path.MoveTo(w, h * .95f);
        path.LineTo(w, round);
        path.QuadTo(w, 0, w - round, 0);
        // The upper edge sags a little: the curve goes half as far as its control point, .03 of
        // the height.
        path.QuadTo(w / 2, h * .06f, round, 0);
        path.QuadTo(0, 0, 0, round);
        path.LineTo(0, h * .95f);
        Waves(path, w, h);
        path.Close();
        return path.Detach();
    }

    // The lower edge, from the left to the right.
    static void Waves(SKPathBuilder path, float w, float h)
    {
        const int waves = 6;
        // Six bows, down and up in turn, start and end at .95 of the height. With a height of 200
        // the control points are 14 away, so the edge swings by 7 and stays above 200.
        for (var i = 0; i < waves; i++) path.QuadTo(w * (i + .5f) / waves, h * .95f + (i % 2 == 0 ? 1 : -1) * Math.Min(16, h * .07f), w * (i + 1) / waves, h * .95f);
    }

    /// <summary>
    /// The bend works only for a level line, downwards, or an upright one, to the right. The exact
    /// comparison holds because Draw passes the same expression for both ends.
    /// </summary>
    static SKPath Along(float x, float y, float toX, float toY, float bend)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(x, y);
        path.QuadTo((x + toX) / 2 + (x == toX ? bend : 0), (y + toY) / 2 + (y == toY ? bend : 0), toX, toY);
        return path.Detach();
    }

    static void Star(SKCanvas canvas, float x, float y, float size, SKPaint paint)
    {
        using var path = new SKPathBuilder();
        // Ten corners, 36 degrees apart and beginning at the top, lie in turn at the full size and
        // at .52 of it, which makes five points.
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            var far = i % 2 == 0 ? size : size * .52f;
            if (i == 0) path.MoveTo(x + sin * far, y - cos * far);
            else path.LineTo(x + sin * far, y - cos * far);
        }
        path.Close();
        using var star = path.Detach();
        canvas.DrawPath(star, paint);
    }
}
