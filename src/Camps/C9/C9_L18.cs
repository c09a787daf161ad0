using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox's new machine joins words. It makes a snowman, a raincoat and a cupcake; but a fly sits on his butter.</summary>
public sealed class C9_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Butter + fly", "🦋");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Sea,
        Place.Laboratory,
        Place.Street,
        Place.Party,
        Place.Bedroom,
        Place.Garden,
        Place.Playground,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "pip", "fox", "rabbit", "fox", "mum", "pip", "bear", "mei"];

    public override Word[] Words =>
    [
        new("goldfish", Goldfish),
        new("raincoat", Raincoat),
        new("cupcake", "🧁"),
        new("handbag", "👜"),
        new("moonlight", Moonlight),
    ];

    public override Phrase[] Phrases => ["Snow and man make snowman.", "What is a raincoat?", "A coat for the rain."];

    public override Phrase[] Tale => ["Fox's new machine joins words.", "He puts in \"butter\" and \"fly\", and his breakfast flies out of the window."];

    const string
        Goldfish = "goldfish-bowl",
        Raincoat = "pip in a raincoat",
        Moonlight = "moonlight on the sea",
        Sandcastle = "sandcastle with a flag",
        Machine = "funny-machine";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Raincoat, () => [Pic("raincoat", 0, -90, 430), Pic("🐥", 0, 150, 260), Pic("💧", -220, 190, 90), Pic("💧", 220, 120, 90)]);
        Sprite.Paint(Moonlight, () =>
        [
            Flat("sky", 0, 0, 590, 540, "#1E2B5E", 50),
            Flat("sea", 0, -150, 590, 240, "#2F4C9C", 50),
            Pic("🌕", 0, 120, 230),
            .. Enumerable.Range(0, 5).Select(i => Pill("light", i % 2 * 24 - 12, -60 - i * 42, 90 + i * 40, 22, "#FFF0A0CC")),
        ]);
        Sprite.Paint("starfish", () =>
        [
            ShapeOf("star", 0, 0, 560, "#FF9A5A"),
            Pill("eye", -60, 20, 44, 54, Color.Ink),
            Pill("eye", 60, 20, 44, 54, Color.Ink),
            Pill("mouth", 0, -66, 90, 34, "#C9503E"),
        ]);
        Sprite.Paint(Sandcastle, () =>
        [
            Pic("🏰", 0, 20, 480),
            Flat("sand", 0, 20, 480, 480, "#F2C97A88", 60),
            Pill("heap", 0, -230, 560, 110, "#F2C97A"),
        ]);
    }

    /// <summary>What is thrown into the machine, and what slides out of it.</summary>
    static IEnumerable<Node> Joins(float x, Sprite one, Sprite other, Sprite whole, float at = .1f) =>
    [
        Pic(one, x - 420, 330, 190).Moves(x - 60, 250, at, .5f).Leaves(at + .6f),
        Pic(other, x + 380, 360, 190).Moves(x + 10, 250, at + .1f, .5f).Leaves(at + .7f),
        Pic(Machine, x, -60, 600).Turns(3, at + .6f, .1f).Turns(-3, at + .7f, .1f).Turns(0, at + .8f, .1f),
        Pic(whole, x + 240, -150, 290).Comes(at + .9f).Moves(x + 430, -210, at + 1, .4f),
    ];

    public Node V1() => By(new C9_L18_V1_intro(), () => Story(
        ([("fox proud", "This is my new machine! It joins words.")],
            Page(Place.Kitchen, Pic(Machine, 220, -40, 680), Friend("fox", -460, Pose.Point, 1.25f).Feels(Feeling.Proud))),
        ([("fox happy", "Snow and man make snowman!")],
            Page(Place.Kitchen,
            [
                .. Joins(160, "❄️", "🧍🏻‍♂️", "⛄"),
                Friend("fox", -560, Pose.Cheer, 1.15f),
                Pill("puddle", 590, -340, 300, 60, "#9FD8F7").Comes(2),
            ])),
        ([("pip", "Rain and coat, please! What is a raincoat?"), ("fox", "A coat for the rain. And here's the rain!")],
            Page(Place.Kitchen,
            [
                .. Joins(100, "🌧️", "🧥", "raincoat"),
                Friend("fox", -700, Pose.Clap, 1.05f),
                Friend("pip", 760, Pose.Cheer, 1.15f).Feels(Feeling.Surprised, 5),
                Pic("🌧️", 760, 360, 260).Comes(4.6f),
                .. Enumerable.Range(0, 5).Select(i => Pic("💧", 680 + i * 40, 280, 60).Moves(680 + i * 40, -260, 5 + i * .2f, .8f)),
            ])),
        ([("bear hungry", "Cup and cake, please! One cupcake, two cupcakes …")],
            Page(Place.Kitchen,
            [
                .. Joins(-160, "☕", "🍰", "🧁"),
                Friend("bear", 640, Pose.Mouth, 1.25f).Feels(Feeling.Yummy),
                .. Enumerable.Range(0, 4).Select(i => Pic("🧁", 80, -150, 150).Moves(620, 110, 2.6f + i * .5f, .6f).Leaves(3.3f + i * .5f)),
            ])),
        ([("mouse", "Gold and fish?"), ("bear surprised", "There's a goldfish in my tea!")],
            Page(Place.Kitchen,
            [
                .. Joins(-100, "🥇", "🐟", "🐠", .2f),
                Friend("mouse", -720, Pose.Point, 1.3f),
                Friend("bear", 700, Pose.Hold, 1.2f, holds: "🍵").Feels(Feeling.Surprised, 2.6f),
                Pic("🐠", 420, -150, 130).Moves(640, 30, 2.2f, .7f),
            ])),
        ([("fox hungry", "Now my breakfast. I only need the butter.")],
            Page(Place.Kitchen, Pic(Machine, 300, -60, 620), Friend("fox", -260, Pose.Hold, 1.25f, holds: "🧈"), Pic("🍞", -640, -250, 230))),
        ([("pip scared", "Wait, Fox! There's a fly on it!")],
            Page(Place.Kitchen,
                Pic(Machine, 200, -60, 620).Turns(5, 1.8f, .15f).Turns(-5, 2, .15f).Turns(5, 2.2f, .15f).Turns(0, 2.4f, .15f),
                Pic("🧈", 140, 330, 220).Moves(160, 200, 1.2f, .5f).Leaves(1.8f),
                Pic("🪰", 190, 430, 110).Moves(190, 240, 1.2f, .5f).Leaves(1.8f),
                Friend("fox", -330, Pose.PointUp, 1.15f),
                Friend("pip", 740, Pose.Shout, 1.1f))),
        ([("fox surprised", "Butter and fly …")],
            Page(Place.Kitchen, Pic("🍞", 300, -200, 420), Pic("🦋", 300, 90, 300).Comes(.6f), Friend("fox", -380, Pose.Cheer, 1.25f))),
        ([("fox scared", "My breakfast! Come back!")],
            Page(Place.Kitchen,
                Pic("🍞", 200, -60, 260).Moves(40, 280, 0, 3),
                Pic("🦋", 200, 110, 260).Moves(40, 440, 0, 3),
                Friend("fox", -620, Pose.Run, 1.2f).Walks(-160, .2f))),
        ([("pip happy", "Butter and fly make butterfly!")],
            Page(Place.Garden,
                Pic("🍞", 260, 20, 240).Moves(700, 240, 0, 4),
                Pic("🦋", 260, 180, 250).Moves(700, 400, 0, 4),
                Friend("pip", -420, Pose.Laugh, 1.3f))),
        ([("fox sad", "And what do I eat now?"), ("bear happy", "Try pan and cake!")],
            Page(Place.Kitchen,
            [
                .. Joins(60, "frying-pan", "🎂", "🥞", 2),
                Friend("fox", -620, Pose.Stand, 1.15f).Feels(Feeling.Sad).Feels(Feeling.Happy, 4).Does(Pose.Catch, 4),
                Friend("bear", 720, Pose.Cheer, 1.15f),
                .. Enumerable.Range(0, 8).Select(i => Pic("🥞", -760 + i * 210, 620, 170).Moves(-760 + i * 210, -280 + i % 2 * 60, 3.8f + i % 4 * .3f, .8f)),
            ]))));

    public Node V2() => ReadTheCard(
    [
        Taught("goldfish", "My goldfish has read all my books through the glass."),
        Taught("raincoat", "My raincoat is wet, and I'm not. That's the idea!"),
        Taught("cupcake", "A cupcake is a cake for one, or half a bite for Bear."),
        Taught("handbag", "What's in Mum's handbag? Ask next week!"),
        Taught("moonlight", "In the moonlight even my shadow looks sleepy."),
    ], Staging.Lanterns).In(Mood.Night);

    public Node V3()
    {
        (string First, string Second, string Word, Sprite One, Sprite Other, Sprite Whole)[] lines =
        [
            ("Line one, please!", "Snow and man make …", "snowman", "❄️", "🧍🏻‍♂️", "⛄"),
            ("Now line two.", "It's a coat, but not for the sun.", "raincoat", "🌧️", "🧥", "raincoat"),
            ("Line three is sweet.", "It's a cake in a cup.", "cupcake", "☕", "🍰", "🧁"),
            ("Line four can swim.", "Gold and fish make …", "goldfish", "🥇", "🐟", Goldfish),
            ("Line five has a zip.", "A bag for your hand is a …", "handbag", "✋🏻", "🎒", "👜"),
            ("The last line is for the night.", "The moon gives us …", "moonlight", "🌙", "💡", Moonlight),
        ];
        (string Line, string Word)[] asked =
        [
            ("Who flew away with the bread?", "butterfly"),
            ("Who is afraid of the oven?", "snowman"),
            ("Who swam in Bear's tea?", "goldfish"),
            ("What has a cherry for a hat?", "cupcake"),
        ];
        Node[] things =
        [
            Spot("butterfly", -230, 150, 320, 380,
                AsOne(Pic("🍞", -230, 40, 230), Pic("🦋", -230, 190, 230)),
                AsOne(Pic("🍞", -230, 40, 230), Pic("🦋", -230, 190, 230)).Moves(300, 700, .1f, 1.6f)),
            Spot("snowman", 130, 120, 300, 360,
                Pic("⛄", 130, 110, 330),
                Pic("🔥", 130, 60, 230).Comes(.1f), Pic("⛄", 130, 110, 330).Moves(1300, 110, .3f, 1.3f)),
            Spot("goldfish", 460, 90, 280, 300,
                Pic(Goldfish, 460, 60, 260),
                Pic(Goldfish, 460, 60, 260).Moves(460, 200, .1f, .3f).Moves(460, 60, .4f, .2f), Pic("💦", 460, 270, 170).Comes(.5f)),
            Spot("cupcake", 760, 90, 270, 300,
                Pic("🧁", 760, 70, 250),
                Pic("🧁", 760, 70, 250), Pic("🍒", 760, 480, 130).Moves(760, 210, .1f, .5f)),
        ];
        string[] typed = ["Look at the number!", "Nearly. Put both words together!"], tapped = ["No, the machine says: ping, try again!", ""];
        var part = new C9_L18_V3
        {
            problems = [.. lines.Select(l => Ask("", l.Word)), .. asked.Select(a => Ask("", a.Word))],
            questions =
            [
                .. lines.Select(l => new QuestionModel
                {
                    _questionText = [l.First, l.Second],
                    _questionAudio = Spoken($"{l.First} {l.Second}"),
                    _wrongText = typed,
                    _wrongAudio = Spoken(typed),
                }),
                .. asked.Select(a => new QuestionModel
                {
                    _questionText = [a.Line],
                    _questionAudio = Spoken(a.Line),
                    _wrongText = tapped,
                    _wrongAudio = [Spoken(tapped[0]), null],
                }),
            ],
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = things,
        };
        Vector2[] at = [.. InRows(6, 2, 715, 215, 210, 160)];
        // Behind each line waits what its word means.
        var made = Group("made", 0, 0, 0, 0, lines.Select((l, i) => Panel(l.Word, at[i].X, at[i].Y, 690, 195, "#E4F7D8",
            Pic(l.Whole, -220, 0, 170),
            Text(l.Word, 84, 90, 0, 440, weight: 800))));
        return On(Place.Laboratory, Scene(part,
            Host(),
            made,
            Named("Rows", AsOne(lines.Select((l, i) => Row(i, l.One, l.Other, at[i])))),
            Later(Named("Cards", AsOne(
            [
                new Instead { of = made },
                Flat("bench", 270, -90, 1330, 44, "#C98E5C", 20),
                Flat("front", 270, -215, 1260, 210, "#A9704A", 16),
                .. things,
            ])))));

        // Its number, the two words as pictures, and the line to write on.
        static Node Row(int number, Sprite one, Sprite other, Vector2 at)
        {
            var field = new InputField { Hint = "…", FontSize = 62, Limit = 12 };
            var line = Panel("line", 60, 0, 390, 130, "#E8F3FF", new Node("word") { With = { field } }.Fill(14));
            var row = Panel($"{number}", at.X, at.Y, 690, 195, "#FFFDF5",
                Pill("number", -296, 0, 76, 76, Color.Orange, Text($"{number + 1}", 48, 0, 0, 76, color: Color.White, weight: 800)),
                Pic(one, -190, 40, 96),
                Pic(other, -190, -48, 96),
                line,
                WrongSign(100));
            var send = RoundButton("send", "check", 292, 0, 104, Color.Green);
            var submit = send.Add(new C_Btn_Sel_C9_L18_V3 { s_parent = row });
            row.Add(send);
            row.Add(Text("+", 46, -190, 0, 60, color: Color.SoftInk, weight: 800));
            field.Changed.Add(submit.OnChangeInputValue);
            field.Submitted.Add(submit.OnEnter);
            return row;
        }
    }

    // A house without a front wall: everything is where it belongs, and is used as soon as it's found.
    public Node V4() => new CardQuizPart().Finds(Place.Street,
        [
            Flat("house", 210, 30, 1400, 740, "#B5654A", 30),
            Flat("upstairs", 210, 215, 1340, 330, "#FFE9C4", 16),
            Flat("downstairs", 210, -145, 1340, 350, "#D8EFE3", 16),
            Flat("roof", 210, 410, 1500, 60, "#8C4632", 20),
            Flat("shelf", -220, 72, 380, 26, "#C98E5C", 13),
            Pic("🚪", -330, -150, 330),
            Flat("table", 190, -225, 340, 30, "#C98E5C", 15),
            Flat("leg", 190, -278, 40, 90, "#A9704A", 8),
            Pic("🪑", 690, -195, 250),
            Host(),
        ],
        [
            Spot("goldfish", -220, 205, 270, 260,
                Pic(Goldfish, -220, 200, 260),
                Pic(Goldfish, -220, 200, 260).Moves(-160, 260, .1f, .3f).Moves(-130, 200, .4f, .2f), Pic("💦", -300, 290, 150).Comes(.5f)),
            Spot("moonlight", 430, 215, 420, 300,
                AsOne(Flat("frame", 430, 215, 310, 300, Color.White, 20), Pic(Moonlight, 430, 215, 290)),
                Flat("night", 430, 215, 880, 330, "#26336BDD", 16),
                Pic(Moonlight, 430, 215, 310),
                Friend("owl", 170, Pose.Read, .5f, 55),
                Pic("✨", 690, 250, 150).Comes(.4f)),
            Spot("raincoat", -90, -145, 230, 300,
                Pic("raincoat", -90, -130, 240),
                Pic("🌧️", -90, -10, 190),
                Pic(Raincoat, -90, -190, 270).Moves(-90, -130, .2f, .2f).Moves(-90, -190, .4f, .2f)),
            Spot("cupcake", 190, -140, 240, 230,
                Pic("🧁", 190, -125, 190),
                Friend("bear", 340, Pose.Mouth, .52f, -320).Feels(Feeling.Yummy),
                Pic("🧁", 190, -125, 170).Moves(340, -120, .2f, .5f).Leaves(.8f)),
            Spot("handbag", 690, -150, 280, 300,
                Pic("👜", 690, -150, 200),
                Friend("grandma", 650, Pose.Hold, .52f, -320, holds: "👜"),
                Pic("👓", 650, -180, 110).Moves(810, -50, .2f, .5f),
                Pic("🔑", 650, -180, 90).Moves(820, -160, .4f, .5f),
                Pic("🍬", 650, -180, 100).Moves(810, -270, .6f, .5f)),
        ],
        ("Its house is round and made of glass.", "goldfish", "Splash! It wants to see the rabbit, too."),
        ("It hangs at the door and waits for clouds.", "raincoat", "Now the puddles can come!"),
        ("You can eat it in three bites. Bear needs one.", "cupcake", "Gone! Was it good, Bear?"),
        ("Grandma's glasses, keys and sweets are in it.", "handbag", "Everything is here. Would you like a sweet?"),
        ("It's bright, but the sun is asleep.", "moonlight", "Shh! Owl is on the last page."));

    public Node V5() => Song("fox",
        ("Rain and coat? A raincoat for you!",
            Page(Place.Party,
                Friend("fox", -480, Pose.Sing, 1.2f),
                Friend("pip", 440, Pose.Cheer, 1.3f),
                Pic("raincoat", -200, 360, 300).Moves(440, -150, .8f, .8f))),
        ("Hand and bag? A handbag, too!",
            Page(Place.Party,
                Friend("fox", -480, Pose.Cheer, 1.2f),
                Pic("👜", -260, 120, 260).Moves(440, 20, .6f, .8f).Leaves(1.4f),
                Friend("mum", 440, Pose.Cheer, 1.15f).Gets("👜", 1.4f))),
        ("Moon and light make moonlight bright,",
            Page(
                new Backdrop(Place.Sea, Mood.Night),
                Pic("🌕", 300, 260, 330),
                Pic("lamp", -520, -140, 380),
                Friend("fox", 0, Pose.PointUp, 1.2f),
                Friend("bear", 560, Pose.Dance, 1.1f))),
        ("And a goldfish sings to us all night!",
            Page(new Backdrop(Place.Party, Mood.Night),
            [
                Pic("🫖", 60, -150, 480),
                Pic("🐠", 60, 160, 230).Turns(14, .4f, .4f).Turns(-14, 1, .4f).Turns(14, 1.6f, .4f),
                .. Enumerable.Range(0, 5).Select(i => Pic("🫧", 250 + i * 20, 20, 110).Moves(300 + i * 90, 420, i * .4f, 2)),
                Friend("fox", -600, Pose.Dance, 1.1f),
                Friend("mum", 680, Pose.Dance, 1.05f),
            ])));

    public Node V6() => Shadows(
    [
        new("football", "⚽", "The owls play football by moonlight.", ""),
        new("toothbrush", "🪥", "Mum's toothbrush travels in her handbag.", ""),
        new("sunflower", "🌻", "The sunflower turns to the sun.", ""),
        new("teapot", "🫖", "Who put the goldfish into the teapot?", ""),
        new("doorbell", "🔔", "Ding-dong! There's a wet raincoat at the door.", ""),
    ]).In(Mood.Evening);

    public Node V7()
    {
        (string Card, Sprite Picture, Sprite Whole, string Word, string Reply)[] cards =
        [
            ("star", "⭐", "starfish", "starfish", "Right! The starfish waves five times."),
            ("water", "💧", "waterfall", "waterfall", "Water and fall make waterfall."),
            ("book", "📕", "library", "bookshop", "Book and shop make bookshop."),
            ("rain", "🌧️", "🌈", "rainbow", "Rain and bow make rainbow."),
            ("bed", "🛏️", "place Bedroom", "bedroom", "Bed and room make bedroom."),
        ];
        (string Line, string Answer, string Half, Sprite Picture)[] asked =
        [
            ("Which word goes with \"fish\"? This one has five arms.", "star", "fish", "🐟"),
            ("It goes with \"fall\", and it jumps off a rock.", "water", "fall", "🍂"),
            ("Which one goes with \"shop\"? Quiet, please!", "book", "shop", "🏪"),
            ("Which one goes with \"bow\"? Look at the colours!", "rain", "bow", "🎀"),
            ("And which one goes with \"room\"? Good night!", "bed", "room", "🚪"),
        ];
        var quiz = new C9_L18_V7_card
        {
            voice = "pip",
            opening = "And what does the machine make for you?",
            cards = [.. cards.Select(c => new Card { _identifier = c.Card, _rightdescription = c.Reply, _rightaudio = Spoken(c.Reply) })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            s_parent = Group("half", 215, 225, 0, 0),
            s_obj = [.. asked.Select(a => Group("word", 0, 0, 900, 360, new PopUp(),
                Panel("gap", -230, 0, 410, 330, "#FFE9A8", Text("?", 190, 0, 0, 400, weight: 800)),
                Text("+", 110, 0, 0, 80, weight: 800),
                Panel("half", 230, 0, 410, 330, Color.White, Pic(a.Picture, 0, 44, 210), Text(a.Half, 76, 0, -108, 380, weight: 800))))],
        };
        float[] at = [.. SideBySide(5, 285)];
        // What both words make is seen in the card's place.
        quiz.cardTransList = [.. cards.Select((c, i) => Group(c.Card, 215 + at[i], -165, 265, 300,
            new Shape { Radius = 44, Shadow = 12 },
            Group("face", 0, 0, 265, 300, Pic(c.Picture, 0, 36, 180), Text(c.Card, 58, 0, -104, 250, weight: 800)),
            Later(Group("right", 0, 0, 285, 320,
                new Shape { Color = "#E4F7D8", Radius = 44, Border = 12, BorderColor = Color.Yellow, Touchable = false },
                new PopUp(),
                Pic(c.Whole, 0, 36, 200),
                Text(c.Word, 50, 0, -112, 270, weight: 800))),
            WrongSign(150)))];
        var part = new C9_L18_V7();
        Tell(part,
            "Star and fish make starfish. It has five arms!",
            "What is a seashell? A shell from the sea. Is anybody in?",
            "Water and melon make watermelon. Drip!",
            "A ball of snow is a snowball. Duck!",
            "");
        part.clipList[^1] = null;
        return Scene(part,
            Page(Place.Beach,
                Pic("⭐", -420, 120, 300).Moves(40, -80, .4f, 1).Leaves(1.6f),
                Pic("🐟", 520, 120, 300).Moves(100, -80, .4f, 1).Leaves(1.6f),
                Pic("starfish", 70, -90, 480).Comes(1.6f),
                Friend("pip", -640, Pose.Point, 1.15f)),
            Page(Place.Beach,
                Pic("🐚", 200, -170, 420),
                Friend("fox", 560, Pose.Kneel, 1.15f).Feels(Feeling.Surprised, 4.6f),
                Pic("🦀", 260, -150, 230).Comes(4).Moves(420, -180, 4.3f, .4f),
                Friend("pip", -520, Pose.Think, 1.15f)),
            Page(Place.Garden,
                Pic("🍉", 220, -90, 560),
                Pic("💧", 60, -180, 110).Moves(60, -320, 1, .6f),
                Pic("💧", 360, -180, 110).Moves(360, -320, 1.8f, .6f),
                Friend("pip", -520, Pose.Eat, 1.2f, holds: "🍉")),
            Page(
                new Backdrop(Place.Garden, Mood.Snow),
                Friend("pip", -600, Pose.Throw, 1.2f),
                Pill("snowball", -420, 60, 130, 130, Color.White).Moves(470, -60, 1, .9f).Leaves(2),
                Pic("🦆", 560, -140, 420).Turns(-20, 1.9f, .2f).Turns(0, 2.6f, .3f),
                Pic("💥", 470, -40, 190).Comes(1.9f).Leaves(2.7f)),
            Page(Place.Garden,
                Named("cards", Scene(quiz, [Friend("pip", -730, Pose.Point), quiz.s_parent, Pages.Models(quiz.s_obj), .. quiz.cardTransList]))));
    }

    public Node V8()
    {
        (string First, string Second, Sprite One, Sprite Other, Sprite Whole, string Reply)[] pairs =
        [
            ("snow", "man", "❄️", "🧍🏻‍♂️", "⛄", "He's cold, and he likes it."),
            ("sand", "castle", "🏖️", "🏰", Sandcastle, "Don't sit on it, Bear!"),
            ("butter", "fly", "🧈", "🪰", "🦋", "There goes the breakfast."),
            ("foot", "ball", "🦶🏻", "🏐", "⚽", "What is a football? A ball for your foot. Goal!"),
            ("sun", "flower", "☀️", "🌷", "🌻", "It's taller than Jun."),
            ("tooth", "brush", "🦷", "🖌️", "🪥", "Up and down, please."),
            ("rain", "coat", "🌧️", "🧥", "raincoat", "Pip's raincoat has a hood for her feather."),
            ("cup", "cake", "☕", "🍰", "🧁", "One cupcake for you, nine for Bear."),
        ];
        const float width = 170, height = 178;
        var part = new C9_L18_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            dragItems = [.. pairs.Select(p => new Card { _identifier = p.Second })],
            dragItemList = [.. pairs.Select(p => Half(p.Second, p.Other))],
            slotItems = [.. pairs.Select((p, i) => new Card
            {
                _identifier = p.First,
                _description = $"{i}",
                _rightdescription = p.Reply,
                _rightaudio = Spoken(p.Reply),
            })],
            slotItemList = [.. pairs.Select(p => Group(p.First,
                0, 0, width, height, new Shape { Color = "#FFE9A8", Radius = 36, Border = 6, BorderColor = Color.Yellow }))],
            problems = [.. pairs.Select((p, i) => i == 0 ? Ask(
                "Which words belong together? Begin where you like!",
                $"{p.Second},{p.First}") : new Question { _answer = $"{p.Second},{p.First}" })],
        };
        Vector2[] places = [.. InRows(8, 4, 368, 200, 210, 245)];
        Vector2[] lying = [.. InRows(8, 8, 181, 200, 210, -205)];
        return On(Place.Playground, Scene(part,
        [
            Host(),
            .. pairs.Select((p, i) => Group($"{p.First} …",
                places[i].X,
                places[i].Y,
                350, height,
                Half(p.First, p.One).At(-87, 0),
                part.slotItemList[i].At(87, 0),
                Later("whole", Panel("", 0, 0, 350, height, "#E4F7D8",
                    Pic(p.Whole, 0, 26, 126),
                    Text(p.First + p.Second, 46, 0, -62, 340, weight: 800)).Comes(.7f)))),
            Flat("tray", 210, -205, 1480, 210, "#C98E5C", 44),
            // The second halves lie in another order.
            .. part.dragItemList.Select((card, i) => Group($"home of {card.Name}", lying[(i * 3 + 2) % 8].X, lying[0].Y, width, height, card)),
        ]));

        static Node Half(string word, Sprite picture) => Group(word, 0, 0, width, height,
            new Node("back") { With = { new Shape { Radius = 36, Shadow = 8 } } }.Fill(),
            new Node("look") { With = { Pic(picture, 0, 26, 112), Text(word, 44, 0, -58, width - 8, weight: 800) } }.Fill(),
            WrongSign(100));
    }

    public Node V9()
    {
        (string First, string Second, string Word, Node[] Seen)[] asked =
        [
            ("Pip's yellow coat for wet days", "is her …", "raincoat", [Friend("pip", -90, Pose.Head, .72f, -150), Pic("🌧️", 100, 60, 150)]),
            ("Waves love to eat", "a …", "sandcastle", [Pic("🌊", -70, -20, 290), Pic("🪣", 120, -70, 130)]),
            ("It was an egg, then a caterpillar.", "Now it's a …", "butterfly", [Pic("🥚", -120, 0, 130), Pic("🐛", 60, 0, 210)]),
            ("Two teams run", "after one …", "football", [Friend("jun", -100, Pose.Run, .64f, -150), Friend("mei", 100, Pose.Run, .64f, -150)]),
            ("Owl reads outside at night", "by …", "moonlight", [Friend("owl", 0, Pose.Read, .68f, -150)]),
            ("He has a carrot, but he never eats it.", "He's a …", "snowman", [Pic("🥕", 0, 0, 240)]),
            ("It hangs on her arm, and her phone is in it.", "It's Mum's …", "handbag", [Friend("mum", 0, Pose.Phone, .54f, -150)]),
            ("She has a bowl, but no spoon.", "She's a …", "goldfish", [Pic("plain-bowl", 0, 0, 290)]),
            ("It goes to bed after your mouth is clean.", "It's your …", "toothbrush", [Pic("🦷", -60, 0, 220), Pic("🛏️", 100, -60, 150)]),
            ("One small candle stands", "on a …", "cupcake", [Pic("🕯️", 0, 0, 280)]),
        ];
        (string Word, Sprite Picture)[] words =
        [
            ("goldfish", PictureOf("goldfish")), ("raincoat", PictureOf("raincoat")), ("cupcake", PictureOf("cupcake")), ("handbag", PictureOf("handbag")), ("moonlight", PictureOf("moonlight")),
            ("snowman", "⛄"), ("butterfly", "🦋"), ("football", "⚽"), ("toothbrush", "🪥"), ("sandcastle", Sandcastle),
        ];
        var (first, second, last) = (
            Text("", 58, 190, 85, 940, weight: 800),
            Text("", 58, -60, -25, 440, weight: 800),
            Text("", 66, 370, -25, 420, color: Color.Green.Darker(.3f), weight: 800));
        var part = new C9_L18_V9
        {
            topImg = Group("picture", -480, 30, 400, 300),
            objarray = [.. asked.Select(a => Group("seen", 0, 0, 400, 300, [new PopUp(), .. a.Seen]))],
            txt_pro = [.. asked.Select(a => a.First)],
            txt_blem = [.. asked.Select(a => a.Second)],
            _pro = first.Get<Label>(),
            _blem = second.Get<Label>(),
            _proanswer = last.Get<Label>(),
            cards = [.. words.Select(w => new Card { _identifier = w.Word, _description = w.Word })],
            problems = [.. asked.Select(a => Ask($"{a.First} {a.Second}", a.Word))],
        };
        // Towels with words hang on two lines.
        Vector2[] at = [.. InRows(10, 5, 284, 168, 215, -125)];
        part.cardTransList = [.. words.Select((w, i) => Towel(w.Word, w.Picture, at[i], i))];
        return WithCounter(On(Place.Beach, Scene(part,
        [
            Host(),
            Panel("paper", 215, 225, 1400, 330, "#FFFDF5", part.topImg, first, second, last),
            Flat("line", 215, 24, 1440, 8, Color.White, 4),
            Flat("line", 215, -144, 1440, 8, Color.White, 4),
            .. part.cardTransList,
            Pages.Models(part.objarray),
        ])), part, Grows.Sandcastle);

        static Node Towel(string word, Sprite picture, Vector2 at, int i) => Group(word, at.X, at.Y, 264, 132,
            new Shape { Color = new Color[] { "#FFE3E6", "#DDF1FF", "#FFF1C9", "#DFF5D3", "#EBE1FF" }[(i + i / 5) % 5], Radius = 20, Shadow = 8 },
            Group("face", 0, 0, 264, 132, Text(word, 52, 0, -4, 256, weight: 800)),
            Later(Group("right", 0, 0, 280, 148,
                new Shape { Color = "#E4F7D8", Radius = 24, Border = 10, BorderColor = Color.Yellow, Touchable = false },
                new PopUp(),
                new Sparkling(),
                Pic(picture, 0, 0, 128))),
            WrongSign(100));
    }
}
