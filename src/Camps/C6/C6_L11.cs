/*
 * Builds the eight parts of a lesson about a visit to the hairdresser, each as a tree of pictures
 * with a component that runs it. V1 to V8 stand alone and share only constants and small picture
 * helpers such as Glass, Curly and Blown. Where a method fills a quiz itself, it sets cards,
 * cardTransList and problems, which are joined by spelling: the identifier of a card must equal
 * the answer given to Ask. The components look up rows such as "face", "intro" or "picture" by
 * name and step through their children by question number, so looks and questions must keep the
 * same order.
 */
using static Kestova.Camps.Salon;

namespace Kestova.Camps;

/// <summary>Lion is afraid of the hairdresser, until Lamb has curls. In the end three birds move in with him.</summary>
public sealed class C6_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the hairdresser's", "💇");

    /// <summary>
    /// Eight entries, as many as in Hosts and as there are methods from V1 to V8, so a part that is
    /// added or dropped touches all three.
    /// </summary>
    public override Place[] Places => [Place.Street, Place.Bathroom, Place.Beach, Place.Zoo, Place.Bathroom, Place.Theatre, Place.Classroom, Place.Bathroom];

    public override string[] Hosts => ["mei", "panda", "mum", "pip", "mei", "owl", "panda", "rabbit"];

    /// <summary>
    /// The names are used again as keys: V2, V5 and V8 fetch these pictures through PictureOf with
    /// the same spelling. Renaming a word here means renaming it there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("hairdresser", Doing(Hairdresser, Pose.Hold, Scissors)),
        new("shampoo", Shampoo),
        new("hair dryer", Dryer),
        new("hairband", Band),
    ];

    /// <summary>
    /// Both phrases come back in the parts, so a change of wording should follow through. Lamb says
    /// the two together in V1, Jun asks the first in V5, scissors answer it in V8, and in V6
    /// "short" is the word missing from "Not too short!".
    /// </summary>
    public override Phrase[] Phrases => ["Can you cut my hair, please?", ("Not too short!", "hairdresser")];

    public override Phrase[] Tale => ["Lion does not want a haircut.", ("Then he sees Lamb's new curls, and now he wants curls, too.", "hairdresser")];

    /// <summary>
    /// Each string is a picture and a speaker at once: V1 draws Lamb and Bird with them, puts them
    /// before their lines and hands them to Speaks. Using the constants keeps the three uses from
    /// drifting apart.
    /// </summary>
    const string Lamb = "🐑", Bird = "🐦";
    /// <summary>
    /// The part after the slash is the colour in which the picture is drawn, so the same fur serves
    /// for other heads under another colour, as "fur/#7A5444" does for Bear in V7.
    /// </summary>
    const string Fur = "fur/#F0833A", Snow = "fluff/#FFFFFF";

    // She looks out of her wool.
    static Node[] Woolly(float x, float size, Feeling feels) =>
    [
        Pic(Snow, x, Ground + 330 * size, 760 * size),
        Friend(Lamb, x, Pose.Sit, 1.35f * size, Ground + 20).Feels(feels),
        Pic(Snow, x - 20 * size, Ground + 84 * size, 440 * size).Floating(),
    ];

    // A mirror as tall as whoever looks into it.
    static Node Glass(Node who) => Group("mirror", -310, 40, 620, 830, new Shape { Color = "#EAF6FF", Bottom = "#BFD9F2", Radius = 60, Border = 28, BorderColor = "#F5B93C" }, who);

    /// <summary>
    /// Gives the lamb first and then ten curls, so that the curls lie over it. Their offsets are
    /// fractions of size and grow with the lamb: for Curly(-330, -60, 700) the first curl sits at x
    /// = -330 + .08 * 700 = -274 and y = -60 + .1 * 700 = 10, and is 154 large. The pieces come
    /// back separately, so a caller can turn each one about itself, as V1 and V6 do.
    /// </summary>
    static Node[] Curly(float x, float y, float size) =>
    [
        Pic(Lamb, x, y, size),
        .. new[] { (.08f, .1f), (.24f, .08f), (-.02f, .24f), (.14f, .24f), (.3f, .22f), (-.22f, .42f), (-.06f, .38f), (.09f, .38f), (.24f, .35f), (.37f, .06f) }
            .Select(at => Pic("curl/#F3ECF8", x + at.Item1 * size, y + at.Item2 * size, size * .22f)),
    ];

    /// <summary>
    /// A film of twelve pictures without a question. Where things move, the numbers are delays and
    /// lengths in seconds that must follow on each other. In the cutting scene flake i = 2 appears
    /// at .2 + 2 * .3 = .8, flies up until 1.3 and falls from 1.4 on for 1.2 seconds; a shorter gap
    /// would let the fall begin before the rise is over.
    /// </summary>
    public Node V1()
    {
        // Each entry pairs spoken lines with the picture seen meanwhile, and one picture can have
        // several lines, as the shampoo scene has. Speaks at the end ties Lion, Lamb and Bird to
        // another figure each by the same constant that stands before their lines.
        var film = By(new C6_L11_Intro(), () => Film(
            ([(Hairdresser, "Good morning, Lion! Please sit down.")],
                Mirrored(
                [
                    Friend(Hairdresser, -560, Pose.Point, 1.1f).FacingRight(), Pic("🪑", 30, -120, 620),
                    // His hair hangs over his eyes, and he misses the chair.
                    Pic("mane/straight", 560, Head(1.1f) - 130, 640).Floating(), Friend(Lion, 560, Pose.SitOnTheGround, 1.1f), Pic("fringe/#D9772E", 560, Head(1.1f) - 75, 340),
                ])),
            ([(Lion, "No! My hair stays on my head!")],
                Nearer(1.6f, -200,
                    LionWith("mane/straight", 200, Pose.Head, 1.5f, feels: Feeling.Scared).At(200, -140),
                    Friend(Hairdresser, -560, Pose.Hold, 1.35f, -460, Scissors))),
            ([(Lamb, "Can you cut my hair, please? Not too short!")],
                Mirrored(
                [
                    Friend(Hairdresser, -620, Pose.Stand, 1.05f, holds: Scissors),
                    .. Woolly(20, 1, Feeling.Shy),
                    LionWith("mane/straight", 700, Pose.Ears, .9f, feels: Feeling.Worried),
                ])),
            ([(Hairdresser, "Snip, snap, snip!")],
                Mirrored(
                [
                    // Half of her wool lies on the floor already.
                    Pic(Snow, 20, 10, 780).Moves(640, -260, .7f, .8f).Floating(), Friend(Lamb, 60, Pose.Sit, 1.5f, Ground + 20).Feels(Feeling.Happy), Pic(Snow, 40, Ground + 70, 330).Floating(),
                    Friend(Hairdresser, -480, Pose.Point, 1.05f).FacingRight().Feels(Feeling.Happy),
                    Pic(Scissors, -210, 60, 230).Turns(25, .2f, .2f).Turns(-15, .6f, .2f).Turns(25, 1, .2f).Turns(-15, 1.4f, .2f),
                    .. Enumerable.Range(0, 4).Select(i => Pic(Snow, 60, 130, 90 + i % 3 * 30).Comes(.2f + i * .3f).Moves(220 + i * 95, 380 - i % 2 * 120, .2f + i * .3f, .5f).Moves(240 + i * 125, -330, .8f + i * .3f, 1.2f)),
                ])),
            ([(Lamb, "Look! I have curls!")],
                View(Place.Street, Mood.Day, 1.3f,
                [
                    .. Curly(-330, -60, 700).Select(part => part.Turns(8, .3f, .4f).Turns(-8, .9f, .4f).Turns(0, 1.5f, .4f)),
                    LionWith("mane/straight", 450, Pose.Mouth, 1.25f, feels: Feeling.Surprised),
                ])),
            ([(Lion, "Hmm. Can I have curls, too?")],
                View(Place.Street, Mood.Day, 1.9f,
                    LionWith("mane/straight", -330, Pose.Think, 1.5f, feels: Feeling.Shy).At(-330, -160),
                    // So he would look.
                    Pic("💭", 430, 130, 860), Pic(Curls(14), 430, 150, 430).Comes(.6f))),
            ([(Hairdresser, "First some shampoo."), (Lion, "More, please! More!")],
                View(Place.Bathroom, Mood.Day, 1.2f,
                    Friend(Hairdresser, 640, Pose.Hold, 1.15f, holds: Shampoo),
                    Bath(-180, -230, 1150, LionWith("mane/straight", -180, Pose.Cheer, 1.15f, feels: Feeling.Laughs)),
                    Pic("foam", -180, Head(1.15f) + 60, 580), Pic("foam", -560, -60, 330), Pic("foam", 220, -50, 300), Pic("foam", -180, 380, 330).Comes(2)).Bare()),
            // The wind is stronger than a lamb.
            ([(Lamb, "And now the hair dryer!")],
                Nearer(1.5f, 200,
                    LionWith("mane/straight", 500, Pose.Shoulders, 1.4f, feels: Feeling.Surprised).At(500, -60),
                    Friend(Lamb, -660, Pose.Jump, 1.15f, -420).FacingRight().Feels(Feeling.Laughs),
                    Pic(Dryer, -270, 40, 720).Floating().Wobbles(8, .3f).Wobbles(8, .9f))),
            ([(Lion, "Who is that big orange ball?")],
                Room(Glass(LionWith("mane/ball", 0, Pose.Point, 1, feels: Feeling.Surprised).Mirrored()), LionWith("mane/ball", 400, Pose.Point, 1.15f, feels: Feeling.Surprised))),
            ([(Hairdresser, "Wait! A hairband, and it's perfect.")],
                Nearer(1.7f, -300,
                    LionWith("mane/ball", 330, Pose.Stand, 1.45f, feels: Feeling.Happy).At(330, -150),
                    Friend(Hairdresser, -500, Pose.Cheer, 1.45f, -500),
                    Pic(Band, -180, 60, 330).Moves(330, Head(1.45f) + 40, .8f, .8f))),
            ([(Lion, "I'm beautiful! Roar!")],
                Page(Place.Street, Friend("mei", -760, Pose.Clap), Friend("panda", 740, Pose.Clap),
                    LionWith("mane/ball", -420, Pose.Stand, 1.1f, feels: Feeling.Proud).With(Pic(Band, 0, Head(1.1f) + 150, 240)).Moves(80, 0, .3f, 2))),
            ([(Bird, "What a lovely soft nest!")],
                View(Place.Street, Mood.Evening, 1.7f,
                [
                    LionWith("mane/ball", 0, Pose.Stand, 1.7f, feels: Feeling.Proud).At(0, -440).With(Pic(Band, 0, Head(1.7f) + 220, 360)),
                    .. new[] { -330f, 0, 330 }.Select((x, i) => Group("guest", 1100 + i * 150, 300, 0, 0,
                        Pic(Bird, 0, 0, 230), Pic("🧳", 110, -50, 120)).Moves(x, i == 1 ? 290 : 170, .2f + i * .4f, .9f)),
                ])))
            .Speaks(Lion, with: "bear").Speaks(Lamb, with: "mei").Speaks(Bird, with: "pip"));
        // ShowContent calls Next() by itself for a page with isAutoLoad set. With it cleared, a
        // page stays after its line, with the buttons shown, until somebody goes on. This relies
        // on every picture above having a line: for an empty text ShowContent hides the buttons
        // and leaves showing them again to the page that follows.
        foreach (var page in film.Get<C6_L11_Intro>()!.data) page.isAutoLoad = false;
        return film;
    }

    // He is muddy, foamy, wet, round and at last combed, and each time somewhere else.
    public Node V2()
    {
        // Shared by all five looks, so that mud, foam, drops and fur stay on the fox when he is
        // moved or resized. He stands on the left, since the tools begin at x = 45.
        const float x = -430, size = 1.4f;
        (string Name, Sprite Picture, string Reply)[] cards =
        [
            ("shampoo", PictureOf("shampoo"), "Rub, rub, rub! Close your eyes, Fox."), ("water", "🚿", "Splash! Hello, orange Fox!"),
            ("hair dryer", PictureOf("hair dryer"), "Whoosh! Fox is a ball with a nose."),
            ("comb", Comb, "Left, right, and a line in the middle."), ("hairband", PictureOf("hairband"), "Red looks good on you, Fox!"), ("scissors", Scissors, ""), ("towel", "towel", ""),
        ];
        // As a StagedCards it shows look question + 1 after a right answer and ends the part after
        // question 4. It therefore needs exactly five questions here and a "face" with at least
        // five looks; with fewer looks Lacks reports the row.
        var part = new C6_L11_V2();
        // The columns repeat after three tools: tool 4 starts at 4 % 3 * 365 + 45 = 410, the same
        // place as tool 1. All seven can't be seen together, which is why the tools are also given
        // to FewAtOnce, three at a time.
        Node[] tools = [.. cards.Select((c, i) => Playing(c.Name, c.Picture, i % 3 * 365 + 45, -75, 325, tool => tool.Wobbles(18, .1f)))];
        // Scissors and towel have an empty reply and so no sound. They only stand beside the right
        // answers, and no question below asks for them. A tool that becomes an answer needs a
        // reply, too.
        part.cards = [.. cards.Select(c => new Card
        {
            _identifier = c.Name, _rightdescription = c.Reply, _rightaudio = c.Reply == "" ? null : Spoken(c.Reply),
        })];
        part.cardTransList = tools;
        // Question i is asked while look i of "face" is seen: mud wants shampoo, foam wants water,
        // wet fur the hair dryer, the ball of fur the comb, and the fringe the hairband. Moving a
        // question means moving its look.
        part.problems =
        [
            Ask("Fox is brown! He needs something that makes foam.", "shampoo"), Ask("Now he's a snowman! What washes the foam away?", "water"),
            Ask("Brr! He's wet and cold. What makes warm wind?", "hair dryer"),
            Ask("Oh, all those knots! It has many teeth and no mouth.", "comb"), Ask("Fox can't see! He needs something with a yellow bow.", "hairband"),
        ];
        // "face" must lie beside the tools, because StagedCards searches for it through the parent
        // of a card. Only the first look is visible at the start; the others wait for ShowOnly.
        // The pairs in beside are places in cards, one pair for each question: the first, "1,3",
        // puts water and comb next to shampoo, and none names the answer itself. The five scenes
        // of SeenThen follow the order of the tools, so scissors and towel, at the end, have none.
        return On(Place.Bathroom, Scene(part, [Group("face", 0, -90, World.Width, World.Height,
            Look(new(Place.Farm), Friend("fox", x, Pose.Stand, size).Feels(Feeling.Worried).OnFace(Pic("mud", 0, 0, 0), .1f, 1.05f), Pic("mud", x, -60, 330)),
            Later(Look(new(Place.Snow), Friend("fox", x, Pose.Stand, size).Feels(Feeling.Happy), Pic("foam", x, Head(size) + 70, 610), Pic("foam", x, -40, 490))),
            Later(Look(new(Place.Street, Mood.Rain), Friend("fox", x, Pose.Shoulders, size, wears: "💦").Feels(Feeling.Sad), Pic("💧", x - 270, 130, 120), Pic("💧", x + 250, 230, 120))),
            Later(Look(new(Place.Mountains), Pic(Fur, x, 130, 840).Floating(), Friend("fox", x, Pose.Stand, size).Feels(Feeling.Surprised))),
            Later(Look(new(Place.Classroom), Friend("fox", x, Pose.Shoulders, size).OnFace(Pic("fringe/#C9602A", 0, 0, 0), -.05f, 1.2f)))),
            // He stands behind a table on which all lies ready.
            Box(0, -390, 1980, 330, 0, "#F3B9CC", "#E093AE"), Box(0, -235, 1980, 40, 0, "#FFDCE6"),
            FewAtOnce.Of(tools, atOnce: 3, beside: ["1,3", "0,2", "1,6", "4,5", "3,5"]), .. tools,
            SeenThen(tools,
            [
                View(Place.Bathroom, Mood.Day, 1.2f, Bath(0, -230, 1150, Friend("fox", 0, Pose.Head, 1.15f).Feels(Feeling.Content)), Pic("foam", 0, Head(1.15f) + 60, 500), Pic("foam", -380, -50, 330).Comes(.2f), Pic("foam", 390, -50, 330).Comes(.4f)).Bare(),
                View(Place.Zoo, Mood.Day, 1.2f, Pic("elephant sprays", -450, -60, 800).Mirrored(), AsOne(new[] { (-40, 300), (150, 400), (330, 420) }.Select((at, i) => Pic("💦", at.Item1, at.Item2, 190).Comes(.1f + i * .2f))), Friend("fox", 460, Pose.Cheer, 1.3f, -400, wears: "💦").Feels(Feeling.Laughs)),
                View(Place.Mountains, Mood.Day, 1.2f, Pic(Fur, 0, 20, 1000), Friend("fox", 0, Pose.Cheer, 1.25f, -400).Feels(Feeling.Surprised), Pic("💨", -720, -60, 330).Mirrored()),
                Nearer(1.7f, 0, Friend("fox", 0, Pose.Comb, 1.7f, -560).Feels(Feeling.Content)),
                View(Place.Party, Mood.Day, 1.2f, Friend("fox", -260, Pose.Dance, 1.3f, -400).Feels(Feeling.Laughs).OnFace(Pic(Band, 0, 0, 0), -.4f, .95f), Friend("mei", 380, Pose.Dance, 1.2f, -400).OnFace(Pic(Band, 0, 0, 0), -.42f, .95f)),
            ])]));

        // The landscape goes in first, so that all the rest of the look is drawn over it. The
        // group has no size of its own and leaves its pieces at the coordinates of "face".
        static Node Look(Backdrop place, params IEnumerable<IPiece?> with) => Group("look", 0, 0, 0, 0, [Landscape(place, 1.2f, 0, 150), .. with]);
    }

    /// <summary>
    /// Five wet friends ask for help in a short tale, and then the quiz dries them one by one. The
    /// array wet fixes the order of cards, pictures and scenes, while order only decides who is
    /// asked for when.
    /// </summary>
    public Node V3()
    {
        (string Who, float Size, string Asked, string Reply)[] wet =
        [
            ("fox", .95f, "One of them has a shell in his orange fur.", "Dry! The shell is for me."),
            ("mei", 1, "Two black plaits, one pink dress.", "Your hair is warm and soft."),
            ("rabbit", 1, "Start with the long ears!", "Two long, warm, dry ears!"),
            ("mouse", .8f, "Who is so small that the wind lifts her up?", "Hold on to the chair!"),
            ("panda", .9f, "Somebody has black eyes, and his white head is dripping.", "Now you look like a snowball."),
        ];
        // Places in wet, so the questions go rabbit, fox, panda, mouse, mei. Number 1 has to stay
        // at the end, because the party hangs on the dry look of that card.
        int[] order = [2, 0, 4, 3, 1];
        // One name for each card, and the names are those of the two children built below.
        // TellQuestion also looks for "dry" and "wet" to make everybody wet again, so renaming a
        // child means changing it in all these places.
        var quiz = new C6_L11_V3_quiz { identi = [.. wet.Select(_ => "dry")], identi2 = [.. wet.Select(_ => "wet")] };
        quiz.cards = [.. wet.Select(w => new Card { _identifier = w.Who, _rightdescription = w.Reply, _rightaudio = Spoken(w.Reply) })];
        quiz.problems = [.. order.Select(i => Ask(wet[i].Asked, wet[i].Who))];
        quiz.cardTransList = [.. wet.Select((w, i) =>
        {
            // The height of the head above the ground, from which the drops, the shell and the
            // panda's fur are measured. It follows both the size chosen in wet and the friend's
            // own size, so the drops stay on the body: for the mouse it is 434 * .8 = 347.2 times
            // her own size, and her highest drop hangs at .95 of that.
            var (head, high) = (434 * w.Size * Role.Friends[w.Who].Size, 560f);
            // The group is centred half its height above the ground, and "wet" and "dry" go down
            // by the same half, so inside them y = 0 is the ground again. The five x run from (0 -
            // 2) * 366 = -732 to 732, which are the same start and step that AFewAtATime gets
            // below. Change them together.
            return Group(w.Who, (i - 2) * 366, Ground + high / 2, 340, high, new Shape { Color = Color.Clear }, Group("face", 0, 0, 0, 0),
                Group("wet", 0, -high / 2, 0, 0,
                    Pill("puddle", 0, 4, 330, 60, "#8FD3F5"), Friend(w.Who, 0, Pose.Shoulders, w.Size, 0).Feels(Feeling.Sad),
                    Pic("💧", -130, head * .95f, 70), Pic("💧", 130, head * .8f, 80), Pic("💧", -110, head * .4f, 60), Pic("💧", 116, head * .3f, 60), w.Who == "fox" ? Pic("🐚", 40, head + 100, 170) : null),
                // Whoever is dry goes, and stands there as before with the next question.
                Later(Group("dry", 0, -high / 2, 0, 0, AsOne(
                    w.Who == "panda" ? Pic("fur/#E4EBF5", 0, head, 420) : null,
                    Friend(w.Who, 0, w.Who == "mouse" ? Pose.Jump : Pose.Cheer, w.Size, w.Who == "mouse" ? 60 : 0).Feels(Feeling.Happy), Pic("💨", 0, 30, 110)).Leaves(2))),
                Later("select", Group("", 0, 0, 340, high, new Sparkling())), WrongSign(200));
        })];
        // Mei is the last one, and then they are all there.
        var party = Later(Page(Place.Party, Friend("mum", 0, Pose.Cheer, 1.15f).Feels(Feeling.Laughs), Friend("fox", -720, Pose.Hold, .9f, holds: "🐚"), Friend("mei", -380, Pose.Clap, .95f),
            Friend("rabbit", 380, Pose.Cheer, .95f), Friend("panda", 720, Pose.Clap, .9f), Friend("mouse", 560, Pose.Dance, .7f, -420)));
        // The party is added after the cards and so lies over them. Untouchable, it doesn't take
        // the taps meant for what is below.
        party.Touchable = false;
        // Number 1 is Mei, the last in order. Her dry look is shown by the last right answer, and
        // that brings the party. If another friend ends the quiz, this number has to change with
        // order.
        quiz.cardTransList[1]["dry"].Add(new ComesAlive { Does = party });
        // The quiz is handed over before the pages, though it comes after them. Each of the five
        // strings in now holds all five card numbers in another order, one string for each
        // question, so friends change places and can't be found by position. The scenes of
        // SeenThen go by wet, not by order: the first belongs to the fox, although the rabbit is
        // asked for first. "dry" names the child whose showing counts as found.
        return SteppedTale.Then(new Intro_C6_L11(), Named("quiz", On(Place.Bathroom, Scene(quiz, [AsOne(new AFewAtATime { things = quiz.cardTransList, from = -732, step = 366, now = ["3,0,2,4,1", "4,1,3,0,2", "1,4,0,2,3", "3,2,1,4,0", "0,4,2,3,1"] }), .. quiz.cardTransList, party, SeenThen(quiz.cardTransList,
            [
                Blown(Pic(Fur, 330, 60, 860), Friend("fox", 330, Pose.Hold, 1.3f, -430, "🐚").Feels(Feeling.Happy)),
                Nearer(2, 300, Friend("mei", 0, Pose.Head, 2, -640).Feels(Feeling.Content), Pic("🌸", -560, 230, 260).Comes(.2f), Pic("🌸", 600, 60, 330).Comes(.4f)),
                Nearer(1.5f, -300, Friend("rabbit", 380, Pose.Cheer, 1.5f, -560).Feels(Feeling.Laughs), Friend(Hairdresser, -800, Pose.Push, 1.25f, -520).AtIt().FacingRight(), Pic(Dryer, -280, 20, 540).Turned(20), Pic("💧", 680, 100, 130).Moves(860, -200, .1f, .6f)),
                // The wind is stronger than she is.
                Blown(Pic("🪑", 230, -170, 560), Friend("mouse", 130, Pose.Fly, 1.3f, 0).Turned(-50).Meant().Feels(Feeling.Scared)),
                View(Place.Street, Mood.Snow, 1.4f, Pic("fur/#E4EBF5", -230, 60, 960), Friend("panda", -230, Pose.Shrug, 1.2f, -430).Feels(Feeling.Surprised), Friend("⛄", 560, Pose.Stand, 1.2f, -430)),
            ], "dry")]))),
            ("", "The friends have been in the sea all morning.",
                Page(Place.Beach, Friend("fox", -560, Pose.Swim, .9f, -215), Friend("mei", 0, Pose.Swim, .9f, -205), Friend("panda", 560, Pose.Swim, .9f, -215))),
            ("", "But today is my party!",
                Page(Place.Party, Friend("mum", 0, Pose.Stand, 1.1f, holds: "🎂"), Big("🎁", -520, -190, 330), Big("🎁", 540, -210, 280))),
            ("", "Five wet heads are running to the hairdresser.",
                Page(Place.Street,
                    wet.Select((w, i) => Friend(w.Who, -1250 - i * 260, Pose.Run, .8f, wears: "💦").FacingRight().Moves(700 - i * 330, Ground, 0, 2.4f)))),
            ("", "\"Can you help us?\" they ask. \"It's nearly two o'clock!\"",
                Page(Place.Street,
                    Clock(1, 55, 0, 300, 280),
                    Friend("rabbit", -600, Pose.Clap, wears: "💦").Feels(Feeling.Worried),
                    Friend("fox", -280, Pose.Point, wears: "💦").Feels(Feeling.Worried),
                    Friend(Hairdresser, 380, Pose.Think, 1.05f))),
            ("", "She has a very big hair dryer.",
                Room([Friend(Hairdresser, -520, Pose.Push, 1.15f).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Dryer, 130, 20, 800).Floating(), Pic("💨", 640, 60, 330).Comes(.5f)])));
    }

    /// <summary>
    /// The hairdresser and her dryer take the left side. The dryer is centred at -330 and is 520
    /// large, reaching to about -70, so whoever is passed in has to stand to the right of that; the
    /// callers use x from 130 to 360.
    /// </summary>
    static Node Blown(params IEnumerable<IPiece?> who) =>
        Room([Friend(Hairdresser, -790, Pose.Push, 1.05f).AtIt().FacingRight(), Pic(Dryer, -330, 40, 520), .. who]);

    // First their words are found, and then what Lion does with them.
    public Node V4()
    {
        (string Name, string Reply)[] answers =
        [
            ("curls", "A hundred curls, and not one more!"), ("straight hair", ""), ("hairdresser", "One curl, two curls, three curls!"),
            ("mirror", "He's winking at himself."), ("shampoo", "Bye-bye, fish! Hello, foam!"),
        ];
        // At the evening's hair show everybody stands on a box with a name.
        const float high = Ground + 70;
        // Place i belongs to answers[i], and the order is not from left to right: the hairdresser,
        // number 2, stands at 376 and the mirror, number 3, in the middle. The same numbers place
        // the boxes, so each word has one under it.
        float[] show = [-752, -376, 376, 0, 752];
        // In the order of answers, as At takes name and place by number. The first picture of each
        // is seen while the word waits, the second when it is found.
        Node[] words =
        [
            At(0, Model("mane/curls/20", Pose.Stand), Model("mane/curls/20", Pose.Dance)),
            At(1, Model("mane/straight", Pose.Stand), Model("mane/straight", Pose.Clap)),
            At(2, Friend(Hairdresser, 0, Pose.Hold, .8f, high, Scissors), Friend(Hairdresser, 0, Pose.Clap, .8f, high).Feels(Feeling.Laughs)),
            At(3, Pic(Mirror, 0, high + 200, 400), AsOne(Pic(Mirror, 0, high + 200, 400).Wobbles(8, .1f), Pic("✨", 90, high + 330, 170).Comes(.3f))),
            At(4, Pic(Shampoo, 0, high + 180, 360), AsOne(Pic(Shampoo, 0, high + 180, 360).Wobbles(10, .1f).Wobbles(10, .6f), Pic("foam", 0, high + 370, 300).Comes(.3f))),
        ];
        // C6_L11_V4 needs a child called "text" on every card: Lacks reports a card without it,
        // ClickedRight hides it and TellQuestion shows it again. Zip pairs by place and stops at
        // the shorter list, so a word without an entry in answers would get no label.
        foreach (var (word, answer) in words.Zip(answers))
            word.Add(Named("text", Text(answer.Name, 54, 0, -349, 330, color: Color.White, weight: 800)));

        // Then he comes back from the sea.
        var (sea, stand) = (new[] { -90f, 310, 710 }, Ground + 90);
        // The first five must keep the order of answers, and the extra ones must come after them,
        // because the cards below are made from answers first and then from things[5..]. An extra
        // thing put in between would shift that cut.
        Node[] things =
        [
            Thing(0, Pic(Curls(14), 0, stand + 165, 370)), Thing(1, Pic(Straight, 0, stand + 165, 370)), Thing(2, Friend(Hairdresser, 0, Pose.Wave, .85f, stand)),
            Thing(3, Pic(Mirror, 0, stand + 170, 340)), Thing(4, Pic(Shampoo, 0, stand + 170, 340)),
            // Nobody asks for these.
            Other("waiter", Friend("🤵🏻", 0, Pose.Wave, .85f, stand)), Other("mechanic", Friend("👨🏻‍🔧", 0, Pose.Wave, .85f, stand)), Other("comb", Pic(Comb, 0, stand + 170, 340)),
        ];
        // Asks four questions, since its Stages end at look 3: the fourth right answer finishes
        // the part instead of showing another look.
        var lion = new C6_L11_V4_quiz { cardTransList = things };
        // Straight hair has no reply, as this second quiz doesn't ask for it, and neither do the
        // three extra cards. They are wrong choices only.
        lion.cards =
        [
            .. answers.Select(a => new Card { _identifier = a.Name, _rightdescription = a.Reply, _rightaudio = a.Reply == "" ? null : Spoken(a.Reply) }),
            .. things[answers.Length..].Select(other => new Card { _identifier = other.Name }),
        ];
        lion.problems =
        [
            Ask("Lion's hair smells of fish! What does he wash it with?", "shampoo"), Ask("Now he wants curls. Who can help him?", "hairdresser"),
            Ask("Lion wants to see himself. What does he need?", "mirror"),
            Ask("He's counting them: \"One, two … a hundred!\" What are they?", "curls"),
        ];
        // Look i is what Lion is like during question i: with the fish on his head he needs
        // shampoo, with straight hair the hairdresser, with his first curls the mirror, and with
        // many more of them he counts. StagedCards shows them by number, so their order is that of
        // lion.problems.
        Node[] looks =
        [
            Waits("mane/straight", Pose.Nose, Feeling.Worried).With(Pic("🐟", -40, Head(1.2f) + 190, 230).Turned(-20)),
            Waits("mane/straight", Pose.Think, Feeling.Happy), Waits("mane/curls/14", Pose.Shrug, Feeling.Shy), Waits("mane/curls/20", Pose.Point, Feeling.Surprised),
        ];
        // Stays hidden until C6_L11_V4.Next shows it, after all words are found. "intro" lies
        // beside the things, where StagedCards looks for it through their parent. Straight hair is
        // filtered out before SeenThen, because the four scenes go by place; left in, it would
        // take the hairdresser's scene and push the others on by one. In FewAtOnce, "5,6" puts
        // waiter and mechanic beside the hairdresser.
        var then = Later(On(Place.Beach,
            Scene(lion,
                [
                    Landscape(Place.Beach, 1.2f, 0, 40),
                    .. sea.Select(x => Stand(x, stand, 110)),
                    Group("intro", 0, 0, World.Width, World.Height, looks.Select((look, i) => i == 0 ? look : Later(look))),
                    FewAtOnce.Of(things, null, 3, "3,7", "5,6", "4,7", "1,4"),
                    .. things,
                    SeenThen(things.Where(thing => thing.Name != "straight hair"),
                    [
                        View(Place.Beach, Mood.Evening, 1.3f, LionWith("mane/curls/20", 0, Pose.Cheer, 1.15f, feels: Feeling.Laughs), Friend(Hairdresser, -650, Pose.Clap, 1.1f), Friend("panda", 650, Pose.Cheer)),
                        View(Place.Beach, Mood.Day, 1.3f, LionWith("mane/curls/14", 240, Pose.Sit, 1.3f, feels: Feeling.Content), Friend(Hairdresser, -330, Pose.Point, 1.25f).FacingRight().Feels(Feeling.Happy),
                            Pic("✏️", 10, 250, 230).Wobbles(40, .1f).Wobbles(40, .7f).Wobbles(40, 1.3f)),
                        View(Place.Beach, Mood.Evening, 1.3f, Glass(LionWith("mane/curls/14", 0, Pose.Wave, 1, feels: Feeling.Proud)), LionWith("mane/curls/14", 400, Pose.Wave, 1.25f, feels: Feeling.Proud)),
                        View(Place.Beach, Mood.Day, 1.3f, LionWith("mane/straight", 0, Pose.Cheer, 1.2f, feels: Feeling.Laughs), Pic("foam", 0, Head(1.2f) + 50, 600), Pic(Shampoo, -560, -130, 440),
                            Pic("🐟", 0, 420, 260).Moves(500, 330, .1f, .5f).Turns(-120, .1f, 1.1f).Moves(700, -40, .6f, .5f)),
                    ]),
                ])));
        // With then set, Next hides before and shows the second quiz once questionNum has reached
        // QuestionCount. Without it the part would end there.
        var part = new C6_L11_V4 { cardTransList = words, then = then };
        // One line for each answer, in the order of answers and not in that of the questions; Zip
        // below joins them by place.
        string[] shown = ["Curls! The pig has one, too.", "Straight hair! Mouse is staying dry under it.", "The hairdresser is asleep, but snip, snap!", "A mirror! It makes the same face.", "Shampoo! Careful, Panda!"];
        part.cards = [.. answers.Zip(shown, (a, line) => new Card { _identifier = a.Name, _rightdescription = line, _rightaudio = Spoken(line) })];
        // Each of the five words is asked for once. After the last one C6_L11_V4 doesn't finish
        // but waits for the next button, which leads to the beach.
        part.problems =
        [
            Ask("It hangs down like rain.", "straight hair"), Ask("There's another you in it, and it never talks.", "mirror"),
            Ask("They go round and round, like a pig's tail.", "curls"), Ask("Her scissors never sleep.", "hairdresser"),
            Ask("It's slippery, and it makes a white hat on your head.", "shampoo"),
        ];
        // The words and their background form one group, so that a single Hide in Next clears the
        // street before the beach appears. The scenes of SeenThen stand in the order of words,
        // which is that of answers.
        part.before = Group("words", 0, 0, World.Width, World.Height, [Landscape(new(Place.Street, Mood.Evening), 1.2f, 0, 40), .. show.Select(x => Stand(x, high, 130)), FewAtOnce.Of(words, atOnce: 5), .. words,
            SeenThen(words,
            [
                View(Place.Farm, Mood.Day, 1.2f, LionWith("mane/curls/20", -300, Pose.Dance, 1.25f, feels: Feeling.Laughs), Friend("🐖", 420, Pose.Cheer, 1.3f, -400), Pic("curl/#F7A8C0", 620, -190, 150)),
                View(Place.Street, Mood.Rain, 1.2f, LionWith("mane/straight", -60, Pose.Stand, 1.22f, feels: Feeling.Content), Friend("mouse", 215, Pose.Cheer, .75f, -410), Friend("🐸", -620, Pose.Dance, .9f, -400)),
                View(Place.Bedroom, Mood.Night, 1.2f, Friend(Hairdresser, -100, Pose.SleepInBed, 1.4f, -410), Pic(Scissors, 560, 130, 380).Wobbles(30, .1f).Wobbles(30, .7f).Wobbles(30, 1.3f), Pic("🧸", 690, -260, 330)),
                Room(Glass(Friend("🐵", 0, Pose.Ears, 1.1f).Feels(Feeling.Laughs).Mirrored()), Friend("🐵", 400, Pose.Ears, 1.25f).Feels(Feeling.Laughs)),
                View(Place.Bathroom, Mood.Day, 1.2f, Friend("panda", 0, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised), Pic("foam", 215, 150, 350).Turned(25), Pic(Shampoo, 640, -190, 420), Pic("foam", -560, -320, 360)),
            ])]);
        // Both quizzes lie in one scene from the beginning, but only the words are visible. Each
        // has a component of its own, so the second keeps its own question number.
        return On(Place.Street, Scene(part, part.before, then));

        Node At(int i, Node waits, Node found) => Spot(answers[i].Name, 0, 0, 350, 860, waits, found).At(show[i], 0);

        // The three places repeat, so number 3, the mirror, starts at sea[0] = -90 like number 0.
        // The picture is given a second time as a copy, so that the waiting and the found look are
        // two separate nodes that look alike.
        Node Thing(int i, Node picture) => Playing(answers[i].Name, 0, 0, 370, 620, picture, picture.Copy()).At(sea[i % 3], 0);

        // An extra thing has no number in answers and simply starts at the first place. FewAtOnce,
        // which gets all the things, decides who is seen in a question.
        Node Other(string name, Node picture) => Playing(name, 0, 0, 370, 620, picture, picture.Copy()).At(sea[0], 0);

        // The mane comes before the lion, so that his face is drawn in front of it.
        static Node Model(string mane, Pose pose) => AsOne(Pic(mane, 0, high + 305, 450), Friend(Lion, 0, pose, .7f, high).Feels(Feeling.Happy));

        // Lion waits at the left, clear of the boxes at -90, 310 and 710. In all four looks he
        // keeps place and size, so only his hair, pose and mood change between questions.
        static Node Waits(string mane, Pose pose, Feeling feels) => LionWith(mane, -610, pose, 1.2f, feels: feels);

        // Here top is the upper edge on which somebody stands, and the box hangs down from it: for
        // top = Ground + 90 and height 110 its centre is at Ground + 35 and its foot 20 below the
        // ground. The rim is centred on the edge and reaches 13 above and below it.
        static Node Stand(float x, float top, float height) =>
            AsOne(Box(x, top - height / 2, 350, height, 22, "#F2647A", "#C93F5C"), Box(x, top, 366, 26, 13, "#FFD98A", "#F2B34C"));
    }

    // What is wrong with their hair is seen on their heads, and so is what becomes of it.
    public Node V5()
    {
        // Serving builds the table, the guests and their talk; afterwards the pictures of the
        // guests are exchanged. Three lists go by the same order, bear, rabbit, jun, mei, owl,
        // zarir: the guests here, hair below, and the scenes at the end. The third text of a guest
        // must be the name of one of the six goods.
        var scene = On(Place.Bathroom,
        GuestTable.Serving(new C6_L11_V5_CardDrag(),
    [
        Panel("trolley", GuestTable.GoodsX, GuestTable.GoodsY, 850, 640, "#FFDCE6"),
        .. new[] { 10f, -290 }.Select(y => Flat("board", GuestTable.GoodsX, GuestTable.GoodsY + y, 800, 26, "#F29AB5", 12)),
        .. new[] { -330f, 330 }.Select(x => Pill("wheel", GuestTable.GoodsX + x, -320, 80, 80, "#8A94A8")),
    ],
            [("shampoo", PictureOf("shampoo")), ("hair dryer", PictureOf("hair dryer")), ("hairband", PictureOf("hairband")), ("comb", Comb), ("scissors", Scissors), ("mirror", Mirror)],
            new("bear", "Something is sitting on my head. I want to see it!", "mirror", "Thank you. It's honey, and it's my lunch!", "I can't see my head in that!",
                "Hurry up! The bees are at the door."),
            new("rabbit", "My ears are dripping into my shoes. Warm wind, please!", "hair dryer", "Thanks! Now I can hear again.", "But I'm still wet!",
                "Hurry up! I have a lake in my shoes."),
            new("jun", "Can you cut my hair, please? I can't see the board.", "scissors", "Thank you. Hello, board!",
                "I don't need that for a haircut.", "Hurry up! My hair is growing and growing."),
            new("mei", "My hair is flying everywhere! I need something with a yellow bow.", "hairband", "Thank you! A red hairband, and up I go!", "That can't hold my hair!",
                "Hurry up! The sports lesson is starting.", Pose.Jump),
            new("owl", "There are leaves in my feathers. I need something with teeth.", "comb", "Thank you. One of them is a letter!",
                "That has no teeth!", "Hurry up! It's bedtime for owls."),
            new("zarir", "I fell into the fish soup. Can you wash my hair?", "shampoo", "Thank you! Now I smell of roses.", "That doesn't wash my hair!",
                "Hurry up! Ten cats are waiting for me.")));
        // Sits at the same x as the chair that is added below, so the two fit together. The
        // hairdresser at -680 has the space to the left.
        static Node Sits(string who, Feeling feels) => Friend(who, -180, Pose.Sit, 1.12f, -400).Feels(feels);
        // Place and size are left at zero, because OnFace sets both from its own two numbers,
        // relative to the face.
        static Node Under(Sprite thing) => Pic(thing, 0, 0, 0);
        // Functions instead of finished pictures, since each guest is drawn twice, worried and
        // angry, and each look needs nodes of its own.
        Func<Feeling, Node>[] hair =
        [
            feels => AsOne(Sits("bear", feels).OnFace(Under("honey on top"), -.42f, 1.1f), Pic("🐝", -30, 400, 110).Bobs(0, 40, .3f)),
            feels => Sits("rabbit", feels),
            feels => Sits("jun", feels).OnFace(Under("fringe/#4A3428"), -.08f, 1.15f),
            feels => AsOne(Pic("fur/#3F3038", -180, 130, 640), Sits("mei", feels)),
            feels => Sits("owl", feels).OnFace(Under("🍂"), -.5f, .55f).OnFace(Under("🍃"), -.2f, .4f),
            feels => Sits("zarir", feels),
        ];
        // Guests and hair are paired by place, and Zip would silently leave out a guest without an
        // entry. For each of the six, both looks are built anew, which makes twelve pictures.
        foreach (var (guest, before) in scene["content"]["character"].Children.Zip(hair))
            foreach (var (look, hers, feels) in new[] { ("normal", Pose.Think, Feeling.Worried), ("angry", Pose.Shrug, Feeling.Angry) })
            {
                // What Serving has put there must go first, or the old guest would be seen
                // together with the new one. The look itself stays, so whatever shows it by name
                // still finds it.
                guest[look].DestroyChildren();
                // The chair is drawn first and the guest last, so that the guest sits in front of
                // it.
                guest[look].Add(AsOne(Pic("🪑", -180, -225, 430), Friend(Hairdresser, -680, hers, 1.1f, -430), before(feels)));
            }
        // Then each of them goes where they wanted to be.
        return scene.Then(
            View(Place.Garden, Mood.Day, 1.2f, Glass(Friend("bear", 0, Pose.Wave, .95f).Feels(Feeling.Yummy).OnFace(Under("honey on top"), -.42f, 1.1f).Mirrored()),
                Friend("bear", 300, Pose.Wave, 1.05f).Feels(Feeling.Yummy).OnFace(Under("honey on top"), -.42f, 1.1f), Pic("🐝", 700, 300, 150).Bobs(0, -50, .3f)),
            View(Place.Meadow, Mood.Evening, 1.3f, Friend(Hairdresser, -790, Pose.Push, 1.05f).AtIt().FacingRight(), Pic(Dryer, -330, 40, 520),
                Friend("rabbit", 230, Pose.Listen, 1.2f).Feels(Feeling.Laughs), Pic("blue bird flies", 700, 120, 260), Pic("🎵", 560, 320, 150).Comes(.4f)),
            View(Place.Classroom, Mood.Day, 1.1f, Blackboard("Hello, Jun!", 370, 140, 860, 500),
                Friend("jun", -480, Pose.Wave, 1.4f).FacingRight().Feels(Feeling.Happy)),
            View(Place.Playground, Mood.Day, 1.2f, Friend("mei", 0, Pose.Jump, 1.2f, -230).Feels(Feeling.Laughs).OnFace(Under(Band), -.26f, .95f), Friend("panda", -620, Pose.Clap), Friend("rabbit", 620, Pose.Cheer)),
            View(Place.Forest, Mood.Night, 1.2f, Friend("owl", 0, Pose.Hold, 1.5f, holds: "✉️").Feels(Feeling.Surprised), Pic(Comb, 560, -130, 420), Pic("🍂", -560, 260, 170).Moves(-620, -260, .2f, 2), Pic("🍃", -380, 330, 140).Moves(-420, -290, .5f, 2)),
            View(Place.Park, Mood.Day, 1.2f, Friend("zarir", 0, Pose.Hold, 1.2f, holds: Shampoo).Feels(Feeling.Proud).OnFace(Under("foam"), -.3f, 1.3f), Pic("🌹", -340, -130, 330), Pic("🌹", 330, -130, 330),
                Friend("🐈", -690, Pose.Stand, .9f).Feels(Feeling.Sad), Friend("🐈", 690, Pose.Stand, .9f).Feels(Feeling.Sad)));
    }

    /// <summary>
    /// Three told pictures lead to a quiz of gapped sentences, all on one theatre stage. In Stage
    /// the country lies in a masked group, so of the larger landscape only a window of 1300 by 640
    /// is seen, while the actors stand outside the mask and can step over its edge.
    /// </summary>
    public Node V6()
    {
        // Each scene of the show has a painted country behind it.
        static Node Stage(Place set, params IEnumerable<IPiece?> with) =>
            Page(Place.Theatre, [Group("set", 0, 130, 1300, 640, new Mask { Radius = 24 }, Landscape(new(set), .72f, 0, 50)).Meant(), .. with]);
        // Its question count is the smaller of the numbers of problems and question objects. Of
        // the eight entries below, the last two have no question text and only bring the words
        // comb and mirror, so HappensThen gets six scenes, in the order of the six real sentences.
        var quiz = new C6_L11_V6_quiz();
        // Three large words at a time.
        static Node Few(Node scene)
        {
            // The homes are gathered into an array before the new node is added, so FewAtOnce
            // works with a fixed list in the order of "words".
            Node[] homes = [.. scene["words"].Children];
            // The scale is set on the home and not on the word in it, so the word keeps its own
            // scale when it is dragged about.
            foreach (var home in homes) home.Scale = new(1.3f);
            // The word itself is the first child of its home, so cards and homes must stay in
            // step. Three places mean three words to choose from; they stand in a column at x =
            // 725 with 170 between them, room enough for the enlarged words.
            scene.Add(AsOne(new FewAtOnce { cards = [.. homes.Select(home => home[0])], homes = homes, places = [new(725, 290), new(725, 120), new(725, -50)] }));
            return scene;
        }
        var part = new C6_L11_V6 { isQuiz = true };
        // Three lines for the three pictures that come before the quiz, in the same order. The
        // quiz is the fourth section and has no line; C6_L11_V6 lets the last one stay while it
        // comes.
        Tell(part, "The show begins in one hour!", "The hairdresser has two hands and a lot of heads to comb.", "Everybody is calling her at once.");
        return On(Place.Theatre, Scene(part,
            Stage(Place.Castle, Clock(6, 0, 0, 250, 340), Friend("🤴🏻", -560, Pose.Run, .95f), Friend("👸🏻", 560, Pose.Run, .95f)),
            Later(Stage(Place.Castle, Friend(Hairdresser, 0, Pose.Hold, 1.1f, holds: Scissors).Feels(Feeling.Worried),
                Friend("🤴🏻", -700, Pose.Wave, .85f),
                Friend("👸🏻", -400, Pose.Wave, .85f),
                Friend("jun", 400, Pose.Wave),
                Pic("🐑", 720, -210, 300))),
            Later(Stage(Place.Castle, Friend("🤴🏻", -700, Pose.Beckon, .9f),
                Friend("👸🏻", -340, Pose.Wave, .9f),
                Pic("🐲", 30, -120, 440),
                Friend("jun", 370, Pose.Shout, .95f),
                Friend(Hairdresser, 730, Pose.Ears, .95f))),
            Later(Named("quiz", On(Place.Theatre, Few(GappedSentences.Of(quiz, [0, 3, 4, 2, 5, 1, 6, 7], false,
                ("hairband", "hairband",
                    Stage(Place.Castle, Friend("🤴🏻", 0, Pose.Shrug, 1.2f, -400, wears: "no hat").OnFace(Pic("👑", 0, 0, 0), -.3f, 1.16f)), "The king's crown is too big. What holds it?", "A",
                    "under the crown? Clever!"),
                ("hairdresser", "hairdresser",
                    Stage(Place.Street, Friend(Hairdresser, -300, Pose.Run, 1.2f, holds: Comb), Friend("jun", 320, Pose.Wave)),
                    "Who is doing everybody's hair tonight?", "The", "is running from head to head."),
                ("shampoo", "shampoo",
                    Stage(Place.Farm, Friend("👸🏻", -60, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Sad).OnFace(Pic("mud", 0, 0, 0), .14f, .84f), Pic("mud", -60, -215, 230)), "The princess is sitting in the mud! What does she need?",
                    "One bottle of", "for the princess, please!"),
                ("hair dryer", "hair dryer",
                    Stage(Place.Mountains, Pic("🐲", 60, -30, 680), Pic("💨", -350, 60, 300)), "The dragon has no fire today. Where does the hot wind come from?",
                    "It comes from a", "!"),
                ("short", "short",
                    Stage(Place.Classroom, LionWith("mane/straight", -400, Pose.Ears, 1.15f, feels: Feeling.Worried), Friend(Hairdresser, 170, Pose.Hold, 1.1f, holds: Scissors)),
                    "Lion wants to keep his long hair.", "\"Not too", "!\" he says."),
                ("curly", "curly", Stage(Place.Meadow, Curly(-80, -20, 640)), "The sheep is ready. It looks like a cloud.", "Its wool is white and", "."),
                // So there is something to choose to the end.
                ("comb", "comb", AsOne(), "", "", "."), ("mirror", "mirror", AsOne(), "", "", "."))
                .HappensThen(
                    Stage(Place.Castle, Friend("🤴🏻", 0, Pose.Cheer, 1.1f, -400, wears: "no hat").Feels(Feeling.Proud).OnFace(Pic(Band, 0, 0, 0), -.36f, .95f).OnFace(Pic("👑", 0, 0, 0), -.78f, .62f)),
                    Stage(Place.Street, Friend("jun", 250, Pose.Cheer, 1.1f), Friend(Hairdresser, -160, Pose.Point, 1.2f).FacingRight(),
                        Pic(Comb, 130, 210, 200).Wobbles(25, .2f).Wobbles(25, .7f).Wobbles(25, 1.2f)),
                    Stage(Place.Farm, Friend("👸🏻", 0, Pose.Cheer, 1, -400).Feels(Feeling.Happy), Pic("foam", 0, Head(1) + 20, 400).Comes(.3f)),
                    Stage(Place.Mountains, Pic("🐲", 230, -30, 640), Pic(Dryer, -130, 30, 480).Mirrored(), Friend("🤴🏻", -600, Pose.Fall, .8f).Feels(Feeling.Surprised)),
                    Stage(Place.Classroom, LionWith("mane/straight", -400, Pose.Dance, 1.15f, feels: Feeling.Happy).With(Pic(Band, 0, Head(1.15f) + 150, 240)), Friend(Hairdresser, 170, Pose.Clap, 1.1f)),
                    Stage(Place.Meadow, [.. Curly(-80, -20, 640).Select(part => part.Turns(8, .1f, .4f).Turns(-8, .6f, .4f).Turns(8, 1.1f, .4f)), Big("🎵", -560, 260, 180)]))))))));
    }

    /// <summary>
    /// Five short words are spelled by tapping bubbles in any order. A word gives its letters to
    /// the bubbles, its answer to the question, its gaps to the writing above Bear and its look to
    /// "face", so changing it in words changes all four.
    /// </summary>
    public Node V7()
    {
        const float x = 0, size = 1.2f;
        // Each time he is somewhere else.
        (string Word, string Line, Backdrop Where, Node[] Look)[] words =
        [
            ("wet", "It's raining on Bear. His hair is …", new(Place.Street, Mood.Rain),
                [Friend("bear", x, Pose.Shoulders, size, NearFeet, "💦").Feels(Feeling.Sad), Pic("💧", x - 220, 130, 120), Pic("💧", x + 230, 40, 120)]),
            ("comb", "Bear can't see! What goes through his hair?", new(Place.Bedroom),
                [Friend("bear", x, Pose.Shoulders, size, NearFeet).OnFace(Pic("fringe/#7A5444", 0, 0, 0), -.08f, 1.15f), Pic(Comb, x + 190, 190, 260).Turned(24)]),
            ("dry", "The sun is coming out. Now his hair is …", new(Place.Beach),
                [Pic("fur/#7A5444", x, 110, 570), Friend("bear", x, Pose.Cheer, size, NearFeet), Pic("☀️", x + 260, 380, 230)]),
            ("pink", "His new bow is the same colour as a pig. What colour is it?", new(Place.Farm),
                [Friend("bear", x - 90, Pose.Stand, size, NearFeet, wears: Dyed("🎀", "#FF9EC8")).Feels(Feeling.Proud), Friend("🐖", x + 210, Pose.Sit, .8f, NearFeet)]),
            ("laugh", "Ha, ha, ha! Bear and the bird …", new(Place.Theatre),
                [Friend("bear", x, Pose.Laugh, size, NearFeet, wears: Bird).Feels(Feeling.Laughs)]),
        ];
        // Six bubbles float round him at a time.
        string letters = string.Concat(words.SelectMany(w => w.Word).Order());
        // Six places left and right of Bear, none nearer than 440, so that he stays free in the
        // middle. The 19 letters share them: letter 7 of the sorted row, "i", starts at floats[7 %
        // 6], the second place.
        Vector2[] floats = [new(-730, 215), new(-440, 130), new(-650, -120), new(440, 215), new(735, 130), new(600, -120)];
        // The sound is needed: RightAnswer plays it before the next look comes, and Lacks reports
        // the part when it is missing.
        var part = new C6_L11_V7 { rightClip = Spoken("Yes! Bear is clapping with both paws.") };
        // One card for each letter of all words together. This works because no letter comes twice
        // in wet, comb, dry, pink and laugh. With a second "e" among the cards, tapping both would
        // count as two of the three letters of "wet", and the word would end with a letter still
        // open. Check this before changing a word.
        part.cards = [.. letters.Select(letter => new Card { _identifier = $"{letter}" })];
        part.cardTransList = [.. letters.Select((letter, i) => WordCard($"{letter}", 250, 250, floats[i % 6].X, floats[i % 6].Y))];
        foreach (var card in part.cardTransList)
        {
            // The card made by WordCard must carry a Shape; it is turned from a plain card into a
            // round bubble here.
            var bubble = card.Get<Shape>()!;
            (bubble.Color, bubble.Bottom, bubble.Oval, bubble.Border, bubble.BorderColor) = ("#FFFFFFE6", "#C9EEFFE6", true, 8, "#FFFFFF");
            card.Add(Gleam(new(250, 250), .8f, 12));
        }
        // SeveralCards splits the answer at the commas, so "wet" becomes "w,e,t", letterNum
        // becomes 3, and each piece must equal the identifier of a card.
        part.problems = [.. words.Select(w => Ask(w.Line, string.Join(',', w.Word.ToCharArray())))];
        // What is found is written above him.
        const float gap = 124;
        // One group for each word, and in it one box for each letter, named by the letter, with
        // the text as its first child, still hidden. WritesLetter relies on exactly this order of
        // word, box and text. A box is 12 narrower than its step of 124, which leaves a gap
        // between neighbours; "laugh" takes 5 * 124 = 620 in all.
        var written = WithEachQuestion(words.Select(w => Group(w.Word, 0, 455, 0, 0, w.Word.Zip(SideBySide(w.Word.Length, gap), (letter, at) =>
            Group($"{letter}", at, 0, gap - 12, gap - 12, new Shape { Color = "#3A6FA8B0", Radius = 26, Border = 6, BorderColor = Color.White }, Later(Text($"{letter}", 90, 0, 0, gap, color: Color.White, weight: 800).With(new PopUp())))))));
        // ClickedRight shows "right" on the tapped card, and this showing is what writes the
        // letter. All cards share the one written row, so it has to be built before this loop.
        foreach (var card in part.cardTransList) card["right"].Add(new WritesLetter { words = written });
        // Here "face" must be a direct child of the node of the part, as SeveralCards looks for it
        // there and not beside a card. Five words give the five looks that Stages asks for; after
        // the last word the part ends.
        return On(Place.Street,
            Scene(part,
            [
                Group("face", 0, 0, World.Width, World.Height, words.Select((w, i) =>
                {
                    // The landscape comes first, so Bear and his things are drawn over it.
                    var look = Group(w.Word, 0, 0, 0, 0, [Landscape(w.Where, 1.3f, 0, 60), .. w.Look]);
                    return i == 0 ? look : Later(look);
                })),
                written,
                FewAtOnce.Of(part.cardTransList, atOnce: 6),
                .. part.cardTransList,
            ]));
    }

    /// <summary>
    /// Lion is made ready for his photos in ten questions, with cards on a washing line. After each
    /// right answer another bird comes, and a last picture closes the part.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("hairdresser", PictureOf("hairdresser")), ("shampoo", PictureOf("shampoo")), ("hair dryer", PictureOf("hair dryer")), ("hairband", PictureOf("hairband")), ("comb", Comb),
            ("scissors", "✂️"), ("mirror", Mirror), ("curls", Curls(14)),
            // Nobody asks for these three.
            ("waitress", Doing("👩🏻‍🍳", Pose.Hold, "🍽️")), ("doctor", Doing("👩🏻‍⚕️", Pose.Hold, "🩺")), ("teacher", Doing("👩🏻‍🏫", Pose.Hold, "📖")),
        ];
        // Today and the birds both use these, so that the birds gather round his head wherever he
        // stands.
        const float x = -715, size = .8f;
        (string Line, string Answer, string Mane, Sprite? With)[] day =
        [
            ("His mane is sticky. He wants foam!", "shampoo", "mane/straight", "🍯"), ("It roars like Lion, but it only makes wind.", "hair dryer", "mane/straight", "💧"),
            ("\"Can you cut my hair, please?\" asks Lion. Snip, snap!", "scissors", "mane/ball", null),
            ("It walks through Lion's hair, from front to back.", "comb", "mane/ball", "🍂"),
            ("It has a yellow bow, and Lion is putting it on.", "hairband", "mane/curls/5", null),
            ("She asks, \"How would you like your hair today?\"", "hairdresser", "mane/curls/5", Band),
            ("There is another lion in it! He copies everything.", "mirror", "mane/curls/14", Band),
            ("Look at Lion's hair! What goes round and round?", "curls", "mane/curls/20", null),
            ("Bubbles in his ears! What is he still full of?", "shampoo", "mane/curls/20", "🫧"),
            ("Click! Birds are sitting on Lion's head. What is their nest made of?", "curls", "mane/curls/20", Bird),
        ];
        // As a tutorial, the part begins with StartTutorial, which only speaks the first line and
        // then moves on. That line is problem 0, for which no card is right.
        var part = new C6_L11_V8 { isTutorial = true };
        // Scenery and cards come back separately, because the scene below puts Lion and his birds
        // between them or behind the cards. Four cards hang on the line at once.
        var answers = StageFor(cards, Staging.WashingLine, atOnce: 4);
        // One entry for each problem, the opening line included, so eleven in all. The numbers are
        // places in cards, and the right answer is not among them. For problem 6 the answer is the
        // hairdresser, number 0, and "8,9,10" puts waitress, doctor and teacher beside her, the
        // only time they are seen. Adding a card in the middle shifts all numbers after it.
        answers.Scenery.Get<FewAtOnce>()!.beside = ["2,7,0", "2,4,6", "1,5,6", "3,4,6", "2,5,6", "2,4,6", "8,9,10", "1,4,5", "2,3,4", "3,4,6", "1,3,4"];
        foreach (var card in answers.Cards) card["wrong"].Add(Pic("🫧", 60, 70, 90));
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.cardTransList = answers.Cards;
        // The opening line has no answer and moves every question on by one: problem 1 belongs to
        // day[0]. C6_L11_V8 allows for it by showing picture questionNum - 1, and its Lacks asks
        // for one picture fewer than there are problems.
        part.problems = [Ask("It's Lion's photo day. Help him to get ready!"), .. day.Select(d => Ask(d.Line, d.Answer))];
        // Pictures 0 to 4 show Lion in the bathroom, 5 to 7 in the garden by day, 8 and 9 in the
        // evening. The ten birds don't come from left to right: i * 3 % 10 + 1 gives 1, 4, 7, 10,
        // 3, 6, 9, 2, 5, 8, each number once, because 3 and 10 have no common divisor. Another
        // count of birds needs a step that fits it. The eight scenes go with the first eight
        // cards.
        var scene = WithCounter(
            On(Place.Bathroom,
                Scene(part,
                [
                    // The photos are taken in the garden.
                    Group("picture", 0, 0, 0, 0, day.Select((d, i) => AsOne(i < 5 ? null : Outside(i < 8 ? Mood.Day : Mood.Evening), Today(d.Mane, d.With))).Select((look, i) => i == 0 ? look : Later(look))),
                    answers.Scenery,
                    // Every right answer brings one more guest to his mane.
                    .. SideBySide(10, 24).Select((angle, i) => Nesting(angle, x, Head(size), 195, .2f).With(answer: i * 3 % 10 + 1)),
                    .. answers.Cards,
                    SeenThen(answers.Cards,
                    [
                        Mirrored([Friend(Hairdresser, -480, Pose.Explain, 1.15f).FacingRight(), LionWith("mane/curls/5", 120, Pose.Think, feels: Feeling.Happy)]),
                        View(Place.Garden, Mood.Day, 1.2f, Bath(0, -230, 1200, LionWith("mane/straight", 0, Pose.Cheer, 1.15f, feels: Feeling.Laughs)), Pic("foam", 0, Head(1.15f) + 60, 580), Pic("foam", -380, -50, 330).Comes(.2f), Pic("foam", 390, -50, 330).Comes(.4f), Pic("rubber-duck", -790, -250, 260)),
                        Blown(LionWith("mane/ball", 360, Pose.Mouth, feels: Feeling.Surprised)),
                        View(Place.Playground, Mood.Day, 1.3f, Friend("mei", -360, Pose.Dance, 1.2f).OnFace(Pic(Band, 0, 0, 0), -.42f, .95f), LionWith("mane/curls/5", 360, Pose.Head, feels: Feeling.Proud).With(Pic(Band, 0, Head(1.1f) + 150, 260))),
                        Nearer(1.8f, 0, LionWith("mane/curls/5", -100, Pose.Stand, 1.55f, feels: Feeling.Content).At(-100, -230), Friend(Hairdresser, 560, Pose.Point, 1.25f, -470).Feels(Feeling.Happy), Pic(Comb, 200, 90, 320).Wobbles(12, .1f).Wobbles(12, .9f), Pic("🍂", -330, 200, 230).Moves(-640, -250, .3f, 1.2f)),
                        Mirrored([Friend(Lion, 120, Pose.Eyes, 1.1f), Friend(Hairdresser, -480, Pose.Point, 1.05f).FacingRight().Feels(Feeling.Happy), Pic(Scissors, -210, 70, 250).Wobbles(20, .1f).Wobbles(20, .6f), Pic(Fur, 680, -200, 480)]),
                        Room(Glass(LionWith("mane/curls/14", 0, Pose.Wave, 1, feels: Feeling.Proud)), LionWith("mane/curls/14", 380, Pose.Wave, feels: Feeling.Proud)),
                        Page(Place.Garden, LionWith("mane/curls/20", 60, Pose.Cheer, feels: Feeling.Laughs), AsOne(SideBySide(5, 36).Select(angle => Nesting(angle, 60, Head(1.1f), 300, .1f))), Friend("mei", -600, Pose.TakeAPhoto, 1.15f)),
                    ], "right"),
                ])),
            part,
            Room(
            [
                LionWith("mane/curls/20", 0, Pose.Cheer, 1.15f, feels: Feeling.Proud),
                .. SideBySide(11, 22).Select((angle, i) => Nesting(angle, 0, Head(1.15f), 330, i * .15f)),
                Friend("mei", -640, Pose.TakeAPhoto, 1.05f),
                Friend(Hairdresser, 640, Pose.Clap),
            ])).Ends("pip", "What a lovely soft nest!");
        return scene;

        // The washing line is there, too.
        static Node Outside(Mood hour) => AsOne(Landscape(new(Place.Garden, hour), 1.2f, 100, 60),
            Plank(-478, 0, 24, 720), Plank(918, 0, 24, 720), Box(220, 344, 1400, 8, 4, Color.White));

        // What he wears or has in his mane is placed relative to him, just above his head. Without
        // such a thing With gets null, and he stands there with his mane alone.
        static Node Today(string mane, Sprite? with) => LionWith(mane, x, Pose.Stand, size).With(with is null ? null : Pic(with, 20, Head(size) + 130, 150));

        // Places a bird on a circle round a head and lets it fly in. The angle is in degrees,
        // counted from straight up towards the right, and at is the delay before it starts.
        static Node Nesting(float angle, float x, float y, float far, float at)
        {
            // Sine goes to x and cosine to y, so that 0 means above the head. With far = 195,
            // angle 0 lands 195 above it and angle 90 lands 195 to its right.
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            // It starts at twice the distance and flies straight inwards for .6 seconds: at angle
            // 90 and far = 195 from x + 390 to x + 195. The angle in the name tells the birds of
            // one circle apart.
            return Named($"bird at {angle}", Pic(Bird, x + sin * far * 2, y + cos * far * 2, 120)).Moves(x + sin * far, y + cos * far, at, .6f);
        }
    }
}

/// <summary>Lies on the mark of a letter, which is then written into the present word.</summary>
public sealed class WritesLetter : Component
{
    /// <summary>
    /// The row of words, whose children are words, then letter boxes, then a hidden text. It has to
    /// be set before the mark is first shown, as OnShown doesn't check for null.
    /// </summary>
    public Node? words;

    /// <summary>
    /// Takes the word that is visible now, in it the first box with the name of the card on which
    /// this mark lies, and shows its text. For the card "e" during "wet" that is the middle box.
    /// Boxes already written are passed over, so a letter that stood twice in a word would fill one
    /// box at a time. With no fitting box nothing happens.
    /// </summary>
    protected override void OnShown() => words!.Children.FirstOrDefault(word => word.Active)?.Children.FirstOrDefault(gap => gap.Name == Node.Parent!.Name && !gap[0].Active)?[0].Show();
}
