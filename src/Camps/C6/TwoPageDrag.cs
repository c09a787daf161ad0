namespace Kestova.Camps;

/// <summary>Cards belong to places on two pages, the part's first children. Who is right hears what the place says, if it says anything.</summary>
public abstract class TwoPageDrag : CardDragPart
{
    /// <summary>The question with which the second page comes.</summary>
    protected abstract int SecondPage { get; }

    /// <summary>Do the places' marks stay for good?</summary>
    protected virtual bool KeepsMarks => true;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < 2) yield return "two pages";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Whoever goes back finds the first page again.
    protected override void TellQuestion()
    {
        (Node[0].Active, Node[1].Active) = (questionNum < SecondPage, questionNum >= SecondPage);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t, rings: false);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        if (!KeepsMarks) t.Child("right")?.Hide();
    }
}
