namespace Kestova.Camps;

/// <summary>
/// Eight sections; child i of the part shows section i. Everybody says several lines in one breath, and the last section leads on by itself.
/// </summary>
public class C9_L12_V1 : PageByPage
{
    // What one voice says: in which section, and how many lines. Each has a clip of its own.
    static readonly (int Section, int Lines)[] breaths = [(0, 1), (1, 2), (1, 4), (2, 4), (3, 5), (4, 3), (5, 4), (6, 4), (7, 1)];

    public string[] contentList = [];
    public Clip?[] audioilist = [];

    protected override int PageCount => breaths[^1].Section + 1;

    public override IEnumerable<string> Lacks()
    {
        var lines = breaths.Sum(b => b.Lines);
        if (contentList.Length != lines || audioilist.Length != breaths.Length) yield return $"{lines} lines and {breaths.Length} clips";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        Buttons(false);
        // The last one is said over the picture before it.
        Node.Children.ShowOnly(Math.Min(L_idx, Node.Children.Count - 1));
        var line = 0;
        foreach (var (number, breath) in breaths.Index())
        {
            if (breath.Section == L_idx) yield return Run(Narrate(contentList[line..(line + breath.Lines)], [audioilist[number]]));
            line += breath.Lines;
        }
        if (L_idx == PageCount - 1) FinishPart();
        else Buttons(true);
    }
}

/// <summary>A dialogue goes from one person to the next in a large picture, and marks each. Then things answer: the children of "ButtonPanel".</summary>
public class C9_L12_V2 : IntroNavPart
{
    public BigQuestion[] problems = [];

    /// <summary>Do answers count now, and which is the present question? It is -1 while they talk.</summary>
    public bool canClick;
    public int questionNum = -1;

    void ClearMark()
    {
        foreach (var person in Node["Main"].Children) person.Child("right")?.Hide();
    }

    public override Steps PlayTalk(int order)
    {
        ClearMark();
        Node["Main"].Child(order)?.Child("right")?.Show();
        return base.PlayTalk(order);
    }

    public override void Next()
    {
        if (sectionNo < talks.Length - 1) base.Next();
        else if (questionNum < 0) NextQuestion();
    }

    public virtual void NextQuestion()
    {
        Buttons(false);
        Player.ShowDescText("");
        if (questionNum++ < 0)
        {
            // Everybody is seen again.
            isStart = false;
            ClearMark();
            SetState(talks.Length);
            Node.Child("ButtonPanel")?.Show();
        }
        if (questionNum < problems.Length) Begin(CurrentQuestion());
        else FinishPart();
    }

    public virtual Steps CurrentQuestion()
    {
        var question = problems[questionNum];
        yield return Narrate(question._questionText[0], question._questionAudio[0]);
        canClick = true;
    }

    public virtual void OnButtonClick(Node btn)
    {
        if (!canClick) return;
        canClick = false;
        Run(btn.Name == problems[questionNum]._answer ? ClickedRight(btn) : ClickedWrong(btn));
    }

    public virtual Steps ClickedRight(Node btn)
    {
        btn.Child("right")?.Show();
        Player.PlayRightClickClip();
        yield return 1.2f;
        btn.Child("right")?.Hide();
        NextQuestion();
    }

    public virtual Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        Player.PlayWrongClickClip();
        yield return .5f;
        btn.Child("wrong")?.Hide();
        canClick = true;
    }
}

/// <summary>Twelve people are shown, the children of the first child's third one. In the second child their things go back to them.</summary>
public class C9_L12_V3 : CardDragPart
{
    const int Last = 11;

    public Clip?[] playAudio = [];
    public string[] playText = [];

