using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A table on which things stand, and who stands there.</summary>
public static class Stands
{
    const float Top = 122, Middle = -130, High = 500;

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
