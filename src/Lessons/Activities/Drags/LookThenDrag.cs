namespace Kestova.Lessons;

/// <summary>Look first, then drag the right thing to its place: "2,0" is thing 2 in place 0.</summary>
public class LookThenDrag : TwoHalves
{
    public Node[] dragItemsList = [];

    /// <summary>For each question the place whose child "right" shows what has come there; there may be none.</summary>
    public Node?[] slotItemsList = [];

    /// <summary>Only the right thing can be moved. The others are buttons, and touching one is a mistake.</summary>
    public bool needDragOnlyRightItem;

    /// <summary>A thing shows its child "right" on its way.</summary>
    public bool hasRightWhenDrag;

    /// <summary>What was dropped lies ready again in its old place.</summary>
    public bool needStayFirstPosForDragItem;

    /// <summary>With the next question the places are empty again.</summary>
    public bool needHideRightItemInSlotInNextQuestion;

    /// <summary>Before this question, or the end behind the last one, something more is said.</summary>
    public int intermediateIdxForFinalContent;
    public string intermediateFinalContent = "";
    public Clip? intermediateFinalClip;

    [NotStored] public Vector2 vecFirstPosForDragItem;

    protected DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    /// <summary>The thing and the place that the question asks for.</summary>
    protected virtual (int Item, int Slot) Wanted => Current!._answer.Split(',') is [var item, var slot] ? (int.Parse(item), int.Parse(slot)) : (-1, -1);

    protected virtual bool CheckAnswer(int itemIdx, int slotIdx) => Wanted == (itemIdx, slotIdx);

    /// <summary>Are all places listed by their numbers, whatever the questions ask for?</summary>
    protected internal virtual bool HasNumberedPlaces => false;

    protected virtual Node? Filled => slotItemsList.ElementAtOrDefault(QuizNum);

    IEnumerable<DraggableItem> Items => dragItemsList.Select(item => item.Get<DraggableItem>()!);

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(slotItemsList.Without("right"));

    protected internal override bool? Belongs(Node thing, Node place) =>
        thing.Get<DraggableItem>() is not { } item ? null : Drags.canDrag && place.Get<InventorySlot>() is { } slot && CheckAnswer(item.itemIdx, slot.slotIdx);

    protected override void Open(bool open)
    {
        base.Open(open);
        Drags.canDrag = open;
    }

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        foreach (var item in Items)
        {
            item.isRightDropped = false;
            if (!needDragOnlyRightItem) continue;
            item.Enabled = item.itemIdx == Wanted.Item;
            if (item.Node.Get<Button>() is { } button) button.Enabled = !item.Enabled;
        }
        if (!needHideRightItemInSlotInNextQuestion) return;
        foreach (var slot in slotItemsList) slot?["right"].Hide();
    }

    public override void BeginDrag(int itemIdx)
    {
        var item = Drags.draggedItem!;
        vecFirstPosForDragItem = item.LocalPosition;
        if (hasRightWhenDrag) item.Child("right")?.Show();
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        Log.Info($"{questionNum} : {itemIdx} : {slotIdx}");
        var isRight = CheckAnswer(itemIdx, slotIdx);
        if (isRight) Run(DroppedRightItem(itemIdx, slotIdx));
        callback(isRight);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        Log.Info("Self Dropped");
        var item = Drags.draggedItem!;
        if (hasRightWhenDrag) item.Child("right")?.Hide();
        // The question is answered already.
        if (!Drags.canDrag) return;
        // By then it lies in its old place again, and can shake its head there.
        After(.1f, () => MarkWrong(item));
        Run(DroppedWrongItem());
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        MarkWrong(dragItemsList[itemIdx]);
        Run(DroppedWrongItem());
    }

    void MarkWrong(Node item)
    {
        if (wrongSign is null) return;
        wrongSign.WorldPosition = item.WorldPosition;
        ShowWrongSign(wrongSign);
    }

    protected virtual Steps DroppedRightItem(int itemIdx, int slotIdx)
    {
        var (mine, item) = (Round, Drags.draggedItem!);
        Open(false);
        item.Hide();
        Gladden();
        if (hasRightWhenDrag) item.Child("right")?.Hide();
        ShowRight();
        if (needStayFirstPosForDragItem)
        {
            item.LocalPosition = vecFirstPosForDragItem;
            item.Show();
        }
        yield return Run(Reply());
        if (mine != Round) yield break;
        if (partType != Type.quiz && intermediateIdxForFinalContent == questionNum + 1 && (intermediateFinalContent != "" || intermediateFinalClip is not null))
        {
            yield return .5f;
            yield return Narrate(intermediateFinalContent, intermediateFinalClip);
            yield return .2f;
        }
        if (mine == Round) yield return Run(GoOn(0));
    }

    /// <summary>What stands in its place now.</summary>
    protected virtual void ShowRight() => Filled?["right"].Show();

    protected virtual Steps DroppedWrongItem()
    {
        var mine = Round;
        Open(false);
        _audioSource.Stop();
        yield return Run(Explain(.3f));
        if (mine == Round) yield return Run(TryAgain(listensFirst: false));
    }
}

/// <summary>All answers may come in any order; each place, called by its number, takes one thing.</summary>
public class LookThenDragAll : LookThenDrag
{
    [NotStored] public int rightAnswerCount;

    protected internal override bool HasNumberedPlaces => true;

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        var isRight = CheckAnswer(itemIdx, slotIdx);
        if (isRight)
        {
            Run(DroppedRightItem(itemIdx, slotIdx));
            if (++rightAnswerCount == problems.Length - intersectionNo) Run(GoToNextPart());
        }
        callback(isRight);
    }

    protected override bool CheckAnswer(int itemIdx, int slotIdx) => slotItemsList[slotIdx]?["right"].Active != true && problems.Skip(intersectionNo).Any(p => p._answer == $"{itemIdx},{slotIdx}");

    protected override Steps DroppedRightItem(int itemIdx, int slotIdx)
    {
        var item = Drags.draggedItem!;
        slotItemsList[slotIdx]?["right"].Show();
        // What stands in its place now doesn't lie ready as well.
        if (!needStayFirstPosForDragItem) item.Hide();
        yield return .1f;
        if (needStayFirstPosForDragItem) item.Get<DraggableItem>()!.isRightDropped = false;
    }

    Steps GoToNextPart()
    {
        Open(false);
        yield return 1;
        FinishPart();
    }
}
