using System.Runtime.CompilerServices;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Ten mooncakes are gone. Three detectives follow the crumbs to Grandma and her presents, and one of them has crumbs on his nose.</summary>
public sealed partial class C10_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The missing mooncakes", "🕵️");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Garden,
        Place.Library,
        Place.LivingRoom,
        Place.Forest,
        Place.Museum,
        Place.Street,
        Place.Room,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["fox", "pip", "panda", "fox", "fox", "pip", "mei", "mouse", "pip"];

    public override Word[] Words =>
    [
        new("detective", "🕵️"),
        new("footprint", Paw),
        new("fingerprint", "fingerprint"),
        new("crumb", "mooncake and crumbs"),
        new("missing", Missing),
        new("clue", Clue),
        new("solve", Solve),
    ];

    public override Phrase[] Phrases => ["What happened? Do you know?", ("Somebody took the mooncakes.", "🥮"), ("We're going to find out!", "🔍")];

    public override Phrase[] Tale => ["Grandma's mooncakes are gone.",  "Pip and Fox follow the crumbs and find Grandma: she is packing them as presents."];

    const string Clue = "clue", Missing = "missing", Solve = "solve", Cake = "🥮", Cap = "detectives-cap", Glass = "🔍", Paw = "bear's footprint";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Clue, () =>
        [
            Pic(Glass, 0, 0, 600),
            Pic("🪶", -70, 70, 290),
        ]);
        // Thin lines round a drop, as a sticky thumb leaves them.
        Sprite.Paint("thumbprint", () =>
        [
            .. Enumerable.Range(0, 7).Select(i => Scenic.Cord("#4F78A8", 17, Enumerable.Range(0, 19).Select(at =>
            {
                var (sin, cos) = MathF.SinCos((-35 + at * 14) * MathF.PI / 180);
                return new Vector2(cos * (30 + i * 31), -30 + sin * (44 + i * 35));
            }))),
            .. SideBySide(5, 60).Select(x => Scenic.Cord("#4F78A8", 17, new(x, -140), new(x * 1.1f, -200), new(x * .9f, -255))),
        ]);
        Sprite.Paint(Cap, () =>
        [
            Flat("dome", 0, 60, 400, 330, "#B5835A", 160),
            Flat("dome", -90, 70, 90, 290, "#A06F48", 45),
            Flat("dome", 90, 70, 90, 290, "#A06F48", 45),
            Flat("band", 0, -70, 420, 70, "#5B3A28", 20),
            Pill("brim", 0, -120, 580, 90, "#8A5A3C"),
            Pill("button", 0, 220, 60, 50, "#5B3A28"),
        ]);
        Sprite.Paint("few-crumbs", () =>
        [
            Pill("crumb", -120, -60, 240, 190, "#C9853F"),
            Pill("crumb", 130, 40, 190, 160, "#D99A55"),
            Pill("crumb", -20, 170, 130, 110, "#B8742F"),
            Pill("crumb", 60, -190, 120, 100, "#C9853F"),
        ]);
        Sprite.Paint("mooncake and crumbs", () => [Pic(Cake, -70, 110, 400), Pic("few-crumbs", 110, -170, 300), Pic("few-crumbs", -170, -190, 170).Turned(80)]);
        Sprite.Paint(Missing, () =>
        [
            Pill("plate", 0, 0, 590, 590, "#9FC4EE", Pill("inside", 0, 0, 520, 520, "#D5E6FA")),
            Pic(Cake, -135, 135, 210),
            Pic(Cake, 135, 135, 210),
            Pic(Cake, -135, -135, 210),
            Group("gap", 135, -135, 190, 190, new Shape { Color = Color.White, Radius = 95, Border = 14, BorderColor = Color.Red }),
        ]);
        Sprite.Paint("office", () =>
        [
            Flat("desk", 0, -40, 590, 60, "#C98E5C", 20),
            Flat("front", 0, -180, 530, 230, "#A9704A", 16),
            Flat("sign", 0, -165, 470, 130, "#FFF6E0", 20),
            Text("Detective Fox", 66, 0, -165, 470, weight: 800),
            Pic(Glass, -150, 70, 170),
            Pic("📓", 130, 70, 170),
        ]);
        Sprite.Paint(Paw, () =>
        [
            Pill("sole", 0, -90, 430, 330, "#4A342A"),
            .. new Vector2[] { new(-215, 90), new(-115, 175), new(0, 205), new(115, 175), new(215, 90) }.Select(at => Pill("toe", at.X, at.Y, 96, 116, "#4A342A")),
        ]);
        Sprite.Paint(Solve, () =>
        [
            Flat("one", -148, 148, 284, 284, Color.Blue, 30),
            Flat("two", 148, 148, 284, 284, Color.Yellow, 30),
            Flat("three", -148, -148, 284, 284, Color.Red, 30),
            Pic("🧩", 130, -130, 330),
            Pic("👆🏻", 170, -250, 200),
        ]);
    }

    static Node Detective(string who,
        float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null) => Friend(who, x, pose, size, holds: holds, wears: Cap);

    /// <summary>A plate on the kitchen table, with whatever lies on it.</summary>
    static Node Plate(float x, params IEnumerable<Node> on) => Group("laid", x, 0, 0, 0,
    [
        Table(0, Ground, 720, 270, "#E9A36B"),
        Pill("plate", 0, -62, 520, 70, "#F4F8FF"),
        Pill("inside", 0, -56, 430, 44, "#C9DAF2"),
        .. on,
    ]);

    static Node Crumbs(float x, float y, float size = 90) => Pic("few-crumbs", x, y, size * .8f);

    static Node Glassed() => AsOne(
        Flat("glass", 0, 90, 500, 300, "#DDF3FF70", 130).Edged(10, Color.White),
        Pill("knob", 0, 258, 64, 56, Color.White));

    // They're under a glass cover.
    static Node TenCakes() => AsOne(
    [
        .. new[] { 4, 3, 2, 1 }.SelectMany((cakes, row) => SideBySide(cakes, 106).Select(x => Pic(Cake, x, -20 + row * 62, 112))),
        Glassed(),
    ]);

    public Node V1() => By(new C10_L01_V1(), () => Story(
        ([("fox hungry", "Mooncake time! I can smell them!")],
            View(new(Place.Kitchen), 1.1f, 0, 50,
                Plate(330, TenCakes()),
                // The smell comes out of the glass.
                new AnimateObjectListC10_L01 { anim_interval = .6f }.Turns(Enumerable.Range(1, 3).Select(puffs =>
                    AsOne(Enumerable.Range(0, puffs).Select(i => Pic("💨", 60 - i * 130, 250 + i * 40, 170))))),
                Friend("fox", -1150, Pose.Run, 1.2f).Moves(-330, Ground, 0, 1.3f))),
        ([("pip surprised", "The plate is empty!")],
            View(new(Place.Kitchen), 1.4f, -200, 60,
                Plate(330, Crumbs(-110, -20, 200), Crumbs(90, -24, 160), Glassed()),
                Friend("pip", -260, Pose.Cheer, 1.2f),
                Friend("fox", -680, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
        ([("bear worried", "Ten mooncakes are missing!")],
            View(new(Place.Kitchen), 1.25f, 250, 60,
                Plate(-300, Crumbs(0, -10, 230)),
                Pill("lifted", 180, 120, 420, 70, "#F4F8FF").Turned(24),
                Friend("bear", 430, Pose.PointUp, 1.15f).Looks(-6, 4))),
        ([("fox proud", "Somebody took the mooncakes. I'm a detective!")],
            View(new(Place.Kitchen), 1.6f, 0, 60,
                Plate(430, Crumbs(90, -20, 190), Crumbs(-120, -20, 160)),
                Friend("fox", -300, Pose.Stand, 1.6f, -600, wears: Cap).OnFace(
                    Group("glass", 0, 0, 300, 300, Pic(Glass, 20, -10, 330),
                        Pill("fur", -14, 22, 196, 196, "#FFA05A"), Pill("eye", -14, 22, 116, 150, Color.Ink, Pill("shine", -18, 34, 44, 52, Color.White), Pill("shine", 20, -34, 22, 26, Color.White))),
                    -.02f, .62f))),
        ([("pip", "Look, a crumb! And there's another crumb!")],
            View(new(Place.Kitchen), 1.15f, -100, 50,
            [
                Pic("🚪", 690, -60, 560),
                .. Enumerable.Range(0, 5).Select(i => Crumbs(-250 + i * 190, -330 + i % 2 * 50, 200).Comes(.3f + i * .4f)),
                // Her magnifying glass goes from one to the next.
                new DelayObjectListC10_L01 { anim_interval = [.7f, .4f, .4f, .4f, .4f], isOneplay = true }.Turns(
                    Enumerable.Range(0, 5).Select(i => Pic(Glass, -230 + i * 190, -325 + i % 2 * 50, 300))),
                Friend("pip", -560, Pose.Point, 1.2f),
            ])),
        ([("fox", "And a footprint! It's very, very big.")],
            View(new(Place.Kitchen), 1.5f, 300, 60,
                Pic("flour", 800, -60, 300),
                // It's as long as he is.
                Scenic.Oval(330, -260, 1060, 320, "#FFFFFF", "#EEF1F7"), Scenic.Oval(-60, -190, 330, 170, "#FFFFFF", "#EEF1F7"), Scenic.Oval(680, -190, 380, 200, "#FFFFFF", "#EEF1F7"), Scenic.Oval(120, -370, 420, 160, "#FFFFFF", "#EEF1F7"),
                Scenic.Stretched(Paw, 330, -250, 640, 240),
                Detective("fox", -540, Pose.Crawl, 1.1f).FacingRight())),
        ([("bear shy", "Oh … that's my foot. I only wanted to look!")],
            View(new(Place.Kitchen), 1.3f, 0, 60,
                Scenic.Oval(180, -345, 1260, 210, "#FFFFFF", "#E9EDF5"),
                Scenic.Stretched(Paw, -190, -345, 250, 96), Scenic.Stretched(Paw, 560, -330, 250, 96),
                Friend("bear", 190, Pose.Shoulders, 1.35f).Feels(Feeling.Shy).Dressed(shoes: Color.White),
                Detective("fox", -600, Pose.Hold, 1.1f, Glass))),
        ([("pip happy", "Come on, detectives! We're going to find out!")],
            View(new(Place.Kitchen), 1.7f, -300, 60,
                Pic("🚪", 760, -60, 560),
                Detective("pip", -80, Pose.Run, 1.1f, null).Walks(560, .4f),
                Detective("fox", -420, Pose.Run, 1.1f).Walks(240, .4f),
                Detective("bear", -800, Pose.Run, 1.05f).Walks(-120, .4f)))));

    static Node Box(float x, float y, int colour, float size = 170) => Group("present", x, y, size, size,
        Flat("box", 0, 0, size, size * .8f, Colours[colour % Colours.Length], 18),
        Flat("ribbon", 0, 0, size * .18f, size * .8f, Color.White, 0),
        Pic("🎀", 0, size * .42f, size * .55f));

    static readonly Color[] Colours = [Color.Red, Color.Blue, Color.Green, Color.Purple, Color.Orange];

    /// <summary>Ten of them, on two boards.</summary>
    static IEnumerable<Node> Presents(float x, float y) => InRows(10, 5, 180, 180, x, y).Select((at, i) => Box(at.X, at.Y, i, 140));

    public Node V2() => By(new C10_L01_V2(), () => Story(
        ([("pip", "The crumbs go past the roses.")],
            Page(Place.Garden,
                Pic("🌹", 260, -170, 330),
                Pic("🌹", 520, -150, 370),
                Pic("🌹", 780, -170, 330),
                // One after the other, as she finds them.
                new AnimateObjectListC10_L01_V2 { anim_interval = .7f, isOneplay = true }.Turns(
                    Crumbs(-160, -330, 210),
                    Crumbs(60, -350, 210),
                    Crumbs(290, -335, 210),
                    Crumbs(520, -350, 210)),
                Detective("pip", -480, Pose.Crawl, 1.3f).FacingRight())),
        ([("fox happy", "Here's a clue! A red ribbon!")],
            Page(Place.Garden,
                Pic("bush", 280, -150, 620),
                Pic("🌹", 120, 30, 180),
                Pic("🌹", 430, 60, 180),
                Pic("🎀", 270, 0, 400).Turns(12, .4f, .5f).Turns(-12, 1, .6f),
                Detective("fox", -350, Pose.Point, 1.3f))),
        ([("bear surprised", "There's a sticky fingerprint on this window!")],
            Page(Place.Garden,
                // Grandma's house, from the roses up.
                Flat("wall", 0, 110, 2000, 900, "#FFE2B8", 0),
                AsOne(Enumerable.Range(0, 30).Select(i => Scenic.Box(-880 + i % 10 * 196 + i / 10 % 2 * 90, -170 + i / 10 * 260, 150, 50, 14, "#FFEBCB", "#F3CF9C"))),
                Flat("foot", 0, -335, 2000, 60, "#D9A06B", 0),
                Pic("🪟", 260, 70, 760).Floating(), Pic("🌹", -830, -230, 330), Pic("🌹", 800, -230, 360),
                Pic(Glass, 325, 20, 620).Floating(), Pic("thumbprint", 265, 90, 280).Floating(),
                Detective("bear", -400, Pose.Eyes, 1.1f).Does(Pose.Point, 1.2f))),
        ([("fox", "Shh! I can hear paper. Somebody is in there!")],
            View(new(Place.LivingRoom), 1.1f, 0, 50,
                Pic("🚪", 520, -40, 700),
                Detective("fox", 180, Pose.Listen, 1.1f).FacingRight(),
                Detective("pip", -180, Pose.Listen, 1.1f).FacingRight(),
                Detective("bear", -560, Pose.Listen, 1.1f).FacingRight())),
        ([("pip", "Stop! The detectives are here!")],
            View(new(Place.LivingRoom), 1.4f, -200, 60,
                Detective("pip", -560, Pose.Shout, 1.25f),
                Friend("grandma", 300, Pose.Cheer, 1.05f, wears: "🎀").Feels(Feeling.Surprised),
                Pic("🎀", 610, -250, 150).Moves(700, 120, .2f, .6f).Moves(820, -280, .9f, .8f),
                Pic("🎀", 40, -250, 150).Moves(-60, 160, .2f, .6f).Moves(-160, -280, .9f, .8f))),
        ([("fox surprised", "Grandma? You took the mooncakes?")],
            View(new(Place.LivingRoom), 1.25f, 250, 60,
                Friend("fox", -380, Pose.Cheer, 1.3f),
                Pic(Cap, -380, 270, 240).Moves(-130, -320, .6f, .8f).Turns(160, .6f, .8f),
                Friend("grandma", 400, Pose.Shoulders, 1.05f, wears: "🎀"))),
        ([("grandma laughs", "I'm packing them. They're presents for you!")],
            View(new(Place.LivingRoom), 1.6f, 0, 60,
            [
                Table(300, Ground, 1100, 190, "#C98E5C"),
                .. Presents(300, -10),
                Friend("grandma", -480, Pose.Point, 1.05f, wears: "🎀"),
            ])),
        ([("bear content", "So nobody is a thief. I love this ending!")],
            View(new(Place.LivingRoom), 1.15f, -100, 50,
                Together("bear", Pose.Hug, "grandma", -80, 1.2f),
                Box(470, -265, 1),
                Box(650, -265, 0),
                Box(560, -125, 2))),
        ([("pip proud", "We solved it! No mooncake is missing.")],
            View(new(Place.LivingRoom), 1.5f, 300, 60,
                Detective("pip", -420, Pose.Cheer, 1.35f),
                Box(80, -265, 1),
                Box(260, -265, 3),
                Box(440, -265, 0),
                Box(170, -125, 2),
                Box(350, -125, 4),
                Friend("fox", 740, Pose.Stand, 1).Feels(Feeling.Worried).Looks(8))),
        ([("fox shy", "Mmm … no, no. Not one.")],
            View(new(Place.LivingRoom), 1.3f, 0, 60,
                // It doesn't stay shut.
                new DelayObjectListC10_L01_V2 { anim_interval = [.8f, .6f] }.Turns(Pic("open-box", 330, -225, 330), Pic("📦", 330, -225, 330)),
                Pic("🎀", 470, -320, 130),
                Friend("fox", 60, Pose.Stand, 1.5f, -400).Looks(-8))),
        ([("pip laughs", "Fox! There's a big clue on your nose!")],
            View(new(Place.LivingRoom), 1.7f, -300, 60,
                Friend("fox", 300, Pose.Stand, 1.9f, -560).Feels(Feeling.Shy).OnFace(Pic("few-crumbs", 0, 0, 0), .2f, .24f),
                Friend("pip", -480, Pose.Laugh, 1.2f)))));

    public Node V3() => Dialogue(
        ("panda sad", "Detective Fox! My mooncake is missing, too!", "office at 0 -130 size 1.3, fox sit at 520 size 1.2, panda at -520 size 1.2"),
        ("fox writes", "What happened? Do you know?"),
        ("panda sad reads", "I put it on my chair. Then I read a long book.", "office goes, 🪑 at 0 -180 size 1, 🥮 at 0 -120 size .4"),
        ("fox kneels 🔍 at 🪑", "No footprint. No fingerprint. Not one crumb!", "🥮 goes, panda worried"),
        ("fox stand points", "We're going to find out. Panda, turn round!", "fox at 480"),
        ("panda surprised left", "It's on my trousers!", "🪑 goes, 🥮 comes at -440 -150 size .9"),
        ("fox proud", "Solved! It was a mooncake. Now it's a pancake.", "🥮 goes, pancake at 0 60 size 1, panda laughs"));

    // Two short feet, and before them two long ones.
    static Node Hops(float x, float y, float size) => AsOne(
        Pill("short", -110, 10, 52, 36, "#5F86BD"), Pill("short", -60, -14, 52, 36, "#5F86BD"),
        AsOne(new[] { (50, 34), (62, -38) }.SelectMany(foot => new[] { Scenic.Oval(foot.Item1, foot.Item2, 156, 56, "#86A8D8", "#5F86BD") }.Concat(SideBySide(3, 20).Select(toe => Scenic.Oval(foot.Item1 + 88, foot.Item2 + toe, 34, 18, "#5F86BD")))))).Sized(size).At(x, y).Turned(-14);

    static Node Sole(float x, Color color) => Scenic.Oval(x, -175, 230, 310, color.Lighter(.15f), color);

    public Node V7() => SentenceScenes.Told(new C10_L01_V7(), Place.Street,
        ("Bear looked in through the window.", "His thumb left a [fingerprint] on the glass.", "And his nose left a wet one.",
            Page(Place.Garden,
            [
                HappensWithWords.Until(Friend("bear", -40, Pose.Eyes, 1.5f, -460), Friend("bear", -40, Pose.Mouth, 1.5f, -460).Feels(Feeling.Surprised)),
                Group("frame", 0, 40, 1240, 980, new Shape { Color = "#CDEBFF40", Radius = 30, Border = 50, BorderColor = Color.White }),
                .. new[] { -1, 1 }.Select(side => Flat("wall", side * 1350, -300, 1480, 2600, "#F9DDB8", 0)),
                Flat("wall", 0, -1030, 1300, 1200, "#F9DDB8", 0),
                Flat("sill", 0, -440, 1400, 80, Color.White, 20),
                Pic("thumbprint", 410, 130, 280),
                HappensWithWords.Then(Pic("💧", -430, 130, 260).Floating().Comes(.1f)),
            ])),
        ("It snowed, and Rabbit went for a walk.", "Rabbit left a [footprint] in the snow.", "The next one is far away. She hops!",
            Page(new Backdrop(Place.Snow, Mood.Snow),
                Hops(-740, 10, .7f), Hops(-430, -70, 1), Hops(0, -160, 1.35f),
                HappensWithWords.Until(Friend("rabbit", 480, Pose.Wave, 1.35f), Friend("rabbit", 200, Pose.Jump, 1.2f).Moves(420, -230, .1f, .6f), Pic("💨", 160, -200, 260).Floating().Comes(.2f)))),
        ("Why are the birds so happy?", "They love Fox's [crumbs].", "He's the best eater in the park.",
            Page(Place.Park,
                Pic("bench", -320, -190, 760).Floating(),
                Friend("fox", -320, Pose.Sit, 1.25f, -330, holds: "🥪").Feels(Feeling.Chews),
                Crumbs(190, -350, 170),
                Crumbs(520, -360, 150),
                HappensWithWords.Until(AsOne(Pic("🐦", 300, -210, 300), Pic("🐦", 660, -220, 300).Mirrored()),
                    Pic("🐦", 300, -210, 300).Floating().Moves(-320, 350, .1f, .7f), Pic("🐦", 660, -220, 300).Floating().Mirrored().Moves(330, 200, .2f, .7f), Pic("❤️", 60, 330, 190).Floating().Comes(.9f)))),
        ("Why is Dad cold?", "His left sock is [missing].", "And the dog looks at the sky.",
            Page(Place.LivingRoom,
                Scenic.Box(0, -620, 2900, 680, 0, "#DDB089", "#C48F5E"),
                HappensWithWords.Until(Friend("dad", -400, Pose.Head, 1.1f, -300).Feels(Feeling.Worried), Friend("dad", -400, Pose.Point, 1.1f, -300).Feels(Feeling.Angry).FacingRight()),
                // His feet are up, and so near that they are as large as his head.
                Sole(-540, "#F6C9A4"), AsOne(SideBySide(5, 46).Select((x, i) => Scenic.Oval(-540 + x, -45 - Math.Abs(i - 1) * 9, 58, 74, "#FFD9B8", "#F0BC92"))),
                Sole(-270, "#4DB56A"), AsOne(SideBySide(3, 70).Select(y => Flat("stripe", -270, -165 + y, 186, 22, Color.White, 11))),
                // One foot is warm, and one isn't.
                Pic("❄️", -780, 100, 200),
                Friend("🐕", 420, Pose.Hold, 1.5f, -260, "🧦").Looks(0, -8))),
        ("What's in Owl's little book?", "She writes down all the [clues].", "Page one: a feather. Page two: a nose.",
            Page(Place.Library,
                Friend("owl", -560, Pose.Point, 1.3f),
                Table(270, Ground, 1000, 170),
                Flat("cover", 270, 130, 900, 610, "#C2553F", 30),
                Flat("page", 55, 135, 420, 560, "#FFFDF5", 16).With(Pic("white feather", 0, 0, 330)),
                Flat("page", 485, 135, 420, 560, "#FFFDF5", 16).With(Pic("🦊", 0, 0, 330), Pic("few-crumbs", 0, -60, 90)),
                // The nose from close by.
                HappensWithWords.Then(Group("glass", 485, 150, 470, 470, new Shape { Color = "#CDEBFF", Radius = 235, Border = 26, BorderColor = "#8A5BC4" },
                    Group("nose", 0, 0, 420, 420, new Mask { Radius = 210 }, Pic("🦊", 0, 130, 760).Meant())).Comes(.1f)))));

    public Node V8()
    {
        var scene = By(new C10_L01_V8 { hitCrowd = "fx:win" }, () => MatchThem(
        [
            Taught("detective", "A detective asks and asks."),
            Taught("footprint", "A footprint shows where you went."),
            Taught("fingerprint", "A fingerprint has lots of thin lines."),
            Taught("crumb", "A crumb is a very small meal."),
            new("mooncake", Cake, "A mooncake looks like the moon.", ""),
        ], hidden: true));
        // The cards make room for the hunt below them: pair by pair he follows the crumbs to a mirror.
        var memory = scene.Get<CardPartA>()!;
        (memory.textPanel!.Scale, memory.textPanel.Position) = (new(.86f), new(0, 300));
        (memory.imagePanel!.Scale, memory.imagePanel.Position) = (new(.86f), new(0, 45));
        scene.Add(Pic("🪞", 780, -215, 300));
        scene.Add(Group("hunt", 0, 0, 0, 0, Enumerable.Range(0, 6).Select(found => AsOne(
        [
            .. Enumerable.Range(found, 5 - found).Select(i => Crumbs(-500 + i * 250, -330, 110)),
            found == 5 ? AsOne(Crumbed(Detective("fox", 0, Pose.Head, .44f)).At(520, -365), Pic("🦊", 780, -205, 150)) : Detective("fox", 0, Pose.Crawl, .5f).FacingRight().At(-720 + found * 240, -365),
        ])).Select((step, i) => i == 0 ? step : Later(step))));
        return scene.ComesNear(Place.LivingRoom, "fox");
    }

    public Node V9()
    {
        var part = new C10_L01_V9();
        var quiz = SentenceScenes.Drags(part, Place.Kitchen, "Ten sentences have a hole. Drag the right words into them, detective!",
            ("A [detective] asks a lot of questions.",
                Page(Place.Street, Detective("fox", -300, Pose.Write, 1.3f), Friend("panda", 420, Pose.Think, 1.3f), Then(Pic("❓", -20, 380, 200).Comes(.1f), Pic("❓", 170, 250, 250).Comes(.4f), Pic("❓", 10, 120, 160).Comes(.7f))), "", ""),
            ("This feather is a [clue]: the duck was here!",
                Page(Place.River, Until(Friend("🦆", 560, Pose.Stand, 1.3f).Walks(720, .8f), Friend("🦆", 480, Pose.Cheer, 1.3f)), Pic(Glass, -100, -20, 820), Pic("white feather", -170, 50, 430)), "", ""),
            ("Bear walked through the flour. Here's his [footprint].",
                Page(Place.Kitchen,
                    Pill("flour", -250, -290, 1000, 260, Color.White),
                    Scenic.Stretched(Paw, -250, -290, 560, 210),
                    Until(Friend("bear", 500, Pose.Stand, 1.5f).Feels(Feeling.Shy), Friend("bear", 460, Pose.Wash, 1.2f))),
                "",
                ""),
            ("Don't touch the mirror! Your thumb always leaves a [fingerprint].",
                Page(Place.Bathroom, Pic("🪞", -150, 20, 980), Pic("thumbprint", -150, 90, 300), Friend("pip", 560, Pose.Point, 1.5f),
                    Then(Pic("thumbprint", -270, 290, 170).Comes(.1f), Pic("thumbprint", -20, 290, 170).Comes(.3f), Pic("thumbprint", -150, -160, 190).Comes(.5f))), "", ""),
            ("The biscuit is gone. Only one [crumb] is left.",
                Page(Place.Kitchen,
                    Friend("fox", -280, Pose.Stand, 1.5f, -420).Feels(Feeling.Chews),
                    Table(200, -430, 1500, 270, "#8FD3F5"),
                    Pill("plate", 360, -130, 520, 120, Color.White, Pill("inside", 0, 0, 420, 80, "#C9DAF2")),
                    Pill("crumb", 360, -122, 44, 32, "#C98E5C"),
                    Then(Pic("🐜", 900, -50, 260).Floating().Moves(440, -50, .1f, .9f))),
                "",
                ""),
            ("One of my gloves is [missing].",
                Page(Place.Snow, Until(Friend("mei", -300, Pose.Hold, 1.5f, holds: "🧤").Feels(Feeling.Worried), Friend("mei", -300, Pose.Laugh, 1.5f)),
                    Pic("⛄", 430, -20, 720), Until(Pic("🧤", 690, 20, 230), Pic("🧤", 690, 60, 230).Wobbles(24, .1f).Wobbles(24, .7f))), "", ""),
            ("The plate is broken! What [happened]?",
                Page(Place.LivingRoom, Pic("broken-plate", -160, -220, 560), Until(Friend("🐱", 620, Pose.Stand, 1.5f).Looks(8, -4), Friend("🐱", 500, Pose.Shrug, 1.5f), Pic("🎵", 160, 260, 220).Comes(.4f))), "", ""),
            ("[Somebody] took my pen. But who was it?",
                Page(Place.Classroom, Friend("owl", -300, Pose.Shoulders, 1.5f), Until(Friend("mouse", 430, Pose.Hold, 1.7f, holds: "🖊️").Feels(Feeling.Shy), Friend("mouse", 400, Pose.Write, 1.6f))),
                "",
                ""),
            ("It's a hard puzzle, but I can [solve] it.",
                Page(Place.Room, Until(AsOne(Puzzle(250, 70, false), Friend("jun", -480, Pose.Hold, 1.4f, holds: "🧩")), Puzzle(250, 70, true), Friend("jun", -480, Pose.Cheer, 1.4f))), "", ""),
            ("Who was it? We're going to [find out].",
                Page(Place.Garden,
                    Until(Crumbed(Detective("fox", -480, Pose.Hold, 1.3f, Glass)), Crumbed(Detective("fox", -480, Pose.Shrug, 1.3f))),
                    Detective("pip", 20, Pose.Point, 1.35f),
                    Until(Detective("bear", 520, Pose.Think, 1.25f), Detective("bear", 520, Pose.Laugh, 1.25f))), "", ""));
        // A tower of mooncakes, until somebody is alone with it.
        for (var i = 0; i < 10; i++) quiz.Add(Named($"mooncake {i}", Pic(Cake, -850 + i % 3 * 9, -190 + i * 44, 150).Floating()).With(i + 1));
        quiz.Lying(AsOne(Detective("pip", -300, Pose.Point, 1.3f), Plate(330, Crumbs(-60, -40))));
        return WithCounter(quiz, part, Page(new Backdrop(Place.Kitchen, Mood.Evening),
                Plate(-330, Crumbs(-90, -30, 110), Crumbs(80, -34)),
                Crumbed(Friend("fox", 220, Pose.Stand, 1.35f).Round(.9f)).Feels(Feeling.Shy),
                Detective("pip", 690, Pose.Point, 1.2f)))
            .Ends("pip", "Ten mooncakes are missing … again!");
    }
}
