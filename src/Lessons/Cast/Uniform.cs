using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What people wear who are known by it: a king, a cook, a police officer. Their faces are like everybody's.</summary>
/// <param name="Chin">Where that is in the emoji, which lends them the front of its coat, and where its middle is.</param>
sealed record Uniform(string? Hat, Color Sleeves, Color Trousers, float Chin = .531f, float Middle = .498f, bool IsOld = false)
{
    /// <summary>Its shoulders are broader than sleeves.</summary>
    public bool HasEpaulettes { get; init; }

    /// <summary>-1 or 1: a tool hides half of the emoji's coat, so its left or right half is worn on both sides.</summary>
    public int Half { get; init; }

    /// <summary>A jumper with this on it, in place of the emoji's coat.</summary>
    internal Print Print { get; init; }

    /// <summary>A coat of its own, with white cuffs, and the collar that lies over its sleeves.</summary>
    public (Sprite Body, Sprite Collar)? Coat { get; init; }

    const float Size = 450;
    const string Crown = "king's crown";

    static readonly Color white = "#F3EEFA", black = "#4A4664", gray = "#64608C", jeans = "#4A6696";

    static readonly Dictionary<string, Uniform> people = new()
    {
        ["🤴"] = new(Crown, "#4A93F0", white) { Coat = ("king's coat", "king's collar") }, ["👸"] = new(Crown, "#8A69D6", white, .653f), ["🫅"] = new(Crown, "#4A93F0", white) { Coat = ("king's coat", "king's collar") },
        ["👮"] = new("police cap", "#4AA6F7", "#3569B8", .612f), ["👷"] = new("hard hat", "#FF9645", jeans, .638f), ["💂"] = new("busby", "#EE4059", black, .669f) { HasEpaulettes = true },
        ["🕵"] = new("spy's hat", gray, black, .61f, .467f), ["🧙"] = new("wizard's hat", "#359FF0", "#2C7FC9", .669f, IsOld: true), ["👰"] = new(null, white, white), ["🤵"] = new(null, black, black),
        ["🦸"] = new(null, "#4383EA", "#E84E63"), ["🦹"] = new("robber's mask", black, jeans) { Print = Print.Stripes }, ["🧛"] = new(null, black, black),
    };

    // By what they work with: "👩🏻‍🌾" is somebody with a "🌾".
    static readonly Dictionary<string, Uniform> workers = new()
    {
        ["🎤"] = new(null, "#9462D6", jeans, .577f, .472f), ["🏭"] = new("hard hat", "#6A9CC4", jeans, Middle: .464f), ["🔧"] = new("🧢", white, "#3F86D8", Middle: .484f) { Half = 1 }, ["🔬"] = new(null, white, jeans, Middle: .482f),
        ["🌾"] = new("farmer's hat", "#43B578", "#3F86D8"), ["🍳"] = new("cook's cap", white, jeans), ["🎓"] = new("🎓", black, black), ["🎨"] = new("beret", white, jeans) { Half = 1 }, ["🚒"] = new("fire hat", "#EE4258", "#E5A535") { Half = -1 },
        ["⚕"] = new(null, white, "#6FA8DC"), ["⚖"] = new(null, black, black), ["✈"] = new("pilot's cap", "#5E5B8E", "#45426F"), ["🚀"] = new("space suit's helmet", white, "#DDD6F0", .6f),
        ["💼"] = new(null, gray, black), ["🏫"] = new(null, gray, black), ["💻"] = new(null, gray, black), ["🍼"] = new(null, gray, black),
    };

    static readonly ConcurrentDictionary<string, Uniform?> found = new();

    public static Uniform? Of(string who) => found.GetOrAdd(who, w => Face.Bare(w).Split('\u200D') switch
    {
        ["👩" or "👨" or "🧑", var work] => workers.GetValueOrDefault(work),
        [var one] => people.GetValueOrDefault(one),
        [var one, "♀" or "♂"] => people.GetValueOrDefault(one),
        _ => null,
    });

