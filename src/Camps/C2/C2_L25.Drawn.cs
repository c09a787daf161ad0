/*
 * Paints the toy shapes, the body of the car and the beach scales once, when the module loads, and
 * registers them by name. Toy and BeachScales then show these pictures through Pic, so the names
 * on both sides must match. The shapes and their colors come from the table that Fox's car is
 * built from.
 */
using static Kestova.Camps.ThickShapes;

namespace Kestova.Camps;

// As thick as toys: the shapes of which Fox builds his car, and the scales at the beach.
public sealed partial class C2_L25
{
    [ModuleInitializer]
    internal static void PaintTheToys()
    {
        // The star is no piece of the car, so it isn't in the table and is added here.
        foreach (var (name, color) in shapes.Select(s => (s.Name, s.Color)).Append(("star", "#FFD23F"))) Sprite.Paint($"toy {name}", 512, canvas =>
        {
            canvas.Scale(4.8f);
            Solid(canvas, FormOf(name).Path, color, 6);
        });
        Sprite.Paint("toy car", 1024, canvas =>
        {
            // The path runs from 10 to 235, so 380 more brings it to the middle of the 1024
            // canvas.
            canvas.Translate(0, 380);
            Solid(canvas, "M 110 10 H 880 Q 985 10 985 110 V 150 Q 985 235 900 235 H 95 Q 10 235 10 150 V 110 Q 10 10 110 10 Z", "#FF8F3D", 30);
        });
        Sprite.Paint("beach scales", 680, canvas =>
        {
            Solid(canvas, "M 150 290 H 500 L 570 570 Q 574 600 545 600 H 105 Q 76 600 80 570 Z", "#3D9BFF", 30);
            Solid(canvas, "M 280 190 H 370 V 300 H 280 Z", "#8C9BB8", 16);
            Solid(canvas, "M 15 130 H 645 Q 600 236 480 236 H 180 Q 60 236 15 130 Z", "#FF7A4A", 12);
            using var pan = new SKPathBuilder();
            // The oval is centred at 131, where the bowl has its upper edge at 130, and comes last
            // to cover that edge.
            pan.AddOval(SKRect.Create(14, 88, 632, 86));
            using var inside = pan.Detach();
            Clay.Fill(canvas, inside, "#FFC3A0", "#FFA478", isWood: false);
        });
    }

    static Node Toy(string name, float x, float y, float size) => Pic($"toy {name}", x, y, size * 1.06f).Floating();

    /// <summary>Whoever is weighed stands 190 above their middle.</summary>
    static Node BeachScales(string reading, float x, float y) => Group("scales", x, y, 680, 680,
        Pic("beach scales", 0, 0, 680),
        Box(-15, -105, 330, 150, 30, "#2A3B5C", "#1D2A45"),
        Named("reading", Text(reading, 104, -15, -101, 320, 150, "#8DF0B0", weight: 800)));
}
