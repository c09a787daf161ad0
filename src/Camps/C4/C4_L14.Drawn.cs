/*
 * Registers pictures by name when the module is loaded, so that scenes can ask for them with a
 * plain string such as "great cheese" or "blue sofa". Each registration hands over a lambda that
 * either draws on a canvas or builds a small group of nodes. Cheese and Dyed do the drawing that
 * several pictures share. MouseThings registers its pictures in the same way and also builds nodes
 * for rooms seen from a mouse's height. Its table of boot windows serves both the painting of the
 * boot and the placing of a head in a window, so one change moves both.
 */
namespace Kestova.Camps;

public sealed partial class C4_L14
{
    /// <summary>
    /// The runtime calls this once, before other code of the module touches its statics, so the
    /// names exist before a scene asks for them. The attribute demands a static method without
    /// parameters or result that is internal or public.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tall mirror", 512, () => Group("", 0, 0, 500, 500, Mirror(golden, 0, 490, -245)));
        // This outline runs clockwise. The circle added to it for the hole runs the other way, so
        // under the path's nonzero winding rule the two cancel out and the middle stays open. With
        // sweep flag 1 in both arcs the hole would be filled.
        const string block = "M 8 150 L 90 70 H 504 V 440 H 8 Z";
        Sprite.Paint("great cheese", 512, canvas => Cheese(canvas, block));
        // Two arcs replace part of the top edge, from x 150 to 250 and on to 346. Their sweep flag
        // 0 makes them dip into the cheese; with 1 they would bulge above it.
        Sprite.Paint("bitten cheese", 512, canvas => Cheese(canvas, "M 8 150 L 90 70 H 150 A 58 58 0 0 0 250 104 A 52 52 0 0 0 346 70 H 504 V 440 H 8 Z"));
        // Who is behind it looks out of the hole.
        Sprite.Paint("cheese with a hole", 512, canvas => Cheese(canvas, block + " M 256 130 A 116 116 0 0 0 256 362 A 116 116 0 0 0 256 130 Z"));
        Sprite.Paint("two pieces of cheese", 512,
            canvas => Cheese(canvas, "M 8 150 L 90 70 H 130 L 104 250 L 128 440 H 8 Z M 384 70 H 504 V 440 H 390 L 412 260 Z"));
        // The crumbs are pressed into a strip 300 high that starts at 230, so it ends at 530, a
        // little below the 512 of the picture.
        Sprite.Paint("empty plate", 512, canvas => ((Sprite)"crumbs").Paint(canvas, SKRect.Create(0, 230, 512, 300)));
        Sprite.Paint("mirror with cheese", 512, () => Group("", 0, 0, 500, 500, Mirror(golden, 0, 490, -245, Pic("🧀", 0, -40, 190))));
        Sprite.Paint("rainy window", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 66 90 H 446 V 400 H 66 Z", "#6F8CC4", "#B7CBE8");
            // The remainders scatter the drops without chance, so the picture comes out the same
            // each time: drop 6 starts at x 90 + 402 % 340 = 152 and y 100 + 246 = 346. No drop
            // leaves the pane, since the lowest end is 100 + 249 + 34 = 383 and the pane ends at
            // 400.
            for (var i = 0; i < 26; i++) Drawn.Line(canvas, FormattableString.Invariant($"M {90 + i * 67 % 340} {100 + i * 41 % 250} l -9 34"), "#E3F3FF", 7);
            Drawn.Put(canvas, "scenery/window", 0, 6, 500);
        });
        // Each room has furniture of its own colour.
        foreach (var (color, dye) in new (string, float[])[]
        {
            ("red", [1, 0, 0, 0, 1, 0, 0, 0, 1]),
            ("blue", [0, 0, 1, 0, 1, 0, 1, 0, 0]),
            ("golden", [1, 0, 0, .6f, .4f, 0, 0, 0, 1]),
        })
        {
            // A dye is three rows of three: how much of the old red, green and blue goes into the
            // new red, green and blue. The red one changes nothing, the blue one swaps red and
            // blue, and the golden one makes green from .6 red and .4 green, so (200, 50, 40)
            // becomes (200, 140, 40). The sofa's place ends at 416 + 608 = 1024, so it stands on
            // the bottom edge of its picture.
            Sprite.Paint($"{color} sofa", 1024, canvas => Dyed(canvas, "scenery/sofa", SKRect.Create(0, 416, 1024, 608), dye));
            Sprite.Paint($"{color} chair", 512, canvas => Dyed(canvas, "C4/red chair", SKRect.Create(0, 0, 512, 512), dye));
        }
        // The sofa comes second in the list and so covers the lower part of the mouse.
        Sprite.Paint("mouse behind the sofa", () => [Friend("mouse", 0, Pose.Wave, .8f, -150), Pic("🛋️", 0, -90, 590)]);
        Sprite.Paint("mouse's tail", 512,
            canvas => Drawn.Line(canvas, "M 0 400 C 160 470 300 420 300 300 C 300 200 180 200 200 290 C 220 380 440 330 470 120", "#F29DB8", 36));
    }

    // Makes the three colours anew, each out of the three that were there.
    static void Dyed(SKCanvas canvas, Sprite thing, SKRect place, float[] dye)
    {
        // Skia wants 20 numbers, four rows of red, green, blue, alpha and a constant. Each row of
        // the dye gets two zeros for the last two, and the final row keeps the alpha as it was. A
        // dye must therefore hold exactly nine numbers.
        using var filter = SKColorFilter.CreateColorMatrix([.. dye.Chunk(3).SelectMany(row => row.Append(0).Append(0)), 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        // The filter works on the whole layer when Restore lays it down, so it also reaches
        // colours that the sprite paints with paints of its own.
        canvas.SaveLayer(paint);
        thing.Paint(canvas, place);
        canvas.Restore();
    }

    /// <summary>
    /// Cuts the canvas to the outline first and then paints the same block of colour, rind and
    /// holes for each kind of cheese, so a new kind needs only another outline. The clip is not
    /// undone here: whatever a caller draws afterwards is cut by it, too.
    /// </summary>
    static void Cheese(SKCanvas canvas, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.ClipPath(path, antialias: true);
        Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#FFD94F", "#F7AE2B");
        Drawn.Fill(canvas, "M 0 0 H 512 V 150 H 0 Z", "#FFEB9A", "#FFE070");
        foreach (var (x, y, size) in new[] { (70f, 230f, 60f), (60, 370, 90), (200, 410, 50), (440, 220, 80), (460, 380, 60), (340, 420, 40) })
        {
            Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} v .1"), "#D98A1E", size);
            // The lighter spot is .82 as wide and shifted down to the right, which leaves a dark
            // rim at the upper left. A hole of 60 at (70, 230) gets a spot of 49.2 at (73.6,
            // 234.8). Invariant keeps the decimal point; a comma would split one number into two.
            Drawn.Line(canvas, FormattableString.Invariant($"M {x + size * .06f} {y + size * .08f} v .1"), "#F2AE3E", size * .82f);
        }
    }
}

