namespace Kestova.Camps;

/// <summary>Mei's uncle, and what he and others have on their faces.</summary>
static class Uncle
{
    public const string Name = "🧔🏻‍♂️";

    public static Node Stands(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null) => Friend(Name, x, pose, 1.2f * size, holds: holds).Dressed(shoes: "#8A5A3C");

    public static Node WithGlasses(this Node who) => who.Behind(Pic("round glasses", 0, 0, 0), .045f, .66f);
}
