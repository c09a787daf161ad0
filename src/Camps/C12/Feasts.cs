using static Kestova.Lessons.Kit;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>What makes an evening a feast.</summary>
static class Feasts
{
    /// <summary>Red lanterns on a cord from one side of the stage to the other, each with its light.</summary>
    public static IEnumerable<Node> Lanterns(float aside = 0)
    {
        Vector2[] places = [.. SideBySide(6, 400).Select((x, i) => new Vector2(x + aside, 400 - i % 2 * 60))];
        return [Cord("#7A4A30", 7, places.Select(at => at + new Vector2(0, 84))), .. places.SelectMany(at => new[] { Pic("soft light", at.X, at.Y, 460).Floating(), Pic("🏮", at.X, at.Y, 190) })];
    }

    /// <summary>A rocket that has opened in the sky.</summary>
    public static Node Firework(float x, float y, float size, Color color, float at = 0) => AsOne(Enumerable.Range(0, 36).Select(i =>
    {
        var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 12 + i / 12 * .26f);
        var far = size * (i / 12 + 1) / 6;
        return Oval(x + cosine * far, y + sine * far, size * .075f, size * .075f, i / 12 == 1 ? "#FFF3B8" : color);
    })).Comes(at);
}
