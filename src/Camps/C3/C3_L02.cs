/*
 * Describes the lesson about the farm to the rest of the program: cover, places, hosts, words,
 * phrases and tale. It also holds the names of farmer, tractor and goose that the rounds share,
 * and paints the donkey's ears as a sprite.
 */
namespace Kestova.Camps;

/// <summary>The farmer's tractor won't start. Everybody helps.</summary>
public sealed partial class C3_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who says moo?", "🚜");

    public override Place[] Places => [Place.Farm, Place.Farm, Place.Meadow, Place.Hills, Place.Hills, Place.Farm, Place.Farm, Place.Farm];

    public override string[] Hosts => ["pip", "bear", "rabbit", "mouse"];

    const string TheTractor = "🚜", Goose = "🪿";

    public override Word[] Words =>
    [
        new("farm", "place Farm"),
        new("farmer", farmer),
        new("tractor", TheTractor),
        new("donkey", "donkey stands"),
        new("goose", Goose),
        new("barn", "barn"),
    ];

    public override Phrase[] Phrases => [("I can say moo. Who am I?", "🐄"), "Where is the goose?", "In the barn.", "I can see a tractor."];

    public override Phrase[] Tale => ["The farmer's tractor won't start.", "Horse pulls, Donkey pushes, and Goose finds the key under her wing."];

    const string farmer = "👨🏻‍🌾";

    /// <summary>
    /// A module initializer runs before other code of the assembly is used, so the sprite's name is
    /// known before a scene asks for it. The ears mirror each other, at -90 and 90.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("donkey's ears", 512, () => Group("", 0, 0, 500, 500, Ear(-90, 16), Ear(90, -16)));

    static Node Ear(float x, float angle) => Group("ear",
        x, 0, 120, 420, new Shape { Color = "#A88B7D", Bottom = "#8E7265", Radius = 60 },
        Pill("inside", 0, 20, 60, 300, "#E9B9A8")).Turned(angle);
}
