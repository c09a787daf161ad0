namespace Kestova.Camps;

/// <summary>
/// Only the card that the question names can be picked up. Its place is marked, and entry q of slotItems tells what is said after question q.
/// Nothing is scored. The dragMode is ReturnDragDropTrans.
/// </summary>
public class NamedDrags : CardDragPart
{
    public override IEnumerable<string> Lacks()
    {
        if (slotItems.Length < problems.Length) yield return "an entry in slotItems for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItemExtend, NamedSlot>(cardList, cards, dtype);

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        dropt.Child("right")?.Show();
        dragt.Get<CardItem>()?.GotoInitPos();
        Run(CorrectAnswer());
        yield return Wait.Frame;
    }

    public override Steps CorrectAnswer()
    {
        var (mine, told) = (Round, slotItems[questionNum]);
        yield return Narrate(told._rightdescription, told._rightaudio);
        if (mine == Round) NextQuestion();
    }
}

/// <summary>For <see cref="DragItemExtend"/>: leaves it to the script what becomes of the card and the place.</summary>
public class NamedSlot : MotionDragSlot
{
    protected override void Take(CardDragPart part, CardItem item) => Run(part.ClickedRight(item.Node, Node));

    // A card that mustn't move at all has been refused already.
    protected override void Refuse(CardDragPart part, CardItem item)
    {
        if (item.Node.Get<CardIdentifier>()!._identifier == part.dragname) base.Refuse(part, item);
    }
}
