using System.Globalization;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

// The world is a ball, and each continent has its colour on it.
public sealed partial class C9_L21
{
    /// <summary>The globe with this place in its middle, in degrees to the east and to the north. Where a continent is named, all others are pale.</summary>
    static Sprite Globe(Vector2 middle, string only = "") => $"globe/{middle.X}/{middle.Y}/{only}";

    /// <summary>A small one that shows a continent.</summary>
    internal static Sprite Land(string continent) => $"small {Globe(lives[continent], continent)}";

    /// <summary>Where the animals of each continent live.</summary>
    static readonly Dictionary<string, Vector2> lives = new()
    {
        ["Asia"] = new(92, 42),
        ["Africa"] = new(20, 6),
        ["Europe"] = new(18, 50),
        ["North America"] = new(-100, 45),
        ["South America"] = new(-60, -14),
        ["Australia"] = new(134, -25),
        ["Antarctica"] = new(60, -82),
    };

    static readonly Lazy<(string Name, Vector2[][] Coasts)[]> lands = new(() =>
    {
        var map = MapOf(0, 0, 2000, [.. lives.Keys]);
        return [.. lives.Keys.Select(name => (name, Coasts(map, map[name])))];
    });

    [ModuleInitializer]
    internal static void PaintGlobes()
    {
        Sprite.Paint("globe", 1024, Globe);
        Sprite.Paint("small globe", 512, (canvas, about) =>
        {
            canvas.Scale(.5f);
            Globe(canvas, about);
        });
    }

    static void Globe(SKCanvas canvas, string[] about)
    {
        var middle = new Vector2(float.Parse(about[0], CultureInfo.InvariantCulture), float.Parse(about[1], CultureInfo.InvariantCulture));
        const float radius = 500;
        canvas.Translate(512, 512);
        using var ball = SKPath.ParseSvgPathData(Ring(0, 0, radius, radius));
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(-170, -190), 830, [new(0xFF8FDBFF), new(0xFF4FAEF0), new(0xFF2467BF)], SKShaderTileMode.Clamp) };
        canvas.DrawPath(ball, paint);
        using var shore = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
        foreach (var (name, coasts) in lands.Value)
        {
            using var drawn = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
            foreach (var coast in coasts.Select(coast => coast.Select(at => Turned(at, middle)).ToArray()).Where(coast => coast.Any(at => at.Z > 0)))
                drawn.AddPoly([.. Plain(coast.Select(at => at.Z < 0 ? Vector2.Normalize(new(at.X, at.Y)) : new(at.X, at.Y)).Select(at => new SKPoint(at.X * radius, -at.Y * radius)))]);
            using var land = drawn.Detach();
            if (land.IsEmpty) continue;
            var colour = about[2] == "" || about[2] == name ? ColourOf(name) : "#B9DDC9";
            // Foam round it, a steep coast, and a soft edge.
            foreach (var (edge, wide, down) in new[] { (new SKColor(0x50FFFFFF), 30, 0), (colour.Darker(.35f), 9, 9), (colour, 9, 0) })
            {
                (shore.Color, shore.StrokeWidth) = (edge, wide);
                canvas.Translate(0, down);
                canvas.DrawPath(land, shore);
                canvas.Translate(0, -down);
            }
            Clay.Fill(canvas, land, colour, colour.Darker(.1f), hasRim: false, isWood: false);
        }
        paint.Shader = SKShader.CreateRadialGradient(new(-120, -140), 700, [new(0x40FFFFFF), new(0x00FFFFFF), new(0x00102A60), new(0x70102A60)], [0, .35f, .6f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(ball, paint);
        Drawn.CutRound(canvas, SKRect.Create(-radius, -radius, 2 * radius, 2 * radius));
    }

    // Nobody sees a bay of a few pixels, and each corner takes its time.
    static IEnumerable<SKPoint> Plain(IEnumerable<SKPoint> coast)
    {
        SKPoint? last = null;
        foreach (var point in coast)
        {
            if (last is { } before && SKPoint.Distance(before, point) < 6) continue;
            last = point;
            yield return point;
        }
    }

    // Flat maps are "Equal Earth" ones, from the south pole up to 83.6 degrees. This bends one back.
    static Vector2[][] Coasts(Node map, Node land)
    {
        const float high = 2.6227f, middle = -.006f;
        var form = land.Get<Form>()!.Path;
        return [.. form.Split('Z', StringSplitOptions.RemoveEmptyEntries).Select(ring => ring[1..].Split('L').Select(point =>
        {
            var at = point.Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
            return Bent((land.Position.X - land.Width / 2 + at[0] * land.Height / 100) * high / map.Height, (land.Position.Y + land.Height / 2 - at[1] * land.Height / 100) * high / map.Height + middle);
        }).ToArray())];
    }

    static Vector2 Bent(float x, float y)
    {
        const float a = 1.340264f, b = -.081106f, c = .000893f, d = .003796f;
        float t = y / a, slope = a;
        for (var i = 0; i < 6; i++)
        {
            var (t2, t6) = (t * t, MathF.Pow(t, 6));
            slope = 9 * d * t2 * t6 + 7 * c * t6 + 3 * b * t2 + a;
            t -= (t * (d * t2 * t6 + c * t6 + b * t2 + a) - y) / slope;
        }
        var north = MathF.Asin(Math.Clamp(2 * MathF.Sin(t) / MathF.Sqrt(3), -1, 1));
        return new Vector2(x * 3 * slope / (2 * MathF.Sqrt(3) * MathF.Cos(t)), north) * 180 / MathF.PI;
    }

    /// <summary>Where a place is on a globe of radius 1 that shows another one in its middle. Below 0 it's on the far side.</summary>
    static Vector3 Turned(Vector2 place, Vector2 middle)
    {
        var ((sinEast, cosEast), (sinNorth, cosNorth), (sin, cos)) = (MathF.SinCos((place.X - middle.X) * MathF.PI / 180), MathF.SinCos(place.Y * MathF.PI / 180), MathF.SinCos(middle.Y * MathF.PI / 180));
        return new(cosNorth * sinEast, cos * sinNorth - sin * cosNorth * cosEast, sin * sinNorth + cos * cosNorth * cosEast);
    }
}
