namespace Kestova.Lessons;

/// <summary>Each question has its picture, and a sentence in "txt" with a "gap", in which the right card writes its word.</summary>
public abstract class GapCards : CardQuizPart
{
    public Node[] obj = [];

    /// <summary>Is the whole sentence heard with the question, or only what is written?</summary>
    public virtual bool HearsWhole => false;

    /// <summary>The first question that has a gap.</summary>
    protected virtual int FirstGap => 0;

    protected Node Line => Node["txt"][questionNum - FirstGap];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length < problems.Length - FirstGap) yield return "a picture in obj for each question";
        if ((Node.Child("txt")?.Children.Count ?? 0) < problems.Length - FirstGap) yield return "a sentence in \"txt\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum - FirstGap);
        Node["txt"].Children.ShowOnly(questionNum - FirstGap);
        base.TellQuestion();
    }

    protected void Fill(Node card) => Line["gap"]["text"].Get<Label>()!.Text = card.Get<CardIdentifier>()?._description ?? "";

    public override Steps ClickedRight(Node t)
    {
        Fill(t);
        obj[questionNum - FirstGap].GoesOn();
        return base.ClickedRight(t);
    }
}

/// <summary>Something is told about the picture first; then its sentence comes.</summary>
public class ToldGapCards : GapCards
{
    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum);
        Node["txt"].Children.ShowOnly(-1);
        Begin(showQuestion());
    }

    public virtual Steps showQuestion()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        canClick = true;
        Player.ShowDescText("");
        Line.Show();
    }
}
