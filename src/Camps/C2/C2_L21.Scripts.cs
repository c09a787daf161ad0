namespace Kestova.Camps;

/// <summary>Who plays what: a friend and an instrument to each question.</summary>
public class C2_L21_V3 : IntroNextTwoTap;
