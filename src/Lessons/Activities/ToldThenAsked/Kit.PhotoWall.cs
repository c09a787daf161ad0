using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static partial class Kit
{
    /// <summary>Words are told on whole pages. Then two of these hang on the wall at a time, and one is asked for.</summary>
    /// <param name="pages">One for each word. Its sentence is told there.</param>
    public static Node PhotoWall(string who, Place wall, IReadOnlyList<Word> words, params IReadOnlyList<Node> pages)
    {
        const float width = 930, height = width * 9 / 16;
        // The first question isn't about the first word.
        var asked = Enumerable.Range(0, words.Count).Select(i => (i * 2 + 1) % (words.Count + 1 - words.Count % 2)).Where(i => i < words.Count).Distinct().ToArray();
        return AskOnPages(wall, who, [.. asked.Select((right, n) => new QuestionPage(words[right].Question, words[right].Text, Page(wall, Hung(right, n)).Calm()))])
            .After([.. words.Zip(pages, (word, page) => (new[] { (who, word.Sentence) }, page))]);

        // Two at a time; whatever is found is seen from near, as it happens once more.
        IEnumerable<Node> Hung(int right, int question)
        {
            var other = (right + 1 + question % (words.Count - 1)) % words.Count;
            int[] shown = question % 2 == 0 ? [right, other] : [other, right];
            return shown.Select((word, place) =>
            {
                var x = place == 0 ? -478 : 478;
                Node Photo() => AsOne(Scenic.Box(x, 20, width, height + 16, 34, Color.White).Shaded(8), Kit.Photo(pages[word], x, 20, width - 40));
                var photo = Spot(words[word].Text, x, 20, width, height, Photo(), Photo());
                return word == right ? photo.Nearer(1.95f) : photo;
            });
        }
    }
}
