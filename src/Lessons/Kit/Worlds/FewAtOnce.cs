namespace Kestova.Lessons;

/// <summary>Of a quiz's cards only the right ones and some others are seen with each question, so that all of them are large.</summary>
public sealed class FewAtOnce : Component
{
    public Node[] cards = [];

    /// <summary>Where they are.</summary>
    public Vector2[] places = [];

    int asked = -1;

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { questionNum: >= 0 } quiz || quiz.questionNum == asked || quiz.questionNum >= quiz.problems.Length) return;
        asked = quiz.questionNum;
        var right = cards.Where(quiz.IsAnswer).ToArray();
        // Each time others, and nobody finds the right one where the last one was.
        var others = cards.Except(right).OrderBy(card => Mix(Array.IndexOf(cards, card) + 11 * asked));
        Node[] now = [.. right.Concat(others).Take(places.Length).OrderBy(card => Mix(Array.IndexOf(cards, card) + 5 * asked))];
        foreach (var card in cards) card.Hide();
        foreach (var (card, place) in now.Zip(places))
        {
            card.Position = place;
            card.Show();
            Springy.Spring(card["face"], .8f);
        }
    }

    static int Mix(int number) => (number + 3) * 7919 % 101;
}
