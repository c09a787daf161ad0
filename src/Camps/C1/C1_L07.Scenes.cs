/*
 * Describes the toy lesson and builds several of its pages: friends who show their toys, a picture
 * to paint and ask about, pairs to find, a shelf to fill and a station to search. Each page method
 * makes a part, gives it lines and nodes, and returns a scene that holds it. V2 draws on one
 * static method for each friend, and V7 is laid out from the toys array. Lines, pictures and
 * numbers are matched by position, so lists that belong together must keep the same order.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A rainy day with the toys.</summary>
public sealed partial class C1_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The toy box", "🧸");

    /// <summary>
    /// The entries follow the numbers of the page methods: the fourth is the garden of V4, the
    /// seventh the bedroom of V7 and the eighth the station of V8.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Hills,
        Place.Bedroom,
        Place.Garden,
        Place.Playground,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Station,
    ];

    public override string[] Hosts => ["fox", "pip"];

    /// <summary>
    /// The order decides the shelf in V7: the first four stand on the upper board, the other three
    /// on the lower one. The names are also spoken there, so they must fit after "Good night".
    /// </summary>
    static readonly (string Name, Sprite Picture)[] toys =
    [
        ("teddy", "🧸"),
        ("doll", "🪆"),
        ("robot", "🤖"),
        ("train", "🚂"),
        ("yo-yo", "🪀"),
        ("kite", "🪁"),
        ("puzzle", "🧩"),
    ];

    static Node Leaning(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    /// <summary>
    /// Each entry keeps speaker, line and page together, and they are split only at the end. That
    /// way a friend can be added or moved in one place without the three getting out of step.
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
        // Lines and pages are taken from the same list, so line n is spoken by the friend on page
        // n.
        Tell(part, [.. likes.Select(l => (l.Who, l.Line))]);
        return Scene(part, likes.Select(l => l.Page));
    }

    // The doll has company in her.
    static Node TeaWithTheDoll() => View(new(Place.Garden), 1.5f, -260, 60,
        Pic("scenery/cherry bough", 560, 430, 1150).Floating(),
        Friend("mei", -390, Pose.Clap, 1.6f, -480).Feels(Feeling.Happy).Looks(8, 2),
        Oval(160, -470, 1500, 360, "#FFF3F6", "#F7BFD0"),
        Dolls.Doll(280, 20, 660, Pic("🪆", 0, Dolls.Within(660), 396)).Floating().Opens(1),
        Pic("🫖", 690, -190, 300).Floating(),
        Pic("☕", -20, -260, 190).Floating());

    /// <summary>
    /// Engine, wagons and cloud are placed from the middle of the group, so a single move pulls in
    /// the whole train. The group goes from 1300 to 150, which brings the engine from 880 to -270.
    /// The plank comes after Jun and hides his lower half like a table.
    /// </summary>
    static Node TrainWithBreakfast() => View(new(Place.Kitchen), 1.35f, 150, 30,
        Friend("jun", -40, Pose.Cheer, 1.5f, -470).Feels(Feeling.Hungry).Looks(-6, 8),
        Plank(0, -420, 1960, 420),
        Group("train", 1300, -130, 0, 0,
            Pic("🚂", -420, 20, 470).Floating(),
            Wagon(-40, "🥐", "#58BFFF"),
            Wagon(290, "🍓", "#FFC93C"),
            Pic("☁️", -440, 330, 190)).Moves(150, -130, 0, 2.2f).Sounds("fx:roll", .1f));

    /// <summary>
    /// The load comes before the box, so its lower part disappears in the wagon. The x counts
    /// within the train: wagons at -40 and 290 are 330 apart, and at a width of 300 they leave a
    /// gap of 30.
    /// </summary>
    static Node Wagon(float x, Sprite with, Color color) => AsOne(
    [
        Pic(with, x, 40, 250).Floating(),
        Box(x, -95, 300, 130, 24, color, color.Darker(.2f)),
        .. SideBySide(2, 170).Select(wheel => Oval(x + wheel, -165, 90, 90, "#5B4A63", "#3A2E45")),
    ]);

    // The wind is stronger than she is.
    static Node HighUpWithTheKite() => View(new(Place.Mountains), 1.2f, 0, -108,
        Pic("☁️", -700, 170, 620),
        Friend("🐦", -560, Pose.Fly, .9f, 150).Feels(Feeling.Surprised),
        Group("flies", -120, -160, 0, 0,
            Friend("pip", -190, Pose.Fly, 1.25f, -330).Turned(-16).Feels(Feeling.Surprised).Feels(Feeling.Laughs, 1.6f).Looks(6, -6).Floating(),
            Cord("#E8475B", 9, new(250, 60), new(450, 190)),
            Pic("🪁", 540, 250, 660).Floating()).Moves(0, -20, .2f, 2.4f),
        Pic("☁️", 620, -420, 900),
        Pic("☁️", -760, -470, 760));

    /// <summary>
    /// Cord, frog and yo-yo are one group, so they go down and up together. Each move starts .1
    /// after the last has ended: .3 + .7 = 1.0, then 1.1, and 1.1 + .7 = 1.8, then 1.9. The targets
    /// are the height of the group itself, so 130 in the second move is its starting place.
    /// </summary>
    static Node FrogOnTheYoYo() => View(new(Place.Forest), 1.3f, 120, -60,
        Stroke("M -1000 10 C -700 -40 -500 40 -200 0 S 60 -60 160 -130", 62, "#9A6A4C", "#6E4434").At(0, 60),
        Pic("scenery/bough", -760, 90, 720).Floating(),
        Friend("zarir", -370, Pose.Sit, 1.15f, -30).Feels(Feeling.Laughs).Looks(8, 8),
        Group("yo-yo", 330, 130, 0, 0,
            Cord("#E8475B", 9, new(-430, 190), new(0, 200), new(0, 0)),
            Friend("🐾🐸", 0, Pose.Sit, .8f, 120).Feels(Feeling.Laughs),
            Pic("🪀", 0, 0, 400).Floating()).Moves(330, -190, .3f, .7f).Moves(330, 130, 1.1f, .7f).Moves(330, -190, 1.9f, .7f),
        Pic("scenery/wildflowers", 800, -430, 620).Floating());

    // Somebody else likes it, too.
    static Node PuzzleOnTheBeach() => View(new(Place.Beach, Mood.Evening), 1.3f, 0, 40,
        Friend("bear", -520, Pose.SitOnTheGround, 1.5f, -470).Feels(Feeling.Happy).Feels(Feeling.Surprised, 1.4f).Looks(8, 4),
        Pic(FoxPuzzle, 170, -30, 660).Floating(),
        Group("thief", 420, -260, 0, 0,
            Friend("🦀", 0, Pose.Cheer, 1.1f, -150),
            Pic("🧩", 0, 170, 300).Turned(12).Floating()).Moves(730, -260, .8f, 1.6f));

    /// <summary>
    /// The bed is seen from above, and the order does the tucking in: boards, bed, sheet, pillows,
    /// sleepers, then the duvet over them. The fox is in fact standing, and the duvet, which
    /// reaches from -700 to -140, hides that. His eyes close at 1.7, so the sleep sign waits until
    /// 2.3.
    /// </summary>
    static Node AsleepWithTheTeddy() => Page(Place.Paper,
        Grounds.Stretched("boards", 0, 0, 1960, 1300, "#6F68B8"),
        Box(0, -60, 1240, 1260, 70, "#B97B4B", "#7F4C2C"),
        Box(0, -90, 1150, 1200, 50, "#A9C4FF", "#7F98E8"),
        Pic("pillow", -200, 170, 820).Floating(),
        Pic("pillow", 290, 150, 560).Floating(),
        Friend("fox", -190, Pose.Stand, 1.5f, -640, wears: "nightcap").Feels(Feeling.Happy).Feels(Feeling.Asleep, 1.7f).Floating(),
        Pic("🧸", 290, 20, 520).Floating(),
        Duvet(0, -420, 1260, 560, Color.Red),
        Pic("💤", 560, 330, 220).Comes(2.3f));

    /// <summary>
    /// Painting comes first and the yes-or-no questions follow, within one part. Both lists are
    /// extended with what they already hold in front, so this must stay after Picture. Lines and
    /// clips get the same questions in the same order and remain parallel.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L07_V4();
        var scene = part.Picture(Place.Playground,
            [Scenic.Oval(690, -105, 400, 100, "#8FD8FF", "#4FA9EC")],
            ("🪆", "Paint the doll red.", -350, -50, 200),
            ("⭐", "Paint the star yellow.", -60, 320, 180),
            ("🚙", "Paint the car blue.", 180, -70, 230),
            ("🧩", "Paint the puzzle green.", 420, -85, 170),
            ("🧸", "Paint the teddy orange.", -110, -50, 210),
            ("🪀", "Paint the yo-yo purple.", 250, 250, 190),
            ("🐳", "Paint the whale blue.", 690, -45, 240),
            ("🏀", "Paint the ball orange.", 560, 290, 170));
        (part.contentList, part.clipList) = ([.. part.contentList, .. questions], [.. part.clipList, .. Spoken(questions)]);
        // The pots are fetched by name from the scene that Picture has built, so the name has to
        // match the one used there.
        part.colorPalette = scene["pots"];
        // Here Yes is 0 and No is 1, the other way round from the buttons of C1_L06. The number
        // also sets the place: -190 for Yes and 210 for No, which leaves 50 between two buttons
        // 350 wide.
        Node Answer(int number, string word, Color colour) => Group(word,
            -190 + number * 400, 0, 350, 140, new Shape { Color = colour, Radius = 70, Lip = 14, Shadow = 10 },
            RightMark(350, 140),
            Text(word, 72, 0, 6, 330, 130, Color.White, weight: 800)).Calls(part.ClickYesNoBtn, number);
        // Later keeps the two answers back, as they are of no use while there is still painting to
        // do. Add gives back the node it was given, so the part holds the same palette that is in
        // the scene.
        part.yesNoPalette = scene.Add(Later(Group("yes or no", 205, -255, 900, 150, Answer(0, "Yes", Color.Green), Answer(1, "No", Color.Red))));
        return On(Place.Garden, scene);
    }

    /// <summary>
    /// The answers rest on the colours ordered in V4: the doll is painted red, so "Is the doll
    /// blue?" means no, and the car blue, so its question means yes. A colour changed there changes
    /// the answer here. The whale is painted but not asked about.
    /// </summary>
    static readonly string[] questions =
    [
        "Is the doll blue?",
        "Is the car blue?",
        "Is the puzzle green?",
        "Is the yo-yo purple?",
        "Is the star red?",
        "Is the teddy orange?",
        "Is the ball green?",
    ];

    public Node V6() => On(Place.LivingRoom,
        new C1_L07_V6().Table(
            ("Find the two teddies.", "🧸"),
            ("Find the two robots.", "🤖"),
            ("Find the two trains.", "🚂"),
            ("Find the two dolls.", "🪆"),
            ("Find the two kites.", "🪁"),
            ("Find the two yo-yos.", "🪀")));

    public Node V7()
    {
        var part = new C1_L07_V7 { wrongSign = WrongSign(180) };
        // The opening line is number 0, which makes the line of toy i number i + 1, like its slot.
        Tell(part, ["It's late. Put the toys on the shelf!", .. toys.Select(t => $"Good night, {t.Name}! Put it on the shelf.")]);
        // On two boards; each place has the shadow of its toy.
        Node[] places = [.. toys.Select((toy, i) => Group($"place {i + 1}",
            180 + (i < 4 ? i - 1.5f : i - 5) * 210,
            i < 4 ? 300 : 65, 185, 185, new Shape { Color = Color.Clear },
            ShadowOf(toy.Picture, 165),
            new InventorySlot { slotIdx = i + 1 }))];
        // The slots hang under one parent in the order of the toys. Above, x is 180 + (i - 1.5) *
        // 210, which gives -135, 75, 285 and 495; below, i - 5 gives -30, 180 and 390. Both rows
        // are thus centred on the cupboard at 180.
        part.slotParent = Group("places", 0, 0, World.Width, World.Height, places);
        // The place of each toy in the row on the floor, so that it differs from the shelf. The
        // teddy has 4 and lies at -560 + 4 * 215 = 300. It must hold each number from 0 to 6 once:
        // a repeated one would lay two toys on the same spot, and a missing entry would throw.
        int[] order = [4, 1, 6, 0, 3, 5, 2];
        var items = Group("toys", 0, 0,
            World.Width, World.Height,
            toys.Select((toy, i) => Group(toy.Name,
                -560 + order[i] * 215,
                -225, 185, 185,
                new Picture(toy.Picture),
                new DraggableItem { itemIdx = i })));
        // The boards come before the slots and toys, so they are behind them. Their tops, at 210
        // and -25, lie just over the lower edges of the slots, which makes the toys seem to stand
        // on them.
        return Scene(part,
            new Backdrop(Place.Bedroom, Mood.Evening),
            new DragDropPart(),
            Panel("cupboard", 180, 180, 980, 500, "#F0D3A8"),
            Panel("upper board", 180, 195, 920, 30, "#B57A42"),
            Panel("lower board", 180, -40, 920, 30, "#B57A42"),
            Friend("pip", -760, Pose.Point, .8f),
            part.slotParent, items, part.wrongSign);
    }

    // Whatever is found says goodbye, and goes by train.
    public Node V8()
    {
        // The toy first does what belongs to it and then leaves at 1.7, wrapped by AsOne so that
        // things added by does go too. The longest of these, the balloon, ends at .8 + .8 = 1.6,
        // so anything slower would be cut short.
        static Node Goes(Sprite toy,
            float x, float y, float size, Func<Node, Node> does) => Spot("", toy, x, y, size, thing => AsOne(does(thing)).Leaves(1.7f));
        var part = new C1_L07_V8();
        // Targets of Moves are places in the scene and not distances, so they depend on where a
        // toy starts. The second puzzle piece comes down to 165, 95, beside the first at 80, 95,
        // and the ball flies on to 1200, past the right edge. The furniture is listed before the
        // questions and carries the toys, so moving a bench means moving what lies on it.
        return On(Place.Station, WithCounter(part.LooksFor(part.ClickItem, Friend("pip", -730, Pose.Point),
            [
                Pic("bench", -270, -30, 430),
                Table(170, -150, 430, 170),
                Pic("luggage-trolley", 680, -10, 400),
            ],
            ("I see a robot. Do you?",
                Goes(Doing("robot", Pose.Wave), 450, -20, 330, robot => robot.Bobs(0, 80, .1f).Wobbles(12, .1f).Wobbles(12, .8f))),
            ("Fox sleeps with it. It's brown.",
                Goes("🧸", -350, 35, 170, teddy => AsOne(teddy.Turns(80, .1f, .5f), Pic("💤", -300, 150, 110).Comes(.5f)))),
            ("It flies, and it has a tail.", Goes("🪁", -330, 290, 200, kite => kite.Moves(-180, 400, .1f, .5f).Moves(-420, 410, .6f, .6f))),
            ("Choo, choo! What is it?", Goes("🚂", 270, 100, 180, train => train.Moves(70, 100, .1f, 1.2f))),
            ("Mei dances with it.", Goes("🪆", -190, 35, 170, doll => doll.Bobs(0, 70, .1f).Wobbles(20, .1f).Wobbles(20, .8f))),
            ("One piece, two pieces! It's green.",
                Goes("🧩", 80, 95, 150, piece => AsOne(piece, Pic("🧩", 190, 400, 150).Moves(165, 95, .1f, .5f).Sounds("fx:pop", .6f)))),
            ("It goes up and down.", Goes("🪀", 560, 270, 150, yoyo => yoyo.Bobs(0, -150, .1f, .3f).Bobs(0, -150, .8f, .3f))),
            ("Kick it!", Goes("⚽", -20, -95, 130, ball => ball.Moves(500, 330, .1f, .5f).Moves(1200, 100, .6f, .5f).Sounds("fx:bounce", .1f))),
            ("It's red. Beep, beep!",
                Goes("🚗", 700, 70, 210, car => car.Bobs(0, 50, .1f, .15f).Bobs(0, 50, .5f, .15f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f))),
            ("Don't pop it!", Goes("🎈", 190, 320, 190, balloon => balloon.Moves(120, 420, .1f, .7f).Moves(240, 800, .8f, .8f)))),
            part, Grows.Train));
    }
}
