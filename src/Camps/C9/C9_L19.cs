using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Two letters with wings make everybody unhappy, until Pip puts them on a word that has them already.</summary>
public sealed class C9_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Happy, unhappy", "🙃");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Classroom,
        Place.Bedroom,
        Place.Street,
        Place.Hospital,
        Place.LivingRoom,
        Place.Party,
        Place.Theatre,
        Place.Street,
    ];

    public override string[] Hosts => ["mum", "pip", "mum", "fox", "owl", "pip", "mouse", "pip", "rabbit"];

    public override Word[] Words =>
    [
        new("unhappy", Unhappy),
        new("untidy", Untidy),
        new("unwell", Unwell),
        new("unfair", Unfair),
        new("unlucky", Unlucky),
        new("unsafe", Unsafe),
        new("unkind", Unkind),
        new("unlock", Unlock),
        new("unpack", Unpack),
    ];

    public override Phrase[] Phrases => ["Bear isn't happy. He's unhappy.", "Can you unlock the door?"];

    public override Phrase[] Tale =>
    [
        "A magic \"un\" flies through the house and sits on every word.",
        "Pip catches it and puts it on \"unhappy\".",
        "Now it says \"ununhappy\", and everybody laughs.",
    ];

    const string
        Un = "un with wings",
        Untidy = "untidy room",
        Unwell = "unwell panda",
        Unfair = "unfair cake",
        Unlucky = "unlucky fox",
        Unkind = "unkind goose",
        Unlock = "unlock",
        Unpack = "unpack";

    static readonly Sprite Unhappy = Doing("bear", Pose.Cry), Unsafe = "broken-ladder";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Un, () =>
        [
            Wing(-1),
            Wing(1),
            Pill("body", 0, 0, 420, 420, "#FFD23F"),
            Text("un", 240, 0, -60, 410, 280, weight: 800),
            Eye(-66),
            Eye(66),
        ]);
        Sprite.Paint(Untidy, () =>
        [
            Flat("wall", 0, 60, 590, 460, "#FFE9C2", 50),
            Flat("floor", 0, -190, 590, 200, "#D9A873", 50),
            Pic("🛏️", 0, -20, 400),
            Pic("🧦", -200, -190, 190),
            Pic("👕", -40, -210, 190),
            Pic("🧦", 140, -190, 190),
            Pic("🧸", 220, -60, 150),
            Pic("🧦", 60, 110, 150),
            Pic("👖", -190, 60, 160),
        ]);
        Sprite.Paint(Unwell, () =>
        [
            Pic(Doing("panda", Pose.SleepInBed), 0, -30, 560),
            Pic("🌡️", 190, 190, 200),
        ]);
        Sprite.Paint(Unfair, () =>
        [
            Pic(Doing("bear", Pose.Cheer), -130, 60, 400),
            Pic(Doing("mouse", Pose.Stand), 200, -10, 250),
            .. InRows(9, 5, 72, 70, -140, -205).Select(at => Pic("🍰", at.X, at.Y, 100)),
            Pic("🍰", 205, -220, 100),
        ]);
        Sprite.Paint(Unlucky, () =>
        [
            Pic("🌧️", 0, 150, 330),
            Pic(Doing("fox", Pose.Shoulders), 0, -100, 380),
            Pic("☀️", -230, 210, 120),
            Pic("☀️", 230, 210, 120),
        ]);
        Sprite.Paint(Unkind, () =>
        [
            Pic("🪿", 150, 20, 420),
            Pic("👒", -85, 110, 190),
            Pic(Doing("mouse", Pose.Cry), -160, -110, 330),
        ]);
        Sprite.Paint(Unlock, () =>
        [
            Pic("🔓", 40, 30, 460),
            Pic("🗝️", -150, -130, 270),
        ]);
        Sprite.Paint(Unpack, () =>
        [
            Pic("open-suitcase", -60, -110, 440),
            Pic(Doing("mei", Pose.Hold, "👕"), 110, 50, 430),
        ]);
    }

    static Node Wing(int side)
    {
        var wing = Pill("wing", side * 220, 90, 160, 110, Color.White);
        wing.Angle = side * 28;
        return Group("wing", 0, 0, 0, 0, wing, Pill("feather", side * 225, 0, 130, 84, "#EAF2FF"));
    }

    static Node Eye(float x) => Pill("eye", x, 108, 76, 90, Color.White, Pill("pupil", 6, -8, 36, 46, Color.Ink));

    /// <summary>A word on a board. The little un lands on it, comes from somewhere else, and makes it long.</summary>
    static Node Board(string word, float x, float y, float un = -1)
    {
        var width = 90 + word.Length * 46;
        return Group("board", x, y, width, 130,
            Flat("wood", 0, 0, width, 118, "#C98E5C", 30),
            Flat("white", 0, 0, width - 20, 98, "#FFF8E8", 24),
            Text(word, 72, 0, 0, width - 20, weight: 800),
            un < 0 ? null : Pic(Un, 760, 420, 180).Moves(-width / 2 - 60, 22, un, .7f));
    }

    static IEnumerable<Node> Socks(float at) => InRows(9, 9, 190, 0, 0, -290).Select((place, i) =>
        Pic(i % 3 == 1 ? "👕" : "🧦", place.X, 620, 170).Moves(place.X + i % 2 * 30, -300 + i % 3 * 20, at + i * .12f, .5f));

    static Node RainOn(float x, float at) => Group("rain", 0, 0, 0, 0,
        Pic("🌧️", x + 700, 330, 330).Moves(x, 300, at, 1));

    public Node V1() => Story(
        ([("mum proud", "What a day! The room is tidy, and everybody is happy.")],
            Page(Place.LivingRoom,
                Board("TIDY", -190, 400),
                Board("HAPPY", 250, 400),
                Friend("mum", -560, Pose.Cheer, 1),
                Friend("bear", -60, Pose.Clap, 1),
                Friend("fox", 380, Pose.Dance, 1.05f),
                Friend("mouse", 690, Pose.Cheer, 1.1f))),
        ([("mouse happy", "Un! Un! Un!")],
            Page(Place.LivingRoom,
                Board("TIDY", -150, 420),
                Friend("mum", -460, Pose.Stand, 1.05f).Feels(Feeling.Surprised),
                Friend("bear", 620, Pose.PointUp, 1.1f),
                Pic(Un, 1100, 360, 430).Moves(250, 160, .1f, .9f).Moves(60, 60, 1.1f, .5f).Moves(180, 210, 1.7f, .5f))),
        ([("mum surprised", "Untidy! Where do all these socks come from?")],
            Page(Place.LivingRoom,
            [
                Board("TIDY", 160, 300, un: .2f),
                Friend("mum", -420, Pose.Head, 1.15f),
                .. Socks(1),
            ])),
        ([("bear cries", "I'm unhappy, and I don't know why!")],
            Page(Place.LivingRoom,
                Friend("bear", 0, Pose.Cry, 1.1f),
                Board("HAPPY", -420, 250, un: .2f),
                Pill("puddle", 0, -350, 560, 60, "#8FD0F5"),
                Friend("mouse", 560, Pose.Hold, 1.4f, holds: "☂️"))),
        ([("fox sad", "My own cloud? That's unlucky!")],
            Page(Place.Garden,
                Pic("☀️", -660, 330, 240),
                Friend("fox", 60, Pose.Shoulders, 1.15f),
                RainOn(60, .8f),
                Board("LUCKY", -420, 120, un: .2f),
                Friend("rabbit", 640, Pose.Lie, 1).Feels(Feeling.Content))),
        ([("mouse angry", "Nine for Bear and one for me? Unfair!")],
            Page(Place.LivingRoom,
            [
                Board("FAIR", 60, 350, un: .2f),
                Friend("bear", -560, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Kit.Table(0, -250, 900, 210, "#FF9F9F"),
                Friend("mouse", 640, Pose.Shout, 1.6f),
                .. InRows(5, 5, 130, 0, -150, -110).Select(at => Pic("🍰", at.X, at.Y, 150)),
                .. InRows(4, 4, 130, 0, 190, -110).Select((at, i) => Pic("🍰", at.X + 30, at.Y, 150).Moves(-345 + i * 130, -5, 1 + i * .2f, .4f)),
                Pic("🍰", 400, -110, 150),
            ])),
        ([("pip effort", "It's that little un! Catch it!")],
            Page(Place.LivingRoom,
                Pic(Un, -100, 240, 260).Moves(560, 300, .2f, 1).Moves(1150, 180, 1.3f, .8f),
                Friend("pip", -800, Pose.Run, 1.2f).Walks(330, .1f),
                Pic("net", -640, 100, 300).Moves(480, 120, .1f, 2.4f),
                Friend("bear", -1250, Pose.Run, 1.1f).Walks(-260, .6f))),
        ([("pip surprised", "I've nearly … whoops! This ladder is unsafe!")],
            Page(Place.LivingRoom,
            [
                Pic(Un, -80, 330, 200).Moves(60, 380, .4f, .6f),
                Pic("ladder #D9A06B", -300, 0, 760).Leaves(1.5f),
                Pic("broken-ladder", -300, 0, 760).Appears(1.5f),
                Friend("pip", -300, Pose.Climb, 1, -170).Does(Pose.Fall, 1.5f).Moves(120, -300, 1.5f, .6f),
                Board("SAFE", 560, 300, un: .3f),
                .. Socks(0),
            ])),
        ([("pip happy", "Got you! Now sit down here.")],
            Page(Place.LivingRoom,
                Friend("bear", 560, Pose.Cry, 1.05f),
                Board("UNHAPPY", 160, 350),
                Friend("pip", -420, Pose.Hold, 1.3f, holds: Un).Does(Pose.Point, 1.4f),
                Pic(Un, -420, 0, 210).Appears(1.4f).Moves(-140, 370, 1.4f, .8f))),
        ([("bear surprised", "Ununhappy? What am I now?")],
            Page(Place.LivingRoom,
                Pic(Un, -280, 430, 190),
                Board("UNHAPPY", 40, 410),
                Friend("bear", 0, Pose.Think, 1),
                Friend("pip", -600, Pose.Stand, 1.1f),
                Friend("owl", 620, Pose.Think, 1.1f))),
        ([("bear laughs", "Not unhappy is happy!")],
            Page(Place.LivingRoom,
                Friend("bear", 0, Pose.Laugh, 1.3f),
                Friend("pip", -480, Pose.Laugh, 1.2f),
                Friend("fox", 460, Pose.Laugh, 1.1f),
                Friend("mouse", 760, Pose.Laugh, 1.2f),
                Pic(Un, -780, 260, 240).Turns(20, .2f, .4f).Turns(-20, .7f, .4f).Turns(20, 1.2f, .4f).Turns(0, 1.7f, .4f))),
        ([("mum worried", "My key is in the house! Can you unlock the door?"), ("pip proud", "Un, it's your turn!")],
            Page(Place.Street,
                Flat("wall", 430, 40, 860, 900, "#F7CFA0", 30),
                Board("LOCK", 460, 400, un: 5),
                Friend("mum", 60, Pose.Knock, 1).FacingRight(),
                Pic("🔒", 400, -20, 150).Leaves(6),
                Pic("🔓", 400, -20, 150).Appears(6),
                Friend("pip", -560, Pose.Point, 1.2f))));

    // What each word is before, and after the little un has come.
    static readonly (string Word, string Line)[] changed =
    [
        ("happy", "Bear isn't happy. He's unhappy."),
        ("tidy", "The room isn't tidy. It's untidy."),
        ("well", "Panda isn't well. He's unwell."),
        ("fair", "One for you, nine for me? It isn't fair. It's unfair."),
        ("lucky", "Fox isn't lucky. He's unlucky."),
        ("safe", "This bridge isn't safe. It's unsafe."),
        ("kind", "The goose isn't kind today. She's unkind."),
        ("friendly", "Her face isn't friendly. It's unfriendly."),
        ("lock", "We lock the door, and we unlock it."),
        ("pack", "Mei packs her bag, and she unpacks it."),
        ("tie", "Jun ties his shoes, and Mouse unties them."),
    ];

    public Node V2()
    {
        const float first = 1.8f, later = 2.6f;
        Node[][] acts =
        [
            [Friend("bear", 380, Pose.Cheer, 1.2f).Does(Pose.Cry, first)],
            [Pic("🛏️", 200, -80, 700), .. InRows(6, 6, 190, 0, 200, -290).Select((at, i) => Pic("🧦", at.X, -290, 170).Comes(first + i * .1f))],
            [Friend("panda", 380, Pose.Cheer, 1.2f).Does(Pose.Sneeze, first), Pic("🌡️", 700, 0, 220).Comes(first)],
            [
                Friend("mouse", -160, Pose.Stand, 1.5f).Feels(Feeling.Happy).Feels(Feeling.Angry, first),
                Friend("bear", 620, Pose.Stand, 1.1f).Feels(Feeling.Happy),
                .. Enumerable.Range(0, 4).Select(i => Pic("🍰", 40 + i % 2 * 110, -270 + i / 2 * 110, 150)
                    .Moves(330 + i % 2 * 110, -270 + i / 2 * 110, first, .5f)),
            ],
            [Friend("fox", 380, Pose.Cheer, 1.15f).Does(Pose.Shoulders, first), RainOn(380, first - .6f)],
            [Pic("broken-bridge", 330, -170, 720), Friend("jun", -280, Pose.Run, 1).Does(Pose.Stand, first).Feels(Feeling.Scared, first)],
            [
                Friend("mouse", -40, Pose.Wave, 1.6f).Does(Pose.Cry, first),
                Pic("🪿", 470, -100, 520),
                Pic("👒", -40, 30, 230).Moves(230, 60, first, .4f),
            ],
            [Friend("owl", 380, Pose.Wave, 1.3f).Does(Pose.Shoulders, first).Feels(Feeling.Angry, first)],
            [Pic("🚪", 260, -80, 540), Pic("🔒", 260, -60, 190).Leaves(later + 1), Pic("🔓", 260, -60, 190).Appears(later + 1)],
            [
                Friend("mei", -120, Pose.Hold, 1.1f, holds: "👕"),
                Pic("open-suitcase", 360, -200, 480),
                .. Enumerable.Range(0, 3).Select(i => Pic("👗", 260 + i * 100, -120, 160).Moves(140 + i * 230, 110, later + 1 + i * .2f, .5f)),
            ],
            [
                Friend("jun", 160, Pose.Kneel, 1.05f).Does(Pose.Stand, later + 1).Feels(Feeling.Surprised, later + 1),
                Pic("👟", 330, -280, 240),
                Friend("mouse", 620, Pose.Pull, 1.2f).AtIt(),
            ],
        ];
        Place[] places =
        [
            Place.Classroom, Place.Bedroom, Place.LivingRoom, Place.Kitchen, Place.Garden, Place.River,
            Place.Farm, Place.Forest, Place.Street, Place.Bedroom, Place.SchoolYard,
        ];
        string[] calls = ["Un, hop on!", "Un, open it!"], turns = ["Now you say it!", "And you?"];
        var part = new C9_L19_V2
        {
            contentList = [.. changed.SelectMany((c, i) => new[] { c.Line, turns[i < 8 ? 0 : 1] })],
            clipList = Spoken(changed.Select(c => c.Line)),
            Preclip = Spoken(calls),
            suClip = Spoken(turns),
        };
        return Scene(part, changed.Select((c, i) => Page(places[i],
            [Host(i % 2 == 0 ? Pose.Point : Pose.PointUp), .. acts[i], Board(c.Word, -130, 330, un: i < 8 ? first - .6f : later)])));
    }

    static readonly (string Word, Sprite Picture, string Line)[] words =
    [
        ("unhappy", PictureOf("unhappy"), "Who ate his honey? Oh. He did."),
        ("untidy", PictureOf("untidy"), "Under the socks there's a bed."),
        ("unwell", PictureOf("unwell"), "Soup, tea, and back to bed!"),
        ("unfair", PictureOf("unfair"), "Mouse, take a bigger fork!"),
        ("unlucky", PictureOf("unlucky"), "The sun is one step to the left, Fox."),
        ("unsafe", PictureOf("unsafe"), "Come down, please. Slowly!"),
        ("unlock", PictureOf("unlock"), "The door says thank you."),
        ("unpack", PictureOf("unpack"), "And at the bottom: a wet towel."),
    ];

    public Node V3()
    {
        const float width = 290, height = 84;
        int[] mixed = [3, 6, 0, 5, 2, 7, 4, 1];
        // A photo comes alive when it has its word.
        Node[] alive =
        [
            Friend("bear", 0, Pose.Hold, .32f, -46, "🍯").Feels(Feeling.Yummy),
            AsOne(Pic("🛏️", 0, 20, 170), Pic("🧦", -60, 30, 100).Moves(-60, 400, .3f), Pic("🧦", 50, 30, 100).Moves(50, 400, .6f)),
            Friend("panda", 0, Pose.Hold, .32f, -46, "soup").Feels(Feeling.Happy),
            AsOne(Friend("mouse", -60, Pose.Cheer, .4f, -46), Pic("🍴", 60, 50, 150).Wobbles(14, .4f), Pic("🍰", 100, -10, 90)),
            AsOne(Pic("☀️", -110, 95, 80), Pic("🌧️", 80, 95, 110), Friend("fox", 80, Pose.Walk, .25f, -46).Moves(-50, -46, .4f, 1)),
            AsOne(Pic("broken-ladder", 50, 40, 190), Friend("pip", 50, Pose.Stand, .28f, 20).Moves(-80, -46, .3f, 1.4f)),
            AsOne(Pic("🚪", 0, 40, 180), Pic("🔓", 30, 40, 60), Pic("💛", 90, 60, 70).Bobs(0, 50, .3f, .8f)),
            AsOne(Pic("open-suitcase", 0, -10, 190), Pic("towel", 0, 0, 110).Moves(0, 80, .3f, .6f), Pic("💧", 50, 50, 50).Moves(60, -20, 1, .6f)),
        ];
        var part = new C9_L19_V3
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. words.Select((w, i) => i == 0 ? Ask("Which word belongs to which picture?",
                $"{w.Word},of {w.Word}") : new Question { _answer = $"{w.Word},of {w.Word}" })],
            dragItems = [.. words.Select(w => new Card { _identifier = w.Word })],
            dragItemList = [.. words.Select(w => DragCard(w.Word, width, 84, longest: 8))],
            slotItems = [.. words.Select((w, i) => new Card
            {
                _identifier = $"of {w.Word}",
                _description = $"{i}",
                _rightdescription = w.Line,
                _rightaudio = Spoken(w.Line),
            })],
            slotItemList = [.. words.Select(w => Group($"of {w.Word}", 0, -92, width, height, new Shape { Color = "#FFE9A8", Radius = 30 }))],
        };
        return On(Place.Bedroom, Scene(part,
            Host(),
            Group("pictures", 190, 155, 0, 0, words.Zip(InRows(8, 4, 346, 296), (w, at) => (w, at)).Select((p, i) =>
                Panel("photo", p.at.X, p.at.Y, 330, 282, Color.White,
                Pic(p.w.Picture, 0, 44, 212),
                Later("whole", Group("", 0, 0, 0, 0, new PopUp(), Flat("paper", 0, 44, 306, 184, Scenic.Pastels[i % 5], 30), alive[i])),
                part.slotItemList[i]))),
            Group("cards", 190, -250, 0, 0, InRows(8, 4, 346, 98).Select((at, i) => Home(part.dragItemList[mixed[i]], at.X, at.Y)))));
    }

    public Node V4()
    {
        (Clip Sound, string Who, string[] Lines, Node Page)[] doors =
        [
            ("fx:ding", "fox", ["Let me in!", "It's raining, but only on me."],
                Page(Place.Street,
                    Flat("wall", 480, 60, 900, 960, "#F7CFA0", 30),
                    Friend("fox", 80, Pose.Knock, 1.1f).FacingRight(),
                    Pic("🌧️", 80, 330, 380))),
            ("fx:click", "jun", ["I can't unlock the door.", "This is the key to the piggy bank."],
                Page(Place.Street,
                    Flat("wall", 480, 60, 900, 960, "#F7CFA0", 30),
                    Pic("🚪", 480, -80, 640),
                    Pic("🔒", 480, -60, 150),
                    Friend("jun", 20, Pose.Hold, 1.15f, holds: "🔑"),
                    Pic("piggy-bank", -520, -220, 360))),
            ("fx:tap", "mei", ["Wait, I'm unpacking!", "And the stairs are so untidy."],
                Page(Place.LivingRoom,
                    Pic("stairs", 330, -20, 900),
                    Pic("👗", 180, -200, 190),
                    Pic("🧦", 420, -40, 170),
                    Pic("🧢", 620, 130, 170),
                    Friend("mei", -420, Pose.Carry, 1.15f, holds: "open-suitcase"))),
            ("fx:bounce", "mei", ["Ouch!", "Who left a banana here?"],
                Page(Place.LivingRoom,
                    Pic("stairs", 480, -20, 900),
                    Friend("mei", -180, Pose.Fall, 1.25f),
                    Pic("banana-skin", -560, -300, 220),
                    Friend("🐵", 720, Pose.Stand, .8f).Feels(Feeling.Shy))),
            (Spoken("Achoo!", "panda"), "panda", ["Can somebody be quieter?", "I'm unwell, and I'm on page two."],
                Page(Place.Bedroom,
                    Friend("panda", 0, Pose.SleepInBed, 1.2f).Does(Pose.Read, 1.2f),
                    Pic("🌡️", 560, 40, 260),
                    Pic("soup", -620, -250, 260))),
            ("fx:click", "fox", ["Thank you!", "Oh no! That unkind cloud came in, too."],
                Page(Place.LivingRoom,
                    Pic("🚪", -660, -60, 640),
                    Friend("fox", 60, Pose.Cheer, 1.15f).Feels(Feeling.Surprised, 2),
                    Pic("🌧️", -640, 320, 340).Moves(60, 330, 1.8f, 1.4f),
                    Friend("mei", 600, Pose.Hold, 1.05f, holds: "🔑"))),
        ];
        var part = new C9_L19_V4
        {
            talks = [.. doors.Select(d => new TalkModel { contentList = d.Lines, clipList = [d.Sound, Spoken(string.Join(' ', d.Lines), d.Who)] })],
        };
        return Scene(part, doors.Select(d => d.Page));
    }

    public Node V5()
    {
        (string Before, string[] Words, Node Page, Node Helped, string Then, string Hint)[] asked =
        [
            ("Panda has a thermometer. He's", ["unlock", "unwell", "untidy"], Page(Place.Hospital,
                Friend("panda", -120, Pose.SleepInBed, 1.3f),
                Pic("🌡️", 520, 60, 420)),
                Page(Place.Hospital, Friend("panda", -60, Pose.Hold, 1.3f, -430, "soup").Feels(Feeling.Happy), Pic("💐", 560, -160, 420).Comes(.8f)),
                "Get well soon, Panda!", "No, look at his red nose."),
            ("This ladder has a broken step. It's", ["unsafe", "unhappy", "unkind"], Page(Place.Garden,
                Pic(Unsafe, 60, 30, 980),
                Friend("grandpa", -600, Pose.Think, 1.2f)),
                Page(Place.Garden, Pic("stairs", 300, -20, 980), Friend("grandpa", -700, Pose.Walk, 1.2f).Moves(-260, Ground, 0, 2)),
                "Right. Take the stairs!", "No, but think of your bones."),
            ("The suitcase is full of sand. Mei", ["unlocks", "unties", "unpacks"], Page(Place.Bedroom,
                Pic("open-suitcase", 240, -170, 720),
                Friend("mei", -420, Pose.Hold, 1.3f, holds: "🐚"),
                Pic("🦀", 320, -20, 230)),
                Page(Place.Bedroom,
                    Pic("open-suitcase", 240, -170, 720),
                    Friend("mei", -420, Pose.Cheer, 1.3f),
                    Pic("🧦", 240, -60, 260).Moves(-60, 260, 0, .7f),
                    Pic("🐚", 240, -60, 260).Moves(300, 340, .3f, .7f),
                    Pic("🦀", 320, -20, 260).Moves(700, 160, .6f, .7f)),
                "Socks, shells and one crab!", "No, it's open already."),
            ("They laughed at Mouse. That was", ["unkind", "unlucky", "unpacked"], Page(Place.Street,
                Friend("mouse", -260, Pose.Cry, 2, wears: "👒"),
                Friend("zarir", 480, Pose.Laugh, 1.2f)),
                Page(Place.Street, Together("zarir", Pose.Hug, "mouse", 0, 1.4f)),
                "And then they said sorry.", "No. Would you like that?"),
            ("Fox missed his bus again. He's", ["unwell", "unfair", "unlucky"], Page(Place.Street,
                Pic("🚌", 560, -60, 620),
                Friend("fox", -420, Pose.Run, 1.25f),
                Pic("🌧️", -420, 360, 360)),
                Page(Place.Street, Friend("fox", -420, Pose.Cheer, 1.25f), Pic("🚌", 1400, -60, 700).Moves(360, -60, 0, 1.6f)),
                "Here's another bus, Fox!", "No, he has no fever."),
        ];
        const float y = .475f, height = .14f;
        var part = new C9_L19_V5 { yesClip = Spoken("Unbelievable!") };
        part.data = [.. asked.Select((a, i) =>
        {
            int[] right = [1, 0, 2, 0, 2];
            return new C9_L19_V5_Data
            {
                s_obj = Later(Sentences.Framed(a.Page, 190, 245, 610, a.Helped)),
                txt = a.Before,
                s_words = a.Words,
                drag_num = right[i],
                isGapAfter = true,
                right_answer = "Unbelievable!",
                wrong_answer = a.Hint,
                wrong_sound = Spoken(a.Hint),
                sound = Spoken($"{a.Before} {a.Words[right[i]]}. {a.Then}"),
            };
        })];
        part.m_Input = Later(Fraction(WordTile(new C9_L19_V5_Idx()), 0, .22f, 1, .34f));
        part.s_parent = new Node("words").Fill();
        part.stateText = Later(Fraction(Text("", 62, 0, 0, 0, weight: 800), .5f, y - height / 2, .95f, y + height / 2));
        part.stateText1 = Fraction(Text("", 58, 0, 0, 0, align: Align.Right, weight: 800), .26f, y - height / 2, .7f, y + height / 2);
        part.s_drop = Later(Takes("takes", .28f));
        part.s_drop1 = Takes("takes", .71f);
        return On(Place.Hospital, Scene(part,
        [
            Host(),
            Flat("paper", 215, -26, 1430, 160, Color.White.Fade(.92f), 40),
            part.stateText,
            part.stateText1,
            Later(GapAt("Drop", .28f)),
            GapAt("Drop1", .71f),
            part.s_drop,
            part.s_drop1,
            part.m_Input,
            part.s_parent,
            .. part.data.Select(d => d.s_obj),
        ]));

        static Node GapAt(string name, float x) => Fraction(
            Group(name, 0, 0, 0, 0, new Shape { Color = "#FFE9A8", Radius = 30, Border = 6, BorderColor = Color.Yellow }),
            x, y - .055f, x + .19f, y + .055f);

        // A little more than what can be seen.
        static Node Takes(string name, float x) => Fraction(
            Group(name, 0, 0, 0, 0, new Shape { Color = Color.Clear }, new C9_L19_V5_Drag_Slot()),
            x - .01f, y - .09f, x + .2f, y + .09f);
    }

    /// <summary>Stands in a part of its box, whatever size that has.</summary>
    internal static Node Fraction(Node node, float left, float bottom, float right, float top)
    {
        (node.AnchorMin, node.AnchorMax, node.Position, node.Size) = (new(left, bottom), new(right, top), default, default);
        return node;
    }

    /// <summary>A word to drag, as its script copies it.</summary>
    internal static Node WordTile(NumberedTile number) => Group("tile", 0, 0, 300, 120,
        new Shape { Color = Color.White, Radius = 36, Shadow = 10 },
        number,
        new DragItem(),
        Named("txt", new Node { With = { new Label("", 62) { Weight = 800, Touchable = false } } }.Fill(4)));

    public Node V6()
    {
        (string Line, string Thing, Sprite Picture, string Place)[] asked =
        [
            ("The room is untidy. What do we need?", "broom", "🧹", "socks"),
            ("Bear is unhappy. What does he like?", "honey", "🍯", "bear"),
            ("Panda is unwell.", "soup", "soup", "panda"),
            ("Nine pieces and one piece: that's unfair!", "plates", "🍽️", "cake"),
            ("Poor unlucky Fox! What helps him?", "umbrella", "☂️", "fox"),
        ];
        (string Name, Node Before, Node After)[] places =
        [
            ("socks",
                AsOne(Pic("🧦", -80, -70, 170), Pic("👕", 70, -90, 190), Pic("🧦", 20, 50, 160)),
                AsOne(Friend("mum", 50, Pose.Sweep, .5f, -150), Pic("🧺", -100, -90, 150), Pic("✨", -100, 60, 110))),
            ("bear", Friend("bear", 0, Pose.Cry, .62f, -150), Friend("bear", 0, Pose.Hold, .62f, -150, "🍯").Feels(Feeling.Yummy)),
            ("panda",
                AsOne(Friend("panda", 0, Pose.SleepInBed, .36f, -150), Pic("🌡️", 90, 70, 120)),
                Friend("panda", 0, Pose.Hold, .62f, -150, "soup").Feels(Feeling.Happy)),
            ("cake",
                AsOne(
                [
                    Friend("bear", -80, Pose.Cheer, .42f, -150),
                    Friend("mouse", 110, Pose.Stand, .44f, -150).Feels(Feeling.Angry),
                    .. InRows(9, 5, 38, 40, -80, -120).Select(at => Pic("🍰", at.X, at.Y, 70)),
                ]),
                AsOne(Friend("bear", -80, Pose.Eat, .5f, -150, "🍰"), Friend("mouse", 90, Pose.Eat, .56f, -150, "🍰"))),
            ("fox",
                AsOne(Friend("fox", 0, Pose.Shoulders, .6f, -150), Pic("🌧️", 0, 130, 160)),
                AsOne(Pic("🌧️", 0, 150, 130), Friend("fox", 0, Pose.Hold, .6f, -150, "☂️").Feels(Feeling.Happy))),
        ];
        string[] lead = ["The un is asleep.", "Quick, let's make everything good again!"];
        var part = new BasketHoldingPart
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            contentList = lead,
            clipList = [Spoken(lead[0], "pip friendly"), Spoken(lead[1], "pip happy")],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Thing},{a.Place}"))],
            dragItems = [.. asked.Select(a => new Card { _identifier = a.Thing, _sprite = a.Picture })],
            dragItemList = [.. asked.Select(a => DragCard(a.Thing, 200, 200, a.Picture))],
        };
        PlacesFor(part, [.. places.Zip(SideBySide(5, 366), (p, x) =>
        {
            var before = Named("waits", AsOne(p.Before));
            return Group(p.Name, x, 110, 350, 400,
                new Shape { Color = Color.Clear },
                before,
                Later("right", AsOne(new Follows { before = before }, p.After)),
                Later("right1", AsOne()));
        })]);
        int[] mixed = [2, 4, 0, 1, 3];
        return On(Place.LivingRoom, Scene(part,
        [
            Friend("pip", -850, Pose.Whisper, .5f),
            Pic(Un, 840, -230, 170),
            Pic("💤", 900, -120, 90),
            // A house without a front wall, in which each has a room.
            Flat("roof", 0, 335, 1900, 70, "#C9503E", 30),
            .. SideBySide(5, 366).SelectMany((x, i) => new[]
            {
                Flat("wall", x, 110, 360, 410, Scenic.Pastels[i], 0),
                Flat("floor", x, -72, 368, 46, "#C98E5C", 0),
            }),
            .. part.slotItemList,
            .. mixed.Select((card, i) => Home(part.dragItemList[card], (i - 2) * 240, -245)),
        ]));
    }

    public Node V7() => Song("mouse",
        ("Un, un, un, I fly around!",
            Page(Place.Party,
                Friend("bear", -560, Pose.PointUp, 1.05f),
                Friend("pip", 560, Pose.PointUp, 1.15f),
                Pic(Un, -300, 60, 400).Moves(300, 260, .2f, 1.2f).Moves(0, 60, 1.6f, 1))),
        ("Tidy socks fall on the ground!",
            Page(Place.Party,
            [
                Board("TIDY", 60, 320, un: .1f),
                Friend("mum", -620, Pose.Head, 1.05f),
                Friend("fox", 600, Pose.Dance, 1.05f),
                .. Socks(.6f),
            ])),
        ("Put me on lock, and the door says hello!",
            Page(Place.Party,
                Pic("🚪", 60, -60, 620),
                Board("LOCK", 80, 330, un: .1f),
                Friend("jun", -460, Pose.Cheer, 1.1f),
                Friend("owl", 540, Pose.Wave, 1.1f))),
        ("Put me on happy? No, no, no!",
            Page(Place.Party,
                Board("HAPPY", -250, 360),
                Friend("bear", 40, Pose.PointUp, 1),
                Pic(Un, 700, 300, 250).Moves(330, 330, .3f, .5f).Moves(760, 260, .9f, .5f).Moves(330, 330, 1.5f, .5f).Moves(760, 260, 2.1f, .5f),
                Friend("pip", -560, Pose.Dance, 1.15f),
                Friend("mouse", 560, Pose.Dance, 1.4f))));

    public Node V8()
    {
        (string Line, string Word, Sprite Clue, string Then)[] shows =
        [
            ("One cloud, and it's always over him!", "lucky", "🌧️", "Unlucky Fox! But his flowers grow."),
            ("Where's the floor?", "tidy", "🔍", "An untidy room! I found a sandwich."),
            ("He sneezes, and he's hot.", "well", "tissue", "Poor unwell Panda! A … a … achoo!"),
            ("Don't go up there!", "safe", "⚠️", "An unsafe ladder! Grandpa mends it."),
        ];
        const float floor = -335;
        Node[] actors =
        [
            Playing("picture of well", -330, -170, 300, 340,
                AsOne(Friend("panda", -330, Pose.Stand, .6f, floor).Feels(Feeling.Worried), Pic("🌡️", -220, -150, 110)),
                Friend("panda", -330, Pose.Sneeze, .6f, floor), Pic("🌡️", -220, -150, 110), Pic("tissue", -440, -80, 110).Moves(-560, 200, .5f, .7f)),
            Playing("picture of lucky", 45, -170, 300, 340,
                AsOne(Friend("fox", 45, Pose.Shoulders, .46f, floor), Pic("🌧️", 45, -40, 150)),
                [
                    Friend("fox", 45, Pose.Cheer, .46f, floor),
                    Pic("🌧️", 45, -40, 150),
                    .. SideBySide(4, 100).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", 45 + x, -290, 130).Comes(.3f + i * .25f)),
                ]),
            Playing("picture of safe", 420, -170, 300, 340,
                Pic("broken-ladder", 420, -170, 340),
                Pic("broken-ladder", 420, -170, 340).Leaves(1.6f), Pic("ladder #D9A06B", 420, -170, 340).Comes(1.6f),
                Friend("grandpa", 570, Pose.Hold, .5f, floor, "🔨")),
            Playing("picture of tidy", 790, -170, 300, 340,
                Mess(), Mess(), Pic("🥪", 790, -250, 190).Moves(790, -20, .3f, .6f)),
        ];
        string[] intro = ["Here comes the un show!", "First \"un\", then a word, then a picture!"];
        int[] wordsAt = [2, 0, 3, 1];
        var part = new C9_L19_V8
        {
            introTextList = intro,
            introAudioClip = Spoken(string.Join(' ', intro), "pip happy"),
            problems = [.. shows.Select(s => Ask(s.Line, $"un,{s.Word},picture of {s.Word}"))],
            Answer = [.. shows.Select(s => s.Then)],
            answerAudio = Spoken(shows.Select(s => s.Then)),
            cards = [new() { _identifier = "un" }, .. shows.Select(s => new Card { _identifier = s.Word }), .. actors.Select(a => new Card { _identifier = a.Name })],
            sparkle = Pic("⭐", 760, 300, 190,
                new AnimateSpriteList { isAuto = false, isStop = true, anim_interval = .12f, charSprites = ["🌟", "✨", "⭐"] }),
        };
        part.cardTransList =
        [
            Playing("un", Un, -400, 125, 210, un => un.Wobbles(16, 0).Wobbles(16, .5f)),
            .. shows.Select((s, i) => WordCard(s.Word, 255, 130, -120 + wordsAt[i] * 280, 125)),
            .. actors,
        ];
        return On(Place.Theatre, Scene(part,
        [
            .. shows.Select(s => Later(Group("question", 190, 315, 0, 0,
                Pill("light", 0, 0, 300, 220, "#FFF1B8C0"),
                Pic(s.Clue, 0, 0, 190, new Springy())))),
            Host(Pose.PointUp),
            part.sparkle,
            .. part.cardTransList,
        ]));

        static Node Mess() => AsOne(Pic("🛏️", 790, -190, 330), Pic("🧦", 690, -280, 140), Pic("👕", 830, -290, 150), Pic("🧸", 800, -120, 130), Pic("👖", 900, -190, 130));
    }

    public Node V9()
    {
        (string Told, string Before, string After, string Answer, Node[] Seen, string Then)[] asked =
        [
            ("His mouth goes down, and his eyes are wet", "He's", "", "unhappy", [Seen("bear", Pose.Cry)], "He's unhappy. A hug helps."),
            ("You turn the key to the left", "You", "the door.", "unlock",
                [Pic("🚪", 0, 0, 290), Pic("🗝️", 100, -20, 150).Wobbles(40, .5f)],
                "You unlock the door. Come in!"),
            ("Her home looks like a box of toys after a storm", "It's", "", "untidy",
                [.. new Sprite[] { "🧸", "⚽", "👕", "🚂", "🧦", "🪁", "🎈", "🧦", "🧩" }.Zip(InRows(9, 3, 105, 100), (toy, at) => Pic(toy, at.X, at.Y, 120))],
                "It's untidy, and very soft."),
            ("The holiday is over", "Who wants to", "the suitcase?", "unpack",
                [Seen("mei", Pose.Think, -60), Pic("🧳", 90, -60, 170)],
                "Who wants to unpack the suitcase? Nobody!"),
            ("His head is hot, and he wants no cake", "He's", "", "unwell",
                [Seen("panda", Pose.Sneeze, -50), Pic("🌡️", 90, 60, 120), Pic("🍰", 110, -80, 110)],
                "He's unwell. The cake waits."),
            ("Nine sweets for one child, and none for the other", "That's", "", "unfair",
                [
                    Seen("jun", Pose.Cheer, -90),
                    Seen("pip", Pose.Stand, 110).Feels(Feeling.Sad),
                    .. InRows(9, 5, 40, 40, -90, -110).Select(at => Pic("🍬", at.X, at.Y, 60)),
                ],
                "That's unfair. Share them!"),
            ("The ice says crack, crack", "It's", "", "unsafe",
                [Pill("ice", 0, -120, 330, 70, "#BFE7FF"), Seen("rabbit", Pose.Skate), Pic("💥", 110, -110, 110)],
                "It's unsafe. Stay on the path!"),
            ("She laughed at his new haircut", "That was", "", "unkind",
                [Seen("mei", Pose.Laugh, -90), Seen("👦🏻", Pose.Head, 100)],
                "That was unkind. He liked it."),
            ("He smiles about it, but he never wins", "He's", "", "unlucky",
                [Seen("fox", Pose.Shoulders, -40), Pic("🎲", 110, -80, 130)],
                "He's unlucky, and still our friend."),
            ("Take the un away from Bear!", "Now he's", "", "happy",
                [Seen("bear", Pose.Cheer, 30), Pic(Un, -90, 100, 130).Moves(-700, 300, 1.5f, 1)],
                "Now he's happy!"),
        ];
        string[] order = ["unkind", "unwell", "happy", "unlock", "unfair", "unlucky", "unhappy", "unpack", "untidy", "unsafe"];
        var part = new C9_L19_V9
        {
            cards = [.. order.Select(word => asked.First(a => a.Answer == word)).Select(a => new Card
            {
                _identifier = a.Answer, _description = a.Answer, _rightdescription = a.Then, _rightaudio = Spoken(a.Then),
            })],
            cardTransList = [.. order.Zip(InRows(10, 5, 284, 128, 215, -238), (word, at) => WordCard(word, 268, 110, at.X, at.Y))],
            problems = [.. asked.Select(a => Ask($"{a.Told}{(a.Told[^1] == '!' ? "" : ".")} {a.Before} … {a.After}".Trim(), a.Answer))],
            objarray = [.. asked.Select(a => Later(Group("seen", 0, 0, 280, 280, [new PopUp(), .. a.Seen])))],
            txt_pro = [.. asked.Select(a => $"{a.Told}. {a.Before}")],
            txt_blem = [.. asked.Select(a => a.After == "" ? "." : a.After)],
            topImg = Group("picture", -260, 235, 280, 280),
            splashAnimObj = Later(Group("splash", -260, 235, 0, 0, Later("anim", Pic("✨", 0, 0, 330)))),
        };
        var (top, before, gap, after) = (Text("", 58, 330, 300, 860, 180, weight: 700), Text("", 64, 105, 110, 400, align: Align.Right, weight: 800),
            Text("", 62, 460, 110, 290, color: Color.Green, weight: 800), Text("", 64, 757, 110, 270, align: Align.Left, weight: 800));
        (part._top, part._pro, part._proanswer, part._blem) = (top.Get<Label>(), before.Get<Label>(), gap.Get<Label>(), after.Get<Label>());
        return WithCounter(On(Place.Street, Scene(part,
        [
            Host(),
            Panel("paper", 215, 205, 1400, 390, Color.White),
            Flat("gap", 460, 110, 300, 100, "#FFE9A8", 30),
            part.splashAnimObj,
            part.topImg,
            top,
            before,
            gap,
            after,
            .. part.objarray,
            .. part.cardTransList,
        ])), part, Grows.House);

        static Node Seen(string who, Pose pose, float x = 0) => Friend(who, x, pose, .48f, -135);
    }
}
