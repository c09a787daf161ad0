/*
 * Paints pictures for the table and the food from simple shapes and other pictures, and gives each
 * a name by which scenes can ask for it, as V3 does with "dinner table". Paint runs by itself when
 * the module is loaded, so the names are there before a scene is built. Some pictures are groups
 * of nodes, measured from the middle with y upwards; others are drawn straight on a canvas,
 * measured from the upper left corner with y downwards.
 */
namespace Kestova.Camps;

/// <summary>A "dinner table" with its cloth, a "pile of plates", a "napkin with a cherry", and what is left of a pie.</summary>
static class TablePictures
{
    [ModuleInitializer]
    internal static void Paint()
    {
        // What is left of a picture: these parts of it, from its upper left corner on.
        static void Left(string name, Sprite whole, params (float Left, float Top, float Right, float Bottom)[] parts) => Sprite.Paint(name, 512, canvas =>
        {
            foreach (var (left, top, right, bottom) in parts)
            {
                // Clips can only get narrower. Without Save and Restore the second part would be
                // cut by the first as well, and of two parts side by side nothing would be left.
                canvas.Save();
                canvas.ClipRect(new(left, top, right, bottom));
                // The whole picture is painted each time, in the same place, so the parts fit
                // together without a seam to work out.
                whole.Paint(canvas, new(6, 6, 506, 506));
                canvas.Restore();
            }
        });
        // Seen from above at a slant, and a piece is gone.
        Sprite.Paint("🥧", 768, () => Group("", 0, 0, 500, 500,
            Oval(0, -85, 490, 250, "#FFFFFF", "#A9C9EE"),
            Oval(0, -40, 440, 220, "#F9CE86", "#D28A38"),
            AsOne(Enumerable.Range(0, 18).Select(i => MathF.SinCos(i * MathF.Tau / 18)).Select(at => Oval(at.Cos * 205, -35 + at.Sin * 98, 84, 56, "#FFDB9C", "#E3A04E"))),
            Oval(0, -28, 350, 150, "#C8372F", "#9E2420"),
            AsOne(new[] { -110, -37, 37, 110 }.Select(x => Box(x, -28, 26, 140 - Math.Abs(x) * .5f, 12, "#FFDB9C", "#E3A04E"))),
            AsOne(new[] { -45, 0, 45 }.Select(y => Box(0, -28 + y, 330 - Math.Abs(y) * 1.6f, 20, 10, "#FFE3B0", "#E8AC5C")))));
        Sprite.Paint("napkin", 512, () => Group("", 0, 0, 500, 500,
            Cut("M -230 170 L 230 170 L 0 -190 Z", 26, "#FFC4D6", "#F590B2"),
            Cut("M -120 170 L 230 170 L 60 -90 Z", 20, "#FFD9E5", "#FAA9C4"),
            Stroke("M -170 140 L 190 140", 8, "#FFFFFF")));
        // Each round has its own name and picture, so the painter still finds the right ones if
        // it's called after the loop.
        foreach (var (name, picture) in new (string, Sprite)[] { ("fork", C3_L22.Fork), ("chopsticks", "🥢") })
            Sprite.Paint($"{name} on the cloth", 512, () => Group("", 0, 0, 500, 500, Pic(picture, 0, 0, 500).Turned(name == "fork" ? -64 : -28)));
        // What is eaten hangs on the fork, or between the chopsticks.
        foreach (var (name, food, with) in new (string, Sprite, Sprite)[] { ("cake", "🍰", C3_L22.Fork), ("pie", C3_L22.Pie, C3_L22.Fork),
            ("ham", C3_L22.Ham, C3_L22.Fork), ("noodles", "🍜", "🥢"), ("rice", "🍚", "🥢"), ("dumplings", "🥟", "🥢"), ("sushi", "🍣", "🥢") })
        {
            Sprite.Paint($"{name} on a plate", 512, () => Group("", 0, 0, 500, 500, Pic(C3_L22.Plate, 0, -60, 500), Pic(food, 0, 30, 380)));
            // The food comes last and so covers the end of what holds it. The name of the sprite
            // decides the turn, so anything but "fork" is turned half round.
            Sprite.Paint($"{name} on its way", 512, () => Group("", 0, 0, 500, 500, Pic(with, -60, -70, 380).Turned(with.Name == "fork" ? -20 : 180), Pic(food, 70, 100, 230)));
        }
        // Paths given to Cut count y downwards, but Oval counts it upwards. The top of the lid is
        // at -135 in its path, which is 135 for Oval, so the knob at 150 sits right on it.
        Sprite.Paint("lid on a plate", 512, () => Group("", 0, 0, 500, 500,
            Pic(C3_L22.Plate, 0, -60, 500),
            Cut("M -185 60 C -185 -200 185 -200 185 60 Z", 20, "#F7FAFF", "#A9B8CC"),
            Oval(0, 150, 56, 56, "#FFD76A", "#E8A93A")));
        // The left half and the lower part of the right half stay, so the piece at the upper right
        // is missing.
        Left("most of the pie", C3_L22.Pie, (0, 0, 256, 512), (256, 250, 512, 512));
        Left("half the pie", C3_L22.Pie, (0, 0, 256, 512));
        Sprite.Paint("napkin with a cherry", 512, () => Group("", 0, 0, 500, 500,
            Cut("M -245 -185 L 245 -185 L 0 215 Z", 30, "#FFFFFF", "#F3EAF2"),
            Cut("M -212 -165 L 212 -165 L 0 188 Z", 22, "#FFC4D6", "#F9A6C1"),
            Oval(-95, 95, 130, 95, "#FFC93C", "#F5A623"),
            Oval(10, -30, 120, 100, "#E5394D", "#C22238"),
            Pic("🍒", 75, 90, 200)));
        // Its top is seen, and its cloth hangs down in front.
        Sprite.Paint("dinner table", 1280, canvas =>
        {
            // All numbers below are for a canvas of 1024, and 1024 * 1.25 fills the 1280. It has
            // to come before the first shape.
            canvas.Scale(1.25f);
            // The legs start at 500, behind the cloth that is painted next and hangs down to about
            // 600, so their upper ends don't show.
            foreach (var x in new[] { 84, 890 }) Drawn.Fill(canvas, $"M {x} 500 H {x + 50} L {x + 42} 900 H {x + 8} Z", "#C98E5C", "#9C6539");
            Drawn.Fill(canvas, "M 34 440 H 990 L 1006 590 Q 960 626 910 592 Q 860 626 810 592 Q 760 626 710 592 Q 660 626 610 592 Q 560 626 512 592 Q 462 626 412 592 Q 362 626 312 592 Q 262 626 212 592 Q 162 626 112 592 Q 62 626 18 590 Z", "#FFC46B", "#F0964A");
            Drawn.Line(canvas, "M 28 560 H 996", "#FFF1CF", 16);
            using var top = SKPath.ParseSvgPathData("M 176 340 H 848 Q 862 340 872 350 L 984 434 Q 996 452 976 452 H 48 Q 28 452 40 434 L 152 350 Q 162 340 176 340 Z");
            Clay.Fill(canvas, top, "#FFF1CF", "#FFD98F");
            // From here on everything is cut to the table top, so legs and cloth must be finished
            // before, and the stripes may reach past the edge.
            canvas.ClipPath(top, antialias: true);
            using var stripe = new SKPaint { IsAntialias = true, Color = ((Color)"#FF8FA3").Fade(.6f) };
            // Six stripes, for i = 1, 3, 5, 7, 9 and 11. They are 60 * i apart at the back and
            // 78.5 * i in front, and widen from 22 to 28, so they spread towards the viewer: the
            // first goes from 212 to 144.5 along its run, the last from 812 to 929.5.
            for (var i = 1; i < 12; i += 2)
            {
                // Invariant keeps the point in 144.5; in a language with decimal commas the path
                // would be read wrongly.
                using var across = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {152 + i * 60} 330 h 22 L {66 + i * 78.5f} 460 h -28 Z"));
                canvas.DrawPath(across, stripe);
            }
            canvas.DrawRect(SKRect.Create(0, 388, 1024, 16), stripe);
        });
        Sprite.Paint("pile of plates", 1024, canvas =>
        {
            // It goes from the lowest plate, at y = 960, up to 960 - 13 * 64 = 128, so each plate
            // lies over the one below. The sine moves them by up to 26 to either side.
            for (var i = 0; i < 14; i++)
            {
                var (x, y) = (512 + MathF.Sin(i * 1.1f) * 26, 960 - i * 64);
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 230} {y - 30} Q {x - 200} {y + 34} {x - 90} {y + 36} H {x + 90} Q {x + 200} {y + 34} {x + 230} {y - 30} Z"),
                    i % 2 == 0 ? "#FFFFFF" : "#BFDFFF", i % 2 == 0 ? "#CFDFF2" : "#7FB6EE");
                // Two half arcs make the full oval of the rim. It is painted after the body and
                // covers its upper edge.
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 232} {y - 30} A 232 24 0 0 1 {x + 232} {y - 30} A 232 24 0 0 1 {x - 232} {y - 30} Z"), "#FFFFFF", "#E6EFFA");
            }
        });
    }
}
