using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Sentences that want a word back. The first line has no page of its own.</summary>
    public static Node FillTheGaps(string first, string ask, params IReadOnlyList<(string Sentence, Node Page)> sentences) => FillTheGaps((first, sentences[0].Page.Copy()), ask, sentences);
}
