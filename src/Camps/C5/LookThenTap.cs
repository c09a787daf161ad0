namespace Kestova.Camps;

/// <summary>
/// Look first, then tap the answer: a button, or a thing in the picture, called by its number. "1,3" are two answers;
/// <see cref="isTwoTapClick"/> says whether both are wanted.
/// </summary>
public class C5_L02_V3 : TwoHalves
{
    /// <summary>The answers. Without any, <see cref="quizItemsList"/> holds them.</summary>
    public Node[] btnsList = [];

    /// <summary>The last picture of the first half may be touched all over: its children say these lines.</summary>
    public bool hasAnyTapPart;
    public string[] itemsContent = [];
    public Clip?[] itemsClip = [];

    /// <summary>The question's picture goes while the question is still being asked.</summary>
    public bool needHideQuizItem;

    /// <summary>Two answers are wanted, perhaps in their order, and a mistake takes the first one back.</summary>
    public bool isTwoTapClick, needOrderInTwoTapClick, needInitWhenWrongInTwoTapClick;

    /// <summary>Shows where the finger was.</summary>
    public Node? penPointer;

    /// <summary>The first of two answers, once it is found.</summary>
    [NotStored] public int _clickedItemIdx = -1;

    const float HidesBefore = 3, LeastGlimpse = 1.5f, AnyTapSeconds = 5;

    protected Node[] Answers => btnsList.Length > 0 ? btnsList : quizItemsList;

    bool IsAnyTap => hasAnyTapPart && questionNum == intersectionNo - 1;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(btnsList.Without("right"));

    protected override void OnFrame()
    {
        base.OnFrame();
        if (penPointer is null || !World.Pointer.WentDown) return;
        penPointer.Show();
        penPointer.PointAt(World.Pointer.Position);
    }

    protected override void TellQuestion()
    {
        _clickedItemIdx = -1;
        // From the first question with one answer on, one tap is enough.
        if (!IsLooking && !Current!._answer.Contains(',')) isTwoTapClick = needOrderInTwoTapClick = false;
        base.TellQuestion();
        if (IsAnyTap) Run(SetAnyTapPart());
    }

    protected virtual Steps SetAnyTapPart()
    {
        var mine = Round;
        Open(true);
        yield return AnyTapSeconds;
        if (mine == Round) Buttons(true);
    }

    protected override void ShowQuizItem()
    {
        Unmark("right", "wrong");
        base.ShowQuizItem();
    }

    protected void Unmark(params string[] marks)
    {
        foreach (var item in quizItemsList.Concat(btnsList))
            foreach (var mark in marks) item.Child(mark)?.Hide();
    }

    protected override void AskNow()
    {
        base.AskNow();
        if (needHideQuizItem && !IsLooking) Run(HideQuizItem());
    }

    public virtual Steps HideQuizItem()
    {
        var picture = quizItemsList[QuizNum];
        picture.Show();
        // Short questions still leave time to look.
        yield return Math.Max(LeastGlimpse, (Current?._questionAudio?.Length ?? 0) - HidesBefore);
        picture.Hide();
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (IsAnyTap) Run(ClickAnyItem(itemIdx));
        // A finger that taps twice finds only one answer.
        else if (itemIdx != _clickedItemIdx) Run(CheckMultiAnswer(itemIdx) ? ClickRightItem(itemIdx) : ClickWrongItem(itemIdx));
    }

    protected virtual bool CheckMultiAnswer(int itemIdx)
    {
        int[] right = [.. Current!._answer.Split(',').Select(int.Parse)];
        return needOrderInTwoTapClick ? right[_clickedItemIdx < 0 ? 0 : 1] == itemIdx : right.Contains(itemIdx);
    }

    protected virtual Steps ClickRightItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        Gladden(itemIdx);
        if (btnsList.Length > 0 || !isQuizItemsContinue) Answers[itemIdx].Child("right")?.Show();
        yield return Run(Reply());
        if (mine != Round) yield break;
        if (isTwoTapClick && _clickedItemIdx < 0)
        {
            _clickedItemIdx = itemIdx;
            Open(true);
        }
        else yield return Run(GoOn(.5f));
    }

    /// <summary>The question's picture is glad, or the thing itself that was tapped.</summary>
    protected void Gladden(int itemIdx)
    {
        Gladden();
        if (hasAnimationAfterRightAnswer && !isQuizItemsContinue) quizItemsList[itemIdx].Below<Animator>()?.Node.Wake();
    }

    protected virtual Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        MarkWrong(itemIdx);
        yield return Run(Explain(.1f));
        if (mine != Round) yield break;
        if (isTwoTapClick && needInitWhenWrongInTwoTapClick)
        {
            Unmark("right");
            _clickedItemIdx = -1;
        }
        yield return Run(TryAgain(listensFirst: true));
    }

    /// <summary>The shared sign over the thing that was tapped, or its own one.</summary>
    protected void MarkWrong(int itemIdx)
    {
        _audioSource.Stop();
        if (wrongSign is null)
        {
            Answers[itemIdx].Child("wrong").Pulse();
            return;
        }
        wrongSign.WorldPosition = Answers[itemIdx].WorldPosition;
        ShowWrongSign(wrongSign);
    }

    protected virtual Steps ClickAnyItem(int itemIdx)
    {
        foreach (var (thing, i) in introItemsList[questionNum].Children.Select((thing, i) => (thing, i)))
            if (thing.Child("right") is { } mark) mark.Active = i == itemIdx;
        Narrate(itemsContent[itemIdx], itemsClip[itemIdx]);
        yield return Wait.Frame;
    }
}

