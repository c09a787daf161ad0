/*
 * Holds what painters of scenery have in common: colour ramps, a seeded source of chance, paints,
 * paths and shaded shapes drawn onto the caller's canvas. Light turns a surface's direction into a
 * brightness from 0 to 1, and Ramp.At turns that into a colour. Foliage starts as a list of balls,
 * such as Cloud makes; Cover scatters leaves over them and paints from back to front. Random draws
 * share one generator, so a picture depends on the seed and the order of calls. Returned paints
 * and paths are the caller's to dispose of.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Colours from the deepest shade to the highest light.</summary>
sealed record Ramp(params string[] Colors)
{
    readonly SKColor[] steps = [.. Colors.Select(SKColor.Parse)];

    public SKColor At(float light)
    {
        var at = Math.Clamp(light, 0, 1) * (steps.Length - 1);
        // With four colours a light of .5 gives 1.5, half way from the second to the third. A
        // light of 1 gives 3, which is held back to the last pair, so the share becomes 1. A ramp
        // therefore needs at least two colours.
        var step = Math.Min((int)at, steps.Length - 2);
        return Mix(steps[step], steps[step + 1], at - step);
    }

    public static SKColor Mix(SKColor a, SKColor b, float share) => new(Part(a.Red, b.Red, share), Part(a.Green, b.Green, share), Part(a.Blue, b.Blue, share), Part(a.Alpha, b.Alpha, share));

    /// <summary>
    /// The cast cuts off fractions, so .5 is added to round: 10 to 20 at .25 gives 12.5 and ends as
    /// 13.
    /// </summary>
    static byte Part(byte a, byte b, float share) => (byte)Math.Clamp(a + (b - a) * share + .5f, 0, 255);
}

/// <summary>A round mass in space: x to the right, y down, z towards the eye.</summary>
readonly record struct Ball(float X, float Y, float Z, float Radius);

/// <summary>What all painters of scenery share. The light comes from the upper left, as on the friends.</summary>
abstract class Brush(int seed)
{
    /// <summary>
    /// Points towards the light; y is negative because y grows downwards. Being about 1 long, it
    /// lets Light give nearly 1 to a surface facing it and .5 to one side-on.
    /// </summary>
    static readonly (float X, float Y, float Z) sun = (-.5f, -.72f, .48f);

    protected readonly Random chance = new(seed);

    protected float Between(float low, float high) => low + (high - low) * chance.NextSingle();

    /// <summary>How much of the light meets a surface that looks that way, 0 to 1.</summary>
    protected static float Light(float x, float y, float z) => Math.Clamp((x * sun.X + y * sun.Y + z * sun.Z) * .5f + .5f, 0, 1);

    protected static SKPaint Ink(SKColor color, float blur = 0) => new() { IsAntialias = true, Color = color, MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null };

    protected static SKPaint Line(SKColor color, float width, float blur = 0)
    {
        var ink = Ink(color, blur);
        (ink.Style, ink.StrokeWidth, ink.StrokeCap, ink.StrokeJoin) = (SKPaintStyle.Stroke, width, SKStrokeCap.Round, SKStrokeJoin.Round);
        return ink;
    }

    /// <summary>
    /// Formatted with a decimal point in any culture, because path data reads a comma as a
    /// separator.
    /// </summary>
    protected static SKPath Way(FormattableString path) => SKPath.ParseSvgPathData(FormattableString.Invariant(path));

    /// <summary>Anything long and round: a rope, a stem, an arm of coral.</summary>
    protected static void Tube(SKCanvas canvas, SKPath way, float width, Ramp colors)
    {
        // From the widest, darkest stroke to the narrowest, brightest one, each moved further to
        // the upper left. At a width of 100 the last is 18 wide and lies about 14 left and 16 up.
        // The first has no blur, which keeps the outline sharp.
        foreach (var (share, light) in new[] { (1f, .12f), (.74f, .42f), (.46f, .68f), (.18f, .95f) })
        {
            using var ink = Line(colors.At(light), width * share, share < 1 ? width * .05f : 0);
            canvas.Save();
            canvas.Translate((share - 1) * width * .17f, (share - 1) * width * .2f);
            canvas.DrawPath(way, ink);
            canvas.Restore();
        }
    }

    /// <summary>A ball of clay.</summary>
    protected static void Pearl(SKCanvas canvas, float x, float y, float width, float height, Ramp colors)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(width / 2, height / 2);
        using var clay = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(-.4f, -.5f), 1.5f, [colors.At(1), colors.At(.68f), colors.At(.34f), colors.At(.05f)], [0, .4f, .75f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(0, 0, 1, clay);
        canvas.Restore();
    }

    /// <summary>From above to below, or from the left to the right.</summary>
    protected static SKPaint Fading(float from, float to, SKColor[] colors, float[]? at = null, bool across = false) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(across ? new(from, 0) : new(0, from), across ? new(to, 0) : new(0, to), colors, at, SKShaderTileMode.Clamp),
    };

    protected static void Oval(SKCanvas canvas, float x, float y, float width, float height, SKPaint ink, float angle = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(angle);
        canvas.DrawOval(0, 0, width / 2, height / 2, ink);
        canvas.Restore();
    }

    /// <summary>Covers balls with leaves, petals or flakes, those behind first. Low and hidden ones lie in the shade.</summary>
    protected void Cover(SKCanvas canvas, IReadOnlyList<Ball> balls, Ramp ramp, int count, float size, float slim = .62f, float jitter = .1f)
    {
        // The list must not be empty, or Min throws.
        var (top, bottom) = (balls.Min(b => b.Y - b.Radius), balls.Max(b => b.Y + b.Radius));
        var whole = balls.Sum(b => b.Radius * b.Radius);
        var leaves = new List<(float X, float Y, float Z, float Angle, float Light)>();
        foreach (var ball in balls)
        {
            using var mass = Ink(ramp.At(.12f));
            canvas.DrawCircle(ball.X, ball.Y, ball.Radius * .93f, mass);
            // Leaves are shared out by area: radii of 10 and 20 with a count of 100 get 20 and 80.
            for (var i = (int)(count * ball.Radius * ball.Radius / whole); i > 0; i--)
            {
                // Evenly spread as the eye sees them, and a few around the rim.
                var wide = MathF.Sqrt(chance.NextSingle());
                // Completes a direction of length 1 towards the eye. Every sixth leaf is set a
                // little behind the ball's middle instead.
                var z = MathF.Sqrt(1 - wide * wide) * (i % 6 == 0 ? -.3f : 1);
                var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
                var (nx, ny) = (cos * wide, sin * wide);
                var reach = ball.Radius * Between(.9f, 1.05f);
                var (x, y, depth) = (ball.X + nx * reach, ball.Y + ny * reach, ball.Z + z * reach);
                var hidden = 0f;
                foreach (var other in balls)
                    if (other != ball)
                    {
                        var gap = MathF.Sqrt((x - other.X) * (x - other.X) + (y - other.Y) * (y - other.Y) + (depth - other.Z) * (depth - other.Z)) / other.Radius;
                        hidden = Math.Max(hidden, 1.25f - gap);
                    }
                // The gap is measured in radii of the other ball. Below .8 the leaf is dropped;
                // from there to 1.25 it stays but darkens, so a gap of 1 takes .2 off its light.
                if (hidden > .45f) continue;
                var light = Light(nx, ny, z) * .82f + .18f * (bottom - y) / (bottom - top) - Math.Max(0, hidden) * .8f + Between(-jitter, jitter);
                leaves.Add((x, y, depth, MathF.Atan2(ny, nx) * 180 / MathF.PI + Between(-50, 50), light));
            }
        }
        // Sorted after the last ball is done, so that leaves of neighbouring balls overlap by
        // depth and not ball by ball.
        foreach (var leaf in leaves.OrderBy(l => l.Z))
        {
            using var ink = Ink(ramp.At(leaf.Light));
            var length = size * Between(.75f, 1.2f);
            Oval(canvas, leaf.X, leaf.Y, length, length * slim, ink, leaf.Angle);
        }
    }

    /// <summary>Balls on an oval, as many as make it lumpy.</summary>
    protected List<Ball> Cloud(float x, float y, float width, float height, int count, float size)
    {
        var balls = new List<Ball> { new(x, y, 0, Math.Min(width, height) * .42f) };
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + Between(-.3f, .3f)) / count);
            var far = Between(.55f, 1);
            var radius = size * Between(.75f, 1.15f);
            // The radius is taken off the half width and half height, so a ball no larger than
            // these does not bulge beyond them.
            balls.Add(new(x + cos * far * (width / 2 - radius), y + sin * far * (height / 2 - radius), Between(-.3f, .7f) * size, radius));
        }
        return balls;
    }
}
