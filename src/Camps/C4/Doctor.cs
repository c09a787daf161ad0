namespace Kestova.Camps;

// Panda is ill: what helps him, and what a doctor asks.

/// <summary>Whoever is shown how to tap needs no instruction.</summary>
public class C4_L23_V2 : InstructedTaps
{
    public string quizStr = "";
    public Clip? quizClip;

    protected override (string, Clip?) Guide => (quizStr, quizClip);
    protected override bool Cuts => false;
    protected override bool IsForAll => false;
}

/// <summary>How a mouth moves while it asks, and in the end how it rests.</summary>
public class C4_L23_V4_Data
{
    public Sprite?[] qSprites = [];
}
