namespace Kestova.Camps;

// Card quizzes that say first what is to be done. Most of them close a lesson.

public abstract class OpenedQuiz : CardQuizPart
{
    protected abstract (string Line, Clip? Clip) Opening { get; }

    /// <summary>So long the counter comes in.</summary>
    protected virtual float CounterSeconds => 1.5f;

    /// <summary>Is the refresh button there from the beginning?</summary>
    protected virtual bool HasRefresh => false;

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return CounterSeconds;
            Player.ControlNextPanel(false, false, HasRefresh);
        }
        Begin(Open());
    }

    Steps Open()
    {
        SetScene(isOpening: true);
        yield return Narrate(Opening.Line, Opening.Clip, cut: false);
        SetScene(isOpening: false);
        StartQuiz();
        yield return Wait.Frame;
    }

    /// <summary>What is to be seen only before the quiz, or only in it.</summary>
    protected virtual void SetScene(bool isOpening) { }

    // In a closing quiz the other buttons would do nothing.
    public override Steps CurrentRefresh()
    {
        yield return Run(HearAgain());
        if (partType == Type.quiz) Player.ControlNextPanel(false, false, true);
    }

    Steps HearAgain() => base.CurrentRefresh();

    // Before the first question there is only the opening to be heard again.
    public override void Refresh()
    {
        if (isStart)
        {
            // While an answer is being scored, its question is over.
            if (canClick) base.Refresh();
            return;
        }
        _audioSource.Stop();
        Begin(Open());
    }
}

/// <summary>The instruction lies in initStr and initClip.</summary>
public abstract class OpenedByClip : OpenedQuiz
{
    public string initStr = "";
    public Clip? initClip;

    protected override (string, Clip?) Opening => (initStr, initClip);
}

/// <summary>The instruction lies in initStr and initAudio.</summary>
public abstract class OpenedByAudio : OpenedQuiz
{
    public string initStr = "";
    public Clip? initAudio;

    protected override (string, Clip?) Opening => (initStr, initAudio);
}

/// <summary>The instruction lies in init_str and init_audio.</summary>
public abstract class OpenedBy_Audio : OpenedQuiz
{
    public string init_str = "";
    public Clip? init_audio;

    protected override (string, Clip?) Opening => (init_str, init_audio);
}

/// <summary>The instruction lies in init_str and init_clip.</summary>
public abstract class OpenedBy_Clip : OpenedQuiz
{
    public string init_str = "";
    public Clip? init_clip;

    protected override (string, Clip?) Opening => (init_str, init_clip);
}
