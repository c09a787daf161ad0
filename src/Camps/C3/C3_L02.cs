namespace Kestova.Camps;

/// <summary>Spell the animal, hear its riddle, and touch the card to see who it is.</summary>
public class C3_L02_V7 : CharacterPart;
