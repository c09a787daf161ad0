namespace Kestova.Camps;

/// <summary>Sentences are built on a large picture. With each word somebody comes into it, and when the sentence is whole, what it says happens.</summary>
static class GrowingScenes
{
    public static Node Builds(BuiltByTaps part, Place place, IReadOnlyList<(string Sentence, Node Page)> asked, params IReadOnlyList<Node> then) =>
        SentenceScenes.Builds(part, place, SentenceBook.Whole, [.. asked.Zip(then, (a, happens) => (a.Sentence, Gathers(a.Page), happens))]);

    // The first one is there from the beginning.
    static Node Gathers(Node page)
    {
        foreach (var (i, one) in page.Children.Where(c => c.Below<Backdrop>() is null && c.Width < World.Width).Skip(1).ToArray().Index())
        {
            var at = one.Index;
            var comes = Group("comes", 0, 0, 0, 0, new ComesWithWords { Words = i + 1 });
            page.Add(comes, at);
            comes.Add(Later(one));
        }
        return page;
    }
}

/// <summary>Whoever is in here comes when so many words of the sentence are found.</summary>
public sealed class ComesWithWords : Component
{
    public int Words;

    protected override void OnFrame()
    {
        if (Node.Above<BuiltByTaps>() is not { curPage: >= 0 } part) return;
        // Only the last word of a sentence has something to be heard.
        var (one, found) = (Node[0], part.problems.Take(part.questionNum).Reverse().TakeWhile(word => word._questionAudio is null).Count());
        if (found >= Words && !one.Active) one.Show();
        else if (found < Words && one.Active) one.Hide();
    }
}
