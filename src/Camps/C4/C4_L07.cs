/*
 * Builds the activities of a lesson that counts from sixty to a hundred in tens, told with a boy
 * who counts sheep. Each V method returns a finished tree of nodes for one activity. They share
 * fixed arrays and small builders such as Night, Wagon and Count, and change no common state. The
 * quizzes V2, V3 and V4 create a part, give it the answers and lines, and place the nodes it works
 * with in the scene they return. Most lists run from 60 to 100 and are matched by position, so a
 * new number needs a row in each of them.
 */
namespace Kestova.Camps;

/// <summary>Zarir can't sleep, so he counts sheep. At a hundred he sleeps, and the sheep are awake.</summary>
public sealed partial class C4_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A hundred sheep", "💯");

    /// <summary>
    /// Eight places stand beside eight hosts in the next list, so an entry added or moved here
    /// needs the same change there.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.Bedroom, Place.Farm, Place.Meadow, Place.Hills, Place.Hills, Place.Classroom, Place.Mountains];

    public override string[] Hosts => ["zarir", "zarir", "owl", "pip", "owl", "mei", "jun", "zarir"];

    /// <summary>
    /// The same five numbers come again in tens and words below. This list says "a hundred" where
    /// words says "hundred", and the two names differ by their first letter's case alone.
    /// </summary>
    public override Word[] Words =>
    [
        new("sixty", "number 60"),
        new("seventy", "number 70"),
        new("eighty", "number 80"),
        new("ninety", "number 90"),
        new("a hundred", "number 100"),
    ];

    /// <summary>
    /// Both phrases are heard in the activities: the first is a whole line of V1, and the second
    /// opens the first line of V3. Change the wording in both places.
    /// </summary>
    public override Phrase[] Phrases => ["Ninety-eight, ninety-nine, a hundred!", ("How many sheep are there?", "🐑")];

    public override Phrase[] Tale => ["Zarir can't sleep, so he counts sheep.", "At a hundred he falls asleep at last, and now the sheep are awake."];

    /// <summary>
    /// Zipped with the stops of V3 and read by index in V7, so the order must stay rising and in
    /// step with the rows there.
    /// </summary>
    static readonly int[] tens = [60, 70, 80, 90, 100];

    /// <summary>
    /// Made from tens, which has to stay above it: static fields are filled from top to bottom, and
    /// a later tens would still be null here. The question names the number before, so 60 asks for
    /// the one that comes after 59.
    /// </summary>
    static readonly Word[] words = [.. tens.Select(n => new Word(
        n == 100 ? "hundred" : Numbers.Word(n),
        Numbers.Picture(n),
        $"{Numbers.Capital(n)} sheep!",
        $"She comes after {Numbers.Word(n - 1)}. What number is she?"))];

    static Backdrop Night(Place place = Place.Bedroom) => new(place, Mood.Night);

    /// <summary>
    /// The sleeper is placed at 0 within the bed and takes the bed's own size, so the two grow
    /// together and one x moves both.
    /// </summary>
    static Node InBed(Feeling feels, float x, float foot, float size) => Kit.Bed(x, foot, size, "#7A5BD6", Friend("zarir", 0, Pose.Stand, size).Feels(feels));

    /// <summary>
    /// Two moves in a row: a leap of .7 up to x, y, then a slow drift of 3 to the left. The second
    /// must start at late + .7, when the first ends. Leaping(62, 560, 130, .6f) starts at 820, -70,
    /// is at 560, 130 by 1.3 and comes to 230, 70 by 4.3.
    /// </summary>
    static Node Leaping(int number, float x, float y, float late) => Sheep(number, "jumps", x + 260, y - 200, 420).Moves(x, y, late, .7f).Moves(x - 330, y - 60, late + .7f, 3);

    /// <summary>
    /// Each line carries its own picture, so the two are changed together. In the hills the
    /// hundredth sheep leaps to 360, 150, which is above the middle of the fence: its posts stand
    /// at 150 and 570, and its rails are centred on 360. Move the fence and the end of that leap
    /// has to move too. Sheep 98, 99 and 100 come back on later pages up to the shared bed, so
    /// their numbers should stay the same throughout.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
    [
        ("zarir worried", "I can't sleep! I'm thinking about my cards.", Page(Night(),
            InBed(Feeling.Surprised, -230, -560, 1.35f),
            Pic("☁️", 500, 190, 760),
            Pic("🃏", 400, 200, 230).Turned(-12).Wobbles(10, .4f),
            Pic("🃏", 600, 190, 230).Turned(14).Wobbles(-10, .7f),
            Oval(210, -60, 70, 56, Color.White),
            Oval(130, -130, 40, 32, Color.White))),
        ("owl", "Then count sheep, Zarir.", Page(Night(),
            InBed(Feeling.None, -500, -430, 1),
            Pic("sheep jumps", 130, 130, 620).Moves(-60, 230, .2f, .8f),
            Friend("owl", 560, Pose.Point, 1.6f, -560, wears: "nightcap"))),
    ],
    [
        ("zarir", "Sixty, sixty-one, sixty-two … I'm not tired!", Page(Night(),
            InBed(Feeling.Happy, 0, -620, 1.15f),
            Leaping(60, -420, 150, 0),
            Leaping(61, 40, 330, .3f),
            Leaping(62, 560, 130, .6f))),
    ],
    [
        ("zarir tired", "Seventy … eighty … ninety … Oh, they are so soft.", Page(Night(),
            InOneBed(0, -400, ("🐑", 70), ("zarir", 0), ("🐑", 80), ("🐑", 90)))),
    ],
    [
        ("zarir tired", "Ninety-eight, ninety-nine, a hundred!", Page(Night(Place.Hills),
            Pic("🌝", -560, 300, 260),
            Sheep(98, "laughs", -660, -230, 400),
            Sheep(99, "laughs", -330, -260, 400),
            Plank(150, -290, 44, 400),
            Plank(570, -290, 44, 400),
            Plank(360, -190, 620, 52),
            Plank(360, -330, 620, 52),
            Sheep(100, "jumps", 760, -180, 640).Moves(360, 150, .1f, .8f),
            new Confetti())),
        ("owl", "Shh! He is sleeping.", View(Night(), 1.2f, 0, 60,
            InBed(Feeling.Asleep, -330, -560, 1.3f),
            Pic("💤", 60, 300, 260).Comes(.4f),
            Friend("owl", 590, Pose.Hush, 1.6f, -600, wears: "nightcap"))),
    ],
    [
        ("🐑", "But now we are awake!", Page(Night(Place.LivingRoom),
            Sheep(97, "laughs", -640, -60, 430),
            Sheep(99, "waves", 640, -60, 430),
            Sheep(100, "laughs", 0, -130, 840).Bobs(0, 50, .3f).Bobs(0, 50, 1.1f))),
        ("🐑", "Let's play with his cards!", Page(Night(Place.LivingRoom),
        [
            Sheep(98, "holds", -620, -130, 480),
            Pic("🃏", -620, -200, 190),
            // The house of cards stands only a moment longer.
            .. new[] { (-90, -330, 16), (30, -330, -16), (150, -330, 16), (270, -330, -16), (-30, -120, 16), (90, -120, -16), (210, -120, 0), (90, 90, 12) }.Select(card => Pic("🃏", card.Item1, card.Item2, 250).Turned(card.Item3)),
            Sheep(100, "gasps", 660, -130, 560),
        ])),
    ],
    [
        ("zarir happy", "Good morning! I feel great.", Page(Place.Bedroom,
            Furniture("bed", 560, -250, 1.5f),
            Friend("zarir", -230, Pose.Cheer, 1.5f, -500))),
        ("zarir surprised", "But who are you? And why are you in my bed?", Page(Place.Bedroom,
            InOneBed(270, -400, ("🐑", 98), ("🐑", 99), ("🐑", 100)),
            Friend("zarir", -700, Pose.Think, 1.2f, -430))),
    ]);

    // What he says gets slower, and his eyes get smaller. Who is found lies down beside his bed.
    public Node V2()
    {
        (int Number, string Line, Backdrop Where, Feeling Feels, string Ten, string Does, string Glad, Sprite With)[] counted =
        [
            (60, "Sixty sheep. I'm not tired.", new(Place.Hills, Mood.Evening), Feeling.Happy, "laughs", "waves", "laughs", "⚽"),
            (70, "Seventy sheep. Oh, this bed is soft.", new(Place.Jungle, Mood.Evening), Feeling.None, "waves", "holds", "gasps", "🃏"),
            (80, "Eighty sheep. They're jumping so slowly …", new(Place.Castle, Mood.Evening), Feeling.Bored, "jumps", "sits", "bows", "🌼"),
            (90, "Ninety sheep. Yaaawn!", new(Place.Snow, Mood.Night), Feeling.Tired, "gasps", "gasps", "lies", "🧸"),
            (100, "A hundred sheep … Good night.", new(Place.Mountains, Mood.Night), Feeling.Asleep, "sleeps", "stands", "waves", "🎈"),
        ];
        (int Number, string Line)[] asked =
        [
            (80, "Shh! Tap eighty, but very quietly."),
            (60, "Sixty wants to play. Where is she?"),
            (100, "A hundred can sleep standing up."),
            (70, "Oh no! Seventy is eating Zarir's cards!"),
            (90, "And ninety is yawning, too."),
        ];
        // Kept in a variable because it is needed twice: the part gets its Picture, and the scene
        // gets the node itself. A second Pic made for the scene would not be the one the part
        // holds.
        var zarir = Pic("zarir in bed 0", -570, -30, 760);
        // The part exists before its cards, since each card calls its buttonCallBack. Answers are
        // the asked numbers as text, here "80", "60", "100", "70", "90", and they equal the names
        // of the cards. The six sprites run from 0, the one shown first, to 5, one more than there
        // are rows in counted.
        var part = new C4_L07_V2
        {
            introSectionCount = 4,
            answerList = [.. asked.Select(a => $"{a.Number}")],
            rightAudio = "fx:right",
            zarir_img = zarir.Get<Picture>(),
            zarir_sd = [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"zarir in bed {i}")],
        };
        // The five counted lines come first and the five questions after them. Answers and
        // questions are both read from asked, so a row can be moved there without parting a
        // question from its answer.
        Tell(part, [.. counted.Select(c => ("zarir", c.Line)), .. asked.Select(a => ("owl", a.Line))]);
        // One for each ten is with him in his bed.
        static Node Dreamt(int number, Backdrop where, Feeling feels, string does) => Named("flock", View(where, 1.3f, 0, 100,
            WideBed(feels, number, number / 10 % 2 == 0 ? 1 : -1,
                InRows(number / 10, (number / 10 + 1) / 2, number > 80 ? 235 : 290, 295, 0, 40).Select((at, i) => Sheep(10, does, at.X, at.Y, number > 90 ? 330 : 390).Bobs(0, feels == Feeling.Asleep ? 8 : 40, i * 3 % 5 * .2f)))));
        // One place for each row of counted, three above and two below. Zip stops at the shorter
        // list, so a sixth number without a sixth place would silently get no card.
        Vector2[] clouds = [new(-60, 270), new(340, 270), new(740, 270), new(130, -140), new(550, -140)];
        // Dreamt puts one sheep of ten for each ten into the bed and asks for rows of half as
        // many, rounded up: 70 gives 7 sheep and (7 + 1) / 2 = 4. Above 80 they stand closer, and
        // at 100 they are smaller too, so that the bigger flocks fit. The delay i * 3 % 5 * .2
        // runs 0, .6, .2, .8, .4, which keeps neighbours from hopping together. Even tens pass 1
        // to the bed and odd tens -1.
        Node[] cards = [.. counted.Zip(clouds, (c, at) =>
        {
            // Each has something with her.
            Node Has() => Pic(c.With, c.Number switch { 70 => 0, 90 => -130, _ => 125 }, c.Number == 70 ? -14 : -100, c.Number == 70 ? 90 : 120);
            // Has() is called once for each pose, so each has a node of its own for the thing she
            // carries. In the second pose the sheep and her thing are joined before they bob, and
            // so they hop together while the cloud stays still.
            Node awake = AsOne(Pic("☁️", 0, -150, 420), Sheep(c.Number, c.Does, 0, 0, 400), Has()),
                jumps = AsOne(Pic("☁️", 0, -150, 420), AsOne(Sheep(c.Number, c.Glad, 0, 0, 400), Has()).Bobs(0, 80, .1f).Bobs(0, 80, .9f));
            // The name is the number as text, which is what answerList holds. The nodes awake and
            // jumps sit in "wakes" and are also given to ComesAlive in "right": these must be the
            // same two nodes, or it would switch a pair that is not in the scene. The inner names
            // are keys for lookup, as with "right" just below, so rename them with care.
            return Group($"{c.Number}", at.X, at.Y, 350, 360,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, 350, 360, new Sparkling(), new ComesAlive { Waits = awake, Does = jumps, Stays = false })),
                Group("wakes", 0, 0, 0, 0, awake, Later(jumps)),
                Later(Dreamt(c.Number, c.Where, c.Feels, c.Ten)),
                Later("asleep", Sheep(c.Number, "sleeps", 0, 0, 420)),
                WrongSign(200)).Calls(part.buttonCallBack);
        })];
        // Sixty is told first, so her "right" group is shown from the start, while those of the
        // other four stay hidden.
        cards[0]["right"].Show();
        // Can be set only now, as the cards needed the part's callback while they were being
        // built.
        part.sheep = cards;
        var scene = Scene(part, [zarir, .. cards]);
        scene.Add(new Backdrop(Place.Night));
        return scene;
    }

    // Each ten has its own colour.
    static readonly Color[] wool = ["#FFFFFF", "#FFD3DF", "#CFE6FF", "#FFF0B8", "#D6F3C6", "#E6D5FF", "#FFDDBE", "#C9F3F0", "#FFC9EC", "#FFFFFF"];

    // A train rolls past close by, with ten sheep in each wagon, and stops with the last one. Each time it comes from the other side.
    static Node Train(int wagons, params IEnumerable<IPiece?> waits)
    {
        // A wagon's box is 690 wide, so 730 from middle to middle leaves a gap of 40. The rail is
        // the common height for plank, wagons and those who wait.
        const float apart = 730, rail = -345;
        // Even counts give 1 and odd ones -1. The tens follow one another, 6, 7, 8, 9, 10 wagons,
        // so the side changes at each stop. All x values of the train are multiplied by it, which
        // mirrors the whole scene.
        var side = wagons % 2 == 0 ? 1 : -1;
        // The last wagon stands at 0 within the train and the others run ahead of it. With 6
        // wagons the first is at -5 * 730 = -3650. The train starts at 3.4 * 730 = 2482 and stops
        // at -60, so the last wagon ends close to the middle and the owl at 590 has room beside
        // it.
        return AsOne(
            Plank(0, rail - 12, 2000, 30),
            Group("train", 3.4f * apart * side, 0, 0, 0, Enumerable.Range(0, wagons).Select(ten => Wagon(ten, (ten + 1 - wagons) * apart * side, rail))).Moves(-60 * side, 0, 0, 1.9f),
            AsOne(waits).At(590 * side, rail - 20));
    }

    /// <summary>
    /// Here ten counts from 0: wagon 0 shows "10" and wagon 5 shows "60". The colours repeat after
    /// five wagons. The sheep come before the box, so that its side covers them from below, and the
    /// number comes last to lie on top.
    /// </summary>
    static Node Wagon(int ten, float x, float rail, string does = "sits") => Group("wagon", x, rail, 0, 0,
        Pic($"ten sheep {ten} {does}", 0, 330, 800),
        Box(0, 140, 690, 210, 46, Strong[ten % 5].Lighter(.1f), Strong[ten % 5].Darker(.1f)),
        Oval(-210, 40, 116, 116, "#5B4A6B", "#33263F"), Oval(210, 40, 116, 116, "#5B4A6B", "#33263F"),
        Count(ten, 145));

    // They come by train, ten in each wagon. Then all go home, each flock into its own barn.
    public Node V3()
    {
        var part = new C4_L07_V3 { introSectionCount = 4, rightAudio = "fx:right" };
        // Written by hand, so it must follow the last five lines told below: seventy, ten tens,
        // six tens, ten less than a hundred, forty and forty. Each entry has to equal the name of
        // a barn.
        part.answerList = ["70", "100", "60", "90", "80"];
        // The first five lines belong to the five stops, in the order of tens. The last five are
        // the questions at the barns.
        Tell(part,
            "How many sheep are there? Six tens: sixty!",
            "Seven tens. Seventy sheep are going to the mountains.",
            "Eight tens. Count with me: eighty sheep!",
            "Nine tens. Ninety sheep are going through the snow.",
            "Ten tens. That's a hundred sheep!",
            "Seventy sheep are coming home. Where is their barn?",
            "Ten tens are asleep. Which barn is it?",
            "Six tens want to come out and dance!",
            "Ten more, and it's a hundred. Knock, knock!",
            "Forty and forty! How many sheep are in there?");
        (Place Where, Mood Hour, Node[] Waits)[] stops =
        [
            (Place.Farm, Mood.Day, [Friend("owl", 0, Pose.Wave, 1.35f, 0, wears: "peaked-cap")]),
            (Place.Mountains, Mood.Day, [Friend("owl", 0, Pose.Hold, 1.35f, 0, holds: Counted(70, "waves"))]),
            (Place.Beach, Mood.Day, [Friend("owl", 60, Pose.Cheer, 1.35f, 0), Sheep(80, "laughs", -230, 150, 420), Pic("👒", -230, 340, 230)]),
            (Place.Snow, Mood.Evening, [Friend("owl", 0, Pose.Ski, 1.35f, 0, wears: "woolly-hat")]),
            (Place.Hills, Mood.Evening, [Friend("owl", 0, Pose.Cheer, 1.1f, 0), Sheep(100, "laughs", 0, 620, 480)]),
        ];
        // The door opens, and somebody has been waiting behind it. Nobody finds a number by counting along.
        (int Number, float X, float Y, float Size, string Does, Sprite With)[] barns =
        [
            (90, -764, 60, 480, "holds", "🥕"), (60, -382, 60, 480, "laughs", "🥁"), (100, 0, 60, 480, "laughs", "🏆"), (80, 382, 60, 480, "gasps", "⚽"), (70, 764, 60, 480, "waves", "🥣"),
        ];
        // Each ten meets its stop by position, and n / 10 gives the wagons, so 80 brings a train
        // of 8. The first page is shown at once and the later pages and the barns wait. Confetti
        // falls for 100 alone; the other stops pass null in its place.
        return On(Place.Farm, Scene(part,
        [
            .. tens.Zip(stops, (n, stop) => View(stop.Where, stop.Hour, 1.3f, 0, 140, Train(n / 10, stop.Waits), n == 100 ? new Node { With = { new Confetti() } }.Fill() : null)).Select((page, i) => i > 0 ? Later(page) : page),
            Later(Group("barns", 0, 0, World.Width, World.Height, barns.Select(barn =>
            {
                // A function and not a node, because the closed barn and the open one each need a
                // sign. All sizes follow the barn: at 480 the sign is 172.8 wide and 96 high.
                Node Sign(float y) => Flat("sign", barn.X, y, barn.Size * .36f, barn.Size * .2f, Color.White, 26).With(Text($"{barn.Number}", barn.Size * .17f, 0, 0, barn.Size * .36f, barn.Size * .2f, Color.Blue, weight: 800));
                // The middle of the doorway, 60 - 480 * .24 = -55.2 for these barns. The dark
                // opening and the sheep are all placed from it.
                var door = barn.Y - barn.Size * .24f;
                // The closed barn is the first piece, and the pieces after it make the open one.
                // The number of sheep looking out is the tens less five: 1 for 60, 5 for 100. They
                // stand two to a row, as i / 2 is whole division, and Reverse puts the upper ones
                // first so that the lower ones lie in front. The barn at 764 has its thing on the
                // left, since 135 more to the right would take it further out.
                return Playing($"{barn.Number}", barn.X, barn.Y - 10, barn.Size * .78f, barn.Size * .9f,
                    AsOne(Pic("scenery/barn", barn.X, barn.Y, barn.Size), Sign(barn.Y + barn.Size * .2f)),
                    Pic("scenery/barn", barn.X, barn.Y, barn.Size),
                    Box(barn.X, door, barn.Size * .38f, barn.Size * .44f, 10, "#5A2A3C", "#3C1B2E"),
                    Sign(barn.Y + barn.Size * .2f),
                    // One looks out for each ten that is behind her.
                    AsOne(Enumerable.Range(0, barn.Number / 10 - 5).Reverse().Select(i => Pic("sheep sits", barn.X + (i % 2 == 0 ? -.1f : .1f) * barn.Size, door + (i / 2 * .15f - .04f) * barn.Size, barn.Size * .34f))),
                    Sheep(barn.Number, barn.Does, barn.X, door - barn.Size * .32f, barn.Size * .66f).Bobs(0, 40, .2f).Bobs(0, 40, .9f),
                    Pic(barn.With, barn.X + (barn.X > 700 ? -135 : 135), -305, 105).Comes(.4f)).Nearer(1.5f, -230);
            }))),
        ]));
    }

    // High enough for all who stand on it.
    static Node Grass() => Oval(0, -330, 2900, 1400, "#B4E58A", "#6FBF62");

    // Only the rows are near in which the two may be. Who is found does what was said.
    public Node V4()
    {
        (int One, int Other, string Line, Node Together)[] pairs =
        [
            (60, 16, "Tap two numbers! Sixty and sixteen are friends.", Page(Place.Park,
                Sheep(60, "laughs", -190, -60, 760),
                Sheep(16, "waves", 430, -130, 560),
                Pic("💕", 160, 330, 260).Comes(.4f))),
            (77, 99, "Seventy-seven and ninety-nine are dancing.", Page(Place.Party,
                Sheep(77, "waves", -330, -70, 680).Bobs(0, 90, .1f).Bobs(0, 90, .9f),
                Sheep(99, "laughs", 330, -70, 680).Bobs(0, 90, .5f).Bobs(0, 90, 1.3f),
                Pic("🎶", 0, 330, 220))),
            (100, 10, "A hundred is carrying little ten on her back.", Page(Place.Mountains,
                Sheep(100, "stands", 0, -130, 800),
                Sheep(10, "laughs", 250, 62, 360).Bobs(0, 24, .2f, .3f).Bobs(0, 24, .9f, .3f))),
            (83, 38, "Eighty-three is looking in the mirror. She can see thirty-eight!", Page(Place.Bathroom,
                Box(370, 30, 640, 860, 60, "#FFD56A", "#D9912B"),
                Box(370, 30, 570, 790, 40, "#E9F8FF", "#9BD3F2"),
                Sheep(38, "gasps right", 370, -90, 660),
                Sheep(83, "gasps", -390, -110, 700)).Bare(Furnishing.Basin | Furnishing.Bath)),
            (54, 45, "Fifty-four and forty-five are changing places.", Page(Place.Circus,
                Oval(-480, -330, 420, 110, "#FF8A6B", "#D9534A"),
                Oval(480, -330, 420, 110, "#5AB4F7", "#2D7FD0"),
                Sheep(54, "jumps", 480, -100, 560).Moves(20, 270, .1f, 1).Moves(-480, -60, 2.6f, 1),
                Sheep(45, "jumps right", -480, -100, 560).Moves(0, -190, .1f, 1).Moves(480, -60, 2.6f, 1))),
            (70, 17, "Seventy is eating seventeen's hat.", Page(Place.Beach,
                Sheep(17, "gasps", 420, -90, 660),
                Sheep(70, "holds", -330, -90, 740),
                Pic("👒", -330, -75, 280).Trembles(.2f))),
            (91, 19, "Ninety-one is old, and nineteen is young.", Page(Place.LivingRoom,
                Furniture("sofa", -330, -210, 1.4f),
                Sheep(91, "holds", -330, -30, 680),
                Pic("👓", -350, 130, 260),
                Pic("🧶", -330, -75, 150),
                Sheep(19, "waves", 430, -130, 560),
                Pic("🎧", 425, -5, 330))),
            (66, 100, "Sixty-six wants to be a hundred.", Page(Place.Castle,
                Sheep(100, "stands", 480, -140, 700),
                Pic("👑", 370, 210, 230),
                Plank(-460, -330, 60, 330),
                Plank(-290, -330, 60, 330),
                Sheep(66, "holds", -375, 60, 580),
                Pic("👑", -375, 330, 200).Turned(-14))),
        ];
        // Deeds and problems are both made from pairs in the same order, so picture and question
        // keep the same index. The pictures stay hidden at first.
        var part = new C4_L07_V4 { rightClip = "fx:right", deeds = [.. pairs.Select(p => Later(p.Together))] };
        var board = NumberBoards.Board(1, 100, 10, 1840, 1900, 0);
        board.Add(new NearRows());
        // Read after the board has been filled.
        part.cardTransList = [.. board.Children];
        // One Card for each child of the board, so that the two lists have the same length and
        // order.
        part.cards = [.. board.Children.Select(_ => new Card())];
        // Both numbers go into one answer with a comma and no space, as in "60,16".
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}"))];
        // The deeds given to the scene are the very nodes the part holds. The grass comes first,
        // to lie behind the board.
        return On(Place.Meadow, Scene(part, [Grass(), board, .. part.deeds]));
    }

    /// <summary>
    /// The timings carry the jokes. Six sheep stand from right to left, 10 at 720 to 60 at -730,
    /// and each jumps .15 after the one before. The two wagons stop at 640 and -70 after .5, which
    /// leaves 20 between their boxes. The bang comes at that moment and at 285, halfway between
    /// them. Their indexes 5 and 6 read as 60 and 70.
    /// </summary>
    public Node V6() => Song("mei", "hopscotch",
        ("Sixty sheep go jump, jump, jump!", Page(Night(Place.Hills),
        [
            Near("white fence", 0, -60, 1920),
            .. Enumerable.Range(1, 6).Select(i => Sheep(i * 10, "jumps", 1010 - i * 290, i % 2 == 0 ? 230 : 300, 400).Bobs(-60, -90, i * .15f, .5f).Bobs(-60, -90, 1.3f + i * .15f, .5f)),
            Friend("mei", 0, Pose.Jump, .85f, -440),
        ])),
        ("Seventy sheep go bump, bump, bump!", Page(Night(Place.Farm),
            Plank(0, -342, 2000, 30),
            Wagon(5, 1300, -330, "gasps").Moves(640, -330, 0, .5f),
            Wagon(6, -800, -330, "gasps").Moves(-70, -330, 0, .5f),
            Pic("💥", 285, 60, 380).Comes(.5f),
            Friend("mei", -690, Pose.Cheer, 1.35f, -420))),
        ("Eighty sheep and ninety, too!", Page(Night(Place.Playground),
            Sheep(80, "waves", -520, -90, 640).Bobs(0, 60, .2f),
            Friend("mei", 0, Pose.Dance, 1.2f, -440),
            Sheep(90, "laughs", 520, -90, 640).Bobs(0, 60, .6f))),
        ("A hundred sheep, good night to you!", Page(Night(Place.Hills),
            Pic("🌝", 560, 330, 240),
            Kit.Bed(0, -300, 1, "#FF8FB0", Friend("mei", 0).Feels(Feeling.Asleep)),
            Sheep(98, "sleeps", -620, -120, 620),
            Sheep(99, "sleeps", 640, -120, 620),
            Sheep(100, "sleeps", 0, -130, 540))));

    // As soon as she has her word, she is there with all her tens: on a cart, on a soft bed, in two boats, in the snow and as a pyramid.
    public Node V7()
    {
        // It fills the stage beside the words.
        static Node Flock(params IEnumerable<IPiece?> there) => new("flock") { Position = new(-10, 26), Scale = new(1 / 2.3f), With = { AsOne(there).At(-1700, 0).Moves(0, 0, 0, .8f) } };
        // Each sheep here stands for ten, so the rows of a flock must add up to its number: 4 + 5
        // for ninety, 2 + 3 + 5 for a hundred. The delays run 0, .4, .8, .2, .6 and then start
        // again, so neighbours hop at different times.
        static Node Tens(int many, float y, float apart, float size, string does, Sprite hat) => AsOne(SideBySide(many, apart).Select((x, i) => Ten(x, y, size, does, hat).Bobs(0, 40, i * 2 % 5 * .2f)));
        // Placed after its row of sheep, so that its side hides their legs; the lower row and boat
        // follow, in front of the upper ones.
        static Node Boat(float y) => Stretched("scenery/rowing boat front", 0, y, 1500, 330);
        // Reaches from -430 up to top, whatever top is: for 50 the middle is -190 and the height
        // 480. The tiers are added from the highest to the lowest, so each wider one covers the
        // foot of the one behind it.
        static Node Tier(float wide, float top, Color color) => Box(0, (top - 430) / 2, wide, top + 430, 20, color.Lighter(.1f), color.Darker(.1f));
        (Place Where, Mood Hour, string Waits, Node Does)[] all =
        [
            (Place.Meadow, Mood.Evening, "waves", Flock(
            [
                Tens(6, 60, 245, 440, "waves", "bike-helmet"),
                Box(0, -230, 1480, 200, 50, "#F0647E", "#C93A5C"),
                .. SideBySide(3, 520).Select(x => Oval(x, -340, 130, 130, "#5B4A6B", "#33263F")),
                Count(5, -230),
            ])),
            (Place.Bedroom, Mood.Night, "lies", Flock(
                Box(0, 20, 1540, 640, 90, "#C98A55", "#8F5A36"),
                Tens(7, 70, 210, 400, "laughs", "nightcap"),
                Duvet(0, -250, 1560, 300, "#7A5BD6"),
                Count(6, -250))),
            (Place.Beach, Mood.Day, "bows", Flock(
                Tens(4, 200, 320, 360, "waves", "peaked-cap"), Boat(20),
                Tens(4, -130, 320, 360, "laughs", "peaked-cap"), Boat(-310),
                Count(7, -310))),
            (Place.Snow, Mood.Day, "gasps", Flock(
                Oval(0, -330, 2100, 760, "#FFFFFF", "#CFE2F5"),
                Tens(4, 150, 300, 350, "gasps", "woolly-hat"),
                Tens(5, -135, 300, 350, "waves", "woolly-hat"),
                Box(0, -340, 1500, 150, 60, "#5AB4F7", "#2D7FD0"),
                Count(8, -340))),
            (Place.Circus, Mood.Evening, "stands", Flock(
                Tier(660, 50, Strong[0]), Tens(2, 175, 300, 270, "waves", "👑"),
                Tier(1040, -140, Strong[1]), Tens(3, -10, 300, 270, "laughs", "🎩"),
                Tier(1500, -325, Strong[0]), Tens(5, -190, 300, 270, "sits", "🎩"),
                Count(9, -370))),
        ];
        // Backdrops, words and flocks are matched by index, so all needs a row for each word; with
        // too few, all[i] would throw. The with expression makes copies, and the shared words keep
        // their own pictures.
        return NameThem(
            [.. all.Select(a => new Backdrop(a.Where, a.Hour))],
            [.. words.Select((w, i) => w with { Picture = Counted(tens[i], all[i].Waits) })],
            [.. all.Select(a => a.Does)]);
    }

    /// <summary>
    /// Turns an index from 0 into the number shown: 5 gives 60 and 9 gives 100. Callers pass one
    /// less than the tens they show.
    /// </summary>
    static Node Count(int ten, float y) => Text($"{ten * 10 + 10}", 150, 0, y, 600, color: Color.White, weight: 800);
}
