/*
 * Keeps a row of dots in step with pages that its owner counts. Add copies the template and
 * numbers the copy, a press sends that number on through OnDotPressed, and ChangeActiveDot moves
 * the light. A press by itself lights nothing: the owner must answer it with ChangeActiveDot.
 */
namespace Kestova.App;

/// <summary>A dot for each page; the one of the page that shows is lit.</summary>
public sealed class PageDotsIndicator : Component
{
    readonly List<PageDot> _dots = [];

    /// <summary>What each dot is copied from.</summary>
    public PageDot template = RoundDot.Build();

    public Signal<int> OnDotPressed { get; set; } = [];

    [NotStored]
    public bool IsVisible
    {
        get => Node.Active;
        set => Node.Active = value;
    }

    public void Add()
    {
        var dot = template.Node.Copy(Node).Get<PageDot>()!;
        dot.Index = _dots.Count;
        // Binds to the signal that OnDotPressed holds now; one set later isn't reached by dots
        // already made.
        dot.OnPressed.Add(OnDotPressed.Invoke);
        dot.ChangeActiveState(dot.Index == 0);
        _dots.Add(dot);
    }

    public void Clear()
    {
        foreach (var dot in _dots) dot.Node.Destroy();
        // The next dot counts from 0 again and so is lit.
        _dots.Clear();
    }

    public void ChangeActiveDot(int fromIndex, int toIndex)
    {
        // An index without a dot is passed over: from -1 to 2 just lights the third.
        _dots.ElementAtOrDefault(fromIndex)?.ChangeActiveState(false);
        _dots.ElementAtOrDefault(toIndex)?.ChangeActiveState(true);
    }

    sealed class RoundDot : PageDot
    {
        public static PageDot Build() => Make.Pill("dot", 0, 0, 22, 22, Color.White, new RoundDot()).Get<PageDot>()!;

        public override void ChangeActiveState(bool active)
        {
            // The base sets IsActive and tells the listeners before the color changes.
            base.ChangeActiveState(active);
            Node.Get<Shape>()!.Color = active ? Color.Orange : Color.White;
        }
    }
}

public class PageDot : Component
{
    public Signal<bool> OnActiveStateChanged { get; set; } = [];
    public Signal<int> OnPressed { get; set; } = [];

    [NotStored]
    public bool IsActive { get; private set; }

    [NotStored]
    public int Index { get; set; }

    /// <summary>
    /// Goes by Index, so that must be set before the start, as Add does.
    /// </summary>
    protected override void OnStart() => ChangeActiveState(Index == 0);

    public virtual void ChangeActiveState(bool active)
    {
        IsActive = active;
        OnActiveStateChanged.Invoke(active);
    }

    public void Press() => OnPressed.Invoke(Index);
}
