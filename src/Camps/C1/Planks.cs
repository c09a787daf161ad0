namespace Kestova.Camps;

/// <summary>A long table, as lines of the scene itself: the things on it keep their places among its children.</summary>
static class Planks
{
    /// <summary>It reaches from side to side, and things stand on it at y.</summary>
    public static Line[] Table(float left, float right, float y) => [Board(left + 60, Kit.Ground + 15, left + 60, y - 22), Board(right - 60, Kit.Ground + 15, right - 60, y - 22), Board(left, y - 22, right, y - 22)];

    static Line Board(float x, float y, float toX, float toY) => new() { Points = [new(x, y), new(toX, toY)], Thickness = 44, Color = "#B97B4B", Touchable = false };
}
