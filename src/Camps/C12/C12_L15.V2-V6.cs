/*
 * Builds five parts of a lesson about old inventions, V2 to V6, each as a tree of nodes that its
 * method returns. A method writes down its words and scenes, often as a table of tuples, then
 * gives them to a script object and hangs the scenes beside it. The script later finds text, card
 * and answer by question number or node name, so rows must keep one order and names must match.
 * The methods don't call each other and share no fields.
 */
namespace Kestova.Camps;

// What each of the old inventions does, and what happens to whoever has to live without it.
public sealed partial class C12_L15
{
    /// <summary>
    /// The choices come as an array, so "2,000 years" keeps the comma that a list split at commas
    /// would lose. Each answer is spelled exactly as it stands among its choices.
    /// </summary>
    public Node V2()
    {
        // Made ahead because each is used twice, in a question's picture and as the `of` of an
        // Instead, which must be the same node. The second grandpa keeps -520, 1.4 and -470, so
        // only his pose changes.
        Node old = Friend("grandpa", -520, Pose.Think, 1.4f, -470), mei = Friend("mei", -330, Pose.Hold, 1.6f, -480, Paper), soup = Pic("❓", 190, 250, 330).Wobbles(8, .3f);
        // They cook paper in the yard.
        static Node Yard(Mood hour, float zoom, params IEnumerable<IPiece?> with) => Lane(hour, zoom, [Pic("boiling-pot", 190, -80, 800).Floating(), .. with]);
        // Each `with` copies what ToRead returns and sets Wrong on the copy, so every question has
        // its own words for a wrong answer. Owl's lines in LooksFirst hold the first two answers,
        // so change them together.
        return AskOnPages(new C12_L15_V2(), Place.Classroom, "owl",
            ToRead("2,000 years", ["20 years", "200 years", "2,000 years"], "It's paper's birthday! How old is it?", "Yes, about two thousand years.",
                View(Place.Library, Mood.Evening, 1.5f, old, Pic(Paper, 90, 130, 560), Pic("🎂", 90, -190, 560)),
                new Instead { of = old }, Friend("grandpa", -520, Pose.Head, 1.4f, -470).Feels(Feeling.Surprised), Pic("paper-hat", 90, 430, 330).Comes(.1f), new Confetti()) with
            { Wrong = "Older than Grandpa's grandpa!" },
            ToRead("bark and cloth", ["milk and eggs", "bark and cloth", "sand"], "What was in the pot?", "And a net that had caught its last fish.",
                Yard(Mood.Evening, 1.6f, Friend("bear", -560, Pose.Hold, 1.5f, -470, "pancake"), soup),
                new Instead { of = soup }, Pic("🪵", 60, 430, 300).Moves(60, 210, .1f, .5f), Pic("👕", 330, 480, 300).Moves(300, 220, .3f, .5f), Pic("🐟", 190, 330, 260).Moves(-130, 330, .6f, .7f)) with
            { Wrong = "That's Bear's pancake." },
            ToRead("writing", ["writing", "washing", "cooking"], "What was it used for?", "And for wrapping medicine and presents.",
                View(Place.Bedroom, Mood.Night, 1.7f, mei),
                new Instead { of = mei }, Friend("mei", -360, Pose.Hold, 1.6f, -480, "💌"), Pic("🎁", 260, -190, 520).Comes(.4f)) with
            { Wrong = "Wet paper isn't much good." })
            .LooksFirst(
                ([("mei", "When was paper invented, Owl?")], View(Place.River, Mood.Day, 1.5f, Friend("mei", -420, Pose.Hold, 1.6f, -480, PaperBoat), Friend("owl", 480, Pose.Listen, 1.5f, -470))),
                ([("owl", "It was invented about two thousand years ago.")], Yard(Mood.Evening, 1.3f, Friend("owl", -560, Pose.PointUp, 1.6f, -470), Friend("👨🏻", 680, Pose.Hold, 1.15f, -430, "🥄").PutsOn("👘"))),
                ([("mei surprised", "What did they make it from?")], Yard(Mood.Evening, 1.9f, Friend("mei", -480, Pose.Think, 1.7f, -500))),
                ([("owl", "From bark, old cloth and fishing nets. Stir well, and dry it in the sun.")],
                    Yard(Mood.Day, 1.5f, Friend("owl", -520, Pose.Hold, 1.6f, -470, "🥄").FacingRight(),
                        Pic("🪵", 560, 330, 300).Moves(190, 160, .4f, 1), Pic("👕", -60, 430, 300).Moves(190, 160, 1.2f, 1), Pic("net", 700, 240, 400).Moves(190, 160, 2, 1))),
                ([("bear proud", "I've made some!")], Lane(Mood.Day, 1.7f, Friend("bear", -300, Pose.Hold, 1.7f, -500, "pancake"), Friend("mei", 420, Pose.Laugh, 1.4f, -460), Friend("owl", 800, Pose.Head, 1.2f, -430))));
    }

