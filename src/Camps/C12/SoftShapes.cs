/*
 * Paints an SVG outline as a rounded body: a darkened silhouette first, then two smaller, blurred
 * copies within it, the second lighter and further to the upper left, so the dark rim shows most
 * at the lower right.
 */
namespace Kestova.Camps;

/// <summary>Bodies, arms, seats and stones as soft as the friends.</summary>
static class SoftShapes
{
    /// <summary>Thick and soft, with light from the upper left.</summary>
    public static void Solid(SKCanvas canvas, string outline, Color color, float deep)
    {
        using var form = SKPath.ParseSvgPathData(outline);
        using var paint = new SKPaint { IsAntialias = true, Color = color.Darker(.3f) };
        canvas.DrawPath(form, paint);
        canvas.Save();
        // Keeps the blur and the shifted copies from spilling over the outline.
        canvas.ClipPath(form, antialias: true);
        foreach (var (share, light) in new[] { (.5f, color), (1.6f, color.Lighter(.22f)) })
        {
            canvas.Save();
            // With deep = 10, the first copy shrinks to .89 and moves by (-3, -4), the second to
            // .648 and (-9.6, -12.8).
            var (middle, size) = (new SKPoint(form.Bounds.MidX, form.Bounds.MidY), 1 - share * .22f);
            canvas.Translate(-deep * share * .6f, -deep * share * .8f);
            canvas.Scale(size, size, middle.X, middle.Y);
            using var soft = new SKPaint { IsAntialias = true, Color = light, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Math.Max(1, deep * .6f)) };
            canvas.DrawPath(form, soft);
            canvas.Restore();
        }
        canvas.Restore();
    }
}
