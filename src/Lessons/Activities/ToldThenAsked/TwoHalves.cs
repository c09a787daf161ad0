namespace Kestova.Lessons;

/// <summary>
/// Look first, then answer. Each of the first questions is a picture with its line, and the player's buttons lead through them;
/// from question <see cref="intersectionNo"/> on the child has its turn.
/// </summary>
public abstract class TwoHalves : QuizPart
{
    /// <summary>How the scene's first child comes in.</summary>
    public Entrance introAnimationType;

    public Node? introPanel, quizPanel;

    /// <summary>The pictures of the first half, and one for each question of the second.</summary>
    public Node[] introItemsList = [], quizItemsList = [];

    public int intersectionNo;

    /// <summary>Do pictures take turns? Otherwise they stay, and begin to move when theirs comes.</summary>
    public bool isIntroItemsContinue = true, isQuizItemsContinue = true;

    /// <summary>After a wrong answer the question is said again, or the next one comes.</summary>
    public bool needRepeatQuizQuestion, needContinueWhenWrong;

    /// <summary>What a right answer does to the question's picture.</summary>
    public bool hasAnimationAfterRightAnswer, hasRightAfterRightAnswerInQuizItem;

    /// <summary>The second half may have more panels: from its question <c>quizIdxListForPanel[i]</c> on, panel i shows.</summary>
    public Node[] quizPanelList = [];
    public int[] quizIdxListForPanel = [];

    /// <summary>What is said before everything, and between the halves.</summary>
    public string introContent = "", intermediateContent = "";
    public Clip? introClip, intermediateClip;

    /// <summary>Lines that follow the narrator; each names its question.</summary>
    public SeparatePhrase[] phrases = [];

    public Node? wrongSign, coverObj;

    Routine? lines;

    protected bool IsLooking => questionNum < intersectionNo;

    /// <summary>The question's number in the second half.</summary>
    protected int QuizNum => questionNum - intersectionNo;

    protected Node? QuizItem => isQuizItemsContinue ? quizItemsList.ElementAtOrDefault(QuizNum) : null;

    /// <summary>Is the question's own line said after a wrong answer? In a closing quiz only while it forgives.</summary>
    protected bool Explains => partType == Type.intro || partType == Type.quiz && !IsLost;

    /// <summary>How many pictures the first half has to show.</summary>
    protected virtual int PicturesNeeded => isIntroItemsContinue ? intersectionNo : 0;

