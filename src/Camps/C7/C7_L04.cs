namespace Kestova.Camps;

/// <summary>Lunchtime is at ten to twelve. Bear sees a ten and a twelve, comes at ten o'clock, and has to cook.</summary>
public sealed partial class C7_L04 : Lesson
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
        ([("bear", "Twenty past eight. When do we eat?"), ("owl", "Lunchtime is at ten to twelve.")],
            Page(Place.Classroom, Wall(8, 20, 60), Friend("owl", -420, Pose.Point, 1.1f), Friend("bear", 480, Pose.PointUp, 1.1f))),
        ([("bear", "One hand on the ten, one on the twelve. I can do that!")],
            Page(Place.Classroom, Wall(10, 0, -480, 160, 520), Friend("bear", 130, Pose.Whisper, 1.1f), Friend("panda", 640, Pose.Clap, 1.05f))),
        ([("bear happy", "Ten and twelve! It's lunchtime!")],
            Page(Place.Classroom,
                Wall(10, 0, -215, 385, 280),
                Friend("panda", -700, Pose.Write, .85f),
                Friend("fox", -410, Pose.Write, .85f),
                Friend("bear", 60, Pose.Jump, 1.05f, -400),
                Friend("pip", 440, Pose.Write, .9f),
                Friend("mei", 710, Pose.Write, .85f))),
        ([("bear", "Where is everybody?")],
            Page(Place.Restaurant,
            [
                Friend("bear", -610, Pose.Hold, 1.3f, holds: "🥄").Looks(8),
                Table(230, Ground, 1240, 240, Color.White),
                .. SideBySide(3, 400).Select(x => Pic("🍽️", x + 240, -40, 350)),
            ])),
        ([(Cook, "Bear! It's only ten o'clock. The carrots are still dirty!")],
            Page(Place.Kitchen, Friend(Cook, -360, Pose.Hold, .92f, holds: "🥕").Feels(Feeling.Surprised), Friend("bear", 420, Pose.Shoulders, 1.1f))),
        ([(Cook, "The short hand tells the hour. It's on the ten."), ("bear sad", "Oh no. I always mix them up.")],
            Page(Place.Kitchen, Wall(10, 0, 40, 180, 480), Friend(Cook, -560, Pose.Point, .88f), Friend("bear", 640, Pose.Head, 1.05f))),
        ([(Cook, "Break is at ten past ten. Go out and play!"), ("bear", "I can't play. My tummy is too loud.")],
            Page(Place.Kitchen,
                Wall(10, 10, 40, 250, 360),
                Friend(Cook, -480, Pose.Wave, .9f),
                Friend("bear", 480, Pose.Shoulders, 1.1f).Feels(Feeling.Hungry),
                Pic("🎵", 330, 60, 110).Comes(3),
                Pic("🎶", 680, 90, 120).Comes(3.4f))),
        ([(Cook, "Then cook with me. We must finish at ten to twelve!"), ("bear", "It's twenty to! How many carrots?")],
            Page(Place.Kitchen,
            [
                .. Enumerable.Range(0, 5).SelectMany(row => SideBySide(5 - row, 105).Select((x, i) =>
                    Pic("🥕", 690 + x, Ground + 70 + row * 105, 200).Turned((row * 3 + i) * 29 % 50 - 25))),
                Wall(11, 40, -340, 230, 380),
                Friend(Cook, -740, Pose.Point, .86f).FacingRight(),
                Friend("bear", 200, Pose.Cook, 1.05f),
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
                Friend("panda", -560, Pose.Clap, .95f, -300).Feels(Feeling.Yummy),
                Friend("fox", -180, Pose.Cheer, 1, -300).Feels(Feeling.Yummy),
                Friend("pip", 200, Pose.Clap, 1, -300).Feels(Feeling.Yummy),
                Friend("owl", 560, Pose.Cheer, 1, -300).Feels(Feeling.Yummy),
                Table(0, Ground, 1560, 190, Color.White),
                .. new[] { -560, -180, 200, 560 }.Select(x => Pic("🥣", x, -110, 190)),
            ])),
        ([("panda", "Shh. For him it's bedtime.")],
            Page(Place.Restaurant,
                Friend("bear", 120, Pose.Stand, 1, -330, wears: "cooks-hat").Feels(Feeling.Asleep),
                Table(120, Ground, 900, 260, Color.White),
                Pic("🥣", 0, -50, 180),
                Pic("🥄", 210, -50, 130),
                Pic("💤", 420, 320, 180),
                Friend("panda", -620, Pose.Whisper, 1.1f).FacingRight())));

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
            Evening(Turned(8, 40, -90, 5f), Friend("mum", -480, Pose.Point, 1.1f), Jun(Feeling.Happy))),
        ([("mum surprised", "Really? And now?"), ("jun happy", "Now it's ten to six!")],
            View(Place.LivingRoom, 1.7f, Mood.Night, Turned(7, 10, -80, .3f, 1.4f, -330, 30, 780), Friend("jun", 420, Pose.Point, 1.5f, -480).Feels(Feeling.Proud))),
        ([("mum happy", "Wonderful! Then you have time for your homework.")],
            Evening([
                Turned(5, 50, 0, 0),
                Friend("mum", -560, Pose.Point, 1.1f),
                .. Enumerable.Range(0, 6).Select(i => Pic("📚", -190 + i % 2 * 14, -270 + i * 92, 170).Comes(.4f + i * .3f)),
                Jun(Feeling.Surprised),
            ])),
        ([("jun worried", "Wait, Mum! The clock is wrong.")],
            View(Place.LivingRoom, 1.4f, Mood.Night, Turned(5, 50, 180, .2f, 2.4f, 40, 30, 740), Friend("jun", 600, Pose.Climb, .95f, -390).Feels(Feeling.Worried), Friend("mum", -640, Pose.Laugh, 1.2f))),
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
                Pic("🎒", 560, 130, 230).Floating().Turns(40, .2f, 1.2f),
                Friend("fox", 800, Pose.Run, 1.15f).Walks(120, .1f))),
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
