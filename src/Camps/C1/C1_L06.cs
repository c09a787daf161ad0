namespace Kestova.Camps;

/// <summary>Mei's family, and a present for everyone.</summary>
public sealed partial class C1_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("For you, Grandma!", "🎁");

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

    public override Phrase[] Phrases => ["This is my mum.", "For you.", ("Thank you.", "😊"), ("You're welcome.", "🤗"), "Is this Grandpa?"];

    const string Baby = "👶🏻";
}
