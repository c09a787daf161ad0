using System.Text.RegularExpressions;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Sentences with a gap, and words to drag into it.
public static partial class Kit
{
    /// <summary>
    /// Sentences are told with their pages, and then want a word back: <c>FillTheGaps(("Look at my card!", Page(…)), "Oh no, it rains! Put the words back.", ("I am in a big [town].", Page(…)), …)</c>.
    /// </summary>
    /// <param name="first">Leads on to the sentences by itself.</param>
    public static Node FillTheGaps((string Line, Node Page) first, string ask, params IReadOnlyList<(string Sentence, Node Page)> sentences) => FillTheGaps(Script(new GapQuizPart()), first, ask, sentences);

    /// <summary>The same with a script of your own.</summary>
    public static Node FillTheGaps(GapQuizPart part, (string Line, Node Page) first, string ask, params IReadOnlyList<(string Sentence, Node Page)> sentences)
    {
        string[] whole = [.. sentences.Select(s => s.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal))];
        string[] words = [.. sentences.Select(s => s.Sentence[(s.Sentence.IndexOf('[') + 1)..s.Sentence.IndexOf(']')])];
        Tell(part, [first.Line, .. whole, ask]);
        // They come back in another order.
        part.correctAnswerList = [.. Enumerable.Range(0, sentences.Count).Select(i => 1 + (i * (sentences.Count % 2 == 1 ? 2 : 1) + 1) % sentences.Count)];
        part.introPanel = new Node("sentences") { With = { sentences.Select(s => s.Page).Prepend(first.Page).Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
        var book = SentenceBook.Whole;
        part.answerText = SentenceBook.Answer();
        // A page comes alive when its word is back.
        var (seen, lines) = book.Written([.. part.correctAnswerList.Select(s => sentences[s - 1])], () => new InventorySlot());
        part.quizItemsList = [.. seen.Zip(lines, (picture, line) => Later(AsOne(ComeAlive(part, picture, line))))];
        string[] mixed = [.. words.Order(StringComparer.Ordinal)];
        var (places, height) = book.Words(words.Length);
        var small = OneSize(words, SentenceBook.WordWidth - 50, 66);
        return part.Asks(Lesson.Here, book, first.Page, mixed.Zip(places, (word, place) => Home(Named(word, Group(word, 0, 0, SentenceBook.WordWidth, height, new Shape { Color = Color.White, Radius = 36, Shadow = 8 },
            new DraggableItem { itemIdx = 1 + Array.IndexOf(words, word) }, Text(word, small, 0, 0, SentenceBook.WordWidth - 20, weight: 800))), place.X, place.Y)));
    }

    /// <summary>A page of a book and its sentence. When that is whole, it is written there, and the page comes alive.</summary>
    public static IEnumerable<Node> ComeAlive(GapQuizPart part, Node picture, Node line)
    {
        foreach (var word in line.Children.Where(c => c.Name != "paper")) word.Add(new HidesBehind { other = part.answerText });
        return [Shown(picture).With(new WakesWithWord { Sentence = part.answerText }), Shown(line)];
    }

    /// <summary>The scene of a script that has its sentences already. While the task is told, one looks at the first page.</summary>
    public static Node Asks(this GapQuizPart part, Place place, SentenceBook book, Node first, params IEnumerable<Node> words)
    {
        var asks = Shown(first.Copy());
        Node toDrag = new("to drag") { With = { new Instead { of = asks }, part.quizItemsList, Group("whole", 0, book.Line, SentenceBook.Widest, 100, part.answerText), words } };
        part.quizPanel = Later(new Node("quiz") { With = { asks, Later(toDrag.Fill()) } }.Fill());
        var scene = Scene(part, part.introPanel, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return On(place, scene);
    }

    /// <summary>The gaps have room for a hint: it says what is to be done while a question waits.</summary>
    public static Node WithHints(this Node scene)
    {
        foreach (var gap in scene.AllBelow<InventorySlot>().Select(slot => slot.Node))
            gap.Add(Text("", Math.Min(36, gap.Width * .1f), 0, 0, gap.Width - 16, color: Color.SoftInk, weight: 800).Meant());
        return scene;
    }

    /// <summary>A page as a small picture of itself. It has the stage's shape, or this height and only the page's middle.</summary>
    public static Node Photo(Node page, float x, float y, float width, float height = 0)
    {
        if (height == 0) height = width * World.Height / World.Width;
        var view = Group("view", 0, 0, World.Width, World.Height, Shown(page.Copy()));
        view.Scale = new(Math.Max(width / World.Width, height / World.Height));
        return Group("photo", x, y, width, height, new Mask { Radius = 32 }, view);
    }

    public static Node Shown(Node node)
    {
        node.Show();
        return node;
    }

    /// <summary>A sentence in as many lines as it needs, with a place, "gap", for the word in brackets. That is so wide, and takes what this piece lets it take.</summary>
    public static Node Gapped(string sentence, float letters, float gap, float widest = 1240, IPiece? takes = null)
    {
        // Before the rest of a word, "quick[ly]", there is no space, and a full stop follows the gap at once.
        const char joined = '\u2060';
        float Space(string word) => word[0] == joined ? 0 : char.IsPunctuation(word[0]) && word[0] != '[' ? letters * .06f : letters * .28f;
        var apart = Regex.Replace(Regex.Replace(sentence, @"(?<=\p{L})\[", $" {joined}["), @"\](?=\p{L})", $"] {joined}");
        (string Word, float Width, float Space)[] words = [.. Regex.Replace(Regex.Replace(apart, $@"(?<!{joined})\[", " ["), @"\]", "] ").Split(' ', StringSplitOptions.RemoveEmptyEntries).Aggregate(new List<string>(), Join)
            .Select(word => (Word: word.TrimStart(joined), Space: Space(word))).Select(word => (word.Word, word.Word[0] == '[' ? gap : new Label(word.Word, letters) { Weight = 800 }.Measure().X, word.Space))];
        List<List<(string Word, float Width, float Space)>> Lines(float room)
        {
            var lines = new List<List<(string Word, float Width, float Space)>> { new() };
            foreach (var word in words)
            {
                if (lines[^1].Sum(w => w.Width + w.Space) + word.Width > room && word.Word.Any(char.IsLetter)) lines.Add([]);
                lines[^1].Add(word);
            }
            return lines;
        }
        var lines = Lines(widest);
        // No word stands alone in the last line.
        for (var room = widest; lines.Count > 1 && room > widest / 2; room -= letters)
            if (Lines(room) is var even && even.Count == lines.Count) lines = even;
            else break;
        return Group(sentence, 0, 0, widest, 400, lines.SelectMany((line, row) =>
        {
            var x = -(line.Sum(w => w.Width + w.Space) + line[0].Space) / 2;
            var y = ((lines.Count - 1) / 2f - row) * letters * 2;
            return line.Select(word =>
            {
                x += word.Width + word.Space;
                var at = x - word.Width / 2;
                return word.Word[0] == '['
                    ? Group("gap", at, y, word.Width, letters * 1.7f, new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow }, takes)
                    : Text(word.Word, letters, at, y, word.Width + 8, weight: 800);
            });
        }));

        // What stands in brackets may have several words; a full stop goes with the word before it.
        static List<string> Join(List<string> words, string word)
        {
            if (words.Count > 0 && words[^1].TrimStart(joined)[0] == '[' && words[^1][^1] != ']') words[^1] += " " + word;
            else words.Add(word);
            return words;
        }
    }
}

/// <summary>What happens on a page happens once more as soon as its sentence is whole, and what has waited for that comes.</summary>
public sealed class WakesWithWord : Component
{
    public Label? Sentence;

    bool isWhole;

    protected override void OnFrame()
    {
        var now = Sentence is { Text.Length: > 0 };
        if (now && !isWhole)
        {
            Node.Wake();
            Node.GoesOn();
        }
        isWhole = now;
    }
}

/// <summary>Hides while something is written over it.</summary>
public sealed class HidesBehind : Component
{
    public Label? other;

    protected override void OnFrame() => Node.Opacity = other is { Text.Length: > 0 } ? 0 : 1;
}
