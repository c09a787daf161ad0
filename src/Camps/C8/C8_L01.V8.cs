/*
 * Builds a quiz of ten sentences that each lack their last word, which is dragged from a board
 * into the gap. V8 joins three things by the word itself: the question in asked, the board in
 * banks and the green word in written. When the word is right, the picture of that place follows,
 * and a cake of three layers and a cherry stands beside the boards. Board, InBed, Mud and Mum draw
 * single pieces for it.
 */
namespace Kestova.Camps;

// Where everybody was, and a new cake for Fox: each right answer brings a piece of it.
public sealed partial class C8_L01
{
    /// <summary>
    /// Start and Answer make the whole sentence with a space and a full stop: "She was at" and
    /// "home" give "She was at home." That is why "the" belongs to Start.
    /// </summary>
    public Node V8()
    {
        // Who it was, and what is seen there when the sentence is whole.
        (string Who, Node Then, string Line, string Start, string Answer)[] asked =
        [
            ("jun", AtTheAquarium([Pic("🐬", 130, -90, 800)], [Friend("jun", -390, Pose.Promise, 1.3f, -500).FacingRight().Feels(Feeling.Content), Pic("💙", -130, 250, 240).Comes(.3f)]),
                "<by=mei>Jun was nose to nose with a dolphin.", "<by=mei>He was at the", "aquarium"),
            ("bear", AtTheStadium([Friend("bear", -480, Pose.Cheer, 1.4f, -580), Pic("🚩", 130, -90, 640).Wobbles(14, .1f), new Confetti()]),
                "\"Goal!\" Bear was very, very loud.", "He was at the", "stadium"),
            ("mouse", View(Place.Library, Mood.Evening, 1.2f, Pic("📚", 160, -170, 560).Wobbles(8, .2f), Friend("mouse", -380, Pose.Shrug, 1.6f, -560, wears: "📖")),
                "Mouse had a book on her head.", "She was at the", "library"),
            ("rabbit", View(Place.Farm, Mood.Rain, 1.3f, Mud(), Friend("🐸", 50, Pose.Cheer, .8f, -110), Pic("rubber-boots", 130, -140, 620), Friend("rabbit", -500, Pose.Laugh, 1.2f, -480)),
                "Rabbit had fresh air, and mud on her boots.", "She was in the", "countryside"),
            ("grandpa", View(Place.Station, Mood.Evening, 1.1f, Pic("🚂", 130, -40, 800).Moves(-1500, -40, 1.2f, 2), Friend("grandpa", -600, Pose.Wave, 1.3f, -500).FacingRight()),
                "Grandpa was next to a train.", "He was at the", "station"),
            ("mum", View(Place.Market, Mood.Day, 1.2f, Mum(Pose.Laugh), Pic("🧺", 160, -210, 520), Pic("🐟", 160, 60, 640).Moves(-200, 270, .2f, .5f).Moves(160, 60, .8f, .5f)),
                "Mum had an egg and a very big fish.", "She was at the", "market"),
            ("zarir", Page(Place.Theatre, [.. Screen(Film()), Friend("zarir", -200, Pose.Laugh, 1.5f, -640, wears: "🍿"), Pic("🍿", -700, -200, 400), Pic("🍿", 320, -200, 400)]),
                "Zarir had popcorn on his head.", "He was at the", "cinema"),
            ("grandma", View(Place.Playground, Mood.Evening, 1.2f, Pic("🛝", 0, -110, 860), Friend("grandma", -80, Pose.SitOnTheGround, .72f, -20).FacingRight().Feels(Feeling.Laughs).Moves(330, -330, .3f, .8f)),
                "Grandma was up on the slide.", "She was at the", "playground"),
            ("owl", View(Place.Museum, Mood.Night, 1.2f, Friend("mouse", 130, Pose.Wave, .75f, 20), Pic("🏺", 130, -120, 640), Friend("owl", -520, Pose.Head, 1.4f, -520).Feels(Feeling.Surprised)),
                "Owl was next to a very old vase.", "She was at the", "museum"),
            ("snail", View(Place.Bedroom, Mood.Night, 1.2f, [.. InBed(Feeling.Happy), Pic("⏰", 330, 60, 260).Comes(.2f).Wobbles(14, .5f)]).Bare(),
                "Snail was in bed all day.", "She was at", "home"),
        ];
        // Ten questions go round these five places twice. Five is odd, so the mood changes the
        // second time: the restaurant is by day at question 2 and in the evening at 7.
        Place[] met = [Place.Street, Place.SchoolYard, Place.Restaurant, Place.Classroom, Place.Garden];
        // Four poses against five: the same pair would come back only after twenty questions, so
        // none is seen twice in ten.
        Pose[] tells = [Pose.Point, Pose.Explain, Pose.Laugh, Pose.Beckon], listens = [Pose.Laugh, Pose.Cheer, Pose.Shrug, Pose.Clap, Pose.Wave];
        // The first five questions have their answers in the first bank and the last five in the
        // second. Keep it so when questions are moved, or the word isn't on the boards beside
        // them.
        string[][] banks =
        [
            ["library", "countryside", "aquarium", "station", "stadium"],
            ["museum", "market", "home", "cinema", "playground"],
        ];
        // This order is also that of the cards and the boards, and Bank counts on it.
        string[] words = [.. banks.SelectMany(b => b)];
        // First throws if a word in the banks has no question. Each answer must be in the banks
        // too, because written is looked up by it further down.
        var part = new C8_L01_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            dragItems =
            [
                .. words.Select(word => asked.First(a => a.Answer == word)).Select(a => $"{a.Start} {a.Answer}.").Zip(words,
                    (whole, word) => new Card { _identifier = word, _rightdescription = whole, _rightaudio = Spoken(whole) }),
            ],
            dragItemList = [.. words.Select((w, i) => Board(w, i))],
        };
        // Height shared by the paper, the start of the sentence, the gap and the green word, so
        // that they read as one line.
        const float line = 452;
        PlacesFor(part, Gap("gap", 400, 100).At(100, line));
        // One node for each word, used twice: it stands in its question's sentence, and ComesAlive
        // on the right picture points to the same node. ToDictionary throws if a word is there
        // twice.
        var written = words.ToDictionary(w => w, w => Later(Text(w, 58, 100, line, 390, color: Color.Green.Darker(.3f), weight: 800)));
        // Takes five boards from first on, and sets them from 260 down to -260 in steps of 130.
        Node Bank(string name, int first) => Group(name, 745, 60, 0, 0, Box(0, -30, 44, 760, 16, "#B9794A", "#8A5535"), AsOne(part.dragItemList.Skip(first).Take(5).Select((card, i) => Home(card, 0, (2 - i) * 130))));
        // PlacesFor has run by now, and slotItemList[0] is the only gap. The cake's pieces carry
        // 1, 4, 7 and 10, and 10 is also the number of questions.
        return WithCounter(On(Place.Paper, Scene(part,
            // First one meets them, and then one sees where they were.
            Group("QuizPanel", 0, 0, World.Width, World.Height, asked.Select((a, i) => Later(new Node("question")
            {
                With =
                {
                    View(met[i % met.Length], i % 2 == 0 ? Mood.Day : Mood.Evening, 1.3f, i % 3 * 150 - 150, 40,
                        Friend(i == 0 ? "mei" : "jun", -640, tells[i % tells.Length], 1.2f, -480).FacingRight(), Friend(a.Who, -60, listens[i % listens.Length], a.Who is "snail" or "mouse" ? 1.5f : 1.25f, -480)),
                    Later("right", a.Then.With(new ComesAlive { Does = written[a.Answer] })),
                },
            }.Fill()))),
            Panel("paper", -100, line, 860, 116, "#FFFDF5"),
            part.slotItemList[0],
            WithEachQuestion(asked.Select(a => AsOne(Text(a.Start, 58, -310, line, 420, weight: 800), written[a.Answer]))),
            Bank("ButtonPanel", 0),
            Later(Bank("ButtonPanel1", 5)),
            Group("cake", 745, -400, 600, 600, [Plate(), .. Enumerable.Range(0, 3).Select(i => Named($"layer {i}", Layer(i)).With(i * 3 + 1)), Pic("one cherry", 0, 280, 150).With(10)]).Sized(.42f))), part,
            Page(Place.Theatre,
            [
                .. Screen(Photo(AtTheStadium(BallInTheCake()), 0, 150, 1420)),
                Friend("panda", -760, Pose.Laugh, 1, -540), Friend("bear", -400, Pose.Laugh, 1, -540), Friend("pip", 400, Pose.Clap, 1, -520), Friend("owl", 760, Pose.Cheer, 1, -540),
                Friend("fox", 0, Pose.Carry, 1.05f, -500, Cake(3)), new Confetti(),
            ]))
            .Ends("fox", "Yesterday was a funny day. But today we're all here!");
    }

    // Each points to its place.
    static Node Board(string word, int number)
    {
        Color colour = new[] { "#FBC7A4", "#D3DDB8", "#FFD983" }[number % 3];
        // The card's own back is made clear, without a shadow, so that only the signpost is seen.
        // DragCard has to give it a "back" with a Shape.
        var board = DragCard(word, 390, 122, longest: 11);
        (board["back"].Get<Shape>()!.Color, board["back"].Get<Shape>()!.Shadow) = (Color.Clear, 0);
        // Odd boards have their tip at the left (8, 50), even ones at the right (382, 50), so they
        // take turns down the post.
        board.Add(Group("board", 0, 0, 390, 100, new Form(number % 2 == 1 ? "M 42 4 H 378 V 96 H 42 L 8 50 Z" : "M 12 4 H 348 L 382 50 L 348 96 H 12 Z", colour) { Bottom = colour.Darker(.1f), Edge = 12 }), 0);
        return board;
    }

    // The blanket lies over her.
    static Node[] InBed(Feeling feels) =>
    [
        Pic("🛏️", -200, -90, 1150), Friend("snail", -120, Pose.Stand, 1.5f, -195).Feels(feels),
        Group("blanket", 33, -165, 570, 165, new Mask(), Pic("🛏️", -233, 75, 1150)),
    ];

    /// <summary>
    /// It has the same middle as the boots, 130, and comes before them in the list, so they stand
    /// in it.
    /// </summary>
    static Node Mud() => Oval(130, -380, 800, 150, "#9A6845", "#7A4E32");

    static Node Mum(Pose pose) => Friend("mum", -480, pose, 1, -460).OnFace(Pic(Dyed("🥚", "#FFF0D8"), 0, 0, 0), -.68f, .55f);
}
