/*
 * Paints a rocket in nine states of building and makes two activities, one about that rocket and
 * one about Fox's journey home. V8 asks one line after another, and its scenes add a piece for
 * each right answer, so the order of the lines, the order of the pieces in Rocket and the number
 * in the sprite's name must agree. Scenes are shared between stages and card effects, which is why
 * they are copied before Come changes them. V9 gives sentences with a gap, wrong words and a page
 * for each to ReadToTheChild, which also says every question aloud.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// The greeting flies round the world, and Pip sails after it.
public sealed partial class C12_L01
{
    /// <summary>
    /// Runs when the module is loaded, so the names are known before V8 or V6 asks for them with
    /// Pic. The loop includes 8 and so gives nine sprites, from the bare body at 0 to the full
    /// rocket at 8. One more piece in Rocket needs a higher bound here.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheRocket()
    {
        // It grows with each right answer.
        for (var parts = 0; parts <= 8; parts++)
        {
            // The lambda needs a variable of its own. All turns of a for loop share one parts, and
            // a lambda run after the loop would read 9, so that each sprite would show the full
            // rocket.
            var done = parts;
            Sprite.Paint($"greeting rocket {done}", 1000, () => Rocket(done));
        }
        // V6 fetches it by the same words for the evening in Kenya, so both strings have to change
        // together.
        Sprite.Paint("sleeping sun", () => [Pic("🌞", 0, -20, 480), Pic("nightcap", 60, 210, 260), Pic("💤", -200, 190, 190)]);
    }

    /// <summary>
    /// The base of the path runs from -225 to 225, which is the 450 of the white body in Rocket.
    /// Within a path minus y points up, while At counts upwards, so the tip lies 300 above the y
    /// given.
    /// </summary>
    static Node Nose(float y) => Cut("M -225 0 Q -200 -200 0 -300 Q 200 -200 225 0 Z", 18, "#F2545E", "#C9323F").At(0, y);
    /// <summary>
    /// Side is -1 or 1 and mirrors only the outer corner: 200 gives a wing to the right, -200 the
    /// same wing to the left. Other values would stretch it.
    /// </summary>
    static Node Wing(int side, float x, float y) => Cut($"M 0 0 L {side * 200} 290 L 0 230 Z", 18, "#57C568", "#2F8F45").At(x, y);
    /// <summary>
    /// Sized shrinks frame, glass and what is seen together: 216 becomes about 186 and 178 about
    /// 153. Without seen a null goes to Group, and the window stays empty.
    /// </summary>
    static Node Window(float x, float y, Node? seen = null) => Group("window", x, y, 0, 0, Oval(0, 0, 216, 216, "#7D8BB0", "#56648C"), Oval(0, 0, 178, 178, "#CBEBFF", "#8CCBF2"), seen).Sized(.86f);

    /// <summary>So many pieces of it are ready.</summary>
    static Node Rocket(int done)
    {
        // The 160 is counted before Window shrinks it, so the picture ends up about 138 wide in a
        // glass of 153.
        static Node Porthole(float x, float y, Sprite seen) => Window(x, y, Pic(seen, 0, 0, 160));
        // Wing and flag both go by side, so the flag stays on its wing: for 1 they are at x 210
        // and 290, for -1 at -210 and -290.
        static Node Flying(int side) => AsOne(Wing(side, side * 210, -90), Pic(KenyaFlag, side * 290, -262, 140));
        // The tilt follows from the place: -156 / 12 is -13 and 156 / 12 is 13, so words on the
        // left and on the right lean in opposite ways. In the middle a word would stand straight.
        static Node Hello(string word, float x, float y, Color color) => Text(word, 44, x, y, 180, color: color, weight: 800).Turned(x / 12);
        // The order is that of the right answers in V8, from Canada to language: piece 0 is there
        // after the first, piece 7 after the eighth. If a piece moves, its question has to move
        // with it. The 2 and the 3 below stand for the wings and depend on this order as well. All
        // eight are built on each call, even if few are used.
        Node[] pieces =
        [
            AsOne(Nose(190), Pic(CanadaFlag, 0, 280, 200)),
            Porthole(-108, 60, "pyramid"),
            AsOne(Flying(-1), Flying(1)),
            AsOne(Flat("door", 0, -284, 190, 206, Color.Orange, 80), Pic("🐅", 0, -286, 170)),
            Porthole(108, 60, "🌮"),
            Porthole(0, -88, "🦜"),
            Pic("📦", -150, -300, 130),
            AsOne(Hello("Hello!", -156, -90, Color.Red), Hello("Jambo!", 156, -90, Color.Blue), Hello("¡Hola!", 160, -230, Color.Green.Darker(.2f))),
        ];
        // Later children lie over earlier ones. With done at 4, Take gives pieces 0 to 3 and Where
        // drops number 2, so the wings, which were already put in first, don't come twice. Below 3
        // a null stands in their place.
        return Group("", 0, 0, 1000, 1000,
        [
            // The wings lie behind everything else.
            done >= 3 ? pieces[2] : null,
            Flat("foot", 0, -395, 280, 70, "#8492B8", 16),
            Box(0, -90, 450, 600, 150, "#FFFFFF", "#B5C4E0"), Box(-150, -90, 50, 440, 25, "#FFFFFF"), Box(0, -350, 380, 34, 12, "#F2545E", "#C9323F"), Box(0, 175, 440, 34, 12, "#FFC93C", "#E0A021"),
            .. pieces.Take(done).Where((_, i) => i != 2),
        ]);
    }

    // It takes from the morning to the night, and each piece brings somebody who wants to fly, too.
    public Node V8()
    {
        // The sprite is painted at 1000, so size / 1000 is the scale for finding a spot on the
        // rocket. The dark hole in the question about Egypt lies where the window will be: drawn
        // at 940 around (230, -10), the window at (-108, 60) comes to -108 * .94 + 230 = 128 and
        // 60 * .94 - 10 = 46. The doorway for India is placed in the same way. If a piece moves in
        // Rocket, these numbers have to follow.
        static Node Built(int done, float x, float y, float size) => Pic($"greeting rocket {done}", x, y, size);
        (string Line, string Answer, string Right, Node Seen)[] asked =
        [
            ("Balloons are slow. Let's send our greeting by rocket!", "", "",
                View(Place.Hills, 1.4f, 200, 20,
                    Built(0, -210, 0, 960), Window(85, -320), Window(255, -330),
                    Group("wings", 510, -160, 0, 0, Wing(-1, -8, 0), Wing(1, 8, 0)).Sized(.8f), Group("nose", 820, -370, 0, 0, Nose(0)).Sized(.6f),
                    Thinks("greeting rocket 7", 430, 230, 620),
                    Posted(-650, Pose.Hold, 1.45f, NearFeet, "🛞"))),
            ("The nose is red like a maple leaf. Which country is it for?", "Canada", "Red as a maple leaf!",
                Led(View(Place.Hills, 1.7f, 0, -60),
                    [Built(0, 190, -10, 940), Posted(-480, Pose.PointUp, 1.5f, NearFeet).FacingRight()],
                    Built(1, 190, -10, 940), Visitor(4, -480, Pose.Cheer, 1.5f, NearFeet))),
            ("This window is for the country of the pyramids and the Nile.", "Egypt", "Now the pyramids can look in.",
                Led(View(Place.Hills, Mood.Evening, 2.2f, 300, 60),
                    [Built(1, 230, -10, 940), Oval(128, 46, 176, 176, "#7D8BB0", "#56648C"), Oval(128, 46, 142, 142, "#2B3558", "#434F7A"), Posted(-480, Pose.Point, 1.5f, NearFeet).FacingRight()],
                    Built(2, 190, -10, 940), Pic("pyramid", -730, -130, 560), Friend("🐪", -360, Pose.Cheer, 1.6f, NearFeet))),
            ("Paint the wings for the country in East Africa.", "Kenya", "With these wings it's faster.",
                Led(View(Place.Hills, Mood.Evening, 1.3f, 0, 20),
                    [Built(2, 190, -10, 940), Posted(-480, Pose.Hold, 1.5f, NearFeet, "🖌️")],
                    Friend("🦒", 190, Pose.Stand, 1.2f, -130).Floating(), Built(3, 190, -120, 800), Posted(-560, Pose.Clap, 1.5f, NearFeet))),
            ("They speak Hindi there, and their tigers need a big door.", "India", "Come in, one after the other!",
                Led(View(Place.Hills, Mood.Evening, 1.7f, -200, 20),
                    [Built(3, -480, -10, 940), Flat("doorway", -480, -278, 180, 196, "#2B3558", 76), Posted(170, Pose.Hold, 1.5f, NearFeet, "📏")],
                    Built(4, -480, -10, 940), Friend("🐅", 390, Pose.Cheer, .95f, -300), Friend("🐅", 20, Pose.Cheer, 1.3f, NearFeet))),
            ("The seats smell of tacos. Which country are they for?", "Mexico", "Please don't eat the seats.",
                Led(View(Place.Bus, Mood.Evening, 1.3f, 0, 20),
                    [Posted(-620, Pose.Think, 1.4f, NearFeet).FacingRight(), .. new[] { -120f, 380 }.Select(x => Pic("armchair", x, -180, 520))],
                    Pic("armchair", 320, -130, 660), Visitor(5, 320, Pose.Sit, 1.15f, NearFeet), Posted(-420, Pose.Eat, 1.55f, NearFeet, "🌮").Feels(Feeling.Yummy))),
            ("Where are you from, parrot? It says: \"From the Amazon!\"", "Brazil", "The parrot is our pilot.",
                Led(View(Place.Laboratory, Mood.Night, 1.7f, 0, 20),
                    [Posted(-560, Pose.Ask, 1.45f, NearFeet).FacingRight(), Friend("🦜", 180, Pose.Stand, 1.7f, NearFeet)],
                    Friend("🦜", 0, Pose.Hold, 1.8f, NearFeet, "🛞"), Posted(-660, Pose.Head, 1.2f, NearFeet).Feels(Feeling.Worried))),
            ("Hello! Jambo! Namaste! Every greeting goes into this box.", "greeting", "What a loud box!",
                Led(View(Place.Hills, Mood.Night, 1.5f, 0, 20, Pic("soft light", 0, -60, 1700)),
                    [Pic("open-box", 0, -230, 520), Posted(-640, Pose.Beckon, 1.3f, NearFeet)],
                    Pic("📦", 60, -170, 600).Trembles(), Says("Jambo!", -30, 280, 340).Comes(.3f), Says("Namaste!", 330, 410, 420).Comes(.6f), Posted(-560, Pose.Ears, 1.5f, NearFeet).Feels(Feeling.Worried))),
            ("Let's write \"Welcome\" in Hindi, too. What is Hindi?", "language", "Now everybody can read it. Three, two, one, go!",
                Led(AsOne(), [], Flying())),
        ];
        var part = new C12_L01_V8();
        (string Name, Sprite? Picture)[] cards = [.. Flags, ("country", PictureOf("country")), ("greeting", PictureOf("greeting")), ("letter", "✉️"), ("language", PictureOf("language"))];
        // All nine lines go in, even the opening one without an answer, so that a line has the
        // same position here as in obj. Answers must be spelled like the names of the cards.
        // Country and letter answer none of the lines, so they can only be wrong choices.
        part.Row(cards, [.. asked.Select(a => (a.Line, a.Answer, a.Right))]);
        // One node for each entry of cards, in the same order. The name matters, because the loop
        // below finds the node by it.
        part.cardTransList = [.. cards.Select(card => CardNode(card.Name, 300, 236))];
        // It happens while it is said.
        var (answers, happens) = (asked[1..^1], asked[1..^1].Select(a => Later(Group("happens", 0, 0, 0, 0, Come(a.Seen.Copy())))).ToArray());
        // Ties each of the seven middle lines to the page that plays for its card. It must be the
        // very node that goes into Scene below, which is why happens is an array: a lazy query
        // would build new pages each time it is read. First throws if an answer has no card. The
        // opening line has no answer, and the last one has the flight in its own stage.
        foreach (var (a, page) in answers.Zip(happens)) part.cardTransList.First(card => card.Name == a.Answer)["right"].Add(new ComesAlive { Does = page, Stays = false });
        // Entry i gets its own scene and a copy of the next one. That next scene is also the main
        // one of stage i + 1, where Come shows its answer, so the copy has to be taken before.
        // Going from first to last makes sure of it. After the last entry only an empty node
        // follows.
        part.obj = [.. asked.Select((a, i) => Stage(a.Seen, i < asked.Length - 1 ? asked[i + 1].Seen.Copy() : AsOne()))];
        // The order is the depth: backdrop, stages, pages for right answers, and the cards on top.
        // The backdrop has rocket 7, because the last question is asked while one piece is still
        // to come.
        return Scene(part,
        [
            // What is there for the last question lies behind all stages.
            View(Place.Hills, Mood.Night, 2, 0, 20, Pic("soft light", 250, 60, 1700)),
            Named("rocket", Built(7, 190, -10, 940)),
            Posted(-560, Pose.Hold, 1.5f, NearFeet, "🖌️"),
            Says("Welcome!", -190, 400, 420),
            new FewCards { others = [0, 2, 4], group = 6, first = new(765, 230), next = new(0, -258) },
            .. part.obj,
            .. happens,
            .. part.cardTransList,
        ]);

        // Changes the page it is given and returns the same node. Whoever still needs the page as
        // it was for the question has to copy it first.
        static Node Come(Node page)
        {
            // The opening scene is a plain View and not made by Led, so a missing child is allowed
            // and leaves the page as it is.
            page.Child("then")?.Show();
            return page;
        }

        // What comes of an answer, and then what the next question is about.
        static Node Stage(Node came, Node next) => Later(Group("stage", 0, 0, 0, 0, Come(came), Later("next", AsOne(new Instead { of = came }, next))));

        // All are on board, and the Earth is small.
        static Node Flying() => View(Place.Space, 1.3f, 0, 60,
            Pic("🌍", -540, -130, 820),
            Group("flight", -60, -160, 0, 0,
                Pic("🔥", 0, -540, 380).Turned(180),
                Built(8, 0, 0, 1000),
                Posted(0, Pose.Cheer, .8f, 400).Floating()).Sized(.75f).Turned(-50).Moves(190, -60, .1f, 2.5f));
    }

    // Fox wants to go home, and comes by everybody once more. In Brazil he finds what the parrots took.
    public Node V9()
    {
        // Has to be a const: it is the default of y in Fox, and static local functions can't read
        // a local variable.
        const float feet = -270;
        // The shift grows with the zoom: for 1.2 it is 60 * 1.2 + 40 = 112. The water comes after
        // the landscape and covers it, from -550 up to 90, as it is 640 high around -230.
        static Node Sea(float zoom, Mood hour) => AsOne(Landscape(new(Place.Sea, hour), zoom, 0, 60 * zoom + 40), Flat("water", 0, -230, 1920, 640, "#4FB2F2", 0));
        // Passes everything on to Posted. The defaults let a page name size and height only where
        // Fox is smaller, larger or off the ground.
        static Node Fox(float x, Pose pose, float size = 1.3f, float y = feet, Sprite? holds = null) => Posted(x, pose, size, y, holds);
        static Node CheekToCheek(float x)
        {
            var both = Together("fox", Pose.Hug, Amina.Head, x, 1.3f, feet);
            // Fox goes 90 to the right and Amina 90 to the left, which changes the distance
            // between them by 180. Adding to the position keeps what Together worked out from x.
            // Both are found by the names that Together was given, so a name changed above has to
            // change here, too.
            both["fox"].Position += new Vector2(90, 0);
            both[Amina.Head].Position -= new Vector2(90, 0);
            return both;
        }
        (string Sentence, string Others, Node Page)[] asked =
        [
            ("\"Good morning!\" is a friendly [greeting].", "country, language, from",
                Stop(Sea(1.2f, Mood.Evening),
                    [Fox(-470, Pose.Wave, .95f, 20), Friend("🐳", -330, Pose.Stand, 1.7f, -330), Near("swell", -330, -250, 1100), Says("Good morning!", 220, 330, 560)],
                    Friend("🐳", -330, Pose.Cheer, 1.7f, -330), Near("swell", -330, -250, 1100), Pic("💦", 120, 60, 380), Fox(160, Pose.Fly, .95f, -130).Feels(Feeling.Surprised).Bobs(0, 60, .1f, .6f))),
            ("The most famous pyramids are in [Egypt].", "Canada, India, Brazil",
                Stop(new(Place.Desert, Mood.Evening), 1.4f,
                    [Pic("pyramid", 120, 80, 900), Fox(-520, Pose.RideAHorse, 1.2f, feet, "🐪")],
                    Pic("pyramid", 120, -40, 680), Fox(120, Pose.Sit, .66f, 90), Friend("🐪", -520, Pose.Cheer, 1.4f, feet))),
            ("<by=👧🏿>I'm [from] Kenya, and you?", "country, greeting, language",
                Stop(Camps.Kenya.Land(1.7f, 0, 200, isEvening: true),
                    [Fox(-500, Pose.Think, 1.3f), Amina.Friend(60, Pose.Ask, 1.4f, feet)],
                    CheekToCheek(-240), Friend("🦒", 340, Pose.Cheer, 1.2f, feet))),
            ("On the way to school in [Kenya] some children see zebras.", "Canada, Mexico, Brazil",
                Stop(Camps.Kenya.Land(1.3f, -100, 110),
                    [Pic("🚌", -380, 20, 720), Friend("🦓", 230, Pose.Stand, 1.4f, feet)],
                    Friend("🦓", -300, Pose.Cheer, 1.1f, -40), Pic("🚌", -380, -20, 720), Fox(230, Pose.Head).Feels(Feeling.Surprised))),
            ("\"Namaste\" is how we say hello in [India].", "Brazil, Egypt, Canada",
                Stop(new(Place.River, Mood.Evening), 1.6f,
                    [Fox(-560, Pose.Stand), Visitor(2, 170, Pose.Bow, 1.3f, feet)],
                    Fox(-600, Pose.Bow, 1.2f), Friend("🐘", -20, Pose.Bow, 1.15f, feet), Visitor(2, 370, Pose.Laugh, 1.2f, feet))),
            ("China is a very big [country].", "language, greeting, from",
                Stop(new(Place.Mountains), 1.5f,
                    [Pic("great-wall", 40, 40, 900), Fox(-560, Pose.Head, 1.2f)],
                    Pic("great-wall", 40, 40, 900), Friend("panda", 180, Pose.Wave, .95f, -30), Fox(-480, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Tired))),
            ("There's a red leaf on the flag of [Canada].", "Brazil, Egypt, India",
                Stop(new(Place.Snow, Mood.Night | Mood.Snow), 1.4f,
                    [Pic(MapleLeaf, 130, 110, 760).Floating(), Fox(-480, Pose.PointUp)],
                    Fox(-440, Pose.Mouth, 1.4f).OnFace(Pic(MapleLeaf, 0, 0, 0).Turned(20), .1f, .38f), Visitor(4, 180, Pose.Laugh, 1.4f, feet))),
            ("Which [language] do they speak in Mexico?", "country, greeting, from",
                Stop(new(Place.Market, Mood.Night), 1.4f,
                    [Fox(-480, Pose.Ask), Visitor(5, 140, Pose.Think, 1.2f, feet)],
                    WithHat(Friend("fox", -440, Pose.PlayTheGuitar, 1, feet)), Visitor(5, 240, Pose.Dance, 1.1f, feet), Says("¡Hola!", -40, 290, 380))),
            ("Tacos were first made in [Mexico].", "Egypt, Canada, India",
                Stop(new(Place.Kitchen, Mood.Evening), 1.5f,
                    [Oval(100, -210, 860, 170, "#FFFFFF", "#D5DCEA"), Pic("🌮", 100, 60, 720).Floating(), Fox(-540, Pose.Beg, 1.2f)],
                    Oval(240, -210, 600, 130, "#FFFFFF", "#D5DCEA"), Pic("🥬", 240, -180, 170), Fox(-340, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Yummy))),
            ("Most of the Amazon rainforest is in [Brazil].", "Egypt, Canada, Kenya",
                Stop(new(Place.Jungle), 1.5f,
                    [Friend("🦜", 100, Pose.Stand, 1.7f, feet), Fox(-500, Pose.UseATelescope)],
                    Friend("🦜", 160, Pose.Cheer, 1.6f, feet), Fox(-420, Pose.Hold, 1.4f, feet, "✉️").Feels(Feeling.Happy))),
        ];
        // The derived part and not C12_L01_V9, so that the sentences are read aloud. The same
        // object has to go to GapsAmong and to WithCounter.
        var part = new ReadToTheChild();
        // The word in brackets is the one left out, and the second string lists three wrong ones.
        // These are of the same kind as the right word, countries beside countries, so that the
        // kind of word gives nothing away. Each of the lesson's nine words is the answer once, and
        // "from" makes ten.
        var gaps = part.GapsAmong(Place.Beach, asked);
        // This view is the closing scene. The first four stand at -260 to -200, the other three
        // come after them at -430 and -450, so those in front cover those behind.
        return WithCounter(gaps, part, View(Place.Garden, Mood.Evening, 1.3f, 0, 20,
            Friend("🦒", 800, Pose.Cheer, 1.4f, -260),
            Visitor(5, -790, Pose.Stand, .9f, -230),
            Visitor(0, -480, Pose.Wave, 1, -210),
            Visitor(3, 330, Pose.Wave, 1, -200),
            Friend("pip", -300, Pose.Clap, 1.15f, -430),
            Amina.Friend(560, Pose.Cheer, 1.2f, -430),
            Posted(40, Pose.Hold, 1.45f, -450, "✉️").Feels(Feeling.Proud))).Ends("fox", "Hello, world! The letter is home again.").WithAmina();
    }
}

/// <summary>Each sentence is also heard, with a short silence for the word that is missing.</summary>
public sealed class ReadToTheChild : C12_L01_V9
{
    /// <summary>
    /// The base goes first, so whatever it does for a new question is done before the sentence is
    /// handed to Narrate.
    /// </summary>
    protected override void TellQuestion()
    {
        base.TellQuestion();
        // The recording belongs to the current question, so there must be one by now. The ! checks
        // nothing when the program runs, and a null would throw here.
        Narrate("", Current!._questionAudio);
    }
}
