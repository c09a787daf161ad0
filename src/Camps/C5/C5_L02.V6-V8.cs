/*
 * Builds three scenes that ask about the time: V6 wants a missing word, V7 a clock that is set, V8
 * one of three spots on a page. In V6 and V8 a waiting friend is kept in a variable, so that
 * Instead can name the same node among the found pieces. V7 and V8 first make an object of their
 * own, because its click methods go into the button or the spots, and then build the nodes around
 * it. Dial, Comes and Outside make many of V8's spots, and a page's answer has to equal the name
 * of one of them.
 */
namespace Kestova.Camps;

// The sky says what time it is, and so does every clock.
public sealed partial class C5_L02
{
    // A word is read, and it happens.
    public Node V6()
    {
        // These are variables because each is used twice, once in its page and once in an Instead;
        // a second Friend with the same numbers would be another node.
        Node pip = Friend("pip", -200, Pose.SleepInBed, 1.4f, -430),
            fox = Friend("fox", -220, Pose.Stand, .9f, -320).Feels(Feeling.Hungry),
            bat = Friend("zarir", -330, Pose.Hold, 1.25f, -430, "⚽").Feels(Feeling.Scared),
            early = Friend("panda", 110, Pose.Stand, 1.25f, -430).Feels(Feeling.Tired),
            late = Friend("panda", -560, Pose.Hold, 1.2f, -430, "toast").Feels(Feeling.Yummy), bus = Pic("🚌", 130, -200, 480).Mirrored();
        // The answer stands in the brackets, after the sentence, and in Boards both as the word
        // and among the three choices; all must agree. The found pieces tell what the word does.
        // For noon, the sun moves to x -220, right above the fox, and the dark oval at -330 lies
        // close under its feet at -320.
        return AskOnPages(Place.Hills, "owl",
            new("Wake up, Pip! It's [half past] seven.", "half past", View(Place.Bedroom, Mood.Day, 1.3f, 200, 40,
                [pip, Clock(7, 30, -720, 170, 330), .. Boards("half past", ["nearly", "half past", "before"],
                    new Instead { of = pip },
                    Friend("pip", -330, Pose.Run, 1.3f, -430, "toast").Feels(Feeling.Worried).Moves(200, -430, .3f, 1.3f),
                    Clock(7, 30, -720, 170, 330).Trembles(.1f))]), "Half past seven! Hurry up, Pip."),
            new("The sun is high, and it's twelve o'clock. It's [noon].", "noon", View(Place.Beach, Mood.Day, 1.2f, 0, 40,
                [Box(-680, -130, 30, 480, 12, "#8A95B5", "#5F6B90"), Clock(12, 0, -680, 150, 330), fox, .. Boards("noon", ["noon", "midnight", "early"],
                    new Instead { of = fox },
                    Oval(-220, -330, 270, 62, Color.Ink.Fade(.5f)),
                    Friend("fox", -220, Pose.Shrug, .9f, -320).Feels(Feeling.Surprised).Looks(0, -8),
                    Pic("🌞", -860, 500, 230).Moves(-220, 415, .1f, .7f))]), "It's noon. Look at your tiny shadow!"),
            new("It's dark, and it's twelve o'clock. It's [midnight].", "midnight", View(Place.Street, Mood.Night, 1.5f, -100, 60,
                [bat, .. Boards("midnight", ["noon", "morning", "midnight"],
                    new Instead { of = bat },
                    Friend("🦇", 900, Pose.Fly, 1.5f, 300).Moves(60, -60, .1f, .6f).Meant(),
                    Friend("zarir", -430, Pose.Fall, 1.25f, -430))]), "At midnight a bat says good morning."),
            new("The bus comes at eight, and it's only seven. Panda is too [early].", "early", View(Place.Street, Mood.Evening, 1.3f, 200, 30,
                [Pic("🚏", -700, -130, 560), Box(-330, -130, 30, 480, 12, "#8A95B5", "#5F6B90"), Clock(7, 0, -330, 190, 330), early, .. Boards("early", ["late", "early", "noon"],
                    new Instead { of = early },
                    Friend("panda", 40, Pose.SleepInBed, 1, -400))]), "You are too early, Panda! Go back to bed."),
            new("The bus is leaving without Panda! He's [late].", "late", View(Place.Street, Mood.Day, 1.1f, -100, 20,
                [late, bus, .. Boards("late", ["late", "midnight", "early"],
                    new Instead { of = late }, new Instead { of = bus },
                    Friend("panda", -560, Pose.Run, 1.2f, -430).Moves(-200, -430, .2f, 1.4f).Feels(Feeling.Worried),
                    Pic("💨", 130, -290, 260).Comes(.1f).Leaves(1.6f),
                    Pic("🚌", 130, -200, 480).Mirrored().Moves(330, -20, 0, 1.2f).Grows(.4f, 0, 1.2f))]), "Run, Panda! You are late again."));
    }

