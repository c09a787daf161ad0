/*
 * Builds the scenes of four exercises and hands each one back as a node. V3 and V8 go through
 * Gaps, which turns sentences with one bracketed word into the questions, replies, clips, slots
 * and pictures of a FreshCards part; they then add the word cards, laid out by the bookcase
 * helpers. V6 gives its pages to AskOnPages, and V7 lets Spelled.On build the scene and then moves
 * and recolours what is in it. In V3 and V8 Gaps has to run first, because the lines after it
 * change or use what it stored in the part.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Shelves;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Sentences lack a word. When it is there, the picture goes on.
public sealed partial class C6_L22
{
    // Pictures fill the stage. A sentence stands below them with a gap of its own, called by its number, and gives way to the reply. The words stand in a bookcase beside it.
    const float Middle = -170, Line = -462, Beside = 782;

    /// <summary>
    /// Fills the part from the list, one entry for each question, and returns nothing: the caller
    /// still has to put part.img into the scene and supply the cards. A card answers a sentence by
    /// its _identifier, so that has to equal the bracketed word to the letter, as "the library"
    /// does in V3 and "library" in V8. Texts, clips and pictures are replaced here, but slots are
    /// appended, so a second call on the same part would double them.
    /// </summary>
    static void Gaps(FreshCards part, IReadOnlyList<(string Sentence, string Line, Node Seen, Node[] Then, string Reply)> asked)
    {
        // The hole in the sentence and the word that later fills it share this width, so change it
        // here and both follow.
        const float gap = 290;
        // Takes what lies between the first "[" and the first "]": "There's no talking in [the
        // library]." gives "the library". A sentence without brackets throws, and a second pair
        // would be ignored here although its signs are removed from the plain sentence.
        string WordOf(string sentence) => sentence[(sentence.IndexOf('[') + 1)..sentence.IndexOf(']')];
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        // Here the word stays in and just the brackets go, so "We must [whisper] now." is kept as
        // "We must whisper now."
        part.sentences = [.. asked.Select(a => a.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal))];
        // An answer is the word, a comma and the name of its gap, such as "borrow,gap 1" for the
        // first question. C6_L22_V3.IsDealt splits at the comma to find the right card, so a word
        // must not hold a comma itself. The number begins at 1, though the index begins at 0.
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{WordOf(a.Sentence)},gap {i + 1}"))];
        part.rightText = [.. asked.Select(a => a.Reply)];
        // The clips come from the replies just stored, so text and clip of a question share an
        // index.
        part.rightAudio = Spoken(part.rightText);
        // Besides making the picture, this lambda adds the question's slot to the part. The spread
        // runs it once for each question, in order, which is what keeps slot, picture and problem
        // at the same index.
        part.img = [.. asked.Select((a, i) =>
        {
            // A long one has smaller letters, so that it keeps to its line.
            var letters = a.Sentence.Length > 52 ? 45 : 54;
            // The brackets are still in the sentence here, since they mark where the hole goes,
            // and they count towards its length. "Can I [borrow] this dragon book for a week?" has
            // 43 signs and gets size 54; "Your two weeks end on Friday. Then you [bring back] the
            // book." has 61 and gets 45.
            var sentence = Gapped(a.Sentence, letters, gap, 1440);
            // The hole has to be fetched under its first name, "gap", before the next line renames
            // it.
            var place = sentence["gap"];
            // This name must equal the second half of the answer, and the slot's card below copies
            // it. With a name shared by all sentences an answer couldn't tell its own hole from
            // the others.
            place.Name = $"gap {i + 1}";
            // One node holds the changes, and that same node is used twice: ComesAlive gets it to
            // set going, and the picture gets it as a child. A second copy in either place would
            // cut the link between word and picture.
            var then = Later(AsOne(a.Then));
            // Add hands back what was added, so ComesAlive lands on the green word and not on the
            // hole around it. That ties the picture's changes to the appearing of the word. The
            // text is 280 wide, ten less than the hole.
            place.Add(Later(WordOf(a.Sentence), Text(WordOf(a.Sentence), letters, 0, 0, gap - 10, color: Color.Green.Darker(.3f), weight: 800)))
                .Add(new ComesAlive { Does = then });
            // The slot is known by the name given above, so this has to come after the renaming.
            part.slotItems = [.. part.slotItems, new Card { _identifier = place.Name }];
            // The two slot lists run side by side: the node here belongs to the card at the same
            // index in slotItems.
            part.slotItemList = [.. part.slotItemList, place];
            // What is seen and what follows share one group, so a change stays in line with the
            // picture it alters. The group is enlarged and shifted: a table at (120, -330) comes
            // to stand at (72, -398). The sentence is outside that group and keeps its own size
            // and place. Its paper comes before the letters so that it lies behind them.
            return Later(Group($"sentence {i + 1}", 0, 0, 0, 0, AsOne(a.Seen, then).Sized(1.1f).At(-60, -35), Group("sentence", Middle, Line, 0, 0, Panel("paper", 0, 0, 1500, 104, "#FFFDF5"), sentence)));
        })];
    }

    /// <summary>A word to drag. Whoever can't read it yet sees what it means.</summary>
    internal static Node PictureCard(string word, Sprite picture, float high)
    {
        // Picture and word are placed by shares of the height, so the card works on high and low
        // boards alike. At a height of 296 the picture moves up by about 38 and shrinks to .86,
        // which leaves room for the word about 107 below the middle.
        var card = DragCard(word, 300, high, picture);
        (card["face"]["Image"].Position, card["face"]["Image"].Zoom) = (new(0, high * .13f), .86f);
        card["face"].Add(Text(word, 46, 0, high * -.36f, 290, weight: 800));
        return card;
    }

    // What the words mean stands in a bookcase, so many at a time, each on its board.
    static Node[] InTheBookcase(IReadOnlyList<(string Word, Sprite Picture)> words, int at) => [.. words.Select((word, i) =>
    {
        // The card is 14 lower than its share of the bookcase, the same as the board behind it.
        // Its x is 0 because the group that takes the cards already stands at Beside. With more
        // words than boards they share places: of six on three boards, the fourth lies where the
        // first does.
        var card = PictureCard(word.Word, word.Picture, High(at) - 14).At(0, Board(i, at));
        // Without colour and shadow the card's back lets the wood of the board show. The card must
        // have a Shape on its "back", or the next line fails.
        var back = card["back"].Get<Shape>()!;
        (back.Color, back.Shadow) = (Color.Clear, 0);
        // A strip of paper keeps the word readable on the wood. Index 0 puts it behind picture and
        // word, and its -.36 has to match the height at which PictureCard writes the word.
        card["face"].Add(Panel("word", 0, High(at) * -.36f, 296, 62, "#FFFDF5")).Index = 0;
        return card;
    })];

    /// <summary>
    /// The number of boards must be the one given to InTheBookcase, 3 in V3 and 4 in V8, or the
    /// cards miss their boards. The boards reach from 400 down to -530, so the case has its middle
    /// at -65, and its height of 960 leaves a rim of 15 above and below.
    /// </summary>
    static Node Bookcase(int boards) => AsOne([Box(Beside, -65, 350, 960, 24, "#C98E5C", "#A8703F"), .. Enumerable.Range(0, boards).Select(i => Box(Beside, Board(i, boards), 314, High(boards) - 14, 12, "#8A5836", "#7A4A2C"))]);

    /// <summary>
    /// Three boards get 310 each, four get 232.5.
    /// </summary>
    static float High(int boards) => 930f / boards;

    /// <summary>
    /// Gives the middle of a board, counted from the top. With three boards these are 245, -65 and
    /// -375, and the remainder sends index 3 back to 245.
    /// </summary>
    static float Board(int i, int boards) => 400 - High(boards) * (i % boards + .5f);

    /// <summary>
    /// The order of the words decides which cards lie together: C6_L22_V3.IsDealt takes the
    /// remainder by 3 as the board and the quotient as the set. For question 0, "borrow", it deals
    /// "borrow", "whisper" and "library card". Moving a word in the list changes the choices of
    /// other questions, too.
    /// </summary>
    public Node V3()
    {
        // "library" alone would also do for "library card".
        (string Word, Sprite Picture)[] words = [("borrow", Borrow), ("comic", Comic), ("library card", LibraryCard), ("bring back", BringBack), ("whisper", Whisper), ("the library", Library)];
        var part = new C6_L22_V3();
        // These nodes have names because a sentence needs them twice, once in what is seen and
        // once in Gone or Instead. Both must get the very same node; a new one that looks alike
        // would leave the first standing there.
        Node nameless = Friend("jun", -640, Pose.Point, 1.2f, -300).FacingRight(), back = Rabbit(-560, Pose.Hold, 1.05f, -270, "📕").FacingRight(), red = Pic("📕", -120, 160, 480).Floating();
        Node closed = Pic("🔒", -120, 130, 230).Floating(), cake = Pic("🧁", 430, 40, 240).Floating(), dragon = Pic(DragonBook, 20, 190, 560).Floating();
        // The positions are counted from the comic at (-170, -100). The laughing cats of size 180
        // come at the same four places as the first ones of size 150 and so cover them, which is
        // why no Gone is needed.
        static Node Cats(Sprite cat, float size) => AsOne(new[] { (-145, 118), (145, 118), (-145, -88), (145, -88) }.Select(at => Pic(cat, at.Item1 - 170, at.Item2 - 100, size).Floating()));
        (string Sentence, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("Can I [borrow] this dragon book for a week?",
                Quiet(1.6f, 200, Friend("jun", -560, Pose.Beg, 1.25f, -330).FacingRight(), Table(120, -330, 900, 250), dragon, cake),
                // Its cover is empty now.
                [Gone(cake), Gone(dragon), Box(12, 190, 372, 478, 24, "#E5484D"), Pic("🐉", 40, 200, 200).Floating().Moves(370, 130, .1f, .8f).Grows(2.1f, .1f, .8f), Pic("speech Yum!", 330, 420, 300).Floating().Comes(1)], "Yes, but don't feed it."),
            ("There's no talking in [the library].",
                Quiet(1.9f, -200, Bookshelf(-800, 900, -350), Bookshelf(-540, 900, -350), Owl(-200, Pose.Hush, 1.45f, -300), Bookshelf(420, 460, -350), Clock(3, 0, 420, 260, 290)),
                [Says("Tick!", 190, 40, 260)], "Only the clock may talk."),
            ("There's a silly cat in every picture of my [comic].",
                View(new(Place.LivingRoom, Mood.Evening), 1.8f, 0, 40, Friend("fox", -170, Pose.Stand, 1.45f, -330).Wears(Clothes.Scarf).Feels(Feeling.Laughs), Pic(Comic, -170, -100, 640).Floating(), Cats("🐱", 150)),
                [Cats("😹", 180)], "Ha … hmpf! I laugh into my scarf."),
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
                View(new(Place.Meadow), 1.5f, 0, 40, Pic("elephant faces us", -170, 110, 740).Floating(), AsOne(SideBySide(5, 320).Select(x => Pic("fence", x - 170, -190, 340).Floating())), Pic("clock-tower", 430, 60, 760), Clock(5, 0, 425, 94, 176)),
                [Mouse(-640, Pose.Hush, 1.15f, -270).Comes(.1f)], "Sorry, Elephant! Even mice are loud for you."),
            ("Without a [library card], no book can go home with you.",
                View(new(Place.Library, Mood.Night), 1.6f, 200, 40, Owl(-620, Pose.Refuse, 1.3f, -310), Table(60, -330, 1000, 250), red, closed),
                [Gone(closed), Gone(red), Pic(LibraryCard, -230, 60, 330).Floating().Comes(.1f), Mouse(60, Pose.Carry, 1.25f, -290, "📕").FacingRight().Moves(400, -290, .2f, 1.5f)], "Here is my card. Off we go, book!"),
        ];
        // The heard line is made from the sentence itself, while the sentence goes on with its
        // brackets, which Gaps needs.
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
        // Has to follow Gaps, which sets rightAudio. The clips for txts begin at index 10, where
        // C6_L22_V3.More looks for them by FirstClip: the line after question 4 is the first in
        // its list and plays clip 10. A sixth line would need another entry in that list as well.
        part.rightAudio = [.. part.rightAudio[..10], .. Spoken(part.txts)];
        // Cards are known by their index here, and dragItemList below must have the same order.
        // Both are made from words, so they stay in step.
        part.dragItems = [.. words.Select(w => new Card { _identifier = w.Word, _sprite = w.Picture })];
        // Three at a time lie there.
        var cards = InTheBookcase(words, 3);
        part.dragItemList = cards;
        // Waiting cards and dealt cards have groups with the same origin, so a card's position
        // means the same board in either one.
        part.dragPanel = Later(Group("cards that wait", Beside, 0, 0, 0, cards));
        part.parentObj = Group("cards", Beside, 0, 0, 0);
        // The order is the order of drawing: the bookcase comes after the pictures and before the
        // cards, or it would hide them.
        return On(Place.Library, Scene(part, [.. part.img, Bookcase(3), part.dragPanel, part.parentObj]));
    }

    // A gap is a pause, and at the end nothing follows it.
    static string Told(string sentence)
    {
        // The word is left out, so that hearing the line doesn't give the answer away.
        var (before, after) = (sentence[..sentence.IndexOf('[')], sentence[(sentence.IndexOf(']') + 1)..]);
        // "We can't shout, so we [whisper]." becomes "We can't shout, so we …", without its full
        // stop. Anything else after the word stays: "Please [whisper]! My ears are very big."
        // becomes "Please …! My ears are very big."
        return $"{before}…{(after == "." ? "" : after)}";
    }

    /// <summary>
    /// On each page the brackets mark the right word, and the string after the sentence names two
    /// other words, parted by a comma. The bracketed word is in none of these strings; keep it so
    /// when words are changed.
    /// </summary>
    public Node V6()
    {
        // The ground for all the friends on these pages. Things such as books and cheese have
        // heights of their own and don't follow when it changes.
        const float foot = -400;
        // Within this method the name Library means this backdrop and not the sprite that V3 and
        // V8 put on their cards.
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
                AsOne(Pic("library with books", 60, 60, 900).Floating(), Friend("mei", -600, Pose.PointUp, 1.2f, foot)), Landscape(Library(), 1.2f, 0, 40), Friend("mei", -230, Pose.Cheer, 1.3f, foot)),
            ToRead("Two weeks are over. Rabbit has to [bring back] her books.", "library, library card", "The books miss their friends.", new(Place.Bedroom), 1.3f,
                AsOne(Friend("rabbit", -560, Pose.Think, 1.2f, foot), Pic("📚", 60, -140, 520)), Landscape(Library(), 1.3f, 0, 50), Friend("rabbit", -330, Pose.Carry, 1.3f, foot, "📚"), Friend("owl", 200, Pose.Beckon, 1.15f, foot)));
    }

    // The letters are books in a bookcase, and fill its upper board. A shelf beside it leans a little more with every mistake.
    public Node V7()
    {
        // Zoom and height are the same for all six pictures; place, hour and the shift to the side
        // differ. The pieces may be given singly or as one list, which the pages with counted
        // pieces use.
        static Node There(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.6f, x, 50, with);
        const float foot = -395;
        // The words have four or five letters. The layout further down puts four letters on the
        // middle board and the rest below, so a word of more than eight would need a further
        // board.
        var scene = Spelled.On(new C6_L22_V7(), "leaning shelf", "Boom! Owl must whisper. Try again!",
            ("read", "Eyes left, eyes right! What do you do?",
                There(Place.LivingRoom, Mood.Evening, 200, Until(Owl(-500, Pose.Read, 1.65f, foot), Owl(-500, Pose.Laugh, 1.65f, foot)), Mouse(-140, Pose.Hush, .95f, foot))),
            ("page", "A book has a hundred of these, thin as leaves.",
                There(Place.Bedroom, Mood.Night, -200,
                    [Table(-330, foot, 700, 230), Pic("📖", -330, 110, 700).Floating(), Pic("🏰", -490, 130, 200).Floating(), Pic("🐉", -170, 130, 200).Floating(),
                        .. Enumerable.Range(0, 5).Select(i => Then(Pic("📄", -330, 130, 270).Floating().Moves(-760 + i * 200, 400 - i % 2 * 130, i * .08f, .5f).Turns(i * 40 - 80, i * .08f, .5f))),
                        Then(Pic("🍰", -330, 90, 300).Floating())])),
            ("shelf", "Books stand on it, shoulder to shoulder.",
                There(Place.Library, Mood.Day, 300,
                    [Pic("empty shelf", -330, -70, 700).Floating(),
                        .. Enumerable.Range(0, 6).Select(i => Then(Pic(books[i % 4], -330, 440, 220).Floating().Moves(-500 + i % 3 * 180, i < 3 ? 85 : -205, i * .06f, .4f))),
                        Then(Panda(-130, Pose.Eat, .9f, foot, "🍰").Comes(.3f))])),
            ("story", "\"Once upon a time, there was a hungry fox …\" What is it?",
                There(Place.Forest, Mood.Evening, -300, Until(Friend("fox", -350, Pose.Read, 1.6f, foot).Feels(Feeling.Hungry), Friend("fox", -420, Pose.Run, 1.4f, foot).FacingRight(), Friend("🐔", -110, Pose.Jump, 1, foot)))),
            ("quiet", "No noise at all!",
                There(Place.Library, Mood.Night, 0, Owl(-600, Pose.Hush, 1.25f, foot),
                    Until(Friend("zarir", -210, Pose.Drum, 1.2f, foot), Friend("zarir", -180, Pose.SitOnTheGround, 1.3f, foot).Feels(Feeling.Asleep), Pic("💤", -40, 260, 230).Floating().Comes(.2f)))),
            ("card", "Show it, and you can borrow a book.",
                There(Place.Library, Mood.Evening, 200,
                    Until(Friend("jun", -560, Pose.Hold, 1.35f, foot, LibraryCard).FacingRight(), Friend("jun", -560, Pose.Hold, 1.35f, foot, DragonBook).Feels(Feeling.Happy)),
                    Until(Owl(-140, Pose.Hold, 1.25f, foot, DragonBook), Owl(-140, Pose.Wave, 1.25f, foot)))));
        // Spelled.On returns the scene, so the part is fetched from it again. What follows moves
        // nodes that On has made, "slot" and "card" among them, and therefore can't come earlier.
        var part = scene.Get<C6_L22_V7>()!;
        (part.shipImg!.Node.Position, part.shipImg.Node.Size) = (new(-845, -170), new(430, 430));
        (scene["slot"].Position, scene["slot"].Scale) = (new(490, 260), new(.95f));
        (scene["card"].Position, scene["card"].Scale) = (new(490, 20), new(1.05f));
        // Four stand on the board in the middle, the others below.
        foreach (var dealt in scene["card"].Children)
            foreach (var (i, home) in dealt.Children.Index()) home.Position = new(SideBySide(i < 4 ? 4 : dealt.Children.Count - 4, 190).ElementAt(i % 4), i / 4 * -216);
        // Steps of two through the five colours give neighbours different covers: letters 0 to 4
        // get colours 0, 2, 4, 1 and 3, and letter 5 begins again.
        Color[] covers = ["#FF9CAB", "#8CC6FF", "#FFDB70", "#9BE0A3", "#CDA9F5"];
        // Hidden shapes are included, since a letter may not be showing yet. White ones alone are
        // painted, so that the other colours of a card stay as they are.
        foreach (var (i, letter) in part.dragItemList.Index())
            foreach (var cover in letter.AllBelow<Shape>(hidden: true).Where(shape => shape.Color == Color.White)) cover.Color = covers[i * 2 % 5];
        // The three boards lie behind the slots at 260, the first row of letters at 20 and the
        // second at about -207, which is 20 less 216 times the scale of 1.05. Move them together.
        // Index 1 keeps the case above the first child of the scene and below what comes later.
        scene.Add(AsOne([Box(490, -10, 920, 800, 24, "#D9A26B", "#B97B4B"), .. new[] { 258, 22, -208 }.Select(y => Box(490, y, 860, 206, 12, "#9A6238", "#A8703F"))])).Index = 1;
        return scene;
    }

    // Owl is asleep at last, and ten books must go back past her.
    public Node V8()
    {
        (string Word, Sprite Picture)[] first = [("borrow", Borrow), ("comic", Comic), ("library", Library), ("whisper", Whisper)],
            second = [("bring back", BringBack), ("library card", LibraryCard), ("shelf", "empty shelf"), ("page", "📄")];
        // The darkness comes before the light and the given pieces, so it dims the library and
        // leaves them bright.
        static Node AtNight(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Library, Mood.Night), zoom, x, 40,
            [Flat("darkness", 0, 0, 1924, 1084, "#14257FA0", 0).Floating(), Pic("soft light", -130, 20, 1500).Floating().Shining(), .. with]);
        // Light and snores are reckoned from the size, so they stay with Owl's head when she
        // grows. Asleep(200, 1.3f) puts the 💤 at (-14.5, 233). The ground is fixed at -300; the
        // closing picture stands at -430 and so builds its own sleeper.
        static Node Asleep(float x, float size) => AsOne(Pic("soft light", x, 230 * size - 300, 900 * size).Floating().Shining(), Owl(x, Pose.SitOnTheGround, size, -300).Feels(Feeling.Asleep), Pic("💤", x - 165 * size, 410 * size - 300, 140 * size).Floating());
        // The plank is 140 below the lamp, so that the lamp doesn't hang in the air. Light, plank
        // and lamp are one node, and Gone takes them away together.
        static Node Lamp(float x, float y) => AsOne(Pic("soft light", x, y, 1100).Floating().Shining(), Plank(x, y - 140, 300, 30, "#C98E5C"), Pic("lamp", x, y, 260).Floating().Shining());
        // What an answer changes or takes away.
        Node lamp = Lamp(330, -60), sneezing = Friend("bear", -420, Pose.Sneeze, 1.25f, -300), awake = Owl(280, Pose.SitOnTheGround, 1.75f, -300).Feels(Feeling.Angry),
            loaded = Mouse(-480, Pose.Carry, 1.9f, -300, "📚").FacingRight(), asking = Mouse(-480, Pose.Shrug, 1.8f, -300), hidden = Pic(Comic, -520, -60, 380).Floating();
        (string Sentence, string Line, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("It's night in the [library].", "A thousand books are asleep in this house. Where are we?",
                View(new(Place.Street, Mood.Night), 1.5f, 200, 40, Pic("library with books", -260, 80, 880).Floating(), Friend("mouse", 390, Pose.Carry, 1.5f, -310, "📚")),
                [AtNight(1.5f, 200, Bookshelf(-560, 760, -300), Bookshelf(-300, 760, -300), Asleep(200, 1.3f))], "Shh! Owl is asleep, too."),
            ("We must [whisper] now.", "Don't wake Owl! How do we talk?",
                AtNight(1.8f, -200, Together("fox", Pose.Whisper, "mouse", -480, 1.2f, -300), Asleep(310, 1.6f)),
                [Friend("bear", -60, Pose.Walk, .75f, -310).FacingRight().Comes(.1f), Pic("🎶", -40, 200, 190).Floating().Comes(.3f)], "Psst! Bear's shoes are singing."),
            ("Fox reads a [comic].", "POW! Zoom! The pictures talk. What is he reading?",
                AtNight(2, 200, Lamp(380, 160), Friend("fox", -200, Pose.Stand, 1.5f, -420).Feels(Feeling.Laughs), Pic(Comic, -200, -90, 560).Floating()),
                [Pic("💥", -560, 190, 420).Floating().Comes(.1f), Pic("💥", 220, 60, 330).Floating().Comes(.4f)], "Not so loud, comic!"),
            ("Can I [borrow] your lamp?", "Bear can't see. He wants Mouse's lamp for a minute.",
                AtNight(1.6f, 0, lamp, Friend("bear", -480, Pose.Beg, 1.25f, -300).Feels(Feeling.Scared), Mouse(80, Pose.Explain, 1.8f, -300)),
                [Gone(lamp), Pic("lamp", 330, -60, 300).Floating().Shining().Moves(-480, -80, .1f, .8f), Pic("🍪", -200, -230, 200).Floating().Comes(.9f)], "Yes. Look, a biscuit!"),
            ("Bear must [whisper], too.", "Achoo! Owl opens her eyes. How must Bear talk?",
                AtNight(1.7f, -200, sneezing, awake),
                [Gone(sneezing), Gone(awake), Friend("bear", -420, Pose.Hush, 1.25f, -300), Asleep(280, 1.75f)], "It's only the wind, Owl."),
            ("Now we [bring back] the books.", "The books were on holiday. Now they go home. What do we do?",
                AtNight(1.5f, 200, Pic("empty shelf", 260, 60, 760).Floating(), loaded),
                [Gone(loaded), Mouse(-480, Pose.Cheer, 1.9f, -300), .. Enumerable.Range(0, 7).Select(i => Pic(books[i % 4], -420, 0, 210).Floating().Moves(70 + i % 4 * 125, i < 4 ? 215 : -95, .1f + i * .12f, .5f))], "One, two, three … Who is eating?"),
            ("Mouse has [page] seven.", "Here is six, and here is eight. What is missing?",
                AtNight(1.8f, 0, Lamp(460, 300), Pic("📖", -250, 90, 860).Floating(), Text("6", 200, -420, 130, 260, weight: 800), Text("8", 200, -70, 130, 260, weight: 800)),
                [AsOne(Mouse(390, Pose.Hold, 1.2f, -290).Feels(Feeling.Yummy), Panel("bitten", 390, -90, 230, 260, "#FFFBF0", Text("7", 190, 0, 0, 220, weight: 800)))], "Sorry! It smells of cheese."),
            ("We hide on the [shelf].", "Owl is walking in her sleep! Where do we hide?",
                AtNight(1.6f, -200, Box(60, 90, 1020, 720, 20, "#B97B4B", "#8F5A36"),
                    AsOne(new[] { "bear", "fox", "rabbit" }.Select((who, i) => AsOne(Box(i * 325 - 265, 95, 296, 640, 12, "#7A4C2E", "#5C3820"), Friend(who, i * 325 - 265, Pose.Stand, .85f, -220).Feels(Feeling.Scared).Floating()))),
                    Owl(-680, Pose.Walk, 1, -310).FacingRight().Feels(Feeling.Asleep)),
                [AsOne(SideBySide(3, 325).Select((x, i) => Pic(books[i], x + 60, -70, 330).Floating().Comes(.1f + i * .15f)))], "Three fat books. Good night, Owl!"),
            ("Here is my [library card].", "\"Your card, please!\" says Owl in her sleep. What does Mouse show her?",
                AtNight(1.7f, 200, Owl(250, Pose.Ask, 1.5f, -300).Feels(Feeling.Asleep), asking),
                [Gone(asking), Mouse(-480, Pose.Hold, 1.8f, -300), JunsCard(-470, -170, 460)], "What a lovely potato! Zzz …"),
            ("Fox must [bring back] the comic.", "It's Monday, and the shelf is waiting. What must Fox do?",
                AtNight(1.6f, 0, Pic("empty shelf", 250, 60, 760).Floating(), Friend("fox", -520, Pose.Stand, 1.25f, -300).Feels(Feeling.Sad), hidden),
                [Gone(hidden), Pic(Comic, -520, -60, 380).Floating().Moves(250, 215, .1f, .8f)], "Bye, comic! See you on Tuesday."),
        ];
        // Questions 0 to 4 are dealt the first four cards, and from question 5 on the other four.
        // The answers keep to that: "page", for example, is first asked for at index 6. A sentence
        // moved across this border would find its word missing from the bookcase.
        var part = new C6_L22_V8 { switchNum = 5 };
        // Unlike V3, each sentence here comes with a spoken line of its own, which asks without
        // saying the word.
        Gaps(part, asked);
        // What is asked is heard; only the sentence is written.
        foreach (var question in part.problems) question._questionText = "";
        // The first set has to lead and to hold four words, because C6_L22_V8 tells the sets apart
        // by an index below 4.
        part.dragItems = [.. first.Concat(second).Select(w => new Card { _identifier = w.Word, _sprite = w.Picture })];
        // Two calls let both sets count from 0, so each fills the four boards from top to bottom.
        // The sets share these places and must not be shown together.
        Node[][] cards = [InTheBookcase(first, 4), InTheBookcase(second, 4)];
        // Joined in the same order as dragItems, so that an index means the same word in both.
        part.dragItemList = [.. cards[0], .. cards[1]];
        (part.dragPanel1, part.dragPanel2) = (Wait(cards[0]), Wait(cards[1]));
        (part.parentObj1, part.parentObj2) = (Group("words 1", Beside, 0, 0, 0), Group("words 2", Beside, 0, 0, 0));
        // Owl's snoring is too much for the shelves.
        return WithCounter(
            On(Place.Library, Scene(part, [.. part.img, Bookcase(4), part.dragPanel1, part.dragPanel2, part.parentObj1, part.parentObj2])),
            part,
            AtNight(1.5f, 0,
                AsOne(new[] { -800, -520, 520, 800 }.Select((x, i) => Bookshelf(x, 900, -430).Turns(x < 0 ? -24 : 24, 1 + i % 3 * .3f, .5f))),
                Owl(0, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Asleep), Pic("💤", 330, 260, 330).Floating().Grows(1.6f, .3f, .8f),
                Mouse(-330, Pose.Ears, 1, -430).Feels(Feeling.Scared)))
            .Ends("mouse", "Oh no! Owl is snoring. Boom … boom … BOOM!");

        // The group stands at Beside like parentObj1 and parentObj2, so the cards, which have x 0,
        // are in front of the bookcase in either.
        static Node Wait(Node[] cards) => Later(Group("waiting", Beside, 0, 0, 0, cards));
    }
}
