/*
 * Sets up a lesson on telling the time and plays its story, in which Bear takes "ten to twelve"
 * for ten o'clock. Paint runs at module load and gives the drawn pictures the names that Words
 * then uses. V1 builds the story scene by scene, with Dial for the clocks and Hungry for Bear with
 * his spoon. Told turns a time such as "4:40" into a sentence. Dial and Told both count minutes up
 * to 30 as past the hour and later ones towards the next, so change that border in both.
 */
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

    /// <summary>
    /// Sentence and clock must show the same time: Told("3:10") also gives "It's ten past three."
    /// </summary>
    public override Phrase[] Phrases => [("It's ten past three.", "clock 3:10"), "School finishes at twenty to five."];

    public override Phrase[] Tale => ["Lunch is at ten to twelve.", "Bear mixes up the two hands of the clock, so he sits at the table at ten, with a spoon."];

    /// <summary>
    /// Break, Finish and Bedtime each tie a painting in Paint to its entry in Words, so both sides
    /// must keep using the constant. Cook serves as speaker and as figure in V1.
    /// </summary>
    const string Cook = "👩🏻‍🍳", Break = "break at school", Finish = "school is over", Bedtime = "teddy in bed", Pot = "scenery/open pot";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so nobody has to call
    /// it. For that it must stay static, without parameters and without a result.
    /// </summary>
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
        // A missing rim means blue. The clock's node must carry a Shape, as the "!" checks nothing
        // at run time and a null would throw here.
        var (clock, color) = (Clock(hour, minute, x, y, size), rim ?? Color.Blue);
        (clock.Get<Shape>()!.Color, clock.Get<Shape>()!.Bottom) = (color.Lighter(.25f), color);
        // A full hour gets no slice. Ten past is green from 0 to 10, and 11:50 is pink from 50 to
        // 60. Half past still counts as green.
        return minute switch
        {
            0 => clock,
            <= 30 => clock.Slice(0, minute, "#9BE08A"),
            _ => clock.Slice(minute, 60, "#FFA9C4"),
        };
    }

    /// <summary>
    /// The box is 300 high and its centre lies 150 above y + size * .45, so its lower end sits just
    /// inside the top of the bell. At y 0 and size 200 it reaches from 90 to 390, and the bell up
    /// to 100.
    /// </summary>
    static Node Bell(float x, float y, float size) =>
        AsOne(Box(x, y + size * .45f + 150, 18, 300, 6, "#8A5A3C"), Pic("🔔", x, y, size).Wobbles(20, .2f).Wobbles(20, .9f));

    /// <summary>
    /// Size comes before y here, the other way round than in Dial and Bell. Swapped numbers would
    /// still compile.
    /// </summary>
    static Node Hungry(float x, float size, float y) => Friend("bear", x, Pose.Hold, size, y, "🥄").Feels(Feeling.Hungry);

    /// <summary>
    /// The clocks carry the joke: 11:50 when Owl names the time, 10:00 while Bear gets it wrong,
    /// 11:50 again once the cooking starts. Within a scene later pieces cover earlier ones, so a
    /// TableEdge comes after those who sit behind it and before what lies on it. The carrots are
    /// stacked in rows of 4, 3, 2 and 1, ten in all, each row 110 higher. The remainder by 50, less
    /// 25, tilts each by -25 to 24.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Good morning! Take out your pencils, please.")],
            Close(Place.Classroom, Friend("owl", -620, Pose.Explain, 1.7f, -640), Hungry(360, 1.7f, -700).FacingRight(), TableEdge(-290, "#F4A968"), Pic("📖", -70, -200, 330), Pic("✏️", -280, -250, 240))),
        ([("bear", "I only have a spoon. When's lunchtime?")],
            Close(Place.Classroom, Hungry(-60, 2, -840).FacingRight(), TableEdge(-330, "#F4A968"))),
        ([("owl", "Lunchtime is at ten to twelve.")],
            Close(Place.Classroom, Friend("owl", -590, Pose.Explain, 1.7f, -640), Dial(11, 50, 460, 130, 740), TableEdge(-290, "#F4A968"), Pic("🍱", -30, -120, 460))),
        ([("bear", "One hand on the ten, one on the twelve. I can do that!")],
            Close(Place.Classroom, Mood.Evening, Dial(10, 0, 40, 110, 800), Friend("bear", -660, Pose.Count, 1.5f, -620), Friend("panda", 720, Pose.Clap, 1.4f, -620), TableEdge(-330, "#F4A968"))),
        ([("bear happy", "Ten and twelve! It's lunchtime!")],
            Close(Place.Classroom, Dial(10, 0, -430, 150, 600), Friend("fox", 690, Pose.Head, 1.3f, -620), Friend("bear", 180, Pose.Cheer, 1.45f, -620), TableEdge(-290, "#F4A968"))),
        ([("bear", "Where is everybody?")],
            Close(Place.Restaurant, Dial(10, 0, 620, 270, 400), Hungry(-60, 1.7f, -640), TableEdge(-270, "#FFFFFF"), Pic("plain-bowl", -660, -190, 370), Pic("plain-bowl", 740, -190, 340))),
        ([(Cook, "Bear! It's only ten o'clock. The carrots are still dirty!")],
            Close(Place.Kitchen, Friend(Cook, -430, Pose.Hold, 1.2f, -620, "🥕").Feels(Feeling.Surprised), Friend("bear", 500, Pose.Shoulders, 1.6f, -640),
                TableEdge(-290, "#8FC7E8"), Pic("mud", 30, -270, 520), Pic("🥕", -60, -150, 270), Pic("🥕", 110, -170, 270).Turned(40))),
        ([(Cook, "The short hand tells the hour. It's on the ten."), ("bear sad", "Oh no. I always mix them up.")],
            Close(Place.Kitchen, Mood.Evening, Dial(10, 0, 40, 110, 760), Friend(Cook, -740, Pose.Point, 1.15f, -600), Friend("bear", 730, Pose.Shoulders, 1.35f, -600), TableEdge(-300, "#8FC7E8"))),
        ([(Cook, "Listen, Bear! It's break. Go out and play!")],
            Close(Place.Playground, Friend(Cook, -560, Pose.Hold, 1.12f, -420, "🔔"), Friend("jun", 200, Pose.Kick, 1.4f, -420), Friend("mei", 680, Pose.Cheer, 1.4f, -420))),
        ([("bear", "I can't play. My tummy is too loud.")],
            Close(Place.Playground, Mood.Evening, Friend("bear", -60, Pose.Shoulders, 1.75f, -560).Feels(Feeling.Hungry),
                Pic("💥", -60, -190, 360).Wobbles(8, .2f).Wobbles(8, .9f), Pic("🎶", -560, 130, 330).Comes(.4f), Friend("mouse", 620, Pose.Ears, 1.5f, -420))),
        ([(Cook, "Then cook with me. We must finish by ten to twelve!"), ("bear", "Oh! How many carrots?")],
            Close(Place.Kitchen, Mood.Evening,
            [
                Dial(11, 50, -680, 150, 480), Friend("bear", 90, Pose.Cook, 1.35f, -420), Friend(Cook, 800, Pose.Point, 1.05f, -400),
                .. Enumerable.Range(0, 4).SelectMany(row => SideBySide(4 - row, 100).Select((x, i) => Pic("🥕", 510 + x, -350 + row * 110, 230).Turned((row * 3 + i) * 29 % 50 - 25))),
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
                Pic(Pot, 680, -180, 460), Pic("🥄", -180, -260, 260), Pic("💤", 520, 290, 260))));

    /// <summary>"It's twenty to five." for "4:40".</summary>
    static string Told(string time)
    {
        // Twelve stands first because hour % 12 is 0 for both 0 and 12, and 13 gives "one".
        string[] numbers = ["twelve", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven"];
        // Needs hour and minute as whole numbers with a colon between them; anything else throws.
        var (hour, minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        // Ten is the remaining case, so Told is meant for minutes 0, 10, 15, 20, 30, 40, 45 and
        // 50.
        static string Way(int minutes) => minutes switch { 15 => "a quarter", 20 => "twenty", _ => "ten" };
        // Past 30 the minutes left are told with the next hour: 4:40 gives 60 - 40 = 20 and
        // "five". The remainder comes after adding one, so 11:50 wraps round to "twelve".
        return minute switch
        {
            0 => $"It's {numbers[hour % 12]} o'clock.",
            30 => $"It's half past {numbers[hour % 12]}.",
            < 30 => $"It's {Way(minute)} past {numbers[hour % 12]}.",
            _ => $"It's {Way(60 - minute)} to {numbers[(hour + 1) % 12]}.",
        };
    }
}
