/*
 * Builds the picture pages of a lesson about five words: page, word, sentence, title and writer.
 * Small static helpers turn positions and sizes into nodes, and the public methods put these into
 * scenes and hand the finished tree back, without calling one another or keeping anything in
 * fields. The words are met in photos, then asked for on boards, as something missing, in the dark
 * and in a last quiz with a counter. Where an answer replaces or wakes something, that node is
 * made once, before the page, and the same object is used in both places.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A page, a word or a title: Fox is in all of them, and wants to come out.
public sealed partial class C5_L24
{
    /// <summary>
    /// The order here is x, size, y, while Letters, Sheet and NoName take x, y, size. All are
    /// floats, so a mix-up compiles and only shows on the screen.
    /// </summary>
    static Node FoxAt(float x, float size, float y) => Friend("fox", x, Pose.Cheer, size, y).Feels(Feeling.Laughs).Meant();

    /// <summary>The letters of a short word, side by side or anywhere.</summary>
    static Node Letters(float x, float y, float size, bool areApart = false, string word = "FOX") => AsOne(word.Select((letter, i) =>
    {
        // The letter with index 1 sits on x, so a word is centred only if it has three letters.
        // Apart, the outer two go down and the middle one up by .3 of the size: for x -200, y 60
        // and size 260 they land at (-551, -18), (-200, 138) and (151, -18).
        var at = new Vector2(x + (i - 1) * size * (areApart ? 1.35f : 1.05f), y + (areApart ? (i % 2 * 2 - 1) * size * .3f : 0));
        // There are three colours, so a fourth letter would run past the end of the array and
        // throw. Box and text are built around 0, 0 and moved afterwards, which keeps the two
        // together; apart, the letters are turned by -16, 0 and 16.
        return AsOne(Box(0, 0, size, size, size * .2f, new Color[] { "#FFB35C", "#7CCB6E", "#6FB6F5" }[i]), Text($"{letter}", size * .72f, 0, 0, size, size, Color.White, weight: 800)).At(at.X, at.Y).Turned(areApart ? i * 16 - 16 : 0);
    }));

    /// <summary>
    /// The four lines are placed as parts of the size, so they stay on the paper when it grows: at
    /// size 640 they lie 160 and 32 above the middle and 96 and 192 below it, within a half height
    /// of 288. Their thickness of 8 does not grow along.
    /// </summary>
    static Node Sheet(float x, float y, float size) => AsOne([Box(x, y, size, size * .9f, 24, "#FFFDF5").Shaded(8), .. new[] { .25f, .05f, -.15f, -.3f }.Select(line => Box(x, y + line * size, size * .8f, 8, 4, "#BFE0FA"))]);

    /// <summary>
    /// The size is the height, and the width is .72 of it. The cover comes first and the strip, the
    /// label and the fox after it, so that they lie on top. The label stays empty, which is what
    /// the child is to notice.
    /// </summary>
    static Node NoName(float x, float y, float size) =>
        AsOne(Box(x, y, size * .72f, size, 30, "#FF8FB8", "#E8608F"), Box(x - size * .3f, y, 18, size * .96f, 8, "#D94F83"),
            Box(x + size * .03f, y + size * .24f, size * .5f, size * .3f, 20, "#FFF6E0"), Pic("🦊", x + size * .03f, y - size * .16f, size * .36f));

    /// <summary>
    /// The five lines and the five photos stand in the same order, so move them together. Each
    /// photo is a scene, a remark and a second scene in which things have gone on: the CAT letters
    /// come back with areApart set. The cat's height of 70 is the top edge of those letters, -130
    /// plus half of 400, so a change to the letters must move the cat as well.
    /// </summary>
    public Node V2() => PhotoWall("owl", Place.Library, Words.Retold(
            ("", "It's thin, and we turn it. What is it?"),
            ("", "Three letters hold hands. What do they make?"),
            ("", "Lots of words, and a full stop at the end!"),
            ("", "What is the book's own name?"),
            ("", "Whose pencil is always busy?")),
        (In(Place.Library, Mood.Day, 1.6f, 0, Pic("page", 260, -60, 860), Friend("pip", -560, Pose.Pull, 1.25f, -430).AtIt().FacingRight().Feels(Feeling.Effort)),
            "Turn back! Pip is in the book now.", In(Place.Library, Mood.Evening, 1.5f, 0,
                Pic("page", 0, 0, 1000), Friend("pip", 0, Pose.Knock, .9f, -330).Floating().Meant().Feels(Feeling.Surprised))),
        (In(Place.Classroom, Mood.Day, 1.5f, 0, Letters(0, -130, 400, word: "CAT"), Friend("🐈", 0, Pose.Cheer, 1, 70).Meant()),
            "Oh no! The letters don't hold hands now.", In(Place.Classroom, Mood.Day, 1.5f, 0,
                Letters(0, -130, 400, true, "CAT"), Friend("🐈", 720, Pose.Stand, 1.1f, -430).Feels(Feeling.Surprised))),
        (In(Place.LivingRoom, Mood.Day, 1.5f, 100, Pic("sentence", -350, 20, 820), Friend("fox", 470, Pose.Drive, 1.15f, -430).FacingRight().Feels(Feeling.Laughs)),
            "Run, Fox! The full stop is coming!", In(Place.Street, Mood.Day, 1.5f, 0,
                Oval(-700, -210, 430, 430, "#4A4F63", "#23273A").Moves(-330, -210, .3f, 1.6f), Friend("fox", 300, Pose.Run, 1.3f, -430).FacingRight().Feels(Feeling.Scared).Moves(480, -430, .3f, 1.6f))),
        (In(Place.Room, Mood.Day, 1.5f, 0, Pic("title", 230, 0, 900), Friend("pip", -520, Pose.PointUp, 1.35f, -430).Feels(Feeling.Proud)),
            "Now Bear wants to be on it, too!", In(Place.Room, Mood.Evening, 1.5f, 0,
                Pic("title", 0, 0, 960), Friend("bear", -600, Pose.Cheer, 1.15f, -430), Friend("pip", 640, Pose.Refuse, 1.2f, -430))),
        (In(Place.Bedroom, Mood.Evening, 1.7f, 0, Friend("pip", 0, Pose.Write, 1.65f, -470).Feels(Feeling.Happy), Pic("💡", 560, 300, 260).Floating().Comes(.4f)),
            "The writer is asleep, and the pencil writes on.", In(Place.Bedroom, Mood.Night, 1.6f, 0,
                Friend("pip", -430, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Asleep), Pic("page", 330, -30, 800),
                Pic("✏️", 130, 160, 400).Floating().Moves(460, 130, .2f, .7f).Moves(160, 0, 1, .4f).Moves(460, -60, 1.5f, .7f), Pic("💤", -230, 330, 200).Floating().Comes(.4f))));

    /// <summary>
    /// On each of these pages the word in brackets, the answer and the first argument of Read are
    /// the same word. Change one and the other two must follow, or the board that counts as right
    /// no longer fits the line.
    /// </summary>
    public Node V4()
    {
        // Sorting keeps the right word from standing in one fixed place: "page" with "title,
        // writer" comes first, "word" with "page, sentence" comes last. The others must be parted
        // by a comma and one space, or they stay a single board.
        static IEnumerable<Node> Read(string right, string others, params IReadOnlyList<IPiece?> happens) => Boards(right, [.. others.Split(", ").Append(right).Order()], happens);
        // These four stand in a scene and are also named by an Instead, which needs the very same
        // object. Calling Letters, Pic or Friend again inside the Instead would name a node that
        // isn't in the scene.
        Node apart = Letters(-200, 60, 260, areApart: true, "BUS"), page = Pic("page", -360, -70, 440).Floating().Turned(-12), writer = Friend("mei", -200, Pose.Write, 1.4f, -430), shut = Pic("title", -200, 0, 760);
        // Four of the pages swap something for what happens next. The mouse page has no Instead:
        // Mouse and the elephant stay, and the picture of the sentence comes beside them.
        return AskOnPages(Place.Hills, "panda",
            new("The goat is hungry. What is she doing to my [page]?", "page",
                In(Place.Farm, Mood.Day, 1.5f, 0, [page, Pic("🐐", -60, -130, 660),
                    .. Read("page", "title, writer", new Instead { of = page }, Pic("💨", -560, 60, 260).Floating(), Letters(-620, 300, 110, areApart: true))]), "Don't eat the page, Goat!"),
            new("B and U and S! Put them together, and you get a [word].", "word", In(Place.Garden, Mood.Day, 1.4f, 0,
                [apart, .. Read("word", "page, sentence", new Instead { of = apart }, Letters(-200, -230, 300, word: "BUS"), Pic("🚌", -200, 120, 560).Floating().Bobs(0, 60, .2f))]), "B, U, S! The word is bus."),
            new("What is Mouse doing? Tell me in a [sentence]!", "sentence",
                In(Place.Hills, Mood.Day, 1.5f, 100, [Friend("mouse", 60, Pose.Cheer, .85f, -430).Feels(Feeling.Proud), Pic("🐘", 60, 130, 520).Floating().Wobbles(5, .2f),
                    .. Read("sentence", "title, word", Pic(MouseLifts, -510, 60, 640).Comes(.1f))]), "A sentence tells you who does what."),
            new("What's this book called? Look at the [title]!", "title",
                In(Place.Room, Mood.Day, 1.4f, 0, [shut, .. Read("title", "sentence, writer", new Instead { of = shut }, FoxAt(-200, 1, -100), Pic("📖", -200, -180, 800))]), "Read the title, and then open the book."),
            new("Mei is making a book. She's a [writer].", "writer",
                In(Place.Classroom, Mood.Day, 1.5f, 0,
                    [writer, .. Read("writer", "page, word", new Instead { of = writer }, Friend("mei", -200, Pose.Shrug, 1.4f, -430).Feels(Feeling.Surprised).OnFace(Pic("ink spot", 0, 0, 0), .2f, .12f))]),
                    "The writer has ink on her nose."));
    }

    // Something is missing, until its word has come. Feet stand above the words.
    public Node V5()
    {
        // Sets the feet at -215 instead of the -430 of the other scenes. Give a friend the same x
        // in both pictures of a page, as Pip has with the title, and he changes his pose without
        // jumping aside.
        static Node Low(string who, float x, Pose pose, float size = 1.1f, Feeling feels = Feeling.None) => Friend(who, x, pose, size, -215).Feels(feels);
        // Each entry ends with two pictures, first the one with the gap and then the one with the
        // word in it, each wrapped by AsOne because there is room for just one node. The dog
        // stands at 55, the top edge of the joined letters: -80 plus half of 270.
        return Wanted.OnPages(
            (new(Place.LivingRoom), "title", "This book has no name!", "My first book! What a good name.",
                AsOne(NoName(200, 130, 660), Low("pip", -450, Pose.Shrug)), AsOne(Pic("title", 200, 130, 720).Wobbles(5, .1f), Low("pip", -450, Pose.Cheer, 1.1f, Feeling.Proud))),
            (new(Place.Classroom), "word", "D, O, G! What do these letters make?", "Woof! Did somebody call me?", AsOne(Letters(0, 100, 280, areApart: true, "DOG"), Low("pip", -700, Pose.Think, .9f)),
                AsOne(Low("pip", -700, Pose.Cheer, .9f), Letters(60, -80, 270, word: "DOG"), Friend("🐕", 60, Pose.Cheer, .8f, 55).Meant())),
            (new(Place.Library), "page", "The story goes on. What can we turn?", "Quick, read on! Here comes the dragon!", AsOne(Pic("📖", 200, 40, 620), Low("fox", -500, Pose.Beg)),
                AsOne(Pic("page", 200, 0, 560), Pic("🐉", 420, 250, 430).Floating().Grows(.2f, 0, .02f).Grows(1, .1f, .7f), Low("fox", -560, Pose.Mouth, 1.1f, Feeling.Scared))),
            (new(Place.Street), "sentence", "Write who does what, and a full stop.", "The fox has a red car. Here it comes!", AsOne(Sheet(200, 120, 640), Low("fox", -500, Pose.Stand, 1.1f, Feeling.Sad)),
                AsOne(Pic("sentence", 330, 130, 640), Friend("fox", -600, Pose.Drive, 1, -215).FacingRight().Feels(Feeling.Laughs).Moves(-260, -215, .1f, 1.3f))),
            (new(Place.Bedroom, Mood.Evening), "writer", "Who takes the pencil?", "Shh! Pip is writing.",
                AsOne(Pic("✏️", 0, 60, 520).Floating(), Low("fox", -600, Pose.Shrug)), AsOne(Low("pip", 60, Pose.Write, 1.15f, Feeling.Proud), Low("fox", -600, Pose.Hush))));
    }

    /// <summary>
    /// Something to choose, named by its word. The name is what an answer is matched with, and what
    /// is given as found goes on to the Spot unchanged.
    /// </summary>
    static Node Thing(string name, float x, float size = 410, params IEnumerable<IPiece?> found)
    {
        // Only the picture is swapped here, the name stays "pencil" or "car". Any other name is
        // used as the name of its picture too, so a new thing without such a picture needs a case
        // of its own.
        Sprite look = name switch { "car" => "🚗", "pencil" => "✏️", "teddy" => "🧸", _ => name };
        // Half the size is added so that things of all sizes stand on the same ground at -400: a
        // size of 410 has its middle at -195, one of 520 at -140.
        return Spot(name, look, x, -400 + size / 2, size, found);
    }

    /// <summary>
    /// Takes its picture from the caller but is always named "sentence", so different sentences can
    /// be the answer to the same word. It stands on the same ground as a Thing.
    /// </summary>
    static Node Sentence(Sprite look, float x, float size, params IEnumerable<IPiece?> found) => Spot("sentence", look, x, -400 + size / 2, size, found);

    /// <summary>It's dark. Pip's torch finds what the child has found.</summary>
    static QuestionPage ByNight(string line, string answer, Place place, float light, string reply, params IEnumerable<IPiece?> things)
    {
        // Made once and kept, because it lies on the page and is also what the right answer
        // starts. The light is given by hand and should follow the x of the right thing: 190 for a
        // page at 190, 620 for a sentence at 660.
        var beam = Later(Views.Beam(light));
        // The list goes from back to front: the blanket, the smaller yellow glow inside it, the
        // beam, then Pip, and the things last. Both blanket shapes share Pip's x of -740, so all
        // three have to move together.
        var page = View(new(place, Mood.Night), 1.4f, 0, 50, [
            // She reads under her blanket.
            Cut("M -290 60 Q -300 -330 -190 -520 Q 0 -680 190 -520 Q 300 -330 290 60 Z", 20, "#5B86D9", "#3B5FB0").At(-740, -400),
            Cut("M -220 40 Q -230 -300 -140 -450 Q 0 -570 140 -450 Q 230 -300 220 40 Z", 20, "#FFE9A0", "#F2B65A").At(-740, -400),
            beam, Oval(-560, -415, 460, 90, "#FFF0B0B0", "#FFF0B0B0"), Friend("pip", -740, Pose.Hold, 1.1f, -430, "🔦").FacingRight().Feels(Feeling.Surprised), .. things]);
        // This can only be done once the page is there, since the spot is looked up in it by name.
        // So one of the things must be named exactly like the answer. The beam joins whatever that
        // spot already shows when it is right.
        page[answer]["right"].Add(new ComesAlive { Does = beam });
        return new(line, answer, page, reply);
    }

    // Somebody can't sleep: the book is too good.
    public Node V7() => AskOnPages(Place.Bedroom, "pip",
        ByNight("It's thin, and it has two sides.", "page", Place.Bedroom, 190, "Turn the page, but very quietly.",
            Thing("teddy", -290), Thing("title", 660), Thing("page", 190, 460, Pic("page", 190, -130, 620), Pic("💨", 620, 200, 260).Floating())),
        ByNight("F, O, X! What is it?", "word", Place.LivingRoom, 190, "The word is fox. He's asleep, too.", Thing("pencil", -290), Thing("sentence", 660),
            Thing("word", 190, 460, Letters(190, -315, 165), Friend("fox", 190, Pose.Sleep, .75f, -225).Meant(), Pic("💤", 480, 130, 190).Floating())),
        ByNight("It tells us who flies to the moon.", "sentence", Place.Library, 620, "That's a long sentence for a tired chick.", Thing("word", -290), Thing("title", 190),
            Sentence(BearFlies, 660, 460, Pic("🌕", 700, 270, 330).Floating(), Friend("bear", 100, Pose.Fly, .85f, 0).FacingRight().Feels(Feeling.Laughs).Moves(430, 60, .1f, 1.3f))),
        ByNight("It says: My first book.", "title", Place.Bedroom, -290, "The title shines in my light.", Thing("sentence", 660),
            Thing("page", 190), Thing("title", -290, 460, Pic("title", -290, -80, 680), Pic("✨", 60, 300, 300).Floating())),
        ByNight("Who has ideas at midnight?", "writer", Place.LivingRoom, 190, "The writer is still awake!", Thing("pencil", -290), Thing("page", 660),
            Spot("writer", 190, -130, 440, 600, Friend("mei", 190, Pose.Write, 1.05f, -430), Friend("mei", 190, Pose.PointUp, 1.2f, -430), Pic("💡", 560, 330, 260).Floating().Comes(.1f))));

    /// <summary>
    /// Repeats the five words, some of them twice, and mixes in a car and a pencil as answers, so
    /// that the child can't go by the lesson's words alone.
    /// </summary>
    public Node V8()
    {
        // Gives all the questions the same view. The Landscape calls below repeat its 1.4 and 0 to
        // lay the same scenery over the page, so change them together.
        static Node At(Place place, Mood mood, params IEnumerable<IPiece?> with) => In(place, mood, 1.4f, 0, with);
        // A person to choose. Without anything found, a second Friend just like the first is made
        // for it, so reader and driver look the same afterwards, while the writer brings a scene
        // of his own.
        static Node Who(string name, string who, float x, Pose pose, params IEnumerable<IPiece?> found) => Spot(name, x, -130, 420, 620, Friend(who, x, pose, 1.15f, -430), found.Any() ? found : [Friend(who, x, pose, 1.15f, -430)]);
        // Only a hint, not a Spot, so it can't be chosen. It is kept here because the word
        // question puts the joined letters in its place.
        var apart = Letters(0, 330, 170, areApart: true);
        // Each answer must be the name of a spot on its own page. There are three to choose from,
        // but only two where the line itself asks "Word or sentence?".
        var quiz = AskOnPages(Place.Library, "pip",
            new("Let's read a book! What do we turn?", "page", At(Place.Library, Mood.Day, Thing("word", -600), Thing("pencil", 620), Thing("page", 20, 520, FoxAt(20, .95f, -100), Pic("page", 20, -170, 720))), "Turn it! There's Fox."),
            new("Look at the front! What do you read first?", "title", At(Place.Room, Mood.Day, Thing("sentence", -600), Thing("page", 20), Thing("title", 620, 520, Pic("title", 430, -40, 800))), "My first book! That's the title."),
            new("Who thinks of the story?", "writer", At(Place.Classroom, Mood.Day, Who("reader", "grandpa", -580, Pose.Sing), Who("driver", "fox", 560, Pose.Drive),
                Who("writer", "pip", 0, Pose.Write, Friend("pip", 0, Pose.PointUp, 1.3f, -430).Feels(Feeling.Proud), Pic("💡", 330, 330, 260).Floating().Comes(.1f))), "Ping! Pip has an idea."),
            new("Put three letters together, and you have a …", "word", At(Place.Playground, Mood.Day, apart, Thing("title", 620), Thing("page", -600),
                Thing("word", 20, 430, new Instead { of = apart }, Letters(20, -290, 220), Friend("fox", 20, Pose.Cheer, .95f, -170).Meant())), "F, O, X! That's a word."),
            new("Six words stand in a row, with a full stop.", "sentence",
                At(Place.Park, Mood.Day, Thing("word", -600), Thing("pencil", 20), Sentence(RabbitsCap, 620, 520, Landscape(new(Place.Park), 1.4f, 0, 50),
                    Pic(RabbitsCap, 420, -20, 760), Friend("rabbit", -380, Pose.Dance, 1.25f, -430, wears: "🧢").Feels(Feeling.Proud))), "And the rabbit dances in it."),
            new("Brum, brum! What is Fox driving?", "car", At(Place.Street, Mood.Day, Thing("title", -600), Thing("teddy", 620),
                Thing("car", 20, 520, Friend("fox", -60, Pose.Drive, 1.4f, -430).FacingRight().Feels(Feeling.Laughs).Moves(60, -430, .1f, 1))), "Out of the way! Here comes Fox."),
            new("It can write, but it can't read.", "pencil",
                At(Place.Classroom, Mood.Evening, Thing("page", -600), Thing("car", 620), Thing("pencil", 20, 480,
                    Stroke("M 0 0 Q 60 -130 130 0 T 260 0 T 390 0 T 520 0", 30, "#3D9BFF").At(-330, 120), Pic("✏️", -200, 60, 460).Floating().Moves(330, 160, .1f, 1.1f))), "Whee! It writes on the board."),
            new("My first book! Where can you read that?", "title", At(Place.Bedroom, Mood.Evening, Thing("word", 620), Thing("sentence", 20),
                Thing("title", -560, 520, Landscape(new(Place.Bedroom, Mood.Evening), 1.4f, 0, 50), FoxAt(0, 1, -120), Pic("📖", 0, -200, 760))), "Surprise! Fox lives in this book."),
            new("The fox has a red car. Word or sentence?", "sentence",
                At(Place.Hills, Mood.Day, Thing("word", -480, 520), Thing("sentence", 430, 600, Landscape(new(Place.Hills), 1.4f, 0, 50), Pic("sentence", -430, 20, 760),
                    Friend("fox", 300, Pose.Drive, 1.15f, -430).FacingRight().Feels(Feeling.Laughs), Friend("pip", 800, Pose.Cheer, .75f, -400))), "Right! And there he goes."),
            new("Grandpa wants to read on. He turns the …", "page", At(Place.LivingRoom, Mood.Night, Friend("grandpa", -660, Pose.Beg, 1.2f, -430).FacingRight(), Thing("title", -150, 380),
                Thing("pencil", 770, 360), Thing("page", 320, 480, Pic("page", 320, -150, 600), Pic("🐉", 480, 260, 430).Floating().Grows(.2f, 0, .02f).Grows(1, .1f, .6f))), "Oh! There's a dragon on it."));
        // The finished quiz goes in together with the scene for the end. Fox's feet at -10 are a
        // little below the moon's top edge, which is -300 plus half of 660, so he stands on it and
        // doesn't hover.
        return WithCounter(quiz, In(Place.Space, Mood.Night, 1.2f, 0, Pic("🌕", 200, -300, 660).Floating(), Friend("fox", 200, Pose.Cheer, .85f, -10).Meant(), Friend("pip", -560, Pose.Write, 1.3f, -400).Floating()))
            .Ends("pip", "My next book is about the moon!");
    }
}
