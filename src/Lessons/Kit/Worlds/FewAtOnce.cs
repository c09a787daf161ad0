namespace Kestova.Lessons;

/// <summary>Of a quiz's cards only the right ones and some others are seen with each question, so that all of them are large.</summary>
public sealed class FewAtOnce : OnEachQuestion<QuizPart>
{
    public Node[] cards = [];

    /// <summary>Where they are.</summary>
    public Vector2[] places = [];

    /// <summary>What is moved in place of the cards: the frames in which they lie.</summary>
    public Node[]? homes;

    /// <summary>For each question the numbers of those that lie beside the right one; without them, or where there are none, there are others each time.</summary>
    public string[] beside = [];

    readonly int lot = Lot;

    int aside;

    // Where each card was in its frame.
    readonly Dictionary<Node, Vector2> before = [];

    // What was seen of each card at first.
    readonly Dictionary<Node, (Node Piece, bool IsSeen)[]> looks = [];

    // The question that asked for it.
    readonly Dictionary<Node, int> found = [];

    /// <summary>For cards that lie in the first places already.</summary>
    public static Node Of(Node[] cards, Node[]? homes = null, int atOnce = 4, params string[] beside) =>
        Engine.Make.Group("few", 0, 0, 0, 0, new FewAtOnce { cards = cards, homes = homes, beside = beside, places = [.. (homes ?? cards).Take(atOnce).Select(card => card.Position)] });

    // Where two of them answer together, the second one's right card isn't beside that of the first.
    protected override void SetOut(QuizPart quiz, int asked)
    {
        aside = quiz.Node.AllBelow<FewAtOnce>().ToList().IndexOf(this);
        SetOut([.. cards.Where(quiz.IsAnswer)], asked);
    }

    /// <summary>Lays out these and some others.</summary>
    public void SetOut(Node[] right, int asked)
    {
        int[] meant = beside.ElementAtOrDefault(asked) is { Length: > 0 } ? [.. beside[asked].Split(',').Select(int.Parse)] : [];
        foreach (var card in right) found[card] = asked;
        // Each time others, and nobody finds the right one where the last one was. What hasn't been found yet could be right, too.
        // What has been brought somewhere comes back only where the last ones would be left alone.
        var others = cards.Except(right).OrderBy(card => !meant.Contains(Array.IndexOf(cards, card))).ThenBy(card => homes is not null && !card.Active).ThenBy(card => found.GetValueOrDefault(card, asked) < asked).ThenBy(card => Mix(Array.IndexOf(cards, card) + 11 * asked));
        List<Node> now = [.. others.Take(places.Length - right.Length)];
        foreach (var (i, card) in right.Index()) now.Insert(Math.Min(now.Count, PlaceFor(asked + i + aside, places.Length, lot)), card);
        foreach (var card in cards)
        {
            before.TryAdd(card, card.Position);
            Moved(card).Hide();
            looks.TryAdd(card, [.. card.Children.Select(piece => (piece, piece.Active))]);
            // What comes back looks like the others, and doesn't tell that it has been found.
            if (homes is null)
                foreach (var (piece, isSeen) in looks[card]) piece.Active = isSeen;
        }
        foreach (var (card, place) in now.Zip(places.OrderBy(place => place.X).ThenByDescending(place => place.Y)))
        {
            Moved(card).Position = place;
            Moved(card).Show();
            if (!card.Active) card.Position = before[card];
            card.Show();
            if (card.Child("face") is { } face) Springy.Spring(face, .8f);
        }
    }

    Node Moved(Node card) => homes is null ? card : homes[Array.IndexOf(cards, card)];

    // Of three places the middle one is found most easily. Each line is for ten questions.
    static readonly int[][] turns = [[0, 2, 1, 0, 2, 2, 0, 1, 2, 0], [0, 3, 1, 2, 3, 0, 2, 1, 3, 0]];

    // Each part begins elsewhere in them, so nobody knows the order from the last lesson.
    static int Lot => Lesson.Number is var (camp, lesson, part) ? 7 * camp + 3 * lesson + 13 * part : 0;

    /// <summary>Where among so many things the right one lies, so that nobody finds it who always looks first in the middle, at the left or at the right.</summary>
    public static int PlaceFor(int question, int of) => PlaceFor(question, of, Lot);

    static int PlaceFor(int question, int of, int lot)
    {
        if (of is not (3 or 4)) return (int)((question + lot + 1) * .618f % 1 * of);
        var place = turns[of - 3][(question + lot) % turns[0].Length];
        return lot % 20 < 10 ? place : of - 1 - place;
    }

    static int Mix(int number) => (number + 3) * 7919 % 101;
}
