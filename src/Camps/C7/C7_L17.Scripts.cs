namespace Kestova.Camps;

/// <summary>The buttons come when the question has been heard, and go with the answer.</summary>
public class C7_L17_V3 : EitherAnswer
{
    public Node? btnsPanel;

    protected override void OnFrame()
    {
        if (!HasTold()) return;
        if (IsLooking) Buttons(true);
        else btnsPanel!.Show();
    }

    // The first question is heard out, too, when something was said before it.
    protected override Steps StartQuizPart()
    {
        isStart = false;
        yield return Run(base.StartQuizPart());
        isStart = true;
    }

    protected override Steps ClickRightItem(int itemIdx)
    {
        btnsPanel!.Hide();
        return base.ClickRightItem(itemIdx);
    }

    protected override Steps ClickWrongItem(int itemIdx)
    {
        btnsPanel!.Hide();
        return base.ClickWrongItem(itemIdx);
    }
}

/// <summary>One try a question: a thing that is brought to the wrong place leads on, too. "2,1" is thing 2 for place 1.</summary>
public class C7_L17_V8 : LookThenDrag
{
    /// <summary>Which pair of the answer counts.</summary>
    public int questionSubIdx;

    /// <summary>With each question everything lies ready again.</summary>
    public bool needShowDraggedItem;

    const float Rests = .3f;

    protected override (int Item, int Slot) Wanted =>
        Current!._answer.Split(',').Select(int.Parse).Skip(2 * questionSubIdx).ToArray() is [var item, var slot, ..] ? (item, slot) : (-1, -1);

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        Log.Info($"{questionNum} : {itemIdx} : {slotIdx}");
        var isRight = Wanted == (itemIdx, slotIdx);
        Run(isRight ? DroppedRightItem(itemIdx, slotIdx) : DroppedWrongItem(itemIdx, slotIdx));
        callback(isRight);
    }

    protected override Steps DroppedRightItem(int itemIdx, int slotIdx)
    {
        var mine = Round;
        Open(false);
        Drags.draggedItem!.Hide();
        if (slotItemsList[slotIdx]?.Child("right") is { } mark)
        {
            // Each thing has its own look there.
            foreach (var look in mark.Children) look.Active = look.Name == $"{itemIdx}";
            mark.Show();
        }
        yield return Run(Reply());
        yield return Rests;
        if (mine == Round) yield return Run(GoOn(0));
    }

    protected virtual Steps DroppedWrongItem(int itemIdx, int slotIdx)
    {
        var (mine, item) = (Round, Drags.draggedItem!);
        Open(false);
        item.Hide();
        // Hidden things don't hear that their drag is over.
        item.Get<DraggableItem>()!.PutBack();
        Player.PlayWrongClickClip();
        slotItemsList[slotIdx]?.Child("wrong").Pulse();
        if (Current?._wrongAudio is not null) yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
        yield return Rests;
        if (mine != Round) yield break;
        if (partType == Type.quiz) WrongAnswer();
        if (mine == Round) NextQuestion();
    }

    protected override void ShowQuizItem()
    {
        if (needShowDraggedItem)
            foreach (var item in dragItemsList) item.Show();
        base.ShowQuizItem();
    }
}

/// <summary>Stays until the next question may be answered.</summary>
public sealed class UntilAsked : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>()?.canClick == true) Node.Hide();
    }
}
