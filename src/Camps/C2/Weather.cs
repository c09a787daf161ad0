using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>
/// Weather, as a window shows it: "sunny view", "rainy view", "windy view", "cloudy view", "snowy view" and "rainbow view".
/// And what it does: "hot fox", "cold fox", "tree in the wind", "grey sky", "house in the snow".
/// </summary>
static class Weather
{
    static readonly Dictionary<string, (Color Sky, Color Horizon, Color Ground)> colours = new()
    {
        ["sunny"] = ("#5CBDFF", "#D8F1FF", "#FFE3A0"),
        ["windy"] = ("#8FCDF0", "#E6F4FB", "#86C878"),
        ["snowy"] = ("#A9C3E0", "#E6F0FA", "#FFFFFF"),
        ["rainy"] = ("#71879F", "#B4C3D8", "#6FB168"),
        ["cloudy"] = ("#A3B1C6", "#E0E6EF", "#8CC47C"),
        ["rainbow"] = ("#7CCBFF", "#E8F7FF", "#8FD468"),
    };

    /// <summary>The sky of some weather over a hill, which its things stand on.</summary>
    public static Node Land(string weather, float x, float width, float height, params IEnumerable<Node> things)
    {
        var (sky, horizon, ground) = colours[weather];
        return Group($"{weather} land", x, 0, width, height,
            [
                new Mask(),
                Box(0, 0, width, height, 0, sky, horizon),
                Oval(0, height * -.5f, width * 1.5f, height * .7f, ground, ground.Darker(.08f)),
                .. things,
            ]);
    }

    public static IEnumerable<Node> Rain(float width, float top, float length = 46) => Enumerable.Range(0, 14).Select(i =>
        Box((i * .618f % 1 - .5f) * width, top - i % 5 * 62, 7, length, 3, "#D4EBFF").Turned(-12));

    public static IEnumerable<Node> Flakes(float width, float top) => Enumerable.Range(0, 16).Select(i =>
        Oval((i * .618f % 1 - .5f) * width, top - i % 6 * 74, 24, 24, Color.White));

    static void View(string weather, Func<IEnumerable<Node>> things) =>
        Sprite.Paint($"{weather} view", 768, () => Group("", 0, 0, 700, 700, Land(weather, 0, 700, 700, things())));

    [ModuleInitializer]
    internal static void Paint()
    {
        View("sunny", () =>
        [
            Pic("☀️", -190, 130, 230),
            Box(0, -60, 700, 80, 0, "#3FA9F0", "#7CCBFF"),
            Pic("⛱️", 130, -70, 310),
            Pic("🏐", -130, -160, 110),
        ]);
        View("rainy", () =>
        [
            Pic("☁️", -170, 160, 380),
            Pic("☁️", 170, 170, 400),
            .. Rain(660, 60),
            Pic("☂️", 90, -50, 260),
            Pic("🐸", 90, -150, 170),
        ]);
        View("windy", () =>
        [
            Pic("tree in the wind", -150, -40, 420),
            Pic("🪁", 190, 110, 240),
            Pic("🍂", 130, -120, 90),
        ]);
        View("snowy", () =>
        [
            .. Flakes(660, 210),
            Pic("⛄", 0, -50, 440),
        ]);
        View("cloudy", () =>
        [
            Pic("☁️", -220, 130, 330),
            Pic("☁️", 40, 170, 360),
            Pic("☁️", 250, 100, 320),
            Pic("☁️", -60, 30, 300),
        ]);
        View("rainbow", () => [Pic("🌈", 0, 10, 560)]);

        Sprite.Paint("tree in the wind", () =>
        [
            Stroke("M -170 260 Q -150 70 20 -40", 54, "#A9714A", "#7D5235"),
            Oval(60, 90, 330, 220, "#7FD368", "#4FA846").Turned(-18),
            Oval(180, 130, 250, 160, "#8FDD78", "#57B04A").Turned(-24),
            Oval(20, 160, 200, 150, "#9BE384", "#66BD57"),
            Pic("🍃", 240, -40, 120),
            Pic("🍃", 150, -150, 100),
            Stroke("M -280 -140 q 90 -50 180 0 t 150 -10", 16, "#9FB7D3"),
            Stroke("M -280 30 q 70 -40 140 0", 16, "#9FB7D3"),
        ]);
        Sprite.Paint("grey sky", 512, () => Face("#8494AA", "#C9D3E0",
        [
            Pic("☁️", -130, 60, 330),
            Pic("☁️", 140, 100, 310),
            Pic("☁️", 30, -60, 380),
        ]));
        Sprite.Paint("house in the snow", 512, () => Face("#6FA3DE", "#CFE2F6",
            [
                Oval(0, -330, 900, 420, Color.White, "#DCEBF9"),
                Pic("🏠", 0, -40, 400),
                Stroke("M -170 -50 L 0 -158 L 170 -50", 62, Color.White, "#E8F2FC"),
                .. Enumerable.Range(0, 12).Select(i => Oval((i * .618f % 1 - .5f) * 540, 250 - i % 5 * 90, 30, 30, Color.White)),
            ]));
        Sprite.Paint("hot fox", 512, () => Face("#FFC76B", "#FFE9B8",
            [
                Pic("☀️", 190, 190, 170),
                Friend("fox", -20, Pose.Mouth, 1.35f, -590).Feels(Feeling.Tired),
                .. new[] { (-110, 120), (-20, 150), (70, 116), (-190, 20) }.Select(at => Oval(at.Item1, at.Item2, 30, 44, "#8CCBFF", "#3D9BFF")),
                Pic("🪭", 150, -170, 230),
            ]));
        Sprite.Paint("cold fox", 512, () => Face("#8FB8E8", "#DCEBFA",
            [
                Pic("❄️", -200, 170, 100),
                Pic("❄️", 200, 130, 120),
                Friend("fox", 0, Pose.Shoulders, 1.35f, -590).Wears(Clothes.Scarf).Feels(Feeling.Scared),
                Oval(-2, -38, 66, 48, "#5B8DEF", "#3F6FD0"),
            ]));
    }

    static Node Face(Color sky, Color horizon, IEnumerable<Node> things) => Group("", 0, 0, 600, 600,
        Group("round", 0, 0, 590, 590, [new Mask { Radius = 290 }, Box(0, 0, 600, 600, 0, sky, horizon), .. things]));
}
