using System.Globalization;
using System.Text.Json;

namespace Kestova.Lessons;

/// <summary>The outlines of continents and countries, by their English names, on a flat map whose y points down.</summary>
static class Atlas
{
    public static readonly string[] Continents = ["Asia", "Africa", "Europe", "North America", "South America", "Australia", "Antarctica"];

    static readonly Lazy<List<Land>> lands = new(Read);

    sealed record Land(string Country, string Continent, Vector2[] Ring);

    /// <summary>All borders of a continent or a country: its main land first, then islands and lakes.</summary>
    public static List<Vector2[]> Borders(string name)
    {
        var found = lands.Value.Where(l => l.Country == name || l.Continent == name).Select(l => l.Ring).ToList();
        return found.Count > 0 ? found : throw new SceneException($"there is no land \"{name}\" on the map");
    }

    /// <summary>Borders as a form's path: the box from <paramref name="corner"/> on becomes 100 high.</summary>
    public static string Path(List<Vector2[]> borders, Vector2 corner, float height) => string.Concat(borders.Select(ring =>
        "M" + string.Join('L', ring.Select(p => (p - corner) * 100 / height).Select(p => string.Create(CultureInfo.InvariantCulture, $"{p.X:0.#} {p.Y:0.#}"))) + "Z"));

    static List<Land> Read()
    {
        using var file = JsonDocument.Parse(File.ReadAllBytes(Assets.Module("world-atlas/countries-110m.json")));
        var root = file.RootElement;
        var arcs = Arcs(root);
        var all = new List<Land>();
        foreach (var country in root.GetProperty("objects").GetProperty("countries").GetProperty("geometries").EnumerateArray())
        {
            var name = country.GetProperty("properties").GetProperty("name").GetString()!;
            var parts = country.GetProperty("arcs").EnumerateArray();
            foreach (var polygon in country.GetProperty("type").GetString() == "Polygon" ? [country.GetProperty("arcs")] : parts.ToArray())
            {
                var rings = polygon.EnumerateArray().Select(ring => Join(arcs, ring)).ToList();
                // Russia lies on two continents; the Urals are between them.
                var halves = name == "Russia" ? new[] { rings.ConvertAll(r => Cut(r, true)), rings.ConvertAll(r => Cut(r, false)) } : [rings];
                foreach (var half in halves.Where(h => h[0].Length > 2))
                {
                    var continent = Continent(half[0]);
                    all.AddRange(half.Select(ring => new Land(name, continent, [.. ring.Select(Flat)])));
                }
            }
        }
        return all;
    }

    // Borders that two countries share are written once, in steps from point to point.
    static Vector2[][] Arcs(JsonElement root)
    {
        static Vector2 Pair(JsonElement e) => new(e[0].GetSingle(), e[1].GetSingle());
        var (scale, origin) = (Pair(root.GetProperty("transform").GetProperty("scale")), Pair(root.GetProperty("transform").GetProperty("translate")));
        return [.. root.GetProperty("arcs").EnumerateArray().Select(arc =>
        {
            var at = Vector2.Zero;
            return arc.EnumerateArray().Select(step => (at += Pair(step)) * scale + origin).ToArray();
        })];
    }

    // A negative number means that arc from its end to its beginning.
    static Vector2[] Join(Vector2[][] arcs, JsonElement ring)
    {
        Vector2[] all = [.. ring.EnumerateArray().Select(a => a.GetInt32()).SelectMany(a => a >= 0 ? arcs[a].Skip(1) : arcs[~a].Reverse().Skip(1))];
        // An island on the date line would reach round the whole world.
        return all.Max(p => p.X) - all.Min(p => p.X) > 350 && all.Length < 20 ? [.. all.Select(p => p.X < 0 ? p with { X = 180 } : p)] : all;
    }

    static Vector2[] Cut(Vector2[] ring, bool west)
    {
        const float urals = 60;
        var kept = new List<Vector2>();
        for (var i = 0; i < ring.Length; i++)
        {
            var (a, b) = (ring[i], ring[(i + 1) % ring.Length]);
            // Its far end beyond the date line belongs to the east.
            bool inside = a.X > -100 && a.X < urals == west, next = b.X > -100 && b.X < urals == west;
            if (inside) kept.Add(a);
            if (inside != next && a.X > -100 && b.X > -100) kept.Add(Vector2.Lerp(a, b, (urals - a.X) / (b.X - a.X)));
        }
        return [.. kept];
    }

    // Told by the middle of each piece of land, in degrees east and north.
    static string Continent(Vector2[] ring)
    {
        var (east, north) = ((ring.Min(p => p.X) + ring.Max(p => p.X)) / 2, (ring.Min(p => p.Y) + ring.Max(p => p.Y)) / 2);
        return (east, north) switch
        {
            (_, < -60) => "Antarctica",
            ( < -30, > 8) => "North America",
            ( < -30, _) => "South America",
            ( < 100, < -45) => "Antarctica",
            ( > 110, < -11) or ( > 140, < 0) => "Australia",
            ( < 52, < 34.5f) when north < 12.5f || east < 43.5f - (north - 12.5f) * .55f => "Africa",
            ( < 60, > 34.9f) when north > 43 || east < 28 => "Europe",
            _ => "Asia",
        };
    }

    // The "Equal Earth" map: everything is as large as it really is beside the others, and looks familiar.
    static Vector2 Flat(Vector2 degrees)
    {
        const float a = 1.340264f, b = -.081106f, c = .000893f, d = .003796f;
        var (east, north) = (degrees.X * MathF.PI / 180, degrees.Y * MathF.PI / 180);
        var t = MathF.Asin(MathF.Sqrt(3) / 2 * MathF.Sin(north));
        var (t2, t6) = (t * t, MathF.Pow(t, 6));
        return new(2 * MathF.Sqrt(3) * east * MathF.Cos(t) / (3 * (9 * d * t2 * t6 + 7 * c * t6 + 3 * b * t2 + a)), -t * (d * t2 * t6 + c * t6 + b * t2 + a));
    }
}
