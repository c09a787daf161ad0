using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

/// <summary>Lunchtime is at ten to twelve. Bear sees a ten and a twelve, comes at ten o'clock, and has to cook.</summary>
public sealed partial class C7_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ten past, twenty to", "🕰️");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Garden,
        Place.Playground,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Playground,
        Place.Forest,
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

    const string Cook = "👩🏻‍🍳", Break = "break at school", Finish = "school is over", Bedtime = "teddy in bed", Pot = "scenery/open pot";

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

    /// <summary>A clock with a rim in its own colour. Minutes past the hour are green on its face, minutes to the next one are pink.</summary>
    static Node Dial(int hour, int minute, float x, float y, float size, Color? rim = null)
    {
        var (clock, color) = (Clock(hour, minute, x, y, size), rim ?? Color.Blue);
        (clock.Get<Shape>()!.Color, clock.Get<Shape>()!.Bottom) = (color.Lighter(.25f), color);
        return minute switch
        {
            0 => clock,
            <= 30 => clock.Slice(0, minute, "#9BE08A"),
            _ => clock.Slice(minute, 60, "#FFA9C4"),
        };
    }

    static Node Bell(float x, float y, float size) =>
        AsOne(Scenic.Box(x, y + size * .45f + 150, 18, 300, 6, "#8A5A3C"), Pic("🔔", x, y, size).Floating().Wobbles(20, .2f).Wobbles(20, .9f));

    static Node Hungry(float x, float size, float y) => Friend("bear", x, Pose.Hold, size, y, "🥄").Feels(Feeling.Hungry);

    public Node V1() => Story(
        ([("owl", "Good morning! Take your pencils, please.")],
            Close(Place.Classroom, Friend("owl", -620, Pose.Explain, 1.7f, -640), Hungry(360, 1.7f, -700).FacingRight(), TableEdge(-290, "#F4A968"), Pic("📖", -70, -200, 330), Pic("✏️", -280, -250, 240).Floating())),
        ([("bear", "I have only a spoon. When's lunchtime?")],
            Close(Place.Classroom, Hungry(-60, 2, -840).FacingRight(), TableEdge(-330, "#F4A968"))),
        ([("owl", "Lunchtime is at ten to twelve.")],
            Close(Place.Classroom, Friend("owl", -590, Pose.Explain, 1.7f, -640), Dial(11, 50, 460, 130, 740), TableEdge(-290, "#F4A968"), Pic("🍱", -30, -120, 460))),
        ([("bear", "One hand on the ten, one on the twelve. I can do that!")],
            Close(Place.Classroom, Mood.Evening, Dial(10, 0, 40, 110, 800), Friend("bear", -660, Pose.Count, 1.5f, -620), Friend("panda", 720, Pose.Clap, 1.4f, -620), TableEdge(-330, "#F4A968"))),
        ([("bear happy", "Ten and twelve! It's lunchtime!")],
            Close(Place.Classroom, Dial(10, 0, -430, 150, 600), Friend("fox", 690, Pose.Head, 1.3f, -620), TableEdge(-290, "#F4A968"), Friend("bear", 180, Pose.Jump, 1.2f, -300).Floating().Meant())),
        ([("bear", "Where is everybody?")],
            Close(Place.Restaurant, Dial(10, 0, 620, 270, 400), Hungry(-60, 1.7f, -640), TableEdge(-270, "#FFFFFF"), Pic("plain-bowl", -660, -190, 370), Pic("plain-bowl", 740, -190, 340))),
        ([(Cook, "Bear! It's only ten o'clock. The carrots are still dirty!")],
            Close(Place.Kitchen, Friend(Cook, -430, Pose.Hold, 1.2f, -620, "🥕").Feels(Feeling.Surprised), Friend("bear", 500, Pose.Shoulders, 1.6f, -640),
                TableEdge(-290, "#8FC7E8"), Pic("mud", 30, -270, 520).Floating(), Pic("🥕", -60, -150, 270).Floating(), Pic("🥕", 110, -170, 270).Floating().Turned(40))),
        ([(Cook, "The short hand tells the hour. It's on the ten."), ("bear sad", "Oh no. I always mix them up.")],
            Close(Place.Kitchen, Mood.Evening, Dial(10, 0, 40, 110, 760), Friend(Cook, -740, Pose.Point, 1.15f, -600), Friend("bear", 730, Pose.Shoulders, 1.35f, -600), TableEdge(-300, "#8FC7E8"))),
        ([(Cook, "Listen, Bear! It's break. Go out and play!")],
            Close(Place.Playground, Friend(Cook, -560, Pose.Hold, 1.12f, -420, "🔔"), Friend("jun", 200, Pose.Kick, 1.4f, -420), Friend("mei", 680, Pose.Cheer, 1.4f, -420))),
        ([("bear", "I can't play. My tummy is too loud.")],
            Close(Place.Playground, Mood.Evening, Friend("bear", -60, Pose.Shoulders, 1.75f, -560).Feels(Feeling.Hungry),
                Pic("💥", -60, -190, 360).Floating().Wobbles(8, .2f).Wobbles(8, .9f), Pic("🎶", -560, 130, 330).Floating().Comes(.4f), Friend("mouse", 620, Pose.Ears, 1.5f, -420))),
        ([(Cook, "Then cook with me. We must finish at ten to twelve!"), ("bear", "Oh! How many carrots?")],
            Close(Place.Kitchen, Mood.Evening,
            [
                Dial(11, 50, -680, 150, 480), Friend("bear", 90, Pose.Cook, 1.35f, -420), Friend(Cook, 800, Pose.Point, 1.05f, -400),
                .. Enumerable.Range(0, 4).SelectMany(row => SideBySide(4 - row, 100).Select((x, i) => Pic("🥕", 510 + x, -350 + row * 110, 230).Floating().Turned((row * 3 + i) * 29 % 50 - 25))),
            ])),
        ([("panda happy", "Lunchtime! Mmm, what a smell!")],
            Close(Place.Restaurant, Dial(11, 50, -620, 130, 540), Friend("bear", 20, Pose.Carry, 1.3f, -440, Pot, "cooks-hat").FacingRight(), Friend("panda", 630, Pose.Cheer, 1.3f, -430).Feels(Feeling.Yummy))),
        ([("fox", "This is the best soup in the world! Who is the new cook?")],
            Close(Place.Restaurant, Mood.Evening,
            [
                .. new[] { "owl", "fox", "pip", "panda" }.Zip(SideBySide(4, 450), (who, x) => Friend(who, x, Pose.Cheer, 1.25f, who is "pip" or "owl" ? -440 : -520).Feels(Feeling.Yummy)),
                TableEdge(-270, "#FFFFFF"), .. SideBySide(4, 450).Select(x => Pic("🥣", x, -260, 220)),
            ])),
        ([("panda", "Shh. For him it's bedtime.")],
            Close(Place.Restaurant,
                Friend("panda", -640, Pose.Hush, 1.4f, -600), Friend("bear", 160, Pose.Stand, 1.65f, -760, wears: "cooks-hat").Feels(Feeling.Asleep), TableEdge(-290, "#FFFFFF"),
                Pic(Pot, 680, -180, 460), Pic("🥄", -180, -260, 260).Floating(), Pic("💤", 520, 290, 260).Floating())));

    /// <summary>It stands on the floor, and Jun can reach its hands. Minutes count on from the hour that it shows first.</summary>
    static Node TallClock(float x, int hour, int minute, int by = 0, float at = 0, float seconds = 1.4f)
    {
        var clock = Dial(hour, 0, x, 170, 560, "#B9733F").SetTime(hour, minute);
        clock["hour"].Turns(-(hour * 30 + (minute + by) / 2f), at, seconds);
        clock["minute"].Turns(-(minute + by) * 6, at, seconds);
        return AsOne(Scenic.Box(x, -60, 640, 1120, 120, "#C98E5C", "#8F5A35"), Scenic.Box(x, -330, 380, 330, 30, "#5B3620", "#3E2414"),
            Scenic.Box(x, -250, 18, 190, 8, "#FFD76A"), Scenic.Oval(x, -345, 130, 130, "#FFE08A", "#E0A02E"), clock);
    }

    static Node Jun(float x, Pose pose, Feeling feels, float size = 1.5f) => Friend("jun", x, pose, size, -480).Wears(Clothes.Pyjamas).Feels(feels);

    static Node Evening(float x, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, Mood.Night), 1.5f, x, 60, with);

    public Node V4() => Story(
        ([("mum", "Jun, it's twenty to nine. Bedtime!")],
            Evening(0, TallClock(-60, 8, 40), Friend("mum", -650, Pose.Point, 1.45f, -480), Jun(600, Pose.Refuse, Feeling.Surprised))),
        ([("jun happy", "Is it? My clock says ten past seven.")],
            Evening(300, TallClock(-330, 8, 40, -90, .2f), Jun(330, Pose.Point, Feeling.Happy, 1.6f))),
        ([("mum surprised", "Really? And now?"), ("jun happy", "Now it's ten to six!")],
            Evening(-300, TallClock(330, 7, 10, -80, .3f), Jun(-330, Pose.Point, Feeling.Proud, 1.6f))),
        ([("mum happy", "Wonderful! Then you have time for your homework.")],
            Evening(0, [
                TallClock(-620, 5, 50), Friend("mum", -50, Pose.Explain, 1.4f, -480),
                .. Enumerable.Range(0, 7).Select(i => Pic("📚", 360 + i % 2 * 18, -330 + i * 125, 260).Floating().Comes(.3f + i * .2f)), Jun(700, Pose.Shoulders, Feeling.Surprised, 1.2f),
            ])),
        ([("jun worried", "Wait, Mum! The clock is wrong.")],
            Evening(0, TallClock(60, 5, 50, 180, .2f, 2.4f), Jun(-470, Pose.Point, Feeling.Worried), Friend("mum", 670, Pose.Laugh, 1.45f, -480))),
        ([("jun tired", "It's bedtime! Good night!")],
            View(new(Place.Bedroom, Mood.Night), 1.4f, 0, 60, Friend("jun", -160, Pose.SleepInBed, 1.75f, -420), Dial(8, 50, 620, 250, 400, "#B9733F"), Pic("📚", 620, -230, 400)).Bare(Furnishing.Bed)));

    public Node V5() => Song("jun", "schoolbell",
        ("School starts at ten past eight, and Fox is nearly late!",
            Close(Place.SchoolYard, Alive("post", 8, 10, -460, 140, 960), Pic("🎒", 800, 190, 300).Floating().Turns(40, .2f, 1.2f), Friend("fox", 700, Pose.Run, 1.6f, -400).Walks(330, .1f).Feels(Feeling.Worried))),
        ("At ten past ten it's break, and Bear has cherry cake!",
            Close(Place.Park, Alive("post", 10, 10, 470, 140, 960), Friend("bear", -360, Pose.Eat, 1.7f, -480, "🍰"), Near("wildflowers", 860, -400, 700))),
        ("At lunchtime we have rice, it's hot and very nice!",
            Close(Place.Restaurant, Dial(11, 50, -580, 215, 450, "#57B96A"), Friend("owl", 60, Pose.Eat, 1.5f, -600, "🍚"), Friend("jun", 610, Pose.Eat, 1.5f, -600, "🍚"), TableEdge(-280, "#FFFFFF"), Pic("🍚", -460, -190, 330))),
        ("At ten past three we're free, we run home for our tea!",
            Close(Place.Street, Mood.Evening, [Alive("post", 3, 10, -600, 170, 820), .. new[] { "pip", "mei", "fox" }.Zip(new[] { -130f, 270, 670 }, (who, x) => Friend(who, x, Pose.Run, 1.25f, -400))])),
        ("At bedtime, ten to nine, the stars begin to shine!",
            Close(Place.Hills, Mood.Night, Pic("soft light", -430, 130, 1500).Floating(), Alive("post", 8, 50, -430, 130, 960),
                Friend("jun", 330, Pose.WakeUp, 1.45f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired), Pic("🧸", 740, -230, 400), Pic("⭐", 90, 400, 150).Comes(.4f),
                Pic("⭐", 700, 330, 190).Comes(.8f))));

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
