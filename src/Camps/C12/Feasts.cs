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
    public static Node Firework(float x, float y, float size, Color color, float at = 0) => AsOne(Enumerable.Range(0, 16).SelectMany(i =>
    {
        var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 16);
        var far = size * (i % 2 == 0 ? .5f : .36f);
        return new[] { Stroke($"M {Point(cosine * far * .3f, -sine * far * .3f)} L {Point(cosine * far, -sine * far)}", size * .018f, color), Oval(cosine * far, sine * far, size * .06f, size * .06f, i % 2 == 0 ? "#FFF3B8" : color) };
    })).At(x, y).Comes(at);
}
