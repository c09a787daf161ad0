/*
 * Holds the lesson's words, places and hosts, the drawing helpers its scenes share, and four
 * scenes: a talk with three answers, a counting game, reading, and a quiz in ten steps. Paint runs
 * first and registers pictures under names, which the word list and Pic then ask for. The helpers
 * return new nodes and keep no state, so a scene may call them again and again. V5 and V6 take a
 * finished scene and rebuild it, where the order of steps counts; V7 and V8 compose question pages
 * and hand them to AskOnPages.
 */
namespace Kestova.Camps;

/// <summary>A seed waits for rain and sun, and a slow snail passes each day.</summary>
public sealed partial class C2_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The little seed", "🌻");

    /// <summary>
    /// One entry for each of V1 to V8, in that order: the third is the meadow of V3's pages, and
    /// the seventh is the one V7 gives to AskOnPages. Hosts keeps the same order, so a scene put in
    /// between shifts both.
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

    public override string[] Hosts => ["grandpa", "mei", "snail", "jun", "pip", "panda", "owl", "mei"];

    const string Sun = "🌞", Sunflower = "🌻";

    public override Word[] Words =>
    [
        new("seed", SeedPicture),
        new("grow", Grow),
        new("sun", Sun),
        new("sunflower", Sunflower),
        new("slow", Slow),
    ];

    public override Phrase[] Phrases => ["It's a seed.", ("Grow, little seed!", "grow"), ("Do you like rain?", "🌧️")];

    /// <summary>
    /// Paint registers its pictures under these strings, and Words and Pic look them up by the same
    /// ones; a name changed on one side alone would no longer be found.
    /// </summary>
    const string SeedPicture = "sunflower seed", Grow = "plants grow", Slow = "slow snail";

    /// <summary>
    /// Drinks is what the default arm in Seed draws, so a new member would get the open mouth, too,
    /// until it has an arm of its own.
    /// </summary>
    enum Face { None, Asleep, Awake, Drinks }

    /// <summary>A sunflower's seed, black with white stripes. It can have a face.</summary>
    static Node Seed(float x, float y, float size, Face face = Face.None)
    {
        // Paths count y downwards, nodes upwards: the smile of Awake is a path that starts at 16,
        // the open mouth of Drinks an Oval at -21, and both lie under the eyes. With a face the
        // stripes are short and end at -28 at the lowest, just above the pale oval, which reaches
        // up to -21 in path terms.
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
        // The shape is drawn a little under 130 high, so size is roughly its height on the page:
        // 260 gives a scale of 2. Strokes and face grow with it.
        seed.Scale = new(size / 130);
        return seed.Floating();
    }

    /// <summary>
    /// One pale oval behind eyes and mouth. It has to be the first piece of a face, or it would
    /// hide them.
    /// </summary>
    static Node Cheeks() => Oval(0, -6, 66, 54, "#FFE9CF");

    /// <summary>A cut through the garden: what happens under the grass is seen, too.</summary>
    static Node Below(Backdrop sky, float top, params IEnumerable<IPiece?> there) => View(sky, 1.3f, 0, Math.Min(160, top + 190), Soil(top), AsOne(there));

    /// <summary>
    /// Box takes its middle, so top - 560 with a height of 1120 puts the upper edge at top: for -20
    /// it goes from -20 to -1140. A stone's Y is its depth under that edge, and Z and W are its
    /// width and height. The tufts come last, to cover the straight edge.
    /// </summary>
    static Node Soil(float top) => AsOne(
    [
        Box(0, top - 560, 2000, 1120, 0, "#8A5E40", "#4A3020"),
        .. new Vector4[] { new(-820, 170, 110, 70), new(-480, 420, 80, 50), new(610, 150, 90, 56), new(850, 330, 130, 80), new(400, 470, 70, 46) }
            .Select(stone => Oval(stone.X, top - stone.Y, stone.Z, stone.W, "#D9B994", "#A98360")),
        .. new[] { -620f, 0, 620 }.Select(x => Pic("tufts", x, top + 20, 1000)),
    ]);

    /// <summary>A room in the ground.</summary>
    static Node Burrow(float x, float y, float width, float height) => AsOne(
        Oval(x, y, width + 50, height + 50, "#3E2718", "#33200F"),
        Oval(x, y, width, height, "#C08A5C", "#8F6040"),
        Pic("soft light", x, y, width * .9f));

    /// <summary>
    /// i * 67 % 190 scatters the drops without chance: i = 1 gives 67, i = 3 gives 201 - 190 = 11.
    /// Over 190 and less .5, that runs from -.5 to about .26, so they reach further to the left of
    /// x than to the right. Each falls for .6 and is gone .05 later; with from at .1 the last
    /// leaves at 2.15. The sequence is lazy, so walking it twice makes two sets of nodes.
    /// </summary>
    static IEnumerable<Node> Drops(float x, float top, float bottom, float from = .1f, float wide = 190) => Enumerable.Range(0, 8).Select(i =>
        Pic("💧", x + (i * 67 % 190 / 190f - .5f) * wide, top, 80).Comes(from + i * .2f).Moves(x + (i * 67 % 190 / 190f - .5f) * wide, bottom, from + i * .2f, .6f)
            .Leaves(from + .65f + i * .2f));

    /// <summary>
    /// The path runs down from its start, so x and y are where the root begins: at -260 and size 1
    /// its tip is at -384.
    /// </summary>
    static Node Root(float x, float y, float size) => Stroke("M 0 0 Q 14 60 0 124 M 0 48 Q -52 68 -80 116 M 0 48 Q 52 68 88 112", 16, "#F2DDB8").At(x, y).Sized(size);

    /// <summary>
    /// from is the lower end and has to be less than to, or the height is negative. V2's tall
    /// plant, from -600 to 640, gets a box 1240 high around 20, and its four leaves go right, left,
    /// right, left. Without leaves it is a bare stem.
    /// </summary>
    static Node Stalk(float x, float from, float to, params float[] leaves) => Group("stalk", 0, 0, 0, 0,
    [
        Box(x, (from + to) / 2, 44, to - from, 20, "#6FCF5C", "#3F9A4C"),
        .. leaves.Select((y, i) => Leaf(x + (i % 2 == 0 ? 20 : -20), y, i % 2 == 0 ? 1 : -1)),
    ]);

    /// <summary>
    /// x and y are where the leaf meets the stem. In the picture of 512 that end is at (12, 348),
    /// which at a width of 240 is about 114 beside the middle and 43 below it; the offsets of 110
    /// and 40 make up for that. A new drawing needs new offsets.
    /// </summary>
    static Node Leaf(float x, float y, int side)
    {
        var leaf = Pic("leaf of a sunflower", x + side * 110, y + 40, 240);
        return side < 0 ? leaf.Mirrored() : leaf;
    }

    /// <summary>A quilt for somebody of the size of a seed.</summary>
    static Node Quilt(float x, float y, float size) => Group("quilt", x, y, 0, 0,
        Box(0, -8, 230, 78, 30, "#FF9FB0", "#F2647A"),
        Box(0, 22, 230, 22, 11, Color.White),
        Oval(-60, -18, 20, 20, "#FFE27A"),
        Oval(0, -22, 20, 20, "#FFE27A"),
        Oval(60, -18, 20, 20, "#FFE27A")).Sized(size);

    static Node Earth(float x = 0, float y = -340) => Oval(x, y, 420, 100, "#A9744A", "#7F5033");

    /// <summary>
    /// The runtime calls this once, before other code of the assembly is used, so the names are
    /// known when a scene asks for them. A module initializer has to be static, without parameters
    /// and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(SeedPicture, () => [Seed(0, 0, 560).Turned(-18)]);
        Sprite.Paint("leaf of a sunflower", 512, canvas =>
        {
            // The filling comes before the veins, or it would cover them.
            Drawn.Fill(canvas, "M 12 348 C 90 110 330 90 500 200 C 420 390 200 450 12 348 Z", "#B4EC63", "#3FA548");
            Drawn.Line(canvas, "M 12 348 Q 250 250 450 208 M 150 296 Q 190 220 240 176 M 280 246 Q 330 200 370 178 M 200 280 Q 270 330 330 340", "#D6F79A", 13);
        });
        // From left to right it gets taller.
        Sprite.Paint(Grow, () =>
        [
            Oval(0, -230, 590, 110, "#A9744A", "#6E4630"),
            Seed(-235, -190, 110),
            Pic("🌱", -110, -130, 190),
            Pic(Sunflower, 130, 10, 500),
            Stroke("M -250 -50 L -90 -220 M -175 -226 L -84 -226 L -84 -135", 34, "#3FA548", "#2C7F36").At(0, 0),
        ]);
        // V5 gives these names to YourAnswer, so the spelling has to match there. foreach makes
        // new variables each time round, so each painter keeps its own pose and feeling.
        foreach (var (name, pose, feeling) in new[] { ("pip says yes", Pose.Jump, Feeling.Happy), ("pip says a little", Pose.Shrug, Feeling.None), ("pip says no", Pose.Cry, Feeling.Cries) })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 512, 512, Friend("pip", 0, pose, 1.3f, -390).Feels(feeling)));
        Sprite.Paint(Slow, () =>
        [
            Trail(-290, 30, -262),
            Friend("snail", 95, size: 1.75f, y: -275).FacingRight(),
            Pic("🕐", -170, 170, 240),
        ]);
    }

    /// <summary>What Snail leaves behind her.</summary>
    static Node Trail(float from, float to, float y) => Group("trail", 0, 0, 0, 0,
        Box((from + to) / 2, y, to - from, 22, 11, "#DCEFFF", "#A9C6E6"),
        Box((from + to) / 2, y + 4, to - from - 30, 6, 3, Color.White));

    // Whoever asks is out in that weather.
    public Node V5()
    {
        // Each question has a picture and then three replies, in the order of the answers: for
        // rain, the third answer leads to "Then take my umbrella!", and the umbrella is the third
        // of the Replies below. Reorder both together.
        var scene = YourAnswer(("Yes, I do!", "pip says yes"), ("A little.", "pip says a little"), ("No, I don't!", "pip says no"),
            ("Do you like rain?", "🌧️", "Me, too! I can jump in the water. Splash!", "I like it when I have my boots.", "Then take my umbrella!"),
            ("Do you like snails?", "🐌", "Snail says: I like you, too!", "They are very slow, but very nice.", "Oh! Snail has a kiss for you."),
            ("Do you like hot days?", Sun, "Great! Put on your sun hat.", "Let's sit under a tree.", "Then here is some ice cream!"),
            ("Do you like sunflowers?", Sunflower, "Here you are! This one is for you.", "The birds love them. Yum, seeds!", "Good. Then I can eat the seeds!"));
        var part = scene.Get<ThreeAnswerSelectionPart>()!;
        // Clears away all but the buttons. It has to come before the new pages are added, since
        // they have no Button and would be destroyed, too. ToArray takes a copy, so destroying
        // can't disturb the loop.
        foreach (var old in scene.Children.Where(c => c.Get<Button>() is null).ToArray()) old.Destroy();
        // Page by page in the order of the questions above. The three pages in Replies meet btn_1,
        // btn_2 and btn_3 by position.
        part.q_objs =
        [
            View(Place.Garden, Mood.Rain, 1.4f, 0, 40,
                Pic("puddle", -620, -350, 620),
                Friend("pip", -620, Pose.Jump, 1.15f, -290).Wears(Clothes.Boots).Feels(Feeling.Laughs),
                Pic("🌧️", 60, 230, 620), Friend("🐾🐸", 130, Pose.Cheer, 1.1f, -430),
                Replies(
                    AsOne(Pic("🌊", -250, -190, 560), Pic("💦", -620, 250, 330)),
                    AsOne(Pic("rubber-boots", -250, -230, 460).Bobs(0, 90, .1f).Bobs(0, 90, .8f)),
                    AsOne(Pic("☂️", -600, 270, 640)))),
            View(Place.Garden, 1.8f, 300, 0,
                Friend("pip", -690, Pose.Hug, 1.2f, -500).FacingRight().Looks(8),
                Friend("snail", 60, Pose.Wave, 1.7f, -430),
                Pic("💛", 330, 320, 170),
                Replies(
                    AsOne(Pic("💛", -330, 200, 330).Bobs(0, 60, .1f), Pic("💛", -130, 400, 190), Pic("💛", 420, 60, 250)),
                    AsOne(Pic("💐", -300, -160, 460)),
                    AsOne(Pic("💋", -640, 20, 190).Turned(-14), Pic("💋", -330, 220, 330).Bobs(0, 50, .1f)))),
            View(Place.Beach, 1.4f, 0, 40,
                Pic(Sun, 60, 160, 760),
                Friend("pip", -640, Pose.Eat, 1.25f, -440, "🍦").Wears("👒", 0).Feels(Feeling.Yummy),
                // The sun wears one, too.
                Replies(
                    AsOne(Pic("👒", 60, 460, 560)),
                    AsOne(Pic("🌴", -250, -20, 900)),
                    AsOne(Pic("🍦", -160, -170, 560)))),
            View(Place.Farm, Mood.Evening, 1.5f, 0, 40,
                Pic(Sunflower, -230, -30, 700).Floating(),
                Pic(Sunflower, 260, -20, 760).Floating(),
                Friend("pip", -640, Pose.PointUp, 1.25f, -440).FacingRight(),
                Replies(
                    AsOne(Pic(Sunflower, -350, -190, 560).Wobbles(9, .1f)),
                    AsOne(Friend("🐦", -230, Pose.Cheer, .7f, 200), Friend("red bird", 260, Pose.Cheer, .7f, 230)),
                    AsOne([.. new Vector2[] { new(-390, -310), new(-230, -330), new(-60, -300), new(-310, -160), new(-140, -150) }.Select((at, i) => Seed(at.X, at.Y, 190, Face.Awake).Comes(i * .15f))]))),
        ];
        // Index 0 puts a page before the buttons, so it is drawn under them and can't cover them.
        foreach (var page in part.q_objs) scene.Add(Later(page)).Index = 0;

        // Each answer changes the page.
        Node Replies(params Node[] pages) => Group("replies", 0, 0, 0, 0, [new ShowsReplies { Buttons = [part.btn_1!, part.btn_2!, part.btn_3!] }, .. pages.Select(Later)]);
        // The button itself shrinks to .84 below, so its picture ends at about 1.08 * .84 = .91
        // and loses less than the rest.
        foreach (var face in new[] { part.btn_1!, part.btn_2!, part.btn_3! }.Select(b => b.Node.Children.First(c => c.Get<Picture>() is not null))) face.Zoom = 1.08f;
        // What is asked about has the rest of the page.
        foreach (var (i, button) in new[] { part.btn_1!, part.btn_2!, part.btn_3! }.Index()) (button.Node.Position, button.Node.Zoom) = (new(750, 275 - i * 250), .84f);
        return scene;
    }

    // Seeds lie in the earth, and the others are on the grass above them. Whatever is counted wakes up, or is glad.
    public Node V6()
    {
        // The counts have to fit the places further down: Zip stops at the shorter side, so a
        // fifth seed without a place would stay where it was and never get its second look.
        var scene = TouchAndCount(("seed", PictureOf("seed"), 4), ("snail", "🐌", 3), ("sunflower", PictureOf("sunflower"), 2));
        foreach (var cloth in scene.Components.OfType<Line>().ToArray()) scene.Remove(cloth);
        // The surface for soil, host, snails and flowers. Seeds and burrows lie at a fixed -235,
        // so moving this alone changes how deep they are.
        const float grass = -20;
        // A burrow with its edge is 320 high around -235, so its top is at -75, under the grass.
        // The four x values are those of the seeds below.
        scene.Lying(AsOne([Landscape(new(Place.Farm, Mood.Evening), 1.3f, 100, 160), Soil(grass), .. new[] { -330f, 20, 370, 720 }.Select(x => Burrow(x, -235, 290, 270))]));
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (new(-790, grass), host.Scale * .72f);
        foreach (var (name, zoom, places) in new[]
        {
            ("seed", 1.05f, new Vector2[] { new(-330, -235), new(20, -235), new(370, -235), new(720, -235) }),
            ("snail", 1.35f, [new(-260, grass + 105), new(230, grass + 105), new(760, grass + 105)]),
            ("sunflower", 2, [new(-20, grass + 185), new(500, grass + 185)]),
        })
            foreach (var (thing, at) in scene.Get<CounterQuizPart>()!.itemTransList.Where(thing => thing.Name == name).Zip(places))
            {
                (thing.Position, thing.Zoom) = (at, zoom);
                // Heights and places of what follows are shares of size, so they fit the thing
                // whatever its width.
                var (waits, size) = (thing.Children.First(c => c.Get<Picture>() is not null), thing.Width);
                // Seeds wake up, snails dance, and flowers get a visitor. All of them can be counted again.
                var does = Later(name switch
                {
                    "seed" => AsOne(Seed(0, -size * .06f, size * .95f, Face.Awake).Bobs(0, 20, .1f), Pic("🌱", 0, size * .6f, size * .5f).Comes(.2f)),
                    "snail" => AsOne(Friend("snail", 0, Pose.Cheer, .66f, -size * .36f).Bobs(0, 30, .1f).Bobs(0, 30, .8f), Pic("💛", size * .45f, size * .5f, size * .35f).Comes(.1f)),
                    _ => AsOne(Pic(Sunflower, 0, 0, size * .94f).Wobbles(9, .1f), Pic("🐝", size * .3f, size * .3f, size * .3f).Comes(.1f)),
                });
                // It hangs inside thing and so shares its place and zoom.
                thing.Add(does);
                // They are there again for the next question.
                thing["right"].Add(new ComesAlive { Waits = waits, Does = does, Stays = false });
            }
        return scene;
    }

    // Each word is read beside what it means, and then that goes on.
    public Node V7()
    {
        // Read uses waits twice, as the picture beside the word and as the node Instead takes
        // away, so whatever should remain is listed again in then, like the snail and her trail.
        // The word's length goes to Among and sets the zoom: four letters give 1.3 + 4 % 3 * .1 =
        // 1.4, nine give 1.3.
        Node Seen(Place place, float zoom, params IEnumerable<IPiece?> with) => View(place, Mood.Evening, zoom, 0, 40, with);
        QuestionPage Read(string line, string word, string one, string other, string told, Place place, Node waits, params IEnumerable<IPiece?> then) =>
            ToRead(word, [.. Among(word, word.Length, one, other)], line, told, Seen(place, 1.3f + word.Length % 3 * .1f, waits), [new Instead { of = waits }, .. then]);
        return AskOnPages(Place.Meadow, "owl",
            Read("Look at Snail! She is very …", "slow", "tall", "hot", "She's slow. Everybody is at home already!", Place.Hills,
                AsOne(Trail(-1000, -330, -400), Friend("snail", -200, Pose.Run, 1.7f, -420).FacingRight()),
                Trail(-1000, -330, -400), Friend("snail", -200, Pose.Run, 1.7f, -420).FacingRight(), Friend("🐢", -620, Pose.Run, 1.1f, -430).FacingRight().Moves(190, -430, .1f, 1.6f)),
            Read("It's black and white, and birds can eat it.", "seed", "leaf", "sun", "A little seed! And what a big bird.", Place.Garden,
                AsOne(Pic("🌱", -620, -230, 360), Seed(-230, -270, 260), Pic(Sun, 230, 190, 330)),
                Friend("🐦", -480, Pose.Eyes, 1.8f, -420).FacingRight(), Seed(60, -280, 260, Face.Awake).Bobs(0, 130, .2f)),
            Read("It's up in the sky, and it's hot!", "sun", "seed", "sunflower", "Hello, sun! Here are your glasses.", Place.Beach,
                AsOne(Pic(Sun, -230, 190, 400), Seed(-600, -270, 260), Pic(Sunflower, 200, -130, 560)),
                Pic(Sun, -230, 60, 800), Pic("🕶️", -230, 110, 470).Comes(.2f)),
            Read("Up, up, up! What do plants do?", "grow", "sleep", "sing", "Grow, grow! Stop, Mouse is up there!", Place.Farm,
                AsOne(Pic("🌱", -230, -190, 460), Friend("mouse", -230, Pose.Stand, .6f, -70).Floating()),
                AsOne(Pic(Sunflower, -230, -70, 800), Friend("mouse", -230, Pose.Cheer, .6f, 240).Feels(Feeling.Surprised)).Moves(0, 0, 0, .1f)),
            Read("It's tall and yellow, and it has leaves.", "sunflower", "snail", "sun", "A sunflower is a good umbrella.", Place.Meadow,
                AsOne(Pic(Sun, -640, 190, 330), Pic(Sunflower, -200, -80, 700), Friend("snail", 240, Pose.Stand, 1, -410)),
                [.. Drops(-230, 500, 380, .1f, 700), Pic(Sunflower, -230, 60, 960), Friend("snail", -470, Pose.Stand, .9f, -420), Friend("🐾🐸", 0, Pose.Cheer, .75f, -420)]));
    }

    // With each right answer a ladybird gets one leaf higher, and in the end somebody slower is there before it.
    public Node V8()
    {
        // The middle of the ladder. Even steps are 66 to its right and odd ones 66 to its left,
        // each 66 higher: step 0 is at (-769, -330), step 10 at (-769, 330). In Rabbit and Flower
        // the parameter x hides this one.
        const float x = -835;
        static Vector2 Step(int i) => new(x + (i % 2 == 0 ? 66 : -66), -330 + i * 66);
        static Node Rabbit(float x, Pose pose = Pose.Stand) => Spot("rabbit", x, -180, 360, 480, Friend("🐇", x, pose, 1.25f, -410));
        static Node Flower(float x) => Spot("sunflower", x, -70, 420, 660, Pic(Sunflower, x, -90, 690));
        Node thirsty = Pic("🌱", 130, -230, 330);
        // Ten questions, which the eleven steps below count on. The second has a single Spot, so
        // Or adds other words; its type is written out because a bare new can't be followed by a
        // call. On the last page the seed lands at .4 and leaves at .5, when the seedling comes,
        // and that makes way for the sunflower at .9.
        var quiz = AskOnPages(Place.Garden, "mei",
            new("It's black and white, and it can grow.", "seed", View(Place.Garden, 1.9f, 200, 0, Spot("snail", -350, -210, 420, 420, Friend("snail", -350, Pose.Stand, 1.25f, -410)),
                Spot("seed", 180, -290, 380, 360, Seed(180, -290, 265), Pic("🔍", 215, -200, 560).Floating(), Seed(170, -155, 270, Face.Awake).Bobs(0, 30, .2f)), Flower(720))),
            new QuestionPage("Small, tall, very tall! Look at it …", "grow", View(Place.Farm, 1.4f, 0, 40,
                Spot("grow", 150, -130, 600, 600, Pic(Grow, 150, -120, 640), Pic("🌱", -190, -290, 230), Pic(Sunflower, 40, -240, 340).Comes(.1f), Pic(Sunflower, 380, -60, 700).Comes(.3f)))).Or("sun", "slow"),
            new("She is slow, but she comes every day.", "snail", View(Place.Meadow, 1.5f, -200, 40, Rabbit(-360),
                // Not today!
                Spot("snail", 150, -200, 400, 420, Friend("snail", 150, Pose.Stand, 1.15f, -410).FacingRight(),
                    AsOne(Pic(Lies("🛹"), 150, -165, 460).Floating(), Friend("snail", 150, Pose.Cheer, 1.25f, -285).FacingRight(), Pic("💨", -200, -290, 200)).Moves(110, 0, .1f, 1.4f)),
                Spot("bird", 740, -190, 360, 420, Friend("🐦", 740, Pose.Stand, 1.15f, -410)))),
            new("It's hot, and it's high in the sky.", "sun", View(Place.Beach, 1.3f, 0, 40, RainThere(-380, 190),
                Spot("sun", 170, 190, 560, 540, Pic(Sun, 170, 190, 600), Pic(Sun, 170, 190, 640), Pic("🕶️", 170, 235, 380).Comes(.2f)), Spot("bird", 730, 90, 380, 380, Friend("🐦", 730, Pose.Fly, 1, -100)))),
            new("Drip, drop! The garden wants to drink.", "rain", View(Place.Garden, 1.4f, -200, 40, thirsty, SunThere(-370, 190),
                Spot("rain", 170, 240, 480, 400, Pic("🌧️", 170, 240, 500),
                    [new Instead { of = thirsty }, Pic("🌧️", 170, 240, 540), .. Drops(150, 100, -280, .1f, 360), Pic(Sunflower, 130, -180, 460), Friend("🐾🐸", -150, Pose.Cheer, .7f, -410)]), Rabbit(740))),
            new("Shh! Somebody is asleep under it.", "sunflower", View(Place.Garden, Mood.Evening, 1.6f, 100, 40, SmallSeed(-380),
                Spot("sunflower", 180, -60, 600, 780, Pic(Sunflower, 180, -20, 860),
                    Pic(Sunflower, 180, -20, 860).Wobbles(6, .1f, .3f), Friend("🐁", 330, Pose.Cheer, 1.1f, -410), Pic("🐝", 460, 160, 170)), Snail(790, .9f))),
            new("<by=rabbit>I'm not slow! Hop, hop, hop!", "rabbit", View(Place.Hills, 1.4f, 0, 40, Snail(-370),
                Spot("rabbit", 180, -150, 480, 560, Friend("🐇", 180, Pose.Stand, 1.6f, -420), Friend("🐇", 180, Pose.Jump, 1.6f, -420).Bobs(-60, 180, .1f, .25f).Bobs(60, 180, .7f, .25f)),
                Spot("turtle", 740, -230, 380, 330, Friend("🐢", 740, Pose.Stand, 1.1f, -410)))),
            new("He says: Good morning, garden!", "grandpa", View(Place.Garden, Mood.Evening, 1.3f, -200, 40, Spot("mum", -370, -120, 400, 640, Friend("mum", -370, Pose.Stand, 1.1f, -430)),
                Spot("grandpa", 180, -120, 400, 640, Friend("grandpa", 180, Pose.Stand, 1.1f, -430), Friend("grandpa", 180, Pose.Water, 1.35f, -430)),
                Spot("grandma", 740, -120, 400, 640, Friend("grandma", 740, Pose.Stand, 1.1f, -430)))),
            new("It has one long leg and yellow hair!", "sunflower", View(Place.Farm, Mood.Evening, 1.5f, 0, 40,
                Spot("chick", -380, -210, 340, 400, Friend("🐥", -380, Pose.Stand, 1.2f, -410)),
                Spot("sunflower", 180, -60, 560, 780, Pic(Sunflower, 180, -20, 860), Pic(Sunflower, 180, -20, 860).Wobbles(9, .1f).Wobbles(9, .7f), Pic("🎀", 300, 330, 190).Comes(.1f), Pic("👟", 180, -400, 210).Comes(.3f)), Snail(740))),
            new("Put it into the ground, and wait.", "seed", View(Place.Garden, 1.5f, 200, 40, Flower(-420),
                Spot("seed", 180, -270, 380, 360, Seed(180, -270, 280), Hill(180), Seed(180, 60, 340, Face.Awake).Moves(180, -340, .1f, .3f).Leaves(.5f),
                    Pic("🌱", 180, -220, 330).Comes(.5f).Leaves(.9f), Pic(Sunflower, 180, -60, 760).Comes(.9f)), Rabbit(740))));
        // The group is shrunk to .6, so a leaf's height is divided by .6 first: step 0 gives (-330
        // - 10) / .6 = -567, which is -340 again on the page. Change both together. The stalk
        // isn't divided: -700 to 760 becomes -420 to 456, past the lowest and the highest step.
        quiz.Add(Group("ladder", x, 0, 0, 0, Stalk(0, -700, 760), AsOne(Enumerable.Range(0, 11).Select(i => Leaf(i % 2 == 0 ? 10 : -10, (Step(i).Y - 10) / .6f, i % 2 == 0 ? 1 : -1)))).Sized(.6f).With(answer: 0));
        // Eleven ladybirds, for 0 to 10 right answers, each fixed to its own step. None of them
        // climbs; With gives each its number. Another question needs another one here and another
        // leaf above.
        for (var i = 0; i <= 10; i++) quiz.Add(Named("climber", Friend("🐞", Step(i).X, Pose.Stand, .34f, Step(i).Y + 10)).Floating().With(answer: i));
        return WithCounter(quiz, AboveTheClouds()).Ends("snail", "I'm slow, but here I am! Hello, moon!");
    }

    /// <summary>
    /// V8's page for the end. The stalk stops at 0, behind the flower around -60, and the snail
    /// comes after the flower, so she is seen in front of it.
    /// </summary>
    static Node AboveTheClouds() => View(Place.Garden, Mood.Night, 1.7f, 0, -370,
        new Confetti(),
        Pic("🌕", 480, 190, 620),
        Stalk(-260, -700, 0, -330),
        Pic(Sunflower, -260, -60, 840),
        Friend("snail", -240, Pose.Cheer, 1.05f, 190).FacingRight().Bobs(0, 60, .6f).Bobs(0, 60, 1.6f),
        Near("cloud", -760, -330, 760).Lit("#AEB8F0"),
        Near("cloud", 460, -360, 900).Lit("#AEB8F0"),
        Friend("🐦", 520, Pose.Sleep, .7f, -260));
}
