/*
 * Holds the frame of a lesson about furniture, its pictures and six of its activities. Paint hands
 * the drawings to Sprite under constant names when the module is loaded, and the scenes then call
 * for them by name through Pic. Small builders such as Walls, AtWindow and SofaBox stack pieces
 * from back to front and are shared by the activities. Each V method starts from a table of lines
 * and pages, fills a part from it and returns a finished tree of nodes. Lists taken from one table
 * are matched by position, so their order must not be changed on one side alone.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>A family buys a new sofa, and everybody wants the box.</summary>
public sealed partial class C10_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A new living room", "🛋️");

    /// <summary>
    /// Nine entries, as many as there are activities from V1 to V9. The third is the shop in which
    /// V3 plays and the eighth the classroom of V8, so a new entry belongs at the position of its
    /// activity.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Paper,
        Place.Shop,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Shop,
        Place.Museum,
        Place.Classroom,
        Place.Room,
    ];

    public override string ShopGoods => "🪑🖼️💡🕰️🪴🧺";

    /// <summary>
    /// Nine hosts in the same order as Places; the eighth, the owl, goes with the classroom.
    /// </summary>
    public override string[] Hosts => ["dad", "mum", "mum", "mum", "mum", "dad", "mei", "owl", "grandma"];

    /// <summary>
    /// These three names are used by Pic but aren't painted in Paint, unlike the pictures named
    /// further down.
    /// </summary>
    const string Cushion = "cushion", Curtains = "curtains", Armchair = "armchair";

    /// <summary>
    /// Pairs each word with the name of its picture. For most the two are the same text, but
    /// "painting" is drawn with "painted boat", and code that goes from word to picture has to
    /// allow for that, as V5 does.
    /// </summary>
    public override Word[] Words =>
    [
        new("furniture", Furniture),
        new("cushion", Cushion),
        new("curtains", Curtains),
        new("painting", Painting),
        new("armchair", Armchair),
        new("comfortable", Comfortable),
        new("satisfied", Satisfied),
        new("reason", Reason),
    ];

    /// <summary>
    /// A plain string becomes a phrase without a picture of its own; the pair in brackets adds one,
    /// here the old sofa.
    /// </summary>
    public override Phrase[] Phrases => ["We're going to buy a new sofa.", "What is your reason?", ("Because the old one is broken.", OldSofa)];

    public override Phrase[] Tale => ["Dad wants new furniture, and everybody gives a reason for or against.", "The cat sleeps in the empty box and is satisfied."];

    /// <summary>
    /// Apart from Seller, who is a friend and a speaker, each of these is the key of one
    /// Sprite.Paint call below. Use the constant instead of the text, so that painting and placing
    /// can't drift apart.
    /// </summary>
    const string Seller = "👨🏻‍💼",
        Painting = "painted boat", Furniture = "furniture", Reason = "reason", Comfortable = "comfortable", Satisfied = "satisfied", Spring = "thick spring",
        OldSofa = "old sofa", HoledCurtains = "curtains with holes", OddTable = "table with a book", Sofa = "blue sofa", DarkLamp = "lamp without light",
        Stripes = "stripes on a wall", LyingCushion = "cushion that lies", Tail = "tail of the cat", DollsChair = "chair of a doll", ThreeLegs = "chair of a doll on three legs";

    /// <summary>
    /// A module initializer is run by the runtime before other code of the module, so the names are
    /// known before a scene asks for them. It has to stay static, without parameters and without a
    /// result. The drawings are passed as lambdas and refer to each other by name, so the old sofa
    /// can use the spring although the spring is handed over further down.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The plain couch with nothing on it. The old sofa uses the same builder with another
        // colour, so both have one shape and can take each other's place in a scene.
        Sprite.Paint(Sofa, 512, () => Couch("#4F8FE8"));
        // Coordinates run from the middle of a square about 600 wide, with y going up. The shade
        // comes last and reaches down to -20, so it hides the top of the stand, which ends at 40.
        Sprite.Paint(DarkLamp, () =>
        [
            Flat("foot", 0, -260, 260, 50, "#8C6A4F", 24),
            Flat("stand", 0, -110, 34, 300, "#8C6A4F", 14),
            Group("shade", 0, 130, 420, 300, new Form("M36 4 H104 L136 96 H4 Z", "#7A80A8")),
        ]);
        // The frame is 600 by 500 and sky and sea together fill 500 by 400, which leaves a border
        // of 50 all round. The sea reaches up to -50 and the sky down to -80, so the overlap of 30
        // lets no frame show through. The boat comes last and floats on both.
        Sprite.Paint(Painting, () =>
        [
            Flat("frame", 0, 0, 600, 500, "#C98E3C", 30),
            Flat("sky", 0, 60, 500, 280, "#BFE8FF", 0),
            Pill("sun", 160, 130, 90, 90, "#FFC93C"),
            Flat("sea", 0, -125, 500, 150, "#3F9FE6", 0),
            Pic("⛵", -40, 0, 290),
        ]);
        // The sofa is last so that it stands in front of lamp and chair. It is called by its
        // constant, since the picture's name isn't simply "sofa".
        Sprite.Paint(Furniture, () =>
        [
            Pic("lamp", 170, 130, 280),
            Pic("🪑", -150, 110, 330),
            Pic(Sofa, 0, -90, 580),
        ]);
        // Question and answer side by side: two pictures of 400 with centres 280 apart, so they
        // overlap a little in the middle.
        Sprite.Paint(Reason, () =>
        [
            Pic("❓", -140, 0, 400),
            Pic("💡", 140, 0, 400),
        ]);
        // Nearly clear white stripes, so that the paper under them gives the colour and one
        // picture serves for every wall. The last two digits of the colour are its opacity, 3C of
        // FF or about a quarter.
        Sprite.Paint(Stripes, 1400, canvas =>
        {
            // The paint holds native memory, which using gives back as soon as the stripes are
            // drawn.
            using var white = new SKPaint { Color = (Color)"#FFFFFF3C" };
            // Starts at 25 and ends with the stripe at 1325, which makes 14 stripes of 50 with
            // gaps of 50. The margin is 25 on both sides, so the pattern is symmetrical.
            for (var x = 25; x < 1400; x += 100) canvas.DrawRect(x, 0, 50, 1400, white);
        });
        // Draws the standing cushion again as one that lies flat. The point 256, 256 is the middle
        // of the 512 canvas, so the cushion stays in its centre while it is stretched and turned.
        Sprite.Paint(LyingCushion, 512, canvas =>
        {
            // Canvas steps act on the drawing in reverse order: the cushion is first turned by 45
            // degrees and then made wider and half as high. With the two calls exchanged it would
            // be flattened first and then stand askew.
            canvas.Scale(1.3f, .5f, 256, 256);
            canvas.RotateDegrees(45, 256, 256);
            ((Sprite)"cushion").Paint(canvas, new(0, 0, 512, 512));
        });
        // Works on the raw canvas, where y goes down from the top left corner. The tail starts at
        // 500, near the lower edge, so that its end can be hidden behind cushions in V6.
        Sprite.Paint(Tail, 512, canvas =>
        {
            Drawn.Tube(canvas, "M 250 500 C 170 360 350 300 300 160 C 280 100 220 90 200 130", "#F9A640", 84);
            // Drawn after the tube, so the stripes lie on the fur. Each is about 78 long on a tube
            // 84 thick and so stays within its outline.
            foreach (var stripe in new[] { "M 208 372 L 282 398", "M 250 290 L 326 316", "M 268 206 L 346 200" }) Drawn.Line(canvas, stripe, "#D9771F", 22);
        });
        // The whole leg mirrors the one at -165 in ChairOfADoll, which has the same size and
        // height.
        Sprite.Paint(DollsChair, () => ChairOfADoll(Flat("leg", 165, -175, 50, 220, "#E65C8F", 14)));
        // The stump begins near the height of a whole leg but ends at -120. The piece that broke
        // off lies beside it, with its lower edge at -285, exactly where the other legs reach the
        // floor.
        Sprite.Paint(ThreeLegs, () => ChairOfADoll(Flat("stump", 165, -95, 50, 50, "#E65C8F", 6), Flat("leg", 215, -262, 160, 46, "#E65C8F", 14)));
        // The word is shown by somebody who feels it: the panda is drawn after the armchair and so
        // sits in front of its back. V7 and V9 use this picture as an outcome.
        Sprite.Paint(Comfortable, () =>
        [
            Pic(Armchair, 0, -50, 560),
            Friend("panda", 0, Pose.Sit, .85f, -235).Feels(Feeling.Asleep),
        ]);
        // The cat comes after the box and higher up, so she lies over its opening and isn't
        // covered by it.
        Sprite.Paint(Satisfied, () =>
        [
            Pic("open-box", 0, -110, 520),
            Pic("sleeping-cat", 0, 60, 400),
        ]);
        // The extra pieces are drawn last, on top of the couch. The spring sits at -70 from the
        // middle, and scenes that let Dad jump on it work from that number: with a sofa 950 wide
        // it is 70 * 950 / 600, or about 111, to the left of the sofa's centre.
        Sprite.Paint(OldSofa, 512, () => Couch("#B58490",
            Pic(Spring, -70, 10, 170),
            Pic("patch", 130, -10, 90),
            Pic("🪰", 210, 90, 44)));
        // Closed, and full of round holes: through the upper ones one sees the sky, through the others the lawn.
        Sprite.Paint(HoledCurtains, () =>
        [
            Box(0, -10, 596, 570, 20, "#FFFDF5", "#D9C6A8"),
            ClosedCurtains(0, -10, 500, 540),
            .. new[] { (-180, 150, 90), (-60, 60, 130), (110, 170, 100), (190, 40, 110), (-190, -30, 80), (60, -80, 150), (-110, -150, 110), (200, -170, 90), (-10, 200, 60), (70, -210, 60) }.SelectMany(at => new[]
            {
                Oval(at.Item1, at.Item2 + 4, at.Item3 + 18, at.Item3 + 18, "#8E1630", "#F2607A"),
                Oval(at.Item1, at.Item2, at.Item3, at.Item3, at.Item2 > 0 ? "#8CCBFA" : "#A5E086", at.Item2 > 0 ? "#E3F6FF" : "#5FB04C"),
            }),
        ]);
        // One thick wire, wound round and round.
        Sprite.Paint(Spring, () =>
        [
            .. Enumerable.Range(0, 6).SelectMany(i => new[]
            {
                Oval(0, -225 + i * 88, 330 - i * 14, 130, Color.Clear).Edged(42, "#65758F"),
                Oval(0, -219 + i * 88, 318 - i * 14, 112, Color.Clear).Edged(16, "#D5DEEC"),
            }),
        ]);
        // The left front leg reaches from 100 down to -280, while the half one on the right ends
        // at -65. Four books, 50 apart, fill the space under it from -281 up to -85, each second
        // one pushed 14 to the side. The front legs come after the table top's edge and are drawn
        // over it.
        Sprite.Paint(OddTable, () =>
        [
            Flat("leg", -165, -20, 40, 300, "#8C5A3C", 10),
            Flat("leg", 165, -20, 40, 300, "#8C5A3C", 10),
            Cut("M -285 -130 L 285 -130 L 225 -250 L -225 -250 Z", 12, "#E0A874", "#D0935E"),
            Flat("edge", 0, 115, 594, 46, "#B97C4B", 14),
            Flat("leg", -255, -90, 52, 380, "#A9744D", 12),
            Flat("half", 255, 20, 52, 170, "#A9744D", 12),
            .. new[] { "#4F8FE8", "#F2647A", "#57B04A", "#FFC93C" }.Select((cover, i) => Flat("book", 245 + i % 2 * 14, -258 + i * 50, 190, 46, cover, 8)),
        ]);
    }

    /// <summary>
    /// The pieces go from back to front, and lastLeg is put in before the seat so that the seat
    /// covers its upper end. Path text counts y downwards, unlike the other pieces: the wide edge
    /// of the seat, written as 70, lies at -70 and meets the front board at -72.
    /// </summary>
    static IEnumerable<IPiece?> ChairOfADoll(params IEnumerable<IPiece?> lastLeg) =>
    [
        .. new[] { -90, 90 }.Select(x => Flat("leg", x, -135, 40, 180, "#B83E6D", 12)),
        .. new[] { -130, 130 }.Select(x => Flat("post", x, 110, 44, 330, "#E65C8F", 20)),
        Box(0, 215, 300, 80, 34, "#FF9CC0", "#E65C8F"), Box(0, 100, 260, 46, 20, "#FF9CC0", "#E65C8F"), Pic("❤️", 0, 216, 70),
        Flat("leg", -165, -175, 50, 220, "#E65C8F", 14), .. lastLeg,
        Cut("M -150 -10 L 150 -10 L 205 70 L -205 70 Z", 14, "#FFC2D8", "#FF9CC0"), Box(0, -72, 420, 40, 18, "#FF8AB4", "#E65C8F"),
    ];

    /// <summary>A room with nothing in it, so that what is looked for is there once.</summary>
    static Node Walls(Color paper) => AsOne(
        Group("paper", 0, 300, 3400, 1000, new Shape { Color = paper.Lighter(.12f), Bottom = paper, Touchable = false }), Stretched(Stripes, 0, 300, 3400, 1000),
        Flat("floor", 0, -430, 3400, 480, "#D9A878", 0), Box(0, -192, 3400, 40, 0, "#FFFFFF", "#E6D8C2"));

    /// <summary>
    /// The short form is always by day.
    /// </summary>
    static Node EmptyRoom(Color paper, params IEnumerable<IPiece?> with) => EmptyRoom(Mood.Day, paper, with);

    /// <summary>
    /// Walls must come first, because it covers the room's backdrop and whatever follows is drawn
    /// on it. The paper ends at -200 and the floor begins at -190; the white skirting board from
    /// -212 to -172 hides that seam.
    /// </summary>
    static Node EmptyRoom(Mood hour, Color paper, params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, hour, [Walls(paper), .. with]);

    /// <summary>Long enough for three.</summary>
    static Node Couch(Color colour, params IEnumerable<IPiece?> on) => Group("", 0, 0, 600, 600,
    [
        Box(0, -20, 540, 190, 40, colour.Lighter(.06f), colour.Darker(.06f)),
        .. SideBySide(3, 162).Select(x => Box(x, -110, 158, 70, 26, colour.Lighter(.22f), colour.Lighter(.06f))),
        Box(0, -170, 500, 64, 12, colour.Darker(.04f), colour.Darker(.2f)),
        .. new[] { -262, 262 }.Select(x => Box(x, -120, 72, 170, 34, colour.Lighter(.04f), colour.Darker(.16f))),
        .. new[] { -240, 240 }.Select(x => Flat("foot", x, -220, 36, 40, "#6B4632", 8)),
        .. on,
    ]);

    /// <summary>
    /// Papers for Walls, which uses the colour as it is at the bottom and a lighter shade of it at
    /// the top. They are static fields because Color is converted from text and can't be a
    /// constant.
    /// </summary>
    static readonly Color Lilac = "#C9B3EC", Rose = "#FFC4D2", Green = "#B7DFB0", Sky = "#A9D4F2", Peach = "#FFD2A8", Night = "#7C7CC4";

    /// <summary>Curtains that are closed.</summary>
    static Node ClosedCurtains(float x, float y, float width, float height) => Group("drawn curtains", x, y, width, height, Cloth(0, width, height), Box(0, height / 2, width + 90, 34, 17, "#C98E5C"));

    /// <summary>
    /// Cuts the cloth into folds at most 100 wide, in two reds by turns. A width of 110 gives 2
    /// folds of 55, and each is drawn 6 wider than its share so that no gap shows between them. The
    /// width must be above zero, so in AtWindow the opening has to stay smaller than width + 60.
    /// There a width of 460 with 300 open gives two cloths of 110, from 150 to 260 on either side.
    /// </summary>
    static Node Cloth(float x, float width, float height) =>
        AsOne(SideBySide((int)MathF.Ceiling(width / 100), width / MathF.Ceiling(width / 100)).Select((side, i) => Box(x + side, 0, width / MathF.Ceiling(width / 100) + 6, height, 14, i % 2 == 0 ? "#EE3F5E" : "#D62C4C", i % 2 == 0 ? "#C92746" : "#B51F3C")));

    /// <summary>A tall window and its curtains, which leave so much of it open. Whoever is there stands behind them.</summary>
    static Node AtWindow(float x, float y, float width, float height, float open, Color sky, Color below, params IEnumerable<IPiece?> there) => Group("at the window", x, y, 0, 0,
        Pane(width, height - 40, sky, below).At(0, 10),
        AsOne(there),
        Cloth(-(width + 60 + open) / 4, (width + 60 - open) / 2, height), Cloth((width + 60 + open) / 4, (width + 60 - open) / 2, height),
        Box(0, height / 2, width + 150, 36, 18, "#C98E5C"));

    /// <summary>
    /// The frame is 25 wide, since the glass is 50 smaller in both directions, and the two bars
    /// come last to lie on it. AtWindow asks for a pane 40 lower than its curtains and lifts it by
    /// 10, so the cloth hangs 30 below the frame and the rod covers its top.
    /// </summary>
    static Node Pane(float width, float height, Color sky, Color below) => AsOne(
        Box(0, 0, width, height, 14, "#FFFDF5", "#E9DCC6"), Box(0, 0, width - 50, height - 50, 6, sky, below),
        Box(0, 0, 22, height - 50, 4, "#FFFDF5", "#E9DCC6"), Box(0, 50, width - 50, 22, 4, "#FFFDF5", "#E9DCC6"));

    /// <summary>The living room as one sees it when one looks up: its wall ends at the ceiling, from which a lamp hangs.</summary>
    static Node UnderTheCeiling(params IEnumerable<IPiece?> with) => View(Place.LivingRoom, 1.3f, 288, -430,
    [
        Walls(Green).At(0, -500),
        Group("ceiling", 0, 405, 2000, 310, new Shape { Color = "#FFFBF0", Bottom = "#EFDFC2", Touchable = false }),
        AsOne(SideBySide(7, 300).Select(x => Stroke($"M {x} -262 L {x * 1.5f} -560", 7, "#E2CDA8"))),
        Box(0, 250, 2000, 34, 0, "#FFFFFF", "#D9C6A8"),
        Glow(-330, 120, 900), Stroke("M -330 -430 L -330 -230", 12, "#8C6A4F"), Oval(-330, 430, 110, 34, "#D9A56E", "#A9744D"),
        Oval(-330, 92, 110, 110, "#FFFDF0", "#FFE38A"), Cut("M -380 -240 L -280 -240 L -200 -100 L -460 -100 Z", 14, "#F58296", "#D94A66"),
        .. with,
    ]);

    /// <summary>The painting flat on the ceiling.</summary>
    static Node OnTheCeiling() => AsOne(
        Cut("M 30 -280 L 420 -280 L 520 -500 L 40 -500 Z", 16, "#D9A04E", "#B97C34"), Cut("M 62 -302 L 404 -302 L 480 -478 L 72 -478 Z", 4, "#BFE8FF", "#D8F1FF"),
        Cut("M 62 -302 L 404 -302 L 426 -352 L 65 -352 Z", 4, "#3F9FE6", "#2F86CC"), Oval(410, 440, 60, 40, "#FFD95C", "#FFC93C"), Stretched("⛵", 230, 385, 190, 140));

    /// <summary>
    /// The rails are 240 apart at the top and 380 at the bottom, and dad's feet at -330 meet the
    /// upper rung. Only the pose varies, so the pages in V5 that use it show the same ladder at the
    /// same place.
    /// </summary>
    static Node OnTheLadder(Pose pose) => AsOne(
        Stroke("M 130 340 L 60 620 M 370 340 L 440 620", 40, "#D9A56E", "#A9744D"), Box(250, -470, 330, 34, 12, "#E7BD8C", "#B97C48"), Box(250, -345, 320, 40, 14, "#E7BD8C", "#B97C48"),
        Friend("dad", 250, pose, .86f, -330).Meant());

    /// <summary>
    /// Names the sofa in Bare because pages such as those in V1 and V7 set a sofa of their own in
    /// this room.
    /// </summary>
    static Node Home(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with).Bare(Furnishing.Sofa);

    /// <summary>
    /// The height of the view is fixed at 60; only the zoom and the sideways position change from
    /// page to page.
    /// </summary>
    static Node Near(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.LivingRoom, hour, zoom, x, 60, with).Bare(Furnishing.Sofa);

    /// <summary>The box of the new sofa. Whoever is in it looks out over its edge.</summary>
    static Node SofaBox(float x, params IEnumerable<IPiece?> inside) => Group("sofa box", x, 0, 0, 0,
    [
        Box(0, -110, 900, 70, 8, "#8A5A32", "#6E4526"),
        .. inside,
        Box(0, -265, 920, 300, 10, "#DCA468", "#B97C48"), Cut("M -460 115 L 460 115 L 510 200 L -510 200 Z", 12, "#EFC08A", "#DCA468"), Text("NEW SOFA", 84, 0, -275, 700, weight: 800, color: "#5E3A1E"),
    ]);

    /// <summary>
    /// Each entry is a page and the lines spoken on it, and a line brings along the pieces that
    /// belong to it. What should be there from the start goes into the page, and what comes with
    /// the words goes to the line. The spring at 129 lies on the one painted on the sofa: 240 - 70
    /// * 950 / 600 is about 129. The pages with "Oh, it's so comfortable …" and "Is it Thursday?"
    /// share zoom, position and sofa, so only hour and sleeper seem to change; keep them equal.
    /// </summary>
    public Node V1() => Pages.Of(new C10_L22_V1(),
        (Home(Pic(OldSofa, 330, 30, 1000)),
            [new("dad friendly", "Welcome to our living room! Everything here is very old.", Friend("dad", -560, Pose.Wave, 1.05f))]),
        (Page(Place.Kitchen, Pic(OddTable, 280, -90, 760), Friend("🐈", 280, Pose.Sleep, .8f, 80).Meant()), [new("dad", "This table has three and a half legs.", Friend("dad", -560, Pose.Point, 1.05f))]),
        (Near(Mood.Day, 1.6f, 300, Pic(OldSofa, 240, -30, 950)),
            [new("dad surprised", "And the sofa goes boing!", Pic(Spring, 129, -55, 300), Friend("dad", 129, Pose.Jump, .56f, 45).Bobs(0, 60, .2f, .3f).Bobs(0, 60, .9f, .3f).Meant())]),
        (Near(Mood.Night, 1.3f, -200, Glow(460, 100, 1400), Pic("lamp", 460, -60, 720)),
            [new("dad happy", "The lamp only works when I dance.", Friend("dad", -240, Pose.Dance, 1.1f))]),
        (Page(Place.Bedroom, Pic(HoledCurtains, 260, 30, 920), Pic("🐦", 260, 40, 260)),
            [new("dad surprised", "The curtains have more holes than cloth.", Friend("dad", -640, Pose.Head, 1.02f))]),
        (Home(Pic(OldSofa, 400, 30, 930)),
            [new("dad happy", "We're going to buy a new sofa because the old one is broken.", Friend("dad", -500, Pose.PointUp, 1.1f))]),
        (Page(Place.Street), [new("dad effort", "Here it is! What a big box!", Friend("dad", -560, Pose.Pull, 1.02f).AtIt(), Pic("📦", 260, -20, 820))]),
        (Near(Mood.Evening, 1.4f, -250, Pic(Sofa, 120, 90, 1200)), [new("dad", "Oh, it's so comfortable …", Friend("dad", 120, Pose.Sleep, 1.2f, -90))]),
        (Near(Mood.Night, 1.4f, -250, Pic(Sofa, 120, 90, 1200)),
        [
            new("dad tired", "Is it Thursday?",
            [
                Friend("dad", 120, Pose.Sit, .95f, -260),
                Friend("🐈", 470, Pose.Sleep, .8f, -90).Meant(), Pic(Cushion, -250, -60, 300).Turned(30), Pic(LyingCushion, -330, -330, 330),
            ]),
        ]),
        (Near(Mood.Day, 1.25f, 200, Pic(Sofa, 400, 30, 930)),
            [new("dad friendly", "Children, do you like the new sofa? Children?", Friend("dad", -500, Pose.Shout, 1.1f))]),
        (Page(Place.Garden),
            [new("dad laughs",
                "They don't want the sofa. They want the box!",
                SofaBox(380, Friend("mei", -200, Pose.Cheer, .95f, -260).Meant(), Friend("jun", 200, Pose.Cheer, .95f, -260).Meant()),
                Friend("dad", -520, Pose.Laugh, 1.05f))]),
        (Page(Place.Garden, Mood.Evening, Pic(Satisfied, 300, -60, 900)), [new("dad", "And look who's asleep in it. She's satisfied.", Friend("dad", -480, Pose.Mouth, 1.05f))]));

    /// <summary>
    /// Shows six things with a sentence and a page each, and then lets them be found in a dark
    /// room. Names, sentences and pages all follow the order of things, and only the questions are
    /// asked in another one.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("armchair", PictureOf("armchair"), "An armchair has two arms, but it can't hug.", "Grandpa is looking for his armchair."),
            ("cushion", PictureOf("cushion"), "A cushion is soft, and you can throw it.", "A cushion flew over here!"),
            ("curtains", PictureOf("curtains"), "Curtains close the window's eyes.", "It's night. Where are the curtains?"),
            ("painting", PictureOf("painting"), "A painting is a window that never changes.", "Please turn the painting upside down!"),
            ("lamp", "lamp", "A lamp is the sun of the evening.", "Click! Please find the lamp."),
            ("carpet", "carpet", "A carpet keeps the floor warm.", "Mouse lives under the carpet."),
        ];
        // Indexes into things, each used once. The 3 at the start asks for the painting first,
        // then 0 for the armchair, and 2 leaves the curtains for the end. A seventh thing would
        // need its index here to be asked for at all.
        int[] order = [3, 0, 4, 1, 5, 2];
        // Made before the room, because each thing in the room is wired to its OnItemClicked.
        var quiz = new C10_L22_V2_quiz();
        Tell(quiz, [.. order.Select(i => things[i].Asked)]);
        // While a word is read its sentence is heard.
        var part = new C10_L22_V2 { isQuiz = true, contentList = [.. things.Select(t => t.Name)], clipList = Spoken(things.Select(t => t.Told)) };
        // Bear tries everything out.
        Node[] tried =
        [
            EmptyRoom(Lilac, InArmchair("bear", 60, Pose.Cheer, 1.15f).Sized(1.15f).At(0, 40), Friend("mum", -640, Pose.Shoulders, 1)),
            EmptyRoom(Rose, Friend("bear", -480, Pose.Catch, 1.25f, holds: "empty hands").FacingRight(), Friend("mei", 650, Pose.Throw, 1.05f, holds: "empty hands"), Pic(Cushion, 560, 300, 560).Moves(0, 60, .1f, .9f)),
            EmptyRoom(Mood.Night, Night,
                AtWindow(330, 80, 860, 760, 240, "#1E2A66", "#5C6FC4", Pic("🌙", 30, 190, 170)),
                Cord("#FFD56A", 18, new(-150, 460), new(-160, 60), new(-156, -190)), Box(-156, -220, 48, 100, 20, "#FFD56A", "#E5A52F"),
                Friend("bear", -505, Pose.Point, 1.25f).FacingRight()),
            EmptyRoom(Green, Pic(Painting, 220, 60, 820), Friend("bear", -620, Pose.Wave, 1.15f)),
            EmptyRoom(Mood.Night, Night, Glow(260, 110, 1500), Pic("lamp", 260, -30, 780), Friend("bear", -460, Pose.Cheer, 1.15f).PutsOn("🕶️")),
            Page(Place.Kitchen, Stretched("carpet", 0, -270, 1300, 360), Friend("bear", 0, Pose.Sleep, 1.4f, -300), Pic("💤", 480, 160, 260)),
        ];
        // Gives each thing a node under its own name with a child "light" that holds its page.
        // Only the first light is active at the start. Zip pairs by position, so tried must list
        // its pages in the order of things: armchair, cushion, curtains, painting, lamp, carpet.
        var catalogue = new Node("tried") { With = { things.Zip(tried, (t, page) => new Node(t.Name) { With = { new Node("light") { With = { page }, Active = t == things[0] }.Fill() } }.Fill()) } }.Fill();
        // An empty node that marks a place far below the middle. The animation on the catalogue
        // takes it as its target, so it has to be in the scene too.
        var below = Group("below", 0, -1100, 0, 0);
        catalogue.Add(new C10_L22_V2_AnimateFromTo { targets = [new() { target = below, duration = .8f }] });
        // The names of the spots must match those in things, because the touched spot is what
        // reaches the quiz. The first piece after the measures is how the thing looks before the
        // touch, and the following ones are what it becomes: the window is first 220 open and then
        // 30. The mouse comes before the second rug and so peeps out from behind it.
        var taps = Group("to tap", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.LivingRoom, Mood.Night),
            Walls(Night),
            .. new[]
            {
                Spot("curtains", 60, 220, 420, 420, AtWindow(40, 215, 300, 370, 220, "#1E2A66", "#5C6FC4", Pic("🌙", 50, 90, 80)), AtWindow(40, 215, 300, 370, 30, "#1E2A66", "#5C6FC4")),
                Spot("painting", 470, 230, 360, 320, Pic(Painting, 470, 230, 360), Pic(Painting, 470, 230, 360).Turns(180, .1f, .7f)),
                // Nobody asks for it, so that the last thing isn't left alone.
                Spot("clock", 800, 265, 220, 220, Pic("clock 9:00", 800, 265, 210)),
                Spot("lamp", 760, -60, 400, 420, Pic("lamp", 760, -60, 420).Lit("#6A6E94"), Glow(760, 60, 900), Pic("lamp", 760, -60, 420)),
                Spot("armchair", -330, -130, 480, 480,
                    Pic(Armchair, -330, -130, 480),
                    Pic(Armchair, -330, -130, 480),
                    Friend("grandpa", -330, Pose.Sit, .88f, -300)),
                Spot("carpet", 480, -270, 560, 200,
                    Rug(480, -270),
                    Pic(Role.Of("mouse").Head, 480, -140, 270).Wobbles(8, .1f, .4f),
                    Rug(480, -285)),
                Spot("cushion", 60, -190, 280, 280, Pic(Cushion, 60, -190, 280).Turned(45),
                    Pic(Cushion, 60, -190, 280).Turned(45).Moves(200, 120, .05f, .4f).Moves(60, -190, .45f, .4f)),
            }.Select(thing => thing.Calls(quiz.OnItemClicked)),
            Host(Pose.Think),
        ]);
        // The room to tap is wrapped in Later, so the catalogue is there first. Both parts, the
        // word part and the quiz, belong to the same scene.
        return On(Place.LivingRoom, Scene(part, catalogue, Later(taps), below, quiz));

        // One size for the rug before and after, so that it only seems to slip down by 15 when the
        // mouse appears.
        static Node Rug(float x, float y) => Stretched("carpet", x, y, 560, 190);
    }

    /// <summary>
    /// Tells five plans, each with three pictures: the wish, the moment when Mum asks, and the
    /// reason. The second picture repeats the first with something added that hints at the reason,
    /// so pieces found in both should keep their places.
    /// </summary>
    public Node V4()
    {
        (string Who, string Plan, string Because, Node Wish, Node Begins, Node Why)[] plans =
        [
            ("mei", "We need a bigger table!", "Because ten friends are coming to dinner.",
                AsOne(SmallTable(), Friend("mei", -300, Pose.Jump, 1.25f)),
                // The first two are there.
                AsOne(SmallTable(), Friend("mei", -190, Pose.Point, 1.15f), Friend("🐸", -1150, Pose.Wave, .92f).Feels(Feeling.Hungry).Walks(-510, .1f), Friend("fox", -1400, Pose.Beg, .95f).Feels(Feeling.Hungry).Walks(-790, .1f)),
                Group("why", 0, 0, 0, 0,
                [
                    .. new[] { "fox", "bear", "panda", "rabbit", "owl", "jun", "pip", "zarir", "🐸", "🐮" }.Select((who, i) => Friend(who, -830 + i * 184,
                        i % 3 == 0 ? Pose.Cheer : Pose.Hold, .84f, i % 2 == 0 ? -330 : -400, holds: i % 3 == 0 ? null : "🍴")).OrderByDescending(friend => friend.Position.Y),
                    Box(0, -330, 1940, 330, 20, "#E5B07A", "#B97C48"),
                    .. SideBySide(10, 187).Select(x => Pic("🍽️", x, -215, 150)),
                ])),
            ("jun", "I want a red ceiling!", "Because then it's always sunset.",
                AsOne(Ceiling("#FFF9EC", "#F3E6CC"), Cut("M -990 -560 L 0 -560 C 70 -480 -70 -430 -20 -336 L -990 -336 Z", 0, "#F2405C", "#D62C4C"), Friend("jun", -300, Pose.PointUp, 1.2f, holds: "🖌️")),
                AsOne(Ceiling("#F2405C", "#D62C4C"), Box(0, -110, 2000, 880, 0, "#FF6A4A50", "#FFB05A10"), Friend("jun", -300, Pose.Cheer, 1.2f).PutsOn("🕶️")),
                Group("why", 0, 0, 0, 0,
                    // The whole room glows.
                    Box(0, 0, 2000, 1120, 0, "#FF5A4A90", "#FFB05A50"), Box(0, 420, 2000, 290, 0, "#E83F5B", "#FF9F4A"), Pic("soft light", 200, 260, 1300), Oval(200, 285, 330, 110, "#FFF3B8", "#FFD65C"),
                    Stretched("carpet", 0, -290, 1200, 250),
                    Friend("jun", 0, Pose.Sleep, 1.3f, -310).Feels(Feeling.Happy))),
            ("grandma", "No more carpet, please!", "Because my new shoes have wheels.",
                AsOne(Stretched("carpet", -80, -300, 800, 260), Friend("grandma", 420, Pose.Refuse, 1.1f)),
                AsOne(Stretched("carpet", -80, -300, 800, 260), Friend("grandma", 420, Pose.Hold, 1.1f, holds: "🛼")),
                Group("why", 0, 0, 0, 0,
                    Group("on wheels", -900, 0, 0, 0, Friend("grandma", 0, Pose.Cheer, 1.1f, -330), Pic("🛼", -75, -300, 170), Pic("🛼", 75, -300, 170)).Moves(100, 0, .2f, 1.6f), Friend("🐈", 700, Pose.Jump, 1).Feels(Feeling.Surprised))),
            ("dad", "We're going to buy new curtains.", "Because the neighbours know my pyjamas.",
                AsOne(Pic(HoledCurtains, 150, 90, 560), Friend("dad", -420, Pose.Point, 1.02f)),
                AsOne(Pic(HoledCurtains, 150, 90, 560), Pic("🦉", 194, 40, 170).Comes(.3f), Friend("dad", -420, Pose.Shoulders, 1.02f).Feels(Feeling.Worried)),
                Group("why", 0, 0, 0, 0,
                    Pic(HoledCurtains, 330, 80, 760),
                    Pic("🦉", 390, 12, 230),
                    Friend("dad", -380, Pose.Head, 1).Wears(Clothes.Pyjamas))),
            ("pip", "I'd like to keep the old sofa.", "Because all our stories are in it.",
                AsOne(Pic(OldSofa, 30, -40, 760), Friend("pip", 560, Pose.Hug, 1.25f)),
                AsOne(Pic("📖", 60, 0, 260).Moves(60, 290, .2f, 1), Pic(OldSofa, 30, -40, 760), Friend("pip", 560, Pose.PointUp, 1.25f), Pic("✨", 230, 330, 160).Comes(1)),
                Group("why", 0, 0, 0, 0,
                    Pic(OldSofa, 60, 90, 1200),
                    Friend("pip", -100, Pose.Read, 1.1f, -270),
                    Friend("mei", 230, Pose.Sit, 1.1f, -270),
                    Pic("📚", 700, -230, 260))),
        ];
        // One room for each plan, read by the same index as hours. A sixth plan without an entry
        // here would end in an index error while the scene is built.
        Place[] rooms = [Place.Kitchen, Place.Bedroom, Place.Library, Place.Bathroom, Place.LivingRoom];
        // Goes with rooms, entry by entry: the red ceiling is in the bedroom by day, and the old
        // sofa is kept in the living room at night.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Day, Mood.Night];
        // Mum asks at once.
        var scene = PictureForEachLine.Story(new C10_L22_V4(), [.. plans.SelectMany((p, i) => new (string, string, Node)[][]
        {
            [(p.Who, p.Plan, Page(rooms[i], hours[i], p.Wish, Mum(i, Pose.Think))), ("mum", "What is your reason?", Page(rooms[i], hours[i], p.Begins, Mum(i, Pose.Ask)))],
            [(p.Who, p.Because, Page(rooms[i], hours[i], p.Why))],
        })]);
        // The first one flies to the table while the others sit down.
        var (outside, leap) = (scene[0][0].Add(Group("outside", -1300, Ground, 0, 0)), scene[0][0].Add(Group("leap", -620, Ground + 200, 0, 0)));
        // Takes the first node called "mei" in the first group, which is the one in the picture of
        // the wish. First throws if there is none, so her plan has to stay at the top of the list.
        // The animation gets two targets, the point outside at -1300 and the higher one at -620,
        // and so these nodes are added to the page before it.
        scene[0].Tree().First(one => one.Name == "mei").Add(new C10_L22_V4_AnimateFromTo
        {
            targets =
        [
            new() { target = outside, duration = 1.6f },
            new() { target = leap, duration = 1.4f },
        ]
        });
        return scene;

        // Mum stands on the right, except in plans 2 and 4, where grandma at 420 and pip at 560
        // already are on that side.
        static Node Mum(int plan, Pose pose) => Friend("mum", plan is 2 or 4 ? -640 : 700, pose, 1.15f);
        // Used in both of mei's pictures, so that the table doesn't jump when the page changes.
        static Node SmallTable() => Pic("table", 230, -170, 400);
        // The white moulding from 319 to 337 covers the lower edge of the ceiling, which is at
        // 335. Jun's pages call it once in cream and once in red, with the same measures.
        static Node Ceiling(Color near, Color far) => AsOne(Box(0, 445, 2000, 220, 0, near, far), Box(0, 328, 2000, 18, 0, "#FFFFFF", "#D9C6A8"));
    }

    /// <summary>
    /// Plays four short scenes and then asks five questions, four of them about what was seen
    /// there. The fifth, about the reason, brings a new scene of its own.
    /// </summary>
    public Node V5()
    {
        (string Who, string Line)[][] talks =
        [
            [("mum", "Where shall we put the painting?"), ("dad effort", "Higher!"), ("mum laughs", "Now it's on the ceiling, dear.")],
            [("mei happy", "Cushion fight!"), ("jun laughs", "That's four for me!")],
            [("rabbit", "Who's behind the curtains?"), ("panda", "Nobody. I'm a wall.")],
            [("fox surprised", "Why is this armchair so warm?"), ("bear worried", "Because it's me.")],
        ];
        // One page for each talk above, in the same order. Times are start and length: the
        // painting flies from 2.6 to 3.4 and leaves at 3.5, the moment its flat copy appears on
        // the ceiling. Each cushion rises for .5 and falls for .5, and the next one starts .9
        // after it; they land at -300, -190 and -80 as a pile. With the one Jun holds that makes
        // his four.
        Node[] seen =
        [
            UnderTheCeiling(Pic(Painting, -70, -60, 340).Moves(60, 200, 2.6f, .8f).Leaves(3.5f), OnTheCeiling().Appears(3.5f), OnTheLadder(Pose.Cheer), Friend("mum", -680, Pose.PointUp, 1.5f, -830).Meant()),
            Home([
                Friend("mei", -560, Pose.Throw, 1.25f, holds: "empty hands").FacingRight(),
                Friend("jun", 560, Pose.Carry, 1.2f, holds: Cushion),
                // One after the other flies over to him.
                .. Enumerable.Range(0, 3).Select(i => Pic(LyingCushion, -160, -80 - i * 110, 370).Floating().Moves(20, 330, .1f + i * .9f, .5f).Moves(210, -300 + i * 110, .6f + i * .9f, .5f)),
                Pic("🪶", -160, 330, 150).Moves(-200, -100, .4f, 4),
                Pic("🪶", 30, 420, 130).Moves(-20, 0, .8f, 4),
            ]),
            EmptyRoom(Mood.Evening, Peach, AtWindow(260, 70, 800, 780, 210, "#F08A5C", "#FFD9A0", Friend("panda", 0, Pose.Stand, 1.2f, -410).Meant()), Friend("rabbit", -480, Pose.Ask, 1.25f).FacingRight()),
            View(Place.LivingRoom, Mood.Night, 1.5f, Glow(-560, 90, 1200), Pic("lamp", -620, -110, 600), Pic(Armchair, 200, -60, 860), Friend("bear", 200, Pose.Sit, 1.3f, -345), Friend("fox", 200, Pose.Sit, .72f, -290).Meant()),
        ];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("What did Dad put on the ceiling?", "painting", UnderTheCeiling(Until(
                OnTheLadder(Pose.Cheer),
                // It has fallen down, and he looks through it.
                OnTheLadder(Pose.Stand), Pic(Painting, 240, 140, 520).Turned(-8), Cut("M -170 0 L -120 -60 L -130 -130 L -50 -120 L 0 -175 L 50 -125 L 130 -135 L 120 -60 L 175 0 L 120 50 L 125 130 L 45 120 L 0 170 L -55 120 L -130 125 L -118 50 Z", 6, "#FFFDF5").At(250, 140),
                Pic(Role.Of("dad").Head, 250, 140, 330), Pic("💥", -60, 330, 220).Comes(.1f)), Friend("mum", -680, Pose.Head, 1.5f, -830).Meant())),
            ("Jun caught four soft things. What's one called?", "cushion", EmptyRoom(Rose, Until(
                Friend("jun", 0, Pose.Cheer, 1.25f),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic(LyingCushion, 0, -300 + i * 95, 440).Floating())), Friend("jun", 0, Pose.SitOnTheGround, 1.1f, 0).Feels(Feeling.Laughs).Meant()))),
            ("Panda was a wall behind them. What are they called?", "curtains", EmptyRoom(Mood.Evening, Sky, Friend("rabbit", -680, Pose.Think, 1), Until(
                Friend("panda", 180, Pose.Stand, 1.2f),
                AtWindow(180, 70, 800, 780, 520, "#F08A5C", "#FFD9A0", Friend("panda", 0, Pose.Cheer, 1.2f, -410).Meant())))),
            ("Fox sat on Bear. What did he want to sit on?", "armchair", EmptyRoom(Green, Until(
                AsOne(Friend("bear", -360, Pose.Shoulders, 1.2f), Friend("fox", 130, Pose.Think, 1.1f)),
                InArmchair("fox", 420, Pose.Cheer), Friend("bear", -360, Pose.Cry, 1.2f)))),
            ("Owl asks why. Bear says: \"Because it's soft!\" That's his …", "reason", EmptyRoom(Lilac, Pic(Armchair, 330, -110, 680), Friend("bear", 330, Pose.Sit, 1.15f, -330), Until(
                Friend("owl", -430, Pose.Ask, 1.15f), Pic(LyingCushion, -400, -330, 520), Friend("owl", -400, Pose.SitOnTheGround, 1.15f, -300).Feels(Feeling.Happy).Meant(), Pic("💡", -60, 330, 260).Comes(.2f)))),
        ];
        // The data begins with the four talks and goes on with the five questions, so answers[0]
        // belongs to data[4]. A talk has as many sounds as texts, made from the same rows. The
        // question about the painting isn't moved with Beside, since UnderTheCeiling already has a
        // view centred off the middle.
        var part = new C10_L22_V5
        {
            answers = [.. asked.Select(a => a.Answer)],
            data =
            [
                .. talks.Zip(seen,
                    (talk, page) => new Data
                    {
                        obj = page,
                        txt = [.. talk.Select(t => t.Line)],
                        sound = [.. talk.Select(t => Spoken(t.Line, t.Who))],
                    }),
                .. asked.Select(a => new Data
                {
                    obj = Later(Group("", 0, 0, World.Width, World.Height, a.Answer == "painting" ? a.Seen : a.Seen.Beside())),
                    txt = [a.Line],
                    sound = [Spoken(a.Line)],
                }),
            ],
        };
        // Leaves only the first talk in view at the start.
        foreach (var page in part.data.Skip(1)) page.obj!.Hide();
        // Has to contain every answer above. The carpet is never right, so one card is left over
        // even at the last question.
        string[] words = ["armchair", "curtains", "carpet", "cushion", "painting", "reason"];
        // The cards stand in a column from 300 down to -310. They are 112 high and 122 apart,
        // which leaves a gap of 10. The painting is the one word here whose picture has another
        // name.
        Node[] cards = [.. words.Select((word, i) => WordCard(word, 430, 112, 715, 300 - i * 122).WithPicture(word == "painting" ? Painting : word, 56).Calls(part.Choose))];
        // Finds the card by its name and the page by its first line, so the answer must be in
        // words and no two pages may begin with the same text; First would throw or take the wrong
        // page. The page is then tied to the card's "right" node.
        foreach (var (line, answer, _) in asked) cards.First(card => card.Name == answer)["right"].Add(new TellsOn { pictures = part.data.First(d => d.txt[0] == line).obj });
        // The pages go in first and the cards after them, so the cards lie on top.
        return Scene(part,
        [
            .. part.data.Select(d => d.obj),
            Later("buttons", AsOne(cards)),
        ]);
    }

    /// <summary>
    /// Dad shows his five purchases and asks for an opinion on each. Yes and No are his replies to
    /// the two possible answers, and IsTrue says which of them is right: for the lamp it is false,
    /// so the reply under No begins with "Right".
    /// </summary>
    public Node V6()
    {
        var part = new C10_L22_V6 { isTutorial = true, shouldISatisfied = Spoken("Should I be satisfied?") };
        // Two sentences, to go with the two pages that are placed in "Main" below.
        Tell(part, "I bought five new things this week.", "Tell me what you think!");
        (string Line, string More, bool IsTrue, string Yes, string No, Node Page)[] things =
        [
            ("My new chair is soft, strong and cheap.", "",
                true, "You're right! I'll sit in it all day.", "Why not? My back loves it!",
                Home(Pic(Armchair, 0, -60, 780), Until(
                    AsOne(Friend("dad", 0, Pose.Sit, 1, -320), PriceTag("$9", 400, -50, 170).Turned(12)),
                    Friend("dad", 0, Pose.Sit, 1, -320).Feels(Feeling.Yummy), Table(620, Ground, 560, 210), AsOne(new[] { "🥐", "🍜", "🍕" }.Select((meal, i) => Pic(meal, 440 + i * 180, -50, 180).Comes(.2f + i * .4f)))))),
            ("Can I read under this lamp?", "It doesn't light up. Shall I keep it?",
                false, "I can't see you! Are you sure?", "Right. I'll take it back.",
                Page(Place.LivingRoom, Mood.Night, Until(
                    AsOne(Pic(DarkLamp, 260, -30, 760), Friend("dad", -360, Pose.Ask, 1.1f)),
                    Friend("dad", -360, Pose.Push, 1.1f, holds: DarkLamp).Walks(120, .1f)))),
            ("Is it good when a clock goes backwards?", "",
                false, "But then it'll soon be yesterday!", "Right. I was late, and then early.",
                Page(Place.Kitchen, Clock(3, 0, 200, 60, 560).Leaves(.9f), Clock(2, 0, 200, 60, 560).Appears(.9f).Leaves(1.8f), Clock(1, 0, 200, 60, 560).Appears(1.8f), Pic("clockwise-rotation #F2647A", 200, 60, 920).Floating().Mirrored(), Until(
                    Friend("dad", -520, Pose.Think, .95f), Friend("dad", -520, Pose.Run, .95f).Walks(-640, .1f), Pic("🧳", 640, -240, 300)))),
            ("Is the cat satisfied with my cushions?", "",
                true, "Right! Where is she? I can't see her!", "Look how happy she is!",
                EmptyRoom(Peach, Furniture("sofa", 0, -380, 2), Until(
                    AsOne([.. SideBySide(4, 230).Select(x => Pic(Cushion, x, -40, 300).Turned(45)), Friend("🐈", 0, Pose.Sleep, 1.25f, -190).Meant()]),
                    // Only her tail looks out.
                    AsOne([Pic("❤️", 330, 240, 230).Bobs(0, 40, .2f), Pic(Tail, 60, 100, 330).Wobbles(12, .2f, 2), .. SideBySide(4, 200).Select((x, i) => Pic(Cushion, x, -90 + i % 2 * 30, 330).Turned(30 + i * 14)), Friend("dad", -760, Pose.Eyes, 1)])))),
            ("Can I open the door?", "There's a bookcase in front of it! Is that good?",
                false, "Then how do I get out?", "Right! Help, I'm in here!",
                EmptyRoom(Sky,
                    Box(200, 120, 700, 740, 16, "#FFFDF5", "#E2CDB0"), Box(200, 100, 600, 700, 8, "#B97C48", "#93592F"),
                    AsOne(new[] { 60f, 340 }.Select(x => Box(x, 270, 220, 280, 12, "#CF935C", "#A96B3B"))), Oval(-60, 40, 50, 50, "#FFE08A", "#E5A52F"),
                    Until(
                        AsOne(Bookcase(), Friend("dad", -420, Pose.Ask, 1.1f)),
                        Friend("dad", 230, Pose.Cheer, 1, -240).Floating().Feels(Feeling.Shouts).Meant(), Bookcase().Trembles(), Pic("📚", 300, 100, 190).Moves(560, -330, .1f, .6f), Friend("🐈", 740, Pose.Jump, 1.1f).Feels(Feeling.Surprised)))),
        ];
        // Called once for the picture before the answer and once for the one after it, where the
        // second trembles. The shared position makes them look like one bookcase.
        static Node Bookcase() => Furniture("bookcase", 230, -260, .8f);
        // One entry for each thing, empty where there is no second sentence. Only the lamp and the
        // door have one, and the empty entries keep the indexes in step.
        part.extraContents = [.. things.Select(t => t.More)];
        // The length of the first sentence when spoken, which tells when the second may follow it.
        part.extraTimes = [.. things.Select(t => Spoken(t.Line).Length)];
        var scene = YesOrNo(part, Place.Shop,
            [Group("Main", 0, 0, World.Width, World.Height,
                Later(Page(Place.Shop,
                [
                    Friend("dad", -420, Pose.Carry, 1.05f, holds: "📦"),
                    Pic(Armchair, 90, -160, 400),
                    Pic(DarkLamp, 400, -90, 520),
                    Pic("🕰️", 620, -220, 260),
                    Pic(Cushion, 830, -250, 190).Turned(45),
                ])),
                Later(Page(Place.Shop, Friend("dad", -60, Pose.Listen, 1.05f), Pic("📦", 520, -180, 380))))],
            [.. things.Select(t => ($"{t.Line} {t.More}".Trim(), t.IsTrue, t.Yes, t.No, t.Page))]);
        // Puts the first sentence alone back as the text, because the second is already in
        // extraContents and would otherwise stand there twice. This has to come after YesOrNo,
        // which is given the part and the joined texts.
        foreach (var (statement, thing) in part._twoStateList.Zip(things)) statement.Content = thing.Line;
        return scene;
    }

    /// <summary>
    /// Five statements with their replies to yes and to no. In each page the first piece in Until
    /// is what is seen with the question and the others are what follows the answer, while pieces
    /// outside it stay the whole time, like the dog and his spots. Several pieces at the beginning
    /// have to be bound with AsOne, or the second would count as part of the outcome.
    /// </summary>
    public Node V8() => YesOrNo(new C10_L22_V8(), Place.Classroom, [],
        ("I'm putting on my coat because it's cold. Is that a good reason?",
            true, "Right, that's a good reason for a coat.", "Then you'll turn blue like my hat!",
            Page(Place.Snow, Until(
                AsOne(Friend("owl", -160, Pose.Hold, 1.3f, holds: "🧥").Feels(Feeling.Worried).Trembles(), Pic("snowman", 480, -120, 560)),
                Friend("owl", -160, Pose.Wave, 1.3f, -370).PutsOn("🧥"), Pic("snowman", 480, -120, 560).Wobbles(8, .1f, 2)))),
        ("Fox is opening the fridge because he's tired. Is that why?",
            false, "Brr! A bed is warmer.", "Right. He's there because he's hungry.",
            Page(Place.Kitchen, OpenFridge(120), Until(Friend("fox", -230, Pose.Beg, 1.1f).Feels(Feeling.Hungry).FacingRight(), Friend("fox", -230, Pose.Eat, 1.1f, holds: "🍗").Feels(Feeling.Yummy), Friend("mouse", -640, Pose.Eat, 1.1f, holds: "🧀")))),
        ("<by=jun>I painted the dog because it's Tuesday. Is that a good reason?",
            false, "And what colour is he on Wednesday?", "Right. Tuesday isn't a reason.",
            Page(Place.Garden, Until(Friend("jun", -240, Pose.Hold, 1.2f, holds: "🖌️"),
                    Friend("jun", -240, Pose.Head, 1.2f).Feels(Feeling.Shy), Pic("🛁", -760, -200, 520), Pic("🫧", -740, 130, 300)),
                Pic("🐩", 420, -80, 620),
                Pill("red", 430, -110, 110, 90, "#F2647AE0"),
                Pill("blue", 540, -60, 100, 90, "#3D9BFFE0"),
                Pill("yellow", 350, -30, 90, 80, "#FFC93CE0"))),
        ("We want a sofa because the old one is broken. Good reason?",
            true, "Right, a spring in your trousers is a reason, too.", "Sit down on it, then! Boing!",
            Page(Place.Room, Until(AsOne(Pic(OldSofa, -200, 0, 950).Turned(-12), Friend("dad", 420, Pose.Fall, 1.05f)), Pic(Sofa, 0, 40, 1150), Friend("dad", 0, Pose.Sit, 1.05f, -350).Feels(Feeling.Happy)))),
        ("Bear is satisfied because his tummy is full. Is that why?",
            true, "Right, ten pancakes are in there!", "Look at his face! Not one pancake is left.",
            Page(Place.Kitchen, Pic(Armchair, -200, -90, 720),
                Until(Friend("bear", -200, Pose.Sit, 1.15f, -340).Feels(Feeling.Content), Friend("bear", -200, Pose.Sit, 1.15f, -340).Feels(Feeling.Asleep),
                    Pic("💤", 120, 380, 230), Friend("mouse", -740, Pose.Shout, 1.1f)),
                Table(450, -390, 500, 260), Stretched("crumbs", 450, -118, 360, 150))));

    /// <summary>
    /// Builds an open fridge from the closed one, with its food in view.
    /// </summary>
    static Node OpenFridge(float x)
    {
        var fridge = Fridge(x, -400, "🧀", "🥛", "🍎", "🥕", "🍰", "🍇");
        // The closed door would cover the food, so it is hidden and a narrow picture of an open
        // one is set 270 to the right. With x at 120, as in V8, that door stands at 390.
        fridge["door"].Hide();
        return AsOne(fridge, Stretched("scenery/fridge door", x + 270, -50, 150, 740));
    }
}
