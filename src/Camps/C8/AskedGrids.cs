namespace Kestova.Camps;

/// <summary>
/// Things in a grid: each is marked while its line is told, and then questions ask for them. "Grid" holds the cells, which are called like their answers;
/// what answers a question changes its "image" for its "text". The child "Button", which comes with the questions, says them again.
/// </summary>
/// <param name="index">For each line the number of its cell, or -1.</param>
public abstract class AskedGrid(params int[] index) : IntroNextSelectPart
{
    [NotStored] public readonly int[] index = index;

    protected static void OfferRefresh() => Player.ControlNextPanel(false, false, true);

    // All of them stand there from the beginning.
    protected override Node? Section => null;

    Node? Mark(int order) => index.ElementAtOrDefault(order) is >= 0 and var cell ? Node["Grid"].Child(cell)?.Child("right") : null;

    Node? Leader => field ??= Node.Children.FirstOrDefault(child => child.Get<Actor>() is not null);

    // What is written on the things that are found.
    Node[] Names => field ??= [.. Node["Grid"].Children.SelectMany(cell => cell["text"].AllBelow<Label>()).Select(label => label.Node.Parent is { } sign && sign.Get<Shape>() is not null ? sign : label.Node)];

    protected override void OnFrame()
    {
        base.OnFrame();
        // From close by the edge would cut whoever leads, names, and things to touch.
        var isNear = Node.Scale.X > 1.01f;
        Leader?.Active = !isNear;
        Node["Grid"].Touchable = !isNear;
        foreach (var name in Names) name.Opacity = isNear ? 0 : 1;
    }

    public override IEnumerable<string> Lacks()
    {
        if (talks.Length > index.Length) yield return $"a table for more than {index.Length} lines";
        var cells = Node.Child("Grid")?.Children ?? [];
        if (cells.Count <= index.Max()) yield return $"{index.Max() + 1} cells in \"Grid\"";
        foreach (var question in problems)
            if (cells.All(c => c.Name != question._answer)) yield return $"a cell \"{question._answer}\"";
        foreach (var lack in cells.Without("right", "image", "text").Concat(base.Lacks())) yield return lack;
    }

    public override Steps PlayTalk(int order)
    {
        Node.Child("Button")?.Hide();
        Mark(order)?.Show();
        yield return Run(Narrate(talks[order].contentList, talks[order].clipList));
        Mark(order)?.Hide();
        if (talks[order].keepPlaying) Next();
        else Buttons(true);
    }

    public override void NextQuestion()
    {
        Player.ShowDescText("");
        base.NextQuestion();
    }

    // Who has just answered doesn't hear the question again.
    public override void Refresh()
    {
        if (questionNum < 0 || canClick) base.Refresh();
    }

    public override Steps CurrentQuestion()
    {
        TakeSignsAway();
        OfferRepeat();
        canClick = true;
        yield return Run(Narrate(Current!._questionText, Current._questionAudio));
        Asked();
    }

    protected virtual void OfferRepeat() => Node.Child("Button")?.Show();

    protected virtual void Asked() { }

    protected override Steps ClickedRight(Node btn)
    {
        TakeSignsAway();
        _audioSource.Stop();
        btn.Child("right")?.Show();
        if (Current!._replayAudio.ElementAtOrDefault(1) is { } reply) yield return Narrate(Current._replayText[1], reply);
        else yield return 2;
        foreach (var side in new[] { btn["image"], btn["text"] }) side.Active = !side.Active;
        btn.Child("right")?.Hide();
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        TakeSignsAway();
        canClick = true;
        btn.Child("wrong")?.Show();
        yield return Narrate(Current!._replayText.ElementAtOrDefault(0), Current._replayAudio.ElementAtOrDefault(0));
        btn.Child("wrong")?.Hide();
        TryAgain();
    }

    void TakeSignsAway()
    {
        foreach (var cell in Node["Grid"].Children) cell.Child("wrong")?.Hide();
    }

    public void OnRepeat(Node btn)
    {
        if (canClick && Current is not null) Run(RepeatQuestion(btn));
    }

    public virtual Steps RepeatQuestion(Node btn)
    {
        btn.Child("right")?.Show();
        Begin(CurrentQuestion());
        yield return .5f;
        btn.Child("right")?.Hide();
    }
}

/// <summary>The player's own button says a question again, from its first word on.</summary>
public abstract class RefreshedGrid(params int[] index) : AskedGrid(index)
{
    protected override void OfferRepeat() => OfferRefresh();
}

static class AskedGrids
{
    /// <summary>What is told first, and what is asked then.</summary>
    public static void TellsAndAsks(this AskedGrid part, string opening, IEnumerable<string> told, IEnumerable<(string Line, string Answer, string Hint)> questions)
    {
        part.talks = [Turn(("", opening)), .. told.Select(line => Turn(("", line)))];
        part.talks[0].keepPlaying = true;
        part.problems =
        [
            .. questions.Select(q => new BigQuestion
            {
                _questionText = q.Line.Split(" / "),
                _questionAudio = Spoken(q.Line.Split(" / ")),
                _answer = q.Answer,
                _replayText = [q.Hint],
                _replayAudio = [Spoken(q.Hint)],
            }),
        ];
    }

    /// <summary>What is said when an answer is found, instead of the line that told it.</summary>
    public static Node RightReplies(this Node scene, params IEnumerable<string> lines)
    {
        foreach (var (question, line) in scene.Get<AskedGrid>()!.problems.Zip(lines)) (question._replayText[1], question._replayAudio[1]) = (line, Spoken(line));
        return scene;
    }
}
