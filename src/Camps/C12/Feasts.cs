namespace Kestova.Camps;

/// <summary>What makes an evening a feast.</summary>
static class Feasts
{
    /// <summary>Red lanterns on a cord from one side of the stage to the other, each with its light.</summary>
    public static IEnumerable<Node> Lanterns(float aside = 0)
    {
        Vector2[] places = [.. SideBySide(6, 400).Select((x, i) => new Vector2(x + aside, 400 - i % 2 * 60))];
        return [Cord("#7A4A30", 7, places.Select(at => at + new Vector2(0, 84))), .. places.Select(at => Glowing("🏮", at.X, at.Y, 190, 2.4f))];
    }
}
