/*
 * Builds a lesson of eight scenes in which the letters A to E bring presents, are written, popped,
 * rubbed out, guessed and found. Each scene method makes a part, fills its lists with lines,
 * questions and nodes, and returns the scene that holds those same nodes. They share one table of
 * letters, whose index from 0 to 4 also orders places, visitors and cards. Touches come back to
 * the part with a number, so a node's number must fit its place in the part's lists. The "guest"
 * pictures are registered when the module loads, before a scene can ask for one.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Knock, knock! A, B, C, D and E stand at the door, and each has brought a present.</summary>
public sealed class C1_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A, B, C, D, E", "🍎");

    /// <summary>
    /// One place for each scene, in the order V1 to V8: the living room is the backdrop of V1 and
    /// the party that of V8. Hosts has eight names as well.
    /// </summary>
    public override Place[] Places =>
        [Place.LivingRoom, Place.Playground, Place.Room, Place.Park, Place.Classroom, Place.Garden, Place.Street, Place.Party];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "fox", "pip", "fox", "pip"];

    /// <summary>
    /// Runs once as the module loads. A picture such as "guest A" is drawn from the letter figure
    /// itself, so it changes along with Letter. A name that is not in the table gives index -1 and
    /// so null.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("guest", 512, name =>
        Array.FindIndex(letters, l => l.Letter == name) is >= 0 and var i ? Group("", 0, 0, 500, 500, Letter(i, 0, 1.2f, y: -245)) : null);

    /// <summary>
    /// The order counts: V1 has fixed indices for cat, dog and egg, V3 lists its visitors in this
    /// order, and V4 to V8 use bare numbers. Picture may be only a head, and Whole turns it into
    /// the full animal.
    /// </summary>
    static readonly (string Letter, string Word, Sprite Picture, Color Colour, string Voice)[] letters =
    [
        ("A", "apple", "🍎", Color.Red, "mouse"), ("B", "ball", "⚽", Color.Blue, "bear"), ("C", "cat", "🐱", Color.Orange, "rabbit"),
        ("D", "dog", "🐶", Color.Green, "panda"), ("E", "egg", "🥚", Color.Purple, "mei"),
    ];

    /// <summary>On the ground stands more than a head.</summary>
    static Sprite Whole(Sprite picture) => picture.Name switch { "🐱" => "🐈", "🐶" => "white dog", _ => picture };

    /// <summary>
    /// With brings the letter holds its present, otherwise it gets null and comes with nothing. The
    /// present is the table's picture as it is, not the one from Whole.
    /// </summary>
    static Node Letter(int i, float x, float size = 1, bool brings = false, float y = Ground) => LetterFriends.Letter(
        letters[i].Letter,
        x,
        letters[i].Colour,
        size,
        brings ? letters[i].Picture : null,
        y);

    /// <summary>
    /// Seven steps run side by side: the knocking, five guests and the thanks. Lines, voices,
    /// phrases and items each have seven entries in that order.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L19_V1();
        // Each step keeps its sentences apart, since Tell wants them joined and Paced wants them
        // one by one. Both read this array, so the voice and the shown words stay the same.
        string[][] lines =
        [
            ["Knock, knock!", "Who is at the door?"],
            .. letters.Select(l => new[] { $"Hello! I'm {l.Letter}.", $"{l.Letter} is for {l.Word}." }),
            ["Five letters, and five presents!", "Thank you, A, B, C, D and E!"],
        ];
        // Read by the line's index below, so it needs at least as many names as there are lines,
        // or building the scene throws.
        string[] who = ["pip", .. letters.Select(l => l.Voice), "pip"];
        Tell(part, [.. lines.Select((l, i) => (who[i], string.Join(" ", l)))]);
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        // Indices into letters, not into itemsList, where the door comes first and each guest is
        // one further on.
        const int cat = 2, dog = 3, egg = 4;
        // The places are 248 apart, from -530 for A to 462 for E. The cat first goes to -94,
        // beside its own C at -34, and then to -282, which is B's place.
        static float PlaceOf(int i) => -530 + i * 248;
        // They come in through the door, jump to their places and stay.
        Node Guest(int i) => Later(Group("guest", 0, 0, 0, 0,
            Letter(i, -770, .82f, brings: i is not (cat or dog or egg)).Moves(PlaceOf(i) - 80, -120, .2f, .7f).Moves(PlaceOf(i), Ground, .9f, .4f).Sounds("fx:bounce", 1.2f),
            // The cat jumps onto B's head, and the dog runs in by itself.
            i == cat ? Pic("🐈", -700, -190, 190).Moves(PlaceOf(cat) - 60, 40, .3f, .8f).Moves(PlaceOf(1), 50, 2.2f, .5f).Sounds("fx:pop", 2.7f) : null,
            i == dog ? Pic("white dog", -900, -290, 170).Moves(PlaceOf(dog) + 55, -290, 1.1f, 1.4f) : null));
        // The door is item 0, the guests are 1 to 5 and the thanks are 6. Only the door is there
        // from the start, and the others are wrapped in Later.
        part.itemsList =
        [
            Group("door", 0, 0, 0, 0,
                Pic("👊🏻", -690, 60, 130).Moves(-640, 60, .3f, .12f).Moves(-690, 60, .45f, .12f).Moves(-640, 60, .7f, .12f).Leaves(1.1f).Sounds("fx:knock", .3f)),
            .. letters.Select((_, i) => Guest(i)),
            Later(Group("thanks", 0, 0, 0, 0, Big("🎈", -420, 350, 190).Comes(.4f), Big("🎈", 420, 350, 190).Comes(.8f))),
        ];
        // In the end something looks out of E's egg.
        part.itemsList[egg + 1].Add(Pic("🥚", -690, -215, 130).Moves(PlaceOf(egg) - 5, 0, .2f, .7f).Moves(PlaceOf(egg) + 75, -215, .9f, .4f));
        // The chick belongs to the thanks, the last item. It comes at 537, just where the egg from
        // E's item came to rest, and at 2.6 it steps 45 to the side.
        part.itemsList[^1].Add(Pic("🐣", PlaceOf(egg) + 75, -195, 190).Comes(1.4f).Moves(PlaceOf(egg) + 120, -195, 2.6f, .5f).Sounds("fx:pop", 1.4f));
        // The door stands before the items in the list, so the guests pass in front of it. They
        // set out at -770, close to its middle at -790. The mask keeps the hills inside the
        // opening.
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            new Node("open door")
            {
                Position = new(-790, Ground),
                Size = new(300, 620),
                Pivot = new(.5f, 0),
                With =
                {
                    new Shape { Color = "#9B6A43", Radius = 24 },
                    Group("outside", 0, -8, 250, 580, new Mask { Radius = 14 }, new Node("view") { With = { new Backdrop(Place.Hills) } }.Fill()),
                },
            },
            Friend("pip", 810, Pose.Clap, .85f),
            .. part.itemsList,
        ]);
    }

    /// <summary>
    /// Two things share this scene: a film with one shot a letter, and a playground where each
    /// letter says hello when touched.
    /// </summary>
    public Node V2()
    {
        var part = new C1_L19_V2 { moveState = 2, mainAudioSource = new Speaker() };
        // The first entry is only a place for the sun, so that the letters' clips are 1 to 5, as
        // in itemsList and in what ClickItem gets.
        Tell(part, [("pip", ""), .. letters.Select(l => (l.Voice, $"Hi! I'm {l.Letter}!"))]);
        part.clipList[0] = null;
        part.itemsList = [Big("🌞", 0, 350, 230), .. letters.Select((l, i) =>
        {
            // The letters stand in a zigzag: A at -720, -300, B at -360, -130, and so on up to E
            // at 720.
            var letter = Letter(i, -720 + i * 360, 1.05f, y: i % 2 == 0 ? -300 : -130);
            // The bubble and the present are children of the letter, so their places count from it
            // and they go where it goes.
            letter.Add(Later("Hi",
                AsOne(
                    new PopUp(),
                    Panel("bubble", 40, 285, 210, 130, Color.White, Text("Hi!", 80, 0, 0, 200, 120, weight: 800)),
                    Pic(Whole(l.Picture), 150, -80, 230))));
            // One is added because the sun is item 0. Touching A sends 1, and that is A in both
            // the clips and the items.
            return letter.Calls(part.ClickItem, i + 1);
        })];
        // The film is about what the letters sound like.
        var scene = SmallFilm.Cinema(part,
        [
            .. letters.Select((l, i) => (
                new[] { (l.Voice, $"{l.Letter}! {l.Letter.ToLowerInvariant()}, {l.Letter.ToLowerInvariant()}, {l.Word}!") },
                Page(Shots[i], Letter(i, -1300, 1.5f).Moves(-330, Ground, 0, .8f), Big(Whole(l.Picture), 380, -40, 480).Comes(1).Moves(380, 110, 2.1f, .25f).Moves(380, -40, 2.35f, .25f).Moves(380, 60, 2.6f, .2f).Moves(380, -40, 2.8f, .2f),
                l.Word == "egg" ? Big("🐣", 380, -40, 500).Comes(3.1f) : null))),
        ]);
        // The film is found by its name in the finished scene, so Cinema has to come first. It is
        // then put 1100 up from the middle.
        part.rawImage = scene["film"];
        part.rawImage.Position = new(0, 1100);
        // The sun and the letters live inside this panel, so it shows or hides them together. It
        // is added after the film and lies over it.
        part.mainPanel = scene.Add(Later(new Node("playground") { With = { new Backdrop(Place.Playground), part.itemsList } }.Fill()));
        // The speaker was made with the part, but it needs a node in the scene to belong to.
        scene.Add(Group("voices", 0, 0, 0, 0, part.mainAudioSource));
        return scene;
    }

    /// <summary>
    /// Read by the letter's index, so there must be a place for each letter. A sixth letter without
    /// a sixth place would throw.
    /// </summary>
    static Place[] Shots => [Place.Garden, Place.Playground, Place.LivingRoom, Place.Park, Place.Hills];

    /// <summary>
    /// A is first shown on a board and then written, the others are only written. That makes six
    /// pages and six lines.
    /// </summary>
    public Node V3()
    {
        var part = new C1_L19_V3 { clipOneTwoThree = Spoken("One, two, three.") };
        string[][] lines =
        [
            ["This is A.", "Look! I write it with three lines."],
            ["Now you write A!", "One, two, three."],
            .. letters.Skip(1).Select(l => new[] { $"This is {l.Letter}.", $"Write {l.Letter} for the {l.Word}." }),
        ];
        Tell(part, [.. lines.Select(l => string.Join(" ", l))]);
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        // Each has a use for the letter's thing.
        Node[] visitors =
        [
            Friend("mouse", 760, Pose.Eat, .9f, holds: "🍎"),
            Friend("bear", 760, Pose.Throw, .8f, holds: "⚽"),
            Friend("rabbit", 760, Pose.Hold, .85f, holds: "🐈").Feels(Feeling.Happy),
            Friend("panda", 1150, Pose.Run, .8f).AtIt().Moves(700, Ground, .1f, 1.2f),
            Friend("mei", 760, Pose.Hold, .85f, holds: "🥚").Feels(Feeling.Surprised),
        ];
        var model = Later(Group("model", 0, 0, 700, 620,
            new Node("letter") { With = { new LetterGuide { Text = "A", Pace = 40, Tint = "#4F9677", Ink = Color.White } } }.Fill()));
        // The model takes place 0, so the visitor of letter i is item i + 1. This has to be set
        // before the pages are made, because they read their visitor from it.
        part.itemsList = [model, .. visitors];
        // ToArray makes the pages now. Each gets its letter's visitor and its picture as a whole
        // animal, not a head.
        var pages = letters.Select((l, i) => part.Paper(Place.Room,
            l.Letter, $"Well done! {l.Letter} is for {l.Word}.",
            part.itemsList[i + 1],
            Pic(Whole(l.Picture), 510, 290, 270))).ToArray();
        var scene = Scene(part,
        [
            Page(Place.Room,
                Host(),
                Panel("board", 60, 90, 900, 780, "#C08552", Panel("surface", 0, 0, 840, 720, "#2F7D5C", model)),
                Letter(0, 715, 1.15f, brings: true)),
            .. pages,
        ]);
        // The canvas is added after the pages, so it lies over them and can be drawn on. It starts
        // hidden.
        part.mouseDraw = scene.Add(Canvas(Color.Orange, 16)).Get<MouseDraw>();
        part.mouseDraw!.Node.Hide();
        return scene;
    }

    /// <summary>
    /// Ten balloons: the first five hold letters, the other five their presents. A popped balloon
    /// lets its thing fall to the grass, present beside letter.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L19_V4 { startupAnimationType = 1, pin = Pin() };
        // The letters' order and that of their presents.
        int[] order = [1, 4, 0, 3, 2];
        // The letters are asked in order and the presents backwards, so C is followed at once by
        // the cat and B's ball comes last.
        part.problems =
        [
            .. order.Select(i => Ask($"Pop the letter {letters[i].Letter}!")),
            .. order.Reverse().Select(i => Ask($"{letters[i].Letter} is for {letters[i].Word}. Pop the {letters[i].Word}!")),
        ];
        // The same two runs as in the questions, so balloon q is the answer to question q.
        // Changing one without the other would mix them up.
        part.itemsList = [.. order.Concat(order.Reverse()).Select((letter, q) =>
        {
            // Three and ten share no divisor, so q * 3 % 10 gives each of the ten places once and
            // neighbours in the questions hang apart. Question 2 gets place 6, which is row 1,
            // column 1.
            var (row, column) = Math.DivRem(q * 3 % 10, 5);
            var (x, y, look) = (-690 + column * 345 + row * 60 - 30, 285 - row * 265, letters[letter]);
            // Only a letter's balloon has the letter's own colour. The presents are all in yellow
            // ones, so colour gives no hint there.
            var skin = Balloons.Full(q < 5 ? look.Colour : Color.Yellow, 0, 0, 205);
            var inside = q < 5 ? Text(look.Letter, 120, 0, 5, 160, 180, Color.White, weight: 800) : Pic(look.Picture, 0, 5, 128);
            // The letter lands on the grass, and later its present beside it.
            var lands = -680 + letter * 330;
            // The thing is a child of the balloon, so its goal is counted from there and x and y
            // are taken off. A's balloon hangs at -315, 20 and A lands at -680, -235, which makes
            // a move to -365, -255.
            var falls = Later(q < 5
                ? Pic($"guest {look.Letter}", 0, 0, 250).Moves(lands - x, -235 - y, .1f, .5f).Sounds("fx:bounce", .6f)
                : Pic(Whole(look.Picture), 0, 0, 150).Moves(lands + 140 - x, -280 - y, .1f, .5f).Sounds("fx:bounce", .6f));
            // Otherwise what lies on the grass could catch touches, though it belongs to a balloon
            // that has been popped.
            falls.Touchable = false;
            // The clear shape gives the group its size without being seen. The burst ties the skin
            // and the falling thing together through ComesAlive, and q tells ClickItem which
            // balloon it was.
            return Group($"balloon {q}", x, y, 205, 255, new Shape { Color = Color.Clear },
                Named("Normal", AsOne(skin)),
                Named("Number", AsOne(inside)),
                falls,
                Later("Touch", Pic("💥", 0, 0, 230, new ComesAlive { Waits = skin, Does = falls }, new ComesAlive { Waits = inside })))
                .Calls(part.ClickItem, q);
        })];
        return Scene(part, new Backdrop(Place.Park), Group("balloons", 0, 1100, World.Width, World.Height, part.itemsList), part.pin);
    }

    /// <summary>
    /// Each letter is on the board twice in two colours, so only colour and letter together name
    /// one of them.
    /// </summary>
    public Node V5()
    {
        var part = new C1_L19_V5();
        (int Letter, string Name, Color Colour)[] chalk =
        [
            (1, "blue", Color.Blue.Lighter(.3f)),
            (0, "red", "#FF7A85"),
            (3, "yellow", Color.Yellow),
            (2, "blue", Color.Blue.Lighter(.3f)),
            (4, "red", "#FF7A85"),
            (0, "yellow", Color.Yellow),
            (2, "red", "#FF7A85"),
            (4, "blue", Color.Blue.Lighter(.3f)),
            (1, "yellow", Color.Yellow),
            (3, "red", "#FF7A85"),
        ];
        // The colour's name is spoken and the Color is drawn, and nothing joins them but the row
        // in chalk. They must be changed as a pair.
        part.problems = [.. chalk.Select(c => Ask($"Rub out the {c.Name} {letters[c.Letter].Letter}."))];
        // Behind each letter is what it is for.
        Node[] behind = [.. chalk.Select((c, q) => Later(Big(Whole(letters[c.Letter].Picture), PlaceOf(q).X, PlaceOf(q).Y, 215)))];
        // Letter q, question q and picture behind[q] belong together. The puff waits for the
        // letter and has that picture as what it does next.
        part.itemsList = [.. chalk.Select((c, q) =>
        {
            // The tilt goes round in fours: -12, -4, 4 and 12 for q from 0 to 3, and then from the
            // start again.
            var letter = Text(letters[c.Letter].Letter, 250, 0, 0, 280, 300, c.Colour, weight: 800).Turned(q * 5 % 4 * 8 - 12);
            return Group($"letter {q}", PlaceOf(q).X, PlaceOf(q).Y, 280, 300, new Shape { Color = Color.Clear },
                letter,
                Later(Pic("💨", 0, 0, 280, new Springy(), new ComesAlive { Waits = letter, Does = behind[q] }))).Calls(part.ClickItem, q);
        })];
        part.eraser = Sponge.Wet();
        // The animator is taken from the sponge's own node, so the sponge has to be made first.
        part.animator = part.eraser.Get<Animator>();
        var title = Group("opening", 0, 40, 1200, 700,
            Panel("sign", 0, 0, 1100, 560, "#2F7D5C", Pic("🧽", 0, 0, 330), Text("A B C", 170, 0, 180, 900, 200, Color.White, weight: 800)));
        // The sign begins at a tenth of its size.
        title.Zoom = .1f;
        // The order is what lies over what: the board, the pictures, the chalk letters on top of
        // them, then the sponge and last the sign for a wrong answer.
        return Scene(part, new Backdrop(Place.Classroom), title,
            Later(Group("game", 0, 0, World.Width, World.Height,
            [
                .. Sponge.Onlookers(390, "fox", "pip", "bear"),
                Panel("board", 0, 25, 1780, 730, "#C08552", Panel("surface", 0, 0, 1720, 670, "#2F7D5C")),
                .. behind,
                .. part.itemsList,
                part.eraser,
                part.wrongSign = WrongSign(170),
            ])));

        static Vector2 PlaceOf(int q)
        {
            // Seven and ten share no divisor, so no two letters get the same place. Question 1
            // gets place 7, row 1 and column 2, which is 0, -155. Odd columns sit 30 higher than
            // even ones.
            var (row, column) = Math.DivRem(q * 7 % 10, 5);
            return new(-660 + column * 330, 180 - row * 320 + column % 2 * 30 - 15);
        }
    }

    /// <summary>
    /// By the letters in the table the answers run yes, no, yes, no, yes, no, yes. A new letter or
    /// a new line can turn one of them round.
    /// </summary>
    public Node V6()
    {
        var part = new C1_L19_V6 { clipRight = Spoken("You are right."), clipNo = Spoken("No, it isn't!") };
        // Of each letter only a part is seen, until it jumps out.
        (string Line, int Letter, Node Hidden, Node[] Behind)[] questions =
        [
            ("Who is behind the tree? Is it an A?", 0, Hidden(0, -250, 1.4f), [Pic("🌳", 20, 0, 680)]),
            ("Two legs in the bush! Is it a B?", 3, Hidden(3, -60, 1.2f, -190).Turned(180), [Pic("bush", -60, -130, 620)]),
            ("It hides behind Fox. Is it a C?", 2, Hidden(2, -230, 1.35f), [Friend("fox", -20, Pose.Stand, 1.4f).Feels(Feeling.Laughs)]),
            ("It's on the roof. Is it an E?", 0, Hidden(0, 20, .95f, 70), [Pic("🏠", -60, -90, 600)]),
            ("It's under the basket. Is it a D?", 3,
                Hidden(3, -60, 1.05f),
                [Group("basket", -60, -35, 640, 340, new Mask(), Pic("🧺", 0, -140, 640).Turned(180))]),
            ("Shh! It's asleep. Is it a C?", 4,
                Hidden(4, 30, 1.15f, -420).Turned(90),
                [
                    Flat("blanket", 105, -200, 330, 360, "#FFB3C7", 60),
                    Flat("stripe", 60, -200, 50, 360, "#FFFFFF90", 0),
                    Flat("stripe", 170, -200, 50, 360, "#FFFFFF90", 0),
                    Lid(-142),
                    Lid(-224),
                ]),
            ("It's in the flowers. Is it an E?", 4,
                Hidden(4, -60, 1.25f),
                [.. SideBySide(5, 150).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", x - 60, -170, 290))]),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Line))];
        // For the sleeping E only: a lid in a lighter shade of E's purple, with a line of ink
        // across it for a closed eye.
        static Node Lid(float y) => Pill("lid", -89, y, 88, 88, Color.Purple.Lighter(.2f), Flat("line", 14, 0, 10, 58, Color.Ink, 5));
        // The picture grows with size and is lifted along with it, so the letter keeps standing at
        // y. With 1.4 it is 582.4 large and its place is 280 above y.
        static Node Hidden(int letter, float x, float size, float y = Ground) => Pic(
            $"guest {letters[letter].Letter}",
            x, y + 200 * size, 416 * size);
        static Node Answer(string name, Sprite sign, Color colour, float y) => Group(name, 660, y, 420, 230,
            new Shape { Color = colour.Lighter(.15f), Bottom = colour, Radius = 80, Lip = 16, Shadow = 10 },
            RightMark(420, 230),
            Pic(sign, -105, 8, 135),
            Text(name, 100, 70, 8, 240, 170, Color.White, weight: 800));
        // ClickYesNoBtn gets 0 for yes and 1 for no, the same as the buttons' places in this list.
        part.itemsList =
        [
            Answer("Yes", "👍", Color.Green, 240).Calls(part.ClickYesNoBtn, 0),
            Answer("No", "👎", Color.Red, -50).Calls(part.ClickYesNoBtn, 1),
        ];
        // Each question has its own group at 0, 0, so the places in the table are those of the
        // garden. The hidden letter comes first, what covers it next, and the found letter last,
        // in front of both.
        return Scene(part,
        [
            new Backdrop(Place.Garden),
            Host(),
            Group("pictures", 0, 0, World.Width, World.Height, questions.Select((q, i) => Later(Group($"guest {i}", 0, 0, 0, 0,
                [Named("hidden", q.Hidden), .. q.Behind, Later("found", Letter(q.Letter, -60, 1.5f).With(new PopUp()))])))),
            .. part.itemsList,
            part.wrongSign = WrongSign(180),
        ]);
    }

    public Node V7()
    {
        var part = new C1_L19_V7 { isTutorial = true };
        part.cards = [.. letters.Select(l => new Card
        {
            _identifier = l.Word,
            _sprite = l.Picture,
            _rightdescription = $"Yes! {l.Letter} is for {l.Word}.",
            _rightaudio = Spoken($"Yes! {l.Letter} is for {l.Word}."),
            _wrongdescription = $"No, {l.Letter} is for {l.Word}.",
            _wrongaudio = Spoken($"No, {l.Letter} is for {l.Word}."),
        })];
        // The letters wait in the street, and what they are for is up there.
        static float PlaceOf(int i) => -400 + i * 275;
        // The caller says only how the picture moves. The cat passes stays: false because it is
        // asked for twice, in the first and the last question, and so it becomes a Playing and not
        // a Spot.
        Node Comes(int i, float x, float y, float size, Func<Node, Node> comes, bool stays = true)
        {
            var picture = Whole(letters[i].Picture);
            return stays ? Spot($"card {i}", picture, x, y, size, comes) : Playing($"card {i}", picture, x, y, size, comes);
        }
        // In the order of letters, so that card i goes to letter i. The ball flies up to 330 first
        // and then drops to -270, clear of the wall it lay on.
        part.cardTransList =
        [
            Comes(0, -330, 215, 170, apple => apple.Moves(PlaceOf(0) + 70, -260, .1f, .6f).Sounds("fx:bounce", .7f)),
            Comes(1, 270, 170, 160,
                ball => ball.Moves(PlaceOf(1) + 80, 330, .1f, .4f).Moves(PlaceOf(1) + 80, -270, .5f, .4f).Sounds("fx:bounce", .9f)),
            Comes(2, 60, 185, 200, cat => cat.Moves(PlaceOf(2), 260, .1f, .3f).Moves(PlaceOf(2), -10, .4f, .3f).Sounds("fx:pop", .7f), stays: false),
            Comes(3, 480, 180, 200, dog => dog.Moves(PlaceOf(3) + 60, 270, .1f, .3f).Moves(PlaceOf(3) + 90, -270, .4f, .4f)),
            Comes(4, 800, 265, 140, egg => AsOne(
                egg.Moves(PlaceOf(4) + 60, -275, .1f, .5f).Leaves(1.1f),
                Pic("🐣", PlaceOf(4) + 60, -265, 190).Comes(1.1f).Sounds("fx:pop", 1.1f))),
        ];
        // Six questions for five cards, with C at both ends. The first entry must fit firstObj
        // below.
        int[] asked = [2, 1, 4, 0, 3, 2];
        part.problems = [.. asked.Select((i, q) => Ask(
            q == 0 ? $"Look! Here is {letters[i].Letter}. {letters[i].Letter} is for {letters[i].Word}." : $"What begins with {letters[i].Letter}?",
            letters[i].Word))];
        part.firstObj = part.cardTransList[2];
        // Trees, nest and wall come before the cards, so the things sit in front of them: the
        // apple in the left tree, the egg in the nest, the ball, cat and dog on the wall.
        return Scene(part,
        [
            new Backdrop(Place.Street),
            Pic("🌳", -330, 110, 560),
            Pic("🌳", 800, 90, 560),
            Pic("🪹", 800, 190, 210),
            Flat("wall", 270, -30, 700, 250, "#E9A87E", 18),
            Flat("top of the wall", 270, 92, 740, 34, "#C9825A", 14),
            Host(),
            .. letters.Select((_, i) => Letter(i, PlaceOf(i), .6f)),
            .. part.cardTransList,
            part.cursorObj = Later(Finger()),
        ]).Calm();
    }

    // Everybody plays hide and seek, and the presents play along.
    public Node V8()
    {
        // Half of it is seen behind something, and then it jumps out.
        static Node Hides(int i, float x, float y, float down, Func<Node> behind)
        {
            // A new node at each call, because the guest is needed twice: once half hidden and
            // once jumping out.
            Node Guest() => Pic($"guest {letters[i].Letter}", x, y, 270);
            // While hiding, the guest comes before its cover in the list, and afterwards behind
            // it, so it ends up in front. A goes from 10 up to 140 and then down to -175. C has a
            // down of -60 and so ends at 150, above where it hid.
            return Spot(letters[i].Letter, x, y + 15, 230, 230,
                AsOne(Guest(), behind()),
                behind(), Guest().Moves(x, y + 130, 0, .25f).Moves(x, y - down, .25f, .3f).Sounds("fx:bounce", .5f));
        }

        // The second text of a question is the name of the Spot to be touched, a letter or a word.
        // There are ten of each and every Spot is asked for once, so a renamed Spot needs its
        // question changed too.
        return Closing(new CardQuizPart().LooksFor(Place.Party,
            [Host(), Table(90, Ground, 440, 210)],
            [
                Hides(0, -325, 10, 185, () => Pic("🪴", -325, -165, 350)),
                Hides(3, 70, 235, 60, () => Pic("curtains", -70, 225, 330)),
                Hides(4, 330, 300, 60, () => AsOne(Pic("🎈", 245, 215, 190), Pic("🎈", 415, 215, 190), Pic("🎈", 330, 190, 190))),
                Hides(2, 510, 90, -60, () => Pic("armchair", 510, -110, 420)),
                Hides(1, 810, 10, 190, () => Pic("🎁", 810, -170, 330)),
                Spot("cat", 510, -110, 190, 190, Pic("🐈", 510, -110, 210), Pic("🐈", 510, -110, 210).Bobs(0, 190, .1f).Bobs(0, 90, .8f)),
                Spot("apple", -20, -40, 170, 180, Pic("🍎", -20, -45, 180), Pic("🍎", -20, -45, 180).Bobs(0, 100, .1f).Wobbles(20, .1f)),
                Spot("egg", 190, -45, 170, 180, Pic("🥚", 190, -45, 170),
                    Pic("🥚", 190, -45, 170).Wobbles(14, .1f).Leaves(.7f), Pic("🐣", 190, -40, 220).Comes(.7f).Sounds("fx:pop", .7f)),
                Spot("ball", 90, -270, 150, 150, Pic("⚽", 90, -270, 150),
                    Pic("⚽", 90, -270, 150).Moves(600, -60, .1f, .4f).Moves(1150, -270, .5f, .5f).Turns(-720, .1f, .9f).Sounds("fx:bounce", .1f)),
                Spot("dog", 650, -260, 190, 180, Pic("white dog", 650, -255, 200),
                    Pic("white dog", 650, -255, 200).Bobs(-150, 0, .1f, .4f).Bobs(0, 60, .9f, .2f)),
            ],
            ("A has a red present for you.", "apple"),
            ("b, b, ball! Touch the B.", "B"),
            ("C has a present. Meow!", "cat"),
            ("Apple, apple! Where is the A?", "A"),
            ("E has a present. Crack!", "egg"),
            ("D walks the dog. Find the D!", "D"),
            ("B has a present. Kick it!", "ball"),
            ("Meow, meow! Where is the C?", "C"),
            ("D has a present. Woof!", "dog"),
            ("Our last guest is E. Hello!", "E")), Grows.Cake).Bare();
    }
}
