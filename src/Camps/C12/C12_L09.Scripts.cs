namespace Kestova.Camps;

public class C12_L09_V6 : TwoRightCards;

/// <summary>A sentence comes true as soon as its missing word is found.</summary>
public class C12_L09_V9 : GapCards;
