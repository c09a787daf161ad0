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
            Oval(x, y, size * .8f, size * .8f, "#FFF9E030", "#FFF1C830"),
            .. Enumerable.Range(1, 12).Select(hour => (hour, At: MathF.SinCos(hour * MathF.PI / 6))).Select(n =>
                Text($"{n.hour}", size * (n.hour % 3 == 0 ? .14f : .1f), x + n.At.Sin * size * .475f, y + n.At.Cos * size * .475f, size * .2f, color: n.hour % 3 == 0 ? Color.Ink : "#7A5030", weight: 800)),
            Group("hands", x, y, 0, 0, Hands(size * .64f, hour, minute).Reverse()),
        ]);
    }

    static Node Plates(int all) => AsOne(Enumerable.Range(0, all).Select(i => AsOne(
        Oval(-800 + i % 2 * 14, -325 + i * 34, 250, 58, "#FFFFFF", "#B9C8DC"), Oval(-800 + i % 2 * 14, -318 + i * 34, 170, 30, "#E9F0F8", "#D3DFEC"))));

    static QuestionPage Eaten(int i, Place place, string line, string time, string? reply, string[] three, (string Who, Pose Pose, Sprite? Holds)? comes = null)
    {
        var (who, pose, holds) = comes ?? ("bear", Pose.Eat, "🍕");
        // The one that is found comes near, and whoever waited for that hour with it.
        return new QuestionPage(line, time, View(new(place), 1.2f + i % 3 * .12f, i % 2 * 120 - 60, 40, three.Zip(SideBySide(3, 610), (at, x) => Spot(at, x, 20, 580, 580, Time(at, x, 20, 505), []))), reply)
            .Then(View(new(place), 1.5f, i % 2 * 160 - 80, 60, Plates(i + 1), Time(time, 350, 10, 640), Friend(who, -330, pose, who is "teddy" ? 1.9f : who is "mouse" ? 1.5f : 1.15f, holds: holds)));
    }

    public Node V2()
    {
        static Node Told(string time, string word, params Node[] with) => View(new(Place.Kitchen), 1.4f, 0, 40,
            [Friend("owl", -700, Pose.Point, .95f), Time(time, -130, 110, 600), .. with, Sign(word, -130, -300, 80)]);
        return AskOnPages(new LookThenTap(), Place.Classroom, "owl",
            Eaten(0, Place.Classroom, "Eight o'clock and one slice more: which clock?", "8:15", "Yes, it's a quarter past eight.", ["6:00", "8:15", "7:45"]),
            Eaten(1, Place.Kitchen, "It's fifteen minutes before eight o'clock. Find the clock.", "7:45", "Right! It's a quarter to eight.", ["7:45", "9:30", "8:15"]),
            Eaten(2, Place.LivingRoom, "The long hand is on the twelve. Which one is it?", "6:00", "Six o'clock! And Bear is still hungry.", ["9:30", "7:45", "6:00"]),
            Eaten(3, Place.Room, "Fox has eaten half the pizza. Find his clock.", "9:30", "Half past nine, and half is gone.", ["8:15", "9:30", "6:00"], ("fox", Pose.Eat, "🍕")))
            .LooksFirst(
                ([("owl", "One slice is gone. It's a quarter past eight.")], Told("8:15", "quarter past", Friend("bear", 560, Pose.Eat, 1.1f, holds: "🍕"))),
                ([("owl", "One slice is still there. It's a quarter to eight.")], Told("7:45", "quarter to", Friend("bear", 560, Pose.Laugh, 1.1f))),
                ([("owl", "The pizza is whole again. It's six o'clock.")], Told("6:00", "o'clock", Friend("bear", 560, Pose.Clap, 1.1f))),
                ([("owl", "Two slices are gone. It's half past nine.")], Told("9:30", "half past", Friend("fox", 560, Pose.Eat, 1.1f, holds: "🍕"))));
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
            Asked(Place.LivingRoom, 1.4f, "It's long. One of these fits between two o'clock and three.", "hour", "Turn it, and the next hour begins.", ["alarm clock", "minute", "hour"],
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
            Eaten(0, Place.Kitchen, "Bear's lunch is at noon.", "12:00", null, ["8:15", "12:00", "9:30"], ("bear", Pose.Eat, "🍔")),
            Eaten(1, Place.Bathroom, "One slice after seven.", "7:15", null, ["7:15", "7:45", "1:00"], ("fox", Pose.BrushTeeth, null)),
            Eaten(2, Place.Library, "It's nearly six. Only a quarter is left!", "5:45", null, ["2:15", "4:30", "5:45"], ("owl", Pose.Read, null)),
            Eaten(3, Place.LivingRoom, "Noon and one hour more.", "1:00", null, ["12:00", "1:00", "10:45"], ("mouse", Pose.Eat, "🧀")),
            Eaten(4, Place.Bedroom, "Panda's alarm clock rings at a quarter to eight.", "7:45", null, ["7:45", "7:15", "8:15"], ("panda", Pose.WakeUp, null)),
            Eaten(5, Place.Playground, "Half past four! Zarir has football now.", "4:30", null, ["9:30", "5:45", "4:30"], ("zarir", Pose.Kick, "⚽")),
            Eaten(6, Place.Forest, "Owl has a late lunch. It's a quarter past two.", "2:15", null, ["10:45", "2:15", "12:00"], ("owl", Pose.Eat, "🥪")),
            Eaten(7, Place.Room, "Wake up, Teddy! It's fifteen minutes before eleven.", "10:45", null, ["10:45", "1:00", "4:30"], ("teddy", Pose.Cheer, null)),
            Eaten(8, Place.Classroom, "The short hand is between nine and ten.", "9:30", null, ["8:15", "7:15", "9:30"], ("rabbit", Pose.Think, null)),
            Eaten(9, Place.Restaurant, "The long hand has eaten one slice after eight.", "8:15", null, ["5:45", "8:15", "2:15"], ("bear", Pose.Eat, "🍕")));
        return WithCounter(quiz, View(new(Place.Restaurant), 1.2f, 0, 40,
            Plates(10), Friend("bear", -130, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Sick), Pic("⏰", 430, -210, 270).Wobbles(14, .2f, .1f).Wobbles(14, .7f, .1f), Friend("owl", 760, Pose.Laugh, .9f)))
            .Ends("bear", "Rrring! Is it time for pizza number eleven?");
    }
}
