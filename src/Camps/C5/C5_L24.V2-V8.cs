/*
 * Builds the activities V2 to V8 of a lesson on five book words: page, word, sentence, title and
 * writer. Each of these methods puts views together from friends, pictures and letters, hands them
 * to a builder such as PhotoWall, AskOnPages or SpellThem, and returns the resulting Node tree.
 * Static helpers like Letters and Has make new nodes whenever they are called and keep no state.
 * V5 and V6 go on changing the tree after the builder has returned, so the order of their last
 * steps matters. Constants like RunFox are names of pictures that Paint registers, and the same
 * text is written on the picture.
 */
namespace Kestova.Camps;

// A page, a word or a title: Fox is in all of them, and wants to come out.
public sealed partial class C5_L24
{
    /// <summary>
    /// V8 lifts him to y -70 and lists the page picture after him. That picture is centred at y
    /// -190 with size 820, so it covers his feet and he seems to climb out of it. Listed the other
    /// way round, he would stand in front of the page.
    /// </summary>
    static Node FoxAt(float x, float size, float y) => Friend("fox", x, Pose.Cheer, size, y).Feels(Feeling.Laughs).Meant();

    /// <summary>The letters of a short word, side by side or anywhere.</summary>
    static Node Letters(float x, float y, float size, bool areApart = false, string word = "FOX") => AsOne(word.Select((letter, i) =>
    {
        // Letter i sits i - 1 steps from x, so three letters are centred on x, and a shorter word
        // would lean to the left. Side by side a step is 1.05 sizes: size 400 at x 0 gives -420, 0
        // and 420, with gaps of 20 between the boxes. Apart, a step is 1.35 sizes and i % 2 * 2 -
        // 1 gives -1, 1, -1, so size 300 at y -130 puts the letters at y -220, -40 and -220.
        var at = new Vector2(x + (i - 1) * size * (areApart ? 1.35f : 1.05f), y + (areApart ? (i % 2 * 2 - 1) * size * .3f : 0));
        // Box and letter are built round 0, 0 and then moved and turned as one, so the letter
        // stays in the middle of its box. Apart, the turns are -16, 0 and 16. There are three
        // colours, and a fourth letter would fail with an index out of range. Friends who stand on
        // a word need its top edge, y + size / 2: CAT at y -130 with size 400 ends at 70, where V2
        // puts the cat's feet.
        return AsOne(Box(0, 0, size, size, size * .2f, new Color[] { "#FFB35C", "#7CCB6E", "#6FB6F5" }[i]), Text($"{letter}", size * .72f, 0, 0, size, size, Color.White, weight: 800)).At(at.X, at.Y).Turned(areApart ? i * 16 - 16 : 0);
    }));

    /// <summary>
    /// The ruled lines are placed by shares of the size, so they keep their places on a sheet of
    /// any size. For size 640 at y 120 the sheet is 576 high and its lines lie at 280, 152, 24 and
    /// -72. There is no text on it, which is why V5 can show it while the sentence is still
    /// missing.
    /// </summary>
    static Node Sheet(float x, float y, float size) => AsOne([Box(x, y, size, size * .9f, 24, "#FFFDF5").Shaded(8), .. new[] { .25f, .05f, -.15f, -.3f }.Select(line => Box(x, y + line * size, size * .8f, 8, 4, "#BFE0FA"))]);

    /// <summary>A closed book. It may still lack its name.</summary>
    static Node Closed(string title, Sprite who, Color colour) => AsOne(
        Box(0, 0, 430, 590, 30, colour.Lighter(.15f), colour.Darker(.1f)), Box(-180, 0, 18, 566, 8, colour.Darker(.25f)), Box(18, 88, 360, 360, 20, "#FFF6E0"),
        Text(title, 112, 18, 88, 350, 350, colour.Darker(.45f), weight: 800), Pic(who, 18, -190, 180));

