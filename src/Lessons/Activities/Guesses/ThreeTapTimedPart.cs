namespace Kestova.Lessons;

/// <summary>
/// A code of three numbers to tap before the time is up. The cards are numbered from one. In time or not, the friend thanks, and the child goes on, back, or tries again.
/// </summary>
public class ThreeTapTimedPart : ThreeTapPart
{
    /// <summary>"standard" waits, and "anim" shows when the time is up.</summary>
    public Node? bomb;

    /// <summary>"stand" waits for "animright" or "animwrong".</summary>
    public Node? character;

    /// <summary>The hand that turns while the time runs.</summary>
    public Node? ss;

    /// <summary>The ticking, which lasts as long as there is time.</summary>
    public Clip? timerClip;

    public Clip? bombClip;

    /// <summary>Show the numbers that were tapped.</summary>
    public Label? fistTxt, secondTxt, thirdTxt;

    Routine? lastRoutine;
    Tween? hand;

    // The buttons come when a game is over, so this one begins anew.
    public override void Leaf(int by)
    {
        if (by < 0)
        {
            PreviousQuestion();
            return;
        }
        if (by == 0) questionNum--;
        NextQuestion();
    }

    protected override void OnStart()
    {
        for (var i = 0; i < cards.Length; i++) cards[i]._identifier = $"{i + 1}";
        base.OnStart();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        cardList.WriteNames(cards);
    }

    public override void NextQuestion() => Begin(base.NextQuestion);

    public override void PreviousQuestion() => Begin(base.PreviousQuestion);

    void Begin(Action ask)
    {
        StopTimer();
        ask();
        if (Current is null) return;
        Buttons(false);
        lastRoutine = Run(StartTimer());
    }

    public Steps StartTimer()
    {
        Log.Info("Start timer");
        yield return Current?._questionAudio;
        Narrate(null, timerClip);
        hand = ss?.TurnTo(-180, timerClip?.Length ?? 0);
        yield return timerClip;
        StopTimer();
        Run(ExpireTimer());
    }

    public void StopTimer()
    {
        lastRoutine?.Stop();
        _audioSource.Stop();
        hand?.Stop();
    }

    protected override void Pick(Node card)
    {
        Write(card, isSecondAnswer ? secondTxt : fistTxt);
        card.Child("right")?.Show();
        if (card.Get<Button>() is { } button) button.Interactable = false;
    }

    protected override void Complete(Node card)
    {
        Write(card, thirdTxt);
        card.Child("right")?.Show();
        Run(CompleteRight());
    }

    static void Write(Node card, Label? text)
    {
        if (text is not null) text.Text = card.Get<CardIdentifier>()!._identifier;
    }

    protected override void TooEarly(Node card) => Run(ClickWrong(card));

    public override Steps ClickWrong(Node t)
    {
        StopTimer();
        Run(ExpireTimer());
        yield break;
    }

    public override void ShowWrongSign(Node? wrongSign) => Run(ClickWrong(Node));

    public Steps CompleteRight()
    {
        StopTimer();
        Close();
        var mine = Round;
        Player.ShowDescText("Thanks a lot!");
        Act("animright");
        yield return Narrate(null, rightClip);
        if (mine == Round) End();
    }

    public Steps ExpireTimer()
    {
        // What is tapped from now on comes too late.
        Close();
        var mine = Round;
        bomb?.Child("anim")?.Show();
        bomb?.Child("standard")?.Hide();
        Narrate(null, bombClip);
        yield return .3f;
        if (mine != Round) yield break;
        Player.ShowDescText("Thanks a lot!");
        Act("animwrong");
        End();
    }

    void Act(string what)
    {
        foreach (var figure in character?.Children ?? []) figure.Active = figure.Name == what;
    }

    void End()
    {
        ResetSelected();
        Buttons(true);
    }

    public void ResetSelected()
    {
        foreach (var card in Found) card?.Child("right")?.Hide();
        foreach (var card in cardTransList) Free(card);
        Forget();
    }

    public override void ResetQuestion()
    {
        hand?.Stop();
        if (ss is not null) ss.Angle = -.1f;
        foreach (var text in new[] { fistTxt, secondTxt, thirdTxt })
            if (text is not null) text.Text = "0";
        Act("stand");
        bomb?.Child("anim")?.Hide();
        bomb?.Child("standard")?.Show();
        base.ResetQuestion();
    }
}
