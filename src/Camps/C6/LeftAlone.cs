namespace Kestova.Camps;

/// <summary>Shows only while none of its neighbours does.</summary>
public sealed class LeftAlone : Component
{
    protected override void OnFrame() => Node.Opacity = Node.Parent!.Children.Any(other => other != Node && other.Active) ? 0 : 1;
}
