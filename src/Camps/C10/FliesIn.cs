namespace Kestova.Camps;

/// <summary>A pose on the way, given by a node, and how long the move away from it takes.</summary>
public sealed class Target
{
    public Node? target;
    public float duration;
}

/// <summary>Whenever it is shown it comes from pose to pose, and at last to its own place, size and colour.</summary>
public abstract class FliesIn : Component
{
    public Target[] targets = [];

    protected override void OnShown() => Run(Animate());

    protected virtual void Arrived() { }

    public Steps Animate()
    {
        if (targets.Length > 0)
        {
            var (place, size, opacity) = (Node.LocalPosition, Node.Scale, Node.Opacity);
            var first = targets[0].target!;
            (Node.LocalPosition, Node.Scale, Node.Opacity) = (first.LocalPosition, first.Scale, first.Opacity);
            foreach (var (from, to) in targets.Zip(targets.Skip(1)))
                yield return Run(Go(to.target!.LocalPosition, to.target.Scale, to.target.Opacity, from.duration));
            yield return Run(Go(place, size, opacity, targets[^1].duration));
        }
        Arrived();
    }

    Steps Go(Vector2 place, Vector2 size, float opacity, float seconds)
    {
        Node.MoveLocalTo(place, seconds);
        Node.ScaleTo(size, seconds);
        Node.FadeTo(opacity, seconds);
        yield return seconds;
    }
}
