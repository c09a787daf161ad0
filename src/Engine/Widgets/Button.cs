namespace Kestova.Engine;

/// <summary>Can be tapped, and answers the finger at once: it sinks, and lights up under the mouse.</summary>
public class Button : Component, IPress, IRelease, IClick, IHover
{
    /// <summary>Off: it takes the touch and does nothing.</summary>
    public bool Interactable { get; set; } = true;

    public Signal Clicked { get; set; } = [];
    public Signal Pressed { get; set; } = [];
    public Signal Released { get; set; } = [];

    /// <summary>Played with every tap.</summary>
    public Clip? Sound;

    bool isHeld;

    /// <summary>Keeps it down, or lets it come up again.</summary>
    public void Hold(bool down)
    {
        isHeld = down;
        Sink(down);
    }

    void Sink(bool down) => Count(Node.Sink, down ? 1 : 0, down ? .05f : .12f, sink => Node.Sink = sink);

    public void OnPress(Pointer pointer)
    {
        if (!Interactable) return;
        Sink(true);
        Pressed.Invoke();
    }

    public void OnRelease(Pointer pointer)
    {
        Sink(isHeld);
        if (Interactable) Released.Invoke();
    }

    public virtual void OnClick(Pointer pointer)
    {
        if (!Interactable) return;
        World.Play(Sound);
        Clicked.Invoke();
    }

    public void OnEnter(Pointer pointer) => Glow(Interactable);

    public void OnExit(Pointer pointer) => Glow(false);

    // A clear shape only takes touches; the light would show its corners.
    void Glow(bool on)
    {
        if (Node.Get<Shape>() is { Color.A: > 0 } shape) shape.Glow = on;
    }

    protected override void OnHidden()
    {
        isHeld = false;
        Node.Sink = 0;
        Glow(false);
    }
}
