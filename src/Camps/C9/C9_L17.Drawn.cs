/*
 * Paints the sprites of the old-time pictures and dresses the men who go with them. A single
 * module initializer draws each sprite out of vector shapes and stores it under a name kept in a
 * constant; the scenes ask for it by that constant, as Man does with Moustache. Shapes lie one
 * over another, so the order of the calls decides what covers what. On these canvases y grows
 * downward.
 */
namespace Kestova.Camps;

// What stood in the street and at home when Grandpa was a boy.
public sealed partial class C9_L17
{
    internal const string OldCar = "car with round lamps";
    const string OldPhone = "telephone with a dial", Chestnut = "shiny chestnut", BagOfChestnuts = "paper bag of chestnuts", Moustache = "grey moustache";

    /// <summary>
    /// The runtime calls this by itself before ordinary code of the module runs, so no scene has
    /// to. A module initializer must be static, without parameters, and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintOldThings()
    {
        Color brass = "#F6CE6A", shade = "#B9822F", tyre = "#3B3442", dark = "#241F2C";
        // It drives to the left, as all cars do here.
        Sprite.Paint(OldCar, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 880 420 H 930 Q 950 420 950 440 V 610 Q 950 630 930 630 H 880 Z", tyre, dark);
            Drawn.Fill(canvas, "M 140 660 V 470 Q 142 436 180 432 L 430 410 V 270 Q 432 232 470 230 H 830 Q 872 232 880 280 L 906 660 Z", "#4FB58E", "#23775F");
            Drawn.Fill(canvas, "M 396 262 Q 398 196 460 192 H 840 Q 900 196 908 262 Z", "#6B5A52", "#41332F");
            Drawn.Fill(canvas, "M 470 296 Q 470 284 482 284 H 628 V 420 H 470 Z M 662 284 H 816 Q 828 284 830 296 L 838 420 H 662 Z", "#D8F3FF", "#8CC6E4");
            Drawn.Line(canvas, "M 645 290 V 640 M 452 452 H 880", "#1E6A54", 8);
            Drawn.Line(canvas, "M 585 486 H 622 M 800 486 H 838", brass, 16);
            Drawn.Line(canvas, "M 210 490 V 590 M 260 484 V 590 M 310 480 V 590 M 360 476 V 590", "#1E6A54", 9);
            Drawn.Fill(canvas, "M 122 440 H 160 V 640 H 122 Q 110 640 110 626 V 454 Q 110 440 122 440 Z", brass, shade);
            Drawn.Line(canvas, "M 200 462 Q 300 446 420 440 M 480 250 H 800", "#FFFFFF80", 14);
            // Both mudguards and the step between them are one path. Their inner edge is at 586
            // above x 270 and 790, just clear of the tyres below, whose tops are at 710 - 118 =
            // 592.
            Drawn.Fill(canvas, "M 60 690 Q 90 520 270 516 Q 420 524 470 650 H 620 Q 660 524 790 516 Q 950 524 980 690 H 920 Q 880 590 790 586 Q 700 590 664 700 H 420 Q 370 590 270 586 Q 170 590 130 690 Z", "#6B5A52", "#3A2D2A");
            foreach (var x in new[] { 270f, 790 })
            {
                Drawn.Fill(canvas, Drawn.Circle(x, 710, 118), tyre, dark);
                Drawn.Fill(canvas, Drawn.Circle(x, 710, 80), "#FFF3D6", "#E2C892");
                for (var i = 0; i < 6; i++)
                {
                    // SinCos gives the sine first. Each line is a whole diameter, so six of them,
                    // 30 degrees apart, make twelve spokes; i = 3 runs upright from y 634 to 786.
                    // Invariant keeps the decimal point where the culture writes a comma, which
                    // would spoil the path.
                    var (up, aside) = MathF.SinCos(i * MathF.PI / 6);
                    Drawn.Line(canvas, FormattableString.Invariant($"M {x - 76 * aside} {710 - 76 * up} L {x + 76 * aside} {710 + 76 * up}"), "#A9713F", 9);
                }
                Drawn.Fill(canvas, Drawn.Circle(x, 710, 26), brass, shade);
            }
            Drawn.Fill(canvas, Drawn.Circle(98, 470, 56), brass, shade);
            Drawn.Fill(canvas, Drawn.Circle(86, 470, 40), "#FFFCE4", "#FFE27A");
        });
        Sprite.Paint(OldPhone, 1024, canvas =>
        {
            // Its cord is curly.
            Drawn.Tube(canvas, "M 190 380 " + string.Concat(Enumerable.Range(0, 6).Select(_ => "c -90 20 -90 80 0 70 c 60 -8 40 -50 -10 -10 ")) + "Q 180 860 300 850", "#5A4A66", 20);
            // The body must follow the cord, because it hides the cord's lower end at 300, 850, as
            // the receiver hides the upper one at 190, 380.
            Drawn.Fill(canvas, "M 390 400 V 330 Q 390 310 410 310 H 440 V 370 H 584 V 310 H 614 Q 634 310 634 330 V 400 Q 660 560 780 740 Q 820 800 820 860 Q 820 900 780 900 H 244 Q 204 900 204 860 Q 204 800 244 740 Q 364 560 390 400 Z", "#3FA7A0", "#1C615F");
            Drawn.Fill(canvas, "M 150 300 Q 512 90 874 300 Q 930 340 910 400 Q 890 440 820 430 Q 760 420 750 350 Q 512 240 274 350 Q 264 420 204 430 Q 134 440 114 400 Q 94 340 150 300 Z", "#4DB9B1", "#23706D");
            Drawn.Line(canvas, "M 200 304 Q 512 140 824 304", "#FFFFFF70", 16);
            Drawn.Fill(canvas, Drawn.Circle(512, 670, 178), brass, shade);
            Drawn.Fill(canvas, Drawn.Circle(512, 670, 158), "#FFFDF2", "#F0DDB4");
            for (var i = 0; i < 10; i++)
            {
                // Ten holes at .56 radians, about 32 degrees, do not close the ring: they run
                // clockwise from -69 to 220 degrees and leave a gap of some 71 degrees at the top.
                var (up, aside) = MathF.SinCos(i * .56f - 1.2f);
                Drawn.Fill(canvas, Drawn.Circle(512 + 112 * aside, 670 + 112 * up, 27), "#7A5A3C", "#4A3425");
            }
            Drawn.Fill(canvas, Drawn.Circle(512, 670, 58), brass, shade);
        });
        Sprite.Paint(Chestnut, 512, canvas =>
        {
            const string nut = "M 256 66 Q 290 106 372 138 Q 486 196 480 310 Q 462 446 256 446 Q 50 446 32 310 Q 26 196 140 138 Q 222 106 256 66 Z";
            Drawn.Fill(canvas, nut, "#B4582B", "#6E2E17");
            Drawn.Within(canvas, nut, () => Drawn.Fill(canvas, "M 0 380 Q 256 300 512 380 V 512 H 0 Z", "#F0CB9C", "#CF9A66"));
            Drawn.Line(canvas, "M 110 240 Q 140 190 200 172", "#FFFFFFB0", 26);
        });
        Sprite.Paint(BagOfChestnuts, 512, canvas =>
        {
            // The nuts are the sprite painted above. The bag is filled after them and hides the
            // feet of the front two.
            foreach (var (x, y) in new[] { (170f, 130f), (340, 130), (256, 90), (210, 180), (310, 180) }) Drawn.PutAround(canvas, Chestnut, x, y, 150);
            Drawn.Fill(canvas, "M 96 200 L 136 226 L 176 200 L 216 226 L 256 200 L 296 226 L 336 200 L 376 226 L 416 200 L 372 490 H 140 Z", "#FFF6E0", "#E6CFA4");
            // The outer stripes lean inward as the bag narrows: the lower right corner moves by 2,
            // -8 and -18 for x = 0, 1, 2. All end at 224 + 266 = 490, the bottom of the bag.
            foreach (var x in new[] { 0, 1, 2 }) Drawn.Fill(canvas, FormattableString.Invariant($"M {150 + x * 84} 224 h 40 l {-8 - (x - 1) * 10} 266 h -26 Z"), "#F0685F", "#D0443F");
        });
        Sprite.Paint(Moustache, 512, canvas => Drawn.Fill(canvas,
            "M 256 210 Q 200 150 130 190 Q 80 220 20 200 Q 40 300 140 310 Q 220 310 256 262 Q 292 310 372 310 Q 472 300 492 200 Q 432 220 382 190 Q 312 150 256 210 Z", "#8D8590", "#5D5563"));
    }

    /// <summary>
    /// One dyed cap is shared by all whom Man returns.
    /// </summary>
    static readonly Sprite cap = Dyed("🧢", "#A67C52");

    /// <summary>Whoever worked in the street had a cap and a moustache.</summary>
    static Node Man(float x, Pose pose, float size = 1.15f, float y = -400, Sprite? holds = null) =>
        Friend("👨🏻", x, pose, size, y, holds, cap).OnFace(Pic(Moustache, 0, 0, 0), .3f, .4f);
}
