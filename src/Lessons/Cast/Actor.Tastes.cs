/*
 * Paints what food and drink do around an actor's mouth: tongue, flame, bared teeth and the stain
 * of a drink. DrawTaste goes by Mien and DrawMoustache by Stain, and both take their height from
 * the face's mouth and draw while the scope from face.OnMouth is open. The remembered drink is
 * cleared whenever the actor is shown.
 */
using SkiaSharp;

namespace Kestova.Lessons;

// The faces that food makes.
public sealed partial class Actor
{
    /// <summary>Teeth that are set on edge, a tongue that licks or hangs, a breath of fire.</summary>
    void DrawTaste(SKCanvas canvas, Face face)
    {
        var y = face.Y(face.Mouth);
        using var mouth = face.OnMouth(canvas);
        switch (Mien)
        {
            // Without a beak, Yummy matches no case and nothing is drawn here.
            case Feeling.Yummy when face.HasBeak:
                canvas.Save();
                // Turned about the mouth itself, the tongue's middle, 20 below, lands about 15 to
                // the right and 13 below.
                canvas.RotateDegrees(-48, 0, y);
                Tongue(canvas, y + 20, 11, 17);
                canvas.Restore();
                break;
            case Feeling.Salty or Feeling.Yucky:
                Tongue(canvas, y + 26, 15, 30);
                break;
            case Feeling.Spicy:
                canvas.Save();
                canvas.Translate(0, y + 6);
                // More than half a turn brings what is put above the origin below the mouth: a
                // point at -52 lands about 22 left and 47 down.
                canvas.RotateDegrees(205);
                Put(canvas, "🔥", 0, -52, 120);
                canvas.Restore();
                break;
            case Feeling.Sour when face.Gape > 0:
                // These are half sizes: the teeth measure 60 by 26, and the lips around them 68 by
                // 34.
                var (width, height) = (30, 13);
                using (var lips = new SKPaint { IsAntialias = true, Color = (Color)"#6E1730" }) canvas.DrawRoundRect(-width - 4, y - height - 4, width * 2 + 8, height * 2 + 8, 15, 15, lips);
                using (var teeth = new SKPaint { IsAntialias = true, Color = Color.White }) canvas.DrawRoundRect(-width, y - height, width * 2, height * 2, 11, 11, teeth);
                using (var gaps = new SKPaint { IsAntialias = true, Color = (Color)"#6E1730", StrokeWidth = 3 })
                {
                    canvas.DrawLine(-width, y, width, y, gaps);
                    // Whole numbers give gaps at -15, 0 and 15, so four teeth in each row.
                    for (var x = -width / 2; x < width; x += width / 2) canvas.DrawLine(x, y - height, x, y + height, gaps);
                }
                break;
        }
    }

    // Whoever has drunk milk or juice shows it, as soon as the glass is down.
    Color? drunk;

    /// <summary>
    /// A glass still at the mouth hides the stain; afterwards what was drunk goes before a set
    /// Moustache.
    /// </summary>
    Color? Stain => Shown.IsAtMouth ? null : drunk ?? Moustache;

    void DrawMoustache(SKCanvas canvas, Face face)
    {
        if (Stain is not { } colour) return;
        using var mouth = face.OnMouth(canvas);
        var y = face.Y(face.Mouth) - (face.HasBeak ? 20 : 13);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // Side mirrors both shift and tilt, so the outer ends hang down.
            canvas.Translate(side * 15, y);
            canvas.RotateDegrees(side * 14);
            Ink.Oval(canvas, 0, 0, 20, 8, colour.Lighter(.2f), colour.Darker(.06f));
            canvas.Restore();
        }
    }

    static void Tongue(SKCanvas canvas, float y, float width, float height)
    {
        Ink.Oval(canvas, 0, y, width, height, "#FF8FA3", "#E85574");
        using var fold = new SKPaint { IsAntialias = true, Color = (Color)"#C93C5C", StrokeWidth = 3, StrokeCap = SKStrokeCap.Round };
        canvas.DrawLine(0, y - height * .5f, 0, y + height * .45f, fold);
    }
}
