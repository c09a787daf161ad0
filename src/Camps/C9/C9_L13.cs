using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>When the toy shop is closed, the toys play hide and seek, and the shopkeeper can't explain where she finds them in the morning.</summary>
public sealed class C9_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Night in the toy shop", "🧸");

    public override Place[] Places =>
    [
        Place.Shop,
        Place.Shop,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Room,
        Place.Shop,
        Place.Circus,
        Place.LivingRoom,
        Place.Shop,
    ];

    public override string[] Hosts => ["robot", "mouse", "robot", "robot", "robot", Keeper, "robot", Keeper, "robot"];

    public override Word[] Words =>
    [
        new("above", Above),
        new("underneath", Below),
        new("on top of", OnTop),
        new("in the middle of", Middle),
        new("globe", "globe"),
        new("merry-go-round", "🎠"),
    ];

    public override Phrase[] Phrases => ["Where is the doll?", "On top of the globe.", "Look underneath the train."];

    public override Phrase[] Tale => ["At night the toys play hide and seek.", "In the morning the shopkeeper wonders why the teddy sits on top of the lamp."];

    const string Keeper = "👩🏻‍🦰", Lady = "👧🏼", Duck = "rubber-duck", Rex = "🦖";
    const string
        Above = "ball above",
        Below = "ball underneath",
        OnTop = "ball on top",
        Middle = "ball in the middle",
        ToyBridge = "toy-bridge",
        TheDoll = "the-doll",
        WarmLight = "warm-light";

    [ModuleInitializer]
    internal static void Paint()
    {
        static Node Box(float x, float y, float size) => Panel("box",
            x, y, size, size,
            Color.Blue.Lighter(.15f),
            Flat("ribbon", 0, 0, size * .2f, size, "#BFE2FF", 0));
        static Node Ball(float x, float y, float size = 190) => Pill("ball",
            x, y, size, size, Color.Red,
            Pill("light", -size * .18f, size * .2f, size * .26f, size * .2f, "#FFB3BE"));

        Sprite.Paint(Above, () => [Box(0, -170, 250), Ball(0, 185)]);
        Sprite.Paint(WarmLight, () =>
        [
            Pill("glow", 0, 0, 590, 590, "#FFE27A55"),
            Pill("light", 0, 0, 440, 440, "#FFE27A99"),
        ]);
        Sprite.Paint(ToyBridge, () =>
        [
            Flat("deck", 0, 60, 590, 60, "#E5705A", 20),
            Flat("leg", -255, -110, 56, 300, "#C9503E", 14),
            Flat("leg", 255, -110, 56, 300, "#C9503E", 14),
            Flat("rail", 0, 150, 590, 22, "#FFD76A", 10),
        ]);
        Sprite.Paint(TheDoll, () => [Pic(Doing(Lady, Pose.SitOnTheGround), 0, 0, 600), Pic("🎀", 0, 190, 190)]);
        Sprite.Paint(Below, () =>
        [
            Flat("board", 0, 20, 520, 40, "#A9704A", 14),
            Flat("leg", -230, -130, 36, 300, "#A9704A", 10),
            Flat("leg", 230, -130, 36, 300, "#A9704A", 10),
            Box(0, 155, 230),
            Ball(0, -175),
        ]);
        Sprite.Paint(OnTop, () => [Box(0, -130, 320), Ball(0, 120)]);
        Sprite.Paint(Middle, () =>
        [
            .. Enumerable.Range(0, 9).Where(i => i != 4).Select(i => Box((i % 3 - 1) * 196, (i / 3 - 1) * 196, 165)),
            Ball(0, 0, 180),
        ]);
    }

    static Node Dolly(float x, Pose pose = Pose.Stand, float size = .8f, float y = Ground) => Friend(Lady, x, pose, size, y, wears: "🎀");

    /// <summary>Horses under a roof, and room for somebody between them.</summary>
    static Node MerryGoRound(float x, float y, float size, Node? rider = null) => Group("merry-go-round", x, y, size, size,
        Flat("foot", 0, -.44f * size, size, .1f * size, "#E5705A", .04f * size),
        Flat("pole", 0, 0, .05f * size, .86f * size, "#FFD76A", 6),
        Pic("🎠", -.31f * size, -.13f * size, .5f * size),
        rider,
        Pic("🎠", .31f * size, -.13f * size, .5f * size),
        Group("roof", 0, .36f * size, size, .3f * size,
            new Form("M167 4 L328 82 H5 Z", Color.Red) { Touchable = false },
            Flat("edge", 0, -.08f * size, size * 1.02f, .07f * size, "#FFF3D6", .03f * size)),
        Pic("⭐", 0, .5f * size, .13f * size));

    static Node Teddy(float x, float y, float size = 220, float turned = 0) => Group("teddy", x, y, size, size, Pic("🧸", 0, 0, size)).Turned(-turned);

    static Backdrop Night => new(Place.Shop, Mood.Night);

    // A bare wall, so that nothing but the toys is to be seen.
    static Node Wall(Color colour) => Flat("wall", 0, 165, 1920, 750, colour, 0);

    public Node V1() => Story(
        ([($"{Keeper} happy", "Good night, toys! Sleep well.")],
            Page(new Backdrop(Place.Shop, Mood.Evening),
                Friend(Keeper, -520, Pose.Wave, 1.1f),
                Friend("robot", 60, size: .8f).Feels(Feeling.Asleep),
                Dolly(330).Feels(Feeling.Asleep),
                Pic(Duck, 560, -255, 190),
                Pic(Rex, 780, -215, 280),
                Flat("dark", 0, 0, 1920, 1080, "#0E1A4A8C", 0).Appears(2.4f))),
        ([("robot", "Beep! Is she gone?")],
            Page(Night,
                Friend("robot", -200, Pose.Cheer, 1.15f).Looks(-8).Looks(8, 0, 1.2f),
                Dolly(260, size: .9f).Feels(Feeling.Surprised),
                Pic(Rex, 640, -165, 380),
                Pic(Duck, -620, -235, 230))),
        ([($"{Lady} happy", "Hide and seek! Robot, close your lamps!")],
            Page(Night,
                Dolly(-360, Pose.Clap, 1.1f),
                Friend("robot", 260, Pose.Eyes, 1.15f),
                Pic(Duck, 720, -245, 210).Moves(1150, -245, 1.8f, 1.2f))),
        ([("robot", "One, two … I can count to a million!"), (Lady, "Ten is enough!")],
            Page(Night,
                Friend("robot", -420, Pose.Eyes, 1.15f),
                Dolly(120, Pose.Run, 1.05f).Walks(700, 2.6f),
                Pic(Rex, 560, -165, 380).Moves(1250, -165, 2, 1.6f))),
        ([($"{Lady} proud", "I'm on top of the globe. Nobody looks at the North Pole!")],
            Page(Night,
                Pic("globe", 120, -95, 500),
                Dolly(130, Pose.Climb, .85f, -220).Moves(130, 120, .2f, 1).Does(Pose.SitOnTheGround, 1.3f).Does(Pose.Cheer, 2.4f),
                Friend("robot", -620, Pose.Eyes, .9f))),
        ([(Duck, "I'm underneath the train. Choo! … Oops.")],
            Page(Night,
                Flat("bridge", 0, -20, 1300, 44, "#A9704A", 14),
                Flat("leg", -560, -190, 44, 310, "#A9704A", 10),
                Flat("leg", 560, -190, 44, 310, "#A9704A", 10),
                Pic("🚂", -250, 160, 330).Moves(-200, 160, 1.4f, .5f),
                Pic("🚃", 60, 145, 290),
                Pic("🚃", 340, 145, 290),
                Pic(Duck, 0, -205, 270).Turns(-12, 1.6f, .3f))),
        ([(Rex, "I'm in the middle of the merry-go-round. Neigh!")],
            Page(Night, MerryGoRound(0, -25, 680, Pic(Rex, 0, -100, 330).Turns(10, .6f, .5f)))),
        ([("robot proud", "Found you! Horses aren't green.")],
            Page(Night,
                MerryGoRound(330, -45, 620, Pic(Rex, 0, -90, 300)),
                Friend("robot", -420, Pose.Point, 1.2f))),
        ([("robot worried", "But where's Teddy?")],
            Page(new Backdrop(Place.Shop, Mood.Evening),
                Friend("robot", -560, Pose.Think, 1.1f),
                Pic("open-box", -190, -235, 260),
                Dolly(120, Pose.Kneel, .95f),
                Pic("open-box", 400, -235, 260),
                Pic(Duck, 400, -100, 200),
                Pic(Rex, 740, -185, 340))),
        ([($"{Lady} scared", "The sun! Quick, back to the shelves!")],
            Page(Place.Shop,
                Pic("☀️", 0, 60, 240).Moves(0, 250, 0, 1.6f),
                Dolly(-200, Pose.Run, 1.05f).Walks(-700, .3f),
                Friend("robot", 180, Pose.Run, 1.05f).Walks(640, .3f),
                Pic(Duck, 380, 360, 210).Moves(380, -245, .6f, .7f).Turns(180, .6f, .7f))),
        ([($"{Keeper} surprised", "Good morning! Teddy? Why are you on top of the lamp?")],
            Page(Place.Shop,
                Friend(Keeper, -420, Pose.PointUp, 1.15f),
                Pic("lamp", 360, -95, 500),
                Teddy(360, 215, 270, -14))),
        ([("teddy", "Zzz … I won.")],
            Page(Place.Shop,
                Pic("lamp", 40, -95, 500),
                Teddy(40, 215, 290, -14),
                Friend(Keeper, -560, Pose.Think, 1.1f).Looks(-8).Looks(8, 0, 1.4f),
                Dolly(480, size: .9f),
                Pic(Duck, 740, -250, 200).Turned(-180))));

    public Node V2()
    {
        (string Line, float X, float Y, float Zoom, Vector2 Mouse)[] tour =
        [
            ("Shh! The shop is closed, but I live here.", 640, -160, 2.1f, new(890, Ground)),
            ("Above the door there's a clock with a wooden bird.", -650, 200, 1.9f, new(-470, Ground)),
            ("The cars are parked underneath the stairs.", -260, -200, 1.9f, new(-480, Ground)),
            ("In the middle of the room stands the merry-go-round.", 90, -60, 1.7f, new(-210, Ground)),
            ("That's the whole world, on top of the cupboard.", 440, -10, 1.5f, new(230, Ground)),
            ("And this shoe is my bedroom. Wipe your feet, please!", 0, 0, 1, new(890, Ground)),
        ];
        var part = new C9_L13_V2
        {
            rightAudio = Spoken("That's right!"),
            state = [.. tour.Select(t => ViewOf(t.X, t.Y, t.Zoom))],
            problems =
            [
                Ask("Who says \"cuckoo\" when it's twelve?", "clock", "Look above the door."),
                Ask("Where can you travel with one finger?", "globe", "It's on top of something."),
                Ask("Its horses run all day and never arrive.", "merry-go-round", "Look in the middle of the room."),
                Ask("Beep, beep! Who wants to drive?", "cars", "Look underneath the stairs."),
                Ask("And where do I sleep?", "shoe", "No, that's too hard for my back."),
            ],
        };
        Tell(part, [.. tour.Select(t => t.Line)]);
        var mouse = Friend("mouse", 890, holds: "🔦", size: .62f);
        mouse.Add(new GoesAlong { stops = [.. tour.Select(t => t.Mouse)] });
        return Scene(part,
        [
            new Node("shop")
            {
                With =
                {
                    Night,
                    // What is told stands in the light.
                    Light(700, -240, 460),
                    Light(-690, 225, 360),
                    Light(-270, -270, 420),
                    Light(90, -60, 760),
                    Light(440, 110, 380),
                    Light(0, 0, 0),
                    Pic("🚪", -690, -120, 450),
                    Touch("clock", -690, 225, 230, Pic("cuckoo-clock", 0, 0, 230)),
                    Pic("stairs", -270, -60, 440),
                    Flat("floor", -270, -230, 430, 12, "#7A4A30", 6),
                    Touch("cars", -270, -285, 300, 150, Pic("🚗", -75, -6, 150), Pic("🚙", 75, -6, 150)),
                    Touch("merry-go-round", 90, -100, 490, MerryGoRound(0, 0, 480)),
                    Pic("chest-of-drawers", 450, -190, 330),
                    Touch("globe", 450, 95, 240, Pic("globe", 0, 0, 240)),
                    Touch("shoe", 705, -275, 230, Pic("👟", 0, 0, 230)),
                    Later(Named("clock", Pic("🐦", -560, 260, 130, new Springy()))),
                    Later(Named("cars", Pic("🐸", -340, -215, 120, new Springy()))),
                    Later(Named("merry-go-round", Pic(Rex, 90, -150, 230, new Springy()))),
                    Later(Named("globe", Pic("✈️", 450, 255, 140, new Springy()))),
                    Later(Named("shoe", Pic("pillow", 700, -190, 160, new Springy()))),
                    mouse,
                },
            }.Fill(),
            .. part.state.Select(view => view.target),
        ]);

        static Node Light(float x, float y, float size) => Later(Group("light",
            x, y, size, size,
            Pill("glow", 0, 0, size, size, "#FFF0A055"),
            Pill("glow", 0, 0, size * .78f, size * .78f, "#FFF0A066")));

        Node Touch(string name, float x, float y, float width, params IEnumerable<object> look) =>
            Group($"the {name}", x, y, width, look.OfType<int>().Select(h => (float?)h).FirstOrDefault() ?? width,
            [
                new Shape { Color = Color.Clear },
                .. look.OfType<Node>(),
            ]).Calls(part.ClickItem, name);
    }

    public Node V3() => By(new C9_L13_V3(), () => Dialogue(
        (Duck, "Where is the doll?", "globe at 0 -190 size 1.3"),
        (Rex, "On top of the globe. She's on holiday.", "the-doll at 0 90"),
        (Duck, "And the train?", "globe goes, the-doll goes, toy-bridge at 0 -120 size 1.5"),
        (Rex, "Underneath the bridge. It's afraid of rain.", "🚂 at 0 -230 size .7"),
        (Duck, "Who's that in the middle of the carpet?", "toy-bridge goes, 🚂 goes, carpet at 0 -240 size 1.5, 🐈 at 0 -130"),
        (Rex, "A cat. She's new."),
        (Duck, "Does she work with batteries?", "🐈 size 1.15"),
        (Rex, "No. She works with mice.", "🐈 size 1.3"),
        (Duck, "What's above my head?", "🐾 at -580 120 size .8, 🐈 at -260 -150"),
        (Rex, "Her paw.", "🐾 at -580 60"),
        (Duck, "SQUEAK!", "🐾 goes, carpet goes, lamp at 0 -150 size 1.3, 🐈 at 0 175 size 1"),
        (Rex, "Good! Now she's on top of the lamp.", "🧸 at 190 195 size .7"))).In(Mood.Night);

    public Node V4()
    {
        var part = new C9_L13_V4
        {
            problems =
            [
                Ask("It rolled away from its place above the books.", "ball,shelf"),
                Ask("Choo-choo! Its station is underneath the window.", "train,rails"),
                Ask("His legs hang down when he's at home.", "puppet,box"),
                Ask("Boom! Everybody can dance round it there.", "drum,carpet"),
            ],
        };
        part.contentList =
        [
            "It's six o'clock. Everything must go back!",
            "The ball sleeps above the books.",
            "The train stops underneath the window.",
            "The puppet's place is on top of the box.",
            "And the drum stands in the middle of the carpet.",
        ];
        part.clipList = Spoken(part.contentList);
        Sprite puppet = Doing("🤡", Pose.Sit);
        Node[] places =
        [
            LooseThings.PlaceFor("shelf", -320, 270, 340, 220, [], Pic("⚽", 0, -10, 200).Bobs(0, 70, .1f)),
            LooseThings.PlaceFor("rails", 60, -70, 380, 190,
                [Flat("rail", 0, -84, 360, 16, "#8CA0C4", 8), Flat("rail", 0, -64, 340, 10, "#8CA0C4", 5)],
                Pic("🚂", 0, 40, 230).Bobs(70, 0, .2f, .5f)),
            LooseThings.PlaceFor("box", 480, 120, 300, 300, [], Pic(puppet, 0, 0, 340).Wobbles(9, .2f)),
            LooseThings.PlaceFor("carpet", 100, -270, 460, 190, [], Friend("mouse", 0, Pose.Drum, .75f, -40)),
        ];
        foreach (var (place, thing) in places.Zip(["ball", "train", "puppet", "drum"])) place.Children[^1].Name = thing;
        return On(Place.Room, Scene(part,
        [
            Wall("#FFE9CF"),
            Host(),
            Flat("board", -320, 152, 330, 20, "#A9704A", 8),
            Pic("📚", -320, 55, 190),
            Flat("board", -320, -40, 330, 20, "#A9704A", 8),
            Pic("🪟", 60, 190, 300),
            Pic("📦", 480, -150, 330),
            Pill("carpet", 100, -300, 600, 130, "#D95F59"),
            Pill("pattern", 100, -300, 500, 92, "#FFD76A"),
            Pill("middle", 100, -300, 420, 66, "#3D8FD0"),
            Group("Panel", 0, 0, 0, 0, [LooseThings.PlaceFor("clock", 285, 330, 150, 150, [Pic("🕕", 0, 0, 150)]), .. places]),
            Group("Main", 0, 0, 0, 0, part.Lays([("ball", "⚽"), ("train", "🚂"), ("puppet", puppet), ("drum", "🥁")], 190,
                [new(835, -65), new(835, 345), new(835, -265), new(835, 140)], places)),
        ]));
    }

    public Node V5()
    {
        (string First, string Second, string Who, string Wrong)[] hidden =
        [
            ("I'm underneath the table.", "I have four wheels.", "car", "Look where the crumbs are."),
            ("I'm in the middle of the books.", "I have a long green tail.", "dinosaur", "I'm not a bookmark!"),
            ("I'm above the till, on a string.", "The wind is my friend.", "kite", "Look up!"),
            ("I'm on top of the drum.", "Wind me up, and I jump!", "frog", "Boing! Not there."),
            ("Look underneath the train.", "I'm yellow, and I love your bath.", "duck", "Quack! You're cold."),
            ("I'm on top of the lamp again.", "Please don't wake me.", "teddy", "Follow the snoring!"),
        ];
        string[] voices = ["jun", "bear", "pip", "panda", "pip", "teddy"];
        var part = new C9_L13_V5
        {
            problems = [.. hidden.Zip(voices, (h, voice) => new Question
            {
                _questionText = h.First,
                _questionAudio = Spoken($"{h.First} {h.Second}", voice),
                _extraQuestion = h.Second,
                _extraAudio = Spoken("You found me!", voice),
                _answer = h.Who,
                _wrongDescription = h.Wrong,
                _wrongAudio = Spoken(h.Wrong, voice),
            })],
        };
        return On(Place.Room, Scene(part,
            Group("toys", 0, 0, World.Width, World.Height,
                Wall("#F3DDBE"),
                Flat("beam", 0, 505, 1920, 70, "#A9704A", 0),
                // Each is half hidden, and jumps out when its place is touched.
                Spot("car", -660, -205, 470, 290, Pic("🚗", -20, -50, 180), Table(0, -140, 470, 270), Pic("crumbs", 175, -110, 90)),
                Spot("dinosaur", -190, -225, 440, 240, Pic("📚", -125, 0, 240), Pic("📚", 135, 0, 240), Pic(Rex, 15, -10, 230)),
                Spot("kite", 240, 20, 330, 700, Pic("🪁", 0, 250, 230), Flat("string", 0, 70, 6, 190, "#8CA0C4", 3), Pic("till $5", 0, -170, 340)),
                Spot("frog", 690, -180, 330, 340, Pic("🥁", 0, -30, 310), Pic("🐸", 0, 125, 150)),
                Spot("duck", -440, 215, 640, 330,
                    Pic("🚂", -190, 62, 240),
                    Pic("🚃", 20, 50, 210),
                    Pic("🚃", 215, 50, 210),
                    Flat("board", 0, -60, 620, 22, "#A9704A", 8),
                    Pic(Duck, 90, -125, 130)),
                Spot("teddy", 700, 240, 320, 380, Pic("lamp", 0, -60, 290), Pic("🧸", 0, 130, 170), Flat("board", 0, -190, 320, 18, "#A9704A", 8)),
                Found("car", "🚗", -640, -130),
                Found("dinosaur", Rex, -180, -80),
                Found("kite", "🪁", 240, 270),
                Found("frog", "🐸", 690, 0),
                Found("duck", Duck, -350, 40),
                Found("teddy", "🧸", 700, 340))));

        Node Spot(string name, float x, float y, float width, float height, params IEnumerable<Node> look) =>
            Group($"place of {name}", x, y, width, height, [new Shape { Color = Color.Clear }, .. look]).Calls(part.ClickItem, name);

        static Node Found(string name, Sprite picture, float x, float y) => Later(Group(name,
            x, y, 330, 330,
            new Springy(),
            Pic(picture, 0, 0, 330)));
    }

    public Node V6()
    {
        var part = new C9_L13_V6();
        Tell(part,
            "Welcome! My grandfather opened this shop.",
            "Above you fly forty paper birds.",
            "Underneath the birds, we keep the drums. That was a mistake.",
            "On top of this tower sits a king. Don't touch …",
            "In the middle of the shop children forget the time.",
            "I love my toys. I only don't know who moves them!");
        var tower = Group("tower", 0, 0, 0, 0, Tower(590, 1, falls: false));
        var heap = Later(Group("heap", 0, 0, 0, 0,
            [
                .. Enumerable.Range(0, 5).Select(i => Flat("brick",
                    430 + i * 100, Ground + 50 + i % 2 * 66, 130, 92,
                    Strong(i),
                    14).Turned(-(30 - i * 17))),
                Pic("🤴", 760, Ground + 200, 150),
            ]));
        return Tours.Of(part, new Backdrop(Place.Shop),
        [
            .. Enumerable.Range(0, 9).Select(i => Pic(i % 2 == 0 ? "🕊️" : "🐦", -780 + i * 95, 400 - i % 3 * 62, 110)),
            Pic("🥁", -700, -240, 230),
            Pic("🥁", -480, -250, 190),
            MerryGoRound(60, -80, 500),
            tower,
            heap,
        ],
        [
            ViewOf(0, 0, 1),
            ViewOf(-480, 300, 1.8f),
            ViewOf(-560, -160, 1.8f),
            ViewOf(600, 0, 1.3f),
            ViewOf(60, -60, 1.5f),
            ViewOf(0, 0, 1),
        ],
        [
            Before(Friend(Keeper, -380, Pose.Bow, 1.1f).Does(Pose.Wave, 1.4f)),
            Before(Friend(Keeper, 480, Pose.PointUp, 1.15f)),
            Before(Friend(Keeper, 480, Pose.Ears, 1.15f).Feels(Feeling.Worried), Friend("mouse", 60, Pose.Drum, 1.15f)),
            Before([
                Friend(Keeper, -480, Pose.Head, 1.15f).Feels(Feeling.Scared),
                Friend("jun", 40, Pose.Point, 1.1f).FacingRight(),
                .. Tower(479, 1.3f, falls: true),
            ]).With(new Follows { before = tower }),
            Before(
                Friend(Keeper, -640, Pose.Clap, 1.1f),
                Friend("jun", 60, Pose.RideAHorse, 1.05f).Does(Pose.Cheer, 2.2f),
                Pic("🍦", 560, -250, 190).Turns(150, 1, 2)).With(new Follows { then = heap }),
            Before(Friend(Keeper, -380, Pose.Think, 1.15f), Friend("robot", 330, Pose.Wave, 1.05f)),
        ]);

        // A king on five bricks, until Jun touches them.
        static IEnumerable<Node> Tower(float x, float size, bool falls)
        {
            for (var i = 0; i < 6; i++)
            {
                var y = i < 5 ? (Ground + 55 + i * 104) * size : 255 * size;
                var piece = i < 5 ? Flat("brick", x, y, (190 - i * 18) * size, 100 * size, Strong(i), 14) : Pic("🤴", x, y, 150 * size);
                yield return falls && i > 0 ? piece.Moves(x - 190 + i * 110, Ground + 30 + i % 2 * 60, 1.9f, .7f).Turns(40 - i * 35, 1.9f, .7f) : piece;
            }
        }

        static Node Before(params IEnumerable<Node> who) => Group("section", 0, 0, World.Width, World.Height, who);
        static Color Strong(int i) => new Color[] { Color.Red, Color.Yellow, Color.Blue, Color.Green, Color.Purple }[i];
    }

    public Node V7() => Song(Lady,
        ("Up above the books, hey-ho!",
            Page(Place.Circus,
                Pic("📚", 200, -130, 430),
                Dolly(150, Pose.Dance, .72f, 12),
                Friend("robot", -420, Pose.Climb, .9f))),
        ("Underneath the train we go!",
            Page(Place.Circus,
                Pic("🚂", -330, 190, 340),
                Pic("🚃", 0, 175, 300),
                Pic("🚃", 290, 175, 300),
                Flat("bridge", 0, 30, 1200, 40, "#A9704A", 14),
                Dolly(-260, Pose.Crawl, .9f).FacingRight(),
                Friend("robot", 260, Pose.Crawl, .9f).FacingRight())),
        ("In the middle, round and round!",
            Page(Place.Circus, MerryGoRound(0, -30, 690, Dolly(0, Pose.Dance, .75f, -250)))),
        ("On top of the lamp there isn't a sound!",
            Page(new Backdrop(Place.Circus, Mood.Night),
                Pic("lamp", 60, -95, 500),
                Teddy(60, 215, 290, -14),
                Dolly(-440, Pose.Mouth, 1),
                Friend("robot", 540, Pose.Mouth, 1.05f))));

    public Node V8()
    {
        (string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("Where was the doll on Monday?", "globe", "Yes, and she had a small suitcase.", "No. Think of the whole world."),
            ("Somebody had a picnic. Underneath what?", "train", "Right. A duck can't tidy up.", "No, it was near the rails."),
            ("Where did the dinosaur ride with the horses?", "merry-go-round", "Yes! He even had a ticket.", "No, it turns and plays music."),
            ("What was Teddy's bed?", "lamp", "That's right. He's still warm.", "No, look higher."),
        ];
        var part = new C9_L13_V8();
        var scene = By(part, () => TalkAndAsk(
            [
                ($"{Keeper} worried phones", "Hello, sister! My toys move at night.", "grandma phones"),
                ($"{Keeper} phones",
                    "On Monday the doll stood on top of the globe.",
                    "grandma phones surprised, globe at 0 -180 size 1.1, the-doll at 0 70 size .7"),
                ($"{Keeper} phones",
                    "On Tuesday there were bread crumbs underneath the train.",
                    "grandma phones, globe goes, the-doll goes, 🚂 at 0 60, crumbs at 0 -220 size .8"),
                ($"{Keeper} phones",
                    "Today the dinosaur was in the middle of the merry-go-round.",
                    "grandma phones laughs, 🚂 goes, crumbs goes, 🎠 at -170 -120, 🦖 at 0 -190 size .8"),
                ($"{Keeper} surprised phones",
                    "And Teddy? He was up there, where it's warm and bright!",
                    "grandma phones surprised, 🎠 goes, 🦖 goes, warm-light at 0 170 size 1.7, 🧸 at 0 170"),
            ],
            [("train", "🚂"), ("lamp", "lamp"), ("box", "📦"), ("globe", PictureOf("globe")), ("merry-go-round", PictureOf("merry-go-round"))],
            [.. asked.Select(a => (a.Line, a.Answer, a.Right))]));
        // Whoever was there in the night comes back as soon as the place is found.
        foreach (var (place, toy) in new[]
        {
            ("globe", Pic(TheDoll, 0, 95, 150)),
            ("train", Pic(Duck, 60, -70, 110)),
            ("merry-go-round", Pic(Rex, 0, -20, 150)),
            ("lamp", Pic("🧸", 0, 85, 130)),
        })
        {
            var card = scene["ButtonPanel"].AllBelow<Button>().First(b => b.Node.Name == place).Node;
            card["right"].Add(new ComesAlive { Does = card.Add(Later(AsOne(toy.Comes(.1f)))) });
        }
        foreach (var (problem, a) in part.problems.Zip(asked)) (problem._replayText[1], problem._replayAudio[1]) = (a.Wrong, Spoken(a.Wrong));
        return scene;
    }

    public Node V9()
    {
        (string Line, string Answer, Node[] Seen)[] asked =
        [
            ("Where is the doll, with one foot on the ice?", "on top of,the,globe", [Pic("globe", 0, -80, 230), Pic(TheDoll, 0, 95, 200)]),
            ("Where is the duck having a picnic?", "underneath,the,train",
                [
                    Pic("🚂", -80, 90, 190),
                    Pic("🚃", 90, 82, 170),
                    Flat("rail", 0, -8, 400, 16, "#A9704A", 8),
                    Pic(Duck, -40, -110, 150),
                    Pic("🥪", 90, -140, 90),
                ]),
            ("Where is the dinosaur riding?", "in the middle of,the,merry-go-round", [MerryGoRound(0, -10, 370, Pic(Rex, 0, -50, 190))]),
            ("Where does Teddy sleep?", "on top of,the,lamp", [Pic("lamp", 0, -80, 240), Teddy(0, 85, 150, -14)]),
            ("Where does the wooden bird live?", "above,the,door", [Pic("🚪", 0, -75, 240), Pic("cuckoo-clock", 0, 115, 150)]),
            ("Where is your nose?", "in the middle of,my,face", [Pic("👦🏻", 0, 0, 370)]),
            ("Where does your hair grow?", "on top of,my,head", [Pic("👧🏻", 0, 0, 370)]),
            ("Where is the ceiling?", "above,my,head", [Flat("ceiling", 0, 165, 560, 50, "#A9704A", 0), Friend("jun", 0, Pose.PointUp, .62f, -190)]),
        ];
        var part = new C9_L13_V9 { problems = [.. asked.Select(a => Ask(a.Line, a.Answer))] };
        part.gridList =
        [
            WordRows.Of("Grid1", 190, -170, [("above", PictureOf("above")), ("underneath", PictureOf("underneath")), ("on top of", PictureOf("on top of")), ("in the middle of", PictureOf("in the middle of"))], 4),
            WordRows.Of("Grid2", 190, -170, [("the", null), ("my", null)], 2),
            WordRows.Of("Grid3", 190, -190,
                [("lamp", null), ("head", null), ("train", null), ("door", null), ("globe", null), ("face", null), ("merry-go-round", null)],
                4),
        ];
        return WithCounter(On(Place.Shop, Scene(part,
        [
            Host(),
            Panel("picture", 190, 185, 810, 466, Color.White,
                WithEachQuestion(asked.Select(a => Photo(Page(new Backdrop(Place.Bedroom, Mood.Evening), Near(a.Seen)).Bare(), 0, 0, 780)))),
            .. part.gridList,
        ])), part, Grows.House);

        static Node Near(params IEnumerable<Node> seen)
        {
            var all = AsOne(seen);
            all.Zoom = 2.4f;
            return all;
        }
    }
}
