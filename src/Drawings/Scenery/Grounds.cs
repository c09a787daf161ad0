/*
 * Paints three kinds of ground onto a canvas, each as layers from back to front: a colour
 * gradient, then larger shapes, then small details. The number near drives them: it is 0 at the
 * horizon, where y is 0, and 1 at the lower edge, and place, size and stroke width follow from it,
 * which gives depth without any 3D. The methods don't call each other but share the random source
 * chance, so a new or moved draw changes what is drawn from it later.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Grounds as one sees them from above the horizon: small and pale far away, large and clear in front.</summary>
sealed class Grounds(int seed) : Brush(seed)
{
    static readonly Ramp grass = new("#3F9A58", "#5BB85C", "#7DCF66", "#A2E077", "#D4F29B");

    /// <summary>A lawn with patches of sun, blades that grow towards the eye, clover and daisies.</summary>
    public void Lawn(SKCanvas canvas, float width, float height)
    {
        using (var ground = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [grass.At(.78f), grass.At(.52f), grass.At(.28f)], [0, .4f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawRect(0, 0, width, height, ground);
        // Squaring near crowds the patches towards the horizon: a near of .5 lies at a quarter of
        // the height. The low alpha lets overlapping patches blend.
        for (var i = 0; i < 60; i++)
        {
            var near = chance.NextSingle();
            using var patch = Ink(grass.At(i % 2 == 0 ? .95f : .05f).WithAlpha(46), 10 + near * 14);
            Oval(canvas, Between(0, width), near * near * height, 160 + near * 420, 14 + near * 46, patch);
        }
        const int rows = 120;
        // Rows run from far to near, so that each covers the feet of the blades behind it.
        for (var row = 0; row < rows; row++)
        {
            var near = (row + .5f) / rows;
            // The power draws the far rows closer together: near .5 gives about .39. The 10 extra
            // pixels let the last row take root below the edge, at about 607 for a height of 600,
            // so no bare strip remains.
            var (y, size) = (MathF.Pow(near, 1.35f) * (height + 10), 5 + near * 26);
            for (var x = -10f; x < width + 10; x += size * Between(.55f, 1.5f))
            {
                var sunny = MathF.Sin(x * .006f + near * 5) * .5f + MathF.Sin(x * .0023f - near * 9) * .5f;
                // The two waves together stay between -1 and 1, so light stays between .09 and
                // .85, inside the ramp.
                var light = .56f - near * .22f + sunny * .13f + Between(-.12f, .16f);
                var lean = Between(-.45f, .45f) * size;
                using var blade = Line(grass.At(light).WithAlpha(200), 1.4f + near * 3.2f);
                // SVG path data needs a point as decimal sign; the invariant format keeps it so
                // where the culture writes a comma.
                using var way = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x} {y} Q{x + lean * .2f} {y - size * .6f} {x + lean} {y - size * Between(.7f, 1.1f)}"));
                canvas.DrawPath(way, blade);
            }
        }
        // Daisies and buttercups grow in drifts, few where friends stand.
        for (var i = 0; i < 230; i++)
        {
            var (drift, near) = (i * .618034f % 1, chance.NextSingle());
            // Every fourth flower may stand anywhere. The others are pushed outwards: a drift
            // below .5 lands in 0 to .31, one above in .69 to 1, give or take .05, which leaves
            // the middle nearly free.
            var x = (i % 4 == 0 ? Between(0, 1) : drift < .5f ? drift * .62f + Between(-.05f, .05f) : 1 - (1 - drift) * .62f + Between(-.05f, .05f)) * width;
            var size = 2.2f + near * 6.5f;
            using (var petals = Ink(i % 3 == 0 ? SKColor.Parse("#FFE36B") : SKColors.White)) Oval(canvas, x, near * height, size * 1.5f, size, petals);
            using var middle = Ink(SKColor.Parse(i % 3 == 0 ? "#F2A93B" : "#FFC93C"));
            Oval(canvas, x, near * height - size * .06f, size * .6f, size * .42f, middle);
        }
    }

    /// <summary>Snow in soft waves, with sparks and a few footprints of birds.</summary>
    public void Snowfield(SKCanvas canvas, float width, float height)
    {
        using (var ground = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [Plants.Snow.At(.78f), Plants.Snow.At(.95f), Plants.Snow.At(.62f)], [0, .35f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawRect(0, 0, width, height, ground);
        for (var i = 0; i < 90; i++)
        {
            var near = (i + .5f) / 90;
            var (x, y, wide, deep) = (Between(0, width), near * near * (height + 30), 180 + near * 460, 9 + near * 44);
            using (var hollow = Ink(Plants.Snow.At(.3f).WithAlpha(70), 5 + near * 12)) Oval(canvas, x + wide * .08f, y + deep * .55f, wide, deep * .7f, hollow);
            using (var drift = Ink(SKColors.White.WithAlpha(150), 4 + near * 10)) Oval(canvas, x, y, wide, deep * .6f, drift);
        }
        // Drifts lie one before the other, white on their backs and blue where they end.
        for (var i = 0; i < 15; i++)
        {
            var near = (i + .5f) / 15;
            var (x, y, wide, high) = (width * (i * .618f % 1), (.06f + near * near * .95f) * height, 300 + near * 520, 16 + near * 46);
            // The S command mirrors the control point before it, which keeps the crest round; the
            // last curve sags below the foot line and closes the drift.
            using var drift = Way($"M{x - wide / 2} {y} C{x - wide * .3f} {y - high * .2f} {x - wide * .2f} {y - high} {x} {y - high} S{x + wide * .32f} {y - high * .1f} {x + wide / 2} {y} Q{x} {y + high * .5f} {x - wide / 2} {y} Z");
            using var snow = Fading(y - high, y + high * .3f, [SKColors.White, Plants.Snow.At(.86f).WithAlpha(220), Plants.Snow.At(.42f).WithAlpha(90)], [0, .45f, 1]);
            snow.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f + near * 2);
            canvas.DrawPath(drift, snow);
        }
        for (var i = 0; i < 420; i++)
        {
            using var spark = Ink(SKColors.White.WithAlpha((byte)Between(120, 255)));
            var near = chance.NextSingle();
            canvas.DrawCircle(Between(0, width), near * height, .8f + near * 2.2f, spark);
        }
        for (var i = 0; i < 15; i++)
        {
            // Each print lies further right and a little lower than the one before; i % 2 * 9,
            // used below, sets every second one 9 lower, as left and right feet do.
            var (x, y) = (width * (.66f + i * .018f), height * (.16f + MathF.Sin(i * .5f) * .03f + i * .022f));
            using var print = Line(Plants.Snow.At(.16f).WithAlpha(170), 2.4f);
            foreach (var lean in new[] { -5, 0, 5 }) canvas.DrawLine(x, y + i % 2 * 9, x + 11, y + lean + i % 2 * 9, print);
        }
    }

    /// <summary>A sandy way that comes towards the eye, with pebbles, and grass over its edges.</summary>
    public void Path(SKCanvas canvas, float width, float height, float far)
    {
        var sand = new Ramp("#B58F6A", "#D4AE80", "#EBCB9C", "#F8E3BD", "#FFF6DF");
        // Half the width of the way: far / 2 at the horizon, about 47% of the canvas in front.
        // With far 40 and width 1000, near .5 gives about 245. Both edges use the same wave, so
        // the way swells and narrows but doesn't bend.
        float Half(float near) => (far + (width * .94f - far) * near) / 2 + MathF.Sin(near * 19) * 5 * near;
        using var builder = new SKPathBuilder();
        builder.MoveTo(width / 2 - far / 2, 0);
        for (var near = 0f; near <= 1; near += .02f) builder.LineTo(width / 2 + Half(near), near * height);
        for (var near = 1f; near >= 0; near -= .02f) builder.LineTo(width / 2 - Half(near), near * height);
        builder.Close();
        using var way = builder.Detach();
        using (var fill = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [sand.At(.85f), sand.At(.55f)], SKShaderTileMode.Clamp) }) canvas.DrawPath(way, fill);
        canvas.Save();
        canvas.ClipPath(way, antialias: true);
        for (var i = 0; i < 900; i++)
        {
            // The root favours high values, .25 becomes .5, because the way is wider in front and
            // needs more pebbles there.
            var near = MathF.Sqrt(chance.NextSingle());
            var (x, y, size) = (width / 2 + Between(-1, 1) * Half(near), near * height, 3 + near * Between(5, 22));
            using (var shade = Ink(sand.At(.05f).WithAlpha(100), 1)) Oval(canvas, x + 1.5f, y + 2, size, size * .42f, shade);
            using var pebble = Ink(sand.At(Between(.4f, 1)).WithAlpha(220));
            Oval(canvas, x, y, size, size * .42f, pebble);
        }
        // The clip that trims the pebbles must go before the grass is drawn, or the blades could
        // not reach out over the edge.
        canvas.Restore();
        for (var i = 0; i < 520; i++)
        {
            var near = chance.NextSingle();
            var (x, size) = (width / 2 + (i % 2 == 0 ? -1 : 1) * (Half(near) + Between(-3, 5)), 7 + near * 20);
            using var blade = Line(grass.At(Between(.15f, .85f)), 1.8f + near * 2.6f);
            canvas.DrawLine(x, near * height + 3, x + Between(-.5f, .5f) * size, near * height - size * Between(.4f, .9f), blade);
        }
    }
}
