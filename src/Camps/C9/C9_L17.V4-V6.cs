/*
 * Builds three parts of the lesson: a quiz on missing words, a talk in pictures, and a story that
 * goes on as its missing words are found. V4 and V6 start from a table of sentences with the
 * missing word in square brackets, and make the question, the paper and the picture from the same
 * row, so that question i and child i of "Sentences" belong together. Keys makes the words to tap,
 * and WordsForTheGap shows those of the current question. The scripts find their nodes by the
 * names given here, such as "Sentences", "word" and "Buttons", so both sides must change together.
 */
namespace Kestova.Camps;

// Two paper boats on a pond, a cold bath, and a frog who remembers it all. Before that, Grandma's computer forgets words.
public sealed partial class C9_L17
{
    static Node Past(Place place, float zoom, params IEnumerable<IPiece?> with) => View(place, zoom, 0, 60, Faded(with));

    // A sentence on paper. When its word comes, so does all that it means.
    static Node Written(string gapped, params IReadOnlyList<IPiece?> then)
    {
        const float gap = 330;
        var book = new SentenceBook(-277);
        // Each call builds a new line, because two are needed: one keeps its gap open, the other
        // gets the word. Both take their place from the same book, so the second lies exactly over
        // the first.
        Node Line() => Gapped(gapped, SentenceBook.Letters, gap, SentenceBook.Widest).At(0, book.Line);
        var written = AsOne(book.Paper(), Line());
        // Without brackets there is nothing to fill in, so no child "word" is made and the
        // pictures in then are not used. TappedGaps allows for the missing child.
        if (!gapped.Contains('[')) return written;
        var (whole, word) = (Line(), SentenceScenes.Found(gapped));
        // The word gets its own letter size, to fit 330 - 30 = 300, so a long one such as
        // "skyscraper" stays inside the gap.
        whole["gap"].Add(Text(word, OneSize([word], gap - 30, SentenceBook.Letters), 0, 0, gap, color: Color.Green.Darker(.3f), weight: 800));
        // The order matters: first the new pictures, then a fresh sheet that covers the line with
        // the gap, then the whole line on it. All of it is hidden until TellWhole shows "word";
        // ShowSentence hides it again whenever the sentence is opened.
        return written.With(Later(Named("word", AsOne([.. then, book.Paper(), whole]))));
    }

    // What is heard stands there already.
    static Question Missing(string gapped)
    {
        // "There were [fewer] cars, …" is asked as the whole sentence with the answer "fewer".
        // Fits compares that answer letter by letter with the tapped word, so capitals count too.
        // A sentence without brackets goes on by itself in V6 only; in V4 no words would be
        // offered for it and the quiz would stand still.
        var question = Ask(SentenceScenes.Whole(gapped), gapped.Contains('[') ? SentenceScenes.Found(gapped) : "");
        question._questionText = "";
        return question;
    }

    /// <summary>
    /// One panel for each word, in the order of the list. Each panel is named after its word, and
    /// by that name WordsForTheGap finds the answer. All lie at x 0 here, since that component sets
    /// x anew in each frame: one step to the left, the middle, or one step to the right.
    /// </summary>
    static Node[] Keys(params IReadOnlyList<string> words)
    {
        var step = SentenceBook.Widest / WordsForTheGap.Offered;
        // One size for the whole list, so the length of a word does not make its letters stand
        // out.
        var letters = OneSize(words, step - 50, 66);
        // Panels are 20 narrower than the step, which leaves a space between neighbours. The wrong
        // sign is required: Lacks reports a word without its "wrong" child.
        return [.. words.Select(word => Panel(word, 0, -465, step - 20, 124, Color.White,
            Named("text", Text(word, letters, 0, 0, step - 30, weight: 800)),
            WrongSign(90)))];
    }

