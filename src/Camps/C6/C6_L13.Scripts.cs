namespace Kestova.Camps;

/// <summary>Who has found a card keeps its mark, and goes on with the next button. Nothing is scored.</summary>
public class nextButtonCardQuizPart : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Praise(t);
        if (mine == Round) Buttons(true);
    }

    /// <summary>Who asks for the question again may answer it again.</summary>
    public override Steps CurrentRefresh()
    {
        var mine = Round;
        yield return Run(base.CurrentRefresh());
        if (mine == Round) canClick = true;
    }
}
