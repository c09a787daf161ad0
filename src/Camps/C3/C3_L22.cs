/*
 * Supplies the fixed content of one lesson through the properties it overrides from Lesson, and a
 * Table helper that lines pictures up on a dinner table and shrinks them as their number grows.
 */
namespace Kestova.Camps;

/// <summary>Jun carries everything to the table, and nobody can sit down.</summary>
public sealed partial class C3_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Set the table!", "🍽️");

    public override Place[] Places => [Place.LivingRoom, Place.Kitchen, Place.Restaurant, Place.Kitchen, Place.Garden, Place.Kitchen, Place.Kitchen, Place.LivingRoom];

    public override string[] Hosts => ["jun", "mei", "panda", "mum", "bear", "mouse", "rabbit", "jun"];

    internal const string TheTable = "table", Plate = "plate", Fork = "fork", Glass = "glass", Napkin = "napkin", Pie = "🥧", Ham = "🍖";

    public override Word[] Words =>
    [
        new("table", TheTable),
        new("plate", Plate),
        new("fork", Fork),
        new("glass", Glass),
        new("napkin", Napkin),
        new("pie", Pie),
        new("ham", Ham),
    ];

    /// <summary>
    /// A phrase is written either as a bare string or as a pair of text and emoji; both forms
    /// convert to Phrase, so they can be mixed in one list.
    /// </summary>
    public override Phrase[] Phrases => [("Can you bring the soup?", "🍲"), ("Yes, I can.", "👍"), "Where is my fork?", "Here you are.", ("Thank you!", "😊")];

    public override Phrase[] Tale =>
    [
        "Guests are coming.",
        "Mum calls from the kitchen, and her boy runs.",
        "Everything is on the table.",
        "Only the chairs are missing!",
    ];

    /// <summary>A table from edge to edge of its cloth. What stands on it fills it.</summary>
    static Node Table(float x, float y, float width, params IReadOnlyList<Sprite> things) => Group("dinner table", x, y, 0, 0,
    [
        Pic("dinner table", 0, 0, 1000),
        .. things.Select((t, i) => Pic(t, SideBySide(things.Count, 800f / things.Count).ElementAt(i), 185 - i % 2 * 50, Math.Min(230, 1150f / things.Count))),
    ]).Sized(width / 1000);

    /// <summary>
    /// For these six, Table works with a spacing of 800 / 6, about 133, and a size of 1150 / 6,
    /// about 192, which is under its cap of 230. Their heights alternate between 185 and 135.
    /// </summary>
    static readonly Sprite[] dinner = ["🍲", PictureOf("plate"), PictureOf("pie"), PictureOf("glass"), PictureOf("ham"), PictureOf("napkin")];
}
