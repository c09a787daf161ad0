using System.Runtime.CompilerServices;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The last page of a book is missing, and everybody knows how it ends.</summary>
public sealed partial class C12_L10 : Lesson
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

    public override Phrase[] Phrases => ["What's it about?", ("It's about a girl who can talk to birds.", "doing/mei/Hold/🐦"), ("I've just finished it.", "📖")];

    public override Phrase[] Tale => ["The last page of the library book is missing.", "Everybody invents an ending, and each is better than the one before."];

    const string Author = "Owl at her desk",
    Chapter = "open book with a 1",
    Hero = "girl who shines on her cover",
    Adventure = "book with a map",
    FairyTale = "book with a fairy",
        Poem = "book with a feather", Dictionary = "book from A to Z", Cookbook = "book with a pot", Comic = "comic", Ina = "👧🏽", Word = "hard word", Cage = "golden cage", PaperBird = "bird of a buttery page";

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
        // The last page, as Zarir has folded it.
        Sprite.Paint(PaperBird, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 200 250 L 250 40 L 360 250 Z", "#E8ECF5", "#C3CCDF");
            Drawn.Fill(canvas, "M 186 262 L 30 226 L 70 274 L 190 320 Z", "#FFFFFF", "#DDE3EF");
            Drawn.Fill(canvas, "M 186 262 L 352 250 L 490 150 L 400 340 L 240 392 Z", "#FFFFFF", "#DDE3EF");
            Drawn.Fill(canvas, "M 200 262 L 352 250 L 322 30 Z", "#FFFFFF", "#E8ECF5");
            Drawn.Line(canvas, "M 262 220 L 330 214 M 278 180 L 326 176 M 292 140 L 322 137", "#8FA0BF", 10);
            Drawn.Line(canvas, "M 330 310 v .1", "#FFE07AB0", 60);
            Drawn.Line(canvas, "M 84 248 v .1", "#2B3350", 16);
        });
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
            Reading(Pic(Cage, 100, 40, 1000).Floating(), Friend(Ina, 700, Pose.Point, 1.2f), Friend("owl", -740, Pose.Read, .85f))),
        ([("mei surprised", "And? What happens? The last page is missing!")],
            Reading(Friend("mei", -440, Pose.Head, 1.3f), Pic("📖", 320, -40, 760), Text("?", 330, 470, 20, 260, color: Color.Orange, weight: 800))),
        ([("fox happy", "And the bird bakes her a cake as big as a house!")],
            View(Place.Meadow, 1.2f, Mood.Day, Pic("🏠", -600, 20, 760).Floating(), Friend(Ina, -270, Pose.Clap, .75f, -400), Pic("🎂", 190, 20, 400).Floating().Grows(2, .1f, 1), Friend("🐦", 740, Pose.Cheer, 1.15f, -400, wears: "cook's cap"))),
        ([("bear hungry", "In the cake lives a dragon who never brushes his teeth.")],
            Reading(
                Pic("🐲", 260, 130, 860).Floating().Comes(.3f),
                Oval(60, -10, 90, 96, "#6B4632").Comes(.4f),
                Pic("🎂", 300, -330, 900).Floating(),
                Friend("bear", -700, Pose.Eat, .95f, holds: "🍰"))),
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
                Box(600, 130, 560, 620, 24, "#BFE6FF", "#EAF7FF").Edged(26, Color.White), Near("cloud", 560, 230, 300),
                Pic(PaperBird, 330, 60, 330).Floating().Moves(620, 200, 1.6f, 2))))).Speaks(Ina, with: "mei");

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
        part.Knows([.. books.Select(b => (b.Name, (Sprite?)b.Picture))], [.. order.Select(i => (books[i].Line, books[i].Name, books[i].Right, ""))]);
        // Three large ones at a time, wherever they are being read.
        part.cardTransList = [.. books.Select((b, i) => Findable(b.Name, b.Picture, -560 + i % 3 * 560, -20, 470))];
        // Somebody looks over each, and one can see what kind of book it is.
        (string Who, float Up, Feeling Feels)[] over = [("pip", 0, Feeling.Surprised), ("rabbit", -90, Feeling.Happy), ("mouse", 90, Feeling.Laughs), ("owl", -20, Feeling.Proud), ("dad", -60, Feeling.Yummy), ("jun", -60, Feeling.Laughs)];
        foreach (var (card, friend) in part.cardTransList.Zip(over)) card.Add(Friend(friend.Who, 0, Pose.Stand, friend.Who == "dad" ? .8f : .95f, friend.Up).Feels(friend.Feels), 0);
        Place[] readers = [Place.Forest, Place.Beach, Place.LivingRoom, Place.Kitchen, Place.Classroom, Place.Bedroom];
        // Each is shown by whoever reads it, and later what it tells comes true.
        static Node Shows(Backdrop place, Sprite book, Node reader) => View(place, 1.3f, 0, 40, reader, Pic(book, 360, 40, 800).Comes(.1f));
        (string Book, Node Named, Node Found)[] pages =
        [
            ("adventure", Shows(new(Place.Beach), Adventure, Friend("pip", -460, Pose.UseATelescope, 1.4f, -400).FacingRight()),
                View(Place.Island, 1.4f, Mood.Day, Near("palm", 560, 60, 1000), Friend("fox", -200, Pose.Eat, 1.4f, -400, "🗺️"), Pic("🧂", 320, -240, 300))),
            ("fairy tale", Shows(new(Place.Garden, Mood.Evening), FairyTale, Friend("rabbit", -460, Pose.Hold, 1.3f, -400, "🪄")),
                View(Place.Forest, 1.6f, Mood.Evening, Pic("🐸", 330, -60, 760), Friend("rabbit", -400, Pose.Shrug, 1.35f, -400).FacingRight(), Pic("💋", 230, 130, 210).Floating().Comes(.1f))),
            ("poem", Shows(new(Place.Meadow), Poem, Friend("mouse", -460, Pose.Sing, 1.6f, -400)),
                View(Place.LivingRoom, 1.7f, Mood.Day, Pic("🎩", 0, -300, 560).Grows(.8f, .1f, .3f), Pic("🐈", 0, 430, 800).Floating().Moves(0, 90, .1f, .3f))),
            ("dictionary", Shows(new(Place.Classroom), Dictionary, Friend("owl", -460, Pose.PointUp, 1.4f, -400)),
                View(Place.Classroom, 1.5f, Mood.Day, Friend("owl", -420, Pose.Laugh, 1.5f, -400), Friend("jun", 120, Pose.Laugh, 1.3f, -400), Friend("mouse", 600, Pose.Laugh, 1.4f, -400))),
            ("cookbook", Shows(new(Place.Kitchen), Cookbook, Friend("dad", -460, Pose.Cook, 1.1f, -400)),
                View(Place.Kitchen, 1.5f, Mood.Day, Friend("dad", -560, Pose.Head, 1.1f, -400), Pic("🐕", 240, -90, 760).Moves(360, -90, .1f, 2), Pic("🥚", -30, 330, 200).Floating().Moves(60, 330, .1f, 2), Pic("🥚", 190, 370, 200).Floating().Moves(280, 370, .1f, 2))),
            ("comic", Shows(new(Place.Bedroom), Comic, Friend("jun", -460, Pose.Laugh, 1.3f, -400)),
                View(Place.Street, 1.4f, Mood.Evening, Pic("💥", 200, 60, 1150).Floating().Trembles(), Text("BOOM!", 200, 200, 60, 700, color: Color.Red, weight: 800), Friend("fox", -560, Pose.Fly, 1.2f, -200).PutsOn("🧣").Meant())),
        ];
        foreach (var (book, _, found) in pages)
            part.cardTransList[Array.FindIndex(books, b => b.Name == book)]["right"].Add(AsOne(new OpensBook { page = found }));
        var opened = new Node("opened") { With = { pages.SelectMany(page => new[] { Later(page.Named), Later(page.Found) }) } }.Fill();
        opened.Touchable = false;
        return On(Place.Market, Scene(part, [WithEachQuestion(readers.Select(place => Landscape(new(place), 1.4f, 0, 60))), Plank(0, -262, 1800, 50), FewAtOnce.Of(part.cardTransList, atOnce: 3), .. part.cardTransList, opened]));
    }

    public Node V3() => TellAndAsk(
    [
        Taught("author", "The author has written this book with cold feet.", "Who thinks of the whole story?"),
        Taught("chapter", "It's about a girl who can't stop after one chapter.", "What has a number and ends too soon?"),
        Taught("main character", "The main character is on every page, even at breakfast.", "Who's in the book from the first page to the last?"),
        Taught("adventure", "What's it about? It's about a boat that's afraid of water.", "Which one has a map at the front?"),
        Taught("poem", "This poem is so short that it's already over.", "What often rhymes?"),
    ],
    [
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
            Friend("rabbit", -130, Pose.Sing, .75f))
    ],
    [
        // The book goes on.
        View(Place.Snow, 1.3f, Mood.Snow, Friend("owl", 0, Pose.Write, 1.2f, -400).Trembles(), Pic("📄", 300, 60, 260).Floating().Moves(800, 400, .5f, .8f)),
        View(Place.Bedroom, 1.3f, Mood.Day, Pic(Chapter, 0, -40, 740), Friend(Ina, -640, Pose.Sleep, 1, -310).Moves(-470, -400, .2f, .5f)).Bare(),
        View(Place.Bathroom, 1.3f, Mood.Day, Pic(Hero, 0, -40, 740).Wobbles(4, .3f), Friend(Ina, 700, Pose.BrushTeeth, 1, -400).Moves(450, -400, .3f, .6f)),
        View(Place.Island, 1.3f, Mood.Evening, Pic(Adventure, 0, -40, 740), Pic("⛵", -800, -100, 460).Trembles().Moves(-480, -100, .3f, 1)),
        View(Place.Hills, 1.3f, Mood.Night, Pic(Poem, 0, -40, 740), Friend("rabbit", 700, Pose.Bow, 1, -400).Moves(450, -400, .3f, .5f)),
    ]);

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
                    Near("cottage", 420, 0, 900),
                    // On the roof, in the grass, on her arms and on her head.
                    .. Enumerable.Range(0, 40).Select(i => i switch
                    {
                        < 9 => (X: 150 + i * 34f, Y: 130 + i * 34f),
                        < 18 => (690 - (i - 9) * 30, 130 + (i - 9) * 34),
                        < 36 => (-860 + (i - 18) * 102, -330 + i % 3 * 44),
                        _ => (-540 + (i - 36) * 105, i is 36 or 39 ? 50 : 350),
                    }).Select((at, i) => Pic("🐦", at.X, at.Y, 104).Floating().Bobs(0, 20, i * 7 % 10 * .1f)),
                    Friend(Ina, -380, Pose.Cheer, 1.1f),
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
                    Near("oak", 860, 60, 1300), Stroke("M 0 0 Q -500 -60 -1000 20", 46, "#8A5A3C", "#6B4229").At(860, 90),
                    .. SideBySide(5, 190).Select(x => Pic("🐦", x + 300, 200, 200).Floating()),
                    Friend(Ina, -620, Pose.Listen, 1.2f).Feels(Feeling.Worried),
                ])),
            ("Ina climbed the highest tree and listened.",
                View(Place.Forest, 1.6f, Mood.Day, Box(330, 0, 230, 1200, 20, "#9A6B45", "#6B4229"), Box(-60, -240, 900, 80, 40, "#9A6B45", "#6B4229"), Near("bush", -560, -420, 760), Near("bush", 760, -360, 860), Near("bush", 700, 420, 800), Friend(Ina, -20, Pose.Sit, 1.3f, -290).Meant(), Pic("🐦", -480, -90, 260).Floating(), Pic("🐦", -560, 300, 230).Floating())),
            ("Far away she heard a very small \"Help!\"",
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Friend(Ina, -420, Pose.Listen, 1.35f),
                    Says("Help!", 430, 230, 460).Comes(.3f),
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
        return On(Place.Forest, Scene(part, Friend(Ina, -360, Pose.Wave, 1.1f), part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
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
        // Two that belong together, and two others.
        Node[] tapped = [.. cards.Select((c, i) => Panel(c.Name, 35 + i % 2 * 520, 60 - i % 4 / 2 * 330, 480, 310, Color.White, RightMark(480, 310), Pic(c.Picture, 0, 0, 285), WrongSign(150)))];
        Node[] joined =
        [
            View(Place.Kitchen, 1.5f, Mood.Day, Friend("dad", -420, Pose.Hold, 1.2f, -400, Cookbook), Pic("boiling-pot", 330, -130, 760), Friend("bear", 780, Pose.Beg, .9f, -400)),
            View(Place.Kitchen, 1.4f, Mood.Evening, Friend("mei", -420, Pose.Laugh, 1.3f, -400), Friend("jun", 20, Pose.Laugh, 1.3f, -400), Pic(Dictionary, 560, 0, 620)),
            View(Place.Garden, 1.6f, Mood.Evening, Friend("rabbit", -260, Pose.Bow, 1.35f, -400).FacingRight(), Pic("🐸", 400, -120, 620), Pic("👑", 400, 230, 260).Floating().Comes(.4f), Pic("❤️", 60, 330, 210).Floating().Comes(.2f)),
            View(Place.Sea, 1.3f, Mood.Day, Pic("🏝️", 760, 60, 430).Floating(),
                // The book with the map is their sail.
                AsOne(Box(-60, 60, 34, 800, 8, "#8A5A3C"), Pic(Adventure, 130, 190, 520).Floating(), Friend("fox", -460, Pose.UseATelescope, 1.05f, -230).FacingRight().Floating(), Friend("pip", -180, Pose.Cheer, 1, -230).Floating(), Friend("bear", 460, Pose.Row, .95f, -230).Floating(),
                    Cut("M -760 -120 L 760 -120 Q 680 130 480 130 L -480 130 Q -680 130 -760 -120 Z", 20, "#D98B4C", "#A9652F").At(0, -170)).Bobs(0, 30, .2f),
                Flat("water", 0, -470, 2000, 460, "#3F9FE2", 0)),
        ];
        Node[] Pair(string answer) => [.. tapped.Where(card => answer.Names(card.Name))];
        Node[] Four(string answer, int question) => [.. Pair(answer).Concat(tapped.Except(Pair(answer)).Skip(question).Take(2)).OrderBy(card => (card.Name.Length * 7 + question * 3) % 11)];
        var part = new C12_L10_V8
        {
            quizItemsList = [.. asked.Select((a, i) => Later(Panel("note on the fridge", 295, 340, 1000, 150,
                "#FFF1A8",
                Text(a.Written, 84, 0, 0, 920, weight: 800)).Turned(1).With(new FourCards { all = tapped, now = Four(a.Answer, i), pair = Pair(a.Answer), page = joined[i] })))],
        };
        var quiz = LookFirst.ThenTap(part.Then("Somebody has written notes. Read them, and find a book and its friend!"), Place.Kitchen,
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
            tapped,
            [.. asked.Select(a => new Question { _questionText = "", _answer = a.Answer }.Reply(a.Reply))]);
        var together = AsOne(joined.Select(Later));
        together.Touchable = false;
        tapped[0].Parent!.Add(together);
        return quiz;
    }

    public Node V9() => new C12_L10_V9().Closes(Place.Sea, Grows.Ship,
    [
        ("What's it [about]? The cover shows only a shoe.", Reading(Friend("pip", -430, Pose.Think, 1.3f), Box(300, 30, 560, 680, 40, "#5CB0FF", "#2F7FE0"), Box(40, 30, 60, 680, 24, "#2F6FC4"), Until(Pic("👞", 320, 30, 430).Floating(), Pic("👞", 320, 30, 430).Floating().Bobs(0, 130, .1f).Bobs(0, 130, .8f), Says("Hello!", -60, 400, 380).Comes(.2f)))),
        ("It's about a boy [who] can talk to shoes.",
            Page(Place.Bedroom, Until(AsOne(Friend("👦🏽", -380, Pose.Stand, 1.35f), Pic("👞", 330, -190, 430)), Friend("👦🏽", -380, Pose.Listen, 1.35f), Pic("👞", 330, -190, 430).Wobbles(12, .1f).Wobbles(12, .7f), Says("I'm tired!", 420, 230, 560).Comes(.1f)))),
        ("I've just [finished] it, and I want to start again.", Page(Place.LivingRoom, Until(Friend("jun", 0, Pose.Read, 1.45f), Friend("jun", -260, Pose.Cheer, 1.4f), Pic("📖", 420, -60, 620).Comes(.1f), Text("1", 260, 300, -20, 240, color: Color.Red, weight: 800).Comes(.4f)))),
        ("The [author] has signed my book with a tiny drawing.", Reading(Until(Pic(Author, 0, 0, 1000), Friend("owl", -420, Pose.Hold, 1.35f, holds: "✏️"), Pic("📖", 330, -60, 860), Pic("🐭", 480, -20, 190).Floating().Comes(.2f), Text("Owl", 100, 170, -40, 300, color: Color.Blue, weight: 800).Comes(.5f)))),
        ("One more [chapter], Dad! I must know what happens next.",
            Page(new Backdrop(Place.Bedroom, Mood.Night), Until(AsOne(Friend("dad", -420, Pose.Read, 1.2f), Friend("mei", 420, Pose.SleepInBed, 1.15f).Feels(Feeling.Happy)), Friend("dad", -420, Pose.Sit, 1.2f).Feels(Feeling.Asleep), Pic("💤", -130, 330, 260).Floating(), Friend("mei", 360, Pose.Read, 1.3f).Wears(Clothes.Pyjamas)))),
        ("In this [fairy] tale the wolf is a vegetarian.", Page(Place.Forest, Until(AsOne(Friend("🐺", -330, Pose.Beg, 1.35f).Feels(Feeling.Hungry), Friend("🐑", 420, Pose.Stand, 1.2f).Feels(Feeling.Scared)), Friend("🐺", -330, Pose.Eat, 1.35f, holds: "🥦"), Friend("🐑", 420, Pose.Cheer, 1.2f), Pic("🥗", 90, -250, 300).Comes(.2f)))),
        ("Bear loves his [cookbook]. Every page is sticky.",
            Page(Place.Kitchen, Until(AsOne(Friend("bear", -320, Pose.Eat, 1.3f, holds: "🍯"), Pic(Cookbook, 440, 0, 640)), Friend("bear", -60, Pose.Pull, 1.4f).AtIt().Feels(Feeling.Effort), Pic(Cookbook, 440, 0, 640).Wobbles(6, .2f).Wobbles(6, .8f), Stroke("M 0 0 Q 60 -130 170 -20 M 0 60 Q 80 0 170 60", 26, "#FFC13A").At(130, -60)))),
        ("I can't spell giraffe. Where's my [dictionary]?",
            Page(Place.Classroom, Pic("🦒", -260, 0, 860), Until(Friend("mouse", 440, Pose.Write, 1.6f), Friend("mouse", 640, Pose.Cheer, 1.4f), Pic(Dictionary, 230, -60, 560).Comes(.1f), Text("giraffe", 120, 330, 330, 700, color: Color.Red, weight: 800).Comes(.4f)))),
        ("Moon and spoon: that's the start of a [poem].", Page(Place.Night, Until(AsOne(Pic("🌙", -250, 190, 560).Floating(), Friend("mouse", 330, Pose.Think, 1.6f), Pic("🥄", 620, 60, 430).Floating()), Pic("🌙", -330, 190, 560).Floating().Wobbles(9, .1f), Friend("mouse", 130, Pose.Sing, 1.7f), Pic("🥄", 460, 60, 430).Floating().Wobbles(9, .1f), Pic("🎈", 760, 130, 330).Floating().Comes(.4f)))),
        ("The main [character] wears a red scarf on every page.", Page(Place.Hills, Until(Friend(Ina, 0, Pose.Stand, 1.35f).PutsOn("🧣"), Friend(Ina, 0, Pose.Cheer, 1.35f).PutsOn("🧣"), Pic("🐦", -700, 330, 260).Floating().Moves(-400, 160, .1f, .8f), Pic("🐦", 700, 330, 260).Floating().Moves(400, 230, .1f, .8f)))),
    ]).Ends("zarir", "Chapter one! Where shall we sail?");
}
