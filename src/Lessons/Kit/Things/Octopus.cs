using System.Runtime.CompilerServices;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>An octopus whose eight arms can be counted. As a picture it is called "octopus".</summary>
public static class Octopus
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("octopus", 512, () => Group("", 0, 0, 640, 640, Swims(0, 40, 1)));
    }

    // From left to right. An arm that is lifted goes round its own side of the head.
    static float Hanging(int arm) => 190 + arm * 22.9f;

    static float Lifted(int arm) => arm < 4 ? 182 - arm * 25 : 433 - (arm - 4) * 25;

    static Node Arm(int arm) => Group($"arm {arm + 1}", 0, -30, 0, 0,
        Pic(arm < 4 ? "left arm of octopus" : "right arm of octopus", 142, 0, 360).Turned(arm < 4 ? 180 : 0)).Turned(Hanging(arm));

    /// <summary>It is 600 wide at size 1, and lifts an arm at each of these moments.</summary>
    public static Node Swims(float x, float y, float size, params IReadOnlyList<float> lifts)
    {
        Node[] arms = [.. Enumerable.Range(0, 8).Select(Arm)];
        foreach (var (i, at) in lifts.Index()) arms[i].Turns(Lifted(i), at, .3f).Grows(1.25f, at, .3f);
        return Group("octopus", 0, 0, 0, 0, [.. arms, Named("head", Pic("head of octopus", 0, 60, 400))]).Sized(size).At(x, y);
    }

    /// <summary>Its face is "tired", "surprised" or "glad".</summary>
    public static Node Looking(this Node octopus, string how)
    {
        octopus["head"].Get<Picture>()!.Sprite = $"{how} head of octopus";
        return octopus;
    }
}
