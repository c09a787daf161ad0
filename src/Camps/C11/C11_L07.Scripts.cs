namespace Kestova.Camps;

/// <summary>A long way, questions about it, and one last picture.</summary>
public class C11_L07_V5 : Stages;
