using static Kestova.Camps.Hours;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Every clock is a pizza, and Bear eats each one that is found. His plates pile up.
public sealed partial class C7_L02
{
    /// <summary>A pizza that tells the time, with all its numbers. The long hand has eaten what it has walked over.</summary>
    static Node Time(string time, float x, float y, float size)
    {
        var (hour, minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        var quarters = "0123"[(minute / 15)..];
        return AsOne(
        [
            Pizza(x, y, size, quarters, olives: false, isCut: true),
            // So the hands are the first thing one sees.
            Oval(x, y, size * .8f, size * .8f, "#FFF9E05C", "#FFF1C85C"),
            .. Enumerable.Range(1, 12).Select(hour => (hour, At: MathF.SinCos(hour * MathF.PI / 6))).Select(n =>
                Text($"{n.hour}", size * (n.hour % 3 == 0 ? .14f : .1f), x + n.At.Sin * size * .475f, y + n.At.Cos * size * .475f, size * .2f, color: n.hour % 3 == 0 ? Color.Ink : "#7A5030", weight: 800)),
            Group("hands", x, y, 0, 0, Hands(size * .7f, hour, minute).Reverse().Select(hand => { hand.Scale = new(MathF.Max(1.6f, hand.Scale.X * 1.2f), 1); return hand; })),
        ]);
    }

    static Node Plates(int all) => AsOne(Enumerable.Range(0, all).Select(i => AsOne(
        Oval(-800 + i % 2 * 14, -325 + i * 34, 250, 58, "#FFFFFF", "#B9C8DC"), Oval(-800 + i % 2 * 14, -318 + i * 34, 170, 30, "#E9F0F8", "#D3DFEC"))));

    /// <summary>The same with two bells and two feet.</summary>
    static Node Alarm(string time, float x, float y, float size) => AsOne(
        Pill("foot", x - size * .36f, y - size * .54f, size * .13f, size * .26f, "#C93A34").Turned(-35),
        Pill("foot", x + size * .36f, y - size * .54f, size * .13f, size * .26f, "#C93A34").Turned(35),
        Oval(x - size * .38f, y + size * .52f, size * .42f, size * .36f, "#FFD75A", "#F0A82E").Turned(35),
        Oval(x + size * .38f, y + size * .52f, size * .42f, size * .36f, "#FFD75A", "#F0A82E").Turned(-35),
        Oval(x, y, size * 1.26f, size * 1.26f, "#F0645A", "#C93A34"),
        Time(time, x, y, size));

    /// <summary>Bear waits with his plate beside three clocks, now on this side and now on that.</summary>
    static QuestionPage Eaten(int i, Place place, string line, string time, string? reply, string[] three, params IEnumerable<IPiece?> found)
    {
        var side = i % 2 == 0 ? 1 : -1;
        return new QuestionPage(line, time, View(new(place), 1.2f + i % 3 * .12f, i % 2 * 120 - 60, 40,
            [Friend("bear", side * 740, Pose.Hold, 1.05f, holds: "🍽️").Feels(Feeling.Hungry), .. three.Zip(SideBySide(3, 485), (at, x) => Spot(at, x - side * 180, 30, 480, 480, Time(at, x - side * 180, 30, 420), []))]), reply)
            .Then(View(new(place), 1.5f, i % 2 * 160 - 80, 60, [Plates(i + 1), .. found]));
    }

    public Node V2()
    {
        static Node Told(string time, string word, int side, Node with) => View(new(Place.Kitchen), 1.4f, 0, 40,
            Friend("owl", side * -700, Pose.Point, .95f), Time(time, side * -130, 110, 600), with, Sign(word, side * -130, -300, 80));
        return AskOnPages(new LookThenTap(), Place.Classroom, "owl",
            Eaten(0, Place.Classroom, "Eight o'clock and one slice more: which clock?", "8:15", "Yes, it's a quarter past eight.", ["6:00", "8:15", "7:45"],
                Time("8:15", 350, 10, 640), Friend("bear", -330, Pose.Eat, 1.15f, holds: "🍕")),
            Eaten(1, Place.Kitchen, "It's fifteen minutes before eight o'clock. Find the clock.", "7:45", "Right! It's a quarter to eight.", ["7:45", "9:30", "8:15"],
                Time("7:45", -260, 10, 640), Friend("bear", 480, Pose.Eat, 1.35f, holds: "🍕")),
            Eaten(2, Place.LivingRoom, "The long hand is on the twelve. Which one is it?", "6:00", "Six o'clock! And Bear is still hungry.", ["9:30", "7:45", "6:00"],
                Friend("bear", 60, Pose.Cheer, 1.4f).Feels(Feeling.Hungry), Time("6:00", 60, -70, 350)),
            Eaten(3, Place.Room, "Fox has eaten half the pizza. Find his clock.", "9:30", "Half past nine, and half is gone.", ["8:15", "9:30", "6:00"],
                Time("9:30", 350, 10, 640), Friend("fox", -330, Pose.Eat, 1.15f, holds: "🍕")))
            .LooksFirst(
                ([("owl", "One slice is gone. It's a quarter past eight.")], Told("8:15", "quarter past", 1, Friend("bear", 560, Pose.Eat, 1.1f, holds: "🍕"))),
                ([("owl", "One slice is still there. It's a quarter to eight.")], Told("7:45", "quarter to", -1, Friend("bear", -560, Pose.Laugh, 1.1f))),
                ([("owl", "The pizza is whole again. It's six o'clock.")], Told("6:00", "o'clock", 1, Friend("bear", 560, Pose.Clap, 1.1f))),
                ([("owl", "Two slices are gone. It's half past nine.")], Told("9:30", "half past", -1, Friend("fox", -560, Pose.Eat, 1.1f, holds: "🍕"))));
    }

    static Node Look(string what, float x) => what switch
    {
        "alarm clock" => Pic("⏰", x, -90, 500),
        "minute" => Pic("⏱️", x, -90, 500),
        "hour" => Pic("⌛", x, -80, 520),
        "a quarter" => Pic(Quarter, x, -100, 470),
        "quarter past" => Time("8:15", x, -60, 420),
        _ => Time("4:45", x, -60, 400),
    };

    public Node V4()
    {
        static QuestionPage Asked(Place place, float zoom, string line, string answer, string reply, string[] three, Node then) => new QuestionPage(line, answer,
            View(new(place), zoom, 0, 40, three.Zip(SideBySide(3, 600), (what, x) => Spot(what, x, -70, 560, 560, Look(what, x), []))), reply).Then(then);
        static Node Close(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.5f, 0, 60, with);
        return AskOnPages(new LookThenTap(), Place.LivingRoom, "mouse",
            Asked(Place.Bedroom, 1.3f, "Rrring! What is that?", "alarm clock", "Bear is still asleep.", ["hour", "alarm clock", "a quarter"],
                Close(Place.Bedroom, Friend("bear", -60, Pose.SleepInBed, 1.4f), Pic("⏰", -480, 200, 380).Floating().Bobs(60, 90, 0).Bobs(60, 90, .6f).Sounds("fx:alarm", 0), Friend("panda", 690, Pose.Ears, 1))),
            Asked(Place.Kitchen, 1.2f, "Three of these, and the egg in the pan is ready.", "minute", "Three minutes, and breakfast is ready!", ["minute", "a quarter", "hour"],
                Close(Place.Kitchen, AsOne(SideBySide(3, 250).Select((x, i) => Pic("⏱️", -480 + x, 190, 240).Floating().Comes(.1f + i * .2f))), Friend("mouse", -480, Pose.Clap, 1), Pic("🍳", 380, -40, 800).Floating())),
            Asked(Place.LivingRoom, 1.4f, "Which one takes an hour?", "hour", "Turn it, and the next hour begins.", ["alarm clock", "minute", "hour"],
                Close(Place.LivingRoom, Pic("⌛", -200, 20, 800).Turns(180, .1f, 1), Friend("snail", 520, Pose.Shrug, 1.5f).Feels(Feeling.Tired))),
            Asked(Place.Party, 1.2f, "Cut a pizza for four. What does each friend get?", "a quarter", "Mouse begins with hers.", ["a quarter", "alarm clock", "minute"],
                Close(Place.Party, Pic("🍕", 260, 20, 860).Floating(), Friend("mouse", -430, Pose.Eat, 1.2f, holds: "🍕").Feels(Feeling.Yummy))),
            Asked(Place.Classroom, 1.2f, "The long hand points to the right. What do you say?", "quarter past", "Cuckoo! It's a quarter past eight.", ["quarter to", "quarter past", "hour"],
                Close(Place.Classroom, Time("8:15", -280, 40, 740), Pic("🐦", -200, 60, 460).Floating().Moves(480, 130, .1f, .6f), Pic("🎵", 700, 330, 190).Floating().Comes(.6f))),
            Asked(Place.Room, 1.3f, "The long hand points to the left. And now?", "quarter to", "Cuckoo! It's a quarter to five.", ["minute", "quarter past", "quarter to"],
                Close(Place.Forest, Time("4:45", 280, 40, 740), Friend("owl", -480, Pose.Sing, 1.35f), Pic("🎵", -760, 330, 190).Floating().Comes(.3f))))
            .LooksFirst(
                ([("mouse", "Bear puts his alarm clock under three pillows.")], View(new(Place.Bedroom), 1.5f, 0, 40,
                    Pic("⏰", 230, -230, 300).Wobbles(8, .3f).Wobbles(8, 1.2f), Pic("pillow", 250, -60, 520).Floating().Wobbles(3, .4f), Pic("pillow", 230, 70, 520).Floating().Wobbles(3, .6f), Pic("pillow", 260, 200, 520).Floating().Wobbles(3, .8f), Friend("bear", -430, Pose.Ears, 1.15f))),
                ([("mouse", "Sixty seconds make one minute.")], View(new(Place.Kitchen), 1.4f, 100, 40, Pic("⏱️", 230, -20, 640), Friend("mouse", -430, Pose.Clap, 1.15f))),
                ([("mouse", "Sixty minutes make one hour.")], View(new(Place.LivingRoom), 1.4f, -100, 40, Pic("⌛", 230, -20, 640).Turns(180, .5f, .9f), Friend("snail", -430, Pose.Stand, 1.3f))),
                ([("mouse", "Four friends, one pizza, and everybody has a quarter.")], View(new(Place.Party), 1.2f, 0, 40,
                    [.. new[] { "bear", "fox", "pip", "mei" }.Select((who, i) => Friend(who, -660 + i * 440, Pose.Eat, .95f, holds: "🍕").Feels(Feeling.Yummy))])),
                ([("mouse", "First the hour, then the long hand goes on to the three.")], View(new(Place.Classroom), 1.3f, 0, 40, Time("8:15", 200, 90, 680), Friend("owl", -560, Pose.Point, 1.1f))),
                ([("mouse", "The long hand is on the nine. The next hour is coming!")], View(new(Place.Classroom), 1.5f, 100, 40, Time("4:45", 200, 90, 680), Friend("owl", -560, Pose.PointUp, 1.1f))));
    }

    public Node V7() => SpellThem(
        (Taught("hour", "An hour! All the sand is at the bottom.", "You can't hear its first letter!"), "bw"),
        (new("clock", "clock 8:15", "A clock! It says a quarter past eight.", "It has a face, but no nose."), "ae"))
        .AndThere(
            View(new(Place.Park), 1.3f, 0, 40, Pic("⌛", 0, -20, 660).Wobbles(6, .3f), Friend("mouse", -560, Pose.Clap, 1)),
            View(new(Place.Park), 1.4f, 0, 40, Time("8:15", 130, 90, 640), Friend("bear", -520, Pose.Beg, 1.1f).Feels(Feeling.Hungry)));

    public Node V8()
    {
        var quiz = AskOnPages(Place.Market, "zarir",
            Eaten(0, Place.Kitchen, "Bear's lunch is at noon.", "12:00", null, ["8:15", "12:00", "9:30"],
                Friend("bear", 60, Pose.Cheer, 1.4f).Feels(Feeling.Yummy), Time("12:00", 60, -70, 350), Pic("🍔", 640, 60, 300).Floating().Bobs(0, 50, .2f)),
            Eaten(1, Place.Bathroom, "One slice after seven.", "7:15", null, ["7:15", "7:45", "1:00"],
                Oval(-200, 110, 740, 740, "#FFFFFF", "#8CBBD9"), Time("7:15", -200, 110, 570), Friend("fox", 480, Pose.BrushTeeth, 1.4f)),
            Eaten(2, Place.Library, "It's nearly six. Only a quarter is left!", "5:45", null, ["2:15", "4:30", "5:45"],
                Friend("owl", 60, Pose.Stand, 1.4f, -190), Pic("📖", 60, -10, 880), Time("5:45", 60, 0, 400)),
            Eaten(3, Place.LivingRoom, "Noon and one hour more.", "1:00", null, ["12:00", "1:00", "10:45"],
                Pic("📺", 140, 40, 1000), Time("1:00", 95, 30, 410), Friend("mouse", -480, Pose.Eat, 1.2f, holds: "🧀")),
            Eaten(4, Place.Bedroom, "Panda's alarm clock rings at a quarter to eight.", "7:45", null, ["7:45", "7:15", "8:15"],
                Friend("panda", -200, Pose.SleepInBed, 1.4f), Alarm("7:45", 600, 0, 440).Wobbles(8, .1f, .1f).Wobbles(8, .6f, .1f)),
            Eaten(5, Place.Playground, "Half past four! Zarir has football now.", "4:30", null, ["9:30", "5:45", "4:30"],
                Pic("🥅", 330, 20, 1050), Time("4:30", 330, -100, 420), Friend("zarir", -440, Pose.Kick, 1.1f)),
            Eaten(6, Place.Forest, "Owl has a late lunch. It's a quarter past two.", "2:15", null, ["10:45", "2:15", "12:00"],
                Pic("🐌", -60, -20, 900), Time("2:15", 90, 60, 440), Friend("owl", 640, Pose.Eat, 1.1f, holds: "🥪")),
            Eaten(7, Place.Hills, "Wake up, Teddy! It's fifteen minutes before eleven.", "10:45", null, ["10:45", "1:00", "4:30"],
                Pic("☀️", 200, 100, 1000).Floating(), Time("10:45", 200, 100, 500), Friend("teddy", -400, Pose.Cheer, 2)),
            Eaten(8, Place.Classroom, "The short hand is between nine and ten.", "9:30", null, ["8:15", "7:15", "9:30"],
                Box(-150, 90, 1000, 640, 40, "#B97B45"), Box(-150, 90, 950, 590, 24, "#2F7D5B"), Time("9:30", -150, 90, 500), Friend("rabbit", 560, Pose.Think, 1.3f)),
            Eaten(9, Place.Restaurant, "The long hand has eaten one slice after eight.", "8:15", null, ["5:45", "8:15", "2:15"],
                Time("8:15", -270, 10, 590), Friend("bear", 520, Pose.Eat, 1.9f, -700, holds: "🍕").Feels(Feeling.Yummy)));
        return WithCounter(quiz, View(new(Place.Restaurant), 1.2f, 0, 40,
            Plates(10), Friend("bear", -130, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Sick), Pic("⏰", 430, -210, 270).Wobbles(14, .2f, .1f).Wobbles(14, .7f, .1f), Friend("owl", 760, Pose.Laugh, .9f)))
            .Ends("bear", "Rrring! Is it time for pizza number eleven?");
    }
}
