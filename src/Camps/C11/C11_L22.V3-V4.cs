/*
 * Builds the same kind of pair, a quiz and a story about the town, from whole pages. In V3 each
 * QuestionPage holds its line, its answer, its scene with the things to tap, and its replies, so
 * there are no separate lists to keep in step; AsksOnPages gets them all at once, after six spoken
 * pages. V4 gives TalkInPictures its closing picture first and then the pages in the order of the
 * story. Its pictures follow the words: the clock shows a slice from 0 to 20 while the mouse
 * speaks of twenty minutes. The small methods before V3 build pieces for such scenes.
 */
namespace Kestova.Camps;

// What everybody in the town can do.
public sealed partial class C11_L22
{
    /// <summary>
    /// Here line is the reach of the cord to each side of x, so the cord moves with the shirts. In
    /// V3 the short one has x = 60 and line = 250: it ends at -190 and 310, inside the two poles,
    /// which stand at -180 and 300 and are 30 wide. Its ends are at -30 + .34 * 460 = 126, just
    /// under the poles' tops at 130. Change x, y, size or line there, and the poles have to follow.
    /// The default of 1160 lets the cord run far out to both sides instead.
    /// </summary>
    static Node Washing(float x, float y, float size, float line = 1160) => AsOne(
        Pic("👕", x - size * .3f, y, size * .72f),
        Pic("👚", x + size * .3f, y, size * .72f),
        Cord("#B97B4B", 12, new(x - line, y + size * .34f), new(x, y + size * .28f), new(x + line, y + size * .34f)),
        AsOne(new[] { -.44f, -.16f, .16f, .44f }.Select(side => Box(x + side * size, y + size * .235f, size * .035f, size * .15f, 5, "#E5A662", "#C98E5C"))));

    /// <summary>Six friends look out of it.</summary>
    static Node FullBus(float x, float y, float size) => AsOne(
    [
        Pic("🚌", x, y, size),
        .. new[] { "🐥", "🦊", "🐯", "🐼", "🐭", "🐰" }.Select((who, i) =>
            Pic(who, x + size * (-.16f + i % 3 * .22f + (i < 3 ? .04f : -.02f)), y + size * (i < 3 ? .1f : .02f), size * (i < 3 ? .15f : .19f))),
    ]);

    /// <summary>Its roof has a window, too.</summary>
    static Node BearInTheBus(float x, float y, float size) => AsOne(Bear(x + size * .1f, Pose.Cheer, size / 900, y + size * .08f).InAHole(), FullBus(x, y, size));

    /// <summary>Two floors of three cars, all asleep.</summary>
    static Node CarPark(float x, float y) => AsOne(
    [
        Box(0, 0, 960, 660, 24, "#8F9AC4", "#6B75A3"),
        .. new[] { 155, -155 }.SelectMany((floor, i) => SideBySide(3, 300).Select((at, n) => Pic((i + n) % 3 == 0 ? "🚙" : (i + n) % 3 == 1 ? "🚗" : "🚕", at, floor - 20, 290))
            .Prepend(Box(0, floor, 910, 280, 14, "#39406B", "#4D568A"))
            .Append(Pic("💤", 300 - 300 * i, floor + 90, 130))),
    ]).At(x, y);

    /// <summary>A page that hides whatever stood there before.</summary>
    static Node Covering(Node page) => Group("then", 0, 0, World.Width, World.Height, page);

