using System.Runtime.CompilerServices;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody wins something at the garden Olympics, and Snail wins the longest race in history.</summary>
public sealed partial class C12_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The Olympic Games", "🏅");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Park,
        Place.Street,
        Place.Theatre,
        Place.SchoolYard,
        Place.Playground,
        Place.Beach,
        Place.Garden,
        Place.Park,
    ];

    public override string[] Hosts => ["owl", "owl", "mei", "bear", "owl", "mei", "pip", "jun", "mouse"];

    public override Word[] Words =>
    [
        new("Olympics", Olympics),
        new("medal", "🥇"),
        new("archery", Archery),
        new("arrow", Arrow),
        new("soccer", Soccer),
        new("skate", "⛸️"),
        new("athlete", Athlete),
        new("take part", TakePart),
    ];

    public override Phrase[] Phrases => ["Who do you think will win?", "She has won three medals.", ("They take place every four years.", "Olympics")];

    public override Phrase[] Tale => ["The garden games have only one rule: everybody must win something.", "Snail gets gold for the longest race."];

    const string Target = "rings of a target";

    const string Olympics = "stadium with a flame",
    Archery = "panda with a bow",
    Arrow = "soft-arrow",
    Athlete = "mei with a number",
    TakePart = "snail lifts a hand",
    Winner = "mouse on the podium",
        Soccer = "jun kicks a ball";

    static readonly Sprite skate = Doing("rabbit", Pose.Skate);

    [ModuleInitializer]
    internal static void Paint()
    {
        // Nobody has hit it yet.
        Sprite.Paint(Target, () => [.. new[] { (580, "#E5484D"), (470, "#FFFFFF"), (360, "#E5484D"), (250, "#FFFFFF"), (140, "#FFD65C") }.Select(ring => Oval(0, 0, ring.Item1, ring.Item1, ring.Item2))]);
        // Full stands all round a red track, flags of all countries, and the flame.
        Sprite.Paint(Olympics, () =>
        [
            .. SideBySide(6, 104).SelectMany((x, i) => new[] { Box(x, 130 - MathF.Abs(x) * .3f, 9, 130, 4, "#8A95AD"), Box(x + 32, 172 - MathF.Abs(x) * .3f, 60, 40, 6, Strong[i % Strong.Length], Strong[i % Strong.Length].Darker(.12f)) }),
            Oval(0, -130, 595, 330, "#C9D3E4", "#8E9DB8"), Oval(0, -50, 595, 330, "#F4F7FC", "#CBD6E8"),
            .. Enumerable.Range(0, 3).SelectMany(ring => Enumerable.Range(0, 30).Select(i => (Turn: (i + ring * .5f) * MathF.Tau / 30, Color: Strong[(i * 5 + ring * 2) % Strong.Length]))
                .Select(seat => Oval(MathF.Cos(seat.Turn) * (268 - ring * 30), -50 + MathF.Sin(seat.Turn) * (140 - ring * 20), 27, 27, seat.Color.Lighter(.2f), seat.Color))),
            Oval(0, -50, 380, 180, "#F08A6C", "#C9553F"), Oval(0, -50, 300, 126, "#A5DC7E", "#62AE48"),
            Cut("M -70 0 H 70 Q 50 60 0 60 Q -50 60 -70 0 Z", 8, "#F2C14E", "#B97F2B").At(0, 20), Pic("🔥", 0, 110, 210),
        ]);
        Sprite.Paint(Archery, () =>
        [
            Friend("panda", -130, Pose.Hold, .95f, -290, holds: "🏹"),
            Pic(Target, 185, 30, 240),
            Flat("leg", 185, -190, 24, 230, "#A9704A", 8),
        ]);
        Sprite.Paint(Athlete, () =>
        [
            Friend("mei", 0, Pose.Run, 1.05f, -280),
            Panel("number", -6, -80, 120, 90, Color.White, Text("7", 80, 0, 0, 120, weight: 800)),
        ]);
        Sprite.Paint(TakePart, () =>
        [
            Friend("rabbit", -190, Pose.Stand, .7f, -280),
            Pic("🐌", 40, -170, 270),
            Pic("✋", 60, 60, 170),
            Friend("fox", 220, Pose.Stand, .7f, -280),
        ]);
        Sprite.Paint(Winner, () => [Pic("podium", 0, -160, 560), Friend("mouse", 0, Pose.Cheer, .95f, -90), Pic("🥇", 0, 20, 110)]);
        Sprite.Paint(Soccer, () => [Friend("jun", -90, Pose.Kick, 1.05f, -280), Pic("⚽", 200, -150, 170)]);
    }

    /// <summary>Panda draws his bow, to the right.</summary>
    static Node Archer(float x, float size, float y = Ground) => AsOne(
        Friend("panda", x, Pose.Point, size, y).FacingRight(), Pic("🏹", x + 235 * size, y + 255 * size, 380 * size).Turned(-45).Floating());

    static Node Lawn(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);

    public Node V1() => Story(
        ([("owl happy", "Welcome to the garden Olympics! They take place every four years.")],
            Lawn(
                Friend("owl", -330, Pose.Point, 1.3f),
                Flat("foot", 260, -250, 70, 260, "#D9A23B", 10), Cut("M -190 0 H 190 Q 150 130 0 130 Q -150 130 -190 0 Z", 16, "#F2C14E", "#B97F2B").At(260, -30),
                Pic("🔥", 260, 130, 380).Floating().Comes(.5f),
                Friend("fox", 700, Pose.Clap, 1))),
        ([("pip", "There's only one rule: everybody must win something.")],
            Lawn(Friend("pip", 0, Pose.Hold, 1.5f, holds: "🚩"), Friend("bear", -560, Pose.Cheer, 1), Friend("rabbit", 560, Pose.Cheer, 1.05f))),
        ([("rabbit happy", "I skate! Look at me!")],
            Page(Place.Playground,
                Oval(0, -360, 1100, 110, "#D9F1FF"),
                Pic("🧼", -420, -310, 170),
                Friend("rabbit", -260, Pose.Skate, 1.3f).Moves(320, Ground, .2f, 2),
                Pic("🫧", 420, 120, 220),
                Pic("🫧", -620, 160, 170))),
        ([("panda", "Archery! Where did my arrow go?")],
            Page(Place.Hills,
                Archer(-480, 1.25f),
                Friend("bear", 420, Pose.Hold, 1.2f, holds: "🍯").Feels(Feeling.Surprised),
                // In his honey.
                Pic(Arrow, 300, 90, 260).Turned(-100).Floating())),
        ([("bear", "Have I won?")],
            Page(Place.Hills,
                Friend("bear", 0, Pose.Stand, 1.35f),
                Pic("🥇", 0, -70, 170).Floating().Comes(.8f), Pic(Arrow, 360, -230, 300).Turned(80),
                Friend("mouse", -520, Pose.Clap, 1.3f),
                Friend("owl", 540, Pose.Point, 1.05f))),
        ([("jun shouts", "Soccer!")],
            Page(Place.Meadow,
                Friend("jun", -560, Pose.Kick, 1.3f),
                Pic("⚽", -300, -260, 150).Moves(280, -160, .3f, .8f).Moves(720, -120, 1.2f, .7f),
                Oval(260, -350, 620, 130, "#6CC0F0"),
                Pic("🐸", 260, -250, 230),
                Pic("🥅", 800, -150, 380))),
        ([("mouse happy", "Hooray! Hooray! I'm the crowd!")],
            Page(Place.Park, [
                .. SideBySide(3, 560).Select(x => Pic("bench", x, -190, 500)),
                Friend("mouse", 0, Pose.Cheer, 1.6f, -130), Pic("🚩", -230, 190, 260).Floating().Wobbles(10, .2f), Pic("🚩", 230, 190, 260).Floating().Wobbles(10, .4f),
            ])),
        ([("owl proud", "Everybody has won a medal. The frog has won three medals!")],
            Lawn(
                Friend("owl", -420, Pose.Point, 1.3f).FacingRight(),
                Pic("podium", 280, -240, 520),
                Pic("🐸", 280, 20, 320),
                Pic("🥇", 190, -60, 110),
                Pic("🥇", 280, -90, 110),
                Pic("🥇", 370, -60, 110))),
        ([("pip worried", "Wait! Where's Snail? Didn't she take part?")],
            Lawn(Friend("pip", -100, Pose.Head, 1.45f), Friend("rabbit", 420, Pose.Shoulders, 1.1f), Friend("fox", 720, Pose.Shoulders, 1))),
        ([("jun surprised", "She's still running the first race!")],
            Page(
                new Backdrop(Place.Garden, Mood.Evening),
                Friend("jun", -460, Pose.UseATelescope, 1.3f).FacingRight(),
                Flat("track", 260, -370, 1200, 60, "#E58B5A", 20),
                Pic("🐌", 420, -210, 330).Moves(380, -210, .2f, 3),
                Pic("🏮", 60, -220, 190),
                Pic("🏮", 780, -220, 190))),
        ([("🐌 happy", "Have I missed much?")],
            Page(
                new Backdrop(Place.Garden, Mood.Evening),
                Pic("☀️", 560, 120, 320),
                Flat("post", -420, -60, 26, 560, Color.White, 8),
                Flat("post", 420, -60, 26, 560, Color.White, 8),
                Flat("ribbon", 0, 10, 840, 40, Color.Red, 10),
                Pic("🐌", 0, -210, 330).Moves(60, -210, .2f, 2))),
        ([("owl", "Gold, for the longest race in history!"), ("🐌 happy", "Thank you. When are the next games? I should leave now.")],
            Lawn(Friend("owl", -360, Pose.Clap, 1.3f), Pic("🐌", 220, -170, 430), Pic("🥇", 130, -130, 150).Comes(.5f), Pic("🎒", 620, -250, 220))));

    public Node V3() => TellAndAsk(
    [
        new("Olympics",
            Olympics, "The Olympics take place every four years, in summer and in winter.",
            "Where do people from all over the world meet?"),
        Taught("medal", "Mei's cousin has won three medals. She rings when she walks.", "What hangs round the winner's neck?"),
        Taught("archery", "In archery you hold your breath, and the world gets quiet.", "Which sport has a round, colourful target?"),
        Taught("soccer", "Soccer is the same game, only the name has moved to America.", "Where are hands no help at all?"),
        new("skate", skate, "You skate forwards, and your scarf comes later.", "What needs ice and courage?"),
        Taught("athlete", "This athlete trains every day, even on her birthday.", "Who runs with a number?"),
    ],
    [
        Page(Place.Hills,
            Pic(Olympics, 60, -110, 460),
            Pic("☀️", -170, 60, 130),
            Pic("❄️", 300, 60, 130)),
        Page(Place.Street,
            Friend("👧🏼", 60, Pose.Walk, .95f),
            Pic("🥇", -10, -130, 130).Wobbles(12, .2f),
            Pic("🥇", 65, -160, 130).Wobbles(12, .4f),
            Pic("🥇", 140, -130, 130).Wobbles(12, .6f),
            Pic("🔔", 280, 40, 120).Wobbles(14, .3f)),
        Lawn(
            Archer(-250, .85f),
            Pic(Target, 180, 0, 270),
            Pic(Arrow, -60, 0, 130).Turned(-45).Moves(120, 0, .6f, .3f)),
        Page(Place.Park,
            Friend("jun", -230, Pose.Kick, .85f),
            Pic("🥅", 140, -200, 300),
            Pic("⚽", -100, -280, 120).Moves(140, -210, .4f, .5f)),
        Page(Place.Snow,
            Friend("rabbit", -260, Pose.Skate, .9f).Moves(130, Ground0, .1f, 1.2f),
            Pic("🧣", -420, -90, 150).Moves(-110, -90, .4f, 1.3f)),
        Page(Place.Playground,
            Friend("👧🏼", -40, Pose.Run, .95f),
            Panel("number", -40, -165, 120, 96, Color.White, Text("7", 80, 0, 0, 110, weight: 800)),
            Pic("🎂", 270, -220, 230))
    ],
    [
        // After the race.
        View(Place.Snow, 1.3f, Mood.Evening, Pic(Olympics, 0, -40, 740), Friend("🐧", -640, Pose.Cheer, 1, -400).Moves(-440, -400, .2f, .6f), Pic("🎉", 330, 330, 330).Floating().Comes(.6f)),
        View(Place.Bedroom, 1.3f, Mood.Night, Friend("👧🏼", 0, Pose.SleepInBed, 1.05f, -400), Pic("🥇", 270, 60, 330).Floating().Wobbles(14, .3f).Wobbles(14, 1)).Bare(),
        View(Place.Garden, 1.3f, Mood.Day, Pic(Target, 0, 0, 680).Floating(), Pic(Arrow, -800, 300, 330).Floating().Turned(-45).Moves(-90, 30, .3f, .3f), Pic("🍎", 0, 400, 190).Floating().Bobs(0, 60, .6f)),
        View(Place.Street, 1.3f, Mood.Rain, Friend("jun", -130, Pose.Kick, 1.15f, -400), Pic("⚽", 180, -300, 260).Moves(800, 300, .3f, .7f), Pic("💦", 130, -280, 300).Floating().Comes(.4f)),
        View(Place.River, 1.3f, Mood.Snow, Oval(0, -400, 1300, 240, "#D8F5FF", "#8FD3F5"), Friend("rabbit", -60, Pose.Skate, 1.1f, -390), Friend("🐧", 700, Pose.Lie, 1, -310).Moves(330, -400, .3f, 1)),
        View(Place.Beach, 1.3f, Mood.Evening, Friend("👧🏼", 0, Pose.Run, 1.2f, -400), Panel("number", 0, -130, 150, 120, Color.White, Text("7", 100, 0, 0, 140, weight: 800)), Pic("🐌", 640, -320, 210).Moves(330, -320, .2f, 1.8f)),
    ]);

    static readonly (string Name, Sprite Picture)[] heap =
    [
        ("bow", "🏹"),
        ("ball", "⚽"),
        ("medal", PictureOf("medal")),
        ("ice", "🧊"),
        ("skates", "⛸️"),
        ("arrow", PictureOf("arrow")),
        ("winner", Winner),
        ("goal", "🥅"),
    ];

    public Node V5()
    {
        (string Written, string Answer, string Told)[] asked =
        [
            ("for Panda's sport", "bow,arrow", "Without an arrow a bow is only a bad guitar."),
            ("for Jun's team", "ball,goal", "One is round, and one is always in the wrong place."),
            ("for a cold day", "skates,ice", "First the ice, then the skates, please!"),
            ("for number one", "medal,winner", "The medal looks good on Mouse. It's as big as she is."),
        ];
        const float left = 130, right = 610, above = 175, below = -195;
        (float X, float Y)[] lying = [(left, above), (right, above), (left, below), (right, below)];
        var part = new C12_L17_V5
        {
            rightClip = "fx:right",
            problems = [.. asked.Select(a => Ask(a.Told, a.Answer))],
            cards = [.. heap.Select(h => new Card { _identifier = h.Name, _sprite = h.Picture })],
            cardTransList = [.. heap.Select((h, i) => Findable(h.Name, h.Picture, lying[i % 4].X, lying[i % 4].Y, 340))],
        };
        // Who waits for two things takes them from the shelf.
        Node Wants(int i, Backdrop place, Node waits, params Node[] has) => Later(AsOne(
            Landscape(place, 1.3f, 0, 60),
            Until(waits, [.. part.cardTransList.Where(card => asked[i].Answer.Names(card.Name)).Select(card => AsOne(new Instead { of = card })), .. has]),
            Box(-140, -90, 40, 700, 12, "#B97B45", "#8D5A2E"), Box(880, -90, 40, 700, 12, "#B97B45", "#8D5A2E"), Plank(370, -12, 1060, 36), Plank(370, -385, 1060, 36),
            Panel("written", 250, 450, 900, 130, "#FFF6E0", Text(asked[i].Written, 84, 0, 0, 860, weight: 800))));
        static Node Yard(params IEnumerable<IPiece?> with) => Page(Place.SchoolYard, with);
        return On(Place.SchoolYard, Scene(part,
        [
            Named("Questions", new Node { With =
            {
                Wants(0, new(Place.Garden), Friend("panda", -560, Pose.Beg, 1.3f, -400),
                    Friend("panda", -560, Pose.PlayTheGuitar, 1.3f, -400, "🏹").Feels(Feeling.Laughs), Pic(Arrow, -800, 260, 260).Floating().Turned(-70), Pic("🎵", -330, 330, 170).Floating().Comes(.5f)),
                Wants(1, new(Place.Park), Friend("jun", -560, Pose.Beg, 1.25f, -400),
                    Friend("jun", -560, Pose.Kick, 1.25f, -400).Feels(Feeling.Surprised), Pic("🥅", -560, 230, 460).Floating().Turned(8).Wobbles(4, .3f), Pic("⚽", -280, -290, 200).Bobs(0, 160, .3f)),
                Wants(2, new(Place.Snow), Friend("rabbit", -560, Pose.Shoulders, 1.25f, -400).Trembles(.3f),
                    Oval(-560, -400, 820, 130, "#C9EBFF", "#8CCBF0"), Friend("rabbit", -640, Pose.Skate, 1.25f, -400).Moves(-480, -400, .2f, 1.5f)),
                Wants(3, new(Place.Theatre), AsOne(Pic("podium", -560, -220, 640), Pic("❓", -560, 150, 300).Floating()),
                    Pic("podium", -560, -220, 640), Friend("mouse", -560, Pose.Cheer, 1.1f, -110), Pic("🥇", -560, 60, 330).Floating(), AsOne(new Confetti())),
            } }.Fill()),
            FewAtOnce.Of(part.cardTransList),
            .. part.cardTransList,
        ])).After(
            ([
                ("owl surprised", "The sports box has fallen over."),
                ("owl worried", "Bows, balls and skates: all in one heap!"),
                ("owl", "And Fox is somewhere under it."),
            ],
                Yard(
                    Friend("owl", -480, Pose.Head, 1.25f),
                    // A mountain, and only his tail looks out of it.
                    Stroke("M 0 0 Q 130 -40 150 -190", 90, "#F58A3C", "#DB6A22").At(640, -290), Oval(790, -90, 100, 120, Color.White),
                    Pic("open-box", 330, 130, 520).Turned(-150).Floating(), Pic("🏹", 130, 90, 380).Floating(), Pic("⚽", 90, -200, 380), Pic("⛸️", 530, -200, 400))),
            ([("fox shy", "I only wanted to tidy up."), ("fox laughs", "Then it tidied me.")],
                Yard(Friend("fox", 0, Pose.SitOnTheGround, 1.4f, wears: "⛸️"), Pic("⚽", -460, -270, 200), Pic("🏹", 460, -220, 280))));
    }

    public Node V6()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("Mei", Doing("mei", Pose.Cheer)),
            ("Bear", Doing("bear", Pose.Cheer)),
            ("Frog", "🐸"),
            ("gold", "🥇"),
            ("three medals", "🎖️"),
            ("a sandwich", "🥪"),
        ];
        (string Line, string Answer, string Told, Node Seen)[] asked =
        [
            ("Who do you think will win the hundred metres, and what will she get?", "Mei,gold", "Mei has won gold!",
                Page(Place.Playground, Friend("mei", 0, Pose.Cheer, 1.35f), Pic("🥇", 0, -130, 150), Pic("🎉", 560, 160, 300))),
            ("The smallest one has the most. Who has what?", "Frog,three medals", "She has won three medals, and now she can't jump.",
                Page(Place.Playground, Friend("bear", -360, Pose.Clap, 1.35f), Pic("🐸", 300, -170, 330), Pic("🥇", 130, -270, 230), Pic("🥇", 300, -290, 230), Pic("🥇", 470, -270, 230))),
            ("Someone was strong and hungry. What did he lift last?", "Bear,a sandwich", "Bear has lifted a sandwich.",
                Page(Place.Playground, Friend("bear", 0, Pose.Cheer, 1), Pic("🥪", 0, 330, 280))),
        ];
        var part = new C12_L17_V6
        {
            rightClip = "fx:right",
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Told))],
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
        };
        var answers = StageFor(cards, Staging.Drums, atOnce: 4);
        part.cardTransList = answers.Cards;
        static Node Ground(params IEnumerable<IPiece?> with) => Page(Place.Playground, with);
        return On(Place.Playground, Scene(part,
        [
            answers.Scenery,
            Host(),
            .. answers.Cards,
            Named("answers", new Node { With = { asked.Select(a => Later(a.Seen)) } }.Fill()),
        ])).After(new C12_L17_V6_Intro(),
            ([("mei tired", "I ran faster than the wind. It was in front of me only once.")],
                Ground(Friend("mei", -560, Pose.Run, 1.3f).Moves(200, Ground0, .2f, 2.2f), Pic("💨", 640, -60, 330).Moves(420, -60, .4f, 2))),
            ([("bear chews", "I lifted a hundred kilos, and then my lunch.")],
                Ground(Friend("bear", -260, Pose.Eat, 1.35f, holds: "🥪"), Pic("🏋️", 420, -90, 480))),
            ([("🐸 proud", "Croak.")],
                Ground(Friend("mei", -380, Pose.Clap, 1.35f), Pic("🐸", 260, -170, 330), Pic("🥇", 110, -270, 210), Pic("🥇", 260, -290, 210), Pic("🥇", 410, -270, 210))));
    }

    const float Ground0 = Kestova.Lessons.Kit.Ground;

    public Node V8()
    {
        const float size = 115, left = 365, top = 460;
        string[] grid =
        [
            "....m",
            "skate",
            "..r.d",
            "..r.a",
            "..o.l",
            "bow..",
        ];
        (string Word, string Clue, int Column, int Row, bool Down, Node Seen)[] words =
        [
            ("skate", "Rabbit does it on the ice and on soap.", 0, 1, false, Page(Place.Snow, Until(
                AsOne(Friend("rabbit", -160, Pose.Stand, 1.7f, -470), Pic("🧼", 430, -330, 380)),
                Friend("rabbit", -430, Pose.Skate, 1.6f, -470).Moves(220, -470, .1f, 2), Pic("🫧", -430, 190, 330).Floating().Comes(.4f), Pic("🫧", 380, 260, 200).Floating().Comes(.8f)))),
            ("medal", "You may bite it, but it isn't chocolate.", 4, 0, true, Page(Place.Playground, Until(
                AsOne(Friend("bear", 0, Pose.Hold, 1.5f, -470, "🥇").Feels(Feeling.Hungry)),
                Friend("bear", 0, Pose.Eat, 1.5f, -470, "🥇"), Pic("💥", 130, 130, 260).Floating().Comes(.5f)))),
            ("arrow", "It has a point and loves circles.", 2, 1, true, Page(Place.Garden, Until(
                Pic(Target, 60, 20, 980).Floating(),
                Pic(Target, 60, 20, 980).Floating(), Pic(Arrow, -560, 60, 460).Floating().Turned(-45).Moves(-110, 20, .1f, .3f).Wobbles(5, .5f)))),
            ("bow", "It sends something thin on a journey.", 0, 5, false, Page(Place.Forest, Until(
                AsOne(Friend("panda", -330, Pose.Shrug, 1.6f, -470), Pic(Arrow, 380, -100, 620).Turned(20)),
                Friend("panda", -330, Pose.Hold, 1.6f, -470, "🏹"), Pic(Arrow, -60, 0, 420).Floating().Turned(-45).Moves(1200, 60, .6f, .9f), Snail(560, -230, 420)))),
        ];
        (int Column, int Row, char Letter)[] cells =
            [.. grid.Index().SelectMany(row => row.Item.Index().Where(c => c.Item != '.').Select(c => (c.Index, row.Index, c.Item)))];
        Node[] slots = [.. cells.Select(c => Group($"{c.Column} {c.Row}", left + c.Column * (size + 5), top - c.Row * (size + 5), size, size,
            new Shape { Color = Color.White, Radius = 18, Border = 5, BorderColor = "#8FA5C9" },
            Later("light", Flat("", 0, 0, size, size, "#FFE27A", 18)),
            Later("right", Text($"{c.Letter}", 96, 0, 2, size, color: Color.Ink, weight: 800))))];
        char[] letters = [.. cells.Select(c => c.Letter).Distinct().Order()];
        var part = new C12_L17_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            slotItemList = slots,
            slotItems = [.. slots.Select(s => new Card { _identifier = s.Name })],
            dragItemList = [.. letters.Select(l => DragCard($"{l}", 122, 122))],
            dragItems = [.. letters.Select(l => new Card { _identifier = $"{l}" })],
            problems = [.. cells.Zip(slots, (c, s) => Ask("", $"{c.Letter},{s.Name}"))],
        };
        Node[] buttons = [.. words.Select((word, i) =>
        {
            var choose = new V8_Button
            {
                number = i,
                clue = word.Clue,
                sound = Spoken(word.Clue),
                cells = [.. Enumerable.Range(0, word.Word.Length)
                    .Select(n => word.Down ? $"{word.Column} {word.Row + n}" : $"{word.Column + n} {word.Row}")
                    .Select(name => slots.First(s => s.Name == name))],
            };
            return Panel(word.Word, 210, 330 - i * 145, 110, 120, "#FFF6E0", choose, Text($"{i + 1}", 76, 0, 0, 100, weight: 800), RightMark(110, 120)).Calls(part.buttonCallBack);
        })];
        return On(Place.Garden, Scene(part,
        [
            Flat("sheet", 0, 0, 1960, 1120, "#C4E6AE", 0),
            Named("pictures", Group("", -400, 110, 0, 0, words.Select((w, i) =>
            {
                var picture = AsOne(Panel("picture", 60, 8, 1530, 870, Color.White, Photo(w.Seen, 0, 0, 1500)), new WordOfCrossword { button = buttons[i], next = buttons.ElementAtOrDefault(i + 1) });
                return i == 0 ? picture : Later(picture);
            }))),
            // The crossword lies on the picture.
            Box(535, 158, 800, 760, 40, "#F1FAEAF2", "#DDF0D0F2").Edged(8, Color.White),
            .. buttons,
            .. slots,
            .. part.dragItemList.Zip(SideBySide(letters.Length, 140), (card, x) => Home(card, x, -300)),
        ]));
    }
}
