namespace Kestova.Lessons;

/// <summary>
/// Question after question. What a tap means is up to the part: it compares it with the question's answer and calls
/// <see cref="CorrectAnswer"/>, or <see cref="ShowWrongSign"/> and <see cref="WrongAnswer"/>.
/// A part of type quiz closes a lesson: the counter rolls, only right answers lead on, and the end is a prize.
/// </summary>
public class QuizPart : Part
{
    /// <summary>Where the counter enters from and where it stays.</summary>
    public Node? countStartPos, counterTargetPos;

    /// <summary>How many wrong answers a question forgives; 0 is any number.</summary>
    public int wrongMaxCount;

    public Question[] problems = [];

    /// <summary>The first question is only shown, with its answer.</summary>
    public bool isTutorial;

    public Node? cursorObj;

    protected int _score, _clickWrongCount, questionNum;

    /// <summary>Taps and drops count only while this gate is open.</summary>
    [NotStored] public bool canClick;

    protected List<int> passedProblems = [];

    // Steps that belong to a question end with it: a late reply must not open the gate of the next one or count for it.
    int turn;

    protected Question? Current => questionNum >= 0 && questionNum < problems.Length ? problems[questionNum] : null;

    /// <summary>The number of the present turn, to see in a later step whether it is over.</summary>
    protected int Turn => turn;

    public override IEnumerable<string> Lacks()
    {
        if (partType == PartType.quiz && (countStartPos is null || counterTargetPos is null)) yield return "countStartPos and counterTargetPos for the counter";
    }

    public override void Previous()
    {
        if (partType == PartType.quiz) return;
        Buttons(false);
        if (questionNum == 0 && isTutorial) Player.RepeatPart();
        else PreviousQuestion();
    }

    public override void Next()
    {
        if (partType == PartType.quiz) return;
        Buttons(false);
        NextQuestion();
    }

    public override void Refresh()
    {
        Buttons(false);
        Run(CurrentRefresh());
    }

    public override void FinishPart()
    {
        if (partType != PartType.quiz)
        {
            EndPart();
            return;
        }
        EndOnce(() =>
        {
            Buttons(false);
            Player.EndLessonQuiz(_score / 10);
        });
    }

    protected override void OnStart() => Run(isTutorial ? StartTutorial() : EndTutorial());

    public virtual Steps StartTutorial()
    {
        yield return 1;
        yield return Say(Current?._questionText, Current?._questionAudio);
        Run(EndTutorial());
    }

    public virtual Steps EndTutorial()
    {
        Run(Init());
        yield return Wait.Frame;
    }

    public virtual Steps Init()
    {
        if (partType == PartType.quiz)
        {
            if (Player.Counter is { } counter)
            {
                if (countStartPos is not null && counterTargetPos is not null) counter.SetInitPosition(countStartPos, counterTargetPos);
                counter.ResetAnimation();
            }
            yield return 1.5f;
            Buttons(false);
        }
        StartQuiz();
        yield return Wait.Frame;
    }

    public virtual void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = isTutorial ? 0 : -1;
        NextQuestion();
    }

    /// <summary>The question is answered: no further tap, and no late reply to an earlier one, counts for it.</summary>
    protected void Close()
    {
        canClick = false;
        turn++;
    }

    public virtual Steps CorrectAnswer()
    {
        Close();
        var mine = turn;
        yield return .5f;
        if (mine != turn) yield break;
        _score += 100;
        if (partType == PartType.quiz)
        {
            Player.Counter?.Show(_score);
            yield return 1.5f;
        }
        yield return 1;
        if (mine == turn) NextQuestion();
    }

    public virtual void WrongAnswer()
    {
        _clickWrongCount++;
        if (wrongMaxCount != 0 && _clickWrongCount > wrongMaxCount) NextQuestion();
    }

    /// <summary>Counts a wrong answer and shows its sign. If that leads on to the next question, that one's own wrong line isn't due yet.</summary>
    protected void Miss(Node? wrongSign)
    {
        var mine = turn;
        WrongAnswer();
        if (mine == turn)
        {
            ShowWrongSign(wrongSign);
            return;
        }
        if (Current is not null) Player.PlayWrongClickClip();
        ShowWrongSign2(wrongSign);
    }

    /// <summary>The sign pulses while the question's own wrong line is heard, or the stock sound.</summary>
    public virtual void ShowWrongSign(Node? wrongSign)
    {
        wrongSign.Pulse();
        Run(PlayWrongSound());
    }

    public virtual void ShowWrongSign2(Node? wrongSign) => wrongSign.Pulse();

    Steps PlayWrongSound()
    {
        if (problems.Length > 0 && Current is null) yield break;
        if (Current is not { _wrongAudio: not null } question)
        {
            Player.PlayWrongClickClip();
            yield break;
        }
        var mine = turn;
        canClick = false;
        yield return Say(question._wrongDescription ?? "", question._wrongAudio);
        if (mine == turn && !canClick) Run(CurrentQuestion());
    }

    public virtual void PreviousQuestion()
    {
        questionNum = Math.Max(0, questionNum - 1);
        Ask();
        Buttons(true);
    }

    public virtual void NextQuestion()
    {
        questionNum++;
        if (questionNum >= problems.Length)
        {
            Close();
            FinishPart();
        }
        else Ask();
    }

    void Ask()
    {
        turn++;
        canClick = true;
        _clickWrongCount = 0;
        Say(Current?._questionText, Current?._questionAudio);
        if (Current?._extraAudio is not null) Run(ExtraQuestion());
    }

    /// <summary>The question's second line.</summary>
    public virtual Steps ExtraQuestion()
    {
        var mine = turn;
        canClick = false;
        yield return Current?._questionAudio;
        if (mine != turn) yield break;
        yield return Say(string.IsNullOrEmpty(Current?._extraQuestion) ? null : Current._extraQuestion, Current?._extraAudio);
        if (mine == turn) canClick = true;
    }

    public virtual Steps CurrentQuestion()
    {
        var mine = turn;
        yield return Say(Current?._questionText, Current?._questionAudio);
        if (mine == turn) canClick = true;
    }

    public virtual Steps CurrentRefresh()
    {
        var mine = turn;
        var open = canClick;
        yield return Say(null, Current?._questionAudio);
        if (mine == turn) canClick |= open;
        Buttons(true);
    }
}
