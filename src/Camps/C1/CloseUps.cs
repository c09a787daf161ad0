using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Eyes, ears and noses belong to somebody: "Jun's nose" and "Mei's ear" show the face from close by, with a ring around the part.</summary>
static class CloseUps
{
    // Where the parts of a child are that stands at 0, 0, and how large.
    static readonly Dictionary<string, (float X, float Y, float Size)> parts = new()
    {
        ["head"] = (0, 365, 310), ["face"] = (0, 345, 330), ["hair"] = (0, 452, 200), ["eyes"] = (0, 353, 150), ["eye"] = (-36, 353, 78),
        ["ear"] = (-97, 344, 84), ["other ear"] = (97, 344, 84), ["nose"] = (0, 330, 64), ["mouth"] = (0, 302, 90),
        ["shoulder"] = (-76, 238, 100), ["knee"] = (-46, 84, 100),
    };

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("Jun's", 512, part => Near("jun", part));
        Sprite.Paint("Mei's", 512, part => Near("mei", part));
        // N is for nose, and it's Cow's.
        Sprite.Paint("cow's nose", 512, () => Group("", 0, 0, 500, 500,
            new Shape { Oval = true, Color = "#DDF3FF", Bottom = "#A9DCF7" },
            Pic("🐮", 0, 10, 440),
            Group("ring", 0, -72, 350, 200, new Shape { Oval = true, Color = Color.Clear, Border = 18, BorderColor = Color.Red })));
    }

    /// <summary>How large a child is whose parts are measured here.</summary>
    public static float Measure(string who, float size) => Role.Of(who).Size * 1.2f * size;

    public static Vector2 MiddleOf(string part) => new(parts[part].X, parts[part].Y);

    /// <summary>A ring around a part of a child with that measure.</summary>
    /// <param name="springs">A painted picture holds still.</param>
    public static Node Ring(string part, float measure, bool springs = true)
    {
        var (x, y, wide) = parts[part];
        return Group($"ring {part}", x * measure, y * measure, wide * measure, wide * measure * (part == "eyes" ? .6f : 1),
            springs ? new Springy() : null,
            new Shape { Oval = true, Color = Color.Clear, Border = 7 * measure, BorderColor = Color.Red, Touchable = false });
    }

    static Node? Near(string who, string part)
    {
        if (!parts.ContainsKey(part)) return null;
        // A nose alone could be anybody's: most of the face is seen, too.
        var measure = part == "face" ? 1.35f : part == "nose" ? 2.8f : 2.1f;
        var at = MiddleOf(part) * (part is "face" or "head" ? 1 : .75f) + (part is "face" or "head" ? default : MiddleOf("face") * .25f);
        var feet = -at * measure;
        return Group("", 0, 0, 500, 500,
            new Shape { Oval = true, Color = "#DDF3FF", Bottom = "#A9DCF7" },
            new Mask { Radius = 250 },
            Friend(who, feet.X, size: measure / Measure(who, 1), y: feet.Y),
            part == "face" ? null : Group("ring", feet.X, feet.Y, 0, 0, Ring(part, measure, springs: false)));
    }
}
