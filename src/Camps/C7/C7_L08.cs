/*
 * Holds the data of a lesson about cinema and clock times, and paints its pictures. Paint runs
 * once when the module is loaded and registers each drawing under a name; words, questions and
 * scenes then ask for it by that name. InTheHall frames a film in a dark hall, and Sheet draws the
 * poster with the dial from BareClock, which has no numbers and so still reads as a time from
 * behind.
 */
namespace Kestova.Camps;

/// <summary>Fox sees a poster's clock from behind and is hours early. When the film starts he sleeps, and the film is about him.</summary>
public sealed partial class C7_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The film starts at 7:45", "🎬");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Library,
        Place.Station,
        Place.Street,
        Place.Bedroom,
        Place.Theatre,
        Place.Classroom,
        Place.Station,
    ];

    /// <summary>
    /// Same length and order as Places: the fifth entry is jun with the bedroom, as in V5, the
    /// sixth pip with the theatre, as in V6. Change both lists together.
    /// </summary>
    public override string[] Hosts => ["pip", "owl", "owl", "mei", "jun", "pip", "panda", "bear"];

    public override Word[] Words =>
    [
        new("film", Film),
        new("cartoon", Cartoon),
        new("start", Start),
        new("end", End),
        new("poster", Poster),
    ];

    public override Phrase[] Phrases => ["The film starts at seven forty-five.", "When does it end?"];

    public override Phrase[] Tale => ["Fox reads the clock from behind.", ("At a quarter past four he sits in the cinema, alone with a mountain of popcorn.", "film")];

    /// <summary>
    /// These texts are keys, shared by Paint and everything that shows the picture. Names without a
    /// constant, such as "film about pirates", are typed out both in Paint and in V8 and must be
    /// kept equal by hand.
    /// </summary>
    const string Film = "rider on the screen", Cartoon = "mouse on many sheets", Start = "three two one", End = "the end", Poster = "poster 7:45", DrawnMouse = "drawn mouse", DrawnBus = "drawn bus", Goodbye = "last words of a film", Tablet = "cartoon on a tablet", Folds = "folds of velvet";

    /// <summary>
    /// The runtime calls this before any other method of the module, so the names exist before a
    /// scene asks for them. It has to stay static, without parameters or result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Film, 512, () => InTheHall("#BFE3FF", Flat("sand", 0, -180, 550, 140, "#E9B872", 10), Friend("zarir", -80, Pose.RideAHorse, .86f, -215), Pic("🎥", 175, -120, 230).Mirrored()));
        Sprite.Paint(End, 512, () => InTheHall("#5B6FD6", Text("The End", 150, 0, 0, 520, color: Color.White, weight: 800)));
        Sprite.Paint(Goodbye, () => [Text("The End", 160, 0, 0, 600, color: Color.White, weight: 800)]);
        // The inner folds are 56 wide at -205 and 205, so their edges at -177 and 177 leave the
        // light, 165 to each side, uncovered. The rail comes last and hides the tops of the folds.
        Sprite.Paint(Start, () =>
        [
            Flat("stage", 0, 0, 590, 560, "#3B2F55", 50),
            Pill("light", 0, 20, 330, 330, "#FFF1B8"),
            Text("3 2 1", 150, 0, 20, 330, weight: 800),
            .. new[] { -265, -205, 205, 265 }.Select(x => Flat("fold", x, 0, 56, 560, "#E5484D", 24)),
            Flat("rail", 0, 262, 600, 50, "#FFC93C", 20),
        ]);
        Sprite.Paint(Folds, 512, PaintFolds);
        Sprite.Paint(DrawnMouse, 512, canvas =>
        {
            Drawn.Line(canvas, "M 330 440 Q 450 470 470 370 Q 476 320 440 330", Ink, 16);
            // Ears, body, then head: each shape is filled and outlined before the next, so the
            // head covers the outlines of ears and neck beneath it. With all the fills first, the
            // ears would show through the head.
            foreach (var (shape, colour) in new[] { (Ring(150, 130, 72), "#FFC2D4"), (Ring(362, 130, 72), "#FFC2D4"), ("M 190 320 Q 150 490 196 490 H 316 Q 362 490 322 320 Z", "#7CC7F2"), (Ring(256, 232, 120), "#E9EDF5") })
            {
                Drawn.Fill(canvas, shape, colour, colour);
                Drawn.Line(canvas, shape, Ink, 14);
            }
            Drawn.Line(canvas, "M 214 214 v 26 M 298 214 v 26", Ink, 24);
            Drawn.Line(canvas, "M 216 284 Q 256 326 296 284 M 196 370 Q 120 380 110 310 M 316 370 Q 392 380 402 310 M 110 250 L 60 236 M 110 270 L 60 280 M 402 250 L 452 236 M 402 270 L 452 280", Ink, 12);
        });
        Sprite.Paint(DrawnBus, 512, canvas =>
        {
            foreach (var (shape, colour) in new[] { ("M 30 130 H 450 Q 490 130 490 180 V 370 H 30 Z", "#FFD34D"), ("M 60 170 H 150 V 250 H 60 Z M 180 170 H 270 V 250 H 180 Z M 300 170 H 450 V 250 H 300 Z",
                "#FFFFFF"), (Ring(130, 380, 46), "#8C93A6"), (Ring(390, 380, 46), "#8C93A6") })
            {
                Drawn.Fill(canvas, shape, colour, colour);
                Drawn.Line(canvas, shape, Ink, 14);
            }
        });
        // Sheet after sheet, and the pencil with which it was drawn.
        Sprite.Paint(Cartoon, 512, () => Group("", 0, 0, 620, 620,
        [
            .. new[] { -14, 11, -3 }.Select(turn => Flat("sheet", 0, 0, 440, 520, "#FFFBEF", 16).Edged(8, Ink).Turned(turn)),
            Pic(DrawnMouse, -10, 20, 400).Turned(-3), Pic("✏️", 200, -170, 250),
        ]));
        Sprite.Paint(Tablet, () => [Flat("tablet", 0, 0, 600, 440, "#2B2340", 46), Flat("screen", 0, 0, 530, 370, "#FFF7DC", 24), Pic(DrawnMouse, -130, -10, 300), Pic(DrawnBus, 120, -10, 270)]);
        Sprite.Paint("film about pirates", 512, () => InTheHall("#9FDCF7", Pic("⛵", 120, 60, 330), Friend("zarir", -90, Pose.Stand, .75f, -190, wears: "🏴‍☠️"), Flat("waves", 0, -215, 550, 70, "#3F93CC")));
        Sprite.Paint("film about a diver", 512, () => InTheHall("#2F8FC4", Friend("mei", -40, Pose.Swim, .8f, -100), Pic("🐙", 150, -130, 200), Pic("🐠", -170, 160, 120)));
        Sprite.Paint("drawn bus on the screen", 512, () => InTheHall("#BDE8F7", Flat("road", 0, -180, 546, 140, "#AEB6C6", 10), Pic(DrawnBus, 0, -20, 430)));
        Sprite.Paint("drawn rocket on the screen", 512, () => InTheHall("#2B2F6B", Pic("🚀", 0, 0, 440), Pic(DrawnMouse, -20, 30, 230)));
        Sprite.Paint("three in a ring", 512, () => InTheHall("#D9DFEA", Pill("ring", 0, 0, 400, 400, "#3B2F55"), Pill("light", 0, 0, 350, 350, "#FFF7DC"), Text("3", 300, 0, 0, 300, weight: 800)));
        Sprite.Paint("end with a sunset", 512, () => InTheHall("#FF9A6B", Pill("sun", 0, -60, 300, 300, "#FFE08A"), Flat("sand", 0, -190, 550, 130, "#B5683A"), Pic("🐎", 0, -70, 190), Text("The End", 110, 0, 160, 520, color: Color.White, weight: 800)));
        Sprite.Paint("end with a bow", 512, () => InTheHall("#B23A55", Friend("fox", -130, Pose.Bow, .55f, -215), Friend("bear", 130, Pose.Bow, .52f, -215), Text("The End", 120, 0, 150, 520, color: Color.White, weight: 800)));
        // i / 3 is the row, and % 2 shifts every other row: stone 4 in row 1 moves 20 to the
        // right, stone 7 in row 2 moves 20 to the left, so the joints don't line up.
        Sprite.Paint(Poster, 512, () => Group("", 0, 0, 620, 620,
        [
            Flat("wall", 0, 0, 610, 610, "#D99A6C", 50),
            .. InRows(12, 3, 200, 140).Select((at, i) => Flat("stone", at.X + i / 3 % 2 * 40 - 20, at.Y, 170, 110, "#C98558", 14).Earthen()),
            Sheet(0, 0, 1),
        ]));

        // A circle made of two half arcs, because an SVG arc that ends where it starts draws
        // nothing. Ring(130, 380, 46) starts at 84 380, goes 92 to the right and 92 back.
        static string Ring(int x, int y, int r) => $"M {x - r} {y} a {r} {r} 0 1 1 {2 * r} 0 a {r} {r} 0 1 1 {-2 * r} 0 Z";
    }

    /// <summary>A quarter to eight. Without numbers it tells another time from behind: a quarter past four.</summary>
    static Node BareClock(float x, float y, float size)
    {
        // From behind, a dial shows twelve hours minus its time: 12:00 - 7:45 = 4:15.
        var clock = Clock(7, 45, x, y, size);
        // ToArray finishes the walk through the tree before Destroy starts to change it.
        foreach (var number in clock.AllBelow<Label>().ToArray()) number.Node.Destroy();
        // Sine for x and cosine for y begin at the top and go clockwise by 30 degrees. At size 190
        // the marks sit 66.5 from the centre, and i = 3 lands at (66.5, 0). The ring looks the
        // same when mirrored.
        return clock.With(Enumerable.Range(0, 12).Select(i => Pill("mark", size * .35f * MathF.Sin(i * MathF.PI / 6), size * .35f * MathF.Cos(i * MathF.PI / 6), size * .05f, size * .05f, Ink)));
    }

    static readonly Color Ink = "#2B2340";

    /// <summary>
    /// Film pieces lie over the screen and count from its centre: x from -275 to 275, y from -250
    /// to 250. Sand at y -180, 140 high, thus ends on the lower edge. No Mask is added, so pieces
    /// must keep within that range themselves.
    /// </summary>
    static Node InTheHall(Color light, params IEnumerable<IPiece?> film) => Group("", 0, 0, 620, 620,
    [
        Flat("hall", 0, 0, 610, 580, "#2A2445", 50),
        Flat("screen", 0, 0, 550, 500, light, 20),
        .. film,
    ]);

    // The cartoon's poster: a fox, and the time.
    static Node Sheet(float x, float y, float size)
    {
        var sheet = Group("poster", x, y, 400, 540,
            Flat("paper", 0, 0, 400, 540, "#FFD84F", 24),
            Flat("sky", 0, 50, 340, 380, "#7B5BE0", 20),
            Pic("🦊", 0, 130, 230),
            BareClock(0, -58, 190),
            Text("7:45", 120, 0, -195, 380, color: Color.Red, weight: 800));
        // Scales the finished group, so the numbers above stay those of a 400 by 540 sheet; 1.6
        // makes it 640 by 864.
        sheet.Zoom = size;
        return sheet;
    }
}
