/*
 * Describes a lesson about toys, with its cover, places, words and phrases, and builds two of its
 * scenes. V2 pairs six spoken lines with six pictures of somebody and a favourite toy, each drawn
 * by a method of its own. V4 lets things be painted and then asks yes-or-no questions about their
 * colours. In V4 much hangs on order: things, spoken lines, questions and the players' pictures
 * are matched by index, and some nodes can be changed only after Picture has built the scene.
 */
namespace Kestova.Camps;

/// <summary>A rainy day with the toys.</summary>
public sealed partial class C1_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The toy box", "🧸");

    /// <summary>
    /// One place for each of eight scenes, in order: the fourth, ShipDeck, is the one on which V4
    /// puts its scene.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Garden,
        Place.Forest,
        Place.ShipDeck,
        Place.Circus,
        Place.Street,
        Place.Bedroom,
        Place.Station,
    ];

    public override string[] Hosts => ["fox", "pip"];

    /// <summary>
    /// The same constants serve as pictures in the word list and in the scenes, so a toy looks
    /// alike wherever it is named.
    /// </summary>
    const string Teddy = "🧸", Doll = "🪆", Robot = "🤖", Train = "🚂", TheYoYo = "🪀", Kite = "🪁", Puzzle = "🧩";

    /// <summary>
    /// Only these seven are words of the lesson. V8 also asks for a ball, a car and a balloon,
    /// which aren't listed here.
    /// </summary>
    public override Word[] Words =>
    [
        new("teddy", Teddy),
        new("doll", Doll),
        new("robot", Robot),
        new("train", Train),
        new("yo-yo", TheYoYo),
        new("kite", Kite),
        new("puzzle", Puzzle),
    ];

    public override Phrase[] Phrases => ["I see a robot.", "I like my teddy.", "Is the train blue?"];

    /// <summary>
    /// Speaker, line and picture stand in one row, so Tell and Scene get lists of equal length and
    /// order. The pages are built once, when the array is filled. The Select calls only read them,
    /// and going through the list twice makes no second set of nodes.
    /// </summary>
    public Node V2()
    {
        (string Who, string Line, Node Page)[] likes =
        [
            ("mei", "I like my doll.", TeaWithTheDoll()),
            ("jun", "I like my train. Choo, choo!", TrainWithBreakfast()),
            ("pip", "I like my kite. It can fly!", HighUpWithTheKite()),
            ("zarir", "I like my yo-yo. Up and down!", FrogOnTheYoYo()),
            ("bear", "I like my puzzle.", PuzzleOnTheBeach()),
            ("fox", "And I like my teddy!", AsleepWithTheTeddy()),
        ];
        var part = new C1_L07_V2();
        Tell(part, [.. likes.Select(l => (l.Who, l.Line))]);
        return Scene(part, likes.Select(l => l.Page));
    }

    // The doll has company in her.
    static Node TeaWithTheDoll() => View(Place.Garden, 1.5f, -260, 60,
        Pic("scenery/cherry bough", 560, 430, 1150),
        Friend("mei", -390, Pose.Clap, 1.6f, -480).Feels(Feeling.Happy).Looks(8, 2),
        Oval(160, -470, 1500, 360, "#FFF3F6", "#F7BFD0"),
        Dolls.Doll(280, 20, 660, Pic(Doll, 0, Dolls.Within(660), 396)).Floating().Opens(1),
        Pic("🫖", 690, -190, 300),
        Pic("☕", -20, -260, 190));

    /// <summary>
    /// Engine and wagons are children of one group, so a single move from x 1300 to -140 brings in
    /// the whole train and keeps the gaps. Wagon takes x within that group: the first one, at -40,
    /// comes to rest at -180.
    /// </summary>
    static Node TrainWithBreakfast() => View(Place.Kitchen, 1.35f, 150, 30,
        Friend("jun", 480, Pose.Clap, 1.5f, -470).Feels(Feeling.Hungry).Looks(-8, 6),
        Plank(0, -420, 1960, 420),
        Group("train", 1300, -130, 0, 0,
            Pic(Train, -420, 20, 470).Floating(),
            Wagon(-40, "🥐", "#58BFFF"),
            Wagon(290, "🍓", "#FFC93C"),
            Pic("☁️", -440, 330, 190)).Moves(-140, -130, 0, 1.8f).Sounds("fx:roll", .1f));

    /// <summary>
    /// The load is drawn before the box, which hides its lower edge, so it seems to lie in the
    /// wagon. The load reaches down to 40 - 125 = -85 and the box up to -95 + 65 = -30, which
    /// leaves 55 units covered.
    /// </summary>
    static Node Wagon(float x, Sprite with, Color color) => AsOne(
    [
        Pic(with, x, 40, 250),
        Box(x, -95, 300, 130, 24, color, color.Darker(.2f)),
        .. SideBySide(2, 170).Select(wheel => Oval(x + wheel, -165, 90, 90, "#5B4A63", "#3A2E45")),
    ]);

    // The wind is stronger than she is.
    static Node HighUpWithTheKite() => View(Place.Mountains, 1.2f, 0, -108,
        Pic("☁️", -700, 170, 620),
        Friend("🐦", -620, Pose.Fly, .9f, 20).Feels(Feeling.Surprised),
        Group("flies", -120, -160, 0, 0,
            Friend("pip", -190, Pose.Fly, 1.25f, -330).Turned(-16).Feels(Feeling.Surprised).Feels(Feeling.Laughs, 1.6f).Looks(6, -6),
            Cord("#E8475B", 9, new(250, 60), new(450, 190)),
            Pic(Kite, 540, 250, 660)).Moves(0, -20, .2f, 2.4f),
        Pic("☁️", 620, -420, 900),
        Pic("☁️", -760, -470, 760));

    /// <summary>
    /// The cord stands still while the yo-yo moves between y -230 and -100. Its lower end at -130
    /// stays behind the toy, which is 340 high and so covers -400 to -60 at the bottom and -270 to
    /// 70 at the top. Each move begins .1 after the one before has ended: .3 + .7 = 1.0, then 1.1.
    /// Another size or another height must keep the cord's end covered.
    /// </summary>
    static Node FrogOnTheYoYo() => View(Place.Forest, 1.3f, 120, -60,
        Stroke("M -1000 10 C -700 -40 -500 40 -200 0 S 60 -60 160 -130", 62, "#9A6A4C", "#6E4434").At(0, -70),
        Pic("scenery/bough", -760, -40, 720),
        Friend("zarir", -330, Pose.Point, 1.1f, -130).Feels(Feeling.Laughs).Looks(8, 8),
        Cord("#E8475B", 9, new(-75, 155), new(-75, -130)),
        Group("yo-yo", -75, -230, 0, 0,
            Friend("🐾🐸", 0, Pose.Sit, .5f, 100).Feels(Feeling.Laughs),
            Pic(TheYoYo, 0, 0, 340)).Moves(-75, -100, .3f, .7f).Moves(-75, -230, 1.1f, .7f).Moves(-75, -100, 1.9f, .7f),
        Pic("scenery/wildflowers", 800, -430, 620));

    // Somebody else likes it, too.
    static Node PuzzleOnTheBeach() => View(Place.Beach, Mood.Evening, 1.3f, 0, 40,
        Friend("bear", -520, Pose.SitOnTheGround, 1.5f, -470).Feels(Feeling.Happy).Feels(Feeling.Surprised, 1.4f).Looks(8, 4),
        Pic(FoxPuzzle, 170, -30, 660).Floating(),
        Group("thief", 420, -260, 0, 0,
            Friend("🦀", 0, Pose.Cheer, 1.1f, -150),
            Pic(Puzzle, 0, 170, 300).Turned(12)).Moves(730, -260, .8f, 1.6f));

    /// <summary>
    /// The order makes the bed: frame, sheet, pillows, sleepers, and the duvet over them. Fox falls
    /// asleep at 1.7, and the sign of sleep comes only after that, at 2.3.
    /// </summary>
    static Node AsleepWithTheTeddy() => Page(Place.Paper,
        Grounds.Stretched("boards", 0, 0, 1960, 1300, "#6F68B8"),
        Box(0, -60, 1240, 1260, 70, "#B97B4B", "#7F4C2C"),
        Box(0, -90, 1150, 1200, 50, "#A9C4FF", "#7F98E8"),
        Pic("pillow", -200, 170, 820),
        Pic("pillow", 290, 150, 560),
        Friend("fox", -190, Pose.Stand, 1.5f, -640, wears: "nightcap").Feels(Feeling.Happy).Feels(Feeling.Asleep, 1.7f),
        Pic(Teddy, 290, 20, 520),
        Duvet(0, -420, 1260, 560, Color.Red),
        Pic("💤", 560, 330, 220).Comes(2.3f));

    /// <summary>
    /// Picture builds the painting scene, and the rest of the method reshapes what it made:
    /// outlines go, buckets come onto the pots, and questions follow the painting. The outlines are
    /// gathered with ToArray before they are destroyed, since destroying them while walking through
    /// the children would change the list being read.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L07_V4();
        (Sprite Thing, string Line, Place Place, Vector2 Here, Vector2 LooksOn)[] things =
        [
            (Dyed(Doll, "#E5303F"), "Paint the doll red.", Place.Bedroom, new(60, -90), default),
            // Whale and star aren't of their own colours, so one has to listen.
            (Dyed("🐳", "#FFCB2E"), "Paint the whale yellow.", Place.UnderSea, new(20, 30), new(440, -210)),
            ("🚙", "Paint the car blue.", Place.Street, new(40, -100), new(470, -220)),
            (Puzzle, "Paint the puzzle green.", Place.LivingRoom, new(40, -80), new(460, -220)),
            (Teddy, "Paint the teddy orange.", Place.Party, new(40, -90), new(460, -200)),
            (TheYoYo, "Paint the yo-yo purple.", Place.Park, new(40, 60), new(460, -210)),
            (Dyed("⭐", "#3F8CF0"), "Paint the star blue.", Place.Night, new(60, 110), new(460, -200)),
            ("🏀", "Paint the ball orange.", Place.Playground, new(40, -90), new(460, -200)),
        ];
        // Everything below relies on this call: the nodes \"things\" and \"pots\" and the part's
        // itemsTrans and colorsTrans are read only after it.
        var scene = part.Picture(Friend("pip", -720, Pose.Hold, 1.3f, -430, "🖌️"), [.. things.Select(t => (t.Thing, t.Line, t.Place))]);
        // Its two arrays run beside `things`, one entry for each thing in the same order. The doll
        // leaves the second place at default.
        var stand = scene["things"].Get<ThingsToPaint>()!;
        (stand.here, stand.looksOn) = ([.. things.Select(t => t.Here)], [.. things.Select(t => t.LooksOn)]);
        // They are white toys, and stand where they belong.
        foreach (var line in part.itemsTrans.SelectMany(thing => thing["pale"].Children.Where(c => c.Name == "outline")).ToArray()) line.Destroy();
        // Buckets of paint on a shelf.
        scene["pots"][0].Hide();
        foreach (var (i, pot) in part.colorsTrans.Index())
        {
            // Two pots to a row, rows 205 apart. Pot 3 stands at x 715 + 165 = 880 and y 240 - 205
            // = 35.
            pot.Position = new(715 + i % 2 * 165, 240 - i / 2 * 205);
            // The paint takes its colour from the pot's own Shape, so bucket and pot can't differ.
            pot.Add(Bucket(pot.Get<Shape>()!.Color));
        }
        // Index 0 puts the shelf behind the pots. It must come after the Hide above, because from
        // here on the first child of \"pots\" is the shelf. The boards lie at 145, -60 and -265,
        // each 95 below a row of pots, so there is room for three rows, or six pots.
        scene["pots"].Add(AsOne([Box(798, -60, 350, 800, 20, "#A8653C", "#7A4528"), .. Enumerable.Range(0, 3).Select(i => Plank(798, 145 - i * 205, 350, 26))]), 0);
        (part.contentList, part.clipList) = ([.. part.contentList, .. questions], [.. part.clipList, .. Spoken(questions)]);
        // The palette is the whole \"pots\" node, so shelf and buckets belong to it and go
        // wherever it goes.
        part.colorPalette = scene["pots"];
        // The number is both the place in the row and what ClickYesNoBtn receives: 0 for Yes at x
        // -370, 1 for No at x 40.
        Node Answer(int number, string word, Color colour) => Group(word,
            -370 + number * 410, 0, 380, 150, new Shape { Color = colour, Radius = 70, Lip = 14, Shadow = 10 },
            RightMark(380, 150),
            Text(word, 72, 0, 6, 330, 130, Color.White, weight: 800)).Calls(part.ClickYesNoBtn, number);
        // Later holds the buttons back, for the painting comes first.
        part.yesNoPalette = scene.Add(Later(Group("yes or no", 205, -262, 900, 150, Answer(0, "Yes", Color.Green), Answer(1, "No", Color.Red))));
        // Each question is asked where somebody plays with the thing.
        static Node Where(Place place, Mood hour, params IEnumerable<Node> players) => AsOne([Landscape(new(place, hour), 1.2f, 0, 60), .. players,
            Box(40, -290, 880, 290, 30, "#C98552", "#8A5434"), Plank(40, -150, 960, 44)]);
        // Seven pictures for seven questions, in the same order: garden for the doll, street for
        // the car, and so on. They go in at the index of \"things\", so the thing asked about
        // stands in front of the players.
        part.players = scene.Add(Later(Group("players", 0, 0, 0, 0, WithEachQuestion(
            Where(Place.Garden, Mood.Day, Friend("mei", -640, Pose.Cheer, 1.12f, -430), Friend("🐸", 720, Pose.Cheer, 1.05f, -430)),
            Where(Place.Street, Mood.Day, Friend("jun", -640, Pose.Wave, 1.12f, -430), Friend("🐕", 720, Pose.Run, 1.05f, -430)),
            Where(Place.LivingRoom, Mood.Evening, Friend("bear", -640, Pose.Think, 1.05f, -430), Friend("🐁", 720, Pose.Cheer, 1.2f, -430)),
            Where(Place.Park, Mood.Day, Friend("zarir", -640, Pose.PointUp, 1.05f, -430), Friend("🐈", 720, Pose.Jump, 1.12f, -430)),
            Where(Place.Beach, Mood.Evening, Friend("owl", -640, Pose.UseATelescope, 1.05f, -430), Friend("🐁", 720, Pose.PointUp, 1.2f, -430)),
            Where(Place.Bedroom, Mood.Night, Friend("fox", -640, Pose.Beg, 1.08f, -430).Feels(Feeling.Tired), Friend("🐈", 720, Pose.Sleep, 1.05f, -430)),
            Where(Place.SchoolYard, Mood.Day, Friend("rabbit", -640, Pose.Catch, .93f, -430), Friend("🐘", 720, Pose.Cheer, .98f, -430))))), scene["things"].Index);
        // The painting lines come first in contentList and the questions are joined on behind
        // them. With eight things the first question has index 8, and \"Is the car blue?\" has
        // index 9.
        part.players.Below<TurnsWithQuestions>()!.First = part.itemsTrans.Length;
        return On(Place.ShipDeck, scene);
    }

    /// <summary>
    /// The cut paths count y downwards and the ovals upwards, so the path's upper edge at -50 meets
    /// the ovals at 50. The paint is 124 wide in a rim of 146, which leaves 11 on each side. The
    /// drips are drawn last and run down over the front.
    /// </summary>
    static Node Bucket(Color paint) => AsOne(
        Cut("M -70 -50 L -56 70 Q 0 88 56 70 L 70 -50 Z", 8, "#F4F7FC", "#AEBBD0"),
        Oval(0, 50, 146, 54, "#DCE4F0"), Oval(0, 50, 124, 40, paint),
        Cut("M -52 -46 V -4 Q -40 14 -28 -4 V -20 Q -16 -30 -8 -16 V 26 Q 6 46 20 26 V -30 Q 34 -36 40 -42 Z", 6, paint));

    /// <summary>
    /// The order must match the players' pictures in V4. If all was painted as told, car, puzzle,
    /// yo-yo and teddy call for a yes, and doll, whale and ball for a no.
    /// </summary>
    static readonly string[] questions =
    [
        "Is the doll blue?",
        "Is the car blue?",
        "Is the puzzle green?",
        "Is the yo-yo purple?",
        "Is the whale red?",
        "Is the teddy orange?",
        "Is the ball green?",
    ];
}
