using System.Runtime.CompilerServices;
using SkiaSharp;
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

    const string
        Ride = "mouse on a camel",
        Rope = "rope like a snake",
        LongCamel = "long camel",
        OneLeg = "panda on one leg",
        Flamingo = "flamingo on one leg",
        Climb = "mouse on a mountain",
        Catch = "mouse with a fish",
        Touch = "mouse and a snake",
        Igloo = "mouse in an igloo",
        Record = "mouse with a medal",
        Ever = "a whole year",
        Already = "first tick";

    [ModuleInitializer]
    internal static void Paint()
    {
        // There is room for somebody before its hump: what lies between its legs is wider.
        Sprite.Paint(LongCamel, 1024, canvas =>
        {
            const float side = 730, middle = .558f, thin = .01f, room = 1024 - side;
            Stretch(0, middle, 0, side * middle);
            Stretch(middle, middle + thin, side * middle, room);
            Stretch(middle, 1, side * middle + room, side * (1 - middle));

            void Stretch(float from, float to, float x, float width)
            {
                var whole = width / (to - from);
                canvas.Save();
                canvas.ClipRect(SKRect.Create(x, 0, width + 1, 1024));
                ((Sprite)"🐪").Paint(canvas, SKRect.Create(x - from * whole, 1024 - side, whole, side));
                canvas.Restore();
            }
        });
        Sprite.Paint(Flamingo, 1024, canvas =>
        {
            canvas.Scale(2);
            Drawn.Line(canvas, "M 208 350 L 178 398 L 212 418", "#E8628C", 17);
            Drawn.Line(canvas, "M 206 418 L 222 436", "#F0709A", 24);
            // Without its other leg.
            foreach (var part in new[] { SKRect.Create(0, 0, 512, 368), SKRect.Create(232, 368, 280, 78), SKRect.Create(209, 446, 300, 66) })
            {
                canvas.Save();
                canvas.ClipRect(part);
                ((Sprite)"🦩").Paint(canvas, SKRect.Create(0, 0, 512, 512));
                canvas.Restore();
            }
        });
        // As green as a snake, but twisted.
        Sprite.Paint(Rope, 1024, canvas =>
        {
            const string way = "M 60 600 C 130 440 220 440 290 560 S 440 690 520 560 S 670 430 760 560 S 890 640 960 500";
            Drawn.Tube(canvas, way, "#4FB25A", 92);
            using var measure = new SKPathMeasure(SKPath.ParseSvgPathData(way));
            for (var at = 24f; at < measure.Length; at += 48)
            {
                measure.GetPositionAndTangent(at, out var middle, out var along);
                var across = new SKPoint(along.X * 24 - along.Y * 36, along.Y * 24 + along.X * 36);
                Drawn.Line(canvas, $"M {Point(middle.X - across.X, middle.Y - across.Y)} L {Point(middle.X + across.X, middle.Y + across.Y)}", "#2A7A3A", 11);
            }
        });
        Sprite.Paint(OneLeg, 1024, () => Group("", 0, 0, 600, 600, Friend("panda", 0, Pose.Kick, .95f, -295, "empty hands")));
        Sprite.Paint(Ride, 512, () => Riding("mouse"));
        Sprite.Paint(Climb, () => [Pic("🏔️", 0, -20, 600), Friend("mouse", -70, Pose.Climb, .5f, -210)]);
        Sprite.Paint(Catch, () =>
        [
            Pill("lake", 110, -215, 370, 130, "#5DB5F2"),
            Friend("mouse", -120, Pose.Fish, 1.15f, -270, "empty hands"),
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

    static Node Riding(string who) => Group("", 0, 0, 600, 600, OnACamel(who, 0, 1.2f, -285));

    static Node Fire(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.CampSite, Mood.Evening), with);

    public Node V1() => Story(
        ([("fox proud", "I've ridden a camel! Have you ever done that?")],
            View(Place.Circus, 1.3f, Mood.Day, OnACamel("fox", 0, 1.8f, -420))),
        ([("panda surprised", "No, never! But I've climbed a mountain.")],
            View(Place.Meadow, 1.2f, Mood.Day, Anthill(0, 0), Friend("panda", 0, Pose.Cheer, .85f, -15), Friend("🐜", -690, Pose.Cheer, 1.1f, -410).FacingRight())),
        ([("zarir proud", "And I've caught a fish. It was as big as a boat!")],
            View(Place.River, 1.2f, Mood.Day, Flat("water", 0, -390, 2000, 480, "#4FB2F2", 0), Oval(-480, -440, 1100, 330, "#8BD46A", "#5DAA3F"),
                Friend("zarir", -420, Pose.Hold, 1.4f, -390), Pic("🐠", -420, -140, 400).Floating(), Pic("⛵", 330, -120, 400).Floating())),
        ([("bear sick", "I've broken a record: nineteen pancakes in one hour.")],
            Fire(
                Friend("bear", -420, Pose.SitOnTheGround, 1.3f),
                Nineteen(330),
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
                .. new[] { InTheDesert(), InTheJungle(), WithSeals() }.Zip(SideBySide(3, 465)).Select((photo, i) =>
                    Group("photo", -380, -240, 0, 0, Framed(photo.First, 0, 0, 445, 420)).Turned(i % 2 * 8 - 4).Comes(.2f + i * .12f).Moves(photo.Second + 220, 90, .2f + i * .12f, .4f)),
            ])),
        ([("pip surprised", "You've ridden a camel through a real desert!")],
            Fire(Framed(InTheDesert(), -200, 80, 1400), Friend("pip", 730, Pose.Kneel, 1.3f))),
        ([("jun surprised", "You've touched a snake. It's wearing your hat!")],
            Fire(Framed(InTheJungle(), 200, 80, 1400), Friend("jun", -720, Pose.Point, 1.2f))),
        ([("mei laughs", "And you've slept in an igloo, with three seals!")],
            Fire(Framed(WithSeals(), -200, 80, 1400), Friend("mei", 730, Pose.Laugh, 1.2f))),
        ([("fox shy", "Mouse … have you already been to the moon?")],
            View(Place.CampSite, 1.3f, Mood.Night, Pic("🌕", 60, 230, 520).Floating(), Friend("fox", -460, Pose.PointUp, 1.3f, -410).FacingRight(), Friend("mouse", 520, Pose.SitOnTheGround, 1.5f, -410))),
        ([("mouse friendly", "Not yet. My rocket leaves on Friday.")],
            View(Place.CampSite, Mood.Night, 1.6f, -480, 56,
                Pic("cardboard-rocket", 520, 0, 860), Pic("🎒", 800, -320, 250),
                Friend("mouse", -60, Pose.Point, 1.5f, -420).FacingRight(),
                Friend("fox", -620, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised))));

    static Node InTheDesert() => View(Place.Desert, 1.4f, Mood.Evening, Pic("pyramid", -740, -60, 520), Leaping("mouse", 40, -60, 1));

    static Node InTheJungle() => View(Place.Jungle, 1.4f, Mood.Day, Snake(180, 2), Friend("mouse", -330, Pose.Point, 1.6f, -430).FacingRight(), Pic("👒", 170, 290, 320).Floating());

    static Node WithSeals() => View(Place.Snow, 1.3f, Mood.Night, OpenIgloo(0, 60, 1.15f, InOneBed()));

    // Mouse and three seals below one blanket.
    static Node InOneBed() => AsOne(
        Box(0, -130, 1060, 420, 40, "#C98E5C", "#9A6844"),
        AsOne(SideBySide(4, 245).Select(x => Pic("pillow", x, -40, 300).Floating())),
        Friend("mouse", -368, Pose.Stand, 1.1f, -420).Feels(Feeling.Asleep).Floating().Meant(),
        AsOne(new[] { -122, 122, 368 }.Select(x => Friend("🦭", x, Pose.Laugh, .9f, -330).Floating().Meant())),
        Duvet(0, -290, 1060, 300, Color.Blue),
        Pic("💤", 300, 330, 240).Floating());

    // It is as high as a panda, and its builders still carry earth to the top.
    static Node Anthill(float x, float top) => AsOne(
        Cut("M -70 10 Q 0 -40 70 10 Q 130 60 210 190 Q 330 330 620 430 L -620 430 Q -330 330 -210 190 Q -130 60 -70 10 Z", 44, "#B8A07E", "#8C7655").At(x, top),
        AsOne(new[] { (-150f, 190f, 8f), (-20, 120, -10), (120, 220, 6), (-330, 350, -5), (-60, 320, 10), (250, 350, -8) }.Select(at => Pic("🐜", x + at.Item1, top - at.Item2, 105).Floating().Turned(at.Item3))));

    static Node RopeInTheGrass(float x, float y, float size) => AsOne(Pic(Rope, x, y, size).Floating(), AsOne(SideBySide(3, size * .3f).Select(side => Pic("tufts", x + side, y - size * .2f, size * .3f).Floating())));

    static Node InANet(float x, float y, float size, Node fish) => Group("net", x, y, 0, 0,
        fish.Floating(),
        Group("meshes", 0, 0, size, size * .8f, [new Mask { Radius = size * .4f }, .. SideBySide(12, size * .11f).SelectMany(at => new[] { 40, -40 }.Select(turn => Box(at, 0, 7, size * 1.5f, 0, "#FFFFFFC0").Turned(turn)))]),
        Oval(0, 0, size, size * .8f, Color.Clear).Edged(20, "#8A5A3C"));

    public Node V7()
    {
        const string yes = "Yes, I have.", no = "No, never!", friend = "friend";
        (string Who, Node Seen, Node Then, string First, string Second, bool Has, string Reply, string Help)[] asked =
        [
            ("panda", View(Place.Desert, 1.3f, Mood.Day, Pic("pyramid", -760, -60, 520), Friend("panda", 40, Pose.Cheer, 1, -110).Floating().Meant(), Pic("🐫", -130, 0, 960)),
                View(Place.Desert, 1.6f, Mood.Evening, Friend("panda", 230, Pose.Stand, 1.2f, -260).Feels(Feeling.Asleep).Floating().Meant(), Friend("🐫", 60, Pose.Lie, 2.2f, -400), Pic("💤", 560, 330, 260).Floating()),
                "Panda, look where you've been!",
                "Have you ever ridden a camel?",
                true,
                "Yes, I have. It was softer than my sofa.",
                "Who sits up there, behind the humps? Look again!"),
            ("bear", View(Place.Snow, 1.3f, Mood.Day, Pic("igloo", -520, -60, 780), Friend("bear", 200, Pose.Shoulders, 1.35f, -400).Feels(Feeling.Sad)),
                InAnIgloo(WayOut(0, 20, 640, Friend("bear", 150, Pose.Stand, 2.6f, -1100).Floating().Meant()), Friend("🐧", -640, Pose.Cheer, 1.2f, -400), Friend("🐧", 640, Pose.Cheer, 1.2f, -400)),
                "Bear, you've seen an igloo.",
                "But have you ever slept in one?",
                false,
                "No, never! Only my nose has been inside.",
                "Can a big bear get through that small door?"),
            ("rabbit", View(Place.Park, 1.3f, Mood.Day, Friend("rabbit", -100, Pose.Cheer, 1.25f, -420), Pic("🏅", -100, -210, 270)),
                View(Place.Park, 1.6f, Mood.Day, Friend("rabbit", -260, Pose.Eat, 1.3f, -420, "🥕"), Pic("⏱️", 460, -30, 560).Floating().Wobbles(8, .1f)),
                "What a shiny medal, Rabbit!",
                "Have you ever broken a record?",
                true,
                "Yes, I have. I ate a carrot in two seconds.",
                "Why does she wear a medal, then?"),
            ("fox", View(Place.Garden, 1.3f, Mood.Day, Friend("fox", 240, Pose.Run, 1.5f, -400).Feels(Feeling.Scared), RopeInTheGrass(-570, -320, 660)),
                View(Place.Garden, 1.7f, Mood.Day, Friend("fox", -480, Pose.Kneel, 1.6f, -400).FacingRight().Feels(Feeling.Shy), RopeInTheGrass(330, -230, 1150)),
                "Fox is running very fast.",
                "Have you ever touched a real snake, Fox?",
                false,
                "No, never! And this one was a rope?",
                "He was gone before he could touch anything."),
            ("jun", View(Place.River, 1.4f, Mood.Day, Friend("jun", -480, Pose.Pull, 1.5f, -420).FacingRight(), Stroke("M 0 0 L 230 50", 34, "#A9683A").At(-300, -85), InANet(170, -130, 560, Pic("🐠", 0, -30, 390).Turned(-20)).Wobbles(5, .3f)),
                View(Place.Kitchen, 1.2f, Mood.Evening, [.. new[] { "mei", "pip", "jun", "mouse", "owl" }.Select((who, i) => Friend(who, -680 + i * 340, Pose.Clap, 1, -230).Feels(Feeling.Hungry)), Box(0, -340, 1960, 420, 20, "#E5B783", "#B97B45"), .. SideBySide(5, 340).Select(x => AsOne(Oval(x, -250, 310, 130, "#FFFFFF", "#CBD8EA"), Cut("M -120 0 Q -40 -80 50 -14 L 115 -56 V 56 L 50 14 Q -40 80 -120 0 Z", 30, "#F9BE45", "#DE8F22").At(x, -235), Pic("🍋", x + 70, -285, 80).Floating()))]),
                "The net is heavy, Jun.",
                "Have you ever caught a fish for dinner?",
                true,
                "Yes, I have. It was enough for all of us.",
                "What is looking out of his net?"),
            ("snail", View(Place.Mountains, 1.3f, Mood.Day, Peak(40, 360, .78f), Pic("🚩", 70, 410, 190).Floating(), Pic("shape arrow #F2545E", -330, 60, 330).Floating().Turned(55), Friend("snail", -640, Pose.Stand, 1.1f, -400).FacingRight()),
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
        PlacesFor(part, Group(friend, -180, 60, 1240, 700, new Shape { Color = Color.Clear }));
        var answers = Later("ButtonPanel", AsOne(Home(part.dragItemList[0], 700, -80), Home(part.dragItemList[1], 700, -265)));
        return On(Place.Airport, Scene(part,
            Later("QuizPanel", AsOne(asked.Select(a => Later(Group(a.Who, 0, 0, 0, 0,
                a.Seen,
                // The rest of the story takes its place.
                Later("right", AsOne(new Instead { of = answers }, a.Then))))))),
            part.slotItemList[0],
            answers));
    }

    // Whoever has washed the deck ticks it.
    static Node WashList(float x, float y) => Panel("list", x, y, 440, 600, Color.White,
        Pic("🧽", -90, 200, 170), Pic("🪣", 90, 200, 170),
        AsOne(Enumerable.Range(0, 3).Select(i => AsOne(Box(-120, 50 - i * 130, 96, 96, 16, "#FFFFFF", "#FFFFFF").Edged(10, "#7C8DB4"), Flat("line", 60, 50 - i * 130, 200, 30, "#C9D3E6", 15)))));

    // So often has it gone down.
    static Node NeverSunk(float x, float y) => Panel("board", x, y, 520, 620, Color.White,
        Group("sinks", 0, 130, 440, 260, new Mask { Radius = 30 }, Box(0, 0, 440, 260, 0, "#D9F1FF"), Pic("sailing-ship", 0, 10, 260).Turned(-65).Floating(), Box(0, -90, 440, 130, 0, "#3F9FE2")),
        Text("0", 250, 0, -150, 400, weight: 800));

    public Node V8()
    {
        const string book = "book";
        string[] answers = ["once", "twice", "three times", "never"];
        var part = new C12_L02_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            dragItems = [.. answers.Select(a => new Card { _identifier = a })],
            dragItemList = [.. answers.Select(a => DragCard(a, a == "three times" ? 450 : 300, 170))],
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 76;
        PlacesFor(part, Group(book, 0, 240, 1800, 520, new Shape { Color = Color.Clear }));
        var words = Later("ButtonPanel", AsOne(part.dragItemList.Zip([-600, -250, 175, 600], (card, x) => Home(card, x, -290))));
        // As many photos as it has happened, or how it looks because it never has. With the right word the next one fills the stage.
        Node Book(string word, Node then, params Node[] photos)
        {
            var width = photos.Length switch { 1 => 1180, 2 => 890, _ => 590 };
            return Group("book", 0, 0, 0, 0,
            [
                Flat("water", 0, -310, 2000, 620, "#3F9FE2", 0),
                Pic("🏝️", 840, -110, 210).Floating(),
                .. photos.Zip(SideBySide(photos.Length, width + 40), (page, x) => Framed(page, x, 245, width, 530)),
                Later("right", AsOne(then, Group("stamp", 560, 380, 0, 0, Box(0, 0, 620, 170, 36, "#FFD65C", "#F2B33B"), Text(word + "!", 112, 0, 0, 580, weight: 800)).Turned(5).Comes(.1f))),
            ]);
        }
        static Node Deck(Mood hour, params IEnumerable<IPiece?> with) => View(Place.ShipDeck, 1.3f, hour, with);
        static Node Whale(Mood hour) => View(Place.Sea, 1.3f, hour, Pic("🐋", 0, 60, 1000).Floating(), Flat("wave", 0, -420, 2000, 520, "#3F9FE2", 0));
        static Node InABucket(string colour, float x, float size) => AsOne(Pic(Dyed("🐠", colour), x, -60, size).Floating().Bobs(0, 70, .2f).Bobs(0, 70, .9f), Pic("🪣", x, -250, 330));
        static Node Fish(string colour, float size) => Deck(Mood.Day, Friend("zarir", 0, Pose.Hold, 1.4f, -420), Pic(Dyed("🐠", colour), 0, -50 - size * .3f, size).Floating());
        var scene = part.Sails(Place.Sea, "🧀", [part.slotItemList[0], words],
            new("owl", "Captain Mouse has seen a whale. How often?", $"twice,{book}", Book("twice", Whale(Mood.Night), Whale(Mood.Day), View(Place.Sea, 1.3f, Mood.Evening, Pic("🐋", 60, -330, 1300).Floating().Turned(50), Flat("wave", 0, -420, 2000, 520, "#3F9FE2", 0))), "Twice! What did it do?"),
            new("mouse", "I've seen a whale twice, and it winked.", "", Deck(Mood.Evening, Friend("🐳", -380, Pose.Cheer, 1.6f, -330), Friend("mouse", 430, Pose.Wave, 1.5f, -400, wears: "peaked-cap"))),
            new("owl", "She's ridden a camel along the beach. Count the rides!", $"three times,{book}", Book("three times", View(Place.Beach, 1.3f, Mood.Evening, Friend("mouse", -440, Pose.SitOnTheGround, 1.6f, -400).PutsOn("🕶️"), Friend("🐪", 380, Pose.Lie, 1.8f, -400).Feels(Feeling.Asleep), Pic("💤", 640, 260, 220).Floating()), View(Place.Beach, 1.3f, Mood.Day, OnACamel("mouse", 0, 1.6f, -440)), View(Place.Beach, 1.3f, Mood.Evening, Leaping("mouse", 20, -60, 1)), View(Place.Beach, 1.3f, Mood.Night, StandingUp("mouse", 30, 0, 1))), "Three times! Then the camel needed a holiday."),
            new("owl", "How often has Bear broken the pancake record?", $"once,{book}", Book("once", View(Place.CampSite, 1.3f, Mood.Night, Friend("bear", 0, Pose.Sleep, 1.7f, -400).Round(.9f), Pic("pancake", 330, 130, 330).Floating().Moves(330, -60, .2f, .4f), Pic("🏅", -430, -300, 260)),
                View(Place.CampSite, 1.3f, Mood.Evening, Nineteen(-780), Friend("bear", 60, Pose.SitOnTheGround, 1.4f, -400).Round(.8f).Feels(Feeling.Proud), Box(560, -60, 44, 800, 12, "#B97B45", "#7E5330"), Box(560, 330, 260, 36, 12, "#B97B45", "#7E5330"), Pic("🏅", 560, 110, 480).Floating())), "Once! Now he can't look at a pancake."),
            new("owl", "How often has Fox washed the deck?", $"never,{book}", Book("never", Deck(Mood.Evening, Friend("fox", -200, Pose.Sweep, 1.5f, -400).Feels(Feeling.Sour), Friend("mouse", 500, Pose.Point, 1.3f, -400, wears: "peaked-cap")),
                Deck(Mood.Day, AsOne(new[] { (-760f, -330f, 260f), (-180, -450, 420), (330, -350, 330), (800, -470, 300) }.Select(mud => Oval(mud.Item1, mud.Item2, mud.Item3, mud.Item3 * .28f, "#6B4A2E", "#4E3420"))),
                    Pic("🐾", -60, -330, 200), Pic("🐾", 230, -450, 220), Friend("fox", -520, Pose.SitOnTheGround, 1.5f, -400).PutsOn("🕶️").Feels(Feeling.Content), WashList(60, 130), Pic("🪣", 640, -150, 500), Pic("🕸️", 640, 0, 390).Floating(), Pic("🕷️", 640, -70, 120).Floating())), "Never! So he's going to start today."),
            new("owl", "Pip has slept in an igloo on this trip. How often?", $"twice,{book}", Book("twice", View(Place.Snow, 1.3f, Mood.Day, Friend("pip", -330, Pose.Sneeze, 1.5f, -400).Wears(Clothes.Scarf), Friend("🐧", 360, Pose.Cheer, 1.4f, -400)), InAnIgloo(Friend("pip", 0, Pose.SleepInBed, 1.9f, -400)), View(Place.Snow, 1.2f, Mood.Day, HeadOut(Friend("pip", 0, Pose.Stand, 1.1f).Feels(Feeling.Asleep), -40, 60, 1000))), "Twice! And now she's got a cold."),
            new("owl", "Zarir has really caught a fish now, and then another one, and another!", $"three times,{book}", Book("three times", Deck(Mood.Evening, Friend("zarir", 0, Pose.Head, 1.5f, -400).Feels(Feeling.Surprised), InABucket("#FF8A3D", -560, 280), InABucket("#B67BFF", 420, 300), InABucket("#4FC36B", 760, 330)), Fish("#FF8A3D", 300), Deck(Mood.Evening, Friend("zarir", -130, Pose.Fish, 1.35f, -420, "empty hands").FacingRight(), Pic(Dyed("🐠", "#B67BFF"), 250, -130, 400).Floating().Turned(-70)), Fish("#4FC36B", 640)), "Three times! And all three want to go home."),
            new("owl", "How often has this ship sunk?", $"never,{book}", Book("never", View(Place.Sea, 1.2f, Mood.Night, Pic("sailing-ship", 0, 60, 1000).Floating(), Flat("wave", 0, -440, 2000, 480, "#3F9FE2", 0), Pic("🎉", -620, 230, 400).Floating().Comes(.2f), Pic("🎈", 480, 230, 330).Floating().Comes(.3f), Pic("🎈", 700, 130, 330).Floating().Comes(.5f)),
                View(Place.Sea, 1.2f, Mood.Day, Pic("sailing-ship", -260, 60, 1050).Floating(), Pic("✨", -700, 300, 260).Floating(), Pic("✨", 180, 330, 260).Floating(), Flat("wave", 0, -440, 2000, 480, "#3F9FE2", 0), NeverSunk(620, 60))), "Never! That calls for a party."),
            new("mouse", "And it won't sink today. Well done, sailor!", "", Deck(Mood.Evening, Friend("mouse", 0, Pose.Wave, 2, -480, wears: "peaked-cap"))));
        // It sails below the photos, nearer to the island with each answer, and waits while one of them fills the stage.
        var ship = part.Node["Ship"];
        const float small = .48f, lane = -112;
        ship.Scale = new(small);
        ship.Add(new MovesWithQuestions { At = [.. Enumerable.Range(0, 9).Select(i => (Vector2?)new Vector2(-840 + i * 205, lane))], Sizes = [.. Enumerable.Repeat(small, 9)], Seconds = 1.5f });
        (part.countStartPos!.Position, part.counterTargetPos!.Position) = (new(-1300, lane), new(-840, lane));
        foreach (var page in part.Node["QuizPanel"].Children) (page.Child("right")?.With(new ForOnce()) ?? page).With(new Instead { of = ship }, new Instead { of = words });
        return scene;
    }
}

/// <summary>Whoever comes back to its page doesn't find it there.</summary>
public sealed class ForOnce : Component
{
    protected override void OnHidden() => Node.Hide();
}
