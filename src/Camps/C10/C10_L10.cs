/*
 * Builds a lesson about measuring: its word and phrase lists, and activities returned as node
 * trees. Paint registers drawings under constant names, and the pages ask for them again by those
 * names through Pic. V1 tells the story, V2 pairs the words with pages by position, and V3 makes
 * the measuring tasks and wires them to a part object. Castle, Board, Yard and Boards are the
 * scenery that the pages share. In V3 the ruler and the things beside it take their lengths from
 * the same Centimetre, so the picture itself holds the right number.
 */
using static Kestova.Camps.SleepyDragon;

namespace Kestova.Camps;

/// <summary>Bear builds a castle without a ruler, and its door fits a mouse. Then he measures everybody.</summary>
public sealed partial class C10_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A castle for the stage", "🏰");

    /// <summary>
    /// Nine entries, as many as Hosts has, so add or remove in both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Shop,
        Place.Garden,
        Place.Farm,
        Place.Garden,
        Place.Room,
        Place.Theatre,
        Place.Hills,
        Place.Garden,
    ];

    /// <summary>
    /// The paintbrush is followed by an invisible variation selector, so this must be split by text
    /// element, not by char or rune, to give six goods.
    /// </summary>
    public override string ShopGoods => "🔨🪚🧰🪣🖌️🪛";

    public override string[] Hosts => ["bear", "bear", "bear", "jun", "bear", "mouse", "owl", "bear", "owl"];

    /// <summary>
    /// The order matters: V2 drops "board" and "exactly" by their text and matches the remaining
    /// five to its pages by position. A word that is moved, added or renamed here needs the same
    /// change there, also in the names given to PhotosBeside.
    /// </summary>
    public override Word[] Words =>
    [
        new("measure", Measure, "<by=mouse>I'm measuring this nail. It's three centimetres long.", "What do we do before we cut?"),
        new("board", Plank),
        new("hand saw", Saw, "The hand saw has sharp teeth. Mind your fingers!", "It sings zzzt and makes two pieces out of one."),
        new("screwdriver", Screwdriver, "Turn the screwdriver, and the screw goes in.", "It makes a screw dance round and round."),
        new("toolbox", Toolbox, "Everything sleeps in the toolbox at night.", "It's heavy, and it goes clack-clack when you carry it."),
        new("nail", Nail, "Bang! One nail holds two boards together.", "It has a flat head, and the hammer hits it."),
        new("exactly", Exactly),
    ];

    public override Phrase[] Phrases => [("How long is the screw?", "🔩"), ("It's three centimetres long.", "📏"), "Are you sure? Measure again."];

    public override Phrase[] Tale => ["Bear builds a castle without measuring, and only Mouse can get through the door.", "So they measure everything again."];

    /// <summary>
    /// Paint makes the drawings for Measure, Plank, Exactly, Flag and BoardEnd, while Saw,
    /// Screwdriver and Toolbox are emoji. Plank alone means this string, but C# passes over a
    /// constant when a name is called, so Plank(...) in V2 is a method.
    /// </summary>
    const string Measure = "ruler along a nail", Plank = "wooden board", Exactly = "board that fits",
        Saw = "🪚", Screwdriver = "🪛", Toolbox = "🧰", Nail = "nail", Flag = "striped flag", BoardEnd = "end of a board";

    // A centimetre on the table.
    const float Centimetre = 118;

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the drawings are
    /// registered before a page can ask for them. It has to stay static, without parameters and at
    /// least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The nail has to look three centimetres long, as the word's sentence says. Marks are 104
        // apart, so 0 is at -260 and 3 is at 52, with their middle at -104. The diagonal of a 222
        // square is about 314, close to 3 × 104 = 312.
        Sprite.Paint(Measure, () =>
        [
            Pic(Nail, -104, 96, 222).Turned(135),
            .. Ruler(-70, 5, 104, [0, 1, 2, 3, 4, 5]),
        ]);
        // Stripes are 68 high but only 66 apart, so each overlaps the next by 2 and no seam shows.
        // Five of them, with red on the even ones, give red at top and bottom.
        Sprite.Paint(Flag, () =>
        [
            Flat("pole", -230, 0, 40, 590, "#A9704A", 16),
            .. Enumerable.Range(0, 5).Select(i => Flat("stripe", 50, 230 - i * 66, 500, 68, i % 2 == 0 ? Color.Red : Color.White, 0)),
        ]);
        // The path is 118 high, from -59 to 59, which equals Centimetre, but it is written out and
        // won't follow if that constant changes.
        Sprite.Paint(BoardEnd, () => [Cut("M -300 -59 H 300 V 59 H -300 Z", 18, "#D9A56E", "#C08552")]);
        // The board is drawn upright and the whole group is turned, so grain and knot keep their
        // places on the wood.
        Sprite.Paint(Plank, () =>
        [
            Group("", 0, 0, 600, 600,
                Flat("board", 0, 0, 230, 590, "#D9A56E", 20),
                Flat("grain", -50, 30, 14, 430, "#C08552", 7),
                Flat("grain", 20, -40, 14, 470, "#C08552", 7),
                Pill("knot", 70, 90, 50, 80, "#A9704A")).Turned(-38),
        ]);
        // The inner edges of the posts are at -220 and 220, and the board is 440 wide, so it
        // touches both. Ten steps of 44 are also 440, which puts the ruler's 0 and 10 right at the
        // board's ends.
        Sprite.Paint(Exactly, () =>
        [
            Flat("post", -260, 110, 80, 330, "#A9704A", 10),
            Flat("post", 260, 110, 80, 330, "#A9704A", 10),
            Flat("board", 0, 110, 440, 170, "#F2A65A", 6),
            Flat("grain", 0, 140, 360, 12, "#C98E5C", 6),
            Flat("grain", 30, 80, 300, 12, "#C98E5C", 6),
            .. Ruler(-150, 10, 44, [0, 5, 10]),
        ]);
    }

    // From its 0 on the left it reaches as far on the right.
    static IEnumerable<Node> Ruler(float y, int marks, float apart, int[] numbers) =>
    [
        Flat("ruler", 0, y, 590, 170, "#8ADBC0", 20),
        .. Enumerable.Range(0, marks + 1).Select(i => Flat("mark", (i - marks / 2f) * apart, y + 50, 10, 60, "#24406B", 4)),
        .. numbers.Select(i => Text($"{i}", 78, (i - marks / 2f) * apart, y - 28, 120, weight: 800)),
    ];

    /// <summary>A castle of boards, and how high its door is.</summary>
    static Node Castle(float x, float size, float door)
    {
        // The group's origin is the middle of the castle's foot, and heights count up from there:
        // the wall is 480 high and centred at 240, so it stands on 0. The door is centred at half
        // its height for the same reason, and its width follows at .62 of the height. Later pieces
        // cover earlier ones, so the frame must come after the wall and the door after the frame.
        var castle = Group("castle", x, -345, 0, 0,
        [
            Flat("wall", 0, 240, 640, 480, "#D9A56E", 14),
            .. SideBySide(6, 104).Select(at => Flat("gap", at, 240, 8, 480, "#B9803A", 0)),
            Flat("left tower", -340, 330, 190, 660, "#C98E5C", 14),
            Flat("right tower", 340, 330, 190, 660, "#C98E5C", 14),
            .. new[] { -400f, -280, 280, 400 }.Select(at => Flat("top", at, 680, 70, 90, "#C98E5C", 10)),
            .. SideBySide(4, 150).Select(at => Flat("top", at, 505, 80, 80, "#D9A56E", 10)),
            // Painted by Fox: what was red stayed red.
            AsOne(SideBySide(9, 68).Select((at, i) => ShapeOf("triangle", at, 432, 74, i % 3 == 0 ? "#E5484D" : i % 3 == 1 ? "#FFC93C" : "#3D9BFF").Turned(180))),
            AsOne(new[] { -340f, 340 }.SelectMany(at => new[] { Box(at, 470, 90, 150, 45, "#8FD4FF", "#5AAEE6").Edged(12, "#8A5A3C"), Flat("stripe", at, 600, 190, 34, "#E5484D", 4) })),
            Flat("frame", 0, door / 2 + 6, door * .62f + 30, door + 18, "#8A5A3C", door * .3f),
            Flat("door", 0, door / 2, door * .62f, door, "#5A3B22", door * .28f),
        ]);
        // Scaling works from the foot, so a bigger castle grows upwards and stays on the ground.
        // The door grows too: 130 at size 2.9 looks 377 high.
        castle.Scale = new(size);
        return castle;
    }

    /// <summary>
    /// The sign is flipped on the way to Turned, so a board given -4 is turned by 4.
    /// </summary>
    static Node Board(float x, float y, float width, float turned = 0) => Flat("board", x, y, width, 64, "#D9A56E", 12).Turned(-turned);

    /// <summary>
    /// The loose boards come first and so lie beneath the page's own pieces. Pieces can be given
    /// one by one or as a single bracketed list, which a page needs when it spreads computed rows
    /// among them.
    /// </summary>
    static Node Yard(Backdrop at, params IEnumerable<IPiece?> with) => Page(at,
    [
        Board(-660, -330, 420, -4),
        Board(-600, -300, 420, 6),
        Board(700, -330, 460, 3),
        .. with,
    ]);

    /// <summary>
    /// The door carries the plot: 130 high while nothing is measured, 450 once it fits Fox. Fox
    /// starts running at .2 for 1.3 and arrives at 1.5, just before the bump and the new pose at
    /// 1.6. In the close view the door reaches from -330 to 0 and the marks are 22 apart, so mark
    /// 15 (15 × 22 = 330) meets its top, as Mei says. Only the number 15 is lowered by 18, because
    /// the ruler ends at 10 and the text would stick out. The nails' angles come from i * 47 % 160,
    /// so they look scattered but are the same each time.
    /// </summary>
    public Node V1() => Story(
        ([("bear proud", "I'm going to build the castle for our play!")],
            Yard(new(Place.Farm), Friend("bear", 0, Pose.Carry, 1.3f, holds: Plank), Pic(Plank, 480, -130, 430))),
        ([("owl friendly", "Don't forget to measure the boards first.")],
            Yard(new(Place.Farm), Friend("owl", -350, Pose.Hold, 1.25f, holds: "📏"), Friend("bear", 330, Pose.Stand, 1.15f))),
        ([("bear happy", "Bears don't measure. Bears have good eyes!")],
            View(Place.River, 1.5f, 0, 60, Friend("owl", -620, Pose.Head, 1.3f, -480), Friend("bear", 180, Pose.Eyes, 2.1f, -860))),
        ([("jun", "Here's the toolbox. I've got the hand saw and a hundred nails.")],
            Yard(new(Place.Farm),
                Friend("jun", -200, Pose.Carry, 1.25f, holds: Toolbox),
                Pic(Saw, 150, -180, 330),
                AsOne(InRows(36, 12, 44, 46, 560, -290).Select((at, i) => Pic(Nail, at.X + i / 12 * 20, at.Y, 190).Turned(i * 47 % 160))))),
        ([("bear happy", "Zzzt, zzzt, bang, bang! Finished!")],
            Yard(new(Place.Theatre), Castle(220, .95f, 130), Friend("bear", -460, Pose.PointUp, 1.05f, holds: "🔨").Feels(Feeling.Proud))),
        ([("fox", "The king is coming home! Bonk!")],
            Yard(new(Place.Theatre),
                Castle(240, 1, 130),
                Friend("fox", -900, Pose.Run, 1.1f, wears: Crown).FacingRight().Moves(-230, Ground, .2f, 1.3f).Does(Pose.Head, 1.6f),
                Pic("💥", -10, 210, 240).Comes(1.6f))),
        ([("mouse proud", "Thank you, Bear. It's exactly my size!")],
            // The same little door from near.
            Yard(new(Place.Theatre), Castle(160, 2.9f, 130), Friend("mouse", 160, Pose.Wave, 1), Friend("bear", -560, Pose.Shoulders, 1.2f))),
        ([("mei", "This door is fifteen centimetres high."), ("bear worried", "Are you sure? Measure again!")],
            // So near that the ruler can be read, and the faces are as big as the castle.
            Yard(new(Place.Theatre),
            [
                Box(80, 60, 760, 1080, 0, "#D9A56E", "#C98E5C"),
                .. SideBySide(3, 190).Select(x => Flat("gap", x + 80, 60, 8, 1080, "#B9803A", 0)),
                Flat("door", -90, -165, 250, 330, "#5A3B22", 100),
                Friend("mouse", -90, Pose.Wave, .7f),
                Flat("ruler", 150, -165, 170, 350, "#8ADBC0", 16),
                .. Enumerable.Range(0, 16).Select(i => Flat("mark", 85, -330 + i * 22, i % 5 == 0 ? 46 : 26, 6, "#24406B", 3)),
                .. new[] { 5, 10, 15 }.Select(i => Text($"{i}", 70, 175, -330 + i * 22 - (i == 15 ? 18 : 0), 110, weight: 800)),
                Friend("mei", -610, Pose.Kneel, 1.9f, -760).FacingRight(),
                Friend("bear", 740, Pose.Shrug, 1.5f, -700),
            ])),
        ([("bear shy", "May I have the ruler, please?")],
            View(Place.River, Mood.Evening, 1.3f, 0, 60, Friend("bear", -320, Pose.Beg, 1.5f, -430), Pic(Toolbox, 400, -245, 370), Friend("owl", 400, Pose.Hold, 1.05f, -120, "📏").Meant())),
        ([("fox laughs", "Hee, hee! Don't measure my tummy!")],
            Yard(new(Place.Farm, Mood.Evening), Friend("fox", 160, Pose.Laugh, 1.35f), Friend("bear", -260, Pose.Kneel, 1.15f).FacingRight(), Pic("tape-measure", 40, -60, 260))),
        ([("fox happy", "It fits exactly!")],
            Yard(new(Place.Theatre, Mood.Evening), Castle(160, 1.15f, 450), Friend("fox", 160, Pose.Dance, .84f, wears: Crown), Friend("bear", -600, Pose.Clap, 1.15f))),
        ([("pip surprised", "Help! I'm wearing a castle!")],
            Yard(new(Place.Theatre, Mood.Evening),
                Group("both", 0, 0, 0, 0, Friend("pip", 0, Pose.Run, 1.3f, -230), Castle(0, .62f, 10).At(0, -330)).Moves(420, 0, .4f, 4),
                Friend("bear", -660, Pose.Run, 1.05f).FacingRight(),
                Friend("fox", -400, Pose.Run).FacingRight())));

    /// <summary>
    /// Five words are left: measure, hand saw, screwdriver, toolbox, nail. The first two lists hold
    /// five pages each in that same order, and the last holds two extra pages, for brush and flag,
    /// that belong to none of the words. The saw's strokes on the log are chained by time: they
    /// start at .1, .5, .9 and 1.3 and last .4 each, so changing one length means moving the later
    /// starts.
    /// </summary>
    public Node V2() => TellAndAsk([.. Words.Where(w => w.Text is not ("board" or "exactly"))],
    [
        Page(Place.Shop,
            Table(60, Ground, 820, 110),
            Box(60, -195, 700, 80, 14, "#8ADBC0", "#5DB89D"), AsOne(Enumerable.Range(0, 6).Select(i => Text($"{i}", 56, -240 + i * 120, -195, 90, weight: 800))),
            Pic(Lies(Nail), -60, 30, 360),
            Friend("mouse", 270, Pose.Point, .8f, -155).Meant()),
        Page(Place.Garden,
            // It looks at the saw's teeth.
            Friend("🐊", 330, Pose.Stand, .62f),
            Big("🪵", 0, -190, 460),
            Pic(Saw, 0, 60, 560).Moves(70, 10, .1f, .4f).Moves(-60, 0, .5f, .4f).Moves(70, -30, .9f, .4f).Moves(-30, -40, 1.3f, .4f)),
        Page(Place.Room,
            Screw(60, -160),
            Box(60, -330, 760, 100, 14, "#D9A56E", "#B97C48"),
            Pic(Screwdriver, 60, 30, 350).Turned(135).Wobbles(8, .2f).Wobbles(8, .9f)),
        Page(Place.Room, Mood.Night,
            Pic(Saw, -60, 40, 310), Pic("🔨", 180, 60, 310), Pic(Screwdriver, 50, 80, 280),
            Big(Toolbox, 60, -140, 500),
            Pic("💤", 330, 190, 180).Comes(.4f)),
        Page(Place.Garden,
            Pic(Nail, 0, 30, 440).Turned(45).Moves(0, -30, .6f, .1f).Moves(0, -70, 1.2f, .1f),
            Box(60, -270, 900, 90, 12, "#C98E5C", "#9A6B45"), Box(0, -182, 420, 86, 12, "#F2CF9E", "#D9A56E"),
            Friend("mouse", 330, Pose.Ears, .62f, -195))
    ],
    [
        // The tools at work on something else.
        View(Place.Kitchen, Mood.Day, 1.3f, Table(0, -430, 1500, 150), Pic("🎂", 0, 10, 540),
            Flat("ruler", 0, -275, 780, 110, "#8ADBC0", 14), AsOne(SideBySide(9, 84).Select((x, i) => Text($"{i}", 60, x, -275, 90, weight: 800))),
            Friend("mouse", 560, Pose.Hold, 1.1f, -235, Saw).Meant()),
        // There is a penguin in the ice.
        View(Place.Snow, Mood.Day, 1.3f, Friend("🐧", 0, Pose.Wave, 1.1f, -400),
            Box(-140, -170, 280, 460, 20, "#BDE8FF", "#6DB9EE").Moves(-330, -170, .7f, .6f), Box(140, -170, 280, 460, 20, "#BDE8FF", "#6DB9EE").Moves(330, -170, .7f, .6f),
            Pic(Saw, 40, 190, 620).Moves(-60, 170, .1f, .3f).Moves(-390, 230, .7f, .6f)),
        View(Place.Room, Mood.Evening, 1.3f, Plank(0, -360, 760, 110, "#D9A56E"), Screw(0, -205), Pic(Screwdriver, 0, 110, 540).Turned(135).Wobbles(9, .2f).Wobbles(9, .9f),
            Friend("mouse", -270, Pose.Dance, 1, -305).Meant()),
        View(Place.Street, Mood.Day, 1.3f, Friend("jun", -1000, Pose.Pull, 1.4f, -430).FacingRight().Moves(-370, -430, .2f, .8f), Pic(Saw, 0, 60, 300).Turned(60), Pic("🔨", 220, 70, 300), Pic(Toolbox, 110, -180, 520)),
        View(Place.LivingRoom, Mood.Day, 1.3f, Plank(60, -360, 800, 110, "#D9A56E"), Pic(Nail, 130, -60, 520).Turned(45), Friend("mouse", -240, Pose.Hold, 1.2f, -305, "🔨").Meant(), Pic("💥", 130, 200, 260).Comes(.5f)),
    ],
    [
        // What comes last: the paint and the flag.
        View(Place.Garden, Mood.Day, 1.3f, Box(250, -130, 330, 560, 12, "#D9A56E", "#B97C48"), Box(250, 50, 330, 200, 12, "#E5484D", "#C9333B"), Friend("fox", -130, Pose.Hold, 1.05f, -400, "🖌️").FacingRight()),
        View(Place.Farm, Mood.Day, 1.3f, Friend("bear", 0, Pose.Hold, 1.1f, -400, Flag)),
    ])
    // Each lies beside other work.
    .PhotosBeside(("hand saw", "2,4"), ("nail", "1,2"), ("screwdriver", "3,4"), ("measure", "1,5"), ("toolbox", "5,6"));

    // From its 0 on, and as far as it is needed. One thing lies above it, and one below: only what is asked for gives the right number.
    static Node Measured(float from, float y, int marks, Node above, Node below) => AsOne(
        Group("ruler", from + marks * Centimetre / 2, y, marks * Centimetre + 130, 150,
        [
            Flat("wood", 0, 0, marks * Centimetre + 130, 150, "#8ADBC0", 20),
            .. Enumerable.Range(0, marks + 1).SelectMany(i => new[]
            {
                Flat("mark", (i - marks / 2f) * Centimetre, 45, 10, 60, "#24406B", 4),
                Text($"{i}", 64, (i - marks / 2f) * Centimetre, -30, 110, weight: 800),
            }),
        ]),
        above.At(from + above.Width / 2, y + 82 + above.Height / 2), below.At(from + below.Width / 2, y - 82 - below.Height / 2));

    /// <summary>
    /// The cast cuts the number of gaps down to whole boards: a width of 1260 gives 6, and 1920
    /// gives 10. A width under 190 gives none.
    /// </summary>
    static Node Boards(float x, float y, float width, float height) => AsOne(
        Box(x, y, width, height, 0, "#D9A56E", "#C98E5C"),
        AsOne(SideBySide((int)(width / 190), 190).Select(at => Flat("gap", x + at, y, 8, height, "#B9803A", 0))));

    /// <summary>What is measured is where it will be used, and a moment later it is.</summary>
    public Node V3()
    {
        // These lengths must also be the widths of their groups, because Measured puts a thing's
        // left edge on the 0 by half its Width. The screw is 354 wide and starts at -60, so it
        // ends at 294, exactly on mark 3. The other thing at each ruler must differ in length, or
        // reading the wrong one would still give the right number, and the ruler needs at least as
        // many marks as the longer one has centimetres.
        const float screw = 3 * Centimetre, window = 4 * Centimetre, feather = 5 * Centimetre, hammer = 2 * Centimetre;
        // Created first, because the button, the fields and the scene refer to it. Texts, clips
        // and pages are all taken from the one array below, so a question and its outcome share an
        // index and rows can be moved as a whole.
        var part = new C10_L10_V3();
        (string Line, Node At, string Says, Node Used)[] asked =
        [
            ("How long is the screw?",
                Page(Place.Theatre,
                    Boards(330, 60, 1260, 1080),
                    Flat("frame", 730, -60, 350, 620, "#8A5A3C", 150), Flat("door", 730, -70, 300, 590, "#5A3B22", 130), Friend("mouse", 730, Pose.Think, 1, -330),
                    Measured(-60, 40, 4, Group("screw", 0, 0, screw, 190,
                    [
                        Flat("body", 0, 0, screw, 100, "#7F8FAA", 10),
                        Flat("head", 26 - screw / 2, 0, 52, 190, "#4A5A78", 14),
                        .. SideBySide(7, 40).Select(x => Flat("thread", x + 24, 0, 12, 140, "#4A5A78", 5)),
                    ]), IronNail(2)),
                    Friend("bear", -600, Pose.Hold, 1.35f, -430, Screwdriver)),
                "The door is strong now.",
                Yard(new(Place.Theatre), Castle(330, 1.05f, 400),
                    Box(330, -130, 300, 430, 30, "#C98E5C", "#9A6B45"), AsOne(new[] { (220f, 45f), (440, 45), (220, -305), (440, -305) }.Select(at => Pill("screw", at.Item1, at.Item2, 44, 44, "#E4EAF4"))),
                    Friend("🐘", -90, Pose.Push, 1.2f).FacingRight(), Friend("mouse", 250, Pose.Laugh, .7f, 227).Meant())),
            ("And this pencil? How many centimetres?",
                Page(Place.River,
                    Box(250, 130, 1300, 760, 20, "#E7BD8C", "#D9A56E"), Box(250, 130, 1220, 690, 6, "#FFFDF5"),
                    Pic(Silhouette("🐉", "#D8E4EE"), 560, 300, 330),
                    Measured(-270, 40, 8, IronNail(4), Pencil(7)),
                    Friend("bear", -680, Pose.Think, 1.2f, -430)),
                "Now I can draw a dragon.",
                Yard(new(Place.River), Box(200, 30, 860, 720, 20, "#E7BD8C", "#D9A56E"), Box(200, 30, 790, 650, 6, "#FFFDF5"), Pic(Silhouette("🐉", "#D8E4EE"), 60, 60, 480),
                    // It has come out of its picture.
                    Friend("🐉", 480, Pose.Wave, 1.5f, -380), Friend("bear", -520, Pose.Write, 1.2f).FacingRight().Feels(Feeling.Surprised))),
            ("The nail is next. Measure from its head!",
                // High up on the castle, where the flag has fallen down.
                Page(Place.Hills, Mood.Evening,
                    Friend("bear", -560, Pose.Shrug, 1.2f, -290).Feels(Feeling.Worried),
                    Boards(0, -260, 1920, 560), AsOne(new[] { -860f, 860 }.Select(x => Box(x, 80, 200, 140, 10, "#D9A56E", "#C98E5C"))),
                    Pic(Flag, 800, 120, 330).Turned(80),
                    Box(25, 140, 540, 440, 20, "#E7BD8C", "#C98E5C"),
                    Measured(-210, 40, 4, Pencil(4), IronNail(3)),
                    Friend("mouse", 500, Pose.Hold, 1.2f, 20, "🔨")),
                "Bang! Our flag is up.",
                Yard(new(Place.Theatre, Mood.Evening), Castle(300, .8f, 330), Pic(Flag, 672, 355, 260).Comes(.3f), Friend("mouse", 240, Pose.Hold, 1, 91, "🔨").Meant(), Friend("bear", -400, Pose.Jump, 1.1f))),
            ("How wide is Mouse's new window?",
                Page(Place.CampSite,
                    Boards(310, 60, 1300, 1080),
                    Measured(-110, 40, 5, Group("window", 0, 0, window, 250,
                        Flat("frame", 0, 0, window, 250, "#8A5A3C", 14),
                        Flat("glass", 0, 0, window - 60, 190, "#BDE8FF", 8),
                        Friend("mouse", 0, Pose.Wave, .46f, -95)), IronNail(2)),
                    Friend("panda", -640, Pose.Hold, 1.3f, -430, "🔨")),
                "It fits exactly, Mouse!",
                Yard(new(Place.CampSite),
                    Castle(230, 1.15f, 10),
                    Flat("frame", 230, -20, 420, 420, "#8A5A3C", 20),
                    Flat("sky", 230, -20, 370, 370, "#BDE8FF", 10),
                    Friend("mouse", 230, Pose.Wave, .56f, -205),
                    Friend("bear", -560, Pose.Cheer, 1.1f))),
            ("How long is the feather on the dragon's hat?",
                Page(Place.Playground,
                    Friend("🐉", -560, Pose.Stand, 1.6f, -430),
                    Pic("🎩", 320, 90, 920).Floating(),
                    Measured(0, 40, 6, Feather(), IronNail(3))),
                "What a beautiful hat!",
                Yard(new(Place.Playground),
                    Pic("🐉", 230, -40, 640),
                    Pic("🎩", 105, 300, 340),
                    Feather().Sized(.5f).Turned(50).At(230, 370).Comes(.3f),
                    Friend("bear", -500, Pose.Clap, 1.15f))),
            ("How long is Snail's hammer?",
                Page(Place.Farm, Mood.Evening,
                    Castle(590, .8f, 330),
                    Friend("snail", -520, size: 2.3f, y: -430).FacingRight(),
                    Box(180, 0, 640, 740, 20, "#C98E5C", "#9A6B45"),
                    Measured(0, 90, 3, Pencil(3), Group("hammer", 0, 0, hammer, 190,
                        Box(0, 0, hammer, 56, 14, "#8A4B2C", "#5A2C18"),
                        Box(hammer / 2 - 44, 0, 88, 190, 18, "#F4F8FF", "#6E7F99")))),
                "Slowly, Snail! Oh no, the tower!",
                Yard(new(Place.Farm, Mood.Evening), Friend("snail", -330, size: 1.9f).FacingRight(), Pic("🔨", 60, 60, 330).Wobbles(30, .1f, .4f), Castle(480, .8f, 330).Turned(9), Friend("bear", 790, Pose.Push, 1).AtIt())),
        ];
        (part._questionTexts, part._questionClips) = ([.. asked.Select(a => a.Line)], Spoken(asked.Select(a => a.Line)));
        (part._usedTexts, part._usedClips) = ([.. asked.Select(a => a.Says)], Spoken(asked.Select(a => a.Says), "bear"));
        (part._rightClip, part._wrongClip) = (Spoken(part._rightText), Spoken(part._wrongText));
        // One button serves all the questions, so it is made before them and handed to each.
        var send = RoundButton("send", "check", 420, -265, 140, Color.Green).Calls(part.OnSubmit);
        // The button stands outside "Inputs" and after it, so it lies above whichever question is
        // showing.
        return Scene(part,
            Group("Inputs", 0, 0, World.Width, World.Height, asked.Select((a, i) =>
            {
                // Each question has its own field. The lengths asked for all have one digit, so a
                // limit of 2 is room enough.
                var field = new InputField { Hint = "…", FontSize = 92, Limit = 2 };
                // Submitting in the field runs the same OnSubmit as the button, so both ways give
                // the same check.
                field.Submitted.Add(part.OnSubmit, send);
                // Groups are named from 1, not 0. The page comes first so that the panel lies over
                // it. The panel's top is at -195, and the lowest thing under a ruler, the hammer,
                // ends at -182, so a taller thing there would be covered.
                var input = Group($"{i + 1}", 0, 0, World.Width, World.Height,
                    a.At,
                    Panel("line", 130, -265, 380, 140, Color.White),
                    Group("InputField", 70, -265, 210, 120, field),
                    Text("cm", 70, 245, -265, 120, weight: 800));
                // Added last, so the outcome covers the question, panel and field. Its Instead
                // points at the shared button.
                input.Add(Later("used", a.Used.With(new Instead { of = send })));
                // Only the first question is left out of Later, so the scene opens with it.
                return i == 0 ? input : Later(input);
            })),
            send);

        // Head and point both count: the path's 0 is moved to the group's left edge, where the
        // head also begins, and the point ends at the right edge. The point takes 70, so the nail
        // must be longer than that.
        static Node IronNail(int centimetres)
        {
            // For 2 centimetres this is 236, running from -118 to 118.
            var length = centimetres * Centimetre;
            return Group("nail", 0, 0, length, 120,
                Cut($"M 0 -22 H {length - 70} L {length} 0 L {length - 70} 22 H 0 Z", 4, "#D5DCE8", "#8793AE").At(-length / 2, 0),
                Box(12 - length / 2, 0, 24, 120, 10, "#E4EAF4", "#6E7F99"));
        }

        // The rubber starts at the left edge and the tip ends at the right one, so the whole
        // pencil is measured. The body stops 100 before the end and is drawn after the wood,
        // hiding its inner part.
        static Node Pencil(int centimetres)
        {
            // For 7 centimetres this is 826: the body ends at 313 and the tip at 413.
            var length = centimetres * Centimetre;
            return Group("pencil", 0, 0, length, 124,
                Pill("tip", length / 2 - 50, 0, 100, 46, "#3B2A33"),
                Flat("wood", length / 2 - 100, 0, 70, 100, "#F6D3A0", 24),
                Flat("body", -50, 0, length - 100, 124, "#FFC93C", 12),
                Flat("rubber", 30 - length / 2, 0, 60, 124, "#FF8FB8", 18));
        }

        // Neither part has the full length alone: the quill runs from -295 to 255 and the coloured
        // shape from -177 to 295, and together they make 590. Change one only with the other in
        // mind. The barbs are mirrored by side, which flips both their place and their turn. Each
        // call builds a new feather, as one is needed at the ruler and another on the hat.
        static Node Feather() => Group("feather", 0, 0, feather, 190,
        [
            Cut($"M {-feather * .3f} 0 C {-feather * .2f} 120 {feather * .25f} 135 {feather * .5f} 0 C {feather * .3f} -105 {-feather * .1f} -120 {-feather * .3f} 0 Z", 4, "#FF9FC6", "#E0588F"),
            .. Enumerable.Range(0, 7).SelectMany(i => new[] { 1, -1 }.Select(side => Flat("barb", -feather * .2f + i * feather * .09f, side * 34, 74, 6, "#A8316480", 3).Turned(side * -36))),
            Flat("quill", -20, 0, feather - 40, 14, "#F4F8EE", 6),
        ]);
    }
}
