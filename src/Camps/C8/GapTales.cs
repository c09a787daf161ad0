namespace Kestova.Camps;

/// <summary>A tale is told, and then its sentences want a word back. Each has three cards of its own.</summary>
/// <param name="hints">An open gap says what is to be done.</param>
public abstract class GapTale(bool hints = true) : GapQuizPart
{
    public bool HasHints => hints;
}

/// <summary>A sentence of a tale, the word that it wants back in brackets, two words that are wrong there, and its page.</summary>
sealed record Sentence(string Line, string Others, Node Page)
{
    public string Whole => Line.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal);
    public string Word => Line[(Line.IndexOf('[') + 1)..Line.IndexOf(']')];
    public bool HasGap => Line.Contains('[');
}

static class GapTales
{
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
    /// <param name="large">Pictures fill the stage, down to a strip with the sentence and its words. Nobody on them may be larger than 1.</param>
    public static Node Of(GapTale part, Place place, IReadOnlyList<Node> pages, IReadOnlyList<Sentence> asked, bool large = false)
    {
        const float letters = 62;
        var (middle, line, cards) = large ? (0f, -176f, -294f) : (195, -112, -302);
        var gap = asked.Max(s => new Label(s.Word, letters) { Weight = 800 }.Measure().X) + 50;
        if (part.HasHints) gap = Math.Max(gap, 330);
        var answer = new Label("", letters) { Weight = 800, Color = Color.Green.Darker(.3f), Touchable = false };
        part.answerText = answer;
        part.quizItemsList = [.. asked.Select((sentence, q) => Later(Group($"question {q + 1}", middle, 0, 0, 0,
        [
            (large ? Photo(sentence.Page, 0, 225, 1940) : Photo(sentence.Page, 0, 262, 940)).With(new WakesWithWord { Sentence = answer }),
            large ? Flat("strip", 0, -340, 1960, 440, "#FFFDF5", 40) : null,
            Gapped(sentence.Line, letters, gap, takes: new InventorySlot()).With(new HidesBehind { other = answer }).At(0, line),
            .. sentence.Others.Split(", ").Append(sentence.Word).Order(StringComparer.Ordinal).Select((word, i) => Home(Group(word, 0, 0, 390, 120,
                new Shape { Color = Color.White, Radius = 40, Shadow = 8 },
                new DraggableItem { itemIdx = word == sentence.Word ? part.correctAnswerList[q] : -1 },
                Text(word, 60, 0, 0, 370, weight: 800)), (i - 1) * 430, cards)),
        ])))];
        part.introPanel = new Node("tale") { With = { pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
        var whole = Group("whole", middle, line, 1260, large ? 120 : 200, answer);
        var photos = WithoutWords([.. asked.Select(s => s.Page)]);
        part.quizPanel = Later(new Node("quiz")
        {
            With =
        {
            Group("asks", 0, 0, World.Width, World.Height, photos, Host()),
            Later(new Node("to drag") { With =
            {
                new Instead { of = photos },
                large ? null : Flat("paper", middle, 148, 1390, 752, "#FFFDF5", 40),
                large ? null : whole,
                part.quizItemsList,
                large ? whole : null,
            } }.Fill()),
        }
        }.Fill());
        var scene = Scene(part, part.introPanel, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return On(place, part.HasHints ? scene.WithHints() : scene);
    }
}

/// <summary>Lies on the photo of a page. All that happens there happens once more as soon as its sentence is whole.</summary>
public sealed class WakesWithWord : Component
{
    public Label? Sentence;

    bool isWhole;

    protected override void OnFrame()
    {
        var now = Sentence is { Text.Length: > 0 };
        if (now && !isWhole)
        {
            var page = Node["view"][0];
            page.Hide();
            page.Show();
            Node.Shine();
        }
        isWhole = now;
    }
}
