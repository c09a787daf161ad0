using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox and his tree, from spring to winter.</summary>
public sealed class C5_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Four seasons", "🍁");

    public override Place[] Places => [Place.Meadow, Place.Meadow, Place.Park, Place.Snow, Place.Meadow, Place.Garden, Place.LivingRoom, Place.Hills];

    public override string[] Hosts => ["fox", "mei", "owl", "bear", "rabbit"];

    public override Word[] Words =>
    [
        new("spring", "tree in spring", "In spring the tree has pink flowers.", "Bees visit the pink flowers. Which season is it?"),
        new("summer", "tree in summer", "In summer Fox sits under green leaves.", "It's hot, but Fox has a green roof. Which season is it?"),
        new("autumn", "tree in autumn", "It's cool in autumn, and the leaves fall.", "The leaves fall, one, two, ten! Which season is it?"),
        new("winter", "tree in winter", "In winter the tree has only a scarf.", "No leaves, no bees, only snow! Which season is it?"),
        new("warm", Warm, "The sun is on Fox's nose. It's warm.", "He takes off his scarf. Is it warm or cool?"),
        new("cool", Cool, "The wind is playing with his scarf. It's cool.", "Hold on to your hat! Is it warm or cool?"),
    ];

    public override Phrase[] Phrases => ["It's cool in autumn.", ("Let's go swimming!", "🏊")];

    public override Phrase[] Tale => ["Fox and his tree are good friends.", "It has flowers, then shade, then red leaves, and in winter Fox gives it his scarf."];

    const string Warm = "fox takes off his scarf", Cool = "wind pulls at a scarf";

    [ModuleInitializer]
    internal static void Paint()
    {
        Season("spring", "#8ED4FA", "#FFE6F1", Views.Grass);
        Season("summer", "#4FB2F5", "#FFF3B8", "#63BE4C", Friend("fox", -130, Pose.SitOnTheGround, .5f, -265));
        Season("autumn", "#FFC58A", "#FFF0D0", "#E0A255", Pic("🍁", -235, -60, 90), Pic("🍂", 235, -150, 90));
        Season("winter", "#A9C4E6", "#EAF4FF", "#FFFFFF", Pic("❄️", -230, 170, 80), Pic("❄️", 235, 80, 70));
        Views.Paint(Warm, "#4FB2F5", "#FFF0C4", () =>
        [
            Views.Ground(Views.Grass),
            Pic("☀️", -150, 160, 270),
            Friend("fox", 90, Pose.Hold, .8f, -270, "🧣").Feels(Feeling.Happy),
        ]);
        Views.Paint(Cool, "#9FC3DC", "#E4F0F6", () =>
        [
            Views.Ground("#9CC47A"),
            Pic("🌬️", -190, 110, 220),
            Friend("fox", 60, Pose.Stand, .82f, -270).Feels(Feeling.Worried),
            Flying(110, -25),
            Pic("🍃", 215, 130, 90),
        ]);

        static void Season(string name,
            Color sky, Color horizon, Color ground, params IReadOnlyList<Node> with) => Views.Paint($"tree in {name}", sky, horizon, () =>
        {
            var tree = name == "winter" ? Tree(name, 0, Scarf()) : Tree(name, 0);
            return [Views.Ground(ground), Small(tree), .. with.Select(piece => piece.Copy())];
        });
    }

    static Node Flying(float x, float y) => Group("scarf", x, y, 0, 0,
        Box(-45, 0, 130, 50, 24, Color.Red),
        Box(95, 14, 190, 48, 22, Color.Red.Darker(.12f)).Turned(10));

    /// <summary>The tree as it looks in each season. In winter its branches are bare.</summary>
    internal static Node Tree(string season, float x, params IEnumerable<Node> with) => Group("tree", x, 0, 0, 0, [Pic(season == "summer" ? "🌳" : $"{season} tree", 0, 10, 780), .. with]);

    static Node Small(Node tree)
    {
        (tree.Zoom, tree.Position) = (.7f, new(tree.Position.X, -20));
        return tree;
    }

    /// <summary>The same tree smaller, anywhere.</summary>
    static Node TreeAt(string season, float x, float y, float size, params IEnumerable<Node> with) => Tree(season, x, with).At(x, y).Sized(size);

    static Node Scarf(params IEnumerable<Node> with) => Group("scarf", 0, -150, 0, 0,
    [
        Group("round", 0, 0, 150, 60, new Shape { Color = Color.Red, Radius = 28, Touchable = false }),
        Group("end", 45, -75, 52, 140, new Shape { Color = Color.Red.Darker(.12f), Radius = 22, Touchable = false }),
        .. with,
    ]);

    public Node V1() => Story(
        ([("fox", "Hello, tree! It's spring. You have flowers!")],
            Page(Place.Meadow,
                Tree("spring", 300),
                Friend("fox", -1150).Walks(-330).Does(Pose.Wave, 2),
                Big("🐝", 760, 250, 120).Moves(500, 330, .6f, 2))),
        ([("fox", "It's hot in summer. But here it's cool. Thank you, tree!")],
            Page(Place.Meadow, Big("☀️", -450, 330, 280), Tree("summer", 200), Friend("fox", -100, Pose.Read), Pic("🍉", -380, -270, 170))),
        ([("fox", "It's autumn. Your leaves are red and yellow."), ("fox", "They are falling. Can I catch one?")],
            Page(
                new Backdrop(Place.Meadow, Mood.Evening),
                Tree("autumn", 300),
                Friend("fox", -330, Pose.Cheer).Does(Pose.Catch, 2.6f).Does(Pose.Cheer, 4),
                Pic("🍁", 60, 260, 110).Moves(-330, 190, 1.4f, 2.2f),
                Big("🍂", 600, 240, 110).Moves(760, -290, .6f, 2.6f),
                Big("🍁", 420, 330, 110).Moves(90, -300, 2, 2.6f))),
        ([("fox", "It's winter. You have no leaves! Are you cold?")],
            Page(new Backdrop(Place.Snow, Mood.Snow), Tree("winter", 300), Friend("fox", -330, holds: "🧣"))),
        ([("fox", "Here you are. Take my scarf. Now you are warm.")],
            Page(
                new Backdrop(Place.Snow, Mood.Snow),
                Tree("winter", 300, Scarf().Comes(1.2f)),
                Friend("fox", -330, Pose.Point).Walks(130, 2).Does(Pose.Hug, 3.2f).Feels(Feeling.Happy))),
        ([("fox", "It's spring again! Can I have my scarf, please?"), ("🐦", "Tweet! No, you can't. This is our nest.")],
            Page(Place.Meadow,
                Tree("spring", 300, Scarf(Pic("🪺", 0, 30, 170), Pic("🐦", 90, 100, 120))),
                Friend("fox", -330, Pose.Point).Does(Pose.Laugh, 4.5f))))
        .Speaks("🐦", with: "mouse");

    public Node V2() => Song("mei", "ferry",
        ("Spring is warm, and flowers grow!", Page(Place.Meadow, Tree("spring", 430), Friend("mei", -430, Pose.Cheer), Big("🌷", -60, -250, 190))),
        ("Summer's hot, let's swim, hello!",
            Page(Place.Beach, Friend("mei", -330, Pose.Wave), Figure("🍦", 480, -90, 330), Figure("🐬", 120, 180, 230))),
        ("Autumn leaves fall down, down, down!",
            Page(
                new Backdrop(Place.Meadow, Mood.Evening),
                Tree("autumn", 430),
                Friend("mei", -330, Pose.Cheer),
                Figure("🍁", -700, 180, 170),
                Figure("🍂", 0, 300, 150))),
        ("Winter snow is all around!", Page(new Backdrop(Place.Snow, Mood.Snow), Friend("mei", -430, Pose.Cheer), Figure("⛄", 330, -80, 500))));

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Meadow,
            TreeAt("spring", 190, -80, .6f),
            Friend("mei", -110, Pose.PointUp, .62f).Feels(Feeling.Happy),
            Pic("🐝", -230, 120, 90).Moves(20, 60, .3f, .8f),
            Pic("🐝", 380, 140, 90).Moves(330, -20, .5f, .8f)),
        Page(Place.Meadow,
            TreeAt("summer", 150, -80, .6f),
            Friend("fox", 30, Pose.SitOnTheGround, .68f, holds: "🍉").Feels(Feeling.Content),
            Pic("☀️", -170, 50, 190)),
        Page(new Backdrop(Place.Meadow, Mood.Evening),
            TreeAt("autumn", 190, -80, .6f),
            Friend("fox", -120, Pose.Cheer, .62f),
            Pic("🍁", 60, 130, 90).Moves(-110, 50, .3f, 1.2f),
            Pic("🍂", 300, 40, 90).Moves(330, -250, .4f, 1.3f),
            Pic("🍁", 130, 0, 90).Moves(30, -270, .2f, 1.4f)),
        Page(new Backdrop(Place.Snow, Mood.Snow),
            TreeAt("winter", 170, -80, .6f, Scarf().Comes(.9f)),
            Friend("fox", -110, Pose.Point, .66f).Feels(Feeling.Friendly)),
        Page(Place.Meadow,
            Pic("☀️", 250, 30, 230).Wobbles(8, .3f),
            Friend("fox", -40, Pose.Hold, .8f, holds: "🧣").Feels(Feeling.Content)),
        Page(Place.Meadow,
            Pic("🌬️", -160, 20, 210),
            Friend("fox", 120, Pose.Stand, .78f).Feels(Feeling.Worried),
            Flying(165, -60),
            Pic("🍃", 0, 120, 80).Moves(330, 100, .2f, 1.2f)));

    public Node V4()
    {
        var talk = Dialogue(
            ("bear happy runs 🛟", "Let's go swimming, Panda!"),
            ("panda points", "Now? It's winter, Bear!", "bear scared jumps at -150"),
            ("bear surprised sitontheground", "Winter? I was asleep. What do we do now?"),
            ("panda effort pushes at ⚪", "Now let's make a snowman.", "⚪ at 150 -200 size .85, bear stands at -520"),
            ("bear happy claps", "He wants to swim, too. When can he?", "⚪ becomes ⛄ at 20 -130 size 1.25, 🛟 at 20 -215 size .62, panda at 580"),
            ("panda laughs", "In spring he can swim all day!",
                "⚪ goes, 🛟 at 190 -285 size .5, 🥕 at 30 -300 size .35, 🎩 at -140 -285 size .4, 🌞 at 0 330 size .7"));
        // The snow melts.
        talk.Children[5].Fill().Add(new Backdrop(Place.Meadow));
        talk["EndFrame"].Fill().Add(new Backdrop(Place.Meadow));
        return talk.Behind(Oval(0, Ground + 20, 1100, 170, "#D5EEFF", "#8FC6F0"));
    }

    // Behind each card lies what somebody has waited for.
    public Node V5()
    {
        static Node Wish(float x, float y, Color sky, Color ground, params Node[] seen) => Group("wish", x, y, 675, 310,
        [
            new Mask { Radius = 0 },
            Box(0, 0, 675, 310, 0, sky, sky.Lighter(.5f)),
            Oval(0, -190, 1000, 220, ground),
            .. seen,
        ]);
        return TapAndSee(Words[..4].Retold(
            ("In spring. Achoo!", "I want to smell flowers. When can I?"),
            ("In summer. Come in, Fox!", "Let's go swimming! When is the water warm?"),
            ("In autumn. Sleep well, Hedgehog!", "Hedgehog wants a bed of red leaves. When?"),
            ("In winter. Look out, Fox!", "Panda wants to throw snowballs. When?")),
            Then.Vanishes,
            Group("wishes", 0, 0, 0, 0,
                Wish(-337, 155, "#8ED4FA", Views.Grass,
                    Friend("rabbit", -90, Pose.Sneeze, .44f, -125),
                    Pic("🌷", 60, -60, 130),
                    Pic("🌷", 160, -50, 150),
                    Pic("🌷", 255, -65, 120)),
                Wish(337, 155, "#4FB2F5", "#2C9BE0",
                    Pic("☀️", -240, 80, 120),
                    Pic(Doing("fox", Pose.Swim), 30, -15, 260),
                    Pic("🦆", 240, -50, 110)),
                Wish(-337, -155, "#FFC58A", "#E0A255",
                    Pic("🦔", 0, -25, 170),
                    Pic("💤", 110, 75, 90),
                    Pic("🍁", -130, -90, 130),
                    Pic("🍂", -45, -105, 130),
                    Pic("🍁", 50, -105, 130),
                    Pic("🍂", 135, -90, 130)),
                Wish(337, -155, "#A9C4E6", Color.White,
                    Friend("panda", -180, Pose.Throw, .44f, -125, "⚪"),
                    Pic("⚪", 20, 65, 50),
                    Friend("fox", 190, Pose.Fall, .42f, -125).Feels(Feeling.Laughs))));
    }

    // Bare trees and two friends wait for their word, and it changes everything.
    public Node V6()
    {
        const float width = 300;
        static float X(int i) => -790 + i * 316;
        Node Grows(int i, params Node[] guests) => Wanted.For(Words[i].Text, X(i), 60, width, 460,
            TreeAt("bare", X(i), 25, .46f),
            [TreeAt(Words[i].Text, X(i), 25, .46f).Wobbles(4, .1f), .. guests]);
        Node Waits(int i, Node waits, params Node[] has) => Wanted.For(Words[i].Text, X(i), 60, width, 460, waits, has);
        var (sunny, windy) = (X(4), X(5));
        return Wanted.Words(Place.Garden, [HighGround.Grass(-70)],
            [
                Grows(0, Pic("🐝", -900, 330, 90).Moves(-840, 130, .3f, .7f), Pic("🐝", -650, 360, 90).Moves(-730, 190, .5f, .7f)),
                Grows(1, Friend("mouse", X(1) - 80, Pose.SitOnTheGround, .62f, -165, "🍉").Feels(Feeling.Yummy)),
                Grows(2,
                    Pic("🍁", X(2) - 70, 200, 80).Moves(X(2) - 100, -130, .3f, 1.5f),
                    Pic("🍂", X(2) + 60, 180, 80).Moves(X(2) + 90, -140, .7f, 1.5f)),
                Grows(3,
                    Oval(X(3), -150, 270, 60, Color.White),
                    Pic("❄️", X(3) - 90, 330, 70).Moves(X(3) - 110, -110, .2f, 2),
                    Pic("❄️", X(3) + 80, 330, 60).Moves(X(3) + 100, -90, .6f, 2)),
                Waits(4,
                    AsOne(Friend("fox", sunny, Pose.Stand, .66f, -165).Feels(Feeling.Sad).Wears(Clothes.Scarf), Pic("☁️", sunny - 10, 370, 190)),
                    Pic("☀️", sunny - 10, 365, 190).Wobbles(8, .2f),
                    Friend("fox", sunny, Pose.Hold, .66f, -165, "🧣").Feels(Feeling.Happy)),
                Waits(5,
                    AsOne(Friend("panda", windy, Pose.Stand, .66f, -165).Feels(Feeling.Tired), Pic("💦", windy + 95, 190, 70)),
                    Pic("🌬️", windy - 90, 340, 150),
                    Pic("🍃", windy - 20, 320, 70).Moves(windy + 260, 300, .2f, 1.4f),
                    Friend("panda", windy, Pose.Cheer, .66f, -165).Feels(Feeling.Happy)),
            ],
            ("spring", "This tree wants pink flowers.", "Good morning, bees!"),
            ("autumn", "This tree wants orange leaves.", "Mind your head! Here comes a leaf."),
            ("warm", "Fox needs a scarf. Where is the sun?", "Ah! Now Fox is warm without it."),
            ("summer", "Mouse is looking for a green roof.", "Now she has a roof and a melon."),
            ("cool", "Phew! Panda is too hot.", "Thank you, wind! That's cool."),
            ("winter", "The last tree wants to sleep.", "Good night, tree! It's snowing."));
    }

    public Node V7() => ChooseTheWord(Words.Retold(
        ("", "Tweet! The birds build a nest."),
        ("", "The leaves are big and green."),
        ("", "Today the tree is wearing orange."),
        ("", "Shh! The tree is asleep."),
        ("", "No scarf, no gloves! What is the weather like?"),
        ("", "The wind is blowing. What is the weather like?")));

    // Four trees, four seasons, and what belongs to them.
    public Node V8()
    {
        static Node Season(string season, float x, Color ground, Node? beside, params Node[] found)
        {
            const float y = 110, size = .46f;
            Node Land() => Oval(x, y - 185, 350, 90, ground, ground.Darker(.12f));
            return Playing(season, x, y + 10, 310, 380,
                AsOne(Land(), TreeAt(season, x, y, size), beside),
                [Land(), TreeAt(season, x, y, size).Wobbles(3, .1f), .. found]);
        }

        return Closing(new CardQuizPart().LooksFor(Place.Hills,
            [
                HighGround.Grass(30),
                Host(),
            ],
            [
                Playing("sun", 190, 400, 190, 180, Pic("☀️", 190, 405, 205), Pic("☀️", 190, 405, 205).Grows(1.5f, .1f, .4f).Turns(90, .1f, 1.6f)),
                Season("spring", -310, "#FFC7DC", null,
                    Pic("🐝", -620, 400, 100).Moves(-390, 210, .1f, .8f),
                    Pic("🐝", -100, 420, 100).Moves(-230, 130, .3f, .8f),
                    Pic("🌷", -390, -50, 110).Comes(.3f),
                    Pic("🌷", -230, -50, 110).Comes(.6f)),
                Season("summer", 30, "#5FB84E", null,
                    Friend("mouse", -50, Pose.Eat, .72f, -85, "🍦").Feels(Feeling.Yummy),
                    Pic("🍉", 110, -60, 100)),
                Season("autumn", 370, "#F0A04E", null,
                    Pic("🍁", 290, 190, 90).Moves(260, -60, .1f, 1.3f),
                    Pic("🍂", 430, 220, 90).Moves(480, -60, .3f, 1.3f),
                    Pic("🍁", 370, 150, 90).Moves(350, -80, .6f, 1.3f),
                    Pic("🐿️", 460, -20, 140).Comes(.5f)),
                Season("winter", 740, Color.White, Pic("⛄", 840, 0, 170),
                    Pic("❄️", 640, 380, 80).Moves(620, -40, .1f, 1.8f),
                    Pic("❄️", 760, 400, 70).Moves(740, -40, .4f, 1.8f),
                    Pic("⛄", 840, 0, 170).Bobs(0, 60, .2f).Bobs(0, 40, .8f)),
                Playing("nest", -270, -240, 230, 190, Pic("🪺", -270, -240, 200),
                    Pic("🪹", -270, -240, 200),
                    Pic("🐣", -320, -190, 100).Comes(.1f),
                    Pic("🐣", -250, -170, 100).Comes(.4f)),
                Playing("scarf", 50, -240, 220, 200, Pic("🧣", 50, -240, 190),
                    Friend("fox", 50, Pose.Cheer, .56f, -335).Wears(Clothes.Scarf).Feels(Feeling.Happy)),
                Playing("wind", 430, -240, 230, 200, Pic("🌬️", 430, -240, 200),
                    Pic("🌬️", 430, -240, 200).Grows(1.25f, .1f, .3f),
                    Pic("🎩", 300, -240, 110).Moves(-80, -60, .3f, 1).Turns(-400, .3f, 1),
                    Pic("🍃", 320, -200, 90).Moves(-200, -120, .2f, 1.3f)),
            ],
            ("The first bees come back. Which season is it?", "spring"),
            ("Hello, Snowman! Which season is it?", "winter"),
            ("Let's go swimming, and then eat ice cream!", "summer"),
            ("Blue eggs lie in it. Listen, they say crack!", "nest"),
            ("It's cool, and one leaf after the other falls.", "autumn"),
            ("Fox is cold. What keeps him warm?", "scarf"),
            ("Hold on to your hat! Who wants to play with it?", "wind"),
            ("Squirrel is looking for nuts under orange leaves.", "autumn"),
            ("It comes up every morning, and then it's warm.", "sun"),
            ("The snowman is gone. What comes next?", "spring")), Grows.Tree)
            .Ends("fox", "Hello, tree! Can I have my scarf now?");
    }
}
