namespace Kestova.Camps;

public class C10_L16_V1 : IntroPart
{
    public override void FinishPart() => EndPart();
}

/// <summary>Two lines open it; then something is told about each picture, and its sentence lacks a word.</summary>
public class C10_L16_V5 : C10_L01_V7
{
    public string[] openings = [];
    public Clip?[] openingClips = [];

    protected override Steps BeforeQuestions() => Narrate(openings, openingClips, gap: .5f);
}

/// <summary>Whoever is tapped answers, rightly or not.</summary>
public class C10_L16_V6 : CardQuizPart;

public class C10_L16_V7 : LetterGridShip
{
    /// <summary>What happens as soon as a word is whole, as large as the stage.</summary>
    public Node[] pages = [];

    protected override void OnFrame()
    {
        if (L_idx < data.Length) pages.ShowOnly(t_idx == data[L_idx].txt.Length ? L_idx : -1);
        base.OnFrame();
    }
}

public class C10_L16_V8 : EightInTurn;
