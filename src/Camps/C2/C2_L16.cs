using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandma makes dumplings, and Fox counts the hours from breakfast to lunch to dinner.</summary>
public sealed partial class C2_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Breakfast, lunch, dinner", "🥢");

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

    public override Word[] Words =>
    [
        new("breakfast", "breakfast in the morning"),
        new("lunch", "lunch at noon"),
        new("dinner", "dinner at night"),
        new("dumpling", "🥟"),
        new("bowl", "🥣"),
        new("chopsticks", "🥢"),
    ];

    public override Phrase[] Phrases => ["I have an egg for breakfast.", "Do you like dumplings?", "It's dinner time!"];

    const string Egg = "boiled-egg", Mouth = "dumpling with a mouth", FlatPlate = "plate on a table";

    [ModuleInitializer]
    internal static void Paint()
    {
        Framed("breakfast in the morning", "#FF9F7A", "#FFE9B8", () =>
        [
            Oval(0, 0, 330, 330, "#FFE27A", "#FFB52E"),
            Cloth("#FF8FA6"),
            Pic(Egg, -180, -80, 220),
            Pic("🍞", 10, -90, 230),
            Pic("🥛", 190, -75, 210),
        ]);
        Framed("lunch at noon", "#3FA9F5", "#CDEBFF", () =>
        [
            Pic("☀️", 0, 175, 210),
            Cloth("#8FD468"),
            Pic("lunch-box", 0, -85, 380),
        ]);
        Framed("dinner at night", "#172554", "#4A5C9E", () =>
        [
            Pic("🌙", -140, 170, 180),
            .. Stars(),
            Cloth("#9B7BE0"),
            Pic("soup", -130, -80, 260),
            Pic("plate", 140, -130, 270),
            Pic("🐟", 140, -100, 210),
        ]);
        Sprite.Paint(Mouth, 512, () => Group("", 0, 0, 500, 500,
            Pic("🥟", 0, 0, 480),
            Oval(0, -30, 230, 120, "#7A1F35", "#A83250"),
            Oval(20, -62, 130, 52, "#F2647A"),
            Oval(-80, 70, 26, 36, Color.Ink),
            Oval(70, 74, 26, 36, Color.Ink)));
        Sprite.Paint(FlatPlate, 512, () => Group("", 0, 0, 500, 500,
            Oval(0, -170, 480, 120, "#FFFFFF", "#A9C3E4"),
            Oval(0, -158, 470, 104, "#FFFFFF", "#E6EFFB"),
            Oval(0, -162, 310, 60, "#D3E2F5", "#F6FAFF")));
        Portrait("loves it", Feeling.Yummy);
        Portrait("a little of it", Feeling.Shy);
        Portrait("not for Fox", Feeling.Yucky);
    }

    static void Framed(string name, Color sky, Color horizon, Func<IEnumerable<Node>> things) => Sprite.Paint(name, () => [Group("view", 0, 0, 590, 590, [new Mask { Radius = 90 }, Box(0, 0, 600, 600, 0, sky, horizon), .. things()])]);

    static void Portrait(string name, Feeling feeling) => Framed(name,
        "#FFE3B0", "#FFF3D6",
        () => [Friend("fox", 0, Pose.Stand, 1.75f, -766).Feels(feeling)]);

    static Node Cloth(Color color) => Box(0, -230, 620, 180, 0, color, color.Darker(.1f));

    static Node[] Stars() => [Pic("⭐", 60, 220, 60), Pic("⭐", 200, 130, 80), Pic("⭐", 80, 90, 46), Pic("⭐", -240, 60, 50)];
}
