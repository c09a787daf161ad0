namespace Kestova.Lessons;

/// <summary>Who is a little too tall for the place where he stands, or too far aside, is made to fit, so that heads are seen whole.</summary>
static class Headroom
{
    /// <summary>Who would have to be smaller than that is meant to be cut, or comes from above.</summary>
    const float Least = .7f;

    /// <summary>Who is further outside peeps in.</summary>
    const float Aside = .7f;

    /// <summary>So much wider a head is with its ears.</summary>
    const float Ears = 1.25f;

    const float Step = .03f, Whole = .97f;

    internal static Node Arrange(Node scene)
    {
        foreach (var friend in scene.AllBelow<Actor>().Where(f => f.IsUpright && f.Node.Pivot.Y == 0 && !IsFramed(f.Node)).ToArray()) Fit(scene, friend);
        return scene;
    }

    static void Fit(Node scene, Actor friend)
    {
        var (tall, head) = (friend.Node.Scale, Area.OfHead(scene, friend));
        var hidden = MathF.Abs(head.Middle.X) + head.Half.X * Ears - World.Width / 2;
        if (hidden > 0 && hidden < head.Half.X * Aside && friend.Node.Parent is { } place)
            friend.Node.Position -= new Vector2(MathF.CopySign(hidden, head.Middle.X) / (scene.FromWorld(place.FromHere(Vector2.UnitX)) - scene.FromWorld(place.FromHere(default))).X, 0);
        for (var share = 1f; share >= Least; share -= Step)
        {
            friend.Node.Scale = tall * share;
            if (Outlook.Whole.Shown(Area.OfHead(scene, friend)) > Whole) return;
        }
        friend.Node.Scale = tall;
    }

    // Pictures in frames and windows have their own edges.
    static bool IsFramed(Node node) => node.Get<Mask>() is not null || node.Get<Meant>() is not null || node.Parent is { } above && IsFramed(above);
}
