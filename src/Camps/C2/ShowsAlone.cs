namespace Kestova.Camps;

/// <summary>When this shows, a page takes the place of all others beside it, and whoever stands before them puts on another hat.</summary>
public sealed class ShowsAlone : Component
{
    public Node Page = null!;
    public Actor? Guest;
    public Sprite? Wears;

    protected override void OnShown()
    {
        Guest?.Wears = Wears;
        foreach (var page in Page.Parent!.Children) page.Active = page == Page;
    }
}
