/*
 * Builds a lesson on past forms around a machine with two doors, today on the left and yesterday
 * on the right. The overridden properties supply places, hosts, words and phrases, and V1 to V7
 * each build one part of the lesson and return it as a Node. Paint registers the pictures drawn
 * here under names that those properties and parts later pass as pictures, so it has to run before
 * a name is looked up. Helpers such as Machine, Inside and HighUp draw what several scenes share.
 * In a list of pieces the later ones lie over the earlier ones, so argument order decides what
 * hides what.
 */
namespace Kestova.Camps;

/// <summary>What goes into Fox's machine today comes out as yesterday. Then Bear finds out how a cake can be eaten twice.</summary>
public sealed partial class C8_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The time machine", "⏳");

    /// <summary>
    /// The order counts, for these run side by side with Hosts, eight and eight. The third and
    /// fourth, Beach and Hills, are also passed by V3 and V4 themselves, so a change here has to be
    /// made there as well. A new array is built at each read, and a caller that alters it changes
    /// nothing here.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Park,
        Place.Beach,
        Place.Hills,
        Place.River,
        Place.SchoolYard,
        Place.Hospital,
        Place.Meadow,
    ];

    public override string[] Hosts => ["fox", "mei", "dad", "owl", "fox", "pip", "owl", "fox"];

    /// <summary>
    /// Each entry joins a past form to its picture. Two of the pictures are names registered in
    /// Paint, the other six are ready sprites, and both fit because a string converts to a sprite.
    /// V2 tells six of these words and leaves out "flew" and "drove", which V3 then asks for.
    /// Taught, in V2 and V6, gets only the word and its sentences and no picture, so keep the
    /// spelling the same in all these places.
    /// </summary>
    public override Word[] Words =>
    [
        new("swam", Swam),
        new("rode", Rode),
        new("drew", Drew),
        new("threw", Threw),
        new("caught", Caught),
        new("flew", Flew),
        new("fell", Fell),
        new("drove", Drove),
    ];

    /// <summary>
    /// A phrase is either a text with a picture or a text alone, and both forms convert to Phrase,
    /// so they can share one array. The question comes before its answer. Fox and Mei say nearly
    /// the same two lines in the third scene of V1, and V5 opens with a shorter pair, so new
    /// wording here should be carried over to them.
    /// </summary>
    public override Phrase[] Phrases => [("Did you swim yesterday?", "🏊"), "Yes, I swam in the lake."];

    public override Phrase[] Tale => ["Fox built a time machine out of a box.", "\"I'm swimming\" went in, and \"I swam\" came out, all wet."];

    /// <summary>
    /// Each of these is the key under which Paint registers a picture and by which it is asked for
    /// again: Swam and Flew in Words, Snow and Crumbs in V1, BallInHat in V2, Sandwich in V3 and
    /// Rake in V5. Using the constant on both sides keeps the two spellings equal; with a literal
    /// on one side, a changed name would no longer find its picture. The text itself is only a key,
    /// but it has to differ from the other registered names.
    /// </summary>
    const string Swam = "fox swam with his hat on", Flew = "owl flew",
        Sandwich = "a sandwich flew", Snow = "snow on a head", Crumbs = "crumbs on the fur", Rake = "a rake", BallInHat = "a ball in a hat";

    /// <summary>
    /// These come from calls and so cannot be constants. They are made once, when the type is
    /// initialised, and Words hands out the same sprites at every read. None of them uses another,
    /// so their order is free. Fell has an extra prop, the banana skin, which also lies in Zarir's
    /// two scenes in V2; V6 tells of ice instead and makes its own picture there.
    /// </summary>
    static readonly Sprite
        Rode = Doing("jun", Pose.RideABike),
        Drew = Doing("mei", Pose.Draw),
        Threw = Doing("panda", Pose.Throw),
        Caught = Doing("bear", Pose.Catch),
        Fell = Doing("zarir", Pose.Fall, "banana-skin"),
        Drove = Doing("dad", Pose.Drive);

    /// <summary>
    /// Nothing calls this by hand: the runtime runs it once, before other code of the module gets
    /// to work, so the names exist when a scene asks for them. That requires a static method
    /// without parameters or result, visible to the whole module. Each drawing is given as a
    /// lambda, so registering a name doesn't by itself build the nodes. In the rake, the six teeth
    /// sit at heights from -130 to 130 in steps of 52, within a bar 300 high, and each reaches 22
    /// units into the bar, so no gap shows between them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The hat has to be there, because the sentence for this word in V2 says that Fox swam
        // with his hat on. V2 dresses him in the same hat on both of his pages, so the word, the
        // page and what came next agree.
        Sprite.Paint(Swam, () => [Friend("fox", 20, Pose.Swim, .84f, -210, wears: "👒")]);
        // Owl comes first in the list and the two clouds after her. They lie at about the height
        // she is placed at, -190 and -220 against her -190, so they cover her lower part and she
        // seems to be up among them. With the clouds first she would stand in front of them.
        Sprite.Paint(Flew, () =>
        [
            Friend("owl", 0, Pose.Jump, .95f, -190),
            Pic("☁️", -60, -190, 430),
            Pic("☁️", 190, -220, 260),
        ]);
        // The wing follows the sandwich in the list and so lies over its upper part. The three
        // bars of wind are 60 apart, at 70, 10 and -50, and the longest is in the middle, so that
        // they are even above and below the height of 10. Move them together to keep that shape.
        Sprite.Paint(Sandwich, () =>
        [
            Pic("🥪", 70, -10, 400).Turned(14),
            Pic("🪽", 0, 150, 270),
            Flat("wind", -220, 70, 110, 20, "#9ADCFF", 10),
            Flat("wind", -220, 10, 150, 20, "#9ADCFF", 10),
            Flat("wind", -220, -50, 110, 20, "#9ADCFF", 10),
        ]);
        // Turned by 180, the hat is open at the top. The ball is listed first and its centre is
        // 210 higher, so the hat covers the lower part of it and the rest looks out. The ball
        // reaches from -30 to 330 and the hat's picture up to 200, which leaves at least 130 of
        // the ball free. In V2 Bear holds both as one thing.
        Sprite.Paint(BallInHat, () => [Pic("⚽", 0, 150, 360), Pic("👒", 0, -60, 520).Turned(180)]);
        // A wide, flat heap lies at the bottom, and two smaller ones overlap it at heights 80 and
        // 100, so that the outline is uneven. V1 puts this on Jun with zeros for place and size in
        // Pic and leaves both to the numbers given to OnFace, so the picture can be drawn here
        // around its own middle.
        Sprite.Paint(Snow, () => [Oval(0, 20, 560, 170, "#FFFFFF", "#DCE9F8"), Oval(-140, 80, 240, 150, "#FFFFFF", "#EAF2FC"), Oval(90, 100, 300, 190, "#FFFFFF", "#EAF2FC")]);
        // Each triple is a place across, a height and a width; the crumb's own height is .8 of its
        // width, so (130, 50, 62) gives an oval of 62 by 49.6. The places are written out and not
        // random, so Bear has the same crumbs each time. They spread over 360 across and 190 up
        // and down, and OnFace brings that to the size of his face.
        Sprite.Paint(Crumbs, () => [.. new[] { (-150, 40, 60), (-90, -60, 46), (130, 50, 62), (170, -40, 44), (60, -110, 52), (-30, -140, 40), (-190, -30, 38) }.Select(c => Oval(c.Item1, c.Item2, c.Item3, c.Item3 * .8f, "#F2C27A", "#C9853F"))]);
        // It hangs down behind him, where its teeth comb the grass.
        Sprite.Paint(Rake, () => [Group("rake", 0, 95, 0, 0,
            Box(70, 0, 520, 44, 20, "#F2A24B", "#C97A2C"), Box(-200, 0, 50, 300, 18, "#F0566A", "#C4323F"),
            AsOne(Enumerable.Range(0, 6).Select(i => Box(-258, -130 + i * 52, 110, 22, 10, "#F0566A", "#C4323F")))).Turned(16)]);
    }

    // Its hand goes the wrong way round.
    static Node Backwards(float x, float y, float size) => AsOne(
        Oval(x, y, size * 1.16f, size * 1.16f, "#FFD34D", "#E79B34"), Clock(10, 10, x, y, size),
        Group("hand", x, y, 0, 0, Box(0, size * .17f, size * .07f, size * .4f, size * .03f, "#FF4D63")).Turned(135).Turns(855, .3f, 7));

    /// <summary>
    /// This is how far the middle of either door is from the middle of the machine: minus for
    /// today, plus for yesterday. Inside, the signs, Snap, Queue and some pieces of V1 count from
    /// it, but the front in Machine has fixed numbers. Its middle post ends at 102.5 and its side
    /// post begins at 368, so the opening is 265.5 wide around 235.25, and the dark box of 270 in
    /// Inside just fills it. Change this alone and the rooms and signs slide away from the
    /// openings.
    /// </summary>
    const float Door = 235;

    // What can be seen through both doors.
    static Node Inside() => AsOne(new[] { -Door, Door }.Select(x => AsOne(Box(x, -75, 270, 580, 0, "#3A2C6E", "#241A4A"), Oval(x, -60, 230, 330, "#6B54C9"), Oval(x, -60, 140, 220, "#A58CFF"))));

    /// <summary>One door for today and one for yesterday, with pipes, steam and a lamp.</summary>
    static Node Machine() => Group("machine", 0, 0, 0, 0,
        // Steam
        Box(-300, 400, 54, 130, 16, "#B9C4D6", "#7D879B"), Box(-300, 462, 92, 34, 14, "#D7DEEA", "#97A2B8"),
        AsOne(new[] { (-300f, 500f, 90f, .2f), (-250, 530, 120, .8f), (-345, 540, 100, 1.4f) }.Select(s => Oval(s.Item1, s.Item2, s.Item3, s.Item3 * .8f, "#FFFFFFD8", "#DCE6F4D8").Bobs(0, 40, s.Item4))),
        // A lamp
        Box(300, 372, 110, 40, 14, "#B9C4D6", "#7D879B"), Oval(300, 420, 96, 110, "#FFF3A8", "#FFB22E").Shining(),
        // Its front, round both doors
        Box(0, 290, 880, 170, 50, "#6E80D6", "#4C5CAE"), Box(-405, -60, 74, 610, 20, "#5B6CB8", "#43529A"), Box(405, -60, 74, 610, 20, "#5B6CB8", "#43529A"), Box(0, -60, 205, 610, 10, "#5B6CB8", "#43529A"),
        // Wheels and a pipe between them
        Stroke("M -60 -170 L -60 -60 Q -60 -20 0 -20 Q 60 -20 60 30 L 60 210", 30, "#FFC93C", "#E79B34"), Oval(0, 20, 130, 130, "#FFF7DC", "#E6D9B0").Edged(12, "#3F4F96"),
        Group("needle", 0, 20, 0, 0, Box(0, 24, 12, 56, 6, "#FF4D63")).Turns(-70, .4f, .5f).Turns(60, 1.2f, .5f), Oval(0, -230, 76, 76, "#FF6B80", "#D6394B"),
        Panel("sign", -Door, 282, 280, 92, "#FFFDF5", Text("today", 66, 0, 0, 270, weight: 800)), Panel("sign", Door, 282, 280, 92, "#FFFDF5", Text("yesterday", 52, 0, 0, 270, weight: 800)),
        // Both doors stand open.
        Cut("M -370 -205 L -500 -160 L -500 400 L -370 355 Z", 8, "#D99A6C", "#B97845"), Cut("M 370 -205 L 500 -160 L 500 400 L 370 355 Z", 8, "#D99A6C", "#B97845"), Oval(-475, -100, 26, 40, "#FFD34D"), Oval(475, -100, 26, 40, "#FFD34D"),
        Backwards(0, 375, 190));

    // Whoever is behind its front is seen through a door.
    static Node AtMachine(IEnumerable<IPiece?> behind, params IEnumerable<IPiece?> before) => Page(Place.Garden, [Inside(), .. behind, Machine(), .. before]);

    // Near enough to see who comes out.
    static Node AtItsDoor(IEnumerable<IPiece?> behind, params IEnumerable<IPiece?> before) => View(Place.Garden, 1.5f, 260, 60,
        Group("there", -460, -20, 0, 0, [Inside(), .. behind, Machine(), .. before]).Sized(1.15f));

    // The same at the door for today.
    static Node AtTodaysDoor(params IEnumerable<IPiece?> before) => View(Place.Garden, 1.5f, -260, 60,
        Group("there", 460, 0, 0, 0, [Inside(), Machine(), .. before]).Sized(1.15f));

    /// <summary>What somebody drew stands on an easel.</summary>
    static Node Drawn(float x, float y, float size, params IEnumerable<IPiece?> drawing) => Group("easel", x, y, 0, 0,
    [
        Box(-170, -210, 34, 520, 12, "#D99A6C", "#A9683E").Turned(-9), Box(170, -210, 34, 520, 12, "#D99A6C", "#A9683E").Turned(9), Box(0, 300, 40, 130, 12, "#D99A6C", "#A9683E"),
        Box(0, 20, 560, 540, 14, "#FFFDF5", "#F1E8D2").Edged(16, "#C98A55"), Box(0, -262, 620, 44, 12, "#D99A6C", "#A9683E"), .. drawing,
    ]).Sized(size);

    public Node V1() => Story(
        ([("fox proud", "My time machine! Today goes in, and yesterday comes out.")],
            AtMachine([], Friend("fox", -640, Pose.Point, 1.15f).Feels(Feeling.Proud), Friend("mei", 600, Pose.Clap, 1.15f))),
        ([("mei", "I'm swimming!")],
            AtTodaysDoor(
                // Her bath has wheels.
                AsOne(Bath(-830, -130, 760, Friend("mei", -830, Pose.Swim, 1.1f, -190, wears: "🥽").FacingRight()), AsOne(new[] { -1040, -620 }.Select(x => Pic("🛞", x, -268, 130)))).Moves(90, 0, .2f, 1.4f),
                Pic("🫧", -Door, 60, 150).Comes(.9f),
                Pic("🫧", -Door + 60, -120, 110).Comes(1.2f))),
        ([("fox", "Did you swim yesterday?"), ("mei happy", "Yes, I swam in the lake!")],
            AtMachine([],
                Friend("fox", -650, Pose.Think, 1.1f),
                Pic("🐟", 660, 270, 170).Comes(1.9f),
                Pic("💦", 860, 80, 170).Comes(1.9f),
                Oval(670, -352, 420, 60, "#8CD0F5", "#4C9BD6").Comes(1.9f),
                Friend("mei", 300, Pose.Run, 1.1f).Walks(660, .2f).Does(Pose.Cheer, 1.7f))),
        ([("jun", "I rode up a mountain. Who is this?")],
            AtItsDoor([Pic("🐐", Door, -190, 330)],
                // A little of the mountain is still on him.
                Oval(800, -335, 620, 90, "#FFFFFF", "#DCE9F8"), Friend("jun", 420, Pose.RideABike, 1.05f).FacingRight().Walks(800, .2f).OnFace(Pic(Snow, 0, 0, 0), -.56f, .72f), Pic("❄️", 560, 160, 90).Comes(1.2f), Pic("❄️", 1050, 230, 110).Comes(1.4f))),
        ([("panda", "I threw it very far. Look out!")],
            AtItsDoor([],
                Friend("panda", 760, Pose.Ears, 1.1f).Feels(Feeling.Scared),
                Pic("⚽", 300, 900, 190).Moves(480, -270, 1.6f, .7f),
                Pic("💫", 480, -130, 170).Comes(2.3f))),
        ([("rabbit", "I flew my kite. Then it flew me!")],
            HighUp(Mood.Evening,
                AsOne(Cord("#FFFFFF", 12, new(-160, 0), new(60, 50), new(300, 170)), Pic("🪁", 420, 190, 560), Friend("rabbit", -160, Pose.Cheer, 1.05f, -220).Feels(Feeling.Surprised).Meant()).Moves(0, 50, .3f, 1.5f),
                Pic("🐦", -640, 190, 260).Mirrored().Moves(-560, 220, .2f, 2))),
        ([("bear happy", "I'm eating a cake!")],
            AtTodaysDoor(Friend("bear", -650, Pose.Hold, 1.2f, holds: "🎂").FacingRight().Feels(Feeling.Yummy))),
        ([("bear sad", "I ate it. It's gone!")],
            AtItsDoor([],
                Friend("bear", 780, Pose.Hold, 1.15f, holds: "🍽️").Feels(Feeling.Sad).OnFace(Pic(Crumbs, 0, 0, 0), .2f, .8f))),
        ([("fox", "Go in at the other door. Backwards!")],
            AtMachine([], Friend("bear", 400, Pose.Walk, .95f).FacingRight().Meant().Moves(290, Ground, .4f, 1.6f), Friend("fox", 750, Pose.Point, 1.05f), Friend("mei", -700, Pose.Listen, 1.1f))),
        ([("bear surprised", "I ate a … No, I'm eating a cake!")],
            AtTodaysDoor(
                Friend("bear", -650, Pose.Hold, 1.2f, holds: "🍽️").Feels(Feeling.Surprised).Gets("🎂", 1.2f).Feels(Feeling.Happy, 1.4f),
                Friend("fox", 185, Pose.Mouth, .8f).Feels(Feeling.Surprised))),
        ([("panda", "Me next!")], Queue("panda", "rabbit", "jun")),
        ([("rabbit", "No, me!")], Queue("rabbit", "panda", "jun")),
        ([("jun", "And me!")], Queue("jun", "rabbit", "panda")),
        ([("fox", "I think yesterday is full.")],
            View(Place.Garden, Mood.Evening, 1.2f, 0, 60,
            [
                Friend("fox", -130, Pose.Shoulders, 1, -145).Feels(Feeling.Surprised).OnFace(Pic("clock 10:10", 0, 0, 0), -.47f, .5f).Meant(),
                .. SideBySide(3, 330).Select((x, i) => Pic(i == 1 ? "🍰" : "🎂", x - 130, -50, 330)),
                .. SideBySide(4, 330).Select((x, i) => Pic(i % 2 == 0 ? "🎂" : "🍰", x - 130, -250, 350)),
                // All that is left of the machine
                Panel("sign", -130, -330, 330, 100, "#FFFDF5", Text("yesterday", 60, 0, 0, 310, weight: 800)).Turned(-7),
                Friend("bear", 740, Pose.Eat, 1.05f, holds: "🍰").Feels(Feeling.Yummy),
            ])));

    // Whoever speaks has pushed to the front. Cake after cake is in the machine already, and Bear.
    static Node Queue(string first, string second, string third) => View(Place.Garden, Mood.Evening, 1.2f, 0, 60,
        Group("there", -440, 0, 0, 0, Inside(), AsOne(Enumerable.Range(0, 3).Select(i => Pic(i == 1 ? "🍰" : "🎂", -Door, -250 + i * 170, 220).Bobs(0, 20, .2f + i * .3f))),
            Friend("bear", Door, Pose.Eat, .9f, holds: "🍰").Meant(), Machine()).Sized(.95f),
        Friend(third, 825, Pose.Hold, .82f, holds: "🍽️").Feels(Feeling.Surprised),
        Friend(second, 580, Pose.Hold, .82f, holds: "🍽️").Feels(Feeling.Angry),
        Friend(first, 255, Pose.Cheer, 1.12f, -390, holds: "🍽️").Feels(Feeling.Happy));

    // The land lies far below.
    static Node HighUp(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Mountains, hour, 2, 0, -480, [.. with, Near("cloud", 0, -360, 1000), Near("cloud", -640, -420, 900), Near("long cloud", 620, -460, 1100)]);

    // It has Dad's face, and a cat's ears, nose and whiskers.
    static Node DadAsACat() => AsOne(
        Cut("M -140 0 L -150 -205 L -10 -110 Z", 24, "#F2A23C", "#D9822B"), Cut("M 155 0 L 165 -205 L 25 -110 Z", 24, "#F2A23C", "#D9822B"), Pic(Role.Of("dad").Head, 0, -10, 420),
        Stroke("M -115 130 L -240 100 M -115 150 L -245 155 M -115 170 L -235 205 M 80 130 L 225 100 M 80 150 L 230 155 M 80 170 L 220 205", 10, "#4A3A40"), Oval(-46, -128, 66, 48, "#FF8FB0", "#E5607F"));

    /// <summary>
    /// Three lists run side by side: the words with their sentences, the page for each, and what
    /// came next. The fourth page and the fourth view both belong to "threw", for example, so a
    /// word has to be added, moved or taken out in all three at once. The two views under "besides"
    /// have no word of their own and stay outside that count. DadAsACat is called once for the page
    /// and once for the view, which gives two equal drawings of separate nodes, so that Dad looks
    /// at the very cat Mei drew.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        Taught("swam", "Fox swam with his hat on.", "His ears were wet, and his hat was dry."),
        Taught("rode", "Jun rode to school and back.", "Two wheels, one bell, no petrol."),
        Taught("drew", "I drew a cat, and it looked like Dad.", "\"That isn't my nose!\" he said. What did I do?"),
        Taught("threw", "Panda threw the ball over the house.", "Up it went, over the roof!"),
        Taught("caught", "Bear caught it with his hat.", "It came down, and it didn't touch the ground."),
        Taught("fell", "Zarir fell over a banana.", "Ouch! Who put that there?"),
    ],
    [
        Page(Place.River, Friend("fox", 65, Pose.Swim, 1.1f, -325, wears: "👒")),
        Page(Place.SchoolYard, Friend("jun", -600, Pose.RideABike, .85f).FacingRight().Walks(60)),
        Page(Place.Classroom, Friend("mei", 270, Pose.Point, .95f), Drawn(-160, -60, .85f, DadAsACat())),
        Page(Place.Garden, Pic("🏠", 200, -110, 480), Friend("panda", -150, Pose.PointUp, .85f).FacingRight(), Pic("⚽", -30, 60, 130).Moves(200, 165, .1f, .6f)),
        Page(Place.Park, Friend("bear", 65, Pose.Hold, .76f, holds: BallInHat).Feels(Feeling.Proud).Hops(.3f)),
        Page(Place.Kitchen, Pic("banana-skin", -130, -310, 150), Friend("zarir", 100, Pose.Fall, .85f), Pic("💫", 280, 60, 130).Comes(.8f))
    ],
    [
        // What came next.
        View(Place.Sea, Mood.Evening, 1.3f, Friend("fox", 0, Pose.Swim, 1.3f, -190, wears: "👒").Feels(Feeling.Surprised), Pic("🦀", -640, -300, 230).Moves(-230, -300, .3f, 1.2f)),
        View(Place.Hills, Mood.Evening, 1.3f, Friend("jun", 0, Pose.RideABike, 1.15f, -400).FacingRight().Feels(Feeling.Laughs).Bobs(0, 60, .3f).Bobs(0, 60, 1)),
        View(Place.LivingRoom, Mood.Evening, 1.3f, Drawn(-170, -40, .8f, DadAsACat()), Friend("dad", 250, Pose.Nose, 1.1f, -400).Feels(Feeling.Surprised)),
        View(Place.Street, Mood.Day, 1.3f, Friend("panda", 0, Pose.Throw, 1.25f, -400, "⚽").Feels(Feeling.Effort), Friend("mouse", 640, Pose.PointUp, 1.1f, -400).Feels(Feeling.Surprised)),
        View(Place.Park, Mood.Evening, 1.3f, Friend("bear", 0, Pose.Hold, 1.15f, -420, BallInHat).Feels(Feeling.Laughs), Friend("🐕", 640, Pose.Jump, 1, -400)),
        View(Place.Street, Mood.Day, 1.3f, Friend("zarir", 60, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised), Pic("banana-skin", -290, -290, 280), Friend("🐒", 740, Pose.Laugh, 1.1f, -400).Moves(540, -400, .3f, .8f)),
    ], besides:
    [
        View(Place.Garden, Mood.Day, 1.3f, Friend("pip", 0, Pose.Eat, 1.35f, -400, "🍐").Feels(Feeling.Yummy)),
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("rabbit", 0, Pose.Drink, 1.2f, -400, "tea").Feels(Feeling.Content)),
    ]);

    // Dad's long way home.
    public Node V3()
    {
        // Most pieces of these pages are placed from here, so x - 260 is -460 and x + 370 is 170,
        // and a new value moves them together. The moon, the sandwich's start and the whale with
        // Dad beside it have plain numbers and would stay behind. It has to remain a constant,
        // since the static function HatAtSea reads it and may not capture an ordinary local. In
        // each sentence the word in brackets is the one to find, and the string after it lists two
        // other words, so that string must not hold the bracketed one.
        const float x = -200;
        return AskOnPages(Place.Beach, "dad",
            ToRead("I took the car. All night long I [drove].", "flew, fell", "I drove to the moon. Well, to Moon Street.",
                new(Place.Street, Mood.Night), 1, Friend("dad", x, Pose.Hold, 1.1f, holds: "🔑"),
                Pic("🌕", 180, 300, 330), Friend("dad", x - 260, Pose.Drive, 1), Plank(x + 370, -180, 30, 330), Panel("sign", x + 370, 20, 500, 150, "#FFFDF5", Text("Moon Street", 78, 0, 0, 450, weight: 800))),
            ToRead("Whoosh! Something [flew] past me.", "swam, walked", "A sandwich flew past my nose.",
                // It's gone already, but for two feathers.
                Page(Place.Beach, Stroke("M -230 -190 Q 0 -60 260 -250", 16, "#FFFFFFE0"), Stroke("M -250 -120 Q 20 20 330 -190", 22, "#FFFFFFE0"), Stroke("M -220 -50 Q 40 90 300 -110", 16, "#FFFFFFE0"),
                    Pic("🪶", x + 160, -40, 170).Wobbles(14, .2f), Pic("🪶", x + 400, -150, 200).Mirrored().Wobbles(14, .5f), Friend("dad", x - 260, Pose.Ears, 1.05f).Feels(Feeling.Surprised)),
                Pic(Sandwich, 330, 60, 560).Moves(x + 230, 130, .1f, 1.2f)),
            ToRead("The wind took my hat. Up it went, and down it [fell].", "drove, drew", "Then my hat fell into the sea.",
                View(Place.Sea, 1.25f, 0, 60, Friend("dad", x - 300, Pose.Head, 1.1f).Feels(Feeling.Sad), Pic("👒", x + 300, 280, 330).Turned(-16), Pic("🌬️", x + 60, 90, 230)))
                .Then(HatAtSea(Pic("💦", x + 130, -50, 170).Comes(.2f), Pic("💦", x + 550, -50, 170).Mirrored().Comes(.2f))),
            ToRead("My hat was in the sea. Guess who [caught] it!", "fell, swam", "A whale caught my hat.",
                HatAtSea(Pic("🫧", x + 60, -60, 130)))
                .Then(View(Place.Sea, 1.25f, 0, 60,
                    Friend("🐳", 250, Pose.Swim, 1.7f, -290, wears: "👒").Feels(Feeling.Happy).Bobs(0, 60, .2f), Near("swell", 250, -170, 900),
                    Friend("dad", -520, Pose.Cheer, 1.2f, -400).Feels(Feeling.Laughs))),
            ToRead("There was no bus in the desert. So I [rode] home on a camel!", "threw, drew", "I rode all night. The camel knew the way.",
                new(Place.Desert, Mood.Evening), 1, AsOne(Friend("dad", x - 380, Pose.Shrug, 1), Friend("🐫", x + 260, Pose.Stand, 1.45f)),
                Pic("🌵", x - 480, -60, 560), Friend("dad", x + 260, Pose.RideAHorse, 1.35f, holds: "🐫").Feels(Feeling.Laughs).Moves(x + 60, Ground, .1f, 1.2f)));

        // The third page ends with this scene and the fourth begins with it, so the hat is in the
        // same place when the page changes. It floats at x + 340, which is 140, and the swell is
        // listed after it and covers its lower edge. The two splashes that the third page adds are
        // at x + 130 and x + 550, 210 to either side of the hat, so they must move with it.
        // Whatever is passed in comes last and lies in front; nothing at all is fine, too.
        static Node HatAtSea(params IEnumerable<IPiece?> with) => View(Place.Sea, 1.25f, 0, 60,
            [Pic("👒", x + 340, -40, 380).Floating().Turned(-12).Bobs(0, 20, .2f), Near("swell", x + 340, -180, 760), Friend("dad", x - 300, Pose.Beg, 1.1f).FacingRight().Feels(Feeling.Sad), .. with]);
    }

    /// <summary>
    /// Twenty pages come first, as many as the opening line promises, each with a key, a sentence,
    /// a picture and a second picture or null. Eight questions then name their page by key, so a
    /// key must be spelled alike in both. Each page that is asked about has a second picture, and
    /// its reply tells what is seen there. RightReplies follows the order of the questions, not of
    /// the pages: "dug" is the seventh page but has the first question and the first reply. In
    /// "threw" the pie shrinks to .2 at once and grows back during the same .8 in which it flies.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L10_V4(), Place.Hills,
        ("The machine took twenty photos. Look!", AtItsDoor([],
            Snap("🥧", 580, 225, -8), Snap("👒", 600, -90, 9), Snap("🦴", 330, -215, -6), Friend("owl", 970, Pose.Cheer, 1.15f).Feels(Feeling.Surprised))),
        [
            ("threw", "Panda threw a pie.", Page(Place.SchoolYard, Friend("panda", -480, Pose.Throw, 1.1f, holds: "empty hands").FacingRight(),
                Pie(-250, 230).Grows(.2f, 0, .01f).Moves(430, 10, .1f, .8f).Grows(1, .1f, .8f)),
                Page(Place.SchoolYard, Friend("panda", -330, Pose.Throw, 1.1f, holds: "empty hands").FacingRight(), Pie(330, 40).Sized(.75f))),
            ("caught", "Bear caught it. Oops!", Page(Place.SchoolYard, Friend("bear", 0, Pose.Shoulders, 1.4f).Feels(Feeling.Surprised).OnFace(Pic("🥧", 0, 0, 0), -.1f, .95f)), null),
            ("drew", "Mei drew him.", Page(Place.Classroom, Friend("mei", -420, Pose.Point, 1.25f).FacingRight().Feels(Feeling.Laughs),
                Drawn(280, 30, 1.1f, Pic("🐻", 0, 10, 460), Pic("🥧", 0, -40, 290))), null),
            ("swam", "Fox swam after his hat.", View(Place.Sea, 1.6f, -300, 20, Pic("👒", 540, -110, 260).Moves(620, -110, .1f, 2), Near("swell", 600, -190, 560), Friend("fox", -160, Pose.Swim, 1.3f, -230), Near("swell", -520, -175, 500)),
                Page(Place.Beach, Friend("fox", 0, Pose.Ears, 1.25f, wears: "👒").Feels(Feeling.Happy), Pic("💦", -330, 200, 260).Comes(.2f), Pic("💦", 330, 200, 260).Mirrored().Comes(.5f))),
            ("rode", "Jun rode a snail to school.", Page(Place.Street, AsOne(Friend("snail", 0, Pose.Walk, 1.6f), Friend("jun", 60, Pose.Sit, .85f, -60).Meant()).Moves(-200, 0, .1f, 3), Pic("🏫", 640, 60, 620)), null),
            ("flew", "I flew with the ducks.", HighUp(Mood.Day, Friend("owl", 0, Pose.Fly, 1.1f, -250), Friend("🦆", -560, Pose.Fly, .8f, -60), Friend("🦆", 560, Pose.Fly, .8f, 0)),
                HighUp(Mood.Day, Friend("owl", -330, Pose.Fly, 1.15f, -240), Friend("🦆", 150, Pose.Fly, .95f, -230), Friend("🦆", 520, Pose.Fly, .95f, -230), Near("cloud", -330, -340, 900), Near("cloud", 360, -340, 900))),
            ("dug", "The dog dug a hole.", Page(Place.Garden, [Oval(110, -330, 620, 150, "#8A5A3C", "#5E3A24"), Friend("🐕", -140, Pose.Dig, 1.35f),
                    // Lumps of earth fly.
                    .. new[] { (330, -90, 70), (430, 70, 100), (560, -30, 56), (300, 150, 60), (640, 160, 84), (480, 250, 50), (740, 40, 64), (590, 320, 44), (400, -190, 46) }.Select((at, i) =>
                        Oval(0, 0, at.Item3 * 1.7f, at.Item3 * 1.3f, "#A9734B", "#6E452B").Turned(i * 40).At(240, -280).Moves(at.Item1, at.Item2, .06f * i, .5f))]),
                Page(Place.Garden, Near("roses", 120, -70, 760), Oval(120, -320, 560, 130, "#5E3A24", "#4A2C1B"), Pic("🦴", 120, -280, 300), Oval(120, -378, 600, 110, "#A9734B", "#8A5A3C"), Friend("🐕", -450, Pose.Laugh, 1.05f), Friend("🪱", 330, Pose.Wave, .6f, -330).Comes(.7f))),
            ("drove", "Dad drove the wrong way.", Page(Place.Desert, Plank(440, -180, 34, 330), Panel("home", 440, 60, 480, 210, "#FFFDF5", Pic("⬅️", -115, 0, 160), Pic("🏡", 105, 0, 190)), Friend("dad", -560, Pose.Drive, 1.1f).FacingRight().Walks(-130, .1f)),
                Page(Place.Desert, Friend("dad", 60, Pose.Drive, .9f).Walks(-300, .1f), Friend("🐫", 470, Pose.Stand, 1.3f).Feels(Feeling.Laughs))),
            ("went", "Snail went home by bus.", Page(Place.Street, Pic("🚌", 0, -110, 900).Moves(-160, -110, .2f, 2.4f), Friend("snail", 0, Pose.Wave, .85f, 135).Floating().Moves(-160, 135, .2f, 2.4f)), null),
            ("wrote", "Pip wrote a letter.", Page(Place.Room, Friend("pip", 0, Pose.Write, 1.35f)),
                Page(Place.Room, Friend("pip", -130, Pose.Hold, 1.4f, holds: "✉️").Feels(Feeling.Proud), Pic("🧦", 330, -210, 360).Hops(.3f))),
            ("saw", "Grandpa saw a star.", Page(Place.Night, Friend("grandpa", -260, Pose.PointUp, 1.15f), Pic("⭐", 360, 160, 460)),
                Page(Place.Hills, Mood.Night, Friend("grandpa", -300, Pose.UseATelescope, 1.15f).FacingRight(), Pic("⭐", 480, 200, 430).Wobbles(8, .2f))),
            ("ate", "Mum ate a pear.", Page(Place.Garden, Friend("mum", -130, Pose.Eat, 1.3f, holds: "🍐").Feels(Feeling.Yummy), Pic("🪱", 330, -60, 330).Comes(.6f)), null),
            ("drank", "Rabbit drank carrot tea.", Page(Place.Kitchen, Mood.Night, Friend("rabbit", -160, Pose.Drink, 1.3f, holds: "tea").Feels(Feeling.Content), Pic("kettle", 430, -150, 430), Pic("🥕", 430, 130, 260)), null),
            ("took", "Grandma took a taxi.", Page(Place.Street, Mood.Night | Mood.Rain, Pic("🚕", 60, -60, 1000).Wobbles(2, .2f, .1f), Pic("👵", 60, 60, 220), Pic("🐑", -150, 50, 190)), null),
            ("sang", "The frog sang to the moon.", Page(Place.River, Mood.Night, Pic("🌝", 460, 230, 430), Friend("🐾🐸", -200, Pose.Sing, 1.4f).FacingRight(), Pic("🎶", 160, 130, 230)), null),
            ("slept", "The cat slept in a drum.", Page(Place.Theatre, Friend("🐈", 0, Pose.Sleep, 1.2f, 60).Floating().Meant(), Pic("🥁", 0, -140, 700), Pic("💤", 360, 300, 230)), null),
            ("gave", "The cow gave us milk.", Page(Place.Farm, Friend("🐄", -200, Pose.Hold, 1.35f, holds: "🥛"), Friend("mouse", 430, Pose.Beg, 1.15f)), null),
            ("said", "The parrot said \"Boo!\"", Page(Place.Jungle, Friend("🦜", -330, Pose.Laugh, 1.25f), Says("Boo!", 60, 330, 420).Loud(), Friend("🐾🦁", 520, Pose.Shoulders, 1.05f).Feels(Feeling.Scared)), null),
            ("found", "Mouse found a coin.", Page(Place.Kitchen, Friend("mouse", 0, Pose.Hold, 1.6f, holds: "🪙")),
                Page(Place.Kitchen, Oval(120, -300, 560, 130, "#3A1F2C50"), Pic("🪙", 120, -250, 170).Wobbles(14, .2f), Pic("🪑", 120, 20, 880), Friend("mouse", -370, Pose.Crawl, 1.05f))),
            ("fell", "Zarir fell.", Page(Place.Kitchen, Friend("zarir", 0, Pose.Fall, 1.25f).Feels(Feeling.Surprised)),
                Page(Place.Kitchen, Friend("zarir", -60, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised), Pic("banana-skin", 430, -270, 300), Pic("💫", -60, 420, 220).Comes(.2f))),
        ],
        ("Now there's a bone under the roses. Who was it?", "dug", "He says woof."),
        ("Water in his ears, and a smile on his face.", "swam", "He's orange."),
        ("The road was long, and his car was red.", "drove", "He has a wheel in his hands."),
        ("\"Dear Uncle, thank you for the socks.\"", "wrote", "She has a pen and yellow fingers."),
        ("There was a banana on the floor. Oops!", "fell", "He's grey and stripy."),
        ("It was round and shiny, under a chair.", "found", "She's very small herself."),
        ("Clouds under her feet! Who was that?", "flew", "She has wings."),
        ("It was dark, and he looked up at something bright.", "saw", "He's Jun's grandpa."))
        .RightReplies("He dug a hole, and a worm got the bone.", "He swam after his hat, and he got it.", "He drove the wrong way, and then he asked a camel.", "She wrote a letter. The socks were too big.",
            "He fell, and then he saw stars.", "She found a coin. Now she can buy cheese!", "I flew with the ducks. They showed me the way.", "He saw a star, and the star saw him.");

    // It loses cream on its way.
    static Node Pie(float x, float y) => Group("pie", x, y, 0, 0,
        AsOne(new[] { (-120, 110, 430), (-260, 10, 170), (-30, 270, 190), (-250, 230, 150), (-390, 130, 90), (-350, 320, 110), (-470, 270, 60), (-180, 390, 70) }.Select(c => Oval(c.Item1, c.Item2, c.Item3, c.Item3, "#FFFBF2"))),
        Pic("🥧", 0, 0, 600).Turned(-14).Floating());

    // It flies out at the door for yesterday.
    static Node Snap(Sprite of, float x, float y, float turned) => Group("snap", Door, -60, 0, 0, Box(0, 0, 300, 270, 12, "#FFFFFF", "#E9EDF5"), Box(0, 14, 262, 206, 8, "#BFE6FF", "#8CC9F2"), Pic(of, 0, 14, 190))
        .Turned(turned).Moves(x, y, .1f, .7f);

    /// <summary>
    /// Each verse is one line with its page, sung by the two named first. In the third, the bough
    /// swings to 9, -7, 5 and then 0, each swing smaller than the last and starting .4 after it, so
    /// it comes to rest level. Each leaf starts .1 after the one before, beginning at .8, and sinks
    /// 300 while it drifts 60 to the left. In the last verse Fox is a sprite in Bear's arms and not
    /// a friend of his own, so he stays with Bear wherever Bear is put.
    /// </summary>
    public Node V5() => Song("fox,mei",
        ("Did you swim? Yes, I swam in the lake!",
            Page(Place.River,
                Friend("fox", -460, Pose.Sing, 1.15f),
                Friend("mei", 260, Pose.Swim, 1.15f, -300),
                Pic("🦆", 700, -190, 260),
                Pic("🚩", 770, 0, 190))),
        ("Did you ride? Yes, I rode on a rake!",
            Page(Place.Garden,
                Friend("mei", -560, Pose.Sing, 1.15f),
                Friend("fox", 260, Pose.RideAHorse, 1.25f, Ground - 120, holds: Rake).Walks(60, .3f))),
        ("Did you fly? Yes, I flew from a tree!",
            Page(Place.Forest,
            [
                Pic("🌳", 520, 90, 860),
                Friend("mei", -560, Pose.Sing, 1.15f),
                // The bough he sat on still swings.
                Group("bough", 420, 40, 0, 0, Box(-170, 0, 360, 44, 20, "#A9704A", "#7F4E30"), Pic("🍃", -330, 20, 130)).Turns(9, .2f, .3f).Turns(-7, .6f, .3f).Turns(5, 1, .3f).Turns(0, 1.4f, .3f),
                Friend("fox", 60, Pose.Fly, 1.05f, -60).Moves(-60, -110, .4f, 1.6f),
                .. InRows(6, 3, 330, 260, 60, 150).Select((at, i) => Pic("🍃", at.X, at.Y, 120).Moves(at.X - 60, at.Y - 300, .8f + i * .1f, 2.5f)),
            ])),
        ("Did you fall? Yes … and a bear caught me!",
            Page(Place.Forest,
                Friend("bear", 0, Pose.Hold, 1.35f, holds: Doing("fox", Pose.SitOnTheGround)),
                Friend("mei", -600, Pose.Cheer, 1.15f),
                Friend("owl", 600, Pose.Clap, 1.15f))));

    /// <summary>
    /// The letter beside each word is the vowel of its present form, swim, throw and fall, and
    /// doesn't occur in the past form. AndThere takes its three groups in the same order as the
    /// words: the place with a helper, the figure shown with the spelled word, and the scene that
    /// follows. A new word needs a group at the same position. "Fell" is made by hand and not
    /// through Taught, because its picture needs ice where the one in Words has a banana skin. The
    /// ice is listed before Zarir, so he lies on it.
    /// </summary>
    public Node V6() => SpellThem(
        (Taught("swam", "Swam!", "<by=fox>I did it in the sea."), "i"),
        (Taught("threw", "Threw!", "<by=panda>I did it with a ball."), "o"),
        (new("fell", Doing("zarir", Pose.Fall, "🧊"), "Fell!", "<by=zarir>I did it on the ice."), "a")).AndThere(
            (WithLetters(new(Place.Sea), Friend("pip", -730, Pose.Clap, .85f, BehindLetters)), Spelled(40, Friend("fox", 0, Pose.Swim, 1.05f, 60, wears: "👒").Meant()),
                Page(Place.Sea, Friend("fox", -330, Pose.Swim, 1.15f, -230), Friend("🦈", 430, Pose.Swim, 1.15f, -230, wears: "👒"))),
            (WithLetters(new(Place.Street), Friend("owl", 730, Pose.Ears, .85f, BehindLetters)), Spelled(-60, Friend("panda", 0, Pose.Throw, .92f, 0).Meant()), View(Place.Street, Mood.Day, 1.4f,
                // Owl should have watched.
                Friend("owl", 260, Pose.Shoulders, 1.45f, -420).Feels(Feeling.Surprised).OnFace(Pic("🥎", 0, 0, 0), .16f, .42f), Friend("panda", -520, Pose.Mouth, 1.3f, -420).Feels(Feeling.Surprised))),
            (WithLetters(new(Place.Snow), Friend("owl", 730, Pose.Mouth, .85f, BehindLetters)),
                Spelled(-40, Oval(0, 20, 760, 90, "#DDF3FF", "#A9DAF2"), Friend("zarir", 0, Pose.Fall, .95f, 30).Meant(), Pic("🧊", -170, 50, 120)),
                Page(Place.Snow, Oval(0, -340, 1700, 130, "#DDF3FF", "#A9DAF2"), Friend("zarir", -420, Pose.Fall, 1.1f, holds: "🧊"), Friend("🐧", 160, Pose.Laugh, 1), Friend("🐧", 560, Pose.Laugh, .8f))));

    // What Zarir tells is seen as it was.
    public Node V7() => TalkInPictures(
        Page(Place.Forest, Pic("🌳", -330, 20, 1150), Pic("🪺", -330, 110, 420), Pic("🐦", -420, 260, 190), Pic("🐤", -330, 280, 170), Pic("🦜", -230, 260, 190), Friend("zarir", 480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Sad)),
        ("owl surprised", "Zarir! Did you fall?", Page(Place.Hospital,
            Friend("owl", -420, Pose.Ask, 1.25f).FacingRight(), Friend("zarir", 330, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Sad).OnFace(Pic("🩹", 0, 0, 0), .06f, .3f))),
        ("zarir proud", "No! I flew.", HighUp(Mood.Day,
            Friend("zarir", -160, Pose.Fly, 1.1f, -285).Feels(Feeling.Proud).Meant(), Pic("🐦", 620, 260, 230).Moves(460, 290, .2f, 2))),
        ("owl", "Really? And what did you do then?", Page(Place.Hospital,
            Friend("owl", -240, Pose.Write, 1.4f), Friend("zarir", 480, Pose.Shrug, 1.15f))),
        ("zarir shy", "Then I stopped.", Page(Place.Forest,
            Pic("🌳", 0, 1290, 6400), Pic("💥", 200, 60, 700),
            Friend("zarir", 585, Pose.Push, 1.1f, -210, "empty hands").Turned(20).Meant(), Pic("💫", 520, 350, 230).Wobbles(20, .2f), Pic("🍃", -560, 200, 170).Moves(-640, -300, .2f, 2))),
        ("owl", "Did anybody catch you?", View(Place.Hospital, 1.5f, 100, 60,
            Friend("owl", -330, Pose.Hold, 1.35f, -400, "net").FacingRight(), Friend("zarir", 380, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Worried))),
        ("zarir sad", "Yes, three birds. They threw me out again.", Page(Place.Forest,
            Pic("🌳", -330, -60, 1500), Pic("🪺", -330, 40, 620), Pic("🐦", -480, 170, 250).Hops(.3f), Pic("🐤", -330, 180, 220).Hops(.5f), Pic("🦜", -170, 170, 250).Hops(.7f),
            Friend("zarir", 60, Pose.Fall, 1.1f, 100, "empty hands").Moves(520, -160, .2f, 1.4f).Meant())));
}