    /// <summary>
    /// Some numbers are told in words as well as drawn. FullBus has six faces, the first question
    /// speaks of six friends, and mum's six cars are the two floors of three in CarPark. Whoever
    /// adds a face or a car must change the sentences, too.
    /// </summary>
    public Node V3()
    {
        // These two are made ahead because each is needed twice: as a piece of its scene, and as
        // the one that Instead replaces when the answer comes. It has to be the same node both
        // times; a second call of Friend would make another one that isn't in the scene. The new
        // jun and the new pip get the same place and size as the old ones, so only pose and
        // clothes seem to change.
        Node cold = Friend("jun", -480, Pose.Think, 1.6f, -500).Wears(Clothes.TShirt), calls = Friend("pip", -480, Pose.Beckon, 1.3f, -400);
        // The answer must be spelled like the name of a Spot in the same scene. Where Or follows,
        // the type is written out, because a bare new(...) can't have a call after it; the plate
        // question has no Or and can do without. Order within a scene counts as well: the bus
        // stands last, since its reply is a Covering page that has to lie over the car and the
        // bicycle. The bathroom leaves out its own basin because the tap spot brings one, and
        // draws it again in the reply at the same place, now without water.
        QuestionPage[] asked =
        [
            new QuestionPage("Six friends ride in it together.", "bus", View(Place.Street, Mood.Evening, 1.4f,
                Other("car", "🚗", -730, -240, 380),
                Other("bicycle", "🚲", 790, -260, 320),
                Spot("bus", -30, -60, 860, 600, Pic("🚌", -30, -60, 920),
                    Covering(View(Place.Street, Mood.Evening, 1.4f, FullBus(440, -30, 960), Friend("zarir", -680, Pose.Hold, 1.4f, -440, holds: "🪄"),
                        Friend("🐇", -230, Pose.Cheer, 1.2f, -250).InAHole().Comes(.2f), Pic("🎩", -230, -240, 430).Turned(180))))),
                "And Zarir does magic tricks for them.") { Wrong = "It has a seat for each of them." }.Or("🛴"),
            new("There's nothing left for the bin. Who ate it all up?", "empty plate", View(Place.Restaurant, 1.3f, 0, 40,
                Spot("half a sandwich", 0, Friend("fox", 0, Pose.Hold, 1.25f, -460, HalfSandwich)),
                Spot("empty plate", -600, -40, 480, 760, Friend("bear", -600, Pose.Hold, 1.13f, -460, EmptyPlate), Friend("bear", -600, Pose.Eat, 1.4f, -480, EmptyPlate).Feels(Feeling.Yummy), Pic("✨", -330, 260, 230).Comes(.3f)),
                Spot("soup", 600, Friend("rabbit", 600, Pose.Hold, 1.1f, -460, "soup"))),
                "Bear! He even licked his plate.") { Wrong = "Look for a plate without one crumb!" },
            new QuestionPage("The wind and the sun do the work.", "shirts on a line", View(Place.Meadow, 1.5f, 0, 40, Friend("rabbit", -640, Pose.PointUp, 1.3f, -460),
                Spot("shirts on a line", 60, -130, 600, 520, AsOne(Washing(60, -30, 460, 250), AsOne(new[] { -180f, 300 }.Select(x => Box(x, -130, 30, 520, 10, "#C98E5C", "#A9704A")))), Washing(60, 110, 640).Wobbles(3, .1f, .4f), Pic("☀️", 330, 400, 260).Comes(.1f), Pic("blowing-cloud", -300, 420, 200).Comes(.3f)),
                Other("washing machine", "washing-machine", 700, -230, 440)),
                "And they smell of summer.") { Wrong = "The shirts hang on the line until they're dry." }.Or("🧺", "🛁"),
            new QuestionPage("It's a bit cold, but we don't turn up the heating. What helps?", "jumper", View(Place.LivingRoom, Mood.Snow, 1.4f, 0, 40, cold,
                Spot("jumper", 120, -250, 360, 360, Pic("jumper", 120, -250, 340),
                    Friend("grandma", 430, Pose.Laugh, 1.35f, -440), new Instead { of = cold }, Friend("jun", -480, Pose.Point, 1.6f, -500).FacingRight().Dressed(shirt: "#2F9E5A"), Stroke("M -390 85 Q -230 50 -70 32 Q 100 15 80 170 Q 70 330 250 335", 116, "#2F9E5A", "#23804A")),
                Other("T-shirt", "👕", 640, -250, 340)),
                "Grandma made it. It has one long arm.") { Wrong = "A warm jumper helps, and it looks nice." }.Or("🩱"),
            new QuestionPage("He's been repaired, not thrown away.", "old robot", View(Place.Room, 1.3f, 0, 40, Friend("mei", -560, Pose.Hold, 1.5f, -470, holds: "🔧"),
                Spot("old robot", 60, -40, 460, 800,
                    AsOne(Friend("robot", 60, Pose.Wave, 1.35f, -430), Pic("patch", 60, -205, 120)),
                    Friend("robot", 60, Pose.Dance, 1.35f, -430).Feels(Feeling.Happy), Pic("🎶", 330, 380, 180).Comes(.2f)),
                Other("bin", Bin, 640, -180, 440)),
                "Beep! Thank you, Mei!") { Wrong = "The robot is old, but he's as good as new." }.Or("🐈", "broken-chair"),
            new QuestionPage("It drinks rain, cleans the air and gets taller.", "small tree", View(Place.Park, 1.3f, 0, 40, calls,
                Spot("small tree", 60, -220, 400, 340, Pic("🌱", 60, -200, 340), new Instead { of = calls }, Pic("🌳", 60, 50, 900).Comes(.1f), Friend("pip", -480, Pose.Cheer, 1.3f, -400)),
                Other("ball", "⚽", 660, -270, 320)),
                "Ten years later: hello up there!") { Wrong = "It's the small tree. Wait ten years!" }.Or("🐕", "🪣"),
            new QuestionPage("It doesn't need petrol, only your legs.", "bicycle", View(Place.Street, Mood.Evening, 1.5f,
                Other("scooter", "🛵", -560, -110, 560),
                Spot("bicycle", 80, -90, 560, 480, Pic("🚲", 80, -110, 600), Friend("fox", 80, Pose.RideABike, 1.15f, -330).Moves(120, -330, .1f, 1.5f)),
                Other("car", "🚗", 700, -140, 500)),
                "Ring, ring!") { Wrong = "It has two wheels and a bell." }.Or("🚌"),
            new QuestionPage("Turn it off while you brush your teeth.", "tap", View(new(Place.Bathroom) { Without = Furnishing.Basin }, 1.5f, 0, 40, Friend("panda", -520, Pose.BrushTeeth, 1.6f, -500),
                Spot("tap", 130, 0, 640, 800,
                    AsOne(Pic("scenery/washbasin", 130, -20, 860), Oval(140, 85, 190, 46, "#7CCBF5"), Stroke("M 140 -245 V -90", 44, "#7CCBF5", "#3D9BE8")),
                    Pic("scenery/washbasin", 130, -20, 860), Pic("🐠", 560, -60, 230).Turned(-50).Bobs(0, 40, .3f), Pic("🪣", 560, -240, 430)),
                Other("duck", "rubber-duck", 800, -270, 250)),
                "A whole bucket saved!") { Wrong = "Drip, drip! What did you forget?" }.Or("🧼", "towel"),
        ];
        // C11_L22_V3 turns isContinue off once answerNum is above 5, so of these eight questions
        // the bicycle and the tap no longer let a wrong answer lead on. Put a new question before
        // them and that border falls elsewhere. In mum's page the bus is built around 0 and driven
        // by At and Moves. It stops at -290, and with a size of 560 it reaches to about -10, where
        // the car park begins: 460 - 960 / 2 = -20. A bigger bus or a wider car park needs another
        // stop.
        return new C11_L22_V3 { isContinue = true }.AsksOnPages(
            [
                ("mum", "Public transport! One bus, and six cars stay at home.",
                    View(Place.Street, Mood.Evening, 1.3f, CarPark(460, 70), AsOne(FullBus(0, -190, 560)).At(-1300, 0).Moves(-290, 0, .1f, 1.2f), Friend("mum", -780, Pose.Wave, .9f, -420))),
                ("bear proud", "No waste on my plate. Never!",
                    View(Place.Restaurant, 1.5f, 0, 40, Friend("bear", 0, Pose.Hold, 1.75f, -560, EmptyPlate).Feels(Feeling.Proud))),
                ("rabbit", "The sun dries my shirts for free.",
                    View(Place.Meadow, 1.4f, 0, 20, Pic("☀️", 640, 390, 260), Washing(300, 20, 760), Friend("rabbit", -480, Pose.PointUp, 1.45f, -420))),
                ("jun", "I wear a jumper, and we turn the heating down a little.",
                    View(Place.LivingRoom, Mood.Snow | Mood.Evening, 1.5f, 0, 40, Friend("jun", -240, Pose.Shoulders, 1.75f, -560).Dressed(shirt: "#2F9E5A"), Friend("mouse", 420, Pose.Dance, 1.2f, -440).Dressed(shirt: "#2F9E5A"))),
                ("mei", "I've mended him! We needn't buy another robot.",
                    View(Place.Room, 1.4f, 0, 40, Friend("mei", -420, Pose.Hold, 1.7f, -560, holds: "🔧"), Friend("robot", 360, Pose.Wave, 1.55f, -520), Pic("patch", 360, -260, 140))),
                ("pip", "And what can I do? I can plant a tree!",
                    View(Place.Park, Mood.Evening, 1.6f, 0, 40, Pic("🐦", 560, -260, 260), Friend("pip", -160, Pose.Plant, 2, -400))),
            ],
            asked);
    }

