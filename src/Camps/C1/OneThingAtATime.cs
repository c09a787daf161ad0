namespace Kestova.Camps;

/// <summary>The thing that is asked for lies in front. The next one waits beside it, or the last one stays there.</summary>
public sealed class OneThingAtATime : Component
{
    public Node[] things = [];

    public bool keepsLast;

    protected override void OnFrame()
    {
        var now = Node.Above<IntroPart>()!.sectionNo;
        if (keepsLast) now = Math.Min(now, things.Length - 1);
        var beside = keepsLast ? now - 1 : now + 1;
        foreach (var (i, thing) in things.Index())
        {
            thing.Active = i == now || i == beside;
            thing.LocalPosition = i == now ? new(90, 205) : new(700, 70);
            thing.Scale = Vector2.One * (i == now ? 1 : .5f);
        }
    }
}
