namespace Kestova.Lessons;

/// <summary>A statement, and what is said to a yes and to a no.</summary>
public class TwoStates
{
    public int Index;

    /// <summary>Is the statement true?</summary>
    public bool isCorrect;

    public string Content = "";
    public Clip? ContentClip;
    public string YesDescription = "";
    public Clip? YesClip;
    public string NoDescription = "";
    public Clip? NoClip;

    /// <summary>For scripts that show the answer on a button.</summary>
    public Sprite? correctAnswerSprite;

    /// <summary>All that it says, with its voices.</summary>
    public static TwoStates Of(int index, string line, string yes, string no, bool isTrue = false) => new()
    {
        Index = index,
        isCorrect = isTrue,
        Content = line,
        ContentClip = Kit.Spoken(line),
        YesDescription = yes,
        YesClip = Kit.Spoken(yes),
        NoDescription = no,
        NoClip = Kit.Spoken(no),
    };
}

/// <summary>Says which word a button stands for.</summary>
public class WordButton : Component
{
    public string id = "", name = "";
    public int index;
}

/// <summary>True or not? One statement after the other is answered with yes or no. What belongs to them is in the child "Common".</summary>
public class YesNoTapPart : IntroTapPart
{
    /// <summary>The present statement, and the next line of the teacher between them.</summary>
    public int _currentIndex, _contentIndex;

    // A line of the teacher's counts, and so does each statement.
    public override int Present => _contentIndex + _currentIndex;

    /// <summary>Line i of contentList is told before statement _contentIndexList[i]; the first one begins.</summary>
    public int[] _contentIndexList = [];

    public TwoStates[] _twoStateList = [];

    /// <summary>What each statement shows.</summary>
    public Node[] questionTransList = [];

    public Button? yesButton, noButton, repeatButton;
    public bool isIgnoreQuestionList, isShowCorrectSign, isShowWrongSign;

    /// <summary>A statement stays until it is answered rightly.</summary>
    public bool isRepeatQuestion;

    bool hasStated;

    protected TwoStates? Statement => _twoStateList.ElementAtOrDefault(_currentIndex);

    // Until the first statement an introduction may be told, and its buttons lead through it.
    protected override bool IsAsking => hasStated;

    public override IEnumerable<string> Lacks()
    {
        if (yesButton is null || noButton is null) yield return "yesButton and noButton";
        if (!isIgnoreQuestionList && questionTransList.Length < _twoStateList.Length) yield return "an object in questionTransList for each statement";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        WireButtons();
        BeginStatements();
    }

    protected void WireButtons()
    {
        yesButton?.Clicked.Add(YesButtonClick);
        noButton?.Clicked.Add(NoButtonClick);
        repeatButton?.Clicked.Add(RepeatButtonClick);
    }

    protected void BeginStatements()
    {
        Node.Child("Common")?.Hide();
        _currentIndex = _contentIndex = 0;
        Run(isTutorial ? StartTutorial() : EndTutorial());
    }

    /// <summary>The teacher's next line.</summary>
    public override Steps StartTutorial()
    {
        yield return 1;
        if (contentList.Length == 0 || contentList.Length != clipList.Length) Log.Error("Content and Clip lists are not properly set up for the tutorial.");
        else yield return Narrate(contentList.ElementAtOrDefault(_contentIndex), clipList.ElementAtOrDefault(_contentIndex));
        _contentIndex++;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return .5f;
        isCanClick = false;
        Node.Child("Common")?.Show();
        Run(ShowQuestions());
    }

    /// <summary>So long before a statement is told the child may answer it.</summary>
    protected virtual float Early => 1;

    /// <summary>Reads the present statement.</summary>
    public virtual Steps ShowQuestions()
    {
        (isCanClick, hasStated) = (false, true);
        if (Statement is not { } statement)
        {
            EndPart();
            yield break;
        }
        if (isTutorial && _contentIndex < _contentIndexList.Length && _contentIndexList[_contentIndex] == _currentIndex)
        {
            Run(StartTutorial());
            yield break;
        }
        if (!isIgnoreQuestionList) questionTransList.ShowOnly(_currentIndex);
        yield return Run(State(statement));
        isCanClick = true;
    }

    /// <summary>Reads it. When this is over it can be answered.</summary>
    protected virtual Steps State(TwoStates statement)
    {
        Narrate(statement.Content, statement.ContentClip);
        yield return Math.Max(0, (statement.ContentClip?.Length ?? 0) - Early);
    }

    public virtual void YesButtonClick()
    {
        if (isCanClick) Run(CheckResult(Statement!.isCorrect));
    }

    public virtual void NoButtonClick()
    {
        if (isCanClick) Run(CheckResult(!Statement!.isCorrect));
    }

    public virtual void RepeatButtonClick()
    {
        if (isCanClick) Run(ShowQuestions());
    }

    public override void AskAgain() => RepeatButtonClick();

