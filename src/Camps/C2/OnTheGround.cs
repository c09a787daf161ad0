namespace Kestova.Camps;

/// <summary>Whoever stands on a question's page, and whatever lies there to be found.</summary>
static class OnTheGround
{
    public static Node Who(string who, float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, NearFeet, holds);

    /// <summary>The middle of a page, from so much nearer.</summary>
    public static Node FromNear(Node page, float zoom = 1.5f) =>
        new Node("page") { With = { Group("near", -60 * zoom, 120 * zoom, World.Width, World.Height, page).Sized(zoom) } }.Fill();
}
