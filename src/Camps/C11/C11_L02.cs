using System.Runtime.CompilerServices;
using static Kestova.Camps.Swallows;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox asks why dogs wag and cats purr. Then he does everything at once, and somebody calls the doctor.</summary>
public sealed class C11_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Why do dogs wag their tails?", "🐕");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Farm,
        Place.Farm,
        Place.Forest,
        Place.CampSite,
        Place.Forest,
        Place.LivingRoom,
        Place.Classroom,
        Place.Street,
    ];

    public override string[] Hosts => ["fox", "jun", "mei", "owl", "panda", "rabbit", "bear", "owl", "pip"];

    public override Word[] Words =>
    [
        new("wag", Wag),
        new("purr", Purr),
        new("spikes", Spikes),
        new("roll up", RollUp),
        new("fly south", FlySouth),
        new("sleep all winter", Sleeps),
        new("enemy", Enemy),
        new("protect", Protect),
    ];

    public override Phrase[] Phrases => ["Why do cats purr?", "Because they feel safe.", "Its spikes protect the hedgehog."];

    public override Phrase[] Tale => ["Fox tries to wag, purr and roll up, all at the same time.", ("The animal doctor says he is just curious.", "wag")];

    const string Wag = "dog wags", Purr = "cat on Grandma's knees", Spikes = "hedgehog's back", RollUp = "hedgehog-ball", FlySouth = "swallows over the sea";
    const string Sleeps = "bear in a cave", Enemy = "wolf behind a hedgehog", Protect = "hen with her chicks", Hen = "hen with open wings";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Wag, () =>
        [
            Pic("🐕", -20, -10, 480),
            Stroke("M 0 0 Q 40 -50 20 -110 M 50 20 Q 110 -50 80 -140", 18, "#3D9BFF").At(190, 90),
        ]);
        Sprite.Paint(Purr, () =>
        [
            Pic("sleeping-cat", 0, -60, 480),
            Stroke("M -90 0 Q -60 -40 -30 0 Q 0 40 30 0 Q 60 -40 90 0", 18, "#FF8FB8").At(-60, 200),
            Stroke("M -90 0 Q -60 -40 -30 0 Q 0 40 30 0 Q 60 -40 90 0", 18, "#FF8FB8").At(110, 260),
        ]);
        Sprite.Paint(Spikes, () =>
        [
            Oval(0, -270, 640, 420, "#8A6242", "#5E4230"),
            .. Enumerable.Range(0, 11).SelectMany(i => Enumerable.Range(0, 3).Select(row =>
            {
                var angle = (i - 5) * 15f;
                return Cut("M -24 0 L 0 -190 L 24 0 Z", 8, row == 1 ? "#C9A57C" : "#7A5638", row == 1 ? "#F4E3C6" : "#A98258")
                    .At(
                        MathF.Sin(angle * MathF.PI / 180) * (270 - row * 70),
                        -250 + MathF.Cos(angle * MathF.PI / 180) * (240 - row * 75)).Turned(-angle);
            })),
        ]);
        Sprite.Paint(FlySouth, () =>
        [
            new Mask { Radius = 70 },
            Box(0, 100, 600, 400, 0, "#8ED6FF", "#FFE9B0"),
            Box(0, -200, 600, 220, 0, "#4FB2F2", "#2F87CC"),
            Pic("☀️", 190, 170, 190),
            Pic(Swallow, -150, 130, 150),
            Pic(Swallow, 0, 10, 180),
            Pic(Swallow, -190, -60, 130),
        ]);
        Sprite.Paint(Sleeps, () =>
        [
            Pic("cave", 0, 20, 600),
            Pic("🐻", 0, -100, 210).Turned(80),
            Text("z z Z", 90, 120, 60, 260, color: Color.White, weight: 800),
            Pic("❄️", -210, 210, 100),
            Pic("❄️", 200, 230, 80),
            Oval(0, -280, 640, 120, Color.White, "#DCEBFA"),
        ]);
        Sprite.Paint(Enemy, () => [Pic("🐺", 90, 80, 420), Pic("🦔", -130, -170, 270), Pic("🌿", 210, -200, 230)]);
        Sprite.Paint(Protect, () =>
        [
            Pic("🐔", 0, 130, 330),
            Pic("🐤", -150, -170, 190),
            Pic("🐤", 0, -190, 190),
            Pic("🐤", 150, -170, 190),
            Wing(-1),
            Wing(1),
        ]);
        Sprite.Paint(Hen, () => [Wing(-1), Wing(1), Pic("🐔", 0, 10, 430)]);

        static Node Wing(int side) => Cut($"M 0 0 Q {side * 300} -20 {side * 290} 260 Q {side * 180} 130 {side * 20} 110 Z", 14, "#FFF3DC", "#E9C892").At(side * 20, 60);
    }

    // A tail that says hello.
    static Node Wagging(float x, float y, float size) => Pic("🐕", x, y, size)
        .Turns(5, 0, .2f).Turns(-5, .25f, .2f).Turns(5, .5f, .2f).Turns(-5, .75f, .2f).Turns(5, 1, .2f).Turns(0, 1.3f, .2f);

    static Node Wave(float x, float y) => Stroke("M -90 0 Q -60 -40 -30 0 Q 0 40 30 0 Q 60 -40 90 0", 14, "#FF8FB8").At(x, y);

    static Node Doctor(float x, Pose pose, float size = 1.2f) => Friend("🐶", x, pose, size).Dressed(Color.White, "#5B6CB8");

    static Node Fat(Node who)
    {
        who.Scale = new(1.5f, 1);
        return who;
    }

    static Node Snow() => Oval(0, -470, 2200, 360, Color.White, "#DCEBFA");

    public Node V1() => new C11_L02_V1().Tells(
        new Shot(Place.Street)
        {
            Lines =
            [
                ("fox", "Why is that dog wagging his tail?",
                    [Friend("fox", -430, Pose.Point, 1.25f), Wagging(330, -130, 440), Friend("owl", 780, Pose.Stand, 1.05f)]),
                ("owl", "Because he's happy to see you.",
                [
                    Friend("fox", -330, Pose.Laugh, 1.25f),
                    Wagging(60, -60, 440),
                    Pic("💦", -130, 150, 150).Comes(1),
                    Friend("owl", 640, Pose.Point, 1.2f),
                ]),
            ],
        },
        new Shot(Place.LivingRoom, Pic("armchair", 300, -110, 680))
        {
            Lines =
            [
                ("fox", "And why do cats purr?",
                    [Friend("grandma", 300, Pose.Sit, 1.1f, -270), Pic("sleeping-cat", 290, -130, 270), Friend("fox", -430, Pose.Think, 1.25f)]),
                ("🐱", "Because we feel safe. Purr, purr!",
                [
                    Friend("grandma", 300, Pose.Sit, 1.1f, -270).Feels(Feeling.Content),
                    Friend("🐱", 250, Pose.SitOnTheGround, .72f, -210).Feels(Feeling.Content),
                    Wave(40, 150).Comes(.8f),
                    Wave(560, 200).Comes(1.2f),
                    Friend("fox", -430, Pose.Listen, 1.25f),
                ]),
            ],
        },
        new Shot(Place.Garden)
        {
            Lines =
            [
                ("fox scared", "Ouch!",
                    [
                        Pic("hedgehog-ball", 60, -250, 230),
                        Friend("fox", 60, Pose.SitOnTheGround, 1.3f, -190).Moves(60, -110, .5f, .25f).Does(Pose.Jump, .5f),
                    ]),
                ("🦔", "Sorry! I roll up when something big comes.",
                    [Friend("🦔", 280, Pose.Stand, 1.15f), Friend("fox", -330, Pose.Knees, 1.3f).Feels(Feeling.Surprised)]),
            ],
        },
        new Shot(Place.Garden)
        {
            Lines =
            [
                ("fox proud", "I can do all that. And at the same time!",
                    [
                        Friend("fox", -60, Pose.PointUp, 1.4f),
                        Pic("🐕", 540, 170, 230),
                        Pic("sleeping-cat", 760, -20, 230),
                        Pic("hedgehog-ball", 520, -210, 230),
                        Friend("bear", -680, Pose.Think, 1.1f),
                    ]),
            ],
        },
        new Shot(Place.Hills, Cut("M -1000 0 Q -500 -160 0 60 Q 500 290 1000 330 L 1000 600 L -1000 600 Z", 4, "#9CDD74", "#5FB64F").At(0, -150))
        {
            Lines =
            [
                ("fox", "Wag, purr, roll up! Wag, purr, roll up!",
                    [
                        Friend("fox", -430, Pose.Knees, .95f, 110).Moves(560, -110, .3f, 3.4f).Turns(-1080, .3f, 3.4f),
                        Friend("bear", -780, Pose.Shoulders, .85f, -150).Feels(Feeling.Surprised),
                    ]),
                ("bear worried", "Stop! You aren't a ball!",
                    [
                        Friend("bear", -420, Pose.Run, 1.05f, -60).Moves(130, -250, .2f, 2),
                        Friend("fox", 640, Pose.Knees, 1.1f, -290).Turned(200).Moves(900, -330, .2f, 2),
                    ]),
            ],
        },
        new Shot(Place.LivingRoom)
        {
            Lines =
            [
                ("rabbit", "Doctor! Fox is a dog, a cat and a hedgehog!",
                    [
                        Friend("rabbit", -120, Pose.Phone, 1.4f).Feels(Feeling.Worried),
                        Friend("fox", 480, Pose.Lie, 1.2f),
                        Friend("bear", 820, Pose.Head, 1.05f),
                    ]),
            ],
        },
        new Shot(Place.Hospital)
        {
            Lines =
            [
                ("🐶",
                    "Hm. He wags, he purrs, and he's round.",
                    [Doctor(-330, Pose.Listen, 1.3f), Friend("fox", 120, Pose.Sit, 1.2f), Friend("bear", 700, Pose.Think, 1.1f)]),
                ("bear worried", "Is it bad?",
                    [
                        Doctor(-330, Pose.Think, 1.3f),
                        Friend("fox", 120, Pose.Sit, 1.2f).Feels(Feeling.Shy),
                        Friend("bear", 620, Pose.Shoulders, 1.2f),
                    ]),
                ("🐶 laughs", "No, he's just curious. I like him!",
                [
                    Friend("fox", 120, Pose.Cheer, 1.25f),
                    Doctor(-330, Pose.Clap, 1.3f),
                    Friend("bear", 620, Pose.Laugh, 1.15f),
                ]),
            ],
        }).Speaks("🐱", with: "rabbit").Speaks("🦔", with: "mouse").Speaks("🐶", with: "mum");

    public Node V2() => new C11_L02_V2().Tells(
        new Shot(Place.Farm, Pic(Hen, 260, -60, 620).Wobbles(5, .4f))
        {
            Lines =
            [
                ("jun", "Why does the hen open her wings?",
                    [
                        Friend("jun", -470, Pose.Kneel, 1.3f),
                        .. new[] { -60f, 760, 900 }.Select((x, i) => Pic("🐤", x, -270, 150).Moves(190 + i * 90, -280, .4f, 1.4f)),
                    ]),
            ],
        },
        new Shot(Place.Farm)
        {
            Lines =
            [
                ("🐔", "I'm protecting my chicks. It's going to rain.",
                [
                    Pic(Protect, 180, -70, 660),
                    Pic("🌧️", 180, 400, 330).Comes(1.4f),
                    Friend("jun", -620, Pose.Cheer, 1.15f),
                ]),
            ],
        },
        new Shot(Place.Garden)
        {
            Lines = [("jun", "And why do roses have thorns?",
            [
                Pic("🌹", 190, -60, 560),
                Friend("jun", -230, Pose.Point, 1.35f).Feels(Feeling.Surprised),
                Pic("🩸", 0, 60, 60).Comes(.8f),
                Friend("grandma", 740, Pose.Stand, 1.1f),
            ])],
        },
        new Shot(Place.Garden)
        {
            Lines = [("grandma", "They protect the rose. Cows don't like them.",
            [
                Friend("grandma", -330, Pose.Water, 1.3f),
                Pic("🌹", 130, -110, 430),
                Friend("🐮", 640, Pose.Mouth, 1.25f).Feels(Feeling.Yucky),
            ])],
        },
        new Shot(Place.Hills)
        {
            Lines =
            [
                ("jun", "Where are all the swallows going?",
                    [
                        Friend("jun", -420, Pose.PointUp, 1.3f),
                        Friend("grandpa", -720, Pose.Stand, 1.15f),
                        .. InRows(7, 3, 250, 130, 0, 250).Select(at => Pic(Swallow, at.X, at.Y, 170).Moves(at.X + 560, at.Y + 60, .2f, 5)),
                    ]),
            ],
        },
        new Shot(Place.Hills)
        {
            Lines =
            [
                ("grandpa", "They're flying south, because there are no flies in winter.",
                [
                    Friend("grandpa", -330, Pose.PointUp, 1.3f),
                    Friend("jun", -650, Pose.Listen, 1.2f),
                    Pic(FlySouth, 420, 70, 620),
                ]),
            ],
        },
        new Shot(Place.Mountains)
        {
            Lines = [("jun", "Hello? Why doesn't the bear open the door?",
            [
                Pic("cave", 330, -50, 820),
                Friend("jun", -150, Pose.Shout, 1.3f),
                Friend("grandpa", -620, Pose.Stand, 1.2f),
            ])],
        },
        new Shot(Place.Mountains)
        {
            Mood = Mood.Snow,
            Lines =
        [
            ("grandpa", "Because bears sleep all winter. Come back in April!",
                [Pic(Sleeps, 380, -20, 760), Friend("grandpa", -280, Pose.Mouth, 1.3f), Friend("jun", -640, Pose.Shoulders, 1.2f)]),
        ]
        }).Speaks("🐔", with: "mum");

    public Node V3()
    {
        (Place Where, Mood Mood, (string Who, string Line, Node[] Shows)[] Lines)[] animals =
        [
            (Place.Farm, Mood.Day,
            [
                ("mei", "Ben is the farm dog. He's alone today.", [Pic("🐕", 260, -170, 400), Friend("mei", -430, Pose.Point, 1.25f)]),
                ("mei", "He hears a bicycle far away.",
                    [
                        Pic("🐕", 260, -170, 400),
                        Stroke("M 0 0 Q 40 50 0 100 M 50 -30 Q 120 50 50 130", 16, "#FF8A3D").At(480, 30),
                        Friend("mei", -430, Pose.Listen, 1.25f),
                    ]),
                ("jun", "Hello, Ben!",
                    [Friend("jun", 1150, Pose.RideABike, 1.25f).Walks(330, .1f), Wagging(-120, -110, 440), Friend("mei", -620, Pose.Clap, 1.15f)]),
                ("mei", "Look, his tail says hello!",
                    [Wagging(120, -60, 480), Friend("jun", 560, Pose.Kneel, 1.3f), Friend("mei", -460, Pose.Laugh, 1.25f)]),
            ]),
            (Place.LivingRoom, Mood.Day,
            [
                ("mei", "The cat is out in the rain.",
                [
                    Group("window", 330, 80, 760, 560, new Mask { Radius = 40 }, new Backdrop(Place.Garden, Mood.Rain), Pic("🐈", 0, -130, 260)),
                    Friend("mei", -420, Pose.Point, 1.25f).Feels(Feeling.Worried),
                ]),
                ("🐱 sad", "Meow! My feet are cold!",
                [
                    Group("window", 330, 80, 760, 560, new Mask { Radius = 40 },
                        new Backdrop(Place.Garden, Mood.Rain),
                        Friend("🐱", 0, Pose.Knock, .95f, -270)),
                    Friend("mei", -420, Pose.Cheer, 1.25f).Feels(Feeling.Surprised),
                ]),
                ("grandma", "Come in, my little one.",
                    [
                        Friend("grandma", 60, Pose.OpenADoor, 1.3f),
                        Pic("🐈", 760, -250, 230).Moves(420, -260, .5f, 1.2f),
                        Friend("mei", -560, Pose.Clap, 1.15f),
                    ]),
                ("mei", "She purrs like an engine, because she feels safe.",
                    [
                        Pic("armchair", 260, -110, 680),
                        Friend("grandma", 260, Pose.Sit, 1.1f, -270).Feels(Feeling.Content),
                        Pic("sleeping-cat", 250, -110, 300),
                        Wave(20, 130),
                        Wave(540, 180),
                        Friend("mei", -430, Pose.Listen, 1.25f),
                    ]),
            ]),
            (Place.Forest, Mood.Evening,
            [
                ("jun", "A hedgehog looks for worms.",
                    [
                        Pic("🦔", 480, -220, 330).Moves(180, -220, .3f, 3),
                        Pic("earth-worm #E88A8A", 60, -310, 110),
                        Friend("jun", -480, Pose.Kneel, 1.3f),
                    ]),
                ("jun",
                    "Its nose is soft. Its back is full of spikes.",
                    [Pic("🦔", -30, -150, 470), Pic(Spikes, 560, 90, 470), Friend("jun", -640, Pose.Point, 1.15f)]),
                ("jun scared", "An enemy! Quick, roll up!",
                    [Pic("hedgehog-ball", 30, -210, 300), Friend("🐺", 900, Pose.Stand, 1.4f).Walks(430, .2f).Feels(Feeling.Angry), Friend("jun", -580, Pose.Cheer, 1.2f)]),
                ("jun",
                    "Five thousand spikes protect the hedgehog.",
                    [
                        Pic("hedgehog-ball", -30, -200, 330),
                        Friend("🐺", 420, Pose.Nose, 1.4f).Feels(Feeling.Cries),
                        Friend("jun", -560, Pose.Clap, 1.25f),
                    ]),
            ]),
            (Place.Hills, Mood.Day,
            [
                ("mei",
                    "Swallows catch flies in the air.",
                    [
                        Friend("mei", -480, Pose.PointUp, 1.25f),
                        Pic(Swallow, -60, 150, 280).Moves(250, 210, .3f, 1),
                        Pic("🪰", 470, 230, 110),
                        Pic("🪰", 700, 80, 100),
                    ]),
                ("mei",
                    "It's October, and the flies are gone.",
                    [
                        Friend("mei", -480, Pose.Shoulders, 1.25f),
                        Pic(Swallow, 200, 130, 280),
                        Pic("🍂", 560, 60, 170),
                        Pic("🍂", 760, -180, 200),
                        CalendarPage("October", "12", -40, -170, 240),
                    ]),
                ("mei", "So the swallows fly south. Have a good journey!", [Pic(FlySouth, 300, 40, 740), Friend("mei", -480, Pose.Wave, 1.3f)]),
                ("mei",
                    "They fly ten thousand kilometres!",
                    [WorldMap(210, 60, 1130), Pic(Swallow, 260, 230, 150).Moves(230, -90, .4f, 3), Friend("mei", -700, Pose.Cheer, 1.1f)]),
            ]),
            (Place.Mountains, Mood.Day,
            [
                ("jun",
                    "The brown bear eats berries from morning till night.",
                    [
                        Pic("bush", 560, -130, 560),
                        Friend("🐻", 180, Pose.Eat, 1.3f, holds: "🫐"),
                        Pic("🌲", -560, -20, 720),
                        Friend("jun", -400, Pose.Mouth, 1.1f),
                    ]),
                ("jun", "He's twice as fat as in spring!",
                    [
                        Pic("bush", 760, -180, 430),
                        Fat(Friend("🐻", 250, Pose.Stand, 1.35f)),
                        Pic("🌲", -560, -20, 720),
                        Friend("jun", -330, Pose.Cheer, 1.1f).Feels(Feeling.Surprised),
                    ]),
                ("jun", "Now he sleeps all winter.",
                    [
                        Snow(),
                        Pic(Sleeps, 320, 0, 760),
                        Friend("jun", -430, Pose.Point, 1.25f, wears: "woolly-hat"),
                        Pic("❄️", -700, 330, 110),
                        Pic("❄️", -100, 400, 90),
                    ]),
                ("jun",
                    "His heart beats slowly. Boom … … boom.",
                    [
                        Snow(),
                        Pic(Sleeps, 420, -20, 620),
                        Pic("❤️", 420, 300, 170).Grows(1.4f, .8f, .3f).Grows(1, 1.2f, .3f).Grows(1.4f, 3, .3f).Grows(1, 3.4f, .3f),
                        Friend("jun", -330, Pose.Listen, 1.3f, wears: "woolly-hat"),
                    ]),
            ]),
        ];
        var part = new C11_L02_V3();
        Tell(part, [.. animals.SelectMany(a => a.Lines).Select(l => (l.Who, l.Line)), ("mei happy", "Five animals, five answers!")]);
        return On(Place.Farm, Scene(part,
        [
            .. animals.Select((a, i) => Later(new Node("animal")
            {
                With =
                {
                    new Backdrop(a.Where, a.Mood),
                    Shots.ByLine(4 * i, a.Lines[0].Shows, a.Lines[1].Shows),
                    Group("between", 0, 0, 0, 0),
                    Later(Shots.ByLine(4 * i + 2, a.Lines[2].Shows, a.Lines[3].Shows)),
                },
            }.Fill())),
            Later(By(new C11_L02_V3_7(), () => MatchThem(
            [
                Taught("wag", "a dog"),
                Taught("purr", "a cat"),
                Taught("roll up", "a hedgehog"),
                Taught("fly south", "swallows"),
            ], hidden: true))),
            Later(Group("together", 0, 0, World.Width, World.Height,
                Friend("🐻", 640, Pose.Wave, 1.3f),
                Friend("mei", -760, Pose.Cheer, 1.1f),
                Pic("🐕", -420, -160, 380),
                Pic("🐈", -60, -210, 300),
                Pic("🦔", 260, -250, 230),
                Pic(Swallow, 60, 230, 260))),
        ])).Speaks("🐱", with: "rabbit");
    }

    static Node Glass() => AsOne(
        Box(860, -130, 60, 260, 30, "#C98E5C", "#A9704A").Turned(45),
        Oval(650, 110, 470, 470, "#FFD56A", "#D99A2B"),
        Oval(650, 110, 410, 410, "#F4FCFF", "#D5EEFA"),
        Pic(Spikes, 650, 110, 290));

    public Node V4() => new IntroTestPart().Asks(
        [
            ("owl",
                "The wolf is the hedgehog's enemy.",
                Page(Place.Forest,
                    Pic("🦔", 60, -240, 260),
                    Friend("🐺", 900, Pose.Mouth, 1.45f).Walks(440, .3f).Feels(Feeling.Angry),
                    Friend("owl", -560, Pose.Point, 1.2f))),
            ("owl", "These spikes are really hard hairs.", Page(Place.Forest, Pic(Spikes, 330, 10, 720), Friend("owl", -330, Pose.Point, 1.3f))),
            ("owl",
                "I protect my eggs with my feathers.",
                Page(Place.Forest,
                    Pic("🪺", 120, -160, 560),
                    Friend("owl", 120, Pose.Cheer, 1.2f, -70).Feels(Feeling.Proud),
                    Pic("🌧️", 640, 330, 260))),
            ("owl",
                "You can't bite it, because it can roll up.",
                Page(Place.Forest,
                    Pic("hedgehog-ball", 120, -170, 400),
                    Friend("🐺", 640, Pose.Think, 1.35f),
                    Friend("owl", -480, Pose.Laugh, 1.25f))),
        ],
        [Pic("🌳", -500, 30, 800)],
        [
            Spot("protect", -500, 140, 400, 480,
                AsOne(Pic("🪺", -500, 10, 330), Friend("owl", -500, Pose.Stand, .62f, 40)),
                Pic("🪺", -500, 10, 330), Friend("owl", -500, Pose.Cheer, .62f, 40).Feels(Feeling.Proud), Pic("🌧️", -250, 380, 260).Comes(.1f)),
            Spot("enemy", -60, -60, 300, 560,
                Friend("🐺", -60, Pose.Mouth, 1).Feels(Feeling.Angry),
                Friend("🐺", -60, Pose.Nose, 1).Feels(Feeling.Cries)),
            Spot("roll up", "hedgehog-ball", 300, -230, 250, ball => ball.Moves(430, -230, .1f, .7f).Turns(-360, .1f, .7f).Moves(300, -230, .9f, .7f).Turns(0, .9f, .7f)),
            // One sees them through a magnifying glass.
            Spot("spikes", 650, 110, 480, 480,
                Glass(),
                Glass(), Pic("🍎", 650, 560, 150).Moves(650, 200, .1f, .5f).Sounds("fx:pop", .6f).Wobbles(12, .6f)),
        ],
        ("Who isn't the hedgehog's friend?", "enemy", "Right. But he's afraid of its back!", ""),
        ("Look through the glass. They look like needles, but they're hairs.", "spikes", "Yes! Very hard hair.", ""),
        ("It's windy and wet. What does Owl do with her eggs?", "protect", "Yes. It's warm under her feathers.", ""),
        ("How does an animal become a ball?", "roll up", "Right! Nose in, feet in, done.", ""));

    // Somebody tells about itself.
    static Node AboutMe(string name, Place place, params IEnumerable<IPiece?> with) => Page(place, [.. with, Panel("name", 560, 410, 90 + name.Length * 48, 130, Color.White, Text(name, 84, 0, 4, 600, 110, weight: 800))]);

    public Node V5() => Shadows(
    [
        new("dog", "🐕", "I wag when my friends come home.", ""),
        new("cat", "🐈", "I purr on warm knees.", ""),
        new("hedgehog", "🦔", "Nobody wants to hug me!", ""),
        new("swallow", Swallow, "I spend the winter in Africa.", ""),
        new("bear", Doing("🐻", Pose.Wave), "Good night. See you in spring!", ""),
        new("wolf", Doing("🐺", Pose.Nose), "My nose still hurts.", ""),
    ]).In(Mood.Evening).WithoutCards(
        // A rock beside the fire.
        Cut("M -930 60 L -900 -180 L -640 -310 L -180 -270 L 260 -330 L 720 -280 L 920 -120 L 940 60 Z", 30, "#E9DFD3", "#B9AA9C").At(0, 90)).ToldOn(
        AboutMe("dog", Place.Garden, Wagging(-120, -120, 480), Friend("jun", 1150, Pose.Run, 1.2f).Walks(420)),
        AboutMe("cat", Place.LivingRoom,
            Pic("armchair", 0, -110, 680),
            Friend("grandma", 0, Pose.Sit, 1.1f, -270).Feels(Feeling.Content),
            Pic("sleeping-cat", -10, -110, 300),
            Wave(-250, 130).Comes(.6f),
            Wave(260, 180).Comes(1.2f)),
        AboutMe("hedgehog", Place.Forest,
            Friend("bear", -520, Pose.Cheer, 1.15f).Does(Pose.Shoulders, 1).Walks(-700, 1.4f),
            Pic("🦔", 0, -170, 430),
            Friend("rabbit", 520, Pose.Cheer, 1.15f).Does(Pose.Shoulders, 1).Walks(700, 1.4f)),
        AboutMe("swallow", Place.Desert,
            Pic("🦒", 560, -50, 620),
            Pic("🐘", -560, -130, 480),
            Pic(Swallow, -700, 250, 380).Moves(0, 60, .1f, 1.4f)),
        AboutMe("bear", Place.Mountains, Snow(), Pic(Sleeps, 0, -20, 720)),
        AboutMe("wolf", Place.Forest,
            Friend("🐺", 0, Pose.Nose, 1.2f).Feels(Feeling.Cries),
            Pic("🦔", 420, -250, 230).Moves(1150, -250, .4f, 3)));

    public Node V6() => new CardQuizPart().LooksFor(Place.Forest,
        [Pic("🌳", -330, 110, 760), Host()],
        [
            Spot("fly south", "🪹", -330, 240, 290, nest => nest, Pic(FlySouth, 10, 260, 360).Comes(.1f)),
            Spot("sleep all winter", PictureOf("sleep all winter"), 730, -110, 430, cave => cave.Wobbles(2, .1f), Pic("💤", 800, 230, 200).Comes(.1f), Snow().Appears(.1f)),
            Spot("purr", "sleeping-cat", 50, -235, 260, cat => cat.Wobbles(3, .1f).Wobbles(3, .6f), Wave(-20, -80).Comes(.1f), Wave(110, -30).Comes(.5f)),
            Spot("protect", PictureOf("protect"), 370, -200, 310, hen => hen, Pic("🌧️", 370, 80, 280).Comes(.1f)),
            Spot("wag", -330, -210, 270, 270, Pic("🐕", -330, -210, 270), Wagging(-330, -210, 270), Friend("jun", -150, Pose.Cheer, .62f, -300).Feels(Feeling.Laughs).Comes(.1f)),
        ],
        ("Why aren't there any birds in this nest?", "fly south"),
        ("He had a big supper in November. His next meal is in April.", "sleep all winter"),
        ("The cat's engine is on.", "purr"),
        ("There are three chicks under an umbrella of feathers.", "protect"),
        ("His tail hits the flowers, left and right.", "wag")).Replies(
        "Swallows fly south in autumn.",
        "Shh! Don't wake him.",
        "Yes! Cats purr when they feel safe.",
        "Mum is the best umbrella.",
        "He can see his friend.");

    public Node V7()
    {
        static Node InBed(Feeling feeling) => Group("bed", 130, 0, 0, 0, Friend("bear", 0, Pose.SleepInBed, 1.5f).Feels(feeling));
        return new C11_L02_V7().Tells(
            new Shot(Place.LivingRoom, Later(Big("pillow", 460, -230, 340)))
            {
                Lines = [("bear", "I'm a bear. I'm going to sleep all winter!",
                [
                    Friend("bear", 60, Pose.Cheer, 1.15f, wears: "nightcap").Feels(Feeling.Proud),
                    Friend("fox", -580, Pose.Stand, 1.15f),
                ])],
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("fox", "Good night, Bear. See you in April.",
            [
                InBed(Feeling.Asleep),
                Clock(8, 0, -200, 250, 260),
                Friend("fox", -560, Pose.Wave, 1.25f),
            ])]
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("bear", "Is it April now?",
            [
                InBed(Feeling.Surprised),
                Clock(8, 1, -200, 250, 260),
                Friend("fox", -560, Pose.Stand, 1.25f).Feels(Feeling.Surprised),
            ])]
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("fox", "No. It's still Monday.",
            [
                InBed(Feeling.Sad),
                Clock(8, 2, -200, 250, 260),
                Friend("fox", -560, Pose.Head, 1.25f),
            ])]
            },
            new Shot(Place.LivingRoom)
            {
                Lines = [("rabbit", "Who wants some honey pie?",
            [
                InBed(Feeling.Surprised),
                Friend("rabbit", -950, Pose.Hold, 1.25f, holds: "🥧").Walks(-470, .1f),
            ])]
            },
            new Shot(Place.Forest)
            {
                Mood = Mood.Snow,
                Lines =
                [
                    ("bear", "Me! Spring is here!",
                    [
                        Friend("rabbit", 620, Pose.Run, 1.15f, holds: "🥧").Walks(780, .2f).Feels(Feeling.Surprised),
                        Friend("bear", -330, Pose.Run, .95f, wears: "nightcap").Dressed("#8FB8F2").Walks(250, .2f).Feels(Feeling.Yummy),
                        Friend("fox", -720, Pose.Laugh, 1.1f),
                    ]),
                ],
            });
    }

    public Node V8()
    {
        (Sprite Picture, string Line, bool IsSo, string Yes, string No)[] facts =
        [
            (Wag,
                "A dog can wag its tail when it's angry.", true, "Right! So ask before you touch a dog.",
                "But it can. A tail doesn't only say hello!"),
            ("🦔",
                "Baby hedgehogs are born with long, hard spikes.", false, "Ouch! Poor Mum Hedgehog!",
                "Right. Their spikes are short and soft at first."),
            ("🐅", "Tigers purr like cats.", false, "Go nearer and listen. ROAR!", "Right. A tiger is too loud for Grandma's knees."),
            (FlySouth, "Some birds sleep while they fly.", true, "Right. Half of the brain stays awake.", "They do, and they don't even fall down!"),
            (Sleeps, "A sleeping bear drinks every day.", false, "Then who brings the water into his cave?", "Right. It drinks nothing for months."),
            (RollUp,
                "A hedgehog rolls up because it wants to play.", false, "Don't kick this ball! It's afraid of you.",
                "Right. It rolls up because an enemy is near."),
        ];
        var part = new C11_L02_V8 { _extraString = "Yes or no?", _extraClip = Spoken("Yes or no?") };
        var scene = YesOrNo(part, [], [.. facts.Select(f => (f.Picture, f.Line, f.IsSo, ""))]);
        // What is said is seen on the easel.
        Node[] films =
        [
            Film(Place.Garden, Wagging(-110, -90, 330), Pic("💢", -230, 130, 120).Comes(.6f), Friend("fox", 200, Pose.Shoulders, .62f, -220)),
            Film(Place.Forest, Pic("🦔", -130, -90, 330), AsOne(SideBySide(3, 110).Select(x => Pic("🦔", 190 + x, -180, 110).Wobbles(8, .8f)))),
            Film(Place.LivingRoom, Pic("armchair", 0, -60, 430), Friend("grandma", 0, Pose.Sit, .7f, -165).Feels(Feeling.Surprised), Pic("🐅", 0, -70, 330)),
            Film(Place.Night, Pic(Swallow, -170, -40, 330).Moves(60, 10, .1f, 4), Pic("💤", 170, 150, 150).Comes(.6f)),
            Film(Place.Mountains, Pic(Sleeps, -60, -20, 460), Pic("🥛", 220, -150, 170).Comes(.8f)),
            Film(Place.Forest, Friend("fox", -170, Pose.Kick, .68f, -220), Pic("hedgehog-ball", 130, -140, 190).Wobbles(12, .6f)),
        ];
        foreach (var (panel, film) in part.questionTransList.Zip(films)) panel.Add(film);
        foreach (var (statement, fact) in part._twoStateList.Zip(facts))
        {
            (statement.YesDescription, statement.YesClip) = (fact.Yes, Spoken(fact.Yes));
            (statement.NoDescription, statement.NoClip) = (fact.No, Spoken(fact.No));
        }
        return scene;

        static Node Film(Place place, params IEnumerable<IPiece?> with) => Group("film", 0, 0, 640, 480, [new Mask { Radius = 30 }, new Backdrop(place), .. with]);
    }

    public Node V9() => ClosingWords(Staging.Bus, Grows.House,
        [
            ("wag", PictureOf("wag")),
            ("purr", PictureOf("purr")),
            ("spikes", PictureOf("spikes")),
            ("roll up", PictureOf("roll up")),
            ("fly south", PictureOf("fly south")),
            ("sleep all winter", PictureOf("sleep all winter")),
            ("enemy", PictureOf("enemy")),
            ("protect", PictureOf("protect")),
        ],
        ("Grandma's knees are warm. What does the cat do?", "purr"),
        ("Ben hears Jun's bicycle. What does his tail do?", "wag"),
        ("They're long and sharp, and there are thousands.", "spikes"),
        ("The wolf comes. What does a clever hedgehog do?", "roll up"),
        ("What do swallows do in autumn?", "fly south"),
        ("What does the bear in the cave do?", "sleep all winter"),
        ("A friend helps you. What's the opposite of a friend?", "enemy"),
        ("A helmet does this for your head.", "protect"),
        ("Fox did it on the hill, and nobody could stop him.", "roll up"),
        ("They kept the wolf away from the hedgehog.", "spikes"))
        .Ends("bear", "My new animal hospital is open! Who's first?");
}
