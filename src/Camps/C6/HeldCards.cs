namespace Kestova.Camps;

/// <summary>
/// Cards show whether they are held: each has the looks "Normal" and "Holding", and perhaps "Holding2", which it keeps after a drag from the eighth question on.
/// A right card stays in its place for a moment, and before the next question all are back where they were.
/// </summary>
public class HeldCards : CardDragPart
{
    const int StaysHeldFrom = 7;

    /// <summary>What it holds shows after answers, and is hidden before the next question.</summary>
    public Node? slot;

    /// <summary>So long one looks on at what a right card does.</summary>
    public float rest = 1;

    /// <summary>What is said to each right card.</summary>
    public string[] replies = [];

    /// <summary>How the card looks that is held.</summary>
    [NotStored] public Node? holdingObj;

    readonly Dictionary<Node, (Node Parent, Vector2 Place)> homes = [];

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype)
    {
        Equip<DragDetector, DropDetector>(cardList, cards, dtype);
        if (dtype == CardDragItemType.Drag)
            foreach (var card in cardList) card.Need<Button>().Clicked.Add(OnCardClick, card.Get<CardIdentifier>()!);
    }

    protected override void OnStart()
    {
        foreach (var card in dragItemList) homes[card] = (card.Parent!, card.Position);
        base.OnStart();
    }

    public void OnCardClick(CardIdentifier card)
    {
        LetGo();
        holdingObj = card.Node.Child("Holding");
        holdingObj?.Show();
        card.Node.Child("Normal")?.Hide();
    }

    /// <summary>The drag is over.</summary>
    public void PutDown(Node card)
    {
        card.Child("Holding")?.Hide();
        card.Child(questionNum >= StaysHeldFrom ? "Holding2" : "Normal")?.Show();
    }

    void LetGo()
    {
        if (!holdingObj.Alive()) return;
        holdingObj.Hide();
        holdingObj.Parent?.Child("Normal")?.Show();
    }

    public override void NextQuestion()
    {
        // What is dropped meanwhile answers neither question.
        canClick = false;
        Begin(NextMove());
    }

    public Steps NextMove()
    {
        if (replies.ElementAtOrDefault(questionNum) is { } reply) yield return Narrate(reply, Spoken(reply));
        yield return rest;
        ResetToInitialPositions();
        foreach (var answer in slot?.Children ?? []) answer.Hide();
        LetGo();
        base.NextQuestion();
    }

    public void ResetToInitialPositions()
    {
        foreach (var (card, home) in homes)
        {
            if (!card.Alive() || !home.Parent.Alive()) continue;
            if (card.Parent != home.Parent) card.MoveUnder(home.Parent);
            card.Position = home.Place;
            if (card.Get<CardItem>() is not { } item) continue;
            item.initPos = home.Place;
            item.GotoInitPos();
        }
    }
}

/// <summary>A card that tells its quiz when it is picked up and put down.</summary>
public class DragDetector : DragItem
{
    HeldCards? Quiz => Node.Above<HeldCards>();

    public override void OnDragBegin(Pointer pointer)
    {
        Quiz?.OnCardClick(Node.Get<CardIdentifier>()!);
        base.OnDragBegin(pointer);
    }

    public override void PutBack()
    {
        base.PutBack();
        Quiz?.PutDown(Node);
    }
}

/// <summary>Takes the card that the question names, and says nothing to others.</summary>
public class DropDetector : DragSlot
{
    protected override void Take(CardDragPart part, CardItem item)
    {
        item.Node.MoveUnder(Node);
        item.Node.Position = Vector2.Zero;
        Run(part.DragItem_Right(item.Node));
        Run(part.ClickedRight(Node));
    }

    protected override void Refuse(CardDragPart part, CardItem item) { }
}
