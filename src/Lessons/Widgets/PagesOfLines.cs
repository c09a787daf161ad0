namespace Kestova.Lessons;

/// <summary>Of its node's children the one shows that belongs to the present line. The last one stays.</summary>
public sealed class PagesOfLines : Component
{
    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    void Turn() => Node.Children.ShowOnly(Math.Min(Node.Above<IntroPart>()!.sectionNo, Node.Children.Count - 1));
}
