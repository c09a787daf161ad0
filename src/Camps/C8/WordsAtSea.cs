namespace Kestova.Camps;

/// <summary>With each letter of the word one more of its children is there.</summary>
public sealed class ComeWithLetters : Component;

/// <summary>A page for each word that letters build. It goes on when the word is whole.</summary>
public sealed class PagesOfBuiltWords : Component
{
    int shown = -1;
    bool isWhole;

    protected override void OnFrame()
    {
        var part = Node.Above<WordShipPart>()!;
        var word = part.wordnum - 1;
        if (word < 0) return;
        if (word != shown)
        {
            Node.Children.ShowOnly(word);
            (shown, isWhole) = (word, false);
        }
        var (letters, found) = (part.Node["slot"][word].Children.Count, part.Node["slot"][word].Children.Count(place => place["right"].Active));
        foreach (var things in Node[word].AllBelow<ComeWithLetters>())
            foreach (var (i, thing) in things.Node.Children.Index()) thing.Active = i < found;
        if (isWhole || found < letters) return;
        isWhole = true;
        Node[word].GoesOn();
    }
}

static class WordsAtSea
{
    /// <summary>Behind the letters of <see cref="BuildWords"/> lies a page as large as the stage, and its ship waits at the left.</summary>
    public static Node BuiltOnPages(this Node words, params IEnumerable<Node> pages)
    {
        var part = words.Get<WordShipPart>()!;
        words["picture"].Destroy();
        part.topImg = null;
        (part.shipImg!.Node.Position, part.shipImg.Node.Size) = (new(-740, 130), new(430, 430));
        foreach (var (name, y) in new[] { ("slot", -135f), ("card", -284) }) (words[name].Position, words[name].Scale) = (new(60, y), new(.86f));
        return words.Lying(AsOne([new PagesOfBuiltWords(), .. pages.Select((page, i) => i == 0 ? page : Later(page))]));
    }

    public static Node WithLetters(params IEnumerable<Node> things) => AsOne([new ComeWithLetters(), .. things.Select(Later)]);
}
