namespace Kestova.Lessons;

/// <summary>A place shows one thing while it is empty, and another while something lies in it.</summary>
public sealed class Occupied : Component
{
    public Node? Empty, Full;

    protected override void OnFrame()
    {
        var isFull = Node.Get<Slot>() is { IsOccupied: true } || Node.Children.Any(c => c.Get<DragItem>() is not null);
        if (Empty is not null) Empty.Active = !isFull;
        if (Full is not null) Full.Active = isFull;
    }
}
