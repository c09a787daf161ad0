using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>
/// A calendar's page with what its month brings. <c>Months.Paint("May", "#7CC8F8", "#E4F5FF", () => [Pic("🌷", 0, -20, 300)])</c>
/// makes the picture "page of May"; its pieces count from the middle of 500 by 400. <see cref="Leaf"/> has the name and a day on it.
/// </summary>
static class Months
{
    public static string Picture(string month) => $"page of {month}";

    public static void Paint(string month, Color sky, Color horizon, Func<IEnumerable<Node>> pieces) => Sprite.Paint(Picture(month), 512, () => Group("",
        0, 0, 600, 600,
        Box(0, -22, 560, 540, 56, "#D5DEEA"),
        Box(0, -14, 560, 540, 56, Color.White),
        Group("view", 0, -76, 510, 390, [new Mask { Radius = 36 }, Box(0, 0, 510, 390, 0, sky, horizon), .. pieces()]),
        Box(0, 195, 560, 122, 50, "#F2555A", "#DB3B44"),
        Box(0, 160, 560, 52, 0, "#E4474E", "#DB3B44"),
        Box(-140, 245, 38, 100, 19, "#5B6480"),
        Box(140, 245, 38, 100, 19, "#5B6480")));

    public static Node Leaf(string month, float x, float y, float size, string day = "") => Group("calendar", x, y, 0, 0,
        Pic(Picture(month), 0, 0, size),
        Text(month, size * .15f, 0, size * .3f, size * .9f, size * .2f, Color.White, weight: 800),
        day == "" ? null : Pill("day",
            size * .36f, size * -.35f, size * .27f, size * .27f, Color.White,
            Text(day, size * .17f, 0, 0, size * .26f, size * .26f, Color.Red, weight: 800)))
        .Add(new Springy()).Node;

    /// <summary>One of six leaves that hang in two rows and still lack their names. When its word has come, its month begins for somebody.</summary>
    public static Node Begins(string month, int i, string who, Pose pose, Sprite? holds = null, params IEnumerable<Node> more)
    {
        var (x, y) = (-610 + i % 3 * 610, i < 3 ? 290 : -45);
        return Wanted.For(month, x, y, 560, 310,
            Pic(Picture(month), x - 120, y, 280),
            [
                Leaf(month, x - 120, y, 280),
                Friend(who, x + 110, pose, .44f, y - 135, holds).Feels(Feeling.Happy),
                .. more,
            ]);
    }

    /// <summary>The wall on which they hang.</summary>
    public static Node[] Wall(Color color) =>
    [
        Box(0, 125, 1860, 730, 30, color.Lighter(.15f), color),
        .. SideBySide(9, 206).Select(x => Box(x, 125, 8, 730, 0, color.Darker(.08f))),
    ];
}
