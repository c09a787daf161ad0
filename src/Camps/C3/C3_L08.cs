namespace Kestova.Camps;

/// <summary>Drag what is named to its place. Each right one shows the next of the rewards, and nothing is counted.</summary>
public class C3_L08_V7 : CardDragReturn
{
    const float Rest = 1;

    /// <summary>One for each question.</summary>
    public Node[] _princessList = [];

    public override void NextQuestion()
    {
        if (questionNum >= problems.Length) return;
        ShowPrincess(questionNum);
        base.NextQuestion();
    }

    public void ShowPrincess(int question) => _princessList.ShowOnly(question);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        if (mine == Round) NextQuestion();
    }

    // The last reward is to be seen, too.
    public override void FinishPart() => After(Rest, base.FinishPart);
}
