namespace Kestova.Camps;

/// <summary>Things that aren't on cards: they are found where they belong, or told about where they stand, and do something then.</summary>
static class Living
{
    /// <summary>
    /// A friend walks from thing to thing and tells about each where it stands. How it waits, and what it does while it is told about.
    /// </summary>
    /// <param name="size">How large the friend is.</param>
    public static Node WalksTo(string guide,
        float size, Place place, IReadOnlyList<IPiece?> scenery,
        params IReadOnlyList<(string Line, float X, Node Waits, Node Told)> stops)
    {
        var walker = Friend(guide, 0, Pose.Point, size, 0);
        Node[] told = [.. stops.Select(s => Later(Group("told", 0, 0, 0, 0, new Instead { of = s.Waits }, s.Told)))];
        Node[] places = [.. stops.Select(s => Group("place", s.X, Ground, 0, 0))];
        var part = new ContentModel_12_06
        {
            contentUnits = [.. stops.Select((s, i) => new ContentUnit
            {
                sentenceList = [s.Line],
                clipList = [Spoken(s.Line, guide)],
                showTrans = [told[i]],
                character = [walker],
                characterPosition = [places[i]],
            })],
        };
        return On(place,
            Scene(part, [.. scenery, .. stops.Select(s => s.Waits), .. told, .. places, Group("character", stops[0].X, Ground, 0, 0, walker)]));
    }

    /// <summary>Lets things to drag lie there as they are, without the cards on which they are.</summary>
    public static void WithoutBacks(params IEnumerable<Node> dragCards)
    {
        foreach (var card in dragCards) (card["back"].Get<Shape>()!.Color, card["back"].Get<Shape>()!.Shadow) = (Color.Clear, 0);
    }
}

/// <summary>While its node is seen, so is one of these: another one each time.</summary>
public sealed class ShowsNext : Component
{
    public Node[] Who = [];

    /// <summary>When a word has been spelled and its card is turned, a page shows what is said about it.</summary>
    public static void On(Node spelling, params Node[] pages)
    {
        spelling.Get<CharacterPart>()!.cardImage!.Node.Add(new ShowsNext { Who = pages });
        foreach (var page in pages) spelling.Add(Kit.Later(page)).Touchable = false;
    }

    int next;

    protected override void OnShown() => Who[next % Who.Length].Show();

    protected override void OnHidden() => Who[next++ % Who.Length].Hide();
}
