/*
 * Init slides the ship in, makes both rows long enough for the longest word, deals the first word
 * in mixed order and starts the quiz. A tapped letter reaches OnClickItem through its
 * ShipSpellPart_Btn and is compared with the one at curIdx. ClickRight fills the gap and, after
 * the last letter, deals the next problem. ClickWrong damages the ship until IsSunk, and from then
 * on taps are ignored.
 */
namespace Kestova.Lessons;

/// <summary>
/// Tap the letters of a word in their order. A wrong letter damages the ship, which shows one of its "images" after the other, and sinks in the end.
/// "Main" has a picture for each word; "ProButtons" and "AnsButtons" begin with the letter and the gap that are copied for all others.
/// </summary>
public class ShipSpellPart : QuizPart, ILetterTaps
{
    /// <summary>Which letter has its turn, and how many buttons a row has.</summary>
    public int curIdx, maxCount;

    /// <summary>All wrong taps, whatever the word.</summary>
    public int totalWrongCount;

    [NotStored] public Node? probtns, ansbtns;

    string Word => Current?._answer ?? "";

    /// <summary>
    /// With a wrongMaxCount of 0 the ship can't sink.
    /// </summary>
    bool IsSunk => wrongMaxCount > 0 && totalWrongCount >= wrongMaxCount;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "Ship", "Main", "ProButtons", "AnsButtons" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        // Mistakes show images from number 1 on, so 5 mistakes need 6 images.
        if (wrongMaxCount > 0 && Node.Child("Ship")?.Child("images")?.Children.Count <= wrongMaxCount) yield return "a picture of its ship for each mistake";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnFrame() => Buttons(false);

    public override Steps Init()
    {
        yield return 1.5f;
        InitShip();
        // The ship's slide takes just as long, so the letters come when it has arrived.
        yield return 1.5f;
        UpdateMain(0);
        // Must come before UpdateButtons, which walks both rows up to maxCount.
        InitButtons();
        UpdateButtons(0);
        StartQuiz();
    }

    public virtual void InitShip()
    {
        var ship = Node["Ship"];
        ship.Show();
        if (countStartPos is null || counterTargetPos is null) return;
        ship.LocalPosition = countStartPos.LocalPosition;
        ship.MoveLocalTo(counterTargetPos.LocalPosition, 1.5f);
    }

    public virtual void InitButtons()
    {
        maxCount = Math.Max(maxCount, problems.Max(p => p._answer.Length));
        (probtns, ansbtns) = (Node["ProButtons"], Node["AnsButtons"]);
        foreach (var row in new[] { probtns, ansbtns })
        {
            for (var i = row.Children.Count; i < maxCount; i++) row[0].Copy(row);
            row.Show();
        }
    }

    public virtual void UpdateMain(int index) => Node["Main"].Children.ShowOnly(index);

    public virtual void UpdateButtons(int index)
    {
        if (index >= problems.Length) return;
        var letters = problems[index]._answer;
        // The draw leaves out the last place, so the last letter is sure to move forward: "cat"
        // with the draws 1, 0, 1 becomes "act", "cat", "cta". Math.Max keeps the bound at 1 for a
        // single letter.
        for (var i = 0; i < letters.Length; i++) letters = SwapChars(letters, i, World.Random.Next(Math.Max(1, letters.Length - 1)));
        for (var i = 0; i < maxCount; i++)
        {
            var (button, gap) = (probtns![i], ansbtns![i]);
            button.Active = gap.Active = i < letters.Length;
            if (i >= letters.Length) continue;
            // ClickRight has hidden this child, not its place in the row, so it must come back for
            // the next word.
            button[0].Show();
            gap[0].Show();
            Write(button, letters[i..(i + 1)]);
            Write(gap, "");
            gap[0].Child("mark")?.Active = i == 0;
        }
    }

    static void Write(Node place, string letter) => place[0]["text"].Get<Label>()!.Text = letter;

    public string SwapChars(string text, int one, int other)
    {
        var letters = text.ToCharArray();
        (letters[one], letters[other]) = (letters[other], letters[one]);
        return new(letters);
    }

    /// <summary>
    /// Null means that the tap doesn't count: it is no letter button, or no letter is awaited.
    /// </summary>
    public bool? Wants(Node tapped) => tapped.Get<ShipSpellPart_Btn>() is not null && curIdx < Word.Length ? tapped.Below<Label>()!.Text == $"{Word[curIdx]}" : null;

    public virtual void OnClickItem(Node t, string s)
    {
        if (!canClick || IsSunk || curIdx >= Word.Length) return;
        // Letters are compared, not buttons, so either "g" will do for "egg".
        Run($"{Word[curIdx]}" == s ? ClickRight(t, s) : ClickWrong(t, s));
    }

    public virtual Steps ClickRight(Node t, string s)
    {
        var mine = Round;
        // No second tap may move curIdx during the pause.
        canClick = false;
        t.Hide();
        ansbtns![curIdx][0].Child("mark")?.Hide();
        Write(ansbtns[curIdx], s);
        curIdx++;
        yield return .3f;
        // If the round has changed during the pause, this run must not touch the new one.
        if (mine != Round) yield break;
        if (curIdx == Word.Length)
        {
            curIdx = 0;
            NextQuestion();
            // After the last problem canClick stays false.
            if (Current is null) yield break;
            UpdateButtons(questionNum);
            UpdateMain(questionNum);
        }
        canClick = true;
        ansbtns[curIdx][0].Child("mark")?.Show();
    }

    public virtual Steps ClickWrong(Node t, string s)
    {
        t.Child("wrong")?.Show();
        totalWrongCount++;
        Node["Ship"].Child("images")?.Children.ShowOnly(Math.Min(totalWrongCount, Node["Ship"]["images"].Children.Count - 1));
        // Settled before the pause, as taps go on meanwhile: with a limit of 5, a fourth and a
        // fifth mistake in quick succession would otherwise both call Sink.
        var sinks = IsSunk;
        yield return .3f;
        t.Child("wrong")?.Hide();
        if (sinks) Sink();
    }

    void Sink()
    {
        foreach (var name in new[] { "Main", "ProButtons", "AnsButtons" }) Node[name].Hide();
        var ship = Node["Ship"];
        ship.ScaleTo(1.5f, 1);
        ship.MoveLocalTo(Vector2.Zero, 1).Then(() =>
        {
            ship.Child("buttons")?.Show();
            Player.ShowDescText("You sank the ship! Please try again.");
        });
    }

    /// <summary>1 plays this part again, anything else the whole lesson.</summary>
    public void OnRetryClick(int quiz)
    {
        if (quiz == 1) Player.ReplayQuiz();
        else Player.ReplayLesson();
    }
}

/// <summary>On each letter button.</summary>
public class ShipSpellPart_Btn : Component
{
    /// <summary>
    /// Label and part are looked up at each tap, because UpdateButtons writes new letters on the
    /// same buttons.
    /// </summary>
    protected override void OnStart() => Node.Need<Button>().Clicked.Add(() => World.Find<ShipSpellPart>()?.OnClickItem(Node, Node["text"].Get<Label>()!.Text));
}
