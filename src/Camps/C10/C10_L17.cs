using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>On this planet everything is the opposite: ants are lazy, kings are poor, and "Go away!" means hello.</summary>
public sealed class C10_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The upside-down planet", "🙃");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Street,
        Place.Meadow,
        Place.Garden,
        Place.Kitchen,
        Place.Desert,
        Place.Library,
        Place.Space,
        Place.Snow,
    ];

    public override string[] Hosts => ["pip", "pip", "fox", "pip", "mum", "pip", "owl", "pip", "pip"];

    public override Word[] Words =>
    [
        new("upside down", "🙃"),
        new("rich", Rich),
        new("polite", Polite),
        new("rude", Rude),
        new("narrow", Narrow),
        new("shallow", Shallow),
        new("blunt", Blunt),
        new("hard-working", "🐜"),
    ];

    public override Phrase[] Phrases => ["Here the ants are lazy.", "Is it the same at home?", "No, it's the opposite!"];

    public override Phrase[] Tale => ["On this planet everything is the opposite: knives are blunt, and ants sleep all day.", "The friends must fly home backwards."];

    const string Rich = "rich",
    Poor = "poor",
    Polite = "polite",
    Rude = "rude",
    Narrow = "narrow",
    Wide = "wide",
    Shallow = "shallow",
    Deep = "deep",
    Blunt = "blunt",
    Sharp = "sharp",
        Busy = "hard-working", Lazy = "lazy", King = "🤴🏻", Boy = "🧒🏻", Ant = "🐜";

    [ModuleInitializer]
    internal static void Paint()
    {
        Picture("upside down", Pic("🏠", 0, 0, 580).Turned(-180));
        Picture(Rich, Pic("👛", 0, -60, 470), Pic("🪙", -130, 200, 170), Pic("🪙", 20, 240, 170), Pic("🪙", 160, 190, 170));
        Picture(Poor, Pic("👛", 0, -90, 430), Pic("🦋", 120, 200, 150), Pill("hole", -20, -150, 90, 70, "#4A2C3A"));
        Picture(Polite, Pic("🚪", 150, 40, 440), Pic(Doing("jun", Pose.Bow), -130, -50, 430));
        Picture(Rude, Pic("🐵", 0, 0, 560), Pill("tongue", 0, -230, 110, 130, "#FF6B81"));
        Picture(Narrow, Bridge(100, Pic("🐈", 0, 20, 230)));
        Picture(Wide, Bridge(470, Pic("🐘", 0, 20, 400)));
        Picture(Shallow, Pic(Doing("mouse", Pose.Cheer), 0, 60, 470), Flat("water", 0, -200, 600, 120, "#57BFF5D0", 40));
        Picture(Deep, Flat("water", 0, -30, 600, 540, "#2F7FD6", 50), Flat("light", 0, 190, 600, 110, "#7CCBFA", 40), Pic("🐋", 0, -90, 400));
        // It slips off, and the tomato isn't hurt.
        Picture(Blunt, Pic("🍅", -40, -130, 380), Pic("table-knife", 60, 130, 430).Turned(50), Pic("💫", 230, -40, 170));
        Picture(Sharp, Pic("🔪", 60, 90, 480), Pic("🍅", -190, 30, 210), Slice(-170, -190), Slice(70, -210));
        Picture(Busy, Pic("🍃", -170, 170, 230), Pic("🍃", 20, 220, 230), Pic("🍃", 190, 160, 230), Pic(Ant, 0, -90, 470));
        Picture(Lazy, Pic("hammock", 0, -60, 590), Pic(Ant, 0, 30, 280).Turned(-160), Pic("💤", 190, 210, 180));

        Picture("kitchen-table",
            Flat("top", 0, 110, 600, 50, "#D9A06B", 20),
            Flat("leg", -250, -100, 40, 400, "#A9704A", 12),
            Flat("leg", 250, -100, 40, 400, "#A9704A", 12),
            Pic("🍽️", 0, 170, 120));

        // Seen from above: grass, a river, and planks from one side to the other.
        static Node[] Bridge(float width, Node on) =>
        [
            Flat("grass", 0, 0, 600, 600, "#8BD46A", 60),
            Flat("river", 0, 0, 600, 400, "#57BFF5", 0),
            Flat("bridge", 0, 0, width, 520, "#B97B4B", 12),
            .. Enumerable.Range(0, 7).Select(i => Flat("gap", 0, 210 - i * 70, width, 8, "#8A5A3C", 0)),
            on,
        ];

        static Node Slice(float x, float y) => Pill("slice", x, y, 210, 210, "#E8452F",
            Pill("inside", 0, 0, 164, 164, "#FF8A6B"),
            Pill("seeds", -36, 10, 40, 56, "#FFE3A0"),
            Pill("seeds", 36, 10, 40, 56, "#FFE3A0"));

        static void Picture(string name, params Node[] with) => Sprite.Paint(name, 512, () => Group("", 0, 0, 600, 600, with));
    }

    /// <summary>Earth above, sky below, and who comes from home stands as ever.</summary>
    static Node Upside(Place place, params IEnumerable<IPiece?> with) =>
        new Node("page") { With = { new Node("world") { Angle = 180, With = { new Backdrop(place) } }.Fill(), with } }.Fill().Meant();

    static Node Here(params IEnumerable<IPiece?> with) => Upside(Place.Meadow, with);

    public Node V1() => Story(
        ([("pip surprised", "We've landed … upside down!")],
            Here(Pic("🚀", 240, -70, 560).Turned(-135), Friend("pip", -380, Pose.Head, 1.25f), Pic("💥", 240, -330, 260).Leaves(1))),
        ([("fox surprised", "The trees have their roots in the air! Is it the same at home?")],
            Here(Pic("root", 260, 20, 620).Turned(-180), Friend("fox", -420, Pose.PointUp, 1.3f))),
        ([("bear laughs", "No, it's the opposite!")],
            Here(Friend("bear", 60, Pose.Laugh, 1.35f), Friend("fox", -520, Pose.Shoulders, 1.05f), Pic("🌳", 640, 160, 420).Turned(-180))),
        ([(Ant, "Shh! I must sleep until Friday.")], Here(Pic(Lazy, 120, 0, 780), Friend("pip", -640, Pose.Mouth, 1.15f))),
        ([("pip", "Here the ants are lazy, and that snail is faster than our rocket!")],
            Here(
                Friend("pip", -640, Pose.Head, 1.15f).Feels(Feeling.Surprised),
                Pic(Lazy, 520, 140, 430),
                Pic("🐌", -1200, -200, 360).Moves(1300, -200, 1.8f, 1.1f),
                Pic("💨", 60, -200, 330).Comes(2.6f))),
        ([("bear sad", "This knife is blunt. It can't even cut my cake!")],
            Here(
                Table(260, Ground, 620, 230),
                Pic("🎂", 260, 50, 330),
                Pic("table-knife", 40, 250, 260),
                Friend("bear", -360, Pose.Shoulders, 1.25f))),
        ([($"{King} shy", "I'm the king, but I'm poor. The mouse over there is rich.")],
            Here(
                Friend(King, -440, Pose.Point, 1.25f, wears: "👑"),
                Pic("🛁", 420, -190, 560),
                Friend("mouse", 420, Pose.Cheer, 1.1f, -190).InAHole(),
                Pic("🪙", 250, 160, 130),
                Pic("🪙", 590, 130, 130),
                Pic("🪙", 420, 330, 130))),
        ([($"{Boy} happy", "Go away! I hope you never come back!")],
            Here(Friend(Boy, 260, Pose.Bow, 1.25f), Friend("fox", -420, Pose.Stand, 1.2f).Feels(Feeling.Surprised))),
        ([("fox angry", "How rude!"), ("pip happy", "No, Fox. Here that's polite. It means hello!")],
            Here(Friend("fox", -480, Pose.Shoulders, 1.2f), Friend("pip", 0, Pose.Wave, 1.2f), Friend(Boy, 480, Pose.Bow, 1.1f))),
        ([("bear worried", "The ice cream is hot, and the soup is frozen. I want to go home!")],
            Here(
                Friend("bear", -60, Pose.Cry, 1.3f),
                Pic("🍦", -560, -60, 330),
                Pic("smoke", -560, 200, 230),
                Pic("soup", 520, -180, 330),
                Pic("🧊", 520, -60, 230))),
        ([("fox happy", "Everything is the opposite here. So let's fly backwards!")],
            Here(
                Pic("🚀", 120, -60, 620).Turned(-135).Moves(1100, 500, 1.4f, 1.8f),
                Friend("fox", -560, Pose.Run, 1.2f).Walks(-60, .3f).Leaves(1.6f),
                Friend("pip", -840, Pose.Run, 1.1f).Walks(60, .3f).Leaves(1.6f))),
        ([("mum happy", "Hello, my dears!"), ("fox", "Goodbye, Mum! Go away!")],
            Page(Place.Garden,
                Pic("🚪", 660, -40, 660),
                Friend("mum", 420, Pose.Wave, 1.2f),
                Friend("fox", -220, Pose.Bow, 1.2f),
                Friend("pip", -560, Pose.Mouth, 1.15f).Feels(Feeling.Surprised))))
        .Speaks(Ant, with: "mouse").Speaks(King, with: "grandpa").Speaks(Boy, with: "jun");

    /// <summary>A whale that stands in a puddle, because there is no more water.</summary>
    static Node Standing(float x) => AsOne(
        Scenic.Oval(x, -350, 1100, 150, "#8FD8F7", "#57BFF5"),
        Pic("🐋", x, -20, 640).Turned(-62).Floating(),
        Scenic.Oval(x, -385, 620, 70, "#57BFF5C0", "#57BFF5"));

    /// <summary>Two rows of houses with hardly any room between them.</summary>
    static Node NarrowStreet() => AsOne(new[] { -1, 1 }.Select(side => AsOne(
    [
        Scenic.Box(side * 590, 0, 860, 1120, 0, side < 0 ? "#F2B5A0" : "#B9D7F2", side < 0 ? "#D98C74" : "#8CB4DA"),
        .. InRows(6, 2, 330, 330, side * 590, 40).Select(at => Scenic.Box(at.X, at.Y, 190, 230, 20, "#FFF3C4", "#FFD98A").Edged(16, Color.White)),
    ])));

    public Node V2()
    {
        string[] told =
        [
            "This street is so narrow that we walk on one foot.",
            "The sea is shallow. A whale is standing in it.",
            "The teacher says: \"Please shout and run!\"",
            "The bus goes to bed when people want to travel.",
            "Is it the same at home? Tell me yes or no!",
        ];
        var part = new C10_L17_V2 { isTutorial = true, contentList = told, clipList = Spoken(told) };
        Node[] seen =
        [
            Upside(Place.Street,
                NarrowStreet(),
                Friend("pip", 0, Pose.Skate, 1)),
            Upside(Place.Beach, Standing(160), Friend("pip", -640, Pose.Head, 1.1f)),
            Upside(Place.Classroom,
                Friend("owl", -420, Pose.Shout, 1.25f),
                Friend("jun", 120, Pose.Run, 1).Walks(760, .5f),
                Friend("mei", 480, Pose.Shout, 1)),
            Upside(Place.Street,
                Pic("🛏️", 160, -170, 760),
                Pic("🚌", 160, 20, 430),
                Pic("💤", 460, 270, 230),
                Friend("grandma", -620, Pose.Shoulders, 1.05f)),
            Upside(Place.Street, Friend("pip", -60, Pose.Think, 1.5f), Pic("👍", -560, 60, 330), Pic("👎", 480, 60, 330)),
        ];
        return YesNoScenes.Of(part, Place.Street, [Named("Main",
            new Node { With = { seen.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill())],
            ("At home the ants are lazy.",
                false, "Lazy? They're carrying my whole picnic!", "Right, at home they never sit down.",
                Page(Place.Meadow, Pic(Busy, 0, 0, 900))),
            ("The sea is deep at home.",
                true, "Right, and whales can swim in it.", "Then where do all the whales live?",
                Page(Place.UnderSea, Pic("🐋", 0, 0, 800))),
            ("A blunt knife cuts very well.",
                false, "My butter is laughing at it.", "Right, it only tickles the bread.",
                Page(Place.Kitchen, Pic(Blunt, 0, 0, 900))),
            ("Polite people say \"please\" at home.",
                true, "Right! And \"thank you\", too.", "Ask Mei. She got all the colours back!",
                Page(Place.Street, Friend("mei", -280, Pose.Bow, 1.5f), Friend("zarir", 380, Pose.Hold, 1.4f, holds: "🌈"))),
            ("A narrow bridge is good for an elephant.",
                false, "Splash! Now he's in the river.", "Right, he needs a wide one.",
                Page(Place.River, Scenic.Plank(0, -250, 1500, 44), Friend("🐘", 0, Pose.Stand, 1.3f, -230).Trembles())),
            ("When you're upside down, your feet are up.",
                true, "Right, and your hat is on the floor.", "Stand on your head and look!",
                Page(Place.Park, Pic(Doing("fox", Pose.Stand), 0, 0, 900).Turned(-180), Pic("🎩", 0, -420, 230))));
    }

    /// <summary>A sentence of three words each, with cards for every place and a picture that shows when it's ready.</summary>
    static Node ThreeWords(C10_L17_V3 part,
        Place place, bool isUpside,
        string[] verbs,
        params IReadOnlyList<(string Question, string Who, string Verb, string How, Node Page)> asked)
    {
        var book = new SentenceBook(-10);
        // The pictures lie in the order of the last cards.
        var last = asked.OrderBy(a => a.How, StringComparer.Ordinal).ToArray();
        string[][] words = [[.. asked.Select(a => a.Who).Order(StringComparer.Ordinal)], verbs, [.. last.Select(a => a.How)]];
        var groups = words.Select(group => Spread(group, 4, -258)).ToArray();
        part.cards = [.. words.SelectMany(group => group.Select(word => new Card { _identifier = word }))];
        part.cardTransList = [.. groups.SelectMany(group => group)];
        part.problems = [.. asked.Select(a => Ask(a.Question, $"{a.Who},{a.Verb},{a.How}"))];
        return On(place, Scene(part,
        [
            // The photographer waits until there is something to take.
            book.Picture(isUpside ? Upside(place, Photographer()) : Page(place, Photographer())),
            new Node("pictures") { With = { last.Select(a => Later(book.Picture(a.Page))) } }.Fill(),
            book.Paper(),
            Group("input", 0, -82, 0, 0, SideBySide(3, 560).Select((x, i) => Panel($"place {i + 1}", x, 0, 530, 112, "#FFE9A8",
                Later("marker", Group("", 0, 0, 546, 128, new Shape { Color = Color.Clear, Radius = 50, Border = 10, BorderColor = Color.Orange, Touchable = false })),
                Text("", 70, 0, 0, 500, weight: 800)))),
            Group("btn", 0, 0, 0, 0,
                groups.Select((group, i) => i == 0 ? Group("words", 0, 0, 0, 0, group) : Later(Group("words", 0, 0, 0, 0, group)))),
        ]));

        IEnumerable<Node> Photographer() => [Friend(isUpside ? "fox" : "pip", -300, Pose.TakeAPhoto, 1.3f), Pic("❔", 360, 60, 430)];
    }

    /// <summary>Cards with words, as large as so many of them in a row can be.</summary>
    static Node[] Spread(IReadOnlyList<string> words, int columns, float y)
    {
        var step = 1880f / columns;
        var letters = OneSize(words, step - 60, 64);
        return [.. words.Zip(InRows(words.Count, Math.Min(columns, words.Count), step, 122, 0, y), (word, at) =>
        {
            var card = CardNode(word, step - 18, 112, at.X, at.Y);
            card["face"]["text"].Get<Label>()!.FontSize = letters;
            return card;
        })];
    }

    public Node V3() => ThreeWords(new C10_L17_V3(), Place.Meadow, true, ["are", "can", "is"],
        ("They sleep in hammocks all day. What are they like here?", "Ants", "are", "lazy.", Here(Pic(Lazy, 0, 0, 950))),
        ("They can't cut butter.", "Knives", "are", "blunt.", Here(Pic(Blunt, 0, 0, 950))),
        ("They've got crowns, but no money.", "Kings", "are", "poor.",
            Here(Friend(King, -300, Pose.Shoulders, 1.25f, wears: "👑"), Pic(Poor, 420, 0, 620))),
        ("They've got cheese made of gold.", "Mice", "are", "rich.",
            Here(Friend("mouse", -300, Pose.Cheer, 1.7f, wears: "👑"), Pic("🧀", 420, -80, 560), Pic("✨", 620, 200, 230))),
        ("Whoosh! There goes a little house!", "Snails", "are", "fast.", Here(Pic("🐌", 160, -60, 720), Pic("💨", -520, -100, 430))),
        ("The whale's back is dry.", "Seas", "are", "shallow.",
            Upside(Place.Beach, Standing(0))),
        ("Two cats can't pass each other.", "Streets", "are", "narrow.",
            Upside(Place.Street,
                NarrowStreet(),
                Friend("🐈", 0, Pose.Stand, .9f),
                Friend("black cat", 0, Pose.Stand, .9f, 40).Meant())),
        ("\"After you, madam!\" says the one with the banana.", "Monkeys", "are", "polite.", Here(Pic("🐒", -260, -60, 720), Pic("🍌", 360, 0, 430))));

    public Node V4() => ThreeWords(new C10_L17_V4(), Place.Garden, false, ["are", "can", "is"],
        ("At home it makes your teeth ache. Brr!", "Ice", "is", "cold.", Page(Place.Snow, Pic("🧊", 0, 0, 820))),
        ("Blow on your spoon first!", "Soup", "is", "hot.", Page(Place.Kitchen, Pic("soup", 0, -80, 820), Pic("smoke", 0, 360, 330))),
        ("Fox bites into one, and his face gets small.", "Lemons", "are", "sour.",
            Page(Place.Kitchen, Friend("fox", -300, Pose.Eat, 1.7f, holds: "🍋").Feels(Feeling.Sour), Pic("🍋", 460, -60, 520))),
        ("Bear loves it because it tastes like summer.", "Honey", "is", "sweet.",
            Page(Place.Forest, Friend("bear", -300, Pose.Hold, 1.6f, holds: "🍯").Feels(Feeling.Yummy), Pic("beehive", 460, 60, 560))),
        ("She left yesterday, and she's still in the garden.", "Snail", "is", "slow.",
            Page(Place.Garden, Pic("🐌", 0, -60, 820), Pic("🧳", 560, -260, 280))),
        ("They carry leaves from morning to night.", "Ants", "are", "hard-working.", Page(Place.Meadow, Pic(Busy, 0, 0, 950))),
        ("Be careful! They cut bread and fingers.", "Knives", "are", "sharp.", Page(Place.Kitchen, Pic(Sharp, 0, 0, 950))),
        ("She smiles at everybody.", "Mei", "is", "friendly.",
            Page(Place.Park, Friend("mei", 0, Pose.Wave, 1.8f).Feels(Feeling.Friendly), Pic("❤️", 460, 200, 260))));

    public Node V5() => Dialogue(
        ("mum surprised", "Pip, why are you eating under the table?", "pip eat at 330, kitchen-table at 330 -60 size 2, dad at -200, fox at 740"),
        ("pip happy", "On the planet, tables are upside down. This is the roof.", "pip pointup"),
        ("dad worried", "And why is Fox washing his hands after dinner?", "fox wash"),
        ("fox proud", "There it's polite to eat with dirty paws."),
        ("mum friendly", "And bedtime? Is it the same as at home?", "🌙 at 0 330"),
        ("pip jumps", "No, it's the opposite! Children stay up all night!", "fox cheer"),
        ("mum laughs", "There the parents wash up. So here …", "fox surprised holds towel, pip shoulders"));

    public Node V6()
    {
        // Pip counts down first.
        const float Goodbye = 8.5f;
        (string Line, string Answer, string Reply)[] asked =
        [
            ("The door is narrow. Bear needs the opposite!", Wide, "In he goes. Pop!"),
            ("This saw is blunt. What must it be?", Sharp, "Zzzt! A round window."),
            ("The water tank is shallow. Make it the opposite!", Deep, "Now there's tea for everybody."),
            ("Lazy ants can't build. What must they be?", Busy, "Up goes the nose of the rocket."),
            ("The king is poor, and the engine needs gold. What should he be?", Rich, "The mouse gives him her bath."),
            ("One word starts the engine, and it isn't a rude one.", Polite, "Please, rocket, fly!"),
        ];
        var part = new C10_L17_V6();
        part.Knows([.. asked.Select(a => (a.Answer, (Sprite?)null)).OrderBy(a => a.Answer, StringComparer.Ordinal)],
        [
            .. asked.Select(a => (a.Line, a.Answer, a.Reply, "")),
        ]);
        part.problems = [.. part.problems, Ask("Five, four, three, two, one … Hello, planet! I mean: goodbye!")];
        part.cardTransList = [.. part.cards.Zip(InRows(6, 3, 430, 108, 215, -262), (c, at) => WordCard(c._identifier, 410, 96, at.X, at.Y))];
        // Each word lets somebody work at the rocket.
        foreach (var (answer, worker) in new (string, Node)[]
        {
            (Wide, Friend("bear", 640, Pose.Run, .75f, -155)),
            (Sharp, Friend("pip", 640, Pose.Hold, .9f, -155, holds: "🪚")),
            (Deep, Friend("mouse", 640, Pose.Drink, 1.1f, -155)),
            (Busy, AsOne(Enumerable.Range(0, 3).Select(i => Friend(Ant, 500 + i * 150, Pose.Stand, .55f, -155).Moves(430 + i * 120, -155, .1f, 1.5f)))),
            (Rich, Friend("mouse", 640, Pose.Hold, 1.1f, -155, holds: "🪙")),
            (Polite, Friend("fox", 640, Pose.Bow, .75f, -155)),
        }) part.Changes(answer, new() { Does = Later(worker), Stays = false });
        part.obj = [.. Enumerable.Range(0, asked.Length + 1).Select(built => built == 0 ? Rocket(0) : Later(Rocket(built)))];
        return On(Place.Desert, Scene(part,
        [
            new Node("world") { Angle = 180, With = { new Backdrop(Place.Desert) } }.Fill(),
            Host(),
            .. part.obj,
            // So much work!
            Later("table",
                Group("", 215, 60, 0, 0,
                    Pic("🔨", -330, 60, 190).Turns(50, 0, .25f).Turns(0, .25f, .25f).Turns(50, .5f, .25f).Turns(0, .75f, .25f),
                    Pic("✨", 330, 220, 190))),
            Later("rocket",
                AsOne(
                    Pic("🔥", 215, -150, 330).Turned(-180).Moves(215, 1020, Goodbye, 1.8f),
                    Pic("smoke", -60, -140, 300),
                    Pic("smoke", 490, -140, 300))),
            .. part.cardTransList.SelectMany(card => card["right"].All<ComesAlive>()).Select(change => change.Does),
            .. part.cardTransList,
        ]));

        // Leg by leg it grows; in the end it leaves.
        static Node Rocket(int built)
        {
            const string paint = "#F0525A";
            Node[][] pieces =
            [
                // Bear gets in, and looks out.
                [Flat("door", 0, -96, 150, 168, "#FFC93C", 60), Pic("🐻", 0, -84, 118)],
                [Pill("frame", 0, 82, 132, 132, "#FFC93C"), Pill("window", 0, 82, 104, 104, "#BFEAFF"), Pic("🐥", 0, 78, 86)],
                [Flat("tank", 112, -60, 54, 130, "#3D9BFF", 26), Pic("☕", 112, 34, 66)],
                [Form("nose", 0, 268, 210, "M10 88 Q24 34 50 0 Q76 34 90 88 Z", paint)],
                [Pic("🪙", -112, -90, 62), Pic("🪙", -112, -30, 62)],
                [Pic("❤️", 0, 236, 62)],
            ];
            var rocket = Group("rocket so far", 215, 60, 0, 0,
            [
                Form("fin", -176, -104, 170, "M100 0 Q14 36 0 100 L100 84 Z", built > 0 ? paint : "#E3B27F"),
                Form("fin", 176, -104, 170, "M0 0 Q86 36 100 100 L0 84 Z", built > 0 ? paint : "#E3B27F"),
                Form("body", 0, 0, 360, "M27 0 H73 Q98 46 84 100 H16 Q2 46 27 0 Z", built > 0 ? "#F4F7FB" : "#D9A06B"),
                .. pieces.Take(built).SelectMany(piece => piece),
            ]);
            return built == pieces.Length ? rocket.Moves(215, 1260, Goodbye, 1.8f) : rocket;
        }

        static Node Form(string name, float x, float y, float size, string path, Color color) =>
            Group(name, x, y, size, size, new Form(path, color) { Touchable = false });
    }

    public Node V7()
    {
        (string Line, string Answer, Node Left, Node Right)[] asked =
        [
            ("A mouse bathes in gold. A king has one coin left.", "rich,poor",
                Page(Place.Castle,
                    Pic("🛁", 0, -140, 760),
                    Friend("mouse", 0, Pose.Cheer, 1.7f, -120).InAHole(),
                    Pic("🪙", -330, 240, 230),
                    Pic("🪙", 330, 240, 230)),
                Page(Place.Castle, Friend(King, -160, Pose.Shoulders, 1.3f, wears: "👑"), Pic("🪙", 420, -220, 260))),
            ("An elephant can use this bridge. Only a cat can use that one.", "wide,narrow", Seen(Wide), Seen(Narrow)),
            ("A whale swims here. A whale stands there.", "deep,shallow",
                Page(Place.UnderSea, Pic("🐋", 0, 0, 860)),
                Page(Place.Beach, Standing(0))),
            ("My tea is steaming. My juice has ice in it.", "hot,cold",
                Page(Place.Kitchen, Pic("tea", 0, -80, 820), Pic("smoke", 0, 360, 330)),
                Page(Place.Kitchen, Pic("🧃", -160, -20, 760), Pic("🧊", 460, -160, 430))),
            ("Rabbit has arrived. Snail is waving from far away.", "fast,slow",
                Page(Place.Park, Friend("rabbit", 0, Pose.Cheer, 1.7f), Pic("🏁", 560, 60, 430)),
                Page(Place.Park, Pic("🐌", 0, -180, 430), Pic("👋", 330, 60, 230))),
        ];
        var part = new C10_L17_V7();
        part.problems = [Ask("I've got pictures of opposites. Write both words, please!"), .. asked.Select(a => Ask(a.Line, a.Answer))];
        part.obj =
        [
            Group("pictures", 0, 150, 0, 0, Framed(Seen(Wide), -475), Framed(Seen(Narrow), 475)),
            .. asked.Select(a => Later(Group("pictures", 0, 150, 0, 0, Framed(a.Left, -475), Framed(a.Right, 475)))),
        ];
        part.input_group = [.. new[] { -475f, 330 }.Select(x => TypingLine(out _, x, -245, 640, 14))];
        foreach (var field in part.input_group.Select(line => line.Below<InputField>()!))
        {
            field.FontSize = 76;
            field.Submitted.Add(part.OnEnter);
        }
        part.submit = TextButton("send", "OK", 810, -245, 220, 150, Color.Green, part.BtnSubmitClicked).With(WrongSign(130));
        return On(Place.Library, Scene(part, [.. part.obj, .. part.input_group, part.submit]));

        static Node Framed(Node page, float x) => Panel("picture", x, 0, 924, 532, Color.White, Photo(page, 0, 0, 896));
        static Node Seen(string picture) => Page(Place.River, Pic(picture, 0, 0, 1000));
    }

    public Node V8()
    {
        (string Word, Sprite Picture, string First, string Opposite, Sprite Other, string Second)[] pairs =
        [
            (Rich, Rich, "Her purse is heavy.", Poor, Poor, "His has a hole."),
            (Polite, Polite, "After you!", Rude, Rude, "Me first!"),
            (Wide, Wide, "Ten cows fit on this road.", Narrow, Narrow, "Here one cow breathes in."),
            (Deep, Deep, "I can dive here.", Shallow, Shallow, "There I only wet my toes."),
            (Sharp, Sharp, "This knife cuts a tomato.", Blunt, Blunt, "That one pushes it."),
            (Lazy, Lazy, "One ant snores.", Busy, Busy, "One ant carries her."),
            ("hot", "soup", "The soup fogs my glasses.", "cold", "🍦", "The ice cream freezes my nose."),
            ("wet", "☔", "Before the towel!", "dry", "towel", "After the towel!"),
            ("heavy", "🪨", "The stone stays.", "light", "🪶", "The feather says bye-bye."),
        ];
        int[] mixed = [4, 7, 1, 8, 0, 5, 2, 6, 3];
        var words = SentenceScenes.Cards([.. pairs.Select(p => p.Word)], 0);
        var opposites = SentenceScenes.Cards([.. mixed.Select(i => pairs[i].Opposite)], 0);
        Lay(words, -480, "#DDF1FF");
        Lay(opposites, 480, "#FFF1C9");
        var part = new C10_L17_V8
        {
            targetPos = [Group("here", -330, 30, 0, 0), Group("there", 330, 30, 0, 0)],
            _objOrgin = [.. pairs.Select(p => Told(p.Word, p.Picture, -560))],
            _objOpposite = [.. pairs.Select(p => Told(p.Opposite, p.Other, 560))],
            objarray = words,
            txt_opposite = [.. pairs.Select(p => p.Opposite)],
            cards = [.. mixed.Select(i => new Card { _identifier = pairs[i].Opposite })],
            cardTransList = opposites,
            problems = [.. pairs.Select(p => Ask(p.First).Reply(p.Second)), Ask("Now choose a word, and then its opposite.")],
        };
        foreach (var (i, word) in words.Index()) word["face"]["text"].Get<Label>()!.Text = pairs[i].Word;
        return On(Place.Space, Scene(part,
        [
            .. part.targetPos,
            .. part._objOrgin,
            .. part._objOpposite,
            Later("pairs", AsOne(words.Concat(opposites))),
        ]));

        static Node Told(string word, Sprite picture, float x) => Later(Panel(word,
            x, 30, 620, 700, Color.White,
            new PopUp(),
            Pic(picture, 0, 60, 500),
            Text(word, 92, 0, -265, 600, weight: 800)));

        static void Lay(Node[] cards, float x, Color color)
        {
            foreach (var (card, at) in cards.Zip(InRows(9, 2, 440, 146, x, 55)))
            {
                (card.Position, card.Size) = (at, new(420, 128));
                card.Get<Shape>()!.Color = color;
                card["right"].Size = new(444, 152);
                card["face"].Size = new(420, 128);
                card["face"]["text"].Get<Label>()!.FontSize = 60;
            }
        }
    }

    public Node V9()
    {
        (string Told, string Sentence, Node Page)[] asked =
        [
            ("Ants carry leaves all day.",
                "At home they're [hard-working], but here they're [lazy].",
                Page(Place.Meadow, Pic(Busy, -460, 0, 800), Pic(Lazy, 460, 0, 800))),
            ("A good knife cuts bread and tomatoes.",
                "At home it's [sharp], but here it's [blunt].",
                Page(Place.Kitchen, Pic(Sharp, -460, 0, 800), Pic(Blunt, 460, 0, 800))),
            ("Kings sleep on gold.",
                "At home they're [rich], but here they're [poor].",
                Page(Place.Castle, Pic(Rich, -460, 0, 760), Pic(Poor, 460, 0, 760))),
            ("Whales dive down, down, down in the sea.",
                "At home it's [deep], but here it's [shallow].",
                Page(Place.Beach, Pic(Deep, -460, 0, 800), Pic(Shallow, 460, 0, 800))),
            ("Four lorries drive side by side on this road.",
                "At home it's [wide], but here it's [narrow].",
                Page(Place.River, Pic(Wide, -460, 0, 800), Pic(Narrow, 460, 0, 800))),
            ("Jun says \"please\" and \"thank you\".",
                "At home that's [polite], but here it's [rude].",
                Page(Place.Street, Pic(Polite, -460, 0, 800), Pic(Rude, 460, 0, 700))),
            ("Rabbit wins every race.",
                "At home she's [fast], but here she's [slow].",
                Page(Place.Park, Friend("rabbit", -460, Pose.Run, 1.6f), Friend("rabbit", 460, Pose.Crawl, 1.5f))),
            ("Ice lives in the freezer.",
                "At home it's [cold], but here it's [hot].",
                Page(Place.Kitchen, Pic("🧊", -460, 0, 700), Pic("🔥", 460, 0, 700))),
            ("One little puff of wind, and the feather flies away.",
                "At home it's [light], but here it's [heavy].",
                Page(Place.Hills, Pic("🪶", -460, 160, 480).Floating(), Pic("💨", -120, 60, 260), Pic("🕳️", 460, -330, 620), Pic("🪶", 460, -120, 480), Pic("💥", 760, -260, 260))),
            ("Rain makes puddles.",
                "At home it's [wet], but here it's [dry].",
                Page(Place.Street, Pic("puddle", -460, -60, 700), Pic("🌵", 460, -40, 700))),
        ];
        string[][] found = [.. asked.Select(a => SentenceScenes.Missing(a.Sentence))];
        string[][] words = [[.. found.Select(f => f[0]).Order(StringComparer.Ordinal)], [.. found.Select(f => f[1]).Order(StringComparer.Ordinal)]];
        var groups = words.Select(group => Spread(group, 5, -258)).ToArray();
        var book = new SentenceBook(-10);
        var part = new C10_L17_V9
        {
            // The whole sentence is heard when both words are there.
            problems = [.. asked.SelectMany((a, i) => new[] { Ask(a.Told, found[i][0]), new Question { _answer = found[i][1] } })],
            cards = [.. words.SelectMany((group, g) => group.Select(word =>
            {
                var whole = g == 0 ? null : SentenceScenes.Whole(asked[Array.FindIndex(found, f => f[1] == word)].Sentence);
                return new Card { _identifier = word, _rightdescription = whole, _rightaudio = whole is null ? null : Spoken(whole) };
            }))],
            cardTransList = [.. groups.SelectMany(group => group)],
        };
        return WithCounter(On(Place.Snow, Scene(part,
            new Node("pictures") { With = { asked.Select((a, i) => Shown(i, book.Picture(a.Page))) } }.Fill(),
            book.Paper(),
            Group("txt", 0, -82, 0, 0, asked.Select((a, i) =>
            {
                var line = Gapped(a.Sentence, 56, 390, 1860).At(0, 0);
                foreach (var gap in line.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 56, 0, 0,
                    380,
                    color: Color.Green.Darker(.3f),
                    weight: 800));
                return Shown(i, line);
            })),
            Group("btn", 0, 0, 0, 0, groups[0]),
            Later(Group("btn1", 0, 0, 0, 0, groups[1])))), part, Grows.Snowman);

        static Node Shown(int number, Node node) => number == 0 ? node : Later(node);
    }
}
