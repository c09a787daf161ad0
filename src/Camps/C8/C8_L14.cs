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

    const string Giraffe = "🦒", Gorilla = "gorilla from the front", Drums = "gorilla with his fists on his chest", Asleep = "gorilla asleep", Camel = "🐪", Hippo = "🦛", Lion = "🐾🦁",
        Chameleon = "blue chameleon", Stork = "flying stork", Rainforest = "rainforest", Needle = "compass to the", Dial = "dial of a compass";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Gorilla, () => Ape(false));
        Sprite.Paint(Drums, () => Ape(true));
        // Curled up, with an arm for a pillow.
        Sprite.Paint(Asleep, () =>
        [
            Oval(90, -130, 420, 300, Fur, DarkFur), Oval(240, -210, 190, 150, Fur.Lighter(.08f), DarkFur),
            Stroke("M 60 150 C 0 250 -120 262 -230 250", 84, Fur.Lighter(.1f), DarkFur),
            Face(-130, -250, Feeling.Happy),
            // His lids are down.
            AsOne(new[] { (-118, -107), (-48, -104) }.Select(eye => AsOne(Oval(eye.Item1, eye.Item2, 62, 76, "#9AA6BE"), Stroke("M -24 -4 Q 0 22 24 -4", 7, "#2B2340").At(eye.Item1, eye.Item2 - 6)))), Oval(250, -262, 130, 60, Skin, Skin.Darker(.14f)),
        ]);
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
        Coats.Dye(Chameleon, "chameleon", new(.4f, .8f, 1.25f), 0);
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

    static readonly Color Fur = "#69728A", DarkFur = "#444C60", Skin = "#A3ACBF";

    static Node Face(float x, float y, Feeling feels) => Friend(Dyed("🐵", "#69728A"), x, Pose.Stand, .84f, y).Feels(feels).Floating().Meant();

    // He sits, and his arms reach the ground, or he says hello with his chest.
    static IEnumerable<Node> Ape(bool drums) =>
    [
        Oval(0, -60, 390, 390, Fur, DarkFur), Oval(-105, -205, 190, 170, Fur, DarkFur), Oval(105, -205, 190, 170, Fur, DarkFur),
        Oval(0, -85, 230, 230, Skin, Skin.Darker(.12f)),
        Oval(-112, -262, 150, 64, Skin, Skin.Darker(.14f)), Oval(112, -262, 150, 64, Skin, Skin.Darker(.14f)),
        Oval(0, 215, 190, 130, Fur, DarkFur), Face(0, 12, drums ? Feeling.Laughs : Feeling.Happy),
        .. new[] { -1, 1 }.SelectMany(side => drums
            ? new[] { Stroke($"M {side * 168} -20 C {side * 300} 20 {side * 270} 130 {side * 82} 84", 84, Fur.Lighter(.1f), DarkFur), Oval(side * 66, -78, 112, 102, "#4A5267", "#353C4E").Bobs(0, 26, side > 0 ? .2f : .45f, .2f).Bobs(0, 26, side > 0 ? .8f : 1.05f, .2f) }
            : [Stroke($"M {side * 168} -20 C {side * 262} 50 {side * 262} 140 {side * 226} 222", 84, Fur.Lighter(.1f), DarkFur), Oval(side * 224, -246, 108, 84, Skin, Skin.Darker(.14f))]),
    ];

    static readonly Sprite LionSeen = Doing(Lion, Pose.Stand);

    // Dry grass between blue hills and the eye, and a tree as flat as a table.
    static Node Savanna(Mood mood, params IEnumerable<IPiece?> there) => Page(new Backdrop(Place.Meadow, mood),
    [
        Oval(-620, 40, 1100, 420, "#A9B7D6", "#C9C3C9"), Oval(160, 30, 900, 300, "#B9C3DB", "#D3CBC9"),
        Stretched("scenery/wheat", -480, 60, 1150, 130), Stretched("scenery/wheat", 480, 60, 1150, 130),
        Box(0, -270, 2000, 570, 0, "#EBCB6C", "#CB9B42"),
        // Zebras are there by day, elephants come to the water in the evening, and nobody is out in the rain.
        .. mood == Mood.Evening ? new[] { Oval(-560, -75, 620, 90, "#9ADAF5", "#5AAEE0"), Pic("🐘", -830, 10, 270).Floating().Mirrored(), Pic("🐘", -400, 10, 210).Floating() } : [],
        // The grass is higher the nearer it stands.
        Stretched("scenery/wheat", -480, -130, 1150, 120), Stretched("scenery/wheat", 480, -130, 1150, 120),
        Box(0, -330, 2000, 330, 0, "#E3BE5C", "#CB9B42"),
        .. mood == Mood.Day ? new[] { (-860f, -95f, 170f), (430, -85, 150) }.Select(at => Pic("🦓", at.Item1, at.Item2, at.Item3)) : [],
        Oval(-330, -330, 1250, 130, "#D9B052", "#CFA347"), Oval(560, -260, 900, 90, "#D9B052", "#CFA347"),
        .. new[] { (-800f, -235f), (-420, -215), (-130, -245), (210, -215), (480, -330), (850, -240), (-640, -350), (60, -360) }.Select(at =>
            Cut("M -60 40 Q -50 -10 -70 -40 Q -34 -20 -26 20 Q -24 -40 -8 -70 Q 6 -30 6 20 Q 20 -30 48 -50 Q 34 -10 50 40 Z", 6, "#B9B04A", "#8F8A35").At(at.Item1, at.Item2)),
        Cut("M -20 250 L -10 20 L -110 -110 L -80 -120 L 10 -20 L 90 -120 L 120 -105 L 30 20 L 24 250 Z", 8, "#9A6B47", "#6E4630").At(690, 130),
        Oval(690, 285, 620, 120, "#9DB552", "#647F31"), Oval(560, 250, 330, 90, "#8BA547", "#5A742C"), Oval(840, 245, 300, 84, "#8BA547", "#5A742C"),
        .. there,
        Stretched("scenery/wheat", -480, -500, 1150, 170), Stretched("scenery/wheat", 480, -500, 1150, 170),
    ]);

    // From one edge to the other.
    static Node Falls(params IEnumerable<IPiece?> there) => Page(Place.River,
    [
        // It comes over the whole edge, and some rocks stand in its way.
        Box(0, 60, 2000, 720, 0, "#6FC3F2", "#D5EFFC"),
        // No two streams fall alike.
        .. SideBySide(27, 74).Select((x, i) => Stroke($"M {x:0} {-400 + i % 3 * 20} C {x + 16:0} -160 {x - 20:0} 60 {x + i % 2 * 20:0} 340", 10 + i * 5 % 4 * 12, i % 2 == 0 ? "#FFFFFFC0" : "#9AD4F6C0")),
        .. SideBySide(15, 140).Select((x, i) => Oval(x, 412 + i % 2 * 10, 210, 64, "#BFE7FB", "#6FC3F2")),
        .. new[] { (-930f, 400f, 420f), (-330, 390, 200), (390, 395, 240), (930, 400, 420), (-700, 20, 190), (690, 90, 210) }.Select(at => Pic("🪨", at.Item1, at.Item2, at.Item3).Floating()),
        .. new[] { "#FF7B7B70", "#FFD35A70", "#7EDB8A70", "#7FA8FF70" }.Select((color, i) => Stroke($"M {-820 + i * 34} 330 Q 0 {-760 + i * 66} {820 - i * 34} 330", 34, color)),
        .. new[] { -900f, -800, 800, 900 }.Select(x => Pic("🌿", x, 450, 280).Floating()),
        .. there,
        .. SideBySide(11, 190).Select((x, i) => Oval(x, -230 + i % 2 * 30, 330, 190, "#FFFFFF", "#DCF0FB")),
        Flat("wave", 0, -460, 2400, 380, "#4FA9EA", 0),
    ]);

    static Sprite To(string side) => $"{Needle} {side}";

    static Node Owl(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Friend("owl", x, pose, size, y, holds, wears);

    // Where that is.
    static Node Lit(string land, float x, float y)
    {
        var map = MapOf(0, 0, 230, "Africa", land);
        (map["Africa"].Get<Form>()!.Color, map[land].Get<Form>()!.Color) = ("#9ADB7E", Color.Red);
        return Panel("", x, y, 300, 320, "#BFE6FF", map);
    }

    static Node Egypt() => Page(Place.Desert,
        Pic("pyramid", 420, 10, 900),
        Pic(Camel, -520, -120, 620),
        Owl(-20, Pose.Drink).Feels(Feeling.Tired));

    static Node Congo() => Page(Place.Jungle,
        Pic(Gorilla, 0, -170, 760),
        Owl(0, Pose.Sit, .7f, 80).Feels(Feeling.Surprised));

    static Node Zimbabwe() => Falls(Owl(0, Pose.Fly, 1.2f, -330, wears: "💦").Feels(Feeling.Surprised));

    static Node Tanzania() => Savanna(Mood.Day,
        Pic(Giraffe, 90, -130, 820),
        Owl(-70, Pose.Cheer, .6f, 210));

    public Node V1()
    {
        const float middle = -340;
        (string Line, Node Shown)[] told =
        [
            ("I flew across Africa last summer. Without a map!", Owl(-1150, Pose.Fly, .8f, -60, "🧳").Moves(520, 40, .2f, 2.5f)),
            ("Africa is very big. I saw four countries.", Owl(520, Pose.UseATelescope)),
            ("In Egypt I saw a pyramid, and it was hot.", Nobody()),
            ("In the Congo I sat on a rock. It was a gorilla!", Nobody()),
            ("In Zimbabwe I flew through a waterfall.", Nobody()),
            ("In Tanzania I landed on a giraffe.", Nobody()),
            ("Then I looked at a compass. Egypt is in the north!", Asks("north")),
            ("The Congo is in the west of my map.", Asks("west")),
            ("Tanzania is in the east, next to the sea.", Asks("east")),
            ("And Zimbabwe is in the south.", Asks("south")),
            ("North, south, east, west! But where's my suitcase?", AsOne(
                Owl(280, Pose.Head, 1.1f).Feels(Feeling.Worried),
                Pic(Giraffe, 700, -90, 700),
                Pic("🧳", 545, 290, 170).Comes(1))),
        ];
        var map = MapOf(middle, 60, 590, "Africa", "Egypt", "Dem. Rep. Congo", "Zimbabwe", "Tanzania");
        (string Name, Node Land, Node Seen)[] visited =
        [
            ("egypt", map["Egypt"], Egypt()),
            ("congo", map["Dem. Rep. Congo"], Congo()),
            ("zimbabwe", map["Zimbabwe"], Zimbabwe()),
            ("tanzania", map["Tanzania"], Tanzania()),
        ];
        map["Africa"].Get<Form>()!.Color = "#9ADB7E";
        Vector2 Place(Node land) => land.Position + map.Position;
        var regions = Later(Group("region", 0, 0, 0, 0, [.. visited.Select(v => Group(v.Name, Place(v.Land).X, Place(v.Land).Y, 0, 0,
            Shape("land", v.Land, Color.Yellow),
            // Egypt grows less than the others.
            Later($"{v.Name}_1", AsOne(Shape("", v.Land, Color.Orange, v.Name == "egypt" ? 1 : .55f))),
            Later($"{v.Name}_2", Shape("", v.Land, Color.Red))))]));
        var part = new C8_L14_V1 { time = [0, 1.2f, 1, 1, 1, 1], count = [.. told.Select(_ => 1)] };
        Tell(part, [.. told.Select(t => t.Line)]);
        var pointers = visited.Select((v, i) => Pointer($"pointer{i + 1}", Place(v.Land))).Prepend(Pointer("pointer", new(middle, 40))).ToArray();
        foreach (var (_, land, _) in visited) land.Destroy();
        return Scene(part,
        [
            new Backdrop(Kestova.Engine.Place.Sea),
            Flat("sea", middle, 20, 760, 820, "#BFE6FF", 60),
            map,
            regions,
            Group("BG", 0, 0, 0, 0,
            [
                .. pointers,
                Side("north", middle - 90, 388),
                Side("west", middle - 300, -80),
                Side("east", middle + 320, 60),
                Side("south", middle, -330),
            ]),
            Group("sections", 0, 0, 0, 0, told.Select((t, i) => i == 0 ? t.Shown : Later(t.Shown))),
            .. visited.Select(v => Later($"{v.Name}_detail", AsOne(Photo(v.Seen, 0, 0, World.Width), Lit(v.Land.Name, 760, 330)))),
        ]);

        static Node Shape(string name, Node land, Color color, float size = 1)
        {
            var shape = land.Copy();
            (shape.Name, shape.Position, shape.Zoom) = (name, Vector2.Zero, size);
            shape.Get<Form>()!.Color = color;
            return shape;
        }

        static Node Pointer(string name, Vector2 at) => Later(name, Pic("👇", at.X, at.Y + 95, 150, new Springy()));

        // She flies there.
        static Node Asks(string side)
        {
            (string Side, float X, float Y)[] corners = [("north", -450, 10), ("west", -660, -20), ("east", -20, 120), ("south", -340, -270)];
            var to = corners.First(c => c.Side == side);
            var from = corners[(Array.IndexOf(corners, to) + 3) % 4];
            return AsOne(Pic(To(side), 500, 30, 720), Owl(from.X, Pose.Fly, .5f, from.Y).Floating().Moves(to.X, to.Y, .2f, 1));
        }

        // She is in her photo.
        static Node Nobody() => AsOne();

        static Node Side(string name, float x, float y) => Group(name, x, y, 0, 0,
            Later($"{name}_1", Panel("", 0, 0, 220, 84, Color.White, new Springy(), Text(name, 56, 0, 0, 210, weight: 800))));
    }

    public Node V2()
    {
        (string Home, Sprite Animal, string Voice, string Line, Node Page, Node Empty, string Asked)[] homes =
        [
            ("desert", Camel, "panda", "I live in the desert. I can drink a bath full of water!",
                Page(Place.Desert, Big(Camel, -230, -10, 700).Turns(9, 2, .6f), Pic("🛁", 470, -150, 460), Pic("💦", 300, 40, 200).Comes(2.4f)),
                Page(Place.Desert, Pic("pyramid", -330, -60, 560), Pic("🌵", 420, -60, 700)),
                "There's sand in your tea."),
            ("rainforest", Gorilla, "bear", "My home is the rainforest. It rains every day, and I like it.",
                Page(new Backdrop(Place.Jungle, Mood.Rain), Big(Gorilla, 0, -40, 680), Pic("🍃", 60, 270, 400).Comes(1.6f), Pic("🦜", 620, 60, 260)),
                Page(new Backdrop(Place.Jungle, Mood.Rain), Pic("🌴", -420, 0, 900), Pic("🌴", 460, -40, 800), Pic("🦜", 60, -60, 460)),
                "It's wet, green and full of parrots."),
            ("waterfall", Hippo, "zarir", "I live near the waterfall. It's loud, and so am I!",
                Falls(Big(Hippo, 0, -20, 720).Grows(1.2f, 2.2f, .5f)),
                Falls(),
                "You can't hear your own song."),
            ("grassland", LionSeen, "dad", "This is the grassland. I sleep twenty hours a day.",
                Savanna(Mood.Day,
                    Friend(Lion, 0, Pose.WakeUp, 1.25f).Does(Pose.Sleep, 2.6f)),
                Savanna(Mood.Day),
                "There's a lot of grass, and a cat with a mane."),
        ];
        var quiz = new C8_L14_V2_CardQuiz { _rightaudio = Spoken("That's my home!", "bear") };
        const float width = 900, height = 506;
        quiz.cardTransList =
        [
            .. homes.Zip(InRows(4, 2, width + 40, height + 24, 0, 10), (h, at) => Group(h.Home, at.X, at.Y, width + 24, height + 24,
                new Shape { Color = Color.White, Radius = 44, Shadow = 12 },
                Group("face", 0, 0, 0, 0),
                Photo(h.Empty, 0, 0, width),
                // Whoever lives there comes home.
                Later("right", Group("", 0, 0, width, height, Photo(h.Page, 0, 0, width), RightFrame(width + 24, height + 24))),
                WrongSign(240))),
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
            Later("question", Page(Place.Meadow, quiz.cardTransList))]);

        static Node RightFrame(float width, float height) => Group("frame", 0, 0, width + 24, height + 24,
            new Shape { Color = Color.Clear, Radius = 56, Border = 16, BorderColor = Color.Yellow, Touchable = false }, new Sparkling());
    }

    // Owl's photos fell into the bath, and two things are missing on each.
    public Node V3()
    {
        (string Line, string Written, string Side, string Animal, string Land, Node Page, Node Here)[] photos =
        [
            ("We flew to the north and saw camels.", "We flew to the … and saw …", "north", "camel", "Egypt",
                Page(Place.Desert, Pic(Camel, -300, -100, 620), Pic(Camel, 330, -130, 560), Owl(0, Pose.Cheer, 1)),
                Page(Place.Desert)),
            ("In the west we saw gorillas.", "In the … we saw …", "west", "gorilla", "Dem. Rep. Congo",
                Page(Place.Jungle, Pic(Gorilla, -380, -80, 640), Pic(Gorilla, 380, -130, 560), Owl(0, Pose.Shoulders, 1)),
                Page(Place.Jungle)),
            ("In Tanzania we saw lions. That's in the east.", "In the … we saw …", "east", "lion", "Tanzania",
                Savanna(Mood.Day, Friend(Lion, -420, Pose.Sleep), Friend(Lion, 480, Pose.Wave, 1.1f), Owl(60, Pose.Run, 1)),
                Savanna(Mood.Day)),
            ("We flew to the south and saw a waterfall.", "We flew to the … and saw a …", "south", "waterfall", "Zimbabwe", Zimbabwe(), Page(Place.River)),
            ("And on an island we saw a blue chameleon.", "On an … we saw a …", "island", "chameleon", "Madagascar",
                Page(Place.Island, Pic(Chameleon, 300, -60, 640), Owl(-420, Pose.TakeAPhoto)),
                Page(Place.Beach)),
        ];
        (string Name, Sprite? Picture)[] cards =
        [
            .. new[] { "north", "west", "east", "south" }.Select(side => (side, (Sprite?)To(side))),
            ("island", "🏝️"),
            ("camel", Camel),
            ("gorilla", PictureOf("gorilla")),
            ("lion", LionSeen),
            ("waterfall", "waterfall"),
            ("chameleon", Chameleon),
        ];
        return LookFirst.ThenBring(new Collider_Drag_C8_L14_V3(), Place.Room,
            [.. photos.Select(p => ("owl", p.Line, p.Page))],
            cards,
            [.. photos.Select((p, i) => new Lacking(
                p.Here,
                // A wet photo: its colours have run.
                Box(-110, 20, 1640, 900, 36, Color.Clear).Edged(40, "#FFFDF6"), AsOne(new[] { (-820, 300, 130), (560, -300, 170), (-760, -330, 110), (480, 330, 90) }.Select(drop => Oval(drop.Item1, drop.Item2, drop.Item3, drop.Item3 * .8f, "#FFFFFF90", "#CFEBFA90"))),
                Lit(p.Land, -770, 230),
                Panel("written", 0, 430, 1060, 120, Color.White, Text(p.Written, 62, 0, 0, 1020, weight: 800)))
            {
                Asks = i == 0 ? ("owl", "Oh no, my photos were in the bath! What was there?") : ("", ""),
                Answers = [new(p.Side, Missing(p.Side, -440, -40, 430)), new(p.Animal, Missing(p.Animal, 200, -60, 640), ("owl", p.Line))],
                Others = [photos[(i + 1) % 5].Side, photos[(i + 2) % 5].Animal],
            })]).Aside(850, 330, 235, 1.1f);

        // Only its outline is left. A compass has the same one for each side.
        Node Missing(string name, float x, float y, float size)
        {
            var picture = cards.First(c => c.Name == name).Picture!;
            var isSide = name is "north" or "south" or "east" or "west";
            var outline = AsOne(Pic("soft light", 0, 0, size * 1.6f).Floating(), isSide ? AsOne(Oval(0, 0, size * .78f, size * .78f, "#5B4A3A99"), Text("?", size * .5f, 0, 0, size, color: Color.White, weight: 800)) : AsOne(ShadowOf(picture, size), ShadowOf(picture, size)));
            return LookFirst.Goal(name, x, y, size, size, outline, AsOne(new Instead { of = outline }, Big(picture, 0, 0, size)));
        }
    }

    public Node V5()
    {
        const float x = -230;
        return AskOnPages(Place.Jungle, "owl",
            ToRead("Owl is lost! Her compass shows her the [north].", "west, south", "A compass needle points north.",
                Page(Place.Hills, Owl(x - 500, Pose.Shrug, 1.1f), Pic(Dial, x + 130, 20, 760), Text("N", 120, x + 130, 250, 160, color: Color.Red, weight: 800), Text("E", 120, x + 360, 20, 160, weight: 800), Text("S", 120, x + 130, -210, 160, weight: 800), Text("W", 120, x - 100, 20, 160, weight: 800)),
                Group("needle", x + 130, 20, 340, 340, new Form("M50 0 L66 50 L34 50 Z", Color.Red), Group("", 0, 0, 340, 340, new Form("M50 100 L66 50 L34 50 Z", "#8FA3BC"))).Wobbles(14, .2f)),
            ToRead("Wake up, Owl! The sun comes up in the [east].", "north, gorilla", "In the east it's morning first.",
                Page(new Backdrop(Place.Farm, Mood.Evening), Owl(x - 430, Pose.WakeUp, 1.1f)),
                Pic("☀️", x + 250, -260, 460).Moves(x + 250, 210, .1f, 1.2f), Pic("🐓", x + 120, -130, 460).Hops(.5f)),
            ToRead("Here's the sun's bed. It stands in the [west].", "east, desert", "The sun went to bed in the west.",
                Page(new Backdrop(Place.Hills, Mood.Evening), Pic("🛏️", x, -90, 860), Owl(x - 480, Pose.Hold, .9f, -400, "🕯️", "nightcap")),
                Pic("🌞", x - 210, 120, 430), Pic("💤", x + 130, 300, 260).Comes(.4f)),
            ToRead("Brr! It's too cold here. The birds are flying [south].", "north, west", "The storks flew south for the winter.",
                Page(Place.Snow, Owl(x - 430, Pose.Wave, 1.15f, wears: "👒")),
                Flat("sea", x + 200, 40, 700, 830, "#BFE6FF", 60), MapOf(x + 200, 50, 600, "Africa"),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic(Stork, x + 110 + i * 70, 480 - i * 250, 310).Floating().Turned(-62))).Moves(0, -190, .1f, 2)),
            ToRead("The camel is shivering. It's night in the [desert].", "gorilla, east", "At night the desert is cold.",
                Page(new Backdrop(Place.Desert, Mood.Night), Pic(Camel, x, -60, 760).Trembles(.2f)),
                AsOne(Box(x - 20, -260, 84, 230, 30, "#F0555A", "#B93246").Turned(-8), Oval(x - 75, -150, 270, 110, "#FF7B7B", "#C93A4C").Turned(-10), Oval(x - 75, -110, 230, 90, "#F0555A", "#B93246").Turned(-10)).Comes(.1f), Pic("❄️", x + 330, 330, 200).Comes(.5f)),
            ToRead("Boom, boom! Who's there? It's a [gorilla]!", "desert, south", "A gorilla says hello with his chest: boom, boom!",
                Page(Place.Jungle, Owl(x - 500, Pose.Wave, 1.05f)),
                Pic(Drums, x + 160, -50, 760).Hops(), Says("Boom!", x + 260, 400, 380)));
    }

    static Node Evening(params IEnumerable<IPiece?> with) => Savanna(Mood.Evening, with);

    public Node V6() => GapTales.Of(new C8_L14_V6(), Place.Hills,
        ("An owl fell on my head last summer.", Evening(Pic(Giraffe, 0, -130, 820), Owl(-150, Pose.Fall, .7f, 900).Moves(-150, 60, .4f, .7f))),
        "Now you tell it! Drag the words.",
        new("She came from the [north], and she was in a hurry.", "gorilla, suitcase",
            Evening(Pic(Giraffe, 520, -90, 760), Pic("🍲", 60, -230, 330), Pic("🪶", 40, -110, 170), Owl(-900, Pose.Run, 1.2f).Walks(-420, .2f)),
            Evening(Pic(Giraffe, 420, 60, 1100), Owl(-330, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Surprised).OnFace(Pic("🍲", 0, 0, 0), -.48f, .8f), Pic("💫", 60, 300, 260))),
        new("\"Is this the [desert]?\" she asked, and sat down on my eye.", "gorilla, west",
            Evening(Pic(Giraffe, 120, -420, 1300), Owl(-245, Pose.Sit, .66f, -235).Floating().Meant()),
            Evening(Pic(Giraffe, 120, -420, 1300).Trembles(), Pic("⛱️", -430, 200, 420).Floating(), Owl(-240, Pose.Sit, .7f, -235).Feels(Feeling.Content).Floating().Meant())),
        new("I took her to the [rainforest]. She wanted a shower.", "desert, pyramid",
            Page(new Backdrop(Place.Jungle, Mood.Rain), Pic(Giraffe, -420, -70, 780), Owl(330, Pose.Head, 1.2f).Feels(Feeling.Happy), Pic("🚿", 480, 330, 330)),
            Page(new Backdrop(Place.Jungle, Mood.Rain), Pic(Giraffe, 420, 40, 1060), Owl(-300, Pose.Dance, 1.4f).Wears(Clothes.Bathing).Feels(Feeling.Laughs), Pic("🫧", -640, 230, 330), Pic("🫧", 60, 300, 300), Pic("🧼", 60, -280, 220))),
        new("A [gorilla] combed her feathers. With his toes!", "lion, camel",
            Page(Place.Jungle,
                Pic(Gorilla, 330, -50, 860),
                Owl(-420, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Content),
                // His leg is long enough, and a comb is between his toes.
                Stroke("M 240 250 C 60 260 -40 60 -190 -90", 130, Fur.Lighter(.1f), DarkFur),
                Group("foot", -215, 120, 0, 0, Pic("🪮", -70, 20, 250).Floating().Turned(60), Oval(10, -10, 190, 130, Skin, Skin.Darker(.14f)),
                    AsOne(new[] { (-84, 36, 66), (-92, -12, 56), (-84, -56, 50) }.Select(toe => Oval(toe.Item1, toe.Item2, toe.Item3, toe.Item3 * .8f, Skin.Lighter(.12f), Skin)))).Turns(10, .4f, .4f).Turns(-10, .9f, .4f).Turns(10, 1.4f, .4f)),
            Page(Place.Jungle, Owl(-260, Pose.Hold, 1.45f, holds: "🪞").Feels(Feeling.Surprised).OnFace(Pic("🌺", 0, 0, 0), -.5f, .5f), Pic(Gorilla, 480, -70, 660))),
        new("Then she flew to the [west]. That was wrong, too.", "east, north",
            Evening(Pic("☀️", -620, 60, 420), Owl(260, Pose.Run, .8f, -80).Moves(-300, 40, .3f, 3), Pic(Giraffe, 680, -100, 740)),
            Page(Place.Beach, Owl(-300, Pose.Shoulders, 1.4f).Feels(Feeling.Surprised), Box(330, -180, 50, 480, 16, "#A9704A", "#7E4F30"), Cut("M -330 0 L -170 -140 H 230 V 140 H -170 Z", 24, "#E3B27F", "#B97B4B").At(330, 130), Text("W", 230, 360, 130, 300, weight: 800), Friend("🦀", 640, Pose.Wave, .8f))),
        new("Now I have her suitcase, and it's full of maps.", "",
            Evening(
                Pic(Giraffe, -380, -90, 800),
                Pic(Dyed("open-suitcase", "#3D8BE9"), 380, -200, 620),
                Pic("🗺️", 330, 40, 280).Comes(.8f),
                Pic("🗺️", 520, -20, 260).Comes(1.3f))));

    public Node V7() => Song("owl",
        ("North, north, the pyramids stand.",
            Page(Place.Desert, Pic("pyramid", 260, -110, 700), Owl(255, Pose.Sing, .55f, 165), Pic(Camel, -560, -160, 480))),
        ("My shoes are full of desert sand.",
            Page(Place.Desert,
                Owl(0, Pose.SitOnTheGround),
                Pic(Dyed("👟", "#F59A2E"), -480, -200, 330).Turned(-70),
                Pic(Dyed("👟", "#F59A2E"), 480, -200, 330).Mirrored().Turned(70),
                Pill("sand", -480, -370, 330, 90, "#F0CB7C"),
                Pill("sand", 480, -370, 330, 90, "#F0CB7C"))),
        ("South, south, the waterfall!", Falls(Owl(0, Pose.Cheer, 1.2f, -300))),
        ("A hippo sings, and that's not all:",
            Page(Place.River, Pic(Hippo, 140, -70, 820), Owl(-600, Pose.Ears, 1.2f).Feels(Feeling.Surprised), Pic("🎵", 700, 260, 200))),
        ("East, east, the lions sleep.",
            Savanna(Mood.Day, Friend(Lion, -480, Pose.Sleep, 1.2f), Friend(Lion, 560, Pose.Sleep, 1.2f), Owl(-60, Pose.Run, 1.1f))),
        ("West, west, the forest is deep.",
            Page(
                new Backdrop(Place.Jungle, Mood.Night),
                Owl(0, Pose.Eyes, 1.4f).Feels(Feeling.Scared),
                Pic("👀", -600, 130, 200),
                Pic("👀", 620, 40, 170))));
}
