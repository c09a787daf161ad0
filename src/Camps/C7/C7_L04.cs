using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Lunchtime is at ten to twelve. Bear sees a ten and a twelve, comes at ten o'clock, and has to cook.</summary>
public sealed class C7_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ten past, twenty to", "🕰️");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.SchoolYard,
        Place.Playground,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Playground,
        Place.Museum,
        Place.Station,
    ];

    public override string[] Hosts => ["owl", "mei", "jun", "mum", "jun", "bear", "grandpa", "panda"];

    public override Word[] Words =>
    [
        new("break", Break),
        new("lunchtime", "🍱"),
        new("bedtime", Bedtime),
        new("finish", Finish),
    ];

    public override Phrase[] Phrases => [("It's ten past three.", "clock 3:10"), "School finishes at twenty to five."];

    public override Phrase[] Tale => ["Lunch is at ten to twelve.", "Bear mixes up the two hands of the clock, so he sits at the table at ten, with a spoon."];

    const string Cook = "👩🏻‍🍳", Break = "break at school", Finish = "school is over", Bedtime = "teddy in bed";

    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Break,
            512,
            () => Group("", 0, 0, 512, 512,
                Pic("🛝", 30, -20, 440),
                Friend("jun", -150, Pose.Jump, .6f, -230),
                Friend("mei", 170, Pose.Run, .55f, -240)));
        Sprite.Paint(Finish,
            512,
            () => Group("", 0, 0, 512, 512,
                Pic("🏫", 0, 60, 400),
                Friend("jun", -150, Pose.Run, .62f, -240),
                Friend("pip", 10, Pose.Run, .66f, -250),
                Friend("mei", 160, Pose.Run, .62f, -240)));
        Sprite.Paint(Bedtime, 512, () => Group("", 0, 0, 512, 512, Pic("🌙", 150, 160, 150), Pic("🛏️", 0, -60, 460), Pic("🧸", -90, 20, 190)));
    }

    // Everybody looks at it.
    static Node Wall(int hour, int minute, float x = 0, float y = 270, float size = 400) => Clock(hour, minute, x, y, size);

    public Node V1() => Story(
        ([("owl", "Good morning! It's ten past eight, and school starts.")],
            Page(Place.Classroom,
                Wall(8, 10, 60),
                Friend("owl", -640, Pose.Point),
                Friend("fox", 300, Pose.Write, .8f),
                Friend("pip", 560, Pose.Write, .85f),
                Friend("bear", 1200, Pose.Hold, .95f, holds: "🥄").Walks(800, .4f))),
        ([("bear", "When do we eat?"), ("owl", "Lunchtime is at ten to twelve.")],
            Page(Place.Classroom, Wall(8, 20, 60), Friend("owl", -420, Pose.Point, 1.1f), Friend("bear", 480, Pose.PointUp, 1.1f))),
        ([("bear", "One hand on the ten, one on the twelve. I can do that!")],
            Page(Place.Classroom, Wall(10, 0, -480, 160, 520), Friend("bear", 130, Pose.Whisper, 1.1f), Friend("panda", 640, Pose.Clap, 1.05f))),
        ([("bear happy", "Ten and twelve! It's lunchtime!")],
            Page(Place.Classroom,
                Wall(10, 0, -330, 310, 360),
                Friend("panda", -700, Pose.Write, .85f),
                Friend("fox", -410, Pose.Write, .85f),
                Friend("bear", 60, Pose.Jump, 1.05f, -400),
                Friend("pip", 440, Pose.Write, .9f),
                Friend("mei", 710, Pose.Write, .85f))),
        ([("bear", "Where is everybody?")],
            Page(Place.Restaurant,
            [
                Friend("bear", -480, Pose.Hold, 1.1f, holds: "🥄"),
                Table(120, Ground, 1640, 240, Color.White),
                .. SideBySide(5, 290).Select(x => Pic("🍽️", x + 190, -60, 180)),
            ])),
        ([(Cook, "Bear! It's only ten o'clock. The carrots are still dirty!")],
            Page(Place.Kitchen, Friend(Cook, -360, Pose.Hold, 1.1f, holds: "🥕").Feels(Feeling.Surprised), Friend("bear", 420, Pose.Shoulders, 1.1f))),
        ([(Cook, "The short hand tells the hour. It's on the ten."), ("bear sad", "Oh no. I always mix them up.")],
            Page(Place.Kitchen, Wall(10, 0, 40, 180, 480), Friend(Cook, -560, Pose.Point, 1.1f), Friend("bear", 640, Pose.Head, 1.05f))),
        ([(Cook, "Break is at ten past ten. Go out and play!"), ("bear", "I can't play. My tummy is too loud.")],
            Page(Place.Kitchen,
                Wall(10, 10, 40, 250, 360),
                Friend(Cook, -480, Pose.Wave, 1.1f),
                Friend("bear", 480, Pose.Shoulders, 1.1f).Feels(Feeling.Hungry),
                Pic("🎵", 330, 60, 110).Comes(3),
                Pic("🎶", 680, 90, 120).Comes(3.4f))),
        ([(Cook, "Then cook with me. We must finish at ten to twelve!"), ("bear", "How many carrots?")],
            Page(Place.Kitchen,
            [
                .. Enumerable.Range(0, 5).SelectMany(row => SideBySide(5 - row, 125).Select((x, i) =>
                    Pic("🥕", 610 + x, Ground + 70 + row * 105, 200).Turned((row * 3 + i) * 29 % 50 - 25))),
                Friend(Cook, -640, Pose.Point, 1.05f),
                Friend("bear", -60, Pose.Cook, 1.1f),
            ])),
        ([("panda happy", "Lunchtime! Mmm, what a smell!")],
            Page(Place.Restaurant,
                Wall(11, 50, -60),
                Friend("panda", 1200, Pose.Run, 1.1f).Walks(380),
                Friend("fox", 1500, Pose.Run).Walks(700),
                Friend("bear", -560, Pose.Hold, 1.1f, holds: "boiling-pot"))),
        ([("fox", "This is the best soup in the world! Who is the new cook?")],
            Page(Place.Restaurant,
            [
                Friend("panda", -560, Pose.Eat, .95f, -300, "🥣"),
                Friend("fox", -180, Pose.Eat, 1, -300, "🥣"),
                Friend("pip", 200, Pose.Eat, 1, -300, "🥣"),
                Friend("owl", 560, Pose.Eat, 1, -300, "🥣"),
                Table(0, Ground, 1560, 190, Color.White),
            ])),
        ([("panda", "Shh. For him it's bedtime.")],
            Page(Place.Restaurant,
                Friend("bear", 120, Pose.Stand, 1, -330, wears: "cooks-hat").Feels(Feeling.Asleep),
                Table(120, Ground, 900, 260, Color.White),
                Pic("🥣", 0, -50, 180),
                Pic("🥄", 210, -50, 130),
                Pic("💤", 420, 320, 180),
                Friend("panda", -620, Pose.Whisper, 1.1f).FacingRight())));

    public Node V2() => TellAndAsk(
    [
        new("ten past", "clock 3:10", "The long hand is on the two. It's ten past three.", "The lesson ends at three. Fox needs ten more minutes."),
        new("twenty to", "clock 4:40", "The long hand is on the eight. It's twenty to five.", "It's twenty minutes before five o'clock."),
        new("twenty past", "clock 9:20", "The long hand is on the four. It's twenty past nine.", "Nine o'clock and twenty minutes: find it."),
        new("ten to", "clock 11:50", "The long hand is on the ten. It's ten to twelve.", "Bear must wait ten more minutes for noon."),
    ], Telling.Photos).ToldOn(
        AtTheClock(Place.Classroom, 3, 10, Friend("fox", -125, Pose.Write, .78f)),
        AtTheClock(Place.SchoolYard, 4, 40, Friend("jun", -125, Pose.Run, .78f).FacingRight()),
        AtTheClock(Place.Playground, 9, 20, Friend("mei", -125, Pose.Jump, .78f)),
        AtTheClock(Place.Restaurant, 11, 50, Friend("bear", -125, Pose.Hold, .76f, holds: "🥄").Feels(Feeling.Hungry)));

    static Node AtTheClock(Place place, int hour, int minute, Node who) => Page(place, who, Clock(hour, minute, 190, -70, 370));

    public Node V3() => NameThem(
    [
        Taught("break", "A break is for a ball and an apple."),
        Taught("lunchtime", "Wash your hands and sit down."),
        Taught("bedtime", "Brush your teeth and find Teddy."),
        Taught("finish", "The last bell rings, and out we run!"),
    ], tells: true, housed: false).OnceNamed(Podiums(4),
        AsOne(Up("jun", Pose.Kick, -30), Pic("⚽", 70, -80, 90).Moves(130, 60, .3f, .5f).Moves(130, -80, .8f, .4f)),
        AsOne(Up("mei", Pose.Wash), Pic("🍱", -130, -50, 130)),
        AsOne(Up("jun", Pose.BrushTeeth, -30), Pic("🧸", 110, -40, 150)),
        AsOne(Pic("🔔", 110, 110, 120).Wobbles(20, .2f).Wobbles(20, .8f), Up("pip", Pose.Run, -20)));

    // Jun turns the hands: minutes count on from the hour that the clock shows first.
    static Node Turned(int hour, int minute, int by, float at, float seconds = 1.4f, float x = 170, float y = 210, float size = 460)
    {
        var clock = Clock(hour, minute, x, y, size);
        clock["hour"].Turns(-(hour * 30 + (minute + by) / 2f), at, seconds);
        clock["minute"].Turns(-(minute + by) * 6, at, seconds);
        return clock;
    }

    static Node Jun(Feeling feels) => Friend("jun", 690, Pose.Climb, 1.05f).Feels(feels);

    public Node V4() => Story(
        ([("mum", "Jun, it's twenty to nine. Bedtime!"), ("jun", "Is it? My clock says ten past seven.")],
            Evening(Turned(8, 40, -90, 2.6f), Friend("mum", -480, Pose.Point, 1.1f), Jun(Feeling.Happy))),
        ([("mum surprised", "Really? And now?"), ("jun happy", "Now it's ten to six!")],
            Evening(Turned(7, 10, -80, 1.6f), Friend("mum", -480, Pose.Think, 1.1f), Jun(Feeling.Proud))),
        ([("mum happy", "Wonderful! Then you have time for your homework.")],
            Evening([
                Turned(5, 50, 0, 0),
                Friend("mum", -560, Pose.Point, 1.1f),
                .. Enumerable.Range(0, 6).Select(i => Pic("📚", -190 + i % 2 * 14, -270 + i * 92, 170).Comes(.4f + i * .3f)),
                Jun(Feeling.Surprised),
            ])),
        ([("jun worried", "Wait, Mum! The clock is wrong.")],
            Evening(Turned(5, 50, 180, .2f, 2.4f), Friend("mum", -480, Pose.Laugh, 1.1f), Jun(Feeling.Worried))),
        ([("jun tired", "It's bedtime! Good night!")],
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Clock(8, 50, -560, 200, 360),
                Friend("jun", -30, Pose.SleepInBed, 1.35f),
                Pic("👟", 400, -120, 150).Turns(-60, 0, .01f),
                Friend("mum", 700, Pose.Laugh, .95f))));

    static Node Evening(params IEnumerable<Node> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night), with);

    public Node V5() => Song("jun", "schoolbell",
        ("School starts at ten past eight, and Fox is nearly late!",
            Page(Place.SchoolYard,
                Clock(8, 10, -560, 200, 380),
                Pic("🎒", 1150, -300, 200).Moves(170, -300, .2f, 1.6f),
                Friend("fox", 1100, Pose.SitOnTheGround, 1.1f, -280).Moves(130, -280, .2f, 1.6f))),
        ("At ten past ten it's break, and Bear has cherry cake!",
            Page(Place.SchoolYard,
                Clock(10, 10, -600, 200, 360),
                Friend("bear", 20, Pose.Eat, 1.1f, holds: "🍰"),
                Friend("panda", 560, Pose.Shoulders, 1.05f).Feels(Feeling.Sad))),
        ("At lunchtime we have rice, it's hot and very nice!",
            Page(Place.Restaurant,
                Clock(11, 50, -600, 200, 360),
                Friend("owl", 60, Pose.Eat, 1.2f, holds: "🍚"),
                Pic("smoke", -60, 60, 120).Comes(.3f).Moves(-150, 330, .3f, 2),
                Friend("jun", 600, Pose.Eat, 1.1f, holds: "🍚"))),
        ("At ten past three we're free, we run home for our tea!",
            Page(Place.Street,
            [
                Clock(3, 10, -640, 200, 340),
                .. SideBySide(3, 380).Select((x, i) => Pic("🎒", x + 220, 0, 250).Moves(x + 220, 50, i * .3f, .5f).Moves(x + 220, 0, .6f + i * .3f, .5f)),
                .. new[] { "jun", "pip", "fox" }.Select((who, i) => Friend(who, -260 + i * 380, Pose.Run, 1.05f)),
            ])),
        ("At bedtime, ten to nine, the stars begin to shine!",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Clock(8, 50, -600, 200, 360),
                Friend("jun", 60, Pose.WakeUp, 1.2f).Feels(Feeling.Tired),
                Pic("🧸", 600, -190, 320),
                Pic("⭐", 380, 330, 110).Comes(.5f),
                Pic("⭐", 640, 240, 90).Comes(1))));

    // From the first break to bedtime, all in one picture.
    public Node V6()
    {
        static Node Tower(Sprite time, float x, params IEnumerable<IPiece?> then) => AsOne(
        [
            Scenic.Box(x, 130, 210, 420, 12, "#F6C79A", "#DD9C68"),
            Scenic.Cut("M -130 0 L 0 -110 L 130 0 Z", 6, "#E8694A", "#B9442F").At(x, 340),
            .. then,
            Pic(time, x, 225, 200),
        ]);
        static Node Night(params IEnumerable<IPiece?> then) => AsOne(
        [
            Scenic.Cut("M -270 0 L 0 -120 L 270 0 Z", 6, "#7B6BE0", "#5647B5").At(-330, 360),
            Scenic.Box(-330, 110, 440, 500, 12, "#D9D2FA", "#B3A8E8"),
            Scenic.Box(-330, 190, 380, 300, 24, "#FFFFFF", "#DCE5F2"),
            Scenic.Box(-330, 190, 340, 260, 14, "#35457F", "#4F5FA5"),
            Pic("🌙", -220, 260, 80),
            Pic("🛏️", -340, 150, 250),
            Pic("🧸", -390, 190, 100),
            .. then,
        ]);
        static Node Lunch(Pose pose) => AsOne(
            Friend("rabbit", 60, pose, .62f, holds: pose == Pose.Eat ? "🍚" : "🥄"),
            Friend("owl", 270, pose, .62f, holds: pose == Pose.Eat ? "🍚" : "🥄"),
            Table(165, Ground, 420, 130, Color.White),
            Pic("🍱", 165, -170, 160));
        return LookFirst.ToldThenTap(
            [
                Taught("break", "The bell rings, and the swings are full.", "No lesson now! Go and play in the playground."),
                Taught("lunchtime", "It's in the middle of the day.", "Rice, soup and spoons are ready. What is it?"),
                Taught("bedtime", "The moon is up, and Teddy waits.", "Put on your pyjamas! What is it?"),
                Taught("finish", "School finishes at twenty to five today.", "Close your books and go home. What do the lessons do?"),
                new("ten past", Hours.TenPast, "Ten little minutes after the hour.", "The long hand is on the two. What do you say?"),
                new("twenty to", Hours.TwentyTo, "Twenty minutes before the next hour.", "It's nearly three. Twenty minutes are left."),
            ],
            [
                Page(Place.Playground,
                    Pic("🔔", -640, 250, 210).Turns(25, .2f, .2f).Turns(-25, .5f, .3f).Turns(25, .9f, .3f).Turns(0, 1.3f, .2f),
                    Pic("swing", 0, -20, 700),
                    Friend("jun", 0, Pose.Sit, .85f, -260),
                    Friend("mei", -480, Pose.Run, 1.05f).FacingRight(),
                    Friend("fox", 560, Pose.Jump, 1.05f)),
                Page(Place.Restaurant,
                    Clock(12, 0, 0, 270, 360),
                    Friend("bear", -420, Pose.Eat, 1, -300, "🍚"),
                    Friend("mei", 0, Pose.Eat, 1, -300, "🍚"),
                    Friend("owl", 420, Pose.Eat, 1, -300, "🍚"),
                    Table(0, Ground, 1300, 170, Color.White)),
                Page(new Backdrop(Place.Bedroom, Mood.Night),
                    Pic("🌙", -560, 300, 210),
                    Pic("🛏️", 60, -130, 620),
                    Pic("🧸", -40, 10, 240).Wobbles(8, .8f),
                    Friend("jun", 640, Pose.BrushTeeth, 1.05f)),
                Page(Place.SchoolYard,
                    Clock(4, 40, 40, 270, 360),
                    Friend("jun", -500, Pose.Run, 1.05f).Walks(-760, .6f),
                    Friend("mei", 0, Pose.Run, 1.05f).Walks(-360, .6f),
                    Friend("pip", 800, Pose.Run, 1.15f).Walks(460, .6f)),
                Page(Place.Library, Turned(6, 0, 10, .4f, 1.6f, 200, 60, 620), Friend("mouse", -560, Pose.PointUp, 1.7f)),
                Page(Place.Library, Turned(2, 20, 20, .4f, 1.6f, 200, 60, 620), Friend("fox", -560, Pose.Think, 1.15f)),
            ],
            [Host()],
            Spot("bedtime", -330, 190, 390, 310, Night(), Night(Pic("💤", -250, 300, 120).Comes(0), Pic("⭐", -430, 270, 70).Comes(.5f))),
            Spot("ten past", 90, 200, 240, 420, Tower(Hours.TenPast, 90), Tower(Hours.TenPast, 90, Pic("🐦", 90, 225, 130).Moves(250, 300, 0, .5f))),
            Spot("twenty to", 400, 200, 240, 420,
                Tower(Hours.TwentyTo, 400),
                Tower(Hours.TwentyTo, 400, Pic("🐦", 400, 225, 130).Moves(560, 300, 0, .5f))),
            Spot("break", -360, -180, 320, 320,
                Pic("🛝", -360, -180, 320),
                Pic("🛝", -360, -180, 320), Friend("mei", -430, Pose.SitOnTheGround, .4f, -60).Moves(-230, -320, .2f, .7f).Does(Pose.Cheer, 1)),
            Spot("lunchtime", 165, -210, 440, 300, Lunch(Pose.Hold), Lunch(Pose.Eat)),
            Spot("finish", 710, -110, 420, 430,
                Pic("🏫", 710, -100, 420),
                [
                Pic("🏫", 710, -100, 420),
                .. new[] { "jun", "pip", "fox" }.Select((who, i) => Friend(who, 700, Pose.Run, .45f, -300)
                    .Moves(560 - i * 40, -340, i * .2f, .5f).Moves(-1200, -340, .5f + i * .2f, 2)),
            ]));
    }

    public Node V7()
    {
        const string wrong = "Look at the long hand.";
        var part = new C7_L04_V7();
        var scene = LookFirst.ThenTap(part, Place.Museum, Staging.Gallery, [],
            [.. new[]
            {
                "8:10",
                "3:10",
                "5:10",
                "6:20",
                "10:20",
                "4:40",
                "7:40",
                "1:50",
                "9:50",
                "11:50",
            }.Select(time => (time, (Sprite)$"clock {time}"))],
            Ask("The museum opens at ten past eight.", "8:10", wrong).Reply("Good morning! Come in."),
            Ask("Two clocks say twenty to.", "4:40,7:40", wrong).Reply("Twenty to five and twenty to eight."),
            Ask("Three clocks are in a hurry. They say ten to.", "1:50,9:50,11:50", wrong).Reply("Ten more minutes, then they ring!"),
            Ask("Which two have the long hand on the four?", "6:20,10:20", wrong).Reply("Right! The four means twenty minutes."),
            Ask("Two more clocks say ten past.", "3:10,5:10", wrong).Reply("Now they are all awake. Cuckoo!"));
        // A bird comes out of each clock that is found.
        foreach (var clock in part.btnsList) clock["right"].Add(Pic("🐦", clock.Width * .3f, clock.Height * .48f, 96).Comes(.1f).Wobbles(14, .5f));
        return scene;
    }

    public Node V8()
    {
        (string Line, string Right, string[] Wrong)[] trains =
        [
            ("The train to the sea leaves at ten past three.", "3:10", ["2:15", "2:50", "3:50"]),
            ("Panda gets on at twenty to five.", "4:40", ["5:40", "5:20", "4:20"]),
            ("Lunch on the train! It's ten to twelve.", "11:50", ["10:00", "12:10", "12:50"]),
            ("Nine o'clock and twenty minutes.", "9:20", ["4:45", "9:40", "8:40"]),
            ("It's ten minutes before eight. Teddy goes to bed.", "7:50", ["8:10", "8:50", "10:40"]),
            ("The school trip arrives at twenty to eleven.", "10:40", ["11:20", "11:40", "8:50"]),
            ("Fox is ten minutes late for the six o'clock train.", "6:10", ["5:50", "2:30", "7:10"]),
            ("It's nearly one. Ten minutes are left.", "12:50", ["1:10", "1:50", "12:10"]),
            ("Short hand after the two, long hand on the four.", "2:20", ["4:10", "2:40", "1:40"]),
            ("School finishes at twenty to four. All aboard!", "3:40", ["4:20", "4:40", "8:15"]),
        ];
        string[] platforms = ["one", "two", "three", "four"];
        // The right one never hangs twice in the same place.
        string[][] times = [.. trains.Select((t, q) => { List<string> all = [.. t.Wrong]; all.Insert(q * 3 % 4, t.Right); return all.ToArray(); })];
        var part = new C7_L04_V8();
        part.btnInfos = [.. times.Select(four => new BtnInfo { btnContents = [.. four.Select(Told)], btnClips = Spoken(four.Select(Told)) })];
        var scene = LookFirst.ThenTap(part,
            Place.Station, Staging.Signs,
            [],
            [.. platforms.Select(p => (p, (Sprite)"clock 12:00"))],
            [.. trains.Select((t, q) => Ask(t.Line, platforms[q * 3 % 4]))]);
        foreach (var (i, sign) in part.btnsList.Index())
        {
            var face = sign["face"]["Image"];
            face.Remove(face.Get<Picture>()!);
            face.Add(new TurnsWithQuestions());
            foreach (var four in times) face.Add(Later(Pic($"clock {four[i]}", 0, 0, face.Width)));
        }
        return WithCounter(scene, part, Grows.Train);
    }

    /// <summary>"It's twenty to five." for "4:40".</summary>
    static string Told(string time)
    {
        string[] numbers = ["twelve", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven"];
        var (hour, minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        static string Way(int minutes) => minutes switch { 15 => "a quarter", 20 => "twenty", _ => "ten" };
        return minute switch
        {
            0 => $"It's {numbers[hour % 12]} o'clock.",
            30 => $"It's half past {numbers[hour % 12]}.",
            < 30 => $"It's {Way(minute)} past {numbers[hour % 12]}.",
            _ => $"It's {Way(60 - minute)} to {numbers[(hour + 1) % 12]}.",
        };
    }
}
