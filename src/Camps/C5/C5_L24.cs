/*
 * Holds the lesson's words, places and phrases, paints its pictures, and builds V1, in which a
 * book of five pages is made and then read aloud. Paint runs when the module is loaded and
 * registers pictures by name; the views later ask for them by the same names. The table called
 * pages drives V1: it gives the beginnings, the questions, the readers and the three choices for a
 * page. V1 builds the book's pages twice, to be made and to be read, and hands their pictures and
 * labels to a C5_L24_V1, whose Choose is called by the choices. Frames and views are matched by
 * their order.
 */
namespace Kestova.Camps;

/// <summary>Pip writes a book about Fox, and the child chooses what happens in it. Whoever opens it should step aside: Fox comes out.</summary>
public sealed partial class C5_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My first book", "📖");

    /// <summary>
    /// Eight places for V1 to V8, in the same order as Hosts below. V2, V4, V7 and V8 name their
    /// place and host again when they call their builders, so a change here has to be made there as
    /// well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Library,
        Place.Park,
        Place.Hills,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Bedroom,
        Place.Library,
    ];

    public override string[] Hosts => ["pip", "owl", "fox", "panda", "pip", "grandpa", "pip", "pip"];

    const string Page = "page", Sentence = "sentence", Title = "title";

    /// <summary>
    /// Word, picture and sentence. V2, V4, V5 and V7 go through the words in this order, and V2
    /// hands over its questions without naming the words, so a new order here needs a new order
    /// there.
    /// </summary>
    public override Word[] Words =>
    [
        new("page", Page, "We turn the page and read on."),
        new("word", "word", "This word has three letters."),
        new("sentence", Sentence, "The sentence ends with a full stop."),
        new("title", Title, "The title is on the front of the book."),
        new("writer", "writer", "The writer writes the book."),
    ];

    public override Phrase[] Phrases => ["Let's read a book!", ("The fox has a red car.", "🚗")];

    /// <summary>
    /// The last sentence is what happens at the end of V1, where Pip counts three times.
    /// </summary>
    public override Phrase[] Tale => ["Pip writes a book with one sentence on each page.", "Whoever reads it sees Fox jump out of the page.", "Grandpa reads it three times."];

    // What else Pip writes. Most of it happens.
    const string MouseLifts = "The mouse is lifting an elephant.", BearFlies = "Bear flies to the moon.", RabbitsCap = "The rabbit has a blue cap.", DogOnCar = "The dog is on the car.",
        DragonWants = "The dragon wants my car.", BedFlies = "My bed can fly.", MoonSnores = "The moon snores.", CowInBed = "There's a cow in my bed.", ShoesSing = "My shoes can sing.", HatEaten = "A fish ate my hat.";

    // Her next books: nobody reads the same one twice.
    const string HungryGoat = "The hungry goat", CleverDog = "My clever dog", GoodNight = "Good night, Bear!", RunFox = "Run, Fox, run!";

    /// <summary>
    /// Paint registers the robot under this name, and the table of pages and two loops in Paint ask
    /// for it, so all of them use the constant.
    /// </summary>
    const string Robot = "robot from head to foot";

    /// <summary>
    /// The one place where the name of a picture in the book is made: "car" becomes "fox with car
    /// in a book". Paint registers with it and V1 looks up with it. A new choice in pages therefore
    /// needs a Draws call in Paint for the same word, or its name leads to no picture.
    /// </summary>
    static string Drawn(string word) => $"fox with {word} in a book";

    // On its page Fox does what the sentence says.
    [ModuleInitializer]
    internal static void Paint()
    {
        // The car begins at 316 of 512, and the space above it stays empty. In V3 Bear sits there.
        Sprite.Paint("flat car", 512, canvas =>
        {
            Lessons.Drawn.Fill(canvas, "M 10 400 Q 20 340 110 336 L 150 316 H 350 L 400 338 Q 490 342 502 400 Q 506 440 470 440 H 40 Q 6 440 10 400 Z", "#F2574B", "#B92E3A");
            Lessons.Drawn.Line(canvas, "M 168 332 H 340", "#BFE6FF", 14);
            // The wheels are two short strokes, 46 thick round 452, so they reach from 429 to 475.
            // They are drawn after the body, which ends at 440, and overlap its lower edge.
            Lessons.Drawn.Line(canvas, "M 70 452 h 70 M 372 452 h 70", "#2E3445", 46);
        });
        // Both colours are the same, so there is no shading that could show when V7 stretches this
        // small square over the whole stage. It is painted opaque, and V7 sets how dark it is.
        Sprite.Paint("dark room", 64, canvas => Lessons.Drawn.Fill(canvas, "M 0 0 H 64 V 64 H 0 Z", "#0B0F3C", "#0B0F3C"));
        // The stroke has almost no length, so its width of 400 makes the blot.
        Sprite.Paint("ink spot", 512, canvas => Lessons.Drawn.Line(canvas, "M 256 256 v .1", "#35507F", 400));
        // The title is the picture's name as well as the text on the cover, so a constant can be
        // reworded in one place. Each round of the loop has its own variables, and the function
        // painted later still sees its own title and colour.
        foreach (var (title, who, colour) in new (string, Sprite, Color)[] { (HungryGoat, "🐐", "#FFA64D"), (CleverDog, "🐶", "#FFC93C"), (GoodNight, "🐻", "#5B86D9"), (RunFox, "🐉", "#9A7BE8") })
            Sprite.Paint(title, () => [Closed(title, who, colour)]);
        // Gives "word bed", "word sun", "word cat" and "word car", the looks that V7 and V8 ask
        // for. Another word has to be added here before a view can show it.
        foreach (var word in new[] { "bed", "sun", "cat", "car" })
            Sprite.Paint($"word {word}", () => [Box(0, 0, 560, 300, 50, "#FFE08A", "#FFC93C"), Text(word, 230, 0, 0, 540, 290, "#35507F", weight: 800)]);
        // As with the titles, the sentence is both name and text. A new sentence constant must be
        // listed here, too, or there is no picture under its name.
        foreach (var sentence in new[] { MouseLifts, BearFlies, RabbitsCap, DogOnCar, DragonWants, BedFlies, MoonSnores, CowInBed, ShoesSing, HatEaten })
            Sprite.Paint(sentence, () =>
            [
                Flat("sheet", 0, 0, 580, 470, "#F7FAFF", 34),
                .. new[] { 70, -65, -200 }.Select(line => Flat("line", 0, line, 500, 8, "#BFE0FA", 4)),
                Text(sentence, 112, 0, 5, 540, 440, "#35507F", weight: 800),
            ]);
        // With arms and legs it can dance.
        Sprite.Paint(Robot, 512, () => Group("", 0, 0, 512, 512,
            AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(side * 150, -60, 46, 150, 22, "#8FA3C4", "#6B7FA3"), Oval(side * 150, -140, 70, 70, "#F2574B"),
                Box(side * 56, -195, 54, 90, 12, "#8FA3C4", "#6B7FA3"), Box(side * 64, -236, 96, 36, 16, "#F2574B", "#C22A33")))),
            Box(0, -85, 220, 170, 36, "#C9D3E8", "#9DABC9"), Oval(-46, -80, 44, 44, "#FFD94A"), Oval(0, -80, 44, 44, "#7CCB6E"), Oval(46, -80, 44, 44, "#6FB6F5"), Pic("🤖", 0, 110, 300)));
        Draws("car", () => [Pic("place Street", 0, 0, 900), Fox(0, Pose.Drive, .95f)]);
        Draws("balloon", () => [Fox(-90, Pose.Cheer, .85f), Pic("🎈", 150, 110, 300)]);
        // A place of the same size as the hills covers them completely, so they needn't be left
        // out.
        Draws("scarf", () => [Pic("place Snow", 0, 0, 900), Fox(0, Pose.Dance, .95f).Wears(Clothes.Scarf)]);
        Draws("castle", () => [Pic("🏰", 90, 50, 430), Fox(-160, Pose.Walk, .66f)]);
        // The pictures of places are named with a capital letter, and the choices without one:
        // "forest" asks for "place Forest".
        foreach (var place in new[] { "forest", "beach" }) Draws(place, () => [Pic($"place {char.ToUpperInvariant(place[0])}{place[1..]}", 0, 0, 900), Fox(0, Pose.Walk, .9f)]);
        foreach (var (who, picture) in new (string, Sprite)[] { ("dragon", "🐉"), ("robot", Robot), ("dinosaur", "🦕") }) Draws(who, () => [Pic(picture, 100, 30, 500), Fox(-190, Pose.Mouth, .5f)]);
        // Until it is known whom he meets, he does it alone.
        foreach (var (food, picture) in new (string, Sprite)[] { ("popcorn", "🍿"), ("noodles", "🍜"), ("ice cream", "🍦") }) Draws(food, () => [Fox(-60, Pose.Eat, .9f, picture)]);
        foreach (var (deed, pose) in new[] { ("dance", Pose.Dance), ("sing", Pose.Sing), ("sleep", Pose.Sleep) }) Draws(deed, () => [Fox(0, pose, .8f)]);
        // Food and deeds are painted again with each of the three he can meet: three times six, 18
        // pictures besides the 15 plain ones. Their names end in the companion, as in "fox with
        // popcorn in a book, dragon".
        foreach (var (who, friend) in new (string, Sprite)[] { ("dragon", "🐉"), ("robot", Robot), ("dinosaur", "🦕") })
        {
            // A function and not a node, so that each of the six pictures gets a companion of its
            // own, which can be turned in the dance without turning in the others. In this block
            // it hides the Friend that takes arguments; Fox is declared outside and still uses
            // that one.
            Node Friend() => Pic(friend, 125, 10, 400);
            foreach (var (food, picture) in new (string, Sprite)[] { ("popcorn", "🍿"), ("noodles", "🍜"), ("ice cream", "🍦") }) Draws(food, () => [Friend(), Fox(-150, Pose.Eat, .72f, picture), Pic(picture, 130, -190, 190)], who);
            Draws("dance", () => [Friend().Turned(10), Fox(-140, Pose.Dance, .75f), Pic("🎵", 0, 220, 110)], who);
            Draws("sing", () => [Friend(), Fox(-150, Pose.Sing, .72f), Pic("🎵", 210, 220, 110)], who);
            Draws("sleep", () => [Friend(), Fox(-120, Pose.Sleep, .62f), Pic("💤", 60, 230, 130)], who);
        }

        // The pieces are made inside the function given to Paint, not when Draws is called. The
        // hills come first, so everything else lies in front of them.
        static void Draws(string word, Func<IEnumerable<Node>> pieces, string? with = null) => Views.Paint(with is null ? Drawn(word) : $"{Drawn(word)}, {with}", "#BFE6FF", "#F3FBFF", () => [Pic("place Hills", 0, 0, 900), .. pieces()]);
        static Node Fox(float x, Pose pose, float size, Sprite? holds = null) => Friend("fox", x, pose, size, -265, holds).FacingRight();
    }

    // Whatever is chosen, it makes a good story.
    static readonly (string Begins, string Ask, string Reader, Color Crayon, (string Word, Sprite Picture)[] Choices)[] pages =
    [
        ("The fox has a red", "Page one! What does the fox have?", "mum", "#FFB3C4", [("car", "🚗"), ("balloon", "🎈"), ("scarf", "🧣")]),
        ("He goes to the", "Page two! Where does he go?", "dad", "#BFE3A0", [("castle", "🏰"), ("forest", "forest"), ("beach", "🏖️")]),
        ("There he meets a big", "Page three! Who is there?", "mei", "#FFD98A", [("dragon", "🐉"), ("robot", Robot), ("dinosaur", "🦕")]),
        ("They eat", "Page four! They're hungry. What do they eat?", "grandma", "#AEDCFF", [("popcorn", "🍿"), ("noodles", "🍜"), ("ice cream", "🍦")]),
        ("And then they", "The last page! What do they do?", "grandpa", "#D9C2FF", [("dance", "💃"), ("sing", "🎤"), ("sleep", "💤")]),
    ];

    // So near that one page fills half of the stage.
    static Node OpenBook() => AsOne(Panel("cover", 0, 0, 1900, 920, "#FF8FB8"), Flat("left", -480, 0, 910, 890, "#FFFDF5", 24), Flat("right", 450, 0, 930, 850, "#FFFDF5", 24), Flat("fold", -20, 0, 16, 850, "#E8DCC0", 0));

    /// <summary>A page with its picture and its sentence. Until it is made, there is only crayon.</summary>
    static Node Opened(int page, bool isMade)
    {
        // A page to be read has four lines, 140 apart, for the whole sentence. A page to be made
        // has two, because the choices cover the lower part.
        float[] lines = isMade ? [250, 110, -30, -170] : [290, 170];
        // V1 and WithCrayon find parts of the page by the names "place", "drawn" and "written", so
        // these must stay as they are. The space before the three dots is one that doesn't break,
        // which keeps the dots on the line of the last word.
        return Group("book", 0, 75, 0, 0, OpenBook(),
            isMade ? null : Group("crayon", -480, 0, 820, 820, new Picture("scribble") { Color = pages[page].Crayon, KeepAspect = false, Touchable = false }),
            Group("place", -490, 0, 900, 900, Later("drawn", Pic("⭐", 0, 0, 900))),
            Group("lines", 450, 0, 0, 0, lines.Select(line => Flat("line", 0, line, 800, 6, "#BFE0FA", 3))),
            Named("written", isMade ? Text("", 104, 450, 130, 800, 480, "#35507F", weight: 800) : Text($"{pages[page].Begins}\u00a0…", 96, 430, 250, 740, 290, "#35507F", weight: 800)),
            Text($"{page + 1}", 60, 860, 370, 80, 70, Color.SoftInk));
    }

    // Until the picture is there Pip stands in its place.
    static Node WithCrayon(Node book)
    {
        var pip = Friend("pip", -720, Pose.Hold, 1.15f, -480, "🖍️");
        // Ties the two together: when the page's "drawn" picture appears, Pip goes. He is a node
        // of his own outside the book, so the caller has to put the returned node into the view.
        book["place"]["drawn"].Add(new Instead { of = pip });
        return pip;
    }

    /// <summary>
    /// The pieces are placed from the centre of the cover, so the book can be put anywhere as a
    /// whole. The text on it repeats the title in Cover.
    /// </summary>
    static Node Bound(float x, float y) => Panel("our book", x, y, 480, 600, "#FF8FB8", new Springy(), Flat("back", -205, 0, 20, 570, "#E0557A", 8),
        Panel("title", 20, 160, 380, 210, "#FFF6E0",
            Text("My first book", 72, 0, 0, 350, 200, "#C23F66", weight: 800)), Pic("🦊", 20, -70, 240), Text(
                "by Pip and you", 48, 20, -240, 400, 60, Color.White, weight: 800));

    /// <summary>
    /// Lines and views both run to 13: one to begin, five to make the pages, one with the finished
    /// book, five to read it and one for the night. They are matched by position, so a step added
    /// to one must be added to the other at the same place.
    /// </summary>
    public Node V1()
    {
        // The 2 is the index, counted from zero, of the page on which he meets somebody, and it
        // has to move if a page is put in before it. Endings and pictures are flat lists of 15
        // with three for each page: robot, the second choice of the third page, is at 2 * 3 + 1 =
        // 7. A page with more or fewer choices would shift those behind it.
        var part = new C5_L24_V1
        {
            meets = 2,
            beginnings = [.. pages.Select(p => p.Begins)],
            readers = [.. pages.Select(p => p.Reader)],
            endings = [.. pages.SelectMany(p => p.Choices).Select(c => c.Word)],
            pictures = [.. pages.SelectMany(p => p.Choices).Select(c => (Sprite)Drawn(c.Word))],
        };
        Node[] make = [.. pages.Select((_, i) => Opened(i, false))];
        Node[] read = [.. pages.Select((_, i) => Opened(i, true))];
        // The pages to make come first and the pages to read after them, here and in written
        // alike. The third page is therefore at 2 while it is made and at 7 when it is read.
        part.drawn = [.. make.Concat(read).Select(b => b["place"]["drawn"].Get<Picture>()!)];
        part.written = [.. make.Concat(read).Select(b => b["written"].Get<Label>()!)];
        (string Who, string Line)[][] lines =
        [
            [("pip", "I'm writing my first book!"), ("pip", "But it has no pictures. Can you help me?")],
            .. pages.Select(p => new[] { ("pip", p.Ask) }),
            [("pip", "Our book is finished! Who wants to read it?"), ("dad", "Me!"), ("grandma", "Me, too!")],
            .. pages.Select(p => new[] { (p.Reader, p.Begins) }),
            [
                ("pip", "Grandpa, it's late! What are you doing?"),
                ("grandpa", "I'm reading your book again. It's so good!"),
                ("pip", "Again? That's three times!"),
            ],
        ];
        (Backdrop Where, Pose Pose)[] readAt =
        [
            (new(Place.Kitchen), Pose.Clap),
            (new(Place.Garden), Pose.Walk),
            (new(Place.Bedroom, Mood.Evening), Pose.Mouth),
            (new(Place.Restaurant), Pose.Clap),
            (new(Place.Park, Mood.Evening), Pose.Cheer),
        ];
        // Texts and clips come from the same lines in the same order, so the two lists agree. The
        // frames for reading hold just the beginning of the sentence, since the ending isn't known
        // until the child has chosen.
        part.frames = [.. lines.Select(frame => new FrameModel
        {
            contentList = [.. frame.Select(l => l.Line)],
            clipList = [.. frame.Select(l => Spoken(l.Line, l.Who))],
        })];
        // The three choices stand at 145, 450 and 755, centred on the right page, with 10 between
        // the panels. A choice passes on its number k and not its page. The readers' places come
        // from readAt by the page's index, so that list needs an entry for each page.
        return Scene(part,
        [
            View(Place.LivingRoom, Mood.Day, 1.6f, 100, 50, Friend("pip", -400, Pose.Write, 1.5f, -430).FacingRight().Feels(Feeling.Happy), Pic("📖", 400, -120, 620), Pic("🖍️", 470, -40, 300).Turns(20, 3, .3f).Turns(-10, 3.4f, .3f)),
            .. pages.Select((p, i) => Page(Place.LivingRoom,
            [
                make[i].With(WithCrayon(make[i])),
                .. p.Choices.Select((c, k) => Panel(c.Word, 145 + k * 305, -140, 295, 400, Color.White, Pic(c.Picture, 0, 0, 275)).Calls(part.Choose, k)),
            ])),
            Page(Place.LivingRoom,
                Bound(0, 60),
                Friend("pip", -390, Pose.Cheer, .9f),
                Friend("dad", 460, Pose.Cheer, 1.05f).Feels(Feeling.Happy),
                Friend("grandma", -740, Pose.Wave, 1.05f),
                Friend("grandpa", 790, Pose.Beg)),
            // The book goes from hand to hand, and everybody reads it somewhere else.
            .. pages.Select((p, i) => Page(readAt[i].Where, read[i], Friend(p.Reader, 720, readAt[i].Pose, .8f, -500).Feels(Feeling.Happy))),
            Page(Place.LivingRoom, Mood.Night,
                Clock(10, 0, -330, 310, 260),
                Pic("armchair", 260, -60, 700),
                Friend("grandpa", 260, Pose.Sit, 1.1f, -330, Title).Feels(Feeling.Happy),
                Friend("fox", 760, Pose.SitOnTheGround, .95f).Feels(Feeling.Asleep),
                Friend("pip", -560, Pose.Think, 1.15f).Feels(Feeling.Tired)),
        ]);
    }
}