    /// <summary>Who is shown.</summary>
    public int playnum { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    protected override ToldFirst ToldFirst => field ??= new(this, () => Last + 1, ShowNextCard, Ask);

    Node People => Node[0][2];

    public override IEnumerable<string> Lacks()
    {
        if (playText.Length <= Last || playAudio.Length <= Last) yield return $"{Last + 1} lines with their clips";
        if (Node.Child(0)?.Child(2)?.Children.Count <= Last) yield return $"{Last + 1} people";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        questionNum = -1;
        yield return 1.5f;
        ToldFirst.Tell();
    }

    Steps ShowNextCard(int person)
    {
        People.Children.ShowOnly(person);
        yield return Narrate(playText[person], playAudio[person]);
    }

    void Ask()
    {
        Node[0].Hide();
        Node[1].Show();
        NextQuestion();
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    // The first thing is a balloon, and who gets it flies away.
    public override Steps ClickedRight(Node t)
    {
        Close();
        t.Child("right")?.Show();
        var isFirst = questionNum == 0;
        Player.PlayRightClickClip();
        yield return .8f;
        if (isFirst) t.MoveTo(t.Position + new Vector2(0, 900), 2.4f).Ease(Ease.In).Then(t.Hide);
        yield return 1.2f;
        NextQuestion();
    }
}

/// <summary>What was found goes back to its owners, in any order.</summary>
public class C9_L12_V5 : CardDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, AnyOrderSlot>(cardList, cards, dtype);

    // Given back is given back: the card can't be brought there once more.
    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Log.Info("Click Right");
        dropt.Child("right")?.Show();
        dragt.Hide();
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>Cards that are buttons already.</summary>
public class C9_L12_V8 : CardQuizPart;

/// <summary>Find the person who is asked for. Taps count while the question is asked, and not while somebody answers.</summary>
public class C9_L12_V4 : QuizPart
{
    const string Found = "You've got it!", Missed = "Nope, you've got the wrong person!";

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    /// <summary>For each question what is said about the right person, and what is heard after a wrong one.</summary>
    public string[] ansText = [];
    public Clip?[] ansAudio = [], errAudio = [];

    public override IEnumerable<string> Lacks()
    {
        if (errAudio.Length < problems.Length) yield return "an entry in errAudio for each question";
        foreach (var question in problems)
            if (!Array.Exists(items, item => item._identifier == question._answer)) yield return $"an item \"{question._answer}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        itemObjs.Equip(items, buttonCallBack);
        isStart = true;
        questionNum = _score = 0;
        Begin(AskNow());
    }

    Steps AskNow()
    {
        if (Current is null)
        {
            FinishPart();
            yield break;
        }
        canClick = true;
        yield return Narrate(Current._questionText, Current._questionAudio);
    }

    public void buttonCallBack(TapItemIdentifier t)
    {
        if (!canClick || Current is null) return;
        canClick = false;
        Begin(t._identifier == Current._answer ? Right(t.Node) : Wrong(t.Node));
    }

    Steps Right(Node person)
    {
        person.Child("right")?.Show();
        yield return Narrate(Found, Spoken(Found, voice));
        if (ansAudio.ElementAtOrDefault(questionNum) is { } more)
        {
            yield return Narrate(ansText.ElementAtOrDefault(questionNum), more);
            yield return 1;
        }
        person.Child("right")?.Hide();
        questionNum++;
        Begin(AskNow());
    }

    Steps Wrong(Node person)
    {
        ShowWrongSign2(person.Child("wrong"));
        yield return Narrate(Missed, errAudio[questionNum]);
        Begin(AskNow());
    }
}

/// <summary>The scene builds up piece by piece before the first question.</summary>
public class C9_L12_V9 : CardQuizPart
{
    public override Steps Init()
    {
        // What is told in the end waits.
        Node?[] last = [.. (Node.Below<Growing>()?.Epilogue ?? []).Select(page => page.obj)];
        foreach (var piece in Node.Children.Where(piece => !last.Contains(piece)))
        {
            piece.Show();
            yield return .1f;
        }
        yield return Run(base.Init());
    }
}