    /// <summary>
    /// The five questions and the five photos below keep the order of Words: page, word, sentence,
    /// title, writer. Whoever moves one has to move the other, or a question stands beside the
    /// wrong photo. A photo is a view, a line and the view that follows. In the street the full
    /// stop rolls from -700 to -330 while Fox runs from 300 to 480 in the same time, so the
    /// distance shrinks from 1000 to 810 and he isn't caught.
    /// </summary>
    public Node V2() => PhotoWall("owl", Place.Library, Words.Retold(
            ("", "It's thin, and we turn it. What is it?"),
            ("", "Three letters are holding hands. What do they make?"),
            ("", "Lots of words, and a full stop at the end!"),
            ("", "What do we call the name of a book?"),
            ("", "Whose pencil is always busy?")),
        (View(Place.Library, Mood.Day, 1.6f, 0, 50, Pic(Page, 260, -60, 860), Friend("pip", -560, Pose.Pull, 1.25f, -430).AtIt().FacingRight().Feels(Feeling.Effort)),
            "Turn back! Pip is in the book now.", View(Place.Library, Mood.Evening, 1.5f, 0, 50,
                Pic(Page, 0, 0, 1000), Friend("pip", 0, Pose.Knock, .9f, -330).Meant().Feels(Feeling.Surprised))),
        (View(Place.Classroom, Mood.Day, 1.5f, 0, 50, Letters(0, -130, 400, word: "CAT"), Friend("🐈", 0, Pose.Cheer, 1, 70).Meant()),
            "Oh no! The letters aren't holding hands now.", View(Place.Classroom, Mood.Day, 1.5f, 0, 50,
                Letters(0, -130, 300, true, "CAT"), Friend("🐈", 620, Pose.Stand, 1.1f, -430).Feels(Feeling.Surprised))),
        (View(Place.LivingRoom, Mood.Day, 1.5f, 100, 50, Pic(Sentence, 0, 255, 620), Friend("fox", -130, Pose.Drive, .62f, -430).FacingRight().Feels(Feeling.Laughs).Moves(130, -430, .1f, 1.4f)),
            "Run, Fox! The full stop is coming!", View(Place.Street, Mood.Day, 1.5f, 0, 50,
                Oval(-700, -210, 430, 430, "#4A4F63", "#23273A").Moves(-330, -210, .3f, 1.6f), Friend("fox", 300, Pose.Run, 1.3f, -430).FacingRight().Feels(Feeling.Scared).Moves(480, -430, .3f, 1.6f))),
        (View(Place.Room, Mood.Day, 1.5f, 0, 50, Pic(Title, 230, 0, 900), Friend("pip", -520, Pose.PointUp, 1.35f, -430).Feels(Feeling.Proud)),
            "Now Bear wants to be on it, too!", View(Place.Room, Mood.Evening, 1.5f, 0, 50,
                Pic(Title, 0, 0, 960), Friend("bear", -600, Pose.Cheer, 1.15f, -430), Friend("pip", 640, Pose.Refuse, 1.2f, -430))),
        (View(Place.Bedroom, Mood.Evening, 1.7f, 0, 50, Friend("pip", 0, Pose.Write, 1.65f, -470).Feels(Feeling.Happy), Pic("💡", 560, 300, 260).Comes(.4f)),
            "The writer is asleep, but the pencil is still writing.", View(Place.Bedroom, Mood.Night, 1.6f, 0, 50,
                Friend("pip", -430, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Asleep), Pic(Page, 330, -30, 800),
                Pic("✏️", 130, 160, 400).Moves(460, 130, .2f, .7f).Moves(160, 0, 1, .4f).Moves(460, -60, 1.5f, .7f), Pic("💤", -230, 330, 200).Comes(.4f))));

    // What Pip reads happens.
    public Node V3() => TalkInPictures(View(Place.Park, Mood.Evening, 1.4f, 0, 50, Friend("fox", -400, Pose.Drive, 1.25f, -430).Feels(Feeling.Laughs),
        Friend("pip", 640, Pose.Laugh, 1.1f, -430), Friend("bear", 250, Pose.Fly, .45f, 260).Feels(Feeling.Surprised)),
        ("fox", "What are you doing, Pip?", View(Place.Park, Mood.Day, 1.4f, 0, 50, Friend("fox", -430, Pose.Ask, 1.35f, -430).FacingRight(), Friend("pip", 400, Pose.Write, 1.3f, -430))),
        ("pip", "I'm writing a book about you.", View(Place.Park, Mood.Day, 1.8f, 200, 50, Friend("pip", -350, Pose.Hold, 1.7f, -470, Title).Feels(Feeling.Proud), Friend("fox", 400, Pose.Mouth, 1.35f, -430).Feels(Feeling.Surprised))),
        ("fox", "About me? Then let's read it!", View(Place.Park, Mood.Day, 1.6f, -100, 50, Friend("fox", 0, Pose.Jump, 1.45f, -380).Feels(Feeling.Laughs), Pic("💛", 560, 300, 230).Comes(.3f))),
        ("pip", "Page one: The fox has a red car.", View(Place.Park, Mood.Day, 1.4f, 100, 50, Friend("pip", -640, Pose.Read, 1.15f, -430).FacingRight(), Friend("fox", 260, Pose.Drive, 1.4f, -430).FacingRight().Feels(Feeling.Surprised))),
        ("fox", "I love this book! And page two?", View(Place.Hills, Mood.Day, 1.7f, 0, 50, Friend("fox", -300, Pose.Drive, 1.45f, -430).FacingRight().Feels(Feeling.Laughs).Moves(160, -430, .1f, 2), Pic("💨", -760, -260, 300))),
        ("pip", "Page two: Bear sits down on the car.", View(Place.Park, Mood.Day, 1.5f, 200, 50, Pic("flat car", 60, 20, 860),
            Friend("bear", 60, Pose.SitOnTheGround, 1.15f, -180).Meant().Feels(Feeling.Happy), Friend("fox", -680, Pose.Head, 1.15f, -430).Feels(Feeling.Scared), Friend("pip", 740, Pose.Read, .9f, -430))),
        ("fox", "Oh no! Can I write page three?", View(Place.Park, Mood.Day, 1.8f, 0, 50, Friend("fox", -300, Pose.Beg, 1.5f, -500).FacingRight().Feels(Feeling.Worried), Friend("pip", 430, Pose.Hold, 1.5f, -450, "✏️"))),
        ("fox", "Page three: Bear flies away!", View(Place.Park, Mood.Evening, 1.6f, 100, 50, Friend("fox", -520, Pose.Write, 1.3f, -430).FacingRight().Feels(Feeling.Laughs),
            Pic("🎈", 330, 330, 400), Friend("bear", 330, Pose.Cheer, .95f, -330).Feels(Feeling.Surprised))));

