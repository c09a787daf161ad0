namespace Kestova.Camps;

/// <summary>Reasons for cats, for dogs and for both.</summary>
public class C12_L14_V8 : TimedReturns
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, DragSlot_Modified1>(cardList, cards, dtype);
}
