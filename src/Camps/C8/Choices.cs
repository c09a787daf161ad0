namespace Kestova.Camps;

static class Choices
{
    /// <summary>An answer that stands on the ground of its page, and what is there when it's found.</summary>
    public static Node Standing(string name, Sprite picture, float x, float size = 340, params IEnumerable<IPiece?> found)
    {
        var y = Ground + size * .46f;
        return Spot(name, x, y, size, size, Pic(picture, x, y, size), found);
    }
}
