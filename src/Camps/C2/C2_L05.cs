using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>At the fruit stall: l to p, and what we like.</summary>
public sealed partial class C2_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sour, sweet, yum!", "🍋");

    public override Place[] Places => [Place.Market, Place.Market, Place.Garden, Place.Beach, Place.Farm, Place.Park, Place.Shop, Place.Garden];

    public override string[] Hosts => ["pip", "pip", "fox", "mei", "pip", "rabbit", "pip", "fox"];

    public override Word[] Words =>
    [
        new("lemon", "cut lemon"),
        new("mango", Mango),
        new("melon", "🍈"),
        new("nut", "walnut"),
        new("pear", "🍐"),
        new("peach", "🍑"),
    ];

    public override Phrase[] Phrases => ["Do you like lemons?", ("No, I don't!", "👎"), "Do you like peaches?", ("Yes, I do.", "👍")];

    /// <summary>Fruit of all kinds, in rows behind each other.</summary>
    Node Heap(float x, float y, float size, int rows = 2) => AsOne(Enumerable.Range(0, rows).SelectMany(row =>
        SideBySide(6, size * .78f).Select((side, i) => Pic(Words[(i * 5 + row * 2) % Words.Length].Picture, x + side + row % 2 * size * .35f, y - row * size * .42f, size).Turned(i * 67 % 40 - 20).Floating())));

    // The names on balloons fall into a boat, and what they mean stays there. Fox tries the lemon once more.
    public Node V7()
    {
        const float x = 120, y = -310;
        var scene = TapAndSee([.. Words.Select(f => new Word(f.Text, f.Picture, $"I have a {f.Text}.", $"{FindTheWord(f.Text)}."))], Then.FallsIn);
        var load = AsOne(Words.Select((f, i) => Later(f.Text, AsOne(
            f.Text == "lemon" ? Friend("fox", x, Pose.Eat, 1.1f, y - 10, Lemon).Feels(Feeling.Sour).Floating() : null,
            Pic(f.Picture, x - 300 + i * 120, y + 140 + i % 2 * 26, 230).Turned(i * 67 % 40 - 20).Floating()))));
        scene["box"].Children[0].Hide();
        scene["box"]["anim"].Add(new Loads { Load = load });
        return On(Place.River, scene).In(Mood.Evening).Lying(AsOne(
            Landscape(new(Place.River, Mood.Evening), 1.4f, 150, 260),
            Flat("water", 0, -400, 2000, 460, "#5E8FE0"),
            Plank(-790, -400, 460, 110),
            Near("rowing boat", x, y, 940),
            load,
            Near("rowing boat front", x, y, 940),
            Friend("🦆", 830, Pose.Swim, .8f, -490)));
    }
}
