namespace Kestova.Lessons;

/// <summary>Each question has a picture, which shows while it is asked.</summary>
public abstract class PicturedCards : CardQuizPart
{
    public Node[] obj = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length < problems.Length) yield return "a picture in obj for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum);
        base.TellQuestion();
    }
}