    public Node V4()
    {
        const float low = -270;
        // The fast train has to be one node under one name: the page of the third sentence shows
        // it, and the Instead in that row's pictures refers to it. A second picture of the train
        // starts from the same spot, -420, 345, and does the moving.
        Node fast = Pic(Train, -420, 345, 760), cart = Pic("wooden-cart", 130, -80, 520), bear = Friend("bear", 330, Pose.SitOnTheGround, 1.15f, low), tower = AsOne(Pic(Tower, 230, 130, 960), Pic("☁️", 560, 330, 330));
        // The street as it was, and as it is.
        static Node Near(params IEnumerable<Node> seen) => AsOne(seen).Sized(1.3f).At(0, 60);
        // A function and not a variable, because the first two sentences each need a street of
        // their own. The frames are 940 wide around -480 and 480, so 20 stays free between the old
        // street and the new.
        static Node Streets() => AsOne(
            Framed(Past(Place.Street, 1.2f, Bright(Near(Pic(OldCar, -200, -110, 540))), Near(Friend("🐕", 210, Pose.Sleep, .9f, low))), -480, 120, 940, 850),
            Framed(
                View(Place.Street, 1.2f, 0, 60, Near([Friend("jun", -270, Pose.Hold, .85f, low, "⚽").Feels(Feeling.Sad), .. SideBySide(2, 190).Select((x, i) => Pic(i == 0 ? "🚙" : "🚕", 200 + x, -75, 180)),
                    .. SideBySide(3, 180).Select((x, i) => Pic(i % 2 == 0 ? "🚗" : "🚙", 200 + x, -205, 200))])),
                480, 120, 940, 850));
        // A wall beside the high rails.
        static Node Rail() => Box(0, 196, 2000, 96, 8, "#DCE5F2", "#93A2BF");
        (string Line, Node Page, Node[] Then)[] sentences =
        [
            ("There were [fewer] cars, and the street was quiet.", Streets(),
                [Frog(-705, 120, .5f, Pose.Sleep), Pic("💤", -110, 130, 200)]),
            ("Now there are [more] cars, and nobody can play there.", Streets(),
                [Frog(80, 0, .7f, Pose.Jump).Moves(850, 0, .1f, 3), .. SideBySide(2, 194).Select((x, i) => Pic("💢", 685 + x, 190, 130).Comes(.3f + i * .2f))]),
            ("The old train was slow, but this [modern] train flies.",
                View(Place.Hills, 1.2f, 0, 60, [.. SideBySide(4, 520).Select(x => Box(x, -60, 34, 500, 8, "#C3CEE0", "#93A2BF")), fast, Rail(), Pic("🚂", 400, -90, 440), Friend("snail", -330, Pose.Walk, 1, low)]),
                [new Node("up") { With = { new Instead { of = fast } } }, Pic(Train, -420, 345, 760).Moves(430, 345, .1f, 1.6f), Rail(), Pic("💨", -130, 330, 260).Appears(1.6f)]),
            ("The lift in the [skyscraper] goes to floor ninety.", View(Place.Street, 1.2f, 0, 60,tower, Friend("grandpa", -300, Pose.PointUp, .8f, low)),
                [AsOne(Box(230, -190, 96, 120, 14, "#FFE7A0", "#F2B640"), Box(230, -180, 70, 80, 8, "#BFE6FF", "#7FC1EE"), Pic("🐸", 230, -186, 64)).Moves(0, 640, .1f, 1.8f), Frog(500, 300, .42f, Pose.Cheer).Comes(1.9f)]),
            ("The horse stopped, but the [cart] rolled on.", Past(Place.Farm, 1.2f, Pic("🐎", -330, -40, 600), cart, Frog(130, 0, .8f)),
                [Landscape(Place.Farm, 1.2f, 0, 60), Pic("🐎", -330, -40, 600), AsOne(Pic("wooden-cart", 130, -80, 520), Frog(130, 0, .8f, Pose.Cheer)).Moves(560, 0, .1f, 3)]),
            ("Ring the bicycle [bell], or Bear won't move!", View(Place.Park, 1.2f, 0, 60, Friend("grandpa", -420, Pose.RideABike, 1.1f, low).FacingRight(), bear),
                [Landscape(Place.Park, 1.4f, 0, 60), Friend("grandpa", -640, Pose.Laugh, 1.2f, -360), Rung(-110, 100, 500), Friend("bear", 520, Pose.Jump, 1.15f, low).Feels(Feeling.Surprised)]),
        ];
        // Every three neighbours form a group that is offered together. For "skyscraper", index 7,
        // the group is 7 / 3 = 2, so "train", "skyscraper" and "cart" lie there, at 6 to 8. Each
        // answer must be in the list, and only once, as the first match decides the group; a word
        // put in between shifts all groups after it.
        string[] words = ["fewer", "more", "no", "slow", "broken", "modern", "train", "skyscraper", "cart", "bell", "wheel", "lamp"];
        // There must be exactly two lines: the next button follows the first, and the sentences
        // begin after the second.
        string[] told = ["Grandma's new computer forgets words.", "Can you help it? Tap the missing ones!"];
        var part = new C9_L17_V4
        {
            tutor = told,
            tutorAudio = Spoken(told),
            items = [.. words.Select(w => new TapItem { _identifier = w })],
            problems = [.. sentences.Select(s => Missing(s.Line))],
            itemObjs = Keys(words),
        };
        // Grandma's room comes first and so lies behind the sentences. It is what one sees during
        // the two lines, while "Sentences" and "Buttons" are hidden.
        return On(Place.LivingRoom, Scene(part,
            View(Place.LivingRoom, Mood.Day, 1.5f, Friend("grandma", 0, Pose.Type, 1.4f, -420).Feels(Feeling.Surprised), Pic("❓", -420, 260, 260).Comes(.4f), Pic("❓", 430, 300, 220).Comes(.9f)),
            Named("Sentences", AsOne(sentences.Select(s =>
            {
                var written = Written(s.Line, s.Then);
                // Index 0 puts the page behind the paper and behind "word", which Written has
                // already added. As part of its sentence, the page comes and goes with it.
                written.Add(s.Page, 0);
                return Later(written);
            }))),
            Named("Buttons", AsOne([new WordsForTheGap { Words = part.itemObjs }, .. part.itemObjs]))));
    }

