namespace Kestova.Camps;

/// <summary>Quizzes with a photo for each question, and cards in a row below it.</summary>
static class PhotoCards
{
    const float Middle = 215;

    /// <summary>Lays the cards in a row: <c>part.Row([("egg", "🥚"), …], ("Who laid it?", "egg", "It's still warm."), …)</c>. The last text is said about the right card.</summary>
    public static Node[] Row(this CardQuizPart part, IReadOnlyList<(string Name, Sprite? Picture)> cards, params IReadOnlyList<(string Line, string Answer, string Right)> asked)
    {
        var step = Math.Min(250, 1400f / cards.Count);
        part.Knows(cards, [.. asked.Select(a => (a.Line, a.Answer, a.Right, ""))]);
        return part.cardTransList = [.. cards.Zip(SideBySide(cards.Count, step), (card, x) => CardNode(card.Name, step - 20, 200, Middle + x, -235))];
    }
}
