namespace Kestova.Camps;

/// <summary>A right answer scores and leads on at once. After a wrong one the question comes again.</summary>
public class C12_L17_V2 : ToldThenButtons
{
    protected override Steps Right(Node t)
    {
        Close();
        t["right"].Show();
        yield return .5f;
        t["right"].Hide();
        _score += Points;
        NextQuestion();
    }

    protected override Steps Wrong(Node t)
    {
        canClick = false;
        _clickWrongCount++;
        ShowWrongSign2(t["wrong"]);
        yield return .5f;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        canClick = true;
    }
}

/// <summary>The first questions are about two friends. From the sixth on there are other buttons, and a right answer is only marked.</summary>
public class C12_L17_V7 : TalkThenAskedAgain
{
    const int Others = 5;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("ButtonPanel")?.Children.Count < 3) yield return "two buttons and a group of others in \"ButtonPanel\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        var buttons = Node["ButtonPanel"].Children;
        (buttons[0].Active, buttons[1].Active, buttons[2].Active) = (questionNum < Others, questionNum < Others, questionNum >= Others);
    }

    protected override Steps ClickedRight(Node btn) => questionNum < Others ? base.ClickedRight(btn) : Marked(btn, "right", 2);

    protected override Steps ClickedWrong(Node btn) => questionNum < Others ? base.ClickedWrong(btn) : Marked(btn, "wrong", 1);

    Steps Marked(Node btn, string mark, float seconds)
    {
        btn[mark].Show();
        yield return seconds;
        btn[mark].Hide();
        if (mark == "right") Answered(btn);
        else Missed();
    }
}