    // The world behind Zarir goes with the clock: whoever should help him sleeps, gets ready or is there.
    public Node V7()
    {
        static Node Zarir(Pose pose, Sprite? holds = null) => Friend("zarir", -660, pose, 1.25f, -420, holds);
        // The bed is drawn at 1 and the other poses at 1.15, all at the same x, so that the friend
        // stays in place from one sky to the next.
        static Node Other(string who, Pose pose, Sprite? holds = null, string? wears = null) => Friend(who, -80, pose, pose == Pose.SleepInBed ? 1 : 1.15f, -400, holds, wears);
        // Zip pairs places and friends by position and stops at the shorter list, so give four
        // friends, in the order kitchen, school yard, restaurant, playground. A fifth would be
        // dropped, and with three the playground would be missing.
        static Node Sky(Mood hour, params IReadOnlyList<Node> who) => Later(WithEachQuestion(new[] { Place.Kitchen, Place.SchoolYard, Place.Restaurant, Place.Playground }.Zip(who, (where, other) => View(where, hour, 1.2f, 100, other).Bare())));
        // The lists of four in here follow the order of problems: breakfast, school, lunch,
        // football. So the third entry is lunch throughout, with the plate, the restaurant, the
        // panda and 12. Answers count hours to 24, which makes three in the afternoon 15. A new
        // problem needs an entry in each of these lists and a place in Sky.
        var part = new C5_L02_V7
        {
            zarirNormal = WithEachQuestion(Zarir(Pose.Stand).Wears(Clothes.Pyjamas).Feels(Feeling.Hungry), Zarir(Pose.Hold, "🎒"), Zarir(Pose.Hold, "🍽️").Feels(Feeling.Hungry), Zarir(Pose.Hold, "⚽")),
            zarirRight = Later(WithEachQuestion(
                View(Place.Kitchen, 1.2f, 100, Zarir(Pose.Eat, "porridge").Wears(Clothes.Pyjamas).Feels(Feeling.Yummy), Other("bear", Pose.Eat, "🍯")),
                View(Place.Classroom, 1.2f, 100, Zarir(Pose.Write), Other("owl", Pose.Clap)),
                View(Place.Restaurant, 1.2f, 100, Zarir(Pose.Eat, "🍜").Feels(Feeling.Yummy), Other("panda", Pose.Cheer, wears: "cook's cap")),
                View(Place.Playground, 1.2f, 100, Zarir(Pose.Kick), Friend("fox", 60, Pose.Cheer, 1.15f, -400)))),
            zarirNoWay = Later(WithEachQuestion(Zarir(Pose.Hold, "🥣").Wears(Clothes.Pyjamas).Feels(Feeling.Sad), Zarir(Pose.Head).Feels(Feeling.Surprised), Zarir(Pose.Hold, "🍽️").Feels(Feeling.Sad), Zarir(Pose.Eyes))),
            clipRight = Spoken("Oh, I see.", "zarir"),
            clipNoWay = Spoken("No way!", "zarir"),
            clipEarly = Spoken("That's too early!", "zarir"),
            clipLate = Spoken("That's too late!", "zarir"),
            skies =
            [
                Sky(Mood.Night, Other("bear", Pose.SleepInBed), Other("owl", Pose.SleepInBed, wears: "nightcap"), Other("panda", Pose.SleepInBed, wears: "cook's cap"), Other("fox", Pose.SleepInBed)),
                Sky(Mood.Evening, Other("bear", Pose.WakeUp).Wears(Clothes.Pyjamas), Other("owl", Pose.BrushTeeth), Other("panda", Pose.Sweep), Other("fox", Pose.BrushTeeth)),
                Sky(Mood.Day, Other("bear", Pose.Cook), Other("owl", Pose.Hold, "🔔"), Other("panda", Pose.Cook, wears: "cook's cap"), Other("fox", Pose.Beckon)),
            ],
            problems = [.. new[]
            {
                ("breakfast at seven in the morning.", 7),
                ("school at nine in the morning.", 9),
                ("lunch at noon.", 12),
                ("football at three in the afternoon.", 15),
            }.Select(q => Ask($"Set the clock: {q.Item1}", $"{q.Item2}"))],
        };
        Node Number(float x) => Text("00", 84, x, 0, 120, 110, "#7FE3F0", weight: 800);
        // The three nodes go into the digital clock below, and part gets their labels, so both
        // speak of the same texts. "00" and "am" are what they start with. The colon at -65 is
        // midway between hour and minute, at -125 and -5.
        var (hour, minute, noon) = (Number(-125), Number(-5), Text("am", 62, 115, -4, 110, 90, "#FFE08A", weight: 800));
        (part.textHour, part.textMinute, part.textNoon) = (hour.Get<Label>(), minute.Get<Label>(), noon.Get<Label>());
        // The node that part holds is also the one placed in the scene, so it has to be made
        // before Scene is called.
        part.hands = Clock(0, 0, 580, 170, 620);
        part.timerButton = RoundButton("later", "next", 820, -250, 220, Color.Orange, part.ClickTimer);
        // The skies come first because they fill the background; Zarir, the clocks and the button
        // follow so that they stand in front.
        return On(Place.Street, Scene(part,
        [
            .. part.skies, part.zarirNormal, part.zarirRight, part.zarirNoWay, part.hands,
            // Its little window tells morning from afternoon.
            Group("digital clock", 480, -215, 390, 120, new Shape { Color = Color.Ink, Radius = 40, Touchable = false }, hour, minute, noon, Text(":", 80, -65, 6, 40, 110, "#7FE3F0", weight: 800)),
            part.timerButton,
        ]));
    }

