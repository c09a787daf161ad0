namespace Kestova.Lessons;

/// <summary>What a lesson part does. It sits on the part's root; the player's buttons and the drag widgets reach it.</summary>
public class Part : Component, IChecked
{
    public enum Type { intro, quiz, leveltest, systemtest }

    public Type partType;
    public bool isUseCustomAspect;
    public float tabletAspectRatio = 1.33f, phoneAspectRatio = 1.7777f;

    /// <summary>The friend who leads through the part and speaks the lines that name nobody else: the lesson's host, where the scene names no other before it tells anything.</summary>
    public string voice = "";

    /// <summary>Speaks the part's lines.</summary>
    [NotStored] public Speaker _audioSource => field ??= Node.Need<Speaker>();

    /// <summary>Narrations: a line is being told, and <see cref="HasTold"/> says when it is over. Quizzes and tests: the activity has begun.</summary>
    public bool isStart;

    /// <summary>The number of what is asked or told now: of a question, a section, a page. Who doesn't count says -1.</summary>
    public virtual int Present => -1;

    /// <summary>The same, where several steps belong to one question.</summary>
    protected internal virtual int Matter => Present;

    /// <summary>The line that was told last, and when.</summary>
    internal (Clip Clip, double Since)? Said { get; private set; }

    // So many seconds of it are still to come.
    double Unheard => Said is var (clip, since) && _audioSource.IsPlaying ? Math.Max(0, since + clip.Length - World.Time) : 0;

    internal bool HasEnded { get; private set; }

    Routine? telling;

    protected static GameManager Player => GameManager.instance;

    protected override void OnCreated()
    {
        if (!isUseCustomAspect) return;
        var fitter = Node.Need<AspectFitter>();
        fitter.Ratio = IsTablet ? tabletAspectRatio : phoneAspectRatio;
        // Widgets note their places as soon as they are created.
        fitter.Arrange();
    }

    /// <summary>How an activity begins. Before an empty stage nobody waits: whatever comes first comes at once.</summary>
    protected Steps Unveiling(Steps beginning)
    {
        while (beginning.MoveNext()) yield return beginning.Current.IsPause && !_audioSource.IsPlaying && IsEmpty ? Blink : beginning.Current;
    }

    const float Blink = .2f;

    // A place, a meadow or a speck is nothing to look at.
    bool IsEmpty => !Node.AllBelow<Visual>(hidden: false).Any(seen => seen is not Backdrop and not Shape { Color.A: 0 } && Math.Max(seen.Node.Width, seen.Node.Height) is > 60 and < World.Width * .9f);

    /// <summary>The children and list entries that this activity needs and its scene doesn't have.</summary>
    public virtual IEnumerable<string> Lacks() => [];

    // What the player's buttons call.

    public virtual void Previous() => Turn(-1);
    public virtual void Next() => Turn(1);
    public virtual void Refresh() => Turn(0);

    int turns;

    void Turn(int by)
    {
        turns++;
        if (ToldFirst?.Leaf(by) != true) Leaf(by);
    }

    /// <summary>What is told before anything is asked. The buttons lead through it.</summary>
    protected virtual ToldFirst? ToldFirst => null;

    /// <summary>On to the next page or question, back to the one before, or the same once more.</summary>
    public virtual void Leaf(int by) { }

    /// <summary>For who hands the buttons on to another part.</summary>
    public void Press(int by)
    {
        if (by > 0) Next();
        else if (by < 0) Previous();
        else Refresh();
    }

    /// <summary>Loads this part again.</summary>
    public virtual void Repeat() => Player.RepeatPart();

    /// <summary>On to the next part.</summary>
    public virtual void FinishPart() => EndPart();

    /// <summary>Ends the part, whatever <see cref="FinishPart"/> has become in a script. A part ends once.</summary>
    public void EndPart() => End(Player.NextPart);

    /// <summary>Ends a closing quiz with its prize.</summary>
    protected void EndQuiz(int scorePercent) => End(() => Player.EndLessonQuiz(scorePercent));

