using static Kestova.Lessons.Prop;

namespace Kestova.Lessons;

/// <summary>Colours and larger things that belong to deeds. They count from the feet of whoever uses them.</summary>
static class Furniture
{
    public static readonly Color
        wind = "#B8C8DE", steel = "#9FB2CC", oak = "#C08552", pine = "#D9A06B", walnut = "#A56B3D", sun = "#FFC93C", loud = "#FF8A3D";

    /// <summary>The basin's front with foam on it. Some of it rises.</summary>
    public static Prop[] Foam(float rises) =>
    [
        Made("washbasin front", -223, 144), Bubble(-268, 196, 44), Bubble(-176, 194 + rises, 42), Bubble(-222, 200, 56), Bubble(-246, 226 + rises, 34), Bubble(-196, 228, 30),
        Bubble(-290, 218 + rises, 24), Bubble(-182, 262 + rises * 3, 22), Bubble(-284, 262 + rises * 2, 18),
    ];

    static Prop Bubble(float x, float y, float size) => Made("bubble", x, y, size: size / 64);

    public static Prop[] Drops(float y) => [Drop(-306, y + 4), Drop(-288, y - 18), Drop(-272, y + 8)];

    static Prop Drop(float x, float y) => Rod(x, y, x - 5, y - 15, 9, "#7FD0FF");

    public static Prop Spade(float x, float y, float turn) => Together("spade", x, y, turn, Made("wooden spade", 80, 0));

    /// <summary>In the left hand (-1) or in the right one (1). Its blade is so far below.</summary>
    public static Prop[] Oar(int side, float down) => [Rod(-44 * side, down * .26f, 170 * side, -down, 15, pine), Rod(170 * side, -down, 194 * side, -down * 1.16f, 38, oak)];

    /// <summary>Its round end is there, counted from the hand.</summary>
    public static Prop[] Drumstick(float x, float y) => [Rod(-x * .3f, -y * .3f, x, y, 12, "#E8B77E"), Rod(x, y, x, y + 1, 22, "#E8B77E")];
}
