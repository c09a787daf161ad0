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

    /// <summary>What <see cref="TouchAndCount"/> counts stands in this page where it belongs. Whatever is touched moves by so much, and comes back.</summary>
    public static Node Standing(this Node touchAndCount,
        Node page, Vector2 by,
        params IReadOnlyList<(string Name, float Size, (float X, float Y)[] Places)> kinds)
    {
        foreach (var (name, size, places) in kinds)
            foreach (var (thing, at) in touchAndCount.Get<CounterQuizPart>()!.itemTransList.Where(t => t.Name == name).Zip(places))
            {
                (thing.Position, thing.Scale) = (new(at.X, at.Y), new(size / thing.Width));
                var picture = thing.Children.First(c => c.Get<Picture>() is not null);
                thing["right"].Add(new MovesOff { Who = picture, By = by });
            }
        return touchAndCount.Lying(page);
    }
}

/// <summary>Lies on an answer's mark. When that shows, somebody hops, or drives off and comes back from the other side.</summary>
public sealed class MovesOff : Component
{
    public Node? Who;
    public Vector2 By;

    bool isAway;

    protected override void OnShown()
    {
        if (isAway) return;
        isAway = true;
        var (home, seconds) = (Who!.LocalPosition, By.X == 0 ? .25f : .9f);
        Who.MoveLocalTo(home + By, seconds).Ease(Ease.In).Then(() =>
        {
            if (By.X != 0) Who.LocalPosition = home - By;
            Who.MoveLocalTo(home, seconds).Ease(Ease.Out).Then(() => isAway = false);
        });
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
