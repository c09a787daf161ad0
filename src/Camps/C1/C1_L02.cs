using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>One to five, girls and boys.</summary>
public sealed partial class C1_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One to five", "🔢");

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    public override Word[] Words =>
    [
        new("one", "1️⃣"),
        new("two", "2️⃣"),
        new("three", "3️⃣"),
        new("four", "4️⃣"),
        new("five", "5️⃣"),
        new("girl", "👧🏻"),
        new("boy", "👦🏻"),
    ];

    public override Phrase[] Phrases => [("One, two. Two ducks!", "two"), ("How many cats?", "🐱"), "Three girls and four boys!"];

    // Those who look out of one window of a bus.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("one boy", 512, () => Crowd(("jun", 0, 0, 1.25f)));
        Sprite.Paint("two boys", 512, () => Crowd(("jun", -125, 0, 1), ("👦🏽", 125, 0, 1)));
        Sprite.Paint("three girls", 512, () => Crowd(("👧🏽", 0, 175, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("four girls", 512, () => Crowd(("👧🏽", -115, 180, .8f), ("👧🏼", 115, 180, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("two dogs", 512, () => Crowd(("🐶", -125, 0, 1), ("🐶", 125, 0, 1)));
        // Two and two, each pair on water of its own.
        Sprite.Paint("four ducks", 512, () => Group("", 0, 0, 500, 500, new[] { 125, -125 }.SelectMany(y => new[]
        {
            Pic("🦆", -118, y, 285),
            Pic("🦆", 125, y, 285),
            Flat("water", 0, y - 102, 500, 44, "#3D9BE0", 25),
        })));
    }

    static Node Crowd(params (string Who, float X, float Up, float Size)[] all) => Group("", 0, 0, 500, 500,
        all.Select((one, i) => Friend(one.Who, one.X, i % 2 == 0 ? Pose.Wave : Pose.Stand, one.Size, -250 - 200 * one.Size + one.Up)));

    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five"];

    static readonly Sprite[] things = ["🚌", "🦆", "⭐", "🐟", "🌸"];

    // Fruit sails in the air and on the sea.
    public Node V7() => On(Place.ShipDeck, new C1_L02_V7().Picture(Place.Sea,
        [
            Box(205, 140, 1420, 600, 0, "#6CC6FF", "#FFF3D6"),
            Pic("scenery/cloud", -160, 180, 420),
            Pic("scenery/small cloud", 640, 330, 330),
            .. new[] { -380, -110, 160, 430 }.SelectMany((x, i) => UnderABalloon(x, 300 - i % 2 * 40)),
            Stretched("scenery/sea", 205, -90, 1420, 220),
            Pic("scenery/rowing boat", -330, -100, 330),
            Pic("scenery/rowing boat", 20, -100, 300),
            Cord("#FFFFFF", 5, new(100, -70), new(730, 220)),
        ],
        ("🍇", "Paint the grapes purple.", -380, 300, 235),
        ("🍎", "Paint the apple red.", -110, 260, 235),
        ("🍌", "Paint the banana yellow.", -330, 0, 270),
        ("🍆", "Paint the aubergine purple.", 160, 300, 235),
        ("🐳", "Paint the whale blue.", 480, -40, 340),
        ("🐸", "Paint the frog green.", 20, -20, 200),
        ("🍓", "Paint the strawberry red.", 430, 260, 235),
        ("🥕", "Paint the carrot orange.", 770, 250, 230)));

    static IEnumerable<Node> UnderABalloon(float x, float y) =>
    [
        Cord("#B9825A", 5, new(x - 50, y - 40), new(x - 28, y - 150)),
        Cord("#B9825A", 5, new(x + 50, y - 40), new(x + 28, y - 150)),
        Pic("🧺", x, y - 155, 100).Floating(),
    ];
}
