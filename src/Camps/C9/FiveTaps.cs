namespace Kestova.Camps;

/// <summary>Each question wants so many cards before the next one comes. Taps wait until it has been open for a second.</summary>
/// <param name="count">Unless the scene says otherwise.</param>
public abstract class SeveralTaps(int count) : CardQuizPart
{
    public int CorrectAnswerCount = count;

    /// <summary>The right cards of this question that are found.</summary>
    [NotStored] public int currentAnswer;

    public Clip?[] correctAudioList = [];

    protected virtual bool IsRight(CardIdentifier card) => Current!._answer.Contains(card._identifier);

    /// <summary>How long a finished question stays.</summary>
    protected virtual float Rest => correctAudioList.FirstOrDefault()?.Length ?? 0;

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        Tapped(card);
        if (!IsRight(card))
        {
            Run(ClickWrong(card.Node));
            return;
        }
        Switch(card.Node, false);
        Run(ClickedRight(card.Node));
        if (++currentAnswer < CorrectAnswerCount) return;
        Close();
        Completed();
        Run(NextStep());
    }

    protected virtual void Tapped(CardIdentifier card) { }

    protected virtual void Completed() { }

    Steps NextStep()
    {
        var mine = Round;
        yield return Rest;
        if (mine == Round) NextQuestion();
    }

    /// <summary>What goes before the next question comes.</summary>
    public virtual void ResetQuestion()
    {
        foreach (var card in cardTransList)
        {
            card["right"].Hide();
            Switch(card, false);
        }
    }

    protected static void Switch(Node card, bool isOn) => card.Get<Button>()!.Interactable = isOn;

    public override void NextQuestion()
    {
        ResetQuestion();
        base.NextQuestion();
        Run(Open());
    }

    public override void PreviousQuestion()
    {
        ResetQuestion();
        base.PreviousQuestion();
        Run(Open());
    }

    Steps Open()
    {
        var mine = Round;
        canClick = false;
        yield return 1;
        if (mine != Round) yield break;
        foreach (var card in cardTransList) Switch(card, true);
        currentAnswer = 0;
        canClick = true;
    }
}

/// <summary>One card a question, and from the fifth question on eight.</summary>
public class FiveTapP() : SeveralTaps(1)
{
    const int Fifth = 4, Many = 8;

    /// <summary>What is asked when half of the eight are found.</summary>
    public string halfway = "";

    protected override void Tapped(CardIdentifier card)
    {
        if (questionNum == Fifth) CorrectAnswerCount = Many;
    }

    protected override void Completed() => Narrate("You are right!", correctAudioList.FirstOrDefault());

    public override void ResetQuestion()
    {
        Buttons(false);
        base.ResetQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t["right"].Show();
        yield return 1;
        t["right"].Hide();
        if (questionNum == Fifth && currentAnswer == Many / 2) Say(halfway);
    }

    public override Steps ClickWrong(Node t)
    {
        WrongAnswer();
        ShowWrongSign(t["wrong"]);
        yield return Wait.Frame;
    }
}

/// <summary>Who is in trouble? Everybody says it himself, and shows it for a while instead of the face "init".</summary>
public class FiveTap_trouble() : SeveralTaps(4)
{
    const int Prompt = 8;

    // The last one is looked at as long as the others.
    protected override float Rest => 2.8f;

    protected override string[] Signs => ["init", "right", "wrong"];

    public override IEnumerable<string> Lacks()
    {
        if (correctAudioList.Length <= Prompt) yield return $"{Prompt + 1} clips in correctAudioList, of which the last one asks";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        foreach (var card in cardList) card.Need<CardHoverHighlighter>().HighlightObject = card.Child("highlight");
    }

    protected override void Tapped(CardIdentifier card) => Narrate(IsRight(card) ? "I am in trouble." : "I am not in trouble.", card._rightaudio);

    public override Steps ClickedRight(Node t)
    {
        t.Get<CardHoverHighlighter>()!.DisableHover();
        yield return Run(Shows(t, "right", 2.8f, .4f));
    }

    public override Steps ClickWrong(Node t) => Shows(t, "wrong", 2, 0);

    Steps Shows(Node t, string face, float seconds, float rest)
    {
        var mine = Round;
        canClick = false;
        t["init"].Hide();
        t[face].Show();
        yield return seconds;
        t[face].Hide();
        t["init"].Show();
        yield return rest;
        if (mine != Round) yield break;
        Narrate("Who is in trouble?", correctAudioList[Prompt]);
        canClick = true;
    }
}

/// <summary>All pictures, "right", are seen for a while. Then they lie on their faces, and those that are found stay open.</summary>
public class OneTap_v5() : SeveralTaps(1)
{
    protected override string[] Signs => ["init", "right", "wrong"];

    protected override float Rest => 2.2f;

    protected override bool IsRight(CardIdentifier card) => Current!._answer == card._identifier;

    public override void ResetQuestion() { }

    public override Steps EndTutorial()
    {
        yield return Run(AnswerIntro());
        Run(base.EndTutorial());
    }

    void Turn(bool isOpen)
    {
        foreach (var card in cardTransList) (card["init"].Active, card["right"].Active, card["wrong"].Active) = (!isOpen, isOpen, false);
    }

    Steps AnswerIntro()
    {
        canClick = false;
        yield return 2;
        Turn(isOpen: true);
        yield return 5;
        Turn(isOpen: false);
    }

    public override Steps ClickedRight(Node t)
    {
        t["right"].Show();
        Player.PlayRightClickClip();
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, wasOpen) = (Round, t["right"].Active);
        canClick = false;
        t["right"].Show();
        t["wrong"].Show();
        Player.PlayWrongClickClip();
        yield return 1;
        t["wrong"].Hide();
        t["right"].Active = wasOpen;
        if (mine == Round) canClick = true;
    }
}
