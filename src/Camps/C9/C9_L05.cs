/*
 * Builds one lesson about what lives and grows under the ground. Paint registers drawings when the
 * module is loaded, and the properties and V1 to V7 ask for them by the names in the constants. V1
 * to V7 return one node each: a story, a show of right and wrong houses, a tapping game, a talk
 * about above and below, a story that ends in a dragging game, a song, and a quiz with cupboard
 * doors. Helpers such as Tunnel, Bed and House put together scenery that several pages share.
 * Where a part has questions or frames, one list of tuples feeds both data and pictures, so
 * position and spelling tie them together.
 */
namespace Kestova.Camps;

/// <summary>Pip visits Badger, turns right instead of left, and comes up in Bear's kitchen. Now Bear knows where his biscuits go.</summary>
public sealed partial class C9_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Under the ground", "🕳️");

    /// <summary>
    /// Runs side by side with Hosts, nine entries in both, and the first seven agree by position
    /// with V1 to V7: the third is the garden of V3, the seventh the kitchen of V7. An entry put in
    /// the middle of one list has to go into the other at the same place. The array is built anew
    /// at each read, so a change made to a returned array is lost.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Forest,
        Place.Garden,
        Place.Garden,
        Place.Forest,
        Place.Cave,
        Place.Kitchen,
        Place.Cave,
        Place.Meadow,
    ];

    /// <summary>
    /// Position decides here as well: zarir is second and sells the houses in V2, grandpa is fourth
    /// and leads the talk in V4, and bear is sixth and sings in V6. A name must be spelled as the
    /// Friend calls spell it.
    /// </summary>
    public override string[] Hosts => ["pip", "zarir", "rabbit", "grandpa", "mouse", "bear", "bear", "bear", "pip"];

    /// <summary>
    /// Ties a word to the name of its picture. V7 asks PictureOf for these six words and V3 for
    /// "ginger", with the same spelling, so a word renamed here has to be renamed there too. The
    /// second value is a constant, because the drawing in Paint must be registered under the very
    /// same string.
    /// </summary>
    public override Word[] Words =>
    [
        new("ground", Ground),
        new("burrow", Burrow),
        new("chipmunk", Chipmunk),
        new("root", Root),
        new("ginger", Ginger),
        new("both", Both),
    ];

    /// <summary>
    /// The tuples of a sentence and an emoji are converted to Phrase. Jun says the second sentence
    /// word for word in V4, so the two places should be changed together.
    /// </summary>
    public override Phrase[] Phrases => [("Badgers live under the ground.", "🦡"), ("Both carrots and potatoes grow there.", "🥕")];

    /// <summary>
    /// Here bare strings become phrases, with no emoji beside them. The two sentences sum up V1 and
    /// name its stations in order: tunnel, root, kitchen. If the way changes there, this must
    /// follow.
    /// </summary>
    public override Phrase[] Tale => ["Pip visits Badger.", "She goes down a tunnel, round a root and up again, and comes out in the middle of Bear's kitchen."];

    /// <summary>
    /// These strings are keys: Paint stores a drawing under them, and Words, Pic and the games look
    /// it up by them. As constants they can't drift apart between the two uses. Ground, Burrow,
    /// Root, Both, Pumpkin, Kennel and Anthill are painted below, while Ginger, Badger and Chipmunk
    /// are used as they are. Badger and Chipmunk also serve as speakers and as names for Friend.
    /// </summary>
    const string Ground = "piece of ground", Burrow = "eyes in a burrow", Root = "tree and its roots", Both = "both apples";
    const string Ginger = "🫚", Badger = "🦡", Chipmunk = "chipmunk", Pumpkin = "garden pumpkin", Kennel = "wooden kennel", Anthill = "ant on its hill";

    /// <summary>
    /// The runtime calls this by itself, before other code of the module is used, so no lesson has
    /// to ask for its pictures first. For that the method must stay static, without parameters or
    /// result, and reachable inside the assembly. It hands over functions and doesn't draw the
    /// nodes itself. An exception here would come up while the module is loading, far from the page
    /// that needed the picture.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Positions are centres and y grows upwards. The earth is 420 high around -60 and so ends
        // at 150, while the grass is 110 high around 130 and begins at 75. This overlap of 75
        // hides the seam, as long as the grass comes after the earth in the list: later pieces lie
        // over earlier ones.
        Sprite.Paint(Ground, () =>
        [
            Flat("earth", 0, -60, 560, 420, "#9A6A42", 50).Earthen(),
            Flat("grass", 0, 130, 580, 110, "#6FC454", 50),
            Oval(-150, -100, 90, 60, "#C9A27A"),
            Oval(120, -180, 110, 70, "#C9A27A"),
            Oval(60, -20, 60, 44, "#C9A27A"),
            Pic("🌱", -120, 230, 150),
            Pic("🌼", 130, 230, 130),
        ]);
        // The hole and the eyes share the centre (0, -70), and the eyes come last, so they look
        // out of the dark. If one is moved, the other must go with it.
        Sprite.Paint(Burrow, () =>
        [
            Oval(0, -90, 600, 410, "#86D56B", "#4FAE55"),
            Pic("dug hole", 0, -70, 430),
            Eyes(0, -70, 1.1f),
        ]);
        // Five ribs are listed from the outside in, so the middle one lies over its neighbours.
        // Height shrinks with the distance from the centre: 400 at 0, 355 at 90 and 315 at 170,
        // and the outer ribs also sit a little lower. The stem comes first and starts at about
        // 115, below the middle rib's top at 160, so that its foot is hidden. The f on the first
        // number makes the whole array float.
        Sprite.Paint(Pumpkin, () => [Box(20, 190, 56, 150, 24, "#57A84B", "#3F8437").Turned(-12), .. new[] { -170f, 170, -90, 90, 0 }.Select(x => Oval(x, -40 - MathF.Abs(x) * .04f, 230, 400 - MathF.Abs(x) * .5f, "#FFAB4F", "#E0701F").Edged(5, "#D9681C"))]);
        // Inside a path y grows downwards, unlike the positions of nodes: the hill's top at about
        // -256, set at -270, comes out near -14 on the drawing. The sixteen crumbs are scattered
        // by remainders and not by chance, so the hill looks the same each time. For i = 1, x is
        // 97 - 165 = -68 and y is -250 + 53 = -197. Both remainders keep the crumbs on the lower
        // part, between -250 and -141.
        Sprite.Paint(Anthill, () =>
        [
            Cut("M -280 0 C -200 -60 -150 -230 -60 -250 Q 0 -262 60 -250 C 150 -230 200 -60 280 0 Q 0 40 -280 0 Z", 20, "#C98E5C", "#8A5A34").At(0, -270), Oval(0, -120, 110, 90, "#3B2617"),
            AsOne(Enumerable.Range(0, 16).Select(i => Oval(i * 97 % 330 - 165, -250 + i * 53 % 110, 30, 22, i % 2 == 0 ? "#E3B783" : "#A9703F"))),
            Pic("🐜", 0, 100, 380),
        ]);
        // Wall and door both end at -255: -90 - 165 for the wall and -135 - 120 for the door. The
        // door's radius of 95 is half its width, which makes the arch. The roof is 570 wide over a
        // wall of 430, so it sticks out by 70 on both sides. The gable comes after it and reaches
        // 5 units over the roof's inner edge, so no gap shows between them.
        Sprite.Paint(Kennel, () =>
        [
            Box(0, -90, 430, 330, 16, "#DDA873", "#B97B4B"), AsOne(new[] { -20, -100, -180 }.Select(y => Box(0, y, 430, 8, 4, "#8A5833"))),
            Box(0, -135, 190, 240, 95, "#4A2F1E", "#2E1A0E"), Cut("M -285 0 L 0 -215 L 285 0 L 240 40 L 0 -140 L -240 40 Z", 14, "#E5645A", "#B93A3A").At(0, 60), Cut("M -190 0 L 0 -145 L 190 0 Z", 4, "#DDA873", "#C98E5C").At(0, 60),
        ]);
        // The grass strip covers the place where tree and root meet. By their sizes the tree ends
        // at 165 - 145 = 20 and the root begins at -140 + 165 = 25, and the strip runs from 18 to
        // 42. If either picture is resized, its y must be moved so that the two still meet there.
        Sprite.Paint(Root, () =>
        [
            Pic("🌳", 0, 165, 290),
            Flat("ground", 0, 30, 580, 24, "#6FC454", 12),
            Pic("root", 0, -140, 330),
        ]);
        // The ring is one white oval with a thick yellow border, and it has to come first or its
        // filling would cover the apples. They are 240 wide at -125 and 125, so a gap of 10 is
        // left between them.
        Sprite.Paint(Both, () =>
        [
            Group("ring", 0, 0, 590, 420, new Shape { Color = Color.White, Oval = true, Border = 26, BorderColor = Color.Yellow }),
            Pic("🍎", -125, 0, 240),
            Pic("🍏", 125, 0, 240),
        ]);
    }

    /// <summary>
    /// The group has no size of its own, and x and y move both eyes together. SelectMany yields
    /// white and pupil of one side and then of the other, so a pupil comes right after its own
    /// white and lies on it. The factor is applied to distances as well as to sizes: with 1.1 the
    /// eyes stand 46.2 from the middle and the whites are 70.4 wide.
    /// </summary>
    static Node Eyes(float x, float y, float size) => Group("eyes", x, y, 0, 0, new[] { -42f, 42 }.SelectMany(side => new[]
    {
        Oval(side * size, 0, 64 * size, 74 * size, "#FFF6C9"),
        Oval(side * size, 0, 28 * size, 36 * size, Color.Ink),
    }));

    // The meadow is cut open like a cake: grass above, and a tunnel below.
    static Node Tunnel(params IEnumerable<IPiece?> with) => Page(Place.Meadow, [WholeStage.Of("cut earth"), WholeStage.Of("tunnel in the earth"), Lantern(-700, 30, 110), Lantern(760, 30, 110), .. with]);

    // The same from nearer: who digs above is as large as what grows below.
    static Node Bed(params IEnumerable<Node> with) => Group("bed", 0, 0, World.Width, World.Height, new Backdrop(Place.Garden), AsOne([WholeStage.Of("cut earth").At(0, 40 - GrassAt), .. with]).At(0, -100));

    // Its leaves are above, and we eat what is below.
    static Node Plant(string root, float x, float deep = 0) => AsOne(Leaves(root, x, 165 + deep, 270), Below(root, x, -130 + deep));

    // Carrots begin at the grass, and potatoes hang on a root.
    static Node Below(string root, float x, float y) => root == "🥕"
        ? Pic(root, x, y + 62, 330).Turned(45)
        : AsOne(Stroke("M 0 0 Q 20 40 0 90", 20, "#F2DDB4", "#D3AE7C").At(x, y + 215), Pic(root, x, y, 330));

    // A hole in the kitchen's floor, and the tile that was on it.
    static Node Hole(float x) => Oval(x, -340, 460, 90, "#3B2617");

    /// <summary>Badger's whole house, cut open: the door in the meadow, his hall, a bedroom, a pantry, and the way up to Bear's kitchen.</summary>
    static Node House(params IEnumerable<IPiece?> with) => View(Place.Meadow, 1.2f, 0, 260,
    [
        WholeStage.Of("cut earth").At(0, 262 - GrassAt * 1.15f).Sized(1.15f),
        // The way in, round the root, and up.
        Cord("#E9C08E", 150, new(-780, 270), new(-760, 60)),
        Cord("#E9C08E", 130, new(-480, -60), new(-120, 60), new(120, -210), new(460, -120), new(660, 0), new(690, 280)),
        Flat("earth", -600, -60, 560, 360, "#E3B783", 130), Flat("earth", 60, -230, 470, 270, "#E3B783", 110), Flat("earth", 640, -190, 460, 290, "#E3B783", 110),
        Roots(-30, 250, 260), Pic("🌳", -30, 400, 330),
        Pic("🏮", -600, 70, 90), Pic("🛏️", 130, -260, 220), Pic("🫙", 760, -270, 120), Pic("🥜", 850, -280, 90), Oval(-780, 288, 190, 40, "#3B2617"),
        // Bear's kitchen stands right above it.
        Box(690, 380, 460, 210, 10, "#FFE9C4", "#F3CF96"), Cut("M -270 0 L 270 0 L 190 90 L -190 90 Z", 8, "#E2574C", "#B93A3A").At(690, 520), Pic("oven", 830, 350, 150), Oval(690, 282, 170, 34, "#3B2617"),
        .. with,
    ]);

    // His house from so near, with this place in the middle.
    static Node Followed(float zoom, float x, float y, Node house) => Page(Place.Cave, Photo(house, -x * zoom, -y * zoom, World.Width * zoom));

    /// <summary>
    /// Enlarges what stands in the kitchen as one piece, so that hole, tile and friends keep their
    /// places to each other. A thing at y lands at 70 + 1.18 * y: the hole at -340 comes out at
    /// about -331 and is 543 wide instead of 460. Positions on these pages are therefore the ones
    /// before enlarging. The view's own zoom of 1.4 is a separate setting.
    /// </summary>
    static Node NearerKitchen(params IEnumerable<IPiece?> with) => View(Place.Kitchen, Mood.Day, 1.4f, AsOne(with).At(0, 70).Sized(1.18f));

    /// <summary>
    /// Twelve pages, each a pair of spoken lines and a picture, and their order carries the story.
    /// A speaker may have a feeling after the name, as in "pip scared". The last two numbers of
    /// Moves are start and length: Pip walks from 2.2 for 1.6, and her walking pose starts at 2.2
    /// too. The biscuits rise from .3 for .7 and fall from 1, so the second move begins where the
    /// first ends. On the second page, Badger's masked group ends at 105 - 435 = -330, the hole's
    /// middle, which hides his lower half, and the rim is laid over him.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Hello, Badger! Your door is in the ground!")],
            View(Place.Meadow, Mood.Day, 1.6f,
                Oval(330, -350, 760, 170, "#7A5438"), Oval(330, -343, 650, 128, "#C98E5C"), Oval(500, -343, 46, 34, "#FFD54A"),
                Flat("post", 720, -170, 34, 420, "#8A5A3C", 10),
                Flat("board", 720, 110, 440, 210, "#FFF3D6", 24).With(
                    Text("BADGER", 78, 0, 34, 410, weight: 800),
                    Text("Knock twice!", 52, 0, -48, 410)),
                Friend("pip", -330, Pose.Kneel, 1.8f, -400).FacingRight())),
        ([("🦡", "Come in! First left, round the root, then up.")],
            // His map hangs beside the door.
            View(Place.Meadow, Mood.Day, 1.6f,
                Flat("post", 0, -180, 34, 460, "#8A5A3C", 10),
                Panel("drawing", 0, 150, 940, 680, "#FFF6DF",
                    Stroke("M 350 210 L -120 210 C -400 210 -400 -70 -150 -90 C 60 -100 250 -60 260 -250", 56, "#E9B77E", "#D99B5A"),
                    Pic("root", -110, -40, 230),
                    Pic(Badger, 260, 250, 150),
                    Pic("⬅️", 120, -210, 130).Comes(.9f), Pic("⬆️", 250, 90, 130).Comes(1.5f)).Sized(.72f),
                Oval(800, -170, 190, 440, "#7A5438"), Oval(806, -170, 150, 380, "#C98E5C"),
                Pic("🕳️", 540, -330, 620).Floating(), Group("out", 540, 105, 700, 870, new Mask(), Friend(Badger, 0, Pose.Wave, 1.15f, -560).Floating().Meant()), Pic("rim of a hole", 540, -330, 620),
                Friend("pip", -660, Pose.Listen, 1.5f, -400))),
        ([("pip", "First left … or was it right?")],
            // The arrow says left, and she goes to the right.
            Den(1.1f, 0,
                Dug(-560, -90, 640, 680), Dug(560, -90, 640, 680),
                Flat("post", -230, -290, 26, 240, "#8A5A3C", 10), Pic("⬅️", -230, -90, 230),
                Eyes(590, -60, 1),
                Friend("pip", 90, Pose.Think, 1.15f).Does(Pose.Walk, 2.2f).Moves(400, Kit.Ground, 2.2f, 1.6f))),
        ([(Chipmunk, "This is my bedroom! Badger's burrow is next door.")],
            Bedroom(
                Pic("🛏️", 620, -150, 620), Friend(Chipmunk, 130, Pose.Hold, 1.4f, -400),
                Pic("🌰", -60, -300, 130).Moves(-500, -310, .4f, 1.8f).Turns(500, .4f, 1.8f),
                Friend("pip", -560, Pose.SitOnTheGround, 1.45f, -400).Feels(Feeling.Surprised))),
        ([("pip scared", "Help! A snake! … Oh, it's only a root.")],
            Passage(
                AsOne(Stroke("M 0 0 C 90 160 -330 230 -160 420 S 330 520 190 760", 74, "#F7E6C4", "#CDA26C").At(330, 560), Stroke("M 0 0 C -90 40 -110 110 -200 130", 30, "#F7E6C4", "#CDA26C").At(170, 150), Stroke("M 0 0 C 90 10 120 80 210 90", 30, "#F7E6C4", "#CDA26C").At(370, 60)).Floating(),
                Friend("pip", -400, Pose.Cheer, 1.6f, -410).Does(Pose.Hold, 2.4f))),
        ([("🪱", "Follow me! No, wait, that's my other end.")],
            Passage(
                Pic("🪱", 260, -130, 760).Turns(180, .1f, .4f).Turns(0, 1.2f, .5f),
                Friend("pip", -520, Pose.Think, 1.5f, -410))),
        ([("pip happy", "I can smell ginger biscuits. Badger is baking!")],
            // Only somebody's shadow is seen above.
            Followed(1.65f, 372, 205, House(
                Pic(Silhouette("🐻", "#C9985C"), 600, 385, 150), AsOne(new[] { 695f, 735 }.Select((x, i) => Stroke("M 0 0 C 26 24 -26 48 0 72 S 26 120 0 144", 10, "#F0A04B").At(x, 450 - i * 14))),
                Friend("pip", 690, Pose.Climb, .4f, -110).Meant().Moves(690, 20, .4f, 2.5f)))),
        ([("pip", "Surprise! Here I am!")],
            NearerKitchen(
                Hole(60),
                Friend("pip", 60, Pose.Cheer, 1.1f, -470).InAHole(140),
                Flat("tile", 60, -84, 380, 46, "#E5B07C", 10).Turned(-8),
                Friend("bear", 620, Pose.Eat, 1.05f, holds: "🍪"))),
        ([("bear scared", "Pip? There's a chick in my floor!")],
            NearerKitchen(
            [
                Hole(-160),
                Friend("pip", -160, Pose.Wave, 1.1f, -470).InAHole(140),
                Friend("bear", 420, Pose.Jump, 1.1f),
                .. Enumerable.Range(0, 6).Select(i => Pic("🍪", 420, 60, 120)
                    .Moves(-60 + i * 190, 330 - i % 2 * 120, .3f, .7f)
                    .Moves(-120 + i * 210, -340 + i % 2 * 70, 1, .7f)),
            ])),
        ([("🦡", "There you are. You took my lunch tunnel.")],
            NearerKitchen(
                Hole(-60),
                Pic(Badger, 110, -160, 360).Comes(.4f),
                Friend("pip", -150, Pose.Think, 1.05f, -470).InAHole(140).Feels(Feeling.Surprised),
                Friend("bear", 620, Pose.Stand, 1.05f).Feels(Feeling.Surprised))),
        ([("bear surprised", "Your lunch tunnel? To my kitchen?")],
            // From the oven straight down to Badger's table.
            InEarth(
            [
                Box(420, 400, 1160, 390, 10, "#FFE9C4", "#F3CF96"), Pic("oven", 860, 330, 270), Friend("bear", 560, Pose.Head, .45f, 212).Meant().Feels(Feeling.Surprised), Friend("pip", 260, Pose.Point, .42f, 212).FacingRight().Meant(),
                Cord("#E3B783", 250, new(-20, 190), new(0, 20), new(60, -130)), Flat("earth", -180, -180, 1450, 500, "#E3B783", 190), Oval(-20, 208, 330, 56, "#3B2617"),
                .. new[] { (-20f, 150f), (0, 40), (60, -60) }.Select((at, i) => Pic("🍪", at.Item1, at.Item2, 120).Bobs(0, -30, i * .3f)),
                Friend(Badger, -430, Pose.Hold, 1.15f, -400, "🍪"), AsOne(new[] { (-20f, -300f), (150, -300), (320, -300), (65, -170), (235, -170) }.Select(at => Pic("🍪", at.Item1, at.Item2, 170))), Lantern(-760, -20, 120),
            ])),
        ([("🦡 shy", "Well … where did you think your biscuits went?")],
            NearerKitchen(
                Pic(Badger, -330, -170, 420),
                Pic("🍪", -120, -250, 170),
                Friend("bear", 200, Pose.Laugh, 1.15f),
                Friend("pip", 640, Pose.Laugh, 1.05f))));

    /// <summary>
    /// Two bars, 44 by 300, turned 45 degrees to either side around one centre, give a cross about
    /// 243 wide and high. It goes through Later under the name "wrong", the same name that the
    /// treetop page in V2 gives to its cut-open view. The name is the handle, so it must be the
    /// same wherever a house turns out to be wrong.
    /// </summary>
    static Node Cross(float x) => Later("wrong",
        Group("", x, 270, 0, 0, Flat("stroke", 0, 0, 44, 300, Color.Red, 22).Turned(45), Flat("stroke", 0, 0, 44, 300, Color.Red, 22).Turned(-45)));

    /// <summary>
    /// Seven houses, each with its lines and its page in one tuple, so text and picture can't slip
    /// apart. A rule holds through the list: a house with two lines, the claim and then the truth,
    /// has a node called "wrong" in its page, and a house with one line has none. The nest, the
    /// treetop, the web and the empty box have it, while burrows, beavers and bees don't. A new
    /// house should keep to this.
    /// </summary>
    public Node V2()
    {
        // Shifts the view against the seller's place and puts the cross on the side he leaves
        // free. With x = -600 the shift is 180 and the cross stands at 800; with x at 0 or more it
        // would stand at 230. The cross is added after the page's own pieces, so it lies over
        // them.
        static Node Sale(Backdrop where, float zoom, float x, Pose pose, params IEnumerable<IPiece?> with) => View(where, zoom, -x * .3f, 40, [Friend("zarir", x, pose, 1.35f, -430), .. with, Cross(x < 0 ? 800 : 230)]);
        // Each has a room for what she likes best.
        static Node RabbitRoom(float x, float y, Pose does, string? holds = null) => AsOne(Flat("earth", x, y, 560, 375, "#E3B783", 130), Friend("rabbit", x, does, .52f, y - 165, holds).Floating().Meant());
        (string[] Lines, Node Page)[] houses =
        [
            (["This nest is for a rabbit.", "No? Oh, rabbits don't lay eggs."],
                Sale(new(Place.Forest), 1.4f, -600, Pose.Explain, Pic("🪺", 240, -180, 800), Friend("rabbit", 240, Pose.SitOnTheGround, 1.1f, -130).Meant().Feels(Feeling.Surprised), Pic("🥚", 760, -290, 170))),
            (["Rabbits live in burrows with lots of rooms."],
                Page(Place.Meadow, WholeStage.Of("cut earth").At(0, 420 - GrassAt), Flat("earth", 0, -480, 1960, 300, "#6B452B", 0).Earthen(),
                    Cord("#E3B783", 130, new(-300, 395), new(-310, 180), new(-620, 160), new(-620, -240), new(0, -240), new(0, 160), new(620, 160), new(620, -240)), Oval(-300, 452, 190, 46, "#3B2617"),
                    RabbitRoom(-620, 170, Pose.Read), RabbitRoom(0, 170, Pose.Eat, "🥕"), RabbitRoom(620, 170, Pose.Dance), RabbitRoom(-620, -230, Pose.BrushTeeth), RabbitRoom(0, -230, Pose.PlayTheGuitar), RabbitRoom(620, -230, Pose.Juggle))),
            (["Badgers sleep in the treetops.", "Oh no, badgers live under the ground."],
                View(Place.Forest, Mood.Evening, 1.3f, -192, 40, Friend("zarir", 640, Pose.Point, 1.35f, -430), Near("oak", -230, 130, 1150),
                    Stroke("M -460 50 Q -200 -20 0 0 T 440 30", 60, "#C99058", "#8A5A34").At(-230, 190), Friend(Badger, -200, Pose.Sleep, 1.15f, 190).Floating().Meant(), Pic("💤", 130, 400, 190).Comes(.4f),
                    // Cut open, one sees where he has fallen.
                    Later("wrong", InEarth(Pic("🌳", -560, 365, 340), Friend("zarir", 560, Pose.Think, .52f, 205).Meant(),
                        Cord("#E3B783", 190, new(-60, 190), new(-60, -20)), Flat("earth", -60, -150, 1350, 530, "#E3B783", 200), Oval(-60, 208, 250, 52, "#3B2617"), Lantern(-560, -30, 110),
                        AsOne(Pic("🛏️", 0, 0, 860), Friend(Badger, 0, Pose.Sleep, 1, -40).Floating().Meant(), Duvet(140, -60, 440, 230, Color.Blue)).At(-20, -85).Sized(.85f))))),
            (["Beavers build a house with a door under water."],
                // Cut open: the water, a dry room above it, and a tunnel that ends below.
                View(Place.River, 1.2f, 0, 200,
                    Box(230, -255, 1500, 590, 0, "#7FD3F6", "#1F6FB8"),
                    Flat("earth", -780, -255, 520, 590, "#8A5F3A", 40).Earthen(), Oval(-790, 40, 560, 80, "#8FDB70", "#57A848"), Friend("zarir", -750, Pose.Point, .75f, 45).FacingRight().Floating(),
                    Oval(330, -70, 960, 680, "#8A5F3A", "#5E3F26"),
                    AsOne(Enumerable.Range(0, 74).Select(i => (Way: i * 2.4f, Out: .74f + i * 7 % 10 * .028f, i))
                        .Select(stick => Box(330 + MathF.Cos(stick.Way) * 470 * stick.Out, -70 + MathF.Sin(stick.Way) * 330 * stick.Out, 250, 30, 14, stick.i % 3 == 0 ? "#E0B27C" : "#C08F5E", "#8F6238").Turned(stick.i * 47 % 70 - 35))),
                    Box(230, -255, 1500, 590, 0, "#5CB8EC70", "#1F6FB890"), Box(230, 38, 1500, 16, 8, "#E9FAFF"),
                    Cord("#3B2415", 200, new(330, 60), new(190, -170), new(-190, -250)), Cord("#8AD8F5", 150, new(330, 60), new(190, -170), new(-230, -250)),
                    Oval(350, 130, 520, 290, "#E9C08E", "#B98256"), Box(350, 20, 420, 44, 20, "#E9C98E", "#C9A06A"), Pic("🦫", 350, 140, 250),
                    Pic("🦫", -560, -330, 300).Mirrored().Moves(-330, -250, .3f, 1.6f), Pic("🫧", -440, -60, 150))),
            (["What a soft bed! I'll try it myself.", "It's sticky. This is a spider's web!"],
                View(Place.Forest, Mood.Evening, 1.5f, 100, 40, Pic("🕸️", -60, 60, 1150),
                    Friend("zarir", -60, Pose.Fall, 1.4f, -330).Meant().Feels(Feeling.Scared), Pic("🕷️", 720, 400, 330).Moves(560, 130, 1.5f, 1.2f),
                    Friend("bear", 760, Pose.Laugh, .9f, -410).Comes(2.4f), Cross(-760))),
            (["Bees build rooms with six walls."],
                View(Place.Garden, 1.4f, 0, 40, Pic("honeycomb", -330, 60, 1000).Floating(), Pic("honeycomb", 560, 60, 1000).Floating(),
                    Pic("🐝", 700, 320, 330).Moves(330, 130, .3f, 1.5f), Pic("🐝", 860, -160, 290).Moves(660, -130, .5f, 1.5f), Friend("zarir", -480, Pose.Count, 1.5f, -440))),
            (["And this house is empty!", "Oh no, it isn't."],
                // Two ears look over its edge, and then who wears them.
                View(Place.Garden, Mood.Evening, 1.5f, -100, 40, Friend("teddy", 260, Pose.Stand, 1.7f, -395).Floating().Meant().Moves(260, -230, 2.4f, .3f),
                    Group("front", 260, -290, 1500, 420, new Mask(), Pic("open-box", 0, 190, 960)), Friend("zarir", -430, Pose.Point, 1.3f, -430).FacingRight().Does(Pose.Jump, 2.6f), Cross(760))),
        ];
        // A frame keeps its lines apart as text but has a single clip, in which they are joined by
        // a space: "This nest is for a rabbit. No? Oh, rabbits don't lay eggs." So the number of
        // lines and the number of clips differ on the pages with two lines, and one can't be used
        // to index the other.
        var part = new C9_L05_V2
        {
            frames = [.. houses.Select(h => new FrameModel
        {
            contentList = h.Lines,
            clipList = [Spoken(string.Join(' ', h.Lines))],
        })]
        };
        // The pages are taken from the same array as the frames, so page i belongs to frame i. A
        // filter or a new order must be applied to houses itself, not to one of the two.
        return Scene(part, houses.Select(h => h.Page));
    }

    // What lives or grows under the ground falls from the shelf and digs itself in.
    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("badger", Badger), ("bird", "🐦"), ("worm", "🪱"), ("rabbit", "🐇"), ("butterfly", "🦋"), ("ant", Anthill),
            ("carrot", "🥕"), ("apple", "🍎"), ("ginger", PictureOf("ginger")), ("banana", "🍌"), ("potato", "🥔"), ("garlic", "🧄"),
        ];
        // Where each belongs, and how large it is there.
        (string Name, float X, float Y, float Size)[] below =
        [
            ("badger", -560, -265, 1), ("worm", -100, -270, .78f), ("rabbit", 330, -260, .85f), ("ant", 740, -260, .78f),
            ("carrot", -770, 20, .8f), ("ginger", -310, 20, .78f), ("potato", 110, 20, .78f), ("garlic", 530, 20, .78f),
        ];
        // Twelve things share six places, from -660 to 700 in steps of 272, so carrot (6) stands
        // where badger (0) does. This works because the threes listed further down put no two
        // things from one place together: potato, banana and apple have the places 4, 3 and 1. The
        // first four answers also follow those threes, banana in the first, bird in the second,
        // worm in the third and ginger in the fourth. Names in things, below, the problems and the
        // threes must match exactly.
        var part = new FiveTapP
        {
            correctAudioList = [Spoken("You are right!")],
            halfway = "And what grows there? Find four!",
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select((t, i) => Playing(t.Name, t.Picture, i % 6 * 272 - 660, 292, 274, it => Does(it, t.Name)))],
            problems =
            [
                Ask("It has a skin, and monkeys open it from below.", "banana"),
                Ask("It sleeps in a nest and wakes you with a song.", "bird"),
                Ask("It has no legs, and it comes out when it rains.", "worm"),
                Ask("Grandma puts it into tea when you cough.", "ginger"),
                Ask("Who lives under the ground? Find four!", string.Join(", ", below.Select(b => b.Name)), "That one loves the sun."),
            ],
        };
        // Hangs an extra piece on the "right" child of all twelve things. It has to come after the
        // list is built, because it looks the child up by name, and before the scene takes the
        // nodes. The list holds finished nodes, so those changed here are the same ones that are
        // placed below.
        foreach (var thing in part.cardTransList) thing["right"].Add(new StaysInTheEnd());
        // Ground and shelf come first, then the things, then the four answer pictures, so that
        // each layer lies over the one before. The pictures follow the first four problems in
        // order: monkey, bird, worm, grandma. Each = 4 goes with the four questions that come
        // before the big one. Subtracting GrassAt puts the grass line at a chosen height: -260 for
        // the first ground and 120 for the second, just under the longer shelf at 203.
        return On(Place.Garden, Scene(part,
        [
            // In the end one looks deeper into the earth. The shelf is longer, and she has gone to look for a spade.
            AsOne(new TurnsWithQuestions { Each = 4 },
                AsOne(WholeStage.Of("cut earth").At(0, -260 - GrassAt), Flat("shelf", 215, -177, 1460, 26, "#C98E5C", 13), AsOne(new[] { -505f, 935 }.Select(x => Flat("post", x, -212, 26, 100, "#A9704A", 10))), Friend("rabbit", -740, Pose.Point, 1, -252)),
                Later(AsOne(WholeStage.Of("cut earth").At(0, 120 - GrassAt), Flat("shelf", 0, 203, 1860, 26, "#C98E5C", 13), AsOne(new[] { -880f, 880 }.Select(x => Flat("post", x, 168, 26, 100, "#A9704A", 10)))))),
            AsOne(new FewOnTheShelf { things = part.cardTransList, below = [.. below.Select(b => b.Name)], now = [.. new[] { "potato,banana,apple", "badger,butterfly,bird", "rabbit,ant,worm", "ginger,carrot,garlic" }.Select(three => three.Split(','))] }),
            .. part.cardTransList,
            .. part.Shows(
                View(Place.Jungle, 1.2f, 0, 20, Friend("🐒", 250, Pose.Hold, 1.7f, -420, "🍌"), Friend("rabbit", -430, Pose.Eat, 1.15f, -410, "🍌")),
                View(Place.Bedroom, Mood.Evening, 1.2f, 0, 20, Friend("rabbit", 260, Pose.WakeUp, 1.2f, -410), Pic("🐦", -480, 0, 620).Floating().Bobs(0, 50, .2f), Pic("🎵", -130, 300, 230).Comes(.2f)),
                View(Place.Garden, Mood.Rain, 1.5f, 0, 60, Pic("puddle", 60, -330, 1100), Pic("🪱", 60, -60, 760).Bobs(0, 90, .1f).Bobs(0, 90, .9f), Pic("💦", -480, -120, 300)),
                View(Place.Kitchen, 1.2f, 0, 20, Friend("grandma", -330, Pose.Drink, 1.25f, -420, "tea"), Pic(Ginger, 380, -90, 640))),
        ]));

        // Looks the name up in below. If it isn't there, FirstOrDefault gives a tuple whose Name
        // is null, so the pattern fails and the thing just bobs and wobbles on its shelf.
        // Otherwise it travels home in .7 and grows. Badger, at -265, also gets a chamber of 400
        // by 300, which appears at .5, before he arrives. The carrot, at 20, is above the limit of
        // -100 and gets no chamber; it grows to .8 * 1.24 = .992.
        Node Does(Node thing, string name) => below.FirstOrDefault(b => b.Name == name) is { Name: not null } home
            ? AsOne(home.Y > -100 ? null : Oval(home.X, home.Y, 400 * home.Size, 300 * home.Size, "#E9C08E", "#B98256").Comes(.5f), thing.Moves(home.X, home.Y, 0, .7f).Grows(home.Size * 1.24f, 0, .7f))
            : thing.Bobs(0, 70, 0).Wobbles(16, .3f);
    }

    /// <summary>
    /// A talk in seventeen pages: a title and six speakers above the ground, a title and six below
    /// it, and three pages without words that go below, above and below again. The speakers' pages
    /// are tuples which Data turns into page data, while Only does so for bare pictures. The worm
    /// has fourteen steps but six different spots, since both the remainder by 6 and the even or
    /// odd height repeat after six.
    /// </summary>
    public Node V4()
    {
        // The order makes the layers: first what is behind, then the plank, then the words on it,
        // then the large picture. Words and plank share the centre (0, -140), and the text box of
        // 1300 by 220 stays inside the plank of 1400 by 240. A longer title has to fit into that
        // box.
        static Node Title(string words, Sprite picture, params IEnumerable<IPiece?> behind) => Group("title", 0, 0, World.Width, World.Height,
        [
            .. behind,
            Plank(0, -140, 1400, 240),
            Text(words, 150, 0, -140, 1300, 220, weight: 800),
            Big(picture, 0, 180, 380),
        ]);
        // A frame as large as the stage and nothing more. View and Page are given a place, but
        // this isn't, so a page brings its own ground, as those with Bed do, or leaves open what
        // lies behind it.
        static Node Seen(params IEnumerable<IPiece?> with) => Group("page", 0, 0, World.Width, World.Height, with);
        // The counterpart to the tunnel in the three last pages. As a method it makes new nodes at
        // each call, so it could be used twice without a copy, unlike below, which is one node
        // held in a variable.
        static Node Above() => Group("garden", 0, 0, World.Width, World.Height, new Backdrop(Place.Garden), Pic("🌳", 480, 30, 900), Friend("grandpa", -380, Pose.Beckon, 1.25f), Pic("🐌", 60, -320, 220));
        // The worm looks out somewhere else each time.
        Node below = Tunnel(Group("worm", 0, 0, 0, 0, [new TurnsWithSteps(), .. Enumerable.Range(0, 14).Select(i => Later(Pic("🪱", new[] { -330, 480, -60, -700, 260, 700 }[i % 6], -200 - i % 2 * 60, 330)))]));
        (string Who, string Line, Node Page)[] above =
        [
            ("grandpa", "Both apples and pears grow on trees.",
                View(Place.Garden, Mood.Day, 1.5f, Friend("grandpa", -660, Pose.PointUp, 1.2f, -430), AsOne(new[] { (-60f, "🍎"), (620, "🍐") }.SelectMany(tree => new[] { (-160f, 190f), (10, 330), (150, 170), (-10, 90) }
                    .Select(at => Pic(tree.Item2, tree.Item1 + at.Item1, at.Item2, 170)).Prepend(Pic("🌳", tree.Item1, 30, 860)))))),
            ("mei", "Beans climb up a stick.",
                View(Place.Garden, Mood.Evening, 1.5f, -200, Flat("stick", 330, 0, 36, 900, "#A9704A", 14),
                    AsOne(new[] { (290f, -250f), (380, -40), (290, 170) }.Select(at => Pic("🌿", at.Item1, at.Item2, 360))),
                    AsOne(new[] { (210f, 180f), (460, 110), (200, -160), (470, -220) }.Select(at => Pic("long bean", at.Item1, at.Item2, 330))),
                    Friend("mei", -330, Pose.PointUp, 1.5f, -440))),
            ("rabbit", "Lettuce grows on the ground. That's my table!",
                View(Place.Farm, 1.5f, 200, Friend("rabbit", -60, Pose.Eat, 1.4f, -380, "🥬").Feels(Feeling.Yummy), AsOne(SideBySide(5, 400).Select((x, i) => Pic("🥬", x, -330 + i % 2 * 30, 380))))),
            ("🐝", "I drink my lunch from a flower.",
                // Its tongue is rolled up at the end.
                View(Place.Garden, 1.5f, 300, Pic("🌻", -330, -130, 900).Floating(), Pic("🐝", 330, 130, 620).Bobs(0, 40, .2f).Bobs(0, 40, 1),
                    Stroke("M 0 0 C -80 90 -190 60 -240 20 C -270 -10 -320 20 -290 50 C -270 70 -240 50 -255 34", 15, "#E8596F").At(110, 50))),
            ("jun", "There's a nest above my head.",
                View(Place.Forest, Mood.Evening, 1.5f, -200, Near("oak", 330, 200, 1500), Pic("🪺", -60, 260, 400), Pic("🐣", -60, 400, 200).Comes(.8f), Friend("jun", -60, Pose.PointUp, 1.05f, -430))),
            ("fox", "And today I'm a pumpkin.",
                View(Place.Farm, Mood.Evening, 1.5f, -200, Pic(Pumpkin, -620, -180, 480), Pic(Pumpkin, 620, -170, 520), Friend("fox", 0, Pose.SitOnTheGround, 1.5f, -400).Round(1).Feels(Feeling.Content).PutsOn("🌿"), Pic(Pumpkin, 330, -310, 230))),
        ];
        (string Who, string Line, Node Page)[] under =
        [
            ("grandpa", "Now let's look below!",
                Seen(Bed(Friend("grandpa", -330, Pose.Dig, .95f, 40), Oval(60, 20, 330, 90, "#3B2617"), Pic("🪱", 330, -110, 370).Floating().Bobs(0, 60, .3f)))),
            ("panda", "Carrots grow in the dark.",
                // Deep down, with a lamp. They are asleep.
                Seen(WholeStage.Of("cut earth").At(0, 430 - GrassAt), Flat("earth", 0, -480, 1960, 300, "#6B452B", 0).Earthen(), Box(0, 0, 1960, 1100, 0, "#140A0560", "#140A05C0"),
                    Dug(-590, -90, 760, 860), Lantern(-820, 130, 130), Friend("panda", -540, Pose.Whisper, 1.05f, -400).Shining().Meant(),
                    AsOne(SideBySide(3, 355).Select((x, i) => AsOne(Pic("🥕", 0, 0, 620).Turned(45), AsOne(new[] { -48f, 48 }.Select(eye => Stroke("M -30 0 Q 0 28 30 0", 11, "#5E2B12").At(eye, 50))), Stroke("M -22 0 Q 0 18 22 0", 10, "#5E2B12").At(0, 10)).At(x + 360, 60 + i % 2 * 40))),
                    Pic("💤", 180, 400, 170).Comes(.4f), Pic("💤", 560, 430, 150).Comes(.8f))),
            ("jun", "Both carrots and potatoes grow there.",
                Seen(Bed(Plant("🥕", -170), Plant("🥔", 140), Plant("🥕", 450), Plant("🥔", 760), Friend("jun", -570, Pose.Dig, .8f, 40)))),
            ("mum", "This funny hand is ginger.",
                Seen(Pic(Ginger, 300, -150, 520), Friend("mum", -260, Pose.ShakeHands, .8f), Lantern(0, 60, 130))),
            ("mouse", "Every tree drinks with its roots.",
                Seen(Bed(Roots(260, 0, 310), Pic("🌳", 260, 290, 560), Pic("💧", 60, -300, 150).Moves(190, -60, .3f, 1.2f), Pic("💧", 480, -300, 150).Moves(330, -60, .7f, 1.2f), Friend("mouse", -420, Pose.Drink, 1, 40, "🥤")))),
            ("🦡", "Excuse me! That's my ceiling!",
                Seen(Bed(
                    Oval(-60, -170, 1500, 370, "#E9C08E", "#C9936A"), Pic("🛋️", 330, -200, 320), Pic(Badger, -160, -165, 330),
                    Cord("#4A2F1E", 130, new(400, 40), new(380, -70)),
                    Friend("grandpa", 680, Pose.Dig, .8f, 40), AsOne(Enumerable.Range(0, 6).Select(i => Oval(330 + i * 28, 20, 70, 54, "#8A5C3A", "#6B452B").Moves(230 + i * 46, -190 + i % 2 * 30, .2f + i * .2f, .5f)))))),
        ];
        // Takes the three values of a speaker's page: the picture, one line of text, and one clip
        // spoken in that speaker's voice. Text and sound come from the same string, so they can't
        // differ. It is handed to Select as it is, so the tuples in above and under must keep the
        // same types in the same order.
        static C9_L05_V4_Data Data((string Who, string Line, Node Page) page) => new()
        {
            s_obj = page.Page,
            txt = [page.Line],
            sound = [Spoken(page.Line, page.Who)],
        };
        // Sets the picture alone and leaves txt and sound at whatever the data class starts with.
        // The two titles and the three last pages are made this way, at the positions 0, 7, 14, 15
        // and 16.
        static C9_L05_V4_Data Only(Node picture) => new() { s_obj = picture };
        // The order of this list is the order of the talk. The tunnel comes twice, the second time
        // as a copy, so that both places have a node of their own. In the second title the earth
        // is enlarged 1.7 times, and GrassAt is multiplied by the same number, which keeps the
        // grass line at 430. Change one factor and the other must follow.
        var part = new C9_L05_V4
        {
            data =
            [
                Only(Title("Above the ground", "🌻", new Backdrop(Place.Garden))),
                .. above.Select(Data),
                Only(Title("Under the ground", "🥕", new Backdrop(Place.Garden), WholeStage.Of("cut earth").At(0, 430 - GrassAt * 1.7f).Sized(1.7f))),
                .. under.Select(Data),
                Only(below),
                Only(Above()),
                Only(below.Copy()),
            ],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
        };
        // The stage node is the same object that the part holds as s_parent, so it must be passed
        // on and not built again. The pages are read back from data, which keeps their number and
        // order equal to the list above.
        return On(Place.Garden, Scene(part, part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
    }

    /// <summary>
    /// Three story pages about the mouse's search, and then a game in which animals are dragged to
    /// their homes. An answer such as "bee,hive" names first the animal and then the home, spelled
    /// as in animals and homes. The questions have an order of their own: the bee is asked first,
    /// although the hive is third among the homes. So questions and homes are tied by name, but
    /// homes and inside by position.
    /// </summary>
    public Node V5()
    {
        // Each home stands where it belongs, and somebody is glad when its owner comes.
        (string Name, Sprite Picture, float X, float Y, float Size, Node Glad)[] homes =
        [
            ("burrow", "dug hole", -740, 50, 390, AsOne(Pic("💤", 150, 200, 160))),
            ("nest", "🪺", -230, 84, 430, Pic("🐣", 150, 130, 160).Wobbles(12, .3f)),
            ("hive", "beehive", 240, 110, 430, Pic("🎶", 170, 190, 160)),
            ("kennel", Kennel, 740, -60, 450, Friend("mouse", -150, Pose.Wave, .5f, -200)),
        ];
        (string Name, Sprite Picture)[] animals = [("dog", "🐕"), ("bird", "🐦"), ("badger", Badger), ("bee", "🐝"), ("cat", "🐈"), ("frog", "🐸")];
        (string Words, string Line, string Answer, string Reply)[] asked =
        [
            ("sweet and loud", "She's been to a hundred flowers today.", "bee,hive", "Her sisters are dancing."),
            ("under the ground", "The badger is looking for his front door.", "badger,burrow", "He's under the ground, and he's happy."),
            ("full of eggs", "Her eggs are getting cold.", "bird,nest", "Now they're warm again."),
            ("made of wood", "He has a bone and no roof.", "dog,kennel", "And guess who lives upstairs: me!"),
        ];
        (string Line, Node Page)[] told =
        [
            ("My burrow is full of water. I need a new home.",
                Page(
                    new Backdrop(Place.Forest, Mood.Rain),
                    // It runs out of the hole in the slope, and his bed comes with it.
                    Oval(480, -300, 1560, 1060, "#86D56B", "#4FAE55"), Dug(480, 0, 560, 520), Pic("tufts", 0, -250, 420), Pic("tufts", 880, -210, 380),
                    Cut("M -170 0 C -180 150 -330 230 -420 420 L 420 420 C 330 230 180 150 170 0 C 60 -30 -60 -30 -170 0 Z", 20, "#A5E2FA", "#58B4EA").At(480, -60),
                    AsOne(new[] { -110f, -20, 80 }.Select((x, i) => Stroke($"M {x} {20 + i * 16} C {x} 150 {x * 1.6f:0} 230 {x * 2.4f:0} 350", 12, "#E9FAFF").At(480, -60))),
                    Oval(420, -430, 1500, 330, "#8FD8F8", "#3F9FE2"),
                    AsOne(Pic("🛏️", 0, 0, 520).Floating(), Pic("🧸", -40, 110, 190)).At(460, 40).Sized(.5f).Moves(300, -230, .3f, 1.5f).Grows(2, .3f, 1.5f).Wobbles(5, 1.9f, .4f),
                    Friend("mouse", -480, Pose.Carry, 1.3f, holds: "🧳"))),
            ("The bird's nest is nice, but I feel sick up here.",
                View(Place.Forest, 1.5f, 0, 200,
                    Near("oak", 60, -60, 2000),
                    Friend("mouse", 60, Pose.Sit, 1.4f, -180).Floating().Meant().Feels(Feeling.Sick).Turns(9, .3f, .7f).Turns(-9, 1, .9f).Turns(9, 1.9f, .9f).Turns(0, 2.8f, .5f),
                    Pic("🪺", 60, -200, 900))),
            ("The beehive? No, thank you!",
                Page(Place.Forest,
                    Pic("beehive", 560, -140, 560),
                    Friend("mouse", 330, Pose.Run, 1.3f).Moves(-500, Kit.Ground, .3f, 2.2f),
                    Pic("🐝", 500, 60, 150).Moves(-240, 60, .4f, 2.2f),
                    Pic("🐝", 620, 190, 130).Moves(-120, 190, .5f, 2.2f))),
        ];
        // Something small crosses the stage above the homes, from -900 to 900, starting at .2 and
        // taking 6. Its group has no size and stands at 0, so the numbers are measured from
        // wherever the "models" group is.
        static Node Passing(Sprite who) => Group("passing", 0, 0, 0, 0, Pic(who, -900, 240, 110).Moves(900, 260, .2f, 6));
        // Whoever has come home is seen there from close by.
        Node[] inside =
        [
            Den(1.1f, 0, Friend(Badger, 60, Pose.Sleep, 1.6f), Pic("💤", 420, 170, 260), Pic("🪱", -560, -230, 300)),
            View(Place.Forest, 1.5f, 0, 60, Pic("🪺", 60, -190, 1000), Pic("🐦", 60, 110, 620), Pic("🐣", 430, 30, 260).Wobbles(12, .3f)),
            Page(Place.Garden, Box(0, 0, 2000, 1200, 0, "#F6B93B", "#D98E1F"), Pic("honeycomb", -480, 60, 900).Floating(), Pic("honeycomb", 480, 60, 900).Floating(),
                AsOne(SideBySide(3, 520).Select((x, i) => Pic("🐝", x, i % 2 * 150 - 90, 430).Bobs(0, 90, .1f + i * .2f).Bobs(0, 90, 1 + i * .2f))), Pic("🎶", 430, 360, 200)),
            View(Place.Garden, Mood.Evening, 1.4f, 0, 40, Pic(Kennel, 60, 0, 1150), Group("window", 60, 210, 240, 240, new Mask { Radius = 120 }, new Shape { Color = "#FFE9A8", Oval = true }, Friend("mouse", 0, Pose.Stand, .9f, -300).Feels(Feeling.Happy).Meant()),
                Friend("🐕", 60, Pose.Sit, 1.1f, -430), Pic("🦴", 480, -350, 230)),
        ];
        // Pairs by position: the first inside picture, the den, belongs to the burrow, the second
        // to the nest, and so on. Zip stops at the shorter list, so a fifth home without a picture
        // would get nothing, and no error would tell. The tuple is a copy, but Glad is the same
        // node that is later placed in the home, so what is added here appears there. The pictures
        // themselves also go into the scene, at its end.
        foreach (var (home, near) in homes.Zip(inside)) home.Glad.Add(new Brings { what = Later(near) });
        // Built once as an array, because the quiz and the homes in the scene must hold the very
        // same nodes. A lazy query would make new ones at each reading, and the quiz would then
        // know slots that aren't on the stage. They have no colour, just a place of 220 by 220, a
        // little to the right of the home's middle and below it.
        Node[] slots = [.. homes.Select(h => Group(h.Name, 20, -20, 220, 220, new Shape { Color = Color.Clear }))];
        // Starts with the words of the first question, so asked must not be empty. The quiz takes
        // the label out of this node and the scene shows the node itself; a second Text call for
        // the scene would leave the quiz with a label that nobody sees.
        var prompt = Text(asked[0].Words, 66, 60, 430, 700, weight: 800);
        // Problems, replies, sound and prompt words all come from asked in one order, and the
        // cards and their nodes from animals, so one index fits each set. Sorted, the six x values
        // are 224 apart, and cards of 220 leave gaps of 4. Dog stands at -560, or -660 on the
        // stage, as the row is shifted by -100. Zip drops an animal that has no x, so a new one
        // needs a new number. The dog alone gets a bone; the others pass null in its place.
        var quiz = new C9_L05_V5_Drag
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            txt = [.. asked.Select(a => a.Reply)],
            sound = Spoken(asked.Select(a => a.Reply)),
            txt_pro = [.. asked.Select(a => a.Words)],
            _pro = prompt.Get<Label>(),
            dragItems = [.. animals.Select(a => new Card { _identifier = a.Name })],
            dragItemList = [.. animals.Zip(
                // Cat and frog stay, so that nobody is left alone.
                new[] { -560, -112, 112, 560, -336, 336 },
                (a, x) => Group(a.Name, x, 0, 220, 240, new Shape { Color = Color.Clear }, Pic(a.Picture, 0, 5, 258), a.Name == "dog" ? Pic("🦴", -90, -75, 125) : null, WrongSign(130)))],
            slotItems = [.. homes.Select(h => new Card { _identifier = h.Name })],
            slotItemList = slots,
            s_parent = Group("behind", 0, 120, 0, 0),
            s_obj = [Later(Passing("🦋")), Later(Passing("🍃")), Later(Passing("🕊️"))],
        };
        // Puts the quiz's own nodes on the stage, and their order decides what lies on top:
        // s_parent is furthest back and the inside pictures are in front. Among the homes, the
        // tree, branches and bank come before the homes that stand on them. The bank is 1700 wide
        // around -1130 and ends at -280, so the burrow, whose right edge is at -545, lies within
        // it. A home holds its picture, then its slot, then under "border" whatever is glad.
        var game = On(Place.Forest, Scene(quiz,
            quiz.s_parent,
            Group("homes", 0, 0, 0, 0,
            [
                // Nest and hive are on branches of one tree, and the burrow goes into a bank.
                Pic("scenery/oak", 5, 110, 1220).Floating(),
                Stroke("M 0 0 C -120 -10 -220 -40 -420 -70", 40, "#B9804C", "#7E4E29").At(0, -130), Stroke("M 0 0 C 120 -10 220 -40 430 -50", 40, "#B9804C", "#7E4E29").At(10, -130),
                Oval(-1130, -280, 1700, 1180, "#86D56B", "#4FAE55"),
                .. homes.Zip(slots, (h, slot) => Group("home", h.X, h.Y, h.Size, h.Size, Pic(h.Picture, 0, 0, h.Size), slot, Later("border", AsOne(h.Glad)))),
            ]),
            Group("cards", -100, -290, 0, 0, quiz.dragItemList),
            Group("prompt", 0, 0, 0, 0, Panel("paper", 60, 430, 760, 110, "#FFF3C9"), prompt),
            Group("models", 0, 0, 0, 0, quiz.s_obj),
            AsOne(inside)));
        // The empty frame at the end stands for the game, which has no line to read or hear. With
        // it there are four frames for the four pages returned below; without it the game's page
        // would have no frame at its index.
        var part = new C9_L05_V5 { frames = [.. told.Select(t => new FrameModel { contentList = [t.Line], clipList = [Spoken(t.Line)] }), new()] };
        // The game comes last, wrapped in Later, in the place of the empty frame. A new story page
        // goes into told, which lengthens frames and pages together.
        return Scene(part, [.. told.Select(t => t.Page), Later(game)]);
    }

    /// <summary>
    /// Four lines of a song, each with its own stage. In the third, carrot and potato leaves take
    /// turns by even and odd i and swing one after another: the turns of a plant begin .4 apart and
    /// last .3, so they don't run into each other. Each plant starts .2 after the one before, so
    /// the last one, i = 3, turns at .6, 1 and 1.4 and is still at 1.7.
    /// </summary>
    public Node V6() => Song("bear",
        ("Who lives under the ground, ground, ground?",
            Den(1, 0, Friend("bear", -420, Pose.Dance, 1.1f), Friend("fox", 60, Pose.Dance, 1.05f), Friend("pip", 520, Pose.Dance, 1.1f))),
        ("Badgers and chipmunks, safe and sound!",
            Bedroom(InBed(Badger, -560, -130, .85f), InBed(Chipmunk, 560, -130, .85f), Friend("bear", 0, Pose.Sing, .95f, -430))),
        ("What's growing under the ground, ground, ground?",
            Page(Place.Garden,
            [
                Friend("bear", -620, Pose.Listen, 1.05f),
                .. SideBySide(4, 260).Select((x, i) => Leaves(i % 2 == 0 ? "🥕" : "🥔", 260 + x, -250, 260)
                    .Turns(14, i * .2f, .3f)
                    .Turns(-14, .4f + i * .2f, .3f)
                    .Turns(14, .8f + i * .2f, .3f)),
            ])),
        ("Ginger and roots, all fat and round!",
            Page(Place.Kitchen,
                Friend("panda", -470, Pose.Dance, .95f), Friend("fox", 470, Pose.Dance, .95f),
                Pic(Ginger, 0, -110, 620).Wobbles(5, .3f).Wobbles(5, 1.3f), Friend("bear", 0, Pose.Cheer, .6f, 60).Meant())));

    /// <summary>
    /// A quiz with eight cupboards, and each of them is the answer to one question. The questions
    /// come in another order than the cupboards, and they find them by name. The pictures in Shows
    /// go by position and follow the questions: chipmunk, burrow, ground, ginger, root, both,
    /// potato, worm. If a question is moved, its picture has to move too.
    /// </summary>
    public Node V7()
    {
        // Something else is in there, too.
        (string Name, Sprite Picture, Sprite With)[] cupboards =
        [
            ("ground", PictureOf("ground"), "🐌"), ("chipmunk", PictureOf("chipmunk"), "🌰"), ("both", PictureOf("both"), "😋"), ("potato", "🥔", "🍟"),
            ("worm", "🪱", "🎩"), ("burrow", PictureOf("burrow"), Badger), ("ginger", PictureOf("ginger"), "🍪"), ("root", PictureOf("root"), "💧"),
        ];
        // These must be constants, because Open is a static local function and can't use ordinary
        // locals of the method. All three faces of a cupboard take their size from here. InRows is
        // given 352, which is 22 more, so a larger cupboard needs a larger number there too.
        const float width = 330, height = 330;
        // An open cupboard, used for both outcomes: the shelf in the given colour, then the thing,
        // then the extras over it, so a cross or a second guest isn't hidden. The name, "right" or
        // "wrong", goes to Later, while the group inside has none. The front with the door is made
        // separately and is called "init".
        static Node Open(string name, Color colour, Sprite picture, params IEnumerable<IPiece?> with) => Later(name, Group("", 0, 0, width, height,
            [new Shape { Color = colour, Radius = 30, Border = 16, BorderColor = "#C98E5C" }, Pic(picture, 0, 0, 250), .. with]));
        // The name is the key for card, node and question, and it is also read aloud: "ground"
        // becomes "Ground!" in writing. It must have at least one letter, as the first is taken by
        // index. On the closed front the door reaches from -165 to 11, and a picture of 270 at 14
        // looks out above it by 138. Burrow and worm are raised to 58 and show 182, a little
        // beyond the cupboard's top at 165.
        var part = new CardQuiz_v7
        {
            cards = [.. cupboards.Select(c => new Card
            {
                _identifier = c.Name,
                _rightdescription = $"{char.ToUpperInvariant(c.Name[0])}{c.Name[1..]}!",
                _rightaudio = Spoken($"{c.Name}!"),
            })],
            cardTransList =
            [
                .. cupboards.Zip(InRows(8, 4, 352, 352, 195, 60), (c, at) => Group(c.Name, at.X, at.Y, width, height,
                    Open("right", "#FFF6E4", c.Picture, Pic(c.With, 40, -20, 60).Comes(.4f).Moves(95, -85, .5f, .4f).Grows(2.2f, .5f, .4f)),
                    Open("wrong", "#F7C6C0",
                        c.Picture,
                        Flat("stroke", 0, 0, 26, 190, Color.Red, 13).Turned(45),
                        Flat("stroke", 0, 0, 26, 190, Color.Red, 13).Turned(-45)),
                    // Ears, leaves or a head look out above the door.
                    Named("init", Group("", 0, 0, width, height,
                        new Shape { Color = "#FFF6E4", Radius = 30, Border = 16, BorderColor = "#C98E5C", Shadow = 10 },
                        Pic(c.Picture, 0, c.Name is "burrow" or "worm" ? 58 : 14, 270),
                        Box(0, -77, width, 176, 30, "#E0A878", "#C98E5C"),
                        Flat("panel", 0, -77, 260, 110, "#D39A68", 20),
                        Oval(118, -77, 34, 34, "#FFD54A"))))),
            ],
            problems =
            [
                Ask("Where's the animal with nuts in its cheeks?", "chipmunk"),
                Ask("Badger lives in it, and he locks the door at night.", "burrow"),
                Ask("You stand on it, and worms live in it.", "ground"),
                Ask("It's brown, it's hot, and it looks like a hand.", "ginger"),
                Ask("The tree drinks with it.", "root"),
                Ask("Bear wants one, and so does Badger. They take …", "both"),
                Ask("Chips are made from it.", "potato"),
                Ask("He still doesn't know which end is his head.", "worm"),
            ],
        };
        // Behind each door there's more than fits into it.
        return On(Place.Kitchen, Scene(part,
        [
            Host(),
            .. part.cardTransList,
            .. part.Shows(
                Den(1.1f, 0, Friend(Chipmunk, 60, Pose.Hold, 1.9f, -430, "🌰")),
                View(Place.Meadow, Mood.Night, 1.3f, 0, 40, Oval(200, -330, 1500, 900, "#6DB85A", "#3F8E4A"), Dug(200, -180, 760, 720), Friend(Badger, 200, Pose.Wave, 1.15f, -410), Pic("🔑", -330, -160, 330).Wobbles(12, .3f)),
                Tunnel(Friend("pip", -200, Pose.Jump, .75f, 205), Pic("🪱", 200, -150, 620).Bobs(0, 60, .3f)),
                Page(Place.Kitchen, Friend("bear", -300, Pose.ShakeHands, 1.3f, -420), Pic(Ginger, 300, -60, 700).Wobbles(8, .2f)),
                Tunnel(Pic("🌳", 100, 390, 420), Pic("🥤", 110, -190, 420), Roots(100, 200, 300), Pic("💧", 60, -60, 110).Moves(90, 330, .3f, 1.2f), Friend(Badger, -480, Pose.Stand, 1.1f, -400)),
                Page(Place.Kitchen, Friend("bear", -330, Pose.Eat, 1.25f, -420, "🍎"), Friend(Badger, 260, Pose.Cheer, 1.3f, -420), Pic("🍏", 620, -250, 260)),
                Page(Place.Kitchen, Hole(-330), Friend(Badger, -330, Pose.Cheer, 1.1f, -345), Pic("🥔", 110, -210, 400), Pic("🍟", 580, -90, 600)),
                Passage(Pic("🪱", 60, -60, 860).Turns(180, .5f, .6f), Pic("🎩", -480, -260, 330), Pic("❓", 620, 230, 230).Comes(.3f))),
        ]));
    }
}
