/*
 * Describes the snowman lesson, draws its hero in his many forms and builds a journey, a story and
 * a quiz with him. Paint registers pictures under constant names when the assembly loads, and
 * Words refers to them by the same constants. Snowman, Drop, Cloud and Flake return fresh nodes
 * with a Hat on top, and V1, V4 and V5 put them into landscapes. Their size is a factor multiplied
 * into the measures by hand, so a new piece must be scaled the same way. Snowman, Puddle and
 * Vapour take a position, while Drop, Cloud and Flake are centred on 0, 0 and need a group to
 * place them.
 */
namespace Kestova.Camps;

/// <summary>A snowman melts, travels to the sea and the sky, and comes home as snow. He never loses his hat.</summary>
public sealed partial class C11_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where does the snowman go?", "⛄");

    /// <summary>
    /// Goes entry by entry with Hosts, nine in both. The fifth pair, Place.Snow and jun, is what V5
    /// hands to AskOnPages, and the eighth, the classroom and the owl, is the setting of V8. Add or
    /// remove an entry in both lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Kitchen,
        Place.Laboratory,
        Place.LivingRoom,
        Place.Snow,
        Place.Snow,
        Place.Snow,
        Place.Classroom,
        Place.Snow,
    ];

    /// <summary>
    /// In the order of Places: the fourth, fox, is the first to speak in V4, and the fourth place
    /// is the living room he leads the snowman to.
    /// </summary>
    public override string[] Hosts => ["mei", "owl", "pip", "fox", "jun", "panda", "mei", "owl", "mei"];

    /// <summary>
    /// The first string is the word, spelled as in the answers of V5 and V9. The second names a
    /// picture: Paint draws five of these, while Steam and AboveZero refer to pictures it does not
    /// paint.
    /// </summary>
    public override Word[] Words =>
    [
        new("melt", Melt),
        new("freeze", Freeze),
        new("steam", Steam),
        new("heat", Heat),
        new("solid", Solid),
        new("liquid", Liquid),
        new("above zero", AboveZero),
    ];

    public override Phrase[] Phrases => ["If it gets warm, the snowman melts.", "If you boil water, it turns into steam.", "Where has he gone?"];

    public override Phrase[] Tale => ["The snowman melts, flies away as a cloud and comes back next winter as snow.", "\"Did you miss me?\""];

    /// <summary>
    /// These strings are keys: a drawing is registered under one and asked for by the same one. Use
    /// the constant, because a mistyped literal would still compile.
    /// </summary>
    const string Melt = "snowman in a pool", Freeze = "duck on half a lake", Steam = "kettle", Heat = "socks over a fire";
    const string Solid = "Mouse knocks on a brick", Liquid = "milk out of a jug";
    /// <summary>
    /// V5 puts this name together from a number, "thermometer " and 5, so a change here must be
    /// made there too.
    /// </summary>
    const string AboveZero = "thermometer 5", Breath = "snowflake with a hat";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are known
    /// before a lesson asks for them. The attribute demands a static method without parameters or
    /// result that is at least internal. The drawings are passed as lambdas, so none is built until
    /// its lambda is called.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // With half of him left, the body is about 373 wide and 131 high, well inside the puddle's
        // 590. He comes after the puddle so that he stands in it and not behind it.
        Sprite.Paint(Melt, () =>
        [
            Pic("☀️", -210, 210, 170),
            Oval(0, -210, 590, 150, "#BFE9FF", "#6CC0F4"),
            Snowman(0, -190, 1.05f, .5f, -1),
        ]);
        // The halves of the lake are 310 wide at x 150 and -150, so they overlap by 10 and no sky
        // shows between them. They come after the sky and cover its lowest 60.
        Sprite.Paint(Freeze, () =>
        [
            new Mask { Radius = 70 },
            Box(0, 150, 600, 320, 0, "#CFE9FF"),
            Box(150, -130, 310, 360, 0, "#4FB2F2", "#2F87CC"),
            Box(-150, -130, 310, 360, 0, "#F4FBFF", "#BFE1F5"),
            Stroke("M 0 0 L 60 50 L 30 110 M 60 50 L 130 60", 9, "#8FC3E0").At(-230, -40),
            Pic("🦆", 60, 30, 330),
            Pic("❄️", -190, 190, 140),
        ]);
        // The socks are 230 high around y 110 and reach up to 225, which makes them touch the line
        // at 230. The fire comes last and lies over the lower ends of the waves.
        Sprite.Paint(Heat, () =>
        [
            Box(0, 230, 560, 14, 7, "#8A5A3C"),
            Pic("🧦", -110, 110, 230),
            Pic("🧦", 120, 110, 230),
            Stroke("M 0 0 Q 40 40 0 80 Q -40 120 0 160", 18, "#FF6B4A").At(-190, 20),
            Stroke("M 0 0 Q 40 40 0 80 Q -40 120 0 160", 18, "#FF6B4A").At(10, 0),
            Stroke("M 0 0 Q 40 40 0 80 Q -40 120 0 160", 18, "#FF6B4A").At(210, 20),
            Pic("campfire", 0, -170, 290),
        ]);
        // The mouse's foot is set to -280, because the brick ends at about -110 - 165 = -275 and
        // both should stand on one ground.
        Sprite.Paint(Solid, () =>
        [
            Pic("🧱", 140, -110, 330),
            Friend("mouse", -110, Pose.Point, 1.35f, -280),
            Text("toc!", 90, 150, 130, 260, weight: 800),
        ]);
        // At 1.5 the flake reaches from -240 up to about 356 with its hat. Lowering it by 60
        // centres it, from -300 to 296.
        Sprite.Paint(Breath, () => [AsOne(Flake(1.5f)).At(0, -60)]);
        // The stream runs from y 190 down to -70, while the glass begins near -5, so the milk
        // reaches into it. It must come after the glass to be seen there.
        Sprite.Paint(Liquid, () =>
        [
            Pic("🥛", 90, -150, 290),
            Box(60, 60, 44, 260, 22, Color.White, "#E4ECF5"),
            Cut("M -110 -130 L 110 -130 L 130 130 Q 0 170 -130 130 Z", 20, "#8FD0FF", "#3D9BFF").At(-90, 130).Turned(-60),
        ]);
    }

    /// <summary>With his black hat and his carrot. He may have melted, so much of him is left.</summary>
    static Node Snowman(float x, float foot, float size, float left = 1, float smile = 1, bool nose = true)
    {
        // As he melts, the body gets lower and wider: left 1 gives 280 by 250, left .4 gives 370
        // by 100.
        var (wide, high) = (280 + (1 - left) * 150, 250 * left);
        // Centre of the head, measured up from the foot: 215 + 85 = 300 for a whole snowman of
        // size 1. The head's lower edge is then at 205, inside a body that ends at 250. With left
        // .2 it is at 33, inside one that ends at 50, so head and body stay joined while he melts.
        var head = foot + (high * .86f + 85) * size;
        // Offsets are written for size 1 and count from the centre of the head, so the face sinks
        // with it. The offset alone is scaled here; the pieces bring their own scaled sizes.
        Node At(Node piece, float dx, float dy) => piece.At(x + dx * size, head + dy * size);
        // Later pieces lie over earlier ones, so the hat comes last. The group itself stays at 0,
        // 0 because its pieces already include x and foot. Without a nose, a null takes its place
        // in the list. smile multiplies the bend of the mouth, so -1 turns it the other way.
        return Group("snowman", 0, 0, 0, 0,
            Oval(x, foot + high / 2 * size, wide * size, high * size, "#FFFFFF", "#D3E6F6"),
            Oval(x, head, 200 * size, 190 * size, "#FFFFFF", "#E3EFFA"),
            At(Oval(0, 0, 22 * size, 28 * size, Color.Ink), -38, 24),
            At(Oval(0, 0, 22 * size, 28 * size, Color.Ink), 38, 24),
            !nose ? null : At(
                Cut(
                    $"M {Point(-10 * size, -14 * size)} L {Point(70 * size, 4 * size)} L {Point(-10 * size, 16 * size)} Z",
                    6 * size, "#FF9A3D", "#F27F1E"),
                4, -4),
            At(Stroke($"M {Point(-34 * size, 0)} Q {Point(0, 34 * smile * size)} {Point(34 * size, 0)}", 9 * size, Color.Ink), 0, -42),
            Hat(x, head + 112 * size, size));
    }

    /// <summary>
    /// y is the middle of the brim, not of the whole hat. The crown rises 116 * size from there,
    /// and the red band, from 10 to 34 at size 1, comes last to lie over the crown's foot.
    /// </summary>
    static Node Hat(float x, float y, float size) => Group("hat", x, y, 0, 0,
        Box(0, 0, 190 * size, 26 * size, 12 * size, "#3B4253", "#262C3A"),
        Box(0, 58 * size, 124 * size, 116 * size, 16 * size, "#4A5268", "#262C3A"),
        Box(0, 22 * size, 124 * size, 24 * size, 4, Color.Red));

    /// <summary>
    /// Negative y points up in the path, unlike in the other coordinates. The tip is therefore 130
    /// * size above the centre and the brim at 118 * size, so the crown covers the point.
    /// </summary>
    static Node Drop(float size, float smile = 1) => Group("drop", 0, 0, 0, 0,
        Cut(
            $"M {Point(0, -130 * size)} Q {Point(110 * size, 0)} {Point(70 * size, 70 * size)} Q {Point(0, 130 * size)} {Point(-70 * size, 70 * size)} "
                + $"Q {Point(-110 * size, 0)} {Point(0, -130 * size)} Z",
            12 * size, "#8FDCFF", "#2F9BE8"),
        Oval(-28 * size, -30 * size, 20 * size, 26 * size, Color.Ink),
        Oval(28 * size, -30 * size, 20 * size, 26 * size, Color.Ink),
        Stroke($"M {Point(-24 * size, 0)} Q {Point(0, 26 * smile * size)} {Point(24 * size, 0)}", 8 * size, Color.Ink).At(0, -58 * size),
        Hat(0, 118 * size, .8f * size));

    /// <summary>
    /// The large middle puff comes after the two at the sides and covers their inner edges, which
    /// would otherwise run through the face. It ends at 135 * size, and the brim sits just below
    /// that, at 128 * size.
    /// </summary>
    static Node Cloud(float size) => Group("cloud", 0, 0, 0, 0,
        Oval(-110 * size, -10 * size, 190 * size, 170 * size, "#FFFFFF", "#DCE8F5"),
        Oval(110 * size, -10 * size, 190 * size, 170 * size, "#FFFFFF", "#DCE8F5"),
        Oval(0, 20 * size, 260 * size, 230 * size, "#FFFFFF", "#E6EFF9"),
        Oval(-46 * size, 0, 28 * size, 36 * size, Color.Ink),
        Oval(46 * size, 0, 28 * size, 36 * size, Color.Ink),
        Stroke($"M {Point(-30 * size, 0)} Q {Point(0, 30 * size)} {Point(30 * size, 0)}", 10 * size, Color.Ink).At(0, -36 * size),
        Hat(0, 128 * size, size));

    /// <summary>
    /// The pale oval hides the middle of the snowflake picture, so the face does not get lost among
    /// its arms. The mouth is an oval, hence no smile to set.
    /// </summary>
    static Node Flake(float size) => Group("snowflake", 0, 0, 0, 0,
        Pic("❄️", 0, 0, 320 * size),
        Oval(0, 0, 130 * size, 130 * size, "#F4FBFF"),
        Oval(-26 * size, 10 * size, 18 * size, 24 * size, Color.Ink),
        Oval(26 * size, 10 * size, 18 * size, 24 * size, Color.Ink),
        Oval(0, -26 * size, 26 * size, 20 * size, Color.Ink),
        Hat(0, 150 * size, .75f * size));

    /// <summary>
    /// The height follows from the width, 1000 giving 170. y is the middle, so a snowman whose foot
    /// has the same y stands in the water, not behind it.
    /// </summary>
    static Node Puddle(float x, float y, float width) => Oval(x, y, width, width * .17f, "#BFE9FF", "#6CC0F4");

    /// <summary>Soft white puffs, the higher the larger and the thinner.</summary>
    static Node Vapour(float x, float y, float size) => AsOne(Enumerable.Range(0, 7).Select(i =>
    {
        // Even puffs go to the left and odd ones to the right, a little farther each time. At size
        // 1 the first is 20 to the left and 90 wide, the seventh 86 to the left, 324 up and 246
        // wide. Each drifts up by 50 * size, with a delay that grows from .1 to .4.
        var (aside, up, wide) = (x + (i % 2 * 2 - 1) * (20 + i * 11) * size, y + i * 54 * size, (90 + i * 26) * size);
        return Oval(aside, up, wide, wide * .86f, Color.White, "#E8F0F8").Moves(aside, up + 50 * size, .1f + i * .05f, 2);
    }));

    // He goes round the world, and every line is another place.
    public Node V1()
    {
        // The land under the snow. In V4 a local function of the same name draws the snowman
        // himself, so take care when moving code between the two.
        static Node Snow(Mood mood, float zoom = 1.3f) => Landscape(new(Place.Snow, mood), zoom, 0, 30);
        // Children share one size and floor, so an entry of the journey gives only place, pose
        // and, if needed, feeling.
        static Node Child(string who, float x, Pose pose, Feeling feeling = Feeling.None) => Friend(who, x, pose, 1.2f, Feet).Feels(feeling);
        (string Who, string Line, float X, float Y, Node Look, Node Where, Node[] Around)[] journey =
        [
            ("panda happy", "Good morning! Isn't it beautifully cold?", 0, 0, Snowman(0, Feet, 1.4f), Snow(Mood.Snow),
                [Child("mei", -560, Pose.Wave), Child("jun", 560, Pose.Clap)]),
            ("mei worried", "Snowman, the sun is coming out!", 0, 0, Snowman(0, Feet, 1.4f), Snow(Mood.Day),
                [Pic("☀️", 620, 600, 330).Moves(620, 330, .1f, 1.2f), Child("mei", -560, Pose.PointUp, Feeling.Worried), Child("jun", 480, Pose.Head)]),
            ("panda", "If it gets warm, I melt. Don't worry!", 0, 0, AsOne(Puddle(0, -390, 820), Snowman(0, -390, 1.4f, .4f)), Snow(Mood.Day, 1.5f),
                [Pic("☀️", 330, 330, 330), Child("mei", -600, Pose.Shoulders, Feeling.Sad), Child("jun", 640, Pose.Shoulders, Feeling.Sad)]),
            ("jun surprised", "Where has he gone?", 330, -130, Drop(1.6f), Landscape(Place.River, 1.4f, 0, 40),
                [Child("jun", -300, Pose.Think), Child("mei", -680, Pose.Eyes)]),
            ("panda", "Wheee! I'm liquid now, and I can swim!", 60, -40, Drop(2.1f), Landscape(Place.OpenSea, 1.2f),
                [Pic("💦", -330, -160, 330), Pic("🐠", 560, -160, 330).Bobs(0, 130, .3f), Pic("🐠", 800, 60, 230).Bobs(0, 100, .8f)]),
            ("panda", "Hello, whale! I used to have a carrot nose.", -430, 0, Drop(1.7f), Landscape(Place.UnderSea, 1.1f),
                [Pic("🐋", 360, -30, 980)]),
            ("panda", "Oh, this heat! I'm getting lighter and lighter …", 0, 160, Drop(1.4f), Landscape(new(Place.Beach, Mood.Evening), 1.2f, 0, 160),
                [Pic("☀️", 620, 300, 420), Vapour(0, -340, .75f)]),
            ("panda happy", "I can fly! I can see Mei's house!", 130, 170, Cloud(1.4f), Landscape(Place.Hills, 1.1f),
                [Pic("🏡", -560, -230, 400)]),
            ("panda", "It isn't above zero any more. Down I go!", 60, 0, Flake(2.1f), Snow(Mood.Night | Mood.Snow, 1.1f),
                [Pic("🏡", -600, -210, 460), Pic("❄️", 560, 300, 170).Moves(520, -300, 0, 3), Pic("❄️", -300, 330, 130).Moves(-330, -300, 0, 3.4f)]),
            ("panda happy", "Here I am. Did you miss me?", 0, 0, AsOne(), Snow(Mood.Snow, 1.5f),
                [Snowman(0, Feet, 1.5f), Child("mei", -430, Pose.Cheer), Child("jun", 440, Pose.Cheer), Pic("🥕", -700, -290, 200), Pic("🥕", 740, -290, 200)]),
        ];
        // The lists made from journey below, of lines, stops, figures, lands and surroundings,
        // match by position. A new station therefore needs one new entry in journey and nothing
        // else.
        var part = new C11_L06_V1();
        Tell(part, [.. journey.Select(j => (j.Who, j.Line))]);
        // A stop carries the place, so Drop, Cloud and Flake can be drawn around 0, 0 and still
        // appear at X and Y. Snowman brings his own foot, which is why his lines have 0, 0. The
        // first stop has scale 0 and is where the traveller already stands.
        part.poslist = [.. journey.Select((j, i) => new PosList
        {
            _pos = Group("stop", j.X, j.Y, 0, 0),
            _time = .5f,
            _scale = i == 0 ? 0 : .004f,
        })];
        // land comes after the traveller in the Scene, and Lowered puts it beneath him, or it
        // would cover him. ByLine takes a list of nodes for each line, so the single Where is
        // wrapped in an array.
        var land = Shots.ByLine(0, [.. journey.Select(j => new[] { j.Where })]);
        land.Lowered = true;
        // On the last line the traveller's look is an empty AsOne(), because the snowman who is
        // home again stands in Around. The stops placed here are the same nodes that poslist
        // holds, so poslist has to be filled first.
        return Scene(part,
        [
            Group("traveller", journey[0].X, journey[0].Y, 0, 0, Shots.ByLine(0, [.. journey.Select(j => new[] { j.Look })])),
            land,
            Shots.ByLine(0, [.. journey.Select(j => j.Around)]),
            .. part.poslist.Select(p => p._pos),
        ]);
    }

    /// <summary>
    /// Over the seven pages left goes 1, 1, 1, .4, .3, .5, .8: he melts by the fire and grows again
    /// in the fridge. Keep these in step with what is said.
    /// </summary>
    public Node V4()
    {
        // x belongs to the group and foot to the figure inside, so Moves(400, 0, …) slides him
        // across without lifting him. A foot of -190 sinks him a little into the sofa, and -130
        // sets him on the fridge's lower shelf, whose top is at -131.
        static Node Snow(float x,
            float size, float left = 1, float smile = 1,
            float foot = -330) => Group("his place", x, 0, 0, 0, Snowman(0, foot, size, left, smile));
        // The boxes count from the group's x of 330, which is also where Snow seats him. Two pages
        // call this, and each gets a sofa of its own.
        static Node Sofa() => Group("sofa", 330, 0, 0, 0,
            Box(0, -110, 640, 330, 70, "#FF8F70", "#E86A50"),
            Box(0, -230, 700, 150, 50, "#FFA487", "#F07B5E"),
            Box(-340, -190, 110, 250, 50, "#FF8F70", "#E86A50"),
            Box(340, -190, 110, 250, 50, "#FF8F70", "#E86A50"));
        // Pages list their pictures from back to front: sofa, wet patch, snowman. On the last page
        // Cold gets "empty glass" for the milk, which explains both mum's question and why he has
        // grown from .5 to .8.
        return Story(
            ([("fox worried", "Poor Snowman, you're so cold! Come inside!")],
                Page(Place.Snow, Snow(300, 1.25f), Friend("fox", -280, Pose.Pull, 1.25f).AtIt(), Pic("🏡", -760, -60, 330))),
            ([("panda", "I like it cold. But how kind of you!")],
                Page(Place.Snow, Snow(200, 1.45f), Friend("fox", -380, Pose.Clap, 1.25f), Pic("🏡", -760, -60, 330))),
            ([("fox", "Sit here. The heat is wonderful!")],
                Page(Place.LivingRoom, Sofa(), Snow(330, 1, 1, 1, -190), Pic("fireplace", -130, -190, 400), Friend("fox", -500, Pose.Point, 1.25f))),
            ([("panda", "Fox … your sofa is getting higher.")],
                Page(Place.LivingRoom,
                    Sofa(),
                    Oval(330, -165, 420, 70, "#9ADCF5"),
                    Snow(330, .95f, .4f, -1, -190),
                    Pic("fireplace", -130, -190, 400),
                    Friend("fox", -500, Pose.SitOnTheGround, 1.25f))),
            ([("fox scared", "No, you're getting smaller! Quick, into the fridge!")],
                Page(Place.LivingRoom,
                    Friend("fox", -330, Pose.Run, 1.3f).Walks(140, .2f),
                    Snow(-70, .55f, .3f, -1, -230).Moves(400, 0, .2f, 1.4f),
                    Pic("💧", -420, -290, 90),
                    Pic("💧", -560, -300, 70))),
            ([("panda happy", "Ah! Close the door, please.")],
                Page(Place.Kitchen, Cold(), Snow(290, .72f, .5f, 1, -130), Friend("fox", -330, Pose.Shoulders, 1.25f).Feels(Feeling.Tired))),
            ([("mum surprised", "Where has the milk gone?")],
                Page(Place.Kitchen,
                    Cold("empty glass"),
                    Snow(290, .72f, .8f, 1, -130),
                    Oval(290, 138, 74, 26, Color.White).Edged(4, "#D3E6F6"),
                    Friend("mum", -230, Pose.Head, 1.25f),
                    Friend("fox", -680, Pose.Stand, 1.1f).Feels(Feeling.Shy))));

        // Open, with yoghurts on its shelves.
        static Node Cold(string milk = "🥛") => Group("fridge", 300, 0, 0, 0,
        [
            Box(0, 30, 560, 800, 60, "#EEF4FA", "#C9D6E6").Shaded(14),
            Box(0, 30, 480, 720, 40, "#BFE7FF", "#E6F6FF"),
            Box(0, -140, 480, 18, 6, "#8FBFD8"),
            Box(0, 210, 480, 18, 6, "#8FBFD8"),
            .. new[] { milk, "🧀", "🍓", "🥣" }.Select((food, i) => Pic(food, -165 + i * 110, 275, 110)),
            .. new[] { "🥕", "🥒", "🍎", "🥚" }.Select((food, i) => Pic(food, -165 + i * 110, -240, 110)),
        ]);
    }

    // He travels on: whoever is found meets him in another form.
    public Node V5()
    {
        // cat and thin need variables because an Instead below must name the same object that
        // stands in the View.
        Node cat = Pic("🐈", -620, -210, 430), steamy = Friend("mum", -560, Pose.Stand, 1.2f, Feet), ducks = Pic("🦆", 160, -40, 330), thin = Snowman(-560, Feet, 1.2f, .7f, -1);
        // The ice, 1000 by 360, lies on a white rim of 1090 by 430, and the cracks come last to
        // stay visible. AsOne makes it one picture for the Spot.
        static Node Lake(Color top, Color bottom) => AsOne(
            Oval(160, -202, 1090, 430, "#FFFFFF", "#C9DCEE"), Oval(160, -190, 1000, 360, top, bottom),
            Stroke("M 0 0 L 90 40 L 150 10 L 250 60 M 90 40 L 110 90 M 150 10 L 180 -40", 7, "#8FBFE0").At(-180, -230), Stroke("M 0 0 L 80 -30 L 170 10 M 80 -30 L 100 -70", 7, "#8FBFE0").At(340, -160));
        // Has the box, rim and duck of the frozen lake, so the choices differ in the water and not
        // in their place. What is passed as over, such as vapour for "boil", lies on top.
        static Node Water(string name, params IEnumerable<Node> over) =>
            Spot(name, 160, -130, 1000, 480, AsOne([Oval(160, -202, 1090, 430, "#FFFFFF", "#C9DCEE"), Oval(160, -190, 1000, 360, "#6CCBF7", "#2E93D8"), Pic("🦆", 160, -40, 330), .. over]));
        // The number is printed and also picks the picture, so a new temperature needs a picture
        // with a name like "thermometer 9".
        static Node Shows(float x, int degrees) => AsOne(Pic($"thermometer {degrees}", x, -120, 560), Text($"{degrees}", 130, x, 220, 300, weight: 800));
        // An answer must be the name of a Spot in its View. A Spot starts with what is seen
        // before; the nodes after it come in when it is found. That is why the milk and the frozen
        // lake are given twice, and why the thermometer goes from 5 to 9. The bricks for "solid"
        // build a tower of two, two and one from the ground up, .12 apart, the last at .1 + 4 *
        // .12 = .58.
        return AskOnPages(Place.Snow, "jun",
            new("The water in Mum's iron is hot. What does it turn into?", "steam", View(Place.LivingRoom, Mood.Day, 1.5f,
                steamy, Plank(-230, -270, 330, 50, "#F7C9D6"), Box(-320, -360, 30, 160, 10, "#9FB1C9"), Box(-140, -360, 30, 160, 10, "#9FB1C9"), Iron(-230, -240, .4f),
                Other("drops", "💦", 120, -230, 340), Spot("steam", 440, -200, 340, 400, Vapour(440, -340, .6f), Group("cloud", 300, 130, 0, 0, Cloud(1.5f)).Bobs(0, 30, .2f)), Other("ice", "🧊", 770, -230, 330))
                , "Pfff! Its water turns into steam. And the steam has a hat!"),
            new QuestionPage("You can pour it, and a cat can drink it.", "liquid", View(Place.Kitchen, Mood.Day, 1.6f, cat,
                Spot("liquid", -160, -110, 440, 560, Pic("🥛", -160, -120, 540), new Instead { of = cat }, Pic("🥛", -160, -120, 540), Group("drop", -160, 230, 0, 0, Drop(1)).Comes(.1f), Pic("cat eats", -560, -220, 430)),
                Other("spoon", "🥄", 290, -220, 360), Other("brick", "🧱", 690, -240, 330)), "Milk, juice and rain are liquid.").Or("🐟"),
            new("You can build with it, and it stays as it is.", "solid", View(Place.Garden, Mood.Day, 1.4f,
                Friend("mouse", -600, Pose.Think, 1.2f, Feet),
                Other("milk", "🥛", -230, -210, 360),
                Spot("solid", 200, -190, 440, 420, Pic("🧱", 200, -200, 440), AsOne(new[] { (0, 0), (230, 0), (0, 190), (230, 190), (115, 380) }.Select((at, i) => Pic("🧱", 80 + at.Item1, -270 + at.Item2, 270).Comes(.1f + i * .12f)))),
                Other("balloon", "🎈", 720, -60, 430)), "A stone and a spoon are solid, too."),
            new QuestionPage("The duck can't dive! What did the lake do last night?", "freeze", View(Place.Snow, Mood.Day, 1.2f,
                Spot("freeze", 160, -130, 1000, 480, AsOne(Lake("#F4FBFF", "#BFE1F5"), ducks),
                    Lake("#F4FBFF", "#BFE1F5"), Pic("🦆", 160, -40, 330).Moves(460, -60, .1f, .6f).Moves(-60, -80, .8f, .9f).Turns(-360, .8f, .9f), Group("flake", -230, 230, 0, 0, Flake(1.1f)).Comes(.2f))), "When lakes freeze, ducks must walk.").Or(Water("melt"), Water("boil", Vapour(-150, -60, .8f), Vapour(470, -60, .8f))),
            new QuestionPage("It's above zero! Which thermometer says so?", "above zero", View(Place.Hills, Mood.Day, 1.4f,
                thin,
                Spot("above zero", 60, -60, 340, 680, Shows(60, 5), Shows(60, 9), new Instead { of = thin }, Puddle(-560, -390, 640), Snowman(-560, -390, 1.2f, .2f, -1)),
                Spot("below zero", 430, -60, 340, 680, Shows(430, -15)), Spot("zero", 790, -60, 340, 680, Shows(790, 0))), "Yes, and it's getting warmer. Where are my rubber boots?"),
            new QuestionPage("\"My tummy is a puddle!\" Who says that?", "melt", View(Place.Snow, Mood.Day, 1.5f,
                Pic("☀️", 620, 320, 300),
                Spot("melt", 100, -90, 560, 620, AsOne(Puddle(100, -390, 640), Snowman(100, -390, 1.4f, .6f, -1)), Puddle(100, -390, 820), Snowman(100, -390, 1.4f, .2f))), "He's melting! Goodbye for now, Snowman!").Or(
                Spot("whole", 0, -90, 560, 620, Snowman(0, -390, 1.15f)), Spot("without a nose", 0, -90, 560, 620, Snowman(0, -390, 1.15f, 1, -1, nose: false))));
    }
}