/// <summary>What a question is about lights up: "5,2" shows the child "hi" of thing 2 during question 5.</summary>
public class C5_L04_V3 : C5_L02_V3
{
    public string[] highlightIdxList = [];

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        for (var i = 0; i < quizItemsList.Length; i++)
            if (quizItemsList[i].Child("hi") is { } light) light.Active = highlightIdxList.Contains($"{questionNum},{i}");
    }
}

/// <summary>After a wrong tap the question comes again, as long as it forgives.</summary>
public class C5_L08_V8 : C5_L02_V3
{
    protected override Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        if (wrongSign is not null) MarkWrong(itemIdx);
        yield return .5f;
        if (mine != Round) yield break;
        Open(true);
        WrongAnswer();
    }

    public override void WrongAnswer()
    {
        var mine = Round;
        base.WrongAnswer();
        if (wrongMaxCount > 0 && mine == Round) AskNow();
    }
}

/// <summary>From its second panel on a wrong tap moves on.</summary>
public class C5_L14_V8 : C5_L02_V3
{
    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        if (QuizNum == quizIdxListForPanel.FirstOrDefault(-1)) (needRepeatQuizQuestion, needContinueWhenWrong) = (false, true);
    }
}

/// <summary>Each thing is tapped once, and up to two lines answer. Nothing is counted.</summary>
public class C5_L15_V7 : C5_L02_V3
{
    protected override Steps ClickRightItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        Gladden(itemIdx);
        btnsList[itemIdx].Get<Button>()!.Interactable = false;
        yield return Run(Reply());
        if (Current?._wrongAudio is not null) yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
        yield return .25f;
        if (mine == Round) NextQuestion();
    }

    protected override Steps ClickWrongItem(int itemIdx) => Holding(Refuse(itemIdx));

    protected Steps Refuse(int itemIdx)
    {
        MarkWrong(itemIdx);
        yield return .5f;
    }
}

/// <summary>A wrong thing tells what it is for.</summary>
public class C5_L16_V3 : C5_L02_V3
{
    public string[] clickWrongContents = [];
    public Clip?[] clickWrongClips = [];

    protected override Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        yield return Run(Tell(itemIdx));
        if (mine != Round) yield break;
        // The next tap is heard from the moment on in which it is asked again, and not before.
        Open(true);
        if (needRepeatQuizQuestion) AskNow();
    }

    Steps Tell(int itemIdx)
    {
        MarkWrong(itemIdx);
        yield return .5f;
        yield return Narrate(clickWrongContents[itemIdx], clickWrongClips[itemIdx]);
    }
}

/// <summary>A car drives where the child tells it: left, right, straight ahead or round. The last line only ends the trip.</summary>
public class C5_L19_V7 : C5_L02_V3
{
    static readonly string[] ways = ["Left", "Right", "Straight", "Turn"];

    public Animator? carAnim;

    /// <summary>Shows for a moment after the wrong way.</summary>
    public Node[] wrongItems = [];

    protected override void AskNow()
    {
        base.AskNow();
        if (questionNum == problems.Length - 1) Run(GoToNextVersion());
    }

    Steps GoToNextVersion()
    {
        Open(false);
        yield return (Current?._questionAudio?.Length ?? 0) + .2f;
        FinishPart();
    }

    protected override Steps ClickRightItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        Answers[itemIdx].Child("right")?.Show();
        if (ways.ElementAtOrDefault(itemIdx) is { } way) carAnim?.Play(way);
        yield return 2.1f;
        carAnim?.Play("Normal");
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    protected override Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        wrongItems[itemIdx].Show();
        yield return 2;
        wrongItems[itemIdx].Hide();
        if (mine != Round) yield break;
        Open(true);
        if (needRepeatQuizQuestion) AskNow();
    }
}

/// <summary>The right thing turns into something else.</summary>
public class C5_L23_V8 : C5_L02_V3
{
    public Node[] rightAnswersItems = [];

    protected override Steps ClickRightItem(int itemIdx)
    {
        Open(false);
        quizItemsList[itemIdx].Hide();
        rightAnswersItems[itemIdx].Show();
        return GoOn(.5f);
    }
}
