namespace Kestova.Lessons;

/// <summary>Sentences that lack a word, each with others that could stand in its gap, so that grammar alone doesn't tell: <c>("She eats [leaves].", "spices, bowls, knots", page)</c>.</summary>
public static class WordsThatFit
{
    public static Node GapsAmong(this GapCards part, Place place, params IReadOnlyList<(string Sentence, string Others, Node Page)> asked)
    {
        string[] others = [.. asked.Select(a => a.Others)];
        return SentenceScenes.Gaps(part, place, Pages(asked), Strange(others, asked.Select(a => a.Sentence))).Beside(others);
    }

    public static Node ClosesAmong(this ClosingSheet part, Place place, Grows grows, params IReadOnlyList<(string Sentence, string Others, Node Page)> asked)
    {
        string[] others = [.. asked.Select(a => a.Others)];
        return part.Closes(place, grows, Pages(asked), Strange(others, asked.Select(a => a.Sentence))).Beside(others);
    }

    /// <summary>The same where something is told about each picture first.</summary>
    public static Node TellsAmong(this ToldGapCards part, Place place, params IReadOnlyList<(string Line, string Sentence, string Others, string Reply, Node Page)> asked)
    {
        string[] others = [.. asked.Select(a => a.Others)];
        return SentenceScenes.Told(part, place, [.. asked.Select(a => (a.Line, a.Sentence, a.Reply, a.Page))], Strange(others, asked.Select(a => a.Sentence))).Beside(others);
    }

    static (string, Node)[] Pages(IReadOnlyList<(string Sentence, string Others, Node Page)> asked) => [.. asked.Select(a => (a.Sentence, a.Page))];

    // Those that are no answers.
    static string[] Strange(string[] others, IEnumerable<string> sentences) => [.. others.SelectMany(words => words.Split(", ")).Except(sentences.Select(SentenceScenes.Found))];

    static Node Beside(this Node scene, string[] others)
    {
        var few = scene.Below<FewAtOnce>()!;
        few.beside = [.. others.Select(words => string.Join(',', words.Split(", ").Select(word => Array.FindIndex(few.cards, card => card.Name == word))))];
        return scene;
    }
}
