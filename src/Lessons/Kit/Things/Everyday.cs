/*
 * Registers drawn things under their names: a module initializer, which the runtime calls by
 * itself, gives Sprite.Paint a name, a size and a callback for each. The callbacks share nothing
 * but the Box that serves as the lower half of both chests. Within a callback order is depth, as a
 * later shape covers an earlier one. The drawings count from the upper left corner of a 512
 * square, with y growing downwards.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Things of every day that no emoji shows: "bridge", "glue", "round glasses", "tie", "red jelly", "chest", "open chest", "paper boat", "passport", "front of the open box".</summary>
static class Everyday
{
    [ModuleInitializer]
    internal static void Paint()
    {
        // Both chests paint this after their lid, so that the rim at y = 252 covers the joint. The
        // straps at x = 110 and 402 continue those of the closed lid and have to move together
        // with them.
        static void Box(SkiaSharp.SKCanvas canvas)
        {
            Drawn.Fill(canvas, "M 40 250 H 472 V 450 Q 472 470 452 470 H 60 Q 40 470 40 450 Z", "#C98E5C", "#A0683C");
            Drawn.Line(canvas, "M 110 250 V 466 M 402 250 V 466", "#FFC93C", 26);
            Drawn.Line(canvas, "M 44 252 H 468", "#8A5A3C", 16);
        }
        // Who kicks, throws or plays what is a piece of its own holds this: hands are closed, and nothing is seen in them.
        Sprite.Paint("empty hands", 8, _ => { });
        Sprite.Paint("chest", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 250 V 190 Q 50 80 160 76 H 352 Q 462 80 472 190 V 250 Z", "#E0A878", "#B97B4B");
            Drawn.Line(canvas, "M 110 250 V 104 M 402 250 V 104", "#FFC93C", 26);
            Box(canvas);
            // The lock reaches from y = 214 across the rim to about 318, so it has to come after
            // the box.
            Drawn.Fill(canvas, "M 218 214 H 294 V 300 Q 256 336 218 300 Z", "#FFE08A", "#F2AC44");
        });
        Sprite.Paint("open chest", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 236 L 70 60 Q 76 30 110 30 H 402 Q 436 30 442 60 L 472 236 Z", "#8A5A3C", "#6B4632");
            Drawn.Line(canvas, "M 62 130 Q 256 96 450 130", "#A9704A", 14);
            Drawn.Fill(canvas, "M 52 250 L 84 196 H 428 L 460 250 Z", "#4E3021", "#3A2418");
            Box(canvas);
        });
        // What lies in an "open-box" looks out behind it.
        Sprite.Paint("front of the open box", 512, canvas => Drawn.Part(canvas, "open-box", "M 0 260 L 90 205 L 256 297 L 422 205 L 512 260 V 512 H 0 Z"));
        Sprite.Paint("bridge", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 0 400 H 512 V 470 H 0 Z", "#8AD4F8", "#3F9FE8");
            // The arch spans x = 88 to 424, which is 336 or twice the radius of 168, so the arc is
            // an exact half circle with its top at y = 262. The piers end at 430, within the water
            // that begins at 400.
            Drawn.Fill(canvas, "M 0 200 Q 256 90 512 200 V 430 H 424 A 168 168 0 0 0 88 430 H 0 Z", "#E2CDB0", "#B99A78");
            Drawn.Line(canvas, "M 4 190 Q 256 82 508 190", "#A9845C", 22);
            Drawn.Line(canvas, "M 88 430 A 168 168 0 0 1 424 430", "#A9845C", 12);
        });
        Sprite.Paint("passport", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 96 40 Q 96 20 116 20 H 396 Q 426 20 426 50 V 462 Q 426 492 396 492 H 116 Q 96 492 96 472 Z", "#3F6FC4", "#27498C");
            Drawn.Line(canvas, "M 126 24 V 488", "#1F3B73", 8);
            // The globe's ring is two half arcs, because an SVG arc that ends where it starts
            // draws nothing. Its centre is (272, 210), on which the other curves are centred too.
            Drawn.Line(canvas, "M 186 210 a 86 86 0 1 0 172 0 a 86 86 0 1 0 -172 0 M 190 210 H 354 M 272 126 Q 210 210 272 294 Q 334 210 272 126", "#FFD76A", 12);
            Drawn.Line(canvas, "M 200 366 H 344 M 226 410 H 318", "#FFD76A", 16);
        });
        Sprite.Paint("glue", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 296 486 Q 330 420 400 436 Q 500 430 496 476 Q 486 502 400 500 H 300 Z", "#FFFFFF", "#DCE9F5");
            Drawn.Fill(canvas, "M 172 150 L 226 24 Q 246 6 266 24 L 320 150 Z", "#FF9F4A", "#F0742B");
            Drawn.Fill(canvas, "M 112 212 Q 112 150 172 146 H 320 Q 380 150 380 212 V 452 Q 380 500 332 500 H 160 Q 112 500 112 452 Z", "#FFFFFF", "#D5E3F2");
            Drawn.Fill(canvas, "M 112 240 H 380 V 430 H 112 Z", "#58BFFF", "#2F8BE0");
            Drawn.Fill(canvas, "M 246 262 Q 310 340 300 370 Q 290 408 246 410 Q 202 408 192 370 Q 182 340 246 262 Z", "#FFFFFF", "#E8F2FB");
            Drawn.Line(canvas, "M 222 368 Q 226 388 244 390", "#A9C6E2", 9);
        });
        Sprite.Paint("round glasses", 512, canvas =>
        {
            Color glass = Color.White.Fade(.22f);
            // Both centres are 128 away from the middle. With a radius of 100 the inner edges are
            // at x = 228 and 284, which are the ends of the bow drawn after the loop.
            foreach (var x in new[] { 128, 384 })
            {
                Drawn.Fill(canvas, $"M {x - 100} 256 A 100 100 0 0 1 {x + 100} 256 A 100 100 0 0 1 {x - 100} 256 Z", glass, glass);
                Drawn.Line(canvas, $"M {x - 100} 256 A 100 100 0 0 1 {x + 100} 256 A 100 100 0 0 1 {x - 100} 256", "#2B3A66", 20);
            }
            Drawn.Line(canvas, "M 228 244 Q 256 222 284 244", "#2B3A66", 18);
        });
        Sprite.Paint("tie", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 200 20 H 312 L 290 112 H 222 Z", "#FF7A7A", "#D92F3F");
            Drawn.Fill(canvas, "M 222 116 H 290 L 346 410 L 256 500 L 166 410 Z", "#FF6F6F", "#C62B45");
            // This repeats the outline filled above, and the two have to stay equal. The clip
            // holds for whatever is painted after it, so the knot comes earlier.
            using var outline = SKPath.ParseSvgPathData("M 222 116 H 290 L 346 410 L 256 500 L 166 410 Z");
            canvas.ClipPath(outline, antialias: true);
            // Stripes start at y = 190, 274, 358, 442 and 526. They run from x = 150 to 370, wider
            // than the tie's 166 to 346, so the clip cuts their ends.
            for (var y = 190; y < 560; y += 84) Drawn.Line(canvas, $"M 150 {y + 60} L 370 {y - 60}", "#FFD0D0", 18);
        });
        Sprite.Paint("red jelly", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 420 H 482 Q 470 480 400 484 H 112 Q 42 480 30 420 Z", "#FFFFFF", "#CFE0F2");
            Drawn.Fill(canvas, "M 90 426 Q 96 250 140 160 Q 176 90 256 92 Q 336 90 372 160 Q 416 250 422 426 Z", "#FF7A8C", "#D92F4E");
            Drawn.Line(canvas, "M 190 150 Q 150 260 146 400 M 256 130 V 410 M 322 150 Q 362 260 366 400", "#FFFFFF55", 16);
            Drawn.Fill(canvas, "M 222 70 A 34 34 0 0 1 290 70 A 34 34 0 0 1 222 70 Z", "#FF4A5E", "#B3203A");
        });
        Sprite.Paint("paper boat", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 40 L 380 300 H 132 Z", "#FFFFFF", "#DCE6F2");
            Drawn.Line(canvas, "M 256 40 V 300", "#B9C8DE", 8);
            Drawn.Fill(canvas, "M 20 270 L 150 310 H 362 L 492 270 L 400 450 H 112 Z", "#F4F8FF", "#B9CBE4");
            Drawn.Line(canvas, "M 150 310 L 256 450 L 362 310", "#A9BACF", 8);
        });
    }
}
