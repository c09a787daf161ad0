namespace Kestova.Camps;

/// <summary>Beds that are seen from their foot.</summary>
static class Beds
{
    /// <summary>Above the blanket one sees the face of whoever is in it.</summary>
    /// <param name="hangs">So far the blanket has turned, if nobody has made the bed.</param>
    public static Node Bed(float x, float foot, float size, Color blanket, Node? who = null, float hangs = 0) => AsOne(
        Scenic.Box(x, foot + 430 * size, 680 * size, 620 * size, 90 * size, "#C98A55", "#8F5A36"),
        Pic("pillow", x, foot + 430 * size, 600 * size),
        who?.At(x, foot).Floating(),
        Duvet(x, foot + 110 * size, 740 * size, 300 * size, blanket).Turned(hangs));
}
