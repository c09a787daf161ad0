using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A snowman melts, travels to the sea and the sky, and comes home as snow. He never loses his hat.</summary>
public sealed class C11_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where does the snowman go?", "⛄");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Kitchen,
        Place.Laboratory,
        Place.LivingRoom,
        Place.Snow,
        Place.Snow,
        Place.Snow,
        Place.Classroom,
        Place.Snow,
    ];

    public override string[] Hosts => ["mei", "owl", "pip", "fox", "jun", "panda", "mei", "owl", "mei"];

    public override Word[] Words =>
    [
        new("melt", Melt),
        new("freeze", Freeze),
        new("steam", Steam),
        new("heat", Heat),
        new("solid", Solid),
        new("liquid", Liquid),
        new("above zero", AboveZero),
    ];

    public override Phrase[] Phrases => ["If it gets warm, the snowman melts.", "If you boil water, it turns into steam.", "Where has he gone?"];

    public override Phrase[] Tale => ["The snowman melts, flies away as a cloud and comes back next winter as snow.", "\"Did you miss me?\""];

    const string Melt = "snowman in a pool", Freeze = "duck on half a lake", Steam = "kettle", Heat = "socks over a fire";
    const string Solid = "Mouse knocks on a brick", Liquid = "milk out of a jug";
    const string AboveZero = "thermometer 5";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Melt, () =>
        [
            Pic("☀️", -210, 210, 170),
            Oval(0, -210, 590, 150, "#BFE9FF", "#6CC0F4"),
            Snowman(0, -190, 1.05f, .5f, -1),
        ]);
        Sprite.Paint(Freeze, () =>
        [
            new Mask { Radius = 70 },
            Box(0, 150, 600, 320, 0, "#CFE9FF"),
            Box(150, -130, 310, 360, 0, "#4FB2F2", "#2F87CC"),
            Box(-150, -130, 310, 360, 0, "#F4FBFF", "#BFE1F5"),
            Stroke("M 0 0 L 60 50 L 30 110 M 60 50 L 130 60", 9, "#8FC3E0").At(-230, -40),
            Pic("🦆", 60, 30, 330),
            Pic("❄️", -190, 190, 140),
        ]);
        Sprite.Paint(Heat, () =>
        [
            Box(0, 230, 560, 14, 7, "#8A5A3C"),
            Pic("🧦", -110, 110, 230),
            Pic("🧦", 120, 110, 230),
            Stroke("M 0 0 Q 40 40 0 80 Q -40 120 0 160", 18, "#FF6B4A").At(-190, 20),
            Stroke("M 0 0 Q 40 40 0 80 Q -40 120 0 160", 18, "#FF6B4A").At(10, 0),
            Stroke("M 0 0 Q 40 40 0 80 Q -40 120 0 160", 18, "#FF6B4A").At(210, 20),
            Pic("campfire", 0, -170, 290),
        ]);
        Sprite.Paint(Solid, () =>
        [
            Pic("🧱", 140, -110, 330),
            Friend("mouse", -110, Pose.Point, 1.35f, -280),
            Text("toc!", 90, 150, 130, 260, weight: 800),
        ]);
        Sprite.Paint(Liquid, () =>
        [
            Pic("🥛", 90, -150, 290),
            Box(60, 60, 44, 260, 22, Color.White, "#E4ECF5"),
            Cut("M -110 -130 L 110 -130 L 130 130 Q 0 170 -130 130 Z", 20, "#8FD0FF", "#3D9BFF").At(-90, 130).Turned(-60),
        ]);
    }

    /// <summary>With his black hat and his carrot. He may have melted, so much of him is left.</summary>
    static Node Snowman(float x, float foot, float size, float left = 1, float smile = 1)
    {
        var (wide, high) = (280 + (1 - left) * 150, 250 * left);
        var head = foot + (high * .86f + 85) * size;
        Node At(Node piece, float dx, float dy) => piece.At(x + dx * size, head + dy * size);
        return Group("snowman", 0, 0, 0, 0,
            Oval(x, foot + high / 2 * size, wide * size, high * size, "#FFFFFF", "#D3E6F6"),
            Oval(x, head, 200 * size, 190 * size, "#FFFFFF", "#E3EFFA"),
            At(Oval(0, 0, 22 * size, 28 * size, Color.Ink), -38, 24),
            At(Oval(0, 0, 22 * size, 28 * size, Color.Ink), 38, 24),
            At(
                Cut(
                    $"M {Point(-10 * size, -14 * size)} L {Point(70 * size, 4 * size)} L {Point(-10 * size, 16 * size)} Z",
                    6 * size, "#FF9A3D", "#F27F1E"),
                4, -4),
            At(Stroke($"M {Point(-34 * size, 0)} Q {Point(0, 34 * smile * size)} {Point(34 * size, 0)}", 9 * size, Color.Ink), 0, -42),
            Hat(x, head + 112 * size, size));
    }

    static Node Hat(float x, float y, float size) => Group("hat", x, y, 0, 0,
        Box(0, 0, 190 * size, 26 * size, 12 * size, "#3B4253", "#262C3A"),
        Box(0, 58 * size, 124 * size, 116 * size, 16 * size, "#4A5268", "#262C3A"),
        Box(0, 22 * size, 124 * size, 24 * size, 4, Color.Red));

    static Node Drop(float size, float smile = 1) => Group("drop", 0, 0, 0, 0,
        Cut(
            $"M {Point(0, -130 * size)} Q {Point(110 * size, 0)} {Point(70 * size, 70 * size)} Q {Point(0, 130 * size)} {Point(-70 * size, 70 * size)} "
                + $"Q {Point(-110 * size, 0)} {Point(0, -130 * size)} Z",
            12 * size, "#8FDCFF", "#2F9BE8"),
        Oval(-28 * size, -30 * size, 20 * size, 26 * size, Color.Ink),
        Oval(28 * size, -30 * size, 20 * size, 26 * size, Color.Ink),
        Stroke($"M {Point(-24 * size, 0)} Q {Point(0, 26 * smile * size)} {Point(24 * size, 0)}", 8 * size, Color.Ink).At(0, -58 * size),
        Hat(0, 118 * size, .8f * size));

    static Node Cloud(float size) => Group("cloud", 0, 0, 0, 0,
        Pic("☁️", 0, 0, 420 * size),
        Oval(-46 * size, 0, 28 * size, 36 * size, Color.Ink),
        Oval(46 * size, 0, 28 * size, 36 * size, Color.Ink),
        Stroke($"M {Point(-30 * size, 0)} Q {Point(0, 30 * size)} {Point(30 * size, 0)}", 10 * size, Color.Ink).At(0, -36 * size),
        Hat(0, 128 * size, size));

    static Node Flake(float size) => Group("snowflake", 0, 0, 0, 0,
        Pic("❄️", 0, 0, 320 * size),
        Oval(0, 0, 130 * size, 130 * size, "#F4FBFF"),
        Oval(-26 * size, 10 * size, 18 * size, 24 * size, Color.Ink),
        Oval(26 * size, 10 * size, 18 * size, 24 * size, Color.Ink),
        Oval(0, -26 * size, 26 * size, 20 * size, Color.Ink),
        Hat(0, 150 * size, .75f * size));

    public Node V1()
    {
        static Node Child(string who, float x, Pose pose, Feeling feeling = Feeling.None) => Friend(who, x, pose, .85f, -330).Feels(feeling);
        (string Who, string Line, float X, float Y, Node Look, Node[] Around)[] journey =
        [
            ("panda happy",
                "Good morning! Isn't it beautifully cold?", -560, -60,
                Snowman(0, -230, 1.1f),
                [Child("mei", -180, Pose.Wave), Child("jun", -800, Pose.Clap)]),
            ("mei worried", "Snowman, the sun is coming out!", -560, -60,
                Snowman(0, -230, 1.1f),
                [Child("mei", -180, Pose.PointUp, Feeling.Worried), Child("jun", -800, Pose.Head)]),
            ("panda",
                "If it gets warm, I melt. Don't worry!", -560, -60,
                AsOne(Oval(0, -230, 520, 90, "#9ADCF5"), Snowman(0, -230, 1.1f, .4f)),
                [Child("mei", -180, Pose.Shoulders, Feeling.Sad), Child("jun", -800, Pose.Shoulders, Feeling.Sad)]),
            ("jun surprised", "Where has he gone?", -330, -200,
                Drop(.7f),
                [Oval(-560, -300, 480, 90, "#9ADCF5"), Friend("jun", -700, Pose.Think, .85f, -330), Child("mei", -880, Pose.Shoulders)]),
            ("panda", "Wheee! I'm liquid now, and I can swim!", 130, -160, Drop(.95f), [Pic("💦", -20, -240, 150), Pic("🐟", 430, -230, 170)]),
            ("panda", "Hello, whale! I used to have a carrot nose.", 260, -130, Drop(.95f), [Pic("🐋", 620, -150, 420)]),
            ("panda",
                "Oh, this heat! I'm getting lighter and lighter …", 330, 60,
                Drop(.8f),
                [Pic("smoke", 330, -130, 230), Pic("🐋", 620, -190, 330)]),
            ("panda happy", "I can fly! I can see Mei's house!", 60, 190, Cloud(1), [Pic("🏡", -560, -170, 260)]),
            ("panda",
                "It isn't above zero any more. Down I go!", -240, 150,
                Flake(1),
                [Pic("❄️", -450, 40, 100).Moves(-480, -200, 0, 3), Pic("❄️", -80, 90, 90).Moves(-110, -200, 0, 3.4f), Pic("🏡", -560, -170, 260)]),
            ("panda happy", "Here I am. Did you miss me?", -240, -20,
                Snowman(0, -230, 1),
                [
                    Friend("mei", -500, Pose.Cheer, .78f, -290),
                    Friend("jun", 20, Pose.Cheer, .78f, -290),
                    Pic("🥕", -330, -40, 100),
                    Pic("🥕", -150, -40, 100),
                ]),
        ];
        var part = new C11_L06_V1();
        Tell(part, [.. journey.Select(j => (j.Who, j.Line))]);
        part.poslist = [.. journey.Select((j, i) => new PosList
        {
            _pos = Group("stop", j.X, j.Y, 0, 0),
            _time = i is 0 or 1 or 2 ? .5f : 1.8f,
            _scale = i == 0 ? 0 : .025f,
        })];
        var land = Group("land", 0, 0, 0, 0,
            Box(0, 0, 2100, 1200, 0, "#6FC4FF", "#E6F5FF"),
            Pic("☀️", 690, 370, 270),
            Grounds.Stretched("far mountains", 0, -40, 1920, 330, Color.White),
            Pic("☁️", -60, 380, 210),
            Pic("☁️", 330, 430, 160),
            Grounds.Stretched("sea", 0, -350, 1960, 460, Color.White),
            Group("snowy hill", -580, -1570, 2700, 2700, new Mask { Radius = 1350 },
                Box(0, 0, 2700, 2700, 0, "#F4F8FF"),
                Grounds.Stretched("lawn snow", -100, 1170, 2200, 420, Color.White)),
            Pic("🌲", -860, -60, 330),
            Pic("🌲", -330, -115, 230));
        land.Lowered = true;
        return Scene(part,
        [
            Group("traveller", journey[0].X, journey[0].Y, 0, 0, Shots.ByLine(0, [.. journey.Select(j => new[] { j.Look })])),
            land,
            Shots.ByLine(0, [.. journey.Select(j => j.Around)]),
            .. part.poslist.Select(p => p._pos),
        ]);
    }

    public Node V2()
    {
        static Node Ice(float y = -60) => Oval(0, y, 880, 280, "#F4FBFF", "#BFE1F5");
        (Place Where, string Who, string Line, string Answer, Node Before, Node After, (string Who, string Line) Reply)[] tasks =
        [
            (Place.Snow, "owl", "Fox wants to skate, but the lake is liquid.", "cold",
                AsOne(Oval(0, -60, 880, 280, "#7CD0F5", "#3D9BE0"), Friend("fox", 0, Pose.Swim, 1, -140).Feels(Feeling.Surprised)),
                AsOne(Ice(), Friend("fox", 0, Pose.Skate, .85f, -110)), ("fox", "Look, no hands! And no water!")),
            (Place.Kitchen, "grandma", "My dumplings need steam.", "heat",
                AsOne(Pic("🥟", -130, 190, 190), Pic("🥟", 40, 210, 190), Pic("pot", 0, -10, 430), Friend("grandma", 420, Pose.Shoulders, .85f, -190)),
                AsOne(Pic("smoke", 0, 270, 300), Pic("boiling-pot", 0, -10, 460), Friend("grandma", 420, Pose.Clap, .85f, -190)),
                ("grandma", "Mmm, lunch is ready in ten minutes.")),
            (Place.Garden, "owl", "The ice cube wants to be a drink.", "heat",
                AsOne(Pic("🧊", 0, 40, 420), Oval(-50, 30, 26, 34, Color.Ink), Oval(50, 30, 26, 34, Color.Ink)),
                AsOne(Pic("🥤", 0, 60, 440), Friend("pip", 360, Pose.Drink, .9f, -190)), ("pip", "It melted! Now I can drink it.")),
            (Place.Park, "zarir", "My chocolate is soup! Make it solid.", "cold",
                AsOne(Oval(-60, -90, 620, 190, "#8A5A3C", "#6B4428"), Friend("zarir", 360, Pose.Head, .95f, -190).Feels(Feeling.Sad)),
                AsOne(Pic("🍫", -60, 20, 430), Friend("zarir", 360, Pose.Cheer, .95f, -190)), ("zarir", "Crack! That's how it should sound.")),
            (Place.Snow, "owl", "It's above zero, and the penguin's house is getting smaller!", "cold",
                AsOne(Oval(0, -130, 700, 120, "#9ADCF5"), Pic("igloo", -110, -50, 230), Friend("🐧", 270, Pose.Stand, .85f, -170).Feels(Feeling.Sad)),
                AsOne(Ice(-130), Pic("igloo", -130, 90, 520), Friend("🐧", 300, Pose.Cheer, .85f, -170)),
                ("rabbit", "It even has room for a piano now.")),
            (Place.Kitchen, "jun", "The butter is as hard as a stone.", "heat",
                AsOne(Pic("🍞", -190, -10, 330), Pic("🧈", 130, 30, 330), Friend("jun", 440, Pose.Shoulders, .85f, -190)),
                AsOne(Pic("🍞", -60, -10, 460), Oval(-50, 40, 250, 130, "#FFE27A", "#FFC93C"), Friend("jun", 400, Pose.Eat, .9f, -190, "🍞")),
                ("jun", "It's soft! I can write my name in it.")),
            (Place.Beach, "pip", "Freeze, little juice, freeze! I want you on a stick.", "cold",
                AsOne(Pic("🧃", -60, 40, 420), Friend("pip", 330, Pose.Hold, .95f, -190, "stick")),
                AsOne(
                    Box(-80, 110, 210, 290, 90, "#FF9A3D", "#F2674A"),
                    Box(-80, -90, 40, 130, 14, "#E8C38C"),
                    Friend("pip", 330, Pose.Mouth, .95f, -190).Feels(Feeling.Yummy)),
                ("pip", "Brr! My tongue is orange and cold.")),
            (Place.Garden, "jun", "My socks are wet.", "heat",
                AsOne(
                    Box(0, 290, 760, 12, 6, "#8A5A3C"),
                    Pic("🧦", -130, 150, 300),
                    Pic("💧", -160, -40, 90),
                    Pic("💧", -60, -70, 80),
                    Friend("jun", 330, Pose.Toes, .95f, -190).Feels(Feeling.Sad)),
                AsOne(
                    Box(0, 290, 760, 12, 6, "#8A5A3C"),
                    Pic("🧦", -130, 150, 300),
                    Pic("☀️", -330, 300, 150),
                    Friend("jun", 330, Pose.Dance, .95f, -190)),
                ("jun", "Dry and warm! My toes are singing.")),
        ];
        return LookFirst.ThenBring(new C11_L06_V2(), Place.Kitchen,
            [("owl", "Heat or cold? Help everybody!",
                Page(Place.Kitchen, Friend("owl", 0, Pose.Cheer, 1.4f), Pic("🔥", -330, 130, 330), Pic("❄️", 330, 130, 330)))],
            [("heat", "🔥"), ("cold", "❄️")],
            [
                .. tasks.Select(task => new Lacking(new Backdrop(task.Where), Host())
                {
                    Asks = (task.Who, task.Line),
                    Answers = [new(task.Answer,
                        LookFirst.Goal("picture", 160, 0, 1100, 560, task.Before, AsOne(new Instead { of = task.Before }, task.After)),
                        task.Reply)],
                    Others = [task.Answer == "heat" ? "cold" : "heat"],
                }),
            ]);
    }

    public Node V3()
    {
        (string Line,
            (string Name, Sprite Picture) One,
            (string Name, Sprite Picture) Other,
            string Others, string Caption, string Reply,
            Place Where, Node[] Result)[] pairs =
        [
            ("Mouse needs a very cold chair.", ("water", "💧"), ("freezer", "❄️"), "fire", "water + cold = ice", "Water freezes and is solid. Sit down, Mouse!", Place.Snow,
                [Pic("🧊", 200, -40, 330), Friend("mouse", 200, Pose.Sit, .95f, -10).Feels(Feeling.Proud)]),
            ("Now she wants to have a bath.", ("ice", "🧊"), ("sun", "☀️"), "freezer", "ice + heat = water", "The ice melts. Splash!", Place.Bathroom,
                [Friend("mouse", 200, Pose.Cheer, 1, -80), Pic("🛁", 200, -20, 460)]),
            ("Grandma wants to iron a shirt.", ("water", "💧"), ("fire", "🔥"), "freezer", "water + heat = steam", "If you boil water, it turns into steam.", Place.LivingRoom,
                [Friend("grandma", 360, Pose.Push, 1, -150).AtIt(), Pic("smoke", 60, 230, 230), Pic("t-shirt-plain", 40, 0, 360)]),
            ("Pip wants to draw on the window.", ("steam", "smoke"), ("cold window", "🪟"), "sun", "steam + cold = drops",
                "The steam turns into drops. What a nice cat!", Place.Kitchen,
                [Pic("🪟", 100, 60, 500), Pic("🐱", 100, 70, 210), Friend("pip", 420, Pose.Point, 1, -150)]),
            ("And something sweet for everybody!", ("cream", "🥛"), ("ice", "🧊"), "fire", "cream + ice = ice cream!", "Ice cream! That was the best experiment.", Place.Beach,
                [
                    Friend("pip", -100, Pose.Eat, 1, -150, "🍦"),
                    Friend("mouse", 200, Pose.Eat, 1, -150, "🍦"),
                    Friend("fox", 490, Pose.Eat, 1, -150, "🍦"),
                ]),
        ];
        var part = new C11_L06_V3();
        (string, Sprite?)[] cards = [.. pairs.SelectMany(p => new[] { p.One, p.Other }).DistinctBy(c => c.Name).Select(c => (c.Name, (Sprite?)c.Picture))];
        var scene = LookFirst.ThenBring(part, Place.Laboratory,
            [("pip",
                "Two things meet. What do they make?",
                Page(Place.Laboratory,
                    Friend("pip", -60, Pose.Think, 1.4f),
                    Pic("foaming-glass", 440, -70, 480),
                    Friend("mouse", -560, Pose.Cheer, 1.2f)))],
            cards,
            [
                .. pairs.Select(p => new Lacking(new Backdrop(Place.Laboratory), Host(), Text("+", 170, 195, 80, 160, color: "#5B6CB8", weight: 800),
                    Result(p.Where, p.Result))
                {
                    Asks = ("pip", p.Line),
                    Answers =
                    [
                        new(p.One.Name, LookFirst.PlaceFor(p.One.Name, p.One.Picture, -70, 80, 330)),
                        new(p.Other.Name, LookFirst.PlaceFor(p.Other.Name, p.Other.Picture, 460, 80, 330), ("pip", p.Reply)),
                    ],
                    Others = [p.Others],
                }),
            ]);
        part.captions = scene.Add(Group("captions", 200, 425, 0, 0,
            pairs.Select(p => p.Caption).Prepend("? + ? = ?").Select((text, i) => i == 0 ? Line(text) : Later(Line(text)))));
        return scene;

        // It covers what it was made of.
        static Node Result(Place where, Node[] made)
        {
            var result = Later("result",
                AsOne(
                    Group("view", 200, 80, 1120, 540, new Mask { Radius = 70 }, new Backdrop(where)),
                    Group("made", 0, -40, 0, 0, [new PopUp(), .. made])));
            result.Raised = true;
            return result;
        }

        static Node Line(string text) => Group("caption", 0, 0, 700, 96,
            new Shape { Color = "#2F7D5C", Radius = 40, Border = 8, BorderColor = "#C08552", Touchable = false },
            Text(text, 54, 0, 0, 680, 90, Color.White, weight: 800));
    }

    public Node V4()
    {
        static Node Snow(float x,
            float size, float left = 1, float smile = 1,
            float foot = -330) => Group("his place", x, 0, 0, 0, Snowman(0, foot, size, left, smile));
        static Node Sofa() => Group("sofa", 330, 0, 0, 0,
            Box(0, -110, 640, 330, 70, "#FF8F70", "#E86A50"),
            Box(0, -230, 700, 150, 50, "#FFA487", "#F07B5E"),
            Box(-340, -190, 110, 250, 50, "#FF8F70", "#E86A50"),
            Box(340, -190, 110, 250, 50, "#FF8F70", "#E86A50"));
        return Story(
            ([("fox worried", "Poor Snowman, you're so cold! Come inside!")],
                Page(Place.Snow, Snow(300, 1.25f), Friend("fox", -280, Pose.Pull, 1.25f).AtIt(), Pic("🏡", -760, -60, 330))),
            ([("panda", "I like it cold. But how kind of you!")],
                Page(Place.Snow, Snow(200, 1.45f), Friend("fox", -380, Pose.Clap, 1.25f), Pic("🏡", -760, -60, 330))),
            ([("fox", "Sit here. The heat is wonderful!")],
                Page(Place.LivingRoom, Sofa(), Snow(330, 1, 1, 1, -190), Pic("campfire", -120, -240, 300), Friend("fox", -500, Pose.Point, 1.25f))),
            ([("panda", "Fox … your sofa is getting higher.")],
                Page(Place.LivingRoom,
                    Sofa(),
                    Oval(330, -165, 420, 70, "#9ADCF5"),
                    Snow(330, .95f, .4f, -1, -190),
                    Pic("campfire", -120, -240, 300),
                    Friend("fox", -500, Pose.SitOnTheGround, 1.25f))),
            ([("fox scared", "No, you're getting smaller! Quick, into the fridge!")],
                Page(Place.LivingRoom,
                    Friend("fox", -330, Pose.Run, 1.3f).Walks(140, .2f),
                    Snow(-130, .55f, .3f, -1, -40).Moves(340, 0, .2f, 1.4f),
                    Pic("💧", -420, -290, 90),
                    Pic("💧", -560, -300, 70))),
            ([("panda happy", "Ah! Close the door, please.")],
                Page(Place.Kitchen, Cold(), Snow(290, .72f, .5f, 1, -130), Friend("fox", -330, Pose.Shoulders, 1.25f).Feels(Feeling.Tired))),
            ([("mum surprised", "Where has the milk gone?")],
                Page(Place.Kitchen,
                    Cold(),
                    Snow(290, .72f, .8f, 1, -130),
                    Oval(290, 138, 74, 26, Color.White).Edged(4, "#D3E6F6"),
                    Friend("mum", -230, Pose.Head, 1.25f),
                    Friend("fox", -680, Pose.Stand, 1.1f).Feels(Feeling.Shy))));

        // Open, with yoghurts on its shelves.
        static Node Cold() => Group("fridge", 300, 0, 0, 0,
        [
            Box(0, 30, 560, 800, 60, "#EEF4FA", "#C9D6E6").Shaded(14),
            Box(0, 30, 480, 720, 40, "#BFE7FF", "#E6F6FF"),
            Box(0, -140, 480, 18, 6, "#8FBFD8"),
            Box(0, 210, 480, 18, 6, "#8FBFD8"),
            .. new[] { "🥛", "🧀", "🍓", "🥣" }.Select((food, i) => Pic(food, -165 + i * 110, 275, 110)),
            .. new[] { "🥕", "🥒", "🍎", "🥚" }.Select((food, i) => Pic(food, -165 + i * 110, -240, 110)),
        ]);
    }

    public Node V5() => new CardQuizPart().LooksFor(Place.Snow,
        [
            // A hill behind the lake.
            Oval(500, -110, 1300, 520, "#FFFFFF", "#D6E8F7"),
            Pic("🏡", 620, 250, 330),
            Pic("campfire", -430, -260, 200),
            Host(),
        ],
        [
            Spot("steam", PictureOf("steam"), -430, -100, 240, kettle => kettle.Wobbles(6, .1f).Wobbles(6, .6f), Pic("smoke", -400, 110, 230).Comes(.1f).Moves(-360, 260, .2f, 1.6f)),
            Spot("liquid", PictureOf("liquid"), 190, -190, 280, milk => milk, Pic("🐈", -60, -260, 200).Moves(40, -265, .1f, .5f)),
            Spot("solid", 220, 240, 320, 320,
                AsOne(Friend("mouse", 130, Pose.Point, .9f, 110), Pic("🧱", 290, 190, 170)),
                Friend("mouse", 130, Pose.Cheer, .9f, 110).Feels(Feeling.Proud), Pic("🧱", 290, 190, 170), Pic("🧱", 290, 310, 170).Comes(.2f)),
            Spot("freeze", 640, -190, 520, 280,
                Lake(Pic("🦆", 640, -150, 210)),
                Lake(Pic("🦆", 640, -150, 210).Moves(800, -150, .1f, .6f).Moves(480, -150, .8f, .9f).Turns(-360, .8f, .9f).Moves(540, -150, 1.8f, .5f))),
            Spot("above zero", PictureOf("above zero"), 850, 220, 330, _ => Pic("thermometer 9", 850, 220, 330), Pic("rubber-boots", 790, 20, 170).Comes(.2f)),
            Spot("melt", -130, -130, 260, 430,
                Snowman(-130, -330, .8f),
                Oval(-130, -325, 430, 90, "#9ADCF5", "#5CB8E6"), Snowman(-130, -330, .8f, .3f), Pic("☀️", -130, 170, 220).Comes(.1f)),
        ],
        ("Mum's iron breathes white clouds.", "steam"),
        ("You can pour it, and a cat can drink it.", "liquid"),
        ("You can build with it, and it stays as it is.", "solid"),
        ("The duck can't dive! What does the lake do?", "freeze"),
        ("Five degrees! The snow won't stay.", "above zero"),
        ("\"My tummy is a puddle!\" What does he do?", "melt")).Replies(
        "Pfff! Its water turns into steam.",
        "Milk, juice and rain are liquid.",
        "A stone and a spoon are solid, too.",
        "When lakes freeze, ducks must walk.",
        "Yes, above zero. Where are my rubber boots?",
        "Goodbye for now, Snowman!");

    // Only on one side there is still water.
    static Node Lake(Node duck) => AsOne(
        Oval(640, -245, 540, 190, "#F4FBFF", "#BFE1F5"),
        Oval(840, -245, 130, 100, "#6CC0F4", "#3D9BE0"),
        Stroke("M 0 0 L 60 30 L 40 70 M 60 30 L 130 40", 8, "#8FC3E0").At(470, -220),
        duck);

    public Node V6() => SpellThem(
        (Taught("melt", "Melt! My pocket is brown now.", "What does chocolate do in your pocket?"), "ao"),
        (Taught("steam", "Steam! Hello, little cloud.", "It's water, but it flies."), "i"),
        (Taught("heat", "Heat! My fingers are awake again.", "Put your hands over the fire. What do you feel?"), "os"));

    public Node V7()
    {
        static Node Round(Mood mood, Node hero, params IEnumerable<Node> more) => Page(new Backdrop(Place.Snow, mood),
            [
                hero,
                Friend("fox", -620, Pose.Dance, 1),
                Friend("mei", -330, Pose.Sing, 1.05f),
                Friend("bear", 380, Pose.Dance, 1),
                Friend("pip", 680, Pose.Dance, 1),
                .. more,
            ]);
        static Node Here(Node hero, float x, float y) => Group("hero", x, y, 0, 0, hero);
        return Song("mei",
            ("Snowman, snowman, white and round,", Round(Mood.Day, Snowman(20, -330, 1.1f))),
            ("now you're water on the ground.", Round(Mood.Day, Here(Hat(0, 0, 1), 20, -290), Pic("☀️", 20, 320, 230))),
            ("Little drop, the sun is hot:", Round(Mood.Day, Here(Drop(1.1f), 20, -170), Pic("☀️", 20, 330, 230))),
            ("you were here, and now you're not!", Round(Mood.Day, Pic("smoke", 20, -60, 300).Moves(20, 300, 0, 3))),
            ("Little cloud up in the blue,", Round(Mood.Day, Here(Cloud(1), 20, 230))),
            ("take my woolly hat with you!", Round(Mood.Day, Here(Cloud(1), 20, 230), Pic("woolly-hat", -330, 130, 170).Moves(-90, 300, .3f, 1.5f))),
            ("Snow is falling, soft and new.", Round(Mood.Snow, Here(Flake(.9f), 20, 60))),
            ("Snowman, we were missing you!", Round(Mood.Snow, Snowman(20, -330, 1.2f))));
    }

    public Node V8()
    {
        (string Sentence, Node Picture)[] sentences =
        [
            ("If it gets warm, the snowman melts.", AsOne(Pic("☀️", 190, 80, 150), Snowman(-50, -160, .72f, .6f, -1))),
            ("If it gets cold, the water freezes.", AsOne(Pic("lake", -90, -10, 270), Pic("❄️", 170, 50, 200))),
            ("If it gets warm, the ice melts.", AsOne(Pic("🧊", -70, -20, 260), Pic("☀️", 170, 70, 180))),
        ];
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "A wind came, and my sentences are in pieces!",
                Group("told", 0, 0, World.Width, World.Height,
                    [
                        Friend("owl", -430, Pose.Cheer, 1.3f).Feels(Feeling.Surprised),
                        .. new[] { "gets", "If", "warm,", "melts.", "it" }.Select((w, i) => Word(w, 60 + i * 170, 430, 230).Turned(i * 23 - 40).Moves(60 + i * 170, -200 + i % 2 * 130, .1f + i * .15f, 1.4f)),
                    ])),
            ("owl", "They all begin like this: \"If it gets …\" Look at the picture!",
                Group("told", 0, 0, World.Width, World.Height,
                    [
                        Friend("owl", -430, Pose.Point, 1.3f),
                        .. new[] { "If", "it", "gets" }.Select((w, i) => Word(w, 60 + i * 290, 60, 260)),
                    ])),
        ];
        string[] words = ["If", "it", "gets", "warm,", "cold,", "the", "snowman", "ice", "water", "melts.", "freezes."];
        var part = new C11_L06_V8
        {
            descriptionCount = told.Length,
            answer = [.. sentences.Select(s => new StringArray { _subText = s.Sentence.Split(' ') })],
            problems = [.. sentences.Select(s => Ask(s.Sentence))],
        };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        const float width = 216, height = 108;
        part.tran_panel = Later(Group("words", 0, 0, 0, 0, Group("cards", 0, 0, 0, 0,
            InRows(words.Length, 6, width + 14, height + 10, 195, -252).Select((at, i) => Group(words[i], at.X, at.Y, width, height,
            new Shape { Color = Color.White, Radius = 36, Shadow = 8 },
            Later("right", Box(0, 0, width, height, 36, "#C9F2B8", "#9CDD74")),
            Text(words[i], 52, 0, 0, width - 12, height, Color.Black, weight: 800),
            WrongSign(height)).Calls(part.onBtnClick)))));
        part.m_maskTap = [.. SideBySide(7, 176).Select((x, i) => Later(Group($"next {i + 1}",
            195 + x, -62, 150, 56,
            Box(0, 0, 150, 56, 20, Color.Yellow, "#FFB92E"))))];
        return On(Place.Classroom, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. sentences.Select(s => Later(Group("sentence", 0, 0,
                World.Width, World.Height,
                [
                    Host(),
                    Board(),
                    Panel("picture", 195, 190, 620, 370, Color.White, new Springy(), s.Picture),
                    .. SideBySide(7, 176).Select(x => Box(195 + x, -62, 150, 56, 20, "#FFFFFF55")),
                ]))),
            part.tran_panel,
            .. part.m_maskTap,
        ]));

        static Node Word(string word, float x, float y, float width) =>
            Flat(word, x, y, width, width * .5f, Color.White, 36).With(Text(word, width * .34f, 0, 0, width - 10, width * .45f, weight: 800));
    }

    public Node V9() => ClosingWords(Staging.SnowGlobes, Grows.Snowman,
        [
            ("melt", PictureOf("melt")),
            ("freeze", PictureOf("freeze")),
            ("steam", PictureOf("steam")),
            ("heat", PictureOf("heat")),
            ("solid", PictureOf("solid")),
            ("liquid", PictureOf("liquid")),
            ("above zero", PictureOf("above zero")),
        ],
        ("Ice cream does it if Fox talks too long.", "melt"),
        ("Water on a winter night: what does it do?", "freeze"),
        ("The kettle sings. What's in the air?", "steam"),
        ("An ice cube is water, too. But it isn't liquid. What is it?", "solid"),
        ("Soup is. Rain is. A spoon isn't.", "liquid"),
        ("It comes from the sun, and it dries our socks.", "heat"),
        ("The thermometer shows plus five. Where is the red line?", "above zero"),
        ("\"Where has he gone?\" \"Into the river!\" What did he do?", "melt"),
        ("We want to skate tomorrow. What must the lake do tonight?", "freeze"),
        ("If you boil water, what do you get?", "steam"))
        .Ends("panda", "I've missed you all! And my carrot.");
}
