namespace Kestova.Camps;

/// <summary>A thing that vanishes into the place that takes it, and the place shows that it has come.</summary>
public class PlacedItem : Item
{
    protected IntroDragPart Part => Node.Above<IntroDragPart>()!;

    /// <summary>May it be moved now?</summary>
    protected virtual bool HasItsTurn => true;

    protected virtual void Fill(Node place) => place.Get<Picture>()?.Enabled = true;

    public override void OnDrag(Pointer pointer)
    {
        if (HasItsTurn) base.OnDrag(pointer);
        else PutBack();
    }

    public override void CheckPlacement()
    {
        if (!HasItsTurn || SlotBelow() is not { } slot)
        {
            PutBack();
            Run(Part.ClickWrong(Node));
            return;
        }
        (isCorrectlyPlaced, isDraggable) = (true, false);
        Fill(slot.Node);
        var part = Part;
        Node.Hide();
        part.CorrectAnswer();
    }
}

/// <summary>The same for a thing that only moves when it is asked for.</summary>
public abstract class ExpectedItem : PlacedItem
{
    protected override bool HasItsTurn => Part.isCorrectItem(itemType);
}

/// <summary>Is to be seen as soon as that answer has been given, or only until then.</summary>
public sealed class Answered : Component
{
    public int answer;
    public bool leaves;

    protected override void OnFrame() => Node.Opacity = Node.Above<IntroDragPart>()?.answerNum > answer != leaves ? 1 : 0;
}

/// <summary>As soon as it shows, the place to which it belongs takes nothing more.</summary>
public sealed class Served : Component
{
    protected override void OnShown() => Node.Above<Slot>()?.isOccupied = true;
}

static class PlacedItems
{
    /// <summary>A card with a picture, to drag, and the place from which it comes.</summary>
    public static Node Card<T>(string name, Sprite picture, int number, float x, float y, float size) where T : Item, new() =>
        Home(DragCard(name, size, size, picture).Add(new T { itemType = (Item.ItemType)(number + 1) }).Node, x, y);

    /// <summary>The shadow of a thing, which becomes the thing itself when it is brought there.</summary>
    public static Node Shadow(string name, Sprite picture, int number, float x, float y, float size) => Group("shadow", x, y, size, size,
        ShadowOf(picture, size * .95f),
        Group(name, 0, 0, size, size,
            new Picture(picture) { Enabled = false, Touchable = false },
            new Slot { acceptedItemType = (Item.ItemType)(number + 1) }));
}