    /// <summary>
    /// The script splits an answer at its comma, so the two words in "A [silkworm] eats green
    /// [leaves]." become ans1 and ans2. A single word would leave ButtonPanel off, and of three
    /// only the first and last would be asked, so mark exactly two. They are compared exactly, with
    /// capitals and spaces.
    /// </summary>
    public Node V3()
    {
        var part = new C12_L15_V3();
        // Runs right across the picture, from x -760 to 700, at the given height. Both threads are
        // listed after the house and Fox, and so lie in front of them.
        static Node Thread(float y) => Stroke("M -760 0 Q -360 160 40 0 Q 420 -160 700 -20", 12, Color.White, "#D9DFEC").At(0, y);
        return On(Place.Garden, Scene(part,
        [
            .. part.Tells(
                ("grandma friendly", "Listen! Can you hear them eating?", View(Place.Garden, Mood.Evening, 1.5f, Friend("grandma", -520, Pose.Hush, 1.45f, -480), Pic("🧺", 130, -130, 620), Pic("🍃", 60, 190, 200).Moves(-60, 400, .2f, 1), Pic("🍃", 200, 190, 180).Moves(330, 420, .5f, 1), Friend("jun", 680, Pose.Listen, 1.4f, -470))),
                ("jun", "It sounds like rain. Who is it?", View(Place.Garden, Mood.Evening, 2, Friend("jun", -330, Pose.Shelter, 1.15f, -450), Pic("🧺", 400, -100, 700))),
                ("grandma happy", "A thousand silkworms at lunch.", View(Place.Garden, Mood.Evening, 1.3f, Friend("grandma", -640, Pose.Cheer, 1.3f, -330), Herd(Worm, 46, 60, -400, 1960, 330, 330)))),
            .. part.Writes(
                ("grandma", "Each one spins a thread that's almost a kilometre long.", "", View(Place.Garden, Mood.Evening, 2.4f, Pic(Silkworm, -130, -40, 1150).Bobs(0, 20, .3f), Stroke("M -560 60 Q -800 300 -330 360 T 300 330 T 960 400", 16, Color.White, "#D9DFEC"))),
                ("", "Finish my sentence, please!", "A [silkworm] eats green [leaves].", View(Place.Garden, Mood.Evening, 2.2f, Pic("🌿", 420, -30, 760).Floating(), Pic(Worm, -260, -60, 820).Floating().Bobs(0, 30, .2f))),
                ("jun surprised", "It goes round the house! And round Fox!", "", View(Place.Garden, Mood.Evening, 1.2f, Pic("🏠", -400, 60, 900), Friend("fox", 440, Pose.Head, 1.5f, -460).Feels(Feeling.Surprised), Thread(0), Thread(-90))),
                ("", "<by=mei>What's Grandma wearing?", "The [scarf] is made of [silk].", View(Place.LivingRoom, Mood.Evening, 1.8f, Friend("grandma", -60, Pose.Clap, 1.2f, -490).Dressed(shirt: "#FFF3D6").PutsOn("🧣"))),
                ("", "Now count, and look at Fox!", "A [thousand] worms, one [hat]!", View(Place.Garden, Mood.Evening, 1.4f, Pic(Thousand, -400, 190, 460), Herd(Worm, 34, -60, -400, 1900, 330, 280), Friend("fox", 480, Pose.Stand, 1.22f, -450, wears: "👒")))),
        ]));
    }

