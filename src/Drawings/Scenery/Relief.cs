/*
 * Makes flat Skia paths look solid with gradients and blurred rims. Tones turns one colour into a
 * ramp from violet shade to cream light; Form fills a path from that ramp and then calls Edge for
 * the rims, and Block is Form on a rounded rectangle. Awning lays its own stripes but finishes its
 * scallops with Edge too. Paths passed in stay with the caller, while a path from Rounded or a
 * paint from Fade must be disposed by whoever asked for it.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Flat forms that look as if made of clay: round at their edges, bright at the upper left, and in a cool shade where the light doesn't reach.</summary>
abstract class Relief(int seed) : Brush(seed)
{
    protected static readonly SKColor Violet = SKColor.Parse("#43356F"), Cream = SKColor.Parse("#FFF6DC");

    /// <summary>A colour between its own shade and its own light.</summary>
    protected static Ramp Tones(string color)
    {
        // The five steps run from dark to light with the colour itself in the middle, so At near 0
        // gives shade and At near 1 gives light.
        var middle = SKColor.Parse(color);
        return new(Ramp.Mix(middle, Violet, .42f).ToString(), Ramp.Mix(middle, Violet, .16f).ToString(), color, Ramp.Mix(middle, Cream, .3f).ToString(), Ramp.Mix(middle, Cream, .62f).ToString());
    }

    protected static SKPath Rounded(float x, float y, float width, float height, float radius)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius);
        return builder.Detach();
    }

    protected static SKPaint Fade(float x, float y, float toX, float toY, params SKColor[] colors) =>
        new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(x, y), new(toX, toY), colors, SKShaderTileMode.Clamp) };

    protected void Form(SKCanvas canvas, SKPath shape, string color, float round = 5)
    {
        // The gradient leans right by the smaller of two shares, so a wide, low form isn't lit
        // sideways: at 400 by 50 it moves 30 across (.6 of the height), not 140.
        var (tones, box) = (Tones(color), shape.Bounds);
        using (var body = Fade(box.Left, box.Top, box.Left + Math.Min(box.Width * .35f, box.Height * .6f), box.Bottom, tones.At(.6f), tones.At(.48f), tones.At(.34f))) canvas.DrawPath(shape, body);
        Edge(canvas, shape, tones, round);
    }

    /// <summary>Rounds a flat shape: light along its upper left edge, shade along the other.</summary>
    protected static void Edge(SKCanvas canvas, SKPath shape, Ramp tones, float round)
    {
        // The clip keeps the part of each blurred outline that falls inside the shape. Moved down
        // and right, the light outline shows within the upper left edge; moved up and left, the
        // dark one shows within the lower right. At a round of 5 the shift is 1.5 across and 2.1
        // down.
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        foreach (var (way, color) in new[] { (-1, tones.At(.08f).WithAlpha(150)), (1, tones.At(1).WithAlpha(190)) })
        {
            canvas.Save();
            canvas.Translate(way * round * .3f, way * round * .42f);
            using var rim = Line(color, round, round * .4f);
            canvas.DrawPath(shape, rim);
            canvas.Restore();
        }
        canvas.Restore();
    }

    protected void Block(SKCanvas canvas, float x, float y, float width, float height, string color, float radius = 5, float round = 5)
    {
        using var shape = Rounded(x, y, width, height, radius);
        Form(canvas, shape, color, round);
    }

    protected void Ball(SKCanvas canvas, float x, float y, float radius, string color)
    {
        var tones = Tones(color);
        // The bright spot sits about .6 of the radius from the centre, so the far rim is 1.6 radii
        // away from it. The gradient ends at 1.55, which lets the darkest tone just reach that
        // rim.
        using var ink = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - radius * .4f, y - radius * .45f), radius * 1.55f, [tones.At(.95f), tones.At(.55f), tones.At(.12f)], [0, .4f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, radius, ink);
    }

    /// <summary>The shade that a form throws on what lies behind it.</summary>
    protected static void Cast(SKCanvas canvas, SKPath shape, float far, float strength = .3f)
    {
        // Call this before drawing the form, because the whole silhouette is filled and not just
        // the part that sticks out. Strength has to stay within 0 to 1 to fit the alpha byte: .3
        // gives 76.
        canvas.Save();
        canvas.Translate(far * .7f, far);
        using var ink = Ink(Violet.WithAlpha((byte)(255 * strength)), far * .45f);
        canvas.DrawPath(shape, ink);
        canvas.Restore();
    }

    /// <summary>Soft strokes of a broad brush, so that a large area isn't one flat colour.</summary>
    protected void Daub(SKCanvas canvas, SKPath shape, Ramp tones, int count, float size, byte strength = 40)
    {
        var box = shape.Bounds;
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        for (var i = 0; i < count; i++)
        {
            // Light and dark strokes take turns, so the area keeps roughly its middle tone however
            // many there are.
            using var stroke = Ink(tones.At(i % 2 == 0 ? .95f : .2f).WithAlpha(strength), size * .12f);
            Oval(canvas, Between(box.Left, box.Right), Between(box.Top, box.Bottom), size * Between(.6f, 1.6f), size * Between(.2f, .5f), stroke, Between(-25, 5));
        }
        canvas.Restore();
    }

    /// <summary>A striped roof of cloth that sags between its ribs and ends in a row of scallops.</summary>
    public void Awning(SKCanvas canvas, float x, float y, float width, float height, string color)
    {
        // Setting the lowest bit makes the count odd, so both outer stripes have the given colour,
        // and a very narrow roof still gets one. A width of 250 rounds to 4 and becomes 5 stripes
        // of 50.
        var count = (int)MathF.Round(width / 62) | 1;
        var (step, edge) = (width / count, y + height * .66f);
        for (var i = 0; i < count; i++)
        {
            var (left, tones) = (x + i * step, Tones(i % 2 == 0 ? color : "#FFFAF0"));
            using (var cloth = Fade(left, 0, left + step, 0, tones.At(.72f), tones.At(.58f), tones.At(.34f)))
            {
                // The extra .7 overlaps the next stripe and hides the seam between them.
                canvas.DrawRect(left, y, step + .7f, edge - y, cloth);
                // The straight sides end half a step above the bottom and a half circle closes
                // them. They need about a third of the height to exceed half a step, or the sides
                // would turn back upwards.
                using var scallop = Way($"M{left} {edge - 1} H{left + step + .7f} V{y + height - step / 2} A{step / 2} {step / 2} 0 0 1 {left} {y + height - step / 2} Z");
                canvas.DrawPath(scallop, cloth);
                Edge(canvas, scallop, tones, 6);
            }
            using var shine = Fade(0, y, 0, edge, SKColors.White.WithAlpha(110), SKColors.White.WithAlpha(20), Violet.WithAlpha(50));
            canvas.DrawRect(left, y, step + .7f, edge - y, shine);
        }
        using var fold = Line(Violet.WithAlpha(70), 3, 1.5f);
        canvas.DrawLine(x + 2, edge, x + width - 2, edge, fold);
    }

    /// <summary>Leaves that cover a strip, thick or thin, with blossoms on them.</summary>
    protected void Greenery(SKCanvas canvas, IReadOnlyList<Ball> balls, Ramp leaves, int count, float size, params string[] blossoms)
    {
        Cover(canvas, balls, leaves, count, size);
        for (var i = 0; i < blossoms.Length * 5; i++)
        {
            // Each blossom colour comes five times, after the leaves so that it lies on top. With
            // blossoms given, the list of balls mustn't be empty.
            var ball = balls[chance.Next(balls.Count)];
            Ball(canvas, ball.X + Between(-.8f, .8f) * ball.Radius, ball.Y + Between(-.9f, .5f) * ball.Radius, size * Between(.45f, .7f), blossoms[i % blossoms.Length]);
        }
    }
}
