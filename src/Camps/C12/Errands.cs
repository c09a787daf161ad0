namespace Kestova.Camps;

/// <summary>A question of several lines, and its page. Things lie there, each in a frame of its own, and places lack them.</summary>
sealed record Errand(BigQuestion Asked, Node Page)
{
    public IReadOnlyList<Node> Places { get; init; } = [];
    public IReadOnlyList<Node> Lying { get; init; } = [];
}

static class Errands
{
    /// <summary>A place that lacks a thing, and what is seen when that has come.</summary>
    /// <param name="gap">How the place looks as long as nothing has come.</param>
    public static Node Lacking(string place, string thing, float x, float y, float size, Node gap, IEnumerable<IPiece?> then) =>
        Group(place, x, y, size, size, new Shape { Color = Color.Clear }, gap, Later(thing, Group("", -x, -y, 0, 0, [new Instead { of = gap }, .. then])));

    /// <summary>The pages are the children of the part's "QuizPanel".</summary>
    public static Node Runs(this CardDragPart part, Place place, params IReadOnlyList<Errand> errands)
    {
        part.dragItemList = [.. errands.SelectMany(e => e.Lying).Select(frame => frame.Children[^1])];
        part.dragItems = [.. part.dragItemList.Select(thing => new Card { _identifier = thing.Name, _sprite = thing.Below<Picture>()?.Sprite })];
        PlacesFor(part, [.. errands.SelectMany(e => e.Places)]);
        foreach (var errand in errands)
            foreach (var piece in errand.Places.Concat(errand.Lying)) errand.Page.Add(piece);
        return On(place, Scene(part, Group("QuizPanel", 0, 0, 0, 0, errands.Select(e => Later(e.Page))).Fill()));
    }
}