    /// <summary>
    /// Here, too, the questions come in the order of Words. A view holds the scene as it is at
    /// first, then the boards with the three words, and the pieces given to Read after its two
    /// texts are what the right word brings about.
    /// </summary>
    public Node V4()
    {
        // The right word is appended to the wrong ones and the three are sorted by the alphabet,
        // so the place of the right board doesn't depend on how a call is written. Read("word",
        // "page, sentence") gives page, sentence, word, and Read("title", "sentence, writer") puts
        // title in the middle. The wrong words must be parted by a comma and one space, or two of
        // them end up on one board.
        static IEnumerable<Node> Read(string right, string others, params IReadOnlyList<IPiece?> happens) => Boards(right, [.. others.Split(", ").Append(right).Order()], happens);
        // These four need a name because each is used twice: once as a piece of its view and once
        // as the node that an Instead replaces. Calling Pic or Friend again inside the Instead
        // would make another node, and the one on the stage would stay. The sentence question
        // replaces nothing, so it has none here.
        Node apart = Letters(-200, 60, 260, areApart: true, "BUS"), page = Pic(Page, -360, -70, 440).Floating().Turned(-12), writer = Friend("mei", -200, Pose.Write, 1.4f, -430), shut = Pic(HungryGoat, -200, 20, 860);
        // The word in square brackets, the answer after it and the first text for Read are the
        // same word and have to be changed together. New pieces stand where the old ones stood:
        // Mei is at -200 with size 1.4 before and after, so just her pose, her feeling and the ink
        // on her face change.
        return AskOnPages(Place.Hills, "panda",
            new("The goat is hungry. She's eating my [page]!", "page",
                View(Place.Farm, Mood.Day, 1.5f, 0, 50, [page, Pic("🐐", -60, -130, 660),
                    .. Read("page", "title, writer", new Instead { of = page }, Pic("💨", -560, 60, 260), Letters(-620, 300, 110, areApart: true))]), "Don't eat the page, Goat!"),
            new("B and U and S! Put them together, and you get a [word].", "word", View(Place.Garden, Mood.Day, 1.4f, 0, 50,
                [apart, .. Read("word", "page, sentence", new Instead { of = apart }, Letters(-200, -230, 300, word: "BUS"), Pic("🚌", -200, 120, 560).Bobs(0, 60, .2f))]), "B, U, S! The word is bus."),
            new("What is Mouse doing? Tell me in a [sentence]!", "sentence",
                View(Place.Hills, Mood.Day, 2, 100, 50, [Friend("mouse", 90, Pose.Cheer, 1.15f, -430).Feels(Feeling.Effort).Trembles(), Pic("🐘", 90, 290, 660).Wobbles(5, .2f).Wobbles(5, 1.4f).Wobbles(5, 2.6f),
                    .. Read("sentence", "title, word", Pic(MouseLifts, -600, -60, 620).Comes(.1f))]), "A sentence tells you who does what."),
            new("What's this book called? Look at the [title]!", "title",
                View(Place.Room, Mood.Day, 1.4f, 0, 50, [shut, .. Read("title", "sentence, writer", new Instead { of = shut }, Friend("🐐", -200, Pose.Cheer, 1, -60).Meant(), Pic("📖", -200, -180, 800))]), "Read the title, and then open the book."),
            new("Mei is making a book. She's a [writer].", "writer",
                View(Place.Classroom, Mood.Day, 1.5f, 0, 50,
                    [writer, .. Read("writer", "page, word", new Instead { of = writer }, Friend("mei", -200, Pose.Shrug, 1.4f, -430).Feels(Feeling.Surprised).OnFace(Pic("ink spot", 0, 0, 0), .2f, .12f))]),
                    "The writer has ink on her nose."));
    }

