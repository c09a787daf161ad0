/*
 * Paints the travel lesson's own pictures and registers them under names that Pic and Stretched
 * can use. Paint runs by itself when the module is loaded and gives Sprite.Paint a name, a size
 * and a painter for each picture. A painter either draws paths on a canvas, where y grows
 * downwards, or returns a group of nodes, where y grows upwards from the middle. The plane's parts
 * come from a loop over the table parts, with Tyre for the wheels and Shine for the light.
 */
namespace Kestova.Camps;

/// <summary>"airport", "two shoes", a "duck in a hat", a "desk with a stamp", a "blue stamp", "snail's room", a "suitcase from above", a "full suitcase", an "open plane", a "bird's wing", "passport of 🦊", and the parts of planes: "red body", "blue wing" …</summary>
static class TravelPictures
{
    /// <summary>
    /// A name here is the end of the sprite's name and also the key in Shine. The forms fit a
    /// square of 512. Some control points lie outside it, but the curve doesn't: from 472 by way of
    /// 520 back to 472 it gets only as far as 496.
    /// </summary>
    static readonly (string Name, string Form)[] parts =
    [
        ("body", "M 6 300 Q 20 150 130 130 H 400 Q 500 140 508 190 Q 500 320 390 370 L 150 402 Q 14 400 6 300 Z"),
        ("tail", "M 20 500 Q 90 180 170 30 Q 190 8 230 8 H 360 Q 400 10 404 50 L 492 500 Z"),
        ("wing", "M 14 30 Q 20 10 60 10 H 200 Q 230 12 250 40 L 500 470 Q 500 500 470 500 H 310 Q 280 500 260 470 L 20 60 Z"),
        ("body from above", "M 256 6 Q 350 60 350 200 L 330 440 L 470 462 Q 480 506 440 506 H 72 Q 32 506 42 462 L 182 440 L 162 200 Q 162 60 256 6 Z"),
        ("wing from above", "M 40 60 Q 60 20 120 20 H 392 Q 452 20 472 60 Q 520 256 472 452 Q 452 492 392 492 H 120 Q 60 492 40 452 Q -8 256 40 60 Z"),
        ("wheel", "M 30 256 A 226 226 0 0 1 482 256 A 226 226 0 0 1 30 256 Z"),
    ];

    // Light along the upper edge of a plane's part.
    static string Shine(string part) => part switch
    {
        "body" => "M 70 214 Q 90 176 150 168 H 380",
        "tail" => "M 96 380 Q 140 210 200 70",
        "wing" => "M 78 62 L 290 440",
        "body from above" => "M 214 110 Q 200 160 204 400",
        _ => "M 90 90 Q 56 256 90 420",
    };

