/*
 * Builds the nine scenes of a children's lesson about electricity, each returned as a node tree by
 * one of the methods V1 to V9. Paint runs when the module loads and registers six drawn pictures
 * under constant names; the scenes then ask for those pictures by name, just as they do for emoji.
 * Most scenes are tables of spoken lines, pages and questions handed to shared helpers, so text,
 * answer and picture are tied together by array position or by equal strings, which the compiler
 * does not check. The word list is shared by V4 and V9, and V5 and V7 chain a told introduction to
 * the exercise that follows it.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox saves electricity, also that of the fridge, and a river of ice cream runs through the house.</summary>
public sealed class C11_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Light on, light off", "💡");

    /// <summary>
    /// Nine entries for the nine scene methods, in the same order: the second is the hills of V2,
    /// the third the bathroom of V3, the sixth the bedroom of V6. A scene can still draw other
    /// places on its own pages. Keep this list and Hosts equally long and in step when a scene is
    /// added or moved.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Hills,
        Place.Bathroom,
        Place.Shop,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Street,
        Place.Shop,
        Place.Street,
    ];

    /// <summary>
    /// Runs parallel to Places: Zarir is third for his bathroom dialogue in V3, Grandma fifth for
    /// her story in V5.
    /// </summary>
    public override string[] Hosts => ["fox", "owl", "zarir", "mouse", "grandma", "fox", "owl", "panda", Robot];

    /// <summary>
    /// Except for Robot, these are the keys under which Paint registers pictures, so a scene has to
    /// use the constant or exactly the same text. The constant On does not get in the way of calls
    /// such as On(place, node), because C# skips members that can't be invoked when a name is
    /// followed by arguments.
    /// </summary>
    const string
        Robot = "🤖", On = "Fox in the light", Off = "eyes in the dark", Poles = "birds on a wire", Outside = "wire outside",
        Sad = "sad fridge", Glad = "humming fridge";

    /// <summary>
    /// One colour for the fridge's drip, the river, the puddles and the robot's shoes, so that they
    /// read as the same ice cream. The lighter waves and the darker puddle edges are written out
    /// separately and don't follow a change here.
    /// </summary>
    static readonly Color pink = "#FF9EC4";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so no scene has to
    /// register its pictures first. The attribute demands a static method without parameters or
    /// result that the module can reach, so it can't be made private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The switch is on the right at x 205, so the fox has to be turned to the right to point
        // at it.
        Sprite.Paint(On, () =>
        [
            Flat("wall", 0, 0, 580, 580, "#FFE98F", 50),
            Pic("💡", -70, 190, 170),
            Pic("switch", 205, 20, 140),
            Friend("fox", 10, Pose.Point, .93f, -280).Feels(Feeling.Happy).FacingRight(),
        ]);
        // Pieces listed later cover earlier ones, and the order makes the darkness: the
        // see-through night sheet dims wall and switch, while the eyes come after it and stay
        // bright. Moving the sheet to the end would dim the eyes as well.
        Sprite.Paint(Off, () =>
        [
            Flat("wall", 0, 0, 580, 580, "#1B2150", 50),
            Pic("switch", 205, 20, 140),
            Flat("night", 0, 0, 580, 580, "#1B2150B0", 50),
            Oval(-70, 40, 96, 116, "#FFF6C9"),
            Oval(60, 40, 96, 116, "#FFF6C9"),
            Oval(-70, 34, 40, 56, "#1B2150"),
            Oval(60, 34, 40, 56, "#1B2150"),
        ]);
        // Two directions of y meet here. Pieces are placed by their centre with y growing upwards,
        // but a Stroke path counts y downwards. The wire's ends at -150 are therefore 150 above
        // the middle, and the control point at -40 makes it sag to -95, which is 95 above the
        // middle and just under the birds.
        Sprite.Paint(Poles, () =>
        [
            Flat("pole", -250, -40, 34, 470, "#A9704A", 10),
            Flat("pole", 250, -40, 34, 470, "#A9704A", 10),
            Stroke("M -250 -150 Q 0 -40 250 -150", 14, "#3A3F55"),
            Pic("🐦", -110, 165, 150),
            Pic("🐦", 70, 150, 150),
        ]);
        // The wire picture is used as a piece inside this one, found by its name, so a change to
        // Poles shows here too. The grass is centred at -215 and 100 high, so its lower edge is at
        // -265, exactly that of the 530 high sky.
        Sprite.Paint(Outside, () =>
        [
            Flat("frame", 0, 0, 590, 590, Color.White, 30),
            Flat("sky", 0, 0, 530, 530, "#9BD8F8", 14),
            Flat("grass", 0, -215, 530, 100, "#7FD368", 14),
            Pic(Poles, 0, 0, 500),
        ]);
        // Each turn of a foreach has its own isSad, so the two stored functions keep different
        // values. With a plain for loop variable both would see the last one.
        foreach (var isSad in new[] { true, false }) Sprite.Paint(isSad ? Sad : Glad, () => [.. Fridge(isSad)]);
    }

    /// <summary>
    /// Both fridges share body, handles and eye whites, so they line up when one replaces the
    /// other. When sad, the pupils drop from -18 to -34, the mouth's control point lies above its
    /// ends (90 against 150, y downwards in a path) and gives a frown, and a pink drip takes the
    /// place of the green light. When glad, the control point is below the ends (170 against 110),
    /// which gives a smile.
    /// </summary>
    static Node[] Fridge(bool isSad) =>
    [
        Box(0, 0, 370, 580, 40, isSad ? "#B9CBE0" : "#E3F1FF", isSad ? "#8FA6C4" : "#B7D3EE"),
        Flat("line", 0, 110, 370, 12, "#7D93B3", 0),
        Flat("handle", 140, 190, 22, 100, "#7D93B3", 11),
        Flat("handle", 140, -20, 22, 150, "#7D93B3", 11),
        Oval(-90, -20, 64, 76, Color.White),
        Oval(40, -20, 64, 76, Color.White),
        Oval(-90, isSad ? -34 : -18, 32, 40, Color.Ink),
        Oval(40, isSad ? -34 : -18, 32, 40, Color.Ink),
        Stroke(isSad ? "M -80 150 Q -25 90 30 150" : "M -80 110 Q -25 170 30 110", 14, Color.Ink),
        isSad ? Oval(-90, -250, 70, 100, pink) : Flat("light", 0, 250, 60, 20, "#57C568", 10),
    ];

    // Strawberry ice cream, up to the knees.
    static Node River(float high = 0) => Group("river", 0, high, 0, 0,
    [
        Flat("river", 0, -470, 1960, 330, pink, 0),
        .. SideBySide(9, 230).Select((x, i) => Oval(x, -310 + i % 2 * 12, 260, 60, i % 2 == 0 ? "#FFB9D5" : pink)),
    ]);

    /// <summary>
    /// The dark sheet comes first among the pieces, so it dims the backdrop only, and whatever the
    /// caller passes stays in full colour on top. A page that should darken its figures too has to
    /// put its own sheet last, as the end of the story in V5 does.
    /// </summary>
    static Node Dark(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Night),
    [
        Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0),
        .. with,
    ]);

    /// <summary>
    /// Each row keeps speaker, line and page together. In Moves the last two numbers are start and
    /// length: on the second page the fox leaves -600 at .2 and takes 2.4 to reach 360, so at an
    /// even pace it is at -360 by .8, when the bulb at -400 goes out. Change these times together.
    /// River is listed after a figure to hide its feet, and before things that should float on top.
    /// In the close-up the falling drop has its own coordinates and won't follow the fridge if that
    /// is moved.
    /// </summary>
    public Node V1()
    {
        (string Who, string Line, Node Page)[] pages =
        [
            ("mum worried", "We use so much electricity! You should turn off the light.",
                Page(Place.LivingRoom,
                [
                    Friend("mum", -300, Pose.Hold, 1.25f, holds: "✉️"),
                    Friend("fox", 420, Pose.Listen, 1.2f),
                    .. SideBySide(4, 420).Select(x => Pic("💡", x, 400, 150)),
                ])),
            ("fox proud", "I'll turn off everything! Click, click, click!",
                Page(Place.LivingRoom,
                    Friend("fox", -600, Pose.Run, 1.25f).Moves(360, Ground, .2f, 2.4f),
                    Pic("💡", -400, 400, 150).Leaves(.8f),
                    Pic("💡", 0, 400, 150).Leaves(1.5f),
                    Pic("💡", 400, 400, 150).Leaves(2.2f),
                    Pic("switch", 720, 60, 200))),
            ($"{Robot} happy", "One, two, three …",
                Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                    Friend(Robot, 100, Pose.Dance, 1.35f),
                    Friend("fox", -480, Pose.Point, 1.2f),
                    Pic("🎶", 480, 260, 190).Leaves(2))),
            ("fox", "Something is still humming. Click!",
                Dark(Place.Kitchen, Friend("fox", -330, Pose.Listen, 1.3f), Pic(Glad, 380, -40, 640), Pic("🎵", 120, 210, 130))),
            // Seen from close by.
            ("🧊 sad", "Hm … hm … m …",
                Dark(Place.Kitchen,
                    Pic(Sad, 40, -20, 470),
                    Oval(-32, -240, 26, 36, pink).Moves(-32, -262, .8f, 1),
                    Friend("fox", -340, Pose.Point, .62f, -262))),
            ("bear surprised", "Who spilled strawberry on the floor?",
                Page(Place.Kitchen,
                    Pic(Sad, 640, -10, 640),
                    Oval(200, -350, 1300, 110, pink, "#F27FAE"),
                    Friend("bear", -500, Pose.Fall, 1.15f).Moves(60, Ground, .3f, 1.6f))),
            ("rabbit", "It's a river of ice cream!",
                Page(Place.Kitchen, Friend("rabbit", 0, Pose.Jump, 1.3f), Pic("rubber-boots", 0, -265, 260), River(), Pic("🍓", 480, -290, 130))),
            ("mum angry", "Fox! Did you turn this off, too?",
                Page(Place.Kitchen, Pic(Sad, 120, 10, 680), Friend("mum", -380, Pose.Point, 1.15f).Feels(Feeling.Angry), River(-40))),
            ("fox shy", "It's the biggest thing. I saved a lot!",
                Page(Place.Kitchen, Friend("fox", 0, Pose.Shoulders, 1.5f, -420), River(20), Pic("🍨", 520, -260, 260), Pic("🍨", -560, -270, 220))),
            ("owl", "Turn it on again! A fridge never sleeps.",
                Page(Place.Kitchen, Friend("owl", -330, Pose.Point, 1.3f, -270), Pic(Sad, 360, 20, 640), River(-20))),
            ("panda yummy", "Not yet, please!",
                Page(Place.Kitchen,
                    Friend("panda", 0, Pose.Stand, 1.5f, -470).Feels(Feeling.Yummy),
                    Pic("🥄", 250, -40, 330).Turned(-30),
                    River(20),
                    Pic("🍒", -420, -270, 150))),
            (Robot, "… four, five, six. Why are my feet pink?",
                Page(Place.LivingRoom,
                    Friend(Robot, 0, Pose.Dance, 1.4f).Dressed(shoes: pink),
                    Oval(0, -350, 760, 90, pink, "#F27FAE"),
                    Friend("fox", -600, Pose.Laugh, 1.1f),
                    Pic("💡", 300, 400, 160))),
        ];
        // Lines and pages are split only here, both from the same array, so the twelfth line can't
        // end up with the eleventh page. Add or remove whole rows above, not one half.
        var part = new C11_L09_V1();
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        return Scene(part, pages.Select(p => p.Page));
    }

    /// <summary>
    /// An explanation in five pages, then a room in which the things explained have to be found.
    /// The second entry in each question must equal the name of a Findable, letter for letter; the
    /// five names are each asked for once. The wire is shown as the view through a window, since
    /// the birds of its riddle sit outside.
    /// </summary>
    public Node V2()
    {
        var part = new C11_L09_V2();
        // The arguments come in a fixed order: told pages, fixed furniture of the room, things to
        // find, then any number of questions. Asks has to run before testPanel is read below,
        // where the exclamation mark only quiets the compiler and checks nothing.
        var scene = part.Asks(
            [
                ("owl", "The wind turns its long arms, and it makes electricity.",
                    Page(Place.Hills, Pic("windmill", 330, 60, 880), Friend("owl", -420, Pose.PointUp, 1.25f), Pic("blowing-cloud", -240, 330, 260))),
                ("owl effort", "It flies through a long wire. I can't catch it!",
                    Page(Place.Street,
                        Pic(Poles, -480, 40, 900),
                        Pic(Poles, 280, 40, 900),
                        Pic("⚡", -700, 120, 180).Moves(900, 110, .3f, 2),
                        Friend("owl", -640, Pose.Run, 1.1f).Moves(320, Ground, .4f, 2.4f))),
                ("owl", "In your room it waits behind this socket.",
                    Page(Place.LivingRoom, Friend("owl", -380, Pose.Point, 1.3f), Pic("socket", 260, 20, 420), Pic("⚡", 260, 300, 170))),
                ("owl", "Dad puts the plug in. Never touch it with wet hands!",
                    Page(Place.LivingRoom,
                        Pic("socket", 60, 60, 300),
                        Pic("🔌", 60, -130, 260).Moves(60, 0, .5f, 1),
                        Friend("dad", 480, Pose.Point, 1.2f),
                        Friend("owl", -460, Pose.Wash, 1.15f))),
                ("owl happy", "If you press the switch, the light comes on.",
                    Page(Place.LivingRoom,
                        Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0).Leaves(1.3f),
                        Friend("owl", -240, Pose.Point, 1.3f),
                        Pic("switch", 180, 20, 260),
                        Pic("lamp", 620, -110, 480))),
            ],
            [
                Friend("owl", -745, Pose.Point, 1.05f),
                Flat("cord", 190, 450, 12, 180, "#3A3F55", 4),
                Box(670, 170, 580, 760, 0, "#DDF3D9", "#C4E6C1"),
                Box(670, -205, 580, 24, 0, Color.White),
                Pic("🚪", 790, 0, 620),
                Stroke("M 330 260 Q 200 330 120 300", 12, "#3A3F55"),
            ],
            [
                Findable("light bulb", "💡", 190, 300, 230),
                Findable("wire", Outside, -270, 230, 400),
                Findable("switch", "switch", 510, 70, 210),
                Findable("socket", "socket", -60, -110, 230),
                Findable("plug", "🔌", 270, -190, 230),
            ],
            ("It's long and thin, and birds sit on it.", "wire", "A wire can be longer than a river.", "The electricity travels through it."),
            ("Its small holes are in the wall. Nothing of yours goes in!", "socket", "Only plugs visit the socket.", "It's where the plug goes in."),
            ("It has metal legs and goes where the holes are.", "plug", "Good evening, lamp!", "Look at the end of the lamp's tail."),
            ("You press it, and it says \"click\".", "switch", "If you press the switch, the lamp obeys.", "It's on the wall next to the door."),
            ("It's made of glass, and it's a little sun.", "light bulb", "Hello, light bulb! Not too bright, please.", "Look up at the ceiling!"));
        // The wind is outside, and the questions are at home.
        On(Place.LivingRoom, part.testPanel!);
        // This wraps the whole scene and returns the result, while the call above drops its result
        // and is made for its effect on the panel. Both name the living room, because the lesson's
        // own place for this scene is the hills.
        return On(Place.LivingRoom, scene);
    }

    /// <summary>
    /// The third text of a line holds stage directions, separated by commas, and is left out where
    /// nothing changes. Props stay until told otherwise: the radio, plug and drops set out in the
    /// first two lines are cleared by "goes" in the fifth. These are plain strings, so a misspelt
    /// name or direction is not caught when compiling.
    /// </summary>
    public Node V3() => Dialogue(
        ("zarir happy dances", "I need music! Where's the radio?", "📻 at 120 -180"),
        ("zarir", "Here's the plug …", "🔌 at -90 -260, zarir point at -330, 💦 at -500 60 size .7"),
        ("owl angry comes at 420", "Stop! Never touch a plug with wet hands!", "zarir jump scared"),
        ("zarir sad", "But I can't dance without music."),
        ("owl", "Dry yourself. And the radio stays out of the bathroom.", "💦 goes, 🔌 goes, 📻 goes, zarir towel, owl 📻"),
        ("bear happy sings comes at 60", "Then I'll be the radio! La-la-laaa!", "owl ears, zarir surprised"),
        ("zarir ears", "Can we turn him off?", "bear sings happy, owl laughs"));

    /// <summary>
    /// The order matters to V4, which pairs sentences by position, and the names matter to V9,
    /// whose answers repeat them. Renaming an entry means renaming those answers as well.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
    [
        ("electricity", "⚡"),
        ("plug", "🔌"),
        ("switch", "switch"),
        ("socket", "socket"),
        ("wire", "wire"),
        ("light bulb", "💡"),
        ("turn on", On),
        ("turn off", Off),
    ];

    public Node V4()
    {
        // One sentence per entry of words, in the same order: the third, about the switch, belongs
        // to the third word.
        string[] said =
        [
            "You can't see electricity.", "The plug has two legs.", "The switch is too high for Mouse.", "Nothing but a plug goes into a socket.",
            "The wire runs behind the wall.", "This light bulb is hot!", "Turn on the radio, please.", "Turn off your torch, Jun!",
        ];
        // Zip stops at the shorter list without an error, so a ninth word lacking a sentence would
        // simply have no card. The same array goes to Replies, which keeps the replies in the
        // order of the cards.
        return ReadTheCard([.. words.Zip(said, (w, line) => new Word(w.Name, w.Picture, line, ""))], Staging.Drums).Replies(said);
    }

    /// <summary>
    /// Grandma's story comes first, then a spelling exercise with five words of its own, among them
    /// "lamp", which is not in the shared list. In the river page the fish's second move starts at
    /// 1.1, just when the first one ends (.6 plus .5), so it leaps up and falls back in one go.
    /// </summary>
    public Node V5()
    {
        // Range(2, 6) gives 2 to 7, so six faint ovals grow from 520 by 340 to 1820 by 1190 around
        // one centre. The middle lies under all six and glows most, and the light fades outwards
        // step by step. They come before the caller's pieces, so the figures are not tinted.
        static Node Candle(params IEnumerable<IPiece?> with) => Dark(Place.LivingRoom,
        [
            .. Enumerable.Range(2, 6).Select(i => Oval(0, -60, i * 260, i * 170, "#FFD98A14")),
            .. with,
        ]);
        (string Who, string Line, Node Page)[] tale =
        [
            ("grandma", "The light has gone out? Then I'll tell you a story.",
                Candle(
                    Friend("grandma", 0, Pose.Hold, 1.25f, holds: "🕯️"),
                    Friend("mei", -440, Pose.SitOnTheGround, 1.1f),
                    Friend("jun", 460, Pose.SitOnTheGround, 1.1f))),
            ("grandma", "My grandma had no light bulb. She had the moon.",
                Candle(Pic("🌙", 420, 270, 360), Friend("grandma", -260, Pose.PointUp, 1.25f), Pic("⭐", 120, 380, 90), Pic("⭐", 700, 120, 80))),
            ("grandma", "She had no fridge. She had a cold, dark cellar.",
                Candle(
                    Flat("cellar", 330, -10, 860, 700, "#2B3140", 40),
                    Flat("board", 330, 40, 700, 30, "#A9704A", 8),
                    Flat("board", 330, -250, 700, 30, "#A9704A", 8),
                    Pic("🧀", 100, 140, 190),
                    Pic("🍎", 330, 140, 180),
                    Pic("🥛", 560, 150, 200),
                    Pic("🥚", 180, -150, 170),
                    Pic("🥕", 480, -145, 200),
                    Friend("grandma", -420, Pose.Point, 1.2f))),
            ("jun worried", "And no television?",
                Candle(Friend("jun", -160, Pose.Head, 1.5f), Pic("📺", 420, -120, 440), Flat("cross", 420, -120, 480, 40, Color.Red, 20).Turned(35))),
            ("grandma", "She had a window. There was always something on.",
                Candle(Pic("curtains", 260, 30, 720), Pic("🐄", 260, -50, 190).Moves(420, -50, .4f, 2.2f), Friend("grandma", -420, Pose.Point, 1.2f))),
            ("mei", "Who washed the clothes?",
                Candle(Friend("mei", -60, Pose.Hold, 1.5f, holds: "🧦"), Pic("👕", 480, -180, 260), Pic("👖", -560, -200, 260))),
            ("grandma", "She did, in the river. The fish helped.",
                Page(Place.River,
                    Friend("👵🏻", -160, Pose.Kneel, 1.35f),
                    Pic("🐟", 420, -230, 220).Moves(340, -60, .6f, .5f).Moves(260, -250, 1.1f, .5f),
                    Pic("👕", 560, -260, 200),
                    Pic("🐠", 720, -250, 170))),
            ("jun", "What woke her up?",
                Candle(Friend("jun", -200, Pose.Think, 1.4f), Pic("⏰", 380, -110, 380), Flat("cross", 380, -110, 420, 40, Color.Red, 20).Turned(35))),
            ("grandma shouts", "A rooster! And you couldn't turn him off.",
                Page(
                    new Backdrop(Place.Farm, Mood.Evening),
                    Pic("🐓", 300, -40, 620),
                    Pic("☀️", 680, 330, 220),
                    Friend("grandma", -420, Pose.Ears, 1.2f))),
            ("grandma content", "In the evening they told each other stories.",
                Candle(
                    Pic("campfire", 60, -170, 380),
                    Friend("grandma", -420, Pose.SitOnTheGround, 1.1f),
                    Friend("mei", 420, Pose.Listen, 1),
                    Friend("jun", 700, Pose.Listen, 1))),
            ("mei happy", "The light's back? Off again! Go on, Grandma!",
                Page(Place.LivingRoom,
                    Friend("mei", 360, Pose.Point, 1.25f).FacingRight(),
                    Pic("switch", 700, 40, 200),
                    Friend("grandma", -380, Pose.Laugh, 1.2f),
                    Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0).Appears(2.2f))),
        ];
        (string Word, Sprite Picture, string Ask, string One, string Other)[] spelled =
        [
            ("plug", "🔌", "The lamp is hungry. What does she give it?", "Are your hands dry?", "Then the lamp may eat."),
            ("wire", "wire", "It's thin and red, and you can roll it up.", "Here comes the electricity!", "Don't cut it, and don't pull it."),
            ("switch", "switch", "One finger is enough for it.", "Click!", "It's day in the kitchen."),
            ("socket", "socket", "Who looks out of the wall?", "Two eyes and no mouth.", "Don't put your finger in!"),
            ("lamp", "lamp", "It wears a hat and reads with you.", "Good evening, book!", "Now we can read."),
        ];
        // Two texts per word, laid end to end: the word at index i owns texts 2i and 2i + 1. For
        // "switch" at index 2 these are 4, "Click!", and 5, "It's day in the kitchen." Every row
        // needs both, or all later words would shift.
        var quiz = new C11_L09_V5_2 { resultTexts = [.. spelled.SelectMany(s => new[] { s.One, s.Other })] };
        // Reads the texts set just above, so it has to come after them; sounds and texts then
        // share their indexes.
        quiz.m_ResultSoundList = Spoken(quiz.resultTexts);
        // The words go in the same order as the problems and result texts, all taken from the same
        // rows. The node is kept in a variable because it is needed twice below.
        var spelling = Later(By(quiz, () => TapTheLetter([.. spelled.Select(s => new Word(s.Word, s.Picture, "", ""))], wholeWord: true)));
        // The answer is the word's letters with commas between them: "plug" becomes "p,l,u,g". A
        // word with a space, such as "light bulb", would get the space as a letter of its own.
        quiz.problems = [.. spelled.Select(s => Ask(s.Ask, string.Join(',', s.Word.ToCharArray())))];
        // The story names the exercise as its successor, so the exercise has to be built first
        // although it is seen second.
        var look = new IntroPartNext { NextObject = spelling };
        Tell(look, [.. tale.Select(t => (t.Who, t.Line))]);
        // The exercise passed here must be the very node set as NextObject; building a second one
        // would leave the story pointing at a node outside this scene.
        return Scene(new C11_L09_V5(), Scene(look, tale.Select(t => t.Page)), spelling);
    }

    /// <summary>
    /// Each picture has a name, a sprite, x, y and size, and an answer must repeat one of the names
    /// exactly. There are six pictures but five questions: the plug is never the answer, so the
    /// last question can't be solved by elimination alone. The four pictures at x 430 and 740 lie
    /// on the pale box, which has to be moved along with them.
    /// </summary>
    public Node V6() => Asking.Where(new(Place.Bedroom, Mood.Night),
        [Box(620, 90, 600, 690, 40, "#FFF6E4", "#EBD9BC").Shaded(12), Friend("fox", -750, Pose.Stand, 1).Feels(Feeling.Tired)],
        [
            ("turn off", Off, -280, 90, 350),
            ("turn on", On, 120, 90, 350),
            ("light bulb", "💡", 430, 300, 220),
            ("socket", "socket", 430, -40, 240),
            ("electricity", "⚡", 740, 240, 300),
            ("plug", "🔌", 740, -90, 270),
        ],
        ("It's bright, and Fox wants to sleep. What should he do?", "turn off", "Good night, Fox!"),
        ("It's dark, and Pip is looking for her slippers. What must she do?", "turn on", "Turn on the lamp … There they are, on her feet!"),
        ("It's in the wall, and it looks like a face.", "socket", "But don't feed it!"),
        ("It went \"pling\", and now it's dark. Dad changes it.", "light bulb", "A new one is in the box."),
        ("Robot eats it for breakfast.", "electricity", "Mmm, crisp!"));

    // The house at midnight, and one bright window.
    static Node Window(Color light, params IEnumerable<Node> inside) => Page(new Backdrop(Place.Street, Mood.Night),
        Flat("wall", 200, 60, 1100, 900, "#5B4A6E", 30),
        Flat("frame", 200, 90, 820, 620, "#FFF3D6", 40),
        Flat("light", 200, 90, 760, 560, light, 24),
        Group("inside", 200, 90, 0, 0, inside),
        Flat("bar", 200, 90, 20, 560, "#FFF3D660", 0),
        Friend("owl", -620, Pose.UseATelescope, 1.15f));

    /// <summary>
    /// Four lit windows are shown first and asked about from memory afterwards. Pieces inside a
    /// window are placed from its centre at 200, 90, not from that of the page: the spider at -180,
    /// 90 appears at 20, 180. The light is 760 by 560, so pieces should stay within 380 sideways
    /// and 280 up or down. The window bar is drawn over them.
    /// </summary>
    public Node V7()
    {
        // The list to tap holds five things seen in the windows, but only four are asked for; the
        // sofa is there to mislead. Answers must match the names in that list.
        var round = Later(LookFirst.ThenTap(Place.Street, Staging.Photos,
            [
                ("owl",
                    "The bathroom is bright, and only a spider is in there.",
                    Window("#FFE98F", Pic("🛁", 0, -120, 420), Pic("🕷️", -180, 90, 170).Moves(-180, -20, .4f, 2))),
                ("owl", "The television talks to an empty sofa.", Window("#BFD4FF", Pic("📺", -190, -30, 330), Pic("🛋️", 180, -110, 400))),
                ("owl happy", "The fridge is humming. Good!", Window("#38406E", Pic(Glad, 0, -10, 520), Pic("🎵", 250, 160, 120))),
                ("owl",
                    "And the alarm clock is awake, too.",
                    Window("#2B3262", Pic("⏰", -150, -90, 280), Friend("jun", 120, Pose.SleepInBed, .72f, -270))),
            ],
            [("fridge", Glad), ("spider", "🕷️"), ("alarm clock", "⏰"), ("television", "📺"), ("sofa", "🛋️")],
            ("Who needs no light in the bathroom?", "spider", "Right. You should turn it off."),
            ("It talks, but nobody listens.", "television", "Click! Good night, news."),
            ("If you turn it off, the milk gets warm.", "fridge", "Yes, leave it on."),
            ("Without electricity it can't wake Jun.", "alarm clock", "Right. School begins at eight.")).In(Mood.Night));
        // The same hand-over as in V5: the round exists before the introduction that leads to it,
        // and the same node is passed to Scene below.
        var look = new IntroPartNext { NextObject = round };
        // A single line, because the introduction has a single page.
        Tell(look, "It's midnight. Who forgot something?");
        // The owl is listed last, so it passes in front of house and moon. It starts at .3 and
        // takes 3 to cross from -700 to 700 at a constant height of 90.
        return Scene(new C11_L09_V7(),
            Scene(look,
                Page(
                    new Backdrop(Place.Street, Mood.Night),
                    Pic("🏠", 260, -20, 860),
                    Pic("🌙", -560, 340, 220),
                    Friend("owl", -700, Pose.Cheer, .7f, 90).Turned(14).Moves(700, 90, .3f, 3))),
            round);
    }

    /// <summary>
    /// Each sentence is spoken by the thing itself, so it must fit the picture without giving the
    /// name away. Only the first two names come from the shared word list; the other four are used
    /// as words here alone.
    /// </summary>
    public Node V8() => Shadows(
    [
        new("light bulb", "💡", "I'm hot, so look, but don't touch!", ""),
        new("plug", "🔌", "Hold me here, and never pull my tail.", ""),
        new("torch", "🔦", "I carry my own electricity.", ""),
        new("battery", "🔋", "I'm a small box full of power.", ""),
        new("television", "📺", "I'm best when somebody watches me.", ""),
        new("radio", "📻", "I have no screen, but a good voice.", ""),
    ]);

    /// <summary>
    /// Ten questions for eight words: every word is asked for at least once, "turn off" and
    /// "switch" twice. Each answer has to be a name from words. The closing line ends the count
    /// that the robot begins in V1 with "One, two, three" and takes up again on that scene's last
    /// page.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Lanterns, Grows.House, words,
        ("Zarir's hands are wet. What must he never touch?", "plug"),
        ("If you press it, the light comes on.", "switch"),
        ("The room is empty, but the lamp is on. What should you do?", "turn off"),
        ("I can't see my book! What should I do?", "turn on"),
        ("It's round and made of glass, and moths love it.", "light bulb"),
        ("The wind makes it, and Robot eats it.", "electricity"),
        ("It's red outside and metal inside, and you can roll it up.", "wire"),
        ("The plug's home is in the wall. What's it called?", "socket"),
        ("Nobody watches television. What do we do with it?", "turn off"),
        ("It's next to the door, and it clicks.", "switch"))
        .Ends("robot", "… nine, ten! All the lights are on!");
}
