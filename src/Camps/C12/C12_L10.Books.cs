/*
 * Builds three activities about books: riddles on kinds of books, a bedtime talk with questions,
 * and a search for the authors of four unsigned pages. V5 and V7 hand their questions to
 * AskOnPages, while V6 puts its own scene together around a C12_L10_V6 part. In all three a right
 * answer changes the picture: nodes prepared beforehand appear, and an Instead or a second figure
 * takes the place of what stood there. That works only if the node to be replaced is the very
 * object that is in the picture, and if lists that belong together keep the same order.
 */
using static Kestova.Camps.AnswerOnBoard;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever is in a book comes out of it.
public sealed partial class C12_L10
{
    /// <summary>Everybody goes as a book, and the right word says which.</summary>
    public Node V5()
    {
        // Head and feet look out of a cover.
        static Node As(string who, Sprite cover, Pose pose = Pose.Cheer, float size = 1.25f) => AsOne(Friend(who, -160, pose, size, -330).FacingRight(), Pic(cover, -160, -200, 470).Floating());
        // These two are kept in variables because the same object must stand in the view and in
        // Instead.of. A second call with equal arguments would make another node, and the one in
        // the picture would stay. What replaces them starts on the same spot: the pumpkin at x
        // -700 like Fox, and the new parrot at 200, 230 before it flies to -640, 100.
        Node fox = Friend("fox", -700, Pose.Laugh, 1, -400), parrot = Pic("🦜", 200, 230, 280).Floating();
        // A riddle holds its text, the right word, the wrong words in one string with commas, the
        // reply, the view, and then the nodes that come with the right answer. Each of the six
        // words is right once and wrong twice, so exchanging one upsets that balance. In Panda's
        // riddle the filter drops indexes 1, 4 and so on, the middle of each three, which keeps
        // papers off him. The second Select counts afresh, so the first four sheets are turned by
        // -30, 20, 10 and 0.
        return AskOnPages(Place.SchoolYard, "mei",
            Riddle("He has a pot on his head. What's Bear?", "cookbook", "poem, author", "Soup runs into his ears.",
                View(Place.SchoolYard, 1.3f, Mood.Day, As("bear", Cookbook, size: 1.1f), Pic("boiling-pot", -180, 390, 270).Floating()),
                Pic("🥕", -330, 330, 130).Floating().Moves(-400, -330, .1f, .7f), Pic("💦", 30, 260, 230).Floating().Comes(.1f), Friend("mouse", -640, Pose.Eat, 1.1f, -400, "soup").Comes(.4f)),
            Riddle("Rabbit has a wand, and she turns you into a pumpkin.", "fairy tale", "dictionary, cookbook", "Ping! Sorry, Fox.",
                View(Place.SchoolYard, 1.6f, Mood.Evening, fox, As("rabbit", FairyTale, Pose.Point, 1.15f), Pic("🪄", 190, 170, 270).Floating()),
                new Instead { of = fox }, Pic("🎃", -700, -230, 420).Comes(.1f), Pic("✨", -600, 60, 260).Floating().Comes(.1f)),
            Riddle("Owl knows every word from \"ant\" to \"zebra\".", "dictionary", "fairy tale, adventure", "Ask her what \"giggle\" means!",
                View(Place.SchoolYard, 1.3f, Mood.Day, As("owl", Dictionary, Pose.PointUp)),
                Pic("🐜", -720, -290, 230).Floating().Comes(.1f), Friend("🦓", 260, Pose.Cheer, .75f, -400).Comes(.3f)),
            Riddle("Pip carries a compass and a parrot.", "adventure", "author, poem", "The parrot knows the way.",
                View(Place.Beach, 1.4f, Mood.Day, As("pip", Adventure, Pose.Wave, 1.4f), Pic("🧭", -640, -240, 300), parrot),
                new Instead { of = parrot }, Pic("🦜", 200, 230, 280).Floating().Moves(-640, 100, .1f, 1), Pic("🏝️", 260, -130, 430).Comes(.3f)),
            Riddle("Mouse says, \"I'm small, but I rhyme all the time.\"", "poem", "cookbook, dictionary", "Mouse, house, blouse!",
                View(Place.Garden, 1.7f, Mood.Day, As("mouse", Poem, Pose.Sing, 1.7f)),
                Pic("🏠", -690, -170, 420).Comes(.1f), Pic("👚", 260, -190, 360).Comes(.4f)),
            Riddle("Panda has ink on his nose and paper everywhere.", "author", "adventure, fairy tale", "He writes, and he blots.",
                View(Place.Library, 1.5f, Mood.Evening, Friend("panda", -160, Pose.Write, 1.3f, -400).OnFace(Oval(0, 0, 0, 0, "#2B63B8"), .16f, .14f), Pic("📄", -660, -230, 300).Turned(-14), Pic("📄", 280, -260, 260).Turned(20)),
                AsOne(InRows(6, 3, 430, 300, -160, 240).Where((_, i) => i % 3 != 1).Select((at, i) => Pic("📄", at.X, at.Y + 300, 230).Turned(i * 50 % 60 - 30).Floating().Moves(at.X, at.Y - 60, .1f + i * .07f, .6f)))));
    }

