namespace Kestova.Camps;

/// <summary>Noses and hair belong to somebody: "Jun's nose" shows his face from close by, with a ring around the part.</summary>
static class FacesFromNear
{
    // Where the parts of a child's head are that looks at us from the left: so far beside and above its chin, and how wide a ring around them is.
    static readonly Dictionary<string, (Vector2 At, float Size)> parts = new()
    {
        ["face"] = (new(0, 95), 0),
        ["hair"] = (new(8, 206), 182),
        ["eyes"] = (new(-38, 100), 150),
        ["nose"] = (new(-38, 70), 54),
        ["mouth"] = (new(-40, 38), 90),
    };

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("Jun's", 512, part => Near("jun", part));

    /// <summary>How large a child is whose parts are measured here.</summary>
    public static float Measure(string who, float size) => Role.Of(who).Size * 1.2f * size;

    public static Vector2 MiddleOf(string part) => parts[part].At;

    static Node? Near(string who, string part)
    {
        if (!parts.TryGetValue(part, out var seen)) return null;
        // A nose alone could be anybody's: most of the face is seen, too.
        var measure = part == "nose" ? 2.8f : 1.7f;
        var middle = Vector2.Lerp(MiddleOf("face"), seen.At, .75f);
        var child = Friend(who, 0, size: measure / Measure(who, 1));
        child.Position = (new Vector2(0, -250) - middle) * measure;
        var ring = (seen.At - middle) * measure;
        return Group("", 0, 0, 500, 500,
            new Shape { Oval = true, Color = "#DDF3FF", Bottom = "#A9DCF7" },
            new Mask { Radius = 250 },
            child,
            part == "face" ? null : Group("ring", ring.X, ring.Y, seen.Size * measure, seen.Size * measure,
                new Shape { Oval = true, Color = Color.Clear, Border = 7 * measure, BorderColor = Color.Red }));
    }
}
