using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Pages side by side, of which one fills the view.</summary>
public sealed class PageScroller : SnapStrip
{
    /// <summary>What part of a page a finger must pass to turn it.</summary>
    public float _minDeltaDrag = .1f;
    public float _snapDuration = .3f;

    /// <summary>The strip on which the pages lie.</summary>
    public Node Content = null!;

    public event Action<int, int>? OnPageChangeStarted, OnPageChangeEnded;

    int current;

    protected override Vector2 Way => new(-1 / Node.Width, 0);

    protected override int Length => Content.Children.Count;

    public void ScrollToPage(int page) => GoTo(page, _snapDuration);

    public void ToFirst()
    {
        current = 0;
        JumpTo(0);
    }

    protected override void Begin(int from, int to) => OnPageChangeStarted?.Invoke(from, to);

    protected override void Reach()
    {
        if (current == Target) return;
        var from = current;
        current = Target;
        OnPageChangeEnded?.Invoke(from, current);
    }

    // One page at a time, counted from the one on which the finger set out.
    protected override int Choose(float now, float speed) =>
        now > current + _minDeltaDrag ? current + 1 : now < current - _minDeltaDrag ? current - 1 : current;

    protected override void Arrange()
    {
        for (var i = 0; i < Content.Children.Count; i++) Content.Children[i].Position = new((i - Place) * Node.Width, 0);
    }
}

/// <summary>Pages to swipe through, perhaps with a row of dots.</summary>
public sealed class PageSlider : Component
{
    readonly List<Shape> dots = [];

    public PageScroller _scroller = null!;
    public Node? _dotsIndicator;

    /// <summary>Tells which page has come to rest.</summary>
    public event Action<Node>? OnPageChanged;

    public static Node Build(PageSlider slider, string name, float x, float y, float width, float height)
    {
        slider._scroller = new PageScroller { Content = new Node("Content").Fill() };
        slider._dotsIndicator = Group("dots", 0, -height / 2 - 40, width, 30, new Row { Spacing = new(16, 0) });
        return Group(name, x, y, width, height, slider,
            Group("view", 0, 0, width, height, new Shape { Color = Color.Clear }, new Mask(), slider._scroller, slider._scroller.Content), slider._dotsIndicator);
    }

    protected override void OnCreated() => _scroller.OnPageChangeEnded += (_, to) =>
    {
        ShowDot(to);
        OnPageChanged?.Invoke(_scroller.Content[to]);
    };

    public void AddPage(Node content)
    {
        content.Name = $"Page_{_scroller.Content.Children.Count}";
        _scroller.Content.Add(content.Fill()).Position = new(_scroller.Content.Children.Count * _scroller.Node.Width, 0);
        if (_scroller.Content.Children.Count == 1) _scroller.ToFirst();
        if (_dotsIndicator is null) return;
        var dot = Pill("dot", 0, 0, 22, 22, Color.White);
        dots.Add(dot.Get<Shape>()!);
        _dotsIndicator.Add(dot);
        _dotsIndicator.Active = dots.Count > 1;
        ShowDot(_scroller.Target);
    }

    public void Clear()
    {
        _scroller.Content.DestroyChildren();
        _scroller.ToFirst();
        _dotsIndicator?.DestroyChildren();
        dots.Clear();
    }

    void ShowDot(int page)
    {
        for (var i = 0; i < dots.Count; i++) dots[i].Color = i == page ? Color.Orange : Color.White;
    }
}