    /// <summary>
    /// Each row of the table is one question with all that belongs to it. A row with Buttons is
    /// answered by a tap, and its Answer must be spelled like one of them. A row with an empty list
    /// is answered by typing, and then Written holds the sentence with the wanted word in brackets,
    /// the same word as Answer.
    /// </summary>
    public Node V6()
    {
        (string Line, string Answer, string[] Buttons, string Written, string Right, string Wrong, Node Page)[] asked =
        [
            ("Where did Jun hide?", "under the blanket", ["under the bed", "under the blanket"], "", "Warm, dark and full of letters!", "Can't you see his feet at the end?",
                Seen(Friend("mum", -420, Pose.Think, 1.2f, -400), Cave(-400, .95f))),
            ("Who's the main character of Jun's book?", "a boy", ["a boy", "a torch"], "", "A boy like Jun, perhaps?", "It can read, and it yawns.",
                Seen(AsOne(Pic("📖", -260, -130, 760), Pic("❓", -260, 230, 260).Floating()), Pic("📖", -260, -130, 760), Friend("jun", -260, Pose.Read, 1, -100))),
            ("What did Jun say? I've just … it.", "finished", [], "I've just [finished] it.", "And then he slept like a log.", "He has read the last page.",
                Seen(Friend("jun", 0, Pose.Cheer, 1.2f, -400), Friend("jun", 0, Pose.SleepInBed, 1.3f, -400), Pic("📕", -520, -300, 260))),
            ("Mum has opened the book. Which … does she read?", "chapter", [], "She reads the first [chapter].", "Chapter one, then two, then nine …", "It has a number.",
                Seen(Friend("mum", 0, Pose.Read, 1.08f, -400), Friend("mum", 0, Pose.Read, 1.08f, -400).Feels(Feeling.Happy), AsOne(new[] { "1", "2", "9" }.Select((number, i) => Text(number, 260, 480 + i * 110, 230 - i * 210, 260, color: Color.Red, weight: 800))))),
        ];
        // The part has to exist before the panel, because the buttons and Writing hook its methods
        // up as they are built. The problems follow the order of the table, like the two panels
        // below.
        var part = new C12_L10_V6 { commonAnswer = true, problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong))] };
        // One child for each question, in table order, since UpdateQuestion of C12_L10_V6 finds
        // this node by the name "ButtonPanel" and shows only the child with the question's number.
        // A row left out here would shift all later ones. The buttons stand at 160 - k * 220, so
        // at 160 and -60, the first orange and the other blue.
        var panel = Later("ButtonPanel", AsOne(asked.Select(a => Later(a.Buttons.Length > 0
            ? AsOne(a.Buttons.Select((b, k) => AnswerButton(b, 500, 160 - k * 220, 700, 170, k == 0 ? Color.Orange : Color.Blue).Calls(part.OnButtonClick)))
            : Writing(a.Written)))));
        // The six pages of talk come before the questions and give answers away: Jun reads under
        // the blanket, says he has just finished, and tells of a boy who can't stop reading.
        // Change a line here and the matching row of the table has to follow.
        return On(Place.Bedroom, Scene(part, Later("QuizPanel", AsOne(asked.Select(a => Later(a.Page))).Fill()), panel)).LooksFirst(
            ([("mum", "Have you finished your book, Jun?")], Night(1.3f, Friend("mum", -560, Pose.Knock, 1.15f, -400).FacingRight(), Cave(420, .9f))),
            ([("jun surprised", "I've just finished it, Mum!")], Night(1.8f, Cave(-30, 1.1f))),
            ([("mum friendly", "What's it about?")], Night(1.5f, Friend("mum", -330, Pose.Sit, 1.3f, -400), Cave(480, .9f))),
            ([("jun tired", "It's about a boy who can't stop reading.")], Night(2, Friend("jun", -60, Pose.Read, 1.5f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired), Pic("🔦", 560, -190, 360), Pic("📚", -640, -190, 430))),
            ([("mum", "And how does it end?")], Night(1.4f, Friend("mum", -420, Pose.Ask, 1.2f, -400), Friend("jun", 330, Pose.Read, 1.2f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Tired))),
            ([("jun asleep", "He … falls …")], Night(1.5f, Friend("jun", 330, Pose.SleepInBed, 1.3f, -400), Friend("mum", -480, Pose.Read, 1.15f, -400))));

        // Used for the talk and, through Seen, for the question pages, so both show the same room
        // at the same hour.
        static Node Night(float zoom, params IEnumerable<IPiece?> with) => View(Place.Bedroom, zoom, Mood.Night, with).Bare(Furnishing.Bed);

        // Showing the child "right" swaps the first node for the others. Only that one node goes,
        // so things that must leave together are joined with AsOne. In the question about the main
        // character the book and the question mark leave as one, which is why the book is given
        // again among the nodes that come.
        static Node Seen(Node before, params IReadOnlyList<Node> right) => Night(1.4f, [before, Later("right", AsOne([new Instead { of = before }, .. right]))]);

        // The blanket hangs over his head, and his torch shines in it. His feet look out at the end.
        static Node Cave(float x, float size) => Group("blanket", x, -400, 0, 0,
            [
            Cut("M -330 0 Q -360 -420 -170 -500 Q 0 -560 180 -500 Q 370 -420 350 0 Z", 30, "#2F4F9E", "#243E80"),
            Pic("soft light", 20, 190, 760).Floating(),
            Friend("jun", 0, Pose.SitOnTheGround, 1.2f, 10).Wears(Clothes.Pyjamas), Pic("📖", 10, 90, 300).Floating(), Pic("🔦", 235, 110, 170).Floating().Mirrored(),
            Cut("M -480 0 Q -430 -130 -400 -330 Q -350 -560 -150 -620 Q 20 -670 190 -610 Q 380 -540 420 -320 Q 440 -150 520 0 Q 440 -36 390 0 Q 340 -30 290 0 Q 300 -330 190 -420 Q 20 -520 -160 -425 Q -290 -330 -270 0 Q -330 -36 -380 0 Q -430 -36 -480 0 Z", 24, "#6E9DF0", "#3F69C4"),
            .. new[] { (-360, 190), (-270, 450), (10, 560), (300, 440), (390, 190) }.Select(at => Pic("⭐", at.Item1, at.Item2, 80).Floating())]).Sized(size);

        // Makes the board for a typed answer. It isn't static because it uses the part declared
        // above, which must be assigned before the first call.
        Node Writing(string sentence)
        {
            // One sentence goes in, so there is one board. Only its first field is wired below, so
            // the sentence needs exactly one word in brackets: with none the index fails, and a
            // second one would reach nobody.
            var boards = TypingBoards([sentence], out var fields, out var send);
            // The part learns of the typed text through this event. It empties its inputText at
            // each new question, so nothing typed for one question counts for the next.
            fields[0][0].Changed.Add(part.OnChangeInputValue);
            // Submitting from the field and pressing the send button both end in OnSubmit, so
            // either way the answer is judged by the same code.
            fields[0][0].Submitted.Add(part.OnSubmit, send);
            // The send button goes into the group with the board, so that both appear and vanish
            // with their question.
            return AsOne(boards[0], send.Calls(part.OnSubmit));
        }
    }

    /// <summary>
    /// Each question shows a stained sheet above three figures, one of whom wrote it. The stain on
    /// the sheet and the trace on the author have to match, as with the orange soup on Bear's face,
    /// because that is the clue.
    /// </summary>
    public Node V7()
    {
        // Stains are placed from the middle of the sheet, which is 1240 by 300, so they should
        // keep within 620 to each side and 150 up and down. The text is added last and stays
        // readable on top of them.
        static Node Sheet(string text, params IEnumerable<Node> stains) => Panel("first page", 150, 350, 1240, 300, "#FFFDF5", [.. stains, Text(text, 66, 0, 0, 960, weight: 800)]);
        // The name serves twice: as written it names the spot, and in lower case it is the key of
        // the friend, so "Fox" draws "fox". The invariant form gives the same key whatever the
        // language of the device. Spots are 400 wide, or 460 for the author, so centres need at
        // least 430 between them to stay apart.
        static Node Writer(string name, float x) => Spot(name, x, -130, 400, 540, Friend(name.ToLowerInvariant(), x, Pose.Hold, .95f, -400, "📄"));
        // Whoever it was still has a trace of it.
        static Node Proud(string name, float x, Node trace, Node found) => Spot(name, x, -130, 460, 560, trace, found);
        // The answer must be spelled like the name given to Proud in the same view, or the author
        // can't be found. C12_L10_V7 makes a missed question come again, so each one has a Wrong
        // text that is a hint and doesn't name the author. In Snail's trace the silver line runs
        // from x -1000 to -520, just where she stands. Traces lays soup, shoes, slime and card
        // over the four sheets of the opening page, in the order of the questions, so reorder both
        // together.
        return AskOnPages(new C12_L10_V7(), Place.Museum, "owl",
            new("There's soup on this one.", "Bear", View(Place.Museum, 1.3f, Mood.Day,
                Sheet("The soup was good. The end.", Oval(-480, 60, 250, 150, "#F0833A80"), Oval(500, -80, 190, 130, "#F0833A80")),
                Writer("Fox", -560), Proud("Bear", 60, AsOne(Friend("bear", 60, Pose.Hold, .95f, -400, "🥄").OnFace(Oval(0, 0, 0, 0, "#F0833A"), .36f, .22f), Oval(60, -190, 130, 80, "#F0833AC0")), Friend("bear", 60, Pose.Eat, .95f, -400, "soup").Feels(Feeling.Yummy)), Writer("Snail", 660)), "Bear writes with his mouth full.") { Wrong = "Who never leaves a crumb on a plate?" },
            new("Who was in a hurry here?", "Fox", View(Place.Museum, 1.5f, Mood.Evening,
                Sheet("And then, and then, and then I ran!", Shoe(-560, 60, -20), Shoe(-540, -90, -20), Shoe(540, 90, -20), Shoe(560, -60, -20)),
                Spot("Panda", -560, -130, 400, 540, AsOne(Friend("panda", -560, Pose.Stand, .95f, -400).Feels(Feeling.Asleep), Pic("💤", -380, 130, 160).Floating())), Writer("Snail", 0), Proud("Fox", 600, AsOne(Friend("fox", 600, Pose.Run, .95f, -400).Feels(Feeling.Tired).Dressed(shoes: "#7A4E2E", otherShoe: "#7A4E2E"), Pic("💦", 420, 100, 170).Floating(), Oval(600, -405, 330, 46, "#8A5A3C")), Friend("fox", 600, Pose.Run, .95f, -400).Moves(-1200, -400, .3f, 1.4f))), "He wrote it while he was running.") { Wrong = "The author couldn't sit still." },
            new("A silver line runs across the paper.", "Snail", View(Place.Museum, 1.2f, Mood.Day,
                Sheet("Chapter one. I'm nearly at the door.", Stroke("M -600 110 C -300 30 100 150 600 60", 40, "#D5DEEC", "#AEBBD2"), Stroke("M -590 100 C -300 20 100 140 590 50", 10, "#FFFFFF")),
                Proud("Snail", -520, AsOne(Stroke("M -1000 0 C -800 -20 -700 20 -520 0", 30, "#DCE5F2", "#AEBBD2").At(0, -380), Friend("snail", -520, Pose.Stand, 1.2f, -400)), Friend("snail", -520, Pose.Cheer, 1.2f, -400)), Writer("Zarir", 60), Writer("Rabbit", 660)), "She began it last spring.") { Wrong = "For this author a door is far away." },
            new("The page asks you something!", "Zarir", View(Place.Museum, 1.6f, Mood.Night,
                Sheet("Choose a page, any page. Is it this one?", Pic("🃏", 560, -110, 170).Turned(-14)),
                Writer("Bear", -560), Writer("Pip", 0), Proud("Zarir", 600, AsOne(Friend("zarir", 600, Pose.Hold, .95f, -400, "🃏"), Pic("🃏", 740, -100, 110).Turned(30).Floating()), AsOne([Friend("zarir", 600, Pose.Cheer, .95f, -400, wears: "top hat"), .. Enumerable.Range(0, 5).Select(i => Pic("🃏", 430, -60, 170).Floating().Moves(-160 + i * 130, 110, .1f + i * .08f, .5f))]))), "How did he know?") { Wrong = "It smells of card tricks." })
            .LooksFirst(
                ([("owl", "Four authors have left their first pages here.")],
                    View(Place.Museum, 1.2f, Mood.Day, [Friend("owl", -720, Pose.Point, 1, -400), .. SideBySide(4, 360).SelectMany(x => new[] { Near("plinth", 210 + x, -290, 330), Pic("📄", 210 + x, 70, 400).Floating() }), .. Traces()])),
                ([("owl worried", "They've forgotten to write their names.")],
                    View(Place.Museum, 1.7f, Mood.Day, Friend("owl", -420, Pose.Shoulders, 1.4f, -420), Pic("📄", 360, 0, 780), Text("?", 330, 360, -20, 260, color: Color.Orange, weight: 800))),
                ([("owl", "Read, and look at the edges!")],
                    View(Place.Museum, 2, Mood.Day, Pic("📄", 420, 20, 900).Floating(), Oval(700, -260, 190, 130, "#F0833AC0"), Friend("owl", -500, Pose.Point, 1.35f, -420), Pic("🔍", 230, 330, 460).Floating().Moves(760, -200, .3f, 1.2f))));

        // Soup, shoes, slime and a card.
        static Node[] Traces() => [Oval(-400, 150, 190, 120, "#F0833AC0"), Oval(-270, -40, 110, 80, "#F0833AC0"), Shoe(-30, 140, -20), Shoe(70, 20, -20), Shoe(-10, -70, -20),
            Stroke("M -170 60 C -60 -60 40 120 170 -40", 34, "#BFD0E6", "#9DB2CF").At(390, 50), Pic("🃏", 800, 170, 170).Floating().Turned(14)];

        // The sole of a shoe.
        static Node Shoe(float x, float y, float turned) => AsOne(Oval(0, 24, 62, 96, "#8A93A8"), Oval(0, -56, 50, 50, "#8A93A8")).At(x, y).Turned(turned);
    }
}
