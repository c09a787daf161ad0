namespace Kestova.Lessons;

/// <summary>As long as all of these show, something else does, too.</summary>
public sealed class WithAll : Component
{
    public Node[] shown = [];
    public Node? then;

    protected override void OnFrame() => then!.Active = shown.All(one => one.Active);
}
