namespace Kestova.Camps;

/// <summary>Who has found a card keeps its mark, and goes on with the next button. Nothing is scored.</summary>
public class nextButtonCardQuizPart : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        else Player.PlayRightClickClip();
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
