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

/// <summary>They lie in other places each time.</summary>
public sealed class Dealt : Component
{
    public Node[] Cards = [];

    protected override void OnStart()
    {
        Vector2[] places = [.. Cards.Select(card => card.Position)];
        World.Random.Shuffle(places);
        foreach (var (card, place) in Cards.Zip(places)) card.Position = place;
    }
}

static class CardSets
{
    /// <summary>Words lie above, and below somebody hides behind each thing, a few pairs at a time, each in its own order. Who is found says the whole line.</summary>
    /// <param name="groups">What hides them, which words lie there, and whose pictures.</param>
    public static Node[] Lay(CardPartA part, IReadOnlyList<(string Word, Sprite Picture, string Line)> pairs, params (Sprite[] Hides, int[] Words, int[] Pictures)[] groups)
    {
        const float low = 150, high = 480;
        part.textCardList = [.. groups.SelectMany(g => g.Words).Select(i => new Card { _identifier = pairs[i].Word, _audio = Spoken(pairs[i].Word) })];
        part.imageCardList = [.. groups.SelectMany(g => g.Pictures).Select(i => new Card
        {
            _identifier = pairs[i].Line,
            _audio = Spoken(pairs[i].Line),
            _sprite = pairs[i].Picture,
        })];
        part.cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Word, match2 = p.Line })];
        var (words, pictures) = (groups.Select(g => Cards("word", low, g.Words.Length, _ => Sides(Room(g.Words.Length).Width, low))).ToArray(), groups.Select(g => Cards("picture", high, g.Pictures.Length, i => Hidden(g.Hides[i]))).ToArray());
        part.cardTextItems = [.. words.SelectMany(w => w)];
        foreach (var card in part.cardTextItems) card["face"]["text"].Get<Label>()!.FontSize = low * .46f;
        part.cardImageItems = [.. pictures.SelectMany(p => p)];
        part.textPanel = Set("words", 312, low, Group("", 0, 0, 1700, low + 40, new Shape { Color = Color.Yellow.Fade(.5f), Radius = 56, Touchable = false }), part.cardTextItems);
        foreach (var cards in words.Concat(pictures)) part.textPanel.Add(new Dealt { Cards = cards });
        part.textPanel.Add(new PairsInTurn { Groups = [.. words.Zip(pictures, (w, p) => (Node[])[.. w, .. p])] });
        // Light lies on the ground where somebody can be looked for.
        return [part.imagePanel = Set("pictures", -50, high, Oval(0, -high / 2, 1750, 130, Color.Yellow.Fade(.45f)), part.cardImageItems), part.textPanel];

        static (float Step, float Width) Room(int count) => count > 3 ? (452, 420) : (535, 445);

        Node[] Cards(string name, float height, int count, Func<int, Node[]> sides) => [.. SideBySide(count, Room(count).Step).Select((x, i) =>
            Group($"{name} {i}", x, 0, Room(count).Width, height, [new Shape { Color = Color.Clear }, .. sides(i)]).Calls(part.OnCardClick))];

        // No card: one looks behind the thing itself.
        static Node[] Hidden(Sprite thing) => [Named("back", AsOne(Pic(thing, 0, 0, high))), Later(Named("face", AsOne(Group("Image", 0, 0, high, high, new Picture(thing)))))];

        static Node Set(string name, float y, float height, Node light, Node[] cards) => Group(name, 0, y, 1880, height,
            [
                Later(Named("open", light)),
                .. cards,
            ]);
    }
}
