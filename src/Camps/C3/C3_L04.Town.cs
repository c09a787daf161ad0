using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What drives by day sleeps at night, and a whole town is on its way.
public sealed partial class C3_L04
{
    static Word Dark(string name, Sprite picture, string question) => new(name, picture, $"Here is the {name}!", question);

    public Node V5() => SearchWithTorch(
    [
        Dark("taxi", PictureOf("taxi"), "It's dark! Where is the yellow taxi?"),
        Dark("bike", PictureOf("bike"), "I want to ride home. Find my bike."),
        Dark("truck", PictureOf("truck"), "Find the big truck."),
        Dark("fire engine", PictureOf("fire engine"), "Where is the red fire engine?"),
        Dark("motorbike", PictureOf("motorbike"), "Brrrm! Find the motorbike."),
    ], Place.Forest)
        .Placed(
            ("truck", -600, 0, 480),
            ("taxi", 60, -40, 400),
            ("fire engine", 690, 0, 460),
            ("bike", -240, -250, 330),
            ("motorbike", 400, -240, 330))
        // Somebody sleeps in each of them.
        .InTheLight(
            ("truck", AsOne(Pic("pig sleeps", 60, 170, 230), Pic("💤", 170, 250, 90))),
            ("taxi", AsOne(Pic("cat sleeps", 20, 158, 230), Pic("💤", 130, 260, 90))),
            ("fire engine", Pic("owl stands", 70, 125, 190)),
            ("bike", Pic("squirrel laughs", 10, 135, 180)),
            ("motorbike", Pic("hedgehog sleeps", 30, 115, 210)));

