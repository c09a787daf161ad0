namespace Kestova.Engine;

/// <summary>Shows part of something larger, moved by finger or wheel. Its node needs a <see cref="Mask"/>; what it moves is <see cref="Content"/>.</summary>
public class ScrollView : Component, IDrag, IScroll, IPress
{
    Vector2 speed;
    bool held;

    public Node? Content;
    public bool Horizontal, Vertical = true;

    /// <summary>Where it stands, 0 to 1: x from the left, y from the bottom, so that 1 is the top.</summary>
    public Signal<Vector2> Moved { get; set; } = [];

    public Signal DragBegan { get; set; } = [];
    public Signal DragEnded { get; set; } = [];

    // It begins at its top left and grows from there, also when a list is filled later.
    protected override void OnCreated()
    {
        if (Content is null) return;
        Content.Pivot = new(0, 1);
        Content.LocalPosition = Node.Corner + new Vector2(0, Node.Height);
    }

    Vector2 Slack => Content is null ? Vector2.Zero : Vector2.Max(Vector2.Zero, Content.Extent - Node.Extent);

    /// <summary>The content's lower left corner, seen from the view's; from minus the slack to zero.</summary>
    Vector2 Offset
    {
        get => Content!.LocalPosition + Content.Corner - Node.Corner;
        set
        {
            if (Content is null || value == Offset) return;
            Content.LocalPosition = value - Content.Corner + Node.Corner;
            Moved.Invoke(Position);
        }
    }

    public Vector2 Position
    {
        get
        {
            if (Content is null) return Vector2.One;
            var (offset, slack) = (Offset, Slack);
            return new(slack.X > 0 ? -offset.X / slack.X : 0, slack.Y > 0 ? -offset.Y / slack.Y : 1);
        }
        set => Offset = Rest(-value * Slack);
    }

    // Content smaller than the view stays at its top left.
    Vector2 Rest(Vector2 offset)
    {
        var slack = Slack;
        return new(
            slack.X > 0 ? Math.Clamp(offset.X, -slack.X, 0) : 0,
            slack.Y > 0 ? Math.Clamp(offset.Y, -slack.Y, 0) : Node.Height - (Content?.Height ?? 0));
    }

    Vector2 Way(Vector2 delta) => new(Horizontal ? delta.X : 0, Vertical ? delta.Y : 0);

    public void OnPress(Pointer pointer) => speed = Vector2.Zero;

    public void OnDragBegin(Pointer pointer)
    {
        held = true;
        DragBegan.Invoke();
    }

    public void OnDrag(Pointer pointer)
    {
        if (Content is null) return;
        var wanted = Offset + Way(pointer.Delta);
        // Past the end it follows with a third of the finger's way.
        Offset = Vector2.Lerp(wanted, Rest(wanted), .67f);
        speed = Vector2.Lerp(speed, Way(pointer.Delta), .5f);
    }

    public void OnDragEnd(Pointer pointer)
    {
        held = false;
        DragEnded.Invoke();
    }

    protected override void OnHidden() => held = false;

    public void OnScroll(Pointer pointer, Vector2 wheel)
    {
        if (Content is null) return;
        var way = Vertical ? new Vector2(0, -wheel.Y) : new Vector2(wheel.Y + wheel.X, 0);
        Offset = Rest(Offset + way * 90);
    }

    protected override void OnFrame()
    {
        if (held || Content is null) return;
        if (speed.LengthSquared() > .1f) Offset += speed;
        speed *= .93f;
        var rest = Rest(Offset);
        if (rest != Offset) Offset = (rest - Offset).LengthSquared() < .3f ? rest : Vector2.Lerp(Offset, rest, .25f);
    }

    public void ToTop() => Position = new(0, 1);
}
