namespace Kestova.Lessons;

/// <summary>Is seen only while these lines are told.</summary>
public sealed class WithLines : Component
{
    public int From, To = int.MaxValue;

    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    void Turn() => Node.Opacity = Node.Above<IntroPart>()!.sectionNo is var line && line >= From && line <= To ? 1 : 0;
}
