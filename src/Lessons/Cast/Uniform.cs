using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What people wear who are known by it: a king, a cook, a police officer. Their faces are like everybody's.</summary>
/// <param name="Hat">One of their own.</param>
/// <param name="Chin">Where that is in the emoji, which lends them its clothes, and where its middle is.</param>
/// <param name="Hair">As emoji call it: "🦳".</param>
sealed record Uniform(string? Hat = null, float Chin = .531f, float Middle = .498f, string Hair = "")
{
    /// <summary>Where the emoji shows the colour of the sleeves.</summary>
    public Vector2 Sleeve { get; init; } = new(.22f, .8f);

    const float Size = 450;

    static readonly Dictionary<string, Uniform> people = new()
    {
        ["🤴"] = new("king's crown", .653f) { Sleeve = new(.33f, .86f) }, ["👸"] = new("king's crown", .653f), ["🫅"] = new("king's crown", .653f),
        ["👮"] = new("police cap", .612f), ["👷"] = new("hard hat", .638f), ["💂"] = new("busby", .669f), ["🕵"] = new("spy's hat", .61f, .467f),
        ["🧙"] = new("wizard's hat", .669f, Hair: "🦳"), ["👰"] = new(), ["🤵"] = new(), ["🦸"] = new(), ["🦹"] = new(), ["🧛"] = new(),
    };

    // By what they work with: "👩🏻‍🌾" is somebody with a "🌾".
    static readonly Dictionary<string, Uniform> workers = new()
    {
        ["🎤"] = new(null, .577f, .472f), ["🏭"] = new("hard hat", Middle: .464f), ["🔧"] = new("🧢", Middle: .484f), ["🔬"] = new(Middle: .482f), ["🌾"] = new("farmer's hat"), ["🍳"] = new("cook's cap"),
        ["🎓"] = new("🎓"), ["🎨"] = new("beret") { Sleeve = new(.36f, .64f) }, ["💼"] = new(), ["🚒"] = new("fire hat"), ["🚀"] = new("space suit's helmet", .6f), ["⚕"] = new(), ["⚖"] = new(), ["✈"] = new("pilot's cap"),
        ["🏫"] = new(), ["💻"] = new(), ["🍼"] = new(),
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
        var isWoman = who.Contains('♀') || Face.Bare(who)[..2] is "👩" or "👸" or "👰";
        return (isWoman ? "👩" : Hair == "" ? "👦" : "🧑") + skin + (Hair == "" ? "" : '\u200D' + Hair);
    }

    static bool IsSkin(Rune rune) => rune.Value is >= 0x1F3FB and <= 0x1F3FF;

    // The sign that may follow an emoji, or its lack, calls the picture as it came.
    static Sprite Emoji(string who)
    {
        // They have skin, not paint. Books, laptops and babies would hide the clothes.
        if (!who.EnumerateRunes().Any(IsSkin)) who = who.Insert(2, "🏻").Replace("🏻\uFE0F", "🏻", StringComparison.Ordinal);
        if (who[^2..] is "🏫" or "💻" or "🍼") who = who[..^2] + "💼";
        return who.EndsWith('\uFE0F') ? who[..^1] : who + '\uFE0F';
    }

    public Color SleeveOf(string who) => Emoji(who).ColorAt(Sleeve.X, Sleeve.Y);
    public Color TrousersOf(string who) => Emoji(who).ColorAt(.36f, .88f);

    /// <summary>Paints what is below the chin, which is at 0, 0.</summary>
    public void Paint(SKCanvas canvas, string who) => Emoji(who).Paint(canvas, SKRect.Create(-Middle * Size, -Chin * Size, Size, Size));

    /// <summary>Hats that were formed for heads of people have room around them.</summary>
    public static bool IsHat(Sprite hat) => hats.Contains(hat.Name);

    static readonly HashSet<string?> hats = [.. people.Values.Concat(workers.Values).Select(u => u.Hat).Where(h => h is not ("🧢" or "🎓"))];

    // Cards and boards show the same people as the stage, from their hats down to their chests.
    [ModuleInitializer]
    internal static void Paint() => Sprite.PaintEmoji(Side, who => Of(who) is { } uniform && IsWhole(who) ? canvas => uniform.PaintCard(canvas, who) : null);

    const int Side = 512;

    void PaintCard(SKCanvas canvas, string who)
    {
        const float chest = 160;
        var tall = Side / ((Hat switch { null => 515, "busby" or "cook's cap" or "wizard's hat" => 645, _ => 575 }) - chest);
        Actor.Paint(canvas, SKRect.Create(Side / 2, Side + (chest - Actor.Tall) * tall, 0, Actor.Tall * tall), who);
    }

    // Some emoji end with the sign.
    static bool IsWhole(string who) => who.TrimEnd('\uFE0F') is var bare && who.EndsWith('\uFE0F') == (bare == "🕵" || bare[^1] is '⚕' or '⚖' or '✈' or '♀' or '♂');
}
