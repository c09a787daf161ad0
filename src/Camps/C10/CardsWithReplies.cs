namespace Kestova.Camps;

// Each question has its own replies, and is asked again after a wrong one.

public class C10_L02_V7 : AskedAgain;

/// <summary>Without replies its second child takes the place of the first one in the end.</summary>
public class C10_L02_V8 : AskedAgain
{
    protected override void ChangeLayout()
    {
        Node[0].Hide();
        Node[1].Show();
    }
}

/// <summary>The first question is answered by whoever asks it: the second card is right.</summary>
public class C10_L03_V7 : AskedAgain
{
    protected override void TellQuestion()
    {
        base.TellQuestion();
        if (questionNum == 0) Run(AutoFirstClick((Current!._questionAudio?.Length ?? 0) + .5f));
    }

    public Steps AutoFirstClick(float _delay)
    {
        var mine = Round;
        yield return _delay;
        if (mine == Round) Run(ClickedRight(cardTransList[1]));
    }
}

/// <summary>Its first child has a light for each question: "active" for the present one, "grey" for those that are done.</summary>
public class C10_L04_V8 : AskedAgain
{
    protected override void TellQuestion()
    {
        foreach (var (i, light) in Node[0].Children.Index().Take(questionNum + 1))
        {
            light.Child("active")?.Active = i == questionNum;
            light.Child("grey")?.Active = i < questionNum;
        }
        base.TellQuestion();
    }
}

/// <summary>Each question has a panel, a child of the first one, that lights up while a reply is heard. Who errs may try again at once.</summary>
public class C10_L05_V8 : CardsWithReplies
{
    Node? Light => Node[0].Child(questionNum)?.Child("right");

    protected override void TellQuestion()
    {
        Node[0].Children.Take(problems.Length).ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Light?.Show();
        return base.ClickedRight(t);
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t["wrong"]);
        Begin(Answer(Light));
        yield break;
    }

    Steps Answer(Node? light)
    {
        var mine = Round;
        light?.Show();
        yield return Reply(false);
        if (mine == Round) light?.Hide();
    }
}

/// <summary>What was asked about turns into its answer.</summary>
public class C10_L06_V6 : AskedAgain
{
    public override Steps ClickedRight(Node t)
    {
        topImg?.Sprite = t.Get<CardIdentifier>()?._sprite;
        return base.ClickedRight(t);
    }
}

/// <summary>Its child "right" is whoever speaks, and shows only then.</summary>
public class C10_L07_V7 : AskedAgain
{
    protected override void OnFrame() => PlayMouth();

    public void PlayMouth() => Node.Child("right")?.Active = _audioSource.IsPlaying;
}
