namespace Kestova.Lessons;

/// <summary>
/// What the child is asked, or told, now: every line since something new began, and no reply. It can be heard again as a whole.
/// Only a mistake that was shown brings a line back, once: the one that stood there when the finger came down. Whoever asks something new says so
/// with <see cref="GoOn"/>, or counts in <see cref="Part.Matter"/>.
/// </summary>
public sealed class Asking : Component
{
    // So long a reply can be read when it is over, and one without a voice.
    const float Rest = 1, Reading = 2;

    // And so late one may begin.
    const float Late = 3;

    public sealed record Told(string? Line, Clip? Clip, float Seconds);

    // The lines, since when, and until when they can be heard.
    sealed record Matter(Told[] Lines, double Since, double Until);

    Matter now = new([], 0, 0);
    Part? asker;
    int number;
    bool isOver, isSettled, isAnswered;

    // What stood there when the finger came down, unless something new has been asked since.
    (Matter Matter, string Line)? stood;

    // What a mistake brings back when the reply to it is over.
    string? back;
    double judged, quiet;
    Routine? again;

    Speaker Speaker => field ??= Node.Need<Speaker>();

    static GameManager Player => GameManager.instance;

    public IReadOnlyList<Told> Lines => now.Lines;

    /// <summary>Who asks it.</summary>
    public Part? Asker => asker;

    /// <summary>Has that part told already what it asks?</summary>
    public bool IsOf(Part part) => part == asker && now.Lines.Length > 0 && !IsNew(part);

    /// <summary>Nothing is asked any more, as when another part is on the stage.</summary>
    public void Clear()
    {
        Hush();
        Begin(null);
    }

    /// <summary>Does what is said belong to cards that are turned over? After a mistake one reads again what to do with them.</summary>
    internal bool IsSettled => isSettled;

    /// <summary>When something new was asked last.</summary>
    internal double Changed { get; private set; } = -1;

    /// <summary>When a line has come back last.</summary>
    internal double Returned { get; private set; } = -1;

    /// <summary>What is said next belongs to something new. What is held goes back first, and nothing returns.</summary>
    public void GoOn()
    {
        World.FreeHands();
        (isOver, back, stood, Changed) = (true, null, null, World.Time);
    }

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
        // The next touch is no mistake yet.
        if (World.LastTouch > judged) back = null;
        part ??= asker ?? Player.CurrentPart;
        if (IsNew(part)) Begin(part);
        else if (IsNext) now = new([], World.Time, World.Time);
        if (now.Lines.Any(t => (line is null || t.Line == line) && (clip is null || t.Clip == clip))) back = null;
        else if (back is not null) quiet = World.Time + (clip is null ? Reading - Rest : 0);
        else if (!IsReply)
        {
            var length = seconds ?? clip?.Length ?? Reading;
            now = now with { Lines = [.. now.Lines, new(line, clip, length)], Until = Math.Max(now.Until, World.Time) + length };
            // It came by itself, whatever a finger holds meanwhile.
            if (World.Pointer is { IsDown: true, Dragged: null }) stood = null;
        }
    }

    bool IsNew(Part? part) => isOver || part != asker || !isSettled && number >= 0 && part?.Matter != number;

    // Who doesn't count goes on with every touch that is no mistake.
    bool IsNext => !isSettled && number < 0 && back is null && World.LastTouch > now.Since;

    bool IsReply => isSettled || isAnswered || now.Lines.Length > 0 && World.LastTouch > now.Until;

    void Begin(Part? part)
    {
        // Since something new is expected, what was taken up belongs to it.
        if (!isOver) World.FreeHands();
        // Nothing is asked over the picture of the last answer.
        if (part is { Destroyed: false }) foreach (var page in Acts.PassingPages(part.Node)) page.Opacity = 0;
        (asker, number, Changed) = (part, part?.Matter ?? -1, World.Time);
        (now, stood, back) = (new([], World.Time, World.Time), null, null);
        isOver = isSettled = isAnswered = false;
    }

    /// <summary>A finger comes down.</summary>
    internal void Touch() => stood = Stands;

    // While a reply is heard, what it is about still counts.
    (Matter, string) Stands => (now, back ?? Player.Subtitle);

    /// <summary>The child has answered, and everybody sees it. What is said from now on is a reply.</summary>
    public void Judge(bool isRight)
    {
        // It was about the question before.
        if (stood is null && World.LastTouch < now.Since) return;
        // What was said since then has been a reply, too.
        (now, var line) = stood ?? Stands;
        isAnswered = true;
        back = isRight ? null : isSettled ? now.Lines.LastOrDefault(t => t.Line is not null)?.Line ?? "" : line is "" ? null : line;
        judged = quiet = World.Time;
    }

    protected override void OnFrame()
    {
        // Its line may take a moment.
        if (!isOver && asker is { Destroyed: false } && IsNew(asker)) GoOn();
        if (back is null) return;
        if (asker is { Destroyed: false, _audioSource.IsPlaying: true }) quiet = World.Time;
        var isThere = Player.Subtitle == back;
        if (World.Time - quiet < Rest || isThere && World.Time - judged < Late) return;
        if (!isThere)
        {
            Player.Write(back);
            Returned = World.Time;
        }
        (back, isAnswered) = (null, false);
        now = now with { Since = World.Time, Until = World.Time };
    }

    /// <summary>Says everything again, unless somebody speaks, or the next line or question is about to come. Nothing else changes by it.</summary>
    public void SayAgain()
    {
        if (asker?.GoesOn == true || asker?._audioSource.IsPlaying == true || asker is QuizPart { canClick: false, IsAnswered: true }) return;
        Hush();
        again = Run(Say());
    }

    Steps Say()
    {
        foreach (var line in now.Lines)
        {
            if (line.Line is not null) Player.Write(line.Line);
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
