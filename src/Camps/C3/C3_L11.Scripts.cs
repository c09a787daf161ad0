namespace Kestova.Camps;

/// <summary>Pages that turn by themselves, a second after each is told.</summary>
public class C3_L11_V11 : IntroPart
{
    protected override void OnFrame() { }

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        Begin(NextIntro(clipList.ElementAtOrDefault(order)?.Length ?? 0));
    }

    public Steps NextIntro(float delay)
    {
        yield return delay + 1;
        Next();
    }
}

/// <summary>The first sections go on by themselves, then the child turns them, and the last one leads to the questions.</summary>
public class C3_L11_V2 : NewIntroTapPart
{
    /// <summary>So many go on by themselves; the things of the others light up.</summary>
    public int introAutoCount;

    protected override Node? Light => sectionNo < introAutoCount ? null : base.Light;

    protected override void OnFrame() { }

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (!IsAsking) Begin(NextIntro(clipList.ElementAtOrDefault(order)?.Length ?? 0));
    }

    public Steps NextIntro(float delay)
    {
        yield return delay + 1;
        if (sectionNo < introAutoCount || sectionNo == introSectionCount) Next();
        else Buttons(true);
    }

    // What it makes wants to be seen.
    public override Steps ClickRight(Node t)
    {
        Close();
        Narrate(null, rightAudio);
        t["right"].Show();
        yield return 2.2f;
        t["right"].Hide();
        CorrectAnswer();
    }

    public override void Previous() => Return(0);

    public override void Refresh() => Return(sectionNo == introAutoCount ? 0 : sectionNo);

    void Return(int section)
    {
        if (IsAsking)
        {
            AskAgain();
            return;
        }
        Buttons(false);
        Light?.Hide();
        LightUp(section);
    }
}

/// <summary>Short scenes, one child of a panel each, and then statements about them.</summary>
public class C3_L11_V4 : YesNoTapPart
{
    /// <summary>Holds the scenes.</summary>
    public Node? _parent;

    // What the picture shows once the truth is told.
    void Reveal(bool shows)
    {
        if (questionTransList.ElementAtOrDefault(_currentIndex) is { } frame) frame["inside"]["truth"].Active = shows;
    }

    public override Steps ShowQuestions()
    {
        Reveal(false);
        return base.ShowQuestions();
    }

    public override Steps CheckResult(bool isCorrect)
    {
        Reveal(true);
        return base.CheckResult(isCorrect);
    }

    public override IEnumerable<string> Lacks()
    {
        if (!isTutorial || _contentIndexList.Length == 0 || _parent?.Children.Count < _contentIndexList.Length) yield return "a scene in _parent for each entry of _contentIndexList, and isTutorial";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        _parent!.Children.ShowOnly(_contentIndex);
        yield return Narrate(contentList.ElementAtOrDefault(_contentIndex), clipList.ElementAtOrDefault(_contentIndex));
        _contentIndex++;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return .5f;
        isCanClick = false;
        if (_contentIndex >= _contentIndexList.Length)
        {
            _parent!.Hide();
            Node["Common"].Show();
        }
        Run(ShowQuestions());
    }
}

/// <summary>Words come up with their pictures by themselves. Then pictures come, and the child taps their words.</summary>
public class C3_L11_V5 : QuizPart
{
    // This picture has a heading of its own.
    const int Other = 3;

    public string[] contentList = [];
    public Clip?[] clipList = [];
    public int sectionNo;

    /// <summary>Shows the word that is told or found.</summary>
    public Label? putText;
    public Picture? questionImg;
    public Sprite?[] spriteList = [];

    /// <summary>Which picture belongs to each question.</summary>
    public int[] spriteIndexList = [];
    public TapItem[] items = [];
    public Node[] itemObjs = [];

    public override IEnumerable<string> Lacks()
    {
        if (spriteIndexList.Length < problems.Length) yield return "a picture in spriteIndexList for each question";
        foreach (var lack in base.Lacks().Concat(itemObjs.Without("wrong")).Concat(new[] { Node }.Without("top"))) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(itemObjs, items);
        Run(NextIntro());
    }

    public virtual void UpdatePanel(Node[] objects, TapItem[] items) => objects.Equip(items, item => buttonCallBack(item.Node));

    public Steps NextIntro()
    {
        for (; sectionNo < contentList.Length; sectionNo++)
        {
            ShowPicture(sectionNo, sectionNo);
            putText!.Text = items[sectionNo]._identifier;
            yield return Narrate(contentList[sectionNo], clipList[sectionNo]);
            // Whoever wants to hear it again now would only hear how the next line cuts it off.
            Player.Asking.Clear();
            yield return 1.5f;
        }
        Player.ShowDescText("");
        StartQuiz();
    }

    void ShowPicture(int heading, int picture)
    {
        Node["top"].Children.ShowOnly(heading == Other ? 1 : 0);
        if (questionImg is not null) questionImg.Sprite = spriteList.ElementAtOrDefault(picture);
    }

    protected override void TellQuestion() => Run(ShowCard());

    // Who can read the question would find its answer there.
    Steps ShowCard()
    {
        var mine = Round;
        canClick = false;
        putText!.Text = "";
        ShowPicture(questionNum, spriteIndexList[questionNum]);
        Narrate(null, Current!._questionAudio);
        yield return Math.Max(0, (Current._questionAudio?.Length ?? 0) - .5f);
        if (mine == Round) canClick = true;
    }

    public virtual void buttonCallBack(Node t)
    {
        if (!canClick) return;
        canClick = false;
        var word = t.Get<TapItemIdentifier>()!._identifier;
        if (Current!._answer.Names(word))
        {
            putText!.Text = word;
            t.Shine();
            t.Child("right")?.Show();
            Run(CorrectAnswer());
        }
        else Run(ClickWrong(t));
    }

    public override Steps CorrectAnswer()
    {
        Close();
        Player.PlayRightClickClip();
        var told = spriteIndexList[questionNum];
        yield return Narrate(contentList.ElementAtOrDefault(told), clipList.ElementAtOrDefault(told));
        foreach (var item in itemObjs) item.Child("right")?.Hide();
        Player.ShowDescText("");
        AddPoints();
        NextQuestion();
    }

    public virtual Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t.Child("wrong"));
        yield return .3f;
        if (mine == Round) canClick = true;
    }
}

/// <summary>Of its node's children the one shows whose word is being told. When all are told, none does.</summary>
public sealed class PagesOfWords : Component
{
    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    void Turn() => Node.Children.ShowOnly(Node.Above<C3_L11_V5>()!.sectionNo);
}

/// <summary>A picture to paint. It asks at once.</summary>
public class C3_L11_V7 : BrushPart
{
    public override Steps DisplayContent(int contentIdx)
    {
        yield return 1;
        sectionNo = -1;
        NextQuestion();
        brushTrans?.Show();
        InitBrush();
    }
}
