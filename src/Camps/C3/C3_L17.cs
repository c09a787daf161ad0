/*
 * Describes the lesson to its base class: cover, places, hosts, words, phrases and tale. The
 * picture constants are shared with the games in this class, so a word and the object in a game
 * show the same picture.
 */
namespace Kestova.Camps;

/// <summary>Pip mends Fox's bike, and one wheel is left.</summary>
public sealed partial class C3_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fix the bike!", "🔧");

    /// <summary>
    /// The position matters: the third is the park of V3, the fourth the living room of V4. Hosts
    /// follows the same order and needs as many entries.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Street,
        Place.Park,
        Place.LivingRoom,
        Place.Playground,
        Place.Laboratory,
        Place.Garden,
        Place.Street,
    ];

    public override string[] Hosts => ["pip", "bear", "fox", "pip", "panda", "rabbit", "mouse", "fox"];

    const string Tools = "🧰", Screw = "🔩", Oil = "oil-can";

    public override Word[] Words =>
    [
        new("fix", "🔧"),
        new("tools", Tools),
        new("screw", Screw),
        new("broken", "broken-chair"),
        new("oil", Oil),
    ];

    public override Phrase[] Phrases => ["I can fix it.", ("Where is the wheel?", "🛞")];

    public override Phrase[] Tale => ["Fox's bike is broken.", "Pip takes it apart and puts it together again.", "It works!", "But why is one wheel left?"];
}
