/*
 * Holds a whole lesson about five shapes: its cover, places and hosts, and eight methods, V1 to
 * V8, which each build and return one scene. Most of them make or fetch the part that runs the
 * game, fill it with lines and answers, and set out the nodes it works on. Part and nodes are tied
 * by names: an answer such as "clock,coin" or "heart" must match the name of a node in the scene.
 * Several lists also run side by side and are matched by position alone, so their order matters.
 * Times given to movements and sounds are seconds, and are tuned to one another within a page.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox builds a car of shapes, with square wheels.</summary>
public sealed class C2_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fox's funny car", "🔺");

    /// <summary>
    /// There are as many places as scenes. V1, V6 and V8 name theirs again in their own code, so a
    /// change here does not reach them.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Museum,
        Place.Street,
        Place.Playground,
        Place.LivingRoom,
        Place.Classroom,
        Place.Hills,
        Place.Kitchen,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["fox", "pip", "panda", "pip"];

    /// <summary>
    /// The order counts: the first five lines in V1 and the signs in V5 are matched to it by
    /// position.
    /// </summary>
    static readonly string[] shapes = ["circle", "square", "triangle", "rectangle", "heart"];

    public Node V1()
    {
        string[] asked = ["triangle", "circle", "rectangle", "heart", "square"];
        // With five shapes introSectionCount is 4, the index of the last one told and not their
        // number.
        var part = new C2_L12_V1 { introSectionCount = shapes.Length - 1, answerList = asked, rightAudio = "fx:right" };
        // Five lines tell the shapes in the order of shapes, then five ask for them in the order
        // of asked. Line six, about the roof, therefore goes with asked[0], the triangle.
        Tell(part,
            "Look at this shape! It's a circle.",
            "It's a square.",
            "It's a triangle.",
            "This shape is long. It's a rectangle.",
            "It's a heart.",
            "Which shape is like a roof?",
            "Which shape is like a ball?",
            "Which shape is like a door?",
            "Which shape says: I love you?",
            "What is it? It's a square! Find it.");
        return Scene(part,
        [
            .. shapes.Select((shape, i) =>
            {
                // The index places the card: 0 to 2 give x -190, 230 and 650 in the upper row, 3
                // and 4 give 20 and 440 in the lower one, shifted by half a step.
                var card = Panel(shape,
                    -190 + i % 3 * 420 + i / 3 * 210, i < 3 ? 265 : -95, 385, 330, Color.White,
                    RightMark(385, 330),
                    Pic(HappyShapes.Of(shape), 0, 0, 300),
                    WrongSign(200));
                // The first line is about the circle, so its mark alone begins switched on.
                card["right"].Active = i == 0;
                // It hangs in a golden frame.
                (card.Get<Shape>()!.Border, card.Get<Shape>()!.BorderColor) = (16, "#F2B53A");
                return card.Calls(part.buttonCallBack);
            }),
            new Backdrop(Place.Museum), Host(),
        ]);
    }

    /// <summary>A rectangle, a triangle, a square and two wheels. Who drives looks out of it.</summary>
    static Node Car(float x, string wheels, params IEnumerable<Node> drivers) => Group("car", x, Ground + 60, 0, 0,
    [
        .. drivers,
        ShapeOf("rectangle", 0, 170, 760),
        ShapeOf("triangle", -270, 395, 200),
        ShapeOf("heart", 270, 190, 130),
        ShapeOf(wheels, -220, 20, 200, "#5B6478"), ShapeOf(wheels, 220, 20, 200, "#5B6478"),
    ]);

    /// <summary>
    /// Its y of 170 is the one Car gives its rectangle, and x counts from the middle of the car, so
    /// a driver travels with the group.
    /// </summary>
    static Node Driver(string who, float x) => Friend(who, x, Pose.Cheer, .95f, 170);

    // At each bump the roof, the heart and the driver's cap jump higher than the car.
    static Node Bumping(Node car, float from, float to)
    {
        // Only x is replaced. The height that Car chose stays, and is kept as ground for each
        // landing.
        car.Position = car.Position with { X = from };
        var ground = car.Position.Y;
        const int bumps = 6;
        for (var i = 0; i < bumps; i++)
        {
            // A bump lasts half a second, .25 up and .25 down, so the next begins just as the last
            // one lands. The sixth ends at .2 + 6 * .5 = 3.2, and the stars in V2 come from 3.3
            // on.
            var at = .2f + i * .5f;
            // Gives the x at a fraction of bump i. From -480 to 330 a bump covers 135, so the
            // first has its top at -412.5 and lands at -345.
            float At(float step) => from + (to - from) * (i + step) / bumps;
            car.Moves(At(.5f), ground + 70, at, .25f).Turns(i % 2 == 0 ? 7 : -7, at, .25f).Sounds("fx:bounce", at);
            car.Moves(At(1), ground, at + .25f, .25f).Turns(0, at + .25f, .25f);
            // The roof is looked up by the name of its shape and rises 130 on top of the car's own
            // 70. It tips the same way as the car, but by 20 degrees instead of 7.
            car["triangle"].Bobs(0, 130, at, .22f).Turns(i % 2 == 0 ? 20 : -20, at, .2f);
            car["heart"].Bobs(0, 90, at + .05f, .2f);
            // This expects a cap among the drivers of the car; the one in V2 is handed to Car
            // along with Fox.
            car["🧢"].Bobs(0, 100, at, .22f);
        }
        return car;
    }

    // They fly to their places, and a car stands there.
    static Node[] Built()
    {
        // The flight starts .25 after the shape appears and takes .45, so the pop at .7 falls on
        // its landing.
        static Node Flies(Node shape, float x, float y, float at) => shape.Comes(at).Sounds("fx:pop", at + .7f)
            .Moves(x, y, at + .25f, .45f).Turns(360, at + .25f, .45f);
        // The places are those of Car, moved by 240 and -285: wheels at 240 - 220 = 20 and 240 +
        // 220 = 460, the roof at 240 - 270 = -30. Change Car, and these must follow. The heart
        // lands last, at 3.4 + .7 = 4.1, shortly before Fox dances at 4.3.
        return
        [
            ShapeOf("rectangle", 240, -115, 760).Wobbles(2, 3.6f).Wobbles(2, 4.3f),
            Flies(ShapeOf("square", -430, 60, 200, "#5B6478"), 20, -265, .3f),
            Flies(ShapeOf("square", -430, 60, 200, "#5B6478"), 460, -265, 1.3f),
            Flies(ShapeOf("triangle", -430, 60, 200), -30, 110, 2.6f),
            Flies(ShapeOf("heart", -430, 60, 130), 510, -95, 3.4f),
        ];
    }

    /// <summary>
    /// Each page pairs its spoken lines with a picture, and the second argument of Car decides the
    /// wheels: squares until Pip has his idea, circles on the last page. There the car drives to
    /// Ground + 60, the height it already has, so it stays level.
    /// </summary>
    public Node V2() => Story(
        ([("fox happy", "Look at my shapes! I have two squares."), ("fox", "I'm building a car!")],
            Page(Place.Garden,
            [
                Friend("fox", -660, Pose.Point).Does(Pose.Wave, 1.2f).Does(Pose.Point, 2.5f).Does(Pose.Wave, 3.3f)
                    .Does(Pose.Dance, 4.3f).Feels(Feeling.Proud, 4.3f),
                .. Built(),
            ])),
        ([("fox proud", "Here is my car! Do you like it?"), ("pip surprised", "Oh, Fox! The wheels are squares!")],
            Page(Place.Street,
                Car(-160, "square", Driver("fox", 60)),
                Friend("pip", 700, Pose.Think).Does(Pose.Eyes, 2.6f))),
        ([("fox scared", "Bump! Bump! Bump! Oh, my head!")],
            Page(Place.Street,
                Bumping(Car(0, "square", Driver("fox", 60).Does(Pose.Head, 2.4f), Pic("🧢", 60, 640, 210)), -480, 330),
                Pic("💫", 260, 420, 230).Comes(3.3f).Turns(360, 3.3f, 2),
                Pic("⭐", 560, 400, 120).Comes(3.5f).Bobs(0, 40, 3.8f))),
        ([("pip happy", "I have an idea! Wheels are circles!"), ("fox surprised", "Circles? I have two circles!")],
            Page(Place.Street,
                Friend("pip", -520, Pose.PointUp).Does(Pose.Push, 1.2f).AtIt(),
                ShapeOf("circle", -60, 0, 420, "#5B6478").Comes(.8f).Moves(180, -135, 1.6f, 1).Turns(-120, 1.6f, 1),
                Friend("fox", 640, Pose.Think).Does(Pose.Cheer, 3.2f))),
        ([("fox happy", "No bumps! Thank you, Pip!"), ("pip laughs", "What a funny, fast car!")],
            Page(Place.Street,
                Car(-900, "circle", Driver("fox", 170), Driver("pip", -60)).Moves(160, Ground + 60, .2f, 2).Sounds("fx:roll", .2f),
                Big("💨", -820, -190, 190).Comes(1.4f))));

    public Node V3()
    {
        // The number beside each name is how many of that shape there are to count, 14 things in
        // all.
        var scene = TouchAndCount([.. new[]
        {
            ("triangle", 2),
            ("circle", 5),
            ("square", 3),
            ("heart", 4),
        }.Select(s => (s.Item1, HappyShapes.Of(s.Item1), s.Item2))]);
        // Circles roll, and all others jump on their corners.
        foreach (var thing in scene.Get<CounterQuizPart>()!.itemTransList)
        {
            // The still picture is the first child that has a Picture, and First throws if there
            // is none. Its moving twin is drawn from the thing's name, which must therefore be a
            // shape that HappyShapes has painted.
            var (waits, does) = (thing.Children.First(c => c.Get<Picture>() is not null), Pic(HappyShapes.Of(thing.Name), 0, 0, thing.Width * .94f));
            thing.Add(Later(thing.Name == "circle" ? does.Turns(360, .1f, .8f) : does.Bobs(0, 60, .1f, .2f).Wobbles(18, .5f)));
            // Both pictures go to ComesAlive on the right mark, with the twin already added to the
            // thing.
            thing["right"].Add(new ComesAlive { Waits = waits, Does = does, Stays = false });
        }
        return scene;
    }

    public Node V4()
    {
        // This order must match the questions below and the list in ShowAnim, because C2_L12_V4
        // picks the words and the dance by question number. Question 3 has to be the heart in all
        // three.
        string[] order = ["circle", "square", "triangle", "heart", "rectangle"];
        // The text holds question and answer together, while the sound comes in two: whatisit is
        // played first, then desc_audio.
        var part = new C2_L12_V4
        {
            whatisit = Spoken("What is it?"),
            sData = [.. order.Select(s => new ShapeDesc { sDesc = $"What is it? It's a {s}!", desc_audio = Spoken($"It's a {s}!") })],
            circle = HappyShapes.Dance("circle"),
            sqaure = HappyShapes.Dance("square"),
            triangle = HappyShapes.Dance("triangle"),
            heart = HappyShapes.Dance("heart"),
            rectangle = HappyShapes.Dance("rectangle"),
            chanim = new() { anim_interval = .28f },
        };
        part.rightClip = "fx:right";
        // Each call makes a new node, as the spot needs one heart that rests and another that
        // beats.
        static Node Heart() => Pic("❤️", 850, 310, 190);
        // Draws the picture twice, once still and once changed by does, and makes the touched area
        // nine tenths of its size: 207 for the clock of 230.
        static Node Thing(string name, Sprite picture, float x, float y, float size, Func<Node, Node> does) =>
            Spot(name, x, y, size * .9f, size * .9f, Pic(picture, x, y, size), does(Pic(picture, x, y, size)));
        // Ten things make five pairs, and each thing is used in one pair only. The names between
        // the commas are those given to Thing and Spot.
        var scene = part.LooksFor(Place.Room,
            [
                Box(0, 130, 1960, 820, 0, "#FFF4DE", "#FFE3BC"),
                Box(0, -420, 1960, 290, 0, "#D2A173", "#B98259"),
                Oval(-60, -330, 620, 130, "#FFB6C9", "#F58FAA"),
                Table(500, -310, 800, 190),
                Host(),
            ],
            [
                Thing("clock", "🕐", -345, 320, 230, c => c.Wobbles(12, .1f).Wobbles(12, .7f)),
                Spot("window", -10, 270, 280, 280,
                    Pic("🪟", -10, 270, 300),
                    Pic("🪟", -10, 270, 300), Pic("🐦", -10, 230, 130).Comes(.1f).Wobbles(14, .4f)),
                Thing("picture", "🖼️", 300, 280, 250, p => p.Wobbles(10, .1f).Wobbles(6, .7f)),
                Thing("sign", "⚠️", 580, 300, 220, p => p.Trembles(.1f)),
                Spot("heart", 850, 310, 180, 180, Heart(), Heart().Grows(1.25f, .1f, .2f).Grows(1, .3f, .2f).Grows(1.25f, .7f, .2f).Grows(1, .9f, .2f)),
                Spot("door", -400, -90, 270, 440, Pic("🚪", -400, -90, 460),
                    Box(-400, -90, 250, 440, 12, "#5B3A2E"),
                    Friend("mouse", -400, Pose.Wave, .66f, -300),
                    Box(-520, -90, 50, 440, 12, "#B9773F")),
                Thing("pizza", "🍕", 210, -35, 185, p => AsOne(p, Pic("🐭", 120, -30, 120).Comes(.1f).Wobbles(14, .3f))),
                Thing("chocolates", "💝", 410, -40, 180, p => p.Bobs(0, 90, .1f).Wobbles(10, .8f)),
                Thing("coin", "🪙", 600, -55, 140, p => p.Bobs(0, 160, .1f).Turns(720, .1f, .6f)),
                Thing("letter", "✉️", 790, -50, 170, p => p.Bobs(30, 120, .1f, .4f).Wobbles(16, .1f)),
            ],
            ("Find two circles.", "clock,coin"),
            ("Find two squares.", "window,picture"),
            ("Find two triangles.", "sign,pizza"),
            ("Find two hearts.", "heart,chocolates"),
            ("Find two rectangles.", "door,letter"));
        // ShowAnim reaches the dancer through chanim.Node and sets the sprite of its Picture, so
        // both must lie on this group before the first pair is found. Later keeps it away until
        // then.
        scene.Add(Later(Group("dancer", -60, -200, 290, 290, new Picture { Touchable = false }, new PopUp(), part.chanim)));
        return scene;
    }

    public Node V5()
    {
        // Zip takes the text one char at a time, which works because each of these signs is a
        // single char; most emoji are two and would be torn apart. It also stops at the shorter
        // side, so a sixth shape without a sign would be left out silently.
        var scene = Tracing([.. "●■▲▬♥".Zip(shapes, (sign, shape) => ($"{sign}", new Word(shape, HappyShapes.Of(shape), $"It's a {shape}!", "")))]);
        // The cards are expected in the order in which the words were passed in. Text and sound
        // are set together so that they say the same.
        foreach (var (card, shape) in scene.Get<TracePart>()!.cards.Zip(shapes))
            (card._description, card._audio) = ($"Let's draw a {shape}.", Spoken($"Let's draw a {shape}."));
        return scene;
    }

    public Node V6()
    {
        var door = ShapeOf("rectangle", 0, -235, 290, "#A9704A");
        // The rectangle lies on its long side, and a quarter turn stands it up as a door.
        door.Angle = 90;
        // The two numbers after a line say where to look: 0, -235 is the door, 0, 40 the window
        // and 0, 290 the roof. Move a piece of the house, and its numbers must move too.
        var scene = By(new C2_L12_V6(), () => LookCloser(Place.Hills,
            [
                ShapeOf("square", 0, -120, 640, "#FFD98A"),
                ShapeOf("triangle", 0, 290, 620, Color.Red),
                ShapeOf("circle", 0, 40, 150, Color.Blue),
                door,
                Friend("fox", -640, Pose.Point),
                Friend("pip", 640, Pose.Wave),
            ],
            ("pip", "This is my house. What shape is the door?", 640, -130, 1.7f),
            ("fox", "The door is a rectangle.", 0, -235, 2.4f),
            ("pip", "Yes! And what shape is the window?", 640, -130, 1.7f),
            ("fox", "The window is a circle.", 0, 40, 2.6f),
            ("pip", "I have two triangles. Where are they?", 640, -130, 1.7f),
            ("fox", "One is the roof.", 0, 290, 1.8f),
            ("fox laughs", "And one is … your nose, Pip!", 600, -30, 2.4f)));
        // Fox comes into the picture, and touches it: pling!
        var visitor = Friend("fox", 120, Pose.Point).With(new Instead { of = scene["Main"]["fox"] }).Moves(402, Ground, 1.4f, .8f).Sounds("fx:ding", 2.3f);
        // Fox walks from 1.4 to 2.2, and the ding follows at 2.3. The fox he stands in for is
        // looked up before he joins Main, where there would otherwise be two of that name.
        scene.Get<C2_L12_V6>()!.visitor = scene["Main"].Add(Later(visitor));
        return scene;
    }

    // At home, everything has a shape.
    public Node V7()
    {
        (string Shape, Sprite Thing, float X, float Y, float Size, float Word, string Line, string Answer)[] things =
        [
            ("circle", "🍪", -370, 25, 250, 180, "It's a circle, and I can eat it!", "Yum! My biscuit is a circle."),
            ("square", "🪟", 490, 245, 320, -205, "It's a square. I look out of it.", "The window is a square."),
            ("triangle", "🍕", -80, 25, 260, 180, "It's a triangle, and it's hot!", "My pizza is a triangle."),
            ("rectangle", "🚪", 770, -70, 540, 310, "It's a rectangle. Ding dong!", "Yes! My door is a rectangle."),
            ("heart", "💝", 210, 25, 250, 180, "It's a heart. It's for you!", "Thank you! I like hearts."),
        ];
        // Cards, problems and nodes all come from things and share its shape names. The problems
        // pick by index, so 2, 0, 4, 3, 1 asks for triangle, circle, heart, rectangle and square.
        // The names "Text" and "right" matter as well: ClickedRight hides the first, and the tick
        // lies at the same height as the word.
        var part = new C2_L12_V7
        {
            cards = [.. things.Select(t => new Card
            {
                _identifier = t.Shape,
                _sprite = t.Thing,
                _rightdescription = t.Answer,
                _rightaudio = Spoken(t.Answer),
            })],
            problems = [.. new[] { 2, 0, 4, 3, 1 }.Select(i => Ask(things[i].Line, things[i].Shape))],
            // A tick takes the place of its word.
            cardTransList = [.. things.Select(t => Group(t.Shape, t.X, t.Y, t.Size, t.Size,
                new Shape { Color = Color.Clear },
                Pic(t.Thing, 0, 0, t.Size),
                Named("Text", Pill("", 0, t.Word, 250, 76, Color.White, Text(t.Shape, 50, 0, 0, 240, weight: 800))),
                Later("right", Group("", 0, t.Word, 110, 110, new PopUp(), Pic("✅", 0, 0, 110))),
                WrongSign(t.Size * .6f)))],
        };
        // The very nodes the part holds are put into the scene; building them a second time would
        // leave the part working on cards nobody sees.
        return Scene(part,
        [
            Box(0, 130, World.Width, 820, 0, "#FFF1D2", "#FFE3B0"),
            Box(0, -410, World.Width, 270, 0, "#D2A173", "#B98259"),
            Table(-90, Ground, 920, 230, "#FF9FB0"),
            Host(),
            .. part.cardTransList,
        ]);
    }

    // Fox builds again, this time with good shapes: a robot.
    public Node V8()
    {
        // As a constant it can be read by the static local functions below, which may not capture
        // a variable.
        const float x = 150;
        static Node Part(string shape, float y, float size) => Pic(HappyShapes.Of(shape), x, y, size);
        // Two wheels of 210 at 170 to each side span 550, which just fits the touched width of 560
        // given below.
        static Node Wheels() => Group("wheels", x, -255, 0, 0, Pic(HappyShapes.Of("circle"), -170, 0, 210), Pic(HappyShapes.Of("circle"), 170, 0, 210));
        // Ten riddles go to five parts, so parts are asked for again: the triangle three times,
        // the heart once.
        return Closing(new CardQuizPart().LooksFor(Place.SchoolYard,
            [
                Host(),
                Box(x, 55, 60, 80, 10, "#8796B5"),
                Friend("fox", 720, Pose.Hold, .8f, holds: "🔨").Feels(Feeling.Proud),
            ],
            [
                Playing("rectangle", x, -75, 560, 250, Part("rectangle", -75, 560), Part("rectangle", -75, 560).Wobbles(5, .1f).Wobbles(5, .8f)),
                Playing("circle", x, -255, 560, 190, Wheels(), Wheels().Bobs(-90, 0, .1f).Bobs(90, 0, .8f)),
                Playing("square", x, 175, 240, 220, Part("square", 175, 260), Part("square", 175, 260).Wobbles(14, .1f).Wobbles(14, .8f)),
                Playing("triangle", x, 375, 230, 170, Part("triangle", 375, 230), Part("triangle", 375, 230).Bobs(0, 90, .1f).Turns(360, .1f, .6f)),
                Playing("heart", 440, 70, 210, 210,
                    Pic(HappyShapes.Of("heart"), 440, 70, 220),
                    Pic(HappyShapes.Of("heart"), 440, 70, 220).Grows(1.3f, .1f, .2f).Grows(1, .3f, .2f).Grows(1.3f, .7f, .2f).Grows(1, .9f, .2f)),
            ],
            ("No bumps, please! A good wheel is a …", "circle"),
            ("I have two: my roof and my nose.", "triangle"),
            ("Knock, knock! Open this shape!", "rectangle"),
            ("Here you are, Mum! I love you!", "heart"),
            ("Oh, my head! Fox's wheel is a …", "square"),
            ("Good morning, sun! What shape are you?", "circle"),
            ("I'm a long shape. What am I?", "rectangle"),
            ("One, two, three lines. What is it?", "triangle"),
            ("Four lines, and all are the same!", "square"),
            ("Yum! Hot pizza! It's a …", "triangle")), Grows.Rocket);
    }
}
