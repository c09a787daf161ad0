/*
 * Teaches telling the time and the pair early and late, with pictures that are painted in code.
 * The properties hand the lesson its title, places, hosts, words, phrases and tale. Paint
 * registers the scenes under constant names, and Words uses some of those names as its pictures,
 * so both sides meet through the constants. V5 then gives TellAndAsk three lists that run in step:
 * the words in the order early, noon, midnight, late, half past, one page for each, and one view
 * for each. Whoever moves an entry in one list must move it in the other two.
 */
namespace Kestova.Camps;

/// <summary>Zarir has no clock. He comes with his football at midnight, and says good night at noon.</summary>
public sealed partial class C5_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Too early, Zarir!", "🌅");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Bedroom,
        Place.Hills,
        Place.Night,
        Place.SchoolYard,
        Place.Hills,
        Place.Street,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "owl", "mei", "owl"];

    /// <summary>
    /// V5 picks from here by number: Words[3] is early, Words[4] is late and Words[0] is half past.
    /// A word put in the middle shifts those numbers and pairs words with the wrong pages. Each
    /// read builds a new array, so a change made to one copy is not there at the next read.
    /// </summary>
    public override Word[] Words =>
    [
        new("half past", "clock 7:30", "The long hand points down. It's half past seven.", "It's morning, and Pip is eating her breakfast. What time is it?"),
        new("noon", Noon, "<by=fox>At noon the sun is over my head.", "The sun is high, and we're hungry. What time is it?"),
        new("midnight", Midnight, "At midnight only the moon is awake.", "<by=owl>The moon is shining, and everybody is asleep. What time is it?"),
        new("early", Early, "Panda is early. There is no bus yet.", "He's waiting, and there is no bus yet. Is he early or late?"),
        new("late", Late, "Panda is late. The bus has gone!", "He's running, but the bus has gone. Is he early or late?"),
    ];

    public override Phrase[] Phrases => ["It's half past seven.", "That's too early!"];

    public override Phrase[] Tale => ["Zarir has no clock.", "He knocks at Pip's door with a football at midnight and says good night at noon."];

    /// <summary>
    /// As constants, the name that is painted and the name that Words shows cannot drift apart, and
    /// a slip in one of them fails to compile.
    /// </summary>
    const string Early = "panda waits for the bus", Late = "panda runs after the bus";
    /// <summary>
    /// Midnight serves twice: as the picture of its word, and in V5 as what Pip's window looks out
    /// on.
    /// </summary>
    const string Morning = "sun behind a hill", Noon = "sun over a tree", Evening = "sun between houses", Midnight = "moon over houses";

    /// <summary>
    /// The runtime calls this by itself, at or before the first use of a method or static field in
    /// the module, so the names are registered before a lesson can ask for them. For that it must
    /// stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The list runs from back to front. The ground comes after the sun and covers its lower
        // part, and the sign and Panda come last.
        Views.Paint(Early, "#FFB07A", "#FFF0C4", () =>
        [
            Oval(150, -130, 300, 300, "#FFE06A", "#FFB84A"),
            Views.Ground("#8D97AB"),
            Pic("🚏", -175, -10, 400),
            Friend("panda", 90, Pose.Stand, .78f, -250).Feels(Feeling.Bored),
        ]);
        Views.Paint(Late, "#7CC8F8", "#E4F5FF", () =>
        [
            Views.Ground("#8D97AB"),
            Pic("🚌", -220, 20, 400),
            Friend("panda", 150, Pose.Run, .7f, -270).Feels(Feeling.Worried),
        ]);
        // The hill rises to -330 + 280 = -50, and the sun reaches down to 40 - 165 = -125, so the
        // hill, which is listed later, hides about the lowest quarter of it.
        Views.Paint(Morning, "#FFB98A", "#FFF3CF", () =>
        [
            Oval(-70, 40, 330, 330, "#FFE06A", "#FFB84A"),
            Oval(0, -330, 900, 560, Views.Grass, "#4FAE55"),
            Pic("🐓", 130, -110, 280),
        ]);
        Views.Paint(Noon, "#5DB8F5", "#D9F1FF", () =>
        [
            Views.Ground(Views.Grass),
            Pic("🌳", 0, -80, 380),
            Pic("☀️", 0, 195, 210),
        ]);
        // Here the ground comes last, so that it covers the feet of both houses.
        Views.Paint(Evening, "#7A4A8C", "#FFB56B", () =>
        [
            Oval(0, -40, 300, 300, "#FF6A45", "#E5342B"),
            Views.House(-225, 150, 230, "#4A3A63", "#FFD54A"),
            Views.House(225, 150, 170, "#4A3A63", "#FFD54A"),
            Views.Ground("#3A2D50"),
        ]);
        // V5 shows this picture 420 wide in a window of 380, so about a twentieth on each side
        // falls outside it.
        Views.Paint(Midnight, "#10163C", "#2E3A78", () =>
        [
            Pic("🌙", 0, 150, 230),
            Pic("⭐", -200, 190, 70),
            Pic("⭐", 195, 60, 60),
            Views.House(-170, 230, 200, "#5563A8", "#1B2350"),
            Views.House(150, 250, 150, "#5563A8", "#1B2350"),
            Views.Ground("#232C5E"),
        ]);
    }

    // Who is early waits beside who is late, and noon beside midnight.
    public Node V5() => TellAndAsk([Words[3], Words[1], Words[2], Words[4], Words[0]],
    [
        Page(Place.Street, Mood.Evening,
            Pic("🚏", -160, -180, 340),
            Friend("panda", 190, Pose.Stand, .85f).Feels(Feeling.Bored)),
        Page(Place.Hills,
            Oval(65, Ground + 6, 150, 30, Color.Ink.Fade(.35f)),
            Friend("fox", 65, Pose.Stand, .62f).Feels(Feeling.Happy).Looks(0, 8),
            Big("🌞", 65, 400, 160).Moves(65, 90, .2f, 1.2f)),
        Page(Place.Hills, Mood.Night,
            Friend("pip", 30, Pose.SleepInBed, .9f),
            Big("🌙", 255, 60, 190).Turns(-12, 1, .4f)),
        Page(Place.Street,
            // It drives on before him.
            Pic("🚌", -70, -130, 300).Moves(-190, -130, .1f, 1.6f),
            Friend("panda", 650, Pose.Run, .85f).Feels(Feeling.Worried).Moves(230, Ground, .3f, 1.4f)),
        Page(Place.Bedroom,
            Clock(7, 30, 70, -90, 470).Slice(0, 30),
            // She slides down the long hand, and one still sees where it points.
            Pic("🐭", 70, -40, 100).Moves(70, -150, .4f, 1))
    ],
    [
        View(Place.Street, Mood.Rain, 1.3f, Pic("🚏", 240, -110, 580), Friend("panda", -110, Pose.SitOnTheGround, 1.25f, -400).Feels(Feeling.Bored), Pic("🐌", -330, -320, 170).Moves(330, -340, .2f, 2.2f)),
        View(Place.Beach, Mood.Day, 1.3f, Big("🌞", 0, 290, 300), Friend("fox", 0, Pose.Hold, 1, -400, "🍽️").Feels(Feeling.Hungry), Friend("🦀", 620, Pose.Hold, .8f, -400, "🍦")),
        View(Place.Bedroom, Mood.Night, 1.3f, Window(0, 230, 380, 380, Pic(Midnight, 0, 0, 420)), Friend("pip", 0, Pose.SleepInBed, 1.15f, -400), Pic("💤", 420, 60, 190).Comes(.4f)).Bare(Furnishing.Bed),
        View(Place.Street, Mood.Evening, 1.3f, Friend("panda", -60, Pose.Run, 1.2f, -400).Feels(Feeling.Worried), Pic("🚌", 300, -130, 300).Mirrored().Moves(1100, -130, .3f, 1.4f), Pic("🐌", -640, -320, 200).Moves(-330, -320, .3f, 1.2f)),
        // One hour later.
        View(Place.Kitchen, Mood.Day, 1.3f, Clock(7, 30, 0, 290, 360).Wobbles(10, .2f).Wobbles(10, .8f), Friend("pip", 0, Pose.Eat, 1, -400, "porridge").Feels(Feeling.Yummy)),
    ]);
}
