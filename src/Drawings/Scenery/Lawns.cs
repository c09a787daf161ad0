/*
 * Paints a lawn on a canvas of the given width and height, in three versions. Mown and WithPath
 * both call Sunny first and lay stripes or sand over its light and shade, so a change to Sunny
 * shows in them too. Heights run from 0 at the top, far off, to the full height close to the eye.
 * Draws from chance are taken in sequence, so one more or less shifts those that follow.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Grass in the sun: with the shade of clouds and trees on it, with a path, or mown.</summary>
sealed class Lawns(int seed) : Brush(seed)
{
    static readonly SKColor shade = SKColor.Parse("#1C6B5E"), sun = SKColor.Parse("#F6FF9C");

    /// <summary>Its corners lie in the shade of trees, through whose leaves the sun falls; the middle is bright.</summary>
    public void Sunny(SKCanvas canvas, float width, float height)
    {
        new Grounds(1).Lawn(canvas, width, height);
        // The gradient is a unit circle that the matrix stretches to an ellipse around (.42 width,
        // .6 height), with radii of half the width and .4 of the height.
        using (var warm = new SKPaint { BlendMode = SKBlendMode.SoftLight, Shader = SKShader.CreateRadialGradient(new(0, 0), 1, [sun.WithAlpha(220), sun.WithAlpha(0)], null, SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(width * .42f, height * .6f, width * .5f, height * .4f)) }) canvas.DrawRect(0, 0, width, height, warm);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.SaveLayer();
            for (var i = 0; i < 46; i++)
            {
                // The power favours small values and so crowds the leaves at the outer edge: a
                // draw of .5 becomes .33, which puts x at about .1 width on the left.
                var (x, y) = (width * (.5f + side * (.5f - MathF.Pow(chance.NextSingle(), 1.6f) * .3f)), height * Between(.3f, 1.05f));
                using var leaves = Ink(shade, 7);
                Oval(canvas, x, y, Between(90, 260), Between(16, 46), leaves, Between(-5, 5));
            }
            for (var i = 0; i < 70; i++)
            {
                using var gap = Ink(SKColors.Black, 4);
                // DstOut erases only within the layer opened above; without that layer it would
                // cut holes into the lawn.
                gap.BlendMode = SKBlendMode.DstOut;
                Oval(canvas, width * (.5f + side * Between(.2f, .5f)), height * Between(.3f, 1), Between(20, 70), Between(6, 15), gap);
            }
            // All of it as one soft shade.
            using (var thin = new SKPaint { BlendMode = SKBlendMode.DstIn, Color = SKColors.Black.WithAlpha(74) }) canvas.DrawPaint(thin);
            // The layer has been thinned as a whole to 74/255, about 29 %, so overlapping leaves
            // cannot add up to more than that.
            canvas.Restore();
        }
    }

    /// <summary>Mown to and fro, in broad stripes that run towards the eye.</summary>
    public void Mown(SKCanvas canvas, float width, float height)
    {
        Sunny(canvas, width, height);
        // The stripes overshoot the picture: at the top they reach 9 * .085 = .765 width to either
        // side of the middle, where .5 is the edge.
        for (var i = -9; i < 9; i++)
        {
            var (far, near) = (width * .085f, width * .15f);
            using var stripe = Way($"M{width / 2 + i * far} 0 h{far} L{width / 2 + (i + 1) * near} {height} h{-near} Z");
            // Comparing with 0 also alternates left of the middle, where an odd i leaves -1.
            using var ink = Ink((i % 2 == 0 ? sun : shade).WithAlpha((byte)(i % 2 == 0 ? 58 : 34)), 3);
            canvas.DrawPath(stripe, ink);
        }
    }

    /// <summary>A sandy path winds from the right over the lawn to the hills.</summary>
    public void WithPath(SKCanvas canvas, float width, float height)
    {
        Sunny(canvas, width, height);
        var sand = new Ramp("#B58F6A", "#D4AE80", "#EBCB9C", "#F8E3BD", "#FFF6DF");
        (float X, float Half) At(float near) => (width * (.63f + .12f * MathF.Sin(near * 4.6f + .4f) + near * near * .26f), 17 + near * near * 175);
        using var builder = new SKPathBuilder();
        // One closed outline: up to i = 50 it goes down the left edge, then back up the right one.
        // Thus i = 25 and i = 75 both stand at near .5, where half is 17 + .25 * 175 = 60.75.
        for (var i = 0; i <= 100; i++)
        {
            var (x, half) = At(i / 50f > 1 ? 2 - i / 50f : i / 50f);
            var (side, y) = (i > 50 ? 1 : -1, height * (i > 50 ? 2 - i / 50f : i / 50f));
            if (i == 0) builder.MoveTo(x - half, y);
            else builder.LineTo(x + side * half, y);
        }
        builder.Close();
        using var way = builder.Detach();
        using (var edge = Line(Plants.Leaf.At(.12f).WithAlpha(120), 9, 4)) canvas.DrawPath(way, edge);
        using (var fill = Fading(0, height, [sand.At(.85f), sand.At(.6f)])) canvas.DrawPath(way, fill);
        canvas.Save();
        canvas.ClipPath(way, antialias: true);
        for (var i = 0; i < 700; i++)
        {
            // The root moves the pebbles towards the eye, where the path is wider and needs more
            // of them.
            var near = MathF.Sqrt(chance.NextSingle());
            var ((x, half), size) = (At(near), 3 + near * Between(4, 18));
            using var pebble = Ink(sand.At(Between(.15f, 1)).WithAlpha(170));
            Oval(canvas, x + Between(-1, 1) * half, near * height, size, size * .4f, pebble);
        }
        // The clip ends here because the blades that follow must lean over the edge of the sand.
        canvas.Restore();
        for (var i = 0; i < 800; i++)
        {
            var near = chance.NextSingle();
            var ((x, half), size) = (At(near), 5 + near * 20);
            var edge = x + (i % 2 == 0 ? -1 : 1) * (half + Between(-2, 5));
            using var blade = Line(Plants.Leaf.At(Between(.3f, .9f)), 1.6f + near * 2.6f);
            canvas.DrawLine(edge, near * height + 3, edge + Between(-.5f, .5f) * size, near * height - size * Between(.4f, .9f), blade);
        }
    }
}
