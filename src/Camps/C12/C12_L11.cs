using System.Runtime.CompilerServices;
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Six friends want four channels, and then the power goes off.</summary>
public sealed class C12_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's on TV tonight?", "📺");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.Garden,
        Place.Park,
        Place.Garden,
        Place.Circus,
        Place.Mountains,
        Place.Theatre,
        Place.Garden,
    ];

    public override string[] Hosts => ["owl", "owl", "jun", "mei", "zarir", "mei", "owl", "zarir", "rabbit"];

    public override Word[] Words =>
    [
        new("channel", Channel),
        new("programme", Programme),
        new("tonight", Tonight),
        new("gymnastics", "🤸"),
        new("tennis", Ball),
        new("likely", Likely),
        new("winner", Winner),
        new("loser", Loser),
        new("opinion", Opinion),
    ];

    public override Phrase[] Phrases =>
    [
        "It is going to show gymnastics, tennis, badminton, and basketball tonight.",
        "Who is the likely winner?",
        "In my opinion, it's Rabbit.",
    ];

    public override Phrase[] Tale => ["Six friends, one television, four sports.", "While they argue, the power goes off, and they go out and play."];

    const string
        Channel = "red 1",
        Programme = "Panda cooks from 7 to 8",
        Tonight = "moon over a house",
        Likely = "dice of gold",
        Winner = "Rabbit and the cup",
        Loser = "Fox shakes her hand",
        Opinion = "two different bubbles",
        Ball = "yellow ball";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Channel, () => [Text("1", 540, 0, 10, 500, 600, color: Color.Red, weight: 800)]);
        Sprite.Paint(Programme, () => [Friend("panda", -60, Pose.Cook, .95f, -290), Text("7–8", 150, 150, 230, 300, color: Color.Blue, weight: 800)]);
        Sprite.Paint(Ball, () =>
        [
            Oval(0, 0, 570, 570, "#E4F552", "#A9CB22"),
            Stroke("M -215 -175 Q -40 0 -215 175", 30, Color.White),
            Stroke("M 215 -175 Q 40 0 215 175", 30, Color.White),
        ]);
        Sprite.Paint(Tonight, () => [Flat("sky", 0, 0, 590, 590, "#25305A", 60), Pic("🌙", 120, 130, 270), Pic("🏠", -60, -130, 330)]);
        Sprite.Paint(Likely, () =>
        [
            Flat("dice", 0, 0, 470, 470, "#FFC93C", 90).Turned(-10),
            Pic("⭐", -100, 100, 130),
            Pic("⭐", 100, 120, 130),
            Pic("⭐", 0, 0, 130),
            Pic("⭐", -110, -110, 130),
            Pic("⭐", 110, -90, 130),
        ]);
        Sprite.Paint(Winner, () => [Friend("rabbit", 0, Pose.Hold, 1.05f, -290, holds: "🏆")]);
        Sprite.Paint(Loser, () => [Together("fox", Pose.ShakeHands, "rabbit", 0, .85f, -280), Pic("🏆", 220, 190, 150)]);
        Sprite.Paint(Opinion, () =>
        [
            Friend("panda", -160, Pose.Point, .6f, -290),
            Friend("fox", 160, Pose.Point, .6f, -290),
            Oval(-150, 190, 270, 200, Color.White, "#DCE6F2"),
            Oval(150, 190, 270, 200, Color.White, "#DCE6F2"),
            Pic("🐱", -150, 190, 140),
            Pic("🐶", 150, 190, 140),
        ]);
    }

    static Node Television(float x, float y, float size, Color screen, params IEnumerable<Node> seen) => Group("television", x, y, 0, 0,
        Box(0, -275, 330, 40, 16, "#3D4457"),
        Box(0, -10, 590, 480, 60, "#7583D8", "#4A57A8"),
        Group("screen", 0, -10, 520, 410, [new Mask { Radius = 36 }, Box(0, 0, 520, 410, 0, screen), .. seen])).Sized(size);

    static Node Home(Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, hour), zoom, 0, 60 * zoom - 60, with);

    static Node Night(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Garden, Mood.Night), zoom, 0, 90 * zoom - 90, with);

    static Node Sofa() => Pic("scenery/sofa", 0, -90, 1750);

    /// <summary>All that one sees of somebody in the dark.</summary>
    static Node Eyes(float x, float y, float size) => AsOne(new[] { -1, 1 }.SelectMany(side => new[]
    {
        Oval(x + side * size * .55f, y, size, size * 1.2f, Color.White),
        Oval(x + side * size * .5f, y - size * .05f, size * .5f, size * .6f, "#10142E"),
    }));

    public Node V1()
    {
        static Node Dark() => Flat("dark", 0, 0, 1920, 1080, "#10142E", 0);
        return By(new C12_L11_V1(), () => Story(
            ([("owl happy", "There's sport on TV tonight, on four channels!")],
                Home(Mood.Evening, 1.25f,
                    Friend("bear", -270, Pose.Wave, 1.15f, -210),
                    Friend("panda", 290, Pose.Cheer, 1.1f, -210),
                    Sofa(),
                    Friend("rabbit", -330, Pose.Sit, 1.05f, -400),
                    Friend("fox", 350, Pose.Sit, 1.05f, -400),
                    Friend("owl", 0, Pose.Hold, 1.2f, -400, holds: "📰"),
                    Friend("mouse", 690, Pose.Jump, .75f, -370))),
            ([("rabbit happy", "Gymnastics on channel one! Please!")],
                Home(Mood.Evening, 1.6f,
                    Television(430, 20, 1.25f, "#CFE8FF", Pic("🤸", 0, 0, 360)),
                    Friend("rabbit", -420, Pose.Cheer, 1.5f, 450).Turned(-180))),
            ([("fox", "No, tennis on two! In my opinion, it's the best sport.")],
                Home(Mood.Evening, 1.4f,
                    Friend("rabbit", 560, Pose.Shoulders, 1.1f, -380),
                    Pic(Ball, 560, 390, 190).Bobs(0, 90, .4f, .4f),
                    Friend("fox", -260, Pose.Hold, 1.9f, -800, holds: "remote-control"))),
            ([("panda effort", "Badminton, on three!")],
                Home(Mood.Evening, 1.2f,
                    Friend("panda", -310, Pose.Pull, 1.35f, -420).AtIt().FacingRight(),
                    Friend("fox", 310, Pose.Pull, 1.35f, -420).AtIt(),
                    Pic("remote-control", 0, -40, 340).Turned(45).Wobbles(14, .2f))),
            ([
                ("bear", "Basketball!"),
                ("mouse", "I can't breathe!"),
                ("zarir", "In my opinion, we need six televisions."),
                ("fox", "Who sat on the button?"),
            ],
                Home(Mood.Evening, 1.3f,
                    Friend("zarir", 620, Pose.PointUp, 1.25f, -330),
                    Sofa(),
                    Friend("fox", -690, Pose.Shout, 1.2f, -430),
                    Friend("mouse", -330, Pose.Sleep, 1.05f, -215).Feels(Feeling.Scared),
                    Friend("bear", 150, Pose.Sit, 1.3f, -420))),
            ([("mouse scared", "Who has turned off the world?"), ("owl", "The power is off in the whole street.")],
                Home(Mood.Night, 1.4f,
                    AsOne(new[] { 1300, 1000, 700, 450 }.Select(wide => Oval(260, -60, wide, wide, "#FFE48A1C"))),
                    Friend("mouse", -420, Pose.Mouth, 1.6f, -560),
                    Friend("owl", 260, Pose.Hold, 1.6f, -600, holds: "🕯️"),
                    AsOne(Dark(), Eyes(-420, 110, 150), Eyes(260, 190, 120), Eyes(640, -60, 70), Eyes(-20, -150, 50), Eyes(800, 260, 80)).Leaves(2.6f))),
            ([("jun", "The moon is very bright tonight …"), ("pip happy", "Bring the rackets!"), ("mum", "Good evening! … Hello? Is anybody there?")],
                Night(1.25f,
                    Pic("🌕", 270, 350, 260),
                    Friend("pip", 60, Pose.Run, 1.1f, -300),
                    Friend("jun", -520, Pose.Hold, 1.55f, -520, holds: "🎾"),
                    Box(760, 0, 700, 1300, 0, "#B9A0C8", "#7C6A9C"),
                    Box(690, 120, 500, 520, 30, "#F1F5FB", "#C9D3E6"),
                    Box(690, 120, 440, 460, 16, "#25305A"),
                    // Nobody watches when the power is back.
                    Box(690, 120, 440, 460, 16, "#FFE9B8", "#F5C888").Appears(4.5f),
                    Television(690, 65, .66f, "#CFE8FF", Friend("mum", 0, Pose.Wave, 1, -420)).Appears(4.5f),
                    Pic("scenery/curtain", 505, 110, 520),
                    Pic("scenery/curtain", 875, 110, 520).Mirrored()))));
    }

    public Node V2()
    {
        (string Name, Sprite Picture)[] sports = [("gymnastics", PictureOf("gymnastics")), ("tennis", PictureOf("tennis")), ("badminton", "🏸"), ("basketball", "🏀")];
        int[][] shows = [[0, 1, 2, 3], [1, 2, 3, 0], [2, 3, 0, 1], [3, 0, 1, 2]];
        string[] rows = ["channel one", "channel two", "channel three", "channel four"], hours = ["6 o'clock", "7 o'clock", "8 o'clock", "9 o'clock"];
        static Vector2 Cell(int row, int column) => new(-75 + column * 262, 170 - row * 136);
        Node Guide() => Group("guide", 0, 0, 0, 0,
        [
            Flat("paper", 215, 40, 1440, 740, "#FFFDF5", 30),
            .. Enumerable.Range(0, 16).Select(i => Group("field", Cell(i / 4, i % 4).X, Cell(i / 4, i % 4).Y, 246, 122,
                Flat("", 0, 0, 246, 122, i / 4 % 2 == 0 ? "#DDF1FF" : "#FFF1C9", 20), Pic(sports[shows[i / 4][i % 4]].Picture, 0, 0, 114))),
        ]);
        static Node Frame(int row, int column) => Group("light", Cell(row, column).X, Cell(row, column).Y, 256, 132,
            new Shape { Color = Color.Clear, Radius = 26, Border = 14, BorderColor = Color.Orange, Touchable = false });
        static Node Label(string name, string text, float x, float y, float width, Color color) => Panel(name, x, y, width, 126, color,
            RightMark(width, 126), Text(text, 62, 0, 0, width - 20, color: Color.White, weight: 800), WrongSign(90));
        Node[] channels = [.. rows.Select((name, i) => Label(name, $"TV {i + 1}", -350, Cell(i, 0).Y, 230, Color.Blue))];
        Node[] times = [.. hours.Select((name, i) => Label(name, $"{i + 6}:00", Cell(0, i).X, 318, 240, Color.Green))];
        Node All() => Page(Place.Kitchen, [Guide(), Friend("owl", -790, Pose.Point, 1.25f, -410), .. channels.Concat(times).Select(l => l.Copy())]);
        // Every channel has its own star, who does one sport after the other while its line is read.
        Node Sport(string who, int sport) => sport == 0
            ? Friend(who, 0, Pose.Cheer, .62f, 185).Turned(-180)
            : AsOne(Friend(who, -50, Pose.Jump, .5f, -190), Pic(sports[sport].Picture, 150, 40, 170).Bobs(0, 90, .2f, .3f));
        Node Read(int row, string star) => View(new(Place.Kitchen, Mood.Evening), 1.3f + row * .15f, 0, 60,
        [
            Friend("owl", -700, Pose.Explain, 1.5f, -560),
            Television(210, 130, 1.45f, Pastels[row], shows[row].Select((sport, i) => i switch
            {
                0 => Sport(star, sport).Leaves(2.5f),
                3 => Sport(star, sport).Appears(4.7f),
                _ => Sport(star, sport).Appears(1.4f + i * 1.1f).Leaves(2.5f + i * 1.1f),
            })),
            channels[row].Copy().At(-330, -285),
            .. shows[row].SelectMany((sport, i) => new[]
            {
                Box(-75 + i * 262, -285, 246, 130, 24, "#FFFDF5", "#FFE9B8"),
                Pic(sports[sport].Picture, -75 + i * 262, -285, 120),
                Frame(0, i).At(-75 + i * 262, -285).Appears(1.5f + i * 1.1f).Leaves(2.5f + i * 1.1f),
            }),
        ]);
        (string Line, int Row, int Column)[] asked =
        [
            ("It's six o'clock, and Rabbit wants gymnastics now!", 0, 0),
            ("Panda's soup is ready at seven. He'd like badminton with it.", 1, 1),
            ("Mouse goes to bed at seven. Is there any basketball before that?", 3, 0),
            ("Bear sleeps until eight, and then he needs basketball.", 1, 2),
            ("Fox comes home at nine. Can he still see some tennis?", 2, 3),
            ("At seven Zarir's mum does gymnastics with the television.", 3, 1),
        ];
        string[] replies =
        [
            "Jump, Rabbit!",
            "One ball fell into his soup.",
            "Good night, Mouse!",
            "He's awake! It's a miracle.",
            "Run, Fox, run!",
            "The lamp does it, too.",
        ];
        Node[] viewers =
        [
            Friend("rabbit", -780, Pose.Jump, 1.05f, -380),
            Friend("panda", -780, Pose.Eat, 1.35f, -430, holds: "🍜"),
            Friend("mouse", -780, Pose.Wave, 1.4f, -400, wears: "nightcap"),
            Friend("bear", -780, Pose.WakeUp, 1.2f, -400),
            Friend("fox", -780, Pose.Run, 1.3f, -400),
            Friend("zarir", -780, Pose.Laugh, 1.3f, -400),
        ];
        // What is found is seen at once, and larger.
        Node[] shown =
        [
            Friend("rabbit", 0, Pose.Cheer, .62f, 190).Turned(-180),
            AsOne(Pic("soup", 0, -70, 330), Pic("🏸", 0, 330, 210).Moves(0, 20, .2f, .5f)),
            AsOne(Friend("mouse", 0, Pose.Carry, .75f, -215, holds: "🏀", wears: "nightcap")),
            AsOne(Friend("bear", -60, Pose.Jump, .6f, -200), Pic("🏀", 160, 60, 150).Bobs(0, -160, .1f)),
            AsOne(Friend("fox", 0, Pose.Run, .66f, -200), Pic(Ball, 180, 110, 110).Bobs(0, -120, .1f)),
            Pic("lamp", 0, 0, 360).Turned(180),
        ];
        var part = new C12_L11_V2
        {
            cells = [.. asked.Zip(shown, (a, seen) => Later(AsOne(Frame(a.Row, a.Column), Television(230, -30, 1.15f, "#FFF1C9", seen))))],
        };
        var guide = Guide();
        foreach (var (i, field) in guide.Children.Skip(1).Index()) field.Calls(part.ClickField, i);
        return LookFirst.ThenTap(part, Place.Kitchen,
            [
                ("owl", "Here's the TV guide. Every line is a channel.", All()),
                ("owl",
                    "Channel one is for people who never sit still. / It is going to show gymnastics, tennis, badminton, and basketball tonight.",
                    Read(0, "rabbit")),
                ("owl", "Channel two is going to show tennis, badminton, basketball, and gymnastics.", Read(1, "fox")),
                ("owl", "And channel three? It's going to show badminton first and tennis last.", Read(2, "panda")),
                ("owl", "Channel four begins with basketball. The same four sports again!", Read(3, "bear")),
                ("owl", "Find the channel, and then the time!", All()),
            ],
            [guide, WithEachQuestion([.. Enumerable.Range(0, 6).Select(_ => AsOne()), .. viewers]), .. part.cells],
            [.. channels, .. times],
            [.. asked.Select((a, i) => Ask($"{a.Line} / Which channel is it on? / And when does it start?",
                $"{rows[a.Row]},{hours[a.Column]}").Reply(replies[i]))]).InTurn();
    }

    /// <summary>A television that was a box this morning. Its buttons are biscuits.</summary>
    static Node Cardboard(Color cloth, params IEnumerable<Node> seen) => Night(1.2f,
        Friend("🦔", -780, Pose.Sit, .7f, -420),
        Friend("snail", 820, Pose.Stand, .75f, -420).Mirrored(),
        Box(30, 120, 1330, 740, 40, "#E0B27C", "#C08A55"),
        Group("screen", -70, 130, 1030, 620, [new Mask { Radius = 40 }, Box(0, 0, 1030, 620, 0, cloth, cloth.Darker(.1f)), .. seen]),
        Pic("🍪", 570, 330, 140),
        Pic("🍪", 570, 150, 140),
        Pic("🍪", 570, -30, 140));

    public Node V3()
    {
        var feet = Cardboard("#FFD3E3",
            [.. SideBySide(5, 220).Select((x, i) => Pic("⭐", x, i % 2 * 130 + 90, 90)), Friend("rabbit", 0, Pose.Cheer, 1, 290).Turned(-180)]);
        var wet = Cardboard("#BFE6FF",
            Friend("fox", -60, Pose.Shoulders, 1.15f, -420).Feels(Feeling.Surprised),
            Friend("bear", 330, Pose.Laugh, .8f, -330),
            Pic("🪣", 40, 240, 230).Turned(150),
            Pic("💦", 150, 120, 190).Turned(180));
        var cook = Cardboard("#FFF1C9", Friend("panda", -60, Pose.Eat, 1.3f, -480, holds: "🍜"), Pic("🍜", 340, -200, 200), Pic("🍜", 340, -60, 200));
        var news = Cardboard("#DFF5D3", Friend("mouse", 100, Pose.Wave, 1.7f, -560), Text("News", 120, -310, 200, 380, color: Color.Red, weight: 800));
        return WrittenSheets.Of(new C12_L11_V3(), new C_Btn_Sel_C12_L11_V3(), Place.Garden, hints: true,
            ("Whose feet are these, and what's the programme?", ["Channel [one]: [gymnastics]"], feet, "Rabbit waves with her toes."),
            ("Somebody knows now that it's raining.", ["Channel [two]: [weather]"], wet, "Bear has an empty bucket."),
            ("The programme ends when the plate is empty.", ["Channel [three]: [cooking]"], cook, "It was a very short programme."),
            ("She has waited for this all her life.", ["Channel [four]: [news]"], news, "Good evening, this is Mouse!"),
            ("When do we have to be there?", ["It's all [tonight] at [eight]!"],
                Night(1.3f, Clock(8, 0, 60, 190, 600), Friend("mouse", -560, Pose.Carry, 1.3f, -360, holds: "cushion")),
                "Bring your own cushion.")).OverPictures().After(
                ([("jun happy", "No power? Then we'll make our own television!")],
                    Night(1.4f,
                        Pic("open-box", 360, -60, 860),
                        Friend("pip", 360, Pose.Cheer, .9f, -40),
                        Friend("jun", -430, Pose.Hold, 1.75f, -700, holds: "✂️"))),
                ([("rabbit happy", "Channel one: gymnastics!")], feet),
                ([("fox surprised", "Channel two: weather! It's going to … hey!")], wet),
                ([("panda content", "Channel three: cooking! I eat, and you watch.")], cook),
                ([("mouse proud", "Channel four: news! I'm on television!")], news),
                ([("owl happy", "All that tonight at eight! Who writes our guide?")],
                    Night(1.3f,
                        Pic("🌙", 850, 400, 200),
                        Friend("bear", 600, Pose.Clap, 1, -260),
                        Friend("mei", 180, Pose.Write, 1.35f, -410),
                        Friend("owl", -480, Pose.Clap, 1.75f, -700))));
    }

    public Node V4()
    {
        var tennis = View(new(Place.Park), 1.2f, 0, 30,
            Friend("🐄", 600, Pose.Stand, .85f, -190),
            Pic("scenery/white fence", 420, -200, 1300),
            Pic(Ball, -110, 150, 170).Moves(180, 380, .4f, 1).Moves(560, 250, 2.6f, .7f),
            Friend("jun", -460, Pose.Throw, 1.5f, -520));
        var badminton = View(new(Place.Meadow), 1.3f, 0, 60,
            Friend("panda", -430, Pose.PointUp, 1.7f, -660),
            Group("stolen", 360, 60, 0, 0, Pic("🏸", 0, 0, 430), Pic("🐦", -200, 190, 270), Pic("🐦", 210, 230, 250)).Moves(420, 190, 2, 1.4f));
        var basketball = View(new(Place.SchoolYard), 1.4f, 0, 40,
            Friend("bear", -160, Pose.Jump, 1.5f, -560).Does(Pose.Shoulders, 2.4f),
            Pic("🧺", -160, 640, 380).Moves(-160, 410, 2, .5f),
            Pic("🏀", 520, -40, 380).Bobs(0, 130, .3f, .4f));
        var gymnastics = View(new(Place.Playground, Mood.Evening), 1.2f, 0, 60,
            Plank(0, -330, 1500, 70),
            Friend("rabbit", -380, Pose.Cheer, 1.25f, 420).Turned(-180),
            Friend("fox", 330, Pose.Shoulders, 1.25f, 420).Turned(-180));
        var cup = View(new(Place.Park, Mood.Evening), 1.5f, 0, 60,
            Pic("🏆", 330, -60, 820),
            Pic("🫖", 740, 340, 330).Turns(24, 2, .5f),
            Friend("mouse", 330, Pose.Drink, .55f, 230).Comes(2.6f),
            Friend("owl", -480, Pose.Point, 1.6f, -620));
        var hug = View(new(Place.Meadow, Mood.Evening), 1.3f, 0, 60,
            Friend("panda", 820, Pose.Run, .75f, -220).Moves(640, -250, .2f, 2),
            Friend("bear", 700, Pose.Run, 1, -300).Moves(390, -330, .2f, 2),
            Together("mei", Pose.Hug, "fox", -330, 1.55f, -560));
        return WrittenSheets.Of(new C12_L11_V4(), new C_Btn_Sel_C12_L11_V4(), Place.Park, hints: true,
            ("", ["Over the net and over the fence: [tennis]!"], tennis, ""),
            ("", ["A ball with feathers: [badminton]!"], badminton, ""),
            ("", ["A basket that's too high: [basketball]!"], basketball, ""),
            ("", ["On your hands, please: [gymnastics]!"], gymnastics, ""),
            ("", ["She has got the cup. She's the [winner]."],
                View(new(Place.Theatre), 1.2f, 0, 0, Pic("podium", 0, -190, 900), Friend("rabbit", 0, Pose.Hold, .8f, -40, holds: "🏆")), ""),
            ("", ["He has got a hug. He's the [loser]."], hug, "")).OverPictures(up: 75).After(
                ([("jun", "In tennis the ball flies over the net."), ("jun surprised", "And now over the fence.")], tennis),
                ([("panda", "In badminton the ball has feathers."), ("panda worried", "The birds want it back.")], badminton),
                ([("bear effort", "In basketball you need a high basket."), ("bear surprised", "Now I'm wearing it.")], basketball),
                ([("rabbit happy", "In gymnastics you stand on your hands."), ("rabbit laughs", "Fox stands on his ears.")], gymnastics),
                ([("owl", "The winner gets this cup."), ("owl friendly", "There's tea in it.")], cup),
                ([("mei happy", "The loser gets a hug."), ("mei laughs", "Now everybody wants to lose!")], hug));
    }

    static Node Cottage(float x, float y, float size) => Pic("scenery/cottage", x, y, size);

    public Node V5() => LookFirst.ThenTap(new C12_L11_V5 { needRepeatQuizQuestion = true }, Place.Garden,
        [
            ("zarir proud", "Good evening from the garden channel!",
                Night(1.5f, Friend("zarir", -60, Pose.Hold, 2, -860, holds: "🍌"), Pic("🦋", 560, 220, 190).Bobs(60, 60, .3f, 1))),
            ("zarir", "Tonight Bear plays tennis against Fox.",
                Night(1.2f,
                    Friend("fox", 560, Pose.Bow, .95f, -260),
                    Pic("scenery/white fence", 60, -200, 620),
                    Friend("bear", -460, Pose.Wave, 1.6f, -560))),
            ("zarir", "Bear has one racket. / Fox has three, because he's nervous.",
                Night(1.3f,
                    Friend("bear", -640, Pose.Hold, 1.05f, -300, holds: "🎾"),
                    Pic("🏸", 0, 230, 330).Turned(40),
                    Pic("🏸", 640, 230, 330),
                    Friend("fox", 310, Pose.Hold, 1.7f, -660, holds: "🏸").Trembles())),
            ("zarir surprised", "Bear hits the ball over the house.",
                Night(1,
                    Cottage(260, -20, 880),
                    Pic(Ball, -460, 120, 170).Moves(250, 470, .3f, .8f).Moves(900, 60, 1.2f, .8f),
                    Friend("bear", -680, Pose.Throw, 1.25f))),
            ("zarir", "Fox runs round the house.",
                Night(1,
                    Friend("fox", 900, Pose.Run, .7f, -190).Moves(-700, -190, .2f, 2),
                    Cottage(60, -20, 900),
                    Friend("fox", -1200, Pose.Run, 1.3f, -420).Moves(560, -420, 2.2f, 2))),
            ("zarir surprised", "The ball comes back! / But who has hit it?",
                Night(1.2f,
                    Cottage(560, 40, 1000),
                    Friend("bear", -560, Pose.Head, 1.3f, -440),
                    Pic(Ball, 620, 460, 110).Moves(-40, -30, .3f, 1.4f).Grows(2.6f, .3f, 1.4f))),
            ("zarir happy", "It's Grandma, with a frying pan!",
                Night(1.7f,
                    Pic("scenery/open cottage", 260, 130, 1500),
                    Friend("grandma", 250, Pose.Hold, 1.35f, -540, holds: "frying-pan"),
                    Friend("mouse", -560, Pose.Clap, 1.3f, -440))),
            ("zarir", "Fox hits it with his tail.",
                Night(1.4f,
                    Friend("fox", 160, Pose.Dance, 1.7f, -620),
                    Pic(Ball, 900, 400, 170).Moves(500, -170, .1f, .5f).Moves(820, 330, .6f, .9f),
                    Pic("💥", 500, -180, 260).Comes(.6f).Leaves(1.2f))),
            ("zarir", "It lands in Panda's soup.",
                Night(1.5f,
                    Friend("panda", -360, Pose.Head, 1.7f, -640),
                    Pic("soup", 400, -130, 680),
                    Pic(Ball, 400, 520, 200).Moves(400, 40, .2f, .6f),
                    Pic("💦", 400, 250, 430).Comes(.8f))),
            ("zarir", "Panda throws a dumpling back.",
                Night(1.2f, Friend("panda", -560, Pose.Throw, 1.35f, -420), Pic("🥟", -200, 130, 190).Moves(430, 60, .3f, 1.3f).Grows(3, .3f, 1.3f))),
            ("zarir", "Bear hits the dumpling.",
                Night(1.4f,
                    Friend("bear", -260, Pose.Kick, 1.6f, -560),
                    Pic("🥟", 190, -230, 300).Moves(700, 300, .5f, 1),
                    Pic("💥", 170, -200, 330).Comes(.4f).Leaves(1.3f))),
            ("zarir", "Fox opens his mouth. / The dumpling is gone.",
                Night(1.7f,
                    Friend("fox", 0, Pose.Mouth, 2.2f, -960).Feels(Feeling.Surprised).Feels(Feeling.Yummy, 2),
                    Pic("🥟", 820, 420, 330).Moves(60, 0, .2f, 1.6f).Grows(.2f, 1.2f, .6f).Leaves(1.9f))),
            ("zarir", "The referee is Snail. She's still on her way.",
                Night(1,
                    Pic("scenery/stone bridge", -480, -190, 860),
                    Friend("snail", -640, Pose.Stand, .65f, -60).Moves(-480, -50, .3f, 3),
                    Pic("🚩", 600, -60, 620),
                    Friend("🦔", 260, Pose.Sleep, .8f))),
            ("zarir tired", "It's midnight, and it's nine all.",
                Night(1.2f,
                    Cottage(-420, 0, 900),
                    Clock(0, 0, -420, 60, 360),
                    Pic("🌕", 420, 320, 260),
                    Friend("🦉", 420, Pose.Stand, .8f, -60),
                    Box(420, -190, 560, 270, 24, "#2F6B55"),
                    Text("9 : 9", 190, 420, -190, 540, color: Color.White, weight: 800))),
            ("zarir", "Both players lie on the grass. / They count the stars.",
                View(new(Place.Night), 1.4f, 0, 0,
                [
                    .. InRows(9, 5, 330, 190, 0, 350).Select((at, i) =>
                        Pic("⭐", at.X, at.Y - i * 37 % 90, 110).Grows(1.4f, .4f + i * .35f, .3f).Grows(1, .8f + i * .35f, .3f)),
                    Friend("bear", -420, Pose.Lie, 1.35f, -330),
                    Friend("fox", 430, Pose.Lie, 1.35f, -330),
                ])),
            ("zarir happy", "Here comes Snail! She lifts her flag.",
                Night(1.6f, Friend("snail", -200, Pose.Cheer, 2.2f, -500), Pic("🚩", 420, 60, 620).Wobbles(16, .4f))),
            ("zarir happy", "The winner is … the dumpling!",
                Night(1.2f,
                    Pic("podium", 0, -190, 900),
                    Pic("🥟", 0, 170, 420),
                    Pic("👑", 0, 390, 240),
                    Friend("fox", -640, Pose.Clap, 1.1f),
                    Friend("bear", 640, Pose.Clap, 1.1f))),
            ("zarir friendly", "Good night from the garden channel!",
                Night(1.5f, Friend("bear", 430, Pose.Lie, 1.3f, -300), Pic("💤", 560, 200, 330), Friend("zarir", -430, Pose.Eat, 1.7f, -660, holds: "🍌"))),
        ],
        [Cottage(520, 90, 860), Pic("podium", -40, -200, 420), Friend("zarir", -780, Pose.Point, 1.2f, -410)],
        [
            Spot("Grandma", 640, -160, 270, 400,
                Friend("grandma", 640, Pose.Hold, .8f, -340, holds: "frying-pan"),
                Friend("grandma", 640, Pose.Throw, .8f, -340), Pic("frying-pan", 430, 30, 210).Wobbles(30, .1f)),
            Spot("soup", 300, -250, 260, 210,
                Pic("soup", 300, -240, 270),
                Pic("soup", 300, -240, 270), Pic(Ball, 300, -170, 110).Bobs(0, 150, .1f, .4f), Pic("💦", 300, -60, 180).Comes(.2f)),
            Spot("Snail", -380, -210, 260, 260,
                Friend("snail", -380, Pose.Stand, .7f),
                Friend("snail", -380, Pose.Cheer, .7f), Pic("🚩", -270, 20, 230).Wobbles(16, .1f)),
            Spot("dumpling", -40, 0, 220, 200,
                Pic("🥟", -40, -15, 210),
                Pic("🥟", -40, -15, 210).Bobs(0, 60, .1f), Pic("👑", -40, 130, 140).Comes(.2f)),
        ],
        [
            Ask("Who plays better with a pan than others with a racket?",
                "Grandma", "The ball flew over the house. Who lives there?").Reply("Yes! She's in the kitchen team."),
            Ask("Where did the ball have a bath?", "soup", "It was warm there, with noodles.").Reply("Panda found it with his spoon."),
            Ask("Who came when everything was over?", "Snail", "The slowest referee in the world!").Reply("She had left on Sunday."),
            Ask("Nobody hit it twice, but it won.", "dumpling", "It never landed on the grass.").Reply("Fox says that it was delicious."),
        ]).InTurn().In(Mood.Night);

    public Node V6()
    {
        const string winner = "Click on the likely winner in your opinion.", loser = "Click on the likely loser in your opinion.";
        static Node Ring(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Circus, hour), 1.15f, 0, 30, with);
        // Who is who's likely match? Both stand in the ring, and show what comes of it.
        (string Line, string Answer, string Right, string Wrong, Node Ring, Node[] Players)[] asked =
        [
            ("Panda and Mouse race with a bowl of noodles.", "Panda", "In my opinion, it's Panda, too. He never breathes.", "Look at the two mouths!",
                Ring(Mood.Day, Table(0, -340, 1500, 250)),
                [
                    Spot("Panda", -360, 30, 480, 620,
                        Friend("panda", -360, Pose.Eat, 1.35f, -400, holds: "🍜"),
                        Friend("panda", -360, Pose.Cheer, 1.35f, -400).Round(.8f), Pic("🍜", -80, 300, 200).Turns(360, .1f, .8f)),
                    Spot("Mouse", 420, 0, 420, 560, Friend("mouse", 420, Pose.Eat, 1.25f, -370, holds: "🍜")),
                ]),
            ("A cat and a fish climb a tree.", "fish", "Yes, trees are too dry for him.", "Who has no paws?",
                Ring(Mood.Day, Pic("scenery/oak", -120, 60, 1050)),
                [
                    Spot("cat", -170, 210, 460, 330, Friend("🐈", -170, Pose.Sit, .75f, 60)),
                    Spot("fish", 480, -200, 420, 330,
                        Pic("🐟", 480, -200, 400).Wobbles(12, .2f),
                        Pic("🐟", 480, -200, 300).Moves(480, 130, .1f, .4f).Moves(480, -60, .6f, .3f),
                        Pic("🪣", 480, -210, 380).Comes(.1f),
                        Pic("💦", 480, 130, 260).Comes(.9f)),
                ]),
            ("A giraffe plays basketball against a penguin.", "giraffe", "She only has to look into the basket.", "Who's closer to the basket?",
                Ring(Mood.Evening, Plank(100, 20, 40, 760), Pic("🧺", 100, 350, 290)),
                [
                    Spot("penguin", 500, -160, 380, 420, Friend("🐧", 500, Pose.Cheer, .95f), Friend("🐧", 500, Pose.Jump, .95f)),
                    Spot("giraffe", -340, 30, 560, 800,
                        AsOne(Friend("🦒", -340, Pose.Stand, 1.35f, -380), Pic("🏀", 340, -290, 180)),
                        Friend("🦒", -340, Pose.Cheer, 1.35f, -380), Pic("🏀", -60, 440, 180).Moves(100, 400, .2f, .5f)),
                ]),
            ("Owl and Bear stay awake all night.", "Bear", "He was asleep before you clicked.", "For one of them the night is the day.",
                Ring(Mood.Night, Pic("🌙", 80, 360, 230)),
                [
                    Spot("Owl", -400, -20, 460, 620, Friend("owl", -400, Pose.Read, 1.35f, -400)),
                    Spot("Bear", 430, -20, 520, 640,
                        Friend("bear", 430, Pose.Stand, 1.3f, -390).Feels(Feeling.Tired),
                        Friend("bear", 430, Pose.Sleep, 1.3f, -330), Pic("💤", 560, 180, 290).Comes(.4f)),
                ]),
            ("A horse and a duck run to the pond.", "horse", "But the duck gets wet first.", "Count the long legs!",
                Ring(Mood.Evening, Oval(700, -300, 760, 190, "#8FD9F7", "#4FB2F2")),
                [
                    Spot("duck", 170, -190, 330, 340, Friend("🦆", 170, Pose.Stand, .85f, -370)),
                    Spot("horse", -400, -60, 560, 560,
                        Friend("🐎", -400, Pose.Stand, .95f, -350),
                        Friend("🐎", -400, Pose.Run, .95f, -350).Moves(560, -330, .1f, 1), Pic("💦", 740, -60, 330).Comes(1.1f)),
                ]),
            ("An elephant and a mouse play hide and seek.", "elephant", "Somebody's ears stuck out from behind the flower.", "Who fits behind a flower?",
                Ring(Mood.Day),
                [
                    Spot("elephant", -260, 0, 760, 720,
                        AsOne(Friend("🐘", -260, Pose.Sit, 1.3f, -370), Pic("🌷", -240, -190, 420)),
                        Friend("🐘", -260, Pose.Cheer, 1.3f, -370), Pic("🌷", -240, -190, 420).Moves(-240, 300, .2f, .6f)),
                    Spot("mouse", 540, -80, 360, 520, Friend("mouse", 540, Pose.Eyes, 1.2f, -370)),
                ]),
        ];
        var part = new C12_L11_V6
        {
            problems = [.. asked.Select((a, i) => "mei".Asks(a.Line, a.Answer).Reply(i % 2 == 0 ? winner : loser, "mei"))],
            cardTransList = [.. asked.SelectMany(a => a.Players)],
            cards = [.. asked.SelectMany(a => a.Players.Select(player => new Card
            {
                _identifier = player.Name,
                _rightdescription = a.Right,
                _rightaudio = Spoken(a.Right, "mei"),
                _wrongdescription = a.Wrong,
                _wrongaudio = Spoken(a.Wrong, "mei"),
            }))],
        };
        return On(Place.Circus, Scene(part,
            WithEachQuestion(asked.Select(a => a.Ring)),
            Friend("mei", -830, Pose.Point, 1.05f, -420),
            Group("answers", 0, 0, 0, 0, asked.Select(a => Later(AsOne(a.Players))))));
    }

    public Node V7()
    {
        static Node Race(Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Mountains, hour), zoom, 0, 70 * zoom - 70, with);
        static Node Goal(float x, float y, float size) =>
            AsOne(Flat("pole", x - size * .43f, y - size * .2f, size * .04f, size * 1.05f, "#E9C48C", 6), Pic("🏁", x, y, size));
        var runs = Race(Mood.Day, 1.5f, Pic("💨", -700, -120, 430), Friend("rabbit", -420, Pose.Run, 1.55f, -600).Moves(120, -600, .1f, 1.4f));
        var waits = Race(Mood.Day, 1.8f, Friend("snail", -60, Pose.WakeUp, 2, -200), Friend("🐞", 620, Pose.Stand, .6f, -190));
        var lies = Race(Mood.Day, 1.2f,
        [
            Pic("scenery/oak", 480, 130, 1150),
            Friend("rabbit", -120, Pose.Lie, 1.4f, -225),
            .. SideBySide(3, 130).Select(x => Pic("🥕", x - 690, -250, 210).Turned(x / 4)),
        ]);
        var shouts = Race(Mood.Day, 1.4f, Friend("rabbit", 600, Pose.Bow, 1.1f, -320), Friend("fox", -260, Pose.Shout, 1.8f, -720));
        var likely = Race(Mood.Evening, 1.5f,
            Pic(Likely, 420, 110, 600).Turns(-24, .2f, 1).Turns(12, 1.3f, 1),
            Friend("owl", -430, Pose.Point, 1.75f, -700));
        return WrittenSheets.Of(new C12_L11_V7(), new C_Btn_Sel_C12_L11_V7(), Place.Mountains, hints: true,
            ("", ["Before the race Rabbit was the likely [winner]."], runs, ""),
            ("", ["Nobody believed in Snail, the likely [loser]."], waits, ""),
            ("", ["The carrot made Rabbit [lie] down."], lies, ""),
            ("", ["\"It's Rabbit!\" That was Fox's [opinion]."], shouts, ""),
            ("", ["Likely things aren't always [sure]."], likely, "")).OverPictures(up: 75).After(
                ([("owl", "Rabbit and Snail are going to race today.")],
                    Race(Mood.Day, 1,
                        Friend("owl", 640, Pose.Hold, .85f, -230, holds: "🚩"),
                        Friend("snail", 230, Pose.Stand, 1.2f, -370),
                        Friend("rabbit", -420, Pose.Toes, 1.5f, -460))),
                ([("rabbit proud", "I run every day.")], runs),
                ([("snail friendly", "I run every year.")], waits),
                ([("owl", "Who is the likely winner?")],
                    Race(Mood.Day, 1.3f,
                        Friend("bear", -560, Pose.Think, 1.35f, -330),
                        Friend("fox", -90, Pose.Think, 1.25f, -330),
                        Friend("mouse", 330, Pose.Think, 1.1f, -270),
                        Pic("scenery/fence", -60, -260, 1900),
                        Friend("owl", 700, Pose.Explain, 1.45f, -520))),
                ([("fox shouts", "In my opinion, it's Rabbit!")], shouts),
                ([("owl happy", "Ready, steady, go!")],
                    Race(Mood.Day, 1,
                        Friend("rabbit", 60, Pose.Run, .9f, -330).Moves(620, -215, .8f, 1.2f).Grows(.3f, .8f, 1.2f),
                        Pic("💨", 60, -190, 400).Comes(.9f),
                        Friend("snail", -250, Pose.Stand, 1.35f, -390),
                        Friend("owl", -740, Pose.PointUp, 1.3f, -430))),
                ([("rabbit hungry", "I'm so fast that I have time for a carrot.")],
                    Race(Mood.Day, 1.6f, Friend("snail", -760, Pose.Stand, .3f, -170), Friend("rabbit", 180, Pose.Eat, 1.8f, -720, holds: "🥕"))),
                ([("rabbit content", "And for one more.")], lies),
                ([("snail friendly", "Good morning, Rabbit.")],
                    Race(Mood.Day, 1.5f,
                        Friend("rabbit", 430, Pose.Sleep, 1.3f, -190),
                        Friend("snail", -640, Pose.Wave, 1.9f, -450).Moves(-330, -450, .3f, 3))),
                ([("snail", "Good evening, Rabbit.")],
                    Race(Mood.Evening, 1.1f,
                        Goal(770, -30, 260),
                        Friend("snail", 420, Pose.Stand, .45f, -190).Moves(520, -180, .3f, 3),
                        Friend("rabbit", -330, Pose.Sleep, 1.6f, -330),
                        Pic("💤", -560, 260, 300))),
                ([("snail surprised", "Is anybody here?")],
                    Race(Mood.Night, 1,
                        Pic("🌕", -480, 300, 230),
                        Goal(230, 60, 620),
                        Friend("snail", 60, Pose.Head, 1.15f),
                        Friend("🦉", 740, Pose.Stand, .6f, -220))),
                ([("bear surprised", "The likely loser is the winner!")],
                    Race(Mood.Night, 1.5f,
                        Friend("bear", -380, Pose.Head, 1.75f, -700, wears: "nightcap"),
                        Friend("snail", 600, Pose.Cheer, 1.5f, -380),
                        Pic("🏆", 170, -190, 330))),
                ([("owl", "\"Likely\" isn't the same as \"sure\".")], likely),
                ([("rabbit tired", "Is it my turn?")],
                    Race(Mood.Day, 1.4f,
                        Pic("scenery/bush", 640, -160, 700),
                        Friend("rabbit", -60, Pose.WakeUp, 1.55f, -520),
                        Friend("🐦", -60, Pose.Stand, .4f, 330))),
                ([("snail friendly", "You can win tomorrow.")],
                    Race(Mood.Day, 1.7f,
                        Friend("rabbit", 380, Pose.SitOnTheGround, 1.6f, -380),
                        Pic("🥕", 20, -150, 330),
                        Friend("snail", -420, Pose.Beckon, 1.7f, -380))));
    }

    public Node V8()
    {
        const string opening = "Our programme is over. Do you remember it?";
        static Node Stage(params IEnumerable<Node> acting) => Page(Place.Theatre, Group("acting", -333, -361, 0, 0, acting).Sized(1.55f));
        return SentenceScenes.Gaps(new C12_L11_V8(), Place.Theatre,
        [
            ("Quick! The match begins [tonight]!",
                Stage(
                    Box(215, 220, 900, 520, 30, "#25305A", "#4A57A8"),
                    Pic("🌕", 480, 340, 200),
                    Pic("🏠", 20, 110, 330),
                    Friend("mouse", 350, Pose.Run, .75f, -25))),
            ("The bears are my favourite [programme]!",
                Stage(Friend("bear", -10, Pose.Dance, .7f, -25), Friend("bear", 430, Pose.Sing, .7f, -25, wears: "🎩"))),
            ("The cartoon is on another [channel].",
                Stage(
                    Television(60, 190, .85f, "#CFE8FF", Text("2", 300, 0, 0, 300, color: Color.Red, weight: 800)),
                    Friend("pip", 560, Pose.Hold, .8f, -25, holds: "remote-control"))),
            ("Nobody is sure, but Rabbit's the [likely] winner.",
                Stage(Friend("snail", -180, Pose.Stand, .8f, -25), Friend("rabbit", 330, Pose.Run, .82f, -25))),
            ("You like tennis. I don't: that's my [opinion].",
                Stage(Friend("panda", 30, Pose.Hold, .82f, -25, holds: "🎾"), Friend("fox", 430, Pose.Refuse, .82f, -25))),
            ("She walks on her hands. She loves [gymnastics].", Stage(Friend("rabbit", 215, Pose.Cheer, .82f, 435).Turned(-180))),
        ]).After(([("zarir friendly", opening)], View(new(Place.Theatre), 1.3f, 0, 0, Friend("zarir", 0, Pose.Bow, 1.7f, -480))));
    }

    public Node V9()
    {
        // A television for each word; what is found goes on there.
        static Node Showing(string name, Sprite picture, float x, float y, float size, Func<Node, Node> goesOn) =>
            Playing(name, x, y, 590 * size, 480 * size,
                Television(x, y, size, Pastels[name.Length % 5], Pic(picture, 0, 0, 420)),
                Television(x, y, size, "#FFD84A", goesOn(Pic(picture, 0, 0, 420))));
        (string Line, string Answer)[] asked =
        [
            ("It has a number, and you change it with a button.", "channel"),
            ("It begins at seven, and at eight Panda has eaten it all.", "programme"),
            ("Not tomorrow, not now: when the moon is up!", "tonight"),
            ("The yellow ball has flown over the net again.", "tennis"),
            ("Rabbit walks on her hands along a beam.", "gymnastics"),
            ("It'll happen five times out of six.", "likely"),
            ("She's holding the cup. Who is she?", "winner"),
            ("He shakes her hand and says, \"Well played!\"", "loser"),
            ("You say \"cats\", and I say \"dogs\".", "opinion"),
            ("Everybody claps, and her ears stick out over the golden cup.", "winner"),
        ];
        var part = new C12_L11_V9
        {
            commonAnswer = true,
            showReply = false,
            bigProblems = [.. asked.Select(a => new BigQuestion { _questionText = [a.Line], _questionAudio = Spoken([a.Line]), _answer = a.Answer })],
        };
        Node[] televisions =
        [
            Showing("channel", PictureOf("channel"), -260, -195, .62f, one => one.Turns(360, .1f, .8f)),
            Showing("winner", PictureOf("winner"), 120, -185, .66f, rabbit => rabbit.Bobs(0, 60, .1f)),
            Showing("tennis", PictureOf("tennis"), 478, -205, .56f, ball => ball.Moves(400, 60, .1f, .5f).Moves(-400, 0, .7f, .1f).Moves(0, 0, .9f, .5f)),
            Showing("opinion", PictureOf("opinion"), 795, -215, .52f, friends => friends.Wobbles(9, .1f)),
            Showing("gymnastics", PictureOf("gymnastics"), -210, 95, .53f, child => child.Turns(-360, .1f, 1)),
            Showing("programme", PictureOf("programme"), 150, 120, .56f, cook => cook.Grows(1.25f, .1f, .6f)),
            Showing("loser", PictureOf("loser"), 500, 75, .54f, friends => friends.Bobs(0, 40, .1f)),
            Showing("likely", PictureOf("likely"), 790, 40, .46f, dice => dice.Turns(270, .1f, .8f)),
            Showing("tonight", PictureOf("tonight"), -20, 375, .42f, moon => moon.Grows(1.25f, .1f, .6f)),
        ];
        foreach (var television in televisions) television.Calls(part.OnButtonClick);
        return WithCounter(
            On(Place.Garden, Scene(part, [Host(), .. televisions])).In(Mood.Evening),
            part, Grows.Tree).Ends("rabbit", "What's on TV? Who cares!");
    }
}
