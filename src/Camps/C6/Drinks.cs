/*
 * Teaches Sprite to draw drinks and tableware by name, and gives scenes the names to ask for.
 * Paint runs by itself when the module loads and hands Sprite.Paint a name, a side length and a
 * function that makes the picture. Names of glasses and jugs carry details after slashes, which
 * reach the painter as a list, so one painter serves many drinks. Glass builds such a name and the
 * painter takes it apart, so both must keep the same order. Shapes are painted from back to front,
 * so moving a line changes what covers what.
 */
using System.Globalization;

namespace Kestova.Camps;

/// <summary>
/// What café and restaurant serve, and on what: a glass with so much of any drink, "glass/#FF8A3D/60", a jug of juice, "jug/🍎/#B7D84B",
/// a mug of cocoa, a jelly, the menu, sunshades, straws, plates, and a lid under which anything may be.
/// </summary>
static class Drinks
{
    public const string Coffee = "cup of coffee", Soda = "lemonade", Milk = Groceries.Milk, Juice = "🧃", Tea = "🍵", Water = "glass/#8FD3FF/80", Cocoa = "mug of cocoa", Menu = "menu with drinks";

    /// <summary>
    /// The painter reads the colour before it looks at the level, so even an empty glass needs a
    /// valid one.
    /// </summary>
    public const string Empty = "glass/#FFFFFF/0";

