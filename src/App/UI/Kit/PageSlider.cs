/*
 * Ties a swiped strip of pages to what lies on them and to the dots. The scroller reports page
 * numbers when a change begins and ends; the slider looks them up in its list and passes the news
 * through PageContainer to PageView, whose signals tell the content. List, strip and dots must
 * therefore keep the same order. Build comes first, then AddPage for each page; Clear makes room
 * for new ones.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Pages to swipe through, perhaps with a row of dots.</summary>
public sealed class PageSlider : Component
{
    readonly List<PageContainer> _pages = [];

    public PageDotsIndicator? _dotsIndicator;

    /// <summary>Tells which page has come to rest.</summary>
    public event Action<PageContainer>? OnPageChanged;

    public PageScroller _scroller => Node.Below<PageScroller>()!;

    public Node Build(string name, float x, float y, float width, float height)
    {
        // Row lines the pages up from the left edge, and the scroller takes the number of children
        // as its length, so nothing but pages may lie in here.
        var pages = new Node("Content") { Pivot = new(0, .5f), AnchorMax = new(0, 1), AnchorMin = Vector2.Zero, Size = Vector2.Zero, With = { new Row { Spacing = Vector2.Zero, Align = Align.Left, FitWidth = true } } };
        _dotsIndicator = new PageDotsIndicator();
        return Group(name, x, y, width, height, this,
            Group("view", 0, 0, width, height, new Shape { Color = Color.Clear }, new Mask(), new PageScroller { Content = pages }, pages),
            Group("dots", 0, -height / 2 - 40, width, 30, _dotsIndicator, new Row { Spacing = new(16, 0) }));
    }

    protected override void OnCreated()
    {
        // Both numbers index the list directly, so each page on the strip must be in it, too.
        _scroller.OnPageChangeStarted += (from, to) =>
        {
            _pages[from].ChangingToInactiveState();
            _pages[to].ChangingToActiveState();
        };
        _scroller.OnPageChangeEnded += (from, to) =>
        {
            _pages[from].ChangeActiveState(false);
            _pages[to].ChangeActiveState(true);
            _dotsIndicator?.ChangeActiveDot(from, to);
            OnPageChanged?.Invoke(_pages[to]);
        };
    }

    /// <summary>A page around this content, behind the others.</summary>
    public void AddPage(Node content)
    {
        var page = new PageContainer();
        _scroller.Content.Add(new Node($"Page_{_pages.Count}") { Size = _scroller.Rect.Extent, With = { page } });
        page.AssignContent(content);
        AddPage(page);
        // The scroller stands on page 0 from the start and reports only changes, so the first page
        // hears of its turn here.
        if (_pages.Count == 1)
        {
            page.ChangingToActiveState();
            page.ChangeActiveState(true);
        }
        if (_dotsIndicator is null) return;
        _dotsIndicator.Add();
        _dotsIndicator.IsVisible = _pages.Count > 1;
    }

    /// <summary>Takes in a page that already lies on the strip.</summary>
    public void AddPage(PageContainer page) => _pages.Add(page);

    public void Clear()
    {
        foreach (var page in _pages) page.Node.Destroy();
        _pages.Clear();
        // Sets the scroller back without an event, which would look up pages that are gone from
        // the list.
        _scroller.ToFirst();
        _dotsIndicator?.Clear();
    }
}

/// <summary>A place on the strip, as large as the view.</summary>
public sealed class PageContainer : Component
{
    /// <summary>
    /// Null until AssignContent has run; up to then the calls below do nothing.
    /// </summary>
    public PageView? _page;

    /// <summary>Lays it over the whole page; none gives an empty one.</summary>
    public void AssignContent(Node? content)
    {
        content ??= new Node("Content");
        Node.Add(content.Fill()).Zoom = 1;
        _page = content.Need<PageView>();
    }

    public void ChangingToActiveState() => _page?.ChangingToActiveState();
    public void ChangingToInactiveState() => _page?.ChangingToInactiveState();
    public void ChangeActiveState(bool active) => _page?.ChangeActiveState(active);
}

/// <summary>Tells what is on a page when it comes and goes.</summary>
public sealed class PageView : Component
{
    /// <summary>
    /// In a swipe the two changing signals come as it begins, OnActiveStateChanged once the strip
    /// rests: false for the old page, then true for the new one.
    /// </summary>
    public Signal OnChangingToActiveState { get; set; } = [];
    public Signal OnChangingToInactiveState { get; set; } = [];
    public Signal<bool> OnActiveStateChanged { get; set; } = [];

    public void ChangingToActiveState() => OnChangingToActiveState.Invoke();
    public void ChangingToInactiveState() => OnChangingToInactiveState.Invoke();
    public void ChangeActiveState(bool active) => OnActiveStateChanged.Invoke(active);
}
