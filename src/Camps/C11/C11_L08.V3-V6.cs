/*
 * Builds four exercises on "if" sentences as trees of nodes: a missing word to fill in, a picture
 * dialogue, a matching game of causes and effects, and sentences that put themselves together. V3
 * to V6 don't call one another; each returns one finished Node. V3, V5 and V6 start from a table
 * of rows and derive problems, cards, clips and pages from it by index, so the order of rows is
 * what keeps text, sound and picture together. The parts and components created here, such as
 * C11_L08_V5 with ThreeAtATime and BothFound, then run the scene and find nodes by position, name
 * or reference.
 */
namespace Kestova.Camps;

// What happens if …? Sentences say it, and it happens, mostly to Bear.
public sealed partial class C11_L08
{
    /// <summary>
    /// A row holds the sentence with its missing word in brackets, the sentence as it is read after
    /// a right answer, and the pictures before and after. The bracketed word serves as answer, card
    /// identifier and label alike, so no two rows may miss the same word.
    /// </summary>
    public Node V3()
    {
        // Called once for each of the two candle pictures, so that both have nodes of their own.
        // Cake and candle stand at the same place in both, and the flame at 230, 290 is set to sit
        // above the candle at 230, 110: move one and the others must follow.
        static Node Wax() => AsOne(Pic("🧁", 230, -170, 460), Box(230, 110, 70, 200, 16, "#FF9EC4", "#F27FAE"));
        (string Sentence, string Said, Node Before, Node After)[] lines =
        [
            ("If you drop a rubber ball, it [bounces].", "If you drop a rubber ball, it bounces.",
                View(Place.Playground, Mood.Day, 1.3f, Friend("mouse", -330, Pose.Carry, 1.8f, Feet, holds: "🏀"), Bear(380, Pose.Stand)),
                View(Place.Playground, Mood.Day, 1.3f, Friend("mouse", -330, Pose.Mouth, 1.8f, Feet), Bear(380, Pose.Laugh), Pic("🏀", 380, 310, 240).Bobs(0, 70, .1f, .4f).Bobs(0, 70, 1, .4f))),
            ("If a bubble meets a cactus, it [bursts].", "If a bubble meets a cactus, it bursts.",
                View(Place.Desert, Mood.Day, 1.3f, Pic("🌵", 420, -60, 680), Bear(-620, Pose.Mouth).FacingRight(), Friend("mouse", -60, Pose.Cheer, .95f, -120).Floating().Meant(), Pic("blue bubble", -60, 90, 560)),
                View(Place.Desert, Mood.Day, 1.3f, Pic("🌵", 420, -60, 680), Bear(-620, Pose.Laugh), Pic("blue splash", -40, 80, 640), Friend("mouse", -60, Pose.SitOnTheGround, 1.35f, Feet).Feels(Feeling.Surprised))),
            ("If you light a candle, it [burns].", "If you light a candle, it burns. Happy birthday, notebook!",
                View(Place.Kitchen, Mood.Evening, 1.4f, Friend("mum", -320, Pose.Point, 1.25f, Feet).FacingRight(), Wax()),
                View(Place.Kitchen, Mood.Night, 1.4f, Pic("soft light", 230, 180, 1100), Bear(-320, Pose.Clap).Feels(Feeling.Sings), Wax(), Pic("🔥", 230, 290, 200))),
            ("If a plate falls on the floor, it [breaks].", "If a plate falls on the floor, it breaks.",
                View(Place.Restaurant, Mood.Day, 1.3f, Friend("panda", -300, Pose.Cheer, 1.35f, Feet).Feels(Feeling.Scared), Pic("plate", 160, 130, 400).Turned(-25)),
                View(Place.Restaurant, Mood.Day, 1.3f, Friend("panda", -300, Pose.Head, 1.35f, Feet).Feels(Feeling.Surprised), Pic("broken-plate", 260, -190, 480))),
            ("If you leave butter in the sun, it [melts].", "If you leave butter in the sun, it melts.",
                View(Place.Garden, Mood.Day, 1.3f, Pic("☀️", -520, 270, 320), Pic("🧈", 60, -120, 760)),
                View(Place.Garden, Mood.Day, 1.3f, Pic("☀️", -520, 270, 320).Grows(1.3f, 0, 1), Oval(60, -360, 1100, 190, "#FFE36E", "#F7C63C"), Bear(60, Pose.Eat).PutsOn("🕶️"))),
            ("If honey gets on your hands, everything [sticks].", "If honey gets on your hands, everything sticks.",
                View(Place.Forest, Mood.Day, 1.3f, Friend("bear", -250, Pose.Hold, 1.4f, Feet, holds: "🍯").Feels(Feeling.Yummy), Friend("rabbit", 380, Pose.Wave, 1.3f, Feet)),
                View(Place.Forest, Mood.Day, 1.3f, Together("bear", Pose.ShakeHands, "rabbit", 0, 1.35f, Feet), Pic("🍯", -620, -230, 320))),
        ];
        var book = SentenceBook.Subtitled;
        var (seen, written) = book.Written([.. lines.Select(l => (l.Sentence, l.Before))]);
        string[] words = [.. lines.Select(l => SentenceScenes.Found(l.Sentence))];
        // The replacement looks for the word in brackets together with the full stop behind it, so
        // the gap has to end its sentence: "it [bounces]." becomes "it …". A bracketed word
        // elsewhere would stay visible in the question and give the answer away.
        var part = new C11_L08_V3
        {
            _desc_string = "Fox spilled his milk on the notebook! Which words are missing?",
            problems = [.. lines.Zip(words, (line, word) => Ask(line.Sentence.Replace($"[{word}].", "…", StringComparison.Ordinal), word))],
            cards = [.. lines.Zip(words, (line, word) => new Card { _identifier = word, _rightdescription = line.Said, _rightaudio = Spoken(line.Said) })],
            cardTransList = book.Cards(words, atOnce: 3),
        };
        // Set after the initializer because it reads the part's own text; what is heard and what
        // is written at the start then can't drift apart.
        part._desc_clip = Spoken(part._desc_string, "mei");
        // A candle melts while it burns, and a bubble that bursts is broken: these never lie beside each other.
        int[][] others = [[1, 2], [2, 4], [0, 3], [4, 5], [5, 0], [0, 1]];
        // Row i of the table above names the two wrong words beside the right word i. For question
        // 0 that is 0 with 1 and 2: "bounces" beside "bursts" and "burns". Three words lie there
        // at a time, and that number must agree in three places: the pairs plus the right word,
        // atOnce for the cards, and the places taken from Words(3). A new sentence needs a row
        // here too.
        var few = new AFewAtATime { things = part.cardTransList, now = [.. others.Select((two, i) => string.Join(',', Among(i, i, two)))], places = book.Words(3).At };
        // The part needs its panel before the scene is made, since the same node is also put among
        // the scene's children below. Instruct shows it together with the start page, so the words
        // can be seen while the instruction is read.
        part.PanelTrans = Later(Group("words", 0, 0, 0, 0, [few, .. part.cardTransList]));
        // The sentence groups come first, in the order of the questions. The start page can stand
        // behind them because C11_L08_V3 looks it up by its name "start"; rename it and Lacks
        // reports it missing.
        return On(Place.Paper, Scene(part,
        [
            .. lines.Select((line, i) =>
            {
                var (before, after, sentence) = (seen[i], Later(book.Picture(line.After)), written[i]);
                // The group around them is what is put off with Later. Picture and sentence are
                // switched on inside it, so that they are there as soon as the group is shown,
                // while the second picture still waits.
                before.Show();
                sentence.Show();
                // The answer is laid beside the sentence in the group, not inside it, so the gap's
                // place within the sentence has to be added to the sentence's own place.
                var gap = sentence.Position + sentence["gap"].Position;
                return Later(Group($"line {i + 1}", 0, 0, World.Width, World.Height,
                    before,
                    after,
                    sentence,
                    Later("answer", Text("", SentenceBook.Letters, gap.X, gap.Y, 400, color: Color.Green.Darker(.3f), weight: 800)
                        .With(new ComesAlive { Waits = before, Does = after, Stays = false }))));
            }),
            Later("start", View(Place.Paper, 1, 0, 0,
                Friend("fox", -480, Pose.Head, 1.75f, -560).Feels(Feeling.Shy),
                Pic("spilt milk", 110, -90, 800))),
            part.PanelTrans,
        ]));
    }

