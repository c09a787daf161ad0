namespace Kestova.Lessons;

public enum CardDragItemType { Drag, Slot }

/// <summary>
/// Drag the card that answers the question to its place. An answer names both: "cat,basket". Cards may have the children "right" and "wrong";
/// what becomes of a rightly dropped card is up to <see cref="dragMode"/>.
/// </summary>
public class CardDragPart : QuizPart
{
    public ITemDragDropMode dragMode;

    /// <summary>The card that the demonstration carries, and where to.</summary>
    public Node? firstObj, secondObj;

    public Card[] dragItems = [];
    public Node[] dragItemList = [];
    public Card[] slotItems = [];
    public Node[] slotItemList = [];

    /// <summary>The card and the place that the question asks for, and all the names in its answer.</summary>
    [NotStored] public string dragname = "", dropname = "";
    [NotStored] public string[] qstr = [];

    /// <summary>The copy that the demonstration carries.</summary>
    [NotStored] public Node? clone_fObj;

    // The questions that are answered, some of them before their turn.
    readonly HashSet<Question> brought = [];

    /// <summary>Does a pointer demonstrate the first question?</summary>
    protected virtual bool HasPointer => true;

    // In these modes the card goes into the slot, unless that shows marks of its own.
    static readonly ITemDragDropMode[] filling =
        [ITemDragDropMode.Disable, ITemDragDropMode.DisableSecond, ITemDragDropMode.SizeRemainOneShow, ITemDragDropMode.DropDisable, ITemDragDropMode.Return];

    public override IEnumerable<string> Lacks()
    {
        if (dragItemList.Length < dragItems.Length) yield return "a node in dragItemList for each of dragItems";
        if (slotItemList.Length < slotItems.Length) yield return "a node in slotItemList for each of slotItems";
        if (isTutorial && HasPointer && (cursorObj is null || firstObj is null || secondObj is null)) yield return "cursorObj, firstObj and secondObj for its demonstration";
        foreach (var item in dragItemList)
            if (item.Parent?.Get<Layout>() is not null) yield return $"a frame around \"{item.Name}\", which a row or grid would hold fast";
        foreach (var slot in slotItemList)
            if (filling.Contains(dragMode) && slot.Child("right") is not null) yield return $"room for a card in \"{slot.Name}\", which has a \"right\" mark";
        if (dragMode == ITemDragDropMode.SlotItemShow)
            foreach (var lack in slotItemList.Without("right", "right1")) yield return lack;
        if (dragMode == ITemDragDropMode.SlotItemShowAndReturn)
            foreach (var lack in slotItemList.Without("right")) yield return lack;
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>The thing is named before its place.</summary>
    protected internal override bool IsAnswer(Node choice) => choice.Get<CardIdentifier>() is { } card && Current?._answer.Split(',')[0].Trim() == card._identifier;

    protected internal override bool? Belongs(Node thing, Node place) => thing.Get<CardItem>() is null ? null : place.Get<CardSlot>()?.Wants(this, thing) == true;

    protected override void OnStart()
    {
        UpdatePanel(dragItemList, dragItems, CardDragItemType.Drag);
        UpdatePanel(slotItemList, slotItems, CardDragItemType.Slot);
        base.OnStart();
    }

    public virtual void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, DragSlot>(cardList, cards, dtype);

    /// <summary>Shows the cards' records and makes them items or slots of these kinds.</summary>
    protected void Equip<TItem, TSlot>(Node[] cardList, Card[] cards, CardDragItemType dtype) where TItem : CardItem, new() where TSlot : CardSlot, new()
    {
        foreach (var (node, card) in cardList.Zip(cards))
        {
            node.Need<CardIdentifier>().SetInfo(card);
            if (dtype == CardDragItemType.Slot) node.Need<TSlot>().dragMode = dragMode;
            else node.Need<TItem>();
        }
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(Current?._questionText, Current?._questionAudio);
        yield return 2;
        yield return Run(Demonstrate());
        Run(EndTutorial());
    }

    /// <summary>The pointer carries a card to its place.</summary>
    protected virtual Steps Demonstrate()
    {
        if (cursorObj is not null && firstObj is not null && secondObj is not null)
            yield return Run(cursorObj.Demonstrate(firstObj, secondObj, dragMode == ITemDragDropMode.Disable, copy => clone_fObj = copy));
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        if (isTutorial)
        {
            clone_fObj?.Destroy();
            firstObj?.Child("right")?.Show();
            firstObj?.Show();
        }
        Run(base.EndTutorial());
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        SplitAnswer();
    }

    /// <summary>The question that this card answers has its turn now, and the one that was asked comes later.</summary>
    internal void TakeTurn(string card, string slot)
    {
        var open = Enumerable.Range(0, problems.Length).Where(i => i >= questionNum && !brought.Contains(problems[i])).ToArray();
        if (open.Length == 0 || !Array.Exists(open, Answered)) return;
        var (now, answered) = (open[0], Array.Find(open, Answered));
        (problems[now], problems[answered]) = (problems[answered], problems[now]);
        brought.Add(problems[now]);

        bool Answered(int question) => problems[question]._answer.Split(',') is [var first, var second, ..] && (first, second) == (card, slot);
    }

    protected override void TellQuestion()
    {
        if (Current is null || !brought.Contains(Current)) base.TellQuestion();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        SplitAnswer();
    }

    /// <summary>Reads which card and which place the question wants.</summary>
    protected virtual void SplitAnswer()
    {
        if (Current is not { } question) return;
        qstr = question._answer.Split(',');
        dragname = qstr[0];
        if (qstr.Length > 1) dropname = qstr[1];
    }

    // Told by the slots. A script that says something before it calls CorrectAnswer closes the gate itself.

    public virtual Steps ClickedRight(Node t) => Mark(t, "right");

    public virtual Steps ClickedRight(Node dragt, Node dropt) => Mark(dragt, "right");

    public virtual Steps ClickedRight1(Node t) => Mark(t, "right1");

    // The answer closes the gate at once, so that no second drop counts for the same question.
    Steps Mark(Node t, string mark)
    {
        t.Child(mark)?.Show();
        Run(CorrectAnswer());
        yield return 1;
    }

    public virtual Steps ClickWrong(Node t)
    {
        if (t.Child("wrong") is not { } sign) yield break;
        WrongAnswer();
        ShowWrongSign(sign);
    }

    /// <summary>A card has taken the place of what its slot held before.</summary>
    public virtual Steps DragItem_Right(Node dragitem)
    {
        yield break;
    }
}
