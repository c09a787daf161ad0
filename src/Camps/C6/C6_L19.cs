using System.Runtime.CompilerServices;
using static Kestova.Camps.Helpers;
using static Kestova.Camps.Houses;
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A cat sits in a tree. Everybody wants to help, and in the end everybody else sits there.</summary>
public sealed class C6_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who can help?", "👷");

    public override Place[] Places => [Place.Park, Place.Kitchen, Place.Beach, Place.Street, Place.Laboratory, Place.Park, Place.Party, Place.Street];

    public override string[] Hosts => ["mei", "grandma", "mei", "owl", "robot", "pip", "fox", "mouse"];

    public override Word[] Words =>
    [
        new("lifeguard", "our lifeguard"),
        new("singer", "our singer"),
        new("scientist", "our scientist"),
        new("reporter", "our reporter"),
        new("gardener", "our gardener"),
    ];

    public override Phrase[] Phrases => [("Who can help me?", "doing/panda/Shrug"), ("The vet can help you.", "doing/👩🏻‍⚕️/Hold/🐇")];

    public override Phrase[] Tale => ["The cat sits in the tree and cries.", "The reporter asks questions, the singer sings, and then the builder brings a ladder."];

    const string Cat = "🐱", Twin = Repairs, Cousin = "👶🏻", Odd = "bike with square wheels", Sock = "striped red sock";

    [ModuleInitializer]
    internal static void Paint()
    {
        static Node Square(float x) => AsOne(Cord("#B9C3D6", 8, new(x - 70, -220), new(x + 70, -80)), Cord("#B9C3D6", 8, new(x - 70, -80), new(x + 70, -220)), Box(x, -150, 210, 210, 34, Color.Clear).Edged(34, "#3A4160"), Oval(x, -150, 44, 44, "#E8EEF7", "#8E9AAF"));
        Sprite.Paint(Sock, () =>
        [
            Cut("M -40 -270 H 160 V 40 Q 160 110 100 160 L -20 250 Q -130 310 -200 236 Q -250 160 -170 100 L -76 30 Q -40 0 -40 -60 Z", 20, "#F2545E", "#D03A4C"),
            .. new[] { 190, 90, -10 }.Select(y => Box(60, y, 206, 46, 10, "#FFF6E0", "#F2E2C0")),
            Oval(-140, -190, 150, 130, "#FFF6E0", "#F2E2C0"), Box(60, 250, 230, 56, 24, "#FFF6E0", "#F2E2C0"),
        ]);
        Sprite.Paint(Odd, () =>
        [
            Square(-185), Square(185),
            Cord("#F2545E", 26, new(-185, -150), new(-95, 60), new(105, 60), new(-15, -150), new(-185, -150)), Cord("#F2545E", 26, new(-95, 60), new(-15, -150)),
            Cord("#F2545E", 26, new(185, -150), new(110, 60), new(90, 150)), Cord("#3A4160", 24, new(90, 150), new(160, 175)), Cord("#3A4160", 22, new(-95, 60), new(-110, 110)), Box(-115, 125, 130, 40, 20, "#3A4160"),
            // And a small round one for balance.
            Oval(0, -225, 90, 90, "#3A4160", "#2B2F45"), Oval(0, -225, 46, 46, "#E8EEF7", "#C9D3E6"),
        ]);
    }

    /// <summary>A thick bough comes from the trunk at the right. Each who sits on it bends it a little more.</summary>
    static Node Tree(Backdrop at, float tip, int sitting, params IEnumerable<IPiece?> with) => View(at, 1.25f, 0, tip > -900 ? 35 : -135, AsOne(
    [
        .. new[] { (-80, 500, 760), (420, 440, 900), (900, 380, 900) }.Where(c => c.Item1 > tip - 200).Select(c => Near("crown", c.Item1, c.Item2, c.Item3)),
        tip > -900 ? null : Near("crown", -700, 520, 900),
        Cut(FormattableString.Invariant($"M 900 -14 Q {(900 + tip) / 2} -10 {tip} {Sag(tip, sitting)} Q {tip - 30} {Sag(tip, sitting) + 26} {tip} {Sag(tip, sitting) + 46} Q {(900 + tip) / 2} 76 900 130 Z"), 18, "#B57C58", "#7A4E33").At(0, High),
        Cut("M 800 -800 Q 830 0 740 800 L 1100 800 L 1100 -800 Z", 24, "#A9714F", "#7A4E33"),
        Near("bough", tip + 60, High - Sag(tip, sitting) - 10, 360),
        .. with,
    ])
    // Where several sit one looks from higher up.
    .At(0, sitting == 1 && tip > -900 ? 0 : -130));

    // It reaches up to the top.
    static Node Tape(float x) => AsOne([Box(x, 70, 44, 800, 6, "#FFDE5C", "#F2B92E"), .. Enumerable.Range(0, 9).Select(i => AsOne(Box(x - 8, -300 + i * 86, 26, 6, 0, "#7A4E1E"), Text($"{i + 1}", 34, x, -262 + i * 86, 60, weight: 800)))]);

    const float High = 170;

    static float Sag(float x, int sitting) => sitting * 26 * MathF.Pow((900 - x) / 1800, 2);

    /// <summary>Where somebody of this size has the feet who sits on the bough.</summary>
    static float Feet(float x, float size, int sitting) => High - Sag(x, sitting) - 135 * size;

    static Node Kitty(Pose pose = Pose.Sit, Feeling feels = Feeling.Scared) => Friend(Cat, 300, pose, .68f, Feet(300, .68f, 1)).Feels(feels);

    static Node Sits(string who, float x, int sitting) => Helper(who, x, Pose.Sit, .72f, Feet(x, .72f, sitting));

    static Node Crowd(Mood hour, int sitting, params IEnumerable<IPiece?> with) => Tree(new(Place.Hills, hour), -1000, sitting, with);

    static Node Below(Mood hour, params IEnumerable<IPiece?> with) => Tree(new(Place.Park, hour), -20, 1, with);

    public Node V1() => new C6_L19_V1().Tells(
        (Cat, "Meow! Who can help me?", Crowd(Mood.Day, 1, Friend(Cat, 120, Pose.Sit, .82f, Feet(120, .82f, 1)).Feels(Feeling.Scared), Pic("🐦", -480, 250, 260).Floating().Moves(-330, 330, .2f, 2))),
        (Writes, "Good evening! How do you feel up there?", Below(Mood.Evening, Kitty(), Helper(Writes, -380, Pose.Hold, .95f).Looks(6, -8))),
        (Sings, "Come down, my little kitty!",
            Below(Mood.Evening,
            [
                Kitty(Pose.Ears), Helper(Sings, -380, Pose.Sing, .95f),
                .. SideBySide(5, 190).Select((x, i) => Pic("🍃", 200 + x, 180, 110).Moves(160 + x * 1.3f, -300, .4f + i * .2f, 1.6f).Turns(200, .4f, 2)),
            ])),
        (Knows, "This tree is nine metres high, and the cat is worried.",
            Below(Mood.Evening, Kitty(feels: Feeling.Worried), Tape(640), Helper(Knows, -420, Pose.Write, .95f))),
        (Swims, "Don't worry! Catch!",
            Below(Mood.Evening,
                Kitty(),
                Pic("🛟", -400, -20, 260).Moves(-40, 210, .4f, .9f).Turns(-360, .4f, .9f),
                Helper(Swims, -460, Pose.PointUp, .95f))),
        (Plants, "Careful! Those are my apples!",
            Crowd(Mood.Evening, 2,
                Friend(Cat, 420, Pose.Sit, .8f, Feet(420, .8f, 2)).Feels(Feeling.Scared),
                Sits(Swims, 80, 2),
                AsOne(new[] { (-440, 250), (250, 330), (660, 270) }.Select(at => AsOne(Pic("🍎", at.Item1, at.Item2, 170).Floating(), Near("bough", at.Item1, at.Item2 + 90, 240)))),
                Helper(Plants, -440, Pose.Climb, .9f, -360).Moves(-440, -200, .3f, 1.5f).Feels(Feeling.Angry))),
        (Writes, "I must see this!",
            Crowd(Mood.Evening, 4,
                Friend(Cat, 560, Pose.Sit, .8f, Feet(560, .8f, 4)).Feels(Feeling.Surprised),
                Sits(Swims, 260, 4),
                Sits(Plants, -60, 4),
                Helper(Writes, -520, Pose.Climb, .9f, -380).Moves(-520, -220, .2f, 1.5f))),
        (Sings, "What a lovely stage!",
            Crowd(Mood.Evening, 7,
                Friend(Cat, 700, Pose.Ears, .7f, Feet(700, 0, 7)),
                Sits(Swims, 420, 7),
                Sits(Plants, 120, 7),
                Helper(Sings, -200, Pose.Sing, .7f, Feet(-200, 0, 7)),
                Sits(Writes, -500, 7),
                Sits(Knows, -790, 7))),
        (Builds, "Here is my ladder. Who needs it?",
            Tree(new(Place.Park, Mood.Night), -140, 6,
                Pic("🪜", -260, 40, 620).Turns(80, 1.6f, .7f).Moves(-160, -170, 1.6f, .7f),
                Helper(Builds, -620, Pose.Point, 1.05f, Ground + 130).Feels(Feeling.Surprised, 2),
                AsOne(new[] { Swims, Plants, Sings, Writes }.Select((who, i) => Helper(who, -20 + i * 215, Pose.Sit, .62f, Feet(-20 + i * 215, .62f, 6)))))),
        ("mei", "Dinner!", Below(Mood.Night, Kitty(feels: Feeling.Surprised), Friend("mei", -420, Pose.Hold, 1.15f, holds: "🐟"))),
        (Cat, "That's easy!",
            Below(Mood.Night,
                Friend(Cat, 300, Pose.Jump, .75f, Feet(300, 0, 1)).Feels(Feeling.Happy).Moves(20, 20, .2f, .5f).Moves(-30, Ground, .7f, .5f),
                Friend("mei", -480, Pose.Hold, 1.15f, holds: "🐟"))),
        (Sings, "Meow! Who can help us?",
            Tree(new(Place.Park, Mood.Night), -230, 8,
                Friend(Cat, -620, Pose.Eat, 1.2f, Ground + 130, "🐟").Feels(Feeling.Yummy),
                AsOne(new[] { Knows, Writes, Sings, Plants, Swims, Builds }.Select((who, i) => Helper(who, -190 + i * 190, i == 2 ? Pose.Shout : Pose.Sit, .58f, Feet(-190 + i * 190, i == 2 ? 0 : .58f, 8))))))).Speaks(Cat, with: "mouse");

    /// <summary>Waves roll through the kitchen, and what stood there floats along.</summary>
    static Node Flood(float high) => AsOne(
        AsOne(new (Sprite Thing, float X, float Size)[] { ("🪑", -820, 330), ("🥕", -590, 150), ("🍎", 850, 170) }
            .Select((t, i) => Pic(t.Thing, t.X, high - 500, t.Size).Floating().Turned(i * 9 - 22).Bobs(0, 36, .2f + i * .3f, .6f).Bobs(0, 36, 1.6f + i * .3f, .6f))),
        Flat("waves", 0, -540 + high / 2, 2000, high, "#5DB9F5"));

    // Two who look the same, and turn the same screw.
    static Node[] Twins(float x, Pose pose, float apart = 300, float y = Ground) =>
        [Helper(Twin, x - apart / 2, pose, .95f, y).FacingRight(), Helper(Twin, x + apart / 2, pose, .95f, y)];

    public Node V2() => new C6_L19_V2().Tells(
        ("grandma", "There's a river in my kitchen! Who can help me?",
            Page(Place.Kitchen,
                Friend("grandma", -200, Pose.Shoulders, 1.1f).Dressed(shoes: "#FFD24A").Feels(Feeling.Worried),
                Pic("🫖", 360, -130, 330),
                Pic("🐟", 430, 70, 170).Moves(470, 150, .5f, .6f),
                Flood(250))),
        (Twin, "We can help you! One, two, three!", Page(Place.Kitchen, [.. Twins(-160, Pose.Bow, 660), Friend("grandma", 650, Pose.Clap), Flood(250)])),
        (Twin, "Left! No, right!",
            Page(Place.Kitchen,
            [
                AsOne(Box(0, 0, 460, 74, 20, "#C9D3E6", "#8E9AAF"), Box(-190, 0, 50, 112, 12, "#E5A24B", "#B9742A"), Box(190, 0, 50, 112, 12, "#E5A24B", "#B9742A"), Pic("💦", 20, 110, 200).Floating()).At(0, -40).Turns(12, .3f, .4f).Turns(-12, .9f, .4f).Turns(12, 1.5f, .4f),
                Helper(Twin, -300, Pose.Pull).AtIt().FacingRight(),
                Helper(Twin, 300, Pose.Pull).AtIt(),
                Flood(300),
            ])),
        ("grandma", "Hmm. It's a lake now.",
            Page(Place.Kitchen,
            [
                .. Twins(560, Pose.Shoulders, 300, -480),
                Friend("grandma", -260, Pose.Row, 1, -190).Moves(-60, -170, .4f, 2.5f),
                Pic("🦆", 240, -90, 170),
                Flood(380),
            ])),
        (Swims, "I'm coming! Sit on my back, Grandma!",
            Page(Place.Kitchen, Friend("grandma", -800, Pose.Sit, .85f, -70).Feels(Feeling.Happy).Moves(-100, -70, .3f, 2.4f), Helper(Swims, -640, Pose.Swim, 1.1f, -300).Moves(60, -300, .3f, 2.4f), Flood(330))),
        ("pip", "I can see a sock in the hole!",
            // Down on the kitchen floor.
            View(new(Place.UnderSea), 1, 0, 0, Landscape(new(Place.Kitchen), 1.6f, 0, 170),
                Oval(270, -300, 520, 150, "#7E8CA8", "#4A566E"), Oval(270, -296, 420, 110, "#2E2A38", "#15131C"),
                Box(0, 0, 2000, 1100, 0, "#4FB9F070", "#1F78D080"), Pic(Sock, 270, -150, 400).Floating(),
                Pic("🍎", 640, 160, 170).Floating().Bobs(0, 40, .3f), Pic("🥕", -760, 230, 190).Floating().Turned(30).Bobs(0, 40, .5f), Pic("🐟", 700, -110, 190).Floating().Moves(480, 30, .4f, 2),
                Friend("pip", -190, Pose.Dive, 1.3f, -290), Pic("🫧", -420, 60, 230).Floating().Moves(-420, 420, .5f, 3))),
        ("pip", "Plop!",
            Page(Place.Kitchen,
                Friend("pip", -260, Pose.Pull, 1.3f).AtIt().FacingRight(),
                Pic(Sock, 100, -150, 400).Floating().Moves(80, 60, .4f, .5f),
                Flood(300).Moves(0, -700, 1.4f, 2.2f),
                Pic("🌀", 280, -390, 330).Turns(-720, .3f, 3).Grows(.2f, .3f, 3))),
        (Twin, "See? We can fix everything!",
            Page(Place.Kitchen,
            [
                .. Twins(0, Pose.Cheer, 320),
                Friend("pip", -740, Pose.Point),
                Friend("grandma", 760, Pose.Point),
                // Only the cap …
                Pic(Sock, -620, 330, 240).Floating().Moves(-150, 365, 1, .6f).Turns(-360, 1, .6f),
            ])));

    // Who can help, and where they work.
    static readonly (string Name, Sprite Where)[] town =
    [
        ("lifeguard", "place Beach"), ("singer", "place Theatre"), ("scientist", "place Laboratory"), ("reporter", "place Street"),
        ("gardener", "place Garden"), ("vet", "place Hospital"), ("builder", "place Street"), ("mechanic", "garage"),
    ];

    /// <summary>Somebody at work, as one sees it through a door or on a screen.</summary>
    static Node AtWork(string job, float width, float height) => Group("img", 0, 0, width, height,
        new Shape { Color = "#FFF1C9", Radius = 26 },
        new Mask { Radius = 26 },
        Pic(town.First(t => t.Name == job).Where, 0, 0, Math.Max(width, height) * 1.1f),
        Helper(Of(job), 0, size: height / 730, y: -height * .5f));

    static Node Thought(float x, float width, params IReadOnlyList<Sprite> of) => Panel("thought", x, 308, width, 205, Color.White,
        [new Springy(), .. of.Zip(SideBySide(of.Count, 190)).Select(t => Pic(t.First, t.Second, 0, 170))]);

    public Node V3()
    {
        // Each is busy in a place of their own until somebody calls.
        static Node Waits(string job, Pose waits, Pose works, Func<Node> behind, Func<Node> before) =>
            Playing(job, 0, -60, 300, 560, AsOne(behind(), Helper(Of(job), 0, waits, .66f, -300).Floating(), before()), AsOne(behind(), Helper(Of(job), 0, works, .66f, -300).Floating(), before()));
        // Everybody calls from where it happens.
        Backdrop[] calls =
        [
            new(Place.Beach), new(Place.Garden), new(Place.Park), new(Place.Hills), new(Place.SchoolYard), new(Place.River),
            new(Place.Park, Mood.Evening), new(Place.Beach, Mood.Evening), new(Place.Hills, Mood.Night), new(Place.Castle), new(Place.Beach), new(Place.Garden, Mood.Evening),
        ];
        (string Who, string Line, string Answer, string Reply, string Wrong, Node Trouble, Node Page)[] asked =
        [
            ("mei", "My rubber ring is floating away, and the waves are high!", "lifeguard", "The lifeguard can help me. He swims like a fish!", "But can that one swim fast?",
                AsOne([Near("swell", -320, -250, 620), Pic("🛟", -330, -90, 340).Floating().Moves(-150, 60, .3f, 4)]),
                Page(Place.Sea,
                    Helper(Swims, -500, Pose.Swim, 1.2f, -250).Moves(-20, -250, .2f, 2), Pic("🛟", 420, -170, 260),
                    Pic("🐟", 720, -260, 170).Moves(560, -60, .8f, .6f))),
            ("mei", "My roses hang their heads. Who knows why?", "gardener", "The gardener can help them. They are thirsty!", "No, my roses need somebody with a watering can!",
                AsOne(SideBySide(3, 100).Select((x, i) => Pic("🥀", -320 + x, -170 + i % 2 * 60, 290))),
                Page(Place.Garden,
                [
                    Friend("mei", -640, Pose.Clap), Helper(Plants, -160, Pose.Water, 1),
                    .. SideBySide(3, 190).SelectMany((x, i) => new[] { Pic("🥀", 480 + x, -200, 250).Leaves(1 + i * .3f), Pic("🌹", 480 + x, -170, 330).Comes(1 + i * .3f) }),
                ])),
            ("mei", "It's Mum's birthday, and our song sounds like cats.", "singer", "The singer can help us. La, la, laaa!", "We need a beautiful voice!",
                AsOne([Pic("🎂", -430, -250, 220), Friend("🐈", -235, Pose.Sing, .72f)]),
                Page(Place.Park,
                    Friend("mum", -560, Pose.Clap).Feels(Feeling.Happy), Pic("🎂", -170, -190, 300), Helper(Sings, 220, Pose.Sing, 1.15f),
                    Friend("mei", 660, Pose.Sing))),
            ("mei", "Why is the sky blue? Mum doesn't know!", "scientist", "The scientist knows. It's about light.", "I want to ask somebody with a laboratory.",
                AsOne([Pic("☁️", -330, 250, 420).Floating(), Pic("❓", -330, -90, 380).Floating().Wobbles(9, .4f)]),
                Page(Place.Hills,
                    Pic("🌈", 560, 60, 1250).Floating().Comes(.6f), Pic("☀️", 760, 370, 260).Floating(), Helper(Knows, 0, Pose.Hold, 1.2f, holds: "💎"),
                    Friend("mei", -480, Pose.Stand).Feels(Feeling.Surprised).Looks(8, -8))),
            ("jun", "Our school has a hundred ducks! The whole town must hear it!", "reporter", "The reporter writes it down. Quack is on page one!", "No, that one has no newspaper!",
                AsOne([Herd("🦆", 11, -310, -320, 370, 270, 220)]),
                Page(Place.SchoolYard,
                    Newspaper("QUACK!", "🦆", 420, 60, 620).Comes(.8f), Helper(Writes, -160, Pose.Write, 1.1f), Pic("🦆", -620, -240, 260),
                    Pic("🦆", -820, -160, 200))),
            ("jun", "What lives in this drop of water?", "scientist", "She looks, and something waves back!", "We need a very strong glass for our eyes.",
                AsOne([Pic("💧", -330, -20, 480).Floating(), Pic("❓", -330, -70, 190).Floating()]),
                Page(Place.Laboratory,
                    Helper(Knows, -480, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Looks(10),
                    Pill("drop", 300, 60, 700, 700, "#BDE8FF"), Friend("🐛", 300, Pose.Wave, 1.1f, -230).Feels(Feeling.Happy), Pic("🫧", 90, 230, 120), Pic("🫧", 520, -90, 90))),
            ("jun", "There's a hole in our grass. Who lives there?", "gardener", "It's a hamster, and he gives it a tiny hat.", "Who works with grass all day?",
                AsOne([Oval(-310, -290, 460, 160, "#7A5236", "#3A2418"), Pic("👀", -310, -250, 250).Floating().Comes(.6f)]),
                Page(new Backdrop(Place.Park, Mood.Evening),
                    Helper(Plants, -300, Pose.Kneel, 1.15f).FacingRight(), Friend("🐹", 300, Pose.Cheer, 1.2f).InAHole().Wears("👒", 1),
                    Friend("jun", 720, Pose.Laugh))),
            ("jun", "I can't swim, and the water is deep.", "lifeguard", "Come, he says, I can teach you!", "I need somebody in red shorts!",
                AsOne([Pic("🌊", -330, -110, 440).Floating().Bobs(0, 50, .3f, .7f).Bobs(0, 50, 1.9f, .7f)]),
                Page(new Backdrop(Place.Sea, Mood.Evening), Helper(Swims, 380, Pose.Swim, 1.1f, -210), Friend("jun", -640, Pose.Swim, .9f, -250).Moves(-300, -250, .3f, 2.5f))),
            (Cousin, "I can't sleep. I want a lullaby!", "singer", "Shh … my eyes close …", "That's not a lullaby!",
                AsOne([Pic("🛏️", -310, -190, 480)]),
                Page(new Backdrop(Place.Hills, Mood.Night), Helper(Sings, -420, Pose.Sing, 1.1f), Friend(Cousin, 320, Pose.SleepInBed, 1.2f))),
            (Cousin, "I have a question for the king. Who can ask him?", "reporter", "She asks, and he likes pancakes, too!", "Who asks questions all day?",
                AsOne([Friend("🤴🏻", -310, Pose.Shrug, .74f)]),
                Page(Place.Castle, Helper(Writes, -300, Pose.Hold, 1.15f).FacingRight(), Friend("🤴🏻", 320, Pose.Eat, 1.15f, holds: "🥞").Feels(Feeling.Yummy))),
            (Cousin, "My sandcastle is in the sea, and my bucket, too!", "lifeguard", "He brings the bucket. The castle stays there.", "But it's in the water!",
                AsOne([Near("swell", -320, -250, 620), Pic(Dyed("🏰", "#E9C77E"), -410, -90, 330).Floating().Turned(-10), Pic("🪣", -180, -150, 220).Floating().Bobs(0, 40, .3f)]),
                Page(new Backdrop(Place.Beach, Mood.Evening),
                    Pic("🏰", 620, 10, 230).Moves(620, -40, .4f, 3),
                    Helper(Swims, 300, Pose.Hold, 1.15f, holds: "🪣").Moves(20, Ground, .3f, 1.4f), Friend(Cousin, -460, Pose.Cheer))),
            (Cousin, "My apple seed does nothing. I talk to it every day!", "gardener", "Put it into the ground, he says. Oh!", "I need somebody with a spade.",
                AsOne([Oval(-340, -320, 400, 110, "#7A5236", "#5A3A22"), Pic("🌰", -340, -200, 300)]),
                Page(new Backdrop(Place.Garden, Mood.Evening),
                    Helper(Plants, -520, Pose.Dig, 1).FacingRight(),
                    Pic("🌱", 120, -260, 190).Leaves(1.4f), Pic("🌳", 120, 30, 720).Comes(1.4f), Pic("🍎", 0, 120, 90).Comes(1.8f), Pic("🍎", 210, 190, 90).Comes(2),
                    Friend(Cousin, 660, Pose.Jump).Feels(Feeling.Surprised))),
        ];
        return new C6_L19_V3().Of(Place.Beach,
            [
                new Node("calls") { With = { new TurnsWithQuestions(), calls.Select((at, i) => i == 0 ? Page(at) : Later(Page(at))) } }.Fill(),
                Named("back", AsOne(
                    Waits("lifeguard", Pose.Hold, Pose.Run, () => Near("pond", 0, -290, 400), () => Near("swell", 0, -310, 330)),
                    Waits("singer", Pose.Sing, Pose.Cheer, () => AsOne(Pic("soft light", 0, -60, 700).Floating(), Box(0, -345, 320, 90, 24, "#D9694F", "#A8433A"), Oval(0, -302, 320, 70, "#FFD98A", "#E9A95A")), () => AsOne(SideBySide(5, 62).Select(x => Oval(x, -352, 30, 30, "#FFF3B8", "#FFD34D")))),
                    Waits("scientist", Pose.Hold, Pose.PointUp, () => AsOne(), () => AsOne(Table(0, -340, 300, 130), Pic("🔬", -95, -140, 150).Floating())),
                    Waits("reporter", Pose.TakeAPhoto, Pose.Run, () => AsOne(), () => AsOne(Box(0, -280, 270, 130, 18, "#4F7DE0", "#3559B5"), Text("NEWS", 76, 0, -280, 260, weight: 800, color: Color.White))),
                    Waits("gardener", Pose.Hold, Pose.Cheer, () => Oval(0, -305, 360, 90, "#8A5A3C", "#6E4434"), () => AsOne(SideBySide(4, 90).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", x, -275, 130).Floating())))))
                    .With(new WhereTheyWork()),
            ],
            // Who asks stands now at the left, now at the right, beside a large trouble.
            [.. asked.Select((a, i) => a with { Trouble = a.Trouble.Sized(1.2f).At(i % 2 == 0 ? 0 : 790, 30) })]);
    }

    // Eight front doors. They open while their people are told, and close again for who can read.
    public Node V4()
    {
        (string Name, string Told, string Asked, string Read)[] doors =
        [
            ("lifeguard", "At number one, wet towels hang on the door.", "Help! The waves have my hat!", "He can hold his breath for two minutes."),
            ("singer", "At number two, the windows sing.", "The opera begins, and one voice is missing.", "She breaks glasses with one high note."),
            ("scientist", "Number three is green, then blue, then boom!", "Is this stone from the moon?", "Her coat is white, with purple spots."),
            ("reporter", "At number four, somebody asks, \"Why? When? Who?\"", "There's a cow on the bus! Who writes about it?", "She has a pencil behind her ear."),
            ("gardener", "I can't find number five. There are too many flowers.", "Somebody must plant a tree for the baby.", "He smells of roses."),
            ("vet", "Number six barks, meows and moos.", "The parrot has a cold.", "His patients have tails."),
            ("builder", "Number seven has no roof yet. He has no time!", "We need a wall between Fox and the hens.", "His lunch table is a roof."),
            ("mechanic", "At number eight, even the doorbell has a motor.", "My bike has three wheels, and two are square.",
                "His hands are black, and his cars are happy."),
        ];
        int[] first = [5, 7, 2, 6, 4, 0, 1, 3], second = [3, 4, 5, 0, 1, 2, 7, 6];
        Sprite[] hints = ["towel", "🎶", "💥", "❓", "🌷", "🐾", "🧱", "⚙️"];
        Color[] colours = ["#58A6FF", "#FF7FA8", "#57C568", "#FFB02E", "#9CD36A", "#B58CF5", "#F2826F", "#7C8CA8"];
        var part = new C6_L19_V4
        {
            contentOrder = [.. Enumerable.Range(0, 8)],
            problems = [.. first.Select(i => Ask(doors[i].Asked, doors[i].Name)), .. second.Select(i => Ask(doors[i].Read, doors[i].Name))],
        };
        Tell(part, [.. doors.Select(d => d.Told), "All the doors are open now. Who can help?", "Oh, now there are only names on the doors! Read them."]);
        // Behind each door is a room in which something is always going on.
        Node[] rooms =
        [
            Page(Place.Bathroom, Pic("🛁", 0, -210, 660), Helper(Swims, 0, Pose.Hold, 1.1f, -200).InAHole(), Pic("🦆", 250, 60, 170).Floating()),
            Page(Place.LivingRoom, Helper(Sings, -60, Pose.Sing, 1.1f), Friend("🐈", 250, Pose.Sing, .7f)),
            Page(Place.Laboratory, Helper(Knows, -60, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("🧪", 240, -220, 300), Pic("💥", 230, 60, 300).Floating()),
            Page(Place.Room, Helper(Writes, -70, Pose.Phone, 1.1f), Pic("❓", 250, 260, 230).Floating(), AsOne(Enumerable.Range(0, 7).Select(i => Pic("📰", 240 + i % 2 * 20, -300 + i * 40, 230).Floating()))),
            Page(Place.LivingRoom, [.. SideBySide(4, 200).Select((x, i) => Pic("🌷", x, 10 - i % 2 * 60, 420)), Helper(Plants, 0, size: .95f), .. SideBySide(4, 200).Select(x => Pic("🌻", x, -330, 330))]),
            Page(Place.Room, Friend("🐄", 170, Pose.Cheer, 1.05f), Helper(Heals, -110, Pose.Hold, 1.05f), Friend("🐈", 250, Pose.Sit, .6f, -400)),
            Page(new Backdrop(Place.Hills, Mood.Rain), Scenic.Box(0, -200, 1200, 420, 0, "#E9957F", "#C96F58"), Helper(Builds, 0, Pose.Shelter, .9f)),
            Page(Place.LivingRoom, Pic("🚗", 60, -130, 700), Helper(Repairs, -110, size: 1)),
        ];
        const float width = 430, height = 660;
        var houses = InRows(8, 8, 0, 0, 0, 0).Select((at, i) =>
        {
            // What hangs on a door tells who lives there.
            var shut = Shut(colours[i],
                Pic(hints[i], 0, -60, 320), Pill("number", 0, 200, 130, 130, Color.White, Text($"{i + 1}", 84, 0, 0, 110, 110, weight: 800)));
            var open = RightMark(width + 30, height + 20);
            open.Add(new Follows { before = shut });
            return Group(doors[i].Name, at.X, at.Y, width + 30, height + 20,
                new Shape { Color = Color.White, Radius = 30 },
                open, Group("img", 0, 0, width, height, new Mask { Radius = 26 }, Photo(rooms[i], 0, 0, height / World.Height * World.Width)), shut,
                Later("txt", Shut(colours[i], Panel("name", 0, 150, 390, 130, Color.White, Text(doors[i].Name, 76, 0, 0, 376, weight: 800)), Pic(hints[i], 0, -90, 230))),
                WrongSign(180));
        }).ToArray();
        return On(Place.Street, Scene(part,
            Flat("house", 0, 10, 1960, 800, "#F5C9A0", 20),
            Flat("roof", 0, 425, 1980, 90, "#D9694F", 30),
            Pic("🪴", -440, 500, 110), Pic("🐈", 860, 500, 110),
            Group("Cells", 0, 0, 0, 0, [new FourDoors { First = -702, Step = 468 }, .. houses]),
            // Whoever is called comes at once.
            SeenThen(houses,
            [
                View(new(Place.Sea), 1.5f, 0, 40, Helper(Swims, -100, Pose.Swim, 1.5f, -330), Pic("👒", 560, 60, 460).Floating().Moves(420, -60, .2f, 1)),
                View(new(Place.Theatre), 1.5f, 200, 40, Helper(Sings, -360, Pose.Sing, 1.35f), Pic("🥛", 380, -160, 560).Floating().Trembles(.2f), Pic("💥", 380, 130, 460).Floating().Comes(1)),
                View(new(Place.Laboratory), 1.5f, -200, 40, Helper(Knows, -480, Pose.Laugh, 1.25f), Pic("🧀", 260, -130, 760).Floating(), Friend("mouse", 680, Pose.Cheer, 1, -430)),
                View(new(Place.Street), 1.5f, 0, 40, Newspaper("MOO!", "🐄", 330, 20, 860), Helper(Writes, -500, Pose.Write, 1.15f)),
                View(new(Place.Garden), 1.5f, 200, 40, Pic("🌳", 260, 20, 900).Floating().Comes(.2f), Helper(Plants, -560, Pose.Water, 1.1f), Friend(Cousin, 700, Pose.Cheer, 1.1f, -430)),
                View(new(Place.Hospital), 1.5f, -200, 40, Pic("🦜", 330, -20, 800).Floating(), Pic("🧣", 300, -60, 360).Floating(), Helper(Heals, -460, Pose.Sneeze, 1.25f)),
                View(new(Place.Farm), 1.4f, 0, 40, [Friend("fox", -600, Pose.Shrug, 1.1f, -430).Feels(Feeling.Sad), Friend("🐔", 680, Pose.Dance, 1.1f, -430), Helper(Builds, 60, Pose.Cheer, .85f, -130), .. InRows(8, 4, 150, 110, 60, -360).Select(at => Pic("🧱", at.X, at.Y, 190).Floating())]),
                View(new(Place.Street), 1.5f, 200, 40, Pic(Odd, 260, -60, 860).Floating().Moves(360, -60, .2f, 1.2f), Helper(Repairs, -540, Pose.Cheer, 1.2f)),
            ], "txt"),
            // And whoever is read about comes out, and shows that it's true.
            AsOne(
            [
                new ComesOut { doors = houses },
                .. Seen().Select(page => Later(Group("out", 0, 0, World.Width, World.Height, page, Group("stars", 0, 100, 500, 500, new Sparkling())))),
            ])));

        static Node[] Seen() =>
        [
            View(new(Place.UnderSea), 1.3f, 0, 40, Helper(Swims, -100, Pose.Read, 1.05f, -400).Feels(Feeling.Content), Friend("🐠", 520, Pose.Stand, 1.1f, -150).Feels(Feeling.Surprised).Floating(), Pic("🫧", -520, 160, 260).Floating().Bobs(0, 70, .2f)),
            View(new(Place.Restaurant, Mood.Evening), 1.4f, 0, 60, [Helper(Sings, -480, Pose.Shout, 1.15f), .. SideBySide(3, 300).Select((x, i) => AsOne(Pic("🥛", 360 + x, -220, 330).Floating().Trembles(.1f), Pic("💥", 360 + x, -60, 300).Floating().Comes(.5f + i * .4f)))]),
            View(new(Place.Laboratory), 1.5f, 0, 60, AsOne([Helper(Knows, -300, Pose.Stand, 1.25f), .. new[] { (-345, -20), (-215, 10), (-225, -90), (-335, -110) }.Select(at => Oval(at.Item1, at.Item2, 46, 46, "#B06CF0", "#8238C8"))]), Friend("🐈", 380, Pose.Laugh, 1.2f), AsOne(new[] { (330, -190), (430, -230), (390, -130) }.Select(at => Oval(at.Item1, at.Item2, 56, 56, "#B06CF0", "#8238C8")))),
            View(new(Place.Street, Mood.Evening), 1.7f, 0, 80, Helper(Writes, 0, Pose.Listen, 1.9f, -960), Pic("✏️", 235, 90, 330).Floating().Comes(.2f)),
            View(new(Place.Garden), 1.4f, 0, 60, [Helper(Plants, 200, Pose.Run, 1.1f).Moves(-330, Ground, .1f, 1.6f), .. new[] { (620, 60), (430, 220), (760, 260) }.Select((at, i) => Pic("🐝", at.Item1, at.Item2, 260).Floating().Moves(at.Item1 - 430, at.Item2, .2f, 1.6f))]),
            View(new(Place.Hospital), 1.4f, 0, 60, Helper(Heals, -560, Pose.Wave, 1.15f), Friend("🐕", -130, Pose.Sit, 1.1f), Friend("🐒", 270, Pose.Wave, 1.1f), Friend("🐊", 690, Pose.Laugh, 1.1f)),
            View(new(Place.Street), 1.2f, 0, 40, House("🏠", 200, 640, -430), Helper(Builds, 200, Pose.Eat, .52f, 112, "🥪").Meant(), Pic("🐦", 560, 230, 190).Floating()),
            View(new(Place.Street, Mood.Evening), 1.5f, -200, 40, Helper(Repairs, -540, Pose.Cheer, 1.15f).Dressed(hands: "#2B2F3A"), AsOne([Pic("🚗", 300, -80, 860).Floating(), Pic("🖐🏿", 330, -200, 120).Floating().Turned(-12), Pic("🖐🏿", 470, -190, 120).Floating().Turned(14)]).Bobs(0, 60, .1f).Bobs(0, 60, .9f), Pic("❤️", 330, 330, 190).Floating().Comes(.4f)),
        ];

        static Node Shut(Color colour, params IReadOnlyList<Node> signs) => Group("door", 0, 0, width, height,
        [
            new Shape { Color = colour, Bottom = colour.Darker(.12f), Radius = 26, Touchable = false },
            Pill("knob", 170, -60, 44, 44, "#FFE07A"),
            .. signs,
        ]);
    }

    public Node V5()
    {
        // He is in trouble everywhere in town.
        Place[] places = [Place.Laboratory, Place.Street, Place.Forest, Place.Garden, Place.Theatre, Place.Beach, Place.Hills];
        static Backdrop At(Place place) => new(place, place == Place.Hills ? Mood.Night : Mood.Day);
        static Node Robot(Pose pose, Feeling feels = Feeling.Worried, params IEnumerable<Node> with) =>
            AsOne(AsOne([Friend("robot", 0, pose).Feels(feels), .. with]).Sized(1.15f).At(35, 40));
        // Whoever is called runs in.
        static Node Helped(Place place, params IEnumerable<IPiece?> with) => Photo(Page(At(place), with), 730, 0, World.Width);
        // They look out of Robot's screens. Who comes to him is gone from there.
        static Node Screen(string job, Vector2 at)
        {
            var (who, here) = (AtWork(job, 430, 470), RightMark(460, 500));
            here.Add(new Instead { of = who.Children[^1] });
            return Group(job, at.X, at.Y, 460, 500, new Shape { Color = "#3A4160", Radius = 34, Shadow = 12 }, here, who, WrongSign(180));
        }
        string[] jobs = [.. town.Select(t => t.Name).Where(name => name != "builder")];
        var part = new C6_L19_V5();
        var scene = part.Of(Place.Laboratory, [new Node("places") { With = { new TurnsWithQuestions(), places.Select((at, i) => i == 0 ? Page(At(at)) : Later(Page(At(at)))) } }.Fill(), Named("back", AsOne(jobs.Select(job => Screen(job, new(235, 60))))).With(new ThreeAtATime { First = -225, Step = 465, Up = 40 })],
            ("robot", "Beep! Today everything goes wrong. Who can help me?", Robot(Pose.Shoulders)),
            ("robot", "My left arm says \"krrrk\".", "mechanic", "A drop of oil! Now it says nothing.", "Beep! I don't need that. I need oil!",
                Robot(Pose.Stand, Feeling.Worried, Stroke("M 120 60 L 175 80 L 130 105 L 185 130 L 140 155 L 190 180", 14, "#8E9AAF"), Box(196, -230, 74, 100, 30, "#C9CFE8", "#9AA3C7"), Pic("💥", 200, 60, 170).Floating().Comes(.6f)),
                Helped(places[1], Helper(Repairs, -800, Pose.Kneel, 1.15f).FacingRight().Moves(-330, Ground, .1f, .7f), Friend("robot", 260, Pose.Wave, 1.25f).Feels(Feeling.Happy), Pic("💧", -20, 60, 130).Floating().Comes(.9f))),
            ("robot", "There's a bird in the nest on my head, and it's ill!", "vet", "The vet can help you, little bird.", "The bird looks sad. Somebody else!",
                Robot(Pose.Stand, Feeling.Worried, Pic("🐦", 0, 285, 110), Pic("🪹", 0, 225, 160)),
                Helped(places[2], Helper(Heals, -360, Pose.Hold, 1.15f, holds: "🐦"), Friend("robot", 320, Pose.Cheer, 1.2f).Feels(Feeling.Happy), Pic("❤️", -20, 200, 170).Floating().Comes(.6f))),
            ("robot", "There's a rose in my ear, and it grows!", "gardener", "He cuts it, and I give it to Grandma.", "Ouch! The rose is still there.",
                Robot(Pose.Ears, Feeling.Surprised, Pic("🌹", 120, 220, 200)),
                Helped(places[3], Helper(Plants, -420, Pose.Hold, 1.05f, holds: "✂️"), Friend("robot", 120, Pose.Hold, 1.2f, holds: "🌹").Feels(Feeling.Happy), Friend("grandma", 640, Pose.Clap, 1))),
            ("robot", "My voice is only \"beep\". I want to sing!", "singer", "Beep, beep, BEEEP! Thank you!", "Beep. That isn't a song.",
                Robot(Pose.Mouth, Feeling.Sad), Helped(places[4], Helper(Sings, -330, Pose.Sing, 1.15f), Friend("robot", 300, Pose.Sing, 1.25f).Feels(Feeling.Happy))),
            ("robot", "I mustn't get wet, and I'm in the pool!", "lifeguard", "Out I come! Now I need some rice.", "Blub! Quick, I'm full of water!",
                Robot(Pose.Cheer, Feeling.Scared, Oval(0, -300, 440, 190, "#F2F8FF", "#B9CBE6"), Oval(0, -290, 390, 150, "#7CCBF7", "#3F9FE8"), Pic("🦆", 120, -230, 130).Floating(), Pic("💦", -170, -130, 180).Floating()),
                Helped(places[5], Helper(Swims, -380, Pose.Hold, 1.15f), Friend("robot", 260, Pose.Cheer, 1.2f).Feels(Feeling.Happy), Pic("💦", 10, 150, 220).Floating(), Pic("💦", 540, 190, 260).Floating(), Pic("🍚", 680, -230, 290))),
            ("robot", "What's that on the moon? I must ask!", "scientist", "\"That's a fly on your window,\" she says.",
                "Beep! Who looks at the moon all night?",
                Robot(Pose.UseATelescope, Feeling.Surprised),
                Helped(places[6], Helper(Knows, -380, Pose.Laugh, 1.15f), Pic("🌕", 330, 110, 780).Floating(), Friend("🪰", 330, Pose.Wave, 1.3f, -140).Floating())));
        // The last one is never asked.
        part.problems = [.. part.problems, new()];
        return scene;
    }

    public Node V6() => new C6_L19_V6().Of(
        ("Listen to the people of our town!", Page(Place.Park, Friend("pip", 0, Pose.Listen, 1.6f))),
        "Who is it? Finish the sentences!",
        ("lifeguard",
            Page(Place.Beach, Helper(Swims, -100, Pose.Hold, 1.08f)),
            "The [lifeguard] sits on a high chair and looks at the sea.",
            Page(Place.Beach, Box(-60, 200, 360, 460, 40, "#FFFFFF", "#DCE3F0"), Flat("leg", -220, -210, 46, 460, "#E3E9F1", 14), Flat("leg", 100, -210, 46, 460, "#E3E9F1", 14), Box(-60, 10, 440, 60, 24, "#F2647A", "#D4485E"),
                Helper(Swims, -60, Pose.Sit, 1, -290), Then(Pic("🐟", 440, -160, 460).Floating().Moves(440, 200, .1f, .8f), Pic("💦", -460, 60, 400).Floating()), Pic("🏖️", 480, -200, 420))),
        ("singer",
            Page(Place.Theatre, Helper(Sings, -100, Pose.Sing, 1.2f)),
            "The [singer] drinks tea with honey before her show.",
            Page(Place.Theatre, Until(Helper(Sings, -260, Pose.Drink, 1.3f, -440, "tea"), Helper(Sings, -260, Pose.Sing, 1.3f, -440), Pic("🎶", 230, 260, 300).Floating()), Pic("🍯", 330, -180, 430))),
        ("scientist",
            Page(Place.Laboratory, Helper(Knows, -100, Pose.Hold, 1.2f)),
            "A [scientist] asks the stars, and the stars answer.",
            Page(new Backdrop(Place.Hills, Mood.Night), Helper(Knows, 200, Pose.UseATelescope, 1.4f, -440), Until(Pic("🌟", -560, 330, 200), Pic("🌟", -560, 60, 640).Floating().Wobbles(9, .1f), Pic("😊", -560, 50, 230).Floating()), Pic("⭐", -250, 430, 130))),
        ("reporter",
            Page(Place.Street, Helper(Writes, -100, Pose.Hold, 1.2f)),
            "The [reporter] is at the fire before the fire engine.",
            Page(Place.Street, Pic("🏠", 330, -40, 620), Until(AsOne(Pic("🔥", 330, 280, 330), Pic("🚒", -820, -230, 260)), Pic("💦", 330, 280, 400).Floating(), Pic("🚒", 200, -230, 560).Floating()), Helper(Writes, -430, Pose.Hold, 1.2f, -440))),
        ("gardener",
            Page(Place.Garden, Helper(Plants, -100, Pose.Water, 1)),
            "A [gardener] says good morning to the carrots.",
            Page(Place.Garden, [Helper(Plants, -380, Pose.Bow, 1.3f, -440).FacingRight(), .. SideBySide(3, 230).Select(x => Pic("🥕", 380 + x, -230, 300)), Then(Friend("rabbit", -790, Pose.Wave, 1.05f, -430))])),
        ("vet",
            Page(Place.Hospital, Helper(Heals, -100, Pose.Hold, 1.2f)),
            "The [vet] can help you, says Dog, but he has a needle!",
            Page(Place.Hospital, Until(Friend("🐶", -330, Pose.Whisper, 1.4f, -420).Feels(Feeling.Scared), Friend("🐶", -330, Pose.Run, 1.3f, -420).Feels(Feeling.Scared).Moves(-580, -420, .2f, 1.5f), Pic("💨", -60, -260, 300).Floating()), Helper(Heals, 380, Pose.Hold, 1.3f, -440, "💉")))).WithHints();

    public Node V7() => People().PlayedOn(
        View(new(Place.Sea), 1.5f, 0, 40, Helper(Swims, -60, Pose.Swim, 1.6f, -330).Feels(Feeling.Asleep), Pic("💤", 600, 260, 330).Floating()),
        View(new(Place.Theatre), 1.5f, 200, 40, Helper(Sings, -430, Pose.Sing, 1.25f), Friend("🐶", 430, Pose.Sing, 1.35f, -430)),
        View(new(Place.Laboratory), 1.5f, -200, 40, Helper(Knows, -430, Pose.Head, 1.25f).Feels(Feeling.Surprised), Pic("🧪", 360, -160, 660).Floating(), Pic("smoke", 420, 270, 460).Floating().Wobbles(6, .2f)),
        View(new(Place.Farm), 1.5f, 0, 40, Helper(Writes, -430, Pose.Hold, 1.25f).FacingRight(), Friend("🐔", 380, Pose.Think, 1.6f, -430).Feels(Feeling.Surprised)),
        View(new(Place.Garden), 1.5f, 200, 40, Helper(Plants, -480, Pose.Mouth, 1.1f).Feels(Feeling.Surprised), Friend("snail", 360, size: 1.1f, y: 10).Floating(), Pic("🥗", 340, -170, 860).Floating()),
        View(new(Place.Hospital), 1.5f, -200, 40, Helper(Heals, -480, Pose.Listen, 1.2f).FacingRight(), Friend("🦁", 400, Pose.Shout, 1.45f, -430)),
        View(new(Place.Hospital), 1.5f, 0, 40, Friend("👩🏻‍⚕️", -430, Pose.Wave, 1.2f), Friend("bear", 400, Pose.Laugh, 1.3f, -430)),
        Street([House("🏠", 330, 860), Pic("🥪", 330, 420, 260).Floating(), Helper(Builds, -480, Pose.PointUp, 1.1f).FacingRight()]),
        View(new(Place.Street), 1.5f, 200, 40, Helper(Repairs, -430, Pose.Drink, 1.25f, holds: "tea"), Pic("garage", 400, -30, 860).Floating()),
        View(new(Place.Restaurant), 1.4f, -200, 60, AsOne([Friend("🤵🏻", 0, Pose.Hush, .92f), .. Enumerable.Range(0, 10).Select(i => Oval(i % 3 * 8 - 8, 238 + i * 20, 330, 50, Color.White, "#B9C9E2"))]).At(420, 0).Moves(-100, 0, .1f, 2), Friend("mouse", -640, Pose.Hush, 1, -420)),
        View(new(Place.Kitchen), 1.5f, 0, 40, Flat("pole", -360, 60, 40, 1200, "#FFD34D", 18), Helper(Rescues, -360, Pose.Jump, 1, 60).Moves(-360, -330, .1f, 1), Pic("🥞", 400, -160, 700).Floating()),
        View(new(Place.Street), 1.5f, 200, 40, [Friend("👮🏻‍♀️", -560, Pose.Refuse, 1.15f), .. SideBySide(3, 330).Select((x, i) => Pic("🦆", 330 + x, -230, 360).Floating().Moves(230 + x, -230, .2f + i * .2f, 1.5f))]),
        View(new(Place.Classroom), 1.5f, -200, 40, Friend("👩🏻‍🏫", -460, Pose.Write, 1.2f), Pic("👀", -460, 400, 220).Floating().Wobbles(8, .3f), Friend("mouse", 360, Pose.Hush, 1.3f, -430).Feels(Feeling.Scared)),
        View(new(Place.Hills), 1.4f, 0, 160, Friend("👨🏻‍✈️", -520, Pose.Wave, 1.15f), Pic("✈️", 330, 60, 900).Floating().Bobs(0, 50, .2f)),
        View(new(Place.Restaurant), 1.5f, 200, 40, Friend("👨🏻‍🍳", -260, Pose.Cook, 1.1f), Pic("♨️", -260, 420, 260).Floating().Comes(.3f), Pic("🍲", 480, -200, 560).Floating()));

    static Node People()
    {
        var part = new C6_L19_V7();
        var scene = Duel(
            part,
            "My people or your people? Turn over a card!",
            ["We both have that one!", "Mine! My board lights up.", "Yours! Lucky you."],
            ["Hooray for me! One more game?", "You're the champion! I bow to you."],
            ("lifeguard", PictureOf("lifeguard"), "A lifeguard! He can swim in his sleep."), ("singer", PictureOf("singer"), "A singer! Her dog sings, too."),
            ("scientist", PictureOf("scientist"), "A scientist! Careful, it smokes."),
            ("reporter", PictureOf("reporter"), "A reporter! \"One question, please!\""), ("gardener", PictureOf("gardener"), "A gardener, and a snail in his salad."),
            ("vet", "our vet", "A vet! The lion says \"Aah\"."),
            ("doctor", "👩🏻‍⚕️", "A doctor with warm hands today."), ("builder", "our builder", "A builder! His sandwich is on the roof."),
            ("mechanic", "our mechanic", "A mechanic! Even his tea has oil in it."),
            ("waiter", "waiter", "A waiter! Ten plates, and no noise."),
            ("firefighter", "our firefighter", "A firefighter! She slides down to breakfast."),
            ("police officer", "👮🏻‍♀️", "A police officer! The ducks may go."),
            ("teacher", "👩🏻‍🏫", "A teacher! She has eyes in the back of her head."), ("pilot", "👨🏻‍✈️", "A pilot! His office has a good view."),
            ("cook", "👨🏻‍🍳", "A cook! His hat is full of steam."));
        // The people on them are seen from near.
        part.cardItemsParent!.Sized(1.14f).At(0, 28);
        // In the end the winner dances through the whole room.
        var end = part.resultObj!;
        foreach (var button in end.Children.TakeLast(2)) button.Position = button.Position with { Y = -405 };
        foreach (var friend in part.leftArrowObj!.Children.Concat(part.rightArrowObj!.Children)) friend.Sized(1.5f).At(MathF.Sign(friend.Position.X) * 490, friend.Position.Y - 200);
        part.rightArrowObj!.Children[1].Get<Actor>()!.Pose = Pose.Dance;
        end.Add(AsOne(Landscape(new(Place.Party, Mood.Evening), 1, 0, -85), Pill("sign", 0, 275, 600, 120, Color.White)), 0);
        return scene;
    }

    // They stand in a row. Who asks steps forward and thinks of the trouble, and who can help gets to work.
    public Node V8()
    {
        (string Name, string Who, (string Line, string Answer, Sprite[] Trouble)[] Asks)[] people =
        [
            ("vet", Heals,
            [
                ("My patient is a cat, and she's on the roof. I need a long ladder!", "firefighter", ["🏠", "🐈"]),
                ("And my car coughs. I can't give it a pill.", "mechanic", ["🚗", "💨"]),
            ]),
            ("firefighter", Rescues,
            [("My dog has a thorn in his paw.", "vet", ["🐕", "🌵"]), ("My boots are in the flowers. Who can help the tulips?", "gardener", ["🌷", "🥾"])]),
            ("mechanic", Repairs,
            [
                ("I want to say \"I love you\" with a song. But how?", "singer", ["❤️", "🎵"]),
                ("Smoke comes out of my workshop, and it isn't a car!", "firefighter", ["garage", "🔥"]),
            ]),
            ("gardener", Plants,
            [
                ("My tractor can't move. It only says \"Pff\".", "mechanic", ["🚜", "💨"]),
                ("My hen eats buttons! Now she looks ill.", "vet", ["🐔", "button"]),
            ]),
            ("singer", Sings,
            [
                ("My dressing room is full of roses, and they are thirsty.", "gardener", ["🌹", "🥀"]),
                ("My bus has a flat tyre, and my show begins at eight!", "mechanic", ["🚌", "flat-tyre"]),
            ]),
        ];
        static float X(int i) => -600 + i * 345;
        var part = new C6_L19_V8
        {
            problems = [.. people.SelectMany(p => p.Asks.Select(a => new Question
        {
            _questionText = a.Line, _questionAudio = Spoken(a.Line, p.Who), _answer = a.Answer,
        }))]
        };
        static Pose Works(string who) => who switch
        {
            Heals => Pose.Listen,
            Rescues => Pose.Climb,
            Repairs => Pose.Drive,
            Plants => Pose.Water,
            _ => Pose.Sing,
        };
        var answers = people.Select((p, i) => Playing(p.Name, X(i), -130, 260, 440, Helper(p.Who, X(i), size: .76f), Helper(p.Who, X(i), Works(p.Who), .76f))).ToArray();
        var speakers = people.Select((p, i) => Later(Named(p.Name, AsOne(Helper(p.Who, X(i), Pose.Shoulders, .82f, Ground - 10).Feels(Feeling.Worried)))));
        // Two of them think beside what grows.
        var troubles = people.SelectMany((p, i) => p.Asks.Select(a => Thought(i < 3 ? X(i) : 675 + i % 3 * 55, 420, a.Trouble)));
        // They meet wherever something has gone wrong, from morning to night.
        Backdrop[] places =
        [
            new(Place.Street), new(Place.Hills), new(Place.Park), new(Place.Garden), new(Place.SchoolYard),
            new(Place.Street, Mood.Evening), new(Place.Farm, Mood.Evening), new(Place.Garden, Mood.Evening), new(Place.Theatre), new(Place.Street, Mood.Night),
        ];
        var scene = Scene(part,
            WithEachQuestion(places.Select(place => Landscape(place))),
            Named("back", AsOne(answers)),
            Named("Speaker", AsOne(speakers)),
            WithEachQuestion(troubles),
            // Help is there at once.
            HappensNow(answers,
                Street([House("🏠", 380, 520), Friend("🐈", 380, Pose.Cheer, .75f, -20).Meant(), Pic("🪜", 60, -150, 560).Floating(), Helper(Rescues, -420, Pose.PointUp, 1.05f)]),
                Page(Place.Street, Pic("🚗", 330, -150, 760), Pic("💨", -100, -60, 260).Floating(), Helper(Repairs, -480, Pose.Hold, 1.15f)),
                Page(Place.Hospital, Friend("🐕", 320, Pose.Sit, 1.6f), Pic("🩹", 200, -250, 190).Floating(), Helper(Heals, -380, Pose.Kneel, 1.15f)),
                Page(Place.Garden, [Helper(Plants, -480, Pose.Water, 1.1f), .. SideBySide(4, 220).Select(x => Pic("🌷", 280 + x, -190, 330)), Pic("🥾", 760, -260, 230)]),
                Page(Place.Theatre, Helper(Sings, -200, Pose.Sing, 1.2f), Pic("❤️", 400, 60, 560).Floating().Grows(1.15f, .1f, .6f)),
                Page(Place.Street, Pic("garage", 330, 0, 820), Pic("💦", 200, -40, 400).Floating(), Helper(Rescues, -420, Pose.Hold, 1.15f)),
                Page(Place.Farm, Pic("🚜", 330, -130, 760), Helper(Repairs, -460, Pose.Hold, 1.15f)),
                Page(Place.Farm, [Friend("🐔", 300, Pose.Cheer, 1.6f), Helper(Heals, -380, Pose.Listen, 1.15f), .. SideBySide(3, 170).Select(x => Pic("button", 520 + x, -300, 130))]),
                Page(Place.Theatre, [Helper(Plants, -460, Pose.Water, 1.1f), .. SideBySide(4, 240).Select(x => Pic("🌹", 280 + x, -170, 400))]),
                Page(Place.Street, Pic("🚌", 260, -60, 960), Helper(Repairs, -560, Pose.Kneel, 1.1f))));
        return WithCounter(On(Place.Street, scene), part, Grows.Tree);
    }
}
