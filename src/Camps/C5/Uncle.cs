namespace Kestova.Camps;

/// <summary>Mei's uncle, and what he and others have on their faces.</summary>
static class Uncle
{
    public const string Name = "🧔🏻‍♂️";

    public static Node Stands(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null) => Friend(Name, x, pose, 1.2f * size, holds: holds).Dressed(shoes: "#8A5A3C");

    /// <summary>Lays something over a face: y counts from the middle of the head, and both are measured in heads.</summary>
    public static Node OnFace(this Node who, Node thing, float y, float size)
    {
        // The head's middle, as a share of the whole figure, and its size.
        const float middle = .73f, head = .524f;
        thing.Position = new(0, (middle - .5f - y * head) * who.Height);
        thing.Size = new(size * head * who.Height, size * head * who.Height);
        who.Add(thing);
        return who;
    }

    public static Node WithGlasses(this Node who) => who.OnFace(Pic("round glasses", 0, 0, 0), .045f, .66f);
}
