/*
 * Paints paths on a canvas in layers, so that they look solid. Fill lays down a gradient, clips to
 * the form, adds wood grain (Boards) or, on large forms, soft blots (Daub), and ends with the
 * edges (Rim). Line does without a clip and puts two thinner, shifted strokes over the first.
 * Nothing is kept between calls: chance is seeded from the size, so the same form in the same
 * colours comes out alike each time.
 */
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>Fills forms as if they could be touched: brown is wood with its grain, dark lies deeper, and all else is clay with light on its upper left rim.</summary>
public static class Clay
{
    static readonly Color shade = "#3B2A5E";

    public static void Fill(SKCanvas canvas, SKPath form, Color top, Color foot, bool hasRim = true, bool? isWood = null)
    {
        var (box, middle) = (form.Bounds, top.Mix(foot, .5f));
        var narrow = Math.Min(box.Width, box.Height);
        using var paint = new SKPaint { IsAntialias = true };
        // The gradient leans: it ends a quarter of the shorter side further right than it starts.
        paint.Shader = SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Left + narrow * .25f, box.Bottom), [top.Lighter(.07f), middle, foot.Darker(.05f)], SKShaderTileMode.Clamp);
        canvas.DrawPath(form, paint);
        // Small or translucent forms keep the bare gradient; on the latter, each further layer
        // would show through.
        if (narrow < 14 || middle.A < 255) return;
        // A shader outranks the paint's colour, so Daub's colours would not show if it stayed.
        paint.Shader = null;
        canvas.Save();
        canvas.ClipPath(form, antialias: true);
        if (isWood ?? IsWood(middle)) Boards(canvas, box, middle);
        else if (narrow > 90) Daub(canvas, box, paint);
        // Comes last, to lie over grain and blots. A form 100 across gets 6, and from 150 on it
        // stays at 9.
        if (hasRim) Rim(canvas, form, Math.Clamp(narrow * .06f, 2.5f, 9), middle);
        canvas.Restore();
    }

    /// <summary>A line as thick as a rope or a pipe, with light along it.</summary>
    public static void Line(SKCanvas canvas, SKPath way, Color color, float width)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(way, paint);
        if (width < 12 || color.A < 255) return;
        // At a width of 20, a shade stroke 10 wide moves 4 right and down, then a white one 6.8
        // wide moves 3.6 left and up.
        foreach (var (aside, share, light) in new[] { (.2f, .5f, shade.Fade(.1f)), (-.18f, .34f, Color.White.Fade(.3f)) })
        {
            canvas.Save();
            canvas.Translate(aside * width, aside * width);
            (paint.StrokeWidth, paint.Color) = (width * share, light);
            canvas.DrawPath(way, paint);
            canvas.Restore();
        }
    }

    /// <summary>
    /// The radius stops at half the shorter side: a box of 40 by 20 gets at most 10. The caller
    /// owns the path.
    /// </summary>
    internal static SKPath Rounded(SKRect box, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(new SKRoundRect(box, Math.Clamp(radius, 0, Math.Min(box.Width, box.Height) / 2)));
        return path.Detach();
    }

    // Wide pieces are joined from boards, which lie as the piece does.
    static void Boards(SKCanvas canvas, SKRect box, Color color)
    {
        canvas.Save();
        // A tall piece is turned: x runs up from its lower left corner and y to the right, so the
        // code below finds the long side as the width.
        if (box.Height > box.Width)
        {
            canvas.Translate(box.Left, box.Bottom);
            canvas.RotateDegrees(-90);
            box = SKRect.Create(box.Height, box.Width);
        }
        else
        {
            canvas.Translate(box.Left, box.Top);
            box = SKRect.Create(box.Width, box.Height);
        }
        // Without a seed the grain would jump at each repaint. Each draw moves the row on, so
        // reordering the calls changes all the grain behind them.
        var chance = new Random((int)(box.Width + box.Height * 3));
        float Some(float from, float to) => from + chance.NextSingle() * (to - from);
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        // A height of 200 gives 2 boards of 100 each; below 190 there is one.
        var boards = Math.Max(1, (int)(box.Height / 95));
        for (var board = 0; board < boards; board++)
        {
            var (from, to) = (box.Height * board / boards, box.Height * (board + 1) / boards);
            for (var y = from + 3; y < to; y += Some(5, 11))
            {
                // A line may start before the piece or run past its end; Fill's clip cuts it off.
                var (x, length) = (Some(-.2f, .8f) * box.Width, Some(.2f, .7f) * box.Width);
                (pen.StrokeWidth, pen.Color) = (Some(1.2f, 2.6f), (chance.Next(3) == 0 ? color.Lighter(.5f) : color.Darker(.5f)).Fade(Some(.1f, .28f)));
                canvas.DrawLine(x, y, x + length, y + Some(-2, 2), pen);
            }
            if (board == 0) continue;
            foreach (var (down, width, joint) in new[] { (0, 2.6f, color.Darker(.5f).Fade(.6f)), (2.4f, 1.6f, Color.White.Fade(.25f)) })
            {
                (pen.StrokeWidth, pen.Color) = (width, joint);
                canvas.DrawLine(0, from + down, box.Width, from + down, pen);
            }
        }
        canvas.Restore();
    }

    // A broad brush went over it.
    static void Daub(SKCanvas canvas, SKRect box, SKPaint paint)
    {
        var chance = new Random((int)(box.Width + box.Height * 3));
        float Some(float from, float to) => from + chance.NextSingle() * (to - from);
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        // A box of 600 by 300 gets 20 blots.
        for (var i = 0; i < box.Width * box.Height / 9000; i++)
        {
            paint.Color = (i % 2 == 0 ? Color.White : shade).Fade(.05f);
            canvas.DrawOval(Some(box.Left, box.Right), Some(box.Top, box.Bottom), Some(30, 90), Some(9, 24), paint);
        }
    }

    /// <summary>
    /// The pen is twice as wide because the clip hides the outer half of the stroke. Moved right
    /// and down (1), it shows at the upper left edge; moved back (-1), at the lower right.
    /// </summary>
    static void Rim(SKCanvas canvas, SKPath form, float width, Color color)
    {
        var isDeep = Brightness(color) < .34f;
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width * 2, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * .45f) };
        foreach (var way in new[] { -1, 1 })
        {
            // Below a brightness of .34 light and shade swap sides, which makes the form look
            // hollow.
            pen.Color = way > 0 != isDeep ? Color.White.Fade(isDeep ? .14f : .36f) : shade.Fade(isDeep ? .6f : .26f);
            canvas.Save();
            canvas.Translate(way * width * .45f, way * width * .6f);
            canvas.DrawPath(form, pen);
            canvas.Restore();
        }
    }

    static float Brightness(Color color) => (color.R * .3f + color.G * .59f + color.B * .11f) / 255;

    /// <summary>
    /// "#8B5A2B" passes: 139, 90 and 43 fall steeply enough, red is 96 above blue, and the
    /// brightness is .39. "#FF8A3D" fails, as its red is 194 above its blue.
    /// </summary>
    static bool IsWood(Color color) => color.R > color.G * 1.18f && color.G > color.B * 1.1f && color.R - color.B is > 50 and < 130 && Brightness(color) is > .26f and < .74f;
}
