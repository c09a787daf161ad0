namespace Kestova.Camps;

/// <summary>Things light up while they are told; then the child taps what it hears about. A mistake only lights up for a moment.</summary>
public abstract class ToldTaps : IntroPart
{
    /// <summary>Played after a right tap.</summary>
    public Clip? clipRight;

    /// <summary>Do taps count?</summary>
    [NotStored] public bool canClick;

    [NotStored] public bool isQuizState;
    [NotStored] public int quizNo;

    protected abstract int Questions { get; }

    protected abstract void AskQuestion();

    protected abstract void HideMarks();

    protected override void Told()
    {
        if (!isQuizState) Buttons(true);
    }

    protected override void EndSection() => HideMarks();

    public override void Next()
    {
        if (sectionNo < SectionCount - 1) base.Next();
        else if (isQuizState) AskAgain();
        else
        {
            Buttons(false);
            HideMarks();
            isQuizState = true;
            sectionNo = SectionCount;
            NextQuestion();
        }
    }

    public override void Previous()
    {
        if (isQuizState) AskAgain();
        else base.Previous();
    }

    public override void Refresh()
    {
        if (isQuizState) AskAgain();
        else base.Refresh();
    }

    void AskAgain()
    {
        if (canClick) AskQuestion();
    }

    protected void NextQuestion()
    {
        if (quizNo >= Questions)
        {
            EndPart();
            return;
        }
        canClick = true;
        AskQuestion();
    }
}
