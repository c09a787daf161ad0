using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Pip plants a chocolate bar, and the ants have a party. So she learns how chocolate is really made.</summary>
public sealed partial class C11_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From the bean to the chocolate", "🍫");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Museum,
        Place.Shop,
        Place.Shop,
        Place.Jungle,
        Place.Jungle,
        Place.Kitchen,
        Place.Kitchen,
        Place.Market,
    ];

    public override string[] Hosts => ["pip", "owl", "rabbit", "zarir", "owl", "pip", "grandma", "panda", "pip"];

    public override Word[] Words =>
    [
        new("cocoa bean", ThreeBeans),
        new("roast", Roast),
        new("grind", Grind),
        new("powder", Powder),
        new("wrap", Wrap),
        new("made from", MadeFrom),
        new("chocolate bar", "🍫"),
    ];

    public override Phrase[] Phrases => ["What is chocolate made from?", "First the beans are dried.", "After that they are roasted."];

    public override Phrase[] Tale => ["Pip plants a piece of chocolate and waits for a chocolate tree.", "A farmer shows her how it really works."];

    const string Farmer = "👨🏾‍🌾", Roast = "beans in a pan", Grind = "Panda at the mill", Powder = "cocoa powder", Wrap = "Rabbit wraps",
        MadeFrom = "from tree to chair", CocoaTree = "cocoa tree", Fruit = "cocoa fruit", Opened = "open cocoa fruit", Gold = "golden bar",
        Beans = "cocoa beans on a leaf", Bean = "one cocoa bean", Leaf = "banana leaf", ThreeBeans = "three cocoa beans";

    public Node V1() => Story(
        ([("pip happy", "Grow, my little chocolate bar!")],
            Page(Place.Garden,
                Oval(120, -330, 420, 90, "#7A5133"),
                Pic("🍫", 120, -230, 260).Moves(120, -330, 1.2f, .8f),
                Friend("pip", -240, Pose.Kneel, 1.4f),
                Pic("spade", -520, -190, 300))),
        ([("fox surprised", "Why are you planting it? I'd eat it!")],
            Page(Place.Garden,
                Oval(60, -330, 420, 90, "#7A5133"),
                Pic("🍫", 60, -300, 200),
                Friend("pip", -330, Pose.Dig, 1.2f),
                Friend("fox", 480, Pose.Point, 1.25f).Feels(Feeling.Hungry))),
        ([("pip", "Because I want a whole chocolate tree.")],
            Page(Place.Garden,
            [
                Pic("🌳", 420, 80, 820).Comes(1),
                .. new[]
                {
                    (260f, 250f),
                    (420, 330),
                    (580, 240),
                    (340, 120),
                    (510, 110),
                }.Select((at, i) => Pic("🍫", at.Item1, at.Item2, 120).Comes(1.4f + i * .2f)),
                Friend("pip", -280, Pose.Water, 1.3f).FacingRight(),
            ])),
        ([("pip", "Good morning, tree! … Tree?")],
            Page(new Backdrop(Place.Garden, Mood.Evening),
            [
                Friend("pip", -460, Pose.WakeUp, 1.25f).Feels(Feeling.Surprised, 1.4f),
                Oval(60, -320, 380, 90, "#7A5133"),
                .. Enumerable.Range(0, 6).SelectMany(i => new[]
                {
                    Pic("🐜", 60 + i * 130, -270, 130).Moves(210 + i * 130, -270, .3f, 3),
                    Flat("piece", 60 + i * 130, -205, 56, 44, chocolate, 8).Moves(210 + i * 130, -205, .3f, 3),
                }),
            ])),
        ([("🐜 happy", "Thank you for the party!")],
            Page(Place.Garden,
                Pic("🐜", 300, -130, 520),
                Flat("piece", 300, 110, 190, 140, chocolate, 20),
                Flat("line", 300, 110, 10, 130, dark, 4),
                Friend("pip", -420, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised))),
        ([($"{Farmer} laughs", "Chocolate isn't planted, it's made. Come with me!")],
            Page(Place.Garden,
                Friend(Farmer, 320, Pose.Laugh, 1.05f),
                Friend("pip", -200, Pose.Shoulders, 1.2f).Feels(Feeling.Sad),
                Friend("fox", -560, Pose.Laugh, 1.1f))),
        ([("pip", "What is chocolate made from, then?")],
            Page(Place.Jungle,
                Pic(CocoaTree, 330, 50, 900),
                Friend("pip", -200, Pose.PointUp, 1.15f),
                Friend("fox", -700, Pose.Shrug, 1.1f))),
        ([($"{Farmer} proud", "From these: forty cocoa beans!")],
            Page(Place.Jungle,
                Friend(Farmer, -400, Pose.Point, 1.05f),
                Pic(Fruit, 260, -60, 460).Leaves(1),
                Pic(Opened, 260, -60, 620).Comes(1),
                Friend("pip", 720, Pose.Clap, 1))),
        ([("fox", "Yuck! That's as bitter as medicine!")],
            Page(Place.Jungle,
                Friend("fox", -200, Pose.Mouth, 1.45f).Feels(Feeling.Yucky),
                Pic(Bean, 130, 120, 150).Moves(420, -300, .3f, .8f),
                Friend("pip", 520, Pose.Laugh, 1.1f))),
        ([("pip", "Then I'll plant this instead. When can I eat?")],
            Page(Place.Garden,
                Friend("pip", 60, Pose.Plant, 1.4f),
                Friend(Farmer, 560, Pose.Think, 1.05f),
                Friend("fox", -600, Pose.Drink, 1.05f))),
        ([($"{Farmer} friendly", "In about four years.")],
            Page(Place.Garden,
            [
                Friend(Farmer, 620, Pose.Point, 1.05f),
                .. SideBySide(4, 245).Select((x, i) => Panel("year",
                    x - 60, 150, 215, 230, Color.White,
                    Text($"{i + 1}", 130, 0, 0, 200, weight: 800)).Comes(.3f + i * .4f)),
                Pic("🌱", -180, -260, 190),
                Friend("pip", -720, Pose.Head, 1.05f).Feels(Feeling.Surprised),
            ])),
        ([("pip content", "Good. I've brought my bed.")],
            Page(new Backdrop(Place.Garden, Mood.Evening),
                Friend("pip", 0, Pose.SleepInBed, 1.4f),
                Pic("🌱", -560, -260, 210),
                Pic("🐜", 480, -290, 110).Moves(620, -290, .5f, 2),
                Pic("🐜", 640, -290, 110).Moves(780, -290, .5f, 2))));

    public Node V7()
    {
        (string Line, Node Page)[] told =
        [
            ("Milk first. It mustn't boil!", Evening(Friend("grandma", 60, Pose.Cook, 1.2f, -400), Pic("🥛", -330, 230, 260).Floating().Turns(-75, .3f, .6f))),
            ("Two spoonfuls of cocoa powder for each of you.",
                Evening(
                    Friend("grandma", -520, Pose.Point, 1.2f, -400), TableEdge(-180),
                    Bowl(230, -60, 560), Pic(Powder, 60, 290, 300).Floating().Comes(.5f), Pic(Powder, 460, 290, 300).Floating().Comes(1.2f))),
            ("Stir slowly, or there'll be islands.",
                Evening(
                    // Somebody lives on the island already.
                    Friend("grandma", -560, Pose.Point, 1.15f, -400), Hob(250), Pic("pot", 250, 0, 900).Floating(),
                    Oval(250, 150, 560, 130, "#A9683F", chocolate), Oval(200, 160, 190, 56, dark), Pic("🌴", 170, 260, 220).Floating(), Pic("🐜", 250, 210, 110).Floating(),
                    Pic("🥄", 430, 290, 380).Floating().Moves(520, 270, .3f, .7f).Moves(330, 290, 1, .7f).Moves(430, 290, 1.8f, .7f))),
            ("And a white cloud on top.",
                Evening(
                    Friend("grandma", -560, Pose.Hold, 1.15f, holds: "cream"),
                    Friend("mei", -120, Pose.Hold, 1.1f, holds: "cream"),
                    Friend("fox", 280, Pose.Hold, 1.1f, holds: "cream"),
                    Friend("jun", 660, Pose.Hold, 1.1f, holds: "cream"))),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("What goes into the pot before the cocoa?", "milk", "Right. Nice and warm."),
            ("It's brown and dry, and Grandma takes two spoonfuls.", "powder", "Yes! Cocoa powder."),
            ("What does she need to stop the islands?", "spoon", "Round and round it goes."),
            ("It sits on top, and then on Fox's nose.", "cream", "Fox, you look like Grandpa!"),
        ];
        var part = new C11_L07_V7
        {
            introSectionCount = told.Length,
            isRepeat = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightStringList = [.. asked.Select(a => a.Reply)],
            rightAudioList = Spoken(asked.Select(a => a.Reply)),
        };
        Tell(part, [.. told.Select(t => t.Line)]);
        // All of it goes into the pot, but for the cream.
        const float pot = 180;
        Node[] things =
        [
            Spot("milk", "🥛", -400, 0, 260, milk => milk.Moves(pot - 150, 290, .1f, .5f).Turns(-70, .6f, .4f).Leaves(1.8f)),
            Spot("powder", PictureOf("powder"), -130, -10, 250, powder => powder.Moves(pot, 300, .1f, .5f).Turns(-100, .6f, .4f).Leaves(1.6f)),
            Spot("spoon", "🥄", 470, 0, 260, spoon => spoon.Moves(pot + 60, 190, .1f, .5f).Moves(pot - 60, 190, .6f, .4f).Moves(pot + 60, 190, 1, .4f).Moves(pot, 190, 1.4f, .3f)),
            Spot("cream", "cream", 760, 0, 270, cream => cream.Leaves(.3f), Friend("fox", 760, Pose.Cheer, .9f, -150).InAHole().Feels(Feeling.Laughs).Appears(.3f), Cloud(760, 78, .24f).Appears(.3f)),
        ];
        part.testPanel = Later(Group("table", 0, 0, World.Width, World.Height,
        [
            .. LongTable(-560, 930, -130),
            Pic("pot", pot, 20, 340),
            .. things.Select(t => t.Calls(part.buttonCallBack)),
        ]));
        return Scene(part,
        [
            new Backdrop(Place.Kitchen, Mood.Evening),
            .. told.Select(t => t.Page),
            .. asked.Select(_ => Later(Group("question", 0, 0, World.Width, World.Height, Friend("grandma", -740, Pose.Point, 1.05f)))),
            part.testPanel,
        ]);

        static Node Hob(float x) => AsOne(Box(x, -420, 1000, 330, 30, "#F2F5FB", "#C3CCDE"), Box(x, -262, 1040, 40, 16, "#4A5068", "#2F3449"), AsOne(SideBySide(4, 170).Select(at => Oval(x + at, -350, 70, 70, "#E8574F", "#A92F38"))));

        static Node Evening(params IEnumerable<IPiece?> with) => View(Place.Kitchen, 1.4f, Mood.Evening, with);
    }

    public Node V8() => SpellThem(
        (new("bean", ThreeBeans, "Out of the bean comes chocolate.", "It's small and brown, and chocolate begins with it."), "or"),
        (Taught("roast", "Roast them, but don't burn them!", "We do it over the fire."), "ei"),
        (Taught("wrap", "Wrap it up, and nobody knows.", "Paper, ribbon, ready!"), "eo")).AndThere(
            View(Place.Garden, 1.5f, Mood.Day, Pic(Bean, 0, -160, 620).Floating(), Pic("🍫", 0, 60, 560).Floating().Comes(.3f), Ants(-200, -330, 190, Bean)),
            View(Place.Hills, 1.3f, Mood.Evening, Pic(Roast, 200, -60, 740), Friend("bear", -420, Pose.Dance, 1.2f, -400).Feels(Feeling.Yummy)),
            View(Place.Party, 1.3f, Mood.Day, Friend("rabbit", -380, Pose.Hush, 1.3f, -400), Friend("bear", 270, Pose.Stand, 1.2f, -300).Feels(Feeling.Shy), Pic("🎁", 270, -220, 560)))
        .Coloured(chocolate, "#FFE9C2");
}
