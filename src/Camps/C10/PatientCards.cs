namespace Kestova.Camps;

/// <summary>Nothing is counted: a question stays until it is answered, and each card says something of its own.</summary>
public abstract class PatientCards : CardQuizPart
{
    /// <summary>What shows while each question is asked. There may be none.</summary>
    public Node[] obj = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length > 0 && obj.Length < problems.Length) yield return "something in obj for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Praise(t);
        if (mine == Round) NextQuestion();
        yield return 1;
        t["right"].Hide();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign2(t["wrong"]);
        yield return 1;
        if (mine == Round && t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription, card._wrongaudio);
    }
}
