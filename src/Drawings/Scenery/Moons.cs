/*
 * Paints a moonscape from back to front: Space lays down the night sky, then the stars, then
 * Ground, which hides what lies below its skyline. Planets is a separate entry that draws only the
 * planets, without sky or ground. Planet and Crater are built from layers whose order gives them
 * depth, and they restore the canvas after moving or clipping it. Positions are shares of the
 * canvas, while the sizes of planets and craters are fixed canvas units and do not grow with it.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>On the moon, below all the stars.</summary>
sealed class Moons(int seed) : Brush(seed)
{
    static readonly Ramp dust = new("#5E5C92", "#8684B4", "#AFAED2", "#D6D6EC", "#FAFAFF");

    public void Space(SKCanvas canvas, float width, float height)
    {
        using (var night = Fading(0, height * .7f, [.. new[] { "#12123C", "#232062", "#493A94", "#7A58B8" }.Select(SKColor.Parse)], [0, .4f, .78f, 1])) canvas.DrawRect(0, 0, width, height, night);
        new Hours(5).Stars(canvas, width, height * .7f);
        Ground(canvas, width, height);
    }

    /// <summary>Apart from the sky, so that nobody takes them for those of a lesson.</summary>
    public void Planets(SKCanvas canvas, float width, float height)
    {
        Planet(canvas, width * .845f, height * .7f, 150, new("#8A4F7E", "#C47A8E", "#EBA98E", "#FFD9AE"), true);
        Planet(canvas, width * .2f, height * .45f, 78, new("#2F5A9E", "#4A8CC8", "#82C4E4", "#CDF0F6"), false);
        Planet(canvas, width * .39f, height * .214f, 36, new("#A0506A", "#D67A74", "#F5AE90", "#FFE0C2"), false);
    }

    /// <summary>A ball with bands of clouds, perhaps with a ring. The sky before it makes it soft.</summary>
    void Planet(SKCanvas canvas, float x, float y, float size, Ramp colors, bool ringed)
    {
        // Full strength ends at .4 of size, beneath the ball with its radius of .5, so only the
        // fading part shows around it.
        using (var halo = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), size, [colors.At(.7f).WithAlpha(110), colors.At(.7f).WithAlpha(0)], [.4f, 1], SKShaderTileMode.Clamp) }) canvas.DrawCircle(x, y, size, halo);
        // Angles grow clockwise from the right, so the arc from 0 is the lower half, which passes
        // before the ball, and the arc from 180 the upper one, behind it.
        void Ring(bool front)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(-18);
            for (var i = 0; i < 7; i++)
            {
                // The remainder mixes the shades of neighbouring rings: i from 0 to 6 gives 0, 2,
                // 4, 1, 3, 0, 2, hence .55, .75, .95 and so on.
                using var ring = Line(colors.At(.55f + i * 37 % 5 * .1f).WithAlpha(190), size * .032f);
                // Radii go from .72 to .99 of size in steps of .045; a stroke of .032 leaves a
                // narrow gap between them.
                var reach = size * (.72f + i * .045f);
                canvas.DrawArc(new(-reach, -reach * .26f, reach, reach * .26f), front ? 0 : 180, 180, false, ring);
            }
            canvas.Restore();
        }
        if (ringed) Ring(false);
        Pearl(canvas, x, y, size, size, colors);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(-18);
        using (var builder = new SKPathBuilder())
        {
            builder.AddCircle(0, 0, size / 2);
            using var round = builder.Detach();
            canvas.ClipPath(round, antialias: true);
        }
        // The bands sag by half of the control point's .1, that is .05 of size, and end at .55,
        // outside the radius of .5, so that the clip trims them to the ball.
        for (var i = -4; i <= 4; i++)
        {
            using var band = Line(colors.At(i % 2 == 0 ? 1 : .1f).WithAlpha(70), size * .06f, size * .015f);
            using var way = Way($"M{-size * .55f} {i * size * .11f} Q0 {i * size * .11f + size * .1f} {size * .55f} {i * size * .11f}");
            canvas.DrawPath(way, band);
        }
        // Clip and tilt must be gone before the front ring, which reaches beyond the ball and
        // tilts itself.
        canvas.Restore();
        if (ringed) Ring(true);
    }

    /// <summary>Soft hills of dust with craters; it is bright on this side of the sun.</summary>
    void Ground(SKCanvas canvas, float width, float height)
    {
        // From the farthest hill to the nearest, each covering the foot of the one before; a
        // greater low lies further down.
        foreach (var (low, swing, phase, light) in new[] { (.625f, .035f, .4f, .36f), (.66f, .022f, 2.2f, .5f), (.705f, .006f, 4f, .66f) })
        {
            // A long wave with a shorter one of 30 % on top. Clip, rim and craters rely on the
            // same skyline, so x is drawn once and passed on.
            float Top(float x) => height * (low - swing * MathF.Sin(x / width * 5 + phase) - swing * .3f * MathF.Sin(x / width * 14 + phase));
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, height);
            for (var x = 0f; x <= width; x += 10) builder.LineTo(x, Top(x));
            builder.LineTo(width, height);
            builder.Close();
            using var hill = builder.Detach();
            using (var ink = Fading(height * (low - swing), height, [dust.At(light + .3f), dust.At(light + .06f), dust.At(light - .2f)], [0, .2f, 1])) canvas.DrawPath(hill, ink);
            canvas.Save();
            canvas.ClipPath(hill, antialias: true);
            using (var rim = Line(dust.At(1).WithAlpha(150), 5, 2)) canvas.DrawPath(hill, rim);
            if (low < .7f)
                for (var i = 0; i < 16; i++)
                {
                    // One crater for each sixteenth of the width keeps them from clumping: i = 4
                    // lands between .25 and .3125 width.
                    var x = width * (i + Between(0, 1)) / 16;
                    Crater(canvas, x, Top(x) + Between(14, 46), Between(24, 62));
                }
            canvas.Restore();
        }
        for (var i = 0; i < 2600; i++)
        {
            // Squaring near below undoes the root, so the grains spread evenly over the height
            // while they still grow towards the eye. A draw of .25 gives near .5, a height of .786
            // and a radius of 1.5.
            var near = MathF.Sqrt(chance.NextSingle());
            using var grain = Ink(dust.At(i % 2 == 0 ? 1 : .05f).WithAlpha(90));
            canvas.DrawCircle(Between(0, width), height * (.715f + near * near * .285f), .6f + near * 1.8f, grain);
        }
        foreach (var (x, y, size) in new[] { (.09f, .79f, 230f), (.235f, .735f, 120), (.8f, .765f, 250), (.93f, .86f, 190), (.66f, .735f, 96), (.03f, .93f, 170), (.36f, .94f, 130), (.5f, .745f, 60), (.62f, .9f, 84), (.76f, .95f, 150) }) Crater(canvas, width * x, height * y, size);
        for (var i = 0; i < 40; i++)
        {
            var near = chance.NextSingle();
            var size = 5 + near * 17;
            // Stones alternate between the left and right .3 of the width, which leaves the middle
            // free.
            Pearl(canvas, i % 2 == 0 ? Between(0, .3f) * width : Between(.7f, 1) * width, height * (.73f + near * .26f), size * 1.3f, size, dust);
        }
    }

    /// <summary>A bowl: its near wall lies in the shade, the sun reaches the far one.</summary>
    void Crater(SKCanvas canvas, float x, float y, float size)
    {
        using (var wall = Ink(dust.At(1).WithAlpha(210), size * .015f)) Oval(canvas, x, y, size, size * .3f, wall);
        // Shifted to the lower right, so the bright wall beneath stays uncovered at the upper
        // left.
        using (var bank = Ink(dust.At(.3f).WithAlpha(120), size * .03f)) Oval(canvas, x + size * .05f, y + size * .035f, size, size * .3f, bank);
        canvas.Save();
        canvas.Translate(x, y);
        // Scaling lets a unit circle and a gradient in unit coordinates serve for any size: the
        // bowl becomes .86 by .23 of size, dark at the upper left and bright at the lower right.
        canvas.Scale(size * .43f, size * .115f);
        using var bowl = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(-.7f, -.9f), new(.7f, .9f), [dust.At(.02f), dust.At(.36f), dust.At(.86f)], [0, .5f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(0, 0, 1, bowl);
        canvas.Restore();
    }
}
