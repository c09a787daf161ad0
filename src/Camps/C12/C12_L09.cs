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
    ToEuros = "yuan and euro change places",
    Coin = "yuan-coin",
    Pence = "pound-coin",
    Cents = "euro-coin",
    Three = "three-coins",
    Bags = "Fox under his bags",
    Pig = "piggy-bank",
    Slippers = "slippers",
    Bun = "honey bun",
    Sock = "sock full of coins",
    FlatBall = "flat ball",
    Tomatoes = "box of tomatoes",
    // The one that the lesson about the Olympics visits.
    Colosseum = "round ruins";

    [ModuleInitializer]
    internal static void Paint()
    {
        Paper(Yuan, "¥", "#F2647A");
        Paper(Pound, "£", "#9B6BD6");
        Paper(Euro, "€", "#3D9BFF");
        Paper(Dollar, "$", "#57C568");
        Metal(Coin, "¥");
        Metal(Pence, "£");
        Metal(Cents, "€");
        Sprite.Paint(Purse, () => [.. InRows(5, 3, 150, 90, 0, 150).Select(at => Pic(Coin, at.X, at.Y, 170)), Pic("👛", 0, -70, 480)]);
        Sprite.Paint(Three, () => [.. InRows(3, 2, 250, 210).Select(at => Pic(Coin, at.X, at.Y, 280))]);
        Changes(Exchange, Yuan, Pound);
        Changes(ToEuros, Yuan, Euro);
        Sprite.Paint(Bun, () =>
        [
            Oval(0, -40, 500, 370, "#F6BE74", "#C9772F"),
            Cut(
                "M -215 -10 Q -190 -165 0 -165 Q 190 -165 215 -10 Q 200 50 170 0 Q 150 -30 130 20 Q 115 130 90 40 Q 70 -10 30 20 Q 0 60 -30 10 Q -60 -20 -80 60 Q -100 170 -125 50 Q -150 -30 -175 10 Q -205 40 -215 -10 Z",
                0,
                "#FFD84D",
                "#F2A21E"),
            Oval(-70, 95, 130, 40, "#FFF3B8"),
        ]);
        Sprite.Paint(Sock, () =>
        [
            Pic(Coin, -50, 235, 130),
            Pic(Coin, 40, 245, 130),
            Cut("M -95 -190 L 95 -190 Q 190 -40 130 40 Q 280 60 255 180 Q 220 270 50 260 Q -150 260 -170 80 Q -180 -60 -95 -190 Z", 0, "#FF8F7A", "#E8695C"),
            Box(0, 185, 230, 74, 30, Color.White, "#DCE6F2"),
            Oval(185, -170, 130, 130, "#3D9BFF"),
            .. InRows(4, 2, 130, 120, -10, -60).Select(at => Oval(at.X, at.Y, 96, 96, "#FFB8A8", "#FF8F7A")),
        ]);
        Sprite.Paint(FlatBall, () => [Sagging(Pic("⚽", 0, -130, 560)), Pic("🩹", 70, -70, 190)]);
        Sprite.Paint(Tomatoes, () =>
        [
            .. InRows(7, 4, 130, 90, 0, 70).Select(at => Pic("🍅", at.X, at.Y, 170)),
            Box(0, -130, 580, 230, 20, "#E3AE70", "#B97B4B"),
            Box(0, -130, 580, 12, 6, "#A0653A"),
        ]);
        Sprite.Paint(Bags, () =>
        [
            Friend("fox", 0, Pose.Carry, .86f, -290, holds: "🛍️"),
            Pic("🛍️", -190, -180, 230),
            Pic("🛍️", 200, -170, 230),
            Pic("🎁", 0, 230, 170),
        ]);

        static void Metal(string name, string sign) => Sprite.Paint(name, () =>
        [
            Oval(0, 0, 560, 560, "#FFD25E", "#E39A1E"),
            Oval(0, 0, 450, 450, "#FFE796", "#FFC845"),
            Text(sign, 330, 0, 0, 400, 400, "#A86412", weight: 800),
        ]);

        static void Changes(string name, Sprite from, Sprite to) => Sprite.Paint(name, () =>
        [
            Pic(from, -110, 130, 360),
            Pic(to, 110, -130, 360),
            Stroke("M 150 -190 Q 260 -120 220 -10", 26, Color.Orange),
            Cut("M 190 -20 L 260 -20 L 222 40 Z", 10, Color.Orange),
            Stroke("M -150 190 Q -260 120 -220 10", 26, Color.Orange),
            Cut("M -190 20 L -260 20 L -222 -40 Z", 10, Color.Orange),
        ]);

        static Node Sagging(Node ball)
        {
            ball.Scale = new(1.02f, .56f);
            return ball;
        }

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

    static Node Desk(float x, float y, float width, float height) => Flat("desk", x, y, width, height, "#B97B4B", 24);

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
                Stroke("M 0 0 Q 120 -20 200 60", 30, "#58BFFF").At(-70, 205),
                Pic("🎺", 300, -10, 460).Mirrored(),
                Stroke("M 0 0 Q 90 10 110 130", 34, "#58BFFF").At(490, -170),
                Oval(660, -320, 480, 90, "#58BFFF"),
                Pic("🦆", 720, -220, 260).Bobs(0, 26, .4f, .5f))));

    public Node V2() => LookFirst.ThenTap(new C12_L09_V2(), Place.Market,
        [
            ("rabbit proud", "I get five yuan of pocket money every week. / I've saved it all.",
                Page(Place.Market, Friend("rabbit", -300, Pose.Hold, 1.4f, holds: "🪙"), Pic(Purse, 380, -60, 560))),
            ("bear content", "I spend mine on honey buns. / They don't last long.",
                Page(Place.Market, Friend("bear", -260, Pose.Eat, 1.35f, holds: Bun), Pic("🍯", 330, -200, 330), Pic("crumbs", 640, -230, 300))),
            ("zarir worried", "I've hidden my money so well / that I can't find it.",
                Page(Place.Market,
                    Friend("zarir", -240, Pose.Head, 1.4f),
                    Pic("soup", 260, -220, 260),
                    Pic("🕰️", 520, -160, 380),
                    Pic("🔍", 760, 60, 260))),
        ],
        [],
        [
            Playing("Rabbit", -560, -40, 480, 640,
                Friend("rabbit", -560, Pose.Hold, 1.15f, holds: "👛"),
                Friend("rabbit", -560, Pose.Jump, 1.15f), Pic(Purse, -330, -230, 250).Bobs(0, 60, .1f)),
            Playing("Bear", 20, -40, 480, 640,
                Friend("bear", 20, Pose.Hold, 1.1f, holds: Bun),
                Friend("bear", 20, Pose.Eat, 1.1f, holds: Bun), Pic("crumbs", 270, -270, 220).Comes(.4f)),
            Playing("Zarir", 600, -40, 480, 640,
                Friend("zarir", 600, Pose.Think, 1.15f),
                Friend("zarir", 600, Pose.Head, 1.15f), Pic("soup", 380, -280, 200).Comes(.2f), Pic("🕰️", 820, -230, 260).Comes(.5f)),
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
        var part = new C12_L09_V3
        {
            wrongDescriptions = homes,
            wrongAudios = Spoken(homes),
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList =
            [
                Counter(Yuan, new(Place.Hills), "great-wall", "👧🏼", "grandma", "tea"),
                Counter(Pound, new(Place.Street, Mood.Rain), "clock-tower", "fox", "rabbit", "☂️"),
                Counter(Euro, new(Place.Hills), Colosseum, "pip", "panda", "🍦"),
                Counter(Dollar, new(Place.Street), "🗽", "bear", "👦🏽", "🍔"),
            ],
        };
        return LookFirst.ThenTap(part, Place.Airport,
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
            [Host(), Flat("wallet", 215, -255, 1420, 240, "#8A5A3C", 40)],
            [
                Findable("yuan", Yuan, -305, -255, 290),
                Findable("pounds", Pound, 42, -255, 290),
                Findable("dollars", Dollar, 388, -255, 290),
                Findable("euros", Euro, 735, -255, 290),
            ],
            [
                Ask("Emma is visiting the Great Wall. / What does she pay with?", "yuan").Reply("Right, the tea costs ten yuan."),
                Ask(
                    "We're in London, and it's raining. / The umbrella costs twelve what?",
                    "pounds").Reply("Twelve pounds! Fox, where's your trumpet?"),
                Ask("I want an ice cream in Rome. / Which note do I need?", "euros").Reply("Two euros, and it's lemon."),
                Ask("Luis's cousin sells burgers in New York. / What's in his till?", "dollars").Reply("Dollars, and a little ketchup."),
            ]).InTurn();

        // What is paid lands beside what is bought.
        static Node Counter(Sprite note, Backdrop there, Sprite sight, string buys, string sells, Sprite ware) => Later(Group("shop", 0, 0, 0, 0,
            Panel("seen", 215, 145, 960, 550, Color.White, Photo(Page(there,
                Pic(sight, -150, 70, 860),
                Friend(buys, -640, Pose.PointUp, 1.2f),
                Friend(sells, 560, Pose.Wave, 1.2f, -200).InAHole(),
                Desk(480, -330, 900, 330),
                Pic(ware, 210, -50, 270)), 0, 0, 936)),
            Later("right", Pic(note, 215, -140, 290).Moves(560, 40, 0, .7f).Grows(.6f, 0, .7f))));
    }

    public Node V4()
    {
        (string Name, Sprite Picture, int Price, string Line)[] goods =
        [
            ("kite", "🪁", 40, "Good afternoon! The kite is forty yuan."),
            ("torch", "🔦", 25, "The torch is twenty-five, with light."),
            ("pig", Pig, 15, "This pig costs fifteen, and it only eats coins."),
            ("book", "📘", 30, "The book is thirty, and you can use it twice."),
            ("ball", FlatBall, 10, "And the ball is ten, because it's a little flat."),
        ];
        Pose[] poses = [Pose.Wave, Pose.PointUp, Pose.Point, Pose.Clap, Pose.Shoulders];
        float[] row = [-350, -70, 210, 490, 770];
        return LookFirst.ThenTap(new C12_L09_V4(), Place.Shop,
            [.. goods.Select((g, i) => ("dad", g.Line, Page(Place.Shop,
                Friend("dad", -480, poses[i], 1.15f),
                Desk(330, -240, 900, 230),
                Pic(g.Picture, 330, 90, 470).Wobbles(6, .4f),
                PriceTag($"¥{g.Price}", 590, -185, 130))))],
            [Host(), Desk(240, -245, 1420, 190)],
            [
                .. goods.Select((g, i) =>
                {
                    const float y = -30;
                    var tag = PriceTag($"¥{g.Price}", row[i] + 30, -195, 88);
                    var thing = Pic(g.Picture, row[i], y, 265);
                    // What is bought shows what it can do.
                    return Spot(g.Name, row[i], y, 265, 265, AsOne(Pic(g.Picture, row[i], y, 265), tag), g.Name switch
                    {
                        "kite" => thing.Moves(-150, 390, .1f, 1.2f),
                        "torch" => AsOne(Oval(row[i] - 120, y + 120, 260, 260, "#FFE27AB0").Comes(.2f), thing),
                        "pig" => AsOne(Pic("🪙", row[i], y + 330, 100).Moves(row[i], y + 70, .1f, .6f).Leaves(.7f), thing.Bobs(0, 40, .8f)),
                        "book" => AsOne(thing.Leaves(.2f), Friend("rabbit", row[i], Pose.Read, .6f, -145).Comes(.2f)),
                        _ => AsOne(thing, Friend("panda", row[i], Pose.Sit, .55f, -80).Comes(.2f)),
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
                Page(Place.Street,
                    Flat("frame", 480, 60, 680, 600, "#B97B4B", 30),
                    Flat("window", 480, 60, 610, 530, "#D8F3FF", 20),
                    Pic("🥁", 480, 30, 430),
                    PriceTag("¥104", 640, -150, 110),
                    Friend("panda", -540, Pose.PointUp, 1.25f),
                    Pic(Sock, -90, -150, 430).Bobs(0, 30, 1.5f),
                    Pic(Coin, -130, 330, 110).Moves(-120, 30, .3f, .6f).Leaves(.9f),
                    Pic(Coin, -50, 330, 110).Moves(-70, 30, .7f, .6f).Leaves(1.3f))),
            ("owl", "Snail saved up for a fast car. / When she reached the shop, / it was a museum.",
                Page(Place.Museum,
                    Pic("🏎️", 280, 10, 700),
                    Pic("🕸️", 560, 20, 260),
                    Pic("🕸️", 60, -40, 200),
                    Friend("snail", -460, Pose.Head, 1.3f).Feels(Feeling.Surprised))),
            ("owl", "Jun spent his pocket money on seeds. / Now he sells tomatoes / and has more money than before.",
                Page(Place.Garden,
                    Friend("jun", -560, Pose.Hold, 1.25f, holds: "🍅"),
                    Plant(-130, -110, 480),
                    Desk(500, -250, 800, 220),
                    Pic(Tomatoes, 390, 30, 440),
                    Pic(Coin, 690, -80, 130).Comes(.8f),
                    Pic(Coin, 800, -80, 130).Comes(1.2f),
                    Pic(Coin, 745, 20, 130).Comes(1.6f))),
            ("owl", "Mouse found a coin as big as a plate. / She didn't spend it. / She eats from it every day.",
                Page(Place.Kitchen, Pic(Coin, 330, -60, 560), Pic("🧀", 330, -60, 300), Friend("mouse", -330, Pose.Eat, 1.6f, holds: "fork"))),
        ],
        [Host(Pose.Read)],
        [
            Spot("Panda", -400, -140, 330, 420,
                Friend("panda", -400, Pose.Stand, .95f),
                Friend("panda", -400, Pose.Drum, .95f),
                Pic(Sock, -215, -265, 160).Bobs(0, 40, .2f).Bobs(0, 40, .8f)),
            Spot("Snail", -20, -180, 330, 330,
                Friend("snail", -20, size: 1.1f),
                Friend("snail", -20, Pose.Stand, 1, -290).Feels(Feeling.Surprised),
                Pic("🏎️", 0, -205, 330).Comes(.1f),
                Pic("🕸️", 135, -225, 90).Comes(.5f)),
            Spot("Jun", 330, -140, 330, 420,
                Friend("jun", 330, Pose.Stand, .95f),
                Friend("jun", 330, Pose.Hold, .95f, holds: "🍅"),
                Pic(Tomatoes, 545, -260, 230).Comes(.2f)),
            Spot("Mouse", 760, -180, 290, 330,
                Friend("mouse", 760, Pose.Stand, 1.05f),
                Friend("mouse", 760, Pose.Eat, 1.05f, holds: "fork"), Pic(Coin, 830, -265, 190).Comes(.1f), Pic("🧀", 830, -265, 110).Comes(.4f)),
        ],
        [
            Ask("Who has turned money into vegetables and back?", "Jun").Reply("And on Sundays there's soup."),
            Ask("Who keeps money where others keep a foot?", "Panda").Reply("His other foot is cold."),
            Ask("Who came a little late?", "Snail").Reply("Forty years, to be exact."),
            Ask("Whose breakfast lies on a coin?", "Mouse").Reply("The richest cheese in town."),
        ]).InTurn();

    static Node Plant(float x, float y, float size) => Group("plant", x, y, size, size,
        [Pic("🪴", 0, 0, size), .. InRows(5, 3, size * .27f, size * .2f, 0, size * .2f).Select(at => Pic("🍅", at.X, at.Y, size * .24f))]);

    public Node V6()
    {
        (string Written, string Answer, string Reply, Node Found)[] asked =
        [
            ("From China to Britain", "yuan,pounds", "You exchange yuan for pounds.", Swapped(Yuan, Pound)),
            ("From Britain to Italy", "pounds,euros", "You exchange pounds for euros.", Swapped(Pound, Euro)),
            ("Two homes for coins", "purse,pig", "One is for spending, and one is for saving.", AsOne(
                Pic("👛", -170, 0, 300),
                Pic(Pig, 190, 0, 320),
                Pic(Coin, -170, 220, 110).Moves(-170, 40, .2f, .6f).Leaves(.8f),
                Pic(Coin, 190, 220, 110).Moves(190, 100, .6f, .6f).Leaves(1.2f))),
            ("From Italy to New York", "euros,dollars", "You exchange euros for dollars.", Swapped(Euro, Dollar)),
        ];
        (string Name, Sprite Picture)[] cards = [("yuan", Yuan), ("purse", "👛"), ("euros", Euro), ("pounds", Pound), ("pig", Pig), ("dollars", Dollar)];
        var part = new C12_L09_V6
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList = [.. asked.Select(a => Later(Group("wanted", 0, 0, 0, 0, Board(a.Written), Later("right", a.Found))))],
        };
        return LookFirst.ThenTap(part.Then("Read the board, and find the two right cards."), Place.Station,
            [
                ("mouse", "Welcome to the exchange! You give me one kind, and I give you another.",
                    Page(Place.Station,
                        Desk(300, -190, 900, 330),
                        Friend("mouse", 300, Pose.Wave, 1.5f, -60).InAHole(),
                        Pic(Exchange, -420, 30, 520))),
                ("fox", "I'd like to exchange my trumpet.",
                    Page(Place.Station, Friend("fox", -360, Pose.Hold, 1.3f, holds: "🎺"), Desk(360, -190, 800, 330),
                        Friend("mouse", 360, Pose.Shoulders, 1.5f, -60).InAHole().Feels(Feeling.Surprised))),
                ("mouse friendly", "Only money, sir. But you play beautifully.",
                    Page(Place.Station, Friend("fox", -360, Pose.Bow, 1.3f), Pic("🎵", -60, 260, 190), Desk(360, -190, 800, 330),
                        Friend("mouse", 360, Pose.Clap, 1.5f, -60).InAHole())),
            ],
            [Friend("fox", -690, Pose.Think, 1.15f, -170).InAHole(), Friend("mouse", 690, Pose.Wave, 1.5f, -170).InAHole(), Desk(0, -275, 1880, 270)],
            [.. cards.Zip(SideBySide(6, 305), (c, x) => Findable(c.Name, c.Picture, x, -270, 270))],
            [.. asked.Select(a => new Question { _questionText = "", _answer = a.Answer }.Reply(a.Reply))]);

        static Node Board(string written) => Panel("board", 0, 350, 1100, 150, "#25305A",
            Text(written, 84, 0, 0, 1060, color: Color.Yellow, weight: 800));

        // Fox's money goes to Mouse, and hers to him.
        static Node Swapped(Sprite gives, Sprite gets) => AsOne(Pic(gives, -330, 110, 300).Moves(300, 110, .2f, 1.2f), Pic(gets, 330, -40, 300).Moves(-300, -40, .2f, 1.2f));
    }

    public Node V7() => Dialogue(
        ("pip friendly", "How much have you saved this week, Fox?", "pip at -460, fox holds 👟"),
        ("fox proud", "I've saved three yuan! They're in my shoe.", $"{Three} at 40 -250 size .8, fox toes"),
        ("pip surprised", "And your pocket money? Have you spent it?"),
        ("fox jumps happy", "I haven't spent it yet. It's in the other shoe!", $"{Three} goes, 👟 at 40 -250 size .9"),
        ("pip laughs", "Now the whole town can hear how rich you are.", "🎵 at 40 0 size .7, fox dances, pip ears"),
        ("fox tired sleepinbed", "Then I'll save in bed. Good night, shoes!", "🎵 goes, pip waves")).In(Mood.Rain);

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
                        Pic(Pig, 380, 160, 520).Turned(-150).Wobbles(170, .3f),
                        Pic(Yuan, 200, -230, 350).Comes(.8f),
                        Pic(Yuan, 580, -230, 350).Comes(1.2f))),
                ("fox proud", "I've saved nine! And a button.",
                    Page(Place.Kitchen,
                    [
                        Friend("fox", -420, Pose.Cheer, 1.3f),
                        Pic("👟", 330, 230, 400).Turned(-112),
                        .. InRows(9, 5, 150, 125, 300, -245).Select((at, i) => Pic(Coin, at.X, at.Y, 140).Comes(.2f + i * .12f)),
                        Pic("🔘", 770, -190, 120).Comes(1.5f),
                    ])),
                ("bear worried", "I've saved a honey bun. Does that count?",
                    Page(Place.Kitchen, Friend("bear", -200, Pose.Hold, 1.35f, holds: Bun), Friend("mum", 460, Pose.Clap, 1.15f))),
            ],
            [Host(), part.till, Flat("shelf", 440, 85, 760, 34, "#B97B4B", 14)],
            [
                Spot("Pip", 30, -160, 330, 370,
                    AsOne(Friend("pip", -40, Pose.Stand, .85f), Pic(Pig, 110, -240, 260)),
                    Friend("pip", -40, Pose.Cheer, .85f), Pic(Pig, 110, -280, 150), Paid(Yuan, 110, 0), Paid(Yuan, 110, .4f)),
                Spot("Fox", 400, -160, 300, 370,
                    Friend("fox", 400, Pose.Hold, .72f, holds: "👟"),
                    [Friend("fox", 400, Pose.Shoulders, .72f), .. Enumerable.Range(0, 9).Select(i => Paid(Coin, 400, i * .12f))]),
                Spot("Bear", 740, -160, 300, 370, Friend("bear", 740, Pose.Hold, .64f, holds: "🍰"), Friend("bear", 740, Pose.Eat, .64f, holds: "🍰")),
                Spot("purse", Purse, 270, 225, 260, purse => purse.Bobs(0, 30, .1f), Pic(Yuan, 190, 350, 150).Comes(.2f), Pic(Yuan, 350, 350, 150).Comes(.4f)),
                Spot("slippers", 610, 225, 260, 260,
                    AsOne(Pic(Slippers, 610, 225, 260), PriceTag("¥100", 470, 140, 80)),
                    Pic(Slippers, 610, 225, 260).Leaves(.8f), Pic("🎁", 610, 225, 260).Comes(.8f), Paid(Yuan, 610, 0)),
            ],
            [
                Ask("Whose pig is the heaviest?", "Pip").Reply("Two hundred! The pig is thin now."),
                Ask("Who paid with his shoes?", "Fox").Reply("Nine yuan, and they smell a little."),
                Ask("Pip and Fox put it together. Which thing is full now?", "purse").Reply("Two hundred and nine. Count again!"),
                Ask("Something soft costs a hundred. What can we buy for Grandpa?", "slippers").Reply("And a hundred and nine are left for a party."),
                Ask("And who brings the cake? It's only one bite smaller.", "Bear").Reply("That costs nothing. Thank you, Bear!"),
            ]);

        // Into the till.
        static Node Paid(Sprite money, float x, float at) => Pic(money, x, -100, 130).Moves(-300, 0, at, .7f).Leaves(at + .7f);
    }

    public Node V9() => new C12_L09_V9().ClosesInThrees(Place.Street, Grows.House,
        ("How much have you [saved]? My pig is full!", ["yuan", "umbrella"], Page(Place.Room, Friend("pip", -420, Pose.Point, 1.4f), Pic(Pig, 320, -60, 700))),
        ("I haven't [spent] my pocket money yet.", ["pounds", "rained"],
            Page(Place.Shop, Friend("rabbit", -300, Pose.Hold, 1.4f, holds: "👛"), Pic("🪁", 460, 60, 460))),
        ("Every Friday Jun gets his [pocket] money.", ["umbrella", "spend"],
            Page(Place.LivingRoom, Friend("grandpa", -360, Pose.Hold, 1.25f, holds: Coin), Friend("jun", 360, Pose.Jump, 1.25f))),
        ("In Beijing a bus ride costs two [yuan].", ["pounds", "euros"],
            Page(Place.Street, Pic("🚌", -300, -80, 860), Pic(Coin, 400, 120, 300), Pic(Coin, 720, 120, 300))),
        ("In London tea for two is six [pounds].", ["yuan", "euros"],
            Page(Place.Street,
            [
                Pic("clock-tower", -560, 40, 760),
                Pic("tea", -130, -220, 300),
                Pic("tea", 160, -220, 300),
                .. InRows(6, 3, 250, 250, 560, 120).Select(at => Pic(Pence, at.X, at.Y, 230)),
            ])),
        ("In Paris my croissant was one [euro].", ["yuan", "pound"], Page(Place.Restaurant, Pic("🥐", -300, -40, 700), Pic(Cents, 460, 60, 420))),
        ("We [exchange] our yuan for euros first.", ["eat", "wash"], Page(Place.Airport, Pic(ToEuros, 0, 0, 1000))),
        ("If you want a bike, [save] up for it.", ["spend", "sleep"], Page(Place.Park, Pic("🚲", -340, -80, 760), Pic(Pig, 520, -140, 500))),
        ("Don't [spend] it all in one day, or you'll get wet!", ["save", "pocket"], Rain(Pic(Bags, 0, 0, 1000))),
        ("Pip had enough for an [umbrella] in the rain.", ["envelope", "elephant"], Rain(Pic("☂️", 0, 260, 820), Friend("pip", 0, Pose.PointUp, 1.2f))))
        .Ends("fox", "One coin for the wall, and one for the next rainy day!");
}
