using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Fox sorts the rubbish by colour, and Panda doesn't fit into any bin.</summary>
public sealed class C11_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Which bin?", "♻️");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Playground,
        Place.Street,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Classroom,
        Place.Library,
        Place.Station,
    ];

    public override string[] Hosts => ["owl", "mei", "mouse", "owl", "mum", "panda", "owl", "bear", "owl"];

    public override Word[] Words =>
    [
        new("rubbish", Rubbish),
        new("recycle", "♻️"),
        new("sort", Sort),
        new("cardboard", Cardboard),
        new("use again", UseAgain),
        new("mistake", Mistake),
        new("score", "💯"),
    ];

    public override Phrase[] Phrases => ["Which bin does it go in?", "You should put it in the paper bin.", "How many mistakes are there?"];

    public override Phrase[] Tale => ["After the party the garden is full of rubbish.", "Fox sorts it by colour, and Owl has to check every bin."];

    const string Rubbish = "rubbish", Sort = "Owl sorts", Cardboard = "flat-cardboard", UseAgain = "jam jar with flowers", Mistake = "fish among letters";
    const string Blue = "blue bin", Green = "green bin", Brown = "brown bin", Yellow = "yellow bin", Red = "red bin";

    [ModuleInitializer]
    internal static void Paint()
    {
        // With a tail that looks out where the toes were.
        Sprite.Paint(Sock, () =>
        [
            Cut("M -60 -130 L 250 -130 L 250 110 Q 250 190 170 220 L -60 275 Q -210 305 -250 225 Q -270 150 -150 105 L -60 60 Z", 30, "#6FCF7C", "#3FA95A"),
            Box(95, 130, 350, 100, 36, "#4C8DF0", "#2F6BD0"),
            Box(95, 20, 308, 44, 0, "#FFD25E"),
            Box(95, -60, 308, 44, 0, "#FFD25E"),
            Oval(-165, -190, 90, 80, "#27603A"),
            Stroke("M 0 0 Q -60 10 -80 -40 Q -100 -90 -60 -100", 20, "#F29BB5").At(-165, -190),
        ]);
        Coats.Dye(Blue, "recycling-bin", new(.42f, .72f, 1.12f), 0);
        Coats.Dye(Green, "recycling-bin", new(.42f, .95f, .5f), 0);
        Coats.Dye(Brown, "recycling-bin", new(.78f, .54f, .36f), 0);
        Coats.Dye(Red, "recycling-bin", new(1.1f, .36f, .34f), 0);
        Coats.Dye(Yellow, "recycling-bin", new(1.12f, .9f, .3f), 0);
        Sprite.Paint(Sort, () =>
        [
            Friend("owl", 0, Pose.Shoulders, 1.1f, -190),
            Pic("bottle", -190, 60, 150),
            Pic("✉️", 190, 60, 150),
            Pic(Green, -170, -170, 270),
            Pic(Blue, 170, -170, 270),
        ]);
        Sprite.Paint(UseAgain, () => [Pic("💐", 0, 130, 380), Pic("🫙", 0, -110, 380)]);
        Sprite.Paint(Mistake, () =>
        [
            Pic("✉️", -160, 130, 200),
            Pic("🐟", 30, 190, 270).Turned(40),
            Pic("📰", 190, 110, 190),
            Pic(Blue, 0, -100, 420),
            Box(0, 190, 30, 330, 15, Color.Red).Turned(45),
            Box(0, 190, 30, 330, 15, Color.Red).Turned(-45),
        ]);
    }

    static Node Bin(Sprite colour, float x, float size = 420, Sprite? sign = null) => Group("bin",
        x, Ground + size * .46f, size, size,
        Pic(colour, 0, 0, size),
        sign is null ? null : Pic(sign, size * .02f, -size * .06f, size * .28f));

    public Node V1() => Story(
        ([("owl", "What a lovely party. And what a lot of rubbish!")],
            Page(Place.Garden,
                Friend("owl", -430, Pose.Shoulders, 1.3f),
                Pic(Rubbish, 60, -230, 330),
                Pic("bottle", 300, -270, 190),
                Pic("🎈", 760, 230, 200),
                Pic("🍰", 460, -290, 150),
                Pic("📰", 640, -250, 210),
                Pic("🥤", 830, -270, 190))),
        ([("fox", "I'll sort it! I'm the fastest!")],
            Page(Place.Garden,
                Friend("fox", -900, Pose.Run, 1.3f).Walks(-60, .1f),
                Pic(Rubbish, 360, -220, 360),
                Pic("bottle", 620, -270, 190),
                Friend("owl", 820, Pose.Stand, 1.05f))),
        ([("owl", "Ready? That was one minute!")],
            Page(Place.Garden,
                Bin(Red, -640),
                Bin(Brown, -360),
                Bin(Green, -80),
                Bin(Yellow, 200),
                Friend("owl", 540, Pose.Think, 1.2f).Feels(Feeling.Surprised),
                Friend("fox", 830, Pose.Cheer, 1.05f))),
        ([("fox proud", "Red things here, green things there. Isn't it beautiful?")],
            Page(Place.Garden,
                Pic("🍅", -610, 150, 160), Pic("🧦", -490, 160, 160).Turned(20), Bin(Red, -560, 480),
                Pic("🥒", 510, 150, 160), Pic("bottle", 620, 160, 170), Bin(Green, 560, 480),
                Friend("fox", 0, Pose.Cheer, 1.25f))),
        ([("owl surprised", "You sorted it by colour!")],
            Page(Place.Garden,
                Bin(Red, 120, 480),
                Friend("owl", -330, Pose.Hold, 1.3f, holds: "🍅").Feels(Feeling.Surprised),
                Pic("🧦", -60, 90, 170).Moves(20, 160, .3f, .5f),
                Friend("fox", 640, Pose.Stand, 1.2f).Feels(Feeling.Shy))),
        ([("fox shy", "How many mistakes are there?")],
            Page(Place.Garden, Friend("fox", 190, Pose.Toes, 1.35f), Friend("owl", -430, Pose.Think, 1.25f), Bin(Yellow, 700))),
        ([("owl", "Only one, but it's in every bin. Glass goes with glass!")],
            Page(Place.Garden,
                Friend("owl", -380, Pose.Hold, 1.35f, holds: "bottle"),
                Bin(Green, 130, 480, "bottle"),
                Friend("fox", 640, Pose.Head, 1.25f))),
        ([("rabbit worried", "Where's Bear? He was asleep on the grass.")],
            Page(Place.Garden,
                Friend("rabbit", -230, Pose.Shoulders, 1.35f),
                Oval(330, -300, 480, 70, "#5FA84C88"),
                Pic("pillow", 190, -260, 190),
                Friend("owl", 780, Pose.Stand, 1.1f))),
        ([("owl", "Shh! The brown bin is snoring.")],
            Page(Place.Garden,
                Bin(Brown, 260, 560).Turns(3, .2f, .3f).Turns(-3, .7f, .3f).Turns(3, 1.2f, .3f).Turns(0, 1.7f, .3f),
                Pic("💤", 470, 230, 220),
                Friend("owl", -280, Pose.Listen, 1.3f),
                Friend("rabbit", -700, Pose.Mouth, 1.1f))),
        ([("bear", "Fox said that I'm brown.")],
            Page(Place.Garden,
                Friend("bear", 240, Pose.WakeUp, 1, -240).Feels(Feeling.Tired),
                Bin(Brown, 260, 560),
                Friend("owl", -330, Pose.Head, 1.25f).Feels(Feeling.Surprised),
                Friend("fox", 790, Pose.Stand, 1.1f).Feels(Feeling.Shy))),
        ([("owl surprised", "And where's Panda?")],
            Page(Place.Garden,
                Friend("owl", -160, Pose.Eyes, 1.35f),
                Friend("bear", 330, Pose.Think, 1.25f),
                Friend("rabbit", 760, Pose.Shoulders, 1.1f))),
        ([("panda laughs", "Here! It wasn't easy for Fox.")],
            Page(Place.Garden, Friend("panda", 135, Pose.Cheer, 1.2f, -290), Group("black", 0,
                Ground + 130, 300, 300,
                Box(0, 0, 250, 270, 40, "#4A4F60", "#2B3040"),
                Box(0, 130, 280, 36, 18, "#5B6075")),
                Group("white", 270, Ground + 130, 300, 300, Box(0, 0, 250, 270, 40, "#FFFFFF", "#D9E0EA"), Box(0, 130, 280, 36, 18, "#FFFFFF")),
                Friend("fox", -560, Pose.Shoulders, 1.2f).Feels(Feeling.Shy), Friend("owl", 760, Pose.Laugh, 1.15f))));

    public Node V2()
    {
        static Node Tyre(float x, float y) => Group("tyre",
            x, y, 330, 330,
            Oval(0, 0, 330, 330, "#4A5062", "#2B3040"),
            Oval(0, 0, 190, 190, "#BFE3F5"),
            Oval(0, 0, 190, 190, Color.Clear).Edged(10, "#6A7186"));
        (string Who, string Line, Node[] Old, Node[] New)[] things =
        [
            ("mei", "Wait! This isn't rubbish. We can use it again!",
                [Friend("mei", -330, Pose.Kneel, 1.3f), Pic(Rubbish, 250, -200, 460), Friend("jun", 780, Pose.Stand, 1.1f)], []),
            ("jun", "This old tyre can't go on a car any more. But it can fly!",
                [Friend("jun", -300, Pose.Push, 1.3f).AtIt(), Tyre(130, -190)],
                [
                    Box(150, 230, 12, 520, 6, "#C99B5E"),
                    Box(350, 230, 12, 520, 6, "#C99B5E"),
                    Tyre(250, -100),
                    Friend("mei", 250, Pose.Sit, 1.05f, -210).Feels(Feeling.Laughs),
                    Friend("jun", -330, Pose.Clap, 1.25f),
                ]),
            ("mei", "The jam is in Bear. The jar is empty!",
                [Friend("mei", -330, Pose.Wash, 1.3f), Pic("🫙", 280, -130, 420), Friend("bear", 760, Pose.Stand, 1.1f).Feels(Feeling.Yummy)],
                [
                    Oval(280, -70, 760, 760, "#FFE27A44"),
                    Oval(280, -90, 520, 520, "#FFE27A55"),
                    Pic("🫙", 280, -110, 460),
                    Pic("🕯️", 280, -140, 230),
                    Friend("mei", -330, Pose.Clap, 1.3f),
                ]),
            ("jun", "A big piece of cardboard, scissors, and five minutes …",
                [Friend("jun", -300, Pose.Carry, 1.3f, holds: Cardboard), Pic(Cardboard, 270, -120, 520), Pic("✂️", 650, -230, 200)],
                [Pic("cardboard-rocket", 260, 10, 680), Friend("jun", -360, Pose.Cheer, 1.3f, wears: "space-helmet")]),
            ("mei", "It's too small for Dad now. Not for tomatoes!",
                [
                    Friend("dad", 330, Pose.Shoulders, 1.25f).Feels(Feeling.Shy),
                    Pic("t-shirt-striped", -20, 60, 270),
                    Friend("mei", -480, Pose.Point, 1.25f),
                ],
                [
                    Pic("🍅", 140, 60, 170),
                    Pic("🍅", 280, 80, 170),
                    Pic("🥕", 400, 60, 170),
                    Pic("t-shirt-striped", 260, -120, 520),
                    Friend("mei", -360, Pose.Cheer, 1.3f),
                ]),
            ("jun", "The other one is lost. This one gets a new job.",
                [Friend("jun", -330, Pose.Hold, 1.3f, holds: "old-boot"), Pic("old-boot", 290, -150, 420)],
                [Pic("🌷", 220, 120, 330), Pic("🌼", 350, 90, 250), Pic("old-boot", 290, -150, 420), Friend("jun", -330, Pose.Water, 1.3f)]),
            ("mei", "Use old news again: it keeps the sun off Grandpa.",
                [Friend("mei", -330, Pose.Hold, 1.3f, holds: "📰"), Friend("grandpa", 330, Pose.Eyes, 1.25f), Pic("☀️", 700, 300, 270)],
                [
                    Friend("grandpa", 330, Pose.Wave, 1.25f, wears: "paper-hat").Feels(Feeling.Proud),
                    Pic("☀️", 700, 300, 270),
                    Friend("mei", -330, Pose.Clap, 1.3f),
                ]),
        ];
        var part = new C11_L04_V2 { doubleStart = 1 };
        Tell(part, [.. things.Select(t => (t.Who, t.Line))]);
        return On(Place.Playground, Scene(part, things.Select((t, i) =>
        {
            var page = Page(Place.Playground, Whole("old", t.Old), Later(Whole("new", t.New)));
            return i == 0 ? page : Later(page);
        })));

        static Node Whole(string name, Node[] with) => new Node(name) { With = { with } }.Fill();
    }

    public Node V3()
    {
        // The hero of the story has seen better days, and will see them again.
        static Node Paper(float x, float y, float size, float smile, Color colour, bool hasWords = true) => Group("letter", x, y, size, size * .8f,
        [
            Box(0, 0, size, size * .78f, size * .07f, colour, colour.Darker(.08f)).Shaded(8),
            .. hasWords ?
            [
                Box(0, size * .28f, size * .7f, size * .035f, 4, "#9AA6BD"),
                Box(-size * .08f, size * .2f, size * .54f, size * .035f, 4, "#9AA6BD"),
            ] : Array.Empty<Node>(),
            Oval(-size * .15f, 0, size * .09f, size * .13f, Color.Ink),
            Oval(size * .15f, 0, size * .09f, size * .13f, Color.Ink),
            Oval(-size * .29f, -size * .1f, size * .12f, size * .07f, "#FFB3C4"),
            Oval(size * .29f, -size * .1f, size * .12f, size * .07f, "#FFB3C4"),
            Stroke(
                $"M {Point(-size * .1f, 0)} Q {Point(0, smile * size * .12f)} {Point(size * .1f, 0)}",
                size * .03f, Color.Ink).At(0, -size * .15f),
        ]);
        const string grey = "#E5DCC8", white = "#FFFFFF";
        return new C11_L04_V3().Tells(
            new Shot(Place.Street)
            {
                Lines = [("mouse sad", "I was a letter. They read me once.",
            [
                Paper(60, -170, 420, -1, grey).Turned(-8),
                Pic("💧", 190, -60, 70).Moves(200, -290, .6f, .8f),
                Pic("🗑️", 620, -180, 360),
            ])]
            },
            new Shot(Place.Street)
            {
                Lines = [("mouse", "Now I lie here with a hundred newspapers.",
            [
                Pic("📰", -230, 120, 260).Turned(20),
                Pic("📰", 300, 140, 260).Turned(-16),
                Paper(20, 170, 330, -1, grey),
                Pic("📰", 140, 40, 230).Turned(8),
                Pic(Blue, 30, -130, 700),
            ])]
            },
            new Shot(Place.Street)
            {
                Lines = [("mouse surprised", "A lorry! Are we going on holiday?",
            [
                Group("lorry", -300, -70, 0, 0,
                    Paper(150, 190, 300, 1, grey),
                    Pic("📰", -50, 170, 230).Turned(14),
                    Pic("🚛", 0, -60, 760)).Moves(260, -70, .2f, 4),
            ])]
            },
            new Shot(Place.Laboratory)
            {
                Lines =
                [
                    ("mouse", "They put us into warm water. We're soup!",
                    [
                        Box(120, -110, 1180, 480, 90, "#C9D6E6", "#93A6BF"),
                        Oval(120, 110, 1150, 250, "#9ADCF5", "#5CB8E6"),
                        Paper(60, 170, 340, 1, grey, hasWords: false).Turns(8, .2f, .8f).Turns(-8, 1.2f, .8f),
                        .. "DearPip".Select((c, i) => Text($"{c}",
                            120, -380 + i * 160, 100 + i % 2 * 50, 140, color: "#4A5570",
                            weight: 800).Moves(-460 + i * 190, 60 + i % 3 * 40, .4f, 3)),
                        Pic("smoke", 560, 330, 240),
                    ]),
                ],
            },
            new Shot(Place.Laboratory)
            {
                Lines =
                [
                    ("mouse", "Now they press us. Goodbye, water!",
                    [
                        Box(60, -90, 900, 70, 30, grey),
                        Oval(-60, -80, 44, 26, Color.Ink),
                        Oval(110, -80, 44, 26, Color.Ink),
                        Box(25, -104, 70, 10, 5, Color.Ink),
                        Oval(60, 130, 360, 360, "#B9C4D6", "#7F90AC").Edged(14, "#5E6D88"),
                        Oval(60, -310, 360, 360, "#B9C4D6", "#7F90AC").Edged(14, "#5E6D88"),
                        Pic("💦", -380, -230, 210),
                        Pic("💦", 500, -230, 210),
                    ]),
                ],
            },
            new Shot(Place.Laboratory)
            {
                Lines = [("mouse happy", "Look! They recycle paper, and I'm young again!",
            [
                Oval(60, 40, 880, 880, "#FFF3B855"),
                Paper(60, 40, 560, 1, white, hasWords: false).Turns(6, .2f, .4f).Turns(-6, .7f, .4f).Turns(0, 1.2f, .4f),
                Pic("✨", -360, 230, 170),
                Pic("✨", 470, 260, 170),
                Pic("♻️", 700, -170, 260),
            ])]
            },
            new Shot(Place.Shop)
            {
                Lines =
                [
                    ("mouse proud", "Guess what I am! An egg box.",
                    [
                        .. SideBySide(4, 210).Select((x, i) => Pic(i == 2 ? "🐣" : "🥚", 60 + x, i == 2 ? 90 : 60, i == 2 ? 290 : 230)),
                        Box(60, -130, 980, 320, 70, "#C9CCC4", "#A3A79C").Shaded(12),
                        .. SideBySide(4, 210).Select(x => Oval(60 + x, 20, 200, 70, "#8E9388")),
                        .. SideBySide(4, 210).Select((x, i) => i == 2 ? Pic("🐣", 60 + x, 130, 240) : Pic("🥚", 60 + x, 90, 180)),
                        Oval(-30, -120, 50, 66, Color.Ink),
                        Oval(150, -120, 50, 66, Color.Ink),
                        Stroke("M -50 0 Q 0 60 50 0", 14, Color.Ink).At(60, -190),
                    ]),
                ],
            });
    }

    public Node V4()
    {
        // Who comes with something leaves when its bin is found.
        static Node Brings(string who, Sprite thing) => Friend(who, 195, Pose.Hold, .85f, -110, holds: thing);
        Node[] queue = [Brings("fox", "banana-skin"), .. new[] { Brings("bear", "🫙"), Brings("pip", "comic"), Brings("mum", "🥫"), Brings("grandma", "📦") }.Select(Later)];
        (string Name, Sprite Colour, Sprite Sign, int Turn, Sprite[] In)[] bins =
        [
            ("paper", Blue, "📰", 2, ["comic", "📰", Cardboard]),
            ("glass", Green, "bottle", 1, ["🫙", "bottle", "lemonade"]),
            ("food", Brown, "🍌", 0, ["banana-skin", "🍎", "🥕"]),
            ("metal", Yellow, "🥫", 3, ["🥫", "🥄", "🔑"]),
        ];
        Node Look(int i, float x, float size) => Bin(bins[i].Colour, x, size, bins[i].Sign);
        return new C11_L04_V4().Asks(
            [
                ("owl",
                    "Letters and cardboard go in here.",
                    Page(Place.Street,
                        Pic("✉️", -60, 130, 200).Moves(240, 190, .4f, .6f).Moves(300, -60, 1.1f, .4f),
                        Look(0, 330, 620),
                        Friend("owl", -360, Pose.Throw, 1.3f).AtIt())),
                ("owl", "Clink! This one likes bottles.",
                    Page(Place.Street,
                        Pic("bottle", 330, 420, 220).Moves(330, 30, .3f, .5f),
                        Look(1, 330, 620),
                        Friend("owl", -330, Pose.Listen, 1.3f))),
                ("owl",
                    "Worms love this one. They make earth.",
                    Page(Place.Street,
                        Pic("earth-worm #E88A8A", 240, 220, 150),
                        Pic("earth-worm #F2A0A0", 430, 230, 130),
                        Look(2, 330, 620),
                        Friend("owl", -330, Pose.Nose, 1.3f))),
                ("owl",
                    "And this one sounds like a drum.",
                    Page(Place.Street,
                        Pic("🥫", -30, -270, 150).Moves(330, 260, .4f, .6f).Moves(330, 0, 1, .3f),
                        Look(3, 330, 620),
                        Friend("owl", -360, Pose.Kick, 1.3f).AtIt())),
            ],
            [Host(), .. queue],
            [
                .. bins.Select((bin, i) =>
                {
                    const float size = 350;
                    return Group(bin.Name, 195 + SideBySide(4, size - 8).ElementAt(i), -80, size, size + 60,
                        new Shape { Color = Color.Clear },
                        // What was sorted looks out from now on.
                        Later("right",
                            AsOne(
                            [
                                new PopUp(),
                                new ComesAlive { Waits = queue[bin.Turn], Does = queue[bin.Turn + 1] },
                                .. bin.In.Select((thing, n) => Pic(thing, (n - 1) * 84, 168 + n % 2 * 24, 132).Turned((1 - n) * 14)),
                            ])),
                        Pic(bin.Colour, 0, -20, size),
                        Pic(bin.Sign, 8, -42, size * .28f),
                        Text(bin.Name, 50, 0, -124, size, 60, Color.White, weight: 800),
                        WrongSign(size));
                }),
            ],
            ("Fox has eaten a banana. Which bin does the skin go in?", "food",
                "Yes. You should put it in the food bin, for the worms.", "It was food. Who likes old food?"),
            ("Which bin does an empty jam jar go in?", "glass",
                "Right. We recycle it, and it's a new jar.", "You can look through it. What's it made of?"),
            ("Pip has read her old comic ten times.", "paper", "Good. You should put it in the paper bin.", "It has pages. What are pages made of?"),
            ("The tomato soup came in a can.", "metal", "Right! You should put cans in the metal bin.", "Knock on it. Ping! It isn't glass."),
            ("Grandma's shoes came in a cardboard box. Which bin?", "paper", "Yes, cardboard is thick paper.", "Cardboard is paper, too."));
    }

    const string Sock = "sock with a hole";

    public Node V5() => Dialogue(
        ($"mum {Sock}", "This sock has a hole. It's rubbish."),
        ("mouse comes runs at 420", "Stop! You should use it again!", "mum surprised"),
        ("mum surprised thinks", "A sock with a hole? What for?", "mouse cheers"),
        ("mouse content up 190", "Good night!", $"mum surprised cheers, {Sock} at 345 -115 size 1.3"),
        ("mum laughs", "Now I know what the hole is for.", "mouse asleep"));

    static Node Wall() => Box(0, -150, 1960, 110, 0, "#E2CFAE", "#B99C74");

    public Node V6()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("newspaper", "📰", "Yesterday's news."),
            ("letter", "💌", "A love letter! Who wrote it?"),
            ("cardboard", PictureOf("cardboard"), "The home of a fridge."),
            ("ticket", "🎫", "The film was great."),
            ("paper bag", "🛍️", "It's torn, but still pretty."),
            ("banana", "🍌", "Careful, don't slip!"),
            ("apple", "🍎", "A worm was faster than you."),
            ("bread", "🍞", "It's as hard as a stone."),
            ("fish", "🐟", "Quick, hold your nose!"),
            ("egg", "🥚", "Only the shell is left."),
        ];
        const float size = 176;
        int[] lying = [5, 0, 8, 3, 6, 1, 9, 2, 7, 4];
        var part = new C11_L04_V6 { isTutorial = true };
        Tell(part, [.. things.Select(t => t.Line)]);
        Node Taker(string name, Sprite colour, Sprite sign, float x, int first, bool takes) => Group(name, x, 130, 470, 480,
        [
            new Shape { Color = Color.Clear },
            takes ? new SlotPanel { acceptTypeList = [.. Enumerable.Range(first, 5).Select(i => (Item.ItemType)i)] } : null,
            Pic(colour, 0, 0, 470),
            Pic(sign, 10, -28, 130),
            Text(name, 62, 0, -132, 400, 70, Color.White, weight: 800),
        ]);
        Node Number(Color colour, Sprite sign, float y) => Group("number", 0,
            y, 200, 110,
            Pic(sign, -50, 0, 80),
            Text("0", 84, 44, 0, 110, 100, colour, weight: 800));
        var (right, wrong) = (Number(Color.Green, "👍", 60), Number(Color.Red, "👎", -60));
        (part.correct_text, part.wrong_text) = (right["text"], wrong["text"]);
        (part.firstObj, part.secondObj) = (Taker("paper", Blue, "📰", -330, 1, takes: false), Taker("food", Brown, "🍌", 420, 6, takes: false));
        part.movingObjs = [Pic("✉️", -120, -230, 220), Pic("🥕", 240, -230, 220)];
        part.cursorObj = Finger();
        return On(Place.Garden, Scene(part,
            Group("demonstration", 0, 0, World.Width, World.Height,
            [
                Wall(),
                part.firstObj,
                part.secondObj,
                Friend("panda", 780, Pose.Point, .62f, -110),
                .. part.movingObjs,
            ]),
            Later(Group("exercise", 0, 0, World.Width, World.Height,
            [
                Wall(),
                Taker("paper", Blue, "📰", -330, 1, takes: true),
                Taker("food", Brown, "🍌", 420, 6, takes: true),
                Panel("board", 45, 190, 230, 260, Color.White, right, wrong),
                Friend("panda", 780, Pose.Clap, .62f, -110),
                Box(0, -262, 1900, 200, 40, "#FFF3D6", "#F2DDB0"),
                .. InRows(10, 10, size + 4, 0, 0, -250).Select((at, i) => Group(things[lying[i]].Name, at.X, at.Y, size, size,
                    new Shape { Color = Color.Clear },
                    new Item_C11_L04 { itemType = (Item.ItemType)(lying[i] + 1) },
                    Pic(things[lying[i]].Picture, 0, 0, size - 6))),
            ])),
            part.cursorObj));
    }

    public Node V7()
    {
        (string Name, Sprite Picture, bool IsMistake)[] things =
        [
            ("newspaper", "📰", false),
            ("fish", "🐟", true),
            ("letter", "✉️", false),
            ("bottle", "bottle", true),
            ("cardboard", PictureOf("cardboard"), false),
            ("banana", "🍌", true),
            ("ticket", "🎫", false),
            ("shoe", "👟", true),
            ("book", "📖", false),
            ("can", "🥫", true),
        ];
        const string right = "Yes, that doesn't belong here.", wrong = "No, that's paper. It may stay.";
        const string question = "How many mistakes are there? And what's the score?";
        const string half = "Half are right, so the score is half of a hundred.";
        var part = new C11_L04_V7
        {
            answers = [.. things.Where(t => t.IsMistake).Select(t => t.Name)],
            right_count = 5,
            total_count = things.Length,
            RightString = right,
            RightClip = Spoken(right),
            WrongString = wrong,
            WrongClip = Spoken(wrong),
            QuestionString = question,
            QuestionClip = Spoken(question),
            ScoreString = half,
            ScoreClip = Spoken(half),
        };
        Tell(part,
            ("fox proud", "I sorted it again, and this time without mistakes!"),
            ("owl", "Hm. This is the paper bin. How many mistakes can you find?"));
        var (mistakes, score) = (Number("mistakes", -250, part.onChangeMistakes), Number("score", 210, part.onChangeScore));
        var send = RoundButton("send", "check", 520, 0, 150, Color.Green).Calls(part.onSubmit);
        send.Add(WrongSign(130));
        part.m_SubmitBtn = Later(Group("answer", 195, -262, 1260, 170,
            Box(0, 0, 1260, 176, 60, "#FFF6DC", "#FFE7B4").Shaded(10),
            mistakes, score, send));
        const float size = 218;
        return On(Place.Classroom, Scene(part,
            [
                Box(195, 110, 1400, 590, 90, "#5AA7F2", "#2F74C4").Shaded(14),
                Box(195, 110, 1300, 500, 60, "#DDEFFF", "#BFDDF8"),
                Box(195, 408, 1480, 50, 25, "#7CBCF7", "#4A92DE"),
                Friend("owl", -615, Pose.Read, .68f),
                Friend("fox", -845, Pose.Stand, .78f, Ground - 20).Feels(Feeling.Proud),
                .. things.Zip(InRows(10, 5, 252, 246, 195, 110), (t, at) => Group(t.Name, at.X, at.Y, size, size,
                    new Shape { Color = Color.Clear },
                    RightMark(size, size),
                    Pic(t.Picture, 0, 0, size - 20),
                    WrongSign(size)).Calls(part.btn_Click)),
                part.m_SubmitBtn,
            ]));

        static Node Number(string name, float x, Action<string> changed)
        {
            var field = new InputField { Hint = "…", FontSize = 84, Limit = 3 };
            field.Changed.Add(changed);
            return Group(name, x, 0, 420, 140,
                Text(name, 50, -100, 0, 240, 80, weight: 800),
                Group("line", 120, 0, 180, 130,
                    new Shape { Color = Color.White, Radius = 36, Border = 6, BorderColor = Color.Yellow },
                    new Node("word") { With = { field } }.Fill(16)));
        }
    }

    public Node V8() => NameThem(
    [
        Taught("rubbish", "Whose rubbish is under the sofa?"),
        Taught("recycle", "We can recycle glass again and again."),
        Taught("sort", "Bear sorts his socks by smell."),
        Taught("cardboard", "No cat can walk past cardboard."),
        Taught("use again", "Use the bag again tomorrow!"),
        Taught("mistake", "Every mistake teaches you something."),
        Taught("score", "A hundred! What a score!"),
    ], tells: true, housed: false).OnceNamed(Cupboards(7, 262, "#C08552"),
        AsOne(Pic(Rubbish, 0, -20, 190), Up("mouse", Pose.Mouth, 0, .4f).Comes(.6f)),
        Pic("♻️", 0, 0, 200).Turns(-360, .2f, 1.6f),
        AsOne(Up("bear", Pose.Nose, -10, .42f), Pic("🧦", 80, -60, 100)),
        AsOne(Pic(Cardboard, 0, -30, 200), Pic("🐈", 260, -40, 150).Moves(0, 50, .2f, .8f)),
        AsOne(Up("rabbit", Pose.Hold, 0, .46f, "🛍️")),
        AsOne(Pic("🐟", 0, -10, 120).Moves(40, 130, .2f, .4f).Moves(90, -70, .6f, .4f), Pic(Blue, -10, -30, 190)),
        AsOne(Pic("💯", 0, 0, 200).Wobbles(12, .2f).Wobbles(12, .8f), Pic("✨", 80, 100, 90).Comes(.4f)));

    // The platform is full of old things, and each gets a place on the train.
    public Node V9() => Closing(new CardQuizPart().LooksFor(Place.Station,
        [
            Box(230, -192, 1400, 40, 16, "#DDA874", "#B9804E"),
            .. new[] { -190, 160, 530 }.Select(x => Box(x, 440, 12, 260, 6, "#5B6480")),
            Host(),
        ],
        [
            Waiting("rubbish", PictureOf("rubbish"), 0, Pic("🐁", -330, -130, 110).Moves(-460, -130, .2f, 1)),
            Waiting("sort", PictureOf("sort"), 1, Pic("👍🏻", 30, 60, 110).Wobbles(14, .2f)),
            Waiting("cardboard", PictureOf("cardboard"), 2, Pic("🐈", 210, 100, 170).Bobs(0, 40, .2f)),
            Waiting("use again", PictureOf("use again"), 3, Pic("🦋", 400, 130, 110).Moves(600, 90, .2f, 1)),
            Waiting("mistake", PictureOf("mistake"), 4, Pic("💦", 880, 70, 110).Wobbles(14, .2f)),
            Hanging("recycle", PictureOf("recycle"), -190, sign => sign.Turns(-360, .1f, 1.4f)),
            Hanging("newspaper", "📰", 160, paper => paper.Leaves(.5f), Pic("paper-hat", 160, 220, 240).Appears(.5f)),
            Hanging("score", PictureOf("score"), 530, score => score.Wobbles(10, .1f), Pic("🏆", 690, 200, 130).Comes(.2f)),
        ],
        ("What lies everywhere after a party?", "rubbish"),
        ("Glass here, paper there. What's Owl doing?", "sort"),
        ("It's thick and brown, and your parcel is made of it.", "cardboard"),
        ("The jam is gone, and now flowers live here.", "use again"),
        ("There's a fish with the letters! What's that?", "mistake"),
        ("Ten right answers out of ten! What do you get?", "score"),
        ("Three arrows run in a circle: old paper, new paper.", "recycle"),
        ("Grandpa reads it at breakfast, and then it's a hat.", "newspaper"),
        ("Cats love to sit in it. Jun's rocket was made of it, too.", "cardboard"),
        ("Bear was in the brown bin. What was that?", "mistake")).Calm(), Grows.Train)
        .Ends("owl", "All aboard! Next stop: a new life!");

    static Node Waiting(string name, Sprite picture, int place, params IEnumerable<IPiece?> with) =>
        Spot(name, picture, -370 + place * 290, -50, 250, thing => thing.Bobs(0, 50, .1f), with);

    static Node Hanging(string name, Sprite picture, float x, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
        Spot(name, x, 220, 260, 260,
            AsOne(Flat("sign", x, 220, 260, 250, Color.White, 40), Pic(picture, x, 220, 200)),
            [Flat("sign", x, 220, 260, 250, Color.White, 40), does(Pic(picture, x, 220, 200)), .. with]);
}
