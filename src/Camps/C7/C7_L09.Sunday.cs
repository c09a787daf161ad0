/*
 * Builds three parts of a lesson on the words leave, arrive, hurry, on time and miss the bus. V1
 * tells of Fox, who hurries to a school bus on a Sunday; V2 shows the words and then asks for them
 * among three pictures; V4 asks who does what the word says, and lets it happen once they are
 * found. Static helpers draw what returns, such as stop, table and train, from a position, and
 * keep nothing between calls. Words are plain strings: a question's answer must be spelled just
 * like the name of the right Spot.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox hurries, and nobody else does. The bird on his head has all the time in the world.
public sealed partial class C7_L09
{
    /// <summary>
    /// The height at which friends stand; y counts from the middle of the stage and grows upwards.
    /// Furniture is measured to end there too: the legs of the bench in V1 are 140 high around
    /// -320, so they reach -320 - 70 = -390. A change here needs new numbers in Table and in that
    /// bench.
    /// </summary>
    const float Feet = -390;

    /// <summary>
    /// The picture is placed by its middle, so 540 around -130 reaches down to -400, just under
    /// Feet, and the stop stands on the same ground as whoever waits there. Another size needs
    /// another height.
    /// </summary>
    static Node Stop(float x) => Pic("🚏", x, -130, 540);

    /// <summary>Fox, who has stood there long enough for a nest.</summary>
    static Node Nesting(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null) => Friend("fox", x, pose, size, Feet, holds, "🪹");

    /// <summary>
    /// The foot is 180 high around -300 and so ends at -390, which is Feet. The plank covers its
    /// upper edge and juts out, as the foot has only .86 of the width: 705 of 820 leaves 57 at
    /// either end. What lies on the table comes after it in a View, to be drawn in front.
    /// </summary>
    static Node Table(float x, float width) => AsOne(Box(x, -300, width * .86f, 180, 10, "#C08552", "#9A6A3E"), Plank(x, -205, width, 46));

    /// <summary>
    /// The jokes rest on the order of the pages: the clocks go from 7:20 to 7:30 to 8:00, the nest
    /// on Fox's head is empty until Snail arrives and then has eggs in it, and no page before hers
    /// shows the calendar. On the first page pose and feeling share the same 1.2, so that they
    /// change together. The last bench is a Group, so one Moves from -190 to -90 takes Fox and nest
    /// along.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Twenty past seven? Oh no! The bus leaves at half past seven!")],
            View(Place.Bedroom, 1.5f, 0, 60, Clock(7, 20, 130, 300, 330), Friend("fox", -420, Pose.WakeUp, 1.35f, Feet).Does(Pose.Head, 1.2f).Feels(Feeling.Scared, 1.2f),
                Pic("goldfish-bowl", 520, -130, 640), Pic("⏰", 540, -160, 260).Floating().Wobbles(14, .3f, .2f).Wobbles(14, 1, .2f))),
        ([("fox", "Hurry up, Fox!")],
            View(Place.Bedroom, 1.6f, 0, 60, Friend("fox", 0, Pose.Jump, 1.15f, Feet).Feels(Feeling.Surprised), Pic("👖", 0, 290, 420).Floating().Turned(180).Bobs(0, 60, .2f).Bobs(0, 60, 1.1f), Pic("👕", -620, -230, 360), Pic("🧦", 620, -260, 300))),
        ([("fox", "I can do two things at once!")],
            View(Place.Bathroom, 1.6f, 0, 60, Friend("fox", -60, Pose.BrushTeeth, 1.4f, Feet).Feels(Feeling.Proud), Pic("🪮", 30, 330, 260).Floating().Turned(60).Wobbles(12, .2f, .3f), Pic("🫧", 480, 130, 330).Floating(), Pic("🫧", -560, 60, 260).Floating())),
        ([("fox", "Breakfast! Hurry, hurry!")],
            View(Place.Kitchen, 1.6f, 0, 60, Friend("fox", -360, Pose.Eat, 1.45f, Feet, "toast").FacingRight(), Table(480, 820), Pic("jam", 480, 0, 380).Turns(-70, .8f, .5f), Pic("🍓", 780, -250, 170))),
        ([("fox", "Hurry up, Snail! You're late!"), ("snail", "Late for what?")],
            View(Place.Street, 1.5f, 0, 60, Friend("fox", -500, Pose.Shout, 1.3f, Feet).FacingRight().Dressed(shoes: "#F0833A", otherShoe: "#F2F6FB"), Friend("snail", 420, size: 1.6f, y: Feet))),
        ([("fox", "Half past seven! I'm on time!")],
            View(Place.Street, 1.4f, 0, 60, Stop(-560), Friend("fox", 20, Pose.Cheer, 1.35f, Feet).Feels(Feeling.Proud), Clock(7, 30, 600, 210, 460))),
        ([("fox", "The bus is late today.")],
            View(Place.Street, 1.6f, 0, 60, Stop(-600), Nesting(0).Feels(Feeling.Bored), Pic("🐦", 700, 330, 260).Floating().Moves(170, 330, .3f, 1.2f), Clock(8, 0, 640, 60, 400))),
        ([("bear", "Good morning, Fox! Are you coming to the beach?"), ("fox", "Bear! It's a school day!")],
            View(Place.Street, 1.5f, 0, 60, Nesting(-460).Feels(Feeling.Angry, 3), Friend("bear", 420, Pose.Carry, 1.35f, Feet, "🧺"))),
        ([("rabbit", "La, la, the sea!"), ("fox", "Why is nobody hurrying?")],
            View(Place.Street, 1.4f, 0, 60, Nesting(-620, Pose.Shrug, 1.15f).Feels(Feeling.Worried), Friend("rabbit", 0, Pose.Carry, 1.1f, Feet, "🛟"), Friend("panda", 600, Pose.Hold, 1.2f, Feet, "⛱️"))),
        ([("snail", "Fox … I'm here at last … Today is …")],
            View(Place.Street, 1.8f, 0, 60, Nesting(-480, Pose.Listen).FacingRight(), Friend("snail", 620, size: 1.7f, y: Feet).Moves(330, Feet, .2f, 3))),
        ([("snail", "… Sunday!"), ("fox", "Sunday?")],
            View(Place.Street, 1.6f, 0, 60, Box(640, 90, 760, 1000, 0, "#F2A25C", "#D9813C"), Box(640, -40, 520, 760, 20, "#8A5A3C", "#6B4328"), CalendarPage("Sunday", "4", 640, 130, 420),
                Friend("snail", 130, Pose.PointUp, 1.4f, Feet), Friend("fox", -480, Pose.Stand, 1.25f, Feet, wears: "🪺").Does(Pose.SitOnTheGround, 1.4f).Feels(Feeling.Surprised))),
        ([("panda", "Here is the beach bus! Hurry up, Fox!")],
            View(Place.Street, 1.3f, 0, 60, Pic("🚌", 560, 0, 840), Friend("panda", -780, Pose.Shout, 1.1f, Feet).FacingRight(),
                Group("bench", -190, 0, 0, 0, Box(0, -250, 620, 46, 12, "#C08552"), Box(-240, -320, 36, 140, 8, "#8A5A3C"), Box(240, -320, 36, 140, 8, "#8A5A3C"),
                    Friend("fox", 0, Pose.Sleep, 1.1f, -230).Meant(), Pic("🪺", -230, 60, 190).Floating()).Moves(-90, 0, 1, 2))));

    // Grandma's cottage. She stands in its open door, or one sees her shadow in the window: who knocks brings the closed door along.
    static Node Door(float x, bool isOpen) => AsOne(
        Box(x, -40, 700, 760, 10, "#FFF0D2", "#F2D2A2"), Box(x, -400, 720, 50, 6, "#B98A62"),
        Cut("M -430 20 L -300 -250 L 300 -250 L 430 20 Z", 20, "#F0705A", "#C94A3E").At(x, 340),
        Box(x + 195, 60, 250, 280, 20, Color.White), Box(x + 195, 60, 210, 240, 10, "#FFE58A", "#FFC95A"),
        isOpen ? Pic("🪴", x + 195, -10, 170).Floating() : ShadowOf("👵🏻", 190).At(x + 195, 40),
        isOpen ? AsOne(Box(x - 130, -115, 330, 580, 24, Color.White), Box(x - 130, -125, 280, 545, 12, "#FFE58A", "#FFC95A"), Friend("grandma", x - 130, Pose.Hold, .82f, Feet, "🍰")) : null,
        Pic("🌷", x + 130, -330, 150), Pic("🌷", x + 260, -330, 150));

    /// <summary>Late as he is, Fox has his toast in his mouth and a shoe in his hand.</summary>
    static Node Hurries(float x, float size = 1.2f) => Friend("fox", x, Pose.Run, size, Feet, "👟").OnFace(Pic("toast", 0, 0, 0), .3f, .34f);

    /// <summary>A third of the stage, above the subtitle.</summary>
    static Node Third(float x, Backdrop place, params IEnumerable<IPiece?> with) => AsOne(Box(x, 0, 642, 1100, 0, Color.White),
        Group("third", x, 0, 620, 1100, new Mask(), Landscape(place, 1.35f, 0, 130), AsOne(with).Sized(.94f).At(0, 70)));

    // Grandpa looks out of the engine.
    static Node Train(float x, float y, float size) => AsOne(
        Carriage(x + size * .9f, y - size * .12f, size), Carriage(x + size * 1.78f, y - size * .12f, size),
        Pic("🚂", x, y, size).Floating(), Pic("👴🏻", x + size * .267f, y + size * .05f, size * .17f).Floating());

    /// <summary>
    /// The measures are shares of size, so a carriage fits its engine whatever size Train is given.
    /// SideBySide yields offsets around zero: windows at -.25, 0 and .25 of size, each .19 wide,
    /// with .06 between them, and wheels at -.23 and .23. The wheels come last because they overlap
    /// the lower edge of the body.
    /// </summary>
    static Node Carriage(float x, float y, float size) => AsOne(
        Box(x, y, size * .82f, size * .46f, size * .06f, "#F25B66", "#C93A47"), Box(x, y + size * .24f, size * .86f, size * .07f, size * .03f, "#3B4A66"),
        AsOne(SideBySide(3, size * .25f).Select(at => Box(x + at, y + size * .05f, size * .19f, size * .18f, size * .03f, "#CFEFFF", "#9CCBF0"))),
        AsOne(SideBySide(2, size * .46f).Select(at => Oval(x + at, y - size * .25f, size * .17f, size * .17f, "#4A4E63", "#2B2E40"))));

    static QuestionPage AskedAgain(Place place, float zoom, string line, string answer, string reply, string[] three, Node then) =>
        new QuestionPage(line, answer, View(place, zoom, 0, 60, three.Zip(SideBySide(3, 641), Again)), reply).Then(then);

    /// <summary>
    /// The step of 641 belongs to Third, whose white ground is 642 wide: neighbours overlap by one,
    /// so no landscape shows between them, and the pictures of 620 keep a white line of 21. Zip
    /// stops at the shorter list, so a fourth name would be dropped silently. Card returns a Spot,
    /// ready for the View.
    /// </summary>
    static QuestionPage Asked(Place place, float zoom, string line, string answer, string reply, string[] three, Node then) =>
        new QuestionPage(line, answer, View(place, zoom, 0, 60, three.Zip(SideBySide(3, 641), Card)), reply).Then(then);

    /// <summary>
    /// The pages in LooksFirst come before the questions, though they are written behind them. Each
    /// of the five brings one word in a sentence, so what is asked has been shown before; "on time"
    /// and "miss the bus" change places between looking and asking. The right picture wanders as
    /// well: middle, left, right, middle, left. A new word needs its look, its question and its
    /// case in Card.
    /// </summary>
    public Node V2() => AskOnPages(new LookThenTap(), Place.Station, "mei",
            Asked(Place.Station, 1.5f, "Wave your hand! Grandpa's train is leaving.", "leave", "Bye-bye, Grandpa!", ["hurry", "leave", "on time"],
                View(Place.Mountains, 1.3f, 0, 60, Train(0, -60, 760).Moves(-260, 0, .1f, 3), Friend("🐐", -800, Pose.Cheer, .7f))),
            Asked(Place.Garden, 1.3f, "At last! Here we are. What do we do?", "arrive", "And it smells of cake.", ["arrive", "miss the bus", "leave"],
                View(Place.Kitchen, 1.6f, 0, 60, Friend("mei", -480, Pose.Nose, 1.4f, Feet), Table(350, 900), Pic("🎂", 350, 60, 560).Floating())),
            Asked(Place.Bedroom, 1.5f, "You have one minute, and the door is far away!", "hurry", "Don't forget your shoes!", ["on time", "arrive", "hurry"],
                View(Place.Garden, 1.5f, 0, 60, Friend("fox", 300, Pose.Run, 1.2f, Feet, "toast").FacingRight().Walks(520, .1f), Friend("🐕", -420, Pose.Sit, 1.5f, Feet), Pic("👟", -400, -190, 330).Floating())),
            Asked(Place.Street, 1.3f, "The stop is empty, and the bus is at the corner.", "miss the bus", "The next one comes in an hour.", ["leave", "miss the bus", "hurry"],
                View(Place.Street, 1.7f, 0, 60, Stop(-560), Friend("rabbit", -60, Pose.SitOnTheGround, 1.5f, Feet).Feels(Feeling.Sad), Clock(9, 0, 560, 160, 460))),
            Asked(Place.Playground, 1.3f, "Not early and not late: what is she?", "on time", "She left home on Sunday.", ["on time", "hurry", "miss the bus"],
                View(Place.SchoolYard, 1.3f, 0, 60, Friend("snail", -330, size: 2.1f, y: Feet).Feels(Feeling.Proud), Clock(8, 0, 500, 110, 560))))
            .LooksFirst(
                ([("mei", "The train to the mountains leaves at nine.")], View(Place.Station, 1.2f, 0, 60, Clock(9, 0, -220, 320, 360), Train(160, -90, 640).Moves(-60, 0, .5f, 3), Friend("mei", -640, Pose.Wave, 1.2f, Feet))),
                ([("mei", "After two hours we arrive at Grandma's house.")], View(Place.Garden, 1.6f, 0, 60, Door(420, true), Friend("mei", -330, Pose.Cheer, 1.3f, Feet), Pic("🧳", -720, -230, 330))),
                ([("mei", "I hurry because the soup is hot, and I'm hungry.")],
                    View(Place.Kitchen, 1.6f, 0, 60, Friend("mei", -700, Pose.Run, 1.35f, Feet).FacingRight().Moves(-260, Feet, .2f, 1.4f), Table(420, 900), Pic("🍲", 420, 40, 600),
                        Pic("smoke", 420, 360, 300).Floating())),
                ([("mei", "The bus comes at eight, and Snail is there at eight. She's on time!")], View(Place.Street, 1.3f, 0, 60, Stop(-700), Clock(8, 0, -320, 300, 300), Friend("snail", -320, size: 1.1f, y: Feet), Pic("🚌", 1200, 0, 820).Moves(440, 0, .2f, 1.6f))),
                ([("mei", "Rabbit talks and talks, and then she misses the bus.")], View(Place.Street, 1.5f, 0, 60, Pic("🚌", -330, -10, 760).Moves(-520, -10, .3f, 3), Pic("💨", 20, -230, 260).Floating().Comes(.5f), Friend("rabbit", 420, Pose.Phone, 1.3f, Feet))));

    // The same words on another day, and others do them.
    static Node Again(string name, float x)
    {
        // Four words have a scene here. For another one, such as "hurry", the result is null
        // rather than some default picture, and that null is what sends the name on to Card below.
        var other = name switch
        {
            "leave" => Third(x, new(Place.Airport), Pic("✈️", 30, 250, 440).Floating().Bobs(40, 40, .3f), Friend("pip", -80, Pose.Wave, .75f, Feet)),
            "arrive" => Third(x, new(Place.Garden, Mood.Evening), Box(0, 90, 640, 1000, 0, "#CFE6F7", "#9CC4E2"), Box(70, -60, 380, 680, 20, "#5E7FA8"),
                Box(70, -70, 320, 630, 12, "#FFE58A", "#FFC95A"), Friend("grandma", 90, Pose.Clap, .95f, Feet), Friend("jun", -170, Pose.Cheer, .8f, Feet - 20)),
            "on time" => Third(x, new(Place.SchoolYard), Clock(8, 0, 130, 225, 230), Pic("🚌", -40, 0, 490), Friend("pip", 130, Pose.Cheer, .8f, Feet)),
            "miss the bus" => Third(x, new(Place.Hills, Mood.Evening), Pic("🚌", 175, 50, 230).Floating(), Friend("rabbit", -110, Pose.Head, .95f, Feet).Feels(Feeling.Worried)),
            _ => null,
        };
        // Card makes its own Spot, so its result is returned as it is and not wrapped a second
        // time. A scene from above is still a bare picture, and gets the same 620 by 800 as the
        // ones in Card.
        return other is null ? Card(name, x) : Spot(name, x, 0, 620, 800, other, []);
    }

    /// <summary>A third of the stage, where somebody does what the word says.</summary>
    static Node Card(string name, float x)
    {
        // The pieces count from the middle of their third, and x moves them all. In "leave"
        // Grandpa is set by hand in Train's proportions: an engine of 500 at 40, 60 puts him at
        // about 40 + 500 * .267 = 173 and 60 + 500 * .05 = 85, so whoever moves the engine must
        // work him out anew. A name without a case doesn't fail but shows the suitcase, which
        // hides a misspelled word.
        return Spot(name, x, 0, 620, 800, name switch
        {
            "leave" => Third(x, new(Place.Station), Pic("🚂", 40, 60, 500).Floating(), Pic("👴🏻", 173, 85, 85).Floating(), Pic("💨", -30, 340, 200).Floating().Bobs(40, 30, .4f), Friend("mei", -190, Pose.Wave, .7f, Feet)),
            "arrive" => Third(x, new(Place.Garden), Box(0, 90, 640, 1000, 0, "#FBE0BC", "#E9BE8E"), Box(70, -60, 380, 680, 20, "#8A5A3C"),
                Box(70, -70, 320, 630, 12, "#FFE58A", "#FFC95A"), Friend("grandma", 90, Pose.Cheer, .95f, Feet), Friend("mei", -170, Pose.Clap, .85f, Feet - 20)),
            "hurry" => Third(x, new(Place.Bedroom), Pic("💨", -220, -200, 240).Floating(), Hurries(0, 1.15f)),
            "on time" => Third(x, new(Place.Street), Clock(8, 0, -130, 225, 230), Pic("🚌", 50, -10, 490), Friend("snail", -150, size: .95f, y: Feet)),
            "miss the bus" => Third(x, new(Place.Street), Pic("🚌", -120, 60, 360).Floating(), Pic("💨", 130, -10, 190).Floating(), Friend("rabbit", 90, Pose.Run, 1.15f, Feet).Feels(Feeling.Worried)),
            "bus stop" => Third(x, new(Place.Street), Pic("🚏", 0, -70, 640)),
            "alarm clock" => Third(x, new(Place.Bedroom), Pic("⏰", 0, -70, 560).Wobbles(8, .4f).Wobbles(8, 1.2f)),
            _ => Third(x, new(Place.LivingRoom), Pic("🧳", 0, -80, 600)),
        }, []);
    }

    // Who is found goes on with what they do.
    public Node V4()
    {
        // Who isn't the answer comes without found pieces and gets a Spot that only waits. Found
        // pieces take the place of the waiting picture and don't join it: that is why "hurry"
        // brings Late(0) a second time, now moving.
        static Node Stands(string name, float x, Node waits, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Spot(name, x, -80, 480, 600, waits) : Spot(name, x, -80, 500, 620, waits, found);
        // One size for the three questions Fox is in. It builds him anew at each call, as "hurry"
        // needs two of him: one who waits and one who runs.
        static Node Late(float x) => Hurries(x, 1.15f);
        // For x = 330 the house is at 460 and Mei at 160. The found pieces use Door(460, true), so
        // the house stays where it is and only the door seems to open. Its doorway lies at 460 -
        // 130 = 330, and Mei steps back to 60 to leave it free. A new x here needs new numbers
        // there.
        static Node Knocks(float x) => AsOne(Door(x + 130, false), Friend("mei", x - 170, Pose.Knock, 1, Feet).FacingRight());
        return AskOnPages(Place.Hills, "owl",
            new("Grandpa's train says goodbye. What does it do?", "leave", View(Place.Station, 1.2f, 0, 60,
                Stands("hurry", -690, Late(-690)),
                Spot("leave", 280, -60, 1100, 560, AsOne(Train(160, -80, 520), Friend("grandpa", -190, Pose.Stand, .95f, Feet)),
                    Train(160, -80, 520).Moves(330, 0, .2f, 3).Sounds("fx:whoosh", .2f), Friend("grandpa", -190, Pose.Wave, .95f, Feet),
                    Pic("💨", 200, 260, 330).Floating().Comes(.3f))), "Bye-bye! The train is leaving."),
            new("Toast in his mouth, one shoe on! What does Fox do?", "hurry", View(Place.Street, 1.5f, 0, 60,
                Stands("on time", -620, Friend("snail", -620, size: 1.2f, y: Feet)),
                Stands("hurry", 0, AsOne(Late(0), Pic("👟", -290, 130, 200).Floating().Turned(-30)), Late(0).Moves(230, Feet, .1f, 2),
                    Pic("💨", -260, -180, 360).Floating().Comes(.2f), Pic("👟", -60, -300, 230)),
                Stands("arrive", 640, Friend("mei", 640, Pose.Stand, 1.15f, Feet))), "Hurry up, Fox! Don't eat and run!"),
            new("Knock, knock! What does Mei do at Grandma's house?", "arrive", View(Place.Garden, 1.4f, 0, 60,
                Stands("hurry", -640, Late(-640)), Spot("arrive", 330, -60, 900, 700, Knocks(330), Door(460, true), Friend("mei", 60, Pose.Cheer, 1.05f, Feet))), "Mei arrives, and Grandma has cake."),
            new("Wait! Her bus is driving away. What does Rabbit do?", "miss the bus", View(Place.Street, 1.3f, 0, 60,
                Stands("on time", 680, Friend("snail", 680, size: 1.1f, y: Feet)),
                Spot("miss the bus", -160, -40, 1080, 620, AsOne(Pic("🚌", -480, 0, 560), Friend("rabbit", 140, Pose.Run, 1.15f, Feet).Feels(Feeling.Worried)),
                    Pic("🚌", -480, 0, 560).Moves(-1300, 0, .1f, 1.6f),
                    Friend("rabbit", 0, Pose.SitOnTheGround, 1.25f, Feet).Feels(Feeling.Sad))), "She misses the bus every Monday."),
            new("The bus comes at eight, and so does Snail. Is she late? No, she's …", "on time", View(Place.Street, 1.7f, 0, 60,
                Stands("miss the bus", -660, Friend("rabbit", -660, Pose.Run, 1.05f, Feet).Feels(Feeling.Worried)),
                Spot("on time", 240, -60, 1000, 620, AsOne(Friend("snail", -40, size: 1.2f, y: Feet), Pic("🚌", 480, -20, 620)), Pic("🚌", 480, -20, 620),
                    Friend("snail", -40, size: 1, y: Feet).Moves(300, 0, .1f, .9f).Grows(.5f, .1f, .9f).Meant(),
                    Clock(8, 0, 60, 280, 280).Comes(.3f))), "Snail is on time. She left on Sunday!"));
    }
}
