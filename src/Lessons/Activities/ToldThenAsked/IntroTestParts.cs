namespace Kestova.Lessons;

/// <summary>Sections that are told, one child each, and then questions with a child each, answered on the buttons of a panel.</summary>
public class IntroTestPart : IntroPart
{
    /// <summary>Do taps on the buttons count now?</summary>
    public bool isCanClick;

    /// <summary>How many sections are told first.</summary>
    public int introSectionCount;

    /// <summary>For scripts that know the answers otherwise than from <see cref="IntroPart.problems"/>.</summary>
    public string[] answerList = [];

    /// <summary>What is said to each right answer.</summary>
    public Clip?[] rightAudioList = [];
    public string[] rightStringList = [];

    /// <summary>Holds the buttons, each called by its answer, or pages on which they stand.</summary>
    public Node? testPanel;

    public int answerNum;

    /// <summary>After a wrong answer: is the question asked again, or left for the next one?</summary>
    public bool isRepeat, isContinue;

    /// <summary>Begins with the questions.</summary>
    public bool isTest;

    public bool isDefaultRightAudio = true, isDefaultWrongAudio = true;

    protected bool IsAsking => sectionNo >= introSectionCount;

    protected Question? Asked => problems.ElementAtOrDefault(answerNum);

    /// <summary>Going back to it begins the part anew.</summary>
    protected virtual int FirstSection => 0;

    protected internal override bool? IsRight(Node choice) => choice.Parent is { } panel && (panel == testPanel || panel.Parent == testPanel || IsAsking && panel == Section) ? choice.Name == Asked?._answer : null;

    public override IEnumerable<string> Lacks()
    {
        if (testPanel is null) yield return "a testPanel with the answers";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return 1.5f;
        if (isTest)
        {
            sectionNo = introSectionCount - 1;
            BeginTest();
        }
        else BeginSection();
    }

    public override void PlayContent(int order)
    {
        if (order < introSectionCount) Narrate(contentList.ElementAtOrDefault(order), clipList.ElementAtOrDefault(order));
        else if (problems.ElementAtOrDefault(order - introSectionCount) is { } question) Narrate(question._questionText, question._questionAudio);
    }

    public override void Leaf(int by)
    {
        if (IsAsking) PreviousQuestion();
        else if (by == 0) base.Leaf(by);
        else
        {
            Buttons(false);
            EndSection();
            if (sectionNo + by == introSectionCount)
            {
                BeginTest();
                return;
            }
            sectionNo = Math.Max(FirstSection, sectionNo + by);
            if (by < 0 && sectionNo == FirstSection) Player.RepeatPart();
            else BeginSection();
        }
    }

    void BeginTest()
    {
        testPanel?.Show();
        Player.ShowDescText("");
        isStart = false;
        NextQuestion();
    }

    /// <summary>Says the section's line again, or the question.</summary>
    public override void Repeat()
    {
        Run(AppearRepeatButton());
        Narrate(null, clipList.ElementAtOrDefault(sectionNo) ?? Asked?._questionAudio);
    }

    public virtual void buttonCallBack(Node t)
    {
        if (!isCanClick) return;
        // Whoever taps has heard enough of the reply to the last tap.
        _audioSource.Stop();
        StopSteps();
        Run(t.Name == Asked?._answer ? ClickRight(t) : ClickWrong(t));
    }

    public virtual Steps ClickRight(Node t)
    {
        isCanClick = false;
        t.Child("right")?.Show();
        if (rightAudioList.ElementAtOrDefault(answerNum) is { } clip) yield return Narrate(rightStringList.ElementAtOrDefault(answerNum), clip);
        yield return Wait.Frame;
        if (t.Child("right") is { } mark)
        {
            yield return 1;
            mark.Hide();
        }
        CorrectAnswer();
    }

    public void CorrectAnswer()
    {
        answerNum++;
        NextQuestion();
    }

