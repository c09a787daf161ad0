namespace Kestova.Camps;

/// <summary>How pictures come and go: out of the air, or towards the child until nothing is left of them.</summary>
static class Fading
{
    /// <summary>It comes towards the child and fades.</summary>
    public static Tween FadesAway(this Component script, Node? picture) => script.Count(1, 0, 1, left => Set(picture, left));

    /// <summary>It comes from near the child and settles down.</summary>
    public static Tween FadesIn(this Component script, Node? picture, float seconds = 1) => script.Count(0, 1, seconds, there => Set(picture, there));

    /// <summary>The whole part does so, and nothing in it can be dragged any more.</summary>
    public static Tween FadesOut(this Part part)
    {
        foreach (var item in part.Node.AllBelow<Item>()) item.Enabled = false;
        return part.FadesAway(part.Node);
    }

    static void Set(Node? picture, float there)
    {
        if (picture.Alive()) (picture.Opacity, picture.Zoom) = (there, 2 - there);
    }
}
