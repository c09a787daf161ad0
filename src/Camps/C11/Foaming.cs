using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

static class Foaming
{
    /// <summary>Foam, from a beard to a whole kitchen.</summary>
    public static Node Froth(float x, float y, float size) => Group("froth", x, y, size, size,
    [
        .. new[] { (-.3f, -.08f, .5f), (.3f, -.08f, .5f), (-.12f, .16f, .5f), (.16f, .14f, .52f), (0, -.12f, .6f) }
            .Select(o => Oval(o.Item1 * size, o.Item2 * size, o.Item3 * size, o.Item3 * size, Color.White, "#DDEBF7")),
    ]);
}
