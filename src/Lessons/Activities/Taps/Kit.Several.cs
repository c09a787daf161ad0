using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Questions with several right cards, and questions to which the answer is a word.
public static partial class Kit
{
    /// <summary>
    /// Find all that the line asks for: <c>FindSeveral(new TwoTapPart(), [("egg", "🥚"), …], ("We need an egg and milk.", "egg,milk"), …)</c>.
    /// Two may come in any order, the first two of three as the line names them, and five are counted aloud. <see cref="TwoTapPart2"/> and <see cref="ThreeTapPart2"/> ask in any order.
    /// </summary>
    public static Node FindSeveral(CardQuizPart part, IReadOnlyList<(string Name, Sprite Picture)> things, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        if (part is TwoTapPart several) several.rightClip = "fx:right";
        if (part is FiveTapPart five) five.correctAudioList = Spoken(["One!", "Two!", "Three!", "Four!", "Five!"]);
        return On(Lesson.Here, Scene(part, CardGroup(part, things, questions), Host()));
    }

    static Node CardGroup(CardQuizPart part, IReadOnlyList<(string Name, Sprite Picture)> things, IReadOnlyList<(string Line, string Answer)> questions, Staging? at = null)
    {
        var answers = StageFor(things, at, atOnce: AtOnce(questions.Select(q => q.Answer)));
        foreach (var (card, thing) in answers.Cards.Zip(things)) card.Name = thing.Name;
        part.cardTransList = [.. part.cardTransList, .. answers.Cards];
        part.cards = [.. part.cards, .. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.problems = [.. part.problems, .. questions.Select(q => Ask(q.Line, q.Answer))];
        foreach (var name in questions.SelectMany(q => q.Answer.Split(','))) Find(part.cards, name);
        return Group("group", 0, 0, World.Width, World.Height, [answers.Scenery, .. answers.Cards]);
    }

    /// <summary>So many cards are enough to choose from.</summary>
    public static int AtOnce(IEnumerable<string> answers) => answers.Max(answer => answer.Split(',').Length) switch { 1 => 4, 2 => 6, _ => int.MaxValue };

    /// <summary>Makes any quiz the lesson's closing one. What grows the lesson chooses, unless it is named.</summary>
    public static Node Closing(Node scene, Grows? grows = null) => WithCounter(scene, scene.Get<QuizPart>()!, grows);
}
