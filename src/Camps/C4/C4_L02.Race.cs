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

    static Node OnTheSwings() => View(new(Place.Playground), 1.3f, 0, 120,
        AsOne(new[] { (40, -330f, "mei"), (50, 330, "rabbit") }.Select((s, i) => Group("swing", s.Item2, 620, 0, 0,
            Cord("#FFF3D6", 16, new(-190, 0), new(-160, -760)), Cord("#FFF3D6", 16, new(190, 0), new(160, -760)),
            Friend(s.Item3, 0, Pose.Sit, 1, -730).Feels(Feeling.Laughs),
            Pic($"number {s.Item1}", 0, -840, 350).Floating()).Turns(i == 0 ? 9 : -9, .1f, .6f).Turns(i == 0 ? -9 : 9, .8f, 1.2f).Turns(i == 0 ? 9 : -9, 2.1f, 1.2f))));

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
    ], [.. new[] { 21, 30, 40, 50 }.Select(n => Page(Place.Farm,
        Pic($"carrots/{n}", n is 30 ? 338 : 170, n is 40 ? -124 : n is 30 ? -240 : -160, n is 40 ? 590 : n is 30 ? 345 : 510),
        n switch
        {
            21 => Friend("rabbit", -300, Pose.Point, .75f, -400).FacingRight(),
            // All thirty of them, in rows of ten.
            30 => AsOne(from row in Enumerable.Range(0, 3) from x in SideBySide(10, 62) select Pic("🐇", x - 150, -110 - row * 105, 108).Floating()),
            40 => Friend("rabbit", -290, Pose.Ears, .6f, -400).Feels(Feeling.Surprised),
            _ => Friend("rabbit", -300, Pose.PointUp, .75f, -400).FacingRight().Feels(Feeling.Laughs),
        }).Calm())],
    [
        // He pulls one out, and the heap comes down.
        .. new[] { (21, "🐇"), (30, "🐁"), (40, "🐐"), (50, "🫏") }.Select((heap, i) => View(Place.Farm, 1.3f, i % 2 == 0 ? Mood.Evening : Mood.Day,
            Pic($"carrots/{heap.Item1}", 90, -40, 760).Floating().Wobbles(3, .9f, .1f),
            Friend(heap.Item2, -360, Pose.Eat, heap.Item2 == "🫏" ? .8f : .95f, -330).Floating().Moves(-420, -330, .4f, .4f),
            Pic("🥕", -230, -150, 190).Floating().Moves(-480, -330, .4f, .4f))).Select(page => page.Calm()),
    ]);

    // They sound nearly alike, and one sees why they aren't: each number sits on its carrots, and each load ends in another way.
    public Node V4()
    {
        // It sits on all that it has.
        static Node Carrier(int number) => AsOne(
            Runner(number, 0, number == 50 ? 280 : number / 10 * 97 - 237 + (number % 10 > 0 ? 85 : 0), 300).Floating(),
            Pic($"carrots/{number}", 0, -110, 540).Floating());
        static Node Loaded(int number, float x, Func<Node, Node> goes, params IEnumerable<IPiece?> with) => Spot($"{number}", x, -30, 560, 600,
            Group("load", x, -30, 0, 0, Carrier(number)),
            [goes(Group("load", x, -30, 0, 0, Carrier(number))), .. with]);
        static Node Waits(int number, float x) => Loaded(number, x, load => load);
        float[] at = [-610, 10, 630];

        (int Number, string Line, string Reply, Node Where, Node[] Loads)[] asked =
        [
            (30, "I am number thirty. Thirty! Tap it!", "Thirty! Three tens.", View(new(Place.Farm), 1.1f, 0, 40),
                [Waits(13, at[0]), Loaded(30, at[1], load => load.Moves(60, 60, .1f, .3f).Moves(10, -30, .4f, .3f), Friend("🐇", 320, Pose.Cheer, .8f, -400).Comes(.2f)), Waits(40, at[2])]),
            (13, "I am thirteen! One ten and three.", "Thirteen! One ten and three.", View(new(Place.Hills), 1.1f, 0, 40),
                [Waits(30, at[0]), Waits(15, at[1]), Loaded(13, at[2], load => load.Turns(-24, .1f, .4f), Pic("🥕", 470, 100, 200).Moves(330, -270, .2f, .4f), Pic("🐖", 330, -230, 300).Comes(.5f))]),
            (40, "Four tens! Where is forty?", "Forty! Four tens.", View(new(Place.Beach), 1.1f, 0, 40),
                [Loaded(40, at[0], load => load.Moves(-610, 60, .2f, 1), Pic("🎈", -750, 380, 330).Comes(0), Pic("🎈", -470, 400, 330).Comes(.1f)), Waits(14, at[1]), Waits(30, at[2])]),
            (14, "And where is fourteen?", "Fourteen! One ten and four.", View(new(Place.Snow), 1.1f, 0, 40),
                [Waits(40, at[0]), Loaded(14, at[1], load => load.Wobbles(4, .1f), Pic("⛄", 310, -210, 400).Comes(.1f), Pic("⛄", -280, -250, 310).Comes(.3f)), Waits(50, at[2])]),
            (50, "Now fifty! That's a lot of carrots!", "Fifty! Five tens.", View(new(Place.Zoo), 1.1f, 0, 40),
                [Waits(15, at[0]), Waits(14, at[1]), Loaded(50, at[2], load => load.Wobbles(5, .1f), Friend("🐘", 330, Pose.Eat, .95f, -330).Comes(.1f))]),
            (15, "I have fifteen carrots. Fifteen!", "Fifteen! One ten and five.", View(new(Place.Garden, Mood.Evening), 1.1f, 0, 40),
                [Waits(50, at[0]), Loaded(15, at[1], load => load.Bobs(0, 40, .1f), Friend("rabbit", 320, Pose.Eat, .7f, -400, "🥕").Feels(Feeling.Yummy).Comes(.1f)), Waits(13, at[2])]),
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
            ("rabbit", 35, .85f, Pose.Stand, "That's me! I am thirty-five."),
            ("panda", 48, .85f, Pose.Stand, "Forty-eight! Hello!"),
            ("mouse", 40, .95f, Pose.PointUp, "I am small, but I am number forty!"),
            ("bear", 30, .85f, Pose.Stand, "Thirty! And I can run fast."),
            ("pip", 50, .95f, Pose.Wave, "Fifty! I am the last one."),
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
        return Scene(part, View(new(Place.Street), 1.1f, 0, 40, Track(-330), Box(160, 490, 1380, 92, 30, "#FF7C7F", "#D9404B"), Text("START", 76, 160, 493, 1300, 92, Color.White, weight: 800)), AsOne(part.cardTransList));
    }

    public Node V7() => NameThem([Place.SchoolYard, Place.Park, Place.Hills, Place.Street], [.. Words.Zip([21, 30, 40, 50], (word, number) => word with { Picture = $"tens/{number switch { 21 => "🥕", 30 => "🥚", 40 => "🍎", _ => "🧁" }}/{number}" })],
        AsOne(Pic("👟", -130, -90, 90), Friend("fox", 10, Pose.Jump, .5f, -120).Wearing(21)), AsOne(Friend("bear", -60, Pose.Dance, .52f, -120).Wearing(30), Pic("🎶", 90, 90, 90).Floating()),
        AsOne(Friend("mouse", -70, Pose.Mouth, .65f, -120).Wearing(40), Pic("carrots/40", 100, -50, 170)), AsOne(Pic("🎈", -95, 60, 120).Floating(), Pic("🎈", 95, 70, 120).Floating(), Friend("pip", 0, Pose.Cheer, .6f, -120).Wearing(50).Bobs(0, 40, .2f)));
}
