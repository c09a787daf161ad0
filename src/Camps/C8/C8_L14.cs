/*
 * Holds the cover, words and phrases of a lesson and builds its views V1 to V7 as trees of nodes.
 * Paint runs when the module loads and gives the lesson's own pictures their names, and views and
 * word lists ask for them by these names later. Static helpers such as Owl, Africa or Letters make
 * the nodes that scenes share. V1 and V2 put their Scene together by hand, while the others pass
 * lines, pages and answers to a builder such as LookFirst, AskOnPages or Song. Names tie it
 * together, so an answer and its card or target must be spelled alike.
 */
namespace Kestova.Camps;

/// <summary>Owl flew across Africa without a map, landed on a giraffe, and left her suitcase there. It was full of maps.</summary>
public sealed partial class C8_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Across Africa", "🦒");

    /// <summary>
    /// Eight entries, as many as in Hosts and as there are views. The first is the Sea of V1, the
    /// fifth the Jungle that V5 asks its questions in, the sixth the Hills of V6. Keep both lists
    /// in step when a view is added or moved.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Sea,
        Place.Desert,
        Place.Room,
        Place.Hills,
        Place.Jungle,
        Place.Hills,
        Place.Hills,
        Place.Meadow,
    ];

    /// <summary>
    /// In the order of Places. The sixth is the giraffe, because V6 is told by her.
    /// </summary>
    public override string[] Hosts => ["owl", "jun", "owl", "owl", "panda", Giraffe, "owl", "owl"];

    /// <summary>
    /// A picture's name, not the Place.Desert that pages stand on. Paint draws nothing under it, so
    /// the text has to stay exactly as it is.
    /// </summary>
    const string Desert = "place Desert";

    /// <summary>
    /// The four sides go through To, so their pictures are the ones Paint makes in its loop. A new
    /// side would need an entry there first.
    /// </summary>
    public override Word[] Words =>
    [
        new("north", To("north")),
        new("south", To("south")),
        new("east", To("east")),
        new("west", To("west")),
        new("desert", Desert),
        new("rainforest", Rainforest),
        new("gorilla", Gorilla),
    ];

    public override Phrase[] Phrases => ["We flew to the south.", ("In Tanzania we saw lions.", "🦁")];

    public override Phrase[] Tale => ["Owl flew across Africa without a map.", "\"North, south, east, west,\" she sang, and landed on a giraffe."];

    /// <summary>
    /// These are names by which pictures are looked up. Some are given in Paint, such as Stork,
    /// Dial and both halves of the leaf, others are only used here, such as Drums and Camel, and
    /// must match a picture known elsewhere. Needle is just the beginning of a name: Paint and To
    /// both add a space and the side.
    /// </summary>
    const string Giraffe = "🦒", Gorilla = "gorilla from the front", Drums = "gorilla with his fists on his chest", Camel = "🐪", Hippo = "🦛", Lion = "🐾🦁",
        Chameleon = "blue chameleon", BlueAllOver = "chameleon with a blue branch", Stork = "flying stork", Rainforest = "rainforest", Needle = "compass to the", Dial = "dial of a compass", Pocket = "compass for the hand",
        BigHalf = "bigger half of a leaf", SmallHalf = "smaller half of a leaf";

    /// <summary>
    /// The runtime calls this once, before other code in the module runs, so no view can ask for a
    /// name too early. For that it must stay static, without parameters or result. In the loop the
    /// arrow is drawn pointing up and only its group is turned, so map and rim stay upright. A
    /// positive turn goes against the clock, which is why east is -90 and west 90. The white arrow
    /// of 400 lies under the red one of 340 and shows as its edge.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // No letter tells the way, only an arrow over the map of Africa.
        foreach (var (side, turn) in new[] { ("north", 0), ("east", -90), ("south", 180), ("west", 90) })
            Sprite.Paint($"{Needle} {side}", () =>
            [
                Oval(0, 0, 590, 590, "#D99A5B", "#A56B3D"),
                Oval(0, 0, 510, 510, "#E3F5FF", "#A9DCF8"),
                Painted(MapOf(0, 0, 390, "Africa"), "#8FD17A"),
                Group("way", 0, 0, 480, 480, Arrow(400, 85, Color.White), Arrow(340, 85, Color.Red)).Turned(turn),
            ]);
        // Only the face, with no letters or needle, so that a scene can add its own: V1 makes
        // another letter red for each side.
        Sprite.Paint(Dial, Face);
        // A complete compass as one picture, because what Owl holds is passed as a single Sprite.
        // The letters get 596, the width of the rim, since they are spaced by that size.
        Sprite.Paint(Pocket, () => [.. Face(), Letters(0, 0, 596, "N"), PointsNorth(0, 0, 270)]);
        // Long red legs behind, a long red beak in front, and black tips to its wings.
        Sprite.Paint(Stork, () =>
        [
            Stroke("M -100 10 L -300 34 M -100 26 L -290 66", 15, "#E5484D"),
            Cut("M -60 0 Q -110 -190 -230 -270 Q 0 -260 90 -10 Z", 10, "#FFFFFF", "#D5DEEA"), Cut("M -128 -180 Q -170 -240 -230 -270 Q -110 -272 -20 -190 Z", 8, "#2B3142"),
            Cut("M -40 10 Q -70 150 -170 240 Q 40 210 100 20 Z", 10, "#FFFFFF", "#C5D0DF"), Cut("M -92 160 Q -120 205 -170 240 Q -50 225 20 160 Z", 8, "#2B3142"),
            Oval(0, 0, 290, 110, "#FFFFFF", "#DDE5F0"), Stroke("M 110 -6 Q 170 -14 205 -34", 46, "#FFFFFF"), Oval(215, 42, 88, 76, "#FFFFFF", "#E8EEF6"),
            Cut("M 0 -14 L 160 8 L 0 18 Z", 6, "#E5484D").At(250, 40), Oval(228, 52, 16, 18, Color.Ink),
        ]);
        // The torn edge is on the right, from 70 -170 down to 20 150. SmallHalf has its torn edge
        // on the left, so that the two look like one leaf pulled apart. Change one edge and look
        // at the other.
        Sprite.Paint(BigHalf, () =>
        [
            Cut("M -270 30 Q -190 -190 70 -170 L 20 -100 L 90 -40 L 10 20 L 80 80 L 20 150 Q -170 200 -270 30 Z", 16, "#8BE05E", "#3FA843"),
            Stroke("M -290 40 L 0 0", 16, "#D5F7B5"), Stroke("M -150 20 L -90 -90 M -130 20 L -60 100", 10, "#D5F7B5"),
        ]);
        // 210 wide against the 360 of the bigger half, before either is scaled by Pic.
        Sprite.Paint(SmallHalf, () =>
        [
            Cut("M -80 -100 Q 60 -80 130 0 Q 50 90 -80 90 L -40 50 L -80 20 L -30 -20 L -70 -60 Z", 12, "#8BE05E", "#3FA843"), Stroke("M -30 0 L 110 0", 10, "#D5F7B5"),
        ]);
        // This dyes the whole picture, and with it the branch the chameleon sits on. The next
        // picture starts from it and puts the brown back.
        Coats.Dye(BlueAllOver, "chameleon", new(.4f, .8f, 1.25f), 0);
        // The canvas counts from its upper left corner with y going down, unlike the stage, where
        // y goes up from the middle. The dyed picture fills all 768 of it.
        Sprite.Paint(Chameleon, 768, canvas =>
        {
            Drawn.Put(canvas, BlueAllOver, 0, 0, 768);
            // Must come after Put, or the blue branch would cover it. V3 lengthens this branch on
            // its island page with a stroke of the same brown. There the picture is 640 wide, so
            // the 64 here become about 53 and the height 690 lands at 120 - 306 * 640 / 768 =
            // -135, which is where that stroke runs. Change one and the other no longer meets it.
            Drawn.Tube(canvas, "M 52 630 L 90 690 L 730 690", "#9C6A48", 64);
        });
        // The mask rounds the corners and also cuts off what sticks out: the left palm, 520 wide
        // around -150, would begin at -410, while the square begins at -300.
        Sprite.Paint(Rainforest, () =>
        [
            new Mask { Radius = 60 },
            Flat("air", 0, 0, 600, 600, "#BFE8C8", 0),
            Pic("🌴", -150, -10, 520),
            Pic("🌴", 160, -40, 480),
            Pic("🌧️", 0, 170, 330),
            Pic("🦜", 60, -190, 210),
        ]);
    }

    /// <summary>
    /// The lion as a Sprite, for places that take a picture and not a Node, such as the Animal in
    /// V2 and a Goal in V8.
    /// </summary>
    static readonly Sprite LionSeen = Doing(Lion, Pose.Stand);

    /// <summary>
    /// Must build the name just as the loop in Paint does, with one space. Only north, east, south
    /// and west have a picture, so V3 adds its island card apart from these.
    /// </summary>
    static Sprite To(string side) => $"{Needle} {side}";

    /// <summary>
    /// The order is x, pose, size, y, and size comes before y, which is easy to swap. Name the last
    /// argument to give her a hat and nothing to hold, as V5 does with wears: "woolly-hat".
    /// </summary>
    static Node Owl(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Friend("owl", x, pose, size, y, holds, wears);

    // Where that is, larger than it is.
    static Node RedIn(float wide, string land)
    {
        // The map is made around 0, 0 on purpose. A country's position counts from the middle of
        // its map, so only there does the copy below land in the right place without adding
        // anything.
        var map = MapOf(0, 0, wide, "Africa", land);
        map[land].Get<Form>()!.Color = Color.Red;
        // Small countries are drawn larger so that they can be seen: Congo and Zimbabwe by half,
        // Madagascar not at all, and Egypt and Tanzania, which fall to the last case, by 1.3.
        map[land].Sized(land switch { "Madagascar" => 1, "Congo" or "Zimbabwe" => 1.5f, _ => 1.3f });
        // The map itself is not shown. Africa only reads its position and height to lay the
        // picture under it, and of the countries just the red one is copied on top. So colour and
        // size must be set before this line.
        return AsOne(Africa(map), map[land].Copy());
    }

    // The picture that belongs below a map.
    static Node Africa(Node map) => Pic(FromAbove, map.Position.X, map.Position.Y, map.Height * 1024 / 980);

    /// <summary>
    /// The sea is stretched over the whole stage, so there is no horizon and the map looks as if
    /// seen from above.
    /// </summary>
    static Node AtSea(Node map) => Page(Place.Sea, Stretched("scenery/sea", 0, 0, World.Width, World.Height), map);

    /// <summary>
    /// Changes the map it is given and hands the same one back, so that it can stand inside a list
    /// of nodes. The map must contain a land called "Africa".
    /// </summary>
    static Node Painted(Node map, Color color)
    {
        map["Africa"].Get<Form>()!.Color = color;
        return map;
    }

    /// <summary>
    /// The outline lives in a square of 100 with y going down, so its tip at 50, 0 points up, and
    /// an unturned arrow means north. It can't be touched, so it doesn't get in the way of what
    /// lies under it.
    /// </summary>
    static Node Arrow(float size, float y, Color color) => Group("arrow", 0, y, size, size, new Form("M50 0 L90 46 L64 46 L64 100 L36 100 L36 46 L10 46 Z", color) { Touchable = false });

    /// <summary>
    /// Twenty-four marks, 15 degrees apart. Every sixth, so at 0, 90, 180 and 270, is 10 by 34
    /// instead of 5 by 20. Each mark stands at height 236 inside a group of its own, and the group
    /// is turned: it turns around the middle of the dial, whereas the mark alone would only spin on
    /// the spot.
    /// </summary>
    static IEnumerable<Node> Face() =>
    [
        Oval(0, 0, 596, 596, "#D99A5B", "#A56B3D"),
        Oval(0, 0, 520, 520, "#FFFFFF", "#F6E9CB"),
        .. Enumerable.Range(0, 24).Select(i => AsOne(Box(0, 236, i % 6 == 0 ? 10 : 5, i % 6 == 0 ? 34 : 20, 3, "#C9B489")).Turned(i * 15)),
    ];

    static Node Egypt() => Page(Place.Desert,
        Pic("🌞", -360, 330, 380),
        Pic("pyramid", 470, -40, 820),
        Pic(Camel, -640, -150, 600).Mirrored(),
        Owl(-60, Pose.Hold, 1.35f, -410, "🪭").Feels(Feeling.Tired), Pic("💦", 150, 190, 170));

    // No rock has such a face.
    static Node Congo() => Page(Place.Jungle,
        Pic(Gorilla, -40, -230, 900), Owl(-40, Pose.SitOnTheGround, 1.05f, 65).Meant().Feels(Feeling.Surprised));

    // Where she came through, the water has her shape.
    static Node Zimbabwe() => Falls(Pic(Silhouette(Doing("owl", Pose.Fly), "#FFFFFF"), -430, 60, 700), Pic(Silhouette(Doing("owl", Pose.Fly), "#2F6391"), -430, 60, 650),
        Owl(180, Pose.Fly, 1.3f, -400).Feels(Feeling.Laughs), Pic("💦", -80, 230, 200), Pic("💦", 520, 210, 200));

    static Node Tanzania() => Savanna(Grassland, Mood.Day,
        Close(-100, -200, 1500, Startled), Owl(-40, Pose.Cheer, .95f, -70).Meant().Feels(Feeling.Surprised), Pic("🧳", 150, 40, 270).Turned(-12));

    // From so high up that she sees the whole of Africa.
    public Node V1()
    {
        // The middle of the map. The four side labels count from here, and the first pointer
        // shares its x. In the list below, the four lines about countries have an empty group as
        // their picture, because theirs come from visited. The empty groups keep lines and
        // pictures equally long, so don't drop them.
        const float middle = -230, up = 62;
        (string Line, Node Shown)[] told =
        [
            ("I flew across Africa last summer. Without a map!", AsOne(AsOne(Enumerable.Range(0, 19).Select(i => Oval(-900 + i * 70, 20 + MathF.Sin(i * .5f) * 50, 26, 26, "#FFFFFF"))), Flying(-1250, -260, 1.05f, "🧳").Moves(610, -260, .1f, 1.3f))),
            ("Africa is very big. I saw four countries.", Flying(700, -260, .9f).Feels(Feeling.Surprised)),
            ("In Egypt I saw a pyramid, and it was hot.", AsOne()),
            ("In the Congo I sat on a rock. It was a gorilla!", AsOne()),
            ("In Zimbabwe I flew through a waterfall.", AsOne()),
            ("In Tanzania I landed on a giraffe.", AsOne()),
            ("Then I looked at a compass. Egypt is in the north!", Asks("north")),
            ("The Congo is on the west coast.", Asks("west")),
            ("Tanzania is in the east, next to the sea.", Asks("east")),
            ("And Zimbabwe is in the south.", Asks("south")),
            ("North, south, east, west! But where's my suitcase?", Photo(Savanna(Lake, Mood.Day,
                Owl(-380, Pose.Head, 1.5f, -400).Feels(Feeling.Worried),
                Pic("💭", 360, 100, 800), Pic("🧳", 370, 150, 340).Wobbles(6, .5f)), 0, 0, World.Width)),
        ];
        // Every country used in visited must be named here, as it is looked up by that name. This
        // map is only measured and copied from: Africa puts a picture in its place, and Shape
        // takes the lands out of it.
        var map = MapOf(middle, up, 650, "Africa", "Egypt", "Congo", "Zimbabwe", "Tanzania");
        (string Name, Node Land, Color Color, float Size, Sprite Picture, float Right, float Up, Node Seen)[] visited =
        [
            ("egypt", map["Egypt"], "#9B5DE5", 1.4f, "pyramid", 215, 10, Egypt()),
            ("congo", map["Congo"], "#FFD43B", 1.4f, Gorilla, -240, 20, Congo()),
            ("zimbabwe", map["Zimbabwe"], "#12B5A6", 1.7f, Cataract, 350, -100, Zimbabwe()),
            ("tanzania", map["Tanzania"], "#3B7BFF", 1.2f, Giraffe, 290, 35, Tanzania()),
        ];
        // A land's position counts from the middle of the map, so the map's own is added to get a
        // place on the stage. This name hides the type Place inside V1, which is why the Backdrop
        // below writes Kestova.Engine.Place in full.
        Vector2 Place(Node land) => land.Position + map.Position;
        // Each country is a group at its place, with the land, a small form called _1, a large one
        // called _2, and a round badge at Right and Up from it. The small form is a third of the
        // size, so Congo goes from 1.4 to .47, but Egypt only to .88. In _2 a white copy 1.14
        // times as large lies under the coloured one and makes its rim.
        var regions = Later(Group("region", 0, 0, 0, 0, [.. visited.Select(v => Group(v.Name, Place(v.Land).X, Place(v.Land).Y, 0, 0,
            Shape("land", v.Land, v.Color, v.Size),
            // Egypt grows less than the others.
            Later($"{v.Name}_1", AsOne(Shape("", v.Land, v.Color, v.Size / (v.Name == "egypt" ? 1.6f : 3)))),
            Later($"{v.Name}_2", AsOne(Shape("", v.Land, Color.White, v.Size * 1.14f), Shape("", v.Land, v.Color, v.Size))),
            Oval(v.Right, v.Up, 270, 270, v.Color), Oval(v.Right, v.Up, 240, 240, Color.White), Pic(v.Picture, v.Right, v.Up, 200)))]));
        // count gets a 1 for each line and so follows told by itself, while time is written out by
        // hand.
        var part = new C8_L14_V1 { time = [0, 1.2f, 1, 1, 1, 1], count = [.. told.Select(_ => 1)] };
        Tell(part, [.. told.Select(t => t.Line)]);
        // "pointer" comes first and shows all of Africa, then pointer1 to pointer4 follow in the
        // order of visited, so pointer1 is Egypt. A country put in between renumbers those after
        // it.
        var pointers = visited.Select((v, i) => Pointer($"pointer{i + 1}", Place(v.Land))).Prepend(Pointer("pointer", new(middle, 40))).ToArray();
        // Listed from back to front. The details come last because each is a photo as wide as the
        // stage and has to cover map, labels and clouds. In sections only the first picture is
        // there from the start, the rest wait in Later.
        return Scene(part,
        [
            new Backdrop(Kestova.Engine.Place.Sea),
            Stretched("scenery/sea", 0, 0, World.Width, World.Height),
            Africa(map).Floating(),
            regions,
            Group("BG", 0, 0, 0, 0,
            [
                .. pointers,
                Side("north", middle - 150, up + 350),
                Side("west", middle - 270, up - 240),
                Side("east", middle + 480, up + 130),
                Side("south", middle - 20, up - 420),
            ]),
            Near("cloud", -820, -330, 420), Near("cloud", 880, -400, 560),
            Group("sections", 0, 0, 0, 0, told.Select((t, i) => i == 0 ? t.Shown : Later(t.Shown))),
            .. visited.Select(v => Later($"{v.Name}_detail", AsOne(Photo(v.Seen, 0, 0, World.Width), Panel("", 790, 232, 300, 320, "#BFE6FF", RedIn(230, v.Land.Name))))),
        ]);

        // One land is drawn four times in its region, with different sizes and colours, so each
        // time a copy is changed and the map's own land stays as it was. The position goes to zero
        // because the group around it already stands in the right place.
        static Node Shape(string name, Node land, Color color, float size = 1)
        {
            var shape = land.Copy();
            (shape.Name, shape.Position, shape.Zoom) = (name, Vector2.Zero, size);
            shape.Get<Form>()!.Color = color;
            return shape;
        }

        // The hand is 150 high and its middle 95 above the point, so its finger ends 20 short of
        // it and leaves the land in view.
        static Node Pointer(string name, Vector2 at) => Later(name, Pic("👇", at.X, at.Y + 95, 150, new Springy()));

        static Node Flying(float x, float y, float size, Sprite? holds = null) => Owl(x, Pose.Fly, size, y, holds).Floating();

        // She looks at the compass, and flies that way.
        static Node Asks(string side)
        {
            // North is the first side told, and she takes out the whole compass for it. She
            // doesn't fly, so it returns before a way is needed.
            if (side == "north") return AsOne(Near("cloud", 690, -390, 700), Owl(690, Pose.Hold, 1.4f, -350, Pocket));
            // Start and end of her flight. West goes 435 to the left and east 540 to the right at
            // the same height, south goes down from -330 to -495. The last case takes any other
            // name, and of the four only south is left for it.
            var (fromX, fromY, x, y) = side switch { "west" => (-300, -60, -735, -60), "east" => (0, -330, 540, -330), _ => (-500, -330, -470, -495) };
            // "west" becomes "W", which Letters compares with its own capitals to choose the red
            // one. Dial and letters need the same 340, because the letters are spaced by the size
            // they are given.
            return AsOne(Pic(Dial, 765, 230, 340), Letters(765, 230, 340, side[..1].ToUpperInvariant()), PointsNorth(765, 230, 150),
                Flying(fromX, fromY, .64f).Moves(x, y, .2f, 1.1f));
        }

        // The outer group is there from the start and marks the place, while the label inside it,
        // north_1 for north, waits in Later.
        static Node Side(string name, float x, float y) => Group(name, x, y, 0, 0,
            Later($"{name}_1", Panel("", 0, 0, 250, 96, Color.White, new Springy(), Text(name, 66, 0, 0, 240, weight: 800))));
    }

    /// <summary>
    /// Four animals first tell where they live, then each asks to be found. Page shows the home
    /// with its animal and is used for the telling, Empty shows it without and is what lies in the
    /// glass, or the answer would be seen at once.
    /// </summary>
    public Node V2()
    {
        (string Home, Sprite Animal, string Voice, string Line, Node Page, Node Empty, string Asked)[] homes =
        [
            ("desert", Camel, "panda", "I live in the desert. I can drink a bath full of water!",
                Page(Place.Desert, Near("long bath", -330, -270, 860), Oval(-330, -215, 760, 110, "#8AD4F8", "#3F9FE8").Moves(-330, -290, 1, 2.5f),
                    Friend(Camel, 180, Pose.Eat, 1.9f, -330).Grows(1.15f, 1, 2.5f), Near("long bath front", -330, -270, 860)),
                Page(Place.Desert, Pic("pyramid", -130, 150, 620), Pic("☕", 90, -230, 500), Cut("M -130 0 Q -50 30 0 120 Q 60 30 130 0 Q 0 -60 -130 0 Z", 10, "#FFD98A", "#E0A040").At(70, -140)),
                "There's sand in your tea. Where are you?"),
            ("rainforest", Gorilla, "bear", "My home is the rainforest. It rains every day, and I like it.",
                Page(Place.Jungle, Mood.Rain, Downpour(), Stroke("M 0 -150 Q 20 -30 -130 70", 24, "#3FA843").At(234, 210), Pic(Shades, 0, -70, 720),
                    Cut("M -420 110 Q -260 -130 10 -130 Q 260 -130 420 110 Q 300 40 210 70 Q 100 20 0 60 Q -100 20 -210 70 Q -300 40 -420 110 Z", 18, "#8BE05E", "#3FA843").At(-30, 290), Stroke("M -350 60 Q -180 -70 0 -80 Q 180 -70 350 60", 12, "#D5F7B5").At(-30, 290)),
                Page(Place.Jungle, Mood.Rain, Downpour(), Pic("🦜", -210, -110, 660), Pic("🦜", 230, -60, 660)),
                "It rains every day, and parrots sing. Where are you?"),
            ("waterfall", Hippo, "zarir", "I live near the waterfall. It's loud, and so am I!",
                Falls(Friend(Hippo, 0, Pose.Laugh, 1.5f, -430), Sounds(-20, -60, 330)).With(Friend("🐦", -680, Pose.Ears, 1.1f, -330), Friend("🐦", 680, Pose.Ears, 1.1f, -330)),
                Falls(Sounds(0, 60, 330)),
                "The water is so loud! Where are you?"),
            ("grassland", LionSeen, "dad", "My home is the grassland. I sleep twenty hours a day.",
                Savanna(Grassland, Mood.Day, Dozing(270, 1.3f, -440), Pic("💤", 690, 270, 250), Pic("🦓", -560, -150, 600).Mirrored()),
                Page(Place.Beach, WholeStage.Of(Grassland), Friend("🦓", 0, Pose.Eat, 1.7f, -400, "🌾")),
                "There's dry grass everywhere, and a zebra is eating it."),
        ];
        var quiz = new C8_L14_V2_CardQuiz { _rightaudio = Spoken("That's my home!", "bear") };
        // Glass adds a rim of 22 to this width, which makes 474, the distance between the places
        // in row. So neighbouring balls just touch, and a larger width would make them overlap.
        const float wide = 452;
        float[] row = [.. SideBySide(4, 474)];
        // Whoever lives there comes home, and is too large for the glass.
        Node[] guests = [.. homes.Zip(row, (h, x) => Later(Group("guest", x, -17, wide, wide, Glass(h.Empty, wide * 1.1f), Pic(h.Animal, 0, 215, wide).Hops(), new Springy())))];
        // Cards, guests and row all follow the order of homes, and the scene below picks card and
        // guest by the same index. Sorting one of them alone would send the wrong animal home.
        quiz.cardTransList =
        [
            .. homes.Zip(row, guests).Select(home =>
            {
                // Kept in a variable because it is needed twice: it is shown on the card, and
                // ComesAlive waits on this very node.
                var glass = Glass(home.First.Empty, wide);
                return Group(home.First.Home, home.Second, -22, wide, wide + 90, new Shape { Color = Color.Clear },
                    Cut("M -120 -10 L 120 -10 L 165 70 L -165 70 Z", 8, "#D99A5B", "#8F5A30").At(0, -208),
                    Group("face", 0, 0, 0, 0),
                    glass,
                    Later("right", Group("", 0, 0, wide, wide, new Sparkling(), new ComesAlive { Waits = glass, Does = home.Third, Stays = false })),
                    WrongSign(240));
            }),
        ];
        // The identifier is the home's name, the same text as the name of the group above and the
        // answer in the problems below.
        quiz.cards = [.. homes.Select(h => new Card { _identifier = h.Home })];
        // The questions don't follow the order of the telling: rainforest comes first, then
        // desert, waterfall and grassland. The orders in the scene below are chosen to go with
        // this.
        quiz.problems = [.. new[] { 1, 0, 2, 3 }.Select(i => Ask(homes[i].Asked, homes[i].Home))];
        // This has to be an array. The pages are used twice, in the part's units and in the scene,
        // and a lazy list would build them anew the second time, so the part would show pages that
        // aren't in the scene.
        var pages = homes.Select((h, i) =>
        {
            var page = Named($"{i + 1}", h.Page.With(Panel("name", 0, 385, 430, 120, Color.White, Text(h.Home, 72, 0, 0, 420, weight: 800))));
            // Only the first page is seen at the start.
            return i == 0 ? page : Later(page);
        }).ToArray();
        // Each unit has one line, its voice and the page to show with it, paired by position with
        // homes.
        var part = new C8_L14_V2
        {
            contentUnits = [.. homes.Zip(pages,
                (h, page) => new ContentUnit { sentenceList = [h.Line], clipList = [Spoken(h.Line, h.Voice)], showTrans = [page] })],
        };
        // A digit in an order is the place of the home with that index. In the second question,
        // "2301", the desert moves from place 0 to 2, which is 948 to the right. With the
        // questions asked in the order 1, 0, 2, 3, the right answer lies at places 1, 2, 3 and 0,
        // a different one each time. Change the questions or the orders and count this again.
        return Scene(part, [quiz, Group("content", 0, 0, World.Width, World.Height, pages),
            Later("question", AsOne(
            [
                WithEachQuestion(new[] { Mood.Day, Mood.Evening, Mood.Night, Mood.Snow }.Select(hour => Landscape(new(Place.Room, hour), 1.3f, 0, 100))),
                Box(0, -450, 1960, 300, 0, "#B97F4F", "#8D5932"), Plank(0, -302, 1980, 56),
                // They stand in another order for each question, and whoever lives there comes along.
                .. homes.Select((_, i) => AsOne([new MovesWithQuestions { At = [.. new[] { "0123", "2301", "1032", "3210" }.Select(order => new Vector2(row[order[i] - '0'] - row[i], 0))] }, quiz.cardTransList[i], guests[i]])),
            ]))]);

        // A whole country in a ball of glass.
        static Node Glass(Node page, float wide)
        {
            // Equal width and height cut the page to a square around its middle, so what matters
            // in an Empty page should stand there.
            var inside = Photo(page, 0, 0, wide, wide);
            // Half the width as radius turns the square into a circle. It relies on Photo having
            // put a Mask on its node.
            inside.Get<Mask>()!.Radius = wide / 2;
            // The rim shows 11 all around. The pale curve comes last, over the picture, and its
            // numbers are shares of the width, so it also fits the larger glass of the guests.
            return AsOne(Oval(0, 0, wide + 22, wide + 22, "#FFFFFF", "#BFE0F5"), inside, Stroke($"M {-wide * .4f} {-wide * .1f} Q {-wide * .36f} {-wide * .34f} {-wide * .12f} {-wide * .41f}", wide * .045f, "#FFFFFFC0"));
        }
    }

    // Her photos were in the bath, and each hangs up to dry. First it's a map that lacks its way, then whoever was there comes back into the picture.
    public Node V3()
    {
        // The frame is 800 high around -25, so its top is at 375. The string hangs from 480 at
        // both ends and its lowest point is at exactly 455, the average of 480 and the 430 it is
        // pulled towards. The pegs reach from 362 to 458 and so hold both string and frame. Move
        // one of them and the photos no longer hang.
        const float frameY = -25, line = 455;
        (string Line, string Asks, string Side, string Where, string Who, string Animal, string Land, string Dries, Node Page, Node Here, Node There)[] photos =
        [
            ("We flew to the north and saw camels.", "Oh no, my photos are wet! Which way is north?", "north", "North is up there.", "It drank a bath full of water. Who was there?", "camel", "Egypt", Grassland,
                Page(Place.Desert, Pic(Camel, -690, -170, 600).Mirrored(), Pic(Camel, 720, -170, 600), Owl(-190, Pose.Fly, 1.15f, -280, Pocket), Friend("pip", 310, Pose.Fly, .95f, -230), Heads("north")),
                Page(Place.Desert),
                // One of them spits.
                AsOne(Pic(Camel, -330, 30, 500).Mirrored(), Pic(Camel, 90, -30, 660).Mirrored(), Stroke("M 350 -50 Q 620 -190 860 -100", 36, "#BFEBFF", "#5DB5F2").Comes(.3f), Pic("💦", 880, 130, 230).Comes(.5f), Outside(1, Pose.Refuse))),
            ("In the west we saw gorillas.", "We took this one in the west. Which way is west?", "west", "That's the west.", "He likes the rain. Who was there?", "gorilla", "Congo", Lake,
                Page(Place.Jungle, Mood.Rain, Pic(Gorilla, -600, -50, 900), Pic(Gorilla, 710, -200, 560), Both(60, Pose.Shelter, -410), Heads("west")),
                Page(Place.Jungle, Mood.Rain),
                // The other one has taken the camera.
                AsOne(Pic(Gorilla, 240, 10, 640).Hops(), Pic(Drums, -230, -30, 600), Pic("📷", -230, -75, 230), Pic("✨", -110, 10, 170).Comes(.6f), Outside(-1, Pose.Cheer))),
            ("In Tanzania we saw lions. That's in the east.", "This was in the east. Which way is it?", "east", "That's the east.", "Shh! He sleeps twenty hours a day. Who was there?", "lion", "Tanzania", Rocks,
                Savanna(Rocks, Mood.Day, Dozing(-640, 1, -410), Dozing(680, .95f, -410), Both(-20, Pose.Hush, -410), Heads("east")),
                Savanna(Grassland, Mood.Day),
                // A yawn is a storm.
                AsOne(Friend(Lion, 220, Pose.Laugh, 1.2f, -280).FacingRight(), Dozing(-270, .68f, -280), Pic("💨", 650, 60, 300).Comes(.3f), Owl(940, Pose.Fly, .9f, -160).Feels(Feeling.Surprised).Turned(-24))),
            ("We flew to the south and saw a waterfall.", "Splash! And this was in the south. Where's that?", "south", "South is down there.", "The water fell and fell. What did we see?", "waterfall", "Zimbabwe", Lake,
                Falls(Both(-40, Pose.Cheer, -330)).With(Heads("south")),
                Page(Place.River),
                // It runs out of the photo.
                AsOne(Photo(Falls(), 0, 45, 1130, 740), Flat("wave", -320, -360, 2400, 300, "#4FA9EA", 0), Owl(-1010, Pose.Swim, 1.2f, -330))),
            ("And on an island we saw a blue chameleon.", "There's water all around. Where was this?", "island", "That's an island.", "Its tongue was longer than its body. Who was there?", "chameleon", "Madagascar", Grassland,
                Page(Place.Island, Stroke("M 990 135 L 560 135", 52, "#9C6A48"), Pic(Chameleon, 420, 120, 640), Both(-480, Pose.TakeAPhoto, -420)),
                Page(Place.Island),
                // Its tongue is longer than the photo is wide.
                AsOne(Pic(Chameleon, -20, -30, 660).Mirrored(), Outside(1, Pose.Shrug), Stroke("M 176 132 Q 520 80 800 40", 30, "#FF7B9C").Comes(.3f), Pic("🍓", 810, 0, 220))),
        ];
        (string Name, Sprite? Picture)[] cards =
        [
            .. new[] { "north", "west", "east", "south" }.Select(side => (side, (Sprite?)To(side))),
            ("island", "🏝️"),
            ("desert", Desert),
            ("camel", Camel),
            ("gorilla", PictureOf("gorilla")),
            ("lion", Sleeper),
            ("waterfall", Cataract),
            ("chameleon", Chameleon),
            ("rainforest", Rainforest), ("mountain", "🏔️"), ("zebra", "🦓"), ("giraffe", "🦒"), ("parrot", "🦜"),
        ];
        // Every photo gives two tasks in a row, first the map without its way, then the picture
        // without whoever was there. The loop further down relies on these pairs. Names under
        // Answers and Others must be found in cards.
        var album = LookFirst.ThenBring(new Collider_Drag_C8_L14_V3(), Place.Beach,
            [.. photos.Select(p => ("owl", p.Line, p.Page))],
            cards,
            [.. photos.SelectMany((p, i) => new[]
            {
                new Lacking(Hung(p.Dries, Middle(i), AtSea(Africa(MapOf(0, 0, 800, "Africa")))))
                {
                    // For a side, the wrong cards are the first three other sides in the order of
                    // photos: for west these are north, east and south. The island is never among
                    // them only because its photo comes last, so keep it there. The island itself
                    // gets three landscapes.
                    Asks = ("owl", p.Asks),
                    Answers = [new(p.Side, OnMap(p.Side, Middle(i), AtSea(RedIn(800, p.Land))), ("owl", p.Where))],
                    Others = p.Side == "island" ? ["rainforest", "mountain", "desert"] : [.. photos.Select(one => one.Side).Where(side => side != p.Side).Take(3)],
                },
                new Lacking(Hung(p.Dries, Middle(i), p.Here))
                {
                    // Camel, gorilla and lion share a list of four, and taking out the answer
                    // leaves three: for the lion these are camel, gorilla and zebra. Waterfall and
                    // chameleon aren't on that list and would keep all four, so theirs are written
                    // out.
                    Asks = ("owl", p.Who),
                    Answers = [new(p.Animal, InPlace(p.Animal, Middle(i), p.There), ("owl", p.Line))],
                    Others = p.Animal switch
                    {
                        "waterfall" => ["desert", "mountain", "island"],
                        "chameleon" => ["zebra", "giraffe", "parrot"],
                        _ => [.. new[] { "camel", "gorilla", "lion", "zebra" }.Where(one => one != p.Animal)],
                    },
                },
            })]);
        // Children without cards give null and are dropped by OfType before the counting, so that
        // number counts tasks only. Two tasks belong to one photo, and number / 2 is therefore the
        // photo.
        foreach (var (number, lying) in album.Children.Select(photo => photo.Child("cards")).OfType<Node>().Index())
            foreach (var (i, thing) in lying.Children.Index())
            {
                // The 0 puts the white card first among the children, so it lies behind the
                // picture.
                thing.Add(Box(0, 0, 252, 270, 20, "#FFFFFF", "#EDF2F8"), 0);
                // Two columns and two rows on the side where the photo isn't. For a photo at -320
                // the sign is turned to plus, and the cards lie at 440 and 755, at heights 200 and
                // -135. At 1.14 a card is about 287 by 308, which still fits the steps of 315 and
                // 335.
                thing.Sized(1.14f).Position = new((i % 2 == 0 ? 440 : 755) * -MathF.Sign(Middle(number / 2)), 200 - i / 2 * 335);
            }
        return album;

        // Every other photo hangs on the right.
        static float Middle(int photo) => photo % 2 == 0 ? -320 : 320;

        // Pip came along.
        static Node Both(float x, Pose pose, float y, Sprite? holds = null) => AsOne(
            Friend("pip", x + 250, pose is Pose.Shelter or Pose.TakeAPhoto ? Pose.Cheer : pose, 1, y), Owl(x - 150, pose, 1.2f, y, holds));

        // Owl stands beside the photo.
        static Node Outside(int side, Pose pose) => Owl(side * 1020, pose, 1.1f, -330).Feels(Feeling.Surprised);

        // Water still drips from its white frame.
        static Node Hung(string land, float x, Node photo) => AsOne(
            Group("behind", 0, 0, World.Width, World.Height, Savanna(land, Mood.Day)),
            Stroke($"M -960 {-line - 25} Q 200 {-line + 25} 960 {-line - 25}", 10, "#FFFFFF"),
            Box(x, frameY, 1190, 800, 24, "#FFFFFF", "#EDF2F8"),
            Photo(photo, x, frameY, 1130, 740),
            AsOne(new[] { -430f, 430 }.Select(aside => Box(x + aside, 410, 30, 96, 10, "#FF9A4A", "#E0762E"))),
            AsOne(new[] { (-560f, -330f, 110f), (-540, 300, 80), (550, 290, 110), (565, -180, 80), (540, -350, 120) }.Select(at => Pic("💧", x + at.Item1, at.Item2, at.Item3))));

        // Below the map is room for its way. When that lies there, one sees which country it was.
        Node OnMap(string name, float middle, Node there)
        {
            // Where the gap lies, counted from the middle of the photo: to the left and below,
            // beside the map.
            const float x = -400, y = -190;
            var waits = AsOne(Oval(0, 0, 200, 200, "#FFFFFF", "#FFE9A8"), Text("?", 150, 0, 0, 180, color: Color.Red, weight: 800));
            // What stands in a goal counts from the goal's middle, so the way there is taken off
            // again. The photo goes to 400, 190, back to the middle of its frame. For a photo at
            // -320 the goal is at -720, and Owl's 1420 puts her at 700, on the free side, at
            // height -400. First throws if the name has no card.
            return LookFirst.Goal(name, middle + x, frameY + y, 230, 230, waits, AsOne(new Instead { of = waits }, Photo(there, -x, -y, 1130, 740), Big(cards.First(c => c.Name == name).Picture!, 0, 0, 240),
                CameBack(name, Owl(-MathF.Sign(middle) * 700 - middle - x, Pose.Cheer, 1.2f, -400 - frameY - y))));
        }

        // She has been there, and brings something on her head.
        static Node CameBack(string from, Node owl) => from switch
        {
            "north" => owl.OnFace(Pic("🕶️", 0, 0, 0), -.04f, .72f),
            "west" => owl.OnFace(Pic("🌿", 0, 0, 0), -.45f, .8f),
            "east" => owl.OnFace(Pic("nightcap", 0, 0, 0), -.5f, .75f),
            "south" => owl.OnFace(Pic("💦", 0, 0, 0), -.5f, .7f),
            _ => owl.OnFace(Pic("🥥", 0, 0, 0), -.52f, .45f),
        };

        // Of whoever was there the water has left nothing.
        static Node InPlace(string name, float middle, Node there)
        {
            // This hides the photo until the answer comes. It is as large as the photo, and its 45
            // makes up for the goal's -70, which gives the -25 of the frame.
            var outline = AsOne([Box(0, 45, 1130, 740, 0, "#F1F8FD", "#BBDDF0"), .. new[] { (-330f, 60f), (330, 80), (0, 160), (-190, -110), (210, -120) }.Select(at => Near("cloud", at.Item1, at.Item2, 620))]);
            // The There pictures count from this goal as well, not from the stage. So Outside puts
            // Owl at 1020 or -1020, which comes to 700 or -700 beside the photo. Its side must be
            // the opposite of the side that the photo hangs on.
            return LookFirst.Goal(name, middle, -70, 640, 620, outline, AsOne(new Instead { of = outline }, there));
        }
    }

    // A ball of grass that hangs from a twig, and a bird looks out of its door.
    static Node WovenNest((int X, int Y, int Size) at) => AsOne(
        Box(at.X, at.Y + at.Size * .6f, 12, at.Size * .3f, 4, "#A98545"), Oval(at.X, at.Y, at.Size, at.Size * 1.1f, "#E5C46A", "#B58F3C"),
        AsOne(Enumerable.Range(0, 4).Select(i => Stroke($"M {-at.Size * .4f} {(i - 1.5f) * at.Size * .2f} Q 0 {(i - 1.5f) * at.Size * .2f + at.Size * .12f} {at.Size * .4f} {(i - 1.5f) * at.Size * .2f}", 6, "#C9A24A").At(at.X, at.Y))),
        Oval(at.X, at.Y - at.Size * .1f, at.Size * .66f, at.Size * .66f, "#5E4420", "#3A2912"),
        Group("door", at.X, at.Y - at.Size * .1f, at.Size * .62f, at.Size * .62f, new Mask { Radius = at.Size * .31f }, Pic(Weaver, 0, -at.Size * .2f, at.Size * .95f)));

    static Sprite Egg => Dyed("🥚", "#FFF0DA");

    static Sprite Weaver => Dyed("red bird", "#FF8A2B");

    // Leaves for a bed, and more of them over whoever lies in it.
    static Node Heap(float x = 0, float y = -260, Node? sleeper = null)
    {
        // A row of leaves 190 apart around x: five reach from -380 to 380, six from -475 to 475.
        // Each second one is 40 higher, and each is turned 67 further than the one before, so they
        // don't look alike.
        Node Leaves(float up, int count) => AsOne(Enumerable.Range(0, count).Select(i => Pic("🌿", x + (i - (count - 1) / 2f) * 190, y + up + i % 2 * 40, 400).Floating().Turned(i * 67 - 120)));
        return AsOne(Leaves(60, 5), Leaves(-50, 6), sleeper);
    }

    // What is left of a pool in summer: cracks, and a tap without water.
    static Node Dry() => AsOne(Oval(0, -250, 1640, 330, "#C99A6B", "#B98557"), Oval(0, -262, 1560, 290, "#F1D9B0", "#E3C08E"),
        Stroke("M -700 20 L -560 -30 L -430 20 L -280 -40 L -120 10 L 40 -40 L 210 10 L 380 -40 L 530 10 L 700 -20 M -560 -30 L -520 -100 M -430 20 L -470 90 M -280 -40 L -330 -120 M -120 10 L -160 120 M 40 -40 L 0 -130 M 210 10 L 250 115 M 380 -40 L 350 -120 M 530 10 L 560 80", 12, "#9C6A42").At(0, -262),
        Stroke("M 0 260 V -100 Q 0 -150 50 -150 H 100 Q 140 -150 140 -90", 54, "#E3EAF3", "#8C9DB5").At(-20, 20), Box(-20, 110, 130, 34, 17, "#E5484D"));

    /// <summary>
    /// V4 hangs the tears of the sad herd at fixed points that fit these places and sizes with y at
    /// -270. Move an elephant and its tear has to go along.
    /// </summary>
    static Node Herd(float y, Pose pose, Feeling feels = Feeling.Happy) => AsOne(new[] { (-620f, 1.15f), (-230, .75f), (260, .9f), (650, 1.3f) }.Select(at => Friend("🐘", at.Item1, pose, at.Item2, y).Feels(feels)));

    /// <summary>
    /// Six photos that change and six pages of a story. A photo has a name, how it looks before and
    /// after, a hint, a line for afterwards and who says it. Before and after should show the same
    /// spot, and the rain is told by Grassland or Rocks turning to Green. The clouds move twice:
    /// the first move starts at .2 and takes 1.4, so it is over at 1.6, before the second begins at
    /// 1.7.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L14(),
        ChangingPhotos.Of(new C8_L14_V4_quiz(), Place.Desert,
            ("tree", Savanna(Grassland, Mood.Day, Pic("bare tree", 0, 20, 960)),
                Savanna(Green, Mood.Day, [Pic("scenery/oak", 0, 130, 1150), .. new[] { (-150, 290, 230), (170, 270, 230), (-270, 10, 250), (280, 0, 250) }.Select(WovenNest),
                    Pic(Weaver, -740, -260, 380), Pic(Dyed("🧳", "#F0596B"), -590, -370, 170)]),
                "It drank the rain and grew new leaves.", "And the weaver birds moved in.", "owl"),
            ("leaves", Page(Place.Jungle, Mood.Evening, Heap(-100, -230), Pic("🌿", 60, 110, 520), Pic(Reaches, 280, 200, 760)), Page(Place.Jungle, Mood.Night, Heap(0, -280, Pic(Asleep, 60, 150, 1150)), Pic("💤", 430, 330, 300)),
                "Somebody made a new bed of leaves every night.", "Good night, big friend.", "owl"),
            ("zebra", Savanna(Grassland, Mood.Day, Friend("🦓", 0, Pose.Stand, 1.9f, -410)), Savanna(Green, Mood.Rain, Oval(0, -320, 1640, 300, "#BDE4FA", "#7FC0EA"), AsOne(new[] { -560f, -400, 400, 560 }.Select((x, i) => Stroke("M -70 0 Q 0 34 70 0 M -50 34 Q 0 60 50 34", 16, "#2B3142").At(x, -300 - i % 2 * 50).Bobs(0, 12, .2f * i))),
                    Friend("gray horse", 0, Pose.Stand, 1.2f, -380)),
                "Who had stripes before the rain?", "Look, now I'm a horse!", "jun"),
            ("pool", Savanna(Rocks, Mood.Day, Dry(), AsOne(new[] { (-420f, 1.1f), (-150, .75f), (190, .8f), (430, 1.2f) }.Select(at => Friend("🐘", at.Item1, Pose.Stand, at.Item2, -270).Feels(Feeling.Sad)))), Savanna(Green, Mood.Evening, Oval(0, -260, 1800, 460, "#8AD4F8", "#3F9FE8"), Herd(-380, Pose.Cheer), Flat("wave", 0, -420, 2400, 300, "#4FA9EA", 0)),
                "Their bath was dry. Then it rained!", "Now all four are in the bath.", "owl"),
            ("lion", Savanna(Lake, Mood.Day, Dozing(30, 1.4f, -440), Pic("💤", 430, 330, 260)), Savanna(Lake, Mood.Evening, Friend(Lion, 290, Pose.Laugh, 1.4f, -420), Owl(-470, Pose.Sing, 1.5f, -410)),
                "He slept next to the lake. Then somebody sang!", "My twenty hours are up. Good evening!", "dad"),
            ("egg", Page(Place.Desert, Pic(Egg, 0, -60, 920), Stroke("M -170 -40 L -90 36 L -20 -56 L 56 44 L 120 -34 L 180 20", 16, "#8A5B3E").At(0, 30), Oval(-150, -410, 560, 150, "#F6CB86", "#E2AC62"), Oval(170, -425, 620, 170, "#F6CB86", "#E2AC62")),
                Page(Place.Desert, Cut("M -150 0 L -90 -60 L -30 20 L 40 -60 L 90 10 L 150 -40 Q 150 130 0 140 Q -150 130 -150 0 Z", 12, "#FFF0DA", "#E9C8A0").At(-640, -320),
                    AsOne(Pic("💨", -330, -270, 300).Mirrored(), Pic(Runner, 60, -10, 820), Cut("M -120 0 L -70 40 L -20 -16 L 34 40 L 76 -8 L 120 24 Q 112 -96 0 -104 Q -112 -96 -120 0 Z", 12, "#FFF0DA", "#E9C8A0").At(62, 345)).Moves(150, 0, .1f, .9f)),
                "It lay in the hot sand. Then, crack!", "Hello, little ostrich! Wait for me!", "owl")),
        ("owl", "Good morning! The sun came up in the east.", Sunrise(Pier(-560, -330), Owl(-640, Pose.Cheer, 1.4f, -310), Plank(-120, -130, 40, 340), Pic(To("east"), -120, 120, 380))),
        ("owl", "The lion was asleep. I took off my shoes. Shh!",
            Savanna(Lake, Mood.Day, Dozing(400, 1.4f, -440), Pic("💤", 760, 330, 240), Pic(Dyed("👟", "#F59A2E"), -700, -230, 210), Pic(Dyed("👟", "#F59A2E"), -530, -300, 230), Owl(-250, Pose.Hush, 1.5f, -400).Wears(Clothes.Barefoot).Bobs(0, 24, 1))),
        ("owl", "The elephants wanted a bath. The pool was dry!",
            Savanna(Rocks, Mood.Day, Dry(), Herd(-270, Pose.Stand, Feeling.Sad), AsOne(new[] { (-538f, -52f, 50f), (550, -42, 54), (-190, -146, 36), (196, -130, 40) }.Select(at => Pic("💧", at.Item1, at.Item2, at.Item3))), Thinks("🛁", 90, 330, 420))),
        ("owl", "Then big clouds came from the west.",
            Savanna(Grassland, Mood.Day, Signpost("west", -770, 330),
                AsOne(new[] { (-470f, 180f, 640f), (0, 310, 480) }.Select(at => Pic("🌧️", at.Item1, at.Item2, at.Item3).Lit("#8E9CC6"))).At(-900, 0).Moves(0, 0, .2f, 1.4f).Moves(120, 0, 1.7f, 5),
                Owl(540, Pose.Refuse, 1.7f, -430).Feels(Feeling.Surprised))),
        ("owl", "It rained! The whole grassland danced.",
            Savanna(Green, Mood.Rain, AsOne(new[] { -560f, 10, 590 }.Select(x => Oval(x, -390, 520, 90, "#BDE4FA", "#7FC0EA"))), Downpour(), Friend(Lion, -480, Pose.Laugh, .95f, -400).Turned(12).Bobs(0, 30, .2f), Owl(70, Pose.Dance, 1.2f, -390), Friend("🦓", 530, Pose.Cheer, 1.05f, -400).Feels(Feeling.Happy).Turned(-12).Bobs(0, 30, .5f))),
        ("owl", "In the evening the gorilla built a bed of leaves.",
            Page(Place.Jungle, Mood.Evening, Heap(60, -330), Pic(Lays, -480, -40, 900), Pic("🌿", -60, -70, 480).Turns(-16, .8f, .5f).Turns(10, 1.4f, .5f), Owl(730, Pose.Hold, 1.4f, -420, "🌿"))));

    public Node V5()
    {
        // The middle of each picture. Nearly everything in V5 is placed from here, so the pictures
        // can be shifted together.
        const float x = -230;
        // This and bed are variables because the answer puts something in their place: Instead has
        // to point to the very node on the question's page. A second Owl made the same way would
        // leave the first one standing.
        var listens = Owl(x - 470, Pose.Listen, 1.4f, -410);
        var bed = AsOne(Near("wooden bed", x + 60, -130, 1080), Blanket(x + 190, -110), AsOne(Pic("🌞", x - 250, 200, 380), Pic("nightcap", x - 300, 370, 210).Turned(14)).Wobbles(3, .8f));
        // In each sentence the word in brackets is the gap and its answer, and the wrong words
        // follow in one text, parted by commas. After them come the line for the right answer and
        // the page, and whatever else is listed is added to that page as the answer's picture.
        return AskOnPages(Place.Jungle, "owl",
            ToRead("Owl is lost! The red needle points to the [north].", "west, south, east", "A compass needle points north.",
                Page(Place.Desert, Owl(x - 450, Pose.Shrug, 1.3f, -410), Plank(x + 230, -330, 60, 300), Pic(Dial, x + 230, 60, 760), CompassNeedle(x + 230, 60, 340)),
                Landscape(Place.Snow, 1.2f, 0, 60), Plank(x - 420, -300, 50, 300), Compass(x - 420, 40, 560), CompassNeedle(x - 420, 40, 250), Friend("🐾🐻‍❄️", x + 330, Pose.Laugh, 1.5f, -410), Owl(x, Pose.Wave, .8f, -400, wears: "woolly-hat")),
            ToRead("Wake up, Owl! The sun comes up in the [east].", "north, south, west", "In the east it's morning first.",
                Savanna(Grassland, Mood.Night, Owl(x - 420, Pose.WakeUp, 1.35f, -410), Signpost("east", x + 120, 400)),
                Group("morning", 0, 0, World.Width, World.Height, Savanna(Grassland, Mood.Evening, Pic("🌞", x + 485, -100, 360).Moves(x + 485, 330, .1f, 1), Friend("🐓", x + 485, Pose.Laugh, .9f, -410), Signpost("east", x + 120, 400), Owl(x - 440, Pose.Ears, 1.45f, -410).Feels(Feeling.Surprised)))),
            ToRead("Here's the sun's bed. It's in the [west].", "east, north, south", "The sun went to bed in the west.",
                Savanna(Grassland, Mood.Evening, Plank(x + 300, 80, 40, 420), Pic(To("west"), x + 300, 310, 300), bed),
                AsOne(new Instead { of = bed }, Near("wooden bed", x + 60, -130, 1080), Pic("🌞", x - 250, 20, 400).Turned(20), Blanket(x + 190, -70, 60), Pic("nightcap", x - 340, 210, 240).Turned(20)), Pic("💤", x - 30, 300, 250).Comes(.6f)),
            ToRead("Brr! It's too cold here. The birds are flying [south].", "north, west, east", "The storks flew south for the winter.",
                Page(Place.Snow, Owl(x - 420, Pose.Shoulders, 1.5f, -410, wears: "woolly-hat").Feels(Feeling.Scared).Trembles(), Plank(x + 300, -330, 60, 300), Box(x + 300, 60, 800, 800, 40, "#FFFFFF", "#E3ECF5"), Photo(Page(Place.Sea, Stretched("scenery/sea", 0, 0, World.Width, World.Height), Pic(FromAbove, 0, 0, 1040)), x + 300, 60, 750, 750),
                    Flock(x + 300, 250).Moves(0, -240, .3f, 4), Pic(To("south"), x + 40, -200, 210)),
                Landscape(Place.Beach, 1.2f, 0, 60), Pic("🌞", x - 40, 380, 250), Pic("⛱️", x + 330, -180, 600), Pic(Stork, x - 10, 90, 460), Pic(Stork, x + 400, 290, 420), Pic("🕶️", x + 95, 108, 90), Pic("🕶️", x + 496, 307, 84),
                Owl(x - 480, Pose.Walk, 1.35f, -410, wears: "woolly-hat").Feels(Feeling.Tired)),
            ToRead("The camel is shivering. It's night in the [desert].", "waterfall, rainforest, grassland", "At night the desert is cold.",
                Page(Place.Desert, Mood.Night, Pic("🌙", x + 560, 400, 170), Chatters(x, -40, 860).Trembles(.2f), AsOne(new[] { -1, 1 }.SelectMany(side => new[] { 400, 455 }.Select(far => Stroke($"M 0 -90 Q {side * 34} 0 0 90", 14, "#BFE3FF").At(x + 20 + side * far, -130))))),
                Stroke("M -80 -5 Q 10 55 100 -25", 72, "#E5484D", "#B92F45").At(x - 35, -85), Stroke("M 0 -70 Q 20 0 -10 80", 66, "#E5484D", "#B92F45").At(x - 5, -190),
                Pic("❄️", x - 560, 300, 150).Comes(.4f), Pic("❄️", x - 430, 60, 110).Comes(.6f), Pic("❄️", x + 380, 330, 120).Comes(.8f)),
            ToRead("Boom, boom! Somebody is beating his chest. It's a [gorilla]!", "camel, lion, giraffe", "A gorilla says hello with his chest: boom, boom!",
                Page(Place.Jungle, Mood.Evening, listens, Near("bush", x + 190, -200, 760).Trembles()),
                Pic(Drums, x + 190, -20, 860).Hops(), Says("Boom!", x + 420, 400, 380),
                AsOne(new Instead { of = listens }, Owl(x - 470, Pose.Ears, 1.2f, -410).Feels(Feeling.Surprised))));
    }

    /// <summary>
    /// A larger full lifts the edge over the sleeper and leaves the right end alone: with 60, the
    /// left goes from -40 to -100 and the pull in the middle from -90 to -180, where minus is up.
    /// Invariant writes fractions with a point in every language, as the path needs it.
    /// </summary>
    static Node Blanket(float x, float y, float full = 0) => Cut(FormattableString.Invariant($"M -330 {-40 - full} Q -120 {-90 - full * 1.5f} 330 -40 Q 360 40 340 110 Q 0 130 -330 110 Q -360 40 -330 {-40 - full} Z"), 26, "#4B93F0", "#2C69C4").At(x, y);

    /// <summary>
    /// The stork is painted flying to the right, so -90 turns its beak straight down, to the south
    /// on a map.
    /// </summary>
    static Node Flock(float x, float y) => AsOne(new[] { (-200f, 0f, 290f), (10, 60, 270), (210, -10, 300) }.Select(at => Pic(Stork, x + at.Item1, y + at.Item2, at.Item3).Turned(-90)));

    // A camel stands there with its hump, and its teeth knock together.
    static Node Chatters(float x, float y, float size)
    {
        // The mouth is found as a share of the size, so it stays on the camel's face at any size.
        // At 860 it lies about 222 to the left of the middle and 30 above it.
        var (mouth, up) = (x - .258f * size, y + .035f * size);
        // Black first, then a slightly smaller white on top, which leaves a dark lip around the
        // teeth. The zigzag swings 10 up and 10 down at any size.
        return AsOne(Pic(Camel, x, y, size), Box(mouth, up, .14f * size, .07f * size, 26, Color.Ink), Box(mouth, up, .125f * size, .054f * size, 18, Color.White),
            Stroke(FormattableString.Invariant($"M {-.06f * size} 0 l {.02f * size} -10 l {.02f * size} 20 l {.02f * size} -20 l {.02f * size} 20 l {.02f * size} -20 l {.02f * size} 20 l {.02f * size} -10"), 7, Color.Ink).At(mouth, up));
    }

    /// <summary>
    /// Two halves in the same square of 100: red from the tip at 0 down to 50, grey from 100 up to
    /// 50, with the same base from 34 to 66, so that they meet without a gap.
    /// </summary>
    static Node PointsNorth(float x, float y, float size) =>
        Group("needle", x, y, size, size, new Form("M50 0 L66 50 L34 50 Z", Color.Red), Group("", 0, 0, size, size, new Form("M50 100 L66 50 L34 50 Z", "#8FA3BC")));

    /// <summary>
    /// The one that trembles, for V5. The compass in Owl's hand and those in V1 use PointsNorth,
    /// which stays still.
    /// </summary>
    static Node CompassNeedle(float x, float y, float size) => PointsNorth(x, y, size).Wobbles(14, .2f);

    // One of them is red.
    static Node Letters(float x, float y, float size, string red) => AsOne(new[] { ("N", 0f, .3f), ("E", .31f, 0), ("S", 0, -.31f), ("W", -.31f, 0) }.Select(at =>
        Text(at.Item1, (at.Item1 == red ? .19f : .13f) * size, x + at.Item2 * size, y + at.Item3 * size, size * .2f, color: at.Item1 == red ? Color.Red : Color.Ink, weight: 800)));

    /// <summary>
    /// Face and letters without a needle, which the caller lays on top. In V5 the question shows
    /// the bare Dial, and only the answer shows this one, whose red N would tell it.
    /// </summary>
    static Node Compass(float x, float y, float size) => AsOne(Pic(Dial, x, y, size), Letters(x, y, size, "N"));

    /// <summary>
    /// Scenes that appear before and after an answer are made by methods such as InTheLeaves, Combs
    /// and AsksForSand and called for each page, so that only what has changed looks different.
    /// </summary>
    public Node V6()
    {
        // Her head is up in the leaves, and they drip.
        static Node InTheLeaves() => AsOne(Close(-450, 40, 1350, "giraffe laughs"), AsOne(new[] { (-800f, 400f, 480f), (-430, 480, 500), (-120, 440, 440) }.Select(at => Pic("🌿", at.Item1, at.Item2, at.Item3).Turned(at.Item1 / 4))));

        // Each entry has a sentence with its gap, the wrong words, the page before and the page
        // after. The second page should begin where the first one ends: Owl flies down to -270,
        // -230 and stands there on the next page. The last entry has no gap and no wrong words,
        // only one page, and closes the tale.
        return GapTales.Of(new C8_L14_V6(), Place.Hills,
            ("An owl fell on my head last summer.", Savanna(Grassland, Mood.Day, Close(0, -200, 1500, Startled), Owl(110, Pose.Fly, .8f, 1200).Feels(Feeling.Surprised).Floating().Meant().Turned(170).Moves(110, 520, .2f, .7f))),
            "Now you tell it! Drag the words.",
            new("She came from the [north], and she was in a hurry.", "west, south",
                Savanna(Lake, Mood.Day, Signpost("north", -770, 330), Close(310, -70, 1500), Owl(-270, Pose.Fly, 1.05f, 600, "⏰").Floating().Moves(-270, -230, .1f, 1.5f)),
                Savanna(Lake, Mood.Day, Signpost("north", -770, 330), Close(310, -130, 1500, "giraffe laughs"), Pic("⏰", -160, 60, 260).Moves(330, 240, .1f, .6f).Wobbles(12, .7f), Owl(-270, Pose.Fly, 1.05f, -230).Feels(Feeling.Surprised))),
            new("\"Is this the [desert]?\" she asked, and sat down on my eye.", "rainforest, waterfall",
                Savanna(Rocks, Mood.Day, Pic(Giraffe, 220, -460, 1500), Owl(-180, Pose.Sit, .8f, -230).Meant(), AsksForSand()),
                Savanna(Rocks, Mood.Day, Pic(Giraffe, 220, -460, 1500).Trembles(), AsksForSand(), Owl(-180, Pose.Sit, .8f, -230, "🪭").Feels(Feeling.Content).Meant())),
            new("I took her to the [rainforest]. She wanted a shower.", "desert, grassland",
                Page(Place.Jungle, Mood.Rain, Downpour(), InTheLeaves(), Owl(230, Pose.Cheer, 1.4f, -410).Wears(Clothes.Bathing).Feels(Feeling.Content)),
                Page(Place.Jungle, Mood.Rain, Downpour(), InTheLeaves(), Owl(230, Pose.Dance, 1.4f, -410).Wears(Clothes.Bathing).Feels(Feeling.Laughs), Pic("🫧", -20, -160, 300), Pic("🧼", 500, -310, 220))),
            new("A [gorilla] combed her feathers. With his toes!", "lion, camel",
                Page(Place.Jungle, Combs(), Owl(1, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Content).At(-500, -410)),
                Page(Place.Jungle, Combs(), Owl(1, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Laughs).OnFace(Pic("🌺", 0, 0, 0), -.3f, .42f).At(-500, -410), Pic("✨", -790, 200, 220))),
            new("Then she flew to the [west]. That was wrong, too.", "east, north",
                Savanna(Grassland, Mood.Evening, Pic("🌞", -520, 320, 280), Signpost("west", -760, 330), Close(360, -130, 1450), Owl(60, Pose.Fly, 1.1f, -330).Moves(-110, -330, .2f, 2)),
                Page(Place.Sea, Mood.Evening, Pic("🌞", -640, 110, 420), Stretched("scenery/sea", 0, -260, World.Width, 620), Owl(-130, Pose.Fly, 1.35f, -360).Feels(Feeling.Tired), Pic("💦", -130, -270, 230), Pic("🦈", 350, -230, 480), Pic("🛟", 110, -290, 240).Bobs(0, 20, .4f))),
            new("She forgot something. It's under my big hat!", "", Savanna(Lake, Mood.Day, Close(0, -250, 1350), UnderAHat(10, 90, 1.15f))));
    }

    // It hides what Owl is looking for, but not all of it.
    static Node UnderAHat(float x, float y, float size, float up = 0) => AsOne(Pic("🧳", x + 30 * size, y, 250 * size).Turned(-8), Pic("🎩", x, y + 190 * size, 420 * size).Moves(x, y + 190 * size + up, .1f, .5f));

    static Node AsksForSand() => AsOne(Pic("💭", -570, 100, 690).Mirrored(), Pic(Desert, -565, 145, 400), Pic(Camel, -560, 130, 210));

    // He sits behind a bush, and one foot reaches the back of her head.
    static Node Combs() => AsOne(Pic(Gorilla, 200, -30, 860), Pic(Toes, -40, -150, 560).Floating().Turns(4, .4f, .4f).Turns(-4, .9f, .4f).Turns(4, 1.4f, .4f),
        AsOne(new[] { (110f, 400f), (330, 460), (530, 380) }.Select(at => Near("bush", at.Item1, -400, at.Item2))));

    // Each verse goes its own way from the middle of Africa.
    public Node V7()
    {
        // Right and up are -1, 0 or 1, and only one of them is not 0, so the journey goes straight
        // towards its side.
        static Node Goes(string side, int right, int up, Node there)
        {
            // Sets a page a whole stage away in that direction. West has -1 and lies one width to
            // the left.
            Node Whole(int x, int y, Node page) => Group("land", x * World.Width, y * World.Height, World.Width, World.Height, page);
            // Both lands move together the opposite way, so the new one ends in the middle: for
            // north it waits one height above and everything goes down by that much. Heads is
            // outside the moving group and stays in place.
            return Page(Place.Hills, AsOne(Whole(0, 0, Savanna(Grassland, Mood.Evening, Owl(0, Pose.Fly, 1.2f, -200))), Whole(right, up, there)).Moves(-right * World.Width, -up * World.Height, .1f, 1.1f), Heads(side));
        }

        // The journey starts at .1 and takes 1.1, so what happens in the new land should wait
        // until about 1.2. The barrel starts to fall at 1, the eyes in the forest open one after
        // another from 1.1, a quarter later each time, and the last pair at 2.85.
        return Song("owl",
            ("North, north, the pyramids stand.", Goes("north", 0, 1, Page(Place.Desert, Pic("pyramid", -640, -150, 620), Pic("pyramid", 660, -160, 600), Pic("pyramid", 0, -230, 800),
                Owl(0, Pose.Cheer, .9f, 70).Meant().Wobbles(7, 1.4f)))),
            ("My shoes are full of desert sand.",
                View(Place.Desert, 1.5f, 200, 60,
                    Owl(-330, Pose.Wave, 1.5f, -410).Wears(Clothes.Barefoot).Feels(Feeling.Surprised),
                    Stroke("M 0 0 Q 40 40 40 150 V 640", 60, "#FFD072", "#E0A040").At(90, 310),
                    Cut("M -260 90 Q -110 60 0 -120 Q 110 60 260 90 Z", 30, "#FFC766", "#D08F3A").At(130, -350),
                    Pic(Dyed("👟", "#F59A2E"), 20, 290, 380).Turned(-130),
                    Pic(Dyed("👟", "#F59A2E"), 640, -270, 420))),
            ("South, south, the waterfall!", Goes("south", 0, -1, Falls(AsOne(Owl(0, Pose.Cheer, 1.25f, -250), AsOne(
                Cut("M -210 150 Q 0 180 210 150 Q 250 0 210 -180 Q 0 -215 -210 -180 Q -250 0 -210 150 Z", 26, "#C98A55", "#8F5A30"), Stroke("M -226 70 Q 0 100 226 70 M -226 -90 Q 0 -60 226 -90", 26, "#5D6B7E")).At(0, -110)).At(0, 110).Moves(0, -60, 1, 2).Turns(-12, 1, 1).Turns(10, 2, 1)))),
            ("A hippo sings, and that's not all:",
                Falls(Friend(Hippo, 200, Pose.Laugh, 1.9f, -400), Owl(-420, Pose.Ears, 1.15f, -370).Feels(Feeling.Surprised), Pic("🎶", 620, 250, 260))),
            ("East, east, the lions sleep.", Goes("east", 1, 0,
                Savanna(Rocks, Mood.Night, Pic("🌕", -330, 360, 230), Dozing(-600, .95f, -400), Dozing(610, 1, -400), Owl(-20, Pose.Sleep, .9f, -400), Pic("💤", 60, 150, 260)))),
            ("West, west, the forest is deep.", Goes("west", -1, 0,
                Page(Place.Jungle, Mood.Night,
                    Row(9, 230, 40, 430, "#4C5AA0"), Row(7, 320, -20, 620, "#6470B8"), Owl(0, Pose.Eyes, 1.35f, -410).Feels(Feeling.Scared), Row(2, 1060, -60, 900, "#7C86CE"), Row(2, 1480, -90, 1040, "#8E96EE"),
                    AsOne(new[] { (-740f, 190f, 190f), (640, 170, 190), (-450, 130, 150), (440, 60, 150), (-600, -30, 210), (780, -20, 210), (550, -90, 140), (-830, -20, 130) }.Select((at, i) => Pic("👀", at.Item1, at.Item2, at.Item3).Comes(1.1f + i * .25f)))))));

        // V7 calls this from the back to the front, with trees growing from 430 to 1040 and
        // getting lighter. Owl is put in after the second row. The two rows after her have only
        // two trees each, at 530 and 740 to either side, and so leave her in view.
        static Node Row(int count, float step, float y, float size, Color light) => AsOne(SideBySide(count, step).Select((x, i) => Near("oak", x, y + i % 2 * 30, size).Lit(light)));
    }
}
