/*
 * Builds four scenes of one lesson about hurrying, each as a tree of picture nodes: V5 is a song,
 * V6 a conversation, V7 a story followed by questions to tap, V8 a quiz with four choices to each
 * question. The scene methods don't call one another and store nothing in the class; V7 alone
 * fills a separate part object, in a set order. Positions are measured from the middle of the page
 * or of the surrounding group, with y growing upwards, so pieces that belong together must be
 * moved together. In V8 the right answer is spelled exactly as in its list of choices, and the two
 * must stay the same.
 */
namespace Kestova.Camps;

// A song on the way to a school that is closed, Dad at the airport, and a Monday that is really one.
public sealed partial class C7_L09
{
    // She sings on his schoolbag.
    static Node Ride(float x, float to) => Group("ride", x, 0, 0, 0,
        InOneShoe(0, Pose.Run, 1.35f).FacingRight(), Pic("🎒", -190, -90, 290), Friend("snail", -200, size: .95f, y: 20).FacingRight().Meant()).Moves(to, 0, .2f, 4);

    /// <summary>
    /// Each sung line is paired with the picture that acts it out, so a change of words often needs
    /// a change of picture: the clock is set to 7, 30 because the line says half past seven. One
    /// line names two places, the garden and the hall, and therefore gets Halves instead of a
    /// single View. The wheels that turn are separate pieces laid over the bus at -260 and 252; if
    /// the bus is moved or resized, they stay behind unless their numbers change too.
    /// </summary>
    public Node V5() => Song("snail", "rag",
        ("Hurry up, hurry up! You're late, late, late!", View(Place.Street, 1.5f, 0, 60, Ride(-420, 420))),
        ("The bus leaves at half past seven, not at half past eight!", View(Place.Street, 1.4f, 0, 60, Pic("🚌", 380, 0, 900), Friend("👨🏻‍✈️", -240, Pose.PointUp, 1.15f, Feet), Clock(7, 30, -720, 130, 360))),
        ("One shoe is in the garden, and one is in the hall,", Halves(
            Half(-1, Place.Garden, Friend("🐕", -130, Pose.Sit, 1.3f, -330), Pic(Shoe, 210, -250, 340)),
            Half(1, Place.LivingRoom, Friend("🐈", -130, Pose.Sit, 1.3f, -330), Pic(Shoe, 210, -250, 340)))),
        ("Your homework is a paper boat, your bag is very small!", View(Place.River, 1.4f, 0, 60, Pic("paper boat", 330, -60, 780).Moves(420, -60, .2f, 4), Friend("fox", -520, Pose.Point, 1.4f, Feet).Feels(Feeling.Surprised), Pic("👛", -235, 60, 140))),
        ("Hurry up, hurry up! The wheels go round!", View(Place.Street, 1.6f, 0, 60, Pic("🚌", 0, 110, 1100), Wheel(-260), Wheel(252), Friend("snail", 300, size: .8f, y: 20).Floating().Bobs(0, 40, .2f).Bobs(0, 40, 1.2f))),
        ("We arrive at the school, and there's nobody around!", View(Place.SchoolYard, 1.2f, 0, 60, Sign("HOLIDAYS", 430, -360, Color.Orange, 760), InOneShoe(-300, Pose.Head, 1.35f).Feels(Feeling.Surprised), Friend("snail", -800, size: .9f, y: Feet))));

    /// <summary>
    /// Everything sits round the group's own centre, because the group is what turns: -720 is two
    /// whole turns. The two big circles look much the same at any angle, so it is mainly the four
    /// small ones, set in two rows, that let the eye see the wheel go round. The height is fixed at
    /// -249 to suit the one bus it is used on.
    /// </summary>
    static Node Wheel(float x) => Group("wheel", x, -249, 0, 0,
        [Oval(0, 0, 256, 256, "#4A4462", "#2B2640"), Oval(0, 0, 160, 160, "#F4F4FB", "#C9CADF"), .. InRows(4, 2, 66, 66).Select(at => Oval(at.X, at.Y, 26, 26, "#7A7C99"))]).Turns(-720, 0, 4);

