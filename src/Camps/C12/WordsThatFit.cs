namespace Kestova.Camps;

/// <summary>Four words lie below each other with each question: the right one, each time elsewhere, and three that don't fit its sentence.</summary>
public sealed class FourForAGap : OnEachQuestion<CardQuizPart>
{
    public string[][] others = [];
    public Vector2[] places = [.. Enumerable.Range(0, 4).Select(i => new Vector2(745, 324 - i * 207))];

    protected override void SetOut(CardQuizPart quiz, int asked)
    {
        List<string> names = [.. others[asked]];
        names.Insert(FewAtOnce.PlaceFor(asked, 4), quiz.problems[asked]._answer);
        foreach (var card in quiz.cardTransList)
        {
            card.Active = names.Contains(card.Name);
            if (card.Active) card.Position = places[names.IndexOf(card.Name)];
        }
    }
}

/// <summary>Sentences that lack a word, each with three others that could stand in its gap, so that grammar alone doesn't tell: <c>("She eats [leaves].", "spices, bowls, knots", page)</c>.</summary>
static class WordsThatFit
{
    public static Node GapsAmong(this GapCards part, Place place, params IReadOnlyList<(string Sentence, string Others, Node Page)> asked) =>
        Among(SentenceScenes.Gaps(part, place, Pages(asked), [.. Others(asked).Except(asked.Select(a => SentenceScenes.Found(a.Sentence)))]), asked);

    public static Node ClosesAmong(this ClosingSheet part, Place place, Grows grows, params IReadOnlyList<(string Sentence, string Others, Node Page)> asked) =>
        Among(part.Closes(place, grows, Pages(asked), [.. Others(asked)]), asked);

    static (string, Node)[] Pages(IReadOnlyList<(string Sentence, string Others, Node Page)> asked) => [.. asked.Select(a => (a.Sentence, a.Page))];

    static IEnumerable<string> Others(IReadOnlyList<(string Sentence, string Others, Node Page)> asked) => asked.SelectMany(a => a.Others.Split(", ")).Distinct();

    static Node Among(Node scene, IReadOnlyList<(string Sentence, string Others, Node Page)> asked)
    {
        var few = scene.Below<FewAtOnce>()!;
        few.Node.Add(new FourForAGap { others = [.. asked.Select(a => a.Others.Split(", "))], places = few.places });
        few.Node.Remove(few);
        return scene;
    }
}
