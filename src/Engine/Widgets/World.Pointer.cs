namespace Kestova.Engine;

// Who hears of pointers, wheel and keys.
public sealed partial class World
{
    const float DragThreshold = 10;

    readonly Dictionary<int, Pointer> pointers = [];

    /// <summary>All pointers; number 0 is the mouse or the first finger.</summary>
    public IReadOnlyCollection<Pointer> Pointers => pointers.Values;

    public Pointer Pointer => Of(0);

    /// <summary>When something was tapped or dragged last.</summary>
    public double LastTouch { get; private set; }

    // Fingers that drum are quicker, wherever they land.
    const double Calm = .8;
    double lastCalmTouch, lastRelease;

    /// <summary>Has a finger that has touched something since then rested for a moment before?</summary>
    public bool HasRestedSince(double touch) => LastTouch <= touch || lastCalmTouch > touch;

    /// <summary>The last tap that has changed anything: where, and when.</summary>
    public (Vector2 At, double Time)? LastTap { get; private set; }

    /// <summary>Who gets the keys.</summary>
    public ITyping? Focus
    {
        get => field is Component { Destroyed: false, Node.Shown: true } ? field : null;
        set
        {
            if (field == value) return;
            var before = field as IFocus;
            field = value;
            before?.OnFocus(false);
            (value as IFocus)?.OnFocus(true);
            Touch();
        }
    }

    /// <summary>Hears keys that nobody typed into a field.</summary>
    public event Action<Key>? KeyPressed;

    Pointer Of(int id) => pointers.TryGetValue(id, out var pointer) ? pointer : pointers[id] = new() { Id = id };

    public void PointerDown(Vector2 at, int id = 0)
    {
        MakeCurrent();
        var pointer = Of(id);
        // Its last release got lost, as in another window.
        if (pointer.IsDown) LetGo(pointer);
        PointerMove(at, id);
        (pointer.IsDown, pointer.DownFrame, pointer.Start, pointer.Moved, pointer.Drag) = (true, FrameNumber, at, false, null);
        pointer.Pressed = Touched(at);
        pointer.Reach = pointer.Pressed is { } touched && Handler<ITouchGuard>(touched) is { } guard ? guard.Lets(pointer, touched) : Reach.All;
        if (pointer.Reach == Reach.Nothing) pointer.Pressed = null;
        if (Focus is Component typing && !IsAt(pointer.Pressed, typing.Node)) Focus = null;
        Tell<IPress>(pointer.Pressed, h => h.OnPress(pointer));
    }

    public void PointerMove(Vector2 at, int id = 0)
    {
        MakeCurrent();
        var pointer = Of(id);
        pointer.Delta = at - pointer.Position;
        pointer.Position = at;
        Hover(pointer);
        if (!pointer.IsDown) return;
        if (!pointer.Moved && pointer.Pressed.Alive() && (at - pointer.Start).Length() >= DragThreshold)
        {
            (pointer.Moved, pointer.DragFrame) = (true, FrameNumber);
            pointer.Drag = Handler<IDrag>(pointer.Pressed);
            pointer.Delta = at - pointer.Start;
            TellDrag(pointer, d => d.OnDragBegin(pointer));
        }
        if (pointer.Moved) TellDrag(pointer, d => d.OnDrag(pointer));
    }

    public void PointerUp(Vector2 at, int id = 0)
    {
        PointerMove(at, id);
        var pointer = Of(id);
        (pointer.IsDown, pointer.UpFrame) = (false, FrameNumber);
        var under = Touched(at);
        var clicked = pointer is { Drag: null, Reach: Reach.All } && Handler<IClick>(under) == Handler<IClick>(pointer.Pressed);
        if (pointer.Drag is not null || Handler<IClick>(pointer.Pressed) is not null)
        {
            if (Time - lastRelease >= Calm) lastCalmTouch = Time;
            LastTouch = Time;
        }
        lastRelease = Time;
        LetGo(pointer, under);
        if (clicked)
        {
            foreach (var aside in Asides(under)) Guard(aside as Component, () => aside.OnTouched());
            var before = (Changes, routines.Count);
            Tell<IClick>(under, h => h.OnClick(pointer));
            if (before != (Changes, routines.Count)) LastTap = (at, Time);
        }
        if (id == 0)
        {
            Hover(pointer);
            return;
        }
        Hover(pointer, null);
        pointers.Remove(id);
    }

    // What went away on its way is dropped on nothing.
    static void LetGo(Pointer pointer, Node? over = null)
    {
        Tell<IRelease>(pointer.Pressed, h => h.OnRelease(pointer));
        if (pointer.Dragged is { Shown: true } dragged) Tell<IDrop>(over, h => h.OnDrop(dragged, pointer));
        TellDrag(pointer, d => d.OnDragEnd(pointer));
        (pointer.Drag, pointer.Pressed) = (null, null);
    }