    // Something is missing, until its word has come. Feet stand above the words.
    public Node V5()
    {
        // The feet are at -215, where friends in the other activities mostly stand at -430.
        // Friends who stand on something get their own height from Friend instead: DOG lies at y
        // -80 with size 270, so its top is at -80 + 135 = 55, and that is the dog's y.
        static Node Low(string who, float x, Pose pose, float size = 1.1f, Feeling feels = Feeling.None) => Friend(who, x, pose, size, -215).Feels(feels);
        // An entry holds the place, the missing word, the line that asks, the line that answers,
        // and two pictures: without the thing and with it. Whoever is in both keeps the same x or
        // nearly so, and seems to stay while the thing arrives. The dog and the car are wrapped in
        // one node before Moves, so that they drive in together from 300 further left.
        var scene = Wanted.OnPages(
            (new(Place.LivingRoom), "title", "This book has no name!", "My clever dog! What a good name.",
                AsOne(Closed("", "🐶", "#FFC93C").At(200, 130).Sized(1.1f), Low("pip", -450, Pose.Shrug)), AsOne(Pic(CleverDog, 200, 130, 660).Wobbles(5, .1f), Low("pip", -450, Pose.Cheer, 1.1f, Feeling.Proud))),
            (new(Place.Classroom), "word", "D, O, G! What do these letters make?", "Woof! Did somebody call me?", AsOne(Letters(0, 100, 280, areApart: true, "DOG"), Low("pip", -700, Pose.Think, .9f)),
                AsOne(Low("pip", -700, Pose.Cheer, .9f), Letters(60, -80, 270, word: "DOG"), Friend("🐕", 60, Pose.Cheer, .8f, 55).Meant())),
            (new(Place.Library), "page", "The story goes on. What can we turn?", "Quick, read on! Here comes the dragon!", AsOne(Pic("📖", 200, 40, 620), Low("fox", -500, Pose.Beg)),
                AsOne(Pic(Page, 200, 0, 560), Pic("🐉", 420, 250, 430).Grows(.2f, 0, .02f).Grows(1, .1f, .7f), Low("fox", -560, Pose.Mouth, 1.1f, Feeling.Scared))),
            (new(Place.Street), "sentence", "Write who does what, and a full stop.", "The dog is on the car. Here it comes!", AsOne(Sheet(200, 120, 640), Low("fox", -500, Pose.Stand, 1.1f, Feeling.Sad)),
                AsOne(Pic(DogOnCar, 400, 130, 620), AsOne(Pic("🚗", -330, -20, 460).Mirrored(), Friend("🐕", -330, Pose.Cheer, .75f, 50).Meant()).At(-300, 0).Moves(0, 0, .1f, 1.3f))),
            (new(Place.Bedroom, Mood.Evening), "writer", "Who needs a pencil and good ideas?", "Shh! I'm writing.",
                AsOne(Pic("✏️", 0, 60, 520), Low("fox", -600, Pose.Shrug)), AsOne(Low("pip", 60, Pose.Write, 1.15f, Feeling.Proud), Low("fox", -600, Pose.Hush))));
        // TakeLast runs before Add, so the new group isn't among the five nodes it collects. It
        // does depend on what is last in the scene at this moment: anything added to the scene
        // above this line would push one of the five out of Homes. The group has no size and draws
        // nothing itself; it carries the WordsOfTheBook part.
        scene.Add(Group("three words", 0, 0, 0, 0, new WordsOfTheBook { Homes = [.. scene.Children.TakeLast(5)] }));
        return scene;
    }

    /// <summary>
    /// Turns the name of an answer into its picture. A name without an entry is used as the
    /// picture's own name, which is how "word" and "sentence" get through. A title shows the cover
    /// of RunFox here unless the caller of Has gives another look.
    /// </summary>
    static Sprite Look(string name) => name switch { "car" => "🚗", "pencil" => "✏️", "teddy" => "🧸", "page" => Page, "title" => RunFox, _ => name };

