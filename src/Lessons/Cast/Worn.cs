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
