namespace Kestova.Camps;

/// <summary>Who or what looks out when a thing is found.</summary>
static class Surprises
{
    /// <summary>They come with the thing's mark, counted from its middle: <c>.Surprised(("sofa", Pic("🐭", 0, 100, 120)), …)</c>.</summary>
    public static Node Surprised(this Node quiz, params IReadOnlyList<(string Thing, Node Comes)> all)
    {
        var things = quiz.Get<CardQuizPart>()!.cardTransList;
        foreach (var (thing, comes) in all) things.First(t => t.Name == thing)["right"].Add(comes);
        return quiz;
    }
}
