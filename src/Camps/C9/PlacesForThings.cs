namespace Kestova.Camps;

/// <summary>Things to drag as they are, without cards, and places where each is seen when it has come.</summary>
static class PlacesForThings
{
    /// <summary>A place that can light up. What may come there waits in it under the name of its card.</summary>
    public static Node PlaceFor(string name, float x, float y, float width, float height, IEnumerable<IPiece> look, params IEnumerable<Node> things) =>
        Group(name, x, y, width, height,
        [
            new Shape { Color = Color.Clear },
            Later(Named("mark", Group("", 0, 0, width + 30, height + 30,
                new Shape { Color = Color.Yellow.Fade(.3f), Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false },
                new PopUp()))),
            .. look,
            .. things.Select(Later),
        ]);

    /// <summary>Lays out what is to be dragged, and says where it may go.</summary>
    public static IEnumerable<Node> Lays(this CardDragPart part,
        IReadOnlyList<(string Name, Sprite Picture)> things, float size,
        IEnumerable<Vector2> at, params IEnumerable<Node> places)
    {
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.dragItemList = [.. things.Select(t => Loose(t.Name, t.Picture, size))];
        PlacesFor(part, [.. places]);
        return part.dragItemList.Zip(at, (thing, place) => Group($"home of {thing.Name}", place.X, place.Y, size, size, thing));
    }
}
