using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What Fox owes rises and falls, and so does the basket at Snail's house.
public sealed partial class C12_L03
{
    /// <summary>Five dollars of gold, as thick as a step.</summary>
    static Node Coin(float x, float y, float width) => Group("coin", x, y, 0, 0,
        Oval(0, 0, width, width * .2f, "#D98A12"), Box(0, width * .12f, width, width * .24f, 0, "#FFC93C", "#E9A01F"),
        Oval(0, width * .24f, width, width * .2f, "#FFE37A", "#FFCF4A"), Text("$5", width * .17f, 0, width * .08f, width * .6f, color: "#8A4F00", weight: 800));

    static float OnCoins(int count, float width) => Ground + count * width * .24f;

    /// <summary>Whoever owes something stands on it: so many coins at first, and then so many.</summary>
    static Node Owes(float x, float width, int first, int then, Func<float, Node> who) => AsOne(
    [
        .. Enumerable.Range(0, Math.Max(first, then)).Select(i => Coin(x + (i % 2 * 2 - 1) * width * .025f, OnCoins(i, width), width)).Select((coin, i) =>
            i < Math.Min(first, then) ? coin : then > first ? coin.Comes(.2f + .3f * (i - first)) : coin.Moves(-60, 60, .3f, .8f).Leaves(1.2f)),
        first == then ? who(OnCoins(then, width)) : who(OnCoins(first, width)).Moves(x, OnCoins(then, width), .2f, .9f),
    ]);

    static IEnumerable<Node> Straws(float x, float y) => SideBySide(9, 20).Select(angle =>
        Flat("straw", x - angle * 2.2f, y, 18, 330, angle % 40 == 0 ? Color.Red : Color.Blue, 10).Turned(angle));

    /// <summary>Fox with straws behind his ears.</summary>
    static Node Strawed(float x, float y, float size, Pose pose) => Group("fox", x, y, 0, 0, [.. Straws(0, 500 * size), Friend("fox", 0, pose, size, 0).Floating()]);

