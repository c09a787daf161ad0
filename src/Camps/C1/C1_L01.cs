using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Hello, and six colours.</summary>
public sealed partial class C1_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, colours!", "🌈");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Garden,
        Place.Sea,
        Place.Bedroom,
        Place.Farm,
        Place.Hills,
        Place.Mountains,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "fox", "fox", "pip", "pip"];

    public override Word[] Words =>
    [
        new("hello", "👋"),
        new("red", "🍎"),
        new("blue", "🐳"),
        new("yellow", "🍌"),
        new("orange", "🥕"),
        new("green", "🐸"),
        new("purple", "🍇"),
    ];

    public override Phrase[] Phrases => ["Hello! My name is Pip.", "The apple is red.", "I like colours."];

    public Node V1()
    {
        var part = new C1_L01_V1 { introAnimationType = Entrance.FromAbove };
        var scene = Scene(part, new Backdrop(Place.Meadow), Later(Arrival()), Meeting(),
            // She has the best place.
            Page(Place.Hills,
                Near(Rainbow(every: .35f), 190, -190, 1.35f),
                Friend("pip", -470, Pose.SitOnTheGround, .8f, 150).Looks(8, -8).Does(Pose.Cheer, 1.6f),
                Friend("fox", -470, Pose.PointUp, 1.35f, -640).Looks(8, -8),
                Pic("scenery/wildflowers", 700, -400, 700).Floating()),
            // Where it ends, everything falls out.
            Page(Place.Hills,
            [
                Near(Rainbow(), -900, 620, 2.8f),
                Pic("scenery/lawn", 0, -420, 1960).Floating(),
                Drops("🍎", -360, .3f, 470),
                // She runs under it, and up to the best seat.
                Friend("pip", -1250, Pose.Run, 1.1f, -420).Walks(-720).Does(Pose.Jump, 1.9f).Moves(-370, 40, 1.9f, .4f).Does(Pose.SitOnTheGround, 2.3f).Feels(Feeling.Happy, 2.3f),
                Drops("🍌", 110, 1, 400),
                Friend("fox", 610, Pose.Stand, 1.3f, -640).Feels(Feeling.Surprised, 2.1f),
                Pic("🐳", 600, 900, 470).Moves(600, 305, 1.7f, .4f).Sounds("fx:splash", 2.1f).Bobs(new Vector2(600, 305), 0, 50, 2.3f),
                .. Drips(610, 2.3f),
            ]),
            // They lean over whoever lies in the grass.
            Page(Place.Paper,
            [
                Sky("#54AEF3", "#D6F1FF"),
                Near(Rainbow(), 0, 20, 1.4f),
                Friend("pip", -640, Pose.Stand, 1.5f, -560).Turned(-24).Feels(Feeling.Laughs).Looks(8, 4),
                Friend("fox", 640, Pose.Throw, 1.5f, -600).AtIt().Turned(24).Feels(Feeling.Happy).Looks(-8, 4).Does(Pose.Clap, 1.2f),
                .. Drips(420, 0),
                Ball().Comes(.6f).Moves(0, 90, .9f).Grows(2.7f, .9f, 1.5f).Sounds("fx:bounce", 2.4f)
                    .Grows(2.4f, 2.4f, .12f).Grows(2.6f, 2.55f, .15f).Grows(1.2f, 2.8f, 1.2f),
                Pic("scenery/wildflowers", -760, -400, 640).Floating(),
                Pic("scenery/wildflowers", 760, -400, 640).Mirrored().Floating(),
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

    // Pip comes by balloon, from high above the world. When she has said hello she listens: now it's the child's turn.
    static Node Arrival()
    {
        const float falls = 1.9f, lands = falls + .35f;
        return Group("page", 0, 0, World.Width, World.Height,
            Sky("#3E9BEF", "#CDEEFF"),
            Pic("☁️", -560, 130, 620).Moves(-560, 1000, falls, .5f),
            Pic("🐦", 560, 60, 260).Wobbles(14, .8f).Moves(560, 1000, falls, .6f),
            Group("land", 0, -420, 0, 0,
                Stretched("scenery/far mountains", 0, 130, 1960, 420),
                Stretched("scenery/countryside", 0, 20, 1960, 400),
                Stretched("scenery/lawn", 0, -390, 1960, 620)).Moves(0, 0, falls, .4f),
            Balloons.Full(Color.Red, 154, 350, 300).Leaves(falls),
            Pic("💥", 154, 350, 360).Comes(falls).Sounds("fx:pop", falls).Leaves(falls + .5f),
            Friend("pip", 0, Pose.Wave, 1, -300).FacingRight()
                .Does(Pose.Fall, falls).Moves(0, Ground, falls, .35f)
                .Does(Pose.SitOnTheGround, lands).Feels(Feeling.Laughs, lands + .3f)
                .Does(Pose.Listen, 4.5f).Grows(1.4f, 4.5f, .6f).Feels(Feeling.Friendly, 4.5f).Does(Pose.Clap, 6.8f).Feels(Feeling.Happy, 6.8f),
            Flowers(-1).Moves(0, 0, falls, .45f));
    }

    // They stand near the eye, and leave the middle free.
    static Node Flowers(float up = 0) => Group("flowers", 0, up * 600, 0, 0,
        Pic("scenery/wildflowers", -690, -370, 740).Floating(),
        Pic("scenery/bluebells", -260, -470, 400).Floating(),
        Pic("scenery/flowers", 250, -470, 400).Floating(),
        Pic("scenery/wildflowers", 700, -370, 740).Mirrored().Floating());

    // First only his ears come through the high grass.
    static Node Meeting()
    {
        var both = Together("fox", Pose.ShakeHands, "pip", 0, 1.4f, -590);
        var (fox, pip) = (both["fox"], both["pip"]);
        var home = fox.Position;
        foreach (var friend in new[] { fox, pip }) friend.Get<Actor>()!.Pose = Pose.Stand;
        fox.Position = new(1000, -520);
        fox.Moves(home.X, -520, 0, 1.2f).Moves(home.X, home.Y, 1.3f, .3f).Does(Pose.ShakeHands, 1.8f);
        pip.Feels(Feeling.Surprised).Feels(Feeling.Happy, 1.5f).Does(Pose.ShakeHands, 1.8f);
        return Page(Place.Meadow, both, Stretched("scenery/wheat", 0, -500, 1960, 300), Flowers());
    }

    // Falls out of the rainbow, bounces once and stays.
    static Node Drops(Sprite thing, float x, float at, float size)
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

    static Node Ball() => Group("balloon", 250, -130, 0, 0, Balloons.Full(Color.Red, 0, 0, 200));

    static Node Near(Node rainbow, float x, float y, float size) => Group("near", x, y, 0, 0, rainbow.At(0, 0)).Sized(size);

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

    public Node V4()
    {
        var part = new C1_L01_V4();
        Tell(part, "Find three red things.", "Find three blue things.", "Find three yellow things.");
        // It's morning, and nobody has tidied up.
        (Sprite Thing, float X, float Y, float Size)[] things =
        [
            ("🍌", 250, 325, 210), ("🍎", 470, 325, 210), ("🐥", 440, 20, 230), ("🐳", 710, 10, 290), ("🍓", -330, 6, 220),
            ("🌻", 20, 335, 230), ("🚗", -290, -280, 250), ("🚙", -10, -270, 250), ("👖", 215, -70, 270),
        ];
        var scene = Scene(part, new Backdrop(Place.Bedroom));
        part.itemsList = [.. things.Select((t, i) => scene.Add(Tappable(t.Thing, t.X, t.Y, t.Size, part.buttonCallBack, i)))];
        scene.Add(Scattered.Behind(
            Plank(250, 210, 720, 34),
            Pic("scenery/stool", -330, -150, 260),
            Furniture("bed", 580, -200, 1.5f)));
        scene.Add(part.wrongSign = WrongSign(170));
        scene.Add(part.asks = Host());
        part.baskets = [.. baskets.Select((colour, i) => scene.Add(Basket(colour, -875 + i * 155, -285)))];
        // Everything is in his arms, and only his ears are seen.
        scene.Add(part.carries = Later(Page(Place.Bedroom,
        [
            Friend("pip", 650, Pose.Stand, 1.3f, -480).Feels(Feeling.Surprised).Looks(-8, -4),
            Friend("fox", -60, Pose.Carry, 1.55f, -500, "🧺"),
            .. baskets.Select((colour, i) => Basket(colour, -60, 200 - i * 232, things.Where((_, t) => C1_L01_V4.Right[i].Contains(t)).Select(t => t.Thing)).Sized(2.3f)),
        ])));
        return scene;
    }

    static readonly Color[] baskets = [Color.Red, Color.Blue, Color.Yellow];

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
        (string Word, string Line, Node Page)[] colours =
        [
            // What is red drives home from the farm.
            ("Red", "The apple is red.", Page(Place.Farm,
            [
                Group("drive", -60, -20, 0, 0, Pic("🍓", 20, 132, 210), Pic("🚗", 0, 0, 300)).Moves(60, -20, .8f, 2),
                .. Bath(Color.Red, -610, 1.25f),
                Pic("🍎", 500, -50, 640).Bobs(0, 110, 1, .2f).Bobs(0, 50, 1.4f, .15f),
            ])),
            ("Blue", "The whale is blue.", Page(Place.UnderSea,
            [
                Pic("👖", -700, 260, 300).Turned(-24).Floating().Wobbles(8, 2.2f),
                Pic("🫧", -390, -40, 190).Floating(),
                Pic("🚙", -330, -250, 330),
                Pic("🐳", -30, 190, 860).Mirrored().Floating().Bobs(0, 60, 1, .4f),
                .. Bath(Color.Blue, 620, 1.15f),
            ])),
            // Here an orange is the sun.
            ("Orange", "The carrot is orange.", Page(Place.Desert,
            [
                Pic("soft light", 110, 240, 760).Floating(),
                Pic("🍊", 110, 240, 330).Floating().Wobbles(12, 2.2f),
                Pic("🧡", 210, -230, 230).Bobs(0, 70, 2.8f),
                Pic("🥕", 590, 10, 900).Turned(45).Bobs(0, 60, 1),
                .. Bath(Color.Orange, -520, 1.35f),
            ])),
            ("Yellow", "The banana is yellow.", Page(Place.Beach,
            [
                Stretched("scenery/sea", 0, -330, 2200, 640),
                Pic("🍋", -800, -60, 220).Floating().Bobs(0, 60, 2.8f),
                Pic("large banana", -190, -110, 720).Floating().Wobbles(5, 1),
                Pic("🐥", -190, 285, 250).Floating().Bobs(0, 60, 2.2f),
                Pic("scenery/swell", -200, -470, 2500).Floating(),
                .. Bath(Color.Yellow, 610, 1.25f),
            ])),
            ("Green", "The frog is green.", Page(Place.Forest,
            [
                .. Bath(Color.Green, -610, 1),
                Group("both", 250, -80, 0, 0, Pic("🍏", 0, 410, 210).Floating(), Pic("🐸", 0, 0, 800)).Bobs(0, 70, 1.2f),
                Pic("🍀", 800, -250, 460).Floating().Wobbles(10, 2.8f),
            ])),
            ("Purple", "The grapes are purple.", Page(new Backdrop(Place.Hills, Mood.Evening),
            [
                Pic("💜", -640, 210, 240).Floating().Bobs(0, 50, 2.8f),
                Cord("#7A4FB8", 7, new(-250, 20), new(-290, -150)),
                Cord("#7A4FB8", 7, new(-110, 20), new(-90, -150)),
                Friend("mouse", -190, Pose.Wave, .55f, -190),
                Pic("🍆", -190, -210, 380).Turned(45).Floating(),
                Pic("🍇", -190, 200, 600).Floating().Wobbles(6, 1),
                .. Bath(Color.Purple, 560, 1.4f),
            ])),
        ];
        part.contentList = [.. colours.Select(c => c.Line)];
        part.clipList = Spoken(colours.Select(c => $"{c.Word}. {c.Line}"));
        return On(Place.Hills, Scene(part, colours.Select(c => c.Page))).In(Mood.Evening);
    }

    // Fox jumps into a puddle of paint, and comes up in its colour.
    static IEnumerable<Node> Bath(Color colour, float x, float size)
    {
        var y = Ground - (size - 1) * 260;
        Node Fox(Pose pose) => Friend("fox", x, pose, size, y);
        return
        [
            Oval(x, y + 5, 480 * size, 100 * size, colour.Lighter(.15f), colour.Darker(.12f)),
            Pill("gleam", x - 110 * size, y + 24 * size, 120, 14, Color.White.Fade(.5f)),
            Fox(Pose.Jump).Moves(x, y + 120, 0, .3f).Moves(x, y - 60, .3f, .25f).Leaves(.55f),
            .. SideBySide(7, 1).Select(i => Oval(x, y + 30, 46, 46, colour.Lighter(.15f), colour.Darker(.1f)).Comes(.55f)
                .Moves(x + i * 90 * size, y + 330 - Math.Abs(i) * 70, .55f, .3f).Moves(x + i * 110 * size, y, .85f, .35f).Leaves(1.2f)),
            Fox(Pose.Cheer).Dressed(colour).Feels(Feeling.Laughs).Looks(x < 0 ? 8 : -8).Comes(.8f).Sounds("fx:splash", .55f),
        ];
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
        var scene = Scene(part,
        [
            new Backdrop(Place.Hills, Mood.Night),
            Pic("🎡", 640, 40, 760).Floating(),
            Pic("🎪", 30, -170, 500).Floating(),
            Friend("pip", 30, Pose.Cheer, .36f, -390),
            .. SideBySide(3, 620).Select(x => Pic("scenery/fairy lights", x, 440, 620)),
        ]);
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour,
            -335 + i * 230, 165 + i % 2 * 135, part.buttonCallBack, i, size: 250)))];
        scene.Add(part.catches = Friend("fox", -690, Pose.Hold, 1.35f, -560));
        // They pile up in his arms, until he can't look over them.
        (Sprite Gift, float X, float Y)[] gifts = [("🐳", -100, 0), ("🍌", 0, -6), ("🥕", 100, 0), ("🍎", -50, 110), ("🐸", 50, 110), ("🍇", 50, 110)];
        part.gifts = [.. gifts.Select(g => scene.Add(Later(Group(g.Gift.Name == "🐸" ? "hops away" : "gift",
            -690 + g.X, -280 + g.Y, 0, 0,
            Pic(g.Gift, 0, 0, 175)))))];
        scene.Add(part.pin = Pin());
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L01_V7();
        Tell(part,
            "Quick! Pop the blue one!",
            "Now pop the yellow one!",
            "Orange! Can you see it?",
            "Where is the red one? Pop!",
            "Green, green, green! Pop it!",
            "One more! The purple one!",
            "Well done! You popped them all!");
        var scene = Scene(part, new Backdrop(Place.Mountains));
        scene.Add(Friend("fox", 775, Pose.SitOnTheGround, .8f, -40).Feels(Feeling.Happy).Looks(-8));
        scene.Add(Friend("pip", -800, Pose.SitOnTheGround, .85f, -30).Feels(Feeling.Happy).Looks(8));
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour, 0, 0, part.buttonCallBack, i)))];
        scene.Add(AsOne(SideBySide(4, 560).Select((x, i) => Pic("scenery/cloud", x, -590 - i % 2 * 30, 900))));
        scene.Add(Later(Page(new Backdrop(Place.Party, Mood.Night),
            new Confetti(),
            Friend("fox", 60, Pose.Cheer, 1, 20).InAHole(150).Feels(Feeling.Laughs),
            Pic("🏆", 60, -180, 760),
            Friend("pip", -580, Pose.Dance, 1.5f, -560))));
        scene.Add(part.pin = Pin());
        scene.Add(Scattered.Behind(AboveTheClouds()));
        return scene;
    }

    static Node Sky(Color top, Color far) => Group("sky", 0, 0, 1960, 1120, new Shape { Color = top, Bottom = far, Touchable = false });

    // The sun rises, and one sits on a cloud as on a sofa.
    static Node AboveTheClouds() => AsOne(
        Sky("#FF9DB0", "#FFF0B8"),
        Oval(60, -20, 460, 460, "#FFFDEB", "#FFD873"),
        Stretched("scenery/far mountains", 0, -150, 1960, 420),
        AsOne(SideBySide(6, 380).Select((x, i) => Pic("scenery/cloud", x, -360 - i % 2 * 50, 760))),
        Pic("scenery/cloud", -840, -120, 720),
        Pic("scenery/cloud", 840, -120, 760));

    public Node V8()
    {
        var part = new C1_L01_V8();
        // All hearts are tied to an octopus, and nearly carry it away.
        Node Heart(Sprite heart, float x, float y, Func<Node, Node> does) => Spot("", x, y, 165, 165,
            AsOne(Cord("#FFFFFFC0", 5, new(x, y - 60), new(170, 160)), Pic(heart, x, y, 165)),
            does(Pic(heart, x, y, 165)));
        static Node Away(Node heart) => heart.Grows(1.4f, .1f, .4f).Moves(60, 900, 2.8f, 1.6f);
        static Node Car(Sprite car, float x, float y, Sprite on) => Spot("", x, y, 230, 190, Pic(car, x, y, 240),
            Group("drive", x, y, 0, 0, Pic(on, 10, 135, 150), Pic(car, 0, 0, 240)).Bobs(0, 30, .2f).Moves(-1500, y, 2.8f, 1.6f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)).Nearer();
        static Node Food(Sprite food, float x, float y, Sprite guest) => Spot("", x, y, 170, 170, Pic(food, x, y, 175),
            Pic(guest, x, y + 60, 190).Moves(x, y + 135, .2f, .3f).Wobbles(12, .8f), Pic(food, x, y, 175).Wobbles(10, .1f)).Nearer(1.7f);
        static Node Book(Sprite book, float x, float y, float turn, Sprite hero) => Spot("", x, y, 160, 180, Pic(book, x, y, 180).Turned(turn),
            Pic("📖", x, y, 260), Pic(hero, x, y + 60, 170).Comes(.3f).Bobs(0, 60, .7f)).Nearer(1.6f);
        // In the order that the script knows.
        Node[] things =
        [
            Heart("💙", -190, 290, Away).Nearer(),
            Book("📕", 440, -235, -9, "🐓"),
            Food("🍏", -330, -255, "🦔"),
            Food("🍎", 10, -260, "🐛"),
            Car("🚙", -150, -60, "🐢"),
            Food("🍌", 790, 135, "🐒"),
            Heart("💜", -20, 370, heart => heart.Moves(-735, 245, .2f, 1.2f).Grows(1.3f, .2f, 1.2f)),
            Book("📘", 630, -265, 6, "🐬"),
            Car("🚗", 400, -15, "🦀"),
            // Whoever likes it flies away with it.
            Heart("🧡", 500, 290, heart => AsOne(heart, Friend("fox", 435, Pose.Wave, .5f, 15).FacingRight().Feels(Feeling.Laughs)).Moves(0, 900, 2.8f, 2)).Nearer(1.4f),
            Heart("💛", 325, 365, Away).Nearer(),
            Heart("❤️", 150, 310, Away).Nearer(),
            Book("📗", 820, -235, -6, "🐸"),
            Food("🍇", -160, -250, "🐁"),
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
                Pic("🐙", 170, 20, 330).Floating(),
                Oval(300, -500, 1900, 800, "#FFE9B8", "#F3CB85"),
                Pic("🌴", 800, 100, 560),
                Flat("towel", -160, -300, 560, 110, "#F4636A", 40),
                Flat("stripe", -160, -300, 560, 30, "#FFF3DC", 0)),
            Host(),
        ]), part, Grows.Ship)).In(Mood.Evening);
    }
}
