/*
 * Builds four lesson scenes about clock times, early and late; each public method returns one
 * finished Node. V1 and V4 are dialogues that pair spoken lines with pictures, and small static
 * methods draw those pictures. V2 shows times and then has them set on a clock, with one table
 * feeding both halves. V3 shows a day and then asks for its strips by name. The code here keeps no
 * fields, so what ties the methods together is agreement: lines, pictures and answers have to name
 * the same time.
 */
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
        Pic("🌷", 800, -270, 130), Pic("🌷", 720, -270, 120), Pic("🌷", 880, -270, 120), Box(800, -320, 280, 60, 14, "#C98E5C", "#9A6238"),
        Clock(12, 0, 760, 240, 300),
    ]);

    /// <summary>
    /// Each row is a page of two lines, and each line has its own picture. The joke hangs on
    /// Clock(12, 0), which is midnight in AtMidnight and noon in GoodNight; the Mood tells them
    /// apart.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("zarir", "Knock, knock! Pip, let's play football!", AtMidnight()), ("pip", "Zarir? It's midnight! I'm asleep.", OutOfBed())],
        [("zarir", "When can I come?", WithHisBall()), ("pip", "At half past three. Not at midnight!", HalfPastThree())],
        [("zarir", "Good night, Pip!", GoodNight()), ("pip", "Good night? Zarir, it's noon!", SunOverThem())],
        [("pip", "Do you have a clock?", Asked()), ("zarir", "No, I don't. What is a clock?", Biscuit())],
        [("pip", "Here you are. This is a clock.", AClock()), ("zarir", "Thank you! Now I can't be late.", HeHugsIt())],
        [("fox", "It's half past three. Where is Zarir?", NoZarir()), ("pip", "Shh! He's asleep. He is too early for tomorrow!", TooEarly())]);

    /// <summary>
    /// dark: true makes the window pane yellow instead of daytime blue. The wall begins at 520 -
    /// 480 = 40, so Zarir at -20 is near enough to knock.
    /// </summary>
    static Node AtMidnight() => View(Place.Street, Mood.Night, 1.3f, 200, 40,
        House("#8C8FD0", dark: true),
        Pic("🌙", -560, 300, 260),
        Friend("zarir", -20, Pose.Knock, 1.3f, -420).Feels(Feeling.Laughs).FacingRight(),
        Pic("⚽", -430, -340, 170));

    static Node OutOfBed() => View(Place.Bedroom, Mood.Night, 1.4f, 200, 60,
        Friend("pip", -60, Pose.SleepInBed, 1.7f, -440, wears: "nightcap").Wears(Clothes.Pyjamas).Does(Pose.WakeUp, 1),
        Clock(12, 0, 640, 230, 380).Wobbles(8, .2f));

    /// <summary>
    /// Looks counts y downwards, though the stage counts it upwards: (6, 4) turns his eyes down to
    /// the ball, while (4, -8) in SunOverThem lifts them to the sun.
    /// </summary>
    static Node WithHisBall() => View(Place.Street, Mood.Night, 1.9f, -200, 60,
        Friend("zarir", 0, Pose.Hold, 1.75f, -640, "⚽").Feels(Feeling.Worried).Looks(6, 4),
        Pic("🌙", -620, 230, 230));

    /// <summary>
    /// AsOne ties oval and clock together, so that Comes brings both at once. The time has to match
    /// Pip's line, and also NoZarir and TooEarly.
    /// </summary>
    static Node HalfPastThree() => View(Place.Street, Mood.Night, 1.6f, 200, 40,
        Friend("pip", -500, Pose.Point, 1.6f, -560, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Tired).FacingRight(),
        AsOne(Oval(330, 80, 860, 860, "#9FDCFF", "#E4F6FF"), Clock(3, 30, 330, 80, 640)).Comes(.5f));

    /// <summary>
    /// Daylight with pyjamas shows that Zarir took twelve for midnight. The door at x 330 fits
    /// between the wall's edge at 40 and the window frame, which begins at 800 - 125 = 675.
    /// </summary>
    static Node GoodNight() => View(Place.Street, Mood.Day, 1.3f, 100, 20,
        House("#F7C98F"),
        Near("door", 330, -110, 760),
        Friend("zarir", -330, Pose.Hold, 1.35f, -430, "🧸", "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Tired).FacingRight());

    static Node SunOverThem() => View(Place.Street, Mood.Day, 1.1f, 0, -60,
        Pic("🌞", 0, 340, 360).Wobbles(8, .3f),
        Friend("pip", 330, Pose.PointUp, 1.2f, -430).Feels(Feeling.Surprised),
        Friend("zarir", -330, Pose.Stand, 1.2f, -430, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Surprised).Looks(4, -8));

    static Node Asked() => View(Place.LivingRoom, Mood.Day, 1.4f, -200, 40,
        Friend("pip", -330, Pose.Explain, 1.4f, -480).FacingRight(),
        Friend("zarir", 430, Pose.Stand, 1.4f, -480, wears: "nightcap").Wears(Clothes.Pyjamas).Does(Pose.Shrug, 1));

    // Round, with dots on it.
    static Node Biscuit() => View(Place.LivingRoom, Mood.Day, 1.8f, 200, 60,
        Friend("zarir", -330, Pose.Think, 1.7f, -640, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Hungry).Looks(8, -8),
        Pic("💭", 430, 130, 760),
        Pic("🍪", 440, 190, 340).Comes(.6f));

    /// <summary>
    /// The ovals sit 190 to either side of the clock's x of 130, at -60 and 320, and come before it
    /// so that it covers their lower parts. The first Bobs and the bell sound share the .8; move
    /// one and the other must follow.
    /// </summary>
    static Node AClock() => View(Place.LivingRoom, Mood.Day, 1.5f, 0, 40,
        Friend("pip", -560, Pose.Point, 1.35f, -480).FacingRight().Feels(Feeling.Happy),
        AsOne(Oval(-60, 230, 250, 220, "#FFD65C", "#F2A53A"), Oval(320, 230, 250, 220, "#FFD65C", "#F2A53A"),
            Clocks.WithLegs(Clock(12, 0, 130, -20, 560), new(-.57f, .2f), new(.57f, .2f))).Bobs(0, 50, .8f).Bobs(0, 50, 1.4f).Sounds("fx:bell", .8f),
        Friend("zarir", 660, Pose.Ears, 1.2f, -460, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Surprised));

    static Node HeHugsIt() => View(Place.LivingRoom, Mood.Day, 1.9f, 100, 60,
        Friend("zarir", 0, Pose.Hold, 1.4f, -430, "clock 12:00", "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Laughs),
        Pic("❤️", 430, 230, 230).Comes(.5f));

    /// <summary>
    /// The pole ends at -170 + 280 = 110 and the clock reaches down to 180 - 200 = -20, so the
    /// clock comes after the pole to hide its top.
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
        Box(800, -190, 30, 480, 12, "#8A95B5", "#5F6B90"), Clock(3, 30, 800, 90, 270).Wobbles(10, .7f).Wobbles(10, 1.2f).Sounds("fx:bell", .7f),
        Friend("pip", -690, Pose.Hush, 1.2f, -440).FacingRight());

    /// <summary>
    /// Each row serves twice: Told is the picture for looking, while Where, Waits and Then make the
    /// scene for setting the clock. The time is written several times in a row, as in "half past
    /// ten", 10, 30 and Half(10, 430), so change them together. Waits and Then keep the friend
    /// within 40 of the same x, so that nobody jumps far.
    /// </summary>
    public Node V2()
    {
        // What the right time sets going: feathers fly, bees come, and a drum wakes the house.
        (string Time, int Hour, int Minute, string Does, Node Told, Backdrop Where, Node Waits, Node Then)[] times =
        [
            ("half past six", 6, 30, "Rabbit is getting up.",
                View(Place.Bedroom, Mood.Evening, 1.4f, 0, 40, Friend("rabbit", -430, Pose.WakeUp, 1.5f, -430).Wears(Clothes.Pyjamas), Half(6, 430)), new(Place.Bedroom, Mood.Evening),
                Friend("rabbit", -560, Pose.SleepInBed, 1.05f, -400),
                AsOne(Clock(6, 30, -800, -290, 260).Wobbles(12, .2f), Friend("rabbit", -520, Pose.WakeUp, 1.2f, -400).Wears(Clothes.Pyjamas).Bobs(0, 60, .1f),
                    Pic("🪶", -750, 250, 130).Moves(-800, -40, .1f, 1.6f), Pic("🪶", -280, 300, 110).Moves(-250, -120, .3f, 1.6f))),
            ("half past seven", 7, 30, "Pip is eating her breakfast.",
                View(Place.Kitchen, Mood.Day, 1.7f, 0, 60, Half(7, -460), Friend("pip", 430, Pose.Eat, 1.6f, -480, "porridge")), new(Place.Kitchen),
                Friend("pip", -640, Pose.Think, 1.3f, -430).Feels(Feeling.Hungry),
                Friend("pip", -640, Pose.Eat, 1.3f, -430, "porridge").Feels(Feeling.Yummy)),
            ("half past ten", 10, 30, "Bear is hungry again.",
                View(Place.Forest, Mood.Day, 1.3f, 0, 40, Friend("bear", -430, Pose.Eat, 1.5f, -430, "🍯"), Half(10, 430)), new(Place.Forest),
                Friend("bear", -640, Pose.Think, 1.3f, -430).Feels(Feeling.Hungry),
                AsOne(Friend("bear", -640, Pose.Eat, 1.3f, -430, "🍯").Feels(Feeling.Yummy), Friend("🐝", -300, Pose.Fly, .6f, 160).Meant(), Friend("🐝", -250, Pose.Fly, .5f, -160).Meant())),
            ("half past two", 2, 30, "Mouse is playing the drum.",
                View(Place.Theatre, Mood.Day, 1.4f, 0, 40, Half(2, -460), Friend("mouse", 400, Pose.Drum, 1.9f, -450)), new(Place.Theatre),
                Friend("mouse", -620, Pose.Think, 1.6f, -430),
                AsOne(Friend("mouse", -620, Pose.Drum, 1.6f, -430), Pic("🎶", -330, 260, 230).Bobs(0, 40, .2f), Pic("💥", -860, 200, 200).Comes(.3f))),
        ];
        // The minute is fixed at 30, and so is the slice, so this fits half-past times alone.
        // Callers put x across from the friend: rabbit at -430, clock at 430.
        static Node Half(int hour, float x) => Clock(hour, 30, x, 70, 660).Slice(0, 30).Add(new Springy()).Node;
        // These lists go together by position. Pictures and sentences number five, because six
        // o'clock is shown but not asked; scenes and questions number four, one for each row. An
        // answer is hour, comma, minute, such as 6,30, and not the 6:30 that Dial uses.
        return Clocks.LookThenSet(new C5_L02_V2 { hasRightAfterRightAnswerInQuizItem = true }, Place.Bedroom,
            [View(Place.Bedroom, Mood.Night, 1.2f, 0, 40, Friend("owl", -480, Pose.Point, 1.5f, -430), Clock(6, 0, 390, 70, 640)), .. times.Select(t => t.Told)],
            ["It's six o'clock. The long hand is on the twelve.", .. times.Select(t => $"It's {t.Time}. {t.Does}")],
            [.. times.Select(t => Clocks.InTime(t.Where, t.Waits, t.Then).Bare())],
            [.. times.Select(t => Ask($"It's {t.Time}.", $"{t.Hour},{t.Minute}", $"Not quite. Set it to {t.Time}.").Reply($"Yes! It's {t.Time}. {t.Does}"))]);
    }

    // One day in four strips, each as high as the stage.
    public Node V3()
    {
        // The name is also the answer, so Ask in V3 must use the same words. waits and does
        // receive x and draw in stage coordinates, which leaves the placing to Strip.
        static Node Strip(string name, int place, Mood hour, Color light, Func<float, IEnumerable<IPiece?>> waits, Func<float, IEnumerable<IPiece?>> does)
        {
            // Places 0 to 3 give the centres -720, -240, 240 and 720. The mask of 472 leaves a gap
            // of 8 in each slot of 480.
            var x = -720 + place * 480;
            // A function, because the waiting and the found picture each need a sky of their own.
            // The land shifts by 285, 95, -95 and -285, which puts its centre at -435, -145, 145
            // and 435 on the stage, so the strips show different stretches of the hills.
            Node Sky() => Group("strip", x, 0, 472, World.Height, new Mask { Radius = 1 },
                Group("land", (2 - place) * 190 - 95, 60, World.Width * 1.3f, World.Height * 1.3f, new Backdrop(Place.Hills, hour)),
                Box(0, 0, 480, World.Height, 0, light, light.Fade(.3f)));
            // The strip stands at (x, -20), and (-x, 20) cancels that, so waits can draw at stage
            // x and still travel with the strip. The variable is needed because Instead must point
            // to this very node.
            Node waiting = Group("waits", -x, 20, 0, 0, [Sky(), .. waits(x)]);
            // The day doesn't always begin at the left.
            int[] turned = [0, 0, 0, 0, 0, 1, 2, 1, 0];
            // At gets nine places, as many as the four lines and five questions of V3 together;
            // keep the counts in step. All strips turn by the same number and % 4 wraps them
            // round, so no two share a slot. With by = 1 the morning goes from place 3 to (3 + 1)
            // % 4 = 0, at -720, and the day reads morning, noon, evening, midnight.
            return Group(name, x, -20, 470, 860, new Shape { Color = Color.Clear }, new MovesWithQuestions { At = [.. turned.Select(by => (Vector2?)new Vector2(-720 + (place + by) % 4 * 480, -20))] }, waiting,
                Later(Group("right", 0, 0, 470, 860, new Sparkling(), new Instead { of = waiting }, Group("found", -x, 20, 0, 0, [Sky(), .. does(x)]))), WrongSign(280));
        }
        // A shared ground line, so that friends don't hop when the found picture takes over. Pip's
        // bed goes 15 lower, to -365.
        const float foot = -350;
        // A found sun starts where it waited: in the evening it sinks from 90 to -70, in the
        // morning it rises from -20 to 190. The bushes come after the suns to hide them in part.
        Node[] strips =
        [
            Strip("at noon", 0, Mood.Day, "#FFFFFF50",
                x => [Pic("🌞", x, 290, 200), Friend("fox", x, Pose.Stand, .88f, foot).Feels(Feeling.Hungry)],
                x => [Pic("🌞", x, 290, 200).Wobbles(12, .1f), Friend("fox", x, Pose.Eat, .88f, foot, "🍜").Feels(Feeling.Yummy)]),
            Strip("in the evening", 1, Mood.Evening, "#7A2A8C50",
                x => [Oval(x - 60, 90, 270, 270, "#FF8A5C", "#E5342B"), Near("bush", x - 20, -190, 440).Lit("#C98A9A"), Friend("rabbit", x + 90, Pose.Stand, .72f, foot)],
                x => [Oval(x - 60, 90, 270, 270, "#FF8A5C", "#E5342B").Moves(x - 60, -70, .2f, 1.6f), Near("bush", x - 20, -190, 440).Lit("#C98A9A"), Friend("rabbit", x + 90, Pose.Wave, .72f, foot)]),
            Strip("at midnight", 2, Mood.Night, "#10163C40",
                x => [Pic("🌙", x + 40, 280, 230), Friend("owl", x, Pose.Read, 1, foot)],
                x => [Pic("🌙", x + 40, 300, 200), Friend("zarir", x + 30, Pose.Hold, 1.1f, -345, "⚽").Feels(Feeling.Shy).Meant(), Friend("pip", x, Pose.SleepInBed, .72f, foot - 15, wears: "nightcap")]),
            Strip("in the morning", 3, Mood.Day, "#FF8FA8B0",
                x => [Oval(x, -20, 360, 360, "#FFF0A0", "#FFC45C"), Near("bush", x, -255, 620), Friend("🐓", x, Pose.Stand, .9f, foot)],
                x => [Oval(x, -20, 360, 360, "#FFF0A0", "#FFC45C").Moves(x, 190, .1f, 1.2f), Near("bush", x, -255, 620), Friend("🐓", x, Pose.Cheer, .9f, foot), Pic("🎶", x + 100, 330, 170).Comes(.3f)]),
        ];
        // The spoken lines run from morning to midnight, though the strips begin with noon. "at
        // midnight" is the answer twice, the second time for Zarir, who is seen in the found
        // picture but not in the waiting one.
        return LookFirst.ThenTap(new C5_L02_V3 { needRepeatQuizQuestion = true }.Then("Now it's your turn!"), Place.Hills,
            [
                ("mei", "In the morning the sun comes up.", View(Place.Farm, Mood.Day, 1.3f, 200, 0,
                    Oval(330, 0, 560, 560, "#FFF0A0", "#FFC45C").Moves(330, 190, .2f, 1.8f),
                    Near("bush", 330, -160, 900),
                    Friend("🐓", 330, Pose.Cheer, 1.1f, -60).Meant(),
                    Friend("mei", -430, Pose.WakeUp, 1.4f, -430).Wears(Clothes.Pyjamas))),
                ("mei", "At noon the sun is high, and we eat our lunch.", View(Place.Meadow, Mood.Day, 1.1f, 0, -60,
                    Pic("🌞", 0, 330, 330),
                    Friend("fox", -330, Pose.Eat, 1.25f, -430, "🍜"),
                    Friend("mei", 330, Pose.Eat, 1.2f, -430, "🍚"))),
                ("mei", "In the evening the sun goes down.", View(Place.Beach, Mood.Evening, 1.7f, -200, 160,
                    Friend("mei", -260, Pose.Row, 1.05f, -200).FacingRight().Moves(-130, -200, .2f, 3))),
                ("mei", "At midnight it's dark. Only Owl is awake.", View(Place.Forest, Mood.Night, 1.5f, -200, 60,
                    Pic("🌙", 560, 280, 280),
                    Friend("owl", 60, Pose.Read, 1.5f, -440),
                    Friend("🐿️", -560, Pose.Sleep, 1.1f, -420))),
            ],
            [], strips,
            Ask("What happens in the evening? Tap the picture.", "in the evening").Reply("Yes! Good evening!"),
            Ask("And what happens at midnight?", "at midnight").Reply("Shh! Pip is asleep."),
            Ask("What happens at noon?", "at noon").Reply("Yes! It's time for lunch."),
            Ask("And what happens in the morning?", "in the morning").Reply("Good morning!"),
            Ask("Zarir is here with his football, and it's dark. What time is it?", "at midnight").Reply("That's too early, Zarir!"));
    }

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
    /// The path counts y downwards, hence the minus: Branch(-330) starts its line at 310 and ends
    /// it at 290. Mood.Day has its own colours, and any other mood gets those of the night. Friends
    /// stand about 20 above y, at -310 for -330, and come after the branch so that they are in
    /// front of it.
    /// </summary>
    static Node Branch(float y, Mood hour = Mood.Night) => AsOne(
        Stroke($"M -1000 {-y - 20} C -600 {-y + 30} -200 {-y - 20} 200 {-y + 14} S 700 {-y} 1000 {-y - 40}", 90, hour == Mood.Day ? "#A87452" : "#7B5A62", hour == Mood.Day ? "#6E4434" : "#46334A"),
        Near("bough", -820, y + 40, 520).Lit(hour == Mood.Day ? Color.White : "#7F86C8"),
        Near("bough", 860, y + 10, 480).Lit(hour == Mood.Day ? Color.White : "#7F86C8").Mirrored());

    /// <summary>
    /// The branch is higher than in the other pictures, to leave room below for Zarir, who climbs
    /// from -640 to -560.
    /// </summary>
    static Node UpTheTree() => Treetops(Mood.Night,
        Branch(-190),
        Friend("owl", 330, Pose.Sit, 1.15f, -165).Feels(Feeling.Surprised).Looks(-8, 8),
        Friend("zarir", -230, Pose.Climb, 1.3f, -640).Moves(-230, -560, .2f, .8f).Feels(Feeling.Happy));

    /// <summary>
    /// Built from back to front: wall, window, Pip, clock, plank. The window spans x -420 to 680
    /// and y -300 to 400; the plank covers -355 to -295 and hides its lower edge. The bat at -720
    /// stays outside.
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
        Friend("zarir", -330, Pose.Ask, 1.25f, -310).Feels(Feeling.Surprised),
        Friend("owl", 330, Pose.Stand, 1.25f, -310));

    /// <summary>
    /// The clock's rim ends at -170 - 130 = -300, close to the branch, so it seems to stand there.
    /// </summary>
    static Node OwlsBreakfast() => Treetops(Mood.Night,
        Branch(-330),
        Friend("owl", 60, Pose.Eat, 1.6f, -310, "porridge").Feels(Feeling.Yummy),
        Clock(12, 0, 560, -170, 260).Wobbles(10, .3f));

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
    /// Day is given twice, to Treetops for the sky and to Branch for the wood, because Branch falls
    /// back on Night.
    /// </summary>
    static Node AtNoon() => Treetops(Mood.Day,
        Pic("🌞", 0, 330, 300),
        Branch(-330, Mood.Day),
        Friend("zarir", -300, Pose.Eat, 1.3f, -310, "porridge").Feels(Feeling.Yummy),
        Friend("owl", 400, Pose.Stand, 1.25f, -310, wears: "nightcap").Feels(Feeling.Tired));

    /// <summary>
    /// The bowls are 280 big but only 90 apart, at -190, -100, -10 and 80, so they overlap into a
    /// pile.
    /// </summary>
    static Node Bursting() => Treetops(Mood.Day,
        Branch(-330, Mood.Day),
        Friend("zarir", -200, Pose.Laugh, 1.3f, -310),
        AsOne(Enumerable.Range(0, 4).Select(i => Pic("porridge", 430, -190 + i * 90, 280))));
}
