/*
 * Builds one lesson on "before" and "after": its words and phrases, the pictures they name, and
 * the exercises V1, V5, V6 and V7. Paint runs when the module loads and registers drawings under
 * names, by which Words then asks for them. V1 tells a story around day, eight pictures in their
 * right order, which its first page scatters and a late page lays out again. V5 and V6 join sung
 * or spoken lines to pictures. V7 builds a finding game from two tables, deeds and asked, and the
 * order of both matters. Wrapped draws the dressed Fox for V1 and V7 alike.
 */
namespace Kestova.Camps;

/// <summary>Fox's day hangs on the wall, card by card, until the wind comes. Now he has his bath in his clothes.</summary>
public sealed partial class C7_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Before and after", "🛁");

    /// <summary>
    /// Eight entries, as many as in Hosts. Bedroom and Bathroom come twice, so an entry can be told
    /// from the others by its position but not by its value.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Farm,
        Place.Bathroom,
        Place.SchoolYard,
        Place.Street,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["fox", "owl", "mouse", "panda", "fox", "rabbit", "mei", "bear"];

    /// <summary>
    /// The second argument is a picture: a name, or a ready Sprite as with wakeUp. The four names
    /// used here are registered in Paint, so a new name of this kind needs its drawing there under
    /// the same spelling.
    /// </summary>
    public override Word[] Words =>
    [
        new("before", Before),
        new("after", After),
        new("wake up", wakeUp),
        new("fall asleep", Asleep),
        new("have a bath", Bath),
    ];

    public override Phrase[] Phrases => [("I wash my hands before dinner.", "doing/jun/Wash"), ("What do you do after school?", "🎒")];

    /// <summary>
    /// Bare strings turn into phrases without a picture of their own, while the entries of Phrases
    /// pair a line with one.
    /// </summary>
    public override Phrase[] Tale => ["Fox does everything in the wrong order.", "He gets dressed, and after that he has a bath!"];

    /// <summary>
    /// Constants, so that Paint registers a picture under exactly the name that Words asks for.
    /// They are compiled into Paint, which therefore needs no static field of this class while the
    /// module is still loading. Pyjamas has no drawing in Paint; V7 uses it for a deed and for that
    /// deed's closing picture.
    /// </summary>
    const string
        Before = "fox before his bath", After = "fox after his bath", Bath = "bear in the bath", Asleep = "panda asleep over his book",
        Pyjamas = "pyjamas", Hands = "hands with foam";

    /// <summary>
    /// A sprite that comes from a call can't be a constant, so it is made once and kept in a field.
    /// </summary>
    static readonly Sprite wakeUp = Doing("mouse", Pose.WakeUp);

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are known by
    /// the time a lesson is built. It must stay static, without parameters or result, and reachable
    /// within the module. Each drawing is handed over as a function that makes the nodes, not as
    /// finished nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Washed asks for this name, so both spellings must agree. Counted from the middle, the
        // three blots reach from -115 to 105 across and from -92 to 102 upwards, which keeps them
        // inside the 260 square.
        Sprite.Paint("mud on a nose", 256, () => Group("", 0, 0, 260, 260, Mud(-60, 30), Mud(50, 60), Mud(20, -50)));
        // Washed draws the same scene both times: the muddy fox on the left, the tub in the
        // middle, the shining fox on the right. Only the colours of the halves change places; true
        // gives the left one #FFC93C and the right one #E4E9F2.
        Sprite.Paint(Before, 512, () => Washed(isBefore: true));
        // With false the right half gets #FFC93C. The muddy fox stays in the picture, because
        // "after" means nothing without what came first.
        Sprite.Paint(After, 512, () => Washed(isBefore: false));
        // Later children lie over earlier ones, so the tub has to follow the bear to hide his
        // lower half, and the duck has to follow the tub.
        Sprite.Paint(Bath, 512, () => Group("", 0, 0, 560, 560,
            Friend("bear", 0, Pose.Cheer, .95f, -270),
            Pic("🛁", 0, -90, 560),
            Pic("rubber-duck", 150, 40, 120)));
        // The pose stays Read, so that the book is there, and the feeling alone puts him to sleep.
        Sprite.Paint(Asleep,
            512,
            () => Group("", 0, 0, 560, 560, Friend("panda", 0, Pose.Read, 1.05f, -270).Feels(Feeling.Asleep), Pic("💤", 190, 200, 140)));
        // The hands reach down to -40 - 220 = -260, just the edge of the 520 group. Made larger or
        // set lower, they would stick out.
        Sprite.Paint(Hands, 512, () => Group("", 0, 0, 520, 520,
            Pic("👐🏻", 0, -40, 440),
            Pic("🫧", -130, 130, 200),
            Pic("🧼", 60, -60, 210),
            Pic("🫧", 150, 130, 160)));
    }

    // The golden half is meant.
    static Node Washed(bool isBefore) => Group("", 0, 0, 580, 580,
        Flat("ground", 0, 0, 580, 580, "#FFF6E3", 60),
        Flat("before", -146, 0, 270, 540, isBefore ? "#FFC93C" : "#E4E9F2", 40), Flat("after", 146, 0, 270, 540, isBefore ? "#E4E9F2" : "#FFC93C", 40),
        Pic("🦊", -146, 60, 250), Pic("mud on a nose", -146, 40, 170), Pic("🦊", 146, 60, 250), Pic("✨", 220, 190, 110), Pic("🛁", 0, -170, 230));

    /// <summary>
    /// The card grows with its size: 210 gives a panel of 210 by 231 and a picture of 168. The
    /// picture is a child of the panel and sits at its 0, 0, so whatever moves or turns the card
    /// takes it along.
    /// </summary>
    static Node Card(Sprite picture, float x, float y, float size = 210) =>
        Panel("card", x, y, size, size * 1.1f, Color.White, Pic(picture, 0, 0, size * .8f));

    /// <summary>
    /// The order is the solution: V1 sorts the cards by it on the page where Mei helps. V1 also
    /// counts on eight entries, with a split at index 4 and rows of four, so a ninth picture would
    /// need new positions there.
    /// </summary>
    static readonly Sprite[] day = ["⏰", "🛁", "👕", "🍞", "🪥", "🎒", "🍽️", "🛏️"];

    // Dressed for the street, wherever he is.
    static Node Wrapped(float x, Pose pose, float size = 1.2f, Sprite? holds = null, float y = Ground) =>
        Friend("fox", x, pose, size, y, holds, wears: "🎩").Dressed("#8A5A3C", "#5B4636", shoes: "#3B4A66");

    /// <summary>
    /// On the first page card i hangs at -756 + i * 216, from -756 to 756. The wind takes the first
    /// four to x -820 to -310 and the rest to 320 to 830, which leaves the middle to Fox. The
    /// heights come from i * 3 % 4: cards 0 to 3 land at -250, 290, 110 and -70, so no two on a
    /// side share one. When Fox dresses, one figure leaves and the other appears at the same 1.2
    /// and the same spot; change both together, or he is seen twice or not at all.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "Good morning, cards! What comes first?")],
            View(Place.Bedroom, 1.4f, 0, 60,
            [
                Stroke("M 0 0 Q 950 70 1900 0", 8, "#FFFFFF").At(-950, 440),
                Friend("fox", 0, Pose.WakeUp, 1.3f, -430).Wears(Clothes.Pyjamas).Does(Pose.Head, 2).Feels(Feeling.Surprised, 2),
                .. day.Select((thing, i) => Card(thing, -756 + i * 216, 300, 200)
                    .Moves(i < 4 ? -820 + i * 170 : 320 + (i - 4) * 170, i * 3 % 4 * 180 - 250, 1.4f + i * .08f, .9f)
                    .Turns(i * 37 % 60 - 30, 1.4f + i * .08f, .9f)),
                Pic("💨", 640, 130, 380).Comes(1.3f),
            ])),
        ([("fox", "\"Fall asleep.\" All right.")],
            View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.3f, 0, 60,
                Card("🛏️", 660, 130, 400).Turned(6),
                Friend("fox", -230, Pose.SleepInBed, 1.6f, -390).Wears(Clothes.Pyjamas))),
        ([("fox happy", "That was quick! \"Get dressed.\"")],
            View(Place.Bedroom, 1.5f, 300, 60,
                Card("👕", 560, 110, 430).Turned(-6),
                Friend("fox", -230, Pose.Cheer, 1.4f, -480).Wears(Clothes.Pyjamas).Leaves(1.2f),
                Wrapped(-230, Pose.Cheer, 1.4f, y: -480).Appears(1.2f))),
        ([("fox", "\"Have a bath.\" Why is my jumper so heavy?")],
            View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.3f, 0, 60,
                Bath(-100, -180, 1400, Wrapped(-100, Pose.Shoulders, 1.25f, y: -320).Feels(Feeling.Surprised), Pic("rubber-duck", 330, 20, 230)),
                Card("🛁", 760, 200, 300).Turned(6))),
        ([("pip surprised", "Fox! You get dressed after your bath, not before it!"), ("fox", "But the cards say so!")],
            View(Place.Bathroom, 1.6f, -300, 60,
                Friend("pip", -480, Pose.Point, 1.7f, -520),
                Pic("puddle", 380, -420, 700),
                Wrapped(380, Pose.Shrug, 1.4f, y: -440),
                AsOne(new[] { (120f, 30f), (640, 60), (180, -190), (590, -210) }.Select((drop, i) => Pic("💧", drop.Item1, drop.Item2, 120).Moves(drop.Item1, -380, .3f + i * .3f, .8f))))),
        ([("fox", "\"Brush your teeth.\" And now toast."), ("fox surprised", "Mmm … mint.")],
            View(Place.Kitchen, 1.3f, 0, 60,
                Wrapped(-260, Pose.BrushTeeth, 1.3f, y: -400).Does(Pose.Eat, 2.6f),
                Table(500, -400, 620, 290),
                Group("toast", 500, 80, 0, 0,
                    Pic("toast", 0, 0, 400),
                    Pill("foam", 0, 80, 250, 100, "#A8F0C0"),
                    Pill("foam", -66, 24, 120, 88, "#A8F0C0")))),
        ([("fox", "Good night, everybody!")],
            View(Place.Classroom, 1.2f, 0, 40,
            [
                Friend("owl", -700, Pose.Point, 1.25f, -340).Feels(Feeling.Surprised),
                Friend("mei", -290, Pose.Stand, 1.25f, -340).Feels(Feeling.Surprised),
                .. SideBySide(3, 230).Select((x, i) => Pic("puddle", 560 + x, -370, 230).Comes(2.4f - i * .7f)),
                Wrapped(850, Pose.Wave, 1.35f, y: -340).Walks(220, .2f),
            ])),
        ([("owl", "Where is your book?"), ("fox proud", "I pack my bag after school.")],
            View(Place.Classroom, 1.6f, 200, 60,
                Friend("owl", -460, Pose.Hold, 1.7f, -560, "📖"),
                Wrapped(430, Pose.Shoulders, 1.55f, y: -500))),
        ([("mei", "First you wake up. After that … Come, let's sort them!")],
            View(Place.Classroom, 1.25f, 0, 20,
            [
                .. day.Select((thing, i) => Card(thing, -360 + i % 4 * 240, i < 4 ? 270 : 20, 210).Comes(.3f + i * .3f)),
                Friend("mei", -740, Pose.Point, 1.25f, -360).FacingRight(),
                Wrapped(760, Pose.Think, 1.2f, y: -360),
            ])),
        ([("fox", "I wash my hands before dinner. Am I right?"), ("mei happy", "Yes!")],
            View(Place.Kitchen, Mood.Evening, 1.4f, 0, 60,
                Friend("fox", -260, Pose.Wash, 1.5f, -430),
                Pic("🫧", -680, 130, 260),
                Friend("mei", 560, Pose.Hold, 1.5f, -430, "🍝"))),
        ([("fox tired", "After dinner a bath, after the bath a story …")],
            View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.5f, 300, 60,
                Friend("fox", 0, Pose.SleepInBed, 1.7f, -420),
                Pic("📖", 480, 230, 330))),
        ([("fox happy", "After the last card comes the first one: \"Wake up!\"")],
            Page(Place.Street, Mood.Night,
                Box(0, 60, 2000, 1000, 0, "#8E7BC4", "#6C5BA3"),
                Window("bear", -700, 150, .8f),
                Window("rabbit", 720, 180, 1.4f),
                Window("panda", 210, 180, 2),
                Friend("fox", -270, Pose.Drum, 1.2f, -440))));

    // A light goes on, and somebody looks out.
    static Node Window(string who, float x, float y, float at) => AsOne(
        Box(x, y, 470, 560, 30, "#4B3F7A", "#3A3063"),
        Group("window", x, y, 430, 520, new Mask { Radius = 20 }, new Shape { Color = "#FFE58A", Bottom = "#FFC65C", Touchable = false }, Friend(who, 0, Pose.WakeUp, 1.05f, -420).Wears(Clothes.Pyjamas)).Comes(at),
        Plank(x, y - 290, 540, 44));

    /// <summary>
    /// Each sung line has its own view. Where a bed or a bath is put in by hand or by the pose, the
    /// backdrop goes Without its own, or there would be two. In the second line Fox is turned by
    /// -180 around his feet, so y is 330, high up, and his head hangs down towards the floor.
    /// </summary>
    public Node V5() => Song("fox", "raindrops",
        ("I wake up in the morning, and I jump out of bed,",
            View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.3f, 0, 60, Near("wooden bed", 380, -190, 950), Friend("fox", -380, Pose.Jump, 1.45f, -380).Wears(Clothes.Pyjamas), Pic("🌞", -700, 200, 260))),
        ("Before I put my socks on, I stand on my head!",
            View(Place.Bedroom, 1.4f, 200, 60,
                Friend("fox", -160, Pose.WakeUp, 1.3f, 330).Wears(Clothes.Barefoot).Feels(Feeling.Happy).Turned(-180).Floating().Meant(),
                Pic("🧦", -600, -270, 280),
                Friend("mouse", 520, Pose.Laugh, 1.7f, -400))),
        ("I wash my hands before dinner, and before I say hello,",
            View(Place.Kitchen, 1.6f, 0, 60, Together("fox", Pose.ShakeHands, "bear", 0, 1.6f, -560), Pic("🫧", 0, -60, 300), Pic("💧", 40, -260, 110))),
        ("What do you do after school? I play in the snow!",
            View(Place.SchoolYard, Mood.Snow, 1.2f, 0, 40, Friend("fox", -200, Pose.Ski, 1.45f, -340), Pic("⛄", 640, -150, 480))),
        ("I have a bath with bubbles after tea,",
            View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.4f, 0, 60, Bath(60, -180, 1450, Friend("fox", 60, Pose.Sing, 1.5f, -320)), Pic("🍵", -440, 130, 230), Pic("🫧", 560, 230, 330).Moves(600, 420, .3f, 4))),
        ("And then I fall asleep, with my bear on my knee.",
            View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.4f, 0, 60, Friend("fox", 60, Pose.SleepInBed, 1.65f, -390), Pic("🧸", 520, 280, 290))));

    /// <summary>
    /// The first view is where the two sit and talk; after it each line brings its speaker, mostly
    /// with a mood, and the picture of what is meant. The homework pile leans by i * 7 % 5 * 12:
    /// sheets 0 to 4 are shifted by 0, 24, 48, 12 and 36, then the pattern starts again, so the
    /// pile looks untidy but is the same each time.
    /// </summary>
    public Node V6() => TalkInPictures(View(Place.Room, Mood.Night, 1.4f, 0, 60, Friend("panda", -260, Pose.Eat, 1.4f, -420, "🍰"), Friend("rabbit", 420, Pose.Laugh, 1.3f, -420)),
        ("rabbit happy", "What do you do after school, Panda?", Page(Place.SchoolYard, Friend("rabbit", -400, Pose.Jump, 1.25f), Friend("panda", 380, Pose.Hold, 1.25f, holds: "🎒"))),
        ("panda happy", "I have a snack.", View(Place.Park, 1.7f, 200, 60, Friend("panda", 0, Pose.Eat, 2, -700, "🍪"), Pic("🍪", 560, -130, 260).Leaves(1.2f))),
        ("rabbit", "And after that?", View(Place.Park, 1.3f, -200, 60, Friend("rabbit", -380, Pose.Ask, 1.35f, -380).FacingRight(), Friend("panda", 400, Pose.SitOnTheGround, 1.35f, -380).Round(.6f))),
        ("panda tired", "After that I have a rest. Eating is hard work.", View(Place.Garden, 1.4f, 0, 60, Pic("hammock", 0, -150, 1250), Friend("panda", 0, Pose.Sleep, 1.15f, -150).Floating().Meant().Round(.6f), Pic("💤", 330, 300, 230))),
        ("rabbit worried", "And before dinner?", View(Place.Garden, Mood.Evening, 1.7f, 300, 60, Friend("rabbit", 0, Pose.Shrug, 1.9f, -760))),
        ("panda", "Before dinner I look for the cake.", View(new(Place.Kitchen, Mood.Evening) { Without = Furnishing.Fridge }, 1.3f, 0, 60, Fridge(380, -400).Opened().Sized(1.15f), Pic("🍰", 374, 10, 230), Friend("panda", -330, Pose.UseATelescope, 1.35f, -400).FacingRight())),
        ("rabbit surprised", "Panda, when do you do your homework?", View(Place.Room, Mood.Night, 1.3f, 0, 60, Friend("rabbit", -330, Pose.Hold, 1.4f, -420, "📝"), AsOne(Enumerable.Range(0, 9).Select(i => Pic("📄", 400 + i * 7 % 5 * 12, -320 + i * 75, 300))).Wobbles(3, .3f, .6f))),
        ("panda shy", "After … tomorrow.", View(Place.Room, Mood.Night, 1.8f, -300, 60, Friend("panda", 60, Pose.Head, 1.9f, -760).Feels(Feeling.Shy))),
        ("rabbit happy", "Come! Homework first, and then a snack.", View(Place.Room, Mood.Night, 1.2f, 200, 60, Friend("panda", 330, Pose.Write, 1.3f, -360), Friend("rabbit", -460, Pose.Hold, 1.35f, -360, "🍰"))));

    /// <summary>
    /// Each question has three right things and two others on its page. The nine deeds are each
    /// right for exactly one question, which the closing pictures rely on: a deed that is right
    /// twice, or not at all, would put things and done out of step.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture)[] deeds =
        [
            ("do his homework", "📝"),
            ("have a bath", "🛁"),
            ("get dressed", "👕"),
            ("read a story", "📖"),
            ("eat breakfast", "🥣"),
            ("walk the dog", "🐕"),
            ("pack his bag", "🎒"),
            ("put on pyjamas", Pyjamas),
            ("play football", "⚽"),
        ];
        // The picture is looked up by name in deeds, and First throws if the name isn't there, so
        // a misspelt deed fails while the exercise is built. The name is also what the cards and
        // the answers are made from.
        Node Thing(string name, float x, float y, float size) => Findable(name, deeds.First(d => d.Name == name).Picture, x, y, size);
        // What is done then lies about first, then what isn't.
        (string Line, Node[] Right, Node[] Others, Node[] Around)[] asked =
        [
            ("What does he do before school?",
                [Thing("get dressed", -230, 130, 360), Thing("eat breakfast", 180, 0, 300), Thing("pack his bag", 620, -220, 330)], [Thing("do his homework", -160, -230, 300), Thing("read a story", 640, 170, 280)],
                [View(Place.Room, 1.2f, 200, 40), Friend("jun", -660, Pose.WakeUp, 1.25f, -330).Wears(Clothes.Pyjamas), Table(180, -330, 420, 230), Plank(640, 60, 420, 34), Plank(-230, 292, 320, 30)]),
            ("What does he do after school?",
                [Thing("do his homework", -130, 0, 300), Thing("play football", 330, -240, 300), Thing("walk the dog", 690, -180, 420)], [Thing("eat breakfast", 130, -20, 260), Thing("put on pyjamas", 560, 200, 330)],
                [View(Place.Garden, 1.2f, 0, 40), Friend("jun", -660, Pose.Throw, 1.25f, -330, "🎒").FacingRight(), Table(0, -330, 560, 230), Stroke("M 0 0 Q 500 60 1100 -20", 8, "#8A5A3C").At(0, 370)]),
            ("What does he do before he falls asleep?",
                [Thing("have a bath", 60, -130, 520), Thing("put on pyjamas", -260, 180, 330), Thing("read a story", 640, 160, 300)], [Thing("play football", -290, -270, 260), Thing("eat breakfast", 640, -110, 260)],
                [View(Place.Bathroom, Mood.Night, 1.2f, 0, 40).Bare(Furnishing.Bath), Friend("jun", -680, Pose.Mouth, 1.25f, -330).Feels(Feeling.Tired), Plank(640, 40, 420, 34), Plank(-260, 330, 320, 30), Table(640, -330, 380, 140)]),
        ];
        const string opening = "My brother does nine things every day. When does he do them?";
        // The lists set below share the nodes that asked holds. asked is an array, so going
        // through it again gives the same nodes; as an unfinished query it would make new ones
        // each time, and those in the lists would not be those on the pages.
        var part = new C7_L20_V7 { initStr = opening, clip = Spoken(opening) };
        // The nine right things take places 0 to 8, the six others 9 to 14. Names come more than
        // once: "do his homework" is at 3 as a right thing and at 9 as another. A search from the
        // front meets the right one first.
        part.cardTransList = [.. asked.SelectMany(a => a.Right), .. asked.SelectMany(a => a.Others)];
        // Made from cardTransList itself, so card i belongs to node i.
        part.cards = [.. part.cardTransList.Select(thing => new Card { _identifier = thing.Name })];
        // The answer is the names joined by commas, for the first question "get dressed,eat
        // breakfast,pack his bag". A comma inside a deed's name would make this list ambiguous.
        part.problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Right.Select(thing => thing.Name))))];
        // One entry for each question, in the order of problems, with the very nodes that lie on
        // its page.
        part.data = [.. asked.Select(a => new C7_L20_V7_Data { q_trans = a.Right })];
        // The surroundings come first and the things after them, since what comes later lies on
        // top. AllOver shows the first page at once and wraps the others in Later.
        var photos = AllOver([.. asked.Select(a => AsOne([.. a.Around, .. a.Others, .. a.Right]))]);
        // The inner group and not the frame, because its children are the pages, one for each
        // question.
        part.img = photos["photos"];
        // Jun does what is found, and Fox does it, too: in his hat and coat.
        static Node Both(Place place, Mood hour, Pose pose, Sprite? holds = null) => View(place, hour, 1.4f, 100, 40, Friend("jun", -400, pose, 1.45f, -430, holds), Wrapped(330, pose, 1.4f, holds, -430).Feels(Feeling.Proud));
        // These pictures follow the order of deeds, not of the questions: homework first, football
        // last. A deed that is added or moved needs the same change here.
        Node[] done =
        [
            Both(Place.Room, Mood.Day, Pose.Write),
            View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.3f, 100, 40, Bath(0, -180, 1500, Friend("jun", -330, Pose.Cheer, 1.4f, -320), Wrapped(300, Pose.Shoulders, 1.35f, y: -320)), Pic("🫧", -760, 230, 260)),
            Both(Place.Bedroom, Mood.Day, Pose.Hold, "👕"),
            Both(Place.Bedroom, Mood.Night, Pose.Read),
            Both(Place.Kitchen, Mood.Day, Pose.Eat, "🥣"),
            View(Place.Park, 1.3f, 100, 40, Friend("jun", -640, Pose.Walk, 1.4f, -400).FacingRight(), Friend("🐕", -130, Pose.Run, 1.4f, -400).FacingRight(), Wrapped(460, Pose.Run, 1.35f, y: -400).FacingRight().Feels(Feeling.Scared)),
            Both(Place.Room, Mood.Day, Pose.Hold, "🎒"),
            View(Place.Bedroom, Mood.Night, 1.4f, 100, 40, Friend("jun", -400, Pose.Cheer, 1.45f, -430).Wears(Clothes.Pyjamas), Wrapped(330, Pose.Hold, 1.4f, Pyjamas, -430)),
            Both(Place.Garden, Mood.Day, Pose.Kick, "⚽"),
        ];
        // Sorts the right things into the order of deeds, to match done. "get dressed" is the
        // first thing in asked but has index 2 in deeds, so it moves to third place, beside the
        // picture with the 👕. The others are left out, as they would repeat names and make more
        // things than pictures.
        var things = asked.SelectMany(a => a.Right).OrderBy(thing => deeds.Index().First(d => d.Item.Name == thing.Name).Index);
        // The part takes its pages together with the closing pictures, so both live in the same
        // scene as the things that are tapped.
        return On(Place.Street, Scene(part, [photos, SeenThen(things, done)]));
    }

    /// <summary>Pages that take turns with the questions, behind the cards.</summary>
    static Node AllOver(IReadOnlyList<Node> pages) => Group("frame", 0, 0, 0, 0, Group("photos", 0, 0, World.Width, World.Height, pages.Select((page, i) => i == 0 ? page : Later(page))));

    /// <summary>
    /// Half a blot is 55 wide and 42 high, so within the 260 square x may go up to 75 from the
    /// middle and y up to 88.
    /// </summary>
    static Node Mud(float x, float y) => Pill("mud", x, y, 110, 84, "#4B3220");
}