    public Node V5()
    {
        // These two stand at -420. Where the boy swims or falls in, the scene calls Friend itself
        // with another height.
        static Node Boy(float x, Pose pose, float size = 1.35f, Sprite? holds = null) => Friend(Young, x, pose, size, -420, holds);
        static Node Her(float x, Pose pose, float size = 1.35f, Sprite? holds = null) => Friend(Girl, x, pose, size, -420, holds);
        // The first view has no line of its own. After it each row holds the speaker, sometimes
        // with a mood, then the line and its picture; the rows are in the order of the story.
        return By(new C9_L17_V5(), () => TalkInPictures(
            View(Place.LivingRoom, Mood.Day, 1.4f, Frogged(Friend("grandpa", -260, Pose.Cheer, 1.25f, -440)), Friend("grandma", 330, Pose.Laugh, 1.25f, -440)),
            ("grandpa", "There was a pond beside the school.", Past(Place.Meadow, 1.3f, Pic("scenery/school", -330, 90, 900), Boy(-480, Pose.Hold),
                Bright(Pic("scenery/pond", 330, -270, 1150), Frog(560, -270, .8f), Pic(Boat, -480, -190, 230)))),
            ("grandma laughs", "Your grandpa knows it well. From below!", Past(Place.UnderSea, 1.3f, Friend(Young, -200, Pose.Swim, 1.4f, -180), Bright(Frog(420, -230, 1.2f, Pose.Laugh)), Pic("🫧", -640, 300, 260))),
            ("grandpa proud", "I was ten, and I had a boat like this one.", Past(Place.River, 1.5f, Friend(Young, 0, Pose.Hold, 1.45f, -440).Feels(Feeling.Proud), Bright(Pic(Boat, 0, -170, 420)))),
            ("grandma proud", "I was nine, and mine was bigger.", Past(Place.River, 1.3f, Her(-480, Pose.Cheer), Bright(Pic(Boat, 300, -80, 780)))),
            ("grandpa", "But mine was more modern. It had a window.", Past(Place.River, 1.8f, Bright(Pic(WindowBoat, 0, -60, 1000), Pic("👀", 0, -240, 130).Comes(.6f)))),
            ("grandma", "Mine was faster.", Past(Place.River, 1.3f, Pic(WindowBoat, -560, -180, 430), Bright(Pic(Boat, 60, -130, 620).Moves(330, -130, .1f, 2.5f), Pic("💨", -230, -160, 260)))),
            ("grandpa", "So I leaned forward and blew …", Past(Place.River, 1.4f, Friend(Young, -420, Pose.Bow, 1.5f, -420).FacingRight(), Bright(Pic("💨", 190, -130, 260).Mirrored(), Pic(WindowBoat, 480, -190, 430)))),
            ("grandma laughs", "… and splash!", Past(Place.River, 1.4f, Friend(Young, 0, Pose.Stand, 1.6f, 140).Turned(180).Floating().Meant(), Bright(Pic("💦", -330, 60, 330).Mirrored(), Pic("💦", 330, 60, 330),
                Frog(-720, -160, 1, Pose.Jump), Flat("wave", 0, -380, 1990, 620, "#4FB4E8", 0)))),
            ("grandpa surprised", "Then you gave me your hand.", Past(Place.River, 1.4f, Together(Girl, Pose.ShakeHands, Young, 0, 1.4f, -440), Bright(Pic("💦", -470, 310, 260), Pic("❤️", 0, -60, 170).Comes(.6f)))),
            ("grandma happy", "And I never got it back!", View(Place.Park, Mood.Evening, 1.4f, 0, 60, Together("grandpa", Pose.Hug, "grandma", 0, 1.45f, -440), Pic("❤️", 0, 430, 200).Comes(.4f))),
            ("grandpa", "Years later we had a little boy.", Past(Place.LivingRoom, 1.4f, Friend("grandma", -480, Pose.Clap, 1.2f, -420), Bright(Friend(Young, 0, Pose.SitOnTheGround, 1, -400)), Friend("grandpa", 480, Pose.Clap, 1.2f, -420))),
            ("grandma", "We showed him our pond.", Past(Place.Farm, 1.3f, Muddy(-380, Pose.Cheer, 1.3f, -410),
                Bright(Pic("scenery/pond", 400, -260, 1100), Pic("🐸", -380, 360, 220), Frog(300, -260, .7f, Pose.Laugh), Frog(600, -280, .8f)))),
            ("grandpa", "There were fewer boats, but more frogs.", Past(Place.River, 1.3f, [Bright(Pic(Boat, 0, -90, 780)), Bright(SideBySide(5, 170).Select((x, i) => Frog(x, i % 2 * -30 - 110, .75f, i % 2 == 0 ? Pose.Sit : Pose.Laugh)))])),
            ("grandma laughs", "One frog came home on his head.", View(Place.Bathroom, 1.5f, 0, 60, Brown(), Frogged(Friend(Young, -230, Pose.Cheer, 1.1f, -300).Wears(Clothes.Bathing)), Pic("🛁", -60, -170, 900)).Bare(Furnishing.Bath)),
            ("grandpa", "Where's my old paper boat now?", View(Place.LivingRoom, Mood.Day, 1.5f, Friend("grandpa", 0, Pose.Shrug, 1.5f, -520).Feels(Feeling.Worried), Frog(560, -420, 1.1f))),
            ("grandma", "Here, in the box with my necklace.", View(Place.LivingRoom, Mood.Day, 1.8f, Pic(Boat, -190, 150, 420).Turned(10), Frog(130, -30, 1.2f), Pic("open-box", 0, -260, 900), Pic("necklace of pearls", 250, -190, 300)))));
    }

