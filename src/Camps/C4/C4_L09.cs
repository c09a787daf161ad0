using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pip is half asleep: she brushes her hair with the toothbrush and combs her teeth.</summary>
public sealed partial class C4_L09 : Lesson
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

    static Node Bed(float x, float foot, float size, Node? who = null, float hangs = 0) => Beds.Bed(x, foot, size, "#FF9CC0", who, hangs);

    static Node Sleeps(string who, float size, Feeling feels = Feeling.Asleep) => Friend(who, 0, Pose.Stand, size).Feels(feels);

    static Node Rings(float x, float y, float size) => Big("⏰", x, y, size).Turns(14, .4f, .2f).Turns(-14, .7f, .2f).Turns(0, 1, .2f).Sounds("tune@bell:C6:0.15 G5:0.15 C6:0.15 G5:0.15", .3f);

    /// <summary>The cat hangs on her back like a satchel, and looks at us.</summary>
    static Node WithTheCat(float x, float size, float foot = -440) => Carrier(Friend("🐈", -130 * size, Pose.Sit, size * .75f, 210 * size).Feels(Feeling.Surprised), x, size, foot);

    public Node V1() => PictureForEachLine.Story(
    [
        ("mum", "Good morning, Pip! It's seven o'clock. Get up!", Page(Place.Bedroom,
            Bed(-220, -560, 1.2f, Sleeps("pip", 1.2f)),
            Rings(270, -250, 330),
            Friend("mum", 680, Pose.Beckon, 1.3f, -440))),
        ("pip", "I'm not Pip. I'm a pillow.", View(new(Place.Bedroom), 1.4f, 200, 60,
            Bed(0, -720, 1.75f, Sleeps("pip", 1.7f)),
            Pic("pillow", 0, 290, 620).Turned(6))),
    ],
    [
        ("pip", "I'm brushing my hair … Why is it so wet?", View(new(Place.Bathroom), 1.2f, 0, 60,
            Friend("pip", -60, Pose.Cheer, 1.6f, -580),
            Pic("🪥", 60, 205, 400).Mirrored().Turned(135).Wobbles(12, .2f).Wobbles(12, .8f).Wobbles(12, 1.4f),
            Pic("💧", -400, 130, 130).Moves(-400, -330, .8f, .7f),
            Pic("💧", 330, 200, 130).Moves(330, -330, 1.3f, .7f))),
        ("fox", "Pip! That's your toothbrush!", Page(Place.Bathroom,
            Friend("pip", -380, Pose.Shrug, 1.3f, -440),
            Scenic.Oval(-450, 120, 130, 110, Color.White, "#A9D4F2"),
            Scenic.Oval(-310, 120, 140, 110, Color.White, "#A9D4F2"),
            Scenic.Oval(-380, 155, 150, 130, Color.White, "#A9D4F2"),
            Friend("fox", 440, Pose.Hold, 1.4f, -440, "🪥").Feels(Feeling.Surprised))),
    ],
    [
        ("pip", "And now I'm combing my teeth.", View(new(Place.Bathroom), 1.5f, 200, 60,
            Friend("pip", 0, Pose.Mouth, 2.1f, -800).Feels(Feeling.Tired).OnFace(Pic("🪮", 0, 0, 100).Turned(90), .3f, .6f))),
        ("fox", "Ha, ha, ha! You comb your hair, Pip, not your teeth!", Page(Place.Bathroom,
            Friend("pip", -480, Pose.Comb, 1.2f, -440),
            Friend("fox", 380, Pose.Laugh, 1.5f, -440))),
    ],
    [
        ("pip", "I get dressed, and I put on my shoes.", Page(Place.Bedroom,
            Friend("pip", -60, Pose.Cheer, 1.4f, -440),
            Pic(redShirt, -60, 60, 600).Wobbles(6, .3f).Wobbles(6, 1.2f))),
        ("fox", "Pip, your shoes are on your hands!", Page(Place.Bedroom,
            Friend("pip", -300, Pose.Cheer, 1.35f, -440).Dressed("#FF5D5D"),
            Pic("👟", -530, 190, 300).Turned(-30),
            Pic("👟", -70, 190, 300).Mirrored().Turned(30),
            Friend("fox", 560, Pose.Point, 1.2f, -440))),
    ],
    [
        ("pip", "I make my bed, I pack my bag, and I go to school!", Page(Place.Room,
            WithTheCat(-330, 1.4f).Moves(140, -440, .2f, 2))),
        ("mum", "Pip! Stop! That's not your bag. That's the cat!", Page(Place.Street,
            WithTheCat(-330, 1.2f),
            Friend("mum", 530, Pose.Hold, 1.4f, -440, "🎒").Feels(Feeling.Surprised))),
    ],
    [
        ("fox", "Are you awake now, Pip?", View(new(Place.SchoolYard), 1.3f, 0, 60,
            Friend("fox", -330, Pose.Ask, 1.5f, -560),
            Friend("pip", 380, Pose.Eyes, 1.5f, -560))),
        ("pip", "Yes! Good morning, Fox! Let's go to school!", Page(Place.SchoolYard,
            Carrier(Pic("🎒", -130, 250, 260), 260, 1.25f, -440),
            Friend("fox", -330, Pose.Run, 1.25f, -440).FacingRight(),
            Friend("🐈", -720, Pose.Hold, .9f, -420, "👟"))),
    ]);

    const string redShirt = "t-shirt #FF5D5D";

    static Node Morning(Place place, string words, params IEnumerable<IPiece?> doing) => Page(place,
        [Panel("sign", 420, 320, 780, 170, Color.White, new Springy(), Text(words, 98, 0, 0, 740, weight: 800)).Comes(1.2f), .. doing]);

    public Node V2() => Story(
        ("Ring, ring! I get up at seven.", Morning(Place.Bedroom, "get up",
            Bed(-250, -600, 1.15f, Sleeps("pip", 1.15f).Leaves(1.3f)),
            Friend("pip", -250, Pose.WakeUp, 1.2f, -330).Appears(1.3f),
            Rings(430, -220, 420))),
        ("I get dressed. Today I wear my red T-shirt.", Morning(Place.Bedroom, "get dressed",
            Friend("pip", -250, Pose.Cheer, 1.3f).Leaves(1.7f),
            Friend("pip", -250, Pose.Cheer, 1.3f).Dressed("#FF5D5D").Appears(1.7f).Does(Pose.Dance, 2.6f),
            Pic(redShirt, -250, 430, 330).Moves(-250, -120, .3f, 1.4f).Leaves(1.7f))),
        ("I make my bed. Good night, pillow!", Morning(Place.Bedroom, "make the bed",
            Bed(200, -620, 1.1f, hangs: -24).Leaves(1.4f),
            Bed(200, -620, 1.1f).Appears(1.4f),
            Friend("pip", -460, Pose.Ask, 1.25f, -440).FacingRight().Does(Pose.Clap, 2.2f))),
        ("I put on my shoes. One, two!", Morning(Place.Room, "put on my shoes",
            Friend("pip", -250, Pose.SitOnTheGround, 1.7f, -440).Wears(Clothes.Shoes, 2.4f).Does(Pose.Dance, 3.6f),
            Big("👟", 230, -270, 300).Leaves(1.8f),
            Big("👟", 570, -270, 300).Leaves(2.4f))),
        ("I pack my bag: a book, a pencil and an apple.", Morning(Place.Room, "pack my bag",
            Friend("pip", -470, Pose.Hold, 1.25f, holds: "📕").Gets("✏️", 1.5f).Gets("🍎", 2.6f).Does(Pose.Clap, 3.8f),
            Flies("📕", 1.2f),
            Flies("✏️", 2.3f),
            Flies("🍎", 3.4f),
            Big("🎒", 120, -130, 480))),
        ("And then I go to school.", Morning(Place.SchoolYard, "go to school",
            Carrier(Pic("🎒", -130, 240, 250), -650, 1.25f).Moves(-200, Ground, .2f, 2.4f))));

    // Out of her hands into the bag.
    static Node Flies(Sprite thing, float at) => Pic(thing, -400, -130, 150)
        .Appears(at).Moves(-150, 190, at, .35f).Moves(70, -60, at + .35f, .35f).Leaves(at + .7f);

    /// <summary>In his nightcap, pyjamas and slippers.</summary>
    static Node SleepyFox(float x, Pose pose, float size, float foot = -400, Sprite? holds = null) => AsOne(
        Friend("fox", x, pose, size, foot, holds, "nightcap").Dressed("#8FB8F2", "#8FB8F2"),
        Pic("slippers", x, foot + 30 * size, 250 * size).Floating());

    public Node V3() => TalkInPictures(
        Page(Place.SchoolYard,
            Friend("owl", -620, Pose.Eat, 1.25f, -440, "🥞"),
            SleepyFox(20, Pose.Eat, 1.25f, holds: "🥞"),
            Friend("pip", 620, Pose.Eat, 1.25f, -440, "🥞")),
        ("fox tired", "Pip, what do you do in the morning?", Page(Place.Kitchen,
            SleepyFox(-380, Pose.Ask, 1.3f),
            Friend("pip", 420, Pose.Wave, 1.3f, -440))),
        ("pip proud", "I get up and make my bed.", Page(Place.Bedroom,
            Bed(250, -600, 1.15f),
            Friend("pip", -440, Pose.Explain, 1.3f, -440))),
        ("fox yummy", "I get up and eat.", View(new(Place.Kitchen), 1.2f, 0, 60,
            Friend("fox", -60, Pose.Eat, 1.6f, -560, "🥞", "nightcap").Dressed("#8FB8F2"),
            Pic("🍯", 560, -230, 400))),
        ("pip happy", "Then I brush my teeth and get dressed.", View(new(Place.Bathroom), 1.3f, 200, 60,
            Friend("pip", -200, Pose.BrushTeeth, 1.6f, -560),
            Pic(redShirt, 520, 0, 460))),
        ("fox yummy", "Then I eat again!", Page(Place.Kitchen,
            Pic("tower of plates", -600, -60, 760),
            Friend("fox", -20, Pose.Eat, 1.35f, -440, "🥞", "nightcap").Dressed("#8FB8F2"),
            Pic("tower of plates", 560, -60, 760))),
        ("pip proud", "I put on my shoes and pack my bag.", Page(Place.Room,
            Friend("pip", -300, Pose.Hold, 1.4f, -440, "📕").Wears(Clothes.Shoes),
            Pic("🎒", 360, -160, 520))),
        ("fox happy", "I pack my bag, too!", Page(Place.Kitchen,
            SleepyFox(-440, Pose.Hold, 1.25f, holds: "🍯"),
            AsOne(InRows(3, 1, 0, 110, 330, 130).Select(at => Pic("🥞", at.X, at.Y, 400))),
            Pic("🎒", 330, -190, 560))),
        ("pip", "Fox! You can't go to school like that!", Page(Place.SchoolYard,
            Friend("pip", -460, Pose.Laugh, 1.3f, -440),
            SleepyFox(330, Pose.Shrug, 1.4f),
            Pic("🥞", 690, -320, 260))));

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
            ("clock", -300, 190, 270),
            ("T-shirt", 390, 210, 340),
            ("bed", 620, -180, 620),
            ("shoes", -640, -270, 290),
            ("toothbrush", 40, 200, 270),
            ("bag", -80, -220, 360))
        .Lying(Group("room", 0, 0, 0, 0,
            Near("door", -640, -40, 780),
            Scenic.Plank(390, 372, 460, 28),
            Scenic.Plank(-130, 50, 700, 34)))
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
                i is 1 or 2 ? Scenic.Box(0, 0, 640, 620, 90, "#E9F8FF", "#9BD3F2").Edged(26, "#FFD56A") : Table(0, -540, 760, 290),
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
                .. part.slotobjs,
                Group("homes", 0, -215, 1800, 200, [new Row { Spacing = new(60, 0) }, .. part.itemTranforms]),
            ]))));
    }

    public Node V6() => Song("mei", "schoolbell",
        ("Get up, get up, the sun is here!",
            Page(Place.Hills,
                Figure("☀️", -60, 270, 330),
                Friend("mei", -480, Pose.Drum, 1.2f, -440),
                Bed(430, -560, 1.05f, Sleeps("pip", 1.05f)))),
        ("Get dressed, my friend, the day is near!",
            Page(Place.Bedroom,
                Friend("mei", -500, Pose.Hold, 1.2f, -440, "🧦"),
                Friend("pip", 60, Pose.Dance, 1.35f, -440).Dressed("#FF5D5D"),
                Friend("fox", 620, Pose.Hold, 1.2f, -440, "👕"))),
        ("Put on your shoes and pack your bag,",
            Page(Place.Room,
                Friend("pip", -430, Pose.SitOnTheGround, 1.5f, -440).Wears(Clothes.Shoes),
                Friend("fox", 190, Pose.Hold, 1.3f, -440, "📕"),
                Pic("🎒", 620, -220, 420))),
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
        // There she is on her way.
        Vector2[] walks = [new(-85, 150), new(410, 150), new(850, -70), new(455, -270), new(-40, -270)];
        Node[][] waits =
        [
            [Pic(Doing("pip", Pose.SleepInBed), 0, -20, 250), Pic("⏰", 90, 90, 110)],
            [Pic(redShirt, 0, 0, 270)],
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
                WithEachQuestion([AsOne(), .. walks.Select(at => Friend("pip", at.X, Pose.Walk, .42f, at.Y))]),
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
        scene.Get<Approach>()!.Enough = 0;
        string[] says = ["Get up!", "Get dressed!", "Make your bed!", "Put on your shoes!", "Pack your bag!", "Go to school!"];
        foreach (var (card, line) in part.cards.Zip(says)) (card._wrongdescription, card._wrongaudio) = (line, Spoken(line));
        return scene;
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
