namespace Kestova.Camps;

/// <summary>Look first, then tap the answer before the clock rings: when it does, it begins anew, and the question is asked again.</summary>
public class C7_L09_V7 : LookThenTap
{
    /// <summary>Begins anew with every question. It needs a speaker of its own for <see cref="clipClock"/>.</summary>
    public Node? clock;

    public Clip? clipClock;
    public float clockLimitTime = 10;

    [NotStored] public float elapsedTime;

    bool isAnswered;

    public override IEnumerable<string> Lacks()
    {
        if (clock is null || clipClock is not null && clock.Get<Speaker>() is null) yield return "a clock with a speaker";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        (elapsedTime, isAnswered) = (0, false);
        Restart(clock);
        base.TellQuestion();
        OfferAgain();
    }

    // Whoever didn't hear the question may hear it again.
    void OfferAgain()
    {
        if (!IsLooking) Player.ControlNextPanel(false, false, true);
    }

    public override void Refresh()
    {
        base.Refresh();
        OfferAgain();
    }

    // Nobody is hurried who has answered, and nothing is left to ask behind the last question.
    protected override Steps ClickRightItem(int itemIdx)
    {
        isAnswered = true;
        return base.ClickRightItem(itemIdx);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsLooking || isAnswered || questionNum >= QuestionCount) return;
        elapsedTime += (float)World.Tick;
        if (elapsedTime >= clockLimitTime) Run(ResetClock());
    }

    Steps ResetClock()
    {
        elapsedTime = 0;
        Restart(clock);
        var mine = Round;
        if (clipClock is not null)
        {
            clock!.Get<Speaker>()!.PlayOnce(clipClock);
            yield return clipClock;
        }
        if (mine == Round && !isAnswered) AskNow();
    }
}
