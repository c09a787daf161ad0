namespace Kestova.Lessons;

/// <summary>
/// What the child is asked, or told, now: every line since the part went on, and no reply. It can be heard again as a whole,
/// and stands there again when something was said to a mistake.
/// </summary>
public sealed class Asking : Component
{
    // So long a reply can be read when it is over, and one without a voice.
    const float Rest = 1, Reading = 2;

    // Signs come with what is said about them, before or after it.
    const double Together = .1;

    public sealed record Told(string? Line, Clip? Clip, float Seconds, double At);

    enum Answer { None, Right, Wrong }

    List<Told> told = [], before = [];
    Part? asker;
    int number;
    bool isOver, isCovered, isHidden, isSettled;
    Answer answer;
    double began, over, quiet;
    Routine? again;

    Speaker Speaker => field ??= Node.Need<Speaker>();

    public IReadOnlyList<Told> Lines => told;

    /// <summary>Who asks it.</summary>
    public Part? Asker => asker;

    /// <summary>Has that part told already what it asks?</summary>
    public bool IsOf(Part part) => part == asker && told.Count > 0 && !IsNew(part);

    /// <summary>Another part is on the stage.</summary>
    public void Clear()
    {
        Hush();
        (told, before, asker, answer, isCovered) = ([], [], null, Answer.None, false);
    }

    /// <summary>When the last thing was over, or something new was asked.</summary>
    internal double Changed { get; private set; } = -1;

    /// <summary>What is said next belongs to something new.</summary>
    public void GoOn() => (isOver, Changed) = (true, World.Time);

    /// <summary>Nothing else is asked from now on: what is said belongs to the cards that the child turns over.</summary>
    public void Settle(Part part)
    {
        if (isOver || part != asker) Begin(part);
        isSettled = true;
    }

    /// <summary>A line is shown, or heard, or both.</summary>
    /// <param name="seconds">How long it stays, if not as long as its clip.</param>
    public void Hear(Part? part, string? line, Clip? clip, float? seconds = null)
    {
        if (string.IsNullOrEmpty(line) && clip is null) return;
        Hush();
        isHidden = false;
        if (IsNew(part ?? asker)) Begin(part ?? asker);
        if (isSettled) isCovered &= Touched < quiet;
        else if (told.Exists(t => (line is null || t.Line == line) && (clip is null || t.Clip == clip))) isCovered = false;
        else if (IsReply) (isCovered, quiet) = (answer != Answer.Right, World.Time + (clip is null ? Reading - Rest : 0));
        else
        {
            told.Add(new(line, clip, seconds ?? clip?.Length ?? Reading, World.Time));
            over = Math.Max(over, World.Time) + told[^1].Seconds;
        }
    }

    // Has the child answered, or touched something after everything was said?
    bool IsReply => answer != Answer.None || told.Count > 0 && Touched > over;

    static double Touched => World.Pointer.IsDown ? World.Time : World.LastTouch;

    // Who doesn't count its questions goes on with every touch that is no mistake.
    bool IsNew(Part? part) => isOver || part != asker || !isSettled && part is not null && (part.Matter is >= 0 and var present
        ? present != number
        : answer != Answer.Wrong && Touched > began);

    void Begin(Part? part)
    {
        (before, told, asker, number, began) = (told, [], part, part?.Matter ?? -1, World.Time);
        over = Changed = began;
        (isOver, isCovered, isSettled, answer) = (false, false, false, Answer.None);
    }

    /// <summary>The child has answered, and everybody sees it. What is said from now on is a reply.</summary>
    public void Judge(bool isRight)
    {
        // Or the next question has come already.
        if (Touched < began && (isRight || number >= 0)) return;
        if (Touched < began) (told, before) = (before, []);
        // But who is quick may answer in a question's first moment.
        told.RemoveAll(t => World.Time - t.At < Together && (number < 0 || t.At > began));
        // It was only a reply, and the question is the one before.
        if (!isRight && told.Count == 0) (told, before) = (before, []);
        (isCovered, quiet) = (!isRight, World.Time);
        answer = isRight ? Answer.Right : Answer.Wrong;
    }

    /// <summary>Its line isn't to be seen until something else is said.</summary>
    public void Hide() => isHidden = true;

    protected override void OnFrame()
    {
        if (!isCovered || isHidden) return;
        if (asker is { Destroyed: false, _audioSource.IsPlaying: true }) quiet = World.Time;
        if (World.Time - quiet < Rest) return;
        isCovered = false;
        if (told.LastOrDefault(t => t.Line is not null)?.Line is { } line) GameManager.instance.Write(line);
        else if (isSettled) GameManager.instance.Write("");
    }

    /// <summary>Says everything again, unless somebody speaks, or the next line or question is about to come. Nothing else changes by it.</summary>
    public void SayAgain()
    {
        if (asker?.GoesOn == true) return;
        if (asker?._audioSource.IsPlaying == true || asker is QuizPart { canClick: false } quiz && (answer == Answer.Right || quiz.IsAnswered)) return;
        Hush();
        again = Run(Say());
    }

    Steps Say()
    {
        foreach (var line in told.ToArray())
        {
            if (line.Line is not null) GameManager.instance.Write(line.Line);
            Speaker.PlayOnce(line.Clip);
            yield return line.Seconds;
        }
    }

    void Hush()
    {
        again?.Stop();
        Speaker.Stop();
    }
}
