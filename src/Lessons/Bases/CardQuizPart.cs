namespace Kestova.Lessons;

/// <summary>Tap the card that answers the question. A card is a node with the children "right" and "wrong"; its second child shows its face.</summary>
public class CardQuizPart : QuizPart
{
    public Card[] cards = [];
    public Node[] cardTransList = [];

    /// <summary>The card that the demonstration points at.</summary>
    public Node? firstObj;

    /// <summary>The card that was tapped last.</summary>
    [NotStored] public CardIdentifier? currentCard;

    /// <summary>Cards that were found keep their marks.</summary>
    protected virtual bool KeepsMarks => false;

    /// <summary>The children that each card needs for its marks.</summary>
    protected virtual string[] Signs => ["right", "wrong"];

    /// <summary>How many cards must lie on the stage?</summary>
    protected virtual int CardsNeeded => cards.Length;

    protected internal override IEnumerable<Node> Choices => cardTransList;

    // Before the part begins its cards don't know who they are.
    protected internal override bool IsAnswer(Node choice) => (choice.Get<CardIdentifier>()?._identifier ?? cards.ElementAtOrDefault(Array.IndexOf(cardTransList, choice))?._identifier) is { } name
        && Current?._answer.Split(',', StringSplitOptions.TrimEntries).Contains(name) == true;

    public override IEnumerable<string> Lacks()
    {
        if (cardTransList.Length < CardsNeeded) yield return "a card in cardTransList for each of its cards";
        foreach (var lack in base.Lacks().Concat(cardTransList.Without(Signs))) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        UpdatePanel(cardTransList, cards, true);
        base.OnStart();
    }

    public override Steps StartTutorial()
    {
        Run(base.StartTutorial());
        yield return 2;
        if (firstObj is null || cursorObj is null) yield break;
        cursorObj.Show();
        cursorObj.MoveTo(firstObj, 2).Then(() =>
        {
            firstObj?.Child("right")?.Show();
            cursorObj.Hide();
        });
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        if (isTutorial)
        {
            firstObj?.Child("right")?.Hide();
            firstObj = null;
        }
        Run(base.EndTutorial());
    }

    public virtual Node? GetCardTransform(Node[] transList, string id) =>
        Array.Find(transList, t => t.Get<CardIdentifier>()?._identifier == id);

    public virtual void ShuffleCards(Card[] cards) => World.Random.Shuffle(cards);

    public virtual void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick) => cardList.Equip(cards, isAddClick ? OnCardClick : null);

    public virtual void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (Current?._answer == card._identifier) Run(ClickedRight(card.Node));
        else Run(ClickWrong(card.Node));
    }

    public virtual Steps ClickedRight(Node t) => Confirm(t.Child("right"), () => Praise(t));

    /// <summary>Praises for a script that brings the next picture itself. What a right card does is seen for a while, even if its line is short.</summary>
    protected Steps PraiseAndLookOn(Node t)
    {
        const double seen = 2.5;
        var since = World.Time;
        yield return Praise(t);
        yield return since + seen - World.Time;
        Player.ShowDescText("");
    }

    /// <summary>The mark shows while this is said, and a moment longer.</summary>
    protected Steps Confirm(Node? mark, Func<Wait> praise)
    {
        Close();
        var mine = Round;
        mark?.Show();
        yield return praise();
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        if (!KeepsMarks) mark?.Hide();
    }

    public virtual Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t.Child("wrong"));
        yield return 1;
        if (mine != Round) yield break;
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine == Round) WrongAnswer();
    }

    /// <summary>Until these lines are heard nothing can be tapped, and only then the mistake counts.</summary>
    protected Steps Explain(Node t, params (string? Line, Clip? Clip)[] lines)
    {
        canClick = false;
        var mine = Round;
        ShowWrongSign2(t.Child("wrong"));
        yield return 1;
        foreach (var (line, clip) in lines)
        {
            if (mine != Round) yield break;
            yield return Narrate(line, clip);
        }
        if (mine != Round) yield break;
        canClick = true;
        WrongAnswer();
    }

    /// <summary>A mistake makes no sound: a line is heard, mostly the question itself, and then it counts.</summary>
    protected Steps HearAgain(Node t, string? line, Clip? clip)
    {
        var mine = Round;
        ShowWrongSign2(t.Child("wrong"));
        yield return Narrate(line, clip);
        if (mine == Round) WrongAnswer();
    }
}

/// <summary>Ties a card on the stage to its record.</summary>
public sealed class CardIdentifier : Component
{
    public Sprite? _sprite;
    public string _identifier = "";
    public string? _description, _rightdescription, _wrongdescription;
    public Clip? _audio, _rightaudio, _wrongaudio;

    /// <summary>Takes the record over and shows its picture, or its word, on the card's face.</summary>
    public void SetInfo(Card card)
    {
        (_sprite, _identifier, _audio, _description) = (card._sprite, card._identifier, card._audio, card._description);
        (_rightdescription, _wrongdescription, _wrongaudio, _rightaudio) = (card._rightdescription, card._wrongdescription, card._wrongaudio, card._rightaudio);
        Node.Child(1).ShowFace(_sprite, _identifier);
    }
}

/// <summary>Shows a highlight while the pointer is over a card.</summary>
public sealed class CardHoverHighlighter : Component, IHover
{
    public Node? HighlightObject;
    public bool hoverEnabled = true;

    protected override void OnCreated() => HighlightObject?.Hide();

    public void OnEnter(Pointer pointer)
    {
        if (hoverEnabled) HighlightObject?.Show();
    }

    public void OnExit(Pointer pointer) => HighlightObject?.Hide();

    public void DisableHover()
    {
        hoverEnabled = false;
        HighlightObject?.Hide();
    }
}
