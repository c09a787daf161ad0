using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Owl flew across Africa without a map, landed on a giraffe, and left her suitcase there. It was full of maps.</summary>
public sealed partial class C8_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Across Africa", "🦒");

    public override Place[] Places =>
    [
        Place.Sea,
        Place.Desert,
        Place.Room,
        Place.Hills,
        Place.Jungle,
        Place.Hills,
        Place.Hills,
        Place.Meadow,
    ];

    public override string[] Hosts => ["owl", "jun", "owl", "owl", "panda", Giraffe, "owl", "owl"];

    public override Word[] Words =>
    [
        new("north", To("north")),
        new("south", To("south")),
        new("east", To("east")),
        new("west", To("west")),
        new("desert", "place Desert"),
        new("rainforest", Rainforest),
        new("gorilla", Gorilla),
    ];

    public override Phrase[] Phrases => ["We flew to the south.", ("In Tanzania we saw lions.", "🦁")];

    public override Phrase[] Tale => ["Owl flew across Africa without a map.", "\"North, south, east, west,\" she sang, and landed on a giraffe."];

    const string Giraffe = "🦒", Gorilla = "gorilla from the front", Drums = "gorilla with his fists on his chest", Camel = "🐪", Hippo = "🦛", Lion = "🐾🦁",
        Chameleon = "blue chameleon", BlueAllOver = "chameleon with a blue branch", Stork = "flying stork", Rainforest = "rainforest", Needle = "compass to the", Dial = "dial of a compass",
        BigHalf = "bigger half of a leaf", SmallHalf = "smaller half of a leaf";

    [ModuleInitializer]
    internal static void Paint()
    {
        // Its letter is as large as its face, and an arrow leaves it there.
        foreach (var (side, turn) in new[] { ("north", 0), ("east", -90), ("south", 180), ("west", 90) })
            Sprite.Paint($"{Needle} {side}", () =>
            [
                Oval(0, 0, 470, 470, "#D99A5B", "#A56B3D"),
                Oval(0, 0, 400, 400, "#FFFFFF", "#F6E9CB"),
                Text(side[..1].ToUpperInvariant(), 300, 0, 0, 380, 380, Color.Red, weight: 800),
                Group("way", 0, 0, 596, 596, new Form("M50 0 L62 13 L38 13 Z", Color.Red) { Touchable = false }).Turned(turn),
            ]);
        Sprite.Paint(Dial, () =>
        [
            Oval(0, 0, 596, 596, "#D99A5B", "#A56B3D"),
            Oval(0, 0, 520, 520, "#FFFFFF", "#F6E9CB"),
            .. Enumerable.Range(0, 24).Select(i => AsOne(Box(0, 236, i % 6 == 0 ? 10 : 5, i % 6 == 0 ? 34 : 20, 3, "#C9B489")).Turned(i * 15)),
        ]);
        // Long red legs behind, a long red beak in front, and black tips to its wings.
        Sprite.Paint(Stork, () =>
        [
            Stroke("M -100 10 L -300 34 M -100 26 L -290 66", 15, "#E5484D"),
            Cut("M -60 0 Q -110 -190 -230 -270 Q 0 -260 90 -10 Z", 10, "#FFFFFF", "#D5DEEA"), Cut("M -128 -180 Q -170 -240 -230 -270 Q -110 -272 -20 -190 Z", 8, "#2B3142"),
            Cut("M -40 10 Q -70 150 -170 240 Q 40 210 100 20 Z", 10, "#FFFFFF", "#C5D0DF"), Cut("M -92 160 Q -120 205 -170 240 Q -50 225 20 160 Z", 8, "#2B3142"),
            Oval(0, 0, 290, 110, "#FFFFFF", "#DDE5F0"), Stroke("M 110 -6 Q 170 -14 205 -34", 46, "#FFFFFF"), Oval(215, 42, 88, 76, "#FFFFFF", "#E8EEF6"),
            Cut("M 0 -14 L 160 8 L 0 18 Z", 6, "#E5484D").At(250, 40), Oval(228, 52, 16, 18, Color.Ink),
        ]);
        Sprite.Paint(BigHalf, () =>
        [
            Cut("M -270 30 Q -190 -190 70 -170 L 20 -100 L 90 -40 L 10 20 L 80 80 L 20 150 Q -170 200 -270 30 Z", 16, "#8BE05E", "#3FA843"),
            Stroke("M -290 40 L 0 0", 16, "#D5F7B5"), Stroke("M -150 20 L -90 -90 M -130 20 L -60 100", 10, "#D5F7B5"),
        ]);
        Sprite.Paint(SmallHalf, () =>
        [
            Cut("M -80 -100 Q 60 -80 130 0 Q 50 90 -80 90 L -40 50 L -80 20 L -30 -20 L -70 -60 Z", 12, "#8BE05E", "#3FA843"), Stroke("M -30 0 L 110 0", 10, "#D5F7B5"),
        ]);
        Coats.Dye(BlueAllOver, "chameleon", new(.4f, .8f, 1.25f), 0);
        Sprite.Paint(Chameleon, 768, canvas =>
        {
            Drawn.Put(canvas, BlueAllOver, 0, 0, 768);
            Drawn.Tube(canvas, "M 52 630 L 90 690 L 730 690", "#9C6A48", 64);
        });
        Sprite.Paint(Rainforest, () =>
        [
            new Mask { Radius = 60 },
            Flat("air", 0, 0, 600, 600, "#BFE8C8", 0),
            Pic("🌴", -150, -10, 520),
            Pic("🌴", 160, -40, 480),
            Pic("🌧️", 0, 170, 330),
            Pic("🦜", 60, -190, 210),
        ]);
    }

    static readonly Sprite LionSeen = Doing(Lion, Pose.Stand);

    static Sprite To(string side) => $"{Needle} {side}";

    static Node Owl(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Friend("owl", x, pose, size, y, holds, wears);

    // Where that is, larger than it is.
    static Node RedIn(float wide, string land)
    {
        var map = MapOf(0, 0, wide, "Africa", land);
        (map["Africa"].Get<Form>()!.Color, map[land].Get<Form>()!.Color) = ("#9ADB7E", Color.Red);
        map[land].Sized(land switch { "Madagascar" => 1, "Congo" or "Zimbabwe" => 1.9f, _ => 1.3f });
        return map;
    }

    static Node Egypt() => Page(Place.Desert,
        Pic("pyramid", 420, 10, 900),
        Friend(Camel, -560, Pose.Sit, 1.3f, -390),
        Owl(-60, Pose.Drink, 1.5f, -400).Feels(Feeling.Tired));

    static Node Congo() => Page(Place.Jungle,
        Pic(Gorilla, 0, -150, 800),
        Owl(20, Pose.Sit, .65f, 140).Feels(Feeling.Surprised));

    static Node Zimbabwe() => Falls(Owl(0, Pose.Fly, 1.2f, -410, wears: "💦").Feels(Feeling.Surprised));

    static Node Tanzania() => Savanna(Grassland, Mood.Day,
        Pic("🦓", -640, -170, 420),
        Pic(Giraffe, 90, -130, 820),
        Owl(-70, Pose.Cheer, .6f, 210));

    // From so high up that she sees the whole of Africa.
    public Node V1()
    {
        const float middle = -230, up = 62;
        (string Line, Node Shown)[] told =
        [
            ("I flew across Africa last summer. Without a map!", Flying(-1250, -190, 1, "🧳").Moves(420, -190, .2f, 2.5f)),
            ("Africa is very big. I saw four countries.", Flying(560, -260, 1.3f).Feels(Feeling.Surprised)),
            ("In Egypt I saw a pyramid, and it was hot.", AsOne()),
            ("In the Congo I sat on a rock. It was a gorilla!", AsOne()),
            ("In Zimbabwe I flew through a waterfall.", AsOne()),
            ("In Tanzania I landed on a giraffe.", AsOne()),
            ("Then I looked at a compass. Egypt is in the north!", Asks("north")),
            ("The Congo is in the west.", Asks("west")),
            ("Tanzania is in the east, next to the sea.", Asks("east")),
            ("And Zimbabwe is in the south.", Asks("south")),
            ("North, south, east, west! But where's my suitcase?", Photo(Savanna(Lake, Mood.Evening,
                Owl(-380, Pose.Head, 1.5f, -400).Feels(Feeling.Worried),
                Pic("💭", 360, 100, 800), Pic("🧳", 370, 150, 340).Floating().Wobbles(6, .5f)), 0, 0, World.Width)),
        ];
        var map = MapOf(middle, up, 650, "Africa", "Egypt", "Congo", "Zimbabwe", "Tanzania");
        (string Name, Node Land, Color Color, float Size, Sprite Picture, float Right, float Up, Node Seen)[] visited =
        [
            ("egypt", map["Egypt"], "#9B5DE5", 1.4f, "pyramid", -165, -20, Egypt()),
            ("congo", map["Congo"], "#FFD43B", 2.1f, Gorilla, -165, -20, Congo()),
            ("zimbabwe", map["Zimbabwe"], "#12B5A6", 2, "waterfall", -175, -20, Zimbabwe()),
            ("tanzania", map["Tanzania"], "#3B7BFF", 1.5f, Giraffe, 165, 0, Tanzania()),
        ];
        Vector2 Place(Node land) => land.Position + map.Position;
        var regions = Later(Group("region", 0, 0, 0, 0, [.. visited.Select(v => Group(v.Name, Place(v.Land).X, Place(v.Land).Y, 0, 0,
            Shape("land", v.Land, v.Color, v.Size),
            // Egypt grows less than the others.
            Later($"{v.Name}_1", AsOne(Shape("", v.Land, Color.Orange, v.Name == "egypt" ? 1 : .7f))),
            Later($"{v.Name}_2", Shape("", v.Land, Color.Red, v.Size)),
            Oval(v.Right, v.Up, 196, 196, v.Color), Oval(v.Right, v.Up, 170, 170, Color.White), Pic(v.Picture, v.Right, v.Up, 135).Floating()))]));
        var part = new C8_L14_V1 { time = [0, 1.2f, 1, 1, 1, 1], count = [.. told.Select(_ => 1)] };
        Tell(part, [.. told.Select(t => t.Line)]);
        var pointers = visited.Select((v, i) => Pointer($"pointer{i + 1}", Place(v.Land))).Prepend(Pointer("pointer", new(middle, 40))).ToArray();
        return Scene(part,
        [
            new Backdrop(Kestova.Engine.Place.Sea),
            Stretched("scenery/sea", 0, 0, World.Width, World.Height),
            Pic(FromAbove, middle, up, map.Height * 1024 / 980).Floating(),
            regions,
            Group("BG", 0, 0, 0, 0,
            [
                .. pointers,
                Side("north", middle - 150, up + 350),
                Side("west", middle - 330, up - 60),
                Side("east", middle + 420, up + 60),
                Side("south", middle + 60, up - 380),
            ]),
            Near("cloud", -820, 120, 420), Near("cloud", 880, 330, 560),
            Group("sections", 0, 0, 0, 0, told.Select((t, i) => i == 0 ? t.Shown : Later(t.Shown))),
            .. visited.Select(v => Later($"{v.Name}_detail", AsOne(Photo(v.Seen, 0, 0, World.Width), Panel("", 760, 330, 300, 320, "#BFE6FF", RedIn(230, v.Land.Name))))),
        ]);

        static Node Shape(string name, Node land, Color color, float size = 1)
        {
            var shape = land.Copy();
            (shape.Name, shape.Position, shape.Zoom) = (name, Vector2.Zero, size);
            shape.Get<Form>()!.Color = color;
            return shape;
        }

        static Node Pointer(string name, Vector2 at) => Later(name, Pic("👇", at.X, at.Y + 95, 150, new Springy()));

        static Node Flying(float x, float y, float size, Sprite? holds = null) => Owl(x, Pose.Fly, size, y, holds).Floating();

        // She flies to the country.
        static Node Asks(string side)
        {
            (string Side, float X, float Y)[] corners = [("north", 85, 190), ("west", -700, -90), ("east", -20, -10), ("south", 50, -380)];
            var to = corners.First(c => c.Side == side);
            var from = corners[(Array.IndexOf(corners, to) + 3) % 4];
            return AsOne(Pic(To(side), 600, -10, 620).Floating(), Flying(from.X, from.Y, .42f).Moves(to.X, to.Y, .2f, 1));
        }

        static Node Side(string name, float x, float y) => Group(name, x, y, 0, 0,
            Later($"{name}_1", Panel("", 0, 0, 250, 96, Color.White, new Springy(), Text(name, 66, 0, 0, 240, weight: 800))));
    }

    public Node V2()
    {
        (string Home, Sprite Animal, string Voice, string Line, Node Page, Node Empty, string Asked)[] homes =
        [
            ("desert", Camel, "panda", "I live in the desert. I can drink a bath full of water!",
                Page(Place.Desert, Big(Camel, 200, -10, 700).Turns(9, 2, .6f), Pic("🛁", -460, -180, 500), Pic("💦", -300, 60, 200).Comes(2.4f)),
                Page(Place.Desert, Pic("pyramid", -130, -20, 640), Pic("☕", 240, -230, 360)),
                "There's sand in your tea. Where are you?"),
            ("rainforest", Gorilla, "bear", "My home is the rainforest. It rains every day, and I like it.",
                Page(new Backdrop(Place.Jungle, Mood.Rain), Big(Gorilla, 0, -80, 660), Pic("🍃", 50, 190, 300).Comes(1.6f), Stroke("M 0 0 Q 130 -30 330 10", 28, "#8A5B3E").At(470, -60), Pic("🦜", 610, 60, 260)),
                Page(new Backdrop(Place.Jungle, Mood.Rain), Pic("🌴", -300, 20, 900), Pic("🌴", 330, -20, 820), Pic("🦜", -150, -150, 400), Pic("🦜", 190, -120, 400)),
                "It's wet and green, and parrots sing. Where are you?"),
            ("waterfall", Hippo, "zarir", "I live near the waterfall. It's loud, and so am I!",
                Falls(Big(Hippo, 0, -20, 720).Grows(1.2f, 2.2f, .5f)),
                Falls(),
                "It's so loud! You can't hear your own song. Where are you?"),
            ("grassland", LionSeen, "dad", "This is the grassland. I sleep twenty hours a day.",
                Savanna(Grassland, Mood.Day,
                    Pic("🦓", -680, -110, 380), Friend(Lion, 60, Pose.WakeUp, 1.25f).Does(Pose.Sleep, 2.6f)),
                Page(Place.Beach, WholeStage.Of(Grassland), Friend("🦓", 0, Pose.Eat, 1.2f, -360, "🌾")),
                "There's dry grass everywhere, and a zebra eats it."),
        ];
        var quiz = new C8_L14_V2_CardQuiz { _rightaudio = Spoken("That's my home!", "bear") };
        const float wide = 446;
        float[] row = [.. SideBySide(4, 472)];
        // Whoever lives there comes home, and is too large for the glass.
        Node[] guests = [.. homes.Zip(row, (h, x) => Later(Group("guest", x * .9f, 45, wide, wide, Glass(h.Empty, wide * 1.2f), Pic(h.Animal, 0, 20, wide * 1.25f).Hops(), new Springy())))];
        quiz.cardTransList =
        [
            .. homes.Zip(row, guests).Select(home =>
            {
                var glass = Glass(home.First.Empty, wide);
                return Group(home.First.Home, home.Second, 20, wide, wide + 90, new Shape { Color = Color.Clear },
                    Cut("M -120 -10 L 120 -10 L 165 70 L -165 70 Z", 8, "#D99A5B", "#8F5A30").At(0, -200),
                    Group("face", 0, 0, 0, 0),
                    glass,
                    Later("right", Group("", 0, 0, wide, wide, new Sparkling(), new ComesAlive { Waits = glass, Does = home.Third, Stays = false })),
                    WrongSign(240));
            }),
        ];
        quiz.cards = [.. homes.Select(h => new Card { _identifier = h.Home })];
        quiz.problems = [.. new[] { 1, 0, 2, 3 }.Select(i => Ask(homes[i].Asked, homes[i].Home))];
        var pages = homes.Select((h, i) =>
        {
            var page = Named($"{i + 1}", h.Page.With(Panel("name", 0, 385, 430, 120, Color.White, Text(h.Home, 72, 0, 0, 420, weight: 800))));
            return i == 0 ? page : Later(page);
        }).ToArray();
        var part = new C8_L14_V2
        {
            contentUnits = [.. homes.Zip(pages,
                (h, page) => new ContentUnit { sentenceList = [h.Line], clipList = [Spoken(h.Line, h.Voice)], showTrans = [page] })],
        };
        return Scene(part, [quiz, Group("content", 0, 0, World.Width, World.Height, pages),
            Later("question", AsOne(
            [
                WithEachQuestion(new[] { Mood.Day, Mood.Evening, Mood.Night, Mood.Snow }.Select(hour => Landscape(new(Place.Room, hour), 1.3f, 0, 100))),
                Box(0, -410, 1960, 300, 0, "#B97F4F", "#8D5932"), Plank(0, -262, 1980, 56),
                .. quiz.cardTransList, .. guests,
            ]))]);

        // A whole country in a ball of glass.
        static Node Glass(Node page, float wide)
        {
            var inside = Photo(page, 0, 0, wide, wide);
            inside.Get<Mask>()!.Radius = wide / 2;
            return AsOne(Oval(0, 0, wide + 22, wide + 22, "#FFFFFF", "#BFE0F5"), inside, Stroke($"M {-wide * .4f} {-wide * .1f} Q {-wide * .36f} {-wide * .34f} {-wide * .12f} {-wide * .41f}", wide * .045f, "#FFFFFFC0"));
        }
    }

    // Her photos were in the bath. What has come off hangs on the line to dry: where it was, for the map, and who was there.
    public Node V3()
    {
        (string Line, string Asks, string Side, string Where, string Animal, string Land, Node Page, Node Here, Node There)[] photos =
        [
            ("We flew to the north and saw camels.", "Oh no, wet photos! Where was this? Who was there?", "north", "Up there is the north.", "camel", "Egypt",
                Page(Place.Desert, Friend(Camel, -520, Pose.Stand, 1.5f, -380), Owl(40, Pose.Cheer, .9f, -390), Friend(Camel, 520, Pose.Laugh, 1.7f, -420)),
                Here(Place.Desert, Mood.Evening), Friend(Camel, 0, Pose.Laugh, 1.45f, -300)),
            ("In the west we saw gorillas.", "Boom, boom! Where was this? Who was there?", "west", "That's the west.", "gorilla", "Congo",
                Page(new Backdrop(Place.Jungle, Mood.Rain), Pic(Gorilla, -330, -60, 880), Pic(Gorilla, 560, -190, 560), Owl(300, Pose.Shelter, .9f, -400)),
                Here(Place.Jungle, Mood.Rain), Pic(Drums, 0, 0, 620).Hops()),
            ("In Tanzania we saw lions. That's in the east.", "Shh! Where was this? And who's asleep?", "east", "That's the east.", "lion", "Tanzania",
                Savanna(Rocks, Mood.Evening, Friend(Lion, -500, Pose.Sleep, 1.2f, -400), Friend(Lion, 560, Pose.Wave, 1.25f, -400), Owl(50, Pose.Run, .95f, -400)),
                Savanna(Rocks, Mood.Day), Dozing(0, 1.2f, -250)),
            ("We flew to the south and saw a waterfall.", "Splash! Where was this? And what did we see?", "south", "Down there is the south.", "waterfall", "Zimbabwe", Zimbabwe(),
                AsOne(Here(Place.River), Near("bush", 400, 60, 520), Pic("🪨", 70, -190, 330), Pic("🪨", 740, -180, 400), Oval(420, -400, 1180, 240, "#A9DFFB", "#4FA9EA")),
                AsOne(Pic("waterfall", 0, 0, 600), Owl(-30, Pose.Cheer, .6f, -270))),
            ("And on an island we saw a blue chameleon.", "There's water all around. Where was this? Who was there?", "island", "That's an island.", "chameleon", "Madagascar",
                Page(new Backdrop(Place.Island, Mood.Evening), Pic(Chameleon, 300, -40, 900), Owl(-520, Pose.TakeAPhoto, 1.5f, -420)),
                Here(Place.Island, Mood.Evening), Pic(Chameleon, 0, -20, 640).Hops()),
        ];
        (string Name, Sprite? Picture)[] cards =
        [
            .. new[] { "north", "west", "east", "south" }.Select(side => (side, (Sprite?)To(side))),
            ("island", "🏝️"),
            ("camel", Camel),
            ("gorilla", PictureOf("gorilla")),
            ("lion", Doing(Lion, Pose.Sleep)),
            ("waterfall", "waterfall"),
            ("chameleon", Chameleon),
        ];
        const float line = 485, first = -45, step = 280, boardX = -530, boardY = -55;
        var album = LookFirst.ThenBring(new Collider_Drag_C8_L14_V3(), Place.Room,
            [.. photos.Select(p => ("owl", p.Line, p.Page))],
            cards,
            [.. photos.Select((p, i) => new Lacking(
                p.Here, Board(p.Land),
                Stroke($"M -960 {-line - 25} Q 200 {-line + 25} 960 {-line - 25}", 10, "#FFFFFF"),
                AsOne(Enumerable.Range(0, 4).Select(peg => Box(first + peg * step, line - 16, 24, 74, 9, "#FF9A4A", "#E0762E"))))
            {
                Asks = ("owl", p.Asks),
                Answers = [new(p.Side, OnMap(p.Side), ("owl", p.Where)), new(p.Animal, InPlace(p.Animal, p.There), ("owl", p.Line))],
                Others = [photos[(i + 1) % 5].Side, photos[(i + 2) % 5].Animal],
            })]);
        foreach (var hanging in album.Children.Select(photo => photo.Child("cards")).OfType<Node>())
            foreach (var (i, thing) in hanging.Children.Index()) thing.Sized(1.15f).Position = new(first + i * step, line - (thing.Name is "home of lion" or "home of chameleon" ? 110 : 150));
        return album;

        static Node Here(Place place, Mood hour = Mood.Day) => Landscape(new(place, hour), 1.25f, 0, 60);

        // The country is red on it.
        static Node Board(string land)
        {
            return AsOne(Plank(boardX - 240, -330, 44, 200), Plank(boardX + 240, -330, 44, 200),
                Box(boardX, boardY, 700, 600, 40, "#C98E5C", "#9C6539"), Box(boardX, boardY, 660, 560, 28, "#D8F1FF", "#A9DCF8"), RedIn(400, land).At(boardX, boardY));
        }

        // North is at the top, as on every map.
        Node OnMap(string name)
        {
            var (x, y) = name switch { "north" => (0, 275), "south" => (0, -245), "west" => (-325, 0), "east" => (325, 0), _ => (215, -130) };
            var waits = name is "island" ? ShadowOf("🏝️", 210) : AsOne(Oval(0, 0, 170, 170, "#5B4A3A", "#40342A"), Text("?", 130, 0, 0, 160, color: Color.White, weight: 800));
            return LookFirst.Goal(name, boardX + x, boardY + y, 215, 215, waits, AsOne(new Instead { of = waits }, Big(cards.First(c => c.Name == name).Picture!, 0, 0, 215)));
        }

        Node InPlace(string name, Node there)
        {
            var picture = cards.First(c => c.Name == name).Picture!;
            // A waterfall is known by its streams.
            var outline = AsOne([Pic("soft light", 0, 0, 700).Floating(), .. name == "waterfall" ? [Pic(picture, 0, 0, 560).Lit("#6A625C")] : new[] { ShadowOf(picture, 560), ShadowOf(picture, 560) }]);
            return LookFirst.Goal(name, 400, -110, 560, 560, outline, AsOne(new Instead { of = outline }, there));
        }
    }

    public Node V5()
    {
        const float x = -230;
        return AskOnPages(Place.Jungle, "owl",
            ToRead("Owl is lost! Her compass shows her the [north].", "west, south", "A compass needle points north.",
                Page(new Backdrop(Place.Mountains, Mood.Evening), Owl(x - 475, Pose.Shrug, 1.1f, -390), Plank(x + 160, -330, 60, 300), Compass(x + 160, 80, 740), CompassNeedle(x + 160, 80, 330)),
                Landscape(new(Place.Snow), 1.2f, 0, 60), Plank(x - 420, -300, 50, 300), Compass(x - 420, 40, 560), CompassNeedle(x - 420, 40, 250), Friend("🐾🐻‍❄️", x + 330, Pose.Laugh, 1.5f, -410), Owl(x, Pose.Wave, .8f, -400, wears: "woolly-hat")),
            ToRead("Wake up, Owl! The sun comes up in the [east].", "north, gorilla", "In the east it's morning first.",
                Page(new Backdrop(Place.Farm, Mood.Night), Owl(x - 400, Pose.WakeUp, 1.5f, -400), Signpost("east", x + 250)),
                View(new(Place.Farm, Mood.Evening), 1.2f, -100, 20, Pic("🌞", x + 330, 170, 620).Comes(.1f), Friend("🐓", x + 60, Pose.Laugh, 1.3f, -390), Owl(x - 470, Pose.Ears, 1.4f, -400).Feels(Feeling.Surprised))),
            ToRead("Here's the sun's bed. It stands in the [west].", "east, north", "The sun went to bed in the west.",
                Page(new Backdrop(Place.Hills, Mood.Evening), Pic("🛏️", x + 160, -90, 900), Signpost("west", x - 530, 330)),
                Pic("🌞", x - 40, 80, 460).Comes(.1f), Pic("nightcap", x - 20, 325, 290).Comes(.3f), Pic("💤", x + 240, 260, 300).Comes(.6f)),
            ToRead("Brr! It's too cold here. The birds are flying [south].", "north, west", "The storks flew south for the winter.",
                Page(Place.Snow, Owl(x - 400, Pose.Wave, 1.5f, -400, wears: "woolly-hat"), Pic(Stork, x + 240, 400, 330).Floating(), Pic(Stork, x + 30, 290, 230).Floating(), Pic(Stork, x + 490, 280, 230).Floating(), Signpost("south", x + 260, 330)),
                Stretched("scenery/sea", 0, 0, World.Width, World.Height), Pic(FromAbove, x, 40, 980).Floating(),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic(Stork, x + 20 + i * 70, 430 - i * 250, 360).Floating().Turned(-62))).Moves(0, -190, .1f, 2)),
            ToRead("The camel is shivering. It's night in the [desert].", "gorilla, rainforest", "At night the desert is cold.",
                Page(new Backdrop(Place.Desert, Mood.Night), Pic("🌙", x + 430, 330, 230), Friend(Camel, x - 60, Pose.Stand, 1.9f, -410).Feels(Feeling.Scared).Trembles(.2f), Pic("💨", x + 190, 90, 230).Floating().Mirrored().Comes(.4f), AsOne(new[] { -1, 1 }.SelectMany(side => new[] { 290, 340 }.Select(far => Stroke($"M 0 -90 Q {side * 34} 0 0 90", 14, "#BFE3FF").At(x - 106 + side * far, -230))))),
                AsOne(Stroke("M 66 190 L 70 226 M 92 188 L 98 224 M 40 192 L 42 228", 12, "#FFD3A8"), Stroke("M 40 20 L 66 180", 74, "#E9213F"), Stroke("M 26 100 L 82 92 M 34 150 L 92 142", 14, "#FFD3A8"),
                    Stroke("M -128 -14 Q 0 62 128 -8", 70, "#E9213F"), Stroke("M -122 -58 Q 0 14 122 -52", 62, "#FF5A6E")).At(x - 106, 0).Comes(.1f),
                Pic("❄️", x - 560, 300, 150).Comes(.4f), Pic("❄️", x - 330, 430, 110).Comes(.6f), Pic("❄️", x + 620, 440, 120).Comes(.8f)),
            ToRead("Boom, boom! Who's there? It's a [gorilla]!", "desert, south", "A gorilla says hello with his chest: boom, boom!",
                Page(new Backdrop(Place.Jungle, Mood.Evening), Owl(x - 460, Pose.Listen, 1.3f, -400), ShadowOf(Drums, 800).At(x + 190, -20)),
                Pic(Drums, x + 190, -20, 860).Hops(), Says("Boom!", x + 330, 400, 380)));
    }

    static Node CompassNeedle(float x, float y, float size) =>
        Group("needle", x, y, size, size, new Form("M50 0 L66 50 L34 50 Z", Color.Red), Group("", 0, 0, size, size, new Form("M50 100 L66 50 L34 50 Z", "#8FA3BC"))).Wobbles(14, .2f);

    static Node Compass(float x, float y, float size)
    {
        Node Letter(string side, float right, float up, float large, Color color) => Text(side, large * size, x + right * size, y + up * size, size * .2f, color: color, weight: 800);
        return AsOne(Pic(Dial, x, y, size).Floating(), Letter("N", 0, .29f, .19f, Color.Red), Letter("E", .31f, 0, .13f, Color.Ink), Letter("S", 0, -.31f, .13f, Color.Ink), Letter("W", -.31f, 0, .13f, Color.Ink));
    }

    public Node V6() => GapTales.Of(new C8_L14_V6(), Place.Hills,
        ("An owl fell on my head last summer.", Savanna(Grassland, Mood.Day, Pic(Giraffe, 0, -130, 820), Owl(-150, Pose.Fall, .7f, 900).Moves(-150, 60, .4f, .7f))),
        "Now you tell it! Drag the words.",
        new("She came from the [north], and she was in a hurry.", "gorilla, suitcase",
            Savanna(Lake, Mood.Evening, Signpost("north", -720), Pic(Giraffe, 420, -90, 760), Owl(-260, Pose.Fly, 1.2f, 700, "⏰").Floating().Moves(-260, -310, .2f, 1.2f)),
            Savanna(Lake, Mood.Evening, Signpost("north", -720), Pic(Giraffe, 370, -60, 820).Turns(6, .3f, .3f).Turns(-6, .8f, .3f), Pic("⏰", -160, 60, 230).Floating().Moves(215, 400, .1f, .6f).Wobbles(12, .7f), Owl(-300, Pose.Fly, 1.2f, 100).Floating().Moves(-300, -330, .1f, .6f))),
        new("\"Is this the [desert]?\" she asked, and sat down on my eye.", "gorilla, rainforest",
            Savanna(Rocks, Mood.Day, Pic(Giraffe, 120, -420, 1300), Owl(-245, Pose.Sit, .66f, -235).Floating().Meant(), AsksForSand()),
            Savanna(Rocks, Mood.Day, Pic(Giraffe, 120, -420, 1300).Trembles(), Pic("⛱️", -600, -190, 420).Floating(), AsksForSand(), Owl(-240, Pose.Sit, .7f, -235).Feels(Feeling.Content).Floating().Meant())),
        new("I took her to the [rainforest]. She wanted a shower.", "desert, pyramid",
            Page(new Backdrop(Place.Jungle, Mood.Rain), Pic(Giraffe, -420, -70, 780), Owl(330, Pose.Cheer, 1.3f, wears: "💦").Wears(Clothes.Bathing).Feels(Feeling.Content)),
            Page(new Backdrop(Place.Jungle, Mood.Rain), Pic(Giraffe, 420, 40, 1060), Owl(-300, Pose.Dance, 1.4f).Wears(Clothes.Bathing).Feels(Feeling.Laughs), Pic("🫧", -640, 230, 330), Pic("🧼", 60, -280, 220))),
        new("A [gorilla] combed her feathers. With his toes!", "lion, camel",
            Page(Place.Jungle,
                Owl(-420, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Content), Combs()),
            Page(Place.Jungle, Owl(-515, Pose.Hold, 1.2f, holds: "🪞").Feels(Feeling.Surprised).OnFace(Pic("🌺", 0, 0, 0), -.5f, .5f), Combs())),
        new("Then she flew to the [west]. That was wrong, too.", "east, north",
            Savanna(Grassland, Mood.Evening, Pic("🌞", -370, 200, 380), Signpost("west", -720), Owl(230, Pose.Fly, .7f, 40).Floating().Moves(-20, 20, .2f, 1.2f), Pic(Giraffe, 480, -130, 680)),
            Page(Place.Beach, Owl(150, Pose.Fly, 1.15f, -250).Floating().Feels(Feeling.Surprised).Moves(-380, -250, .1f, 1.2f), Box(330, -180, 50, 480, 16, "#A9704A", "#7E4F30"),
                Cut("M -330 0 L -170 -140 H 230 V 140 H -170 Z", 24, "#E3B27F", "#B97B4B").At(330, 130), Text("W", 230, 360, 130, 300, weight: 800),
                Friend("🦀", 640, Pose.Wave, .8f))),
        new("She forgot something. It's under my big hat!", "",
            Savanna(Lake, Mood.Night, Pic(Giraffe, 150, -150, 820), Pic("🎩", 0, 320, 400).Floating().Wobbles(6, .5f))));

    static Node AsksForSand() => AsOne(Pic("💭", -620, 230, 560).Mirrored(), Pic("place Desert", -615, 265, 270).Floating());

    // He lies on his back, and a comb is between his toes.
    static Node Combs() => AsOne(Pic(Gorilla, 330, -120, 760).Floating().Turned(-80), Pic(Toes, -94, 30, 700).Floating().Turns(6, .4f, .4f).Turns(-6, .9f, .4f).Turns(6, 1.4f, .4f));

    public Node V7() => Song("owl",
        ("North, north, the pyramids stand.",
            Page(new Backdrop(Place.Desert, Mood.Evening), Pic("pyramid", 260, -120, 780), Owl(255, Pose.Sing, .6f, 155), Friend(Camel, -560, Pose.Sit, 1.4f, -400))),
        ("My shoes are full of desert sand.",
            View(new(Place.Desert), 1.5f, 200, 60,
                Owl(-330, Pose.Wave, 1.5f, -410).Wears(Clothes.Barefoot).Feels(Feeling.Surprised),
                Stroke("M 0 0 V 560", 60, "#FFD072", "#E0A040").At(130, 220),
                Cut("M -260 90 Q -110 60 0 -120 Q 110 60 260 90 Z", 30, "#FFC766", "#D08F3A").At(130, -350),
                Pic(Dyed("👟", "#F59A2E"), 20, 290, 380).Floating().Turned(-130),
                Pic(Dyed("👟", "#F59A2E"), 640, -270, 420))),
        ("South, south, the waterfall!", Falls(AsOne(Owl(0, Pose.Cheer, 1.5f, -400), Pic("🛟", 0, -215, 560).Floating()).At(0, 560).Moves(0, 110, .1f, 1))),
        ("A hippo sings, and that's not all:",
            Page(new Backdrop(Place.River, Mood.Evening), Friend(Hippo, 240, Pose.Laugh, 1.9f, -420), Owl(-560, Pose.Ears, 1.2f, -390).Feels(Feeling.Surprised), Pic("🎶", 760, 300, 260))),
        ("East, east, the lions sleep.",
            Savanna(Rocks, Mood.Night, Pic("🌕", 0, 330, 260), Friend(Lion, -560, Pose.Sleep, 1.15f, -390), Friend(Lion, 500, Pose.Sleep, 1.15f, -390), Owl(-20, Pose.Hush, .9f, -400))),
        ("West, west, the forest is deep.",
            View(new(Place.Jungle, Mood.Night), 1.3f, 0, 40,
                Owl(0, Pose.Eyes, 1.8f, -430).Feels(Feeling.Scared),
                Pic("👀", -620, 160, 240),
                Pic("👀", 640, 40, 200))));
}
