namespace Kestova.Camps;

/// <summary>A car drives where the child tells it: left, right, straight ahead or round. The last line only ends the trip.</summary>
public class C5_L19_V7 : LookThenTap
{
    static readonly string[] ways = ["Left", "Right", "Straight", "Turn"];

    public Animator? carAnim;

    /// <summary>Shows for a moment after the wrong way.</summary>
    public Node[] wrongItems = [];

    protected override void AskNow()
    {
        base.AskNow();
        if (questionNum == problems.Length - 1) Run(GoToNextVersion());
    }

    Steps GoToNextVersion()
    {
        Open(false);
        yield return (Current?._questionAudio?.Length ?? 0) + .2f;
        FinishPart();
    }

    protected override Steps ClickRightItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        Answers[itemIdx].Child("right")?.Show();
        if (ways.ElementAtOrDefault(itemIdx) is { } way) carAnim?.Play(way);
        yield return 2.1f;
        carAnim?.Play("Normal");
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    protected override Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        wrongItems[itemIdx].Show();
        yield return 2;
        wrongItems[itemIdx].Hide();
        if (mine != Round) yield break;
        Open(true);
        if (needRepeatQuizQuestion) AskNow();
    }
}
