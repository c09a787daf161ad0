/*
 * Draws its pictures from curves and gives them to Sprite.Paint under a name. The module
 * initializer runs once by itself when the module loads, so nobody has to call it. The painters
 * count in a square of 512 and lay their shapes from back to front, so the order of the calls
 * decides what covers what. Where an emoji serves as a part, its sprite is painted into a
 * rectangle of the same canvas.
 */
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>Pictures of things that no emoji shows: an "acorn", a "forest", a "wheat", a bottle of "ketchup", "corn seeds", and what pops out of them: "pop".</summary>
static class Finds
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("acorn", 512, canvas =>
        {
            // The turn comes before the first stroke, so stalk, nut and cap lean together about
            // the middle.
            canvas.RotateDegrees(16, 256, 256);
            Line(canvas, "M 262 96 Q 262 52 292 26", "#7A4A2C", 26);
            Fill(canvas, "M 112 214 H 400 Q 402 372 256 490 Q 110 372 112 214 Z", "#F0B05A", "#C4772E");
            Fill(canvas, "M 156 236 H 204 Q 190 340 240 430 Q 150 350 156 236 Z", "#FFD692A0", "#FFD69200");
            // Reaches down to 250 and so covers the nut's straight upper edge at 214.
            Fill(canvas, "M 70 214 Q 78 84 256 80 Q 434 84 442 214 Q 446 250 410 250 H 102 Q 66 250 70 214 Z", "#A9704A", "#7A4A2C");
            // Its cap has little scales.
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 7 - row; i++)
                    Line(canvas, FormattableString.Invariant($"M {110 + row * 24 + i * 48} {214 - row * 44} q 18 18 36 0"), "#C99468", 9);
        });
        Sprite.Paint("forest", 512, canvas =>
        {
            Fill(canvas, "M 8 440 Q 10 396 90 392 H 422 Q 502 396 504 440 Q 502 492 256 494 Q 10 492 8 440 Z", "#9BDB72", "#5DB05F");
            // Three trees at the back, then four that hide their feet. x and y are the middle
            // before 40 is added downwards: the first tree fills 7 to 257 across and 65 to 315
            // down.
            foreach (var (tree, x, y, size) in new[] { ("🌲", 132f, 150f, 250f), ("🌳", 256, 140, 280), ("🌲", 384, 150, 250), ("🌳", 80, 270, 270), ("🌲", 216, 274, 290), ("🌳", 330, 280, 260), ("🌲", 434, 286, 250) })
                ((Sprite)tree).Paint(canvas, new(x - size / 2, y - size / 2 + 40, x + size / 2, y + size / 2 + 40));
        });
        Sprite.Paint("wheat", 512, canvas =>
        {
            foreach (var (lean, turn) in new[] { (-96f, -20f), (96, 20), (0, 0) })
            {
                // Lean times .3 gives fractions, 227.2 for -96, and the path needs a point there
                // in any culture.
                Line(canvas, FormattableString.Invariant($"M 256 494 Q {256 + lean * .3f} 330 {256 + lean} 236"), "#C99A3C", 15);
                canvas.Save();
                // The tip of the stalk becomes the origin, so the ear turns about it. Turning
                // first would swing the tip about the canvas's corner.
                canvas.Translate(256 + lean, 236);
                canvas.RotateDegrees(turn);
                for (var i = 0; i < 4; i++)
                    foreach (var side in new[] { -1, 1 })
                    {
                        canvas.Save();
                        // Four pairs climb by 44 up to -132, and the single grain on top starts at
                        // -140.
                        canvas.Translate(side * 22, -i * 44);
                        canvas.RotateDegrees(side * 24);
                        Fill(canvas, "M 0 24 Q -25 0 0 -40 Q 25 0 0 24 Z", "#FFDD7A", "#E9A832");
                        canvas.Restore();
                    }
                Fill(canvas, "M 0 -140 Q -22 -164 0 -206 Q 22 -164 0 -140 Z", "#FFDD7A", "#E9A832");
                canvas.Restore();
            }
        });
        Sprite.Paint("ketchup", 512, canvas =>
        {
            Fill(canvas, "M 226 18 H 286 L 300 96 H 212 Z", "#FFFFFF", "#D9E2EE");
            Fill(canvas, "M 190 92 H 322 Q 334 92 334 104 V 138 H 178 V 104 Q 178 92 190 92 Z", "#FFFFFF", "#C9D5E4");
            Fill(canvas, "M 186 138 H 326 Q 372 180 376 250 L 372 456 Q 370 494 332 494 H 180 Q 142 494 140 456 L 136 250 Q 140 180 186 138 Z", "#F2574B", "#C22A33");
            Line(canvas, "M 172 236 Q 176 196 204 170", "#FF9A8C", 16);
            Fill(canvas, "M 138 270 H 374 L 372 424 H 140 Z", "#FFF6E0", "#FFE9C2");
            ((Sprite)"🍅").Paint(canvas, new(186, 276, 326, 416));
        });
        Sprite.Paint("corn seeds", 512, canvas =>
        {
            foreach (var (x, y, turn) in new[] { (256f, 236f, 10f), (180, 296, -24), (330, 300, 30), (256, 322, 0), (110, 372, 40), (190, 388, -12),
                (276, 402, 22), (356, 386, -30), (424, 380, 14), (66, 440, -20), (146, 452, 16), (232, 464, -8), (316, 462, 28), (396, 452, -18), (466, 444, 24) })
            {
                canvas.Save();
                canvas.Translate(x, y);
                canvas.RotateDegrees(turn);
                Fill(canvas, "M 0 44 Q -14 42 -34 2 Q -44 -36 0 -40 Q 44 -36 34 2 Q 14 42 0 44 Z", "#FFDB4D", "#F2A21E");
                Line(canvas, "M 0 36 V 24", "#FFF3C4", 18);
                canvas.Restore();
            }
        });
        Sprite.Paint("pop", 512, canvas =>
        {
            // A stroke of .1 has no body but its width: this needs Line to round its ends, or only
            // slivers would show. The white puff comes last, over the middle.
            foreach (var (x, y, size, color) in new[] { (256f, 386f, 170f, "#F2C45A"), (140, 262, 210, "#FFF1CF"),
                (372, 262, 210, "#FFE9B8"), (256, 160, 220, "#FFFDF5"), (180, 352, 170, "#FFF6E0"), (338, 356, 170, "#FFF1CF"), (256, 270, 210, "#FFFFFF") })
                Line(canvas, FormattableString.Invariant($"M {x} {y} l .1 0"), color, size);
            Line(canvas, "M 196 250 Q 216 286 256 280 M 300 210 Q 330 226 320 262 M 214 350 Q 250 366 282 344", "#F0C878", 13);
        });
    }
}
