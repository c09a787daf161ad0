namespace Kestova.Lessons;

/// <summary>Lies on a friend's face and turns round with it.</summary>
public sealed class Worn : Component
{
    public bool IsRight;

    protected override void OnFrame()
    {
        if (Node.Parent?.Get<Actor>() is not { } friend || friend.FacesRight == IsRight) return;
        IsRight = friend.FacesRight;
        (Node.LocalPosition, Node.Scale) = (Node.LocalPosition * new Vector2(-1, 1), Node.Scale * new Vector2(-1, 1));
    }
}

/// <summary>What is in it goes with a friend's head wherever that leans. Its middle is the chin.</summary>
public sealed class OnHead : Component
{
    protected override void OnShown() => Follow();

    protected override void OnFrame() => Follow();

    void Follow()
    {
        if (Node.Parent?.Get<Actor>() is not { } friend) return;
        (Node.Position, Node.Angle) = friend.HeadNow;
        Node.Scale = new(friend.FacesRight ? -1 : 1, 1);
    }
}
