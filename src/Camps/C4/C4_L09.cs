using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pip is half asleep: she brushes her hair with the toothbrush and combs her teeth.</summary>
public sealed class C4_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Good morning, Pip!", "🪥");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Bedroom,
        Place.Kitchen,
        Place.Bedroom,
        Place.Bathroom,
        Place.Hills,
        Place.Room,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["pip", "pip", "fox", "mum", "pip", "mei", "fox", "pip"];

    public override Word[] Words =>
    [
        new("get up", "pip gets up"),
        new("get dressed", "pip gets dressed"),
        new("make the bed", "pip makes the bed"),
        new("put on my shoes", "pip puts on her shoes"),
        new("pack my bag", "pip packs her bag"),
    ];

    public override Phrase[] Phrases => ["I get up and make my bed.", ("What do you do in the morning?", "🌅")];

    public override Phrase[] Tale => ["Pip is half asleep.", "She brushes her hair with the toothbrush and combs her teeth, and Fox laughs and laughs."];

    // Pip does it all herself.
    static readonly (string Name, Sprite Picture)[] steps =
    [
        ("get up", PictureOf("get up")),
        ("get dressed", PictureOf("get dressed")),
        ("make the bed", PictureOf("make the bed")),
        ("put on my shoes", PictureOf("put on my shoes")),
        ("pack my bag", PictureOf("pack my bag")),
        ("go to school", "pip goes to school"),
    ];

    static Node Carrier(Node load, float x, float size, float y = Ground) =>
        Group("carrier", x, y, 0, 0, load, Friend("pip", 0, Pose.Run, size, 0).FacingRight());

    // Whoever sleeps on it lies at -165.
    static Node[] Bed(float x) =>
    [
        Flat("head", x - 340, -190, 46, 330, "#A9704A", 20),
        Flat("pillow", x - 225, -170, 170, 80, Color.White, 36),
        Flat("mattress", x, -250, 660, 100, "#8FC7FF", 36),
    ];

    public Node V1() => Story(
        ([("mum", "Good morning, Pip! It's seven o'clock. Get up!"), ("pip", "I'm not Pip. I'm a pillow.")],
            Page(Place.Bedroom,
            [
                .. Bed(20),
                Friend("pip", 20, Pose.Sleep, 1.1f, -165),
                Big("⏰", 560, -190, 250).Turns(14, .4f, .2f).Turns(-14, .7f, .2f).Turns(0, 1, .2f).Sounds("tune@bell:C6:0.15 G5:0.15 C6:0.15 G5:0.15", .3f),
                Friend("mum", -1200).Walks(-640).Does(Pose.Wave, 1.5f),
            ])),
        ([("pip", "I'm brushing my hair … Why is it so wet?"), ("fox", "Pip! That's your toothbrush!")],
            Page(Place.Bathroom,
                Friend("pip", -300, Pose.Comb, 1.2f, holds: "🪥").Feels(Feeling.Tired),
                Big("🫧", -300, 340, 130).Comes(1.6f),
                Big("🫧", -170, 270, 90).Comes(2),
                Friend("fox", 1200).Walks(500, 2).Does(Pose.Point, 3.8f))),
        ([("pip", "And now I'm combing my teeth."), ("fox", "Ha, ha, ha! You comb your hair, Pip, not your teeth!")],
            Page(Place.Bathroom,
                Friend("pip", -300, Pose.Mouth, 1.2f).Feels(Feeling.Tired).OnFace(Pic("🪮", 0, 0, 100).Turned(90), .3f, .5f),
                Friend("fox", 460, Pose.Think, 1.1f).Does(Pose.Laugh, 2.2f))),
        ([("pip", "I get dressed, and I put on my shoes."), ("fox", "Pip, your shoes are on your hands!")],
            Page(Place.Bedroom,
                Big("👕", 0, 190, 260).Leaves(1.6f),
                Friend("pip", -300, size: 1.15f).Gets("👟", 2),
                Friend("fox", 480, Pose.Think).Does(Pose.Point, 3.8f))),
        ([("pip", "I make my bed, I pack my bag, and I go to school!"), ("mum", "Pip! Stop! That's not your bag. That's the cat!")],
            Page(Place.Bedroom,
            [
                .. Bed(-440),
                Carrier(Pic("🐈", -120, 230, 250).Turned(-65), -500, 1).Moves(260, Ground, 1.4f, 2.6f),
                Friend("mum", 1250).Walks(730, 3.6f).Does(Pose.Shout, 4.6f).Feels(Feeling.Surprised, 4.6f),
            ])),
        ([("fox", "Are you awake now, Pip?"), ("pip", "Yes! Good morning, Fox! Let's go to school!")],
            Page(Place.SchoolYard,
                Friend("pip", -950, holds: "🎒").Walks(-150).Does(Pose.Cheer, 3),
                Friend("fox", -1250).Walks(-500),
                Friend("owl", 640, Pose.Wave),
                Big("☀️", -700, 330, 210))));

    const string redShirt = "t-shirt #FF5D5D";

    static Node Morning(Place place, string words, params IEnumerable<IPiece?> doing) => Page(place,
        [Panel("sign", 420, 320, 780, 170, Color.White, new Springy(), Text(words, 98, 0, 0, 740, weight: 800)).Comes(1.2f), .. doing]);

    public Node V2() => Story(
        ("Ring, ring! I get up at seven.", Morning(Place.Bedroom, "get up",
        [
            .. Bed(-300),
            Friend("pip", -300, Pose.Sleep, 1.1f, -165).Moves(-300, -235, 1.2f, .3f).Does(Pose.WakeUp, 1.3f),
            Big("⏰", 330, -190, 290).Turns(14, .2f, .2f).Turns(-14, .5f, .2f).Turns(0, .8f, .2f).Sounds("tune@bell:C6:0.15 G5:0.15 C6:0.15 G5:0.15", .2f),
        ])),
        ("I get dressed. Today I wear my red T-shirt.", Morning(Place.Bedroom, "get dressed",
            Friend("pip", -250, Pose.Cheer, 1.3f).Leaves(1.7f),
            Friend("pip", -250, Pose.Cheer, 1.3f).Dressed("#FF5D5D").Appears(1.7f).Does(Pose.Dance, 2.6f),
            Pic(redShirt, -250, 430, 330).Moves(-250, -120, .3f, 1.4f).Leaves(1.7f))),
        ("I make my bed. Good night, pillow!", Morning(Place.Bedroom, "make the bed",
        [
            Friend("pip", -180, Pose.Knees, 1.15f, -270),
            .. Bed(-250),
            Duvet(-150, -222, 440, 120, "#FF9CC0", Side.Left).Turned(-9).Turns(-4, .6f, .6f).Turns(0, 1.6f, .6f),
        ])),
        ("I put on my shoes. One, two!", Morning(Place.Room, "put on my shoes",
            Friend("pip", -250, Pose.SitOnTheGround, 1.5f).Wears(Clothes.Shoes, 2.4f).Does(Pose.Dance, 3.6f),
            Big("👟", 130, -250, 190).Leaves(1.8f),
            Big("👟", 300, -250, 190).Leaves(2.4f))),
        ("I pack my bag: a book, a pencil and an apple.", Morning(Place.Room, "pack my bag",
            Friend("pip", -470, Pose.Hold, 1.25f, holds: "📕").Gets("✏️", 1.5f).Gets("🍎", 2.6f).Does(Pose.Clap, 3.8f),
            Flies("📕", 1.2f),
            Flies("✏️", 2.3f),
            Flies("🍎", 3.4f),
            Big("🎒", 80, -170, 380))),
        ("And then I go to school.", Morning(Place.SchoolYard, "go to school",
            Carrier(Pic("🎒", -110, 200, 210), -850, 1.15f).Moves(160, Ground, .2f, 3.6f))));

    // Out of her hands into the bag.
    static Node Flies(Sprite thing, float at) => Pic(thing, -400, -130, 150)
        .Appears(at).Moves(-150, 190, at, .35f).Moves(70, -60, at + .35f, .35f).Leaves(at + .7f);

    public Node V3() => Dialogue(
        ("fox tired wakeup wears nightcap", "Pip, what do you do in the morning?", "slippers at -575 -330 size .5"),
        ("pip proud", "I get up and make my bed."),
        ("fox yummy eats 🥞", "I get up and eat.", "pip surprised"),
        ("pip happy brushteeth", "Then I brush my teeth and get dressed."),
        ("fox yummy eats 🥞", "Then I eat again!", "tower of plates at -230 -170 size 1.1, pip surprised"),
        ("pip proud wears shoes 🎒", "I put on my shoes and pack my bag."),
        ("fox happy 🥞", "I pack my bag, too!", "tower of plates goes, 🎒 at -240 -240 size .75, pip surprised"),
        ("pip laughs", "Fox! You can't go to school like that!", "fox surprised, 🥞 at -640 -325 size .32"));

    // All lie where they belong.
    public Node V4() => FindThem(
    [
        new("clock", "⏰", "", "Ring, ring! Pip gets up. What rings?"),
        new("T-shirt", redShirt, "", "Pip gets dressed. What does she put on?"),
        new("bed", "🛏️", "", "Pip makes it every morning. Find it!"),
        new("shoes", "👟", "", "They are for her feet. Where are they?"),
        new("toothbrush", "🪥", "", "Pip's teeth are not clean. What does she need?"),
        new("bag", "🎒", "", "Her books are in it. Where is it?"),
    ], Place.Bedroom)
        .Placed(
            ("clock", 250, -75, 190),
            ("T-shirt", -205, -105, 260),
            ("bed", 640, -150, 480),
            ("shoes", -800, -285, 190),
            ("toothbrush", 170, 230, 180),
            ("bag", -520, -240, 250))
        .Lying(Group("room", 0, 0, 0, 0,
            Flat("door", -790, -30, 270, 540, "#C98E5C", 20),
            Flat("handle", -690, -50, 34, 34, "#FFD23F", 17),
            Pic("🪑", -200, -170, 380),
            Flat("shelf", 170, 130, 300, 24, "#A9704A", 10),
            Table(250, -310, 230, 150)))
        .Surprised(
            ("clock", AsOne(Pic("🎵", -110, 120, 100).Comes(.1f), Pic("🎵", 110, 140, 110).Comes(.4f))),
            ("T-shirt", Friend("pip", 0, Pose.Dance, .8f, -220).Dressed("#FF5D5D")),
            ("bed", Pic("🧸", 60, 70, 170).Bobs(0, 90, .1f)),
            ("shoes", Pic("💨", 130, -10, 130).Comes(.1f)),
            ("toothbrush", AsOne(Pic("🫧", -100, 60, 110).Comes(.1f), Pic("🫧", 100, 90, 130).Comes(.4f))),
            ("bag", Pic("📕", 0, 90, 130).Bobs(0, 120, .1f)));

    // Each thing has one place where it belongs, and Pip has tried the others.
    public Node V5()
    {
        (string Name, Sprite Thing, Sprite Place, float X, float Y, string Line)[] belong =
        [
            ("shoe", "👟", "pip's bare feet", -180, -170, "Here is my foot. What do I put on it?"),
            ("toothbrush", "🪥", "dirty teeth", 40, -110, "These teeth are not clean. What do I need?"),
            ("comb", "🪮", "🦁", 0, 200, "What a lot of hair! What do I need now?"),
            ("spoon", "🥄", "🍲", 40, 90, "I'm hungry! What do I eat my breakfast with?"),
            ("book", "📕", "🎒", 0, 180, "And what goes into my schoolbag?"),
        ];
        static Item.ItemType Type(int i) => Item.ItemType.i1 + i;
        Item[] cards = [.. belong.Select((b, i) => LooseThings.Loose(b.Name, b.Thing, 200).Add(new Item { itemType = Type(i) }))];
        var part = new C4_L09_V5
        {
            introSectionCount = 2, isGlad = true, cards = cards,
            answerTypeList = [.. belong.Select((_, i) => Type(i))],
            itemTranforms = [.. cards.Select(c => c.Node.Stands())],
            // It comes to lie where it belongs: on the foot, in the hair, in the soup.
            slotobjs = [.. belong.Select((b, i) => Later(Group($"place {b.Name}", 60, 170, 560, 540,
                Pic(b.Place, 0, 0, 520),
                Group("gap", b.X, b.Y, 210, 210,
                    new Shape
                    {
                        Color = Color.White.Fade(.35f),
                        Radius = 105,
                        Border = 8,
                        BorderColor = Color.White,
                    }).Add(new Slot { acceptedItemType = Type(i) }).Node)))],
        };
        Tell(part,
        [
            "Is this a hat? No! A shoe goes on my foot.",
            "Is this a comb? No! The toothbrush is for my teeth.",
            "And this is my comb. It's for my hair!",
            .. belong.Select(b => b.Line),
        ]);
        Node Tried(Sprite thing, float x, float y, float toX, float toY) => Page(Place.Bathroom,
            Friend("pip", -60, Pose.Think, 1.4f).Does(Pose.Cheer, 3),
            Big(thing, x, y, 210).Moves(toX, toY, 2.2f, .8f),
            Big("❓", 480, 230, 260).Leaves(2.2f),
            Big("✅", 480, 230, 220).Comes(3));
        return On(Place.Bathroom, Scene(part, Tried("👟", -60, 330, 120, -290), Tried("🪥", 150, 290, 90, 70), Tried("🪮", 130, 40, 70, 300),
            // They look into the large mirror.
            Later(Group("excercise", 0, 0, 1800, 800,
            [
                Friend("pip", -790, Pose.Think),
                .. part.slotobjs,
                Group("homes", 0, -215, 1800, 200, [new Row { Spacing = new(60, 0) }, .. part.itemTranforms]),
            ]))));
    }

    public Node V6() => Song("mei", "schoolbell",
        ("Get up, get up, the sun is here!",
            Page(Place.Hills, Figure("☀️", 0, 220, 330), Friend("mei", -560, Pose.Cheer), Friend("pip", 520, Pose.Sit).Does(Pose.Cheer, 1.5f))),
        ("Get dressed, my friend, the day is near!",
            Page(Place.Bedroom, Friend("pip", 0, Pose.Cheer, 1.1f), Figure("👕", -480, 40, 340), Figure("🧦", 480, 40, 320))),
        ("Put on your shoes and pack your bag,",
            Page(Place.Room, Figure("👟", -330, 130, 360), Figure("🎒", 330, 130, 360), Friend("fox", 0, Pose.Cheer))),
        ("Then off to school, zig, zig, zag!",
            Page(Place.SchoolYard,
                new Confetti(),
                Friend("pip", -620, Pose.Cheer).Walks(0, .6f),
                Friend("fox", -280, Pose.Cheer).Walks(340, .6f),
                Friend("mei", 60, Pose.Cheer).Walks(680, .6f))));

    // A game lies on the carpet: a long way from the bed to the school, and Pip does something at each stop.
    public Node V7()
    {
        Vector2[] stops = [new(-330, 225), new(160, 240), new(660, 210), new(690, -150), new(220, -170), new(-300, -150)];
        Node[][] waits =
        [
            [Pic(Doing("pip", Pose.SleepInBed), 0, -20, 250), Pic("⏰", 90, 90, 110)],
            [Pic(redShirt, 0, 0, 230)],
            [Pic("🛏️", 0, 20, 250), Duvet(0, -90, 220, 80, "#FF9CC0", Side.Left).Turned(-14)],
            [Pic("👟", -60, 30, 150), Pic("👟", 60, -40, 150)],
            [Pic("🎒", 0, 20, 190), Pic("📕", -120, -60, 100), Pic("✏️", 0, -100, 90), Pic("🍎", 120, -60, 90)],
            [Pic("🏫", 0, 10, 300)],
        ];
        var part = new C4_L09_V7();
        var scene = part.LooksFor(Place.Room,
            [
                new Backdrop(Place.Room) { IsCalm = true },
                Host(),
                Scenic.Box(190, 35, 1460, 780, 60, "#B4E895", "#86CF70").Edged(18, "#C98E5C"),
                Scenic.Cord("#FFF3D0", 76,
                [
                    new(-330, 190),
                    new(160, 190),
                    new(600, 190),
                    new(740, 120),
                    new(740, -120),
                    new(600, -190),
                    new(160, -190),
                    new(-300, -190),
                ]),
                .. stops.Select(s => Scenic.Oval(s.X, s.Y - 40, 330, 230, "#FFF9E8")),
            ],
            [.. steps.Select((step, i) => Spot(step.Name, stops[i].X, stops[i].Y, 320, 300,
                Group("", stops[i].X, stops[i].Y, 0, 0, waits[i]),
                Pic(step.Picture, stops[i].X, stops[i].Y, 330).Bobs(0, 40, .1f)))],
            ("Ring, ring! It's seven o'clock. What do you do?", "get up"),
            ("You are still in your pyjamas! What do you do now?", "get dressed"),
            ("Your blanket is on the floor. What do you do?", "make the bed"),
            ("Your feet are cold, and you want to go out!", "put on my shoes"),
            ("Your books are still on the table! What do you do?", "pack my bag"),
            ("You are ready! Where do you go now?", "go to school"));
        string[] says = ["Get up!", "Get dressed!", "Make your bed!", "Put on your shoes!", "Pack your bag!", "Go to school!"];
        foreach (var (card, line) in part.cards.Zip(says)) (card._wrongdescription, card._wrongaudio) = (line, Spoken(line));
        return scene;
    }

    // Everybody has slept at Pip's house. First the friends get ready, then their things are looked for.
    public Node V8()
    {
        var part = new C4_L09_V8();
        Node First(string name, float x, Node[] waits, Node[] does, float width = 290) => Spot(name, x, -110, width, 460,
            Group("", x, Ground, 0, 0, waits),
            Group("", x, Ground, 0, 0, does));
        const float size = .72f;
        Node[] friends =
        [
            First("get up", -330,
                [Friend("panda", 0, Pose.SleepInBed, .7f, 0), Pic("⏰", 130, 320, 110)],
                [Friend("panda", 0, Pose.WakeUp, size, 0), Pic("⏰", 130, 360, 110).Wobbles(20, .1f).Wobbles(20, .6f)], 350),
            First("get dressed", 20,
                [Friend("fox", 0, Pose.Stand, size, 0, wears: "nightcap").Feels(Feeling.Tired), Pic("t-shirt #58C46B", 130, 60, 150)],
                [Friend("fox", 0, Pose.Dance, size, 0).Dressed("#58C46B")]),
            First("make the bed", 330,
                [Friend("mouse", -60, Pose.Think, .85f, 0), Pic("🛏️", 90, 80, 240), Duvet(110, 60, 190, 90, "#FF9CC0", Side.Left).Turned(-30)],
                [Friend("mouse", -60, Pose.Clap, .85f, 0), Pic("🛏️", 90, 80, 240), Duvet(115, 95, 170, 70, "#FF9CC0", Side.Left)]),
            First("pack my bag", 620,
                [Friend("rabbit", 0, Pose.Hold, size, 0, holds: "📕"), Pic("🎒", 110, 70, 150)],
                [
                    Friend("rabbit", 0, Pose.Cheer, size, 0),
                    Pic("📕", 0, 150, 90).Moves(110, 130, .1f, .5f).Leaves(.6f),
                    Pic("🎒", 110, 70, 150).Bobs(0, 40, .7f),
                ],
                280),
            First("go to school", 845,
                [Pic("🚪", 0, 190, 380)],
                [Pic("🏫", 0, 260, 230), Friend("mei", -10, Pose.Run, .7f, 0)], 190),
        ];
        var bear = Friend("bear", -330, Pose.Wave, size);
        var mouse = Friend("mouse", -40, Pose.Stand, .95f);
        var panda = Friend("panda", 240, Pose.Stand, size);
        var fox = Friend("fox", 530, Pose.Stand, size);
        var rabbit = Friend("rabbit", 800, Pose.Stand, .8f);
        Node Thing(string name, Sprite picture, float x, float y, float wide, Node who, Pose does, Sprite? holds = null, Sprite? wears = null) =>
            Spot(name, x, y, wide, wide, Pic(picture, x, y, wide), AsOne()).GoesTo(who, does, holds, wears);
        Node[] things =
        [
            Thing("toothbrush", "🪥", -180, 250, 190, bear, Pose.BrushTeeth),
            Thing("comb", "🪮", 100, 280, 190, mouse, Pose.Comb),
            Thing("shoe", "👟", 390, 250, 200, fox, Pose.Kick),
            Thing("bag", "🎒", 660, 270, 210, rabbit, Pose.Hold, "🎒"),
            Thing("clock", "⏰", 880, 200, 180, panda, Pose.Ears),
        ];
        part.cardTransList = [.. friends, .. things];
        part.cards = [.. part.cardTransList.Select(c => new Card { _identifier = c.Name })];
        part.obj_1 = Group("friends", 0, 0, 0, 0, friends);
        part.obj_2 = Later(Group("things", 0, 0, 0, 0,
            [Flat("shelf", 350, 150, 1250, 30, "#A9704A", 10), bear, mouse, panda, fox, rabbit, .. things]));
        part.problems =
        [
            Ask("The clock rings, and Panda opens one eye.", "get up"),
            Ask("Goodbye, pyjamas! Put on your T-shirt.", "get dressed"),
            Ask("In go a book, a ruler and a banana.", "pack my bag"),
            Ask("The pillow goes here, the blanket there.", "make the bed"),
            Ask("Bye-bye, Mum! Open it, and run.", "go to school"),
            Ask("It has hair, but it's for Bear's teeth.", "toothbrush"),
            Ask("It has teeth, but it's for Mouse's hair.", "comb"),
            Ask("Fox has a left one. Where is the right one?", "shoe"),
            Ask("Open your mouth! Here come Rabbit's books.", "bag"),
            Ask("It has two hands, but it can't clap.", "clock"),
        ];
        return Closing(
            Scene(part, [new Backdrop(Place.SchoolYard), .. MousePlaces.EmptyRoom("#E7DFFF"), part.obj_1, part.obj_2, Host()]),
            Grows.Rocket)
            .Ends("pip", "Three, two, one! I'll never be late again!");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        static void Draw(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 512, 512, pieces));
        Draw("pip gets up", Pic("⏰", 150, -140, 230), Friend("pip", -70, Pose.WakeUp, 1.02f, -248));
        Draw("pip gets dressed", Friend("pip", 0, Pose.Cheer, 1.1f, -250), Pic(redShirt, 0, -92, 330));
        Draw("pip makes the bed",
            Friend("pip", 20, Pose.Knees, 1.15f, -210),
            Flat("head", -232, -110, 30, 240, "#A9704A", 12),
            Flat("pillow", -165, -105, 110, 70, Color.White, 28),
            Flat("mattress", 12, -170, 460, 90, "#8FC7FF", 26),
            Duvet(70, -155, 340, 130, "#FF9CC0", Side.Left));
        Draw("pip puts on her shoes", Friend("pip", 10, Pose.SitOnTheGround, 1.4f, -230).Wears(Clothes.Shoes), Pic("👟", -180, 150, 170));
        Draw("pip's bare feet", Friend("pip", 10, Pose.SitOnTheGround, 1.2f, -210));
        // Bear had chocolate for breakfast.
        Sprite.Paint("dirty teeth", 512, canvas =>
        {
            ((Sprite)"🐻").Paint(canvas, new(6, 6, 506, 506));
            canvas.Scale(.86f, .8f, 256, 480);
            Drawn.Fill(canvas, "M 136 330 Q 256 300 376 330 Q 372 470 256 474 Q 140 470 136 330 Z", "#8E2338", "#5E1226");
            Drawn.Fill(canvas, "M 146 330 Q 256 304 366 330 L 358 384 Q 256 364 154 384 Z", "#FFF6C8", "#F1E2A0");
            for (var x = 186; x < 360; x += 35) Drawn.Line(canvas, $"M {x} 324 V 372", "#C9B56A", 5);
            foreach (var (x, y) in new[] { (170, 350), (238, 332), (276, 360), (334, 346) }) Drawn.Line(canvas, $"M {x} {y} h 14", "#6B3E1E", 17);
        });
        Draw("pip packs her bag", Friend("pip", -100, Pose.Hold, 1.1f, -250, "📕"), Pic("🎒", 140, -110, 270));
        Draw("pip goes to school", Pic("🏫", 90, 90, 330), Carrier(Pic("🎒", -105, 190, 190), -20, 1, -250));
    }
}
