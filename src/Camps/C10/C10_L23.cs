/*
 * Builds a lesson about goods that travel by ship, with export and import as its key words. A
 * module initializer first registers the lesson's own pictures under string names, so that the
 * word list and the scenes can refer to them by name. The lesson then offers a told story, a scene
 * where things are plugged in, a yes-or-no quiz, a row of short pages and a longer drag-and-drop
 * journey, which draw on shared helpers for containers, ships and ducks. In the two drag scenes a
 * plain string ties together a card, its target and the scene that appears there, so a name has to
 * be changed in step. Two small components at the end play a page's mishap after a wrong quiz
 * answer, until the part accepts clicks again.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>A yellow duck has been round the world, and Pip has been round the corner, where it was made.</summary>
public sealed partial class C10_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ships full of things", "🚢");

    /// <summary>
    /// Nine settings, as many as there are names in Hosts, so adding or removing one here calls for
    /// the same change there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Sea,
        Place.ShipDeck,
        Place.Classroom,
        Place.Sea,
        Place.Beach,
        Place.Street,
        Place.River,
        Place.Sea,
        Place.Sea,
    ];

    /// <summary>
    /// Nine speakers, the same number as Places has settings. Captain and Worker are constants that
    /// hold an emoji, which serves as the character's name just as "pip" does.
    /// </summary>
    public override string[] Hosts => ["pip", Captain, "owl", Captain, Worker, "jun", Captain, "pip", "jun"];

    /// <summary>
    /// ToyShop is the name under which Paint registers a picture, while TheFactory is an emoji that
    /// stands for itself. TheContainer serves as both the word and the name of its picture.
    /// </summary>
    const string TheFactory = "🏭", ToyShop = "toy shop", TheContainer = "container";

    /// <summary>
    /// The second value is the picture's name. Goods, Export, Import, Stationery and Port are drawn
    /// in Paint under these same constants, so the word and its drawing can't drift apart as long
    /// as both use the constant.
    /// </summary>
    public override Word[] Words =>
    [
        new("goods", Goods),
        new("export", Export),
        new("import", Import),
        new("factory", TheFactory),
        new("container", TheContainer),
        new("stationery", Stationery),
        new("port", Port),
    ];

    /// <summary>
    /// These sentences come back word for word elsewhere: the first two are told before the quiz in
    /// V3, and the captain says the third in V1. Change them together, or the learner meets two
    /// versions.
    /// </summary>
    public override Phrase[] Phrases => ["What does this country export?", "It exports toys and imports cars.", "The ship will arrive next week."];

    public override Phrase[] Tale => ["Pip's toy duck was made near home, crossed the sea and came back as a present from her aunt."];

    /// <summary>
    /// Captain, Worker and Frog are emoji passed to Friend as character names. Goods, Export,
    /// Import, Stationery, Port and Juice are names that exist as pictures only because Paint
    /// registers them. They must be constants for Guest to match on Captain with a pattern.
    /// </summary>
    const string Captain = "👨🏻‍✈️", Worker = "👷🏻", Frog = "🐸", Duck = "rubber-duck",
        Goods = "goods", Export = "export", Import = "import", Stationery = "stationery", Port = "port", Juice = "carton of grape juice";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are
    /// registered by the time a scene asks for them. That is why it has to stay static, without
    /// parameters and at least internal. The drawings are passed as lambdas, so this method itself
    /// only registers them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The pieces are listed from back to front: the sign's box comes after the shop so that it
        // covers the shop front, and the lettering comes last so that it lies on the sign.
        Sprite.Paint(ToyShop, () => [Pic("🏪", 0, 0, 600), Box(-6, 132, 336, 156, 24, "#FFF6DC", "#F3D898"), Text("TOYS", 116, -6, 132, 320, color: Color.Red, weight: 800)]);
        // The colour is part of the name, as in "firework #FFC93C", so whoever wants a firework
        // has to spell one of these three colours exactly. The loop variable is new on each turn,
        // so each lambda keeps its own colour.
        foreach (var colour in new[] { "#FFC93C", "#FF8FB8", "#7FD8F5" })
            Sprite.Paint($"firework {colour}", () =>
            [
                .. Enumerable.Range(0, 12).SelectMany(i =>
                {
                    // Twelve rays share the full circle, 30 degrees apart. The position needs
                    // radians and Turned gets degrees, so the same i is used in two units: for i =
                    // 3 the angle is a quarter turn, the ray lies at about (0, 170) and is turned
                    // by 90.
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                    // Both pieces lie on the same line from the middle: the ray is centred at 170
                    // and is 150 long, so it ends at 245, and the spark at 275 with a radius of 18
                    // begins at 257, just beyond it.
                    return new[]
                    {
                        Flat("ray", cos * 170, sin * 170, 150, 16, colour, 8).Turned(i * 30),
                        Pill("spark", cos * 275, sin * 275, 36, 36, Color.White),
                    };
                }),
            ]);
        // The straw comes first so that the carton hides its lower end: it starts at y = 170, and
        // the carton, 470 high and centred at -60, reaches up to 175. The pale oval has to come
        // before the grapes, or it would cover them.
        Sprite.Paint(Juice, () =>
        [
            Cord("#F7F9FC", 26, new(60, 170), new(90, 290), new(170, 290)),
            Scenic.Box(0, -60, 350, 470, 24, "#A57BE8", "#7A4FC4"),
            Scenic.Cut("M -175 175 L 175 175 L 120 235 L -120 235 Z", 10, "#C9A9F5", "#A57BE8"),
            Scenic.Oval(0, -70, 310, 310, "#FFFDF5", "#F2E9FF"),
            Pic("🍇", 0, -70, 270),
        ]);
        // Four unlike things in the four quarters of the picture, so that the word means wares in
        // general and not one of them.
        Sprite.Paint(Goods, () =>
        [
            Pic("📦", -140, -110, 330),
            Pic("🚲", 150, -140, 290),
            Pic("📺", -130, 150, 270),
            Pic("🧸", 150, 140, 270),
        ]);
        // The counterpart of Import: here Pip waves while a ship carries the boxes off, and there
        // Pip stands in a doorway with a box in hand. The blue box fills the whole 600 by 600
        // group and must stay first, as the background.
        Sprite.Paint(Export, 512, () => Group("", 0, 0, 600, 600,
        [
            Scenic.Box(0, 0, 600, 600, 60, "#BDEBFF", "#4FB1EC"), Leaves(70, 10, .5f, "📦", "📦"), Pic(Doing("pip", Pose.Wave), -150, -95, 390),
        ]));
        // The door is made of nested boxes, each smaller than the one before: 400 by 430 for the
        // frame and 350 by 380 for the bright opening. In another order the frame would cover the
        // light. Pip comes last, to stand in front of it.
        Sprite.Paint(Import, 512, () => Group("", 0, 0, 600, 600,
        [
            Scenic.Box(0, 0, 600, 600, 60, Arrived, "#D9651F"), Scenic.Box(0, 265, 600, 70, 30, "#FFFFFF", "#D5DDEA"), Scenic.Box(90, -20, 400, 430, 30, "#FFFFFF", "#D5DDEA"), Scenic.Box(90, -20, 350, 380, 16, "#FFE9AE", "#F2A950"),
            Scenic.Box(0, -250, 600, 100, 30, "#E3CDB0", "#C7A985"), Pic(Doing("pip", Pose.Hold, "📦"), -10, -40, 530),
        ]));
        Sprite.Paint(Stationery, () =>
        [
            Pic("📓", -120, -90, 350),
            Pic("📏", 130, 120, 330),
            Pic("✏️", 140, -130, 300),
            Pic("rubber", -150, 190, 200),
        ]);
        // The sea is first so that the crane and the ship stand in front of it. It covers y from
        // -300 to -140, and the ship, 330 in size and centred at -110, dips into it.
        Sprite.Paint(Port, () =>
        [
            Flat("sea", 0, -220, 590, 160, "#5BB8F0", 40),
            Pic("crane", -120, 60, 470),
            Pic("🚢", 150, -110, 330),
        ]);
    }

    /// <summary>
    /// All measures follow from the width, so a container keeps its form at any size. The height is
    /// .46 of it: at 640 that is about 294, which is why V1 stacks two of them at y = -215 and 80,
    /// 295 apart. The seven ribs run from -3 to 3 times .13 of the width around the middle. What is
    /// passed in `with` comes last and so lies over the ribs; OpenContainer relies on this to cover
    /// them with its inside.
    /// </summary>
    static Node Container(Color colour, float x, float y, float width, params IEnumerable<IPiece?> with) => Group("container", x, y, width, width * .46f,
    [
        new Shape { Color = colour, Bottom = colour.Darker(.15f), Radius = 16, Shadow = 10 },
        .. Enumerable.Range(0, 7).Select(i => Flat("rib", (i - 3) * width * .13f, 0, width * .022f, width * .37f, colour.Darker(.2f), 4)),
        .. with,
    ]);

    /// <summary>Its doors are open: what is loaded stands inside.</summary>
    static Node OpenContainer(Color colour, float x, float y, float width, params IEnumerable<IPiece?> inside) =>
        Container(colour, x, y, width, [
            Scenic.Box(0, 0, width * .94f, width * .4f, 10, colour.Darker(.34f), colour.Darker(.2f)),
            Scenic.Cut($"M {-width * .47f} {width * .2f} L {width * .47f} {width * .2f} L {width * .41f} {width * .13f} L {-width * .41f} {width * .13f} Z", 0, colour.Darker(.05f), colour.Darker(.15f)),
            .. new[] { -1, 1 }.SelectMany(side => new[]
            {
                Scenic.Box(side * width * .515f, 0, width * .055f, width * .49f, 8, colour, colour.Darker(.15f)),
                Scenic.Box(side * width * .515f, 0, width * .012f, width * .4f, 4, "#DCE3EE"),
            }),
            .. inside,
        ]);

    /// <summary>Things stand on a pallet until they are loaded.</summary>
    static Node Pallet(Node thing, float x, float y) => Group($"home of {thing.Name}", x, y, thing.Width, thing.Height,
        Scenic.Box(0, -thing.Height * .5f - 26, thing.Width * 1.1f, 22, 6, "#B97F4A", "#8F5E33"),
        Plank(0, -thing.Height * .5f - 6, thing.Width * 1.16f, 28),
        thing);

    /// <summary>Containers stand on it; what will travel in them waits below. It's of what the place is made of: wood, sand, snow, bricks or stone.</summary>
    static Node[] Dock(Place place)
    {
        // Places that aren't named here, such as the sea, get the grey of stone. The one colour is
        // made lighter or darker for the front, the top and the quay below, so a new place needs
        // just one more case.
        Color ground = place switch { Place.ShipDeck => "#BE8E60", Place.Beach => "#E8CB8C", Place.Desert => "#E0AE6A", Place.Snow => "#C9DCF0", Place.Street => "#C78F7C", _ => "#9FACC2" };
        return
        [
            Flat("quay", 0, -790, 1920, 900, ground.Lighter(.15f), 0),
            Scenic.Box(0, -240, 1980, 220, 0, ground, ground.Darker(.16f)),
            Flat("top", 0, -116, 1920, 66, ground.Lighter(.35f), 0),
            Flat("edge", 0, -150, 1920, 12, "#FFC93C", 0),
        ];
    }

    /// <summary>
    /// Centred at -260 and 580 high, the water reaches from -550 up to y = 30, which is the horizon
    /// that ships and quays are placed against.
    /// </summary>
    static Node Water() => Flat("water", 0, -260, 1920, 580, "#4FB1EC", 0);

    /// <summary>A toy ship whose goods stand on its deck.</summary>
    static Node Freighter(float x, float y, float size, params IReadOnlyList<Sprite> goods)
    {
        // The ship is built before the goods but listed after them in the group below, so that the
        // hull hides their feet. In the path strings y grows downwards, while boxes and ovals
        // count it upwards: the hull's 170 is its bottom, and the cabin's 90 is above the deck.
        var ship = AsOne(
        [
            Scenic.Box(-400, 335, 84, 110, 30, "#F2647A", "#C93A52"),
            Scenic.Box(-385, 235, 150, 130, 50, "#FFFFFF", "#DCE4F0"),
            Scenic.Box(-370, 90, 220, 210, 50, "#FFFFFF", "#D5DDEA"),
            .. new[] { (-415, 240), (-355, 240), (-430, 120), (-370, 120), (-310, 120) }.Select(at => Scenic.Oval(at.Item1, at.Item2, 44, 44, "#7CCBFA", "#3F9FE2")),
            Scenic.Cut("M -505 0 L 330 0 Q 450 -10 560 -90 Q 545 90 430 170 L -430 170 Q -500 120 -505 0 Z", 14, "#FFFFFF", "#D5DDEA"),
            Scenic.Cut("M -492 75 L 510 75 Q 485 135 430 170 L -430 170 Q -478 135 -492 75 Z", 10, "#F2647A", "#C93A52"),
            .. SideBySide(6, 130).Select(x => Scenic.Oval(x, -38, 46, 46, "#7CCBFA", "#3F9FE2")),
        ]);
        // The goods share 640 units of deck around x = 50, and none is larger than 250. Three
        // goods get a step and a size of about 213 and stand at about -163, 50 and 263; a single
        // one stands at 50 with size 250. Math.Max keeps the step finite for an empty list, and
        // then the ship has a bare deck.
        var step = 640f / Math.Max(1, goods.Count);
        // A thing of size s is centred .3 of s above the deck line, so its lowest fifth reaches
        // below the line. The ship has to follow the goods in this list to cover that part, or
        // they would seem to float in front of it.
        return Group("freighter", x, y, 0, 0,
        [
            .. goods.Select((thing, i) => Pic(thing, 50 + (i - (goods.Count - 1) / 2f) * step, Math.Min(step, 250) * .3f, Math.Min(step, 250))),
            ship,
        ]).Sized(size);
    }

    /// <summary>
    /// The number that opens a page picks one of the three stages by its index: 0 is the quay, 1
    /// the bedroom and 2 the street with the duck factory. Moving a stage therefore means
    /// renumbering the pages. Pages that contain a Page or a View bring their own setting, while
    /// others, such as the fox reading the duck's tummy, put their pieces straight on the stage.
    /// The last three depend on this: the ducks roll out of a factory that only the stage draws.
    /// </summary>
    public Node V1() => Panned.Of(new C10_L23_V1(),
        [
            Panned.Stage(new Backdrop(Place.Sea), Water(), Home(), QuayLamp(-790), Container("#4F8FE8", 590, -215, 640), Container("#F08A3C", 560, 80, 640)),
            Panned.Stage(new Backdrop(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }),
            Panned.Stage(new Backdrop(Place.Street), DuckFactory(330)),
        ],
        new(0, [("pip happy", "My aunt has sent me a present! It's coming by ship.")], Friend("pip", -950, Pose.Run, 1.5f, -390).Walks(-180, .1f)),
        new(0, [(Captain, "The ship will arrive next week.")], Page(Place.Sea, Water(), Cabin(),
            Panel("week", 660, 130, 470, 500, Color.White), Scenic.Box(660, 340, 470, 90, 20, "#F2647A", "#E5485F"), AsOne(InRows(7, 3, 135, 130, 660, 90).Select(at => Pic("🌙", at.X, at.Y, 120))),
            Friend("pip", -590, Pose.Ask, 1.55f, -560).FacingRight(), Friend(Captain, 60, Pose.Point, 1.2f, -560).FacingRight(), NearTable(-310))),
        new(0, [("pip", "Then I'll wait.")], Page(Place.Sea, Mood.Night,
            Water(), Lights.Moon(60, 250, 470), Home(), QuayLamp(-640, 860), Container("#F08A3C", 330, -205, 980),
            Friend("pip", 300, Pose.Sit, 1.25f, -190).Meant(), Friend("snail", -560, size: 1.4f, y: -390).Walks(-400, .2f))),
        new(0, [("pip surprised", "There it is! It's as long as our street!")], Page(Place.Sea,
            // The whole street is behind it, from bow to stern.
            Water(), Scenic.Oval(250, 40, 1500, 130, "#8BD46A", "#5FAE48"), Stretched("scenery/town", 250, 190, 1340, 300),
            Group("ship", 300, -80, 0, 0, Pic("☁️", 330, 760, 330), Pic("☁️", 130, 850, 440), Freight(-1070, 1070, 210)).Sized(.61f).Moves(245, -80, .1f, 4), Home(),
            Friend("pip", -660, Pose.Head, 1.35f, -400).FacingRight().Feels(Feeling.Surprised))),
        new(1, [(Captain, "It's full of goods from all over the world.")], Page(Place.Sea, Hold("#BDEBFF"), Container("#57B04A", -860, -190, 480), Container("#F2647A", -880, 32, 480), Container("#FFC93C", 880, -190, 480), Container("#4F8FE8", 900, 32, 480),
            Pic("🚲", -250, -150, 450), Pic("📺", 130, -160, 390), Pic("🧸", 450, -175, 360), Pic("🎸", 760, -160, 370),
            Friend(Captain, -690, Pose.Point, 1.05f, -390).FacingRight())),
        new(1, [("pip happy", "And this parcel is mine! Did it say quack?")],
            Landscape(new(Place.Sea, Mood.Evening)), Water(), Home(), Moored(945, ShipDoor(190, 760)),
            AsOne(Pic("📦", 190, -90, 640), Scenic.Box(100, -170, 270, 120, 16, "#FFFFFF"), Text("For Pip", 66, 100, -170, 250, color: "#A8421E", weight: 800)).Wobbles(4, .4f).Wobbles(4, 1.2f),
            Scenic.Oval(640, 290, 430, 210, "#FFFFFF", "#E9F1FB"), Scenic.Oval(450, 170, 60, 44, "#FFFFFF"), Text("Quack!", 96, 640, 290, 380, color: "#E8902A", weight: 800),
            Friend("pip", -480, Pose.Listen, 1.45f)),
        new(1, [("pip happy", "A yellow duck! You've crossed the whole sea!")], View(Place.Sea, Mood.Evening, 1.5f, 0, 60, Water(), Home(), Friend("pip", -140, Pose.Hold, 1.65f, -400, Duck), Pic("open-box", 560, -180, 520))),
        new(1, [("fox", "There's something on her tummy. Read it!")], Pic(Duck, 330, -60, 700), Friend("fox", -330, Pose.Kneel, 1.5f, -390)),
        new(1, [("pip", "\"Duck Factory, 4 School Street.\""), ("jun surprised", "That's behind our school!")],
            Pic(Duck, 0, 0, 860),
            Text("Duck Factory", 62, -30, -90, 520, color: "#A8421E", weight: 800),
            Text("4 School Street", 56, -30, -160, 520, color: "#A8421E", weight: 800),
            Friend("pip", -690, Pose.Ask, 1.3f).FacingRight(),
            Friend("jun", 690, Pose.Head, 1.25f)),
        new(2, [(Worker, "We export our ducks. This one left last month.")],
            Rolling(), Friend(Worker, -330, Pose.Laugh, 1.05f),
            Friend("pip", -730, Pose.Hold, 1.15f, holds: Duck)),
        new(2, [("pip surprised", "You've been round the world, and I've been round the corner!")],
            Rolling(), Friend("pip", -640, Pose.Hold, 1.4f, holds: Duck),
            Friend("jun", -200, Pose.Laugh, 1.1f)),
        new(2, [("pip happy", "Thank you, Auntie! She even speaks our language. Quack!")],
            Friend("pip", -560, Pose.Phone, 1.4f),
            Pic(Duck, 330, -190, 460)));

    /// <summary>It's higher than the houses, and its gate is open.</summary>
    static Node DuckFactory(float x) => AsOne(
    [
        .. new[] { -430, -270 }.SelectMany(at => new[] { Scenic.Box(x + at, 341, 92, 310, 16, "#F4F6FB", "#C9D2E0"), Scenic.Box(x + at, 400, 92, 62, 0, "#F2647A", "#D2405A"), Scenic.Box(x + at, 276, 92, 62, 0, "#F2647A", "#D2405A") }),
        Scenic.Cut("M -590 0 V -60 L -295 -170 V -60 L 0 -170 V -60 L 295 -170 V -60 L 590 -170 V 0 Z", 10, "#8D96AB", "#767F95").At(x, 170),
        Scenic.Box(x, -75, 1180, 510, 14, "#B9C0CE", "#949CB0"),
        .. new[] { -470, -330, 330, 470 }.Select(at => Scenic.Box(x + at, 20, 104, 130, 14, "#8FDCFF", "#4FA9E8").Edged(8, "#7C869C")),
        Scenic.Box(x, -120, 500, 420, 20, "#6A7389", "#565F75"), Scenic.Box(x, -130, 440, 400, 10, "#FFE9AE", "#F2A950"),
        Scenic.Oval(x, 130, 230, 200, "#FFFFFF", "#E3E9F3"), Pic(Duck, x, 135, 170),
    ]);

    /// <summary>
    /// Four ducks leave the same point, which lies in the gate of DuckFactory(330), so the two have
    /// to move together. They start .2 apart and come to rest at x = 130, 340, 550 and 760, with
    /// the second and fourth 40 lower so that the row looks loose.
    /// </summary>
    static Node Rolling() => AsOne(Enumerable.Range(0, 4).Select(i => Pic(Duck, 330, -210, 170).Moves(130 + i * 210, -240 - i % 2 * 40, .1f + i * .2f, 1.2f).Grows(1.3f, .1f + i * .2f, 1.2f)));

    // What the quay's crane has on its hook.
    static Node OnHook(Node load, float x, float y) => Group("hook", x, y, 0, 0, Cord("#5B6B8C", 8, new(-90, -70), new(0, 0), new(90, -70)), load);

    /// <summary>
    /// A thing with a cable belongs in the container and one without is a wrong choice, so the
    /// Cable column decides the answers, the spoken lines and whether a plug is drawn. Feet is the
    /// height at which a thing touches the floor, not its middle.
    /// </summary>
    public Node V2()
    {
        // What has a plug has it before it on the floor, on a cable of its own colour.
        (string Name, Sprite Picture, float X, float Feet, float Size, Color? Cable, string Line)[] things =
        [
            ("fridge", "scenery/fridge", -790, -300, 560, "#2FA36B", "Nice and cold! Hello, Penguin!"),
            ("computer", "💻", -490, -325, 280, "#2F7BE0", "Now the captain can write home."),
            ("apple", "🍎", -165, -385, 230, null, "An apple has no plug!"),
            ("hair dryer", "hair-dryer", 130, -325, 290, "#E0458F", "Warm wind! Hello, Mouse!"),
            ("chair", "🪑", 450, -385, 280, null, "A chair has no plug!"),
            ("lamp", "lamp", 780, -300, 420, "#F0A020", "Light! Look, so many ducks!"),
        ];
        // An answer names the things first and the target after the comma. The second one is
        // gathered from the things that have a cable, which are the fridge, the computer, the hair
        // dryer and the lamp; the question says "four", so its text must follow when the table
        // changes. A line becomes the right or the wrong description, never both: the apple has no
        // cable, and so its line is heard as a mistake.
        var part = new C10_L23_V2
        {
            isTutorial = true,
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems =
            [
                Ask("Who's there in the dark? Look, the lamp has a plug.", "lamp,container"),
                Ask("Your turn! Find four things with a plug. Plug them in!",
                    $"{string.Join(' ', things.Where(t => t.Cable is not null).Select(t => t.Name))},container"),
            ],
            dragItems = [.. things.Select(t => new Card
            {
                _identifier = t.Name, _sprite = t.Picture,
                _rightdescription = t.Cable is null ? null : t.Line, _rightaudio = t.Cable is null ? null : Spoken(t.Line),
                _wrongdescription = t.Cable is null ? t.Line : null, _wrongaudio = t.Cable is null ? Spoken(t.Line) : null,
            })],
            dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, t.Size, t.Cable is { } cable ? Plug(cable, t.Name == "hair dryer" ? -58 : 60, t.Size / 2) : AsOne(), WrongSign(170)))],
            cursorObj = Later(Finger()),
        };
        // Of the captain only the eyes are seen, until the first plug is in. Each one makes it brighter.
        const float floor = -275;
        // Both are kept in variables because the scenes below have to name these very nodes in
        // order to replace them: `bored` gives way to the captain at the computer, and `night`
        // goes with whichever plug comes first.
        Node bored = Friend(Captain, 0, Pose.Think, .7f, floor).Feels(Feeling.Bored).Meant(), night = AsOne(Scenic.Box(0, 0, 850, 590, 0, "#0B1034F2"), Eyes());
        // There is one layer for each thing, even for the apple and the chair, so that the indexes
        // match those of `things`. Only the four with a cable are put into the container. They lie
        // over one another, and each plug takes away its own, so the room brightens step by step
        // in whatever order the things come.
        Node[] dusk = [.. things.Select(_ => Scenic.Box(0, 0, 850, 590, 0, "#10184A48"))];
        // The order matters: the dusk lies over the room but behind the captain, and the night
        // covers him so that only the eyes show. The scenes come after these, so nothing dark lies
        // over them. The name given to each Loaded has to be the name of a thing in the table
        // above.
        var container = Named("container", Group("container", 0, 215, 900, 640,
            Room(), AsOne(dusk.Where((_, i) => things[i].Cable is not null)), bored, night,
            Loaded("lamp", Pic("soft light", 250, 60, 760).Shining(), Scenic.Box(335, -215, 150, 130, 10, "#C98E5C", "#8F5E33"), Pic("lamp", 335, -5, 300).Shining(),
                Plank(0, 175, 830, 20), AsOne(new[] { -335, -205, 205, 335 }.Select((x, i) => Pic(Duck, x, 235, 130).Bobs(0, 24, .2f + i * .15f)))),
            Loaded("fridge", Pic("scenery/open fridge", -300, -60, 430), Friend("🐧", -300, Pose.Cheer, .56f, floor + 30).Meant()),
            Loaded("computer", new Instead { of = bored }, Friend(Captain, 0, Pose.Type, .7f, floor).Meant()),
            Loaded("hair dryer", Friend("mouse", 270, Pose.Point, .6f, floor - 10).Meant(), Pic("hair-dryer", 165, -130, 180).Mirrored().Wobbles(10, .2f).Wobbles(10, .8f)))).Sized(.85f);
        // The places are handed over once the container is built. The tutorial's pair follows: its
        // first object is the last taker in the list, which is the lamp that the first question
        // asks for, so the lamp has to stay last in `things`.
        PlacesFor(part, container);
        (part.firstObj, part.secondObj) = (part.dragItemList[^1], container);
        // Takers and things are paired by their order. A thing is centred half its height above
        // its feet: one that is 280 high with Feet at -385 lies at y = -245. The cursor is listed
        // last, so that the pointing finger isn't hidden by what it points at.
        return On(Place.ShipDeck, Scene(part,
        [
            Landscape(new(Place.ShipDeck, Mood.Night), 1.5f, 0, 240),
            Pic("soft light", 0, -300, 1900),
            Scenic.Oval(0, -85, 1000, 80, "#1B163C70"),
            container,
            AsOne(part.dragItemList.Zip(things, (thing, t) => AsOne(thing).At(t.X, t.Feet + thing.Height / 2))),
            part.cursorObj,
        ]));

        // `feet` is half the thing's size, the distance from its middle to the floor. The path
        // counts y downwards and the boxes count it upwards, so the cable's end at feet + 55 meets
        // the plug at -feet - 55. For a size of 420 these are 265 and -265. The path is written
        // with the invariant culture because a decimal comma would be read as a separator between
        // numbers.
        static Node Plug(Color colour, float from, float feet) => AsOne(
            Scenic.Stroke(FormattableString.Invariant($"M {from} {feet * .7f} C 190 {feet - 20} 150 {feet + 75} 30 {feet + 55}"), 16, colour.Darker(.1f)),
            AsOne(new[] { -16, 16 }.Select(y => Scenic.Box(-75, y - feet - 55, 50, 12, 5, "#FFFFFF", "#C9D2E0"))),
            Scenic.Box(-10, -feet - 55, 96, 72, 22, colour.Lighter(.2f), colour));

        // The pupils and their glints sit to the right of each eye's middle. The two moves, 14 one
        // way at .6 and 14 the other way at 1.6, make the eyes look to one side and then to the
        // other.
        static Node Eyes() => AsOne([Pic("soft light", 0, 60, 560), .. new[] { -75, 75 }.SelectMany(x => new[] { Scenic.Oval(x, 60, 120, 146, "#FFFFFF"), Scenic.Oval(x + 12, 54, 66, 86, "#1B2340"), Scenic.Oval(x + 26, 78, 24, 28, "#FFFFFF") })]).Bobs(14, 0, .6f).Bobs(-14, 0, 1.6f);

        // The scene waits under the thing's name and, once shown, stands in for the night and for
        // that thing's own layer of dusk. An unknown name makes FindIndex return -1, and the array
        // access then throws while the scene is being built, so a misspelt name shows up at once.
        Node Loaded(string name, params IEnumerable<IPiece?> does) =>
            Later(name, AsOne([new Instead { of = night }, new Instead { of = dusk[Array.FindIndex(things, t => t.Name == name)] }, .. does]));

        // Seen from its open end, with a door on each side.
        static Node Room() => AsOne(
        [
            .. new[] { -1, 1 }.Select(side => Scenic.Cut($"M {side * 440} 310 L {side * 560} 345 L {side * 560} -355 L {side * 440} -310 Z", 8, "#F59A52", "#C9621F")),
            .. new[] { -1, 1 }.Select(side => Scenic.Box(side * 505, 0, 16, 600, 8, "#E9EEF6", "#A9B4C8")),
            Scenic.Box(0, 0, 900, 640, 18, "#F08A3C", "#C9621F"),
            Scenic.Box(0, 0, 850, 590, 6, "#B9622A", "#A4521F"),
            Scenic.Box(0, 40, 640, 420, 0, "#D97A35", "#C56A29"),
            .. SideBySide(6, 105).Select(x => Flat("rib", x, 40, 14, 420, "#B4591F", 4)),
            Scenic.Cut("M -425 -295 L 425 -295 L 320 -170 L -320 -170 Z", 0, "#8A5A3C", "#A9704A"),
            .. new[] { -235, 235 }.Select(x => Pic("socket", x, 60, 130)),
        ]);
    }

    /// <summary>Export goes out to sea, to the right, and import comes in from there.</summary>
    static Node Arrow(bool isOut, float x, float y, float size = 1)
    {
        // Multiplying each x by this mirrors the shape, the place of the word and the movement, so
        // the two arrows need just one drawing. The word itself isn't mirrored and stays readable.
        var side = isOut ? 1 : -1;
        Color colour = isOut ? "#2FB56A" : "#F58A2E";
        // `rim` pushes the outline outwards, so the same form serves for the white edge and the
        // coloured arrow. With 14 the tip moves from 280 to 308, and half the shaft's height grows
        // from 62 to 76. The numbers are whole, so no decimal sign can get into the path.
        string Form(int rim) => $"M {side * (-270 - rim)} {-62 - rim} H {side * 90} V {-125 - rim * 2} L {side * (280 + rim * 2)} 0 L {side * 90} {125 + rim * 2} V {62 + rim} H {side * (-270 - rim)} Z";
        // The wider white form has to come first, since it shows only where the coloured one
        // doesn't cover it. The word sits 40 towards the tail, because the head takes up the other
        // end. The three nudges go the way the arrow points.
        return Group("arrow", x, y, 0, 0, Scenic.Cut(Form(14), 16, Color.White), Scenic.Cut(Form(0), 14, colour.Lighter(.1f), colour.Darker(.1f)),
            Text(isOut ? "out" : "in", 120, side * -40, 6, 300, color: Color.White, weight: 800)).Sized(size).Bobs(side * 50, 0, .4f).Bobs(side * 50, 0, 1.4f).Bobs(side * 50, 0, 2.4f);
    }

    /// <summary>
    /// An introduction of three pages comes first, then the yes-or-no questions. Their pages change
    /// with the answer through the helpers at the end of this method.
    /// </summary>
    public Node V3()
    {
        // The three sentences told here go with the three Later pages in "Main", in the same
        // order: the unknown box, the ship with toys, and the board that explains out and in.
        var part = new C10_L23_V3 { isTutorial = true };
        Tell(part, "What does this country export?", "It exports toys and imports cars.", "Export means out. Import means in.");
        // After the sentence comes whether it is true, then the reply to yes and the reply to no.
        // The replies follow the button and not the correctness: for "This container is empty."
        // the answer is no, so "Achoo!" is heard after the wrong yes, and "No! There's an elephant
        // in it." after the right no. On a page, Until changes the picture after the right answer,
        // and Oops shows something for a while after the wrong one.
        var quiz = YesOrNo(part, Place.Classroom,
            [Group("Main", 0, 0, World.Width, World.Height,
                // What is in the box?
                Later(Page(Place.Sea, Water(), Leaves(440, -20, .85f), Shore(),
                    Friend(Frog, -600, Pose.Shrug, 1.45f, -400),
                    AsOne(Pic("📦", -60, -160, 500), Pic("❔", -60, 230, 260)).Wobbles(5, .5f).Wobbles(5, 1.4f))),
                Later(Page(Place.Sea, Water(), SailsAway(Leaves(450, -160, .75f, "🧸", "🧸"), 480, -130), Shore(),
                    Friend(Frog, -130, Pose.Drive, .98f, -400).Moves(-450, -400, .1f, 2), Arrow(true, 430, 405, .85f), Arrow(false, -260, 405, .85f))),
                Later(Page(new Backdrop(Place.Classroom) { Without = Furnishing.All },
                    Panel("board", 230, 90, 1320, 800, "#2F6B57"),
                    Pic("🏠", -160, 80, 500),
                    Arrow(true, 310, 270, .85f), Pic(Duck, 740, 270, 260), Arrow(false, 350, -90, .85f), Pic("🍌", 745, -90, 260),
                    Friend("owl", -700, Pose.Point, 1.3f, -400).FacingRight())))],
            ("The ducks are going out.",
                true, "Yes! Out! We export ducks.", "Look at the arrow! Out they go!",
                Page(Place.Sea, Mood.Evening, Water(), Until(Ducks().Moves(470, -120, .2f, 4), Ducks().Moves(420, 60, .1f, 3).Grows(.45f, .1f, 3)), Arrow(true, 430, 410, .85f),
                    Shore("#F7DDA0", "#E0B56C"),
                    Until(AsOne(Friend("pip", -700, Pose.Wave, 1.45f, -400).FacingRight(), Friend("rabbit", -240, Pose.Wave, 1.2f, -400).FacingRight()),
                        Friend("pip", -700, Pose.Cheer, 1.45f, -400), Friend("rabbit", -240, Pose.Laugh, 1.2f, -400),
                        // One is late.
                        Pic(Duck, 60, -330, 260).Moves(420, -60, .3f, 2.6f).Grows(.4f, .3f, 2.6f)),
                    Oops(Pic(Duck, 330, -190, 560).Comes(.1f).Wobbles(14, .4f).Wobbles(14, 1)))),
            ("The bananas are coming in.",
                true, "Yes! In! We import bananas.", "Look at the arrow! In they come!",
                AtHome(Mood.Day, null, Moored(945, ShipDoor(330, 780, AsOne(SideBySide(3, 240).Select(x => Pic("🍌", 330 + x, -150, 290))))), Arrow(false, 330, 250, .95f),
                    Until(Friend("rabbit", -480, Pose.Hold, 1.3f, -400, "🍌"), Friend("rabbit", -480, Pose.Juggle, 1.2f, -400, "🍌").Feels(Feeling.Laughs)), Rolls(330, -200, -200, -330),
                    Oops(Pic("🍌", -480, 330, 300).Comes(.1f).Wobbles(20, .4f).Wobbles(20, 1)))),
            ("This factory makes bananas.",
                false, "Don't bite! That's a duck!", "No! It makes ducks.",
                Page(Place.Street, DuckFactory(330),
                    Until(AsOne(SideBySide(3, 280).Select((x, i) => Pic(Duck, 330, -210, 170).Moves(250 + x, -270, .1f + i * .2f, 1.2f).Grows(1.6f, .1f + i * .2f, 1.2f))),
                        Pic(Duck, 330, -190, 200).Grows(3.2f, .1f, 1.2f).Moves(290, -70, .1f, 1.2f)),
                    Changing(Friend("fox", -560, Pose.Think, 1.45f, -400).FacingRight(), Friend("fox", -560, Pose.Hold, 1.45f, -400, Duck).Feels(Feeling.Laughs), Friend("fox", -560, Pose.Eat, 1.45f, -400, Duck)))),
            ("The crane is lifting a container.",
                false, "Moo! Do I look like a container?", "No! It's lifting a cow!",
                AtHome(Mood.Night, null, Moored(), QuayLamp(780), Scenic.Oval(-87, -425, 330, 40, "#1B163C60"),
                    AsOne(Pic("crane", -480, 70, 900), Changing(Hung().Bobs(30, 0, .4f, .8f), AsOne(Hung(), Pic(Duck, -120, 20, 190).Comes(.1f), Pic("🎶", 130, 120, 200).Comes(.4f)), Hung().Wobbles(16, .1f).Wobbles(16, .8f))).At(80, 10).Sized(1.1f),
                    Until(Friend(Worker, 470, Pose.Head, .95f, -400).Feels(Feeling.Surprised), Friend(Worker, 470, Pose.Laugh, .95f, -400)))),
            ("I sell pencils.",
                true, "Yes! And rubbers, too. It's stationery!", "Oops! A pencil can draw!",
                Page(new Backdrop(Place.Market) { Without = Furnishing.Stall }, Changing(Friend("owl", 0, Pose.Explain, 1.35f, -330), Friend("owl", 0, Pose.Hold, 1.35f, -330, "📏"), AsOne(Friend("owl", 0, Pose.Stand, 1.35f, -330).Feels(Feeling.Surprised), Scenic.Stroke("M -110 -60 Q -60 -120 0 -85 Q 60 -120 110 -60", 26, "#2B2233"))), Scenic.Box(0, -370, 1560, 380, 20, "#D9A06B", "#B97F4A"),
                    AsOne(new[] { -740, 740 }.Select(x => Scenic.Box(x, 80, 40, 700, 12, "#C98E5C", "#96653A"))), AsOne(Awning(0, 440, 1640, 11, "#F2647A")),
                    Pic("✏️", -470, 20, 480), Until(Pic("✏️", 440, 20, 480), Pic("rubber", 440, -30, 400).Wobbles(12, .2f).Wobbles(12, .8f)))),
            ("This container is empty.",
                false, "Achoo! Who was that?", "No! There's an elephant in it.",
                Page(Place.ShipDeck, Hold("#BDEBFF"), OpenContainer("#F08A3C", 165, -110, 1060,
                        Changing(Friend("🐘", 0, Pose.SitOnTheGround, 1.3f, -220), AsOne(Friend("🐘", 0, Pose.Dance, 1.1f, -220), Pic(Duck, -350, -130, 220), Pic(Duck, 350, -130, 220)), AsOne(Friend("🐘", 60, Pose.Sneeze, 1.1f, -220), Pic("💨", -330, -60, 260).Mirrored().Comes(.2f)))),
                    Friend("fox", -700, Pose.Shrug, 1.2f, -400))));
        // This stays after YesOrNo because it takes for granted that both buttons exist by now.
        // The component goes on the node "wrong" of either button, since yes and no are each wrong
        // for some of the questions, and it starts the mishaps when that mark is shown.
        foreach (var button in new[] { part.yesButton!, part.noButton! }) button.Node["wrong"].Add(new C10_L23_GoesWrong());
        return quiz;

        // A method and not a shared node, because the ship is needed twice on one page, sailing
        // one way before the answer and another way after it.
        static Node Ducks() => Leaves(470, -150, .78f, Duck, Duck, Duck);

        // The cow hangs below the hook, whose place is fitted to the crane at (-480, 70) in the
        // page above, so the crane and these numbers have to be moved together. Each call makes a
        // new cow, as the three states of the page each move theirs differently.
        static Node Hung() => OnHook(Pic("🐄", 0, -165, 400).Floating(), -152, -20);

        // After a wrong answer this is there for a moment.
        static Node Oops(params IEnumerable<IPiece?> happens) => Later(AsOne([new C10_L23_Mishap(), .. happens]));

        // Shows three states of one figure. `before` is handed to both helpers on purpose: the
        // right answer replaces it for good, while the wrong one only stands in for it as long as
        // the mishap is shown, after which the question looks as it did.
        static Node Changing(Node before, Node right, Node wrong) => AsOne(Until(before, right), Oops(new Instead { of = before }, wrong));

        // Frog Island is green, and Duck Island is of sand.
        static Node Shore(string near = "#8BD46A", string far = "#5FAE48") => Scenic.Cut("M -980 330 Q -400 250 200 320 T 980 330 V 560 H -980 Z", 10, near, far);
    }

    // What goes out is waved off from the quay; what comes in is in somebody's arms there.
    public Node V4() => By(new C10_L23_V4(), () => Story([.. new (string Line, Node Page)[]
    {
        ("Computers go out. We export them.", AtHome(Mood.Day, Away(270, "💻", "💻"),
            Friend("owl", -560, Pose.Wave, 1.6f, -430).FacingRight())),
        ("Tables and beds come in. We import furniture.", Page(Place.Street, Mood.Night,
            Lorry(-480, 640, Pic("table", -630, -70, 310), Pic("🪑", -330, -70, 310)), Friend("bear", 440, Pose.SleepInBed, .98f, -390).Meant())),
        ("Off go our bikes! Ring, ring!", Page(Place.Sea, Mood.Evening, Water(), FromDeck(),
            Pic("🚲", -640, -170, 480), Friend(Captain, 240, Pose.RideABike, .96f, -400).Moves(60, -400, .2f, 2.5f), Pic("🔔", -650, 220, 190).Wobbles(20, .3f).Wobbles(20, 1))),
        ("These cows are new here. Moo means hello.", AtHome(Mood.Rain, null, Moored(945, ShipDoor(470, 760, Friend("🐄", 640, Pose.Wave, .85f, -310))),
            Friend("🐄", 190, Pose.Cheer, 1.25f, -400), Friend("rabbit", -560, Pose.Shelter, 1.35f, -400).FacingRight())),
        ("Shirts and trousers are leaving. Have a nice trip!", Page(Place.Sea, Water(), FromDeck(),
            Cord("#FFFFFF", 10, new(-980, 400), new(0, 345), new(980, 400)), Pic("👕", -660, 250, 430).Wobbles(5, .3f).Wobbles(5, 1.3f), Pic("👖", 20, 150, 430).Wobbles(5, .6f).Wobbles(5, 1.6f),
            Friend("mouse", 330, Pose.Wave, 1.12f, -400), Pic("🧺", -250, -270, 300))),
        ("A ship full of toys! Can you hear the ducks?", Page(Place.Sea, Hold("#BDEBFF"),
            AsOne(Enumerable.Range(0, 4).SelectMany(row => SideBySide(5 - row, 225).Select((x, i) => Pic(Duck, 340 + x, 290 - (3 - row) * 165, 270).Bobs(0, 24, .2f + (row + i) * .13f))).Reverse()),
            Friend("pip", -520, Pose.Hold, 1.6f, -420, Duck))),
        ("Our TVs are sailing to Frog Island. They love films there.", AtHome(Mood.Night, AsOne(Pic("soft light", -300, 200, 1300).Shining(), Away(-300, "📺", "📺")),
            QuayLamp(860), Friend("zarir", 470, Pose.Wave, 1.35f, -400), Pic("🍿", 90, -280, 240))),
        ("Pencils, rubbers, rulers! Our stationery is here for school.", Page(Place.Classroom, Pic("open-box", 60, -230, 480), Pic("📓", -30, 50, 340).Turned(-8), Pic("rubber", 190, 40, 240).Bobs(0, 30, .3f),
            Friend("mei", -520, Pose.Hold, 1.5f, -430, "✏️"), Friend("jun", 660, Pose.Hold, 1.45f, -420, "📏"))),
    }.Select(s => (((string, string)[])[(Captain, s.Line)], s.Page))]));

    // The ship leaves: over its rail one sees who waves on the quay.
    static Node FromDeck() => AsOne(
    [
        Scenic.Cut("M -300 20 H 300 L 700 330 H -700 Z", 0, "#FFFFFF60"),
        Scenic.Box(0, 0, 1980, 100, 0, "#E3CDB0", "#C7A985"), Scenic.Box(0, -48, 1980, 20, 0, "#FFD24A", "#E5A92A"),
        Friend("owl", -330, Pose.Wave, .62f, 0).Meant(), Friend("fox", 460, Pose.Wave, .66f, 0).Meant(), Friend("panda", 740, Pose.Wave, .62f, 0).Meant(),
        .. SideBySide(9, 230).Select(x => Scenic.Box(x, -215, 26, 170, 10, "#FFFFFF", "#D5DDEA")),
        Scenic.Box(0, -130, 1980, 34, 16, "#FFFFFF", "#D5DDEA"),
        Scenic.Box(0, -430, 1980, 280, 0, "#D9A06B", "#A9704A"), .. SideBySide(9, 240).Select(x => Flat("joint", x, -430, 6, 280, "#8F5E33", 0)),
    ]);

    /// <summary>
    /// The ship drifts outwards, as its goal is a tenth farther from the middle than its start:
    /// from 270 it sails to 297, and from -300 to -330. The sign of x therefore also sets the
    /// direction, and at 0 it would only move up.
    /// </summary>
    static Node Away(float x, params IReadOnlyList<Sprite> goods) => SailsAway(Leaves(x, -50, .95f, goods), x * 1.1f, 0);

    /// <summary>
    /// The first banana goes all the way, and each later one stops three tenths of the way nearer
    /// to the start, which leaves a trail. From (330, -200) to (-200, -330) they end at x = -200,
    /// -41, 118 and 277. The delays run the other way: the one with the shortest way starts at .1
    /// and the one with the longest at .4.
    /// </summary>
    static Node Rolls(float x, float y, float toX, float toY) =>
        AsOne(Enumerable.Range(0, 4).Select(i => Pic("🍌", x, y, 170).Moves(toX + i * (x - toX) * .3f, toY + i * (y - toY) * .3f, .1f + (3 - i) * .1f, .9f)));

    /// <summary>A container on each leg of a journey. Somebody in it wants something, and more and more ducks travel beside it.</summary>
    public Node V5()
    {
        (string Name, Sprite Picture, string Colour, string Line, string Who, Backdrop Place, Sprite Beside, float Size, Node[] Becomes)[] things =
        [
            // A painter's room.
            ("stationery", Stationery, "#4F8FE8", "Mei wants to draw. Stationery goes into the blue one!", "mei", new(Place.Sea), "crane", 340,
                [Inside("#FFF6DC", "#E8B98A"), Drawn("🌈", -390, 80, -6), Drawn(Duck, 285, 90, -4), Drawn("🏠", 430, 70, 7), Guest("mei", Pose.Draw)]),
            // A living room.
            ("furniture", "🛋️", "#A9744D", "Bear is tired. The brown one needs some furniture.", "bear", new(Place.ShipDeck), "⚓", 300,
                [Inside("#FFD3DC", "#C98E5C"), Pic("scenery/window", -350, 50, 210), Pic("scenery/pot plant", -380, -130, 190), Pic("lamp", 400, -75, 270).Shining(), Furniture("sofa", 60, -205), Friend("bear", 60, Pose.Sit, .7f, -265).Feels(Feeling.Happy)]),
            // Her mum is on the wall.
            ("computer", "💻", "#FFC93C", "Owl wants to see her mum. What goes into the yellow one?", "owl", new(Place.Sea, Mood.Evening), "lighthouse", 560,
                [Inside("#6C7FD8", "#4A5AA8"), Scenic.Box(320, 30, 320, 300, 24, "#2B3350"), Scenic.Box(320, 30, 284, 264, 12, "#BDEBFF", "#7CC9F5"), Pic(Doing("owl", Pose.Wave), 320, 25, 250), Pic("💌", -390, 60, 150).Moves(190, 120, .8f, 1.6f), Guest("owl", Pose.Type)]),
            // An orchard.
            ("apple", "🍎", "#57B04A", "Rabbit is hungry for fruit. It belongs in the green one.", "rabbit", new(Place.Beach), "scenery/palm", 560,
                [Inside("#BFEBFF", "#7CCB5C"), Tree(-350), Tree(370), Guest("rabbit", Pose.Eat, "🍎")]),
            // A hut in the snow.
            ("clothes", "👕", "#FF8FB8", "Brrr! Panda needs some clothes in the pink one.", "panda", new(Place.Sea), "⛵", 370,
                [Inside("#D9A06B", "#A9704A"), AsOne(SideBySide(8, 140).Select((x, i) => Scenic.Oval(x, 262, 200, 90 + i % 3 * 24, "#FFFFFF", "#DCEBFA"))), Cord("#FFFFFF", 8, new(-500, 190), new(-300, 150), new(-110, 185)), Pic("👖", -390, 70, 170), Pic("🧥", -220, 70, 180),
                    Pic("soft light", 380, -120, 420).Shining(), Pic("🔥", 380, -120, 210).Shining(), Guest("panda", Pose.Dance).PutsOn("👕", "🧣")]),
            // A juice bar.
            ("grape juice", Juice, "#8C6BE0", "It's hot! The captain is thirsty in the purple one.", Captain, new(Place.ShipDeck), "🛟", 300,
                [Inside("#FFE0A3", "#E8B98A"), Plank(-330, -20, 300, 22), Plank(370, -20, 240, 22), AsOne(new[] { -430, -330, -230, 320, 420 }.Select(x => Pic(Juice, x, 50, 130))), Pic("🍉", -330, -130, 180), Pic("🍇", 370, -130, 180),
                    AsOne(Awning(0, 290, 1120, 9, "#8C6BE0")), Guest(Captain, Pose.Drink, Juice)]),
            // A cinema.
            ("TV", "📺", "#454A60", "It's a long night. Zarir wants a film in the black one.", "zarir", new(Place.ShipDeck, Mood.Night), "ship-wheel #C08552", 310,
                [Inside("#4A2340", "#7A2F45"), Curtain(-420), Curtain(420), AsOne(SideBySide(12, 92).Select((x, i) => Scenic.Oval(x, 272, 46, 46, i % 2 == 0 ? "#FFE27A" : "#FF8FB8"))), Pic("soft light", -150, -20, 620).Shining(), Pic("📺", -150, -40, 360).Shining(), Pic(Duck, -165, -55, 150).Wobbles(20, .6f).Wobbles(20, 1.3f),
                    Friend("zarir", 180, Pose.SitOnTheGround, .75f, Floor), Pic("🍿", 330, -160, 120)]),
            // A garage.
            ("car", "🚗", "#E5484D", "Home again! Roll it into the red one. Brakes on!", "fox", new(Place.Street), "🚚", 300,
                [Inside("#DCE3EE", "#8D96AB"), Pic("🔧", -400, 90, 160), Pic("🔨", -260, 90, 160), AsOne(new[] { -135, 0, 135 }.Select(y => AsOne(Scenic.Oval(410, y, 136, 136, "#4A5268", "#2C3346"), Scenic.Oval(410, y, 66, 66, "#E9EEF6", "#A9B4C8")))), Friend("fox", 30, Pose.Drive, .8f, Floor)]),
        ];
        (string Name, Sprite Picture)[] all = [.. things.Select(t => (t.Name, t.Picture)), ("cactus", "🌵"), ("guitar", "🎸")];
        // There is one question for each entry of `things`, in order, while `all` adds a cactus
        // and a guitar that no question asks for, so that some choices stay wrong to the end. The
        // answer, for example "car,car box", has to match the card's identifier and the name given
        // to the box below.
        var part = new C10_L23_V5
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Name} box"))],
            dragItems = [.. all.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. all.Select(t => Taker(t.Name, t.Picture, 290, WrongSign(150)))],
        };
        // Builds one open container for each question. They stand at the same spot, so they depend
        // on the scene below to show them in turn.
        Node[] boxes = [.. things.Select((t, i) =>
        {
            // The guest who is still waiting, with a shadow at the feet. It is kept in a variable
            // because the finished scene has to name this same node to take its place; a second
            // call would make another guest and leave the begging one standing there.
            var waits = AsOne(Scenic.Oval(60, Floor + 6, 290, 40, "#00000030"), Guest(t.Who, Pose.Beg));
            // The finished scene waits under the thing's name and replaces the begging guest when
            // it comes. The number of ducks is the question's index plus one: the first container
            // has one, at -600, and the last has eight, four to the left down to -900 and four to
            // the right from 620 to 890. Both rows begin outside the container, whose doors end
            // near 586 from its middle.
            return Named($"{t.Name} box", OpenContainer(t.Colour, 60, 170, 1080, [waits, Later(t.Name, AsOne([new Sparkling(), new Instead { of = waits }, .. t.Becomes])),
                .. Enumerable.Range(0, i + 1).Select(duck => Pic(Duck, duck < 4 ? -600 - duck * 100 : 620 + (duck - 4) * 90, -215, 130))]));
        })];
        // The boxes go to the part as its targets in the order of the questions. Their names are
        // what the answers after the comma refer to.
        PlacesFor(part, boxes);
        // The pallet holds the taker itself, so placing the pallet also places the thing on it.
        // The first three stand at x = -410, 60 and 530, and three is also the number given to
        // FewAtOnce below. The list has to keep the order of dragItemList, because the two are
        // handed over side by side.
        Node[] homes = [.. part.dragItemList.Select((thing, i) => Pallet(thing, i * 470 - 410, -228))];
        // The setting for each question lies behind, then the boxes, then the goods, so that a
        // thing being dragged passes in front of its container. `now` holds one index for each
        // question, "0" to "7", so one box is shown at a time; a step of 0 keeps them on the same
        // spot at 60. Settings, boxes and questions follow the order of `things`.
        return On(Place.Sea, Scene(part,
        [
            WithEachQuestion(things.Select(t => Page(t.Place, [.. Dock(t.Place.Place), Pic(t.Beside, 804, t.Size / 2 - 95, t.Size)]))).Fill(),
            AsOne(new AFewAtATime { things = boxes, now = [.. boxes.Select((_, i) => $"{i}")], from = 60, step = 0 }),
            .. boxes,
            AsOne(homes),
            FewAtOnce.Of(part.dragItemList, homes, 3),
        ]));

        // Fitted to an open container of width 1080, whose inside is about 1015 by 432. The wall
        // reaches from -165 to 215, and the floor from -217 to -153 comes after it to cover its
        // lower edge. Another container width would leave gaps or spill over.
        static Node Inside(Color wall, Color floor) => AsOne(Scenic.Box(0, 25, 1010, 380, 8, wall, wall.Darker(.08f)), Scenic.Box(0, -185, 1010, 64, 0, floor));

        // On paper, with a pin.
        static Node Drawn(Sprite what, float x, float y, float turned) => AsOne(Scenic.Box(0, 0, 150, 170, 6, "#FFFFFF"), Pic(what, 0, 0, 120), Scenic.Oval(0, 76, 20, 20, "#E5484D")).Turned(turned).At(x, y);

        // The apples are placed around the tree's middle and listed after it, or the leaves would
        // hide them. Only x can be chosen, since both trees stand on the same floor.
        static Node Tree(float x) => AsOne(Pic("🌳", x, 0, 430), AsOne(new Vector2[] { new(-100, 60), new(-20, 120), new(80, 70), new(10, 20) }.Select(at => Pic("🍎", x + at.X, at.Y, 74))));

        // The folds are 48 wide but only 44 apart, so they overlap by 4 and leave no gap. Two reds
        // take turns to make the folds visible.
        static Node Curtain(float x) => AsOne(SideBySide(4, 44).Select((fold, i) => Scenic.Box(x + fold, 0, 48, 425, 20, i % 2 == 0 ? "#E2445C" : "#C42F49", "#8E2434")));

        // A guest who waits and the same guest in the finished scene are both made here, so place
        // and size stay the same when one replaces the other. The captain is drawn smaller than
        // the others, at .66 instead of .83.
        static Node Guest(string who, Pose pose, Sprite? holds = null) => Friend(who, 60, pose, who is Captain ? .66f : .83f, Floor, holds);
    }

    /// <summary>Where the feet are in an open container.</summary>
    const float Floor = -215;
}

/// <summary>Happens after a wrong answer, until one can answer again.</summary>
public sealed class C10_L23_Mishap : Component;

/// <summary>Lies on the mark of a wrong answer, and lets the mishaps of its page happen.</summary>
public sealed class C10_L23_GoesWrong : Component
{
    /// <summary>
    /// Runs when the mark of a wrong answer appears. It looks for mishaps only below the current
    /// question's page, so those of other questions stay hidden.
    /// </summary>
    protected override void OnShown()
    {
        // Looks up through the tree for the quiz, so this component works only on a node inside a
        // YesNoTapPart; anywhere else there is nothing to use on the next line. The search below
        // includes hidden nodes because a mishap is hidden until it happens, and ToArray ends that
        // search before the first one is run.
        var part = Node.Above<YesNoTapPart>()!;
        foreach (var mishap in part.questionTransList[part._currentIndex].AllBelow<C10_L23_Mishap>(hidden: true).ToArray()) part.Run(Happen(part, mishap.Node));
    }

    /// <summary>
    /// An iterator that the part runs step by step, so the mishap lasts as long as the part takes
    /// no clicks and needs no time of its own. It counts on clicks being blocked already: if
    /// isCanClick were true at the start, the mishap would be shown and hidden within one step.
    /// </summary>
    static Steps Happen(YesNoTapPart part, Node mishap)
    {
        // Shown before the waiting starts, which also brings in whatever stands in for another
        // node, such as the wrong state in Changing.
        mishap.Show();
        while (!part.isCanClick) yield return Wait.Frame;
        // Hidden again as soon as an answer is possible, so the next try starts from the untouched
        // page and the same mishap can happen once more.
        mishap.Hide();
    }
}