    /// <summary>
    /// The white bar comes after the halves so that it lies over the seam at x = 0 where they meet.
    /// It is 1120 high, 40 more than a half, so it leaves no gap at the top or bottom.
    /// </summary>
    static Node Halves(params IEnumerable<IPiece?> halves) => new Node("page") { With = { halves, Box(0, 0, 18, 1120, 0, Color.White) } }.Fill();

    /// <summary>
    /// Side must be -1 for left or 1 for right: -1 puts the centre at -480, and with a width of 960
    /// the half runs from -960 to 0. The mask cuts off the landscape, which is enlarged to 1.3 and
    /// would otherwise spill into the other half. The pieces in with are placed from the middle of
    /// this half, so the same numbers serve on both sides.
    /// </summary>
    static Node Half(int side, Place place, params IEnumerable<IPiece?> with) => Group("half", side * 480, 0, 960, 1080, [new Mask(), Landscape(new(place), 1.3f, 0, 60), .. with]);

    /// <summary>
    /// The joke depends on what the pictures hold back. The ticket lies in the bedroom, is looked
    /// for in the suitcase and then turns up in Dad's mouth. Mum and Jun appear in none of the
    /// airport pictures before the call from bed, so adding either of them earlier would give the
    /// ending away.
    /// </summary>
    public Node V6()
    {
        // The first picture stands alone, with no speaker; after it come sets of speaker, line and
        // picture. A speaker may carry a mood after the name, as in "dad worried".
        return TalkInPictures(
            View(Place.Bedroom, 1.5f, 0, 60, Friend("dad", 0, Pose.SleepInBed, 1.2f, Feet), Pic("🎟️", 330, -40, 240).Turned(-10), Pic("🧳", -700, -200, 360)),
            ("dad", "Hurry up! Our plane leaves at ten!", View(Place.Airport, 1.3f, 0, 60, Friend("dad", -160, Pose.Run, 1.25f, Feet, "🧳"), Friend("mei", 620, Pose.Run, 1.05f, Feet), Pic("💨", -620, -160, 360))),
            ("mei", "Dad, it's only six o'clock.", View(Place.Airport, Mood.Day, 1.7f, Clock(6, 0, 360, 130, 640), Friend("mei", -420, Pose.PointUp, 1.4f, Feet).FacingRight())),
            ("dad worried", "We must be on time! Where are the tickets?",
                View(Place.Airport, Mood.Day, 1.5f, Friend("dad", -200, Pose.Head, 1.25f, Feet), Pic("open-suitcase", 440, -150, 620), Pic("🧦", 330, 130, 220).Comes(.2f),
                    Pic("👕", 560, 190, 240).Comes(.5f))),
            ("mei", "In your mouth, Dad.", View(Place.Airport, Mood.Day, 2, Friend("mei", -480, Pose.Laugh, 1.3f, Feet), Friend("dad", 360, Pose.Eat, 1.35f, Feet, "🎟️").Feels(Feeling.Surprised))),
            ("dad proud", "Ah. We're first!", View(Place.Airport, 1.2f, 0, 60, Friend("dad", -300, Pose.SitOnTheGround, 1.3f, Feet), Friend("mei", 200, Pose.SitOnTheGround, 1.2f, Feet), Pic("🧳", 640, -190, 400))),
            ("mei", "Dad? Where is Mum?", View(Place.Airport, Mood.Day, 1.9f, Friend("mei", -340, Pose.Shrug, 1.35f, Feet), Friend("dad", 340, Pose.Stand, 1.25f, Feet).Feels(Feeling.Surprised))),
            ("dad worried", "And where is Jun?", View(Place.Airport, Mood.Day, 1.5f, Friend("dad", -300, Pose.UseATelescope, 1.25f, Feet).FacingRight(), Friend("mei", 480, Pose.Shrug, 1.15f, Feet))),
            ("mum", "Good morning! We're still in bed. When do you want to leave?", View(Place.Airport, Mood.Day, 1.6f, Pic("call-from-bed", 330, 60, 900), Friend("dad", -560, Pose.Head, 1.2f, Feet))));
    }