    /// <summary>Somebody has it, and may be chosen. Sentences and titles are large, so that one can read them.</summary>
    static Node Has(string who, string name, float x, float size = 1.2f, Pose pose = Pose.Hold, float y = -430, Sprite? look = null, Feeling feels = Feeling.None)
    {
        // A look given by the caller changes the picture but not the name, so a "word" can show
        // "word sun" and still count as the word. Dividing by the role's size makes big and small
        // friends about equally tall. The floor of .9 keeps tiny ones from being blown up: with
        // size 1.2, a role of size 1.5 is drawn at .8, and one of .6 at 1.33 instead of 2.
        var (has, own) = (look ?? Look(name), size / MathF.Max(.9f, Role.Of(who).Size));
        // The area to touch follows size and not own, so it is the same for whoever holds the
        // thing. With size 1.2 and y -430 its centre is at -130 and it measures 456 by 624, which
        // reaches 12 below the feet. A sentence or title is drawn as a picture of its own in front
        // of the friend, here 396 or 414 wide; other things are handed to Friend to be held.
        return Spot(name, x, y + 250 * size, 380 * size, 520 * size, name is "sentence" or "title"
            ? AsOne(Friend(who, x, pose, own, y).Feels(feels), Pic(has, x, y + (name is "title" ? 152 : 180) * size, (name is "title" ? 345 : 330) * size))
            : Friend(who, x, pose, own, y, has).Feels(feels));
    }

    // With each letter more is drawn in the book, and at last it comes out.
    public Node V6()
    {
        // Used for the places and the cards alike, because a letter has to fit the place it is put
        // on.
        const float larger = 1.3f;
        // The sky reaches from 55 to 505 and the grass from 55 to 155, so the grass covers the
        // foot of the sky and both end at the same edge. The book's pages go down to about -350,
        // and the part below 55 stays free for the letters.
        static Node Meadow(float x) => AsOne(Box(x, 280, 860, 450, 30, "#CBEBFF", "#EAF8FF"), Box(x, 105, 860, 100, 30, "#B9E48F", "#98D06C"));
        // The number says how far the word has come. 0 draws nothing, 1 the tree, 2 the tree and a
        // car that drives from 700 to 350, and 3 the tree and Fox driving at 350, where the car
        // stopped. The car is tested with == and not with >, or it would still be there behind
        // Fox. Inside V6 this name hides the class's own Drawn, which takes a text.
        static Node Drawn(int much) => AsOne(
            much > 0 ? Pic("🌳", -400, 360, 420).Wobbles(6, .2f).Wobbles(6, 1.6f).Wobbles(6, 3) : null,
            much == 2 ? Pic("🚗", 700, 330, 380).Moves(350, 330, .1f, 1) : null,
            much > 2 ? Friend("fox", 350, Pose.Drive, .54f, 200).Feels(Feeling.Laughs).Meant() : null);
        // Kept in a variable because it has to be changed once more: the places for the letters
        // can be found only after the scene exists, and this view is already part of it by then.
        var then = View(Place.Library, Mood.Evening, 1.5f, 0, 50, Pic("📖", 480, 30, 860), Pic("🌳", 660, 110, 270), Friend("pip", -700, Pose.Mouth, 1.1f, -430).Feels(Feeling.Surprised),
            Friend("fox", 260, Pose.Drive, 1.45f, -420).Feels(Feeling.Laughs).Moves(-60, -420, .1f, 1.2f));
        // Range gives 0, 1, 2 and 3, one drawing for each of the four letters in book, beginning
        // with the empty meadow. A longer or shorter word needs another count here and other cases
        // in Drawn. What comes after the drawings is in the last argument.
        var scene = SpellThem((new("book", "📖", "Fox is coming out of the book!", "Pip has written it. What is it?"), "d"))
            .AndThere((View(Place.Library, Mood.Evening, 1.5f, 0, 50, OpenBook().At(0, 75), Meadow(-480), Meadow(450), Pic("☀️", 560, 400, 190)), Spelled(0, WithEachQuestion(Enumerable.Range(0, 4).Select(Drawn))), then));
        // Large letters lie on the pages.
        var stage = scene.Below<SpellPart>()!.Node;
        // Both are found by the names that the spelling part gave them, so this has to wait until
        // SpellThem has built the stage. They are then moved to y -72 and -294, below the meadow
        // and on the paper.
        var (places, cards) = (stage["places"], stage["cards"]);
        (places.Position, cards.Position) = (new(130, -72), new(130, -294));
        places.Zoom = cards.Zoom = larger;
        // When the last view comes, the row of places goes, as it would otherwise lie across Fox
        // and his car.
        then.Add(new Instead { of = places });
        // Pip is put in directly behind "thing" in the list of children, not at its end, so
        // whatever followed "thing" still comes after him and isn't covered by him.
        stage.Add(Group("friends", 0, 0, 0, 0, Friend("pip", -800, Pose.Hold, .95f, -430, "✏️")), stage["thing"].Index + 1);
        return scene;
    }