    /// <summary>Clocks stand there on their own feet, and the right one dances with what it has brought.</summary>
    static Node Dial(int hour, int minute, float x, Sprite? brings = null, params IEnumerable<IPiece?> found)
    {
        // Spot, clock and gift are all placed from y: the spot's centre is at -70 and the gift at
        // 270, above the clock's rim at -30 + 210 = 180.
        const float y = -30, size = 420;
        // Makes a new clock on each call, since the waiting and the dancing one are two nodes.
        // hands sets the height of both hands: -.2 lets them hang, .3 lifts them.
        Node Standing(float hands) => Clocks.WithLegs(Clock(hour, minute, x, y, size), new(-.53f, hands), new(.53f, hands));
        // The name pads the minutes, so Dial(7, 0, 670) is "7:00", and a page's answer must be
        // written the same way. The dancing clock is added here, so callers pass only what else
        // happens. Without brings there is no gift, just a null in the list.
        return Spot($"{hour}:{minute:00}", x, y - 40, 430, 600, Standing(-.2f), [AsOne(Standing(.3f), brings is null ? null : Pic(brings, x, y + 300, 230)).Bobs(0, 50, .1f).Bobs(0, 50, .7f), .. found]);
    }

    /// <summary>Somebody, and when he comes.</summary>
    static Node Comes(string who, int hour, int minute, float x, params IEnumerable<IPiece?> found)
    {
        Node Waits() => Friend(who, x, Pose.Hold, 1.15f, -430, $"clock {hour}:{minute:00}");
        // The spot is named after the friend, not the time. Pieces in found replace the friend
        // altogether, so they have to include him, as the panda's do; with none, he is simply
        // drawn again.
        return Spot(who, x, -50, 400, 780, Waits(), found.Any() ? found : [Waits()]);
    }

