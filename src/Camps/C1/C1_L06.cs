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

    const string Baby = "👶🏻";
}
