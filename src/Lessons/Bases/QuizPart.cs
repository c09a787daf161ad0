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

    /// <summary>The pointer of the demonstration.</summary>
    public Node? cursorObj;

    /// <summary>The present question and what the child has reached. A scene may begin elsewhere than at 0.</summary>
    public int questionNum, _score, _clickWrongCount;

    /// <summary>Taps and drops count only while this gate is open.</summary>
    public bool canClick;

    /// <summary>The questions that are done.</summary>
    public List<int> passedProblems = [];

    /// <summary>What can be touched for an answer, where the part knows it, and whether it answers the question.</summary>
    protected internal virtual IEnumerable<Node> Choices => [];

    protected internal virtual bool IsAnswer(Node choice) => false;

    // Some scripts know better than their bases.
    protected internal override bool? IsRight(Node choice) => Choices.Contains(choice) && Choices.Any(c => c.Shown && IsAnswer(c)) ? IsAnswer(choice) : null;

    int answeredRound = -1, departures;

    // Mistakes count when their signs are seen. So many of them have had no reply yet, and this touch has made the last one.
    int unanswered;
    double mistake = -1;

    /// <summary>After so many questions the part ends.</summary>
    protected virtual int QuestionCount => problems.Length;

    public override int Present => questionNum;

    protected Question? Current => questionNum >= 0 && questionNum < problems.Length ? problems[questionNum] : null;

    /// <summary>From this question on they come by chance, each until it is done; those before it are only shown. Null is one after the other.</summary>
    protected virtual int? FirstDrawn => null;

    /// <summary>Comes a question that was left after too many mistakes once more?</summary>
    protected virtual bool AsksAgain => false;

    /// <summary>Which question is next? One behind the last ends the part.</summary>
    protected int NextNumber() => FirstDrawn is { } first ? this.Draw(first) ?? QuestionCount : questionNum + 1;

    protected void Pass()
    {
        if (!passedProblems.Contains(questionNum)) passedProblems.Add(questionNum);
    }

    /// <summary>A late reply must not count for the next question, nor open its gate: when this number has changed, it is too late.</summary>
    protected int Round { get; private set; }

    public override IEnumerable<string> Lacks()
    {
        if (partType == Type.quiz && (countStartPos is null || counterTargetPos is null)) yield return "countStartPos and counterTargetPos for the counter";
    }

    public override void Leaf(int by)
    {
        // Only right answers lead on in a closing quiz.
        if (by != 0 && partType == Type.quiz) return;
        Buttons(false);
        if (by == 0)
        {
            Run(CurrentRefresh());
            return;
        }
        Depart();
        if (by > 0) NextQuestion();
        else if (questionNum == 0 && isTutorial) Player.RepeatPart();
        else PreviousQuestion();
    }

    public override void FinishPart()
    {
        Depart();
        Close();
        if (partType == Type.quiz) EndQuiz(_score / 10);
        else EndPart();
    }

    protected override void OnStart() => Run(isTutorial ? StartTutorial() : EndTutorial());

    public virtual Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(Current?._questionText ?? "", Current?._questionAudio);
        Run(EndTutorial());
    }

    public virtual Steps EndTutorial()
    {
        Run(Unveiling(Init()));
        yield return Wait.Frame;
    }

    public virtual Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        if (BeforeQuestions() is { } opening) yield return Run(opening);
        StartQuiz();
        yield return Wait.Frame;
    }

    /// <summary>What is said before the first question.</summary>
    protected virtual Steps? BeforeQuestions() => null;

    protected void PlaceCounter()
    {
        if (Player.Counter is not { } counter) return;
        if (countStartPos is not null && counterTargetPos is not null) counter.SetInitPosition(countStartPos, counterTargetPos);
        counter.ResetAnimation();
    }

    public virtual void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = isTutorial ? 0 : -1;
        NextQuestion();
    }

    // A button, or the end of the part, leads away from the question: an answer that is being scored doesn't lead on as well.
    protected void Depart()
    {
        Round++;
        departures++;
    }

    /// <summary>The question is answered: no further tap counts for it, and no late reply to an earlier one.</summary>
    protected void Close()
    {
        canClick = false;
        answeredRound = ++Round;
    }

    internal bool IsAnswered => answeredRound == Round;

    /// <summary>What a right answer is worth. Ten times a hundred, or eight times 125, is everything.</summary>
    protected virtual int Points => 100;

    /// <summary>A right answer is worth its points, unless there were too many mistakes before it.</summary>
    protected void AddPoints()
    {
        if (!IsLost && !IsLuck) _score += Points;
        if (partType == Type.quiz) Player.Counter?.Show(_score);
    }

    /// <summary>Scores, and goes on to the next question.</summary>
    public virtual Steps CorrectAnswer()
    {
        var (wasOpen, mine, since) = (canClick, departures, World.Time);
        Close();
        Pass();
        yield return .5f;
        if (mine != departures) yield break;
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
        yield return HeardOut(1, since);
        yield return StageFree;
        if (mine != departures) yield break;
        // A script that stays with its question finds the gate as it was.
        canClick = wasOpen;
        Scored();
    }

    /// <summary>A right card says its line. One without a line only rings.</summary>
    protected Wait Praise(Node card, bool rings = true)
    {
        if (card.Get<CardIdentifier>() is { _rightaudio: not null } told) return Narrate(told._rightdescription ?? "", told._rightaudio);
        if (rings) Player.PlayRightClickClip();
        return Wait.Frame;
    }

    /// <summary>The points are counted: the next question follows, unless a script has something to show first.</summary>
    protected virtual void Scored() => NextQuestion();

    /// <summary>Were there more mistakes than the question forgives? Then it brings no points any more.</summary>
    protected bool IsLost => wrongMaxCount > 0 && _clickWrongCount > wrongMaxCount;

    // Fingers that drum on everything find the right thing soon. Who thinks rests for a moment after a mistake.
    bool IsLuck => partType == Type.quiz && _clickWrongCount > 0 && !World.HasRestedSince(mistake);

    internal override void Err()
    {
        if (mistake == World.LastTouch) return;
        mistake = World.LastTouch;
        _clickWrongCount++;
        unanswered++;
    }

    /// <summary>A mistake has had its reply. After one too many the next question comes.</summary>
    public virtual void WrongAnswer()
    {
        if (unanswered > 0) unanswered--;
        else (_clickWrongCount, mistake) = (_clickWrongCount + 1, World.LastTouch);
        if (!IsLost) return;
        var isSaid = Said is var (clip, since) && since >= World.LastTouch && since + clip.Length > World.Time;
        if (World.Time > World.LastTouch + Seen && !isSaid) GiveUp();
        else
        {
            Close();
            Run(GiveUpLater());
        }
    }

    // So long a sign is seen. What is said with it is heard, too.
    const float Seen = .6f;

    Steps GiveUpLater()
    {
        var (mine, touched) = (Round, World.LastTouch);
        yield return touched + Seen - World.Time;
        if (Said is var (clip, since) && since >= touched) yield return since + clip.Length - World.Time;
        if (mine == Round) GiveUp();
    }

    /// <summary>There was one mistake too many.</summary>
    protected virtual void GiveUp()
    {
        if (!AsksAgain) Pass();
        NextQuestion();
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
        var mine = Round;
        canClick = false;
        yield return Narrate(question._wrongDescription ?? "", question._wrongAudio);
        if (mine == Round && !canClick && !IsLost) Run(CurrentQuestion());
    }

    /// <summary>Takes no taps while the reply to one runs, and opens again unless another question has come meanwhile.</summary>
    protected Steps Holding(Steps reply)
    {
        var mine = Round;
        canClick = false;
        yield return Run(reply);
        if (mine == Round) canClick = true;
    }

    public virtual void PreviousQuestion()
    {
        Ask(Math.Max(0, questionNum - 1));
        Buttons(true);
    }

    public virtual void NextQuestion() => Ask(NextNumber());

    /// <summary>Asks any question, or ends the part behind the last one.</summary>
    protected void Ask(int question)
    {
        Round++;
        _clickWrongCount = unanswered = 0;
        questionNum = question;
        Player.Asking.GoOn();
        // A part that takes its time to go hears no more taps.
        canClick = questionNum < QuestionCount;
        if (questionNum >= QuestionCount) FinishPart();
        else TellQuestion();
    }

    /// <summary>Says the question that has just opened.</summary>
    protected virtual void TellQuestion()
    {
        Narrate(Current?._questionText, Current?._questionAudio);
        if (Current?._extraAudio is not null) Run(ExtraQuestion());
    }

    /// <summary>A line that wants no answer: the buttons lead on when it has been heard.</summary>
    protected Steps OnlyTell()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        Buttons(true);
    }

    /// <summary>The question's second line.</summary>
    public virtual Steps ExtraQuestion()
    {
        var mine = Round;
        canClick = false;
        yield return Current?._questionAudio;
        if (mine != Round) yield break;
        yield return Narrate(string.IsNullOrEmpty(Current?._extraQuestion) ? null : Current._extraQuestion, Current?._extraAudio);
        if (mine == Round) canClick = true;
    }

    // Once it has been told, with all its lines.
    Steps SayQuestion()
    {
        if (Player.Asking.IsOf(this)) yield return Run(TellAgain());
        else yield return Narrate(Current?._questionText ?? "", Current?._questionAudio);
    }

    public virtual Steps CurrentQuestion()
    {
        var mine = Round;
        yield return Run(SayQuestion());
        if (mine == Round) canClick = true;
    }

    public virtual Steps CurrentRefresh()
    {
        var mine = Round;
        yield return Run(SayQuestion());
        if (mine == Round && mine != answeredRound) canClick = true;
        Buttons(true);
    }
}
