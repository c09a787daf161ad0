using System.Runtime.CompilerServices;
using static Kestova.Camps.LinedDragScenes;
using static Kestova.Camps.PhotoCards;

namespace Kestova.Camps;

/// <summary>By the fire everybody shows off. Only quiet Mouse has really done everything, and her rocket leaves on Friday.</summary>
public sealed class C12_L02 : Lesson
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

    public override Phrase[] Phrases => ["Have you ever ridden a camel?", "Yes, I have.", "No, never!", "I've seen a whale twice."];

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
        Sprite.Paint("fox on a camel", 512, () => Riding("fox"));
        Sprite.Paint("panda on a camel", 512, () => Riding("panda"));
        Sprite.Paint(Climb, () => [Pic("🏔️", 0, -20, 600), Friend("mouse", -70, Pose.Climb, .5f, -210)]);
        Sprite.Paint(Catch, () =>
        [
            Pill("lake", 110, -215, 370, 130, "#5DB5F2"),
            Friend("mouse", -120, Pose.Fish, 1.15f, -270),
            Pic("🐟", 200, 20, 240),
        ]);
        Sprite.Paint(Touch, () => [Friend("mouse", -160, Pose.Point, 1.15f, -280).FacingRight(), Pic("🐍", 130, -60, 400)]);
        Sprite.Paint(Igloo, () => [Pic("igloo", 0, 0, 590), Pic("🐭", 0, -130, 190)]);
        Sprite.Paint(Record, () => [Friend("mouse", -80, Pose.Cheer, 1.25f, -290), Pic("🏅", -80, -80, 210), Pic("⏱️", 190, -150, 240)]);
        Sprite.Paint("rabbit on a rock", () => [Pic("🪨", 0, -170, 460), Friend("rabbit", 0, Pose.Cheer, .72f, -70)]);
        Sprite.Paint("bear in an igloo", () => [Pic("igloo", 0, 0, 590), Pic("🐻", 0, -130, 200), Text("z z", 110, 190, 210, 200, weight: 800)]);
        Sprite.Paint("panda on one leg", () => [Friend("panda", 0, Pose.Dance, 1, -290), Pic("🏅", 0, -80, 150)]);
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
                Snap(340, 150, 840, new Backdrop(Place.Circus), Pic("🎠", -420, -60, 700), Pic("fox on a camel", 380, -40, 760)),
                Friend("panda", 740, Pose.SitOnTheGround, .9f))),
        ([("panda surprised", "No, never! But I've climbed a mountain.")],
            Fire(
                Friend("panda", -500, Pose.Hold, 1.2f),
                Snap(340, 150, 840, new Backdrop(Place.Meadow),
                    Pill("hill", 0, -330, 900, 330, "#6CCB5F"),
                    Pic("bench", 0, -70, 300),
                    Friend("panda", 330, Pose.Cheer, .8f)))),
        ([("zarir proud", "And I've caught a fish. It was as big as a boat!")],
            Fire(
                Friend("zarir", -480, Pose.Cheer, 1.2f),
                Snap(340, 150, 840, new Backdrop(Place.River), Pic("🪝", 0, 130, 520), Pic("🐠", 60, -170, 420)))),
        ([("bear sick", "I've broken a record: nineteen pancakes in one hour.")],
            Fire(
                Friend("bear", -420, Pose.SitOnTheGround, 1.3f),
                Pic("pancake", 480, -290, 300),
                Pic("pancake", 480, -220, 300),
                Pic("pancake", 480, -150, 300),
                Pic("🏅", 480, 90, 260))),
        ([("owl friendly", "Mouse, you're so quiet. Have you ever done anything exciting?")],
            Fire(
                Friend("owl", -460, Pose.Point, 1.25f),
                Friend("mouse", 480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Shy),
                Pic("🎒", 720, -280, 190))),
        ([("mouse shy", "Yes, I have. But nobody has ever asked me.")],
            Fire(
            [
                Friend("mouse", -560, Pose.Shoulders, 1.3f),
                Pic("🎒", -270, -260, 230).Turns(-80, .3f, .5f),
                .. new Sprite[] { Ride, Climb, Catch, Touch, Igloo, Record }.Zip(SideBySide(6, 185), (photo, x) =>
                    Panel("photo", 360 + x, -10 + x % 2 * 20, 172, 190, Color.White, Pic(photo, 0, 0, 160)).Comes(.7f + (x + 500) / 700)),
            ])),
        ([("pip surprised", "You've ridden a camel through a real desert!")],
            Fire(
                Friend("pip", -480, Pose.Kneel, 1.25f),
                Snap(340, 150, 840, new Backdrop(Place.Desert), Pic("pyramid", -560, 60, 560), Pic(Ride, 200, -40, 900)))),
        ([("jun surprised", "You've touched a snake. It's wearing your hat!")],
            Fire(
                Friend("jun", -480, Pose.Point, 1.2f),
                Snap(340, 150, 840, new Backdrop(Place.Jungle), Pic(Touch, 0, -30, 960), Pic("👒", 390, 130, 280)))),
        ([("mei laughs", "And you've slept in an igloo, with three seals!")],
            Fire(
                Friend("mei", -520, Pose.Laugh, 1.2f),
                Snap(340, 150, 840, new Backdrop(Place.Snow, Mood.Night), Pic("igloo", 520, 60, 620), Pic("🦭", -560, -180, 480), Pic("🦭", -230, -180, 480), Pic("🦭", 100, -180, 480),
                    Friend("mouse", -230, Pose.Lie, .8f, 10)))),
        ([("fox shy", "Mouse … have you already been to the moon?")],
            Fire(Friend("fox", -420, Pose.SitOnTheGround, 1.3f).Looks(8, 8), Pic("🌕", 420, 280, 260), Friend("mouse", 500, Pose.Stand, 1.1f))),
        ([("mouse friendly", "Not yet. My rocket leaves on Friday.")],
            Fire(
                Friend("mouse", -150, Pose.Point, 1.3f).FacingRight(),
                Pic("⛺", 420, -120, 520),
                Pic("🚀", 720, 40, 300).Comes(.8f),
                Friend("fox", -600, Pose.Fall, 1).Feels(Feeling.Surprised))));

    public Node V2() => TellAndAsk(
    [
        Taught("ride a camel", "Mouse has ridden a camel from one well to the next.", "In which photo does somebody have a hump?"),
        Taught("climb a mountain", "She has climbed a mountain with a rope and a cheese sandwich.", "Where is the air thin and the view long?"),
        Taught("catch a fish", "She's caught a fish and thrown it back: it was too kind.", "Which photo did she take beside a lake?"),
        Taught("touch a snake", "She's touched a snake. It was dry and warm, not wet!", "Who is long and has no legs?"),
        Taught("sleep in an igloo", "She has slept in an igloo under two blankets.", "Where are the walls made of snow?"),
        Taught("break a record", "She's broken a record: a hundred jumps on one leg.", "What did she get a medal for?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Desert,
            Pic("water-hole", 330, -290, 250),
            Pic(Ride, -420, -80, 560).Moves(60, -80, .1f, 1.7f)),
        Page(Place.Mountains,
            Pic("🏔️", 70, -110, 640),
            Friend("mouse", -130, Pose.Climb, .6f, -320).Moves(60, -60, .1f, 1.6f),
            Pic("🥪", 270, -270, 170)),
        Page(Place.River,
            Friend("mouse", -110, Pose.Fish, .95f),
            Pic("🐟", 220, 40, 200).Turns(-160, .3f, 1).Moves(270, -260, .3f, 1.1f),
            Pic("💦", 270, -200, 190).Comes(1.4f)),
        Page(Place.Jungle,
            Friend("mouse", -120, Pose.Point, .95f).FacingRight(),
            Pic("🐍", 190, -180, 380).Turns(6, .3f, .4f).Turns(-5, .8f, .4f).Turns(0, 1.3f, .3f)),
        Page(new Backdrop(Place.Snow, Mood.Night),
            Pic("igloo", 70, -110, 560),
            Pic(Doing("mouse", Pose.SleepInBed), 70, -250, 290),
            Pic("💤", 250, 60, 140).Comes(.6f)),
        Page(Place.Park,
            Friend("mouse", -60, Pose.Jump, .95f).Moves(-60, -230, .2f, .3f).Moves(-60, Ground, .5f, .3f).Moves(-60, -230, .9f, .3f).Moves(-60, Ground, 1.2f, .3f),
            Pic("⏱️", 240, -210, 250)));

    public Node V3() => Dialogue(
        ("fox crawls", "Have you ever touched a snake, Mouse?", "mouse points"),
        ("mouse points", "Yes, I have. I've touched three of them.", "🐍 at 0 -250 size .8, fox worried"),
        ("fox worried stand", "Have they ever bitten you?", "🐍 goes, 🌳 at 0 -60 size 1.6"),
        ("mouse laughs", "No, never! They were more frightened than I was."),
        ("fox proud pulls", "I've already caught something, too.", "🌳 goes, hose at 0 -230 size 1.1"),
        ("mouse surprised", "Have you ever caught a garden hose before?", "💦 at -250 60 size .9, fox surprised falls"),
        ("fox happy cheers", "Yes, I have. Twice today!", "💦 size 1.3, mouse laughs"));

    static readonly (string Name, Sprite Picture)[] dreams =
    [
        ("ride a camel", PictureOf("ride a camel")),
        ("climb a mountain", PictureOf("climb a mountain")),
        ("catch a fish", PictureOf("catch a fish")),
        ("touch a snake", PictureOf("touch a snake")),
        ("sleep in an igloo", PictureOf("sleep in an igloo")),
        ("break a record", PictureOf("break a record")),
    ];

    public Node V4()
    {
        // Her toys play along. She puts down her pen for each dream.
        var writer = Friend("mouse", -770, Pose.Write, .9f);
        var part = new CardQuizPart();
        var bedroom = part.Finds(Place.Bedroom, [Shelf(470, 640), Shelf(-120, 400), writer],
            [
                Playing("catch a fish", 560, 220, 280, 280,
                    Pic("goldfish-bowl", 560, 220, 280),
                    Pic("goldfish-bowl", 560, 220, 280),
                    Friend("mouse", 290, Pose.Fish, .7f, 95).FacingRight(),
                    Pic("🐠", 560, 220, 110).Bobs(0, 190, .5f, .5f)),
                Playing("sleep in an igloo", 720, -140, 400, 380,
                    Pic("igloo", 720, -140, 400),
                    Pic("igloo", 720, -140, 400),
                    Pic("🐭", 720, -225, 135),
                    Pic("❄️", 600, 330, 80).Moves(560, -60, .1f, 1.8f),
                    Pic("❄️", 720, 350, 80).Moves(740, 60, .3f, 1.8f),
                    Pic("❄️", 850, 330, 80).Moves(890, -60, .2f, 1.8f)),
                Playing("climb a mountain", 50, -170, 400, 330,
                    Pillows(),
                    Pillows(),
                    Friend("mouse", -100, Pose.Climb, .6f, -250).Moves(50, -30, .1f, .8f).Does(Pose.Wave, 1)),
                Playing("ride a camel", -400, -120, 380, 400,
                    Pic("🐪", -400, -130, 400),
                    Pic("🐪", -400, -130, 400).Turns(4, .4f, .3f).Turns(-4, .8f, .3f).Turns(0, 1.2f, .3f),
                    Pic("🪜", -610, -140, 360),
                    Friend("mouse", -600, Pose.Climb, .55f, -150).Moves(-395, -20, .2f, .7f).Does(Pose.Cheer, 1)),
                Playing("touch a snake", 420, -250, 220, 220,
                    Pic("🐍", 420, -250, 230),
                    Pic("🐍", 420, -250, 230).Trembles(.4f),
                    Friend("mouse", 270, Pose.Point, .7f).FacingRight()),
                Playing("break a record", -120, 185, 330, 200,
                    AsOne(Pic("⏱️", -200, 180, 170), Pic("🏅", -40, 180, 170)),
                    Pic("⏱️", -200, 180, 170).Trembles(),
                    Friend("mouse", -20, Pose.Jump, .7f, 95).Bobs(0, 90, .3f),
                    Pic("🏅", -20, 190, 90).Comes(1)),
            ],
            ("I want to ride a camel. Find my first dream!", "ride a camel", "First I have to find a ladder."),
            ("For this you need a rope, good boots and no fear of clouds.", "climb a mountain", "I'll wave to you from the top."),
            ("Can you do this without a sound? That's my second dream.", "catch a fish", "Let's catch a fish, and then say sorry."),
            ("May I stroke something long? I've washed my paws.", "touch a snake", "I hope it's ticklish."),
            ("One night I'll count snowflakes from my bed.", "sleep in an igloo", "One, two, three … good night."),
            ("I'd love to be the best, but quietly.", "break a record", "I'll break a record, so please clap with gloves on."));
        foreach (var (dream, _) in dreams) part.Changes(dream, new() { Waits = writer, Stays = false });
        return bedroom;
    }

    static Node Pillows() => Group("pillows", 50, 0, 0, 0,
        InRows(3, 3, 130, 0, 0, -300).Concat(InRows(2, 2, 130, 0, 0, -200)).Append(new(0, -100)).Select(at => Pic("pillow", at.X, at.Y, 200)));

    static Node Shelf(float x, float width) => Scenic.Box(x, 82, width, 26, 12, "#C98F5A", "#A56B3D");

    public Node V5() => new CardQuizPart().LooksFor(Place.Zoo, [Friend("pip", -830, Pose.Point, .75f)],
        [
            Spot("climb a mountain", 440, 210, 360, 400,
                Pic("rabbit on a rock", 440, 210, 400),
                Pic("rabbit on a rock", 440, 210, 400),
                Pic("🐐", 650, 130, 200).Comes(.2f).Bobs(0, 60, .5f),
                Pic("🐐", 235, 110, 170).Comes(.5f).Bobs(0, 60, .9f)),
            Spot("ride a camel", -520, -90, 420, 460,
                Pic("fox on a camel", -520, -90, 460),
                Pic("fox on a camel", -520, -90, 460).Turns(7, .1f, .3f).Turns(-6, .5f, .3f).Turns(0, .9f, .3f).Moves(-470, -60, .2f, .8f)),
            Spot("touch a snake", -170, -190, 300, 300,
                Pic(Touch, -170, -190, 320),
                Pic(Touch, -170, -190, 320).Trembles(), Pic("💕", -100, 30, 120).Comes(.5f)),
            Spot("catch a fish", 250, -190, 300, 340,
                Friend("zarir", 250, Pose.Fish, .75f),
                Friend("zarir", 250, Pose.Fish, .75f).Does(Pose.Cheer, .9f), Pic("🐟", 80, -330, 130).Moves(250, 60, .3f, .6f)),
            Spot("sleep in an igloo", 570, -190, 340, 340,
                Pic("bear in an igloo", 570, -190, 350),
                Pic("bear in an igloo", 570, -190, 350).Trembles(), Pic("💤", 690, 30, 130).Comes(.3f).Grows(1.5f, .6f)),
            Spot("break a record", 830, -190, 230, 320,
                Friend("panda", 830, Pose.Dance, .58f, holds: "🏅"),
                Friend("panda", 800, Pose.Dance, .58f).Does(Pose.Fall, .8f), Pic("🏅", 800, -200, 90).Moves(830, 60, .7f, .4f)),
        ],
        ("I've never ridden one. It chews and looks down at me.", "ride a camel"),
        ("Shh! The keeper says I may stroke it.", "touch a snake"),
        ("He has been waiting here for two hours with his rod.", "catch a fish"),
        ("Rabbit has followed the goats, and she won't come down.", "climb a mountain"),
        ("The keeper has built a house of snow. Who's snoring in it?", "sleep in an igloo"),
        ("Nobody has ever stood on one leg for so long!", "break a record"));

    public Node V6() => ReadTheCard(
    [
        Taught("already", "Mouse has already packed her toothbrush.", "It's done, and it's only Tuesday! Find the word for that."),
        Taught("ever", "It's the best trip I've ever had!", "At any time in your whole life: one short word."),
        Taught("climb a mountain", "I've climbed a mountain and waved to a cloud.", "Find what you do high up, with a rope."),
        Taught("sleep in an igloo", "I've slept in an igloo and dreamt of soup.", "Find the night in a white, round house."),
        Taught("ride a camel", "I've ridden a camel, and now I walk like one.", "Find the slow ride through the sand."),
    ]);

    public Node V7()
    {
        const string yes = "Yes, I have.", no = "No, never!", friend = "friend";
        (string Who, Node Seen, string First, string Second, bool Has, string Reply, string Help)[] asked =
        [
            ("panda", Page(Place.Desert, Pic("panda on a camel", 0, -20, 950)),
                "Panda, look at your photo.",
                "Have you ever ridden a camel?",
                true,
                "Yes, I have. It was softer than my sofa.",
                "Who sits up there on the hump? Look again!"),
            ("bear", Page(Place.Snow, Pic("igloo", -260, -60, 760), Friend("bear", 420, Pose.Shoulders, 1.4f).Feels(Feeling.Sad)),
                "Bear, you've seen an igloo.",
                "But have you ever slept in one?",
                false,
                "No, never! Only my nose has been inside.",
                "Can a big bear get through that small door?"),
            ("rabbit", Page(Place.Park, Friend("rabbit", 0, Pose.Cheer, 1.5f), Pic("🏅", 0, -130, 230), Pic("🥕", 520, 0, 330)),
                "What a shiny medal, Rabbit!",
                "Have you ever broken a record?",
                true,
                "Yes, I have. I ate a carrot in two seconds.",
                "Why does she wear a medal, then?"),
            ("fox", Page(Place.Garden, Friend("fox", 460, Pose.Run, 1.4f).Feels(Feeling.Scared), Pic("🪢", -420, -200, 500)),
                "Fox is running very fast.",
                "Have you ever touched a real snake, Fox?",
                false,
                "No, never! And this one was a rope?",
                "He was gone before he could touch anything."),
            ("jun", Page(Place.River, Friend("jun", 0, Pose.Carry, 1.5f, holds: "🐟")),
                "The net is heavy, Jun.",
                "Have you ever caught a fish for dinner?",
                true,
                "Yes, I have. It was enough for nine people.",
                "What is he holding in his arms?"),
            ("snail", Page(Place.Mountains, Pic("🏔️", 420, 100, 900), Friend("snail", -560, Pose.Stand, 1), Lessons.Kit.Sign("9 km", -120, Ground)),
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
        return On(Place.Airport, Scene(part,
            Later("QuizPanel", AsOne(asked.Select(a => Later(Group(a.Who, 0, 0, 0, 0,
                Framed(a.Seen, -60, 180, 740),
                Pill("light", 640, Ground, 420, 80, "#FFF1A8AA"),
                Friend(a.Who, 640, Pose.Wave, 1.1f)))))),
            Host(),
            part.slotItemList[0],
            Later("ButtonPanel", AsOne(Home(part.dragItemList[0], -290, -235), Home(part.dragItemList[1], 180, -235)))));
    }

    public Node V8()
    {
        const string book = "book";
        string[] answers = ["once", "twice", "three times", "never"];
        var part = new C12_L02_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            dragItems = [.. answers.Select(a => new Card { _identifier = a })],
            dragItemList = [.. answers.Select(a => DragCard(a, 300, 130))],
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 54;
        PlacesFor(part, Group(book, 260, 130, 1080, 520, new Shape { Color = Color.Clear }));
        static Node Book(Sprite? what = null, int times = 0) => Group("book", 260, 130, 0, 0,
        [
            Flat("cover", 0, -10, 1080, 520, "#8A5A3C", 40),
            Flat("left", -262, 0, 510, 480, "#FFFDF5", 24),
            Flat("right", 262, 0, 510, 480, "#FFFDF5", 24),
            .. SideBySide(times, 165).Select(x => Pic(what, -262 + x, 0, 155)),
            Text("How often?", 70, 262, 130, 460, weight: 800),
            Flat("gap", 262, -60, 360, 150, "#FFE9A8", 44),
        ]);
        static Node Captain() => Friend("mouse", 260, Pose.Wave, 1.5f, wears: "peaked-cap");
        return part.Sails(Place.ShipDeck, "🧀",
            [
                part.slotItemList[0],
                Later("ButtonPanel", AsOne(part.dragItemList.Zip(SideBySide(4, 330), (card, x) => Home(card, 260 + x, -245)))),
            ],
            new("owl", "Captain Mouse has seen a whale. How often?", $"twice,{book}", Book("🐋", 2)),
            new("mouse", "I've seen a whale twice, and it winked.", "", Captain()),
            new("owl", "She's ridden a camel along the beach. Count the rides!", $"three times,{book}", Book("🐫", 3)),
            new("owl", "Bear has broken the pancake record. How many medals hang here?", $"once,{book}", Book("🏅", 1)),
            new("owl", "How often has Fox washed the deck?", $"never,{book}", Book()),
            new("owl", "Pip has slept in an igloo on this trip. How often?", $"twice,{book}", Book("❄️", 2)),
            new("owl", "Zarir has really caught a fish now, and then another one, and another!", $"three times,{book}", Book("🐟", 3)),
            new("owl", "How often has this ship sunk?", $"never,{book}", Book()),
            new("mouse", "And it won't sink today. Well done, sailor!", "", Captain()));
    }

    public Node V9() => ClosingCards(Staging.SnowGlobes, Grows.Snowman, [.. dreams, ("whale", "🐋"), ("moon", "🌕")],
        ("I've seen a whale twice. Which globe shows it?", "whale"),
        ("\"Have you ever fished with Grandpa?\" \"Yes, I have!\"", "catch a fish"),
        ("Hold on tight! It stands up with its back legs first.", "ride a camel"),
        ("Mouse hasn't been there yet. Her rocket leaves on Friday.", "moon"),
        ("Good night! The ceiling is white, and the pillow is cold.", "sleep in an igloo"),
        ("She's higher than the birds, and her sandwich is frozen.", "climb a mountain"),
        ("It said \"sss\", and she said \"hello\".", "touch a snake"),
        ("Nobody in the world has ever been faster.", "break a record"),
        ("It has a hump, and it never asks for water.", "ride a camel"),
        ("Nineteen pancakes! What has Bear done?", "break a record")).Ends("fox", "I've never had such a cool friend!");
}
