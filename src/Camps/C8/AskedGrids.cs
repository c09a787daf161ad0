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

/// <summary>A cell of a grid: its picture, what is told about it, and who comes with that.</summary>
/// <param name="Lives">Without a card the picture is part of a larger one, and this goes on there while it's told, and for good as soon as it's found. It counts from the cell's middle.</param>
sealed record Cell(string Name, Sprite Picture, string Line, Sprite? Who = null, Node? Lives = null);

/// <summary>What waits in a cell comes alive with its mark, goes on until the next one's turn, and for good once its name is written there.</summary>
public sealed class LivesOn : Component
{
    public Node? Waits, Lives;

    protected override void OnFrame()
    {
        if (Node["right"].Active) Turn(true);
        else if (!Node["text"].Active && (Node.Above<AskedGrid>() is { questionNum: >= 0 } || Node.Parent!.Children.Any(c => c["right"].Active))) Turn(false);
    }

    void Turn(bool alive)
    {
        Waits!.Active = !alive;
        Lives!.Active = alive;
    }
}

static class AskedGrids
{
    /// <summary>
    /// Cells are given in the order in which they are told; the script knows where each of them stands. What has no line isn't told, and takes the place that is left.
    /// Questions may have several lines, with " / " between them.
    /// </summary>
    public static Node Of(AskedGrid part, Place place, string opening, IReadOnlyList<Cell> cells, params IReadOnlyList<(string Line, string Answer, string Hint)> questions)
    {
        Cell[] told = [.. cells.Where(c => c.Line != "")];
        part.TellsAndAsks(opening, told.Select(c => c.Line), questions);
        var count = cells.DistinctBy(c => c.Name).Count();
        var columns = count > 16 || count % 4 > 0 ? 5 : 4;
        var rows = (count + columns - 1) / columns;
        // Four rows need all the height there is.
        var top = rows > 3 ? 515 : 413;
        var (width, height) = (1450f / columns, (top + 337f) / rows);
        var nodes = new Node[count];
        var places = InRows(count, columns, width, height, 160, (top - 337) / 2).ToArray();
        foreach (var (cell, number) in told.Zip(part.index.Skip(1))) nodes[number] ??= Look(cell, places[number]);
        foreach (var cell in cells.Except(told)) nodes[Array.IndexOf(nodes, null)] = Look(cell, places[Array.IndexOf(nodes, null)]);
        foreach (var node in nodes) node.Nearer(1.9f);
        return On(place, Scene(part,
            Host(),
            Group("Grid", 0, 0, 0, 0, nodes),
            Later(Pic("📣", -800, 250, 150, RightMark(150, 150)).Calls(part.OnRepeat)).Named("Button")));

        Node Look(Cell cell, Vector2 at)
        {
            var (wide, high) = (width - 24, height - 20);
            if (cell.Lives is not null) return Alive(cell, cell.Lives, at, wide, high);
            return Panel(cell.Name, at.X, at.Y, wide, high, Color.White,
                Group("image", 0, 0, wide, high, Pic(cell.Picture, 0, 0, high * .94f)),
                Later(Group("text", 0, 0, wide, high,
                [
                    .. Pictures(cell.Picture, cell.Who, wide, high * .72f, high * .12f),
                    Text(cell.Name, Math.Max(high * .2f, 44), 0, -high * .37f, wide - 20, weight: 800),
                ])),
                Met(cell.Picture, cell.Who, wide, high),
                WrongSign(high * .6f)).Calls(part.OnButtonClick);
        }

        Node Alive(Cell cell, Node doing, Vector2 at, float wide, float high)
        {
            var (waits, lives) = (Pic(cell.Picture, 0, 0, high * .94f), Later(Group("lives", 0, 0, 0, 0, doing)));
            var name = Later("text", Pill("sign", 0, 12 - high / 2, cell.Name.Length * 22 + 60, 54, Color.White, Text(cell.Name, 40, 0, 0, wide, weight: 800)));
            lives.Touchable = false;
            return Group(cell.Name, at.X, at.Y, wide, high,
                new Shape { Color = Color.Clear },
                new LivesOn { Waits = waits, Lives = lives },
                Group("image", 0, 0, wide, high, waits),
                lives,
                name,
                Later(Group("right", 0, 0, wide, high, new Sparkling())),
                WrongSign(high * .6f)).Calls(part.OnButtonClick);
        }
    }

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

    /// <summary>The mark of a place, in which somebody is to be seen there.</summary>
    public static Node Met(Sprite place, Sprite? who, float width, float height)
    {
        var mark = RightMark(width, height);
        if (who is null) return mark;
        return mark.With([Flat("white", 0, 0, width - 8, height - 8, Color.White, 40), .. Pictures(place, who, width, height * .86f, 0)]);
    }

    static IEnumerable<Node> Pictures(Sprite place, Sprite? who, float width, float size, float y) => who is null ? [Pic(place, 0, y, size)] :
        [Pic(place, -width * .23f, y, Math.Min(size, width * .48f)), Pic(who, width * .24f, y, Math.Min(size, width * .46f))];

    static Node Named(this Node node, string name)
    {
        node.Name = name;
        return node;
    }
}
