using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>What things stand on that get their names: as high as the kit's cupboards, but at home in the forest, in the circus or on the market.</summary>
public static class Stands
{
    const float Top = 122, Middle = -130, High = 500;

    static IEnumerable<float> Row(int count) => SideBySide(count, count switch { 4 => 425, 5 => 366, _ => 306 });

    static float Wide(int count) => count switch { 4 => 395, 5 => 346, _ => 290 };

    static Color Paint(int i) => Scenic.Strong[i % Scenic.Strong.Length];

    /// <summary>Trunks of old trees.</summary>
    public static Node Stumps(int count) => Group("stumps", 0, 0, 0, 0, Row(count).SelectMany(x => new[]
    {
        Scenic.Box(x, Middle, Wide(count), High, 30, "#B98257", "#8A5A3C"),
        Scenic.Oval(x, Top, Wide(count), 74, "#F3D6A6", "#E2B67E"),
        Scenic.Oval(x, Top, Wide(count) * .62f, 40, "#E8C08A", "#D6A468"),
    }));

    /// <summary>Round boxes on which lions sit, and whoever wins.</summary>
    public static Node Podiums(int count) => Group("podiums", 0, 0, 0, 0, Row(count).SelectMany((x, i) => new[]
    {
        Scenic.Box(x, Middle, Wide(count), High, 26, Paint(i).Lighter(.15f), Paint(i).Darker(.12f)),
        Scenic.Box(x, Top - 12, Wide(count) + 14, 40, 20, "#FFE7A0", "#F2B640"),
        Scenic.Box(x, -75, Wide(count) + 4, 18, 9, "#FFE7A0", "#F2B640"),
    }));

    /// <summary>One long table under a cloth.</summary>
    public static Node Stall(Color cloth) => Group("stall", 0, 0, 0, 0,
    [
        Scenic.Box(0, Middle, 1860, High, 20, cloth.Lighter(.1f), cloth.Darker(.15f)),
        .. SideBySide(10, 186).Select((x, i) => Scenic.Oval(x, Top - 26, 186, 76, i % 2 == 0 ? "#FFD66B" : cloth.Lighter(.35f))),
        Scenic.Box(0, Top, 1880, 46, 14, cloth.Lighter(.3f), cloth),
    ]);

    /// <summary>A friend who stands there.</summary>
    public static Node Up(string who, Pose pose, float x = 0, float size = .52f, Sprite? holds = null) => Friend(who, x, pose, size, -112, holds);
}
