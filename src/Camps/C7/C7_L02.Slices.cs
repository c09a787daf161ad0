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
            Group("hands", x, y, 0, 0, Hands(size * .7f, hour, minute).Reverse().Select(hand => { hand.Scale = hand.Name == "carrot" ? new(1.9f, .86f) : new(1.5f, 1.2f); return hand; })),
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

    /// <summary>Somebody hungry looks over three clocks, now here and now there.</summary>
    static QuestionPage Eaten(int i, Place place, Mood hour, string line, string time, string? reply, string[] three, Node who, params IEnumerable<IPiece?> found)
    {
        var side = i % 2 == 0 ? 1 : -1;
        return new QuestionPage(line, time, View(new(place, hour), 1.3f + i % 3 * .15f, i % 2 * 160 - 80, 60,
            [who.At(side * 310, -400).Looks(side * -6, -4), .. three.Select((at, n) => (at, X: (n - 1) * 610, Y: n == 1 ? -110 : n == 1 + side ? -100 : 10)).Select(c => Spot(c.at, c.X, c.Y, 520, 520, Time(c.at, c.X, c.Y, 480), []))]), reply)
            .Then(View(new(place, hour), 1.5f, i % 2 * 160 - 80, 60, [Plates(i + 1), .. found]));
    }

    public Node V2()
    {
        static Node Told(string time, string word, int side, Node with) => View(new(Place.Kitchen), 1.4f, 0, 40,
            Friend("owl", side * -700, Pose.Point, .95f), Time(time, side * -130, 110, 600), with, Sign(word, side * -130, -300, 80));
        return AskOnPages(new LookThenTap(), Place.Classroom, "owl",
            Eaten(0, Place.Classroom, Mood.Day, "It's a quarter past eight. Which pizza is it?", "8:15", "Yes! One slice is gone, and the hand is on the three.", ["6:00", "8:15", "7:45"], Hungry("bear"),
                Time("8:15", 350, 10, 640), Friend("bear", -330, Pose.Eat, 1.15f, holds: "🍕")),
            Eaten(1, Place.Kitchen, Mood.Evening, "It's a quarter to eight. Which pizza is it?", "7:45", "Right! One slice more, and it's eight.", ["7:45", "9:30", "8:15"], Hungry("bear"),
                Time("7:45", -260, 10, 640), Friend("bear", 480, Pose.Eat, 1.35f, holds: "🍕")),
            Eaten(2, Place.LivingRoom, Mood.Day, "It's six o'clock. Which pizza is it?", "6:00", "The whole pizza! And Bear is still hungry.", ["9:30", "7:45", "6:00"], Hungry("bear"),
                Friend("bear", 60, Pose.Cheer, 1.4f).Feels(Feeling.Hungry), Time("6:00", 60, -70, 350)),
            Eaten(3, Place.Room, Mood.Night, "It's half past nine. Fox has eaten half the pizza!", "9:30", "Half past nine, and half is gone.", ["8:15", "9:30", "6:00"], Hungry("fox"),
                Time("9:30", 350, 10, 640), Friend("fox", -330, Pose.Eat, 1.15f, holds: "🍕")))
            .LooksFirst(
                ([("owl", "One slice is gone. It's a quarter past eight.")], Told("8:15", "quarter past", 1, Friend("bear", 560, Pose.Eat, 1.1f, holds: "🍕"))),
                ([("owl", "One slice is still there. It's a quarter to eight.")], Told("7:45", "quarter to", -1, Friend("bear", -560, Pose.Laugh, 1.1f))),
                ([("owl", "The pizza is whole again. It's six o'clock.")], Told("6:00", "o'clock", 1, Friend("bear", 560, Pose.Clap, 1.1f))),
                ([("owl", "Two slices are gone. It's half past nine.")], Told("9:30", "half past", -1, Friend("fox", -560, Pose.Eat, 1.1f, holds: "🍕"))));
    }

    static Node Hungry(string who) => Friend(who, 0, Pose.Shoulders, 1.3f).Feels(Feeling.Hungry);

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
            Asked(Place.LivingRoom, 1.4f, "Snail waits sixty minutes. What does she look at?", "hour", "Turn it, and the next hour begins.", ["a quarter", "minute", "hour"],
                Close(Place.LivingRoom, Pic("⌛", -200, 20, 800).Turns(180, .1f, 1), Friend("snail", 520, Pose.Shrug, 1.5f).Feels(Feeling.Tired))),
            Asked(Place.Party, 1.2f, "Cut a pizza for four. What does each friend get?", "a quarter", "Mouse begins with hers.", ["a quarter", "alarm clock", "minute"],
                Close(Place.Party, Pic("🍕", 260, 20, 860).Floating(), Friend("mouse", -430, Pose.Eat, 1.2f, holds: "🍕").Feels(Feeling.Yummy))),
            Asked(Place.Classroom, 1.2f, "The long hand points to the right. What do you say?", "quarter past", "Cuckoo! It's a quarter past eight.", ["quarter to", "quarter past", "hour"],
                Close(Place.Classroom, Time("8:15", -280, 40, 740), Pic("🐦", -200, 60, 460).Floating().Moves(480, 130, .1f, .6f), Pic("🎵", 700, 330, 190).Floating().Comes(.6f))),
            Asked(Place.Room, 1.3f, "The long hand points to the left. And now?", "quarter to", "Cuckoo! It's a quarter to five.", ["minute", "quarter past", "quarter to"],
                Close(Place.Forest, Time("4:45", 280, 40, 740), Friend("owl", -480, Pose.Sing, 1.35f), Pic("🎵", -760, 330, 190).Floating().Comes(.3f))))
            .LooksFirst(
                ([("mouse", "Bear puts his alarm clock under three pillows.")], View(new(Place.Bedroom), 1.5f, 0, 40,
                    Pic("⏰", 230, -230, 300).Wobbles(8, .3f).Wobbles(8, 1.2f), Pic("pillow", 250, -60, 520).Floating().Wobbles(3, .4f),
                    Pic("pillow", 230, 70, 520).Floating().Wobbles(3, .6f), Pic("pillow", 260, 200, 520).Floating().Wobbles(3, .8f), Friend("bear", -430, Pose.Ears, 1.15f))),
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
            (WithLetters(new(Place.Park, Mood.Evening), Friend("snail", -600, Pose.Stand, 1.3f, BehindLetters).Feels(Feeling.Tired)), Spelled(60, Pic("⌛", 0, 250, 500)),
                View(new(Place.Park, Mood.Evening), 1.4f, 0, 40, Pic("⌛", -60, -20, 700).Wobbles(6, .3f), Friend("snail", 560, Pose.Cheer, 1.6f))),
            (WithLetters(new(Place.Park), Friend("zarir", -360, Pose.Nose, 1.1f, BehindLetters)), Spelled(220, Pic("clock 8:15", 0, 250, 500)),
                View(new(Place.Park), 1.4f, 0, 40, Time("8:15", 130, 90, 640), Friend("bear", -520, Pose.Beg, 1.1f).Feels(Feeling.Hungry))));

    public Node V8()
    {
        var quiz = AskOnPages(Place.Market, "zarir",
            Eaten(0, Place.Kitchen, Mood.Day, "Bear's lunch is at twelve o'clock.", "12:00", null, ["8:15", "12:00", "9:30"], Hungry("bear"),
                Friend("bear", 60, Pose.Cheer, 1.4f).Feels(Feeling.Yummy), Time("12:00", 60, -70, 350), Pic("🍔", 640, 60, 300).Floating().Bobs(0, 50, .2f)),
            Eaten(1, Place.Bathroom, Mood.Night, "Fox brushes his teeth at a quarter past seven.", "7:15", null, ["7:15", "7:45", "1:00"], Friend("fox", 0, Pose.BrushTeeth, 1.3f),
                Oval(-200, 110, 740, 740, "#FFFFFF", "#8CBBD9"), Time("7:15", -200, 110, 570), Friend("fox", 480, Pose.BrushTeeth, 1.4f)),
            Eaten(2, Place.Library, Mood.Evening, "Owl opens her book at a quarter to six.", "5:45", null, ["2:15", "4:30", "5:45"], Friend("owl", 0, Pose.PointUp, 1.3f),
                Friend("owl", 60, Pose.Stand, 1.4f, -190), Pic("📖", 60, -10, 880), Time("5:45", 60, 0, 400)),
            Eaten(3, Place.LivingRoom, Mood.Day, "Mouse's film begins at one o'clock.", "1:00", null, ["12:00", "1:00", "10:45"], Friend("mouse", 0, Pose.Cheer, 1.5f),
                Pic("📺", 140, 40, 1000), Time("1:00", 95, 30, 410), Friend("mouse", -480, Pose.Eat, 1.2f, holds: "🧀")),
            Eaten(4, Place.Bedroom, Mood.Day, "Panda's alarm clock rings at a quarter to eight.", "7:45", null, ["7:45", "7:15", "8:15"], Friend("panda", 0, Pose.Ears, 1.3f).Feels(Feeling.Tired),
                Friend("panda", -200, Pose.SleepInBed, 1.4f), Alarm("7:45", 600, 0, 440).Wobbles(8, .1f, .1f).Wobbles(8, .6f, .1f)),
            Eaten(5, Place.Playground, Mood.Evening, "Half past four! Zarir has football now.", "4:30", null, ["9:30", "5:45", "4:30"], Friend("zarir", 0, Pose.Head, 1.3f),
                Pic("🥅", 330, 20, 1050), Time("4:30", 330, -100, 420), Friend("zarir", -440, Pose.Kick, 1.1f)),
            Eaten(6, Place.Forest, Mood.Day, "Owl has a late lunch. It's a quarter past two.", "2:15", null, ["10:45", "2:15", "12:00"], Hungry("owl"),
                Pic("🐌", -60, -20, 900), Time("2:15", 90, 60, 440), Friend("owl", 640, Pose.Eat, 1.1f, holds: "🥪")),
            Eaten(7, Place.Hills, Mood.Day, "Wake up, Teddy! It's a quarter to eleven.", "10:45", null, ["10:45", "1:00", "4:30"], Friend("teddy", 0, Pose.Stand, 2.2f),
                Pic("☀️", 200, 100, 1000).Floating(), Time("10:45", 200, 100, 500), Friend("teddy", -400, Pose.Cheer, 2)),
            Eaten(8, Place.Classroom, Mood.Day, "Rabbit's lesson begins at half past nine.", "9:30", null, ["8:15", "7:15", "9:30"], Friend("rabbit", 0, Pose.Think, 1.2f),
                Box(-150, 90, 1000, 640, 40, "#B97B45"), Box(-150, 90, 950, 590, 24, "#2F7D5B"), Time("9:30", -150, 90, 500), Friend("rabbit", 560, Pose.Think, 1.3f)),
            Eaten(9, Place.Restaurant, Mood.Evening, "One more! Bear has dinner at a quarter past eight.", "8:15", null, ["5:45", "8:15", "2:15"], Hungry("bear"),
                Time("8:15", -270, 10, 590), Friend("bear", 520, Pose.Eat, 1.9f, -700, holds: "🍕").Feels(Feeling.Yummy)));
        return WithCounter(quiz, View(new(Place.Restaurant), 1.2f, 0, 40,
            Plates(10), Friend("bear", -130, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Sick), Pic("⏰", 430, -210, 270).Wobbles(14, .2f, .1f).Wobbles(14, .7f, .1f), Friend("owl", 760, Pose.Laugh, .9f)))
            .Ends("bear", "Rrring! Is it time for pizza number eleven?");
    }
}