    public Node V4()
    {
        static Node Fox(float x, float y, Pose pose, float size = .8f, Sprite? holds = null, string? wears = null) => Friend("fox", x, pose, size, y, holds, wears).Floating();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Fox borrowed ten dollars from me to buy ice. That's his debt.",
                View(Place.Kitchen, 1.25f, Mood.Evening, Friend("owl", -520, Pose.Point, 1.5f, -480).FacingRight(), Owes(330, 560, 0, 2, y => Fox(330, y, Pose.Hold, .95f, "🧊")))),
            ("fox", "Then I borrowed five more for straws.",
                View(Place.Kitchen, 1.6f, Mood.Evening, Owes(-160, 500, 2, 3, y => Strawed(-160, y, .68f, Pose.Cheer)), Friend("mouse", 560, Pose.PointUp, 1.1f))),
            ("owl worried", "If you borrow more, your debt increases.",
                View(Place.Kitchen, 1.4f, Mood.Night, Owes(380, 430, 3, 4, y => Fox(380, y, Pose.Head, .68f).Feels(Feeling.Scared)), Friend("owl", -420, Pose.Head, 1.7f, -640))),
        ];
        (string Line, int Answer, string Right, int Before, Backdrop There, Func<float, Node> Seen, Node Done)[] asked =
        [
            ("How big was Fox's debt on the first day?", 10, "Yes, ten dollars for the ice.", 10, new(Place.Snow),
                y => Fox(-690, y, Pose.Hold, .8f, "🧊"),
                View(Place.Snow, 1.5f, Mood.Day, Owes(120, 700, 2, 2, y => Pic("🧊", 120, y + 190, 430).Floating()), Friend("🐧", 120, Pose.Cheer, .45f, 320).Floating(), Fox(-520, -400, Pose.Clap, 1.2f))),
            ("And after the straws?", 15, "Right! His debt has increased by five.", 10, new(Place.Market),
                y => Strawed(-690, y, .7f, Pose.Stand),
                View(Place.Market, 1.6f, Mood.Day, Owes(0, 500, 3, 3, y => Strawed(0, y, .68f, Pose.Laugh)), Friend("panda", -640, Pose.Drink, 1.1f, -400, "🥤"), Friend("pip", 640, Pose.Drink, 1.1f, -400, "🥤"))),
            ("Soup for sale! Ten dollars go to Owl. What's left?", 5, "His debt has decreased. Good fox!", 15, new(Place.Restaurant, Mood.Evening),
                y => Fox(-690, y, Pose.Hold, .8f, "🍲", "cook's cap"),
                View(Place.Restaurant, 1.5f, Mood.Evening, Owes(-380, 560, 1, 1, y => Fox(-380, y, Pose.Cheer, 1.05f, wears: "cook's cap")), Owes(430, 560, 2, 2, y => Friend("owl", 430, Pose.Cheer, .9f, y).Floating()))),
            ("Then he borrows fifteen for a bigger spoon. Oh dear!", 20, "If you borrow more for spoons, your debt increases.", 5, new(Place.Street),
                y => Fox(-690, y, Pose.Hold, .75f, "🥄"),
                View(Place.Street, 1.4f, Mood.Day, Owes(-100, 430, 4, 4, y => Fox(-100, y, Pose.Head, .68f).Feels(Feeling.Scared)), Pic("🥄", 470, -20, 860).Turned(-50), Friend("mouse", -680, Pose.PointUp, 1.1f))),
            ("He sells the spoon, and Owl gets five. How much now?", 15, "Slowly it's getting better.", 20, new(Place.Forest, Mood.Evening),
                y => Fox(-690, y, Pose.Cheer, .75f),
                View(Place.Forest, 1.6f, Mood.Evening, Owes(-360, 500, 3, 3, y => Fox(-360, y, Pose.Wave, .72f)), Friend("bear", 420, Pose.Hold, 1.3f, -400, "🥄"))),
        ];
        var part = new C12_L03_V4
        {
            introSectionCount = told.Length,
            isRepeat = true,
            problems = [.. asked.Select(a => Ask(a.Line, $"${a.Answer}"))],
            rightStringList = [.. asked.Select(a => a.Right)],
            rightAudioList = Spoken(asked.Select(a => a.Right)),
            // Owl counts behind her table.
            testPanel = Later(AsOne(Friend("owl", -60, Pose.Explain, 1.3f, -330), Box(270, -290, 1300, 250, 24, "#D9A06B", "#A9704A"), Plank(270, -165, 1360, 50))),
        };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        foreach (var (i, (amount, x)) in Amounts.Zip(SideBySide(4, 310)).Index())
            part.testPanel.Add(Group(amount, 270 + x, -60, 290, 420,
                new Shape { Color = Color.Clear },
                AsOne(Enumerable.Range(0, i + 1).Select(coin => Coin(coin % 2 * 14 - 7, -90 + coin * 62, 258))),
                PriceTag(amount, 0, -200, 125),
                Later(Group("right", 0, 0, 290, 420, new Sparkling())),
                WrongSign(160)).Calls(part.buttonCallBack));
        return Scene(part,
        [
            new Backdrop(Place.Kitchen),
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. asked.Select(a => Later(View(a.There, 1.3f, 0, 40, Owes(-690, 320, a.Before / 5, a.Answer / 5, a.Seen), Later("answer", AsOne(new Instead { of = part.testPanel }, a.Done))))),
            part.testPanel,
        ]);
    }

    static Node Window(float x, float y, Node? inside = null) => Group("window", x, y, 0, 0,
        Group("glass", 0, 8, 250, 240, [new Mask { Radius = 10 }, Box(0, 0, 250, 240, 0, "#BFE6FF"), inside]),
        Pic("scenery/window", 0, 0, 330));

    /// <summary>Snail's house from so near that one sees a few floors, and something before it.</summary>
    static Node Floors(params IEnumerable<IPiece?> with) => View(new(Place.Street), 1.3f, 0, 40,
    [
        Box(-720, 0, 760, 1300, 0, "#FFDCA8", "#F5BF80"),
        .. InRows(6, 2, 340, 370, -720, 130).Select(at => Window(at.X, at.Y)),
        .. with,
    ]);

    /// <summary>The same far above the town.</summary>
    static Node NinthFloor(Node? inside, params IEnumerable<IPiece?> with) => AsOne(
    [
        Box(0, 0, 1920, 1080, 0, "#58B8FF", "#DDF3FF"),
        Stretched("scenery/town", 240, -350, 1500, 330),
        Pic("scenery/long cloud", 560, -150, 720).Moves(640, -150, 0, 9),
        Box(-560, -160, 760, 1000, 0, "#FFDCA8", "#F5BF80"),
        Box(-560, 360, 860, 90, 20, "#E5705A", "#C9503F"),
        Window(-540, 90, inside).Sized(1.7f),
        Flat("plate", -280, 250, 120, 110, Color.Blue, 20).With(Text("9", 90, 0, 0, 140, color: Color.White, weight: 800)),
        .. with,
    ]);

    /// <summary>Somebody in a basket that hangs on a rope.</summary>
    static Node Lift(string who, float y, float deep = 120) => Group("lift", -130, y, 0, 0,
        Flat("rope", 0, 640, 12, 1100, "#8A5A3C", 5),
        Friend(who, 0, Pose.Cheer, .85f, -deep),
        Pic("🧺", 0, -60, 380));

    /// <summary>One rope over two wheels: Panda in the basket on one end, and on the other Bear, who has pulled at it.</summary>
    static Node Wheels(float panda, float bear) => Floors(
        Lift("panda", 150).Moves(-130, panda, .3f, .9f), Group("flies", 330, -190, 0, 0, Flat("rope", 0, 560, 12, 1100, "#8A5A3C", 5), Box(0, -215, 420, 44, 16, "#E0AC72", "#B97B4B"), Friend("bear", 0, Pose.Sit, .85f).Floating()).Moves(330, bear, .3f, .9f),
        Box(100, 486, 700, 50, 20, "#8A5A3C", "#6B4229"), AsOne(new[] { -130f, 330 }.Select(x => AsOne(Oval(x, 450, 130, 130, "#E4EAF2", "#8793AE"), Oval(x, 450, 44, 44, Color.Ink)))));

    static Node Pulling(string who, float x, float size = 1.2f, float y = Ground) => Friend(who, x, Pose.Pull, size, y).AtIt();

    static Node Flies(string who, float x) => Group("flies", x, 0, 0, 0,
        Flat("rope", -190, 320, 12, 1060, "#8A5A3C", 5), Flat("rope", 190, 320, 12, 1060, "#8A5A3C", 5), Box(0, -215, 460, 44, 16, "#E0AC72", "#B97B4B"), Friend(who, 0, Pose.Sit, 1.05f).Floating());

    public Node V7()
    {
        static Node Dawn(Node sun) => View(new(Place.Hills, Mood.Evening), 1.5f, 0, 260, sun, Stretched("scenery/town", 0, -290, 2100, 560), Friend("🐓", 330, Pose.Cheer, 1.1f, -60).Floating());
        static Node Sun() => Pic("☀️", -260, -130, 620).Floating();
        static Node Hat(Node hat) => NinthFloor(Friend("snail", 0, Pose.Stand, .45f, -110), Flies("bear", 240).At(240, -170), hat);
        static Node[] Team() => [Pulling("bear", 190, 1.15f, -290), Pulling("fox", 340, 1, -350), Pulling("pip", 490, .95f, -410)];
        (string Line, string Answer, Node Seen, Node Done)[] asked =
        [
            ("Panda is heavier than Bear. What does the basket do?", "fall",
                Floors(Lift("panda", 150), Pulling("bear", 310)),
                Wheels(-190, 40)),
            ("Now three of us pull together.", "rise",
                Floors([Lift("panda", -170), .. Team()]),
                Floors([Lift("panda", -170).Moves(-130, 190, .1f, 1.4f), .. Team()])),
            ("Good morning! What does the sun do?", "rise", Dawn(Sun()), Dawn(Sun().Moves(-260, 130, .1f, 1.4f))),
            ("Oops! What does her hat do?", "fall",
                Hat(Pic("👒", -130, 190, 260).Wobbles(14, .2f)),
                Hat(Pic("👒", -130, 190, 300).Moves(-30, -210, .1f, 1.3f))),
        ];
        // What happens then covers the question's picture, and lies behind both answers.
        Node Outcome(string answer) => WithEachQuestion(asked.Select(a => a.Answer == answer ? a.Done : AsOne()));
        var quiz = new C12_L03_V7_quiz { display = Group("display", 0, 0, 0, 0, Floors(Lift("panda", 150), Pulling("bear", 310))), sence = [.. asked.Select(a => a.Seen)] };
        quiz.Knows([("rise", null), ("fall", null)], [.. asked.Select(a => (a.Line, a.Answer, "", ""))]);
        quiz.cardTransList =
        [
            Playing("rise", 790, 190, 290, 290, Pic(Rise, 790, 190, 290), Outcome("rise"), Pic(Rise, 790, 190, 290).Moves(790, 330, .1f, 1)),
            Playing("fall", 790, -130, 290, 290, Pic(Fall, 790, -130, 290), Outcome("fall"), Pic(Fall, 790, -130, 290).Moves(790, -260, .1f, 1)),
        ];
        var scene = On(Place.Street, Scene(quiz,
        [
            quiz.display,
            Later("scenes", AsOne(quiz.sence)),
            .. new[] { 190, -130 }.Select(y => Oval(790, y, 310, 310, "#FFFFFFD0")),
            .. quiz.cardTransList,
        ]));
        return PagesThenQuiz.Of(new C12_L03_V7(), scene,
            ([("snail happy", "I live on the ninth floor, so I take the lift.")],
                Page(Place.Street,
                [
                    Box(260, 90, 400, 880, 10, "#FFDCA8", "#F5BF80"),
                    Box(260, 525, 460, 50, 14, "#E5705A"),
                    .. InRows(27, 3, 118, 92, 260, 90).Select(at => Box(at.X, at.Y, 78, 64, 8, "#8FCDF5", "#D6F1FF")),
                    Flat("rope", 560, 160, 8, 800, "#8A5A3C", 3),
                    Pic("🧺", 560, -250, 210),
                    Friend("snail", -480, Pose.Wave, 1.9f, -520),
                ])),
            ([("bear effort", "You're rising, Snail!")], Floors(Lift("snail", -170, 10).Moves(-130, 260, .3f, 3), Pulling("bear", 560, 1.5f, -480))),
            ([("panda happy", "Me too!")], Wheels(-190, 40)),
            ([("bear surprised", "Now I live here, too!")],
                NinthFloor(
                    Friend("snail", 0, Pose.Cheer, .45f, -110),
                    Group("hanging", 130, 0, 0, 0, Flies("bear", 0)).Turns(7, .2f, .8f).Turns(-7, 1, 1.4f).Turns(0, 2.4f))));
    }
}
