namespace Kestova.Camps;

/// <summary>A long way, questions about it, and one last picture.</summary>
public class C11_L07_V5 : Stages;

/// <summary>Cocoa is cooked, and then it is asked how.</summary>
public class C11_L07_V7 : IntroTestPart;
