/*
 * Paints small signs of feeling or illness straight onto the canvas it is given, and keeps nothing
 * between calls. Those that take a Face read their heights from its eyes and mouth, and hold what
 * On or OnMouth returns in a using while they paint, so that must last until the final stroke.
 * Soft, Star and the plain Drop need only a place and a size. Heights grow downwards, as usual in
 * Skia.
 */
using SkiaSharp;
using static Kestova.Lessons.Ink;

namespace Kestova.Lessons;

/// <summary>What else is seen on a face: blushes, tears, sweat, a thermometer.</summary>
static class Tears
{
    static readonly Color water = "#B5E6FF", deepWater = "#3F9FE8";

    /// <summary>Colours only what is there.</summary>
    public static void Soft(SKCanvas canvas, float x, float y, float wide, float high, Color color)
    {
        // The circle of radius wide is squeezed to high, so both are half sizes: 23 and 16 give a
        // spot 46 by 32. Since wide divides, it must not be 0.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, high / wide);
        using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.SrcATop };
        // The colour ends at nothing on the rim, so no edge is seen. SrcATop keeps the alpha
        // below, so bare canvas stays bare.
        paint.Shader = SKShader.CreateRadialGradient(new(0, 0), wide, [color, color.Fade(.8f), color.Fade(0)], [0, .45f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(0, 0, wide, paint);
        canvas.Restore();
    }

    public static void Blush(SKCanvas canvas, Face face, float strong)
    {
        // Here y is still a distance below the eyes; the next step makes it a height, no higher
        // than -88. With eyes at -150, -150 + 33 = -117 becomes -88. The mouth's limit comes last
        // and wins.
        var (x, y) = face.Globe > 0 ? (2.1f * face.Globe, 1.3f * face.Globe) : (face.Eye + 27, 33f);
        // Some have their eyes on top of the head.
        y = Math.Min(Math.Max(face.Y(face.Eyes) + y, -88), face.Y(face.Mouth) - 4);
        foreach (var side in new[] { -1, 1 })
        {
            using var cheek = face.On(canvas, side * x, y);
            Soft(canvas, side * x, y, 23, 16, ((Color)"#FF4D6D").Fade(strong));
        }
    }

    public static void Drop(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The shape is 22 wide and 34 tall around 0, so a size of 1.35 makes it about 46 tall. The
        // gradient grows with it.
        canvas.Scale(size);
        using var paint = new SKPaint { IsAntialias = true, Shader = Fading(-17, 17, water, deepWater) };
        canvas.DrawPath(Shape("M 0 -17 C 4 -8 11 -2 11 6 A 11 11 0 0 1 -11 6 C -11 -2 -4 -8 0 -17 Z"), paint);
        Oval(canvas, -4, 6, 2.6f, 3.6f, Color.White.Fade(.8f));
        canvas.Restore();
    }

    /// <summary>One that runs down the face.</summary>
    public static void Drop(SKCanvas canvas, Face face, float x, float y, float size)
    {
        using var skin = face.On(canvas, x, y);
        Drop(canvas, x, y, size);
    }

    public static void Sweat(SKCanvas canvas, Face face) => Drop(canvas, face, 84, face.Y(face.Eyes) - 34, 1.35f);

    /// <summary>Tears run down both cheeks.</summary>
    public static void Streams(SKCanvas canvas, Face face)
    {
        // The end is 31 below the mouth but never lower than 6: a mouth at -20 would give 11, and
        // gets 6.
        var (top, bottom) = (face.Y(face.Eyes) + 10, Math.Min(6, face.Y(face.Mouth) + 31));
        foreach (var side in new[] { -1, 1 })
        {
            var x = side * (face.Eye + 3);
            using var cheek = face.On(canvas, x, top);
            Bow(canvas, new(x, top), new(x + side * 16, top + 8), new(x + side * 17, bottom), 13, "#6FC3FA");
            // Painted after the stream, the drop covers its lower end.
            Oval(canvas, x + side * 17, bottom, 10, 11, water, deepWater);
        }
    }

    public static void Star(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The tips lie at 1 from the middle, so radius reaches from there to a tip.
        canvas.Scale(radius);
        using var gold = Fill(Color.Yellow);
        canvas.DrawPath(Shape("M 0 -1 Q .16 -.16 1 0 Q .16 .16 0 1 Q -.16 .16 -1 0 Q -.16 -.16 0 -1 Z"), gold);
        canvas.Restore();
    }

    public static void Thermometer(SKCanvas canvas, Face face)
    {
        using var mouth = face.OnMouth(canvas);
        // Moving before turning makes the end in the mouth the pivot.
        canvas.Translate(8, face.Y(face.Mouth) + 4);
        canvas.RotateDegrees(20);
        // Each line lies on the one before, so the order counts: 9 on 13 leaves a rim of 2, and
        // the red fills 40 of 62.
        foreach (var (length, thick, color) in new (float, float, Color)[] { (62, 13, "#9FB2CC"), (62, 9, Color.White), (40, 4, "#E5484D") })
        {
            using var pen = Pen(color, thick);
            canvas.DrawLine(0, 0, length, 0, pen);
        }
    }
}