    /// <summary>
    /// The level is a whole percentage: orange at 60 gives "glass/#FF8A3D/60".
    /// </summary>
    public static string Glass(string color, int full = 80) => $"glass/{color}/{full}";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("glass", 512, (canvas, about) =>
        {
            Color drink = about[0];
            // The f keeps the fraction: 60 becomes .6, where whole numbers would divide to 0.
            var full = int.Parse(about[1], CultureInfo.InvariantCulture) / 100f;
            // Narrower at its foot.
            static float Side(float y) => (470 - y) * .1f;
            // Traces the glass between two heights. At 44 Side gives 42.6, so the walls stand at
            // 123.4 and 388.6; at 470 it gives 0. Invariant writes a decimal point in any culture,
            // as a comma would break the path.
            static string Inside(float top, float bottom) => FormattableString.Invariant($"M {166 - Side(top)} {top} L {346 + Side(top)} {top} L {346 + Side(bottom)} {bottom} Q 256 {bottom + 16} {166 - Side(bottom)} {bottom} Z");
            Drawn.Fill(canvas, Inside(44, 476), "#EAF6FFC8", "#CFE6F8DC");
            // At 0 the surface would lie at 448 and still leave a thin puddle above the foot.
            if (full > 0)
            {
                // y grows downwards: 80 percent puts the surface at 144, and 100 percent at 68,
                // still 24 under the rim.
                var top = 448 - 380 * full;
                Drawn.Fill(canvas, Inside(top, 450), drink.Lighter(.12f), drink.Darker(.1f));
                Drawn.Line(canvas, FormattableString.Invariant($"M {172 - Side(top)} {top} H {340 + Side(top)}"), drink.Lighter(.45f), 12);
            }
            // Repeats the slope of Side in fixed numbers, so the two must change together. Coming
            // after the drink, it covers the drink's edges.
            Drawn.Line(canvas, "M 124 44 L 166 470 Q 256 492 346 470 L 388 44", "#9DC3E0", 14);
            Drawn.Line(canvas, "M 172 96 L 192 330", "#FFFFFFD0", 18);
        });
        Sprite.Paint("jug", 512, (canvas, about) =>
        {
            // In a jug's name the picture comes first and the colour second; a glass has its
            // colour first.
            Color juice = about[1];
            Drawn.Line(canvas, "M 370 170 Q 480 190 452 300 Q 430 370 366 370", "#9DC3E0", 30);
            Drawn.Fill(canvas, "M 150 60 H 362 L 392 440 Q 390 486 340 490 H 172 Q 122 486 120 440 Z", "#EAF6FF", "#CFE6F8");
            Drawn.Fill(canvas, "M 142 150 H 370 L 388 438 Q 386 478 340 480 H 172 Q 126 478 124 438 Z", juice.Lighter(.1f), juice.Darker(.1f));
            Drawn.Line(canvas, "M 120 50 L 150 60 H 362 L 392 440 Q 390 486 340 490 H 172 Q 122 486 120 440 L 150 60", "#9DC3E0", 14);
            // The label's middle is (256, 310), the same as that of the square for the picture
            // painted next.
            Drawn.Fill(canvas, "M 152 310 A 104 104 0 0 1 360 310 A 104 104 0 0 1 152 310 Z", "#FFFFFF", "#F3F7FC");
            ((Sprite)about[0]).Paint(canvas, SKRect.Create(176, 230, 160, 160));
        });
        Sprite.Paint("sunshade", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 60 V 500", "#C08552", 14);
            Drawn.Fill(canvas,
                "M 20 190 Q 70 40 256 30 Q 442 40 492 190 Q 452 216 414 190 Q 374 216 334 190 Q 296 216 256 190 Q 216 216 178 190 Q 138 216 98 190 Q 60 216 20 190 Z",
                "#FF6F6F", "#E0404F");
            // The lower curves repeat the red hem from 98 to 178 and from 334 to 414, so a change
            // to one needs the other.
            Drawn.Fill(canvas,
                "M 98 190 Q 130 60 256 30 Q 190 80 178 190 Q 138 216 98 190 Z M 414 190 Q 382 60 256 30 Q 322 80 334 190 Q 374 216 414 190 Z",
                "#FFFFFF", "#EDE6EE");
        });
        Sprite.Paint("silver lid", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 226 96 A 30 30 0 0 1 286 96 A 30 30 0 0 1 226 96 Z", "#FFD76A", "#E0A030");
            Drawn.Fill(canvas, "M 46 400 Q 50 126 256 120 Q 462 126 466 400 Z", "#F4F8FD", "#A9BBD2");
            Drawn.Line(canvas, "M 120 330 Q 134 220 214 178", "#FFFFFF", 26);
            // Begins at 396, four above the dome's lower edge, so that no gap shows between them.
            Drawn.Fill(canvas, "M 20 396 H 492 Q 500 440 460 442 H 52 Q 12 440 20 396 Z", "#DCE6F2", "#8FA3BC");
        });
        Sprite.Paint("plates", 512, canvas =>
        {
            for (var i = 0; i < 7; i++)
            {
                // Without Save and Restore the shifts would add up from plate to plate.
                canvas.Save();
                // Each plate is 48 high and lies 50 above the last, every second one 10 further
                // right. The seventh is raised by 300.
                canvas.Translate(i % 2 * 10, i * -50);
                Drawn.Fill(canvas, "M 36 420 H 466 Q 440 466 360 468 H 142 Q 62 466 36 420 Z", "#FFFFFF", i % 2 == 0 ? "#BFD6EC" : "#A9D0F5");
                canvas.Restore();
            }
        });
        Sprite.Paint("straw", 512, canvas => Drawn.Line(canvas, "M 190 490 L 250 110 L 350 40", "#F2647A", 40));
        Sprite.Paint(Coffee, 512, canvas =>
        {
            Drawn.Line(canvas, "M 186 130 Q 160 96 190 66 T 186 10 M 256 130 Q 230 96 260 66 T 256 10 M 326 130 Q 300 96 330 66 T 326 10", "#FFFFFFC8", 16);
            Drawn.Fill(canvas, "M 40 440 Q 256 410 472 440 Q 440 494 256 494 Q 72 494 40 440 Z", "#FFFFFF", "#C9D6E6");
            Drawn.Line(canvas, "M 384 226 Q 482 214 470 296 Q 454 362 362 356", "#E8A23C", 36);
            Drawn.Fill(canvas, "M 94 190 H 410 Q 410 450 300 456 H 204 Q 94 450 94 190 Z", "#FFC766", "#EE9A2E");
            Drawn.Fill(canvas, "M 94 192 A 158 40 0 0 1 410 192 A 158 40 0 0 1 94 192 Z", "#FFE3AE", "#FFD58A");
            Drawn.Fill(canvas, "M 118 194 A 134 28 0 0 1 386 194 A 134 28 0 0 1 118 194 Z", "#6B3D25", "#4F2A18");
            Drawn.Line(canvas, "M 136 250 Q 140 350 180 404", "#FFEBC4", 16);
        });
        Sprite.Paint(Cocoa, 512, canvas =>
        {
            Drawn.Line(canvas, "M 370 250 Q 480 250 462 340 Q 440 410 360 400", "#E0404F", 36);
            Drawn.Fill(canvas, "M 90 190 H 390 L 372 440 Q 366 486 320 488 H 160 Q 114 486 108 440 Z", "#F2647A", "#D43F58");
            Drawn.Fill(canvas, "M 84 196 A 156 46 0 0 1 396 196 A 156 46 0 0 1 84 196 Z", "#8A5233", "#6B3D25");
            Drawn.Fill(canvas, "M 110 190 Q 96 130 160 130 Q 170 60 244 78 Q 320 50 330 126 Q 392 136 372 192 Q 330 226 240 222 Q 150 226 110 190 Z",
                "#FFFFFF", "#F1E4D8");
            Drawn.Line(canvas, "M 190 140 Q 216 110 250 134 M 270 170 Q 300 140 330 166", "#E2CDBB", 10);
        });
        // Built from nodes, which are placed from the middle with y growing upwards. The five rows
        // stand at 164, 82, 0, -82 and -164; a sixth, at -246, would leave the sheet, which ends
        // at -214.
        Sprite.Paint(Menu, 512, () => Group("", 0, 0, 512, 512,
        [
            Box(0, 0, 400, 476, 28, "#8A5A3C", "#6B4330"), Box(0, 0, 352, 428, 14, "#FFFBF0", "#FFF0D2"),
            .. new (string Name, Sprite Picture)[] { ("tea", Tea), ("coffee", Coffee), ("lemonade", Soda), ("milk", Milk), ("juice", Juice) }.SelectMany((drink, i) =>
                new[] { Pic(drink.Picture, -122, 164 - i * 82, 80), Text(drink.Name, 45, 40, 164 - i * 82, 240, weight: 800) }),
        ]));
    }
}