    public virtual Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        yield return Explain();
        isCanClick = true;
        if (isRepeat) PlayContent(sectionNo);
        if (isContinue) CorrectAnswer();
    }

    /// <summary>Says why the answer was wrong, if the question knows.</summary>
    protected Wait Explain() => Asked?._wrongAudio is { } clip ? Narrate(Asked._wrongDescription, clip) : Wait.Frame;

    public virtual void ShowWrongSign(Node? wrongSign)
    {
        if (isDefaultWrongAudio) Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }

    /// <summary>The questions only lead forward: it says the present one again.</summary>
    public virtual void PreviousQuestion()
    {
        if (isCanClick) AskAgain();
    }

    public virtual void NextQuestion()
    {
        _audioSource.Stop();
        isCanClick = answerNum < problems.Length;
        // What was answered last stays until the next part comes: nobody likes an empty stage.
        if (isCanClick) Section?.Hide();
        sectionNo++;
        if (!isCanClick)
        {
            EndTest();
            return;
        }
        Section?.Show();
        PlayContent(sectionNo);
    }

    /// <summary>All questions are done.</summary>
    protected virtual void EndTest()
    {
        Player.ShowDescText("");
        FinishPart();
    }

    public virtual Steps AppearRepeatButton()
    {
        if (Node.Child("repeat") is not { } button) yield break;
        button.Hide();
        // A tap ends the steps that run; the button comes back all the same.
        After(2, button.Show);
        yield return 2;
    }
}

/// <summary>The same with fewer words: a right answer is only heard, and a question without a line shows nothing but its picture.</summary>
public class IntroTestMultiPart : IntroTestPart
{
    public override void PlayContent(int order)
    {
        if (order < introSectionCount) Narrate(contentList.ElementAtOrDefault(order), clipList.ElementAtOrDefault(order), cut: false);
        else if (problems.ElementAtOrDefault(order - introSectionCount)?._questionAudio is not null) base.PlayContent(order);
    }

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        yield return Narrate(null, rightAudioList.ElementAtOrDefault(answerNum), cut: false);
        CorrectAnswer();
    }
}

/// <summary>A segment of a longer quiz, in which it counts as one right answer. Three mistakes end it without one.</summary>
public class IntroTestQuizPart : IntroTestMultiPart
{
    /// <summary>Wrong taps in the whole segment.</summary>
    [NotStored] public int _clickWrongCount;

    /// <summary>Another segment follows, and which one.</summary>
    public bool isNext;
    public Node? m_NextObj;

    public override Steps ClickWrong(Node t)
    {
        var isOver = ++_clickWrongCount >= 3;
        isCanClick = !isOver;
        ShowWrongSign(t.Child("wrong"));
        yield return Explain();
        if (isOver) FinishPart();
        else if (isRepeat) PlayContent(sectionNo);
    }

    protected override void EndTest()
    {
        Player.ShowDescText("");
        Run(this.ScoreSegment());
    }

    public override void FinishPart() => EndOnce(() => this.HandOver(isNext ? m_NextObj : null));
}

/// <summary>What all segments of a longer quiz do in the end.</summary>
public static class Segments
{
    /// <summary>Scores in the quiz around the segment, and then finishes the segment.</summary>
    public static Steps ScoreSegment(this Part segment)
    {
        // The next segment may begin before the counter stands still.
        if (segment.Node.Above<QuizPart>() is { } quiz) quiz.Run(quiz.CorrectAnswer());
        yield return .5f;
        if (segment.partType == Part.Type.quiz) yield return 1.5f;
        yield return 1;
        segment.FinishPart();
    }

    /// <summary>Goes on to the next segment, or ends the quiz.</summary>
    public static void HandOver(this Part segment, Node? next)
    {
        var quiz = segment.Node.Above<QuizPart>();
        segment.Node.Active = next is null;
        if (next is not null) next.Show();
        else if (quiz is not null) quiz.FinishPart();
        else GameManager.instance.NextPart();
    }
}

/// <summary>Everything happens on one picture: the first child stays, and the questions have none. In the end the panel comes towards the child and is gone.</summary>
public class IntroFixTestPart : IntroTestPart
{
    protected override Node? Section => sectionNo > 0 && !IsAsking ? base.Section : null;

    protected override int FirstSection => 1;

    public override Steps ClickWrong(Node t)
    {
        if (Asked?._wrongAudio is not null) ShowWrongSign(t.Child("wrong"));
        yield return Explain();
        isCanClick = true;
        PlayContent(sectionNo);
    }

    protected override void EndTest() => Count(1, 0, 1, left =>
    {
        if (testPanel is null) return;
        (testPanel.Zoom, testPanel.Opacity) = (2 - left, left);
    }).Then(() =>
    {
        testPanel?.Hide();
        Player.ShowDescText("");
        EndPart();
    });
}
