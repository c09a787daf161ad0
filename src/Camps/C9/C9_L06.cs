/*
 * Builds a lesson about a flood in the forest: a picture story, games about six words, and the
 * drawings that they share. Each V method puts together a tree of nodes and returns it, mostly
 * from the static helpers, which draw a boat, a tub, a hollow tree or a rope. Paint registers the
 * lesson's own drawings under the names held in the constants, and from then on such a name serves
 * as a picture like any other. Things are placed from the middle of their parent with y growing
 * upwards, while the path texts given to Cut and Stroke count y downwards. What is listed later is
 * painted over what came before, so many helpers keep a strict order of back, friend and front.
 */
namespace Kestova.Camps;

/// <summary>The forest is under water, and Bear's bathtub saves everybody. Then Fox pulls the plug.</summary>
public sealed partial class C9_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who is in trouble?", "🛟");

    /// <summary>
    /// The entries carry no key, so the position alone tells them apart. There are nine, as in
    /// Hosts and as there are V methods, and River stands here twice.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.SchoolYard,
        Place.Street,
        Place.River,
        Place.CampSite,
        Place.Meadow,
        Place.ShipDeck,
        Place.Farm,
        Place.River,
    ];

    /// <summary>
    /// Nine names by position, like Places. An entry put into the middle shifts all that follow it.
    /// </summary>
    public override string[] Hosts => ["owl", "panda", "fox", "owl", "zarir", "panda", "pip", "bear", "owl"];

    /// <summary>
    /// The first text is the key that Taught, PictureOf and the games use again, and the second
    /// names the picture. V2 counts on AllNamed giving the words in this same order, from 0 for
    /// trouble to 5 for safe.
    /// </summary>
    public override Word[] Words =>
    [
        new("trouble", Trouble),
        new("flood", Flood),
        new("stuck", Stuck),
        new("lifebelt", Lifebelt),
        new("rescue", Rescue),
        new("safe", Safe),
    ];

    /// <summary>
    /// V4 speaks the first two of these sentences again, written out there, so a change of wording
    /// has to be made in both places.
    /// </summary>
    public override Phrase[] Phrases => ["Who is in trouble?", "I am in trouble.", "He is stuck in a tree."];

    public override Phrase[] Tale => ["After a night of rain the forest is under water.", "The friends row a bathtub from tree to tree and bring everybody home."];

    /// <summary>
    /// Dyed once and then shared by the fireman in V3 and the rower in V7, who are both dad.
    /// </summary>
    static readonly string Helmet = Dyed("builders-helmet", "#E5484D");

    /// <summary>
    /// These are keys and not captions: Paint registers a drawing under each, and the games ask for
    /// it by the same constant. They have to differ from one another and from the names of other
    /// pictures. V2 uses the first, and V8 the rest.
    /// </summary>
    const string Bitten = "bitten lifebelt", Treed = "Rabbit in a tree", Swimmer = "Mouse in the water", Sore = "Fox's sore finger", Puddle = "Pip in a puddle", Lost = "Panda without a way";

    /// <summary>
    /// The pictures of the taught words, registered in Paint under these names. Lifebelt is the
    /// exception: it is an emoji that is a picture already, so Paint has no entry for it, and
    /// Bitten is drawn from it.
    /// </summary>
    const string Trouble = "Fox in a leaking boat", Flood = "house under water", Stuck = "Bear in a tree", Lifebelt = "🛟";
    const string Rescue = "Rabbit on a rope", Safe = "Mouse in an armchair";

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code of the module
    /// runs, so the names are known before a lesson asks for them. For that it has to stay static,
    /// without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The oval of water comes after the boat and hides its lower part, which makes the boat
        // lie deep.
        Sprite.Paint(Trouble, () =>
        [
            Sinking(0, -130, .95f),
            Oval(0, -270, 600, 130, "#7CD0F8", "#3F9FE2"),
        ]);
        Sprite.Paint(Treed, () => [Treetop("rabbit", 0, 30, .6f)]);
        // The water is listed after Mouse, so it covers her from the chest down. In the puddle
        // below it is the other way round: the water comes first, and InAHole cuts Pip off.
        Sprite.Paint(Swimmer, () => [Friend("mouse", 0, Pose.Cheer, 1.2f, -330).Feels(Feeling.Scared), Oval(0, -210, 600, 200, "#5CC4F0")]);
        // The red oval is the sore fingertip. Its place fits this pose at this size and height, so
        // if one of them changes the oval has to move, too.
        Sprite.Paint(Sore, () => [Friend("fox", 0, Pose.PointUp, .95f, -320).Feels(Feeling.Cries), Oval(144, 222, 44, 52, "#E5484D")]);
        Sprite.Paint(Puddle, () => [Oval(0, -240, 620, 150, "#7CD0F8", "#3F9FE2"), Friend("pip", 0, Pose.Beg, 1.05f, -260).InAHole(50).Floating().Feels(Feeling.Worried)]);
        Sprite.Paint(Lost, () => [Friend("panda", -60, Pose.Shrug, 1, -320).Feels(Feeling.Worried), Pic("❓", 210, 200, 190)]);
        // This one is drawn straight onto a canvas of 512 and not built from nodes. It starts from
        // the picture of the whole lifebelt, and V2 shows it once the word has been found.
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, Lifebelt, (85, 205, 60), (125, 140, 60), (190, 90, 60)));
        // The house reaches down to 40 - 280 = -240, and the water from 0 down to -320, so the
        // ground floor is covered. Fish, boot and chair are listed after the water, or they would
        // vanish in it.
        Sprite.Paint(Flood, () =>
        [
            Pic("🏠", 0, 40, 560),
            Oval(0, -160, 640, 320, "#8FD8F8", "#3F9FE2"),
            Pic("🐟", 120, -170, 170),
            Pic("👢", -190, -40, 150), Pic("🪑", 200, -30, 150),
        ]);
        // Upstairs is drawn on a measure of 900, so 620 makes it about .69 as large.
        Sprite.Paint(Stuck, () =>
        [
            Upstairs("bear", 0, 0, 620),
        ]);
        // The helicopter, the ropes and the basket together are taller than a picture, hence the
        // .78.
        Sprite.Paint(Rescue, () =>
        [
            Winched("rabbit", 0, -20, .78f),
        ]);
        Sprite.Paint(Safe, () =>
        [
            Cosy(0, -30, 1),
        ]);
    }

    // An armchair, a blanket and something hot.
    static Node Cosy(float x, float y, float size) => AsOne(
        Pic("armchair", 0, 0, 600), Friend("mouse", 0, Pose.Drink, 1.1f, -100, "☕").InAHole(110).Wears(Clothes.Scarf).Feels(Feeling.Content), Near("blanket", 0, -110, 290)).At(x, y).Sized(size);

    // Head and arms are out of the old tree, and the tummy isn't.
    static Node Upstairs(string who, float x, float y, float size) => AsOne(
        Hollow(0, 0, 900),
        Friend(who, 0, Pose.Cheer, 1, -310).Feels(Feeling.Worried),
        HollowFront(0, 0, 900)).At(x, y).Sized(size / 900);

    // So high up that only a ladder helps.
    static Node Treetop(string who, float x, float y, float size) => AsOne(
        Friend(who, 0, Pose.Cheer, 1, -50).Floating().Feels(Feeling.Worried), Pic("🌳", 0, -230, 720)).At(x, y).Sized(size);

    // A door that is too narrow for whoever has had breakfast.
    static Node Doorway(float x, params IEnumerable<Node> there) => AsOne([Box(0, -5, 540, 800, 30, "#A9704A", "#7E4D30"), Box(0, -25, 430, 760, 20, "#5A3526", "#3A2118"), .. there]).At(x, 0);

    // A wall of boards, from its lower edge up.
    static Node Boards(float x, float y, float width, Color color) => AsOne(Enumerable.Range(0, 10).Select(i => Plank(x, y + 60 + i * 120, width, 122, color)));

    // A house that stands there from edge to edge, with roses at its wall.
    static Node Front() => AsOne(
    [
        Boards(0, -320, 2400, "#FFDFAE"),
        .. new[] { -640, 700 }.SelectMany(x => new[]
        {
            Box(x, 110, 300, 340, 16, Color.White, "#E6D9C4"), Box(x, 110, 250, 290, 8, "#CDEBFF", "#9FD3F5"), Box(x, 110, 20, 290, 0, Color.White), Near("roses", x, -260, 420),
        }),
    ]);

    // It is warm in there, whatever the weather does.
    static Node Tent(float x, float y, params IEnumerable<Node> there) => AsOne(
    [
        Cut("M 0 -380 L 640 300 L -640 300 Z", 40, "#6FD07C", "#2F9450"), Cut("M 0 -330 L 430 300 L -430 300 Z", 20, "#FFE9B0", "#F5C67A"), .. there,
        .. new[] { -1, 1 }.Select(side => Cut(FormattableString.Invariant($"M 0 -350 L {side * 440} 300 L {side * 350} 300 Q {side * 190} 20 0 -350 Z"), 10, "#8FE09A", "#4DB467")),
    ]).At(x, y);

    /// <summary>
    /// The back half of the old tree: trunk, crown, and the dark hole on top of both. It is drawn
    /// for a size of 900 and scaled to the size asked for, so at 450 each measure is halved. A
    /// friend goes between this and HollowFront, as in Upstairs.
    /// </summary>
    static Node Hollow(float x, float y, float size) => AsOne(
        Cut("M -270 450 C -190 360 -190 200 -175 -240 H 175 C 190 200 190 360 270 450 Z", 10, "#B07A52", "#754A34"),
        Near("crown", 0, 225, 640),
        Oval(0, 10, 320, 360, "#3A2118", "#5A3526")).At(x, y).Sized(size / 900);

    /// <summary>
    /// The trunk below the hole, painted over the friend so that his tummy stays inside. Its foot
    /// is at 410 in the path and the whole is lowered by 40, which meets the foot of the trunk in
    /// Hollow at 450. Both need the same x, y and size, or the halves come apart.
    /// </summary>
    static Node HollowFront(float x, float y, float size) => AsOne(
        Cut("M -178 0 Q 0 130 178 0 C 186 200 200 330 270 410 H -270 C -200 330 -186 200 -178 0 Z", 16, "#A87350", "#754A34").At(0, -40)).At(x, y).Sized(size / 900);

    // Water comes in through a hole, and the boat lies deep.
    static Node Sinking(float x, float y, float size, string who = "fox") => AsOne(
        AsOne(
            Afloat(who, Pose.Shout, 0, 0, 1, Feeling.Scared),
            Oval(150, -120, 100, 76, "#2B1A14"),
            Stroke("M 0 0 C 40 -240 190 -250 230 60", 40, "#BFEBFF", "#5CC4F0").At(150, -120)).Turned(-7)).At(x, y).Sized(size);

    // That boat goes down alone.
    static Node Wreck(float x, float y) => AsOne(Pic("scenery/rowing boat", 0, 0, 560).Floating(), Pic("scenery/rowing boat front", 0, 0, 560), Oval(90, -40, 90, 70, "#2B1A14"))
        .At(x, y).Turned(38).Moves(x, y - 110, .1f, 2);

    // The belt lies on the water, and whoever is rescued hangs in it.
    static Node Belted(string who, float x, float y, float size, Pose pose = Pose.Cheer) => AsOne(
        Belt(0, 0, 480 * size), Friend(who, 0, pose, size, -40 * size).InAHole(150).Feels(Feeling.Happy)).At(x, y);

    /// <summary>
    /// Belted uses this for a swimmer, and V1 puts two friends into one belt.
    /// </summary>
    static Node Belt(float x, float y, float size)
    {
        var belt = Pic(Lifebelt, x, y, size);
        // Pressed flat, so that a round belt seems to lie on the water. At a size of 456 it is
        // still 456 wide but about 205 high.
        belt.Scale = new(1, .45f);
        return belt;
    }

    // Where something is that hangs between two points.
    static IEnumerable<Vector2> Hanging(Vector2 from, Vector2 to, float slack, float step)
    {
        // Rounded up, so that the steps come out no longer than asked for along the straight line.
        // From (-310, 30) to (-60, -60) it is about 266, and with a step of 34 that makes 8 steps.
        // The two points have to differ and the step has to be above zero, because count is a
        // divisor in the next line.
        var count = MathF.Ceiling(Vector2.Distance(from, to) / step);
        // One more point than steps, so that both ends are included. count is a float, which keeps
        // i / count from being cut to a whole number. The sag 4 * slack * t * (1 - t) is zero at
        // both ends and equals slack in the middle: with a slack of 40, the point at t = .5 hangs
        // 40 below the straight line.
        return Enumerable.Range(0, (int)count + 1).Select(i => i / count).Select(t => Vector2.Lerp(from, to, t) - new Vector2(0, 4 * slack * t * (1 - t)));
    }

    /// <summary>
    /// A cord with small marks across it that look like twisted strands. Both follow the same
    /// curve, and the marks leave out the first and last point so that none sits on an end. The
    /// marks are turned by 60 where the rope climbs to the right and by 45 where it falls,
    /// whichever end it starts from: from (-15, -78) to (290, -215) it falls, so 45.
    /// </summary>
    static Node Rope(Vector2 from, Vector2 to, float slack = 0) => AsOne(
        Cord("#2F6BC4", 34, Hanging(from, to, slack, 20)),
        AsOne(Hanging(from, to, slack, 24).Skip(1).SkipLast(1).Select(at => Box(at.X, at.Y, 32, 13, 6, "#8CC2FF", "#4B8FE0").Turned(to.Y > from.Y == to.X > from.X ? 60 : 45))));

    /// <summary>
    /// The ball's width is also the step, so the balls touch: a straight chain of 270 with balls of
    /// 30 has 9 steps and 10 balls. A step rounded down lets them overlap a little.
    /// </summary>
    static Node Chain(Vector2 from, Vector2 to, float slack = 0, float ball = 24) => AsOne(Hanging(from, to, slack, ball).Select(at => Oval(at.X, at.Y, ball, ball, "#C3CDE0", "#4F5C7C")));

    /// <summary>
    /// Drawn around its own middle, so x and y say where the middle of the plug lies. That lets
    /// Unplugged and Tub give the hole and the plug the same point.
    /// </summary>
    static Node Plug(float x, float y, float size) => AsOne(Oval(0, 0, 100, 84, "#4A5270", "#1E2338"), Oval(0, 5, 62, 48, "#6A7494", "#2B3150")).At(x, y).Sized(size);

    // Whoever pulls has a thick rope in his hands.
    static Node Hauls(Node who, Vector2 to)
    {
        // Height divided by 500 gives the factor by which the friend is drawn, and place and
        // factor are both read before he is handed on. The rope's start follows him if his size or
        // his place is changed.
        var (bone, at) = (who.Height / 500, who.Position);
        // The hands are 155 to the side and 174 up at full size, on the side where the rope goes.
        // Pip in V3 stands at -190 and pulls towards 115, so his rope starts on his right. The
        // rope is listed after him and lies over his hands.
        return AsOne(who.AtIt(), Rope(at + new Vector2(at.X < to.X ? 155 : -155, 174) * bone, to));
    }

    // A helicopter has a basket for whoever is rescued.
    static Node Winched(string who, float x, float y, float size) => AsOne(
        Cord("#A9704A", 12, new(-20, 130), new(-160, -190)), Cord("#A9704A", 12, new(20, 130), new(160, -190)),
        Pic("🚁", 0, 250, 540),
        Friend(who, 0, Pose.Cheer, .66f, -290).InAHole(150).Floating().Feels(Feeling.Happy),
        Cut("M -165 -80 H 165 L 130 90 H -130 Z", 30, "#FF9A3D", "#E5702A").At(0, -290), Pic(Lifebelt, 0, -295, 130), Box(0, -215, 350, 36, 18, "#FFFFFF", "#E6D9C4")).At(x, y).Sized(size);

    /// <summary>
    /// With \" front\" after it, this is also the name of a second picture, the near wall of the
    /// bath. Another bath would need both pictures, and they have to fit when laid on the same spot
    /// at the same width.
    /// </summary>
    const string Bath = "scenery/long bath";

    static readonly Sprite Slipper = Dyed("🥿", "#FF8A3D");

    /// <summary>
    /// top is the water's upper edge and not its middle: 1000 high and centred 500 below top, it
    /// ends exactly there. Water(-90) has its middle at -590 and its edge at -90.
    /// </summary>
    static Node Water(float top) => Flat("sea", 0, top - 500, 1960, 1000, "#5CC4F0", 0);

    // The water reaches from far behind to before whoever is in it.
    static Node Flooded(float top, params IEnumerable<IPiece?> with) => Flooded(Place.Forest, 1, top, with);

    /// <summary>
    /// Two waters with the guests in between. With a top of -250 the far one reaches up to -140 and
    /// the near one to -250, so whoever stands there is covered below -250 and has water behind
    /// him. The near one has to stay last in the list.
    /// </summary>
    static Node Flooded(Place place, float zoom, float top, params IEnumerable<IPiece?> with) =>
        View(place, Mood.Rain, zoom, [Water(top + 110), .. with, Flat("wave", 0, top - 300, 1960, 600, "#5CC4F0", 0)]);

    // Bear's ship has a tap, a plug on a chain, and room for one more.
    static Node Tub(float x, float y, params IEnumerable<IPiece?> crew) => Unplugged(x, y, crew).With(Chain(new(290, 60), new(60, -20), 30)).With(Plug(60, -26, .9f));

    /// <summary>
    /// The tub without its plug: the dark oval at (60, -26) is the open hole. Tub lays its plug on
    /// the same point, and at .9 that is 90 by about 76, enough to hide the hole of 84 by 70.
    /// Places inside count from the middle of the tub. The parameter crew hides the table of the
    /// same name, so here it means the nodes that were handed in.
    /// </summary>
    static Node Unplugged(float x, float y, params IEnumerable<IPiece?> crew) => Group("tub", x, y, 0, 0,
        [Pic(Bath, 0, 10, 860), .. crew, Pic($"{Bath} front", 0, 10, 860), Pic("tap", 350, 140, 170), Oval(60, -26, 84, 70, "#2B3350", "#10162B")]);

    /// <summary>
    /// Everybody muddy is happy to begin with. V1 calls Feels once more on the fox, who has a
    /// reason to be shy.
    /// </summary>
    static Node Muddy(string who, float x, Pose pose, float size, float y) => Friend(who, x, pose, size, y).Dressed("#8B5E4A", "#6B4636").Feels(Feeling.Happy);

    /// <summary>
    /// Twelve pages, each a pair of spoken lines and the picture for them. A speaker's text may
    /// carry a feeling after the name, as in \"fox scared\". The plug holds the story together: up
    /// to the page where Fox sits at the end of the chain the bath is a Tub, and from the page
    /// where he holds up the plug it is Unplugged. A page moved across that point would show the
    /// wrong bath.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Wake up, everybody! It's a flood!")],
            Flooded(-250,
                Friend("owl", 500, Pose.Shout, 1.15f, -70).Floating(),
                Pic("🌳", 500, -350, 900),
                AsOne(Friend("panda", 0, Pose.SleepInBed, 1, -190), Pic("💤", 200, 290, 200)).At(-700, -150).Moves(-330, -150, .2f, 4))),
        ([("fox scared", "Help! My house is a boat, and it has no brakes!")],
            // It doesn't stop at a red light, either.
            Flooded(Place.Street, 1.4f, -320,
                Pic("traffic light red", 640, -60, 620),
                Group("house", -560, 0, 0, 0, Friend("fox", 40, Pose.Cheer, .95f, -110), Pic("🏠", 0, -450, 1150)).Moves(-130, 0, .2f, 4))),
        ([("bear", "Don't worry! I have a ship. It even has a tap.")],
            Flooded(Place.Forest, 1.3f, -270, Tub(130, -190, Friend("bear", -40, Pose.Cheer, .9f, -60).Feels(Feeling.Proud)).Sized(1.4f), Friend("pip", -720, Pose.Clap, 1.05f).InAHole(60))),
        ([("zarir", "To the rescue! One, two! One, two!")],
            Flooded(Place.Playground, 1.2f, -260, Tub(-400, -150,
                Friend("bear", 190, Pose.PointUp, .75f, -50),
                Friend("zarir", -20, Pose.Row, .75f, -70),
                Friend("pip", -230, Pose.Row, .75f, -70)).Sized(1.35f).Moves(130, -150, .2f, 4))),
        ([("rabbit scared", "I'm in trouble! I'm stuck in this tree!")],
            Flooded(Place.Forest, 1.5f, -350, Upstairs("rabbit", 0, -40, 1350), Pic("🐟", -640, -300, 300).Bobs(0, 130, .4f, .4f).Bobs(0, 130, 1.5f, .4f))),
        ([("pip", "Catch the lifebelt!")],
            Flooded(-270,
                Upstairs("rabbit", 540, 0, 1080),
                Tub(-430, -170, Friend("pip", 60, Pose.Point, .95f, -30).FacingRight(), Friend("bear", -230, Pose.Cheer, .85f, -30)).Sized(1.15f),
                Thrown(new(-140, 100), new(230, 130), 300))),
        ([("mouse", "Is there a rescue ship for me, too?")],
            Flooded(Place.River, 1.4f, -310,
                Tub(520, -120, Friend("zarir", -120, Pose.Point, .85f, -30), Friend("rabbit", 110, Pose.Wave, .8f, -30)).Sized(.8f),
                AsOne(Friend("mouse", -130, Pose.Wave, 1.6f, -290).FacingRight(), Pic(Slipper, 0, 0, 950)).At(-620, 0).Moves(-400, 0, .2f, 3))),
        ([("bear worried", "Even the lifebelt is full! And who's sitting on my chain?")],
            Flooded(Place.Forest, 1.4f, -330,
                Tub(250, -210,
                    Friend("panda", -320, Pose.Wave, .7f, -40),
                    Friend("rabbit", -220, Pose.Wave, .7f, -40),
                    Friend("fox", 285, Pose.Stand, .75f, -40).Feels(Feeling.Shy),
                    Friend("bear", -60, Pose.Point, .8f, -40).FacingRight()).Sized(1.35f),
                Belt(-660, -250, 640), Friend("pip", -740, Pose.Stand, .8f, -250).InAHole(130), Friend("mouse", -590, Pose.Stand, .85f, -250).InAHole(130))),
        ([("fox shy", "This little chain here? I only wanted some room.")],
            Flooded(Place.Forest, 1.6f, -300,
                Unplugged(0, -140, Friend("fox", -130, Pose.PointUp, .82f, -70).Feels(Feeling.Shy)).Sized(1.45f),
                // It hangs from his paw and drips.
                AsOne(Chain(new(0, 0), new(0, -270), 0, 30), Plug(0, -300, 1.9f), Pic("💧", 0, -420, 80).Bobs(0, -60, .3f).Bobs(0, -60, 1))
                    .At(0, 380).Turns(7, .3f, .4f).Turns(-7, .9f, .4f).Turns(7, 1.5f, .4f)).With(Whirl().At(90, -260).Sized(.45f))),
        ([("owl surprised", "Hold on tight!")],
            Page(new Backdrop(Place.Forest),
                Water(120),
                Whirl(),
                Pic("🏠", 690, 60, 430).Moves(640, 0, 0, 3.2f).Turns(24, 0, 3.2f),
                // Whoever finds something holds on to it.
                Unplugged(-60, -90,
                [
                    .. new[] { "bear", "panda", "rabbit", "fox" }.Select((who, i) => Friend(who, -255 + i * 170, i % 2 == 0 ? Pose.Head : Pose.Mouth, .75f, -30).Feels(Feeling.Scared)),
                    .. new[] { "pip", "mouse", "zarir" }.Select((who, i) => Friend(who, -190 + i * 170, Pose.Cheer, who == "zarir" ? .62f : .8f, -30).InAHole(100).Feels(Feeling.Scared)),
                ]).Sized(1.25f).Turns(-9, 0, .8f).Turns(9, .8f, .8f).Turns(-9, 1.6f, .8f),
                Friend("owl", -720, Pose.Fly, .8f, 60))),
        ([("rabbit happy", "Dry land! We're safe!")],
            View(Place.Forest, Mood.Day, 1.2f,
            [
                Oval(0, -330, 2300, 560, "#9A6A42", "#7A5438"),
                .. new[] { "panda", "owl", "zarir", "bear" }.Select((who, i) => Muddy(who, -500 + i * 340, Pose.Cheer, .8f, -190)),
                .. new[] { "fox", "rabbit", "mouse", "pip" }.Select((who, i) => Muddy(who, -680 + i * 440, Pose.SitOnTheGround, who == "mouse" ? 1.15f : .95f, -370)),
            ])),
        ([("bear laughs", "Well done, Fox. Now we all need a bath.")],
            Page(Place.Forest,
                Unplugged(370, -230, new[] { "pip", "rabbit", "mouse" }.Select((who, i) => Muddy(who, -230 + i * 210, Pose.Cheer, who == "mouse" ? .9f : .75f, -20).InAHole(90))).Sized(1.15f),
                Muddy("bear", -260, Pose.Laugh, 1.2f, -400),
                Muddy("fox", -680, Pose.Stand, 1.1f, -400).Feels(Feeling.Shy))));

    // It runs round and round, and down.
    static Node Whirl() => AsOne(
        Oval(0, -190, 1500, 560, "#3F9FE2", "#2673B8"), Oval(0, -210, 900, 320, "#2C7FC0", "#174F8A"), Oval(0, -225, 330, 110, "#0F2F57"),
        AsOne(Enumerable.Range(0, 3).Select(arm => Cord(arm == 1 ? "#FFFFFFE0" : "#BFEBFFD0", 20, Enumerable.Range(0, 40).Select(i =>
        {
            // Each arm starts 2.1 further round than the one before, about a third of a circle.
            // Over 40 points it turns by 39 * .2 = 7.8, which is about one and a quarter rounds.
            var (sin, cos) = MathF.SinCos(i * .2f + arm * 2.1f);
            // Both half-widths shrink from point to point, the wide one from 880 to 139 and the
            // flat one from 330 to about 45, so the arm winds inwards and looks as if it were seen
            // from the side. The factors 19 and 7.3 belong to the 40 points: with many more, the
            // widths would drop below zero and the arm would wind out again.
            return new Vector2(cos * (880 - i * 19), -200 + sin * (330 - i * 7.3f));
        })))).Turns(-4, 0, .5f).Turns(4, .5f, .5f).Turns(-4, 1, .5f).Turns(4, 1.5f, .5f));

    // It flies on a rope from somebody's hands.
    static Node Thrown(Vector2 hands, Vector2 to, float size) => AsOne(
        Rope(hands, to - new Vector2(size * .4f, 0), 60),
        Pic(Lifebelt, to.X, to.Y, size).Wobbles(10, .2f).Wobbles(10, 1));

    /// <summary>
    /// AllNamed makes the game, and this adds a large picture to both states of each word. Word
    /// numbers follow the order of the lists in AllNamed, so a new order there asks for new numbers
    /// here.
    /// </summary>
    public Node V2()
    {
        var scene = AllNamed();
        // What is seen while the word is looked for, and what happens when it has been found.
        void Shows(int word, Node waits, Node then)
        {
            // A target's first child gets the picture that waits and its second the one for
            // afterwards. Zip stops after these two, so further children are left alone. The pages
            // go into the children and not into the list that is being walked through, so adding
            // them here doesn't disturb the loop.
            foreach (var (seen, page) in scene.Get<NamedHere>()!.targetObjs[word].Children.Zip([waits, then])) seen.Add(page);
        }
        // Trouble: first Panda sits in the leaking boat, and then the boat goes down alone while
        // he floats in a bucket. Leaks is used for both, so the sea stays as it is when one gives
        // way to the other.
        Shows(0, Leaks(Sinking(-100, -200, 1.05f, "panda")),
            Leaks(Wreck(330, -160), AsOne(Friend("panda", 0, Pose.Cheer, 1.05f, 40).InAHole(130).Feels(Feeling.Happy), Pic("🪣", 0, -110, 560).Floating()).At(-330, -110).Bobs(0, 40, .3f).Bobs(0, 40, 1)));
        // Flood: the boot drifts by, and afterwards Mouse sails in it. UnderWater takes exactly
        // one node, hence the AsOne around each group.
        Shows(1, UnderWater(AsOne(Pic("👢", -700, -140, 340).Turned(-20).Bobs(0, 50, .2f), Near("swell", -700, -340, 560))),
            UnderWater(AsOne(Friend("mouse", -105, Pose.Cheer, 1.05f, 30).Floating().Feels(Feeling.Happy), Pic("👢", 0, -60, 560).Floating(), Near("swell", 0, -330, 760)).At(-900, -120).Moves(-500, -120, 0, 1.2f)));
        // Stuck: the waiting picture is the bare scene, and Bear is added to it for the second
        // one.
        Shows(2, Potted(), Potted(Friend("bear", -640, Pose.Shoulders, 1.25f, -430).Round(1)));
        // Lifebelt: this belongs to the sentence in AllNamed about the doughnut. Panda looks at
        // the whole belt, and then it has been bitten.
        Shows(3, View(Place.Beach, 1.4f, 0, 60, Friend("panda", -560, Pose.Think, 1.25f, -420), Pic(Lifebelt, 60, -70, 620)),
            View(Place.Beach, 1.4f, 0, 60, Friend("panda", -500, Pose.Mouth, 1.4f, -430).Feels(Feeling.Surprised), Pic(Bitten, 100, -90, 620)));
        // Safe is word 5 and is filled before word 4. The number picks the target, so the order of
        // these calls doesn't matter.
        Shows(5, Hatched(Pose.Sit), Hatched(Pose.Sleep, Pic("💤", 190, 60, 180).Comes(.3f), Pic("❤️", -470, 130, 170).Comes(.5f)));
        Shows(4, Flies(), Flies(Friend("panda", -580, Pose.Wave, 1.1f, -350).InAHole(130), Near("swell", -560, -360, 620)));
        // The functions below are local to this method and can be called above the place where
        // they are written. They are static, so what they draw depends on their arguments and not
        // on scene.
        return scene;

        // The guests are set between the sea and a swell, which covers their lower edge. The swell
        // has to stay last.
        static Node Leaks(params IEnumerable<IPiece?> with) => View(Place.Sea, Mood.Rain, 1.4f, 0, 60, [Water(-20), .. with, Near("swell", -100, -360, 900)]);
        // The wave's upper edge is at -400 + 260 = -140, and it is listed after the house, whose
        // lower part it covers. Boot, fish and chair come after the wave, so they are seen before
        // it.
        static Node UnderWater(Node boot) => View(Place.River, Mood.Rain, 1.4f, 0, 80, Water(-60), Pic("🏠", -130, 30, 960).Floating(), Flat("wave", 0, -400, 1990, 520, "#5CC4F0", 0),
            boot, Pic("🐟", 60, -290, 330).Bobs(60, 0, .3f), Pic("🪑", 420, -110, 360).Turned(24).Bobs(0, 50, .5f), Near("swell", 420, -310, 560));
        // The pot is turned upside down and listed after Panda, so it sits over his head. Guests
        // come last and stand before both.
        static Node Potted(params IEnumerable<IPiece?> with) => View(Place.Kitchen, 1.4f, 0, 60,
            [Friend("panda", -60, Pose.Head, 1.15f, -430), Pic("🍯", -60, 80, 450).Turned(180).Wobbles(8, .3f).Wobbles(8, 1), .. with]);
        // The chick sits under the hen's wing, and both in the barn: the rain stays outside.
        static Node Hatched(Pose chick, params IEnumerable<IPiece?> with) => View(Place.Meadow, Mood.Rain, 1.4f, 0, 60,
        [
            Boards(-250, -540, 1500, "#E2584B"), Box(-130, -60, 1000, 1000, 20, Color.White, "#E6D9C4"), Box(-130, -80, 900, 960, 10, "#FFD98F", "#C98A54"),
            Friend("🐥", 140, chick, 1.2f, -370), Friend("🐔", -150, Pose.Sit, 1.8f, -400), Straw(), .. with,
        ]);
        // The stalks look scattered but are worked out from their number, so the straw is the same
        // whenever it is drawn. Stalk 21 starts at x = -500 + 777 % 740 = -463 and y = -530 + 147
        // = -383, leans 13671 % 190 - 95 = 86 to the side and rises 20 + 441 % 60 = 41. The places
        // across repeat after 20 stalks, because 20 * 37 is 740, but the heights don't repeat
        // within the 150.
        static Node Straw() => AsOne(Enumerable.Range(0, 150).Select(i => (X: -500 + i * 37 % 740, Y: -530 + i * 7 % 150, Aside: i * i * 31 % 190 - 95))
            .Select((s, i) => Cord(i % 3 == 0 ? "#D9A441" : i % 3 == 1 ? "#FFD978" : "#F0BE55", 14, new(s.X, s.Y), new(s.X + s.Aside, s.Y + 20 + i * i % 60))));
        // Without guests Rabbit hangs in the air above an empty sea. For the second picture Panda
        // is added in the water, waving, as the next one to be rescued.
        static Node Flies(params IEnumerable<IPiece?> with) => View(Place.Sea, 1.4f, 0, 60, [Water(-130), Winched("rabbit", -100, 0, .9f).Bobs(0, 40, .2f), .. with]);
    }

    /// <summary>
    /// Three lists of six belong together by position: the places, the sentences and the small
    /// moving pictures. A new word needs an entry in each of them and, in V2, a Shows with its
    /// number.
    /// </summary>
    static Node AllNamed() => NameThem([new(Place.Sea, Mood.Rain), new(Place.River, Mood.Rain), new(Place.Street, Mood.Rain), Place.Beach, Place.Sea, new(Place.LivingRoom, Mood.Rain)],
    [
        Taught("trouble", "There's a hole in my boat. That's trouble!"),
        Taught("flood", "In a flood even boots can float."),
        Taught("stuck", "I was stuck after lunch, too."),
        Taught("lifebelt", "A lifebelt isn't a doughnut. I tried."),
        Taught("rescue", "Rescue me next, please!"),
        Taught("safe", "Now she's safe and warm."),
    ],
        AsOne(Pic(PictureOf("trouble"), 0, 10, 320).Wobbles(8, .1f).Wobbles(-8, .8f), Pic("💦", -80, -40, 110).Comes(.2f), Pic("💦", 85, -30, 130).Comes(.6f)),
        AsOne(Pic("🏠", 0, 20, 220).Bobs(0, 40, .2f, .5f), Pic("🌊", -60, -60, 130), Pic("🌊", 70, -60, 130), Pic("👢", 0, -30, 90).Bobs(0, 40, .4f)),
        AsOne(Friend("bear", 0, Pose.Push, .38f, -112).FacingRight().AtIt().Feels(Feeling.Effort), Pic("🚪", 90, -10, 200).Wobbles(5, .3f).Wobbles(5, 1)),
        AsOne(Friend("mouse", 0, Pose.Cheer, .5f, -112), Pic(Lifebelt, 0, 330, 190).Moves(0, -30, .1f, .6f)),
        AsOne(Pic("🚁", 0, 130, 190).Wobbles(6, .1f), Friend("rabbit", 0, Pose.Cheer, .34f, -112).Moves(0, -60, .3f, .9f)),
        AsOne(Pic(Safe, 0, 20, 280).Bobs(0, 30, .1f), Pic("💕", 125, 100, 90).Comes(.5f)));

    /// <summary>
    /// Three lists of six in step with each other: a word with its sentence and its question, a
    /// page that shows the sentence, and a view that shows the question. The fourth question asks
    /// for something round that floats, so the fourth view has Mouse in her lifebelt. Moving a word
    /// means moving all three entries.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("trouble", "My ball broke the window. I'm in trouble!", "What are you in when everything goes wrong?"),
        Taught("flood", "After ten days of rain there was a flood.", "The fish are swimming through the kitchen. What do we call that?"),
        Taught("stuck", "Bear is stuck. He can't go forward or back.", "You can't get out of your jumper. What's happened to you?"),
        Taught("lifebelt", "Throw the lifebelt into the water, and hold the rope.", "It's round, it floats, and you don't eat it."),
        Taught("rescue", "Firefighters rescue people and cats.", "What do helpers with a helicopter do?"),
        Taught("safe", "Mouse is warm, dry and safe.", "The storm is outside, and you're inside. You're …"),
    ],
    [
        Page(Place.Garden,
            Front(), Box(135, -70, 310, 300, 16, Color.White, "#E6D9C4"), Box(135, -70, 260, 250, 8, "#CDEBFF", "#9FD3F5"),
            Cut("M 0 -110 L 26 -40 L 96 -60 L 52 -4 L 100 50 L 30 38 L 6 104 L -26 40 L -92 62 L -50 4 L -100 -44 L -28 -36 Z", 4, "#3A4263", "#262C48").At(135, -70),
            Friend("grandpa", 365, Pose.Shrug, .62f).Feels(Feeling.Angry), Friend("fox", -140, Pose.Mouth, .85f).Feels(Feeling.Scared), Pic("⚽", 90, -300, 110)),
        Page(Place.Street, Mood.Rain, Pic("🏠", 65, -190, 740), Pic("👢", -265, -150, 210).Turned(-20).Bobs(0, 30, .4f),
            Water(-210), Pic("🐟", -300, -310, 190).Moves(200, -310, .1f, 1.7f)),
        Page(Place.Garden,
            Front(), Doorway(0, Friend("bear", 0, Pose.Cheer, 1.2f, -420).Round(1).Feels(Feeling.Worried).Wobbles(3, .3f).Wobbles(3, 1)).At(130, -90).Sized(.62f),
            Friend("mouse", -140, Pose.Push, .75f).AtIt().FacingRight()),
        Page(Place.Beach,
            Belted("mouse", 260, -150, .95f),
            Near("swell", 260, -260, 620),
            Hauls(Friend("pip", -190, Pose.Pull, .85f), new(115, -215))),
        Page(Place.Street,
            Pic("🚒", -480, -130, 560), Pic("🌳", 210, -60, 620), Near("ladder", 40, -130, 520).Turned(8),
            Friend("dad", 20, Pose.Hold, .55f, -270, "🐈", Helmet).Dressed("#3A4263", "#262C48")),
        Page(Place.LivingRoom, Mood.Rain,
            Cosy(65, -120, .95f))
    ],
    [
        // It ends well.
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("fox", -60, Pose.Fall, 1.4f, -400).Feels(Feeling.Scared), Pic("🎂", -330, 300, 330).Floating().Turned(-150).Moves(-330, -290, .2f, .5f),
            Pic("🍝", 480, 60, 260).Turned(130)),
        View(Place.Kitchen, Mood.Rain, 1.3f, Water(-60), Friend("duck", 0, Pose.Row, 1, -160).Moves(60, -130, .3f, 1), Pic("🐟", -330, -200, 260).Moves(-200, -220, .3f, 1.4f), Pic("🐟", 330, -300, 200).Moves(400, -290, .3f, 1.4f)),
        View(Place.Bathroom, Mood.Day, 1.3f, // Only his ears and his paws have come out.
            AsOne(Friend("bear", 60, Pose.Carry, 1.3f, -420).AtIt().Wears(Clothes.Bathing), Pic("jumper", 60, 60, 760)).Wobbles(6, .2f).Wobbles(6, .8f), Near("stool", -480, -310, 260),
            Friend("mouse", -480, Pose.Pull, 1.1f, -230).AtIt()),
        View(Place.Sea, Mood.Day, 1.3f, Belted("mouse", 0, -200, 1.7f).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f), Near("swell", 0, -400, 1200)),
        View(Place.Mountains, Mood.Evening, 1.3f, Winched("🐈", 0, -30, 1.05f).Moves(0, 10, .4f, 1.4f)),
        View(Place.LivingRoom, Mood.Evening, 1.3f, Pane(-190, new(Place.Street, Mood.Night | Mood.Rain), Pic("⛈️", -60, 60, 330).Wobbles(6, .4f).Wobbles(6, 1.2f)),
            Friend("pip", 130, Pose.SleepInBed, 1.25f, -400)).Bare(),
    ]);

    /// <summary>
    /// One table row makes a friend's card, his sentence and his three looks. IsInTrouble chooses
    /// the sentence, the feeling and the list he goes into for OneInNeed, but the right answers are
    /// written out once more as names in Ask. Whoever changes a flag has to change that text, too.
    /// </summary>
    public Node V4()
    {
        // Whoever is safe has an island of his own.
        (string Who, bool IsInTrouble, Pose Pose, Sprite? Holds, float Y, float Size, Node[] Behind, Node[] Before)[] friends =
        [
            ("rabbit", true, Pose.Shout, null, -85, .42f, [Pic("broken-bridge", 85, -90, 330).Floating()], [Near("swell", 85, -205, 420)]),
            ("pip", false, Pose.Dance, null, -150, .5f, [Island()], []),
            ("panda", true, Pose.Think, null, -40, .36f, [Pic("🏠", 0, -85, 230)], []),
            ("bear", false, Pose.Read, null, -150, .45f, [Island()], []),
            ("mei", false, Pose.Hold, "🍦", -150, .5f, [Island()], []),
            ("mouse", true, Pose.Think, null, -125, .64f, [], [Pic(Slipper, 0, 10, 330)]),
            ("zarir", false, Pose.Fish, null, -150, .48f, [Island()], []),
            ("fox", true, Pose.Shout, null, -140, .52f, [Fin(-150, -60, .8f)], [Near("swell", 0, -135, 330)]),
        ];
        // A shared piece of land for the four who are well. It is called once for each of them, so
        // each has a node of his own.
        static Node Island() => Pic("scenery/island", 0, -172, 330).Floating();
        // Who is in trouble gets a lifebelt, for as long as he is looked at.
        static Node Look(string who,
            Pose pose, Sprite? holds, float y, float size, Feeling feeling, IEnumerable<Node> behind,
            IEnumerable<Node> before) => AsOne(
            [.. behind.Select(b => b.Copy()), Friend(who, 0, pose, size, y, holds).InAHole(who == "fox" ? 70 : 0).Feels(feeling), .. before.Select(b => b.Copy())]).Sized(1.28f);
        // Used for the spoken question and for the one that is asked, so the two can't drift
        // apart. Inside Look, who is the parameter and means a friend's name.
        const string who = "Who is in trouble?";
        // The seven nulls keep their places, so that the question is the ninth entry, at index 8.
        // Cards and their nodes come from the same rows in the same order. Look copies what is
        // behind and before a friend, because init, right and wrong each need nodes of their own.
        // The grid has to offer eight places, since Zip drops every friend without one.
        var part = new FiveTap_trouble
        {
            correctAudioList = [Spoken("Thank you!", "rabbit"), null, null, null, null, null, null, null, Spoken(who)],
            cards =
            [
                .. friends.Select(f => new Card
                {
                    _identifier = f.Who,
                    _rightaudio = Spoken(f.IsInTrouble ? "I am in trouble." : "I am not in trouble.", f.Who),
                }),
            ],
            cardTransList =
            [
                .. friends.Zip(InRows(8, 4, 465, 390, 10, 45), (f, at) => Group(f.Who, at.X, at.Y, 440, 360,
                    new Shape { Color = Color.Clear },
                    Later("highlight", AsOne(Oval(0, -195, 440, 110, "#FFE27AAA"))),
                    Named("init", Look(f.Who, f.Pose, f.Holds, f.Y, f.Size, f.IsInTrouble ? Feeling.Scared : Feeling.Happy, f.Behind, f.Before)),
                    Later("right", Look(f.Who, Pose.Cheer, null, f.Y, f.Size, Feeling.Scared, f.Behind, [.. f.Before, Pic(Lifebelt, 0, 300, 190).Moves(0, -70, 0, .4f)])),
                    Later("wrong", Look(f.Who, Pose.Laugh, null, f.Y, f.Size, Feeling.Happy, f.Behind, f.Before)))),
            ],
            problems = [Ask(who, "rabbit, panda, mouse, fox")],
        };
        // Who is touched is seen from near: being rescued, or having a good time.
        Node[] near = [.. AllEight().Select(Later)];
        // The pages are matched to the cards by order, so AllEight has to follow the order of the
        // table. A page's own name says which state of the card it is added to, so it has to be
        // the name of one of the card's children, such as \"right\" or \"wrong\".
        foreach (var (card, page) in part.cardTransList.Zip(near)) card[page.Name].Add(new Brings { what = page });
        // The near pages come last and lie over the cards. They are the same nodes that Brings
        // points at, which is why they were put into an array first and not built twice.
        return On(Place.Forest, Scene(part,
        [
            Water(210),
            .. part.cardTransList,
            AsOne(new OneInNeed { inTrouble = [.. part.cardTransList.Zip(friends).Where(f => f.Second.IsInTrouble).Select(f => f.First)], well = [.. part.cardTransList.Zip(friends).Where(f => !f.Second.IsInTrouble).Select(f => f.First)] }),
            .. near,
        ]));
    }

    /// <summary>
    /// A row's name is the card's identifier, the name of its node and the answer to its line, so
    /// the eight names have to differ. The order of the rows also sets the places of the bubbles.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Picture, string Line)[] bag =
        [
            ("lifebelt", PictureOf("lifebelt"), "It's round, and you throw it to a swimmer."),
            ("rope", "🪢", "You tie a knot in it."),
            ("ladder", "🪜", "He is stuck in a tree. Bring something with steps!"),
            ("torch", "🔦", "It's dark, and we can't see. What gives us light?"),
            ("plaster", "🩹", "Your finger is bleeding. What do you need?"),
            ("boots", "rubber-boots", "Your feet are in the water, and they stay dry."),
            ("compass", "🧭", "It finds north for you."),
            ("tent", "⛺", "You're cold and sleepy. Crawl in!"),
        ];
        // They come in bubbles from Bear's bath, which go misty when one has looked at them.
        const float size = 296;
        // The gleam is added after the guests, so it shines over the picture and makes it seem to
        // lie inside. The function is static and can still use size, because size is a constant.
        static Node Bubble(params IEnumerable<IPiece?> with) => Group("", 0, 0, size, size, [Oval(0, 0, size, size, "#E9F8FF", "#A9DFFF"), .. with, Gleam(new(size, size), .84f, 18)]);
        (float X, float Y)[] places = [(490, 330), (795, 20), (185, -280), (185, 330), (490, 20), (795, -280), (185, 20), (490, -280)];
        // Row i takes places[i], so there have to be at least as many places as things. They are a
        // grid of three by three without its upper right corner, listed out of order. Columns are
        // 305 apart and rows 310 or 300, so bubbles of 296 have gaps of 9 across and 14 or 4 down:
        // little room for a larger size. The picture starts out in \"right\", which is hidden, and
        // \"init\" shows mist.
        var part = new OneTap_v5
        {
            cards = [.. bag.Select(b => new Card { _identifier = b.Name })],
            cardTransList =
            [
                .. bag.Select((b, i) => Group(b.Name, places[i].X, places[i].Y, size, size,
                    new Shape { Color = Color.Clear },
                    Named("init", Bubble(AsOne(new[] { (-50f, 30f), (60, 40), (0, -40) }.Select(at => Oval(at.Item1, at.Item2, 170, 120, "#FFFFFFB0"))))),
                    Later("right", Bubble(Pic(b.Picture, 0, -4, 215).Floating())),
                    Later("wrong",
                        AsOne(
                            Flat("stroke", 0, 0, 30, 220, Color.Red, 15).Turned(45),
                            Flat("stroke", 0, 0, 30, 220, Color.Red, 15).Turned(-45))))),
            ],
            problems = [.. bag.Select(b => Ask(b.Line, b.Name))],
        };
        // Zarir is drawn at the left, at -400, because the bubbles begin at 185 - 148 = 37. The
        // pages from Used are listed last and lie over everything.
        return On(Place.CampSite, Scene(part,
            View(Place.CampSite, 1.2f, 0, 20, Friend("zarir", -400, Pose.Hold, 1.5f, -430, "🎒")),
            Group("bubbles", 0, 0, 0, 0, part.cardTransList),
            AsOne(part.Shows(Used()))));
    }

    /// <summary>
    /// Two steps in one stage: Panda first tells what has happened, and then the quiz lets the
    /// things be tidied up. The table rows hold what a thing looks like before and afterwards and
    /// what is said for yes and no.
    /// </summary>
    public Node V6()
    {
        // The mud comes first in the list, so whatever is handed in stands on it. Both steps use
        // it and so share the same ground.
        static Node Mud(params IEnumerable<IPiece?> with) => Page(Place.Meadow, [Oval(0, -470, 2200, 420, "#A3724A", "#7A5438"), .. with]);
        (string Name, Sprite Picture, float X, float Y, float Size, Sprite Right, Sprite Wrong, Node[] Tidied, string Yes, string No)[] things =
        [
            ("bed", "🛏️", 275, 310, 540, "✨", "💤",
                [Pic("🛏️", -620, -350, 330)],
                "Thank you. Now get out, fish!", "I need that later, for a nap."),
            ("fish", "🐟", -25, -200, 310, "💦", "🫧",
                [Oval(-30, 120, 300, 70, "#8FD9F7", "#5CB8E8"), Pic("🐟", -30, 140, 170), Oval(-30, 98, 270, 40, "#B5E8FB", "#7CCBEF")],
                "Yes, back to the river with you!", "He says no. He only says \"blub\"."),
            ("duck", "🦆", 745, -70, 420, "⏰", "🎶",
                [Pic("🦆", 0, 0, 420), Pic("⏰", -103, 205, 170)],
                "She can stay. She's a good alarm clock.", "Leave her, she's happy."),
            ("toothbrush", Lies("🪥"), -400, -185, 320, "🐸", "🦷",
                [Pic("🐸", -30, -50, 250), Pic("🪥", 90, -30, 200)],
                "Oh. It cleaned the frog.", "Not now. I brushed them this year!"),
        ];
        // Cards and nodes are made from the table in the same order. The questions have an order
        // of their own and find their thing by name, so a renamed thing has to be renamed there,
        // too.
        var quiz = new C9_L06_V6_quiz
        {
            cards =
            [
                .. things.Select(t => new Card
                {
                    _identifier = t.Name,
                    _rightdescription = t.Yes,
                    _rightaudio = Spoken(t.Yes),
                    _wrongdescription = t.No,
                    _wrongaudio = Spoken(t.No),
                }),
            ],
            cardTransList =
            [
                .. things.Select(t =>
                {
                    // What was tidied up stays so.
                    Node before = Pic(t.Picture, 0, 0, t.Size), then = Later(Group("tidied", 0, 0, 0, 0, t.Tidied));
                    // The node has the size of its picture, and the tidied things count from its
                    // middle: the bed at (275, 310) with (-620, -350) ends at (-345, -40) on the
                    // page. Image holds both looks, with the second one hidden at first. Follows
                    // has to get these same two nodes, and so they were made before the group.
                    return Group(t.Name, t.X, t.Y, t.Size, t.Size,
                        new Shape { Color = Color.Clear },
                        Group("Image", 0, 0, t.Size, t.Size, before, then),
                        Later("right", AsOne(new Follows { before = before, then = then }, Pic(t.Right, 0, 0, 300))),
                        Later("wrong", Pic(t.Wrong, 0, 0, 240)));
                }),
            ],
            problems =
            [
                Ask("Who fell out of my bed and wants his river back?", "fish"),
                Ask("What belongs in a bedroom, not in a tree?", "bed"),
                Ask("Who loves the flood and sits in my soup bowl?", "duck"),
                Ask("What do I need for my teeth?", "toothbrush"),
            ],
        };
        // What has become of each thing, from close by.
        var near = new Dictionary<string, Node>
        {
            ["fish"] = View(Place.River, 1.4f, 0, 60, Friend("panda", -560, Pose.Wave, 1.2f, -420), Pic("🐟", 330, -500, 620).Moves(330, 90, .1f, .5f).Turns(-20, .1f, .5f), Pic("💦", 30, -180, 280).Comes(.2f), Pic("💦", 640, -180, 280).Mirrored().Comes(.2f)),
            ["bed"] = View(Place.Bedroom, Mood.Day, 1.2f, Pic("🛏️", 230, -110, 1000), Pic("🐟", 60, 60, 430).Wobbles(12, .2f).Wobbles(12, 1), Friend("panda", -600, Pose.Point, 1.2f, -420).FacingRight().Feels(Feeling.Angry)).Bare(),
            ["duck"] = View(Place.Bedroom, Mood.Day, 1.2f, Friend("panda", 260, Pose.WakeUp, 1.1f, -400), Pic("🦆", -480, -120, 620).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Pic("🎶", -160, 300, 260).Comes(.2f)).Bare(),
            ["toothbrush"] = View(Place.Meadow, 1.6f, 0, 60, Pic("🐸", 60, -60, 800), Pic("🪥", 420, -60, 560).Floating().Wobbles(14, .1f, .3f).Wobbles(14, .9f, .3f), Pic("🫧", -430, 200, 330).Comes(.2f), Friend("panda", -640, Pose.Shrug, 1.1f, -420)),
        };
        // Looked up by name, so the order of the dictionary is free, but each thing in the table
        // needs a page here: a missing key throws. This has to run after the quiz has been made,
        // because it adds to the \"right\" of its cards.
        foreach (var card in quiz.cardTransList) card["right"].Add(new Brings { what = Later(near[card.Name]) });
        // The picture for the story: bed and fish are still up in the tree. It is used twice, once
        // as the page that is told and once as a copy at the start of the whole scene.
        var told = Mud(
            Pic("🐟", 350, 390, 210).Turns(20, .4f, .4f).Turns(-20, .9f, .4f).Turns(20, 1.4f, .4f),
            Pic("🛏️", 330, 290, 500),
            Pic("🌳", 330, -110, 620),
            Friend("panda", -420, Pose.Sweep, 1.2f));
        // The tree is listed after the cards, so its crown hides the lower edge of the bed, which
        // stands at the same x of 275. The close pages come after the tree and cover all of it.
        var tidy = Mud([Pic("plain-bowl", 745, -260, 480), Oval(-20, -300, 430, 110, "#8FD9F7", "#5CB8E8"), Friend("panda", -800, Pose.Think, 1.08f, -300), .. quiz.cardTransList,
            Pic("🌳", 275, -110, 600), AsOne(near.Values)]);
        // The steps run in the order of data. In the told text a bar parts one sentence from the
        // next, and the second step carries the quiz with the scene around it.
        var part = new C9_L06_V6
        {
            data =
            [
                Pages.Told<C9_L06_V6_Data>("panda",
                    "The flood is over, and everybody is safe. | But my bed is in the tree, and a fish is in my bed. | Can you help me to tidy up?",
                    told),
                new() { s_obj = Scene(quiz, tidy) },
            ],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
        };
        // told is already the page of the first step, so the scene takes a copy. The stage is
        // empty here and is handed over twice, to the scene and as s_parent, and the models are
        // the nodes of both steps.
        return On(Place.Meadow, Scene(part, told.Copy(), part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
    }

    // The letters float in the flood, before a picture in which something happens when its word is whole.
    public Node V7()
    {
        // A picture with two states, \"waits\" seen and \"then\" hidden. The whole view is hidden
        // as well, until its word's turn comes.
        Node Shore(Place place, Mood mood, Node waits, Node then) => Later(View(place, mood, 1.3f, 0, 40, Named("waits", Lower(waits)), Later("then", Lower(then))));
        // Makes room for the row of boxes above. The scene is wrapped twice, once to be enlarged
        // and once to be lowered, so a place or a movement of its own isn't overwritten. Something
        // at y = 100 ends at 110 - 185 = -75.
        static Node Lower(Node scene) => AsOne(AsOne(scene).Sized(1.1f)).At(0, -185);
        // The flood is outside, and in the house it's warm.
        static Node Dry(params IEnumerable<Node> there) => AsOne(Front(), Pane(0, new(Place.LivingRoom), there).At(0, 90));
        // The dark oval is the keyhole, and the key is listed after it so that it seems to be
        // stuck in it. Door, hole and key are fitted to each other by these numbers and have to be
        // moved together.
        static Node Key(params IEnumerable<IPiece?> with) => AsOne([Pic("🚪", 330, 190, 560).Floating().Mirrored(), Oval(225, 262, 34, 50, Color.Ink),
            Pic(Lies("🔑"), 150, 290, 190).Mirrored(), .. with]);
        // Whatever is high enough looks out.
        static Node Streets() => AsOne(Pic("🚗", -470, 140, 430).Floating(), Pic("📮", 470, 170, 400), Near("street lamp", 760, 250, 700), Flat("sea", 0, 0, 2000, 300, "#5CC4F0", 0));
        // He saws off the branch that he sits on.
        static Node Sawn(float fallen, params IEnumerable<Node> with) => AsOne(
        [
            Stroke("M 0 0 Q -90 10 -180 4", 46, "#A06C48", "#6E4429").At(560, 110), Pic("🌳", 560, 230, 760).Floating(),
            AsOne(Stroke("M 0 0 Q -200 -10 -430 10", 46, "#A06C48", "#6E4429").At(350, 110), Pic("🌿", -90, 150, 150),
                Friend("fox", 60, Pose.Sit, .62f, 70).Floating().FacingRight().Feels(fallen < 0 ? Feeling.Scared : Feeling.Proud)).Moves(0, fallen, .1f, .8f),
            .. with,
        ]);
        // Whoever is handed in sits between the boat and its front, behind dad in the list and so
        // before him in the picture. In the first picture nobody is handed in, and in the second
        // Rabbit is.
        Node Helpers(params IEnumerable<IPiece?> with) => AsOne([Pic("scenery/rowing boat", 0, 30, 760).Floating(), Friend("dad", -120, Pose.Row, .62f, 0, wears: Helmet), .. with, Pic("scenery/rowing boat front", 0, 30, 760).Floating()]);
        (string Line, string Word, Node Picture)[] words =
        [
            ("You're warm and dry. You are …", "safe", Shore(Place.LivingRoom, Mood.Rain,
                Dry(Friend("mouse", 0, Pose.Drink, 1.3f, -260, "☕").Wears(Clothes.Scarf)),
                Dry(Friend("mouse", 0, Pose.Stand, 1.3f, -260, wears: "nightcap").Feels(Feeling.Asleep), Pic("💤", 130, 190, 130)))),
            ("The river is in the street. It's a …", "flood", Shore(Place.Street, Mood.Rain,
                AsOne(Streets(), Pic("🐟", 0, 170, 380)),
                AsOne(Streets(), Pic("🐟", -800, 60, 330).Moves(700, 60, .1f, 1.6f), Pic("🚌", -1300, 110, 560).Floating().Moves(100, 110, .1f, 1.6f)))),
            ("The key won't turn. It's …", "stuck", Shore(Place.Street, Mood.Evening,
                Key(Friend("fox", -130, Pose.Point, .85f, -30).Feels(Feeling.Effort).FacingRight()),
                Key(Friend("fox", -330, Pose.SitOnTheGround, .9f, -30).Feels(Feeling.Surprised), Friend("mouse", 330, Pose.Wave, .9f, -40).Comes(.2f)))),
            ("Helpers come by boat. They … us.", "rescue", Shore(Place.Forest, Mood.Rain,
                AsOne(Helpers().At(-330, 0), Friend("rabbit", 560, Pose.Shout, .65f, 130).Feels(Feeling.Worried), Pic("🏠", 530, -30, 520).Floating()),
                AsOne(Pic("🏠", 530, -30, 520).Floating(), Helpers(Friend("rabbit", 130, Pose.Cheer, .6f, 0)).At(100, 0).Moves(-330, 0, .2f, 1.6f)))),
            ("<by=fox>It was my idea, and now I'm in …", "trouble", Shore(Place.River, Mood.Day,
                Sawn(0, Pic("🪚", 225, 130, 270).Mirrored().Turned(-100).Bobs(20, -40, .2f).Bobs(20, -40, 1)),
                Sawn(-260, Pic("💦", -230, 90, 260).Comes(.8f), Pic("💦", 330, 90, 260).Mirrored().Comes(.8f)))),
        ];
        // Shore hides every picture, so the first one has to be switched on here, or the game
        // would begin with an empty background.
        words[0].Picture.Active = true;
        // The questions follow the rows of words, as do the pictures in \"Main\", so the two lists
        // agree by position.
        var part = new C9_L06_V7 { problems = [.. words.Select(w => Ask(w.Line, w.Word))] };
        const float size = 160;
        // The upper and the lower row are built alike, and \"place\" is a square of one letter
        // around the node that is handed in. size is shared by both, which keeps a box and a
        // letter equally large.
        Node Letters(string name, float y, Node first) => Group(name, 0, y, 1600, size, new Row { Spacing = new(14, 0) }, Group("place", 0, 0, size, size, first));
        // The strip of sea reaches up to -440 + 245 = -195, and the letters at -290 end at -210,
        // so they float just under its edge. It is listed after the pictures and before the
        // letters. A letter's corner radius is half its size, which makes it round like a
        // lifebelt. The yellow mark is 12 larger than its box and can't be touched, so it doesn't
        // catch a finger meant for the box.
        return On(Place.Sea, Scene(part,
            Group("Main", 0, 0, 0, 0, words.Select(w => w.Picture)),
            Flat("sea", 0, -440, 1960, 490, "#5CC4F0", 0),
            Letters("AnsButtons", 445, Group("box", 0, 0, size, size,
                new Shape { Color = "#FFF3C9", Radius = 36 },
                Later("mark", Group("", 0, 0, size + 12, size + 12, new Shape { Color = Color.Clear, Radius = 40, Border = 12, BorderColor = Color.Yellow, Touchable = false })),
                Text("", 98, 0, 0, size, size, weight: 800))),
            Letters("ProButtons", -290, Group("letter", 0, 0, size, size,
                new Shape { Color = Color.White, Radius = size / 2, Border = 18, BorderColor = "#FF6B5E", Shadow = 8 },
                new Button(),
                new C9_L06_V7_Btn(),
                Text("", 84, 0, 0, size, size, weight: 800),
                WrongSign(100)))));
    }

    /// <summary>
    /// Nine pairs of somebody in need and the thing that helps. Who and Needs are used as
    /// identifiers and are also spoken, so all eighteen texts have to differ.
    /// </summary>
    public Node V8()
    {
        (string Who, Sprite Picture, string Needs, Sprite Thing)[] pairs =
        [
            ("the boat with a hole", Trouble, "cork", "cork"),
            ("the rabbit in the tree", Treed, "ladder", "🪜"),
            ("the mouse in the water", Swimmer, "lifebelt", Lifebelt),
            ("the wet cat", "🐈", "umbrella", "☂️"),
            ("the muddy elephant", Doing("muddy elephant", Pose.Stand), "soap", "🧼"),
            ("the owl in the dark", "🦉", "torch", "🔦"),
            ("the fox with the sore finger", Sore, "plaster", "🩹"),
            ("the chick in the puddle", Puddle, "boots", "rubber-boots"),
            ("the lost panda", Lost, "compass", "🧭"),
        ];
        // Made before Memory is called and handed to it, so that its cards can be changed
        // afterwards.
        var part = new CardPartB_1();
        var scene = Memory([.. pairs.Select(p => new Word(p.Needs, p.Picture, p.Who, ""))], part: part);
        // Nine cards for those in need and then nine for the things, in the same order, so a
        // friend at index i has his thing at index i + 9. The two halves name their fields
        // differently, which is why Item1 and Item2 are used here.
        part.imageCardList =
        [
            .. pairs.Select(p => (p.Who, p.Picture)).Concat(pairs.Select(p => (p.Needs, p.Thing)))
                .Select(c => new Card { _identifier = c.Item1, _sprite = c.Item2, _audio = Spoken(c.Item1) }),
        ];
        // Small troubles want large cards.
        var table = scene["cards"];
        // Six columns hold the 18 cards in three rows. They take 6 * 294 + 5 * 12 = 1824 across
        // and 3 * 245 + 2 * 10 = 755 down, so another pair would begin a fourth row and need
        // smaller cells.
        var grid = table.Get<Grid>()!;
        (grid.Columns, grid.Cell, grid.Spacing, table.Position) = (6, new(294, 245), new(12, 10), new(0, 30));
        // The cells have just been given a new size, so the pictures are fitted to the cards
        // again. This reads the part's items and so has to stand after the call of Memory.
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(8);
        // The close pages are matched to the pairs by position and then named after who was in
        // need. The slice [4..7] takes the pages for plaster, boots and compass, which are things
        // 4 to 6 in V5 and pairs 6 to 8 here, so Helped has to give six pages for the pairs before
        // them. The node is added last and lies over the cards, and it lets touches through.
        scene.Add(Named("near", new Node { Touchable = false, With = { Helped().Concat(Used()[4..7]).Zip(pairs, (page, pair) => Later(pair.Who, page)) } }.Fill()));
        // The introduction solves one of the pairs, the rabbit and the ladder, to show what is
        // meant. The ladder starts to move after 1.2, so it first stands beside Bear and then goes
        // towards the tree.
        return scene.After(([("bear", "Rabbit is stuck in a tree. She needs the ladder."), ("bear", "Who needs what? Find the pairs!")], Page(Place.Farm,
            Friend("rabbit", -300, Pose.Cheer, .66f, 50).Floating().Feels(Feeling.Worried), Pic("🌳", -300, -130, 700),
            Pic("🪜", 500, -60, 720).Moves(30, -60, 1.2f, .8f),
            Friend("bear", 690, Pose.Point, 1.1f, -420))));
    }
}
