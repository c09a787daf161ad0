using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>A bike that comes apart: "bike frame", "bike wheel", "broken wheel", "bike seat" and whatever else belongs to it.</summary>
static class Bike
{
    /// <summary>Where the parts sit, counted from its middle; a bike is 1 wide.</summary>
    public static readonly IReadOnlyDictionary<string, (Sprite Picture, float X, float Y, float Size)> Parts = new Dictionary<string, (Sprite, float, float, float)>
    {
        ["back wheel"] = ("bike wheel", -.266f, -.203f, .39f),
        ["wheel"] = ("bike wheel", .266f, -.203f, .39f),
        ["seat"] = ("bike seat", -.125f, .19f, .21f),
        ["bell"] = ("🔔", .17f, .27f, .13f),
        ["basket"] = ("🧺", .34f, .16f, .25f),
    };

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("bike frame", 512, canvas =>
        {
            Line(canvas, "M 120 360 L 226 360 L 186 176 M 120 360 L 196 218 L 348 212 L 226 360 M 336 160 L 392 360", "#2F7FD6", 22);
            Line(canvas, "M 120 360 L 226 360 L 186 176 M 120 360 L 196 218 L 348 212 L 226 360 M 336 160 L 392 360", "#58A8FF", 11);
            Line(canvas, "M 338 162 Q 330 134 374 130 L 396 142", "#3A4160", 15);
            Line(canvas, "M 226 360 L 250 404 M 234 406 H 270", "#3A4160", 13);
            Fill(canvas, "M 200 360 A 26 26 0 0 1 252 360 A 26 26 0 0 1 200 360 Z", "#C9D3E6", "#8CA0C4");
        });
        Sprite.Paint("bike wheel", 512, canvas => Wheel(canvas, "M 256 256 m -212 0 a 212 212 0 1 0 424 0 a 212 212 0 1 0 -424 0", 12));
        // Bent, and half of its spokes are gone.
        Sprite.Paint("broken wheel", 512, canvas =>
        {
            Wheel(canvas, "M 62 190 Q 132 54 280 52 Q 400 56 450 168 L 372 246 L 466 312 Q 430 452 270 462 Q 102 458 54 318 L 128 262 Z", 5);
            Line(canvas, "M 256 256 L 300 340 L 276 372 M 256 256 L 160 330 L 178 356", "#8CA0C4", 10);
        });
        Sprite.Paint("bike seat", 512, canvas =>
        {
            Line(canvas, "M 236 250 V 430", "#A9B4C4", 40);
            Fill(canvas, "M 40 170 Q 60 90 180 112 Q 300 150 430 146 Q 500 150 486 196 Q 468 232 380 226 Q 300 226 250 286 Q 150 330 78 276 Q 36 234 40 170 Z", "#A9683F", "#7A4A2C");
        });
    }

    static void Wheel(SKCanvas canvas, string tyre, int spokes)
    {
        for (var i = 0; i < spokes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + .2f);
            Line(canvas, FormattableString.Invariant($"M 256 256 L {256 + cos * 190} {256 + sin * 190}"), "#A9B4C4", 8);
        }
        Line(canvas, tyre, "#2E3445", 42);
        Line(canvas, tyre, "#A9B4C4", 9);
        Fill(canvas, "M 226 256 A 30 30 0 0 1 286 256 A 30 30 0 0 1 226 256 Z", "#F2826F", "#E0685A");
    }

    /// <summary>The bike with these parts, or with all of them.</summary>
    public static Node Built(float x, float y, float size, params string[] parts) => Group("bike", x, y, size, size,
        [Pic("bike frame", 0, 0, size), .. Parts.Where(p => parts.Length == 0 || parts.Contains(p.Key)).Select(p => PartOf(p.Key, size))]);

    public static Node PartOf(string name, float size) => Named(name, Pic(Parts[name].Picture, Parts[name].X * size, Parts[name].Y * size, Parts[name].Size * size));

    /// <summary>Somebody who sits on it.</summary>
    public static Node Ridden(string who, float x, float y, float size, params string[] parts)
    {
        var bike = Built(0, 0, size, parts);
        var rider = Friend(who, -.1f * size, Pose.Sit, size / 760, -.12f * size);
        rider.Get<Actor>()!.IsCarried = true;
        return Group("ride", x, y, size, size, rider, bike);
    }
}
