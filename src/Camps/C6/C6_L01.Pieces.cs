using static Kestova.Camps.Houses;

namespace Kestova.Camps;

// The streets of the town: each house has a plot of its own with a hedge and a lawn, and a path from its door to the pavement.
public sealed partial class C6_L01
{
    // Where the houses stand.
    const float Plot = -275;

    static Node Plots(Mood hour, IEnumerable<float> doors, params IEnumerable<IPiece?> with)
    {
        float[] paths = [.. doors];
        string? veil = hour switch { Mood.Night => "#1A2360B0", Mood.Evening => "#E0703A40", Mood.Rain => "#4A5A8050", _ => null };
        Color light = hour == Mood.Night ? "#7684C4" : Color.White;
        // Streets differ in what grows there, and in who lives behind it.
        var kind = (int)Math.Abs(paths.FirstOrDefault() / 10) % 3;
        var (tree, home, other) = kind switch { 0 => ("linden", "🏠", "🏡"), 1 => ("cherry", "🏢", "🏠"), _ => ("oak", "🏡", "🏬") };
        return Lessons.Kit.View(Place.Hills, hour, 1.3f, kind * 250 - 250, 90,
        [
            .. SideBySide(6, 360).Take(paths.Length > 3 ? 0 : 6).Select((x, i) => House(i % 2 == 0 ? home : other, x, 440, -150).Lit(light)),
            .. SideBySide(5, 430).Select(x => Near(tree, x, -20, 460).Lit(light)),
            kind == 1 ? AsOne(SideBySide(4, 560).Select(x => Near("white fence", x, -180, 600).Lit(light))) : Box(0, -190, 1960, 150, 50, "#6DBB50", "#3F8F45"),
            Box(0, -270, 1960, 90, 0, "#B5E58C", "#8CCB66"),
            Box(0, -395, 1960, 190, 0, "#F6E7CF", "#DCC6A4"),
            .. SideBySide(11, 190).Select(x => Stroke($"M {Point(x * .93f, 308)} L {Point(x * 1.08f, 478)}", 5, "#C9B08C")),
            Box(0, -385, 1960, 5, 0, "#C9B08C"),
            .. paths.Select(x => Cut($"M {Point(x - 80, 262)} L {Point(x + 80, 262)} L {Point(x + 105, 306)} L {Point(x - 105, 306)} Z", 6, "#F6E7CF", "#EAD7B8")),
            Box(0, -482, 1960, 22, 0, "#FFFFFF", "#CBD3DF"),
            Box(0, -520, 1960, 60, 0, "#8D97AB", "#78829A"),
            veil is { } shade ? Box(0, -330, 1960, 440, 0, shade) : null,
            .. with,
        ]);
    }

    // The shop has its door beside the window.
    static float DoorOf(Sprite house, float x, float size) => house.Name == Shop ? x + size * .27f : x;

    /// <summary>A house on its plot, and whoever is before it.</summary>
    static Node Plots(Mood hour, Sprite house, float x, float size, params IEnumerable<IPiece?> with) => Plots(hour, [DoorOf(house, x, size)], [House(house, x, size, Plot), .. with]);
}
