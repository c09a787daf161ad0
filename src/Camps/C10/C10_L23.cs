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
        Container(colour, x, y, width, [Scenic.Box(0, 0, width * .94f, width * .4f, 10, colour.Darker(.5f), colour.Darker(.3f)), .. inside]);

    // The quay with its crane. The sea is behind it.
    static Node[] Quay() =>
    [
        Flat("quay", 0, -440, 1920, 250, "#AEB9CB", 0),
        Flat("edge", 0, -322, 1920, 18, "#7F8CA3", 0),
    ];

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
            Panned.Stage(new Backdrop(Place.Sea), [Pic("🚢", 0, 60, 1000), .. Quay()]),
            Panned.Stage(new Backdrop(Place.Street), Pic("🏭", 360, 20, 860)),
        ],
        new(0, [("pip happy", "My aunt has sent me a present! It's coming by ship.")], Friend("pip", -950, Pose.Run, 1.25f).Walks(-60, .1f)),
        new(0, [(Captain, "The ship will arrive next week.")], Friend(Captain, -260, Pose.Point, 1.2f), Friend("pip", 200, Pose.Listen, 1.2f)),
        new(0,
            [("pip", "Then I'll wait.")],
            Friend("pip", 420, Pose.Sit, 1.1f, -140),
            Pic("pillow", 560, -110, 170),
            Pic("🌙", -300, 200, 230).Moves(500, 430, .2f, 3)),
        new(1, [("pip surprised", "There it is! It's as long as our street!")], Friend("pip", -640, Pose.Jump, 1.2f)),
        new(0, [(Captain, "It's full of goods from all over the world.")],
            Friend(Captain, 160, Pose.PointUp, 1.15f),
            Container("#F2647A", -300, -60, 380).Moves(-300, 220, .3f, 2.6f)),
        new(0, [("pip happy", "And this little parcel is mine!")],
            Flat("rope", -120, 330, 8, 420, "#8A5A3C", 4),
            Pic("📦", -120, 330, 190).Moves(-120, 40, .3f, 2),
            Friend("pip", 120, Pose.Jump, 1.25f)),
        new(1, [("pip happy", "A yellow duck! You've crossed the whole sea!")], Pic(Duck, 330, -120, 620), Friend("pip", -380, Pose.Cheer, 1.3f)),
        new(1, [("fox", "There's something on her tummy. Read it!")], Pic(Duck, 300, -120, 620), Friend("fox", -260, Pose.Kneel, 1.3f)),
        new(1, [("pip", "\"Duck Factory, 4 School Street.\""), ("jun surprised", "That's behind our school!")],
            Panel("label", 0, 190, 900, 300,
                Color.White,
                Text("Duck Factory", 96, 0, 55, 860, weight: 800),
                Text("School Street 4", 80, 0, -60, 860, weight: 800)),
            Friend("pip", -560, Pose.Eyes, 1.15f),
            Friend("jun", 560, Pose.Head, 1.15f)),
        new(2, [(Worker, "We export our ducks. This one left last month.")],
            Friend(Worker, -300, Pose.Laugh, 1.2f),
            Friend("pip", -700, Pose.Hold, 1.1f, holds: Duck)),
        new(2,
            [("pip surprised", "You've been round the world, and I've been round the corner!")],
            Friend("pip", -420, Pose.Hold, 1.35f, holds: Duck),
            Friend("jun", 60, Pose.Laugh, 1.1f)),
        new(2,
            [("pip happy", "Thank you, Auntie! She even speaks our language. Quack!")],
            Friend("pip", -480, Pose.Phone, 1.3f),
            Pic(Duck, 20, -190, 380)));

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
            things.Where(t => t.IsRight).Zip(SideBySide(4, 270), (t, x) => Later(t.Name, Big(t.Picture, x, -90, 270)))));
        PlacesFor(part, container);
        (part.firstObj, part.secondObj) = (part.dragItemList[0], container);
        return On(Place.ShipDeck, Scene(part,
        [
            Friend(Captain, -800, Pose.Point, .75f, -95),
            container,
            .. part.dragItemList.Zip(SideBySide(8, 236), (thing, x) => Home(thing, x, -245)),
            part.cursorObj,
        ]));
    }

    /// <summary>Two islands in one bay, with room for ships between them.</summary>
    static Node Islands(params IEnumerable<IPiece?> with) => Page(Place.Sea,
    [
        Scenic.Box(0, -260, 2040, 760, 0, "#5BB8F0", "#3A96DC"),
        Scenic.Oval(-560, -190, 780, 330, "#8BD46A", "#5FAE48"),
        Scenic.Oval(560, -190, 780, 330, "#F4D58A", "#DDB564"),
        Pic("🏝️", -760, 30, 330).Floating(),
        Friend(Frog, -430, Pose.Wave, .85f, -190),
        Friend("🦆", 420, Pose.Stand, 1, -190),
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
                Later(Islands(Pic("❔", -60, 260, 260))),
                Later(Islands(
                    AsOne(Pic("🚢", 0, 0, 330), Pic("🧸", -20, 150, 200)).Moves(330, 230, .3f, 2.4f).At(-160, 230),
                    AsOne(Pic("🚢", 0, 0, 330), Pic("🚗", 0, 150, 200)).Moves(-200, -330, 2.2f, 2.2f).At(300, -330))),
                Later(Islands(
                    Friend("pip", 640, Pose.Wave, 1, -190),
                    Friend("fox", 820, Pose.Wave, .75f, -190))))],
            ("Toys leave Frog Island on ships.",
                true, "Right, every ship squeaks.", "But they export them!",
                Page(Place.Sea, Pic("🚢", 0, -40, 800), Pic("🧸", -200, 260, 260), Pic("🪀", 60, 300, 220), Pic("🪁", 300, 260, 240))),
            ("To import means to send things away.",
                false, "No, no! \"Im\" comes in, \"ex\" goes out.", "Right. They come in.",
                Page(Place.Sea, Pic(Import, 0, 0, 980))),
            ("A factory grows in the garden.",
                false, "Water it, and you'll get wet smoke.", "Right. People build it, and things are made there.",
                Page(Place.Garden, Pic("🏭", 260, 0, 760), Friend("fox", -460, Pose.Water, 1.4f))),
            ("Ships load their goods in a port.",
                true, "Right, and the cranes help them.", "Where else? Ships can't climb hills!",
                Page(Place.Sea, Pic("crane", -420, 60, 900), Pic("🚢", 420, -60, 760))),
            ("Pencils and rubbers are stationery.",
                true, "Right. Rulers are, too.", "Look into your pencil case!",
                Page(Place.Classroom, Pic(Stationery, 0, 0, 940))),
            ("A container is made of paper.",
                false, "One wave, and it's soup!", "Right. It's made of steel.",
                Page(Place.Sea, Container("#F08A3C", 0, -60, 1200))));
    }

    /// <summary>A ship takes something from one island to the other: it is lifted on board, sails, and is lifted down again.</summary>
    static Node Voyage(Sprite goods, bool isOut)
    {
        var (from, to) = isOut ? (-560, 560) : (560, -560);
        var (start, end) = isOut ? (-330, 330) : (330, -330);
        return Page(Place.Sea,
            Flat("water", 0, -340, 1940, 420, "#4FB1EC", 0),
            Flat("Duck Island", -700, -290, 520, 340, "#F4D58A", 50),
            Flat("Frog Island", 700, -290, 520, 340, "#8BD46A", 50),
            Friend(Captain, -800, Pose.Point, .72f, -125),
            Friend(Frog, 800, Pose.Wave, .8f, -125).Does(isOut ? Pose.Cheer : Pose.Clap, 11),
            Flat("rope", start, 560, 10, 560, "#5B6B8C", 4).Moves(start, 470, 2, 1.2f).Moves(start, 840, 4.6f, 1),
            Pic(goods, from, 20, 290)
                .Moves(from, 250, 1, 1.2f)
                .Moves(start, 250, 2.4f, .9f)
                .Moves(start, 160, 3.5f, .9f)
                .Moves(end, 160, 5.6f, 4)
                .Moves(end, 250, 9.9f, .8f)
                .Moves(to, 250, 10.8f, .8f)
                .Moves(to, 20, 11.8f, .8f),
            Pic("🚢", start, -90, 560).Moves(end, -90, 5.6f, 4));
    }

    public Node V4() => By(new C10_L23_V4(), () => Story([.. new (Sprite Goods, string Line)[]
    {
        ("💻", "Computers go out. We export them."),
        ("🛏️", "Tables and beds come in. We import furniture."),
        ("🚗", "Off go our cars! Beep, beep!"),
        ("🐄", "These cows are new here. Moo means hello."),
        ("👕", "Shirts and trousers are leaving. Have a nice trip!"),
        (Duck, "A ship full of toys! Can you hear the ducks?"),
        ("📺", "Our TVs sail to Frog Island. They love films there."),
        (Stationery, "Pencils, rubbers, rulers: the stationery is here, just in time for school."),
    }.Select((s, i) => (((string, string)[])[(Captain, s.Line)], Voyage(s.Goods, i % 2 == 0)))]));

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
                OpenContainer(t.Colour, places[mixed[i]].X, places[mixed[i]].Y, 450, Later(t.Name, Big(t.Picture, 0, -6, 180))))),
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
                Page(Place.Sea, SideBySide(2, 900).SelectMany(x => new[] { Pic(Duck, x, 150, 330), Pic("🚢", x, -150, 620) }))),
            ("Lorries come here, and ships wait.",
                [("factory", PictureOf("factory")), ("port", PictureOf("port")), ("school", "🏫")],
                Page(Place.Sea, Pic("🚚", -460, -160, 620), Pic("🚢", 460, -60, 700))),
            ("The ship left on Friday, and the trip takes seven days. When will it arrive?",
                [("yesterday", "calendar May 3"), ("tomorrow", "calendar May 5"), ("next week", "calendar May 11")],
                Page(Place.Sea, CalendarPage("May", "4", -420, 0, 620), Pic("🚢", 480, -40, 700))),
            ("The rubber and the ruler travel together. What are they?",
                [("stationery", PictureOf("stationery")), ("furniture", "🛋️"), ("clothes", "👕")],
                Page(Place.Sea, Pic("rubber", -400, 0, 620), Pic("📏", 400, 0, 720))),
            ("We can't make cars here, but we buy them. What do we do?",
                [("export", PictureOf("export")), ("import", PictureOf("import")), ("sleep", "🛏️")],
                Page(Place.Sea, Pic("🚗", 0, -60, 900))),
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
            Pic("🚢", 0, -20, 780),
            .. loads.Zip(
                new Vector2[] { new(-250, 40), new(-130, 40), new(-10, 40), new(-190, 155), new(-70, 155) },
                (l, at) => Later(l.Name, Big(l.Picture, at.X, at.Y, 130))),
        ]);
        PlacesFor(part, deck);
        var book = new SentenceBook(-50);
        part.panels =
        [
            Group("load", 0, 0, 0, 0, [Friend("jun", -740, Pose.Point, 1), deck, .. part.dragItemList.Zip(SideBySide(7, 204), (thing, x) => Home(thing, 205 + x, -240))]),
            .. asked.Select(a => Later(Group("ask", 0, 0, 0, 0,
            [
                book.Picture(a.Page),
                book.Paper(),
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
