using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Whatever Pip paints becomes real: the snow, the lake, and the goat that eats the whole picture.</summary>
public sealed partial class C9_L15 : Lesson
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
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "pip", "panda", "pip", "owl", "jun", Goat, "owl", "pip"];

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

    public override Phrase[] Phrases => ["What is at the back of the picture?", ("The mountain is higher than the hill.", "🏔️")];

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

    static Node[] Mountain() => [Pic("🏔️", -250, 60, 440)];

    static Node[] Hill() => [Scenic.Oval(230, -130, 560, 330, "#8FDB70", "#57A848"), Pic("🌳", 390, 40, 130)];

    static Node[] Lake() => [Pic("scenery/pond", 60, -165, 520)];

    // It comes from the mountain, and falls into the lake.
    static Node[] Falls() => [Pic("waterfall", -10, 0, 300)];

    static Node[] Trail() => [Way(-290, -185, 460, 230)];

    /// <summary>A path of sand and pebbles that winds away, narrow where it's far; x and y are its middle.</summary>
    static Node Way(float x, float y, float width, float height)
    {
        Vector2 At(float near, float side) => new(width * ((.06f + .24f * near) * MathF.Sin(6.6f * MathF.Sqrt(near)) + side * (.018f + .13f * near)), (near - .5f) * height);
        string Edge(float side) => string.Join(" L ", Enumerable.Range(0, 41).Select(i => At((side < 0 ? i : 40 - i) / 40f, side)).Select(at => FormattableString.Invariant($"{at.X:0.#} {at.Y:0.#}")));
        return AsOne(
        [
            Scenic.Cut($"M {Edge(-1.12f)} L {Edge(1.12f)} Z", 0, "#B58F6A", "#A67F58"),
            Scenic.Cut($"M {Edge(-1)} L {Edge(1)} Z", 0, "#F8E3BD", "#E2BE8C"),
            .. Enumerable.Range(1, 36).Select(i =>
            {
                var (near, at) = (i / 37f, At(i / 37f, (i * 7 % 13 - 6) / 7.5f));
                return Flat("pebble", at.X, -at.Y, width * (.006f + .016f * near), width * (.003f + .008f * near), i % 3 == 0 ? "#FFF6DF" : "#CFA878", width * .004f);
            }),
        ]).At(x, y);
    }

    static IEnumerable<Node> Flowers(int left) => InRows(10, 5, 180, 70, 0, -215)
        .Select((at, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", at.X + i / 5 * 60 - 30, at.Y, 92)).Take(left);

    static Node Paper(params IEnumerable<Node> painted) => AsOne(
        Panel("frame", 0, 0, 1000, 640, "#C98E5C"),
        Group("paper", 0, 0, 940, 580, [new Mask { Radius = 16 }, Flat("white", 0, 0, 940, 580, Color.White, 0), .. painted]));

    /// <summary>A canvas as large as a wall. What comes out of it is placed as what is painted there.</summary>
    static Node Canvas(float x, IEnumerable<Node> painted, params IEnumerable<Node> comesOut) => Group("canvas", x, 40, 0, 0,
        [Flat("leg", -330, -330, 34, 300, "#A9704A", 10).Turned(-8), Flat("leg", 330, -330, 34, 300, "#A9704A", 10).Turned(8), Paper(painted), .. comesOut]).Sized(1.42f);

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
            Page(Place.Hills, [Canvas(180, Sky()), .. Painter(-690, 1.3f, -430)])),
        ([("pip", "At the back there's a mountain. It's higher than the hill.")],
            Page(Place.Hills,
            [
                Canvas(180, [.. Sky(), .. Mountain(), .. Hill()],
                    Enumerable.Range(0, 12).Select(i => Pic("❄️", -380 + i * 24, 330, 54).Moves(-370 + i * 24 - i % 3 * 20, 40 + i % 4 * 50, .2f + i * .12f, 1.6f))),
                .. Painter(-690, 1.3f, -430),
            ])),
        ([("fox surprised", "Brr! Your picture is real!")],
            Page(Place.Hills,
                Canvas(-180, [.. Sky(), .. Mountain(), .. Hill()],
                    Enumerable.Range(0, 9).Select(i => Pic("❄️", -250 + i * 20, 160, 60).Moves(420 + i * 40, -130 + i % 4 * 90, i * .1f, 1.2f))),
                Friend("fox", 660, Pose.Shoulders, 1.5f, -430).Feels(Feeling.Surprised).Trembles())),
        ([("pip", "And now a lake!")],
            Page(Place.Hills,
            [
                Canvas(180, [.. Sky(), .. Mountain(), .. Hill(), .. Lake()],
                    Pic("🐟", 60, -120, 160).Moves(160, 130, .3f, .6f).Turns(-90, .3f, .6f).Moves(300, -160, .9f, .6f), Pic("💦", 60, -60, 170).Comes(.3f)),
                .. Painter(-690, 1.3f, -430),
            ])),
        ([("panda happy", "Splash! It's warmer than my bath!")],
            Page(Place.Hills,
                Canvas(0, [.. Sky(), .. Mountain(), .. Hill(), .. Lake()], Friend("panda", 40, Pose.Swim, 1.15f, -230), Pic("💦", 330, 10, 170).Comes(.6f), Pic("💦", -250, 0, 150).Comes(.9f)),
                Friend("pip", -780, Pose.Clap, 1, -430))),
        ([("pip happy", "A waterfall, a path, and a meadow with a hundred flowers!")],
            Page(Place.Hills,
                Canvas(180, Whole(), Pic("🦋", 100, -100, 110).Moves(420, 230, .3f, 2), Pic("🦋", -160, -120, 100).Moves(-420, 260, .6f, 2), Pic("🦋", 220, -130, 90).Moves(460, 60, 1, 2)),
                Friend("pip", -690, Pose.Cheer, 1.3f, -430))),
        ([("rabbit", "It's so quiet. Paint somebody, Pip!"), ("pip", "A goat! Goats are nice.")],
            Page(Place.Hills,
            [
                Canvas(0, Whole(), Pic(Goat, 60, -70, 360).Comes(3.4f)),
                Friend("rabbit", 800, Pose.Point, 1.15f, -430),
                .. Painter(-790, 1.1f, -430),
            ])),
        ([(Goat, "Meh! Is this salad free?")],
            Page(Place.Hills,
                Canvas(0, Whole(7),
                    Pic(Goat, -60, -60, 520).Turns(-14, .6f, .3f).Turns(0, 1.2f, .3f).Turns(-14, 1.8f, .3f),
                    Pic("🌼", 230, -130, 130).Moves(-190, -20, .6f, .5f).Leaves(1.2f),
                    Pic("🌷", 330, -150, 130).Moves(-190, -20, 1.6f, .5f).Leaves(2.2f)))),
        ([("pip scared", "Stop! That's my meadow!")],
            Page(Place.Hills,
                Canvas(180, [.. Mountain(), .. Falls(), .. Lake()], Pic(Goat, 150, -50, 460)),
                Friend("pip", -640, Pose.Shout, 1.4f, -430).Feels(Feeling.Scared))),
        ([("fox", "Quick, paint a fence!")],
            Page(Place.Hills,
            [
                Canvas(0, Mountain(),
                [
                    Pic(Goat, 190, -50, 440),
                    AsOne(Flat("rail", -190, -20, 440, 34, "#A9704A", 12), Flat("rail", -190, -150, 440, 34, "#A9704A", 12)).Comes(1.1f).Leaves(2.8f),
                    .. SideBySide(4, 110).Select((x, i) => Flat("board", x - 190, -90, 64, 280, "#C98E5C", 14).Comes(.2f + i * .25f).Leaves(2.8f + i * .3f)),
                ]),
                .. Painter(-790, 1.1f, -430),
                Friend("fox", 800, Pose.Point, 1.15f, -430),
            ])),
        ([("pip sad", "No path, no lake, no mountain. Only a goat on white paper.")],
            Page(Place.Hills,
                Canvas(180, [], Pic(Goat, 0, -10, 520).Grows(1.08f, 3.4f, .2f).Grows(1, 3.7f, .2f), Pic("🌷", -130, -20, 110).Turned(-70), Pic("🌼", -90, -50, 90)),
                Friend("pip", -690, Pose.Stand, 1.3f, -430).Feels(Feeling.Sad))),
        ([("owl happy", "Beautiful! What's its name?"), ("pip proud", "\"Goat in the Snow.\"")],
            Page(Place.Museum,
                Canvas(0, [], Pic(Goat, 0, -10, 520), Pic("🥇", 390, 210, 190).Comes(3.4f)),
                Friend("owl", -790, Pose.Clap, 1.15f, -430),
                Friend("pip", 790, Pose.Cheer, 1.1f, -430).Feels(Feeling.Proud))));

    // From the horizon to the child's feet.
    static IEnumerable<Node> Blossoms() => Enumerable.Range(0, 5).SelectMany(row => SideBySide(15 - row * 2, 140 + row * 45)
        .Select((x, i) => Pic((i + row) % 3 == 0 ? "🌷" : (i + row) % 3 == 1 ? "🌼" : "🌻", x + row % 2 * 60, 10 - row * (50 + row * 12), 110 + row * 55)));

    /// <summary>In this museum one walks into the pictures.</summary>
    public Node V2()
    {
        (string Name, Sprite Picture, Node Inside)[] pictures =
        [
            ("valley", "valley", Page(Place.Mountains, Pic("🏔️", -640, 60, 900), Pic("🏔️", 640, 60, 900), Friend("🐄", -130, Pose.Lie, 1.5f, -400), Friend("🐄", 330, Pose.Sleep, 1.2f, -330), Pic("💤", 30, 230, 230).Comes(.4f))),
            ("lake", "lake", Page(new Backdrop(Place.River, Mood.Evening), Friend("rabbit", -900, Pose.Row, 1.5f, -430).Moves(0, -430, 0, 1.8f))),
            ("waterfall", "waterfall", Page(Place.Jungle, Pic("waterfall", 0, 0, 1180), Friend("panda", 0, Pose.Head, 1.4f, -430).Feels(Feeling.Happy), Pic("💦", -330, -260, 260).Comes(.2f), Pic("💦", 330, -260, 260).Comes(.5f))),
            ("meadow", Meadow, Page(Place.Meadow,
            [
                .. Blossoms(),
                Friend("🐝", -600, Pose.Cheer, 1, 120).Moves(-330, 60, .1f, 1),
                Friend("🐝", 600, Pose.Wave, 1.2f, 160).Moves(260, 90, .3f, 1),
            ])),
            ("path", "path",
                Page(Place.Forest,
                    Way(0, -260, 1900, 560),
                    Friend("jun", -900, Pose.Walk, 1.4f, -430).Walks(30), Friend("🐌", 560, Pose.Stand, 1.1f, -420))),
        ];
        var scene = RepliedCards.Of(new question(), Place.Museum, [],
            [.. pictures.Select(p => Playing(p.Name, 0, 20, 900, 700, Frame(p.Name), Frame(p.Name)))],
            [
                new("valley", "valley", "Yes. The cows sleep well down there.", "No, that lies deep between mountains."),
                new("lake", "lake", "Right. You can row across it.", "Too wet for that!"),
                new("waterfall", "waterfall", "Yes, and it never gets tired.", "Careful, it's louder than my question."),
                new("meadow", Meadow, "That's right. Bzzz!", "The bees say no."),
                new("path", "path", "Yes. It's longer than my breath!", "That one only takes you home."),
            ],
            ("The river jumps off a rock.", "waterfall"),
            ("The mountains are high, and the sun comes late here.", "valley"),
            ("Bees love it more than a car park.", "meadow"),
            ("A boat lies on it, and there are no waves.", "lake"),
            ("It's narrower than a road, and only feet can use it.", "path"));
        scene.Add(new Approach { Enough = 0 });
        // Two hang there at a time.
        scene.Add(AsOne(new AFewAtATime { things = scene.Get<question>()!.cardTransList, now = ["1,2", "0,4", "2,3", "3,1", "4,0"], from = -470, step = 940 }));
        foreach (var p in pictures) scene.Get<question>()!.Changes(p.Name, new() { Does = scene.Add(Later(p.Inside)), Stays = false });
        return scene;

        static Node Frame(string name) => AsOne(
            Panel("frame", 0, 80, 900, 640, "#D9A441"),
            Framed(name switch
            {
                "valley" => Page(Place.Mountains, Pic("🏔️", -480, 100, 1000), Pic("🏔️", 480, 100, 1000), Pic("🏡", 0, -180, 480)),
                "lake" => Page(Place.Hills, Scenic.Oval(0, -190, 1500, 560, "#8AD8F5", "#4FA9DC"), Pic("⛵", 130, 20, 620).Floating()),
                "waterfall" => Page(Place.Jungle, Pic("waterfall", 0, 40, 1150)),
                "meadow" => Page(Place.Meadow, Blossoms()),
                _ => Page(Place.Forest, Way(0, -250, 1900, 600)),
            }, 0, 80, 800, 540),
            Flat("plate", 0, -290, 420, 100, "#8C5A2B", 20).Says(name));
    }

    /// <summary>Everybody looks for something in the mountains.</summary>
    public Node V3()
    {
        const float foot = -400;
        return AskOnPages(Place.Mountains, "panda",
            ToRead("It's windy up here. But the houses are down there, in the [valley].", "lake, path", "Down in the valley, somebody is cooking soup.", new(Place.Mountains), 1.2f,
                AsOne(Village(), Scenic.Oval(-580, -420, 1120, 760, "#8FDB70", "#57A848"), Friend("pip", -480, Pose.Shoulders, 1.15f, -70).Floating()),
                Pic("🏔️", -560, 60, 900), Pic("🏔️", 180, 60, 900), Pic("🏡", -190, -200, 400), Pic("blowing-cloud", -90, 60, 260).Floating()),
            ToRead("Panda wants to see his face. He looks into the [lake].", "meadow, waterfall", "The lake was so still that I saw two pandas.", new(Place.Hills), 1.3f,
                Friend("panda", -230, Pose.Head, 1.3f, foot), Friend("panda", -200, Pose.Kneel, 1.05f, -90).Floating(), Scenic.Oval(-200, -330, 1500, 520, "#8AD8F5", "#4FA9DC"), InTheWater(Pic(Role.Of("panda").Head, -200, -240, 440).Turned(180).Floating())),
            ToRead("Bear needs a shower, but there's no bathroom. Only a [waterfall]!", "valley, at the back", "Under the waterfall I don't need a comb.", new(Place.River), 1.4f,
                Friend("bear", -230, Pose.Nose, 1.3f, foot), Pic("waterfall", -200, 60, 1000).Floating(), Friend("bear", -200, Pose.Head, 1.05f, foot), Pic("💦", 200, -230, 300).Floating().Comes(.3f)),
            ToRead("My legs are tired. Can we lie down in this green [meadow]?", "path, lake", "I lay in the meadow, and a bee lay on me.", new(Place.Meadow), 1.2f,
                AsOne([Friend("rabbit", -230, Pose.Shrug, 1.3f, foot).Feels(Feeling.Tired), .. new[] { -760, -560, 90, 280 }.Select((x, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", x, -270, 260))]),
                AsOne(InRows(10, 5, 250, 170, -200, -180).Select((at, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", at.X, at.Y, 260))), Friend("rabbit", -200, Pose.Lie, 1.3f, -330).Floating(),
                Pic("🐝", -130, 60, 230).Floating().Comes(.4f)),
            ToRead("Don't walk on the flowers, Fox! Stay on the [path].", "waterfall, at the front", "This path is longer than my breath!", new(Place.Hills, Mood.Evening), 1.3f,
                AsOne(Friend("fox", -230, Pose.Toes, 1.3f, foot), Pic("🌷", 130, -330, 230)), Way(-200, -270, 1900, 560), Friend("fox", -230, Pose.Walk, 1.2f, -370)),
            ToRead("One tree is far away and very small. It's [at the back].", "at the front, valley", "The tree at the back looks like broccoli.", new(Place.Hills), 1.2f,
                AsOne(Friend("mouse", -430, Pose.UseATelescope, 1.5f, foot).FacingRight(), Scenic.Oval(130, -110, 620, 130, "#9BDB7C", "#74BE5B"), Pic("🌳", 130, 0, 130).Floating()),
                Friend("mouse", -560, Pose.Point, 1.5f, foot).FacingRight(), Pic("🌳", 100, -70, 230),
                Scenic.Stroke("M -190 0 A 190 190 0 1 0 190 0 A 190 190 0 1 0 -190 0", 16, Color.Red).At(100, -70)),
            ToRead("One tree is right before my nose. It's [at the front].", "at the back, meadow", "The tree at the front is big.", new(Place.Hills), 1.5f,
                AsOne(Pic("🌲", 130, 60, 1100), Friend("mouse", -330, Pose.Nose, 1.3f, foot).FacingRight()), Pic("🌲", -160, 60, 1150), Friend("mouse", -160, Pose.Climb, .9f, -130).Floating()));
    }

    // Seen from a hill, with smoke over its roofs.
    static Node Village()
    {
        return AsOne(new Vector3[] { new(-70, -35, 120), new(150, -35, 120), new(400, -35, 120), new(30, -160, 200), new(270, -170, 220) }
            .SelectMany(at => Enumerable.Range(0, 3).Select(i => Smoke(at.X, at.Y + at.Z * .55f, at.Z * .2f, i)).Prepend(Pic("🏡", at.X, at.Y, at.Z))));

        static Node Smoke(float x, float y, float size, int i) => Pill("smoke", x + i * size * .4f, y + i * size * .9f, size * (1 + i * .4f), size * (1 + i * .4f), "#FFFFFFB0");
    }

    static Node InTheWater(Node face)
    {
        face.Opacity = .7f;
        return face;
    }

    /// <summary>All that the questions are about. What is asked for comes nearer with each word, which lie in the grass at the right.</summary>
    static Node Painting(Mood hour, string star = "", float zoom = 1, float x = 0, float y = 0)
    {
        Node Is(string name, Node thing, float toX, float toY, float size) => name == star ? thing.StridesTo(toX, toY, size) : thing;
        return Page(new Backdrop(Place.Hills, hour), Group("painted", x, y, 0, 0,
            Is("mountain", Pic("🏔️", -560, 130, 900), -300, 200, 1.5f),
            Scenic.Oval(-150, -110, 760, 300, "#A6E38A", "#74C45E"),
            Pic("waterfall", -270, 130, 290),
            Is("lake", Pic("⛵", 560, 165, 300), 500, 235, 1.5f),
            Scenic.Stretched("scenery/lawn", 0, -370, 1960, 400),
            Scenic.Oval(520, -230, 1500, 720, "#8FDB70", "#57A848"),
            Way(-15, -320, 900, 420),
            Pic("🏡", 0, 60, 360),
            star == "path" ? Friend("pip", 60, Pose.Walk, .6f, -300).Floating().StridesTo(-10, -110, .5f) : null,
            Is("goat", Pic(Goat, (-640 - x) / zoom, (-190 - y) / zoom, 560 / zoom), -330, 60, 2.6f)).Sized(zoom));
    }

    public Node V4()
    {
        (string Question, int First, int Second, string[] Third, Node Waits, Node Then)[] asked =
        [
            ("Where is the lake? You can only see a sail.", 0, 0, ["behind the hill", "at the front", "to the house"],
                Painting(Mood.Day, "lake"),
                View(new(Place.Hills), 1.2f, 0, 20, Scenic.Oval(60, -70, 1700, 420, "#8AD8F5", "#4FA9DC"), Pic("⛵", 160, 160, 430).Moves(-100, 160, .1f, 2),
                    Friend("panda", 460, Pose.Swim, .9f, -150).Floating(), Scenic.Oval(0, -490, 2500, 620, "#8FDB70", "#57A848"), Pic(Goat, -600, -130, 460))),
            ("What falls down all day?", 4, 0, ["at the back", "at the front", "to the house"],
                Painting(Mood.Evening),
                View(new(Place.Jungle), 1.2f, 0, 20, Pic("waterfall", 330, 60, 960), Friend("panda", 330, Pose.Head, 1.1f, -260).Floating(), Pic("💦", 40, -100, 300).Comes(.2f),
                    Pic("💦", 640, -100, 300).Comes(.5f), Pic(Goat, -520, -90, 860))),
            ("Who is so near that you can count his teeth?", 1, 0, ["at the front", "at the back", "behind the hill"],
                Painting(Mood.Day, "goat", 1.2f, 60, 40), View(new(Place.Hills), 1.4f, 0, 40, Pic("🏔️", 640, 160, 420), Pic(Goat, -100, -330, 1900).Floating(), Friend("mouse", 760, Pose.Count, 1.1f, -420))),
            ("What has snow on top?", 2, 0, ["higher than the hill", "at the front", "to the house"],
                Painting(Mood.Snow, "mountain", 1.1f, 30, -60),
                View(new(Place.Mountains), 1.1f, 0, 20,
                    [Pic("🏔️", -260, 110, 1150), Scenic.Oval(560, -330, 760, 420, "#8FDB70", "#57A848"), Friend("fox", 560, Pose.PointUp, 1, -160).Floating(),
                        .. SideBySide(8, 90).Select((x, i) => Pic("❄️", x - 260, 640, 110).Floating().Moves(x - 260, 190 + i % 3 * 90, i * .1f, 1.2f))])),
            ("How do we get to our soup?", 3, 1, ["to the house", "at the front", "higher than the hill"],
                Painting(Mood.Night, "path", 1.3f, -100, 20), View(new(Place.Forest, Mood.Evening), 1.2f, 0, 20, Pic("🏡", 380, 0, 900), Friend("pip", -700, Pose.Run, 1.1f, -420).Moves(-230, -420, .1f, 1.2f), Pic("🍲", 60, -250, 300).Comes(.7f))),
        ];
        string[] first = ["The lake", "The goat", "The mountain", "The path", "The waterfall"], second = ["is", "goes"];
        var part = new C9_L15_V4
        {
            m_btn = Sentences.WordModel(62),
            s_parent = Group("sentence", 0, 0, World.Width, World.Height),
            data =
            [
                .. asked.Select((a, i) => new C9_L15_V4_Data
                {
                    s_obj = Sentences.OnStage(a.Waits, a.Then),
                    question = a.Question,
                    text = first,
                    text1 = second,
                    // The right one lies in another place each time.
                    text2 = [.. a.Third[(i % 3)..], .. a.Third[..(i % 3)]],
                    answer = [a.First, a.Second, (3 - i % 3) % 3],
                    sound = Spoken(a.Question),
                    audio = Spoken($"{first[a.First]} {second[a.Second]} {a.Third[0]}."),
                }),
            ],
        };
        return On(Place.Hills, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));
    }

    public Node V5()
    {
        // The painting is as wide as the stage.
        const float Middle = 185, High = 710;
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
            "At the front the grass is gone.",
            "In the valley there was a village.",
            "The lake looks lonely.",
            "And at the back the sky has a hole.",
        ];
        part.clipList = Spoken(part.contentList);
        // The goat has bitten through the paper, until somebody is at home there again. Then the child sees that from near.
        List<Node> seen = [];
        Node Bitten(string name, float x, float y, float width, float height, string thing, Node near, params IEnumerable<Node> comes)
        {
            var bite = AsOne(Bites(width, height, 24, "#FFF6E2"), Bites(width, height, 0, "#B98350"));
            near.Touchable = false;
            seen.Add(near);
            return LooseThings.PlaceFor(name, x, y, width, height, [bite], Named(thing, AsOne([new Instead { of = bite }, new Follows { then = near }, .. comes])));
        }
        static Node Near(Backdrop place, params IEnumerable<IPiece?> there) =>
            Later(Group("near", 0, Middle, World.Width, High, [new Mask(), Landscape(place, 1.2f, 0, 60), .. there, Frame()]).Leaves(2.6f));
        // Each of its bites is round.
        static Node Bites(float width, float height, float rim, Color colour) => AsOne(Enumerable.Range(0, 9).Select(i =>
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / 9);
            return Scenic.Oval(x * width * .3f, y * height * .28f, width * .36f + rim * 2, height * .46f + rim * 2, colour, colour);
        }).Prepend(Scenic.Oval(0, 0, width * .7f, height * .7f, colour, colour)));
        Node[] places =
        [
            Bitten("valley", -190, 200, 330, 230, "house",
                Near(new(Place.Mountains), Pic("🏔️", -560, 60, 800), Pic("🏡", 60, -20, 620), Friend("🐄", 620, Pose.Cheer, .85f, -310)),
                Pic("🏡", 0, 10, 340), Pic("🐄", 190, -70, 170)),
            Bitten("lake", 560, -20, 480, 220, "boat",
                Near(new(Place.Hills), Scenic.Oval(0, -250, 2500, 560, "#8AD8F5", "#4FA9DC"), Friend("mouse", -130, Pose.Sit, .85f, -300).Floating(), Friend("panda", 200, Pose.Sit, .85f, -300).Floating(), Pic("🛶", 20, -110, 1060).Floating()),
                Friend("mouse", -66, Pose.Sit, .35f, -85).Floating(), Friend("panda", 76, Pose.Sit, .35f, -85).Floating(), Pic("🛶", 0, -5, 430).Floating()),
            Bitten("sky", 110, 405, 400, 150, "cloud",
                Near(new(Place.Hills), Pic("☁️", 60, -190, 800).Floating(), Friend("fox", 60, Pose.Cheer, .58f, -50).Floating()),
                Pic("☁️", 0, 0, 400).Floating()),
            Bitten("path", 90, -20, 230, 230, "boots",
                Near(new(Place.Jungle), Pic("waterfall", 430, 60, 640), Way(-60, -230, 1500, 300), Friend("jun", -700, Pose.Walk, .95f, -320).Moves(-130, -300, .1f, 2)),
                Friend("jun", 0, Pose.Walk, .55f, -115)),
            Bitten("grass", -440, -30, 400, 230, "goat",
                Near(new(Place.Hills), Pic(Goat, -60, -20, 680), Pill("bubble", 480, 170, 460, 190, Color.White, Text("Sorry!", 120, 0, 0, 420, weight: 800))),
                Pic(Goat, 0, 85, 430)),
        ];
        return On(Place.Hills, Scene(part,
        [
            // The pieces lie on the floor before the picture.
            Landscape(new(Place.Museum), 2, 0, 540),
            Later(Named("Panel", AsOne(Group("whole", 0, Middle, World.Width, High,
                Group("paper", 0, 0, World.Width, High,
                    new Mask(),
                    Flat("sky", 0, 100, 1960, 700, "#BDE8FF", 0),
                    Scenic.Stretched("scenery/countryside", 0, 0, 1960, 300),
                    Pic("🏔️", -560, 90, 700),
                    Pic("🏔️", 130, 90, 640),
                    Scenic.Stretched("scenery/lawn", 0, -250, 1960, 440),
                    Pic("waterfall", 560, 80, 400),
                    Scenic.Oval(560, -200, 880, 260, "#8AD8F5", "#4FA9DC"),
                    Way(30, -230, 800, 320)),
                Frame(),
                Later(Named("mark",
                    Group("", 0, 0, World.Width, High,
                        new Shape { Color = Color.Clear, Radius = 20, Border = 24, BorderColor = Color.Yellow, Touchable = false }))))))),
            Named("Main", AsOne(places)),
            .. seen,
            // With each hole that is closed she's happier.
            WithEachQuestion(Pip(Pose.Shrug, Feeling.Sad), Pip(Pose.Stand, Feeling.Surprised), Pip(Pose.Wave, Feeling.Happy), Pip(Pose.Clap, Feeling.Happy), Pip(Pose.Cheer, Feeling.Laughs)),
            .. part.Lays([("goat", Goat), ("house", "🏡"), ("boat", "🛶"), ("cloud", "☁️"), ("boots", "🥾")], 270, SideBySide(5, 300).Select(x => new Vector2(x + 190, -290)), places),
        ]));

        static Node Frame() => Group("frame", 0, 0, World.Width, High, new Shape { Color = Color.Clear, Border = 30, BorderColor = "#C98E5C", Touchable = false });

        static Node Pip(Pose pose, Feeling feeling) => Friend("pip", -790, pose, 1.05f, -420).Feels(feeling);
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
        var snores = AsOne(Pic("💤", 330, 330, 190).Comes(1));
        // His lamp shines on him until the sun does.
        var painter = Friend("jun", -740, Pose.Hold, 1.25f, -430, "🖌️").Shining();
        var lamp = AsOne(Pic("soft light", -720, 40, 1200).Floating(), Scenic.Cord("#5E3D29", 8, new(-480, 560), new(-480, 360)), Pic("🏮", -480, 300, 220).Floating());
        var day = Later(Group("day", 0, 0, World.Width, World.Height,
            new FadesIn(),
            new Instead { of = lamp },
            new Node("meadow") { With = { new Backdrop(Place.Meadow) } }.Fill(),
            Pic("☀️", 420, -60, 380).Moves(640, 330, .3f, 3)));
        part.s_parent = Group("picture", 0, 0, World.Width, World.Height,
        [
            .. new[]
            {
                Layer(),
                Layer(Sleeper(), snores, Brush(-500, 200)),
                Layer(
                    // It winds up beside the face.
                    Climb(13, "#B58F6A"), Climb(0, "#F3D7A6"),
                    Brush(-100, -100)),
                Layer(Pic("🐓", -430, -270, 240), Brush(300, 300)).With(new Follows { then = day }),
                Layer(Pic("scenery/pond", 620, -270, 640), Pic("🦆", 700, -210, 150).Comes(1), Brush(500, -150)),
                Layer(Pic("🐄", 1200, -250, 250).Moves(250, -290, .2f, 2.2f), Pic("🐄", 1500, -230, 210).Moves(-330, -280, .2f, 2.6f)),
                Layer(
                [
                    .. SideBySide(2, 210).SelectMany(x => new[] { Pill("eye", x, 105, 110, 110, Color.White), Pill("pupil", x, 95, 56, 56, Color.Ink) }),
                    AsOne(new Instead { of = snores }),
                    // It runs over the teeth.
                    Scenic.Cut("M -110 0 H 110 L 150 270 H -150 Z", 20, "#D5F1FFD0", "#6FC3F5D0").At(0, -45),
                    .. SideBySide(4, 56).Select(x => Scenic.Stroke("M 0 0 V 190", 12, "#FFFFFFB0").At(x, -80)),
                    .. SideBySide(5, 76).Select((x, i) => Scenic.Oval(x, -300 + i % 2 * 18, 120, 90, "#FFFFFF", "#CFEAFA")),
                    .. SideBySide(2, 66).Select(x => Flat("tooth", x, -72, 60, 46, Color.White, 18)),
                    Pic("🪥", -90, -80, 260).Moves(130, -80, .4f, .5f).Moves(-90, -80, .9f, .5f).Moves(130, -80, 1.4f, .5f).Moves(230, -60, 1.9f, .5f),
                    .. SideBySide(2, 330).Select((x, i) => Pic("🫧", x, -120, 110).Comes(.6f + i * .3f)),
                ]),
                Layer(
                    AsOne(new Instead { of = painter }),
                    Friend("jun", -640, Pose.Cheer, 1.35f),
                    Pill("paint", -760, 40, 54, 54, Color.Blue),
                    Pill("paint", -520, 60, 44, 44, Color.Red)),
            }.Select(Later),
        ]);
        return On(Place.Night, Scene(part, lamp, day, part.s_parent, painter));

        static Node Climb(float rim, Color colour) =>
            AsOne(new[] { "740 620 C 690 360 230 330 330 230", "330 230 C 390 190 500 190 450 130", "450 130 C 420 90 300 110 320 60", "320 60 C 330 20 240 -10 64 -30" }.Select((way, i) => Scenic.Stroke($"M {way}", 56 - i * 12 + rim, colour)));

        static Node Layer(params IEnumerable<Node> with) => Group("layer", 0, 0, World.Width, World.Height, with);

        // A mountain with a face that snores.
        static Node Sleeper() => Group("mountain", 0, 40, 1640, 560,
        [
            new PopUp(),
            Scenic.Stretched("🏔️", 0, 60, 1700, 820),
            .. SideBySide(2, 210).Select(x => Scenic.Stroke("M -60 0 Q 0 46 60 0", 22, "#35415E").At(x, 60)),
            .. SideBySide(2, 460).Select(x => Scenic.Oval(x, -50, 120, 70, "#F5B3C680")),
            Scenic.Oval(0, 0, 100, 120, "#C4CEEA", "#8C9BC8"),
            Scenic.Cut("M -190 -60 Q 0 -10 190 -60 Q 140 75 0 80 Q -140 75 -190 -60 Z", 20, "#8796C6", "#6675A6").At(0, -120),
            .. SideBySide(2, 66).Select(x => Flat("tooth", x, -112, 60, 46, Color.White, 18)),
        ]);

        static Node Brush(float x, float y) => Pic("🖌️", x - 160, y + 60, 200).Moves(x + 200, y - 60, 0, 1).Moves(x - 40, y + 40, 1, .6f).Leaves(1.8f);
    }

    public Node V7() => Song(Goat,
        ("Down in the valley, up on the hill,",
            Page(Place.Mountains,
                Scenic.Oval(-300, -400, 1300, 640, "#7CCB63"),
                Friend("fox", -820, Pose.Walk, 1, -330).Moves(-200, -120, 0, 2.2f),
                Friend("bear", -1000, Pose.Walk, 1, -340).Moves(-540, -160, 0, 2.2f),
                Pic(Goat, 560, -110, 620))),
        ("The goat is eating, he's eating still!",
            Page(Place.Meadow,
            [
                Pic(Goat, 60, -40, 820),
                .. SideBySide(5, 190).Select((x, i) => i < 3 ? Pic("🌼", x - 420, -270, 250).Leaves(1 + i * .7f) : Pic("🌷", x + 330, -270, 250)),
            ])),
        ("Over the meadow, along the lake,",
            Page(Place.River,
                Friend("rabbit", -900, Pose.Run, 1).Walks(-420, 0),
                Friend("pip", -500, Pose.Run, 1).Walks(0, 0),
                Pic(Goat, 100, -130, 400).Moves(560, -130, 0, 2.4f))),
        ("He ate my picture, he ate my cake!",
            Page(Place.Meadow,
                Pic(Goat, 300, -30, 820),
                Pic("🍰", -160, -250, 330).Moves(0, -90, 1.6f, .6f).Leaves(2.4f),
                Friend("pip", -560, Pose.Head, 1.5f, -420).Feels(Feeling.Surprised))));

    /// <summary>A small world behind glass.</summary>
    public Node V8()
    {
        var scene = BehindGlass();
        // The glass is as large as the stage.
        var quiz = scene.Get<quiz>()!;
        foreach (var spot in quiz.cardTransList) (spot.Position, spot.Zoom) = ((spot.Position - new Vector2(210, 90)) * 1.3f, 1.3f);
        // Whoever is found is visited.
        scene.Add(AsOne(quiz.Shows(
            View(new(Place.Hills), 1.4f, 0, 40, Pic(Goat, 130, -380, 2000).Floating(), Pic("🖼️", -560, -200, 420).Floating().Wobbles(12, .2f)),
            View(new(Place.Snow), 1.1f, 0, 20, Pic("🏔️", 200, 60, 1250), Pic("woolly-hat", 230, 400, 330).Floating().Comes(.2f), Friend("bear", -620, Pose.Shoulders, 1.1f, -410).Trembles()),
            View(new(Place.River), 1.3f, 0, 40, Friend("🦆", -130, Pose.Cheer, 1.8f, -400), Friend("fox", 560, Pose.Swim, 1, -250).Floating(), Pic("💦", 230, 130, 300).Floating().Comes(.3f)),
            View(new(Place.Meadow), 1.3f, 0, 40, Pic("🌻", 400, -100, 800), Friend("🐝", -200, Pose.Hold, 1.7f, -130, "🍯").Floating()),
            View(new(Place.Forest, Mood.Evening), 1.3f, 0, 40, Pic("🏔️", 560, 160, 760).Floating(), Pic("⛱️", -560, -40, 700), Friend("snail", -60, size: 1.7f, y: -430).FacingRight().Feels(Feeling.Proud), Pic("🕶️", 420, -330, 230)))));
        return scene;
    }

    static Node BehindGlass() => RepliedCards.Of(new quiz(), Place.Hills,
        [
            Scenic.Oval(520, -120, 1240, 500, "#A9E58E", "#74C45E"),
            Scenic.Stretched("scenery/lawn", 0, -370, 1960, 460),
            Pic("scenery/pond", 170, -160, 940),
            Way(740, -390, 1100, 400),
        ],
        [
            Spot("mountain", -40, 270, 420, 360,
                Pic("🏔️", -40, 240, 460),
                Pic("🏔️", -40, 240, 460).Grows(1.2f, 0, .8f).Moves(-40, 276, 0, .8f),
                Pic("❄️", -120, 460, 70).Moves(-160, 170, .5f),
                Pic("❄️", 60, 460, 70).Moves(100, 200, .8f)),
            Spot("duck", 330, 20, 230, 200,
                Pic("🦆", 330, 22, 220),
                Pic("🦆", 330, 22, 220).Moves(180, 10, .1f, 1.2f),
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
}
