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
        Chameleon = "blue chameleon", BlueAllOver = "chameleon with a blue branch", Stork = "flying stork", Rainforest = "rainforest", Needle = "compass to the", Dial = "dial of a compass", Pocket = "compass for the hand",
        BigHalf = "bigger half of a leaf", SmallHalf = "smaller half of a leaf";

    [ModuleInitializer]
    internal static void Paint()
    {
        // No letter tells the way, only an arrow over the map of Africa.
        foreach (var (side, turn) in new[] { ("north", 0), ("east", -90), ("south", 180), ("west", 90) })
            Sprite.Paint($"{Needle} {side}", () =>
            [
                Oval(0, 0, 590, 590, "#D99A5B", "#A56B3D"),
                Oval(0, 0, 510, 510, "#E3F5FF", "#A9DCF8"),
                Painted(MapOf(0, 0, 390, "Africa"), "#8FD17A"),
                Group("way", 0, 0, 480, 480, Arrow(400, 85, Color.White), Arrow(340, 85, Color.Red)).Turned(turn),
            ]);
        Sprite.Paint(Dial, Face);
        Sprite.Paint(Pocket, () => [.. Face(), Letters(0, 0, 596, "N"), PointsNorth(0, 0, 270)]);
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

    static Node Painted(Node map, Color color)
    {
        map["Africa"].Get<Form>()!.Color = color;
        return map;
    }

    static Node Arrow(float size, float y, Color color) => Group("arrow", 0, y, size, size, new Form("M50 0 L90 46 L64 46 L64 100 L36 100 L36 46 L10 46 Z", color) { Touchable = false });

    static IEnumerable<Node> Face() =>
    [
        Oval(0, 0, 596, 596, "#D99A5B", "#A56B3D"),
        Oval(0, 0, 520, 520, "#FFFFFF", "#F6E9CB"),
        .. Enumerable.Range(0, 24).Select(i => AsOne(Box(0, 236, i % 6 == 0 ? 10 : 5, i % 6 == 0 ? 34 : 20, 3, "#C9B489")).Turned(i * 15)),
    ];

    static Node Egypt() => Page(Place.Desert,
        Pic("🌞", -360, 330, 380).Floating(),
        Pic("pyramid", 470, -40, 820),
        Pic(Camel, -640, -150, 600).Mirrored(),
        Owl(-60, Pose.Hold, 1.35f, -410, "🪭").Feels(Feeling.Tired), Pic("💦", 150, 190, 170).Floating());

    // What looks like a rock turns its head.
    static Node Congo() => Page(Place.Jungle,
        Pic(Back, 0, -150, 860), Pic(Head, -250, -110, 860).Floating().Comes(.5f),
        Owl(130, Pose.SitOnTheGround, .95f, 30).Floating().Meant().Feels(Feeling.Surprised));

    // Where she came through, the water has her shape.
    static Node Zimbabwe() => Falls(Pic(Silhouette(Doing("owl", Pose.Fly), "#1D5C92"), -430, 60, 660).Floating(),
        Owl(180, Pose.Fly, 1.25f, -330).Floating().Feels(Feeling.Laughs), Pic("💦", -80, 230, 200).Floating(), Pic("💦", 520, 210, 200).Floating());

    static Node Tanzania() => Savanna(Grassland, Mood.Day,
        Pic("🦓", -640, -210, 380),
        Pic(Tall, 60, -70, 760), Owl(200, Pose.SitOnTheGround, .8f, -40).Floating().Meant(),
        Pic("🧳", 330, 40, 160).Floating().Moves(-30, 375, .3f, .7f));

    // From so high up that she sees the whole of Africa.
    public Node V1()
    {
        const float middle = -230, up = 62;
        (string Line, Node Shown)[] told =
        [
            ("I flew across Africa last summer. Without a map!", Flying(-1250, -330, 1.35f, "🧳").Moves(480, -330, .2f, 2)),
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
            ("egypt", map["Egypt"], "#9B5DE5", 1.4f, "pyramid", 185, 20, Egypt()),
            ("congo", map["Congo"], "#FFD43B", 2.1f, Gorilla, -165, 20, Congo()),
            ("zimbabwe", map["Zimbabwe"], "#12B5A6", 2, "waterfall", 190, -130, Zimbabwe()),
            ("tanzania", map["Tanzania"], "#3B7BFF", 1.2f, Tall, 235, 0, Tanzania()),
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

        // She looks at the compass, and flies that way.
        static Node Asks(string side)
        {
            if (side == "north") return AsOne(Near("cloud", 560, -370, 900), Owl(560, Pose.Hold, 1.45f, -330, Pocket));
            var (fromX, fromY, x, y) = side switch { "west" => (-300, -130, -725, -130), "east" => (-100, 10, 345, 10), _ => (-480, 200, -480, -430) };
            return AsOne(Pic(Dial, 680, -60, 500).Floating(), Letters(680, -60, 500, side[..1].ToUpperInvariant()), PointsNorth(680, -60, 220),
                Flying(fromX, fromY, .64f).Moves(x, y, .2f, 1.1f),
                side == "east" ? AsOne(new[] { 60f, 0, -60 }.Select((up, i) => Stroke("M -34 0 Q -17 22 0 0 Q 17 -22 34 0", 10, Color.White).At(88 + i * 8, up - 130))) : null);
        }

        static Node Side(string name, float x, float y) => Group(name, x, y, 0, 0,
            Later($"{name}_1", Panel("", 0, 0, 250, 96, Color.White, new Springy(), Text(name, 66, 0, 0, 240, weight: 800))));
    }

    public Node V2()
    {
        (string Home, Sprite Animal, string Voice, string Line, Node Page, Node Empty, string Asked)[] homes =
        [
            ("desert", Camel, "panda", "I live in the desert. I can drink a bath full of water!",
                Page(Place.Desert, Near("long bath", -330, -270, 860), Oval(-330, -215, 760, 110, "#8AD4F8", "#3F9FE8").Moves(-330, -290, 1, 2.5f),
                    Friend(Camel, 180, Pose.Eat, 1.9f, -330).Grows(1.15f, 1, 2.5f), Near("long bath front", -330, -270, 860)),
                Page(Place.Desert, Pic("pyramid", -130, -20, 640), Pic("☕", 240, -230, 360)),
                "There's sand in your tea. Where are you?"),
            ("rainforest", Gorilla, "bear", "My home is the rainforest. It rains every day, and I like it.",
                Page(new Backdrop(Place.Jungle, Mood.Rain), Downpour(), Pic(Gorilla, 0, -130, 700),
                    Cut("M -420 110 Q -260 -130 10 -130 Q 260 -130 420 110 Q 300 40 210 70 Q 100 20 0 60 Q -100 20 -210 70 Q -300 40 -420 110 Z", 18, "#8BE05E", "#3FA843").At(-30, 210), Stroke("M -350 60 Q -180 -70 0 -80 Q 180 -70 350 60", 12, "#D5F7B5").At(-30, 210)),
                Page(new Backdrop(Place.Jungle, Mood.Rain), Pic("🌴", -300, 20, 900), Pic("🌴", 330, -20, 820), Pic("🦜", -150, -150, 400), Pic("🦜", 190, -120, 400)),
                "It's wet and green, and parrots sing. Where are you?"),
            ("waterfall", Hippo, "zarir", "I live near the waterfall. It's loud, and so am I!",
                Falls(Friend(Hippo, 0, Pose.Laugh, 1.7f, -400), Sounds(-20, 0, 350), Friend("🐦", -640, Pose.Fly, .7f, -40).Floating().Moves(-760, 120, .3f, 3), Friend("🐦", 640, Pose.Fly, .7f, 0).Floating().Moves(760, 160, .3f, 3)),
                Falls(Sounds(0, 60, 330)),
                "The water is so loud! You can't hear your own song."),
            ("grassland", LionSeen, "dad", "This is the grassland. I sleep twenty hours a day.",
                Savanna(Grassland, Mood.Day, Pic("🦓", -680, -110, 380), Dozing(120, 1.1f, -390), Pic("💤", 420, 200, 250)),
                Page(Place.Beach, WholeStage.Of(Grassland), Friend("🦓", 0, Pose.Eat, 1.2f, -360, "🌾")),
                "There's dry grass everywhere, and a zebra eats it."),
        ];
        var quiz = new C8_L14_V2_CardQuiz { _rightaudio = Spoken("That's my home!", "bear") };
        const float wide = 410;
        float[] row = [.. SideBySide(4, 462)];
        // Whoever lives there comes home, and is too large for the glass.
        Node[] guests = [.. homes.Zip(row, (h, x) => Later(Group("guest", x * .9f, -40, wide, wide, Glass(h.Empty, wide * 1.2f), Pic(h.Animal, 20, -10, wide * 1.15f).Hops(), new Springy())))];
        quiz.cardTransList =
        [
            .. homes.Zip(row, guests).Select(home =>
            {
                var glass = Glass(home.First.Empty, wide);
                return Group(home.First.Home, home.Second, -50, wide, wide + 90, new Shape { Color = Color.Clear },
                    Cut("M -120 -10 L 120 -10 L 165 70 L -165 70 Z", 8, "#D99A5B", "#8F5A30").At(0, -185),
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
                Box(0, -450, 1960, 300, 0, "#B97F4F", "#8D5932"), Plank(0, -302, 1980, 56),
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

    // Her photos were in the bath. Each hangs on the line to dry, and both that are missing go back into it: the way on its map, and who was there.
    public Node V3()
    {
        const float frameX = -290, frameY = -25, mapX = -600, line = 455;
        (string Line, string Asks, string Side, string Where, string Animal, string Land, Node Page, Node Here, Node There)[] photos =
        [
            ("We flew to the north and saw camels.", "Oh no, wet photos! Where was this? Who was there?", "north", "Up there is the north.", "camel", "Egypt",
                Page(Place.Desert, Pic(Camel, -560, -110, 700).Mirrored(), Pic(Camel, 600, -150, 620), Pic(Camel, 330, -260, 330), Both(-20, Pose.Fly, -160)),
                Page(new Backdrop(Place.Desert, Mood.Evening)),
                // One of them spits.
                AsOne(Pic(Camel, -150, 90, 330).Mirrored(), Pic(Camel, 90, -40, 520).Mirrored(), Pic("💦", 430, 40, 210).Floating().Turned(80).Comes(.4f), Outside(Pose.Refuse, Feeling.Surprised))),
            ("In the west we saw gorillas.", "Boom, boom! Where was this? Who was there?", "west", "That's the west.", "gorilla", "Congo",
                Page(new Backdrop(Place.Jungle, Mood.Rain), Pic(Gorilla, -520, -80, 860), Pic(Gorilla, 660, -210, 520), Both(80, Pose.Shelter, -410)),
                Page(new Backdrop(Place.Jungle, Mood.Rain)),
                // The other one has taken the camera.
                AsOne(Pic(Drums, -130, 30, 420).Hops(), Pic(Gorilla, 110, -90, 380), Pic("📷", 110, -175, 170).Floating(), Pic("✨", 200, -110, 110).Floating().Comes(.6f), Outside(Pose.Cheer, Feeling.Surprised))),
            ("In Tanzania we saw lions. That's in the east.", "Shh! Where was this? And who's asleep?", "east", "That's the east.", "lion", "Tanzania",
                Savanna(Rocks, Mood.Evening, Dozing(-610, .9f, -400), Dozing(620, .85f, -400), Both(-60, Pose.Hush, -410)),
                Savanna(Grassland, Mood.Day),
                // A yawn is a storm.
                AsOne(Friend(Lion, 110, Pose.Laugh, .85f, -230).FacingRight(), Dozing(-130, .42f, -265), Pic("💨", 400, 60, 220).Floating().Comes(.3f), Owl(620, Pose.Fall, .85f, -160).Feels(Feeling.Surprised).Floating())),
            ("We flew to the south and saw a waterfall.", "Splash! Where was this? And what did we see?", "south", "Down there is the south.", "waterfall", "Zimbabwe",
                View(new(Place.River), 1.2f, 0, 40, Pic("waterfall", 350, 0, 980), Both(-560, Pose.Cheer, -410)),
                Page(Place.River),
                // It runs out of the photo.
                AsOne(Pic("waterfall", 0, 0, 600), Cut("M -330 30 Q -150 -80 60 -40 Q 300 20 520 -40 Q 660 -80 780 -30 V 190 H -200 Q -330 130 -330 30 Z", 20, "#A9DFFB", "#3F9FE8").At(220, -260), Owl(640, Pose.Swim, 1, -270).Floating())),
            ("And on an island we saw a blue chameleon.", "There's water all around. Where was this? Who was there?", "island", "That's an island.", "chameleon", "Madagascar",
                Page(new Backdrop(Place.Island, Mood.Evening), Pic(Chameleon, 400, -60, 820), Both(-560, Pose.TakeAPhoto, -420)),
                Page(Place.Sea, Stretched("scenery/sea", 0, 0, World.Width, World.Height), Oval(0, -40, 800, 760, "#FFFFFF90"), Oval(0, -40, 740, 700, "#FFE3A3", "#F3C877"), Oval(0, -20, 560, 500, "#A5DC7A", "#6FBF5A"), Pic("🌴", 130, 230, 330).Floating()),
                // Its tongue is longer than the photo is wide.
                AsOne(Pic(Chameleon, -20, -20, 560).Mirrored(), Outside(Pose.Shrug, Feeling.Surprised), Stroke("M 205 52 Q 350 -20 500 40", 26, "#FF7B9C").Comes(.3f), Pic("🍦", 510, -20, 190).Floating())),
        ];
        (string Name, Sprite? Picture)[] cards =
        [
            .. new[] { "north", "west", "east", "south" }.Select(side => (side, (Sprite?)To(side))),
            ("island", "🏝️"),
            ("camel", Camel),
            ("gorilla", PictureOf("gorilla")),
            ("lion", Sleeper),
            ("waterfall", "waterfall"),
            ("chameleon", Chameleon),
        ];
        var album = LookFirst.ThenBring(new Collider_Drag_C8_L14_V3(), Place.CampSite,
            [.. photos.Select(p => ("owl", p.Line, p.Page))],
            cards,
            [.. photos.Select((p, i) => new Lacking(
                Landscape(new(Place.CampSite, i % 2 == 0 ? Mood.Day : Mood.Evening), 1.3f, 0, 70),
                Stroke($"M -960 {-line - 25} Q 200 {-line + 25} 960 {-line - 25}", 10, "#FFFFFF"),
                Wet(p.Land, p.Here))
            {
                Asks = ("owl", p.Asks),
                Answers = [new(p.Side, OnMap(p.Side), ("owl", p.Where)), new(p.Animal, InPlace(p.Animal, p.There), ("owl", p.Line))],
                Others = [photos[(i + 1) % 5].Side, photos[(i + 2) % 5].Animal],
            })]);
        foreach (var lying in album.Children.Select(photo => photo.Child("cards")).OfType<Node>())
            foreach (var (i, thing) in lying.Children.Index())
            {
                thing.Add(Box(0, 0, 252, 270, 20, "#FFFFFF", "#EDF2F8"), 0);
                thing.Sized(1.06f).Position = new(500 + i % 2 * 290, 215 - i / 2 * 320);
            }
        return album;

        // Pip came along.
        static Node Both(float x, Pose pose, float y) => AsOne(Owl(x - 110, pose, 1, y), Friend("pip", x + 220, pose is Pose.Shelter or Pose.TakeAPhoto ? Pose.Cheer : pose, .82f, y));

        // Owl stands beside the photo.
        static Node Outside(Pose pose, Feeling feels) => Owl(690, pose, 1.05f, -310).Feels(feels);

        // Water still drips from its white frame. One half is a map, where the country is red.
        static Node Wet(string land, Node here) => AsOne(
            Box(frameX, frameY, 1270, 800, 24, "#FFFFFF", "#EDF2F8"),
            Box(mapX, frameY, 580, 740, 16, "#D8F1FF", "#A9DCF8"), RedIn(330, land).At(mapX, frameY),
            Photo(here, 15, frameY, 600, 740),
            AsOne(new[] { -800f, 200 }.Select(x => Box(x, 410, 30, 96, 10, "#FF9A4A", "#E0762E"))),
            AsOne(new[] { (-880f, -350f, 90f), (-330, 320, 80), (-350, -330, 110), (285, 310, 100), (310, -200, 80), (322, -360, 110) }.Select(at => Pic("💧", at.Item1, at.Item2, at.Item3).Floating())));

        // North is at the top, as on every map.
        Node OnMap(string name)
        {
            var (x, y) = name switch { "north" => (0, 275), "south" => (0, -280), "west" => (-195, 0), "east" => (195, 0), _ => (195, -215) };
            var waits = AsOne(Oval(0, 0, 160, 160, "#5B4A3A", "#40342A"), Text("?", 120, 0, 0, 150, color: Color.White, weight: 800));
            return LookFirst.Goal(name, mapX + x, frameY + y, 190, 190, waits, AsOne(new Instead { of = waits }, Big(cards.First(c => c.Name == name).Picture!, 0, 0, 190)));
        }

        Node InPlace(string name, Node there)
        {
            var picture = cards.First(c => c.Name == name).Picture!;
            var outline = AsOne(Pic("soft light", 0, 0, 700).Floating(), ShadowOf(picture, 540), ShadowOf(picture, 540));
            return LookFirst.Goal(name, 15, -110, 540, 540, outline, AsOne(new Instead { of = outline }, there));
        }
    }

    public Node V5()
    {
        const float x = -230;
        var listens = Owl(x - 460, Pose.Listen, 1.3f, -400);
        var bed = AsOne(Near("wooden bed", x + 60, -130, 1080), Blanket(x + 190, -110));
        return AskOnPages(Place.Jungle, "owl",
            ToRead("Owl is lost! Her compass shows her the [north].", "west, south", "A compass needle points north.",
                Page(new Backdrop(Place.Mountains, Mood.Evening), Owl(x - 475, Pose.Shrug, 1.1f, -390), Plank(x + 160, -330, 60, 300), Compass(x + 160, 80, 740), CompassNeedle(x + 160, 80, 330)),
                Landscape(new(Place.Snow), 1.2f, 0, 60), Plank(x - 420, -300, 50, 300), Compass(x - 420, 40, 560), CompassNeedle(x - 420, 40, 250), Friend("🐾🐻‍❄️", x + 330, Pose.Laugh, 1.5f, -410), Owl(x, Pose.Wave, .8f, -400, wears: "woolly-hat")),
            ToRead("Wake up, Owl! The sun comes up in the [east].", "north, gorilla", "In the east it's morning first.",
                Page(new Backdrop(Place.Farm, Mood.Night), Owl(x - 400, Pose.WakeUp, 1.5f, -400), Signpost("east", x + 360, 300)),
                View(new(Place.Farm, Mood.Evening), 1.2f, -100, 20, Pic("🌞", x + 360, -60, 470).Moves(x + 360, 310, .1f, 1), Signpost("east", x + 360, 300), Friend("🐓", x - 20, Pose.Laugh, 1.2f, -390), Owl(x - 470, Pose.Ears, 1.4f, -400).Feels(Feeling.Surprised))),
            ToRead("Here's the sun's bed. It stands in the [west].", "east, north", "The sun went to bed in the west.",
                Page(new Backdrop(Place.Hills, Mood.Evening), Plank(x + 300, 80, 40, 420), Pic(To("west"), x + 300, 310, 300).Floating(), bed),
                AsOne(new Instead { of = bed }, Near("wooden bed", x + 60, -130, 1080), Pic("🌞", x - 250, 20, 400).Floating().Turned(20), Blanket(x + 190, -70, 60), Pic("nightcap", x - 340, 210, 240).Floating().Turned(20)), Pic("💤", x - 30, 300, 250).Comes(.6f)),
            ToRead("Brr! It's too cold here. The birds are flying [south].", "north, west", "The storks flew south for the winter.",
                Page(Place.Sea, Stretched("scenery/sea", 0, 0, World.Width, World.Height), Cut("M -1000 -560 H 1000 V -60 Q 800 60 560 -40 Q 330 -130 60 10 Q -240 120 -480 0 Q -760 -90 -1000 30 Z", 30, "#FFFFFF", "#DCEBFA"),
                    AsOne(new[] { (-440f, 440f), (-160, 450), (440, 400) }.Select(at => Pic("🌲", at.Item1, at.Item2, 150).Floating())),
                    Owl(x - 390, Pose.Fly, .95f, -290, wears: "woolly-hat").Floating().Feels(Feeling.Scared), Plank(x + 560, -170, 40, 300), Pic(To("south"), x + 560, 40, 290).Floating(),
                    Flock(x + 150, 210).Moves(0, -150, .3f, 4)),
                Stretched("scenery/sea", 0, 0, World.Width, World.Height), Pic(FromAbove, x, 40, 980).Floating(), Flock(x + 20, 260).Moves(0, -260, .1f, 2)),
            ToRead("The camel is shivering. It's night in the [desert].", "gorilla, rainforest", "At night the desert is cold.",
                Page(new Backdrop(Place.Desert, Mood.Night), Pic("🌙", x + 560, 400, 170), Chatters(x, -40, 860).Trembles(.2f), AsOne(new[] { -1, 1 }.SelectMany(side => new[] { 400, 455 }.Select(far => Stroke($"M 0 -90 Q {side * 34} 0 0 90", 14, "#BFE3FF").At(x + 20 + side * far, -130))))),
                Stroke("M 0 0 Q 24 80 0 190", 70, "#FF5A6E").At(x + 20, -120), Stroke("M -100 -16 Q 0 34 90 -20", 70, "#E9213F").At(x - 55, -112),
                Pic("❄️", x - 560, 300, 150).Comes(.4f), Pic("❄️", x - 430, 60, 110).Comes(.6f), Pic("❄️", x + 380, 330, 120).Comes(.8f)),
            ToRead("Boom, boom! Who's there? It's a [gorilla]!", "desert, south", "A gorilla says hello with his chest: boom, boom!",
                Page(new Backdrop(Place.Jungle, Mood.Evening), listens, ShadowOf(Drums, 800).At(x + 190, -20)),
                Pic(Drums, x + 190, -20, 860).Hops(), Says("Boom!", x + 420, 400, 380),
                AsOne(new Instead { of = listens }, Owl(x - 480, Pose.Ears, 1.2f, -390).Feels(Feeling.Surprised).Turns(12, .2f, .3f), Pic("💨", x - 230, 60, 230).Floating().Mirrored())));
    }

    static Node Blanket(float x, float y, float full = 0) => Cut(FormattableString.Invariant($"M -330 {-40 - full} Q -120 {-90 - full * 1.5f} 330 -40 Q 360 40 340 110 Q 0 130 -330 110 Q -360 40 -330 {-40 - full} Z"), 26, "#4B93F0", "#2C69C4").At(x, y);

    static Node Flock(float x, float y) => AsOne(new[] { (0f, -190f, 330f), (-190, 20, 270), (190, 20, 270) }.Select(at => Pic(Stork, x + at.Item1, y + at.Item2, at.Item3).Floating().Turned(-90)));

    // A camel stands there with its hump, and its teeth knock together.
    static Node Chatters(float x, float y, float size)
    {
        var (mouth, up) = (x - .258f * size, y + .035f * size);
        return AsOne(Pic(Camel, x, y, size), Box(mouth, up, .155f * size, .08f * size, 22, Color.Ink), Box(mouth, up, .137f * size, .06f * size, 14, Color.White),
            Stroke(FormattableString.Invariant($"M {-.06f * size} 0 l {.02f * size} -10 l {.02f * size} 20 l {.02f * size} -20 l {.02f * size} 20 l {.02f * size} -20 l {.02f * size} 20 l {.02f * size} -10"), 7, Color.Ink).At(mouth, up));
    }

    static Node PointsNorth(float x, float y, float size) =>
        Group("needle", x, y, size, size, new Form("M50 0 L66 50 L34 50 Z", Color.Red), Group("", 0, 0, size, size, new Form("M50 100 L66 50 L34 50 Z", "#8FA3BC")));

    static Node CompassNeedle(float x, float y, float size) => PointsNorth(x, y, size).Wobbles(14, .2f);

    // One of them is red.
    static Node Letters(float x, float y, float size, string red) => AsOne(new[] { ("N", 0f, .3f), ("E", .31f, 0), ("S", 0, -.31f), ("W", -.31f, 0) }.Select(at =>
        Text(at.Item1, (at.Item1 == red ? .19f : .13f) * size, x + at.Item2 * size, y + at.Item3 * size, size * .2f, color: at.Item1 == red ? Color.Red : Color.Ink, weight: 800)));

    static Node Compass(float x, float y, float size) => AsOne(Pic(Dial, x, y, size).Floating(), Letters(x, y, size, "N"));

    public Node V6()
    {
        // Her head is up in the leaves.
        static Node InTheLeaves(float x) => AsOne(Pic(Tall, x, 20, 960), AsOne(new[] { (-330f, 450f, 420f), (30, 480, 460), (250, 430, 380) }.Select(at => Pic("🌿", x + at.Item1, at.Item2, at.Item3).Floating().Turned(at.Item1))));

        return GapTales.Of(new C8_L14_V6(), Place.Hills,
            ("An owl fell on my head last summer.", Savanna(Grassland, Mood.Day, Pic(Tall, 0, -120, 660), Owl(-70, Pose.Fall, .72f, 900).Moves(-70, 130, .4f, .7f))),
            "Now you tell it! Drag the words.",
            new("She came from the [north], and she was in a hurry.", "west, south",
                Savanna(Lake, Mood.Evening, Signpost("north", -720), Pic(Tall, 360, -60, 780), Owl(-250, Pose.Fly, .95f, 540, "⏰").Floating().Moves(-250, -60, .1f, 1.6f)),
                Savanna(Lake, Mood.Evening, Signpost("north", -720), Pic(Tall, 360, -110, 680).Turns(6, .3f, .3f).Turns(-6, .8f, .3f), Pic("⏰", -160, 60, 210).Floating().Moves(280, 310, .1f, .6f).Wobbles(12, .7f), Owl(-250, Pose.Fly, 1.1f, 100).Floating().Moves(-250, -330, .1f, .6f))),
            new("\"Is this the [desert]?\" she asked, and sat down on my eye.", "gorilla, rainforest",
                Savanna(Rocks, Mood.Day, Pic(Giraffe, 120, -420, 1300), Owl(-245, Pose.Sit, .66f, -235).Floating().Meant(), AsksForSand()),
                Savanna(Rocks, Mood.Day, Pic(Giraffe, 120, -420, 1300).Trembles(), Pic("⛱️", -600, -190, 420).Floating(), AsksForSand(), Owl(-240, Pose.Sit, .7f, -235).Feels(Feeling.Content).Floating().Meant())),
            new("I took her to the [rainforest]. She wanted a shower.", "desert, pyramid",
                Page(new Backdrop(Place.Jungle, Mood.Rain), Downpour(), InTheLeaves(-300), Owl(300, Pose.Cheer, .9f, -400).Wears(Clothes.Bathing).Feels(Feeling.Content)),
                Page(new Backdrop(Place.Jungle, Mood.Rain), Downpour(), InTheLeaves(-300), Owl(300, Pose.Dance, .9f, -400).Wears(Clothes.Bathing).Feels(Feeling.Laughs), Pic("🫧", 90, 60, 260).Floating(), Pic("🧼", 520, -310, 200))),
            new("A [gorilla] combed her feathers. With his toes!", "lion, camel",
                Page(Place.Jungle, Combs(), Owl(1, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Content).At(-470, -390)),
                Page(Place.Jungle, Combs(), Owl(1, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Laughs).OnFace(Pic("🌺", 0, 0, 0), -.5f, .5f).At(-470, -390), Pic("✨", -700, 150, 200).Floating())),
            new("Then she flew to the [west]. That was wrong, too.", "east, north",
                Savanna(Grassland, Mood.Evening, Pic("🌞", -440, 330, 250), Signpost("west", -720), Owl(120, Pose.Fly, .85f, -110).Floating().Moves(-140, -110, .2f, 2), Pic(Tall, 440, -90, 740)),
                Page(Place.Sea, Stretched("scenery/sea", 0, -260, World.Width, 620), Pic(To("west"), 250, 190, 330).Floating(), Plank(250, -120, 40, 320), Owl(-280, Pose.Swim, 1.6f, -330).Floating().Feels(Feeling.Surprised), Pic("💦", -640, 80, 260).Floating(), Pic("🦈", 330, -250, 360).Floating().Moves(180, -250, .3f, 2))),
            new("She forgot something. It's under my big hat!", "", Savanna(Lake, Mood.Night, Hatted(100))));
    }

    // It hides what Owl is looking for, but for one corner.
    static Node Hatted(float x, float up = 0) => AsOne(Pic(Tall, x, -130, 650), Pic("🧳", x + (up == 0 ? 30 : -80), up == 0 ? 195 : 235, 200).Floating().Turned(up == 0 ? -24 : 0),
        Pic("🎩", x - 80, 335, 410).Floating().Moves(x - 80, 335 + up, .1f, .5f));

    static Node AsksForSand() => AsOne(Pic("💭", -620, 230, 560).Mirrored(), Pic("place Desert", -615, 265, 270).Floating());

    // He sits there, and one foot reaches the back of her head.
    static Node Combs() => AsOne(Pic(Gorilla, 350, -80, 720), Pic(Toes, -20, -110, 700).Floating().Turns(4, .4f, .4f).Turns(-4, .9f, .4f).Turns(4, 1.4f, .4f));

    // Each verse goes its own way from the middle of Africa.
    public Node V7()
    {
        static Node Goes(int right, int up, Node there)
        {
            Node Whole(int x, int y, Node page) => Group("land", x * World.Width, y * World.Height, World.Width, World.Height, page);
            return Page(Place.Hills, AsOne(Whole(0, 0, Savanna(Grassland, Mood.Evening, Owl(0, Pose.Fly, 1.2f, -200).Floating())), Whole(right, up, there)).Moves(-right * World.Width, -up * World.Height, .1f, 1.1f));
        }

        return Song("owl",
            ("North, north, the pyramids stand.", Goes(0, 1, Page(new Backdrop(Place.Desert, Mood.Evening), Pic("pyramid", -600, -170, 560), Pic("pyramid", 0, -140, 640), Pic("pyramid", 620, -110, 720),
                Owl(-600, Pose.Cheer, .62f, 35).Floating().Meant().Moves(-300, 130, 1.3f, .3f).Moves(0, 100, 1.6f, .3f).Moves(310, 190, 3, .3f).Moves(620, 160, 3.3f, .3f)))),
            ("My shoes are full of desert sand.",
                View(new(Place.Desert), 1.5f, 200, 60,
                    Owl(-330, Pose.Wave, 1.5f, -410).Wears(Clothes.Barefoot).Feels(Feeling.Surprised),
                    Stroke("M 0 0 V 560", 60, "#FFD072", "#E0A040").At(130, 220),
                    Cut("M -260 90 Q -110 60 0 -120 Q 110 60 260 90 Z", 30, "#FFC766", "#D08F3A").At(130, -350),
                    Pic(Dyed("👟", "#F59A2E"), 20, 290, 380).Floating().Turned(-130),
                    Pic(Dyed("👟", "#F59A2E"), 640, -270, 420))),
            ("South, south, the waterfall!", Goes(0, -1, Falls(AsOne(Owl(0, Pose.Cheer, 1.25f, -250).Floating(), AsOne(
                Cut("M -210 150 Q 0 180 210 150 Q 250 0 210 -180 Q 0 -215 -210 -180 Q -250 0 -210 150 Z", 26, "#C98A55", "#8F5A30"), Stroke("M -226 70 Q 0 100 226 70 M -226 -90 Q 0 -60 226 -90", 26, "#5D6B7E")).At(0, -110)).At(0, 110).Moves(0, -60, 1, 2).Turns(-12, 1, 1).Turns(10, 2, 1)))),
            ("A hippo sings, and that's not all:",
                Falls(Friend(Hippo, 200, Pose.Laugh, 1.9f, -400), Owl(-420, Pose.Ears, 1.15f, -370).Feels(Feeling.Surprised), Pic("🎶", 620, 250, 260).Floating())),
            ("East, east, the lions sleep.", Goes(1, 0,
                Savanna(Rocks, Mood.Night, Pic("🌕", -330, 360, 230), Dozing(-600, .95f, -400), Dozing(610, 1, -400), Owl(-20, Pose.Sleep, .9f, -400), Pic("💤", 60, 150, 260)))),
            ("West, west, the forest is deep.", Goes(-1, 0,
                Page(new Backdrop(Place.Jungle, Mood.Night),
                    Row(9, 230, 40, 430, "#4C5AA0"), Row(7, 320, -20, 620, "#6470B8"), Owl(0, Pose.Eyes, .75f, -330).Feels(Feeling.Scared), Row(2, 760, -60, 900, "#7C86CE"), Row(2, 1480, -90, 1040, "#8E96EE"),
                    AsOne(new[] { (-640f, 60f, 190f), (590, 170, 170), (-190, 230, 130), (230, 40, 130), (-420, -190, 200), (760, -130, 220), (440, -230, 170), (-830, 250, 150) }.Select((at, i) => Pic("👀", at.Item1, at.Item2, at.Item3).Floating().Comes(1.1f + i * .25f)))))));

        static Node Row(int count, float step, float y, float size, Color light) => AsOne(SideBySide(count, step).Select((x, i) => Near("oak", x, y + i % 2 * 30, size).Lit(light)));
    }
}
