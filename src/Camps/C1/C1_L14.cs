/*
 * Gives the lesson its cover, places, hosts, words and phrases, and holds the drawing helpers that
 * its scenes share. Doorway cuts what is behind it to the opening and lays the frame on top, so a
 * friend can be larger than the door he stands in. DoorLeaf draws the closed door that goes before
 * it, and Eyes shows somebody in a dark room.
 */
namespace Kestova.Camps;

/// <summary>Open the door! What's in the box?</summary>
public sealed partial class C1_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Open the door!", "🚪");

    /// <summary>
    /// The sixth to the eighth agree with the backdrops in V6, V7 and V8, so a change there belongs
    /// here too.
    /// </summary>
    public override Place[] Places =>
        [Place.LivingRoom, Place.LivingRoom, Place.Street, Place.Meadow, Place.Cave, Place.Bedroom, Place.Hills, Place.ShipDeck];

    public override string[] Hosts => ["fox", "pip"];

    /// <summary>
    /// Shared by the word list and the scenes, so that a word and its thing look the same. The
    /// umbrella is the open one; scenes draw the closed one as 🌂.
    /// </summary>
    const string Bag = "🎒", Umbrella = "☂️";

    public override Word[] Words =>
    [
        new("open", "📖"),
        new("close", "📕"),
        new("door", "🚪"),
        new("window", "🪟"),
        new("box", "📦"),
        new("bag", Bag),
        new("umbrella", Umbrella),
    ];

    public override Phrase[] Phrases => ["Open the window.", ("Close your eyes.", "🙈"), "What's in the box?"];

    /// <summary>An opening with a wooden frame, and what is seen through it.</summary>
    static Node Doorway(float x, float y, float width, float height, params IEnumerable<Node> behind) => AsOne(
        Group("doorway", x, y, width, height, [new Mask(), .. behind]),
        Box(x, y, width + 40, height + 40, 30, Color.Clear).Edged(44, "#B9713F"));

    /// <summary>A closed door with a pane of glass.</summary>
    static Node DoorLeaf(float x, float y, float width, float height, Color colour) => AsOne(
        Box(0, 0, width, height, 18, colour.Lighter(.1f), colour.Darker(.15f)),
        Box(0, height * .24f, width * .64f, height * .3f, 24, "#FFF3C4", "#FFD98A").Edged(18, colour.Darker(.22f)),
        Box(0, -height * .24f, width * .64f, height * .3f, 24, colour.Darker(.04f), colour.Darker(.2f)),
        Oval(width * .4f, -height * .03f, width * .1f, width * .1f, "#FFE08A", "#E8A92E")).At(x, y);

    /// <summary>All that can be seen of somebody in the dark.</summary>
    static Node Eyes(float x, float y, float size) => Group("eyes", x, y, 0, 0, new[] { -1, 1 }.Select(side =>
        Pill("eye", side * size * .65f, 0, size, size * 1.15f, Color.White, Pill("pupil", 0, -4, size * .5f, size * .55f, Color.Ink))));
}
