namespace Kestova.Camps;

/// <summary>A good-night song.</summary>
public class C3_L12_V4 : SongPart;
