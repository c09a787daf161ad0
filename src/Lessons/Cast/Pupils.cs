using SkiaSharp;
using static Kestova.Lessons.Ink;

namespace Kestova.Lessons;

enum EyeLook { Own, Shining, Large, White, Closed, Arched, Squeezed }

/// <summary>Eyes and brows, around 0, 0. Most have dots, clowns balls with lids.</summary>
static class Pupils
{
    /// <param name="lids">The share of the eye that its lid hides, at the inner and at the outer end.</param>
    public static void Draw(SKCanvas canvas, Face face, int side, EyeLook look, (float Inner, float Outer) lids, Vector2 gaze)
    {
        var (reach, top, bottom) = face switch
        {
            { Globe: > 0 and var ball } => (ball, -.97f * ball, .92f * ball),
            { White: { X: > 0 } white } => (white.X, -white.Y, white.Y),
            _ => (face.Pupil.X + 6, -face.Pupil.Y - 1.5f, face.Pupil.Y + 1.5f),
        };
        if (look >= EyeLook.Closed)
        {
            Ball(canvas, face);
            Shut(canvas, side, look, face.Globe > 0 || face.White.X > 0 ? .7f * reach : 14, 7, face.Lash);
            if (face.HasLashes && look == EyeLook.Closed) Lashes(canvas, side, "M 14 2 L 23 -1 M 10 7 L 18 11", face.Lash);
            return;
        }
        // Who looks down lowers the lids of large eyes.
        if (face.Globe > 0) lids = (Math.Max(lids.Inner, gaze.Y * .032f), Math.Max(lids.Outer, gaze.Y * .042f));
        if (lids == default)
        {
            Open(canvas, face, look, gaze);
            if (face.HasLashes) Lashes(canvas, side, "M 17 -20 L 24 -26 M 21 -12 L 29 -17", face.Lash);
            return;
        }
        Vector2 inner = new(-side * reach, top + (bottom - top) * lids.Inner), outer = new(side * reach, top + (bottom - top) * lids.Outer);
        Within(canvas, inner, outer, 60, () => Open(canvas, face, look, gaze));
        Within(canvas, inner, outer, -60, () => Ball(canvas, face));
        using var edge = Pen(face.Lash, 6);
        canvas.DrawLine(inner.X, inner.Y, outer.X, outer.Y, edge);
    }

    // At the outer end.
    static void Lashes(SKCanvas canvas, int side, string path, Color color)
    {
        canvas.Save();
        canvas.Scale(side, 1);
        Stroke(canvas, path, 5, color);
        canvas.Restore();
    }

    static void Ball(SKCanvas canvas, Face face)
    {
        if (face.Globe > 0) Oval(canvas, 0, 0, face.Globe, face.Globe, face.Lid);
    }

    static void Shut(SKCanvas canvas, int side, EyeLook look, float wide, float thick, Color color)
    {
        if (look == EyeLook.Closed) Bow(canvas, new(-wide, 1), new(0, 13), new(wide, 1), thick, color);
        else if (look == EyeLook.Arched) Bow(canvas, new(-1.15f * wide, 8), new(0, -21), new(1.15f * wide, 8), thick + 1, color);
        else Stroke(canvas, side > 0 ? "M 11 -11 L -10 0 L 11 11" : "M -11 -11 L 10 0 L -11 11", thick, color);
    }

    // Only below the edge of a lid, or above it.
    static void Within(SKCanvas canvas, Vector2 inner, Vector2 outer, float y, Action draw)
    {
        using var builder = new SKPathBuilder();
        var more = (outer - inner) * .5f;
        builder.MoveTo(inner.X - more.X, inner.Y - more.Y);
        builder.LineTo(outer.X + more.X, outer.Y + more.Y);
        builder.LineTo(outer.X + more.X, y);
        builder.LineTo(inner.X - more.X, y);
        builder.Close();
        using var half = builder.Detach();
        canvas.Save();
        canvas.ClipPath(half, antialias: true);
        draw();
        canvas.Restore();
    }

    static void Open(SKCanvas canvas, Face face, EyeLook look, Vector2 gaze)
    {
        if (look == EyeLook.White) Stare(canvas, face, gaze);
        else Dot(canvas, face, look, gaze);
    }

    static void Stare(SKCanvas canvas, Face face, Vector2 gaze)
    {
        var size = face.Globe > 0 ? new Vector2(face.Globe - 1) : Vector2.Max(new(Math.Min(21, face.Eye - 3), 25), Vector2.Max(face.Pupil, face.White));
        Oval(canvas, 0, 0, size.X, size.Y, Color.White);
        using (var edge = Pen("#8A7F92", 2)) canvas.DrawOval(0, 0, size.X, size.Y, edge);
        Oval(canvas, gaze.X, gaze.Y, 7, 8, "#2A1C23");
    }

    static void Dot(SKCanvas canvas, Face face, EyeLook look, Vector2 gaze)
    {
        var grows = look switch { EyeLook.Shining => new(1.16f, 1.16f), EyeLook.Large => new(1.45f, 1.35f), _ => Vector2.One };
        var isLarge = face.Pupil.X > 10;
        // They have no room for it.
        if (isLarge) grows = Vector2.Min(grows, new(1.2f));
        var (w, h) = (face.Pupil.X * grows.X, face.Pupil.Y * grows.Y);
        // A little of it is always seen.
        var white = Vector2.Max(face.White, 1.1f * new Vector2(w, h));
        if (face.White.X > 0) Oval(canvas, 0, 0, white.X, white.Y, Color.White, "#E4DDF0");
        canvas.Save();
        canvas.Translate(gaze.X, gaze.Y);
        using (var iris = Fill(face.Iris))
        {
            iris.Shader = Fading(-h, h, face.Iris.Lighter(.16f), face.Iris);
            if (isLarge) canvas.DrawOval(0, 0, w, h, iris);
            else canvas.DrawRoundRect(-w, -h, w * 2, h * 2, w, w, iris);
        }
        // Large eyes always shine.
        if (isLarge || look != EyeLook.Own || face.HasBeak) Oval(canvas, -.28f * w, -.41f * h, .4f * w, .4f * w, Color.White);
        if (isLarge || look == EyeLook.Shining) Oval(canvas, .32f * w, .43f * h, .19f * w, .19f * w, Color.White);
        canvas.Restore();
    }

    /// <summary>Below the eyes of who has slept badly.</summary>
    public static void Ring(SKCanvas canvas, Face face)
    {
        var (wide, y) = face.Globe > 0 ? (.6f * face.Globe, 1.24f * face.Globe) : (11, 21);
        Bow(canvas, new(-wide, y), new(0, y + 6), new(wide, y), 4, ((Color)"#6B4A7A").Fade(.55f));
    }

    /// <param name="inner">Degrees by which its inner end is raised.</param>
    /// <param name="bend">How far its middle is pulled up.</param>
    public static void Brow(SKCanvas canvas, Face face, int side, float inner, float bend, Color color)
    {
        canvas.Save();
        canvas.Scale(side, 1);
        canvas.RotateDegrees(inner);
        Bow(canvas, new(-14, 3), new(0, 3 - bend), new(14, 3), face.BrowThick, color);
        canvas.Restore();
    }
}
