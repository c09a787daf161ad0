namespace Kestova.Camps;

/// <summary>Hello, and six colours.</summary>
public sealed class C1_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, colours!", "🌈");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Garden,
        Place.Beach,
        Place.Playground,
        Place.Classroom,
        Place.Park,
        Place.Mountains,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "fox", "fox", "pip", "pip"];

    public Node V1()
    {
        var part = new C1_L01_V1 { introAnimationType = Entrance.FromAbove };
        var scene = Scene(part, new Backdrop(Place.Meadow), Later(Arrival()), Meeting(),
            Page(Place.Hills,
                Rainbow(every: .35f),
                Friend("pip", -640, Pose.Stand, 1.1f).Looks(6, -8).Does(Pose.Cheer, 1.6f),
                Friend("fox", 640, Pose.PointUp)),
            Page(Place.Hills,
            [
                Rainbow(),
                Friend("pip", -1150, Pose.Run, 1.1f).Walks(-560).Does(Pose.Cheer, 1.5f),
                Drops("🍎", -200, .3f),
                Drops("🍌", 90, 1),
                Drops("🐳", 400, 1.7f, 330),
                Friend("fox", 720).Feels(Feeling.Surprised, 2.3f),
                Pic("💦", 590, 10, 260).Comes(2.3f).Leaves(3.2f),
                .. Drips(720, 3),
            ]),
            Page(Place.Hills,
            [
                Rainbow(),
                Friend("pip", -560, Pose.Laugh, 1.1f),
                Friend("fox", 560, Pose.Throw, holds: "🎈").Feels(Feeling.Happy).Does(Pose.Cheer, 1.2f),
                .. Drips(560, 0),
                Ball().Comes(.9f).Moves(0, 60, .9f, 1.5f).Grows(4.6f, .9f, 1.5f).Sounds("fx:bounce", 2.4f)
                    .Grows(4.2f, 2.4f, .12f).Grows(4.5f, 2.55f, .15f).Grows(1, 2.8f, 1.2f).Moves(0, 260, 2.8f, 1.2f),
            ]));
        Tell(part,
            ("pip", "Hello! My name is Pip."),
            ("fox", "Hello, Pip! My name is Fox."),
            ("fox", "Look, Pip! A rainbow!"),
            ("pip", "Red, yellow, blue! I like colours."),
            ("fox", "Do you like colours, too? Let's play!"));
        part.phrases = [Paced(1, "Hello, Pip!", "My name is Fox."), Paced(3, "Red, yellow, blue!", "I like colours.")];
        return scene;
    }

    // Pip comes by balloon. When she has said hello she listens: now it's the child's turn.
    static Node Arrival()
    {
        const float sinks = 1.9f, lands = sinks + .35f;
        return Group("page", 0, 0, World.Width, World.Height,
        [
            .. SideBySide(5, 150).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", x, Ground + 60, 150)),
            Balloons.Full(Color.Red, 146, 900, 260).Moves(146, 300, 0, sinks).Leaves(sinks),
            Pic("💥", 146, 300, 330).Comes(sinks).Sounds("fx:pop", sinks).Leaves(sinks + .5f),
            Friend("pip", 0, Pose.Wave, .95f, 300).FacingRight().Moves(0, -300, 0, sinks)
                .Does(Pose.Fall, sinks).Moves(0, Ground, sinks, .35f)
                .Does(Pose.SitOnTheGround, lands).Feels(Feeling.Laughs, lands + .3f)
                .Does(Pose.Listen, 4.5f).Grows(1.4f, 4.5f, .6f).Feels(Feeling.Friendly, 4.5f).Does(Pose.Clap, 6.8f).Feels(Feeling.Happy, 6.8f),
            .. SideBySide(4, 170).Select((x, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", x, Ground + 10, 130)),
        ]);
    }

    static Node Meeting()
    {
        var both = Together("fox", Pose.ShakeHands, "pip", 0, 1.15f);
        var (fox, pip) = (both["fox"], both["pip"]);
        var home = fox.Position.X;
        foreach (var friend in new[] { fox, pip }) friend.Get<Actor>()!.Pose = Pose.Stand;
        fox.Position = fox.Position with { X = home < 0 ? -1300 : 1300 };
        fox.Walks(home).Does(Pose.ShakeHands, 2.8f);
        pip.Does(Pose.Wave, .8f).Does(Pose.ShakeHands, 2.8f);
        return Page(Place.Meadow, both);
    }

    // Falls out of the rainbow, bounces once and stays.
    static Node Drops(Sprite thing, float x, float at, float size = 240)
    {
        var foot = Ground + size * .45f;
        return Pic(thing, x, 330, size).Comes(at).Moves(x, foot, at, .45f).Sounds("fx:bounce", at + .45f)
            .Moves(x, foot + 70, at + .45f, .18f).Moves(x, foot, at + .63f, .18f);
    }

    /// <summary>Whoever stands there is wet.</summary>
    static IEnumerable<Node> Drips(float x, float at) => Enumerable.Range(0, 6).Select(i =>
    {
        var (here, falls) = (x - 110 + i * 97 % 230, at + i * .45f);
        return Pic("💧", here, 40 - i * 53 % 150, 54).Comes(falls).Moves(here, Ground + 20, falls, .7f).Leaves(falls + .7f);
    });

    static Node Ball() => Group("balloon", 360, 0, 0, 0, Balloons.Full(Color.Red, 0, 0, 200));

    /// <summary>The upper halves of six rings, at once or one after the other.</summary>
    internal static Node Rainbow(float every = 0)
    {
        Color[] colours = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple];
        return Group("rainbow", 0, 80, 1280, 640, new Springy(), new Mask(), Group("rings", 0, -320, 1280, 1280, colours.Select((colour, i) =>
        {
            var wide = 1280 - i * 120;
            var ring = Group("ring", 0, 0, wide, wide, new Shape { Oval = true, Color = Color.Clear, Border = 62, BorderColor = colour },
                // As round as a tube.
                Group("light", 0, 0, wide - 22, wide - 22, new Shape { Oval = true, Color = Color.Clear, Border = 16, BorderColor = Color.White.Fade(.28f) }),
                Group("shade", 0, 0, wide - 100, wide - 100, new Shape { Oval = true, Color = Color.Clear, Border = 12, BorderColor = colour.Darker(.12f) }));
            return every > 0 ? ring.Comes(i * every) : ring;
        })));
    }

    public Node V2() => Paint(new C1_L01_V2(), Color.Red,
        ("🍎", "The apple is red. Paint it red.", "A red apple! Well done!", [Friend("fox", -730, Pose.Eat, holds: "🍎")]),
        ("🍓", "Paint the strawberry red.", "A red strawberry! Yummy!",
            [Friend("fox", -730, Pose.Cheer).Feels(Feeling.Yummy).OnFace(Pill("juice", 0, 0, 0, 0, "#F0304A99"), .27f, .3f)]),
        ("🚗", "Paint the car red.", "A red car! Beep, beep!",
            [Friend("fox", -730, Pose.Drive).FacingRight().Moves(1300, Ground, .3f, 2.6f).Moves(-1300, Ground, 3, .01f).Moves(-730, Ground, 3.1f, 1)]),
        ("🌹", "Paint the rose red.", "A red rose! Thank you!",
            [
                Friend("pip", -1150, size: .9f).Walks(-850).Gets("🌹", 1.4f).Feels(Feeling.Shy, 1.4f),
                Friend("fox", -600, holds: "🌹").Does(Pose.Clap, 1.4f),
            ]));

    public Node V3() => Paint(new C1_L01_V3(), Color.Blue,
        ("🐳", "The whale is blue. Paint it blue.", "A blue whale! Splash!",
            [
                Friend("pip", -800).Feels(Feeling.Surprised).Does(Pose.Jump, .6f),
                Pic("🐳", -560, -250, 260),
                Pic("💦", -700, -60, 230).Comes(.5f),
                .. Drips(-800, .8f),
            ]),
        ("📘", "Paint the book blue.", "A blue book! Well done!",
            [
                Friend("pip", -725, Pose.Pull, .85f).AtIt().Feels(Feeling.Effort),
                Pic("📘", -490, -225, 210).Turns(9, .4f, .3f).Turns(-9, .8f, .3f).Turns(9, 1.2f, .3f).Turns(0, 1.6f, .3f),
            ]),
        ("🚙", "Paint the car blue.", "A blue car! Beep, beep!", [Tow().Moves(2900, 0, .2f, 4)]),
        ("👖", "Paint the jeans blue.", "Blue jeans! They are for me!",
            [Friend("pip", -740, Pose.Cheer, y: -90).Feels(Feeling.Surprised), Pic("👖", -740, -105, 520)]));

    // The car looks to the left, so it is turned round.
    static Node Tow()
    {
        var car = Pic("🚙", -830, -235, 280).Mirrored();
        return Group("tow", 0, 0, 0, 0,
            Flat("rope", -1070, -230, 260, 10, "#A9704A", 5),
            car,
            Friend("fox", -1260, Pose.Skate).Feels(Feeling.Scared));
    }

    // The friend who asks holds the thing in its colours. When it is painted, the play begins.
    static Node Paint(C1_L01_V2 part, Color colour, params (Sprite Picture, string Line, string Praise, Node[] Play)[] pages)
    {
        Tell(part, [.. pages.Select(p => p.Line)]);
        var scene = Scene(part, pages.Select(p =>
        {
            var picture = ToPaint(p.Picture, 700, p.Praise);
            var page = Page(Place.Garden,
                OnPaper(205, 90, 1370, 790, picture),
                Named("asks", Host(holds: p.Picture)),
                Later(Group("play", 0, 0, World.Width, World.Height, p.Play)));
            picture.Get<Painting>()!.Done.Add(part.Enjoy, page);
            return page;
        }));
        scene.Add(Canvas(colour, 26, ink: true));
        return On(Place.Garden, scene);
    }

    public Node V4()
    {
        var part = new C1_L01_V4();
        Tell(part, "Find three red things.", "Find three blue things.", "Find three yellow things.");
        // Five things stand on a long garden table, the others on the grass before it.
        var scene = Scene(part, [new Backdrop(Place.Meadow), .. LongTable(-500, 940, 112)]);
        Sprite[] things = ["🍌", "🍎", "🐥", "🐳", "🍓", "🌻", "🚗", "🚙", "👖"];
        part.itemsList = [.. things.Select((thing, i) => scene.Add(Tappable(thing,
            -360 + i % 5 * 290 + i / 5 * 145, i < 5 ? 238 : -190, 265, part.buttonCallBack, i)))];
        scene.Add(part.wrongSign = WrongSign(170));
        scene.Add(part.asks = Host());
        part.baskets = [.. baskets.Select((colour, i) => scene.Add(Basket(colour, -875 + i * 155, -285)))];
        // Everything is in his arms, and only his ears are seen.
        scene.Add(part.carries = Later(Group("carries", 0, 0, World.Width, World.Height,
        [
            Friend("fox", -730, Pose.Carry, holds: "🧺"),
            .. baskets.Select((colour, i) => Basket(colour, -730, 105 - i * 150, things.Where((_, t) => right[i].Contains(t))).Sized(1.5f)),
        ])));
        return scene;
    }

    static readonly Color[] baskets = [Color.Red, Color.Blue, Color.Yellow];

    static readonly int[][] right = [[1, 4, 6], [3, 7, 8], [0, 2, 5]];

    // What is in it stands between its handle and its wall.
    static Node Basket(Color colour, float x, float y, params IEnumerable<Sprite> with) => Group("basket", x, y, 150, 130,
    [
        Group("handle", 0, 10, 130, 150,
            new Shape { Oval = true, Color = Color.Clear, Border = 12, BorderColor = colour.Darker(.15f), Touchable = false }),
        .. with.Select((thing, i) => Pic(thing, (i - 1) * 42, 26, 80)),
        Flat("wall", 0, -28, 150, 80, colour, 26),
        Flat("rim", 0, 4, 160, 20, colour.Darker(.12f), 10),
    ]);

    public Node V5()
    {
        var part = new C1_L01_V5();
        (string Word, Sprite Thing, string Line, Color Colour, Sprite Left, Sprite Right, Backdrop Where)[] colours =
        [
            ("Red", "🍎", "The apple is red.", Color.Red, "🚗", "🍓", new(Place.Farm)),
            ("Blue", "🐳", "The whale is blue.", Color.Blue, "🚙", "👖", new(Place.UnderSea)),
            ("Orange", "🥕", "The carrot is orange.", Color.Orange, "🍊", "🧡", new(Place.Desert)),
            ("Yellow", "🍌", "The banana is yellow.", Color.Yellow, "🐥", "🍋", new(Place.Beach)),
            ("Green", "🐸", "The frog is green.", Color.Green, "🍏", "🍀", new(Place.Forest)),
            ("Purple", "🍇", "The grapes are purple.", Color.Purple, "🍆", "💜", new(Place.Hills, Mood.Evening)),
        ];
        part.contentList = [.. colours.Select(c => c.Line)];
        part.clipList = Spoken(colours.Select(c => $"{c.Word}. {c.Line}"));
        return On(Place.Hills, Scene(part, colours.Select(c => Page(c.Where,
        [
            .. Bath(c.Colour, -640),
            Hopping(c.Thing, -90, 440, 1),
            Hopping(c.Left, 350, 330, 2.2f),
            Hopping(c.Right, 720, 330, 2.8f),
        ])))).In(Mood.Evening);
    }

    // Fox jumps into a puddle of paint, and comes up in its colour.
    static IEnumerable<Node> Bath(Color colour, float x) =>
    [
        Pill("puddle", x, Ground + 5, 460, 90, colour),
        Pill("gleam", x - 90, Ground + 20, 120, 16, Color.White.Fade(.5f)),
        Friend("fox", x, Pose.Jump, 1.1f).Moves(x, Ground + 120, 0, .3f).Moves(x, Ground - 60, .3f, .25f).Leaves(.55f),
        .. Enumerable.Range(0, 7).Select(i => Pill("drop", x, Ground + 30, 44, 44, colour)
            .Comes(.55f).Moves(x - 270 + i * 90,
                Ground + 330 - Math.Abs(i - 3) * 70,
                .55f, .3f).Moves(x - 330 + i * 110, Ground, .85f, .35f).Leaves(1.2f)),
        Friend("fox", x, Pose.Cheer, 1.1f).Dressed(colour).Comes(.8f).Sounds("fx:splash", .55f),
    ];

    static Node Hopping(Sprite thing, float x, float size, float at)
    {
        var foot = Ground + size * .46f;
        return Figure(thing, x, foot, size)
            .Moves(x, foot + 110, at, .2f).Moves(x, foot, at + .2f, .2f)
            .Moves(x, foot + 50, at + .4f, .15f).Moves(x, foot, at + .55f, .15f);
    }

    static readonly string[] pops =
    [
        "Pop the blue balloon.",
        "Pop the yellow balloon.",
        "Pop the orange balloon.",
        "Pop the red balloon.",
        "Pop the green balloon.",
        "Pop the purple balloon.",
    ];

    public Node V6()
    {
        var part = new C1_L01_V6();
        Tell(part, pops);
        var scene = Scene(part, new Backdrop(Place.Park), Drifting("☁️", -300, 420, 150));
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour,
            -400 + i * 247, i % 2 * 150 + 60, part.buttonCallBack, i, size: 235)))];
        scene.Add(part.catches = Friend("fox", -740, Pose.Hold));
        // They pile up in his arms, until he can't look over them.
        (Sprite Gift, float X, float Y)[] gifts = [("🐳", -75, 0), ("🍌", 0, -6), ("🥕", 75, 0), ("🍎", -38, 85), ("🐸", 38, 85), ("🍇", 38, 85)];
        part.gifts = [.. gifts.Select(g => scene.Add(Later(Group(g.Gift.Name == "🐸" ? "hops away" : "gift",
            -740 + g.X, -150 + g.Y, 0, 0,
            Pic(g.Gift, 0, 0, 130)))))];
        scene.Add(part.pin = Pin());
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L01_V7();
        Tell(part,
            "Quick! Pop the blue one!",
            "Now pop the yellow one!",
            "Orange! Do you see it?",
            "Where is the red one? Pop!",
            "Green, green, green! Pop it!",
            "One more! The purple one!",
            "Well done! You popped them all!");
        var scene = Scene(part, new Backdrop(Place.Mountains));
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour, 0, 0, part.buttonCallBack, i)))];
        scene.Add(part.pin = Pin());
        scene.Add(Friend("pip", -830, Pose.PointUp, .7f), 0);
        scene.Add(Friend("fox", 830, Pose.Jump, .7f), 0);
        scene.Add(Later(Page(Place.Party,
            new Confetti(),
            Friend("fox", -560, Pose.Dance, 1.1f),
            Big("🏆", 0, -60, 520),
            Friend("pip", 560, Pose.Dance, 1.2f))));
        return scene;
    }

    public Node V8()
    {
        var part = new C1_L01_V8();
        // Hearts are balloons, and fly away.
        static Node Heart(Sprite heart, float x, float y)
        {
            Node Full() => AsOne(Flat("string", x, y - 120, 5, 130, Color.SoftInk, 2), Pic(heart, x, y, 155));
            return Spot("", x, y, 155, 160, Full(), Full().Moves(60, 900, .1f, 1.6f));
        }
        static Node Car(Sprite car, float x) => Spot("",
            car, x, -35, 230,
            there => there.Moves(1300, -35, .1f, 1.1f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f));
        static Node Food(Sprite food, float x, float y) => Spot("",
            food, x, y, 165,
            there => there.Bobs(0, 90, .1f).Wobbles(18, .1f).Bobs(0, 60, .8f));
        static Node Book(Sprite book, float x) => Spot("", book, x, -245, 170, there => AsOne(there.Leaves(.3f), Pic("📖", x, -235, 230).Comes(.3f)));
        // In the order that the script knows.
        Node[] things =
        [
            Heart("💙", -370, 300),
            Book("📕", 420),
            Food("🍏", -330, -255),
            Food("🍎", 10, -260),
            Car("🚙", -60),
            Food("🍌", 800, 205),
            Heart("💜", -140, 340),
            Book("📘", 610),
            Car("🚗", 280),
            Heart("🧡", 90, 290),
            Heart("💛", 310, 335),
            Heart("❤️", 530, 290),
            Book("📗", 800),
            Food("🍇", -160, -250),
        ];
        part.problems =
        [
            Ask("Hello, red apple! Where are you?"),
            Ask("I like yellow bananas. Do you?"),
            Ask("Is there a blue heart? Touch it!"),
            Ask("And a yellow heart? Find it!"),
            Ask("This apple is green. Where is it?"),
            Ask("Purple grapes, please!"),
            Ask("Beep, beep! Where is the blue car?"),
            Ask("Fox likes the orange heart."),
            Ask("Pip likes the purple heart."),
            Ask("Last one! The book is green."),
        ];
        return On(Place.Beach, WithCounter(Scene(part,
        [
            .. things.Select((thing, i) => Later($"card {i}", thing.Calls(part.buttonCallBack, i))),
            Scattered.Behind(
                Scenic.Oval(300, -470, 1900, 800, "#FFE9B8", "#F3CB85"),
                Pic("🌴", 800, 100, 560),
                Flat("towel", -160, -300, 560, 110, "#F4636A", 40),
                Flat("stripe", -160, -300, 560, 30, "#FFF3DC", 0)),
            Host(),
        ]), part, Grows.Ship));
    }
}
