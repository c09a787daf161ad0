using static Kestova.Camps.Hours;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Owl makes a clock out of a pizza. First a quarter of an hour is gone, then the short hand, and then only Bear's tummy knows the time.</summary>
public sealed class C7_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A quarter past eight", "🍕");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Classroom,
        Place.Bedroom,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Bedroom,
        Place.Park,
        Place.Market,
    ];

    public override string[] Hosts => ["owl", "owl", "panda", "mouse", "owl", "bear", "fox", "zarir"];

    public override Word[] Words =>
    [
        new("a quarter", Quarter),
        new("minute", "⏱️"),
        new("hour", "⌛"),
        new("alarm clock", "⏰"),
    ];

    public override Phrase[] Phrases => ["What time is it?", "It's a quarter past eight."];

    public override Phrase[] Tale => ["Owl explains the clock with a pizza.", "Then Bear eats a quarter, and nobody knows what time it is."];

    static Node Page(params IEnumerable<Node> with) => Kit.Page(Place.Kitchen, [Pill("table", 0, -330, 900, 150, "#B97B4B"), .. with]);

    static Node Owl(Pose pose = Pose.Point, float size = 1.15f) => Friend("owl", -640, pose, size);

    static Node Bear(Pose pose = Pose.Stand) => Friend("bear", 660, pose);

    public Node V1() => Story(
        ([("owl", "Today I'm teaching you to tell the time."), ("bear hungry", "With a pizza? I love school!")],
            Page(Owl(Pose.PointUp), Pizza(0, 30, 620), Bear(Pose.Clap))),
        ([("owl happy", "Two carrots are the hands. One is short, one is long.")],
            Page(
                Owl(),
                Pizza(0, 30, 620, hour: 8).Leaves(2),
                Pizza(0, 30, 620, hour: 8, minute: 0).Appears(2),
                Friend("pip", 560, Pose.Hold, 1.2f, holds: "🥕"))),
        ([("owl", "Now I cut it into four. Each slice is a quarter.")],
            Page(
                Friend("owl", -640, Pose.Hold, 1.15f, holds: "🔪"),
                Pizza(0, 30, 620, hour: 8, minute: 0).Leaves(1.4f),
                Pizza(0, 30, 620, hour: 8, minute: 0, isCut: true).Comes(1.4f),
                Bear().Feels(Feeling.Yummy))),
        ([("pip", "The long hand walks over one slice."), ("owl proud", "Very good! It's a quarter past eight.")],
            Page(Owl(Pose.Clap), Walking(0, 30, 620, 8, 0, 15), Friend("pip", 600, Pose.Point, 1.25f))),
        ([("bear", "A quarter … with cheese …")],
            Page(
                Owl(Pose.Read),
                Pizza(0, 30, 620, hour: 8, minute: 15, isCut: true),
                Bear(Pose.Point).Feels(Feeling.Hungry).Looks(-8),
                Pic("🫲🏾", 520, 190, 300).Moves(260, 170, .4f, 1.6f))),
        ([("owl", "What time is it now, Pip?"), ("pip worried", "I don't know. Fifteen minutes are gone!")],
            Page(
                Owl(Pose.Shoulders).Feels(Feeling.Surprised),
                Pizza(0, 30, 620, "123", hour: 8, minute: 30, isCut: true),
                Friend("pip", 600, Pose.Think, 1.25f))),
        ([("owl angry", "Who has a quarter of an hour?"), ("bear chews", "Mmm … not me!")],
            Page([
                Owl(),
                Pizza(-60, 30, 560, "123", hour: 8, minute: 30, isCut: true),
                Bear(Pose.Shoulders).Feels(Feeling.Chews),
                .. Enumerable.Range(0, 12).Select(i => Pill("cheese", 130 + i * 38, 95 + (i - 6) * (i - 6) * 2.4f - 70, 46, 15, "#FFD75A")),
            ])),
        ([("fox", "Lunch? I'm on time!")],
            Page(
                Owl(Pose.Head).Feels(Feeling.Surprised),
                Pizza(0, 30, 620, "123", hour: 8, minute: 30, isCut: true).Leaves(1.5f),
                Pizza(0, 30, 620, "123", minute: 30, isCut: true).Appears(1.5f),
                Friend("fox", 1150, Pose.Run, 1.15f).Walks(560).Gets("🥕", 1.5f).Does(Pose.Eat, 1.6f))),
        ([("mouse", "And I like the olives. Goodbye, twelve!")],
            Page(
                Owl(Pose.Cry),
                Pizza(0, 30, 620, "12", hour: -1, minute: 30, isCut: true).Leaves(1.8f),
                Pizza(0, 30, 620, "2", olives: false).Appears(1.8f),
                Friend("mouse", 420, Pose.Hold, 1.5f, holds: "🫒"),
                Friend("fox", 760, Pose.Laugh, .9f))),
        ([("owl sad", "Now nobody knows the time."), ("bear shy", "I do. My tummy is my alarm clock.")],
            Page(Owl(Pose.SitOnTheGround), Pizza(0, 30, 620, "", olives: false), Bear(Pose.Shoulders))),
        ([("bear", "Rrring!"), ("bear happy", "You see? It's time for pizza number two!")],
            Page(
                Friend("owl", -770, Pose.Jump, .9f).Feels(Feeling.Surprised),
                Friend("fox", -380, Pose.Jump, .9f).Feels(Feeling.Surprised),
                Friend("bear", 100, Pose.Stand, 1.2f),
                Pic("⏰", 90, -60, 180).Turns(12, .1f, .15f).Turns(-12, .3f, .15f).Turns(12, .5f, .15f).Turns(0, .7f, .15f),
                Pizza(620, 40, 430).Comes(2.2f))));

    // The long hand goes on while it is told.
    static Node Walking(float x, float y, float size, int hour, int from, int to)
    {
        var clock = Pizza(x, y, size, hour: hour, minute: from, isCut: true);
        clock.Children[^1].Turns(-to * 6, 1, 2);
        return clock;
    }

    public Node V2() => TellAndAsk(
    [
        new("quarter past", "clock 3:15", "One slice is gone. It's a quarter past three.", "Three o'clock and one slice more: which clock?"),
        new("quarter to", "clock 7:45",
            "One slice is still there. It's a quarter to eight.", "It's fifteen minutes before eight o'clock. Find the clock."),
        new("o'clock", "clock 6:00", "The pizza is whole again. It's six o'clock.", "The long hand is on the twelve. Which one is it?"),
        new("half past", "clock 9:30", "Two slices are gone. It's half past nine.", "Fox has eaten half the pizza. Find his clock."),
    ], Telling.Book);

    public Node V3() => NameThem(
    [
        Taught("alarm clock", "It shouts at you in the morning."),
        Taught("hour", "When all the sand is at the bottom, an hour is over."),
        Taught("minute", "You can clap sixty times in one minute."),
        Taught("a quarter", "One of four, and it smells of cheese."),
    ], tells: true, housed: false).OnceNamed(Cupboards(4, 425, "#8FA8E8"),
        AsOne(Pic("⏰", 0, 0, 240).Wobbles(12, .1f, .1f).Wobbles(12, .5f, .1f).Wobbles(12, .9f, .1f), Pic("💢", 130, 120, 90).Comes(.1f)),
        Pic("⌛", 0, 0, 240).Turns(180, .3f, .8f),
        AsOne(Pic("⏱️", -70, 0, 210), Up("mouse", Pose.Clap, 90, .55f)),
        AsOne(Pic(Quarter, -50, 0, 220), Up("mouse", Pose.Eat, 110, .55f, "🍕")));

    // Bear's morning: whatever is found rings, turns, or is eaten.
    public Node V4()
    {
        static Node Cuckoo(Sprite time, float x, params IEnumerable<IPiece?> bird) => AsOne([.. bird, Pic(time, x, 235, 270)]);
        static Node Egg(params IEnumerable<IPiece?> then) => AsOne([Pic("frying-pan", 150, -70, 230), .. then, Pic("⏱️", 290, -80, 190)]);
        return LookFirst.ToldThenTap(
            [
                Taught("alarm clock", "Bear puts his alarm clock under three pillows.", "Rrring! What is that?"),
                Taught("minute", "Sixty seconds make one minute.", "Three of these, and the egg in the pan is ready."),
                Taught("hour", "Sixty minutes make one hour.", "It's long. One of these fits between two o'clock and three."),
                Taught("a quarter", "Four friends, one cake, and everybody has a quarter.", "Cut a pizza for four. What does each friend get?"),
                new("quarter past",
                    QuarterPast, "First the hour, then the long hand goes on to the three.",
                    "The long hand points to the right. What do you say?"),
                new("quarter to", QuarterTo, "The long hand is on the nine. The next hour is coming!", "The long hand points to the left. And now?"),
            ],
            [
                Kit.Page(Place.Bedroom,
                    Pic("⏰", 120, -230, 270).Wobbles(8, 1.6f).Wobbles(8, 2.2f),
                    Pic("pillow", 120, 500, 420).Moves(120, -210, .2f, .4f),
                    Pic("pillow", 120, 600, 420).Moves(120, -110, .7f, .4f),
                    Pic("pillow", 120, 700, 420).Moves(120, -10, 1.2f, .4f),
                    Friend("bear", -480, Pose.Ears, 1.15f)),
                Kit.Page(Place.Kitchen, Pic("⏱️", 180, 40, 600).Wobbles(4, .4f), Friend("mouse", -460, Pose.Clap, 1.8f)),
                Kit.Page(Place.LivingRoom, Pic("⌛", 180, 30, 600).Turns(180, .5f, .9f), Friend("snail", -480, size: 1.7f)),
                Kit.Page(Place.Party,
                [
                    .. new[] { "bear", "fox", "pip", "mei" }.Select((who, i) => Friend(who, -600 + i * 400, Pose.Stand, .95f, -300).Feels(Feeling.Yummy)),
                    Table(0, Ground, 1640, 170, Color.White),
                    .. SideBySide(4, 400).Select((x, i) => Pic(Quarter, 0, 330, 190).Moves(x, -110, .2f + i * .3f, .5f)),
                ]),
                Kit.Page(Place.Classroom, Walking(160, 40, 560, 8, 0, 15), Friend("owl", -560, Pose.Point, 1.15f)),
                Kit.Page(Place.Classroom, Walking(160, 40, 560, 8, 30, 45), Friend("owl", -560, Pose.PointUp, 1.15f)),
            ],
            [
                Host(),
                Scenic.Box(210, -250, 1380, 220, 20, "#E8B27C", "#C98945"),
                Scenic.Box(210, -150, 1430, 40, 16, "#F6CF9C", "#DDA366"),
            ],
            Spot("quarter past", -60, 235, 290, 300,
                Cuckoo(QuarterPast, -60),
                Cuckoo(QuarterPast, -60, Pic("🐦", -60, 235, 150).Moves(120, 330, 0, .5f))),
            Spot("quarter to", 380, 235, 290, 300, Cuckoo(QuarterTo, 380), Cuckoo(QuarterTo, 380, Pic("🐦", 380, 235, 150).Moves(560, 330, 0, .5f))),
            Spot("alarm clock", -340, -40, 250, 250,
                Pic("⏰", -340, -40, 240),
                Pic("⏰", -340, -40, 240).Wobbles(16, 0, .1f).Wobbles(16, .4f, .1f).Wobbles(16, .8f, .1f).Sounds("fx:alarm", 0),
                Pic("💢", -220, 110, 110).Comes(.1f).Leaves(1.6f)),
            Spot("hour", -70, -40, 230, 260, Pic("⌛", -70, -40, 230), Pic("⌛", -70, -40, 230).Turns(180, 0, .8f)),
            Spot("minute", 220, -60, 330, 240,
                Egg(Pic("🥚", 135, -50, 90)),
                Egg(Pic("🥚", 135, -50, 90).Leaves(.4f), Pic("🍳", 135, -50, 130).Comes(.4f))),
            Spot("a quarter", 650, -50, 350, 260,
                AsOne(Pizza(650, -60, 210, isCut: true)),
                Pizza(650, -60, 210, "123", isCut: true),
                Pic(Quarter, 700, 20, 150).Moves(820, 90, 0, .4f),
                Friend("mouse", 850, Pose.Eat, .62f, -130, "🍕").Comes(.3f)));
    }

    public Node V5() => Song("owl", "ticktock",
        ("Tick-tock, tick-tock, look at the clock!",
            Page(
                Clock(12, 0, 420, 130, 480),
                Friend("owl", -320, Pose.Dance, 1.25f).Turns(10, 0, .5f).Turns(-10, .5f, .5f).Turns(10, 1, .5f).Turns(-10, 1.5f, .5f).Turns(0, 2, .5f))),
        ("A quarter past one: my soup is all gone!",
            Page(Clock(1, 15, 480, 150, 430), Friend("owl", -420, Pose.Shoulders, 1.2f).Feels(Feeling.Sad), Pic("plain-bowl", 0, -190, 300))),
        ("A quarter past two: I look for my shoe!",
            Kit.Page(Place.Bedroom,
                Clock(2, 15, 480, 150, 430),
                Friend("fox", -60, Pose.Crawl, 1.15f).Feels(Feeling.Worried),
                Pic("👟", -60, 330, 260).Turns(14, .4f, .5f).Turns(-14, 1, .5f))),
        ("A quarter to three: a bird in my tree!",
            Kit.Page(Place.Forest,
                Clock(2, 45, 520, 150, 400),
                Friend("owl", -480, Pose.PointUp, 1.2f),
                Pic("cuckoo-clock", 0, 120, 420),
                Pic("🐦", 0, 190, 150).Comes(.8f).Moves(60, 330, 1, .8f))),
        ("A quarter to four: it's out of the door!",
            Kit.Page(Place.Hills,
                Clock(3, 45, 560, 150, 400),
                Friend("owl", -100, Pose.Head, 1.25f).Feels(Feeling.Surprised),
                Pic("🐦", -420, 150, 170).Moves(-100, 460, .1f, .8f).Moves(230, 150, .9f, .8f).Moves(-100, 460, 1.7f, .8f))),
        ("What time is it now? Moo, says the cow!",
            Kit.Page(
                new Backdrop(Place.Farm, Mood.Night),
                Friend("🐮", 250, Pose.Wave, 1.3f),
                Pic("⌚", 80, 110, 130),
                Friend("owl", -420, Pose.Laugh, 1.2f))));

    public Node V6() => Story(
        ([("panda", "Bear, wake me at a quarter to seven, please."), ("bear proud", "Easy! I have an alarm clock, too.")],
            Night(Friend("panda", -420, Pose.Hold, 1.2f, holds: "⏰"), Friend("bear", 420, Pose.Stand, 1.15f).Gets("⏰", 3))),
        ([("panda tired", "Good night."), ("bear", "Sweet dreams, Panda.")],
            Night(Friend("panda", -330, Pose.SleepInBed, 1.3f), Friend("bear", 560, Pose.Whisper, 1.15f), Pic("🌙", 60, 330, 200))),
        ([("bear", "Panda! What time is it?"), ("panda scared", "Is it a quarter to seven?")],
            Night(
                Friend("panda", -330, Pose.SleepInBed, 1.3f).Leaves(1.6f),
                Friend("panda", -330, Pose.Jump, 1.02f).Appears(1.6f),
                Friend("bear", 560, Pose.Shout, 1.15f))),
        ([("bear", "No, it's only a quarter past two."), ("panda angry", "Then why are you shouting?")],
            Night(Friend("panda", -480, Pose.Shoulders, 1.2f), Clock(2, 15, 60, 210, 420), Friend("bear", 620, Pose.Point, 1.1f))),
        ([("bear happy", "You have four more hours to sleep. Isn't that nice?")],
            Night(
                Friend("panda", -330, Pose.SleepInBed, 1.3f),
                Pic("pillow", -90, 300, 300).Moves(-90, -60, 1.6f, .5f),
                Friend("bear", 560, Pose.Clap, 1.15f))));

    static Node Night(params IEnumerable<Node> with) => Kit.Page(new Backdrop(Place.Bedroom, Mood.Night), with);

    public Node V7() => SpellThem(
        (Taught("hour", "An hour! All the sand is at the bottom.", "You can't hear its first letter!"), "bw"),
        (new("clock", "clock 8:15", "A clock! It says a quarter past eight.", "It has a face, but no nose."), "ae"));

    public Node V8() => ClosingCards(Staging.Market, Grows.Rocket,
        [.. new[]
        {
            "1:00",
            "2:15",
            "3:15",
            "4:30",
            "5:45",
            "7:15",
            "7:45",
            "9:30",
            "10:45",
            "12:00",
        }.Select(time => (time, (Sprite)$"clock {time}"))],
        ("Bear's lunch is at noon.", "12:00"),
        ("One slice after seven.", "7:15"),
        ("It's nearly six. Only a quarter is left!", "5:45"),
        ("Noon and one hour more.", "1:00"),
        ("Panda's alarm clock rings at a quarter to eight.", "7:45"),
        ("Half past four! Zarir has football now.", "4:30"),
        ("Owl has a late lunch. It's a quarter past two.", "2:15"),
        ("Wake up, Teddy! It's fifteen minutes before eleven.", "10:45"),
        ("The short hand is between nine and ten.", "9:30"),
        ("The long hand has eaten one slice after three.", "3:15"));
}
