namespace Kestova.Camps;

/// <summary>Hello, and six colours.</summary>
public sealed class C1_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, colours!", "🌈");

    public override Place[] Places => [Place.Meadow, Place.Garden, Place.Beach, Place.Playground, Place.Classroom, Place.Park];

    public override string[] Hosts => ["pip", "fox"];

    public Node V1()
    {
        var part = new C1_L01_V1 { introAnimationType = Entrance.FromAbove };
        // Pip drops into a meadow that is there from the first moment.
        var scene = Scene(part, new Backdrop(Place.Meadow),
            Group("page", 0, 0, World.Width, World.Height, Friend("pip", -240, Pose.Cheer, 1.25f).Does(Pose.Wave, 1), Says("Hello!", 250, 170).Comes(1.2f)),
            Page(Place.Meadow, Friend("pip", -430, Pose.Point, 1.1f).Does(Pose.Wave, 2), Friend("fox", 1200).Walks(330).Does(Pose.Wave, 2.4f)),
            Page(Place.Hills, Rainbow(), Friend("pip", -560, Pose.Cheer).Walks(-300, 1), Friend("fox", 560, Pose.Point).Walks(330, 1)),
            Page(Place.Hills, Friend("pip", -740, Pose.Point), Big("🍎", -290, -130, 430).Comes(.2f), Big("🍌", 180, -130, 430).Comes(1), Big("🐳", 650, -130, 430).Comes(1.8f)),
            Page(Place.Party,
            [
                .. Balloons.Colours.Select((colour, i) => Group("balloon", -800 + i * 320, 260 - i % 2 * 70, 230, 290, new Springy(), Balloons.Full(colour, 0, 0, 230))),
                Friend("fox", -230, Pose.Cheer),
                Friend("pip", 230, Pose.Cheer),
            ]));
        Tell(part,
            ("pip", "Hello! My name is Pip."),
            ("pip", "This is Fox. Hi, Fox!"),
            ("fox", "Hi, Pip! Look! A rainbow!"),
            ("pip", "Red, yellow, blue. I like colours."),
            ("fox", "Do you like colours, too? Let's play!"));
        part.phrases = [Paced(1, "This is Fox.", "Hi, Fox!"), Paced(2, "Hi, Pip!", "Look! A rainbow!"), Paced(3, "Red, yellow, blue.", "I like colours.")];
        scene[0].LocalPosition = new(0, 1000);
        return scene;
    }

    /// <summary>The upper halves of six rings.</summary>
    internal static Node Rainbow()
    {
        Color[] colours = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple];
        return Group("rainbow", 0, 80, 1280, 640, new Springy(), new Mask(), Group("rings", 0, -320, 1280, 1280, colours.Select((colour, i) =>
            Group("ring", 0, 0, 1280 - i * 120, 1280 - i * 120, new Shape { Oval = true, Color = Color.Clear, Border = 62, BorderColor = colour }))));
    }

    public Node V2() => Paint(new C1_L01_V2(), Color.Red,
        ("🍎", "The apple is red. Paint it red.", "A red apple! Well done!"),
        ("🍓", "Paint the strawberry red.", "A red strawberry! Yummy!"),
        ("🚗", "Paint the car red.", "A red car! Beep, beep!"),
        ("🌹", "Paint the rose red.", "A red rose! Thank you!"));

    public Node V3() => Paint(new C1_L01_V3(), Color.Blue,
        ("🐳", "The whale is blue. Paint it blue.", "A blue whale! Splash!"),
        ("📘", "Paint the book blue.", "A blue book! Well done!"),
        ("🚙", "Paint the car blue.", "A blue car! Beep, beep!"),
        ("👖", "Paint the jeans blue.", "Blue jeans! They are for me!"));

    // The friend who asks holds the thing in its colours.
    static Node Paint(C1_L01_V2 part, Color colour, params (Sprite Picture, string Line, string Praise)[] pages)
    {
        Tell(part, [.. pages.Select(p => p.Line)]);
        var scene = Scene(part, pages.Select(p => Page(Place.Garden,
            Host(holds: p.Picture),
            OnPaper(205, 90, 1370, 790, ToPaint(p.Picture, 700, p.Praise)))));
        scene.Add(Canvas(colour, 26, ink: true));
        return scene;
    }

    public Node V4()
    {
        var part = new C1_L01_V4();
        Tell(part, "Find three red things.", "Find three blue things.", "Find three yellow things.");
        // Five things stand on a long garden table, the others on the grass before it.
        var scene = Scene(part, [new Backdrop(Place.Meadow), .. LongTable(-500, 940, 112)]);
        Sprite[] things = ["🍌", "🍎", "🐥", "🐳", "🍓", "🌻", "🚗", "🚙", "👖"];
        part.itemsList = [.. things.Select((thing, i) => scene.Add(Tappable(thing, -360 + i % 5 * 290 + i / 5 * 145, i < 5 ? 238 : -190, 265, part.buttonCallBack, i)))];
        scene.Add(part.wrongSign = WrongSign(170));
        scene.Add(Host());
        return scene;
    }

    public Node V5()
    {
        var part = new C1_L01_V5();
        (string Word, Sprite Thing, string Line, Color Colour, Sprite Left, Sprite Right)[] colours =
        [
            ("Red", "🍎", "The apple is red.", Color.Red, "🚗", "🍓"),
            ("Blue", "🐳", "The whale is blue.", Color.Blue, "🚙", "👖"),
            ("Orange", "🥕", "The carrot is orange.", Color.Orange, "🍊", "🧡"),
            ("Yellow", "🍌", "The banana is yellow.", Color.Yellow, "🐥", "🍋"),
            ("Green", "🐸", "The frog is green.", Color.Green, "🍏", "🍀"),
            ("Purple", "🍇", "The grapes are purple.", Color.Purple, "🍆", "💜"),
        ];
        part.contentList = [.. colours.Select(c => c.Line)];
        part.clipList = Spoken(colours.Select(c => $"{c.Word}. {c.Line}"));
        // Who leads wears the colour.
        return Scene(part, colours.Select(c => Page(Place.Paper,
            Host().Dressed(c.Colour),
            Splash(c.Colour, c.Thing, 20, 70, 640),
            Splash(c.Colour, c.Left, 620, 250, 360).Comes(1.2f),
            Splash(c.Colour, c.Right, 680, -140, 360).Comes(1.6f))));
    }

    static Node Splash(Color colour, Sprite thing, float x, float y, float size) => Pill("splash", x, y, size, size, colour.Lighter(.35f), Big(thing, 0, 0, size * .74f));

    static readonly string[] pops = ["Pop the blue balloon.", "Pop the yellow balloon.", "Pop the orange balloon.", "Pop the red balloon.", "Pop the green balloon.", "Pop the purple balloon."];

    public Node V6()
    {
        var part = new C1_L01_V6();
        Tell(part, pops);
        var scene = Scene(part, new Backdrop(Place.Park), Drifting("☁️", -300, 420, 150));
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour, -400 + i * 247, i % 2 * 150 + 60, part.buttonCallBack, i, size: 235)))];
        scene.Add(Host(Pose.Stand));
        scene.Add(part.pin = Pin());
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L01_V7();
        Tell(part, [.. pops, "Well done! You popped them all!"]);
        var scene = Scene(part, new Backdrop(Place.Mountains));
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour, 0, 0, part.buttonCallBack, i)))];
        scene.Add(part.pin = Pin());
        scene.Add(Later(Page(Place.Party, Friend("fox", -600, Pose.Cheer), Big("🏆", 0, 50, 560), Friend("pip", 600, Pose.Cheer))));
        return scene;
    }

    public Node V8()
    {
        var part = new C1_L01_V8();
        Sprite[] pictures = ["💙", "📕", "🍏", "🍎", "🚙", "🍌", "💜", "📘", "🚗", "🧡", "💛", "❤️", "📗", "🍇"];
        var scene = Scene(part, pictures.Select((picture, i) =>
            Later(QuizPicture(-774 + i % 7 * 258, i < 7 ? 225 : -115, 238, 300, part.buttonCallBack, i, Pic(picture, 0, 0, 205)))));
        part.problems =
        [
            Ask("Touch the red apple."), Ask("Touch the yellow banana."), Ask("Touch the blue heart."), Ask("Touch the yellow heart."), Ask("Touch the green apple."),
            Ask("Touch the purple grapes."), Ask("Touch the blue car."), Ask("Touch the orange heart."), Ask("Touch the purple heart."), Ask("Touch the green book."),
        ];
        return On(Place.Hills, WithCounter(scene, part));
    }
}