    // Everybody has fallen asleep over the book, and Pip's torch wakes whoever is asked for.
    public Node V7()
    {
        // The depth is the opacity of one dark sheet over the whole stage: .45 while the question
        // is asked and .72 when the torch shines. Both views list it first, so it darkens the
        // place alone, and the sofa, the friends and the light lie on top of it.
        static Node Dark(float depth)
        {
            var dark = Stretched("dark room", 0, 0, 1960, 1120);
            dark.Opacity = depth;
            return dark;
        }
        static Node Torch(float x) => AsOne(Pip(x, Pose.Hold, "🔦"));
        // He looks to the right because he stands at the left edge, at -760 or -720, while the
        // light falls round 180.
        static Node Pip(float x, Pose pose, Sprite? holds = null) => Friend("pip", x, pose, 1.1f, -430, holds).FacingRight();
        // Back, seat and arms are as wide as the stage lets them be.
        static Node Sofa(Color cloth) => AsOne(
            Box(250, -80, 1290, 420, 90, cloth.Darker(.15f), cloth.Darker(.3f)), Box(250, -320, 1330, 210, 60, cloth.Lighter(.1f), cloth.Darker(.1f)),
            Box(-420, -240, 130, 360, 60, cloth, cloth.Darker(.2f)), Box(900, -240, 130, 360, 60, cloth, cloth.Darker(.2f)));
        // Makes a question and the view that follows it. Zip pairs the sleepers with three seats,
        // and a fourth sleeper would be dropped without an error. The switch gives the thing its
        // look; null leaves it to Look, so when the answer is "word" the plain word picture is
        // shown and not "word bed". Closed eyes depend on the answer and not on the friend: in the
        // writer's question all three are awake, so Mei isn't the odd one out. The four glows
        // share one centre and add up towards the middle.
        static QuestionPage ByNight(string line, string answer, Place place, Color cloth, string reply, Sprite says, (string Who, string Has)[] asleep, params IEnumerable<IPiece?> seen) =>
            new QuestionPage(line, answer, View(place, Mood.Night, 1.4f, 0, 50,
            [
                Dark(.45f), Sofa(cloth), Torch(-760),
                .. asleep.Zip(new float[] { -180, 250, 680 }, (a, x) => Has(a.Who, a.Has, x, 1.15f, Pose.Sit, -370,
                    a.Has switch { "writer" => "📝", "sentence" => says, "title" => GoodNight, "word" when answer != "word" => "word bed", _ => null }, answer == "writer" ? Feeling.None : Feeling.Asleep)),
            ]), reply).Then(View(place, Mood.Night, 1.4f, 0, 50,
            [
                Dark(.72f), Glow(180, 0, 2100), Glow(180, 0, 1500), Glow(180, 0, 1300), Glow(180, 0, 1100), .. seen, Torch(-720),
            ]));
        // The answer has to be among the three things that are held, and it is there once in each
        // question, in seat two, one, three, one and two. A title held here always reads "Good
        // night, Bear!", which is what the fourth question asks for. The text before the list is
        // shown when somebody holds a sentence; in the first and the last question nobody does,
        // and it has no effect.
        return AskOnPages(Place.Bedroom, "pip",
            ByNight("It's thin, and it has two sides.", "page", Place.Bedroom, "#5B86D9", "Turn the page, but very quietly.", Sentence, [("bear", "teddy"), ("mouse", "page"), ("rabbit", "title")],
                Pic(Page, 180, -60, 800), Friend("mouse", 700, Pose.Hush, 1.2f, -430)),
            ByNight("F, O, X! What is it?", "word", Place.LivingRoom, "#D9667C", "The word is fox. He's asleep, too.", BedFlies, [("panda", "word"), ("owl", "teddy"), ("bear", "sentence")],
                Letters(180, -270, 300), Friend("fox", 180, Pose.Sleep, 1.1f, -105).Meant(), Pic("💤", 560, 280, 220)),
            ByNight("It tells us who flies to the moon.", "sentence", Place.Library, "#4FA08A", "That's a long sentence for a tired chick.", BearFlies, [("rabbit", "word"), ("panda", "title"), ("mouse", "sentence")],
                Pic(BearFlies, -90, -190, 480), Pic("🌕", 520, 160, 460), Friend("bear", 0, Pose.Fly, .95f, -60).FacingRight().Feels(Feeling.Laughs).Moves(180, -40, .1f, 1.3f)),
            ByNight("It says: Good night, Bear!", "title", Place.Bedroom, "#8A6FC8", "The title is shining in my light.", MoonSnores, [("owl", "title"), ("bear", "page"), ("panda", "sentence")],
                Pic(GoodNight, 180, -10, 860), Pic("✨", 620, 300, 300)),
            ByNight("Who is writing at midnight?", "writer", Place.LivingRoom, "#E0954A", "The writer is still awake!", Sentence, [("mouse", "teddy"), ("mei", "writer"), ("rabbit", "page")],
                Friend("mei", 180, Pose.Write, 1.45f, -430).Feels(Feeling.Happy), Pic("💡", 560, 330, 300).Comes(.1f)));
    }

