namespace Kestova.Engine;

/// <summary>A mouse or a finger. Places are in stage units from the lower left corner.</summary>
public sealed class Pointer
{
    internal Node? Pressed, Hovered;
    internal Vector2 Start;
    internal IDrag? Drag;
    internal bool Moved;
    internal Reach Reach;

    public int Id { get; internal init; }
    public Vector2 Position { get; internal set; }

    /// <summary>How far it has come since the last move.</summary>
    public Vector2 Delta { get; internal set; }

    public bool IsDown { get; internal set; }

    internal long DownFrame = -2, DragFrame = -2, UpFrame = -2;

    /// <summary>Did it go down since the frame before?</summary>
    public bool WentDown => World.Current.FrameNumber - DownFrame <= 1;

    public bool WentUp => World.Current.FrameNumber - UpFrame <= 1;

    /// <summary>Seconds since a finger was lifted last.</summary>
    public double Rested => (World.Current.FrameNumber - UpFrame) * World.Tick;

    /// <summary>What a gesture is dragging now.</summary>
    public Node? Dragged => (Drag as Component)?.Node;
}

// What a component does when it is touched. Each event goes to the nearest node, from the touched one upwards, that has such a component.

public interface IPress { void OnPress(Pointer pointer); }

public interface IRelease { void OnRelease(Pointer pointer); }

public interface IClick { void OnClick(Pointer pointer); }

/// <summary>Answers a tap by the way, as a figure that hops. The button in which it stands hears the tap all the same.</summary>
public interface IAside { void OnTouched(); }

public interface IHover
{
    void OnEnter(Pointer pointer);
    void OnExit(Pointer pointer);
}

public interface IDrag
{
    void OnDragBegin(Pointer pointer);
    void OnDrag(Pointer pointer);
    void OnDragEnd(Pointer pointer);

    /// <summary>It is taken out of the finger's hold before that has let it go.</summary>
    void OnDragLost(Pointer pointer) => OnDragEnd(pointer);
}

/// <summary>Takes what is dropped on it, before the dragged thing hears of its end.</summary>
public interface IDrop { void OnDrop(Node dropped, Pointer pointer); }

public interface IScroll { void OnScroll(Pointer pointer, Vector2 wheel); }

/// <summary>What a finger may do with the thing on which it comes down.</summary>
public enum Reach { Nothing, Drag, All }

/// <summary>Stands above things that can be touched, and may keep a touch from them.</summary>
public interface ITouchGuard { Reach Lets(Pointer pointer, Node touched); }

/// <summary>Gets the keys and the text that are typed.</summary>
public interface ITyping
{
    void OnKey(Key key, bool shift, bool control);
    void OnText(string text);

    /// <summary>What an input method shows before it is settled.</summary>
    void OnComposing(string text);
}

/// <summary>Wants to know when it gets and loses the keys.</summary>
public interface IFocus { void OnFocus(bool has); }

public enum Key { None, Escape, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, A, C, V, X, Space }
