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

/// <summary>"speaker1" is there for the first frame, "speaker" for the next ones with a child for each, and the last frame belongs to "me". There may be none of them.</summary>
public class C10_L12_V1 : C10_L09_V1
{
    const int Mine = 7;

    public override void SetState(int index)
    {
        Picture.Child("speaker1")?.Active = index == 0;
        Picture.Child("speaker")?.Active = index is > 0 and < Mine;
        Picture.Child("speaker")?.Children.ShowOnly(index - 1);
        Picture.Child("me")?.Active = index >= Mine;
        base.SetState(index);
    }
}

/// <summary>
/// A question names one, two or three cards, to be tapped in that order. There is a record for each card; "1" marks the last one, after which a crowd cheers.
/// Who errs hears the question again, and what is found stays found.
/// </summary>
public class C10_L12_V7 : CardQuizPart
{
    const string Last = "1";

    /// <summary>Heard before the first question.</summary>
    public Clip? firstSound;

    public Clip? hitCrowd;

    public override IEnumerable<string> Lacks()
    {
        if (problems.LastOrDefault()?._questionText != Last) yield return "the last card of its last question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps BeforeQuestions() => playFirstSound();

    public Steps playFirstSound()
    {
        yield return Narrate(null, firstSound);
    }

    // This is for ears: nothing is written.
    protected override void TellQuestion() => Narrate("", Current!._questionAudio);

    public override Steps ClickedRight(Node t)
    {
        t["right"].Show();
        if (Current!._questionText != Last)
        {
            Player.PlayRightClickClip();
            questionNum++;
            yield break;
        }
        Close();
        var mine = Round;
        Node.Child("cheer")?.Show();
        yield return Narrate(null, hitCrowd);
        Node.Child("cheer")?.Hide();
        foreach (var card in cardTransList) card["right"].Hide();
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t["wrong"]);
        var mine = Round;
        yield return 1;
        if (mine == Round) TellQuestion();
    }
}
