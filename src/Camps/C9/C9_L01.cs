using System.Runtime.CompilerServices;
using static Kestova.Camps.Clouds;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip and Mei lie in the grass and read the sky like a picture book, until it rains into their faces.</summary>
public sealed partial class C9_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("It looks like a rabbit", "☁️");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Kitchen,
        Place.Classroom,
        Place.Bedroom,
        Place.Garden,
        Place.Meadow,
        Place.Playground,
        Place.Street,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "fox", "owl", "rabbit", "mum", "mei", "mei", "mouse", "pip"];

    public override Word[] Words =>
    [
        new("look like", LooksLike),
        new("fluffy", "🐑"),
        new("pointed", Pointed),
        new("huge", Huge),
        new("strange", Strange),
    ];

    public override Phrase[] Phrases => ["What does it look like?", ("It looks like a rabbit.", "look like")];

    public override Phrase[] Tale => ["Pip and Mei lie in the grass and look at the clouds.", "A rabbit, a ship, a sheep … and one that looks like rain.", "It is rain!"];

    const string LooksLike = "cloud like Rabbit", Pointed = "pointed pencil", Huge = "huge whale", Strange = "strange cloud", Sock = "grey striped sock", PipsShadow = "Pip and her shadow";

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint(LooksLike, 512, () => Group("", 0, 0, 600, 600,
            Pill("sky", 0, 0, 590, 590, "#8ED6FF"),
            Pic(LikeARabbit, 20, 110, 350),
            Pic("🐰", 0, -180, 240)));
        Sprite.Paint(PipsShadow, 512, () => Group("", 0, 0, 600, 600, ShadowOf(Doing("pip", Pose.Cheer), 480).At(120, -30), Pic(Doing("pip", Pose.Cheer), -130, -70, 400)));
        Sprite.Paint(Sock, () =>
        [
            Cut("M -130 -280 L 90 -280 L 90 30 Q 100 90 190 130 Q 280 180 240 250 Q 170 310 20 270 Q -130 220 -130 60 Z", 40, "#AEB7C8", "#7F8A9E"),
            .. new[] { 205, 100, -5 }.Select(y => Box(-20, y, 224, 54, 10, "#4F5A70")),
        ]);
        Sprite.Paint(Pointed, 512, () => Group("", 0, 0, 600, 600, Pic("✏️", 0, 0, 560), Pic("✨", -190, -180, 190)));
        Sprite.Paint(Huge, 512, () => Group("", 0, 0, 600, 600, Pic("🐋", 30, 40, 560), Pic("⛵", -235, -225, 110)));
        Sprite.Paint(Twins, 512, () => Group("", 0, 0, 600, 600, new[] { -150f, 150 }.SelectMany(x => new Node[]
        {
            Pic("☁️", x, 0, 330), Oval(x - 44, 10, 44, 56, Color.Ink), Oval(x + 44, 10, 44, 56, Color.Ink), Oval(x, -44, 60, 26, "#E5677B"), Oval(x - 84, -24, 40, 26, "#FFB3C4"), Oval(x + 84, -24, 40, 26, "#FFB3C4"),
        })));
        Sprite.Paint(Strange, 512, () => Group("", 0, 0, 600, 600,
        [
            Pic("👞", 50, -215, 230),
            Flat("leg", 65, -130, 54, 220, "#8DBBE2", 20),
            Pic("☁️", 0, 40, 560),
            .. SideBySide(3, 120).Select(x => Oval(x, 30, 90, 104, Color.White).Edged(8, Color.Ink)),
            .. SideBySide(3, 120).Select(x => Oval(x - 12, 20, 40, 50, Color.Ink)),
        ]));
    }

    // So large, and with this point of it in the middle of the upper stage.
    static NextState Look(float x, float y, float zoom) => new()
    {
        scale = zoom,
        target = Group("view", Clamped(360 - x * zoom, (zoom - 1) * 960), Clamped(150 - y * zoom, (zoom - 1) * 540), 0, 0),
    };

    static float Clamped(float to, float most) => Math.Clamp(to, -most, most);

    // Over Mei, over the fence and over Pip.
    static IEnumerable<Node> Sheep() => Enumerable.Range(0, 10).Select(i =>
        Pic(Like("🐑"), 1150, 60, 250).Floating()
            .Moves(420, 190, i * .55f, .8f)
            .Moves(130, 330, .8f + i * .55f, .4f)
            .Moves(-230, 190, 1.2f + i * .55f, .4f)
            .Moves(-820 + i % 5 * 150, 330 - i / 5 * 190, 1.6f + i * .55f, .8f));

    static Node Fence() => Group("fence", 120, 60, 200, 120,
    [
        Flat("rail", 0, 14, 190, 16, "#D9985B", 6),
        Flat("rail", 0, -24, 190, 16, "#D9985B", 6),
        .. SideBySide(4, 52).Select(post => Flat("post", post, -10, 20, 110, "#C17F47", 8)),
    ]).Sized(2.2f);

    static Node Bath(float x, float y, params IEnumerable<IPiece?> with) => Group("bath", x, y, 0, 0,
    [
        Pic(Like("🛁", isDark: true), 0, 0, 520),
        .. with,
    ]);

    public Node V1()
    {
        (string Who, string Line, NextState View)[] stops =
        [
            ("pip happy", "Lie down, Mei. The sky is a picture book!", Look(0, 0, 1)),
            ("pip", "Look at that cloud. What does it look like?", Look(-280, 220, 1.5f)),
            ("pip happy", "It looks like a rabbit!", Look(-180, 262, 1.6f)),
            ("mei laughs", "Its fluffy tail looks like my winter hat.", Look(30, 190, 2)),
            ("pip", "That one is pointed, like a ship.", Look(250, 240, 1.7f)),
            ("mei surprised", "I blink, and it's a whale.|I blink again, and it's a ship!", Look(250, 240, 1.9f)),
            ("pip tired", "Ten small, fluffy clouds are jumping over a fence.|One, two, three …", Look(-20, 250, 1.6f)),
            ("mei shouts", "Stop counting, Pip! They look like sheep!", Look(-20, 250, 1.6f)),
            ("pip scared", "And what's that? It's huge, and it's grey.", Look(0, 150, 1)),
            ("mei surprised", "How strange! It looks like a bath.", Look(0, 200, 1.5f)),
            ("pip", "A bath in the sky?|Then where's the water?", Look(60, 220, 1.7f)),
            ("pip laughs", "Here it is!|And now Rabbit looks like a cloud!", Look(0, 0, 1)),
        ];
        string[][] lines = [.. stops.Select(s => s.Line.Split('|'))];
        Clip[] clips = [.. stops.Select(s => Spoken(s.Line.Replace('|', ' '), s.Who))];
        var resting = Friend("pip", -260, Pose.Lie, .9f, -365).Feels(Feeling.Friendly);
        var part = new C9_L01_V1
        {
            contentList = [.. lines.SelectMany(l => l)],
            clipList = clips,
            count = [.. lines.Select(l => l.Length)],
            time = [.. lines.Zip(clips, (all, clip) => all.Select(line => clip.Length * line.Length / all.Sum(l => l.Length))).SelectMany(t => t)],
            state = [.. stops.Select(s => s.View)],
        };
        Node rabbit = Pic(LikeARabbit, -280, 240, 410), ship = Pic(LikeAShip, 250, 250, 400);
        return Scene(part,
        [
            .. part.state.Select(s => s.target),
            Group("Target", -350, 0, 0, 0),
            Group("BG", 0, 0, World.Width, World.Height,
                new Backdrop(Place.Hills),
                Blue(),
                Later("tiff0", AsOne(ship.Copy().Moves(1300, 270, 1.5f, 4))),
                Later("tiff", AsOne(Pic(Like("🐋"), 250, 250, 460).Leaves(part.time[6]), ship.Copy().Comes(part.time[6]))),
                Group("sky", 0, 0, 0, 0,
                    new TurnsWithSteps(),
                    Group("0", 0, 0, 0, 0, Pic("☁️", -280, 260, 260), Pic("☁️", 250, 300, 220)),
                    Later(Group("1", 0, 0, 0, 0, rabbit)),
                    Later(Group("2", 0, 0, 0, 0,
                        rabbit.Copy().Moves(-230, 300, .3f, .4f).Moves(-170, 200, .7f, .4f).Moves(-120, 290, 1.1f, .4f).Moves(-70, 200, 1.5f, .4f))),
                    Later(Group("3", 0, 0, 0, 0, rabbit.Copy().At(-70, 200), Pic("woolly-hat", 205, 150, 130).Floating().Comes(.3f))),
                    Later(Group("4", 0, 0, 0, 0, ship)),
                    Later(Group("5", 0, 0, 0, 0)),
                    Later(Group("6", 0, 0, 0, 0)),
                    Later(Group("7", 0, 0, 0, 0)),
                    Later(Group("8", 0, 0, 0, 0, Pic(Like("☁️", isDark: true), -1300, 400, 1000).Moves(60, 400, 0, 2.4f))),
                    Later(Group("9", 0, 0, 0, 0, Bath(0, 220))),
                    Later(Group("10", 0, 0, 0, 0,
                        Bath(0, 220, Pic("tap", -130, 90, 150).Turns(35, .5f, .3f).Turns(-35, 1, .3f).Turns(25, 1.5f, .3f).Turns(0, 2, .3f)))),
                    Later(Group("11", 0, 0, 0, 0, Bath(0, 250))))),
            Oval(0, -620, 2500, 560, "#86D56B", "#4FAE55"),
            Group("before", 0, 0, 0, 0,
            [
                new TurnsWithSteps(),
                .. Enumerable.Range(0, 6).Select(i => Later(Group($"{i}", 0, 0, 0, 0))),
                Later(Group("6", 0, 0, 0, 0, [Fence(), .. Sheep()])),
                Later(Group("7", 0, 0, 0, 0, [Fence(), .. InRows(10, 5, 330, 230, 0, 310).Select((at, i) => Pic(Like("🐑"), at.X, at.Y, 260).Floating().Bobs(0, 40, i * .12f))])),
                .. Enumerable.Range(8, 3).Select(i => Later(Group($"{i}", 0, 0, 0, 0))),
                Later(Group("11", 0, 0, 0, 0,
                [
                    Friend("rabbit", 1150, Pose.Run, 1.05f, -350).Moves(-1300, -350, 1.4f, 4.5f),
                    Pic(Like("☂️"), 1150, 230, 560).Moves(-1300, 230, 1.4f, 4.5f),
                    .. Enumerable.Range(0, 150).Select(i => Pic("💧", -860 + i * 37 % 150 * 12, 640, 64).Moves(-920 + i * 37 % 150 * 12, -640, i * .03f, 1.1f)),
                ])),
            ]),
            Oval(40, -385, 1300, 170, "#FFE08A", "#F2B640"),
            Group("Zap", 0, 0, 0, 0,
                Later("talks", AsOne(new Instead { of = resting }, Friend("pip", -260, Pose.Lie, .9f, -365).Feels(Feeling.Happy))),
                resting,
                Friend("mei", 350, Pose.Lie, .8f, -375).Feels(Feeling.Friendly)),
            Later("Mask", Group("", 0, 0, 0, 0)),
        ]);
    }

    public Node V3()
    {
        (string Shape, string Name, float X, float Y, string Line, Node[] Comes)[] gaps =
        [
            ("triangle", "pizza", -640, -10, "Which shape looks like a slice of pizza?",
                [Pic("🍕", 0, 0, 190), Friend("mouse", 125, Pose.Eat, .42f, -100, "🍕").Comes(1.2f)]),
            ("oval", "egg", 745, 330, "The egg needs a shape, too.",
                [Pic("🥚", 0, 0, 170).Leaves(1.4f), Pic("🐣", 0, 10, 190).Comes(1.4f).Wobbles(9, 1.7f)]),
            ("circle", "moon", -500, 330, "The full moon is looking for its twin.",
                [Pic("🌕", 0, 0, 210), Pic("✨", -130, 60, 100).Comes(1.1f), Pic("✨", 140, -50, 100).Comes(1.4f)]),
            ("rectangle", "door", -70, -15, "This door is tall and has four corners.",
                [Flat("inside", 0, 0, 112, 172, "#5B3A2E", 10), Friend("fox", 0, Pose.Wave, .29f, -86), Pic("🚪", 0, 0, 190).Moves(-100, 0, 1.2f, .5f)]),
            ("diamond", "kite", 350, 350, "A kite stands on one corner.",
                [Pic("🪁", 0, 0, 200).Bobs(-30, 40, 1).Bobs(30, 40, 1.8f), Friend("rabbit", -100, Pose.PointUp, .4f, -350).Comes(1.2f)]),
            ("semicircle", "melon", 450, -50, "Somebody ate half of this melon.",
                [Pic("🍉", -10, 0, 190), Friend("bear", 140, Pose.Eat, .36f, -90, "🍉").Comes(1.2f)]),
        ];
        int[] mixed = [3, 0, 5, 2, 4, 1];
        const float size = 250;
        const string first = "It's still raining. Let's make a picture out of paper!", second = "Good! Now find a place for the other shapes.";
        var part = new C9_L01_V3
        {
            firstString = first,
            firstClip = Spoken(first),
            secondString = second,
            secondClip = Spoken(second),
            problems = [.. gaps.Select(g => Ask(g.Line, $"{g.Shape},{g.Name}"))],
            dragItems = [.. gaps.Select(g => new Card { _identifier = g.Shape })],
            slotItems = [.. gaps.Select(g => new Card { _identifier = g.Name })],
            slotItemList = [.. gaps.Select(g =>
            {
                var gap = Group("cut out", 0, 0, size, size, Shape(g.Shape, size, "#2B336640"));
                return Group(g.Name, g.X, g.Y, size + 40, size + 40,
                    new Shape { Color = Color.Clear },
                    RightMark(size + 40, size + 40),
                    gap,
                    Later("a1", AsOne([new Instead { of = gap }, Shape(g.Shape, size).Leaves(.7f), .. g.Comes.Select(c => AsOne(AsOne(c).Sized(size / 176)).Comes(.7f))])),
                    Named("mark", WrongSign(150)));
            })],
            dragItemList = [.. gaps.Select((g, i) => Group(g.Shape, (mixed[i] - 2.5f) * 290, -290, 230, 230,
                new Shape { Color = Color.Clear },
                Named("Image", Shape(g.Shape, 220)),
                Later("ondrag", Shape(g.Shape, size)),
                Named("mark", WrongSign(130))))],
        };
        return On(Place.Classroom, Scene(part,
            // The picture is as large as the table, and the shapes lie on its edge.
            Box(0, 0, 2000, 1200, 0, "#8FA6F0", "#FFD3B5"),
            Flat("meadow", 0, -340, 1990, 420, "#8ED081", 0),
            ShapeOf("triangle", -70, 340, 560, "#E2574C"),
            Flat("house", -70, 10, 430, 330, "#FFE9C4", 10),
            Pic("🌳", 745, 60, 620),
            Pic("🪹", 745, 220, 290).Floating(),
            Group("Main", 0, 0, 0, 0, part.slotItemList),
            Group("Panel", 0, 0, 0, 0, part.dragItemList)));

        // Doors and eggs stand.
        static Node Shape(string name, float size, Color? colour = null) => ShapeOf(name, 0, 0, size, colour).Turned(name is "rectangle" or "oval" ? 90 : 0);
    }

    public Node V6() => Song("mei",
        ("What do you look like, cloud in the sky?",
            Sky(1.2f, 0, Friend("mei", -350, Pose.UseATelescope, 1.3f).FacingRight(), Pic("☁️", 420, 200, 620))),
        ("A fluffy white sheep that is learning to fly!",
            Sky(1.2f, 0,
                Friend("mei", -640, Pose.Sing, 1.1f),
                Pic(Like("🐑"), 900, 120, 520).Moves(420, 260, .2f, 1.4f).Moves(160, 130, 1.8f, 1.2f).Moves(-60, 260, 3.2f, 1.2f))),
        ("What do you look like, pointed and tall?",
            Sky(1.2f, 0, Friend("mei", -560, Pose.PointUp, 1.2f), Slim(Pic(Like("🏰"), 330, 130, 760).Floating()))),
        ("A strange little castle, and that isn't all!",
            Sky(1.2f, 0,
                Pic(Like("🏰"), 300, 130, 760),
                Pic("🐋", 300, 40, 60).Grows(3.6f, 1.6f, .6f),
                Friend("mei", -600, Pose.Cheer, 1.15f).Feels(Feeling.Surprised))));

    // Only its middle tower has grown so far.
    static Node Slim(Node cloud)
    {
        cloud.Scale = new(.45f, 1);
        return cloud;
    }

    public Node V7()
    {
        string[] friends = ["panda", "pip", "zarir", "bear", "fox", "owl"];
        (string Line, string Left, string Right, string Then, string First, string Second)[] pairs =
        [
            ("Panda goes left, please, and Bear goes right.", "panda", "bear", "You look like brothers!",
                "But I'm brown, and he forgot his colours.", "Our tummies look the same!"),
            ("Pip, please go left. Owl, your place is on the right.", "pip", "owl",
                "And what do you two look like?", "I look like a lemon with feet.", "My eyes look like two moons."),
            ("Fox on the left, Zarir on the right!", "fox", "zarir", "Whose tail is that?",
                "Mine! It looks like a striped sock.", "Mine looks like a paintbrush."),
        ];
        // In the second pair the left one answers first.
        static string Speaker(string left, string right, int pair, bool first) => first == (pair == 1) ? left : right;
        // It lies on the ground, and whoever goes there stands behind it.
        static Node Arrow(string side, float x) => AsOne(AsOne(
            (side == "left" ? Cut("M -440 0 L -170 -250 L -170 -130 H 420 V 130 H -170 V 250 Z", 40, "#FFB84D", "#E8862E") : Cut("M 440 0 L 170 -250 L 170 -130 H -420 V 130 H 170 V 250 Z", 40, "#5CB8F0", "#2C7FC0")),
            Text(side, 190, side == "left" ? 70 : -70, 8, 560, color: Color.White, weight: 800)).Sized(.5f)).At(x, -305);
        Node Stage(string name, float x, Func<int, string> who) => Group(name, x, 20, 460, 760,
        [
            new Shape { Color = Color.Clear },
            .. Enumerable.Range(0, 3).Select(i => Later(Group(who(i), 0, 0, 0, 0,
                Named("image0", Friend(who(i), 0, Pose.Stand, 1, -215)),
                Later("image", AsOne([Friend(who(i), 0, Says(who(i)), 1, -215, who(i) == "zarir" ? Sock : null), .. LooksLikeThis(who(i))]))))),
        ]);
        static Pose Says(string who) => who switch
        {
            "fox" => Pose.Paint,
            "pip" => Pose.Toes,
            "owl" => Pose.Eyes,
            "zarir" => Pose.Hold,
            _ => Pose.Laugh,
        };
        static IEnumerable<Node> LooksLikeThis(string who) => who switch
        {
            "pip" => [Pic("🍋", 250, 40, 190).Comes(.5f)],
            "owl" => [Pic("🌕", -240, 90, 170).Comes(.5f), Pic("🌕", 240, 90, 170).Comes(.7f)],
            _ => [],
        };
        Node[] stages = [Stage("LBox", -720, i => pairs[i].Left), Stage("RBox", 720, i => pairs[i].Right)];
        var part = new C9_L01_V7
        {
            problems =
            [
                .. pairs.SelectMany((p, i) => new[]
                {
                    Ask(p.Line, $"{p.Left},left"),
                    new Question
                    {
                        _answer = $"{p.Right},right",
                        _questionText = p.Then,
                        _questionAudio = Spoken(p.Then),
                        _extraQuestion = p.First,
                        _extraAudio = Spoken(p.First, Speaker(p.Left, p.Right, i, first: true)),
                        _wrongDescription = p.Second,
                        _wrongAudio = Spoken(p.Second, Speaker(p.Left, p.Right, i, first: false)),
                    },
                }),
            ],
            dragItems = [.. friends.Select(f => new Card { _identifier = f })],
            dragItemList = [.. friends.Zip(new float[] { -330, 0, 0, 330, 330, -330 }, (f, x) => Group(f, x, -60, 330, 560,
                new Shape { Color = Color.Clear },
                Named("image", Pic(Doing(f, Pose.Stand), 0, 0, 640)),
                Later("motion", Pic(Doing(f, Pose.Run), 0, 0, 640)),
                WrongSign(150)))],
            slotItems = [new() { _identifier = "left" }, new() { _identifier = "right" }],
            slotItemList = stages,
            here = ["panda,pip,bear", "pip,owl,fox", "fox,zarir,owl"],
        };
        return On(Place.Playground, Scene(part,
            Group("Main", 0, 0, 0, 0,
                Named("stages", AsOne(Arrow("left", -720), Arrow("right", 720))),
                stages[0],
                stages[1]),
            Group("cards", 0, 0, 0, 0, part.dragItemList),
            new Node("near")
            {
                Touchable = false,
                With =
                {
                    new ShowsPairsNear(),
                    Later(Near(Friend("panda", -360, Pose.Stand, 1.45f, -430), Friend("bear", 360, Pose.Laugh, 1.45f, -430), Pic("🎨", 0, -290, 260))),
                    Later(Near(Friend("pip", -330, Pose.Cheer, 1.45f, -430), AsOne(Pic("💭", -740, 200, 430).Mirrored().Floating(), Pic("🍋", -740, 225, 210).Floating()).Comes(2.2f), Friend("owl", 330, Pose.Stand, 1.4f, -430).OnFace(AsOne(Pic("🌕", -82, 20, 150), Pic("🌕", 82, 20, 150)).Comes(4.5f), 0, 0))),
                    Later(Near(Friend("fox", -330, Pose.Stand, 1.4f, -430), Pic("🖌️", -760, 30, 380).Floating().Comes(4.5f), Friend("zarir", 330, Pose.Point, 1.4f, -430), Pic(Sock, 760, 60, 330).Floating().Comes(2))),
                },
            }.Fill()));

        static Node Near(params IEnumerable<IPiece?> with) => View(new(Place.Playground), 1.4f, 0, 40, with);
    }

    public Node V8()
    {
        static Node Arm(int side) => AsOne(new[] { $"M 0 0 C {side * 110} 40 {side * 170} -40 {side * 180} -170", $"M {side * 180} -150 L {side * 120} -240", $"M {side * 180} -150 L {side * 190} -260", $"M {side * 180} -150 L {side * 255} -225" }
            .Select((path, i) => Stroke(path, i == 0 ? 42 : 24, "#8A5A3C")));
        static Node Told(string word, Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Street, mood), [.. with, Sign(word, 0, 385, 80)]);
        return Shadows(
        [
            new("umbrella", "☂️", "Rabbit's umbrella looks like a mushroom.", ""),
            new("kite", "🪁", "The kite has a pointed nose.", ""),
            new("tree", "🌳", "At night this tree looks like a giant.", ""),
            new("cat", "🐈", "A small cat can have a huge shadow.", ""),
            new("cactus", "🌵", "The cactus looks like a man with his arms up.", ""),
        ], riddles: ["You need it in the rain. Which shadow is it?", "It has a long string, and it loves the wind.", "Birds live in it.", "It drinks milk, and it washes its ears.", "Don't hug it!"]).In(Mood.Evening).ToldOn(
            Told("umbrella", Mood.Evening, Pic("🍄", 480, -100, 560), Pic(Dyed("☂️", "#E5403C"), -130, -60, 560).Floating(), Friend("rabbit", -640, Pose.Point, 1.1f).FacingRight()),
            Told("kite", Mood.Evening,
                Pic("🎈", 480, 130, 260).Leaves(1.5f),
                Pic("💥", 480, 150, 300).Comes(1.5f).Leaves(2.4f),
                Pic("🪁", -500, -60, 420).Turned(90).Moves(250, 120, .2f, 1.3f),
                Friend("mouse", 720, Pose.Cheer, 1.1f).Feels(Feeling.Surprised, 1.5f)),
            Told("tree", Mood.Night,
                Pic("🌳", 220, 20, 800),
                Pill("eye", 130, 130, 70, 84, Color.Yellow).Comes(.8f),
                Pill("eye", 310, 130, 70, 84, Color.Yellow).Comes(.8f),
                AsOne(Oval(220, 0, 210, 90, "#2D4A2F"), Oval(220, 22, 150, 26, Color.Yellow),
                    Arm(-1).At(-30, 60), Arm(1).At(470, 60)).Comes(.8f),
                Friend("mouse", -460, Pose.Jump, 1).Feels(Feeling.Scared, .9f)),
            Told("cat", Mood.Evening,
                Flat("wall", 260, 90, 1360, 880, "#F4D3A8", 16),
                ShadowOf("🐈", 260).At(300, 60).Grows(3, .3f, 1),
                Cut("M 0 0 L 700 -130 L 700 130 Z", 6, "#FFF0A8B0").At(-640, -210),
                Pic("🐈", -300, -230, 260),
                Pic("flashlight", -720, -220, 260)),
            Told("cactus", Mood.Evening, Pic("🌵", 330, -70, 620), Pic("👒", 330, 240, 250).Comes(1), Friend("grandpa", -330, Pose.Cheer, 1.2f)))
            .WithoutCards(
                Flat("wall", 0, 0, 2000, 1200, "#F2C99B", 0));
    }
}