/// <summary>What mice live with: a "boot house" with round windows, a "thimble", a "matchbox", and rooms as high as a skirting board.</summary>
static class MouseThings
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("boot house", 1024, canvas =>
        {
            const string inside = "#54324F", glass = "#FFC65C";
            Drawn.Fill(canvas, "M 200 40 Q 390 -10 580 40 V 130 H 200 Z", inside, inside);
            Drawn.Fill(canvas, "M 196 90 Q 390 150 584 90 L 600 450 Q 690 500 800 540 Q 968 610 968 770 V 870 H 170 V 600 Q 196 400 196 90 Z", "#FF7F6E", "#DB4A55");
            Drawn.Fill(canvas, "M 176 62 Q 390 130 604 62 Q 620 60 620 84 V 150 Q 620 166 604 170 Q 390 236 176 170 Q 160 166 160 150 V 84 Q 160 60 176 62 Z", "#FFE9B8", "#F5C66E");
            Drawn.Fill(canvas, "M 150 860 H 976 Q 996 860 996 884 V 930 Q 996 960 966 960 H 600 L 580 930 H 480 L 462 960 H 176 Q 146 960 146 930 Z", "#FFE9B8", "#E5AA56");
            Drawn.Line(canvas, "M 616 478 l -40 66 M 688 514 l -34 66 M 762 542 l -28 66", "#FFE27A", 24);
            foreach (var (x, y, size) in Windows)
            {
                // The cream spot is 44 wider than the glass and painted before it, so a rim of 22
                // shows all around. These middles are whole numbers, which is why plain
                // interpolation does here.
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFF6DF", size + 44);
                Drawn.Line(canvas, $"M {x} {y} v .1", glass, size);
            }
            Drawn.Fill(canvas, "M 690 870 V 720 A 82 82 0 0 1 854 720 V 870 Z", "#FFF6DF", "#F3DDB0");
            Drawn.Fill(canvas, "M 708 870 V 722 A 64 64 0 0 1 836 722 V 870 Z", "#4FB0E8", "#2B7FC4");
            Drawn.Line(canvas, "M 812 800 v .1", "#FFD75E", 20);
        });
        Sprite.Paint("thimble", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 150 130 Q 160 60 256 60 Q 352 60 362 130 L 396 410 H 116 Z", "#E6EDF8", "#9FB0CF");
            // Rows higher up are drawn closer together, as the thimble narrows: at Y 100 the
            // factor is .89, at Y -100 it is 1.21. Y is subtracted because it grows upwards in the
            // rows but downwards on the canvas.
            foreach (var at in InRows(20, 5, 48, 56)) Drawn.Line(canvas, FormattableString.Invariant($"M {256 + at.X * (1.05f - at.Y * .0016f)} {236 - at.Y} v .1"), "#8497BC", 17);
            Drawn.Fill(canvas, "M 112 396 H 400 Q 420 396 420 420 V 440 Q 420 462 400 462 H 112 Q 92 462 92 440 V 420 Q 92 396 112 396 Z", "#FFE08A", "#E0A63E");
        });
        // Squares get larger towards us.
        Sprite.Paint("tablecloth", 1024, canvas =>
        {
            const string red = "#F0617A70";
            Drawn.Fill(canvas, "M 0 0 H 1024 V 1024 H 0 Z", "#FFF8F2", "#FFEDE4");
            // Each stripe is half as wide as its step, 38 of 76 at the top and 70 of 140 at the
            // bottom, so red and white are equal and fan out towards us. Counting from -9 to 8
            // goes past both edges at the top as well.
            foreach (var i in Enumerable.Range(-9, 18)) Drawn.Fill(canvas, FormattableString.Invariant($"M {512 + i * 76} 0 h 38 L {512 + i * 140 + 70} 1024 h -70 Z"), red, red);
            // The step must use the old height before it grows: the stripes begin at 20, 108, 224
            // and so on, and the sixth, at about 847, is the last to start above 1024.
            for (float y = 20, high = 44; y < 1024; y += high * 2, high *= 1.32f) Drawn.Fill(canvas, FormattableString.Invariant($"M 0 {y} H 1024 v {high} H 0 Z"), red, red);
        });
        // The name comes from High, so that it matches what scenes ask for through the same
        // method. The hat's middle is at 185 instead of 256, which lifts it by 71.
        foreach (var hat in new[] { "🎀", "🎩", "🧢", "👑", "thimble", "peaked-cap" }) Sprite.Paint(High(hat).Name, 512, canvas => Drawn.PutAround(canvas, hat, 256, 185, 400));
        Sprite.Paint("matchbox", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 170 H 502 V 400 H 10 Z", "#4FA8E8", "#2E75C2");
            Drawn.Fill(canvas, "M 10 356 H 502 V 400 H 10 Z", "#6B4A5E", "#4F3348");
            Drawn.Fill(canvas, "M 150 190 H 362 Q 380 190 380 208 V 324 Q 380 342 362 342 H 150 Q 132 342 132 324 V 208 Q 132 190 150 190 Z", "#FFF3D0", "#FFE2A0");
            Drawn.PutAround(canvas, "⭐", 256, 266, 120);
        });
    }

    /// <summary>Sits above a mouse's brow, so that one sees her eyes.</summary>
    public static Sprite High(string hat) => $"high {hat}";

    /// <summary>The middles of the boot's round windows, and how wide they are.</summary>
    static readonly (float X, float Y, float Size)[] Windows = [(390, 330, 240), (340, 670, 230)];

    /// <summary>Somebody in one of the boot's windows, when the boot has this middle and size. Only the head is seen, so wide.</summary>
    public static Node AtWindow(int window, float x, float y, float size, Func<float, Node> who)
    {
        // Windows are measured in the boot's 1024 picture, from its top left corner. The window
        // must be 0 or 1.
        var (left, top, wide) = Windows[window];
        var scale = size / 1024;
        // Turns a place in the picture into one around the boot's middle, with y flipped: a boot
        // of 512 at (0, 0) has scale .5, so window 0 lies at (-61, 91) and is 120 wide. The radius
        // of half the width makes the mask a circle, and the same width goes to the callback so
        // that the head can be fitted to it.
        return Group("window", x + (left - 512) * scale, y + (512 - top) * scale, wide * scale, wide * scale, new Mask { Radius = wide * scale / 2 }, who(wide * scale));
    }

    /// <summary>A room as mice see it: the skirting board is a wall, and its boards are streets.</summary>
    public static Node[] MouseHigh(Color paper, Color board) =>
    [
        Group("room", 0, 0, 1924, 1084,
        [
            new Still(),
            Box(0, 342, 1924, 400, 0, paper),
            .. SideBySide(10, 200).Select(x => Box(x, 342, 100, 400, 0, paper.Lighter(.16f))),
            Flat("skirting", 0, 10, 1924, 460, board, 0),
            Flat("moulding", 0, 236, 1924, 40, board.Lighter(.3f), 18),
            Flat("groove", 0, 186, 1924, 10, board.Darker(.12f), 0),
            Grounds.Stretched("corners", 0, 160, 1924, 764, Color.White),
            Grounds.Stretched("boards", 0, -381, 1924, 322, "#F2BE8C"),
        ]),
    ];

    /// <summary>The way into the wall.</summary>
    public static Node Hole(float x, float foot, float wide) => Group("hole", x, foot, 0, 100,
        Cut(FormattableString.Invariant($"M {-wide / 2} 0 V {-wide * .7f} A {wide / 2} {wide / 2} 0 0 1 {wide / 2} {-wide * .7f} V 0 Z"), 34, "#F5C66E", "#DE9F45"),
        Cut(FormattableString.Invariant($"M {-wide / 2} 0 V {-wide * .7f} A {wide / 2} {wide / 2} 0 0 1 {wide / 2} {-wide * .7f} V 0 Z"), 0, "#6A3E5C", "#B0605A"));

    /// <summary>Sleeps in a matchbox.</summary>
    public static Node Asleep(Node who, float x, float foot, float size) => AsOne(
        Pic("pillow", x, foot + size * .5f, size * .62f),
        who,
        Duvet(x, foot + size * .3f, size * .84f, size * .26f, "#FF9DB8"),
        Pic("matchbox", x, foot + size * .22f, size));

    /// <summary>A room of a doll's house: the right half of a real one, without its furniture and windows.</summary>
    public static Node DollsRoom(Place place, float x, float y, float width, float height)
    {
        // The height of the small room shows 640 units of the real one, whatever its width.
        var scale = height / 640;
        // The shift puts the real room's x 960 on the right edge and its y -410 on the bottom
        // edge. With a height of 320 the scale is .5 and the view's y is 205 - 160 = 45, so -410
        // lands at 45 - 205 = -160, half the height below the middle. The mask cuts off the rest.
        return Group("room", x, y, width, height,
            new Mask(),
            Group("view", width / 2 - 960 * scale, 410 * scale - height / 2, World.Width, World.Height, new Backdrop(place) { Without = Furnishing.All | Furnishing.Window }).Sized(scale));
    }
}
