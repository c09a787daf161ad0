using static Kestova.Lessons.Grounds;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Ground that rises in front of a place, painted as the place's own: things stand on it higher than on the lawn or beach behind.</summary>
static class HighGround
{
    public static Node Grass(float top, float x = 0, Color? light = null) => Hill("lawn", top, x, top + 560, "#E4F7B880", light ?? Color.White);

    // Above its sand the beach has foam, which stays outside.
    public static Node Sand(float top, float x = 0) => Hill("beach", top, x, (top + 560) * 1.5f, "#FFF6DC", Color.White);

    public static Node Pond(float x, float y, float width, float height) =>
        Oval(x, y, width * .92f, height * .86f, "#7CCBF7", "#2C86D0").With(Stretched("pond", 0, 0, width, height, Color.White));

    static Node Hill(string ground, float top, float x, float height, Color rim, Color light)
    {
        const float radius = 3400;
        return Group("hill", x, top - radius, 2 * radius, 2 * radius,
            new Mask { Radius = radius },
            Group("rim", 0, 0, 2 * radius, 2 * radius, new Shape { Color = rim, Touchable = false }),
            Group("ground", 0, -6, 2 * radius, 2 * radius,
                new Mask { Radius = radius },
                Stretched(ground, -x, radius - top - 560 + height / 2, 1960, height, light)));
    }
}