    /// <summary>The head of somebody in that skin, with soft cheeks.</summary>
    public string Head(string who)
    {
        var skin = who.EnumerateRunes().Where(IsSkin).Select(r => $"{r}").FirstOrDefault("🏻");
        var bare = Face.Bare(who);
        if (bare.StartsWith("🧑\u200D", StringComparison.Ordinal) && anybody.TryGetValue(bare[3..], out var one)) return one.Insert(2, skin);
        var isWoman = who.Contains('♀') || bare[..2] is "👩" or "👸" or "👰";
        return (isWoman ? IsOld ? "👵" : "👩" : IsOld ? "👴" : "👨") + skin;
    }

    // Those whose emoji leave open who they are differ, so that a row of them isn't a family.
    static readonly Dictionary<string, string> anybody = new()
    {
        ["🚀"] = "👩", ["🍳"] = "👩\u200D🦰", ["⚕"] = "👩\u200D🦱", ["⚖"] = "👨\u200D🦳", ["💻"] = "👨\u200D🦱", ["✈"] = "👨\u200D🦰", ["🏫"] = "👩", ["🔬"] = "👩\u200D🦳", ["🎨"] = "👩\u200D🦰",
    };

    public static bool IsSkin(Rune rune) => rune.Value is >= 0x1F3FB and <= 0x1F3FF;

    // The sign that may follow an emoji, or its lack, calls the picture as it came.
    static Sprite Emoji(string who)
    {
        // They have skin, not paint. Books, laptops and babies would hide the clothes.
        if (!who.EnumerateRunes().Any(IsSkin)) who = who.Insert(2, "🏻").Replace("🏻\uFE0F", "🏻", StringComparison.Ordinal);
        if (who[^2..] is "🏫" or "💻" or "🍼") who = who[..^2] + "💼";
        return who.EndsWith('\uFE0F') ? who[..^1] : who + '\uFE0F';
    }

    /// <summary>Paints what is below the chin, which is at 0, 0.</summary>
    public void Paint(SKCanvas canvas, string who)
    {
        var coat = SKRect.Create(-Middle * Size, -Chin * Size, Size, Size);
        if (Half == 0)
        {
            Emoji(who).Paint(canvas, coat);
            return;
        }
        // The halves overlap a little, or a line would be seen between them.
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.ClipRect(Half < 0 ? new(coat.Left, coat.Top, 1, coat.Bottom) : new(-1, coat.Top, coat.Right, coat.Bottom));
            Emoji(who).Paint(canvas, coat);
            canvas.Restore();
        }
    }

    /// <summary>Hats that were formed for heads of people have room around them.</summary>
    public static bool IsHat(Sprite hat) => hats.Contains(hat.Name);

    static readonly HashSet<string?> hats = [.. people.Values.Concat(workers.Values).Select(u => u.Hat).Where(h => h is not ("🧢" or "🎓")), "top hat"];

    // Cards and boards show the same people as the stage, from their hats down to their chests.
    [ModuleInitializer]
    internal static void Paint() => Sprite.PaintEmoji(Person.Side, who => Of(who) is { } uniform && IsWhole(who) ? canvas => uniform.PaintCard(canvas, who) : Person.Painter(who) ?? Doing.Painter(who));

    void PaintCard(SKCanvas canvas, string who)
    {
        const float chest = 160;
        var tall = Person.Side / ((Hat switch { null => 515, "busby" or "cook's cap" or "wizard's hat" => 700, _ => 620 }) - chest);
        Actor.Paint(canvas, SKRect.Create(Person.Side / 2, Person.Side + (chest - Actor.Tall) * tall, 0, Actor.Tall * tall), who);
    }

    // Some emoji end with the sign.
    static bool IsWhole(string who) => who.TrimEnd('\uFE0F') is var bare && who.EndsWith('\uFE0F') == (bare == "🕵" || bare[^1] is '⚕' or '⚖' or '✈' or '♀' or '♂');
}
