namespace Kestova.Camps;

/// <summary>A whole page in a golden frame. Who answers its question sees what happens next: it is called "right".</summary>
static class LivingPicture
{
    public static Node Framed(float x, float y, float size, Node now, Node then) => Group("picture", x, y, 0, 0,
        Scenic.Box(0, 0, World.Width * size + 66, World.Height * size + 66, 26, "#FFD56A", "#D99A2B"),
        Inside("now", size, now),
        Later(Inside("right", size, then)));

    static Node Inside(string name, float size, Node page) => Group(name, 0, 0, World.Width, World.Height, new Mask { Radius = 30 }, page).Sized(size);
}
