/*
 * Builds three of the lesson's activities as finished Node trees: V5 asks riddles about figures
 * dressed as books, V6 is a quiz about Jun's bedtime reading, and V7 asks which author left a mark
 * on a page. Each method lists its questions as data and hands them to a builder, with small local
 * functions drawing whatever several questions share. A question keeps its first picture and its
 * picture for the right answer together, and the second either replaces nodes of the first or adds
 * to them. Cover pictures go by constants such as Cookbook and PaperBird, which Paint in the same
 * class registers beforehand.
 */
using static Kestova.Camps.AnswerOnBoard;

namespace Kestova.Camps;

// Whoever is in a book comes out of it.
public sealed partial class C12_L10
{
    /// <summary>Everybody is dressed as a book, and the right word says which.</summary>
    public Node V5()
    {
        // In the colours of its cover.
        static Node As(string who, Color color, Sprite cover, Pose pose, float size, Sprite? holds = null, float x = -190) => Friend(who, x, pose, size, -410, holds).Dressed(color, color.Darker(.2f), cover);
        // The pot is the front of the open pot turned by 180, so it sits upside down on his head.
        // Its x of -190 is the default x of As, and AsOne ties both together, so one Instead takes
        // bear and pot away at once.
        static Node Bear(Pose pose) => AsOne(As("bear", "#F0833A", Cookbook, pose, 1.3f), Pic("scenery/open pot front", -190, 345, 560).Turned(180));
        // These figures are kept in variables because the same object goes into the View and into
        // Instead.of. A second call to Bear would make another node, and Instead would then point
        // at one that isn't on the page.
        Node bear = Bear(Pose.Stand), fox = Friend("fox", -690, Pose.Laugh, 1.15f, -400), pip = AsOne(As("pip", "#3D9BFF", Adventure, Pose.Hold, 1.35f, "🧭"), Pic("🦜", -190, 330, 300));
        // Ant and zebra each need their own Instead below, as they are two separate nodes. Mouse
        // starts at size 2 and x -190, and her answer picture shrinks her to 1.6 at x -660 to make
        // room for the house and the blouse.
        Node ant = Friend("🐜", -620, Pose.Sit, 1.3f, -400), zebra = Friend("🦓", 350, Pose.Sit, 1, -400), mouse = As("mouse", "#57C568", Poem, Pose.Sing, 2);
        // Each Riddle takes the question, the right word, the wrong words in one comma-separated
        // string, the reply, the first picture and then what the right answer brings. Panda has no
        // Instead, so he stays while ten paper birds leave him. Their angle i * .38 - .15 runs
        // from -.15 to 3.27, a little more than half a turn, so the first ends near (393, -61) and
        // the last near (-775, -53). Their start rises from .1 to .64, so they leave one after
        // another.
        return AskOnPages(Place.SchoolYard, "mei",
            Riddle("Bear has a pot on his head. What has he dressed up as?", "cookbook", "poem, author, fairy tale", "Soup is running into his ears.",
                View(Place.Kitchen, Mood.Day, 1.6f, bear),
                new Instead { of = bear }, Bear(Pose.Ears), Pic("💦", 60, 230, 300).Comes(.1f), Pic("🥕", -430, 200, 200).Moves(-560, -300, .1f, .6f), Friend("mouse", -720, Pose.Eat, 1.3f, -400, "soup").Comes(.4f)),
            Riddle("Rabbit has a wand, and she'll turn you into a pumpkin.", "fairy tale", "dictionary, cookbook, poem", "Ping! Sorry, Fox.",
                View(Place.Castle, Mood.Night, 1.5f, fox, As("rabbit", "#F285B5", FairyTale, Pose.Hold, 1.5f, "🪄")),
                new Instead { of = fox }, Pic("🎃", -690, -190, 480).Comes(.1f), Pic("✨", -560, 130, 330).Comes(.1f)),
            Riddle("Owl knows every word from \"ant\" to \"zebra\".", "dictionary", "fairy tale, adventure", "Ask her what \"giggle\" means!",
                View(Place.Zoo, Mood.Day, 1.4f, ant, zebra, As("owl", "#9B6BD6", Dictionary, Pose.PointUp, 1.5f, x: 5)),
                new Instead { of = ant }, new Instead { of = zebra }, Friend("🐜", -620, Pose.Cheer, 1.3f, -400), Friend("🦓", 350, Pose.Cheer, 1, -400)),
            Riddle("Pip is carrying a compass and a parrot.", "adventure", "author, poem, cookbook", "The parrot knows the way.",
                View(Place.Island, Mood.Evening, 1.5f, pip),
                new Instead { of = pip }, As("pip", "#3D9BFF", Adventure, Pose.Dig, 1.35f, x: -30), Pic("🦜", -190, 330, 300).Moves(-620, 60, .1f, .8f), Pic("👑", -620, -250, 360).Comes(.8f)),
            Riddle("Mouse says, \"I'm small, but I rhyme all the time.\"", "poem", "cookbook, dictionary", "Mouse, house, blouse!",
                View(Place.Night, Mood.Night, 1.4f, Pic("🌙", 260, 250, 330), mouse),
                new Instead { of = mouse }, As("mouse", "#57C568", Poem, Pose.Sing, 1.6f, x: -660), Pic("🏠", -190, -160, 480).Wobbles(8, .2f).Wobbles(8, .9f),
                Pic("👚", 230, -200, 400).Wobbles(-8, .4f).Wobbles(-8, 1.1f), Pic("🎶", -420, 260, 200).Comes(.3f), Pic("🎵", 60, 230, 170).Comes(.6f)),
            Riddle("Panda has ink on his nose and paper everywhere.", "author", "adventure, fairy tale, dictionary", "He's written one page, and ten have flown away.",
                View(Place.Library, Mood.Night, 1.7f, Pic("soft light", -190, 60, 1300),
                    Friend("panda", -190, Pose.Write, 1.5f, -400).OnFace(Oval(0, 0, 0, 0, "#2B63B8"), .16f, .14f), Pic("📄", -720, -230, 330).Turned(-14),
                    Pic("📄", 330, -260, 300).Turned(20)),
                AsOne(Enumerable.Range(0, 10).Select(i => Pic(PaperBird, -190, -100, 240).Moves(-190 + 590 * MathF.Cos(i * .38f - .15f), 410 * MathF.Sin(i * .38f - .15f), .1f + i * .06f, .7f)))));
    }

