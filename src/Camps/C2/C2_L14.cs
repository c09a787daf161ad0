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
        new("potato", Potato, "It's a potato.", "It's brown, and it grows in the ground."),
        new("onion", "🧅", "I have an onion.", "Oh, my eyes! What is it?"),
        new("corn", Corn, "Corn is yellow.", "It's long and yellow. What is it?"),
        new("herb", "🌿", "It's a green herb.", "It's small and green. It smells good!"),
        new("pot", "pot", "The pot is big.", "Where do we cook the soup?"),
        new("soup", "soup", "The soup is hot.", "It's hot, and it's for everyone!"),
    ];

    public override Phrase[] Phrases => ["I have an onion.", ("Here you are.", "🥣"), ("Thank you!", "😋"), ("Number twelve, letter B.", "blackboard 12 B")];

    /// <summary>The pot, with what swims in it; each thing waits under its name, and the first one brings the soup.</summary>
    static Node Pot(float x, float y, float size, params IReadOnlyList<(string Name, Sprite Picture)> inside) => Group("pot", x, y, size, size,
    [
        new Shape { Color = Color.Clear },
        Pic("pot", 0, 0, size),
        .. inside.Select((thing, i) => Later(thing.Name, AsOne(
            i == 0 ? Oval(0, size * .165f, size * .52f, size * .1f, "#FFB03A", "#E8701E") : null,
            Pic(thing.Picture, (i - (inside.Count - 1) / 2f) * size * .6f / inside.Count, size * (i % 2 == 0 ? .2f : .165f), size * .18f, new PopUp())))),
    ]);
}
