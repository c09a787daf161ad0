namespace Kestova.Camps;

/// <summary>Pictures that fill the stage, and things that lie about in them.</summary>
static class Views
{
    public static Node AsPage(params IEnumerable<IPiece?> with) => new Node("page") { With = { with } }.Fill();

    /// <summary>What the right answer shows may be a page of its own, since it lies above the others.</summary>
    public static QuestionPage CoveredByItsAnswer(this QuestionPage asked)
    {
        asked.Page.Add(asked.Spots.First(spot => spot.Name == asked.Answer));
        return asked;
    }

    /// <summary>A page on which something else happens when its sentences are right.</summary>
    public static Node Led(Node page, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens)
    {
        var before = AsOne(waits);
        page.Add(before);
        page.Add(Later("then", AsOne([new Instead { of = before }, .. happens])));
        return page;
    }

    /// <summary>A page for a sentence that lacks a word, on which feet stand at -270. When the word is found, something else happens.</summary>
    public static Node Stop(Backdrop place, float zoom, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens) => Stop(Landscape(place, zoom, 0, 60 * zoom - 40), waits, happens);

    public static Node Stop(Node land, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens) =>
        AsPage(land, Group("there", 0, -85, 0, 0, HappensWithWords.Until(AsOne(waits), AsOne(happens))).Sized(1.15f));
}

/// <summary>Of all cards only the right one and some others lie there, each time in another order.</summary>
public sealed class FewCards : OnEachQuestion<CardQuizPart>
{
    /// <summary>How far from the right one the others are at first, in the order of all. With each question they are the next ones.</summary>
    public int[] others = [];

    /// <summary>Only so many cards belong together, and so do those that are left behind them.</summary>
    public int group = int.MaxValue;

    /// <summary>Where the first one lies, and the way to the next.</summary>
    public Vector2 first, next;

    protected override void SetOut(CardQuizPart quiz, int asked)
    {
        var cards = quiz.cardTransList;
        var right = Array.FindIndex(cards, card => card.Name == quiz.problems[asked]._answer);
        foreach (var card in cards) card.Hide();
        if (right < 0) return;
        var (size, from) = group > cards.Length ? (cards.Length, 0) : (Math.Min(group, cards.Length - right / group * group), right / group * group);
        var few = others.Select(far => (right - from + (far == 0 ? 0 : 1 + (far - 1 + asked) % (size - 1))) % size);
        foreach (var (i, card) in few.OrderBy(card => (card + 1) * (asked + 3) * 4 % 11).Select(card => from + card).Index())
        {
            cards[card].Position = first + i * next;
            cards[card].Show();
        }
    }
}
