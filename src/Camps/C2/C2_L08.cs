namespace Kestova.Camps;

/// <summary>Panda has a new home.</summary>
public sealed partial class C2_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Come into my house!", "🏡");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Street,
        Place.Hills,
        Place.Room,
        Place.Street,
    ];

    public override string[] Hosts => ["panda", "rabbit"];

    static readonly string[] rooms = ["bedroom", "bathroom", "kitchen", "living room", "garden", "home"];

}
