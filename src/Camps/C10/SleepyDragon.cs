/*
 * Registers three pictures under the names held in the constants. A module initializer does it
 * when the module loads, since using a constant runs no code of its class and so could not set off
 * a static constructor. The crown gets no painter here; it is just the sign that the fox wears on
 * the stage.
 */
namespace Kestova.Camps;

/// <summary>
/// Pictures for the play of lessons 8 to 11: Pip is the dragon, Fox the king, Mei the princess, Jun the knight, Bear the baker, and Snail the king's horse.
/// </summary>
static class SleepyDragon
{
    public const string Play = "theatre play", Tail = "dragon's tail", Hood = "dragon's hood", Crown = "👑";

    [ModuleInitializer]
    internal static void Paint()
    {
        // The curtains and the top come last, to lie over the stage's edges: at 260 and 90 wide, a
        // curtain reaches 305, and the stage ends at 295.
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
            Spike(-150, -205, -30), Spike(-95, -80, -18), Spike(10, 25, 10), Spike(130, 60, 35),
            Cut("M -240 -250 Q -60 -260 -40 -90 Q 0 70 170 90 L 160 40 L 290 130 L 170 230 L 172 180 Q -190 190 -240 -120 Z", 34, "#6CD07E", "#2F9A52"),
        ]);
        Sprite.Paint(Hood, () =>
        [
            Cut("M -190 -90 Q -250 -190 -180 -270 Q -100 -230 -90 -120 Z", 20, "#FFE08A", "#F0A93C"),
            Cut("M 190 -90 Q 250 -190 180 -270 Q 100 -230 90 -120 Z", 20, "#FFE08A", "#F0A93C"),
            Spike(0, -190, 0),
            Cut("M -270 250 Q -290 -140 0 -150 Q 290 -140 270 250 Q 150 130 0 130 Q -150 130 -270 250 Z", 34, "#6CD07E", "#2F9A52"),
            .. new[] { -105f, 105 }.SelectMany(x => new[] { Oval(x, 50, 110, 120, "#FFFFFF", "#E4ECF5"), Oval(x * .9f, 42, 56, 66, "#2B2140") }),
        ]);

        // Takes y downwards, as the paths do, and turns it round for At. The hood's spike at -190
        // thus has its foot at -190 + 40 = -150, on the hood's upper edge.
        static Node Spike(float x, float y, float turned) => Cut("M -50 40 L 0 -60 L 50 40 Z", 20, "#FFE08A", "#F0A93C").At(x, -y).Turned(turned);
    }
}
