using System.Runtime.CompilerServices;
using static Kestova.Camps.LinedDragScenes;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>By the fire everybody shows off. Only quiet Mouse has really done everything, and her rocket leaves on Friday.</summary>
public sealed partial class C12_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Have you ever…?", "🐪");

    public override Place[] Places =>
    [
        Place.CampSite,
        Place.LivingRoom,
        Place.Forest,
        Place.Bedroom,
        Place.Zoo,
        Place.Station,
        Place.Airport,
        Place.ShipDeck,
        Place.Snow,
    ];

    public override string[] Hosts => ["fox", "pip", "fox", "mouse", "pip", "mouse", "owl", "mouse", "fox"];

    public override Word[] Words =>
    [
        new("ever", Ever),
        new("already", Already),
        new("ride a camel", Ride),
        new("climb a mountain", Climb),
        new("catch a fish", Catch),
        new("touch a snake", Touch),
        new("sleep in an igloo", Igloo),
        new("break a record", Record),
    ];

    public override Phrase[] Phrases => [("Have you ever ridden a camel?", "🐪"), ("Yes, I have.", "👍"), ("No, never!", "👎"), ("I've seen a whale twice.", "🐋")];

    public override Phrase[] Tale => ["Everyone has done something exciting.",  "Quiet Mouse has done it all, but nobody has ever asked her."];

    const string Ride = "mouse on a camel",
    Climb = "mouse on a mountain",
    Catch = "mouse with a fish",
    Touch = "mouse and a snake",
    Igloo = "mouse in an igloo",
        Record = "mouse with a medal", Ever = "a whole year", Already = "first tick";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Ride, 512, () => Riding("mouse"));
        Sprite.Paint(Climb, () => [Pic("🏔️", 0, -20, 600), Friend("mouse", -70, Pose.Climb, .5f, -210)]);
        Sprite.Paint(Catch, () =>
        [
            Pill("lake", 110, -215, 370, 130, "#5DB5F2"),
            Friend("mouse", -120, Pose.Fish, 1.15f, -270),
            Pic("🐟", 200, 20, 240),
        ]);
        Sprite.Paint(Touch, () => [Friend("mouse", -160, Pose.Point, 1.15f, -280).FacingRight(), Pic("🐍", 130, -60, 400)]);
        Sprite.Paint(Igloo, () => [Pic("igloo", 0, 0, 590), Pic("🐭", 0, -130, 190)]);
        Sprite.Paint("frozen sandwich", () => [Pic("🥪", 0, 0, 420), Box(0, 0, 560, 520, 70, "#CFF0FFB0", "#7CC4EEB0"), Box(-170, 150, 150, 40, 20, "#FFFFFFD0").Turned(35)]);
        Sprite.Paint(Record, () => [Friend("mouse", -80, Pose.Cheer, 1.25f, -290), Pic("🏅", -80, -80, 210), Pic("⏱️", 190, -150, 240)]);
        Sprite.Paint(Ever, () =>
        [
            Flat("paper", 0, 0, 570, 590, "#FFFDF5", 40),
            Flat("top", 0, 240, 570, 110, Color.Red, 40),
            .. InRows(12, 4, 128, 135, 0, -60).Select(at => Flat("month", at.X, at.Y, 108, 112, "#CFE6FF", 20)),
            Text("?", 420, 0, -50, 300, 500, color: Color.Orange, weight: 800),
        ]);
        Sprite.Paint(Already, () =>
        [
            Flat("paper", 0, 0, 480, 590, "#FFFDF5", 40),
            .. Enumerable.Range(0, 4).Select(i => Flat("line", 60, 200 - i * 135, 250, 40, "#C9B08A", 20)),
            Pic("✅", -150, 200, 130),
        ]);
    }

    static Node Riding(string who) => Group("", 0, 0, 600, 600, Friend(who, 10, Pose.Cheer, .55f, 20), Pic("🐪", 0, -90, 500));

    static Node Fire(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.CampSite, Mood.Evening), with);

    static Node Snap(float x, float y, float width, params IEnumerable<IPiece?> with) => Framed(
        Page(with.First() as Backdrop ?? new Backdrop(Place.Hills), with.Skip(1)),
        x, y, width);

    public Node V1() => Story(
        ([("fox proud", "I've ridden a camel! Have you ever done that?")],
            Fire(
                Friend("fox", -520, Pose.Point, 1.2f),
                Snap(340, 120, 1060, new Backdrop(Place.Circus), OnACamel("fox", 0, 1.6f)))),
        ([("panda surprised", "No, never! But I've climbed a mountain.")],
            Fire(
                Friend("panda", 600, Pose.Point, 1.2f),
                Snap(-300, 90, 1120, new Backdrop(Place.Meadow), Anthill(0, -150), Friend("panda", 0, Pose.Cheer, 1, -165), Friend("🐜", -690, Pose.Cheer, 1.1f, -430).FacingRight()))),
        ([("zarir proud", "And I've caught a fish. It was as big as a boat!")],
            Fire(
                Friend("zarir", -480, Pose.Cheer, 1.2f),
                Snap(340, 120, 1060, new Backdrop(Place.River), Friend("zarir", -300, Pose.Hold, 1.6f, -440, "🐠"), Pic("⛵", 430, -130, 560)))),
        ([("bear sick", "I've broken a record: nineteen pancakes in one hour.")],
            Fire(
                Friend("bear", -420, Pose.SitOnTheGround, 1.3f),
                Pancakes(480, 15),
                Pic("🏅", -420, -70, 190).Floating())),
        ([("owl friendly", "Mouse, you're so quiet. Have you ever done anything exciting?")],
            Fire(
                Friend("owl", -460, Pose.Point, 1.25f),
                Friend("mouse", 480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Shy),
                Pic("🎒", 720, -280, 190))),
        ([("mouse shy", "Yes, I have. But nobody has ever asked me.")],
            Fire(
            [
                Friend("mouse", -700, Pose.Shoulders, 1.2f),
                Pic("🎒", -400, -290, 250).Turns(-80, .3f, .5f),
                .. new Sprite[] { Ride, Climb, Catch, Touch, Igloo, Record }.Zip(InRows(6, 3, 416, 400, 320, 130)).Select((photo, i) =>
                    Panel("photo", -380, -240, 396, 380, Color.White, Pic(photo.First, 0, 0, 350)).Turned(i % 2 * 8 - 4).Comes(.2f + i * .12f).Moves(photo.Second.X, photo.Second.Y, .2f + i * .12f, .4f)),
            ])),
        ([("pip surprised", "You've ridden a camel through a real desert!")],
            Fire(
                Friend("pip", 560, Pose.Kneel, 1.3f),
                Snap(-300, 90, 1120, new Backdrop(Place.Desert, Mood.Evening), Pic("pyramid", -560, 60, 560), OnACamel("mouse", 200, 2, -480)))),
        ([("jun surprised", "You've touched a snake. It's wearing your hat!")],
            Fire(
                Friend("jun", -480, Pose.Point, 1.2f),
                Snap(340, 120, 1060, new Backdrop(Place.Jungle), Snake(330, 2.2f), Friend("mouse", -300, Pose.Point, 1.7f, -460).FacingRight(), Pic("👒", 300, 330, 330).Floating()))),
        ([("mei laughs", "And you've slept in an igloo, with three seals!")],
            Fire(
                Friend("mei", 560, Pose.Laugh, 1.2f),
                Snap(-300, 90, 1120, new Backdrop(Place.Snow, Mood.Night), OpenIgloo(0, 60, 1.15f, Friend("mouse", 0, Pose.SleepInBed, 1.5f, -130), Friend("🦭", -430, Pose.Sleep, 1.3f, -420), Friend("🦭", 0, Pose.Sleep, 1.3f, -440), Friend("🦭", 430, Pose.Sleep, 1.3f, -420))))),
        ([("fox shy", "Mouse … have you already been to the moon?")],
            View(Place.CampSite, 1.3f, Mood.Night, Pic("🌕", 60, 230, 520).Floating(), Friend("fox", -460, Pose.PointUp, 1.3f, -410).FacingRight(), Friend("mouse", 520, Pose.SitOnTheGround, 1.5f, -410))),
        ([("mouse friendly", "Not yet. My rocket leaves on Friday.")],
            View(Place.CampSite, 1.6f, Mood.Night,
                Pic("🚀", 500, 50, 800).Turned(45),
                Friend("mouse", -60, Pose.Point, 1.5f, -420).FacingRight(),
                Friend("fox", -620, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised))));

    // It is as high as a panda, and somebody lives in it.
    static Node Anthill(float x, float top) => AsOne(
        Cut("M -50 0 Q 0 -30 50 0 Q 170 240 560 420 L -560 420 Q -170 240 -50 0 Z", 30, "#D9A06B", "#9A6238").At(x, top),
        AsOne(new[] { (-60f, 130f), (70, 190), (-230, 330), (10, 90), (330, 350), (-120, 230), (200, 270) }.Select(at => Oval(x + at.Item1, top - at.Item2, 46, 30, "#8A5530"))),
        Cut("M -75 0 V -110 Q 0 -200 75 -110 V 0 Z", 24, "#6B3F22", "#3E2413").At(x, top - 390));

    // It lies there like a snake.
    static Node RopeInTheGrass() => AsOne(new[] { (54f, "#2F6FC4"), (30, "#5B9BEB"), (8, "#BFDCFF") }.Select(line => Stroke("M -330 20 Q -240 150 -150 20 T 30 20 T 210 20 Q 260 -80 330 -130", line.Item1, line.Item2).At(-430, -290)));

    static Node InANet(float x, float y, float size, Node fish) => Group("net", x, y, 0, 0,
        fish.Floating(),
        Group("meshes", 0, 0, size, size * .8f, [new Mask { Radius = size * .4f }, .. SideBySide(12, size * .11f).SelectMany(at => new[] { 40, -40 }.Select(turn => Box(at, 0, 7, size * 1.5f, 0, "#FFFFFFC0").Turned(turn)))]),
        Oval(0, 0, size, size * .8f, Color.Clear).Edged(20, "#8A5A3C"));

    public Node V7()
    {
        const string yes = "Yes, I have.", no = "No, never!", friend = "friend";
        (string Who, Pose Waits, Node Seen, Node Then, string First, string Second, bool Has, string Reply, string Help)[] asked =
        [
            ("panda", Pose.Wave, View(Place.Desert, 1.3f, Mood.Day, Pic("pyramid", -620, 0, 620), OnACamel("panda", 130, 1.4f)),
                View(Place.Desert, 1.6f, Mood.Evening, Friend("🐪", 60, Pose.Lie, 2, -400), Friend("panda", 130, Pose.SitOnTheGround, .95f, -130).Feels(Feeling.Asleep), Pic("💤", 480, 290, 260).Floating()),
                "Panda, look at your photo.",
                "Have you ever ridden a camel?",
                true,
                "Yes, I have. It was softer than my sofa.",
                "Who sits up there on the hump? Look again!"),
            ("bear", Pose.Shrug, View(Place.Snow, 1.3f, Mood.Day, Pic("igloo", -380, -60, 860), Friend("bear", 480, Pose.Shoulders, 1.35f, -400).Feels(Feeling.Sad)),
                View(Place.Snow, 1.5f, Mood.Evening, Pic("igloo", -300, 0, 1000), Friend("bear", 150, Pose.Crawl, 1.6f, -400)),
                "Bear, you've seen an igloo.",
                "But have you ever slept in one?",
                false,
                "No, never! Only my nose has been inside.",
                "Can a big bear get through that small door?"),
            ("rabbit", Pose.Cheer, View(Place.Park, 1.3f, Mood.Day, Friend("rabbit", 0, Pose.Cheer, 1.25f, -420), Pic("🏅", 0, -210, 270)),
                View(Place.Park, 1.6f, Mood.Day, Friend("rabbit", -260, Pose.Eat, 1.3f, -420, "🥕"), Pic("⏱️", 460, -30, 560).Floating().Wobbles(8, .1f)),
                "What a shiny medal, Rabbit!",
                "Have you ever broken a record?",
                true,
                "Yes, I have. I ate a carrot in two seconds.",
                "Why does she wear a medal, then?"),
            ("fox", Pose.Think, View(Place.Garden, 1.3f, Mood.Day, Friend("fox", 460, Pose.Run, 1.5f, -400).Feels(Feeling.Scared), RopeInTheGrass()),
                View(Place.Garden, 1.7f, Mood.Day, Friend("fox", -60, Pose.Hold, 1.6f, -430, "🪢").Feels(Feeling.Shy)),
                "Fox is running very fast.",
                "Have you ever touched a real snake, Fox?",
                false,
                "No, never! And this one was a rope?",
                "He was gone before he could touch anything."),
            ("jun", Pose.Explain, View(Place.River, 1.4f, Mood.Day, Friend("jun", 0, Pose.Carry, 1.5f, -420), InANet(0, -180, 560, Pic("🐠", 0, 0, 480)).Wobbles(5, .3f)),
                View(Place.Kitchen, 1.2f, Mood.Evening, [.. new[] { "mei", "pip", "jun", "mouse", "owl" }.Select((who, i) => Friend(who, -640 + i * 320, Pose.Eat, 1, -290, "🐟")), Box(0, -400, 1960, 400, 20, "#E5B783", "#B97B45"), .. SideBySide(5, 320).Select(x => Pic("🍽️", x, -290, 230).Floating())]),
                "The net is heavy, Jun.",
                "Have you ever caught a fish for dinner?",
                true,
                "Yes, I have. It was enough for all of us.",
                "What is he holding in his arms?"),
            ("snail", Pose.Stand, View(Place.Mountains, 1.3f, Mood.Day, Friend("snail", -480, Pose.Stand, 1.6f, -400), Lessons.Kit.Sign("9 km", 300, -400).Sized(2)),
                View(Place.Mountains, 1.9f, Mood.Evening, Pic("🌷", 430, -90, 620), Friend("snail", -160, Pose.Cheer, 2.2f, -400).Moves(-60, -400, .1f, 3)),
                "Snail left last Monday.",
                "Have you ever stood on the top of a mountain, Snail?",
                false,
                "No, never, but I've already passed a flower.",
                "Is she at the top or at the bottom?"),
        ];
        var part = new C12_L02_V7
        {
            commonAnswer = true,
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            bigProblems = [.. asked.Select(a => Asked("owl",
                [a.First, a.Second],
                $"{(a.Has ? yes : no)},{friend}",
                (a.Who, a.Reply),
                ("owl", a.Help)))],
            dragItems = [new() { _identifier = yes }, new() { _identifier = no }],
            dragItemList = [DragCard(yes, 440, 150), DragCard(no, 440, 150)],
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 62;
        PlacesFor(part, Group(friend, 640, -10, 560, 640, new Shape { Color = Color.Clear }));
        var answers = Later("ButtonPanel", AsOne(Home(part.dragItemList[0], -540, -285), Home(part.dragItemList[1], -60, -285)));
        return On(Place.Airport, Scene(part,
            Landscape(new(Place.Airport), 1.5f, 300, 130),
            Later("QuizPanel", AsOne(asked.Select(a => Later(Group(a.Who, 0, 0, 0, 0,
                Framed(a.Seen, -330, 118, 1060),
                Pill("light", 650, Ground, 420, 80, "#FFF1A8AA"),
                Friend(a.Who, 650, a.Waits, a.Who == "snail" ? 1.6f : 1.2f),
                // The rest of the story fills the stage.
                Later("right", AsOne(new Instead { of = answers }, a.Then))))))),
            part.slotItemList[0],
            answers));
    }

    public Node V8()
    {
        const string book = "book";
        string[] answers = ["once", "twice", "three times", "never"];
        var part = new C12_L02_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            dragItems = [.. answers.Select(a => new Card { _identifier = a })],
            dragItemList = [.. answers.Select(a => DragCard(a, 350, 170))],
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 64;
        PlacesFor(part, Group(book, 0, 190, 1800, 620, new Shape { Color = Color.Clear }));
        var words = Later("ButtonPanel", AsOne(part.dragItemList.Zip(SideBySide(4, 365), (card, x) => Home(card, 200 + x, -290))));
        // As many photos as it has happened, or how it looks because it never has. With the right word the next one fills the stage.
        Node Book(string word, Node then, params Node[] photos)
        {
            var width = photos.Length switch { 1 => 1140, 2 => 885, _ => 585 };
            return Group("book", 0, 0, 0, 0,
            [
                Flat("water", 0, -360, 2000, 520, "#3F9FE2", 0),
                .. photos.Zip(SideBySide(photos.Length, width + 40), (page, x) => Framed(page, x, 190, width, 640)),
                Later("right", AsOne(then, Group("stamp", 560, 380, 0, 0, Box(0, 0, 620, 170, 36, "#FFD65C", "#F2B33B"), Text(word + "!", 112, 0, 0, 580, weight: 800)).Turned(5).Comes(.1f))),
            ]);
        }
        static Node Deck(Mood hour, params IEnumerable<IPiece?> with) => View(Place.ShipDeck, 1.3f, hour, with);
        static Node Whale(Mood hour) => View(Place.Sea, 1.3f, hour, Pic("🐋", 0, 60, 1000).Floating(), Flat("water", 0, -420, 2000, 460, "#3F9FE2", 0));
        static Node Pip(Mood hour) => View(Place.Snow, 1.2f, hour, OpenIgloo(0, 60, 1, Friend("pip", 0, Pose.SleepInBed, 1.2f, -270)));
        static Node Fish(string colour, float size) => Deck(Mood.Day, Friend("zarir", 0, Pose.Hold, 1.4f, -420), Pic(Dyed("🐠", colour), 0, -50 - size * .3f, size).Floating());
        var scene = part.Sails(Place.Sea, "🧀", [part.slotItemList[0], words],
            new("owl", "Captain Mouse has seen a whale. How often?", $"twice,{book}", Book("twice", Whale(Mood.Night), Whale(Mood.Day), Whale(Mood.Evening)), "Twice! What did it do?"),
            new("mouse", "I've seen a whale twice, and it winked.", "", Deck(Mood.Evening, Friend("🐳", -380, Pose.Cheer, 1.6f, -330), Friend("mouse", 430, Pose.Wave, 1.5f, -400, wears: "peaked-cap"))),
            new("owl", "She's ridden a camel along the beach. Count the rides!", $"three times,{book}", Book("three times", View(Place.Beach, 1.3f, Mood.Evening, Friend("mouse", -440, Pose.SitOnTheGround, 1.6f, -400).PutsOn("🕶️"), Friend("🐪", 380, Pose.Lie, 1.8f, -400).Feels(Feeling.Asleep), Pic("💤", 640, 260, 220).Floating()), [.. new[] { Mood.Day, Mood.Evening, Mood.Night }.Select(hour => View(Place.Beach, 1.3f, hour, OnACamel("mouse", 0, 1.9f, -440)))]), "Three times! Then the camel needed a holiday."),
            new("owl", "Bear has broken the pancake record. How many medals hang here?", $"once,{book}", Book("once", View(Place.CampSite, 1.3f, Mood.Night, Friend("bear", 0, Pose.Sleep, 1.7f, -400).Round(.9f), Pic("pancake", 330, 130, 330).Floating().Moves(330, -60, .2f, .4f), Pic("🏅", -430, -300, 260)),
                View(Place.CampSite, 1.3f, Mood.Evening, Pancakes(-600, 12), Friend("bear", -60, Pose.SitOnTheGround, 1.4f, -400).Round(.8f).Feels(Feeling.Proud), Box(560, -60, 44, 800, 12, "#B97B45", "#7E5330"), Box(560, 330, 260, 36, 12, "#B97B45", "#7E5330"), Pic("🏅", 560, 110, 480).Floating())), "Once! Now he can't look at a pancake."),
            new("owl", "How often has Fox washed the deck?", $"never,{book}", Book("never", Deck(Mood.Evening, Friend("fox", -200, Pose.Sweep, 1.5f, -400).Feels(Feeling.Sour), Friend("mouse", 500, Pose.Point, 1.3f, -400, wears: "peaked-cap")),
                Deck(Mood.Day, Pic("🐾", 60, -400, 260), Friend("fox", -430, Pose.SitOnTheGround, 1.5f, -400).PutsOn("🕶️").Feels(Feeling.Content), Pic("🪣", 430, -150, 560), Pic("🕸️", 430, 20, 430).Floating(), Pic("🕷️", 430, -60, 130).Floating())), "Never! So he's going to start today."),
            new("owl", "Pip has slept in an igloo on this trip. How often?", $"twice,{book}", Book("twice", View(Place.Snow, 1.3f, Mood.Day, Friend("pip", -330, Pose.Sneeze, 1.5f, -400).Wears(Clothes.Scarf), Friend("🐧", 360, Pose.Cheer, 1.4f, -400)), Pip(Mood.Night), Pip(Mood.Evening)), "Twice! And now she's got a cold."),
            new("owl", "Zarir has really caught a fish now, and then another one, and another!", $"three times,{book}", Book("three times", Deck(Mood.Evening, Friend("zarir", 0, Pose.Head, 1.5f, -400).Feels(Feeling.Surprised), Pic(Dyed("🐠", "#FF8A3D"), -560, -60, 300).Floating().Bobs(0, 200, .2f), Pic(Dyed("🐠", "#B67BFF"), 480, -60, 360).Floating().Bobs(0, 200, .5f), Pic(Dyed("🐠", "#4FC36B"), 760, -200, 430).Floating().Bobs(0, 200, .8f)), Fish("#FF8A3D", 300), Fish("#B67BFF", 440), Fish("#4FC36B", 600)), "Three times! And all three want to go home."),
            new("owl", "How often has this ship sunk?", $"never,{book}", Book("never", View(Place.Sea, 1.2f, Mood.Night, Pic("sailing-ship", 0, 60, 1000).Floating(), Flat("water", 0, -440, 2000, 460, "#3F9FE2", 0), Pic("🎉", -620, 230, 400).Floating().Comes(.2f), Pic("🎈", 480, 230, 330).Floating().Comes(.3f), Pic("🎈", 700, 130, 330).Floating().Comes(.5f)),
                View(Place.Sea, 1.2f, Mood.Day, Pic("sailing-ship", -260, 60, 1050).Floating(), Pic("🛟", 620, -40, 430).Floating(), Pic("🕸️", 620, -20, 330).Floating(), Flat("water", 0, -440, 2000, 460, "#3F9FE2", 0))), "Never! That calls for a party."),
            new("mouse", "And it won't sink today. Well done, sailor!", "", Deck(Mood.Evening, Friend("mouse", 0, Pose.Wave, 2, -480, wears: "peaked-cap"))));
        // It sails below the photos, and waits while one of them fills the stage.
        var ship = part.Node["Ship"];
        ship.Scale = new(.55f);
        (part.countStartPos!.Position, part.counterTargetPos!.Position) = (new(-1300, -290), new(-740, -290));
        foreach (var page in part.Node["QuizPanel"].Children) (page.Child("right")?.With(new ForOnce()) ?? page).With(new Instead { of = ship }, new Instead { of = words });
        return scene;
    }
}

/// <summary>Whoever comes back to its page doesn't find it there.</summary>
public sealed class ForOnce : Component
{
    protected override void OnHidden() => Node.Hide();
}
