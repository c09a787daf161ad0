/*
 * Supplies the fixed data of a lesson about the home by overriding what Lesson asks for: cover,
 * places, hosts, words and phrases. These overrides are expression-bodied, so each read builds its
 * value anew, and a change made to a returned array is not seen by the next reader.
 */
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

    public override Word[] Words =>
    [
        new("home", "Panda's home"),
        new("kitchen", PandasRooms.Picture("kitchen")),
        new("bathroom", PandasRooms.Picture("bathroom")),
        new("bedroom", PandasRooms.Picture("bedroom")),
        new("living room", "Panda's living room"),
        new("garden", PandasRooms.Picture("garden")),
    ];

    public override Phrase[] Phrases => ["This is my bedroom.", "It's the kitchen.", "I have a garden."];

    static readonly string[] rooms = ["bedroom", "bathroom", "kitchen", "living room", "garden", "home"];
}
