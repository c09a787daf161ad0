namespace Kestova.Lessons;

/// <summary>Shows in the place of something else.</summary>
public sealed class Instead : Component
{
    public Node? of;

    protected override void OnShown() => of?.Hide();

    protected override void OnHidden() => of?.Show();
}