    public override IEnumerable<string> Lacks()
    {
        if (introItemsList.Length < PicturesNeeded) yield return "pictures in introItemsList for the first questions";
        if (quizPanelList.Length != quizIdxListForPanel.Length) yield return "a question in quizIdxListForPanel for each further panel";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(partType == Type.quiz ? Init() : InitGame());

    protected Steps InitGame()
    {
        if (introAnimationType != Entrance.None) yield return Node[0].ComeIn(introAnimationType, .5f);
        yield return 1.3f;
        yield return Run(Instruct(introContent, introClip));
        if (isIntroItemsContinue) introItemsList.FirstOrDefault()?.Below<Animator>()?.Node.Wake();
        StartQuiz();
    }

    public override Steps Init()
    {
        PlaceCounter();
        yield return 1.5f;
        Buttons(false);
        coverObj?.Hide();
        yield return Run(Instruct(introContent, introClip, .3f));
        StartQuiz();
    }

    Steps Instruct(string line, Clip? clip, float rest = 0)
    {
        if (line == "" && clip is null) yield break;
        yield return Narrate(line, clip);
        // Without a voice it has to be read.
        yield return clip is null ? 3 : rest;
    }

    protected override void OnFrame()
    {
        if (HasTold()) AfterLine();
    }

    /// <summary>The line has been told: the buttons lead on from a picture.</summary>
    protected virtual void AfterLine()
    {
        if (IsLooking) Buttons(true);
        else if (partType == Type.quiz) Player.ControlNextPanel(false, false, true);
    }

    public override void Leaf(int by)
    {
        Buttons(false);
        if (by == 0)
        {
            if (IsLooking) Restart(introItemsList.ElementAtOrDefault(questionNum));
            AskNow();
            return;
        }
        Depart();
        if (by < 0) questionNum = Math.Max(-1, questionNum - 2);
        NextQuestion();
    }

    protected static void Restart(Node? picture)
    {
        picture?.Hide();
        picture?.Show();
    }

    protected override void TellQuestion()
    {
        Open(!IsLooking);
        if (QuizNum <= 0) ShowHalf();
        if (IsLooking) ShowIntroItem();
        else ShowQuizItem();
        if (QuizNum == 0 && (intermediateContent != "" || intermediateClip is not null)) Run(StartQuizPart());
        else AskNew();
    }

    void ShowHalf()
    {
        if (introPanel is not null) introPanel.Active = IsLooking;
        if (quizPanel is not null) quizPanel.Active = !IsLooking;
    }

    protected virtual void ShowIntroItem()
    {
        if (isIntroItemsContinue)
        {
            introItemsList.ShowOnly(questionNum);
            return;
        }
        if (introItemsList.ElementAtOrDefault(questionNum) is not { } picture || picture.Get<Animator>() is null) return;
        Restart(picture);
        picture.Wake();
    }

    /// <summary>A question of the second half begins: its picture and its panel.</summary>
    protected virtual void ShowQuizItem()
    {
        if (isQuizItemsContinue) quizItemsList.ShowOnly(QuizNum);
        if (!hasAnimationAfterRightAnswer) QuizItem?.Below<Animator>()?.Node.Wake();
        if (QuizNum == 0 || Array.LastIndexOf(quizIdxListForPanel, QuizNum) is not (>= 0 and var panel)) return;
        quizPanel?.Hide();
        quizPanelList.ShowOnly(panel);
    }

    /// <summary>Opens or closes the question for answers.</summary>
    protected virtual void Open(bool open) => canClick = open;

    /// <summary>What is said between the halves, and then the first question.</summary>
    protected virtual Steps StartQuizPart()
    {
        var mine = Round;
        Open(false);
        yield return Run(Instruct(intermediateContent, intermediateClip));
        if (mine != Round) yield break;
        Open(true);
        AskNow();
        isStart = false;
    }

    /// <summary>Another question has come.</summary>
    protected virtual void AskNew() => AskNow();

    /// <summary>Says the present question.</summary>
    protected virtual void AskNow()
    {
        Narrate(Current?._questionText ?? "", Current?._questionAudio);
        isStart = true;
        lines?.Stop();
        lines = Run(SeparateContent());
    }

    public virtual Steps SeparateContent() => TimedLines(phrases, () => questionNum);

    public override void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }

    /// <summary>The question's picture is glad about a right answer.</summary>
    protected void Gladden()
    {
        if (hasAnimationAfterRightAnswer) QuizItem?.Below<Animator>()?.Node.Wake();
        if (hasRightAfterRightAnswerInQuizItem) QuizItem?.Child("right")?.Show();
    }

    /// <summary>The question's second line answers the child.</summary>
    protected Steps Reply()
    {
        if (Current?._extraAudio is not null) yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
    }

    /// <summary>On from a question that is answered: with points where they are counted.</summary>
    protected Steps GoOn(float rest)
    {
        if (partType == Type.quiz)
        {
            yield return Run(CorrectAnswer());
            yield break;
        }
        var mine = Round;
        yield return rest;
        yield return StageFree;
        if (mine == Round) NextQuestion();
    }

    /// <summary>The question's own line about a wrong answer.</summary>
    protected Steps Explain(float rest)
    {
        if (!Explains || Current?._wrongAudio is null) yield break;
        yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
        yield return rest;
    }

    /// <summary>After a wrong answer: the next question, or this one once more.</summary>
    protected Steps TryAgain(bool listensFirst)
    {
        if (needContinueWhenWrong)
        {
            NextQuestion();
            yield break;
        }
        var (mine, again) = (Round, needRepeatQuizQuestion && Explains);
        if (partType == Type.quiz) WrongAnswer();
        if (mine != Round) yield break;
        if (again)
        {
            AskNow();
            if (listensFirst) yield return (Current?._questionAudio?.Length ?? 0) + .1f;
        }
        if (mine == Round) Open(true);
    }
}
