/*
 * Describes the lesson about animal letters and builds its activities: a story on the branch, a
 * word hunt, a torch search, a song, a dialogue in pictures, a game of sending guests home, a card
 * game and a closing quiz. Each activity is a method that takes no arguments and returns a node
 * tree, with helpers for the branch, the letters and the falling animals. The animals table feeds
 * several of them, by name and also by position, so its order matters. Where a part runs the
 * activity, the method fills in the part's fields with the very nodes it then places in the scene.
 * Motions and sounds are tuned to each other through start times, so moving one usually means
 * moving its neighbours.
 */
namespace Kestova.Camps;

/// <summary>Zarir calls letters from his tree, and the animals come.</summary>
public sealed class C2_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Animal letters", "🐻");

    /// <summary>
    /// Eight places for V1 to V8, in that order; they should agree with the places the methods
    /// themselves use, such as the jungle in V3 and the party in V4.
    /// </summary>
    public override Place[] Places => [Place.Forest, Place.Zoo, Place.Jungle, Place.Party, Place.Forest, Place.Forest, Place.Forest, Place.Zoo];

    public override string[] Hosts => ["zarir", "pip"];

    /// <summary>
    /// The order is part of the story. In V1 an animal's index is also the number of guests already
    /// on the branch, the whale must be last because SkipLast drops it from the spoken list, and V4
    /// picks its singers by index. A new animal also means new checks for 5 in V1 and new places in
    /// V6.
    /// </summary>
    static readonly (string Letter, string Name, Sprite Picture)[] animals =
    [
        ("A", "ant", "🐜"),
        ("B", "bear", "🐻"),
        ("E", "elephant", "🐘"),
        ("G", "goat", "🐐"),
        ("T", "tiger", "🐯"),
        ("W", "whale", "🐳"),
    ];

    /// <summary>Zarir's branch hangs lower, the more animals sit on it.</summary>
    static Node Branch(int guests, float y, params IEnumerable<Node> on)
    {
        // The guests are children of the branch, so they tilt with it and their x and y are
        // measured from its middle.
        var branch = Group("branch", 0, y, 2100, 60,
        [
            new Shape { Color = "#9C6B43", Bottom = "#7A4F2E", Radius = 30, Touchable = false },
            Pic("🌿", -640, 40, 110),
            Pic("🍃", 990, 30, 120),
            .. on,
        ]);
        // Each guest adds .7 degrees: none leaves it level, five give -3.5. Nothing limits the
        // tilt, so many more guests would make it steep.
        branch.Angle = -.7f * guests;
        return branch;
    }

    /// <summary>
    /// The letter takes 78 percent of its panel, so a panel of 250 gets a text of 195. With at left
    /// at 0 the panel comes at once.
    /// </summary>
    static Node Letter(string letter, float x, float y, float size, float at = 0) =>
        Panel("letter", x, y, size, size, Color.White, new Springy(), Text(letter, size * .78f, 0, 0, size, size, Color.Red, weight: 800)).Comes(at);

    /// <summary>
    /// The sitting pictures for V6, made once with the class. The other four animals appear there
    /// as plain emoji.
    /// </summary>
    static readonly Sprite tiger = Doing("🐯", Pose.Sit), bear = Doing("bear", Pose.Sit);

    /// <summary>Bear and the tiger sit on the branch and let their legs hang, the others stand on it.</summary>
    static Node OnTheBranch(int i, float x, float y) => animals[i].Name switch
    {
        "bear" => Friend("bear", x, Pose.Sit, .52f, y - 76),
        "tiger" => Friend("🐯", x, Pose.Sit, .55f, y - 78),
        "ant" => Figure(animals[i].Picture, x, y + 70, 150),
        _ => Figure(animals[i].Picture, x, y + 108, 245),
    };

    public Node V1()
    {
        var part = new C2_L02_V1();
        // One greeting, five letters and two lines for the whale and the crash make eight lines,
        // to go with the eight pages below: the opening, one for each animal, and the fall.
        Tell(part,
        [
            "Hello! I'm Zarir. I call letters from my tree!",
            .. animals.SkipLast(1).Select(a => $"{a.Letter} is for {a.Name}."),
            "W is for whale. A whale? On my branch?",
            "Crack! Boom! Everybody falls down!",
        ]);
        // Guests sit 248 apart, from -450 for the ant to 790 for the whale. The broken branch uses
        // the same places, so everybody falls from where they sat.
        static float Spot(int i) => -450 + i * 248;
        static Node Comes(int i)
        {
            var guest = OnTheBranch(i, Spot(i), 15);
            // Must be read before the guest is lifted, since the move below leads back to it.
            var home = guest.Position;
            guest.Position = home + new Vector2(0, 640);
            // Setting off at .9 and falling for .5, the guest lands at 1.4, where the sound and
            // the bob begin.
            return guest.Moves(home.X, home.Y, .9f, .5f).Sounds("fx:bounce", 1.4f).Bobs(home, 0, 34, 1.4f, .15f);
        }
        // Five guests means the whale is coming: Zarir thinks, then is startled at 1.4 as it
        // lands. On the other pages he shouts when the number is even and points when it is odd,
        // so neighbouring pages differ.
        static Node Zarir(int guests) => guests == 5
            ? Friend("zarir", -770, Pose.Think, .8f, 15).Feels(Feeling.Surprised, 1.4f).Does(Pose.Eyes, 1.4f)
            : Friend("zarir", -770, guests % 2 == 0 ? Pose.Shout : Pose.Point, .8f, 15).Does(Pose.Clap, 1.6f);
        // On page i the animals before i already sit there and hop at 1.45, just after the
        // newcomer lands at 1.4. The splash is for the whale alone. The letter hangs on the right
        // for the first four and moves to -420 for the tiger and the whale, because they land at
        // 542 and 790, right beneath its usual place at 640.
        return Scene(part,
        [
            Page(Place.Forest, Branch(0, -90, Friend("zarir", -770, Pose.Wave, .8f, 15).Does(Pose.Shout, 3))),
            .. animals.Select((a, i) => Page(Place.Forest,
                Branch(i, -90,
                [
                    .. Enumerable.Range(0, i).Select(g => OnTheBranch(g, Spot(g), 15).Bobs(0, -14, 1.45f, .15f)),
                    Comes(i),
                    Zarir(i),
                    .. i < 5 ? [] : Splash(),
                ]),
                Letter(a.Letter, i < 4 ? 640 : -420, 330, 250, .4f))),
            Page(Place.Forest,
            [
                Piece(-500, -11).Sounds("fx:drumroll", .1f),
                Piece(500, 12),
                Pic("🌿", -820, -230, 170),
                Pic("🍃", 860, -220, 150),
                Falls(Friend("zarir", -770, Pose.SitOnTheGround, .85f)).Feels(Feeling.Surprised),
                .. animals.Select((a, i) => Falls(OnTheGround(i, Spot(i)))),
            ]),
        ]);
    }

    // The whale brings its sea along.
    static IEnumerable<Node> Splash() =>
    [
        Pic("💦", 800, 330, 230).Comes(1.4f).Leaves(2.4f),
        Pic("💦", -770, 440, 170).Comes(1.7f).Leaves(2.6f).Sounds("fx:splash", 1.4f),
        .. Enumerable.Range(0, 6).Select(i => Pic("💧", -860 + i * 36, 250 - i * 67 % 130, 48).Comes(2 + i * .25f).Moves(-860 + i * 36, 30, 2 + i * .25f, .6f)),
    ];

    /// <summary>
    /// Half of the broken branch. Set at -500 and 500 with a width of 860, the halves leave a gap
    /// of about 140 between them, and the opposite angles make them look snapped.
    /// </summary>
    static Node Piece(float x, float angle)
    {
        var piece = Group("piece", x, -305, 860, 56, new Shape { Color = "#9C6B43", Bottom = "#7A4F2E", Radius = 26, Touchable = false });
        piece.Angle = angle;
        return piece;
    }

    /// <summary>
    /// The two that could sit on the branch now sit on the ground as friends; the others are
    /// figures, raised by about half their size, 75 for 150 and 112 for 250, so that they rest on
    /// the ground. The ant turns over at .5, the moment Falls brings it down.
    /// </summary>
    static Node OnTheGround(int i, float x) => animals[i].Name switch
    {
        "bear" => Friend("bear", x, Pose.SitOnTheGround, .62f).Feels(Feeling.Surprised),
        "tiger" => Friend("🐯", x, Pose.SitOnTheGround, .65f).Feels(Feeling.Surprised),
        "ant" => Figure(animals[i].Picture, x, Ground + 75, 150).Turns(180, .5f, .2f),
        _ => Figure(animals[i].Picture, x, Ground + 112, 250),
    };

    static Node Falls(Node who)
    {
        // The landing place is taken from the node as it was built, so it has to be read before
        // the next line lifts it by 360.
        var home = who.Position;
        who.Position = home + new Vector2(0, 360);
        // Falling from .1 for .4 ends at .5, where the bob starts. Unlike Comes, it makes no sound
        // of its own; the drumroll belongs to the broken piece.
        return who.Moves(home.X, home.Y, .1f, .4f).Bobs(home, 0, 40, .5f, .14f);
    }

    /// <summary>
    /// Builds a word for each animal and hands the finished game to By together with its part. A
    /// and E are the vowels among the six letters, hence the test for "an"; a new animal with
    /// another vowel has to be added to it.
    /// </summary>
    public Node V2() => By(new C2_L02_V2(), () => TapAndSee(
        [.. animals.Select(a => new Word(a.Name,
            a.Picture,
            $"It's {(a.Letter is "A" or "E" ? "an" : "a")} {a.Name}!",
            $"Find the word {Marked(a.Name)}."))],
        Then.FliesHome));

    // They play hide and seek in the dark.
    public Node V3() => SearchWithTorch(
    [
        new("bear", Doing("bear", Pose.Eyes), "It's a bear! Hello, Bear!", "b, b … Who is it?"),
        new("goat", "🐐", "It's a goat! Hello, Goat!", "g, g … Who is it?"),
        new("ant", "🐜", "It's an ant! It's so small!", "a, a … Who is it?"),
        new("elephant", "🐘", "It's an elephant! It can't hide!", "e, e … Who is it?"),
        new("tiger", Doing("🐯", Pose.Shout), "It's a tiger! Roar!", "t, t … Who is it?"),
    ], Place.Jungle).Placed(
        ("bear", -740, -140, 380),
        ("goat", -330, -40, 300),
        ("ant", 20, -240, 180),
        ("elephant", 360, -70, 470),
        ("tiger", 760, -150, 370));

    public Node V4()
    {
        // Everybody does what is sung, from the third beat on.
        static Node Dancer(string name)
        {
            // Lays three bobs on the same node, starting at 2, 2.5 and 3. Aggregate passes the
            // node on from bob to bob, so one node comes back with all three.
            static Node Three(Node who, float up, float seconds) => Enumerable.Range(0, 3).Aggregate(who, (w, beat) => w.Bobs(0, up, 2 + beat * .5f, seconds));
            // The bear claps through its poses and needs no bobs. Whatever name is not listed
            // turns into the tiger, so a new animal in the verse needs a case of its own.
            return name switch
            {
                "ant" => Three(Figure("🐜", 20, -60, 460), 190, .22f),
                "bear" => Friend("bear", 20, Pose.Stand, 1.25f).Does(Pose.Clap, 1.6f),
                "elephant" => Three(Figure("🐘", 20, -40, 620), 90, .2f),
                _ => Three(Friend("🐯", 20, Pose.Jump, 1.25f), 120, .22f),
            };
        }
        (int Animal, string Line)[] verse =
        [
            (0, "A is for ant, hop, hop, hop!"),
            (1, "B is for bear, clap, clap, clap!"),
            (2, "E is for elephant, stamp!"),
            (4, "T is for tiger, jump, jump!"),
        ];
        // Given twice, the four lines make eight to sing, while the pictures are made for one
        // round.
        var song = new SongSheet("mei", "parrot", [.. verse.Concat(verse).Select(v => v.Line)], hasEcho: false, isShort: true);
        // Leaves out the start of the first line, so times holds the moments at which a later line
        // begins.
        var part = new C2_L02_V4 { times = [.. song.Lines.Skip(1).Select(l => l.At)], song = song.Music, movingObj = new Node("singer").Fill() };
        // Animal is an index into animals: 0, 1, 2 and 4, which skips the goat. Each group carries
        // the voice of its line from the first round. Just the elephant gets Shaken, whose things
        // jump at 2.2, 2.7 and 3.2, always .2 after a stamp has begun.
        part.data = [.. verse.Select((v, i) => new C2_L02_V4_Data
        {
            guideTxt = v.Line,
            movingObj = Group($"line {i + 1}", 0, 0, World.Width, World.Height,
                song.Dance,
                Letter(animals[v.Animal].Letter, -470, 290, 290),
                Dancer(animals[v.Animal].Name).Sounds(song.Lines[i].Voice, 0),
                animals[v.Animal].Name == "elephant" ? Shaken() : null),
        })];
        // The backdrop comes first, so the dancers stand in front of it. The node in
        // part.movingObj is the same one that goes into the scene, so what the part does to it is
        // seen there.
        return Scene(part, new Backdrop(Place.Party), Friend("mei", -740, Pose.Cheer, .8f), Friend("jun", 740, Pose.Cheer, .8f), part.movingObj,
            Later(new Node("lines") { With = { part.data.Select(d => d.movingObj) } }.Fill()));
    }

    // Where the elephant stamps, everything else jumps.
    static Node Shaken() => Group("shaken", 0, 0, 0, 0, new[] { (-420f, "🍎"), (430, "🎁"), (560, "🧁") }
        .Select((thing, i) => Enumerable.Range(0, 3).Aggregate(
            Pic(thing.Item2, thing.Item1, -270, 130), (w, beat) => w.Bobs(0, 130 + i * 30, 2.2f + beat * .5f, .14f))));

    /// <summary>
    /// Each page ties its dialogue to motions that follow one another. On the second page the goat
    /// sets off at 1.6 and arrives at 2.9, bites at 3.1 with the pop, and Pip and Zarir react at
    /// 3.2 and 3.4. On the fourth the tiger leaps twice, until 1.7, and the ball sets off at 1.8 to
    /// bounce at 2.3. If one time moves, those after it must move as well.
    /// </summary>
    public Node V5() => Story(
        ([("zarir", "What letter is it, Pip?"), ("pip happy", "It's a G!")],
            Page(Place.Forest,
                Friend("zarir", -480, Pose.PointUp, 1.05f),
                Sheet("G").Comes(.2f),
                Friend("pip", 480, Pose.Think, 1.1f).Does(Pose.Jump, 2.8f))),
        ([("zarir shouts", "G is for goat. Come here, Goat!"), ("pip surprised", "Oh! It eats your letter!")],
            Page(Place.Forest,
                Friend("zarir", -480, Pose.Shout, 1.05f).Does(Pose.Head, 3.4f),
                Sheet("G").Moves(-60, -130, 1.6f, .4f),
                Figure("🐐", 1250, -170, 400).Moves(190, -170, 1.6f, 1.3f).Wobbles(-9, 3.1f).Wobbles(-9, 3.8f).Sounds("fx:pop", 3.1f),
                Friend("pip", 700, Pose.Clap).Does(Pose.Eyes, 3.2f))),
        ([("pip laughs", "Look! Now it's a C!"), ("zarir angry", "Give me my letter, Goat!")],
            Page(Place.Forest,
                Sheet("C").At(-60, 60),
                Friend("zarir", -480, Pose.Head, 1.05f).Does(Pose.Shout, 2.6f),
                Figure("🐐", 300, -170, 400).Wobbles(-5, .3f).Wobbles(-5, 1.1f).Wobbles(-5, 1.9f).Wobbles(-5, 2.7f),
                Friend("pip", 720, Pose.Laugh))),
        ([("zarir scared", "T is for … Oh! It's a tiger!"), ("pip", "Don't run! He wants to play.")],
            Page(Place.Forest,
                Sheet("T").Leaves(2),
                Friend("zarir", -480, Pose.PointUp, 1.05f).Does(Pose.Jump, 1.6f).Moves(-700, Ground, 1.6f, .4f).Does(Pose.Knees, 2.1f).Trembles(2.1f),
                Friend("pip", -330, Pose.Stand, 1.05f).Does(Pose.Point, 2.6f),
                Friend("🐯", 1250, Pose.Jump, 1.05f).Moves(760, Ground + 210, .8f, .5f).Moves(430, Ground, 1.3f, .4f).Does(Pose.Clap, 2.2f),
                Pic("⚽", 430, 60, 150).Comes(1.8f).Moves(130, -280, 1.8f, .5f).Turns(-300, 1.8f).Sounds("fx:bounce", 2.3f))),
        ([("pip", "My turn! What letter is it now?"), ("zarir proud", "It's a Z! Z is for Zarir!")],
            Page(Place.Forest,
                Sheet("Z").At(90, 335).Moves(-560, -120, 5.2f, .7f),
                Friend("pip", 160, Pose.PointUp, 1.05f, Ground),
                Friend("zarir", -480, Pose.Think, 1.1f).Does(Pose.Bow, 3).Does(Pose.Cheer, 4.6f),
                Figure("🐐", 700, -170, 400).Wobbles(6, .6f).Moves(560, -170, 3.6f, 1).Wobbles(6, 4.7f))));

    // A large letter that somebody holds up.
    static Node Sheet(string letter) => Panel("letter", -330, 335, 310, 310,
        Color.White,
        new Springy(),
        Text(letter, 260, 0, 0, 330, 330, Color.Red, weight: 800));

    // Who begins with the letter jumps down and goes home, and the branch gets lighter.
    public Node V6() => new C2_L02_V6().Around(
        [new Backdrop(Place.Forest, Mood.Evening), Branch(0, -95), Friend("zarir", -770, Pose.Point, .85f, -80)],
        [
            ("ant", "🐜", -470, -5, 170),
            ("bear", bear, -235, 30, 340),
            ("elephant", "🐘", 45, 55, 270),
            ("goat", "🐐", 315, 45, 250),
            ("tiger", tiger, 560, 30, 340),
            ("whale", "🐳", 810, 55, 260),
        ],
        ("My branch is so full! G, go home!", "goat"),
        ("You are so heavy! B, go home!", "bear"),
        ("My feet are wet! W, swim home!", "whale"),
        ("Who sits on my foot? A, go home!", "ant"),
        ("Roar! Oh, my ears! T, go home!", "tiger"),
        ("Good night, E! Thank you for coming!", "elephant"));

    public Node V7()
    {
        var part = new C2_L02_V7
        {
            we_got_it = Spoken("We both have it!", "zarir"),
            I_got_it = Spoken("I have it!", "zarir"),
            you_got_it = Spoken("You have it!", "zarir"),
            you_win = Spoken("You win! Well done!", "zarir"),
            I_win = Spoken("I win! Play again!", "zarir"),
        };
        // Reads the letters from the part itself, so the data follow o_list and need no second
        // list here. Each letter serves as guide text and as spoken sound.
        part.data = [.. part.o_list.Select(letter => new C2_L02_V7_Data { guideTxt = letter, audio = Spoken($"{letter}!") })];
        static Node Written(float size, Color? colour = null) => Text("", size * .66f, 0, 0, size, size, colour, weight: 800);
        // Both are kept in variables because they are needed twice: as nodes in the templates
        // below, and for the Labels through which the items reach their text.
        var (letter, small) = (Written(170, Color.Purple), Written(118));
        // Size and place belong to the outer node, the visible card to the child "look". The
        // motion touches just that child, so the grid can lay out the cards while one of them
        // swells or fades. The tracks find it by name, so renaming it would cut them off.
        part.pokerItem = Group("card", 0, 0, 180, 220, new Shape { Color = Color.Clear }, new C2_P_Item { textstr = letter.Get<Label>() },
            new Node("look") { With =
            {
                new Shape { Radius = 36, Border = 10, BorderColor = Color.Purple.Lighter(.4f), Shadow = 8 },
                letter,
            } }.Fill(),
            new Animator
            {
                First = "-",
                Motions = [new()
                {
                    // The card swells to 1.35 by .25, then shrinks to .72 at .8. It stays opaque
                    // until .3 and ends at a quarter of its opacity, not at zero. Length equals
                    // the last key, so the tracks run to their end.
                    Name = "flies",
                    Length = .8f,
                    Tracks =
                    [
                        Track.Of("look", Moves.Scale, (0, 1), (.25f, 1.35f), (.8f, .72f)),
                        Track.Of("look", Moves.Opacity, (0, 1), (.3f, 1), (.8f, .25f)),
                    ],
                }],
            });
        var back = Pic("⬜", 0, 0, 126);
        // The background must be the Picture of the very tile that is shown, so back is used for
        // both. It is listed before small, so the letter lies on top of it.
        part.charItem = Group("letter", 0, 0, 126, 126,
            new C2_Char_Item { o_back = "⬜", c_back = "🟨", background = back.Get<Picture>(), t_txt = small.Get<Label>() },
            back, small);
        // Five cards of 180 with four gaps of 16 need 964, which fits into the 1000. The height is
        // left at 0, as FitHeight is to provide it.
        part.middle_parent = Group("cards", 0, 110, 1000, 0, new Grid { Columns = 5, Cell = new(180, 220), Spacing = new(16, 16), FitHeight = true });
        // Three tiles of 126 and two gaps of 4 take 386 of the 400. The same numbers as in
        // charItem, so change them together.
        static Node Board(string name, float x) => Group(name,
            x, 180, 400, 0,
            new Grid { Columns = 3, Cell = new(126, 126), Spacing = new(4, 4), FitHeight = true });
        var text = Text("", 110, 0, 150, 860, 150, weight: 800);
        part.result_txt = text.Get<Label>();
        // The buttons call methods of the part, and text is already known to it as result_txt, so
        // the part can change the words on this very panel.
        part.result_panel = Later(Cover("result", Color.Ink.Fade(.35f), new PopUp(), Panel("panel", 0, 110, 980, 560, Color.White, text, Pic("🦝", -290, -70, 240), Pic(Role.Of("pip").Head, 290, -70, 240),
            RoundButton("again", "refresh", -80, -150, 140,
                Color.Orange, part.OnClick_Repeat), RoundButton("go on", "next", 80, -150, 140, Color.Green, part.Onclick_Cancel))));
        // The two boards are stored in the part while the arguments are evaluated, so the part
        // knows them as soon as the scene is built. At -745 and 745 they reach inwards to 545,
        // clear of the cards, which end at 500. The two templates are kept apart under "looks",
        // wrapped in Later like the result panel.
        return Scene(part, new Backdrop(Place.Forest), Friend("zarir", -745, size: .52f), Friend("pip", 745, size: .6f),
            part.zarir_parent = Board("letters of zarir", -745), part.you_parent = Board("your letters", 745), part.middle_parent, Later(Group("looks", 0, 0, 0, 0, part.pokerItem, part.charItem)), part.result_panel);
    }

    /// <summary>
    /// The cards, the answers and the calls of ShowsOff are matched by the names in animals, so a
    /// renamed animal has to change in all of them. Ten questions go to six animals: bear and goat
    /// are asked for once, the other four twice.
    /// </summary>
    public Node V8() => ClosingCards(Staging.Bus, Grows.Tree, [.. animals.Select(a => (a.Name, a.Picture))],
        ("He's brown, and his letter is B.", "bear"),
        ("It's black, and it has six legs.", "ant"),
        ("Who eats Zarir's letter?", "goat"),
        ("Big ears, big feet, a long nose!", "elephant"),
        ("Splash! The bus is full of water!", "whale"),
        ("T is for …?", "tiger"),
        ("W! Who lives in the sea?", "whale"),
        ("A is for …?", "ant"),
        ("E! Who is too big for the bus?", "elephant"),
        ("It's orange and black. Roar!", "tiger"))
        // Whoever is found leans out of the window.
        .ShowsOff("ant", 0, new(-90, 40), new(90, 40))
        .ShowsOff("bear", 12, new Vector2(0, 70))
        .ShowsOff("elephant", -14, new(-80, 20), new(40, 0))
        .ShowsOff("goat", -30, new(-30, -30), new(0, 0), new(-30, -30))
        .ShowsOff("tiger", 0, new(0, 90), new(0, 0), new(0, 90))
        .ShowsOff("whale", 18, new(0, 120), new(60, 40));
}
