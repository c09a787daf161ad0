namespace Kestova.Lessons;

/// <summary>A camp-test question that asks for a kind of thing, to be dragged where that kind belongs. A script reports the right drops.</summary>
public class TestDragPart : TestPart
{
    public Item[] cards = [];
    public IntroDragDropMode dragMode;

    /// <summary>The frames in which the things lie.</summary>
    public Node[] itemTranforms = [];

    /// <summary>What each question asks for.</summary>
    public Item.ItemType[] answerTypeList = [];

    public override IEnumerable<string> Lacks()
    {
        if (answerTypeList.Length < contentList.Length) yield return "a type in answerTypeList for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public bool isCorrectItem(Item.ItemType t) => sectionNo < answerTypeList.Length && answerTypeList[sectionNo] == t;

    public virtual void ClickRight(Node t) => Run(ClickedRight(t));

    public virtual void ClickWrong(Node t) => Run(ClickedWrong(t));

    /// <summary>Deals the things into the frames, by chance.</summary>
    public void ResetCards()
    {
        var frames = itemTranforms.ToArray();
        World.Random.Shuffle(frames);
        if (cards.Length > frames.Length) Log.Info("No more available numbers.");
        foreach (var (card, frame) in cards.Zip(frames))
        {
            card.Node.Show();
            card.Node.FillSlot(frame);
            (card.isDraggable, card.isCorrectlyPlaced) = (true, false);
        }
    }
}

/// <summary>A thing for <see cref="TestDragPart"/>.</summary>
public class TestDragItem : Item
{
    /// <summary>A right drop takes it home again, or hides it; it is marked while it is dragged.</summary>
    public bool isReturn, isHide, isSelected;

    public Node? m_Parent;

    public override void OnDragBegin(Pointer pointer)
    {
        if (isDraggable) Mark(true);
        base.OnDragBegin(pointer);
    }

    public override void OnDragEnd(Pointer pointer)
    {
        if (isDraggable) Mark(false);
        base.OnDragEnd(pointer);
    }

    void Mark(bool isOn)
    {
        if (isSelected && Node.Child("right") is { } mark) mark.Active = isOn;
    }

    public override void CheckPlacement()
    {
        if (Node.Above<TestDragPart>() is not { } part) return;
        // Between two questions nothing is judged.
        if (!part.IsOpen)
        {
            PutBack();
            return;
        }
        var slot = part.isCorrectItem(itemType) ? SlotBelow() : null;
        if (isHide && slot is not null) Node.Hide();
        if (slot is null)
        {
            if (isCorrectlyPlaced) return;
            PutBack();
            part.ClickWrong(Node);
            return;
        }
        isCorrectlyPlaced = true;
        if (isReturn) PutBack();
        else Node.FillSlot(slot.Node);
        isDraggable = false;
        part.ClickRight(Node);
    }
}

/// <summary>
/// A camp-test question that several cards answer, each in its own place. <see cref="trueMaxCount"/> problems belong to a question,
/// each with the letters of a card and of its place: "a,x".
/// </summary>
public class TestMultiDragPart : TestPart
{
    public Question[] problems = [];
    public ITemDragDropMode dragMode;
    public Card[] dragItems = [];
    public Node[] dragItemList = [];
    public Card[] slotItems = [];
    public Node[] slotItemList = [];

    /// <summary>The cards and the places of the question, one letter each.</summary>
    [NotStored] public string dragname = "", dropname = "";
    [NotStored] public string[] qstr = [];

    /// <summary>How many pairs a question has, and how many are found.</summary>
    public int trueMaxCount;
    [NotStored] public int dragCnt;

    [NotStored] public string dragedObj = "", dropedObj = "";
    [NotStored] public bool canClick;
    public Clip? approach;

    // A card that goes home again could be dropped a second time.
    readonly List<(string Card, string Place)> found = [];

    public override IEnumerable<string> Lacks()
    {
        if (dragItemList.Length < dragItems.Length) yield return "a node in dragItemList for each of dragItems";
        if (slotItemList.Length < slotItems.Length) yield return "a node in slotItemList for each of slotItems";
        if (problems.Length < contentList.Length * trueMaxCount) yield return $"{trueMaxCount} problems for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(dragItemList, dragItems, CardDragItemType.Drag);
        UpdatePanel(slotItemList, slotItems, CardDragItemType.Slot);
        base.OnStart();
    }

    protected void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype)
    {
        cardList.Equip(cards);
        foreach (var node in cardList.Take(cards.Length))
            if (dtype == CardDragItemType.Slot) node.Need<TestMultiDragSlot>().dragMode = dragMode;
            else node.Need<DragItem>();
    }

    public override void DisplayContent(int index)
    {
        base.DisplayContent(index);
        canClick = true;
        dragCnt = 0;
        SplitAnswers();
    }

