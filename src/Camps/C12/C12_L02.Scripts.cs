namespace Kestova.Camps;

/// <summary>Every drop is answered. After a wrong one the question comes again, as often as it takes.</summary>
public class C12_L02_V7 : LinedDrags
{
    /// <summary>The first reply is for right drops and the second for wrong ones. Otherwise what was dropped, or took it, is called by its reply's number.</summary>
    public bool commonAnswer;

    /// <summary>Replies are written, too.</summary>
    public bool showReply = true;

    public override Steps CurrentQuestion()
    {
        canClick = false;
        if (!showReply) Player.ShowDescText("");
        UpdateQuestion();
        yield return Run(Narrate(Big!._questionText, Big._questionAudio));
        if (IsTold) Buttons(true);
        else canClick = true;
    }

    Wait Reply(Node by, bool isRight)
    {
        var number = commonAnswer ? isRight ? 0 : 1 : int.Parse(by.Name);
        var clip = Big!._replayAudio.ElementAtOrDefault(number);
        var told = Narrate(showReply ? Big._replayText.ElementAtOrDefault(number) : null, clip);
        return clip is null && !isRight ? 1 : told;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Begin(Praise(t));
        yield break;
    }

    Steps Praise(Node t)
    {
        Node?[] marks = [t.Child("right"), Node.Child("QuizPanel")?.Child(questionNum)?.Child("right")];
        foreach (var mark in marks) mark?.Show();
        yield return Reply(t, true);
        foreach (var mark in marks) mark?.Hide();
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        canClick = false;
        Begin(Help(t));
        yield break;
    }

    Steps Help(Node t)
    {
        t.Child("wrong")?.Show();
        yield return Reply(t, false);
        t.Child("wrong")?.Hide();
        Begin(CurrentQuestion());
    }
}

public class C12_L02_V8 : ShipDrags;
