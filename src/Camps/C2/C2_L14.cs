using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip and Fox cook soup from their garden, and the whole street stands in a line.</summary>
public sealed partial class C2_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Soup for everyone", "🍲");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Garden,
        Place.Park,
        Place.Kitchen,
        Place.Street,
        Place.Farm,
        Place.Street,
        Place.Restaurant,
    ];

    public override string[] Hosts => ["fox", "pip", "panda", "pip"];

    public override Word[] Words =>
    [
        new("potato", "🥔", "It's a potato.", "It's brown, and it grows in the ground."),
        new("onion", "🧅", "I have an onion.", "Oh, my eyes! What is it?"),
        new("corn", "🌽", "Corn is yellow.", "It's long and yellow. What is it?"),
        new("herb", "🌿", "It's a green herb.", "It's small and green. It smells good!"),
        new("pot", "pot", "The pot is big.", "Where do we cook the soup?"),
        new("soup", "soup", "The soup is hot.", "It's hot, and it's for everyone!"),
    ];

    public override Phrase[] Phrases => ["I have an onion.", ("Here you are.", "🥣"), ("Thank you!", "😋"), ("Number twelve, letter B.", "blackboard 12 B")];

    const string Sorry = "sorry onion", Dirty = "dirty potato", Legs = "legs in the pot";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Sorry, 512, () => Group("", 0, 0, 500, 500,
            Pic("🧅", 0, 0, 480),
            Oval(-60, -30, 34, 50, Color.Ink),
            Oval(60, -30, 34, 50, Color.Ink),
            Stroke("M -34 104 Q 0 70 34 104", 13, Color.Ink),
            Oval(84, -84, 26, 40, "#8CCBFF", "#58A8F0")));
        Sprite.Paint(Dirty, 512, () => Group("", 0, 0, 500, 500,
            Pic("🥔", 0, 0, 480),
            Oval(-110, 60, 150, 90, "#6B4632"),
            Oval(90, 110, 110, 60, "#6B4632"),
            Oval(70, -90, 170, 80, "#6B4632")));
        Sprite.Paint(Legs, 512, () => Group("", 0, 0, 560, 560,
            [
                .. new[] { -64, 64 }.SelectMany(x => new[]
                {
                    Box(x, 120, 62, 240, 24, "#4A6696").Turned(x / -6f),
                    Oval(x * 1.45f - 14, 236, 120, 66, "#F4F6FB", "#C9D3E6"),
                }),
                Pic("pot", 0, -110, 430),
            ]));
    }

    /// <summary>The pot, with what swims in it; each thing waits under its name, and brings steam.</summary>
    static Node Pot(float x, float y, float size, params IReadOnlyList<(string Name, Sprite Picture)> inside) => Group("pot", x, y, size, size,
    [
        new Shape { Color = Color.Clear },
        Pic("pot", 0, 0, size),
        .. inside.Select((thing, i) => Later(thing.Name, Pic(thing.Picture,
            (i - (inside.Count - 1) / 2f) * size * .62f / inside.Count,
            size * (i % 2 == 0 ? .17f : .13f),
            size * .2f,
            new PopUp(),
            Stroke("M 0 -90 q -60 -60 0 -120 t 0 -120", 34, Color.White.Fade(.5f))))),
    ]);
}
