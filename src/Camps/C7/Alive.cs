namespace Kestova.Camps;

/// <summary>Things that have a face in this camp's stories.</summary>
static class Alive
{
    /// <summary>Two eyes and a smile, for a thing that is so many units wide.</summary>
    public static Node Face(float x, float y, float size) => Group("face", x, y, 0, 0,
        Eye(-size * .14f, size * .23f),
        Eye(size * .14f, size * .23f),
        Flat("mouth", 0, -size * .236f, size * .26f, size * .11f, "#4A3B4F", size * .055f),
        Flat("tongue", 0, -size * .262f, size * .14f, size * .05f, "#FF8FA8", size * .025f));

    static Node Eye(float x, float size) => Pill("eye", x, 0, size, size * 1.08f, Color.White,
        Pill("pupil", size * .07f, -size * .07f, size * .5f, size * .56f, "#24406B"));
}
