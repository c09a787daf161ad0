/*
 * Holds the frame of the lesson about daily habits (its words, places, hosts and painted pictures)
 * and the parts V1 to V6, each of which returns a finished scene as a Node. Paint registers the
 * lesson's own pictures under fixed names when the module loads, and the words and scenes then use
 * those names like any other sprite. Helpers such as Rabbit, Hammock and Plan are shared so that a
 * figure looks alike from page to page. The order of Words matters beyond the list itself, because
 * V5 finds a word, its sentence and its wrong words by the same number.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Panda writes down one whole day: sofa, sofa, sofa. So he changes one habit, and the sofa has to keep up with him.</summary>
public sealed partial class C11_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A healthy day", "🥗");

    /// <summary>
    /// The places stand in the order of the parts: the first is the classroom where V1 begins, the
    /// eighth the mountains of V8, the ninth the sea of V9. Several parts name their place again in
    /// their own code, so a change here has to be made there, too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Park,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Garden,
        Place.Playground,
        Place.SchoolYard,
        Place.Mountains,
        Place.Sea,
    ];

    /// <summary>
    /// Runs side by side with Places, one host for each: grandpa is eighth and asks in V8, mei is
    /// second and asks in V2. Adding a place without a host would shift the pairs after it.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "panda", "mum", "rabbit", "rabbit", "owl", "grandpa", "panda"];

    /// <summary>
    /// V5 reads this list with section - 1, and its sentences and wrong words follow the same
    /// order. When a word moves here, it must move in both of those lists as well, or a gap would
    /// offer the wrong cards.
    /// </summary>
    public override Word[] Words =>
    [
        new("lifestyle", Lifestyle),
        new("diet", Diet),
        new("stretch", Stretch),
        new("relax", Relax),
        new("screen time", ScreenTime),
        new("go jogging", Jogging),
        new("feel better", "😊"),
    ];

    /// <summary>
    /// These sentences come back word for word in the scenes: Mei says the first in V2, Mum the
    /// second in V4 and Panda the third in V1. The first two bring a picture, the third is text
    /// alone.
    /// </summary>
    public override Phrase[] Phrases => [("How often should we exercise?", "doing/bear/Jump"), ("If you go to bed early, you'll feel better.", "doing/panda/SleepInBed"), "I'm going to change one habit."];

    public override Phrase[] Tale => ["The friends write down one whole day.", "Panda's page says \"sofa, sofa, sofa\", and he draws a bicycle next to it."];

    /// <summary>
    /// Each of these is the name under which Paint registers a picture, not a caption, and V8 and
    /// V9 use some of them, too. The names "dragon-page" and "short page" have no constant and are
    /// spelled out wherever they are needed.
    /// </summary>
    const string Lifestyle = "whole day of a panda", Diet = "plate in four colours", Relax = "bear in a hammock", ScreenTime = "game with a sand-glass",
        Jogging = "rabbit with a red band", Stretch = "mouse reaches up", Game = "monkey on a tablet";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of this module is used,
    /// so the pictures are known before a scene asks for them. It has to stay static, without
    /// parameters and without a result, or it won't compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Four squares of 296 make a field 592 wide, just more than the circle of 590 that cuts
        // them, so no bare rim shows. The four things are set in smaller steps, 256 and 250,
        // because at the middle of their squares the round edge would come too close.
        Sprite.Paint(Lifestyle, () =>
        [
            // Night, breakfast, sport and play, and he is in the middle of it.
            Group("day", 0, 0, 590, 590, [new Mask { Radius = 295 }, .. new[] { "#6D6BD0", "#FFDF7A", "#9BDD84", "#FFB3CB" }.Zip(InRows(4, 2, 296, 296), (colour, at) => Box(at.X, at.Y, 296, 296, 0, colour))]),
            .. new Sprite[] { "🛏️", "🍎", "🚲", "⚽" }.Zip(InRows(4, 2, 256, 250), (thing, at) => Pic(thing, at.X, at.Y, 196)),
            Oval(0, 0, 216, 216, Color.White), Pic("🐼", 0, 0, 190),
        ]);
        // Bread and apple come first and lie higher, fish and salad come after and overlap them,
        // so the food seems to be heaped towards the viewer.
        Sprite.Paint(Diet, () =>
        [
            Oval(0, -160, 590, 250, "#5FA8E8"), Oval(0, -158, 556, 222, Color.White, "#E6EEF7"),
            Pic("🍞", -140, 70, 280), Pic("🍎", 140, 80, 270), Pic("🐟", -140, -100, 290), Pic("🥗", 130, -100, 280),
        ]);
        // A simple hammock with the bear in front of it. The scenes in V2 use the Hammock method
        // instead, which can take anybody and covers him with a blanket.
        Sprite.Paint(Relax, () => [Pic("hammock", 0, -40, 600), Friend("bear", 0, Pose.Lie, .62f, -75).AtIt()]);
        // Pose.WakeUp with a happy face is also how V2, V3, V6 and V8 show stretching, so the
        // word's picture and the scenes teach the same gesture.
        Sprite.Paint(Stretch, () => [Friend("mouse", 0, Pose.WakeUp, 1.3f, -290).Feels(Feeling.Happy).AtIt()]);
        // The frame shows 40 at the sides and 35 above and below the screen. The grass, 80 high
        // around -145, ends at -185, exactly where the screen of 370 ends; a new screen height
        // needs a new place for the grass.
        Sprite.Paint(Game, () =>
        [
            Box(0, 0, 590, 440, 50, "#3D4457", "#2A3042"),
            Box(0, 0, 510, 370, 20, "#9FD8FF", "#D9F2FF"),
            Box(0, -145, 510, 80, 20, "#7CCB5E"),
            Pic("🐒", -90, -20, 270), Pic("🍌", 130, 70, 150),
        ]);
        // Draws the Game picture by its name, so whatever changes on the tablet changes here, too.
        Sprite.Paint(ScreenTime, () => [Pic(Game, -50, 70, 490), Pic("⏳", 190, -110, 360)]);
        // This band is a flat box put on with OnFace, while Ready strokes a curved one and uses
        // Behind. They share no code, so a new band must be drawn in both places.
        Sprite.Paint(Jogging, () => [Friend("rabbit", 20, Pose.Run, 1.26f, -300).AtIt().OnFace(Group("band", 0, 0, 0, 0, Box(0, 0, 324, 52, 24, "#F2444E")), -.2f, .9f)]);
        // V4 gives this book to Jun, then to Mum, and lays it on the breakfast table at the end.
        Sprite.Paint("dragon-page", () => [Pic("📖", 0, 0, 600), Pic("🐉", 0, 50, 360)]);
        // The word stands high on the page and leaves the rest empty. In V1 two red strokes cross
        // it out at that height and the bicycle goes into the space below, so moving the word
        // means moving those strokes.
        Sprite.Paint("short page", () => [Box(0, 0, 500, 580, 24, Color.White, "#E6EEF7").Edged(6, "#C9D6E6"), Text("sofa", 110, 0, 170, 480, 140, "#5B6B8C", weight: 800)]);
    }

    // Ready to run: she wears her red band.
    static Node Rabbit(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) => Ready(Friend("rabbit", x, pose, size, y, holds), size);

    /// <summary>
    /// The band is scaled apart from the runner, so size must be the one the runner was drawn with,
    /// as Rabbit hands it on. The stroke is 184 wide at size 1 and 230 at 1.25; with another number
    /// it would hang over the head or be too short for it.
    /// </summary>
    static Node Ready(Node runner, float size) =>
        runner.Behind(Group("band", 0, 0, 0, 0, Stroke("M -92 0 Q 0 18 92 0", 32, "#F2444E").Sized(size)), -.24f, .9f);

    // Whoever lies in it is covered to the chin, and the shoes look out at the other end.
    static Node Hammock(string who, float y, float size) => Group("hammock", 0, y, 0, 0,
        Cord("#A87943", 14, new(-560, 130), new(-400, -30)),
        Cord("#A87943", 14, new(560, 130), new(400, -30)),
        AsOne(
            Friend(who, 60, Pose.Sleep, .84f, -45).FacingRight(),
            Cut("M -360 0 Q -330 -120 -180 -140 Q 40 -190 90 -40 Q 110 60 0 80 Q -200 80 -360 0 Z", 16, "#8FC7F2", "#5FA3DC"),
            Pic("👞", -350, 90, 130).Turned(70), Pic("👞", -300, 110, 130).Turned(60)),
        Cut("M -410 -50 Q -200 60 0 60 Q 200 60 410 -50 Q 260 210 0 210 Q -260 210 -410 -50 Z", 12, "#FF9A6B", "#E5705A"),
        Stroke("M -385 -10 Q -220 112 0 112 Q 220 112 385 -10", 20, "#FFF3D6"),
        Stroke("M -340 50 Q -200 164 0 164 Q 200 164 340 50", 20, "#FFD56B")).Sized(size);

    // Two trunks as far from each other as it's long.
    static Node Trees(float x, float size = 1) => AsOne(Pic("scenery/linden", x - 590 * size, 240, 1400), Pic("scenery/oak", x + 590 * size, 240, 1400));

    // What somebody did in the morning, at noon and at night.
    static Node Day(params IReadOnlyList<Node> pages) => Page(Place.Paper,
        pages.Zip(SideBySide(pages.Count, 600), (page, x) => Group("hour", x + 20, 70, 570, 860, new Mask { Radius = 40 },
            Group("view", 0, 0, World.Width, World.Height, page).Sized(.82f))));

    /// <summary>
    /// Each entry pairs what is said with the page shown meanwhile, and a word after the speaker's
    /// name, as in "panda shy", sets how he says it. One page can hold several lines, as the one
    /// about lunch does.
    /// </summary>
    public Node V1()
    {
        // Panda goes 70 below the y that is passed, so -140 puts him at -210. The night picture
        // doesn't use this helper, since Panda lies there as a ready Doing picture instead of a
        // Friend.
        static Node OnTheSofa(Mood mood, Pose pose, float y, params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, mood,
            [Pic("scenery/sofa", 0, -230, 780), Friend("panda", 0, pose, 1.1f, y - 70), .. with]);
        // Some pages hang on their numbers. The food at lunch comes after 2.6 to 3, much later
        // than pieces elsewhere, so that it doesn't give the answer before Bear has asked. On the
        // street Panda rides 900 to the right and the sofa group 930, with the same start and
        // duration, so the rope between them hardly changes its length; a new speed for one needs
        // the same for the other.
        return Story(
            ([("owl", "Write down one whole day. What did you do?")],
                Page(Place.Classroom,
                    Friend("fox", 60, Pose.Write, .75f, -200),
                    Friend("panda", 700, Pose.Shoulders, .8f, -230).Feels(Feeling.Worried),
                    Friend("rabbit", 380, Pose.Write, .95f),
                    Friend("owl", -480, Pose.Hold, 1.75f, -600, holds: "📄"))),
            ([("rabbit happy", "I went jogging. I ate. I went jogging again.")],
                Day(
                    Page(Place.Park, Pic("☀️", 190, 430, 190), Rabbit(0, Pose.Run, 1.25f, -420)),
                    Page(Place.Kitchen, Rabbit(0, Pose.Eat, 1.3f, -420, "🥕")),
                    Page(Place.Park, Mood.Rain, Pic("puddle", 0, -430, 460), Rabbit(0, Pose.Run, 1.25f, -400).Feels(Feeling.Tired), Pic("💦", -190, -290, 190).Mirrored(), Pic("💦", 200, -300, 170)))),
            ([("fox", "Breakfast, second breakfast, lunch … My page is full.")],
                Page(Place.Restaurant,
                [
                    Friend("fox", 0, Pose.Cheer, 1.55f, -430).Feels(Feeling.Yummy),
                    Box(0, -390, 1760, 420, 30, "#FFFDF2", "#E9DDBD"),
                    .. Enumerable.Range(0, 3).Select(i => Box(0, -250 - i * 60, 1640, 6, 3, "#B9D3F0")),
                    .. new Sprite[] { "🥞", "🥐", "🍝", "🍕", "🍰", "🍲", "🥪" }.Zip(SideBySide(7, 240), (food, x) => Pic(food, x, -165 - MathF.Abs(x) * .06f, 250)),
                ])),
            ([("owl", "And you, Panda? What did you write?")],
                Page(Place.Classroom,
                    Friend("panda", 260, Pose.Stand, 1.6f, -520),
                    Pic("short page", 260, 10, 680).Turned(-2),
                    Oval(-20, -60, 110, 130, "#3B3A4A"),
                    Oval(540, -60, 110, 130, "#3B3A4A"),
                    Friend("owl", -520, Pose.Point, 1.25f))),
            ([("panda shy", "Mine is very short.")],
                Page(Place.Classroom,
                    Friend("bear", 640, Pose.Ask, 1.2f),
                    Friend("owl", -700, Pose.Think, .95f),
                    Friend("panda", -60, Pose.Hold, 1.9f, -640, holds: "short page"))),
            ([("panda sad", "Sofa … sofa … sofa.")],
                Day(
                    OnTheSofa(Mood.Day, Pose.SitOnTheGround, -140, Pic("☀️", 160, 400, 190)),
                    OnTheSofa(Mood.Evening, Pose.Read, -270, Pic("🍕", 190, -270, 170)),
                    Page(Place.LivingRoom, Mood.Night, Pic("scenery/sofa", 0, -230, 780), Pic(Doing("panda", Pose.Sleep), 0, -110, 640), Pic("💤", 60, 190, 190), Pic("🌙", 160, 400, 170)))),
            ([("bear friendly", "And where did you have lunch?"), ("panda shy", "Guess.")],
                Page(Place.LivingRoom,
                    Friend("panda", 640, Pose.Mouth, 1.25f, -280),
                    Pic("scenery/sofa", 80, -190, 1050),
                    Pic("bamboo", 80, -20, 300).Comes(2.6f),
                    Pic("🍕", -50, -110, 230).Comes(2.8f),
                    Pic("🍌", 210, -120, 210).Comes(3),
                    Friend("bear", -600, Pose.Think, 1.5f, -480))),
            ([("owl friendly", "Every day is a new page.")],
                View(Place.Hills, Mood.Evening, 1.3f, 200, 120,
                    Friend("owl", -570, Pose.PointUp, 1.5f, -560),
                    Friend("panda", 580, Pose.Point, 1.45f, -560),
                    TableEdge(-230, "#C98E5C"),
                    Glowing("☀️", 0, -20, 380).Moves(0, 240, .1f, 1.4f),
                    Pic("📖", 0, -130, 680).Floating())),
            ([("panda proud", "I'm going to change one habit.")],
                View(Place.Classroom, Mood.Day, 1.5f, -200, 60,
                    Pic("short page", 360, 40, 920).Turned(-3).Floating(),
                    Cord(Red, 24, new(200, 370), new(500, 250)), Cord(Red, 24, new(210, 240), new(500, 380)),
                    Pic("🚲", 350, -60, 480),
                    Friend("panda", -420, Pose.Hold, 1.75f, -620, "✏️"))),
            ([("bear happy", "Your new lifestyle is great!")],
                Page(Place.Street,
                    Friend("panda", -420, Pose.RideABike, 1.1f).FacingRight().Moves(480, Ground, .1f, 1.2f),
                    Group("sofa", -1330, 0, 0, 0,
                        Cord("#8A5A3C", 12, new(300, -230), new(640, -190)),
                        Pic("scenery/sofa", 0, -200, 760),
                        Friend("bear", 0, Pose.SitOnTheGround, 1, -160).Feels(Feeling.Laughs)).Moves(-400, 0, .1f, 1.2f))),
            ([("panda laughs", "I feel better! Now it's your turn, Bear.")],
                View(Place.Hills, Mood.Evening, 1.3f,
                    Pic("scenery/sofa", -480, -150, 1150),
                    Friend("panda", -480, Pose.SitOnTheGround, 1.2f, -230).Feels(Feeling.Laughs),
                    Friend("bear", 420, Pose.RideABike, 1.3f, -330).Feels(Feeling.Scared).FacingRight().Wobbles(7, .2f, .5f))));
    }

    // On the wall hangs his new day.
    static Node Plan(float x, float y, float size, params IReadOnlyList<Sprite> done) => Group("plan", x, y, 0, 0,
    [
        Box(0, 0, 860, 620, 36, "#FFFDF5", "#F3E9D2").Edged(14, "#C98E5C"),
        Pic("☀️", -390, 270, 210), Pic("🌙", 390, -230, 170),
        .. InRows(5, 3, 270, 280).Select((at, i) => AsOne(Box(at.X, at.Y, 240, 250, 30, Pastels[i]), done.Count > i ? Pic(done[i], at.X, at.Y, 220) : null)),
    ]).Sized(size);

    // Breakfast waits under it.
    static Node Dome(float x) => AsOne(Cut("M -180 0 Q -180 -190 0 -190 Q 180 -190 180 0 Z", 16, "#E9F0F8", "#A9B9CC").At(x, -340), Oval(x, -140, 46, 40, "#C7D3E2"));

    /// <summary>
    /// Three pages ask for a word by tapping, and the scenes in LooksFirst show people who
    /// exercise, stretch, relax and put the tablet away. Those scenes stand last in the code
    /// although they are what is looked at before the questions.
    /// </summary>
    public Node V2()
    {
        // She is smaller than an apple.
        static Node Ruler(float x) => AsOne(
        [
            Box(x, 60, 150, 760, 14, "#FFE27A", "#F5B93A"),
            .. Enumerable.Range(1, 10).Select(i => Box(x - 35, i * 66 - 320, i % 5 == 0 ? 80 : 46, 8, 3, "#7A4A30")),
            Text("10 cm", 46, x, 395, 140, weight: 800),
        ]);
        // Its height of -350 belongs with the -340 in Dome: the cover's lower edge rests on the
        // plate. Plates and domes also share their x values, -580, 0 and 580.
        static Node Plate(float x) => Oval(x, -350, 430, 70, Color.White, "#DCE6F2");
        // Needs a variable because it is used twice: it stands on the middle plate, and the
        // Instead in the right spot names it as the node to replace. A second call of Dome would
        // make another cover, and this one would stay closed.
        var closed = Dome(0);
        // Placed under the middle cover but kept back by Later until the right spot brings it. At
        // size .5 the mouse fits below the dome, which is 190 high.
        var under = Later(Friend("mouse", 0, Pose.WakeUp, .5f, -345).Feels(Feeling.Happy));
        // Stands only in the view that asks. The view in Then leaves him out, because he lies in
        // the hammock there and would otherwise be seen twice.
        var tired = Friend("grandpa", -730, Pose.Think, 1.1f, -420);
        // The answer is found by name: the spot called "stretch", "relax" or "screen time" must
        // match the second argument of its page letter for letter. At breakfast the table edge
        // comes after the three friends and hides their legs, and plates and covers come after the
        // table so that they stand on it.
        return AskOnPages(new LookThenTap(), Place.Park, "mei",
            new("Breakfast is still covered. Who's stretching?", "stretch",
                View(Place.Kitchen, Mood.Day, 1.4f,
                    Spot("sleep", -600, 0, 480, 640, Friend("bear", -600, Pose.Stand, 1.25f, -560).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep).AtIt()),
                    Spot("stretch", 0, 40, 500, 760, Friend("panda", 0, Pose.WakeUp, 1.3f, -590).Wears(Clothes.Pyjamas).Feels(Feeling.Happy), new Instead { of = closed }, new Brings { what = under },
                        Friend("panda", 0, Pose.WakeUp, 1.3f, -590).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)),
                    Spot("diet", 600, 0, 480, 640, Friend("fox", 600, Pose.Eat, 1.25f, -560, "🥪").Wears(Clothes.Pyjamas)),
                    TableEdge(-250), Plate(-580), Plate(0), Plate(580), Dome(-580), under, closed, Dome(580)),
                "Mouse was faster! And now you: up, up, up!"),
            new QuestionPage("Grandpa wants to relax. What does he need?", "relax",
                View(Place.Park, Mood.Evening, 1.2f, tired,
                    Other("bicycle", "🚲", -300, -230, 340),
                    Spot("relax", "hammock", 210, -190, 420, AsOne()),
                    Other("drum", "🥁", 700, -230, 320)),
                "Shh! He's busy.")
                .Then(View(Place.Park, Mood.Evening, 1.2f, Trees(0, 1.1f), Hammock("grandpa", -90, 1.1f).Wobbles(5, .1f, .5f), Pic("🐦", -120, 150, 190).Comes(.2f), Pic("🐦", 60, 160, 190).Comes(.4f), Pic("💤", 330, 290, 190).Comes(.5f))),
            new QuestionPage("Half an hour of games! Where can Panda play them?", "screen time",
                View(Place.Garden, Mood.Day, 1.4f, Friend("panda", -620, Pose.Hold, 1.35f, -440, "⏳"), Table(250, -420, 1180, 230),
                    Other("book", "📕", -160, -70, 260),
                    Spot("screen time", Game, 240, -85, 310),
                    Other("radio", "📻", 640, -70, 280)),
                "The sand has run out. Now the ball is waiting!")
                .Then(View(Place.Garden, Mood.Day, 1.4f, Table(-620, -400, 560, 230), Pic("⌛", -780, 0, 330), Box(-500, -65, 300, 210, 28, "#3D4457", "#2A3042"), Box(-500, -65, 250, 165, 12, "#171B28"),
                    Friend("panda", 30, Pose.Run, 1.5f, -460).FacingRight(), Pic("⚽", 620, -260, 340).Turns(-90, .1f, 1))))
            .LooksFirst(
                ([("mei", "How often should we exercise? Every day! Look at Grandma!")],
                    View(Place.Park, Mood.Day, 1.3f,
                        Friend("mei", -620, Pose.Dance, 1.15f, -400), Stroke("M -230 0 Q 0 130 230 0", 34, "#FFC93C").At(-620, -130),
                        Friend("jun", 540, Pose.Kick, 1.15f, -400).FacingRight(),
                        Stroke("M -190 -350 C -420 -170 -300 60 0 60 C 300 60 420 -170 190 -350", 18, Red).At(-60, -330), Friend("grandma", -60, Pose.Jump, 1.15f, -330).Feels(Feeling.Laughs))),
                ([("mouse proud", "First I stretch. Look, I'm ten centimetres tall!")],
                    View(Place.Kitchen, 2.2f, 300, 300, TableEdge(-230), Ruler(100), Friend("mouse", -330, Pose.WakeUp, 1.65f, -330).Feels(Feeling.Proud), Pic("🍎", 590, -40, 680))),
                ([("grandpa content", "After lunch I relax. Can you hear the birds?")],
                    View(Place.Park, Mood.Day, 1.6f, Trees(0, 1.5f), Hammock("grandpa", -60, 1.55f), Pic("🐦", -330, 220, 210), Pic("🐦", -140, 240, 230), Pic("🎵", -230, 400, 130).Comes(1))),
                ([("mum", "Your screen time is over, Jun. The trees are waiting!")],
                    View(Place.Park, Mood.Evening, 1.5f, Pic("scenery/oak", 720, 80, 1300),
                        Friend("mum", -480, Pose.Hold, 1.45f, -480, Game),
                        Friend("jun", 160, Pose.Beg, 1.3f, -440).Feels(Feeling.Surprised),
                        Stroke("M 330 -80 Q 200 -60 30 30", 34, "#8A5A3C").At(260, -120), Pic("🍃", 340, -100, 150), Pic("🍃", 480, -10, 150))));
    }

    // Each hour of his day lacks something, and three things lie beside it.
    public Node V3()
    {
        // Each of the three is used in more than one place: opening is shown, spoken and set as
        // the first problem, wrong is shown and spoken, and bath is both the picture of an hour
        // and the last one on the plan.
        const string opening = "This is my new day. It's empty! Help me, please.", wrong = "Look at me, and read my words again!", bath = "🛁";
        // The room gives up its own tub and window, since Evening brings a tub with Panda in it
        // and hangs the plan on the wall. With them left in, there would be two tubs.
        static Node Warm(params IEnumerable<IPiece?> with) => View(new Backdrop(Place.Bathroom, Mood.Evening) { Without = Furnishing.Bath | Furnishing.Window }, 1.2f, 0, 40, with);
        // The sofa goes because an armchair takes its place. Chair, player and table are listed
        // from back to front, so he sits in the chair and behind the table.
        static Node Gaming(Node who, params IEnumerable<IPiece?> with) => View(new Backdrop(Place.Room) { Without = Furnishing.Sofa }, 1.3f, 0, 40, [Pic("armchair", -330, -150, 900), who, Table(300, -400, 420, 230), .. with]);
        // He's barefoot all day, so only what he says tells what is missing.
        static Node Asks(Place place, Mood hour, Pose does, Feeling feels, params IEnumerable<IPiece?> with) =>
            View(place, hour, 1.2f, [.. with, Friend("panda", -400, does, 1.15f, -440).Wears(Clothes.Barefoot).Feels(feels)]);
        (string Word, Sprite Picture, string Others, string Wish, string Line, Node Asks, Node After)[] day =
        [
            ("stretch", Stretch, "go jogging, diet, relax", "My jumper is hanging up there! How can I reach it?", "Stretch! Up, up, up … Got it!",
                Asks(Place.Bedroom, Mood.Day, Pose.PointUp, Feeling.Worried, Box(-175, 490, 26, 60, 10, "#A9704A"), Pic(Dyed("jumper", Red), -175, 370, 230)),
                View(Place.Bedroom, Mood.Day, 1.2f, Pic(Dyed("jumper", Red), -180, 345, 270), Friend("panda", -180, Pose.WakeUp, 1.25f, -480).Feels(Feeling.Happy), Friend("mouse", 330, Pose.Clap, 1.1f, -420))),
            ("diet", Diet, "relax, screen time, stretch", "I'm so hungry! What's on my plate today?", "A good diet: bread, fish, salad and fruit!",
                Asks(Place.LivingRoom, Mood.Day, Pose.Shrug, Feeling.Hungry),
                View(Place.Kitchen, Mood.Day, 1.3f, Friend("panda", -330, Pose.Cheer, 1.6f, -600).Feels(Feeling.Yummy), TableEdge(-240), Pic(Diet, 220, -90, 620))),
            ("go jogging", "👟", "diet, relax, screen time", "I want to run with the ducks, but my feet are cold!", "Let's go jogging! The ducks are coming, too.",
                Asks(Place.Park, Mood.Day, Pose.Shoulders, Feeling.Worried, Pic("🦆", -770, -330, 210), Pic("🦆", -90, -340, 210)),
                Page(Place.Park,
                    Pic("🦆", -700, -300, 240),
                    Pic("🦆", -470, -320, 260),
                    Pic("🦆", -210, -330, 290),
                    Friend("panda", 240, Pose.Run, 1.5f, -460).Dressed(shoes: "#B79BE8").FacingRight())),
            ("screen time", ScreenTime, "stretch, relax, go jogging", "Half an hour of games, please!", "Screen time! When the sand has run out, I'll stop.",
                Asks(Place.Garden, Mood.Evening, Pose.Beg, Feeling.Happy),
                Gaming(Friend("panda", -330, Pose.SitOnTheGround, 1.2f, -260, Game), Pic("⏳", 300, 0, 360).Turns(180, .2f, .8f))),
            ("relax", bath, "go jogging, screen time, diet", "What a long day! I want to lie in warm water.", "Relax … Shh, the duck is asleep, too.",
                Asks(Place.Street, Mood.Night, Pose.Think, Feeling.Tired),
                Evening()),
        ];
        // All lists follow the order of day, and the number of an hour is its index plus 1, so
        // "stretch" is 1 and "relax" is 5. The same number is in the gap and on the card, and
        // these three must agree for a card to fit. The list of problems is one longer than the
        // others, because the opening comes before the five hours.
        var part = new C11_L21_V3
        {
            contentList = [opening],
            clipList = [Spoken(opening, "panda")],
            problems = [Ask(opening), .. day.Select(_ => new Question())],
            answerTypeList = [.. day.Select((_, i) => (Item.ItemType)(i + 1))],
            answerList = [.. day.Select(d => d.Line)],
            answerAudios = Spoken(day.Select(d => d.Line), "panda"),
            rightAudio = "fx:right",
            wrongAudio = Spoken(wrong, "panda"),
            wrongText = wrong,
        };
        // The opening view comes first, as in problems, then one node for each hour, then the
        // ending. Beside each hour lie four cards, the right one and three others, at 325, 88,
        // -149 and -386. Being 228 high they reach from 439 to -500 and just fit the plank, which
        // goes from 450 to -510, so a fifth would need smaller cards. The ending waits for answer
        // 4, the last index counted from 0, not for the item number 5.
        return On(Place.LivingRoom, Scene(part,
        [
            View(new Backdrop(Place.Room), 1.3f, 0, 40,
                Plan(360, 90, 1),
                Friend("panda", -430, Pose.Hold, 1.6f, -560, holds: "✏️")).Bare(),
            .. day.Select((d, i) => Later(new Node(d.Word) { With =
            {
                d.Asks,
                Says(d.Wish, 310, 290, 620),
                Missing(i),
                Later("whole", d.After),
                Plank(790, -30, 270, 960),
                Among(d.Word, i, d.Others.Split(", ")).Select((word, row) => Thing(word, 325 - row * 237)),
            } }.Fill())),
            // So the day ends.
            Later("excercise", new Node { With = { Evening().With(new Answered { answer = day.Length - 1 }) } }.Fill()),
        ]));

        // Called twice, for the last hour and for the ending, so that each gets nodes of its own;
        // one node can't hang in two places. The plan lists its five pictures by hand in the order
        // of day, so a new hour has to be added here, too.
        static Node Evening() => Warm(
            Plan(330, 270, .55f, Stretch, Diet, "👟", ScreenTime, bath),
            Bath(-160, -230, 1250, Friend("panda", -160, Pose.Sleep, 1.1f, -190).Wears(Clothes.Bathing).Floating(), Pic("rubber-duck", -250, 130, 190)));

        // Makes one card for the plank. Word and height come from the row, everything else from
        // the entry of day that has this word.
        Node Thing(string word, float y)
        {
            // Others may only name words that are in day. For one that isn't, such as "lifestyle",
            // FindIndex gives -1 and the next line throws when it reads day[-1].
            var i = Array.FindIndex(day, d => d.Word == word);
            // The picture is the one from day, so jogging shows a shoe here and not the rabbit of
            // the word list. The item number is i + 1, the same as for the gap of that hour.
            return Home(DragCard(word, 228, 228, day[i].Picture).Add(new C11_L21_V3_Item { itemType = (Item.ItemType)(i + 1) }).Node, 790, y).AsThing();
        }

        // Light falls on what is missing.
        static Node Missing(int i)
        {
            // The slot takes just the card with the number of this hour: for i = 2 that is 3, "go
            // jogging".
            var gap = Gap("gap", 300, 300).At(280, -180).With(new Slot { acceptedItemType = (Item.ItemType)(i + 1) }, LookFirst.Light(330));
            // Only the colour goes, the shape itself stays, so the gap keeps its 300 by 300 while
            // nothing but the light is seen. The exclamation mark relies on Gap giving its node a
            // Shape; without one this line would throw.
            gap.Get<Shape>()!.Color = Color.Clear;
            return gap;
        }
    }

    /// <summary>
    /// The book ties the pages together: Jun reads it under the blanket, Mum takes it over when he
    /// is in bed, then sits under the blanket herself. Den is used for both readers, so the second
    /// picture repeats the first with another face.
    /// </summary>
    public Node V4()
    {
        // Under a blanket, where only the torch gives light.
        static Node Den(string who, float size, params IEnumerable<IPiece?> with) => Page(Place.Bedroom, Mood.Night,
        [
            Box(0, 0, 1960, 1120, 0, "#3B4796", "#27306E"),
            .. SideBySide(6, 360).Select(x => Cord("#4F5DB4", 16, new(x * .15f, 560), new(x * 1.3f, -560))),
            Glow(0, -60, 1700),
            Friend(who, 40, Pose.Hold, size, -680, "dragon-page"),
            Torchlight(-470, -190, 760, 4),
            Pic("🔦", -600, -270, 400).Mirrored().Shining(),
            .. with,
        ]);
        // The number in blanket is the upper edge of the duvet: its middle lies 300 lower and it
        // is 600 high. From -230 while Jun reads it rises to -90 when he is to sleep. He is listed
        // between mattress and duvet so that he lies in the bed, and the room's own bed is left
        // out because this one is drawn by hand.
        static Node InBed(float blanket, Node jun, params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, 1.5f, 300, 100,
        [
            Box(-430, -130, 860, 560, 70, "#C98E5C", "#A9704A"), Box(-430, -60, 640, 360, 120, "#FFFFFF", "#DCE6F2"),
            jun, Duvet(-430, blanket - 300, 940, 600, Color.Blue), .. with,
        ]).Bare(Furnishing.Bed);
        // Used for the first and the last picture, where only Dad's pose differs. Mum sits in a
        // group that is turned by -62, so she tips over as a whole and her head ends up at the
        // bowl. The bowl's front comes after her and hides part of her, and the flakes come after
        // the bowl.
        static Node Breakfast(Pose dad) => View(Place.Kitchen, Mood.Day, 1.4f,
        [
            Friend("dad", 650, dad, 1.35f, -520),
            Oval(-20, -130, 700, 190, Color.White, "#E8EEF6"), Oval(-20, -130, 640, 150, "#FFF6DC"),
            Group("mum", -30, 20, 0, 0, Friend("mum", 0, Pose.Stand, 1.45f, -620).Feels(Feeling.Asleep).AtIt()).Turned(-62),
            Friend("jun", -660, Pose.Laugh, 1.25f, -500),
            TableEdge(-250),
            Cut("M -350 0 Q 0 110 350 0 Q 300 250 0 250 Q -300 250 -350 0 Z", 16, Color.White, "#DCE6F2").At(-20, -120),
            Stroke("M -300 100 Q 0 200 300 100", 24, Red).At(-20, -120),
            .. new Vector2[] { new(-230, -130), new(-150, -165), new(-60, -170), new(60, -175), new(170, -160), new(240, -125), new(-120, 230), new(-10, 265), new(90, 225) }.Select((at, i) => Oval(at.X, at.Y, 74, 50, "#FFC247", "#E8962E").Turned(i * 40)),
            Pic("dragon-page", 420, -270, 300),
        ]);
        // The talk opens with a picture of its end, the breakfast, then goes back to the evening
        // before and returns to that table with Dad's question. The lines between them hold the
        // reason, so their order has to stay.
        return TalkInPictures(Breakfast(Pose.Shrug),
            ("jun", "Just one more page!", Den("jun", 1.8f)),
            ("mum", "It's eight o'clock. Sleep, please!", InBed(-230, Friend("jun", -430, Pose.Hold, 1.4f, -480, "dragon-page"), Clock(8, 0, 130, 330, 260), Friend("mum", 520, Pose.Point, 1.5f, -520))),
            ("jun tired", "I'm not … tired … at … all.", View(Place.Bedroom, Mood.Night, 2, 300, 100,
                Box(-60, 0, 1700, 700, 90, "#C98E5C", "#A9704A"), Box(-60, -60, 1300, 620, 220, "#FFFFFF", "#DCE6F2"), Friend("jun", -60, Pose.Stand, 2.3f, -930).Feels(Feeling.Tired), Duvet(0, -460, 2000, 460, Color.Blue), Pic("dragon-page", 520, -180, 540).Turned(-24).Floating()).Bare(Furnishing.Bed)),
            ("mum friendly", "If you go to bed early, you'll feel better.", InBed(-90, Friend("jun", -430, Pose.Stand, 1.4f, -520).Feels(Feeling.Happy), Glow(420, 100, 1000), Friend("mum", 400, Pose.Hold, 1.65f, -580, "dragon-page"))),
            ("mum surprised", "Oh! What happens to the dragon?", Den("mum", 1.75f, Friend("🐈", 700, Pose.Sit, 1.2f, -470))),
            ("dad", "Good morning! Why is Mum asleep in the cornflakes?", Breakfast(Pose.Think)));
    }

    /// <summary>
    /// The tilt grows with the distance from the middle: -15 degrees at x -450, about 23 at 700.
    /// The words seem scattered by the wind without an angle being given for each.
    /// </summary>
    static Node Blown(string word, float x, float y) => WordCard(word, 330, 120, x, y).Turned(x / 30);

    /// <summary>
    /// The frame comes from FillTheGaps, then the pages that tell the sentences and the cards to
    /// drag are replaced by this part's own. The removal of the old cards must come before the new
    /// ones are added, since both are found by the same component.
    /// </summary>
    public Node V5()
    {
        // The blots are placed from the fox's x, so he can move sideways and stay dirty. They get
        // narrower by 6 each, from 90 down to 60.
        static Node Muddy(float x) => AsOne([Friend("fox", x, Pose.Refuse, 1.25f, -400).Feels(Feeling.Angry),
            .. new Vector2[] { new(-90, 120), new(60, 60), new(-20, -20), new(60, -130), new(-60, 330), new(80, 370) }.Select((at, i) => Oval(x + at.X, at.Y - 130, 90 - i * 6, 66, "#8A5A3C"))]);
        // Three strokes on each side of the clock, fanned out by the steeper rise at the outer
        // end. With x 280 and y 0 the highest on the right goes from (550, 180) to (620, 230),
        // while the lowest even falls by 10.
        static Node Rings(float x, float y) => AsOne(new[] { -1, 1 }.SelectMany(side => new[] { 0, 1, 2 }.Select(i => Cord("#FFB72E", 18, new(x + side * 270, y + 60 + i * 60), new(x + side * 340, y + 50 + i * 90)))));
        (string Sentence, Node Told, Node Asked)[] sentences =
        [
            ("A cat's [lifestyle] is mostly sleep.",
                Page(Place.LivingRoom,
                    Pic("scenery/sofa", 0, -190, 1500),
                    Friend("panda", 330, Pose.SitOnTheGround, 1, -190).Feels(Feeling.Worried),
                    Friend("🐈", -160, Pose.Sleep, 1.9f, -250), Pic("💤", -420, 260, 200)),
                Page(Place.LivingRoom,
                    Pic("scenery/sofa", -60, -170, 1500),
                    Friend("🐈", -60, Pose.Sleep, 2.2f, -240), Pic("💤", -400, 310, 200),
                    Until(Friend("panda", 480, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Surprised),
                        Friend("panda", 480, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Asleep), Pic("cushion", 480, 145, 270).Turned(45).Comes(.2f)))),
            ("Panda's [diet] is green.",
                Page(Place.Garden, Friend("panda", -240, Pose.Eat, 1.8f, -600, holds: "bamboo"), Pic("🥬", 330, -180, 460), Pic("🥦", 700, -230, 380)),
                Page(Place.Garden,
                    Until(AsOne(Friend("panda", -330, Pose.Eat, 1.7f, -560, holds: "🥬"), Friend("🐸", 390, Pose.Wave, 1.05f, -400).Dressed(shirt: "#7CCB5E")),
                        Friend("panda", -330, Pose.Ask, 1.7f, -560).Round(.8f).Feels(Feeling.Hungry),
                        Friend("🐸", 430, Pose.Run, 1.1f, -400).Dressed(shirt: "#7CCB5E").FacingRight().Feels(Feeling.Scared)))),
            ("How often should we [stretch]? Ask the cat!",
                Page(Place.Bedroom, Friend("🐈", -260, Pose.Bow, 1.9f, -380), Friend("mouse", 480, Pose.Ask, 1.4f)),
                Page(Place.Garden,
                    Friend("🐈", -300, Pose.Bow, 1.9f, -380),
                    Until(Friend("panda", 370, Pose.Think, 1.2f),
                        Friend("panda", 370, Pose.WakeUp, 1.15f).Feels(Feeling.Happy), Pic("🦆", 370, 400, 170)))),
            ("[Relax], it's only a spider.",
                Page(Place.Room,
                    Cord(Color.White, 10, new(180, 20), new(180, 560)), Pic("🕷️", 180, 30, 330),
                    Friend("bear", -420, Pose.Head, 1.7f, -560).Feels(Feeling.Scared), Friend("mouse", 490, Pose.Laugh, .8f)),
                Page(Place.Room,
                    Until(AsOne(Friend("bear", -260, Pose.Shoulders, 1.5f, -560).Feels(Feeling.Scared), Pic("🕷️", -260, 400, 260)),
                        Friend("bear", -380, Pose.Wave, 1.5f, -560).Feels(Feeling.Happy), Friend("🕷️", 60, Pose.Wave, 1.1f, -400)),
                    Friend("mouse", 470, Pose.Laugh, 1))),
            ("[Screen time] ends when the clock rings.",
                Page(Place.Room, Friend("jun", -380, Pose.Hold, 1.7f, -560, holds: Game), Pic("⏰", 400, -160, 560)),
                Page(Place.Room,
                    Until(AsOne(Friend("jun", -430, Pose.Hold, 1.5f, -500, holds: Game), Pic("⏰", 280, -90, 500).Wobbles(8, .1f), Rings(280, 0)),
                        Friend("jun", -560, Pose.Ask, 1.35f, -440).Feels(Feeling.Surprised),
                        Group("thief", 0, 0, 0, 0, Pic(Game, 20, 0, 420).Turned(14), Pic("👟", 250, -290, 190), Pic("👟", 410, -250, 190).Turned(30), Pic("⏰", 310, 10, 480).Turned(-8).Floating()).Moves(90, 0, .2f, 1)))),
            ("Snails are too slow to [go jogging].",
                Page(Place.Park, Rabbit(500, Pose.Run, 1, -300).FacingRight(), Friend("🐌", -260, Pose.Stand, 2.1f, -400)),
                Page(Place.Park,
                    Flat("post", 300, -90, 26, 620, "#A9704A", 10), Pic("🏁", 450, 90, 330),
                    Until(AsOne(Rabbit(130, Pose.Run, 1.1f, -330).FacingRight(), Skates(-330)),
                        Rabbit(-560, Pose.Head, 1.2f).Feels(Feeling.Surprised), Skates(-100).Moves(240, 0, .1f, 1.2f)))),
            ("<by=fox>After a bath I [feel better].",
                Page(Place.Bathroom, Pic("🫧", -480, 230, 260), Bath(0, -230, 1300, Friend("fox", 0, Pose.Wave, 1.35f, -330).Wears(Clothes.Bathing).Feels(Feeling.Laughs), Pic("rubber-duck", 400, -40, 210)), Pic("🫧", 520, 260, 200)),
                Page(Place.Bathroom,
                    Until(AsOne(Muddy(-560), Bath(160, -230, 1050), Pic("rubber-duck", 160, -40, 210)),
                        Bath(-60, -230, 1150, Friend("fox", -60, Pose.Cheer, 1.3f, -320).Wears(Clothes.Bathing)), Pic("rubber-duck", -60, 440, 180), Pic("🫧", -520, 160, 260), Pic("🫧", 440, 230, 200)))),
        ];
        // Only the sentence and the asking picture go in here; the telling picture follows below.
        // The word in square brackets is the one that becomes the gap. Until holds what is seen
        // while the gap is open, and the pieces after its first argument belong to the filled one.
        var scene = FillTheGaps(
            ("The wind has blown our words into the garden!",
                Page(Place.Garden,
                    Pic("blowing-cloud", -560, 230, 520),
                    Friend("rabbit", -120, Pose.Jump, 1.4f, -560),
                    Blown("diet", -450, -30),
                    Blown("relax", 250, 330),
                    Blown("stretch", 420, 60),
                    Blown("lifestyle", 700, 250))),
            "Catch them, and put them back!",
            [.. sentences.Select(s => (s.Sentence, s.Asked))]);
        // The first page of introPanel is the wind scene, so Skip(1) pairs the next one with
        // sentence 0, and so on. Zip would silently stop at the shorter side, so a sentence
        // without a page would simply not be told.
        var part = scene.Get<GapQuizPart>()!;
        // They are told at one moment, and asked for at a later one.
        foreach (var (page, told) in part.introPanel!.Children.Skip(1).Zip(sentences.Select(s => s.Told)))
        {
            // Only what is on the page goes. The page's own node stays in introPanel, so its place
            // in the order is kept.
            page.DestroyChildren();
            page.Add(told);
        }
        // An empty box is enough.
        foreach (var hint in scene.AllBelow<InventorySlot>().Select(slot => slot.Node.Child("text")).ToArray()) hint?.Destroy();
        // ToArray collects them all first, because destroying nodes while AllBelow is still
        // walking through them would change the tree under it. The parent goes, not just the word,
        // since each word lies in a home of its own that would stay behind empty.
        foreach (var home in scene.AllBelow<DraggableItem>().Select(word => word.Node.Parent!).ToArray()) home.Destroy();
        // Only three of them lie there at a time, each with its picture.
        string[] others = ["diet, screen time", "relax, screen time", "feel better, screen time", "stretch, go jogging", "diet, lifestyle", "stretch, relax", "go jogging, screen time"];
        // Pairs each question with the number of its word, which counts from 1. The wrong words
        // above are in the order of these numbers as well.
        foreach (var (asked, section) in part.quizItemsList.Zip(part.correctAnswerList))
        {
            // Section 1 is "lifestyle", the first of Words. A 0 would throw here, as would a
            // number above 7.
            var right = Words[section - 1].Text;
            // Right and wrong words come mixed, and the row sets the height: 290, 32 and -226.
            // Steps of 258 leave 12 between cards 246 high. Only the right card carries the
            // section as its itemIdx; the others get -1, which is no section, so they fit no gap.
            foreach (var (i, word) in Among(right, section, others[section - 1].Split(", ")).Index())
                asked.Add(Home(Group(word, 0, 0, 350, 246, new Shape { Color = Color.White, Radius = 36, Shadow = 8 }, new DraggableItem { itemIdx = word == right ? section : -1 },
                    Pic(PictureOf(word), 0, 32, 172), Text(word, 56, 0, -88, 330, 62, weight: 800)), 770, 290 - i * 258));
        }
        return scene;

        // Snail, board and wheels are placed within one group, so the Moves in the second picture
        // carries them along together. The wheels come before the board, which covers their upper
        // 17: they end at -332, and its lower edge is at -349.
        static Node Skates(float x) => Group("ride", x, 0, 0, 0,
            Pill("wheel", -200, -370, 76, 76, Red), Pill("wheel", 200, -370, 76, 76, Red), Box(0, -330, 660, 38, 19, "#8A5BD0", "#6A3FB0"), Friend("🐌", 0, Pose.Cheer, 1.45f, -275).Floating());
    }

    /// <summary>
    /// Every line has a page of its own, and the rabbit who sings is on each of them, drawn as a
    /// plain Friend without her band. The lines rhyme in pairs (sky and high, lake and break, tea
    /// and me, bed and said), so a new ending needs a new partner. On the moon page the window is
    /// built by hand: its bars stand 180 to either side of 470, which leaves room for a moon 330
    /// wide.
    /// </summary>
    public Node V6() => Song("rabbit",
        ("Stretch your fingers to the sky,",
            Page(Place.Playground,
                Friend("🦒", 430, Pose.Stand, 1.5f, -400),
                Friend("mouse", 60, Pose.WakeUp, .9f).Feels(Feeling.Happy),
                Friend("rabbit", -420, Pose.WakeUp, 1.6f, -520).Feels(Feeling.Happy))),
        ("pick an apple, way up high!",
            Page(Place.Garden, Pic("scenery/oak", 260, 150, 1350), Friend("mouse", 740, Pose.Hold, 1.2f, -420, "🍎"), Friend("rabbit", -200, Pose.PointUp, 1.45f, -440).Feels(Feeling.Happy).FacingRight(),
                Pic("🍎", 20, 355, 130), Pic("🍎", 330, 430, 110), Pic("🍎", 510, 310, 110), Pic("🍎", 270, 210, 110))),
        ("Run with me around the lake,",
            Page(Place.River,
                Friend("pip", -640, Pose.Run, .6f, -230).FacingRight(),
                Friend("fox", -180, Pose.Run, 1, -320).FacingRight(),
                Friend("rabbit", 460, Pose.Run, 1.45f, -480).FacingRight())),
        ("that's enough, let's take a break!",
            Page(Place.River, Mood.Evening,
                Friend("fox", -560, Pose.SitOnTheGround, 1, -280),
                Friend("pip", 600, Pose.Lie, .95f, -280),
                Pic("🦆", 250, -200, 170),
                Friend("rabbit", -20, Pose.SitOnTheGround, 1.5f, -400).Feels(Feeling.Tired))),
        ("Eat your greens and drink some tea,",
            Page(Place.Kitchen,
                Friend("bear", 440, Pose.Drink, 1.35f, -420, "tea"),
                Friend("rabbit", -360, Pose.Eat, 1.5f, -500, holds: "🥬"))),
        ("put the phone down, talk to me!",
            Page(Place.LivingRoom,
                Friend("jun", -420, Pose.Hold, 1.6f, -520, "📱"),
                Friend("rabbit", 230, Pose.Beg, 1.5f, -480),
                Table(730, -400, 380, 200),
                Pic("goldfish-bowl", 730, -40, 340))),
        ("When the moon comes, go to bed:",
            Page(Place.Bedroom, Mood.Night,
                Box(470, 240, 620, 470, 30, "#F3E3C8", "#D9B98C"), Box(470, 240, 560, 410, 16, "#27306E", "#4B5BB0"),
                Glow(470, 240, 760), Pic("🌝", 470, 240, 330).Shining(), Box(290, 240, 18, 410, 0, "#F3E3C8"), Box(650, 240, 18, 410, 0, "#F3E3C8"),
                Friend("panda", 420, Pose.SleepInBed, .9f, -330),
                Friend("rabbit", -360, Pose.SleepInBed, 1.5f, -420))),
        ("you'll feel better, as I said!",
            Page(Place.Bedroom,
                Pic("scenery/wooden bed", 200, -280, 1150),
                Friend("fox", 560, Pose.Jump, .95f, -430),
                Friend("panda", 130, Pose.Jump, 1.05f, -440),
                Friend("rabbit", -520, Pose.Cheer, 1.45f, -500))));
}
