namespace Kestova.Lessons;

/// <summary>Sentences that lack a word, each with others that could stand in its gap, so that grammar alone doesn't tell: <c>("She eats [leaves].", "spices, bowls, knots", page)</c>.</summary>
public static class WordsThatFit
{
    public static Node GapsAmong(this GapCards part, Place place, params IReadOnlyList<(string Sentence, string Others, Node Page)> asked) =>
        SentenceScenes.Gaps(part, place, Pages(asked), Strange(asked)).Beside(asked);

    public static Node ClosesAmong(this ClosingSheet part, Place place, Grows grows, params IReadOnlyList<(string Sentence, string Others, Node Page)> asked) =>
        part.Closes(place, grows, Pages(asked), Strange(asked)).Beside(asked);

    /// <summary>The same where something is told about each picture first.</summary>
    public static Node TellsAmong(this ToldGapCards part, Place place, params IReadOnlyList<(string Line, string Sentence, string Others, string Reply, Node Page)> asked)
    {
        (string, string, Node)[] gaps = [.. asked.Select(a => (a.Sentence, a.Others, a.Page))];
        return SentenceScenes.Told(part, place, [.. asked.Select(a => (a.Line, a.Sentence, a.Reply, a.Page))], Strange(gaps)).Beside(gaps);
    }

    static (string, Node)[] Pages(IReadOnlyList<(string Sentence, string Others, Node Page)> asked) => [.. asked.Select(a => (a.Sentence, a.Page))];

    // Those that are no answers.
    static string[] Strange(IReadOnlyList<(string Sentence, string Others, Node Page)> asked) => [.. asked.SelectMany(a => a.Others.Split(", ")).Except(asked.Select(a => SentenceScenes.Found(a.Sentence)))];

    static Node Beside(this Node scene, IReadOnlyList<(string Sentence, string Others, Node Page)> asked)
    {
        var few = scene.Below<FewAtOnce>()!;
        few.beside = [.. asked.Select(a => string.Join(',', a.Others.Split(", ").Select(word => Array.FindIndex(few.cards, card => card.Name == word))))];
        return scene;
    }
}
