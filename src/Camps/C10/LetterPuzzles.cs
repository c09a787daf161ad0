namespace Kestova.Camps;

/// <summary>
/// A word puzzle. Touching a clue lights its word and tells about it; letters are dragged into the cells in any order, and lie in their row again at once.
/// </summary>
public abstract class LetterPuzzle : CardDragPart, ISpelling
{
    /// <summary>For each word its clue, with a mark "right", the light around its cells, and what is said about it.</summary>
    public Node[] clues = [], highlightTrans = [];
    public string[] ProbelmDescription = [];
    public Clip?[] ProblemAudio = [];

    /// <summary>The word whose clue was touched last.</summary>
    [NotStored] public int selectedOrderNum = -1;

    [NotStored] public int lettercount;

    protected override bool HasPointer => false;

    public override IEnumerable<string> Lacks()
    {
        if (new[]
        {
            highlightTrans.Length,
            ProbelmDescription.Length,
            ProblemAudio.Length,
        }.Any(count => count != clues.Length)) yield return "a light and a line for each clue";
        foreach (var lack in base.Lacks().Concat(clues.Without("right")).Concat(slotItemList.Without("letter"))) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var (i, clue) in clues.Index()) clue.Calls(buttonCallBack, i);
        base.OnStart();
    }

    public void buttonCallBack(int word)
    {
        selectedOrderNum = word;
        clues.Select(clue => clue["right"]).ShowOnly(word);
        highlightTrans.ShowOnly(word);
        Narrate(ProbelmDescription[word], ProblemAudio[word]);
    }

    public bool Wants(Node card, Node place) => !place["letter"].Active
        && problems.Any(p => p._answer == $"{card.Get<CardIdentifier>()!._identifier},{place.Get<CardIdentifier>()!._identifier}");

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        // A cell that was filled a moment ago may get its letter once more.
        if (dropt["letter"].Active) yield break;
        dropt["letter"].Show();
        Player.PlayRightClickClip();
        if (++lettercount < problems.Length) yield break;
        Close();
        // The cell that calls this may be hidden soon.
        Begin(End());
    }

    Steps End()
    {
        yield return 1;
        yield return Run(Solved());
        FinishPart();
    }

    /// <summary>What is to be seen when all letters are there.</summary>
    protected virtual Steps Solved()
    {
        yield break;
    }
}

/// <summary>Takes the letter that belongs here, whichever word it is in.</summary>
public abstract class LetterCell : FreeDragSlot;

public sealed class PuzzleSlot1 : LetterCell;
public sealed class PuzzleSlot2 : LetterCell;

/// <summary>In the end the puzzle goes, and its child "end" is seen.</summary>
public sealed class WordPuzzle1 : LetterPuzzle
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, PuzzleSlot1>(cardList, cards, dtype);

    protected override Steps Solved()
    {
        Node["Grid"].Hide();
        Node["w"].Hide();
        Node.Child("end")?.Show();
        yield return 5;
    }
}

public sealed class WordPuzzle2 : LetterPuzzle
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, PuzzleSlot2>(cardList, cards, dtype);
}

/// <summary>A word of a puzzle, where its first letter stands, counted from the upper left, how it is told, and what is seen meanwhile.</summary>
sealed record Clue(string Word, Sprite Picture, string Line, int Column, int Row, Node Page, bool Down = false)
{
    public (int Column, int Row) this[int letter] => Down ? (Column, Row + letter) : (Column + letter, Row);
}

static class PuzzleScenes
{
    /// <summary>
    /// A puzzle over words that may cross. Before each word there is room for its clue; when that is touched, its page fills the stage behind the puzzle:
    /// <c>Of(new WordPuzzle1(), Place.Park, "Touch a picture!", 90, Page(…), new("win", "🏆", "You … it!", 1, 0, Page(…)), …)</c>.
    /// </summary>
    /// <param name="first">What is seen before anything is touched.</param>
    /// <param name="end">What is seen when the puzzle goes.</param>
    public static Node Of(LetterPuzzle part, Place place, string task, float size, Node first, Node? end, params IReadOnlyList<Clue> words)
    {
        const float middle = 484, above = 140;
        var cells = words.SelectMany(w => w.Word.Select((letter, i) => (At: w[i], Letter: letter))).Distinct().ToArray();
        var columns = cells.Max(c => c.At.Column) + 1;
        var rows = cells.Max(c => c.At.Row) + 1;
        Vector2 Where((int Column, int Row) at) => new((at.Column - (columns - 1) / 2f) * size, ((rows - 1) / 2f - at.Row) * size);

        part.slotItemList = [.. cells.Select(c => Group($"cell {c.At.Column} {c.At.Row}", Where(c.At).X, Where(c.At).Y, size - 8, size - 8,
            new Shape { Color = "#FFFDF5", Radius = 18, Border = 6, BorderColor = "#C08552" },
            Later("letter", Text($"{c.Letter}", size * .62f, 0, 0, size - 8, size - 8, color: Color.Green.Darker(.3f), weight: 800))))];
        part.slotItems = [.. part.slotItemList.Select(cell => new Card { _identifier = cell.Name })];
        part.problems = [.. cells.Zip(part.slotItemList, (c, cell) => new Question { _answer = $"{c.Letter},{cell.Name}" })];
        (part.problems[0]._questionText, part.problems[0]._questionAudio) = (task, Spoken(task));
        part.highlightTrans = [.. words.Select(w =>
        {
            var (middleOfWord, length) = ((Where(w[0]) + Where(w[w.Word.Length - 1])) / 2, w.Word.Length * size + 10);
            var (width, height) = w.Down ? (size + 10, length) : (length, size + 10);
            return Later(Group("light", middleOfWord.X, middleOfWord.Y, 0, 0,
                Seen(w.Page, -middle - middleOfWord.X, -above - middleOfWord.Y),
                Paper(-middleOfWord.X, -middleOfWord.Y),
                Group("word", 0, 0, width, height, new Shape { Color = Color.Yellow, Radius = 26, Touchable = false })));
        })];
        part.clues = [.. words.Select(w =>
        {
            var at = Where(w[-1]);
            return Group($"clue {w.Word}", at.X, at.Y, size - 4, size - 4,
                new Shape { Color = Color.Blue, Radius = 24, Shadow = 6 },
                RightMark(size - 4, size - 4),
                Pic(w.Picture, 0, 0, size * .8f));
        })];
        part.ProbelmDescription = [.. words.Select(w => w.Line)];
        part.ProblemAudio = Spoken(part.ProbelmDescription);

        char[] letters = [.. cells.Select(c => c.Letter).Distinct().Order()];
        var step = Math.Min(134, 1800f / letters.Length);
        part.dragItemList = [.. letters.Select(letter => DragCard($"{letter}", step - 12, 128))];
        part.dragItems = [.. letters.Select(letter => new Card { _identifier = $"{letter}" })];
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        return On(place, Scene(part,
            end is null ? null : Later("end", end),
            Seen(first, 0, 0),
            Group("Grid", middle, above, 0, 0,
            [
                Paper(0, 0),
                .. part.highlightTrans,
                .. part.slotItemList,
                .. part.clues,
            ]),
            Group("w", 0, -265, 0, 0, part.dragItemList.Zip(SideBySide(letters.Length, step), (tile, x) => Home(tile, x)))));

        Node Paper(float x, float y) => Panel("paper", x, y, columns * size + 60, rows * size + 50, "#FFF3D6");

        // Whoever is on it stands to the left of the puzzle, and above the letters.
        static Node Seen(Node page, float x, float y) => Photo(Shown(page).Beside(-1.95f, 105), x, y, 1920);
    }
}
