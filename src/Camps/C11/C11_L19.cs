using System.Runtime.CompilerServices;
using static Kestova.Camps.Foaming;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox puts thirty spoonfuls where three belong, and Mum leaves the kitchen on a wave of foam. Since then he reads instructions.</summary>
public sealed class C11_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The kitchen volcano", "🌋");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Laboratory,
        Place.Kitchen,
        Place.Garden,
        Place.Island,
        Place.Restaurant,
        Place.Bathroom,
        Place.Library,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["fox", "owl", "bear", "mei", "owl", "panda", "mouse", "jun", "fox"];

    public override Word[] Words =>
    [
        new("spoonful", Spoonful),
        new("baking soda", Soda),
        new("vinegar", Vinegar),
        new("add", Add),
        new("stir", Stir),
        new("foam", Foam),
        new("erupt", Erupt),
        new("instructions", Instructions),
    ];

    public override Phrase[] Phrases => [("Add three spoonfuls of baking soda.", "spoonful"), "Now pour in the vinegar slowly.", ("What will happen next?", "erupt")];

    public override Phrase[] Tale => ["The instructions say \"three spoonfuls\", and Fox takes thirty.", "The volcano is wonderful, and the kitchen needs a wash."];

    const string Spoonful = "spoonful",
        Soda = "baking-soda",
        Vinegar = "vinegar",
        Foam = "foaming-glass",
        Erupt = "🌋",
        Instructions = "instructions 1 2 3",
        Add = "one more egg",
        Lava = "river of lava", Ash = "grey ash";

    static readonly Sprite Stir = Doing("grandma", Pose.Cook);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Instructions, () =>
        [
            Box(0, 0, 450, 580, 30, "#FFFDF2", "#FFEFC9").Edged(10, "#E3B36A"),
            .. new Sprite[] { "🥄", "🧼", Vinegar }.SelectMany((thing, i) => new[]
            {
                Pill("number", -130, 180 - i * 180, 110, 110, Color.Orange, Text($"{i + 1}", 84, 0, 0, 100, color: Color.White, weight: 800)),
                Pic(thing, 60, 180 - i * 180, 165),
            }),
        ]);
        Sprite.Paint(Add, () =>
        [
            Pic("🥚", -90, -20, 190),
            Pic("🥚", 70, -20, 190),
            Pic("plain-bowl", 0, -130, 470),
            Pic("🥚", 0, 205, 180),
            Pic("shape arrow #57C568", 190, 180, 150).Turned(-90),
        ]);
        Sprite.Paint(Lava, () =>
        [
            Cut("M -290 290 Q -150 -60 -90 -270 H 90 Q 150 -60 290 290 Z", 20, "#7D6A78", "#4C3F4F"),
            Cut("M -60 -280 H 60 Q 20 -120 90 0 Q 160 130 60 290 H -120 Q 0 130 -50 0 Q -110 -130 -60 -280 Z", 20, "#FFB02E", "#F2442E"),
            Oval(0, 275, 190, 50, "#FFD95C", "#FF8A2B"),
        ]);
        Sprite.Paint(Ash, () =>
        [
            Pic("smoke", 0, 150, 400),
            .. InRows(12, 4, 120, 90, 0, -90).Select((at, i) => Oval(at.X + i % 3 * 14, at.Y, 34, 34, "#7F8290")),
            Oval(0, -235, 560, 100, "#A5A8B5", "#7F8290"),
        ]);
        // Two cards of a pair lie on the same colour.
        Sprite.Paint("disc", 512, look => look.Split(' ', 2) is [var colour, var thing]
            ? Group("", 0, 0, 600, 600, Oval(0, 0, 590, 590, (Color)$"#{colour}"), Pic(thing, 0, 0, 430))
            : null);
    }

    /// <summary>A mountain of sand with a bottle's neck in its top.</summary>
    static Node Mountain(float x, float size = 1)
    {
        var mountain = Group("mountain", x, Ground, 0, 0,
            Oval(0, 4, 640, 60, "#00000022"),
            Box(0, 330, 110, 110, 20, "#CFEFE8", "#9FD6CC"),
            Cut("M -300 0 Q -150 -60 -84 -310 Q 0 -340 84 -310 Q 150 -60 300 0 Z", 24, "#E0AE74", "#A8703F"));
        mountain.Zoom = size;
        return mountain;
    }

    static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);

    public Node V1() => Story(
        ([("jun happy", "We're going to make a volcano!")],
            Kitchen(Friend("jun", -260, Pose.Dig, 1.2f), Mountain(150, .9f), Friend("fox", 680, Pose.Clap, 1.15f))),
        ([("mei", "\"Add three spoonfuls of baking soda.\"")],
            Kitchen(
            [
                Friend("mei", -560, Pose.Hold, 1.25f, holds: Instructions),
                Pic(Soda, -60, -170, 360),
                .. SideBySide(3, 260).Select((x, i) => Pic(Spoonful, 500 + x, 60, 240).Comes(.6f + i * .5f)),
            ])),
        ([("fox", "One, two, three … That doesn't look like much. Four, five …")],
            Kitchen(
            [
                Mountain(220),
                Friend("fox", -380, Pose.Hold, 1.25f, holds: Spoonful).Feels(Feeling.Effort),
                Pic(Soda, -720, -230, 260),
                .. Enumerable.Range(0, 6).Select(i => Pic(Spoonful, -260, 60, 190).Appears(i * .6f).Moves(220, 160, i * .6f, .5f).Leaves(i * .6f + .5f)),
            ])),
        ([("mei", "\"Add some soap and stir.\"")],
            Kitchen(
                Friend("mei", -600, Pose.Hold, 1.2f, holds: Instructions),
                Mountain(60, .9f),
                Friend("jun", 460, Pose.Hold, 1.2f, holds: "🧴"),
                Pic("💧", 190, 190, 90).Moves(90, 60, .6f, .6f),
                Friend("fox", 830, Pose.Hold, .9f, holds: Spoonful))),
        ([("fox proud", "… twenty-nine, thirty! Now it's a real mountain.")],
            Kitchen(
                Mountain(160, .9f),
                Cut("M -230 0 Q -110 -110 -40 -340 Q 0 -380 40 -340 Q 110 -110 230 0 Z", 30, Color.White, "#DCE7F2").At(160, -110),
                Friend("fox", -420, Pose.Cheer, 1.3f),
                Pic(Spoonful, 620, -250, 260))),
        ([("mei", "\"Now pour in the vinegar slowly.\"")],
            Kitchen(
                Friend("mei", -480, Pose.Hold, 1.3f, holds: Instructions),
                Pic(Vinegar, 130, -90, 560),
                Friend("snail", 560, size: 1.6f))),
        ([("pip worried", "What will happen next?")],
            Kitchen(
                Mountain(-380, .75f),
                Friend("pip", 300, Pose.Eyes, 1.4f).Does(Pose.Stand, 1),
                Pic("frying-pan", 300, -260, 560))),
        ([("fox happy", "Slowly? I'm always fast!")],
            Kitchen(
                Mountain(260),
                Friend("fox", -260, Pose.PointUp, 1.3f),
                Box(262, 120, 34, 200, 17, "#F8E58A"),
                Pic(Vinegar, 262, 330, 330).Turned(180),
                Friend("mei", 800, Pose.Head, 1.05f).Feels(Feeling.Scared))),
        ([("🌋", "Blub … blub … whoosh!")],
            Kitchen(
                Friend("jun", -620, Pose.Run, 1.1f).Walks(-1250, 1.6f),
                Friend("fox", 620, Pose.Head, 1.15f).Feels(Feeling.Surprised),
                Froth(0, 40, 240).Grows(7, 1.3f, 1.4f),
                Mountain(0),
                Froth(0, 60, 170).Moves(0, 110, .3f, .4f).Moves(0, 60, .8f, .4f))),
        ([("mum surprised", "What's …")],
            Kitchen(
                Friend("mum", 260, Pose.Shoulders, 1.2f).Moves(1300, 60, .9f, 1.3f),
                Froth(-700, -330, 900).Moves(500, -380, .2f, 1.6f),
                Froth(-1300, -330, 1000).Moves(-260, -400, .2f, 1.6f),
                Friend("fox", -560, Pose.Stand, 1.1f, -200).Feels(Feeling.Scared))),
        ([("fox shy", "I read the instructions! … Nearly.")],
            Kitchen(
                Friend("fox", 0, Pose.Shoulders, 1.5f, -420).OnFace(Froth(0, 0, 300), -.42f, .9f),
                Froth(-620, -340, 800),
                Froth(620, -340, 800),
                Froth(0, -480, 700))),
        ([("mum", "Good. Then read this: \"How to clean a kitchen.\"")],
            Kitchen(
            [
                Box(-430, 90, 620, 640, 30, "#C08552"),
                Box(-430, 90, 560, 580, 14, "#BFE9FF", "#E9FFE0"),
                Friend("mum", -430, Pose.Hold, 1.05f, -190, holds: "🧽"),
                Box(-430, -250, 700, 60, 20, "#D9A06B"),
                Friend("fox", 760, Pose.Head, 1.05f).Feels(Feeling.Surprised),
                .. InRows(30, 6, 112, 104, 300, 90).Select((at, i) => Pic("🧽", at.X, at.Y, 104).Comes(.5f + i * .06f)),
            ]))).Speaks("🌋", with: "bear");

    public Node V2() => LookFirst.ThenTap(Place.Laboratory,
        [
            ("owl sour", "Vinegar is sour. We put a little on salad.",
                Page(Place.Laboratory, Friend("owl", -420, Pose.Nose, 1.3f), Pic(Vinegar, 60, -90, 520), Pic("🥗", 480, -190, 360))),
            ("grandma", "With baking soda my cake rises and gets soft.",
                Page(Place.Laboratory,
                    Friend("grandma", -480, Pose.Point, 1.2f),
                    Pic(Soda, -60, -190, 320),
                    Pic("🍰", 460, -220, 260).Grows(2, .6f, 2))),
            ("owl", "They meet, and they make gas. Thousands of bubbles!",
                Page(Place.Laboratory,
                [
                    Friend("owl", -560, Pose.Cheer, 1.2f),
                    Pic("plain-bowl", 180, -190, 520),
                    Pic(Soda, -80, 190, 250).Turned(-60),
                    Pic(Vinegar, 450, 210, 300).Turned(70),
                    .. Enumerable.Range(0, 12).Select(i => Pic("🫧", 60 + i % 4 * 80, -120, 120).Comes(.5f + i * .18f)
                        .Moves(i * 97 % 900 - 250, 420, .5f + i * .18f, 1.6f)),
                ])),
            ("jun surprised", "It comes over the edge! That's foam.",
                Page(Place.Laboratory, Friend("jun", -460, Pose.Point, 1.3f), Pic(Foam, 220, -60, 620))),
        ],
        [],
        [
            Spot("instructions", 430, 250, 230, 270,
                Pic(Instructions, 430, 250, 260),
                Pic(Instructions, 430, 250, 260)),
            Spot("add", 760, 300, 250, 250,
                Pic(Add, 760, 300, 240),
                Pic(Add, 760, 300, 240)),
            Spot("vinegar", -450, -130, 220, 380,
                AsOne(Friend("bear", -770, Pose.Mouth, .8f).Feels(Feeling.Hungry), Pic("🥗", -610, -260, 180), Pic(Vinegar, -440, -170, 330)),
                Friend("bear", -770, Pose.Mouth, .8f).Feels(Feeling.Hungry).Feels(Feeling.Sour, 1.1f),
                Pic("🥗", -610, -260, 180),
                Pic(Vinegar, -440, -170, 330)
                    .Moves(-480, -20, .1f, .5f).Turns(110, .1f, .5f)
                    .Moves(-440, -170, 1.4f, .4f).Turns(0, 1.4f, .4f),
                Pic("💧", -590, -80, 60).Comes(.7f).Moves(-610, -230, .8f, .4f).Leaves(1.2f)),
            Spot("baking soda", -170, -190, 260, 300,
                AsOne(Pic(Soda, -170, -190, 280), Friend("grandma", 160, Pose.Think, .8f), Pic("🍰", 20, -290, 90)),
                Pic(Soda, -170, -190, 280)
                    .Moves(-90, 40, .1f, .5f).Turns(-60, .1f, .5f)
                    .Moves(-220, -190, 1.4f, .4f).Turns(0, 1.4f, .4f),
                Friend("grandma", 200, Pose.Cheer, .8f),
                Pic("🍰", 0, -270, 110).Grows(2.4f, .6f, 1.2f)),
            Spot("foam", 520, -130, 330, 400,
                AsOne(Pic(Foam, 520, -150, 350), Friend("mouse", 830, Pose.Point, .8f)),
                Pic(Foam, 520, -150, 350),
                Froth(440, -60, 150).Moves(400, -290, .1f, 1),
                Froth(600, -60, 150).Moves(650, -290, .3f, 1).Grows(1.3f, .3f, 1),
                Friend("mouse", 830, Pose.Hold, .8f, holds: "🥄").Feels(Feeling.Surprised)),
        ],
        ("It's sour, and the salad likes it.", "vinegar", "Yes. Bear pulled a face."),
        ("It's white, and it lifts Grandma's cake.", "baking soda", "And volcanoes, too."),
        ("It's white and light, and it runs away over the edge.", "foam", "Catch the foam with a spoon!")).Bare(Furnishing.Shelf);

    public Node V3() => Dialogue(
        ("bear reads", "\"Add one egg.\" Where? To what?", "panda, 🥚"),
        ("panda points", "To the flour. Read the instructions from the top!", "bear holds 🥚, flour"),
        ("bear reads", "\"Wash your hands.\" Oh.", "bear surprised, panda laughs"),
        ("panda holds 🧼", "Here you are. And now add the milk, and stir.", "bear washes, 🥛"),
        ("bear cooks", "And what happens next?", "panda claps"),
        ("panda happy", "Next we wait. That's the hardest part.", "bear stands, oven"),
        ("bear lies", "Is it ready? … And now?", "panda shoulders"));

    public Node V4()
    {
        (string Name, Sprite Picture, int Amount, string Line)[] steps =
        [
            ("baking soda", Spoonful, 3, "Three spoonfuls of baking soda! Add them one by one."),
            ("soap", "🧼", 2, "Now two drops of soap, please."),
            ("red colour", "🩸", 4, "It must look like fire! Add four drops of red."),
            ("vinegar", PictureOf("vinegar"), 1, "Pour in one cup of vinegar, slowly, and it will erupt!"),
        ];
        const string opening = "We're outside, and we're counting! Fox, sit on your hands.";
        const float bottle = 235;
        var part = new C11_L19_V4
        {
            isGlad = true,
            contentList = [opening, .. steps.Select(s => s.Line)],
            clipList = [Spoken(opening, "mei"), .. steps.Select(s => Spoken(s.Line, "mei"))],
            answerTypeList = [.. steps.Select((_, i) => TypeOf(i))],
        };
        return On(Place.Garden, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
                Friend("mei", -420, Pose.Hold, 1.25f, holds: Instructions),
                Mountain(130, .85f),
                Friend("fox", 640, Pose.SitOnTheGround, 1.2f)),
            .. steps.Select((_, now) => Later(Sheet(now))),
            Later("excercise", AsOne(
            [
                Volcano(),
                Box(bottle, -140, 860, 34, 17, "#D9A06B", "#B98552"),
                Friend("fox", 800, Pose.SitOnTheGround, .62f),
                .. steps.Select(Filled),
                .. steps.Zip(SideBySide(4, 240), (s, x) => (s, x)).Select((p, i) => Home(
                    DragCard(p.s.Name, 200, 200, p.s.Picture).Add(new C11_L19_V4_Item { itemType = TypeOf(i), amount = p.s.Amount }).Node,
                    bottle + p.x,
                    -255)),
            ])),
        ]));

        static Item.ItemType TypeOf(int step) => (Item.ItemType)(step + 1);

        static float Row(int step) => 285 - step * 140;

        // Mei's instructions, with the step that is to be done now.
        Node Sheet(int now) => Group("sheet", 0, 0, 0, 0,
        [
            Box(-570, 75, 640, 620, 40, "#FFFDF2", "#FFEFC9").Edged(10, "#E3B36A"),
            Box(-570, Row(now), 600, 130, 40, "#FFE08A"),
            .. steps.SelectMany((s, i) => Enumerable.Range(0, s.Amount).Select(n => Oval(Drop(n), Row(i), 84, 84, Color.White).Edged(7, "#D9B56B"))),
            .. steps.Select((s, i) => Pic(s.Picture, -800, Row(i), 110)),
        ]);

        static float Drop(int n) => -680 + n * 98;

        // A mountain that is cut open, so that the bottle in it can be seen.
        static Node Volcano() => Group("volcano", bottle, 0, 0, 0,
            Cut("M -330 130 Q -190 20 -120 -300 H 120 Q 190 20 330 130 Z", 24, "#E0AE74", "#A8703F"),
            Box(0, 90, 190, 400, 50, "#E9FBF7", "#CBEFE8").Edged(10, "#8FCFC3"));

        Node Filled((string Name, Sprite Picture, int Amount, string Line) step, int i)
        {
            var slot = new C11_L19_V4_Slot { acceptedItemType = TypeOf(i) };
            slot.m_TranList = [.. Enumerable.Range(0, step.Amount).Select(n => Later(Group("drop", 0, 0, 0, 0,
            [
                .. i switch
                {
                    0 => [Oval(0, -125 + n * 36, 150, 62, Color.White, "#DDE6F0")],
                    1 => [Oval(0, -2 + n * 24, 150, 50, "#BFE3FF", "#8FCBF5")],
                    2 => [Box(0, 50 + n * 26, 156, 34, 16, "#FF6B4A", "#E8402C")],
                    _ => Eruption(),
                },
                Pic("✅", Drop(n) - bottle, Row(i) - 80, 84, new Springy()),
            ])))];
            return Group(step.Name, bottle, 80, 460, 520, [new Shape { Color = Color.Clear }, slot, .. slot.m_TranList, WrongSign(200)]);
        }

        static Node[] Eruption() =>
        [
            Cut(
                "M -60 -200 Q 0 -260 60 -200 Q 90 -60 200 130 Q 130 190 90 60 Q 60 20 40 190 "
                + "Q 0 230 -40 170 Q -50 20 -90 60 Q -130 180 -200 110 Q -90 -60 -60 -200 Z",
                20, "#FF7A4A", "#E8402C"),
            Oval(-70, 240, 150, 130, "#FF8A5C", "#F0573A"),
            Oval(70, 250, 160, 140, "#FF8A5C", "#F0573A"),
            Oval(0, 310, 170, 150, "#FFA071", "#FF7A4A"),
        ];
    }

    public Node V5()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Deep in the Earth it's so hot that stones melt.",
                Sky(
                    Cut("M -1000 0 H 1000 V 760 H -1000 Z", 0, "#8A5A3C", "#4A2D22").At(0, 60),
                    Oval(160, -210, 900, 300, "#FFB02E", "#F2442E"),
                    Pic("🪨", -60, -160, 190).Grows(.5f, .6f, 2),
                    Pic("🪨", 330, -190, 220).Grows(.4f, 1, 2),
                    Balloon(-560, 230))),
            ("owl surprised", "The hot stone comes up. The volcano erupts!",
                Sky(
                    Pic(Erupt, 260, -60, 820),
                    Pic("🪨", 260, 260, 110).Moves(-120, 480, .4f, .9f),
                    Pic("🪨", 300, 260, 90).Moves(760, 420, .7f, .9f),
                    Balloon(-560, 190))),
            ("owl", "This red river is called lava.", Sky(Pic(Lava, 260, -80, 820), Balloon(-560, 160))),
            ("owl sneezes", "Ash is a grey powder. It falls like snow.",
                Sky(
                [
                    Pic(Erupt, 620, -150, 460),
                    .. Enumerable.Range(0, 26).Select(i => Oval(i * 397 % 1700 - 850,
                        620, 26 + i % 3 * 10, 26 + i % 3 * 10, "#8C8F9C").Moves(i * 397 % 1700 - 880, -420 + i % 5 * 60, i * .1f, 2.4f)),
                    Balloon(-330, 120),
                ])),
            ("owl happy", "Later the ground is very good for plants.",
                Page(Place.Island,
                [
                    Friend("owl", -480, Pose.Cheer, 1.2f),
                    .. new Sprite[] { "🌱", "🌿", "🍅", "🌺", "🌴" }
                        .Select((plant, i) => Pic(plant, -120 + i * 210, -260 + i * 24, 160 + i * 50).Comes(.4f + i * .4f)),
                ])),
        ];
        var part = new C11_L19_V5 { isRepeat = true };
        var scene = part.Asks(told,
            [
                Cut("M -400 0 Q -190 -80 -110 -430 H 110 Q 190 -80 400 0 Z", 24, "#7D6A78", "#4C3F4F").At(80, -290),
                Balloon(-600, 170),
            ],
            [
                Spot("erupt", 80, 240, 300, 260,
                    AsOne(Crater(), Pic("smoke", 80, 240, 150)),
                    Crater(),
                    Pic("smoke", 80, 330, 190).Grows(1.8f, .1f, 1),
                    Pic("🪨", 60, 200, 100).Moves(-230, 440, .2f, .8f).Moves(-290, -250, 1, .6f),
                    Pic("🪨", 100, 200, 90).Moves(380, 430, .4f, .8f).Moves(470, -250, 1.2f, .6f),
                    Oval(80, 190, 90, 150, "#FFB02E", "#F2442E").Grows(1.5f, .1f, .6f)),
                Spot("lava", 80, -30, 220, 260,
                    River(.55f),
                    River(.55f).Grows(1.75f, .1f, 1.6f),
                    Oval(90, -290, 330, 70, "#FFB02E", "#F2442E").Comes(1.4f)),
                Spot("ash", -440, -230, 320, 230,
                    Heap(),
                    [Heap(), .. Enumerable.Range(0, 22).Select(i => Oval(i * 397 % 700 - 900, 600, 30, 30, "#8C8F9C")
                    .Moves(i * 397 % 700 - 900, -320 + i % 5 * 20, i * .08f, 1.5f))]),
                Spot("plants", 660, -240, 250, 210,
                    Pic("🌱", 660, -250, 170),
                    Pic("🌴", 740, -130, 330).Comes(.6f),
                    Pic("🌺", 560, -250, 150).Comes(.3f),
                    Pic("🍅", 680, -280, 130).Comes(.1f)),
            ],
            ("It's red and slow, and it was a stone.", "lava", "Don't put your feet in it!", ""),
            ("It's grey, it falls from the sky, and it isn't snow.", "ash", "Owl needs a bath.", ""),
            ("What will happen on the grey ground? Something green comes up!", "plants", "Tomatoes love it there.", ""),
            ("The mountain rumbles and opens. What does it do?", "erupt", "Luckily we're in a balloon.", ""));
        // Each question can be explained by the page that has told its answer.
        int[] explained = [2, 3, 4, 1];
        foreach (var (question, section) in scene.Children.Where(c => c.Name.StartsWith("question", StringComparison.Ordinal)).Zip(explained))
            question.Add(PicButton("explain", "💡", 858, -90, 130).Calls(part.NopePlay, 8 + section));
        return scene;

        static Node Sky(params IEnumerable<IPiece?> with) => Page(Place.Island, with);

        static Node Crater() => Oval(80, 136, 226, 50, "#FFB02E", "#F2442E");

        // It runs down from the crater.
        static Node River(float size) =>
            Cut("M -70 0 H 70 Q 20 100 80 200 Q 120 290 40 400 H -70 Q -20 290 -50 200 Q -90 100 -70 0 Z", 20, "#FFB02E", "#F2442E").At(80, 130).Sized(size);

        static Node Heap() => AsOne(Oval(-440, -290, 330, 90, "#A5A8B5", "#7F8290"), Oval(-450, -240, 210, 100, "#B4B7C2", "#8C8F9C"));

        static Node Balloon(float x, float y) => Group("balloon",
            x, y, 0, 0,
            Pic("hot-air-balloon", 0, 40, 640),
            Friend("owl", 0, Pose.Point, .42f, -215),
            Box(0, -186, 150, 92, 20, "#E8A94F", "#C98535").Edged(6, "#A9704A")).Moves(x + 40, y + 40, .2f, 2.5f);
    }

    public Node V6() => FillTheGaps(
        ("Waiter! My menu has lost its words.", Page(Place.Restaurant, Friend("panda", -260, Pose.Read, 1.3f), Pic("🍽️", 380, -180, 360))),
        "Bring them back, and I can order!",
        ("A [spoonful] of honey, please!", Page(Place.Restaurant, Friend("bear", -330, Pose.Hold, 1.35f, holds: "🥄"), Pic("🍯", 380, -130, 480))),
        ("The [baking soda] is next to the flour.", Page(Place.Restaurant, Pic(Soda, -330, -60, 600), Pic("flour", 360, -60, 560))),
        ("[Vinegar] makes my eyes water.", Page(Place.Restaurant, Friend("mouse", -300, Pose.Cry, 2), Pic(Vinegar, 360, -40, 680))),
        ("[Stir] until it's smooth.", Page(Place.Restaurant, Friend("grandma", 0, Pose.Cook, 1.25f))),
        ("Fox has a beard of [foam].", Page(Place.Restaurant, Friend("fox", 0, Pose.Shoulders, 1.6f, -420).OnFace(Froth(0, 0, 330), .46f, .62f))),
        ("The [instructions] are upside down!",
            Page(Place.Restaurant, Friend("jun", -420, Pose.Think, 1.35f), Pic(Instructions, 300, 10, 760).Turned(180))));

    public Node V7() => SpellThem(
        (Taught("add", "Add! Plop goes the egg.", "One more egg! What do you do with it?"), "eo"),
        (Taught("stir", "Stir! The soup is dizzy.", "Round and round goes the spoon."), "ae"),
        (Taught("foam", "Foam! My nose is gone.", "It's white, and it tickles."), "nu"));

    public Node V8()
    {
        (string Colour, (string Name, Sprite Picture) One, (string Name, Sprite Picture) Other)[] pairs =
        [
            ("FFD95C", ("baking soda", PictureOf("baking soda")), ("vinegar", PictureOf("vinegar"))),
            ("9CE07B", ("spoon", "🥄"), ("stir", PictureOf("stir"))),
            ("FFA98A", ("volcano", "kitchen-volcano"), ("erupt", PictureOf("erupt"))),
            ("C9B3FF", ("book", "📖"), ("instructions", PictureOf("instructions"))),
            ("9FD8FF", ("soap", "🧼"), ("foam", PictureOf("foam"))),
        ];
        var part = new C11_19_V8();
        var scene = Memory([.. pairs.Select(p => new Word(p.One.Name, p.One.Picture, p.Other.Name, ""))], part: part);
        part.imageCardList = [.. pairs.SelectMany(p => new[] { p.One, p.Other }.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = $"disc {p.Colour} {c.Picture.Name}",
            _audio = Spoken(c.Name),
        }))];
        scene["cards"].Get<Grid>()!.Columns = 5;
        part.cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.One.Name, match2 = p.Other.Name })];
        return scene;
    }

    public Node V9()
    {
        var segment = new C11_L19_V9 { isRepeat = true }.Asks(
            [
                ("fox proud", "It's clean! I've learned eight words and used thirty sponges.",
                    Kitchen([
                        Friend("fox", -320, Pose.Sweep, 1.3f),
                        .. InRows(30, 6, 96, 84, 440, 20).Select(at => Pic("🧽", at.X, at.Y, 92)),
                        Pic("✨", 0, 250, 200).Comes(.8f),
                    ])),
                ("mei", "Then you may build a rocket. Read first!",
                    Kitchen(Friend("mei", -420, Pose.Hold, 1.25f, holds: "📘"), Pic("🚀", 80, -20, 460), Friend("fox", 620, Pose.Cheer, 1.2f))),
            ],
            Staging.Bubbles,
            [
                ("spoonful", PictureOf("spoonful")),
                ("baking soda", PictureOf("baking soda")),
                ("vinegar", PictureOf("vinegar")),
                ("add", PictureOf("add")),
                ("stir", PictureOf("stir")),
                ("foam", PictureOf("foam")),
                ("erupt", PictureOf("erupt")),
                ("instructions", PictureOf("instructions")),
            ],
            ("Fox took thirty of them. Three were enough!", "spoonful", "", ""),
            ("Read them before you begin, not after.", "instructions", "", ""),
            ("Its brother is lemon juice: both are sour.", "vinegar", "", ""),
            ("It's a powder in a yellow box.", "baking soda", "", ""),
            ("The recipe says two eggs, but only one is in the bowl. What now?", "add", "", ""),
            ("Take a long spoon and make the soup dance.", "stir", "", ""),
            ("It carried Mum out into the garden.", "foam", "", ""),
            ("The mountain is rumbling! What will it do next?", "erupt", "", ""),
            ("Step one, step two, step three: where does it say that?", "instructions", "", ""),
            ("\"Now pour it in slowly.\" What is it?", "vinegar", "", ""));
        // The rocket grows between the place and the answers.
        foreach (var open in new[] { segment, segment["answers"] }) open.Remove(open.Get<Backdrop>()!);
        foreach (var page in segment.Children.Take(2)) page.Name = "scenery";
        var quiz = new DragNextIntroTapQuizPart();
        return WithCounter(On(Place.Kitchen, Scene(quiz, segment)), quiz, Grows.Rocket).Ends("fox", "Page one: \"Close the door.\" Mei! The door!");
    }
}
