using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Whatever Pip paints becomes real: the snow, the lake, and the goat that eats the whole picture.</summary>
public sealed class C9_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pip's big picture", "🖼️");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Museum,
        Place.Mountains,
        Place.Hills,
        Place.LivingRoom,
        Place.Night,
        Place.Mountains,
        Place.Library,
        Place.River,
    ];

    public override string[] Hosts => ["pip", "pip", "panda", "pip", "owl", "jun", Goat, "owl", "fox"];

    public override Word[] Words =>
    [
        new("valley", "valley"),
        new("lake", "lake"),
        new("waterfall", "waterfall"),
        new("meadow", Meadow),
        new("path", "path"),
        new("at the front", Front),
        new("at the back", Back),
    ];

    public override Phrase[] Phrases => ["What is at the back of the picture?", "The mountain is higher than the hill."];

    public override Phrase[] Tale => ["Pip paints the valley, and everything in her picture comes to life.", "Then she paints a goat, and it eats all the flowers."];

    const string Goat = "🐐", Meadow = "meadow with flowers", Front = "trees at the front", Back = "trees at the back";

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint(Meadow, 512, () => Group("", 0, 0, 600, 600,
        [
            Flat("sky", 0, 0, 590, 500, "#BDE8FF", 50),
            Flat("grass", 0, -60, 590, 380, "#7FD368", 50),
            .. InRows(9, 3, 180, 105, 0, -65).Select((at, i) => Pic(
                i % 3 == 0 ? "🌼" : i % 3 == 1 ? "🌷" : "🌸", at.X + i / 3 % 2 * 30 - 15, at.Y, 130)),
        ]));
        Sprite.Paint(Front, 512, () => Trees(isFront: true));
        Sprite.Paint(Back, 512, () => Trees(isFront: false));
    }

    // A painting of three trees. The near one or the far one glows.
    static Node Trees(bool isFront) => Group("", 0, 0, 600, 600,
        Flat("frame", 0, 0, 600, 540, "#B9804E", 30),
        Flat("sky", 0, 0, 540, 480, "#CDEEFF", 12),
        Flat("grass", 0, -130, 540, 220, "#8BD46A", 12),
        isFront ? null : Pill("glow", 150, 70, 190, 190, "#FFE27ACC"),
        Pic("🌲", 150, 60, 130),
        Pic("🌲", 10, -10, 210),
        isFront ? Pill("glow", -140, -60, 330, 330, "#FFE27ACC") : null,
        Pic("🌲", -140, -70, 330));

    // What Pip has painted so far, in the measures of her canvas.

    static Node[] Sky() => [Flat("sky", 0, 100, 1000, 460, "#BDE8FF", 0), Scenic.Stretched("scenery/countryside", 0, -50, 1000, 190), Scenic.Stretched("scenery/lawn", 0, -210, 1000, 260)];

    static Node[] Mountain() => [Peak(-270, 40, 420, 330)];

    static Node[] Hill() => [Scenic.Oval(190, -130, 520, 300, "#6CC257")];

    static Node[] Lake() => [Pic("scenery/pond", 100, -165, 520)];

    static Node[] Falls() => [Pic("waterfall", -60, 10, 200)];

    static Node[] Trail() => [Group("path", -240, -170, 200, 200,
        new Form("M10 100 C60 80 0 50 60 0", "#C99A6B") { Edge = 16, Open = true, Touchable = false })];

    static IEnumerable<Node> Flowers(int left) => InRows(10, 5, 180, 70, 0, -215)
        .Select((at, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", at.X + i / 5 * 60 - 30, at.Y, 84)).Take(left);

    /// <summary>A canvas as large as a door, on its legs.</summary>
    static Node Canvas(float x, params IEnumerable<Node> painted) => Group("canvas", x, 70, 1000, 640,
        Flat("leg", -330, -330, 34, 300, "#A9704A", 10).Turned(-8),
        Flat("leg", 330, -330, 34, 300, "#A9704A", 10).Turned(8),
        Panel("frame", 0, 0, 1000, 640, "#C98E5C"),
        Group("paper", 0, 0, 940, 580, [new Mask { Radius = 16 }, Flat("white", 0, 0, 940, 580, Color.White, 0), .. painted]));

    static IEnumerable<Node> Whole(int flowers = 10) => [.. Sky(), .. Mountain(), .. Hill(), .. Falls(), .. Lake(), .. Trail(), .. Flowers(flowers)];

    /// <summary>Pip paints on the canvas beside her.</summary>
    static Node[] Painter(float x, float size = 1.25f, float y = Ground)
    {
        var (handX, handY) = (x + 240 * size, y + 270 * size);
        return
        [
            Friend("pip", x, Pose.Point, size, y),
            Pic("🖌️", handX, handY, 150 * size).Mirrored()
                .Moves(handX + 30, handY + 50, .2f, .5f).Moves(handX, handY, .7f, .5f).Moves(handX + 30, handY + 50, 1.2f, .5f).Moves(handX, handY, 1.7f, .5f),
        ];
    }

    public Node V1() => Story(
        ([("pip happy", "Today I'm painting the whole valley!")],
            Page(Place.Hills, [Canvas(180, Sky()), .. Painter(-560)])),
        ([("pip", "At the back there's a mountain. It's higher than the hill.")],
            Page(Place.Hills,
            [
                Canvas(60, [.. Sky(), .. Mountain(), .. Hill()]),
                Pic("🪑", -640, -230, 300),
                .. Painter(-640, 1, -140),
                Friend("fox", 780, size: 1).Feels(Feeling.Surprised, 3),
                .. Enumerable.Range(0, 9).Select(i => Pic("❄️", -100 + i * 30, 260, 70).Moves(690 + i * 24, -20 - i % 3 * 50, 1.6f + i * .2f, 1.2f)),
            ])),
        ([("fox surprised", "Brr! Your picture is real!")],
            Page(Place.Hills,
                Canvas(-160, [.. Sky(), .. Mountain(), .. Hill()]),
                Friend("fox", 640, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised).OnFace(Pic("❄️", 0, 0, 0), -.62f, .5f),
                Pic("❄️", 480, -300, 110),
                Pic("❄️", 820, -310, 120))),
        ([("pip", "And now a lake!")],
            Page(Place.Hills,
            [
                Canvas(200, [.. Sky(), .. Mountain(), .. Hill(), .. Lake()]),
                .. Painter(-560),
                Pill("water", 300, -320, 300, 70, "#4FB3F6").Grows(2.6f, .8f, 2),
                Pic("🐟", 300, -110, 150).Moves(620, 260, 1, .6f).Turns(-90, 1, .6f).Moves(760, -290, 1.7f, .6f),
            ])),
        ([("panda happy", "Splash! It's warmer than my bath!")],
            Page(Place.Hills,
                Canvas(0, [.. Sky(), .. Mountain(), .. Hill(), .. Lake()]),
                Friend("panda", 120, Pose.Swim, 1.05f, -130),
                Pic("💦", 330, 0, 170).Comes(.6f),
                Pic("💦", -130, -10, 150).Comes(.9f),
                Friend("pip", -700, Pose.Clap, 1.1f))),
        ([("pip happy", "A waterfall, a path, and a meadow with a hundred flowers!")],
            Page(Place.Hills,
                Canvas(180, Whole()),
                Friend("pip", -560, Pose.Cheer, 1.25f),
                Pic("🦋", 300, -100, 130).Moves(820, 330, 1, 2),
                Pic("🦋", 60, -120, 120).Moves(-330, 360, 1.6f, 2),
                Pic("🦋", 420, -130, 110).Moves(840, 60, 2.2f, 2))),
        ([("rabbit", "It's so quiet. Paint somebody, Pip!"), ("pip", "A goat! Goats are nice.")],
            Page(Place.Hills,
            [
                Canvas(0, Whole()),
                Friend("rabbit", 740, Pose.Point, 1.1f),
                .. Painter(-720, 1.1f),
                Pic(Goat, 40, -60, 330).Comes(3.6f),
            ])),
        ([(Goat, "Meh! Is this salad free?")],
            Page(Place.Hills,
                Canvas(0, Whole(7)),
                Pic(Goat, -60, -90, 480).Turns(-14, .6f, .3f).Turns(0, 1.2f, .3f).Turns(-14, 1.8f, .3f),
                Pic("🌼", 230, -130, 130).Moves(-170, -60, .6f, .5f).Leaves(1.2f),
                Pic("🌷", 330, -150, 130).Moves(-170, -60, 1.6f, .5f).Leaves(2.2f))),
        ([("pip scared", "Stop! That's my meadow!")],
            Page(Place.Hills,
                Canvas(180, [.. Mountain(), .. Falls(), .. Lake()]),
                Pic(Goat, 300, -60, 420),
                Friend("pip", -500, Pose.Shout, 1.25f).Feels(Feeling.Scared))),
        ([("fox", "Quick, paint a fence!")],
            Page(Place.Hills,
            [
                Canvas(60, Mountain()),
                Pic(Goat, 160, -60, 400),
                .. SideBySide(4, 130).Select((x, i) => Flat("board", x - 160, -60, 60, 260, "#C98E5C", 14).Comes(.6f + i * .3f).Leaves(2.6f + i * .3f)),
                .. Painter(-640, 1.1f),
                Friend("fox", 780, Pose.Point, 1.1f),
            ])),
        ([("pip sad", "No path, no lake, no mountain. Only a goat on white paper.")],
            Page(Place.Hills,
                Canvas(180),
                Pic(Goat, 180, 10, 480).Grows(1.08f, 3.4f, .2f).Grows(1, 3.7f, .2f),
                Friend("pip", -540, Pose.Stand, 1.25f).Feels(Feeling.Sad))),
        ([("owl happy", "Beautiful! What's its name?"), ("pip proud", "\"Goat in the Snow.\"")],
            Page(Place.Museum,
                Canvas(0),
                Pic(Goat, 0, 70, 460),
                Pic("🥇", 420, 330, 220).Comes(3.4f),
                Friend("owl", -730, Pose.Clap, 1.1f),
                Friend("pip", 740, Pose.Bow, 1.15f).Feels(Feeling.Proud))));

    /// <summary>In this museum pictures are real, too: what is in them comes out.</summary>
    public Node V2()
    {
        return RepliedCards.Of(new question(), Place.Museum, [Host()],
            [
                Hung("meadow", Meadow, -60, -130,
                    Pic("🐝", -60, -110, 150).Moves(-340, 40, .1f),
                    Pic("🐝", -60, -110, 130).Moves(190, 60, .2f),
                    Pic("🐝", -60, -110, 140).Moves(-340, -220, .3f),
                    Pic("🌷", 190, -260, 190).Comes(.5f)),
                Hung("path", "path", 440, -130,
                    Pic("🥾", 440, -150, 170).Moves(650, -290, .1f, .5f).Moves(760, -290, .9f, .5f),
                    Pic("🥾", 440, -150, 170).Moves(620, -220, .5f, .5f).Moves(880, -220, 1.3f, .5f)),
                Hung("valley", "valley", -330, 270,
                    Pic("🐄", -360, 180, 210).Moves(-400, -90, .1f, .7f),
                    Pic("🐄", -300, 180, 210).Moves(-360, -270, .3f, .9f),
                    Pic("💤", -260, 10, 130).Comes(1.1f)),
                Hung("lake", "lake", 210, 270, Friend("rabbit", 100, Pose.Row, .55f, 165).Moves(310, 165, .2f, 1.6f)),
                Hung("waterfall", "waterfall", 750, 270,
                    Flat("water", 750, -60, 250, 460, "#8FD4F7CC", 30),
                    Pill("puddle", 750, -320, 430, 80, "#8FD4F7"),
                    Friend("panda", 750, Pose.Head, .72f, -330).Feels(Feeling.Happy),
                    Pic("💦", 560, -150, 130).Comes(.4f)),
            ],
            [
                new("meadow", Meadow, "That's right. Bzzz!", "The bees say no."),
                new("path", "path", "Yes. Follow the boots!", "That one only takes you home."),
                new("valley", "valley", "Yes. The cows sleep well down there.", "No, that lies deep between mountains."),
                new("lake", "lake", "Right. You can row across it.", "Too wet for that!"),
                new("waterfall", "waterfall", "Yes, and it never gets tired.", "Careful, it's louder than my question."),
            ],
            ("The river jumps off a rock.", "waterfall"),
            ("The mountains are high, and the sun comes late here.", "valley"),
            ("Bees love it more than a car park.", "meadow"),
            ("A boat lies on it, and there are no waves.", "lake"),
            ("It's narrower than a road, and only feet can use it.", "path"));

        static Node Hung(string name, Sprite picture, float x, float y, params IEnumerable<Node> comesOut) =>
            Playing(name, x, y, 430, 350, Frame(name, picture, x, y), [Frame(name, picture, x, y), .. comesOut]);

        static Node Frame(string name, Sprite picture, float x, float y) => AsOne(
            Panel("frame", x, y + 20, 400, 300, "#D9A441", Group("paper", 0, 0, 360, 260, new Mask { Radius = 16 }, Pic(picture, 0, 0, 360))),
            Flat("plate", x, y - 150, 250, 64, "#8C5A2B", 16).Says(name));
    }

    /// <summary>The landscape grows while its words are read.</summary>
    public Node V3()
    {
        return ReadTheCard(
        [
            (new("valley", "valley", "Down in the valley, somebody is cooking soup.", ""), Part(-330, -90, 420, 330,
                Peak(-125, 0, 250, 310),
                Peak(125, 0, 250, 290),
                Pic("🏡", 0, -90, 150),
                Pic("🍲", 70, -130, 90),
                Pic("blowing-cloud", 30, 20, 110))),
            (new("lake", "lake", "The lake was so still that I saw two pandas.", ""), Part(40, -240, 440, 210,
                Pill("water", 0, -10, 440, 210, "#4FB3F6"),
                Pill("light", -90, -70, 130, 14, "#BFE7FF"),
                Friend("panda", 60, Pose.Stand, .34f, 30),
                Friend("panda", 60, Pose.Stand, .3f, 30).Turned(180))),
            (new("waterfall", PictureOf("waterfall"), "Under the waterfall I don't need a comb.", ""), Part(250, -40, 300, 300,
                Pic("waterfall", 0, 0, 300),
                Friend("bear", 0, Pose.Head, .34f, -140),
                Pic("💦", 110, -70, 80))),
            (Taught("meadow", "I lay in the meadow, and a bee lay on me."), Part(520, -250, 360, 200,
            [
                .. InRows(8, 4, 95, 100).Select((at, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", at.X, at.Y, 90)),
                Friend("rabbit", 0, Pose.Lie, .42f, -80),
                Pic("🐝", 20, 60, 80),
            ])),
            (Taught("path", "This path is longer than my breath!"), Part(-330, -270, 330, 190,
                Group("trail", 0, 0, 300, 180, new Form("M0 100 C90 90 30 50 160 0", "#C99A6B") { Edge = 22, Open = true, Touchable = false }),
                Friend("fox", 10, Pose.Walk, .36f, -60))),
            (Taught("at the back", "The tree at the back looks like broccoli."), Part(560, -70, 150, 150, Pic("🌳", 0, 0, 150))),
            (Taught("at the front", "The tree at the front is big."), Part(850, -110, 420, 640, Pic("🌲", 0, 0, 640))),
        ]);

        static Node Part(float x, float y, float width, float height, params IEnumerable<Node> pieces) => Group("", x, y, width, height, pieces);
    }

    // All that the questions are about.
    /// <summary>All that the questions are about, and what is seen when one of them is answered.</summary>
    static Node Painting(Node? atTheBack = null, params IEnumerable<Node> atTheFront) => Group("painting", 0, 0, World.Width, World.Height,
    [
        Flat("sky", 0, 170, 1920, 760, "#BDE8FF", 0),
        Peak(-430, 150, 900, 680),
        Pic("waterfall", 150, 100, 480),
        Pic("🚩", 450, 150, 260),
        atTheBack,
        Flat("lawn", 0, -340, 1920, 440, "#8BD46A", 0),
        Scenic.Oval(620, -170, 980, 520, "#6CC257"),
        Pic("🏡", 790, 140, 330),
        Group("path", 520, -220, 520, 540, new Form("M5 100 C90 90 10 50 70 12", "#C99A6B") { Edge = 18, Open = true, Touchable = false }),
        Pic(Goat, -330, -210, 680),
        .. atTheFront,
    ]);

    public Node V4()
    {
        (string Question, int First, int Second, int Third, Node Then)[] asked =
        [
            ("Where is the lake? You can only see a flag on a boat.", 0, 0, 2,
                Painting(Pic("⛵", 450, 60, 460).Moves(450, 330, 0, .8f).Moves(130, 300, .9f, 1.6f))),
            ("What is at the back of the picture and falls down all day?", 4, 0, 1,
                Painting(null, Pic("💦", -80, 20, 230).Comes(.2f), Pic("💦", 380, 20, 230).Comes(.5f), Friend("panda", 150, Pose.Head, .95f, -260))),
            ("Who is so near that you can count his teeth?", 1, 0, 0,
                Painting(null, Pic(Goat, -330, -210, 680).Grows(2.1f, 0, 1.2f), Says("Meh!", 480, 330, 620).Comes(1.2f))),
            ("What has snow on top and looks down on the hill?", 2, 0, 3,
                Painting(null, SideBySide(7, 90).Select((x, i) => Pic("❄️", x - 430, 640, 130).Moves(x - 430, 60 + i % 3 * 110, i * .15f, 1.2f)))),
            ("How do we get to our soup?", 3, 1, 4,
                Painting(null, Friend("pip", 330, Pose.Walk, .7f, -480).Moves(600, -60, 0, 2.2f), Pic("🍲", 790, 380, 260).Comes(1.8f))),
        ];
        string[] first = ["The lake", "The goat", "The mountain", "The path", "The waterfall"], second = ["is", "goes"];
        string[] third = ["at the front", "at the back", "behind the hill", "higher than the hill", "to the house"];
        var part = new C9_L15_V4
        {
            m_btn = Sentences.WordModel(54),
            s_parent = Group("sentence", 0, 0, World.Width, World.Height),
            data =
            [
                .. asked.Select(a => new C9_L15_V4_Data
                {
                    s_obj = Sentences.Framed(Painting(), -370, 95, 1080, a.Then),
                    question = a.Question,
                    text = first,
                    text1 = second,
                    text2 = third,
                    answer = [a.First, a.Second, a.Third],
                    sound = Spoken(a.Question),
                    audio = Spoken($"{first[a.First]} {second[a.Second]} {third[a.Third]}."),
                }),
            ],
        };
        return On(Place.Hills, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));
    }

    // The picture leaves air above and below.
    static Node Peak(float x, float y, float width, float height) => Scenic.Stretched("🏔️", x, y, width * 1.05f, height * 1.25f);

    public Node V5()
    {
        var part = new C9_L15_V5
        {
            problems =
            [
                Ask("Something with horns belongs at the front. It says sorry.", "goat,grass"),
                Ask("People need a roof in the valley.", "house,valley"),
                Ask("Two friends want to row.", "boat,lake"),
                Ask("Close the hole in the sky with something white!", "cloud,sky"),
                Ask("Who wants to walk to the waterfall?", "boots,path"),
            ],
        };
        part.contentList =
        [
            "The goat was here again. Let's mend the picture!",
            "At the front the grass is empty.",
            "In the valley there was a village.",
            "The lake looks lonely.",
            "And at the back the sky has a hole.",
        ];
        part.clipList = Spoken(part.contentList);
        // Whoever belongs there is at home as soon as something has come.
        Node[] places =
        [
            LooseThings.PlaceFor("valley", -165, 30, 230, 200, [], Named("house", AsOne(
                Pic("🏡", 0, 10, 230), Pic("blowing-cloud", 50, 130, 90).Comes(.4f), Pic("🐄", 130, -70, 110).Comes(.8f)))),
            LooseThings.PlaceFor("lake", 400, -95, 420, 150, [], Named("boat", AsOne(
                Friend("mouse", -60, Pose.Sit, .34f, 10), Friend("panda", 60, Pose.Sit, .34f, 10), Pic("🛶", 0, 20, 330)))),
            LooseThings.PlaceFor("sky", 160, 310, 260, 170,
                [Pill("hole", 0, 0, 200, 110, "#8C6A4A"), Pill("bite", -80, 36, 80, 70, "#8C6A4A"), Pill("bite", 80, -30, 90, 70, "#8C6A4A")],
                Named("cloud", Pic("☁️", 0, 0, 370))),
            LooseThings.PlaceFor("path", 120, -75, 150, 190,
                [Group("trail", 0, -20, 150, 230, new Form("M5 100 C60 70 0 40 45 0", "#C99A6B") { Edge = 16, Open = true, Touchable = false })],
                Named("boots", AsOne(Friend("jun", -40, Pose.Walk, .36f, -150).Moves(30, -20, .2f, 3)))),
            LooseThings.PlaceFor("grass", -240, -220, 380, 190, [], Named("goat", AsOne(
                Pic(Goat, 0, 50, 330), Pill("bubble", 215, 50, 190, 90, Color.White, Text("Sorry!", 52, 0, 0, 180, weight: 800)).Comes(.5f)))),
        ];
        return On(Place.LivingRoom, Scene(part,
        [
            Host(),
            Later(Named("Panel", AsOne(Group("whole", 120, 40, 1210, 790,
                Panel("frame", 0, 0, 1210, 790, "#C98E5C"),
                Group("paper", 0, 0, 1150, 730,
                    new Mask { Radius = 16 },
                    Flat("sky", 0, 160, 1150, 430, "#BDE8FF", 0),
                    Scenic.Stretched("scenery/countryside", 0, -20, 1150, 200),
                    Scenic.Stretched("scenery/lawn", 0, -215, 1150, 330),
                    Peak(-480, 80, 420, 400),
                    Peak(-80, 100, 380, 440),
                    Pill("floor", -285, -95, 330, 130, "#8BD46A"),
                    Pic("waterfall", 150, 30, 250),
                    Pic("scenery/pond", 290, -130, 560)),
                Later(Named("mark",
                    Group("", 0, 0, 1230, 810,
                        new Shape { Color = Color.Clear, Radius = 50, Border = 18, BorderColor = Color.Yellow, Touchable = false }))))))),
            Named("Main", AsOne(places)),
            Panel("box", 845, 40, 190, 790, "#FFFDF5"),
            .. part.Lays([("goat", Goat), ("house", "🏡"), ("boat", "🛶"), ("cloud", "☁️"), ("boots", "🥾")], 150,
                [new(845, 40), new(845, 345), new(845, -112), new(845, 192), new(845, -265)], places),
        ]));
    }

    public Node V6()
    {
        var part = new C9_L15_V6
        {
            textList =
            [
                "It's dark in my valley.",
                "At the back I put a long, sleepy mountain.",
                "A path climbs up to its nose.",
                "Now the sun comes up behind it!",
                "The lake wakes up and turns blue.",
                "Cows walk into the meadow for breakfast.",
                "The waterfall brushes the mountain's teeth.",
                "And at the front there's me, with paint on my ears!",
            ],
        };
        part.audioList = Spoken(part.textList);
        var day = Later(Group("day", 0, 0, World.Width, World.Height,
            new FadesIn(),
            new Node("meadow") { With = { new Backdrop(Place.Meadow) } }.Fill(),
            Pic("☀️", 420, -60, 380).Moves(640, 330, .3f, 3)));
        part.s_parent = Group("picture", 0, 0, World.Width, World.Height,
        [
            .. new[]
            {
                Layer(Pic("👀", -745, -160, 260)),
                Layer(Sleeper(), Pic("💤", 330, 330, 190).Comes(1), Brush(-500, 200)),
                Layer(
                    Group("path", -140, -165, 380, 410, new Form("M0 100 C25 80 -5 0 68 0", "#C99A6B") { Edge = 12, Open = true, Touchable = false }),
                    Brush(-100, -100)),
                Layer(Pic("🐓", -850, -240, 240), Brush(300, 300)).With(new Follows { then = day }),
                Layer(Scenic.Oval(640, -270, 560, 150, "#4FB3F6").With(new PopUp()), Pic("🦆", 700, -210, 150).Comes(1), Brush(500, -150)),
                Layer(Pic("🐄", 1200, -250, 250).Moves(250, -290, .2f, 2.2f), Pic("🐄", 1500, -230, 210).Moves(-330, -280, .2f, 2.6f)),
                Layer(
                [
                    .. SideBySide(2, 300).SelectMany(x => new[] { Pill("eye", x, 140, 110, 110, Color.White), Pill("pupil", x, 130, 56, 56, Color.Ink) }),
                    Pic("waterfall", 330, 0, 270),
                    Pic("🪥", -90, -80, 260).Moves(130, -80, .4f, .5f).Moves(-90, -80, .9f, .5f).Moves(130, -80, 1.4f, .5f).Moves(230, -60, 1.9f, .5f),
                    .. SideBySide(4, 90).Select((x, i) => Pic("🫧", x, -120, 90).Comes(.6f + i * .3f)),
                ]),
                Layer(
                    Friend("jun", -640, Pose.Cheer, 1.35f),
                    Pill("paint", -760, 40, 54, 54, Color.Blue),
                    Pill("paint", -520, 60, 44, 44, Color.Red)),
            }.Select(Later),
        ]);
        return On(Place.Night, Scene(part, Pic("👀", -745, -160, 260), day, part.s_parent));

        static Node Layer(params IEnumerable<Node> with) => Group("layer", 0, 0, World.Width, World.Height, with);

        // A mountain with a face that snores.
        static Node Sleeper() => Group("mountain", 0, 40, 1640, 560,
        [
            new PopUp(),
            new Form("M0 100 C30 70 60 40 90 26 C110 14 124 0 148 0 C172 0 186 14 206 26 C236 42 264 72 293 100 Z", "#7C8FB5") { Bottom = "#5F7199", Edge = 14, Touchable = false },
            new Surface { Material = Material.Clay },
            .. SideBySide(2, 300).Select(x => Flat("lid", x, 100, 110, 16, "#3B4A66", 8)),
            Pill("nose", 0, 50, 110, 140, "#93A5CC"),
            Pill("mouth", 0, -110, 400, 130, "#3B4A66"),
            .. SideBySide(6, 50).Select(x => Flat("tooth", x, -80, 42, 54, Color.White, 10)),
        ]);

        static Node Brush(float x, float y) => Pic("🖌️", x - 160, y + 60, 200).Moves(x + 200, y - 60, 0, 1).Moves(x - 40, y + 40, 1, .6f).Leaves(1.8f);
    }

    public Node V7() => Song(Goat,
        ("Down in the valley, up on the hill,",
            Page(Place.Mountains,
                Scenic.Oval(-300, -400, 1300, 640, "#7CCB63"),
                Friend("fox", -820, Pose.Walk, .9f, -330).Moves(-250, -90, 0, 2.6f),
                Friend("bear", -1000, Pose.Walk, .9f, -340).Moves(-560, -130, 0, 2.6f),
                Pic(Goat, 560, -110, 480))),
        ("The goat is eating, he's eating still!",
            Page(Place.Meadow,
            [
                Pic(Goat, 60, -80, 560),
                .. SideBySide(5, 190).Select((x, i) => i < 3 ? Pic("🌼", x - 420, -280, 150).Leaves(1 + i * .7f) : Pic("🌷", x + 330, -280, 150)),
            ])),
        ("Over the meadow, along the lake,",
            Page(Place.River,
                Friend("rabbit", -900, Pose.Run, 1).Walks(-420, 0),
                Friend("pip", -500, Pose.Run, 1).Walks(0, 0),
                Pic(Goat, 100, -130, 400).Moves(560, -130, 0, 2.4f))),
        ("He ate my picture, he ate my cake!",
            Page(Place.Meadow,
                Pic(Goat, 220, -70, 560),
                Pic("🍰", -60, -130, 230).Moves(60, -30, .8f, .5f).Leaves(1.4f),
                Pic("🍽️", -120, -270, 200).Leaves(2.6f),
                Friend("pip", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised))));

    /// <summary>A small world behind glass.</summary>
    public Node V8() => RepliedCards.Of(new quiz(), Place.Library,
        [
            Panel("case", 210, 80, 1440, 860, "#A9704A"),
            Group("inside", 210, 90, 1380, 790,
                new Mask { Radius = 30 },
                Flat("sky", 0, 150, 1380, 500, "#BDE8FF", 0),
                Scenic.Oval(380, -60, 900, 360, "#A5DF8C"),
                Scenic.Stretched("scenery/lawn", 0, -260, 1380, 330),
                Pic("scenery/pond", 130, -110, 700),
                Group("path", 560, -190, 260, 300, new Form("M0 100 C60 80 20 40 80 0", "#C99A6B") { Edge = 22, Open = true, Touchable = false })),
            Host(),
        ],
        [
            Spot("mountain", -40, 270, 420, 360,
                Peak(-40, 240, 460, 360),
                Peak(-40, 240, 460, 360).Grows(1.2f, 0, .8f).Moves(-40, 276, 0, .8f),
                Pic("❄️", -120, 460, 70).Moves(-160, 170, .5f),
                Pic("❄️", 60, 460, 70).Moves(100, 200, .8f)),
            Spot("duck", 330, 20, 230, 200,
                Pic("🦆", 330, 20, 210),
                Pic("🦆", 330, 20, 210).Moves(180, 10, .1f, 1.2f),
                Pic("🐥", 560, 0, 100).Comes(.2f).Moves(350, -10, .3f, 1.2f),
                Pic("🐥", 650, 0, 100).Comes(.4f).Moves(460, -10, .5f, 1.2f)),
            Spot("bee", 590, 230, 210, 260,
                AsOne(Pic("🌻", 590, 180, 230), Pic("🐝", 590, 320, 140)),
                Pic("🌻", 590, 180, 230),
                Pic("🐝", 590, 320, 140).Moves(590, 220, .1f, .3f).Moves(760, 330, .8f, .6f),
                Pic("🍯", 790, 230, 150).Comes(1.4f)),
            Spot("snail", 780, -130, 240, 240,
                Pic("🐌", 780, -130, 240),
                Pic("🐌", 780, -130, 240).Moves(740, -125, .1f, 3),
                Pic("🏁", 610, -70, 120).Comes(.5f)),
            // So near that the glass gets wet.
            Spot("goat", -150, -120, 480, 480,
                Pic(Goat, -150, -110, 500),
                Pic(Goat, -150, -110, 500).Grows(1.08f, 0, .5f),
                Pill("breath", -410, 10, 220, 200, "#FFFFFFC8").Comes(.3f),
                Pic("💛", -410, 10, 110).Comes(1)),
        ],
        [
            new("mountain", "🏔️", "It's higher than all the hills.", "I'm far away. I can't hear you.", "bear"),
            new("duck", "🦆", "Quack! Come in, it's lovely.", "My feet are wet. Guess again!", "🦆"),
            new("bee", "🐝", "Honey on Friday!", "No time, I'm working.", "pip"),
            new("snail", "🐌", "I like the view.", "I'm still walking.", "snail"),
            new("goat", Goat, "Hello! Your picture tastes good.", "Meh! I'm too near for that.", Goat),
        ],
        ("Who is at the front and breathes on the glass?", "goat"),
        ("Who is at the back and wears a white hat?", "mountain"),
        ("Who lives on the lake?", "duck"),
        ("Who buys nothing in the meadow, but takes something sweet?", "bee"),
        ("Who started on the path yesterday and is still there?", "snail"));

    public Node V9()
    {
        (string Word, Sprite Picture, string Line)[] words =
        [
            ("lake", PictureOf("lake"), "Ducks land on it."),
            ("path", PictureOf("path"), "It's smaller than a road."),
            ("hill", "place Hills", "It's lower than a mountain."),
            ("goat", Goat, "It ate the picture."),
            ("meadow", PictureOf("meadow"), "Flowers and bees share it."),
            ("valley", PictureOf("valley"), "It lies between two mountains."),
            ("front", Front, "The near things are at the …"),
            ("back", Back, "The far things are at the …"),
            ("mountain", "🏔️", "It wears snow like a hat."),
            ("waterfall", PictureOf("waterfall"), "The water goes down with a roar."),
        ];
        var scene = TapTheLetter([.. words.Select(w => new Word(w.Word, w.Picture, "", ""))], wholeWord: true)
            .Asks(words.Select(w => (w.Line, string.Join(',', w.Word.ToCharArray()))));
        return WithCounter(scene, scene.Get<QuizPart>()!, Grows.Ship);
    }
}
