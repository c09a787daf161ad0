namespace Kestova.Camps;

public sealed class Match_Pair : MatchPair;

/// <summary>A few pairs lie there at a time. When they are found, others come.</summary>
public sealed class PairsInTurn : Component
{
    public Node[][] Groups = [];

    protected override void OnShown() => Show();

    protected override void OnFrame() => Show();

    void Show()
    {
        var now = Array.Find(Groups, group => group.Any(card => card.Get<Button>() is { Interactable: true })) ?? Groups[^1];
        foreach (var group in Groups)
            foreach (var card in group) card.Active = group == now;
    }
}

static class CardSets
{
    /// <summary>Words lie above and their pictures below, a few pairs at a time, each in its own order. A picture says its whole line.</summary>
    /// <param name="groups">Which words, and which pictures, lie there together.</param>
    public static Node[] Lay(CardPartA part, IReadOnlyList<(string Word, Sprite Picture, string Line)> pairs, params (int[] Words, int[] Pictures)[] groups)
    {
        const float width = 445, low = 170, high = 360, gap = 20;
        part.textCardList = [.. groups.SelectMany(g => g.Words).Select(i => new Card { _identifier = pairs[i].Word, _audio = Spoken(pairs[i].Word) })];
        part.imageCardList = [.. groups.SelectMany(g => g.Pictures).Select(i => new Card
        {
            _identifier = pairs[i].Line,
            _audio = Spoken(pairs[i].Line),
            _sprite = pairs[i].Picture,
        })];
        part.cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Word, match2 = p.Line })];
        var (words, pictures) = (groups.Select(g => Cards("word", low, 0, g.Words.Length)).ToArray(), groups.Select(g => Cards("picture", high, 1, g.Pictures.Length)).ToArray());
        part.cardTextItems = [.. words.SelectMany(w => w)];
        foreach (var card in part.cardTextItems) card["face"]["text"].Get<Label>()!.FontSize = low * .46f;
        part.cardImageItems = [.. pictures.SelectMany(p => p)];
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(10);
        part.textPanel = Set("words", 270, low, part.cardTextItems);
        part.textPanel.Add(new PairsInTurn { Groups = [.. words.Zip(pictures, (w, p) => (Node[])[.. w, .. p])] });
        // A word that is found lies on its picture.
        return [part.imagePanel = Set("pictures", -60, high, part.cardImageItems), part.textPanel];

        Node[] Cards(string name, float height, int colour, int count) => [.. SideBySide(count, width + gap).Select((x, i) =>
            Group($"{name} {i}", x, 0, width, height, Sides(width, height, colour)).Calls(part.OnCardClick))];

        static Node Set(string name, float y, float height, Node[] cards) => Group(name, 0, y, 1880, height,
            [
                Later(Group("open", 0, 0, 1890, height + 2 * gap, new Shape { Color = Color.Yellow.Fade(.5f), Radius = 56, Touchable = false })),
                .. cards,
            ]);
    }
}
