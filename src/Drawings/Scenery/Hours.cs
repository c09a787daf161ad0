/*
 * Paints skies over a whole canvas, each as a vertical gradient with many soft, half clear shapes
 * on top. Night lays its gradient and calls Stars, which can also go over another background
 * because it doesn't fill the canvas itself. Sunset fixes one point for the sun, and halo, rays,
 * disk and the clouds made by Streak take their light from it. Overcast colours its sky and clouds
 * from a ramp that the caller picks.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>The sky in the evening, at night and in bad weather, from its highest point to the horizon.</summary>
sealed class Hours(int seed) : Brush(seed)
{
    public void Night(SKCanvas canvas, float width, float height)
    {
        using (var sky = Fading(0, height, [.. new[] { "#131B4D", "#26327A", "#4656A8", "#7C86CC", "#A9A6DC" }.Select(SKColor.Parse)], [0, .34f, .64f, .88f, 1])) canvas.DrawRect(0, 0, width, height, sky);
        Stars(canvas, width, height);
    }

    /// <summary>The milky way from the lower left to the upper right, and bright stars all around.</summary>
    public void Stars(SKCanvas canvas, float width, float height)
    {
        (float X, float Y) Along(float share, float aside) => (width * (share * 1.2f - .1f) + aside * 130, height * (.86f - share * .86f) + aside * 300 + 34 * MathF.Sin(share * 9));
        // The sum of three draws gathers around 1.5, so the result lies between -1 and 1 and
        // mostly near 0; this makes the milky way dense in the middle and thin at its edges.
        float Spread() => (chance.NextSingle() + chance.NextSingle() + chance.NextSingle() - 1.5f) / 1.5f;
        string[] mists = ["#B08CFF", "#7FB4FF", "#FF9FD8", "#8FE0FF"];
        for (var i = 0; i < 150; i++)
        {
            // The first argument leads from the lower left (0) to the upper right (1), starting
            // and ending a tenth of the width outside the canvas, so the band shows no end.
            var (x, y) = Along(chance.NextSingle(), Spread() * .55f);
            using var mist = Ink(SKColor.Parse(mists[i % mists.Length]).WithAlpha(17), 26);
            Oval(canvas, x, y, Between(120, 330), Between(60, 140), mist, -24);
        }
        for (var i = 0; i < 5200; i++)
        {
            var isFar = i % 5 != 0;
            var (x, y) = isFar ? Along(chance.NextSingle(), Spread() * .8f) : (Between(0, width), Between(0, height));
            // Stars keep full strength down to a quarter of the height and fade to a quarter of it
            // at the lower edge. The upper bound 1 also keeps the alpha within a byte, as Along
            // can give a y above the canvas.
            using var star = Ink(SKColors.White.WithAlpha((byte)(Between(50, 230) * Math.Clamp(1.25f - y / height, .1f, 1))));
            canvas.DrawCircle(x, y, isFar ? Between(.4f, 1.2f) : Between(.6f, 1.9f), star);
        }
        for (var i = 0; i < 42; i++)
        {
            // 11 and 42 share no divisor, so i * 11 % 42 gives each star a column of its own: star
            // 4 goes to column 2. Size and colour, which follow i, thus don't run in order from
            // left to right.
            var (x, y, size) = (width * (i * 11 % 42 + Between(.1f, .9f)) / 42, height * .66f * MathF.Pow(chance.NextSingle(), 1.2f), 2.4f + i % 4 * 1.2f);
            using (var halo = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), size * 5, [SKColor.Parse(i % 3 == 0 ? "#FFE9C0" : "#CFE0FF").WithAlpha(80), SKColors.Transparent], SKShaderTileMode.Clamp) }) canvas.DrawCircle(x, y, size * 5, halo);
            using var white = Ink(SKColors.White);
            canvas.DrawCircle(x, y, size * .62f, white);
            // The cross of rays is kept for the largest stars, those of size 6.
            if (i % 4 != 3) continue;
            Oval(canvas, x, y, size * 6, size * .34f, white);
            Oval(canvas, x, y, size * .34f, size * 6, white);
        }
    }

    /// <summary>The sun goes down between long clouds that burn where it reaches them.</summary>
    public void Sunset(SKCanvas canvas, float width, float height)
    {
        using (var sky = Fading(0, height, [.. new[] { "#5B66BE", "#9D7CC8", "#EE8FA0", "#FFB98C", "#FFE6AC" }.Select(SKColor.Parse)], [0, .3f, .58f, .8f, 1])) canvas.DrawRect(0, 0, width, height, sky);
        var sun = new SKPoint(width * .72f, height * .8f);
        using (var halo = new SKPaint { Shader = SKShader.CreateRadialGradient(sun, height * .95f, [SKColor.Parse("#FFF3C4").WithAlpha(235), SKColor.Parse("#FFD490").WithAlpha(110), SKColor.Parse("#FFB98C").WithAlpha(0)], [0, .25f, 1], SKShaderTileMode.Clamp) }) canvas.DrawRect(0, 0, width, height, halo);
        for (var i = 0; i < 15; i++)
        {
            // The angles run from about 187 to 354 degrees. As y grows downwards, these point up
            // from the sun.
            var angle = MathF.PI * (1.04f + i * .066f);
            var ((sin, cos), (sin2, cos2)) = (MathF.SinCos(angle), MathF.SinCos(angle + Between(.02f, .05f)));
            using var ray = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9), Shader = SKShader.CreateRadialGradient(sun, width * .6f, [SKColor.Parse("#FFF0C0").WithAlpha(95), SKColors.Transparent], SKShaderTileMode.Clamp) };
            using var way = Way($"M{sun.X} {sun.Y} L{sun.X + cos * width} {sun.Y + sin * width} L{sun.X + cos2 * width} {sun.Y + sin2 * width} Z");
            canvas.DrawPath(way, ray);
        }
        using (var disk = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(sun.X - 20, sun.Y - 24), height * .13f, [SKColors.White, SKColor.Parse("#FFF2B8"), SKColor.Parse("#FFD77A")], [0, .5f, 1], SKShaderTileMode.Clamp) }) canvas.DrawCircle(sun, height * .085f, disk);
        // x, y and width are shares of the canvas, the thickness is in pixels. The clouds come
        // last, so they can pass before the sun.
        foreach (var (x, y, wide, high) in new[] { (.12f, .14f, .36f, 74f), (.52f, .1f, .22f, 44), (.9f, .2f, .34f, 80), (.34f, .3f, .3f, 56), (.04f, .44f, .26f, 60), (.66f, .37f, .18f, 32), (.24f, .6f, .34f, 40), (.98f, .52f, .26f, 50), (.5f, .66f, .2f, 22), (.88f, .72f, .22f, 24), (.08f, .76f, .24f, 26) })
            Streak(canvas, width * x, height * y, width * wide, high, sun);
    }

    void Streak(SKCanvas canvas, float x, float y, float wide, float high, SKPoint sun)
    {
        for (var i = 0; i < 110; i++)
        {
            var aside = MathF.Sin(i * 2.4f) * .5f + Between(-.05f, .05f);
            // aside lies between -.55 and .55, so the first bracket falls from 1.25 in the middle
            // to .315 at the ends: the streak tapers, and size stays above 0.
            var (size, px) = (high * (1.25f - Math.Abs(aside) * 1.7f) * Between(.45f, .8f), x + aside * wide);
            var py = y - (1 - Math.Abs(aside) * 2) * high * Between(0, .34f) + i % 3 * high * .08f;
            var (dx, dy) = (sun.X - px, sun.Y - py);
            var far = MathF.Sqrt(dx * dx + dy * dy);
            // Stays at 1 up to 165 pixels from the sun and at .15 from 1100 on; it sets how golden
            // or violet the puff is.
            var warm = Math.Clamp(1.15f - far / 1100, .15f, 1);
            SKColor lit = Ramp.Mix(SKColor.Parse("#F6A3B4"), SKColor.Parse("#FFF0C4"), warm), shade = Ramp.Mix(SKColor.Parse("#8C7CC6"), SKColor.Parse("#E98F9C"), warm);
            // The bright centre of the gradient is moved from the middle of the puff towards the
            // sun, so the lit side faces it.
            using var puff = new SKPaint
            {
                IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3.6f),
                Shader = SKShader.CreateRadialGradient(new(px + dx / far * size * .6f, py + dy / far * size * .34f), size * 1.25f, [lit, Ramp.Mix(lit, shade, .55f), shade], [0, .45f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawOval(px, py, size * 1.25f, size * .45f, puff);
        }
    }

    /// <summary>One heavy cloud behind the other.</summary>
    public void Overcast(SKCanvas canvas, float width, float height, Ramp clouds)
    {
        using (var sky = Fading(0, height, [clouds.At(.3f), clouds.At(.62f), clouds.At(.92f)], [0, .55f, 1])) canvas.DrawRect(0, 0, width, height, sky);
        for (var row = 0; row < 6; row++)
        {
            // Later rows lie higher, from .66 up to .135 of the height, and are larger and take
            // lower shares of the ramp, as clouds overhead are nearer than those at the horizon.
            var low = height * (.66f - row * .105f);
            for (var i = 0; i < 46; i++)
            {
                var (x, size) = (width * (i + Between(-.5f, .5f)) / 45, height * Between(.07f, .13f) * (.6f + row * .14f));
                // row * 1.9 shifts the wave, so the rows don't rise and fall together.
                var y = low - size * Between(.1f, .9f) + 24 * MathF.Sin(x * .006f + row * 1.9f);
                using var puff = new SKPaint
                {
                    IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5),
                    Shader = SKShader.CreateRadialGradient(new(x - size * .35f, y - size * .5f), size * 1.5f, [clouds.At(.98f - row * .07f).WithAlpha(200), clouds.At(.7f - row * .07f).WithAlpha(170), clouds.At(.4f - row * .06f).WithAlpha(90)], [0, .45f, 1], SKShaderTileMode.Clamp),
                };
                canvas.DrawOval(x, y, size * 1.15f, size * .85f, puff);
            }
        }
    }
}
