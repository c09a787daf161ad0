using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Shelves;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Sentences lack a word. When it is there, the picture goes on.
public sealed partial class C6_L22
{
    // Pictures fill the stage. A sentence stands below them with a gap of its own, called by its number, and the words beside it.
    const float Middle = -170, Line = -368, Beside = 772;

    static void Gaps(FreshCards part, IReadOnlyList<(string Sentence, string Line, Node Seen, Node[] Then, string Reply)> asked)
    {
        const float gap = 290;
        string WordOf(string sentence) => sentence[(sentence.IndexOf('[') + 1)..sentence.IndexOf(']')];
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        part.sentences = [.. asked.Select(a => a.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal))];
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{WordOf(a.Sentence)},gap {i + 1}"))];
        part.rightText = [.. asked.Select(a => a.Reply)];
        part.rightAudio = Spoken(part.rightText);
        part.img = [.. asked.Select((a, i) =>
        {
            // A long one has smaller letters, so that it keeps to its line.
            var letters = a.Sentence.Length > 52 ? 45 : 54;
            var sentence = Gapped(a.Sentence, letters, gap, 1440);
            var place = sentence["gap"];
            place.Name = $"gap {i + 1}";
            var then = Later(AsOne(a.Then));
            place.Add(Later(WordOf(a.Sentence), Text(WordOf(a.Sentence), letters, 0, 0, gap - 10, color: Color.Green.Darker(.3f), weight: 800)))
                .Add(new ComesAlive { Does = then });
            part.slotItems = [.. part.slotItems, new Card { _identifier = place.Name }];
            part.slotItemList = [.. part.slotItemList, place];
            return Later(Group($"sentence {i + 1}", 0, 0, 0, 0, a.Seen, then, Panel("paper", Middle, Line, 1500, 92, "#FFFDF5"), sentence.At(Middle, Line)));
        })];
    }

    static Node[] WordCards(IReadOnlyList<string> words, float top, float step) => [.. words.Select((word, i) => DragCard(word, 340, Math.Min(136, step - 16), longest: 9).At(0, top - i * step))];

    public Node V3()
    {
        // "library" alone would also do for "library card".
        string[] words = ["borrow", "comic", "library card", "bring back", "whisper", "the library"];
        var part = new C6_L22_V3();
        Node nameless = Friend("jun", -640, Pose.Point, 1.2f, -300).FacingRight(), back = Rabbit(-560, Pose.Hold, 1.05f, -270, "📕").FacingRight(), red = Pic("📕", -120, 160, 480).Floating();
        var closed = Pic("🔒", -120, 130, 230).Floating();
        (string Sentence, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("Can I [borrow] this dragon book for a week?",
                Quiet(1.6f, 200, Friend("jun", -560, Pose.Beg, 1.25f, -330).FacingRight(), Table(120, -330, 900, 250), Pic(DragonBook, 20, 190, 560).Floating(), Pic("🧁", 430, 40, 240).Floating()),
                [Pic("🔥", 200, 230, 300).Floating().Moves(430, 230, .2f, .7f).Wobbles(8, 1)], "Yes, but don't feed it."),
            ("There's no talking in [the library].",
                Quiet(1.9f, -200, Friend("mei", -430, Pose.Hush, 1.3f, -300), Clock(3, 0, 230, 160, 460)),
                [Says("Tick!", 260, 440, 380)], "Only the clock may talk."),
            ("There's a silly cat in every picture of my [comic].",
                View(new(Place.LivingRoom), 1.8f, 0, 40, Pic(Comic, -170, 110, 860).Floating(), AsOne(new[] { (-360, 270), (30, 270), (-360, -10), (30, -10) }.Select(at => Pic("🐱", at.Item1, at.Item2, 190).Floating()))),
                [.. new[] { (-360, 270), (30, 270), (-360, -10), (30, -10) }.Select((at, i) => Pic("😹", at.Item1, at.Item2, 230).Floating().Comes(.1f + i * .15f))], "Ha … hmpf! I laugh into my scarf."),
            ("Your name and your photo are on your [library card].",
                View(new(Place.LivingRoom, Mood.Evening), 1.7f, 300, 40, nameless, JunsCard(150, 90, 860)),
                [AsOne(new Instead { of = nameless }, Friend("jun", -640, Pose.Laugh, 1.2f, -300))], "Is that you? You look like a potato!"),
            ("Your two weeks end on Friday. Then you [bring back] the book.",
                Quiet(1.5f, 200, Owl(230, Pose.Beckon, 1.05f, -210), Box(230, -230, 760, 200, 20, "#C98E5C", "#A8703F"), Plank(230, -130, 820, 44, "#8A5A3C"), back),
                [Gone(back), Rabbit(-560, Pose.Wave, 1.05f, -270).FacingRight(), Pic("📕", -420, 0, 250).Floating().Moves(-20, 0, .1f, .7f)], "On Friday, please. On Sunday we're closed."),
            ("We can't shout, so we [whisper].",
                View(new(Place.Theatre), 1.5f, -300, 40, Together("fox", Pose.Whisper, "mouse", -170, 1.4f, -330)),
                [AsOne(Pic("💭", 400, 260, 460), Pic("👟", 400, 280, 230), Stroke("M 380 -300 Q 300 -230 330 -180 T 270 -150", 12, "#F2364D"), Stroke("M 390 -300 Q 420 -220 380 -180 T 400 -130", 12, "#F2364D")).Comes(.1f)], "Psst! Your shoelace is undone."),
            // Behind her somebody waits.
            ("Rabbit wants to [borrow] ten cookbooks for her party.",
                Quiet(1.5f, 0, [Friend("fox", -700, Pose.Think, 1, -230), Rabbit(-360, Pose.Cheer, 1.05f, -230), .. Enumerable.Range(0, 10).Select(i => Pic("📙", 60 + i % 2 * 240, -150 + i / 2 * 96, 200).Floating())]),
                [Pic("🥕", 60, 370, 200).Floating().Comes(.1f), Pic("🥕", 300, 370, 200).Floating().Comes(.3f)], "All about carrots."),
            ("The [comic] has no words on this page.",
                View(new(Place.Bedroom), 1.6f, 200, 40, Friend("mei", -200, Pose.Hold, 1.3f, -290), Pic(Comic, -200, -30, 470).Floating(), Pic("🚀", 260, 130, 260).Floating(), Pic("🌙", -620, 300, 230).Floating()),
                [Pic("🚀", 260, 130, 260).Floating().Moves(-430, 300, .1f, .5f).Leaves(.6f), Pic("💥", -560, 290, 420).Floating().Comes(.6f)], "It says it with a big \"Boom!\""),
            ("Bear's two weeks are over, so I [bring back] his book, too.",
                View(new(Place.Forest), 1.6f, -200, 40, Mouse(-560, Pose.Carry, 1.2f, -230, "📚").FacingRight(), Table(160, -330, 900, 290), Pic("📗", 0, 130, 400).Floating(), AsOne(Honey(0, 0)).Sized(.4f).At(60, -40), Pic("🍯", 410, 90, 320).Floating()),
                [Pic("🐝", 620, 430, 190).Floating().Moves(330, 180, .1f, .8f), Pic("🐝", -620, 430, 190).Floating().Moves(0, 260, .3f, 1)], "There's honey on page nine!"),
            ("On Sunday [the library] is closed.",
                View(new(Place.Street, Mood.Evening), 1.5f, 300, 40, Pic("library with books", -230, 70, 860).Floating(), Pic("💤", 200, 370, 230).Floating()),
                [Pic("🔒", -230, -150, 200).Floating().Comes(.1f), Rabbit(400, Pose.Head, 1, -230).Comes(.3f)], "The books have a day off."),
            ("Please [whisper]! My ears are very big.",
                View(new(Place.Meadow), 1.5f, 0, 40, Pic("elephant faces us", -170, 110, 740).Floating(), AsOne(SideBySide(5, 320).Select(x => Pic("fence", x - 170, -190, 340).Floating())), Clock(5, 0, 430, 330, 250)),
                [Mouse(-640, Pose.Hush, 1.15f, -270).Comes(.1f)], "Sorry, Elephant! Even mice are loud for you."),
            ("Without a [library card], no book can go home with you.",
                View(new(Place.Library, Mood.Night), 1.6f, 200, 40, Owl(-600, Pose.Refuse, 1.2f, -230), Table(60, -330, 1000, 250), red, closed),
                [Gone(closed), Gone(red), Pic(LibraryCard, -230, 60, 330).Floating().Comes(.1f), Mouse(60, Pose.Carry, 1.25f, -290, "📕").FacingRight().Moves(400, -290, .2f, 1.5f)], "Here is my card. Off we go, book!"),
        ];
        Gaps(part, [.. asked.Select(a => (a.Sentence, Told(a.Sentence), a.Seen, a.Then, a.Reply))]);
        // What else is heard in a library between the questions.
        part.txts =
        [
            "Shh! Somebody is reading.",
            "Ten books? Rabbit needs a bus!",
            "Page ten is stuck.",
            "The clock says five. We're closing now.",
            "Good night, books!",
        ];
        part.rightAudio = [.. part.rightAudio[..10], .. Spoken(part.txts)];
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        // Three at a time lie there.
        Node[] cards = [.. words.Select((word, i) => DragCard(word, 350, 190, longest: 8).At(0, 300 - i % 3 * 215))];
        part.dragItemList = cards;
        part.dragPanel = Later(Group("cards that wait", Beside, 0, 0, 0, cards));
        part.parentObj = Group("cards", Beside, 0, 0, 0);
        return On(Place.Library, Scene(part, [.. part.img, part.dragPanel, part.parentObj]));
    }

    // A gap is a pause, and at the end nothing follows it.
    static string Told(string sentence)
    {
        var (before, after) = (sentence[..sentence.IndexOf('[')], sentence[(sentence.IndexOf(']') + 1)..]);
        return $"{before}…{(after == "." ? "" : after)}";
    }

    public Node V6()
    {
        const float foot = -400;
        static Backdrop Library(Mood hour = Mood.Day) => new(Place.Library, hour);
        return AskOnPages(Place.Library, "mei",
            ToRead("You don't have to buy this book. You can [borrow] it.", "bring back, whisper", "One for you, for two weeks.", Library(), 1.3f,
                Friend("owl", -230, Pose.Explain, 1.35f, foot), Friend("owl", -560, Pose.Explain, 1.3f, foot).FacingRight(), Friend("mouse", 60, Pose.Hold, 1.5f, foot, "📕").Feels(Feeling.Happy)),
            ToRead("Jun wants three books. But where's his [library card]?", "comic, borrow", "Don't lose it in the soup!", Library(), 1.5f,
                Friend("jun", -230, Pose.Carry, 1.3f, foot, "📚"), Friend("owl", -600, Pose.Clap, 1.2f, foot), Friend("jun", 0, Pose.Hold, 1.35f, foot, LibraryCard).Feels(Feeling.Happy)),
            ToRead("Fox is laughing at the pictures. He's reading a [comic].", "library, library card", "Look, the hero has a cape and a cold.", new(Place.LivingRoom), 1.3f,
                Friend("fox", -230, Pose.Read, 1.35f, foot).Feels(Feeling.Laughs), Friend("fox", -230, Pose.Hold, 1.4f, foot, Comic).Feels(Feeling.Laughs), Friend("mouse", 260, Pose.Laugh, 1.2f, foot)),
            ToRead("Not so loud, Panda! In here we only [whisper].", "borrow, bring back", "Psst! I have cheese in my pocket.", Library(Mood.Evening), 1.4f,
                Friend("panda", -230, Pose.Shout, 1.3f, foot), Together("panda", Pose.Whisper, "mouse", -230, 1.3f, foot), Pic("🧀", 230, 200, 330).Floating().Comes(.4f)),
            ToRead("What a big house full of books! It's the [library].", "comic, whisper", "A thousand books, and all of them are free!", new(Place.Street), 1.3f,
                Friend("mei", -230, Pose.PointUp, 1.3f, foot), Landscape(Library(), 1.2f, 0, 40), Friend("mei", -230, Pose.Cheer, 1.3f, foot)),
            ToRead("Two weeks are over. Rabbit has to [bring back] her books.", "library, library card", "The books miss their friends.", new(Place.Bedroom), 1.3f,
                AsOne(Friend("rabbit", -560, Pose.Think, 1.2f, foot), Pic("📚", 60, -140, 520)), Landscape(Library(), 1.3f, 0, 50), Friend("rabbit", -330, Pose.Carry, 1.3f, foot, "📚"), Friend("owl", 200, Pose.Beckon, 1.15f, foot)));
    }

    // The last shelf that still stands leans a little more with every mistake.
    public Node V7()
    {
        static Node Near(Backdrop place, float x, params IEnumerable<IPiece?> with) => Spelled.Above(place, x, with);
        return Spelled.On(new C6_L22_V7(), "leaning shelf", "Boom! Owl must whisper. Try again!",
            ("read", "Eyes left, eyes right! What do you do?",
                Near(new(Place.LivingRoom), 200, Until(Owl(60, Pose.Read, 1.13f, -60), Owl(60, Pose.Laugh, 1.13f, -60)), Mouse(560, Pose.Hush, .97f, -60))),
            ("page", "A book has a hundred of these, thin as leaves.",
                Near(new(Place.Bedroom), -200, [Pic("📖", 100, 215, 620).Floating(), Pic("🏰", -40, 235, 170).Floating(), Pic("🐉", 240, 235, 170).Floating(), .. Enumerable.Range(0, 5).Select(i => Then(Pic("📄", 100, 240, 260).Floating().Moves(-420 + i * 270, 390 - i % 2 * 110, i * .08f, .5f).Turns(i * 40 - 80, i * .08f, .5f))), Then(Pic("🍰", 100, 190, 230).Floating())])),
            ("shelf", "Books stand on it, shoulder to shoulder.",
                Near(new(Place.Library), 300, [Pic("empty shelf", 100, 220, 590).Floating(), .. Enumerable.Range(0, 6).Select(i => Then(Pic(books[i % 4], 500, 300, 190).Floating().Moves(-50 + i % 3 * 150, i < 3 ? 355 : 115, i * .06f, .4f))), Then(Panda(-360, Pose.Eat, .8f, -60, "🍰").Comes(.3f))])),
            ("story", "\"There is a fox, and he is hungry …\"",
                Near(new(Place.LivingRoom, Mood.Evening), -300, Until(Friend("fox", 60, Pose.Read, .94f, -60).Feels(Feeling.Hungry), Friend("fox", -160, Pose.Run, 1.05f, -60), Friend("🐔", 460, Pose.Jump, 1, -60).Moves(700, -60, 0, 1.2f)))),
            ("quiet", "No noise at all!",
                Near(new(Place.Library, Mood.Night), 0, Owl(-210, Pose.Hush, 1.05f, -60), Until(Friend("zarir", 340, Pose.Drum, 1.05f, -60), Friend("zarir", 340, Pose.Sleep, 1.05f, -40), Pic("💤", 600, 330, 230).Floating().Comes(.2f)))),
            ("card", "Show it, and you can borrow a book.",
                Near(new(Place.Classroom), 200, Until(Friend("jun", -180, Pose.Hold, 1.05f, -60, LibraryCard), Friend("jun", -180, Pose.Hold, 1.05f, -60, DragonBook).Feels(Feeling.Happy)), Until(Owl(340, Pose.Hold, 1.05f, -60, DragonBook), Owl(340, Pose.Wave, 1.05f, -60)))));
    }

    public Node V8()
    {
        string[] first = ["borrow", "comic", "library", "whisper"], second = ["bring back", "library card", "shelf", "page"];
        static Node Fox(float x, Pose pose) => Friend("fox", x, pose, .95f, -230);
        static Node Bear(float x, Pose pose, float size = .95f, float y = -230, Sprite? holds = null) => Friend("bear", x, pose, size, y, holds);
        // What an answer changes or takes away.
        Node drummer = Friend("zarir", 160, Pose.Drum, .95f, -230), reader = Mouse(-250, Pose.Beg, 1.3f, -230), searching = Friend("jun", 200, Pose.Shrug, 1.05f, -230),
            umbrella = Pic("☂️", 380, 60, 360).Floating(), leaving = Pic("📕", -420, 60, 560).Floating(), lost = Pic("📗", 60, -130, 230).Floating();
        (string Sentence, string Line, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("Mouse reads a [comic].", "Mouse wants a story with pictures that say \"Zoom!\"",
                View(new(Place.Bedroom), 1.6f, 200, 40, reader, Pic("🧀", 330, -110, 280)),
                [AsOne(new Instead { of = reader }, Mouse(-250, Pose.Hold, 1.3f, -230).Feels(Feeling.Laughs), Pic(Comic, -250, -50, 430).Floating())], "Zoom! She forgets her cheese."),
            ("Can I [borrow] one?", "Fox has no umbrella. Bear has two.",
                View(new(Place.Street, Mood.Rain), 1.5f, 0, 40, Fox(-600, Pose.Shrug).Feels(Feeling.Sad), Bear(60, Pose.Hold, .95f, -230, "☂️"), umbrella),
                [Gone(umbrella), Pic("☂️", 380, 60, 360).Floating().Moves(-600, 300, .1f, .7f)], "Yes, but bring it home dry. Ha!"),
            ("I [whisper] it.", "The secret is only for you.",
                View(new(Place.Park, Mood.Evening), 1.6f, -200, 40, Together("mouse", Pose.Whisper, "fox", -330, 1.05f, -250)),
                [Panda(330, Pose.Eat, 1, -230, "🍰").Feels(Feeling.Yummy)], "Psst! Panda has cake."),
            ("Let's go to the [library].", "It's raining, and we want a hundred stories for nothing.",
                View(new(Place.Street, Mood.Rain), 1.5f, 200, 40, Friend("pip", -640, Pose.Run, .95f, -230).FacingRight(), Friend("jun", -330, Pose.Run, .95f, -230).FacingRight()),
                [Landscape(new(Place.Library), 1.5f, 200, 40), Friend("pip", -430, Pose.Cheer, .95f, -230), Friend("jun", 0, Pose.Read, .95f, -230), Owl(430, Pose.Hush, 1, -230)], "First dry your feet!"),
            ("She wants to [borrow] it, so it's quiet.", "Owl's neighbour has a drum. She wants it for one day.",
                View(new(Place.Forest), 1.5f, -200, 40, Owl(-600, Pose.Ears, 1, -230), drummer),
                [Gone(drummer), Friend("zarir", 260, Pose.Shrug, .95f, -230), Pic("🥁", 160, -60, 360).Floating().Moves(-300, -90, .1f, .7f)], "Clever Owl!"),
            ("I must [bring back] my book.", "Two weeks are over. The book packs its bag.",
                View(new(Place.Bedroom), 1.7f, 0, 40, leaving, Pic("🧳", 260, 0, 480).Floating()),
                [AsOne(new Instead { of = leaving }, Mouse(-640, Pose.Carry, 1.2f, -230, "📕").FacingRight().Moves(-180, -230, .2f, 1.2f))], "See you soon, book!"),
            ("Mouse has [page] seven.", "There's a bite in my story, between 6 and 8!",
                View(new(Place.LivingRoom), 1.8f, 200, 40, Pic("📖", -250, 90, 860).Floating(), Text("6", 200, -420, 130, 260, weight: 800), Text("8", 200, -70, 130, 260, weight: 800)),
                [AsOne(Mouse(390, Pose.Hold, 1.2f, -230).Feels(Feeling.Yummy), Panel("bitten", 390, -30, 230, 260, "#FFFBF0", Text("7", 190, 0, 0, 220, weight: 800)))], "It tastes of adventure."),
            ("The [shelf] has strong arms.", "It stands against the wall and holds everybody.",
                Quiet(1.6f, -200, Owl(-790, Pose.PointUp, .75f, -250), Box(-60, 110, 1020, 700, 20, "#B97B4B", "#8F5A36"), AsOne(new[] { "bear", "fox", "rabbit" }.Select((who, i) => AsOne(Box(i * 325 - 385, 115, 296, 620, 12, "#7A4C2E", "#5C3820"), Friend(who, i * 325 - 385, Pose.Stand, .8f, -190).Floating())))),
                [Pic("💪", 480, 250, 260).Floating().Comes(.1f).Wobbles(10, .4f), Pic("💪", -600, 250, 260).Floating().Mirrored().Comes(.1f).Wobbles(10, .6f)], "But it's afraid of Owl."),
            ("Here is my [library card].", "Owl knows your face, but she wants to see it on paper.",
                Quiet(1.7f, 200, Owl(-560, Pose.Ask, 1.05f, -250), searching),
                [AsOne(new Instead { of = searching }, Friend("jun", 200, Pose.Hold, 1.05f, -230), JunsCard(200, -60, 420))], "What a lovely potato! I mean, photo."),
            ("He must [bring back] his book.", "Bear's book is under his bed, and it's Monday!",
                View(new(Place.Bedroom), 1.5f, 0, 40, Pic("🛏️", 60, 90, 900).Floating(), lost, Bear(-520, Pose.Crawl, 1)).Bare(Furnishing.Bed),
                [Gone(lost), Pic("📗", 60, -130, 230).Floating().Moves(-200, 20, .1f, .6f), Pic("🍪", -200, 190, 190).Floating().Comes(.7f)], "Crunch! And the biscuit in it."),
        ];
        var part = new C6_L22_V8 { switchNum = 5 };
        Gaps(part, asked);
        part.dragItems = [.. first.Concat(second).Select(w => new Card { _identifier = w })];
        Node[][] cards = [WordCards(first, 300, 168), WordCards(second, 300, 168)];
        part.dragItemList = [.. cards[0], .. cards[1]];
        (part.dragPanel1, part.dragPanel2) = (Wait(cards[0]), Wait(cards[1]));
        (part.parentObj1, part.parentObj2) = (Group("words 1", Beside, 0, 0, 0), Group("words 2", Beside, 0, 0, 0));
        // Book by book Owl's shelf is full again.
        Node shelf = AsOne(Plank(-270, 424, 660, 24), Pic(Doing("owl", Pose.Clap), 10, 487, 120).Floating());
        Node[] tidied = [.. Enumerable.Range(1, 10).Select(i => Named($"book {i}", Box(-600 + i * 56, 480, 46, 96 - i % 3 * 12, 8, new Color[] { "#F2647A", "#3D9BFF", "#FFC93C", "#57C568", "#9B6BD6" }[i % 5])).With(i))];
        return WithCounter(
            On(Place.Library, Scene(part, [.. part.img, part.dragPanel1, part.dragPanel2, part.parentObj1, part.parentObj2, shelf, .. tidied])),
            part,
            View(new(Place.Library, Mood.Night), 1.5f, 0, 40, Bookshelf(-760, 900, -430), Bookshelf(760, 900, -430), Owl(0, Pose.Sleep, 1.5f, -430), Pic("💤", 0, 330, 260).Floating(), Mouse(-430, Pose.Hush, 1), Rabbit(440, Pose.Hush, 1)))
            .Ends("mouse", "Shh! Owl is asleep. You must whisper here.");

        static Node Wait(Node[] cards) => Later(Group("waiting", Beside, 0, 0, 0, cards));
    }
}
