/*
 * Describes the lesson about a library book whose last page is missing, and builds its story,
 * games and closing quiz. Paint runs when the module loads and registers the lesson's own pictures
 * under the string constants, and the scenes then ask for them by these names. The properties give
 * the lesson's cover, places, hosts, words and phrases, while each V method returns one activity
 * as a Node tree. A single tale runs through them: V1 loses the page and folds it into a paper
 * bird, V4 tells of Ina and the golden cage, and V9 sails after the bird and reads the page.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>The last page of a book is missing, and everybody knows how it ends.</summary>
public sealed partial class C12_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A good book", "📚");

    /// <summary>
    /// One place for each activity, by position: entry 0 belongs to V1 and entry 8 to V9. V5, for
    /// example, plays in the school yard, which is the fifth.
    /// </summary>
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

    /// <summary>
    /// Runs beside Places, so both lists need the same length and order. The fifth host is mei, who
    /// asks the riddles of V5, and the last is zarir, who ends V9.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "jun", "owl", "mei", "mum", "owl", "dad", "zarir"];

    /// <summary>
    /// The second value is the name of a picture that Paint registers, not a description to be
    /// shown. The activities spell the words as they are written here, so a renamed word has to be
    /// changed in their questions and answers too.
    /// </summary>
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

    /// <summary>
    /// A phrase is either plain text or text with a picture. The picture of the second one is put
    /// together in its name from a figure, a pose and what the figure holds: mei, Hold and a bird.
    /// </summary>
    public override Phrase[] Phrases => ["What's it about?", ("It's about a girl who can talk to birds.", "doing/mei/Hold/🐦"), ("I've just finished it.", "📖")];

    /// <summary>
    /// The plot of V1 in two sentences. If the story changes there, this has to follow.
    /// </summary>
    public override Phrase[] Tale => ["The last page of the library book is missing.", "Everybody invents an ending, and each is better than the one before."];

    /// <summary>
    /// These texts are keys: Paint registers a picture under one, and the scenes find it by the
    /// same one. They must all differ, because two equal values would make two pictures share a
    /// name. Ina is an emoji that Friend takes as a figure, so she needs no painting here.
    /// </summary>
    const string Author = "Owl at her desk",
        Chapter = "open book with a 1",
        Hero = "girl who shines on her cover",
        Adventure = "book with a map",
        FairyTale = "book with a fairy",
        Poem = "book with a feather", Dictionary = "book from A to Z", Cookbook = "book with a pot", Comic = "comic", Ina = "👧🏽", Word = "hard word", Cage = "golden cage", PaperBird = "bird of a buttery page", Shoe = "book with a shoe";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so no activity can
    /// ask for a picture too early. For that it has to stay static, without parameters and without
    /// a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // V5 dresses its figures in the colours of the covers, and they are written out again
        // there: Pip wears #3D9BFF like this book. Whoever recolours the adventure, fairy tale,
        // poem, dictionary or cookbook here must do the same in V5.
        Book(Adventure, "#3D9BFF", Pic("🗺️", 25, -20, 390));
        Book(FairyTale, "#F285B5", Pic("🧚", 25, -20, 400));
        Book(Poem, "#57C568", Pic("🪶", 25, -20, 390));
        Book(Dictionary, "#9B6BD6", Text("A–Z", 190, 25, -20, 400, color: Color.White, weight: 800));
        // A spoon and a whisk. The whisk has two loops, 110 and 40 wide in their curves, one
        // inside the other, and a handle. In a path y grows downwards, while nodes are placed with
        // y growing upwards, so -210 is the top of the loops and V 160 draws the handle down from
        // them.
        Book(Cookbook, "#F0833A", Pic("🥄", -60, -20, 340), AsOne([.. new[] { 110, 40 }.Select(wide => Stroke($"M 0 0 Q {-wide} -130 0 -210 Q {wide} -130 0 0", 15, Color.White)), Stroke("M 0 0 V 160", 34, "#7A4B2B")]).At(125, 0));
        Book(Shoe, "#5CB0FF", Pic("👞", 25, 50, 420));
        // The larger oval is see-through, as its colour ends in 90, and glows around the solid
        // one. Ina comes last, so she stands in front of both.
        Book(Hero, "#25305A", Oval(20, 0, 340, 340, "#FFE27A90"), Oval(20, 0, 270, 270, "#FFF6CF"), Friend(Ina, 20, Pose.Cheer, .5f, -135));
        // The nodes are made inside the function that Sprite.Paint receives, so they come into
        // being when it is called. The cover nodes handed to Book are made at once, while Paint is
        // running.
        Sprite.Paint(Author, () =>
        [
            Friend("owl", 0, Pose.Write, 1, -290),
            Pic("📄", -220, -200, 170).Turned(14),
            Pic("📄", 220, -220, 170).Turned(-20),
            Pic("📄", 230, 190, 140).Turned(-30),
        ]);
        // The number is placed left of the middle, at x -125, so it lies on the left page of the
        // open book.
        Sprite.Paint(Chapter, () => [Pic("📖", 0, 0, 590), Text("1", 230, -125, 50, 200, color: Color.Red, weight: 800)]);
        // "giggle" is also the word that the dictionary explains in V2 and that stands on the wall
        // in V8 once the pair is found. All of them should keep the same word.
        Sprite.Paint(Word, () =>
        [
            Flat("word", 0, -60, 590, 190, Color.White, 50),
            Text("giggle", 150, 0, -60, 560, weight: 800),
            Text("?", 220, 0, 170, 200, color: Color.Orange, weight: 800),
        ]);
        // The last page, as Zarir has folded it.
        Sprite.Paint(PaperBird, 512, canvas =>
        {
            // Here the drawing is done on a canvas of 512, with y growing downwards and no
            // negative values, unlike the nodes placed around their middle. The far wing is filled
            // first and in darker colours, so the body can cover its foot.
            Drawn.Fill(canvas, "M 200 250 L 250 40 L 360 250 Z", "#E8ECF5", "#C3CCDF");
            // Head and neck, with the beak's tip at x 30, so the bird looks to the left.
            Drawn.Fill(canvas, "M 186 262 L 30 226 L 70 274 L 190 320 Z", "#FFFFFF", "#DDE3EF");
            // The body with its raised tail at x 490. It shares the point 186 262 with the neck,
            // which keeps a gap from opening between them.
            Drawn.Fill(canvas, "M 186 262 L 352 250 L 490 150 L 400 340 L 240 392 Z", "#FFFFFF", "#DDE3EF");
            // The near wing is filled after the body, so it lies on top. Its lower edge ends at
            // 352 250, a corner of the body.
            Drawn.Fill(canvas, "M 200 262 L 352 250 L 322 30 Z", "#FFFFFF", "#E8ECF5");
            // Three lines of writing on the near wing, shorter towards its tip: about 68, 48 and
            // 30 long. They show that the bird is a page.
            Drawn.Line(canvas, "M 262 220 L 330 214 M 278 180 L 326 176 M 292 140 L 322 137", "#8FA0BF", 10);
            // The butter. The line is only .1 long but 60 wide, so it shows as a spot, and the B0
            // at the end of its colour lets the paper through.
            Drawn.Line(canvas, "M 330 310 v .1", "#FFE07AB0", 60);
            // The eye is made in the same way, 16 wide, and has to lie inside the head drawn
            // above.
            Drawn.Line(canvas, "M 84 248 v .1", "#2B3350", 16);
        });
        // The bird comes first, so that the bars stand in front of it. The seven bars are 70
        // apart, from x -210 to 210, and get shorter by 30 with each step from the middle, from
        // 400 down to 310, to suit the round roof. The ring at the top has a clear filling, so
        // only its edge is seen.
        Sprite.Paint(Cage, () =>
        [
            Pic("🐦", 0, -70, 230),
            .. Enumerable.Range(0, 7).Select(i => Flat("bar", (i - 3) * 70, -30, 14, 400 - Math.Abs(i - 3) * 30, "#FFCF5A", 7)),
            Flat("floor", 0, -235, 480, 44, "#E0B23C", 20),
            Cut("M -225 0 Q 0 -210 225 0 Z", 14, "#FFDE86", "#E0B23C").At(0, 140),
            Oval(0, 262, 66, 66, Color.Clear).Edged(14, "#E0B23C"),
        ]);

        // Later pieces cover earlier ones. The pages are shifted by 18 and -12, so a strip of
        // white looks out at the right and below the cover. The back takes up x -250 to -200,
        // which leaves -200 to 250 free with its middle at 25, and that is why the line and most
        // cover pictures use x 25.
        static void Book(string name, Color color, params IEnumerable<Node> cover) => Sprite.Paint(name, () =>
        [
            Flat("pages", 18, -12, 500, 576, Color.White, 24),
            Flat("cover", 0, 0, 500, 580, color, 30),
            Flat("back", -225, 0, 50, 580, color.Darker(.2f), 24),
            Flat("line", 25, 235, 300, 26, Color.White.Fade(.75f), 13),
            .. cover,
        ]);
    }

    /// <summary>
    /// Each bird hops twice, the second time .9 after the first, and each starts .15 later than the
    /// one before it, so they don't move in step. The third bird, for example, hops at .5 and at
    /// 1.4.
    /// </summary>
    static Node Birds(params IEnumerable<(float X, float Y, float Size)> at) => AsOne(at.Select((bird, i) => Pic("🐦", bird.X, bird.Y, bird.Size).Bobs(0, 30, .2f + i * .15f).Bobs(0, 30, 1.1f + i * .15f)));

    /// <summary>
    /// Each page pairs what is said with its picture, and a speaker's name may carry a mood, as in
    /// "mei surprised". Within a picture the order is depth: the torn strip comes last to lie over
    /// the page, and Zarir's table hides his lower half. Story is built inside a function, so By
    /// decides when that happens. Speaks applies to the finished whole, and there Ina is paired
    /// with mei.
    /// </summary>
    public Node V1() => By(new C12_L10_V1(), () => Story(
        ([("owl", "It's about a girl who can talk to birds.")],
            View(Place.Library, Mood.Evening, 1.5f, Friend("owl", -620, Pose.Read, 1.45f, -400),
                Pic("soft light", 260, 60, 1500), Friend(Ina, 260, Pose.Cheer, 1.3f, -190).Comes(.2f), Pic("📖", 260, -260, 960),
                Birds((-130, 230, 260), (650, 260, 300), (800, -30, 220)))),
        ([("pip", "I like her! Is she the main character?")],
            View(Place.Library, Mood.Evening, 2, Friend("pip", -130, Pose.Hold, 2, -470, Hero).Feels(Feeling.Happy), Friend("owl", 640, Pose.Clap, 1.1f, -330))),
        ([("owl", "Yes. Chapter nine: she opens the golden cage, and …")],
            View(Place.Castle, Mood.Evening, 1.5f, Pic(Cage, 260, 30, 1000), Friend(Ina, -380, Pose.Point, 1.5f, -420).FacingRight())),
        ([("mei surprised", "And? What happens? The last page is missing!")],
            // She looks through where it was.
            View(Place.Library, Mood.Evening, 2, Friend("mei", 380, Pose.Head, 1.8f, -620),
                Box(0, -480, 1800, 240, 30, "#3D7FE0", "#2B5FB8"), Box(-470, 40, 900, 960, 24, "#FFFDF5", "#F1E8D6"),
                Pic(Cage, -470, 170, 560), AsOne(SideBySide(4, 70).Select(y => Box(-470, -250 + y, 640, 22, 11, "#C9C3D6"))),
                Cut("M -40 -500 L 60 -470 L 20 -400 L 90 -330 L 30 -250 L 80 -160 L 20 -60 L 100 40 L 40 130 L 90 220 L 30 300 L 80 400 L -40 440 Z", 12, "#FFFDF5", "#E9DFCB"))),
        ([("fox happy", "And the bird bakes her a cake as big as a house!")],
            View(Place.Street, Mood.Day, 1.3f, Pic("🎂", 160, 60, 1180).Floating(), Friend("🐦", 690, Pose.Cheer, 1.2f, -400, wears: "cook's cap"), Friend("fox", -640, Pose.Cheer, 1.25f, -400), Friend(Ina, -260, Pose.Clap, .8f, -400))),
        ([("bear hungry", "In the cake lives a dragon who never brushes his teeth.")],
            View(Place.Street, Mood.Evening, 1.8f, Pic("🐲", 260, -160, 960).Floating().Moves(260, 60, .2f, .5f), Pic("🎂", 260, -480, 1250), Friend("bear", -620, Pose.Hold, 1.4f, -430, "🪥"))),
        ([("rabbit happy", "So they fly to the moon, to a dentist!")],
            View(Place.Night, 1.6f, 0, -320, Pic("🌕", 520, 130, 800),
                Friend("rabbit", -480, Pose.Sit, .85f, -130).Floating().Moves(-390, -70, .2f, 3).Meant(), Pic("🐉", -330, -110, 860).Floating().Moves(-240, -50, .2f, 3), Near("cloud", -700, -400, 900), Near("cloud", 300, -480, 1100))),
        ([("mouse shy", "But the dentist is a bird, and only the girl understands him.")],
            View(Place.Space, Mood.Day, 1.5f, Pic("🐲", 530, -40, 880), Friend("🐦", 110, Pose.Hold, 1.5f, -400, "dentists-mirror").FacingRight(), Friend(Ina, -340, Pose.Listen, 1.3f, -400).FacingRight(), Friend("mouse", -760, Pose.Whisper, 1.4f, -400))),
        ([("owl happy", "Mouse, that's wonderful!")],
            View(Place.Library, Mood.Evening, 1.9f, Together("owl", Pose.Hug, "mouse", 0, 1.8f, -460), Pic("💛", -430, 260, 230).Comes(.4f), Pic("💛", 470, 330, 300).Comes(.7f))),
        ([("zarir shy", "Oh. I've just found the last page. It's a little buttery.")],
            // It lies below his supper, and hangs over the edge.
            View(Place.Library, Mood.Evening, 1.7f, Friend("zarir", -60, Pose.Shrug, 1.65f, -390), Table(-60, -330, 1500, 300),
                Cut("M -330 0 L 330 0 L 400 80 L 400 400 L -400 400 L -400 80 Z", 8, "#FFFDF5", "#EFE6D4").At(-60, 20), AsOne(SideBySide(3, 80).Select(y => Box(-60, -210 + y, 600, 24, 12, "#C9C3D6"))),
                Oval(-260, -170, 240, 150, "#FFD45CB0"), Oval(190, -290, 170, 110, "#FFD45CB0"),
                Pic("🥪", 420, 140, 340))),
        ([("zarir happy", "It doesn't want to stay here. It wants to be a bird!")],
            View(Place.Library, Mood.Evening, 2, Friend("zarir", -300, Pose.PointUp, 1.55f, -420).FacingRight(), Pic(PaperBird, 420, 40, 760).Wobbles(8, .3f).Wobbles(8, 1.1f))),
        ([("rabbit shouts", "Stop! We haven't read it!"), ("zarir surprised", "Oh! It can really fly.")],
            View(Place.Hills, Mood.Evening, 1.4f, Friend("rabbit", -660, Pose.Run, 1.3f, -400).FacingRight(), Friend("zarir", -200, Pose.Mouth, 1.3f, -400).FacingRight(),
                Pic(PaperBird, 200, 60, 560).Moves(640, 280, .4f, 3)))))
        .Speaks(Ina, with: "mei");

    /// <summary>The book with the map is its sail.</summary>
    static Node Ship(params IEnumerable<Node> crew) => AsOne(
        [Box(-60, 60, 34, 800, 8, "#8A5A3C"), Pic(Adventure, 130, 190, 520), .. crew, Cut("M -760 -120 L 760 -120 Q 680 130 480 130 L -480 130 Q -680 130 -760 -120 Z", 20, "#D98B4C", "#A9652F").At(0, -170)]);

    /// <summary>
    /// The position of a row in books matters: it gives the card its place and is what order refers
    /// to. Line is the sentence to be matched with a book, and Right is what is said when it has
    /// been found.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture, string Line, string Right)[] books =
        [
            ("adventure", Adventure, "They found the island, but somebody had eaten the map.", "Was it a paper map? With salt?"),
            ("fairy tale", FairyTale, "Once upon a time a frog wanted a kiss.", "Mwah! Nothing happened."),
            ("poem", Poem, "My cat has sat upon my hat.", "And now my hat is flat."),
            ("dictionary", Dictionary, "\"Giggle: to laugh in a silly way.\"", "Hee-hee! That's the word."),
            ("cookbook", Cookbook, "Take two eggs, and don't look at the dog.", "The dog has taken two eggs, too."),
            ("comic", Comic, "BOOM! SPLASH! Nobody needs long sentences here.", "WOW!"),
        ];
        // Names and spoken names come from the same rows in the same order, so the text at one
        // position belongs to the sound at that position.
        var part = new IntroCard { tutorStr = [.. books.Select(b => b.Name)], tutorAudio = Spoken(books.Select(b => b.Name)) };
        // The order in which the books are asked for, as positions in books: fairy tale first,
        // then adventure, poem, cookbook, dictionary and comic. It only mixes within 0 to 2 and
        // within 3 to 5, because the cards stand there three at a time. A new book has to be added
        // here as well, or it is never asked for.
        int[] order = [1, 0, 2, 4, 3, 5];
        // The first list introduces the books in the order of books, and the second asks for them
        // in the order above. They are joined by the name, not by position.
        part.Knows([.. books.Select(b => (b.Name, (Sprite?)b.Picture))], [.. order.Select(i => (books[i].Line, books[i].Name, books[i].Right, ""))]);
        // Three at a time stand beside whoever has come out of one of them.
        part.cardTransList = [.. books.Select((b, i) => Findable(b.Name, b.Picture, 90 + i % 3 * 335, -200, 385))];
        // First each book is at work somewhere. Rabbit reads from all of them in one room, and what comes of it is seen when the book is found.
        static Node Reads() => View(Place.Library, Mood.Evening, 1.4f, Friend("rabbit", -540, Pose.Read, 1.3f, -400).FacingRight());
        (string Book, Node Named, Node Found)[] pages =
        [
            ("adventure",
                View(Place.Sea, Mood.Rain, 1.3f, Ship(Friend("pip", -430, Pose.UseATelescope, 1.2f, -230).FacingRight()).Wobbles(4, .2f, .6f).Wobbles(4, 1.6f, .6f),
                    Flat("water", 0, -470, 2000, 460, "#3F9FE2", 0), Pic("🌊", 660, -240, 560).Moves(560, -240, .3f, 2)),
                View(Place.Island, Mood.Day, 1.4f, Near("palm", 560, 60, 1000), Friend("fox", -200, Pose.Eat, 1.5f, -400, "🗺️"), Pic("🧂", 320, -240, 300))),
            ("fairy tale",
                View(Place.Castle, Mood.Evening, 1.5f, Friend("rabbit", 600, Pose.Hold, 1.35f, -400, "🪄"), Pic(FairyTale, 0, -10, 800), Pic("🐸", -560, -190, 430), Pic("👑", -560, 60, 190)),
                View(Place.Forest, Mood.Evening, 1.6f, Pic("🐸", 330, -60, 760), Friend("rabbit", -400, Pose.Shrug, 1.35f, -400).FacingRight(), Pic("💋", 500, 0, 190).Comes(.1f))),
            ("poem",
                View(Place.Garden, Mood.Night, 1.7f, Pic("🌕", -480, 190, 620), Pic(Doing("mouse", Pose.Hold, Poem), 130, 10, 1000)),
                View(Place.LivingRoom, Mood.Day, 1.7f, Oval(0, -365, 620, 80, "#34303F"), Box(0, -335, 400, 60, 26, "#E0446B", "#A92C4F"), Box(0, -300, 420, 40, 20, "#4A4558", "#34303F"), Friend("🐈", 0, Pose.Sit, 1.7f, -100).Meant().Moves(0, -300, .1f, .3f))),
            ("dictionary",
                // So many words are heavy.
                View(Place.SchoolYard, Mood.Day, 1.5f, Friend("owl", -420, Pose.Push, 1.5f, -400).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Dictionary, 230, 20, 860).Turned(5).Moves(290, 20, .3f, 2)),
                View(Place.Classroom, Mood.Day, 1.5f, Friend("owl", -420, Pose.Laugh, 1.5f, -400), Friend("jun", 120, Pose.Laugh, 1.3f, -400), Friend("mouse", 600, Pose.Laugh, 1.4f, -400))),
            ("cookbook",
                // It has fallen into the soup.
                View(Place.Kitchen, Mood.Evening, 1.7f, Friend("bear", -560, Pose.Head, 1.4f, -400), Pic(Cookbook, 260, 170, 660).Turned(-9).Wobbles(4, .3f, .5f), Pic("scenery/open pot front", 260, -230, 900).Floating()),
                View(Place.Kitchen, Mood.Day, 1.5f, Friend("bear", -560, Pose.Head, 1.2f, -400), Friend("🐕", 260, Pose.Hold, 1.7f, -400, "🥚"), Pic("🥚", 720, -290, 240).Moves(640, -290, .1f, 1))),
            ("comic",
                View(Place.Bedroom, Mood.Night, 2, Pic("soft light", 60, -60, 1500), Friend("jun", 0, Pose.Hold, 2, -480, Comic).Wears(Clothes.Pyjamas).Feels(Feeling.Laughs)),
                View(Place.Street, Mood.Evening, 1.4f, Pic("💥", 200, 60, 1150).Trembles(), Text("BOOM!", 200, 200, 60, 700, color: Color.White, weight: 800), Friend("fox", -560, Pose.Fly, 1.2f, -200).PutsOn("🧣").Meant())),
        ];
        // Hangs on each card's "right" node the page that opens when the book is found. The card
        // is looked up by name, so the cards must already be there, and a name in pages that books
        // doesn't have gives -1 and fails on the index.
        foreach (var (book, _, found) in pages)
            part.cardTransList[Array.FindIndex(books, b => b.Name == book)]["right"].Add(AsOne(new OpensBook { page = found }));
        // Holds two pages for each book, first the one for its introduction and then the one for
        // finding it, so the poem, third in pages, has children 4 and 5. The found page is the
        // same object that OpensBook was given above, not a second drawing.
        var opened = new Node("opened") { With = { pages.SelectMany(page => new[] { Later(page.Named), Later(page.Found) }) } }.Fill();
        // It fills the whole scene and comes last, so it lies over the cards. Untouchable, it
        // leaves the taps to them.
        opened.Touchable = false;
        // The order is from back to front: Rabbit's room, the cards, the opened pages. Cards use i
        // % 3 for their place, so the first and the fourth both stand at x 90, and FewAtOnce with
        // three at a time keeps such pairs apart.
        return On(Place.Market, Scene(part, [Reads(), FewAtOnce.Of(part.cardTransList, atOnce: 3), .. part.cardTransList, opened]));
    }

    /// <summary>
    /// Three lists of five that belong together by position: the word with its sentence and
    /// question, the picture of that sentence, and a picture that carries the joke on. The third
    /// entry of each is the main character, first at breakfast and then brushing teeth. A word that
    /// is added or moved needs the same change in all three.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("author", "The author wrote this book with cold feet.", "Who thinks up the whole story?"),
        Taught("chapter", "It's about a girl who can't stop after one chapter.", "This is part one of the book. What do we call it?"),
        Taught("main character", "The main character is on every page, even at breakfast.", "Who's in the book from the first page to the last?"),
        Taught("adventure", "What's it about? It's about a boat that's afraid of water.", "Which one has a map at the front?"),
        Taught("poem", "This poem is so short that it's already over.", "What often rhymes?"),
    ],
    [
        // Her feet are frozen into clear ice.
        View(Place.Snow, Mood.Evening | Mood.Snow, 1.4f, Friend("owl", 40, Pose.Write, 1.15f, -320).Trembles(),
            Box(40, -290, 330, 130, 30, "#BDEBFF50", "#3F9FE290").Edged(8, "#FFFFFFB0")),
        View(Place.Bedroom, Mood.Night, 1.9f, Pic("soft light", 40, -60, 1100), Friend(Ina, 40, Pose.Hold, 1.6f, -420, Chapter).Wears(Clothes.Pyjamas).Feels(Feeling.Tired)).Bare(),
        View(Place.Kitchen, Mood.Day, 1.6f, Friend(Ina, -190, Pose.Eat, 1.2f, -330, "🥣"), Table(60, -330, 1000, 240), Pic(Hero, 320, 95, 350)).Bare(),
        View(Place.Beach, Mood.Day, 1.5f, Pic("⛵", 40, 170, 360).Trembles(), Pic(Adventure, 40, -200, 430), Pic("🌊", -330, -270, 330).Moves(-250, -270, .3f, 1), Pic("🌊", 400, -270, 330)),
        View(Place.Garden, Mood.Evening, 1.4f, Friend("rabbit", -130, Pose.Hold, 1.15f, -400, Poem).Feels(Feeling.Sings), Rhyme(230, -130)),
    ],
    [
        // The book goes on.
        View(Place.Snow, Mood.Snow, 1.6f, Friend("owl", -60, Pose.Write, 1.5f, -400).Trembles(), Pic(PaperBird, 300, 160, 330).Moves(760, 330, .5f, 1.2f)),
        View(Place.Bedroom, Mood.Night, 1.6f, AsOne(Friend(Ina, -1, Pose.SleepInBed, 1.25f, -400)).At(60, 0), Pic(Chapter, -180, 10, 430).Floating()).Bare(Furnishing.Bed),
        View(Place.Bathroom, Mood.Day, 1.5f, Pic(Hero, 0, -60, 680).Wobbles(4, .3f), Friend(Ina, 820, Pose.BrushTeeth, 1.05f, -400).Moves(560, -400, .3f, .6f)),
        View(Place.Sea, Mood.Evening, 1.3f, Ship(Friend("pip", -430, Pose.Cheer, 1.2f, -230)).Moves(60, 0, .2f, 2), Flat("water", 0, -470, 2000, 460, "#3F6FC2", 0)),
        View(Place.Night, Mood.Night, 1.5f, Pic("🌕", 430, 200, 560), Friend("rabbit", -560, Pose.Bow, 1.3f, -400).FacingRight(), Pic(Poem, 0, -70, 600), Rhyme(500, -60)),
    ]);

    /// <summary>A whole poem.</summary>
    static Node Rhyme(float x, float y) => Group("rhyme", x, y, 0, 0,
        Box(0, 0, 360, 560, 24, "#FFFDF5", "#F1E8D6"), Pic("🎩", 0, 30, 150), Pic("🐈", 0, 155, 210), Text("cat", 110, 0, -100, 300, color: Color.Red, weight: 800), Text("hat", 110, 0, -200, 300, color: Color.Red, weight: 800));

    /// <summary>
    /// Ina's tale, page by page. A page with a Line has it read by Owl, while a page with an empty
    /// Line carries its own text on a panel, made by Written. From the cage onwards all the pages
    /// are of the second kind.
    /// </summary>
    public Node V4()
    {
        // The position in told, counted from 0, of the page with the cage that is to be touched.
        // Six pages come before it, so whoever adds or removes one of those must change this
        // number.
        const int alone = 6;
        // The branch is drawn from its right end at x 1000 to x 100 and grows in from the side.
        // Two pages use it, one where the swallow flies to it and one where it sits there, so it
        // must look the same on both.
        static Node Perch() => AsOne(Stroke("M 0 0 Q -500 -30 -900 10", 46, "#8A5A3C", "#6B4229").At(1000, -165), Pic("🍃", 130, -120, 130), Pic("🍃", 620, -200, 150));
        // The text is 1310 wide on a panel of 1370, which leaves 30 on either side. It belongs to
        // the page's picture, so a page that uses it has an empty Line.
        static Node Written(string text) => Panel("written", 80, 420, 1370, 180, "#FFF6E4", Text(text, 62, 0, 0, 1310, 170, weight: 800));
        // Made before the pages, because touching the cage on one of them calls Turn on this
        // object.
        var part = new C12_L10_V4();
        (string Line, Node Page)[] told =
        [
            ("It's about Ina, who can talk to birds and lives with ten of them.",
                View(Place.Garden, Mood.Evening, 1.3f, Near("cottage", 430, 60, 980), AsOne(new[] { (130f, 250f), (280, 400), (560, 400), (720, 250), (-840, -290), (-700, -310), (60, -310), (760, -300), (900, -290) }.Select(at => Pic("🐦", at.Item1, at.Item2, 170).Bobs(0, 20, .2f + MathF.Abs(at.Item1) / 900))),
                    Friend(Ina, -330, Pose.Cheer, 1.3f, -400), Pic("🐦", -330, 435, 170))),
            ("\"What's the weather like?\" she asked the swallow.",
                View(Place.Meadow, Mood.Day, 1.6f, Friend(Ina, -330, Pose.Ask, 1.6f, -400).FacingRight(), Perch(), Pic("🐦‍⬛", 900, 380, 560).Moves(330, 100, .2f, 1.2f))),
            ("\"I've just flown through it,\" said the swallow. \"Take a scarf.\"",
                View(Place.Meadow, Mood.Rain, 1.6f,
                    Friend(Ina, -330, Pose.Stand, 1.6f, -400).PutsOn("🧣"), Perch(), Pic("🐦‍⬛", 330, 100, 560).Trembles(),
                    Pic("💧", 230, -230, 150).Moves(230, -360, .2f, .5f), Pic("💧", 430, -190, 150).Moves(430, -360, .5f, .5f))),
            ("One morning all the birds were quiet.",
                Page(Place.Forest, Mood.Evening,
                [
                    Near("oak", 860, 60, 1300), Stroke("M 0 0 Q -500 -60 -1000 20", 46, "#8A5A3C", "#6B4229").At(860, 90),
                    .. SideBySide(5, 190).Select(x => Pic("🐦", x + 300, 200, 200)),
                    Friend(Ina, -560, Pose.Listen, 1.45f, -400).FacingRight().Feels(Feeling.Worried),
                ])),
            ("Ina climbed the highest tree and listened.",
                // The houses are tiny below.
                View(Place.Hills, Mood.Evening, 1.6f, 0, -300, AsOne(new[] { (-800f, -300f), (-620, -350), (520, -350), (720, -300) }.Select(at => Near("cottage", at.Item1, at.Item2, 140))),
                    Stroke("M 0 0 Q 40 300 -30 900", 130, "#A56B3D", "#6B4229").At(60, -160), Friend(Ina, 60, Pose.Listen, 1.1f, -120).Meant(), Near("bush", 60, -180, 480), Near("bush", -130, -330, 260), Near("bush", 270, -380, 260),
                    Pic("🐦", -150, -210, 180), Pic("🐦", 290, -260, 180), Near("cloud", -700, 60, 480), Near("cloud", 740, 0, 430))),
            ("Far away she heard a very small \"Help!\"",
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Near("castle", 560, 60, 420), Friend(Ina, -420, Pose.Listen, 1.5f, -400).FacingRight(),
                    Says("Help!", 480, 330, 400).Comes(.3f))),
            ("",
                View(Place.Castle, Mood.Evening, 1.4f,
                    Friend(Ina, -560, Pose.Head, 1.25f, -400).FacingRight().Feels(Feeling.Surprised),
                    Group("cage", 230, -40, 740, 740, new Shape { Color = Color.Clear }, Big(Cage, 0, 0, 740)).Calls(part.Turn),
                    Written("It came from a golden cage. Touch it!"))),
            ("", View(Place.Castle, Mood.Evening, 1.8f, Friend(Ina, -420, Pose.Ask, 1.25f, -400).FacingRight(), Pic(Cage, 330, -40, 740), Written("\"Who has locked you in?\" asked Ina."))),
            ("",
                View(Place.Castle, Mood.Evening, 2,
                    Friend("🐦", 60, Pose.Sit, 1.9f, -400).Feels(Feeling.Shy).Trembles(),
                    Pic("💨", -560, -30, 430).Moves(-430, -30, .3f, 2), Pic("🍃", 460, -60, 260).Moves(760, 60, .3f, 2),
                    Written("\"I have,\" said the little bird. \"I was afraid of the wind.\""))),
            ("", Page(Place.Hills,
                Friend(Ina, -260, Pose.Fly, .95f, -390).PutsOn("🧣").Moves(-160, -320, .3f, 2).Meant(),
                Pic("🐦", 420, -60, 430).Moves(520, 20, .3f, 2),
                Written("Ina opened her scarf like two wings. \"Then we'll try it together.\""))),
        ];
        (part.flag, part.quiz) = (true, alone);
        // Keeps the order of told, so position 6 is still the cage. An empty Line gives an entry
        // with a picture only, and any other Line becomes a page that Owl reads.
        part.data = [.. told.Select(t => t.Line == "" ? new MyData { s_obj = t.Page } : Pages.Turns<MyData>(t.Page, ("owl", t.Line)))];
        // As large as the world, so a page put into it keeps its own coordinates.
        part.s_parent = Group("stage", 0, 0, World.Width, World.Height);
        // Between two pages Ina's birds fly over the hills.
        var flock = AsOne(new[] { (-640, 230), (-330, 60), (-20, 270), (290, 40), (600, 250) }.Select((at, i) => Friend("🐦", at.Item1, Pose.Fly, .6f + i % 3 * .12f, at.Item2 - 150).Meant()));
        // The flock comes before the stage, so the birds are behind whatever page lies there. The
        // models are taken from the entries of data, which therefore has to be filled by now.
        return On(Place.Hills, Scene(part, flock, part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
    }

    public Node V8()
    {
        // Whoever asks stands beside what there is to choose from.
        static Node Asks(Place place, Mood hour, string line, Node who) => View(place, hour, 1.5f, who, Says(line, 60, 250, Math.Max(620, line.Length * 46)));
        // Things are named once with their pictures, and the rounds refer to them by name in
        // comma-separated strings. A name must be spelled exactly as in that list, and both names
        // of the pair have to be among the four on offer. For Bear these are cookbook and soup,
        // out of frog, cookbook, fairy tale and soup.
        return new C12_L10_V8().FindsPairs("Read what they say, and find a book and its friend!", Place.Kitchen,
            [
                ("dad happy", "I wanted to cook from a poem.",
                    View(Place.Kitchen, Mood.Evening, 1.8f, Friend("dad", -130, Pose.Hold, 1.45f, -420, Poem), Pic("scenery/open pot", 560, -260, 560).Floating())),
                ("dad sad", "Now the soup rhymes, but it tastes of roses.",
                    View(Place.Kitchen, Mood.Evening, 1.5f, Friend("dad", -500, Pose.Mouth, 1.3f, -400),
                        AsOne(SideBySide(4, 150).Select((x, i) => Pic("🌹", 260 + x, 130 + i % 2 * 60, 460).Turned(-x * .08f))), Pic("scenery/open pot front", 260, -230, 960).Floating())),
                ("mei happy", "Every question has its own book, Dad.",
                    View(Place.Library, Mood.Day, 1.5f, Friend("mei", -600, Pose.Point, 1.4f, -400).FacingRight(), Table(250, -330, 1150, 200),
                        AsOne(new[] { Cookbook, Dictionary, FairyTale }.Select((book, i) => Pic(book, -100 + i * 350, 60, 400))))),
            ],
            330, [("frog", "🐸"), ("cookbook", Cookbook), ("ship", "⛵"), ("dictionary", Dictionary), ("adventure", Adventure), ("soup", "🍲"), ("fairy tale", FairyTale), ("hard word", Word)],
            (Asks(Place.Kitchen, Mood.Day, "I'm hungry!", Friend("bear", -720, Pose.Beg, 1.25f, -400).Feels(Feeling.Hungry)), "frog, cookbook, fairy tale, soup", "cookbook,soup", "The cookbook tells you how to make soup.",
                View(Place.Kitchen, Mood.Day, 1.5f, Friend("dad", -420, Pose.Hold, 1.2f, -400, Cookbook), Pic("boiling-pot", 330, -130, 760), Friend("bear", 780, Pose.Beg, .9f, -400))),
            (Asks(Place.Classroom, Mood.Evening, "What does it mean?", Friend("jun", -720, Pose.Think, 1.25f, -400)), "dictionary, adventure, hard word, ship", "dictionary,hard word", "The dictionary explains the hard word.",
                View(Place.Classroom, Mood.Evening, 1.8f, Friend("jun", -560, Pose.Hold, 1.5f, -400, Dictionary).Feels(Feeling.Laughs), Friend("mei", 560, Pose.Laugh, 1.45f, -400), Text("giggle", 220, 0, 260, 800, color: Color.White, weight: 800))),
            (Asks(Place.Garden, Mood.Night, "Kiss me, I'm a prince!", Friend("rabbit", -720, Pose.Ears, 1.25f, -400).Feels(Feeling.Surprised)), "hard word, fairy tale, frog, dictionary", "fairy tale,frog", "In a fairy tale every frog has a chance.",
                View(Place.Garden, Mood.Evening, 1.6f, Friend("rabbit", -260, Pose.Bow, 1.35f, -400).FacingRight(), Pic("🐸", 400, -120, 620), Pic("👑", 400, 230, 260).Comes(.4f), Pic("❤️", 60, 330, 210).Comes(.2f))),
            (Asks(Place.Beach, Mood.Day, "Land ahead!", Friend("pip", -720, Pose.UseATelescope, 1.35f, -400).FacingRight()), "adventure, ship, soup, cookbook", "adventure,ship", "You can't have an adventure without a ship!",
                View(Place.Sea, Mood.Day, 1.3f, Pic("🏝️", 760, 60, 430),
                    Ship(Friend("fox", -460, Pose.UseATelescope, 1.05f, -230).FacingRight(), Friend("pip", -180, Pose.Cheer, 1, -230), Friend("bear", 460, Pose.Row, .95f, -230)).Bobs(0, 30, .2f),
                    Flat("water", 0, -470, 2000, 460, "#3F9FE2", 0))));
    }

    /// <summary>
    /// The last quiz and the end of the whole tale. The word in brackets is both the gap and its
    /// right answer, and the string after it lists the wrong ones. A sentence can begin with a tag
    /// such as &lt;by=jun&gt;, which names its speaker.
    /// </summary>
    public Node V9()
    {
        // Until shows the first node until the others take its place. It goes as a whole, so
        // several figures must be joined by AsOne, and whatever should stay has to be drawn again,
        // as the giraffe is when Mouse gets her dictionary.
        static Node Asked(Place place, float zoom, Mood hour, Node before, params Node[] then) => View(place, hour, zoom, Until(before, then));
        // Ten sentences come first, then Zarir's invitation, then the farewell. For "fairy tale"
        // and "main character" only one half is the gap, so the other half stays in the sentence
        // as a hint. The farewell answers V1: the missing page is read at last, and the paper bird
        // flies off again.
        return new C12_L10_V9().ClosesAmong(Place.Sea, Grows.Ship,
        [
            ("What's it [about]? The cover shows only a shoe.", "under, over, with",
                Asked(Place.Library, 1.8f, Mood.Evening, Friend("pip", -130, Pose.Hold, 1.75f, -390, Shoe), Friend("pip", -430, Pose.Eyes, 1.6f, -390),
                    Pic("👞", 200, -60, 620).Floating().Bobs(0, 130, .1f).Bobs(0, 130, .8f), Says("Hello!", 230, 330, 420).Comes(.2f))),
            ("A boy sails round the world in his shoe. What an [adventure]!", "animal, onion, umbrella",
                Asked(Place.Sea, 1.3f, Mood.Evening, Shoeboat(-200, Pose.UseATelescope), Shoeboat(-200, Pose.Cheer).Moves(-60, 0, .1f, 1.5f), Pic("🐳", -740, -210, 430).Comes(.4f))),
            ("<by=jun>I've just [finished] it, and I want to start again.", "eaten, washed, lost",
                Asked(Place.CampSite, 1.6f, Mood.Night, Friend("jun", 0, Pose.Read, 1.6f, -385), Friend("jun", 0, Pose.Hold, 1.7f, -385, Chapter).Feels(Feeling.Happy))),
            ("<by=owl>The [author] has signed my book with a tiny drawing.", "driver, dentist, baker",
                Asked(Place.Market, 1.6f, Mood.Day, AsOne(Friend("owl", 60, Pose.Write, 1.5f, -385), Friend("mouse", -520, Pose.Beg, 1.5f, -385).FacingRight()),
                    Friend("mouse", -560, Pose.Cheer, 1.5f, -385), Pic("📖", 130, 0, 1000).Floating(), Pic("🐭", 310, 60, 210).Comes(.2f), Text("Owl", 130, -60, 40, 340, color: Color.Blue, weight: 800).Comes(.5f))),
            ("<by=mei>One more [chapter], Dad! I must know what happens next.", "biscuit, pillow, dictionary",
                Asked(Place.Bedroom, 1.7f, Mood.Night, AsOne(Friend("dad", -430, Pose.Read, 1.35f, -385), Friend("mei", 260, Pose.SleepInBed, 1.3f, -385).Feels(Feeling.Surprised)),
                    Friend("dad", 1, Pose.SleepInBed, 1.3f, -385), Friend("mei", 380, Pose.Read, 1.2f, -390).Wears(Clothes.Pyjamas)).Bare(Furnishing.Bed)),
            ("In this [fairy] tale the wolf is a vegetarian.", "poem, author, character",
                Asked(Place.Forest, 1.7f, Mood.Evening, AsOne(Friend("🐺", -330, Pose.Beg, 1.65f, -385).Feels(Feeling.Hungry), Friend("🐑", 330, Pose.Stand, 1.3f, -385).Feels(Feeling.Scared).Trembles()),
                    Friend("🐺", -330, Pose.Eat, 1.65f, -385, "🥦"), Friend("🐑", 330, Pose.Cheer, 1.3f, -385))),
            ("Bear loves his [cookbook]. Every page is sticky.", "dictionary, spoon, blanket",
                Asked(Place.Kitchen, 1.7f, Mood.Day, Friend("bear", 0, Pose.Hold, 1.7f, -385, Cookbook).Feels(Feeling.Yummy),
                    Friend("bear", -300, Pose.Pull, 1.5f, -385).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Cookbook, 330, -60, 640).Wobbles(6, .2f).Wobbles(6, .8f))),
            ("<by=mouse>I can't spell giraffe. Where's my [dictionary]?", "cookbook, comic, map",
                Asked(Place.Zoo, 1.4f, Mood.Day, AsOne(Pic("🦒", 300, 20, 840), Friend("mouse", -400, Pose.Write, 1.6f, -385)),
                    Pic("🦒", 300, 20, 840).Wobbles(4, .2f), Friend("mouse", -400, Pose.Hold, 1.8f, -385, Dictionary).Feels(Feeling.Happy))),
            ("Moon and spoon: that's the start of a [poem].", "chapter, cookbook, dictionary",
                Asked(Place.Night, 1.4f, Mood.Night, AsOne(Pic("🌙", 300, 190, 560), Friend("mouse", -300, Pose.Hold, 1.8f, -385, "🥄")),
                    Pic("🌙", 300, 190, 560).Wobbles(9, .1f).Wobbles(9, .8f), Friend("mouse", -300, Pose.Hold, 1.8f, -385, Poem).Feels(Feeling.Sings), Pic("🎈", 60, 260, 300).Comes(.4f))),
            ("The main [character] wears a red scarf on every page.", "road, door, chapter",
                Asked(Place.Snow, 1.5f, Mood.Evening, Friend(Ina, 0, Pose.Stand, 1.7f, -385).PutsOn("🧣"), Friend(Ina, 0, Pose.Cheer, 1.7f, -385).PutsOn("🧣"), Birds((-430, 200, 330), (430, 60, 260)))),
        ])
        .Ends("zarir", "I'm sailing after the paper bird. Who's coming with me?")
        .Farewell(
            ([("owl", "At last! Now we can read the last page.")],
                View(Place.ShipDeck, Mood.Evening, 1.6f, Friend("owl", -640, Pose.Point, 1.35f, -400).FacingRight(), LastPage(130), Friend("zarir", 740, Pose.Mouth, 1.15f, -400))),
            ([("zarir surprised", "Book two? We haven't got book two!")],
                View(Place.ShipDeck, Mood.Evening, 1.8f, Friend("zarir", -420, Pose.Head, 1.6f, -430), Friend("fox", 230, Pose.Laugh, 1.35f, -400), Friend("bear", 660, Pose.Shrug, 1.3f, -400))),
            ([("fox happy", "Our endings were better. Fly, little page!")],
                View(Place.ShipDeck, Mood.Night, 1.4f, Pic("🌕", 430, 200, 600), Friend("fox", -560, Pose.Cheer, 1.4f, -400),
                    Friend("zarir", -130, Pose.Wave, 1.3f, -400).FacingRight(), Pic(PaperBird, 100, 130, 400).Moves(460, 240, .3f, 3))));

        // The boy comes first, the shoe in front of him and the water last, so he stands in the
        // shoe and the shoe in the sea. The water belongs to the node, so moving the boat moves it
        // too.
        static Node Shoeboat(float x, Pose pose) => AsOne(Friend("👦🏽", x + 150, pose, 1.2f, -190), Pic("👟", x, -210, 900).Floating(), Flat("water", 0, -490, 2000, 420, "#3F6FC2", 0));

        // Unfolded, with the creases and the butter.
        static Node LastPage(float x) => Group("last page", x, 30, 0, 0,
            Box(0, 0, 760, 800, 24, "#FFFDF5", "#F1E8D6"), Box(0, 0, 8, 780, 4, "#E3D9C4"), Box(0, -60, 740, 8, 4, "#E3D9C4"), Oval(250, 300, 170, 110, "#FFD45C90"), Oval(-290, -300, 130, 90, "#FFD45C90"),
            Pic(Cage, 0, 150, 440), Text("What did the bird say?", 58, 0, -130, 700, weight: 800), Text("Read book two!", 86, 0, -240, 700, color: Color.Red, weight: 800));
    }
}
