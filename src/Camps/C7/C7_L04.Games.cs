namespace Kestova.Camps;

// Large clocks, and somebody who waits below each of them.
public sealed partial class C7_L04
{
    /// <summary>A clock on the wall, to be found.</summary>
    static Node Hangs(string name, int hour, int minute, float x, params IEnumerable<IPiece?> found) =>
        Spot(name, x, 130, 480, 480, Clock(hour, minute, x, 130, 490), [Clock(hour, minute, x, 130, 490).Wobbles(6, .1f), .. found]);

    // The clock above, and whoever looks at it.
    static Node Told(Place place, string words, int hour, int minute, Node who) => Page(place, who, Clock(hour, minute, 260, 60, 620), Sign(words, 260, -300, 84));

    public Node V2()
    {
        Node writes = Friend("fox", -640, Pose.Write, 1.1f), stands = Friend("jun", -660, Pose.Stand, 1.1f), sleeps = Friend("🐓", -620, Pose.Sleep, 1), waits = Friend("bear", -620, Pose.Hold, 1.1f, holds: "🥄").Feels(Feeling.Hungry);
        return AskOnPages(Place.Classroom, "panda",
            new("The lesson ends at three. Fox needs ten more minutes.", "ten past", Page(Place.Classroom,
                writes, Hangs("ten to", 2, 50, 640),
                Hangs("ten past", 3, 10, 60, new Instead { of = writes }, Friend("fox", -640, Pose.Jump, 1.1f), Pic("📄", -300, 60, 190).Floating().Moves(-260, 400, .1f, .8f))),
                "Ten past three. Now he's running home!"),
            new("It's twenty minutes before five o'clock.", "twenty to", Page(Place.SchoolYard,
                stands, Hangs("twenty past", 5, 20, 60),
                Hangs("twenty to", 4, 40, 640, new Instead { of = stands }, Friend("jun", -660, Pose.Run, 1.1f).FacingRight())),
                "Twenty to five. Wait for me, bus!"),
            new("Nine o'clock and twenty minutes: find it.", "twenty past", Page(Place.Farm,
                sleeps, Hangs("twenty to", 8, 40, 640),
                Hangs("twenty past", 9, 20, 60, new Instead { of = sleeps }, Friend("🐓", -620, Pose.Cheer, 1.1f), Pic("🎵", -350, 330, 190).Floating().Comes(.3f))),
                "Cock-a-doodle-doo! He's a bit late."),
            new("Bear must wait ten more minutes for noon.", "ten to", Page(Place.Restaurant,
                waits, Hangs("ten past", 12, 10, 640),
                Hangs("ten to", 11, 50, 60, new Instead { of = waits }, Friend("bear", -620, Pose.Eat, 1.1f, holds: "🥄").Feels(Feeling.Surprised), Pic("💥", -330, 0, 190).Floating().Comes(.3f))),
                "Bear, don't eat the spoon!"))
            .After(
                ([("", "The long hand is on the two. It's ten past three.")], Told(Place.Classroom, "ten past", 3, 10, Friend("fox", -480, Pose.Write, 1.2f))),
                ([("", "The long hand is on the eight. It's twenty to five.")], Told(Place.SchoolYard, "twenty to", 4, 40, Friend("jun", -480, Pose.Run, 1.2f).FacingRight())),
                ([("", "The long hand is on the four. It's twenty past nine.")], Told(Place.Playground, "twenty past", 9, 20, Friend("mei", -480, Pose.Jump, 1.2f))),
                ([("", "The long hand is on the ten. It's ten to twelve.")], Told(Place.Restaurant, "ten to", 11, 50, Friend("bear", -480, Pose.Hold, 1.15f, holds: "🥄").Feels(Feeling.Hungry))));
    }

    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Playground,
        new("A ball, an apple, and no lesson for ten minutes. It's …", "break", "bedtime, finish", "It's break. And the ball likes apples, too!", new(Place.SchoolYard), done =>
        [
            Friend("jun", -520, done ? Pose.Shrug : Pose.Hold, 1.05f, holds: done ? null : "⚽"),
            Friend("mei", -60, done ? Pose.Laugh : Pose.Eat, 1.05f, holds: done ? null : "🍎"),
            done ? AsOne(Pic("⚽", 330, -150, 330), Pic("🍎", 330, 60, 170).Floating()) : null,
        ]),
        new("Wash your hands and sit down. The rice is ready. It's …", "lunchtime", "bedtime, break", "It's lunchtime! Owl has one spoon for each hand.", new(Place.Restaurant), done =>
        [
            Friend("owl", -420, done ? Pose.Eat : Pose.Wash, 1, done ? -260 : Ground, done ? "🍚" : null), Friend("mei", done ? 60 : 200, Pose.Eat, .95f, -260, "🍚"),
            Table(done ? -180 : 200, Ground, done ? 1000 : 420, 200, Color.White),
            done ? Pic("🥄", -560, 60, 170).Floating().Comes(.3f) : null,
        ]),
        new("Brush your teeth and find Teddy. It's …", "bedtime", "lunchtime, break", "It's bedtime. Teddy has washed behind his ears!", new(Place.Bathroom, Mood.Night), done =>
        [
            Friend("jun", -480, Pose.BrushTeeth, 1.1f).Wears(Clothes.Pyjamas),
            Pic("🧸", done ? 130 : 330, done ? -170 : -250, done ? 380 : 230),
            done ? AsOne(Pic("🫧", -20, 60, 230).Floating().Comes(.1f), Pic("🫧", 290, 90, 200).Floating().Comes(.4f)) : null,
        ]),
        new("The last bell is ringing. The lessons …", "finish", "lunchtime, break", "They finish! And who is first? The teacher!", new(Place.SchoolYard), done =>
        [
            Pic("🔔", -200, 300, 330).Floating().Wobbles(20, .2f).Wobbles(20, .9f),
            done ? Friend("owl", -700, Pose.Run, 1.1f).Walks(260, .1f) : null,
            Friend("jun", done ? -740 : -480, Pose.Run, .95f).FacingRight(), Friend("pip", done ? -420 : 60, Pose.Run, 1).FacingRight(),
        ]));

    // From the first break to bedtime.
    public Node V6()
    {
        static Node Swing(float x, params IEnumerable<IPiece?> found) => Spot("break", x, -40, 560, 620, Swings(x, Pose.Sit), [Swings(x, Pose.Cheer), .. found]);
        static Node Swings(float x, Pose pose) => AsOne(Pic("swing", x, -20, 640), Friend("jun", x, pose, .8f, -250).Floating());
        static Node Bed(float x, params IEnumerable<IPiece?> found) => Spot("bedtime", x, -110, 640, 460, AsOne(Pic("🛏️", x, -120, 620), Pic("🧸", x - 90, 40, 230).Floating()), [Friend("mei", x, Pose.SleepInBed, .95f), .. found]);
        static Node Lunch(float x, params IEnumerable<IPiece?> found) => Spot("lunchtime", x, -90, 640, 520, Eats(x, Pose.Hold, "🥄"), [Eats(x, Pose.Eat, "🍚"), .. found]);
        static Node Eats(float x, Pose pose, Sprite with) => AsOne(Friend("rabbit", x - 150, pose, .9f, -290, with), Friend("owl", x + 150, pose, .95f, -290, with), Table(x, Ground, 620, 170, Color.White), Pic("🍱", x, -120, 190).Floating());
        static Node Leaves(float x, params IEnumerable<IPiece?> found) => Spot("finish", x, -40, 620, 620, Pic("🏫", x, -30, 680), [Pic("🏫", x, -30, 680), .. found]);
        (string Line, Node Page)[] told =
        [
            ("The bell rings, and the swings are full.", Page(Place.Playground,
                Pic("🔔", -640, 250, 210).Turns(25, .2f, .2f).Turns(-25, .5f, .3f).Turns(25, .9f, .3f).Turns(0, 1.3f, .2f),
                Swings(0, Pose.Sit),
                Friend("mei", -480, Pose.Run, 1.05f).FacingRight(),
                Friend("fox", 560, Pose.Jump, 1.05f))),
            ("It's in the middle of the day.", Page(Place.Restaurant,
                Clock(12, 0, -640, 150, 460),
                Friend("bear", -60, Pose.Eat, 1, -300, "🍚"),
                Friend("mei", 300, Pose.Eat, 1, -300, "🍚"),
                Friend("owl", 640, Pose.Eat, 1, -300, "🍚"),
                Table(300, Ground, 1100, 170, Color.White))),
            ("The moon is up, and Teddy waits.", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Pic("🛏️", -100, -110, 720),
                Pic("🧸", -200, 60, 270).Floating().Wobbles(8, .8f),
                Friend("jun", 600, Pose.BrushTeeth, 1.05f).Wears(Clothes.Pyjamas))),
            ("School finishes at twenty to five today.", Page(Place.SchoolYard,
                Clock(4, 40, 40, 270, 360),
                Friend("jun", -500, Pose.Run, 1.05f).Walks(-760, .6f),
                Friend("mei", 0, Pose.Run, 1.05f).Walks(-360, .6f),
                Friend("pip", 800, Pose.Run, 1.15f).Walks(460, .6f))),
            ("Ten little minutes after the hour.", Page(Place.Library, Turned(6, 0, 10, .4f, 1.6f, 200, 60, 620), Friend("mouse", -560, Pose.PointUp, 1.7f))),
            ("Twenty minutes before the next hour.", Page(Place.Library, Turned(2, 20, 20, .4f, 1.6f, 200, 60, 620), Friend("fox", -560, Pose.Think, 1.15f))),
        ];
        return AskOnPages(Place.Playground, "bear",
            new("No lesson now! Go and play in the playground.", "break", Page(Place.Playground,
                Lunch(-520),
                Swing(400, Friend("fox", 400, Pose.Fly, .7f, -60).Floating().Moves(-60, 40, .1f, 1).Meant())),
                "Higher, higher! Hello, Fox."),
            new("Rice, soup and spoons are ready. What is it?", "lunchtime", Page(Place.Kitchen,
                Bed(520),
                Lunch(-320, Friend("mouse", 110, Pose.SitOnTheGround, .8f).Feels(Feeling.Yummy).Comes(.4f))),
                "Lunchtime! Mouse is full already."),
            new("Put on your pyjamas! What is it?", "bedtime", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Bed(-430, Pic("🧸", -780, -230, 260).Comes(.3f)),
                Lunch(460)),
                "Bedtime! And where can Teddy sleep?"),
            new("Close your books and go home. What do the lessons do?", "finish", Page(Place.Street,
                Swing(-560),
                Leaves(330, AsOne(new[] { "jun", "pip", "fox", "mei" }.Select((who, i) => Friend(who, 330, Pose.Run, .8f).Moves(-700 + i * 330, Ground, .1f + i * .1f, .8f))))),
                "They finish. Hooray, out we go!"),
            new("The long hand is on the two. What do you say?", "ten past", Page(Place.Library,
                Friend("mouse", -660, Pose.PointUp, 1.4f),
                Hangs("twenty to", 5, 40, 660),
                Hangs("ten past", 6, 10, 60, Pic("🐦", 60, 130, 230).Floating().Moves(330, 400, .1f, .6f))),
                "Ten past six! Cuckoo."),
            new("It's nearly three. Twenty minutes are left.", "twenty to", Page(Place.Classroom,
                Friend("fox", -660, Pose.Think, 1.1f),
                Hangs("ten past", 3, 10, 60),
                Hangs("twenty to", 2, 40, 660, Friend("mouse", 330, Pose.Eat, .8f, holds: "🧀").Comes(.2f))),
                "Twenty to three. Mouse is having a break."))
            .After([.. told.Select(t => (new[] { ("", t.Line) }, t.Page))]);
    }

    public Node V7()
    {
        const string wrong = "Look at the long hand.";
        (string Time, Sprite Bird)[] clocks =
        [
            ("8:10", "🐓"), ("6:20", "🦉"), ("4:40", "🐧"), ("1:50", "🦆"),
            ("9:50", "🦜"), ("3:10", "🐥"), ("7:40", "🦩"), ("11:50", "🐦"),
        ];
        return LookFirst.ThenTap(new C7_L04_V7(), Place.Museum, [], [],
            // A bird comes out of each clock that is found.
            [.. clocks.Zip(InRows(8, 4, 462, 402, 0, 27), (clock, at) => Spot(clock.Time, at.X, at.Y, 392, 392, Pic($"clock {clock.Time}", at.X, at.Y, 392),
                Pic($"clock {clock.Time}", at.X, at.Y, 392), Scenic.Oval(at.X, at.Y, 270, 270, "#7A4A2E", "#4A2B1B"), Pic(clock.Bird, at.X, at.Y + 10, 300).Floating().Comes(.1f).Wobbles(12, .4f)))],
            Ask("The museum opens at ten past eight.", "8:10", wrong).Reply("Good morning! Come in."),
            Ask("Two clocks say twenty to.", "4:40,7:40", wrong).Reply("Twenty to five and twenty to eight."),
            Ask("Three clocks are in a hurry. They say ten to.", "1:50,9:50,11:50", wrong).Reply("Ten more minutes, then they ring!"),
            Ask("Which one has the long hand on the four?", "6:20", wrong).Reply("Right! The four means twenty minutes."),
            Ask("The last clock says ten past.", "3:10", wrong).Reply("Now they are all awake. Cuckoo!"));
    }
}
