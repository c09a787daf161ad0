namespace Kestova.App;

/// <summary>A card on the strip, and what a tap on it does.</summary>
public sealed record ShareCarouselData(Sprite sprite, Action Clicked);

/// <summary>Cards to swipe through: the one in the middle is the largest.</summary>
public sealed class ShareCarouselView : SnapStrip
{
    // How far the next card stands from the middle, where the strip counts from 0 to 1.
    const float Step = .25f;

    readonly List<ShareCarouselCell> cells = [];

    /// <summary>The card on which the strip rests.</summary>
    public int ActiveIndex => Target;

    protected override Vector2 Way => new(-1 / (Step * Node.Width), 0);
    protected override int Length => cells.Count;

    public void Setup(IEnumerable<ShareCarouselData> items, Vector2 size)
    {
        foreach (var cell in cells) cell.Node.Destroy();
        cells.Clear();
        foreach (var data in items)
        {
            var cell = new ShareCarouselCell();
            Node.Add(cell.Build(size));
            cell.Refresh(data);
            cells.Add(cell);
        }
        // Cards on both sides invite a finger.
        JumpTo(cells.Count / 2);
    }

    public void Select(int index) => GoTo(index);

    protected override void Arrange()
    {
        for (var i = 0; i < cells.Count; i++) cells[i].UpdatePosition(.5f + (i - Place) * Step, Node.Width);
        cells.ElementAtOrDefault((int)MathF.Round(Place))?.Node.ToFront();
    }
}

public sealed class ShareCarouselCell : Component
{
    readonly Picture _image = new() { Touchable = false };
    readonly Button _button = new();
    ShareCarouselData? _data;

    public Node Build(Vector2 size)
    {
        _button.Clicked.Add(OnClick);
        return new("cell") { Size = size, With = { new Shape { Radius = 40, Shadow = 14 }, this, _button, Ui.Rounded("image", _image, 30).Fill(14) } };
    }

    public void Refresh(ShareCarouselData data) => _image.Sprite = (_data = data).sprite;

    /// <summary>Its place along the strip: the middle is ½, and beyond 0 and 1 it isn't seen.</summary>
    public void UpdatePosition(float position, float width)
    {
        Node.Active = position is > -.1f and < 1.1f;
        Node.Position = new((position - .5f) * width, 0);
        Node.Zoom = Math.Max(.4f, .5f + 2 * position * (1 - position));
    }

    void OnClick() => _data?.Clicked();
}
