using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Maps of the world, and of treasures.
public static partial class Kit
{
    static readonly Color[] landColors = ["#FFD166", "#FF9F68", "#8FC7FF", "#8FDB8A", "#C7A6F5", "#FF9DB8", "#F4F9FF"];

    /// <summary>The world on blue water. Each continent is a child, called by its English name, and can be touched.</summary>
    public static Node WorldMap(float x = 0, float y = 0, float width = 1500)
    {
        var map = MapOf(x, y, width * .94f, Atlas.Continents);
        map.Size = new(width, width * .52f);
        map.Add(new Shape { Color = "#BFE6FF", Bottom = "#8FCDF5", Radius = 60, Shadow = 12 });
        return map;
    }

    /// <summary>
    /// A map of continents and countries, each a child in its right place and called by its English name: <c>MapOf(0, 0, 700, "Africa", "Egypt", "Kenya")</c>.
    /// Later ones lie on earlier ones. What stands on a land goes to that child's position.
    /// </summary>
    public static Node MapOf(float x, float y, float width, params IReadOnlyList<string> lands)
    {
        var borders = lands.Select(Atlas.Borders).ToArray();
        var whole = Bounds(borders.SelectMany(b => b));
        var scale = width / whole.Size.X;
        var map = Group("map", x, y, width, whole.Size.Y * scale);
        for (var i = 0; i < lands.Count; i++)
        {
            var (corner, size) = Bounds(borders[i]);
            var middle = (corner + size / 2 - whole.Corner - whole.Size / 2) * scale;
            var color = landColors[i % landColors.Length];
            map.Add(Group(lands[i], middle.X, -middle.Y, size.X * scale, size.Y * scale, new Form(Atlas.Path(borders[i], corner, size.Y), color) { Edge = 300 / (size.Y * scale) }));
        }
        return map;
    }

    static (Vector2 Corner, Vector2 Size) Bounds(IEnumerable<Vector2[]> borders)
    {
        var all = borders.SelectMany(b => b);
        var (low, high) = (all.Aggregate(Vector2.Min), all.Aggregate(Vector2.Max));
        return (low, high - low);
    }

    /// <summary>
    /// An old map with a dotted way from picture to picture, and a red cross at the last place: <c>TreasureMap(0, 0, (-500, 100, "🌴"), (0, -100, "🪨"), (400, 120, "⛰️"))</c>.
    /// Each place is a child called by its picture.
    /// </summary>
    public static Node TreasureMap(float x, float y, params IReadOnlyList<(float X, float Y, Sprite Picture)> places)
    {
        var map = Group("map", x, y, 1400, 680,
            new Form("M4 6 C40 1 70 9 104 4 S170 2 202 6 C206 30 199 52 203 70 S198 90 202 96 C160 92 140 99 100 95 S40 98 4 95 C8 70 1 52 5 34 Z", "#F6DDA6") { Bottom = "#E5BD78" });
        var way = places.Select(p => new Vector2(p.X, p.Y - 75)).ToList();
        map.Add(new Node("way") { With = { new Line { Points = Smooth(way), Dashed = true, Thickness = 12, Color = "#B5743C", Touchable = false } } });
        foreach (var (at, above, picture) in places) map.Add(Pic(picture, at, above + 40, 150));
        map.Add(new Node("cross") { Position = way[^1], Size = new(110, 110), With = { new Icon("close") { Color = "#E2495C", Touchable = false } } });
        return map;
    }

    // A bend through all points.
    static List<Vector2> Smooth(IReadOnlyList<Vector2> points)
    {
        var way = new List<Vector2>();
        for (var i = 0; i < points.Count - 1; i++)
        {
            var (before, a, b, after) = (points[Math.Max(0, i - 1)], points[i], points[i + 1], points[Math.Min(points.Count - 1, i + 2)]);
            for (var t = 0f; t < 1; t += .05f)
                way.Add(.5f * (2 * a + (b - before) * t + (2 * before - 5 * a + 4 * b - after) * t * t + (3 * a - before - 3 * b + after) * t * t * t));
        }
        return [.. way, points[^1]];
    }
}
