namespace Kestova.App;

/// <summary>Pages side by side, of which one fills the view.</summary>
public sealed class PageScroller : SnapStrip
{
    int _currentPage;
    float start;

    /// <summary>What part of a page a finger must pass to turn it.</summary>
    public float _minDeltaDrag = .1f;
    public float _snapDuration = .3f;

    /// <summary>A page change has just begun, and no other can. Whoever sets it in every frame holds the page.</summary>
    [NotStored]
    public bool _isScrolling;

    /// <summary>Tell the page that goes and the one that comes.</summary>
    public event Action<int, int>? OnPageChangeStarted, OnPageChangeEnded;

    /// <summary>The view, and in it the strip on which the pages lie.</summary>
    public Node Rect => Node;
    public Node Content = null!;

    protected override Vector2 Way => new(-1 / Node.Width, 0);
    protected override int Length => Content.Children.Count;
    protected override float Seconds => _snapDuration;
    protected override Func<float, float> Pace => Ease.Linear;
    protected override bool Interactable => !_isScrolling;

    /// <summary>The steps from the first page to the last.</summary>
    public int GetPageCount() => Math.Max(0, Length - 1);

    public void ScrollToPage(int page)
    {
        if (_isScrolling) return;
        _isScrolling = true;
        GoTo(page);
    }

    /// <summary>Stands on the first page again and tells nobody, for pages that are all new.</summary>
    public void ToFirst()
    {
        _currentPage = 0;
        JumpTo(0);
    }

    // Whoever comes back begins with the first page. A change that was cut off by hiding is told first.
    protected override void OnShown()
    {
        Reach();
        if (_currentPage == 0) return;
        Begin(_currentPage, 0);
        JumpTo(0);
        Reach();
    }

    protected override void Begin(int from, int to) => OnPageChangeStarted?.Invoke(from, to);

    protected override void Reach()
    {
        if (_currentPage == Target) return;
        var from = _currentPage;
        _currentPage = Target;
        OnPageChangeEnded?.Invoke(from, _currentPage);
    }

    public override void StartDragging()
    {
        base.StartDragging();
        start = Place;
    }

    // One page at a time, counted from the one on which the finger set out.
    protected override int Choose() =>
        Place > Math.Max(start, _currentPage + _minDeltaDrag) ? _currentPage + 1
        : Place <= start && Place < _currentPage - _minDeltaDrag ? _currentPage - 1
        : _currentPage;

    protected override void Arrange()
    {
        _isScrolling = false;
        Content.Position = new(-Place * Node.Width, 0);
    }
}
