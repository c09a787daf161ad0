/*
 * Describes a lesson about wigs and hairstyles and builds eight of its activities, V1 to V8. The
 * tables at the top give its words, phrases, places and hosts; the activities repeat those words
 * as plain strings, so a renamed word must be changed there too. Salon, Room, Chair and Curls draw
 * the hairdresser's, and the activities set friends in front of them. Each activity method returns
 * a finished tree of nodes, usually made from a table of lines and pictures so that text and
 * drawing stay in step. Where one figure gives way to another, the first node is kept in a
 * variable and named by Instead.
 */
namespace Kestova.Camps;

/// <summary>Pip tries on ten wigs. In the last one not even Mum knows her, but Fox has a nose.</summary>
public sealed partial class C10_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wigs for everyone", "💇");

    /// <summary>
    /// Nine entries in a fixed order, lined up with Hosts. The second and the sixth, Theatre and
    /// Street, are also the places V2 and V6 pass to AskOnPages, so moving an entry here means
    /// looking at those calls as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Shop,
        Place.Theatre,
        Place.Party,
        Place.Shop,
        Place.Shop,
        Place.Street,
        Place.Theatre,
        Place.Sea,
        Place.Museum,
    ];

    /// <summary>
    /// Six pictures in one string with no separator. The scissors take two code points, and the
    /// others lie outside the 16 bit range, so the string can only be cut by text element; cutting
    /// it by char would break the pictures.
    /// </summary>
    public override string ShopGoods => "🧴🪮✂️🎀🪞🧼";

    /// <summary>
    /// One host for each entry of Places, by position, so both lists must keep the same length. The
    /// sixth, "mei", goes with Street, and V6 names the same pair in its own call.
    /// </summary>
    public override string[] Hosts => [Hairdresser, Hairdresser, Hairdresser, Hairdresser, Hairdresser, "mei", "pip", Hairdresser, Hairdresser];

    /// <summary>
    /// The order matters beyond this list. V3 teaches the words in the same order, and its
    /// PhotosBeside numbers count from zero in it: 2 is straight hair, 3 is wavy and 5 is plait. V2
    /// takes its answers and choices from these seven names, and V5 looks up two pictures by name
    /// with PictureOf, so a new spelling here must be carried there.
    /// </summary>
    public override Word[] Words =>
    [
        new("wig", Wig),
        new("bald", Bald),
        new("straight hair", Straight),
        new("wavy", Wavy),
        new("ponytail", Ponytail),
        new("plait", Plait),
        new("disguise", Disguise),
    ];

    /// <summary>
    /// These sentences come back word for word in the activities: the first in V1 and V5, the
    /// second as the bear's wish in V4, the third in V1 and V2. Change the wording in those places
    /// together. A bare string and a pair both convert to Phrase; the second item of the pair is a
    /// name from Words.
    /// </summary>
    public override Phrase[] Phrases => ["What are you going to look like?", "I'd like long wavy hair, please.", ("Nobody will know it's you!", "disguise")];

    /// <summary>
    /// The pair's second item, "ponytail", is a name from Words that its sentence does not contain,
    /// so it cannot be worked out from the text and has to be written out.
    /// </summary>
    public override Phrase[] Tale => ["Pip has no hair, so she tries on ten wigs for the play.", ("Now nobody knows it's her, not even Mum.", "ponytail")];

    /// <summary>
    /// Bell and Bald hold the same picture for two uses: Bell is the man who acts in the scenes,
    /// Bald the picture of the word. Give Mr Bell a new face in one only, and the word no longer
    /// shows him. Wig is the curly one, so it serves for the word "wig" and also wherever curls are
    /// meant, as in V5's "curly" and V9's "curly hair". On a figure the hair is named differently,
    /// by a style and a colour such as "curly #E5344B", with "long" for straight hair.
    /// </summary>
    const string Hairdresser = "👩🏻‍🦰",
    Bell = "👨🏻‍🦲",
    Wig = "wig-curly",
    Bald = "👨🏻‍🦲",
    Straight = "wig-straight",
    Wavy = "wig-wavy",
    Ponytail = "wig-ponytail",
    Plait = "wig-plait",
    Disguise = "🥸";

    /// <summary>The hairdresser's: mirrors with lamps round them, wigs on shelves, and a lamp from the ceiling.</summary>
    static Node Salon(float x = 0, float zoom = 1) => AsOne(
    [
        .. new[] { -600f, 130, 860 }.SelectMany(at => new Node[]
        {
            Box(at, 130, 350, 500, 110, "#E9A95B", "#B9742F").Shaded(10), Box(at, 130, 282, 432, 84, "#E6F7FF", "#9FD0E6"), Cord("#FFFFFFA0", 20, new(at - 70, 210), new(at + 10, 290)),
            AsOne(new[] { -1, 1 }.SelectMany(side => new[] { -30, 130, 290 }.SelectMany(y => new[] { Pic("soft light", at + side * 160, y, 190), Oval(at + side * 160, y, 40, 40, "#FFFBE0", "#FFD66B").Shining() }))),
            Plank(at, -135, 420, 40), Pic("🧴", at - 130, -65, 110), Pic("🪮", at + 130, -65, 100),
        }),
        .. new[] { -235f, 495 }.SelectMany((at, i) => new Node[]
        {
            Plank(at, 160, 310, 32), Pic(i == 0 ? Wavy : Wig, at - 75, 252, 165), Pic(i == 0 ? Straight : Plait, at + 75, 252, 165),
        }),
    ]).Sized(zoom).At(x, 0);

    /// <summary>The same from nearer, at any hour.</summary>
    static Node Room(float zoom, float x, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Shop, hour, zoom, x, 60, [Salon(x, zoom).At(x, 60), .. with]);

    /// <summary>Customers sit in it, and their feet hang 90 above the floor.</summary>
    static Node Chair(float x, float y = Ground, float size = 1) => Group("chair", x, y, 0, 0,
        Oval(0, 8, 300, 46, "#E3E8F0", "#8D97A8"), Box(0, 110, 46, 210, 10, "#F1F4F9", "#8D97A8"),
        Box(0, 460, 330, 400, 90, "#E8505B", "#A82440"), Box(0, 465, 250, 320, 70, "#F0707A", "#C73A50"),
        Box(0, 240, 380, 90, 44, "#F0707A", "#B02C45"),
        Box(-195, 315, 60, 150, 28, "#F1F4F9", "#A0A9B8"), Box(195, 315, 60, 150, 28, "#F1F4F9", "#A0A9B8")).Sized(size);

    // Whatever was cut off today.
    static Node Curls(float x, float y, params Color[] colours) => AsOne(colours.SelectMany((c, i) => new[] { 0, 1, 2 }.Select(n =>
        Stroke($"M {Point(x + i * 150 + n * 46, -y + n * 13 % 30)} c 12 -34 52 -24 42 2 c -8 20 -34 10 -24 -6", 11, c))));

    /// <summary>
    /// Tells the story in twelve pages, each row holding a feeling, a line and the things drawn for
    /// it. An empty feeling is allowed and is trimmed away below. On the second page the ten wigs
    /// are five pictures used twice in two orders: i * 190 from -190 gives x -190 to 570, whose
    /// middle, 190, is the middle of both planks. Pip and the chair on the first page share x 200,
    /// so move them together. Curls draws three locks for each colour, nine on that page.
    /// </summary>
    public Node V1()
    {
        ((string Feels, string Line) Said, Node[] With)[] pages =
        [
            (("happy", "Good morning, Pip! No hair today? Never mind!"), [Chair(200), Friend("pip", 200, Pose.Sit, 1.25f, -255).Meant(), Curls(480, -350, "#E5344B", "#3D9BFF", "#FFC93C")]),
            (("", "I've got ten wigs. What are you going to look like?"),
                [
                    View(Place.Shop, 1.5f, 300, 60),
                    .. new[] { Wig, Straight, Wavy, Ponytail, Plait }.Select((wig, i) => Pic(wig, -190 + i * 190, 285, 215)),
                    .. new[] { Plait, Wavy, Wig, Straight, Ponytail }.Select((wig, i) => Pic(wig, -190 + i * 190, 15, 215)),
                    Plank(190, 165, 1020, 36),
                    Plank(190, -105, 1020, 36),
                    Friend("pip", -640, Pose.Cheer, 1.8f, -660),
                ]),
            (("", "Straight hair! Now you look like a broom."), [Friend("pip", 220, Pose.Sweep, 1.4f).Wearing("long #2B2F45"), Curls(-260, -350, "#E5344B", "#FFC93C")]),
            (("", "Wavy hair! I can hear the sea."),
                [Room(2.1f, 500, Mood.Day), Friend("pip", -120, Pose.Listen, 2.2f, -760).Wearing("wavy #3D9BFF"), Pic("🐚", 560, -170, 330), Pic("🐠", 1100, 230, 260).Moves(470, 230, .3f, 1)]),
            (("laughs", "A ponytail! The horse outside is saying hello."),
                [Outside(1.5f, 400), Friend("🐎", -430, Pose.Wave, 1.3f, -530), Friend("pip", 420, Pose.Wave, 1.7f, -480).Wearing("ponytail #8A4B2A")]),
            (("worried", "Two long plaits! Please don't skip in here!"),
                [
                    Stroke("M -43 199 C -260 -620 670 -620 451 199", 20, "#3D9BFF"),
                    Friend("pip", 220, Pose.Jump, 1.3f).Wearing("plaits #8A4B2A"),
                    Pic("🧴", 640, 60, 190).Turns(50, .2f, .4f),
                    Friend("mouse", 720, Pose.Ears, 1.1f).Feels(Feeling.Surprised),
                ]),
            (("surprised", "Look, Mr Bell! You were bald a minute ago!"),
                [
                    Room(1.3f, -200, Mood.Evening), Chair(-120, -470, 1.05f), Friend(Bell, -120, Pose.Sit, 1, -385).Feels(Feeling.Surprised).Wearing("curly #FF8FB8").Meant(),
                    Friend("pip", 560, Pose.Mouth, 1.5f, -440).Wearing("plaits #8A4B2A"),
                ]),
            (("laughs", "He says he'll take it. He's dancing!"),
                [
                    Room(1.6f, 200, Mood.Evening), Box(470, 20, 640, 900, 150, "#E9A95B", "#B9742F"), Box(470, 20, 560, 820, 120, "#E6F7FF", "#9FD0E6"),
                    Friend(Bell, 470, Pose.Dance, 1, -340).Wearing("curly #FF8FB8").Mirrored().Meant(), Cord("#FFFFFF90", 26, new(270, 250), new(390, 370)),
                    Friend(Bell, -330, Pose.Dance, 1.15f, -440).Wearing("curly #FF8FB8"),
                ]),
            (("", "The big red wig and these glasses. What a disguise!"),
                [Room(2, -500, Mood.Evening), Masked(60, Pose.Stand, 2, -720).Feels(Feeling.Proud), Friend("mouse", 700, Pose.Ears, 1.2f, -400).Feels(Feeling.Surprised)]),
            (("", "Here comes Mum. Nobody will know it's you!"),
                [
                    Outside(1.2f, 200), Friend(Hairdresser, -640, Pose.Hush, 1.1f),
                    Masked(-60, Pose.Stand, 1.3f),
                    Friend("mum", 1100, Pose.Stand, 1.15f).Walks(560, .2f),
                ]),
            (("", "She's shaking your hand. \"Good morning, madam!\""),
                [Outside(1.9f, 0), Friend("mum", 330, Pose.ShakeHands, 1.5f, -520), Masked(-260, Pose.ShakeHands, 1.8f, -520).FacingRight()]),
            (("surprised", "But Fox knows it's you! You smell of biscuits."),
                [Outside(1.4f, -300), Friend("mum", -620, Pose.Head, 1.15f).Feels(Feeling.Surprised), Masked(-40, Pose.Eat, 1.4f, Ground, "🍪"), Friend("fox", 570, Pose.Nose, 1.2f)]),
        ];
        // Four pages use this street, with the evening and the y of 50 fixed and only zoom and x
        // left open, so the walk outside stays at one hour. Masked does the same for Pip's
        // disguise: red curls and dark glasses in one place, so she looks alike to Mum and to Fox.
        // Both are local functions, which may be called from the table above them, and static
        // keeps them from capturing anything.
        static Node Outside(float zoom, float x) => View(Place.Street, Mood.Evening, zoom, x, 50);
        static Node Masked(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds).Wearing("curly #E5344B").OnFace(Pic("🕶️", 0, 0, 0), 0, .8f);
        // Each row becomes one frame with a single text and a single clip made from the same line,
        // so what is read and what is heard cannot drift apart. The hairdresser speaks all of
        // them. Her feeling follows her name after a space: "happy" gives the name and then happy,
        // while an empty feeling would leave a space at the end, which Trim takes off.
        var part = new C10_L11_V1
        {
            frames = [.. pages.Select(p => new FrameModel
            {
                contentList = [p.Said.Line],
                clipList = [Spoken(p.Said.Line, $"{Hairdresser} {p.Said.Feels}".Trim())],
            })],
        };
        // The background belongs to the whole story. The first, third and sixth pages bring no
        // view of their own and are played in front of this salon, beside the hairdresser at -620,
        // so keep their figures clear of her. The other pages begin with a View, a Room or an
        // Outside of their own.
        return Scene(part,
            new Node("BG")
            {
                With =
                {
                    new Backdrop(Place.Shop),
                    Salon(),
                    Friend(Hairdresser, -620, Pose.Hold, 1.15f, holds: "hair-dryer"),
                    // She talks as much as her hair dryer blows.
                    Group("head", -300, 60, 0, 0, Later(Pic("💨", 0, 0, 150).Mirrored())),
                },
            }.Fill(),
            Group("frames", 0, 0, World.Width, World.Height, pages.Select((p, i) =>
            {
                // Runs through pages in the same order as the frames above, so child i of this
                // group is the picture for frame i; sorting or filtering only one of them would
                // put lines under the wrong pictures. Page 0 is there from the start, and pages 1
                // to 11 are wrapped in Later.
                var page = Group("frame", 0, 0, World.Width, World.Height, p.With);
                return i == 0 ? page : Later(page);
            })));
    }

    // Each word calls somebody onto the stage who wears it.
    public Node V2()
    {
        // Carries one figure from Waits to Now. This works because arguments are evaluated from
        // left to right: in each ToRead the view calls Waits first, and then Now reads the figure
        // just stored. The next word overwrites it. With the two swapped, Now would name the
        // figure of the word before, and for "wig" it would find null.
        Node? waiting = null;
        // Who needs it waits there without it.
        return AskOnPages(Place.Theatre, Hairdresser,
            ToRead("wig", ["plait", "bald", "wig", "wavy"], "It's hair, but you can take it off.", "A wig! Hang it up at night.",
                View(Place.Theatre, Mood.Day, 1.3f, Pic("🪞", -600, -20, 620), Waits("pip", Pose.Head, 1.5f)), Now(Friend("pip", 0, Pose.Cheer, 1.5f, -430).Wearing("curly #E5344B"))),
            ToRead("bald", ["bald", "plait", "wavy", "disguise"], "Take off your hat, Mr Bell! You don't need a comb.", "Bald, and shiny like an apple!",
                View(Place.Theatre, Mood.Day, 1.6f, Pic("🪮", -600, -100, 460), Waits(Bell, Pose.Shrug, 1, "top hat")), Now(Friend(Bell, 0, Pose.Head, 1.25f, -420), Pic("✨", 130, 330, 230).Comes(.4f))),
            ToRead("wavy", ["straight hair", "ponytail", "bald", "wavy"], "It goes up and down like the sea.", "Wavy! Can you swim in it?",
                View(Place.Beach, Mood.Day, 1.3f, Pic("🌊", -620, -130, 480), Waits("panda", Pose.Think, 1.35f)), Now(Friend("panda", 0, Pose.Dance, 1.35f, -420).Wearing("wavy #3D9BFF"), Pic("🐠", 250, 60, 170).Comes(.5f))),
            ToRead("ponytail", ["wavy", "ponytail", "bald", "plait"], "The horse has one, and now Pip wants one, too.", "A ponytail! But Pip doesn't eat hay.",
                View(Place.Farm, Mood.Day, 1.2f, Friend("🐎", -560, Pose.Stand, 1.15f, -400), Waits("pip", Pose.Beg, 1.45f, x: 80)), Now(Friend("pip", 80, Pose.Run, 1.45f, -420).Wearing("ponytail #FFC93C"))),
            ToRead("plait", ["plait", "wig", "wavy", "bald"], "Three bits of hair go over and under.", "A plait! It's a rope with a ribbon.",
                View(Place.Theatre, Mood.Day, 1.8f, Pic("🪢", -600, -140, 460), Waits("mouse", Pose.Think, 1.7f)), Now(Friend("mouse", 0, Pose.Jump, 1.7f, -430).Wearing("plaits #C0392B"))),
            ToRead("straight hair", ["bald", "disguise", "straight hair", "ponytail"], "It falls down like rain, without a curl.", "Straight hair! You can draw lines with it.",
                View(Place.Street, Mood.Rain, 1.4f, Friend("fox", -600, Pose.Hold, 1.15f, -430, "📏").FacingRight(), Waits("owl", Pose.Shelter, 1.3f)), Now(Friend("owl", 0, Pose.Hold, 1.3f, -430, "🪮").Wearing("long #2B2F45"))),
            ToRead("disguise", ["wig", "disguise", "bald", "plait"], "A false nose and a moustache! Nobody will know it's you!", "A disguise! Hello, Mr Who?",
                View(Place.Street, Mood.Night, 1.2f, Friend("fox", -600, Pose.Think, 1.2f, -410), Waits("owl", Pose.Stand, 1.4f, x: 40)), Now(InDisguise("owl", 40, Pose.Wave, 1.4f))));

        // The assignment is also the value returned, so the figure is stored and placed in one go.
        // Its y is always -430; x is 0 unless given, and must match the figure in Now so that the
        // change happens on the spot, as with 80 for the ponytail and 40 for the disguise. Now
        // builds its array at once. Made lazily, it would read waiting only after the last word,
        // and all seven would name the owl.
        Node Waits(string who, Pose pose, float size, Sprite? wears = null, float x = 0) => waiting = Friend(who, x, pose, size, -430, wears: wears);

        IPiece?[] Now(params IEnumerable<Node> then) => [new Instead { of = waiting }, .. then];
    }

    /// <summary>
    /// Joins three lists of seven by position: what is said about a word, the page that teaches it
    /// and the view that goes with its question. For "bald" these are the towel sentence, the
    /// bathroom with Mr Bell and the beach under the moon. Adding, removing or moving a word means
    /// doing the same in all three, and then counting the PhotosBeside numbers again: "2,5" puts
    /// wavy beside straight hair and plait, and "3,5" puts straight hair beside wavy and plait.
    /// </summary>
    public Node V3()
    {
        // A sentence that begins with a <by=...> mark is in the first person, and the friend named
        // there is the one drawn on its teaching page, so change both together. The towel's moves
        // follow one another without a gap, the last two numbers being start and length: .2 + .5 =
        // .7, .7 + .3 = 1, 1 + .3 = 1.3. Lengthen one and the later starts must move too.
        var activity = TellAndAsk(
        [
            Taught("wig", "<by=pip>My wig is as warm as a hat.", "The wind took it off his head. What was it?"),
            Taught("bald", "Mr Bell is bald, so he combs his head with a towel.", "His head shines like the moon."),
            Taught("straight hair", "Her straight hair is as smooth as water.", "Not one curl! It hangs down like rain. What has she got?"),
            Taught("wavy", "<by=pip>My hair is wavy after the rain.", "Little boats could ride on her hair. What's it like?"),
            Taught("ponytail", "<by=pip>I tie my hair at the back, and it's a ponytail.", "It jumps from left to right when she runs."),
            Taught("plait", "Grandma makes a plait with three parts.", "It looks like a rope, but it's hair."),
            Taught("disguise", "<by=fox>In this disguise I'm Mr Banana.", "Nobody knows it's the detective. What is he wearing?"),
        ],
        [
            Page(Place.Snow, Friend("pip", -90, Pose.Cheer, .95f).Wearing("curly #8A4B2A"), Big(Wig, 250, -170, 300)),
            Page(Place.Bathroom,
                Friend(Bell, 60, Pose.Head, .82f).Feels(Feeling.Happy),
                Pic("towel", 320, -120, 180).Moves(60, 172, .2f, .5f).Moves(110, 172, .7f, .3f).Moves(10, 172, 1, .3f).Moves(60, 172, 1.3f, .3f)),
            Page(Place.Shop, Friend("owl", 60, Pose.Hold, .95f, holds: "🪮").Wearing("long #2B2F45")),
            Page(Place.Beach, Friend("pip", 60, Pose.Stand, 1.1f).Wearing("wavy #E5703A"), Pic("⛵", -210, 40, 190).Moves(70, 130, .1f, .9f).Moves(300, 30, 1, .9f)),
            Page(Place.Farm, Friend("pip", -100, Pose.Dance, 1).Wearing("ponytail #FFC93C"), Friend("🐎", 330, Pose.Stand, .75f)),
            Page(Place.LivingRoom, Friend("mouse", -60, Pose.Stand, 1.2f).Wearing("plaits #8A4B2A"), Friend("grandma", 290, Pose.Clap, .8f)),
            Page(Place.Street, InDisguise("fox", 70, Pose.Hold, 1, Ground, "🍌"))
        ],
        [
            // The wind comes in everywhere.
            View(Place.Street, Mood.Day, 1.3f, Pic("🐕", 0, -150, 560), Pic("wig curly #8A4B2A", -145, -100, 480).Moves(60, 330, .4f, .5f).Moves(800, 500, 1.8f, .8f), Pic("💨", -330, 230, 300).Comes(.4f)),
            View(Place.Beach, Mood.Night, 1.3f, Friend(Bell, 0, Pose.Stand, 1.15f, -400).Feels(Feeling.Proud), Pic("✨", 90, 330, 230).Comes(.4f), Pic("🌕", -330, 350, 230)),
            View(Place.Bathroom, Mood.Day, 1.3f, Friend("owl", 0, Pose.Wave, 1.35f, -400).Wearing("long #2B2F45")),
            View(Place.Sea, Mood.Evening, 1.3f, Friend("pip", 0, Pose.Laugh, 1.6f, -430).Wearing("wavy #E5703A"), Pic("⛵", -600, 250, 300).Moves(0, 400, .2f, .9f).Wobbles(8, 1.1f)),
            View(Place.Park, Mood.Day, 1.3f, Friend("pip", 0, Pose.Run, 1.6f, -400).Wearing("ponytail #FFC93C"), Pic("🐈", 640, -290, 260).Moves(430, -290, .4f, .6f)),
            View(Place.Mountains, Mood.Day, 1.3f, Friend("mouse", 0, Pose.Cheer, 1.7f, -400).Wearing("plaits #8A4B2A"), Pic("🎀", 0, 640, 230).Moves(0, 390, .3f, .7f)),
            View(Place.Jungle, Mood.Day, 1.3f, InDisguise("fox", 0, Pose.Hush, 1.35f, -420), Friend("🐒", 700, Pose.Eat, 1, -400, "🍌").Moves(400, -400, .3f, .8f)),
        ])
        // Long hair lies beside long hair.
        .PhotosBeside(("wavy", "2,5"), ("straight hair", "3,5"));
        // The scene's own part needs the PhotosPart that already sits inside activity, so the
        // activity has to be built first and the same object passed in as the child. The ! checks
        // nothing when the program runs: if no such part were found, null would be stored here,
        // and it would only show later.
        return Scene(new C10_L11_V3 { part = activity.Get<PhotosPart>()! }, activity);
    }

    /// <summary>
    /// LooksFirst holds the story, five pages in which the bear asks for a wig on his tummy, and
    /// the three questions are about what was seen there. It is chained on last in the code,
    /// although the questions only make sense after it. The answers "tummy", "wavy" and "bear" must
    /// each be the name of a spot on their page. Change the story and the questions, their replies
    /// and their Wrong lines have to follow.
    /// </summary>
    public Node V4()
    {
        // Made ahead of the pages because the second question uses this very node twice: once on
        // the bear, and once as the thing Instead replaces when "wavy" is found. The wig that
        // takes over stands at the same -520, -130 but is 460 wide instead of 370, so it seems to
        // swell before it wobbles.
        var hair = TummyWig(-520, -130, 370);
        return Kit.AskOnPages(new C10_L11_V4(), Place.Shop, Hairdresser,
            new("Where does he want the wig?", "tummy", View(Place.Shop, 1.5f, -100, 60, Salon(-150, 1.2f),
                Friend(Hairdresser, -680, Pose.Hold, 1.15f, -410, "🪮"),
                Spot("head", -230, 30, 390, 570, Poster("#BFE6FF", Friend("bear", 0, Pose.Stand, .92f, -310).Meant().Wearing("wavy #C0392B")).Sized(.74f).At(-230, 10)),
                Spot("feet", 210, 30, 390, 570, Poster("#C9F2CF", Friend("bear", 0, Pose.Stand, 1.05f, -310).Meant(), TummyWig(0, -240, 300)).Sized(.74f).At(210, 10)),
                Spot("tummy", 650, 30, 390, 570, Poster("#FFE3A6", Friend("bear", 0, Pose.Stand, 1.05f, -310).Meant(), TummyWig(0, -90, 300)).Sized(.74f).At(650, 10),
                    Poster("#FFE3A6", Friend("bear", 0, Pose.Dance, 1.15f, -310).Meant(), TummyWig(0, -80, 330)).Sized(.9f).At(650, 0))),
                "The warmest tummy in town.")
            { Wrong = "No, it's cold somewhere else." },
            new QuestionPage("What's his new hair like?", "wavy", View(Place.Shop, 1.3f, 0, 60, Salon(-150, 1.2f),
                Friend("bear", -520, Pose.Shoulders, 1.3f, -420), hair,
                Spot("wavy", 60, -130, 480, 480, Pic("🌊", 60, -130, 480), new Instead { of = hair }, TummyWig(-520, -130, 460).Wobbles(9, .1f, .4f), Pic("🌊", 60, -130, 480).Moves(-150, -150, .1f, .8f), Pic("🐠", -250, 200, 230).Comes(.4f)),
                Spot("straight", "📏", 620, -130, 480)),
                "Like the sea on a windy day.")
            { Wrong = "No, it goes up and down." }.Or("🪢"),
            new QuestionPage("Who's the customer?", "bear", View(Place.Shop, Mood.Evening, 1.2f, 200, 60, Salon(-150, 1.2f),
                Friend(Hairdresser, -640, Pose.Beg, 1.2f, -410),
                Spot("bear", -80, -60, 420, 700, Friend("bear", -80, Pose.Stand, 1.1f, -410), Friend("bear", -110, Pose.Hold, 1.2f, -410, "🍯"), TummyWig(-110, -190, 340)),
                Spot("fox", 340, -60, 400, 700, Friend("fox", 340, Pose.Stand, 1.1f, -410)),
                Spot("pip", 740, -60, 360, 700, Friend("pip", 740, Pose.Stand, 1.1f, -410))),
                "And he gave me some honey.")
            { Wrong = "No, this one has a big tummy." })
            .LooksFirst(
                ([(Hairdresser, "Good morning, Mr Bear! What are you going to look like today?")],
                    Page(Place.Shop, Salon(), Friend(Hairdresser, -420, Pose.Wave, 1.2f), Friend("bear", 330, Pose.Wave, 1.2f))),
                ([("bear shy", "I'd like long wavy hair, please.")],
                    Page(Place.Shop, Salon(), Friend("bear", 420, Pose.Beg, 1.3f), Friend(Hairdresser, -360, Pose.Hold, 1.25f, holds: Wavy))),
                ([(Hairdresser, "On your head?")],
                    Page(Place.Shop,
                        Salon(200, 1.15f), Friend("bear", 200, Pose.Stand, 1f).Wearing("wavy #C0392B"),
                        Friend(Hairdresser, -360, Pose.Hold, 1.2f, holds: "🪮"))),
                ([("bear happy", "No, on my tummy. It's cold there!")],
                    Page(Place.Shop, Salon(), Friend("bear", 120, Pose.Knees, 1.4f), Pic("❄️", 420, -150, 170), Friend(Hairdresser, -560, Pose.Head, 1.1f))),
                ([($"{Hairdresser} laughs", "One tummy wig, please!")],
                    Page(Place.Shop, Salon(), Friend("bear", 160, Pose.Dance, 1.4f), TummyWig(160, -80, 330), Friend(Hairdresser, -540, Pose.Laugh, 1.15f))));

        // Figures are placed round the poster's own middle, and the whole is then shrunk and
        // moved. At .74 the frame of 520 by 760 becomes about 385 by 562, which just fits a spot
        // of 390 by 570. TummyWig below draws nine strands width / 10 apart but width / 7 thick,
        // so neighbours overlap. Sorting by Index % 2 draws strands 0, 2, 4, 6, 8 first and the
        // lighter odd ones over them. Each strand is a thick line with a thin pale one on top, and
        // Index * 5 % 3 * 14 makes the ends uneven: 0, 28, 14, then again.
        static Node Poster(Color color, params IEnumerable<Node> who) => AsOne([Box(0, 30, 520, 760, 40, Color.White, "#F2E6D2"), Box(0, 30, 470, 710, 28, color.Lighter(.3f), color), .. who]);

        // Thick waves on a belt with a bow.
        static Node TummyWig(float x, float y, float width) => Group("wig", x, y, width, 200,
        [
            .. SideBySide(9, width / 10).Index().OrderBy(s => s.Index % 2).SelectMany(s => new (float Wide, Color Colour)[] { (width / 7, s.Index % 2 == 0 ? "#B03C28" : "#BE4832"), (6, s.Index % 2 == 0 ? "#C85A42" : "#D26A50") }
                .Select(strand => Stroke($"M {Point(s.Item, -60)} C {Point(s.Item + 34, -20)} {Point(s.Item - 34, 20)} {Point(s.Item, 55)} S {Point(s.Item + 26, 100)} {Point(s.Item, 120 + s.Index * 5 % 3 * 14)}", strand.Wide, strand.Colour))),
            Box(0, 68, width * 1.06f, 34, 17, "#FFD75A", "#F2B32E"),
            Pic("🎀", 0, 66, width * .4f),
        ]);
    }

    /// <summary>
    /// Five actors each want one hairstyle in one colour. The Hair and Colour of a row must be
    /// spelt as in hairs and colours, which have names of their own: "straight" and "plaits", not
    /// "straight hair" and "plait" as in Words. Each style and each colour is wanted once. The
    /// picture in Plays repeats the answer by hand, for instance "plaits #2B2F45" for black plaits,
    /// so a new shade in colours has to be copied there, and also to the fox's scene, where Mei
    /// still wears hers.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Picture)[] hairs = [("straight", Straight), ("wavy", PictureOf("wavy")), ("curly", Wig), ("ponytail", PictureOf("ponytail")), ("plaits", Plait)];
        (string Name, Color Colour)[] colours =
        [
            ("red", "#E5344B"),
            ("black", "#2B2F45"),
            ("white", "#F4F7FB"),
            ("green", "#3FAE5A"),
            ("blue", "#3D9BFF"),
        ];
        // Each of them is on the stage as soon as the hair is right.
        (string Who, string Line, string Hair, string Colour, string Reply, Node Plays)[] asked =
        [
            ("mei", "I'd like two plaits, please. Black ones!", "plaits", "black", "Now I'm a real princess!",
                View(Place.Castle, 1.4f, 0, 60, Friend("mei", 0, Pose.Wave, 1.35f, -420).Wearing("plaits #2B2F45"), Friend("mouse", 560, Pose.PlayTheTrumpet, 1.4f, -420))),
            ("fox", "The king is old. I'd like long wavy hair, as white as snow.", "wavy", "white", "I feel a hundred years old. Lovely!",
                View(Place.Castle, Mood.Night, 1.2f, 0, 60, Pic("scenery/throne", 0, -30, 860), Friend("fox", 0, Pose.Sit, 1.15f, -290).Meant().Wearing("wavy #F4F7FB"), Friend("mei", -620, Pose.Clap, 1.05f, -420).Wearing("plaits #2B2F45"))),
            ("pip", "Dragons have green hair, and it stands up in curls.", "curly", "green", "Grrr! Oh, I'm scared of myself.",
                View(Place.Mountains, Mood.Evening, 1.5f, 0, 60, Friend("pip", 60, Pose.Shout, 1.6f, -430).Wearing("curly #3FAE5A"), Pic("🔥", -420, 0, 380).Comes(.3f), Friend("fox", 640, Pose.Run, 1.1f, -420))),
            ("mouse", "I'm the horse, so I'd like a red tail at the back, please.", "ponytail", "red", "Neigh! Faster than the wind!",
                View(Place.Farm, 1.3f, 0, 60, Friend("mouse", -120, Pose.Run, 1.8f, -430).Wearing("ponytail #E5344B"), Friend("🐎", 560, Pose.Stand, 1, -400), Pic("💨", -620, -200, 260).Comes(.2f))),
            ("bear", "The baker's hair is straight. And blue! He fell into the blueberries.", "straight", "blue", "Mmm! It even tastes of blueberries.",
                View(Place.Kitchen, 1.4f, 0, 60, Friend("bear", -80, Pose.Eat, 1.35f, -420, "🥧").Wearing("long #3D9BFF"), Pic("🫐", 480, -240, 360))),
        ];
        (string Line, Node Page)[] pages =
        [
            ("Actors, what are you going to look like in the play?",
                Page(Place.Shop,
                [
                    Salon(),
                    Friend(Hairdresser, -640, Pose.Wave, 1.15f),
                    .. SideBySide(4, 300).Zip(["mei", "fox", "pip", "bear"], (x, who) => Friend(who, x + 260, Pose.Wave, .95f)),
                ])),
            ("First find the right hair.",
                Page(Place.Shop,
                [
                    Salon(),
                    Friend(Hairdresser, -640, Pose.Point, 1.15f),
                    Plank(230, -80, 1420, 40), .. hairs.Zip(SideBySide(5, 270), (h, x) => Pic(h.Picture, 230 + x, 60, 290)),
                ])),
            ("Then choose its colour.",
                Page(Place.Shop,
                [
                    Salon(),
                    Friend(Hairdresser, -640, Pose.Point, 1.15f),
                    Plank(230, -80, 1420, 40), .. colours.Zip(SideBySide(5, 250), (c, x) => Bottle(230 + x, 70, c.Colour)),
                ])),
        ];
        // Dye for hair.
        static Node Bottle(float x, float y, Color dye) => Group("bottle", x, y, 0, 0,
            Flat("cap", 0, 130, 76, 56, "#5B4A6B", 12),
            Box(0, 85, 96, 60, 20, dye.Lighter(.25f), dye),
            Box(0, -25, 190, 220, 44, dye.Lighter(.25f), dye).Edged(6, Color.White),
            Flat("label", 0, -35, 130, 90, "#FFFDF5", 20),
            Pic(Wig, 0, -35, 80));
        // Texts and clips both come from pages, in the same order. Each customer becomes a problem
        // whose answer is the style and the colour joined by a comma, style first, such as
        // "plaits,black" for Mei. The names therefore may not contain a comma, and the order must
        // stay that of the choosing: hair, then colour. The customer also speaks the reply.
        var part = new C10_L11_V5
        {
            contentList = [.. pages.Select(p => p.Line)],
            clipList = Spoken(pages.Select(p => p.Line)),
            problems = [.. asked.Select(a => a.Who.Asks(a.Line, $"{a.Hair},{a.Colour}").Reply(a.Reply, a.Who))],
        };
        // Customers stand in the order of asked, as the problems do. Each one's play is a second
        // Later inside the first, so it can wait for the right hair after the customer has come.
        // The index only varies the shop: i * 60 - 120 moves the salon from -120 to 120, and odd
        // customers come in the evening. Mouse and Pip are drawn at 1.8, the others at 1.35. The
        // panels are named after the styles and colours that make up the answers, and their taps
        // go to part, which must exist before this call.
        return On(Place.Shop, Scene(part,
        [
            .. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)),
            Group("customers", 0, 0, 0, 0, asked.Select((a, i) => Later(Group(a.Who, 0, 0, 0, 0,
                View(new(Place.Shop, i % 2 == 0 ? Mood.Day : Mood.Evening), 1.4f, 100, 60, Salon(i * 60 - 120, 1.2f), Friend(a.Who, -560, Pose.Beg, a.Who is "mouse" or "pip" ? 1.8f : 1.35f, -430)),
                Later(Named("hair", a.Plays)))))),
            Later(Group("Hairs", 340, 170, 0, 0, hairs.Select(h => Panel(h.Name, 0, 0, 350, 440, Color.White,
                Later(Group("highlight", 0, 0, 350, 440,
                    new Shape { Color = "#FFF0A8", Radius = 44, Border = 12, BorderColor = Color.Yellow, Touchable = false })),
                RightMark(350, 440),
                Pic(h.Picture, 0, 40, 330),
                Text(h.Name, 60, 0, -170, 340, weight: 800),
                WrongSign(200)).Calls(part.OnHairTapped)))),
            Later(Group("Colors", 340, -205, 0, 0, colours.Select(c => Panel(c.Name, 0, 0, 350, 240, "#FFF6E0",
                Pill("colour", 0, 32, 250, 140, c.Colour),
                Text(c.Name, 60, 0, -78, 340, weight: 800),
                WrongSign(160)).Calls(part.OnColorTapped)))),
        ]));
    }

    // A windy day.
    public Node V6()
    {
        // Puts the same gust at the front of each page's list, crossing from -500 to 1250 over 5
        // after a wait of .5; each call makes a new one, so pages do not share a node. The seven
        // pages ask for the seven entries of Words once each. The first has four spots and the
        // last has three, so they do without Or; those between have two and take two more pictures
        // from it.
        static Node Wind(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, zoom, [Pic("💨", -500, 330, 230).Moves(1250, 380, .5f, 5), .. with]);
        return AskOnPages(Place.Street, "mei",
            new QuestionPage("It's curly, and the wind stole it from Mr Bell's head.", "wig",
                Wind(Place.Street, 1.2f, Mood.Day, Friend(Bell, -560, Pose.Head, 1.1f, -410).Feels(Feeling.Surprised), Near("oak", 560, 60, 1050),
                    // The wind has taken more than that.
                    Spot("hat", 270, 190, 240, 240, Pic("🎩", 270, 190, 230)).Stays(),
                    Spot("glove", 780, 200, 240, 240, Pic("🧤", 780, 200, 230)).Stays(),
                    Spot("comb", 400, -40, 240, 240, Pic("🪮", 400, -40, 210)).Stays(),
                    Spot("wig", 530, 250, 260, 260, Pic("wig curly #FF8FB8", 530, 240, 300), Pic("wig curly #FF8FB8", 530, 240, 400),
                        Friend("🐥", 530, Pose.Cheer, .6f, 190).Comes(.2f)).Stays()), "It's sitting in a tree like a nest."),
            new QuestionPage("The wind can't move one hair here!", "bald",
                Wind(Place.Mountains, 1.5f, Mood.Evening, Customer("bald", -320, pose => Friend(Bell, -320, pose, 1.25f, -420), Pose.Cheer),
                    Spot("long", 380, Friend("pip", 380, Pose.Head, 1.3f, -420).Wearing("long #2B2F45"))),
                "A bald man smiles at the wind.").Or(Ponytail, Wavy),
            new QuestionPage("It hangs down like spaghetti.", "straight hair",
                Wind(Place.Desert, 1.3f, Mood.Night, Spot("curly", -400, AsOne(Pic("🌵", -400, -130, 620), Pic("wig curly #FF8FB8", -400, 90, 560))),
                    Spot("straight hair", 340, -60, 520, 740, AsOne(Pic("🌵", 340, -130, 620), Pic("wig long #FFC93C", 340, 60, 620)), Pic("🌵", 340, -130, 620),
                        Pic("wig long #FFC93C", 340, 60, 620).Wobbles(9, .1f, .4f), Pic("🍝", 760, -290, 280).Comes(.2f))), "Don't put tomato on it!").Or(Plait, Ponytail),
            new QuestionPage("Somebody painted the sea on her head.", "wavy",
                Wind(Place.Beach, 1.6f, Mood.Day,
                    Customer("wavy", -300, pose => Friend("pip", -300, pose, 1.4f, -430).Wearing("wavy #3D9BFF"), Pose.Listen, Pic("🐠", -60, 130, 220).Comes(.2f),
                        Pic("💦", -300, 400, 230).Comes(.4f)),
                    Spot("plait", 420, Friend("mouse", 420, Pose.Stand, 1.3f, -420).Wearing("plaits #C0392B"))),
                "Splash!").Or(Wig, Ponytail),
            new QuestionPage("One tail, but it isn't a horse's.", "ponytail",
                Wind(Place.Farm, 1.2f, Mood.Day, Spot("horse", -420, Friend("🐎", -420, Pose.Stand, 1.2f, -400)), Hair("ponytail", Ponytail, 360, Friend("pip", 360, Pose.Run, 1.35f, -420).Wearing("ponytail #FFC93C"))), "It's waving hello.").Or(Wavy, Straight),
            new QuestionPage("Over, under, over, under, and a ribbon!", "plait",
                Wind(Place.Snow, 1.4f, Mood.Day,
                    Hair("plait", Plait, -320,
                        AsOne(Pic("⛄", -320, -100, 640), Pic("wig plaits #8A4B2A", -320, 20, 560)).Wobbles(5, .1f, .4f), Pic("🎀", -320, 300, 200).Comes(.2f)),
                    Spot("bald", 420, Friend(Bell, 420, Pose.Head, 1.15f, -420))),
                "The wind can't open it.").Or(Wavy, Straight),
            new QuestionPage("Who's behind the moustache?", "disguise",
                Wind(Place.Street, 1.7f, Mood.Night,
                    Spot("fox", -560, Friend("fox", -560, Pose.Stand, 1.25f, -430).Behind(Pic("🕶️", 0, 0, 0), .02f, .8f)),
                    Spot("panda", -60, Friend("panda", -60, Pose.Stand, 1.25f, -430).OnFace(Pic("false-beard", 0, 0, 0), .44f, 1)),
                    Customer("disguise", 460, pose => InDisguise("owl", 460, pose, 1.3f, -430), Pose.Head)), "<by=owl>Whoo! How did you know?"));
    }

    /// <summary>
    /// Five story pages in LooksFirst show a tall stranger who turns out to be Zarir on his knees
    /// with Mouse as his beard, and three questions then ask who was who. The clues, the answers
    /// and the Wrong lines all rest on that trick, so they can only be changed together.
    /// </summary>
    public Node V7()
    {
        // Draws the stranger as Zarir himself with a hat and a beard, so the first question can
        // show the same figure again when he is found. The beard sits at .62 of the figure, where
        // grandpa's and the panda's sit at .44. The calls all use Pose.Kneel, which is what the
        // first answer explains.
        static Node Stranger(float x, Pose pose, float size = 1.15f, float y = Ground) =>
            Friend("zarir", x, pose, size, y, wears: "🎩").OnFace(Pic("false-beard", 0, 0, 0), .62f, 1);
        // Both are made before the questions, because each is shown in a view and also named by
        // the Instead that takes it away. Hat and beard are joined into one costume so that a
        // single Instead removes the two together. The second question has a beard of its own,
        // which gives way to a larger one at Mouse's place, 200.
        Node costume = AsOne(Pic("🎩", -730, -60, 330), Pic("false-beard", -730, -270, 330)), beard = Pic("false-beard", -700, -200, 420);
        // The spot names are numbers for the friends, not places from left to right: 0 is Zarir, 1
        // Mouse, 2 the owl and 3 the fox, on all three pages. In the second question they stand as
        // 2, 1, 0. A friend who moves keeps the number, and the answers "0", "1" and "2" point to
        // Zarir, Mouse and the owl.
        return Kit.AskOnPages(new C10_L11_V7(), Place.Theatre, "owl",
            new("Who was under the hat?", "0", View(Place.Theatre, Mood.Day, 1.2f, costume,
                Spot("0", -250, -60, 420, 700, Friend("zarir", -250, Pose.Stand, 1.15f, -420), new Instead { of = costume }, Stranger(-250, Pose.Kneel, 1.35f)),
                Spot("1", 200, -60, 420, 700, Friend("mouse", 200, Pose.Stand, 1.5f, -420)),
                Spot("3", 650, -60, 420, 700, Friend("fox", 650, Pose.Stand, 1.15f, -420))), "He did it on his knees.")
            { Wrong = "It was Zarir, on his knees!" },
            new("Who was the beard?", "1", View(Place.Theatre, Mood.Day, 1.6f, beard,
                Spot("2", -250, -60, 420, 700, Friend("owl", -250, Pose.Stand, 1.25f, -420)),
                Spot("1", 200, -60, 420, 700, Friend("mouse", 200, Pose.Stand, 1.5f, -420), new Instead { of = beard }, Pic("false-beard", 200, -170, 480),
                    Friend("mouse", 200, Pose.Clap, 1.7f, -420)),
                Spot("0", 650, -60, 420, 700, Friend("zarir", 650, Pose.Stand, 1.15f, -420))), "The first beard with ears.")
            { Wrong = "It was Mouse! Beards don't clap." },
            new("Who guessed wrong?", "2", View(Place.Theatre, Mood.Evening, 1.3f,
                Spot("0", -20, -60, 420, 700, Friend("zarir", -20, Pose.Stand, 1.15f, -420)),
                Spot("1", -600, -60, 400, 700, Friend("mouse", -600, Pose.Stand, 1.5f, -420)),
                Spot("2", 560, -60, 460, 700, Friend("owl", 560, Pose.Stand, 1.3f, -420), Friend("owl", 560, Pose.Laugh, 1.3f, -420), Pic("🧀", 240, -280, 240).Comes(.2f))), "Even clever eyes make mistakes.")
            { Wrong = "It was me, and I'm still laughing." })
            .LooksFirst(
                ([("owl surprised", "Who are you, with the long white beard?")],
                    Page(Place.Theatre, Friend("owl", -420, Pose.Point, 1.2f), Stranger(330, Pose.Kneel))),
                ([("mouse", "Guess! I'm small, and I love cheese.")],
                    Page(Place.Theatre, Stranger(60, Pose.Kneel, 1.4f), Pic("🧀", 480, -200, 270), Friend("owl", -620, Pose.Think))),
                ([("owl", "Take off your disguise, Mouse!")],
                    Page(Place.Theatre, Friend("owl", -260, Pose.PointUp, 1.25f), Stranger(420, Pose.Kneel))),
                ([("zarir laughs", "Wrong!")],
                    Page(Place.Theatre,
                        Friend("zarir", 200, Pose.Laugh, 1.25f, wears: "🎩"),
                        Pic("false-beard", 200, 20, 260).Moves(470, -250, .1f, .5f),
                        Friend("owl", -520, Pose.Head, 1.15f))),
                ([("mouse happy", "And I'm the beard!")],
                    Page(Place.Theatre,
                        Pic("false-beard", -40, -190, 480),
                        Friend("mouse", -40, Pose.Clap, 1.6f),
                        Friend("zarir", 560, Pose.Clap, 1.05f, wears: "🎩"),
                        Friend("owl", -640, Pose.Head))));
    }

    /// <summary>
    /// Four of the seven words are spelt here. The string after each word holds vowels that the
    /// word does not have: "aeo" for wig, whose vowel is i, and only "eo" for plait, which uses
    /// both a and i. A letter of the word put in there would no longer be a wrong one. Happens
    /// finds its scene by the word and not by position, so a word added above needs a scene under
    /// the same spelling.
    /// </summary>
    public Node V8() => SailingWords.Of(new C10_L11_V8(), Wig, "There are ten wigs on this ship, and wet wigs smell! Spell the words!",
        [
            Friend("pip", -450, Pose.Dance, 1.2f).Wearing("curly #E5344B"),
            Friend(Hairdresser, 0, Pose.Cheer, 1.15f),
            Friend(Bell, 450, Pose.Dance, 1).Wearing("curly #FF8FB8"),
        ],
        ("wig", "aeo", Wig, "Wig! It's hair you can take off."),
        ("bald", "eou", Bald, "Bald! He doesn't need a comb."),
        ("wavy", "eio", Wavy, "Wavy! Like the sea."),
        ("plait", "eo", Plait, "Plait! Over and under."))
        .Happens(
            ("wig", Page(Place.ShipDeck, Friend("bear", 0, Pose.Cheer, 1.25f, -430).Wearing("curly #8A4B2A"))),
            ("bald", Page(Place.ShipDeck, Friend(Bell, 0, Pose.Laugh, 1.15f, -430), Pic("🦜", 700, 460, 270).Moves(110, 405, .2f, .9f))),
            ("wavy", Page(Place.Sea, Friend("pip", 0, Pose.Laugh, 1.7f, -430).Wearing("wavy #3D9BFF"), Pic("⛵", -760, 240, 330).Moves(0, 400, .2f, 1.2f))),
            ("plait", Page(Place.ShipDeck, Friend("fox", -280, Pose.Dance, 1.3f, -430).Wearing("plaits #C0392B"), Friend("mouse", 400, Pose.Laugh, 1.2f, -430).Wearing("plaits #FFC93C"))));
}
