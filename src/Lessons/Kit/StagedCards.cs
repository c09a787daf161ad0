using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Cards of a quiz wherever the kit can put them, and what is said about each answer.</summary>
public static class StagedCards
{
    /// <summary>
    /// Lays out the cards of a quiz anywhere, with what is said after a right and after a wrong one:
    /// <c>part.Lays(Staging.Market, cards, ("It rains.", "umbrella", "Now I'm dry!", "That's for the sun."), …)</c>.
    /// </summary>
    public static IEnumerable<Node> Lays(this CardQuizPart part, Staging at,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(string Line, string Answer, string Right, string Wrong)> asked)
    {
        var answers = StageFor(cards, at, atOnce: AtOnce(asked.Select(a => a.Answer)));
        part.Knows([.. cards.Select(c => (c.Name, (Sprite?)c.Picture))], asked);
        part.cardTransList = answers.Cards;
        return answers.Cards.Prepend(answers.Scenery);
    }

    /// <summary>The same when a wrong card only shakes its head.</summary>
    public static IEnumerable<Node> Lays(this CardQuizPart part, Staging at,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(string Line, string Answer, string Right)> asked) =>
        part.Lays(at, cards, [.. asked.Select(a => (a.Line, a.Answer, a.Right, ""))]);

    /// <summary>The same with things that stand where they like, in the order of their names.</summary>
    public static void Knows(this CardQuizPart part,
        IReadOnlyList<(string Name, Sprite? Picture)> cards,
        params IReadOnlyList<(string Line, string Answer, string Right, string Wrong)> asked)
    {
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer, part is CardsWithReplies || a.Wrong == "" ? null : a.Wrong))];
        if (part is CardsWithReplies replying)
        {
            replying.isRightAnswer = true;
            (replying.rightText, replying.rightText_audio) = ([.. asked.Select(a => a.Right)], Spoken(asked.Select(a => a.Right)));
            (replying.wrongText, replying.wrongText_audio) = ([.. asked.Select(a => a.Wrong)], Spoken(asked.Select(a => a.Wrong)));
            return;
        }
        foreach (var (_, answer, right, _) in asked.Where(a => a.Right != ""))
        {
            var card = part.cards.First(c => c._identifier == answer);
            (card._rightdescription, card._rightaudio) = (right, Spoken(right));
        }
    }
}
