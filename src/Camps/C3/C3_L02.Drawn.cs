/*
 * Paints the barn in pieces when the module is loaded, and hands out ready nodes for its inside,
 * its hay and its straw. PaintTheBarn registers the drawings by name; Inside, Hay and Straw ask
 * for them by the same names, so both sides must agree. Boards and Heap do the repeated work of
 * planks and hay for several drawings. Inside the drawings y grows downwards, unlike in the
 * scenes, where a greater y is higher up.
 */
namespace Kestova.Camps;

// The barn from outside and from inside, and who lives in it.
public sealed partial class C3_L02
{
    /// <summary>
    /// One drawing serves all hours: it is tinted bluish at night and warm in the evening, and
    /// white is used for any other mood.
    /// </summary>
    static Node Inside(Mood hour = Mood.Day) => WholeStage.Of("inside the barn").Lit(hour switch { Mood.Night => "#8C93DE", Mood.Evening => "#FFD9C4", _ => Color.White });

    static Node Hay(float x, float y, float width) => Pic("hay", x, y, width);

    static Node Straw(float x, float y, float width) => Pic("straw on the ground", x, y, width);

    [ModuleInitializer]
    internal static void PaintTheBarn()
    {
        // The order is from back to front. The posts end at 360, and the hay, whose top lies near
        // 190, is painted last and hides their feet.
        WholeStage.Paint("inside the barn", canvas =>
        {
            Boards(canvas, ["#BC7148", "#B0663F"], "#80432F");
            const string window = "M 330 -90 V -270 A 150 150 0 0 1 630 -270 V -90 Z";
            Drawn.Fill(canvas, window, "#9ADCFF", "#FFF6D2");
            Drawn.Line(canvas, window, "#FFF1DC", 22);
            Drawn.Line(canvas, "M 480 -410 V -90 M 335 -250 H 625", "#FFF1DC", 14);
            Drawn.Fill(canvas, "M -1000 -470 H 1000 V -410 H -1000 Z", "#9A5738", "#6E3A2C");
            foreach (var x in new[] { -800, 800 }) Drawn.Fill(canvas, $"M {x - 34} -470 h 68 V 360 h -68 Z", "#A9623F", "#6E3A2C");
            Heap(canvas, "M -1000 600 V 190 C -700 130 -420 230 -100 196 C 260 150 520 236 1000 170 V 600 Z");
        });
        // Its window is as wide as a cow.
        WholeStage.Paint("barn's wall", canvas =>
        {
            RedBoards(canvas);
            using var window = SKPath.ParseSvgPathData("M -400 -60 V -480 H 400 V -60 Z");
            // The casts are needed: from text to Color and on to Skia's colour are two
            // conversions, and C# doesn't chain them by itself.
            using var light = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(0, -200), 520, [(Color)"#FFE9A6", (Color)"#E89A50", (Color)"#7A3E36"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPath(window, light);
            Heap(canvas, "M -400 -60 V -110 C -200 -150 180 -90 400 -130 V -60 Z");
            Drawn.Line(canvas, "M -400 -60 V -480 H 400 V -60", "#FFF3E4", 30);
        });
        WholeStage.Paint("below the barn's window", canvas =>
        {
            // Repeats the wall's boards below the window, with the same joints, so a figure
            // between the two drawings seems to stand behind the sill. The clip reaches 416
            // because the frame, 30 wide, sticks out 15 beyond 400.
            canvas.ClipRect(new(-416, -60, 416, 600));
            RedBoards(canvas);
        });
        WholeStage.Paint("barn's shutters", canvas =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                Drawn.Fill(canvas, $"M {side * 3} -464 h {side * 382} V -72 h {side * -382} Z", "#FFF3DC", "#F3D5AC");
                Drawn.Line(canvas, $"M {side * 200} -455 V -82", "#E3BE90", 6);
            }
        });
        Sprite.Paint("hay", 768, canvas => Heap(canvas, "M 16 752 C 40 560 180 420 384 410 C 600 420 720 560 752 752 Z"));
        Sprite.Paint("straw on the ground", 768, canvas => Heap(canvas, "M 10 400 C 140 350 600 340 758 400 C 700 440 90 444 10 400 Z"));
        // "open/barn" and "open/barn snow": there is light in it.
        Sprite.Paint("open", 1024, (canvas, about) =>
        {
            ((Sprite)$"scenery/{about[0]}").Paint(canvas, new(0, 0, 1024, 1024));
            using var gate = SKPath.ParseSvgPathData("M 326 1000 V 536 H 698 V 1000 Z");
            using var light = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(512, 760), 330, [(Color)"#FFF0B0", (Color)"#F2A755", (Color)"#8A4636"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPath(gate, light);
            Heap(canvas, "M 326 1000 V 930 C 420 890 600 900 698 940 V 1000 Z");
            // Hinge and outer edge of each door, 130 apart. The outer edge is drawn lower, 560 to
            // 1020 against 536 to 1000, which makes the doors look swung open.
            foreach (var (from, to) in new[] { (326, 196), (698, 828) })
            {
                Drawn.Fill(canvas, $"M {from} 536 L {to} 560 V 1020 L {from} 1000 Z", "#D4503F", "#9C2F38");
                Drawn.Line(canvas, $"M {from} 542 L {to} 566 V 1010 L {from} 992 Z M {from} 542 L {to} 1010 M {to} 566 L {from} 992", "#FFF3E8", 13);
            }
        });
    }

    static void Boards(SKCanvas canvas, Color[] tops, Color foot)
    {
        using var between = new SKPaint { Color = foot.Darker(.3f) };
        canvas.DrawRect(-1000, -560, 2000, 1160, between);
        // A board is 149 wide and the next starts after 154, so 5 of the dark ground show between
        // them. The colours alternate, so tops needs at least two.
        for (var i = 0; i < 13; i++)
        {
            using var board = SKPath.ParseSvgPathData($"M {i * 154 - 1000} -560 h 149 V 600 h -149 Z");
            Clay.Fill(canvas, board, tops[i % 2], foot, hasRim: false, isWood: false);
        }
    }

    static void RedBoards(SKCanvas canvas) => Boards(canvas, ["#EA6350", "#E05848"], "#B93A3C");

    // Its straws stick out a little.
    static void Heap(SKCanvas canvas, string outline)
    {
        using var heap = SKPath.ParseSvgPathData(outline);
        Clay.Fill(canvas, heap, "#FFDB78", "#CF8B2C", hasRim: false, isWood: false);
        // The fixed seed gives the same straws each time a shape is painted.
        var (box, dice) = (heap.Bounds, new Random(7));
        Color[] straws = ["#FFF0AE", "#F7C755", "#E0A23A", "#B97726"];
        // One try for every 420 units of the bounding box: the hay, 736 by 342, gets 600. Tries
        // outside the outline are dropped.
        for (var i = 0; i < box.Width * box.Height / 420; i++)
        {
            var (x, y) = (box.Left + dice.NextSingle() * box.Width, box.Top + dice.NextSingle() * box.Height);
            if (!heap.Contains(x, y)) continue;
            // Up to 1.2 radians either way from level. The length counts from the middle, so a
            // straw measures 28 to 80, and only its middle must lie in the heap.
            var (rise, run) = MathF.SinCos(dice.NextSingle() * 2.4f - 1.2f);
            var length = 14 + dice.NextSingle() * 26;
            using var straw = new SKPaint { IsAntialias = true, Color = straws[i % straws.Length], StrokeWidth = 4.5f, StrokeCap = SKStrokeCap.Round };
            canvas.DrawLine(x - run * length, y - rise * length, x + run * length, y + rise * length, straw);
        }
    }
}