    // The book is read from its first page to its last, and all that is in it happens.
    public Node V8()
    {
        // Lets a question be written in the order in which it is told, with the reply before the
        // two views, and puts the arguments where QuestionPage wants them.
        static QuestionPage Reads(string line, string answer, string reply, Node asked, Node then) => new QuestionPage(line, answer, asked, reply).Then(then);
        // Ten questions: the five words, then car and pencil, then title, sentence and page once
        // more in new words. In each, one spot bears the name of the answer, and the other spots
        // and those in Or must not bear it, or there would be two right ones. The friends in Or
        // are given x 0, where somebody may already stand, so that isn't a place to rely on.
        // Grandpa in the last question is a plain Friend without a Spot and is no choice.
        var quiz = AskOnPages(Place.Library, "pip",
            Reads("Let's read a book! What do we turn?", "page", "Turn it! There's Fox.",
                View(Place.Library, Mood.Day, 1.5f, Has("mouse", "word", -600, look: "word sun"), Has("owl", "page", 0, 1.4f), Has("bear", "pencil", 620)),
                View(Place.Library, Mood.Day, 1.5f, FoxAt(0, .95f, -70), Pic(Page, 0, -190, 820), Friend("owl", -680, Pose.Mouth, 1.15f, -430).Feels(Feeling.Surprised))).Or([Has("panda", "title", 0)]),
            Reads("Look at the front! What do you read first?", "title", "Run, Fox, run! That's the title.",
                View(Place.Room, Mood.Evening, 1.5f, Has("panda", "sentence", -580, look: CowInBed), Has("rabbit", "page", 60, 1.1f), Has("fox", "title", 620, 1.15f)),
                View(Place.Room, Mood.Evening, 1.5f, Pic(RunFox, 180, -40, 800), Friend("fox", -520, Pose.Run, 1.35f, -430).Feels(Feeling.Scared))).Or([Has("bear", "pencil", 0)]),
            Reads("Who writes the stories?", "writer", "Ping! I have an idea.",
                View(Place.Classroom, Mood.Day, 1.5f, Spot("singer", -620, -130, 420, 620, Friend("grandpa", -620, Pose.Sing, 1.15f, -430)),
                    Spot("writer", 0, -130, 460, 640, Friend("pip", -60, Pose.Write, 1.35f, -430)), Spot("cook", 600, -130, 620, 620, Friend("bear", 520, Pose.Cook, 1, -430).FacingRight())),
                View(Place.Classroom, Mood.Evening, 1.5f, Friend("pip", -200, Pose.PointUp, 1.6f, -430).Feels(Feeling.Proud), Pic("💡", 380, 160, 620).Comes(.1f))),
            Reads("Put three letters together, and you have a …", "word", "F, O, X! That's a word.",
                View(Place.Playground, Mood.Day, 1.5f, Has("panda", "page", -620), Has("🐵", "title", 620), Has("mouse", "word", 0, 1.25f)),
                View(Place.Playground, Mood.Day, 1.5f, Letters(0, -270, 310), Friend("fox", 0, Pose.Dance, .95f, -110).Meant(), Friend("mouse", 760, Pose.Clap, 1, -430))).Or([Has("rabbit", "pencil", 0)]),
            Reads("Six words are standing in a row, with a full stop.", "sentence", "And the rabbit is dancing in it.",
                View(Place.Park, Mood.Day, 1.5f, Has("bear", "pencil", -620), Has("rabbit", "sentence", 0, 1.2f, look: RabbitsCap), Has("mouse", "word", 620, look: "word cat")),
                View(Place.Park, Mood.Day, 1.5f, Pic(RabbitsCap, 380, 10, 860), Friend("rabbit", -440, Pose.Dance, 1.35f, -430, wears: "🧢").Feels(Feeling.Proud))).Or([Has("panda", "page", 0)]),
            Reads("It's little and red, and it has four wheels.", "car", "Out of the way! Here comes Fox.",
                View(Place.Street, Mood.Day, 1.5f, Thing("car", 20, 620)),
                View(Place.Street, Mood.Day, 1.5f, Friend("panda", 700, Pose.Jump, 1.1f, -400).Feels(Feeling.Scared), Friend("fox", -330, Pose.Drive, 1.5f, -430).FacingRight().Feels(Feeling.Laughs).Moves(-60, -430, .1f, 1))).Or("🚌", "🚂", "🚲"),
            Reads("It can write, but it can't read.", "pencil", "Oh! It's drawing a dragon.",
                View(Place.Classroom, Mood.Evening, 1.5f, Has("owl", "page", -600), Has("pip", "pencil", 20, 1.35f), Has("rabbit", "sentence", 620, look: ShoesSing)),
                View(Place.Classroom, Mood.Evening, 1.5f, Pic("🐉", 60, 90, 620).Floating().Grows(.1f, 0, .01f).Grows(1, .1f, .9f), Pic("✏️", -230, 100, 420).Moves(430, 130, .1f, 1.1f), Friend("pip", -680, Pose.Head, 1.15f, -430).Feels(Feeling.Surprised))).Or([Has("panda", "title", 0)]),
            Reads("Run, Fox, run! Where can you read that?", "title", "Shh! Fox is hiding behind the title.",
                View(Place.Bedroom, Mood.Evening, 1.5f, Has("fox", "title", -560, 1.2f), Has("bear", "sentence", 40, 1.1f, look: HatEaten), Has("mouse", "word", 620, 1.1f, look: "word bed")),
                View(Place.Bedroom, Mood.Evening, 1.5f, Friend("fox", -300, Pose.Hush, 1.25f, -290).Feels(Feeling.Scared), Pic(RunFox, -300, -160, 760), Pic("🐉", 560, -60, 640))).Or([Has("panda", "page", 0)]),
            Reads("The dragon wants my car. What is that?", "sentence", "Right! And there he goes.",
                View(Place.Hills, Mood.Day, 1.5f, Has("mouse", "word", -420, 1.45f, look: "word car"), Has("panda", "sentence", 420, 1.35f, look: DragonWants)),
                View(Place.Hills, Mood.Evening, 1.5f, Friend("fox", 400, Pose.Drive, 1.3f, -430).FacingRight().Feels(Feeling.Scared).Moves(520, -430, .1f, 1.5f), Friend("🐉", -480, Pose.Cheer, 1.35f, -330).Moves(-330, -330, .1f, 1.5f))).Or([Has("bear", "title", 0), Has("rabbit", "page", 0)]),
            Reads("Grandpa wants to read on. He must turn the …", "page", "The dragon is back in the book!",
                View(Place.LivingRoom, Mood.Night, 1.5f, Friend("grandpa", -660, Pose.Beg, 1.2f, -430).FacingRight(), Has("panda", "title", -130, 1.1f), Has("fox", "page", 330, 1.35f), Has("bear", "pencil", 780, 1.05f)),
                View(Place.LivingRoom, Mood.Night, 1.5f, Pic("🐉", 240, 130, 560), Pic(Page, 200, -160, 860), Friend("grandpa", -520, Pose.Laugh, 1.25f, -430), Friend("fox", 800, Pose.Cheer, .95f, -430))).Or([Has("rabbit", "word", 0)]));
        // The closing view belongs to the counter and not to the quiz, so it can be changed
        // without touching the ten questions.
        return WithCounter(quiz, View(Place.Space, Mood.Night, 1.2f, 0, 50, Pic("🌍", 640, 260, 260), Friend("fox", 200, Pose.Jump, 1.05f, -330).Feels(Feeling.Laughs), Friend("pip", -560, Pose.Write, 1.3f, -400)))
            .Ends("pip", "My next book is about the moon!");
    }

    /// <summary>
    /// The centre rises with the size, so that big and small things stand on about the same floor.
    /// Size 620 gives y -140, and the lower edge is at -450. The name is both the answer and the
    /// key for Look.
    /// </summary>
    static Node Thing(string name, float x, float size) => Spot(name, Look(name), x, -400 + size * .42f, size);
}
