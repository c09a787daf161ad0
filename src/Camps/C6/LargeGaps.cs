/*
 * Builds a quiz from sentences with one word in square brackets. Fill first shows the pages with
 * the whole sentences, then photos with gapped sentences and the words as cards to drag. One
 * label, the answer text of the part, links the pieces: HappensAgain watches it and replays the
 * photo when text appears in it.
 */
namespace Kestova.Camps;

/// <summary>Sentences that want a word back, each below a picture as large as the stage has room for. The words stand beside it.</summary>
static class LargeGaps
{
    const float Middle = -170, Line = -322, Wide = 1390;

    /// <summary>The same sentences and pages as for <see cref="Kit.FillTheGaps(string, string, IReadOnlyList{ValueTuple{string, Node}})"/>.</summary>
    public static Node Fill(GapQuizPart part, (string Line, Node Page) first, string ask, params IReadOnlyList<(string Sentence, Node Page)> sentences)
    {
        // "The [cat] sleeps" gives "The cat sleeps" here and "cat" below. A sentence without
        // brackets makes the slice below throw.
        string[] whole = [.. sentences.Select(s => s.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal))];
        string[] words = [.. sentences.Select(s => s.Sentence[(s.Sentence.IndexOf('[') + 1)..s.Sentence.IndexOf(']')])];
        Tell(part, [first.Line, .. whole, ask]);
        // They come back in another order.
        part.correctAnswerList = [.. Enumerable.Range(0, sentences.Count).Select(i => 1 + (i * (sentences.Count % 2 == 1 ? 2 : 1) + 1) % sentences.Count)];
        // The first page shows at once and the others wait. Their order is that of the lines told
        // above; only the last line, the request, has no page.
        part.introPanel = new Node("sentences") { With = { sentences.Select(s => s.Page).Prepend(first.Page).Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
        var answer = new Label("", 50) { Weight = 800, Color = Color.Green.Darker(.3f), Touchable = false };
        part.answerText = answer;
        // Ten letters need 290, while eight would need 240 and get 260. An empty list of sentences
        // throws here.
        var gap = Math.Max(260, words.Max(word => word.Length) * 25 + 40);
        // Items follow the list of answers, which counts from 1: three sentences come as 2, 1, 3
        // and four as 2, 3, 4, 1. Its step of 2 is kept for odd counts, since with even ones it
        // would repeat some sentences and miss others.
        part.quizItemsList = [.. part.correctAnswerList.Select(s => Later(Group($"{s}", 0, 0, 0, 0,
            Panel("frame", Middle, 132, Wide + 28, Wide * World.Height / World.Width + 28, Color.White),
            Photo(sentences[s - 1].Page, Middle, 132, Wide).With(new HappensAgain { sentence = answer }),
            Gapped(sentences[s - 1].Sentence, Letters(s - 1), gap, 1460, new InventorySlot()).With(new HidesBehind { other = answer }).At(Middle, Line))))];
        // It keeps to its line.
        float Letters(int sentence) => Math.Min(50, (1380 - gap) / new Label(whole[sentence].Replace(words[sentence], "", StringComparison.Ordinal), 1000) { Weight = 800 }.Measure().X * 1000);
        // Up to five words stand 150 apart; eight have to move together to 100.
        var step = Math.Min(150, 800f / words.Length);
        var letters = Math.Min(46, 530f / words.Max(word => word.Length));
        // The original already stands among the intro pages, so the quiz opens with a copy.
        var asks = first.Page.Copy();
        asks.Show();
        // Cards are sorted by their words, so their places don't betray the order of the
        // sentences. The index keeps the sentence's own number, counted from 1 like the answers.
        Node toDrag = new("to drag")
        {
            With =
            {
                new Instead { of = asks },
                Panel("paper", Middle, Line, 1500, 124, "#FFFDF5"),
                Group("gaps", 0, 0, 0, 0, part.quizItemsList),
                Group("sentence", Middle, Line, 1460, 124, answer),
                words.Select((word, i) => (word, i)).OrderBy(w => w.word, StringComparer.Ordinal).Select((w, at) =>
                    Home(Named(w.word, Group(w.word, 0, 0, 340, step - 18, new Shape { Color = Color.White, Radius = 32, Shadow = 8 }, new DraggableItem { itemIdx = 1 + w.i }, Text(w.word, letters, 0, 0, 330, weight: 800))),
                        762, 390 - at * step)),
            },
        };
        part.quizPanel = Later(new Node("quiz") { With = { asks, Later(toDrag.Fill()) } }.Fill());
        var scene = Scene(part, part.introPanel, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        // The first page must have a Backdrop, whose place becomes that of the whole scene.
        return On(first.Page.Below<Backdrop>()!.Place, scene);
    }
}

/// <summary>A photo in which everything happens once more when its sentence is whole.</summary>
public sealed class HappensAgain : Component
{
    public Label? sentence;

    /// <summary>
    /// What the last frame found, so that a change can be told from a lasting state.
    /// </summary>
    bool isWhole;

    protected override void OnFrame()
    {
        // The pattern is tested before the comparison, and a missing label counts as empty. Only a
        // change gets past this line: new text wakes the view once, and clearing it merely makes
        // ready for the next time.
        if (sentence is { Text.Length: > 0 } == isWhole) return;
        isWhole = !isWhole;
        if (isWhole) Node["view"].Wake();
    }
}
