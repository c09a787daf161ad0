namespace Kestova.Camps;

/// <summary>A card, and what it says when it is right and when it is wrong. Either may be silent.</summary>
readonly record struct Replied(string Name, Sprite Picture, string? Right, string? Wrong, string? Voice = null);

static class RepliedCards
{
    /// <summary>A card quiz in which each card has lines of its own. The answers stand where they belong, in the order of their lines.</summary>
    public static Node Of(CardQuizPart part, Place place, IReadOnlyList<Node> scenery, IReadOnlyList<Node> spots,
        IReadOnlyList<Replied> cards, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        part.cards = [.. cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = c.Right,
            _rightaudio = c.Right is null ? null : Spoken(c.Right, c.Voice),
            _wrongdescription = c.Wrong,
            _wrongaudio = c.Wrong is null ? null : Spoken(c.Wrong, c.Voice),
        })];
        part.cardTransList = [.. spots];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        return On(place, Scene(part, [.. scenery, .. spots]));
    }
}