    /// <summary>Reads which cards and places the question asks for.</summary>
    protected void SplitAnswers()
    {
        found.Clear();
        dragname = dropname = "";
        foreach (var pair in problems.Skip(trueMaxCount * sectionNo).Take(trueMaxCount))
        {
            qstr = pair._answer.Split(',');
            if (qstr.Length < 2) break;
            dragname += qstr[0];
            dropname += qstr[1];
        }
    }

    internal Judged Judge(string card, string place)
    {
        var pair = (card, place);
        var asked = dragname.Zip(dropname).Count(p => ($"{p.First}", $"{p.Second}") == pair);
        if (asked == 0) return Judged.Wrong;
        if (found.Count(f => f == pair) == asked) return Judged.Ignored;
        found.Add(pair);
        return Judged.Right;
    }

    /// <summary>One pair is found.</summary>
    public virtual Steps ClickedRight(Node dragt, Node dropt)
    {
        var isLast = ++dragCnt >= trueMaxCount;
        if (isLast) Close();
        if (dropt.Child("right") is { } mark)
        {
            mark.Show();
            yield return .5f;
        }
        if (isLast) yield return Run(Solved());
    }

    /// <summary>All pairs are found.</summary>
    protected virtual Steps Solved() => NextStep(true, correctDelay);

    // For scripts.

    public virtual Steps ClickedRight1(Node t)
    {
        Log.Info("Click Right 1");
        t.Child("right1")?.Show();
        yield return 1;
    }

    public virtual Steps DragItem_Right(Node dragitem)
    {
        yield return Wait.Frame;
    }

    /// <summary>Says that the next pieces come, and lays them out.</summary>
    public virtual Steps delay()
    {
        dragCnt = 0;
        yield return Narrate(null, approach, cut: false);
        var (sections, answers) = (Node.Child("sections"), Node.Child("answers"));
        sections?.Child("d")?.Child("right")?.Hide();
        for (var i = 0; i <= 12; i++)
        {
            sections?.Child(i)?.Show();
            answers?.Child(i)?.Child("right")?.Hide();
        }
        After();
    }

    /// <summary>Every place takes the last card that was asked for.</summary>
    protected void After()
    {
        found.Clear();
        dragname = dropname = "";
        if (qstr.Length < 2) return;
        dragname = string.Concat(slotItemList.Select(_ => qstr[0]));
        dropname = string.Concat(slotItemList.Select(_ => qstr[1]));
        Log.Info(dragname);
    }
}

/// <summary>The same, and the first wrong drop is forgiven.</summary>
public class TestTwoTriesDragPart : TestMultiDragPart
{
    public int wrongMaxCount = 2;

    /// <summary>The wrong drops of the present question.</summary>
    [NotStored] public int wrongCnt;

    public override void DisplayContent(int index)
    {
        wrongCnt = 0;
        base.DisplayContent(index);
    }

    public override Steps ClickedWrong(Node? t) => ++wrongCnt < wrongMaxCount && t is not null ? ClickedWrong2(t) : base.ClickedWrong(t);
}

/// <summary>A place for the cards of <see cref="TestMultiDragPart"/>.</summary>
public class TestMultiDragSlot : DropPlace<DragItem>
{
    public DropStrEvent dropEvent { get; set; } = [];

    /// <summary>What was dropped last.</summary>
    [NotStored] public DragItem? dragItem;

    public ITemDragDropMode dragMode;
    [NotStored] public int fullCnt;

    public override void OnDrop(DragItem item)
    {
        dragItem = item;
        if (World.Find<TestMultiDragPart>() is not { canClick: true, IsOpen: true } part) return;
        var card = item.Node;
        var judged = part.Judge(card.Get<CardIdentifier>()?._identifier ?? "", Node.Get<CardIdentifier>()?._identifier ?? "");
        switch (dragMode)
        {
            case var _ when judged == Judged.Wrong:
                item.GotoInitPos();
                part.Run(part.ClickedWrong(card));
                break;
            case ITemDragDropMode.SlotItemShow or ITemDragDropMode.SlotItemShowAndReturn or ITemDragDropMode.ReturnDragDropTrans when judged == Judged.Right:
                if (dragMode == ITemDragDropMode.SlotItemShow) card.Hide();
                if (dragMode == ITemDragDropMode.SlotItemShowAndReturn) item.GotoInitPos();
                part.Run(part.ClickedRight(card, Node));
                break;
            // In these modes any number may come, and a script counts them.
            case ITemDragDropMode.Enable:
                item.PutBack();
                card.Copy(card.Parent!);
                part.Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.SlotMultiItem:
                Log.Info(card.Name);
                Node.Child(card.Name)?.Show();
                card.Hide();
                part.Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.ReturntoOriginalPos:
                part.Run(part.ClickedRight(card));
                break;
        }
    }
}

/// <summary>The plain kind: the cards are dealt by chance, and a right drop is the answer.</summary>
public class TestDropPart : TestDragPart
{
    protected override void OnStart()
    {
        ResetCards();
        base.OnStart();
    }

    public override void ClickRight(Node t)
    {
        base.ClickRight(t);
        Run(NextStep(true, correctDelay));
    }
}
