namespace Kestova.Camps;

public sealed class Match_Pair : MatchPair;

static class CardSets
{
    /// <summary>Words lie above, ten at most, and their pictures below, each in its own order. A picture says its whole line.</summary>
    public static Node[] Lay(CardPartA part,
        float x, float width,
        IReadOnlyList<(string Word, Sprite Picture, string Line)> pairs,
        int[] wordsAt,
        int[] picturesAt)
    {
        const int columns = 5;
        const float low = 138, high = 206, gap = 14;
        part.textCardList = [.. wordsAt.Select(i => new Card { _identifier = pairs[i].Word, _audio = Spoken(pairs[i].Word) })];
        part.imageCardList = [.. picturesAt.Select(i => new Card
        {
            _identifier = pairs[i].Line,
            _audio = Spoken(pairs[i].Line),
            _sprite = pairs[i].Picture,
        })];
        part.cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Word, match2 = p.Line })];
        part.cardTextItems = Cards("word", low, 0);
        foreach (var card in part.cardTextItems) card["face"]["text"].Get<Label>()!.FontSize = low * .46f;
        part.cardImageItems = Cards("picture", high, 1);
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(10);
        return [part.textPanel = Set("words", 258, low, part.cardTextItems), part.imagePanel = Set("pictures", -118, high, part.cardImageItems)];

        Node[] Cards(string name, float height, int colour) => [.. InRows(pairs.Count, columns, width / columns, height + gap).Select((at, i) =>
            Group($"{name} {i}", at.X, at.Y, width / columns - gap, height, Sides(width / columns - gap, height, colour)).Calls(part.OnCardClick))];

        Node Set(string name, float y, float height, Node[] cards) => Group(name, x, y, width, 2 * height + gap,
            [
                Later(Group("open", 0, 0,
                    width + 20,
                    2 * (height + gap) + 14,
                    new Shape { Color = Color.Yellow.Fade(.5f), Radius = 56, Touchable = false })),
                .. cards,
            ]);
    }
}
