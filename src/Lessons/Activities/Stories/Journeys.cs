/*
 * Two story parts that move something over the stage while lines are told. IntroNavPart moves and
 * scales one large picture: Leaf sets sectionNo and begins PlayTalk, which applies the matching
 * NextState and then narrates; past the last talk, ShowEndFrame applies one more view before
 * EndPart. IntroWay has two modes, chosen by whether problems is empty. Without questions, Init
 * moves roll along rollPos while PlaySound tells the lines; with them, PlayContent asks, and
 * onCardBtnClick leads to ClickRight or ClickWrong, with answerNo as the shared position.
 */
namespace Kestova.Lessons;

/// <summary>Where a picture goes, and how large it gets, when its section begins.</summary>
public class NextState
{
    public float scale = 1;
    /// <summary>
    /// Where the picture itself goes, not the spot to be seen. For a spot 300 to the right at scale
    /// 2, ViewOf sets it at -600, which brings that spot to the middle.
    /// </summary>
    public Node? target;
    public float time = 1;

    /// <summary>Lets a large picture go there.</summary>
    public void Show(Node picture)
    {
        if (target is null) return;
        target.Zoom = scale;
        picture.MoveTo(target, time);
        picture.ScaleTo(scale, time);
    }
}

/// <summary>A dialogue in one large picture, the child "Main": the view goes from place to place as the talks do. One view more is for the end.</summary>
public class IntroNavPart : Part
{
    public TalkModel[] talks = [];
    public int sectionNo;

    public override int Present => sectionNo;

    /// <summary>
    /// Matched to talks by index, with the closing view at talks.Length. Where an entry or its
    /// target is missing, the picture stays as the talk before left it.
    /// </summary>
    public NextState[] state = [];

    public override IEnumerable<string> Lacks()
    {
        if (talks.Length == 0) yield return "talks";
        if (state.Length > 0 && Node.Child("Main") is null) yield return "the child \"Main\"";
    }

    protected override void OnStart() => Run(Init());

    public virtual Steps Init()
    {
        yield return 1.5f;
        Leaf(0);
    }

    protected override void OnFrame()
    {
        if (HasTold()) Buttons(true);
    }

    public virtual Steps PlayTalk(int order)
    {
        SetState(order);
        yield return Run(Narrate(talks[order].contentList, talks[order].clipList));
        if (talks[order].keepPlaying) Next();
    }

    public void SetState(int index)
    {
        if (Node.Child("Main") is { } main) state.ElementAtOrDefault(index)?.Show(main);
    }

    public override void Leaf(int by)
    {
        Buttons(false);
        // Stops at 0 but not at the top: back from the first talk repeats it, and with 3 talks a
        // step on from 2 gives 3, which ends the part. Init passes 0 to begin the present talk.
        sectionNo = Math.Max(0, sectionNo + by);
        isStart = sectionNo < talks.Length;
        if (isStart) Begin(PlayTalk(sectionNo));
        else FinishPart();
    }

    public override void FinishPart() => Run(ShowEndFrame());

    public virtual Steps ShowEndFrame()
    {
        SetState(talks.Length);
        yield return 1.5f;
        EndPart();
    }
}

/// <summary>Somebody travels from stop to stop while the lines are told. With questions the child taps the stops instead, and the traveller goes there.</summary>
public class IntroWay : Part
{
    public bool isCanClick = true;

    public string[] contentList = [];
    public Clip?[] audioList = [];

    /// <summary>Seconds of silence between two lines.</summary>
    public float pause;

    /// <summary>The stops, and who travels.</summary>
    public PosList[] rollPos = [];
    public Node? roll;

    public Question[] problems = [];
    public int answerNo;

    public override int Present => answerNo;

    /// <summary>
    /// Kept so that Travel can end the former tour; otherwise two loops would send roll to
    /// different stops.
    /// </summary>
    Routine? way;
    Tween? move;

    Question? Current => problems.ElementAtOrDefault(answerNo);

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length == 0 && !audioList.Suits(contentList)) yield return "a clip for each line";
    }

    protected override void OnStart() => Travel();

    void Travel()
    {
        way?.Stop();
        way = Run(Init());
    }

    public virtual Steps Init()
    {
        if (problems.Length > 0)
        {
            PlayContent(answerNo);
            yield break;
        }
        Begin(PlaySound());
        for (var i = 0; i < rollPos.Length; i++)
        {
            // An entry's time is how long the move to it lasts, so the next one waits for it.
            // Nothing else ties the moves to PlaySound: after a clip of 3 seconds and a pause of
            // 1.2, both the arrival and the second line fall at 4.2.
            if (i > 0) yield return rollPos[i - 1]._time;
            MovePlay(rollPos[i]._pos, i == 0 ? 0 : rollPos[i]._time);
        }
    }

    public void MovePlay(Node? pos, float interval)
    {
        if (roll is null || pos is null) return;
        move?.Stop();
        move = roll.MoveTo(pos, interval);
    }

    public virtual Steps PlaySound()
    {
        for (var i = 0; i < contentList.Length; i++)
        {
            if (i > 0) yield return pause;
            yield return Narrate(contentList[i], audioList.ElementAtOrDefault(i), cut: false);
        }
        Buttons(true);
    }

    // The buttons come at the end of a tour.
    public override void Leaf(int by)
    {
        if (by > 0)
        {
            EndPart();
            return;
        }
        Buttons(false);
        _audioSource.Stop();
        // Back starts the whole tour again, or asks the present question once more, as answerNo is
        // unchanged.
        Travel();
    }

    public virtual void PlayContent(int order)
    {
        Log.Info($"{order}");
        Begin(Ask(problems[order]));
    }

    Steps Ask(Question question)
    {
        yield return Narrate(question._questionText, question._questionAudio, cut: false);
        if (question._extraAudio is not null) Narrate(question._extraQuestion, question._extraAudio, cut: false);
    }

    public void onCardBtnClick(Node t)
    {
        Log.Info(t.Name);
        if (!isCanClick || Current is null) return;
        _audioSource.Stop();
        Begin(t.Name == Current._answer ? ClickRight(t) : ClickWrong(t));
    }

    public virtual Steps ClickRight(Node t)
    {
        // Closed before the wait, so that a second tap can't count the same answer twice;
        // NextQuestion opens it again while questions are left.
        isCanClick = false;
        Player.PlayRightClickClip();
        t.Child("right")?.Show();
        // The walk takes 1 second. The next question doesn't wait for it, but after the last
        // answer 1.5 seconds leave time to arrive.
        MovePlay(t, 1);
        // The last one wants to be seen, too.
        yield return answerNo == problems.Length - 1 ? 1.5f : Wait.Frame;
        NextQuestion();
    }

    public virtual void NextQuestion()
    {
        isCanClick = ++answerNo < problems.Length;
        if (isCanClick) PlayContent(answerNo);
        else EndPart();
    }

    public virtual Steps ClickWrong(Node t)
    {
        // The description is told only when there is a clip for it, and the sign follows once that
        // is over.
        if (Current?._wrongAudio is { } reply) yield return Narrate(Current._wrongDescription, reply);
        ShowWrongSign(t.Child("wrong"));
        yield return Wait.Frame;
        isCanClick = true;
    }

    public virtual void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }
}
