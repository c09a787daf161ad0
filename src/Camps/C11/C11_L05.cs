using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Mei and Jun swap their lunches until each has the other's. Zarir thinks that he wins.</summary>
public sealed class C11_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Swap your lunch!", "🍱");

    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Kitchen,
        Place.Kitchen,
        Place.Playground,
        Place.Shop,
        Place.Park,
        Place.Shop,
        Place.Sea,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "rabbit", "mum", "fox", "owl", "bear", "panda", "pip", "jun"];

    public override Word[] Words =>
    [
        new("lunch box", LunchBox),
        new("crisps", Chips),
        new("vitamins", Vitamins),
        new("energy", Energy),
        new("junk food", JunkFood),
        new("sugar cube", SugarCube),
        new("instead", Instead),
    ];

    public override Phrase[] Phrases => ["Must I eat my vegetables?", "Yes, you must.", "If you give me your apple, I'll give you my orange."];

    public override Phrase[] Tale => ["Mei and Jun don't like their lunch.", "They swap it thing by thing, until each has the other one's box."];

    const string LunchBox = "🍱", Chips = "crisps", Vitamins = "fruit with letters", Energy = "Rabbit with lightning", JunkFood = "tray of fast food";
    const string SugarCube = "white cube", Instead = "apple for a cake";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Vitamins, () =>
        [
            Pic("🍊", -110, 70, 380),
            Pic("🫑", 130, -90, 370),
            Text("C", 170, -110, 40, 200, color: Color.White, weight: 800),
            Text("A", 150, 130, -110, 200, color: Color.White, weight: 800),
        ]);
        Sprite.Paint(Energy, () =>
        [
            Friend("rabbit", 0, Pose.Jump, 1.15f, -230),
            Pic("⚡", -220, 100, 150),
            Pic("⚡", 220, 140, 150),
            Pic("⚡", 230, -130, 120),
            Pic("⚡", -230, -130, 120),
        ]);
        Sprite.Paint(JunkFood, () =>
        [
            Box(0, -170, 590, 100, 40, "#E5484D", "#B52D39"),
            Pic("🍟", 160, 60, 280),
            Pic("🥤", -210, 60, 290),
            Pic("🍔", -10, -60, 310),
        ]);
        Sprite.Paint(SugarCube, () =>
        [
            Cut("M -210 -130 L 0 -230 L 210 -130 L 0 -30 Z", 14, "#FFFFFF", "#F1F6FC"),
            Cut("M -210 -130 L 0 -30 L 0 220 L -210 120 Z", 14, "#D3E0EE", "#B4C7DC"),
            Cut("M 210 -130 L 0 -30 L 0 220 L 210 120 Z", 14, "#EAF1F8", "#CFDDEC"),
        ]);
        Sprite.Paint(Instead, () =>
        [
            Pic("🍰", -160, 140, 250),
            Box(-160, 140, 34, 300, 17, Color.Red).Turned(45),
            Box(-160, 140, 34, 300, 17, Color.Red).Turned(-45),
            Pic("🍎", 80, -70, 410),
        ]);
    }

    const float Rim = -285, FirstFood = -180;

    // Seen from above: three places for food, and some of them may be empty.
    static Node LunchBoxOf(string name, float x, params IReadOnlyList<Sprite?> food) => Group("lunch box", x, Rim, 0, 0,
    [
        Box(0, 0, 610, 300, 60, name == "Mei" ? "#FF9EB8" : "#8FD0FF", name == "Mei" ? "#F2647A" : "#3D9BFF").Shaded(12),
        .. food.Select((_, i) => Box(FirstFood * (1 - i), 28, 172, 206, 34, "#FFFDF6", "#F3E7D2")),
        Text(name, 50, 0, -112, 300, 60, Color.White, weight: 800),
        .. food.Select((f, i) => f is null ? AsOne() : Pic(f, FirstFood * (1 - i), 28, 168)),
    ]);

    static Node Lid(string name, float x) => Group("lid", x, Rim + 28, 0, 0,
        Box(0, 0, 590, 230, 50, name == "Mei" ? "#FFC3D2" : "#BFE4FF", name == "Mei" ? "#FF8FAC" : "#6DBBFF").Shaded(14),
        Pic(name == "Mei" ? "🌸" : "🚀", 0, 0, 150));

    static Node Table() => Box(0, -350, 2000, 440, 0, "#EBC294", "#CF9A62").Shaded(10);

    // Both children sit behind their boxes. What changes places moves over the table.
    static Shot Lunch(string who, string line, Node mei, Node jun, Sprite?[] hers, Sprite?[] his, Node? pip = null, params IEnumerable<Node> moves) =>
        new(Place.SchoolYard) { Lines = [(who, line, [mei, jun, pip ?? AsOne(), Table(), LunchBoxOf("Mei", -330, hers), LunchBoxOf("Jun", 330, his), .. moves])] };

    // From one box into the other, to the same place.
    static Node Swapped(Sprite food, int place, bool toMei, float after)
    {
        var (mei, jun) = (-330 + FirstFood * (1 - place), 330 + FirstFood * (1 - place));
        return Pic(food, toMei ? jun : mei, Rim + 28, 168).Moves(toMei ? mei : jun, Rim + 28, after, 1);
    }

    static Node Mei(Pose pose = Pose.Stand,
        Sprite? holds = null, Feeling feeling = Feeling.None) => Friend("mei", -330, pose, 1.15f, -175, holds).InAHole().Feels(feeling);
    static Node Jun(Pose pose = Pose.Stand,
        Sprite? holds = null, Feeling feeling = Feeling.None) => Friend("jun", 330, pose, 1.15f, -175, holds).InAHole().Feels(feeling);

    public Node V1()
    {
        static Node Pip(Pose pose) => Friend("pip", 790, pose, 1, -130).InAHole();
        return new C11_L50_V1().Tells(
            Lunch("mei", "Rice and an egg. Again!", Mei(Pose.Stand, null, Feeling.Bored), Jun(), ["🍚", "🥚", "🥕"], ["🍜", "🍎", "🥒"]),
            Lunch("jun", "Noodles and an apple. Always noodles!", Mei(), Jun(Pose.Head, null, Feeling.Bored), ["🍚", "🥚", "🥕"], ["🍜", "🍎", "🥒"]),
            Lunch("mei", "If you give me your apple, I'll give you my egg.", Mei(Pose.Hold, "🥚"), Jun(Pose.Think), ["🍚", null, "🥕"], ["🍜", "🍎", "🥒"]),
            Lunch("jun", "Here! An egg is much better.", Mei(Pose.Clap), Jun(Pose.Hold, "🥚"), ["🍚", null, "🥕"], ["🍜", null, "🥒"],
                null, Swapped("🍎", 1, true, .3f)),
            Lunch("mei hungry", "Your noodles look good, too.", Mei(Pose.Point), Jun(Pose.Think), ["🍚", "🍎", "🥕"], ["🍜", "🥚", "🥒"]),
            Lunch("jun", "If I get your rice, you can have them.", Mei(Pose.Cheer), Jun(Pose.Clap), [null, "🍎", "🥕"], [null, "🥚", "🥒"],
                null, Swapped("🍚", 0, false, .3f), Swapped("🍜", 0, true, 1)),
            Lunch("mei", "And my carrot for your cucumber?", Mei(Pose.Hold, "🥕"), Jun(Pose.Hold, "🥒"), ["🍜", "🍎", null], ["🍚", "🥚", null]),
            Lunch("jun", "Yes! And my spoon for your chopsticks.", Mei(Pose.Hold, "🥢"), Jun(Pose.Hold, "🥄"), ["🍜", "🍎", "🥒"], ["🍚", "🥚", "🥕"]),
            Lunch("pip", "What about the lids?", Mei(), Jun(), ["🍜", "🍎", "🥒"], ["🍚", "🥚", "🥕"], Pip(Pose.Think)),
            Lunch("mei", "Of course! Yours is nicer.", Mei(Pose.Cheer), Jun(Pose.Clap), ["🍜", "🍎", "🥒"], ["🍚", "🥚", "🥕"],
                Pip(Pose.Head), Lid("Mei", -330).Moves(330, Rim + 28, .4f, 1.2f), Lid("Jun", 330).Moves(-330, Rim + 28, .4f, 1.2f)),
            Lunch("jun yummy", "Mmm! That's the best lunch of the year!", Mei(Pose.Eat, "🍜"), Jun(Pose.Eat, "🍚"), [null, "🍎", "🥒"], [null, "🥚", "🥕"],
                Pip(Pose.Stand)),
            new Shot(Place.SchoolYard)
            {
                Lines =
                [
                    ("pip", "Jun, you're eating Mei's lunch. All of it.",
                    [
                        Friend("pip", -560, Pose.Point, 1.25f, -175).InAHole(),
                        Friend("jun", 200, Pose.Eat, 1.25f, -175, "🍚").InAHole().Feels(Feeling.Surprised),
                        Friend("mei", 720, Pose.Mouth, 1.1f, -175).InAHole(),
                        Table(),
                        LunchBoxOf("Mei", 200, null, "🥚", "🥕"),
                    ]),
                ],
            },
            new Shot(Place.SchoolYard)
            {
                Lines =
                [
                    ("mei laughs", "Tomorrow we'll swap chairs instead!",
                    [
                        Pic("🪑", -330, -180, 360),
                        Pic("🪑", 330, -180, 360),
                        Friend("mei", -330, Pose.Sit, 1.15f, -290).Moves(330, -290, 1, 1.2f),
                        Friend("jun", 330, Pose.Sit, 1.15f, -290).Moves(-330, -290, 1, 1.2f),
                        Friend("pip", 800, Pose.Laugh, 1),
                    ]),
                ],
            });
    }

    static Node Cane(float x, float y) => AsOne(
        Box(x, y, 800, 56, 22, "#A8E36B", "#5DAE3C").Shaded(6),
        Box(x - 270, y, 14, 62, 7, "#4C9432"),
        Box(x + 270, y, 14, 62, 7, "#4C9432"),
        Pic("🌿", x + 390, y + 50, 130));

    // At the other side of the table.
    static Node Behind(string who, float x, Pose pose) => Friend(who, x, pose, .9f, -150).InAHole();

    public Node V2() => new IntroTestPart().Asks(
        [
            ("rabbit",
                "I ate a banana, and now I have energy!",
                Page(Place.Kitchen,
                    Friend("rabbit", 60, Pose.Jump, 1.3f),
                    Pic("⚡", -260, 180, 190),
                    Pic("⚡", 380, 200, 190),
                    Pic("banana-skin", 560, -270, 230))),
            ("bear tired",
                "I had junk food all day. I can't get up.",
                Page(Place.LivingRoom, Friend("bear", 0, Pose.Lie, 1.5f), Pic(JunkFood, 640, -190, 350), Pic("🍟", -620, -240, 200))),
            ("mum",
                "This is full of vitamins. They help us to stay well.",
                Page(Place.Kitchen, Friend("mum", -330, Pose.Point, 1.3f), Pic(Vitamins, 310, -20, 620))),
            ("panda", "My lunch box is too short.",
                Page(Place.Kitchen,
                    Friend("panda", -330, Pose.Head, 1.3f),
                    Kit.Table(330, Ground, 900, 190),
                    Box(330, 50, 460, 200, 40, "#FFC3D2", "#FF9EB8").Shaded(12),
                    Cane(330, 70),
                    Cane(350, 20),
                    Box(330, -70, 480, 140, 40, "#FF9EB8", "#F2647A").Shaded(12))),
        ],
        [Kit.Table(330, Ground, 1160, 190)],
        [
            Spot("energy", -580, -70, 330, 560,
                AsOne(Friend("rabbit", -580, Pose.Jump, .9f), Pic("⚡", -740, 160, 120), Pic("⚡", -420, 190, 120)),
                Friend("rabbit", -580, Pose.Jump, .9f).Feels(Feeling.Laughs).Moves(-300, -200, .1f, .4f).Moves(-580, Ground, .5f, .4f).Moves(-700, -220, .9f, .4f).Moves(-580, Ground, 1.3f, .4f),
                Pic("⚡", -740, 160, 120).Wobbles(20, .1f),
                Pic("⚡", -420, 190, 120).Wobbles(20, .4f)),
            Spot("junk food", -40, -20, 320, 300,
                Pic(JunkFood, -40, -20, 310),
                Behind("bear", -40, Pose.Stand).Feels(Feeling.Tired).Comes(.1f), Pic(JunkFood, -40, -85, 180)),
            Spot("vitamins", 330, -10, 320, 300,
                Pic(Vitamins, 330, -10, 320),
                Behind("mum", 330, Pose.Cheer).Comes(.1f), Pic(Vitamins, 330, -75, 190).Wobbles(8, .3f).Wobbles(8, .9f)),
            Spot("lunch box", 700, -50, 300, 260,
                Pic(LunchBox, 700, -50, 290),
                Behind("panda", 700, Pose.Cheer).Comes(.1f), Pic(LunchBox, 700, -85, 200).Bobs(0, 40, .4f)),
        ],
        ("Rabbit can't sit still today! What has she got?", "energy", "Yes. Bananas are little batteries.", ""),
        ("It's fast and fat, and Bear is sorry now.", "junk food", "Right. Poor tummy!", ""),
        ("We can't see them, but they're in fruit.", "vitamins", "Right! Oranges have lots.", ""),
        ("What does Panda carry to school?", "lunch box", "Yes. A suitcase would be a better lunch box!", ""));

    public Node V3()
    {
        static Node Plate(float x) => AsOne(
            Oval(x, -300, 330, 130, Color.White, "#DCE6F0").Shaded(8),
            Oval(x, -296, 220, 76, "#F4F8FC", "#E6EEF6"),
            Pic("🍴", x + (x < 0 ? -230 : 230), -300, 130));
        static Node Pot(bool isOpen, float x = 130) => Group("pot", x, -190, 0, 0,
            [
                .. isOpen ? new[] { Pic("🥦", -90, 60, 170), Pic("🥦", 20, 90, 190), Pic("🫛", 110, 50, 150) } : [],
                Box(0, -20, 400, 160, 50, "#C3CEDC", "#8E9DB3"),
                isOpen ? AsOne() : Cut("M -210 0 Q 0 -170 210 0 Z", 16, "#DDE5EE", "#A9B7C9").At(0, 66),
            ]);
        static (string, string, Node[]) Meal(string who,
            string line, Node jun, Node mum, Node? grandpa,
            params Node[] food) => (who, line, [jun, mum, grandpa ?? Pic("🪑", 620, -70, 380), Table(), Plate(-330), Plate(600), .. food]);
        static Node J(Pose pose,
            Sprite? holds = null, Feeling f = Feeling.None, float y = -230) => Friend("jun", -330, pose, 1.15f, y, holds).Feels(f);
        static Node M(Pose pose, Sprite? holds = null) => Friend("mum", 130, pose, 1.1f, -250, holds);
        static Node G(Pose pose, Sprite? holds = null, Feeling f = Feeling.None) => Friend("grandpa", 560, pose, 1.15f, -230, holds).Feels(f);

        return new C11_L05_V3 { yesyoumust = Spoken("Yes, you must.", "mum") }.Tells(
            new Shot(Place.Kitchen)
            {
                Lines =
                [
                    ("jun hungry", "I'm hungry! Where's the cake?",
                        [Fridge(560, Ground, "🥛", "🥕", "🧀"), Friend("jun", 200, Pose.Head, 1.2f), Friend("mum", -560, Pose.Cook, 1.15f)]),
                    ("mum", "Lunch comes first, young man.",
                        [Friend("mum", -430, Pose.Cook, 1.25f), Friend("jun", 440, Pose.Shoulders, 1.25f).Feels(Feeling.Sad)]),
                    ("jun", "Must I eat my vegetables?",
                        [Friend("mum", -430, Pose.Point, 1.2f), Friend("jun", 330, Pose.Nose, 1.3f), Pic("🥦", 20, -200, 260)]),
                ],
            },
            new Shot(Place.Kitchen)
            {
                Lines =
                [
                    ("mum", "Yes, you must. They give you vitamins.",
                    [
                        Friend("mum", -480, Pose.Point, 1.25f),
                        Friend("jun", 760, Pose.Think, 1.15f),
                        Kit.Table(250, Ground, 760, 190),
                        Pic("🥕", 70, 10, 350),
                        Pic("🫛", 410, -15, 300),
                        Text("A", 130, 80, 0, 150, color: Color.White, weight: 800),
                        Text("C", 120, 410, -15, 150, color: Color.White, weight: 800),
                    ]),
                    ("jun", "And must I drink the milk?", [Friend("jun", 200, Pose.Hold, 1.35f, holds: "🥛"), Friend("mum", -380, Pose.Stand, 1.25f)]),
                ],
            },
            new Shot(Place.Kitchen)
            {
                Lines =
                [
                    ("mum", "Yes, you must. It makes strong bones.",
                    [
                        Friend("mum", -330, Pose.Cheer, 1.3f),
                        Friend("jun", 400, Pose.Drink, 1.3f, holds: "🥛"),
                    ]),
                    ("jun", "Must I wash this?", [Friend("jun", 160, Pose.Hold, 1.35f, holds: "🍎"), Friend("mum", -420, Pose.Stand, 1.25f)]),
                ],
            },
            new Shot(Place.Kitchen)
            {
                Lines =
                [
                    ("mum", "Yes, you must. Forty hands have touched it!",
                        [
                            Pic("🍎", 260, 10, 640),
                            .. InRows(6, 3, 150, 190, 260, -40).Select((at, i) => Pic("hand #7A2330", at.X, at.Y, 120).Turned(i * 37)),
                            Friend("mum", -430, Pose.Wash, 1.25f),
                        ]),
                    Meal("jun", "Must I wait for Grandpa?", J(Pose.Think), M(Pose.Stand), null, Pot(false, 60)),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    Meal("mum", "Yes, you must. We eat together.",
                        J(Pose.Shoulders, null, Feeling.Sad),
                        M(Pose.Point),
                        null,
                        Pot(false, 60)),
                    Meal("jun",
                        "Something is singing. Oh, it's my tummy.",
                        J(Pose.Listen, null, Feeling.Hungry),
                        M(Pose.Laugh),
                        null,
                        Pot(false, 60),
                        Pic("🎵", -560, 60, 130),
                        Pic("🎶", -620, -90, 140)),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    Meal("grandpa", "Hello! What's under that lid?", J(Pose.Wave), M(Pose.Stand), G(Pose.Point), Pot(false)),
                    Meal("mum",
                        "Broccoli, beans and more broccoli.",
                        J(Pose.Shoulders),
                        M(Pose.Cheer),
                        G(Pose.Stand, null, Feeling.Surprised),
                        Pot(true)),
                    Meal("grandpa", "Jun … must I eat that?", J(Pose.Listen), M(Pose.Stand), G(Pose.Mouth, null, Feeling.Worried), Pot(true)),
                    Meal("jun", "Yes, Grandpa, you must!", J(Pose.PointUp, null, Feeling.Proud, -130), M(Pose.Laugh), G(Pose.Head), Pot(true)),
                    Meal("grandpa", "But I'm seventy-two!", J(Pose.Laugh), M(Pose.Stand), G(Pose.Shoulders, null, Feeling.Sad), Pot(true)),
                    Meal("jun", "Then it's high time.", J(Pose.Hold, "🍴"), M(Pose.Laugh), G(Pose.Stand, null, Feeling.Worried), Pot(true)),
                    Meal("mum", "One, two, three, and bite!", J(Pose.Clap), M(Pose.PointUp), G(Pose.Eat, "🥦"), Pot(true)),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    Meal("grandpa", "Hm! They're like little trees.", J(Pose.Eat, "🥦"), M(Pose.Clap), G(Pose.Eat, "🥦", Feeling.Yummy), Pot(true)),
                    ("jun", "I'm a dinosaur, and I've eaten a forest!",
                        [
                            Pic("🦖", -330, 60, 860).Lit("#4A5478"),
                            Friend("jun", 60, Pose.Shout, 1.45f),
                            Pic("🥦", -560, -250, 230),
                            Pic("🥦", -330, -270, 190),
                            Pic("🥦", 360, -260, 210),
                            Friend("grandpa", 720, Pose.Laugh, 1.1f),
                        ]),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    ("mum", "And here's the cake.",
                        [
                            Friend("mum", 0, Pose.Hold, 1.35f, holds: "🎂"),
                            Friend("jun", -520, Pose.Cheer, 1.2f),
                            Friend("grandpa", 560, Pose.Stand, 1.2f),
                        ]),
                    Meal("grandpa", "Must I eat the cake, too?",
                        J(Pose.Listen),
                        M(Pose.Laugh),
                        G(Pose.Shoulders, null, Feeling.Tired),
                        Pic("🎂", 330, -140, 280)),
                    Meal("jun",
                        "No, Grandpa. I'll do it instead!",
                        J(Pose.Pull, null, Feeling.Happy).AtIt(),
                        M(Pose.Laugh),
                        G(Pose.Cheer, null, Feeling.Surprised),
                        Pic("🎂", 330, -140, 280).Moves(-100, -140, .3f, 1)),
                ],
            });
    }

    public Node V4() => Dialogue(
        ("fox", "Crisps! Do you want one, Rabbit?", "crisps at -270 -270 size 0.9"),
        ("rabbit 🥕", "Try this instead. It's loud, too!", "fox surprised"),
        ("fox eats 🥕", "Crunch! … That's louder than crisps!", "rabbit claps"),
        ("rabbit eats 🥕", "Crunch, crunch!", "fox eats 🥕"),
        ("owl comes ears", "Must you eat so loudly?", "fox eats 🥕, rabbit eats 🥕"),
        ("fox happy 🥕", "Yes, we must! It's full of vitamins!", "owl ears, rabbit laughs"));

    public Node V5()
    {
        static Node Tower(float x, int cubes) => Group("tower",
            x, -300, 0, 0,
            Enumerable.Range(0, cubes).Select(i => Box(i % 2 * 16 - 8, 32 + i * 62, 74, 62, 10, Color.White, "#D9E4EF").Edged(3, "#B7C6D6")));
        static Node Nothing() => AsOne();
        static Shot One(Place where, string who, string line, params Node[] shows) => new(where) { Lines = [(who, line, shows)] };
        // The answer takes the place of the question.
        static Shot Two(Place where,
            string who, string line, Node asks, Node answers,
            params Node[] shows) => new(where, Nothing(), asks, Later(answers)) { Lines = [(who, line, shows)] };
        var shots = new[]
        {
            One(Place.Shop, "owl",
                "Sugar likes to hide. Let's find it!",
                Friend("owl", -60, Pose.Hold, 1.35f, holds: "🔦"),
                Friend("fox", 560, Pose.Eyes, 1.2f),
                Friend("rabbit", -640, Pose.Think, 1.1f)),
            Two(Place.Shop, "owl", "What's in this lemonade?",
                Pic("🥤", 330, -60, 560),
                Group("answer", 330, Ground, 0, 0, Pic("🥤", -130, 265, 560), Tower(230, 9).At(230, 0)),
                Friend("owl", -330, Pose.Think, 1.3f)),
            One(Place.Shop, "fox surprised",
                "Nine sugar cubes! I couldn't see even one!",
                Friend("fox", -200, Pose.Head, 1.3f),
                Tower(330, 9),
                Friend("owl", 740, Pose.Point, 1.1f)),
            Two(Place.Kitchen, "owl", "And how many are in water?",
                Pic("glass of water", 330, Ground + 290, 620),
                Group("answer", 330, Ground, 0, 0, Pic("glass of water", 0, 290, 620), Text("0", 260, 0, 250, 300, color: "#1F5FA8", weight: 800)),
                Friend("owl", -430, Pose.Point, 1.3f)),
            One(Place.Kitchen, "fox",
                "None! Not even a baby sugar cube.",
                Friend("fox", -80, Pose.Shrug, 1.35f).Feels(Feeling.Surprised),
                Pic("glass of water", 520, Ground + 290, 620),
                Friend("owl", -620, Pose.Laugh, 1.2f)),
            Two(Place.Kitchen, "owl", "Who lives in here?", Pic("🫑", 330, -40, 560),
                Group("answer", 330, -40, 0, 0,
                    Pic("🫑", 0, -30, 560),
                    Text("A", 210, -110, -40, 220, color: Color.Yellow, weight: 800),
                    Text("C", 210, 110, -40, 220, color: Color.Yellow, weight: 800)),
                Friend("owl", -330, Pose.Listen, 1.3f)),
            One(Place.Kitchen, "rabbit", "Hello, vitamins! Come in!",
                Friend("rabbit", 30, Pose.Eat, 1.4f, holds: "🫑"),
                Friend("owl", -580, Pose.Clap, 1.15f),
                Friend("fox", 640, Pose.Stand, 1.15f)),
            One(Place.Street, "panda", "Rice and bread give me energy.",
                Friend("panda", -260, Pose.Run, 1.3f).Feels(Feeling.Laughs).Moves(0, Ground, .2f, 2),
                Friend("fox", 690, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Tired),
                Pic("🍞", -700, -210, 270),
                Pic("🍚", -480, -240, 230)),
            One(Place.Hills, "bear",
                "A few nuts, and I climb the whole hill.",
                Stretched("round piece/lawn", 200, -290, 1500, 520),
                Friend("bear", 200, Pose.Cheer, 1.1f, -60).Feels(Feeling.Proud),
                Pic("🥜", 480, -70, 150),
                Friend("mouse", -660, Pose.Clap, 1.1f)),
            One(Place.Kitchen, "mouse",
                "Cheese is good for teeth and bones.",
                Friend("mouse", 0, Pose.Hold, 1.6f, holds: "🧀").Feels(Feeling.Happy),
                Friend("bear", 560, Pose.Laugh, 1.2f),
                Pic("🧀", -560, -170, 430)),
            One(Place.Shop, "fox worried", "And my hamburger with chips?",
                Friend("fox", -60, Pose.Hold, 1.35f, holds: "🍔"),
                Pic("🍟", 400, -170, 360),
                Friend("owl", -600, Pose.Think, 1.15f)),
            One(Place.Shop, "owl",
                "Junk food: lots of fat, lots of salt, not many vitamins.",
                Friend("owl", -430, Pose.Point, 1.3f),
                Scales("9 / 10", 300, -190, 560),
                Pic(JunkFood, 300, 130, 420)),
            One(Place.Park, "fox hungry",
                "But I'm always hungry after school!",
                Friend("fox", 130, Pose.Hold, 1.35f, holds: "🍟"),
                Friend("owl", -420, Pose.Stand, 1.2f)),
            One(Place.Park, "owl", "Then take this instead.",
                Friend("owl", -180, Pose.Hold, 1.35f, holds: "🍌"),
                Friend("fox", 420, Pose.Think, 1.25f)),
            One(Place.Park, "fox",
                "One for Bear, one for Owl, one for Mouse …",
                Friend("fox", -60, Pose.Hold, 1.3f, holds: "🍟"),
                Friend("bear", -560, Pose.Eat, 1.15f, holds: "🍟"),
                Friend("owl", 420, Pose.Eat, 1.1f, holds: "🍟"),
                Friend("mouse", 760, Pose.Cheer, 1.1f)),
            One(Place.Park, "mouse surprised", "Thank you! It's longer than me!",
                Friend("mouse", 0, Pose.Cheer, 1.5f),
                Box(260, -30, 70, 640, 18, "#FFD75A", "#F2B32E").Turned(8),
                Friend("fox", -480, Pose.Laugh, 1.25f)),
        };
        // Two pictures are seen once more, with other lines.

        var part = new C11_L05_V5();
        var scene = part.Tells(shots);
        (string Who, string Line)[] again = [("fox", "And who eats all these?"), ("owl", "All of us. Today, and not every day!")];
        part.contentList = [.. part.contentList.Take(14), .. again.Select(l => l.Line), .. part.contentList.Skip(14)];
        part.clipList = [.. part.clipList.Take(14), .. again.Select(l => Spoken(l.Line, l.Who)), .. part.clipList.Skip(14)];
        return scene;
    }

    public Node V6()
    {
        (string Name, Sprite Picture)[] zarirs = [("peanut", "🥜"), ("potatochips", Chips), ("orange", "🍊"), ("orangejuice", "🧃")];
        (string Name, Sprite Picture)[] bears = [("hamburger", "🍔"), ("cookies", "🍪"), ("apple", "🍎"), ("soda", "🥤")];
        const float size = 176, left = -455, right = 455;
        static Node Both(Pose bear, Pose zarir, Feeling happy = Feeling.None, Feeling proud = Feeling.None) => Group("friends", 0, 0, 0, 0,
            Friend("bear", left, bear, 1.05f, -130).Feels(happy), Friend("zarir", right, zarir, 1.05f, -130).Feels(proud));
        Node Thing(
            (string Name, Sprite Picture) thing,
            int i, float middle,
            int type) => Group(thing.Name, middle + SideBySide(4, size + 14).ElementAt(i), -240 + i % 2 * 26, size, size,
            new Shape { Color = Color.Clear },
            new ItemPanel { itemType = (Item.ItemType)type },
            Later("light", Oval(0, 0, size * 1.2f, size * 1.2f, "#FFE27ACC")),
            Pic(thing.Picture, 0, 0, size),
            WrongSign(size));
        Node Blanket(string name, float x, Color colour, int first) => Group(name, x, -240, 860, 270,
        [
            new Shape { Color = Color.White, Bottom = "#FFF4F2", Radius = 40, Shadow = 10, Touchable = false },
            new SlotPanel { acceptTypeList = [.. Enumerable.Range(first, 4).Select(i => (Item.ItemType)i)] },
            .. SideBySide(6, 146).Select(at => Box(at, 0, 70, 264, 0, colour.Fade(.3f))),
            .. SideBySide(2, 120).Select(at => Box(0, at, 850, 60, 0, colour.Fade(.3f))),
        ]);
        (string Who, string Line, Node Friends)[] tale =
        [
            ("zarir", "Let's swap! I always win.", Both(Pose.Stand, Pose.Clap, proud: Feeling.Proud)),
            ("bear", "I've got … a hamburger, biscuits … an apple … and lemonade.", Both(Pose.Point, Pose.Think)),
            ("zarir", "And I've got peanuts … crisps … an orange … and orange juice.", Both(Pose.Stand, Pose.Point)),
            ("zarir", "If you give me your hamburger, I'll give you my peanuts.", Both(Pose.Think, Pose.PointUp)),
            ("bear", "One hamburger for sixty peanuts? Yes!", Both(Pose.Cheer, Pose.Clap)),
            ("bear", "If I get your crisps, you'll get my biscuits.", Both(Pose.Point, Pose.Think)),
            ("zarir yummy", "Round and sweet. I'm winning!", Both(Pose.Clap, Pose.Cheer)),
            ("bear", "If you give me your orange, I'll give you my apple.", Both(Pose.Nose, Pose.Stand)),
            ("zarir", "Red is my colour.", Both(Pose.Clap, Pose.Cheer, proud: Feeling.Proud)),
            ("bear", "And now the drinks!", Both(Pose.Mouth, Pose.Stand)),
            ("zarir proud", "Ha! Now I've got your whole lunch!", Both(Pose.Laugh, Pose.Dance)),
        ];
        var part = new C11_L05_V6
        {
            introSectionCount = tale.Length,
            isGlad = true,
            problems =
            [
                "zarir".Asks("Now you! Swap the hamburger and the peanuts.", ""),
                "zarir".Asks("The biscuits want to meet the crisps.", ""),
                "zarir".Asks("An orange for an apple, please!", ""),
                "zarir".Asks("Last of all, the lemonade and the orange juice.", ""),
            ],
            answerTypeList = [.. Enumerable.Range(1, 4).SelectMany(i => new[] { (Item.ItemType)i, (Item.ItemType)(i + 4) })],
        };
        part.contentList = [.. tale.Select(t => t.Line)];
        part.clipList = [.. tale.Select(t => Spoken(t.Line, t.Who))];
        part.panel1Trans = [.. zarirs.Select((thing, i) => Thing(thing, i, right, i + 1))];
        part.panel2Trans = [.. bears.Select((thing, i) => Thing(thing, i, left, i + 5))];
        part.cursorObj = Later(Pic("🤏🏻", 0, 260, 190));
        return On(Place.Park, Scene(part,
        [
            Page(Place.Park, Pic("🦋", -60, 330, 110).Moves(120, 260, 0, 5)),
            Later(Page(Place.Park, Pic("🐞", 0, -60, 70).Moves(0, 160, 0, 5))),
            Later(Page(Place.Park)),
            Shots.ByLine(0, [.. tale.Select(t => new[] { t.Friends }), [Both(Pose.Cheer, Pose.Clap)]]),
            // Each takes what the other one brought.
            Blanket("Bear's blanket", left, Color.Red, 1),
            Blanket("Zarir's blanket", right, Color.Purple, 5),
            Group("panel1", 0, 0, 0, 0, part.panel1Trans),
            Group("panel2", 0, 0, 0, 0, part.panel2Trans),
            part.cursorObj,
        ]));
    }

    public Node V7() => NameThem([Place.Classroom, Place.Park, Place.Market, Place.Playground, Place.Party, Place.Farm, Place.Zoo],
    [
        Taught("lunch box", "My lunch box has a duck on it."),
        Taught("crisps", "Crisps are never alone for long."),
        Taught("vitamins", "Vitamins love fruit."),
        Taught("energy", "Sleep gives you energy, too."),
        Taught("junk food", "Junk food is for parties, not for Mondays."),
        Taught("sugar cube", "The horse wants a sugar cube."),
        Taught("instead", "No lemonade? Have some water instead!"),
    ],
        AsOne(Pic(LunchBox, 0, -30, 200), Pic("rubber-duck", 10, 45, 110).Comes(.3f)),
        AsOne(Up("fox", Pose.Eat, 0, .42f), Pic(Chips, 70, -60, 120).Wobbles(10, .3f)),
        AsOne(Up("panda", Pose.Eat, -60, .48f, "🍊"), Pic(Vitamins, 110, -20, 190).Bobs(0, 50, .2f).Bobs(0, 50, .9f)),
        AsOne(Up("rabbit", Pose.Jump, 0, .4f), Pic("⚡", -90, 100, 70).Comes(.3f), Pic("⚡", 90, 110, 70).Comes(.6f)),
        AsOne(Pic(JunkFood, 0, -20, 200), Pic("🎈", 60, 130, 110).Comes(.3f)),
        AsOne(Friend("🐎", -20, Pose.Stand, .62f, -112), Pic(SugarCube, 180, 80, 80).Moves(120, 30, .2f, .7f)),
        AsOne(Pic("elephant sprays", 70, 30, 340), Friend("fox", -120, Pose.Ears, .38f, -112).Feels(Feeling.Surprised), Pic("💦", -110, 110, 130).Comes(.4f)));

    public Node V8()
    {
        var scene = new C11_L05_V8().Sails("🍱",
            ("pip", "The lunch is on board, but its letters fell into the sea!"),
            ("l____", "lunch", LunchBox, "Lunch! Now we can sail till evening."),
            ("s____", "sugar", "sugar-bowl", "Sugar! The sea is salty enough."),
            ("_i_a_i_", "vitamin", Vitamins, "One vitamin, and the captain smiles."),
            ("e_e___", "energy", Energy, "Energy! Row, Bear, row!"));
        // Everything that is whole comes aboard. The captain is hungry until he has his vitamins.
        scene.Add(Group("crew", 0, 0, 0, 0,
            Aboard(2, Friend("mouse", -810, Pose.Stand, .56f, 60).InAHole(30).Feels(Feeling.Hungry), leaves: true),
            Aboard(2, Friend("mouse", -810, Pose.Hold, .56f, 60, Vitamins).InAHole(30).Feels(Feeling.Laughs)),
            Aboard(0, Pic(LunchBox, -640, 130, 170)),
            Aboard(1, Pic("sugar-bowl", -500, 130, 140)),
            Aboard(3, Friend("bear", -430, Pose.Row, .55f, -190))), scene.Children.Count - 1);
        return scene;

        static Node Aboard(int word, Node who, bool leaves = false) => Group("aboard", 0, 0, 0, 0, who).With(new Answered { answer = word * 4 + 3, leaves = leaves });
    }

    public Node V9()
    {
        var quiz = ClosingCards(Staging.Picnic, Grows.Tree,
        [
            ("lunch box", PictureOf("lunch box")),
            ("crisps", PictureOf("crisps")),
            ("vitamins", PictureOf("vitamins")),
            ("energy", PictureOf("energy")),
            ("junk food", PictureOf("junk food")),
            ("sugar cube", PictureOf("sugar cube")),
            ("instead", PictureOf("instead")),
            ("apple", "🍎"),
        ],
        ("It opens at twelve o'clock, and the rice peeps out.", "lunch box"),
        ("They were potatoes. Now they're thin, and they say crunch.", "crisps"),
        ("Peppers have A and C. What are these?", "vitamins"),
        ("Nine of them live in one can of lemonade.", "sugar cube"),
        ("Sleep well and eat a banana, and you have lots of it.", "energy"),
        ("Fat, salt, and a toy on top! Don't eat it every day.", "junk food"),
        ("\"Not this one, the other one!\" Which word says that?", "instead"),
        ("\"If you give me your orange, I'll give you my …\" It's red!", "apple"),
        ("A horse loves it. It's white and has six sides.", "sugar cube"),
        ("Must I take it to school? Yes, or you'll be hungry.", "lunch box"))
        .WhenFound(
            ("lunch box", Pic("rubber-duck", 50, 60, 90).Bobs(0, 30, .2f)),
            ("crisps", Pic("🐦", 60, 70, 100).Bobs(0, -30, .2f).Bobs(0, -30, .9f)),
            ("vitamins", Pic("💪🏻", -70, -50, 100).Wobbles(14, .2f)),
            ("sugar cube", Pic("🐴", 60, 50, 120).Wobbles(10, .2f)),
            ("energy", Pic("🍌", -70, -60, 90).Wobbles(14, .2f)),
            ("junk food", Pic("🎈", 0, 80, 100).Wobbles(14, .2f)),
            ("instead", Pic("👍🏻", 70, 70, 90).Wobbles(14, .2f)),
            ("apple", Pic("🐛", 50, 40, 100).Comes(.2f)))
        .Ends("jun", "If you all sit down, I'll share my apples!");
        // Some of it is small on its plate.
        foreach (var card in quiz.Get<CardQuizPart>()!.cardTransList) card["face"]["Image"].Zoom = card.Name is "sugar cube" or "vitamins" ? 1.26f : 1.09f;
        return quiz;
    }
}
