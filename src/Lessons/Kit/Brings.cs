namespace Kestova.Lessons;

/// <summary>As long as it shows, something else does, too.</summary>
public sealed class Brings : Component
{
    public Node? what;

    protected override void OnShown() => what?.Show();

    protected override void OnHidden() => what?.Hide();
}
