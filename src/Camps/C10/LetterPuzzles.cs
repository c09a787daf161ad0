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

    /// <summary>What is said when a word is spelled.</summary>
    public string[] Replies = [];

    protected override bool HasPointer => false;

    public override IEnumerable<string> Lacks()
    {
        if (new[]
        {
            highlightTrans.Length,
            ProbelmDescription.Length,
            ProblemAudio.Length,
            Replies.Length,
        }.Any(count => count != clues.Length)) yield return "a light, a line and a reply for each clue";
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
        var word = Array.FindIndex(highlightTrans, light => light.Tree().Contains(dropt));
        if (++lettercount < problems.Length)
        {
            if (highlightTrans[word].Tree().Where(n => n.Name == "letter").All(letter => letter.Active)) Say(Replies[word]);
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
    /// A puzzle with a sign for each word. When that is touched, its page fills the stage, and the word's cells stand on a stall beside it:
    /// <c>Of(new WordPuzzle1(), Place.Park, "Touch a picture!", Page(…), Page(…), new("win", "🏆", "You … it!", Page(…), "🎉"), …)</c>.
    /// </summary>
    /// <param name="first">What is seen before anything is touched.</param>
    /// <param name="end">What is seen when the puzzle goes.</param>
    public static Node Of(LetterPuzzle part, Place place, string task, Node first, Node? end, params IReadOnlyList<Clue> words)
    {
        const float stall = DealsLetters.Stall, cell = 150, sign = 138;
        Node[][] cells = [.. words.Select((w, number) => w.Word.Zip(SideBySide(w.Word.Length, cell), (letter, x) => Group($"cell {number} {x}", stall + x, 20, cell - 14, cell - 14,
            new Shape { Color = "#FFFDF5", Radius = 26, Border = 8, BorderColor = "#C08552" },
            Later("letter", Text($"{letter}", 104, 0, 0, cell - 14, cell - 14, color: Color.Green.Darker(.3f), weight: 800)))).ToArray())];
        part.slotItemList = [.. cells.SelectMany(own => own)];
        part.slotItems = [.. part.slotItemList.Select(c => new Card { _identifier = c.Name })];
        part.problems = [.. words.SelectMany(w => w.Word).Zip(part.slotItemList, (letter, c) => new Question { _answer = $"{letter},{c.Name}" })];
        (part.problems[0]._questionText, part.problems[0]._questionAudio) = (task, Spoken(task));
        part.highlightTrans = [.. words.Zip(cells, (w, own) =>
        {
            var seen = Seen(w.Page);
            var then = w.Then is { } picture ? Later(Pic(picture, -420, 330, 300, new PopUp()).Floating()) : null;
            return Later(Group("light", 0, 0, 0, 0,
            [
                seen,
                .. Awning(stall, 250, 690, 7, Color.Red),
                Box(stall - 325, 60, 30, 340, 8, "#C98E5C"), Box(stall + 325, 60, 30, 340, 8, "#C98E5C"),
                Plank(stall, -84, 720, 50),
                Box(stall, -255, 690, 300, 20, "#E8B98A", "#C98E5C"),
                .. own,
                then,
                new WithAll { shown = [.. own.Select(cell => cell["letter"])], then = then ?? seen.Tree().First(n => n.Name == "spelled") },
            ]));
        })];
        part.clues = [.. words.Select((w, i) => Group($"clue {w.Word}", 730 + i % 2 * 152, 350 - i / 2 * 152, sign, sign,
            new Shape { Color = Color.Blue, Radius = 34, Shadow = 6 },
            RightMark(sign, sign),
            Pic(w.Picture, 0, 0, sign * .8f)))];
        part.ProbelmDescription = [.. words.Select(w => w.Line)];
        part.ProblemAudio = Spoken(part.ProbelmDescription);

        char[] letters = [.. words.SelectMany(w => w.Word).Distinct().Order()];
        var step = Math.Min(134, 1800f / letters.Length);
        part.dragItemList = [.. letters.Select(letter => DragCard($"{letter}", step - 12, 128))];
        part.dragItems = [.. letters.Select(letter => new Card { _identifier = $"{letter}" })];
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        return On(place, Scene(part,
            Seen(first),
            end is null ? null : Later("end", end),
            Group("Grid", 0, 0, 0, 0, [.. part.highlightTrans, .. part.clues]),
            Group("w", 0, -265, 0, 0, [new DealsLetters { Of = part }, .. part.dragItemList.Zip(SideBySide(letters.Length, step), (tile, x) => Home(tile, x))])));

        // Whoever is on it stands to the left of the stall.
        static Node Seen(Node page)
        {
            var there = Shown(page).Beside()["there"];
            (there.Position, there.Zoom) = (new(-370, 25), 1.1f);
            return Photo(page, 0, 0, 1920);
        }
    }

    /// <summary>What a word does when it is spelled.</summary>
    public static Node UntilSpelled(Node before, params IEnumerable<IPiece> spelled) => AsOne(before, Later("spelled", AsOne([new Instead { of = before }, .. spelled])));
}

/// <summary>
/// Of all the letters only five lie below the stall: those of the word that was touched, and some more. When it is spelled, large pictures of other words lie there instead.
/// </summary>
public sealed class DealsLetters : Component
{
    public const float Stall = 578;

    const int Dealt = 5, Offered = 3;

    public LetterPuzzle? Of;

    (int Word, bool Offers) seen = (-2, false);
    Node[] homes = [];

    protected override void OnFrame()
    {
        if (Of is null) return;
        var cells = Of.slotItemList.Zip(Of.problems, (cell, asked) => (Cell: cell, Letter: asked._answer[..1])).ToLookup(c => int.Parse(c.Cell.Name.Split(' ')[1]));
        bool IsSpelled(int word) => cells[word].All(cell => cell.Cell["letter"].Active);
        var word = Of.selectedOrderNum;
        (int Word, bool Offers) now = (word, IsSpelled(word));
        if (now == seen) return;
        seen = now;
        if (homes.Length == 0) homes = [.. Of.dragItemList.Select(letter => letter.Parent!)];
        var others = Of.clues.Index().Where(c => c.Index != word && !IsSpelled(c.Index)).Take(now.Offers ? Offered : 0).Select(c => c.Item).ToList();
        // Before the first word there is no stall yet, and more room.
        var (middle, apart, size) = word < 0 ? (460, 310, 2.1f) : (Stall, 228, 1.55f);
        foreach (var clue in Of.clues)
        {
            var place = others.IndexOf(clue);
            clue.Active = place >= 0;
            (clue.Position, clue.Zoom) = (new(middle + (place - 1) * apart, -250), size);
        }
        var own = cells[word].Select(c => c.Letter).ToHashSet();
        var more = Of.dragItemList.Select(letter => letter.Name).Where(letter => !own.Contains(letter)).Skip(word).Take(Dealt - own.Count);
        List<string> dealt = now.Offers ? [] : [.. own.Concat(more).Order()];
        foreach (var (letter, home) in Of.dragItemList.Zip(homes))
        {
            var place = dealt.IndexOf(letter.Name);
            home.Active = place >= 0;
            (home.Position, home.Zoom) = (new(Stall + (place - (Dealt - 1) / 2f) * 134, 0), 1);
        }
    }
}
