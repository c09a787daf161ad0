/*
 * Describes the lesson with its title, places, hosts, words and tale, paints the pictures for its
 * new words, and builds the story (V1), the talk with a quiz (V3), the reading task (V4) and the
 * distances (V5). The small methods in the middle draw cards, tapes, rulers and poles to a scale
 * given by the caller, and the scenes place animals and things by the same scale, so that what is
 * said can be checked in the picture. Scenes are made of nodes and, in V3 and V5, a part component
 * whose lists must have the order of the pictures. Paint has to run before the words are shown,
 * because they refer to its pictures by name.
 */
namespace Kestova.Camps;

/// <summary>How tall, how long, how fast? Snail measures the garden, and loses nothing but her pencil.</summary>
public sealed partial class C9_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How long is a whale?", "📏");

    /// <summary>
    /// Nine entries, as many as there are hosts below. The sea is there twice, so an entry can't be
    /// found by its place alone.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Zoo,
        Place.Museum,
        Place.Street,
        Place.Room,
        Place.Sea,
        Place.Paper,
        Place.Park,
        Place.Sea,
    ];

    /// <summary>
    /// The third and the fourth name are also the ones who ask in V3 and V4, where they are written
    /// again as "jun" and "bear". A change here doesn't reach them.
    /// </summary>
    public override string[] Hosts => ["mei", "owl", "jun", "bear", "owl", "snail", "mei", "mei", "panda"];

    /// <summary>
    /// The second value is the name of a picture. Five of the six are constants that Paint uses
    /// too, and only "speedometer" is drawn elsewhere. The same six words stand in brackets in V4,
    /// in this order, so a word that is swapped here has to be swapped there.
    /// </summary>
    public override Word[] Words =>
    [
        new("metre", Metre),
        new("centimetre", Centimetre),
        new("kilometre", Kilometre),
        new("speed", "speedometer"),
        new("secret", Secret),
        new("animal card", AnimalCard),
    ];

    public override Phrase[] Phrases => [("How long is a blue whale?", "🐋"), ("It's about twenty-five metres long.", "tape-measure")];

    /// <summary>
    /// The days are those of the story: in V1 she begins on Monday and is at the gate on Friday,
    /// and her speed of ten metres in five days rests on them.
    /// </summary>
    public override Phrase[] Tale =>
    [
        "The friends make cards about themselves.",
        "Snail wants to measure her garden.",
        "She starts on Monday, and on Friday she is at the gate.",
    ];

    /// <summary>
    /// Each is the key under which Paint stores a picture and by which Words finds it. As constants
    /// they can't drift apart by a slip of the pen.
    /// </summary>
    const string Metre = "one metre", Centimetre = "one centimetre", Kilometre = "one kilometre", Secret = "whispered secret", AnimalCard = "Snail's card";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the pictures are
    /// known by the time a word asks for one. For that the method must stay static, without
    /// parameters and without a result, and mustn't be private. The painters are lambdas, so nodes
    /// are built only when Sprite calls them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The upper edge of the stick is at -235 + 45 = -190, which is just where Dad's feet are.
        // His step is as long as the stick.
        Sprite.Paint(Metre, () =>
        [
            Flat("stick", 0, -235, 340, 90, "#FFD54A", 12),
            Text("1 m", 90, 0, -235, 300, 70, weight: 800),
            Friend("dad", 0, Pose.Walk, .82f, -190),
        ]);
        // The upper edge of the ruler is at 0, and its marks are at -190 and 190. The ladybird is
        // 380 long and stands at 0, so she reaches exactly from one mark to the other. Whoever
        // changes the distance must change her length too.
        Sprite.Paint(Centimetre, () =>
        [
            Flat("ruler", 0, -130, 590, 260, "#FFE08A", 20),
            .. new[] { 0, 1 }.SelectMany(i => new[] { Flat("mark", -190 + i * 380, -50, 16, 100, Color.Ink, 4), Text($"{i}", 110, -190 + i * 380, -170, 120, weight: 800) }),
            Text("cm", 90, 0, -170, 200, weight: 800),
            Ladybird(0, 0, 380),
        ]);
        // The words are given to the board by With and count from its middle, so they go along
        // when the board is moved.
        Sprite.Paint(Kilometre, () =>
        [
            Pic("🛣️", 0, -50, 560),
            Flat("post", 150, 30, 26, 260, "#8796B5", 8),
            Flat("board", 150, 170, 280, 150, Color.Blue, 30).With(Text("1 km", 96, 0, 0, 260, 130, Color.White, weight: 800)),
        ]);
        Sprite.Paint(Secret, () => [Together("fox", Pose.Whisper, "mouse", 40, .95f, -270)]);
        // It's the same card as in V1 and V6, so a change to Card also changes the picture of this
        // word.
        Sprite.Paint(AnimalCard, () => [Card("🐌", "Snail", 0, 0, 430)]);
    }

    // An animal's card, with its photo and its name.
    static Node Card(Sprite picture, string name, float x, float y, float width) => Panel("card", x, y, width, width * 1.34f, "#FFFBEA",
        Flat("edge", 0, 0, width * .92f, width * 1.26f, "#FFD98A", 30),
        Flat("sheet", 0, 0, width * .86f, width * 1.2f, "#FFFBEA", 24),
        Flat("photo", 0, width * .12f, width * .74f, width * .74f, "#BDE8FF", 20),
        Pic(picture, 0, width * .12f, width * .66f),
        Text(name, width * .17f, 0, -width * .43f, width * .8f, weight: 800));

    // Each metre has its number.
    static Node Tape(float x, float y, float width, int metres = 5) => AsOne(
    [
        Flat("tape", x, y, width, 90, "#FFD54A", 10),
        .. SideBySide(metres, width / metres).SelectMany((at, i) => new[] { Text($"{i + 1} m", metres > 5 ? 48 : 62, x + at, y, width / metres, weight: 800), Flat("mark", x + at + width / metres / 2 - 8, y, 8, 90, Color.Ink, 0) }),
    ]);

    // Whoever is measured stands on its upper edge and begins at 0.
    static Node Ruler(float zero, float edge, float centimetre, int from, int to, int numbers = 1) => AsOne(
    [
        Flat("ruler", zero + centimetre * (from + to) / 2, edge - 62, centimetre * (to - from) + 90, 124, "#FFE08A", 14),
        .. Enumerable.Range(from, to - from + 1).SelectMany(i => new[]
        {
            Flat("mark", zero + i * centimetre, edge - 24, 8, i % numbers == 0 ? 46 : 30, Color.Ink, 2),
            i % numbers == 0 ? Text($"{i}", 52, zero + i * centimetre, edge - 84, 110, weight: 800) : null,
        }),
    ]);

    /// <summary>
    /// An upright tape that begins at foot and has metre as the height of one metre. The marks are
    /// 10 thick and set 5 lower, so that their upper edge is the exact height, and each number
    /// stands below its mark. With foot -365 and 186 for a metre, the fifth mark ends at -365 + 5 *
    /// 186 = 565, the top of the tape. No mark is drawn at 0, and a negative number of metres would
    /// throw.
    /// </summary>
    static Node Pole(float x, float foot, float metre, int metres) => AsOne(
    [
        Flat("tape", x, foot + metre * metres / 2, 150, metre * metres, "#FFD54A", 10),
        .. Enumerable.Range(1, metres).SelectMany(i => new[] { Flat("mark", x, foot + i * metre - 5, 150, 10, Color.Ink, 0), Text($"{i} m", 62, x, foot + i * metre - 54, 150, weight: 800) }),
    ]);

    // From one mark to another, with her feet on the edge.
    static Node Ladybird(float x, float edge, float length) => Pic("🐞", x, edge + length * .39f, length * 1.1f);

    // It stands beside the road.
    static Node Speed(int kilometres = 100) => AsOne(Box(170, -160, 46, 500, 12, "#8796B5", "#66748F"), Pic("speedometer", 170, 220, 460),
        kilometres == 0 ? AsOne(Oval(0, 0, 176, 176, "#FBEDF2"), Stroke("M 0 0 L -56 44", 18, "#E5484D"), Oval(0, 0, 56, 56, "#2F3350")).At(170, 220) : null);

    // With both feet on a rung.
    static Node OnALadder(float x, float y, float size, Node who) => AsOne(Near("ladder", x, y, size), who.At(x, y + size * .007f).Floating());

    /// <summary>So small that one needs a lens to see it.</summary>
    static Node Enlarged(float x, float y, float size, params IEnumerable<Node> seen) => AsOne(Pic("🔍", x, y, size).Floating(), AsOne(seen).At(x - .119f * size, y + .106f * size));

    // On her way through the grass, with the ruler on her house.
    static Node Snail(float x, float size, float y = -420, bool looksRight = false) => AsOne(
        looksRight ? Friend("snail", x, Pose.Stand, size, y).FacingRight() : Friend("snail", x, Pose.Stand, size, y),
        Group("ruler", x + (looksRight ? -62 : 62) * size, y + 236 * size, 0, 0,
            [Box(0, 0, 210 * size, 48 * size, 6, "#FFD54A", "#F2B632"), .. SideBySide(9, 22 * size).Select((at, i) => Flat("mark", at, 12 * size, 5 * size, size * (i % 2 == 0 ? 26 : 14), Color.Ink, 1))]).Turned(-4));

    // Where she has crept, from far away on the right.
    static Node Trail() => Cut("M 620 215 C 560 235 380 220 350 242 C 320 270 520 276 380 315 C 250 348 100 325 -130 430 L -330 430 C -100 290 190 325 290 298 C 400 270 240 270 290 236 C 340 205 540 215 600 210 Z", 8, "#FFFFFFA0");

    // So near that flowers are trees.
    static Node InTheGrass(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Garden, hour, 2.2f, -300, 80, with);

    /// <summary>
    /// Twelve pictures, each with what is said in it. The measures are true: the mouse stands at
    /// -330 on a scale of 60 a centimetre, so her nine reach 210, where the "9" is. On Monday the
    /// snail creeps from -400 to -224, which is 2 * 88, the two centimetres she counts. Her trail
    /// is mirrored on Friday, as the gate is on the right there, but not when she looks back for
    /// the pencil, with the gate on the left. Fox and pencil both move by 1130 in the same time, so
    /// it stays 500 ahead of him.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Let's make animal cards! Who are you, and how tall are you?")],
            View(Place.Garden, Mood.Day, 1.5f,
                Friend("mei", -430, Pose.Write, 1.6f, -460),
                Friend("bear", 560, Pose.Eyes, 1.35f, -430),
                Card("🐻", "Bear", 190, -130, 380).Turned(-5))),
        ([("bear proud", "I'm two metres tall.")],
            View(Place.Garden, Mood.Day, 1.2f,
                Flat("tape", 250, 0, 150, 850, "#FFD54A", 10), Text("2 m", 66, 250, 360, 150, weight: 800), Text("1 m", 66, 250, -50, 150, weight: 800), AsOne(new[] { 410, 0 }.Select(up => Flat("mark", 250, up, 150, 10, Color.Ink, 0))),
                Friend("bear", -110, Pose.Stand, 1.36f, -425).Feels(Feeling.Happy),
                OnALadder(590, -60, 780, Friend("mei", 0, Pose.PointUp, .85f, 0).Feels(Feeling.Surprised)))),
        ([("mouse", "I'm nine centimetres tall. Ten, when I'm brave!")],
            View(Place.Garden, Mood.Day, 2,
                // On the table, beside an apple.
                Friend("mei", -640, Pose.Ask, 2.4f, -900).Feels(Feeling.Surprised).Meant(),
                Plank(0, -470, 2000, 300),
                Pic("🍎", 60, -130, 430).Floating(),
                Friend("mouse", 430, Pose.Stand, 1.33f, -330).Does(Pose.Jump, 2.2f),
                Flat("ruler", 760, 0, 190, 680, "#FFD54A", 10),
                AsOne(Enumerable.Range(1, 10).Select(cm => Flat("mark", 690, -330 + cm * 60, 50, 8, Color.Ink, 0))),
                Text("9", 62, 790, 210, 90, weight: 800), Text("10", 62, 790, 272, 90, weight: 800))),
        ([("fox", "My speed is fifty kilometres an hour!")],
            View(Place.Garden, Mood.Evening, 1.3f,
                Friend("grandma", 690, Pose.Shout, 1.2f, -430),
                // Straight through the washing line.
                Stroke("M -1000 0 Q 0 80 1000 0", 10, "#8796B5").At(0, 420),
                Pic("👕", -680, 310, 300), AsOne(new[] { -740, -620 }.Select(x => Box(x, 395, 18, 56, 6, "#E8B36A", "#B98A5A"))), Pic("👗", 60, 270, 280).Moves(360, 310, 1, .6f).Turns(40, 1, .6f),
                AsOne(Pic("💨", -400, -270, 430).Mirrored(), Friend("fox", 0, Pose.Run, 1.25f, -400).FacingRight(), Pic("🧦", 0, 330, 200)).At(-1300, 0).Moves(60, 0, .1f, 2.8f))),
        ([("snail", "And how long is our garden? Nobody knows. I can measure it!")],
            View(Place.Garden, Mood.Evening, 2,
                Friend("bear", -430, Pose.Laugh, 1.95f, -780).Meant(),
                Snail(500, 1.6f, -250).Floating().Meant(), Near("flower tub", 500, -430, 860))),
        ([("snail", "Monday. One centimetre, two centimetres …")],
            View(Place.Garden, Mood.Day, 1.7f,
                CalendarPage("Monday", "1", 770, 190, 270),
                Pic("🌷", 330, 60, 900),
                Friend("snail", -400, Pose.Stand, 2, -290).FacingRight().Moves(-224, -290, .2f, 1.6f),
                Ruler(-90, -235, 88, 0, 10))),
        ([("snail happy", "Wednesday. Three metres. Good morning, strawberry!")],
            InTheGrass(Mood.Rain,
                CalendarPage("Wednesday", "3", -720, 130, 300),
                Sign("3 m", 330, -420, width: 280),
                Pic("☂️", -260, 190, 620),
                Pic("🍓", 730, -190, 480),
                Friend("snail", -150, Pose.Stand, 1.8f, -420).FacingRight())),
        ([("snail proud", "Friday. I'm at the gate! The garden is ten metres long.")],
            View(Place.Garden, Mood.Evening, 1,
                Trail().Mirrored(),
                CalendarPage("Friday", "5", -330, 260, 290),
                Pic("gate", 440, 10, 900),
                Sign("0 m", -760, -420, width: 260), Sign("10 m", 800, -420, width: 250),
                Friend("snail", 370, Pose.Cheer, 1, -385))),
        ([("mei", "Ten metres in five days! Write your speed on your animal card.")],
            InTheGrass(Mood.Night,
                // She looks down at her.
                Friend("mei", -560, Pose.Ask, 2.6f, -1010).Meant(),
                Card("🐌", "Speed: …", 60, 10, 480).Turned(-3),
                Snail(590, 1.7f, -430))),
        ([("snail worried", "Oh no! My pencil is ten metres away!")],
            View(Place.Garden, Mood.Night, 1.2f,
                // There, where she began.
                Trail(),
                Pic(Lies("✏️"), 710, -225, 240).Shining(), Pic("✨", 820, -150, 110).Shining(),
                Pic("gate", -600, 10, 900),
                Friend("snail", -90, Pose.Head, 1.05f, -390).FacingRight())),
        ([("fox", "Here's your pencil! That took me two seconds.")],
            InTheGrass(Mood.Night,
                Friend("fox", -1500, Pose.Run, 2, -740).Moves(-370, -740, .1f, .8f).Meant(),
                Pic(Lies("✏️"), -1000, -215, 330).Moves(130, -215, .1f, .8f),
                Snail(520, 1.5f, -440))),
        ([("snail laughs", "Thank you. And did you see the strawberry?")],
            View(Place.Garden, Mood.Night, 1.7f,
                // She has had time to pick it.
                Friend("fox", -420, Pose.Think, 2, -740).Feels(Feeling.Surprised, 1).Meant(),
                Pic("🍓", 590, -70, 380).Turned(20),
                Friend("snail", 430, Pose.Cheer, 1.7f, -440))));

    /// <summary>
    /// Five lines with a picture each, then a quiz. The pictures prove the lines: two buses of 600
    /// at -300 and 300 make 1200, next to a whale of 1300. The crocodile's tape has its default of
    /// five metres, 250 each. On Jun's tape a mark stands for ten centimetres and they are 58.3
    /// apart from his feet at -430, so the tenth is at 153, beside "1 m", and the twelfth at about
    /// 270, where the red line for 1.20 m is.
    /// </summary>
    public Node V3()
    {
        (string Line, Node Page)[] told =
        [
            ("How long is a blue whale? It's about twenty-five metres long!",
                View(Place.Museum, 1.2f, 0, 40,
                    // It hangs from the ceiling.
                    AsOne(new[] { -430, 0 }.Select(x => Box(x, 400, 20, 480, 8, "#C08A55", "#8C5A3C"))),
                    Whale(-150, 60, 1450),
                    Friend("jun", 740, Pose.PointUp, .4f, -400).Feels(Feeling.Surprised))),
            ("That's two buses, one behind the other.",
                // It lies along the quay.
                View(Place.Sea, Mood.Evening, 1, 0, 0, Whale(0, 200, 1300), Flat("water", 0, -120, 1960, 360, "#2F9BE8E8"), Box(0, -430, 1960, 260, 0, "#D5D9E4", "#A9B0C4"),
                    AsOne(new[] { -300, 300 }.Select(x => Pic("🚌", x + 1500, -180, 600).Moves(x, -180, .2f, 1.1f))))),
            ("An elephant is three metres tall. I need this ladder to say hello.",
                View(Place.Zoo, Mood.Evening, 1.3f,
                    Pic("🐘", 330, 20, 1050),
                    OnALadder(-420, -38, 760, Friend("jun", 0, Pose.Wave, .56f, 0).FacingRight()))),
            ("This crocodile is five metres long. I measured it very quickly.",
                View(Place.River, Mood.Day, 1.2f,
                    Stretched("🐊", 190, 60, 1350, 860),
                    Tape(190, -330, 1250),
                    Friend("jun", -560, Pose.Run, .56f, -400).FacingRight().Feels(Feeling.Scared).Moves(-740, -400, .4f, 1.2f))),
            ("And I'm one metre twenty. Today!",
                View(Place.Bedroom, Mood.Evening, 1.5f,
                    Flat("tape", 330, -20, 130, 850, "#FFD54A", 10),
                    AsOne(Enumerable.Range(1, 14).Select(i => Flat("mark", 372, -430 + i * 58.3f, i == 10 ? 46 : 30, 7, Color.Ink, 0))), Text("1 m", 46, 310, 153, 100, weight: 800),
                    Flat("mark", 330, 270, 200, 14, Color.Red, 6),
                    Text("1.20 m", 100, 630, 270, 380, weight: 800),
                    Friend("jun", 0, Pose.Stand, 1.4f, -430).Feels(Feeling.Proud),
                    // Whoever has a snail on his head is taller.
                    Friend("snail", 0, Pose.Cheer, .55f, 330))),
        ];
        // The quiz has its own component and is built inside the lambda. The answer must be
        // spelled like the name of a spot, capitals included: "Jun" and "Mei" are names to be
        // read, while Friend is given them in small letters, hence ToLowerInvariant. On the last
        // page the four differ only in place and scale, from .7 for Mei to 1.4 for Bear, all with
        // their feet on the same ground, since the question is about height.
        var quiz = By(new C9_L04_V3_2(), () => AskOnPages(Place.Museum, "jun",
            new QuestionPage("Which animal is too long for its pool?", "blue whale", View(Place.Garden, 1.2f, 0, 40,
                Spot("blue whale", 220, 20, 1240, 620, InThePool(Whale(220, 40, 1300)),
                    Oval(220, -390, 1500, 130, "#7FD0F5", "#5CB8E8"), InThePool(Whale(220, 40, 1300).Wobbles(3, .1f).Wobbles(3, .9f)), AsOne(new[] { -430, 790 }.Select(x => Pic("💦", x, 330, 280).Comes(.3f)))),
                Spot("giraffe", -720, -60, 380, 700, AsOne(Pic("giraffe stands", -720, -30, 640), Box(-720, -350, 420, 130, 60, "#FF8FB8", "#E5648F")))),
                "Yes, and now the water is in the garden.")
            { Wrong = "No. Look for a very long tummy!" }.Or(Spot("penguin", 0, -240, 380, 360, AsOne(Pic("🐧", 0, -215, 280), Box(0, -350, 420, 130, 60, "#FFC93C", "#E8A52E")))),
            new QuestionPage("Who is three metres tall and has a long nose?", "elephant", View(Place.Zoo, Mood.Day, 1.4f,
                Spot("elephant", 330, 40, 900, 880, Pic("🐘", 330, 50, 1050),
                    Pic("elephant sprays", 370, 50, 1050), Friend("mei", -230, Pose.Cheer, .5f, -400).Wears(Clothes.Bathing), Pic("💦", -200, 60, 330).Comes(.2f))),
                "Right! It's the best shower in the zoo.")
            { Wrong = "No. Look for a long nose!" }.Or("🦒", "🐊", "🦛"),
            new QuestionPage("Who is five metres long and has a big smile?", "crocodile", View(Place.River, Mood.Evening, 1.1f, 0, 20, Thing("crocodile", "🐊", 0)), "Oh! I was sitting on it!")
            { Wrong = "No. Who has the most teeth?" }.Or("🐘", "🐧", "🐌")
                .Then(View(Place.River, Mood.Evening, 1.3f, Stretched("🐊", 40, -10, 1450, 900).Turns(-4, .1f, .2f).Turns(0, .4f, .2f), Friend("jun", 310, Pose.Fly, .6f, 50).Feels(Feeling.Surprised))),
            new QuestionPage("Who is one metre twenty today?", "Jun",
                // Each is as tall as beside the others.
                View(Place.Playground, 1.1f, 0, 20, new[] { ("Jun", -230f, .82f), ("dad", -660, 1), ("bear", 230, 1.4f), ("Mei", 660, .7f) }.Select(one =>
                    Spot(one.Item1, one.Item2, Friend(one.Item1.ToLowerInvariant(), one.Item2, Pose.Stand, one.Item3, Feet)))).Stays(), "That's me, and now I can drive!")
            { Wrong = "No, look for a boy!" }
                // Whoever wants to drive must reach the bar.
                .Then(View(Place.Playground, 1.3f, 0, 40,
                    Box(-800, -240, 40, 380, 14, "#FFD54A", "#E8A92E"), Box(-590, -75, 460, 40, 14, Color.Red, Color.Red.Darker(.2f)), Panel("sign", -590, 30, 400, 150, Color.Blue, Text("1.20 m", 100, 0, 0, 380, 130, Color.White, weight: 800)),
                    Friend("jun", -550, Pose.Drive, .75f, -430).FacingRight().Moves(300, -430, .1f, 1.6f)))));
        // The line for the quiz. It has no picture in the table above, so it is appended apart.
        const string last = "Now you! Who is long, and who is tall?";
        // One frame for each of the six pages, with a single text and a single clip. The told
        // lines come first and the quiz line last, just as the pages are listed in the scene
        // below.
        var part = new C9_L04_V3
        {
            frames = [.. told.Select(t => t.Line).Append(last).Select(l => new FrameModel { contentList = [l], clipList = [Spoken(l)] })],
        };
        return Scene(part, [.. told.Select(t => t.Page), Later(quiz)]);

        // The order makes the pool: the animal is drawn first, then the water wall and the rim in
        // front of it. Both are fixed at x = 220, so whoever goes in must be placed there as well.
        // The wall is 920 wide and the whale 1300, so it sticks out by 190 on each side, and the
        // splashes at -430 and 790 are near its ends.
        static Node InThePool(Node who) => AsOne(who, Box(220, -290, 920, 260, 50, "#59C3EE", "#2F8FD0"), Box(220, -165, 980, 56, 28, "#FFFFFF", "#D5E4F0"));
    }

    // How far, how long, how fast?
    public Node V4()
    {
        // The upper edge is at -345 + 45 = -300, the height at which Dad's feet land. In the reply
        // two sticks of 420 lie 430 apart, and his jump from -420 to 10 takes him from the middle
        // of one to the middle of the next.
        static Node Stick(string length, float x, float wide) => AsOne(Flat("stick", x, -345, wide, 90, "#FFD54A", 8), Text(length, 64, x, -345, 300, weight: 800));
        // The board reaches from 25 to 275, so that Snail, with her feet at 268, stands on its
        // upper edge.
        static Node Milestone(float x) => AsOne(Flat("post", x, -160, 46, 560, "#8796B5", 8), Flat("board", x, 150, 520, 250, Color.Blue, 40).With(Text("1 km", 170, 0, 0, 500, 220, Color.White, weight: 800)));
        // The word in brackets is the right one, and the three after the sentence are wrong. Then
        // come the reply, the place, the zoom, the picture for the question and the pieces for the
        // reply. The baby ladybird is 85 long on a ruler with 170 a centimetre and stops at 42,
        // behind her mother: one and a half. Moves wants her middle, not her feet, hence the added
        // 85 * .39, as in Ladybird. The strawberry at 90, -250 on the card is at 150, -210 in the
        // scene, where the loose one starts.
        return AskOnPages(Place.Zoo, "bear",
            ToRead("How long is one of Dad's big steps? It's one [metre].", "kilometre, hour, centimetre", "Don't jump, Dad! That doesn't count.", new(Place.Park), 1.4f,
                AsOne(Stick("", -206, 420), Pic(Doing("dad", Pose.Walk), -200, 80, 840)),
                Stick("1 m", -420, 420), Stick("2 m", 10, 420), Friend("dad", -420, Pose.Jump, 1.05f, -300).FacingRight().Moves(10, -300, .2f, .7f)),
            ToRead("A ladybird is tiny! How long is she? Just one [centimetre].", "kilometre, minute, metre", "And with her baby? One and a half!", new(Place.Garden), 2,
                // She sits on Mei's nose.
                AsOne(Friend("mei", -540, Pose.Stand, 1.5f, Feet).Feels(Feeling.Surprised).Behind(Pic("🐞", 0, 0, 0), .18f, .17f), Enlarged(150, 0, 900, Ruler(-130, -30, 260, 0, 1), Ladybird(0, -30, 260))),
                Friend("mei", -540, Pose.Stand, 1.5f, Feet).Feels(Feeling.Laughs).Behind(Pic("🐞", 0, 0, 0), .18f, .17f), Enlarged(150, 0, 900, Ruler(-170, -30, 170, 0, 2), Ladybird(-85, -30, 170), Ladybird(160, -30, 85).Moves(42, -30 + 85 * .39f, .2f, .8f))),
            ToRead("Fox has taken a thousand big steps. That's one [kilometre].", "centimetre, year, metre", "And who's there already? Snail!", new(Place.Hills, Mood.Evening), 1.4f,
                AsOne(AsOne(Enumerable.Range(0, 4).Select(i => Pic("👣", 60 + i * 150, -300 + i * 60, 190 - i * 35).Turned(60))), Friend("fox", -500, Pose.SitOnTheGround, 1.5f, Feet).Feels(Feeling.Tired)),
                Milestone(110), Friend("snail", 110, Pose.Wave, .6f, 268), Friend("fox", -500, Pose.Fall, 1.3f, Feet).Feels(Feeling.Surprised)),
            ToRead("Slow down, Fox! That's a very high [speed]!", "tower, mountain, tree", "Stop! Officer Snail has seen you.", new(Place.Street), 1.4f,
                AsOne(Friend("fox", -560, Pose.Drive, 1.3f, Feet).FacingRight(), Speed()),
                Speed().Wobbles(3, .2f).Wobbles(3, .8f), Friend("fox", -760, Pose.Drive, 1.3f, Feet).FacingRight().Feels(Feeling.Shouts).Moves(-480, Feet, .1f, .8f), Friend("snail", 330, Pose.Wave, .9f, Feet, wears: "police cap")),
            ToRead("Psst! Don't tell anybody. It's a [secret].", "song, lesson, shop", "It isn't a secret if all of you know it.", new(Place.Forest, Mood.Night), 1.6f,
                Together("owl", Pose.Whisper, "mouse", -230, 1.7f, -430),
                Friend("bear", -760, Pose.Ears, 1.1f, -330), Friend("rabbit", 300, Pose.Ears, 1.1f, -330), Together("owl", Pose.Whisper, "mouse", -230, 1.4f, -430)),
            ToRead("How old is Snail, and what does she eat? Read her [animal card]!", "phone number, train ticket, homework", "<by=snail>Look! The strawberry on my animal card is real!", new(Place.Zoo), 1.5f,
                AsOne(Friend("snail", -560, Pose.Wave, 1.8f, Feet), Facts(Pic("🍓", 90, -250, 130))),
                Friend("snail", -560, Pose.Cheer, 1.8f, Feet), Facts(null), Pic("🍓", 150, -210, 130).Moves(-290, -230, .1f, .5f).Grows(2.2f, .1f, .5f)));

        // How old she is, and what she eats.
        static Node Facts(Node? food) => Panel("card", 60, 40, 540, 740, "#FFFBEA",
            Flat("edge", 0, 0, 500, 700, "#FFD98A", 30),
            Flat("sheet", 0, 0, 470, 670, "#FFFBEA", 24),
            Flat("photo", 0, 150, 330, 310, "#BDE8FF", 20),
            Pic("🐌", 0, 150, 280),
            Text("Snail", 80, 0, -60, 440, weight: 800),
            Text("3 years old", 66, 0, -160, 440, weight: 800),
            Text("I eat", 66, -70, -255, 200, weight: 800), food);
    }

    /// <summary>
    /// Three pages with four lines and four pictures each, paired by position, so both lists of a
    /// page must stay equally long. Things are as long as the line says: the banana's tips are at
    /// -600 and 480 on a ruler with 60 a centimetre, which makes 18. The grain of rice is 500 long
    /// where a centimetre is 1000, and its end meets the extra mark at -120. The mats to the door
    /// get smaller and higher with each metre, from a size of .98 to .58.
    /// </summary>
    public Node V5()
    {
        // The landscape comes first and the sign last, so that the pieces lie between them. The
        // fourth picture of each page has no measure to show, and so no sign.
        static Node Seen(string sign, Backdrop place, params IEnumerable<IPiece?> with) => Later(Group("seen", 0, 0, 0, 0,
            [Landscape(place), .. with, sign == "" ? null : Panel("sign", 570, 445, 440, 130, Color.Blue, Text(sign, 90, 0, 0, 420, 120, Color.White, weight: 800))]));
        // Wherever the others go, Snail is there already.
        static Node There(float x, float y, float size) => Friend("snail", x, Pose.Wave, size, y).Floating().Meant();
        // The middle toe is at 70 and the outer ones lower by three tenths of their distance, so
        // one that is 58 away is at about 53. Drawn round its own middle, so the two feet can be
        // turned apart and shrunk.
        static Node Sole(float x, float y) => Group("foot", x, y, 210, 300,
            [Oval(0, 0, 210, 300, "#A9714F", "#7F523A"), Oval(0, -50, 130, 130, "#E8C6A6", "#CFA07F"), .. SideBySide(3, 58).Select(toe => Oval(toe, 70 - MathF.Abs(toe) * .3f, 50, 60, "#E8C6A6", "#CFA07F"))]);
        // A method rather than one node, because the rice, the banana and the opening picture each
        // need a table. Its upper edge is at -275, and the rulers with their edge at -205 lie
        // across it in all three.
        static Node Worktop() => Plank(0, -440, 2000, 330);
        (string[] Lines, Node[] Pictures)[] pages =
        [
            ([
                "A grain of rice is half a centimetre long.",
                "A banana is about eighteen centimetres.",
                "Your bed is about two metres long.",
                "And Bear's feet still stick out!",
            ],
            [
                Seen("0.5 cm", new(Place.Kitchen),
                    Worktop(), Ruler(-620, -205, 1000, 0, 1), Flat("mark", -120, -229, 8, 46, Color.Ink, 2),
                    // An ant is as long.
                    AsOne(Oval(-370, -120, 500, 170, "#FFF6DC", "#E3C58A"), Pic("🐜", 140, -10, 560).Floating()).At(260, 0).Moves(0, 0, .2f, 1.2f)),
                Seen("18 cm", new(Place.Kitchen),
                    Worktop(), Ruler(-600, -205, 60, 0, 20, 5),
                    Friend("mouse", -60, Pose.SitOnTheGround, 1, -60).Floating().Feels(Feeling.Yummy),
                    AsOne(
                        Cut("M -540 -190 C -400 130 400 130 540 -190 L 480 -230 C 330 -70 -330 -70 -480 -230 Z", 16, "#FFE066", "#EDBB2C").At(-60, -155),
                        Oval(-565, 55, 90, 50, "#7A5438").Turned(35),
                        Oval(445, 55, 90, 50, "#7A5438").Turned(-35)).Wobbles(4, .4f)),
                Seen("2 m", new(Place.Bedroom, Mood.Evening), Friend("jun", 5, Pose.SleepInBed, 1.4f, -290), Tape(90, -330, 1035, 2), There(480, 20, .4f)),
                Seen("", new(Place.Bedroom, Mood.Night),
                    Friend("bear", 5, Pose.SleepInBed, 1.2f, -400), Sole(560, -110).Turned(-8).Sized(.8f), Sole(680, -80).Turned(8).Sized(.8f)),
            ]),
            ([
                "It's five metres to the door.",
                "It's one kilometre to school.",
                "It's a hundred kilometres to the sea.",
                "And to the moon? Bring a sandwich!",
            ],
            [
                Seen("5 m", new(Place.LivingRoom),
                    Near("open door", 650, 60, 480), There(650, -165, .4f),
                    // A mat for each metre.
                    AsOne(Enumerable.Range(1, 5).Select(metre => AsOne(Oval(0, 0, 300, 110, Strong[metre - 1], Strong[metre - 1].Darker(.1f)), Text($"{metre}", 90, 0, 0, 200, color: Color.White, weight: 800)).At(-470 + metre * 195, -350 + metre * 32).Sized(1.08f - metre * .1f))),
                    Friend("fox", -700, Pose.Walk, 1.4f, -430).FacingRight().Moves(-560, -430, .2f, 2)).Bare(),
                Seen("1 km", new(Place.Hills), Pic("🏫", 480, 40, 280), There(480, 152, .26f), Friend("fox", -640, Pose.RideABike, 1.25f, -420).FacingRight().Moves(-360, -420, .3f, 2)),
                Seen("100 km", new(Place.Hills, Mood.Evening), 
                    // A long way round many bends.
                    Oval(560, 42, 700, 44, "#7FD0F5", "#3F9FDC"), Pic("⛵", 440, 85, 100),
                    Cut("M 600 -22 C 650 10 500 20 520 45 C 560 80 800 90 740 150 C 670 215 330 200 250 260 C 200 300 300 340 420 460 L -1000 460 L -1000 330 C -400 340 40 330 100 250 C 180 150 600 190 640 130 C 650 100 440 95 450 50 C 455 15 610 10 590 -22 Z", 6, "#A4ABBD", "#8D94A8"),
                    There(690, 55, .22f), Friend("fox", -640, Pose.Drive, 1.2f, -420).FacingRight().Moves(-400, -420, .3f, 2)),
                Seen("", new(Place.Hills, Mood.Night),
                    Pic("🌕", 400, 130, 620), There(400, 380, .55f),
                    Friend("fox", -430, Pose.Hold, 1.4f, -430, "🥪"),
                    Pic("🧳", -30, -260, 300)),
            ]),
            ([
                "Panda walks at four kilometres an hour.",
                "A bus has a speed of fifty.",
                "A plane flies at nine hundred.",
                "And who smells a cake? Panda is already there!",
            ],
            [
                Seen("4 km/h", new(Place.Park), Friend("panda", -700, Pose.Walk, 1.3f, -420).FacingRight().Moves(260, -420, .1f, 6), There(560, -410, .5f)),
                Seen("50 km/h", new(Place.Street), AsOne(There(0, 115, .4f), Pic("🚌", 0, -80, 800)).At(600, 0).Moves(-200, 0, .2f, 2.2f)),
                Seen("900 km/h", new(Place.Sea, Mood.Evening),
                    // High above the clouds.
                    Landscape(new(Place.Sea, Mood.Evening), 3, 0, -1050), Near("cloud bank", 0, -360, 2300),
                    AsOne(Pic("✈️", 0, 0, 850).Turned(-25), There(30, 70, .5f)).At(-900, -60).Moves(-60, 40, .2f, 1.5f), Near("cloud", -760, -330, 700)),
                Seen("", new(Place.Party),
                    Pic("🎂", 500, -130, 520), There(700, -45, .5f),
                    Friend("panda", -1300, Pose.Run, 1.4f, -430).Moves(60, -430, .6f, .5f),
                    Pic("💨", -480, -200, 400).Comes(1)),
            ]),
        ];
        // Each page is a group with its pictures and a component of its own, which gets those same
        // nodes, the four lines, and one clip in which the lines are joined. The pictures must
        // therefore be built only once and used in both places, as p.Pictures is here.
        var part = new C9_L04_V5
        {
            s_parent = Group("page", 0, 0, 0, 0),
            s_obj =
            [
                .. pages.Select(p => Later(Group("told", 0, 0, 0, 0,
                [
                    .. p.Pictures,
                    new C9_L04_V5_part { s_objs = p.Pictures, txt = p.Lines, sound = Spoken(string.Join(' ', p.Lines)) },
                ]))),
            ],
        };
        // The part's own nodes are put into the scene, first the empty s_parent and then the three
        // pages, so they lie over the opening picture. On its ruler a centimetre is 100, and zero
        // to ten reach from -500 to 500.
        return On(Place.Kitchen, Scene(part, [Worktop(), Ruler(-500, -205, 100, 0, 10), Friend("snail", -269, Pose.Stand, 2.3f, -205).Floating(), part.s_parent, .. part.s_obj]));
    }
}
