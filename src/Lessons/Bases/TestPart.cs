namespace Kestova.Lessons;

/// <summary>
/// One kind of question in a camp test. <see cref="TestManage"/> says which one to show. The first answer that is handed to <see cref="NextStep"/> counts,
/// a moment later.
/// </summary>
public class TestPart : Part
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present question of this group, and the one with which it began.</summary>
    [NotStored] public int sectionNo, _relatedIndex;

    public int subNo;
    public float tapDelay = .5f, correctDelay = 1, wrongDelay = .5f;

    /// <summary>Holds a picture for each question.</summary>
    public Node? _relatedParent;

    public bool isRelated, _isRightSound, _isWrongSound = true;

    /// <summary>Follows the pointer while questions are asked.</summary>
    public Node? pin;

    public bool isIntro;
    public string[] IntroContentList = [];
    public Clip?[] IntroClipList = [];
    public Node? IntroParent, IntroGroup;

    // The question of the test that was reported last.
    int reported;

    // What was rightly touched or brought for the present question.
    readonly List<Node> found = [];

    public override int Present => sectionNo;

    /// <summary>How many questions this group asks.</summary>
    public virtual int QuestionCount => contentList.Length;

    /// <summary>A question shows and is not answered yet: taps and drops count.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>A script that shows its question in its own way says so.</summary>
    protected void Open() => IsOpen = true;

    /// <summary>The question is answered. Who says something before the report calls this first.</summary>
    protected void Close() => IsOpen = false;

    public override IEnumerable<string> Lacks()
    {
        if (isRelated && _relatedParent?.Children.Count is not > 0) yield return "_relatedParent with a picture for each question";
        if (IntroParent is not null && IntroParent.Children.Count < IntroContentList.Length) yield return "a child of IntroParent for each line";
        if (!clipList.Suits(contentList)) yield return "a clip for each question";
        if (!IntroClipList.Suits(IntroContentList)) yield return "a clip for each line of the introduction";
    }

    protected override void OnStart() => Run(Init());

    public virtual Steps Init()
    {
        yield return 1.5f;
    }

    protected virtual bool ShowsPin => isStart;

    protected override void OnFrame()
    {
        // Until something is touched, or the mouse moves, there is nothing to follow.
        if (!ShowsPin || pin is null || World.Pointer.Position == Vector2.Zero) return;
        pin.Show();
        pin.PointAt(World.Pointer.Position);
    }

    public virtual void ShowObject(int index) => _relatedParent?.Children.ShowOnly(index);

    public virtual void IntroShowObject(int index) => IntroParent?.Children.ShowOnly(index);

    public virtual void DisplayContent(int index)
    {
        if (!isStart) _relatedIndex = sectionNo;
        isStart = true;
        Open();
        if (!Node.Touchable)
        {
            Outlook.Whole.Of(Node);
            After(.6f, () => Node.Touchable = true);
        }
        found.Clear();
        ThenOf(index)?.Hide();
        if (isRelated) ShowObject(index);
        var (line, clip) = LineOf(index);
        Narrate(line ?? "", clip);
    }

    // A question's picture may have one of that name.
    Node? ThenOf(int index) => _relatedParent?.Child(index)?.Child("then");

    /// <summary>The right answer changes the question's picture, if something comes of it.</summary>
    protected void LeadOn()
    {
        if (ThenOf(sectionNo) is { } then) then.Show();
        else if (found is [var only] && only["right"].Get<ComesAlive>()?.Does is { } does)
        {
            // That is seen from close by, and nothing else is touched meanwhile.
            Lens.Large(Node, only.Get<Item>() is null ? only : only.Parent!, does).Of(Node);
            Node.Touchable = false;
        }
    }

    protected virtual (string? Line, Clip? Clip) LineOf(int index) => (contentList.ElementAtOrDefault(index), clipList.ElementAtOrDefault(index));

    /// <summary>A line after the answer, which goes again when it is spoken.</summary>
    protected Steps Comment(string[] lines, Clip?[] clips, int index)
    {
        yield return Narrate(lines.ElementAtOrDefault(index) ?? "", clips.ElementAtOrDefault(index));
        Player.ShowDescText("");
    }

    public virtual Steps NextStep(bool bCorrect, float delay)
    {
        Close();
        if (bCorrect) LeadOn();
        if (World.Find<TestManage>() is not { } test || test.Turn == reported) yield break;
        var turn = reported = test.Turn;
        yield return delay;
        if (test.Turn == turn) test.SendResult(bCorrect);
    }

    public virtual void LoadQuestion(int index)
    {
        sectionNo = index;
        DisplayContent(index);
    }

    public virtual Steps FirstQuestion(int index)
    {
        for (var told = Introduce(); told.MoveNext();) yield return told.Current;
        LoadQuestion(index);
    }

    /// <summary>Tells what comes before the first question, each line with its own picture.</summary>
    public Steps Introduce()
    {
        if (!isIntro) yield break;
        IntroGroup?.Show();
        for (var i = 0; i < IntroContentList.Length; i++)
        {
            if (IntroParent is not null) IntroShowObject(i);
            var clip = IntroClipList.ElementAtOrDefault(i);
            Narrate(IntroContentList[i], clip, cut: false);
            if (clip is not null) yield return clip;
        }
        Player.ShowDescText("");
        IntroGroup?.Hide();
    }

    public virtual Steps ClickedRight(Node? t)
    {
        if (_isRightSound) Player.PlayRightClickClip();
        if (t?.Child("right") is not { } mark) yield break;
        mark.Show();
        found.Add(t);
        yield return .5f;
    }

    public virtual Steps ClickedWrong(Node? t)
    {
        if (t?.Child("wrong") is { } sign) ShowWrongSign(sign);
        else if (t is not null) Run(NextStep(false, wrongDelay));
        yield break;
    }

    /// <summary>Shows the wrong sign and leaves the question open.</summary>
    public virtual Steps ClickedWrong2(Node t)
    {
        if (t.Child("wrong") is { } sign) ShowWrongSign2(sign);
        yield break;
    }

    public virtual void ShowWrongSign(Node sign)
    {
        Pulse(sign);
        Run(NextStep(false, wrongDelay));
    }

    public virtual void ShowWrongSign2(Node sign) => Pulse(sign);

    void Pulse(Node sign)
    {
        if (_isWrongSound) Player.PlayWrongClickClip();
        sign.Pulse();
    }
}
