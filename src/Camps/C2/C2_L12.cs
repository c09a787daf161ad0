/*
 * Holds what the pages of the lesson share: its cover, places, hosts, words and phrases, the list
 * of shapes and the picture of a happy shape.
 */
namespace Kestova.Camps;

/// <summary>Fox builds a car of shapes, with square wheels.</summary>
public sealed partial class C2_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fox's funny car", "🔺");

    public override Place[] Places =>
    [
        Place.Museum,
        Place.Street,
        Place.Hills,
        Place.Meadow,
        Place.Street,
        Place.Snow,
        Place.Garden,
        Place.Space,
    ];

    /// <summary>
    /// Runs alongside Places, with eight entries in each.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "panda", "pip", "pip", "pip", "panda", "pip"];

    public override Word[] Words =>
    [
        new("shape", "🔷"),
        new("circle", "happy circle 0"),
        new("square", "happy square 0"),
        new("triangle", "happy triangle 0"),
        new("rectangle", "happy rectangle 0"),
    ];

    public override Phrase[] Phrases => [("What is it?", "❓"), "It's a circle.", "The door is a rectangle.", ("I have two triangles.", "two triangles")];

    /// <summary>
    /// The order counts: V5 pairs it with its signs and its cards by position, and a new shape
    /// needs a sign there.
    /// </summary>
    static readonly string[] shapes = ["circle", "square", "triangle", "rectangle", "heart"];

    static Node Happy(string shape, float x, float y, float size) => Pic(HappyShapes.Of(shape), x, y, size);
}
