using System.Runtime.CompilerServices;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>An octopus whose eight arms can be counted. As a picture it is called "octopus".</summary>
public static class Octopus
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("octopus", 512, () => Group("", 0, 0, 640, 640, Swims(0, 40, 1)));
        Sprite.Paint("surprised-octopus", 512, () => Group("", 0, 0, 640, 640, Swims(0, 40, 1).Surprised()));
    }

    const string Skin = "#FF8A5C", Shade = "#E8603C", Light = "#FFD2B8";

    // From left to right. An arm that is lifted goes round its own side of the head.
    static float Hanging(int arm) => 190 + arm * 22.9f;

    static float Lifted(int arm) => arm < 4 ? 182 - arm * 25 : 433 - (arm - 4) * 25;

    static Node Arm(int arm) => Group($"arm {arm + 1}", 0, -30, 0, 0,
    [
        Stroke("M 60 0 C 130 34 200 -34 282 0", 50, arm % 2 == 0 ? Skin : "#FF9B70", Shade),
        .. new[] { 175f, 215, 250, 280 }.Select((x, i) => Oval(x, 6 - i * 2, 20 - i * 2, 20 - i * 2, Light)),
    ]).Turned(Hanging(arm));

    static Node Head() => Group("head", 0, 40, 0, 0,
        Oval(0, 20, 300, 330, Skin, Shade),
        Gleam(new(300, 330), .82f, 16).At(0, 20),
        Oval(-62, -10, 84, 100, Color.White, "#E6EDF6"),
        Oval(62, -10, 84, 100, Color.White, "#E6EDF6"),
        Oval(-54, -12, 44, 56, Color.Ink),
        Oval(54, -12, 44, 56, Color.Ink),
        Oval(-46, 4, 16, 18, Color.White),
        Oval(62, 4, 16, 18, Color.White),
        Oval(-104, -66, 50, 30, "#FF6F6F"),
        Oval(104, -66, 50, 30, "#FF6F6F"),
        Group("mouth", 0, 0, 0, 0, Stroke("M -44 72 Q 0 118 44 72", 13, "#7A2B22")));

    /// <summary>It is 600 wide at size 1, and lifts an arm at each of these moments.</summary>
    public static Node Swims(float x, float y, float size, params IReadOnlyList<float> lifts)
    {
        Node[] arms = [.. Enumerable.Range(0, 8).Select(Arm)];
        foreach (var (i, at) in lifts.Index()) arms[i].Turns(Lifted(i), at, .3f).Grows(1.25f, at, .3f);
        return Group("octopus", 0, 0, 0, 0, [.. arms, Head()]).Sized(size).At(x, y);
    }

    /// <summary>Its eyes fall shut.</summary>
    public static Node Tired(this Node octopus) => octopus.Looking(
        Cut("M -50 4 Q -50 -60 0 -60 Q 50 -60 50 4 Z", 0, Skin, Shade).At(-62, -10),
        Cut("M -50 4 Q -50 -60 0 -60 Q 50 -60 50 4 Z", 0, Skin, Shade).At(62, -10),
        Stroke("M -26 92 Q 0 80 26 92", 12, "#7A2B22"));

    public static Node Surprised(this Node octopus) => octopus.Looking(Oval(0, -102, 52, 66, "#7A2B22"));

    static Node Looking(this Node octopus, params IEnumerable<Node> face)
    {
        octopus["head"]["mouth"].Destroy();
        octopus["head"].With.Add(face);
        return octopus;
    }
}
