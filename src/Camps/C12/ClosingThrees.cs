/*
 * Builds a closing sheet on which each sentence has its own picture and three word cards. One list
 * of sentences feeds the problems, sounds, pictures, lines and cards, so they share an order, and
 * an index means the same question in each of them. The finished scene is wrapped with a counter
 * that is given grows.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Camps;

static class ClosingThrees
{
    /// <summary>A closing sheet with a large picture for each sentence, and three words of its own: the missing one, and two others.</summary>
    public static Node ClosesInThrees(this ClosingSheet part, Place place, Grows grows, params IReadOnlyList<(string Sentence, string[] Others, Node Page)> asked)
    {
        var book = SentenceBook.Whole;
        var (seen, lines) = book.Written([.. asked.Select(a => (a.Sentence, a.Page))]);
        Node[][] words = [.. asked.Select((a, i) => book.Cards(Mixed(SentenceScenes.Found(a.Sentence), a.Others, i), atOnce: 3))];
        part.problems = [.. asked.Select(a => Ask("", SentenceScenes.Found(a.Sentence)))];
        foreach (var (problem, a) in part.problems.Zip(asked)) problem._questionAudio = Spoken(SentenceScenes.Heard(a.Sentence));
        part.cardTransList = [.. words.SelectMany(three => three)];
        part.cards = [.. part.cardTransList.Select(word => new Card { _identifier = word.Name })];
        part.isRightanswer = true;
        part._rightaudio = Spoken(asked.Select(a => SentenceScenes.Whole(a.Sentence)));
        part._proanswer = [.. lines.Select(line => line["gap"]["text"].Get<Label>()!)];
        return WithCounter(On(place, Scene(part,
            Group("behind", 0, 0, 0, 0),
            Group("pictures", 0, 0, 0, 0, seen),
            Group("sentences", 0, 0, 0, 0, lines),
            WithEachQuestion(words.Select(three => AsOne(three))))), part, grows);

        // The right one lies somewhere else each time.
        static string[] Mixed(string right, string[] others, int question)
        {
            // Gives the index of the right word among the three: questions 0 to 5 yield 0, 2, 1,
            // 1, 0, 2. The range cut below needs at least two other words, because an index of 2
            // takes both before the right one.
            var at = (question * 2 + question / 3) % 3;
            return [.. others[..at], right, .. others[at..]];
        }
    }
}
