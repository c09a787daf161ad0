using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>A yellow duck has been round the world, and Pip has been round the corner, where it was made.</summary>
public sealed partial class C10_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ships full of things", "🚢");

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

    public override string[] Hosts => ["pip", Captain, "owl", Captain, Worker, "jun", Captain, "pip", "jun"];

    public override Word[] Words =>
    [
        new("goods", Goods),
        new("export", Export),
        new("import", Import),
        new("factory", "🏭"),
        new("container", "container"),
        new("stationery", Stationery),
        new("port", Port),
    ];

    public override Phrase[] Phrases => ["What does this country export?", "It exports toys and imports cars.", "The ship will arrive next week."];

    public override Phrase[] Tale => ["Pip's toy duck was made near home, crossed the sea and came back as a present from her aunt."];

    const string Captain = "👨🏻‍✈️", Worker = "👷🏻", Frog = "🐸", Duck = "rubber-duck",
        Goods = "goods", Export = "export", Import = "import", Stationery = "stationery", Port = "port", Juice = "🧃";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var colour in new[] { "#FFC93C", "#FF8FB8", "#7FD8F5" })
            Sprite.Paint($"firework {colour}", () =>
            [
                .. Enumerable.Range(0, 12).SelectMany(i =>
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                    return new[]
                    {
                        Flat("ray", cos * 170, sin * 170, 150, 16, colour, 8).Turned(i * 30),
                        Pill("spark", cos * 275, sin * 275, 36, 36, Color.White),
                    };
                }),
            ]);
        Sprite.Paint("closed fridge", () =>
        [
            Flat("body", 0, 0, 330, 590, "#DCE7F5", 40),
            Flat("line", 0, 90, 330, 14, "#9FB2CC", 4),
            Flat("handle", -110, 180, 24, 110, "#7F8CA3", 12),
            Flat("handle", -110, -20, 24, 140, "#7F8CA3", 12),
        ]);
        Sprite.Paint(Goods, () =>
        [
            Pic("📦", -140, -110, 330),
            Pic("🚲", 150, -140, 290),
            Pic("📺", -130, 150, 270),
            Pic("🧸", 150, 140, 270),
        ]);
        Sprite.Paint(Export, 512, () => Trade("#57C568", isOut: true));
        Sprite.Paint(Import, 512, () => Trade("#FF9F4A", isOut: false));
        Sprite.Paint(Stationery, () =>
        [
            Pic("📓", -120, -90, 350),
            Pic("📏", 130, 120, 330),
            Pic("✏️", 140, -130, 300),
            Pic("rubber", -150, 190, 200),
        ]);
        Sprite.Paint(Port, () =>
        [
            Flat("sea", 0, -220, 590, 160, "#5BB8F0", 40),
            Pic("crane", -120, 60, 470),
            Pic("🚢", 150, -110, 330),
        ]);
    }

    // A full ship, land, and an arrow away from it or to it.
    static Node Trade(Color arrow, bool isOut) => Group("", 0, 0, 600, 600,
        Flat("sea", 0, -180, 590, 230, "#5BB8F0", 40),
        Flat("land", -220, -130, 160, 190, "#8BD46A", 40),
        Pic("🏠", -220, 40, 170),
        Pic("🚢", 120, -40, 330),
        Pic(Goods, 190, 120, 150),
        Group("arrow", -20, 215, 0, 0, Pic($"shape arrow #{(isOut ? "57C568" : "FF9F4A")}", 0, 0, 270).Turned(isOut ? 0 : -180)));

    static Node Container(Color colour,
        float x, float y, float width = 420, params IEnumerable<IPiece?> with) => Group("container", x, y, width, width * .46f,
    [
        new Shape { Color = colour, Bottom = colour.Darker(.15f), Radius = 16, Shadow = 10 },
        .. Enumerable.Range(0, 7).Select(i => Flat("rib", (i - 3) * width * .13f, 0, width * .022f, width * .37f, colour.Darker(.2f), 4)),
        .. with,
    ]);

    /// <summary>Its doors are open: what is loaded stands inside.</summary>
    static Node OpenContainer(Color colour, float x, float y, float width, params IEnumerable<IPiece?> inside) =>
        Container(colour, x, y, width, [Scenic.Box(0, 0, width * .94f, width * .4f, 10, colour.Darker(.22f), colour.Darker(.1f)), .. inside]);

    // Ships lie behind it.
    static Node[] Quay() =>
    [
        Flat("quay", 0, -765, 1920, 900, "#AEB9CB", 0),
        Flat("edge", 0, -322, 1920, 18, "#7F8CA3", 0),
    ];

    /// <summary>A ship at the quay, as long as a street, or on its way there.</summary>
    static Node Harbour(Mood hour, Node ship, params IEnumerable<IPiece?> with) =>
        Page(new Backdrop(Place.Sea, hour), [Water(), ship, .. Quay(), .. with]);

    static Node Water() => Flat("water", 0, -250, 1920, 560, "#4FB1EC", 0);

    /// <summary>A long ship whose goods stand on its deck. Its bow is at the right, or at the left when it comes home.</summary>
    static Node Freighter(float x, float y, float size, bool isOut, params IReadOnlyList<Sprite> goods)
    {
        var way = isOut ? 1 : -1;
        var ship = AsOne(
        [
            Scenic.Box(-395, 150, 150, 300, 16, "#F7F9FC", "#D5DDEA"),
            Scenic.Box(-410, 335, 70, 90, 10, "#F2647A"),
            .. new[] { 40, 130, 220 }.SelectMany(up => new[] { -430, -362 }.Select(side => Scenic.Box(side, up, 44, 44, 10, "#4FB1EC"))),
            Scenic.Cut("M -500 0 L 385 0 L 420 -70 L 545 -70 L 455 170 L -470 170 Z", 8, "#3F63B5", "#2E4A8C"),
            Scenic.Cut("M -482 105 L 481 105 L 455 170 L -470 170 Z", 4, "#E5484D", "#C13238"),
        ]);
        if (!isOut) ship = ship.Mirrored();
        var step = 640f / Math.Max(1, goods.Count);
        return Group("freighter", x, y, 0, 0,
        [
            .. goods.Select((thing, i) => Pic(thing, way * (50 + (i - (goods.Count - 1) / 2f) * step), Math.Min(step, 250) * .46f, Math.Min(step, 250)).Floating()),
            ship,
        ]).Sized(size);
    }

    public Node V1() => Panned.Of(new C10_L23_V1(),
        [
            Panned.Stage(new Backdrop(Place.Sea),
            [
                .. Quay(),
                Pic("crane", -560, 120, 760),
                Container("#F08A3C", 420, -230),
                Container("#4F8FE8", 640, -40, 380),
                Container("#57B04A", 760, -230, 380),
            ]),
            Panned.Stage(new Backdrop(Place.Sea), [Water(), Freighter(60, -170, 2, true, "container", "container", "container"), .. Quay()]),
            Panned.Stage(new Backdrop(Place.Street), Pic("🏭", 360, 20, 860)),
        ],
        new(0, [("pip happy", "My aunt has sent me a present! It's coming by ship.")], Friend("pip", -950, Pose.Run, 1.25f).Walks(-60, .1f)),
        new(0, [(Captain, "The ship will arrive next week.")], Friend(Captain, -260, Pose.Point, .95f), Friend("pip", 200, Pose.Listen, 1.2f)),
        new(0,
            [("pip", "Then I'll wait.")],
            Friend("pip", 420, Pose.Sit, 1.1f, -140),
            Pic("pillow", 560, -110, 170),
            Pic("🌙", -300, 200, 230).Moves(500, 430, .2f, 3)),
        new(1, [("pip surprised", "There it is! It's as long as our street!")], Friend("pip", -440, Pose.Jump, 1.2f)),
        new(0, [(Captain, "It's full of goods from all over the world.")],
            Friend(Captain, 60, Pose.Point, .95f),
            OnHook(Container("#F2647A", 0, -130, 320))),
        new(0, [("pip happy", "And this little parcel is mine!")],
            OnHook(Pic("📦", 0, -120, 180).Floating()),
            Friend("pip", 90, Pose.Jump, 1.25f)),
        new(1, [("pip happy", "A yellow duck! You've crossed the whole sea!")], Pic(Duck, 330, -120, 620), Friend("pip", -380, Pose.Cheer, 1.3f)),
        new(1, [("fox", "There's something on her tummy. Read it!")], Pic(Duck, 300, -120, 620), Friend("fox", -260, Pose.Kneel, 1.3f)),
        new(1, [("pip", "\"Duck Factory, 4 School Street.\""), ("jun surprised", "That's behind our school!")],
            Pic(Duck, 0, 0, 860),
            Text("Duck Factory", 62, -30, -90, 520, color: "#A8421E", weight: 800),
            Text("4 School Street", 56, -30, -160, 520, color: "#A8421E", weight: 800),
            Friend("pip", -690, Pose.Eyes, 1.15f),
            Friend("jun", 690, Pose.Head, 1.15f)),
        new(2, [(Worker, "We export our ducks. This one left last month.")],
            Friend(Worker, -300, Pose.Laugh, 1),
            Friend("pip", -700, Pose.Hold, 1.1f, holds: Duck)),
        new(2,
            [("pip surprised", "You've been round the world, and I've been round the corner!")],
            Friend("pip", -420, Pose.Hold, 1.35f, holds: Duck),
            Friend("jun", 60, Pose.Laugh, 1.1f)),
        new(2,
            [("pip happy", "Thank you, Auntie! She even speaks our language. Quack!")],
            Friend("pip", -480, Pose.Phone, 1.3f),
            Pic(Duck, 20, -190, 380)));

    // What the quay's crane has on its hook.
    static Node OnHook(Node load) => Group("hook", -282, -100, 0, 0, Scenic.Cord("#5B6B8C", 8, new(-90, -70), new(0, 0), new(90, -70)), load);

    public Node V2()
    {
        (string Name, Sprite Picture, string Line, bool IsRight)[] things =
        [
            ("fridge", "closed fridge", "In you go! Stay cool.", true),
            ("pencil", "✏️", "It works without a plug.", false),
            ("computer", "💻", "It's already asking for the password.", true),
            ("apple", "🍎", "You can't switch on an apple.", false),
            ("hair dryer", "hair-dryer", "A warm wind on board!", true),
            ("chair", "🪑", "It only needs somebody who's tired.", false),
            ("lamp", "lamp", "Now it's bright in there.", true),
            ("book", "📖", "Open it, and it's on.", false),
        ];
        var part = new C10_L23_V2
        {
            isTutorial = true,
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems =
            [
                Ask("My ship will arrive on Frog Island next week. Watch the fridge!", "fridge,container"),
                Ask("Your turn! Four things need a plug. Put them in!",
                    $"{string.Join(' ', things.Where(t => t.IsRight).Select(t => t.Name))},container"),
            ],
            dragItems = [.. things.Select(t => new Card
            {
                _identifier = t.Name, _sprite = t.Picture,
                _rightdescription = t.IsRight ? t.Line : null, _rightaudio = t.IsRight ? Spoken(t.Line) : null,
                _wrongdescription = t.IsRight ? null : t.Line, _wrongaudio = t.IsRight ? null : Spoken(t.Line),
            })],
            dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, 222, WrongSign(140)))],
            cursorObj = Later(Finger()),
        };
        var container = Named("container", OpenContainer("#FFC93C", 0, 170, 1180,
            things.Where(t => t.IsRight).Zip(SideBySide(4, 270), (t, x) => Later(t.Name, Big(t.Picture, x * 1.02f, -30, 330)))));
        PlacesFor(part, container);
        (part.firstObj, part.secondObj) = (part.dragItemList[0], container);
        return On(Place.ShipDeck, Scene(part,
        [
            Friend(Captain, -810, Pose.Point, .62f, -110),
            container,
            .. part.dragItemList.Zip(SideBySide(8, 236), (thing, x) => Home(thing, x, -245)),
            part.cursorObj,
        ]));
    }

    /// <summary>Two islands in one bay, with room for ships between them.</summary>
    static Node Islands(params IEnumerable<IPiece?> with) => Page(Place.Sea,
    [
        Water(),
        Scenic.Oval(-790, -290, 560, 260, "#8BD46A", "#5FAE48"),
        Scenic.Oval(790, -290, 560, 260, "#F4D58A", "#DDB564"),
        Friend(Frog, -770, Pose.Wave, 1, -290),
        Friend("🦆", 780, Pose.Stand, 1, -290),
        .. with,
    ]);

    public Node V3()
    {
        var part = new C10_L23_V3 { isTutorial = true };
        Tell(part,
            "What does this country export? It's Frog Island!", "It exports toys and imports cars.",
            "And this is Duck Island, where we live.");
        return YesNoScenes.Of(part, Place.Classroom,
            [Group("Main", 0, 0, World.Width, World.Height,
                Later(Islands(Freighter(-20, -150, .9f, true, "📦", "❔", "📦"))),
                Later(Islands(
                    Freighter(-60, 60, .72f, true, "🧸", "🪀", "🧸").Moves(60, 60, .1f, 2),
                    Freighter(60, -250, .72f, false, "🚗", "🚗").Moves(-60, -250, .1f, 2))),
                Later(Page(Place.Sea,
                    Water(),
                    Scenic.Oval(0, -330, 1700, 360, "#F4D58A", "#DDB564"),
                    Pic("scenery/palm", -640, 20, 560),
                    Friend("pip", -260, Pose.Wave, 1.2f, -330),
                    Friend("🦆", 120, Pose.Stand, 1.2f, -330),
                    Friend("fox", 520, Pose.Wave, 1.1f, -330))))],
            ("Toys leave Frog Island on ships.",
                true, "Right, every ship squeaks.", "But they export them!",
                Page(Place.Sea, Freighter(0, -130, 1.4f, true, "🧸", "🪀", "🪁"))),
            ("To import means to send things away.",
                false, "No, no! \"Im\" comes in, \"ex\" goes out.", "Right. They come in.",
                Page(Place.Sea, Freighter(400, -130, 1.3f, false, "🚗", "🍌", "🛋️").Moves(200, -130, .1f, 2), Friend("rabbit", -760, Pose.Wave, 1))),
            ("A factory grows in the garden.",
                false, "Water it, and you'll get wet smoke.", "Right. People build it, and things are made there.",
                Page(Place.Garden, Pic("🏭", 260, 0, 760), Friend("fox", -460, Pose.Water, 1.4f))),
            ("Ships load their goods in a port.",
                true, "Right, and the cranes help them.", "Where else? Ships can't climb hills!",
                Page(Place.Sea, [Freighter(340, -200, 1.2f, false, "container", "container"), .. Quay(), Pic("crane", -480, 60, 760)])),
            ("Pencils and rubbers are stationery.",
                true, "Right. Rulers are, too.", "Look into your pencil case!",
                Page(Place.Classroom, Pic(Stationery, 0, 0, 940))),
            ("A container is made of paper.",
                false, "One wave, and it's soup!", "Right. It's made of steel.",
                Page(Place.Sea, [.. Quay(), Container("#F08A3C", 0, -100, 1200)])));
    }

    public Node V4() => By(new C10_L23_V4(), () => Story([.. new (Sprite[] Goods, string Line, Mood Hour, Node Ashore)[]
    {
        (["💻", "💻", "💻"], "Computers go out. We export them.", Mood.Day, Friend("owl", -330, Pose.Wave, .9f)),
        (["🛏️", "table", "🛏️"], "Tables and beds come in. We import furniture.", Mood.Evening, Friend("bear", -330, Pose.Cheer, .95f).Feels(Feeling.Tired)),
        (["🚗", "🚙", "🚗"], "Off go our cars! Beep, beep!", Mood.Day, Friend("fox", -330, Pose.Cheer, .9f)),
        (["🐄", "🐄", "🐄"], "These cows are new here. Moo means hello.", Mood.Day, Friend("🐮", -330, Pose.Wave, .95f)),
        (["👕", "👖", "👕"], "Shirts and trousers are leaving. Have a nice trip!", Mood.Evening, Friend("panda", -330, Pose.Wave, .9f)),
        ([Duck, Duck, Duck], "A ship full of toys! Can you hear the ducks?", Mood.Day, Friend("pip", -330, Pose.Listen, 1)),
        (["📺", "📺", "📺"], "Our TVs sail to Frog Island. They love films there.", Mood.Night, Friend("zarir", -330, Pose.Wave, .95f)),
        (["📓", "✏️", "📏"], "Pencils, rubbers, rulers: the stationery is here, just in time for school.", Mood.Day, Friend("mei", -330, Pose.Cheer, .95f)),
    }.Select((s, i) => (((string, string)[])[(Captain, s.Line)], Voyage(s.Goods, s.Hour, i % 2 == 0, s.Ashore)))]));

    /// <summary>A ship leaves our quay with its goods, or brings them.</summary>
    static Node Voyage(Sprite[] goods, Mood hour, bool isOut, Node ashore)
    {
        float there = isOut ? 330 : 430, away = 2100;
        var ship = Freighter(isOut ? there : 1000, -170, 1.45f, isOut, goods);
        return Harbour(hour, isOut ? ship.Moves(away, -170, 4, 9) : ship.Moves(there, -170, .1f, 1.8f), Friend(Captain, -790, Pose.Point, .85f), ashore);
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Colour, string Line)[] things =
        [
            ("stationery", PictureOf("stationery"), "#4F8FE8", "Stationery goes into the blue one."),
            ("furniture", "🛋️", "#A9744D", "The furniture needs the brown one."),
            ("computer", "💻", "#FFC93C", "Put the computer into the yellow one. Slowly!"),
            ("apple", "🍎", "#57B04A", "Who can smell fruit? The apple belongs in the green one."),
            ("clothes", "👕", "#FF8FB8", "Pink is for clothes."),
            ("grape juice", Juice, "#8C6BE0", "Here's some grape juice for the captain, in the purple one."),
            ("TV", "📺", "#454A60", "The TV travels in the black one."),
            ("car", "🚗", "#E5484D", "And the car rolls into the red one. Brakes on!"),
        ];
        int[] mixed = [2, 5, 7, 0, 4, 6, 1, 3];
        var part = new C10_L23_V5
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Name} box"))],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, 222, WrongSign(130)))],
        };
        Vector2[] places = [.. InRows(8, 4, 470, 232, 0, 145)];
        PlacesFor(part,
        [
            .. things.Select((t, i) => Named($"{t.Name} box",
                OpenContainer(t.Colour, places[mixed[i]].X, places[mixed[i]].Y, 450, Later(t.Name, AsOne(
                    Big(t.Picture, -60, 0, 190),
                    // The door shuts, and somebody has got out in time.
                    Container(t.Colour, 0, 0, 450).Appears(1),
                    Pic(t.Picture, -60, 0, 165).Appears(1),
                    Pic(Duck, 140, 45, 150).Comes(1.3f)))))),
        ]);
        return On(Place.Beach, Scene(part,
        [
            Flat("quay", 0, 135, 1940, 490, "#AEB9CB", 0),
            .. part.slotItemList,
            .. part.dragItemList.Zip(SideBySide(8, 236), (thing, x) => Home(thing, x, -245)),
        ]));
    }

    public Node V9()
    {
        (string Name, Sprite Picture, string Line)[] loads =
        [
            ("TV", "📺", "They want to see films on Frog Island."),
            ("computer", "💻", "The captain must write letters. He needs something with a plug."),
            ("grape juice", Juice, "He's thirsty. Something from grapes, please!"),
            ("clothes", "👕", "He fell into the water, and everything is wet."),
            ("apple", "🍎", "One piece of fruit a day keeps him strong."),
        ];
        (string Line, (string Name, Sprite Picture)[] Cards, Node Page)[] asked =
        [
            ("What does this country export? Look, ducks on every ship!",
                [("toys", Duck), ("cars", "🚗"), ("cows", "🐄")],
                Page(Place.Sea, Freighter(0, -130, 1.4f, true, Duck, Duck, Duck))),
            ("Lorries come here, and ships wait.",
                [("factory", PictureOf("factory")), ("port", PictureOf("port")), ("school", "🏫")],
                Page(Place.Sea, [Freighter(260, -200, 1.3f, true, "container", "container"), .. Quay(), Pic("🚚", -560, -140, 560)])),
            ("The ship left on Friday, and the trip takes seven days. When will it arrive?",
                [("yesterday", "calendar May 3"), ("tomorrow", "calendar May 5"), ("next week", "calendar May 11")],
                Page(Place.Sea, CalendarPage("May", "4", -420, 0, 620), Pic("🚢", 480, -40, 700))),
            ("The rubber and the ruler travel together. What are they?",
                [("stationery", PictureOf("stationery")), ("furniture", "🛋️"), ("clothes", "👕")],
                Page(Place.Sea, Freighter(0, -130, 1.4f, true, "rubber", "📏"))),
            ("We can't make cars here, but we buy them. What do we do?",
                [("export", PictureOf("export")), ("import", PictureOf("import")), ("sleep", "🛏️")],
                Page(Place.Sea, Freighter(0, -130, 1.4f, false, "🚗", "🚗", "🚗"))),
        ];
        var extra = new (string Name, Sprite Picture)[] { ("chair", "🪑"), ("book", "📖") };
        var things = loads.Select(l => (l.Name, l.Picture)).Concat(extra).OrderBy(t => t.Name, StringComparer.Ordinal).ToArray();
        var part = new C10_L23_V9_CardDrag
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems =
            [
                .. loads.Select(l => Ask(l.Line, $"{l.Name},deck")),
                .. asked.Select((a, i) => Ask(a.Line, a.Cards[i switch { 1 or 4 => 1, 2 => 2, _ => 0 }].Name)),
            ],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, 180, WrongSign(120)))],
        };
        var deck = Group("deck", 205, 130, 1100, 480,
        [
            new Shape { Color = Color.Clear },
            Freighter(0, -90, 1.1f, true),
            .. loads.Zip(
                SideBySide(5, 145),
                (l, x) => Later(l.Name, Big(l.Picture, x + 50, -20, 150))),
        ]);
        PlacesFor(part, deck);
        var book = new SentenceBook(-50);
        part.panels =
        [
            Group("load", 0, 0, 0, 0, [Friend("jun", -740, Pose.Point, 1), deck, .. part.dragItemList.Zip(SideBySide(7, 204), (thing, x) => Home(thing, 205 + x, -240))]),
            .. asked.Select(a => Later(Group("ask", 0, 0, 0, 0,
            [
                book.Picture(a.Page),
                .. a.Cards.Zip(SideBySide(3, 420), (c, x) =>
                {
                    var card = CardNode(c.Name, 380, 290, x, -215);
                    card["face"].ShowFace(c.Picture, c.Name);
                    return card.Calls(part.OnCardClick);
                }),
            ]))),
        ];
        return WithCounter(On(Place.Sea, Scene(part, [.. part.panels])), part, Grows.Ship);
    }
}
