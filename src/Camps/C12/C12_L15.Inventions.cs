/*
 * Builds five stages of the lesson, V2 to V6, and returns each as a finished Node: scenes tell how
 * something was invented, and pages ask about it. A method first sets up local helpers and the
 * figures it needs, then lists its scenes and questions, and hands them to a part object made for
 * that stage. A question's text, answer and picture are written side by side, and the arrays that
 * a part wants are derived from such lists, so the order of a list is the order on stage. The five
 * methods don't call each other.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What each of the old inventions does, and what happens to whoever has to live without it.
public sealed partial class C12_L15
{
    /// <summary>Leaves on a tray, and as many silkworms as there is room for.</summary>
    static Node Tray(float x, float y, float size = 1) => Group("tray", x, y, 0, 0,
    [
        Box(0, -60, 900 * size, 330 * size, 60, "#C98E5C", "#A9704A"), Box(0, -50, 830 * size, 270 * size, 40, "#FFF3D6"),
        .. InRows(8, 4, 200 * size, 130 * size, 0, -50).Select((at, i) => Pic("🌿", at.X, at.Y, 190 * size).Turned(i * 47 % 90 - 45).Floating()),
        .. InRows(8, 4, 205 * size, 130 * size, 0, -40).Select((at, i) => Pic(Worm, at.X + i % 3 * 12, at.Y, 270 * size).Floating().Bobs(0, 14, i % 5 * .2f, .3f)),
    ]);

    /// <summary>
    /// Owl's story gives away the first two answers, two thousand years and bark and cloth. The
    /// third, writing, isn't told there; the child has to get it from Mei, who stands on the page
    /// with paper in her hand.
    /// </summary>
    public Node V2()
    {
        // Fixes the place and the hour, so that the scenes differ only in zoom and in who is
        // there.
        static Node School(float zoom, params IEnumerable<IPiece?> with) => View(Place.Classroom, zoom, Mood.Day, with);
        // old and mei are kept in variables because the same node goes onto the page and into an
        // Instead, which names the figure that a new one replaces. A second Friend call would make
        // a different node, and the figure on the page wouldn't be the one named.
        Node old = Friend("grandpa", -560, Pose.Think, 1.15f, -400), pot = Pic("boiling-pot", -60, -80, 760).Floating(), mei = Friend("mei", -420, Pose.Hold, 1.3f, -400, Paper);
        // ToRead takes the right answer and then the choices, so the answer must be spelled
        // exactly like one of them; it stands third, second and first in the three questions. The
        // with expression copies a question and gives the copy its own reply to a wrong choice.
        // LooksFirst ends the chain, although its five scenes come before the questions.
        return AskOnPages(new C12_L15_V2(), Place.Classroom, "owl",
            ToRead("2,000 years", ["20 years", "200 years", "2,000 years"], "How old is paper?", "Yes, about two thousand years.",
                View(Place.Library, 1.3f, Mood.Day, old, Pic(Paper, 40, -30, 720).Floating()),
                new Instead { of = old }, Friend("grandpa", -560, Pose.Head, 1.15f, -400).Feels(Feeling.Surprised), Pic("🎂", 300, -260, 300).Comes(.1f), Pic("🎂", 300, -20, 230).Floating().Comes(.3f), Pic("🎂", 300, 160, 160).Floating().Comes(.5f)) with { Wrong = "Older than Grandpa's grandpa!" },
            ToRead("bark and cloth", ["milk and eggs", "bark and cloth", "sand"], "What was in the pot?", "And a net that had caught its last fish.",
                View(Place.Kitchen, 1.6f, Mood.Day, pot, Friend("bear", -680, Pose.Hold, 1.1f, -400, "pancake")),
                Pic("🪵", -260, 330, 260).Floating().Moves(-130, 190, .1f, .5f), Pic("👕", 100, 380, 260).Floating().Moves(60, 200, .3f, .5f), Pic("🐟", -30, 260, 200).Floating().Moves(360, 60, .6f, .7f)) with { Wrong = "That's Bear's pancake." },
            ToRead("writing", ["writing", "swimming", "frying"], "What was it used for?", "And for wrapping medicine and presents.",
                View(Place.Bedroom, 1.4f, Mood.Day, mei),
                new Instead { of = mei }, Friend("mei", -500, Pose.Write, 1.3f, -400), Pic("🎁", 160, -210, 400).Comes(.4f)) with { Wrong = "Wet paper isn't much good." })
            .LooksFirst(
                ([("mei", "When was paper invented, Owl?")], School(1.6f, Friend("mei", -360, Pose.Hold, 1.35f, -400, PaperBoat), Friend("owl", 400, Pose.Listen, 1.2f, -400))),
                ([("owl", "It was invented about two thousand years ago.")], Lane(Mood.Evening, 1.3f, Friend("owl", -560, Pose.PointUp, 1.2f, -400), Pic("boiling-pot", 130, -110, 640).Floating(), Friend("👨🏻", 620, Pose.Hold, .95f, -400, "🥄"))),
                ([("mei surprised", "What did they make it from?")], School(2, Friend("mei", -460, Pose.Think, 1.4f, -420), Pic("boiling-pot", 330, -90, 760).Floating())),
                ([("owl", "From bark, old cloth and fishing nets. Stir well, and dry it in the sun.")],
                    School(1.3f, Friend("owl", -500, Pose.Hold, 1.3f, -400, "🥄").FacingRight(), Pic("boiling-pot", 160, -140, 600).Floating(),
                        Pic("🪵", 420, 230, 260).Floating().Moves(160, 40, .4f, 1), Pic("👕", -60, 330, 230).Floating().Moves(160, 40, 1.2f, 1), Pic("net", 640, 140, 330).Floating().Moves(160, 40, 2, 1))),
                ([("bear proud", "I've made some!")], School(1.4f, Friend("bear", -260, Pose.Hold, 1.35f, -400, "pancake"), Friend("mei", 300, Pose.Laugh, 1.15f, -400), Friend("owl", 680, Pose.Head, 1, -400))));
    }

    /// <summary>
    /// Three scenes are told, and then five pages mix telling and writing: a told line, a sentence,
    /// a told line and two more sentences. Square brackets mark the two words to write in each
    /// sentence, such as silkworm and leaves in the first.
    /// </summary>
    public Node V3()
    {
        // Made before the scene, because Tells and Writes are called on it while the scene's
        // children are still being listed.
        var part = new C12_L15_V3();
        static Node Lawn(float zoom, params IEnumerable<IPiece?> with) => View(Place.Garden, zoom, Mood.Day, with);
        // One winding of the silk, from -760 to 700 and so across most of the stage. It is used
        // twice, 90 apart, and listed after the house and Fox, so that it runs in front of both.
        static Node Thread(float y) => Stroke("M -760 0 Q -360 160 40 0 Q 420 -160 700 -20", 12, Color.White, "#D9DFEC").At(0, y);
        // The thousand silkworms are three rows of three trays behind one big tray. The rows go
        // from the back, high and small (330, size .28), to the front, low and large (90, size
        // .58), so that near trays cover far ones. The step is 980 times the size and a tray is
        // 900 times the size wide: at .58 that is 568 and 522, which leaves 46 between two trays.
        return On(Place.Garden, Scene(part,
        [
            .. part.Tells(
                ("grandma friendly", "Listen! Can you hear them eat?", Lawn(1.4f, Friend("grandma", -480, Pose.Point, 1.2f, -400).FacingRight(), Pic("🧺", 130, -170, 460), Pic("🍃", 60, 120, 170).Floating().Moves(-60, 330, .2f, 1), Pic("🍃", 200, 130, 150).Floating().Moves(330, 360, .5f, 1), Friend("jun", 640, Pose.Listen, 1.15f, -400))),
                ("jun", "It sounds like rain. Who is it?", Lawn(1.8f, Friend("jun", -300, Pose.Shelter, 1.4f, -410), Pic("🧺", 420, -130, 560))),
                ("grandma happy", "A thousand silkworms at lunch.", Lawn(2, [.. new[] { (330f, .28f), (220, .4f), (90, .58f) }.SelectMany(row => SideBySide(3, 980 * row.Item2).Select(x => Tray(200 + x, row.Item1, row.Item2))), Tray(200, -170, 1), Friend("grandma", -760, Pose.Cheer, 1.1f, -400)]))),
            .. part.Writes(
                ("grandma", "Each one spins a thread that's almost a kilometre long.", "", Lawn(2.4f, Pic(Silkworm, -130, -40, 1150).Floating().Bobs(0, 20, .3f), Stroke("M -560 60 Q -800 300 -330 360 T 300 330 T 960 400", 16, Color.White, "#D9DFEC"))),
                ("", "Finish my sentence, please!", "A [silkworm] eats green [leaves].", Page(Place.Garden, Pic("🌿", 330, -60, 640).Floating(), Pic(Worm, -190, -60, 560).Floating().Bobs(0, 30, .2f))),
                ("jun surprised", "It goes round the house! And round Fox!", "", Lawn(1.1f, Pic("🏠", -360, 20, 760), Friend("fox", 420, Pose.Head, 1.2f, -390).Feels(Feeling.Surprised), Thread(0), Thread(-90))),
                ("", "What's Grandma wearing?", "The [scarf] is made of [silk].", Page(Place.LivingRoom, Friend("grandma", -60, Pose.Clap, 1).Dressed(shirt: "#FFF3D6"), Pic("silk-scarf", -60, -60, 380).Floating())),
                ("", "Now count, and look at Fox!", "A [thousand] silkworms, and only one [hat]!", Page(new Backdrop(Place.Garden, Mood.Evening), Tray(-260, -60, .95f), Pic(Thousand, -260, 330, 360).Floating(), Friend("fox", 520, Pose.Stand, 1, wears: "👒")))),
        ]));
    }

    /// <summary>
    /// Four questions about things in a museum, with a label that says when each was invented and
    /// what for. On each page the Spot carries the question's answer as its name, and two Others
    /// are the wrong choices. Whoever renames an answer has to rename its Spot as well.
    /// </summary>
    public Node V4()
    {
        static Node Hall(float zoom, params IEnumerable<IPiece?> with) => View(Place.Museum, zoom, Mood.Day, with);
        // Only lines[1], the date, is on the upper row at 62. The other three share one place at
        // -62 and would be printed over each other if they were seen together.
        Node[] lines = [.. Enumerable.Range(0, 4).Select(i => Text("", 84, 90, i == 1 ? 62 : -62, 1080, align: Align.Left))];
        // As in V2, each of these is on its page and is also named by the Instead of the right
        // Spot, so the figure changes its pose when the thing is found.
        Node lost = Friend("fox", -700, Pose.Head, .95f, -400), sad = Friend("jun", -700, Pose.PointUp, .95f, -400), tired = Friend("mum", -700, Pose.Stand, .9f, -400).Feels(Feeling.Tired), wet = Friend("🐈", -700, Pose.Sit, 1, -400).Feels(Feeling.Sad);
        (string Line, string Answer, string What, string When, string Where, string For, Node Page)[] asked =
        [
            ("Which thing never loses north?", "compass", "It shows the way.", "more than 2,000 years old", "China", "for finding the way",
                Hall(1.2f, lost, Other("kite", "🪁", -230, -180, 390),
                    Spot("compass", Compass, 240, -180, 390, compass => compass.Turns(360, .1f, .8f), new Instead { of = lost }, Friend("fox", -700, Pose.Run, .95f, -400).FacingRight()), Other("tea", "tea", 700, -190, 360))),
            ("What was used for messages in the sky?", "kite", "It needs wind.", "more than 2,000 years old", "China", "for messages and for fun",
                Hall(1.5f, sad, Other("umbrella", "☂️", -230, -180, 390), Other("compass", Compass, 240, -180, 380),
                    Spot("kite", "🪁", 700, -180, 400, kite => kite.Moves(-450, -60, .1f, .8f), new Instead { of = sad }, Friend("jun", -740, Pose.Fly, .85f, -330), Pic("💌", 700, -180, 200).Floating().Moves(-300, -260, .1f, .8f)))),
            ("What does Mum need before she can speak?", "tea", "It's hot.", "thousands of years old", "China", "first as medicine",
                Hall(1.8f, tired, Spot("tea", "tea", -230, -190, 390, tea => tea.Leaves(.1f), new Instead { of = tired }, Friend("mum", -620, Pose.Drink, .9f, -400, "tea"), Says("Hello!", -240, 0, 360).Comes(.5f)), Other("kite", "🪁", 240, -180, 390), Other("umbrella", "☂️", 700, -180, 380))),
            ("Who has eight thin arms and no legs?", "umbrella", "It opens and closes.", "about 2,000 years old", "China", "for sun and rain",
                Hall(1.3f, wet, Other("tea", "tea", -230, -190, 370),
                    Spot("umbrella", "☂️", 240, -170, 420, umbrella => umbrella.Moves(-700, 40, .1f, .7f), new Instead { of = wet }, Friend("🐈", -700, Pose.Cheer, 1, -400)), Other("compass", Compass, 700, -180, 380))),
        ];
        // The arrays come from the same list as the pages, so one index means one question
        // everywhere: index 2 is tea, with "It's hot.", "thousands of years old", "China" and
        // "first as medicine". The quiz gets the Label out of each text node, not the node, and
        // static_txt_1 to static_txt_4 follow the order of lines.
        var quiz = new C12_L15_V4_quiz
        {
            txt1 = [.. asked.Select(a => a.What)], txt2 = [.. asked.Select(a => a.When)], txt3 = [.. asked.Select(a => a.Where)], txt4 = [.. asked.Select(a => a.For)],
            static_txt_1 = lines[0].Get<Label>(), static_txt_2 = lines[1].Get<Label>(), static_txt_3 = lines[2].Get<Label>(), static_txt_4 = lines[3].Get<Label>(),
        };
        // AskOnPages gets no part here, as it does in V2; By ties the pages that it builds to
        // quiz.
        var sheet = By(quiz, () => AskOnPages(Place.Museum, "owl", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Page))]));
        // The label shows the date beside the hourglass at 62 and the use beside the tools at -62.
        // lines[0] and lines[2] have the same place as lines[3], so Later keeps them out of sight,
        // while the quiz still has all four Labels to write to.
        quiz.Node.Add(Panel("label", 170, 310, 1340, 290, "#FFF6E0", [lines[1], lines[3], Later(AsOne(lines[0], lines[2])), Pic("⏳", -560, 62, 120), Pic("🛠️", -560, -62, 120)]));
        // The sheet is passed ahead of the scenes because any number of scenes can follow it, but
        // on stage the three scenes lead up to the sheet.
        return SteppedTale.Then(new C12_L15_V4(), sheet,
            ("owl", "When was it invented, and what for? Look at the labels!", Hall(1.4f, Pic("chest-of-drawers", 300, -110, 640).Floating(), Friend("owl", -260, Pose.Pull, 1.3f, -400).AtIt(), Pic(Compass, 300, 310, 240).Floating())),
            ("fox happy", "Now they're more interesting.",
                Hall(1.7f, Friend("fox", 0, Pose.Throw, 1.35f, -410, "🏷️"), Pic("🏷️", -460, 200, 230).Floating().Moves(460, 260, .2f, 1), Pic("🏷️", 460, 60, 230).Floating().Moves(-460, 100, .5f, 1), Pic("🪁", -640, -230, 300), Pic("tea", 620, -260, 280))),
            ("owl tired", "Help us, please!", Hall(1.2f, Friend("owl", -260, Pose.Head, 1.35f, -400), Pic("🏷️", 180, -290, 230), Pic("🏷️", 380, -260, 260), Pic("🏷️", 290, -330, 230), Friend("fox", 720, Pose.Whisper, 1, -400))));
    }

    /// <summary>
    /// Six inventions are told page by page and then asked about on cards that show a shadow.
    /// Others holds the two wrong answers. Each of the six words is used there twice and never in
    /// its own row, where it would put the right answer on two boards; a new word has to keep to
    /// that.
    /// </summary>
    public Node V5()
    {
        (string Word, string Others, Sprite Picture, string Told, string Line, string Said, Node Page, Node Then)[] six =
        [
            ("paper", "silk, compass", Paper, "Paper was invented about two thousand years ago.", "You're holding a letter. What's it made of?", "And it weighs less than a kiss.",
                View(Place.Library, 1.4f, Mood.Day, Friend("owl", -460, Pose.Explain, 1.25f, -400), Pic(Paper, 300, -10, 740).Floating()),
                Lane(Mood.Day, 1.3f, Friend("pip", -300, Pose.Hold, 1.35f, -400, "💌"), Pic("💋", 300, 160, 300).Floating().Bobs(0, 50, .3f))),
            ("compass", "porcelain, paper", Spoon, "The first compass was a spoon on a plate, and it pointed south.", "It was a spoon, but nobody ate with it.", "It always pointed south, even at lunch.",
                C12_L20.AtCourt(Mood.Evening, 1.2f, Friend("owl", -560, Pose.Point, 1.15f, -400).FacingRight(), Pic(Spoon, 260, -30, 760).Floating()),
                View(Place.Kitchen, 1.5f, Mood.Day, Friend("bear", -420, Pose.Head, 1.3f, -400), Table(330, -400, 760, 260), Pic("🍲", 480, -20, 300).Floating(), Pic("🥄", 190, 0, 330).Floating().Turns(180, .2f, 1))),
            ("printing", "fireworks, silk", Printing, "Printing is thirteen centuries old. One block, a hundred pages!", "Nobody wanted to write the same page a hundred times.", "One block did it before dinner.",
                View(Place.Shop, 1.3f, Mood.Day, Friend("owl", -560, Pose.Clap, 1.2f, -400), Pic(Printing, 260, -60, 700).Floating()),
                View(Place.Shop, 1.6f, Mood.Evening, [Friend("zarir", -480, Pose.Laugh, 1.2f, -400), .. Enumerable.Range(0, 9).Select(i => Pic(Paper, 120 + i * 60, -190 + i * 45, 330).Turned(i * 31 % 40 - 20).Floating())])),
            ("fireworks", "printing, porcelain", Fireworks, "Fireworks were first made to say \"boo\" to bad luck.", "They paint the night sky and say \"bang\".", "Happy New Year! Bear is under the table.",
                Lane(Mood.Night, 1.2f, Friend("owl", -560, Pose.PointUp, 1.1f, -400), Pic(Fireworks, 260, 130, 700).Floating()),
                View(Place.Garden, 1.3f, Mood.Night, Pic(Fireworks, -560, 230, 460).Floating(), Pic(Fireworks, 560, 230, 460).Floating(), Friend("bear", 0, Pose.SitOnTheGround, .75f, -400).Feels(Feeling.Scared), Table(0, -410, 900, 420))),
            ("silk", "paper, printing", "silk-scarf", "For a long time only China knew how to make silk.", "A worm made it, and a queen wore it.", "The worm has never asked for it back.",
                C12_L20.AtCourt(Mood.Day, 1.2f, Friend("owl", -600, Pose.Hush, 1.15f, -400), Friend("👸🏻", 200, Pose.Clap, .95f, -400), Pic("silk-scarf", 200, -130, 330).Floating()),
                C12_L20.AtCourt(Mood.Day, 1.5f, Friend("👸🏻", -300, Pose.Bow, 1.15f, -400), Pic(Worm, 360, -190, 430), Pic("👑", 240, 60, 170).Floating())),
            ("porcelain", "compass, fireworks", Bowl, "In English porcelain has a second name: china!", "You can nearly see the light through this cup.", "Please, Panda, put it down. Slowly!",
                View(Place.Kitchen, 1.3f, Mood.Day, Friend("owl", -560, Pose.Beg, 1.15f, -400), Carrier(260, Pose.Carry, 1.3f, -400)),
                View(Place.Museum, 1.4f, Mood.Day, Friend("owl", -520, Pose.Mouth, 1.25f, -400), Carrier(200, Pose.Walk, 1.15f, -400))),
        ];
        // One constant serves both the text on screen and the spoken clip, so the two can't drift
        // apart.
        const string wrong = "Look at the shadow. What does it show?";
        // Others is split at a comma and a space, so "silk, compass" gives "silk" and "compass";
        // with the comma alone the words would stay together. ToArray matters, because the boards
        // are used three times below. A lazy sequence could build new nodes each time, and the
        // part would then hold other boards than those on stage.
        Node[][] rows = [.. six.Select((s, i) => Boards(s.Word, Among(s.Word, i, s.Others.Split(", "))).ToArray())];
        // The section and question arrays have six entries each, in the order of six. itemObjs and
        // items are both flattened question by question, so a board and its TapItem share an
        // index, and the item's identifier is the board's name.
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
        // A shadow is on the card's back, and on its face somebody uses the thing.
        const float width = 1290, height = 726;
        // The first told page is there from the start; the other five and the panel with the cards
        // begin hidden. A card has two layers of equal size: the back with the shadow, and the
        // face, which is listed later and so covers the back once it is shown. The photo is 1260
        // wide on a card of 1290, which leaves a white edge of 15 on either side.
        return On(Place.LivingRoom, Scene(part,
        [
            .. six.Select((s, i) => i == 0 ? s.Page : Later(s.Page)),
            Later(Group("panel", 0, 0, 0, 0,
            [
                Group("cards", -200, 10, 0, 0, six.Select(s => Later(Group(s.Word, 0, 0, width, height,
                    Panel("back", 0, 0, width, height, "#FFE9A8", ShadowOf(s.Picture, 600)),
                    Later(Panel("face", 0, 0, width, height, Color.White, Photo(s.Then, 0, 0, width - 30))))))),
                WithEachQuestion(rows.Select(row => AsOne(row))),
            ])),
        ]));
    }

    /// <summary>
    /// Six scenes go through printing, from cutting the block to ink and paper, and four questions
    /// ask for the things that were used. The spots and the turning of the pages are connected by
    /// hand at the end.
    /// </summary>
    public Node V6()
    {
        static Node Workshop(float zoom, params IEnumerable<IPiece?> with) => View(Place.Shop, zoom, Mood.Day, with);
        // Three blots around a point. Spots(-260, -60) puts them at (-340, 30), (-170, -60) and
        // (-260, -150), all on the fur of a bear who stands at -260, so the point has to move
        // along with him. The blot higher up is an Oval of its own.
        static Node Spots(float x, float y) => AsOne(Oval(x - 80, y + 90, 70, 60, "#141821"), Oval(x + 90, y, 90, 70, "#141821"), Oval(x, y - 90, 60, 50, "#141821"));
        // Each figure stands on one question page. Zarir is needed twice: with empty hands for the
        // block, and as reader, with Free in his hands, for the mirror. No Instead names them,
        // since the right Spot brings a whole new scene.
        Node zarir = Friend("zarir", -640, Pose.Think, 1.1f, -400), bear = Friend("bear", -580, Pose.Shrug, 1.1f, -400), panda = Friend("panda", -640, Pose.Think, 1.1f, -400), reader = Friend("zarir", -640, Pose.Hold, 1.1f, -400, Free);
        (string Who, string Line, Node Page)[] told =
        [
            ("zarir proud", "I've invented printing!", Page(Place.Shop, Friend("zarir", -200, Pose.Carry, 1.35f, holds: Printing), Friend("owl", 500, Pose.Listen, 1.1f))),
            ("owl", "You're thirteen centuries late.", Workshop(1.8f, Friend("owl", -300, Pose.Shoulders, 1.4f, -400), Friend("zarir", 400, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised))),
            ("zarir effort", "First you cut the word into wood.", Workshop(1.5f, Table(330, -400, 760, 250), Pic(Block, 330, 70, 440).Floating(), Pic("🔪", 130, 200, 260).Floating().Turns(20, .3f, .4f).Turns(-10, .8f, .4f), Friend("zarir", -330, Pose.Push, 1.2f, -400).AtIt())),
            ("bear happy", "Then you put ink on it, and on nothing else.", Workshop(1.3f, Table(400, -400, 700, 250), Pic(Block, 400, 60, 400).Floating(), Friend("bear", -260, Pose.Hold, 1.35f, -400, "🖌️"), Spots(-260, -60), Oval(-330, 260, 60, 46, "#141821"))),
            ("panda effort", "Then comes the paper. Push!", Workshop(1.6f, Table(330, -400, 760, 250), Pic(Block, 330, 40, 400).Floating(), Pic(Paper, 330, 330, 400).Turned(-90).Floating().Moves(330, 120, .3f, 1), Friend("panda", -300, Pose.Push, 1.2f, -400).AtIt())),
            ("zarir surprised", "What language is this?", Workshop(1.2f, Pic(Free, 260, 20, 820).Floating(), Friend("zarir", -560, Pose.Head, 1.25f, -400))),
        ];
        // The second string has to match the name of that page's Spot: block, ink, paper and
        // mirror. The right thing changes its place among the three from page to page. The lambdas
        // ignore their argument, because they return a full scene and don't move the thing that
        // was found.
        QuestionPage[] asked =
        [
            new("What did Zarir cut the letters into?", "block", Workshop(1.4f, zarir, Other("ink", Ink, -130, -170, 400),
                Other("mirror", "🪞", 740, -170, 400), Spot("block", Block, 320, -170, 420, _ => Workshop(1.8f, Pic(Block, 260, -60, 760), Friend("zarir", -460, Pose.Hold, 1.35f, -400, "🔪").Feels(Feeling.Proud))))),
            new("What's black and loves Bear's fur?", "ink", Workshop(1.7f, bear, Other("paper", Paper, -130, -170, 400), Other("mirror", "🪞", 300, -170, 400),
                Spot("ink", Ink, 720, -170, 400, _ => Workshop(1.5f, Friend("bear", -200, Pose.Cheer, 1.45f, -400), Spots(-200, -90), Oval(-290, 260, 90, 70, "#141821"), Pic(Ink, 430, -230, 380), Pic("🐾", 760, -330, 260))))),
            new("What lay on top when Panda pushed?", "paper", Workshop(1.2f, panda,
                Other("ink", Ink, 300, -170, 400), Other("boot", "👢", 720, -180, 360), Spot("paper", Paper, -130, -170, 400, _ => Workshop(1.6f, Table(300, -400, 900, 250), Pic(Paper, 300, 130, 620).Floating().Turned(-80), Friend("panda", -400, Pose.Push, 1.35f, -400).AtIt())))),
            new("How can you read \"FREE TEA\" on his page?", "mirror", Workshop(1.5f, reader, Other("block", Block, -130, -170, 400),
                Other("ink", Ink, 760, -180, 350), Spot("mirror", "🪞", 320, -150, 460, _ => Workshop(1.3f, Pic("🪞", 60, 40, 980).Floating(), Text("FREE", 150, 60, 130, 480, weight: 800), Text("TEA", 150, 60, -20, 480, weight: 800),
                    Friend("zarir", -640, Pose.Drink, 1.15f, -400, "tea"), Friend("owl", 700, Pose.Drink, 1.15f, -400, "tea"))))),
        ];
        var part = new IntroBtnQuiz_C12_L15();
        // The pages were built before the part existed, so their spots learn only here whom to
        // call. Without this step a tap on them wouldn't reach the part's buttonCallBack.
        foreach (var spot in asked.SelectMany(page => page.Spots)) spot.Calls(part.buttonCallBack);
        // Scenes and questions are counted in one row: the six scenes take 0 to 5, so First is 6
        // and the first question page goes with step 6. Because it is read from told.Length, it
        // stays right when a scene is added. The hidden pages and the list of lines and answers
        // both come from asked and keep the same order.
        return part.Asks(told, [new Approach { Enough = 0 }, AsOne([new TurnsWithQuestions { First = told.Length }, .. asked.Select(a => Later(a.Page))])], [], [.. asked.Select(a => (a.Line, a.Answer, "", ""))]);
    }
}
