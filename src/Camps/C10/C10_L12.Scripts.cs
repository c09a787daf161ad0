namespace Kestova.Camps;

/// <summary>Right cards count, and wrong ones cost nothing.</summary>
public class C10_L12_V4 : CardQuizPart
{
    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t["wrong"]);
        yield return 1;
        if (mine == Round && t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription, card._wrongaudio);
    }
}

public class C10_L12_V6 : C10_L12_V4;

/// <summary>Each question has a picture, one of the first children.</summary>
public class C10_L12_V8 : C10_L12_V4
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < problems.Length) yield return "a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node.Children.Take(problems.Length).ShowOnly(questionNum);
        base.TellQuestion();
    }
}
