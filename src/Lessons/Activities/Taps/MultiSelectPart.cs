namespace Kestova.Lessons;

/// <summary>Find every card that is called like the answer. A question may have several lines, "one|two", which show in turn while its clip is heard.</summary>
public class MultiSelectPart : QuizPart
{
    public Card[] items = [];
    public Node[] itemlist = [];

    Routine? telling;

    public override IEnumerable<string> Lacks()
    {
        if (itemlist.Length < items.Length) yield return "a node in itemlist for each of items";
        foreach (var lack in base.Lacks().Concat(itemlist.Without("right", "wrong"))) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(itemlist, items, true);
        base.OnStart();
    }

    public virtual void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick) => cardList.Equip(cards, isAddClick ? OnCardClick : null);

    IEnumerable<Node> Called(string identifier) => itemlist.Where(i => i.Get<CardIdentifier>()?._identifier == identifier);

    public override void NextQuestion()
    {
        base.NextQuestion();
        Tell(NQuestion());
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        Tell(PQuestion());
    }

    protected override void TellQuestion()
    {
        // A question that comes again is played again.
        foreach (var card in Called(Current!._answer)) card["right"].Hide();
    }

    void Tell(Steps steps)
    {
        telling?.Stop();
        telling = Run(steps);
    }

    public virtual Steps NQuestion() => PQuestion();

    public virtual Steps PQuestion()
    {
        if (Current is not { } question) yield break;
        Narrate(null, question._questionAudio);
        foreach (var line in (question._questionText ?? "").Split('|'))
        {
            Player.ShowDescText(line);
            yield return 2;
        }
    }

    public override Steps CurrentRefresh()
    {
        Tell(PQuestion());
        yield return Current?._questionAudio;
        Buttons(true);
    }

    public virtual void OnCardClick(CardIdentifier card)
    {
        if (!isStart || Current is not { } question) return;
        if (question._answer != card._identifier)
        {
            // A second tap on the last card of the question before is no mistake.
            if (!card.Node["right"].Active) Run(ClickWrong(card.Node));
            return;
        }
        Run(ClickedRight(card.Node));
        if (IsLastCard(card._identifier)) NextQuestion();
    }

    public bool IsLastCard(string identifier) => Called(identifier).All(c => c["right"].Active);

    public virtual Steps ClickedRight(Node t)
    {
        canClick = false;
        t["right"].Show();
        yield break;
    }

    public virtual Steps ClickWrong(Node t)
    {
        ShowWrongSign(t);
        yield break;
    }

    /// <summary>Takes the card itself, whose own wrong line is heard before the question comes again.</summary>
    public override void ShowWrongSign(Node? wrongSign) => Tell(ShowWrong(wrongSign!));

    public Steps ShowWrong(Node card)
    {
        var identity = card.Get<CardIdentifier>();
        card.Child("wrong").Pulse();
        if (identity?._wrongaudio is not null) yield return Narrate(identity._wrongdescription ?? "", identity._wrongaudio);
        else
        {
            Player.PlayWrongClickClip();
            yield return 1;
        }
        yield return Run(NQuestion());
    }
}
