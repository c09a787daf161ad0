/*
 * Builds five of the lesson's activities, V4 to V8, each as a Node tree put together from
 * pictures, friends and short animations. The methods don't call one another and store nothing in
 * fields; what they share are the names Sandcastle, SunCream, Wave and Swimsuit from the class's
 * other part. V4, V7 and V8 hand question pages to AskOnPages, V5 fills a MultiSelectPart, and V6
 * gives Wanted a picture before and after each word. In the question pages a friend who waits is
 * built first, set into the view, and then named by an Instead among the pieces that belong to the
 * right answer.
 */
namespace Kestova.Camps;

// There is a surprise in everything that the sea brings.
public sealed partial class C5_L09
{
    /// <summary>A photo of a place, as large as a window.</summary>
    static Node Postcard(string name, Place place, float x, params IEnumerable<IPiece?> does)
    {
        // The photo is 404 by 444 inside a white card of 440 by 480, which leaves a rim of 18 on
        // each side. The place behind the mask is 840 wide, so 218 is cut off left and right and
        // only its middle shows. A narrower place than 404 would let the white card through.
        Node Card() => AsOne(Box(x, 100, 440, 480, 24, Color.White), Group("photo", x, 100, 404, 444, new Mask { Radius = 16 }, Group("place", 0, 0, 840, 475, new Backdrop(place))));
        // Card is called twice, so the spot's look and the first piece of what follows are two
        // separate nodes, not one node with two parents. The card comes before the caller's
        // pieces. Desert and ship pass none, and their list is just the card.
        return Spot(name, x, 100, 440, 480, Card(), [Card(), .. does]);
    }

    // Panda has forgotten half of it.
    public Node V4()
    {
        // One waiting friend for each question, in the order of the pages. They are variables
        // because each is needed twice: as a piece of the view, and as the very same object in
        // Instead.of. A second call of Friend with the same numbers would be another node. Fox is
        // replaced by a Fox at the same -640, 1.2 and Feet, so only pose and mood seem to change.
        Node dreams = Friend("panda", -690, Pose.Think, 1, -430), bored = Friend("panda", -640, Pose.Stand, 1.15f, Feet).Wears(Clothes.Barefoot).Feels(Feeling.Bored),
            builds = Friend("panda", -650, Pose.Explain, 1.1f, Feet), burnt = Friend("fox", -640, Pose.Shrug, 1.2f, Feet).Feels(Feeling.Worried), dressed = Friend("pip", -640, Pose.Shrug, 1.2f, Feet).Feels(Feeling.Sad);
        // Each page has the question, the name of the right answer, the view and a closing
        // sentence. The answer has to be spelled like one of the names in its view: "beach" is a
        // Postcard, the others are Things. Only the right one carries further pieces. In the last
        // view the Landscape stands before Pip and the dolphin in the list, so that the sea lies
        // behind them.
        return TapAndSee(Then.TurnsOver, () => AskOnPages(Place.Beach, "panda",
            new("Where can you find sand and sea?", "beach", View(Place.Room, 1.3f, 0, 40,
                dreams,
                Postcard("beach", Place.Beach, -260, new Instead { of = dreams }, Friend("panda", -690, Pose.Jump, 1, -400).Wears(Clothes.Barefoot).Feels(Feeling.Laughs)),
                Postcard("desert", Place.Desert, 200), Postcard("ship", Place.ShipDeck, 660)),
                "The beach! I'm taking off my shoes."),
            new("It runs up to your feet, and then it runs away.", "wave", View(Place.Beach, 1.2f, 0, 20,
                bored,
                Thing("shell", "🐚", -230, 380), Thing("ball", "🏐", 210, 380),
                Thing("wave", Wave, 700, 380, Surf(700, 440, Feet).Moves(-420, -80, .1f, .7f).Grows(1.4f, .1f, .7f).Moves(800, -215, 1.3f, .7f),
                    new Instead { of = bored }, Friend("panda", -640, Pose.Jump, 1.1f, -380).Wears(Clothes.Barefoot).Feels(Feeling.Laughs))), "Brr! The wave is cold."),
            new("We have a bucket and a lot of sand. What can we build?", "sandcastle", At(Mood.Evening, 1.4f, 40,
                builds,
                Thing("parasol", "⛱️", -130, 380), Thing("shell", "🐚", 730, 380),
                Thing("sandcastle", Sandcastle, 300, 380, new Instead { of = builds }, Queen(300, 480, who: "panda"), Friend("mouse", -560, Pose.Clap, 1.1f, Feet))), "Our sandcastle is finished!"),
            new("The sun is hot. What does Fox need for his nose?", "sun cream", View(Place.Beach, 1.3f, -200, 20,
                burnt,
                Thing("swimsuit", Swimsuit, -130, 380), Thing("sun cream", SunCream, 320, 380, Pic(SunCream, 320, -202, 440).Wobbles(12, .1f), new Instead { of = burnt },
                    Friend("fox", -640, Pose.Hold, 1.2f, Feet, SunCream).Feels(Feeling.Happy), Cream(-650, 20, 70, .2f)), Thing("bucket", "🪣", 730, 380)), "Sun cream! It looks after your nose."),
            new("Pip can't swim in her dress. What does she need?", "swimsuit", View(Place.Island, 1.2f, 0, 20,
                dressed,
                Thing("sun cream", SunCream, 270, 380), Thing("parasol", "⛱️", 720, 380),
                Thing("swimsuit", Swimsuit, -190, 380, new Instead { of = dressed }, Landscape(Place.Sea, 1.3f, 0, 60),
                    InSwimsuit(-260, 1.6f, -330, Pose.Swim).Moves(130, -330, .2f, 2), Pic("🐬", 560, -60, 430).Bobs(0, 90, .4f))), "Splash! Now she can swim.")));
    }