    /// <summary>
    /// Each row of asked holds a whole question, and the problems, the pages and the answer panels
    /// are all made from these rows in the same order, so they match by position. A row with
    /// Buttons must have its Answer among them. A row without any is typed instead, and then the
    /// bracketed word in Written has to be the Answer.
    /// </summary>
    public Node V6()
    {
        (string Line, string Answer, string[] Buttons, string Written, string Right, string Wrong, Node Page)[] asked =
        [
            ("Where did Jun hide?", "under the blanket", ["under the bed", "under the blanket", "under the table"], "", "Warm, dark and full of letters!", "Can't you see his feet at the end?",
                Seen(1.4f, Cave(-360, 1, open: false), Cave(-360, 1))),
            ("Who's the main character of Jun's book?", "a boy", ["a boy", "a torch", "a bird"], "", "A boy like Jun, perhaps?", "It can read, and it yawns.",
                Seen(2, AsOne(Pic("📖", -300, -200, 900), Pic("❓", -300, 250, 300)), Friend("jun", -300, Pose.Cheer, 1.2f, -130), Pic("📖", -300, -200, 900))),
            ("What did Jun say? I've just … it.", "finished", [], "I've just [finished] it.", "And then he slept like a log.", "He has read the last page.",
                // His torch writes on the wall.
                Seen(1.6f, AsOne(Oval(-150, -20, 940, 620, "#FFF3B8"), Text("found?", 120, -150, 150, 700, weight: 800), Text("forgotten?", 120, -150, -10, 700, weight: 800), Text("finished?", 120, -150, -170, 700, weight: 800),
                    Friend("jun", 640, Pose.Hold, 1.3f, -400, "🔦").Wears(Clothes.Pyjamas), Pic("📕", -760, -260, 300)), Friend("jun", 300, Pose.SleepInBed, 1.4f, -400), Pic("📕", -520, -200, 460))),
            ("<by=jun>Mum has opened the book. Which … will she read first?", "chapter", [], "She reads the first [chapter].", "Chapter one, then two, then nine …", "It has a number.",
                Seen(1.5f, AsOne(Friend("mum", -600, Pose.Point, 1.1f, -400).FacingRight(), Opened("1")), Friend("mum", -600, Pose.Head, 1.1f, -400).Feels(Feeling.Tired), Opened("9"))),
        ];
        // This must exist before the panels are built, because the buttons and the typing boards
        // hang their handlers on this very object.
        var part = new C12_L10_V6 { commonAnswer = true, problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong))] };
        // One panel for each question, with buttons if the row has some and a typing board if not.
        // Button k stands at y 230 - k * 210, so at 230, 20 and -190, which leaves 40 between
        // buttons 170 high. There are three colours, and a fourth button would run past the end of
        // that array.
        var panel = Later("ButtonPanel", AsOne(asked.Select(a => Later(a.Buttons.Length > 0
            ? AsOne(a.Buttons.Select((b, k) => AnswerButton(b, 500, 230 - k * 210, 700, 170, new[] { Color.Orange, Color.Blue, Color.Green }[k]).Calls(part.OnButtonClick)))
            : Writing(a.Written)))));
        // The six scenes shown first give the answers away: Jun sits under his blanket, says he
        // has just finished the book, and tells that it's about a boy. If one of these lines
        // changes, the question that asks for it has to change too.
        return On(Place.Bedroom, Scene(part, Later("QuizPanel", AsOne(asked.Select(a => Later(a.Page))).Fill()), panel)).LooksFirst(
            ([("mum", "Have you finished your book, Jun?")], Night(1.3f, Friend("mum", -560, Pose.Knock, 1.15f, -400).FacingRight(), Cave(420, .9f))),
            ([("jun surprised", "I've just finished it, Mum!")], Night(1.8f, Cave(-30, 1.1f))),
            ([("mum friendly", "What's it about?")], Night(1.5f, Friend("mum", -330, Pose.Sit, 1.3f, -400), Cave(480, .9f))),
            ([("jun tired", "It's about a boy who can't stop reading.")], Night(2, Friend("jun", -60, Pose.Read, 1.5f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired), Pic("🔦", 560, -190, 360), Pic("📚", -640, -190, 430))),
            ([("mum", "And how does it end?")], Night(1.4f, Friend("mum", -420, Pose.Ask, 1.2f, -400), Friend("jun", 330, Pose.Read, 1.2f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Tired))),
            ([("jun asleep", "He … falls …")], Night(1.5f, Friend("jun", 330, Pose.SleepInBed, 1.3f, -400), Friend("mum", -480, Pose.Read, 1.15f, -400))));

        // Keeps place, hour and furnishing the same for the opening scenes and the questions, so
        // that only zoom and figures differ between them.
        static Node Night(float zoom, params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, zoom, with).Bare(Furnishing.Bed);

        // The first picture is visible from the start, and the second waits in a Later named
        // "right", where Instead comes first and names what it replaces. Only one node can be
        // replaced, so a picture of several things has to be wrapped in AsOne, as Mum and her book
        // are in the last question.
        static Node Seen(float zoom, Node before, params IReadOnlyList<Node> right) => Night(zoom, [before, Later("right", AsOne([new Instead { of = before }, .. right]))]);

        // Drawn twice for one question, with "1" before and "9" after the answer. Sharing the
        // layout means that only the number seems to change.
        static Node Opened(string chapter) => AsOne(Pic("📖", 290, -10, 860).Floating(), Text("Chapter", 74, 110, 150, 290, weight: 800), Text(chapter, 230, 110, 0, 270, color: Color.Red, weight: 800));

        // The blanket hangs over his head, and his torch shines in it. When it is closed, his slippers still look out.
        static Node Cave(float x, float size, bool open = true) => Group("blanket", x, -400, 0, 0,
            [
            .. open ? new[]
            {
                Cut("M -330 0 Q -360 -420 -170 -500 Q 0 -560 180 -500 Q 370 -420 350 0 Z", 30, "#2F4F9E", "#243E80"), Pic("soft light", 20, 190, 760),
                Friend("jun", 0, Pose.SitOnTheGround, 1.2f, 10).Wears(Clothes.Pyjamas), Pic("📖", 10, 90, 300), Pic("🔦", 235, 110, 170).Mirrored(),
            } : [],
            Cut($"M -480 0 Q -430 -130 -400 -330 Q -350 -560 -150 -620 Q 20 -670 190 -610 Q 380 -540 420 -320 Q 440 -150 520 0 Q 440 -36 390 0 Q 340 -30 290 0 {(open ? "Q 300 -330 190 -420 Q 20 -520 -160 -425 Q -290 -330 -270 0" : "Q 0 -60 -270 0")} Q -330 -36 -380 0 Q -430 -36 -480 0 Z", 24, "#6E9DF0", "#3F69C4"),
            .. open ? [] : new[] { Pic("soft light", 20, 260, 900), Pic("slippers", 20, 110, 260) },
            .. new[] { (-360, 190), (-270, 450), (10, 560), (300, 440), (390, 190) }.Select(at => Pic("⭐", at.Item1, at.Item2, 80))]).Sized(size);

        // Not static like its neighbours, because it uses part, so it can only be called once part
        // has been assigned.
        Node Writing(string sentence)
        {
            // One sentence goes in, so there is one board, and its first gap is fields[0][0]. Only
            // that gap is wired up below, so a typed sentence should have just one pair of
            // brackets.
            var boards = TypingBoards([sentence], out var fields, out var send);
            // Tells the game about each change in the field, apart from handing in the answer.
            fields[0][0].Changed.Add(part.OnChangeInputValue);
            // Handing in from the field runs the same OnSubmit as the send button below, so both
            // ways lead to the same check.
            fields[0][0].Submitted.Add(part.OnSubmit, send);
            return AsOne(boards[0], send.Calls(part.OnSubmit));
        }
    }

    /// <summary>
    /// The second text of a question names the Spot that is right, so it must be spelled like one
    /// of the Spots in its View. Only that Spot has more than one node: the first is the author as
    /// first seen, and the others show what happens when he or she is found.
    /// </summary>
    public Node V7()
    {
        // Stains are placed from the middle of the sheet, so x values around ±500 land near the
        // edges of its 1180 width. They come before the text and therefore lie under the writing.
        static Node Sheet(string text, params IEnumerable<Node> stains) => Panel("first page", 110, 400, 1180, 220, "#FFFDF5", [.. stains, Text(text, 62, 0, 0, 900, weight: 800)]);
        // Used for the seven cards that fly out of Zarir's hand and for the card among the traces,
        // so the clue and the trick show the same picture.
        static Node Card(float x, float y) => Pic("🃏", x, y, 200);
        // The questions follow the order of the traces in the opening scene: soup, shoes, slime,
        // card. There the four sheets stand 360 apart around x 210, and Traces is placed in the
        // same coordinates, the slime at 390 for example. If the sheets move, their marks must
        // move with them.
        return AskOnPages(new C12_L10_V7(), Place.Museum, "owl",
            new("There's soup on this one.", "Bear", View(Place.Restaurant, Mood.Evening, 1.4f,
                Sheet("The soup was good. The end.", Oval(-480, 30, 210, 130, "#F0833A80"), Oval(490, -50, 170, 100, "#F0833A80")),
                Spot("Fox", -600, Friend("fox", -600, Pose.Eat, 1.1f, -400, "🍊")),
                Spot("Bear", 40, Friend("bear", 40, Pose.Eat, 1, -400, "soup"),
                    Friend("bear", 40, Pose.Write, 1.15f, -400).Feels(Feeling.Chews), Pic("🍲", 170, -40, 230), Oval(-60, -395, 170, 50, "#F0833A"), Oval(190, -400, 110, 36, "#F0833A")),
                Spot("Panda", 670, Friend("panda", 670, Pose.Eat, 1.05f, -400, "🥕"))), "Bear writes with his mouth full.")
            { Wrong = "Who never leaves a crumb on a plate?" },
            new("Who was in a hurry here?", "Fox", View(Place.Street, Mood.Day, 1.5f,
                Sheet("And then, and then, and then I ran!", Sole(-540, 40, -20), Sole(-500, -50, -20), Sole(500, 50, -20), Sole(540, -40, -20)),
                Spot("Rabbit", -600, Friend("rabbit", -600, Pose.Walk, 1.05f, -400)), Spot("Bear", 0, Friend("bear", 0, Pose.Dance, 1.05f, -400)),
                Spot("Fox", 600, Friend("fox", 600, Pose.Run, 1.1f, -400),
                    Friend("fox", 600, Pose.Run, 1.15f, -400).Moves(700, -400, .1f, 1),
                    AsOne(Enumerable.Range(0, 3).Select(i => Pic("📄", 340 + i % 2 * 60, 130 - i * 220, 190).Turned(i * 37 % 50 - 25).Comes(.3f + i * .3f))))),
                "He wrote it while he was running.")
            { Wrong = "Who can't wait for the end?" },
            new("A silver line runs across the paper.", "Snail", View(Place.Garden, Mood.Evening, 1.6f,
                Sheet("Chapter one. I'm nearly at the door.", Stroke("M -570 70 C -300 10 100 110 570 50", 34, "#D5DEEC", "#AEBBD2"), Stroke("M -560 62 C -300 2 100 102 560 42", 9, "#FFFFFF")),
                Spot("Snail", -460, Friend("snail", -460, Pose.Stand, 1.7f, -400),
                    Stroke("M -1000 0 C -800 -20 -700 20 -360 0", 40, "#DCE5F2", "#AEBBD2").At(0, -380), Friend("snail", -460, Pose.Cheer, 1.7f, -400).Moves(-360, -400, .2f, 3)),
                Spot("Zarir", 130, Friend("zarir", 130, Pose.Dance, 1.1f, -400)), Spot("Rabbit", 660, Friend("rabbit", 660, Pose.Juggle, 1.05f, -400))), "She began it last spring.")
            { Wrong = "For this author a door is far away." },
            new("The page asks you something!", "Zarir", View(Place.Theatre, Mood.Night, 1.4f,
                Sheet("Choose a page, any page. Is it this one?", Pic("🃏", 500, -20, 170).Turned(-14), Pic("🃏", -510, 10, 150).Turned(12)),
                Spot("Zarir", 600, Friend("zarir", 600, Pose.Hold, 1.15f, -400, "🪄"),
                    AsOne(Enumerable.Range(0, 7).Select(i => Card(600, -100).Moves(-720 + i * 250, 150 - i % 2 * 110, .1f + i * .08f, .6f))), Friend("zarir", 600, Pose.Cheer, 1.15f, -400)),
                Spot("Bear", -620, Friend("bear", -620, Pose.Drum, 1.05f, -400)), Spot("Pip", 0, Friend("pip", 0, Pose.Dance, 1.2f, -400))), "How did he know?")
            { Wrong = "It smells of card tricks." })
            .LooksFirst(
                ([("owl", "Four authors have left their first pages here.")],
                    View(Place.Museum, Mood.Evening, 1.2f, [Friend("owl", -740, Pose.Point, 1.1f, -400), .. SideBySide(4, 360).SelectMany(x => new[] { Near("plinth", 210 + x, -250, 340), Pic("📄", 210 + x, 30, 430) }), AsOne(Traces()).At(0, -50)])),
                ([("owl worried", "They've forgotten to write their names.")],
                    View(Place.Museum, Mood.Evening, 2, Friend("owl", 0, Pose.Hold, 2, -460, "📄"), Text("?", 330, 560, 130, 260, color: Color.Orange, weight: 800))),
                ([("owl", "Read, and look at the edges!")],
                    // Her eye behind the glass.
                    View(Place.Museum, Mood.Night, 2, Pic("📄", 460, 0, 1000).Floating(), Oval(690, -190, 230, 160, "#F0833AC0"), Friend("owl", -430, Pose.Point, 1.6f, -430), Pic("🔍", 200, 250, 560).Floating().Moves(740, -170, .3f, 1.2f))));

        // Soup, shoes, slime and a card.
        static Node[] Traces() => [Oval(-390, 170, 210, 130, "#F0833AC0"), Oval(-270, -30, 120, 90, "#F0833AC0"), Sole(-30, 150, -20), Sole(70, 30, -20), Sole(-20, -50, -20),
            Stroke("M -180 60 C -60 -60 40 120 180 -40", 36, "#BFD0E6", "#9DB2CF").At(390, 60), Card(810, 180).Turned(14)];

        // Of a shoe.
        static Node Sole(float x, float y, float turned) => AsOne(Oval(0, 24, 62, 96, "#8A93A8"), Oval(0, -56, 50, 50, "#8A93A8")).At(x, y).Turned(turned);
    }
}
