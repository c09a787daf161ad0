/*
 * Supplies rain and snowflakes as nodes for scenes, and registers three weather pictures when the
 * assembly loads. Both fox pictures go through Face, which sets their things before a sky inside a
 * round mask.
 */
namespace Kestova.Camps;

/// <summary>What weather does: "hot fox", "cold fox", "tree in the wind"; and what falls from the sky.</summary>
static class Weather
{
    /// <summary>
    /// Steps of .618, keeping the fraction, scatter the drops without chance: the first three lie
    /// at -.5, .118 and -.264 of the width. Five rows reach 248 below top.
    /// </summary>
    public static IEnumerable<Node> Rain(float width, float top, float length = 46) => Enumerable.Range(0, 14).Select(i =>
        Box((i * .618f % 1 - .5f) * width, top - i % 5 * 62, 7, length, 3, "#D4EBFF").Turned(-12));

    /// <summary>
    /// The same scatter, in six rows down to 370 below top.
    /// </summary>
    public static IEnumerable<Node> Flakes(float width, float top) => Enumerable.Range(0, 16).Select(i =>
        Oval((i * .618f % 1 - .5f) * width, top - i % 6 * 74, 24, 24, Color.White));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tree in the wind", () => [Pic("windy tree", 0, 0, 600)]);
        // The fox is placed at -590 while the mask's radius is 290, so its lower part is cut off.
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

    /// <summary>
    /// The sky comes before the things, or it would cover them.
    /// </summary>
    static Node Face(Color sky, Color horizon, IEnumerable<Node> things) => Group("", 0, 0, 600, 600,
        Group("round", 0, 0, 590, 590, [new Mask { Radius = 290 }, Box(0, 0, 600, 600, 0, sky, horizon), .. things]));
}
