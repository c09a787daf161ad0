namespace Kestova.Camps;

/// <summary>The ship has a hole, and Octopus has eight arms.</summary>
public sealed partial class C3_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Help, we're sinking!", "🚢");

    public override Place[] Places =>
    [
        Place.ShipDeck,
        Place.Sea,
        Place.Beach,
        Place.ShipDeck,
        Place.UnderSea,
        Place.Island,
        Place.Sea,
        Place.UnderSea,
    ];

    public override string[] Hosts => ["pip", "fox", "bear", "pip", "fox", "panda", "pip", "fox"];

    public override Word[] Words =>
    [
        new("ship", "big ship", "The ship is very big.", "Lots of people can go on it. What is it?"),
        new("canoe", "canoe", "This is my canoe.", "It's small and long. What is it?"),
        new("anchor", "⚓", "The anchor is heavy.", "It's heavy, and it holds the ship. What is it?"),
        new("island", "🏝️", "I can see an island!", "There is water all around it. What is it?"),
        new("captain", "captain", "I'm the captain!", "He has a hat, and he is on a ship. Who is it?"),
        new("ocean", "🌊"),
    ];

    public override Phrase[] Phrases => ["Where is the captain?", "I can see an island!", ("Can you swim?", "🏊")];

    public override Phrase[] Tale => ["The ship has a hole.", "Everyone scoops out water.",  "Octopus puts one arm into the hole, and they reach the island."];
}