    /// <summary>
    /// The pictures build on one another, so the lines can't be reordered freely. Zarir holds the
    /// magnet in the first two, Fox from the third on; the pan that comes flying there is still
    /// with them at the end, and the pot Mum asks for already floats beside Fox.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Kitchen, Mood.Evening, 1.4f, Friend("fox", -430, Pose.Laugh, 1.25f, Feet), Bear(160, Pose.Cheer, 1.35f), Spoons(160, 60, 260), Friend("zarir", 680, Pose.Clap, 1.1f, Feet)),
        ("zarir proud", "I'm a magician. Spoons, come to me!",
            View(Place.Kitchen, Mood.Day, 1.3f, Friend("zarir", -420, Pose.Hold, 1.45f, Feet, "🧲"),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic("🥄", 900, -100 + i * 170, 300).Moves(60 + i * 60, -60 + i * 130, .2f + i * .2f, .8f))),
                Friend("fox", 680, Pose.Mouth, 1.1f, Feet).Feels(Feeling.Surprised))),
        ("fox surprised", "They stick together! Let's try it with pans!",
            View(Place.Kitchen, Mood.Day, 1.8f, Friend("fox", -470, Pose.Point, 1.45f, Feet).FacingRight(), Friend("zarir", 330, Pose.Hold, 1.5f, Feet, "🧲").Feels(Feeling.Proud), Spoons(330, -60, 360))),
        ("zarir", "What happens if you walk through the kitchen?",
            View(Place.Kitchen, Mood.Day, 1.2f, Friend("fox", -200, Pose.Hold, 1.4f, Feet, "🧲").Feels(Feeling.Happy), Friend("zarir", 500, Pose.Beckon, 1.25f, Feet), Pic("frying-pan", -900, 60, 300).Moves(-430, -60, .3f, 1.2f))),
        ("fox effort", "Nothing. It's very … heavy …",
            View(Place.Kitchen, Mood.Day, 1.6f, Friend("fox", -60, Pose.Carry, 1.4f, Feet, "🧲").Feels(Feeling.Effort),
                Pic("frying-pan", -370, -60, 400).Moves(-300, -90, .1f, .3f), Pic("pot", 320, -160, 430).Floating(), Pic("fork", 260, 160, 330).Turned(40),
                Pic("🥄", -300, 190, 300))),
        ("mum worried", "Where's my soup pot?",
            View(Place.Kitchen, Mood.Evening, 1.3f, Friend("mum", -480, Pose.Shrug, 1.35f, Feet), Friend("fox", 330, Pose.Hold, 1.25f, Feet, "🧲").Feels(Feeling.Shy), Pic("pot", 560, -190, 340).Floating(), Pic("frying-pan", 130, -160, 330))),
        ("fox shy", "We stick together, Mum. All of us!",
            View(Place.Kitchen, Mood.Evening, 1.5f, Friend("mum", -420, Pose.Laugh, 1.2f, Feet), Friend("fox", -60, Pose.Hold, 1.2f, Feet, "🧲").Feels(Feeling.Shy),
                Bear(330, Pose.Hug, 1.2f).Feels(Feeling.Happy), Pic("pot", 330, 320, 300), Friend("zarir", 700, Pose.Laugh, 1.1f, Feet),
                Pic("frying-pan", 560, -180, 260))));

    // One experiment at a time. First its beginning is looked for, and then its ending.
    public Node V5()
    {
        // Within V5 this hides the Bear that V3 and V4 call with the place first. Here the pose
        // comes first, and a bear without a place stands at 300.
        static Node Bear(Pose does, float x = 300, float size = 1.1f) => Friend("bear", x, does, size, Feet);
        static Node Wall() => AsOne(InRows(6, 2, 235, 235, -790, -160).Select(at => Pic("🧱", at.X, at.Y, 262)));
        (string If, string Then, string Line, string Reply, Node Before, Node After)[] trials =
        [
            ("you kick a ball at a wall", "it bounces back", "Jun is playing football in front of the house.", "If you kick a ball at a wall, it bounces back.",
                View(Place.Street, Mood.Day, 1.3f, Wall(), Pic("⚽", -180, -310, 190).Turns(-360, .2f, 1.2f).Moves(-240, -310, .2f, 1.2f), Friend("jun", 130, Pose.Run, 1.15f, Feet), Bear(Pose.Stand, 640)),
                View(Place.Street, Mood.Day, 1.3f, Wall(), Friend("jun", 130, Pose.Head, 1.3f, Feet).Feels(Feeling.Surprised), Bear(Pose.Laugh, 640, 1.3f), Pic("⚽", -500, -60, 240).Moves(640, 380, .1f, .5f).Bobs(0, 60, .8f))),
            ("you drop an egg", "it breaks", "Mouse's breakfast is rolling off the table.", "Now it's Bear's breakfast.",
                View(Place.Kitchen, Mood.Day, 1.4f, Table(-300, Feet, 800, 240), Friend("mouse", -500, Pose.Push, .95f, -160).AtIt().FacingRight(), Pic("🥚", -60, -40, 260).Moves(60, -40, .3f, 2), Friend("bear", 470, Pose.SitOnTheGround, 1.25f, Feet).Feels(Feeling.Asleep)),
                View(Place.Kitchen, Mood.Day, 1.4f, Table(-300, Feet, 800, 240), Friend("mouse", -430, Pose.Mouth, 1.2f, -160).Feels(Feeling.Surprised), Bear(Pose.Cheer, 440, 1.4f).Feels(Feeling.Yummy).OnFace(Pic(Broken, 0, 0, 0), -.3f, .6f))),
            ("a water balloon falls", "it bursts", "I can't hold this any longer.", "Splash! Bear doesn't need a bath today.",
                View(Place.Garden, Mood.Evening, 1.3f, Friend("rabbit", -420, Pose.Carry, .98f, Feet, "water balloon").Feels(Feeling.Effort), Friend("bear", 330, Pose.SitOnTheGround, 1.25f, Feet).Feels(Feeling.Asleep)),
                View(Place.Garden, Mood.Evening, 1.3f, Friend("rabbit", -480, Pose.Mouth, 1.2f, Feet).Feels(Feeling.Surprised), Pic("blue splash", 300, 0, 980).Floating(),
                    Friend("bear", 300, Pose.SitOnTheGround, 1.6f, Feet).Feels(Feeling.Surprised))),
            ("a glass falls over", "the milk spills", "The cat is walking across the breakfast table.", "She did that on purpose!",
                View(Place.Restaurant, Mood.Day, 1.5f, Table(0, Feet, 1200, 230), Friend("🐈", -330, Pose.Walk, 1.1f, -170).FacingRight(), Pic("🥛", 230, 10, 360)),
                View(Place.Restaurant, Mood.Day, 1.5f, Table(-100, Feet, 1200, 300), Oval(60, -100, 720, 90, milk, "#DCE6F2"), Pic("🥛", 240, -10, 360).Turned(85),
                    Friend("🐈", -390, Pose.Bow, 1.4f, -100).FacingRight().Feels(Feeling.Yummy), Bear(Pose.Beg, 720, 1.2f))),
            ("a magnet meets a nail", "they stick together", "All Dad's tools are lying on the floor.", "Now they're best friends.",
                View(Place.Room, Mood.Day, 1.4f, Friend("dad", -560, Pose.Point, .93f, Feet).FacingRight(), Pic("🧲", -100, -160, 420), Pic("nail", 330, -200, 360), Pic("🔧", 690, -200, 360)),
                View(Place.Room, Mood.Day, 1.4f, Friend("dad", -430, Pose.Laugh, 1.3f, Feet), Bear(Pose.Cheer, 330, 1.35f), Pic("🧲", 330, -40, 330), Pic("nail", 230, -270, 260), Pic("🔧", 440, -270, 260))),
        ];
        // Beside each lies what can't happen there, too.
        string[] results = ["it breaks", "they stick together", "it bursts", "the milk spills", "it bounces back"];
        // Causes keep the order of the trials, effects that of results, which is a ring:
        // ThreeAtATime hangs the right card with its two neighbours. For the kicked ball, "it
        // bounces back" is number 4, so its neighbours are (4 + 1) % 5 = 0, "it breaks", and (4 +
        // 4) % 5 = 3, "the milk spills". Reordering results changes the wrong endings, and one
        // that also fits would be unfair.
        Node[] causes = [.. trials.Select(t => Sign(t.If, "#FFE3B0"))], effects = [.. results.Select(text => Sign(text, "#CFE8FF"))];
        // Kept in an array because two places need the same nodes: BothFound shows the page once
        // both cards are marked, and the last group of the scene holds it in a wrapper, which
        // leaves the page's own visibility to BothFound.
        Node[] after = [.. trials.Select(t => Later(t.After))];
        // Cards and nodes must have the same order, with the five causes first: the part takes the
        // first half of the list as one side, so after a card from 0 to 4 only 5 to 9 can be
        // tapped. An answer is both texts joined by a comma, so the texts themselves must contain
        // none. Each ending must also stand in results letter for letter, or the lookup for
        // BothFound gives -1 and building the scene fails.
        var part = new C11_L08_V5
        {
            problems = [.. trials.Select(t => Ask(t.Line, $"{t.If},{t.Then}"))],
            rightTexts = [.. trials.Select(t => t.Reply)],
            cards = [.. trials.Select(t => t.If).Concat(results).Select(text => new Card { _identifier = text })],
            cardTransList = [.. causes, .. effects],
        };
        // With a clip the reply is read after a right pair. Without one, CorrectAnswer would
        // briefly show the child with the question's number instead, and the children of this
        // scene aren't ordered for that.
        part._rightClips = Spoken(part.rightTexts);
        return On(Place.SchoolYard, Scene(part,
        [
            WithEachQuestion(trials.Select(t => t.Before)),
            .. part.cardTransList,
            AsOne(new ThreeAtATime { halves = [causes, effects] }),
            .. trials.Select((t, i) => AsOne(new BothFound
            {
                marks = [causes[i]["right"], effects[Array.IndexOf(results, t.Then)]["right"]], before = trials[i].Before, after = after[i],
            })),
            // What happens then fills the stage.
            WithEachQuestion(after.Select(page => AsOne(page))),
        ]));

        // The text is also the node's name, by which ThreeAtATime recognises the right card. The
        // place 0, 0 doesn't matter, as ThreeAtATime sets it in each frame; its step of 625 leaves
        // 25 between signs 600 wide. A longer sign needs a longer step.
        static Node Sign(string text, Color colour) => Group(text, 0, 0, 600, 112,
            new Shape { Color = Color.White, Bottom = colour, Radius = 30, Shadow = 8 },
            RightMark(600, 112),
            Group("face", 0, 0, 590, 112, Text(text, 50, 0, 0, 580, 112, weight: 800)),
            WrongSign(90));
    }

    /// <summary>
    /// The pictures run by the clock, in step with the moving words and the spoken lines. In a
    /// joined sentence the second half appears after 2 + 1 + 3 = 6 seconds, which is when the toast
    /// burns and the listeners start to run. A delay in the table counts from the end of the line
    /// before, not from the start of the page.
    /// </summary>
    public Node V6()
    {
        const float first = 440, second = 440, below = 300;
        // The width decides the name: the whole sentence with 1300 becomes "paper", while the
        // halves, at most 690 wide, are each a "word".
        Node Words(string text, float x, float y, float width, Color? colour = null) =>
            Group(width > 700 ? "paper" : "word", x, y, width, 120, new Shape { Color = colour ?? Color.White, Radius = 40, Shadow = 8, Touchable = false },
                Text(text, 64, 0, 0, width - 40, 120, weight: 800));
        // Has no size and shows nothing; it only marks where MoveTo is to take a word.
        Node Spot(float x, float y) => Group("spot", x, y, 0, 0);

        // "If" goes to the front, and the second sentence to the end.
        Node Joined(Backdrop here, string one, string other, string whole, params IEnumerable<Node> seen)
        {
            // The spots follow from the widths. The first sentence, 560 wide at -60, reaches from
            // -340 to 220. "If", 130 wide at -420, ends at -355 in front of it, and the second
            // sentence, 520 wide at 500, begins at 240 behind it. Change a width and the spots
            // have to move too.
            var moves = new C11_L08_V6_0
            {
                trans0 = Words("If", -900, first, 130, Color.Yellow),
                trans1 = Words(one, -60, first, 560),
                trans2 = Words(other, 1200, first, 520),
                pos0 = Spot(-420, first),
                pos1 = Spot(500, first),
                pos2 = Spot(110, second),
                pos3 = Spot(-300, second),
            };
            // 12.5 is the length of MoveText in C11_L08_V6_0: 2 + 1 + 3 + 1.5 + 3 + 2 seconds. The
            // whole sentence then comes just as the pieces are hidden; a changed pause there must
            // be changed here as well.
            return Whole(here, moves, [moves.trans1, moves.trans2, moves.trans0], [moves.pos0, moves.pos1, moves.pos2, moves.pos3], whole, 12.5f, seen);
        }

        // The whole sentence is added last, so that it lies over the pieces, of which the small
        // word is never hidden. Its height depends on the place: in the classroom the halves end
        // at 300, elsewhere at 440. A joined sentence set in the classroom would therefore get its
        // paper at the wrong height.
        Node Whole(Backdrop here, Component moves, Node[] pieces, Node[] spots, string whole, float at, IEnumerable<Node> seen) => Page(here,
        [
            .. seen,
            .. spots,
            Group("pieces", 0, 0, 0, 0, [.. pieces, moves]),
            Words(whole, 110, here.Place == Place.Classroom ? below : second, 1300, "#D8F5CF").Comes(at),
        ]);

        // The halves change sides: "You get green" goes from 480 to -310, the other from -170 to
        // 380, and both come down to the lower row. MoveText takes 2 + 4 + 3 + 2 = 11 seconds
        // here, the time at which the whole sentence comes on that page.
        var turned = new C11_L08_V6_1
        {
            trans0 = Words("You get green", 480, first, 520),
            trans1 = Words("if you mix blue and yellow", -170, first, 690),
            pos0 = Spot(-310, below),
            pos1 = Spot(380, below),
        };
        (string[] Lines, float[] Delays, Node Page)[] pages =
        [
            (["You heat ice.", "It melts.", "If you heat ice, it melts."], [.5f, 4.5f, 4],
                Joined(new(Place.Snow), "you heat ice,", "it melts.", "If you heat ice, it melts.",
                    Pic("campfire", 620, -170, 420),
                    Friend("fox", -640, Pose.Point, 1.15f),
                    Oval(40, -330, 900, 130, "#8FD9F7", "#4FB2F2").Comes(6.5f),
                    Friend("mouse", 40, Pose.Stand, 1.05f, -320).Feels(Feeling.Surprised).Does(Pose.Cheer, 7.5f),
                    Clear(Pic("🧊", 40, -90, 640).Grows(.2f, 4, 3).Moves(40, -320, 4, 3).Leaves(7)))),
            (["You forget the toast.", "It burns.", "If you forget the toast, it burns."], [.5f, 4.2f, 4],
                Joined(new(Place.CampSite, Mood.Night), "you forget the toast,", "it burns.", "If you forget the toast, it burns.",
                    Friend("bear", -520, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Asleep),
                    Pic("campfire", 330, -190, 460),
                    Pic("toast", 330, 0, 300).Leaves(6),
                    Burnt(330, 0, 300).Appears(6),
                    Pic("smoke", 400, 130, 300).Comes(6).Grows(1.5f, 6.5f, 4),
                    Friend("owl", 780, Pose.Stand, 1.1f).Feels(Feeling.Worried).Does(Pose.Head, 6))),
            (["You mix blue and yellow.", "You get green.", "You get green if you mix blue and yellow."], [.5f, .5f, 5.5f],
                Whole(new(Place.Classroom), turned, [turned.trans1, turned.trans0], [turned.pos0, turned.pos1], "You get green if you mix blue and yellow.", 11,
                [
                    Splashed("panda", -560, "#3D9BFF").Moves(-150, Ground, 6.5f, 1.5f).Leaves(8),
                    Splashed("rabbit", 560, "#FFC93C").Moves(150, Ground, 6.5f, 1.5f).Leaves(8),
                    Oval(0, -340, 1100, 120, "#6FD47E", "#57C568").Comes(8),
                    Splashed("panda", -170, "#57C568").Does(Pose.Laugh, 9).Appears(8),
                    Splashed("rabbit", 170, "#57C568").Does(Pose.Cheer, 9).Appears(8),
                ])),
            (["Fox sings.", "Everybody runs.", "If Fox sings, everybody runs."], [.5f, 4.5f, 4],
                Joined(new(Place.Theatre), "Fox sings,", "everybody runs.", "If Fox sings, everybody runs.",
                    Friend("fox", -420, Pose.Sing, 1.15f, -380),
                    Friend("panda", 790, Pose.Listen, .9f, -250).Does(Pose.Run, 6).Moves(1500, -250, 6.3f, 2.5f),
                    Friend("mouse", 20, Pose.Ears, 1.1f, -330).Does(Pose.Run, 6).Moves(1400, -330, 6.8f, 3),
                    Friend("bear", 380, Pose.Ears, 1.1f, -480).Does(Pose.Run, 6).Moves(1500, -480, 6.5f, 3))),
        ];
        // The last line of a page is its whole sentence and serves as the section's content and
        // clip. PlayContent picks the phrase by the section's number, so phrases and pages share
        // one order. Lines and delays are paired until the shorter list ends: with three lines and
        // two delays, the whole sentence would silently go unsaid.
        return On(Place.Classroom, Scene(new PatientLines
        {
            contentList = [.. pages.Select(p => p.Lines[^1])],
            clipList = Spoken(pages.Select(p => p.Lines[^1])),
            phrases = [.. pages.Select((p, i) => new SeparatePhrase { sectionIdx = i, content = p.Lines, delay = p.Delays })],
        }, pages.Select(p => p.Page)));

        // The ice grows, moves and leaves by itself, so the transparency is put on a wrapper
        // around it and stays apart from those changes.
        static Node Clear(Node ice)
        {
            var seen = AsOne(ice);
            seen.Opacity = .6f;
            return seen;
        }

        // Takes the same picture, place and size as the fresh toast, which leaves at the very
        // second this one appears, so the toast seems to blacken where it lies.
        static Node Burnt(float x, float y, float size) => Named("burnt toast", Pic("toast", x, y, size).Lit("#4A3A36"));

        // Whoever has fallen into a pot of paint.
        static Node Splashed(string who, float x, Color paint) => Friend(who, x, Pose.Stand, .92f).Dressed(shirt: paint, trousers: paint, shoes: paint, hands: paint);
    }
}