    public virtual Steps CheckResult(bool isCorrect)
    {
        isCanClick = false;
        var statement = Statement!;
        var isYes = statement.isCorrect == isCorrect;
        var button = isYes ? yesButton : noButton;
        var pressed = button?.Node;
        button?.Hold(true);
        if (isCorrect)
        {
            _score += 100;
            answerNum++;
            questionTransList.ElementAtOrDefault(_currentIndex)?.Child("then")?.Show();
            if (isShowCorrectSign && pressed is not null) Run(ClickRight(pressed));
        }
        else
        {
            _clickWrongCount++;
            if (isShowWrongSign) ShowWrongSign(pressed?.Child("wrong"));
        }
        yield return isYes ? Narrate(statement.YesDescription, statement.YesClip) : Narrate(statement.NoDescription, statement.NoClip);
        if (Reveal() is { } more) yield return Run(more);
        if (isCorrect || !isRepeatQuestion) _currentIndex++;
        // One sees what was answered until the next statement comes. The last picture stays.
        if (Statement is not null)
        {
            button?.Hold(false);
            pressed.Mark(false);
        }
        Run(ShowQuestions());
    }

    /// <summary>What is to be seen after the reply, before the next statement.</summary>
    protected virtual Steps? Reveal() => null;

    /// <summary>Only the mark: the answer is counted elsewhere.</summary>
    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        if (rightAudio is not null) Narrate(null, rightAudio);
        t.Mark(true);
        yield break;
    }
}

/// <summary>The same after sections that are told, one child each.</summary>
public class IntroYesNoPart : YesNoTapPart
{
    protected override bool IsAsking => sectionNo >= contentList.Length;

    protected override int LastSection => contentList.Length - 1;

    protected override Node? Light => Section;

    protected override void OnStart()
    {
        Run(Unveiling(Init()));
        WireButtons();
    }

    protected override void BackToStart() => LightUp(0);

    protected override void BeginQuestions()
    {
        sectionNo++;
        isStart = false;
        BeginStatements();
    }
}

/// <summary>Sections whose child "right" shows while they are told, and then questions for the buttons of a panel, which are called by their answers.</summary>
public class IntroNextYesNoPart : IntroTapPart
{
    public Node? yesOrnoPanel;

    protected virtual Question? Asked => problems.ElementAtOrDefault(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (yesOrnoPanel is null) yield return "yesOrnoPanel with the answers";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void BackToStart() => LightUp(0);

    protected override void BeginQuestions()
    {
        yesOrnoPanel?.Show();
        NextQuestion();
    }

    public override void buttonCallBack(Node t)
    {
        Log.Info(t.Name);
        if (isCanClick) Run(t.Name == Asked?._answer ? ClickRight(t) : ClickWrong(t));
    }

    public override Steps ClickRight(Node t)
    {
        Close();
        t.Mark(true);
        yield return Narrate("You are right!", rightAudio);
        t.Mark(false);
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        return Explain();
    }

    /// <summary>Says why, and asks again. Taps wait for that.</summary>
    protected Steps Explain()
    {
        isCanClick = false;
        _clickWrongCount++;
        yield return Narrate(Asked?._wrongDescription, Asked?._wrongAudio);
        PlayContent(sectionNo);
        isCanClick = true;
    }
}

/// <summary>The last section before the questions has several lines over one clip. All sections are in the child "Panel".</summary>
public class CardIntroYesNoPart : IntroNextYesNoPart
{
    public int questionCount;

    /// <summary>How long each line of questionList stays.</summary>
    public float[] interval = [];
    public string[] questionList = [];
    public Clip? questionClip;

    protected override Node Sections => Node["Panel"];

    protected override bool HasContent => sectionNo - introSectionCount - 1 < problems.Length;

    protected override Question? Asked => problems.ElementAtOrDefault(sectionNo - introSectionCount - 1);

    protected override void BeginSection()
    {
        if (sectionNo < introSectionCount)
        {
            base.BeginSection();
            return;
        }
        Section?.Show();
        Run(PlayQuestion());
        isStart = true;
    }

    public override void PlayContent(int order)
    {
        if (order <= introSectionCount) Narrate(contentList.ElementAtOrDefault(order), clipList.ElementAtOrDefault(order), cut: false);
        else Narrate(Asked?._questionText, Asked?._questionAudio);
    }

    public Steps PlayQuestion()
    {
        Narrate(null, questionClip);
        for (var i = 0; i < questionCount; i++)
        {
            // The child may have gone on meanwhile.
            if (sectionNo != introSectionCount) yield break;
            Player.ShowDescText(questionList.ElementAtOrDefault(i));
            yield return interval.ElementAtOrDefault(i);
        }
    }

    /// <summary>For a button without a wrong sign.</summary>
    public void ClickWrong()
    {
        if (isCanClick) Run(Explain());
    }

    public void ClickItem(string str) => Log.Info($"{str}Button Clicked!!!");

    public void OnCardClick(string str) => Log.Info($"{str}Button Clicked!!!");
}