    // Two of each. Whatever is found has somebody in it, or goes swimming.
    public Node V5()
    {
        // Both things of a pair get the same name, and the questions look for that name. The field
        // is 290 wide and has to stay narrower than the distance between neighbours in the row.
        static Node Two(string name, Sprite look, float x, float y, params IEnumerable<IPiece?> does) => Playing(name, x, y, 290, 290, Pic(look, x, y, 300), does);
        // Queen gets the picture's own x and width, 300, so that both castles are the same size.
        // The picture reaches down to -260 - 150 = -410, and -392 lies just above that edge.
        static Node Built(float x, string who) => Two("sandcastle", Sandcastle, x, -260, Queen(x, 300, -392, who));
        // The crab is listed before the shell and is smaller, 190 against 300, so it starts out
        // hidden behind it. Then it goes 130 to the right and 40 down: its right edge ends 225
        // from the middle while the shell ends at 150, and 75 of the crab looks out.
        static Node Shell(float x) => Two("shell", "🐚", x, -270, Pic("🦀", x, -270, 190).Moves(x + 130, -310, .1f, .5f), Pic("🐚", x, -270, 300).Wobbles(8, .1f));
        // Both numbers are shares of x, so one formula serves both sides and the swimmers drift
        // away from each other. Pip, at x -270, goes from -162 to -216, and Mei from 162 to 216.
        // The dress has the same blue as the swimsuit on the line.
        static Node Hung(float x, string who) => Two("swimsuit", Swimsuit, x, 210, Friend(who, x * .6f, Pose.Swim, .75f, -190).Dressed("#4FB8F5", "#4FB8F5").Moves(x * .8f, -190, .2f, 3));
        // The friend comes up at the bottle's own x with a bottle in hand, and at .66 is small
        // enough for the gap between the neighbours.
        static Node Bottle(float x, string who) => Two("sun cream", SunCream, x, -260, Friend(who, x, Pose.Hold, .66f, -400, SunCream).Feels(Feeling.Happy));
        // Four names, each twice, as the questions promise. In the lower row the closest
        // neighbours are 310 apart, which leaves 20 between fields of 290. The array is kept in a
        // variable because the part and the scene must both get the same nodes.
        Node[] things =
        [
            Hung(-270, "pip"), Hung(270, "mei"),
            Shell(-790), Built(-480, "mouse"), Bottle(-170, "fox"), Shell(150), Bottle(480, "rabbit"), Built(790, "🐱"),
        ];
        // The cards are made from the things, one for each and in the same order, so card 3 always
        // belongs to thing 3, and moving a thing can't break the pair. Two cards share each
        // _identifier. The second argument of Ask must be one of those names, or nothing on the
        // beach would fit the question.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Mouse is looking for a house. Find both sandcastles.", "sandcastle"),
                Ask("Knock, knock! Who is at home? Find both shells.", "shell"),
                Ask("It's hot! Find all the sun cream.", "sun cream"),
                Ask("Let's go swimming! Find both swimsuits.", "swimsuit"),
            ],
        };
        // The cord is listed before the things, so the swimsuits hang in front of it. Their
        // pictures reach up to 210 + 150 = 360, and the cord runs at 350 between them: they
        // overlap by 10 and look pegged on. Whoever moves the cord has to move the y in Hung, too.
        return On(Place.Beach, Scene(part,
        [
            AsOne(new LiesThereAgain()),
            Cord(Color.White, 8, new(-1000, 420), new(-270, 350), new(270, 350), new(1000, 420)),
            .. things,
        ]));
    }

    // Whoever waits for something gets it with its word. Feet stand above the words.
    public Node V6()
    {
        // Takes the place of the Feet used by the other methods. Mei's door doesn't read it: its
        // lower edge is written out as -105 - 220 / 2 = -215, so a new value here has to be worked
        // into that Box by hand.
        const float feet = -215;
        // The stripe is tied to y, so the whole board rises with one number. Dog isn't tied to it:
        // his feet are given apart, -10 on the board at -30 and 160 on the board at 150.
        static Node Board(float y) => AsOne(Oval(60, y, 680, 90, "#FFB04A", "#F2734A"), Oval(60, y + 6, 560, 14, "#FFE3B0"));
        // The dark box is the open doorway, from -212 up to 188. It belongs to the huts so that
        // Mei, who is listed after them, stands in front of the dark. The door on the first
        // picture has the same width, 246, but ends at 5, and she looks out over it.
        static Node Huts() => AsOne(Near("beach huts", 0, 238, 1500), Box(0, -12, 246, 400, 8, "#5B3A55"));
        // Used for both pictures of the first page, so sun and octopus keep their places and only
        // the face changes.
        static Node Arms(string face) => AsOne(Pic("🌞", 560, 330, 330), Octopus.Swims(-60, 130, 1.05f).Looking(face));
        // Each entry has the place, the word, the sentence and picture of the wish, and the
        // sentence and picture once it is granted; note that both sentences come before both
        // pictures. The cream follows the lower half of an oval around (-60, 70), 250 wide and 200
        // high from its middle. Dab 0 sits at 190 degrees, about (-306, 35), and dab 7 at 190 + 7
        // * 22.9 = 350.3 degrees, about (186, 36). They start .1 apart, from .2 to .9, one for
        // each arm.
        return Wanted.OnPages(
            (new(Place.ShipDeck), "sun cream", "Octopus has eight arms, and the sun is hot!", "A little on every arm. That's better!",
                Arms("surprised"),
                AsOne([Arms("glad"), Pic(SunCream, 560, -30, 380), .. Enumerable.Range(0, 8).Select(i => MathF.SinCos((190 + i * 22.9f) * MathF.PI / 180)).Select((at, i) => Cream(-60 + at.Cos * 250, 70 + at.Sin * 200, 90, .2f + i * .1f))])),
            (new(Place.UnderSea), "sandcastle", "Fish wants a house with towers.", "Knock, knock! Fish is at home.",
                AsOne(Pic("🐠", -260, 30, 460).Mirrored(), Thinks("🏰", 330, 200, 560)),
                AsOne(Castle(60, 760, feet), Pic("🐠", 60, -75, 170), Friend("🐢", -560, Pose.Wave, 1, feet))),
            (new(Place.Sea), "wave", "Dog is waiting and waiting. The sea is very quiet.", "Whoosh! Up he goes!",
                AsOne(Board(-30), Friend("🐕", 60, Pose.Sit, 1.2f, -10).Feels(Feeling.Bored)),
                AsOne(Surf(160, 560, feet), Board(150).Turned(-10), Friend("🐕", 60, Pose.Cheer, .8f, 160).Feels(Feeling.Laughs))),
            (new(Place.Beach), "swimsuit", "Mei is in the hut. She wants to swim!", "Here she is! Off to the sea!",
                AsOne(Huts(), Friend("mei", 0, Pose.Stand, .9f, feet), Box(0, -105, 246, 220, 8, "#F08A6E", "#D9654F"), Oval(85, -90, 26, 26, "#FFD66B")),
                AsOne(Huts(), Friend("mei", 0, Pose.Jump, 1, feet).Wears(Clothes.Bathing).Dressed("#4FB8F5", "#4FB8F5").Feels(Feeling.Laughs))),
            (new(Place.Desert), "beach", "Crab has lots of sand, but no sea!", "Sand and sea! Crab is happy.",
                AsOne(Pic("🌵", 560, 90, 620), Friend("🦀", -160, Pose.Stand, 1.5f, feet).Feels(Feeling.Sad)),
                AsOne(Landscape(Place.Beach, 1.3f, 0, 150), Pic("⛱️", 360, 130, 700), Friend("🦀", -260, Pose.Cheer, 1.5f, feet).Feels(Feeling.Laughs))));
    }

    // A word is read, and the beach isn't as quiet as it was.
    public Node V7()
    {
        // Just a picture, with no name to tap and no friend, unlike the Bottle in V5. The one size
        // keeps the bottles alike on all the pages that use it.
        static Node Bottle(float x, float y) => Pic(SunCream, x, y, 240);
        // What else one can read stands there, too, until the word is found.
        Node shell = AsOne(Friend("fox", -720, Pose.Listen, 1.05f, Feet).FacingRight(), Pic("🪣", -390, -265, 290), Pic("🐚", -90, -250, 330), Castle(260, 360, Feet)), seat = AsOne(Bottle(-400, -290), Pic("🐚", -190, -290, 240), Castle(110, 400, Feet), Friend("mouse", 390, Pose.Dig, .65f, Feet)), sits = Friend("🐘", -660, Pose.Stand, 1.2f, Feet), quiet = Friend("mouse", -620, Pose.Wave, 1.2f, Feet).FacingRight(),
            sea = AsOne(Pic("🦈", -290, -230, 330), Surf(60, 430, Feet), Pic("🚢", 380, -200, 330), Flat("water", 0, -450, 1980, 290, "#5CC4F0", 0)),
            thirsty = AsOne(Pic("🍦", -60, -280, 250), Bottle(170, -280), Pic("💧", 390, -290, 220)),
            lies = AsOne(Friend("🦀", -300, Pose.Stand, 1.2f, Feet), Pic(Swimsuit, -300, -160, 480).Floating().Turned(20), Castle(90, 320, Feet), Pic("🐚", 370, -290, 220), Friend("pip", -720, Pose.Shrug, 1.05f, Feet).FacingRight()), hot = Friend("🐧", -260, Pose.Stand, 1.4f, Feet).Feels(Feeling.Surprised);
        // The word in square brackets, the answer after it and the first argument of Boards have
        // to be the same, and the three boards must include it. Whatever should go needs an
        // Instead of its own: Elephant's page has two, while Giraffe has none and stays for the
        // cream. The five bottles stand at x -60, 130 and 320 below, then -60 and 130 above. An
        // AsOne has no place of its own, so its Moves is a shift: 480 takes the swimsuit from -300
        // to 180, while Pip runs to -280 and doesn't catch it.
        return AskOnPages(Place.Beach, "fox",
            new("Listen! I can hear the sea in this [shell].", "shell", View(Place.Beach, 1.3f, 0, 20, [shell, .. Boards("shell", ["bucket", "shell", "sandcastle"],
                Friend("🦀", -260, Pose.Cheer, 1, Feet).Moves(-640, Feet, .3f, .8f).Feels(Feeling.Surprised), new Instead { of = shell },
                Pic("🐚", -260, -190, 460).Wobbles(10, .1f), Friend("🐜", 130, Pose.Cheer, .7f, Feet).Comes(1))]), "Two friends live in this shell."),
            new("Don't sit there, Elephant! Mouse is building a [sandcastle].", "sandcastle", At(Mood.Evening, 1.4f, 40, [seat, sits, .. Boards("sandcastle", ["sandcastle", "sun cream", "shell"],
                new Instead { of = seat }, new Instead { of = sits }, Oval(-60, -370, 900, 150, "#F3CF8E", "#D9A965"),
                Friend("🐘", -60, Pose.Sit, 1.5f, -350).Feels(Feeling.Content), Pic("🚩", 250, -270, 150).Turned(30), Friend("mouse", 410, Pose.Mouth, .65f, Feet).Feels(Feeling.Surprised))]), "Oh no! Elephant is sitting on the sandcastle."),
            new("It's only water, but Mouse wants to ride on it! It's a [wave]!", "wave", View(Place.Island, 1.2f, 0, 20, [quiet, sea, .. Boards("wave", ["shark", "ship", "wave"],
                new Instead { of = quiet }, new Instead { of = sea }, AsOne(Surf(130, 560, Feet), Friend("mouse", 60, Pose.Dance, 1, 15).Feels(Feeling.Laughs).Floating()).Moves(-420, 0, .1f, 1.6f),
                Flat("water", 0, -480, 1980, 260, "#5CC4F0", 0))]), "Look! Mouse is riding on the wave."),
            new("The sun is hot, Giraffe! Put on some [sun cream].", "sun cream", View(Place.Zoo, 1.3f, 0, 20, [Pic("🌞", 170, 330, 270), Pic("🦒", -430, -30, 860), thirsty, .. Boards("sun cream", ["sun cream", "ice cream", "water"], new Instead { of = thirsty },
                AsOne(new[] { (-490f, -10f), (-475, -80), (-458, -150) }.Select((p, i) => Cream(p.Item1, p.Item2, 130, .2f + i * .3f))),
                AsOne(Enumerable.Range(0, 5).Select(i => Bottle(-60 + i % 3 * 190, i < 3 ? -280 : -40).Comes(.1f + i * .2f))))]), "A long neck needs lots of sun cream."),
            new("Pip can't swim in her dress! Where's her [swimsuit]?", "swimsuit", View(Place.Beach, 1.5f, 200, 40, [lies, .. Boards("swimsuit", ["shell", "sandcastle", "swimsuit"],
                new Instead { of = lies }, AsOne(Friend("🦀", -300, Pose.Stand, 1.2f, Feet), Pic(Swimsuit, -300, -110, 480)).Moves(480, 0, .2f, 2), Friend("pip", -720, Pose.Run, 1.05f, Feet).FacingRight().Moves(-280, Feet, .2f, 2))]), "Stop! The swimsuit is running away!"),
            new("Sand, sun and sea! Penguin loves the [beach].", "beach", View(Place.Beach, 1.2f, 0, 0, [Pic("🌞", -660, 300, 300), hot, .. Boards("beach", ["sandcastle", "beach", "swimsuit"],
                new Instead { of = hot }, Pic("⛱️", -200, 20, 820), Friend("🐧", -260, Pose.Cheer, 1.2f, Feet).Feels(Feeling.Laughs), Pic("🍦", 120, -250, 300).Comes(.4f))]), "The penguin's first day at the beach!"));
    }

    // The sea takes a lot, but in the end it brings Mouse's bed back.
    public Node V8()
    {
        // Seven friends for ten questions: the first sandcastle, the crab and the bucket replace
        // nobody. Mouse is here twice, as queen and as sleepy, because each view needs its own
        // node for its own Instead.
        Node red = Friend("fox", -620, Pose.Think, 1.2f, Feet), dry = Friend("bear", -640, Pose.Wave, 1.15f, Feet).Wears(Clothes.Barefoot), ready = Friend("pip", -640, Pose.Point, 1.2f, Feet).FacingRight(),
            ear = Friend("panda", -640, Pose.Wave, 1.15f, Feet), rabbit = Friend("rabbit", -640, Pose.Think, 1.1f, Feet), queen = Friend("mouse", -640, Pose.Stand, 1.2f, Feet).Feels(Feeling.Tired),
            sleepy = Friend("mouse", -640, Pose.Think, 1.2f, Feet);
        // The type is written out because Or is called on the new page, and a bare new(...) can't
        // be followed by a call. Or adds a picture that isn't among the page's three Things; a
        // repeated one would offer the same thing twice. Pieces are timed to meet. The fish leaps
        // from .1 to .5 and falls from .6 to 1, and the bucket is listed after it, so it hides the
        // fish at both ends. The big wave arrives at .7 and turns back at 1.
        var quiz = AskOnPages(Place.Beach, "mouse",
            new QuestionPage("It has towers, and it's made of sand.", "sandcastle", View(Place.Beach, 1.3f, 0, 20,
                Thing("bucket", "🪣", -620, 340), Thing("sandcastle", Sandcastle, 60, 600, Queen(60, 600)), Thing("shell", "🐚", 690, 360))).Or("⛱️"),
            new QuestionPage("It's in a bottle, and it goes on your nose.", "sun cream", View(Place.Beach, 1.5f, 200, 40,
                red, Thing("ice cream", "🍦", -170, 380), Thing("sun cream", SunCream, 270, 430, new Instead { of = red },
                    Friend("fox", -620, Pose.Nose, 1.2f, Feet).Feels(Feeling.Laughs), Cream(-630, 10, 90), Pic(SunCream, 270, -206, 430).Wobbles(14, .1f)), Thing("ball", "🏐", 710, 330))).Or("🪣"),
            new QuestionPage("Whoosh! It wants to kiss your feet.", "wave", View(Place.Island, 1.2f, 0, 20,
                dry, Thing("turtle", "🐢", -180, 340), Thing("parasol", "⛱️", 260, 420),
                Thing("wave", Wave, 730, 430, Surf(730, 430, Feet).Moves(-460, 0, .1f, .8f).Grows(1.8f, .1f, .8f).Moves(1300, -60, 1, .8f), new Instead { of = dry },
                    Friend("bear", -640, Pose.Mouth, 1.15f, Feet, wears: "starfish").Wears(Clothes.Barefoot).Feels(Feeling.Surprised), Pic("💦", -440, -300, 260).Comes(.9f)))).Or("🐚"),
            new QuestionPage("Pip wants to swim. What does she wear in the water?", "swimsuit", View(Place.River, 1.3f, -200, 20,
                ready, Thing("swimsuit", Swimsuit, -170, 420, new Instead { of = ready }, InSwimsuit(-640, 1.2f, Feet, Pose.Jump), Pic("🛟", -350, -310, 190).Comes(.3f)), Thing("sun cream", SunCream, 290, 430), Thing("bucket", "🪣", 730, 380))).Or("⛱️"),
            new QuestionPage("Hold it to your ear! Can you hear the sea?", "shell", View(Place.Room, 1.3f, 100, 40,
                ear, Thing("bucket", "🪣", -180, 330), Thing("shell", "🐚", 270, 430, new Instead { of = ear }, Friend("panda", -640, Pose.Listen, 1.15f, Feet).FacingRight().Feels(Feeling.Surprised),
                    Pic("🐚", -380, 60, 300).Wobbles(8, .3f), Friend("🦀", -330, Pose.Wave, .45f, 20).Comes(.5f).Meant()), Thing("ball", "🏐", 730, 330))).Or("⛱️"),
            new QuestionPage("Rabbit is too hot. It can give her some shade.", "parasol", View(Place.Island, 1.3f, 0, 40,
                rabbit, Thing("shell", "🐚", -180, 330), Thing("bucket", "🪣", 220, 330),
                Thing("parasol", "⛱️", 680, 520, Pic("⛱️", 680, -166, 560), new Instead { of = rabbit }, Friend("rabbit", 700, Pose.SitOnTheGround, .95f, Feet, "🍦").Feels(Feeling.Yummy)))).Or("🏐"),
            new QuestionPage("Snip, snap! Who walks sideways?", "crab", View(Place.UnderSea, 1.2f, 0, 0,
                Thing("turtle", "🐢", -600, 440), Thing("crab", "🦀", 40, 430, Friend("🦀", 40, Pose.Cheer, 1.25f, Feet).Moves(330, Feet, .1f, .6f).Moves(-160, Feet, .8f, 1)), Thing("fish", "🐠", 660, 400))).Or("🐙"),
            new QuestionPage("You can carry water in it, and a fish, too.", "bucket", View(Place.ShipDeck, 1.2f, 0, 20,
                Thing("swimsuit", Swimsuit, -560, 400), Thing("ball", "🏐", 20, 330),
                Thing("bucket", "🪣", 580, 460, Pic("🐠", 580, -130, 330).Moves(580, 260, .1f, .4f).Moves(580, 50, .6f, .4f), Pic("🪣", 580, -193, 460), Pic("💦", 580, 130, 260).Comes(.2f).Leaves(1.2f)))).Or("⛱️"),
            new QuestionPage("Mouse is the queen of the beach. Where does she live?", "sandcastle", At(Mood.Night, 1.3f, 20,
                queen, Pic("🌙", -330, 330, 200), Thing("shell", "🐚", -170, 330), Thing("sandcastle", Sandcastle, 360, 600, new Instead { of = queen },
                    Castle(360, 600), Box(360, -120, 90, 110, 40, "#FFE58A"), Pic("💤", 560, 230, 190).Comes(.3f)), Thing("bucket", "🪣", 820, 260))).Or("⛱️"),
            new QuestionPage("Mouse wants to sleep. What does she need?", "bed", At(Mood.Evening, 1.2f, 20,
                sleepy, Thing("chair", "🪑", -180, 380), Thing("bath", "🛁", 780, 380),
                Thing("bed", "🛏️", 300, 520, new Instead { of = sleepy }, Surf(1400, 600, Feet).Moves(820, -140, .1f, .6f).Moves(1500, -140, 1, .6f),
                    Pic("🛏️", 300, -166, 520), Friend("mouse", 290, Pose.Jump, .9f, -130).Feels(Feeling.Laughs).Meant()))).Or("🚪"));
        // The last picture holds no Thing, so it is there only to be looked at. It is built apart
        // from the ten pages and handed over together with the quiz, and Mouse, who also hosts the
        // questions, has the last word.
        return WithCounter(quiz, At(Mood.Night, 1.4f, 40,
                Pic("🌙", -260, 330, 230),
                Castle(560, 560, -430),
                Friend("mouse", -300, Pose.SleepInBed, 1.15f, -420, wears: "nightcap")))
            .Ends("mouse", "My bed is back! Good night, beach.");
    }
}
