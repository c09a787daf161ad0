namespace Kestova.Camps;

// Two cards answer a question, and each lies in its place until both are there: "cat,on,dog,under".

public abstract class PairDrags : TwoDragPart
{
    /// <summary>One of the two cards lies in its place.</summary>
    protected bool HasFirst { get; private set; }

    protected PairDrags() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    // They note their home before anybody can touch them.
    protected override void OnStart()
    {
        dragItemList.BringBack();
        base.OnStart();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, PairSlot>(cardList, cards, dtype);

    protected override void SplitAnswer()
    {
        HasFirst = false;
        base.SplitAnswer();
    }

    /// <summary>Who begins with the second card is right as well.</summary>
    internal bool IsOtherPair(string card, string slot) => !HasFirst && qstr is [_, _, var other, var place] && (card, slot) == (other, place);

    public override Steps ClickedRight(Node item, Node slot)
    {
        var name = item.Get<CardIdentifier>()!._identifier;
        if (!HasFirst && qstr[0] != name) qstr = [qstr[2], qstr[3], qstr[0], qstr[1]];
        // Marks of the slot would have taken it away.
        item.Show();
        item.FillSlot(slot);
        item.Shine();
        if (HasFirst) return Second();
        TakeFirst();
        return First();
    }

    /// <summary>From now on the second pair is wanted.</summary>
    protected void TakeFirst()
    {
        HasFirst = true;
        (tmpDragName, tmpDropName, dragname, dropname) = (qstr[0], qstr[1], qstr[2], qstr[3]);
    }

    // Not by where it was picked up last: that may have been a place.
    public override void ReturnOldPos() => dragItemList.BringBack();

    protected abstract Steps First();

    protected abstract Steps Second();

    protected static Node? Find(Node[] among, string name) => Array.Find(among, n => n.Get<CardIdentifier>()?._identifier == name);
}

public sealed class PairSlot : DragSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) =>
        (card, slot) == (part.dragname, part.dropname) || part is PairDrags pairs && pairs.IsOtherPair(card, slot);
}
