/*
 * Draws each mouth from a few curves around the origin, which the caller has moved to its place; y
 * grows downwards. Fixed lines are texts for the cache in Ink, while shapes that depend on
 * measures are built anew and disposed. What lies inside a mouth is clipped to it and drawn before
 * the edge, but a tongue that hangs out is not clipped. Each canvas state that is saved is
 * restored before the method ends.
 */
using SkiaSharp;
using static Kestova.Lessons.Ink;

namespace Kestova.Lessons;

/// <summary>Mouths and beaks, around 0, 0.</summary>
static class Mouths
{
    static readonly Color inside = "#6E1730", tongue = "#FF7D94";

    /// <summary>Open, with its corners up.</summary>
    public static void Smile(SKCanvas canvas, float wide, float top, float high, bool hasTeeth = true)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(-wide, top);
        builder.QuadTo(0, top + .22f * high, wide, top);
        // A curve like this goes three quarters of the way to its two middle points, and .75 *
        // 1.33 is about 1: the lowest point is at top + high. For Laugh that is -17 + 46 = 29.
        builder.CubicTo(wide, top + 1.33f * high, -wide, top + 1.33f * high, -wide, top);
        builder.Close();
        using var shape = builder.Detach();
        using var dark = Fill(inside);
        canvas.DrawPath(shape, dark);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // Its middle is on the lower edge, so the clip leaves only the upper part of the tongue.
        Oval(canvas, 0, top + high, .62f * wide, .42f * high, tongue);
        if (hasTeeth) Bow(canvas, new(-.64f * wide, top + .2f * high), new(0, top + .34f * high), new(.64f * wide, top + .2f * high), .24f * high, Color.White);
        canvas.Restore();
        using var edge = Pen(inside, 5);
        // The edge comes after the clip is lifted, or its outer half would be cut off.
        canvas.DrawPath(shape, edge);
    }

    /// <summary>As wide as it gets, with teeth, a tongue and dimples: nobody takes it for crying.</summary>
    public static void Laugh(SKCanvas canvas)
    {
        Smile(canvas, 43, -17, 46);
        Stroke(canvas, "M -50 -11 Q -52 -20 -43 -25 M 50 -11 Q 52 -20 43 -25", 5, inside);
    }

    /// <summary>Its tongue licks a corner of the mouth.</summary>
    public static void Lick(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(21, 11);
        canvas.RotateDegrees(-28);
        // The tongue is drawn first, so that the line of the mouth runs across its root.
        Oval(canvas, 0, 4, 12, 17, "#FF8FA3", "#E85574");
        Stroke(canvas, "M 0 -4 V 10", 2.5f, "#C93C5C");
        canvas.Restore();
        Stroke(canvas, "M -33 -9 Q 0 29 33 -9 M -40 -4 Q -38 -13 -29 -14 M 40 -4 Q 38 -13 29 -14", 6.5f, inside);
    }

    /// <summary>
    /// Here high is counted from the middle, unlike in Smile, where it is the whole height.
    /// </summary>
    public static void Round(SKCanvas canvas, float y, float wide, float high)
    {
        Oval(canvas, 0, y, wide, high, inside);
        canvas.Save();
        // The tongue would reach down to y + 1.35 * high; this ends it at .86.
        canvas.ClipRect(new(-wide, y + high * .1f, wide, y + high * .86f));
        Oval(canvas, 0, y + high * .75f, wide * .7f, high * .6f, tongue);
        canvas.Restore();
    }

    public static void Teeth(SKCanvas canvas, float wide, float high)
    {
        var (w, h) = (wide, high);
        using var builder = new SKPathBuilder();
        builder.MoveTo(-w, 4 + h);
        builder.QuadTo(-w - 4, -2, -w + 8, -6);
        builder.QuadTo(0, -h - 9, w - 8, -6);
        builder.QuadTo(w + 4, -2, w, 4 + h);
        // The ends are at 4 + h and the middle at h - 2, so the corners hang down.
        builder.QuadTo(0, h - 8, -w, 4 + h);
        builder.Close();
        using var shape = builder.Detach();
        using (var white = Fill(Color.White)) canvas.DrawPath(shape, white);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // Four lines at even distances make five teeth. They are longer than needed, and the clip
        // trims them to the curved lips.
        using (var gap = Pen(inside, 3))
            foreach (var x in new[] { -.66f, -.22f, .22f, .66f }) canvas.DrawLine(x * w, -20, x * w, 20, gap);
        canvas.Restore();
        using var edge = Pen(inside, 5.5f);
        canvas.DrawPath(shape, edge);
    }

    public static void Scream(SKCanvas canvas)
    {
        using var dark = Fill(inside);
        // Each T mirrors the bend before it, which makes the lower lip wavy.
        canvas.DrawPath(Shape("M -25 14 C -27 -6 -14 -13 0 -13 C 14 -13 27 -6 25 14 Q 17 7 8.5 13 T -8.5 13 T -25 14 Z"), dark);
        Stroke(canvas, "M -13 -7 Q 0 -11 13 -7", 5, Color.White);
    }

    /// <summary>It sees a cake.</summary>
    public static void Licking(SKCanvas canvas)
    {
        Smile(canvas, 27, -10, 27);
        canvas.Save();
        canvas.Translate(13, 15);
        canvas.RotateDegrees(-22);
        // Drawn after the smile and without a clip, so that it hangs over the lower lip.
        Oval(canvas, 0, 0, 11, 15, tongue);
        Stroke(canvas, "M 0 -8 V 6", 2.5f, "#D9506C");
        canvas.Restore();
    }

    /// <summary>Open from 0 to 1; its corners show whether it is glad.</summary>
    public static void Beak(SKCanvas canvas, float open, int mood)
    {
        // Only the sign of the mood counts, and 0 draws no corners. The bill comes later and
        // covers their inner ends.
        if (mood != 0) Stroke(canvas, mood > 0 ? "M 17 -2 Q 26 1 31 -9 M -17 -2 Q -26 1 -31 -9" : "M 17 0 Q 26 0 30 11 M -17 0 Q -26 0 -30 11", 5.5f, "#8A3F12");
        var isOpen = open > .12f;
        if (isOpen) LowerBeak(canvas, 14 + 20 * open);
        using var bill = new SKPaint { IsAntialias = true, Shader = Fading(-18, 20, "#FF9F3D", "#F5781F") };
        // Shut, the bill reaches down to 22; open, only to 12, so that even the least opening,
        // about 14 + 20 * .12 = 16.4 deep, shows below it. With just these two texts, the cache
        // stays small.
        canvas.DrawPath(Shape($"M -23 -1 Q -16 -17 0 -18 Q 16 -17 23 -1 Q 12 4 0 {(isOpen ? 12 : 22)} Q -12 4 -23 -1 Z"), bill);
    }

    static void LowerBeak(SKCanvas canvas, float deep)
    {
        // Built here and not taken from Shape, because the depth changes with every opening.
        using var builder = new SKPathBuilder();
        builder.MoveTo(-19, -2);
        builder.CubicTo(-16, deep * .8f, -9, deep, 0, deep);
        builder.CubicTo(9, deep, 16, deep * .8f, 19, -2);
        builder.Close();
        using var shape = builder.Detach();
        using (var orange = Fill("#E0691C")) canvas.DrawPath(shape, orange);
        canvas.Save();
        // The same shape once more, smaller and dark, leaves an orange rim. The clip after it is
        // scaled as well, so the tongue stays within the dark part.
        canvas.Scale(.7f, .84f);
        using (var dark = Fill("#8E2337")) canvas.DrawPath(shape, dark);
        canvas.ClipPath(shape, antialias: true);
        Oval(canvas, 0, deep * .92f, 13, deep * .38f, tongue);
        canvas.Restore();
    }
}
