/*
 * Builds the scenes of a lesson about what things look like, with a small cloud called Puff
 * running through them. Paint registers the lesson's own pictures under constant names when the
 * module loads, and the scenes and the word list then ask for them by name. V2, V3 and V7 each
 * start from one table of tuples, spread it into parallel lists on a part object, and place the
 * very same nodes in the scene, so list order and identifiers must agree. V8 and V9 hand their
 * tables to shared builders, with PictureFor choosing the picture for each answer word in V9.
 */
namespace Kestova.Camps;

/// <summary>Puff, a small cloud, wants to look like somebody: a rabbit, a ship, a castle, and in the end a friend.</summary>
public sealed partial class C9_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("It looks like a rabbit", "☁️");

    /// <summary>
    /// Entry n - 1 agrees with the place that Vn is set in: Kitchen for V2, Hills for V3 and V9,
    /// Playground for V7. Moving one of those scenes elsewhere means changing its entry here as
    /// well. The array is built anew on each read, so changing a returned one has no lasting
    /// effect.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Kitchen,
        Place.Hills,
        Place.Bedroom,
        Place.River,
        Place.Beach,
        Place.Playground,
        Place.Bedroom,
        Place.Hills,
    ];

    /// <summary>
    /// Runs parallel to Places, with nine entries in each. The last pair, Hills and "pip", is also
    /// what V9 passes to AskOnPages, so the two have to be changed together.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "owl", "rabbit", "mum", "mei", "mei", "mouse", "pip"];

    /// <summary>
    /// The spelling of these words matters beyond this list: V9 uses all five as answers, and
    /// compares nothing but plain strings. "look like" has one picture here and another in
    /// PictureFor, which gives Twins, the same pair without the sky behind it.
    /// </summary>
    public override Word[] Words =>
    [
        new("look like", LooksLike),
        new("fluffy", "🐑"),
        new("pointed", Pointed),
        new("huge", Huge),
        new("strange", Strange),
    ];

    /// <summary>
    /// The second phrase is paired with "look like" in the form that Words uses. The sentence
    /// itself says "looks like", so a plain text search for the word would not find it there.
    /// </summary>
    public override Phrase[] Phrases => ["What does it look like?", ("It looks like a rabbit.", "look like")];

    public override Phrase[] Tale => ["Pip and Mei see a small, fluffy cloud.", "It looks like a rabbit, and then like a ship.", "Now it is huge and grey.", "It rains, and Puff is small again."];

    /// <summary>
    /// These strings are keys: Paint registers a drawing under each one, and a picture is later
    /// found by the same string. As constants they have no initialisation order to worry about,
    /// which matters because Paint runs before ordinary code of the module. Two equal values would
    /// make two drawings share one name.
    /// </summary>
    const string LooksLike = "Puff like Rabbit", Twins = "Puff beside Rabbit", Pointed = "pointed pencil", Huge = "huge whale", Strange = "strange Puff", Sock = "grey striped sock", PipsShadow = "Pip and her shadow", Shapes = "three shapes";

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint(Twins, 512, () => Group("", 0, 0, 600, 600, Pic(Puff.Like("rabbit"), 110, 30, 420), Pic("🐰", -150, -110, 290)));
        // Built on Twins, which is registered just above, so a change to that drawing shows here,
        // too. InTheSky puts its blue box first in the group, because what comes later is drawn
        // over it.
        Sprite.Paint(LooksLike, 512, () => InTheSky(Pic(Twins, 0, 0, 600)));
        Sprite.Paint(Strange, 512, () => InTheSky(Pic(Puff.Like("strange"), 0, 0, 540)));
        // The same pose is used for both, so the shadow matches the figure. At 480 against 400 it
        // is a fifth larger, and it comes first so that Pip covers it where they overlap.
        Sprite.Paint(PipsShadow, 512, () => Group("", 0, 0, 600, 600, ShadowOf(Doing("pip", Pose.Cheer), 480).At(120, -30), Pic(Doing("pip", Pose.Cheer), -130, -70, 400)));
        // Path coordinates grow downwards, as in SVG, while the y of a Box grows upwards. The top
        // edge at -280 in the path is therefore at 280 for the stripes, and 205, 100 and -5 run
        // down the leg. Each stripe spans -132 to 92, just covering the leg's -130 to 90. Lower
        // stripes would reach the bend of the foot and stick out.
        Sprite.Paint(Sock, () =>
        [
            Cut("M -130 -280 L 90 -280 L 90 30 Q 100 90 190 130 Q 280 180 240 250 Q 170 310 20 270 Q -130 220 -130 60 Z", 40, "#AEB7C8", "#7F8A9E"),
            .. new[] { 205, 100, -5 }.Select(y => Box(-20, y, 224, 54, 10, "#4F5A70")),
        ]);
        Sprite.Paint(Pointed, 512, () => Group("", 0, 0, 600, 600, Pic("✏️", 0, 0, 560), Pic("✨", -190, -180, 190)));
        // The sizes carry the meaning: the whale at 560 is about five times as large as the ship
        // at 110.
        Sprite.Paint(Huge, 512, () => Group("", 0, 0, 600, 600, Pic("🐋", 30, 40, 560), Pic("⛵", -235, -225, 110)));
        // One picture has to stand for the word "shape" itself, so it shows three different ones:
        // the triangle above, at 140, and the circle and square side by side below, at -130.
        Sprite.Paint(Shapes, 512, () => Group("", 0, 0, 600, 600, ShapeOf("triangle", 0, 140, 270), ShapeOf("circle", -145, -130, 250), ShapeOf("square", 150, -130, 240)));
    }

    // White clouds are seen on white cards, too.
    static Node InTheSky(params IEnumerable<IPiece?> with) => Group("", 0, 0, 600, 600, [Box(0, 0, 590, 590, 150, "#5FB8F5", "#BDE7FF"), .. with]);

    /// <summary>
    /// One tuple holds all that belongs to a food, and the lists below are drawn from it in the
    /// same order. Thing serves both as the name of the card's group and as its picture, so no two
    /// foods should share it. Colour is only the printed word; the paint comes from colours.
    /// </summary>
    public Node V2()
    {
        // What lies on Fox's table is a whole world for mice.
        (string Thing, string Colour, string Line, Node Page)[] pages =
        [
            ("🥦", "green", "Look at the broccoli! It looks like a tree for mice.", View(Place.Kitchen, 1.8f, 200, 160,
                Friend("fox", 560, Pose.Stand, 2.3f, -960).Feels(Feeling.Surprised), Table(-60, -800, 2000, 470), Pic("🥦", -280, 50, 780), Friend("mouse", -700, Pose.Sleep, .62f, -330), Friend("mouse", 70, Pose.Read, .66f, -350))),
            ("🍌", "yellow", "A banana looks like a smile.", View(Place.Kitchen, Mood.Evening, 2, -260, 120,
                Friend("fox", -170, Pose.Stand, 2.5f, -940).OnFace(Banana(0, 0, .72f), .36f, 1), Friend("mouse", 560, Pose.Laugh, 1.1f, -420))),
            ("🍄", "red", "A mushroom looks like a small umbrella.", View(Place.Garden, Mood.Rain, 1.6f,
                Pic("🍄", -360, -20, 860), Friend("mouse", -570, Pose.Stand, .62f, -430).Feels(Feeling.Content), Friend("rabbit", 400, Pose.Shelter, 1.3f, -440))),
            ("🍇", "purple", "Grapes look like a bunch of balloons.", View(Place.Hills, Mood.Evening, 1.2f, 0, -60,
                Pic("🍇", 80, 180, 640).Moves(80, 250, .2f, 2), Friend("mouse", 80, Pose.Head, .9f, -375).Meant().Moves(80, -305, .2f, 2), Friend("fox", -560, Pose.PointUp, 1.2f, -520).FacingRight())),
            ("🥕", "orange", "A carrot is pointed. It's a snowman's nose!", View(Place.Snow, Mood.Evening, 1.8f, -200, 60,
                Pic("⛄", 330, -130, 1250), Friend("rabbit", -480, Pose.Beg, 1.5f, -560).Feels(Feeling.Hungry).FacingRight())),
            ("🫐", "blue", "Blueberries look like Mouse's footballs.", View(Place.Playground, Mood.Day, 1.5f,
                Friend("mouse", -380, Pose.Kick, 1.5f, -430, "🫐").FacingRight(), Pic("🥅", 470, -90, 760), Friend("🐸", 470, Pose.Catch, .9f, -400, "🫐"))),
            ("🥐", "brown", "And this looks like the moon.", View(Place.Hills, Mood.Night, 1.3f, 0, -40,
                Pic("🥐", 130, 70, 720).Floating().Turned(150), Friend("mouse", 130, Pose.Lie, .8f, 40).Meant(), Pic("💤", 330, 280, 170).Comes(.6f), Friend("fox", -560, Pose.PointUp, 1.25f, -500).FacingRight())),
        ];
        // Matched to pages by index alone: the carrot is page 4, and colours[4] is orange. A new
        // food needs a colour at the same index, or colours[i] throws. The banana's yellow and the
        // rest also give the tint of the word, darker than the base, on paint that is lighter.
        Color[] colours = [Color.Green, Color.Yellow, Color.Red, Color.Purple, Color.Orange, Color.Blue, "#B07A4A"];
        // Cards lie in two rows. Indexes 0 to 3 go to x = -600, -200, 200 and 600 at y = 250;
        // indexes 4 to 6 go to -400, 0 and 400 at y = -100, which centres the shorter row. An
        // eighth food would land at 800 and leave the lower row off centre. Each card carries its
        // own index in idx, matching txt and sound.
        var part = new C9_L01_V2
        {
            txt = [.. pages.Select(p => p.Line)],
            sound = Spoken(pages.Select(p => p.Line)),
            obj = [.. pages.Select((p, i) => Group(p.Thing, i < 4 ? -600 + i * 400 : -400 + (i - 4) * 400, i < 4 ? 250 : -100, 310, 310,
                new Shape { Color = Color.White, Radius = 60, Shadow = 10 },
                new Hop(),
                Later("color", Group("", 0, 0, 310, 310,
                    Flat("paint", 0, 0, 310, 310, colours[i].Lighter(.45f), 60),
                    Text(p.Colour, 72, 0, -112, 290, color: colours[i].Darker(.45f), weight: 800))),
                Pic(p.Thing, 0, 30, 205),
                new C9_L01_V2_S2 { idx = i }))],
        };
        // "acts" has one child more than there are foods: seven pages, then an empty table in the
        // same view as the first page. Only page 0 is not wrapped in Later. The things come after
        // the acts, so the cards lie over the pages, and they are the same nodes that part.obj
        // holds.
        return On(Place.Kitchen, Scene(part,
            Group("acts", 0, 0, 0, 0, [.. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)), Later(View(Place.Kitchen, 1.8f, 200, 160, Table(0, -800, 2200, 470)))]),
            Group("things", 0, 0, 0, 0, part.obj)));
    }

    /// <summary>
    /// Drawn around zero at full size, and only then scaled and moved, so the dark tips stay on the
    /// ends. The path ends lie near y = -130 and the tips at 140 because path y grows downwards and
    /// node y upwards.
    /// </summary>
    static Node Banana(float x, float y, float size) => AsOne(
        Cut("M -320 -130 C -230 100 230 100 320 -130 L 270 -160 C 180 -30 -180 -30 -270 -160 Z", 18, "#FFE066", "#EDBB2C"),
        Oval(-305, 140, 60, 40, "#7A5438").Turned(35),
        Oval(305, 140, 60, 40, "#7A5438").Turned(-35)).At(x, y).Sized(size);

    /// <summary>
    /// Each gap ties a shape to a slot and to the nodes that appear there. The names work as
    /// identifiers: Ask receives "triangle,tent", the shape to drag and then the slot to drop it
    /// on, and both halves must match a card and a group below exactly. X and Y place the slot in
    /// the landscape, so they depend on the backdrop's view and scenery.
    /// </summary>
    public Node V3()
    {
        // Small clouds lie where Puff's wind has blown something away. It comes back, and somebody with it.
        (string Shape, string Name, float X, float Y, string Line, Node[] Comes)[] gaps =
        [
            ("triangle", "tent", -700, -40, "Which shape looks like a tent?",
                [Pic("scenery/orange tent", 0, 10, 330), Friend("mouse", 130, Pose.Wave, .5f, -130).Comes(.6f)]),
            ("oval", "egg", 790, 190, "Something in the nest looks like an egg.",
                [Pic("🥚", 0, 0, 250).Leaves(.7f), Pic("🐣", 0, 20, 290).Comes(.7f).Wobbles(9, 1)]),
            ("circle", "moon", -480, 290, "The full moon is looking for its twin.",
                [Pic("soft light", 0, 0, 900), Pic("🌕", 0, 0, 280), Cloud("cloud", 90, -70, 170, "asleep").Comes(.6f)]),
            ("rectangle", "door", -60, -60, "This door is tall and has four corners.",
                [Pic("scenery/open cottage", 0, 190, 760), Friend("fox", 0, Pose.Wave, .42f, -120).Comes(.3f)]),
            ("diamond", "kite", 400, 320, "A kite stands on one corner.",
                [Pic("🪁", 0, 0, 300).Bobs(-30, 40, .6f).Bobs(30, 40, 1.4f)]),
            ("semicircle", "melon", 380, -60, "Somebody ate half of this melon.",
                [Pic("🍉", -40, -20, 250), Friend("bear", 130, Pose.Eat, .55f, -130, "🍉").Comes(.4f)]),
        ];
        // Nothing looks like the last two, so that none is left alone.
        string[] shapes = [.. gaps.Select(g => g.Shape), "heart", "star"];
        // mixed[i] is the place in the row for shape i, so that the row does not give away the
        // order of the questions. The triangle has 4 and lies at (4 - 3.5) * 228 = 114; the oval
        // has 0 and lies at the left end, -798. Each number from 0 to 7 must occur once, or two
        // shapes would cover each other. Another shape needs another number, and 3.5 has to become
        // the new middle.
        int[] mixed = [4, 0, 7, 2, 5, 1, 3, 6];
        // A shape grows from 205 in the row to this size under "ondrag", and the slots are 40
        // larger, 280 square. The parameter of the same name in the local function Shape hides
        // this constant.
        const float size = 240;
        // Each text is used twice, for the written line and for Spoken, so the constants keep the
        // two from drifting apart.
        const string first = "Achoo! Puff blew everything away and left clouds!", second = "Good! Now find the other shapes.";
        // problems, slotItems and slotItemList all follow gaps, so index i means the same gap in
        // each. The drag lists follow shapes and are two longer: heart and star have cards but no
        // question and no slot.
        var part = new C9_L01_V3
        {
            firstString = first,
            firstClip = Spoken(first),
            secondString = second,
            secondClip = Spoken(second),
            problems = [.. gaps.Select(g => Ask(g.Line, $"{g.Shape},{g.Name}"))],
            dragItems = [.. shapes.Select(shape => new Card { _identifier = shape })],
            slotItems = [.. gaps.Select(g => new Card { _identifier = g.Name })],
            slotItemList = [.. gaps.Select((g, i) =>
            {
                // All are alike, and the one that is asked for is in the light.
                var gap = AsOne(
                    Group("light", 0, 0, 0, 0, new TurnsWithQuestions { First = i }, Later(AsOne(Oval(0, 0, 350, 270, "#FFE27A", "#FFB83C")))),
                    Cloud("cloud", 0, 0, 290, ""));
                // The group's name must equal the slot's identifier. "a1" holds what comes back,
                // and its Instead points at the gap node placed just before it, which is why gap
                // is kept in a variable: a second, equal cloud would not be the one to replace.
                return Group(g.Name, g.X, g.Y, size + 40, size + 40,
                    new Shape { Color = Color.Clear },
                    RightMark(size + 40, size + 40),
                    gap,
                    Later("a1", AsOne([new Instead { of = gap }, .. g.Comes])),
                    Named("mark", WrongSign(150)));
            })],
            dragItemList = [.. shapes.Select((shape, i) => Group(shape, (mixed[i] - 3.5f) * 228, -290, 220, 220,
                new Shape { Color = Color.Clear },
                Named("Image", Shape(shape, 205)),
                Later("ondrag", Shape(shape, size)),
                Named("mark", WrongSign(130))))],
        };
        // part has to be complete before this, because the scene shows the nodes in its lists. The
        // panel comes after the slots, so a dragged shape passes over the clouds and not behind
        // them.
        return Scene(part,
            View(Place.Hills, Mood.Evening, 1.2f, 0, 100, Pic("scenery/cottage", -60, 130, 760), Pic("scenery/oak", 790, 110, 760), Pic("🪹", 790, 90, 330), Cloud("cloud", -225, 400, 210, "surprised")),
            Group("Main", 0, 0, 0, 0, part.slotItemList),
            Group("Panel", 0, 0, 0, 0, part.dragItemList));

        // Doors and eggs stand.
        static Node Shape(string name, float size, Color? colour = null) => ShapeOf(name, 0, 0, size, colour).Turned(name is "rectangle" or "oval" ? 90 : 0);
    }

    /// <summary>
    /// Three pairs are put on their places, left one first. The names in pairs must also occur in
    /// friends, since they become halves of the answers, as in "panda,left", as well as the figures
    /// that are drawn.
    /// </summary>
    public Node V7()
    {
        // The order is tied to the x values zipped on further down: panda and fox get 330, pip and
        // zarir 0, bear and owl -330. In this way the three friends named together in here never
        // share a place: "pip,owl,fox" gives 0, -330 and 330. Reorder names and numbers together.
        string[] friends = ["panda", "pip", "zarir", "bear", "fox", "owl"];
        (string Line, string Left, string Right, string Then, string First, string Second)[] pairs =
        [
            ("Panda goes on the left, and Bear goes on the right.", "panda", "bear", "You look like brothers!",
                "But I'm brown, and he forgot his colours.", "Our tummies look the same!"),
            ("Pip, please go left. Owl, your place is on the right.", "pip", "owl",
                "And what do you two look like?", "I look like a lemon with feet.", "My eyes look like two moons."),
            ("Fox on the left, Zarir on the right!", "fox", "zarir", "And what do your tails look like?",
                "Mine looks like a striped sock.", "Mine looks like a paintbrush."),
        ];
        // In the second pair the left one answers first.
        static string Speaker(string left, string right, int pair, bool first) => first == (pair == 1) ? left : right;
        // It lies on the ground, and whoever goes there stands behind it.
        static Node Arrow(string side, float x) => AsOne(AsOne(
            (side == "left" ? Cut("M -440 0 L -170 -250 L -170 -130 H 420 V 130 H -170 V 250 Z", 40, "#FFB84D", "#E8862E") : Cut("M 440 0 L 170 -250 L 170 -130 H -420 V 130 H 170 V 250 Z", 40, "#5CB8F0", "#2C7FC0")),
            Text(side, 190, side == "left" ? 70 : -70, 8, 560, color: Color.White, weight: 800)).Sized(.5f)).At(x, -305);
        // Holds one hidden group per pair, named after the friend who belongs on this side; who
        // maps the pair's index to that name. Inside, "image0" is the standing figure and "image"
        // the waving one, at the same spot and size so that one can take over from the other
        // without a jump.
        Node Stage(string name, float x, Func<int, string> who) => Group(name, x, 20, 460, 760,
        [
            new Shape { Color = Color.Clear },
            .. Enumerable.Range(0, 3).Select(i => Later(Group(who(i), 0, 0, 0, 0,
                Named("image0", Friend(who(i), 0, Pose.Stand, 1, -215)),
                Later("image", Friend(who(i), 0, Pose.Wave, 1, -215))))),
        ]);
        // Left comes first, as in slotItems. The Arrow nodes use the same -720 and 720, so a stage
        // and its arrow must move together.
        Node[] stages = [Stage("LBox", -720, i => pairs[i].Left), Stage("RBox", 720, i => pairs[i].Right)];
        // SelectMany makes two questions of each pair, so pair i has questions 2i and 2i + 1: pair
        // 1 asks for "pip,left" and then for "owl,right". The second one also carries the
        // dialogue: Then is its text, First goes into _extraQuestion and Second into
        // _wrongDescription, which here holds a reply and no remark about a mistake. Speaker gives
        // each reply the voice of the friend who says it.
        var part = new C9_L01_V7
        {
            problems =
            [
                .. pairs.SelectMany((p, i) => new[]
                {
                    Ask(p.Line, $"{p.Left},left"),
                    new Question
                    {
                        _answer = $"{p.Right},right",
                        _questionText = p.Then,
                        _questionAudio = Spoken(p.Then),
                        _extraQuestion = p.First,
                        _extraAudio = Spoken(p.First, Speaker(p.Left, p.Right, i, first: true)),
                        _wrongDescription = p.Second,
                        _wrongAudio = Spoken(p.Second, Speaker(p.Left, p.Right, i, first: false)),
                    },
                }),
            ],
            dragItems = [.. friends.Select(f => new Card { _identifier = f })],
            dragItemList = [.. friends.Zip(new float[] { 330, 0, 0, -330, 330, -330 }, (f, x) => Group(f, x, -60, 330, 560,
                new Shape { Color = Color.Clear },
                Named("image", Pic(Doing(f, Pose.Stand), 0, 0, 640)),
                Later("motion", Pic(Doing(f, Pose.Run), 0, 0, 640)),
                WrongSign(150)))],
            slotItems = [new() { _identifier = "left" }, new() { _identifier = "right" }],
            slotItemList = stages,
            here = ["panda,pip,bear", "pip,owl,fox", "fox,zarir,owl"],
        };
        // The three close views in "near" stand in the order of pairs. In the second, the lemon
        // comes at 2.2 and the moons at 4.5, because Pip speaks before Owl there; if the replies
        // change places, these times must, too. "near" comes last, to lie over stages and cards,
        // and takes no touches.
        return On(Place.Playground, Scene(part,
            Group("Main", 0, 0, 0, 0,
                Cloud("cloud", 0, 385, 270, "surprised"),
                Named("stages", AsOne(Arrow("left", -720), Arrow("right", 720))),
                stages[0],
                stages[1]),
            Group("cards", 0, 0, 0, 0, part.dragItemList),
            new Node("near")
            {
                Touchable = false,
                With =
                {
                    new ShowsPairsNear(),
                    Later(View(Place.Playground, Mood.Evening, 1.6f, 100, 60,
                        Friend("panda", -430, Pose.Promise, 1.6f, -480), Friend("bear", 430, Pose.Laugh, 1.6f, -480), Cloud("cloud", 0, 290, 330))),
                    Later(View(Place.Playground, Mood.Night, 1.6f, -100, 60,
                        Friend("pip", -480, Pose.Shrug, 1.5f, -430),
                        AsOne(Pic("🍋", -10, -110, 380), Pic("👟", -100, -310, 190), Pic("👟", 80, -310, 190)).Comes(2.2f),
                        Friend("owl", 480, Pose.Stand, 1.5f, -430).OnFace(AsOne(Pic("🌕", -82, 20, 150), Pic("🌕", 82, 20, 150)).Comes(4.5f), 0, 0))),
                    Later(View(Place.Playground, Mood.Evening, 1.6f, 200, 60,
                        Friend("fox", -430, Pose.Hold, 1.6f, -480, "🖌️"), Cloud("cloud", 0, 290, 330, "surprised"), Friend("zarir", 430, Pose.Hold, 1.6f, -480, Sock))),
                },
            }.Fill())).In(Mood.Evening);
    }

    /// <summary>
    /// Told derives the scene from x and the shadow's size. With x = 240 the view moves to 80 and
    /// the lit thing stands at -216, on the other side. A shadow of 640 has its centre at -360 +
    /// 320 = -40, so its foot stays at -360 whatever the size. Eyes are offsets from that centre:
    /// (-60, 110) lands at (180, 70). The place's own tent is left out because a larger one is cut
    /// here.
    /// </summary>
    public Node V8()
    {
        // At night a tent with a lamp in it shows shadows. They look like something else, and look back.
        static Node Told(float x, Color cloth, Sprite thing, float size, float shadow, (float X, float Y)[] eyes, Node onlooker) => View(new(Place.CampSite, Mood.Night) { Without = Furnishing.Tent }, 1.3f, x / 3, 40,
            Pic("soft light", x, 50, 2000),
            Cut("M -700 0 Q -560 -640 0 -860 Q 560 -640 700 0 Z", 30, cloth.Lighter(.35f), cloth).At(x, -390).Shining(),
            ShadowOf(thing, shadow).At(x, -360 + shadow / 2),
            AsOne(eyes.Select(eye => AsOne(Oval(0, 0, 84, 96, "#FFF3B0"), Oval(0, -4, 36, 50, Color.Ink)).At(x + eye.X, -360 + shadow / 2 + eye.Y))).Comes(.7f),
            Pic(thing, -x * .9f, -385 + size * .45f, size).Shining(),
            onlooker);
        // Items, riddles and Told scenes are three lists of five in the same order, matched by
        // position: the kite is second in each. The sign of x alternates, and the onlooker stands
        // on the side away from the shadow, near -660 for 240 and near 700 for -240.
        return Shadows(
        [
            new("umbrella", "☂️", "The umbrella's shadow looks like a mushroom.", ""),
            new("kite", "🪁", "The kite's shadow looks like a fish.", ""),
            new("tree", "🌳", "The small tree's shadow looks like a giant.", ""),
            new("cat", "🐈", "A small cat can have a huge shadow.", ""),
            new("cactus", "🌵", "The cactus looks like a man with his arms up.", ""),
        ], besides: ["🐓", "🍄"], riddles: ["You need it in the rain. Which shadow is it?", "It has a long string, and it loves the wind.", "Birds live in it.", "It drinks milk, and it washes its ears.", "Don't hug it!"]).ToldOn(
            Told(240, "#F79A3E", "☂️", 330, 640, [(-60, 110), (60, 110)], Friend("mouse", -660, Pose.PointUp, 1.3f)),
            Told(-240, "#4FB8C9", "🪁", 330, 640, [(-150, 150)], Friend("rabbit", 700, Pose.Cheer, 1.2f)),
            Told(240, "#8FBF4F", "🌳", 280, 700, [(-70, 130), (70, 130)], Friend("mouse", -660, Pose.Jump, 1.3f).Feels(Feeling.Scared)),
            Told(-240, "#E5708F", "🐈", 260, 680, [(-155, 80), (-40, 80)], Friend("mouse", 690, Pose.Ears, 1.3f).Feels(Feeling.Scared)),
            Told(240, "#F2B33D", "🌵", 330, 660, [(-40, 150), (40, 150)], Friend("grandpa", -660, Pose.Cheer, 1.2f)))
            .WithoutCards(
                View(Place.CampSite, Mood.Night, 1.2f, 0, 60),
                Cut("M -1100 330 L -860 -620 H 860 L 1100 330 Z", 20, "#FFE3A0", "#F7A24E").Shining(),
                Cut("M -640 330 L -480 -600 H -470 L -620 330 Z M 640 330 L 480 -600 H 470 L 620 330 Z", 6, "#E58A3A"));
    }

    /// <summary>
    /// Gives V9 the picture for an answer word. Words with a drawing or emoji chosen for this
    /// lesson are listed; "fluffy", "huge" and "pointed" fall through to PictureOf. Matching is
    /// exact, so "Cloud" with a capital would fall through as well.
    /// </summary>
    static Sprite PictureFor(string word) => word switch
    {
        "cloud" => Puff.Like(word, ""),
        "strange" => Puff.Like(word),
        "look like" => Twins,
        "rain" => "🌧️",
        "umbrella" => "☂️",
        "shadow" => PipsShadow,
        "shape" => Shapes,
        _ => PictureOf(word),
    };

    // Puff grows with every right answer. Each of them turns the page.
    public Node V9()
    {
        (string Line, string Answer, string[] Four, Backdrop Where, Node Then)[] asked =
        [
            ("It's white, and it floats in the sky.", "cloud", ["umbrella", "cloud", "shape", "pointed"], new(Place.Hills),
                View(Place.Hills, 2.2f, 0, -160, Cloud("cloud", 60, -90, 1150).Bobs(0, 40, .2f).Bobs(0, 40, .9f), Friend("mouse", 60, Pose.Jump, .8f, 170).Meant())),
            ("It falls from above and fills your boots.", "rain", ["rain", "fluffy", "shadow", "strange"], new(Place.Street),
                View(Place.Street, Mood.Rain, 1.7f, 0, 60, [.. Drops(-160, 480, 260), Cloud("cloud", 160, 330, 900, "proud", isGrey: true), Pic("rubber-boots", 160, -210, 560), Friend("pip", -520, Pose.Cry, 1.6f, -500)])),
            ("Hold it up, and you'll stay dry.", "umbrella", ["pointed", "huge", "umbrella", "shape"], new(Place.Garden),
                View(Place.Garden, Mood.Rain, 1.5f, Pic("☂️", 190, 130, 900).Floating(), Cloud("cloud", 200, -150, 640, isGrey: true), Friend("mei", -500, Pose.Laugh, 1.5f))),
            ("The elephant is too big for the bus. He's …", "huge", ["fluffy", "huge", "rain", "pointed"], new(Place.Street),
                View(Place.Street, Mood.Day, 1.3f, Friend("🐘", 130, Pose.Cheer, 1.9f, -430), Pic("🚌", -560, -270, 380).Wobbles(6, .3f), Friend("mouse", 700, Pose.Shrug, .8f, -430))),
            ("A kitten feels like this when you stroke it.", "fluffy", ["fluffy", "strange", "pointed", "shadow"], new(Place.LivingRoom, Mood.Evening),
                View(Place.LivingRoom, Mood.Night, 1.7f, 0, 60, Cloud("cloud", 60, -110, 1150, "asleep"), Pic("cat sleeps", 60, 260, 620), Pic("💤", 480, 380, 200).Comes(.4f))),
            ("Careful! A needle is like this at one end.", "pointed", ["huge", "umbrella", "pointed", "fluffy"], new(Place.Desert),
                View(Place.Desert, Mood.Evening, 1.4f, Pic("🌵", 60, -80, 700), Pic("🎈", 760, 300, 460).Moves(300, 190, .1f, .6f).Leaves(.7f), Pic("💥", 300, 190, 560).Comes(.7f), Friend("mouse", -500, Pose.Ears, 1.4f))),
            ("Three legs, a sail and ears? That's …", "strange", ["shape", "strange", "fluffy", "umbrella"], new(Place.Zoo),
                View(Place.Zoo, Mood.Day, 1.4f, Cloud("strange", 260, 30, 940, "proud").Bobs(0, 70, .2f).Bobs(0, 70, 1), Friend("grandpa", -480, Pose.TakeAPhoto, 1.4f).FacingRight())),
            ("Twins have the same face. They … each other.", "look like", ["look like", "rain", "huge", "strange"], new(Place.Playground, Mood.Evening),
                View(Place.Playground, Mood.Evening, 1.5f, Friend("pip", -330, Pose.Cheer, 1.6f, -430), Friend("pip", 330, Pose.Cheer, 1.6f, -430))),
            ("It's dark, and it follows you in the sun.", "shadow", ["pointed", "shape", "shadow", "rain"], new(Place.Beach, Mood.Evening),
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 60, Pic("soft light", 260, 60, 1700), ShadowOf(Doing("mouse", Pose.Cheer), 1000).At(300, 30), Friend("mouse", -460, Pose.Cheer, 1, -420))),
            ("A circle is one, and a triangle is one, too.", "shape", ["shape", "look like", "rain", "shadow"], new(Place.Meadow, Mood.Evening),
                View(Place.Meadow, Mood.Evening, 1.4f, Alive("circle", -330, -60, 640).Bobs(0, 70, .1f).Bobs(0, 70, .9f), Alive("triangle", 360, -60, 700).Bobs(0, 70, .5f).Bobs(0, 70, 1.3f))),
        ];
        // Zip pairs the four words with x = -400 to 680, in steps of 360 for spots 340 wide; a
        // fifth word would be dropped silently. Answer must be one of Four, letter for letter. The
        // cloud's size is 240 + 19i, from 259 on the second page to 411 on the tenth. The first
        // page has null instead, as its answer is the cloud itself. The view's zoom cycles through
        // 1.2, 1.3 and 1.4.
        var quiz = AskOnPages(Place.Hills, "pip", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(a.Where, 1.2f + i % 3 * .1f, i % 2 * 60, 40,
        [
            i == 0 ? null : Cloud("cloud", -740, 130, 240 + i * 19, i % 2 == 0 ? "happy" : "proud"),
            .. a.Four.Zip(new float[] { -400, -40, 320, 680 }, (word, x) => Spot(word, x, -30, 340, 600, AsOne(Pic(PictureFor(word), x, word is "cloud" or "rain" ? 20 : -20, 365).Floating(), Sign(word, x, -270, 70)), [])),
        ])).Then(a.Then))]);
        // The counter needs the quiz part, so the quiz is built first. The exclamation mark only
        // quiets the compiler: without a CardQuizPart in the quiz, null would be passed on. The
        // cloud is 960 here, more than twice its largest size beside the questions.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, View(Place.Hills, Mood.Evening, 1.3f, 0, 20,
            Pic("soft light", 200, 80, 1700),
            Cloud("Pip", 190, 20, 960),
            Friend("pip", -480, Pose.Cheer, 1.3f, -440),
            Friend("mei", 780, Pose.Clap, 1.1f, -440))).Ends("pip", "Puff, now you look like … me!");
    }

    /// <summary>
    /// Only the shape follows size; eyes and mouth keep their measures, so a much smaller shape
    /// would be covered by its face. The parts are drawn around zero and moved as one, which keeps
    /// the face in place when the whole bobs.
    /// </summary>
    static Node Alive(string shape, float x, float y, float size) => AsOne(ShapeOf(shape, 0, 0, size), Oval(-60, 0, 44, 60, Color.Ink), Oval(60, 0, 44, 60, Color.Ink),
        Cut("M -60 -20 Q 0 10 60 -20 Q 50 60 0 60 Q -50 60 -60 -20 Z", 10, "#B23A5E").At(0, -80)).At(x, y);
}
