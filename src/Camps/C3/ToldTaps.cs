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

    protected override void EndSection() => HideMarks();

    protected override Action Asks => () =>
    {
        isQuizState = true;
        NextQuestion();
    };

    public override void AskAgain()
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
