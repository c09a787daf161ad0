/*
 * Draws the pictures for two conversations of the lesson, Zarir's visits to Pip in V1 and his
 * breakfast with the owl in V4. Each of the two methods lists its lines with speaker, text and
 * picture, and calls one small method for each picture. Those methods share no state and build new
 * nodes at each call, so whatever should look alike from one picture to the next, such as clothes,
 * clocks and seats, has to be set alike in each. House, Treetops and Branch hold the scenery that
 * several pictures have in common.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever has no clock plays football at midnight, and eats two breakfasts.
public sealed partial class C5_L02
{
    /// <summary>The front of Pip's house. A clock hangs on its wall.</summary>
    static Node House(Color wall, bool dark = false) => AsOne(
    [
        Box(520, 60, 960, 1200, 0, wall, wall.Darker(.15f)),
        // Bricks at the corner and below, and a warm window.
        .. Enumerable.Range(0, 8).Select(i => Box(72 - i % 2 * 14, 480 - i * 122, 120 + i % 2 * 28, 110, 14, wall.Lighter(.4f), wall.Lighter(.2f))),
        Box(540, -400, 1000, 130, 10, wall.Darker(.3f), wall.Darker(.4f)),
        Box(800, -120, 250, 330, 20, "#FFFFFF", "#DDE4F2"), Box(800, -120, 200, 280, 10, dark ? "#FFE08A" : "#BFE6FA", dark ? "#FFC560" : "#8CCBEF"), Box(800, -120, 16, 290, 4, Color.White), Box(800, -120, 210, 16, 4, Color.White),
        Pic("🌷", 800, -270, 130).Floating(), Pic("🌷", 720, -270, 120).Floating(), Pic("🌷", 880, -270, 120).Floating(), Box(800, -320, 280, 60, 14, "#C98E5C", "#9A6238"),
        Clock(12, 0, 760, 240, 300),
    ]);

    /// <summary>
    /// Six scenes with two lines each, and every line has a picture of its own. All twelve pictures
    /// are built when V1 is called, before the first line is spoken, so their delays can't count
    /// from the moment of building.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("zarir", "Knock, knock! Pip, let's play football!", AtMidnight()), ("pip", "Zarir? It's midnight! I'm asleep.", OutOfBed())],
        [("zarir", "When can I come?", WithHisBall()), ("pip", "At half past three. Not at midnight!", HalfPastThree())],
        [("zarir", "Good night, Pip!", GoodNight()), ("pip", "Good night? Zarir, it's noon!", SunOverThem())],
        [("pip", "Do you have a clock?", Asked()), ("zarir", "No, I don't. What is a clock?", Biscuit())],
        [("pip", "Here you are. This is a clock.", AClock()), ("zarir", "Thank you! Now I can't be late.", HeHugsIt())],
        [("fox", "It's half past three. Where is Zarir?", NoZarir()), ("pip", "Shh! He's asleep. He is too early for tomorrow!", TooEarly())]);

    /// <summary>
    /// The wall of the house begins at x = 40, and Zarir stands at -20, so that his knocking hand
    /// meets it. Only the window changes with dark; the clock on the wall says twelve in any case,
    /// which suits midnight here and noon in GoodNight.
    /// </summary>
    static Node AtMidnight() => View(Place.Street, Mood.Night, 1.3f, 200, 40,
        House("#8C8FD0", dark: true),
        Pic("🌙", -560, 300, 260),
        Friend("zarir", -20, Pose.Knock, 1.3f, -420).Feels(Feeling.Laughs).FacingRight(),
        Pic("⚽", -430, -340, 170));

    /// <summary>
    /// Pip starts asleep and changes to waking up at 1, so the picture first shows what her line
    /// says.
    /// </summary>
    static Node OutOfBed() => View(Place.Bedroom, Mood.Night, 1.4f, 200, 60,
        Friend("pip", -60, Pose.SleepInBed, 1.7f, -440, wears: "nightcap").Does(Pose.WakeUp, 1),
        Clock(12, 0, 640, 230, 380).Wobbles(8, .2f));

    static Node WithHisBall() => View(Place.Street, Mood.Night, 1.9f, -200, 60,
        Friend("zarir", 0, Pose.Hold, 1.75f, -640, "⚽").Feels(Feeling.Worried).Looks(6, 4),
        Pic("🌙", -620, 230, 230));

    /// <summary>
    /// The pale oval is larger than the clock, 860 to 640, and sets it off from the night. Both are
    /// joined before Comes, so that they appear as one.
    /// </summary>
    static Node HalfPastThree() => View(Place.Street, Mood.Night, 1.6f, 200, 40,
        Friend("pip", -500, Pose.Point, 1.6f, -560, wears: "nightcap").Feels(Feeling.Tired).FacingRight(),
        AsOne(Oval(330, 80, 860, 860, "#9FDCFF", "#E4F6FF"), Clock(3, 30, 330, 80, 640)).Comes(.5f));

    /// <summary>
    /// The joke needs daylight behind a friend dressed for bed: the house has its day window, while
    /// Zarir brings his teddy, nightcap and pyjamas.
    /// </summary>
    static Node GoodNight() => View(Place.Street, Mood.Day, 1.3f, 100, 20,
        House("#F7C98F"),
        Near("door", 330, -110, 760),
        Friend("zarir", -330, Pose.Hold, 1.35f, -430, "🧸", "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Tired).FacingRight());

    static Node SunOverThem() => View(Place.Street, Mood.Day, 1.1f, 0, -60,
        Pic("🌞", 0, 340, 360).Wobbles(8, .3f),
        Friend("pip", 330, Pose.PointUp, 1.2f, -430).Feels(Feeling.Surprised),
        Friend("zarir", -330, Pose.Stand, 1.2f, -430, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Surprised).Looks(4, -8));

    /// <summary>
    /// Zarir only shrugs at 1, after Pip has begun to ask. His spoken answer belongs to the next
    /// picture.
    /// </summary>
    static Node Asked() => View(Place.LivingRoom, Mood.Day, 1.4f, -200, 40,
        Friend("pip", -330, Pose.Explain, 1.4f, -480).FacingRight(),
        Friend("zarir", 430, Pose.Stand, 1.4f, -480, wears: "nightcap").Wears(Clothes.Pyjamas).Does(Pose.Shrug, 1));

    // Round, with dots on it.
    static Node Biscuit() => View(Place.LivingRoom, Mood.Day, 1.8f, 200, 60,
        Friend("zarir", -330, Pose.Think, 1.7f, -640, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Hungry).Looks(8, -8),
        Pic("💭", 430, 130, 760).Floating(),
        Pic("🍪", 440, 190, 340).Floating().Comes(.6f));

    /// <summary>
    /// The bells sit at -60 and 320, each 190 from the middle of the clock at 130, and the legs are
    /// mirrored in the same way. Clock, legs and bells are one node, so they hop together. The
    /// sound starts at .8 with the first hop, and a change to one time has to be made to the other.
    /// </summary>
    static Node AClock() => View(Place.LivingRoom, Mood.Day, 1.5f, 0, 40,
        Friend("pip", -560, Pose.Point, 1.35f, -480).FacingRight().Feels(Feeling.Happy),
        AsOne(Oval(-60, 230, 250, 220, "#FFD65C", "#F2A53A"), Oval(320, 230, 250, 220, "#FFD65C", "#F2A53A"),
            Clocks.WithLegs(Clock(12, 0, 130, -20, 560), new(-.57f, .2f), new(.57f, .2f))).Bobs(0, 50, .8f).Bobs(0, 50, 1.4f).Sounds("fx:bell", .8f),
        Friend("zarir", 730, Pose.Ears, 1.2f, -460, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Surprised));

    /// <summary>
    /// From GoodNight up to this picture Zarir wears nightcap and pyjamas. Other clothes for him
    /// would have to be set in all six.
    /// </summary>
    static Node HeHugsIt() => View(Place.LivingRoom, Mood.Day, 1.9f, 100, 60,
        Friend("zarir", 0, Pose.Hold, 1.8f, -660, "⏰", "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Laughs),
        Pic("❤️", 430, 230, 230).Comes(.5f));

    /// <summary>
    /// Zarir is left out on purpose, as the line asks where he is. The post reaches up to 110 and
    /// the clock down to -20, so the two overlap and the clock doesn't float. It shows 3:30, the
    /// time Pip gave in HalfPastThree.
    /// </summary>
    static Node NoZarir() => View(Place.Playground, Mood.Day, 1.3f, 0, 40,
        Friend("fox", -430, Pose.Eyes, 1.3f, -430).FacingRight(),
        Friend("pip", 130, Pose.Shrug, 1.25f, -430),
        Pic("⚽", -130, -360, 170),
        Box(640, -170, 36, 560, 12, "#8A95B5", "#5F6B90"),
        Clock(3, 30, 640, 180, 400));

    // Before the goal, so that he can't miss it.
    static Node TooEarly() => View(Place.Meadow, Mood.Day, 1.3f, -100, 60,
        Pic("🥅", 130, 10, 1050).Floating(),
        Friend("zarir", 130, Pose.SleepInBed, 1.4f, -430, wears: "nightcap"), Pic("⚽", -430, -350, 170),
        Pic("⏰", 790, -300, 260).Wobbles(10, .7f).Wobbles(10, 1.2f).Sounds("fx:bell", .7f),
        Friend("pip", -690, Pose.Hush, 1.2f, -440).FacingRight());

    // Owl's day begins when Pip's is over.
    public Node V4() => TalkInPictures(Bursting(),
        ("zarir", "Hello, Owl! Is it early or late?", UpTheTree()),
        ("owl", "It's midnight. For Pip that's late.", PipsWindow()),
        ("zarir", "And for you?", OnTheBranch()),
        ("owl", "For me it's early. This is my breakfast.", OwlsBreakfast()),
        ("zarir", "Breakfast at midnight? I like that!", HeLikesIt()),
        ("owl", "Have some! And what do you eat at noon?", HaveSome()),
        ("zarir", "At noon I eat breakfast, too!", AtNoon()));

    /// <summary>High up, so that nothing of the ground is seen.</summary>
    static Node Treetops(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Forest, hour, 1.9f, 0, -480, with);

    /// <summary>
    /// In the path y grows downwards and in the scene upwards, hence the minus signs: Branch(-330)
    /// starts its line at 310, which is -310 in the scene. Friends who sit on it are placed by
    /// hand, at -310 for this branch and at -165 for the one at -190, so a branch that moves has to
    /// take them along. Any hour but Day gives the dark colours.
    /// </summary>
    static Node Branch(float y, Mood hour = Mood.Night) => AsOne(
        Stroke($"M -1000 {-y - 20} C -600 {-y + 30} -200 {-y - 20} 200 {-y + 14} S 700 {-y} 1000 {-y - 40}", 90, hour == Mood.Day ? "#A87452" : "#7B5A62", hour == Mood.Day ? "#6E4434" : "#46334A"),
        Near("bough", -820, y + 40, 520).Lit(hour == Mood.Day ? Color.White : "#7F86C8"),
        Near("bough", 860, y + 10, 480).Lit(hour == Mood.Day ? Color.White : "#7F86C8").Mirrored());

    /// <summary>
    /// The branch is higher here than in the other treetop pictures, to leave room below it for
    /// Zarir. He climbs straight up from -640 to -560, as x stays at -230.
    /// </summary>
    static Node UpTheTree() => Treetops(Mood.Night,
        Branch(-190),
        Friend("owl", 330, Pose.Sit, 1.15f, -165).Feels(Feeling.Surprised).Looks(-8, 8),
        Friend("zarir", -230, Pose.Climb, 1.3f, -640).Moves(-230, -560, .2f, .8f).Feels(Feeling.Happy));

    /// <summary>
    /// We look in from outside. The wall covers the street, and the bright window lies on it with
    /// Pip and her clock inside its edges. The window ends at -300, and the plank at -325 covers
    /// that lower edge as a sill.
    /// </summary>
    static Node PipsWindow() => View(Place.Street, Mood.Night, 1.5f, 0, 0,
        Box(0, 0, 1940, 1100, 0, "#6E78B8", "#525C9A"),
        Box(130, 50, 1100, 700, 30, "#FFE9B0", "#FFC98A").Edged(34, "#EDE7F5"),
        Friend("pip", 130, Pose.SleepInBed, 1.35f, -260, wears: "nightcap"),
        Clock(12, 0, 480, 260, 200),
        Plank(130, -325, 1250, 60),
        Friend("🦇", -720, Pose.Fly, .9f, 60).Meant());

    static Node OnTheBranch() => Treetops(Mood.Night,
        Pic("🌙", 600, 300, 260),
        Branch(-330),
        Friend("zarir", -60, Pose.Ask, 1.5f, -310).Feels(Feeling.Surprised));

    /// <summary>
    /// The porridge is the owl's here and in HeLikesIt, and from HaveSome on it is Zarir who eats
    /// it.
    /// </summary>
    static Node OwlsBreakfast() => Treetops(Mood.Night,
        Branch(-330),
        Friend("owl", 60, Pose.Eat, 1.6f, -310, "porridge").Feels(Feeling.Yummy),
        Pic("⏰", 560, -190, 260).Wobbles(10, .3f));

    static Node HeLikesIt() => Treetops(Mood.Night,
        Pic("🌙", 0, 330, 240),
        Branch(-330),
        Friend("zarir", -330, Pose.Clap, 1.3f, -310).Feels(Feeling.Hungry).Looks(8, 4),
        Friend("owl", 380, Pose.Hold, 1.25f, -310, "porridge").Feels(Feeling.Surprised));

    static Node HaveSome() => Treetops(Mood.Night,
        Branch(-330),
        Friend("zarir", -380, Pose.Eat, 1.3f, -310, "porridge").Feels(Feeling.Yummy),
        Friend("owl", 380, Pose.Ask, 1.25f, -310));

    /// <summary>
    /// Day has to be given twice, to Treetops for the sky and to Branch for the wood. Branch takes
    /// Night by default and would stay dark under the noon sun.
    /// </summary>
    static Node AtNoon() => Treetops(Mood.Day,
        Pic("🌞", 0, 330, 300),
        Branch(-330, Mood.Day),
        Friend("zarir", -300, Pose.Eat, 1.3f, -310, "porridge").Feels(Feeling.Yummy),
        Friend("owl", 400, Pose.Stand, 1.25f, -310, wears: "nightcap").Feels(Feeling.Tired));

    /// <summary>
    /// Belongs to none of the seven lines; V4 hands it over ahead of them. The four bowls lie at
    /// -190, -100, -10 and 80, and as each is 280 in size they overlap into a pile.
    /// </summary>
    static Node Bursting() => Treetops(Mood.Day,
        Branch(-330, Mood.Day),
        Friend("zarir", -200, Pose.Laugh, 1.3f, -310),
        AsOne(Enumerable.Range(0, 4).Select(i => Pic("porridge", 430, -190 + i * 90, 280).Floating())));
}
