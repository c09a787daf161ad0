namespace Kestova.Camps;

static class Choices
{
    /// <summary>An answer that stands on the ground of its page, and what is there when it's found.</summary>
    public static Node Standing(string name, Sprite picture, float x, float size, params IEnumerable<IPiece?> found) =>
        Spot(name, x, Ground + size * .46f, size, size, Pic(picture, x, Ground + size * .46f, size), found);
}
