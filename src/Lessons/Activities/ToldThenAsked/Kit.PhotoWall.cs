using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static partial class Kit
{
    /// <summary>Words are told on whole pages. Then four of these hang on the wall at a time, as large as it, and one is asked for.</summary>
    /// <param name="pages">One for each word. Its sentence is told there.</param>
    public static Node PhotoWall(string who, Place wall, IReadOnlyList<Word> words, params IReadOnlyList<Node> pages)
    {
        const float width = 800, height = width * 9 / 16;
        // The first question isn't about the first word.
        var asked = Enumerable.Range(0, words.Count).Select(i => (i * 2 + 1) % (words.Count + 1 - words.Count % 2)).Where(i => i < words.Count).Distinct().ToArray();
        return AskOnPages(wall, who, [.. asked.Select((right, n) => new QuestionPage(words[right].Question, words[right].Text, Page(wall, Hung(right, n)).Calm()))])
            .After([.. words.Zip(pages, (word, page) => (new[] { (who, word.Sentence) }, page))]);

        IEnumerable<Node> Hung(int right, int question)
        {
            int[] shown = [.. Enumerable.Range(0, words.Count).Select(i => (right + i) % words.Count).Take(4)];
            return InRows(4, 2, width + 40, height - 14, 0, 40).Select((at, place) =>
            {
                var word = shown[(place + question * 3 + 1) % 4];
                Node Photo() => AsOne(Scenic.Box(at.X, at.Y, width - 46, height - 22, 34, Color.White).Shaded(8), Kit.Photo(pages[word], at.X, at.Y, width - 80));
                return Spot(words[word].Text, at.X, at.Y, width, height - 50, Photo(), word == right ? [Photo().Wobbles(3, .05f), Pic("❤️", at.X + 330, at.Y - 130, 190).Comes(.2f), Pic("❤️", at.X - 330, at.Y - 150, 130).Comes(.4f)] : [Photo()]);
            });
        }
    }
}
