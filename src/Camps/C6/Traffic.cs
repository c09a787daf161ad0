using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>How people get through the town: "on foot", "traffic jam", "post van"; and Turtle, who has time.</summary>
static class Traffic
{
    public const string Turtle = "🐢", Underground = "🚇", OnFoot = "on foot", Tram = "🚋", Ferry = "ferry", Jam = "traffic jam";
    public const string Taxi = "🚕", Bus = "🚌", PostVan = "post van", Shoes = "👟";

    /// <summary>A car that stands on the road.</summary>
    public static Node Car(Sprite picture, float x, float size = 420, float y = -440) => Pic(picture, x, y + size * .36f, size).Floating();

    /// <summary>The same, and who looks out of its window.</summary>
    public static Node Rides(Sprite car, float x, float size, params IReadOnlyList<Sprite> heads)
    {
        // Nobody sits behind the post between two windows.
        var (window, step) = car.Name switch { Tram => (.385f, .2f), Bus => (.43f, .2f), _ => (.47f, .22f) };
        return AsOne([Car(car, x, size), .. heads.Select((head, i) => Pic(head, x + (i - .5f) * size * step, -440 + size * window, size * .19f).Floating())]);
    }

    /// <summary>The street, and what is under it.</summary>
    /// <param name="up">So much higher is the tunnel.</param>
    public static Node UnderTheStreet(float up, IEnumerable<IPiece?> above, params IEnumerable<IPiece?> below) => View(new(Place.Street), 1.3f, 0, 470 + up,
    [
        .. above,
        Flat("earth", 0, -230, 1960, 680 + up * 2, "#B98458", 0), Flat("pavement", 0, 105 + up, 1960, 34, "#DCE3EC", 0),
        Pill("tunnel", 0, -170 + up, 1860, 430, "#5A6A96"), Flat("platform", 0, -290 + up, 1800, 70, "#C9D3E6", 20), Flat("rails", 0, -345 + up, 1760, 20, "#8D97AB", 8),
        .. SideBySide(5, 360).SelectMany(x => new[] { Pill("light", x, -30 + up, 260, 130, "#FFE9A840"), Pill("lamp", x, 18 + up, 150, 26, "#FFF3C4") }),
        Pic("stairs", 770, -150 + up, 330).Floating(),
        .. below,
    ]);

    /// <summary>On the open sea: there are waves behind the ship and before it, and an island lies ahead.</summary>
    /// <param name="line">So high is the water at the hull.</param>
    public static Node AtSea(float line, params IEnumerable<IPiece?> ship)
    {
        static Node Waves(float top, float x, Color color) =>
            Scenic.Cut($"M -1100 0 {string.Join(' ', Enumerable.Repeat("q 50 -36 100 0 t 100 0", 11))} V 1200 H -1100 Z", 8, color, color.Darker(.15f)).At(x, top);
        return AsOne([Pic("🏝️", 740, line + 200, 330).Floating(), Waves(line + 80, 0, "#5CC4F0"), .. ship, Waves(line, -60, "#3FA9DF"), Waves(line - 90, 40, "#2F93CC")]);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(OnFoot, 512, canvas =>
        {
            // A stick over the shoulder, and all she needs is in the bundle.
            Drawn.Line(canvas, "M 96 330 L 420 110", "#8A5A3C", 18);
            ((Sprite)Turtle).Paint(canvas, SKRect.Create(0, 36, 500, 500));
            Drawn.Fill(canvas, "M 330 110 Q 330 30 416 34 Q 510 40 504 126 Q 496 200 416 196 Q 336 190 330 110 Z", "#FF6F6F", "#E0404F");
            foreach (var (x, y) in new[] { (374f, 86f), (440, 76), (404, 140), (462, 134) })
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 13} {y} A 13 13 0 0 1 {x + 13} {y} A 13 13 0 0 1 {x - 13} {y} Z"),
                    "#FFFFFF", "#FFFFFF");
        });
        Sprite.Paint(Jam, 512, canvas =>
        {
            using var light = new SKPaint { IsAntialias = true, Color = new(0xFF, 0x3B, 0x3B) };
            // Two lanes, bumper to bumper, and all their red lights.
            const float size = 190;
            foreach (var (i, car) in new[] { "🚙", "🚗", Taxi, Bus, Taxi, "🚗" }.Index())
            {
                var (x, y) = (i % 3 * 161f, 110f + i / 3 * 150);
                ((Sprite)car).Paint(canvas, SKRect.Create(x, y, size, size));
                canvas.DrawCircle(x + size * .93f, y + size * .6f, 14, light);
            }
        });
        Sprite.Paint(PostVan, 512, canvas =>
        {
            ((Sprite)"🚐").Paint(canvas, SKRect.Create(0, 0, 512, 512));
            ((Sprite)"✉️").Paint(canvas, SKRect.Create(280, 150, 150, 150));
        });
    }
}
