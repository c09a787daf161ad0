namespace Kestova.Camps;

/// <summary>Pieces of the places wherever a picture needs them, and in another light.</summary>
static class Nearby
{
    public static Node Near(string piece, float x, float y, float size) => Pic($"scenery/{piece}", x, y, size).Floating();

    public static Node Lit(this Node picture, Color light)
    {
        picture.Get<Picture>()!.Color = light;
        return picture;
    }
}
