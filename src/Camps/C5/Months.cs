namespace Kestova.Camps;

/// <summary>
/// A calendar's page with what its month brings. <c>Months.Paint("May", "#7CC8F8", "#E4F5FF", () => [Pic("🌷", 0, -20, 300)])</c>
/// makes the picture "page of May"; its pieces count from the middle of 500 by 400. <see cref="Leaf"/> has the name on it.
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

    public static Node Leaf(string month, float x, float y, float size) => Group("calendar", x, y, 0, 0,
        Pic(Picture(month), 0, 0, size),
        Text(month, size * .15f, 0, size * .3f, size * .9f, size * .2f, Color.White, weight: 800))
        .Add(new Springy()).Node;

    /// <summary>Three leaves of the calendar, and who asks before them. The right one becomes a whole page: its month has begun.</summary>
    public static Node Choose(Backdrop place, string right, string others, Node? who, Node begins)
    {
        string[] all = [.. others.Split(", ").Append(right).Order()];
        var (step, size, middle) = who is null ? (600, 580, 0) : (435, 430, 255);
        // What begins lies above the other leaves.
        return View(place, 1.3f, 0, 40, [who,
            .. all.Zip(SideBySide(3, step)).OrderBy(a => a.First == right).Select(a => Spot(a.First, middle + a.Second, 80, size, size, Leaf(a.First, middle + a.Second, 80, size), a.First == right ? [begins] : []))]);
    }

    /// <summary>One more leaf to choose from.</summary>
    public static Node Another(string month) => Spot(month, 0, 80, 430, 430, Leaf(month, 0, 80, 430));

    /// <summary>Three leaves without their names, and boards with these names: the right one lets the month begin.</summary>
    public static QuestionPage Read(string line, string others, string told, Backdrop place, Node who, Node begins)
    {
        var month = SentenceScenes.Found(line);
        return ToRead(line, others, told, View(place, 1.4f, 0, 50, [who, .. Among(month, month.Length, others.Split(", ")).Select((one, i) => Pic(Picture(one), -370 + i * 335, 110, 330))]), begins);
    }
}
