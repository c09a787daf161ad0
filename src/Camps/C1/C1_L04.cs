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
        // Behind twelve windows, six at a time; in one of them lives a cat.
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
        (string Head, float Size, float Feet)[] looks = [("🧔", .66f, -290), ("👩", .58f, -270), ("👦", .52f, -240), ("👧", .52f, -240)];
        var found = kinds.ToDictionary(k => k, _ => new List<Node>());
        part.windows = [.. home.Select((who, i) =>
        {
            var window = Group("window",
                0, 0, 250, 236, new Shape { Color = "#FFE9A8", Bottom = "#FFD27A", Radius = 28, Touchable = false },
                new Mask { Radius = 28 });
            if (who == "cat") window.Add(Figure("🐈", 0, -30, 180).Calls(part.ClickCat));
            else
            {
                var people = found[who];
                var (head, size, feet) = looks[Array.IndexOf(kinds, who)];
                // The light behind whoever is found is the room's own.
                people.Add(window.Add(Group($"{who}-{people.Count}", 0, 0, 250, 236,
                    new Shape { Color = Color.White.Fade(0), Radius = 28 },
                    Friend(head + (who == "man" ? dark[people.Count % 4] : skins[people.Count]), 0, Pose.Stand, size, feet),
                    Curtain(-1, i),
                    Curtain(1, i)).Calls(part.ClickItem, $"{who}-{people.Count}")));
            }
            return Group("wall", 0, 0, 0, 0,
                Flat("frame", 0, 0, 276, 262, Color.White, 36),
                window,
                Flat("sill", 0, -132, 300, 22, Color.White, 10));
        })];
        var house = Panel("house", 150, 60, 1420, 820, "#C8566A", part.windows);
        (part.manObjList, part.womanObjList, part.boyObjList, part.girlObjList) = ([.. found["man"]],
            [.. found["woman"]],
            [.. found["boy"]],
            [.. found["girl"]]);
        // Snow lies on the roof, and before the house.
        var roof = Cut("M -760 60 V -10 Q -400 -70 0 -50 T 760 -10 V 60 Q 720 110 660 60 Q 560 30 500 70 Q 440 120 380 60 H -200 Q -260 110 -330 60 H -560 Q -640 120 -700 60 Z", 0, "#FFFFFF", "#C9DAF6").At(150, 535);
        var drift = Cut("M -1000 200 V 20 Q -600 -60 -100 10 T 1000 -20 V 200 Z", 0, "#FFFFFF", "#B9CCF0").At(0, -400);
        part.gifts = [.. Gifts().Select(Later)];
        return Scene(part, new Backdrop(Place.Street, Mood.Night | Mood.Snow), house, roof,
            Group("outside", -728, -170, 0, 0, [Teddy("asleep", with: Big("💤", 330, 330, 190)).At(0, 0).Sized(500 / Teddys), .. part.gifts]), drift);
    }

    // Teddy sleeps in the snow, and everybody brings something warm.
    static Node[] Gifts() =>
    [
        Pic("woolly-hat", 0, 235, 250).Floating(),
        AsOne(Box(0, 12, 230, 52, 26, "#F2554F", "#C23447"), Box(70, -50, 52, 130, 20, "#F2554F", "#C23447")),
        Pic("🧤", 190, -85, 130).Floating(),
        Pic("🧤", -150, -70, 130).Mirrored().Floating(),
        Pic("🕶️", 0, 118, 170).Floating(),
        Pic("🌹", 205, 0, 150).Floating(),
        Pic("🧦", -120, -165, 150).Floating(),
        Pic("🧦", 110, -175, 150).Floating(),
        Pic("🍪", 0, -60, 100).Floating(),
        Pic("🧸", -20, -165, 170).Floating(),
        Pic("🐦", 0, 345, 120).Floating(),
    ];

    static Node Curtain(int side, int colour)
    {
        var curtain = Flat(side < 0 ? "left curtain" : "right curtain", side * 114, 0, 56, 250, Balloons.Colours[colour * 5 % 6].Lighter(.35f), 18);
        curtain.Touchable = false;
        return curtain;
    }

    public Node V7()
    {
        var scene = On(Place.LivingRoom, Painting());
        // The sheet leans on an easel, and the pots stand on a board.
        scene.Add(AsOne(Plank(-330, 0, 44, 1000).Turned(-7), Plank(740, 0, 44, 1000).Turned(7), Plank(205, -325, 1330, 44))).Index = 0;
        // The brush isn't careful, and Teddy gets a lot of it.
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
        // Only what is to be painted is pale.
        scene.AllBelow<Colourless>().First().Node.Destroy();
        part.splashes = [.. splashes.Select(s => Later(Splash(s.X, s.Y, s.Size, s.Colour)))];
        scene.Add(AsOne(part.splashes)).Index = 3;
        scene.Add(new FiveOnASheet());
        return scene;
    }

    internal static Node Splash(float x, float y, float size, Color colour)
    {
        var splash = Pic(WhiteSplash, x, y, size, new PopUp()).Turned(x).Floating();
        splash.Get<Picture>()!.Color = colour;
        return splash;
    }

    static Node Painting() => new C1_L04_V7_new { leads = Teddy("asleep", with: Big("💤", 300, 330, 190)).At(-745, -150).Sized(480 / Teddys) }.Picture(Place.Hills,
        [
            Pic("🌳", -360, 180, 500),
            Pic("🌴", 800, 160, 470),
            Cord(Color.White, 7, new(-230, 370), new(270, 350), new(800, 290)),
            Pic("scenery/bush", -110, 50, 380).Floating(),
            Flat("vegetable bed", 30, -130, 560, 60, "#A8784E", 30),
            Oval(640, -105, 420, 100, "#8FD8FF", "#4FA9EC"),
        ],
        // Five at a time, all of them large.
        ("🥕", "Paint the carrot orange.", 0, 0, 290),
        ("🐳", "Paint the whale blue.", 480, 20, 360),
        ("🐸", "Paint the frog green.", 820, -30, 260),
        ("🍎", "Paint the apple red.", -340, 230, 280),
        ("🍌", "Paint the banana yellow.", 760, 250, 270),
        ("🍇", "Paint the grapes purple.", -350, 230, 290),
        ("🦊", "Paint Fox orange.", -40, 60, 390),
        ("🚙", "Paint the car blue.", 400, 60, 410),
        ("📗", "Paint the book green.", 790, -20, 270),
        ("🍓", "Paint the strawberry red.", -350, -50, 230),
        ("⭐", "Paint the star yellow.", -60, 270, 280),
        ("🍆", "Paint the aubergine purple.", 40, -20, 300),
        ("🧡", "Paint the heart orange.", 290, 270, 270),
        ("🌻", "Paint the flower yellow.", 430, -20, 330),
        ("👖", "Paint the jeans blue.", 720, 220, 330));
}
