namespace Kestova.Lessons;

/// <summary>
/// Look first, then tap the answer: a button, or a thing in the picture, called by its number. "1,3" are two answers;
/// <see cref="isTwoTapClick"/> says whether both are wanted.
/// </summary>
public class LookThenTap : TwoHalves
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

    /// <summary>How long a right answer is looked at.</summary>
    protected virtual float Rest => .5f;

    /// <summary>What was found in one question stays marked in the next.</summary>
    protected virtual bool KeepsMarks => false;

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
        if (!KeepsMarks) Unmark("right", "wrong");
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

    public virtual void ClickItem(int itemIdx)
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
        else yield return Run(GoOn(Rest));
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
        yield return Run(ReplyToWrong(itemIdx));
        if (mine != Round) yield break;
        if (isTwoTapClick && needInitWhenWrongInTwoTapClick)
        {
            Unmark("right");
            _clickedItemIdx = -1;
        }
        yield return Run(TryAgain(listensFirst: true));
    }

    /// <summary>What is said when the wrong thing was tapped.</summary>
    protected virtual Steps ReplyToWrong(int itemIdx) => Explain(.1f);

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
