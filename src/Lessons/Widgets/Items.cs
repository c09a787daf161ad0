namespace Kestova.Lessons;

/// <summary>A card that belongs where its type is accepted. The <see cref="IntroDragPart"/> above it says which type has its turn.</summary>
public class Item : Draggable
{
    public enum ItemType { None, i1, i2, i3, i4, i5, i6, i7, i8, i9, i10, i11, i12, i13, i14, i15, i16, i17, i18 }

    public ItemType itemType;
    public bool isDraggable = true;
    [NotStored] public bool isCorrectlyPlaced;

    /// <summary>Where on the stage the drag began.</summary>
    [NotStored] public Vector2 startPosition;

    /// <summary>What the finger pulls along: the card itself unless the scene names something else.</summary>
    public Node? itemTransform;

    protected override void OnCreated() => itemTransform ??= Node;

    public override void OnDragBegin(Pointer pointer)
    {
        if (isDraggable) startPosition = Node.WorldPosition;
    }

    public override void OnDrag(Pointer pointer)
    {
        if (isDraggable) itemTransform!.WorldPosition += pointer.Delta;
    }

    public override void OnDragEnd(Pointer pointer)
    {
        if (isDraggable) CheckPlacement();
    }

    public override void PutBack()
    {
        if (isDraggable) Node.WorldPosition = startPosition;
    }

    /// <summary>Judges where it was let go.</summary>
    public virtual void CheckPlacement()
    {
        if (Node.Above<IntroDragPart>() is not { } part) return;
        if (!part.isCorrectItem(itemType) && part.Node.AllBelow<Item>(hidden: false).FirstOrDefault(i => part.isCorrectItem(i.itemType) && LooksLike(i)) is { } twin)
            (itemType, twin.itemType) = (twin.itemType, itemType);
        if (part.isCorrectItem(itemType) && SlotBelow() is { } slot)
        {
            isCorrectlyPlaced = true;
            isDraggable = false;
            Node.FillSlot(slot.Node);
            part.CorrectAnswer();
        }
        else
        {
            PutBack();
            Run(part.ClickWrong(Node));
        }
    }

    // Of two cards with an "o" either is right.
    bool LooksLike(Item other) => Face != "" && Face == other.Face && !other.isCorrectlyPlaced;

    string Face => $"{Node.Below<Label>(hidden: false)?.Text}{Node.Below<Picture>(hidden: false)?.Sprite?.Name}";

    /// <summary>So far from its middle it still finds a slot.</summary>
    protected virtual float Reach => 1;

    /// <summary>The slot under its middle that accepts it.</summary>
    protected Slot? SlotBelow() => World.Overlapping(Node.WorldPosition, Reach).Select(box => box.Node.Get<Slot>()).FirstOrDefault(slot => slot?.AcceptsItem(itemType) == true);
}

/// <summary>A place for one card of one type.</summary>
public class Slot : Component
{
    public Item.ItemType acceptedItemType;
    public bool isOccupied;

    /// <summary>The scene keeps it closed, or a card lies in it.</summary>
    public bool IsOccupied => isOccupied || Node.Children.Any(c => c.Active && c.Get<Item>() is { isCorrectlyPlaced: true });

    // Without a size of its own the box covers the whole slot.
    protected override void OnCreated() => Node.Need<Hitbox>().Size = Vector2.Zero;

    public virtual bool AcceptsItem(Item.ItemType type) => type == acceptedItemType && !IsOccupied;
}

/// <summary>A place for many cards of several types.</summary>
public class SlotPanel : Slot
{
    public Item.ItemType[] acceptTypeList = [];

    public override bool AcceptsItem(Item.ItemType type) => acceptTypeList.Contains(type) && !isOccupied;
}

/// <summary>Marks a node for scripts that look for it.</summary>
public class SlotBathTub : Component;
