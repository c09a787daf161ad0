using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The last page of a book is missing, and everybody knows how it ends.</summary>
public sealed class C12_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A good book", "📚");

    public override Place[] Places =>
    [
        Place.Library,
        Place.Market,
        Place.Bus,
        Place.Forest,
        Place.SchoolYard,
        Place.Bedroom,
        Place.Museum,
        Place.Kitchen,
        Place.Sea,
    ];

    public override string[] Hosts => ["owl", "rabbit", "jun", "owl", "mei", "mum", "owl", "dad", "zarir"];

    public override Word[] Words =>
    [
        new("author", Author),
        new("chapter", Chapter),
        new("adventure", Adventure),
        new("fairy tale", FairyTale),
        new("poem", Poem),
        new("dictionary", Dictionary),
        new("cookbook", Cookbook),
        new("main character", Hero),
    ];

    public override Phrase[] Phrases => ["What's it about?", "It's about a girl who can talk to birds.", "I've just finished it."];

    public override Phrase[] Tale => ["The last page of the library book is missing.", "Everybody invents an ending, and each is better than the one before."];

    const string Author = "Owl at her desk",
    Chapter = "open book with a 1",
    Hero = "girl who shines on her cover",
    Adventure = "book with a map",
    FairyTale = "book with a fairy",
        Poem = "book with a feather", Dictionary = "book from A to Z", Cookbook = "book with a pot", Comic = "comic", Ina = "👧🏽", Word = "hard word", Cage = "golden cage";

    [ModuleInitializer]
    internal static void Paint()
    {
        Book(Adventure, "#3D9BFF", Pic("🗺️", 25, -20, 390));
        Book(FairyTale, "#F285B5", Pic("🧚", 25, -20, 400));
        Book(Poem, "#57C568", Pic("🪶", 25, -20, 390));
        Book(Dictionary, "#9B6BD6", Text("A–Z", 190, 25, -20, 400, color: Color.White, weight: 800));
        Book(Cookbook, "#F0833A", Pic("🍲", 25, -20, 390));
        Book(Hero, "#25305A", Oval(20, 0, 340, 340, "#FFE27A90"), Oval(20, 0, 270, 270, "#FFF6CF"), Friend(Ina, 20, Pose.Cheer, .5f, -135));
        Sprite.Paint(Author, () =>
        [
            Friend("owl", 0, Pose.Write, 1, -290),
            Pic("📄", -220, -200, 170).Turned(14),
            Pic("📄", 220, -220, 170).Turned(-20),
            Pic("📄", 230, 190, 140).Turned(-30),
        ]);
        Sprite.Paint(Chapter, () => [Pic("📖", 0, 0, 590), Text("1", 230, -125, 50, 200, color: Color.Red, weight: 800)]);
        Sprite.Paint(Word, () =>
        [
            Flat("word", 0, -60, 590, 190, Color.White, 50),
            Text("giggle", 150, 0, -60, 560, weight: 800),
            Text("?", 220, 0, 170, 200, color: Color.Orange, weight: 800),
        ]);
        Sprite.Paint(Cage, () =>
        [
            Pic("🐦", 0, -70, 230),
            .. Enumerable.Range(0, 7).Select(i => Flat("bar", (i - 3) * 70, -30, 14, 400 - Math.Abs(i - 3) * 30, "#FFCF5A", 7)),
            Flat("floor", 0, -235, 480, 44, "#E0B23C", 20),
            Cut("M -225 0 Q 0 -210 225 0 Z", 14, "#FFDE86", "#E0B23C").At(0, 140),
            Oval(0, 262, 66, 66, Color.Clear).Edged(14, "#E0B23C"),
        ]);

        static void Book(string name, Color color, params IEnumerable<Node> cover) => Sprite.Paint(name, () =>
        [
            Flat("pages", 18, -12, 500, 576, Color.White, 24),
            Flat("cover", 0, 0, 500, 580, color, 30),
            Flat("back", -225, 0, 50, 580, color.Darker(.2f), 24),
            Flat("line", 25, 235, 300, 26, Color.White.Fade(.75f), 13),
            .. cover,
        ]);
    }

    static Node Reading(params IEnumerable<IPiece?> with) => Page(Place.Library, with);

    public Node V1() => By(new C12_L10_V1(), () => Story(
        ([("owl", "It's about a girl who can talk to birds.")],
            Reading(
                Friend("owl", -520, Pose.Read, 1.25f),
                Pic("📖", 250, -190, 620),
                Friend(Ina, 250, Pose.Cheer, .95f, -130).Comes(.5f),
                Pic("🐦", 60, 210, 150).Comes(.9f),
                Pic("🐦", 440, 210, 150).Comes(1.1f))),
        ([("pip", "I like her! Is she the main character?")],
            Reading(Friend("pip", -360, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Happy), Pic(Hero, 420, 30, 620))),
        ([("owl", "Yes. Chapter nine: she opens the golden cage, and …")],
            Reading(Friend("owl", -480, Pose.Read, 1.3f), Pic(Cage, 240, 40, 560), Friend(Ina, 680, Pose.Point, 1))),
        ([("mei surprised", "And? What happens? The last page is missing!")],
            Reading(Friend("mei", -440, Pose.Head, 1.3f), Pic("📖", 320, -40, 760), Text("?", 330, 470, 20, 260, color: Color.Orange, weight: 800))),
        ([("fox happy", "And the bird bakes her a cake as big as a house!")],
            Reading(Pic("📖", 260, -260, 520), Pic("🎂", 260, -60, 260).Grows(2.6f, .4f, 1.6f), Friend("fox", -520, Pose.Jump, 1.25f))),
        ([("bear hungry", "In the cake lives a dragon who never brushes his teeth.")],
            Reading(
                Pic("🎂", 300, -140, 620),
                Pic("🐲", 300, 250, 380).Comes(.5f),
                Oval(215, 190, 40, 44, "#6B4632").Comes(.6f),
                Friend("bear", -440, Pose.Eat, 1.3f, holds: "🍰"))),
        ([("rabbit happy", "So they fly to the moon, to a dentist!")],
            Page(Place.Space, Pic("🌕", 640, 250, 430), Pic("🐉", 60, 20, 620).Moves(260, 120, .3f, 2), Friend("rabbit", -560, Pose.Jump, 1.2f))),
        ([("mouse shy", "But the dentist is a bird, and only the girl understands him.")],
            Page(Place.Space,
                Pic("🐦", 420, 60, 430),
                Pic("dentists-mirror", 150, 60, 260),
                Friend(Ina, -120, Pose.Listen, 1.1f),
                Friend("mouse", -640, Pose.Whisper, 1.4f))),
        ([("owl happy", "Mouse, that's wonderful!")],
            Reading(
                Friend("mouse", -620, Pose.Bow, 1.4f),
                Friend("owl", -260, Pose.Clap, 1.1f),
                Friend(Ina, 130, Pose.Bow, 1.05f),
                Pic("🐲", 500, -130, 430).Wobbles(18, .5f),
                Pic("🐦", 800, -60, 230).Bobs(0, -50, .5f))),
        ([("zarir shy", "Oh. I've just found the last page. It's a little buttery.")],
            Reading(
                Friend("zarir", -300, Pose.Hold, 1.4f, holds: "🥪"),
                Pic("📄", 380, 30, 560).Turned(-8),
                Oval(330, 60, 190, 130, "#FFE07A90"),
                Oval(470, -90, 120, 90, "#FFE07A90"))),
        ([("pip bored", "\"And then they went home. The end.\"")],
            Reading(
                Friend("pip", -420, Pose.Read, 1.35f),
                Friend("fox", 130, Pose.Shoulders, 1.1f).Feels(Feeling.Bored),
                Friend("bear", 520, Pose.Shoulders, 1.05f).Feels(Feeling.Bored))),
        ([("rabbit shouts", "Put it back!"), ("zarir happy", "No. I know what this page wants to be.")],
            Reading(
                Friend("rabbit", -600, Pose.Shout, 1.2f),
                Friend("zarir", -60, Pose.PointUp, 1.25f),
                Pic("🕊️", 300, 330, 210).Moves(620, 330, 2, 2.4f),
                Pic("🪟", 640, 180, 430))))).Speaks(Ina, with: "mei");

    public Node V2()
    {
        (string Name, Sprite Picture, string Line, string Right)[] books =
        [
            ("adventure", PictureOf("adventure"), "They found the island, but somebody had eaten the map.", "Was it a paper map? With salt?"),
            ("fairy tale", PictureOf("fairy tale"), "Once upon a time a frog wanted a kiss.", "Mwah! Nothing happened."),
            ("poem", PictureOf("poem"), "My cat has sat upon my hat.", "And now my hat is flat."),
            ("dictionary", PictureOf("dictionary"), "\"Giggle: to laugh in a silly way.\"", "Hee-hee! That's the word."),
            ("cookbook", PictureOf("cookbook"), "Take two eggs, and don't look at the dog.", "The dog has taken two eggs, too."),
            ("comic", Comic, "BOOM! SPLASH! Nobody needs long sentences here.", "WOW!"),
        ];
        var part = new IntroCard { tutorStr = [.. books.Select(b => b.Name)], tutorAudio = Spoken(books.Select(b => b.Name)) };
        int[] order = [1, 0, 2, 4, 3, 5];
        var stall = part.Lays(Staging.Market, [.. books.Select(b => (b.Name, b.Picture))],
        [
            .. order.Select(i => (books[i].Line, books[i].Name, books[i].Right)),
        ]);
        // Something looks out of each book as long as it shines.
        (string Book, Node Comes)[] inside =
        [
            ("adventure", Pic("🏝️", 60, 80, 150)),
            ("fairy tale", Pic("🐸", 50, 90, 140).Bobs(0, 40, .3f)),
            ("poem", AsOne(Pic("🎩", 60, 60, 120), Pic("🐈", 60, 190, 140).Moves(60, 130, .3f, .4f))),
            ("dictionary", Pic("😆", 60, 90, 130).Wobbles(14, .2f)),
            ("cookbook", AsOne(Pic("🐕", 60, 90, 160), Pic("🥚", -30, 40, 70), Pic("🥚", 10, 20, 70))),
            ("comic", Pic("💥", 50, 80, 190).Trembles()),
        ];
        foreach (var (book, comes) in inside)
            part.Changes(book, new() { Does = part.cardTransList[Array.FindIndex(books, b => b.Name == book)]["face"].Add(Later(AsOne(
                comes))), Stays = false });
        return On(Place.Market, Scene(part, [Host(), .. stall]));
    }

    public Node V3() => TellAndAsk(
    [
        Taught("author", "The author has written this book with cold feet.", "Who thinks of the whole story?"),
        Taught("chapter", "It's about a girl who can't stop after one chapter.", "What has a number and ends too soon?"),
        Taught("main character", "The main character is on every page, even at breakfast.", "Who's in the book from the first page to the last?"),
        Taught("adventure", "What's it about? It's about a boat that's afraid of water.", "Which one has a map at the front?"),
        Taught("poem", "This poem is so short that it's already over.", "What often rhymes?"),
    ], Telling.Photos).ToldOn(
        Reading(
            Friend("owl", 0, Pose.Write, .9f),
            Pic("🧊", -80, -330, 100),
            Pic("🧊", 80, -330, 100),
            Pic("📄", 260, -80, 130).Turned(-20)),
        Page(new Backdrop(Place.Bedroom, Mood.Night),
            Friend(Ina, -110, Pose.Read, .85f),
            Pic(Chapter, 230, -130, 340)).Bare(),
        Page(Place.Kitchen,
            Friend(Ina, -110, Pose.Eat, .85f, holds: "🥣"),
            Pic(Hero, 220, -130, 340)).Bare(),
        Page(Place.Beach,
            Pic(Adventure, -80, -130, 330),
            Pic("⛵", 230, -150, 260).Trembles(),
            Pic("🌊", 380, -250, 170)),
        Page(Place.Garden,
            Pic(Poem, 180, -130, 360),
            Friend("rabbit", -130, Pose.Sing, .75f)));

    public Node V4()
    {
        const int alone = 6;
        static Node Wood(params IEnumerable<IPiece?> with) => Page(Place.Forest, with);
        static Node Written(string text) => Panel("written", 190, 420, 1480, 180, "#FFF6E4", Text(text, 62, 0, 0, 1400, 170, weight: 800));
        var part = new C12_L10_V4();
        (string Line, Node Page)[] told =
        [
            ("It's about Ina, who can talk to birds and lives with forty of them.",
                Wood(
                [
                    Pic("🏡", 440, -40, 620),
                    .. InRows(40, 12, 124, 84, 170, 338).Select((at, i) => Pic("🐦", at.X, at.Y, 92).Bobs(0, 20, i * 7 % 10 * .1f)),
                    Friend(Ina, -360, Pose.Wave, 1.1f),
                ])),
            ("\"What's the weather like?\" she asked the swallow.",
                Wood(Friend(Ina, -260, Pose.PointUp, 1.35f), Pic("🐦‍⬛", 900, 380, 330).Moves(280, 130, .2f, 1.2f))),
            ("\"I've just flown through it,\" said the swallow. \"Take a scarf.\"",
                Page(
                    new Backdrop(Place.Forest, Mood.Rain),
                    Friend(Ina, -330, Pose.Hold, 1.3f, holds: "🧣"),
                    Pic("🐦‍⬛", 280, 130, 360),
                    Pic("💧", 200, -60, 110),
                    Pic("💧", 360, -100, 110))),
            ("One morning all the birds were quiet.",
                Wood(
                [
                    Flat("branch", 240, 60, 1300, 40, "#8A5A3C", 20),
                    .. SideBySide(6, 200).Select(x => Pic("🐦", x + 240, 150, 170)),
                    Friend(Ina, -640, Pose.Listen, 1.2f).Feels(Feeling.Worried),
                ])),
            ("Ina climbed the highest tree and listened.",
                Wood(Pic("🌲", 60, 60, 1000), Friend(Ina, 60, Pose.Climb, .5f, 40))),
            ("Far away she heard a very small \"Help!\"",
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Friend(Ina, -420, Pose.Listen, 1.35f),
                    Text("Help!", 60, 620, 130, 240, color: Color.Red, weight: 800).Comes(.8f),
                    Pic("🌲", 760, -60, 230))),
            ("",
                Wood(
                    Friend(Ina, -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                    Group("cage", 200, 70, 700, 700, new Shape { Color = Color.Clear }, Big(Cage, 0, 0, 700)).Calls(part.Turn),
                    Written("It came from a golden cage. Touch it!"))),
            ("", Wood(Friend(Ina, -420, Pose.Shoulders, 1.2f), Pic(Cage, 340, 70, 620), Written("\"Who has locked you in?\" asked Ina."))),
            ("",
                Wood(
                    Pic(Cage, 0, 60, 760),
                    Pic("💨", -640, 160, 330),
                    Pic("🍃", 600, 200, 230).Moves(860, 330, .3f, 2),
                    Written("\"I have,\" said the little bird. \"I was afraid of the wind.\""))),
            ("", Page(Place.Hills,
                Pic("silk-scarf", -120, -60, 560),
                Friend(Ina, -120, Pose.Cheer, 1.15f, -270).Moves(-60, -200, .3f, 2),
                Pic("🐦", 420, 160, 300).Moves(560, 330, .3f, 2),
                Written("Ina opened her scarf like two wings. \"Then we'll try it together.\""))),
        ];
        (part.flag, part.quiz) = (true, alone);
        part.data = [.. told.Select(t => t.Line == "" ? new MyData { s_obj = t.Page } : Pages.Turns<MyData>(t.Page, ("owl", t.Line)))];
        part.s_parent = Group("stage", 0, 0, World.Width, World.Height);
        return On(Place.Forest, Scene(part, part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
    }

    /// <summary>Somebody walks over the carpet as a book, and the right word says which.</summary>
    public Node V5()
    {
        (string Word, Node Page, string Line, string Reply)[] asked =
        [
            ("cookbook",
                Dressed("bear", Pose.Wave, Cookbook, Pic("boiling-pot", 0, 372, 200)),
                "He has a pot on his head. What's Bear?", "Soup runs into his ears."),
            ("fairy tale",
                Dressed("rabbit", Pose.PointUp, FairyTale, Pic("🪄", -210, 250, 190), Pic("🎃", 380, -180, 260)),
                "Rabbit has a wand, and she turns you into a pumpkin.", "Ping! Sorry, Fox."),
            ("dictionary",
                Dressed("owl", Pose.Point, Dictionary),
                "Owl knows every word from \"ant\" to \"zebra\".", "Ask her what \"giggle\" means!"),
            ("adventure",
                Dressed("pip", Pose.Cheer, Adventure, Pic("🦜", 330, 120, 230), Pic("🧭", -330, -120, 190)),
                "Pip carries a compass and a parrot.", "The parrot knows the way."),
            ("poem", Dressed("mouse", Pose.Bow, Poem), "Mouse says, \"I'm small, but I rhyme all the time.\"", "Mouse, house, blouse!"),
            ("author", Dressed("panda", Pose.Write, null, Oval(0, 150, 60, 50, "#2B63B8"), Pic("📄", 330, -250, 190), Pic("📄", -330, -260, 190)),
                "Panda has ink on his nose and paper everywhere.", "He writes, and he blots."),
        ];
        var part = new CardQuizPart();
        string[] words = [.. asked.Select(a => a.Word).Order(StringComparer.Ordinal)];
        part.Knows([.. words.Select(w => (w, (Sprite?)null))], [.. asked.Select(a => (a.Line, a.Word, a.Reply, ""))]);
        part.cardTransList = SentenceScenes.Cards(words, -262);
        return On(Place.SchoolYard, Scene(part,
        [
            Host(Pose.TakeAPhoto),
            Flat("carpet", 215, -165, 1300, 70, "#E5484D", 34),
            Group("show", 215, 60, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => i == 0 ? a.Page : Later(a.Page))]),
            .. part.cardTransList,
        ]));

        static Node Dressed(string who, Pose pose, Sprite? cover, params IEnumerable<Node> with) => Group("on the carpet", 0, 0, 0, 0,
            [
                Friend(who, 0, pose, who switch { "mouse" => 1.4f, "bear" => .9f, _ => 1.05f }, -225),
                cover is null ? null : Pic(cover, who == "mouse" ? 230 : 0, who == "mouse" ? -90 : -60, 210),
                .. with,
            ]);
    }

    public Node V6()
    {
        (string Line, string Answer, string[] Buttons, string Right, string Wrong)[] asked =
        [
            ("Where did Jun hide?", "under the blanket",
                ["under the bed", "under the blanket"],
                "Warm, dark and full of letters!", "Can't you see his feet at the end?"),
            ("Who's the main character of Jun's book?", "a boy", ["a boy", "a torch"], "A boy like Jun, perhaps?", "It can read, and it yawns."),
            ("What did Jun say? I've just … it.", "finished", [], "And then he slept like a log.", "He has read the last page."),
            ("Mum has opened the book. Which … does she read?", "chapter", [], "Chapter one, then two, then nine …", "It has a number."),
        ];
        string[] written = ["", "", "I've just ___ it.", "She reads the first ___."];
        var part = new C12_L10_V6
        {
            commonAnswer = true,
            problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong))],
        };
        var panel = Later("ButtonPanel", Group("", 0, 120, 900, 500, asked.Select((a, i) => Later(a.Buttons.Length > 0
            ? Group("buttons", 0, 0, 900, 500,
                a.Buttons.Select((b, k) => AnswerButton(b, 0, 90 - k * 200, 640, 150, k == 0 ? Color.Orange : Color.Blue).Calls(part.OnButtonClick)))
            : Writing(written[i])))));
        return Talk(part,
        [
            ("mum comes at -560 knocks", "Have you finished your book, Jun?", "jun sleepinbed at 520, 🌙 at -60 330 size .7"),
            ("jun surprised sits", "I've just finished it, Mum!", "🔦 at 180 -160 size .7"),
            ("mum friendly", "What's it about?"),
            ("jun tired reads", "It's about a boy who can't stop reading.", "mum listens"),
            ("mum", "And how does it end?"),
            ("jun asleep sleepinbed", "He … falls …", "mum reads"),
        ], panel).In(Mood.Night);

        Node Writing(string sentence)
        {
            var line = TypingLine(out var field, -90, -90, 560, 12);
            field.Changed.Add(part.OnChangeInputValue);
            var send = RoundButton("send", "check", 310, -90, 170, Color.Green);
            send.Add(WrongSign(130));
            send.Calls(part.OnSubmit);
            field.Submitted.Add(part.OnSubmit, send);
            return Group("writing", 0, 0, 900, 500,
                Panel("sentence", 0, 130, 760, 150, "#FFF6E4", Text(sentence, 70, 0, 0, 730, weight: 800)),
                line, send);
        }
    }

    public Node V7()
    {
        static Node Sheet(string text, params IEnumerable<Node> stains) => Panel("first page", 215, 190, 900, 380, "#FFFDF5",
        [
            .. stains,
            Text(text, 74, 0, 0, 780, weight: 800),
        ]);
        var part = new C12_L10_V7
        {
            quizItemsList =
            [
                Later(Sheet("The soup was good. The end.", Oval(-300, 100, 230, 140, "#F0833A70"), Oval(320, -110, 170, 130, "#F0833A70"))),
                Later(Sheet("And then, and then, and then I ran!", Pic("👣", -340, -110, 150).Turned(-70), Pic("👣", 340, 110, 150).Turned(-70))),
                Later(Sheet("Chapter one. I'm nearly at the door.", Stroke("M -400 120 C -200 60 100 190 400 100", 34, "#BFE6D8"))),
                Later(Sheet("Choose a page, any page. Is it this one?", Pic("🃏", 350, -90, 170).Turned(-14))),
            ],
        };
        return LookFirst.ThenTap(part, Place.Museum,
            [
                ("owl", "Four authors have left their first pages here.",
                    Page(Place.Museum,
                        Friend("owl", -520, Pose.Point, 1.25f),
                        Pic("📄", -60, 60, 330),
                        Pic("📄", 250, 120, 330),
                        Pic("📄", 540, 60, 330),
                        Pic("📄", 800, 120, 330))),
                ("owl worried", "They've forgotten to write their names.",
                    Page(Place.Museum,
                        Friend("owl", -420, Pose.Shoulders, 1.35f),
                        Pic("📄", 360, 40, 620),
                        Text("?", 300, 360, 20, 240, color: Color.Orange, weight: 800))),
                ("owl", "Read, and look at the edges!",
                    Page(Place.Museum, Friend("owl", -420, Pose.Read, 1.35f), Pic("🔍", 330, 60, 620).Moves(420, -20, .4f, 1.4f))),
            ],
            [Host(Pose.Think)],
            [
                Findable("Fox", Doing("fox", Pose.Run), -300, -175, 370),
                Findable("Snail", Doing("snail", Pose.Write), 30, -185, 320),
                Findable("Bear", Doing("bear", Pose.Eat, "soup"), 370, -175, 370),
                Findable("Zarir", Doing("zarir", Pose.Hold, "🃏"), 710, -175, 370),
            ],
            [
                Ask("There's soup on this one.", "Bear", "Who never leaves a crumb on a plate?").Reply("Bear writes with his mouth full."),
                Ask("Who was in a hurry here?", "Fox", "The author couldn't sit still.").Reply("He wrote it while he was running."),
                Ask("A silver line runs across the paper.", "Snail", "For this author a door is far away.").Reply("She began it last spring."),
                Ask("The page asks you something!", "Zarir", "It smells of card tricks.").Reply("How did he know?"),
            ]);
    }

    public Node V8()
    {
        (string Written, string Answer, string Reply)[] asked =
        [
            ("\"I'm hungry!\"", "cookbook,soup", "The cookbook tells you how to make soup."),
            ("\"What does it mean?\"", "dictionary,hard word", "The dictionary explains the hard word."),
            ("\"Kiss me, I'm a prince!\"", "fairy tale,frog", "In a fairy tale every frog has a chance."),
            ("\"Land ahead!\"", "adventure,ship", "No adventure without a ship!"),
        ];
        (string Name, Sprite Picture)[] cards =
        [
            ("frog", "🐸"),
            ("cookbook", PictureOf("cookbook")),
            ("ship", "⛵"),
            ("dictionary", PictureOf("dictionary")),
            ("adventure", PictureOf("adventure")),
            ("soup", "🍲"),
            ("fairy tale", PictureOf("fairy tale")),
            ("hard word", Word),
        ];
        var part = new C12_L10_V8
        {
            quizItemsList = [.. asked.Select(a => Later(Panel("note on the fridge", 215, 325, 960, 140,
                "#FFF1A8",
                Text(a.Written, 84, 0, 0, 920, weight: 800)).Turned(1)))],
        };
        return LookFirst.ThenTap(part.Then("Somebody has written notes. Read them, and find a book and its friend!"), Place.Kitchen,
            [
                ("dad happy", "I wanted to cook from a poem.",
                    Page(Place.Kitchen, Friend("dad", -320, Pose.Cook, 1.2f), Pic(Poem, 420, 60, 520))),
                ("dad sad", "Now the soup rhymes, but it tastes of roses.",
                    Page(Place.Kitchen,
                        Friend("dad", -360, Pose.Mouth, 1.2f),
                        Pic("🍲", 360, -160, 460),
                        Pic("🌹", 290, 90, 230),
                        Pic("🌹", 450, 110, 230))),
                ("mei happy", "Every question has its own book, Dad.",
                    Page(Place.Kitchen, Friend("mei", -560, Pose.Point, 1.25f),
                        Flat("trolley", 160, -170, 980, 44, "#96A5C6", 20),
                        Oval(-200, -240, 110, 110, "#3D4457"),
                        Oval(520, -240, 110, 110, "#3D4457"),
                        Pic(Cookbook, -150, 20, 340),
                        Pic(Dictionary, 160, 20, 340),
                        Pic(FairyTale, 470, 20, 340))),
            ],
            [Host(Pose.Think)],
            [.. cards.Zip(
                InRows(8, 4, 345, 270, 215, -30),
                (c, at) => Panel(c.Name, at.X, at.Y, 315, 245, Color.White, RightMark(315, 245), Pic(c.Picture, 0, 0, 215), WrongSign(120)))],
            [.. asked.Select(a => new Question { _questionText = "", _answer = a.Answer }.Reply(a.Reply))]);
    }

    public Node V9() => new C12_L10_V9().Closes(Place.Sea, Grows.Ship,
    [
        ("What's it [about]? The cover shows only a shoe.", Reading(Flat("cover", 0, 0, 620, 800, "#3D9BFF", 40), Pic("👞", 0, 0, 460))),
        ("It's about a boy [who] can talk to shoes.",
            Page(Place.Bedroom, Friend("👦🏽", -380, Pose.Listen, 1.35f), Pic("👞", 330, -190, 430), Pic("👟", 640, -200, 300))),
        ("I've just [finished] it, and I want to start again.", Page(Place.LivingRoom, Friend("jun", 0, Pose.Read, 1.45f))),
        ("The [author] has signed my book with a tiny drawing.", Reading(Pic(Author, 0, 0, 1000))),
        ("One more [chapter], Dad! I must know what happens next.",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Friend("dad", -420, Pose.Read, 1.2f),
                Friend("mei", 420, Pose.SleepInBed, 1.15f).Feels(Feeling.Happy))),
        ("In this [fairy] tale the wolf is a vegetarian.", Page(Place.Forest, Pic("🐺", -240, 0, 760), Pic("🥦", 460, -60, 460))),
        ("Bear loves his [cookbook]. Every page is sticky.",
            Page(Place.Kitchen, Friend("bear", -320, Pose.Eat, 1.3f, holds: "🍯"), Pic(Cookbook, 440, 0, 640))),
        ("I can't spell \"giraffe\". Where's my [dictionary]?",
            Page(Place.Classroom, Pic("🦒", -260, 0, 860), Friend("mouse", 440, Pose.Write, 1.6f))),
        ("\"Moon\" and \"spoon\": that's the start of a [poem].", Page(Place.Night, Pic("🌙", -320, 100, 560), Pic("🥄", 380, 0, 560))),
        ("The main [character] wears a red scarf on every page.", Reading(Pic(Hero, 0, 0, 960), Pic("🧣", 30, -60, 190))),
    ]).Ends("zarir", "Chapter one! Where shall we sail?");
}