    /// <summary>
    /// The story shown by LooksFirst holds the answers to the questions, in the same order: the ear
    /// at 7:05, the shoe at 7:15, the bag at 7:25, the bus at 7:30, the bike at 7:35 and the school
    /// at 8:00. The pictures for 7:00 and 7:20 have no question. Whoever changes an event in the
    /// story must change its question too.
    /// </summary>
    public Node V7()
    {
        // Keeps the clock in one corner at one size, so that from picture to picture only its
        // hands differ. At 7:25 and 7:35 the spoken words give no time, and the clock alone tells
        // it.
        static Node Now(int hour, int minute) => Clock(hour, minute, 680, 260, 360);
        var part = new C7_L09_V7 { clipClock = "fx:alarm" };
        // The call to Then on the left runs before intermediateContent is read on the right. Keep
        // that order if this is ever split into two statements.
        part.Then("Quick! Answer before the clock rings.").intermediateClip = Spoken(part.intermediateContent, "pip");
        // The blank face covers the dial of the ⏰ picture, and the hand and axle lie on top of it.
        // All three stand beside "shakes", not inside it, so they keep still while the clock
        // rattles. The hand reaches from 4 below its pivot to 72 above, inside the face's radius
        // of 80. Its eleven keys go down by 36 a step, to -360: one full turn in the length of 10.
        // The shaking flips between -4 and 4 every tenth, and both ends are -4, so a repeat
        // wouldn't jump. The tracks find their pieces by name, so rename both together.
        part.clock = Group("clock", 690, 300, 250, 250,
            new Speaker(),
            Named("shakes", Pic("⏰", 0, 0, 290)),
            Pill("face", 4, -8, 160, 160, Color.White),
            Group("hand", 4, -8, 0, 0, Flat("hand", 0, 34, 14, 76, Color.Red, 7)),
            Pill("axle", 4, -8, 22, 22, Color.Ink),
            new Animator
            {
                Motions = [new() { Length = 10, Tracks = [Track.Of("hand", Moves.Turn, [.. Enumerable.Range(0, 11).Select(s => ((float)s, s * -36f))]), Track.Of("shakes", Moves.Turn, [.. Enumerable.Range(0, 101).Select(s => (s * .1f, s % 2 * 8f - 4))])] }],
            });
        part.clock.Zoom = 1.15f;
        // A part of Fox, seen from close by.
        static Node Near(string name, float x, float foxX, float foxY, bool isWet = false, params IEnumerable<IPiece?> found)
        {
            // Fox is drawn at 2.4 times the size behind a round hole: a mask of radius 240 on a
            // 480 square. foxX and foxY slide him until the wanted part shows, so the ear needs
            // -1230 to bring his head down. The white oval of 520 leaves a rim of 20. Each call
            // builds new nodes, which lets one spot hold a plain and a clean picture.
            Node Round(bool isClean = false) => AsOne(Oval(x, -115, 520, 520, Color.White), Group("near", x, -115, 480, 480, new Mask { Radius = 240 }, Flat("tiles", 0, 0, 480, 480, "#CFEAF6"),
                Friend("fox", foxX, Pose.Stand, 2.4f, foxY).FacingRight().Wears(Clothes.Barefoot).Meant(), isClean ? Pic("🫧", -60, -40, 220) : null));
            // Only a wet part gets a second picture, the clean one, with the found pieces on top.
            // For a part that isn't wet, anything passed as found is dropped.
            return Spot(name, x, -115, 500, 500, Round(), isWet ? [Round(isClean: true), .. found] : []);
        }
        // The second text of each question must be the name of a spot in its view, such as "ear"
        // or "shoe". Just that spot is given extra pieces, and these start with its own picture
        // again where it should stay in sight. Order counts among them: the sandwich comes before
        // the bag, so it rises from behind it. Wrong holds the hint that goes with a mistaken
        // choice.
        var scene = AskOnPages(part, Place.SchoolYard, "pip",
            new("What does he wash?", "ear", View(Place.Bathroom, 1.6f, 0, 60,
                Near("foot", -620, 0, -130), Near("ear", -60, 230, -1230, true, Pic("🧼", -200, 0, 230).Wobbles(20, .1f, .3f).Wobbles(20, .8f, .3f), Pic("🫧", 130, 80, 260).Comes(.2f)),
                Near("tail", 500, 470, -520)), "And the other one? Tomorrow!")
            { Wrong = "Only this is clean." },
            new("It's cold, and it's next to the milk.", "shoe", View(Place.Kitchen, 1.7f, 0, 60, Box(-60, 70, 1240, 860, 60, "#E8F2FB", "#C3D6EA"), Box(-60, 70, 1140, 770, 40, "#BFE3FF", "#9CCBF0"), Box(-60, 40, 1140, 26, 6, "#FFFFFF"), Pic("🥛", -400, 205, 340),
                Spot("shoe", Shoe, -40, 150, 400, Pic(Shoe, -40, 150, 400).Wobbles(14, 0, .2f).Wobbles(14, .6f, .2f), Pic("❄️", 330, 250, 200).Comes(.2f)),
                Spot("cap", "🧢", -400, -150, 330), Spot("pear", "🍐", 200, -140, 330)), "Brrr! A cold foot.")
            { Wrong = "Look in the fridge." },
            new("Why does he run back to his bed?", "bag", View(Place.Bedroom, 1.4f, 0, 60, Pic("🛏️", -60, -130, 900),
                Spot("bag", "🎒", 130, 25, 400, Pic("🥪", 130, 190, 230).Moves(130, 265, .3f, .4f), Pic("🎒", 130, 25, 400)), Spot("teddy", "🧸", -300, -10, 330),
                Spot("ball", "⚽", 700, -240, 300)), "His sandwich is in it, too.")
            { Wrong = "You carry it on your back." },
            new("What leaves without him?", "bus", View(Place.Street, 1.3f, 0, 60, Friend("fox", 640, Pose.Run, .8f, Feet).Feels(Feeling.Worried),
                Spot("bus", "🚌", -270, -110, 440, Pic("🚌", -270, -110, 440).Moves(-1500, -40, .2f, 1.6f).Sounds("fx:whoosh", .2f), Pic("💨", 130, -160, 360).Comes(.3f)),
                Spot("taxi", "🚕", -740, -140, 400), Spot("bike", "🚲", 190, -150, 360)), "Bye-bye, bus!")
            { Wrong = "It has a driver and lots of seats." },
            new("How does he travel with Zarir?", "bike", View(Place.River, 1.5f, 0, 60,
                // Each waits on its own way.
                Stroke("M -1000 250 C -760 230 -560 300 -420 560", 330, "#8E97AB", "#737C92"), Stroke("M -60 200 C -120 320 100 400 0 560", 240, "#E3BC8C", "#C99A68"),
                Spot("car", "🚗", -640, -120, 440), Spot("bike", "🚲", -60, -130, 500, Friend("fox", -250, Pose.Cheer, .85f, -170).Meant(), Friend("zarir", -60, Pose.RideABike, 1.2f, Feet)),
                Oval(720, -330, 900, 420, "#8AD8F5", "#3F9BD8"), Spot("boat", "⛵", 640, -120, 440)), "Ding, ding! Faster, Zarir!")
            { Wrong = "It has two wheels." },
            new("Where do they arrive at eight?", "school", View(Place.Park, 1.4f, 0, 60,
                Spot("house", "🏠", -640, -90, 500),
                Spot("school", "🏫", -100, -40, 620, Pic("🏫", -100, -40, 620), Pic("🔔", -100, 370, 260).Wobbles(25, 0).Wobbles(25, .6f), Friend("owl", 290, Pose.Clap, .75f, Feet)),
                Spot("cinema", "cinema", 680, -90, 480)), "The bell is ringing right now.")
            { Wrong = "Owl waits there with chalk." })
            .LooksFirst(
                ([("pip", "Today it really is Monday. Fox gets up at seven.")], View(Place.Bedroom, 1.5f, 0, 60, Now(7, 0), Friend("fox", -380, Pose.WakeUp, 1.35f, Feet).Wears(Clothes.Pyjamas))),
                ([("pip", "At five past seven he washes one ear.")], View(Place.Bathroom, 1.9f, 0, 60, Now(7, 5), Friend("fox", -200, Pose.Ears, 1.4f, Feet).Wears(Clothes.Pyjamas), Pic("🫧", -420, 270, 330).Wobbles(10, .2f), Pic("🧼", -620, 60, 300))),
                ([("pip", "At a quarter past seven he looks for his other shoe. It's in the fridge!")],
                    View(Place.Kitchen, 1.6f, 0, 60, Now(7, 15), InOneShoe(-600, Pose.Point).FacingRight().Feels(Feeling.Surprised), Box(100, 40, 720, 800, 50, "#E8F2FB", "#C3D6EA"),
                        Box(100, 40, 620, 710, 30, "#BFE3FF", "#9CCBF0"), Box(100, 20, 620, 24, 6, "#FFFFFF"), Pic("🥛", -50, 170, 300),
                        Pic(Shoe, 240, 110, 310), Pic("🧀", 100, -160, 290))),
                ([("pip", "At twenty past seven he leaves the house.")], View(Place.Street, 1.4f, 0, 60, Pic("🏠", -466, 410, 1900), Now(7, 20), Friend("fox", -400, Pose.Run, 1, Feet).FacingRight().Moves(120, Feet, .3f, 1.6f))),
                ([("pip", "He runs back. His bag is still on the bed!")], View(Place.Bedroom, 1.6f, 0, 60, Now(7, 25), Pic("🛏️", 300, -130, 800), Pic("🎒", 320, 50, 340), Friend("fox", -480, Pose.Run, 1.3f, Feet).FacingRight())),
                ([("pip", "The bus leaves at half past seven. He misses it.")], View(Place.Street, 1.3f, 0, 60, Now(7, 30), Pic("🚌", -460, 0, 780).Moves(-700, 0, .6f, 3), Friend("fox", 200, Pose.Run, 1.25f, Feet).Feels(Feeling.Worried))),
                ([("zarir", "Jump on!")], View(Place.Street, 1.7f, 0, 60, Now(7, 35), Friend("zarir", 130, Pose.RideABike, 1.3f, Feet), Friend("fox", -560, Pose.Jump, 1.2f, Feet).FacingRight())),
                ([("pip", "They arrive at eight. On time!")], View(Place.SchoolYard, 1.2f, 0, 60, Now(8, 0), Friend("zarir", -600, Pose.Cheer, 1.15f, Feet), Friend("fox", -80, Pose.Cheer, 1.15f, Feet), Friend("owl", 430, Pose.Clap, 1, Feet))));
        // This has to follow AskOnPages, which receives the part: the ! claims that quizPanel is
        // set by now, and nothing above sets it here. Being added last, the clock comes after
        // whatever the panel already holds.
        part.quizPanel!.Add(part.clock);
        return scene;
    }

