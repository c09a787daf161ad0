using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Two red envelopes for New Year: Pip's money sleeps in a pig, and Fox's makes music until it rains.</summary>
public sealed partial class C12_L09 : Lesson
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

    public override string ShopGoods => "🧸🍭👟🎮📚🪁";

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
        Paper(Yuan, "¥", "#F2647A", "great-wall");
        Paper(Pound, "£", "#9B6BD6", "clock-tower");
        Paper(Euro, "€", "#3D9BFF", Colosseum);
        Paper(Dollar, "$", "#57C568", "🗽");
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
            .. InRows(4, 2, 130, 120, -10, -60).Select(at => Oval(at.X, at.Y, 96, 96, "#FFB8A8", "#FF8F7A")),
        ]);
        Sprite.Paint(FlatBall, () => [Sagging(Pic("⚽", 0, -130, 560)), Pic("🩹", 70, -70, 190)]);
        Sprite.Paint(Tomatoes, () =>
        [
            .. InRows(7, 4, 130, 90, 0, 70).Select(at => Pic("🍅", at.X, at.Y, 170)),
            Box(0, -130, 580, 230, 20, "#E3AE70", "#B97B4B"),
            Box(0, -130, 580, 12, 6, "#A0653A"),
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

        // Each note shows what one sees there.
        static void Paper(string name, string sign, Color color, Sprite sight) => Sprite.Paint(name, () =>
        [
            Flat("note", 0, 0, 596, 430, color, 36),
            Flat("inner", 0, 0, 548, 382, color.Lighter(.55f), 24),
            Pic(sight, 110, -10, 350),
            Oval(-165, 20, 200, 200, Color.White),
            Text(sign, 190, -165, 20, 200, 210, color.Darker(.25f), weight: 800),
            Text("100", 70, -185, -140, 150, color: color.Darker(.35f), weight: 800),
        ]);
    }

    static Node NewYear(params IEnumerable<IPiece?> with) => NewYear(1, with);

    static Node NewYear(float zoom, params IEnumerable<IPiece?> with) => At(Place.Street, zoom, Mood.Evening,
        [Pic("🏮", -760, 380, 210), Pic("🏮", -480, 430, 190), Pic("🏮", 480, 430, 190), Pic("🏮", 760, 380, 210), .. with]);

    static Node Desk(float x, float y, float width, float height) => Flat("desk", x, y, width, height, "#B97B4B", 24);

    static Node Rain(params IEnumerable<IPiece?> with) => At(Place.Street, 1.2f, Mood.Rain, with);

    static Node At(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, 0, 60 * zoom - 60, with);

    public Node V1() => Story(
        ([("grandma happy", "Happy New Year! Here's a red envelope for each of you.")],
            NewYear(Friend("grandma", -420, Pose.Hold, 1.25f, holds: "🧧"), Friend("pip", 160, Pose.Bow, 1.2f), Friend("fox", 540, Pose.Jump, 1.15f))),
        ([("pip happy", "Two hundred yuan! I'll save up for something useful.")],
            NewYear(1.6f, Friend("pip", -360, Pose.Hold, 1.5f, holds: "🧧"), Pic(Yuan, 260, 130, 480).Comes(.3f), Pic(Yuan, 400, -60, 480).Comes(.6f))),
        ([("fox happy", "Two hundred yuan! I'll spend it before lunch!")],
            NewYear(1.3f, Pic("scenery/shop front lights", 480, 60, 900), Friend("fox", -420, Pose.Hold, 1.5f, -430, "🧧").FacingRight().Moves(-60, -430, .3f, 1.6f))),
        ([("fox proud", "A hat for my hat! A trumpet! A bag for all my bags!")],
            NewYear(
                Friend("fox", 0, Pose.Hold, 1.3f, holds: "🎺", wears: "🎩"),
                Pic("👒", 10, 420, 210),
                Pic("🛍️", -330, -190, 300),
                Pic("🛍️", 330, -190, 300),
                Pic("🛍️", -580, -230, 250),
                Pic("🛍️", 580, -230, 250))),
        ([("pip", "I haven't spent anything yet.")],
            NewYear(2, Friend("pip", -360, Pose.Hold, 1.5f, holds: "🪙"), Pic(Pig, 320, -80, 620), Pic("🪙", 330, 420, 130).Moves(330, 190, .4f, .8f))),
        ([("fox happy", "Pip, your money just sleeps. Mine makes music!")],
            NewYear(
                Friend("fox", -300, Pose.Hold, 1.12f, holds: "🎺", wears: "🎩"),
                Pic("🎵", -20, 190, 170).Moves(130, 330, .3f, 1.4f),
                Pic(Pig, 460, -190, 330),
                Pic("💤", 600, 60, 170),
                Friend("pip", 760, Pose.Ears, 1))),
        ([("mouse worried", "Look at that cloud! It has a beard of rain!")],
            Page(new Backdrop(Place.Street, Mood.Evening),
                AsOne(
                    [
                        .. InRows(12, 6, 78, 90, 0, -190).Select(at => Pic("💧", at.X, at.Y, 74).Floating()),
                        Near("cloud", 0, 0, 900),
                        .. new[] { -90, 90 }.Select(x => AsOne(Oval(x, 10, 60, 76, "#33405E"), Oval(x - 8, 26, 20, 24, Color.White))),
                        Stroke("M -50 66 Q 0 36 50 66", 14, "#33405E"),
                    ]).Moves(400, 190, .3f, 2),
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
}
