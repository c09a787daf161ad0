using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>What happens when the answers of a card quiz are found.</summary>
public static class FoundCards
{
    /// <summary>Asks for things that stand where they belong; each answer has its own reply, and may have one for mistakes.</summary>
    public static Node Finds(this CardQuizPart part,
        Place place, IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer, string Right, string Wrong)> asked)
    {
        part.Knows([.. spots.Select(s => (s.Name, (Sprite?)null))], asked);
        part.cardTransList = [.. spots];
        return On(place, Scene(part, [new Approach { Enough = 1.3f * NearEnough }, .. scenery, .. spots]));
    }

    /// <summary>The same when a wrong one only shakes its head.</summary>
    public static Node Finds(this CardQuizPart part,
        Place place, IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer, string Right)> asked) =>
        part.Finds(place, scenery, spots, [.. asked.Select(a => (a.Line, a.Answer, a.Right, ""))]);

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
}
