namespace Kestova.Lessons;

/// <summary>What a right answer changes: as soon as its node shows, something else does, too, perhaps in the place of what was there before.</summary>
public sealed class Follows : Component
{
    public Node? then, before;

    protected override void OnShown()
    {
        before?.Hide();
        then?.Show();
    }
}
