namespace Kestova.Lessons;

/// <summary>
/// What a finger can pull along. One finger at a time holds it, and it follows that finger. Each kind says what may be dragged, how it looks on its way
/// and where it goes in the end. A tap lifts it for a moment: it can be taken away.
/// </summary>
public abstract class Draggable : Component, IDrag, IAside
{
    Pointer? finger;

    void IAside.OnTouched()
    {
        Springy.Spring(Node, from: 1.25f);
        World.The<DragGuide>()?.Tapped(Node);
    }

    // A second finger takes nothing away from the first.
    void IDrag.OnDragBegin(Pointer pointer)
    {
        if (IsHeld) return;
        finger = pointer;
        Node.Raised = true;
        World.The<DragGuide>()?.Dragged();
        OnDragBegin(pointer);
    }

    void IDrag.OnDrag(Pointer pointer)
    {
        if (IsHeldBy(pointer)) OnDrag(pointer);
    }

    void IDrag.OnDragEnd(Pointer pointer)
    {
        if (!IsHeldBy(pointer)) return;
        LetGo();
        OnDragEnd(pointer);
    }

    // As when another question comes: it goes home, and nobody judges that.
    void IDrag.OnDragLost(Pointer pointer)
    {
        if (IsHeldBy(pointer)) Drop();
    }

    void LetGo()
    {
        finger = null;
        Node.Raised = false;
    }

    protected bool IsHeld => finger?.Dragged == Node;

    internal bool IsHeldBy(Pointer pointer) => pointer == finger && Node.Shown;

    public virtual void OnDragBegin(Pointer pointer) { }

    public virtual void OnDrag(Pointer pointer) => Node.WorldPosition += pointer.Delta;

    public virtual void OnDragEnd(Pointer pointer) => PutBack();

    /// <summary>Undoes what the drag has changed.</summary>
    public abstract void PutBack();

    // What hides while it is dragged, as by its own drop, doesn't hear of the end.
    protected override void OnShown()
    {
        if (!IsHeld) Drop();
    }

    // Nor does what a script makes undraggable on the way.
    protected override void OnDestroyed()
    {
        if (Node.Alive()) Drop();
    }

    void Drop()
    {
        if (finger is null) return;
        LetGo();
        PutBack();
    }
}

/// <summary>Takes things of one kind that are dropped on it; others fall through.</summary>
public abstract class DropPlace<T> : Component, IDrop where T : Draggable
{
    void IDrop.OnDrop(Node dropped, Pointer pointer)
    {
        if (dropped.Get<T>() is { } item && item.IsHeldBy(pointer)) OnDrop(item);
    }

    public abstract void OnDrop(T item);
}
