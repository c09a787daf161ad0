/*
 * Makes a lesson about a painted picture: its words and phrases, its own sprites, and the scenes
 * from a story to a quiz. Paint registers the composed sprites under constant names when the
 * module loads, and the drawing helpers then ask for them by the same names. Small static helpers
 * build mountains, water, paths and canvases from new nodes, with y growing upwards from the
 * middle, and V1 to V8 put them together with the scripts that run each activity. What is listed
 * first is drawn first, so the order of pieces decides what covers what.
 */
namespace Kestova.Camps;

/// <summary>Whatever Pip paints becomes real: the snow, the lake, and the goat that eats the whole picture.</summary>
public sealed partial class C9_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pip's big picture", "🖼️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Museum,
        Place.Mountains,
        Place.Hills,
        Place.LivingRoom,
        Place.Night,
        Place.Mountains,
        Place.Library,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "pip", "panda", "pip", "owl", "jun", "pip", "owl", "pip"];

    /// <summary>
    /// These are sprite names as well as words. Paint registers drawings under "valley", "lake" and
    /// "path", so the texts must stay the same there. It has none for Waterfall, which Cascade
    /// itself draws with. Inside this class the name Path means this string, not the type in
    /// System.IO.
    /// </summary>
    const string TheValley = "valley", TheLake = "lake", Waterfall = "waterfall", Path = "path";

    public override Word[] Words =>
    [
        new("valley", TheValley),
        new("lake", TheLake),
        new("waterfall", Waterfall),
        new("meadow", Meadow),
        new("path", Path),
        new("at the front", Front),
        new("at the back", Back),
    ];

    public override Phrase[] Phrases => ["What is at the back of the picture?", ("There's a mountain at the back.", "🏔️")];

    public override Phrase[] Tale => ["Pip paints the valley, and everything in her picture comes to life.", "Then she paints a goat, and it eats all the flowers."];

    /// <summary>
    /// Apart from Goat, each of these is a key under which Paint registers a drawing. Whoever draws
    /// one must use the constant, because a text that differs finds another sprite or none. Goat is
    /// an emoji that also serves as the name of a friend and of a voice.
    /// </summary>
    const string Goat = "🐐", Boat = "boat for two", Meadow = "meadow with flowers", Front = "trees at the front", Back = "trees at the back", Rise = "hill that rises from the lawn", Eaten = "picture that a goat has tasted",
        Shores = "lake between its shores", Far = "mountain in the haze", Bare = "mountain without trees", Sail = "sailing boat without waves";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// before a scene asks for them. It must stay static, without parameters and without a result.
    /// It hands over a name, a size in pixels and a drawing function for each sprite.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // Turns the whole scene of a word into a small picture: the scene at .55 of its size, cut
        // to a rounded square of 590. The word picks the scene in Seen and the second text names
        // the sprite. They differ for the meadow, whose sprite has a longer name.
        foreach (var (word, picture) in new[] { ("valley", "valley"), ("lake", "lake"), ("path", "path"), ("meadow", Meadow) })
            Sprite.Paint(picture, 512, () => Group("", 0, 0, 600, 600, Group("view", 0, 0, 590, 590, new Mask { Radius = 60 }, Group("", 0, 0, World.Width, World.Height, Seen(word, Mood.Day)).Sized(.55f))));
        // Front and Back are the same painting of three trees. Only the glow moves, from the large
        // near tree to the small far one.
        Sprite.Paint(Front, 512, () => Trees(isFront: true));
        Sprite.Paint(Back, 512, () => Trees(isFront: false));
        // It is soft, and small is quick.
        Sprite.Paint(Rise, 480, canvas =>
        {
            // The image is 480 wide and is drawn in units of half a pixel, so the sizes below are
            // those of a 960 square.
            canvas.Scale(.5f);
            Drawn.Put(canvas, "round piece/lawn", 0, 0, 960);
            // Takes the foot away between 470 and 750 of 960, so that the green runs into whatever
            // land it's laid on. Without it each hill would show a hard lower edge.
            Drawn.Fade(canvas, 470, 750);
        });
        // An empty boat from its two halves, the front one on top. Rowing in V5 uses the same
        // halves with two friends between them, so this sprite can't stand in for it.
        Sprite.Paint(Boat, 512, () => Group("", 0, 0, 600, 600, Pic("scenery/rowing boat", 0, 0, 590), Pic("scenery/rowing boat front", 0, 0, 590)));
        Sprite.Paint(Shores, 768, canvas =>
        {
            // The shore is written in units of 1024 and the image has 768, so all is scaled by
            // .75. The f matters: whole numbers would divide to 0 and nothing would be seen.
            canvas.Scale(768 / 1024f);
            const string shore = "M 14 470 C 40 330 150 350 235 210 C 300 90 400 170 520 80 C 640 10 730 130 800 190 C 880 260 1000 280 1008 450 C 1014 610 900 620 850 760 C 790 930 660 860 540 960 C 400 1050 270 930 200 800 C 150 700 -10 640 14 470 Z";
            // A line lies half inside and half outside the shore. The wide green goes first, the
            // narrower sand over it, and the sea then covers the inner halves. What is left
            // outside is 7 units of sand and 7 of green.
            Drawn.Line(canvas, shore, "#5C8F3E", 28);
            Drawn.Line(canvas, shore, "#E6DDA6", 14);
            // The sea picture is square, so it's clipped to the shore. It has to come after both
            // lines, or they would lie on the water.
            Drawn.Within(canvas, shore, () => Drawn.Put(canvas, "scenery/sea", 0, 0, 1024));
            // The sky is seen in it far away.
            Drawn.Fill(canvas, shore, "#E4F6FFB0", "#3F9AD800");
        });
        // The same mountain with its foot faded at two heights: from 800 to 940 for Far, and from
        // 635 to 775 for Bare, which loses the more of its lower part.
        foreach (var (name, foot) in new[] { (Far, 940), (Bare, 775) }) Sprite.Paint(name, 1024, canvas =>
        {
            Drawn.Put(canvas, "🏔️", 0, 0, 1024);
            // SrcATop colours only what is already drawn, so the mountain must come first, and the
            // clear space round it stays clear. The haze thickens downwards, from an alpha of 30
            // at 200 to 170 at 860, and Clamp carries the end colours on above and below.
            using var haze = new SKPaint { BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateLinearGradient(new(0, 200), new(0, 860), [new(200, 226, 250, 30), new(190, 222, 240, 170)], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(haze);
            Drawn.Fade(canvas, foot - 140, foot);
        });
        Sprite.Paint(Sail, 512, canvas =>
        {
            Drawn.Put(canvas, "⛵", 0, 0, 512);
            // A short fade cuts the boat off just above the waves in the emoji. Sailing lays its
            // own swell over the cut.
            Drawn.Fade(canvas, 420, 440);
        });
        Sprite.Paint(Eaten, 512, canvas => Drawn.Bitten(canvas, "🖼️", (470, 190, 70), (440, 290, 70), (470, 390, 60)));
        for (var i = 0; i <= 4; i++)
        {
            // A copy for the lambda. A for loop has one variable for all its rounds, so drawings
            // made after the loop would all see i as 5 and show four bites.
            var bites = i;
            // Take makes each picture keep the bites of the one before and add one: none for 0,
            // all four for 4. The goat's riddle in V9 shows them one after another as its four
            // letters are found.
            Sprite.Paint(Bites(i), 512, canvas => Drawn.Bitten(canvas, "🖼️", new (float, float, float)[] { (450, 270, 90), (430, 130, 90), (420, 390, 90), (310, 260, 100) }.Take(bites)));
        }
    }

    /// <summary>
    /// Paint registers and V9 asks through this one method, so the names can't drift apart. Only
    /// counts from 0 to 4 are registered.
    /// </summary>
    static string Bites(int count) => $"picture with {count} bites";

    // A painting of three trees. The near one or the far one glows.
    static Node Trees(bool isFront) => Group("", 0, 0, 600, 600,
        Flat("frame", 0, 0, 600, 540, "#B9804E", 30),
        Smooth(0, 0, 540, 480, "#7FC6FA", "#DDF4FF"),
        Stretched("scenery/countryside", 0, 10, 540, 100),
        Stretched("scenery/lawn", 0, -130, 540, 220),
        isFront ? null : Pill("glow", 150, 70, 190, 190, "#FFE27ACC"),
        Pic("🌲", 150, 60, 130),
        Pic("🌲", 10, -10, 210),
        isFront ? Pill("glow", -140, -60, 330, 330, "#FFE27ACC") : null,
        Pic("🌲", -140, -70, 330));

    // What Pip has painted so far, in the measures of her canvas.

    static Node[] Sky() => [Smooth(0, 100, 1000, 460, "#7FC6FA", "#DDF4FF"), Stretched("scenery/countryside", 0, -50, 1000, 190), Stretched("scenery/lawn", 0, -210, 1000, 260)];

    /// <summary>
    /// This and the next ones return new nodes with each call, in the measures of the canvas, whose
    /// view is 940 by 580. They are arrays so that pages can spread them one after another, far
    /// things first.
    /// </summary>
    static Node[] Mountain() => [Peak(-250, 60, 440)];

    static Node[] Hill() => [Green(230, -130, 560, 330), Pic("🌳", 370, 60, 170)];

    static Node[] Lake() => [Water(60, -170, 620, 130)];

    // It comes from the mountain, and falls into the lake.
    static Node[] Falls() => [Cascade(0, 0, 300)];

    /// <summary>A mountain whose foot is hidden by the land before it.</summary>
    static Node Peak(float x, float y, float size) => AsOne(Pic(Far, 0, 0, 1000), Green(0, -450, 1500, 260)).Sized(size / 1000).At(x, y);

    /// <summary>A waterfall that comes down from a wooded ridge, into a pool.</summary>
    static Node Cascade(float x, float y, float size) => AsOne(
    [
        .. new[] { -1, 1 }.SelectMany(side => new[] { Pic("🌲", side * 640, 330, 360), Pic("🌲", side * 480, 430, 330), Green(side * 560, -190, 1150, 1050) }),
        Water(0, -430, 1050, 170),
        Pic(Waterfall, 0, 0, 1000),
        .. new[] { -1, 1 }.SelectMany(side => new[] { Green(side * 640, -320, 760, 620), Pic("🌲", side * 620, -40, 420), Pic("scenery/bush", side * 470, -330, 300) }),
    ]).Sized(size / 1000).At(x, y);

    /// <summary>
    /// It reaches from -70 down to -300, a little below the view, which ends at -290. The mask cuts
    /// it there, so the path seems to go on out of the picture.
    /// </summary>
    static Node[] Trail() => [Way(-290, -185, 460, 230)];

    /// <summary>A path of sand and pebbles that winds away, narrow where it's far; x and y are its middle.</summary>
    static Node Way(float x, float y, float width, float height, Func<float, float>? bends = null) =>
        Winds(x, y, width, height, ["#B58F6A", "#A67F58", "#F8E3BD", "#E2BE8C", "#FFF6DF", "#CFA878"], bends);

    /// <summary>
    /// The same winding shape as a path, in the colours of water. What are pebbles on the path
    /// become lights on the river.
    /// </summary>
    static Node River(float x, float y, float width, float height) => Winds(x, y, width, height, ["#E9F8FF", "#D5F0FC", "#8AD8F5", "#4FA9DC", "#E9F8FF", "#A9E2F8"]);

    /// <summary>
    /// The six colours go in pairs: the rim from top to bottom, the body from top to bottom, and
    /// two for the pebbles. With fewer the indexes below throw. Without bends the shape swings by
    /// itself.
    /// </summary>
    static Node Winds(float x, float y, float width, float height, Color[] colours, Func<float, float>? bends = null)
    {
        // A point of the shape: near runs from 0 far away to 1 at the front, and side from -1 to 1
        // across. Half the width is .018 of the whole at the far end and .148 at the near one, so
        // a path of 460 grows from about 17 to 136 wide. The root crowds the turns together in the
        // distance. The ?? binds more loosely than the product after it, so a given bend replaces
        // all of the swing. y grows downwards here, as in a path.
        Vector2 At(float near, float side) => new(width * ((bends?.Invoke(near) ?? (.06f + .24f * near) * MathF.Sin(6.6f * MathF.Sqrt(near))) + side * (.018f + .13f * near)), (near - .5f) * height);
        // One edge in 41 points. The left runs from far to near and the right comes back from near
        // to far, so the two joined go once round the shape without crossing. The invariant
        // culture matters, since a decimal comma would spoil the path.
        string Edge(float side) => string.Join(" L ", Enumerable.Range(0, 41).Select(i => At((side < 0 ? i : 40 - i) / 40f, side)).Select(at => FormattableString.Invariant($"{at.X:0.#} {at.Y:0.#}")));
        // The rim is drawn first and 12 hundredths wider on each side, so it shows as a border
        // round the body. The pebbles come last and lie on both.
        return AsOne(
        [
            Cut($"M {Edge(-1.12f)} L {Edge(1.12f)} Z", 0, colours[0], colours[1]),
            Cut($"M {Edge(-1)} L {Edge(1)} Z", 0, colours[2], colours[3]),
            .. Enumerable.Range(1, 36).Select(i =>
            {
                // Scatters 36 pebbles by a fixed rule, so the shape looks the same each time. The
                // remainder is 0 to 12, which puts side between -.8 and .8, inside the edges:
                // pebble 1 gets .13 and pebble 2 gets -.67. Dividing by 37 keeps them off both
                // ends.
                var (near, at) = (i / 37f, At(i / 37f, (i * 7 % 13 - 6) / 7.5f));
                // Flat counts y upwards while the path counts it downwards, so it's negated here.
                // Size grows with near, and each third pebble has the other colour.
                return Flat("pebble", at.X, -at.Y, width * (.006f + .016f * near), width * (.003f + .008f * near), i % 3 == 0 ? colours[4] : colours[5], width * .004f);
            }),
        ]).At(x, y);
    }

    /// <summary>
    /// A plain box that runs from one colour at the top to another at the bottom. It takes no
    /// touches, so as a sky or a background it doesn't get in the way of what can be tapped.
    /// </summary>
    static Node Smooth(float x, float y, float width, float height, Color top, Color bottom) => Group("", x, y, width, height, new Shape { Color = top, Bottom = bottom, Touchable = false });

    /// <summary>
    /// Takes the first ones of a fixed row of fourteen, so Flowers(7) is the same row with the rest
    /// eaten. More than fourteen gives no more. The lower a flower stands, the larger it is: the
    /// first lies at -205 with size 84, the fourth at -262 with 126. The remainders only make the
    /// row look uneven.
    /// </summary>
    static IEnumerable<Node> Flowers(int left) => SideBySide(14, 68)
        .Select((x, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", x + i * 5 % 3 * 14 - 14, -205 - i * 5 % 4 * 19, 84 + i * 5 % 4 * 14)).Take(left);

    /// <summary>
    /// The view is masked, so what is painted past its edge is cut off, and 30 of the frame shows
    /// on each side. With nothing painted it's blank paper, as after the goat's meal. What leaves
    /// the picture goes to comesOut in Canvas, which is outside the mask.
    /// </summary>
    static Node Paper(params IEnumerable<Node> painted) => AsOne(
        Panel("frame", 0, 0, 1000, 640, "#C98E5C").Wooden(),
        Group("view", 0, 0, 940, 580, [new Mask { Radius = 16 }, Smooth(0, 0, 940, 580, Color.White, "#F3F1EC"), .. painted]));

    /// <summary>A canvas as large as a wall. What comes out of it is placed as what is painted there.</summary>
    static Node Canvas(float x, IEnumerable<Node> painted, params IEnumerable<Node> comesOut) => Group("canvas", x, 40, 0, 0,
        [Flat("leg", -330, -330, 34, 300, "#A9704A", 10).Turned(-8), Flat("leg", 330, -330, 34, 300, "#A9704A", 10).Turned(8), Paper(painted), .. comesOut]).Sized(1.42f);

    /// <summary>
    /// The order is that of the land, from the sky to the flowers. The lake comes after the falls,
    /// so it covers their pool, and the path and the flowers lie over both.
    /// </summary>
    static IEnumerable<Node> Whole(int flowers = 14) => [.. Sky(), .. Mountain(), .. Hill(), .. Falls(), .. Lake(), .. Trail(), .. Flowers(flowers)];

    /// <summary>Pip paints on the canvas beside her.</summary>
    static Node[] Painter(float x, float size = 1.25f, float y = Ground)
    {
        // Where the hand is when the friend points, measured from the feet and scaled with the
        // size. For x -690, y -430 and size 1.3 it is at -378 and -79. Another pose would leave
        // the brush in the air. The brush goes up and back twice and rests after 2.2 seconds.
        var (handX, handY) = (x + 240 * size, y + 270 * size);
        return
        [
            Friend("pip", x, Pose.Point, size, y),
            Pic("🖌️", handX, handY, 150 * size).Mirrored()
                .Moves(handX + 30, handY + 50, .2f, .5f).Moves(handX, handY, .7f, .5f).Moves(handX + 30, handY + 50, 1.2f, .5f).Moves(handX, handY, 1.7f, .5f),
        ];
    }

    /// <summary>A place whose horizon lies high, with room for what is near and what is far.</summary>
    static Node Wide(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.4f, 0, 210, there);

    /// <summary>A lake with bays, which lies flat in the land.</summary>
    static Node Water(float x, float y, float width, float height) => Stretched(Shores, x, y, width, height);

    /// <summary>
    /// Built in a box of 1000 and then sized, so the parts keep their places at any size. The
    /// boat's picture ends between -320 and -359 in this box, and the swell at -345 hides the cut.
    /// </summary>
    static Node Sailing(float x, float y, float size) => AsOne(Pic(Sail, 0, 0, 1000), Pic("scenery/swell", 0, -345, 760)).Sized(size / 1000).At(x, y);

    /// <summary>
    /// The height is that of the whole picture, but its lowest part has faded away. Nothing is left
    /// further than about .28 of the height below y: for 520 that is 146. Allow for this when a
    /// foot has to be covered.
    /// </summary>
    static Node Green(float x, float y, float width, float height) => Stretched(Rise, x, y, width, height);

    static Node Studio(params IEnumerable<IPiece?> there) => Page(Place.LivingRoom, there).Bare();

    /// <summary>A river and whatever else lies low between two slopes.</summary>
    static Node Valley(params IEnumerable<Node> there) => AsOne(
    [
        River(0, -240, 1000, 600),
        .. new[] { -1, 1 }.SelectMany(side => new[] { Oval(side * 1700, -540, 2900, 2000, "#79BF5C", "#4E9644") }
            .Concat(new Vector3[] { new(830, 330, 260), new(640, 190, 240), new(890, 120, 300), new(720, 10, 300), new(520, -20, 220) }.Select(at => Pic("🌲", side * at.X, at.Y, at.Z)))),
        .. there,
    ]);

    /// <summary>
    /// From the far, small houses to the near, large ones. V2 takes the first two, since the others
    /// would stand where the cows sleep.
    /// </summary>
    static Node[] Houses() => [Pic("🏠", -150, 0, 170), Pic("🏠", 170, -30, 190), Pic("🏠", -280, -210, 300), Pic("🏠", 310, -240, 310)];

    /// <summary>What the words mean, out of doors.</summary>
    static Node Seen(string name, Mood hour) => name switch
    {
        "valley" => Page(Place.Hills, hour,
            Pic(hour == Mood.Night ? "🌕" : "☀️", 270, 120, 260), River(0, -250, 640, 580), Slope(-1), Slope(1), Pic("🏠", -130, -110, 180), Pic("🏠", 150, -140, 190), Pic("🏠", -210, -330, 280), Pic("🏠", 220, -350, 290)),
        "lake" => Page(Place.Hills, hour, Water(0, -230, 2300, 500), Sailing(60, 20, 620)),
        "waterfall" => Page(Place.Mountains, hour, Cascade(0, 20, 760)),
        "meadow" => Page(Place.Meadow, hour, Blossoms()),
        _ => Wide(new(Place.Forest, hour), Way(60, -280, 1900, 560)),
    };

    // High at the side, and low where houses stand.
    static Node Slope(int side) => AsOne(
        Stretched("round piece/lawn", side * 640, -440, 1060, 1400),
        Pic("🌲", side * 510, 290, 260), Pic("🌲", side * 410, 30, 260));

    /// <summary>
    /// Each page has its lines and one picture, and the same painting grows from page to page: sky,
    /// mountain and hill, lake, then Whole. After that Gone covers its right half, and at last the
    /// paper is empty. Times count from the start of the page, so what belongs to a second line
    /// waits, like the goat at 3.4. The lake is wider than in Lake while it's the only water, which
    /// gives the panda room.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "Today I'm painting the whole valley!")],
            Studio([Canvas(180, Sky()), .. Painter(-690, 1.3f, -430)])),
        ([("pip", "At the back there's a mountain. It's higher than the hill.")],
            Studio(
            [
                Canvas(180, [.. Sky(), .. Mountain(), .. Hill()],
                    Enumerable.Range(0, 12).Select(i => Pic("❄️", -380 + i * 24, 330, 54).Moves(-370 + i * 24 - i % 3 * 20, 40 + i % 4 * 50, .2f + i * .12f, 1.6f))),
                .. Painter(-690, 1.3f, -430),
            ])),
        ([("fox surprised", "Brr! Your picture is real!")],
            Studio(
            [
                Canvas(-180, [.. Sky(), .. Mountain(), .. Hill()]),
                Friend("fox", 600, Pose.Shoulders, 1.35f, -430).Feels(Feeling.Surprised).Trembles(),
                .. Enumerable.Range(0, 9).Select(i => Pic("❄️", -500 + i * 20, 240, 130).Moves(-130 + i * 120, i < 5 ? 420 - i * 7 % 4 * 130 : 470 - i % 2 * 40, i * .1f, 1)),
                Pic("snowdrift", 585, 250, 330).Comes(1),
            ])),
        ([("pip", "And now a lake!")],
            Studio(
            [
                Canvas(180, [.. Sky(), .. Mountain(), .. Hill(), Water(60, -175, 860, 170)],
                    Pic("💦", 60, -80, 200).Comes(.3f), Pic("🐠", 60, -150, 230).Turned(40).Moves(60, 90, .3f, .7f)),
                .. Painter(-690, 1.3f, -430),
            ])),
        ([("panda happy", "Splash! It's warmer than my bath!")],
            Studio(
                Canvas(0, [.. Sky(), .. Mountain(), .. Hill(), Water(60, -175, 860, 170)], Group("above the water", 60, 60, 700, 480, new Mask(), Friend("panda", 0, Pose.Cheer, .85f, -350).Wears(Clothes.Bathing)), Pic("scenery/swell", 60, -196, 440), Pic("💦", 320, -70, 170).Comes(.6f), Pic("💦", -200, -70, 170).Mirrored().Comes(.9f)),
                Friend("pip", -780, Pose.Clap, 1, -430))),
        ([("pip happy", "A waterfall, a path, and a meadow full of flowers!")],
            Studio(
                Canvas(180, Whole(), Pic("🦋", 100, -100, 110).Moves(420, 230, .3f, 2), Pic("🦋", -160, -120, 100).Moves(-420, 260, .6f, 2), Pic("🦋", 220, -130, 90).Moves(460, 60, 1, 2)),
                Friend("pip", -690, Pose.Cheer, 1.3f, -430))),
        ([("rabbit", "It's so quiet. Paint somebody, Pip!"), ("pip", "A goat! Goats are nice.")],
            Studio(
            [
                Canvas(0, Whole(), Pic(Goat, 210, -110, 330).Comes(3.4f)),
                Friend("rabbit", 800, Pose.Point, 1.15f, -430),
                .. Painter(-790, 1.1f, -430),
            ])),
        ([(Goat, "Meh! Is this salad free?")],
            Studio(
                Canvas(0, Whole(7),
                    Pic(Goat, -60, -60, 520).Turns(-14, .6f, .3f).Turns(0, 1.2f, .3f).Turns(-14, 1.8f, .3f),
                    Pic("🌼", 230, -130, 130).Moves(-190, -20, .6f, .5f).Leaves(1.2f),
                    Pic("🌷", 330, -150, 130).Moves(-190, -20, 1.6f, .5f).Leaves(2.2f)))),
        ([("pip scared", "Stop! That's my meadow!")],
            Studio(
                Canvas(180, [.. Whole(), .. Gone()],
                    Pic("🌷", 32, -64, 120).Turned(-70), Pic(Goat, 150, -50, 460), Pic("🌼", 66, -92, 90)),
                Friend("pip", -640, Pose.Shout, 1.4f, -430).Feels(Feeling.Scared))),
        ([("fox", "Quick, paint a fence!")],
            Studio(
            [
                Canvas(0, [.. Whole(), .. Gone()],
                [
                    Pic(Goat, 190, 20, 460),
                    AsOne(Flat("rail", 0, -110, 930, 28, "#A9704A", 12), Flat("rail", 0, -210, 930, 28, "#A9704A", 12)).Comes(.1f).Leaves(3.8f),
                    .. SideBySide(12, 78).Select((x, i) => Flat("board", x, -165, 50, 220, "#C98E5C", 14).Comes(.1f + i * .08f).Leaves(2.7f + i * .08f)),
                    // One board is in his mouth already.
                    Flat("board", 92, -16, 46, 210, "#C98E5C", 14).Turned(76).Comes(1.2f),
                ]),
                .. Painter(-790, 1.1f, -430),
                Friend("fox", 800, Pose.Point, 1.05f, -430),
            ])),
        ([("pip sad", "No path, no lake, no mountain. Only a goat on white paper.")],
            Studio(
                Canvas(180, [], Pic(Goat, 0, -10, 520).Grows(1.08f, 3.4f, .2f).Grows(1, 3.7f, .2f), Pic("🌷", -130, -20, 110).Turned(-70), Pic("🌼", -90, -50, 90)),
                Friend("pip", -690, Pose.Stand, 1.3f, -430).Feels(Feeling.Sad))),
        ([("owl happy", "Beautiful! What's its name?"), ("pip proud", "\"Goat in the Snow.\"")],
            Page(Place.Museum,
                Canvas(0, [], Pic(Goat, 0, -10, 520), Medal(330).Comes(3.4f)),
                Friend("owl", -770, Pose.Clap, 1.1f, -430),
                Friend("pip", 720, Pose.Cheer, 1.1f, -430).Feels(Feeling.Proud))));

    // The right half is eaten, bite by bite.
    static IEnumerable<Node> Gone() => [Smooth(290, 0, 420, 580, Color.White, Color.White), .. SideBySide(6, 100).Select((y, i) => Oval(70 - i % 2 * 22, y, 130, 124, Color.White))];

    // On a nail in the frame.
    static Node Medal(float x) => AsOne(Pic("🥇", x, 212, 210), Pill("nail", x, 302, 22, 22, "#5E3D29"));

    // From the horizon to the child's feet.
    static IEnumerable<Node> Blossoms() => Enumerable.Range(0, 5).SelectMany(row => SideBySide(15 - row * 2, 140 + row * 45)
        .Select((x, i) => Pic((i + row) % 3 == 0 ? "🌷" : (i + row) % 3 == 1 ? "🌼" : "🌻", x + row % 2 * 60, 10 - row * (50 + row * 12), 110 + row * 55)));

    /// <summary>In this museum one walks into the pictures, and some things come out of them.</summary>
    public Node V2()
    {
        (string Name, Sprite Picture, Node Inside)[] pictures =
        [
            ("valley", TheValley, Page(Place.Hills, Valley(Houses()[..2]), Friend("🐄", -390, Pose.Sleep, .75f, -340), Friend("🐄", 390, Pose.Sleep, .75f, -340), Pic("💤", -390, 90, 170).Comes(.4f), Pic("💤", 390, 90, 170).Comes(.7f))),
            ("lake", TheLake, Wide(new(Place.Hills), Water(0, -200, 2700, 480), Friend("rabbit", -700, Pose.Row, 1, -260).Moves(0, -260, 0, 1.8f))),
            ("waterfall", Waterfall, Page(Place.Jungle, Cascade(260, 30, 900), Friend("mouse", -560, Pose.Sleep, 1.5f, -400), Pic("💤", -330, 130, 260).Comes(.3f), Pic("💦", 560, -260, 260).Comes(.2f))),
            ("meadow", Meadow, Page(Place.Meadow,
            [
                .. Blossoms(),
                Friend("🐝", -600, Pose.Cheer, 1, 70).Moves(-360, 10, .1f, 1),
                Friend("🐝", 600, Pose.Wave, 1.2f, 60).Moves(260, -20, .3f, 1),
            ])),
            ("path", Path,
                Wide(new(Place.Forest), Green(230, -60, 1300, 420), Way(230, -190, 1700, 680),
                    Friend("jun", -620, Pose.Knees, 1.2f, -430).Feels(Feeling.Tired), Friend("🐌", -130, Pose.Cheer, 1.1f, -440).FacingRight().Moves(-20, -340, .1f, 1.8f))),
        ];
        // Three hang there at a time. Whatever comes back hangs in another light.
        string[] hung = ["3,1,2", "0,4,2", "3,1,4", "2,1,4", "3,2,4"];
        // For each question, the index in pictures of the right one, in the order of the questions
        // below: the waterfall (2) first. That index must also be in the string of hung for the
        // same question, or the right picture isn't on the wall.
        int[] answers = [2, 0, 3, 1, 4];
        // Each picture has two frames: one for the questions in which it hangs, the other only for
        // the question it answers. The test for hung looks for a digit in a string, which works
        // while the indexes have one digit: with eleven pictures, "10" would count as 1 and as 0
        // too.
        var scene = RepliedCards.Of(new question(), Place.Museum, [],
            [.. pictures.Select((p, i) => Playing(p.Name, 0, 20, 590, 800, Frame(p.Name, i, question => hung[question].Contains($"{i}")), Frame(p.Name, i, question => answers[question] == i)))],
            [
                new("valley", TheValley, "Yes. The cows sleep well down there.", "No, that lies deep between hills."),
                new("lake", TheLake, "Right. You can row across it.", "Too wet for that!"),
                new("waterfall", Waterfall, "Yes, and it never gets as tired as Mouse.", "Careful, it's louder than my question."),
                new("meadow", Meadow, "That's right. Bzzz!", "The bees say no."),
                new("path", Path, "<by=jun>Yes. The snail is faster than me!", "That one only takes you home."),
            ],
            ("The river jumps off a rock.", "waterfall"),
            ("There are houses down between the hills.", "valley"),
            ("It's full of flowers and bees.", "meadow"),
            ("A boat sails on it.", "lake"),
            ("You walk on it to the forest.", "path"));
        scene.Add(new Approach { Enough = 0 });
        // Shows the three cards that hung names for the question, side by side at -630, 0 and 630.
        // The indexes count in cardTransList, which is in the order of pictures.
        scene.Add(AsOne(new AFewAtATime { things = scene.Get<question>()!.cardTransList, now = hung, from = -630, step = 630 }));
        // Adds the inside of each picture to the scene, hidden, and ties it to the card of the
        // same name. It needs the finished scene, where the question script can be found.
        foreach (var p in pictures) scene.Get<question>()!.Changes(p.Name, new() { Does = scene.Add(Later(p.Inside)), Stays = false });
        return scene;

        // Makes one child for each of the five questions, an empty one where the picture doesn't
        // hang, so that the count stays right. Here hour is the picture's index. The light moves
        // on by one with each question: the lake (1) hangs in the evening for question 0 and by
        // day for question 2, as (1 + 2) % 3 is 0. A sixth question needs a larger range here and
        // a sixth name in each string of ComesOut.
        static Node Frame(string name, int hour, Func<int, bool> isSeen) => AsOne(
            Panel("frame", 0, 80, 590, 710, "#C98E5C").Wooden(),
            WithEachQuestion(Enumerable.Range(0, 5).Select(question => isSeen(question) ? Framed(Seen(name, ((hour + question) % 3) switch { 0 => Mood.Day, 1 => Mood.Evening, _ => Mood.Night }), 0, 80, 500, 620) : AsOne())),
            Flat("plate", 0, -320, 420, 100, "#8C5A2B", 20).Says(name),
            ComesOut(name));

        // Somebody else each time.
        static Node ComesOut(string name) => WithEachQuestion(name switch
        {
            "valley" => Each("🐑 🐑 🐄 🐓 🐑", who => Pic(who, 60, -130, 210).Moves(-170, -200, .3f, 1.4f)),
            "lake" => Each("🐠 🐠 🦆 🐸 🐠", who => Pic(who, 60, -60, 190).Moves(190, -200, .3f, .8f)),
            "waterfall" => Each("💦 🐟 💦 🐸 🐟", who => Pic(who, 0, -60, 170).Moves(-20, -220, .3f, .7f)),
            "meadow" => Each("🐝 🐝 🐝 🐝 🦋", who => Pic(who, -60, 0, 190).Moves(130, 270, .3f, 1.6f)),
            _ => Each("mouse rabbit bear panda fox", who => Pic(Doing(who, Pose.Walk), 110, 20, 170).Moves(-110, -130, .2f, 1.6f).Grows(2, .2f, 1.6f)),
        });

        // One node for each name between the spaces. The strings above have five names each, one
        // for each question.
        static IEnumerable<Node> Each(string who, Func<string, Node> comes) => who.Split(' ').Select(comes);
    }

    /// <summary>Everybody looks for something in the mountains.</summary>
    public Node V3()
    {
        // Some flowers have felt his shoes already.
        var waits = AsOne(
        [
            Pic("🌼", -870, -170, 250), Pic("🌷", -300, -190, 250),
            Pic("🌷", -760, -285, 300).Turned(82), Pic("🌼", -430, -285, 300).Turned(-80),
            Friend("fox", -600, Pose.Walk, 1.1f, -300),
        ]);
        // A page has the line to read with its missing word in brackets, the wrong words, the line
        // that follows, and the pictures before and after. The bracketed word must not be among
        // the wrong ones. On the path page Instead names the same waits object that lies in the
        // first picture, so the standing fox and his bent flowers make way together for the tired
        // one.
        return AskOnPages(Place.Mountains, "panda",
            ToRead("<by=pip>It's windy up here. But the houses are down there, in the [valley].", "waterfall, lake, path", "Down in the valley, somebody is cooking soup.", new(Place.Hills), 1,
                AsOne(Valley(Pic("🏠", 40, 20, 130), Pic("🏠", -150, -110, 190), Pic("🏠", 190, -160, 210), Pic("🏠", -10, -330, 260)).At(170, 0),
                    Green(-640, -430, 1200, 760), Friend("pip", -490, Pose.Shoulders, 1.2f, -105), Pic("🍃", -860, 330, 170).Moves(-200, 250, 0, 1.6f), Pic("💨", -850, 180, 190).Mirrored()),
                Valley().At(420, 0), Pic("🏠", -600, -30, 760), Pic("boiling-pot", -190, -270, 290), Friend("mouse", 90, Pose.Cheer, 1, -400)),
            ToRead("I want to see my face, so I'm looking into the [lake].", "path, waterfall, valley", "The lake was so still that I saw two pandas.", new(Place.Forest), 1.3f,
                AsOne(Way(430, -60, 900, 420), Water(60, -300, 1500, 300), Friend("panda", -600, Pose.Bow, 1.3f, -350).Feels(Feeling.Surprised)),
                Friend("panda", -200, Pose.Kneel, .8f, 20).Floating(), Water(-200, -225, 2300, 560), InTheWater(Friend("panda", 0, Pose.Kneel, .8f, 0)).At(-200, 15)),
            ToRead("Bear needs a shower, but there's no bathroom. Only a [waterfall]!", "valley, path, meadow", "<by=bear>Under the waterfall I don't need a comb.", new(Place.Mountains), 1.2f,
                AsOne(Cascade(90, 60, 640), Way(-330, -330, 900, 300), Friend("bear", -620, Pose.Hold, 1.2f, Feet, "🧼")), Cascade(-200, 60, 960), Friend("bear", -200, Pose.Head, 1.05f, Feet), Pic("💦", 200, -230, 300).Comes(.3f)),
            ToRead("<by=rabbit>My legs are tired. Can we lie down in this soft [meadow]?", "path, lake, waterfall", "<by=rabbit>I lay in the meadow, and a bee lay on me.", new(Place.Meadow), 1,
                AsOne([Water(-200, -15, 1000, 90), .. Clearing(), Friend("rabbit", -200, Pose.Shrug, 1.3f, Feet).Feels(Feeling.Tired)]),
                AsOne(Clearing()), Friend("rabbit", -200, Pose.Lie, 1.3f, -350).Turned(-18),
                Pic("🐝", -230, 20, 230).Comes(.4f)),
            ToRead("Don't walk on the flowers, Fox! Stay on the [path].", "waterfall, lake, valley", "<by=fox>This path is so long! I'm out of breath.", Wide(new(Place.Park, Mood.Evening), Green(-60, -60, 1100, 420), Way(-60, -190, 1500, 680), waits),
                new Instead { of = waits }, Friend("fox", -290, Pose.Walk, .9f, -330).Feels(Feeling.Tired)),
            ToRead("<by=mouse>One tree is far away and very small. It's [at the back].", "at the front, in the valley, in the meadow", "The tree at the back is my umbrella.", new(Place.Beach), 1.2f,
                AsOne(Isle(160, 30, 200), Pic("🌴", -800, 0, 860), Friend("mouse", -430, Pose.UseATelescope, 1.5f, Feet).FacingRight()),
                Flat("dark", 0, 0, 2000, 1100, "#1B2238", 0),
                Group("seen", -230, 30, 940, 940, new Mask { Radius = 470 }, Landscape(Place.Sea, 3, 0, 100), Isle(0, 20, 760), Friend("panda", -130, Pose.Sit, .55f, -320))),
            ToRead("<by=mouse>One tree is right in front of my nose. It's [at the front].", "at the back, in the meadow, in the valley", "<by=mouse>The tree at the front threw snow at me!", new(Place.Snow, Mood.Snow), 1.5f,
                AsOne(Pic("snowy-fir", -700, 20, 230), Pic("snowy-fir", 130, 60, 1100), Friend("mouse", -330, Pose.Nose, 1.3f, Feet).FacingRight()),
                Pic("🌲", 130, 60, 1100), Friend("mouse", -330, Pose.Head, 1.3f, Feet).Feels(Feeling.Surprised), Pic("snowdrift", -330, -310, 980), Pic("snowdrift", -340, 130, 360)));
    }

    // Grass with flowers round it.
    static IEnumerable<Node> Clearing() => Blossoms().Where(flower => flower.Position.Y > -30 || MathF.Abs(flower.Position.X + 200) > 480);

    /// <summary>An island with one palm tree.</summary>
    static Node Isle(float x, float y, float size) => AsOne(Oval(0, -430, 1000, 240, "#FFE9B8", "#E8C27E"), Pic("🌴", 60, 60, 900)).Sized(size / 1000).At(x, y);

    /// <summary>Upside down below its feet.</summary>
    static Node InTheWater(Node friend)
    {
        // The wrapper is turned over, not the friend, so the flip goes round the wrapper's y 0.
        // The friend must have its feet there, or the image won't meet them. Callers place the
        // result with At, which moves the image and keeps it turned.
        var image = AsOne(friend);
        (image.Opacity, image.Scale) = (.6f, new(1, -1));
        return image;
    }

    /// <summary>The goat shows its teeth.</summary>
    static Node Grin(float x, float y, float size) => AsOne(
        Pic(Goat, 0, 0, 1000),
        AsOne([Cut("M -70 -24 Q 0 4 70 -24 Q 64 60 0 64 Q -64 60 -70 -24 Z", 10, "#8C2F45", "#6E2338"), .. SideBySide(4, 27).Select(at => Flat("tooth", at, 4 + MathF.Abs(at) * .2f, 25, 34, Color.White, 7))]).At(-200, -90)).Sized(size / 1000).At(x, y);

    /// <summary>The path ends at the open door, where the soup stands.</summary>
    static Node SoupHouse(float x, float y, float size) => AsOne(
        Pic("scenery/open cottage", x, y, size),
        Way(x, (y - .42f * size - 560) / 2, 1200, y - .42f * size + 560),
        Pic("boiling-pot", x, y - .3f * size, .27f * size).Shining());

    /// <summary>Each question has views of its own, one for each word that is found, and room for the words at the right.</summary>
    public Node V4()
    {
        (string Question, string[] First, string[] Third, string Verb, Node[] Waits, Node Then)[] asked =
        [
            ("Where is the lake? You can only see a sail.", ["The lake", "The goat", "The path"], ["behind the hill", "at the front", "to the house"], "is",
                [
                    BehindTheHill([Sailing(-130, 150, 560)], Friend("mouse", -640, Pose.UseATelescope, 1.35f, -390).FacingRight()),
                    BehindTheHill([Sailing(-170, 150, 560), Pic("💦", 180, 110, 230), Pic("🐠", 180, 330, 270).Turned(40)], Friend("mouse", -600, Pose.Head, 1.35f, -390).Feels(Feeling.Surprised)),
                    BehindTheHill([Sailing(-250, 150, 560), Friend("panda", 150, Pose.Wave, 1.1f, -290).Wears(Clothes.Bathing).Meant()], Friend("mouse", -560, Pose.Walk, 1.3f, -390).FacingRight()),
                ],
                Wide(new(Place.Hills), Water(0, 0, 2900, 400), Sailing(-230, 210, 460).Moves(-430, 210, .1f, 2), Friend("panda", 430, Pose.Swim, .9f, 0),
                    Green(0, -480, 2300, 720), Friend("mouse", 0, Pose.PointUp, 1.1f, -390))),
            ("What roars all day, and where does it go?", ["The waterfall", "The mountain", "The path"], ["into the lake", "at the back", "to the house"], "goes",
                [
                    Falling(Friend("rabbit", -600, Pose.Hold, 1.1f, -430, "🪣")),
                    Falling(Friend("rabbit", -520, Pose.Walk, 1.1f, -420).FacingRight()),
                    Falling(Friend("rabbit", 0, Pose.Hold, .4f, -65, "🪣").Floating(), Friend("pip", -600, Pose.Shelter, 1.2f, -430)),
                ],
                // Only Pip has brought an umbrella.
                Falling(Friend("rabbit", 0, Pose.Cheer, .4f, -65), Friend("pip", -600, Pose.Shelter, 1.2f, -430), Friend("fox", 560, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Surprised),
                    Pic("💦", 0, 60, 60).Moves(-260, 230, .1f, 1).Grows(4, .1f, 1), Pic("💦", 0, 60, 60).Moves(560, 330, .3f, 1).Grows(5, .3f, 1))),
            ("Who is so near that you can count his teeth?", ["The goat", "The mountain", "The lake"], ["at the front", "at the back", "behind the hill"], "is",
                [
                    FarLake(Grin(-330, -130, 1300)),
                    FarLake(Grin(-330, -130, 1300), Pic("🪥", -720, -350, 360).Mirrored().Wobbles(12, .2f).Wobbles(12, .8f), Pic("🫧", -760, -60, 260)),
                    FarLake(Grin(-300, -140, 1450), Pic("✨", -830, -250, 220)),
                ],
                FarLake(Grin(-130, -120, 1480), Friend("mouse", 740, Pose.Count, 1, -430))),
            ("What has snow on top?", ["The mountain", "The path", "The lake"], ["higher than the hill", "lower than the hill", "to the house"], "is",
                [
                    HillAndMountain(Pic("🌳", 0, 30, 250)),
                    HillAndMountain(Friend("fox", -140, Pose.Walk, .78f, -115).FacingRight()),
                    HillAndMountain(Friend("fox", 20, Pose.PointUp, .78f, -100)),
                ],
                // Even a giraffe on the hill doesn't help.
                HillAndMountain(Friend("🦒", 0, Pose.Cheer, .78f, -100), Friend("fox", 600, Pose.Head, .9f, -390).Feels(Feeling.Surprised))),
            ("What goes all the way to our soup?", ["The path", "The waterfall", "The goat"], ["to the house", "to the lake", "higher than the hill"], "goes",
                [
                    ToTheSoup(Friend("pip", -770, Pose.Nose, 1.1f, -410)),
                    ToTheSoup(Friend("pip", -770, Pose.Clap, 1.1f, -410), Friend("mouse", 130, Pose.Nose, .95f, -400)),
                    ToTheSoup(Friend("pip", -770, Pose.Hold, 1.1f, -410, "🥄"), Friend("mouse", 130, Pose.Hold, .95f, -400, "🥣")),
                ],
                ToTheSoup(Friend("pip", -770, Pose.Eat, 1.1f, -410, "🍲"), Friend("mouse", 250, Pose.Eat, .95f, -400, "🍲"), Friend("bear", 660, Pose.Eat, 1.2f, -410, "🍲"))),
        ];
        // The middle choice has the same two words in the same order for all questions, so its
        // right index comes from looking up the verb. A verb that isn't here would give -1.
        string[] second = ["is", "goes"];
        // So far the words are turned, and the right one lies in another place each time.
        int[] firstTurn = [1, 0, 0, 2, 1], thirdTurn = [0, 2, 1, 0, 1];
        // In asked the right word stands first in First and in Third. The spoken sentence is built
        // from those, as in "The lake is behind the hill.", while the shown words are turned and
        // answer holds their new indexes. Each question has three waiting views, one for each
        // number of words found so far. The script's Next shows the piece named "post", so that
        // name must stay.
        var part = new C9_L15_V4
        {
            m_btn = Sentences.WordModel(58, colour: "#F5CFA6").With(new Surface { Material = Material.Wood }),
            s_parent = Group("sentence", 0, 0, World.Width, World.Height),
            data =
            [
                .. asked.Select((a, i) => new C9_L15_V4_Data
                {
                    s_obj = Sentences.OnStage(AsOne(Group("by word", 0, 0, 0, 0, [new TurnsWithWords(), .. a.Waits]), Later(Named("post", Plank(614, -315, 44, 490)))), a.Then),
                    question = a.Question,
                    text = Turned(a.First, firstTurn[i]),
                    text1 = second,
                    text2 = Turned(a.Third, thirdTurn[i]),
                    answer = [(3 - firstTurn[i]) % 3, Array.IndexOf(second, a.Verb), (3 - thirdTurn[i]) % 3],
                    sound = Spoken(a.Question),
                    audio = Spoken($"{a.First[0]} {a.Verb} {a.Third[0]}."),
                }),
            ],
        };
        return On(Place.Hills, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));

        // Moves the first words to the end. With 1, lake, goat, path becomes goat, path, lake, so
        // the right word goes from 0 to 2, which is (3 - 1) % 3. The remainder is for a turn of 0,
        // which would otherwise give 3. It doesn't change the array it gets.
        static string[] Turned(string[] words, int by) => [.. words[by..], .. words[..by]];

        // The hill is listed after what is behind it and before the friend, and that order alone
        // does the hiding. It reaches no higher than 70 (-330 + 800 / 2), so a boat at 150 with
        // size 560 shows its sail and loses its hull.
        static Node BehindTheHill(Node[] behind, Node before) => Wide(new(Place.Hills), [.. behind, Green(-130, -330, 2300, 800), before]);

        // The lake is listed after the waterfall and covers its foot, so the water seems to run
        // into it. Friends come last and stand before both.
        static Node Falling(params IEnumerable<Node> there) => Wide(new(Place.Mountains), [Cascade(0, 140, 500), Water(0, -200, 2900, 300), .. there]);

        // The lake is low, small and at the right, which makes it look far away. The goat then
        // fills the front at the left.
        static Node FarLake(params IEnumerable<Node> there) => Wide(new(Place.Hills, Mood.Evening), [Water(560, 5, 980, 110), .. there]);

        // One mountain, and a round hill that is a third as high.
        static Node HillAndMountain(params IEnumerable<Node> there) => Page(Place.Meadow,
        [
            Smooth(0, 170, 1960, 900, "#6DBBF5", "#E4F6FF"), Pic("☁️", 640, 330, 260), Stretched("scenery/countryside", 0, -200, 1960, 200), Stretched("scenery/lawn", 0, -390, 1960, 380),
            Peak(-450, 90, 960),
            Green(0, -330, 1100, 520),
            .. there,
        ]);

        // It's night here, so each friend is made to shine. The path in SoupHouse is worked out
        // from the door: for y 130 and size 900 the door's foot is at -248, so the path is 312
        // high with its middle at -404 and ends at -560. A house much lower would leave no room
        // for it.
        static Node ToTheSoup(params IEnumerable<Node> friends) => View(Place.Forest, Mood.Night, 1.4f, 400, 210,
        [
            Glowing("🌕", 330, 370, 190), SoupHouse(-250, 130, 900), Pic("scenery/bush", 880, -400, 460),
            .. friends.Select(friend => friend.Shining()),
        ]);
    }

    /// <summary>
    /// Six lines are told first, each with a mark on what it speaks of, and then the child drags
    /// pieces into the holes. An answer is the name of a piece, a comma and the name of a place.
    /// The script looks up the piece by the first half and fails if none has that name.
    /// </summary>
    public Node V5()
    {
        var part = new C9_L15_V5
        {
            problems =
            [
                Ask("Somebody with a beard belongs at the front. He says sorry.", "goat,grass"),
                Ask("People need a roof in the valley.", "house,valley"),
                Ask("Two friends want to row.", "boat,lake"),
                Ask("Fill the hole in the sky with something white!", "cloud,sky"),
                Ask("Jun wants to walk to the waterfall.", "jun,path"),
            ],
        };
        part.contentList =
        [
            "The goat was here again. Let's mend the picture!",
            "At the front the grass is empty.",
            "In the valley there was a village.",
            "The lake looks lonely.",
            "At the back the sky has a hole.",
            "And nobody is walking on the path.",
        ];
        part.clipList = Spoken(part.contentList);
        // The wall is seen through each hole. What comes back is seen from near for a moment.
        List<Node> seen = [];
        // Makes one place with a hole in it. It also puts the near view into seen, so all places
        // must be built before the scene spreads that list. The name is the second half of an
        // answer, and thing is the first.
        Node Missing(string name, float x, float y, float size, string thing, float wide, Node near, params IEnumerable<Node> comes)
        {
            var hole = AsOne(Oval(0, 0, 232, 222, "#FFF6E2"), Oval(0, 0, 206, 196, "#4E3B78", "#8C72B8")).Sized(wide);
            // A near view covers the world while it's there, so it mustn't take the touches meant
            // for the pieces.
            near.Touchable = false;
            seen.Add(near);
            // The clear shape gives the place its full area though only the hole is seen. The mark
            // and the returned thing start hidden and are found by name. When the thing shows, it
            // takes the hole away and brings the near view.
            return Group(name, x, y, size, size,
                new Shape { Color = Color.Clear },
                hole,
                Later(Named("mark", Group("", 0, 0, 290 * wide, 280 * wide, new Shape { Color = Color.Clear, Oval = true, Border = 24, BorderColor = Color.Yellow, Touchable = false }))),
                Later(Named(thing, AsOne([new Instead { of = hole }, new Follows { then = near }, .. comes]))));
        }
        // As large as the world, hidden at first, and gone again 3.4 seconds after it's shown, so
        // that the child sees the mended picture.
        static Node Near(Backdrop place, params IEnumerable<IPiece?> there) =>
            Later(Group("near", 0, 0, World.Width, World.Height, [Landscape(place, 1.2f, 0, 60), .. there]).Leaves(3.4f));
        var walker = Doing("jun", Pose.Walk);
        (string Name, Sprite Picture)[] pieces = [("goat", Goat), ("house", "🏠"), ("boat", Boat), ("cloud", "☁️"), ("jun", walker),
            // Nobody asks for these.
            ("sheep", "🐑"), ("cow", "🐄"), ("bench", "bench"), ("bridge", "scenery/stone bridge"), ("duck", "🦆"), ("whale", "🐳"), ("kite", "🪁"), ("balloon", "🎈"), ("mei", Doing("mei", Pose.Walk)), ("bear", Doing("bear", Pose.Walk))];
        // The order counts for the marks, as said above, and for drawing. The grass is last
        // because its goat is the largest and nearest, and overlaps what is behind it.
        Node[] places =
        [
            Missing("valley", -150, 72, 260, "house", .8f,
                Near(new(Place.Meadow), Valley().At(200, 0), Pic("scenery/open cottage", -330, 20, 1000), Friend("mouse", -330, Pose.Wave, .72f, -420), Friend("🐄", 560, Pose.Cheer, .68f, -400)),
                Pic("🏠", 0, 0, 260)),
            Missing("lake", 370, -150, 300, "boat", 1,
                Near(new(Place.Hills), Water(0, -250, 2900, 620), Rowing(1200).At(0, -90)),
                Rowing(300)),
            Missing("sky", -30, 380, 250, "cloud", .8f,
                Near(new(Place.Hills), Smooth(0, 0, 1960, 1100, "#7FC6FA", "#DDF4FF"), Pic(Far, -660, -360, 620), Pic("☁️", 560, 330, 330), Pic("☁️", 60, -170, 1150), Friend("fox", 60, Pose.Cheer, 1.05f, -170).Floating()),
                Pic("☁️", 0, 0, 250)),
            Missing("path", 60, -60, 270, "jun", .9f,
                Near(new(Place.Jungle), Cascade(400, 60, 800), Way(-60, -330, 1900, 420), Friend("jun", -800, Pose.Walk, 1.2f, -400).Moves(-230, -400, .1f, 2)),
                Pic(walker, 0, 0, 270)),
            Missing("grass", -620, -110, 470, "goat", 1.6f,
                Near(new(Place.Meadow), Friend(Goat, 0, Pose.Hold, 1.5f, -400, "💐")),
                Pic(Goat, 0, 0, 470)),
        ];
        // All pieces are laid on one spot, since AFewAtATime below gives three of them their
        // places for each question. Its strings index into pieces, and each holds one wanted
        // piece: 0 for the goat, 1 for the house, and so on to 4. A new piece needs its index
        // there.
        Node[] homes = [.. part.Lays(pieces, 240, pieces.Select(_ => new Vector2(800, 0)), places)];
        // A white rim of 9 makes each piece look cut out. It goes in at index 0, behind the
        // picture. The lists are matched by position, so dragItemList must keep the order of
        // pieces.
        foreach (var (piece, (_, picture)) in part.dragItemList.Zip(pieces)) piece.Add(CutOut(picture, 240, 9, Color.White), 0);
        // Five lines for the five answers in their order. Zip stops there, so the pieces that
        // nobody asks for get nothing to say.
        foreach (var (card, (line, voice)) in part.dragItems.Zip([("Sorry! I was hungry.", Goat), ("Now the cow has neighbours.", "mouse"), ("Row, Panda, row!", "mouse"), ("It's soft up here!", "fox"), ("I can hear it already!", "jun")]))
            (card._rightdescription, card._rightaudio) = (line, Spoken(line, voice));
        // The script finds "Panel" and "Main" by name and counts their children to know which mark
        // to show. Another child in either would move the marks to the wrong places. The near
        // views are spread last, so they lie over the pieces and the friends.
        return On(Place.LivingRoom, Scene(part,
        [
            // Its pieces hang beside it.
            Later(Named("Panel", InFrame(Group("whole", -200, 75, 1500, 860,
                Panel("frame", 0, 0, 1500, 860, "#C98E5C").Wooden(),
                Group("view", 0, 0, 1440, 800, new Mask { Radius = 16 }, Land().Sized(.75f)),
                Later(Named("mark", Group("", 0, 0, 1500, 860,
                    new Shape { Color = Color.Clear, Radius = 40, Border = 24, BorderColor = Color.Yellow, Touchable = false }))))))),
            Named("Main", InFrame(places)),
            Plank(800, -20, 270, 830),
            // Whoever misses something stands before the picture.
            WithEachQuestion(
                Waits("pip", Pose.Shrug, Feeling.Sad),
                Waits("mouse", Pose.Shoulders, Feeling.Sad),
                AsOne(Waits("panda", Pose.Shrug, Feeling.Sad), Friend("mouse", -690, Pose.Stand, .5f, -425)),
                Waits("fox", Pose.PointUp, Feeling.Surprised),
                Waits("pip", Pose.Cheer, Feeling.Laughs)),
            // Three pieces at a time are large enough.
            AsOne([new AFewAtATime { things = homes, now = ["5,0,6", "7,8,1", "2,9,10", "11,3,12", "13,4,14"], places = [new(800, 260), new(800, -15), new(800, -290)] }, .. homes]),
            .. seen,
        ])).Bare();

        // There is room at the left.
        static Node InFrame(params IEnumerable<Node> painted) => AsOne(painted).Sized(.85f).At(185, 16);

        // Low between two slopes, with a waterfall at the right.
        static Node Land() => AsOne(
            Landscape(Place.Hills, 1.1f, 0, 40),
            Oval(-1440, -440, 2280, 1540, "#79BF5C", "#4E9644"),
            Pic("🌲", -800, 330, 280), Pic("🌲", -640, 250, 300), Pic("🌲", -480, 120, 280), Pic("🌲", 880, 330, 300),
            Cascade(690, 110, 520),
            Water(760, -320, 1000, 240),
            Way(340, -350, 700, 400));

        // Twelve copies in one colour, set round a circle 30 degrees apart, make a border as wide
        // as rim. The picture itself isn't included and must be laid on top, or only a blot is
        // seen.
        static Node CutOut(Sprite picture, float size, float rim, Color colour) =>
            AsOne(Enumerable.Range(0, 12).Select(i => Pic(Silhouette(picture, colour), rim * MathF.Cos(i * MathF.Tau / 12), rim * MathF.Sin(i * MathF.Tau / 12), size)));

        // The water reaches a third of the way up.
        static Node Rowing(float size) => AsOne(
            Pic("scenery/rowing boat", 0, 0, 1000).Floating(),
            Friend("mouse", -250, Pose.PointUp, .85f, -20).Floating(), Friend("panda", 130, Pose.Hold, .85f, -40, "empty hands").Floating(),
            Pic("scenery/rowing boat front", 0, 0, 1000).Floating(),
            Pic("scenery/swell", 0, -190, 1100),
            Oar(-1), Oar(1)).Sized(size / 1000);

        // Side is -1 or 1 and mirrors both the place and the turn round x 130, where the panda
        // sits. Each oar swings from 50 to 30, to 60 and back to 30 degrees, and rests after 2.2
        // seconds.
        static Node Oar(int side) => Pic("scenery/paddle", 130 + side * 220, -30, 520).Floating().Turned(side * 50).Turns(side * 30, .2f, .6f).Turns(side * 60, .9f, .6f).Turns(side * 30, 1.6f, .6f);

        // One of these stands there for each question, in the order of problems, so a new problem
        // needs its own. All stand at the same spot at the left of the picture.
        static Node Waits(string who, Pose pose, Feeling feeling) => Friend(who, -780, pose, .82f, -400).Feels(feeling);
    }

    /// <summary>
    /// A picture is painted in eight lines, and each line adds a layer that stays. There must be a
    /// clip and a layer for each line, or the script's Lacks reports it.
    /// </summary>
    public Node V6()
    {
        var part = new C9_L15_V6
        {
            textList =
            [
                "It's dark in my valley.",
                "At the back I'm painting a long, sleepy mountain.",
                "A path climbs up to its nose.",
                "Now the sun is coming up behind it!",
                "The lake is waking up and turning blue.",
                "The cows are walking into the meadow for breakfast.",
                "The waterfall is brushing the mountain's teeth.",
                "And at the front there's me, with paint on my nose!",
            ],
        };
        part.audioList = Spoken(part.textList);
        // Only the outlines of what is to come: the mountain, the lake, the waterfall and the
        // path. The next layer takes the whole sketch away, so it's kept as one node.
        var sketch = AsOne(new[] { "M -500 130 C -380 0 -230 -300 -130 -330 C -50 -300 60 -80 190 -40 C 250 -60 290 -160 350 -170 C 430 -150 560 70 780 190", "M -430 330 C -330 230 0 230 120 310 C 60 390 -330 420 -430 330 Z", "M 330 130 C 540 200 310 280 430 410", "M 380 130 C 680 210 480 290 660 410" }
            .Select(line => Stroke(line, 9, "#FFF3C8C0")));
        // Kept in a variable, because the layer with the waterfall has to name this same node to
        // end the snoring. The cows below are kept for the same reason.
        var snores = AsOne(Pic("💤", 190, 400, 190).Comes(1));
        // His lamp shines on him until the sun does.
        var cows = AsOne(Pic("🐄", 1100, -290, 300).Shining().Moves(70, -290, .2f, 2), Pic("🐄", 1400, -300, 300).Shining().Moves(350, -300, .2f, 2));
        // Each Paints adds the painter's next spot to this list and names the one before it by
        // index, so only one of him is seen. The five calls, with 0 to 4, must come in rising
        // order as the layers are built. The last layer then takes away painters[^1], which is the
        // fifth added. This first one isn't in a layer and goes straight into the scene.
        List<Node> painters = [Friend("jun", -740, Pose.Hold, 1.25f, -430, "🖌️").Shining()];
        var lamp = AsOne(Pic("soft light", -600, 40, 1200), Cord("#5E3D29", 8, new(-330, 560), new(-330, 410)), Pic("🏮", -330, 350, 200));
        // Stays hidden until the layer with the rooster shows, which names it in Follows. It isn't
        // in that layer itself, because it would then cover the mountain. Here it lies over the
        // night and behind the layers, and so the sun can rise behind the mountain.
        var day = Later(Group("day", 0, 0, World.Width, World.Height,
            new FadesIn(),
            new Instead { of = lamp },
            Open(Mood.Day),
            Pic("☀️", 330, -60, 380).Moves(480, 330, .3f, 3)));
        // Child i comes with line i, so the order of the layers is that of textList. A layer can
        // take away something from an earlier one by naming it in Instead.
        part.s_parent = Group("picture", 0, 0, World.Width, World.Height,
        [
            .. new[]
            {
                Layer(sketch),
                Layer(new Instead { of = sketch }, Sleeper(), snores, Paints(0, -600, -130, .75f, Pic("🪜", -600, -130, 660))),
                Layer(
                    // It winds up beside the face.
                    Way(50, -275, 1300, 640, near => .54f * MathF.Sqrt(near) + .03f * MathF.Sin(14 * near)),
                    Paints(1, 860, -430, .9f)),
                Layer(Pic("🐓", 860, -330, 190).Shining(), Paints(2, -640, -430, 1)).With(new Follows { then = day }),
                Layer(Water(-400, -290, 860, 190), Pic("🦆", -390, -220, 250).Comes(1), Paints(3, -820, -440, .9f)),
                Layer(cows, Paints(4, -820, -440, .9f)),
                Layer(
                [
                    AsOne(new Instead { of = snores }, new Instead { of = cows }),
                    Cut("M -210 -50 Q 0 0 210 -50 Q 180 130 0 140 Q -180 130 -210 -50 Z", 20, "#8C2F45", "#6E2338").At(0, -105),
                    .. SideBySide(4, 88).Select(x => Flat("tooth", x, -135 + MathF.Abs(x) * .1f, 80, 96, Color.White, 22)),
                    // It runs from the snow over all the teeth.
                    .. SideBySide(9, 40).Select((x, i) => Stroke(FormattableString.Invariant($"M {x * .1f - 112} -325 Q {x * .1f - 100} -170 {x * .3f} -60 C {x * .4f} 0 {x} 0 {x} 90 L {x * 1.1f} 290"), 24, i % 3 == 0 ? "#FFFFFFB0" : i % 3 == 1 ? "#9BDCF8B0" : "#62BDF0B0")),
                    Nose().At(0, 40),
                    .. SideBySide(2, 210).SelectMany(x => new[] { Pill("eye", x, 105, 110, 110, Color.White), Pill("pupil", x, 95, 56, 56, Color.Ink) }),
                    .. SideBySide(14, 34).Select((x, i) => (X: x, Y: -300 + i * 5 % 4 * 14, Size: 64 + i * 7 % 5 * 12, At: i * .05f)).Select(ball =>
                        Oval(ball.X, ball.Y, ball.Size, ball.Size, "#FFFFFF", "#BFE3F8").Moves(ball.X + 20, ball.Y + 10, .3f + ball.At, .5f).Moves(ball.X - 20, ball.Y, .8f + ball.At, .7f)),
                ]),
                Layer(
                [
                    AsOne(new Instead { of = painters[^1] }),
                    Friend("jun", -770, Pose.Cheer, 1.5f, -740).Shining().Meant(),
                    .. new (float X, float Y, float Wide, float High)[] { (0, 0, 96, 88), (-74, 34, 26, 26), (70, 44, 22, 22), (58, -56, 32, 30), (-56, -52, 20, 20) }.Select(drop => Oval(drop.X * .8f - 697, drop.Y * .8f - 172, drop.Wide * .8f, drop.High * .8f, "#5CB4FF", "#2A78E0")),
                ]),
            }.Select(Later),
        ]);
        // The order makes the depth: night, the lamp, the day that covers both, then the layers.
        // The first painter lies in front of them all, so he must be taken away by name when he
        // moves on.
        return On(Place.Night, Scene(part, Open(Mood.Night), lamp, day, part.s_parent, painters[0]));

        // Low between two hills. The place's own path lies outside, and its river behind them.
        static Node Open(Mood hour) => AsOne(Landscape(new(Place.Meadow, hour), 1.5f, 480, 130), Green(-940, -330, 1500, 560), Green(640, -330, 1800, 640));

        // As large as the world and set at its middle, so what is in a layer is placed by the
        // measures of the whole picture.
        static Node Layer(params IEnumerable<IPiece?> with) => Group("layer", 0, 0, World.Width, World.Height, with);

        // A mountain with a face that snores.
        static Node Sleeper() => Group("mountain", 0, 40, 1640, 560,
        [
            new PopUp(),
            Stretched("🏔️", 0, 60, 1700, 820),
            .. SideBySide(2, 210).Select(x => Stroke("M -60 0 Q 0 46 60 0", 22, "#35415E").At(x, 60)),
            .. SideBySide(2, 460).Select(x => Oval(x, -50, 120, 70, "#F5B3C680")),
            Nose(),
            Cut("M -190 -60 Q 0 -10 190 -60 Q 140 75 0 80 Q -140 75 -190 -60 Z", 20, "#8796C6", "#6675A6").At(0, -120),
            .. SideBySide(2, 66).Select(x => Flat("tooth", x, -112, 60, 46, Color.White, 18)),
        ]);

        // Drawn twice: in the sleeping face, and again over the waterfall, which would otherwise
        // run across it. The face's group lies at 40, so the second nose goes to 0, 40 to meet the
        // first.
        static Node Nose() => Oval(0, 0, 100, 120, "#C4CEEA", "#8C9BC8");

        // He stands where he paints.
        Node Paints(int before, float x, float y, float size, params IEnumerable<Node> on)
        {
            // Adds him before the result is made, so that painters[^1] below is this one. What is
            // in on comes before him and lies behind him, like the ladder he stands on.
            painters.Add(AsOne([.. on, Friend("jun", x, Pose.Hold, size, y, "🖌️").Shining().Floating()]));
            // When this shows, the painter at before goes and the new one comes. That index must
            // already be in the list, or making the scene throws.
            return AsOne(new Instead { of = painters[before] }, painters[^1]);
        }
    }

    /// <summary>
    /// Each line of the song has a page of its own. Those who walk or run start at once and take 2
    /// seconds, and they come from the left, some of them from outside the picture.
    /// </summary>
    public Node V7() => Song("pip",
        ("Down in the valley, up on the hill,",
            Page(Place.Mountains,
                River(400, -230, 800, 620), Pic("🏠", 260, 10, 150), Pic("🏠", 560, -20, 170), Pic("🏠", 820, -20, 210),
                Green(-390, -420, 1500, 640),
                Friend("fox", -900, Pose.Walk, .95f, -230).Moves(-50, -145, 0, 2),
                Friend("bear", -1100, Pose.Walk, .95f, -230).Moves(-410, -145, 0, 2),
                Pic(Goat, 690, -270, 420))),
        ("The goat is eating, he's eating still!",
            Page(Place.Meadow,
            [
                .. SideBySide(3, 200).Select(x => Pic("🌱", x + 600, -330, 170)),
                .. SideBySide(2, 200).Select(x => Pic("🌷", x - 700, -270, 260)),
                Friend(Goat, 0, Pose.Hold, 1.7f, -430, "🌷"),
            ])),
        ("Over the meadow, along the lake,",
            Wide(new(Place.Meadow), Water(0, 60, 2900, 330), Sailing(60, 210, 330),
                AsOne(SideBySide(9, 230).Select((x, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", x, -170, 190))),
                Friend("rabbit", -1100, Pose.Run, 1.2f, -350).Moves(-590, -350, 0, 2),
                Friend("pip", -700, Pose.Run, 1.2f, -350).Moves(-80, -350, 0, 2),
                Pic(Goat, 100, -90, 620).Mirrored().Moves(560, -90, 0, 2),
                AsOne(SideBySide(9, 230).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", x + 60, -330 - i * 5 % 3 * 22, 230))))),
        ("He ate my picture, he ate my cake!",
            Page(Place.Meadow,
                Friend("pip", -690, Pose.Head, 1.3f, -430).Feels(Feeling.Surprised),
                Table(-60, -430, 860, 220), Pic(Eaten, -260, -50, 330), Oval(150, -190, 380, 64, "#FFFFFF", "#C9D6EA"), AsOne(SideBySide(6, 44).Select((x, i) => Oval(150 + x, -180 - i % 3 * 8, 30 + i % 2 * 14, 24, "#E9A36B", "#B97742"))),
                Friend(Goat, 640, Pose.Sit, 1.35f, -430).Feels(Feeling.Yummy).Behind(AsOne(Cream()), .6f, .5f))));

    // A moustache of it, a dab on the nose, and a candle in the beard.
    static IEnumerable<Node> Cream() => new Vector3[] { new(-70, 6, 66), new(70, 6, 66), new(-36, -14, 78), new(36, -14, 78), new(0, -24, 70), new(0, 46, 54) }
        .Select(at => Oval(at.X - 82, at.Y, at.Z, at.Z * .85f, "#FFFFFF", "#F6DCE4")).Append(AsOne(Flat("candle", 0, 0, 26, 120, "#5CB4FF", 10), Oval(0, 84, 30, 48, "#FFE27A", "#FF9E3E")).At(-40, -100).Turned(-20));

    /// <summary>A small world, seen from another side with each question.</summary>
    public Node V8()
    {
        // The answer to each question is the name of a Spot in its picture, and the two must be
        // the same text. Spot takes the place and size of the area and a node of its own, Other a
        // sprite and a size. Then gives the view that follows the right answer. Take(39) keeps the
        // three far rows of flowers, 15 + 13 + 11, and leaves the front free for the animals.
        var scene = By(new quiz(), () => AskOnPages(Place.Hills, "pip",
            new QuestionPage("Who is at the front and has a beard?", "goat",
                Wide(new(Place.Hills), Water(90, 0, 1100, 230), Other("duck", "🦆", 70, 70, 250), Other("cow", "🐄", 580, -130, 720),
                    Spot("goat", -450, -100, 760, 800, Pic(Goat, -450, -110, 820))),
                "Hello! Your picture tastes good.")
            { Wrong = "No, that one has no beard." }
                .Then(View(Place.Hills, 1.4f, 0, 40, Pic(Goat, 260, -90, 1380), Pic(Eaten, -290, -190, 520).Floating().Wobbles(9, .2f))),
            new QuestionPage("It's wearing a woolly hat. What is at the back of the picture?", "mountain",
                View(Place.Meadow, 1.1f, 0, 20, Spot("mountain", 0, 180, 640, 640, Capped(0, 160, 660)), Spot("fox", -640, -110, 480, 640, Friend("fox", -640, Pose.Wave, 1, wears: "woolly-hat")),
                    Spot("cow", 640, -130, 620, 600, Friend("🐄", 640, Pose.Stand, 1, wears: "woolly-hat"))),
                "It's higher than all the hills.")
            { Wrong = "No, look further back!" }
                .Then(View(Place.Meadow, 1.1f, 0, 20, Capped(60, 50, 1040), Green(-650, -360, 850, 460), Green(690, -380, 800, 420), Green(40, -470, 1500, 480), Friend("bear", -650, Pose.PointUp, .7f, -150))),
            new QuestionPage("Who lives on the lake?", "duck",
                Wide(new(Place.Hills, Mood.Evening), Water(0, 20, 1500, 190), Spot("duck", -60, -190, 430, 430, Pic("🦆", -60, -190, 430)), Other("snail", "🐌", -560, -190, 430), Other("goat", Goat, 560, -160, 520)),
                "Quack! Come in, it's lovely.")
            { Wrong = "No, that one has dry feet." }
                .Then(Wide(new(Place.Hills, Mood.Evening), Water(0, -50, 2900, 420), Friend("🦆", -330, Pose.Cheer, 1.4f, -430), Friend("fox", 430, Pose.Swim, 1, -170).Floating(), Pic("💦", 130, 130, 260).Comes(.3f))),
            new QuestionPage("Who takes something sweet from the meadow?", "bee",
                Wide(new(Place.Meadow), AsOne(Blossoms().Take(39)).At(0, 100), Spot("bee", 560, -170, 420, 420, Pic("🐝", 560, -170, 420)), Other("duck", "🦆", -560, -190, 420), Other("snail", "🐌", 0, -190, 420)),
                "Honey on Friday!")
            { Wrong = "No, it has wings and stripes." }
                .Then(View(Place.Meadow, 1.3f, 0, 40, Pic("🌻", 400, -100, 800), Friend("🐝", -200, Pose.Hold, 1.7f, -130, "🍯"))),
            new QuestionPage("Who started on the path yesterday and is still there?", "snail",
                Wide(new(Place.Forest, Mood.Evening), Across("#B58F6A", 250), Across("#F4DDB0", 224), Spot("snail", -250, -190, 440, 440, Pic("🐌", -250, -190, 440)), Other("goat", Goat, 620, -110, 620), Other("bee", "🐝", 200, -180, 400)),
                "I like the view.")
            { Wrong = "No, somebody slower!" }
                .Then(View(Place.Mountains, Mood.Evening, 1.2f, 0, 20, Pic("scenery/bench", -520, -190, 820), Pic("🍹", -640, 10, 280), Pic("🐌", 230, -80, 820), Pic("🕶️", 84, 215, 360)))));
        // Gives each right answer a voice, in the order of the questions. The mountain is spoken
        // for by the bear and the bee by Pip. It has to come after the pages are made, since it
        // reads the text they put on the cards.
        foreach (var (card, voice) in scene.Get<quiz>()!.cards.Zip([Goat, "bear", "🦆", "pip", "snail"])) card._rightaudio = Spoken(card._rightdescription!, voice);
        return scene;

        // A path from one side to the other.
        static Node Across(Color colour, float wide) => Stroke("M -1100 60 C -700 -70 -400 -40 0 0 S 700 60 1100 -60", wide, colour, colour.Darker(.12f)).At(0, -340);
    }

    /// <summary>Its foot stands in snow, and a thick cap of it lies on the top.</summary>
    static Node Snowy(float x, float y, float size) => AsOne(
        Pic(Bare, 0, 0, 1000),
        Cut("M 0 -50 C 50 -46 70 10 110 90 C 150 160 170 190 160 220 C 140 260 100 250 84 214 C 70 290 10 290 0 226 C -14 280 -70 280 -80 214 C -100 256 -160 250 -166 214 C -170 180 -140 150 -106 90 C -70 10 -50 -46 0 -50 Z", 24, "#FFFFFF", "#D3E6F8").At(-74, 335),
        Pic("snowdrift", 0, -370, 1500)).Sized(size / 1000).At(x, y);

    /// <summary>A mountain with a woolly hat.</summary>
    static Node Capped(float x, float y, float size) => AsOne(Peak(0, 0, 1000), Pic("woolly-hat", -66, 285, 330)).Sized(size / 1000).At(x, y);
}
