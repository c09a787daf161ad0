namespace Kestova.App;

/// <summary>A row of levels that comes to rest on one of them, which stands out. Its node's children are the levels.</summary>
public sealed class @swipe : SnapStrip
{
    /// <summary>From the middle of one level to that of the next.</summary>
    public float distance = 300;

    /// <summary>Where the row stands, from 0 at the first level to 1 at the last. A single one stands at 0.</summary>
    public float scroll_pos => Length > 1 ? Place / (Length - 1) : 0;

    public int btnNumber => Target;

    protected override Vector2 Way => new(-1 / distance, 0);
    protected override int Length => Node.Children.Count;

    protected override void OnShown() => Arrange();

    public void WhichBtnClicked(Button btn) => GoTo(btn.Node.Index);

    protected override void Arrange()
    {
        for (var i = 0; i < Length; i++)
        {
            Node[i].Position = new((i - Place) * distance, 0);
            Node[i].Zoom = 1 - .2f * Math.Min(1, MathF.Abs(i - Place));
        }
    }
}

/// <summary>A box that is as high as its text needs, line by line.</summary>
public sealed class HeightFitterToLabel : Component
{
    const float Line = 30, Lowest = 60;

    string text = "";

    public Label label = null!;

    protected override void OnShown() => Fit();

    protected override void OnFrame()
    {
        if (label.Text != text) Fit();
    }

    void Fit()
    {
        text = label.Text;
        var lines = text == "" ? 0 : MathF.Round((text.Count(c => c == '\n') + 1) * label.Measure(label.Node.Width).Y / label.Measure().Y);
        Node.Size = Node.Size with { Y = Math.Max(lines * Line, Lowest) };
    }
}

/// <summary>Takes what is dropped on it to its own place.</summary>
public sealed class ItemSlot : Component, IDrop
{
    public void OnDrop(Node dropped, Pointer pointer) => dropped.Position = Node.Position;
}
