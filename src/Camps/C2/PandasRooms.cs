using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>
/// The rooms of Panda's new house, each with a wall and a floor of its own. As pictures they are called "Panda's bedroom", "Panda's garden" …
/// </summary>
static class PandasRooms
{
    static readonly string[] names = ["bedroom", "bathroom", "kitchen", "living room", "garden", "home"];

    public static Sprite Picture(string name) => $"Panda's {name}";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var name in names)
            Sprite.Paint(
                Picture(name).Name,
                512,
                () => Group("", 0, 0, 512, 512, Empty(name == "home" ? "street" : name, 500, 500), Group("things", 0, 0, 0, 0, Furniture(name))));
    }

    /// <summary>Before anything has been carried in.</summary>
    public static Node Empty(string name, float width, float height)
    {
        var (wall, floor) = name switch
        {
            "bedroom" => ((Color)"#CFC6FF", (Color)"#C08F63"),
            "bathroom" => ("#BFEAF8", "#7FB6D0"),
            "kitchen" => ("#FFE08F", "#E09A5B"),
            "living room" => ("#FFC7D2", "#B07A55"),
            "garden" or "street" => ("#8FD6FF", "#7CCB5C"),
            _ => ("#FFD9A0", "#B9C2CF"),
        };
        var (left, up, unit) = (-width / 2, height / 2, height / 500);
        return Group("room", 0, 0, width, height,
            [
                new Mask { Radius = 50 * unit },
                Box(0, 0, width, height, 0, wall.Lighter(.15f), wall),
                .. OnTheWall(name, left, up, unit, width),
                Box(0, -height * .36f, width, height * .28f, 0, floor.Lighter(.1f), floor),
            ]);
    }

    /// <summary>As large as you like, with its furniture.</summary>
    public static Node Furnished(string name, float width, float height) =>
        Group("furnished", 0, 0, width, height, Empty(name, width, height), Group("things", 0, 0, 0, 0, Furniture(name)).Sized(height / 540));

    static IEnumerable<Node> OnTheWall(string name, float left, float up, float unit, float width) => name switch
    {
        "bedroom" =>
        [
            Box(left + 115 * unit, up - 120 * unit, 150 * unit, 150 * unit, 16 * unit, "#2C3F78", "#4B63A8").Edged(12 * unit, Color.White),
            Pic("🌙", left + 115 * unit, up - 120 * unit, 90 * unit),
        ],
        "bathroom" => InRows(24, 8, width / 8, 92 * unit, 0, up - 140 * unit).Select(at => Box(at.X,
            at.Y, width / 8 - 8 * unit, 82 * unit, 8 * unit, "#FFFFFF70")),
        "kitchen" =>
        [
            Box(0, up - 150 * unit, width * .8f, 16 * unit, 8 * unit, "#B9773F"),
            Pic("🫖", left + width * .3f, up - 98 * unit, 105 * unit),
            Pic("🥣", left + width * .68f, up - 105 * unit, 95 * unit),
        ],
        "living room" => [Pic("🖼️", left + 120 * unit, up - 110 * unit, 150 * unit)],
        "garden" =>
        [
            Pic("☀️", left + 95 * unit, up - 90 * unit, 130 * unit),
            Box(0, -70 * unit, width, 18 * unit, 0, Color.White),
            .. SideBySide(8, width / 8).Select(x => Box(x, -75 * unit, width / 18, 140 * unit, 12 * unit, Color.White, "#DCE8F2")),
        ],
        "street" => [],
        _ => [Pic("🚪", left + width * .3f, up - 210 * unit, 330 * unit)],
    };

    static Node[] Furniture(string name) => name switch
    {
        "bedroom" => [Pic("🛏️", 20, -95, 430)],
        "bathroom" => [Pic("🛁", 0, -70, 430)],
        "kitchen" => [Pic("oven", 0, -115, 270), Pic("frying-pan", 20, 60, 210)],
        "living room" => [Pic("🛋️", 0, -85, 450)],
        "garden" => [Pic("🌷", -140, -90, 250), Pic("🌻", 20, -60, 300), Pic("🌷", 170, -100, 230)],
        _ => [Pic("🏡", -45, 35, 440), Pic(Doing("panda", Pose.Wave), 120, -105, 270)],
    };
}
