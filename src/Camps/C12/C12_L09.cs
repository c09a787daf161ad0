using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Two red envelopes for New Year: Pip's money sleeps in a pig, and Fox's makes music until it rains.</summary>
public sealed class C12_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Save or spend?", "🧧");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Market,
        Place.Airport,
        Place.Shop,
        Place.Library,
        Place.Station,
        Place.Bedroom,
        Place.Kitchen,
        Place.Street,
    ];

    public override string[] Hosts => ["pip", "grandma", "owl", "dad", "owl", "fox", "pip", "mum", "fox"];

    public override Word[] Words =>
    [
        new("pocket money", "👛"),
        new("save up", "piggy-bank"),
        new("spend", "🛍️"),
        new("yuan", Yuan),
        new("pound", Pound),
        new("euro", Euro),
        new("exchange", Exchange),
    ];

    public override Phrase[] Phrases => ["How much have you saved?", "I've saved two hundred yuan.", "I haven't spent it yet."];

    public override Phrase[] Tale => ["Fox spends all his New Year money in one day.", "Pip has saved hers, and buys what they both need now: an umbrella."];

    const string Purse = "purse with coins",
    Yuan = "yuan note",
    Pound = "pound note",
    Euro = "euro note",
    Dollar = "dollar note",
    Exchange = "two notes change places",
        Bags = "Fox under his bags", Pig = "piggy-bank", Moth = "empty purse", Slippers = "slippers";

    [ModuleInitializer]
    internal static void Paint()
    {
        Paper(Yuan, "¥", "#F2647A");
        Paper(Pound, "£", "#9B6BD6");
        Paper(Euro, "€", "#3D9BFF");
        Paper(Dollar, "$", "#57C568");
        Sprite.Paint(Purse, () =>
        [
            Pic("🪙", -120, 110, 190),
            Pic("🪙", 40, 150, 190),
            Pic("🪙", 160, 90, 180),
            Pic("👛", 0, -70, 480),
        ]);
        Sprite.Paint(Moth, () => [Pic("👛", 0, -90, 440), Pic("🦋", 90, 190, 190)]);
        Sprite.Paint(Exchange, () =>
        [
            Pic(Yuan, -110, 130, 360),
            Pic(Pound, 110, -130, 360),
            Stroke("M 150 -190 Q 260 -120 220 -10", 26, Color.Orange),
            Cut("M 190 -20 L 260 -20 L 222 40 Z", 10, Color.Orange),
            Stroke("M -150 190 Q -260 120 -220 10", 26, Color.Orange),
            Cut("M -190 20 L -260 20 L -222 -40 Z", 10, Color.Orange),
        ]);
        Sprite.Paint(Bags, () =>
        [
            Friend("fox", 0, Pose.Carry, .86f, -290, holds: "🛍️"),
            Pic("🛍️", -190, -180, 230),
            Pic("🛍️", 200, -170, 230),
            Pic("🎁", 0, 230, 170),
        ]);

        static void Paper(string name, string sign, Color color) => Sprite.Paint(name, () =>
        [
            Flat("note", 0, 0, 596, 430, color, 36),
            Flat("inner", 0, 0, 536, 370, color.Lighter(.55f), 24),
            Oval(0, 0, 310, 310, Color.White),
            Text(sign, 290, 0, 0, 310, 320, color.Darker(.25f), weight: 800),
            Text("100", 76, -185, 130, 150, color: color.Darker(.35f), weight: 800),
            Text("100", 76, 185, -130, 150, color: color.Darker(.35f), weight: 800),
        ]);
    }

    static Node NewYear(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Street, Mood.Evening),
        [Pic("🏮", -760, 380, 210), Pic("🏮", -480, 430, 190), Pic("🏮", 480, 430, 190), Pic("🏮", 760, 380, 210), .. with]);

    static Node Rain(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Street, Mood.Rain), with);

    public Node V1() => Story(
        ([("grandma happy", "Happy New Year! Here's a red envelope for each of you.")],
            NewYear(Friend("grandma", -420, Pose.Hold, 1.25f, holds: "🧧"), Friend("pip", 160, Pose.Bow, 1.2f), Friend("fox", 540, Pose.Jump, 1.15f))),
        ([("pip happy", "Two hundred yuan! I'll save up for something useful.")],
            NewYear(Friend("pip", -360, Pose.Hold, 1.4f, holds: "🧧"), Pic(Yuan, 260, 130, 480).Comes(.3f), Pic(Yuan, 400, -60, 480).Comes(.6f))),
        ([("fox happy", "Two hundred yuan! I'll spend it before lunch!")],
            NewYear(Friend("fox", 640, Pose.Run, 1.35f).Walks(-420, .3f), Pic("🧧", 700, 120, 200).Moves(-300, 160, .3f, 1.6f))),
        ([("fox proud", "A hat for my hat! A trumpet! A bag for all my bags!")],
            NewYear(
                Friend("fox", 0, Pose.Hold, 1.3f, holds: "🎺", wears: "🎩"),
                Pic("👒", 10, 420, 210),
                Pic("🛍️", -330, -190, 300),
                Pic("🛍️", 330, -190, 300),
                Pic("🛍️", -580, -230, 250),
                Pic("🛍️", 580, -230, 250))),
        ([("pip", "I haven't spent anything yet.")],
            NewYear(Friend("pip", -360, Pose.Hold, 1.35f, holds: "🪙"), Pic(Pig, 320, -80, 620), Pic("🪙", 330, 420, 130).Moves(330, 190, .4f, .8f))),
        ([("fox happy", "Pip, your money just sleeps. Mine makes music!")],
            NewYear(
                Friend("fox", -300, Pose.Hold, 1.12f, holds: "🎺", wears: "🎩"),
                Pic("🎵", -20, 190, 170).Moves(130, 330, .3f, 1.4f),
                Pic(Pig, 460, -190, 330),
                Pic("💤", 600, 60, 170),
                Friend("pip", 760, Pose.Ears, 1))),
        ([("mouse worried", "Look at that cloud! It has a beard of rain!")],
            Page(new Backdrop(Place.Street, Mood.Evening),
                Pic("🌧️", 320, 200, 780).Moves(120, 220, .3f, 2.4f),
                Friend("mouse", -460, Pose.PointUp, 1.6f).Looks(8, 8))),
        ([("fox sad", "My hat's hat is wet, and my trumpet is full!")],
            Rain(
                Friend("fox", -160, Pose.Hold, 1.12f, holds: "🎺", wears: "🎩"),
                Stroke("M 0 0 Q 150 -190 330 220", 34, "#58BFFF").At(-70, -30),
                Oval(280, -290, 420, 80, "#58BFFF99"),
                Pic("🛍️", 620, -230, 260))),
        ([("fox worried", "I need an umbrella, but I've spent everything.")],
            Rain(Friend("fox", -330, Pose.Shoulders, 1.35f), Pic("👛", 330, -120, 520), Pic("🦋", 330, 30, 150).Moves(600, 360, .5f, 1.8f))),
        ([("pip friendly", "How much have you saved, Fox?")],
            Rain(
                Pic("☂️", 60, 215, 650).Comes(.3f),
                Friend("pip", -170, Pose.PointUp, 1.2f),
                Friend("fox", 260, Pose.Shoulders, 1.05f).Feels(Feeling.Shy))),
        ([("fox happy", "Nothing! But I have you, and you have an umbrella.")],
            Rain(Pic("☂️", 0, 230, 650), Together("fox", Pose.Hug, "pip", 0, 1.1f))),
        ([("pip laughs", "And your trumpet is useful, too.")],
            Rain(
                Pic("☂️", -360, 250, 660),
                Friend("pip", -500, Pose.Laugh, 1.1f),
                Friend("fox", -180, Pose.Clap, 1.05f),
                Pic("🎺", 400, -170, 520).Turned(40),
                Pic("🦆", 500, 60, 260).Bobs(0, 26, .4f, .5f))));

    public Node V2() => LookFirst.ThenTap(new C12_L09_V2(), Place.Market,
        [
            ("rabbit proud", "I get five yuan of pocket money every week. / I've saved it all.",
                Page(Place.Market, Friend("rabbit", -300, Pose.Hold, 1.4f, holds: "🪙"), Pic(Purse, 380, -60, 560))),
            ("bear content", "I spend mine on honey buns. / They don't last long.",
                Page(Place.Market, Friend("bear", -260, Pose.Eat, 1.35f, holds: "🧁"), Pic("🍯", 330, -200, 330), Pic("crumbs", 640, -230, 300))),
            ("zarir worried", "I've hidden my money so well / that I can't find it.",
                Page(Place.Market,
                    Friend("zarir", -240, Pose.Head, 1.4f),
                    Pic("soup", 260, -220, 260),
                    Pic("🕰️", 520, -160, 380),
                    Pic("🔍", 760, 60, 260))),
        ],
        [],
        [
            Findable("Rabbit", Doing("rabbit", Pose.Hold, "👛"), -450, -30, 560),
            Findable("Bear", Doing("bear", Pose.Eat, "🧁"), 80, -30, 560),
            Findable("Zarir", Doing("zarir", Pose.Think), 610, -30, 540),
        ],
        [
            Ask("Somebody has a full purse / and no sticky paws.", "Rabbit"),
            Ask("Who has looked under the bed, / behind the clock / and in the soup?", "Zarir"),
            Ask("His pocket money was sweet, / and now it's gone.", "Bear"),
            Ask("Who can buy a kite / at the end of the month?", "Rabbit"),
        ]).InTurn();

    public Node V3()
    {
        string[] homes = ["I live in China.", "I live in Britain, under an umbrella.", "I live in Paris and in Rome.", "I live in New York."];
        return LookFirst.ThenTap(new C12_L09_V3 { wrongDescriptions = homes, wrongAudios = Spoken(homes) }, Place.Airport, Staging.Gallery,
            [
                ("owl", "In China we pay with yuan. That's this red one.",
                    Page(Place.Airport, Friend("owl", -460, Pose.Point, 1.3f), Pic(Yuan, 300, 130, 560), Pic("great-wall", 300, -200, 460))),
                ("fox happy", "In Britain they pay in pounds. The purple one is mine!",
                    Page(Place.Airport,
                        Friend("fox", -420, Pose.Hold, 1.3f, holds: Pound),
                        Pic("clock-tower", 300, -20, 640),
                        Pic("☂️", 700, -160, 300))),
                ("mei", "In Paris and Rome people pay in euros.",
                    Page(Place.Airport,
                        Friend("mei", -460, Pose.Point, 1.3f),
                        Pic(Euro, 300, 150, 560),
                        Pic("🥐", 130, -200, 300),
                        Pic("🍕", 520, -200, 300))),
                ("jun", "Before a journey we exchange our money.",
                    Page(Place.Airport, Friend("jun", -420, Pose.Read, 1.3f), Pic(Exchange, 340, 30, 700))),
            ],
            [("yuan", PictureOf("yuan")), ("pounds", Pound), ("euros", Euro), ("dollars", Dollar)],
            [
                Ask("Emma is visiting the Great Wall. / What does she pay with?", "yuan").Reply("Right, the tea costs ten yuan."),
                Ask(
                    "We're in London, and it's raining. / The umbrella costs twelve what?",
                    "pounds").Reply("Twelve pounds! Fox, where's your trumpet?"),
                Ask("I want an ice cream in Rome. / Which note do I need?", "euros").Reply("Two euros, and it's lemon."),
                Ask("Luis's cousin sells burgers in New York. / What's in his till?", "dollars").Reply("Dollars, and a little ketchup."),
            ]).InTurn();
    }

    public Node V4()
    {
        (string Name, Sprite Picture, int Price, string Line)[] goods =
        [
            ("kite", "🪁", 40, "Good afternoon! The kite is forty yuan."),
            ("torch", "🔦", 25, "The torch is twenty-five, with light."),
            ("pig", Pig, 15, "This pig costs fifteen, and it only eats coins."),
            ("book", "📘", 30, "The book is thirty, and you can use it twice."),
            ("ball", "⚽", 10, "And the ball is ten, because it's a little flat."),
        ];
        Pose[] poses = [Pose.Wave, Pose.PointUp, Pose.Point, Pose.Clap, Pose.Shoulders];
        float[] row = [-350, -70, 210, 490, 770];
        return LookFirst.ThenTap(new C12_L09_V4(), Place.Shop,
            [.. goods.Select((g, i) => ("dad", g.Line, Page(Place.Shop,
                Friend("dad", -480, poses[i], 1.15f),
                Flat("counter", 330, -240, 900, 230, "#B97B4B", 24),
                Pic(g.Picture, 330, 110, 470).Wobbles(6, .4f),
                PriceTag($"¥{g.Price}", 690, -60, 150))))],
            [Host(), Flat("counter", 240, -245, 1420, 190, "#B97B4B", 24)],
            [
                .. goods.Select((g, i) =>
                {
                    var y = 20 + i % 2 * 60;
                    var tag = PriceTag($"¥{g.Price}", row[i], -155, 88);
                    var thing = Pic(g.Picture, row[i], y, 250);
                    // What is bought shows what it can do.
                    return Spot(g.Name, row[i], y, 250, 250, AsOne(Pic(g.Picture, row[i], y, 250), tag), g.Name switch
                    {
                        "kite" => thing.Moves(-150, 390, .1f, 1.2f),
                        "torch" => AsOne(Oval(row[i] - 120, y + 120, 260, 260, "#FFE27AB0").Comes(.2f), thing),
                        "pig" => AsOne(Pic("🪙", row[i], y + 330, 100).Moves(row[i], y + 70, .1f, .6f).Leaves(.7f), thing.Bobs(0, 40, .8f)),
                        "book" => AsOne(thing.Leaves(.2f), Friend("rabbit", row[i], Pose.Read, .6f, -145).Comes(.2f)),
                        _ => AsOne(thing.Leaves(.2f), Friend("panda", row[i], Pose.Sit, .6f, -145).Comes(.2f)),
                    });
                }),
            ],
            [
                Ask("I've saved forty yuan exactly. What flies home with me?", "kite").Reply("Hold it tight. It's windy!"),
                Ask("Mouse has fifteen, and she wants to save up more.", "pig").Reply("Now the pig is hungry, and the purse is empty."),
                Ask("It's the cheapest, but it doesn't bounce.", "ball").Reply("Pfff! You can sit on it."),
                Ask("I'll spend thirty and read all night.", "book").Reply("Two hundred pages about carrots."),
                Ask("But how? My lamp is broken! What else do I need?", "torch").Reply("Good night! I mean: good morning!"),
            ]);
    }

    public Node V5() => LookFirst.ThenTap(new C12_L09_V5(), Place.Library,
        [
            ("owl", "Panda wanted a drum. / Every week he put two yuan into a sock. / After a year the sock could drum.",
                Page(Place.Room,
                    Friend("panda", -300, Pose.Drum, 1.3f),
                    Pic("🧦", 400, -60, 520).Bobs(0, 30, .5f),
                    Pic("🪙", 300, 260, 130),
                    Pic("🪙", 460, 300, 130))),
            ("owl", "Snail saved up for a fast car. / When she reached the shop, / it was a museum.",
                Page(Place.Museum,
                    Pic("🏎️", 280, 10, 700),
                    Pic("🕸️", 560, 20, 260),
                    Pic("🕸️", 60, -40, 200),
                    Friend("snail", -460, Pose.Head, 1.3f).Feels(Feeling.Surprised))),
            ("owl", "Jun spent his pocket money on seeds. / Now he sells tomatoes / and has more money than before.",
                Page(Place.Garden,
                [
                    Friend("jun", -460, Pose.Water, 1.25f),
                    .. InRows(20, 5, 165, 155, 400, 110).Select((at, i) => Pic("🍅", at.X + i % 2 * 20, at.Y, 160).Comes(.3f + i * .06f)),
                ])),
            ("owl", "Mouse found a coin as big as a plate. / She didn't spend it. / She eats from it every day.",
                Page(Place.Kitchen, Pic("🪙", 240, -190, 560), Pic("🧀", 240, -60, 260), Friend("mouse", -330, Pose.Eat, 1.6f, holds: "fork"))),
        ],
        [Host(Pose.Read)],
        [
            Spot("Panda", -400, -140, 330, 420,
                Friend("panda", -400, Pose.Stand, .95f),
                Friend("panda", -400, Pose.Drum, .95f),
                Pic("🧦", -400, 250, 190).Bobs(0, 40, .2f).Bobs(0, 40, .8f),
                Pic("🪙", -290, 330, 80).Comes(.4f)),
            Spot("Snail", -20, -180, 330, 330,
                Friend("snail", -20, size: 1.1f),
                Pic("🏎️", 0, 130, 360).Comes(.1f),
                Pic("🕸️", 100, 170, 130).Comes(.5f),
                Friend("snail", -20, size: 1.1f).Feels(Feeling.Surprised)),
            Spot("Jun", 370, -140, 330, 420,
                Friend("jun", 370, Pose.Stand, .95f),
                [
                Friend("jun", 370, Pose.Water, .95f),
                .. InRows(6, 3, 110, 105, 380, 310).Select((at, i) => Pic("🍅", at.X, at.Y, 110).Comes(.2f + i * .15f)),
            ]),
            Spot("Mouse", 760, -180, 290, 330,
                Friend("mouse", 760, Pose.Stand, 1.05f),
                Friend("mouse", 760, Pose.Eat, 1.05f, holds: "fork"), Pic("🪙", 760, 200, 240).Comes(.1f), Pic("🧀", 760, 230, 130).Comes(.4f)),
        ],
        [
            Ask("Who has turned money into vegetables and back?", "Jun").Reply("And on Sundays there's soup."),
            Ask("Who keeps money where others keep a foot?", "Panda").Reply("His other foot is cold."),
            Ask("Who came a little late?", "Snail").Reply("Forty years, to be exact."),
            Ask("Whose breakfast lies on a coin?", "Mouse").Reply("The richest cheese in town."),
        ]).InTurn();

    public Node V6()
    {
        (string Written, string Answer, string Reply)[] asked =
        [
            ("From China to Britain", "yuan,pounds", "You exchange yuan for pounds."),
            ("From Britain to Italy", "pounds,euros", "You exchange pounds for euros."),
            ("Two homes for coins", "purse,pig", "One is for spending, and one is for saving."),
            ("From Italy to New York", "euros,dollars", "You exchange euros for dollars."),
        ];
        (string Name, Sprite Picture)[] cards =
        [
            ("yuan", PictureOf("yuan")),
            ("purse", "👛"),
            ("euros", Euro),
            ("pounds", Pound),
            ("pig", Pig),
            ("dollars", Dollar),
        ];
        var part = new C12_L09_V6 { quizItemsList = [.. asked.Select(a => Later(Board(a.Written)))] };
        return LookFirst.ThenTap(part.Then("Read the board, and find the two right cards."), Place.Station,
            [
                ("mouse", "Welcome to the exchange! You give me one kind, and I give you another.",
                    Page(Place.Station,
                        Flat("desk", 300, -190, 900, 330, "#B97B4B", 24),
                        Friend("mouse", 300, Pose.Wave, 1.5f, -60).InAHole(),
                        Pic(Exchange, -420, 30, 520))),
                ("fox", "I'd like to exchange my trumpet.",
                    Page(Place.Station, Friend("fox", -360, Pose.Hold, 1.3f, holds: "🎺"), Flat("desk", 360, -190, 800, 330, "#B97B4B", 24),
                        Friend("mouse", 360, Pose.Shoulders, 1.5f, -60).InAHole().Feels(Feeling.Surprised))),
                ("mouse friendly", "Only money, sir. But you play beautifully.",
                    Page(Place.Station, Friend("fox", -360, Pose.Bow, 1.3f), Pic("🎵", -60, 260, 190), Flat("desk", 360, -190, 800, 330, "#B97B4B", 24),
                        Friend("mouse", 360, Pose.Clap, 1.5f, -60).InAHole())),
            ],
            [Host(Pose.Think)],
            [.. cards.Zip(
                InRows(6, 3, 440, 250, 215, -55),
                (c, at) => Panel(c.Name, at.X, at.Y, 400, 225, Color.White, RightMark(400, 225), Pic(c.Picture, 0, 0, 250), WrongSign(110)))],
            [.. asked.Select(a => new Question { _questionText = "", _answer = a.Answer }.Reply(a.Reply))]);

        static Node Board(string written) => Panel("board", 215, 315, 1100, 150, "#25305A",
            Text(written, 84, 0, 0, 1060, color: Color.Yellow, weight: 800));
    }

    public Node V7() => Dialogue(
        ("pip friendly", "How much have you saved this week, Fox?", "pip at -460, 🌧️ at 0 330 size .7, fox holds 👟"),
        ("fox proud", "I've saved three yuan! They're in my shoe.", "fox toes"),
        ("pip surprised", "And your pocket money? Have you spent it?"),
        ("fox jumps happy", "I haven't spent it yet. It's in the other shoe!", "🪙 at 300 -300 size .5"),
        ("pip laughs", "Now the whole town can hear how rich you are.", "🔔 at 0 60 size .7, fox dances, pip ears"),
        ("fox tired sleepinbed", "Then I'll save in bed. Good night, shoes!", "🔔 goes, 🪙 goes, pip waves"));

    public Node V8()
    {
        var part = new C12_L09_V8 { till = Till("¥0", -300, 130, 400), amounts = ["¥200", "¥9", "¥209", "¥109", "¥0"] };
        return LookFirst.ThenTap(part, Place.Kitchen,
            [
                ("mum", "Let's count what we've all saved for Grandpa's present.",
                    Page(Place.Kitchen, Friend("mum", -300, Pose.Write, 1.25f), Pic("🎁", 460, -150, 430))),
                ("pip effort", "I've saved two hundred yuan.",
                    Page(Place.Kitchen,
                        Friend("pip", -300, Pose.Cheer, 1.4f),
                        Pic(Pig, 330, 60, 560).Turned(-150).Wobbles(170, .3f),
                        Pic(Yuan, 330, -280, 330).Comes(1))),
                ("fox proud", "I've saved nine! And a button.",
                    Page(Place.Kitchen,
                        Friend("fox", -360, Pose.Hold, 1.35f, holds: "👟"),
                        Pic("👟", 330, 100, 430).Turned(-112),
                        Pic("🪙", 240, -240, 190),
                        Pic("🪙", 440, -260, 190),
                        Pic("🔘", 640, -250, 150))),
                ("bear worried", "I've saved a honey bun. Does that count?",
                    Page(Place.Kitchen, Friend("bear", -200, Pose.Hold, 1.35f, holds: "🧁"), Friend("mum", 460, Pose.Clap, 1.15f))),
            ],
            [Host(), part.till, Flat("shelf", 440, 85, 760, 34, "#B97B4B", 14)],
            [
                Findable("Pip", Doing("pip", Pose.Hold, Pig), 40, -130, 390),
                Findable("Fox", Doing("fox", Pose.Hold, "👟"), 390, -130, 390),
                Findable("Bear", Doing("bear", Pose.Hold, "🍰"), 725, -130, 370),
                Findable("purse", Purse, 270, 215, 230),
                Findable("slippers", Slippers, 610, 215, 230),
            ],
            [
                Ask("Whose pig is the heaviest?", "Pip").Reply("Two hundred! The pig is thin now."),
                Ask("Who paid with his shoes?", "Fox").Reply("Nine yuan, and they smell a little."),
                Ask("Pip and Fox put it together. Which thing is full now?", "purse").Reply("Two hundred and nine. Count again!"),
                Ask("Something soft costs a hundred. What can we buy for Grandpa?", "slippers").Reply("And a hundred and nine are left for a party."),
                Ask("And who brings the cake? It's only one bite smaller.", "Bear").Reply("That costs nothing. Thank you, Bear!"),
            ]);
    }

    public Node V9() => new C12_L09_V9().Closes(Place.Street, Staging.Lanterns, Grows.House,
    [
        ("How much have you [saved]? My pig is full!", Page(Place.Room, Friend("pip", -420, Pose.Point, 1.4f), Pic(Pig, 320, -60, 700))),
        ("I haven't [spent] my pocket money yet.", Page(Place.Shop, Friend("rabbit", -300, Pose.Hold, 1.4f, holds: "👛"), Pic("🪁", 460, 60, 460))),
        ("Every Friday Jun gets his [pocket] money.",
            Page(Place.LivingRoom, Friend("grandpa", -360, Pose.Hold, 1.25f, holds: "🪙"), Friend("jun", 360, Pose.Jump, 1.25f))),
        ("In Beijing a bus ride costs two [yuan].", Page(Place.Street, Pic("🚌", -240, -80, 760), Pic(Yuan, 560, 160, 520))),
        ("Tea for two in London? That's six [pounds], please.",
            Page(Place.Street, Pic("clock-tower", -480, 40, 700), Pic("tea", 130, -200, 330), Pic(Pound, 520, 130, 520))),
        ("In Paris my croissant was one [euro].", Page(Place.Restaurant, Pic("🥐", -300, -40, 640), Pic(Euro, 460, 100, 560))),
        ("We [exchange] our yuan for euros before the journey.", Page(Place.Airport, Pic(Exchange, 0, 0, 960))),
        ("If you want a bike, [save] up for it.", Page(Place.Park, Pic("🚲", -340, -80, 760), Pic(Pig, 520, -140, 500))),
        ("Don't [spend] it all in one day, or you'll get wet!", Rain(Pic(Bags, 0, 0, 1000))),
        ("Pip had enough for an [umbrella] in the rain.", Rain(Pic("☂️", 0, 260, 820), Friend("pip", 0, Pose.PointUp, 1.2f))),
    ]).Ends("fox", "One coin for the wall, and one for the next rainy day!");
}
