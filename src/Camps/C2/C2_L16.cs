/*
 * Holds what the lesson is made of: its places, hosts, words and phrases, and the pictures drawn
 * for it. Paint registers the pictures by name when the module loads, and Words refers to three of
 * them through the same constants. Framed is the base for the pictures of meals and of Fox:
 * Portrait goes through it, while Cloth and Stars only supply pieces for its content.
 */
namespace Kestova.Camps;

/// <summary>Grandma makes dumplings, and Fox counts the hours from breakfast to lunch to dinner.</summary>
public sealed partial class C2_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Breakfast, lunch, dinner", "🥢");

    /// <summary>
    /// V8 names the last of these, Station, once more for AskOnPages.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Hills,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Restaurant,
        Place.Garden,
        Place.Kitchen,
        Place.Station,
    ];

    public override string[] Hosts => ["grandma", "mei", "mum", "fox"];

    const string Breakfast = "breakfast in the morning", Lunch = "lunch at noon", Dinner = "dinner at night", TheDumpling = "🥟", Bowl = "🥣", Chopsticks = "🥢";

    /// <summary>
    /// V7 lays out its cards in this order and looks up a row of its table for each word, so a new
    /// word needs a row there, or First throws.
    /// </summary>
    public override Word[] Words =>
    [
        new("breakfast", Breakfast),
        new("lunch", Lunch),
        new("dinner", Dinner),
        new("dumpling", TheDumpling),
        new("bowl", Bowl),
        new("chopsticks", Chopsticks),
    ];

    public override Phrase[] Phrases => ["I have an egg for breakfast.", "Do you like dumplings?", "It's dinner time!"];

    const string Egg = "boiled-egg", Mouth = "dumpling with a mouth", FlatPlate = "plate on a table", Dough = "dough with meat and herbs";

    [ModuleInitializer]
    internal static void Paint()
    {
        Framed(Breakfast, "#FF9F7A", "#FFE9B8", () =>
        [
            Oval(0, 0, 330, 330, "#FFE27A", "#FFB52E"),
            Cloth("#FF8FA6"),
            Pic(Egg, -125, -60, 330),
            Pic("glass of milk", 150, -60, 310),
        ]);
        Framed(Lunch, "#3FA9F5", "#CDEBFF", () =>
        [
            Pic("☀️", 0, 190, 230),
            Cloth("#8FD468"),
            Pic("lunch-box", 0, -70, 470),
        ]);
        Framed(Dinner, "#172554", "#4A5C9E", () =>
        [
            Pic("🌙", -140, 170, 180),
            .. Stars(),
            Cloth("#9B7BE0"),
            Pic("soup", -120, -60, 350),
            Pic("plate", 150, -140, 300),
            Pic("🐟", 150, -100, 270),
        ]);
        // Later pieces cover earlier ones, so the face follows the dumpling. The mouth's curve has
        // its ends at -22 and its middle lower, at -53, which makes a smile.
        Sprite.Paint(Mouth, 512, () => Group("", 0, 0, 500, 500,
            Pic(TheDumpling, 0, 0, 480),
            Stroke("M -62 -22 Q 0 -84 62 -22", 17, Color.Ink),
            Oval(-96, -20, 62, 40, "#FFB3BE"),
            Oval(96, -16, 62, 40, "#FFB3BE"),
            Oval(-76, 34, 32, 44, Color.Ink),
            Oval(72, 38, 32, 44, Color.Ink)));
        Sprite.Paint(Dough, 512, () => Group("", 0, 0, 500, 500,
            Oval(0, -14, 470, 430, "#E2CDA8"),
            Oval(0, 0, 470, 430, "#FFFDF6", "#F3E5CB"),
            Oval(0, 0, 210, 170, "#B9785A", "#8E5540"),
            Pic("🌿", 10, 20, 150)));
        Sprite.Paint(FlatPlate, 512, () => Group("", 0, 0, 500, 500,
            Oval(0, -170, 480, 120, "#FFFFFF", "#A9C3E4"),
            Oval(0, -158, 470, 104, "#FFFFFF", "#E6EFFB"),
            Oval(0, -162, 310, 60, "#D3E2F5", "#F6FAFF")));
        Portrait("loves it", Pose.Eat, Feeling.Yummy, TheDumpling);
        Portrait("a little of it", Pose.Hold, Feeling.Shy, "🥄");
        Portrait("not for Fox", Pose.Refuse, Feeling.Yucky);
    }

    /// <summary>
    /// The mask of 590 cuts the round corners, and the box of 600 reaches 5 beyond it on each side,
    /// so no bare edge shows. Things may be larger than the view, as Cloth is with its 620.
    /// </summary>
    static void Framed(string name, Color sky, Color horizon, Func<IEnumerable<Node>> things) => Sprite.Paint(name, () => [Group("view", 0, 0, 590, 590, [new Mask { Radius = 90 }, Box(0, 0, 600, 600, 0, sky, horizon), .. things()])]);

    /// <summary>
    /// The fox is placed at -680, far under the view's lower edge at -295, so only his upper part
    /// is seen.
    /// </summary>
    static void Portrait(string name, Pose pose, Feeling feeling, Sprite? holds = null) => Framed(name,
        "#FFE3B0", "#FFF3D6",
        () => [Friend("fox", 0, pose, 1.6f, -680, holds).Feels(feeling)]);

    static Node Cloth(Color color) => Box(0, -230, 620, 180, 0, color, color.Darker(.1f));

    static Node[] Stars() => [Pic("⭐", 60, 220, 60), Pic("⭐", 200, 130, 80), Pic("⭐", 80, 90, 46), Pic("⭐", -240, 60, 50)];
}
