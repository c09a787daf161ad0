using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Bear wants free honey and has to work for it: one drop from each flower. In the end he pays, and buzzes in his sleep.</summary>
public sealed class C11_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The secret of the bees", "🐝");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Hills,
        Place.Farm,
        Place.River,
        Place.Mountains,
        Place.Garden,
        Place.Meadow,
        Place.Forest,
        Place.Park,
    ];

    public override string[] Hosts => ["bear", "bear", "grandpa", "owl", "mouse", "grandma", "mouse", "bear", "bear"];

    public override Word[] Words =>
    [
        new("beehive", "beehive"),
        new("queen bee", Queen),
        new("nectar", "🌼"),
        new("pollen", "pollen"),
        new("wax", "honeycomb"),
        new("beekeeper", "🧑‍🌾"),
        new("buzz", Bee),
        new("sting", Sting),
    ];

    public override Phrase[] Phrases => [("How do bees make honey?", "🍯"), "They fly from flower to flower.", ("If there are no bees, there won't be any apples.", "🍎")];

    public override Phrase[] Tale => ["Bear wants free honey and works with the bees for a day.", "In the evening he pays for it, and says thank you."];

    const string
        Bee = "🐝",
        Wing = "wing of a bee",
        NetHat = "hat-with-a-net",
        Sting = "sting",
        SoreNose = "sore nose",
        Stripes = "stripes of a bee",
        Hive = "inside of a beehive", Queen = "bee with a crown";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Wing, () =>
        [
            Pill("upper", 20, 90, 520, 270, "#8CCBF2").Turned(28),
            Pill("upper", 20, 90, 470, 220, "#D6F0FF").Turned(28),
            Pill("lower", -40, -130, 390, 210, "#8CCBF2").Turned(-12),
            Pill("lower", -40, -130, 340, 160, "#E6F7FF").Turned(-12),
            Flat("vein", 20, 90, 380, 10, "#8CCBF2", 5).Turned(28),
            Flat("vein", -40, -130, 270, 10, "#8CCBF2", 5).Turned(-12),
        ]);
        // A wide net hangs from its brim down to the shoulders.
        Sprite.Paint(NetHat, 512, canvas =>
        {
            const string net = "M 56 122 Q 20 300 64 452 Q 256 508 448 452 Q 492 300 456 122 Z";
            Drawn.Fill(canvas, net, "#FFFFFF14", "#FFFFFF30");
            Drawn.Within(canvas, net, () =>
            {
                for (var i = -14; i < 30; i++) Drawn.Line(canvas, $"M {i * 34} 100 L {i * 34 + 420} 520 M {i * 34} 100 L {i * 34 - 420} 520", "#3A455E58", 2.5f);
            });
            Drawn.Line(canvas, "M 64 452 Q 256 508 448 452", "#F5B83D", 16);
            Drawn.Fill(canvas, "M 12 122 Q 12 76 256 76 Q 500 76 500 122 Q 500 160 256 160 Q 12 160 12 122 Z", "#F8D27C", "#D99A3E");
            Drawn.Fill(canvas, "M 138 104 Q 142 4 256 4 Q 370 4 374 104 Q 256 136 138 104 Z", "#FFE09A", "#E9B04F");
            Drawn.Fill(canvas, "M 136 84 Q 256 118 376 84 L 376 110 Q 256 142 136 110 Z", "#7A4A2A", "#5A3420");
        });
        // It's twice as large as before.
        Sprite.Paint(SoreNose, () => [Oval(0, 0, 560, 470, "#FF7A6B", "#D93A3A"), Group("plaster", 0, 60, 0, 0, Box(0, 0, 420, 130, 60, "#FFE3BF", "#EBBE8C"), Box(0, 0, 130, 130, 12, "#FFF6E8", "#F3DDBF")).Turned(-24)]);
        Sprite.Paint(Queen, () => [Pic(Bee, 0, -60, 470), Pic("👑", -90, 190, 190)]);
        // Through a magnifying glass.
        Sprite.Paint(Sting, () =>
        [
            Box(190, -210, 90, 260, 40, "#A9704A", "#7F5033").Turned(40),
            Oval(-30, 40, 500, 500, "#DFF3FF", "#BFE3FA").Edged(34, "#F5B83D"),
            Group("close", -30, 40, 430, 430, new Mask { Radius = 215 },
                Cut("M -20 -34 L 170 0 L -20 34 Z", 10, "#6A4A8C", "#3B2A4A"),
                Oval(-190, 0, 420, 330, "#FFC93C", "#F09A2E"),
                Box(-150, 0, 60, 330, 30, "#3B2A4A"),
                Box(-40, 0, 44, 210, 22, "#3B2A4A")),
        ]);
        // They go round the tummy.
        Sprite.Paint(Stripes, 512, canvas => Drawn.Within(canvas, "M 128 40 Q 256 20 384 40 Q 462 190 472 380 Q 470 452 440 468 Q 256 500 72 468 Q 42 452 40 380 Q 50 190 128 40 Z", () =>
        {
            foreach (var y in new[] { 96, 246, 396 }) Drawn.Line(canvas, $"M -20 {y - 26} Q 256 {y + 50} 532 {y - 26}", "#3B2A4A", 72);
        }));
        Sprite.Paint(Hive, 1024, () => Group("", 0, 0, 600, 600,
        [
            Flat("wall", 0, 0, 600, 600, "#F5A623", 0),
            .. Enumerable.Range(0, 16).Select(i => Pic("honeycomb", i % 4 * 160 - 240, i / 4 * 118 - 178, 175)),
        ]));
    }

    // Bear, as a bee that has to walk.
    static Node BeeBear(float x, Pose pose = Pose.Stand, float size = 1.6f, float y = -470, Sprite? holds = null, Feeling feeling = Feeling.None)
    {
        var (side, up) = (190 * size, y + 360 * size);
        return Group("bee bear", 0, 0, 0, 0,
            Pic(Wing, x + side, up, side).Wobbles(16, .2f).Wobbles(16, .9f),
            Pic(Wing, x - side, up, side).Mirrored(),
            Friend("bear", x, pose, size, y, holds).Feels(feeling).Dressed(shirt: "#FFC93C", front: Stripes));
    }

    // The sisters speak as Mouse does, and their queen as Grandma.
    static Node Sister(float x, float y, float size = .8f, Pose pose = Pose.Stand, Sprite? holds = null) =>
        With("mouse", Friend(Bee, x, pose, size, y - 190 * size, holds));

    static Node HerMajesty(float x, float y, float size = 1, Pose pose = Pose.Stand) => Hatted("king's crown", With("grandma", Friend(Bee, x, pose, size, y - 190 * size)), x, size, pose);

    static Node Worker(Sprite hat, float x, float y, float size, Pose pose = Pose.Stand) => Hatted(hat, Sister(x, y, size, pose), x, size, pose);

    // Between her feelers; she looks to the middle, and laughs to us.
    static Node Hatted(Sprite hat, Node bee, float x, float size, Pose pose)
    {
        bee.Add(Pic(hat, (x < 0 ? 1 : -1) * (pose == Pose.Stand ? 86 : 42) * size, 62 * size, 350 * size));
        return bee;
    }

    // On the hind legs of a bee that looks to the left.
    static Node Bags(float size, float shakes = 0) => AsOne(new[] { .245f, .1f }.Select(x => Oval(x * size, -.36f * size, .13f * size, .16f * size, "#FFE36B", "#F2A91E").Wobbles(shakes, .1f + x)));

    static Node With(string voice, Node bee)
    {
        bee.Get<Actor>()!.Voice = voice;
        return bee;
    }

    // Rooms of wax, row by row.
    static Node Cells(int columns, int rows, float x, float y, float size, Func<int, IPiece?> within)
    {
        const string room = "M 0 -100 L 87 -50 L 87 50 L 0 100 L -87 50 L -87 -50 Z";
        return AsOne(Enumerable.Range(0, columns * rows).Select(i => Group("room",
            x + (i % columns - (columns - 1) / 2f + (i / columns % 2 - .5f) / 2) * 178 * size, y + ((rows - 1) / 2f - i / columns) * 154 * size, 0, 0,
            Cut(room, 10, "#FFC94A", "#F0A024").Sized(size * 1.02f), Cut(room, 10, "#8A4B16", "#B06A20").Sized(size * .84f), within(i))));
    }

    static Node Drop(float x, float y, float size) => Group("drop", x, y, 0, 0,
        Cut("M 0 -62 Q 58 10 40 44 Q 0 82 -40 44 Q -58 10 0 -62 Z", 14, "#FFC83D", "#F08A1D"),
        Oval(-16, -22, 18, 30, "#FFF6D0")).Sized(size);

    // Flowers up to the horizon.
    static IEnumerable<Node> Field(params string[] flowers) => Enumerable.Range(0, 5).SelectMany(row =>
        Enumerable.Range(0, 20 - row * 3).Select(i => Pic(flowers[(i + row) % flowers.Length],
            (i - (19 - row * 3) / 2f) * (105 + row * 32), 20 - row * row * 26, 90 + row * 62)));

    static IEnumerable<Node> Dust(float x, float y, int count) => Scattered.About(0, 0, 1, 1, count).Select((at, i) =>
        Oval(x, y, 40 + i % 3 * 16, 40 + i % 3 * 16, "#FFE36B", "#F7BE2B").Moves(x + at.X * 1500, y + at.Y * 900, .2f, .9f));

    public Node V1() => Story(
        ([("bear happy", "Good morning! Free honey, please!")],
            Page(Place.Meadow, Pic("beehive", 460, -20, 880), Friend("bear", -380, Pose.Wave, 1.75f, -560))),
        ([("grandma", "Free? Then work with us for one day.")],
            Page(Place.Meadow, Friend("bear", -600, Pose.Mouth, 1.05f, -250).Feels(Feeling.Surprised), HerMajesty(300, 20, 2).Bobs(0, 40, .3f, .5f))),
        ([("bear proud", "I'm ready, dear queen bee! Buzz!")],
            Page(Place.Hills, BeeBear(-130, Pose.Cheer, feeling: Feeling.Proud), HerMajesty(620, 130, .9f, Pose.Laugh))),
        ([("mouse", "We fly from flower to flower. You can walk.")],
            Page(Place.Park,
                Pic("🌻", -60, -170, 640),
                Pic("🌸", 380, -260, 420),
                Pic("🌷", 770, -200, 480),
                BeeBear(-560, Pose.Run, 1.2f, -410),
                Sister(-60, 230, 1.2f).Moves(370, -40, .2f, 1.1f).Moves(740, 20, 2.2f, 1))),
        ([("bear sad", "One drop of nectar! Is that all?")],
            Page(Place.Garden, Pic("🌸", 360, -10, 900), Drop(350, 0, 2.1f).Bobs(0, 20, .4f, .5f), BeeBear(-460, Pose.Shoulders, feeling: Feeling.Sad))),
        ([("mouse", "Next flower, please!")],
            Page(Place.Hills,
            [
                .. Field("🌷", "🌻", "🌼").Take(37),
                BeeBear(300, Pose.Head, .7f, -190, feeling: Feeling.Surprised),
                .. Field("🌷", "🌻", "🌼").Skip(37),
                Sister(-430, 140, 1.7f, Pose.Wave),
            ])),
        ([("bear sneezes", "Achoo! How many for one spoonful of honey?")],
            Page(new Backdrop(Place.Farm, Mood.Evening),
            [
                BeeBear(-200, Pose.Sneeze, 1.75f, -560),
                .. Dust(-160, 60, 34),
                Sister(420, 100, 1).Feels(Feeling.Surprised).Moves(700, 60, .3f, .9f).Turns(40, .3f, .9f),
            ])),
        ([("mouse", "About thirty thousand.")],
            Page(new Backdrop(Place.Mountains, Mood.Evening),
            [
                .. Enumerable.Range(0, 8).SelectMany(row => SideBySide(row + 2, 112).Select((x, i) =>
                    Pic(new[] { "🌼", "🌷", "🌻", "🌸" }[(i * 3 + row) % 4], 370 + x, 330 - row * 88, 170))),
                Sister(-470, 60, 1.9f),
                Panel("sign", 370, -250, 520, 170, "#FFFDF5", Text("30,000", 130, 0, 0, 480, weight: 800)),
            ])),
        ([("bear tired", "Thirty … thousand?")],
            Page(new Backdrop(Place.Hills, Mood.Evening),
            [
                Friend("bear", 0, Pose.Lie, 1.7f, -330).Dressed(shirt: "#FFC93C", front: Stripes),
                Sister(-690, 230, .75f, Pose.Wave),
                Sister(-180, 370, .75f).Feels(Feeling.Surprised),
                Sister(330, 290, .75f).Feels(Feeling.Surprised),
            ])),
        ([("grandma", "Here's your honey, Bear.")],
            Page(new Backdrop(Place.Meadow, Mood.Evening),
                BeeBear(520, Pose.Mouth, 1.65f, -500, feeling: Feeling.Surprised),
                // So much for a day's work.
                Pic(Lies("🥄"), -330, 150, 760).Floating(),
                Drop(-560, -20, .7f),
                Sister(-750, 90, .7f, Pose.Cheer),
                Sister(50, 90, .7f, Pose.Cheer),
                HerMajesty(-330, 270, 1, Pose.Wave))),
        ([("bear happy", "I'll pay for every drop. Thank you, all of you!")],
            Page(new Backdrop(Place.Park, Mood.Evening),
                BeeBear(-420, Pose.Hold, 1.65f, -500, "👛"),
                Sister(190, 90, .85f, Pose.Cheer),
                Sister(480, 270, .85f, Pose.Cheer),
                Sister(770, 60, .85f, Pose.Cheer),
                Pic("🪙", 190, -90, 170).Comes(.5f),
                Pic("🪙", 480, 90, 170).Comes(.9f),
                Pic("🪙", 770, -120, 170).Comes(1.3f))),
        ([("grandma", "Keep the wings. You're one of us.")],
            Page(new Backdrop(Place.Meadow, Mood.Night),
                Pic(Wing, -120, 240, 380),
                Friend("bear", -60, Pose.Sleep, 1.7f, -330).Dressed(shirt: "#FFC93C", front: Stripes),
                Pic("💤", 380, 190, 220).Comes(1),
                HerMajesty(690, 130, 1.1f))));

    // Somebody comes home from the air, and looks for the hive with the right word. Behind it one sees what the word is about.
    public Node V2()
    {
        (string Word, string Says, Node Comes, Node Then)[] hives =
        [
            ("beehive", "The beehive is full of sisters.",
                AsOne(Pic("beehive", 0, 240, 440).Floating(), Sister(-380, 330, .7f), Sister(380, 330, .7f)),
                Inside(Cells(6, 3, 0, 60, 1.7f, i => i % 6 == 0 && i / 6 % 2 == 0 ? null : i == 8 ? AsOne(Sister(0, 0, .6f, Pose.Sleep), Pic("💤", 90, 90, 110).Comes(.5f)) : i % 2 == 0 ? Sister(0, 0, .6f, Pose.Cheer) : Sister(0, 0, .6f).FacingRight()))),
            ("queen bee", "The queen bee never cooks.",
                AsOne(HerMajesty(0, 270, 1.15f), Pic("🧳", 210, 130, 190).Floating()),
                Inside(Pic("scenery/throne", 0, 20, 900), HerMajesty(0, 90, 1.35f, Pose.Laugh),
                    Worker("cook's cap", -620, 60, 1.4f), Pic("🍰", -300, -150, 260).Floating().Moves(-230, -60, .3f, .6f),
                    Worker("cook's cap", 620, 60, 1.4f), Pic("🥞", 330, -150, 260).Floating().Moves(250, -60, .8f, .6f))),
            ("nectar", "Nectar is flower juice.",
                AsOne(Stroke("M 0 -200 L 0 300", 34, "#4FA83D"), Pic("🌸", 0, 260, 440).Floating(), Drop(0, 260, 1.4f)),
                View(Place.Meadow, 1.4f, Mood.Day, Pic("🧃", 130, -60, 800), Pic("🌸", 60, -140, 350).Floating(), BeeBear(-500, Pose.Cheer, 1.4f, -420, feeling: Feeling.Yummy), Sister(690, 90, 1.3f, Pose.Cheer))),
            ("pollen", "Pollen makes Bear sneeze.",
                AsOne(Pic(Bee, 0, 270, 480), Bags(480).At(0, 270)),
                View(Place.Hills, 1.4f, Mood.Day,
                [
                    Friend("bear", -500, Pose.Sneeze, 1.6f, -450), .. Dust(-160, 60, 26),
                    Pic("💨", -60, 60, 330).Floating().Moves(120, 60, .2f, .6f),
                    .. new Vector2[] { new(330, 110), new(730, -60), new(380, -310) }.Select((to, i) => Sister(100, 60, .9f).Feels(Feeling.Surprised).Moves(to.X, to.Y, .2f, .7f).Turns(i * 50 - 70, .2f, .7f)),
                ])),
            ("wax", "The walls of wax are thin and strong.",
                AsOne(Pic("honeycomb", 0, 240, 440).Floating(), Sister(-330, 280, .9f).FacingRight(), Sister(330, 280, .9f)),
                Inside(Pic("honeycomb", 0, -190, 760), Friend("🐘", 0, Pose.Wave, 1, 50).Meant(), Sister(-620, 130, 1.3f).Feels(Feeling.Surprised).FacingRight(), Sister(620, 130, 1.3f).Feels(Feeling.Surprised))),
            ("beekeeper", "The beekeeper can't eat his ice cream.",
                Keeper(0, Pose.Wave, 1, -250),
                View(Place.Farm, 1.4f, Mood.Evening, Keeper(-200, Pose.Shrug, 1.25f, -430).Feels(Feeling.Sad), Pic("🍦", -60, -70, 340).Floating().Turned(35), Sister(420, 160, 1.2f, Pose.Cheer), Sister(720, -120, .9f, Pose.Cheer))),
            ("buzz", "I can hear them buzz in the lavender.",
                AsOne(Sister(-160, 270, 1.1f, Pose.Cheer), Says("Bzzz!", 250, 270, 400)),
                View(Place.Hills, 1.2f, Mood.Evening,
                [
                    .. Field("🪻").Take(37), Friend("bear", 0, Pose.Listen, 1, -190).Dressed(shoes: "#4E8F3A"), .. Field("🪻").Skip(37),
                    .. new Vector2[] { new(-700, 150), new(-420, 330), new(440, 330), new(720, 150) }.Select((at, i) => Sister(at.X, at.Y, .85f, Pose.Cheer).Bobs(0, 60, i * .2f)),
                    Pic("🎶", 330, 80, 190).Floating().Comes(.4f),
                ])),
            ("sting", "A sting is smaller than a needle.",
                AsOne(Sister(-170, 270, 1.1f), Pic(Sting, 210, 250, 360).Floating()),
                View(Place.Garden, 1.5f, Mood.Day, Friend("bear", -600, Pose.Think, 1.3f, -420).Feels(Feeling.Surprised), Pic("🪡", 60, 20, 860).Floating(),
                    Box(726, -204, 50, 190, 24, "#A9704A", "#7F5033").Turned(40), Oval(600, -60, 300, 300, "#DFF3FF", "#BFE3FA").Edged(26, "#F5B83D"), Cut("M 560 50 L 640 62 L 560 74 Z", 4, "#3B2A4A"))),
        ];
        // Three of them stand right before us each time.
        int[] order = [1, 4, 7, 2, 5, 0, 3, 6];
        Place[] where = [Place.Hills, Place.Meadow, Place.Garden, Place.Farm];
        var scene = AskOnPages(Place.Hills, "bear", [.. order.Select((right, n) => new QuestionPage($"{FindTheWord(hives[right].Word)}.", hives[right].Word,
            View(where[n % 4], 1.2f + n % 3 * .2f, n < 5 ? Mood.Day : Mood.Evening,
                [hives[right].Comes.Bobs(0, 30, .2f, .6f), .. new[] { right, (right + 3) % 8, (right + 5) % 8 }.Select((hive, i) => Home(hives[hive].Word, ((i + n * 2 + 1) % 3 - 1) * 575, Strong[(i + n) % Strong.Length]))]),
            hives[right].Says).Then(hives[right].Then))]);
        // After the first one it isn't written there any more.
        foreach (var question in scene.Get<CardQuizPart>()!.problems.Skip(1)) question._questionText = "Find the word …";
        return scene;

        static Node Home(string word, float x, Color color) => Spot(word, x, -190, 520, 430, Group("hive", x, -390, 0, 0,
            Box(-100, 12, 34, 50, 8, "#A9704A", "#7F5033"),
            Box(100, 12, 34, 50, 8, "#A9704A", "#7F5033"),
            Box(0, 128, 280, 200, 20, color.Lighter(.16f), color.Darker(.08f)),
            Box(0, 58, 120, 26, 13, "#4A2F22"),
            Text(word, word.Length > 8 ? 52 : 62, 0, 140, 270, color: Color.White, weight: 800),
            Box(0, 238, 330, 46, 18, color.Darker(.22f), color.Darker(.4f))).Sized(1.6f));
    }

    // Grandpa among his bees.
    static Node Keeper(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Friend("grandpa", x, pose, size, y, holds).Dressed(shirt: "#F4F6FA", trousers: "#DDE3EE").OnFace(Pic(NetHat, 0, 0, 100), .02f, 1.46f);

    // A riddle fills the whole page, and its letters lie on the right.
    public Node V3()
    {
        var part = new C11_L15_V3();
        (string Who, string Line, Node Page)[] told =
        [
            ("grandpa happy", "Today I'm a beekeeper.", Page(Place.Farm, Pic("beehive", 480, -110, 640), Keeper(-330, Pose.Wave, 1.25f, -420))),
            ("mei", "Why do you move so slowly?",
                Page(Place.Farm,
                    Keeper(330, Pose.Walk, 1, -200).Moves(390, -200, .2f, 3),
                    Pic("🐌", 120, -190, 220).Moves(720, -250, .3f, 2.6f),
                    Friend("mei", -480, Pose.Shout, 1.75f, -600))),
            ("grandpa", "If you're quiet, they're quiet. Only scared bees sting.",
                Page(new Backdrop(Place.Farm, Mood.Evening),
                    Keeper(-440, Pose.Mouth, 1.3f, -430),
                    Sister(340, 40, 1.7f, Pose.Sleep),
                    Pic("💤", 640, 260, 190).Comes(.8f))),
            ("grandpa proud",
                "Look! They've built it from wax.",
                Page(new Backdrop(Place.Farm, Mood.Evening),
                    Keeper(-600, Pose.Point, 1.2f, -410),
                    Pic("honeycomb", 330, 70, 860).Floating(),
                    Box(330, -340, 860, 250, 20, "#7CBCEF", "#4A8FD0"), Box(330, -225, 930, 44, 18, "#3A78BE", "#2F639E"), Box(330, -330, 300, 40, 20, "#4A2F22"),
                    Sister(130, 250, .7f),
                    Sister(640, -60, .7f, Pose.Cheer))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        var asked = part.Asks(
            new("The bees' house is a … One word!", "beehive",
                Page(Place.Farm, Pic("beehive", 0, -60, 860)), "", ("house", "That's right for people. And for bees?")),
            new("Grandpa wears a net. He's a …", "beekeeper",
                Page(new Backdrop(Place.Farm, Mood.Evening), Keeper(0, Pose.Shoulders, 1.1f, -430)), "A brave and slow beekeeper!"),
            new("The walls in there are made from …", "wax", Inside(Pic("honeycomb", 0, -30, 860), Sister(180, 90, 1.1f, Pose.Wave))),
            new("The lady with the crown is the queen …", "bee", Inside(HerMajesty(0, -60, 1.8f))),
            new("They make it, and we put it on our bread.", "honey",
                Page(Place.Kitchen, Friend("mei", 0, Pose.Hold, 1.45f, -520, "🍯").Feels(Feeling.Yummy)), "", ("jam", "That comes from fruit.")));
        part.inputpane = part.Pane();
        return On(Place.Farm, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. asked.Select(page => Later(page)),
            part.inputpane,
        ]));
    }

    // It's warm and golden in there, and the farther a wall is, the softer it looks.
    static Node Inside(params IEnumerable<IPiece?> with) => Page(Place.Cave,
    [
        Pic(Hive, 0, 0, 2140),
        Flat("light", 0, 0, 1980, 1120, "#FFC65CB8", 0),
        // A floor of wax, and a little honey on it.
        Box(0, -440, 1990, 270, 0, "#F6B545", "#C97F1F"), Box(0, -302, 1990, 22, 10, "#FFDD8C", "#F2B13F"), Oval(640, -440, 420, 60, "#FFCF5C", "#F0A024"),
        .. with,
    ]);

    // As long as a straw.
    static Node Tongue(string way) => AsOne(Stroke(way, 26, "#C2405C"), Stroke(way, 14, "#FF8FA3"));

    public Node V4()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("owl happy", "How do bees make honey? Come into the beehive!",
                Inside(Friend("owl", -500, Pose.Hold, 1.1f, -410, "🔦"), Sister(330, 30, 2.1f, Pose.Wave))),
            ("owl", "They fly from flower to flower and drink nectar.",
                Page(Place.Meadow, Pic("🌸", -330, -130, 820), Sister(260, 110, 1.9f, Pose.Cheer), Tongue("M 195 62 Q -70 -90 -322 170"), Pic("🌻", 860, -260, 460))),
            ("owl", "At home they give it to their sisters, mouth to mouth.",
                Inside(Sister(-430, 40, 2).FacingRight(), Sister(450, 40, 2), Drop(-70, -40, 1.3f).Moves(70, -40, .5f, .8f))),
            ("owl", "They fill small rooms of wax with it.",
                Inside(Pic("honeycomb", -260, -60, 1150), Sister(500, 150, 1.7f), Drop(330, 60, .9f).Moves(-133, 172, .4f, .7f), Drop(330, 60, .9f).Moves(-523, -57, 1.1f, .8f))),
            ("owl surprised", "Now they beat their wings. The water flies away!",
                Inside(
                [
                    Friend("owl", -560, Pose.Shelter, 1.2f, -410).Feels(Feeling.Surprised),
                    Sister(560, 60, 1.7f, Pose.Cheer).Wobbles(6, .2f).Wobbles(6, .8f),
                    .. Enumerable.Range(0, 6).Select(i => Pic("💧", 330, 40, 130).Moves(-230 + i * 120, 420 - i * 97 % 200, i * .1f, .7f)),
                    Pic("💨", 190, 40, 300).Moves(60, 60, .2f, 1),
                ])),
            ("owl yummy", "It's thick and sweet. Honey! They put a lid on top.",
                Inside(Pic("🍯", 420, -80, 780), Oval(420, 480, 470, 110, "#FFEDB0", "#E9B84F").Moves(420, 190, .3f, .8f), Sister(420, 480, .8f, Pose.Cheer).Moves(420, 180, .3f, .8f), Friend("owl", -420, Pose.Eat, 1.4f, -410, "🥄"))),
        ];
        var tale = new IntroPartNext();
        Tell(tale, [.. told.Select(t => (t.Who, t.Line))]);
        var look = new LookThenTap().Opens("I've found sunflowers! Look at my dance!", "mouse").Then("Her dance says: straight on, and past the river.");
        var round = AskOnPages(look, Place.River, "owl",
            new QuestionPage("How does she tell her sisters the way?", "dance", Page(Place.River,
                Pic("🌻", 640, 160, 400).Floating(), Pic("🌻", 830, 130, 400).Floating(),
                Sister(-640, 250, .8f).Feels(Feeling.Surprised), Sister(-330, 330, .8f).Feels(Feeling.Surprised),
                Other("letter", "✉️", -790, -290, 250),
                Spot("dance", -130, -60, 820, 420, AsOne(Dances(-130, -60, 330, 130), Way())),
                Other("phone", "📞", 700, -260, 250)), "Yes! She can't draw a map.")
                .Then(View(Place.Meadow, 1.3f, Mood.Day,
                    Panel("paper", 130, 30, 760, 620, Color.White, Stroke("M -270 -180 Q -100 -330 -40 -60 Q 30 190 140 -90 Q 230 -300 70 -190 Q -190 40 -230 150 Q -60 280 60 130 Q 190 -40 260 180", 26, "#E5484D"), Oval(230, -120, 90, 90, "#FFC93C")),
                    Sister(-560, 60, 1.5f, Pose.Stand).Feels(Feeling.Shy), Pic("🖍️", -250, -90, 260).Floating(),
                    Sister(730, 230, .8f, Pose.Cheer), Sister(770, -90, .8f, Pose.Cheer))),
            new QuestionPage("What has she found?", "sunflowers", View(Place.Hills, 1.3f, Mood.Day,
                Dances(0, 330, 330, 90),
                Other("cactus", "🌵", -600, -180, 480),
                Other("mushrooms", "🍄", 0, -200, 440),
                Spot("sunflowers", 600, -130, 560, 560, AsOne(Pic("🌻", 490, -170, 460), Pic("🌻", 720, -130, 540)))), "A whole field of them!")
                .Then(View(Place.Hills, 1.2f, Mood.Day, [.. Field("🌻").Take(37), Friend("owl", 60, Pose.Cheer, 1.2f, -210), .. Field("🌻").Skip(37), Sister(-560, 240, 1.2f, Pose.Cheer), Sister(580, 260, 1.2f, Pose.Cheer)])),
            new QuestionPage("Who drinks nectar and carries it home?", "bee", View(Place.Garden, 1.4f, Mood.Day,
                Spot("snail", -620, -240, 440, 380, Friend("snail", -620, Pose.Stand, 1.3f, -410)),
                Spot("bee", 0, -60, 560, 680, AsOne(Pic("🌷", -130, -190, 480), Pic(Bee, 110, 90, 440))),
                Spot("frog", 620, -200, 440, 460, Friend("🐾🐸", 620, Pose.Stand, 1.2f, -410))), "Right, in a second tummy.")
                .Then(View(Place.Meadow, 1.5f, Mood.Day, Pic(Bee, -60, 70, 980).Floating(), Oval(250, -40, 270, 270, "#FFF3C4", "#FFDD8C").Edged(18, "#FFFFFF"), Drop(250, -40, 1.4f).Wobbles(14, .2f).Wobbles(14, .9f), Pic("beehive", 770, -250, 330))),
            new QuestionPage("What makes the honey thick?", "wings", Inside(
                Spot("fire", -620, -180, 420, 460, Pic("campfire", -620, -200, 420)),
                Spot("wings", 0, 20, 700, 680, AsOne(Pic("honeycomb", 0, -130, 520), Sister(-220, 200, .85f).Wobbles(8, .1f).Wobbles(8, .8f), Sister(220, 200, .85f).Wobbles(8, .1f).Wobbles(8, .8f))),
                Spot("spoon", 620, -150, 420, 480, Pic("🥄", 620, -170, 440))), "Yes, they're little fans.")
                .Then(Inside(Pic("🍯", 0, -130, 620), Sister(-600, 160, 1.5f, Pose.Cheer).Wobbles(7, .1f).Wobbles(7, .6f), Sister(600, 160, 1.5f, Pose.Cheer).Wobbles(7, .1f).Wobbles(7, .6f),
                    AsOne(new[] { -1, 1 }.SelectMany(side => Enumerable.Range(0, 3).Select(i => Stroke($"M {side * 330} {-190 + i * 90} Q {side * 270} {-230 + i * 90} {side * 210} {-190 + i * 90} Q {side * 150} {-150 + i * 90} {side * 90} {-190 + i * 90}", 16, "#FFFFFF")))),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("💧", 0, 60, 130).Floating().Moves(i * 160 - 320, 400 - i % 2 * 60, i * .1f, .6f))))));
        look.quizItemsList[0].Show();
        tale.NextObject = round;
        return Scene(new C11_L15_V4(), Scene(tale, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page))]), Later(tale.NextObject));

        // In the figure of an eight.
        static Node Dances(float x, float y, float wide, float high)
        {
            Vector2 At(float share) => new(x + wide * MathF.Sin(share * MathF.Tau), y + high * MathF.Sin(share * 2 * MathF.Tau));
            return AsOne(
            [
                .. Enumerable.Range(0, 34).Select(i => At(i / 34f)).Select(at => Oval(at.X, at.Y, 24, 24, Color.White)),
                Enumerable.Range(1, 16).Aggregate(Pic(Bee, x, y, 250).Floating(), (bee, i) => bee.Moves(At(i / 16f).X, At(i / 16f).Y, .2f + i * .2f, .2f)),
            ]);
        }

        // From the dance over the water to the flowers.
        static Node Way() => AsOne([.. Enumerable.Range(0, 7).Select(i => Oval(230 + i * 46, -230 + i * 36, 38, 38, "#FFD23C")), Cut("M 500 -10 L 610 -90 L 590 46 Z", 14, "#FFD23C")]);
    }

    public Node V5()
    {
        // Each is in its own place.
        QuestionPage[] asked =
        [
            new QuestionPage("She lays two thousand eggs a day, and she has a crown.", "queen bee", Inside(
                Spot("sister", -660, -60, 460, 560, Sister(-660, 0, 1.1f, Pose.Wave)),
                Spot("queen bee", 0, -20, 620, 780, AsOne(Pic("scenery/throne", 0, -10, 800), HerMajesty(0, 40, 1.1f))),
                Spot("bear", 660, -60, 460, 700, BeeBear(660, Pose.Eat, 1.1f, -400))), "The queen bee has no weekend.")
                .Then(Inside(Cells(10, 4, 0, 110, 1.1f, i => i % 10 is 4 or 5 && i > 9 ? null : Oval(0, 0, 62, 100, "#FFFFFF", "#E6EAF4").Turned(i * 37 % 50 - 25).Comes(.1f + i * 17 % 40 * .03f)),
                    Pic("scenery/throne", 0, -60, 800), HerMajesty(0, 10, 1.3f, Pose.Laugh))),
            new("It's sweet and wet, and it waits deep in the flower.", "nectar", View(Place.Meadow, 1.4f, Mood.Day,
                Spot("nectar", -240, 0, 700, 700,
                    AsOne(Pic("🌸", -240, 0, 820).Floating(), Drop(-240, 0, 2.4f)),
                    Pic("🌸", -240, 0, 820).Floating(), Drop(-240, 0, 2.4f).Grows(.3f, .5f, 1.2f), Sister(420, 130, 1.6f, Pose.Cheer), Tongue("M 365 10 Q 80 -170 -240 0")),
                Other("ladybird", "🐞", 340, -290, 230),
                Other("butterfly", "🦋", 730, -130, 330)), "The bee's tongue is a straw."),
            new("It's yellow dust, and the bee carries it in small bags.", "pollen", View(Place.Garden, 1.5f, Mood.Day,
                Pic(Bee, 0, 70, 880).Floating(),
                Spot("wings", 220, 330, 440, 260, AsOne()),
                Spot("feelers", -230, 370, 300, 200, AsOne()),
                Spot("pollen", 160, -250, 400, 230, Bags(880).At(0, 70), AsOne([Bags(880, 14).At(0, 70), Friend("bear", 730, Pose.Sneeze, 1, -400), .. Dust(110, -240, 22)]))), "Pollen travels in pockets."),
            new("You hear it before you see her.", "buzz", View(Place.Forest, 1.3f, Mood.Evening,
                Pic("beehive", 330, -20, 800),
                Spot("buzz", -250, -90, 480, 300, Says("Bzzz!", -250, -70, 440), Says("Bzzz!", -250, -70, 440), Pic(Bee, 330, -200, 330).Floating().Moves(-160, 260, .2f, 1), Pic("🎻", -330, 260, 230).Floating().Comes(1.1f)),
                Spot("snail", -720, -290, 330, 260, Friend("snail", -720, Pose.Stand, 1, -400)),
                Spot("cat", 800, -230, 300, 380, Friend("🐈", 800, Pose.Sit, .8f, -410))), "Bzzz! Who's there?"),
            Stings(),
        ];
        var part = new C11_L15_V5 { rightAudioList = Spoken(asked.Select(a => a.Reply!)) };
        var scene = AskOnPages(part, Place.Mountains, [], asked);
        scene.Add(Group("start", 0, 0, 0, 0), 0);
        part.introSectionCount = 1;
        return scene;

        static QuestionPage Stings()
        {
            var balloon = Other("balloon", "🎈", 690, 130, 430);
            return new("Don't hit her, or you may feel this.", "sting", View(Place.Mountains, 1.4f, Mood.Day,
                Pic(Bee, -330, 30, 760).Floating(),
                Spot("wings", -170, 300, 360, 230, AsOne()),
                balloon,
                Spot("sting", 130, -110, 470, 470, Pic(Sting, 130, -110, 470).Floating(), Pic(Sting, 130, -110, 470).Floating().Moves(330, 40, .1f, .4f), new Instead { of = balloon }, Pic("burst-balloon", 690, 130, 480).Floating().Comes(.5f))), "Stand still, and she won't sting.");
        }
    }

    public Node V6()
    {
        var part = new C11_L15_V6 { isZoomIn = true };
        (string Who, string Line, Node Page)[] told =
        [
            ("grandma happy", "In spring my tree is full of flowers.",
                Page(Place.Garden, Pic("scenery/cherry", 360, 70, 1250), Friend("grandma", -430, Pose.PointUp, 1.6f, -480), Pic(Bee, -900, 330, 170).Floating().Moves(-30, 60, .6f, 2))),
            ("grandma", "The bee brings pollen from one flower to the next.",
                Page(Place.Garden,
                [
                    Pic("🌸", -560, -80, 760),
                    Pic("🌸", 580, -60, 820),
                    .. Enumerable.Range(0, 6).Select(i => Oval(-200 + i * 90, 130 + i % 2 * 50, 44, 44, "#FFE36B", "#F7BE2B").Comes(.3f + i * .2f)),
                    Pic(Bee, -460, 150, 560).Moves(330, 200, .2f, 1.6f),
                ])),
            ("grandma proud", "And the flower becomes fruit!",
                Page(new Backdrop(Place.Garden, Mood.Evening),
                    Friend("grandma", -460, Pose.Clap, 1.6f, -480),
                    Pic("🌸", 330, 20, 700).Grows(.3f, .3f, .7f).Leaves(1),
                    Pic("🍎", 330, 0, 760).Comes(1))),
            ("grandma worried", "If there are no bees, there won't be any apples.",
                Page(Place.Farm, Pic("autumn tree", 500, 50, 1000), Friend("grandma", -400, Pose.Hold, 1.5f, -480, "plain-bowl").Feels(Feeling.Sad))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        part.TransList = [.. part.Asks(
            new("It's autumn. Mum picks something round and red, an …", "apple",
                Page(Place.Farm,
                    Pic("autumn tree", 330, 0, 1000),
                    AsOne(new[] { (150, 120), (330, 260), (510, 130), (330, 40) }.Select(at => Pic("🍎", at.Item1, at.Item2, 130).Floating())),
                    Pic("basket-of-apples", 730, -290, 330),
                    Friend("mum", -330, Pose.Hold, 1.25f, -430, "🍎")), "", ("apples", "One is enough for now.")),
            new("No bees, none of these! They're red and grow in twos.", "cherries",
                // A last pair on a bare branch.
                Page(new Backdrop(Place.Farm, Mood.Evening),
                    Friend("grandma", -560, Pose.Hold, 1.3f, -430, "plain-bowl").Feels(Feeling.Sad),
                    Pic("🍒", 330, -10, 660).Floating(),
                    Cord("#6E4A30", 46, new(990, 290), new(560, 250), new(200, 285), new(-130, 240)), Cord("#6E4A30", 24, new(560, 250), new(420, 340), new(300, 370))), "", ("cherry", "Two, please!")),
            new("And Fox won't get this for his bread.", "honey",
                Page(Place.Kitchen, Friend("fox", -430, Pose.Hold, 1.25f, -430, "🍞").Feels(Feeling.Sad), Pic("🍯", 380, -190, 600).Turned(100))),
            new("Before the fruit there's always a white or pink …", "flower",
                Page(Place.Garden, Pic("🌸", 0, -30, 860), Pic(Bee, 110, 110, 380)), "", ("flowers", "Just one!"))).Select(page => Later(page))];
        part.inputpane = part.Pane();
        return On(Place.Garden, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("answers", 0, 0, World.Width, World.Height, part.TransList)),
            part.inputpane,
        ]));
    }

    // The bee knows only the next flower, and whoever touches that sends her there.
    public Node V7()
    {
        var part = new C11_L15_V7();
        (string Who, string Line, Node Page)[] told =
        [
            ("mouse", "It's my first flight! Show me the way!",
                Page(Place.Meadow, Pic("beehive", 420, -20, 900), Sister(-330, 60, 1.7f).Bobs(0, 70, .3f, .5f))),
            ("mouse", "First to the white daisy!",
                Page(Place.Meadow, Goal(Figure("🌼", 460, -130, 620)), Pic("🌷", -80, -260, 260), Arrives(-560, 330, -240, 130))),
            ("mouse", "Mmm! Now up to the sunflower!",
                Page(Place.Meadow, Pic("🌼", -560, -260, 440), Goal(Figure("🌻", 440, 30, 980)), Arrives(-620, 120, -440, 40))),
            ("mouse", "So high! Down to the pink tulip!",
                Page(Place.Hills, Pic("🌻", -560, 60, 900), Goal(Figure("🌷", 400, -220, 400)), Arrives(-760, 420, -280, 280))),
            ("mouse", "What a big soft flower!",
                Page(Place.Hills,
                    Friend("rabbit", 330, Pose.Stand, 2, -800).Looks(-8, -4),
                    Pic("🌷", -260, -230, 380),
                    Pic("🌷", 760, -300, 380),
                    Goal(Group("nose", 330, 30, 480, 480, new Shape { Color = Color.Clear })),
                    Arrives(-480, 200, -260, 120))),
            ("rabbit surprised", "I'm not a flower. Try the roses!",
                Page(Place.Hills, Friend("rabbit", -330, Pose.Point, 1.6f, -560), Pic(Bee, -330, 370, 230), Goal(Figure("🌹", 520, -100, 640)))),
            ("mouse", "My pockets are full. Where's the river?",
                Page(Place.River, Goal(Group("river", 100, -40, 1700, 190, new Shape { Color = Color.Clear })), Arrives(-760, 330, -200, 190, 1.6f, Bags(640).Mirrored()))),
            ("mouse", "And now past the old tree.",
                Page(new Backdrop(Place.Hills, Mood.Evening), Goal(Figure("scenery/oak", 430, 60, 1080)), Arrives(-760, 100, -380, 60, 1.5f))),
            ("mouse", "Two houses! Which is mine? Not the one with the cat!",
                Page(new Backdrop(Place.Meadow, Mood.Evening),
                    Pic("🏠", -470, -40, 760),
                    Friend("🐈", -160, Pose.Sit, 1),
                    Goal(Figure("beehive", 560, -110, 620)),
                    Arrives(0, 430, 120, 290))),
            ("bear", "Who are you? You're all yellow!",
                Page(new Backdrop(Place.Meadow, Mood.Evening),
                    Friend("bear", -480, Pose.Mouth, 1.7f, -540),
                    Goal(Group("dusty bee", 360, 40, 640, 640,
                    [
                        new Shape { Color = Color.Clear },
                        Pic(Bee, 0, 0, 640),
                        .. Scattered.About(0, -20, 520, 430, 34).Select((at, i) => Oval(at.X, at.Y, 50 + i % 3 * 14, 50 + i % 3 * 14, "#FFE36B", "#F7BE2B")),
                    ])))),
            ("mouse", "It's me!",
                Page(new Backdrop(Place.Meadow, Mood.Evening), [Sister(0, 30, 2.1f, Pose.Cheer).Wobbles(16, .2f).Wobbles(16, .8f), .. Dust(0, 60, 34)])),
            ("mouse", "Look, my first apple!",
                Page(Place.Garden, Cord("#6E4A30", 18, new(420, 440), new(350, 220)), Near("bough", 240, 400, 1500), Pic("🍎", 330, -20, 660).Floating(), Sister(-460, 60, 1.7f, Pose.Cheer))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return Scene(part, told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)));

        Node Goal(Node thing)
        {
            thing.Need<Button>().Clicked.Add(part.Next);
            return thing;
        }

        static Node Arrives(float fromX, float fromY, float x, float y, float size = 1.2f, params IEnumerable<IPiece?> carries) => Sister(fromX, fromY, size).With(carries).Moves(x, y - 190 * size, .1f, 1);
    }

    // With each letter there are more singers, a higher wall, and a redder nose.
    public Node V8() => SpellThem(
        (Taught("buzz", "Buzz! They sing it all day.", "It's the bees' favourite song."), "es"),
        (Taught("wax", "Wax! And a candle gives light.", "They build with it, and candles are made from it."), "oks"),
        (Taught("sting", "Sting! Ouch, ouch, ouch.", "It's small, but it hurts."), "ea")).AndThere(
        (WithLetters(new(Place.Theatre), Friend("bear", -690, Pose.Listen, 1.05f, BehindLetters).FacingRight()),
            Spelled(130, WithEachQuestion(Choir(1), Choir(3))),
        View(Place.Meadow, 1.4f, Mood.Day, Pic("beehive", 420, -20, 820), Friend("bear", -560, Pose.Ears, 1.3f, -400), AsOne(Enumerable.Range(0, 4).Select(i => Pic(Bee, -240 + i * 190, 330 - i % 2 * 150, 230).Floating().Bobs(0, 60, i * .2f))), Pic("🎶", -60, 20, 230).Comes(.4f))),
        (WithLetters(new(Place.Garden), Pic("🕯️", 720, 10, 330)),
            Spelled(-60, WithEachQuestion(Builds(1), Builds(2))),
            View(Place.Room, 1.5f, Mood.Night, Pic("🕯️", 130, -60, 760), Friend("bear", -480, Pose.Read, 1.35f, -410).FacingRight(), Pic(Bee, 560, 130, 330).Floating().Bobs(0, 60, .3f))),
        (WithLetters(new(Place.Park), WithEachQuestion(Friend("bear", -420, Pose.Nose, 1.05f, BehindLetters).FacingRight(), Friend("bear", -420, Pose.Head, 1.05f, BehindLetters).FacingRight().Feels(Feeling.Scared))),
            Spelled(260, Pic(Sting, 0, 240, 480).Floating()),
            View(Place.Garden, 1.5f, Mood.Day, Friend("bear", 120, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Cries).OnFace(Pic(SoreNose, 0, 0, 0), .2f, .3f), Sister(-560, 60, 1.2f).Feels(Feeling.Shy)))).Coloured("#FFC93C", "#7A3E12");

    static Node Choir(int singers) => AsOne([.. SideBySide(singers, 360).Select((x, i) => Sister(x, 230 + i % 2 * 60, singers > 1 ? .9f : 1.2f, Pose.Cheer).Bobs(0, 40, i * .2f)), Pic("🎶", 40 + 190 * singers, 440, 150).Floating()]);

    // Two workers on the wall.
    static Node Builds(int rows) => AsOne(Cells(4, rows, 0, 110 + rows * 40, .9f, _ => null), Worker("hard hat", -490, 250, .8f), Worker("hard hat", 490, 250, .8f));

    // In the evening the sisters and their queen are Bear's guests.
    public Node V9()
    {
        static Node Flower(float x) => AsOne(Pic("🌸", x, -150, 480), Drop(x, -150, 1.5f));
        static Node Calls(string who, string says, float x) => AsOne(Friend(who, x, Pose.Stand, who == Bee ? 1 : .85f, who == Bee ? -330 : -400), Says(says, x, 250, 360));
        var quiz = AskOnPages(Place.Park, "bear",
            Three("Fifty thousand sisters live in it.", "beehive", Place.Park, Thing("tent", "⛺", -1), Thing("beehive", "beehive", 0), Thing("house", "🏠", 1)).Then(
                View(Place.Park, 1.2f, Mood.Evening, [Pic("beehive", 260, -10, 820), Friend("bear", -500, Pose.Head, 1.3f, -410).Feels(Feeling.Surprised),
                    .. new Vector2[] { new(-170, 340), new(-90, 60), new(-170, -230), new(60, 430), new(340, 440), new(660, 240), new(800, 20), new(660, -240) }
                        .Select((to, i) => Pic(Bee, 260, -200, 210).Floating().Moves(to.X, to.Y, i * .08f, .8f))])),
            Three("All the others are her children, and she has a crown.", "queen bee", Place.Meadow, Spot("queen bee", -580, -120, 500, 560, HerMajesty(-580, 0, 1.2f)), Spot("sister", 0, -120, 500, 560, Sister(0, 0, 1.2f)), Spot("bear", 580, -100, 500, 640, BeeBear(580, Pose.Stand, 1.1f, -400))).Then(
                Inside([Pic("scenery/throne", 0, 40, 860), HerMajesty(0, 90, 1.2f, Pose.Laugh), .. Enumerable.Range(0, 8).Select(i => Pic(Bee, (i < 4 ? -860 : 350) + i % 4 * 170, -250 + i % 2 * 60, 190).Floating().Bobs(0, 50, i * .1f))])),
            Three("They fly from flower to flower. What do they drink there?", "nectar", Place.Hills, Thing("milk", "🥛", -1), Thing("tea", "☕", 0), Spot("nectar", 580, -150, 500, 500, Flower(580))).Then(
                View(Place.Hills, 1.3f, Mood.Evening, Pic("🌸", -80, -60, 720), Sister(560, 110, 1.6f, Pose.Cheer), Tongue("M 505 30 Q 220 -150 -80 60"), BeeBear(-640, Pose.Drink, 1.15f, -400, "🌷"))),
            Three("Bear was yellow and sneezed. What was on his nose?", "pollen", Place.Farm, Thing("banana", "🍌", -1), Thing("pollen", "pollen", 0), Thing("cheese", "🧀", 1)).Then(
                View(Place.Farm, 1.4f, Mood.Evening, [BeeBear(-160, Pose.Sneeze, 1.45f, -420), .. Dust(-120, 60, 34), Sister(360, 110, 1).Feels(Feeling.Surprised).Moves(720, 40, .3f, .9f).Turns(40, .3f, .9f)])),
            Three("How do bees build their rooms? What do they need?", "wax", Place.Garden, Thing("wax", "honeycomb", -1), Thing("bricks", "🧱", 0), Thing("wood", "🪵", 1)).Then(
                Inside(Cells(5, 4, 0, 30, 1.1f, _ => null), Worker("hard hat", -690, 90, 1.2f), Worker("hard hat", 690, 90, 1.2f), Lump(-560, -110), Lump(560, -110))),
            Three("He moves slowly, and he wears a net.", "beekeeper", Place.Farm, Spot("builder", -580, -100, 460, 640, Friend("👷🏻", -580, Pose.Dig, 1, -400)), Spot("doctor", 0, -100, 460, 640, Friend("👨🏻‍⚕️", 0, Pose.Run, 1, -400)), Spot("beekeeper", 580, -100, 460, 640, Keeper(580, Pose.Walk, 1, -400))).Then(
                View(Place.Farm, 1.3f, Mood.Evening, Keeper(-200, Pose.Walk, 1.25f, -410).Moves(-120, -410, .1f, 3), Friend("snail", -760, Pose.Walk, 1.1f, -410).FacingRight().Moves(640, -410, .1f, 2.4f))),
            Three("Bear does it in his sleep now.", "buzz", Place.Meadow, Spot("bark", -580, -60, 480, 720, Calls("🐶", "Woof!", -580)), Spot("buzz", 0, -60, 480, 720, Calls(Bee, "Bzzz!", 0)), Spot("moo", 580, -60, 480, 720, Calls("🐮", "Moo!", 580))).Then(
                View(Place.Meadow, 1.2f, Mood.Night, Pic(Wing, -160, 130, 330).Floating(), Friend("bear", -100, Pose.Sleep, 1.5f, -370).Dressed(shirt: "#FFC93C", front: Stripes), Says("Bzzz …", 700, 110, 400), Sister(-700, 200, .8f).Feels(Feeling.Surprised))),
            Three("If a bee is very afraid, what does she use?", "sting", Place.Garden, Thing("umbrella", "☂️", -1), Thing("pillow", "pillow", 0), Thing("sting", Sting, 1)).Then(
                View(Place.Garden, 1.4f, Mood.Evening, Friend("bear", 620, Pose.Shoulders, 1.25f, -410).Feels(Feeling.Sad).OnFace(Pic(SoreNose, 0, 0, 0), .2f, .3f), Sister(-360, 60, 1.5f).Feels(Feeling.Shy), Pic("💐", -60, -100, 330).Floating().Comes(.3f))),
            Three("Without this yellow dust there won't be any apples.", "pollen", Place.Park, Thing("lemon", "🍋", -1), Thing("star", "⭐", 0), Thing("pollen", "pollen", 1)).Then(
                View(Place.Park, 1.2f, Mood.Evening, [Pic("scenery/linden", 330, 60, 1000), .. new[] { (130, 250), (330, 340), (520, 240), (240, 110), (440, 100) }.Select((at, i) => Pic("🍎", at.Item1, at.Item2, 130).Floating().Comes(.1f + i * .15f)), Friend("bear", -420, Pose.Eat, 1.3f, -410, "🍎").Feels(Feeling.Yummy), Pic(Bee, -40, 360, 230).Floating()])),
            Three("Honey begins with one sweet drop. What is it?", "nectar", Place.Hills, Thing("rain", "🌧️", -1), Spot("nectar", 0, -150, 500, 500, Flower(0)), Thing("juice", "🧃", 1)).Then(
                View(Place.Hills, 1.3f, Mood.Evening, Pic("🍯", 0, -100, 600), BeeBear(-560, Pose.Cheer, 1.2f, -410), HerMajesty(600, -10, 1.2f, Pose.Laugh), Drop(0, 460, 1.3f).Moves(0, 190, .2f, .6f))));
        // One for every right answer, on a twig below the counter.
        quiz.Add(Cord("#6E4A30", 14, new(468, 412), new(620, 404), new(775, 414)).With(answer: 1));
        foreach (var i in Enumerable.Range(0, 10)) quiz.Add(Named($"apple {i}", Pic("🍎", 486 + i * 30, 384, 48).Floating()).With(answer: i + 1));
        return WithCounter(quiz, Page(new Backdrop(Place.Meadow, Mood.Evening),
            Pic("🌳", 0, 60, 1100),
            AsOne(new Vector2[] { new(-250, 200), new(-130, 380), new(20, 240), new(140, 400), new(260, 220), new(-30, 90) }.Select((at, i) => Pic("🍎", at.X, at.Y, 150).Floating().Wobbles(8, i * .2f))),
            Friend("bear", -560, Pose.Hold, 1.35f, -430, "🍎").Feels(Feeling.Happy), Friend("grandma", 520, Pose.Hold, 1.2f, -430, "🍎").Feels(Feeling.Happy),
            Sister(-820, 300, .7f, Pose.Cheer), Sister(820, 330, .7f, Pose.Cheer)))
            .Ends("bear", "Apples! Thank you, sisters! Buzz, buzz!");

        static Node Lump(float x, float y) => Oval(x, y, 130, 100, "#FFD768", "#F0A024");

        static Node Thing(string name, Sprite picture, int side) => Other(name, picture, side * 580, -170, 460);

        static QuestionPage Three(string line, string answer, Place place, params IReadOnlyList<Node> things) => new(line, answer, View(place, 1.2f, Mood.Evening, things));
    }
}
