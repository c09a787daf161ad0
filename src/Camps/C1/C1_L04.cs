using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Six to ten, men and women, and a feather.</summary>
public sealed partial class C1_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Tickle, tickle, achoo!", "🪶");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Bedroom,
        Place.Sea,
        Place.Garden,
        Place.Mountains,
        Place.Street,
        Place.LivingRoom,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "pip", "teddy"];

    public override Word[] Words =>
    [
        new("six", "6️⃣"),
        new("seven", "7️⃣"),
        new("eight", "8️⃣"),
        new("nine", "9️⃣"),
        new("ten", "🔟"),
        new("man", "👨🏻"),
        new("woman", "👩🏻"),
        new("hand", "✋"),
    ];

    public override Phrase[] Phrases => [("Tickle his foot!", "🦶"), "Eight women.", "Ten fingers on my hands."];

    public Node V6()
    {
        var part = new C1_L04_V6 { clipNumberList = Spoken(Counting.Numbers[..5]), clipGood = Spoken("Good!") };
        Tell(part, "Who is at home? Find five men.", "Find one woman.", "Find two boys.", "Find three girls.");
        // Behind twelve windows; in one of them lives a cat.
        string[] home =
        [
            "man",
            "girl",
            "man",
            "boy",
            "girl",
            "man",
            "woman",
            "man",
            "cat",
            "boy",
            "girl",
            "man",
        ], kinds = ["man", "woman", "boy", "girl"];
        (string Head, float Size, float Feet)[] looks = [("🧔", .5f, -232), ("👩", .5f, -232), ("👦", .42f, -205), ("👧", .42f, -205)];
        var found = kinds.ToDictionary(k => k, _ => new List<Node>());
        var house = Panel("house", 150, 60, 1420, 820, "#C8566A", home.Select((who, i) =>
        {
            var (x, y) = (-510 + i % 4 * 340, 262 - i / 4 * 262);
            var window = Group("window",
                x, y, 250, 236, new Shape { Color = "#FFE9A8", Bottom = "#FFD27A", Radius = 28, Touchable = false },
                new Mask { Radius = 28 });
            if (who == "cat") window.Add(Figure("🐈", 0, -30, 180).Calls(part.ClickCat));
            else
            {
                var people = found[who];
                var (head, size, feet) = looks[Array.IndexOf(kinds, who)];
                // The light behind whoever is found is the room's own.
                people.Add(window.Add(Group($"{who}-{people.Count}", 0, 0, 250, 236,
                    new Shape { Color = Color.White.Fade(0), Radius = 28 },
                    Friend(head + skins[people.Count], 0, Pose.Stand, size, feet),
                    Curtain(-1, i),
                    Curtain(1, i)).Calls(part.ClickItem, $"{who}-{people.Count}")));
            }
            return Group("wall", 0, 0, 0, 0,
                Flat("frame", x, y, 276, 262, Color.White, 36),
                window,
                Flat("sill", x, y - 132, 300, 22, Color.White, 10));
        }));
        (part.manObjList, part.womanObjList, part.boyObjList, part.girlObjList) = ([.. found["man"]],
            [.. found["woman"]],
            [.. found["boy"]],
            [.. found["girl"]]);
        // Snow lies on the roof, and before the house.
        var roof = Cut("M -760 60 V -10 Q -400 -70 0 -50 T 760 -10 V 60 Q 720 110 660 60 Q 560 30 500 70 Q 440 120 380 60 H -200 Q -260 110 -330 60 H -560 Q -640 120 -700 60 Z", 0, "#FFFFFF", "#C9DAF6").At(150, 535);
        var drift = Cut("M -1000 200 V 20 Q -600 -60 -100 10 T 1000 -20 V 200 Z", 0, "#FFFFFF", "#B9CCF0").At(0, -400);
        part.snowman = [.. Snowman().Select(Later)];
        return Scene(part, new Backdrop(Place.Street, Mood.Night | Mood.Snow), house, roof,
            Friend("fox", -850, Pose.Stand, 1.25f, -440).Wears(Clothes.Scarf | Clothes.Gloves), Group("snowman", -650, -400, 0, 0, part.snowman).Sized(.72f), drift);
    }

    // From the lowest ball up to the hat, and then whatever else he wants.
    static Node[] Snowman() =>
    [
        Ball(0, 136, 290),
        Ball(0, 336, 230),
        Ball(0, 500, 180),
        AsOne(new[] { -34, 34 }.Select(x => Oval(x, 525, 22, 28, "#2B2440"))),
        Cut("M 0 -16 Q 70 0 120 14 Q 60 26 0 18 Z", 6, "#FF9A3D", "#E56B1F").At(0, 495),
        Pic("🎩", 0, 620, 200).Floating(),
        Box(0, 414, 190, 44, 22, "#F2554F", "#C23447"),
        Stroke("M 0 0 L 120 -90 M 80 -60 L 84 -110", 14, "#8A5A3C").At(90, 355),
        Stroke("M 0 0 L -120 -90 M -80 -60 L -84 -110", 14, "#8A5A3C").At(-90, 355),
        AsOne(new[] { 376, 326, 276 }.Select(y => Oval(0, y, 26, 26, "#5B6FD8"))),
        Pic("🐦", 190, 500, 130).Floating(),
    ];

    static Node Ball(float x, float y, float size) => Oval(x, y, size, size * .94f, "#FFFFFF", "#C6D6F5");

    static Node Curtain(int side, int colour)
    {
        var curtain = Flat(side < 0 ? "left curtain" : "right curtain", side * 100, 0, 84, 250, Balloons.Colours[colour * 5 % 6].Lighter(.35f), 18);
        curtain.Touchable = false;
        return curtain;
    }

    public Node V7()
    {
        var scene = On(Place.LivingRoom, Painting());
        // The sheet leans on an easel, and the pots stand on a board.
        scene.Add(AsOne(Plank(-330, 0, 44, 1000).Turned(-7), Plank(740, 0, 44, 1000).Turned(7), Plank(205, -325, 1330, 44))).Index = 0;
        // Pip isn't careful.
        (float X, float Y, float Size, Color Colour)[] splashes =
        [
            (-640, 330, 190, Color.Orange),
            (-850, -380, 230, Color.Blue),
            (-700, -130, 150, Color.Green),
            (860, -330, 260, Color.Red),
            (-880, 210, 240, Color.Yellow),
            (-560, -440, 210, Color.Purple),
            (-790, -200, 130, Color.Orange),
            (700, -440, 230, Color.Blue),
            (-690, 200, 170, Color.Green),
            (-900, -60, 210, Color.Red),
            (-660, 70, 110, Color.Yellow),
            (890, -170, 190, Color.Purple),
            (-800, 360, 160, Color.Orange),
            (-760, -260, 120, Color.Yellow),
            (-810, 95, 120, Color.Blue),
        ];
        var part = scene.Get<C1_L04_V7>()!;
        part.splashes = [.. splashes.Select(s => Later(Splash(s.X, s.Y, s.Size, s.Colour)))];
        scene.Add(AsOne(part.splashes)).Index = 2;
        return scene;
    }

    static Node Splash(float x, float y, float size, Color colour)
    {
        var splash = Pic(WhiteSplash, x, y, size, new PopUp()).Turned(x).Floating();
        splash.Get<Picture>()!.Color = colour;
        return splash;
    }

    static Node Painting() => new C1_L04_V7_new().Picture(Place.Hills,
        [
            Pic("🌳", -360, 180, 500),
            Pic("🌴", 800, 160, 470),
            Cord(Color.White, 7, new(-230, 370), new(270, 350), new(800, 290)),
            Pic("scenery/bush", -110, 50, 380).Floating(),
            Pic("bench", 200, 30, 270),
            Flat("vegetable bed", 30, -130, 560, 60, "#A8784E", 30),
            Oval(640, -105, 420, 100, "#8FD8FF", "#4FA9EC"),
        ],
        ("🥕", "Paint the carrot orange.", -170, -80, 140),
        ("🐳", "Paint the whale blue.", 590, -50, 210),
        ("🐸", "Paint the frog green.", 810, -85, 150),
        ("🍎", "Paint the apple red.", -290, 290, 135),
        ("🍌", "Paint the banana yellow.", 800, 240, 160),
        ("🍇", "Paint the grapes purple.", -430, 190, 135),
        ("🦊", "Paint Fox orange.", -110, 90, 190),
        ("🚙", "Paint the car blue.", 420, 100, 200),
        ("📗", "Paint the book green.", 200, 85, 130),
        ("🍓", "Paint the strawberry red.", 140, -85, 130),
        ("⭐", "Paint the star yellow.", 20, 340, 150),
        ("🍆", "Paint the aubergine purple.", -15, -80, 140),
        ("🧡", "Paint the heart orange.", 250, 320, 150),
        ("🌻", "Paint the flower yellow.", 350, -70, 190),
        ("👖", "Paint the jeans blue.", 560, 270, 170));

    // It is Teddy's birthday, and he is as large as the day he slept in the meadow.
    public Node V8()
    {
        const float x = 20, y = -40, size = 760;
        var part = new C1_L04_V8();
        static Node Number(int number, float x, float y)
        {
            Node Floating() => AsOne(Balloons.Full(Balloons.Colours[number % 6], x, y, 190, $"{number}"));
            return Kit.Spot("", x, y, 180, 230, Floating(), Floating().Bobs(0, 60, .1f, .3f).Bobs(0, 60, .8f, .3f)).Nearer(1.6f);
        }
        static Node Guest(Sprite who, float x, float size) => Kit.Spot("",
            x, -130, 230, 420,
            Friend(who.Name, x, size: size),
            Friend(who.Name, x, Pose.Dance, size).Feels(Feeling.Laughs)).Nearer(1.6f);
        // Each part of him gets something that stays.
        static Node Part(string name, float width, float zoom, Func<Vector2, Node> gets)
        {
            var (_, right, up) = places.First(p => p.Name == name);
            Vector2 at = new(x + right * size, y + up * size);
            return Kit.Spot("", at.X, at.Y, width, 130, AsOne(), gets(at)).Nearer(zoom);
        }
        var teddy = AsOne(Pic("soft light", x, y, 1300).Floating(), Pic("🧸", x, y, size), Pic("🎁", x - .42f * size, y - .2f * size, 230).Floating());
        return On(Place.Party, WithCounter(part.LooksFor(part.ClickItem, AsOne(), [teddy],
            ("Seven, eight! Where is number eight?", Number(8, -820, 250)),
            ("Say hello! Wave your hand!", Part("hand", 150, 1.6f, at => Pic("🎈", at.X + 20, at.Y + 130, 260).Wobbles(20, .1f).Wobbles(20, .8f))),
            ("Five … and one more! Touch it.", Number(6, -600, 290)),
            ("Where is the woman?", Guest("👩🏻", 560, .66f)),
            ("Ten fingers on my hands! Which number?", Number(10, -380, 250)),
            ("Achoo! Where is the nose?", Part("nose", 150, 1.35f, at => AsOne(
                Pic("🍓", at.X, at.Y, 130).Wobbles(20, .1f),
                Pic("💨", at.X - 190, at.Y - 40, 200).Comes(.3f).Leaves(1.5f)))),
            ("Six … and what comes next?", Number(7, 355, 200)),
            ("And where is the man?", Guest("🧔🏻", 810, .72f)),
            ("And what comes before ten?", Number(9, 620, 250)),
            ("Tickle, tickle! Where is the foot?", Part("foot", 170, 1.6f, at => Pic(Feather, at.X - 190, at.Y - 30, 330).Wobbles(20, .1f).Wobbles(20, .8f)))),
            part, Grows.Cake)).Bare();
    }
}
