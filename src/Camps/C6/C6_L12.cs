/*
 * Supplies the lesson's fixed data, such as cover, places, hosts, words and tale, as overrides of
 * Lesson, while V3 and V8 of the same class build playable parts.
 */
using static Kestova.Camps.Ways;

namespace Kestova.Camps;

/// <summary>Everybody tells Mouse the way to the station, and each tells another one. She stands before it all the time.</summary>
public sealed partial class C6_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Excuse me, where is the bank?", "🗺️");

    /// <summary>
    /// Places and Hosts have eight entries each, counted from 0. Places[2] is the classroom in
    /// which V3 plays, and Places[7] the hills of V8, so keep them in step.
    /// </summary>
    public override Place[] Places => [Place.Hills, Place.Street, Place.Classroom, Place.Street, Place.Park, Place.Street, Place.Forest, Place.Hills];

    public override string ShopGoods => "🥖🥐🍞🥯🥨🧁";

    public override string[] Hosts => ["mouse", "owl", "panda", "owl", "pip", "mei", "snail", "mouse"];

    const string Crossing = "crossing";

    public override Word[] Words =>
    [
        new("crossing", Crossing),
        new("opposite", Opposite),
        new("far", Far),
        new("lost", Lost),
    ];

    public override Phrase[] Phrases => [("Go straight ahead and turn left.", "⬅️"), ("It's on the right.", "➡️")];

    public override Phrase[] Tale => ["Mouse asks the way to the station.", ("Everybody points a different way, and the station is just behind her.", "far")];
}
