namespace Kestova.Camps;

/// <summary>
/// A picture grows piece by piece, on two panels one after the other. Each question asks for one piece at one place, "3,1", and what lies there stays.
/// Nothing is counted.
/// </summary>
public abstract class PieceByPiece : QuizPart
{
    /// <summary>Only the piece that is asked for can be moved. The others may be buttons, and touching one is a mistake.</summary>
    public Node[] dragItemsList = [];

    /// <summary>The places by their numbers. On the first panel the child "right" of each shows what has come there.</summary>
    public Node[] slotItemsList = [];

    /// <summary>What shows on the second panel, question by question.</summary>
    public Node[] slotItemsListForSecondPanel = [];

    public Node? wrongSign, firstPanel, secondPanel;

    /// <summary>With this question the second panel opens.</summary>
    public int intersectionNo;

    protected DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected int SecondNum => questionNum - intersectionNo;

    (int Item, int Slot) Wanted => Current!._answer.Split(',') is [var item, var slot] ? (int.Parse(item), int.Parse(slot)) : (-1, -1);

    protected override void OnStart()
    {
        Drags.canDrag = false;
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        if (questionNum == intersectionNo)
        {
            firstPanel?.Hide();
            secondPanel?.Show();
        }
        InitDragItems();
        Drags.canDrag = true;
        base.TellQuestion();
    }

    void InitDragItems()
    {
        foreach (var piece in dragItemsList)
        {
            var item = piece.Get<DraggableItem>()!;
            item.Enabled = item.itemIdx == Wanted.Item;
            if (piece.Get<Button>() is { } button) button.Enabled = !item.Enabled;
        }
        // Places lie over each other: a shoe goes where the sock went.
        foreach (var (i, place) in slotItemsList.Index()) place.Touchable = i == Wanted.Slot;
        LayOut();
    }

    // Three lie there at a time, so that all of them are large: the one that is asked for, and what comes next.
    void LayOut()
    {
        if (dragItemsList.ElementAtOrDefault(Wanted.Item)?.Parent?.Parent is not { Name: TrayName } tray) return;
        static int Number(Node piece) => piece.Get<DraggableItem>()!.itemIdx;
        var now = dragItemsList.Where(piece => piece.Parent?.Parent == tray && Number(piece) >= Wanted.Item).Take(3).OrderBy(piece => Number(piece) * 5 % 7);
        foreach (var home in tray.Children) home.Hide();
        foreach (var (i, piece) in now.Index())
        {
            piece.Parent!.Position = new(-805, 250 - i * 248);
            piece.Parent.Show();
        }
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        Log.Info($"{questionNum} : {itemIdx} : {slotIdx}");
        var isRight = Wanted == (itemIdx, slotIdx);
        if (isRight)
        {
            Drags.draggedItem!.Hide();
            Drags.canDrag = false;
            Place(slotIdx);
            NextQuestion();
        }
        callback(isRight);
    }

    /// <summary>The piece lies in its place now.</summary>
    protected abstract void Place(int slotIdx);

    /// <summary>It shows, and everybody is glad.</summary>
    protected static void Reveal(Node piece)
    {
        piece.Show();
        piece.ThrowStars();
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        Log.Info("Self Dropped");
        if (!Drags.canDrag || wrongSign is null) return;
        var piece = Drags.draggedItem!;
        // By then it lies in its old place again.
        After(.1f, () => MarkWrong(piece));
    }

    public void ClickItem(int itemIdx)
    {
        if (canClick && wrongSign is not null) MarkWrong(dragItemsList[itemIdx]);
    }

    void MarkWrong(Node piece)
    {
        wrongSign!.WorldPosition = piece.WorldPosition;
        ShowWrongSign(wrongSign);
    }

    const string TrayName = "tray";

    /// <summary>Things to drag, in a column at the left. Each has its number.</summary>
    public Node Tray(params IReadOnlyList<(int Number, Sprite Thing)> things)
    {
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Dragged(thing.Thing, thing.Number, -805, 250 - i % 3 * 248, 232))];
        var pieces = homes.Zip(things, (home, thing) => home[$"item {thing.Number}"].Calls(ClickItem, thing.Number));
        dragItemsList = [.. dragItemsList.Concat(pieces).OrderBy(piece => piece.Get<DraggableItem>()!.itemIdx)];
        return Group(TrayName, 0, 0, 0, 0, homes);
    }
}
