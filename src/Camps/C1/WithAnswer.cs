namespace Kestova.Camps;

/// <summary>Is seen from so many right answers on, or only until then. So foam rises, and mud vanishes.</summary>
public sealed class WithAnswer : Component
{
    public int Answer;
    public bool Leaves;

    protected override void OnFrame() => Node.Opacity = Node.Above<QuizPart>()!._score / 100 >= Answer != Leaves ? 1 : 0;
}

static class OwnGrowth
{
    /// <summary>Where a scene has something of its own that grows, nothing else does.</summary>
    public static Node GrowsAlone(this Node scene)
    {
        scene["growing"].Destroy();
        return scene;
    }
}
