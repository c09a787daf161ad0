/*
 * Tells how a seed becomes a sunflower, in eight games from V1 to V8, and draws the pictures they
 * need. Paint registers those pictures by name at the start, and V2, V3 and the games after them
 * ask for the same names. Small helpers such as Seed, Soil, Drops, Stalk and Quilt make new nodes
 * at each call, so one thing can appear in many scenes. The stories in V1 to V3 pair sentences
 * with pictures by position, while the searching games in V4 and V8 pair clues with things by
 * name. Movements carry their own start times, which have to fit together within a scene.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A seed waits for rain and sun, and a slow snail passes each day.</summary>
public sealed class C2_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The little seed", "🌻");

    /// <summary>
    /// Eight places for eight games, in step with Hosts. V4 and V8 also name their garden
    /// themselves, so a change here has to be made there as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Garden,
        Place.Meadow,
        Place.Garden,
        Place.Hills,
        Place.Farm,
        Place.Meadow,
        Place.Garden,
    ];

    /// <summary>
    /// The hosts of the first three, grandpa, mei and snail, are named again as the voices in V1,
    /// V2 and V3.
    /// </summary>
    public override string[] Hosts => ["grandpa", "mei", "snail", "jun", "pip", "panda", "owl", "mei"];

    /// <summary>
    /// Paint registers pictures under these names, and V6, V7 and V8 ask for them. An emoji would
    /// need no painting; these do.
    /// </summary>
    const string SeedPicture = "sunflower seed", Grow = "plants grow", Slow = "slow snail";

    /// <summary>
    /// None is the plain seed and the default. Drinks has no case of its own in Seed but falls to
    /// the last one, so a new face added here would open its mouth, too, until it gets a case.
    /// </summary>
    enum Face { None, Asleep, Awake, Drinks }

    /// <summary>A sunflower's seed, black with white stripes. It can have a face.</summary>
    static Node Seed(float x, float y, float size, Face face = Face.None)
    {
        // Drawn around 0, 0 at a fixed size and scaled at the end. With a face, the long stripes
        // give way to two short ones at the top, since the cheeks would otherwise cut through
        // them.
        var seed = Group("seed", x, y, 0, 0,
        [
            Cut("M 0 -62 Q 52 -8 38 34 Q 0 70 -38 34 Q -52 -8 0 -62 Z", 8, "#5A5368", "#262130"),
            Stroke(face == Face.None
                ? "M -3 -44 Q -14 0 -8 44 M -16 -26 Q -33 8 -25 34 M 12 -30 Q 31 8 23 34"
                : "M -1 -50 L -2 -38 M -13 -34 L -16 -28 M 12 -35 L 15 -29", 7, "#FFF8EC"),
            .. face switch
            {
                Face.None => Array.Empty<Node>(),
                Face.Asleep => [Cheeks(), Stroke("M -24 2 Q -15 12 -6 2 M 6 2 Q 15 12 24 2 M -6 20 Q 0 25 6 20", 5, Color.Ink)],
                Face.Awake =>
                [
                    Cheeks(),
                    Oval(-14, -2, 11, 15, Color.Ink),
                    Oval(14, -2, 11, 15, Color.Ink),
                    Stroke("M -12 16 Q 0 30 12 16", 5, Color.Ink),
                ],
                _ => [Cheeks(), Oval(-14, -2, 11, 15, Color.Ink), Oval(14, -2, 11, 15, Color.Ink), Oval(0, -21, 19, 22, "#8E2F4A")],
            },
        ]);
        // The drawing is about 130 high with its outline, so this turns a wanted size into a
        // scale: 130 leaves it as it is, and 290 makes it about 2.2 times as large, face and
        // stripes included.
        seed.Scale = new(size / 130);
        return seed.Floating();
    }

    /// <summary>
    /// A pale patch for the face to sit on. It has to come first in a face's list, or it would
    /// cover the eyes and the mouth.
    /// </summary>
    static Node Cheeks() => Oval(0, -6, 66, 54, "#FFE9CF");

    /// <summary>A cut through the garden: what happens under the grass is seen, too.</summary>
    static Node[] Soil(float top = -100) =>
    [
        Box(0, top - 300, 1940, 600, 0, "#5E412D", "#432B1C"),
        Oval(-390, top - 190, 70, 44, "#C9A07A"),
        Oval(620, top - 120, 90, 52, "#C9A07A"),
        Oval(830, top - 230, 60, 40, "#C9A07A"),
        Box(0, top, 1940, 46, 20, "#8FDD78", "#5FB551"),
    ];

    /// <summary>
    /// Makes eight drops, one every .2. The remainder scatters them without chance: i * 67 % 190
    /// gives 0, 67, 134, 11, 78, 145, 22 and 89, so they fall between x - 90 and x + 55 and look
    /// the same at each showing. A drop falls for .6 and leaves .05 after it has landed, so the
    /// last is gone at from + 2.05. The nodes are made while the sequence is read; reading it twice
    /// would make sixteen.
    /// </summary>
    static IEnumerable<Node> Drops(float x, float top, float bottom, float from = .1f) => Enumerable.Range(0, 8).Select(i =>
        Pic("💧", x - 90 + i * 67 % 190, top, 70).Comes(from + i * .2f).Moves(x - 90 + i * 67 % 190, bottom, from + i * .2f, .6f)
            .Leaves(from + .65f + i * .2f));

    /// <summary>
    /// Needs from below to, as their difference is the height of the stem. From -30 to 600 gives a
    /// stem 630 high with its middle at 285. The leaves take turns, the first on the right, so 100,
    /// 230, 360 and 490 go right, left, right, left. Without leaves it is a bare shoot.
    /// </summary>
    static Node Stalk(float x, float from, float to, params float[] leaves) => Group("stalk", 0, 0, 0, 0,
    [
        Box(x, (from + to) / 2, 30, to - from, 14, "#57C568", "#3F9A4C"),
        .. leaves.Select((y, i) => Pic("🍃", x + (i % 2 == 0 ? 75 : -75), y, 170)),
    ]);

    /// <summary>
    /// Runs once by itself before other code of the module is used, so that the names below are
    /// known when a game looks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Frames a scene with round corners and puts the garden's soil behind it. The grass lies
        // at -60 here, which leaves more room above for the plants than below for the seed. The
        // names are written out again in the rows of V2 and V3, where a slip would not be seen by
        // the compiler.
        static void View(string name, params IEnumerable<Node> with) => Sprite.Paint(name, () =>
        [
            Group("view", 0, 0, 590, 590,
            [
                new Mask { Radius = 90 },
                Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
                .. Soil(-60),
                .. with,
            ]),
        ]);
        Sprite.Paint(SeedPicture, () => [Seed(0, 0, 560).Turned(-18)]);
        // Three ages of one plant from left to right, each larger than the one before, so a still
        // picture can show growing.
        Sprite.Paint(Grow, () =>
        [
            Oval(0, -230, 590, 110, "#A9744A", "#6E4630"),
            Pic("🌱", -225, -140, 190),
            Pic("🌻", -75, -75, 310),
            Pic("🌻", 150, 20, 520),
        ]);
        // The trail comes first, so that Snail sits on its end.
        Sprite.Paint(Slow, () =>
        [
            Trail(-290, 30, -262),
            Friend("snail", 95, size: 1.75f, y: -275).FacingRight(),
            Pic("🕐", -170, 170, 240),
        ]);
        // With its middle at -178 and a size of 205, the seed just fits under the grass. The five
        // seeds here keep almost the same place, so the pictures read as one spot on different
        // days.
        View("seed in the ground", Seed(0, -178, 205, Face.Asleep), Pic("🌷", -190, 50, 200), Pic("🌷", 190, 50, 200));
        View("rain on the seed", Pic("🌧️", 0, 130, 330), Seed(0, -178, 205, Face.Drinks));
        View("green leaf in the garden", Pic("🌱", 0, 90, 330), Seed(0, -180, 190, Face.Awake));
        View("tall sunflower", Pic("🌻", 0, 90, 430), Seed(0, -180, 190, Face.Awake));
        // The shadow is made of three ovals joined in one piece and laid over grass and seed. It
        // never shows whose it is, because the statement that goes with it in V3 asks just that.
        View("somebody's shadow", Seed(0, -178, 205, Face.Awake), Named("shadow", AsOne(
            Oval(0, -40, 290, 60, "#2F3A4C99"), Oval(70, 80, 210, 210, "#2F3A4C99"), Oval(-80, 0, 90, 170, "#2F3A4C99"))));
        // A y of -50 puts her feet within the strip of grass, which reaches from -83 to -37.
        View("snail in the sun", Pic("🌞", 120, 160, 230), Friend("snail", -60, size: .8f, y: -50).Feels(Feeling.Tired));
        View("snail under the sunflower", Pic("🌻", 110, 90, 430), Friend("snail", -90, size: .7f, y: -50).Feels(Feeling.Asleep));
    }

    /// <summary>What Snail leaves behind her.</summary>
    static Node Trail(float from, float to, float y = Ground + 6) => Group("trail", 0, 0, 0, 0,
        Box((from + to) / 2, y, to - from, 22, 11, "#DCEFFF", "#A9C6E6"),
        Box((from + to) / 2, y + 4, to - from - 30, 6, 3, Color.White));

    /// <summary>
    /// Holds what happens during one sentence of V1. It is as large as the world, so the
    /// coordinates inside are those of the whole scene.
    /// </summary>
    static Node Stage(params IEnumerable<IPiece?> with) => Group("thing", 0, 0, World.Width, World.Height, with);

    static Node Earth(float x = 0, float y = -340) => Oval(x, y, 420, 100, "#A9744A", "#7F5033");

    /// <summary>
    /// The spots are laid on after the white hem, and the whole quilt is one group, so it can come,
    /// wobble and leave as one.
    /// </summary>
    static Node Quilt(float x, float y) => Group("quilt", x, y, 0, 0,
        Box(0, -8, 230, 78, 30, "#FF9FB0", "#F2647A"),
        Box(0, 22, 230, 22, 11, Color.White),
        Oval(-60, -18, 20, 20, "#FFE27A"),
        Oval(0, -22, 20, 20, "#FFE27A"),
        Oval(60, -18, 20, 20, "#FFE27A"));

    /// <summary>
    /// Grandpa tells the story in three chapters of three sentences. A chapter group holds three
    /// Stages, one for each sentence, so a sentence added to the text needs a Stage in the same
    /// place below.
    /// </summary>
    public Node V1()
    {
        var part = new C2_L23_V1();
        string[][] chapters =
        [
            ["Good morning, garden! It's spring.", "Hello, sun! You are so warm.", "And hello, little birds!"],
            ["I have a little seed for you.", "Down it goes, into the ground.", "Sleep well, little seed!"],
            ["Drip, drop! Here comes the rain.", "Do you like rain, little seed?", "Yes! Look, it's a green leaf!"],
        ];
        // The sentences are laid in one flat row of nine, so the second sentence of the third
        // chapter has index 7.
        part.contentList = [.. chapters.SelectMany(c => c)];
        // Sound goes by chapter, not by sentence: three sentences are joined and spoken in one go,
        // which gives three clips for nine lines.
        part.clipList = Spoken(chapters.Select(c => string.Join(" ", c)), "grandpa");
        // Things meet by their times. The seed moves over the hole until .4 and sinks until .9; at
        // 1 it leaves, the mound comes and the pop sounds, so the change is not noticed. In the
        // third chapter the cloud arrives at .6 and the first drops follow at .7. Anyone who
        // changes one of these numbers has to shift its partners.
        var scene = On(Place.Garden, Scene(part,
            Group("chapter", 0, 0, World.Width, World.Height,
                Stage(Friend("grandpa", -1100).Walks(-420).Does(Pose.Wave, 1.6f).Does(Pose.PointUp, 3)),
                Stage(Big("🌞", 60, 310, 330)),
                Stage(
                    Pic("🐦", 1100, 420, 150).Moves(420, 190, 0, 1).Bobs(new Vector2(420, 190), 0, 30, 1.4f),
                    // One sits down on his head.
                    Pic("🐦", 1250, 500, 130).Moves(-420, 290, .2f, 1.4f).Bobs(new Vector2(-420, 290), 0, 26, 2))),
            Group("chapter", 0, 0, World.Width, World.Height,
                // He makes a hole with his finger, lays the seed in, and tucks it in like a child.
                Stage(
                    Earth(190),
                    Oval(190, -330, 110, 36, "#4A2B18").Comes(1),
                    Friend("grandpa", -160, Pose.Kneel, 1.05f).FacingRight().Feels(Feeling.Content),
                    Seed(60, -110, 130, Face.Awake).Bobs(0, 30, .3f).Leaves(1.25f)),
                Stage(
                    Seed(60, -110, 130, Face.Awake).Moves(190, -120, 0, .4f).Moves(190, -345, .4f, .5f).Leaves(1).Sounds("fx:pop", 1),
                    Oval(190, -325, 190, 60, "#C08F63", "#9A6844").Comes(1)),
                Stage(Quilt(190, -315).Comes(.1f).Wobbles(4, .6f))),
            Group("chapter", 0, 0, World.Width, World.Height,
                // Rain falls on this one spot.
                Stage(
                [
                    Earth(190),
                    Quilt(190, -315).Leaves(.5f),
                    Friend("grandpa", -300, Pose.PointUp, 1.05f).Does(Pose.Kneel, 2),
                    Pic("☁️", 1200, 200, 380).Moves(190, 200, 0, .6f),
                    .. Drops(190, 90, -320, .7f),
                    .. Drops(190, 90, -320, 2.4f),
                ]),
                Stage(Seed(190, -300, 80, Face.Drinks).Comes(.1f).Leaves(1.4f)),
                // It stretches, and is awake.
                Stage(Pic("🌱", 190, -250, 200).Comes(.2f).Grows(1.5f, .6f, .4f).Moves(190, -215, .6f, .4f).Wobbles(12, 1.1f).Grows(1.2f, 1.8f, .3f)))));
        // Until it begins, only the first thing is there.
        foreach (var later in scene.Children.Skip(1).Concat(scene[0].Children.Skip(1))) later.Hide();
        // By now the second and third chapters are hidden, and within the first all but its first
        // Stage. This counts on the chapters being the direct children of the scene, the first of
        // them at index 0.
        return scene;
    }

    /// <summary>
    /// One page of a story. V2 and V3 need exactly one for each sentence, in the same order. It
    /// goes through Later, so the pages do not lie over each other from the start.
    /// </summary>
    static Node Picture(params IEnumerable<IPiece?> with) => Later(Group("picture", 0, 0, World.Width, World.Height, with));

    /// <summary>
    /// Her feet are at 10, on the grass of Soil(0), and she stands far enough left to keep the
    /// seed's place at 120 free.
    /// </summary>
    static Node Mei(Pose pose, Sprite? holds = null, float x = -600) => Friend("mei", x, pose, .7f, 10, holds);

    // Half of it happens under the grass.
    public Node V2()
    {
        // Eight lines for the eight Pictures below.
        string[] lines =
        [
            "Look, a little seed!",
            "Sh! It sleeps.",
            "Now it's raining.",
            "Now it's sunny.",
            "Grow, seed, grow!",
            "It has a leaf.",
            "It's very tall!",
            "It's a sunflower!",
        ];
        // The whole text is spoken as one clip in the first place. Seven nulls follow, so that the
        // list is as long as the lines and an index fits both.
        var part = new C2_L23_V2
        {
            isTutorial = true,
            contentList = lines,
            clipList = [Spoken(string.Join(" ", lines), "mei"), .. lines.Skip(1).Select(_ => (Clip?)null)],
        };
        // It is a constant so that the static Root can use it; a static local function may not
        // reach for an ordinary variable.
        const float x = 120;
        static Node Root() => Stroke("M 0 0 Q 14 30 0 62 M 0 24 Q -26 34 -40 58 M 0 24 Q 26 34 44 56", 9, "#F2DDB8").At(x, -235);
        // The plant keeps its place from page to page, and a page only adds to it: root and shoot,
        // then the leaf, then a stem up to 600. On the pages where something is new it comes with
        // a delay, and on the next it is simply there. On the last page the flower starts at 640,
        // above the stem, and bends down to 350.
        var main = Named("Main", Group("", 0, 0, World.Width, World.Height,
            Picture([.. Soil(0), Mei(Pose.Point), Seed(x, 160, 290, Face.Awake).Bobs(0, 40, .2f)]),
            Picture([.. Soil(0), Mei(Pose.Mouth), Seed(x, -130, 230, Face.Asleep), Quilt(x, -225)]),
            Picture([.. Soil(0), Mei(Pose.Hold, "☂️"), Pic("🌧️", x, 290, 400), .. Drops(x, 120, -20, 0), Seed(x, -140, 230, Face.Drinks)
                .Bobs(0, 14, .5f)]),
            Picture([.. Soil(0), Mei(Pose.Wave), Big("🌞", x, 280, 400), Seed(x, -150, 230, Face.Awake).Bobs(0, 22, .3f)]),
            Picture([.. Soil(0), Mei(Pose.Cheer), Root().Comes(.2f), Seed(x, -130, 230, Face.Awake), Stalk(x, -30, 60).Comes(.7f)]),
            Picture([.. Soil(0), Mei(Pose.Point), Root(), Seed(x, -130, 230, Face.Awake), Stalk(x, -30, 60), Pic("🌱", x, 150, 300)]),
            Picture([.. Soil(0), Mei(Pose.PointUp), Root(), Seed(x, -130, 230, Face.Awake), Stalk(x, -30, 600, 100, 230, 360, 490)]),
            // It is so tall that only its face bends down to her.
            Picture([.. Soil(0), Mei(Pose.Cheer, x: -540), Root(), Seed(x, -130, 230, Face.Awake), Stalk(x, -30, 600, 100, 230, 360),
                Pic("🌻", -180, 640, 620).Turned(165).Moves(-180, 350, .1f, .6f)])));
        // A row is the picture, the statement, whether it is true, and the sentence that answers
        // it. The pictures are the ones Paint made with View.
        return YesOrNo(part, [main],
            ("seed in the ground", "The seed is big.", false, "It's a little seed."),
            ("rain on the seed", "The seed likes rain.", true, "It loves rain and sun."),
            ("green leaf in the garden", "Now it's a blue leaf.", false, "It's a green leaf."),
            ("tall sunflower", "It's a sunflower.", true, "It's a big sunflower."));
    }

    public Node V3()
    {
        // Seven sentences for seven Pictures. They are handed to Spoken as a list here, not joined
        // into one text as in V2.
        string[] story =
        [
            "I'm Snail. I'm very slow.",
            "I see the little seed every day.",
            "Good morning! Grow, little seed!",
            "Oh, it's green! Good morning, leaf!",
            "The sun is hot today, and I'm tired.",
            "What is this? It's a big sunflower!",
            "It's you, my little seed! Good night.",
        ];
        var part = new C2_L23_V3 { isTutorial = true, _splitindex = 3, noBtnSprite = "👎", contentList = story, clipList = Spoken(story, "snail") };
        // Each day her silver trail is longer.
        static Node Snail(float from, float to, float size = 1.3f) => Group("snail", 0, 0, 0, 0,
            Trail(from - 1400, from - 60).Moves(to - from, 0, .2f, 4),
            Friend("snail", from, size: size).FacingRight().Moves(to, Ground, .2f, 4));
        // The seed sleeps on its patch in the second and third pictures. From the fourth on, a
        // plant has taken its place, so those pages use the bare Earth at the same 300.
        static Node Bed(float x = 300) => Group("bed", 0, 0, 0, 0, Earth(x), Seed(x, -330, 90, Face.Asleep));
        // In Snail the trail is shifted by a distance while she goes to a place, and the two fit:
        // from -700 to -440 the trail's end moves by 260, from -760 to -500, and stays 60 behind
        // her. It begins 1400 behind her, out of sight. On the hot day she manages only 120, where
        // the days before brought her 200 to 320. The last page keeps the same gap without any
        // movement, since she has arrived.
        var main = Named("Main", Group("", 0, 0, World.Width, World.Height,
            Picture(Snail(-760, -560, 1.7f), Pic("🐇", -1200, -200, 300).Moves(1200, -200, 1.2f, 1.1f).Sounds("fx:whoosh", 1.2f)),
            Picture(Bed(), Snail(-700, -440)),
            Picture([Bed(), Pic("☁️", 300, 250, 380), .. Drops(300, 140, -300), .. Drops(300, 140, -300, 1.8f), Snail(-560, -260)]),
            Picture(Earth(300), Snail(-440, -120), Pic("🌱", 300, -230, 230).Comes(.5f).Wobbles(10, 1).Wobbles(10, 2)),
            Picture(Big("🌞", 300, 220, 520), Snail(-420, -300), Pic("💦", -130, -60, 110).Comes(1).Bobs(0, 20, 1.4f)),
            Picture(Earth(300), Pic("🌻", 300, 60, 740).Wobbles(4, 1), Snail(-360, -90)),
            Picture(Earth(300), Pic("🌻", 300, 60, 740), Trail(-1000, -60), Friend("snail", 0, size: 1.3f).FacingRight().Feels(Feeling.Asleep, 2))));
        // The picture names repeat those in Paint, and the four rows are matched by position with
        // the four pictures below.
        var scene = YesOrNo(part, [main],
            ("somebody's shadow", "A rabbit says good morning to the seed.", false, "It's the snail!"),
            ("green leaf in the garden", "She says good morning to the leaf.", true, "Good morning, leaf!"),
            ("snail in the sun", "It's raining, and the snail is tired.", false, "It's hot. Look at the sun!"),
            ("snail under the sunflower", "She sleeps under a sunflower.", true, "Good night, Snail!"));
        // What the No stands for.
        Sprite[] instead = ["🐌", "🐈", "🌞", "🌳"];
        // This has to wait until YesOrNo has been given the part, as it changes the statements in
        // the part's own list. Zip stops at the shorter side, so a fifth statement without a fifth
        // picture would keep what it had, and no error would tell.
        foreach (var (statement, picture) in part._twoStateList.Zip(instead)) statement.correctAnswerSprite = picture;
        return scene;
    }

    // What is found helps, and the sunflower gets taller each time.
    public Node V4()
    {
        // Shown and spoken from the same text, so the two cannot drift apart.
        const string line = "How does a sunflower grow? Let's see!";
        const float x = 600;
        // There is only one flower, and the helpers all work on this object. Its pivot is moved to
        // the lower edge, so that it grows up out of the ground at -350 and not in both
        // directions. At a scale of .4 its 640 begin as 256.
        var flower = Pic("🌻", x, -350, 640);
        (flower.Pivot, flower.Scale) = (new(.5f, 0), new(.4f));
        // Wraps Playing for the five things that help the flower: it builds the thing as usual and
        // also makes the flower taller when it is found. The sunflower itself uses Playing
        // directly, as it has nothing left to help.
        Node Helping(string name, float at, float y, float size, Node waits, params IEnumerable<Node> found)
        {
            var thing = Playing(name, at, y, size, size, waits, found);
            // Relies on Playing having made a child called "right", where what belongs to a right
            // answer is kept.
            thing["right"].Add(new MakesTaller { Flower = flower });
            return thing;
        }

        // The picture that waits and the one that plays are two nodes, so these make a new one at
        // each call and keep both in the same spot.
        static Node Sun() => Pic("🌞", -540, 260, 270);
        static Node Cloud() => Pic("🌧️", 0, 290, 290);
        static Node Leaf() => Pic("🌱", -160, -190, 240);
        static Node Snail() => Friend("snail", 200, size: .9f);
        // Things and clues are matched by name, so their orders may differ; the clues tell the
        // story, with the sunflower last. The seed flies to 600, 40 until .6, drops to -340 until
        // 1 and leaves in the earth. The cloud stands over the flower at .5, just when the first
        // drop starts. Snail stops at 330 and leaves the flower's patch free.
        return new C2_L23_V4 { initStr = line, initClip = Spoken(line) }.LooksFor(Place.Garden, [Earth(x, -350)],
            [
                Helping("seed", -640, -230, 200, Seed(-640, -230, 190), Seed(-640, -230, 190, Face.Awake).Moves(x, 40, .1f, .5f)
                    .Moves(x, -340, .6f, .4f).Leaves(1)),
                Helping("sun", -540, 260, 270, Sun(), Sun().Moves(330, 320, .1f, .6f).Grows(1.2f, .7f, .3f)),
                Helping("rain", 0, 290, 270, Cloud(), [Cloud().Moves(x, 320, .1f, .4f), .. Drops(x, 180, -280, .5f)]),
                Helping("leaf", -160, -190, 230, Leaf(), Leaf().Grows(1.4f, .1f, .4f).Wobbles(12, .5f)),
                Helping("snail", 200, -230, 240, Snail(), Snail().Moves(330, Ground, .1f, 1).Feels(Feeling.Happy)),
                Playing("sunflower", x, -40, 340, 620, Group("tall", 0, 0, 0, 0, flower), Pic("🌻", x, -30, 680).Wobbles(8, .1f)
                    .Wobbles(8, .8f)),
            ],
            ("First there is a little seed.", "seed"),
            ("It needs rain.", "rain"),
            ("And it needs the sun.", "sun"),
            ("It grows! Now it's small and green.", "leaf"),
            ("She is slow. She says good morning.", "snail"),
            ("Look up! It's a sunflower!", "sunflower"));
    }

    /// <summary>
    /// The last three texts of a row answer the three replies in their order: yes, a little, no. A
    /// reply that is added at the top needs a further text in all four rows.
    /// </summary>
    public Node V5() => YourAnswer(("Yes, I do!", "😍"), ("A little.", "🙂"), ("No, I don't!", "🙅🏻"),
        ("Do you like rain?", "🌧️", "Me, too! I jump in the water. Splash!", "I like it when I have my boots.", "Then take my umbrella!"),
        ("Do you like snails?", "🐌", "Snail says: I like you, too!", "They are very slow, but very nice.", "Oh! Snail has a kiss for you."),
        ("Do you like hot days?", "🌞", "Great! Put on your sun hat.", "Let's sit under a tree.", "Then here is some ice cream!"),
        ("Do you like sunflowers?", "🌻", "Here you are! This one is for you.", "The birds love them. Yum, seeds!", "Good. Then I eat the seeds!"));

    // In a field instead of on a blanket. Whatever is counted grows, or creeps on.
    public Node V6()
    {
        // Twelve things in all, 5, 3 and 4. The names come back below, where they decide what a
        // thing turns into.
        var scene = TouchAndCount(("seed", SeedPicture, 5), ("snail", "🐌", 3), ("sunflower", "🌻", 4));
        // Removing changes the collection that is being read, so the lines are copied to an array
        // first.
        foreach (var cloth in scene.Components.OfType<Line>().ToArray()) scene.Remove(cloth);
        // The four offsets serve as heights here, not as places side by side, and so become
        // furrows one above the other.
        scene.Lying(Group("field", 240, -10, 0, 0,
            [Box(0, 0, 1420, 690, 60, "#E3BC8C", "#C79460"), .. SideBySide(4, 215).Select(y => Box(0, y - 10, 1360, 26, 13, "#A9744A"))]));
        // The part is taken for granted: if TouchAndCount did not attach it, this line fails with
        // a null reference.
        foreach (var thing in scene.Get<CounterQuizPart>()!.itemTransList)
        {
            // The first child with a Picture is what lies there before the touch. It is looked up
            // before the new picture is added, and First throws if there is none.
            var (waits, size) = (thing.Children.First(c => c.Get<Picture>() is not null), thing.Width);
            // The living picture is made in the thing's own coordinates and from its width, so it
            // fits large and small ones. A snail creeps 55 to the left from where she was. A name
            // without a case of its own becomes a sunflower.
            var does = Later(thing.Name switch
            {
                "seed" => Pic("🌱", 0, 10, size).Grows(1.15f, .1f, .3f),
                "snail" => Pic("🐌", 0, 0, size * .94f).Moves(-55, 0, .1f, 1.5f),
                _ => Pic("🌻", 0, 0, size * .94f).Grows(1.3f, .1f, .5f),
            });
            thing.Add(does);
            // ComesAlive gets both nodes, the one that waits and the one that moves, and hangs
            // under "right" so that it belongs to the touch that counts the thing.
            thing["right"].Add(new ComesAlive { Waits = waits, Does = does });
        }
        return scene;
    }

    /// <summary>
    /// Words are paired with pictures here, while Snail crosses below them once: 1760 units with a
    /// length of 90, a little under 20 for each unit of time, so she hardly draws the eye.
    /// </summary>
    public Node V7() => MatchThem(
    [
        new("seed", SeedPicture, "It's a seed.", ""),
        new("grow", Grow, "Grow, grow!", ""),
        new("sun", "🌞", "Hello, sun!", ""),
        new("slow", Slow, "I'm slow.", ""),
        new("sunflower", "🌻", "It's a sunflower.", ""),
    ]).Lying(Friend("snail", -880, size: .4f, y: -362).FacingRight().Moves(880, -362, 0, 90));

    // Grandpa's garden on a long day in spring.
    public Node V8()
    {
        // These return new nodes, because a thing needs one for waiting and another for its
        // movement, both starting from the same place.
        static Node Sun() => Pic("🌞", -330, 300, 230);
        static Node Cloud() => Pic("🌧️", 90, 300, 240);
        static Node Plants() => Pic(Grow, -80, -170, 330);
        static Node Flower() => Pic("🌻", 320, -40, 560);
        static Node Snail() => Pic("🐌", 470, -260, 170);
        static Node Rabbit() => Pic("🐇", 660, -235, 220);
        // Ten clues look for eight things: the seed and the sunflower are asked for twice, so
        // neither may vanish once it has been found. Their pictures therefore end on the spot or
        // close by. The rabbit's three hops start at .1, .6 and 1.1, go left, right and back to
        // the middle, and last .2 each. Host and earth are passed separately from the things, as
        // no clue asks for them.
        return Closing(new CardQuizPart().LooksFor(Place.Garden, [Host(), Earth(-380, -335).Sized(.7f)],
            [
                Playing("seed", -380, -255, 190, 180, Seed(-380, -265, 150), Seed(-380, -275, 150, Face.Awake), Pic("🌱", -380, -160, 150).Comes(.3f)),
                Playing("grow", -80, -170, 300, 300, Plants(), Plants().Moves(-80, -110, .1f, .8f).Grows(1.35f, .1f, .8f)),
                Playing("sunflower", 320, 0, 330, 440, Flower(), Flower().Wobbles(5, .1f, .3f), Pic("💤", 430, -140, 120).Comes(.2f)),
                Playing("snail", 470, -260, 170, 170, Snail(), Snail().Moves(420, -260, .1f, 1.4f)),
                Playing("rabbit", 660, -235, 200, 210, Rabbit(), Rabbit().Bobs(-50, 130, .1f, .2f).Bobs(50, 130, .6f, .2f).Bobs(0, 130, 1.1f, .2f)),
                Playing("grandpa", 850, -140, 200, 400,
                    Friend("grandpa", 850, Pose.Stand, .7f),
                    Friend("grandpa", 850, Pose.Wave, .7f).Does(Pose.Water, 1)),
                Playing("sun", -330, 300, 230, 230, Sun(), Sun().Grows(1.25f, .1f, .4f).Turns(180, .1f, 1.2f)),
                Playing("rain", 90, 300, 240, 220, Cloud(), [Cloud(), .. Drops(90, 200, -260)]),
            ],
            ("It's very small, and it's black and white.", "seed"),
            ("Small, tall, very tall! Look at it …", "grow"),
            ("She is slow, but she comes every day.", "snail"),
            ("It's hot, and it's high in the sky.", "sun"),
            ("Drip, drop! The garden wants to drink.", "rain"),
            ("Sh! Somebody sleeps under it.", "sunflower"),
            ("I'm not slow! Hop, hop, hop!", "rabbit"),
            ("He says: Good morning, garden!", "grandpa"),
            ("It has one long leg and yellow hair!", "sunflower"),
            ("Put it into the ground, and wait.", "seed")), Grows.Tree);
    }
}
