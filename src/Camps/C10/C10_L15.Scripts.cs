namespace Kestova.Camps;

/// <summary>A sentence comes true as soon as its missing word is found.</summary>
public class C10_L15_V9 : GapCards;
