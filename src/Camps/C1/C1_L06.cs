/*
 * Holds what the family lesson says about itself, namely its cover, places, hosts, words and
 * phrases, and paints the milk bottle that its pages use by name.
 */
namespace Kestova.Camps;

/// <summary>Mei's family, and a present for everyone.</summary>
public sealed partial class C1_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("For you, Grandma!", "🎁");

    /// <summary>
    /// The seventh and eighth entries agree with the living room in which V7 and V8 are set.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Garden,
        Place.Room,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Beach,
        Place.LivingRoom,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei"];

    public override Word[] Words =>
    [
        new("mum", Doing("mum", Pose.Wave)),
        new("dad", Doing("dad", Pose.Wave)),
        new("grandma", Doing("grandma", Pose.Wave)),
        new("grandpa", Doing("grandpa", Pose.Wave)),
        new("baby", Baby),
        new("sister", "👧🏻"),
        new("brother", "👦🏻"),
    ];

    public override Phrase[] Phrases => ["This is my mum.", "For you.", ("Thank you.", "doing/pip/Hold/🎁"), ("You're welcome.", "🤗"), "Is this Grandpa?"];

    /// <summary>
    /// Baby has to stay a constant, because switch expressions match against it.
    /// </summary>
    const string Baby = "👶🏻", Milk = "full bottle of milk";

    /// <summary>
    /// The runtime calls this once when the module loads, so the name is known before any page asks
    /// for it.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Milk, () =>
    [
        Oval(0, 215, 90, 130, "#F7C48A", "#E09B58"), Box(0, 130, 240, 80, 30, "#FF9FC0", "#E5709A"),
        Box(0, -90, 300, 400, 90, "#FFFFFF", "#DCE8F8"), Box(-70, -60, 70, 14, 7, "#9DB9E0"), Box(-70, -120, 70, 14, 7, "#9DB9E0"), Box(-70, -180, 70, 14, 7, "#9DB9E0"),
    ]);
}
