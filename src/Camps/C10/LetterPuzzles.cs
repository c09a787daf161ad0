namespace Kestova.Camps;

/// <summary>
/// A word puzzle. Touching a clue lights its word and tells about it; letters are dragged into the cells in any order, and lie in their row again at once.
/// </summary>
public abstract class LetterPuzzle : CardDragPart, ISpelling
{
    /// <summary>For each word its cells, its clue with a mark "right", what shows while it is the one that was touched, and what is said about it.</summary>
    public Node[] Cells = [], clues = [], highlightTrans = [];
    public string[] ProbelmDescription = [];
    public Clip?[] ProblemAudio = [];

    /// <summary>The word whose clue was touched last.</summary>
    [NotStored] public int selectedOrderNum = -1;

    [NotStored] public int lettercount;

    /// <summary>What is said when a word is spelled.</summary>
    public string[] Replies = [];

    protected override bool HasPointer => false;

    public override IEnumerable<string> Lacks()
    {
        if (new[]
        {
            Cells.Length,
            highlightTrans.Length,
            ProbelmDescription.Length,
            ProblemAudio.Length,
            Replies.Length,
        }.Any(count => count != clues.Length)) yield return "cells, a light, a line and a reply for each clue";
        foreach (var lack in base.Lacks().Concat(clues.Without("right")).Concat(slotItemList.Without("letter"))) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var (i, clue) in clues.Index()) clue.Calls(buttonCallBack, i);
        base.OnStart();
    }

    public void buttonCallBack(int word)
    {
        Light(word);
        Narrate(ProbelmDescription[word], ProblemAudio[word]);
    }

    void Light(int word)
    {
        selectedOrderNum = word;
        clues.Select(clue => clue["right"]).ShowOnly(word);
        highlightTrans.ShowOnly(word);
    }

    public bool Wants(Node card, Node place) => !place["letter"].Active
        && problems.Any(p => p._answer == $"{card.Get<CardIdentifier>()!._identifier},{place.Get<CardIdentifier>()!._identifier}");

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        // A cell that was filled a moment ago may get its letter once more.
        if (dropt["letter"].Active) yield break;
        dropt["letter"].Show();
        Player.PlayRightClickClip();
        var word = Array.FindIndex(Cells, own => own.Children.Contains(dropt));
        var isSpelled = Cells[word].Children.All(cell => cell["letter"].Active);
        // It may be another one than was touched.
        if (isSpelled) Light(word);
        if (++lettercount < problems.Length)
        {
            if (isSpelled) Say(Replies[word]);
            yield break;
        }
        Close();
        // The cell that calls this may be hidden soon.
        Begin(End(word));
    }

    Steps End(int word)
    {
        yield return 1;
        yield return Run(Solved(word));
        FinishPart();
    }

    /// <summary>What is to be seen and heard when all letters are there. This word was the last one.</summary>
    protected virtual Steps Solved(int word)
    {
        yield return Say(Replies[word]);
    }
}

/// <summary>Takes the letter that belongs here, whichever word it is in.</summary>
public abstract class LetterCell : FreeDragSlot;

public sealed class PuzzleSlot1 : LetterCell;
public sealed class PuzzleSlot2 : LetterCell;

/// <summary>In the end the puzzle goes, and its child "end" is seen.</summary>
public class WordPuzzle1 : LetterPuzzle
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, PuzzleSlot1>(cardList, cards, dtype);

    protected override Steps Solved(int word)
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

/// <summary>A word of a puzzle, how it is told, what is seen meanwhile, and what comes when it is spelled: a picture, or whatever is called "spelled" on its page.</summary>
sealed record Clue(string Word, Sprite Picture, string Line, Node Page, Sprite? Then = null);

