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
        Sprite.Paint(Stripes, () =>
        [
            Flat("stripe", 0, 190, 560, 96, "#3B2A4A", 40),
            Flat("stripe", 0, 0, 600, 96, "#3B2A4A", 40),
            Flat("stripe", 0, -190, 600, 96, "#3B2A4A", 40),
        ]);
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

    static Node HerMajesty(float x, float y, float size = 1, Pose pose = Pose.Stand)
    {
        var queen = With("grandma", Friend(Bee, x, pose, size, y - 190 * size));
        // Between her feelers; she looks to the middle, and laughs to us.
        queen.Add(Pic("king's crown", (x < 0 ? 1 : -1) * (pose == Pose.Stand ? 86 : 42) * size, 62 * size, 350 * size));
        return queen;
    }

    static Node With(string voice, Node bee)
    {
        bee.Get<Actor>()!.Voice = voice;
        return bee;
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
                BeeBear(-420, Pose.Run, .95f, -250),
                Sister(140, 120, 1.4f).Moves(400, -130, .2f, 1.3f),
                Pic("🌻", 780, -190, 620),
                Pic("🌷", -800, -330, 420))),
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
                Sister(-760, -170, .75f),
                Sister(90, -170, .75f, Pose.Cheer),
                Oval(-340, -190, 620, 120, "#FFFFFF", "#C3CEE2").Edged(10, "#F5B83D"),
                Pic("🍯", -340, -130, 130),
                Pic("✨", -240, -60, 100).Comes(.6f),
                HerMajesty(-340, 190, 1.2f, Pose.Wave))),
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

    // Each hive has its word on the wall, and whoever is meant comes out at the top.
    public Node V2()
    {
        static (string Word, string Says, Node[] Comes)[] Hives() =>
        [
            ("beehive", "The beehive is full of sisters.",
                [.. new Vector2[] { new(-190, 270), new(-100, 370), new(0, 290), new(100, 370), new(190, 270) }.Select((to, i) => Pic(Bee, 0, 230, 170).Moves(to.X, to.Y, i * .12f, .6f))]),
            ("queen bee", "The queen bee never cooks.", [HerMajesty(0, 330, .6f, Pose.Laugh), Pic("🍰", 150, 300, 130).Comes(.6f)]),
            ("nectar", "Nectar is flower juice.", [Pic("🌸", 0, 350, 270), Pic("🥤", 120, 350, 190).Comes(.5f)]),
            ("pollen", "Pollen makes Bear sneeze.", [Friend("bear", 0, Pose.Sneeze, .55f, 190), .. Dust(0, 380, 14).Select(d => d.Sized(.7f)).Take(8)]),
            ("wax", "The walls of wax are thin and strong.", [Pic("honeycomb", 0, 280, 260), Friend("🐘", 0, Pose.Cheer, .5f, 350).Comes(.4f)]),
            ("beekeeper", "The beekeeper walks in slow motion.", [Keeper(0, Pose.Wave, .42f, 200), Pic("🐌", 150, 270, 120).Comes(.5f)]),
            ("buzz", "I can hear them buzz in the lavender.", [Pic("🪻", -110, 320, 230), Pic("🪻", 110, 320, 230), Pic(Bee, 0, 380, 220).Bobs(0, 50, .2f), Pic("🎶", 130, 470, 130).Comes(.5f)]),
            ("sting", "A sting is smaller than a needle.", [Pic(Sting, -50, 330, 230), Pic("🪡", 110, 320, 150).Comes(.5f)]),
        ];
        // Three of them stand right before us each time.
        int[] order = [1, 4, 7, 2, 5, 0, 3, 6];
        var hives = Hives();
        Place[] where = [Place.Hills, Place.Meadow, Place.Garden, Place.Farm];
        var scene = AskOnPages(Place.Hills, "bear", [.. order.Select((right, n) => new QuestionPage($"{FindTheWord(hives[right].Word)}.", hives[right].Word,
            View(where[n % 4], 1.2f + n % 3 * .2f, n < 5 ? Mood.Day : Mood.Evening, [.. new[] { right, (right + 3) % 8, (right + 5) % 8 }.Select((hive, i) => Home(hive, ((i + n * 2 + 1) % 3 - 1) * 575, Strong[(i + n) % Strong.Length]))]),
            hives[right].Says))]);
        // After the first one it isn't written there any more.
        foreach (var question in scene.Get<CardQuizPart>()!.problems.Skip(1)) question._questionText = "Find the word …";
        return scene;

        Node Home(int hive, float x, Color color)
        {
            var (word, _, comes) = Hives()[hive];
            return Spot(word, x, -190, 520, 430,
                Group("hive", x, -390, 0, 0, [.. Hut(word, color), Box(0, 238, 330, 46, 18, color.Darker(.22f), color.Darker(.4f))]).Sized(1.6f),
                Group("open hive", x, -390, 0, 0, [Box(0, 280, 320, 130, 18, color.Darker(.3f), color.Darker(.45f)), .. comes, .. Hut(word, color)]).Sized(1.6f));
        }

        static Node[] Hut(string word, Color color) =>
        [
            Box(-100, 12, 34, 50, 8, "#A9704A", "#7F5033"),
            Box(100, 12, 34, 50, 8, "#A9704A", "#7F5033"),
            Box(0, 128, 280, 200, 20, color.Lighter(.16f), color.Darker(.08f)),
            Box(0, 58, 120, 26, 13, "#4A2F22"),
            Text(word, word.Length > 8 ? 52 : 62, 0, 140, 270, color: Color.White, weight: 800),
        ];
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
                    Keeper(-600, Pose.Point, 1.3f, -400),
                    Pic("honeycomb", 330, 20, 900),
                    Sister(130, 250, .7f),
                    Sister(640, -60, .7f, Pose.Cheer))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        var asked = part.Asks(
            new("The bees' house is a … One word!", "beehive",
                Page(Place.Farm, Pic("beehive", 0, -60, 860)), "", ("house", "That's right for people. And for bees?")),
            new("Grandpa wears a net. He's a …", "beekeeper",
                Page(new Backdrop(Place.Farm, Mood.Evening), Keeper(0, Pose.Shoulders, 1.3f, -480)), "A brave and slow beekeeper!"),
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
                Inside(
                    Pic("honeycomb", -260, -60, 1150),
                    Sister(660, 170, 1.5f),
                    Pic("🪣", 330, 130, 260).Turns(70, .3f, .5f),
                    Drop(220, 90, 1).Moves(170, -150, .8f, .6f),
                    Drop(240, 90, .8f).Moves(220, -60, 1.1f, .6f))),
            ("owl surprised", "Now they beat their wings. The water flies away!",
                Inside(
                [
                    Friend("owl", -560, Pose.Head, 1.2f, -410).Feels(Feeling.Surprised),
                    Sister(560, 60, 1.7f, Pose.Cheer).Wobbles(6, .2f).Wobbles(6, .8f),
                    .. Enumerable.Range(0, 7).Select(i => Pic("💧", 330, 40, 130).Moves(-760 + i * 160, 400 - i * 97 % 420, i * .1f, .7f)),
                    Pic("💨", 190, 40, 300).Moves(60, 60, .2f, 1),
                ])),
            ("owl yummy", "It's thick and sweet. Honey! They put a lid on top.",
                Inside(Pic("🍯", 420, -80, 780), Oval(420, 480, 470, 110, "#FFEDB0", "#E9B84F").Moves(420, 190, .3f, .8f), Sister(420, 480, .8f, Pose.Cheer).Moves(420, 180, .3f, .8f), Friend("owl", -420, Pose.Eat, 1.4f, -410, "🥄"))),
        ];
        var tale = new IntroPartNext();
        Tell(tale, [.. told.Select(t => (t.Who, t.Line))]);
        var round = LookFirst.ThenTap(
            new LookThenTap().Opens("I've found sunflowers! Look at my dance!", "mouse").Then("Her dance says: straight on, and past the river."),
            Place.River, [], [Host()],
            [
                Spot("river", 50, -70, 190, 190,
                    AsOne(),
                    Pic("⛵", -330, 30, 300).Moves(330, 30, .1f, 1.8f)).Nearer(1.7f),
                Spot("sunflowers", 730, 40, 400, 560,
                    AsOne(Pic("🌻", 660, 80, 400), Pic("🌻", 840, -60, 420)),
                    AsOne([.. Enumerable.Range(0, 6).Select(i => Pic("🌻", 560 + i * 70, 160 - i % 3 * 140, 400).Comes(i * .12f))])).Nearer(1.7f),
                Spot("dance", 20, 250, 640, 340, Dances(), Dances(), Pic("🎶", 330, 390, 170).Comes(.3f)).Nearer(1.7f),
                Spot("bee", -260, -210, 430, 340,
                    AsOne(Pic("🌷", -370, -230, 330), Pic(Bee, -180, -170, 340)),
                    Pic("🌷", -370, -230, 330), Pic(Bee, -180, -170, 340).Moves(-330, 190, .5f, 1.2f), Drop(-180, -290, .7f).Moves(-330, 60, .5f, 1.2f)).Nearer(1.7f),
                Spot("wings", 350, -180, 390, 330,
                    AsOne(Pic("honeycomb", 350, -230, 330), Fans(0)),
                    Pic("honeycomb", 350, -230, 330), Fans(9), Pic("💧", 330, -190, 110).Moves(180, 160, .1f, .8f), Pic("💧", 400, -190, 90).Moves(530, 190, .4f, .8f), Pic("🍯", 350, -300, 230).Comes(.9f)).Nearer(1.7f),
            ],
            Ask("How does she tell her sisters the way?", "dance").Reply("Yes! She can't draw a map."),
            Ask("What has she found?", "sunflowers").Reply("A whole field of them!"),
            Ask("Who drinks it from the flower and carries it home?", "bee").Reply("Right, in a second tummy."),
            Ask("What makes the honey thick?", "wings").Reply("Yes, they're little fans."));
        round.Add(new WaitsForAll { Cards = round.Get<LookThenTap>()!.btnsList });
        tale.NextObject = round;
        return Scene(new C11_L15_V4(), Scene(tale, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page))]), Later(tale.NextObject));

        // In the figure of an eight.
        static Node Dances() => AsOne(
        [
            .. Enumerable.Range(0, 30).Select(i => Way(i / 30f)).Select(at => Oval(at.X, at.Y, 24, 24, Color.White)),
            Enumerable.Range(1, 16).Aggregate(Pic(Bee, 20, 250, 250), (bee, i) => bee.Moves(Way(i / 16f).X, Way(i / 16f).Y, .2f + i * .2f, .2f)),
        ]);

        static Vector2 Way(float share) => new(20 + 270 * MathF.Sin(share * MathF.Tau), 250 + 110 * MathF.Sin(share * 2 * MathF.Tau));

        // Two sisters beat their wings over the honey.
        static Node Fans(float beat) => AsOne(Pic(Bee, 230, -60, 230).Mirrored().Wobbles(beat, .1f).Wobbles(beat, .7f), Pic(Bee, 480, -60, 230).Wobbles(beat, .1f).Wobbles(beat, .7f), Pic("💨", 355, -100, 130).Floating());
    }

    public Node V5()
    {
        // Each is in its own place.
        QuestionPage[] asked =
        [
            new("She lays two thousand eggs a day, and she has a crown.", "queen bee", Inside(
                Spot("sister", -660, -60, 460, 560, Sister(-660, 0, 1.1f, Pose.Wave)),
                Spot("queen bee", 0, -20, 620, 780,
                    AsOne(Pic("scenery/throne", 0, -10, 800), HerMajesty(0, 40, 1.1f)),
                    AsOne([Pic("scenery/throne", 0, -10, 800), HerMajesty(0, 40, 1.1f, Pose.Laugh), .. Enumerable.Range(0, 12).Select(i => Pic("🥚", 0, -200, 150).Moves(-770 + i * 140, -300 - i % 2 * 40, i * .1f, .4f))])),
                Spot("bear", 660, -60, 460, 700, BeeBear(660, Pose.Eat, 1.1f, -400))), "The queen bee has no weekend."),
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
                Spot("pollen", 90, -250, 470, 230, Bags(0), AsOne([Bags(14), Friend("bear", 730, Pose.Sneeze, 1, -400), .. Dust(110, -240, 22)]))), "Pollen travels in pockets."),
            new("You hear it before you see her.", "buzz", View(Place.Forest, 1.3f, Mood.Evening,
                Pic("beehive", 180, -20, 800),
                Spot("buzz", -110, -110, 520, 330, Says("Bzzz!", -180, -70, 460), Says("Bzzz!", -180, -70, 460), Pic(Bee, 150, -200, 330).Floating().Moves(-160, 260, .2f, 1), Pic("🎻", -330, 260, 230).Floating().Comes(1.1f)),
                Spot("snail", -720, -290, 330, 260, Friend("snail", -720, Pose.Stand, 1, -400)),
                Spot("cat", 780, -230, 330, 380, Friend("🐈", 780, Pose.Sit, .9f, -400))), "Bzzz! Who's there?"),
            Stings(),
        ];
        var part = new C11_L15_V5 { rightAudioList = Spoken(asked.Select(a => a.Reply!)) };
        var scene = AskOnPages(part, Place.Mountains, [], asked);
        scene.Add(Group("start", 0, 0, 0, 0), 0);
        part.introSectionCount = 1;
        return scene;

        // On her hind legs.
        static Node Bags(float shakes) => AsOne(new[] { (-18, -270, 200), (210, -235, 180) }.Select((bag, i) =>
            Oval(bag.Item1, bag.Item2, bag.Item3, bag.Item3 * 1.1f, "#FFE36B", "#F2A91E").Wobbles(shakes, .1f + i * .2f)));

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
                Page(Place.Garden, Pic("scenery/cherry", 360, 70, 1250), Friend("grandma", -430, Pose.PointUp, 1.6f, -480))),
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
                Page(new Backdrop(Place.Garden, Mood.Snow),
                    Pic("scenery/linden snow", 500, 80, 1150),
                    Friend("grandma", -330, Pose.Hold, 1.75f, -580, "plain-bowl").Feels(Feeling.Sad))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        part.TransList = [.. part.Asks(
            new("It's autumn. Mum picks something round and red, an …", "apple",
                Page(new Backdrop(Place.Garden, Mood.Evening), Friend("mum", 0, Pose.Hold, 1.45f, -530, "🍎")), "", ("apples", "One is enough for now.")),
            new("No bees, none of these! They're red and grow in twos.", "cherries",
                // A last pair on a bare branch.
                Page(new Backdrop(Place.Garden, Mood.Evening),
                    Friend("grandma", -560, Pose.Hold, 1.3f, -430, "plain-bowl").Feels(Feeling.Sad),
                    Cord("#6E4A30", 46, new(990, 330), new(560, 300), new(200, 345), new(-130, 300)), Cord("#6E4A30", 24, new(560, 300), new(420, 430), new(300, 480)), Cord("#6E4A30", 20, new(200, 345), new(60, 230)),
                    Pic("🍒", 330, -30, 700).Floating()), "", ("cherry", "Two, please!")),
            new("And Fox won't get this for his bread.", "honey",
                Page(Place.Kitchen, Friend("fox", 0, Pose.Hold, 1.4f, -500, "🍞").Feels(Feeling.Sad))),
            new("Before the fruit there's always a white or pink …", "flower",
                Page(Place.Garden, Pic("🌸", 0, -30, 860), Pic(Bee, 110, 110, 380)), "", ("flowers", "Just one!"))).Select(page => Later(page))];
        part.inputpane = part.Pane();
        part.m_Obj = Pic(Bee, -900, 330, 170).Moves(0, 420, .6f, 3);
        return On(Place.Garden, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("answers", 0, 0, World.Width, World.Height, part.TransList)),
            part.m_Obj,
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
                Page(Place.Hills, Friend("rabbit", -330, Pose.Point, 1.8f, -640), Pic(Bee, -330, 120, 260), Goal(Figure("🌹", 520, -100, 640)))),
            ("mouse", "My pockets are full. Where's the river?",
                Page(Place.River, Goal(Group("river", 100, -40, 1700, 190, new Shape { Color = Color.Clear })), Arrives(-760, 360, -250, 230, 2))),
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
                Page(Place.Garden, Pic("🍎", 260, -60, 860), Sister(-480, 130, 1.6f, Pose.Cheer), Pic("scenery/bough", -300, 420, 1500))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return Scene(part, told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)));

        Node Goal(Node thing)
        {
            thing.Need<Button>().Clicked.Add(part.Next);
            return thing;
        }

        static Node Arrives(float fromX, float fromY, float x, float y, float size = 1.2f) => Sister(fromX, fromY, size).Moves(x, y - 190 * size, .1f, 1);
    }

    // A bee rides on each wagon whose letter has come.
    public Node V8() => SpellThem(
        (Taught("buzz", "Buzz! They sing it all day.", "It's the bees' favourite song."), "es"),
        (Taught("wax", "Wax! And a candle gives light.", "They build with it, and candles are made from it."), "oks"),
        (Taught("sting", "Sting! Ouch, ouch, ouch.", "It's small, but it hurts."), "ea")).AndThere(
        View(Place.Meadow, 1.4f, Mood.Day, Pic("beehive", 420, -20, 820), Friend("bear", -560, Pose.Ears, 1.3f, -400), AsOne(Enumerable.Range(0, 4).Select(i => Pic(Bee, -240 + i * 190, 330 - i % 2 * 150, 230).Floating().Bobs(0, 60, i * .2f))), Pic("🎶", -60, 20, 230).Comes(.4f)),
        View(Place.Room, 1.5f, Mood.Night, Pic("🕯️", 130, -60, 760), Friend("bear", -480, Pose.Read, 1.35f, -410).FacingRight(), Pic(Bee, 560, 130, 330).Floating().Bobs(0, 60, .3f)),
        View(Place.Garden, 1.5f, Mood.Day, Friend("bear", 120, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Cries).OnFace(Pic(SoreNose, 0, 0, 0), .2f, .3f), Sister(-560, 60, 1.2f).Feels(Feeling.Shy))).Coloured("#FFC93C", "#7A3E12");

    // In the evening the sisters and their queen are Bear's guests.
    public Node V9()
    {
        static Node Flower(float x) => AsOne(Pic("🌸", x, -150, 480), Drop(x, -150, 1.5f));
        static Node Calls(string who, string says, float x) => AsOne(Friend(who, x, Pose.Stand, who == Bee ? 1 : .85f, who == Bee ? -330 : -400), Says(says, x, 250, 360));
        return Closing(AskOnPages(Place.Park, "bear",
            Three("Fifty thousand sisters live in it.", "beehive", Place.Park, Thing("tent", "⛺", -1), Thing("beehive", "beehive", 0), Thing("house", "🏠", 1)).Then(
                View(Place.Park, 1.2f, Mood.Evening, [Pic("beehive", 260, -10, 820), Friend("bear", -500, Pose.Head, 1.3f, -410).Feels(Feeling.Surprised),
                    .. Enumerable.Range(0, 9).Select(i => Pic(Bee, 240, -200, 210).Floating().Moves(-760 + i * 190, 400 - i % 3 * 120, i * .08f, .8f))])),
            Three("All the others are her children, and she has a crown.", "queen bee", Place.Meadow, Spot("queen bee", -580, -120, 500, 560, HerMajesty(-580, 0, 1.2f)), Spot("sister", 0, -120, 500, 560, Sister(0, 0, 1.2f)), Spot("bear", 580, -100, 500, 640, BeeBear(580, Pose.Stand, 1.1f, -400))).Then(
                Inside([Pic("scenery/throne", 0, 40, 860), HerMajesty(0, 90, 1.2f, Pose.Laugh), .. Enumerable.Range(0, 8).Select(i => Pic(Bee, (i < 4 ? -860 : 350) + i % 4 * 170, -250 + i % 2 * 60, 190).Floating().Bobs(0, 50, i * .1f))])),
            Three("They fly from flower to flower. What do they drink there?", "nectar", Place.Hills, Thing("milk", "🥛", -1), Thing("tea", "☕", 0), Spot("nectar", 580, -150, 500, 500, Flower(580))).Then(
                View(Place.Hills, 1.3f, Mood.Evening, Pic("🌸", -80, -60, 720), Sister(560, 110, 1.6f, Pose.Cheer), Tongue("M 505 30 Q 220 -150 -80 60"), BeeBear(-640, Pose.Drink, 1.15f, -400, "🌷"))),
            Three("Bear was yellow and sneezed. What was on his nose?", "pollen", Place.Farm, Thing("banana", "🍌", -1), Thing("pollen", "pollen", 0), Thing("cheese", "🧀", 1)).Then(
                View(Place.Farm, 1.4f, Mood.Evening, [BeeBear(-160, Pose.Sneeze, 1.45f, -420), .. Dust(-120, 60, 34), Sister(360, 110, 1).Feels(Feeling.Surprised).Moves(720, 40, .3f, .9f).Turns(40, .3f, .9f)])),
            Three("How do bees build their rooms? What do they need?", "wax", Place.Garden, Thing("wax", "honeycomb", -1), Thing("bricks", "🧱", 0), Thing("wood", "🪵", 1)).Then(
                Inside(Pic("honeycomb", 0, 10, 880), Sister(-560, 60, 1.2f, Pose.Cheer).FacingRight(), Sister(560, 60, 1.2f, Pose.Cheer), Pic("honeycomb", 0, 10, 300).Floating().Moves(330, -260, .3f, .7f))),
            Three("He moves slowly, and he wears a net.", "beekeeper", Place.Farm, Spot("builder", -580, -100, 460, 640, Friend("👷🏻", -580, Pose.Dig, 1, -400)), Spot("doctor", 0, -100, 460, 640, Friend("👨🏻‍⚕️", 0, Pose.Run, 1, -400)), Spot("beekeeper", 580, -100, 460, 640, Keeper(580, Pose.Walk, 1, -400))).Then(
                View(Place.Farm, 1.3f, Mood.Evening, Keeper(-200, Pose.Walk, 1.25f, -410).Moves(-120, -410, .1f, 3), Friend("snail", -760, Pose.Walk, 1.1f, -410).FacingRight().Moves(640, -410, .1f, 2.4f))),
            Three("Bear does it in his sleep now.", "buzz", Place.Meadow, Spot("bark", -580, -60, 480, 720, Calls("🐶", "Woof!", -580)), Spot("buzz", 0, -60, 480, 720, Calls(Bee, "Bzzz!", 0)), Spot("moo", 580, -60, 480, 720, Calls("🐮", "Moo!", 580))).Then(
                View(Place.Meadow, 1.2f, Mood.Night, Pic(Wing, -160, 130, 330).Floating(), Friend("bear", -100, Pose.Sleep, 1.5f, -370).Dressed(shirt: "#FFC93C", front: Stripes), Says("Bzzz …", 700, 110, 400), Sister(-700, 200, .8f).Feels(Feeling.Surprised))),
            Three("If a bee is very afraid, what does she use?", "sting", Place.Garden, Thing("umbrella", "☂️", -1), Thing("pillow", "pillow", 0), Thing("sting", Sting, 1)).Then(
                View(Place.Garden, 1.4f, Mood.Evening, Friend("bear", 620, Pose.Shoulders, 1.25f, -410).Feels(Feeling.Sad).OnFace(Pic(SoreNose, 0, 0, 0), .2f, .3f), Sister(-360, 60, 1.5f).Feels(Feeling.Shy), Pic("💐", 80, -180, 330).Floating().Comes(.3f))),
            Three("Without this yellow dust there won't be any apples.", "pollen", Place.Park, Thing("lemon", "🍋", -1), Thing("star", "⭐", 0), Thing("pollen", "pollen", 1)).Then(
                View(Place.Park, 1.2f, Mood.Evening, [Pic("scenery/linden", 330, 60, 1000), .. new[] { (130, 250), (330, 340), (520, 240), (240, 110), (440, 100) }.Select((at, i) => Pic("🍎", at.Item1, at.Item2, 130).Floating().Comes(.1f + i * .15f)), Friend("bear", -420, Pose.Eat, 1.3f, -410, "🍎").Feels(Feeling.Yummy), Pic(Bee, -40, 360, 230).Floating()])),
            Three("Honey begins with one sweet drop. What is it?", "nectar", Place.Hills, Thing("rain", "🌧️", -1), Spot("nectar", 0, -150, 500, 500, Flower(0)), Thing("juice", "🧃", 1)).Then(
                View(Place.Hills, 1.3f, Mood.Evening, Pic("🍯", 0, -100, 600), BeeBear(-560, Pose.Cheer, 1.2f, -410), HerMajesty(600, -10, 1.2f, Pose.Laugh), Drop(0, 460, 1.3f).Moves(0, 190, .2f, .6f)))), Grows.Tree)
            .Ends("bear", "Apples! Thank you, sisters! Buzz, buzz!");

        static Node Thing(string name, Sprite picture, int side) => Other(name, picture, side * 580, -170, 460);

        static QuestionPage Three(string line, string answer, Place place, params IReadOnlyList<Node> things) => new(line, answer, View(place, 1.2f, Mood.Evening, things));
    }
}
