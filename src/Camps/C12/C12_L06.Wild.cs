using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.SoftShapes;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who is seen from near in the forest: a crocodile that looks like a log, an eagle on its wings, and the parts of somebody who hides.
public sealed partial class C12_L06
{
    const string Eagle = "eagle on its wings", Wing = "eagle's wing", Bulge = "bulge in a snake";

    static readonly string Crocodile = Dyed("🐊", "#A98A5A");

    [ModuleInitializer]
    internal static void PaintTheWild()
    {
        Sprite.Paint(Bulge, 256, canvas =>
        {
            Ball(canvas, 128, 128, 96, 112, "#4CC97C");
            Ball(canvas, 104, 84, 22, 30, "#9BEBB4");
        });
        Sprite.Paint(Wing, 512, canvas =>
        {
            for (var i = 0; i < 5; i++) Drawn.Tube(canvas, FormattableString.Invariant($"M {200 + i * 30} {290 - i * 10} L {290 + i * 42} {48 + i * 58}"), "#6F432C", 70);
            Solid(canvas, "M 60 430 C 40 300 130 130 300 110 C 400 150 440 260 420 300 C 350 400 190 470 60 430 Z", "#8A5638", 30);
        });
        Sprite.Paint(Eagle, () =>
        [
            Pic(Wing, 0, 75, 340).Turned(42).Floating(), Friend("🦅", 0, Pose.Lie, 1, -260).Floating(), Pic(Wing, 185, -25, 350).Turned(-6).Floating(),
        ]);
    }

    /// <summary>Leaves so near that they hide the feet of whoever stands behind them.</summary>
    static Node Undergrowth(params IEnumerable<float> at) => AsOne(at.Select((x, i) => Near(i % 2 == 0 ? "bush" : "ferns", x, -500, 820)));

    /// <summary>All that is seen of somebody in the dark.</summary>
    static Node ThreeEyes(float x, float y, float size) => AsOne(SideBySide(3, size * 1.15f).Select((side, i) =>
        AsOne(Oval(x + side, y + i % 2 * size * .5f, size, size, Color.White), Oval(x + side + size * .06f, y + i % 2 * size * .5f, size * .52f, size * .58f, "#2B1A20"), Oval(x + side - size * .04f, y + i % 2 * size * .5f + size * .12f, size * .16f, size * .16f, Color.White)))).Shining();

    static Node OldCalendar(string day, float x, float y, float size) => AsOne(CalendarPage(day, "1", x, y, size), Pic("🕸️", x + size * .34f, y - size * .4f, size * .5f).Floating());
}