static class PuzzleScenes
{
    /// <summary>
    /// A board with the cells of all words, and a sign before each. When that is touched, the word's page is seen beside the board:
    /// <c>Of(new WordPuzzle1(), Place.Park, "Touch a picture!", Page(…), Page(…), new("win", "🏆", "You … it!", Page(…), "🎉"), …)</c>.
    /// </summary>
    /// <param name="first">What is seen before anything is touched.</param>
    /// <param name="end">What is seen when the puzzle goes.</param>
    public static Node Of(LetterPuzzle part, Place place, string task, Node first, Node? end, params IReadOnlyList<Clue> words)
    {
        const float middle = 500, width = 850, top = 390, high = 500, sign = 1.3f, gap = 24;
        // Two words stand side by side.
        int[] longest = [.. Enumerable.Range(0, 2).Select(column => words.Where((_, i) => i % 2 == column).Max(w => w.Word.Length))];
        var cell = (width - gap) / (longest.Sum() + 2 * sign);
        var row = high / ((words.Count + 1) / 2);
        var tall = Math.Min(row - 14, cell * sign);
        Vector2 Start(int word) => new(middle - width / 2 + word % 2 * (gap + cell * (longest[0] + sign)), top - row * (word / 2 + .5f));

        part.Cells = [.. words.Select((w, i) => Group($"word {w.Word}", Start(i).X + cell * sign, Start(i).Y, 0, 0, w.Word.Select((letter, at) => Group($"cell {i} {at}", cell * (at + .5f), 0, cell - 6, tall,
            new Shape { Color = "#FFFDF5", Radius = 20, Border = 6, BorderColor = "#C08552" },
            Later("letter", Text($"{letter}", cell * .9f, 0, 0, cell - 6, tall, color: Color.Green.Darker(.3f), weight: 800))))))];
        part.slotItemList = [.. part.Cells.SelectMany(own => own.Children)];
        part.slotItems = [.. part.slotItemList.Select(c => new Card { _identifier = c.Name })];
        part.problems = [.. words.SelectMany(w => w.Word).Zip(part.slotItemList, (letter, c) => new Question { _answer = $"{letter},{c.Name}" })];
        (part.problems[0]._questionText, part.problems[0]._questionAudio) = (task, Spoken(task));
        part.clues = [.. words.Select((w, i) => Group($"clue {w.Word}", Start(i).X + cell * sign / 2, Start(i).Y, cell * sign - 8, tall,
            new Shape { Color = Color.Blue, Radius = 26, Shadow = 6 },
            RightMark(cell * sign - 8, tall),
            Pic(w.Picture, 0, 0, tall * .86f)))];
        part.highlightTrans = [.. words.Select((w, i) =>
        {
            var seen = Seen(w.Page);
            var then = w.Then is { } picture ? Later(Pic(picture, -440, 330, 300, new PopUp()).Floating()) : null;
            var length = cell * (w.Word.Length + sign);
            return Later(Group("light", 0, 0, 0, 0,
                seen,
                Board(),
                Box(Start(i).X + length / 2, Start(i).Y, length + 14, tall + 16, 28, Color.Yellow),
                then,
                new WithAll { shown = [.. part.Cells[i].Children.Select(own => own["letter"])], then = then ?? seen.Tree().First(n => n.Name == "spelled") }));
        })];
        part.ProbelmDescription = [.. words.Select(w => w.Line)];
        part.ProblemAudio = Spoken(part.ProbelmDescription);

        char[] letters = [.. words.SelectMany(w => w.Word).Distinct().Order()];
        var step = width / ((letters.Length + 1) / 2);
        part.dragItemList = [.. letters.Select(letter => DragCard($"{letter}", step - 8, 118))];
        part.dragItems = [.. letters.Select(letter => new Card { _identifier = $"{letter}" })];
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        return On(place, Scene(part,
            Seen(first),
            end is null ? null : Later("end", end),
            Group("Grid", 0, 0, 0, 0, [Board(), .. part.highlightTrans, .. part.Cells, .. part.clues]),
            Group("w", middle, -250, 0, 0, part.dragItemList.Zip(InRows(letters.Length, (letters.Length + 1) / 2, step, 128, 0, 0), (tile, at) => Home(tile, at.X, at.Y)))));

        static Node Board() => Box(middle, 5, width + 40, 790, 30, "#E8B98A", "#C98E5C");

        // Whoever is on it stands to the left of the board.
        static Node Seen(Node page)
        {
            var there = Shown(page).Beside()["there"];
            (there.Position, there.Zoom) = (new(-440, 25), .98f);
            return Photo(page, 0, 0, 1920);
        }
    }

    /// <summary>What a word does when it is spelled.</summary>
    public static Node UntilSpelled(Node before, params IEnumerable<IPiece> spelled) => AsOne(before, Later("spelled", AsOne([new Instead { of = before }, .. spelled])));
}
