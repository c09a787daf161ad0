using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>One word after the other: its picture, and a sentence about it.</summary>
    public static Node Tell(IReadOnlyList<Word> words) => On(Lesson.Here, Story([.. words.Select((word, i) => (word.Sentence, TellPage(word, i)))]));

    /// <summary>Tap the picture that answers the question. As a closing quiz it asks ten questions for 1000 points.</summary>
    /// <param name="at">Where the cards are. The lesson's place chooses, unless one is named.</param>
    /// <param name="grows">What grows with every right answer of a closing quiz.</param>
    public static Node TapTheCard(IReadOnlyList<Word> words, bool closing = false, Staging? at = null, Grows? grows = null)
    {
        at ??= closing ? StagingWith(grows) : null;
        var answers = StageFor(words, at, atOnce: 4);
        var part = Asked(Script(new CardQuizPart()), words, answers.Cards, CardOf, w => w.Question, closing ? 10 : words.Count);
        var scene = On(Lesson.Here, Scene(part, [answers.Scenery, Host(), .. answers.Cards]));
        return closing ? WithCounter(scene, part, grows) : scene;
    }

    /// <summary>The things stand about in a landscape; touch the one that answers the question.</summary>
    public static Node FindThem(IReadOnlyList<Word> words, Place place)
    {
        var things = Standing(words);
        return On(place, Scene(Asked(Script(new CardQuizPart()), words, things.Children, CardOf, w => w.Question, words.Count), things));
    }

    static Node Standing(IReadOnlyList<Word> words) => Group("things", 0, 0, 1800, 760, Things(words));

    // Ties a quiz to its cards, and asks so many questions.
    static CardQuizPart Asked(CardQuizPart part, IReadOnlyList<Word> words, IReadOnlyList<Node> cards, Func<Word, Card> card, Func<Word, string> question, int count)
    {
        (part.cardTransList, part.cards) = ([.. cards], [.. words.Select(card)]);
        part.problems = ToBeRead(Mixed(words, count).Select(w => Ask(question(w), w.Text)));
        return part;
    }

    /// <summary>"bear" for "bear happy".</summary>
    static string NameOf(string teller) => teller.Split(' ')[0];

    /// <summary>Cards side by side on the board, as large as it lets them be; more than four hang in two rows.</summary>
    public static Node CardRow(int count, float widest = 330)
    {
        var columns = count <= InOneRow ? count : (count + 1) / 2;
        var width = Math.Min(widest, 1340f / columns - 36);
        var height = Math.Min(count <= InOneRow ? 380 : 305, width * 1.2f);
        return Group("cards", BoardMiddle.X, count <= InOneRow ? BoardMiddle.Y : BoardMiddle.Y - MoreBoard / 2, 1360, 0,
            [new Grid { Columns = columns, Cell = new(width, height), Spacing = new(36, 30), FitHeight = true, CentersLast = true }, .. Enumerable.Range(1, count).Select(i => CardNode($"card {i}", width, height))]);
    }
}