    /// <summary>Takes everything out of the fingers that are down, but not what they take up just now to drag it. Until they come down anew they touch nothing.</summary>
    public void FreeHands()
    {
        foreach (var pointer in pointers.Values.Where(p => p.IsDown && (Math.Max(p.DownFrame, p.DragFrame) < FrameNumber - 1 || Handler<IDrag>(p.Pressed) is null)).ToArray())
        {
            Tell<IRelease>(pointer.Pressed, h => h.OnRelease(pointer));
            TellDrag(pointer, d => d.OnDragLost(pointer));
            (pointer.Drag, pointer.Pressed, pointer.Reach) = (null, null, Reach.Nothing);
        }
    }

    public void Scroll(Vector2 at, Vector2 wheel)
    {
        PointerMove(at);
        Tell<IScroll>(Touched(at), h => h.OnScroll(Pointer, wheel));
    }

    public void KeyDown(Key key, bool shift = false, bool control = false)
    {
        MakeCurrent();
        if (key == Key.Tab) GoOn(back: shift);
        else if (Focus is { } typing && key != Key.Escape) Guard(typing as Component, () => typing.OnKey(key, shift, control));
        else Guard(null, () => KeyPressed?.Invoke(key));
    }

    public void TypeText(string text)
    {
        MakeCurrent();
        if (Focus is { } typing) Guard(typing as Component, () => typing.OnText(text));
    }

    public void Compose(string text)
    {
        MakeCurrent();
        if (Focus is { } typing) Guard(typing as Component, () => typing.OnComposing(text));
    }

    /// <summary>The mouse left the window, or the finger is up: nothing lies under it any more.</summary>
    public void PointerLeave()
    {
        MakeCurrent();
        if (!Pointer.IsDown) Hover(Pointer, null);
    }

    void Hover(Pointer pointer) => Hover(pointer, (Handler<IHover>(Touched(pointer.Position)) as Component)?.Node);

    static void Hover(Pointer pointer, Node? now)
    {
        var before = pointer.Hovered.Alive() ? pointer.Hovered : null;
        if (now == before) return;
        pointer.Hovered = now;
        foreach (var left in before?.All<IHover>() ?? []) Guard(left as Component, () => left.OnExit(pointer));
        foreach (var entered in now?.All<IHover>() ?? []) Guard(entered as Component, () => entered.OnEnter(pointer));
    }

    /// <summary>The topmost node at this point that can be touched.</summary>
    public Node? Touched(Vector2 at) => Touched(Root, at);

    /// <summary>The same among what is on this node.</summary>
    public static Node? Touched(Node node, Vector2 at)
    {
        if (!node.Shown || !node.Touchable) return null;
        if (node.Get<Mask>() is { Enabled: true } && !Inside(node, at)) return null;
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (Touched(node.Children[i], at) is { } found) return found;
        foreach (var component in node.Components)
            if (component is Visual { Enabled: true, Touchable: true } visual && visual.Covers(node.FromWorld(at))) return node;
        return null;
    }

    static bool Inside(Node node, Vector2 at)
    {
        var point = node.FromWorld(at) - node.Corner;
        return point.X >= 0 && point.Y >= 0 && point.X <= node.Width && point.Y <= node.Height;
    }

    static bool IsAt(Node? node, Node wanted)
    {
        for (; node is not null; node = node.Parent)
            if (node == wanted) return true;
        return false;
    }

    static IEnumerable<IAside> Asides(Node? node)
    {
        for (; node is not null; node = node.Parent)
            if (node.All<IAside>().ToArray() is { Length: > 0 } found) return found.Where(a => a is Component { Live: true });
        return [];
    }

    static T? Handler<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
            foreach (var component in node.Components)
                if (component is T handler && component.Enabled) return handler;
        return null;
    }

    // Every component of that kind on the node hears it, as long as it is shown.
    static void Tell<T>(Node? node, Action<T> tell) where T : class
    {
        if ((Handler<T>(node) as Component)?.Node is not { } handler) return;
        foreach (var component in handler.Components)
            if (component is T able && component.Live) Guard(component, () => tell(able));
    }

    // A dragged thing that was hidden or destroyed on the way hears nothing more.
    static void TellDrag(Pointer pointer, Action<IDrag> tell)
    {
        if (pointer.Drag is Component { Destroyed: false, Node.Shown: true } component) Guard(component, () => tell(pointer.Drag));
    }
}
