using static Kestova.Lessons.Grounds;

namespace Kestova.Camps;

/// <summary>Ground that rises in front of a place, painted as the place's own: things stand on it higher than on the lawn or beach behind.</summary>
static class HighGround
{
    public static Node Grass(float top) => Hill("lawn", top, top + 560, "#E4F7B880");

    public static Node Pond(float x, float y, float width, float height) =>
        Oval(x, y, width * .92f, height * .86f, "#7CCBF7", "#2C86D0").With(Stretched("pond", 0, 0, width, height, Color.White));

    static Node Hill(string ground, float top, float height, Color rim)
    {
        const float radius = 3400;
        return Group("hill", 0, top - radius, 2 * radius, 2 * radius,
            new Mask { Radius = radius },
            Group("rim", 0, 0, 2 * radius, 2 * radius, new Shape { Color = rim, Touchable = false }),
            Group("ground", 0, -6, 2 * radius, 2 * radius,
                new Mask { Radius = radius },
                Stretched(ground, 0, radius - top - 560 + height / 2, 1960, height, Color.White)));
    }
}
