/*
 * Holds the lesson's cover, places, hosts, words and phrases, and the names and glasses helpers
 * that its scenes share.
 */
using static Kestova.Camps.Belongings;

namespace Kestova.Camps;

/// <summary>Grandpa's glasses are gone, and everybody finds glasses that aren't his.</summary>
public sealed partial class C6_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Whose glasses are these?", "👓");

    public override Place[] Places =>
        [Place.LivingRoom, Place.Park, Place.Kitchen, Place.Museum, Place.Playground, Place.Classroom, Place.Bedroom, Place.Station];

    /// <summary>
    /// Eight hosts beside eight places, so a change to one list needs a look at the other.
    /// </summary>
    public override string[] Hosts => ["grandpa", "jun", "grandpa", "owl", "pip", "mei", "grandma", "fox"];

    public override Word[] Words =>
    [
        new("whose", Whose),
        new("mine", Mine),
        new("yours", Yours),
        new("wallet", Wallet),
        new("newspaper", Daily),
        new("walking stick", Stick),
    ];

    public override Phrase[] Phrases => [("Whose keys are these?", Belongings.Keys), "They're mine."];

    public override Phrase[] Tale => ["Grandpa looks for his glasses all day.", "Everybody helps him, and then he scratches his head."];

    const string Dog = "🐶", Driver = "👨🏻‍✈️";

    /// <summary>
    /// The picture's own size is 0 because OnFace is given the size.
    /// </summary>
    static Node Wears(Node who, Sprite glasses, float size = .7f, float y = .04f) => who.OnFace(Pic(glasses, 0, 0, 0), y, size);

    /// <summary>
    /// Same glasses, shifted from .04 to -.29: off the eyes and up onto the head.
    /// </summary>
    static Node OnHead(Node who) => Wears(who, "round glasses", .66f, -.29f);
}
