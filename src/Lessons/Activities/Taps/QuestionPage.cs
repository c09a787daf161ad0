namespace Kestova.Lessons;

/// <summary>A question with a page of its own, on which its answers stand: each is a <see cref="Kit.Spot(string, float, float, float, float, Node, IEnumerable{IPiece})"/>. Who is found may reply.</summary>
public sealed record QuestionPage(string Line, string Answer, Node Page, string? Reply = null)
{
    internal IEnumerable<Node> Spots => Page.Children.Where(piece => piece.Child("right") is not null);
}

public static partial class Kit
{
    /// <summary>A quiz that turns a page with each question.</summary>
    /// <param name="replies">Who speaks when something was found.</param>
    public static Node AskOnPages(Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        var part = Script(new CardQuizPart
        {
            cards = [.. pages.SelectMany(page => page.Spots.Select(spot => new Card { _identifier = spot.Name, _rightdescription = page.Reply, _rightaudio = page.Reply is null ? null : Spoken(page.Reply, replies) }))],
            cardTransList = [.. pages.SelectMany(page => page.Spots)],
            problems = [.. pages.Select(page => Ask(page.Line, page.Answer))],
        });
        // Each page is seen whole, as it was made.
        return On(place, Scene(part, new Approach { Enough = 0 }, WithEachQuestion(pages.Select(page => page.Page)).Fill()));
    }
}
