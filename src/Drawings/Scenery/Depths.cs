using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Places below the sea: light falls through the water, and what is far away melts into it.</summary>
sealed partial class Depths(int seed) : Brush(seed)
{
    const int Width = 1920, Height = 1080;

    /// <summary>Where the ground comes out of the haze.</summary>
    const float Horizon = 650;

    static Vector3 Part(SKColor color) => new Vector3(color.Red, color.Green, color.Blue) / 255;

    static float Smooth(float from, float to, float at)
    {
        at = Math.Clamp((at - from) / (to - from), 0, 1);
        return at * at * (3 - 2 * at);
    }

    /// <summary>Water from its darkest to its brightest colour. The sun stands above it, and its beams spread from there.</summary>
    static void Water(SKCanvas canvas, Ramp water, SKColor sun, float sunX, float beams, float glow = .8f)
    {
        var warm = Part(sun);
        Pixels.Fill(canvas, Width, Height, (x, y) =>
        {
            var (aside, down) = (x - sunX, y + 330);
            var far = MathF.Sqrt(aside * aside * .55f + down * down) / Height;
            var color = Part(water.At(1.16f - far * .83f + .05f * Noise.Rough(new(x / 340, y / 150, 3))));
            var light = Beam(aside / down, y) * beams * Smooth(1.25f, .25f, far) + glow * MathF.Exp(-far * far * 7.5f);
            return new(Vector3.Lerp(color, warm, Math.Clamp(light, 0, 1)), 1);
        });
    }

    static float Beam(float slope, float y) => Smooth(.42f, .78f, Noise.Rough(new(slope * 11 + 40, y / 2400, 1))) * .6f + Smooth(.4f, .8f, Noise.At(new(slope * 34 + 90, y / 1800, 5))) * .4f;

    /// <summary>Beams before everything that is far, too.</summary>
    static void Beams(SKCanvas canvas, SKColor sun, float sunX, float strength)
    {
        var warm = Part(sun);
        Pixels.Fill(canvas, Width, Height, (x, y) =>
        {
            var light = strength * Beam((x - sunX) / (y + 330), y + 900) * Smooth(Height * .92f, 0, y);
            return new(warm * light, light);
        });
    }

    /// <summary>Ground with the ripples that the waves have left and the net of light that they draw. It fades into what lies behind it.</summary>
    static void Ground(SKCanvas canvas, Ramp sand, SKColor light, float net, float horizon = Horizon, float thick = .24f)
    {
        var (bright, edge) = (Part(light), horizon - 34);
        Pixels.Fill(canvas, Width, Height, (x, y) =>
        {
            if (y < horizon) return default;
            var far = (Height - edge) / (y - edge);
            var (across, along) = ((x - Width / 2) / 250 * far, far * 5.4f);
            var bend = Noise.Rough(new(across * .5f, along * .35f, 2));
            var ripple = MathF.Sin(along * 5.2f + across * .5f + bend * 13) / (1 + far * far * .09f);
            var dunes = Noise.Rough(new(across * .3f + 7, along * .3f, 9)) - .5f;
            var grain = Noise.At(new(x * .7f, y * .9f, 4)) - .5f;
            var color = Part(sand.At(.6f + ripple * .085f + dunes * .5f + grain * .07f));
            color = Vector3.Lerp(color, bright, net * Noise.Net(across * 1.5f, along * .85f) / (1 + far * .12f));
            var seen = MathF.Exp(-(far - 1) * thick) * Smooth(horizon, horizon + 46, y);
            return new(color * seen, seen);
        });
    }

    /// <summary>What is far away takes the water's colour and grows soft.</summary>
    static void Away(SKCanvas canvas, SKColor water, float share, float blur, Action paint)
    {
        var (keep, haze) = (1 - share, Part(water) * share);
        using var veil = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([keep, 0, 0, 0, haze.X, 0, keep, 0, 0, haze.Y, 0, 0, keep, 0, haze.Z, 0, 0, 0, 1, 0]),
            ImageFilter = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null,
        };
        canvas.SaveLayer(veil);
        paint();
        canvas.Restore();
    }

    /// <summary>A thing that was formed in space stands with the middle of its foot at a point.</summary>
    static void Stand(SKCanvas canvas, Clay thing, float x, float y, int width, int height, float scale = 1, float angle = 0)
    {
        using var image = Formed(thing, width, height);
        Stand(canvas, image, x, y, scale, angle);
    }

    static SKImage Formed(Clay thing, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        thing.Paint(surface.Canvas, width, height);
        return surface.Snapshot();
    }

    static void Stand(SKCanvas canvas, SKImage thing, float x, float y, float scale, float angle = 0, bool turned = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(angle);
        canvas.Scale(turned ? -scale : scale, scale);
        canvas.DrawImage(thing, -thing.Width / 2f, Clay.Front - thing.Height, new SKSamplingOptions(SKCubicResampler.Mitchell));
        canvas.Restore();
    }

    static void Bubble(SKCanvas canvas, float x, float y, float size)
    {
        using (var ball = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), size / 2, [SKColors.White.WithAlpha(10), SKColors.White.WithAlpha(50), SKColors.White.WithAlpha(180)], [0, .72f, 1], SKShaderTileMode.Clamp) }) canvas.DrawCircle(x, y, size / 2, ball);
        using var gleam = Ink(SKColors.White.WithAlpha(230), .6f);
        Oval(canvas, x - size * .18f, y - size * .2f, size * .26f, size * .17f, gleam, -40);
    }

    /// <summary>Specks that float everywhere, the near ones large and soft.</summary>
    void Specks(SKCanvas canvas, int count, SKColor color)
    {
        for (var i = 0; i < count; i++)
        {
            var near = MathF.Pow(chance.NextSingle(), 6);
            using var speck = Ink(color.WithAlpha((byte)(Between(40, 130) * (1 - near * .6f))), near * 5 + .4f);
            canvas.DrawCircle(Between(0, Width), Between(0, Height), 1.2f + near * 11, speck);
        }
    }
}
