namespace Kestova.Camps;

/// <summary>A picture of its own for each question of a drag practice.</summary>
public class C4_L09_V5 : IntroDragSecondPart
{
    [NotStored]
    public Node[] slotobjs { get => target_objs; set => target_objs = value; }

    Vector2[]? shelf;

    // Nothing lies where it was before.
    public override Steps NQ()
    {
        shelf ??= [.. itemTranforms.Select(home => home.Position)];
        yield return Run(base.NQ());
        if (answerNum >= answerTypeList.Length) yield break;
        foreach (var (i, home) in itemTranforms.Index()) home.Position = shelf[(i * 2 + answerNum * 3) % shelf.Length];
    }
}

/// <summary>A wrong card says what it is, and then the question comes again.</summary>
public class C4_L09_V7 : CardQuizPart
{
    public override Steps ClickWrong(Node t) => Holding(AskAnew(t));

    Steps AskAnew(Node t)
    {
        var (mine, card) = (Round, t.Get<CardIdentifier>());
        // The card's own words take the place of the question's.
        if (card?._wrongaudio is null) ShowWrongSign(t.Child("wrong"));
        else ShowWrongSign2(t.Child("wrong"));
        yield return 1;
        if (mine != Round) yield break;
        if (card?._wrongaudio is not null) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine != Round) yield break;
        WrongAnswer();
        // After too many mistakes it is another one, which has been told already.
        if (card?._wrongaudio is not null && mine == Round) yield return Run(CurrentQuestion());
    }
}

/// <summary>From the sixth question on the friends look for their things.</summary>
public class C4_L09_V8 : CardQuizPart
{
    public Node? obj_1, obj_2;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(obj_1, obj_2, questionNum >= 5);
        base.TellQuestion();
    }
}
