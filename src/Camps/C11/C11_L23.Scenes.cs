using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Somebody has left a campfire. Forty friends pass forty buckets, and in the end a marshmallow tells who it was.</summary>
public sealed class C11_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Save the forest!", "🌲");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Park,
        Place.CampSite,
        Place.Meadow,
        Place.CampSite,
        Place.Classroom,
        Place.Mountains,
        Place.Forest,
        Place.River,
    ];

    public override string[] Hosts => ["bear", "owl", "fox", "rabbit", "dad", "mei", "owl", "mouse", "fox"];

    // He has a helmet, and his hose grows in his face.
    const string Elephant = "elephant-firefighter";

    const string ForestFire = "trees on fire", Hose = "hose", Match = "match", Wildlife = "deer, hedgehog and owl",
        Emergency = "phone with a blue light", PutOut = "bear and a bucket";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Elephant, () => [Pic("🐘", 0, -45, 560), Pic("fire-helmet", -112, 165, 250)]);
        Sprite.Paint(ForestFire, () =>
        [
            Pic("smoke", 60, 190, 300),
            Pic("🌲", -140, 0, 400),
            Pic("🌲", 140, -20, 420),
            Pic("🔥", -190, -120, 270),
            Pic("🔥", 30, -170, 250),
            Pic("🔥", 200, -110, 290),
        ]);
        Sprite.Paint(PutOut, () =>
        [
            Friend("bear", 110, Pose.Hold, .86f, -290),
            Pic("🪣", -60, 40, 210).Turned(70),
            Pic("💧", -170, -40, 110),
            Pic("💧", -210, -110, 90),
            Pic("campfire", -170, -200, 230),
        ]);
        Sprite.Paint(Wildlife, () =>
        [
            Box(0, -240, 590, 90, 40, "#7FCB6B"),
            Pic("🦌", -130, 20, 400),
            Pic("🦔", 130, -150, 220),
            Pic("🦉", 170, 130, 250),
        ]);
        Sprite.Paint(Emergency, () =>
        [
            Oval(150, 150, 300, 300, "#8FD0FF88"),
            Cut("M -80 0 V -60 Q -80 -150 0 -150 Q 80 -150 80 -60 V 0 Z", 14, "#4FB4FF", "#1E6FE0").At(150, 80),
            Box(150, 70, 220, 44, 16, "#3D4457"),
            Pic("📞", -60, -80, 430),
        ]);
    }

    static Node Forest(params IEnumerable<IPiece?> with) => Page(Place.Forest, with);

    static IEnumerable<Node> Fire(float x, float size) =>
    [
        Pic("smoke", x + size * .1f, size * .75f - 260, size),
        Pic("🔥", x - size * .3f, -220, size * .8f),
        Pic("🔥", x + size * .25f, -200, size),
    ];

    static Node Fireman(float x, float size = 1.7f) => Friend(Elephant, x, size: size);

    public Node V1()
    {
        var tale = new C11_L23_V1 { isAutoNexts = [false, false, true, false, false, false, false, true, false, false, false, false, false] };
        return tale.Tells(
            ("bear yummy", "Mmm! Who is cooking?",
                Forest(Friend("bear", -200, Pose.Nose, 1.35f), Pic("smoke", 620, 120, 380).Moves(380, 220, .3f, 2.5f))),
            ("owl surprised", "That's smoke! Somebody left a campfire!",
                Forest(
                    Friend("owl", -300, Pose.Point, 1.1f, -60),
                    Box(-300, -80, 420, 34, 17, "#8A5A3C"),
                    Pic("campfire", 420, -190, 360),
                    Pic("smoke", 440, 180, 420))),
            ("rabbit scared", "Fire! Fire!",
                Forest([.. Fire(640, 420), Friend("rabbit", 300, Pose.Run, 1.25f).Walks(-700, .2f)])),
            ("pip worried", "Emergency! There's a forest fire at the old oak!",
                Forest([.. Fire(600, 330), Friend("pip", -260, Pose.Phone, 1.4f)])),
            ("mum", "Well done, Pip! Stay away from it, we're coming!",
                Page(Place.Street, Pic("🚒", 240, -90, 860), Friend("👩🏻‍🚒", -520, Pose.Phone, 1.2f))),
            (Elephant, "Here we are! I carry my own hose.",
                Forest(Fireman(60, 2), Pic("🚒", 700, -170, 420), Friend("mouse", -640, Pose.Cheer, 1.4f))),
            ("bear effort", "Make a line! He needs water!",
                Page(Place.River,
                [
                    .. new[] { "bear", "fox", "panda", "mei", "jun", "rabbit" }.Select((who, i) => Friend(who, -760 + i * 300, Pose.Hold, .95f, holds: "🪣")),
                ])),
            ("mouse proud", "Mine is full, too!",
                Page(Place.River, Friend("mouse", 0, Pose.Hold, 2.1f, holds: "🌰"), Pic("💧", 60, 90, 90))),
            (Elephant, "Whoosh! Put it out with water!",
                Forest(
                [
                    Fireman(-380, 1.9f),
                    .. Fire(560, 380).Select(f => f.Grows(.15f, .8f, 2.4f)),
                    .. Enumerable.Range(0, 14).Select(i => Pic("💧", -110, -250, 100).Appears(.2f + i * .16f)
                        .Moves(520 + i % 3 * 60, -160, .2f + i * .16f, .6f).Leaves(.8f + i * .16f)),
                ])),
            (Elephant, "And whose marshmallow is this?",
                Forest(Fireman(-300, 1.8f), Pic("marshmallow", 330, -40, 480), Pic("smoke", 700, -160, 260))),
            ("fox shy", "Mine. I only went to get some more …",
                Forest(
                    Friend("fox", 0, Pose.Toes, 1.1f),
                    Pic("marshmallow", 330, -270, 160),
                    Friend("bear", -560, Pose.Head, 1),
                    Friend("owl", 700, Pose.Shoulders, 1.15f))),
            (Elephant, "You must never leave a campfire, Fox.",
                Forest(Fireman(-300, 1.8f), Friend("fox", 420, Pose.Eyes, 1.2f).Feels(Feeling.Sad))),
            ("fox", "I'm so sorry. I'll plant ten new trees.",
                Forest([
                    Friend("fox", -320, Pose.Plant, 1.25f),
                    Pic("🐿️", 640, -200, 330),
                    Pic("🌰", 440, -230, 120),
                    .. SideBySide(3, 190).Select((x, i) => Pic("🌱", 160 + x, -290, 140).Comes(.6f + i * .5f)),
                ])))
            .Speaks(Elephant, with: "bear");
    }

    public Node V2() => LookFirst.ThenTap(Place.Park, Staging.WashingLine,
        [
            ("owl", "Deer, hedgehogs, beetles: wildlife needs this forest.",
                Forest(Friend("owl", -560, Pose.Whisper, 1.2f), Pic("🦌", 60, -120, 460), Pic("🦔", 420, -250, 240), Pic("🪲", 680, -300, 130))),
            ("dad", "A match is for grown-ups. Children leave it in the box.",
                Page(Place.LivingRoom,
                    Friend("dad", -360, Pose.Hold, 1.2f, holds: Match),
                    Pic("🕯️", 280, -120, 460),
                    Friend("jun", 720, Pose.Shoulders, 1.1f))),
            ("dad happy", "My red friend is forty metres long.",
                Page(Place.Street, Friend("👨🏻‍🚒", -420, Pose.Pull, 1.25f), Pic(Hose, 260, -120, 500), Pic("🚒", 760, 20, 330))),
            ("pip", "Is it an emergency? Then say your name and the place.",
                Page(Place.Street, Friend("pip", -380, Pose.Phone, 1.4f), Pic(Emergency, 320, -30, 600))),
        ],
        [("hose", Hose), ("emergency", Emergency), ("match", Match), ("wildlife", Wildlife)],
        ("It's small, but a whole forest is afraid of it.", "match", "Never play with a match!"),
        ("Who lives here without a door or a bed?", "wildlife", "Shh! The wildlife is having dinner."),
        ("It's long and red, and water shoots out.", "hose", "The elephant's little brother."),
        ("A cut finger isn't one. A burning house is!", "emergency", "Then you must phone at once."));

    public Node V3() => Dialogue(
        ("fox happy waves", "The story is over. Good night!", "campfire at 330 -190 size 1.3"),
        ($"{Elephant} size 1.5", "Wait, Fox. Who's still awake?", "fox surprised"),
        ("fox shoulders", "Bear? No. Rabbit? No … The fire!", "campfire at 330 -190 size 1.3"),
        ($"{Elephant} size 1.5", "Right. Put it out, and pour slowly.", "fox holds 🪣"),
        ("fox effort holds 🪣", "Pfff! Good night, fire.", "campfire becomes smoke"),
        ($"{Elephant} size 1.5", "Perfect! … Why is it so quiet?", "fox listens"),
        ("bear shy comes",
            "Because you've put out my marshmallow, too.",
            "fox laughs, campfire becomes smoke, marshmallow at 540 70 size .5, 💦 at 720 240 size .5")).Speaks(Elephant, with: "bear").In(Mood.Evening);

    public Node V4() => NameThem(
    [
        new("forest fire", ForestFire, "Rain is good against a forest fire.", ""),
        new("put out", PutOut, "Put out the candles before you go.", ""),
        new("hose", Hose, "The hose is as long as the street.", ""),
        new("match", Match, "A wet match doesn't burn.", ""),
        new("wildlife", Wildlife, "Wildlife likes it quiet.", ""),
        new("emergency", Emergency, "A lost sock is no emergency, Bear!", ""),
    ], tells: true);

    public Node V5()
    {
        const string opening = "A campfire is only good if it stays small. Help me!";
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("stones", "🪨", "First a ring, so that it can't run away."),
            ("wood", "🪵", "What does the fire eat? Something dry."),
            ("match", Match, "I need one small thing from the box."),
            ("marshmallow", "marshmallow", "Now we're hungry! Something sweet on a stick."),
            ("bucket", "🪣", "And before we sleep? The fire must go out!"),
        ];
        const float x = 250, y = 50;
        Node[] ring = [.. Enumerable.Range(0, 9).Select(i => Pic("🪨",
            x + 250 * MathF.Cos(i * MathF.Tau / 9),
            y - 60 + 100 * MathF.Sin(i * MathF.Tau / 9),
            120))];
        Node[][] stages =
        [
            [],
            ring,
            [.. ring, Pic("🪵", x, y, 240)],
            [.. ring, Pic("campfire", x, y + 90, 380)],
            [.. ring, Pic("campfire", x, y + 90, 380), Pic("marshmallow", x - 230, y + 190, 240), Pic("marshmallow", x + 260, y + 190, 240)],
            [.. ring, Pic("🪵", x, y, 240), Pic("smoke", x, y + 220, 330), Pic("💧", x - 90, y + 60, 90), Pic("💧", x + 90, y + 60, 90)],
        ];
        var part = new C11_L23_V5
        {
            isGlad = true,
            problems = ["dad".Asks(opening, ""), .. things.Select(t => "dad".Asks(t.Line, t.Name))],
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
        };
        int[] mixed = [4, 1, 3, 0, 2];
        return On(Place.CampSite, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
                Friend("dad", -260, Pose.Kneel, 1.3f),
                Friend("jun", 380, Pose.Clap, 1.15f),
                Friend("mei", 720, Pose.Clap, 1.1f)),
            .. things.Select(_ => Later(Group("question", 0, 0, 0, 0, Friend("dad", -700, Pose.Kneel, 1.05f)))),
            Later("excercise", AsOne(
            [
                Oval(x, y - 60, 620, 270, "#C9A27A", "#A97F57"),
                new Node("stages") { With = { new LineByLine(), stages.Select((stage, i) => i == 0 ? Stage(stage) : Later(Stage(stage))) } }.Fill(),
                Group("fireplace", x, y, 640, 420, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [.. part.answerTypeList] }),
                .. mixed.Zip(
                    SideBySide(5, 232),
                    (i, at) => PlacedItems.Card<CampfireItem>(things[i].Name, things[i].Picture, i, 195 + at, -258, 200)),
            ])),
        ]));

        static Node Stage(Node[] things) => new Node("stage") { With = { things.Select(t => t.Copy()) } }.Fill();
    }

    public Node V6()
    {
        (string Told, string[] Words, Node Page)[] rules =
        [
            ("If you see a fire, call for help.",
                ["If", "you", "see", "a fire,", "call for help."],
                Forest([.. Fire(520, 420), Friend("pip", -380, Pose.Phone, 1.6f)])),
            ("You must never leave a fire.", ["You", "must", "never", "leave", "a fire."],
                Page(Place.CampSite, Pic("campfire", 300, -120, 520), Friend("fox", -320, Pose.Run, 1.6f))),
            ("You must put it out.", ["You", "must", "put", "it", "out."], Page(Place.CampSite, Pic(PutOut, 0, 0, 1000))),
        ];
        const string opening = "Three rules, and all the words are wet! Build them again.";
        var (row, places) = BuiltSentences.Row(5, 20);
        var part = new C11_L23_V6
        {
            descriptionCount = 1,
            contentList = [opening],
            clipList = [Spoken(opening, "bear")],
            problems = [.. rules.Select(r => Ask(r.Told))],
            answer = [.. rules.Select(r => new StringArray { _subText = r.Words })],
            masks = places,
        };
        string[] cards = ["a fire,", "a fire.", "call for help.", "If", "it", "leave", "must", "never", "out.", "put", "see", "You", "you"];
        var words = BuiltSentences.Cards(cards, -190, part.onBtnClick);
        part.tran_panel = Later(Group("building", 0, 0, 0, 0, row, words));
        words.Show();
        return On(Place.Classroom, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
            [
                Fireman(-420, 1.7f),
                .. cards.Zip(
                    InRows(13, 4, 260, 150, 420, 80),
                    (w, at) => Panel("wet", at.X, at.Y, 240, 110, "#BFE6FF", Text(w, 42, 0, 0, 220, weight: 800)).Turned(-(at.X % 14 - 7))),
            ]),
            // Whoever shows a rule says it.
            .. rules.Select(r => Later(Group("rule", 0, 0, 0, 0,
                Panel("picture", 195, 275, 560, 330, Color.White, Photo(r.Page, 0, 0, 536)),
                Friend(Elephant, -745, size: 1.1f).Sounds(Spoken(r.Told, "bear"), .3f)))),
            part.tran_panel,
        ]));
    }

    public Node V7() => Asking.InLights(new(Place.Mountains), Friend("owl", -770, Pose.Point, .95f),
        [("wildlife", Wildlife), ("emergency", Emergency), ("forest fire", ForestFire), ("put out", PutOut), ("hose", Hose)],
        ("The trees are orange, but it isn't autumn.", "forest fire", "A forest fire! Phone first, and stay away."),
        ("Water on it, sand on it. What's Bear doing?", "put out", "Pfff! All dark."),
        ("A blue light, a phone, a quick voice.", "emergency", "Help is on its way."),
        ("Firefighters roll it up after work.", "hose", "It's as tired as they are."),
        ("They drink at the river when nobody is looking.", "wildlife", "Look, but don't touch."));

    public Node V8()
    {
        (string Name, Sprite Picture, bool IsGood)[] things =
        [
            ("wood", "🪵", false),
            ("bucket of water", "🪣", true),
            ("newspaper", "📰", false),
            ("rain cloud", "🌧️", true),
            ("hose", Hose, true),
            ("wind", "🌬️", false),
            ("sand", "sand", true),
            ("watering can", "watering-can", true),
        ];
        string[] opening = ["My trunk is empty. What else is good against fire?", "Be careful! Some of these things feed it."];
        var part = new C11_L23_V8
        {
            introSectionCount = 1,
            contentList = opening,
            clipList = Spoken(opening, "bear"),
            answerTypeList = [.. Enumerable.Repeat(Item.ItemType.i1, 5)],
            wrongAudio = Spoken("Oh no, that feeds it!", "bear"),
        };
        part.fireList =
        [
            .. new[] { 560f, 450, 340, 240, 150 }.Select(size => Group("fire", 240, 0, 0, 0,
                Pic("smoke", 40, -40 + size * .62f, size * .8f),
                Pic("🔥", -size * .42f, -100 + size * .3f, size * .7f),
                Pic("🔥", size * .4f, -100 + size * .3f, size * .75f),
                Pic("🔥", 0, -100 + size * .42f, size))),
            Group("out", 240, 0, 0, 0,
                Friend(Elephant, 0, size: 1.5f, y: -150),
                Text("Thank you!", 90, 0, 400, 700, color: Color.Red, weight: 800),
                Pic("🌱", -330, -100, 130),
                Pic("🌱", 330, -100, 130)),
        ];
        foreach (var fire in part.fireList.Skip(1)) fire.Hide();
        return On(Place.Forest, Scene(part,
        [
            Group("opening", 0, 0, 0, 0, [Fireman(-380, 1.9f), .. Fire(560, 400)]),
            Later(Group("warning", 0, 0, 0, 0,
            [
                Fireman(-620, 1.5f),
                .. things.Zip(InRows(8, 4, 290, 290, 300, 60), (t, at) => Pic(t.Picture, at.X, at.Y, 210)),
            ])),
            Later("excercise", AsOne(
            [
                Friend("mouse", -760, Pose.Cheer, 1.2f),
                .. part.fireList,
                Group("fireplace", 240, 80, 760, 520, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [Item.ItemType.i1] }),
                .. things.Zip(
                    SideBySide(8, 186),
                    (t, at) => PlacedItems.Card<C11_L23_V8_Item>(t.Name, t.Picture, t.IsGood ? 0 : 1, 195 + at, -262, 170)),
            ])),
        ]));
    }

    public Node V9() => ClosingWords(Staging.Pond, Grows.Tree,
        [
            ("forest fire", ForestFire),
            ("put out", PutOut),
            ("hose", Hose),
            ("match", Match),
            ("wildlife", Wildlife),
            ("emergency", Emergency),
        ],
        ("If you see a fire, call for help! What do you say first?", "emergency"),
        ("Foxes, deer and beetles: one word for all of them!", "wildlife"),
        ("It has a dark head and a thin body. Don't play with it!", "match"),
        ("Never leave a campfire! What must you do before you go?", "put out"),
        ("The elephant has one on his face. The firefighters roll theirs up.", "hose"),
        ("Owl saw the smoke from above. What was it?", "forest fire"),
        ("It sleeps in a small box with forty brothers.", "match"),
        ("Water runs through it, faster than through a river.", "hose"),
        ("Who came back when the trees were green again?", "wildlife"),
        ("It's dark now, and the ashes are cold. What did Fox do?", "put out")).Ends("fox", "Ten trees! And this one is called Elephant.");
}
