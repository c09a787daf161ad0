/*
 * Draws the changeable parts of a face onto a Skia canvas, sized and coloured by the Face that is
 * handed in where that matters. Fixed outlines are SVG strings that go through Shape, which keeps
 * the parsed paths for the whole program; outlines that depend on a size are built anew and
 * disposed. Eye settles the lids and then leaves the open eye to Open, while Bow, Oval, Pen and
 * Fading serve nearly everything else. Methods that move, scale or clip the canvas restore it
 * before they return, so that parts can be drawn one after another. Y grows downwards throughout.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Eyes, brows, mouths, beaks and tears, drawn where a clean head has room for them. Mouths and eyes are drawn around 0, 0.</summary>
static class Features
{
    static readonly Color line = "#3B2A33", inside = "#6E1730", tongue = "#FF7D94", water = "#B5E6FF", deepWater = "#3F9FE8";

    /// <summary>
    /// Parsed paths by their SVG text, shared by all callers, so a path from here must be neither
    /// changed nor disposed. Entries are not removed: texts should come from a small fixed set, not
    /// be put together from changing numbers.
    /// </summary>
    static readonly ConcurrentDictionary<string, SKPath> shapes = new();

    static SKPath Shape(string path) => shapes.GetOrAdd(path, SKPath.ParseSvgPathData);

    // Mouths.

    public static void Stroke(SKCanvas canvas, string path, float thick = 7.5f, Color? color = null)
    {
        using var pen = Pen(color ?? line, thick);
        canvas.DrawPath(Shape(path), pen);
    }

    /// <summary>
    /// Round caps reach half the thickness beyond both ends of a line.
    /// </summary>
    static SKPaint Pen(Color color, float thick) => new() { IsAntialias = true, Color = color, Style = SKPaintStyle.Stroke, StrokeWidth = thick, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    static SKPaint Ink(Color color) => new() { IsAntialias = true, Color = color };

    /// <summary>Open, with its corners up.</summary>
    public static void Smile(SKCanvas canvas, float wide, float top, float high, bool hasTeeth = true)
    {
        // Both lower control points lie 1.33 * high below the corners, and a cubic curve goes
        // three quarters of the way to them, so the mouth is about high deep. With top -10 and
        // high 27 it ends near 17. The upper lip sags by .11 * high.
        using var builder = new SKPathBuilder();
        builder.MoveTo(-wide, top);
        builder.QuadTo(0, top + .22f * high, wide, top);
        builder.CubicTo(wide, top + 1.33f * high, -wide, top + 1.33f * high, -wide, top);
        builder.Close();
        using var shape = builder.Detach();
        using var dark = Ink(inside);
        canvas.DrawPath(shape, dark);
        // The clip holds tongue and teeth inside the lips. The tongue's middle lies on the lowest
        // point of the mouth, so only its upper part is seen. The edge comes after Restore, or the
        // clip would cut off its outer half.
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        Oval(canvas, 0, top + high, .62f * wide, .42f * high, tongue);
        if (hasTeeth) Bow(canvas, new(-.64f * wide, top + .2f * high), new(0, top + .34f * high), new(.64f * wide, top + .2f * high), .24f * high, Color.White);
        canvas.Restore();
        using var edge = Pen(inside, 5);
        canvas.DrawPath(shape, edge);
    }

    public static void Round(SKCanvas canvas, float y, float wide, float high)
    {
        Oval(canvas, 0, y, wide, high, inside);
        canvas.Save();
        // The band ends at .86 of the half height, which leaves the mouth dark below the tongue.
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
        builder.QuadTo(0, h - 8, -w, 4 + h);
        builder.Close();
        using var shape = builder.Detach();
        using (var white = Ink(Color.White)) canvas.DrawPath(shape, white);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // Four gaps, .44 of the half width apart, make three equal teeth and a narrower one at
        // each end. The lines run from -20 to 20 and the clip trims them to the mouth; a mouth
        // reaching further would need longer ones.
        using (var gap = Pen(inside, 3))
            foreach (var x in new[] { -.66f, -.22f, .22f, .66f }) canvas.DrawLine(x * w, -20, x * w, 20, gap);
        canvas.Restore();
        using var edge = Pen(inside, 5.5f);
        canvas.DrawPath(shape, edge);
    }

    public static void Scream(SKCanvas canvas)
    {
        using var dark = Ink(inside);
        // Each T mirrors the control point before it: 17, 7 about 8.5, 13 gives 0, 19, and then
        // -17, 7. That makes the lower edge wavy.
        canvas.DrawPath(Shape("M -25 14 C -27 -6 -14 -13 0 -13 C 14 -13 27 -6 25 14 Q 17 7 8.5 13 T -8.5 13 T -25 14 Z"), dark);
        Stroke(canvas, "M -13 -7 Q 0 -11 13 -7", 5, Color.White);
    }

    /// <summary>It sees a cake.</summary>
    public static void Licking(SKCanvas canvas)
    {
        Smile(canvas, 27, -10, 27);
        // This second tongue comes after the smile, because it has to hang over the lip. The
        // negative angle swings its tip to the right, to about 19, 29, while the mouth ends near
        // 17.
        canvas.Save();
        canvas.Translate(13, 15);
        canvas.RotateDegrees(-22);
        Oval(canvas, 0, 0, 11, 15, tongue);
        Stroke(canvas, "M 0 -8 V 6", 2.5f, "#D9506C");
        canvas.Restore();
    }

    /// <summary>Open from 0 to 1; its corners show whether it is glad.</summary>
    public static void Beak(SKCanvas canvas, float open, int mood)
    {
        // A mood above 0 turns the corners up, one below 0 turns them down, and 0 draws none. They
        // come first, so that the bill covers their inner ends.
        if (mood != 0) Stroke(canvas, mood > 0 ? "M 17 -2 Q 26 1 31 -9 M -17 -2 Q -26 1 -31 -9" : "M 17 0 Q 26 0 30 11 M -17 0 Q -26 0 -30 11", 5.5f, "#8A3F12");
        // Up to .12 the beak counts as shut and the bill reaches down to 22. Beyond that its tip
        // rises to 12 and uncovers the lower beak, which is 16 to 34 deep. The path thus has only
        // two texts to be kept in shapes.
        var isOpen = open > .12f;
        if (isOpen) LowerBeak(canvas, 14 + 20 * open);
        using var bill = new SKPaint { IsAntialias = true, Shader = Fading(-18, 20, "#FF9F3D", "#F5781F") };
        canvas.DrawPath(Shape($"M -23 -1 Q -16 -17 0 -18 Q 16 -17 23 -1 Q 12 4 0 {(isOpen ? 12 : 22)} Q -12 4 -23 -1 Z"), bill);
    }

    static void LowerBeak(SKCanvas canvas, float deep)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(-19, -2);
        builder.CubicTo(-16, deep * .8f, -9, deep, 0, deep);
        builder.CubicTo(9, deep, 16, deep * .8f, 19, -2);
        builder.Close();
        using var shape = builder.Detach();
        using (var orange = Ink("#E0691C")) canvas.DrawPath(shape, orange);
        // The same outline, made smaller around 0, 0, becomes the dark inside, so an orange rim
        // remains. The clip is set under the same scale and holds the tongue within the dark part.
        canvas.Save();
        canvas.Scale(.7f, .84f);
        using (var dark = Ink("#8E2337")) canvas.DrawPath(shape, dark);
        canvas.ClipPath(shape, antialias: true);
        Oval(canvas, 0, deep * .92f, 13, deep * .38f, tongue);
        canvas.Restore();
    }

    // Eyes and brows.

    public static void Eye(SKCanvas canvas, Face face, int side, EyeLook look, (float Inner, float Outer) lids, Vector2 gaze)
    {
        // There are three kinds of eyes: balls with a Globe, wide ones with a white, and plain
        // pills. They are drawn around 0, 0, and side is -1 or 1, with the nose towards -side.
        var isBall = face.Globe > 0;
        // An owl's eyes are the measure of all large ones.
        var ball = face.Globe / 37;
        // Shut eyes are a single line, so lids and gaze do not matter and the method ends here.
        // Closed sags to y = 7 in its middle, Arched rises to -4, and Squeezed is mirrored by side
        // so that both tips point to the nose.
        if (look is EyeLook.Closed or EyeLook.Arched or EyeLook.Squeezed)
        {
            if (isBall) Oval(canvas, 0, 0, face.Globe, face.Globe, face.Lid);
            var (wide, thick) = isBall ? (26 * ball, 7) : face.Wide ? (20 * face.Grown, 6) : (14f, 7f);
            if (look == EyeLook.Closed) Bow(canvas, new(-wide, 1), new(0, 13), new(wide, 1), thick, face.Lash);
            else if (look == EyeLook.Arched) Bow(canvas, new(-wide, 6), new(0, -14), new(wide, 6), thick, face.Lash);
            else
            {
                canvas.Save();
                canvas.Scale(side, 1);
                Stroke(canvas, "M 11 -11 L -10 0 L 11 11", thick, face.Lash);
                canvas.Restore();
            }
            return;
        }
        // Who looks down lowers the lids of large eyes.
        if (isBall) lids = (Math.Max(lids.Inner, gaze.Y * .032f), Math.Max(lids.Outer, gaze.Y * .042f));
        // Lids are shares of the eye's height: 0 is open, 1 reaches the bottom. On a ball a gaze
        // of 10 downwards lowers them to at least .32 inside and .42 outside; looking up changes
        // nothing.
        var hasLid = lids.Inner + lids.Outer > 0;
        var (top, bottom) = isBall ? (-36 * ball, 34 * ball) : face.Wide ? (-16 * face.Grown, 14 * face.Grown) : (-face.Pupil.Y - 1.5f, face.Pupil.Y + 1.5f);
        var reach = isBall ? face.Globe : face.Wide ? 25 * face.Grown : face.Pupil.X + 6;
        // The edge of the lid slopes between its two shares. On a ball of 37 an Inner of .5 lies
        // at -36 + 70 * .5 = -1.
        Vector2 inner = new(-side * reach, top + (bottom - top) * lids.Inner), outer = new(side * reach, top + (bottom - top) * lids.Outer);
        canvas.Save();
        // Only what lies below the edge of the lid gets painted. A ball then has its upper part
        // filled with the lid's colour, and the edge comes last, outside both clips, to keep its
        // full thickness.
        if (hasLid) canvas.ClipPath(Half(inner, outer, 60), antialias: true);
        Open(canvas, face, look, gaze);
        canvas.Restore();
        if (!hasLid) return;
        if (isBall)
        {
            canvas.Save();
            canvas.ClipPath(Half(inner, outer, -60), antialias: true);
            Oval(canvas, 0, 0, face.Globe, face.Globe, face.Lid);
            canvas.Restore();
        }
        using var edge = Pen(face.Lash, 6);
        canvas.DrawLine(inner.X, inner.Y, outer.X, outer.Y, edge);
    }

    // What lies on one side of the edge of a lid.
    static SKPath Half(Vector2 inner, Vector2 outer, float y)
    {
        using var builder = new SKPathBuilder();
        // Half the length is added at each end along the same slope, so a line from -37 to 37
        // reaches from -74 to 74. The eye must not stick out at the sides or beyond y, or it would
        // be cut there.
        var more = (outer - inner) * .5f;
        builder.MoveTo(inner.X - more.X, inner.Y - more.Y);
        builder.LineTo(outer.X + more.X, outer.Y + more.Y);
        builder.LineTo(outer.X + more.X, y);
        builder.LineTo(inner.X - more.X, y);
        builder.Close();
        return builder.Detach();
    }

    static void Open(SKCanvas canvas, Face face, EyeLook look, Vector2 gaze)
    {
        if (look == EyeLook.White)
        {
            // Eyes sit face.Eye away from the middle of the face. Keeping the white 3 narrower
            // than that stops the two from touching: with an Eye of 20 the width is 17, not 21.
            var (width, height) = face.Globe > 0 ? (face.Globe - 1, face.Globe - 1) : (Math.Min(Math.Max(21, face.Pupil.X), face.Eye - 3), Math.Max(25, face.Pupil.Y));
            Oval(canvas, 0, 0, width, height, Color.White);
            using var edge = Pen("#8A7F92", 2);
            canvas.DrawOval(0, 0, width, height, edge);
            Oval(canvas, gaze.X, gaze.Y, 7, 8, "#2A1C23");
            return;
        }
        if (face.Wide)
        {
            canvas.Save();
            // Gaze is applied after this scale and so grows with the eye. Large stretches only the
            // height. The clip lets the flat lower edge and the upper curve cut the iris when it
            // moves.
            canvas.Scale(face.Grown, face.Grown * (look == EyeLook.Large ? 1.2f : 1));
            var white = Shape("M -25 12 C -25 -5 -14 -13 0 -13 C 14 -13 25 -5 25 12 Z");
            using (var paint = Ink(Color.White)) canvas.DrawPath(white, paint);
            canvas.ClipPath(white, antialias: true);
            canvas.Translate(gaze.X, 3 + gaze.Y * .7f);
            Oval(canvas, 0, 0, 14, 14, "#6E564E", "#8F776D");
            Oval(canvas, 0, 0, 8.5f, 8.5f, "#120C0E");
            Oval(canvas, -5, -5, look == EyeLook.Shining ? 4.2f : 3.4f, look == EyeLook.Shining ? 4.2f : 3.4f, Color.White);
            canvas.Restore();
            return;
        }
        // These are half sizes. For a Pupil.X of 8, Large gives 11.6; for 12 it would give 17.4,
        // but above 10 the limit of 1.2 holds it at 14.4.
        var (w, h) = (face.Pupil.X, face.Pupil.Y);
        if (look == EyeLook.Shining) (w, h) = (w * 1.16f, h * 1.16f);
        if (look == EyeLook.Large) (w, h) = (w * 1.45f, h * 1.35f);
        // Large eyes have no room to grow.
        if (face.Pupil.X > 10) (w, h) = Vector2.Min(new(w, h), face.Pupil * 1.2f) is var most ? (most.X, most.Y) : default;
        canvas.Save();
        canvas.Translate(gaze.X, gaze.Y);
        using (var pill = new SKPaint { IsAntialias = true, Shader = Fading(-h, h, face.Iris.Lighter(.16f), face.Iris) }) canvas.DrawRoundRect(-w, -h, w * 2, h * 2, w, w, pill);
        // The light is missing only when the look is the face's Own and its Gape is not 0.
        if (look != EyeLook.Own || face.Gape == 0) Oval(canvas, -.25f * w, -.42f * h, .42f * w, .42f * w, Color.White);
        if (look == EyeLook.Shining) Oval(canvas, .3f * w, .45f * h, .22f * w, .22f * w, Color.White);
        canvas.Restore();
    }

    /// <summary>
    /// The curve must clear the eye above it, so it depends on the kind of eye; Wide is asked
    /// first, then the size of the Globe.
    /// </summary>
    public static void Ring(SKCanvas canvas, Face face) =>
        Stroke(canvas, face.Wide ? "M -16 21 Q 0 27 16 21" : face.Globe > 36 ? "M -22 46 Q 0 53 22 46" : face.Globe > 0 ? "M -18 37 Q 0 43 18 37" : "M -11 21 Q 0 26 11 21", 4, ((Color)"#6B4A7A").Fade(.55f));

    /// <param name="bend">How far its middle is above its ends.</param>
    public static void Brow(SKCanvas canvas, Face face, int side, float inner, float bend, Color color)
    {
        // Mirroring before turning gives the angle the same meaning on both sides: a positive one
        // lifts the end at the nose, a negative one lowers it. An angle of 10 lifts it by about 3.
        canvas.Save();
        canvas.Scale(side, 1);
        canvas.RotateDegrees(inner);
        // Wide is half the width. A bend of 10 puts the control point at -7 and the middle of the
        // brow at -2, which is 5 above its ends.
        var (wide, thick) = face.Brow > 0 ? (16, 1.15f * face.BrowPlace.Y) : (14, 8);
        // The curve goes half the way to its point.
        Bow(canvas, new(-wide, 3), new(0, 3 - bend), new(wide, 3), thick, color);
        canvas.Restore();
    }

    // What comes besides.

    public static void Soft(SKCanvas canvas, float x, float y, float wide, float high, Color color)
    {
        // SrcATop colours only what is already painted, so the head must be there first, and
        // nothing spills over its outline. The scale flattens a circle into an oval, for which
        // wide must not be 0.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, high / wide);
        using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateRadialGradient(new(0, 0), wide, [color, color.Fade(.8f), color.Fade(0)], [0, .45f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(0, 0, wide, paint);
        canvas.Restore();
    }

    public static void Drop(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The outline reaches from -17 to 17, so a size of 1.35 makes a drop about 46 high, with
        // its middle at x, y.
        canvas.Scale(size);
        using var paint = new SKPaint { IsAntialias = true, Shader = Fading(-17, 17, water, deepWater) };
        canvas.DrawPath(Shape("M 0 -17 C 4 -8 11 -2 11 6 A 11 11 0 0 1 -11 6 C -11 -2 -4 -8 0 -17 Z"), paint);
        Oval(canvas, -4, 6, 2.6f, 3.6f, Color.White.Fade(.8f));
        canvas.Restore();
    }

    public static void Sweat(SKCanvas canvas, Face face) => Drop(canvas, 84, face.Y(face.Eyes) - 34, 1.35f);

    /// <summary>Tears run down both cheeks.</summary>
    public static void Streams(SKCanvas canvas, Face face)
    {
        // The streams end 31 below the mouth, but never lower than 6: a mouth at -40 gives -9, one
        // at -20 gives 6.
        var (top, bottom) = (face.Y(face.Eyes) + 10, Math.Min(6, face.Y(face.Mouth) + 31));
        foreach (var side in new[] { -1, 1 })
        {
            // With an Eye of 40 the right stream starts at 43 and ends at 60, where the oval makes
            // its drop.
            var x = side * (face.Eye + 3);
            Bow(canvas, new(x, top), new(x + side * 16, top + 8), new(x + side * 17, bottom), 13, "#6FC3FA");
            Oval(canvas, x + side * 17, bottom, 10, 11, water, deepWater);
        }
    }

    public static void Star(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The outline has a radius of 1, so the scale makes radius the distance from the middle to
        // a tip.
        canvas.Scale(radius);
        using var gold = Ink(Color.Yellow);
        canvas.DrawPath(Shape("M 0 -1 Q .16 -.16 1 0 Q .16 .16 0 1 Q -.16 .16 -1 0 Q -.16 -.16 0 -1 Z"), gold);
        canvas.Restore();
    }

    public static void Thermometer(SKCanvas canvas, Face face)
    {
        canvas.Save();
        canvas.Translate(8, face.Y(face.Mouth) + 4);
        canvas.RotateDegrees(20);
        // Three lines on top of each other, the widest first: 13 under 9 leaves a rim of 2, and
        // the shorter red one fills part of the tube.
        foreach (var (length, thick, color) in new (float, float, Color)[] { (62, 13, "#9FB2CC"), (62, 9, Color.White), (40, 4, "#E5484D") })
        {
            using var pen = Pen(color, thick);
            canvas.DrawLine(0, 0, length, 0, pen);
        }
        canvas.Restore();
    }

    static void Bow(SKCanvas canvas, Vector2 from, Vector2 by, Vector2 to, float thick, Color color)
    {
        // The curve passes halfway between by and the middle of its ends, and does not touch by
        // itself. Callers place that point twice as far out as the bow shall go.
        using var builder = new SKPathBuilder();
        builder.MoveTo(from.X, from.Y);
        builder.QuadTo(by.X, by.Y, to.X, to.Y);
        using var path = builder.Detach();
        using var pen = Pen(color, thick);
        canvas.DrawPath(path, pen);
    }

    static void Oval(SKCanvas canvas, float x, float y, float width, float height, Color top, Color? bottom = null)
    {
        // Width and height are measured from the middle, so the oval is twice as wide and high.
        // Without a bottom colour it stays plain.
        using var paint = Ink(top);
        if (bottom is { } deep) paint.Shader = Fading(y - height, y + height, top, deep);
        canvas.DrawOval(x, y, width, height, paint);
    }

    /// <summary>
    /// Runs straight down, in the coordinates in force when it is drawn. Clamp carries the end
    /// colours on: the tip of a shut bill at 22 keeps the colour reached at 20.
    /// </summary>
    static SKShader Fading(float from, float to, Color top, Color bottom) => SKShader.CreateLinearGradient(new(0, from), new(0, to), [top, bottom], SKShaderTileMode.Clamp);
}
