namespace Kestova.Lessons;

/// <summary>A question told in several lines.</summary>
public class MQuestion
{
    public string[] _questionText = [];
    public Clip?[] _questionAudio = [];
    public string _answer = "";
}

/// <summary>
/// A question holds several pairs at once. A script fills <see cref="CardDragPart.dragname"/> and <see cref="CardDragPart.dropname"/>: the card called by a
/// letter of the first belongs to the slot called by the letter at the same place of the second. It also says when the question is done.
/// </summary>
public class MultiCardDragPart : CardDragPart
{
    /// <summary>Counts cards that were told with their slots, three to a round.</summary>
    public int dragCnt;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, MultiDragSlot>(cardList, cards, dtype);

    protected override void SplitAnswer() { }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        yield return 1;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Node.Child("answers")?.Child(dragt.Name)?.Show();
        dragCnt = (dragCnt + 1) % 3;
        yield return 1;
    }
}

/// <summary>The slot of a <see cref="MultiCardDragPart"/>. It never holds the card itself.</summary>
public class MultiDragSlot : CardSlot
{
    public int fullCnt;

    protected override bool HidesCards => false;

    protected override bool IsRight(CardDragPart part, string card, string slot) => part.dragname.Zip(part.dropname).Any(pair => (card, slot) == ($"{pair.First}", $"{pair.Second}"));

    protected override void Take(CardDragPart part, CardItem item)
    {
        switch (dragMode)
        {
            case ITemDragDropMode.SlotItemShowAndReturn:
                if (Node.Child("mask") is { Active: false }) Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.Enable or ITemDragDropMode.SlotItemShow or ITemDragDropMode.SlotMultiItem or ITemDragDropMode.ReturntoOriginalPos or ITemDragDropMode.ReturnDragDropTrans:
                base.Take(part, item);
                break;
        }
    }
}

/// <summary>Put everything where it belongs, in any order. An answer names the cards and, after a comma, the place of each: "abc,xxy".</summary>
public class TidyUpPart : MultiCardDragPart
{
    int placed;

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        if (Current?._answer.Split(',') is not [var cards, var places]) return;
        (dragname, dropname, placed) = (cards, places, 0);
        // A question that comes again finds its things where they were.
        foreach (var card in dragItemList.Where(c => cards.Contains(c.Get<CardIdentifier>()!._identifier)))
        {
            card.Show();
            foreach (var slot in slotItemList) slot.Child(card.Name)?.Hide();
        }
    }

    public override Steps ClickedRight(Node t)
    {
        Player.PlayRightClickClip();
        t.Shine();
        if (++placed == dragname.Length) Run(CorrectAnswer());
        return base.ClickedRight(t);
    }
}