    // The same summer, as the frog tells it.
    public Node V6()
    {
        (string Sentence, Node Page, Node[] Then)[] tale =
        [
            ("A frog had a house in a [pond].", Past(Place.Meadow, 1.4f, Pic("scenery/pond", 0, -130, 1500).Floating(), Oval(60, -150, 560, 130, "#7BD66B", "#37A05A"), Frog(60, -150, 1.4f)), [Pic("🎵", 420, 260, 230).Comes(.2f)]),
            ("One day a paper [boat] came to his door.", Past(Place.River, 1.3f, Frog(-480, -240, 1.6f), Pic(WindowBoat, 330, 20, 620)), [Pic("❗", -160, 330, 230).Comes(.2f)]),
            ("He looked in at the [window].", Past(Place.River, 1.7f, Pic(WindowBoat, 0, 60, 900)), [Pic("🐸", 0, -100, 150).Comes(.1f)]),
            ("What a lovely new house!", Past(Place.River, 1.3f, Frog(0, 100, 1.2f, Pose.Cheer), Pic(WindowBoat, 0, 30, 780)), []),
            ("But a boy fell in, and the house was [wet].", Past(Place.River, 1.3f, Friend(Young, -330, Pose.Fall, 1.1f, -200), Pic(WindowBoat, 420, -60, 480)), [Pic("💦", 330, 90, 400).Comes(.1f)]),
            ("A girl pulled the boy out with one [hand].", Past(Place.River, 1.3f, Together(Girl, Pose.ShakeHands, Young, 0, 1.15f, -250), Near("swell", -230, -190, 560), Pic("💦", -480, 200, 200)), [Pic("❤️", 0, 420, 190).Comes(.2f)]),
            ("The frog waited for twenty years.", View(Place.River, Mood.Snow, 1.3f, 0, 60, Frog(0, -200, 1.8f, Pose.Sleep), Pic("💤", 330, 260, 260), Brown()), []),
            ("There were [fewer] boats. There was only this old one.", Past(Place.River, 1.3f, Frog(-330, -220, 1.5f), Pic(Boat, 400, -60, 430).Turned(24)), [Pic("💧", -180, 130, 130).Moves(-180, -130, .2f, .8f)]),
            ("Hop! Who was sitting on the boy's head? The [frog]!", Past(Place.Farm, 1.5f, Friend(Young, 0, Pose.Stand, 1.4f, -460).Feels(Feeling.Surprised)), [Pic("🐸", -700, 0, 300).Moves(-330, 440, .1f, .4f).Moves(0, 400, .5f, .2f)]),
            ("And he lives with Dad to this day.", View(Place.LivingRoom, Mood.Day, 1.4f, Frogged(Friend("dad", 0, Pose.Shrug, .95f, -290))), []),
        ];
        // The same groups of three as in V4: "wet" at index 4 brings "dry" and "warm" with it.
        string[] words = ["boat", "pond", "window", "dry", "wet", "warm", "hand", "foot", "frog", "new", "fewer", "more"];
        // These numbers are indexes into tale, and the hiding one is not included: the pond photo
        // shows with sentences 4 and 5, the frog photo with 8 alone. Both hang at 665, 370, so
        // their ranges must not overlap. Whoever adds or removes a sentence before them has to
        // move the numbers too.
        var part = new C9_L17_V6
        {
            items = [.. words.Select(w => new TapItem { _identifier = w })],
            problems = [.. tale.Select(t => Missing(t.Sentence))],
            itemObjs = Keys(words),
            NumShowSmallImg = 4,
            NumhideSmallImg = 6,
            NumShowSmallImg_Son = 8,
            NumhideSmallImg_Son = 9,
            past = Later(Pic(PondPhoto, 665, 370, 260, new PopUp())),
            pastSon = Later(Pic(FrogPhoto, 665, 370, 260, new PopUp())),
        };
        // Here the pages stand in "frame" and not in their sentences, because CorrectAnswer
        // colours that node when a word is found. The photos and words placed here must be the
        // very nodes that part holds, since it switches and equips them through its fields.
        // WordsForTheGap looks upward for its quiz, so it has to stay below part.
        return On(Place.Meadow, Scene(part,
            new Node("frame") { With = { WithEachQuestion(tale.Select(t => t.Page)).Fill() } }.Fill(),
            part.past,
            part.pastSon,
            Named("Sentences", AsOne(tale.Select(t => Later(Written(t.Sentence, t.Then))))),
            Named("Buttons", AsOne([new WordsForTheGap { Words = part.itemObjs }, .. part.itemObjs]))));
    }
}
