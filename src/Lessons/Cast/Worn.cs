namespace Kestova.Lessons;

/// <summary>Lies on a friend's face, and changes its side when the friend turns round.</summary>
public sealed class Worn : Component
{
    public bool IsRight;

    protected override void OnFrame()
    {
        if (Node.Parent?.Get<Actor>() is not { } friend || friend.FacesRight == IsRight) return;
        IsRight = friend.FacesRight;
        Node.LocalPosition *= new Vector2(-1, 1);
    }
}
