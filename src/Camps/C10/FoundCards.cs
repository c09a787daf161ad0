namespace Kestova.Camps;

/// <summary>What changes when a card of a quiz is found.</summary>
static class FoundCards
{
    /// <summary>This shows, or gives way, with the mark of an answer.</summary>
    public static void Changes(this CardQuizPart part, string answer, ComesAlive change) =>
        part.cardTransList[Array.FindIndex(part.cards, c => c._identifier == answer)]["right"].Add(change);

    /// <summary>Whoever lacks something, a friend beside the cards, is glad as soon as it is found.</summary>
    public static void Helps(this CardQuizPart part, IReadOnlyList<(string Needs, Node Before, Node After)> friends)
    {
        foreach (var (needs, before, after) in friends) part.Changes(needs, new() { Waits = before, Does = after });
    }

    /// <summary>What is seen above the cards of <see cref="PicturesWithReplies"/> becomes this while its answer is praised.</summary>
    public static Node Becomes(this Node scene, params IReadOnlyList<(string Answer, Node After)> changes)
    {
        var frame = scene["frame"];
        foreach (var (answer, after) in changes) scene.Get<CardsWithReplies>()!.Changes(answer, new()
        {
            Does = frame.Add(Later(Panel("after", 0, 0, frame.Width, frame.Height, "#FFF6D8", after))),
            Stays = false,
        });
        return scene;
    }

    /// <summary>Something comes onto a card as soon as it is found: <c>scene.Alive(("port", Pic("💤", 60, 50, 70)), …)</c>.</summary>
    public static Node Alive(this Node scene, params IReadOnlyList<(string Answer, Node Comes)> found)
    {
        var part = scene.Get<CardQuizPart>()!;
        foreach (var (answer, comes) in found)
        {
            var card = part.cardTransList[Array.FindIndex(part.cards, c => c._identifier == answer)];
            part.Changes(answer, new() { Does = card["face"].Add(Later(AskedCards.AtOnce(comes))) });
        }
        return scene;
    }
}