    // Twenty minutes are long in the rain.
    public Node V4() => TalkInPictures(
        // It has taken them home, too.
        View(Place.Street, Mood.Evening, 1.4f, Friend("zarir", -260, Pose.Dance, 1.5f, -440), Friend("mouse", 380, Pose.Eat, 1.4f, -430, holds: "🍌")),
        ("zarir", "I'll drive to the shop. It's so far!",
            View(Place.Street, Mood.Day, 1.9f, Friend("zarir", -160, Pose.Drive, 1.45f, -420), Friend("mouse", 660, Pose.Ask, 1.15f, -360))),
        // The shop is behind him.
        ("mouse", "It's there. I can read the price of the bananas.",
            View(Place.Street, Mood.Day, 1.2f, Bananas(560), Friend("zarir", -600, Pose.Drive, 1.05f, -400), Friend("mouse", -60, Pose.Point, 1.25f, -400).FacingRight())),
        ("zarir", "Then I'll take public transport.",
            View(Place.Street, Mood.Rain, 1.6f, Pic("🚏", 470, -80, 760), Friend("zarir", -260, Pose.Shoulders, 1.75f, -560))),
        ("mouse", "The bus takes one minute. But it comes in twenty.",
            View(Place.Street, Mood.Rain, 1.8f, Clock(12, 0, 170, 150, 620).Slice(0, 20), Pic("🚌", 720, -180, 440), Friend("mouse", -520, Pose.Shelter, 1.7f, -460))),
        ("zarir sad", "What else can I do?",
            View(Place.Street, Mood.Rain, 1.5f, Pic("🚏", -680, -110, 600), Friend("mouse", 580, Pose.Shelter, 1.1f, -400), Friend("zarir", -60, Pose.SitOnTheGround, 1.7f, -400).Feels(Feeling.Sad))),
        ("mouse", "Left foot, right foot, left foot … We're here!",
            View(Place.Street, Mood.Evening, 1.3f, Bananas(620), Friend("zarir", -700, Pose.Walk, 1.4f, -420).Moves(-320, -420, .1f, 2), Friend("mouse", -240, Pose.Walk, 1.2f, -420).Moves(100, -420, .1f, 2))),
        ("zarir surprised", "My feet are great machines! Can I buy two more?",
            View(Place.Street, Mood.Evening, 1.9f,
                Friend("zarir", 0, Pose.SitOnTheGround, 1.6f, -280).Feels(Feeling.Surprised),
                Pic(Sole, -260, -120, 520).Turned(14).Wobbles(6, .2f),
                Pic(Sole, 260, -120, 520).Turned(-14).Wobbles(6, .5f),
                Pic("✨", -560, 60, 240).Comes(.2f),
                Pic("✨", 560, 60, 240).Comes(.5f))));

    /// <summary>
    /// Bananas and price hang at the same height to the left and right of the stall's middle, and
    /// come after it so that they lie in front. At x = 560 they are at 410 and 670, well within a
    /// stall that is 860 wide. All three follow x, so a scene can push the whole stall aside with
    /// one number.
    /// </summary>
    static Node Bananas(float x) => AsOne(Pic("scenery/fruit stall", x, -70, 860), Pic("🍌", x - 150, 70, 260), PriceTag("$1", x + 110, 70, 150));
}
