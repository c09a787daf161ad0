/*
 * Holds what the lesson tells about itself, such as cover, places, hosts and words, and the
 * pictures its scenes share.
 */
namespace Kestova.Camps;

/// <summary>Tidy up! And what can be built from what was found.</summary>
public sealed partial class C1_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Tidy up!", "🧺");

    /// <summary>
    /// Eight places for the eight scenes, in order: the fourth to the seventh are where V4 to V7
    /// play.
    /// </summary>
    public override Place[] Places =>
        [Place.Bedroom, Place.Bedroom, Place.LivingRoom, Place.ShipDeck, Place.Forest, Place.Snow, Place.Laboratory, Place.Desert];

    public override string[] Hosts => ["pip", "fox"];

    public override string ShopGoods => "🧸🎲🥁🦖🚀";

    /// <summary>
    /// Used by the scenes as well as the words, so a thing looks the same everywhere.
    /// </summary>
    const string Basket = "🧺", Bin = "🗑️", Bed = "🛏️", Wheel = "🛞";

    public override Word[] Words =>
    [
        new("put", "🫳"),
        new("basket", Basket),
        new("bin", Bin),
        new("bed", Bed),
        new("shelf", "📚"),
        new("wheel", Wheel),
        new("build", "🧱"),
    ];

    public override Phrase[] Phrases => [("Put the teddy in the basket.", "doing/pip/Hold/🧸"), "Tidy up, please!", "I see a wheel."];
}
