namespace Kestova.Camps;

/// <summary>
/// Things are told, the last line but one leads to the questions.
/// "Cells" holds the things: each is found by its picture, "img", and turns into its word, "txt".
/// After the last line all are asked for once more, and turn back. contentList has a line for each section, and one between the two rounds.
/// </summary>
public abstract class PicturesThenWords : IntroPart
{
    /// <summary>The question of the round, and the round: 0 finds pictures, 1 words.</summary>
    public int quizNum, quizpart;

    /// <summary>Do taps count now?</summary>
    public bool canClick;

    bool isAsking;

    // When everything is found it stays with the last one.
    int AskedNo => Math.Min(quizNum + quizpart * Cells.Count, problems.Length - 1);

    public override int Present => isAsking ? ToldCount + AskedNo : sectionNo;

    /// <summary>The name of what is looked for, as soon as there are questions.</summary>
    public string? LookedFor => isAsking ? problems[AskedNo]._answer : null;

    /// <summary>The name of what was found, until the next question comes.</summary>
    public string? Found { get; private set; }

    protected IReadOnlyList<Node> Cells => Node["Cells"].Children;

    /// <summary>Things in two rows, each with its picture and its word.</summary>
    /// <param name="letters">How large all words are; else each is as large as it can be.</param>
    public static Node CellsOf(IReadOnlyList<(string Name, Sprite Picture)> things, float width = 330, float? letters = null)
    {
        const float height = 320;
        return Named("Cells",
            Group("", 0, 0, World.Width, World.Height,
                things.Zip(InRows(things.Count, 4, width + 22, height + 24, 195, 70)).Select(t => Panel(t.First.Name, t.Second.X, t.Second.Y, width, height,
                    Color.White,
                    RightMark(width, height),
                    Named("img", Pic(t.First.Picture, 0, 0, height * .82f, new Springy())),
                    Later("txt", Text(t.First.Name, letters ?? OneSize(t.First.Name.Split(' ', '-'), width - 50, 76), 0, 0, width - 24, height, weight: 800)),
                    WrongSign(180)))));
    }

    /// <summary>What was found with another question looks like the others again, and doesn't tell it.</summary>
    public void LookAlike()
    {
        foreach (var cell in Cells)
        {
            (cell["img"].Active, cell["txt"].Active) = (quizpart == 0, quizpart == 1);
            cell.Get<Button>()?.Interactable = true;
        }
    }

    protected override int ToldCount => contentList.Length - 1;

    protected override Action Asks => QuizStart;

    /// <summary>May an answer come before the question is over?</summary>
    protected virtual bool IsQuick => false;

    /// <summary>So long one watches what comes of each picture that was found.</summary>
    protected virtual float Watches => 0;

    /// <summary>And so long what comes of each word.</summary>
    protected virtual float WatchesWords => 0;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length != 2 * Cells.Count) yield return "two questions for each of its cells";
        foreach (var lack in Cells.Without("right", "wrong", "img", "txt")) yield return lack;
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
    }

    public override Steps Init()
    {
        yield return .3f;
        BeginSection();
    }

    public override void PlayContent(int order) => Narrate(contentList[order], clipList[order]);

    protected virtual void QuizStart()
    {
        isAsking = true;
        foreach (var cell in Cells) cell.Hears(buttonCallBack, cell);
        Begin(Ask());
    }

    Steps Ask()
    {
        Found = null;
        canClick = IsQuick;
        var asked = problems[AskedNo];
        yield return Narrate(asked._questionText, asked._questionAudio);
        canClick = true;
    }

    public void buttonCallBack(Node t)
    {
        if (!canClick) return;
        canClick = false;
        Begin(t.Name == LookedFor ? CorrectAnswer(t) : ClickWrong(t));
    }

    Steps CorrectAnswer(Node t)
    {
        // What is found rests until the next round.
        t.Get<Button>()!.Interactable = false;
        Found = t.Name;
        _audioSource.Stop();
        if (quizpart == 0)
        {
            t["right"].Show();
            yield return .4f;
            t["right"].Hide();
        }
        else yield return .1f;
        (t["img"].Active, t["txt"].Active) = (quizpart == 1, quizpart == 0);
        if ((quizpart == 0 ? Watches : WatchesWords) is > 0 and var rest) yield return rest;
        if (++quizNum == Cells.Count)
        {
            quizNum = 0;
            if (quizpart++ == 1)
            {
                FinishPart();
                yield break;
            }
            yield return Narrate(contentList[^1], clipList[^1]);
            foreach (var cell in Cells) cell.Get<Button>()!.Interactable = true;
        }
        yield return Run(Ask());
    }

    Steps ClickWrong(Node t)
    {
        t["wrong"].Show();
        yield return .5f;
        t["wrong"].Hide();
        canClick = true;
    }
}

/// <summary>"pages" has one for each section, of which the first stays behind all others. The things come with the questions.</summary>
public abstract class PagesThenWords : PicturesThenWords
{
    protected override Node? Section => Node["pages"].Child(sectionNo);

    protected override bool IsQuick => true;

    protected override float Watches => 1.8f;

    protected override float WatchesWords => Watches;

    protected override void EndSection()
    {
        if (sectionNo > 0) base.EndSection();
    }

    protected override void QuizStart()
    {
        Node["pages"].Hide();
        Node["Cells"].Show();
        base.QuizStart();
    }
}

/// <summary>What is found is used until the next question comes. Its node's children are called like the cells.</summary>
public sealed class UsedWhenFound : Component
{
    public static Node Of(params IReadOnlyList<(string Name, Node Seen)> things) =>
        AsOne([new UsedWhenFound(), .. things.Select(thing => Later(thing.Name, AsOne(thing.Seen)))]);

    protected override void OnFrame()
    {
        if (Node.Above<PicturesThenWords>() is not { } part) return;
        foreach (var thing in Node.Children) thing.Active = thing.Name == part.Found;
    }
}

/// <summary>Of the cells in its node the right one and two others are there with each question, from near.</summary>
public sealed class ThreeCells : Component
{
    (int, int)? shown;

    /// <summary>They hang one below the other at the right.</summary>
    public bool Below;

    /// <summary>Where they hang then.</summary>
    public float X = 755;

    protected override void OnFrame()
    {
        if (Node.Above<PicturesThenWords>() is not { quizNum: >= 0 } part || shown == (part.quizpart, part.quizNum)) return;
        var cells = Node.Children;
        var question = part.quizNum + part.quizpart * cells.Count;
        if (part.problems.ElementAtOrDefault(question) is not { } asked) return;
        shown = (part.quizpart, part.quizNum);
        part.LookAlike();
        var right = cells.First(cell => cell.Name == asked._answer);
        Node[] now = [.. Among(right, question, cells[(right.Index + 3) % cells.Count], cells[(right.Index + 5) % cells.Count])];
        foreach (var cell in cells)
        {
            var place = Array.IndexOf(now, cell);
            cell.Active = place >= 0;
            cell.Position = Below ? new(X, 262 - place * 288) : new(place * 490 - 290, 70);
            cell.Zoom = Below ? .87f : 1.42f;
        }
    }
}
