namespace Kestova.Lessons;

/// <summary>How the pictures of a part are dragged. It sits on the part's root; the script sets it and reads from it what happened.</summary>
public class DragDropPart : Component
{
    /// <summary>May drags begin?</summary>
    public bool canDrag;

    /// <summary>A dropped item takes the size of its parent.</summary>
    public bool needResizeAfterDrop;

    /// <summary>Where a rightly dropped item goes: into the slot, or back to its start, or else to <see cref="posAfterRightDrop"/> on the stage.</summary>
    public bool needChangeParentAfterRightDrop, needStayFirstPosAfterRightDrop;
    public Vector2 posAfterRightDrop;

    /// <summary>A dropped item returns to that place among its siblings which its own number says.</summary>
    public bool needKeepDragItemChildIdx;

    [NotStored] public Node? draggedItem;
    [NotStored] public int draggedItemIdx;
    [NotStored] public Vector2 posDraggedItemInitialLocal;
}

/// <summary>A picture to drag. It asks nobody but the part above it: <see cref="Part.BeginDrag"/>, <see cref="Part.CheckDroppedItem"/>, <see cref="Part.SelfDropped"/>.</summary>
public class DraggableItem : Draggable
{
    /// <summary>The picture that the finger touches.</summary>
    public Visual? image;

    public int itemIdx;

    /// <summary>It lies where it belongs and stays there.</summary>
    public bool isRightDropped;

    /// <summary>Where it returns to.</summary>
    [NotStored] public Node? parentAfterDrag;
    [NotStored] public bool isDragged;
    [NotStored] public Vector2 _initialPos;

    Visual? Image => image ?? Node.Get<Visual>();

    public override void OnDragBegin(Pointer pointer)
    {
        if (isRightDropped || Node.Above<DragDropPart>() is not { canDrag: true } rules) return;
        isDragged = true;
        (_initialPos, parentAfterDrag) = (Node.LocalPosition, Node.Parent!);
        Node.MoveUnder(Top, keepPlace: true);
        // The slot below gets the drop, whatever other pictures lie on this one.
        Node.Touchable = false;
        if (Image is { } image) image.Touchable = false;
        rules.draggedItem = Node;
        parentAfterDrag.Above<Part>()?.BeginDrag(itemIdx);
    }

    // On its way it lies over everything else of its part, and goes with it when that is unloaded.
    Node Top
    {
        get
        {
            var top = Node.Above<Part>()?.Node ?? Node.Parent!;
            while (top.Parent?.Above<Part>() is { } outer) top = outer.Node;
            return top;
        }
    }

    public override void OnDrag(Pointer pointer)
    {
        if (isDragged && !isRightDropped) Node.WorldPosition = pointer.Position;
    }

    public override void OnDragEnd(Pointer pointer)
    {
        if (isDragged && !isRightDropped && parentAfterDrag.Alive())
        {
            if (parentAfterDrag.Above<DragDropPart>() is { } rules) (rules.draggedItemIdx, rules.posDraggedItemInitialLocal) = (itemIdx, _initialPos);
            parentAfterDrag.Above<Part>()?.SelfDropped(parentAfterDrag.LocalPosition);
        }
        PutBack();
    }

    public override void PutBack()
    {
        if (isDragged && !isRightDropped) EndDrag(true);
        isDragged = false;
    }

    /// <summary>Gives it its place after a drag, and touches again if <paramref name="isImageRaycast"/> says so.</summary>
    public void EndDrag(bool isImageRaycast)
    {
        if (!parentAfterDrag.Alive())
        {
            Node.Destroy();
            return;
        }
        var rules = parentAfterDrag.Above<DragDropPart>();
        var isBack = !isRightDropped || rules?.needStayFirstPosAfterRightDrop == true;
        Node.MoveUnder(parentAfterDrag, keepPlace: true, rules?.needKeepDragItemChildIdx == true ? itemIdx : int.MaxValue);
        Node.Touchable = true;
        if (Image is { } image) image.Touchable = isImageRaycast || isRightDropped && isBack;
        if (isBack) Node.LocalPosition = _initialPos;
        else if (rules?.needChangeParentAfterRightDrop == true) Node.LocalPosition = Vector2.Zero;
        else Node.WorldPosition = rules?.posAfterRightDrop ?? Node.WorldPosition;
        if (rules?.needResizeAfterDrop == true) Node.Size += parentAfterDrag.Extent - Node.Extent;
    }
}

