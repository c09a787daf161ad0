/*
 * Builds a lesson about a tree through the seasons, with Fox as its main friend. When the module
 * loads, Paint registers named views, and the words table refers to them by the same names, so the
 * two have to stay in step. V1 to V8 are the scenes: V1, V2 and V4 lay out their own pages and
 * cues, while V3 and V5 to V8 hand words, in whole or in part, to exercise helpers. Tree makes a
 * new node on each call, and Small and Scarf shape or dress it for a scene.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox and his tree, from spring to winter.</summary>
public sealed class C5_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Four seasons", "🍁");

    /// <summary>
    /// Eight entries for the eight scenes V1 to V8; the fourth, Snow, fits the winter talk in V4.
    /// </summary>
    public override Place[] Places => [Place.Meadow, Place.Meadow, Place.Park, Place.Snow, Place.Meadow, Place.Garden, Place.LivingRoom, Place.Hills];

    public override string[] Hosts => ["fox", "mei", "owl", "bear", "rabbit"];

    /// <summary>
    /// Each name is used twice, to paint the view and as a word's picture; the constant keeps the
    /// two equal.
    /// </summary>
    const string Warm = "fox takes off his scarf", Cool = "wind pulls at a scarf";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this once, before other code in the module runs, so the views have their
    /// names before a scene asks for them. It has to stay static, without parameters or result.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Season("spring", "#8ED4FA", "#FFE6F1", Views.Grass);
        Season("summer", "#4FB2F5", "#FFF3B8", "#63BE4C", Friend("fox", -130, Pose.SitOnTheGround, .5f, -265));
        Season("autumn", "#FFC58A", "#FFF0D0", "#E0A255", Pic("🍁", -235, -60, 90), Pic("🍂", 235, -150, 90));
        Season("winter", "#A9C4E6", "#EAF4FF", "#FFFFFF", Pic("❄️", -230, 170, 80), Pic("❄️", 235, 80, 70));
        // The pieces are made inside the lambda, so each drawing gets new ones and needs no
        // copies, unlike the pieces handed to Season.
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

        // Registers the view under "tree in" plus the season, the very text that words uses as its
        // picture. The lambda runs later, whenever the view is drawn.
        static void Season(string name,
            Color sky, Color horizon, Color ground, params IReadOnlyList<Node> with) => Views.Paint($"tree in {name}", sky, horizon, () =>
        {
            // The painted winter tree wears the scarf, as its sentence in words says. Tree itself
            // adds none, so the story can show the winter tree without it first.
            var tree = name == "winter" ? Tree(name, 0, Scarf()) : Tree(name, 0);
            // The pieces in with were made once, when Paint ran, and the lambda holds on to them.
            // Copying gives each drawing its own nodes; the tree is new each time anyway.
            return [Views.Ground(ground), Small(tree), .. with.Select(piece => piece.Copy())];
        });
    }

    static Node Flying(float x, float y) => Group("scarf", x, y, 0, 0,
        Box(-45, 0, 130, 50, 24, Color.Red),
        Box(95, 14, 190, 48, 22, Color.Red.Darker(.12f)).Turned(10));

    /// <summary>
    /// Order matters: V5 and V8 take the first four as the seasons, and the Retold lists in V5 to
    /// V7 match these entries by position. Each entry holds the word, its picture, a sentence and a
    /// question.
    /// </summary>
    static readonly Word[] words =
    [
        new("spring", "tree in spring", "In spring the tree has pink flowers.", "Bees visit the pink flowers. When is it?"),
        new("summer", "tree in summer", "In summer Fox sits under green leaves.", "It's hot, but Fox has a green roof. When is it?"),
        new("autumn", "tree in autumn", "It's cool in autumn, and the leaves fall.", "One leaf, two leaves, ten leaves! When is it?"),
        new("winter", "tree in winter", "In winter the tree has only a scarf.", "No leaves, no bees, only snow! When is it?"),
        new("warm", Warm, "The sun is on Fox's nose. It's warm.", "He takes off his scarf. Is it warm or cool?"),
        new("cool", Cool, "The wind plays with his scarf. It's cool.", "Hold your hat! Is it warm or cool?"),
    ];

    /// <summary>
    /// Kept as text because a Color can't be a constant; it's converted when Branch fills in the
    /// shape.
    /// </summary>
    const string bark = "#8A5A3C";

    /// <summary>The tree as it looks in each season. In winter its branches are bare.</summary>
    internal static Node Tree(string season, float x, params IEnumerable<Node> with)
    {
        // The casts in the first arm give the whole switch its type, so the other arms can use
        // plain strings and null. Winter has no arm of its own: it and any unknown name take the
        // last one, whose clear leaves lead to bare branches with snow below.
        var (leaves, shade, on) = season switch
        {
            "spring" => ((Color)"#FFDCE9", (Color)"#F7A9C8", (Sprite?)"🌸"),
            "summer" => ("#6CC46A", "#3F9A5C", null),
            "autumn" => ("#FFA04D", "#E0613A", "🍁"),
            _ => (Color.Clear, Color.Clear, null),
        };
        (float X, float Y, float Size)[] crown = [(-170, 60, 300), (170, 60, 300), (-90, 210, 300), (100, 220, 290), (0, 90, 360)];
        (float X, float Y)[] spots = [(-210, 90), (-90, 250), (20, 100), (130, 260), (215, 70), (-30, 330)];
        // Later children lie above earlier ones: wood, then snow or leaves, then blossoms or
        // coloured leaves, then whatever the caller adds. Added pieces are placed relative to the
        // tree, so a scarf moves with it.
        return Group("tree", x, 0, 0, 0,
        [
            Branch(0, -170, 90, 400, 0),
            Branch(-95, 70, 44, 300, 38),
            Branch(95, 80, 44, 300, -38),
            Branch(0, 130, 50, 330, 0),
            Branch(-140, 190, 28, 170, -8),
            Branch(150, 200, 28, 170, 10),
            .. leaves.A == 0 ?
            [
                Pill("snow", -175, 205, 110, 30, Color.White),
                Pill("snow", 180, 215, 110, 30, Color.White),
                Pill("snow", 0, 298, 90, 30, Color.White),
            ]
                : crown.Select(c => Group("leaves",
                    c.X, c.Y, c.Size, c.Size, new Shape { Oval = true, Color = leaves, Bottom = shade, Touchable = false })),
            .. on is null ? [] : spots.Select(s => Pic(on, s.X, s.Y, 100)),
            .. with,
        ]);

        static Node Branch(float x, float y, float thick, float length, float angle)
        {
            // A radius of half the thickness makes both ends round, for example 45 for the trunk,
            // which is 90 thick.
            var branch = Group("branch", x, y, thick, length, new Shape { Color = bark, Radius = thick / 2, Touchable = false });
            branch.Angle = angle;
            return branch;
        }
    }

    /// <summary>
    /// Changes the tree it's given and returns the same node, so pass one that nothing else uses.
    /// Its x is kept, while its height is set to -20 whatever it was.
    /// </summary>
    static Node Small(Node tree)
    {
        (tree.Zoom, tree.Position) = (.7f, new(tree.Position.X, -20));
        return tree;
    }

    /// <summary>
    /// Sits at -150 on the trunk and, being 150 wide, covers its thickness of 90. Extra pieces are
    /// placed relative to the scarf, which is how the nest and the bird rest on it in V1.
    /// </summary>
    static Node Scarf(params IEnumerable<Node> with) => Group("scarf", 0, -150, 0, 0,
    [
        Group("round", 0, 0, 150, 60, new Shape { Color = Color.Red, Radius = 28, Touchable = false }),
        Group("end", 45, -75, 52, 140, new Shape { Color = Color.Red.Darker(.12f), Radius = 22, Touchable = false }),
        .. with,
    ]);

    /// <summary>
    /// Each step pairs its lines with a page that has its own tree, so nothing carries over: the
    /// scarf given in the fifth step has to be added again in the last. Speaks has to name the bird
    /// exactly as its line does.
    /// </summary>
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

    public Node V3() => TellAndAsk(words, Telling.Photos);

    public Node V4()
    {
        // A piece keeps its first name in the cues: the snowball becomes a snowman, yet the last
        // cue still sends it off as ⚪. That cue also puts the ring, carrot and hat where he has
        // melted.
        var talk = Dialogue(
            ("bear happy runs 🛟", "Let's go swimming, Panda!"),
            ("panda points", "Now? It's winter, Bear!", "bear scared jumps at -150"),
            ("bear surprised sitontheground", "Winter? I was asleep. What do we do now?"),
            ("panda effort pushes at ⚪", "Now we make a snowman.", "⚪ at 150 -200 size .85, bear stands at -520"),
            ("bear happy claps", "He wants to swim, too. When can he?", "⚪ becomes ⛄ at 20 -130 size 1.25, 🛟 at 20 -215 size .62, panda at 580"),
            ("panda laughs", "In spring he can swim all day!",
                "⚪ goes, 🛟 at 190 -285 size .5, 🥕 at 30 -300 size .35, 🎩 at -140 -285 size .4, 🌞 at 0 330 size .7"));
        // The snow melts.
        talk.Children[5].Fill().Add(new Backdrop(Place.Meadow));
        // The end frame needs the meadow as well, or the snow would be back after the last line.
        // Above, index 5 means the sixth line, so adding or removing a line means changing it.
        talk["EndFrame"].Fill().Add(new Backdrop(Place.Meadow));
        return talk.Behind(Oval(0, Ground + 20, 1100, 170, "#D5EEFF", "#8FC6F0"));
    }

    /// <summary>
    /// The slice takes the four seasons, and the four pairs follow their order: the second, about
    /// swimming, belongs to summer. In each pair the answer comes first and the question second.
    /// </summary>
    public Node V5() => TapAndSee(words[..4].Retold(
        ("In spring. Achoo!", "I want to smell flowers. When can I?"),
        ("In summer. Come in, Fox!", "Let's go swimming! When is the water warm?"),
        ("In autumn. Sleep well, Hedgehog!", "Hedgehog wants a bed of red leaves. When?"),
        ("In winter. Look out, Fox!", "Panda wants to throw snowballs. When?")),
        Then.Vanishes,
        Page(new Backdrop(Place.Meadow, Mood.Evening), Small(Tree("spring", 90)),
            Friend("fox", -60, Pose.Hug, .85f, -285).Feels(Feeling.Happy).FacingRight()));

    /// <summary>
    /// Six lines for six words, matched by position; the last two belong to warm and cool.
    /// </summary>
    public Node V6() => NameThem(words.Retold(
        "Good morning, bees!",
        "Fox needs a hat and a melon.",
        "Mind your head! Here comes a leaf.",
        "Brr! My nose is blue.",
        "Ah! The scarf can sleep now.",
        "Hold on to your scarf, Fox!"), tells: true);

    public Node V7() => ChooseTheWord(words.Retold(
        ("", "Tweet! The birds build a nest."),
        ("", "The leaves are big and green."),
        ("", "Today the tree wears orange."),
        ("", "Shh! The tree is asleep."),
        ("", "No scarf, no gloves! How is it?"),
        ("", "The wind blows. How is it?")));

    /// <summary>
    /// Each answer has to be the word on one of the eight cards. Seasons may be asked for twice, as
    /// spring, autumn and winter are, and wind is on a card but is a wrong choice for all ten
    /// questions.
    /// </summary>
    public Node V8() => ClosingCards(Staging.WashingLine, Grows.Tree,
        [.. words[..4].Select(w => (w.Text, w.Picture)), ("scarf", "🧣"), ("sun", "☀️"), ("wind", "🌬️"), ("nest", "🪺")],
        ("The first bees come back. Which season is it?", "spring"),
        ("The pond is hard, and Bear is asleep.", "winter"),
        ("Let's go swimming, and then eat ice cream!", "summer"),
        ("It's cool, and the hills are orange.", "autumn"),
        ("It's red and long, and it keeps you warm.", "scarf"),
        ("It goes up every morning.", "sun"),
        ("Blue eggs lie in it.", "nest"),
        ("Hello, Snowman! Which season is it?", "winter"),
        ("Squirrel looks for nuts under red leaves.", "autumn"),
        ("The snowman is gone. What comes now?", "spring"));
}
