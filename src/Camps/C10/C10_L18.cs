using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Who will win the big teddy? Snail's ball rolls until the pins fall asleep.</summary>
public sealed class C10_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the funfair", "🎡");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Park,
        Place.Market,
        Place.Park,
        Place.Market,
        Place.Party,
        Place.Playground,
        Place.Hills,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "zarir", "jun", "jun", "zarir", "fox", "zarir", "pip", "pip"];

    public override Word[] Words =>
    [
        new("funfair", "funfair"),
        new("roller coaster", Coaster),
        new("bowling", Bowling),
        new("target", Target),
        new("hit", Hit),
        new("points", "points"),
        new("prize", "prize"),
        new("candy floss", Floss),
    ];

    public override Phrase[] Phrases => ["Will you win the big teddy?", "I'll try again.", "How many points have I got?"];

    public override Phrase[] Tale => ["Everybody wants the big teddy.", "Snail's ball rolls so slowly that the pins fall asleep, and fall over."];

    const string Gate = "funfair",
    Hit = "hit",
    Points = "points",
    Prize = "prize",
    Floss = "candy-floss",
    Pin = "bowling pin",
    Ghost = "ghost train",
        Coaster = "🎢", Bowling = "🎳", Target = "🎯";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Gate, () =>
        [
            Pic("🎪", -130, 60, 330),
            Pic("🎡", 150, 90, 340),
            Flat("post", -260, -110, 50, 360, "#F0525A", 14),
            Flat("post", 260, -110, 50, 360, "#F0525A", 14),
            Flat("gate", 0, -60, 580, 80, "#FFC93C", 30),
            .. SideBySide(6, 90).Select((x, i) => Pill("lamp", x, -60, 40, 40, i % 2 == 0 ? Color.White : Color.Red)),
        ]);
        // White pins want something behind them.
        Sprite.Paint(Pin, () => [Disc, OnePin(0, 0, .9f)]);
        foreach (var (name, color) in targets)
            Sprite.Paint(name, () =>
            [
                Pill("ring", 0, 0, 580, 580, color),
                Pill("ring", 0, 0, 430, 430, Color.White),
                Pill("ring", 0, 0, 280, 280, color),
                Pill("ring", 0, 0, 110, 110, Color.White),
            ]);
        Sprite.Paint(Hit, () => [Pic(Target, 0, 0, 560), Pic("💥", 0, 0, 330), Pic("🥎", 0, 0, 180)]);
        Sprite.Paint(Points, () =>
        [
            Flat("board", 0, 0, 590, 430, "#2F7D5C", 40),
            Text("5 + 3 = 8", 130, 0, 0, 560, color: Color.White, weight: 800),
        ]);
        Sprite.Paint(Prize, () => [Pic("🧸", 0, -10, 570), Pic("🎀", 0, -40, 210)]);
        Sprite.Paint(Ghost, () => [Pic("🚂", -60, -100, 460), Pic("👻", 130, 150, 320)]);
        foreach (var count in new[] { 10, 6, 3 })
            Sprite.Paint($"{count} pins", () => [Disc, .. Standing(count)]);
        Sprite.Paint("no pins", () => [Disc, .. Enumerable.Range(0, 3).Select(i => OnePin(0, 130 - i * 130, .5f).Turned(-(90 + i * 7)))]);
    }

    static readonly (string Name, Color Color)[] targets =
    [
        ("red target", Color.Red),
        ("blue target", Color.Blue),
        ("green target", Color.Green),
        ("yellow target", Color.Yellow),
    ];

    static Node Disc => Pill("disc", 0, 0, 600, 600, "#8FC7F2");

    static Node Pins(float x, float y = -140)
    {
        var pins = Group("pins", x, y, 0, 0, Standing(10));
        pins.Zoom = .75f;
        return pins;
    }

    static Node Fallen(float x, float y) =>
        Group("fallen", x, y, 0, 0, Enumerable.Range(0, 5).Select(i => OnePin((i - 2) * 110, i % 2 * -60, .42f).Turned(-(80 + i * 12))));

    static Node OnePin(float x, float y, float size) => Group("pin", x, y, 0, 0,
        Pill("head", 0, 190 * size, 150 * size, 150 * size, Color.White),
        Flat("neck", 0, 90 * size, 100 * size, 160 * size, Color.White, 40 * size),
        Flat("stripe", 0, 100 * size, 106 * size, 30 * size, Color.Red, 6 * size),
        Flat("body", 0, -110 * size, 220 * size, 340 * size, Color.White, 105 * size),
        Flat("shade", 62 * size, -110 * size, 50 * size, 260 * size, "#D5DDEB", 25 * size));

    // From the back row on.
    static IEnumerable<Node> Standing(int count)
    {
        var rows = count switch { 10 => 4, 6 => 3, _ => 2 };
        for (var row = rows; row > 0; row--)
            foreach (var x in SideBySide(row, 140)) yield return OnePin(x, (row - (rows + 1) / 2f) * 95, .42f);
    }

    /// <summary>Tents, a big wheel, and people who walk to and fro.</summary>
    static Node[] Around =>
    [
        Pic("🎡", 690, 150, 560),
        Pic("🎪", -700, 20, 470),
        Pic("🎠", 330, 0, 260),
        Pic("🚶🏻‍♀️", 260, -110, 180).Strolls(-420, new C10_L18_V1_Move(), 5),
        Friend("grandma", 820, Pose.Stand, .36f, -190).Strolls(420, new C10_L18_V1_Move_1()),
    ];

    static Node Fair(params IEnumerable<IPiece?> with) => Page(Place.Park, [.. Around, .. with]);
    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Park, Mood.Night),
    [
        Pic("🎡", 690, 150, 560),
        Pic("🎪", -700, 20, 470),
        .. with,
    ]);

    public Node V1() => Story(
        ([("pip happy", "The funfair is here!")], Fair(Friend("pip", -60, Pose.Jump, 1.35f))),
        ([("fox surprised", "What a prize! Who will win the big teddy?")], Fair(Pic(Prize, 330, -40, 560), Friend("fox", -360, Pose.Head, 1.25f))),
        ([("zarir friendly", "It's for a hundred points at bowling. Who's first?")],
            Fair(Pins(420), Friend("zarir", -320, Pose.Hold, 1.3f, holds: "🎱"))),
        ([("fox proud", "I'll hit them all!")],
            Fair(
                Friend("fox", -480, Pose.Throw, 1.25f, holds: "🎱"),
                Pic("🎱", -380, 80, 110).Comes(.4f).Moves(120, 380, .5f, .7f).Moves(480, 130, 1.2f, .5f),
                Pic(Floss, 480, 0, 480),
                Friend("mei", 760, Pose.Head, 1).Feels(Feeling.Surprised))),
        ([("bear worried", "Oops! Too strong!")],
            Fair(
                Friend("bear", -480, Pose.Throw, 1.25f, holds: "🎱"),
                Pic(Coaster, 330, 60, 700),
                Pic("🎱", -380, 100, 110).Comes(.3f).Moves(60, 330, .4f, .6f).Moves(240, 160, 1, .4f).Moves(420, 260, 1.4f, .4f).Moves(620, -60, 1.8f, .4f))),
        ([("mei worried", "I hit nine pins. How many points have I got?"), ("zarir", "Ninety. Nearly!")],
            Fair(Friend("mei", -480, Pose.Point, 1.25f), OnePin(60, -90, .6f), Fallen(80, -290), Friend("zarir", 480, Pose.Write, 1.2f))),
        ([("fox yummy", "I'll try again! My ball tastes good now.")],
            Fair(Friend("fox", -240, Pose.Eat, 1.4f, holds: Floss), Pic("🎱", 300, -270, 160), Pic(Floss, 480, -80, 420))),
        ([("snail shy", "May I push one, too?")],
            Fair(Friend("snail", -500, size: 1.3f), Pic("🎱", -230, -270, 150).Moves(-60, -270, 1, 5).Turns(-120, 1, 5), Pins(560))),
        ([("pip tired", "It's still rolling. Is it Tuesday?")],
            Evening(Friend("pip", -480, Pose.SitOnTheGround, 1.2f), Pic("🎱", 20, -270, 150).Moves(130, -270, 0, 5).Turns(-90, 0, 5), Pins(560))),
        ([("owl", "Shh! The pins are falling asleep!")],
            Evening(
            [
                Friend("owl", -480, Pose.Mouth, 1.2f),
                Pic("💤", 560, 210, 230),
                .. SideBySide(5, 170).Select((x, i) => OnePin(360 + x, -190, .55f).Turns(i % 2 == 0 ? 84 : -84, .5f + i * .5f, .6f)),
            ])),
        ([("zarir happy", "Ten pins! A hundred points for Snail!")],
            Evening(
                Friend("zarir", -360, Pose.Clap, 1.3f),
                Fallen(120, -270),
                Friend("snail", 540, size: 1.2f),
                Text("100", 230, 130, 250, 500, color: Color.Yellow, weight: 800))),
        ([("snail proud", "Thank you! Now I've got a house on my house.")],
            Evening(
                Friend("snail", -40, size: 1.7f),
                Pic(Prize, 90, 230, 430),
                Friend("pip", -640, Pose.Clap, 1.1f),
                Friend("fox", 660, Pose.Cheer, 1.05f))));

    public Node V2()
    {
        var scene = TellAndAsk(
        [
            new(Gate, Gate, "The funfair comes to town once a year.", "It's loud, it's bright, and it leaves on Sunday."),
            Taught("roller coaster", "The roller coaster goes up slowly and down … aaah!", "Hold on to your hat! What are we on?"),
            Taught("bowling", "At bowling you roll a ball at ten pins.", "You need a heavy ball and clean socks."),
            Taught("target", "The middle of the target is red.", "Throw here! It's round and has rings."),
            new(Prize, Prize, "The best player takes the prize home.", "You can't buy it. You must win it."),
            Taught("candy floss", "Candy floss is sugar that wants to be a cloud.", "It's pink, and it sticks to your nose."),
        ], Telling.Photos).ToldOn(
            Page(Place.Park,
                Big(Gate, 110, -90, 470),
                Friend("pip", -420, Pose.Run, .7f).Moves(-110, Ground, .1f, 1.4f)),
            Page(Place.Park,
                Big(Coaster, 70, -110, 500),
                Pic("🐼", -110, 130, 130).Moves(190, -60, .6f, .9f)),
            Page(Place.Room,
                Friend("jun", -130, Pose.Kneel, .8f),
                Pic("10 pins", 250, -130, 290),
                Pic("🎱", -60, -290, 130).Moves(200, -270, .4f, 1.2f)),
            Page(Place.Park,
                Big(Target, 110, -90, 430),
                Pic("🥎", -420, 130, 120).Moves(100, -90, .3f, .6f),
                Pic("💥", 100, -90, 230).Comes(.9f).Leaves(1.5f)),
            Page(Place.Park,
                Friend("rabbit", -80, Pose.Cheer, .85f),
                Big(Prize, 220, -130, 390)),
            Page(Place.Park,
                Friend("bear", -70, Pose.Eat, .8f, holds: Floss),
                Big(Floss, 240, -90, 370)));
        // He passes behind it all, though his place is behind the pages.
        scene.Add(Pic("🚶🏻", 760, -190, 190).Strolls(-380, new C10_L18_V2_Move(), 7)).Lowered = true;
        return scene;
    }

    static Node Stall(Color awning, params IEnumerable<Node> with) => Page(Place.Market,
    [
        Flat("back", 0, 40, 1500, 760, "#FFE9C2", 20),
        .. SideBySide(10, 150).Select((x, i) => Flat("stripe", x, 400, 150, 170, i % 2 == 0 ? awning : Color.White, 40)),
        .. with,
    ]);

    static readonly (string Name, Sprite Picture)[] fun =
        [("roller coaster", PictureOf("roller coaster")), ("bowling", PictureOf("bowling")), ("target", PictureOf("target")), ("candy floss", PictureOf("candy floss")), (Prize, Prize), (Points, Points)];

    public Node V3()
    {
        (string Line, Node Page)[] told =
        [
            ("There are three stalls.",
                Stall(Color.Red, Pic(Target, -480, 60, 330), Pic("🦆", 0, 60, 330), Pic(Floss, 480, 60, 330), Friend("jun", 250, Pose.Cheer, .8f))),
            ("At the first one, you throw at a target.",
                Stall(Color.Blue,
                    Pic(Target, 360, 80, 520),
                    Friend("mei", -420, Pose.Throw, 1.2f),
                    Pic("🥎", -300, 60, 110).Moves(360, 80, .6f, .7f))),
            ("At the second one, you fish for ducks.",
                Stall(Color.Green,
                    Flat("water", 260, -250, 900, 200, "#57BFF5", 60),
                    Pic("🦆", 60, -150, 230),
                    Pic("🦆", 320, -170, 230),
                    Pic("🦆", 560, -150, 230),
                    Friend("pip", -480, Pose.Hold, 1.2f, holds: "🎣"))),
            ("At the last one, Bear eats.",
                Stall(Color.Orange, Friend("bear", -100, Pose.Eat, 1.3f, holds: Floss), Pic(Floss, 460, -100, 400), Pic("🍿", -560, -190, 280))),
        ];
        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("Where is she sitting?", "roller coaster", "Her ears will land later.",
                Page(Place.Hills,
                    Flat("rail", 0, -330, 1700, 40, "#F0525A", 16).Turned(-14),
                    Friend("rabbit", -60, Pose.Cheer, 1.5f, -250).Turned(-14),
                    Pic("💨", 560, 200, 330))),
            ("What's in front of Bear?", "candy floss", "He's in there somewhere.",
                Page(Place.Park,
                    Friend("bear", 0, Pose.Stand, 1.5f),
                    Flat("stick", 0, -330, 44, 420, "#F4E3C3", 20),
                    Pill("cloud", 0, -20, 700, 440, "#FFA9D0"),
                    Pill("cloud", -270, 30, 330, 300, "#FFB9DA"),
                    Pill("cloud", 270, 30, 330, 300, "#FFB9DA"),
                    Pill("cloud", 0, 60, 420, 320, "#FFC9E2"))),
            ("What am I going to play?", "bowling", "They're shaking already.",
                Page(Place.Room, [Pins(360), Friend("jun", -420, Pose.Hold, 1.5f, holds: "🎱")])),
            ("Will you win the big teddy? What is it?",
                Prize, "Snail has one just like it.",
                Stall(Color.Purple, Flat("shelf", 0, -80, 1300, 40, "#A9704A", 10), Pic("🧸", 0, 130, 430), Friend("pip", -500, Pose.PointUp, .9f))),
            ("What does Mei want to hit?", "target", "Right in the middle!",
                Stall(Color.Blue,
                    Pill("dot", 420, 60, 230, 230, Color.Red),
                    Friend("mei", -420, Pose.Throw, 1.3f),
                    Pic("🥎", 60, 120, 130),
                    Pic("💨", -110, 120, 150))),
            ("Zarir writes 8, and then 12. What are they?",
                Points, "And now it's 20.",
                Stall(Color.Green,
                    Flat("board", 260, 60, 620, 420, "#2F7D5C", 30),
                    Text("8  12", 200, 260, 60, 600, color: Color.White, weight: 800),
                    Friend("zarir", -460, Pose.Write, 1.3f))),
        ];
        var quiz = new C10_L18_V31
        {
            sprite = [.. asked.Select((a, i) => i == 0 ? Framed(a.Page) : Later(Framed(a.Page)))],
            cardTransList = [.. fun.Zip(SideBySide(6, 232), (f, x) => CardNode(f.Name, 214, 200, 215 + x, -240))],
        };
        quiz.Knows([.. fun.Select(f => (f.Name, (Sprite?)f.Picture))], [.. asked.Select(a => (a.Line, a.Answer, a.Reply, ""))]);
        var after = Later("quiz", Scene(quiz, [Host(), .. quiz.sprite, .. quiz.cardTransList]));
        var part = new C10_L18_V3
        {
            quiz = after,
            data = [.. told.Select(t => new Data { obj = Later(t.Page), txt = [t.Line], sound = [Spoken(t.Line)] })],
        };
        return On(Place.Market, Scene(part, [.. part.data.Select(d => d.obj), after]));

        static Node Framed(Node page) => Panel("picture", 215, 130, 864, 498, Color.White, new Springy(), Photo(page, 0, 0, 840));
    }

    public Node V4() => Dialogue(
        ("panda scared", "Is the roller coaster very fast?", "🎢 at 0 160 size 1.6"),
        ("jun happy", "No! It's like a bus."),
        ("panda", "A slow bus?", "🎢 becomes 🚌"),
        ("jun shy", "A bus that falls off a mountain.", "🎢 turns 40"),
        ("panda worried", "Then I'll hold your hand.", "🎢 becomes 🎢, 🎢 turns 0"),
        ("panda shouts up 160", "AAAAAAAH!", "jun up 200, jun cheer"),
        ("jun sick", "I want to go home.", "jun down 200, jun sitontheground, panda down 160"),
        ("panda jumps", "I'll try again! And again!"));

    public Node V5()
    {
        (string Name, Sprite Picture, int Worth)[][] throws =
        [
            [("red", "red target", 5), ("blue", "blue target", 4), ("green", "green target", 3), ("yellow", "yellow target", 2)],
            [("ten pins", "10 pins", 10), ("six pins", "6 pins", 6), ("three pins", "3 pins", 3), ("no pins", "no pins", 0)],
            [("fish", "🐟", 5), ("frog", "🐸", 4), ("duck", "🦆", 2), ("crab", "🦀", 1)],
            [("hat", "🎩", 5), ("bucket", "🪣", 3), ("basket", "🧺", 2), ("boot", "🥾", 1)],
        ];
        (string Who, string Hello, (string Line, string Answer)[] Throws)[] players =
        [
            ("pip", "Here's Pip! Her arms are short, but her heart is big.",
                [
                    ("She aims at the red target. Hit!", "red"),
                    ("Her ball hits three pins.", "three pins"),
                    ("The ring lands on something that quacks.", "duck"),
                    ("Into the hat! It was Dad's.", "hat"),
                ]),
            ("bear", "Next is Bear. Please stand back!",
                [
                    ("He wanted blue, but he hit green.", "green"),
                    ("Boom! Only four of the ten pins are still standing.", "six pins"),
                    ("The ring hangs on an angry claw.", "crab"),
                    ("Splash! There was water in it.", "bucket"),
                ]),
            ("rabbit", "Now comes Rabbit. She never stands still.",
                [
                    ("The colour of a lemon!", "yellow"),
                    ("Not one pin is standing!", "ten pins"),
                    ("It's green, and it can jump like her.", "frog"),
                    ("It smells of feet in there.", "boot"),
                ]),
            ("snail", "And Snail, the champion!",
                [
                    ("Her ball takes an hour and hits the sky's colour.", "blue"),
                    ("This one is still rolling. Nothing has fallen yet.", "no pins"),
                    ("It has fins and no legs.", "fish"),
                    ("Somebody had bread and apples in it.", "basket"),
                ]),
        ];
        Sprite[] thrown = ["🥎", "🎱", "⭕", "🏀"];
        Node[][] cards = [.. throws.Select(t => t.Zip(SideBySide(4, 330), (c, x) => CardNode(c.Name, 300, 290, 215 + x, -185)).ToArray())];
        var part = new C10_L18_V5
        {
            cards = [.. throws.SelectMany(t => t.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture }))],
            cardTransList = [.. cards.SelectMany(c => c)],
            problems = [.. players.SelectMany(p => p.Throws.Select(t => Ask(t.Line, t.Answer)).Prepend(Ask(p.Hello)))],
            BtnGroup = [.. cards.Select((c, i) => i == 0 ? Group("cards", 0, 0, 0, 0, c) : Later(Group("cards", 0, 0, 0, 0, c)))],
            // What flies lies ready.
            StrikeGroup = [.. thrown.Select((ball, i) => i == 0 ? Ready(ball) : Later(Ready(ball)))],
            ValueGroup = [.. players.SelectMany(p => p.Throws.Select((t, i) => Later(Text(
                $"{throws[i].First(c => c.Name == t.Answer).Worth}",
                110, 290 + i * 165, 270, 150, color: Color.White, weight: 800))))],
            // Whoever's turn it is stands there, and does something else with every throw.
            obj = [.. players.SelectMany(p => new[]
            {
                Pose.Wave,
                Pose.Throw,
                Pose.Push,
                Pose.Throw,
                Pose.PointUp,
            }.Select((pose, i) => Player(p.Who, i == 2 ? Pose.Kneel : pose)))],
        };
        foreach (var later in part.obj.Skip(1)) later.Hide();
        return On(Place.Market, Scene(part,
        [
            Flat("board", 537, 265, 720, 220, "#2F7D5C", 30),
            .. Enumerable.Range(0, 4).Select(i => Pic(thrown[i], 290 + i * 165, 345, 56)),
            .. part.ValueGroup,
            Flat("podium", -190, -15, 430, 70, Color.Orange, 24),
            .. part.obj,
            .. part.StrikeGroup,
            .. part.BtnGroup,
            Friend("zarir", -800, Pose.Shout, .62f),
        ]));

        static Node Ready(Sprite ball) => Pic(ball, 70, 80, 120);
        static Node Player(string who, Pose pose) => who == "snail" ? Friend(who, -190, size: .72f, y: 20) : Friend(who, -190, pose, .76f, 18);
    }

    public Node V6()
    {
        var fox = Friend("fox", -620, Pose.Think, .8f);
        var part = new C10_L18_V6();
        // Fox tries everything, and comes back each time.
        Node Ride(string name, Sprite picture, float x, float y, float size, params IEnumerable<IPiece?> with) => Playing(name, x, y, size, size,
            Pic(picture, x, y, size), [new Instead { of = fox }, .. with]);
        var scene = part.Finds(Place.Park,
            [Friend("pip", -830, Pose.Hold, .66f, holds: "🎟️"), fox],
            [
                Ride("big wheel", "🎡", 10, 115, 470,
                    Pic("🎡", 10, 115, 470),
                    Pic("🦊", 10, -55, 130).Moves(-130, 125, .1f, .8f).Moves(10, 305, .9f, .8f)),
                Ride("roller coaster", PictureOf("roller coaster"), 620, 115, 470,
                    Pic(Coaster, 620, 115, 470),
                    Pic("🦊", 420, 275, 130).Moves(560, 135, .6f, .5f).Moves(700, 175, 1.1f, .3f).Moves(850, -15, 1.4f, .5f)),
                Ride("candy floss",
                    Floss, -360, -170, 260,
                    Friend("fox", -360, Pose.Eat, .72f, holds: Floss),
                    Pill("pink", -360, -60, 170, 130, "#FF9EC490").Comes(.8f)),
                Ride("bowling", PictureOf("bowling"), -40, -215, 250,
                    Pic("10 pins", 130, -180, 190),
                    Friend("fox", -90, Pose.Walk, .62f),
                    Pic("👞", -140, -320, 170),
                    Pic("👞", -20, -320, 170)),
                Ride("drums", "🥁", 370, -215, 240, Friend("fox", 370, Pose.Drum, .72f), Pic("💥", 520, -60, 150).Comes(.4f)),
                Ride(Ghost, Ghost, 760, -190, 300,
                    Pic("🚂", 730, -230, 230),
                    Pic("👻", 800, -80, 170).Moves(890, 330, .5f, .9f),
                    Friend("fox", 620, Pose.Shout, .55f)),
            ],
            ("I want to see the whole town from above.", "big wheel", "I can see my window!"),
            ("I want something sweet on a stick.", "candy floss", "Now I'm a pink fox."),
            ("I want to hold my tummy and scream!", "roller coaster", "Can we do it again? Oh. No ticket."),
            ("I'd like to roll a ball in borrowed shoes.", "bowling", "They're much too big."),
            ("I'd like somebody to say boo.", Ghost, "The ghost was more scared than me."),
            ("I want to make a lot of noise.", "drums", "Boom, says the funfair. Goodnight!"));
        part.problems =
        [
            "pip".Asks("I've got one ticket left.", ""),
            "fox".Asks("And I've got one tummy left. Help us to choose!", ""),
            .. part.problems,
        ];
        return scene.Calm();
    }

    public Node V7()
    {
        (string Who, string Line, string[] Numbers, string Sum, string Right, string Wrong)[] asked =
        [
            ("pip",
                "How many points have I got? Here they are: 5, 3, 2 and 5!",
                ["5", "3", "2", "5"],
                "15", "Fifteen! That's a small teddy.", "Use your fingers. And mine!"),
            ("bear", "Mine are 3, 6, 1 and 3.", ["3", "6", "1", "3"], "13", "Thirteen! That's a balloon.", "Begin with the six."),
            ("rabbit", "2, 10, 4 and 1! Quick!", ["2", "10", "4", "1"], "17", "Seventeen! I'm the winner!", "Slower than me, please."),
            ("snail", "I have 4, nothing, 5 and 2.",
                ["4", "0", "5", "2"],
                "11", "Eleven. And my ball is still rolling.", "Nothing is zero, my friend."),
            ("pip",
                "Bear and I are a team. What have we got, 15 and 13?",
                ["15", "13"],
                "28", "Twenty-eight! We can share a big lollipop.", "First the tens, then the rest."),
            ("rabbit",
                "Snail and I are one, too: 17 and 11!",
                ["17", "11"],
                "28", "The same! Then it's a party for four.", "Look at the tens first."),
        ];
        var part = new C10_L18_V7
        {
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line, a.Who),
                _answer = a.Sum,
                _wrongDescription = a.Wrong,
                _wrongAudio = Spoken(a.Wrong, a.Who),
            })],
            ansText = [.. asked.Select(a => a.Right)],
            ansAudio = [.. asked.Select(a => Spoken(a.Right, a.Who))],
            obj = [.. asked.Select((a, i) =>
            {
                var seen = Group("player", 0, 0, 0, 0,
                [
                    a.Who == "snail" ? Friend("snail", -690, size: .95f) : Friend(a.Who, -700, Pose.Point, 1.05f),
                    Flat("board", 215, 170, 1240, 380, "#2F7D5C", 40),
                    .. SideBySide(a.Numbers.Length, 1100f / a.Numbers.Length).SelectMany((x, n) => new[]
                    {
                        Text(a.Numbers[n], 190, 215 + x, 190, 300, color: Color.White, weight: 800),
                        n == 0 ? Text("", 100, 0, 0, 100) : Text("+", 130,
                            215 + x - 550f / a.Numbers.Length, 190, 120, color: Color.Yellow, weight: 800),
                    }),
                ]);
                return i == 0 ? seen : Later(seen);
            })],
        };
        var line = TypingLine(out var field, 80, -190, 560, 3);
        field.DigitsOnly = true;
        field.Submitted.Add(part.OnEnter);
        part.value = field;
        return On(Place.Playground,
            Scene(part, [.. part.obj, line, TextButton("send", "OK", 520, -190, 240, 150, Color.Green, part.BtnSubmitClicked)]));
    }

    public Node V8() => PuzzleScenes.Of(new WordPuzzle1(), Place.Hills, "Touch a picture, and bring its letters!", 118,
        Group("feast", 0, 0, 0, 0,
            Pic("🎡", 560, 120, 620),
            Friend("fox", -160, Pose.Cheer, 1.1f),
            Friend("snail", 240, size: .9f),
            Pic(Prize, 290, 20, 260)),
        new("win", "🏆", "You get the prize. You … it!", 1, 0),
        new("hit", PictureOf("hit"), "The ball touches the target. It's a …", 6, 0),
        new("aim", Target, "One eye shut! First you do this, then you throw.", 1, 1),
        new("pin", Pin, "It's white, it stands with nine friends, and it falls.", 6, 1),
        new("fun", "😄", "You laugh, and you don't want to go home. It's …", 1, 2),
        new("run", Doing("rabbit", Pose.Run), "Walk, but faster!", 6, 2),
        new("toy", "🧸", "A teddy is one, and a ball is one.", 1, 3),
        new("ring", "💍", "You can wear it, or throw it over a duck.", 6, 3));

    public Node V9()
    {
        (string Name, Sprite Picture)[][] groups =
        [
            [(Gate, Gate), ("zoo", "🦁"), ("school", "🏫")],
            [("candy floss", PictureOf("candy floss")), ("target", PictureOf("target")), (Points, Points)],
            [("bowling", PictureOf("bowling")), ("chess", "♟️"), ("football", "⚽")],
            [(Prize, Prize), ("ball", "🏐"), ("bird", "🐦")],
            [("roller coaster", PictureOf("roller coaster")), ("bus", "🚌"), ("train", "🚆")],
            [(Points, Points), ("flowers", "💐"), ("names", "✍️")],
            [(Hit, Hit), ("sleep", "😴"), ("swim", "🏊")],
            [("I'll try again.", Doing("fox", Pose.Throw)), ("Goodnight.", "🌙"), ("I'm a pin.", Pin)],
            [("How many points have I got?", Points), ("What's the time?", "🕐"), ("Where's my hat?", "🎩")],
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("It comes once a year with lights and music.", Gate, "See you next year!"),
            ("Which one is pink and sweet?", "candy floss", "Wash your nose, Fox!"),
            ("And which one has rings and a red middle?", "target", "Ping!"),
            ("The ball rolled, and the pins slept. What did Snail play?", "bowling", "Zzz … clack!"),
            ("It sat on Snail's shell in the end.", Prize, "Teddy likes the view."),
            ("It climbs slowly, and then everybody screams.", "roller coaster", "Panda is still on it."),
            ("Zarir writes them on the board.", Points, "Fifteen, thirteen, seventeen …"),
            ("The ball touches the red middle. What is that?", Hit, "Bravo!"),
            ("Fox missed. What does he say?", "I'll try again.", "And again, and again!"),
            ("You want to know if you've won. What do you ask?", "How many points have I got?", "Ten out of ten!"),
        ];
        Node[][] cards = [.. groups.Select((group, g) => group.Zip(SideBySide(3, 450), (c, x) =>
        {
            // The right one isn't always the first.
            var at = SideBySide(3, 450).ElementAt((Array.IndexOf(group, c) + g) % 3);
            var card = CardNode(c.Name, 420, 360, 215 + at, -125);
            (card["face"]["Image"].Position, card["face"]["Image"].Size) = (new(0, 38), new(-150, -150));
            card["face"].Add(Text(c.Name, 46, 0, c.Name.Length > 18 ? -116 : -132, 390, 124, weight: 800));
            return card;
        }).ToArray())];
        var part = new C10_L18_V9
        {
            images = [.. new Sprite[] { Gate, Coaster, Bowling, Target, Prize, Floss }.Zip(
                SideBySide(6, 232),
                (picture, x) => Later(Panel("photo", 215 + x, 230, 200, 200, Color.White, new PopUp(), Pic(picture, 0, 0, 170))))],
            BtGroups = [.. cards.Select((c, i) => Later(Group("cards", 0, 0, 0, 0, c)))],
            cardTransList = [.. cards.SelectMany(c => c)],
            cards = [.. groups.SelectMany(group => group.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture }))],
            problems =
            [
                Ask("What a day! Do you remember everything?"),
                "snail".Asks("Take your time. I do.", ""),
                .. asked.Select(a => Ask(a.Line, a.Answer)),
            ],
        };
        foreach (var (_, answer, reply) in asked)
            foreach (var card in part.cards.Where(c => c._identifier == answer)) (card._rightdescription, card._rightaudio) = (reply, Spoken(reply));
        return WithCounter(On(Place.Beach, Scene(part, [Host(), .. part.images, .. part.BtGroups])), part, Grows.Ship);
    }
}
