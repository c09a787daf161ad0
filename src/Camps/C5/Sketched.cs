/*
 * Gives Sprite.Paint a name and a painter for things to wear, to hold and to look at, all from one
 * module initializer that runs by itself when the module loads. Small helpers draw what several
 * pictures share: Lapels, Tie, Bead and PlayingCard work on a canvas that the caller may already
 * have moved or scaled, while Chalk registers a whole picture. Later shapes cover earlier ones.
 * The worn things are placed to fit one another on the same square of 512, so a number changed in
 * one may need a change in its neighbour.
 */
using static Kestova.Lessons.Coats;

namespace Kestova.Camps;

/// <summary>
/// Pictures of things that no emoji shows: "sandcastle", "sun cream", "moustache", "suit", "wedding", "uncle in the mirror",
/// "mouse in a pocket", "gloves brown", "tie brown", "top hat red", "socks pink", "playing card", "playing cards".
/// On the blackboard: "chalk head", "chalk glasses", "chalk beard".
/// What friends wear over their shirts: "lapels", "lapels and tie", "pearls", and in any colour "worn tie red", "worn bow tie blue", "worn scarf pink".
/// </summary>
static class Sketched
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("sandcastle", 512, canvas =>
        {
            // The poles come first, so that the towers hide their feet: the middle one starts at
            // 150, below the tower's top at 138.
            Drawn.Line(canvas, "M 256 150 V 20 M 92 236 V 130 M 420 236 V 130", "#B97B4B", 10);
            Drawn.Fill(canvas, "M 260 16 L 344 46 L 260 76 Z", "#FF6F6F", "#E5484D");
            Drawn.Fill(canvas, "M 96 128 L 156 150 L 96 172 Z", "#58BFFF", "#2F8BE0");
            Drawn.Fill(canvas, "M 424 128 L 484 150 L 424 172 Z", "#FFC93C", "#F2A93B");
            Tower(256, 138, 150, 330);
            Tower(92, 222, 132, 250);
            Tower(420, 222, 132, 250);
            Drawn.Fill(canvas, "M 100 316 H 412 V 470 H 100 Z", "#FFD98A", "#E3AE55");
            // Five of them, from 118 to 358, each 34 wide with gaps of 26. These are whole
            // numbers, so no culture can put a comma into the path.
            for (var x = 118; x < 400; x += 60) Drawn.Fill(canvas, $"M {x} 322 V 290 H {x + 34} V 322 Z", "#FFE29A", "#F6CC78");
            Drawn.Fill(canvas, "M 210 470 V 400 A 46 46 0 0 1 302 400 V 470 Z", "#A9704A", "#7A4E2E");
            // The windows repeat the middles of the three towers, 256, 92 and 420, and have to
            // move with them.
            foreach (var (x, y) in new[] { (256f, 226f), (92, 296), (420, 296) }) Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 15} {y + 30} V {y} A 15 15 0 0 1 {x + 15} {y} V {y + 30} Z"), "#A9704A", "#7A4E2E");
            // The heap of sand comes after walls and towers and hides where they end, at 468 to
            // 472.
            Drawn.Fill(canvas, "M 2 474 Q 40 438 130 452 Q 256 430 384 452 Q 472 438 510 474 Q 480 500 256 500 Q 32 500 2 474 Z", "#FFE29A", "#D9A04A");
            ((Sprite)"🐚").Paint(canvas, new(130, 344, 190, 404));
            ((Sprite)"⭐").Paint(canvas, new(326, 346, 384, 404));

            void Tower(float x, float top, float wide, float high)
            {
                // x is the middle, and the top is 8 narrower on either side: the large tower is
                // 134 wide above and 150 below.
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - wide / 2 + 8} {top} H {x + wide / 2 - 8} L {x + wide / 2} {top + high} H {x - wide / 2} Z"), "#FFE29A", "#E3AE55");
                // The battlements reach 8 into the tower, so no gap shows. For a width of 132 they
                // stand 47.52 apart, which is why the culture must not matter here.
                for (var i = -1; i <= 1; i++) Drawn.Fill(canvas, FormattableString.Invariant($"M {x + i * wide * .36f - 17} {top + 8} V {top - 26} H {x + i * wide * .36f + 17} V {top + 8} Z"), "#FFE9B0", "#FFE29A");
            }
        });
        // The sun stands where the bottle has its drop.
        Sprite.Paint("sun cream", 512, canvas =>
        {
            ((Sprite)"🧴").Paint(canvas, new(0, 0, 512, 512));
            Drawn.Fill(canvas, "M 166 256 H 346 Q 366 256 366 276 V 436 Q 366 456 346 456 H 166 Q 146 456 146 436 V 276 Q 146 256 166 256 Z", "#FFFFFF", "#FFF0D6");
            ((Sprite)"☀️").Paint(canvas, new(166, 266, 346, 446));
        });
        // It has no beard below it.
        Sprite.Paint("moustache", 512, canvas =>
        {
            ((Sprite)"👨🏻").Paint(canvas, new(0, 0, 512, 512));
            Drawn.Fill(canvas, "M 256 334 Q 222 318 192 342 Q 172 358 142 344 Q 154 392 206 386 Q 240 382 256 358 Q 272 382 306 386 Q 358 392 370 344 Q 340 358 320 342 Q 290 318 256 334 Z", "#3A3A42", "#17171C");
        });
        // Head, glasses and beard share their coordinates, so they fit when laid over each other
        // at one size: the eyes at 204 and 308 fall into lenses around 202 and 310.
        Chalk("head", "M 130 250 Q 126 120 256 112 Q 386 120 382 250 L 376 350 Q 350 450 256 452 Q 162 450 136 350 Z M 130 238 Q 96 236 100 284 Q 106 320 138 310 M 382 238 Q 416 236 412 284 Q 406 320 374 310 M 132 220 Q 190 200 200 160 Q 260 210 380 206 M 204 258 V 268 M 308 258 V 268 M 204 384 Q 256 424 308 384");
        // Each lens is two half circles, because an arc that ends where it starts draws nothing.
        Chalk("glasses", "M 152 262 A 50 50 0 1 1 252 262 A 50 50 0 1 1 152 262 M 260 262 A 50 50 0 1 1 360 262 A 50 50 0 1 1 260 262 M 152 256 L 128 244 M 360 256 L 384 244");
        Chalk("beard", "M 138 330 L 150 420 L 172 372 L 190 470 L 212 410 L 234 500 L 256 424 L 280 500 L 300 410 L 322 470 L 340 372 L 362 420 L 374 330 M 176 352 L 214 340 L 256 356 L 298 340 L 336 352");
        Sprite.Paint("suit", 512, canvas =>
        {
            // The trousers hang below the jacket.
            Drawn.Fill(canvas, "M 180 250 H 332 L 342 506 H 268 L 256 330 L 244 506 H 170 Z", "#7A8197", "#4F5568");
            // Only what follows is shrunk; the trousers above keep their size. The jacket's hem at
            // 404 comes to about 303 and covers the waist, which starts at 250.
            canvas.Translate(67, 4);
            canvas.Scale(.74f);
            Drawn.Line(canvas, "M 256 92 V 62 Q 290 54 282 30 Q 270 8 244 24 M 256 92 L 150 128 M 256 92 L 362 128", "#B97B4B", 15);
            Drawn.Fill(canvas, "M 186 108 L 326 108 L 404 140 Q 444 160 452 214 L 474 372 H 410 L 382 236 V 404 H 130 V 236 L 102 372 H 38 L 60 214 Q 68 160 108 140 Z", "#8C93A8", "#5B6175");
            Lapels(canvas, 104, 1);
        });
        Sprite.Paint("playing card", 512, canvas => PlayingCard(canvas, 0, "♥️", "#E5484D"));
        Sprite.Paint("playing cards", 512, canvas =>
        {
            // Shrunk to make room for the fan: the upper corner of the right card would lie near
            // 600 across at full size, and comes to about 504 here.
            canvas.Translate(72, 60);
            canvas.Scale(.72f);
            PlayingCard(canvas, -24, "♣️", Color.Ink);
            PlayingCard(canvas, 0, "♦️", "#E5484D");
            PlayingCard(canvas, 24, "♥️", "#E5484D");
        });
        // Bride and groom overlap from 206 to 306, and she is painted later, so she stands in
        // front.
        Sprite.Paint("wedding", 512, canvas =>
        {
            ((Sprite)"🤵🏻‍♂️").Paint(canvas, new(206, 150, 526, 470));
            ((Sprite)"👰🏻‍♀️").Paint(canvas, new(-14, 150, 306, 470));
            ((Sprite)"❤️").Paint(canvas, new(186, 4, 326, 144));
        });
        Sprite.Paint("lapels", 512, canvas => Lapels(canvas, 116, 1.05f));
        Sprite.Paint("lapels and tie", 512, canvas =>
        {
            // Lapels puts the canvas back, so the tie keeps its own place. Its tip at 370 ends
            // above the shirt's, at about 391.
            Lapels(canvas, 116, 1.05f);
            Tie(canvas, Color.Red);
        });
        Sprite.Paint("pearls", 512, canvas =>
        {
            // Eleven beads on a parabola: the middle one hangs at 246, the outer ones at 166. They
            // are 30 wide but 24 apart, so the string has no gaps.
            for (var i = -5; i <= 5; i++) Bead(canvas, 256 + i * 24, 246 - i * i * 3.2f, 15);
        });
        // Uncle in his new suit, as he sees himself.
        Sprite.Paint("uncle in the mirror", 1024, canvas =>
        {
            // Doubled first, so that the numbers below still count to 512 on a canvas of 1024.
            canvas.Scale(2);
            Drawn.Fill(canvas, "M 190 356 H 322 Q 420 372 450 430 L 472 512 H 40 L 62 430 Q 92 372 190 356 Z", "#B6BCCB", "#9AA2B6");
            // The button would come to about 562, below the edge at 512, so the jacket simply runs
            // out of the picture.
            Lapels(canvas, 352, .74f);
            ((Sprite)Uncle.Name).Paint(canvas, new(116, 100, 396, 380));
        });
        // She looks out of it.
        Sprite.Paint("mouse in a pocket", 512, canvas =>
        {
            ((Sprite)"🐭").Paint(canvas, new(56, 20, 456, 420));
            // Painted after the mouse, it hides her from 330 down.
            Drawn.Fill(canvas, "M 30 330 H 482 V 470 Q 482 512 440 512 H 72 Q 30 512 30 470 Z", "#A9B0C1", "#959DB1");
            Drawn.Line(canvas, "M 34 336 H 478", "#7B8397", 16);
        });
        Dye("gloves brown", "🧤", new(1.5f, .95f, .62f), 0);
        Dye("tie brown", "tie", new(1.05f, .68f, .46f), 0);
        Dye("top hat red", "🎩", new(2.9f, .5f, .6f), .1f);
        Dye("socks pink", "🧦", new(1.7f, .95f, 1.25f), .1f);
        Dye("gloves pale", "🧤", new(.5f, .5f, .54f), .62f);
        // Six names with three pictures each. A new colour needs a pair here, and "worn tie",
        // "worn bow tie" and "worn scarf" follow from it. Each painter keeps the colour of its own
        // round.
        foreach (var (name, color) in new (string, Color)[] { ("red", Color.Red), ("blue", Color.Blue), ("pink", "#FF9CC0"), ("yellow", Color.Yellow), ("green", "#4DB864"), ("pale", "#C6D0DD") })
        {
            Sprite.Paint($"worn tie {name}", 512, canvas => Tie(canvas, color));
            Sprite.Paint($"worn bow tie {name}", 512, canvas =>
            {
                Drawn.Fill(canvas, "M 256 206 L 182 164 V 248 Z M 256 206 L 330 164 V 248 Z", color.Lighter(.2f), color.Darker(.12f));
                Drawn.Fill(canvas, "M 236 186 H 276 V 226 H 236 Z", color, color.Darker(.2f));
            });
            Sprite.Paint($"worn scarf {name}", 512, canvas =>
            {
                // The hanging end and its fringe come before the part around the neck, which
                // covers where the end begins.
                Drawn.Fill(canvas, "M 276 200 H 392 L 408 470 H 288 Z", color, color.Darker(.14f));
                for (var x = 298; x < 406; x += 20) Drawn.Line(canvas, $"M {x} 466 V 494", color.Darker(.1f), 9);
                Drawn.Fill(canvas, "M 70 110 Q 256 216 442 110 L 452 204 Q 256 322 60 204 Z", color.Lighter(.15f), color.Darker(.06f));
            });
        }
    }

    // Cards in a hand turn about its thumb.
    static void PlayingCard(SKCanvas canvas, float angle, Sprite sign, Color edge)
    {
        // Without putting the canvas back, the angles of a hand would add up: after -24 the card
        // with 0 would still lean, and the one with 24 would stand upright.
        canvas.Save();
        canvas.RotateDegrees(angle, 256, 560);
        Drawn.Fill(canvas, "M 146 30 H 366 Q 396 30 396 60 V 452 Q 396 482 366 482 H 146 Q 116 482 116 452 V 60 Q 116 30 146 30 Z", "#FFFDF3", "#FFEDC2");
        // The same outline as the filling above; both have to change together.
        Drawn.Line(canvas, "M 146 30 H 366 Q 396 30 396 60 V 452 Q 396 482 366 482 H 146 Q 116 482 116 452 V 60 Q 116 30 146 30 Z", edge, 14);
        sign.Paint(canvas, new(134, 48, 204, 118));
        sign.Paint(canvas, new(176, 176, 336, 336));
        canvas.Restore();
    }

    static void Chalk(string name, string way) => Sprite.Paint($"chalk {name}", 512, canvas => Drawn.Line(canvas, way, "#F6FAF4", 11));

    // A white shirt between two lapels; they end in the button.
    static void Lapels(SKCanvas canvas, float top, float size)
    {
        canvas.Save();
        // Moved before it is scaled, so top counts in the caller's units. The button then lies at
        // top + 284 * size.
        canvas.Translate(256, top);
        canvas.Scale(size);
        Drawn.Fill(canvas, "M -72 0 H 72 L 0 262 Z", "#FFFFFF", "#DCE5F0");
        Color shade = Color.Black.Fade(.3f);
        Drawn.Fill(canvas, "M -72 0 L -122 74 L -94 104 L -114 120 L 0 268 Z", shade, shade);
        // The left lapel with the signs of x turned round.
        Drawn.Fill(canvas, "M 72 0 L 122 74 L 94 104 L 114 120 L 0 268 Z", shade, shade);
        Bead(canvas, 0, 284, 9);
        canvas.Restore();
    }

    static void Tie(SKCanvas canvas, Color color)
    {
        // The knot comes second and covers the upper end of the blade. The numbers are the
        // canvas's own and do not follow the top given to Lapels.
        Drawn.Fill(canvas, "M 242 206 H 270 L 292 330 L 256 370 L 220 330 Z", color, color.Darker(.16f));
        Drawn.Fill(canvas, "M 226 166 H 286 L 272 212 H 240 Z", color.Lighter(.16f), color.Darker(.06f));
    }

    /// <summary>
    /// size is the radius, so a bead of 15 is 30 wide. Two half arcs make the circle.
    /// </summary>
    static void Bead(SKCanvas canvas, float x, float y, float size) =>
        Drawn.Fill(canvas, FormattableString.Invariant($"M {x - size} {y} A {size} {size} 0 0 1 {x + size} {y} A {size} {size} 0 0 1 {x - size} {y} Z"), "#FFFFFF", "#B9C6DA");
}
