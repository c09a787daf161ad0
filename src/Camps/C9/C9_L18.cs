/*
 * Describes a lesson about words made of two words: its cover, places, hosts, words and phrases
 * are plain data, and each V method builds the nodes of one scene when it is called. Paint
 * registers the lesson's own pictures under names, and the scenes ask for them by these names,
 * mostly through the constants. V1, V5 and V6 describe a story, a song and a shadow game for
 * shared builders. V7, V8 and V9 fill quiz parts with lists that are joined by index or by a
 * card's identifier, so a new question has to be added to each list that belongs to it.
 */
namespace Kestova.Camps;

/// <summary>Fox's new machine joins words. It makes a snowman, a raincoat and a cupcake; but a fly sits on his butter.</summary>
public sealed partial class C9_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Butter + fly", "🦋");

    /// <summary>
    /// Nine places, as many as there are scenes and hosts. Counted from V1, the third is the
    /// laboratory of V3 and the ninth the beach of V9, but they needn't agree: the second is the
    /// sea, and V2 asks in the library.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Sea,
        Place.Laboratory,
        Place.Street,
        Place.Party,
        Place.Bedroom,
        Place.Garden,
        Place.Playground,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "pip", "fox", "rabbit", "fox", "mum", "pip", "bear", "mei"];

    /// <summary>
    /// These are emojis and need no entry in Paint, unlike most of the names further down.
    /// </summary>
    const string Cupcake = "🧁", Handbag = "👜";

    public override Word[] Words =>
    [
        new("goldfish", Goldfish),
        new("raincoat", Raincoat),
        new("cupcake", Cupcake),
        new("handbag", Handbag),
        new("moonlight", Moonlight),
    ];

    /// <summary>
    /// An entry is either a text with a picture or a bare text; both convert to Phrase.
    /// </summary>
    public override Phrase[] Phrases => [("Snow and man make snowman.", "⛄"), "What is a raincoat?", ("A coat for the rain.", "🌧️")];

    public override Phrase[] Tale => ["Fox's new machine joins words.", "He puts in \"butter\" and \"fly\", and his breakfast flies out of the window."];

    /// <summary>
    /// The values are the keys under which pictures are looked up, so each has to be unique.
    /// Raincoat must not be shortened to "raincoat": that is the plain coat, which Paint uses as a
    /// piece of this very picture. Paint makes all of these but Goldfish and Machine.
    /// </summary>
    const string
        Goldfish = "goldfish-bowl",
        Raincoat = "pip in a raincoat",
        Moonlight = "moonlight on the sea",
        Sandcastle = "sandcastle with a flag",
        Gold = "three bars of gold",
        Machine = "funny-machine",
        // Nobody has ordered these.
        Sunball = "sunflower with a football",
        Toothcake = "cupcake with a toothbrush",
        Teasock = "teapot with a sock",
        Snowfish = "fish with a snowman's hat";

    /// <summary>
    /// The runtime calls this once, before any other code of the module is used, so the names are
    /// known before a scene asks for them. It has to stay static, without parameters or result, and
    /// visible in the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Raincoat, () => [Pic("raincoat", 0, -90, 430), Pic("🐥", 0, 150, 260), Pic("💧", -220, 190, 90), Pic("💧", 220, 120, 90)]);
        // Pieces are listed from back to front. The sky is 80 smaller than the frame both ways,
        // which leaves an edge of 40 all round, and the bars come last to cross everything. The
        // five lights lie 42 apart from -60 down to -228, all below the sea's upper edge at -30,
        // and grow from 90 to 250 wide, so that the path broadens towards the viewer.
        Sprite.Paint(Moonlight, () =>
        [
            // Seen through a window.
            Flat("frame", 0, 0, 600, 580, "#FFFDF5", 40), Flat("sky", 0, 0, 520, 500, "#1E2B5E", 20),
            Flat("sea", 0, -140, 520, 220, "#2F4C9C", 20),
            Pic("🌕", 0, 120, 230),
            .. Enumerable.Range(0, 5).Select(i => Pill("light", i % 2 * 24 - 12, -60 - i * 42, 90 + i * 40, 22, "#FFF0A0CC")),
            Flat("bar", 0, 0, 22, 520, "#FFFDF5", 6), Flat("bar", 0, 30, 540, 22, "#FFFDF5", 6),
        ]);
        Sprite.Paint(Gold, 512, () =>
        {
            // The bar is 260 wide at one end and 180 at the other. The gleam is 130 wide and so
            // fits on it at any height.
            static Node Bar(float x, float y) => AsOne(Cut("M -130 70 L -90 -70 L 90 -70 L 130 70 Z", 16, "#FFE07A", "#F2A81D").At(x, y), Box(x, y + 44, 130, 18, 9, "#FFF6C9"));
            // The lower bars are 280 apart and 260 wide, which leaves 20 between them; the third
            // lies 160 higher and is 140 high, which leaves 20 as well.
            return Group("", 0, 0, 600, 600, Bar(-140, -110), Bar(140, -110), Bar(0, 50));
        });
        // The darker star is larger and lies below, so its rim becomes the outline. Sine gives x
        // and cosine y, so the first dot is straight up at 0, 170, and the others follow in steps
        // of a fifth of a turn, one for each arm. Both pupils are shifted by 6 to the same side,
        // so that the eyes look one way.
        Sprite.Paint("starfish", () =>
        [
            ShapeOf("star", 0, 0, 590, "#E8743A"),
            ShapeOf("star", 0, 8, 520, "#FFA468"),
            .. Enumerable.Range(0, 5).Select(i => Pill("dot", MathF.Sin(i * MathF.Tau / 5) * 170, MathF.Cos(i * MathF.Tau / 5) * 170, 40, 40, "#FFD1A3")),
            .. new[] { -56f, 56 }.SelectMany(x => new[] { Pill("eye", x, 30, 70, 84, Color.White), Pill("pupil", x + 6, 24, 40, 54, Color.Ink) }),
            Pill("mouth", 0, -56, 96, 50, "#C9503E"),
        ]);
        Sprite.Paint(Sunball, () => [Pic("🌻", 0, 0, 590), Pic("⚽", 0, 96, 236)]);
        // The brush comes first, so the cupcake hides its lower end and it seems to be stuck in
        // the cake. The sock and the teapot work the same way.
        Sprite.Paint(Toothcake, () => [Pic("🪥", 40, 140, 330), Pic(Cupcake, 0, -70, 450)]);
        Sprite.Paint(Teasock, () => [Pic("🧦", -10, 125, 290), Pic("🫖", 0, -80, 460)]);
        Sprite.Paint(Snowfish, () => [Pic("🐟", 20, -60, 500), Pic("🎩", -60, 130, 210).Turned(12), Pic("🥕", -250, -110, 130)]);
        Sprite.Paint("snowball", () => [Pill("snow", 0, 0, 520, 520, "#C9DEF5"), Pill("light", -20, 24, 440, 440, Color.White)]);
        Sprite.Paint(Sandcastle, () =>
        [
            Pic(Dyed("🏰", "#E9C77E"), 0, 20, 540),
            Pill("heap", 0, -230, 560, 110, "#F2C97A"),
        ]);
    }

    /// <summary>What is thrown into the machine, and what slides out of it.</summary>
    static IEnumerable<Node> Joins(float x, Sprite one, Sprite other, Sprite whole, float at = .4f, float stays = 60) =>
    [
        // Both words stay above it on a board, so that one can add them up.
        Flat("board", x, 345, 800, 320, "#FFFDF5", 40),
        Pic(one, x - 210, 350, 270), Text("+", 170, x, 350, 130, color: Color.Orange, weight: 800), Pic(other, x + 210, 350, 270),
        Pic(one, x - 210, 350, 270).Moves(x - 40, 230, at, .5f).Leaves(at + .6f),
        Pic(other, x + 210, 350, 270).Moves(x + 10, 230, at + .1f, .5f).Leaves(at + .7f),
        Pic(Machine, x, -90, 640).Turns(4, at + .6f, .1f).Turns(-4, at + .7f, .1f).Turns(4, at + .8f, .1f).Turns(0, at + .9f, .1f),
        Pic(whole, x + 230, -160, 330).Comes(at + 1).Moves(x + 400, -170, at + 1.1f, .4f).Grows(1.25f, at + 1.1f, .4f).Leaves(stays),
    ];

    /// <summary>
    /// Each entry pairs what is said with its page, and the times on a page have to fit together.
    /// In Joins the result comes 1 after "at", so the raincoat is there at 1.4. At 3.4 it leaves,
    /// and so does the plain Pip, while a Pip in yellow comes at the same x: she seems to put it
    /// on. Each of Bear's four cupcakes flies for .6 and leaves .1 after it has arrived, the first
    /// at 2.6 + .6 + .1 = 3.3.
    /// </summary>
    public Node V1() => By(new C9_L18_V1_intro(), () => Story(
        ([("fox proud", "This is my new machine! It joins words.")],
            Page(Place.Kitchen, Pic(Machine, 220, -40, 680), Friend("fox", -460, Pose.Point, 1.25f).Feels(Feeling.Proud))),
        ([("fox happy", "Snow and man make snowman!")],
            Page(Place.Kitchen,
            [
                .. Joins(100, "❄️", "🧍🏻‍♂️", "⛄", .1f),
                Friend("fox", -560, Pose.Cheer, 1.15f),
                Pill("puddle", 560, -345, 420, 60, "#9FD8F7").Comes(2.6f),
            ])),
        ([("pip", "Rain and coat, please! What is a raincoat?"), ("fox", "A coat for the rain. And here's the rain!")],
            Page(Place.Kitchen,
            [
                .. Joins(0, "🌧️", "🧥", "raincoat", stays: 3.4f),
                Friend("fox", -700, Pose.Clap, 1.05f),
                Friend("pip", 760, Pose.Cheer, 1.15f).Leaves(3.4f),
                Friend("pip", 760, Pose.Cheer, 1.15f).Dressed("#FFC93C", "#FFC93C").Feels(Feeling.Surprised, 5).Comes(3.4f),
                Pic("🌧️", 760, 360, 260).Comes(4.6f),
                .. Enumerable.Range(0, 5).Select(i => Pic("💧", 680 + i * 40, 280, 60).Moves(680 + i * 40, -260, 5 + i * .2f, .8f)),
            ])),
        ([("bear hungry", "Cup and cake, please! One cupcake, two cupcakes …")],
            Page(Place.Kitchen,
            [
                .. Joins(-160, "☕", "🍰", Cupcake),
                Friend("bear", 640, Pose.Mouth, 1.25f).Feels(Feeling.Yummy),
                .. Enumerable.Range(0, 4).Select(i => Pic(Cupcake, 80, -150, 150).Moves(620, 110, 2.6f + i * .5f, .6f).Leaves(3.3f + i * .5f)),
            ])),
        ([("mouse", "Gold and fish?"), ("bear surprised", "There's a goldfish in my tea!")],
            Page(Place.Kitchen,
            [
                .. Joins(-100, Gold, "🐟", "🐠", .2f),
                Friend("mouse", -720, Pose.Point, 1.3f),
                Friend("bear", 700, Pose.Hold, 1.2f, holds: "🍵").Feels(Feeling.Surprised, 2.6f),
                Pic("🐠", 420, -150, 150).Moves(680, 30, 2.2f, .7f),
            ])),
        ([("fox hungry", "Now my breakfast. I only need the butter.")],
            Page(Place.Kitchen, Pic(Machine, 300, -60, 620), Friend("fox", -260, Pose.Hold, 1.25f, holds: "🧈"), Pic("🍞", -640, -250, 230))),
        ([("pip scared", "Wait, Fox! There's a fly on it!")],
            Page(Place.Kitchen,
                Pic("🧈", 60, -170, 500),
                Pic("🪰", 40, 90, 270).Bobs(30, 30, .3f).Bobs(-30, 30, 1.1f),
                Friend("fox", -520, Pose.PointUp, 1.15f),
                Friend("pip", 740, Pose.Shout, 1.1f))),
        ([("fox surprised", "Butter and fly …")],
            Page(Place.Kitchen, [.. Joins(100, "🧈", "🪰", "🦋", .4f), Friend("fox", -560, Pose.Cheer, 1.15f)])),
        ([("fox scared", "My breakfast! Come back!")],
            Page(Place.Kitchen,
                Pic("🍞", 260, 0, 330).Moves(480, 130, 0, 3),
                Pic("🦋", 260, 200, 380).Moves(480, 330, 0, 3),
                Friend("fox", -700, Pose.Run, 1.3f).FacingRight().Walks(-330, .2f))),
        ([("pip happy", "Butter and fly make butterfly!")],
            Page(Place.Garden,
                Pic("🍞", 260, 20, 240).Moves(700, 240, 0, 4),
                Pic("🦋", 260, 180, 250).Moves(700, 400, 0, 4),
                Friend("pip", -420, Pose.Laugh, 1.3f))),
        ([("fox sad", "And what can I eat now?"), ("bear happy", "Try pan and cake!")],
            Page(Place.Kitchen,
            [
                .. Joins(60, "frying-pan", "🎂", "🥞", 2),
                Friend("fox", -620, Pose.Stand, 1.15f).Feels(Feeling.Sad).Feels(Feeling.Happy, 4).Gets("🥞", 4),
                Friend("bear", 720, Pose.Cheer, 1.15f),
                // It doesn't stop, and they sit on top of it all.
                View(Place.Kitchen, Mood.Day, 1.3f, [.. new[] { (-520, -330), (0, -330), (520, -330), (-270, -150), (270, -150) }.Select(at => Pic("🥞", at.Item1, at.Item2, 560).Floating()),
                    Friend("fox", -270, Pose.Eat, .68f, 10, "🥞").Feels(Feeling.Yummy).Meant(), Friend("bear", 270, Pose.Cheer, .66f, 10).Meant()]).Comes(4.6f),
            ]))));

    /// <summary>
    /// What flies to a friend has to arrive when the friend changes: the raincoat starts at .8 and
    /// takes .8, so at 1.6 it leaves with the plain Pip and the dressed one comes; the handbag
    /// arrives at .6 + .8 = 1.4, when Mum gets it. In the glitter, i * 5 % 7 - 3 takes each value
    /// from -3 to 3 once in seven lights, which scatters them without chance, and the factor 5 + i
    /// * 2 spreads them wider the lower they lie.
    /// </summary>
    public Node V5() => Song("fox",
        ("Rain and coat? A raincoat for you!",
            Page(Place.Party,
                Friend("fox", -480, Pose.Sing, 1.2f),
                Friend("pip", 440, Pose.Cheer, 1.3f).Leaves(1.6f),
                Pic("raincoat", -200, 360, 300).Moves(440, -150, .8f, .8f).Leaves(1.6f),
                Friend("pip", 440, Pose.Dance, 1.3f).Dressed("#FFC93C", "#FFC93C").Comes(1.6f))),
        ("Hand and bag? A handbag, too!",
            Page(Place.Party,
                Friend("fox", -480, Pose.Cheer, 1.2f),
                Pic(Handbag, -260, 120, 260).Moves(440, 20, .6f, .8f).Leaves(1.4f),
                Friend("mum", 440, Pose.Cheer, 1.15f).Gets(Handbag, 1.4f))),
        ("Moon and light make moonlight bright,",
            Page(
                new Backdrop(Place.Sea, Mood.Night),
                Pic("soft light", 0, 230, 1200),
                Pic("🌕", 0, 270, 440),
                // A path of glitter comes over the waves to the friends.
                AsOne(Enumerable.Range(0, 13).Select(i => Pill("light", (i * 5 % 7 - 3) * (5 + i * 2), 70 - i * 18, 60 + i * 13 + i % 3 * 20, 11 + i / 2, i % 2 == 0 ? "#FFF0A8D0" : "#FFFBE0A0").Bobs(16, 0, i % 5 * .2f))),
                Friend("fox", -560, Pose.PointUp, 1.2f).FacingRight(),
                Friend("bear", 560, Pose.Dance, 1.1f))),
        ("And a goldfish sings to us all night!",
            Page(Place.Party, Mood.Night,
            [
                Pic("🫖", 60, -150, 480),
                Pic("🐠", 60, 160, 230).Turns(14, .4f, .4f).Turns(-14, 1, .4f).Turns(14, 1.6f, .4f),
                .. Enumerable.Range(0, 5).Select(i => Pic("🫧", 250 + i * 20, 20, 110).Moves(300 + i * 90, 420, i * .4f, 2)),
                Friend("fox", -600, Pose.Dance, 1.1f),
                Friend("mum", 680, Pose.Dance, 1.05f),
            ])));

    /// <summary>
    /// The riddles follow the order of the five words, while each Told page carries its word as a
    /// name. The forty ovals shrink from 2240 by 870 to 1187 by 480 around one centre, so the
    /// middle lies under all of them and is the brightest. Each shadow crosses three times, 4 long
    /// and 9 apart: Mouse runs at 1, 10 and 19, and Fox 1 later each time.
    /// </summary>
    public Node V6() => Shadows(
    [
        new("football", "⚽", "The owls are playing football by moonlight.", ""),
        new("toothbrush", "🪥", "My toothbrush travels in my handbag.", ""),
        new("sunflower", "🌻", "The sunflower turns to the sun.", ""),
        new("teapot", "🫖", "Who put the goldfish into the teapot?", ""),
        new("doorbell", "🔔", "Ding-dong! There's a wet raincoat at the door.", ""),
    ], besides: ["🔦", "🕯️"], riddles: ["It's a foot and a ball. Which shadow is it?", "It's for your teeth, and it's a brush.",
        "It's a flower, and it's as yellow as the sun.", "It's a pot, and there's tea in it.", "It's on the door. Ding-dong!"]).In(Mood.Night).ToldOn(
        Told("football", new(Place.Hills, Mood.Night), Pic("🌕", 560, 330, 230), Friend("owl", -430, Pose.Kick, 1, holds: "⚽").FacingRight(), Friend("🦉", 430, Pose.Cheer, 1)),
        Told("toothbrush", new(Place.Station), Friend("mum", -300, Pose.Wave, 1.05f), Pic("🪥", 330, 60, 400).Bobs(0, 40, .4f), Pic(Handbag, 330, -130, 480)),
        Told("sunflower", new(Place.Garden), Pic("☀️", 600, 300, 260), Pic("🌻", 0, -60, 620).Turns(-14, .4f, 1.4f)),
        Told("teapot", new(Place.Kitchen), Pic("🐠", 60, 170, 270).Bobs(0, 60, .4f), Pic("🫖", 60, -110, 560), Friend("bear", -560, Pose.Shoulders, 1).Feels(Feeling.Surprised)),
        Told("doorbell", new(Place.Street, Mood.Rain), Box(-430, 60, 1100, 1100, 0, "#F6E3C5", "#E3C69C"), Stretched("scenery/door", -400, -20, 440, 760), Pic("🔔", -30, 60, 260).Wobbles(14, .3f).Wobbles(14, 1.1f),
            Friend("pip", 330, Pose.PointUp, 1).Dressed("#FFC93C", "#FFC93C"), Pic("puddle", 330, -345, 430)))
        // A lamp shines on the wall, and Fox and Mouse run through its light.
        .WithoutCards(
        [
            Box(0, 200, 4000, 1100, 0, "#17163CC8"),
            .. Enumerable.Range(0, 40).Select(i => Oval(0, 190, 2240 - i * 27, 870 - i * 10, "#FFE4A618")),
            .. new[] { ("mouse", 480f, 1f), ("fox", 760, 2) }.Select(runs => AsOne(ShadowOf(Doing(runs.Item1, Pose.Run), runs.Item2)).At(-1500, 190)
                .Moves(1500, 190, runs.Item3, 4).Moves(-1500, 190, runs.Item3 + 9, 4).Moves(1500, 190, runs.Item3 + 18, 4)),
        ]);

    /// <summary>
    /// The sign is added after the pieces, so that none of them covers the word.
    /// </summary>
    static Node Told(string word, Backdrop place, params Node[] with) => View(place, 1.3f, 0, 40, [.. with, Sign(word, 0, 430, 80)]);

    public Node V7()
    {
        // Shared by the machine, its funnel and the half that waits in it, so that they move
        // together.
        const float MachineX = -190;
        (string Card, Sprite Picture, string Reply)[] cards =
        [
            ("star", "⭐", "Right! The starfish is waving with all five arms."),
            ("water", "💧", "Water and fall make waterfall."),
            ("book", "📕", "Book and shop make bookshop."),
            ("rain", "🌧️", "Rain and bow make rainbow."),
            ("bed", "🛏️", "Bed and room make bedroom."),
        ];
        (string Line, string Answer, string Half, Sprite Picture)[] asked =
        [
            ("Which word goes with \"fish\"? This one has five arms.", "star", "fish", "🐟"),
            ("It goes with \"fall\", and it jumps off a rock.", "water", "fall", Doing("fox", Pose.Fall)),
            ("Which one goes with \"shop\"? Quiet, please!", "book", "shop", "🏪"),
            ("Which one goes with \"bow\"? Look at the colours!", "rain", "bow", "🎀"),
            ("And which one goes with \"room\"? Good night!", "bed", "room", "place Room"),
        ];
        // TellQuestion takes s_obj[questionNum], so the halves must keep the order of the
        // problems; both are made from asked. The right card is found by its identifier, so each
        // Answer has to be the Card of one entry in cards.
        var quiz = new C9_L18_V7_card
        {
            voice = "pip",
            opening = "And what does the machine make for you?",
            cards = [.. cards.Select(c => new Card { _identifier = c.Card, _rightdescription = c.Reply, _rightaudio = Spoken(c.Reply) })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            s_parent = Group("half", MachineX, 0, 0, 0),
            // The second half sits in the funnel already.
            s_obj = [.. asked.Select(a => Group("word", 0, 0, 0, 0, Pic(a.Picture, 0, 385, 260), Sign($"… {a.Half}", 300, 420, 92)))],
        };
        var funnel = Group("funnel", MachineX, 330, 0, 0);
        // The mark "right" lies over the face and starts to fly as soon as it is shown, because
        // FliesIntoFunnel acts in OnShown; the face stays behind on the card. The mark returns to
        // 0, 0 at full size when questionNum changes, so it has to be placed at 0, 0 here.
        // C9_L18_V7_card also looks it up by this name to hide it.
        quiz.cardTransList = [.. cards.Select(c => Group(c.Card, 430, -90, 265, 300,
            new Shape { Radius = 44, Shadow = 12 },
            Group("face", 0, 0, 265, 300, Pic(c.Picture, 0, 36, 180), Text(c.Card, 58, 0, -104, 250, weight: 800)),
            Later(Group("right", 0, 0, 265, 300, new Shape { Radius = 44, Touchable = false }, new FliesIntoFunnel { Funnel = funnel }, Pic(c.Picture, 0, 0, 250))),
            WrongSign(150)).Sized(.88f))];
        var part = new C9_L18_V7();
        // One text for each of the five pages below. The page with the cards must stay the last
        // one: C9_L18_V7 knows it only by its position, and then plays no content and lets
        // Previous go back to the first page.
        Tell(part,
            "Star and fish make starfish. It has five arms!",
            "What is a seashell? A shell from the sea. Is anybody in?",
            "Water and melon make watermelon. Drip!",
            "A ball of snow is a snowball. Duck!",
            "");
        // Has to follow Tell, since the list needs an entry before its last one can be cleared.
        part.clipList[^1] = null;
        // Each string in "now" belongs to one question and lists the cards on show by their index
        // in cardTransList. It must contain the right one: the third question asks for book,
        // number 2, and its row is 4,0,2. The three places are 248 apart, and a card is 265 * .88,
        // about 233 wide, so they don't touch. On the first page, star and fish leave at 1.6, just
        // when the starfish comes.
        return Scene(part,
            Page(Place.Beach,
                Pic("⭐", -420, 120, 300).Moves(40, -80, .4f, 1).Leaves(1.6f),
                Pic("🐟", 520, 120, 300).Moves(100, -80, .4f, 1).Leaves(1.6f),
                Pic("starfish", 70, -90, 480).Comes(1.6f),
                Friend("pip", -640, Pose.Point, 1.15f)),
            Page(Place.Beach,
                Pic("🐚", 200, -170, 420),
                Friend("fox", 560, Pose.Kneel, 1.15f).Feels(Feeling.Surprised, 4.6f),
                Pic("🦀", 260, -150, 230).Comes(4).Moves(420, -180, 4.3f, .4f),
                Friend("pip", -520, Pose.Think, 1.15f)),
            Page(Place.Garden,
                Pic("🍉", 220, -90, 560),
                Pic("💧", 60, -180, 110).Moves(60, -320, 1, .6f),
                Pic("💧", 360, -180, 110).Moves(360, -320, 1.8f, .6f),
                Friend("pip", -520, Pose.Eat, 1.2f, holds: "🍉")),
            Page(
                new Backdrop(Place.Garden, Mood.Snow),
                Friend("pip", -600, Pose.Throw, 1.2f, holds: "snowball"),
                Pill("snowball", -420, 60, 130, 130, Color.White).Moves(470, -60, 1, .9f).Leaves(2),
                Pic("🦆", 560, -140, 420).Turns(-20, 1.9f, .2f).Turns(0, 2.6f, .3f),
                Pic("💥", 470, -40, 190).Comes(1.9f).Leaves(2.7f)),
            Page(Place.Kitchen,
                Named("cards", Scene(quiz, [Pic(Machine, MachineX, 0, 900), Friend("pip", -780, Pose.Cheer, 1, -325), funnel, quiz.s_parent, Pages.Models(quiz.s_obj),
                    AsOne(new AFewAtATime { things = quiz.cardTransList, now = ["1,0,4", "1,4,0", "4,0,2", "3,4,1", "0,4,1"], from = 335, step = 248 }), .. quiz.cardTransList,
                    .. quiz.Shows([.. AtPips().Select(page => AsOne(page.Comes(.7f)))])]))));
    }

    /// <summary>
    /// The index in pairs runs through the whole scene: it is the slot's description, the number of
    /// its joined page and the number in the rows of AFewAtATime. There must be no more than eight
    /// pairs, because issel has eight places.
    /// </summary>
    public Node V8()
    {
        (string First, string Second, Sprite One, Sprite Other, Sprite Whole, string Reply)[] pairs =
        [
            ("snow", "man", "❄️", "🧍🏻‍♂️", "⛄", "He's cold, and he likes it."),
            ("sand", "castle", "🏖️", "🏰", Sandcastle, "I mustn't sit on it!"),
            ("butter", "fly", "🧈", "🪰", "🦋", "There goes Fox's breakfast!"),
            ("foot", "ball", "🦶🏻", "🏐", "⚽", "What is a football? A ball for your foot. Goal!"),
            ("sun", "flower", "☀️", "🌷", "🌻", "It's taller than Jun."),
            ("tooth", "brush", "🦷", "🖌️", "🪥", "Up and down, please."),
            ("rain", "coat", "🌧️", "🧥", "raincoat", "Pip's raincoat has a hood for her feather."),
            ("cup", "cake", "☕", "🍰", Cupcake, "One cupcake for you, six for me."),
        ];
        const float width = 410, height = 236;
        // A card is identified by its second half and a slot by its first, and an answer names the
        // card before the slot, as in "man,snow". ClickedRight parses the slot's description and
        // ignores a drop if it is no number from 0 to 7 or if the slot is filled already. Only the
        // first problem is made with a line to say; TellQuestion passes over questions without
        // audio, so the others come silently.
        var part = new C9_L18_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            dragItems = [.. pairs.Select(p => new Card { _identifier = p.Second })],
            dragItemList = [.. pairs.Select(p => Half(p.Second, p.Other))],
            slotItems = [.. pairs.Select((p, i) => new Card
            {
                _identifier = p.First,
                _description = $"{i}",
                _rightdescription = p.Reply,
                _rightaudio = Spoken(p.Reply),
            })],
            slotItemList = [.. pairs.Select(p => Group(p.First,
                0, 0, width, height, new Shape { Color = "#FFE9A8", Radius = 36, Border = 6, BorderColor = Color.Yellow }))],
            problems = [.. pairs.Select((p, i) => i == 0 ? Ask(
                "Which words go together? Begin where you like!",
                $"{p.Second},{p.First}") : new Question { _answer = $"{p.Second},{p.First}" })],
        };
        // Read by index below, so it has to hold a page for each pair, in the order of pairs.
        var joined = Joined();
        // The slot and "whole" must be children of the same group, because setview looks for
        // "whole" in the slot's parent. The first half lies at 123 and the slot at -123, both 236
        // high, which leaves 10 between them; "whole" is large enough to cover both.
        Node[] halves = [.. pairs.Select((p, i) => Group($"{p.First} …", 0, 175, 440, 2 * height + 16,
            Half(p.First, p.One).At(0, height / 2 + 5),
            part.slotItemList[i].At(0, -height / 2 - 5),
            // Its second half is used up then.
            Later("whole", Panel("", 0, 0, 440, 2 * height + 10, "#E4F7D8",
                new ShowsForAMoment { Page = joined[i] },
                new Instead { of = part.dragItemList[i] },
                Pic(p.Whole, 0, 50, 330).Wobbles(9, .8f),
                Text(p.First + p.Second, 72, 0, -180, 420, weight: 800)).Comes(.7f))))];
        // Here AFewAtATime places the homes and not the cards, so a card keeps its own place
        // inside its home.
        Node[] homes = [.. part.dragItemList.Select(card => Group($"home of {card.Name}", 0, -235, width, height, card))];
        // There is one row for each of the eight questions, but two halves stay on show until both
        // are filled, so each row is needed twice. The rows for the cards must contain the same
        // two numbers as those for the halves, and one more: 0,5 goes with 5,7,0, where 7 is the
        // word too many.
        static string[] Two(params string[] rows) => [.. rows.SelectMany(row => Enumerable.Repeat(row, 2))];
        foreach (var half in halves) half.Scale = new(1.12f);
        // The order is from back to front: the homes come after the halves and the tray, so that a
        // card is drawn above its slot, and the joined pages come last to cover it all.
        return On(Place.Playground, Scene(part,
        [
            // Two pairs at a time, and one word more to choose from.
            new AFewAtATime { things = halves, now = Two("0,5", "1,4", "2,3", "6,7"), from = -440, step = 880 },
            new AFewAtATime { things = homes, now = Two("5,7,0", "6,1,4", "2,6,3", "7,1,6"), from = -600, step = 600 },
            Pic(Machine, 0, 134, 520),
            AsOne(halves),
            Flat("tray", 0, -230, 1860, 258, "#C98E5C", 44),
            AsOne(homes),
            .. joined.Select(Later),
        ]));

        // Makes the fixed first halves as well as the cards to drag, so both look alike. It can be
        // static and still use width and height, because they are constants.
        static Node Half(string word, Sprite picture) => Group(word, 0, 0, width, height,
            new Node("back") { With = { new Shape { Radius = 36, Shadow = 8 } } }.Fill(),
            new Node("look") { With = { Pic(picture, 0, 34, 156), Text(word, 60, 0, -80, width - 8, weight: 800) } }.Fill(),
            WrongSign(100));
    }

    public Node V9()
    {
        // What the word brings is wrapped in Later, so it isn't seen at first. It shares a group
        // with the rest of the picture, and so the same coordinates.
        static Node Seen(Backdrop place, Node then, params IEnumerable<IPiece?> with) => View(place, 1.6f, 0, 210, Group("there", -150, 205, 0, 0, [.. with, Later(AsOne(new WaitsForWord(), then))]).Sized(.98f));
        // Needs a function of its own because the sad Pip is used twice, as a piece of the picture
        // and as what the happy one replaces. Both must be the same node.
        static Node Wet()
        {
            var sad = Friend("pip", 0, Pose.Head, 1.1f).Feels(Feeling.Sad);
            return Seen(new(Place.Street, Mood.Rain), AsOne(new Instead { of = sad }, Friend("pip", 0, Pose.Jump, 1.1f).Dressed("#FFC93C", "#FFC93C")), sad);
        }
        (string First, string Second, string Word, Node Seen)[] asked =
        [
            ("Pip's yellow coat for wet days", "is her …", "raincoat", Wet()),
            ("Waves love to eat", "a …", "sandcastle", Seen(new(Place.Beach), Pic(Sandcastle, 330, -130, 480), Pic("🌊", -330, -130, 520), Pic("🪣", 60, -260, 230))),
            ("It was an egg, then a caterpillar.", "Now it's a …", "butterfly", Seen(new(Place.Meadow), Pic("🦋", 430, 60, 480), Pic("🍃", -560, -230, 340), Oval(-555, -215, 46, 56, Color.White, "#E3E6F0"), Pic("🐛", -130, -190, 380))),
            ("Two teams run", "after one …", "football", Seen(new(Place.Playground), Pic("⚽", 0, -260, 230).Moves(760, 200, .1f, 1), Friend("jun", -430, Pose.Run, 1.05f).FacingRight(), Friend("mei", 430, Pose.Run, 1.05f))),
            ("Owl reads outside at night", "by …", "moonlight", Seen(new(Place.Hills, Mood.Night), Pic("🌕", 260, 200, 380), Friend("owl", -230, Pose.Read, 1.2f))),
            ("He has a carrot, but he never eats it.", "He's a …", "snowman", Seen(new(Place.Snow), Pic("⛄", 300, -60, 560), Pic("🥕", -300, -190, 500), Pic("snowdrift", -320, -400, 760))),
            ("It hangs on Mum's arm, and her phone is in it.", "It's her …", "handbag", Seen(new(Place.Market), Pic(Handbag, 430, -130, 430), Friend("mum", -160, Pose.Shrug, 1.1f))),
            ("She has a bowl, but no spoon.", "She's a …", "goldfish", Seen(new(Place.Kitchen), Pic(Goldfish, 330, -110, 460), Table(-330, -400, 600, 170), Pic("plain-bowl", -330, -90, 470))),
            ("It dances on your teeth every evening.", "It's your …", "toothbrush", Seen(new(Place.Bathroom), Friend("jun", 330, Pose.BrushTeeth, 1.1f), Table(-330, -400, 600, 170), Pic("🦷", -330, -55, 380))),
            ("One small candle stands", "on a …", "cupcake", Seen(new(Place.Party), AsOne(Pic(Cupcake, 330, -130, 460), Pic("🕯️", 330, 190, 220)), Table(-330, -400, 600, 170), Pic("🕯️", -330, -22, 430))),
        ];
        // The picture ends above two lines of a sentence.
        const float foot = -200;
        var picture = new SentenceBook(foot, SentenceBook.Subtitled.Bottom);
        // The second line has two labels, each 480 wide: one reaches from -490 to -10, the other
        // from -10 to 470. They meet without overlapping, so the sentence runs on into the word.
        // Their shared height must stay the same.
        var (first, second, last) = (
            Text("", 62, 0, foot - 50, 1700, weight: 800),
            Text("", 62, -250, foot - 124, 480, weight: 800),
            Text("", 70, 230, foot - 124, 480, color: Color.Green.Darker(.3f), weight: 800));
        // All the lists come from asked, so they are equally long, as Lacks demands, and
        // questionNum fits each of them. ClickedRight writes the card's description into the gap,
        // so the word is needed there as well as in the identifier, which is compared with the
        // answer.
        var part = new C9_L18_V9
        {
            topImg = Group("picture", 0, 0, World.Width, World.Height),
            objarray = [.. asked.Select(a => Group("seen", 0, 0, World.Width, World.Height, a.Seen))],
            txt_pro = [.. asked.Select(a => a.First)],
            txt_blem = [.. asked.Select(a => a.Second)],
            _pro = first.Get<Label>(),
            _blem = second.Get<Label>(),
            _proanswer = last.Get<Label>(),
            cards = [.. asked.Select(a => new Card { _identifier = a.Word, _description = a.Word })],
            problems = [.. asked.Select(a => Ask($"{a.First} {a.Second}", a.Word))],
        };
        // Made from the same words in the same order as part.cards, so that each node gets the
        // card that belongs to it.
        part.cardTransList = picture.Cards([.. asked.Select(a => a.Word)]);
        // What the word says comes into the picture.
        foreach (var card in part.cardTransList) card["right"].Add(new GivesWord());
        // The picture is listed first, then the paper, the text and the cards, so that the
        // sentence stays readable whatever the picture holds. The part is passed to WithCounter
        // again, with a view of the kitchen, and Fox's last line is added to the whole scene.
        return WithCounter(On(Place.Beach, Scene(part,
            AsOne([part.topImg, picture.Paper(), first, second, last, FewAtOnce.Of(part.cardTransList), .. part.cardTransList, .. part.Shows(Finished())]),
            Pages.Models(part.objarray))), part, View(Place.Kitchen, 1.2f, 0, 20,
                Pic(Machine, 60, -60, 620).Wobbles(5, .2f).Wobbles(5, .9f), Friend("fox", -560, Pose.Cheer, 1.1f), Pic("🦋", 430, 330, 260), Pic("🦋", 700, 160, 200), Friend("bear", 640, Pose.Eat, 1, holds: "🥞")))
            .Ends("fox", "Good and night make … goodnight!");
    }
}
