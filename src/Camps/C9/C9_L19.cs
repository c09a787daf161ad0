/*
 * Builds a lesson on the letters "un" in front of a word: a list of nine words with pictures, a
 * told story in V1 and a speaking scene in V2. Paint registers the lesson's own pictures under
 * constant names while the assembly loads, and the word list and the pages then ask for them by
 * those names. V1 is a fixed row of pages, each with spoken lines beside a view, whereas V2 joins
 * its acts to the entries of `changed` by index. Board serves both, and V2 works out once more
 * where Board lets the un land, so the two must agree.
 */
namespace Kestova.Camps;

/// <summary>Two letters with wings make everybody unhappy, until Pip puts them on a word that has them already.</summary>
public sealed partial class C9_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Happy, unhappy", "🙃");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Classroom,
        Place.Bedroom,
        Place.Street,
        Place.Hospital,
        Place.LivingRoom,
        Place.Party,
        Place.Theatre,
        Place.Street,
    ];

    /// <summary>
    /// Nine names, as many as Places has entries. A name may come back: mum stands here twice and
    /// pip three times.
    /// </summary>
    public override string[] Hosts => ["mum", "pip", "mum", "fox", "owl", "pip", "mouse", "pip", "rabbit"];

    /// <summary>
    /// These are not the words of V2 in another form: `changed` has eleven entries, with "friendly"
    /// and "tie" besides, so an index into one list does not fit the other. "unlock" is at 7 here,
    /// but "lock" is at 8 there.
    /// </summary>
    public override Word[] Words =>
    [
        new("unhappy", Unhappy),
        new("untidy", Untidy),
        new("unwell", Unwell),
        new("unfair", Unfair),
        new("unlucky", Unlucky),
        new("unsafe", Unsafe),
        new("unkind", Unkind),
        new("unlock", Unlock),
        new("unpack", Unpack),
    ];

    /// <summary>
    /// The first phrase is, letter for letter, the line for "happy" in `changed`, and the second is
    /// spoken by mum on the last page of V1. Change the wording in both places, or the child hears
    /// two versions.
    /// </summary>
    public override Phrase[] Phrases => ["Bear isn't happy. He's unhappy.", "Can you unlock the door?"];

    public override Phrase[] Tale =>
    [
        "A magic \"un\" flies through the house and sits on every word.",
        "Pip catches it and puts it on \"unhappy\".",
        "Now it says \"ununhappy\", and everybody laughs.",
    ];

    /// <summary>
    /// Each name is used twice, once to register a drawing in Paint and once to ask for it, so
    /// sharing a constant keeps the two from drifting apart. Being constants, they can be read by
    /// Paint without waiting for the static fields of this class.
    /// </summary>
    const string
        Un = "un with wings",
        Untidy = "untidy room",
        Unwell = "unwell panda",
        Unfair = "unfair cake",
        Unlucky = "unlucky fox",
        Unkind = "unkind goose",
        Unlock = "unlock",
        Unpack = "unpack";

    /// <summary>
    /// These two need no drawing in Paint: one is a bear in a pose, the other a picture that goes
    /// by its own name and that V1 also shows when the ladder breaks. A Sprite cannot be a
    /// constant, hence the static fields.
    /// </summary>
    static readonly Sprite Unhappy = Doing("bear", Pose.Cry), Unsafe = "broken-ladder";

    /// <summary>
    /// The runtime calls this once, before other code of the assembly runs, so the names are
    /// registered before a page can ask for them. Nobody has to call it, but it must stay static,
    /// without parameters or result, and at least internal. An exception in here would hit the
    /// whole assembly, not just this lesson.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The un is drawn by hand on a square of 512, with its middle at 256 and y growing
        // downwards. What is drawn later covers what came before, so wings, body, face and letters
        // must keep this order.
        Sprite.Paint(Un, 512, canvas =>
        {
            // Three feathers a side, mirrored about 256 by the sign. The first runs from 406,300
            // to 470,256 on the right and from 106,300 to 42,256 on the left. Their inner ends lie
            // under the body, which is why they are drawn before it. The invariant format keeps
            // the numbers readable as a path whatever the language of the device.
            foreach (var side in new[] { -1, 1 })
                foreach (var (x, y, long_) in new[] { (150f, 300f, 64f), (166, 248, 84), (160, 194, 76) })
                    Soft(canvas, FormattableString.Invariant($"M {256 + side * x} {y} L {256 + side * (x + long_)} {y - 44}"), "#F4F8FF", 58);
            // The path is only one unit long; the body gets its size from the thickness. At 330 it
            // reaches from 91 to 421 across, wide enough to hold eyes, cheeks and letters.
            Soft(canvas, "M 256 270 V 271", "#FFD02E", 330);
            // The eyes stand 50 to either side of the middle. Pupil and glint are shifted the same
            // way in both and not mirrored, so that the two eyes look in one direction.
            foreach (var eye in new[] { 206f, 306 })
            {
                Soft(canvas, FormattableString.Invariant($"M {eye} 186 V 198"), "#FFFFFF", 70);
                Drawn.Line(canvas, FormattableString.Invariant($"M {eye + 4} 190 V 204"), Color.Ink, 34);
                // The glint comes last, since the pupil would hide it: for the left eye it sits at
                // 216, upon a pupil that is 34 thick around 210.
                Drawn.Line(canvas, FormattableString.Invariant($"M {eye + 10} 186 V 187"), Color.White, 12);
            }
            // The cheeks lie 106 to either side of 256. As with the body, a path of one unit is
            // enough, and the thickness makes the spot.
            foreach (var cheek in new[] { 150f, 362 }) Drawn.Line(canvas, FormattableString.Invariant($"M {cheek} 250 h 1"), "#FF9D7A", 34);
            // The letters are its smile.
            Drawn.Line(canvas, "M 166 276 V 330 Q 170 368 204 368 Q 238 368 240 330 V 276 M 240 330 V 368 M 284 368 V 276 M 284 314 Q 288 276 320 276 Q 354 276 356 314 V 368", Color.Ink, 27);
        });
        // From here on pictures are put together from others, with 0,0 in the middle and y growing
        // upwards, the other way round than on the canvas above. The bed comes first so that the
        // clothes lie on it.
        Sprite.Paint(Untidy, () =>
        [
            Pic("🛏️", 0, -60, 580),
            Pic("🧦", -150, 60, 230).Turned(70),
            Pic("👕", 90, 70, 260).Turned(-30),
            Pic("🧦", 200, -190, 210).Turned(120),
            Pic("👖", -130, -200, 230).Turned(80),
        ]);
        Sprite.Paint(Unwell, () =>
        [
            Pic(Doing("panda", Pose.Sneeze), -20, -10, 580),
            Pic("🌡️", 220, 190, 180),
        ]);
        // Nine cakes against one is also what the mouse complains of in V1 and what NineAndOne
        // lays out. Whoever changes the number has to change it in all of these.
        Sprite.Paint(Unfair, () =>
        [
            .. InRows(9, 3, 120, 150, -110, 20).Select(at => Pic("🍰", at.X, at.Y, 180)),
            Pic(Doing("mouse", Pose.Shout), 175, 60, 300),
            Pic("🍰", 180, -190, 130),
        ]);
        // The two suns mirror each other at 230 to either side, which leaves the rain to the fox
        // alone; without them it would just be bad weather.
        Sprite.Paint(Unlucky, () =>
        [
            Pic("🌧️", 0, 190, 330),
            Pic(Doing("fox", Pose.Shoulders), 0, -90, 450),
            Pic("☀️", -230, 210, 120),
            Pic("☀️", 230, 210, 120),
        ]);
        // A still of what V2 plays as a movement: there the hat goes from the mouse over to the
        // goose, and here it hangs between them.
        Sprite.Paint(Unkind, () =>
        [
            Pic("🪿", 150, 20, 420),
            Pic("👒", -85, 110, 190),
            Pic(Doing("mouse", Pose.Cry), -160, -110, 330),
        ]);
        Sprite.Paint(Unlock, () =>
        [
            Pic("🔓", 40, 30, 460),
            Pic("🗝️", -150, -130, 270),
        ]);
        Sprite.Paint(Unpack, () =>
        [
            Pic("open-suitcase", -60, -110, 440),
            Pic(Doing("mei", Pose.Hold, "👕"), 110, 50, 430),
        ]);
    }

    /// <summary>
    /// Fixes the shading, so that feathers, body and eyeballs look made of the same stuff. Flat
    /// strokes such as pupils and letters go to Drawn.Line instead.
    /// </summary>
    static void Soft(SKCanvas canvas, string way, Color color, float thick) => Drawn.Tube(canvas, way, color, thick, dark: .16f, light: .5f);

    // No two of them belong together.
    static Sprite Washing(int i) => new Sprite[] { "🧦", Dyed("👕", "#F0525A"), Dyed("🧦", "#F59A2E"), "👖", Dyed("🧦", "#8A6BE8"), Dyed("👕", "#FFC93C"), Dyed("🧦", "#E86BA8"), "🧢", Dyed("🧦", "#3D9BFF") }[i % 9];

    /// <summary>A word on a board. The little un lands on it, comes from somewhere else, and makes it long.</summary>
    static Node Board(string word, float x, float y, float un = -1)
    {
        // The board grows with its word: "TIDY" gets 274 and "UNHAPPY" 412. Only the letters of
        // the word count, so the un lands beside the board and not on it. 90 and 46 are both even,
        // so halving the width below loses nothing in whole numbers.
        var width = 90 + word.Length * 46;
        // A negative un, the default, means a board without one; 0 would already be a starting
        // time. Otherwise the un sets off at that time and takes .7 to reach a point 70 beyond the
        // left edge, at -230 for "HAPPY", measured from the middle of the board. It wobbles 3.6,
        // 4.6 and 5.6 after setting off, so the move is long over by then.
        return Group("board", x, y, width, 130,
            Flat("wood", 0, 0, width, 118, "#C98E5C", 30),
            Flat("white", 0, 0, width - 20, 98, "#FFF8E8", 24),
            Text(word, 72, 0, 0, width - 20, weight: 800),
            un < 0 ? null : Pic(Un, 760, 420, 230).Moves(-width / 2 - 70, 22, un, .7f).Wobbles(16, un + 3.6f).Wobbles(16, un + 4.6f).Wobbles(16, un + 5.6f));
    }

    // They fall upon one another: a high heap, and a low one.
    static IEnumerable<Node> Socks(float at, float floor = -300) =>
        new (float X, float Up, float Size, float Turn)[] { (400, 0, 270, 70), (560, -20, 280, -20), (730, 0, 270, 110), (-800, -10, 260, 40), (-640, -20, 260, -70), (480, 110, 260, 160), (650, 120, 270, -40), (-720, 90, 250, 20), (570, 220, 250, 80) }
            .Select((sock, i) => Pic(Washing(i), sock.X, 680, sock.Size).Moves(sock.X, floor + sock.Up, at + i * .05f, .4f).Turns(sock.Turn, at + i * .05f, .4f));

    // The cloud is his own, and it goes wherever he goes.
    static Node Rained(float x, Pose pose = Pose.Shoulders, float size = .9f, float y = -400, float at = 0) => AsOne(
        Friend("fox", x, pose, size, y).Feels(Feeling.Sad), Pic("🌧️", x + (at > 0 ? 900 : 0), y + size * 720, 430 * size).Moves(x, y + size * 720, at, .8f));

    // Somebody has nine, and somebody has one.
    static Node NineAndOne(float y, float from, float one, float size = 170) => AsOne(
        [.. Enumerable.Range(0, 9).Select(i => Pic("🍰", from + i % 5 * size * .72f + i / 5 * 50, y + i / 5 * size * .62f, size)), Pic("🍰", one, y, size)]);

    /// <summary>
    /// Times within a page have to fit one another by hand. On the ladder page the whole ladder
    /// leaves, the broken one appears in the same spot and Pip begins to fall, all at 1.5; if one
    /// of them shifts, the break is seen as a swap. On the last page the un sets off at 5 and lands
    /// at 5.7, and the lock opens at 6, as if the un had done it.
    /// </summary>
    public Node V1() => Story(
        ([("mum proud", "What a day! The room is tidy, and everybody is happy.")],
            View(Place.LivingRoom, 1.2f, 0, 60, Board("TIDY", -220, 440), Board("HAPPY", 270, 440), Friend("mum", -600, Pose.Cheer, 1.1f, -400), Friend("bear", -80, Pose.Clap, 1.1f, -400), Friend("fox", 380, Pose.Dance, 1.05f, -400), Friend("mouse", 760, Pose.Cheer, 1.1f, -400))),
        ([("mouse happy", "Un! Un! Un!")],
            View(Place.LivingRoom, Mood.Day, 1.5f, Friend("mouse", -560, Pose.PointUp, 1.6f, -440), Pic(Un, 1100, 360, 720).Floating().Moves(250, 60, .1f, .9f).Moves(160, -20, 1.1f, .5f).Moves(270, 60, 1.7f, .5f))),
        ([("mum surprised", "Untidy! Where do all these socks come from?")],
            View(Place.Bedroom, 1.4f, 200, 60, [Pic("🛏️", 480, -90, 900), Friend("mum", -230, Pose.Shrug, 1.35f, -480), Board("TIDY", 480, 380, un: .2f), Pic("🧦", -230, 700, 260).Moves(-230, 400, .8f, .4f), .. Socks(.4f, -340)]).Bare()),
        ([("bear cries", "I'm unhappy, and I don't know why!")],
            View(Place.Bathroom, 1.4f, -200, 60, Oval(60, -340, 1500, 190, "#A9DEFF", "#6FBEF0"), Friend("bear", -60, Pose.Cry, 1.35f, -400), Board("HAPPY", -600, 190, un: .2f), Friend("mouse", 620, Pose.Row, 1.1f, -400))),
        ([("fox sad", "My own cloud? That's unlucky!")],
            View(Place.Garden, 1.3f, 0, 60, Pic("☀️", -560, 330, 330), Rained(60, at: .8f), Board("LUCKY", -560, 60, un: .2f), Friend("rabbit", 560, Pose.Lie, .9f, -400).Feels(Feeling.Content))),
        ([("mouse angry", "Nine for Bear and one for me? Unfair!")],
            View(Place.Kitchen, 1.3f, 100, 60, Friend("bear", -480, Pose.Shrug, 1.3f, -420).Feels(Feeling.Happy), Friend("mouse", 560, Pose.Shout, 1.6f, -360),
                Board("FAIR", 60, 400, un: .2f), TableEdge(-160, "#FF9F9F"), NineAndOne(-170, -720, 560, 210))),
        ([("pip effort", "It's that little un! Catch it!")],
            View(Place.LivingRoom, Mood.Evening, 1.2f, -100, 50, Pic(Un, 100, 300, 360).Moves(620, 330, .2f, 2),
                Friend("pip", -800, Pose.Run, 1.5f, -400).Walks(200, .1f), Pic("net", -640, 160, 400).Moves(420, 230, .1f, 2),
                Friend("bear", -1250, Pose.Run, 1.2f, -400).Walks(-430, .3f))),
        ([("pip surprised", "I've nearly … whoops! This ladder is unsafe!")],
            View(Place.Library, Mood.Evening, 1.3f, 0, 60,
                Pic("ladder #D9A06B", -300, 40, 880).Leaves(1.5f),
                Pic("broken-ladder", -300, 40, 880).Appears(1.5f),
                Friend("pip", -300, Pose.Climb, 1.1f, -130).Does(Pose.Fall, 1.5f).Moves(200, -330, 1.5f, .6f),
                Board("SAFE", 560, 330, un: .3f))),
        ([("pip happy", "Got you! Now sit down here.")],
            View(Place.LivingRoom, Mood.Evening, 1.4f, 200, 60, Friend("bear", 560, Pose.Cry, 1.25f, -440), Board("UNHAPPY", 130, 400), Friend("pip", -480, Pose.Point, 1.7f, -440), Pic(Un, -330, 0, 300).Moves(-180, 410, 1, .8f))),
        ([("bear surprised", "Ununhappy? What am I now?")],
            View(Place.LivingRoom, Mood.Evening, 1.8f, 0, 80, Pic(Un, -340, 420, 230), Board("UNHAPPY", 40, 410), Friend("bear", 0, Pose.SitOnTheGround, 1.35f, -380).Feels(Feeling.Surprised))),
        ([("bear laughs", "Not unhappy is happy!")],
            View(Place.LivingRoom, Mood.Evening, 1.2f, -100, 50, Friend("bear", 0, Pose.Laugh, 1.3f, -420), Friend("pip", -520, Pose.Laugh, 1.4f, -420),
                Friend("mouse", 560, Pose.Laugh, 1.5f, -420), Pic(Un, -760, 290, 300).Wobbles(20, .2f).Wobbles(20, 1))),
        ([("mum worried", "My key is in the house! Can you unlock the door?"), ("pip proud", "Un, it's your turn!")],
            AtTheDoor(Friend("mum", -250, Pose.Shrug, 1.15f, -420), Friend("pip", -740, Pose.Point, 1.25f, -420), Pic("🔒", 330, -60, 260).Leaves(6), Pic("🔓", 330, -60, 260).Appears(6), Board("LOCK", 330, 350, un: 5))));

    // The door of a house from close by.
    static Node AtTheDoor(params IEnumerable<IPiece?> with) => View(Place.Street, 1.2f, 0, 60,
    [
        Box(480, 60, 1100, 1000, 0, "#F7CFA0", "#EDB77C"),
        // Here and there one sees a brick.
        .. new[] { (30, 330), (110, 150), (20, -120), (90, -330), (590, -160), (900, -230), (620, 380), (860, 410), (700, -330) }.Select(brick => Box(brick.Item1, brick.Item2, 110, 44, 10, "#E3A46C")),
        Box(480, 510, 1240, 130, 20, "#E5705A", "#C9523F"),
        Box(330, -430, 560, 60, 14, "#D8CFC4", "#B5A999"),
        Box(760, 140, 230, 300, 20, "#BFE6FF", "#7FC1EE").Edged(16, Color.White),
        Stretched("scenery/door", 330, -70, 420, 700),
        .. with,
    ]);

    // What each word is before, and after the little un has come.
    static readonly (string Word, string Line)[] changed =
    [
        ("happy", "Bear isn't happy. He's unhappy."),
        ("tidy", "The room isn't tidy. It's untidy."),
        ("well", "Panda isn't well. He's unwell."),
        ("fair", "One for you, nine for me? It isn't fair. It's unfair."),
        ("lucky", "Fox isn't lucky. He's unlucky."),
        ("safe", "This bridge isn't safe. It's unsafe."),
        ("kind", "The goose isn't kind today. She's unkind."),
        ("friendly", "Owl isn't friendly today. She's unfriendly."),
        ("lock", "We lock the door, and we unlock it."),
        ("pack", "Mei packs her suitcase, and she unpacks it."),
        ("tie", "Jun ties his shoes, and Mouse unties them."),
    ];

    /// <summary>
    /// Act i belongs to `changed[i]`, so both lists need the same length and order, eleven now; an
    /// act too many would fail on the index. Each act brings two full sets of pieces, Bad for what
    /// the sentence tells and Good for afterwards. Whoever is in both is built twice, because both
    /// sets are placed on the same page.
    /// </summary>
    public Node V2()
    {
        // In the first eight acts things go wrong at `first`, while the un sets off .6 earlier, at
        // 1.2, and lands at 1.9, so both are seen as one event. In the last three it sets off at
        // `later` and lands at 3.3, and the lock, the suitcase or the shoe follows at `later + 1`,
        // that is 3.6.
        const float first = 1.8f, later = 2.6f;
        static Node Who(string who, float x, Pose pose, float size = 1.35f, Sprite? holds = null) => Friend(who, x, pose, size, Feet, holds);
        // Once the child has said it, the un flies away, and everything turns good.
        (Place Where, Mood Hour, Node[] Bad, Node[] Good)[] acts =
        [
            (Place.Forest, Mood.Day, [Who("bear", 200, Pose.Cheer, 1.5f).Does(Pose.Cry, first)], [Who("bear", 200, Pose.Dance, 1.5f), Who("mouse", -420, Pose.Dance)]),
            (Place.Bedroom, Mood.Day, [Pic("🛏️", 200, -60, 860), .. Socks(first - .6f, -290), Pic(Washing(2), 330, 700, 230).Moves(330, 40, first - .4f, .4f)],
                [Pic("🛏️", 200, -60, 860), Pic("🧺", -480, -210, 430), Pic("🧸", 60, 60, 280), Pic("✨", -300, 100, 230)]),
            (Place.LivingRoom, Mood.Evening, [Who("panda", 200, Pose.Cheer, 1.5f).Does(Pose.Sneeze, first)], [Who("panda", 200, Pose.Jump, 1.25f), Pic("soup", -420, -220, 400)]),
            (Place.Kitchen, Mood.Day, [Who("mouse", -330, Pose.Stand).Feels(Feeling.Angry, first), Who("bear", 480, Pose.Stand, 1.2f).Feels(Feeling.Happy), TableEdge(-250, "#8FD3F5"), NineAndOne(-250, 200, -330).Comes(first)],
                [Who("mouse", -330, Pose.Cheer), Who("bear", 480, Pose.Clap, 1.2f), TableEdge(-250, "#8FD3F5"), AsOne(Enumerable.Range(0, 10).Select(i => Pic("🍰", (i < 5 ? -520 : 300) + i % 5 * 90, -250, 170)))]),
            (Place.Garden, Mood.Day, [Rained(260, Pose.Cheer, .95f, at: first - .6f)], [Pic("🌈", 560, 130, 620), Who("fox", 200, Pose.Dance), Pic("🌻", -300, -230, 380), Pic("🌷", -560, -250, 330)]),
            (Place.River, Mood.Evening, [Pic("broken-bridge", 360, -130, 900), Who("jun", -420, Pose.Shoulders, 1.05f).Feels(Feeling.Scared, first)], [Pic("scenery/stone bridge", 160, -190, 1250), Friend("jun", 160, Pose.Cheer, 1, -20)]),
            (Place.Farm, Mood.Day,
                [Who("mouse", -130, Pose.Wave, 1.45f).Does(Pose.Cry, first), Friend("🪿", 480, Pose.Stand, 1.3f, Feet).Feels(Feeling.Laughs, first),
                    Pic("👒", -130, 130, 300).Moves(430, 250, first, .4f)],
                [Friend("mouse", -130, Pose.Cheer, 1.45f, Feet, wears: "👒"), Friend("🪿", 480, Pose.Hold, 1.3f, Feet, "🌷")]),
            (Place.Forest, Mood.Night, [Who("owl", 200, Pose.Wave, 1.6f).Does(Pose.Shoulders, first).Feels(Feeling.Angry, first)], [Who("owl", 200, Pose.Hold, 1.6f, "🍪").Feels(Feeling.Happy), Who("pip", -420, Pose.Clap)]),
            (Place.Street, Mood.Evening,
                [House(), Who("mei", -420, Pose.Hold, 1.05f, "🔑"), Stretched("scenery/door", 200, -60, 480, 760), Pic("🔒", 200, -40, 300).Leaves(later + 1),
                    Pic("🔓", 200, -40, 300).Appears(later + 1)],
                [House(), Stretched("scenery/open door", 200, -60, 640, 760), Who("mei", -420, Pose.Cheer, 1.05f), Who("dad", 240, Pose.Wave, .85f)]),
            (Place.Bedroom, Mood.Evening,
                [
                    Who("mei", -330, Pose.Hold, 1.15f, "👕"), Pic("open-suitcase", 380, -160, 640),
                    .. Enumerable.Range(0, 3).Select(i => Pic("👗", 260 + i * 130, -60, 220).Moves(60 + i * 330, -310, later + 1 + i * .2f, .5f).Turns(70 + i * 30, later + 1 + i * .2f, .5f)),
                ],
                [Pic("open-suitcase", 380, -160, 640), Friend("mouse", 370, Pose.Cheer, 1, -150).Floating(), Who("mei", -330, Pose.Laugh, 1.15f)]),
            (Place.SchoolYard, Mood.Day,
                [Who("jun", -60, Pose.Kneel, 1.3f).Dressed(shoes: "#9C8FD6", otherShoe: "#FFFFFF").Does(Pose.Stand, later + 1).Feels(Feeling.Surprised, later + 1),
                    Pic("👟", 330, -270, 400), Who("mouse", 690, Pose.Pull, 1.2f).AtIt()],
                [Who("jun", -60, Pose.Laugh, 1.3f).Wears(Clothes.Barefoot), Pic("👟", 460, -170, 620), Friend("mouse", 430, Pose.Wave, .8f, -130).Floating()]),
        ];
        const string turn = "Now you say it!";
        // The same request stands twice, which makes `turns` as long as `calls`.
        string[] calls = ["Un, hop on!", "Un, open it!"], turns = [turn, turn];
        // The lists count differently. `contentList` has a sentence and the request for every
        // word, 22 entries, but `clipList` has only the sentences, 11. For "tidy", number 1, the
        // sentence is at 2, the request at 3 and the clip at 1.
        var part = new C9_L19_V2
        {
            contentList = [.. changed.SelectMany(c => new[] { c.Line, turn })],
            clipList = Spoken(changed.Select(c => c.Line)),
            Preclip = Spoken(calls),
            suClip = Spoken(turns),
        };
        return Scene(part, acts.Select((act, i) =>
        {
            var word = changed[i].Word;
            // The bound of 8 divides `changed`: before it the un spoils something, and from "lock"
            // on it undoes something. It stands here and again below for the un's exit, so a word
            // put in before "lock" must move both.
            Node[] bad = [.. act.Bad, Board(word, -440, 290, un: i < 8 ? first - .6f : later)];
            // This is the spot where the un of the bad board came to rest, so that the change is
            // not seen as a jump. Board lets it stop at -115 - 23 for each letter, and the board
            // itself stands at -440, which gives -555; the height is 290 + 22. For "happy" that is
            // -670,312. A change to the board's width, place or landing point has to be carried
            // over here.
            var un = Pic(Un, -555 - word.Length * 23, 312, 230);
            // Where something has been opened it stays with its word.
            Node[] good = [.. act.Good, Board(word, -440, 290), i < 8 ? un.Moves(-1300, 800, .4f, 1.6f) : un.Wobbles(16, .6f)];
            // TurnsGood gets the very nodes that are also laid on the page, so the arrays must be
            // finished before this line, board and un included. The view steps through -200, 0 and
            // 200 from act to act, so the forest is seen from -200 in act 0 and from 0 in act 7.
            var page = View(act.Where, act.Hour, 1.3f, i % 3 * 200 - 200, 60, [AsOne(new TurnsGood { bad = bad, good = good }), .. bad, .. good.Select(Later)]);
            // Both bedroom acts, "tidy" and "pack", go through Bare, as the bedroom page of V1
            // does.
            return act.Where == Place.Bedroom ? page.Bare() : page;
        }));

        // Both halves of the "lock" act stand before this wall, so only the door seems to change.
        // Each call makes a new node, which is needed because the two halves share a page.
        static Node House() => AsOne(Box(330, 60, 1000, 1000, 0, "#F7CFA0", "#EDB77C"), Box(330, 510, 1120, 130, 20, "#E5705A", "#C9523F"));
    }

    /// <summary>Stands in a part of its box, whatever size that has.</summary>
    internal static Node Fraction(Node node, float left, float bottom, float right, float top)
    {
        (node.AnchorMin, node.AnchorMax, node.Position, node.Size) = (new(left, bottom), new(right, top), default, default);
        // The node itself is changed and handed back, not a copy. Its earlier position and size
        // are lost, such as the 300 by 120 that WordsAside gives its tile; there the fractions
        // decide, 17.5% of the box across and 42% up.
        return node;
    }

    /// <summary>A word to drag, as its script copies it, and the column in which all of them lie.</summary>
    internal static Node WordsAside(NumberedTile number) => Later(Fraction(Group("tile", 0, 0, 300, 120,
        new Shape { Color = Color.White, Radius = 36, Shadow = 10 },
        number,
        new DragItem(),
        Named("txt", new Node { With = { new Label("", 62) { Weight = 800, Touchable = false } } }.Fill(4))), .815f, .44f, .99f, .86f));
}
