namespace Kestova.Camps;

/// <summary>A wrong card leads on as well, after its reply.</summary>
public class C8_L16_V5 : CardsWithReplies
{
    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        yield return 1;
        yield return Reply(false);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }
}

public class C8_L19_V3 : AskedAgain;

/// <summary>Who errs tries again at once. There are two cards, and from the seventh question on two others.</summary>
public class C8_L21_V5 : CardsWithReplies
{
    const int SecondPair = 6;

    protected override void TellQuestion()
    {
        for (var i = 0; i < 4; i++) cardTransList[i].Active = i >= 2 == questionNum >= SecondPair;
        base.TellQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        yield return 1;
        if (mine != Round || !isRightAnswer) yield break;
        t["wrong"].Show();
        yield return Narrate(null, wrongText_audio[questionNum]);
        t["wrong"].Hide();
    }
}

/// <summary>
/// Two questions belong together, and the first card keeps its mark until the second is found. Then "des" tells about both, and "highlight" shows them:
/// each has a child for every pair.
/// </summary>
public class C8_L21_V3 : CardQuizPart
{
    /// <summary>The first card of the present pair.</summary>
    [NotStored] public Node? verb;

    bool IsFirst => questionNum % 2 == 0;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "des", "highlight" })
            if ((Node.Child(name)?.Children.Count ?? 0) < problems.Length / 2) yield return $"a child \"{name}\" with one for each pair of questions";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The first question stays written while the second is heard.
    protected override void TellQuestion()
    {
        if (IsFirst)
        {
            base.TellQuestion();
            return;
        }
        Narrate(null, Current!._questionAudio);
        if (Current._extraAudio is not null) Run(ExtraQuestion());
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        if (IsFirst)
        {
            verb = t;
            Run(CorrectAnswer());
            yield break;
        }
        if (t.Get<CardIdentifier>()?._audio is { } word) yield return Narrate(null, word);
        else Player.PlayRightClickClip();
        Node[] about = [Node["des"][questionNum / 2], Node["highlight"][questionNum / 2]];
        foreach (var shown in about) shown.Show();
        yield return 4;
        foreach (var shown in (Node?[])[.. about, t["right"], verb?["right"]]) shown?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        if (t.Get<CardIdentifier>()?._wrongaudio is { } told) yield return Narrate(null, told);
    }
}
