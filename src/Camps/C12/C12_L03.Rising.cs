using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What Fox owes rises and falls, and so does the basket at Snail's house.
public sealed partial class C12_L03
{
    /// <summary>Owl's bill is as long as what Fox owes her.</summary>
    static Node Bill(int dollars)
    {
        var length = 250 + dollars * 20f;
        return Flat("bill", 770, 520 - length / 2, 300, length, "#FFF3D6", 18).With(
            Text("I owe", 80, 0, length / 2 - 60, 290, weight: 800),
            Pic("🦉", 0, length / 2 - 150, 100),
            Text($"${dollars}", 130, 0, 80 - length / 2, 290, color: Color.Red, weight: 800));
    }

    static Node Supper(params IEnumerable<IPiece?> with) => View(new(Place.Kitchen, Mood.Evening), 1.25f, -60, 40, with);

    static IEnumerable<Node> Straws(float x, float y) => SideBySide(9, 20).Select(angle =>
        Flat("straw", x - angle * 2.6f, y, 22, 520, angle % 40 == 0 ? Color.Red : Color.Blue, 10).Turned(angle));

    public Node V4()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Fox borrowed ten dollars from me to buy ice. That's his debt.",
                Supper(Friend("owl", -470, Pose.Write, 1.5f, -480), Pic("🧊", 330, -120, 520), Friend("fox", 330, Pose.Cheer, .75f, 80), Bill(10))),
            ("fox", "Then I borrowed five more for straws.",
                Supper(
                [
                    .. Straws(-160, 240),
                    Friend("fox", -160, Pose.Shoulders, 1.75f, -700).Feels(Feeling.Shy),
                    Pic(Empty, 420, -150, 330),
                    Bill(10).Leaves(1.2f),
                    Bill(15).Comes(1.2f),
                ])),
            ("owl worried", "If you borrow more, your debt increases.",
                Supper(
                    Friend("owl", -330, Pose.Head, 1.8f, -700),
                    Friend("mouse", 420, Pose.UseATelescope, 1, -360).Looks(8, -8),
                    Bill(15).Leaves(.5f),
                    Bill(20).Comes(.5f))),
        ];
        static Node Nearer(Node scene) => scene.Sized(1.22f).At(-60, -50);
        // Whoever acts stands behind the piggy banks.
        const float back = -90;
        (string Line, int Answer, string Right, int Before, Backdrop There, Node Seen, Node Done)[] asked =
        [
            ("How big was Fox's debt on the first day?", 10, "Yes, ten dollars for the ice.", 0, new(Place.Snow),
                AsOne(Pic("🧊", 330, 110, 390), Friend("fox", -30, Pose.Push, .9f, back).AtIt().FacingRight()),
                AsOne(Pic("🧊", 330, 110, 390), Friend("🐧", 330, Pose.Cheer, .4f, 255), Friend("fox", -30, Pose.Clap, .9f, back))),
            ("And after the straws?", 15, "Right! His debt has increased by five.", 10, new(Place.Market),
                AsOne([.. Straws(120, 220), Friend("fox", 120, Pose.Carry, .9f, back, holds: "🥤")]),
                AsOne([.. Straws(120, 330), Friend("fox", 120, Pose.Laugh, .9f, back)])),
            ("Soup for sale! Ten dollars go to Owl. What's left?", 5, "His debt has decreased. Good fox!", 15, new(Place.Restaurant, Mood.Evening),
                AsOne(Friend("fox", -60, Pose.Cook, .85f, back, wears: "cook's cap"), Friend("panda", 420, Pose.Hold, .9f, back, holds: "💵")),
                AsOne(
                    Friend("fox", -60, Pose.Cheer, .85f, back, wears: "cook's cap"),
                    Friend("panda", 420, Pose.Eat, .9f, back, holds: "🍜"),
                    Pic("💵", 180, 200, 190).Moves(-520, 60, .1f, 1))),
            ("Then he borrows fifteen for a bigger spoon. Oh dear!", 20, "If you borrow more for spoons, your debt increases.", 5, new(Place.Street),
                AsOne(Pic("🥄", 300, 210, 600), Friend("fox", 0, Pose.Carry, .9f, back, holds: "🥄")),
                AsOne(
                    Friend("fox", 0, Pose.Head, .9f, back).Feels(Feeling.Scared),
                    Pic("🥄", 300, 210, 600).Moves(240, 150, .1f, .4f).Turns(-40, .1f, .4f))),
            ("He sells the spoon, and Owl gets five. How much now?", 15, "Slowly it's getting better.", 20, new(Place.Forest, Mood.Evening),
                AsOne(Pic("🥄", 560, 210, 560), Friend("bear", 340, Pose.Cheer, .9f, back), Friend("fox", -90, Pose.Hold, .9f, back, holds: "💵")),
                AsOne(
                    Pic("🥄", 560, 210, 560),
                    Friend("bear", 340, Pose.Dance, .9f, back),
                    Friend("fox", -90, Pose.Wave, .9f, back),
                    Pic("💵", -90, 100, 190).Moves(-520, 60, .1f, 1))),
        ];
        var part = new C12_L03_V4
        {
            introSectionCount = told.Length,
            isRepeat = true,
            problems = [.. asked.Select(a => Ask(a.Line, $"${a.Answer}"))],
            rightStringList = [.. asked.Select(a => a.Right)],
            rightAudioList = Spoken(asked.Select(a => a.Right)),
            testPanel = Later(AsOne(Friend("owl", -740, Pose.Point, 1.2f, -390).FacingRight())),
        };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        foreach (var (amount, x) in Amounts.Zip(SideBySide(4, 340)))
            part.testPanel.Add(Group(amount, 100 + x, -262, 330, 260,
                new Shape { Color = Color.Clear },
                Pic("piggy-bank", 0, 0, 320),
                Text(amount, 104, -16, -24, 260, color: Color.White, weight: 800),
                Later(Group("right", 0, 0, 330, 260, new Sparkling(), Pic("🪙", 0, 330, 90).Moves(-14, 104, 0, .5f))),
                WrongSign(120)).Calls(part.buttonCallBack));
        return Scene(part,
        [
            new Backdrop(Place.Kitchen),
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. asked.Select(a =>
            {
                var (before, after) = (AsOne(Nearer(a.Seen), a.Before == 0 ? null : Bill(a.Before)), Later(AsOne(Nearer(a.Done), Bill(a.Answer))));
                return Later(View(a.There, 1.5f, 0, 240, before, after, Later(Group("answer", 0, 0, 0, 0, new ComesAlive { Waits = before, Does = after }))));
            }),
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
                Floors(Lift("panda", 150).Moves(-130, -170, .1f, .7f), Flies("bear", 320).Moves(320, 230, .1f, .7f))),
            ("Now three of us pull together.", "rise",
                Floors([Lift("panda", -170), .. Team()]),
                Floors([Lift("panda", -170).Moves(-130, 190, .1f, 1.4f), .. Team()])),
            ("Good morning! What does the sun do?", "rise", Dawn(Sun()), Dawn(Sun().Moves(-260, 130, .1f, 1.4f))),
            ("Oops! What does her hat do?", "fall",
                Hat(Pic("👒", -130, 190, 260).Wobbles(14, .2f)),
                Hat(Pic("👒", -130, 190, 260).Moves(240, 60, .1f, 1.3f))),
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
            ([("panda happy", "Me too!")], Floors(Lift("panda", 260).Moves(-130, -170, .8f, .8f), Flies("bear", 560).Moves(560, 230, .8f, .8f))),
            ([("bear surprised", "Now I live here, too!")],
                NinthFloor(
                    Friend("snail", 0, Pose.Cheer, .45f, -110),
                    Group("hanging", 130, 0, 0, 0, Flies("bear", 0)).Turns(7, .2f, .8f).Turns(-7, 1, 1.4f).Turns(0, 2.4f))));
    }
}
