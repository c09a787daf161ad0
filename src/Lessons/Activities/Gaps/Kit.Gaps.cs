using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Sentences with a gap, and words to drag into it.
public static partial class Kit
{
    /// <summary>
    /// Sentences are told with their pages, and then want a word back: <c>FillTheGaps("Look at my card!", "Oh no, it rains! Put the words back.", ("I am in a big [town].", Page(…)), …)</c>.
    /// </summary>
    /// <param name="first">Leads on to the sentences by itself.</param>
    public static Node FillTheGaps(string first, string ask, params IReadOnlyList<(string Sentence, Node Page)> sentences) => FillTheGaps((first, sentences[0].Page.Copy()), ask, sentences);

    /// <summary>The same, and the first line has a page of its own.</summary>
    public static Node FillTheGaps((string Line, Node Page) first, string ask, params IReadOnlyList<(string Sentence, Node Page)> sentences)
    {
        var part = Script(new GapQuizPart());
        string[] whole = [.. sentences.Select(s => s.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal))];
        string[] words = [.. sentences.Select(s => s.Sentence[(s.Sentence.IndexOf('[') + 1)..s.Sentence.IndexOf(']')])];
        Tell(part, [first.Line, .. whole, ask]);
        // They come back in another order.
        part.correctAnswerList = [.. Enumerable.Range(0, sentences.Count).Select(i => 1 + (i * (sentences.Count % 2 == 1 ? 2 : 1) + 1) % sentences.Count)];
        part.introPanel = new Node("sentences") { With = { sentences.Select(s => s.Page).Prepend(first.Page).Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
        var letters = OneSize(words, 300, 64);
        var gap = words.Max(w => new Label(w, letters) { Weight = 800 }.Measure().X) + 50;
        var answer = new Label("", letters) { Weight = 800, Color = Color.Green.Darker(.3f), Touchable = false };
        part.answerText = answer;
        var caption = Group("whole", 0, -212, 1300, 170, new Shape { Color = "#FFFDF5", Radius = 40, Touchable = false }, Group("sentence", 0, 0, 1240, 170, answer));
        // Each has its page beside it as a photo, which comes alive when its word is back.
        part.quizItemsList = [.. part.correctAnswerList.Select(s =>
        {
            const float top = 284;
            var line = Gapped(sentences[s - 1].Sentence, letters, gap, takes: new InventorySlot()).With(new HidesBehind { other = answer });
            var (lines, photo) = (SentencePaper.HeightOf(line), 2 * top - 20 - SentencePaper.HeightOf(line));
            return Later(Group($"{s}", 0, 0, 1280, 560,
                Photo(sentences[s - 1].Page, 0, top - photo / 2, photo * World.Width / World.Height).With(new ComesTrue { sentence = answer, caption = caption }),
                line.At(0, lines / 2 - top)));
        })];
        var paper = Group("paper", BoardMiddle.X, 122, 1360, 596, new Shape { Color = "#FFFDF5", Bottom = "#FFF3D6", Radius = 40, Shadow = 12, Touchable = false },
            Group("gaps", 0, 0, 1280, 560, part.quizItemsList),
            caption);
        string[] mixed = [.. words.Select((w, i) => (w, i)).OrderBy(w => w.w, StringComparer.Ordinal).Select(w => w.w)];
        // More than six words hang in two rows.
        var columns = words.Length <= 6 ? words.Length : (words.Length + 1) / 2;
        var (step, height) = (Math.Min(300, 1420f / columns), words.Length <= 6 ? 120f : 88);
        Vector2[] places = [.. InRows(words.Length, columns, step, height + 10, BoardMiddle.X, words.Length <= 6 ? -250 : -270)];
        var pages = WithoutWords([.. sentences.Select(s => s.Page)]);
        var asks = Group("asks", 0, 0, World.Width, World.Height, pages, Host());
        part.quizPanel = Later(new Node("quiz") { With = { asks, Later(new Node("to drag") { With = { new Instead { of = pages }, paper, mixed.Select((word, i) =>
            Home(Named(word, Group(word, 0, 0, step - 20, height, new Shape { Color = Color.White, Radius = 36, Shadow = 8 },
                new DraggableItem { itemIdx = 1 + Array.IndexOf(words, word) }, Text(word, Math.Min(letters, OneSize(words, step - 50, 60)), 0, 0, step - 30, weight: 800))),
                places[i].X, places[i].Y)) } }.Fill()) } }.Fill());
        var scene = Scene(part, part.introPanel, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return On(Lesson.Here, scene);
    }

    /// <summary>The gaps have room for a hint: it says what is to be done while a question waits.</summary>
    public static Node WithHints(this Node scene)
    {
        foreach (var gap in scene.AllBelow<InventorySlot>().Select(slot => slot.Node))
            gap.Add(Text("", Math.Min(36, gap.Width * .1f), 0, 0, gap.Width - 16, color: Color.SoftInk, weight: 800).Meant());
        return scene;
    }

    /// <summary>While the task is told, all pages lie there, each with an empty place under it.</summary>
    public static Node WithoutWords(IReadOnlyList<Node> pages)
    {
        var across = (pages.Count + 1) / 2;
        var width = Math.Min(370, 1280f / across - 30);
        return Group("without words", BoardMiddle.X, 122, 1340, 576,
        [
            new Shape { Color = "#FFFDF5", Radius = 40, Shadow = 12, Touchable = false },
            .. InRows(pages.Count, across, 1280f / across, 280).SelectMany((at, i) => new[]
            {
                Photo(pages[i], at.X, at.Y + 28, width),
                Pill("gap", at.X, at.Y - 106, 180, 40, "#FFE9A8"),
            }),
        ]);
    }

    /// <summary>A page as a small picture of itself.</summary>
    public static Node Photo(Node page, float x, float y, float width)
    {
        var view = Group("view", 0, 0, World.Width, World.Height, Shown(page.Copy()));
        view.Scale = new(width / World.Width);
        return Group("photo", x, y, width, width * World.Height / World.Width, new Mask { Radius = 32 }, view);
    }

    internal static Node Shown(Node node)
    {
        node.Show();
        return node;
    }

    /// <summary>A sentence in as many lines as it needs, with a place, "gap", for the word in brackets. That is so wide, and takes what this piece lets it take.</summary>
    public static Node Gapped(string sentence, float letters, float gap, float widest = 1240, IPiece? takes = null)
    {
        // A full stop follows the gap at once.
        float Space(string word) => char.IsPunctuation(word[0]) && word[0] != '[' ? letters * .06f : letters * .28f;
        var lines = new List<List<(string Word, float Width)>> { new() };
        foreach (var word in sentence.Replace("[", " [", StringComparison.Ordinal).Replace("]", "] ", StringComparison.Ordinal).Split(' ', StringSplitOptions.RemoveEmptyEntries).Aggregate(new List<string>(), Join))
        {
            var width = word[0] == '[' ? gap : new Label(word, letters) { Weight = 800 }.Measure().X;
            if (lines[^1].Sum(w => w.Width + Space(w.Word)) + width > widest && word.Any(char.IsLetter)) lines.Add([]);
            lines[^1].Add((word, width));
        }
        return Group(sentence, 0, 0, widest, 400, lines.SelectMany((line, row) =>
        {
            var x = -(line.Sum(w => w.Width + Space(w.Word)) + Space(line[0].Word)) / 2;
            var y = ((lines.Count - 1) / 2f - row) * letters * 2;
            return line.Select(word =>
            {
                x += word.Width + Space(word.Word);
                var at = x - word.Width / 2;
                return word.Word[0] == '['
                    ? Group("gap", at, y, word.Width, letters * 1.7f, new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow }, takes)
                    : Text(word.Word, letters, at, y, word.Width + 8, weight: 800);
            });
        }));

        // What stands in brackets may have several words; a full stop goes with the word before it.
        static List<string> Join(List<string> words, string word)
        {
            if (words.Count > 0 && words[^1][0] == '[' && words[^1][^1] != ']') words[^1] += " " + word;
            else words.Add(word);
            return words;
        }
    }
}

/// <summary>A photo that fills the paper, and shows once more what happens there, as soon as its sentence is whole.</summary>
public sealed class ComesTrue : Component
{
    public Label? sentence;
    public Node? caption;

    const float Wide = 1024;

    bool isTrue;
    Vector2 home;

    protected override void OnCreated() => home = Node.Position;

    protected override void OnFrame()
    {
        var isWhole = sentence is { Text.Length: > 0 };
        caption?.Opacity = isWhole ? 1 : 0;
        if (isWhole == isTrue) return;
        isTrue = isWhole;
        Node.ToFront();
        Node.MoveTo(isTrue ? new Vector2(0, 8) : home, .4f);
        Node.ScaleTo(isTrue ? Wide / Node.Width : 1, .4f);
        if (isTrue) Node["view"].Wake();
    }
}

/// <summary>Hides while something is written over it.</summary>
public sealed class HidesBehind : Component
{
    public Label? other;

    protected override void OnFrame() => Node.Opacity = other is { Text.Length: > 0 } ? 0 : 1;
}
