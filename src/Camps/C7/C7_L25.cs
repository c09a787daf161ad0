/*
 * Builds the screens of one lesson, a test in which each exercise is a tree of nodes plus a
 * component that holds its answers. Paint registers the lesson's own drawings by name when the
 * module loads, and the pages later ask for them by the same name. V0 passes the exercise methods
 * to Test and adds two closing pages. The exercise methods shown here start from a table of
 * questions and derive lines, answers, nodes and outcomes from it, matched by position, so a row,
 * its answer and its outcome must change together. In several exercises one node is given both to
 * the component and to the page, so it must be built only once.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 7: a little dragon sleeps in Mei's bed. It makes the fireworks tonight, but it eats soap, and then it has only bubbles.</summary>
public sealed partial class C7_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 7 test", "🏆");

    public override Place[] Places => [Place.Bedroom];

    public override string[] Hosts => ["owl", "zarir"];

    /// <summary>
    /// Apart from Dragon, these are names under which Paint registers a drawing. A page finds the
    /// drawing by the same text, so use the constant in both places and keep the texts distinct.
    /// </summary>
    const string
        Dragon = "🐉",
        Warm = "coat and scarf",
        Needle = "needle with a blue thread",
        Violinist = "Mei plays her violin",
        AtChess = "fox plays chess",
        SoftPancake = "soft pancake",
        UpperHalf = "upper half of a mooncake",
        LowerHalf = "lower half of a mooncake",
        GetsUp = "fox gets up",
        EatsBreakfast = "fox eats breakfast",
        GetsDressed = "fox gets dressed";

    // The line that is spoken leaves all shoes free.
    const float Feet = -395;

    /// <summary>
    /// The runtime calls a module initializer before other code of the module runs, so the names
    /// are registered before a page can ask for them. It must stay static, without parameters or a
    /// result, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // One painter serves the three kinds, and each lambda keeps its own kind. It draws only
        // for text with exactly one colon: "7:15" splits into two parts and gets a clock, while ""
        // or "7" gives null. The parts aren't checked for being numbers here; Dial parses them and
        // would throw on "a:b".
        foreach (var kind in new[] { "cuckoo clock", "cinema clock", "tower clock" })
            Sprite.Paint(kind, 768, time => time.Split(':') is [_, _] ? Group("", 0, 0, 960, 960, Standing(kind, time)) : null);
        Sprite.Paint(Needle, 512, canvas =>
        {
            // The order makes the thread pass through the eye: the long thread comes first, the
            // needle covers its end, the dark eye lies on the needle, and a last short piece of
            // thread goes over both.
            Drawn.Tube(canvas, "M 402 96 C 300 -10 130 40 150 170 C 166 280 330 250 300 360 C 280 430 200 450 130 430", "#2F7BFF", 24);
            Drawn.Fill(canvas, "M 40 476 L 352 116 Q 400 56 446 64 Q 462 104 408 158 Z", "#EEF3FA", "#8C9BB3");
            Drawn.Fill(canvas, "M 372 134 Q 404 92 428 86 Q 428 112 392 148 Z", "#3E4C66", "#3E4C66");
            Drawn.Tube(canvas, "M 402 116 Q 440 110 452 60", "#2F7BFF", 24);
        });
        // It hangs down over whatever it lies on.
        Sprite.Paint(SoftPancake, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 18 290 Q 60 150 256 150 Q 452 150 494 290 Q 512 372 456 362 Q 400 300 256 300 Q 112 300 56 362 Q 0 372 18 290 Z", "#FFE3A0", "#DB9A45");
            Drawn.Fill(canvas, "M 62 276 Q 100 176 256 176 Q 412 176 450 276 Q 400 262 256 262 Q 112 262 62 276 Z", "#F0AC50", "#DE9038");
            foreach (var spot in new[] { "M 150 232 h 46", "M 262 208 h 60", "M 344 240 h 30" }) Drawn.Line(canvas, spot, "#C97A2B70", 20);
        });
        // Their hands are seen once more, nearer to the head than they reach.
        foreach (var (who, hand, nearer) in new[] { ("grandpa", "M 346 150 L 372 136 H 450 V 302 H 341 V 205 Z", 28), ("jun", "M 341 214 H 450 V 342 H 326 V 300 H 341 Z", 24) })
        {
            // This drawing is an intermediate one, registered under its own name because the next
            // one is cut out of it twice. Both must use the same name and the same size of 512, or
            // the outline of the hands no longer fits.
            var hears = $"{who} with his hands at his ears";
            Sprite.Paint(hears, 512, () => Group("", 0, 0, 640, 640, Friend(who, 0, Pose.Ears, 1.05f, -420).Feels(Feeling.Sour)));
            // The outline in hand is used twice, first for Torn and then for Part. The canvas is
            // moved between the two, since a translation affects only what is drawn after it:
            // grandpa's hands land 28 units further left and Jun's 24.
            Sprite.Paint($"{who} covers his ears", 512, canvas =>
            {
                Drawn.Torn(canvas, hears, hand);
                canvas.Translate(-nearer, 0);
                Drawn.Part(canvas, hears, hand);
            });
        }
        // Later pieces lie above earlier ones, so the table top hides the fox's lower half and the
        // chessboard lies on the table.
        Sprite.Paint(AtChess, 512, () => Group("", 0, 0, 640, 640, new Mask { Radius = 30 }, Friend("fox", -40, Pose.Think, 1.2f, -430), Box(0, -280, 660, 160, 0, "#E8B27A", "#C4864C"), Pic("chessboard", 110, -150, 340)));
        Sprite.Paint(Violinist, 1024, () => Group("", 0, 0, 640, 640,
            Friend("mei", 0, Pose.PlayTheViolin, 1.05f, -300, "empty hands"),
            Pic("🎻", 40, 0, 230),
            // Her bow lies on its strings.
            Stroke("M -105 55 L 125 -5", 9, "#8A5A3C")));
        Sprite.Paint(Warm, 512, () => Group("", 0, 0, 520, 520, Pic("🧥", 0, 0, 500), Pic("🧣", 0, 110, 250)));
        // The two halves leave out a strip of the mooncake: this one ends at 250 and the lower one
        // begins at 262, so 12 of the 512 units belong to neither.
        Sprite.Paint(UpperHalf, 512, canvas => Drawn.Part(canvas, "🥮", "M 0 0 H 512 V 250 H 0 Z"));
        Sprite.Paint(LowerHalf, 512, canvas => Drawn.Part(canvas, "🥮", "M 0 262 H 512 V 512 H 0 Z"));
        // He eats in his pyjamas, and then his head is still in his jumper.
        Sprite.Paint(GetsUp, 512, () => Group("", 0, 0, 640, 640, Pic("scenery/wooden bed", 60, -110, 560), Friend("fox", -60, Pose.WakeUp, .9f, -250).Wears(Clothes.Pyjamas)));
        Sprite.Paint(GetsDressed, 512, () => Group("", 0, 0, 640, 640, Friend("fox", 0, Pose.Cheer, .95f, -300).Wears(Clothes.Pyjamas), Pic(Dyed("jumper", Color.Red), 0, -50, 400)));
        Sprite.Paint(EatsBreakfast, 512, () => Group("", 0, 0, 640, 640, Friend("fox", 0, Pose.Eat, .95f, -300, "🥣").Wears(Clothes.Pyjamas)));
    }

    static Node Dressed(float x, Pose pose, float size, float y)
    {
        var fox = Friend("fox", x, pose, size, y, wears: "🎩");
        // The shirt belongs to the Actor component of the finished node, so it's set after Friend
        // has built it. The ! rules out null only for the compiler; a node without an Actor would
        // throw here.
        fox.Get<Actor>()!.Shirt = Color.Red;
        return fox;
    }

    /// <summary>
    /// The exercises are passed as methods and not called here, so this list builds none of their
    /// nodes. In the bedroom ending the order of the pieces matters: the duvet follows the sleepers
    /// so that it covers them, and what floats above them comes last.
    /// </summary>
    public Node V0() => Test(
            Clocks,
            Spelling,
            WhoNeedsIt,
            Clubs,
            HowOften,
            Morning,
            Festivals,
            Evening)
        .Ends(
            ("🐉 happy", "Hic! Look, my fire is back!", Page(Place.Hills, Mood.Night,
                Bursts(-560, 130, 900, "gold fireworks", .1f),
                Bursts(620, 160, 860, "fireworks", .4f),
                Bursts(30, 330, 560, "blue fireworks", .7f),
                Glow(0, -160, 1300),
                Friend("mei", 690, Pose.Cheer, 1.2f, Feet).Shining(),
                Friend(Dragon, 0, Pose.Laugh, 1.5f, Feet).Shining())),
            ("🐉 tired", "Good night, Mei. I'll never eat soap again. Hic!", Page(Place.Bedroom, Mood.Night,
            [
                .. SideBySide(2, 800).Select(x => Pic("pillow", x, 0, 860).Floating()),
                Friend("mei", -400, Pose.Stand, 1.35f, -500).Feels(Feeling.Asleep).Wears(Clothes.Pyjamas),
                Friend(Dragon, 400, Pose.Sleep, 1.4f, -150).Floating(),
                Duvet(0, -370, 1780, 400, Color.Blue),
                Pic("💤", -80, 330, 230).Comes(.2f),
                Pic("🫧", 760, 330, 260).Comes(.6f),
            ]).Bare()));

    /// <summary>A clock whose hands leave its numbers free; the short one is thick.</summary>
    static Node Dial(string time, float x, float y, float size)
    {
        // "7:15" becomes [7, 15]. Text without a colon would fail at at[1], and text that isn't a
        // number fails in Parse, so ClockOf tests for an empty time before it comes here.
        int[] at = [.. time.Split(':').Select(int.Parse)];
        // The hands are found by their names inside the clock. The first factor makes a hand
        // thicker and the second shortens it: the hour hand gets 1.6 and .9, the minute hand 1.2
        // and .87.
        var clock = Clock(at[0], at[1], x, y, size);
        (clock["hour"].Scale, clock["minute"].Scale) = (new(1.6f, .9f), new(1.2f, .87f));
        return clock;
    }

    /// <summary>
    /// The last value goes on to Comes; the happy ending gives its three bursts .1, .4 and .7, so
    /// that they don't all appear together.
    /// </summary>
    static Node Bursts(float x, float y, float size, string what, float at) => Pic(what, x, y, size).Shining().Comes(at);

    /// <summary>A clock that hangs on its wall or stands on the ground, in a square of 960.</summary>
    static Node Standing(string kind, string time) => AsOne(
    [
        .. kind switch
        {
            "cuckoo clock" => new[]
            {
                Flat("rod", 0, -90, 16, 130, "#FFD23F", 6), Oval(0, -160, 100, 100, "#FFD98A", "#F2B33B"),
                Box(0, 170, 480, 480, 30, "#C98E5C", "#A9704A"), Cut("M -235 0 L 0 -150 L 235 0 Z", 40, "#7A4A2E", "#94603C").At(0, 400),
            },
            "cinema clock" =>
            [
                Flat("post", 0, -260, 60, 420, "#FFD23F", 10), Box(0, -450, 300, 50, 20, "#FFD98A", "#E8A32B"), Oval(0, 130, 580, 580, "#E5405C", "#A81F3C"),
                .. Enumerable.Range(0, 16).Select(i => MathF.SinCos(i * MathF.Tau / 16)).Select(at => Oval(at.Sin * 252, 130 + at.Cos * 252, 44, 44, "#FFF3B8", "#FFD23F")),
            ],
            _ =>
            [
                Box(0, -90, 500, 770, 16, "#F3D9B0", "#C99F6E"), Cut("M -265 0 L 0 -190 L 265 0 Z", 30, "#D9534A", "#B43A3A").At(0, 280),
                Box(0, -350, 170, 250, 80, "#8A5A3C", "#6E4630"),
            ],
        },
        Dial(time, 0, kind switch { "cuckoo clock" => 170, "tower clock" => 70, _ => 130 }, 440),
    ]);

    /// <summary>What an answer leads to, instead of all that is there.</summary>
    static Node Whole(params IEnumerable<IPiece?> there) => Group("whole", 0, 0, World.Width, World.Height, there);

    /// <summary>An alarm clock on its shelf, a station clock, a grandfather clock, or one on the wall, with its dial.</summary>
    static Node ClockOf(Place place, string time) => AsOne(
    [
        .. place switch
        {
            Place.Bedroom => new[] { -1, 1 }.SelectMany(side => new[] { Flat("foot", side * 140, -250, 46, 130, "#C23B3B", 18).Turned(side * -30), Oval(side * 140, 225, 190, 130, "#FFD23F", "#E8A32B").Turned(side * -32) }).Append(Oval(0, 0, 530, 530, Color.Red, "#C23B3B")).Append(Box(0, -320, 560, 40, 12, "#C98E5C", "#A9704A")),
            Place.Street => [Flat("post", 0, -430, 56, 360, "#5B6B84", 10), Box(0, -610, 200, 60, 20, "#7587A3", "#5B6B84"), Oval(0, 0, 530, 530, "#7587A3", "#4A5870")],
            Place.LivingRoom => [Box(0, -190, 560, 960, 60, "#C98E5C", "#A9704A"), Box(0, -420, 250, 330, 30, "#6E4630"), Flat("rod", 0, -370, 14, 220, "#FFD23F", 6), Oval(0, -500, 100, 100, "#FFD98A", "#F2B33B")],
            Place.Kitchen => [Oval(0, 0, 530, 530, "#FFE08A", "#F2B33B")],
            _ => new[] { Box(0, 0, 520, 520, 70, "#C98E5C", "#A9704A") },
        },
        // Without a time it's seen from behind, with its key.
        time == "" ? AsOne(Oval(0, 0, 400, 400, "#D93A3A", "#A92C2C"), Oval(0, 0, 130, 130, "#FFD23F", "#E8A32B"), Box(0, 0, 250, 60, 28, "#FFE07A", "#D9942B").Turned(25)) : Dial(time, 0, 0, 420),
    ]);

    // The dragon holds up three clocks at a time, and the right one shows what is done then.
    static Node Clocks()
    {
        (string Time, string Line, string[] Others, Place Place, Node Does)[] times =
        [
            ("7:15", "It's a quarter past seven. Pip is waking up.", ["9:20", "7:55"], Place.Bedroom,
                Page(Place.Bedroom,
                    Pic("pillow", -400, 40, 900).Floating(), Friend("pip", -400, Pose.WakeUp, 1.7f, -560).Wears(Clothes.Pyjamas), Duvet(-400, -340, 1180, 420, Color.Green),
                    Box(575, -345, 500, 400, 24, "#E8B27A", "#C4864C"))),
            ("7:55", "Fox is in a hurry. It's five to eight.", ["8:10", "4:45"], Place.Street,
                Page(Place.Street, Draco(WithSchoolbag, -900, 1, -130).Moves(-620, 140, 0, 1.6f).Bobs(0, 30, 1.7f), Friend("fox", -500, Pose.Run, 1.25f, Feet).FacingRight().Moves(-60, Feet, 0, 1.6f))),
            ("8:10", "It's ten past eight, and school is starting.", ["11:50", "7:15"], Place.SchoolYard,
                Page(Place.Classroom, Friend("owl", -600, Pose.Hold, 1.4f, Feet, "🔔"), Friend(Dragon, 0, Pose.Wave, 1.15f, -280), Table(0, Feet, 600, 170), Pic("📖", -20, -175, 190))),
            ("11:50", "Bear has his spoon ready. It's ten to twelve.", ["4:45", "8:10"], Place.Kitchen,
                Close(Place.Kitchen, Draco(HasSpoon, 150, 1.05f, -400).Mirrored(), Friend("bear", -560, Pose.Hold, 1.4f, -560, "🥄").Feels(Feeling.Hungry), TableEdge(-240, "#FF9AA8"), Plate(-560), Plate(150))),
            ("4:45", "Zarir has his chess club at a quarter to five.", ["7:55", "9:20"], Place.LivingRoom,
                Page(Place.LivingRoom, Friend("zarir", -650, Pose.Think, 1.3f, Feet).FacingRight().Feels(Feeling.Surprised), Draco(HoldsPawn, 30, 1.15f, -300), Table(-80, Feet, 720, 170), Pic("chessboard", -190, -95, 330).Floating())),
        ];
        // Among yields the right time together with the two others, and Zip gives each a place in
        // a row with steps of 610. A spot is named after its time, and that name is also the
        // answer. For the first question "7:15" leads to Pip's page with the bedroom clock at its
        // right, while "9:20" and "7:55" lead only to their own dial again. A time must not stand
        // among its own Others, or two spots would count as right.
        return new TestOneTapPart2().LooksOn([.. times.Select((t, question) =>
            {
                // The right one lies above the others, since it fills the stage.
                var clocks = Among(t.Time, question, t.Others).Zip(SideBySide(3, 610), (time, x) => Spot(time, x, 20, 580, 580, Dial(time, x, 20, 560),
                    time == t.Time ? Whole(t.Does, ClockOf(t.Place, t.Time).Sized(.94f).At(575, 170)) : Dial(time, x, 20, 560)));
                // False sorts before true, so the spot named after the right time moves to the
                // end. The sort is stable, and the two wrong ones keep their order.
                return (t.Line, t.Time, Page(t.Place, clocks.OrderBy(clock => clock.Name == t.Time)));
            })])
            .Opens(
                ("mei surprised", "Good morning! Oh! Who is sleeping in my bed?", Page(Place.Bedroom,
                    Pic("scenery/wooden bed", 300, -140, 1250),
                    Friend(Dragon, 300, Pose.Sleep, 1.6f, -235),
                    Friend("mei", -620, Pose.Head, 1.4f, Feet))),
                ("🐉 happy", "Hello! I'm a dragon. I'm making the fireworks tonight!", Page(Place.Bedroom,
                    Friend(Dragon, 110, Pose.Laugh, 1.5f, Feet).FacingRight(),
                    Bursts(750, 90, 420, "gold fireworks", .3f),
                    Friend("mei", -600, Pose.Clap, 1.4f, Feet))),
                ("mei happy", "Great! Come with me. What time is it?", Page(Place.Bedroom,
                    Friend("mei", -620, Pose.Beckon, 1.4f, Feet),
                    Friend(Dragon, 640, Pose.Wave, .95f, Feet),
                    ClockOf(Place.Bedroom, "").Sized(1.2f).At(10, 10).Wobbles(5, .2f).Wobbles(5, 1))));

        static Node Plate(float x) => AsOne(Oval(x, -345, 440, 110, Color.White, "#D5DEEA"), Oval(x, -338, 300, 64, "#EEF3FA", "#FFFFFF"));
    }

    // First the word on the board, then its letters, and below them the things.
    static Node Spelling()
    {
        // The board is 1300 wide around 235, so its left edge is at -415 and the host at -710
        // stays beside it. Letters and pictures are centred on middle for the same reason. Each
        // letter gets one panel named after it, so a word needs distinct letters: "adimru" holds
        // d, r, u and m once each, and a and i as extras.
        const float middle = 240, letter = 160, things = -180;
        (Node Host, Place Place, Color Table, string Word, string Letters, string Line, string Then, Sprite[] Pictures, Node Does)[] asked =
        [
            (Host("zarir"), Place.Library, "#E8B27A", "drum", "adimru", "You hit it with two sticks. Spell it!", "Very good. Now find the drum.", ["🎺", "🥁", "🪕", "🪇"],
                Page(Place.SchoolYard, Friend("zarir", -400, Pose.Drum, 1.3f, -370), Friend(Dragon, 430, Pose.Dance, 1.4f, Feet), Pic("🎵", 20, 300, 230).Comes(.2f))),
            (Host("pip", 1.65f), Place.CampSite, "#8CCB6E", "rope", "aeopru", "It's long, and you can make a knot in it.", "Where is the rope? Tap it.", ["🔦", "🧭", "🪢", "🎒"],
                Page(Place.SchoolYard, Draco(InRope, -395, 1.5f), Friend("pip", 330, Pose.Pull, 1.4f, Feet).AtIt(),
                    Rope(new(-365, -230), new(105, -147)), Pic("🪢", -405, -230, 210))),
            (Host("mei", 1.3f), Place.River, "#7FB2E8", "net", "aenot", "It's full of holes, and fish don't like it.", "And which picture is it?", ["net", "🪣", "🧶", Needle],
                Page(Place.River, Friend("mei", -560, Pose.Hold, 1.4f, -480, "net").Feels(Feeling.Surprised), Friend(Dragon, 470, Pose.Wave, 1.2f, -480),
                    Pic("💦", 60, -190, 300), Friend("🐠", 90, Pose.Cheer, 1.2f, -60).Bobs(40, 50, .2f, .8f), Flat("water", 0, -430, 2000, 340, "#4FB2EAC0", 0))),
        ];
        // The right picture of each question, in the order of asked. Each must also stand among
        // that question's Pictures, because the cards are compared with it by name; otherwise no
        // card would carry the word as its name.
        Sprite[] right = ["🥁", "🪢", "net"];
        // It starts empty. The component gets its Label as _result, and the node itself is placed
        // on the page below, so both mean the same text.
        var word = Text("", 150, middle, 342, 900, 170, Color.White, weight: 800);
        // The component must exist before the panels and cards, because they are wired to its
        // OnLetterClick and OnCardClick. The lists have one entry for each question, all taken
        // from asked in the same order. _relatedParent can only follow afterwards, once those
        // panels and cards are built.
        var part = new C7_L25_V1
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = [.. asked.Select(a => Spoken(a.Then, a.Host.Name))],
            _result = word.Get<Label>(),
            isRelated = true,
            tapDelay = 2,
            correctDelay = 2.1f,
        };
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
        [
            .. a.Letters.Select((c, i) => Panel(
                $"{c}", middle + SideBySide(a.Letters.Length, letter + 38).ElementAt(i), 165, letter, letter, "#FFE08A",
                Text($"{c}", 120, 0, 0, letter, letter, weight: 800),
                WrongSign(110)).Calls(part.OnLetterClick)),
            .. a.Pictures.Select((p, i) =>
            {
                // Four pictures in steps of 335, moved right by middle; the shadows under them use
                // the same sum, so change both together.
                var x = middle + SideBySide(4, 335).ElementAt(i);
                // The right card is named after the word, the same text that stands in _Answers,
                // and the others are called "picture 1" to "picture 4" by their place. Only the
                // right one leads to a whole scene; a wrong one shows its own picture again, a
                // little smaller. The sort below puts the right card last, so its scene lies above
                // the other cards.
                return Playing(p.Name == right[q].Name ? a.Word : $"picture {i + 1}", x, things, 330, 330, Pic(p, x, things, 390).Wobbles(6, .6f + i * .5f), p.Name == right[q].Name ? Whole(a.Does) : Pic(p, x, things, 360)).Calls(part.OnCardClick);
            }).OrderBy(picture => picture.Name == a.Word),
        ]))));
        // The pieces go from back to front: landscape, host and table, then the board, the
        // shadows, the word, and last the letters and pictures. An earlier place for the word
        // would hide it behind the board.
        return Asked(part,
                [.. asked.Select(a => a.Line)],
                // Behind the table they are as large as the board.
                WithEachQuestion(asked.Select(a => AsOne(Landscape(new(a.Place), 1.5f, 0, 60), a.Host, TableEdge(-255, a.Table)))),
                Blackboard("", middle, 235, 1300, 400),
                AsOne(SideBySide(4, 335).Select(x => Oval(middle + x, -345, 270, 46, "#7A4A2450"))),
                word, part._relatedParent)
            .AskedBy([.. asked.Select(a => a.Host.Name)])
            .Opens(("zarir happy", "Help the dragon! I mix the letters, and you sort them.", Page(Place.SchoolYard,
            [
                Friend("zarir", -680, Pose.Explain, 1.35f, Feet),
                .. new[] { "o/waves/glad", "g/waves/glad", "d/waves/glad" }.Select((letter, i) => ClayLetters.Clay(letter, i * 270 - 360, Feet, 310)),
                Friend(Dragon, 560, Pose.Stand, 1.15f, Feet).Feels(Feeling.Worried).FacingRight(),
            ])));

        // The feet are at -500, well below the table's edge at -255, so the table drawn after the
        // host hides the legs. The node's name is also used to say who speaks.
        static Node Host(string who, float size = 1.4f) => Friend(who, -710, Pose.Think, size, -500);
    }

    /// <summary>
    /// Strands lie every 22 units along the rope, the first 11 from its start, but their number
    /// comes from the horizontal distance alone. From -365 to 105 that is 470 / 22, cut to 21
    /// strands, the last at 451 of about 477 units. A steep rope would be covered only in part. The
    /// rope must run from left to right: a distance of -22 or less gives a negative count, and
    /// Range throws. With equal ends there are simply no strands.
    /// </summary>
    static Node Rope(Vector2 from, Vector2 to) => AsOne(
    [
        Cord("#1D57C4", 36, from, to),
        .. Enumerable.Range(0, (int)(to.X - from.X) / 22).Select(i => from + Vector2.Normalize(to - from) * (i * 22 + 11)).Select(at => Pill("strand", at.X, at.Y, 38, 15, "#5FA0FF").Turned(60)),
    ]);

    /// <summary>
    /// GetValues sorts by value, and the first one is left out. WhoNeedsIt uses the places 0 to 8,
    /// three for each of three questions, so the enum needs at least ten members; a fourth question
    /// would need three more.
    /// </summary>
    static readonly Item.ItemType[] types = Enum.GetValues<Item.ItemType>()[1..];

    /// <summary>A thing to drag as it is, without a card.</summary>
    static Node Loose(string name, Sprite picture, float size, float? width = null) => Group(name, 0, 0, width ?? size, size, new Shape { Color = Color.Clear }, Pic(picture, 0, 0, size), WrongSign(size * .6f));

    /// <summary>Where it lies.</summary>
    static Node Lies(Node thing, float x, float y) => Group($"home of {thing.Name}", x, y, thing.Width, thing.Height, thing);

    // Somebody needs something, which lies there among other things. With the right one the picture goes on.
    static Node WhoNeedsIt()
    {
        const float size = 345;
        (string Line, string Who, Node Page, Node Then, int[] Lie)[] asked =
        [
            ("Thank you! Now only the snowman is cold.", "jun",
                Plain("jun", "I'm so cold!"),
                Page(Place.Snow, Mood.Snow, Friend("jun", -330, Pose.Cheer, 1.4f, Feet).PutsOn("🧥", "🧣"), Pic("⛄", 450, -40, 740)),
                [1, 0, 2]),
            ("Oh, that's where my sausage is!", "bear",
                Plain("bear", "It's so dark!"),
                Page(Place.CampSite, [.. Tent(), Torchlight(-260, -40, 1000), Friend("bear", -560, Pose.Hold, 1.4f, Feet, "🔦").Feels(Feeling.Surprised), Draco(EatsSausage, 430, 1.5f)]),
                [1, 2, 0]),
            ("In and out … it holds!", "mei",
                Plain("mei", "My button!"),
                Page(Place.LivingRoom, [Friend("mei", -520, Pose.Hold, 1.4f, Feet, Needle).Feels(Feeling.Happy), Draco(InShirt, 330, 1.65f).Wobbles(4, .3f).Wobbles(4, 1)]),
                [2, 0, 1]),
        ];
        // The same three lie there each time, in another order.
        (string Name, Sprite Picture)[] help = [("warm clothes", Warm), ("torch", "🔦"), ("needle and thread", Needle)];
        // The type follows the place in help, not the place in the row. For the second question
        // Lie is 1, 2, 0, so the torch lies first with types[4], then the needle with types[5] and
        // the clothes with types[3]. Question q always wants help[q], which is types[q * 3 + q],
        // here types[4], the torch. The rows are stored as arrays so that the same items are used
        // again below and not built anew.
        Item[][] things = [.. asked.Select((a, q) => a.Lie.Select(i => Loose(help[i].Name, help[i].Picture, size).Add(new TestDragItem { itemType = types[q * 3 + i] })).ToArray())];
        // Cards and homes are both flattened row by row from things, so card n lies in home n.
        // Three neighbouring homes make up one question, and the page takes them out again with
        // Skip(q * 3).Take(3).
        var part = new C7_L25_V5
        {
            cards = [.. things.SelectMany(t => t)],
            answerTypeList = [.. asked.Select((_, q) => types[q * 3 + q])],
            contentList2 = [.. asked.Select(a => a.Line)],
            clipList2 = [.. asked.Select(a => Spoken(a.Line, a.Who))],
            itemTranforms = [.. things.SelectMany(row => row.Select((item, i) => Lies(item.Node, i * 330 + 30, -112)))],
        };
        return Asked(part, [], Own(part, asked.Select((a, q) =>
            {
                // A clear area that takes only the type wanted in this question. The types differ
                // between questions as well, so the torch of one question doesn't fit the slot of
                // another.
                Node Takes(string name, float x, float y, float width, float height) => Group(name, x, y, width, height, new Shape { Color = Color.Clear }, new Slot { acceptedItemType = types[q * 3 + q] });
                // To whoever needs it, or to what is above the things.
                var waits = Whole([a.Page, Takes("place", -560, 60, 620, 900), Takes("above", 350, 260, 1180, 440), .. part.itemTranforms.Skip(q * 3).Take(3)]);
                // Instead refers to the very node that waits, so that node is built first and then
                // used both as the content and as the reference.
                return Whole(waits, LeadsTo(Whole(new Instead { of = waits }, a.Then)));
            })))
            .Opens(("🐉 surprised", "Listen! Somebody needs help. What do they need? Bring it!", Page(Place.River,
                Friend("mei", -600, Pose.Listen, 1.4f, Feet).FacingRight(),
                Friend(Dragon, 60, Pose.Stand, 1.3f, Feet).Feels(Feeling.Surprised).FacingRight(),
                Near("bush", 690, -230, 620),
                Speaks("Help!", 620, 290, 460, 700, 10))));

        // Only the words tell what is the matter.
        static Node Plain(string who, string words) => Page(Place.LivingRoom, Friend(who, -600, Pose.Shrug, 1.4f, Feet).Feels(Feeling.Worried), Bench(), Cries(words)).Bare();

        // Points are given with y growing upwards, while path text has y growing downwards, which
        // is why Speaks negates y in its tail but not in its boxes. Here the tail runs from about
        // -142 and 4 at height 270 down to the mouth at (-440, 70), beside the speaker at -600.
        static Node Cries(string words) => Speaks(words, 60, 270, 560, -440, 70);

        // Its tip reaches the mouth.
        static Node Speaks(string words, float x, float y, float width, float mouthX, float mouthY) => AsOne(
            Cut($"M {Point(x - width * .36f, -y)} L {Point(mouthX, -mouthY)} L {Point(x - width * .1f, -y)} Z", 12, Color.White), Box(x, y, width, 190, 60, Color.White), Text(words, 80, x, y, width - 50, 150, weight: 800));

        // Built from back to front: the cloth and its seams, the opening with the night in it, and
        // the floor last. The floor's top is at -255 and the opening ends at -270, so the floor
        // covers its lower edge and no gap shows.
        static IEnumerable<Node> Tent() =>
        [
            Box(0, 0, 2000, 1100, 0, "#F6B85E", "#D98B35"),
            .. new[] { -760f, 760 }.Select(x => Stroke($"M {Point(x, 560)} L {Point(x * .5f, -560)}", 14, "#C97A2B")),
            Cut("M -330 0 L 0 -700 L 330 0 Z", 30, "#3B4F9A", "#1B2550").At(0, -270), Pic("🌙", 0, 40, 170), Pic("⭐", -110, -110, 80), Pic("⭐", 130, -190, 60),
            Box(0, -420, 2000, 330, 0, "#5D7FC4", "#3F5C9C"),
        ];

        // The things lie on it.
        static Node Bench() => Table(360, Feet, 1060, 130);
    }

    // On each day Fox does what was put there.
    static Node Clubs()
    {
        // One colour for each day, at the same index as in week, so the two must keep the same
        // length and order.
        Color[] colours = [Color.Red, "#F08A24", "#3FAE5A", "#2F86E8", "#8A5BD6", "#E0569B", "#16A3A3"];
        (string Day, Sprite Club, Sprite Does)[] week =
        [
            ("Monday", "♟️", AtChess),
            ("Tuesday", "🎨", Doing("fox", Pose.Paint)),
            ("Wednesday", "🛟", Doing("fox", Pose.Swim)),
            ("Thursday", "⚽", Doing("fox", Pose.Kick)),
            ("Friday", "🎸", Doing("fox", Pose.PlayTheGuitar)),
            ("Saturday", "🚲", Doing("fox", Pose.RideABike)),
            ("Sunday", "", Doing("fox", Pose.SleepInBed)),
        ];
        (string Line, int One, int Other, string Reply)[] asked =
        [
            ("Chess is on Monday, and swimming is on Wednesday.", 0, 2, "Chess isn't a water sport, dragon!"),
            ("Art is on Tuesday, and football is on Thursday.", 1, 3, "<by=fox>No football on art day! Look at my giraffe."),
            ("Music is on Friday, and on Saturday he rides his bike.", 4, 5, "And on Sunday everything sleeps."),
        ];
        // Three leaves stand at -590, 0 and 590. Each is 555 wide, which leaves 35 between
        // neighbours, and the calendar behind them is 3 * 590 + 20 = 1790 wide.
        const float page = 555, high = 500, size = 280, first = -590, step = 590;
        // Only what he does fills the day.
        Node Leaf(int i) => Panel(week[i].Day, 0, 152, page, high, i > 4 ? "#FFF1D6" : Color.White,
            Flat("top", 0, high / 2 - 55, page, 110, colours[i], 30),
            Text(week[i].Day, 96, 0, high / 2 - 55, page - 10, 110, Color.White, weight: 800),
            i == 6 ? Pic(week[i].Does, 0, -55, 420) : Later("right", Pic(week[i].Does, 0, -55, i == 2 ? 520 : 390, new Springy())));
        // Club i is called 'a' + i and the slot of its day 'u' + i, so Wednesday's pair is "c,w".
        // Six days fill u to z exactly; a seventh would run past the letter z, and Sunday, which
        // has no club, stays out. The problems list holds two pairs for each question, as
        // trueMaxCount says: "a,u" and "c,w", then "b,v" and "d,x", then "e,y" and "f,z". The
        // replies and the scenes in after follow the order of asked.
        var part = new C7_L25_V6
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            trueMaxCount = 2,
            problems = [.. asked.SelectMany(a => new[] { a.One, a.Other }).Select(day => new Question { _answer = $"{(char)('a' + day)},{(char)('u' + day)}" })],
            dragItems = [.. week[..6].Select((w, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = w.Club })],
            dragItemList = [.. week[..6].Select((w, i) => Loose($"{(char)('a' + i)}", w.Club, size))],
            slotItems = [.. week[..6].Select((_, i) => new Card { _identifier = $"{(char)('u' + i)}" })],
            slotItemList = [.. week[..6].Select((_, i) => Leaf(i))],
            contentList2 = [.. asked.Select(a => a.Reply)],
            clipList2 = Spoken(asked.Select(a => a.Reply)),
            after =
            [
                Later(Close(Place.Bathroom,
                    Friend("fox", -600, Pose.Head, 1.3f, Feet).Feels(Feeling.Surprised),
                    Bath(250, -200, 1180, AsOne(Pic(PawnInRing, 60, 70, 560).Wobbles(9, .3f).Wobbles(9, 1.2f), Friend(Dragon, 520, Pose.Wave, 1.1f, -200))))),
                Later(Page(Place.Classroom,
                    Flat("leg", -240, -330, 34, 150, "#A9704A", 10), Flat("leg", 180, -330, 34, 150, "#A9704A", 10), Panel("painting", -30, 50, 600, 740, "#FFF7DC", Pic("🦒", 0, 0, 660), Splash(170, 230, Color.Blue), Splash(30, -30, Color.Red), Splash(-170, -170, Color.Purple)),
                    Friend("fox", -660, Pose.Hold, 1.25f, Feet, "🖌️").Feels(Feeling.Surprised),
                    Draco(HoldsBall, 560, 1.15f))),
                Later(Page(Place.Bedroom, Mood.Evening,
                [
                    .. SideBySide(3, 610).Select(x => Pic("pillow", x, 20, 680).Floating()),
                    Pic("⚽", -610, 20, 430), Friend("fox", 0, Pose.Stand, 1.5f, -520).Feels(Feeling.Asleep).Wears(Clothes.Pyjamas), Pic("🎸", 610, 40, 560).Floating(),
                    Duvet(0, -350, 1840, 440, Color.Red),
                    Pic("💤", 300, 320, 230).Comes(.2f),
                ]).Bare()),
            ],
        };
        // Sunday's leaf is added only here, as index 6: it's shown, but the component doesn't know
        // it as a slot. The clubs are wrapped in homes for the page, while the component keeps the
        // things themselves.
        Node[] days = [.. part.slotItemList, Leaf(6)], clubs = [.. part.dragItemList.Select(c => Lies(c, 0, -258))];
        // The index lists in now must fit asked. The first question wants days 0 and 2: its leaves
        // are 0, 1, 2 and its clubs 3, 0, 2, so club 3 is the wrong one. The second adds club 4
        // and the third club 0 in the same way. If a wanted day or club were missing from its
        // list, the question couldn't be solved. The scenes of after come last and so lie above
        // the calendar.
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                // The calendar is as wide as Fox's room, and the things stand on his desk.
                Landscape(Place.Bedroom, 1.3f, 0, 60),
                Box(0, 152, 3 * step + 20, high + 40, 40, "#F2C48A", "#D9964F"),
                TableEdge(-230, "#E8B27A"),
                // Three days at a time, and three clubs.
                AsOne(new AFewAtATime { things = days, now = ["0,1,2", "1,2,3", "4,5,6"], from = first, step = step }),
                AsOne(new AFewAtATime { things = clubs, now = ["3,0,2", "1,4,3", "5,0,4"], from = first, step = step }),
                .. days,
                .. clubs,
                .. part.after,
            ])
            .Opens(("fox happy", "I have a club every day. Put them in my calendar!", Page(Place.Street,
                Friend("fox", -650, Pose.Hold, 1.25f, Feet, "⚽"),
                Pic("🚲", -160, -160, 580),
                Pic("🎸", 210, -215, 380),
                Draco(InRing, 590, 1.1f))));

        // The blot is a closed star of 16 points, joined in one path: the first point starts it
        // with M, the others continue with L, and Z closes it.
        static Node Splash(float x, float y, Color color) => Cut(string.Concat(Enumerable.Range(0, 16).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 16);
            // Odd points stay at 46, and even ones reach out by 66 + (i * 5 % 7) * 9. For i = 0,
            // 2, 4, 6 that is 66, 93, 120, 84, so the spikes look uneven but stay between 66 and
            // 120. Nothing is random, and each blot has the same shape.
            var far = i % 2 == 0 ? 66 + i * 5 % 7 * 9 : 46;
            return $"{(i == 0 ? "M" : "L")} {Point(sine * far, cosine * far)} ";
        })) + "Z", 44, color).At(x, y);
    }
}
