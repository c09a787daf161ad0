using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>
/// Pictures for the play of lessons 8 to 11: Pip is the dragon, Fox the king, Mei the princess, Jun the knight, Bear the baker, and Snail the king's horse.
/// </summary>
static class SleepyDragon
{
    public const string Play = "theatre play", Tail = "dragon's tail", Crown = "👑";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Play, () =>
        [
            Kit.Flat("stage", 0, 0, 590, 520, "#7A2436", 40),
            Pic("🐲", 130, -70, 290),
            Friend("fox", -120, Pose.Point, .78f, -235, wears: Crown).FacingRight(),
            Kit.Flat("left curtain", -260, 20, 90, 500, "#E5484D", 30),
            Kit.Flat("right curtain", 260, 20, 90, 500, "#E5484D", 30),
            Kit.Flat("top", 0, 235, 590, 90, "#FFC93C", 30),
        ]);
        Sprite.Paint(Tail, () =>
        [
            Scenic.Cord("#3FAE5A", 130, new(-200, 190), new(-90, 20), new(50, -110), new(210, -150)),
            Scenic.Cord("#3FAE5A", 70, new(190, -150), new(270, -90)),
            Pill("spike", -170, 250, 90, 90, "#FFC93C"),
            Pill("spike", -40, 90, 80, 80, "#FFC93C"),
            Pill("spike", 110, -20, 70, 70, "#FFC93C"),
        ]);
    }
}
