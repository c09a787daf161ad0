namespace Kestova.Lessons;

/// <summary>Lies on a card. What is behind it is seen when the card has gone.</summary>
public sealed class Uncovers : Component
{
    public required Node Behind;

    protected override void OnShown() => Behind.Hide();

    protected override void OnHidden() => Behind.Show();
}

/// <summary>A hole as large as the card that hung before it, which grows until what is behind fills the stage.</summary>
public sealed class Widens : Component
{
    (Vector2 At, Vector2 Size) first;

    protected override void OnCreated() => first = (Node.Position, Node.Size);

    protected override void OnShown() => Count(0, 1, .8f, far =>
    {
        (Node.Position, Node.Size) = (first.At * (1 - far), Vector2.Lerp(first.Size, new(World.Width, World.Height), far));
        Node[0].Position = -Node.Position;
    });
}