/// <summary>A place for these pictures. The part above it judges.</summary>
public class InventorySlot : DropPlace<DraggableItem>
{
    public int slotIdx;

    /// <summary>What was dropped last.</summary>
    [NotStored] public DraggableItem? draggableItem;

    public override void OnDrop(DraggableItem item)
    {
        draggableItem = item;
        if (item.isDragged && !item.isRightDropped) Node.Above<Part>()?.CheckDroppedItem(item.itemIdx, slotIdx, isRight => { if (isRight) Keep(item); });
    }

    void Keep(DraggableItem item)
    {
        if (Node.Above<DragDropPart>() is { needChangeParentAfterRightDrop: true }) item.parentAfterDrag = Node;
        (item.isRightDropped, item.isDragged) = (true, false);
        item.EndDrag(false);
    }
}

/// <summary>A numbered picture for a <see cref="C2_Level"/>, dragged while that lets it. It always goes home.</summary>
public class C_DragItem : CardItem
{
    public int dragIdx;

    /// <summary>It has lain in its slot.</summary>
    [NotStored] public bool isCorrectAnswer;

    /// <summary>The wrong sign and its sound.</summary>
    public Node? closeBtn;
    public Clip? wrong;

    /// <summary>The part has let this drag begin.</summary>
    [NotStored] public bool isDragged;

    protected override void OnCreated()
    {
        base.OnCreated();
        closeBtn?.Hide();
    }

    public override void OnDragBegin(Pointer pointer)
    {
        isDragged = World.Find<C2_Level>() is { canDrag: true };
        if (isDragged) base.OnDragBegin(pointer);
    }

    public override void OnDrag(Pointer pointer)
    {
        if (isDragged) base.OnDrag(pointer);
    }

    public override void OnDragEnd(Pointer pointer)
    {
        if (!isDragged) return;
        base.OnDragEnd(pointer);
        if (isCorrectAnswer || closeBtn is null) return;
        closeBtn.Flash(this);
        World.Play(wrong);
    }

    public override void GotoInitPos()
    {
        base.GotoInitPos();
        isCorrectAnswer = false;
    }
}

public enum DragType { Disable, Enable, Remain }

/// <summary>A place for the picture with its own number, while the part asks for that number.</summary>
public class C_Inventory_Slot : DropPlace<C_DragItem>
{
    public int slotIdx;

    /// <summary>Item and slot vanish, or the item is ready once more, or it goes home for good.</summary>
    public DragType dragType;

    /// <summary>Shows after a right drop.</summary>
    public Node? resultObj;

    /// <summary>What was dropped last.</summary>
    [NotStored] public C_DragItem? dragItem;

    protected override void OnStart() => resultObj?.Hide();

    public override void OnDrop(C_DragItem item)
    {
        dragItem = item;
        // A finger that couldn't move the item may still end up here, while the part tells about the drop before.
        if (!item.isDragged || World.Find<C2_Level>() is not { } part || item.dragIdx != slotIdx || part.draggedItemIdx != slotIdx) return;
        item.isCorrectAnswer = true;
        resultObj?.Show();
        if (dragType == DragType.Disable)
        {
            item.Node.Hide();
            Node.Hide();
        }
        // The mark must outlast the drag, or a right drop would flash the wrong sign.
        if (dragType == DragType.Enable) item.After(0, item.GotoInitPos);
        part.CheckDroppedItem(item.dragIdx, slotIdx, _ => { });
    }
}