    static void Tyre(SKCanvas canvas, float x, float y, float r)
    {
        // Two half arcs, because an arc that ends where it starts isn't drawn. Invariant keeps the
        // decimal point: r = 42 gives a hub ring of 23.52, and a culture that writes 23,52 would
        // spoil the path. The r here hides the one of Tyre.
        void Disc(float r, string top, string foot) => Drawn.Fill(canvas, FormattableString.Invariant($"M {x - r} {y} A {r} {r} 0 0 1 {x + r} {y} A {r} {r} 0 0 1 {x - r} {y} Z"), top, foot);
        Disc(r, "#4A5170", "#262B42");
        Disc(r * .56f, "#F4F8FF", "#B4C2DA");
        Disc(r * .2f, "#8E9AB8", "#5D688C");
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module gets to its static members, so
    /// the names are known before a lesson asks for one. It has to stay static, without parameters
    /// or result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // For pictures made of nodes: the pieces share a group of 500 in a sprite of 512, which
        // leaves a narrow rim.
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));
        Sprite.Paint("airport", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 440 V 300 Q 150 230 330 262 V 440 Z", "#F4F9FF", "#BCD2E8");
            Drawn.Fill(canvas, "M 44 420 V 322 Q 160 268 306 290 V 420 Z", "#8AD4F8", "#3F9FE8");
            Drawn.Line(canvas, "M 110 296 V 424 M 176 280 V 424 M 242 278 V 424", "#F4F9FF", 12);
            Drawn.Fill(canvas, "M 380 440 L 392 190 H 448 L 460 440 Z", "#E9EEF6", "#A9B8CC");
            Drawn.Fill(canvas, "M 352 110 H 488 L 464 200 H 376 Z", "#58A8FF", "#2F7FD6");
            Drawn.Fill(canvas, "M 364 84 H 476 L 490 114 H 350 Z", "#F2826F", "#E0685A");
            Drawn.Line(canvas, "M 420 84 V 34", "#3A4160", 10);
            // The ground covers 439 to 465 and so hides the feet of hall and tower at 440.
            Drawn.Line(canvas, "M 10 452 H 502", "#7C879B", 26);
        });
        Picture("two shoes", Pic("👟", 80, 85, 330), Pic("👟", -80, -85, 330));
        // The hat is upside down and comes after the duck, so she sits in it.
        Sprite.Paint("duck in a hat", 512, () => Group("", 0, 0, 500, 500, Friend("🦆", 0, Pose.Cheer, .62f, -80), Pic("🎩", 0, -110, 330).Turned(180)));
        Picture("desk with a stamp",
            Box(0, -40, 440, 400, 24, "#58A8FF", "#2F7FD6"),
            Box(0, 160, 490, 56, 20, "#FFE0A8", "#D9A66B"),
            Pic("✈️", 0, -40, 220));
        Picture("blue stamp",
            Oval(0, 0, 490, 490, "#2F7FD6"),
            Oval(0, 0, 420, 420, "#BFE0FF"),
            Pic("✈️", 0, 0, 330));
        // The floor is as wide as the round room at its height: with radius 215 and y = -118 half
        // the width is about 180, and the box is 360 wide. Move the floor and its width must
        // change.
        Picture("snail's room",
            Oval(0, 0, 490, 490, "#6B4026"),
            Oval(0, 0, 430, 430, "#FFE98A", "#FFB85C"),
            Box(0, -118, 360, 20, 10, "#C98E5C"),
            Pic("lamp", -120, -30, 150),
            Pic("🧸", -10, -50, 130),
            Pic(C3_L21.Suitcase, 110, -36, 150),
            Pic(C3_L21.Passport, 30, 100, 130));
        foreach (var (head, name) in new[] { ("🦊", "Fox"), ("🐥", "Pip"), ("🐼", "Panda") })
            Picture($"passport of {head}",
                Box(0, 0, 490, 340, 26, "#3F6FC4", "#27498C"),
                Box(-118, 0, 228, 306, 14, "#FFFDF6", "#EFE6D2"),
                Box(118, 0, 228, 306, 14, "#FFFDF6", "#EFE6D2"),
                Box(-118, 20, 184, 200, 20, "#BFE6FF", "#8CC8F2"),
                Pic(head, -118, 16, 176),
                Text(name, 66, 118, 70, 200, 80, "#27498C", weight: 800),
                Box(118, 8, 170, 12, 6, "#A9B8CC"),
                Pic("blue stamp", 150, -80, 120).Turned(-16));
        Sprite.Paint("suitcase from above", 1280, canvas =>
        {
            // 1280 / 1.25 = 1024, so the paths below are written for a square of 1024.
            canvas.Scale(1.25f);
            Drawn.Line(canvas, "M 440 286 V 262 Q 440 240 462 240 H 562 Q 584 240 584 262 V 286", "#7A3A2C", 20);
            // Two halves, each 494 wide, from 12 to 506 and from 518 to 1012, with a gap of 12
            // around the middle. The lining keeps 28 from the edge on every side. The hinges run
            // from 500 to 524 and so bridge the gap.
            foreach (var x in new[] { 12, 518 })
            {
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x + 44} 290 H {x + 450} Q {x + 494} 290 {x + 494} 334 V 690 Q {x + 494} 734 {x + 450} 734 H {x + 44} Q {x} 734 {x} 690 V 334 Q {x} 290 {x + 44} 290 Z"),
                    "#F2826F", "#C9503F");
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x + 56} 318 H {x + 438} Q {x + 466} 318 {x + 466} 346 V 678 Q {x + 466} 706 {x + 438} 706 H {x + 56} Q {x + 28} 706 {x + 28} 678 V 346 Q {x + 28} 318 {x + 56} 318 Z"), "#FFF3D2", "#FFDFA0");
            }
            foreach (var y in new[] { 400, 512, 624 }) Drawn.Line(canvas, $"M 500 {y} H 524", "#FFD34E", 30);
        });
        Sprite.Paint("full suitcase", 1024, canvas =>
        {
            // Shoe and sock come first, so that the lid and the bottom cover them and only the
            // ends stick out.
            Drawn.PutAround(canvas, "👟", 930, 560, 170);
            Drawn.PutAround(canvas, "🧦", 90, 590, 190);
            Drawn.Fill(canvas, "M 90 560 Q 60 340 260 340 Q 512 290 764 340 Q 964 340 934 560 Z", "#F2826F", "#E0685A");
            Drawn.Fill(canvas, "M 90 590 H 934 Q 960 760 860 764 H 164 Q 64 760 90 590 Z", "#E0685A", "#B9463A");
            Drawn.Line(canvas, "M 96 576 Q 512 540 928 576", "#7A3A2C", 16);
            // The clasps reach from 530 to 622 and hold lid and bottom together over the gap
            // between 560 and 590.
            foreach (var x in new[] { 280, 744 }) Drawn.Fill(canvas, $"M {x - 44} 530 H {x + 44} V 622 H {x - 44} Z", "#FFE27A", "#F2B632");
        });
        // Its shoulder is on the right.
        Sprite.Paint("bird's wing", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 496 190 Q 420 50 230 56 Q 70 70 10 200 Q 6 244 56 246 Q 36 300 76 322 Q 108 330 132 314 Q 122 372 166 388 Q 206 394 232 364 Q 232 424 280 430 Q 324 428 344 390 Q 356 436 404 430 Q 446 418 452 360 Q 506 290 496 190 Z", "#4F9BF5", "#2763C4");
            Drawn.Fill(canvas, "M 490 196 Q 420 72 240 78 Q 120 88 78 176 Q 96 214 144 200 Q 146 250 198 248 Q 226 246 240 232 Q 252 286 302 284 Q 334 280 346 260 Q 368 306 412 292 Q 440 280 444 250 Q 494 240 490 196 Z",
                "#A9DAFF", "#6CB4FF");
            // Each line starts in a notch of the dark outline, such as 132, 314 or 232, 364. If
            // the outline changes, these points must follow.
            Drawn.Line(canvas, "M 132 314 Q 150 270 176 248 M 232 364 Q 236 310 262 284 M 344 390 Q 346 330 372 296 M 452 360 Q 462 300 450 262 M 56 246 Q 84 232 100 200", "#1D4C9CB0", 9);
            Drawn.Line(canvas, "M 120 156 Q 170 106 250 100 Q 350 98 420 150", "#FFFFFF90", 16);
        });
        Sprite.Paint("open plane", 1280, canvas =>
        {
            canvas.Scale(1.25f);
            Drawn.Fill(canvas, "M 470 400 L 560 300 Q 576 284 604 290 L 640 400 Z", "#D9E6F6", "#A9BEDB");
            Drawn.Fill(canvas, "M 810 400 Q 880 300 920 210 Q 930 196 952 196 H 990 Q 1010 196 1008 220 L 990 450 Z", "#FFA25C", "#F0742B");
            // Wheels before the body, which then hides their tops.
            foreach (var x in new[] { 300, 800 }) Tyre(canvas, x, 664, 42);
            Drawn.Fill(canvas, "M 14 536 Q 50 404 230 380 Q 512 362 800 382 Q 940 394 1008 432 Q 960 580 800 628 Q 512 656 240 630 Q 30 612 14 536 Z", "#FFFFFF", "#C3D4EC");
            Drawn.Line(canvas, "M 36 574 Q 120 606 250 608 Q 512 630 790 604 Q 850 590 900 556", "#FF9440", 20);
            // The cockpit's glass, with its middle near x = 200. Shown 1120 wide, that is (200 -
            // 512) * 1120 / 1024, about -341 from the plane's middle, and the lesson puts the
            // pilot at -340. Shift the glass and she no longer sits behind it.
            Drawn.Fill(canvas, "M 130 440 Q 160 404 230 404 H 262 Q 288 404 288 430 V 530 Q 288 556 262 556 H 140 Q 110 556 112 500 Z", "#BFE9FF", "#7CC8F5");
            foreach (var x in new[] { 770, 850 }) Drawn.Fill(canvas, $"M {x - 24} 476 A 24 28 0 0 1 {x + 24} 476 A 24 28 0 0 1 {x - 24} 476 Z", "#8AD4F8", "#3F9FE8");
            Drawn.Fill(canvas, "M 860 470 L 1000 520 Q 1020 530 1006 548 L 950 552 L 850 510 Z", "#FF9A50", "#E2641F");
            // One wing comes towards us, with its engine.
            Drawn.Fill(canvas, "M 452 706 Q 452 668 492 668 H 610 Q 630 668 630 706 Q 630 744 610 744 H 492 Q 452 744 452 706 Z", "#7FA3D6", "#4C6DA6");
            Drawn.Fill(canvas, "M 452 706 Q 452 672 474 672 Q 496 672 496 706 Q 496 740 474 740 Q 452 740 452 706 Z", "#3B4A73", "#27335A");
            Drawn.Fill(canvas, "M 400 604 Q 410 590 440 590 H 650 Q 672 590 684 608 L 800 800 Q 812 826 782 830 H 716 Q 690 830 672 808 L 410 630 Q 392 616 400 604 Z", "#FFFFFF", "#B4C8E6");
            // The coloured tip repeats the end of the wing's outline, so it lies exactly on it.
            Drawn.Fill(canvas, "M 756 728 L 800 800 Q 812 826 782 830 H 716 Q 690 830 672 808 L 604 760 Z", "#FFA25C", "#F0742B");
        });
        // Four colours and six parts give 24 sprites, named like "red body" or "missing wheel".
        // The loop variables are new in each round, so each painter keeps its own colour and form.
        foreach (var (colour, top, foot) in new (string, Color, Color)[] { ("red", "#FF8A78", "#E0554A"), ("blue", "#6CB4FF", "#2F7FD6"), ("green", "#74D884", "#36A556"), ("missing", "#5B7FC078", "#5B7FC058") })
            foreach (var (part, form) in parts)
                Sprite.Paint($"{colour} {part}", 512, canvas =>
                {
                    var isGhost = colour == "missing";
                    // A real wheel looks the same in red, blue and green and is done here. So it
                    // never gets to Shine, whose last case is left to "wing from above" alone; a
                    // new part would fall into that case too. The missing wheel goes on and is
                    // filled from its form, flat and without light.
                    if (part == "wheel" && !isGhost)
                    {
                        Tyre(canvas, 256, 256, 245);
                        return;
                    }
                    Drawn.Fill(canvas, form, top, foot);
                    if (!isGhost) Drawn.Line(canvas, Shine(part), "#FFFFFF70", 22);
                    if (part == "body" && !isGhost)
                    {
                        Drawn.Fill(canvas, "M 44 238 Q 80 172 150 168 Q 164 168 164 184 V 228 Q 164 244 148 244 H 56 Q 38 246 44 238 Z", "#D9F1FF", "#8CCBF5");
                        foreach (var x in new[] { 220, 280, 340 }) Drawn.Fill(canvas, $"M {x - 18} 230 A 18 46 0 0 1 {x + 18} 230 A 18 46 0 0 1 {x - 18} 230 Z", "#FFFFFF", "#D5ECFF");
                    }
                });
    }
}
