namespace Kestova.Camps;

static class OwnPages
{
    /// <summary>The first sections are told with these pages instead of the kit's.</summary>
    public static Node ToldBy(this Node scene, params IReadOnlyList<Node> pages)
    {
        foreach (var (i, page) in pages.Index())
        {
            scene[i].Destroy();
            page.Active = i == 0;
            scene.Add(page, i);
        }
        return scene;
    }

    /// <summary>The things of a lesson with other sentences.</summary>
    public static Word[] Saying(this IReadOnlyList<Word> words, params IReadOnlyList<string> sentences) =>
        [.. words.Zip(sentences, (word, sentence) => word with { Sentence = sentence })];
}