    /// <summary>
    /// The table `asked` feeds both the pages and the four text arrays, so row 1, the kite, has its
    /// page and "It needs wind." under the same index. In each row the answer is also the name of
    /// the one Spot in its page; the wrong things are made with Other.
    /// </summary>
    public Node V4()
    {
        Node[] lines = [.. Enumerable.Range(0, 4).Select(i => Text("", 66, 70, i == 1 ? 46 : -46, 880, align: Align.Left))];
        // Each is put in a page and named again in that page's Instead, which needs this same
        // node. Mum's second picture is 40 further right, the others stay in place.
        Node fox = Friend("fox", -710, Pose.Stand, 1.25f, -440), jun = Friend("jun", -710, Pose.Stand, 1.25f, -440), mum = Friend("mum", -700, Pose.Stand, 1, -420), cat = Friend("🐈", -700, Pose.Sit, 1.7f, -430);
        (string Line, string Answer, string What, string When, string Where, string For, Node Page)[] asked =
        [
            ("Which thing never loses north?", "compass", "It shows the way.", "more than 2,000 years old", "China", "for finding the way",
                View(Place.Forest, Mood.Day, 1.5f, fox, Near("fir", -230, 10, 900), Pic("🪨", 240, -360, 400), Pic("🪨", 720, -360, 400), Other("kite", "🪁", -230, -60, 390),
                    Spot("compass", Compass, 240, -130, 390, compass => compass.Turns(360, .1f, .8f), new Instead { of = fox }, Friend("fox", -710, Pose.Run, 1.25f, -440).FacingRight()), Other("tea", "tea", 710, -130, 360))),
            ("What was used for messages in the sky?", "kite", "It needs wind.", "more than 2,000 years old", "China", "for messages and for fun",
                View(Place.Hills, Mood.Day, 1.4f, jun, Other("umbrella", "☂️", -230, -180, 390), Other("compass", Compass, 240, -180, 380),
                    Spot("kite", "🪁", 700, -180, 400, kite => kite.Moves(470, 60, .1f, .8f), new Instead { of = jun }, Friend("jun", -710, Pose.Cheer, 1.25f, -440), Pic("💌", 700, -180, 220).Moves(690, -120, .1f, .8f)))),
            ("What does Mum need before she can speak?", "tea", "It's hot.", "thousands of years old", "China", "first as medicine",
                View(Place.LivingRoom, Mood.Day, 1.7f, mum, Table(-230, -400, 420, 180), Table(470, -400, 900, 180), Spot("tea", "tea", -230, -50, 390, tea => tea.Leaves(.1f), new Instead { of = mum }, Friend("mum", -660, Pose.Drink, 1, -420, "tea"), Says("Hello!", -240, 0, 360).Comes(.5f)), Other("kite", "🪁", 240, -40, 390), Other("umbrella", "☂️", 700, -40, 380))),
            ("What has eight thin arms and no legs?", "umbrella", "It opens and closes.", "about 2,000 years old", "China", "for sun and rain",
                View(Place.Street, Mood.Evening, 1.6f, cat, Table(-230, -400, 420, 180), Table(700, -400, 420, 180), Other("tea", "tea", -230, -60, 370),
                    Spot("umbrella", "☂️", 240, -170, 420, umbrella => umbrella.Moves(-700, 130, .1f, .7f).Grows(1.5f, .1f, .7f), new Instead { of = cat }, Friend("🐈", -700, Pose.Cheer, 1.7f, -430)), Other("compass", Compass, 700, -40, 380))),
        ];
        // Takes the table's columns apart, one array for each label, so texts[questionNum] fits
        // the page of that number. TellQuestion writes to the four labels without a null check,
        // and Lacks reports one that is missing, so even the two that are put away must be set.
        var quiz = new C12_L15_V4_quiz
        {
            txt1 = [.. asked.Select(a => a.What)],
            txt2 = [.. asked.Select(a => a.When)],
            txt3 = [.. asked.Select(a => a.Where)],
            txt4 = [.. asked.Select(a => a.For)],
            static_txt_1 = lines[0].Get<Label>(),
            static_txt_2 = lines[1].Get<Label>(),
            static_txt_3 = lines[2].Get<Label>(),
            static_txt_4 = lines[3].Get<Label>(),
        };
        // AskOnPages gets no script here, unlike in V2, and By brings in the quiz instead. The
        // pages follow the table's order, as txt1 to txt4 do.
        var sheet = By(quiz, () => AskOnPages(Place.Museum, "owl", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Page))]));
        // Two pegs for the board to hang on. They reach from 490 to 550, and the board's upper
        // edge is at 390 + 105 = 495, so the board, added after them, covers their lowest 5.
        quiz.Node.Add(AsOne(Box(-230, 520, 12, 60, 4, "#A9704A"), Box(690, 520, 12, 60, 4, "#A9704A")));
        // Places inside count from the panel's middle. The hourglass shares height 46 with the
        // line for the age, and the tools share -46 with the line for the use. The icons end at
        // -406 and the text begins at 70 - 440 = -370.
        quiz.Node.Add(Panel("label", 230, 390, 1080, 210, "#FFF6E0", [lines[1], lines[3], Later(AsOne(lines[0], lines[2])), Pic("⏳", -450, 46, 88), Pic("🛠️", -450, -46, 88)]));
        // The sheet is handed over before the three sections but comes after them. The script
        // shows one section at a time by L_idx, says its lines, and then goes on by itself in
        // story mode or gives the buttons back.
        return SteppedTale.Then(new C12_L15_V4(), sheet,
            ("owl", "When was it invented, and what for? Look at the labels!", View(Place.Museum, Mood.Evening, 1.4f, Pic("chest-of-drawers", 330, -60, 780).Floating(), Friend("owl", -360, Pose.Pull, 1.6f, -450).AtIt(), Pic(Compass, 330, 430, 240))),
            ("fox happy", "Now they're more interesting.",
                View(Place.Museum, Mood.Evening, 1.7f, Friend("fox", 0, Pose.Throw, 1.6f, -470, "🏷️"), Pic("🏷️", -460, 200, 230).Moves(460, 260, .2f, 1), Pic("🏷️", 460, 60, 230).Moves(-460, 100, .5f, 1), Pic("🪁", -680, -160, 460), Pic("tea", 680, -200, 430))),
            ("owl tired", "Help us, please!", View(Place.Museum, Mood.Evening, 1.2f, Friend("owl", -330, Pose.Beg, 1.7f, -470), Pic("🏷️", 180, -250, 300), Pic("🏷️", 420, -230, 330), Pic("🏷️", 290, -310, 300), Friend("fox", 740, Pose.Whisper, 1.3f, -440))));
    }

    /// <summary>
    /// Everything hangs on the row number in `six`: the told text, the question, the praise, the
    /// card, its paper and the scene behind it. Add or move a row only as a whole, and with it the
    /// colour in `papers`.
    /// </summary>
    public Node V5()
    {
        (string Word, string Others, Sprite Picture, string Told, string Line, string Said, Node Page, Node Then)[] six =
        [
            ("paper", "silk, compass", Paper, "Paper was invented about two thousand years ago.", "You're holding a letter. What's it made of?", "And it weighs less than a kiss.",
                View(Place.Library, Mood.Evening, 1.6f, Friend("owl", -500, Pose.Explain, 1.65f, -480), Pic(Paper, 330, 0, 860)),
                Lane(Mood.Day, 1.6f, Friend("pip", -430, Pose.Hold, 1.8f, -520, "💌"), Pic("💕", 200, 160, 460).Bobs(0, 50, .3f))),
            ("compass", "porcelain, paper", Spoon, "The first compass was a spoon on a plate, and it pointed south.", "It was a spoon, but nobody ate with it.", "It always pointed south, even at lunch.",
                Lane(Mood.Evening, 1.4f, Friend("owl", -580, Pose.Point, 1.6f, -480).FacingRight(), Pic(Spoon, 320, 0, 860)),
                Lane(Mood.Evening, 1.6f, Friend("bear", -600, Pose.Hold, 1.5f, -470, "🍲").Feels(Feeling.Hungry), SouthPlate(140, 30, 1.25f), Pic("🥄", 140, 92, 362).Turns(-405, .2f, 1.2f))),
            ("printing", "fireworks, silk", Printing, "Printing is thirteen centuries old. One block, a hundred pages!", "Nobody wanted to write the same page a hundred times.", "One block did it before dinner.",
                View(Place.Shop, Mood.Evening, 1.6f, Friend("owl", -540, Pose.Clap, 1.65f, -480), Pic(Printing, 320, 0, 860)),
                View(Place.Shop, Mood.Night, 1.8f, [Friend("zarir", -640, Pose.Laugh, 1.5f, -480), Pic(Block, 170, -190, 520).Mirrored().Bobs(0, 70, .1f),
                    // Pages rain down on everybody.
                    .. new[] { (-640f, 330f), (-330, 60), (-60, 330), (200, 200), (430, 340), (-350, -330), (420, -330), (-120, -60) }.Select((at, i) => Pic(Printed, at.Item1, 800, 250).Turned(i * 31 % 40 - 20).Moves(at.Item1, at.Item2, .1f + i * .12f, .6f))])),
            ("fireworks", "printing, porcelain", Fireworks, "Fireworks were first made to say \"boo\" to bad luck.", "They paint the night sky and say \"bang\".", "Happy New Year! Bear is under the table.",
                Lane(Mood.Night, 1.3f, Firework(60, 200, 760, "#FF7A9C"), Firework(620, 240, 640, "#7FD8FF", .5f), Friend("owl", -560, Pose.PointUp, 1.5f, -480)),
                View(Place.Garden, Mood.Night, 1.5f, Firework(-560, 300, 560, "#FFD25E"), Firework(200, 300, 560, "#FF7A9C", .4f), Friend("bear", -200, Pose.SitOnTheGround, 1.2f, -430).Feels(Feeling.Scared), Table(-200, -450, 1200, 590))),
            ("silk", "paper, printing", "silk-scarf", "For a long time only China knew how to make silk.", "A worm made it, and a queen wore it.", "The worm has never asked for it back.",
                Lane(Mood.Day, 1.6f, Friend("owl", -600, Pose.Hush, 1.5f, -470), Friend("👸🏻", 240, Pose.Hold, 1.18f, -460, "silk-scarf")),
                Lane(Mood.Evening, 1.8f, Friend("👸🏻", -520, Pose.Clap, 1.12f, -460), Pic(Worm, 200, -130, 640), Pic("👑", 30, 200, 220))),
            ("porcelain", "compass, fireworks", Bowl, "In English porcelain has a second name: china!", "You can nearly see the light through this bowl.", "Please, Panda, put it down. Slowly!",
                View(Place.Kitchen, Mood.Evening, 1.7f, Friend("owl", -580, Pose.Beg, 1.5f, -470), Carrier(260, Pose.Carry, 1.7f, -510)),
                View(Place.Museum, Mood.Evening, 1.6f, Friend("owl", -600, Pose.Mouth, 1.5f, -470), Carrier(150, Pose.Walk, 1.15f, -440))),
        ];
        const string wrong = "Look at the shadow. What does it show?";
        // Split needs the space, too: "silk, compass" gives two words, "silk,compass" only one.
        // The arrays matter because rows is read three times, for itemObjs, items and the scene. A
        // lazy Select would build new boards at each reading, and the script would hold boards
        // that aren't on the stage.
        Node[][] rows = [.. six.Select((s, i) => Boards(s.Word, Among(s.Word, i, s.Others.Split(", "))).ToArray())];
        // itemObjs and items are flattened from rows in the same way, so entry k of one belongs to
        // entry k of the other, and each item is identified by its board's name. Lacks wants at
        // least as many ansText lines as problems.
        var part = new C12_L15_V5
        {
            sectionText = [.. six.Select(s => s.Told)],
            sectionClip = Spoken(six.Select(s => s.Told), "owl"),
            problems = [.. six.Select(s => Ask(s.Line, s.Word))],
            ansText = [.. six.Select(s => s.Said)],
            ansAudio = Spoken(six.Select(s => s.Said)),
            wrongtxt = wrong,
            wrong_answer = Spoken(wrong),
            itemObjs = [.. rows.SelectMany(row => row)],
            items = [.. rows.SelectMany(row => row).Select(b => new TapItem { _identifier = b.Name })],
        };
        // The friends play with shadows. When the screen turns away, somebody behind it uses the thing.
        const float wide = 1920, high = 1080;
        // Read as papers[i], one for each row of `six`. A seventh row without a seventh colour
        // would throw while the scene is built.
        Color[] papers = ["#FFE9A8", "#FFD9B8", "#E9DCFF", "#FFE0E6", "#DDF3D6", "#D6ECFF"];
        // Goes from back to front: room, frame, paper, light with the shadow, curtains. The room
        // is 2 larger on each side than the card, so no gap shows at the edge. The light group has
        // the paper's size and its corner radius of 20, so the mask cuts the shadow off where the
        // paper ends.
        static Node Screen(Sprite thing, Color paper) => AsOne(
            Box(0, 0, 1924, 1084, 0, "#6B3F5E", "#3E2440"),
            Plank(-150, 70, 1330, 850), Box(-150, 70, 1270, 790, 20, paper.Lighter(.5f), paper),
            Group("light", -150, 70, 1270, 790, new Mask { Radius = 20 }, Pic("soft light", 0, 60, 1300), Box(0, -330, 22, 400, 8, "#00000050"), ShadowOf(thing, 660).At(0, 30)),
            Stretched("scenery/velvet", -900, 40, 330, 1200), Stretched("scenery/velvet", 930, 40, 330, 1200).Mirrored());
        // The script finds a card as Panel["cards"][questionNum], so that group keeps its name and
        // holds the cards in question order. The scene with the thing in use lies behind the card
        // and the word boards in front. A card's "face" is empty, so turning it over uncovers the
        // scene. Compass and printing have shadows of their own; the other four use the row's
        // picture.
        return On(Place.LivingRoom, Scene(part,
        [
            .. six.Select((s, i) => i == 0 ? s.Page : Later(s.Page)),
            Later(Group("panel", 0, 0, 0, 0,
            [
                WithEachQuestion(six.Select(s => s.Then)),
                Group("cards", 0, 0, 0, 0, six.Select((s, i) => Later(Group(s.Word, 0, 0, wide, high,
                    Group("back", 0, 0, wide, high, Screen(s.Word switch { "compass" => SpoonsShadow, "printing" => PrintsShadow, _ => s.Picture }, papers[i])),
                    Later(Group("face", 0, 0, wide, high)))))),
                WithEachQuestion(rows.Select(row => AsOne(row))),
            ])),
        ]));
    }

    /// <summary>
    /// Six told steps, then four questions about them. Bench lists the printer, then the table
    /// edge, then the things, so whoever works there stands behind the table and the things lie in
    /// front.
    /// </summary>
    public Node V6()
    {
        static Node Workshop(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Shop, hour, zoom, with);
        // At the table, with all that printing needs.
        static Node Bench(float zoom, Node printer, params IEnumerable<IPiece?> things) => Workshop(zoom, Mood.Evening, [printer, TableEdge(-270), .. things]);
        // The places count on the stage and not from Bear: for -360, -60 the spots are at (-450,
        // 40), (-260, -60) and (-360, -160). When Bear moves, the x given here must move with him.
        static Node Spots(float x, float y) => AsOne(Oval(x - 90, y + 100, 84, 70, "#141821"), Oval(x + 100, y, 110, 84, "#141821"), Oval(x, y - 100, 76, 60, "#141821"));
        (string Who, string Line, Node Page)[] told =
        [
            ("zarir proud", "I've invented printing!", Page(Place.Shop, Friend("zarir", -260, Pose.Carry, 1.75f, -520, Printing), Friend("owl", 560, Pose.Listen, 1.45f, -470))),
            ("owl", "You're thirteen centuries late.", Workshop(2, Mood.Day, Friend("owl", -360, Pose.Shoulders, 1.8f, -520), Friend("zarir", 470, Pose.Head, 1.55f, -480).Feels(Feeling.Surprised))),
            ("zarir effort", "First you cut the word into wood.", Bench(1.5f, Friend("zarir", -420, Pose.Point, 1.7f, -500).FacingRight(), Pic(Block, 330, 0, 660), Pic("chisel #8A93A8", 60, 230, 300).Turns(20, .3f, .4f).Turns(-10, .8f, .4f))),
            ("bear happy", "Then you put ink on it, and on nothing else.", Bench(1.8f, AsOne(Friend("bear", -360, Pose.Hold, 1.65f, -500, InkBrush), Spots(-360, -60), Oval(-440, 310, 80, 60, "#141821")), Pic(Block, 430, -20, 600), AsOne(Text("FREE", 170, 430, 65, 470, color: "#141821", weight: 800), Text("TEA", 170, 430, -95, 470, color: "#141821", weight: 800)).Comes(.6f))),
            ("panda effort", "Now put the paper on top. Press!", Bench(1.4f, Friend("panda", -420, Pose.Push, 1.6f, -480).AtIt(), Pic(Block, 380, -40, 560), Pic(Paper, 380, 430, 600).Turned(-90).Moves(380, 130, .3f, 1))),
            ("zarir surprised", "What language is this?", Workshop(1.7f, Mood.Evening, Friend("zarir", -560, Pose.Head, 1.6f, -480), Pic(Free, 300, 40, 1000))),
        ];
        // Each page has one Spot and two Others, and the Spot's name is the answer, letter for
        // letter. The function at its end builds the scene for the right answer; it ignores the
        // thing it is given, because the scene is drawn afresh.
        QuestionPage[] asked =
        [
            new("<by=mei>What did Zarir cut the letters into?", "block", Bench(1.4f, Friend("zarir", -640, Pose.Think, 1.5f, -470), Other("ink", Ink, -130, -110, 430),
                Other("mirror", "🪞", 750, -90, 430), Spot("block", Block, 310, -110, 450, _ => Workshop(1.8f, Mood.Night, Pic("soft light", 300, 60, 1100), Pic(Block, 330, -20, 900), Friend("zarir", -460, Pose.Hold, 1.7f, -500, "chisel #8A93A8").Feels(Feeling.Proud))))),
            new("What's black and loves Bear's fur?", "ink", Bench(1.7f, Friend("bear", -620, Pose.Shrug, 1.5f, -480), Other("paper", Paper, -130, -90, 430), Other("mirror", "🪞", 300, -90, 430),
                Spot("ink", Ink, 730, -110, 430, _ => Workshop(1.9f, Mood.Day, Friend("bear", -160, Pose.Cheer, 1.8f, -520), Spots(-160, -90), Oval(-260, 340, 110, 84, "#141821"), Pic(Ink, 560, -190, 520))))),
            new("What was on top when Panda pressed?", "paper", Bench(1.2f, Friend("panda", -660, Pose.Think, 1.5f, -470),
                Other("ink", Ink, 300, -110, 430), Other("block", Block, 730, -110, 430), Spot("paper", Paper, -130, -90, 430, _ => Bench(1.6f, Friend("panda", -460, Pose.Push, 1.6f, -480).AtIt(), Pic(Paper, 360, 0, 860).Turned(-80))))),
            new("How can you read \"FREE TEA\" on his page?", "mirror", Bench(1.5f, Friend("zarir", -660, Pose.Hold, 1.4f, -300, Free), Other("block", Block, -130, -110, 430),
                Other("ink", Ink, 760, -110, 400), Spot("mirror", "🪞", 320, -80, 480, _ => Workshop(1.6f, Mood.Evening, Pic("🪞", 60, 40, 1060).Floating(), Text("FREE", 160, 60, 130, 480, weight: 800), Text("TEA", 160, 60, -20, 480, weight: 800),
                    Friend("zarir", -640, Pose.Drink, 1.5f, -470, "tea"), Friend("owl", 740, Pose.Drink, 1.5f, -470, "tea"))))),
        ];
        var part = new IntroBtnQuiz_C12_L15();
        // These pages are put together without AskOnPages, so the loop ties their spots to the
        // script. `asked` is an array, so they are the same spots that go on the stage below; a
        // lazy list would make new ones there.
        foreach (var spot in asked.SelectMany(page => page.Spots)) spot.Calls(part.buttonCallBack);
        // First makes the pages count from after the told lines: with six of them, numbered from
        // 0, the four pages go with 6 to 9. A fixed number would put them out of step as soon as a
        // line is added. Questions and pages both come from `asked`, which keeps them paired.
        return part.Asks(told, [new Approach { Enough = 0 }, AsOne([new TurnsWithQuestions { First = told.Length }, .. asked.Select(a => Later(a.Page))])], [], [.. asked.Select(a => (a.Line, a.Answer, "", ""))]);
    }
}
