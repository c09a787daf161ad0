using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>How people get through the town: "on foot", "traffic jam", "post van"; and Turtle, who has time.</summary>
static class Traffic
{
    public const string Turtle = "🐢", Underground = "underground", OnFoot = "on foot", Tram = "🚊", Ferry = "ferry", Jam = "traffic jam";
    public const string Taxi = "🚕", Bus = "🚌", PostVan = "post van", Shoes = "👟";

    /// <summary>She looks to the left, as all cars do.</summary>
    public static Node TurtleAt(float x, float size = 400, float y = Ground) => Pic(Turtle, x, y + size * .38f, size);

    /// <summary>A car that stands on the road.</summary>
    public static Node Car(Sprite picture, float x, float size = 420, float y = Ground) => Pic(picture, x, y + size * .34f, size);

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
            foreach (var (car, x, y) in new[] { ("🚗", 250f, 10f), ("🚙", 10, 40), (Taxi, 240, 180), (Bus, -6, 210), ("🚗", 236, 330) })
                ((Sprite)car).Paint(canvas, SKRect.Create(x, y, 262, 262));
            foreach (var (x, y) in new[] { (500f, 165f), (262, 195), (492, 335), (250, 372), (486, 486) })
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 20} {y} A 20 20 0 0 1 {x + 20} {y} A 20 20 0 0 1 {x - 20} {y} Z"),
                    "#FF3B3B", "#E0202E");
        });
        Sprite.Paint("rails", 512, canvas =>
        {
            foreach (var y in new[] { 70, 150, 240, 340, 450 }) Drawn.Line(canvas,
                FormattableString.Invariant($"M {170 - y * .3f} {y} H {342 + y * .3f}"),
                "#A9704A", 34);
            Drawn.Line(canvas, "M 196 30 L 90 490 M 316 30 L 422 490", "#7D8BA5", 22);
        });
        Sprite.Paint(PostVan, 512, canvas =>
        {
            ((Sprite)"🚐").Paint(canvas, SKRect.Create(0, 0, 512, 512));
            ((Sprite)"✉️").Paint(canvas, SKRect.Create(280, 150, 150, 150));
        });
    }
}
