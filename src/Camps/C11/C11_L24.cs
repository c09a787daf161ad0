using System.Runtime.CompilerServices;
using static Kestova.Camps.Foaming;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody shows what the camp has taught. Fox's volcano gets three spoonfuls, and then three from each of his friends.</summary>
public sealed partial class C11_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The science fair", "🏆");

    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Museum,
        Place.Meadow,
        Place.Laboratory,
        Place.Garden,
        Place.Market,
        Place.Restaurant,
        Place.Hills,
        Place.Theatre,
    ];

    public override string[] Hosts => ["owl", "owl", "bear", "jun", "grandma", "owl", "grandpa", "mei", "fox"];

    public override Word[] Words =>
    [
        new("project", Project),
        new("explain", Explains),
        new("visitor", Doing("grandma", Pose.Hold, Ticket)),
        new("model", Model),
        new("press", Press),
        new("first prize", "🏆"),
    ];

    public override Phrase[] Phrases => [("My project shows how honey is made.", "🍯"), ("How does it work?", "⚙️"), "If you press this button, the bell rings."];

    public override Phrase[] Tale => ["Every friend shows a project from this camp.", "Fox's volcano wins first prize for the best cleaning up."];

    const string RedButton = "red-button", Press = "finger on a red button", Prize = "🏆", IceCup = "cup full of ice cream", GoldenSpoon = "golden spoon",
        Model = "cardboard-rocket", RealRocket = "real rocket", HoneyJar = "empty honey jar", Volcano = "clay volcano", Forbidden = "dont-press-button", Pressed = "pressed-button", Honeyed = "honey round a mouth",
        Project = "board of a project", Explains = "mei explains", Ticket = "visitor's ticket", Seconds = "seconds-";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(GoldenSpoon, () =>
        [
            Box(0, -90, 56, 400, 28, "#FFD54A", "#E89A1C"),
            Oval(0, 150, 230, 290, "#FFE27A", "#F0A020"),
            Oval(0, 160, 160, 210, "#F0A020", "#FFD54A"),
        ]);
        Sprite.Paint(IceCup, () => [Pic("🍦", 0, 190, 330), Pic(Prize, 0, -90, 420)]);
        // It stands on its fins, its fire is out, and houses are small beside it.
        Sprite.Paint(RealRocket, () =>
        [
            Group("cold", 0, 0, 600, 520, new Mask(), Pic("🚀", 0, -60, 560).Turned(45)),
            Pic("🌳", -235, -215, 90), Pic("🏠", -165, -222, 80), Pic("🏠", 175, -222, 80), Pic("🌳", 245, -218, 84),
        ]);
        Sprite.Paint(Project, () =>
        [
            Box(-215, -25, 170, 400, 16, "#FFB3C7", "#F58FB0"), Box(215, -25, 170, 400, 16, "#FFB3C7", "#F58FB0"),
            Box(0, 0, 290, 460, 16, "#FFFDF2", "#FFEFC9"), Box(0, 175, 290, 90, 16, "#F2637F"), Text("My project", 52, 0, 175, 270, color: Color.White, weight: 800),
            Pic("🌼", -222, -20, 150).Floating(), Pic("🐝", 0, -20, 220).Floating(), Pic("🍯", 220, -20, 150).Floating(),
            Arrow().At(-125, -150), Arrow().At(125, -150),
        ]);
        Sprite.Paint(Explains, () => [Pic(Doing("mei", Pose.Point), 130, -80, 460), Melts(-90, 180, 1).Sized(.75f)]);
        Sprite.Paint(Ticket, () => [Box(0, 0, 600, 330, 50, "#FF8FA8", "#E84F7D"), Box(0, 0, 540, 190, 24, "#FFFDF2"), Text("VISITOR", 124, 0, 0, 520, color: "#B3204F", weight: 800)]);
        foreach (var seconds in new[] { 0, 4, 9, 11 })
        {
            Sprite.Paint(Seconds + seconds, () =>
            [
                Box(0, -180, 36, 280, 10, "#8FA3C8", "#6C80A8"), Box(0, -300, 110, 36, 16, "#8FA3C8", "#6C80A8"), Box(0, 290, 70, 50, 14, "#B3202C"),
                Oval(0, 110, 350, 350, "#FF5A5F", "#E8303A"), Oval(0, 110, 290, 290, Color.White, "#FFF6DC"),
                Text($"{seconds}", 150, 0, 130, 260, weight: 800), Text("seconds", 48, 0, 40, 260, weight: 800),
            ]);
        }
        // Somebody has licked it out, but for one drop.
        Sprite.Paint(HoneyJar, () =>
        [
            Box(0, -30, 420, 520, 80, "#FFFFFF50", "#D6ECFF70").Edged(14, "#9DB9D6"),
            Oval(0, 225, 380, 80, "#FFFFFF60").Edged(14, "#9DB9D6"),
            Box(-140, -20, 30, 330, 15, "#FFFFFFC0"),
            Oval(30, -240, 130, 44, "#FFD04A", "#F29A0C"),
        ]);
        Sprite.Paint(Honeyed, () =>
        [
            Oval(-170, 20, 130, 110, "#FFD04A", "#F29A0C"), Oval(-160, -70, 60, 130, "#FFC21F", "#F29A0C"),
            Oval(170, 20, 130, 90, "#FFD04A", "#F29A0C"), Oval(30, -150, 150, 80, "#FFD04A", "#F29A0C"),
        ]);
        Sprite.Paint(RedButton, () => Knob(-10));
        Sprite.Paint(Forbidden, () => [.. Knob(-10), DontPress()]);
        Sprite.Paint(Pressed, () => [.. Knob(-50), DontPress()]);
        Sprite.Paint(Press, () =>
        [
            Box(0, -150, 520, 220, 60, "#C9D3E6", "#97A6C4"),
            Oval(0, -70, 380, 220, "#B3202C"),
            Oval(0, -40, 380, 210, "#FF5A5F", "#E8303A"),
            Box(6, 292, 180, 40, 18, "#F58FB0"),
            Pic("👇🏻", 0, 140, 290),
        ]);
    }

    static Node[] Knob(float cap) =>
    [
        Box(0, -150, 560, 230, 60, "#C9D3E6", "#97A6C4"),
        Oval(0, -70, 440, 250, "#B3202C"),
        Oval(0, cap, 440, 250, "#FF5A5F", "#E8303A"),
        Oval(-90, cap + 50, 150, 60, "#FFA3A6"),
    ];

    static Node Arrow() => Stroke("M-40 0 H40 M12 -28 L40 0 L12 28", 14, "#4F86E8");

    // What somebody says is seen. The tip points to the one on that side.
    static Node Says(float x, float y, int side, params IEnumerable<IPiece?> what) => AsOne(
        [Cut($"M{side * 120} 110 L{side * 310} 200 L{side * 230} 50Z", 0, "#EEF5FF", "#DDEBFA"), Oval(0, 0, 560, 310, Color.White, "#E6F0FC").Edged(8, "#A9C6EC"), .. what]).At(x, y);

    static Node Melts(float x, float y, int side) => Says(x, y, side, Pic("🧊", -150, 0, 190).Floating(), Arrow(), Pic("💧", 150, 0, 180).Floating());

    static Node DontPress() => Text("DON'T PRESS", 58, 0, -229, 540, color: "#3B4A6B", weight: 800);

    // It was too near.
    static Node NosePresses(float x) => AsOne(Friend("bear", x, Pose.Shoulders, 1.1f, -325).InAHole().Feels(Feeling.Scared), Pic(Pressed, x, -90, 640));

    // Rabbit's paw lies on the table, and Grandma's two fingers on her wrist: both are seen from close by.
    static Node FeelsThePulse()
    {
        Color fur = "#FFFFFF", shade = "#E9E4F5", sleeve = "#C3ADF7", skin = "#F8C9AC", dark = "#E5A583", dress = "#8E6FD6", fold = "#7052B5";
        return AsOne(
            Friend("rabbit", -640, Pose.Point, 1.35f, -520).FacingRight(), Friend("grandma", 650, Pose.Point, 1.45f, -540),
            Box(0, -520, 2600, 500, 0, "#D9A06B", "#B98552"),
            Oval(0, -80, 660, 660, Color.White, "#F2C14E"),
            Group("near", 0, -80, 620, 620, new Shape { Oval = true, Color = "#E9B888", Bottom = "#CF9A68" }, new Mask { Radius = 310 },
                AsOne(
                [
                    .. Enumerable.Range(0, 4).Select(i => Box(270 - Math.Abs(i * 2 - 3) * 9, -62 + i * 42, 130, 46, 23, fur, shade)),
                    Oval(180, 0, 200, 190, fur, shade), Box(-100, 0, 520, 150, 60, fur, shade),
                    Box(-400, 0, 520, 210, 40, sleeve, "#A98FE6"),
                    .. Enumerable.Range(1, 3).Select(i => Oval(30, 20, 80 + i * 70, 30 + i * 26, Color.Clear).Edged(8, Color.Red.Fade(.25f * i))),
                ]).Turned(-11).At(-30, -40),
                AsOne(
                    Box(-95, 210, 52, 170, 26, skin, dark).Turned(-32),
                    Box(89, 190, 50, 110, 25, skin, dark), Box(135, 206, 46, 90, 23, skin, dark),
                    Box(-31, 90, 56, 230, 28, skin, dark), Box(31, 90, 56, 230, 28, skin, dark),
                    Oval(43, 255, 240, 190, skin, dark), Box(43, 700, 210, 800, 90, dress, fold), Box(43, 330, 230, 50, 25, dress.Lighter(.3f), dress)).Turned(-50).At(0, -20)));
    }

    // Three heaps fly from a spoon, and what it has had is written on it.
    static Node Fed(float x, int before, float spoon, float height) => AsOne(
    [
        Froth(spoon, height + 30, 110), Froth((spoon + x) / 2, height + 130, 110).Comes(.2f), Froth(x, -70, 120).Comes(.4f),
        Pic(Volcano, x, -240, 500).Wobbles(3, .3f).Wobbles(4, .9f),
        Box(x, -300, 280, 130, 50, Color.White, "#FFE9A8"), Text($"{before} + 3", 92, x, -300, 260, weight: 800),
    ]);

    static Node Yard(params IEnumerable<IPiece?> with) => Page(Place.SchoolYard, with);

    // A heap of thirty.
    static IEnumerable<Node> Sponges(float x) => Enumerable.Range(0, 5).SelectMany(row => SideBySide(8 - row, 135).Select((side, i) => Pic("🧽", x + side, -330 + row * 125, 230).Floating().Turned(i * 47 + row * 80)));

    static Node Class(params IEnumerable<IPiece?> with) => Page(Place.Classroom, with);

    // One looks over its edge.
    static Node Table(float y = -200) => Box(0, y - 200, 1960, 400, 30, "#D9A06B", "#B98552");

    // Striped like a bee, and with wings.
    static Node Bee(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Friend("bear", x, pose, size, y, holds).Dressed(shirt: "#FFC93C", front: "🐝");

    public Node V1()
    {
        static Node[] Foam(float y) => [.. SideBySide(5, 430).Select((x, i) => Froth(x, y + i % 2 * 50, 660))];
        return Story(
            ([("owl happy", "Welcome to our science fair, dear visitors!")],
                Yard(
                    Pic("scenery/balloons", 830, -60, 420),
                    Friend("mum", -60, Pose.Wave, .7f, -200),
                    Friend("grandpa", 230, Pose.Hold, .9f, -260, Ticket),
                    Friend("grandma", 600, Pose.Hold, 1.15f, -360, Ticket),
                    Friend("owl", -500, Pose.Cheer, 1.75f, -600))),
            ([("bear happy", "My project shows how honey is made. Buzz!")],
                Page(Place.Garden,
                    Pic(Project, 290, 10, 1180),
                    Bee(-630, Pose.Explain, 1.3f, -430),
                    Pic("🐝", -230, 360, 230).Floating().Moves(-60, 430, 1, 2))),
            ([("grandma", "May I taste it?"), ("bear shy", "There was some this morning.")],
                Yard(Friend("grandma", -500, Pose.Hold, 1.35f, -480, "🥄"), Bee(590, Pose.Shrug, 1.5f, -510).OnFace(Pic(Honeyed, 0, 0, 100).Floating(), .27f, .5f), Table(-230), Pic(HoneyJar, 170, -90, 430))),
            ([("zarir proud", "If you press this button, the bell rings.")],
                Yard(
                    Pic("funny-machine", -460, 0, 860),
                    Kit.Table(160, -380, 600, 200),
                    Pic("🔔", 10, 30, 420).Floating().Wobbles(16, .5f).Wobbles(16, 1.3f),
                    Pic("🎶", 230, 300, 210).Floating().Comes(.6f),
                    Pic(RedButton, 310, -120, 230).Floating(),
                    Friend("zarir", 720, Pose.Point, 1.5f, -500))),
            // Inside there are wheels, and somebody who has been waiting for the button.
            ([("grandpa", "And how does it work?")],
                Page(Place.Laboratory,
                    Box(0, 0, 1960, 1120, 0, "#6A5A96", "#40365F"),
                    Pic("⚙️", -330, 290, 380).Turns(180, .2f, 4),
                    Pic("⚙️", 740, -250, 380).Turns(-180, .2f, 4),
                    Cord("#E9C48C", 12, new(170, 230), new(620, 440), new(620, 300)),
                    Pic("🔔", 620, 220, 300).Wobbles(18, .3f).Wobbles(18, 1.2f),
                    Oval(120, -50, 720, 720, "#8B78C0").Turns(360, .2f, 4),
                    Oval(120, -50, 600, 600, "#FFF3D6", "#F5D99A"),
                    Friend("mouse", 120, Pose.Run, 1.3f, -310),
                    Friend("grandpa", -570, Pose.Point, 1.8f, -820))),
            ([("jun", "This is my model of the skeleton. It's me!")],
                Class(Pic("skeleton", 330, -30, 960), Friend("jun", -430, Pose.Wave, 1.65f, -540))),
            ([("rabbit", "Put two fingers on your wrist, and count!")],
                Class(
                [
                    FeelsThePulse(),
                    .. Enumerable.Range(1, 3).Select(i => AsOne(Pic("💓", i * 220 - 440, 390, 220).Floating(), Text($"{i}", 90, i * 220 - 440, 390, 150, color: Color.White, weight: 800)).Comes(i * .4f)),
                ])),
            ([("fox proud", "And now my volcano! Exactly three spoonfuls.")],
                Yard(
                [
                    Friend("fox", -430, Pose.Hold, 1.7f, -560, "🥄"),
                    Table(-230),
                    Pic(Volcano, 560, 10, 720),
                    .. SideBySide(3, 260).Select(x => Pic("spoonful", x - 40, -230, 330)),
                ])),
            // Each comes near with his spoon, and it begins to foam.
            ([("mouse worried", "Fox … I added three, too.")],
                Yard(Friend("fox", 760, Pose.Head, .9f, -260).Feels(Feeling.Surprised), Friend("mouse", -430, Pose.Hold, 2.2f, -520, "🥄"), Fed(270, 3, 0, -48))),
            ([("bear shy", "So did I.")],
                Yard(Friend("mouse", -760, Pose.Eyes, 1.1f, -260), Bee(430, Pose.Hold, 1.6f, -500, "🥄"), Fed(-240, 6, -20, 20))),
            ([("panda shy", "Me, too!")],
                Yard(Friend("fox", 720, Pose.Head, 1.2f, -330).Feels(Feeling.Scared), Friend("panda", -470, Pose.Hold, 1.6f, -500, "🥄"), Fed(230, 9, 0, 84))),
            ([("🌋", "Blub … whoosh!")],
                Yard(
                [
                    Froth(40, 230, 420).Grows(2, .3f, 1.2f),
                    Pic("kitchen-volcano", 40, -60, 620),
                    Friend("grandpa", 640, Pose.Cheer, .9f, -260).Feels(Feeling.Surprised).Moves(640, -350, .6f),
                    Friend("owl", -560, Pose.Head, .9f, -260).Feels(Feeling.Surprised).Moves(-560, -320, .6f),
                    .. Foam(-560).Select(froth => froth.Moves(froth.Position.X, froth.Position.Y + 230, .5f)),
                ])),
            ([("fox effort", "Nobody move! I know how this works!")],
                Yard(
                [
                    Friend("panda", 330, Pose.Eyes, 1, -330),
                    Friend("mouse", 690, Pose.Cheer, 1.2f, -260),
                    .. Foam(-330).Skip(2),
                    .. new[] { (30, -110), (240, -50), (500, -80), (700, -190), (860, -70) }.Select((at, i) => Pic("🧽", at.Item1, at.Item2, 210).Floating().Turned(i * 23 - 40).Comes(i * .1f)),
                    Friend("fox", -430, Pose.Sweep, 1.6f, -500).FacingRight(),
                ])),
            ([("owl proud", "First prize goes to Fox, for the best cleaning up!")],
                Page(new Backdrop(Place.SchoolYard, Mood.Evening),
                    Pic("podium", 330, -260, 620),
                    Friend("fox", 330, Pose.Hold, 1, -150, Prize).Feels(Feeling.Proud),
                    Friend("mouse", 800, Pose.Cheer, 1.1f),
                    Friend("owl", -440, Pose.Clap, 1.6f, -540).OnFace(Froth(0, 0, 330), -.5f, .9f),
                    new Confetti()))).Speaks("🌋", with: "bear");
    }

    public Node V3() => Dialogue(
        ("bear surprised at -480 -480 size 1.45", "It says: \"Don't press.\" What is it for?", $"{Seconds}0 at 455 80 size 1.9, snail at 750 -345 size 1.25, {Forbidden} at 140 -170 size 1.5"),
        ("snail", "I'll explain it. It's called \"Can you wait?\"", "bear thinks"),
        ("bear proud sitontheground", "Of course I can. … How long?", "snail"),
        ("snail", "One … minute …", $"bear eyes at -570 -480, {Seconds}0 becomes {Seconds}4, {Forbidden} at 40 -120 size 2"),
        ("bear effort shoulders at -400 -480", "It's so red and so round!", $"snail at 1500 -345, {Seconds}0 becomes {Seconds}9 at 740 80, {Forbidden} at 270 -40 size 2.5"),
        ("bear scared shoulders at 60 -545", "Click! Oh. That was my nose.", $"snail at 750 -345, {Seconds}0 becomes {Seconds}11 at 480 80, {Forbidden} becomes {Pressed} at 60 -60 size 2.2"),
        ("snail happy", "Bear: eleven seconds. That's the record!", $"bear shy at -480 -480, {Forbidden} becomes 🎉 at 110 -190 size 1.25"))
        .From(7, new(Place.Party));

    public Node V5()
    {
        (string Sentence, Node Told, Node Asked)[] pages =
        [
            ("My [project] is still a secret.",
                Page(Place.Room, Friend("mouse", -420, Pose.Hush, 1.8f, -400), Friend("robot", 330, Pose.Stand, 1.3f, -400), Cloth()),
                Page(Place.Laboratory,
                    Friend("zarir", -640, Pose.Hush, 1.2f, -400),
                    Until(AsOne(Pic("📦", 330, -110, 620), Friend("fox", -170, Pose.Ask, 1.1f, -400).FacingRight()),
                        Friend("panda", 330, Pose.Walk, 1.05f, -400), Pic("📦", 330, 70, 620).Floating(), Friend("fox", -190, Pose.Head, 1.1f, -400).Feels(Feeling.Surprised)))),
            ("Please [explain] it to me like a story.",
                Page(new Backdrop(Place.Library, Mood.Evening), Friend("owl", 400, Pose.Read, 1.3f), Friend("zarir", -380, Pose.Listen, 1.5f, -480)),
                Page(new Backdrop(Place.CampSite, Mood.Night),
                    Pic("campfire", 20, -260, 330),
                    Friend("mei", 480, Pose.Explain, 1.25f, -400),
                    Until(Friend("grandpa", -460, Pose.Beg, 1.3f, -400),
                        Friend("grandpa", -520, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised), Says(10, 290, 1, Pic("🐳", -90, -10, 260).Floating().Comes(.1f), Pic("🏴‍☠️", 140, 20, 190).Floating().Comes(.4f))))),
            ("A [visitor] brought flowers.",
                Page(Place.Hospital, Friend("rabbit", -420, Pose.WakeUp, 1.3f, -400).Feels(Feeling.Happy), Friend("dad", 480, Pose.Hold, 1.3f, -430, "💐")),
                Page(Place.LivingRoom,
                    Pic("scenery/open door", 420, 0, 900),
                    Until(AsOne(Friend("grandma", -300, Pose.Clap, 1.5f, -520), Friend("🐈", -760, Pose.Sit, .9f), Trunk(), Pic("💐", 240, 40, 380).Floating()),
                        Friend("🐘", 480, Pose.Cheer, 1.4f, -380), Friend("grandma", -330, Pose.Hold, 1.5f, -520, "💐"), Friend("🐈", -720, Pose.Jump, .7f)))),
            ("This is a [model] of a real rocket.",
                Page(Place.Hills, Pic(RealRocket, 430, 133, 820), Friend("jun", -380, Pose.Hold, 1.5f, -480, Model)),
                Page(new Backdrop(Place.Meadow, Mood.Evening),
                    Pic(RealRocket, 330, 133, 820),
                    Friend("pip", -660, Pose.Explain, 1.3f, -400),
                    Until(Pic(Model, -180, -190, 420), MouseInRocket(-180, -110, 580)))),
            ("You must [press] gently, it's old.",
                Page(Place.LivingRoom, Friend("grandma", -650, Pose.Hush, 1.2f, -430), Kit.Table(-40, -400, 640, 150), Pic("📻", -40, -15, 560), Pic(RedButton, 90, 100, 170).Floating(), Pic("🕸️", -230, 20, 170).Floating(), Friend("jun", 480, Pose.Point, 1.5f, -480)),
                Page(new Backdrop(Place.Theatre, Mood.Evening),
                    Friend("panda", -660, Pose.Hush, 1.1f, -400),
                    Until(AsOne(Friend("bear", 80, Pose.PlayThePiano, 1.5f, -420), Pic("🎵", 470, 300, 170)),
                        Friend("bear", 80, Pose.PlayThePiano, 1.5f, -420).Feels(Feeling.Scared),
                        AsOne(new[] { -320, -190, 360, 500 }.Select(x => Box(x, 330 - Math.Abs(x - 80) * .5f, 62, 200, 12, "#FFFFFF", "#DDE3F0").Turned((x - 80) / 10)))))),
            ("The [first prize] is a golden spoon.",
                Page(Place.Party, Pic("podium", 0, -230, 700), Friend("rabbit", 0, Pose.Cheer, .95f, -105).Feels(Feeling.Proud), Pic(GoldenSpoon, 125, 235, 380).Floating().Turned(-14), Friend("mouse", -600, Pose.Clap, 1.5f)),
                Page(new Backdrop(Place.Playground, Mood.Evening),
                    Box(270, -290, 460, 230, 30, "#FFFFFF", "#D8DDF0"), Text("1", 190, 270, -290, 300, color: "#F0A020", weight: 800),
                    Until(AsOne(Pic(GoldenSpoon, 270, 110, 560), Friend("bear", -460, Pose.Clap, 1.3f, -400)),
                        Friend("bear", -460, Pose.Hold, 1.35f, -400, GoldenSpoon).Feels(Feeling.Yummy), Pic("🍯", 270, 0, 380)))),
        ];
        var scene = FillTheGaps(
            ("Grandma has lost six words between the flowers.",
                Page(Place.Garden,
                [
                    Flat("lawn", 0, -300, 2060, 700, "#86CF6E", 0),
                    Friend("grandma", -640, Pose.UseATelescope, 1.2f, -430),
                    .. new[] { ("project", -90, -20, -6), ("explain", 290, -60, 5), ("visitor", 660, -10, -5), ("model", -60, -230, 7), ("press", 310, -270, -8), ("first prize", 690, -220, 6) }
                        .SelectMany(card => (Node[])
                        [
                            Pic("🌷", card.Item2 - 150, card.Item3 + 50, 210).Floating(), Pic("🌼", card.Item2 + 130, card.Item3 + 50, 190).Floating(),
                            WordCard(card.Item1, 300, 110, card.Item2, card.Item3).Turned(card.Item4),
                        ]),
                ])),
            "Please find them for her!",
            [.. pages.Select(p => (p.Sentence, p.Asked))]);
        // What is told first is the beginning of what the gaps go on with.
        var told = scene.Get<GapQuizPart>()!.introPanel!;
        foreach (var (old, page) in told.Children.Skip(1).Zip(pages.Select(p => p.Told)).ToArray())
        {
            told.Add(Later(page), old.Index);
            old.Destroy();
        }
        // An empty gap says enough.
        foreach (var gap in scene.AllBelow<InventorySlot>()) gap.Node.Child("text")?.Get<Label>()?.Color = Color.Clear;
        return scene;

        // Whoever is behind the door holds the flowers with it.
        static Node Trunk() => Cut("M552 -70 Q400 -40 290 -70 Q240 -40 290 0 Q400 60 552 50Z", 20, "#BDBDF0", "#A3A6E0");

        // Whatever stands below it, its feet are seen.
        static Node Cloth() => AsOne(
            Cut("M0 -400 C150 -400 215 -330 215 -220 C215 -120 290 60 320 300 Q260 260 215 300 Q160 345 108 300 Q54 260 0 300 Q-54 345 -108 300 Q-160 260 -215 300 Q-265 340 -320 300 C-290 60 -215 -120 -215 -220 C-215 -330 -150 -400 0 -400Z", 20, "#B58CF5", "#8F62DB"),
            Stroke("M-130 -60 Q-150 120 -180 240", 12, "#8F62DB"), Stroke("M20 -20 Q30 130 10 250", 12, "#8F62DB"), Stroke("M140 -70 Q170 100 200 230", 12, "#8F62DB")).At(330, 0);
    }

    public Node V6()
    {
        // They stand behind a counter, and their things on it.
        const float Stage = -178, Behind = -350;
        const string opening = "Radio Owl is at the science fair. Who'll answer my questions?";
        (string Line, string[] Words)[] asked =
        [
            ("What does Bear's project show?", ["It shows how", "honey", "is made."]),
            ("And what does Panda's project show?", ["It shows how", "chocolate", "is made."]),
            ("Zarir, how does your machine work?", ["You press it,", "and the bell", "rings."]),
        ];
        var (row, places) = BuiltSentences.Row(3, -237, 1400);
        var part = new C11_L24_V6
        {
            descriptionCount = 1,
            contentList = [opening],
            clipList = [Spoken(opening, "owl")],
            problems = [.. asked.Select(a => "owl".Asks(a.Line, ""))],
            answer = [.. asked.Select(a => new StringArray { _subText = a.Words })],
            masks = places,
            replies = ["bear".Asks("Buzz! And now I'm eating it.", ""), "panda".Asks("I've eaten my project.", ""), "zarir".Asks("Ding dong! Can you hear it?", "")],
        };
        // Each sentence brings its own words, and one that doesn't belong there.
        string[][] others = [["chocolate"], ["honey"], ["honey"]];
        Node[] words = [.. asked.Zip(others, (a, more) => BuiltSentences.Cards([.. a.Words.Concat(more).OrderBy(word => word[^1])], -345, part.onBtnClick))];
        foreach (var set in words) set.Show();
        foreach (var card in words.SelectMany(set => set.Children)) card.Size = new(card.Width, 94);
        // What each answers is seen when the sentence is whole.
        part.tran_panel = Later(Group("answers", 0, 0, World.Width, World.Height,
            new Node("stage") { With =
            {
                new LineByLine { first = 1 },
                Answers(Place.Garden,
                    [Reporter(Pose.Hold, "🎤"), Bee(60, Pose.Explain, 1.15f, Behind), Pic("beehive", 600, Stage + 280, 600), Pic("🍯", -330, Stage + 130, 290)],
                    [Reporter(Pose.Head).Feels(Feeling.Scared), Bee(60, Pose.Eat, 1.15f, Behind, "🍯").Feels(Feeling.Yummy), Pic("beehive", 600, Stage + 280, 600), Pic("🐝", -520, 290, 230).Floating().Wobbles(12, .2f), Pic("🐝", -270, 390, 230).Floating().Wobbles(12, .5f)]),
                Later(Answers(Place.Kitchen,
                    [Reporter(Pose.Hold, "🎤"), Friend("panda", -260, Pose.Explain, 1.15f, Behind), Pic("C11_L07/cocoa fruit", 170, Stage + 140, 310), Pot(460), Pic("🍫", 780, Stage + 140, 310)],
                    [Reporter(Pose.Shrug).Feels(Feeling.Surprised), Friend("panda", 200, Pose.Stand, 1.15f, Behind).Round(.9f).Feels(Feeling.Yummy)])),
                Later(Answers(Place.Laboratory,
                    [Reporter(Pose.Hold, "🎤"), Pic("funny-machine", 640, Stage + 300, 630), Friend("zarir", -140, Pose.Point, 1.15f, Behind).FacingRight(), Box(200, Stage + 45, 190, 90, 16, "#8FA3C8", "#6C80A8"), Pic(RedButton, 200, Stage + 185, 220), Pic("🔔", -420, Stage + 120, 270)],
                    [Reporter(Pose.Ears), Pic("funny-machine", 640, Stage + 300, 630).Wobbles(4, .1f).Wobbles(4, .6f), Friend("zarir", 170, Pose.Ears, 1.15f, Behind), Pic("🔔", -250, Stage + 230, 480).Wobbles(16, .1f).Wobbles(16, .7f), Pic("🎶", -520, 360, 190).Floating().Comes(.2f)])),
            } }.Fill(),
            Box(195, Stage - 114, 1460, 228, 30, "#D9A06B", "#B98552"),
            row,
            AsOne([new TurnsWithQuestions { First = 1 }, .. words.Select(Later)])));
        return On(Place.Market, Scene(part,
            Group("opening", 0, 0, 0, 0, Friend("owl", -580, Pose.Hold, 1.6f, -520, "🎤"), Bee(0, Pose.Wave, 1.05f, -400), Friend("panda", 360, Pose.Wave, 1.05f, -400), Friend("zarir", 710, Pose.Wave, 1.05f, -400)),
            part.tran_panel));

        static Node Reporter(Pose pose, Sprite? holds = null) => Friend("owl", -745, pose, 1, -400, holds);

        static Node Pot(float x) => AsOne(
            Box(x, Stage + 145, 340, 44, 22, "#8FA3C8", "#6C80A8"), Box(x, Stage + 100, 270, 200, 50, "#B9C6DE", "#7F93B8"),
            Oval(x, Stage + 195, 270, 80, "#DDE5F3", "#9FB0CE"), Oval(x, Stage + 193, 230, 56, "#8A4F2D", "#5F321A"));

        static Node Answers(Place stall, Node[] asked, Node[] answered) => Page(stall, AsOne(new OnceWhole(), AsOne(asked), Later(AsOne(answered))));
    }

    // After the fair all write into the visitors' book. But Fox's cup is gone, and the foam leads from one stand to the next.
    public Node V7()
    {
        static Node Cafe(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Restaurant, Mood.Evening), with);
        static Node Book(float x) => AsOne(Table(-270), Pic("📖", x, -230, 360), Pic("feather-pen", x + 110, -90, 170));
        (string Who, string Line, Node Page)[] book =
        [
            ("grandma", "I came, I looked, I got wet.",
                Cafe([Friend("grandma", -120, Pose.Shoulders, 1.4f, -500).OnFace(Froth(0, 0, 330), -.42f, .9f), .. new[] { (-350, 90), (-370, -90), (110, 130), (150, -60) }.Select((at, i) => Pic("💧", at.Item1, at.Item2, 120).Moves(at.Item1, at.Item2 - 90, .3f * i, 1)), Book(560), Oval(-130, -320, 800, 90, "#BFE9FF", "#7CC7F0"), Froth(-730, -250, 230)])),
            ("grandpa", "The bell was small, but the machine was great.",
                Cafe(Pic("funny-machine", 380, 80, 880), Friend("grandpa", -430, Pose.Explain, 1.5f, -470), Book(-760), Pic("🔔", -130, -220, 170))),
            ("mum", "I felt my heart beat. I've still got one!",
                Cafe(Pic("💓", 420, 180, 520).Grows(1.2f, .2f, .4f).Grows(1, .6f, .3f).Grows(1.2f, 1, .4f), Friend("mum", -260, Pose.Promise, 1.4f, -500), Book(460))),
            ("fox", "Where's my golden cup? It stood right here!",
                Cafe(Friend("fox", -160, Pose.Head, 1.6f, -500).Feels(Feeling.Surprised), Book(-760), Froth(330, -200, 230), Froth(620, -260, 300), Froth(860, -330, 330))),
        ];
        var part = new C11_L24_V7();
        List<Node> pictures = [];
        Tell(part, [.. book.Select(b => (b.Who, b.Line))]);
        part.Asks(
            new("The cup is gone! Who's hiding behind the beehive?",
                "bear",
                Seen(Page(Place.Garden,
                    Until(AsOne(Bee(90, Pose.Eyes, 1.15f, -360).Floating(), EmptyHive(90), Pic(HoneyJar, 620, -180, 400)),
                        Pic("beehive", -430, 50, 680), Bee(370, Pose.Eat, 1.6f, -400, "🍯")),
                    Froth(-760, -330, 330))),
                "Bear! He's got honey, but no cup."),
            new("Did Zarir's machine eat it? Press the button! What rings?",
                "bell",
                Seen(Yard(
                    Until(AsOne(Pic("funny-machine", -560, -40, 720), Pic("🔔", 10, -210, 380), Friend("fox", 700, Pose.Point, 1.15f, -400), Kit.Table(355, -400, 300, 250), Pic(RedButton, 355, -100, 280)),
                        Pic("funny-machine", -520, 50, 640), Friend("fox", 620, Pose.Ears, 1.1f, -400), Pic("🔔", 230, 30, 560).Floating().Wobbles(18, .1f).Wobbles(18, .8f), Friend("mouse", 230, Pose.Cheer, .6f, 270).Floating()))),
                "Ping! A bell and a mouse, but no cup.",
                ("phone", "It's rounder, and it says \"ping\".")),
            new("Is it under these? They're yellow and wet, and there are thirty.",
                "sponges",
                Seen(Yard(
                [
                    Until(AsOne([Friend("fox", -560, Pose.Think, 1.3f), .. Sponges(300)]),
                        [Friend("fox", -500, Pose.Throw, 1.3f).FacingRight(), Friend("🐌", 300, Pose.Cheer, 1.1f, -60), .. Sponges(300).Take(21)]),
                ])),
                "Thirty sponges and one snail. No cup!",
                ("sponge", "One? For all that foam?")),
            new("Boom, boom! What beats inside Rabbit?",
                "heart",
                Seen(Page(Place.Classroom, FeelsThePulse(), Pic("💓", 0, 330, 300).Floating(), Then(Pic("💓", 0, 330, 300).Floating().Grows(1.3f, .1f, .3f).Grows(1, .5f, .3f).Grows(1.3f, .9f, .3f)))),
                "Boom, boom! Her heart says: ask Panda!",
                ("pulse", "Yes, that's her pulse! And what makes it?")),
            new("Ice cream tastes best out of Fox's first …",
                "prize",
                Seen(Page(new Backdrop(Place.SchoolYard, Mood.Evening),
                    Until(AsOne(Pic("bench", -260, -190, 620), Friend("panda", -260, Pose.Sit, 1.25f, -400).Feels(Feeling.Shy), Pic(IceCup, 360, -80, 640)),
                        Friend("panda", -330, Pose.Shrug, 1.4f, -400).Feels(Feeling.Yummy), Friend("fox", 330, Pose.Hold, 1.4f, -400, IceCup)))),
                "There's the first prize! And there's some left for Fox."));
        foreach (var page in pictures) page.Add(new GoesOnOnceTyped { part = part });
        part.inputpane = part.Pane();
        return On(Place.Restaurant, Scene(part,
        [
            .. book.Select((b, i) => i == 0 ? b.Page : Later(b.Page)),
            .. pictures.Select(page => Later(new Node("entry") { With = { page } }.Fill())),
            part.inputpane,
        ])).In(Mood.Evening);

        // All bees are out.
        static Node EmptyHive(float x) => AsOne(
        [
            Box(x, -410, 700, 50, 20, "#B9793F", "#8E5727"),
            .. new[] { 560, 620, 590, 490, 330 }.Select((wide, i) => Box(x, -330 + i * 104, wide, 124, 60, "#FFD04A", "#F0A51E")),
            Oval(x, -300, 170, 190, "#6B3F1D", "#3E210D"),
        ]);

        // Each stand shows what is asked about.
        Node Seen(Node page)
        {
            // All heads are below the board.
            page.Add(AsOne(page.Children).Sized(.86f).At(0, -55));
            pictures.Add(page);
            return AsOne();
        }
    }

    public Node V8() => Song("mei,jun",
        ("Why is the sky so high and blue?",
            Page(Place.Hills,
                Friend("🦒", 560, Pose.Stand, 1.3f, -300),
                Friend("pip", 60, Pose.PointUp, .8f),
                Friend("mei", -400, Pose.PointUp, 1.6f, -520))),
        ("Ask me, and I'll look with you!",
            Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("🪐", 380, 260, 420),
                Friend("mei", 620, Pose.UseATelescope, .9f),
                Friend("jun", -360, Pose.UseATelescope, 1.6f, -500))),
        ("How does a bee find home at night?",
            Page(new Backdrop(Place.Garden, Mood.Night),
                Pic("soft light", 460, 0, 1000),
                Pic("beehive", 460, 0, 680),
                Pic("🐝", -720, 330, 190).Moves(160, 90, .4f, 3),
                Bee(-400, Pose.Hold, 1.5f, -480, "🔦"))),
        ("What makes a bulb so warm and bright?",
            Page(new Backdrop(Place.Laboratory, Mood.Night),
                Pic("soft light", 200, 60, 1500),
                Box(200, -330, 330, 130, 30, "#8FA3C8", "#6C80A8"),
                Pic("💡", 200, 58, 800).Floating(),
                Friend("owl", 760, Pose.Shoulders, 1),
                Friend("jun", -480, Pose.Ask, 1.6f, -520))),
        ("Drop it, shake it, look inside,",
            Page(Place.LivingRoom,
                Group("", 560, 130, 700, 700, new Mask(), Friend("mei", 0, Pose.Knees, 1.25f, -500).Looks(0, 8).Meant()), Pic("open-box", 560, -190, 560),
                AsOne([Friend("fox", -520, Pose.Hold, 1.45f, -450, "🎁").Turns(7, .2f, .25f).Turns(-7, .6f, .25f).Turns(7, 1, .25f).Turns(0, 1.4f, .25f),
                    .. new[] { -1, 1 }.SelectMany(side => new[] { 240, 300 }.Select(far => Stroke($"M{-520 + side * far} 60 Q{-520 + side * (far + 50)} 160 {-520 + side * far} 260", 18, Color.White)))]),
                Friend("mouse", 40, Pose.Cheer, 1.2f, -400).Feels(Feeling.Surprised),
                AsOne(new[] { -50, 0, 50 }.Select(x => Stroke($"M{225 + x} {Math.Abs(x) / 2 - 70} V{Math.Abs(x) - 210}", 12, Color.White))), Pic("⚽", 225, 30, 190).Floating().Moves(225, -60, .2f, 1.6f))),
        ("open your eyes and open them wide!",
            Page(new Backdrop(Place.Forest, Mood.Evening),
                Friend("🐸", 640, Pose.Stand, 1.2f, -400),
                Friend("mouse", 200, Pose.Cheer, 1.1f).Feels(Feeling.Scared),
                Friend("owl", -330, Pose.Explain, 1.8f, -640).Feels(Feeling.Scared))),
        ("If you don't know, don't be shy:",
            Class(
                Friend("rabbit", 200, Pose.PointUp, .95f, -260),
                Friend("mei", 600, Pose.PointUp, 1.1f),
                Friend("panda", -380, Pose.PointUp, 1.7f, -560).Feels(Feeling.Shy))),
        ("clever people ask us why!",
            Yard(
                Friend("bear", -30, Pose.Cheer, .85f, -230),
                Friend("pip", 330, Pose.Dance, .8f, -230),
                Friend("panda", -330, Pose.Dance, .8f, -230),
                Friend("fox", -680, Pose.Cheer, 1.1f, -380),
                Friend("jun", 650, Pose.Cheer, 1.3f, -480),
                Friend("mei", 150, Pose.Dance, .88f, -480),
                new Confetti())));
}
