/*
 * Paints the lesson's foods and scales as sprites under fixed names, and builds the scales that
 * show a weight. PaintGoods hands the drawings to Sprite.Paint, and the pages ask for them by the
 * same constants or through Heap. Canvas coordinates run downwards from the top left, while those
 * of nodes run upwards from a centre, so a place measured in a drawing changes its sign in Scales.
 */
namespace Kestova.Camps;

// What is weighed, and cut in the middle.
public sealed partial class C9_L14
{
    const string HalfLoaf = "half of a loaf", HalfCake = "half of a cake", OpenSack = "front of an open sack", BagOfNuts = "open bag of nuts", BagOfCarrots = "open bag of carrots", Weighing = "scales of the market", WithDial = "scales with a dial";

    /// <summary>Round and shiny, with a plate in which things lie as high as <c>y + size * .3f</c>.</summary>
    static Node Scales(string reading, float x, float y, float size) => Group("scales", x, y, size, size * .6f,
        Pic(Weighing, 0, 0, size).Floating(),
        Named("reading", Text(reading, size * .16f, 0, -size * .087f, size * .46f, size * .2f, "#8CF0B8", weight: 800)));

    /// <summary>Three of them, two on these, and one on top.</summary>
    static Sprite Heap(string thing) => "heap of " + thing;

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before a page can ask for a
    /// sprite. It must therefore stay static, without parameters or a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintGoods()
    {
        foreach (var thing in new[] { "🥔", "🍒", "🌰", "🍎", "🥚" })
            Sprite.Paint(Heap(thing).Name, 512, canvas =>
            {
                // The single thing on top is painted first, at 152, then two at 280 and three at
                // 408, so that a lower row overlaps the one above it.
                for (var row = 2; row >= 0; row--)
                    foreach (var x in SideBySide(3 - row, 160)) Drawn.PutAround(canvas, thing, 256 + x, 408 - row * 128, 188);
            });
        Sprite.Paint(WithDial, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 352 196 H 416 V 290 H 352 Z", "#C9D5E6", "#8C9DB8");
            Drawn.Fill(canvas, "M 190 700 Q 170 700 172 676 Q 176 640 214 640 H 554 Q 592 640 596 676 Q 598 700 578 700 Z", "#2E7FE0", "#2464BC");
            Drawn.Fill(canvas, "M 262 262 H 506 Q 566 262 572 322 L 588 600 Q 590 664 528 664 H 240 Q 178 664 180 600 L 196 322 Q 202 262 262 262 Z", "#62B4FF", "#2E7FE0");
            Drawn.Fill(canvas, "M 130 160 H 638 Q 600 232 490 232 H 278 Q 168 232 130 160 Z", "#F4F8FF", "#AFC0D8");
            Drawn.Line(canvas, "M 134 166 H 634", "#FFFFFF", 20);
        });
        Sprite.Paint(Weighing, 768, canvas =>
        {
            foreach (var x in new[] { 178, 510 }) Drawn.Fill(canvas, $"M {x} 590 H {x + 80} V 606 Q {x + 40} 624 {x} 606 Z", "#4A5A78", "#2F3B55");
            Drawn.Fill(canvas, "M 330 230 H 438 V 312 H 330 Z", "#C9D5E6", "#8C9DB8");
            Drawn.Fill(canvas, "M 252 286 H 516 Q 560 286 574 322 L 664 556 Q 676 600 630 600 H 138 Q 92 600 104 556 L 194 322 Q 208 286 252 286 Z", "#62B4FF", "#2E7FE0");
            // The window's middle is at 450, which is 66 below the middle of the 768 canvas.
            // Scales puts its reading .087 of the size below the middle, nearly 67, so the two
            // have to move together.
            Drawn.Fill(canvas, "M 224 360 H 544 Q 574 360 574 390 V 510 Q 574 540 544 540 H 224 Q 194 540 194 510 V 390 Q 194 360 224 360 Z", "#1E2B45", "#2C3D5E");
            Drawn.Fill(canvas, "M 20 158 H 748 Q 690 262 540 262 H 228 Q 78 262 20 158 Z", "#F4F8FF", "#AFC0D8");
            Drawn.Line(canvas, "M 24 164 H 744", "#FFFFFF", 22);
        });
        Sprite.Paint(HalfLoaf, 512, canvas =>
        {
            // What is left is half as deep, and shows its crumb.
            Drawn.Part(canvas, "🍞", "M 0 512 V 60 H 130 L 146 84 L 180 90 L 324 142 Q 362 154 364 206 Q 364 240 346 254 V 400 Q 344 424 322 432 L 240 512 Z");
            Drawn.Fill(canvas, "M 54 136 Q 70 118 104 132 L 236 182 Q 268 200 266 244 Q 264 268 252 276 V 428 Q 250 456 226 448 L 94 402 Q 66 388 64 356 V 206 Q 48 170 54 136 Z", "#FFF3D6", "#F6D9A4");
        });
        Sprite.Paint(OpenSack, 512, canvas => Drawn.Part(canvas, "sack", "M 0 230 Q 256 290 512 230 V 512 H 0 Z"));
        // The front of the sack comes last and covers the lower parts of the nuts, which makes
        // them lie inside it.
        Sprite.Paint(BagOfNuts, () => [.. new[] { (-95, 90), (95, 90), (0, 150) }.Select(at => Pic("🌰", at.Item1, at.Item2, 210)), Pic(OpenSack, 0, 20, 660)]);
        // The division is one of whole numbers: -90, 90 and 0 give turns of 195, 165 and 180
        // degrees, so the outer carrots lean 15 degrees to either side.
        Sprite.Paint(BagOfCarrots, () => [.. new[] { -90, 90, 0 }.Select(x => Pic("🥕", x, 110, 280).Turned(180 - x / 6)), Pic(OpenSack, 0, 20, 660)]);
        Sprite.Paint(HalfCake, 512, canvas =>
        {
            Drawn.Part(canvas, "🎂", "M 0 0 H 200 V 146 H 240 V 512 H 0 Z");
            // The cut side begins at 236, while the kept cake reaches to 240, so no gap opens
            // between them.
            Drawn.Fill(canvas, "M 236 147 L 336 131 Q 352 130 352 146 V 442 Q 352 456 338 460 L 236 478 Z", "#FFCF97", "#FFA75E");
            Drawn.Fill(canvas, "M 236 147 L 340 131 Q 360 130 360 152 V 234 Q 346 260 332 234 V 184 L 236 200 Z", "#FFF8EA", "#F9E3CC");
            Drawn.Fill(canvas, "M 236 348 L 352 330 V 366 L 236 384 Z", "#FFF8EA", "#F9E3D0");
        });
    }
}
