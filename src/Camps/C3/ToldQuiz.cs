namespace Kestova.Camps;

/// <summary>The first questions are only told, and the child turns them like pages. Then it is asked, and nothing is counted.</summary>
public abstract class ToldQuiz : CardQuizPart
{
    /// <summary>The first question that is asked.</summary>
    public int intersectionNo;

    protected virtual int FirstAsked => intersectionNo;

    protected bool IsAsking => questionNum >= FirstAsked;

    /// <summary>Before the first line.</summary>
    protected virtual float Opening => cards.Length > 0 ? 1 : 0;

    /// <summary>Is a question's second line the reply to its answer?</summary>
    protected virtual bool ExtraIsReply => false;

    /// <summary>Shows what belongs to the present question.</summary>
    protected abstract void ShowQuestion();

    public override Steps EndTutorial()
    {
        yield return Opening;
        Run(Init());
    }

    protected override void TellQuestion()
    {
        canClick = IsAsking;
        ShowQuestion();
        Narrate(Current?._questionText, Current?._questionAudio);
        if (Current?._extraAudio is not null && !ExtraIsReply) Run(ExtraQuestion());
        isStart = true;
    }

    protected override void OnFrame()
    {
        if (HasTold() && !IsAsking) Buttons(true);
    }

    public override void Leaf(int by)
    {
        if (IsAsking) AskAgain();
        else if (by != 0) base.Leaf(by);
        else
        {
            Buttons(false);
            TellQuestion();
        }
    }

    public override void PreviousQuestion() => Ask(Math.Max(0, questionNum - 1));

    protected void AskAgain()
    {
        if (canClick) Narrate(Current?._questionText, Current?._questionAudio);
    }

    /// <summary>The panel of the pages gives way to that of the questions.</summary>
    protected void ShowPanel(Node? introPanel, Node? quizPanel)
    {
        introPanel!.Active = !IsAsking;
        quizPanel!.Active = IsAsking;
    }

    /// <summary>The marks show while the reply is heard, and the next question follows.</summary>
    protected Steps Praise(string? line, Clip? reply, params Node[] marks)
    {
        Close();
        foreach (var mark in marks) mark.Show();
        yield return Narrate(line, reply);
        foreach (var mark in marks) mark.Hide();
        NextQuestion();
    }

    /// <summary>One sign serves all: it goes to what was tapped.</summary>
    protected void Miss(Node? sign, Node item)
    {
        sign!.WorldPosition = item.WorldPosition;
        ShowWrongSign(sign);
    }
}