    /// <summary>
    /// The spot takes its name from the sprite, so the page's answer is that sprite too, as with
    /// Noon.
    /// </summary>
    static Node Outside(Sprite view, float x, params IEnumerable<IPiece?> found)
    {
        // The white box is 450 wide and the view 400, which leaves a frame of 25 on each side.
        Node Pane() => AsOne(Box(x, 110, 450, 450, 40, Color.White), Pic(view, x, 110, 400));
        return Spot(view.Name, x, 110, 440, 440, Pane(), [Pane(), .. found]);
    }

    public Node V8()
    {
        // They stand at x -690, outside the spots, and change when the right one is found. The
        // dials beside them are at -230, 220 and 670: steps of 450 for spots 430 wide.
        Node hungry = Friend("pip", -690, Pose.Stand, 1.2f, -430).Feels(Feeling.Hungry),
            cook = Friend("grandpa", -690, Pose.Hold, 1.15f, -430, "🍜"),
            bored = Friend("jun", -690, Pose.Think, 1.15f, -430).Feels(Feeling.Bored),
            bear = Friend("bear", -690, Pose.Beg, 1.2f, -430).Feels(Feeling.Hungry),
            player = Friend("zarir", -690, Pose.Hold, 1.2f, -430, "⚽");
        // Each page has three spots, and its second value must be the name of one. Wrong dials are
        // near misses: for 7:30 there is 10:30 with the same minutes and 7:00 with the same hour.
        // For "early" and "late" compare the held clocks with the sentence: school begins at nine,
        // so 7:30 is early, and 9:30 and 10:00 are not.
        QuestionPage[] pages =
        [
            new("Pip eats her breakfast at half past seven.", "7:30", View(Place.Kitchen, Mood.Day, 1.2f, 0, 40,
                hungry,
                Dial(10, 30, -230), Dial(7, 30, 220, "🥣", new Instead { of = hungry }, Friend("pip", -690, Pose.Eat, 1.2f, -430, "porridge").Feels(Feeling.Yummy)), Dial(7, 0, 670))),
            new("Who sings before breakfast, and wakes everybody up?", "cockerel", View(Place.Farm, Mood.Day, 1.3f, 0, 40,
                Spot("duck", -560, -240, 480, 400, Friend("🦆", -560, Pose.Stand, 1.2f, -430)),
                Spot("cockerel", 60, -180, 400, 500, Friend("🐓", 60, Pose.Stand, 1.2f, -430),
                    Friend("🐓", 60, Pose.Cheer, 1.2f, -430), Pic("🎶", 230, 270, 260).Comes(.2f), Pic("💥", 420, 60, 220).Comes(.6f)),
                Spot("owl", 640, -240, 480, 400, Friend("🦉", 640, Pose.Stand, 1.2f, -430)))),
            new("Lunch is ready, and the sun is high. What time is it?", Noon, View(Place.LivingRoom, Mood.Day, 1.4f, 0, 0,
                cook,
                Outside(Midnight, -190), Outside(Evening, 270), Outside(Noon, 730, new Instead { of = cook }, Friend("grandpa", -690, Pose.Eat, 1.15f, -430, "🍜").Feels(Feeling.Yummy))).Bare()),
            new("School is over at half past three.", "3:30", View(Place.Classroom, Mood.Day, 1.2f, 0, 40,
                bored,
                Dial(3, 30, -230, "🪁", new Instead { of = bored }, Friend("jun", -690, Pose.Jump, 1.15f, -430).Feels(Feeling.Laughs)), Dial(8, 30, 220), Dial(3, 0, 670)).Bare()),
            new("It's midnight! Who wants to play football?", "zarir", View(Place.Bedroom, Mood.Night, 1.2f, 0, 40,
                Spot("pip", -570, -150, 380, 560, Friend("pip", -570, Pose.Stand, 1.2f, -430).Wears(Clothes.Pyjamas)),
                Spot("zarir", 10, -150, 380, 560, Friend("zarir", 10, Pose.Stand, 1.2f, -430).Wears(Clothes.Pyjamas),
                    Friend("zarir", 10, Pose.Kick, 1.2f, -430).Wears(Clothes.Pyjamas), Pic("💥", -480, 130, 260).Comes(.6f)),
                Spot("bear", 620, -150, 420, 560, Friend("bear", 620, Pose.Stand, 1.15f, -430).Wears(Clothes.Pyjamas))).Bare()),
            new("Who goes to bed when we get up?", "owl", View(Place.Bedroom, Mood.Day, 1.3f, 100, 40,
                Spot("mei", -500, -150, 380, 560, Friend("mei", -500, Pose.Stand, 1.2f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired)),
                Spot("owl", 130, -150, 420, 560, Friend("owl", 130, Pose.Stand, 1.2f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired),
                    Friend("owl", 110, Pose.SleepInBed, .9f, -400, wears: "nightcap")),
                Spot("rabbit", 700, -150, 380, 560, Friend("rabbit", 700, Pose.Stand, 1.1f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired))).Bare()),
            new("Bear wants honey at half past ten.", "10:30", View(Place.Garden, Mood.Day, 1.3f, 0, 40,
                bear,
                Dial(10, 0, -230), Dial(7, 30, 220), Dial(10, 30, 670, "🐝", new Instead { of = bear }, Friend("bear", -690, Pose.Eat, 1.2f, -430, "🍯").Feels(Feeling.Yummy)))),
            new("School begins at nine. Who is early?", "panda", View(Place.Street, Mood.Evening, 1.3f, 100, 40,
                Comes("fox", 9, 30, -600), Comes("rabbit", 10, 0, 0),
                Comes("panda", 7, 30, 600, Friend("panda", 600, Pose.SitOnTheGround, 1.25f, -430).Feels(Feeling.Bored), Pic("🐌", 900, -360, 230).Moves(330, -360, .1f, 2)))),
            new("The bus leaves at eight. Who is late?", "bear", View(Place.Park, Mood.Day, 1.2f, -100, 20,
                Comes("bear", 8, 30, -600, Friend("bear", -600, Pose.RideAHorse, 1.1f, -430, "🐪").Moves(-450, -430, .1f, 1.5f)),
                Comes("panda", 7, 30, 0), Comes("fox", 7, 0, 600))),
            new("Football begins at half past three, not at midnight!", "3:30", View(Place.Playground, Mood.Day, 1.2f, 0, 40,
                player,
                Dial(12, 0, -230), Dial(3, 30, 220, "🏆", new Instead { of = player }, Friend("zarir", -690, Pose.Kick, 1.2f, -430)), Dial(6, 30, 670)))
        ];
        var part = new C5_L02_V8 { wrongSign = WrongSign(150) };
        // Spots needs the finished pages and the click method of part, and AskOnPages then needs
        // this list together with the same pages, so the order of these steps is fixed.
        part.itemsList = Spots(pages, part.ClickItem);
        var quiz = AskOnPages(part, part.itemsList, Place.Street, "owl", pages);
        // Added after the pages, so that the sign lies over them.
        quiz.Add(part.wrongSign);
        // The last picture turns the story round: Pip and Bear are asleep, and Zarir has a clock
        // of his own.
        return WithCounter(quiz, part, View(Place.Bedroom, Mood.Night, 1.2f, 0, 40,
                Friend("pip", -600, Pose.SleepInBed, .8f, -380, wears: "nightcap"),
                Friend("bear", 610, Pose.SleepInBed, .74f, -380),
                Friend("zarir", 0, Pose.Hold, 1.3f, -430, "⏰").Feels(Feeling.Laughs)).Bare())
            .Ends("zarir", "Good morning! I'm not late today.");
    }
}