    // The last sentence may still be heard, but no touch does anything any more.
    void End(Action end)
    {
        if (!HasEnded) Player.Close();
        EndOnce(end);
    }

    protected void EndOnce(Action end)
    {
        if (HasEnded) return;
        HasEnded = true;
        // Whoever presses a button has heard enough.
        if (Said?.Since > Player.Pressed && Unheard is > 0 and var left) After((float)left, end);
        else end();
    }

    /// <summary>Is over, and the next activity of the same node has its turn.</summary>
    protected void PassOn()
    {
        Part[] all = [.. Node.All<Part>()];
        Buttons(false);
        _audioSource.Stop();
        Player.ShowDescText("");
        StopSteps();
        Enabled = false;
        all[(Array.IndexOf(all, this) + 1) % all.Length].Enabled = true;
    }

    // What is right now, as far as the part knows it: for who plays it without mistakes.

    /// <summary>Is it right to touch this?</summary>
    protected internal virtual bool? IsRight(Node choice) => null;

    /// <summary>Is it right to bring this thing there?</summary>
    protected internal virtual bool? Belongs(Node thing, Node place) => null;

    /// <summary>What is to be written there.</summary>
    protected internal virtual string? Expects(InputField field) => null;

    // What drag widgets tell.

    public virtual void BeginDrag(int itemIdx) { }

