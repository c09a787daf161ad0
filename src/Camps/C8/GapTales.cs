namespace Kestova.Camps;

/// <summary>A tale is told, and then its sentences want a word back. Each has three cards of its own.</summary>
/// <param name="hints">An open gap says what is to be done.</param>
public abstract class GapTale(bool hints = true) : GapQuizPart
{
    public bool HasHints => hints;
}

/// <summary>As soon as the sentence is whole, its page goes on.</summary>
public sealed class GoesOnWithWord : Component
{
    public Label? Sentence;
    public Node? Now, Then;

    protected override void OnFrame()
    {
        Then!.Active = Sentence is { Text.Length: > 0 };
        Now!.Active = !Then.Active;
    }
}

/// <summary>A sentence of a tale, the word that it wants back in brackets, two words that are wrong there, its page, and what happens once it has its word.</summary>
sealed record Sentence(string Line, string Others, Node Page, Node? Then = null)
{
    public string Whole => SentenceScenes.Whole(Line);
    public string Word => SentenceScenes.Found(Line);
    public bool HasGap => Line.Contains('[');
}

/// <summary>Grows and shrinks a little: something belongs here.</summary>
public sealed class Beckons : Component
{
    protected override void OnFrame() => Node.Zoom = 1 + .05f * MathF.Sin((float)World.Time * 4);
}

static class GapTales
{
    /// <summary>Open gaps glow.</summary>
    public static Node WithGlowingGaps(this Node scene)
    {
        foreach (var gap in scene.AllBelow<InventorySlot>().Select(slot => slot.Node))
            gap.Add(Group("glow", 0, 0, gap.Width, gap.Height, new Shape { Color = Color.Clear, Border = 14, BorderColor = "#FFB21E", Radius = 28, Touchable = false }, new Beckons()), 0);
        return scene;
    }

    /// <summary>
    /// <c>Of(part, Place.Room, ("My story.", Page(…)), "Drag the words.", new("The bell [rang].", "sang, slept", Page(…)), new("I was happy.", "", Page(…)))</c>:
    /// sentences without brackets are only told.
    /// </summary>
    /// <param name="first">Leads on to the others by itself.</param>
    public static Node Of(GapTale part, Place place, (string Line, Node Page) first, string ask, params IReadOnlyList<Sentence> tale)
    {
        Tell(part, [first.Line, .. tale.Select(s => s.Whole), ask]);
        part.correctAnswerList = [.. tale.Index().Where(s => s.Item.HasGap).Select(s => s.Index + 1)];
        return Of(part, place, [first.Page, .. tale.Select(s => s.Page)], [.. tale.Where(s => s.HasGap)]);
    }

    /// <summary>The same with sentences of their own; the script has its lines already.</summary>
    public static Node Of(GapTale part, Place place, IReadOnlyList<Node> pages, IReadOnlyList<Sentence> asked)
    {
        var book = SentenceBook.Whole;
        part.answerText = SentenceBook.Answer();
        var (seen, lines) = book.Written([.. asked.Select(s => (s.Line, s.Page))], () => new InventorySlot(), least: part.HasHints ? 330 : 0);
        for (var q = 0; q < seen.Length; q++)
            if (asked[q].Then is { } page)
            {
                Node now = Shown(seen[q]), then = Later(book.Picture(page));
                seen[q] = AsOne(new GoesOnWithWord { Sentence = part.answerText, Now = now, Then = then }, now, then);
            }
        // What is called "text" in a gap would get the hint.
        if (!part.HasHints)
            foreach (var line in lines) line["gap"]["text"].Name = "word";
        var (at, height) = book.Words(3);
        part.quizItemsList = [.. asked.Select((sentence, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
            [
                .. ComeAlive(part, seen[q], lines[q]),
                .. Among(sentence.Word, q, sentence.Others.Split(", ")).Select((word, i) => Home(Group(word, 0, 0, SentenceBook.WordWidth, height,
                    new Shape { Color = Color.White, Radius = 40, Shadow = 8 },
                    new DraggableItem { itemIdx = word == sentence.Word ? part.correctAnswerList[q] : -1 },
                    Text(word, 64, 0, 0, SentenceBook.WordWidth - 20, weight: 800)), at[i].X, at[i].Y)),
            ])))];
        part.introPanel = new Node("tale") { With = { pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
        var scene = part.Asks(place, book, pages[0]);
        return part.HasHints ? scene.WithHints() : scene;
    }
}