    // The way to the beach, and what has become of the nest.
    public Node V8() => WithCounter(AskOnPages(Place.Street, "fox",
        Asked("Where do we wait for the bus?", "bus stop", "Good morning, bird!", ["school", "bus stop", "cinema", "house"],
            View(Place.Street, 1.7f, 0, 60, Stop(-620), Nesting(-60, Pose.Stand, 1.35f), Pic("🐦", 800, 330, 330).Moves(420, 200, .1f, 1))),
        Asked("Goodbye! We're leaving now!", "fly away", "Look who is on the wing!", ["read", "fly away", "eat", "sleep"],
            View(Place.Mountains, 1.2f, 0, 60, Pic("✈️", 0, 0, 900).Moves(60, 40, .1f, 3), Friend("snail", -200, size: .9f, y: 170).Meant().Moves(-140, 210, .1f, 3),
                Pic("☁️", -620, -360, 760), Pic("☁️", 100, -440, 860), Pic("☁️", 760, -340, 700))),
        Asked("Rain! And the umbrella is at home. Hurry!", "run in the rain", "Snail isn't in a hurry. She has a house!", ["hold an umbrella", "dance in the rain", "run in the rain", "sit in the rain"],
            View(Place.Park, Mood.Rain, 1.6f, 0, 60, Friend("snail", 330, size: 2, y: Feet).Feels(Feeling.Proud), Friend("panda", -480, Pose.Head, 1.3f, Feet).Feels(Feeling.Sad))),
        Asked("Put it next to your bed, not in the goldfish bowl.", "alarm clock", "The goldfish says thank you.", ["bus stop", "alarm clock", "suitcase", "fly away"],
            View(Place.Bedroom, 1.8f, 0, 60, Pic("goldfish-bowl", 330, -20, 860), Pic("⏰", -430, -60, 620).Wobbles(14, .1f, .2f).Wobbles(14, .8f, .2f))),
        Asked("We're arriving! I can smell the sea!", "reach the sea", "Splash! Bear is in already.", ["reach the mountains", "reach the snow", "reach the sea", "reach the farm"],
            View(Place.Sea, 1.5f, 0, 60, Friend("bear", -60, Pose.Swim, 1.6f, -360), Flat("wave", 0, -370, 2000, 400, "#3D9BFF", 60), Pic("💦", 500, 60, 360).Comes(.1f))),
        Asked("Wait! She has missed the ship.", "miss the ship", "She has found a faster one.", ["miss the ship", "wait for the ship", "row", "wave from the ship"],
            View(Place.Sea, 1.4f, 0, 60, Pic("🚢", 600, 90, 460), AsOne(Friend("rabbit", -60, Pose.Cheer, .85f, -60).Meant(), Pic("🐳", -60, -160, 760)).Moves(60, 0, .1f, 2), Flat("wave", 0, -500, 2000, 360, "#3D9BFF", 60))),
        Asked("Lunch is at twelve, and it's twelve now. Who is on time?", "come at twelve", "Panda was there at ten!", ["come at one", "come at twelve", "come at three", "come at two"],
            View(Place.Restaurant, 1.5f, 0, 60, Friend("panda", -420, Pose.SitOnTheGround, 1.4f, Feet).Feels(Feeling.Yummy), AsOne(Enumerable.Range(0, 7).Select(i => Pic("🍜", 380 + i % 2 * 30, -270 + i * 95, 260))))),
        Asked("Fold your swimming trunks and put them in.", "suitcase", "And the bucket, and the ball, and the bear.", ["suitcase", "sunglasses", "ball", "parasol"],
            View(Place.Bedroom, 1.4f, 0, 60, Pic("open-suitcase", 0, -130, 900).Floating(), Pic("🪣", -250, -60, 300), Pic("⚽", 260, -70, 280), Friend("bear", 0, Pose.Cheer, .95f, -190).Floating().Meant())),
        Asked("The bird is leaving her nest. Bye-bye, bird!", "spread wings", "She's coming back with breakfast!", ["eggs", "spread wings", "nest in his hands", "bird sleeps"],
            View(Place.Beach, 1.3f, 0, 60, Nesting(-200, Pose.Head, 1.35f).Feels(Feeling.Surprised), AsOne(Pic("🐦", 0, 0, 380), Pic("🪱", -150, -60, 170)).At(700, 330).Moves(360, 230, .1f, 1.2f))),
        Asked("Ice cream! And it's nearly water! Run!", "run with ice cream", "Mmm! Just in time.", ["run with toast", "run with ice cream", "run with a bag", "run with a melon"],
            View(Place.Beach, 1.7f, 0, 60, InOneShoe(-260, Pose.Eat, 1.5f, "🍦").Feels(Feeling.Yummy), Friend("snail", 480, size: 1.5f, y: Feet).Feels(Feeling.Hungry)))),
        View(Place.Beach, 1.2f, 0, 60, InOneShoe(0, Pose.SitOnTheGround, 1.4f, wears: "🪹").Feels(Feeling.Happy), Pic("🐥", 0, 322, 170).Bobs(0, 20, .2f),
            Friend("panda", -600, Pose.Cheer, 1.1f, Feet), Friend("rabbit", 500, Pose.Cheer, 1, Feet), Friend("snail", 800, size: .7f, y: Feet)))
        .Ends("fox", "Shh! No hurry today. Somebody has just arrived!");
}
