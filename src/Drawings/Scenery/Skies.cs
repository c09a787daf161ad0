/*
 * Builds clouds from blurred circles that are lit one by one. Cloud makes a single one and can
 * melt its foot away; Bank lines up nine of them and thins the whole row. Both fade by lowering
 * the alpha of what is already on the canvas, so they need a canvas or layer of their own.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Clouds: white above, with a cool shade where the sun doesn't reach.</summary>
sealed class Skies(int seed) : Brush(seed)
{
    public static readonly Ramp Fair = new("#A9C3EE", "#C9DBF8", "#E6F0FD", "#FBFDFF", "#FFFFFF");

    public void Cloud(SKCanvas canvas, float width, float height, bool melts = true)
    {
        var balls = new List<Ball>();
        for (var i = 0; i < 26; i++)
        {
            var aside = Between(-1, 1);
            // Puffs are largest in the middle, .3 of the height, and shrink to .1 at the sides,
            // before chance changes them by a fifth.
            var radius = height * (.1f + .2f * (1 - Math.Abs(aside))) * Between(.8f, 1.2f);
            balls.Add(new(width / 2 + aside * (width / 2 - height * .16f), Math.Max(radius + 6, height * .8f - radius * Between(.6f, 1.6f) - (1 - aside * aside) * height * Between(0, .3f)), Between(-60, 60), radius));
        }
        // All of it fits in, however high chance piled it.
        var top = balls.Min(b => b.Y - b.Radius) - height * .04f;
        canvas.Save();
        // Squeezes towards the foot at .8 so that top lands on 0. With height 300 and top -6 the
        // factor is .8 / .82, about .976.
        if (top < 0) canvas.Scale(1, .8f / (.8f - top / height), 0, height * .8f);
        if (melts) canvas.ClipRect(new(0, -height, width, height * .86f));
        // Lower puffs are painted later and so lie in front.
        foreach (var ball in balls.OrderBy(b => b.Y))
        {
            // Each puff is lit on its own, and the whole cloud is darker below.
            var shade = (ball.Y / height - .3f) * .5f;
            using var puff = new SKPaint
            {
                IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, height * .012f),
                Shader = SKShader.CreateRadialGradient(new(ball.X - ball.Radius * .35f, ball.Y - ball.Radius * .5f), ball.Radius * 1.5f, [Fair.At(1), Fair.At(.85f - shade * .5f), Fair.At(.35f - shade)], [0, .45f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawCircle(ball.X, ball.Y, ball.Radius, puff);
        }
        canvas.Restore();
        if (!melts) return;
        // DstIn multiplies what is there by this alpha: unchanged down to .62 of the height, gone
        // at .86.
        using var soft = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, height * .62f), new(0, height * .86f), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, -height, width, 2 * height, soft);
    }

    /// <summary>Clouds that lie on the horizon, one bank behind the other.</summary>
    public void Bank(SKCanvas canvas, float width, float height)
    {
        for (var i = 0; i < 9; i++)
        {
            var (wide, high) = (width * Between(.18f, .3f), height * Between(.5f, .95f));
            canvas.Save();
            // A cloud has melted away at .86 of its height, and that point is put on the lower
            // edge.
            canvas.Translate(width * (i + .2f) / 9 - wide * .4f, height - high * .86f);
            // The layer keeps the melting of this cloud from wiping out those already painted. The
            // first Restore below merges it, the second undoes the shift.
            canvas.SaveLayer();
            Cloud(canvas, wide, high);
            canvas.Restore();
            canvas.Restore();
        }
        // Leaves about three quarters of the clouds' alpha at the top and an eighth at the bottom.
        using var haze = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [SKColors.White.WithAlpha(190), SKColors.White.WithAlpha(30)], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, width, height, haze);
    }
}
