/*
 * Builds the eight activities of a lesson on the letters F to J, from a shop with a list to a
 * market where the letters come down from the sky. Nearly all of it hangs on the words array: its
 * order decides which colour, sentence, picture and page belong together. V1, V3 and V5 fill a
 * part with nodes and data and pass it to Scene, after which the part runs the activity and calls
 * back through Done or card taps. V2, V4, V6, V7 and V8 describe their pages or spots and leave
 * the running to shared builders. Small helpers such as Runaway and ComesDown make the moving
 * pieces.
 */
namespace Kestova.Camps;

/// <summary>Fox goes shopping, and his list has only first letters: F, G, I, J. Horse has to guess.</summary>
public sealed class C1_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("F, G, H, I, J", "🐟");

    /// <summary>
    /// Eight entries, as many as in Hosts and as there are methods from V1 to V8. A place may stand
    /// here more than once.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Shop,
        Place.Market,
        Place.Classroom,
        Place.Street,
        Place.Shop,
        Place.Beach,
        Place.Beach,
        Place.Market,
    ];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "fox", "pip", "fox", "fox"];

    /// <summary>
    /// The same string names the speaker in Tell and Speaks and picks the picture in Friend and
    /// Pic. Use the constant for all of them, or the lines may lose the one who says them.
    /// </summary>
    const string horse = "🐎";

    /// <summary>
    /// Keep the order f, g, h, i, j: colours, retold sentences and pages are matched by position,
    /// and V3 finds a picture by its place in "fghij". The text must not be empty, as its first
    /// character gives the letter.
    /// </summary>
    static readonly Word[] words =
    [
        new("fish", "🐟", "F, f, fish! Fox likes fish.", "It swims in the river."),
        new("grapes", "🍇", "G, g, grapes! Small and purple.", "They are round and purple."),
        new("horse", horse, "H, h, horse! He carries my bag.", "He has four legs."),
        new("ice cream", "🍦", "I like ice cream. Brr!", "Brr! It's so cold!"),
        new("juice", "🧃", "J, j, juice! One for you.", "You drink it."),
    ];

    /// <summary>
    /// "ice cream" gives "I". The invariant form matters for i, which a Turkish culture would turn
    /// into a dotted capital.
    /// </summary>
    static string LetterOf(Word word) => $"{char.ToUpperInvariant(word.Text[0])}";

    static string Is(Word word) => $"{LetterOf(word)} is for {word.Text}.";

    /// <summary>
    /// Same order as the words, so F is blue and J is green. V3 looks them up through "FGHIJ".
    /// </summary>
    static readonly Color[] colours = [Color.Blue, Color.Purple, "#B9744A", Color.Orange, Color.Green];

    /// <summary>What Fox has written down. It reaches to the floor.</summary>
    static Node List(float x, float y) => Panel("list", x, y, 300, 800, "#FFFBF0",
        words.Select((word, i) => Text(LetterOf(word), 140, 0, 300 - i * 150, 260, 160, colours[i], weight: 800)));

    public Node V1()
    {
        var part = new C1_L20_V1();
        Tell(part,
            ("fox", "Here is my list, Horse! Guess!"),
            (horse, "F! Do you want a frog?"),
            (horse, "G! Do you want your grandma?"),
            (horse, "H! Do you want me?"),
            (horse, "I! Do you want some ice?"),
            (horse, "J! Do you want Jun?"));
        // Stands in the shop until the board opens; Previous brings it back when the board is
        // hidden.
        part.study = Group("shop", 0, 0, World.Width, World.Height, List(330, 50));
        // In the order of Horse's five lines above, F to J.
        Sprite[] guesses = ["🐸", Role.Of("grandma").Head, horse, "🧊", Role.Of("jun").Head];
        // The leading null is for section 0, which has no guess. The group has no size, so its
        // pieces are placed around (340, 20): two small circles, 44 and then 70 wide, lead up from
        // the lower left to the thought.
        part.guesses = [null, .. guesses.Select(guess => Later(Group("guess", 340, 20, 0, 0,
            Pill("tail", -235, -150, 44, 44, Color.White),
            Pill("tail", -190, -105, 70, 70, Color.White),
            Pill("thought", 0, 0, 350, 330, Color.White, new Springy(), Pic(guess, 0, 0, 230)))))];
        // One page for each word at its section number, so fish is 1. Next shows itemsList[1]
        // itself when it leaves section 0.
        part.itemsList = [null, .. words.Select(word =>
        {
            // What Fox really wants jumps onto the board when its letter is written.
            var thing = Later(Panel("thing", 340, 20, 380, 380, Color.White, Pic(word.Picture, 0, 0, 300)));
            var letter = ToWrite(LetterOf(word), Is(word), thing);
            (letter.Get<LetterGuide>()!.Tint, letter.Get<LetterGuide>()!.Ink) = ("#5AA585", Color.White);
            // Runs when the letter is finished. Bring takes the panel's resting place (340, 20),
            // starts it at (-660, -230) and moves it back, so a new place set here needs no change
            // there.
            letter.Get<LetterGuide>()!.Done.Add(part.Bring, thing);
            return Later(Group(word.Text, 0, 0, 1120, 720, Group("lines", -230, 0, 640, 700, new Paper(), letter), thing));
        })];
        var canvas = Canvas(Color.White, 14);
        (part.mouseDraw = canvas.Get<MouseDraw>()!).Enabled = false;
        // The green surface is 60 smaller than the wood each way, which leaves a rim of 30. Both
        // slices drop the null of section 0.
        part.board = Later(Panel("board", 315, 85, 1200, 810, "#C08552",
            Panel("surface", 0, 0, 1140, 750, "#2F7D5C", [.. part.itemsList[1..].Select(i => i!), .. part.guesses[1..].Select(g => g!), canvas])));
        // It starts at a fifth of its size, and hidden, so that it can grow when it is opened.
        part.board.Zoom = .2f;
        return Scene(part,
            new Backdrop(Place.Shop),
            part.fox = Friend("fox", -800, holds: "📜"),
            Friend(horse, -500, Pose.Think, 1.05f),
            part.study,
            part.board).Speaks(horse, with: "dad");
    }

    /// <summary>
    /// Five pairs of sentences and five pages, both in the order of the words. A new word needs one
    /// of each.
    /// </summary>
    public Node V2() => TellAndAsk(words.Retold(
        ("F, f, fish! Bear likes fish.", "It swims in the river."),
        ("G, g, grapes! Small and purple.", "They are round and purple."),
        ("H, h, horse! He carries my bag.", "He has four legs."),
        ("I like ice cream. Brr!", "Brr! It's so cold!"),
        ("J, j, juice! One for you.", "You drink it.")), Telling.Photos).ToldOn(
        Page(Place.Market,
            Friend("bear", -110, Pose.Clap, .72f).Feels(Feeling.Hungry).Looks(8),
            Big("🐟", 200, -150, 330).Bobs(0, 70, .3f).Bobs(0, 70, 1)),
        Page(Place.Market,
            Friend("mouse", -130, Pose.PointUp, .85f).Feels(Feeling.Surprised).Looks(8, -4),
            Big("🍇", 180, -90, 430)),
        Page(Place.Market,
            Group("with a bag", 900, -100, 0, 0,
                Pic(horse, 0, 0, 480),
                Pic("🎒", 65, 95, 190)).Moves(70, -100, .1f, 1.6f)),
        Page(Place.Market,
            Friend("rabbit", -110, Pose.Mouth, .72f).Trembles(.3f),
            Big("🍦", 190, -110, 420),
            Pic("❄️", -20, 100, 90).Comes(.6f),
            Pic("❄️", 330, 90, 70).Comes(1)),
        Page(Place.Market,
            Friend("pip", -130, Pose.Drink, .72f, holds: "🧃"),
            Pic("🧃", -20, -130, 150).Moves(190, -120, .3f, 1).Grows(2.5f, .3f, 1)));

    public Node V3()
    {
        // Any value but -1 makes OnStart bring in the scene's first child before the first board
        // is shown; 1 lets it come from above.
        var part = new C1_L20_V3 { startupAnimationType = 1 };
        // Each character is one card: a capital is a letter to read, a small one a picture. The
        // fifth board holds f to j twice, and a and b once.
        string[] boards = ["FGFHJF", "GFIGHG", "HIHFHGHJ", "FIGJHGFJIH", "fghijfghijab", "IJJIIJIJ"];
        // Takes small letters only. Any other character than a, b and f to j gives index -1 and
        // throws, so a new picture needs its own case.
        Sprite Drawn(char letter) => letter switch { 'a' => "🍎", 'b' => "⚽", _ => words["fghij".IndexOf(letter)].Picture };
        // Filled together with cards while the boards are built, one node for each card at the
        // same index. The spread runs the Select at once; left lazy, both lists would still be
        // empty when they are copied into the part.
        var nodes = new List<Node>();
        var cards = new List<Card>();
        part.itemsPanelList = [.. boards.Select((board, b) =>
        {
            // Two rows, with the odd card in the upper one: 6 cards make 3 columns, and 7 would
            // make 4.
            var columns = (board.Length + 1) / 2;
            // Wide boards move closer together: 3 or 4 columns keep 420, 5 get 336 and 6 get 280,
            // so a row never takes more than 1680.
            var step = Math.Min(420, 1680f / columns);
            // On the last board the ice cream comes before the cards, whose coloured shapes cover
            // it until they are rubbed out. The other boards pass null here and have clear shapes.
            return Later(Group($"panel {b}", 0, 25, 1720, 670, [Panel("board", 0, 0, 1800, 730, "#C08552",
                Panel("surface", 0, 0, 1740, 670, "#2F7D5C")), .. Sponge.Onlookers(365,
                "fox",
                "🐴"), b == 5 ? Pic("🍦",
                0,
                0,
                600) : null!, .. board.Select((letter, i) =>
            {
                var isPicture = char.IsLower(letter);
                // The name keeps its case, so the answer "F" means the letter and "f" the fish.
                // Answers in the questions must be written the same way.
                cards.Add(new() { _identifier = $"{letter}", _sprite = isPicture ? Drawn(letter) : null });
                // The 20 is the gap between neighbours. Steps of 420 and 336 both end at 290, and
                // 280 gives 260.
                var size = Math.Min(step - 20, 290);
                // They stand a little crooked, as on every board.
                var node = Group($"{letter} {b} {i}",
                    (i % columns - (columns - 1) / 2f) * step, (i < columns ? 165 : -160) + i % 3 * 20 - 20, size, 300, new Shape
                {
                    Color = b == 5 ? colours["FGHIJ".IndexOf(letter)] : Color.Clear,
                    Radius = 50,
                },
                    RightMark(size, 300),
                    Group("face", 0, 0,
                        size, 300,
                        isPicture ? Named("Image", Pic(Drawn(letter), 0, 0, size * .85f)) : Text($"{letter}",
                            280, 0, 0, size, 300,
                            b == 5 ? Color.White : colours["FGHIJ".IndexOf(letter)].Lighter(.45f),
                            weight: 800)),
                    WrongSign(size * .7f));
                // Must stay in step with the cards.Add above, as the two lists are matched by
                // index.
                nodes.Add(node);
                return node;
            })]));
        })];
        (part.cards, part.cardTransList) = ([.. cards], [.. nodes]);
        (string Line, string Answer, int Board)[] questions =
        [
            ("Rub out every F.", "F", 0), ("Rub out every G.", "G", 1), ("Rub out every H.", "H", 2),
            ("Two Js! Rub them out.", "J", 3),
            ("Rub out every F.", "F", 3),
            ("Now every I.", "I", 3),
            ("Rub out every G.", "G", 3),
            ("And now every H.", "H", 3),
            ("F is for fish. Rub out the fish.", "f", 4),
            ("I is for ice cream. Rub out the ice cream.", "i", 4),
            ("A is for apple. Rub out the apple.", "a", 4),
            ("H is for horse. Rub out the horses.", "h", 4),
            ("J is for juice. Rub out the juice.", "j", 4),
            ("B is for ball. Rub out the ball.", "b", 4),
            ("G is for grapes. Rub out the grapes.", "g", 4),
            ("What is behind the letters? Rub out every J.", "J", 5), ("Rub out every I. Look!", "I", 5),
        ];
        // Problems and counts come from the same list, so they have the same length, which Lacks
        // checks.
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        // Counts the cards that match, with case: F on "FGFHJF" gives 3. ClickedRight ends the
        // question when that many are rubbed out, so the answer has to be on its board at least
        // once; with 0 there would be no right card to tap.
        part.rightAnswersCount = [.. questions.Select(q => boards[q.Board].Count(c => q.Answer[0] == c))];
        part.eraser = Sponge.Wet();
        // The animator sits on the sponge itself. It needs "Effect" for a right tap and "Rotate"
        // for a wrong one, and OnCardClick moves the sponge to the pointer before either is
        // played.
        part.animator = part.eraser.Get<Animator>();
        return Scene(part,
        [
            new Backdrop(Place.Classroom),
            Group("opening", 0, 1100, 900, 700, Friend("fox", -220, Pose.Cheer, holds: "🧽"), Friend("🐎", 260, Pose.Wave, 1.2f)),
            .. part.itemsPanelList,
            part.eraser,
        ]);
    }

    // The bag has a hole, and Fox runs after his things. Horse has a basket on his back, and they all jump into it.
    public Node V4() => new CardQuizPart().LooksFor(Place.Street,
        [
            Friend("fox", -1200, Pose.Run, holds: "🛍️").Walks(-740).Feels(Feeling.Worried),
            Pic("puddle", -390, -275, 350),
            Big("☀️", 150, 370, 230),
            Pic("puddle", 140, -300, 190),
        ],
        [
            Runaway("fish", "🐟", -390, -150, 270, 640, "fx:splash"),
            Runaway("grapes", "🍇", -110, -215, 250, 740),
            Runaway("ice cream", "🍦", 140, -175, 290, 560),
            Runaway("juice", "🧃", 365, -165, 190, 820, "fx:pop", Pic("open-box", 365, -275, 230)),
            // What is in the basket is seen over its edge.
            Spot("horse", 690, -80, 460, 500, Pic(horse, 690, -80, 520), Pic(horse, 690, -80, 520).Bobs(0, 60, .1f, .2f),
            Pic("🧺", 700, 520, 330).Moves(700, 95, .1f, .5f).Sounds("fx:bounce", .5f)),
        ],
        ("H, h, help! Who can carry it all?", "horse"),
        ("Splash! My F jumps away!", "fish"),
        ("Small balls! There goes my G!", "grapes"),
        ("Quick! The sun is on my I!", "ice cream"),
        ("And my J? It's in a box.", "juice"));

    /// <summary>
    /// Jumps in two moves, over the middle at height 400 and then down to the basket at 225; the
    /// second starts at .55, when the first is over. The fish goes from -390 by way of 125 to 640.
    /// Growing by 170 / size makes each thing end 170 wide, so size must not be 0. What it sits in,
    /// such as the box of the juice, is drawn afresh from its name, place and width, so that it
    /// stays when the thing has gone.
    /// </summary>
    static Node Runaway(string name,
        Sprite picture, float x, float y, float size, float to, string sound = "fx:pop", Node? before = null) => Spot(name,
        x, y, size, size,
        AsOne(Pic(picture, x, y, size), before),
        Pic(picture, x, y, size).Moves((x + to) / 2, 400, .1f, .45f).Moves(to, 225, .55f, .4f).Grows(170 / size, .1f, .8f).Sounds(sound, .1f),
        before is null ? null : Pic(before.Name, before.Position.X, before.Position.Y, before.Width));

    public Node V5()
    {
        var part = new C1_L20_V5();
        // The article follows the sound of the letter's name, not the word: "an F", "an H", "an
        // I", but "a G" and "a J". The test expects small first letters.
        string[][] lines = [.. words.Select(w => new[]
        {
            "What letter is it?",
            $"It's {(w.Text[0] is 'f' or 'h' or 'i' ? "an" : "a")} {LetterOf(w)}. Write it!",
        })];
        Tell(part, [.. lines.Select(l => string.Join(" ", l))]);
        // Tell has both sentences joined into one text, while Paced gets them apart, under the
        // same index.
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        // Who comes in takes a bite.
        part.itemsList =
        [
            Friend("mouse", 720, Pose.Eat, 1.1f, holds: "🐟"),
            Friend("rabbit", 720, Pose.Eat, .9f, holds: "🍇"),
            Friend("pip", 660, Pose.RideAHorse, .9f),
            Friend("bear", 720, Pose.Eat, .8f, holds: "🍦"),
            Friend("panda", 720, Pose.Drink, .8f, holds: "🧃"),
        ];
        // One place for each word, by position: the horse is on the farm.
        Place[] places = [Place.Beach, Place.Garden, Place.Farm, Place.Park, Place.Kitchen];
        // The friends above must be set first, because each paper takes its own by index. Horse
        // has a sentence of his own, since he is ridden and not eaten.
        var scene = Scene(part, words.Select((w, i) => part.Paper(places[i], LetterOf(w),
            w.Text == "horse" ? "Look! Pip rides the horse!" : $"Yum! I like {w.Text}!",
            part.itemsList[i],
            Pill("card", 470, 330, 270, 270, Color.White, Pic(w.Picture, 0, 0, 190)))));
        part.mouseDraw = scene.Add(Canvas(colours[0], 16)).Get<MouseDraw>();
        return scene;
    }

    /// <summary>
    /// One sentence for each word, in the order of the words.
    /// </summary>
    public Node V6() => ReadTheCard(words.Retold(
        "The fish jumps into the sea.",
        "The grapes are for Mouse.",
        "The horse runs on the beach.",
        "Ice cream for everybody!",
        "The juice is in the sun."));

    public Node V7()
    {
        // As large as the world and centred on it, so the numbers inside a page are world
        // positions. It has no backdrop of its own.
        static Node Evening(params IEnumerable<IPiece?> with) => Group("page", 0, 0, World.Width, World.Height, with);
        // Five sentences and five pages, again in the order of the words. Times within a page are
        // tied together: the fish starts at 1.2, turns downwards at 1.7 and leaves at 2.1, just
        // when the splash comes. Change one and the others must follow.
        return Shadows(words.Retold(
            "Fish can't walk. Back to the sea!",
            "Ten grapes, and one for Fox!",
            "Horse likes the water.",
            "My ice cream is very small now.",
            "Juice for all! It's evening.")).In(Mood.Evening).ToldOn(
            Evening(
                Friend("fox", -420, Pose.Throw, holds: "🐟").Does(Pose.Cheer, 1.3f),
                Pic("🐟", -200, 60, 260).Comes(1.2f).Moves(320, 230, 1.2f, .5f).Turns(-70, 1.2f, .9f).Moves(620, -110, 1.7f, .4f).Leaves(2.1f),
                Big("💦", 620, -60, 230).Comes(2.1f).Sounds("fx:splash", 2.1f)),
            Evening(
                Friend("pip", -520, Pose.Point),
                Big("🍇", -60, -170, 430),
                Friend("fox", 470, Pose.Stand).Gets("🍇", 1.4f).Does(Pose.Eat, 1.6f).Feels(Feeling.Yummy, 1.6f)),
            Evening(
                Friend("pip", -700, Pose.RideAHorse, 1.25f).Walks(380, .4f),
                Big("💦", 160, -300, 200).Comes(1.8f),
                Big("💦", 600, -300, 230).Comes(2.4f).Sounds("fx:splash", 2.4f)),
            Evening(
                Friend("fox", -420, Pose.Think).Feels(Feeling.Surprised).Feels(Feeling.Sad, 1.8f),
                Figure("🍦", 240, -130, 460).Grows(.3f, .5f, 2).Moves(240, -190, .5f, 2),
                Pic("puddle", 240, -270, 380).Comes(1.2f)),
            Evening(
                Friend("fox", -640, Pose.Drink, holds: "🧃"),
                Friend("pip", -240, Pose.Drink, holds: "🧃"),
                Friend("mouse", 90, Pose.Drink, 1.1f, holds: "🧃"),
                Friend("bear", 460, Pose.Drink, holds: "🧃"),
                Pic(horse, 800, -140, 400))).WithoutCards(Windbreak());
    }

    // Striped cloth between poles in the sand.
    static Node Windbreak() => Group("windbreak", 0, 225, 0, 0,
    [
        .. SideBySide(5, 335).Select((x, i) => Flat("cloth", x, 0, 337, 370, i % 2 == 0 ? "#FFF3D6" : "#FFD0A8", 0)),
        .. SideBySide(6, 335).Select(x => Flat("pole", x, -24, 26, 450, "#A8693C", 13)),
    ]);

    // All is bought, and the letters hang in the sky. Each of them comes down to its thing.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Market,
        [Host(), Table(140, Ground, 620, 200)],
        [
            Spot("fish", -370, -170, 250, 330,
                AsOne(Pic("🐟", -370, -130, 220), Pic("🛁", -370, -240, 300)),
                Pic("🐟", -370, -130, 220).Bobs(0, 270, .1f, .35f).Sounds("fx:splash", .7f),
                Pic("💦", -370, -60, 190).Comes(.1f).Leaves(1.1f),
                Pic("🛁", -370, -240, 300)),
            Spot("grapes", -70, -45, 190, 210, Pic("🍇", -70, -45, 210), Friend("mouse", -70, Pose.Cheer, .62f, -150).Feels(Feeling.Yummy).Moves(-70, -40, .1f, .3f).Moves(-70, -150, 1.5f, .3f).Leaves(1.8f),
            Pic("🍇", -70, -45, 210).Wobbles(12, .4f)),
            Spot("ice cream", 140, -35, 190, 240, Pic("🍦", 140, -35, 230), Pic("puddle", 140, -135, 190).Comes(.8f),
            Pic("🍦", 140, -35, 230).Grows(.7f, .4f, .5f).Moves(140, -70, .4f, .5f)),
            Spot("juice", 345, -50, 190, 210, Pic("🧃", 345, -50, 200), Pic("🧃", 345, -50, 200).Wobbles(16, .1f).Wobbles(16, .8f)),
            Spot("horse", 730, -90, 380, 440, Pic(horse, 730, -100, 450), Pic(horse, 730, -100, 450).Bobs(0, 90, .1f, .25f).Bobs(0, 90, .7f, .25f)),
            ComesDown("J", -330, -80, 345, -245),
            ComesDown("H", -60, -20, 760, 130),
            ComesDown("F", 210, 0, -225, -245),
            ComesDown("I", 480, -60, 150, -245),
            ComesDown("G", 800, -20, -70, -245),
        ],
        ("It's wet, and it swims.", "fish"),
        ("They are purple. Yum!", "grapes"),
        ("Who guesses with Fox?", "horse"),
        ("It's cold. Eat it quickly!", "ice cream"),
        ("Drink it! It isn't milk.", "juice"),
        ("f, f, fish! Find the letter.", "F"),
        ("What letter is it? It's a G.", "G"),
        ("h, h, horse! Where is my letter?", "H"),
        ("I like this letter. It's an I!", "I"),
        ("The last one is for juice.", "J")), Grows.Ship).Calm();

    // Hangs on a balloon, lets go, and lands where it belongs.
    static Node ComesDown(string letter, float x, float lower, float toX, float toY)
    {
        // Common height of the letters, which lower shifts for each: J with -80 hangs at 180 and
        // its balloon at 310.
        const float sky = 260;
        // A function and not a node, because the balloon is needed twice, once still and once
        // flying off. Both start at the same point, so nothing jumps when they change over.
        Node Hanging() => Pic("🎈", x, sky + lower + 130, 150);
        Node Itself() => Pic($"walking letter {letter}", x, sky + lower, 210);
        // The name is the capital letter, which the questions use as their answer and which keeps
        // "F" apart from "fish". The spot sits 40 above the letter so that it takes in the balloon
        // too. The bounce sounds at .9, just before the landing at 1; F ends at (-225, -245),
        // beside the fish.
        return Spot(letter, x, sky + lower + 40, 200, 320,
            AsOne(Hanging(), Itself()),
            Hanging().Moves(x + 60, 800, .1f, 1.2f),
            Itself().Moves(toX, toY, .2f, .8f).Sounds("fx:bounce", .9f));
    }
}
