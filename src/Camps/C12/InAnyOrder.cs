namespace Kestova.Camps;

/// <summary>
/// Cards come to their places in any order. When a picture lacks nothing more, somebody is glad, and the next one comes.
/// Every place shows something as "right".
/// </summary>
public class InAnyOrder : TouchDragPart
{
    public InAnyOrder() => isStrict = false;

    IEnumerable<Slot> Open => Section!.AllBelow<Slot>().Where(slot => slot.Node.Child("right") is { Active: false });

    public override bool isCorrectItem(Item.ItemType t) => Open.Any(slot => slot.acceptedItemType == t);

    protected override bool LacksMore => Open.Any();
}
