namespace Kestova.Camps;

/// <summary>
/// Answer buttons, one try for each question. The first question is only shown.
/// Where there is a picture for each in the child "pictures", it shows, and a right answer is acted.
/// </summary>
public class C3_L05_V8 : CardYesNoPart
{
    // So long before a question is over the buttons open.
    const float Early = .8f;

    protected override int? FirstDrawn => 1;

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is null) return;
        Node.Child("pictures")?.Children.ShowOnly(questionNum);
        Run(WaitAudio());
    }

    public Steps WaitAudio()
    {
        var mine = Round;
        canClick = false;
        yield return Math.Max(0, (Current?._questionAudio?.Length ?? 0) - Early);
        if (mine == Round) canClick = true;
    }

    public override Steps ClickedRight()
    {
        if (Node.Child("pictures")?.Child(questionNum) is { } picture)
        {
            picture["asked"].Hide();
            picture["acts"].Show();
        }
        return base.ClickedRight();
    }

    public override void WrongAnswer()
    {
        Pass();
        NextQuestion();
    }
}