    /// <summary>Judges a drop: <paramref name="callback"/> must hear true or false.</summary>
    public virtual void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback) { }

    public virtual void SelfDropped(Vector2 vecWrongSignPos) { }

    public virtual Steps OnAudioEnd(float delay)
    {
        yield return delay;
        Log.Info("OnAudioEnd");
    }

    // The shape of the screen.

    protected static bool IsTablet => World.Screen is { Width: >= 768 } screen && screen.Width / screen.Height < 1.65f;

    public virtual void AdjustAspect()
    {
        if (Node.Below<AspectFitter>() is { } fitter) fitter.Ratio = IsTablet ? 1.33f : 1.7777f;
    }

    public virtual float CalculateDeviceScaleFactor()
    {
        var (width, height, _) = World.Screen;
        if (IsTablet) return width < 1024 ? 1.1f : 1.2f;
        if (width / height >= 2.1f) return .9f;
        return width <= 375 ? .8f : 1;
    }

    // What scripts say most often.

    /// <summary>The part's friend says a line, or whoever is named; waiting for the result waits until it is spoken.</summary>
    protected Wait Say(string text, string? who = null) => Narrate(text, Spoken(text, who));

    /// <summary>A line as the part's friend says it, or whoever is named.</summary>
    protected Clip Spoken(string line, string? who = null) => Kit.Spoken(line, who ?? voice);

    internal Wait Tells(string line, string who) => Say(line, who);
    internal Wait Tells(string line, Clip? clip) => Narrate(line, clip);

    /// <summary>The child has made a mistake, and sees it.</summary>
    internal virtual void Err() { }

    /// <summary>Shows a line, if there is one, and plays its clip, if there is one; waiting for the result waits until it is over. <paramref name="cut"/> silences what still sounds.</summary>
    protected Wait Narrate(string? line, Clip? clip, bool cut = true)
    {
        Player.Asking.Hear(this, line, clip);
        if (line is not null) Player.Write(line);
        if (cut) _audioSource.Stop();
        if (clip is not null) Said = (clip, World.Time);
        _audioSource.PlayOnce(clip);
        return clip;
    }

    /// <summary>So many seconds at least, and until the last line is over, if it began at <paramref name="since"/> or later.</summary>
    protected internal Wait HeardOut(float atLeast, double since = 0) => Said?.Since >= since ? Math.Max(atLeast, Unheard) : atLeast;

    /// <summary>
    /// Lines one after the other, each with its own clip; or one clip for all, of which each line gets its share, the same for each or by its letters.
    /// </summary>
    /// <param name="gap">Rests after each clip.</param>
    /// <param name="each">Told which line begins, as for a picture or a speaker that goes with it.</param>
    protected Steps Narrate(IReadOnlyList<string> lines, IReadOnlyList<Clip?> clips, float gap = 0, bool byLetters = false, Action<int>? each = null)
    {
        var whole = clips.Count == lines.Count ? null : clips.FirstOrDefault();
        var letters = Math.Max(1, lines.Sum(l => l.Length));
        float Share(int line) => (whole?.Length ?? 0) * (byLetters ? (float)lines[line].Length / letters : 1f / lines.Count);
        // Who answers before the last line is asked all of them again.
        for (var i = 0; i < lines.Count; i++)
            if (clips.Count == lines.Count) Player.Asking.Hear(this, lines[i], clips[i]);
            else Player.Asking.Hear(this, lines[i], i == 0 ? whole : null, Share(i));
        if (clips.Count != lines.Count) Narrate(null, whole);
        for (var i = 0; i < lines.Count; i++)
        {
            each?.Invoke(i);
            if (clips.Count == lines.Count)
            {
                yield return Narrate(lines[i], clips[i]);
                if (gap > 0 && clips[i] is not null) yield return gap;
            }
            else
            {
                Player.ShowDescText(lines[i]);
                yield return Share(i);
            }
        }
    }

    /// <summary>Does it so many seconds later, unless this page has been left by then.</summary>
    protected void Soon(float seconds, Action action)
    {
        var (page, since) = (turns, World.Time);
        After(seconds, () =>
        {
            if (page == turns && Player.Turned <= since && !HasEnded) action();
        });
    }

    /// <summary>Tells something that takes its time. What was being told before is broken off, so that no late step of it is heard, or opens anything.</summary>
    protected internal void Begin(Steps steps)
    {
        telling?.Stop();
        var now = Run(steps);
        // It may have led on to the next one already.
        if (!now.IsOver) telling = now;
    }

    /// <summary>Is something being told that <see cref="Begin"/> has begun?</summary>
    protected bool IsStillTelling => telling is { IsOver: false };

    /// <summary>Between two lines of a page that is being told: the next one comes by itself.</summary>
    internal virtual bool GoesOn => IsStillTelling && ToldFirst is { IsOver: false };

    /// <summary>True once, when the line that <see cref="isStart"/> waits for has been told.</summary>
    protected bool HasTold()
    {
        if (!isStart || HasEnded || _audioSource.IsPlaying || IsStillTelling) return false;
        isStart = false;
        return true;
    }

    /// <summary>The friend of that name, "fox" or "🦁", who is to be seen.</summary>
    protected Actor Who(string name) => Node.AllBelow<Actor>(hidden: false).FirstOrDefault(a => a.Who == name) ?? throw new KeyNotFoundException($"\"{name}\" isn't on the stage");

    /// <summary>What has come of a right answer may fill the stage for a while. Nothing is asked before that is gone.</summary>
    protected Wait StageFree => Wait.Until(() => !Acts.PassingPages(Node).Any());

    /// <summary>Tells once more all that the child is asked now, or told.</summary>
    protected Steps TellAgain()
    {
        foreach (var line in Player.Asking.Lines.ToArray())
        {
            Narrate(line.Line, line.Clip);
            yield return line.Seconds;
        }
    }

    /// <summary>A subtitle that changes line by line, for the section that is present when each entry's turn comes.</summary>
    protected Steps TimedLines(IEnumerable<SeparatePhrase> phrases, Func<int> section)
    {
        foreach (var phrase in phrases)
        {
            if (phrase.sectionIdx != section()) continue;
            for (var i = 0; i < phrase.content.Length; i++)
            {
                if (phrase.delay.ElementAtOrDefault(i) is > 0 and var delay) yield return delay;
                Player.ShowDescText(phrase.content[i]);
            }
        }
    }

    /// <summary>The wrong sound, and the shared wrong sign over the thing that was tapped.</summary>
    protected static void Wrong(Node? sign, Node item)
    {
        Player.PlayWrongClickClip();
        if (sign is null) return;
        sign.WorldPosition = item.WorldPosition;
        sign.Pulse();
    }

    /// <summary>The previous, next and refresh buttons.</summary>
    protected internal static void Buttons(bool shown) => Player.ControlNextPanel(shown, shown, shown);
}
