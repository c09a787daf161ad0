/*
 * Builds four scenes about being late or early: a song, a talk at the airport, a story with a quiz
 * against the clock, and ten questions with a counter. V5 and V6 give each line a picture of its
 * own. V7 tells the morning through LooksFirst and asks about it, with an alarm clock that is
 * animated here and placed on the quiz panel at the end. V8 builds its questions with AskedAgain,
 * except for the ship, which is written out as a QuestionPage because its answer is a large moving
 * picture, and closes on the beach.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A song on the way to a school that is closed, Dad at the airport, and a Monday that is really one.
public sealed partial class C7_L09
{
    // She sings on his schoolbag.
    static Node Ride(float x, float to) => Group("ride", x, 0, 0, 0,
        Friend("fox", 0, Pose.Run, 1.35f, Feet).FacingRight(), Pic("🎒", -190, -90, 290).Floating(), Friend("snail", -200, size: .95f, y: 20).FacingRight().Meant()).Moves(to, 0, .2f, 4);

    /// <summary>
    /// In the fifth picture the Wheel pieces lie on the wheels of the bus: x -289 and 326, and the
    /// y of -255 inside Wheel, fit only a bus at (0, 60) with size 1250. Whoever moves or resizes
    /// that bus has to place them again. Ride, in the first picture, moves Fox, bag and snail as
    /// one group, so they can't drift apart.
    /// </summary>
    public Node V5() => Song("snail", "rag",
        ("Hurry up, hurry up! You're late, late, late!", View(Place.Street, 1.5f, 0, 60, Ride(-420, 420))),
        ("The bus leaves at half past seven, not at half past eight!", View(Place.Street, 1.4f, 0, 60, Pic("🚌", 380, 0, 900), Friend("👨🏻‍✈️", -240, Pose.PointUp, 1.15f, Feet), Clock(7, 30, -720, 130, 360))),
        ("One shoe is in the garden, and one is in the hall,", Halves(
            Half(-1, Place.Garden, Friend("🐕", 0, Pose.Sit, 1.3f, -330), Pic("👟", 190, -240, 300)),
            Half(1, Place.LivingRoom, Friend("🐈", 0, Pose.Sit, 1.3f, -330), Pic("👟", 190, -240, 300)))),
        ("My homework is a paper boat, my bag is very small!", View(Place.River, 1.4f, 0, 60, Pic("paper boat", 330, -120, 640).Moves(460, -120, .2f, 4), Friend("fox", -460, Pose.Hold, 1.4f, Feet, "👛").Feels(Feeling.Surprised))),
        ("Hurry up, hurry up! The wheels go round!", View(Place.Street, 1.6f, 0, 60, Pic("🚌", 0, 60, 1250), Wheel(-289), Wheel(326), Friend("snail", 330, size: .8f, y: -110).Floating().Bobs(0, 40, .2f).Bobs(0, 40, 1.2f))),
        ("We arrive at the school, and there's nobody around!", View(Place.SchoolYard, 1.2f, 0, 60, Sign("HOLIDAYS", 330, -360, Color.Orange, 760), Friend("fox", -400, Pose.Head, 1.35f, Feet).Feels(Feeling.Surprised), Friend("snail", -790, size: .9f, y: Feet))));

    /// <summary>
    /// The pieces are placed around the group's own 0, 0, so the wheel turns about its hub. The
    /// four small ovals make the turning visible, as round discs alone look much the same at any
    /// angle. -720 is two whole turns, so it stops at the angle at which it began.
    /// </summary>
    static Node Wheel(float x) => Group("wheel", x, -255, 0, 0,
        [Oval(0, 0, 350, 350, "#4A4462", "#2B2640"), Oval(0, 0, 210, 210, "#F4F4FB", "#C9CADF"), .. InRows(4, 2, 90, 90).Select(at => Oval(at.X, at.Y, 34, 34, "#7A7C99"))]).Turns(-720, 0, 4);

    /// <summary>
    /// The bar is added after the halves and so covers the seam at x 0. It is 40 longer than a half
    /// is high, which puts its ends 20 beyond the top and bottom.
    /// </summary>
    static Node Halves(params IEnumerable<IPiece?> halves) => new Node("page") { With = { halves, Box(0, 0, 18, 1120, 0, Color.White) } }.Fill();

    /// <summary>
    /// side is -1 for the left or 1 for the right. With a width of 960 around -480 or 480, a half
    /// runs from -960 to 0 or from 0 to 960. Mask keeps the zoomed landscape from spilling over the
    /// seam. The pieces count x from the middle of their own half, which is why dog and cat can
    /// both stand at 0.
    /// </summary>
    static Node Half(int side, Place place, params IEnumerable<IPiece?> with) => Group("half", side * 480, 0, 960, 1080, [new Mask(), Landscape(new(place), 1.3f, 0, 60), .. with]);

    /// <summary>
    /// The joke rests on two times: the plane leaves at ten, and the clock over Mei's first line
    /// says six, so they are four hours early. Keep that clock and the spoken times in step.
    /// </summary>
    public Node V6()
    {
        // Leaves only the zoom to each picture, from 1.2 for the two of them waiting to 2 for the
        // ticket in Dad's mouth.
        static Node Hall(float zoom, params IEnumerable<IPiece?> with) => View(Place.Airport, zoom, 0, 60, with);
        // The opening view has no line, but it plants what comes later: Dad asleep, the ticket and
        // the suitcase. The ticket he looks for returns as the thing he holds in Pose.Eat, so both
        // pictures need the same emoji. Mum is not placed as a Friend; her line is spoken over
        // "call-from-bed", which floats in the airport.
        return TalkInPictures(
            View(new(Place.Bedroom), 1.5f, 0, 60, Friend("dad", 0, Pose.SleepInBed, 1.2f, Feet), Pic("🎟️", 620, 60, 330).Floating(), Pic("🧳", -700, -200, 360)),
            ("dad", "Hurry up! Our plane leaves at ten!", Hall(1.3f, Friend("dad", -160, Pose.Run, 1.25f, Feet, "🧳"), Friend("mei", 480, Pose.Run, 1.05f, Feet), Pic("💨", -620, -160, 360).Floating())),
            ("mei", "Dad, it's only six o'clock.", Hall(1.7f, Clock(6, 0, 360, 130, 640), Friend("mei", -420, Pose.PointUp, 1.4f, Feet).FacingRight())),
            ("dad worried", "We must be on time! Where are the tickets?",
                Hall(1.5f, Friend("dad", -200, Pose.Head, 1.25f, Feet), Pic("open-suitcase", 440, -150, 620), Pic("🧦", 330, 130, 220).Floating().Comes(.2f),
                    Pic("👕", 560, 190, 240).Floating().Comes(.5f))),
            ("mei", "In your mouth, Dad.", Hall(2, Friend("mei", -480, Pose.Laugh, 1.3f, Feet), Friend("dad", 360, Pose.Eat, 1.35f, Feet, "🎟️").Feels(Feeling.Surprised))),
            ("dad proud", "Ah. We're first!", Hall(1.2f, Friend("dad", -300, Pose.SitOnTheGround, 1.3f, Feet), Friend("mei", 200, Pose.SitOnTheGround, 1.2f, Feet), Pic("🧳", 640, -190, 400))),
            ("mei", "Dad? Where is Mum?", Hall(1.9f, Together("mei", Pose.Whisper, "dad", 0, 1.2f, Feet))),
            ("dad worried", "And where is Jun?", Hall(1.5f, Friend("dad", -300, Pose.UseATelescope, 1.25f, Feet).FacingRight(), Friend("mei", 480, Pose.Shrug, 1.15f, Feet))),
            ("mum", "Good morning! We are still in bed. When do you want to leave?", Hall(1.6f, Pic("call-from-bed", 330, 60, 900).Floating(), Friend("dad", -560, Pose.Head, 1.2f, Feet))));
    }

    /// <summary>
    /// The order of steps counts: the part is made, gets its sentence and its clock, goes into
    /// AskOnPages, and only then is its panel used. One object goes through all of it, so what is
    /// set on part early is there for the later steps.
    /// </summary>
    public Node V7()
    {
        // Used for the wrong choices of each question, and so hands Spot no pieces for the moment
        // of being found. The spot is a square exactly as large as the picture.
        static Node Thing(string name, Sprite look, float x, float y = -120, float size = 440) => Spot(name, x, y, size, size, Pic(look, x, y, size));
        // Used for the answers, all but the ear. Where the thing should stay in view, the call
        // repeats its picture among the found pieces with the same x, y and size, like the shoe at
        // -20, 190 and 340, so it begins to wobble without a jump. The bike gives Zarir riding
        // instead.
        static Node Found(string name, Sprite look, float x, float y, float size, params IEnumerable<IPiece?> found) => Spot(name, x, y, size, size, Pic(look, x, y, size), found);
        var part = new C7_L09_V7 { clipClock = "fx:alarm" };
        // C# runs part.Then(...) before it evaluates the right side, so intermediateContent is
        // read after Then has done its work. If this statement is split, Then has to stay first.
        part.Then("Quick! Answer before the clock rings.").intermediateClip = Spoken(part.intermediateContent, "pip");
        // The tracks find their nodes by name, so "hand" and "shakes" must match in both places.
        // The hand has 11 keys from 0 to 10, each 36 further, which makes one full turn in the
        // Length of 10. The shaking has 101 keys, .1 apart, and s % 2 * 8 - 4 switches between -4
        // and 4. The white face covers the hands on the emoji. Face, hand and axle are outside
        // "shakes", so they stay steady and readable. A new Length needs new keys in both tracks.
        part.clock = Group("clock", 745, 300, 250, 250,
            new Speaker(),
            Named("shakes", Pic("⏰", 0, 0, 290)),
            Pill("face", 4, -8, 160, 160, Color.White),
            Group("hand", 4, -8, 0, 0, Flat("hand", 0, 34, 14, 76, Color.Red, 7)),
            Pill("axle", 4, -8, 22, 22, Color.Ink),
            new Animator
            {
                Motions = [new() { Length = 10, Tracks = [Track.Of("hand", Moves.Turn, [.. Enumerable.Range(0, 11).Select(s => ((float)s, s * -36f))]), Track.Of("shakes", Moves.Turn, [.. Enumerable.Range(0, 101).Select(s => (s * .1f, s % 2 * 8f - 4))])] }],
            });
        // Enlarges the finished group, so the offsets above stay in unscaled units: its 250 box
        // becomes 375.
        part.clock.Zoom = 1.5f;
        // The ear is hidden in foam, and this look floats, which the plain Pic made by Found does
        // not. So the question calls Spot directly: 260 of foam inside a spot of 300, and 420
        // around the same centre once it is found.
        Node foam = Pic("🫧", -190, 300, 260).Floating();
        // LooksFirst comes last in the chain but holds the story that the questions test: the ear
        // at 7:05, the shoe in the fridge at 7:15, the bag on the bed, the bus missed at 7:30, the
        // ride with Zarir, and school at eight. The six answers follow that order. If a fact
        // changes there, the question, its view and its Wrong hint have to change too. Each answer
        // must also be the name of a spot in its own view.
        var scene = AskOnPages(part, Place.SchoolYard, "pip",
            new("What does he wash?", "ear", View(Place.Bathroom, 1.6f, 0, 60, Friend("fox", -60, Pose.Stand, 1.35f, Feet),
                Spot("ear", -190, 300, 300, 300, foam, Pic("🫧", -190, 300, 420).Floating().Wobbles(14, .1f, .3f), Pic("🧼", -420, 200, 230).Floating().Comes(.1f)),
                Thing("shoe", "👟", -660), Thing("bus", "🚌", 560)), "And the other one? Tomorrow!") { Wrong = "Only this is clean." },
            new("It's cold, and it stands next to the milk.", "shoe", View(Place.Kitchen, 1.7f, 0, 60, Box(-60, 20, 1240, 940, 60, "#E8F2FB", "#C3D6EA"), Box(-60, 20, 1140, 850, 40, "#BFE3FF", "#9CCBF0"), Box(-60, 10, 1140, 26, 6, "#FFFFFF"), Pic("🥛", -400, 210, 360).Floating(),
                Found("shoe", "👟", -20, 190, 340, Pic("👟", -20, 190, 340).Wobbles(14, 0, .2f).Wobbles(14, .6f, .2f), Pic("❄️", 330, 250, 200).Floating().Comes(.2f)),
                Thing("cheese", "🧀", -400, -190, 330), Thing("pear", "🍐", 200, -190, 330)), "Brrr! A cold foot.") { Wrong = "Look in the fridge." },
            new("Why does he run back to his bed?", "bag", View(Place.Bedroom, 1.4f, 0, 60, Pic("🛏️", -60, -170, 900),
                Found("bag", "🎒", 130, -15, 400, Pic("🎒", 130, -15, 400).Bobs(0, 90, 0), Pic("🥪", 420, 250, 260).Floating().Comes(.3f)), Thing("teddy", "🧸", -300, -50, 330),
                Thing("ball", "⚽", 700, -240, 300)), "His sandwich is in it, too.") { Wrong = "You carry it on your back." },
            new("What leaves without him?", "bus", View(Place.Street, 1.3f, 0, 60, Friend("fox", 480, Pose.Run, 1, Feet).Feels(Feeling.Worried),
                Found("bus", "🚌", -60, -40, 660, Pic("🚌", -60, -40, 660).Moves(-1500, -40, .2f, 1.6f).Sounds("fx:whoosh", .2f), Pic("💨", 130, -160, 360).Floating().Comes(.3f)),
                Thing("house", "🏠", -680, -60, 500)), "Bye-bye, bus!") { Wrong = "It has a driver and lots of seats." },
            new("How does he travel with Zarir?", "bike", View(Place.River, 1.5f, 0, 60,
                // Each waits on its own way.
                Scenic.Stroke("M -1000 250 C -760 230 -560 300 -420 560", 330, "#8E97AB", "#737C92"), Scenic.Stroke("M -60 200 C -120 320 100 400 0 560", 240, "#E3BC8C", "#C99A68"),
                Thing("car", "🚗", -640), Found("bike", "🚲", -60, -130, 500, Friend("zarir", -60, Pose.RideABike, 1.2f, Feet), Friend("fox", 360, Pose.Jump, 1.05f, Feet)),
                Oval(720, -330, 900, 420, "#8AD8F5", "#3F9BD8"), Thing("boat", "⛵", 640)), "Ding, ding! Faster, Zarir!") { Wrong = "It has two wheels." },
            new("Where do they arrive at eight?", "school", View(Place.Park, 1.4f, 0, 60,
                Thing("house", "🏠", -640, -90, 500),
                Found("school", "🏫", -40, -40, 620, Pic("🏫", -40, -40, 620), Pic("🔔", -40, 370, 260).Floating().Wobbles(25, 0).Wobbles(25, .6f), Friend("owl", 420, Pose.Clap, 1, Feet)),
                Thing("cinema", "cinema", 640, -90, 480)), "The bell is ringing right now.") { Wrong = "Owl waits there with chalk." })
            .LooksFirst(
                ([("pip", "Today it's really Monday. Fox gets up at seven.")], View(Place.Bedroom, 1.5f, 0, 60, Clock(7, 0, 460, 160, 560), Friend("fox", -380, Pose.WakeUp, 1.35f, Feet))),
                ([("pip", "At five past seven he washes one ear.")], View(Place.Bathroom, 1.9f, 0, 60, Friend("fox", -200, Pose.Ears, 1.4f, Feet), Pic("🫧", -420, 270, 330).Floating().Wobbles(10, .2f), Pic("🧼", 440, -60, 460).Floating())),
                ([("pip", "At a quarter past seven he looks for his other shoe. It's in the fridge!")],
                    View(Place.Kitchen, 1.6f, 0, 60, Friend("fox", -520, Pose.Point, 1.3f, Feet).FacingRight().Feels(Feeling.Surprised), Box(380, -10, 720, 880, 50, "#E8F2FB", "#C3D6EA"),
                        Box(380, -10, 620, 780, 30, "#BFE3FF", "#9CCBF0"), Box(380, -20, 620, 24, 6, "#FFFFFF"), Pic("🥛", 230, 160, 300).Floating(),
                        Pic("👟", 520, 140, 290).Floating(), Pic("🧀", 380, -200, 290).Floating())),
                ([("pip", "At twenty past seven he leaves the house.")], View(Place.Street, 1.4f, 0, 60, Pic("🏠", -460, 0, 860), Friend("fox", 60, Pose.Run, 1.3f, Feet).FacingRight().Moves(480, Feet, .3f, 1.6f))),
                ([("pip", "He runs back. His bag is still on the bed!")], View(Place.Bedroom, 1.6f, 0, 60, Pic("🛏️", 400, -150, 800), Pic("🎒", 420, 30, 360).Floating(), Friend("fox", -480, Pose.Run, 1.3f, Feet).FacingRight())),
                ([("pip", "The bus leaves at half past seven. He misses it.")], View(Place.Street, 1.3f, 0, 60, Stop(700), Pic("🚌", -360, 0, 780).Moves(-1000, 0, .6f, 3), Friend("fox", 330, Pose.Run, 1.25f, Feet).Feels(Feeling.Worried))),
                ([("zarir", "Jump on!")], View(Place.Street, 1.7f, 0, 60, Friend("zarir", 260, Pose.RideABike, 1.35f, Feet), Friend("fox", -480, Pose.Jump, 1.25f, Feet).FacingRight())),
                ([("pip", "They arrive at eight. On time!")], View(Place.SchoolYard, 1.2f, 0, 60, Clock(8, 0, 0, 330, 330), Friend("zarir", -480, Pose.Cheer, 1.25f, Feet), Friend("fox", 60, Pose.Cheer, 1.15f, Feet - 10), Friend("owl", 600, Pose.Clap, 1.2f, Feet))));
        // quizPanel is read only here, after AskOnPages and LooksFirst have run with part. The !
        // silences the compiler and checks nothing: with a null panel this line would throw.
        // Adding the clock earlier would therefore need the panel to exist by then.
        part.quizPanel!.Add(part.clock);
        return scene;
    }

    // The way to the beach, and what has become of the nest.
    public Node V8() => WithCounter(AskOnPages(Place.Street, "fox",
        AskedAgain(Place.Street, 1.7f, "Where do we wait?", "bus stop", "Good morning, bird!", ["suitcase", "bus stop", "alarm clock"],
            View(Place.Street, 1.7f, 0, 60, Stop(-620), Nesting(-60, Pose.Stand, 1.35f), Pic("🐦", 800, 330, 330).Floating().Moves(420, 200, .1f, 1))),
        AskedAgain(Place.Station, 1.5f, "Goodbye, we're going now!", "leave", "See you in the mountains!", ["leave", "alarm clock", "on time"],
            View(Place.Station, 1.4f, 0, 60, Train(60, -60, 720).Moves(-160, 0, .1f, 3), Nesting(-640, Pose.Wave, 1.1f))),
        AskedAgain(Place.Kitchen, 1.3f, "Toast in his mouth, a shoe in his hand!", "hurry", "One shoe is enough for now.", ["arrive", "suitcase", "hurry"],
            View(Place.Park, 1.6f, 0, 60, Nesting(430, Pose.Run, 1.25f), Friend("🐕", -420, Pose.Sit, 1.5f, Feet), Pic("👟", -400, -190, 330).Floating())),
        AskedAgain(Place.Bedroom, 1.7f, "Put it next to your bed, not in the goldfish bowl.", "alarm clock", "The goldfish says thank you.", ["bus stop", "alarm clock", "suitcase"],
            View(Place.Bedroom, 1.8f, 0, 60, Pic("goldfish-bowl", 330, -20, 860), Pic("⏰", -430, -60, 620).Wobbles(14, .1f, .2f).Wobbles(14, .8f, .2f))),
        AskedAgain(Place.Garden, 1.7f, "Knock, knock! Grandma, we are here!", "arrive", "Come in, the cake is warm!", ["miss the bus", "on time", "arrive"],
            View(Place.LivingRoom, 1.5f, 0, 60, Friend("grandma", -430, Pose.Hold, 1.3f, Feet, "🍰"), Nesting(330, Pose.Cheer, 1.25f))),
        AskedAgain(Place.Street, 1.3f, "Rabbit runs, but the wheels are faster.", "miss the bus", "Don't talk so long, Rabbit!", ["miss the bus", "leave", "bus stop"],
            View(Place.Hills, 1.4f, 0, 60, Pic("🚌", -330, 0, 800).Moves(-480, 0, .1f, 2), Pic("💨", 130, -220, 260).Floating(), Friend("rabbit", 520, Pose.Phone, 1.3f, Feet))),
        AskedAgain(Place.SchoolYard, 1.5f, "It's eight o'clock. The bus is here, and so are you.", "on time", "Even Snail is here.", ["hurry", "on time", "miss the bus"],
            View(Place.Street, 1.5f, 0, 60, Pic("🚌", 480, 0, 820), Friend("snail", -420, size: 1.7f, y: Feet).Feels(Feeling.Proud))),
        AskedAgain(Place.LivingRoom, 1.3f, "Fold your swimming trunks and put them in.", "suitcase", "And the bucket, and the ball, and the bear.", ["alarm clock", "suitcase", "leave"],
            View(Place.Bedroom, 1.4f, 0, 60, Pic("open-suitcase", 0, -130, 900).Floating(), Pic("🪣", -250, -60, 300).Floating(), Pic("⚽", 260, -70, 280).Floating(), Friend("bear", 0, Pose.Cheer, .95f, -190).Floating().Meant())),
        new QuestionPage("The ship goes out to sea, and we wave.", "leave", View(Place.Beach, 1.3f, 0, 60, Again("arrive", -610), Spot("leave", 0, 0, 600, 520, Pic("🚢", 0, 20, 600).Floating(), []), Card("suitcase", 610)), "Ahoy!")
            .Then(View(Place.Beach, 1.3f, 0, 60, Pic("🚢", 300, 60, 760).Floating().Moves(420, 130, .1f, 2.4f).Grows(.8f, .1f, 2.4f), Nesting(-460, Pose.Wave, 1.35f))),
        AskedAgain(Place.Island, 1.7f, "Ice cream! And it's nearly water! Run!", "hurry", "Mmm! Just on time.", ["on time", "hurry", "bus stop"],
            View(Place.Beach, 1.7f, 0, 60, Friend("fox", -260, Pose.Eat, 1.5f, Feet, "🍦").Feels(Feeling.Yummy), Pic("💦", -40, -290, 260).Comes(.2f), Friend("snail", 480, size: 1.5f, y: Feet).Feels(Feeling.Hungry)))),
        View(Place.Beach, 1.2f, 0, 60, Friend("fox", 0, Pose.SitOnTheGround, 1.4f, Feet, wears: "🪹").Feels(Feeling.Happy), Pic("🐥", 0, 410, 170).Floating().Bobs(0, 30, .2f),
            Friend("panda", -600, Pose.Cheer, 1.1f, Feet), Friend("rabbit", 560, Pose.Cheer, 1, Feet), Friend("snail", 820, size: .7f, y: Feet)))
        .Ends("fox", "Shh! No hurry today. Somebody has just arrived!");
}
