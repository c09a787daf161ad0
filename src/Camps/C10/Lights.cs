namespace Kestova.Camps;

/// <summary>What shines at night.</summary>
static class Lights
{
    /// <summary>Light from a lamp, or from a torch that is turned.</summary>
    public static Node Beam(float x, float y, float width, float height, float turn = 0) => Stretched("light from above", x, y, width, height).Lit("#FFF3C4").Turned(turn);

    public static Node Moon(float x, float y, float size) => AsOne(Pic("soft light", x, y, size * 1.7f), Oval(x, y, size, size, "#FFF9DC", "#FFDF96"),
        AsOne(new[] { (-.22f, .2f, .16f), (.2f, .26f, .1f), (.24f, -.12f, .2f), (-.14f, -.26f, .1f) }.Select(at => Oval(x + at.Item1 * size, y + at.Item2 * size, at.Item3 * size, at.Item3 * size * .9f, "#F5D58E", "#FBE3AB"))));
}
