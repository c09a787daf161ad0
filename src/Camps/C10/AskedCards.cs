namespace Kestova.Camps;

static class AskedCards
{
    /// <summary>What is seen beside the cards, question by question.</summary>
    public static Node Seen(params IEnumerable<Node> pages) => Group("seen", 0, 0, 0, 0,
    [
        new TurnsWithQuestions(),
        .. pages.Select((page, i) => i == 0 ? page : Later(page)),
    ]);

    /// <summary>Several things that are seen together.</summary>
    public static Node AtOnce(params IEnumerable<IPiece?> things) => Group("things", 0, 0, 0, 0, things);

    /// <summary>Asks for things that stand where they belong; each answer has its own reply, and may have one for mistakes.</summary>
    public static Node Finds(this CardQuizPart part,
        Place place, IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer, string Right, string Wrong)> asked)
    {
        part.Knows([.. spots.Select(s => (s.Name, (Sprite?)null))], asked);
        part.cardTransList = [.. spots];
        return On(place, Scene(part, [.. scenery, .. spots]));
    }

    public static Node Finds(this CardQuizPart part,
        Place place, IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer, string Right)> asked) =>
        part.Finds(place, scenery, spots, [.. asked.Select(a => (a.Line, a.Answer, a.Right, ""))]);

    /// <summary>Such an answer, and all that happens when it is found.</summary>
    public static Node Spot(string name, float x, float y, float width, float height, Node waits, params IReadOnlyList<Node> found) =>
        Kit.Spot(name, x, y, width, height, waits, Group("", 0, 0, 0, 0, found));

    /// <summary>The ring of a circus, in which those who are found show what they can.</summary>
    public static Node Ring() => Group("ring", 215, -240, 0, 0,
        Scenic.Oval(0, 0, 1440, 310, "#E5484D", "#B8323A"),
        Scenic.Oval(0, 12, 1350, 262, "#FFE2A6", "#F5C877"));

    /// <summary>Whoever lacks something, a friend beside the cards, is glad as soon as it is found.</summary>
    public static void Helps(this CardQuizPart part, IReadOnlyList<(string Needs, Node Before, Node After)> friends)
    {
        foreach (var (needs, before, after) in friends)
            part.cardTransList[Array.FindIndex(part.cards, c => c._identifier == needs)]["right"].Add(new ComesAlive { Waits = before, Does = after });
    }

    /// <summary>What is seen above the cards of <see cref="PicturesWithReplies"/> becomes this while its answer is praised.</summary>
    public static Node Becomes(this Node scene, params IReadOnlyList<(string Answer, Node After)> changes)
    {
        var (part, frame) = (scene.Get<CardsWithReplies>()!, scene["frame"]);
        foreach (var (answer, after) in changes)
        {
            var page = frame.Add(Later(Panel("after", 0, 0, frame.Width, frame.Height, "#FFF6D8", after)));
            part.cardTransList[Array.FindIndex(part.cards, c => c._identifier == answer)]["right"].Add(new ComesAlive { Does = page, Stays = false });
        }
        return scene;
    }

    /// <summary>Something comes onto a card as soon as it is found: <c>scene.Alive(("port", Pic("💤", 60, 50, 70)), …)</c>.</summary>
    public static Node Alive(this Node scene, params IReadOnlyList<(string Answer, Node Comes)> found)
    {
        var part = scene.Get<CardQuizPart>()!;
        foreach (var (answer, comes) in found)
        {
            var card = part.cardTransList[Array.FindIndex(part.cards, c => c._identifier == answer)];
            card["right"].Add(new ComesAlive { Does = card["face"].Add(Later(AtOnce(comes))) });
        }
        return scene;
    }
}
