using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody has a number, and somebody sits on his.
public sealed partial class C4_L02
{
    static Node InThePark(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Park), zoom, x, y, with);

    /// <summary>Where the race begins and ends.</summary>
    static Node Arch(string word, float x, float y, float wide) => AsOne(
        Box(x - wide / 2, y + wide * .3f, 44, wide * .62f, 16, "#FF7C7F", "#D9404B"),
        Box(x + wide / 2, y + wide * .3f, 44, wide * .62f, 16, "#FF7C7F", "#D9404B"),
        Box(x, y + wide * .62f, wide + 90, 130, 30, "#FF7C7F", "#D9404B"),
        Text(word, 92, x, y + wide * .62f + 4, wide, 130, Color.White, weight: 800));

    static Node Track(float y = -345) => AsOne(
        Box(0, y - 60, 2000, 230, 0, "#E8845C", "#C9603E"),
        Box(0, y + 10, 2000, 9, 0, "#FFFFFF"), Box(0, y - 90, 2000, 12, 0, "#FFFFFF"));

    public Node V1() => PictureForEachLine.Story(
        [("owl", "Today is the big race! Everybody has a number.", TheBigRace()), ("fox", "I am number twenty-one!", AFastFox())],
        [("rabbit", "I am number thirty-five.", AHighJump()), ("mouse", "And I am number forty!", BiggerThanMouse())],
        [("owl", "Wait! Where is number thirty?", OneIsMissing()), ("fox", "It isn't in the box. It isn't under the tree.", InTheBox())],
        [("mouse", "Bear! Can you stand up, please?", OnTheBench()), ("bear", "Oh! I'm sitting on it!", UnderBear())],
        [("bear", "Now I am number thirty!", NumberThirty()), ("owl", "Ready, steady, go!", Go())],
        [("owl", "Number thirty is the winner!", TheWinner()), ("bear", "There is a cake at the end. I can run fast for a cake!", TheCake())]);

    static Node TheBigRace() => InThePark(1, 0, 0,
        Track(),
        Arch("START", 200, -345, 1150),
        Friend("fox", -180, size: .85f, y: -330).Wearing(21), Friend("rabbit", 150, size: .85f, y: -330).Wearing(35), Friend("mouse", 450, Pose.Cheer, 1, -330).Wearing(40),
        Friend("owl", -720, Pose.Shout, 1.35f, -500).FacingRight());

    static Node AFastFox() => InThePark(1.7f, 200, 80,
        Friend("fox", 0, Pose.Cheer, 1.6f, -480).Feels(Feeling.Proud).Wearing(21),
        Box(-800, -60, 26, 760, 12, "#D9A06B", "#A9704A"), Pic("🏁", -600, 130, 400).Wobbles(4, .3f), Pic("💨", 500, -280, 260).Floating().Mirrored(), Pic("👟", 740, -300, 260).Turned(-30));

    static Node AHighJump() => InThePark(1.3f, -200, -20,
        Friend("panda", 700, Pose.Mouth, 1, -400).Feels(Feeling.Surprised).Looks(-8, -8),
        Box(0, -250, 560, 34, 10, "#FFFFFF", "#DDE6F2"), Box(-270, -330, 34, 190, 10, "#FF7C7F", "#D9404B"), Box(270, -330, 34, 190, 10, "#FF7C7F", "#D9404B"),
        Friend("rabbit", -330, Pose.Cheer, 1.05f, -330).Wearing(35).Moves(0, -140, .1f, .5f));

    // She can hardly look over it.
    static Node BiggerThanMouse() => InThePark(1.8f, 100, 60,
        Friend("mouse", 0, Pose.Cheer, 1.7f, -330).Feels(Feeling.Laughs),
        Pic("number 40", 0, -270, 420).Floating().Wobbles(4, .4f),
        Friend("snail", 660, Pose.Stand, 1.2f, -400).Feels(Feeling.Surprised));

    static Node OneIsMissing() => InThePark(1.15f, 0, 0,
        Track(-370),
        Friend("fox", -350, size: .95f, y: -350).Wearing(21), Friend("rabbit", 260, size: .95f, y: -350).Wearing(35), Friend("mouse", 590, Pose.Stand, 1.05f, -350).Wearing(40),
        // His lane is empty.
        Box(-40, -300, 20, 190, 8, "#D9A06B", "#A9704A"), Panel("sign", -40, -150, 210, 150, Color.White, Text("30", 110, 0, 0, 200, 140, weight: 800)).Turned(-5),
        Friend("owl", -740, Pose.Head, 1.3f, -480).FacingRight().Feels(Feeling.Worried));

    static Node InTheBox() => InThePark(1.35f, -100, 20,
        Pic("🌳", 620, 130, 1050),
        Friend("rabbit", 480, Pose.Kneel, 1, -400).Wearing(35).Looks(0, 8),
        Pic("open-box", -360, -170, 720).Floating(),
        Friend("fox", -350, Pose.Shrug, 1.15f, -230).Feels(Feeling.Surprised),
        Pic("front of the open box", -360, -170, 720).Floating(),
        Pic("⚽", -720, -270, 190));

    static Node Bench(float x, float y, float wide) => AsOne(
        Box(x - wide * .4f, y - 90, 44, 190, 10, "#A9704A", "#855233"), Box(x + wide * .4f, y - 90, 44, 190, 10, "#A9704A", "#855233"),
        Box(x, y, wide, 56, 20, "#D9A06B", "#B57A49"));

    // A corner of it is blue.
    static Node OnTheBench() => InThePark(1.5f, 100, 60,
        Bench(260, -190, 900),
        Pic("number 30", 480, -90, 330).Turned(-35).Floating(),
        Friend("bear", 240, Pose.Sit, 1.75f, -400).Feels(Feeling.Content),
        Friend("mouse", -480, Pose.Beg, .85f, -400).FacingRight().Wearing(40));

    // It sticks to his trousers.
    static Node UnderBear() => InThePark(1.5f, 100, 60,
        Bench(560, -250, 700),
        Friend("bear", 60, Pose.Head, 1.5f, -480).Feels(Feeling.Surprised).Looks(8, 8),
        Pic("number 30", 250, -240, 330).Floating().Turned(12).Wobbles(9, .4f).Wobbles(9, 1.2f),
        Friend("mouse", -560, Pose.Laugh, .95f, -400).Wearing(40));

    static Node NumberThirty() => InThePark(1.4f, -100, 40,
        Friend("bear", 80, Pose.Cheer, 1.75f, -560).Feels(Feeling.Proud).Wearing(30),
        Friend("fox", -640, Pose.Clap, 1, -400).FacingRight(), Friend("rabbit", 740, Pose.Clap, 1, -400));

    static Node Go() => InThePark(1, 0, 0,
        Track(),
        Friend("owl", -790, Pose.Shout, 1, -200).FacingRight(),
        Pic("🏁", -560, 190, 300).Wobbles(14, .3f),
        Friend("fox", -350, Pose.Run, 1, -290).FacingRight().Wearing(21).Moves(-150, -290, .3f, 2),
        Friend("rabbit", 0, Pose.Run, 1, -320).FacingRight().Wearing(35).Moves(230, -320, .3f, 2),
        Friend("bear", 330, Pose.Run, 1.05f, -350).FacingRight().Wearing(30).Moves(620, -350, .3f, 2),
        Friend("mouse", -560, Pose.Run, .7f, -400).FacingRight().Wearing(40).Moves(-330, -400, .3f, 2));

    static Node TheWinner() => View(new(Place.Park), 1.2f, 0, 20,
        Track(-370),
        new Confetti(),
        Arch("FINISH", 130, -370, 1150),
        Friend("fox", -560, Pose.Run, .6f, -290).FacingRight().Wearing(21), Friend("rabbit", -790, Pose.Run, .6f, -290).FacingRight(),
        Friend("bear", 130, Pose.Cheer, 1.1f, -400).Feels(Feeling.Laughs).Wearing(30),
        Pic("🏆", 590, -170, 330));

    static Node TheCake() => View(new(Place.Park), 1.5f, 100, 60,
        Table(270, -400, 900, 190, "#FF9DB5"),
        Pic("🎂", 330, 80, 620).Floating(),
        Friend("bear", -290, Pose.Eat, 1.65f, -580, "🍰").FacingRight().Feels(Feeling.Yummy),
        Friend("mouse", 760, Pose.Beg, .75f, -170).Feels(Feeling.Hungry));

    // The numbers run, fly and climb along.
    public Node V2() => Song("mei", "gallop",
        ("Ten, twenty, thirty, run, run, run!", OverTheHurdles()),
        ("Forty and fifty, that is fun!", OnTheSwings()),
        ("Fifty, forty, thirty, slow, slow, slow!", OnTheSnail()),
        ("Twenty and ten, and off we go!", DownTheHill()),
        ("Ten, twenty, thirty, forty, fifty!", UpTheStairs()));

    static Node Runner(int number, float x, float y, float size) => Pic($"runner/{number}", x, y, size);

    static Node OverTheHurdles() => View(new(Place.Playground), 1.2f, 0, 20,
        Track(-370),
        AsOne(new[] { 10, 20, 30 }.Select((n, i) => Runner(n, -360 + i * 420, -190, 360).Bobs(0, 50, .2f + i * .3f).Bobs(0, 50, 1.3f + i * .3f))),
        Friend("mei", -800, Pose.Run, 1, -390).FacingRight(),
        Friend("fox", 60, Pose.Jump, .75f, -20).Feels(Feeling.Laughs));

    static Node OnTheSwings() => View(new(Place.Park), 1.3f, 0, 60,
        Cord("#FF7C7F", 40, new(-760, 400), new(-890, -390)), Cord("#FF7C7F", 40, new(760, 400), new(890, -390)), Box(0, 400, 1600, 48, 24, "#FF7C7F", "#D9404B"),
        AsOne(new[] { (40, -440f), (50, 440) }.Select((s, i) => Group("swing", s.Item2, 390, 0, 0,
            Cord("#FFF3D6", 16, new(-200, 0), new(-200, -610)), Cord("#FFF3D6", 16, new(200, 0), new(200, -610)),
            Box(0, -610, 460, 40, 16, "#D9A06B", "#A9704A"),
            Runner(s.Item1, 0, -355, 480).Floating()).Turns(i == 0 ? 9 : -9, .1f, .6f).Turns(i == 0 ? -9 : 9, .8f, 1.2f).Turns(i == 0 ? 9 : -9, 2.1f, 1.2f))),
        Friend("mei", 0, Pose.Cheer, .85f, -400).Feels(Feeling.Laughs));

    static Node OnTheSnail() => View(new(Place.Playground), 1.4f, 100, 60,
        Friend("snail", 120, Pose.Stand, 2.1f, -400).Feels(Feeling.Tired),
        Pic("number 50", 230, 20, 210).Floating().Turned(-4), Pic("number 40", 215, 200, 190).Floating().Turned(5), Pic("number 30", 235, 365, 170).Floating().Turned(-6),
        Friend("mei", -640, Pose.Crawl, 1.05f, -400).Feels(Feeling.Tired));

    static Node DownTheHill() => View(new(Place.Hills), 1.3f, 0, 40,
        Group("wagon", 60, -200, 0, 0,
            Runner(20, -190, 200, 380), Runner(10, 160, 200, 380),
            Box(0, 10, 860, 110, 36, "#FF7C7F", "#D9404B"),
            AsOne(new[] { -280f, 280 }.Select(x => AsOne(Oval(x, -70, 170, 170, "#43557A", "#2B3A5C"), Oval(x, -70, 70, 70, "#FFD65C", "#F2A53A"))))).Moves(0, -200, .1f, 2).Wobbles(3, .3f).Wobbles(3, 1.3f),
        Friend("bear", 700, Pose.Push, 1.25f, -400).AtIt().Feels(Feeling.Laughs),
        Friend("mei", -760, Pose.Run, 1, -400));

    static Node UpTheStairs()
    {
        string[] singers = ["mouse", "pip", "mei", "rabbit", "bear"];
        return View(new(Place.Playground), 1.1f, 0, 40,
            AsOne(singers.Select((who, i) => AsOne(
                Box(-680 + i * 340, -420 + i * 45, 330, 260 + i * 90, 24, i % 2 == 0 ? "#FFD65C" : "#8FD3F5", i % 2 == 0 ? "#F2A53A" : "#5AA9DC"),
                Friend(who, -680 + i * 340, Pose.Cheer, who == "mouse" ? .75f : .68f, -290 + i * 90).Comes(.1f + i * .35f),
                Pic($"number {(i + 1) * 10}", -680 + i * 340, -385 + i * 85, 190).Floating()))));
    }

    // So many carrots, in boxes of ten.
    public Node V3() => TellAndAsk(
    [
        new("21", "carrots/21", "Two tens and one little carrot: twenty-one!", "Twenty, and one more. What number is it?"),
        new("30", "carrots/30", "Three tens. Thirty carrots for thirty rabbits!", "Ten, twenty … What number comes next?"),
        new("40", "carrots/40", "Forty! They are as high as my ears.", "It's ten more than thirty."),
        new("50", "carrots/50", "Fifty carrots! Can you still see Mouse?", "It's the biggest number. Five tens!"),
    ], [.. new[] { 21, 30, 40, 50 }.Select(n => Page(Place.Farm, n switch
        {
            21 => Friend("rabbit", -365, Pose.Point, .74f, -400).FacingRight(),
            // All thirty of them, in rows of ten, and each has one.
            30 => AsOne(new[] { 100f, -85, -270 }.Select(y => AsOne(Plank(20, y - 70, 1040, 26),
                AsOne(SideBySide(10, 101).Select(x => AsOne(Pic("🐇", x + 18, y, 175).Floating(), Pic("🥕", x + 44, y - 28, 78).Floating())))))),
            40 => Friend("rabbit", -350, Pose.Ears, .54f, -400).Feels(Feeling.Surprised),
            _ => AsOne(Friend("rabbit", -365, Pose.PointUp, .74f, -400).FacingRight().Feels(Feeling.Laughs), Friend("mouse", 190, size: .7f, y: -15).Floating()),
        }, n is 30 ? null : Pic($"carrots/{n}", 190, n is 50 ? -123 : -70, n is 50 ? 560 : 670)).Calm())],
    [
        // He pulls one out, and the heap comes down.
        .. new[] { (21, "🐇", 1.3f), (30, "🐁", 1.5f), (40, "🐐", 1.1f), (50, "🫏", .9f) }.Select((heap, i) => View(Place.Farm, 1.3f, i % 2 == 0 ? Mood.Evening : Mood.Day,
            Pic($"carrots/{heap.Item1}", 130, 0, 820).Floating().Wobbles(3, .9f, .1f),
            Friend(heap.Item2, -460, Pose.Eat, heap.Item3, -350).Floating().Moves(-560, -350, .4f, .4f),
            Pic("🥕", -330, -150, 190).Floating().Moves(-680, -310, .4f, .4f))).Select(page => page.Calm()),
    ]);

    // They sound nearly alike, and one sees why they aren't: each number sits on its carrots, and each load ends in another way.
    public Node V4()
    {
        // It sits on all that it has.
        static float Top(int number) => -395 + number / 10 * 111;
        static Node Carrier(int number) => AsOne(
            Runner(number, 0, Top(number) + (number % 10 > 0 ? 125 : 0) + 180, 370).Floating(),
            Pic($"load/{number}", 0, 15, 860).Floating());
        static Node Loaded(int number, float x, Func<Node, Node> goes, params IEnumerable<IPiece?> with) => Spot($"{number}", x, 0, 860, 800,
            Group("load", x, 0, 0, 0, Carrier(number)),
            [goes(Group("load", x, 0, 0, 0, Carrier(number))), .. with]);
        static Node Waits(int number, float x) => Loaded(number, x, load => load);
        const float left = -465, right = 465;

        // Whoever comes stands on top, too, and hides nothing that is counted.
        (int Number, string Line, string Reply, Node Where, Node[] Loads)[] asked =
        [
            (30, "I am number thirty. Thirty! Tap it!", "Thirty! Three tens.", View(new(Place.Farm), 1.1f, 0, 40),
                [Waits(13, left), Loaded(30, right, load => load.Bobs(0, 50, .1f), Friend("🐇", right + 310, Pose.Cheer, .8f, Top(30)).Floating().Comes(.2f), Friend("🐇", right - 310, Pose.Cheer, .8f, Top(30)).Floating().Comes(.4f))]),
            (13, "I am thirteen! One ten and three.", "Thirteen! One ten and three.", View(new(Place.Hills), 1.1f, 0, 40),
                [Waits(30, left), Loaded(13, right, load => load.Wobbles(4, .1f), Friend("🐖", right + 310, Pose.Eat, .8f, Top(13)).Floating().Comes(.2f))]),
            (40, "Four tens! Where is forty?", "Forty! Four tens.", View(new(Place.Beach), 1.1f, 0, 40),
                [Loaded(40, left, load => load.Moves(left, 50, .2f, 1), Pic("🎈", left - 300, 260, 330).Comes(0), Pic("🎈", left + 300, 260, 330).Comes(.1f)), Waits(14, right)]),
            (14, "And where is fourteen?", "Fourteen! One ten and four.", View(new(Place.Snow), 1.1f, 0, 40),
                [Loaded(14, left, load => load.Wobbles(4, .1f), Pic("⛄", left + 310, Top(14) + 140, 290).Floating().Comes(.1f), Pic("⛄", left - 310, Top(14) + 140, 290).Floating().Comes(.3f)), Waits(40, right)]),
            (50, "Now fifty! That's a lot of carrots!", "Fifty! Five tens.", View(new(Place.Zoo), 1.1f, 0, 40),
                [Waits(15, left), Loaded(50, right, load => load.Wobbles(3, .1f), Friend("🐘", right - 310, Pose.Eat, .6f, Top(50)).Floating().Comes(.1f))]),
            (15, "I have fifteen carrots. Fifteen!", "Fifteen! One ten and five.", View(new(Place.Garden, Mood.Evening), 1.1f, 0, 40),
                [Waits(50, left), Loaded(15, right, load => load.Bobs(0, 40, .1f), Friend("rabbit", right + 320, Pose.Eat, .5f, Top(15), "🥕").Floating().Feels(Feeling.Yummy).Comes(.1f))]),
        ];
        Node[] spots = [.. asked.SelectMany(a => a.Loads)];
        var part = new CardQuizPart
        {
            cards = [.. spots.Select(s => new Card { _identifier = s.Name })],
            cardTransList = spots,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Number}"))],
        };
        foreach (var card in part.cards)
            if (Array.Find(asked, a => $"{a.Number}" == card._identifier).Reply is { } reply) (card._rightdescription, card._rightaudio) = (reply, Spoken(reply, "rabbit"));
        return Scene(part, WithEachQuestion(asked.Select(a => a.Where.With(a.Loads))).Fill());
    }

    // They are getting ready all over the place. Whoever is called runs to the line.
    public Node V6()
    {
        (string Who, int Number, float Size, Pose Does, string Reply)[] runners =
        [
            ("fox", 21, .85f, Pose.Wave, "Yes! I am number twenty-one."),
            ("rabbit", 35, .9f, Pose.Stand, "That's me! I am thirty-five."),
            ("panda", 48, .85f, Pose.Stand, "Forty-eight! Hello!"),
            ("mouse", 40, .8f, Pose.PointUp, "I am small, but I am number forty!"),
            ("bear", 30, 1, Pose.Stand, "Thirty! And I can run fast."),
            ("pip", 50, .85f, Pose.Wave, "Fifty! I am the last one."),
        ];
        var part = new C4_L02_V6
        {
            cards = [.. runners.Select(r => new Card { _identifier = r.Who, _rightdescription = r.Reply, _rightaudio = Spoken(r.Reply, r.Who) })],
            cardTransList = [.. runners.Zip(SideBySide(runners.Length, 304), (r, x) => Group(r.Who, x, 60, 290, 560,
                new Shape { Color = Color.Clear },
                Later("right", AsOne(Pic("✨", 90, 230, 190).Comes(.7f))),
                Group("runner", 0, -270, 0, 0, Friend(r.Who, 0, r.Does, r.Size, 0).Wearing(r.Number)),
                WrongSign(150)))],
            problems =
            [
                Ask("Who is number forty?", "mouse"),
                Ask("Who is number twenty-one?", "fox"),
                Ask("Number fifty, where are you?", "pip"),
                Ask("Who is number thirty-five?", "rabbit"),
                Ask("Thirty! Who is it?", "bear"),
                Ask("And who is number forty-eight?", "panda"),
            ],
        };
        return Scene(part, View(new(Place.Street), 1.1f, 0, 40, Track(-330), Box(-608, 80, 44, 800, 16, "#FF7C7F", "#D9404B"), Box(912, 80, 44, 800, 16, "#FF7C7F", "#D9404B"), Box(152, 480, 1564, 92, 30, "#FF7C7F", "#D9404B"), Text("START", 76, 152, 483, 1300, 92, Color.White, weight: 800)), AsOne(part.cardTransList));
    }

    public Node V7() => NameThem([Place.SchoolYard, Place.Park, Place.Hills, Place.Street], [.. Words.Zip([21, 30, 40, 50], (word, number) => word with { Picture = $"tens/{number switch { 21 => "⚽", 30 => "🥚", 40 => "🍎", _ => "🧁" }}/{number}" })],
        AsOne(Pic("👟", -130, -110, 90), Friend("fox", 10, Pose.Jump, .43f, -140).Wearing(21)), AsOne(Friend("bear", -60, Pose.Dance, .45f, -130).Wearing(30), Pic("🎶", 90, 90, 90).Floating()),
        AsOne(Friend("mouse", -70, Pose.Mouth, .65f, -120).Wearing(40), Pic("tens/🍎/40", 100, -30, 190)), AsOne(Pic("🎈", -95, 60, 120).Floating(), Pic("🎈", 95, 70, 120).Floating(), Friend("pip", 0, Pose.Cheer, .6f, -120).Wearing(50).Bobs(0, 40, .2f)));
}
