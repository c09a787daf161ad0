namespace Kestova.Camps;

/// <summary>Something that is said before a question.</summary>
public class IntroContents
{
    public int idx;
    public string content = "";
    public Clip? clip;
}

/// <summary>Friends show something before each question. The answer is a button, or several in their order: "0,2".</summary>
public class C7_L07_V3 : PagedQuiz
{
    const float SilentLine = 3;

    /// <summary>The answers. They are called by their numbers.</summary>
    public Node[] btnsList = [];

    /// <summary>Holds the answers, and is gone while a page only tells.</summary>
    public Node? btnPanel;

    /// <summary>For each question the answers that are laid out; without them all of them lie there.</summary>
    public int[][] offers = [];

    public Node? wrongSign;
    public IntroContents[] introContents = [];

    /// <summary>After a wrong answer the question is said again.</summary>
    public bool needRepeatQuizQuestion;

    /// <summary>Something else that lights up with the answer of this number.</summary>
    public Node? otherBtn;
    public int idxForOtherBtn;

    /// <summary>So many answers of several are found.</summary>
    [NotStored] public int _clickedItemIdx;

    protected override void OnStart() => Run(Init());

    protected override void TellQuestion()
    {
        (canClick, isStart, _clickedItemIdx) = (false, false, 0);
        itemsList.ShowOnly(questionNum);
        // Nobody taps while the friends play.
        btnPanel?.Hide();
        Begin(NextQuiz());
    }

    protected virtual Steps NextQuiz()
    {
        foreach (var said in introContents.Where(c => c.idx == questionNum))
        {
            yield return Narrate(said.content, said.clip);
            if (said.clip is null) yield return SilentLine;
        }
        (isStart, canClick) = (OnlyTells, !OnlyTells);
        if (btnPanel is not null) btnPanel.Active = canClick;
        if (offers.ElementAtOrDefault(questionNum) is { Length: > 0 } offered)
        {
            foreach (var (i, answer) in btnsList.Index()) answer.Active = offered.Contains(i);
            foreach (var (answer, x) in offered.Zip(SideBySide(offered.Length, 490))) btnsList[answer].Position = btnsList[answer].Position with { X = x };
        }
        foreach (var answer in btnsList)
            foreach (var mark in new[] { "right", "wrong" }) answer.Child(mark)?.Hide();
        otherBtn?.Child("right")?.Hide();
        AskNow();
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        int[] wanted = [.. Current!._answer.Split(',').Select(int.Parse)];
        if (wanted[_clickedItemIdx] == itemIdx)
        {
            if (wanted.Length > 1) _clickedItemIdx++;
            Run(ClickRightItem(itemIdx, isLast: wanted.Length == 1 || _clickedItemIdx == wanted.Length));
        }
        // A finger that taps twice doesn't err.
        else if (btnsList[itemIdx].Child("right") is not { Active: true }) Run(ClickWrongItem(itemIdx));
    }

    Steps ClickRightItem(int itemIdx, bool isLast)
    {
        btnsList[itemIdx].Child("right")?.Show();
        if (_clickedItemIdx == idxForOtherBtn) otherBtn?.Child("right")?.Show();
        if (!isLast) yield break;
        Close();
        var mine = Round;
        if (Current?._extraAudio is not null) yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        canClick = false;
        _audioSource.Stop();
        if (wrongSign is null) btnsList[itemIdx].Child("wrong").Pulse();
        else Wrong(wrongSign, btnsList[itemIdx]);
        if (Current?._wrongAudio is not null)
        {
            yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
            yield return .3f;
        }
        if (mine != Round) yield break;
        canClick = true;
        if (needRepeatQuizQuestion) AskNow();
    }
}

public class C7_L07_V7 : EitherAnswer;
