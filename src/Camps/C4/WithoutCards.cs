namespace Kestova.Camps;

/// <summary>Things to drag that stand in a scene as they are, without a card.</summary>
static class WithoutCards
{
    public static Node Loose(string name, Sprite picture, float size)
    {
        var thing = DragCard(name, size, size, picture);
        thing.Unframed();
        return thing;
    }

    /// <summary>Takes the card away from a thing.</summary>
    public static void Unframed(this Node thing)
    {
        thing["back"].Get<Shape>()!.Unseen();
        thing.Parent?.Get<Shape>()?.Unseen();
    }

    /// <summary>Where it stands until it is brought.</summary>
    public static Node Stands(this Node thing, float x, float y)
    {
        var home = Home(thing, x, y);
        home.Get<Shape>()!.Unseen();
        return home;
    }

    // It can still be touched.
    static void Unseen(this Shape shape) => (shape.Color, shape.Shadow) = (Color.Clear, 0);
}