    // Each pulls a trailer with its word. The letters are on wheels.
    public Node V6()
    {
        var scene = By(new C3_L04_V6(), () => TapTheLetter([new("bus", "🚌", "", ""), new("van", "🚐", "", ""), new("car", "🚗", "", "")], wholeWord: true));
        foreach (var panel in scene.Children.Where(c => c.Name == "panel"))
        {
            panel.Position = new(60, 130);
            var back = panel["back"];
            Clear(back);
            back.Add(AsOne(Landscape(new(Place.Mountains), 1.3f, 0, 160), Tar(-250, 580)).At(-60, -130));
            panel.Children[1].At(-480, 0).Sized(1.9f);
            panel.Add(AsOne(
                Box(-210, -120, 160, 24, 12, "#6A6590"),
                Oval(10, -150, 130, 130, "#4A4766", "#2E2B48"), Oval(10, -150, 60, 60, "#E9F0FA"),
                Oval(400, -150, 130, 130, "#4A4766", "#2E2B48"), Oval(400, -150, 60, 60, "#E9F0FA"),
                Box(205, 0, 720, 260, 40, "#FF8A6B", "#E0553F")), 2);
        }
        var letters = scene["letters"];
        letters.Position = new(0, -255);
        foreach (var letter in letters.Children)
        {
            var wheel = letter.Get<Shape>()!;
            (wheel.Color, wheel.Radius, wheel.Border, wheel.BorderColor) = ("#FFE9B0", letter.Width / 2, 24, "#4A4766");
        }
        scene.Children.First(c => c.AllBelow<Actor>().Any()).Destroy();
        return scene;

        static void Clear(Node card) => (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
    }

    public Node V7()
    {
        (string Name, Sprite Picture, string Line, string Riddle, Node Page)[] told =
        [
            // She looks the wrong way.
            ("taxi", PictureOf("taxi"), "Where is the taxi? It's on the road!", "Pip wants to go home. She needs a taxi.", Road(new(Place.Park), 1.3f, 0, 140,
                Car("🚕", 250, -390, 950),
                Friend("pip", -560, Pose.UseATelescope, 1, -420).Mirrored())),
            ("truck", PictureOf("truck"), "The truck brings a new bed.", "Panda has no bed. Here comes the truck!", View(new(Place.Garden), 1.4f, 100, 60,
                Car("🚚", 360, -390, 900),
                Pic("🛏️", -330, -190, 460),
                Friend("panda", -330, Pose.Jump, .7f, 0).Floating().Bobs(0, 90, .3f).Bobs(0, 90, 1.1f))),
            ("motorbike", PictureOf("motorbike"), "The motorbike is red and loud.", "Zarir is fast. Give him the motorbike.", View(new(Place.Mountains, Mood.Evening), 1.5f, 0, 60,
                Car("🏍️", 130, -420, 980),
                Says("Brrrm!", -330, 370, 400).Comes(.5f),
                Friend("owl", -640, Pose.Ears, .9f, -400).Feels(Feeling.Worried))),
            ("bike", PictureOf("bike"), "I can ride my bike to school.", "Jun rides to school on his bike.", View(new(Place.SchoolYard), 1.2f, 0, 60,
                Friend("jun", 760, Pose.RideABike, 1, -400).Moves(160, -400, .2f, 2.4f),
                Friend("🐕", -440, Pose.Cheer, .8f, -390))),
            // It was only a sausage.
            ("fire engine", PictureOf("fire engine"), "Here comes the fire engine!", "Fire! Where is the fire engine?", View(new(Place.CampSite, Mood.Night), 1.2f, -60, 60,
                Car("Panda's fire engine", 430, -390, 900),
                Pic("jet of water", -130, 20, 760),
                Pic("🌭", -600, -130, 260),
                Friend("mouse", -780, Pose.Head, .7f, -390).Feels(Feeling.Surprised))),
        ];
        // Everybody waits for something.
        Node[] waiting =
        [
            Friend("pip", -790, Pose.Wave, .55f, -170),
            Friend("panda", -330, Pose.Lie, .5f, -150).Feels(Feeling.Tired),
            Friend("zarir", 40, Pose.Run, .55f, -160),
            Friend("jun", 370, Pose.Think, .5f, -150),
            Pic("🔥", 780, -40, 260),
        ];
        Node[] served =
        [
            AsOne(Pic("🚕", 0, 0, 330), Driver("pip", -28, 36, 48)),
            AsOne(Pic("🚚", 130, 30, 270), Pic(Doing("panda", Pose.SleepInBed), -50, -50, 290)),
            Pic("Zarir's motorbike", 0, 20, 340),
            Pic(Doing("jun", Pose.RideABike), 0, 0, 330),
            AsOne(Pic("Panda's fire engine", 0, 0, 330), Pic("💦", -110, 130, 150)),
        ];
        return Shadows([.. told.Select(t => new Word(t.Name, t.Picture, t.Line, ""))], quick: true, riddles: [.. told.Select(t => t.Riddle)])
            .ToldOn([.. told.Select(t => t.Page.With(Sign(t.Name, 700, 430, 80)))])
            .In(Mood.Evening)
            .InAScene("Everybody needs help!", (0, -275, .75f), [(-760, -40, 270), (-330, -40, 270), (40, -30, 260), (370, -20, 240), (770, -40, 270)],
            [
                Near("school", 420, 190, 760).Lit("#FFDCC8"),
                .. waiting,
            ])
            .ThenUsed([.. served.Select((s, i) => s.With(new Instead { of = waiting[i] }))]);
    }

    // Where everybody lives: eight windows, the door, and Jun under the roof. With each right answer one more is at home.
    static readonly (string Who, float X, float Y)[] rooms =
    [
        .. new[] { "pip", "bear", "mouse", "panda", "owl", "rabbit", "grandma", "fox" }.Select((who, i) => (who, i % 2 == 0 ? -82f : 82, -150 + i / 2 * 118f)),
        ("mum", 0, -265), ("jun", 0, 310),
    ];

    static Node Home(float x, float y, float size, bool all = false) => Group("home", x, y, 0, 0,
    [
        Box(0, 0, 350, 620, 14, "#FFF0D6", "#F0C9A0"),
        Cut("M -215 0 L 0 -170 L 215 0 Z", 24, "#F0685F", "#C23F4C").At(0, 260),
        .. rooms.Select(room => Box(room.X, room.Y, 108, 108, 24, "#5B6AA8", "#39447C").Edged(8, Color.White)),
        .. rooms.Select((room, i) => AsOne(Box(room.X, room.Y, 100, 100, 20, "#FFF0A8", "#FFC65C"), Driver(room.Who, room.X, room.Y, 96)) is var lit && all ? lit : Named(room.Who, lit).With(i + 1)),
    ]).Sized(size);

    // A whole town is on its way. In whatever is found there is somebody.
    public Node V8()
    {
        static Node At(Mood hour, int answer) => Named("hour", Landscape(new(Place.Hills, hour), 1.2f, 0, 100)).With(answer);
        static Node Way(float y, float height, float from = -480) => Flat("road", (from + 1020) / 2, y, 1020 - from, height, "#7C8597", 30);
        var part = new C3_L04_V8();
        return WithCounter(WithTutorial(part.LooksFor(Place.Hills,
            [
                At(Mood.Day, 0),
                At(Mood.Evening, 4),
                At(Mood.Night, 8),
                Home(-735, -40, 1),
                Oval(760, 120, 700, 150, "#8ED8FF", "#4BA6EA"),
                // The train's rails.
                Box(-230, -2, 620, 14, 4, "#6E4434"),
                AsOne(SideBySide(11, 56).Select(x => Box(x - 230, -14, 22, 20, 4, "#A9744A"))),
                Way(5, 60, from: 90),
                Way(-150, 120),
                Way(-320, 100),
            ],
            [
                Playing("plane", "✈️",
                    -260, 330, 250,
                    plane => plane.Moves(-60, 400, 0, .5f).Turns(-30, 0, .5f).Moves(-260, 330, .7f, .7f).Turns(0, .7f, .5f),
                    Pic("☁️", -330, 230, 150).Comes(0)),
                Playing("helicopter", "🚁",
                    230, 290, 250,
                    helicopter => helicopter.Moves(230, 380, 0, .4f).Moves(230, 290, 1.2f, .5f),
                    Pic("🐒", 250, 170, 150).Comes(.4f)),
                Playing("boat", "⛵",
                    780, 210, 250,
                    boat => boat.Turns(14, 0, .3f).Turns(-14, .3f, .5f).Turns(0, .8f, .3f),
                    Pic("💨", 930, 250, 130).Moves(890, 250, 0, .8f)),
                Playing("train", "🚂",
                    -240, 110, 250,
                    train => train.Moves(-330, 110, 0, .6f).Moves(-240, 110, 1, .6f),
                    Pic("☁️", -170, 250, 130).Comes(0).Moves(-60, 330, .1f, 1.5f)),
                Playing("bus", "🚌",
                    330, 95, 250,
                    _ => Pic("our bus", 330, 95, 250).Moves(230, 95, 0, .6f).Moves(330, 95, 1, .6f)),
                Playing("taxi", PictureOf("taxi"),
                    -270, -85, 250,
                    _ => Pic("Bear's taxi", -270, -85, 250).Bobs(0, 40, 0).Bobs(0, 40, .7f),
                    Pic("🎶", -350, 30, 120).Comes(.1f)),
                Playing("truck", PictureOf("truck"),
                    110, -75, 280,
                    _ => Pic("Bear's truck", 110, -75, 280).Moves(20, -75, 0, .6f).Moves(110, -75, 1, .6f),
                    Pic("🛏️", 160, 50, 150).Comes(0).Moves(70, 50, 0, .6f).Moves(160, 50, 1, .6f)),
                Playing("fire engine", PictureOf("fire engine"),
                    560, -75, 290,
                    _ => Pic("Panda's fire engine", 560, -75, 290),
                    Pic("💦", 420, 60, 180).Comes(.1f).Moves(360, 110, .1f, .6f)),
                Playing("bike", PictureOf("bike"),
                    -60, -265, 230,
                    _ => Pic(Doing("jun", Pose.RideABike), -60, -225, 300).Moves(-160, -225, 0, .7f).Moves(-60, -225, 1, .7f)),
                Playing("motorbike", PictureOf("motorbike"),
                    360, -260, 240,
                    _ => Pic("Zarir's motorbike", 360, -225, 300).Turns(24, 0, .3f).Turns(0, .9f, .3f)),
            ],
            ("I need a taxi, and a truck for my bed.", "taxi,truck"),
            ("Look up! Which two are in the sky?", "plane,helicopter"),
            ("Tickets, please! Find the bus and the train.", "bus,train"),
            ("Find the fast motorbike and the long ladder.", "motorbike,fire engine"),
            ("Find the bike. And what does the wind push?", "bike,boat"),
            ("It's raining! Find the bus and a taxi.", "taxi,bus"),
            ("The truck is big. The motorbike is loud.", "truck,motorbike"),
            ("Fire on the mountain! Who can help?", "fire engine,helicopter"),
            ("I'm on my bike. Mum is on the train.", "train,bike"),
            ("The boat has a sail. The plane has wings.", "boat,plane")),
            "Find two things with two wheels.", "bike,motorbike"),
            part,
            View(new(Place.Hills, Mood.Night), 1.3f, 100, 60,
                Pic("soft light", 0, 0, 1500).Floating(),
                Home(0, -40, 1.15f, all: true),
                Car("🚕", -600, -390, 480),
                Car("our bus", 620, -390, 560),
                Pic("💤", -500, 60, 150).Comes(.8f),
                Pic("💤", 760, 160, 150).Comes(1.2f)))
            .Ends("mum", "Welcome home, Jun!");
    }
}
