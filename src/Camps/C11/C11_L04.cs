using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Fox sorts the rubbish by colour, and Panda doesn't fit into any bin.</summary>
public sealed partial class C11_L04 : Lesson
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
        new("score", Score),
    ];

    public override Phrase[] Phrases => ["Which bin does it go in?", ("You should put it in the paper bin.", "🗑️"), "How many mistakes are there?"];

    public override Phrase[] Tale => ["After the party the garden is full of rubbish.", "Fox sorts it by colour, and Owl has to check every bin."];

    const string Rubbish = "rubbish", Sort = "Owl sorts", Cardboard = "flat-cardboard", UseAgain = "jam jar with flowers", Mistake = "fish among letters", Score = "test with ten ticks", WormApple = "apple with a worm";
    const string Blue = "blue bin", Green = "green bin", Brown = "brown bin", Yellow = "yellow bin", Red = "red bin";

    [ModuleInitializer]
    internal static void Paint()
    {
        // First one sees the hole, and then a tail looks out where the toes were.
        Sprite.Paint(Holed, () => [.. Knitted()]);
        Sprite.Paint(Sock, () => [.. Knitted(), Stroke("M 0 0 Q -60 10 -80 -40 Q -100 -90 -60 -100", 20, "#F29BB5").At(-165, -190)]);

        Coats.Dye(Blue, "recycling-bin", new(.42f, .72f, 1.12f), 0);
        Coats.Dye(Green, "recycling-bin", new(.42f, .95f, .5f), 0);
        Coats.Dye(Brown, "recycling-bin", new(.78f, .54f, .36f), 0);
        Coats.Dye(Red, "recycling-bin", new(1.1f, .36f, .34f), 0);
        Coats.Dye(Yellow, "recycling-bin", new(1.12f, .9f, .3f), 0);
        Sprite.Paint(Sort, () =>
        [
            Friend("owl", 0, Pose.Shoulders, 1.1f, -190),
            Pic(Bottle, -190, 60, 150),
            Pic("✉️", 190, 60, 150),
            Pic(Green, -170, -170, 270),
            Pic(Blue, 170, -170, 270),
        ]);
        Sprite.Paint(UseAgain, () => [Pic("💐", 0, 130, 380), Pic("🫙", 0, -110, 380)]);
        Sprite.Paint(Mistake, () => [AsOne(Open("paper", 0, 440, In("✉️", -110, 50, 170), In("🐟", 10, 150, 340, 50), In("✉️", 120, 50, 170))).At(0, 120)]);
        Sprite.Paint(Score, () =>
        [
            Box(0, 0, 450, 590, 26, "#FFFFFF", "#E6EEF7"), Text("100", 150, 0, 195, 400, color: "#E8303A", weight: 800),
            .. InRows(10, 5, 82, 120, 0, -60).Select(at => Pic("✅", at.X, at.Y, 74)), Box(0, -215, 330, 18, 9, "#B9C6DA"),
        ]);
        Sprite.Paint(WormApple, () => [Pic("🪱", 130, 120, 300), Pic("🍎", -20, -40, 500)]);
    }

    static Node[] Knitted() =>
    [
        Cut("M -60 -130 L 250 -130 L 250 110 Q 250 190 170 220 L -60 275 Q -210 305 -250 225 Q -270 150 -150 105 L -60 60 Z", 30, "#6FCF7C", "#3FA95A"),
        Box(95, 130, 350, 100, 36, "#4C8DF0", "#2F6BD0"),
        Box(95, 20, 308, 44, 0, "#FFD25E"),
        Box(95, -60, 308, 44, 0, "#FFD25E"),
        Oval(-165, -190, 90, 80, "#27603A"),
    ];

    static Node Bin(Sprite colour, float x, float size = 420, Sprite? sign = null) => Group("bin",
        x, Ground + size * .46f, size, size,
        Pic(colour, 0, 0, size),
        sign is null ? null : Pic(sign, size * .02f, -size * .06f, size * .28f));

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
                Open("paper", 60, 760, In("📰", -210, 110, 330, 20), In("📰", 220, 120, 330, -16), Paper(0, 120, 360, -1, grey)),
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
                            130, new[] { -380, -290, -200, -120, 290, 370, 460 }[i], 60 + i % 2 * 40, 140, color: "#4A5570",
                            weight: 800).Bobs(0, 30, .4f + i * .15f)),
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
                        // Between two rollers with a handle each.
                        Box(60, -80, 1240, 170, 60, grey, "#CFC4AC"),
                        Oval(-60, -70, 110, 60, Color.Ink), Oval(180, -70, 110, 60, Color.Ink),
                        Oval(-230, -100, 130, 40, "#FFB3C4"), Oval(350, -100, 130, 40, "#FFB3C4"),
                        Box(60, -128, 160, 20, 10, Color.Ink),
                        .. new[] { 170, -330 }.SelectMany(y => new[]
                        {
                            Box(60, y, 960, 330, 60, "#D5DEEC", "#7F90AC"), Box(60, y + 90, 900, 40, 20, "#F4F8FE"),
                            Box(600, y, 150, 50, 20, "#5E6D88"), Box(670, y + 60, 46, 170, 20, "#5E6D88"), Box(720, y + 130, 130, 60, 30, Color.Red),
                        }),
                        Pic("💦", -640, -130, 280),
                        Pic("💦", -700, 130, 210),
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

    const string Sock = "sock with a tail", Holed = "sock with a hole";

    public Node V7()
    {
        (string Name, Sprite Picture, bool IsMistake)[] things =
        [
            ("newspaper", "📰", false),
            ("fish", "🐟", true),
            ("letter", "✉️", false),
            ("bottle", Bottle, true),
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
        part.m_SubmitBtn = Later(Group("answer", 440, 330, 1260, 170,
            Box(0, 0, 1260, 176, 60, "#FFF6DC", "#FFE7B4").Shaded(10),
            mistakes, score, send).Sized(.8f));
        const float size = 270;
        return On(Place.Classroom, Scene(part,
            [
                // They look into it from behind, and we from the front.
                Friend("fox", -480, Pose.Stand, .85f, 0).Floating().Feels(Feeling.Proud), Friend("owl", -190, Pose.Think, .8f, 0).Floating(),
                Oval(-640, -470, 210, 210, "#4A5062", "#2B3040"), Oval(640, -470, 210, 210, "#4A5062", "#2B3040"),
                Cut("M -940 0 L 940 0 L 880 640 Q 870 680 820 680 L -820 680 Q -870 680 -880 640 Z", 40, "#5AA7F2", "#2F74C4").At(0, 210),
                Box(0, -85, 1740, 540, 60, "#DDEFFF", "#BFDDF8"),
                Box(0, 215, 1910, 60, 30, "#7CBCF7", "#4A92DE"),
                .. things.Zip(InRows(10, 5, 335, 258, 0, -85), (t, at) =>
                {
                    // What has gone isn't touched any more.
                    var lies = Group("lies", 0, 0, size, size - 20, new Shape { Color = Color.Clear }, Pic(t.Picture, 0, 0, size - 30));
                    return Group(t.Name, at.X, at.Y, size, size - 20,
                        lies,
                        // Whatever doesn't belong there flies out.
                        Later("right", AsOne(new Instead { of = lies }, Pic(t.Picture, 0, 0, size - 30).Floating().Moves(-at.X * .3f, 900, 0, .9f).Turns(300, 0, .9f))),
                        WrongSign(size)).Calls(part.btn_Click);
                }),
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

    public Node V8() => NameThem([Place.LivingRoom, Place.Street, Place.Bedroom, Place.Garden, Place.Shop, Place.Kitchen, Place.Classroom],
    [
        Taught("rubbish", "Whose rubbish is under the sofa?"),
        Taught("recycle", "We can recycle glass again and again."),
        Taught("sort", "Bear sorts his socks by smell."),
        Taught("cardboard", "No cat can walk past cardboard."),
        Taught("use again", "Use the bag again tomorrow!"),
        Taught("mistake", "Every mistake teaches you something."),
        Taught("score", "A hundred! What a score!"),
    ],
        AsOne(Up("bear", Pose.Mouth, 160, .5f).Feels(Feeling.Shy), Pic("scenery/sofa", -60, 60, 380).Floating(), Pic("🥫", -150, -75, 90), Pic("banana-skin", -60, -80, 100), Pic("🥤", 30, -70, 90)),
        AsOne(Pic("♻️", 0, 10, 330).Turns(-360, .2f, 1.6f), Pic(Bottle, 0, 10, 130).Floating(), Pic("🫙", 0, 10, 140).Floating().Comes(1.1f)),
        AsOne(Up("bear", Pose.Nose, -60, .52f), Pic("🧦", 110, -40, 170), Pic("💨", 110, 90, 100).Floating()),
        AsOne(Pic(Cardboard, -20, 10, 290), Pic("🐈", 330, -10, 200).Moves(-20, 110, .2f, .8f)),
        AsOne(Up("rabbit", Pose.Hold, 0, .56f, "🛍️")),
        AsOne(Up("fox", Pose.Head, -130, .5f).Feels(Feeling.Shy), AsOne(Open("paper", 90, 250, Friend("bear", 0, Pose.Eat, .45f, -85, "🐟").Floating())).At(0, 290)),
        AsOne(Up("bear", Pose.Cheer, -90, .48f), Pic(Score, 90, 0, 220).Wobbles(12, .2f).Wobbles(12, .8f), Pic("✨", 130, 100, 90).Comes(.4f)));
}
