namespace Kestova.Camps;

/// <summary>Fox builds a car of shapes, with square wheels.</summary>
public sealed class C2_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fox's funny car", "🔺");

    public override Place[] Places => [Place.Museum, Place.Street, Place.Playground, Place.LivingRoom, Place.Classroom, Place.Hills, Place.Kitchen, Place.SchoolYard];

    public override string[] Hosts => ["fox", "pip", "panda", "pip"];

    static readonly string[] shapes = ["circle", "square", "triangle", "rectangle", "heart"];

    public Node V1()
    {
        string[] asked = ["triangle", "circle", "rectangle", "heart", "square"];
        var part = new C2_L12_V1 { introSectionCount = shapes.Length - 1, answerList = asked, rightAudio = "fx:right" };
        Tell(part, [.. shapes.Select((s, i) => i == 0 ? "What is it? It's a circle." : i == 3 ? "This is long. It's a rectangle." : $"It's a {s}."), .. asked.Select(s => $"Where is the {s}?")]);
        return Scene(part,
        [
            .. shapes.Select((shape, i) =>
            {
                var card = Panel(shape, -190 + i % 3 * 420 + i / 3 * 210, i < 3 ? 265 : -95, 385, 330, Color.White, RightMark(385, 330), Pic(HappyShapes.Of(shape), 0, 0, 300), WrongSign(200));
                card["right"].Active = i == 0;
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

    static Node Driver(string who, float x) => Friend(who, x, Pose.Cheer, .95f, 170);

    static Node Bumping(Node car, float from, float to)
    {
        car.Position = car.Position with { X = from };
        var ground = car.Position.Y;
        const int bumps = 6;
        for (var i = 0; i < bumps; i++)
        {
            var at = .4f + i * .5f;
            float At(float step) => from + (to - from) * (i + step) / bumps;
            car.Moves(At(.5f), ground + 70, at, .25f).Turns(i % 2 == 0 ? 7 : -7, at, .25f).Sounds("fx:bounce", at).Moves(At(1), ground, at + .25f, .25f).Turns(0, at + .25f, .25f);
        }
        return car;
    }

    public Node V2() => Story(
        ([("fox", "I have a rectangle, a triangle, a heart and two squares."), ("fox", "I build a car!")],
            Page(Place.Garden, Friend("fox", -620, Pose.Cheer), ShapeOf("rectangle", -20, -205, 480), ShapeOf("triangle", -140, 50, 230), ShapeOf("heart", 110, 30, 190), ShapeOf("square", 400, -240, 220, "#5B6478"), ShapeOf("square", 670, -240, 220, "#5B6478"))),
        ([("fox", "Here is my car! Do you like it?"), ("pip", "Oh, Fox! The wheels are squares!")],
            Page(Place.Street, Car(-160, "square", Driver("fox", 60)), Friend("pip", 700, Pose.Think))),
        ([("fox", "Bump! Bump! Bump! Oh, my head!")],
            Page(Place.Street, Bumping(Car(0, "square", Driver("fox", 60)), -480, 330))),
        ([("pip", "I have an idea! Wheels are circles!"), ("fox", "Circles? I have two circles!")],
            Page(Place.Street, Friend("pip", -520, Pose.Point), ShapeOf("circle", -60, 60, 420, "#5B6478").Comes(1.2f), Friend("fox", 560, Pose.Think).Does(Pose.Cheer, 3.6f))),
        ([("fox", "No bumps! Thank you, Pip!"), ("pip", "What a funny, fast car!")],
            Page(Place.Street, Car(-900, "circle", Driver("fox", 170), Driver("pip", -60)).Moves(160, Ground + 60, .3f, 2.6f), Big("💨", -820, -190, 190).Comes(2))));

    public Node V3() => TouchAndCount([.. new[] { ("triangle", 2), ("circle", 5), ("square", 3), ("heart", 4) }.Select(s => (s.Item1, HappyShapes.Of(s.Item1), s.Item2))]);

    public Node V4()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("clock", "🕐"), ("door", "🚪"), ("window", "🪟"), ("sign", "⚠️"), ("heart", "❤️"),
            ("chocolates", "💝"), ("picture", "🖼️"), ("pizza", "🍕"), ("letter", "✉️"), ("coin", "🪙"),
        ];
        string[] order = ["circle", "square", "triangle", "heart", "rectangle"];
        var part = new C2_L12_V4
        {
            whatisit = Spoken("What is it?"),
            sData = [.. order.Select(s => new ShapeDesc { sDesc = $"What is it? It's a {s}!", desc_audio = Spoken($"It's a {s}!") })],
            circle = HappyShapes.Dance("circle"), sqaure = HappyShapes.Dance("square"), triangle = HappyShapes.Dance("triangle"), heart = HappyShapes.Dance("heart"), rectangle = HappyShapes.Dance("rectangle"),
            chanim = new() { anim_interval = .28f },
        };
        var scene = FindSeveral(part, things,
            ("Find two circles.", "clock,coin"), ("Find two squares.", "window,picture"), ("Find two triangles.", "sign,pizza"), ("Find two hearts.", "heart,chocolates"), ("Find two rectangles.", "door,letter"));
        scene.Add(Later(Group("dancer", 195, -232, 290, 290, new Picture { Touchable = false }, new PopUp(), part.chanim)));
        return scene;
    }

    public Node V5()
    {
        var scene = Tracing([.. "●■▲▬♥".Zip(shapes, (sign, shape) => ($"{sign}", new Word(shape, HappyShapes.Of(shape), $"It's a {shape}!", "")))]);
        foreach (var (card, shape) in scene.Get<TracePart>()!.cards.Zip(shapes)) (card._description, card._audio) = ($"Let's draw a {shape}.", Spoken($"Let's draw a {shape}."));
        return scene;
    }

    public Node V6()
    {
        var door = ShapeOf("rectangle", 0, -235, 290, "#A9704A");
        door.Angle = 90;
        return LookCloser(Place.Hills,
            [ShapeOf("square", 0, -120, 640, "#FFD98A"), ShapeOf("triangle", 0, 290, 620, Color.Red), ShapeOf("circle", 0, 40, 150, Color.Blue), door, Friend("fox", -640, Pose.Point), Friend("pip", 640, Pose.Wave)],
            ("pip", "This is my house, Fox. What is the door?", 640, -130, 1.7f),
            ("fox", "The door is a rectangle.", 0, -235, 2.4f),
            ("pip", "Yes! And what is the window?", 640, -130, 1.7f),
            ("fox", "The window is a circle.", 0, 40, 2.6f),
            ("pip", "I have two triangles. Where are they?", 640, -130, 1.7f),
            ("fox", "One is the roof.", 0, 290, 1.8f),
            ("fox", "And one is … your nose, Pip!", 640, -30, 3));
    }

    public Node V7()
    {
        (string Shape, Sprite Thing, string Line, string Answer)[] things =
        [
            ("circle", "🍪", "It's a circle, and I can eat it!", "Yum! My biscuit is a circle."),
            ("square", "🪟", "It's a square. Look out!", "The window is a square."),
            ("triangle", "🍕", "It's a triangle, and it's hot!", "My pizza is a triangle."),
            ("rectangle", "🚪", "It's a rectangle. Come in!", "The door is a rectangle."),
            ("heart", "💝", "It's a heart. It's for you!", "Thank you! I like hearts."),
        ];
        var part = new C2_L12_V7
        {
            cards = [.. things.Select(t => new Card { _identifier = t.Shape, _sprite = t.Thing, _rightdescription = t.Answer, _rightaudio = Spoken(t.Answer) })],
            problems = [.. new[] { 2, 0, 4, 3, 1 }.Select(i => Ask(things[i].Line, things[i].Shape))],
            cardTransList = [.. things.Select((t, i) =>
            {
                var card = CardNode(t.Shape, 250, 270, -330 + i * 275, 130);
                card["right"].Add(Pic("✅", 0, -205, 110));
                card.Add(Named("Text", Text(t.Shape, 62, 0, -205, 260, weight: 800)));
                return card;
            })],
        };
        return Scene(part, [new Backdrop(Place.Kitchen), Panel("shelf", 220, -60, 1420, 150, "#FFF6E0"), Host(), .. part.cardTransList]);
    }

    public Node V8() => ClosingCards([.. shapes.Select(s => (s, HappyShapes.Of(s)))],
        ("What is it? A wheel is a …", "circle"),
        ("Find the triangle.", "triangle"),
        ("The door is a …", "rectangle"),
        ("I love you, Mum! Here is a …", "heart"),
        ("Bump, bump! Fox's funny wheels! Each one is a …", "square"),
        ("The sun is yellow, and it's a …", "circle"),
        ("Find the rectangle.", "rectangle"),
        ("The roof of the house is a …", "triangle"),
        ("Find the square.", "square"),
        ("Pip's nose! What is it?", "triangle"));
}
