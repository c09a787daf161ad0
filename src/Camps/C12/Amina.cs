namespace Kestova.Camps;

/// <summary>Pip's pen friend from Kenya. She wears yellow wherever she comes.</summary>
static class Amina
{
    public const string Head = "👧🏿";

    public static Node Friend(float x, Pose pose = Pose.Stand, float size = 1.1f, float y = Ground, Sprite? holds = null) => Dress(Kit.Friend(Head, x, pose, size, y, holds));

    /// <summary>Gives her clothes to whoever plays her in this scene.</summary>
    public static Node WithAmina(this Node scene)
    {
        foreach (var actor in scene.AllBelow<Actor>().Where(a => a.Who == Head).ToArray()) Dress(actor.Node);
        return scene;
    }

    static Node Dress(Node who) => who.Dressed(shirt: "#FFC93C", trousers: "#FF8A3D");
}
