namespace Kestova.Lessons;

/// <summary>
/// Plays a part to its end as a patient child would: listens, presses next when it shows, and else tries every tap, drag and word,
/// those first that were tried least.
/// </summary>
public sealed partial class TirelessChild(LessonStage stage)
{
    readonly Dictionary<string, int> tried = [];

    // Among things tried equally often chance decides, so that a tap that needs another one before it gets it in the end.
    readonly Random dice = new(1);

    // Nobody plays one part for longer.
    const double Longest = 1800;

    Watch? watch;
    Storyboard? storyboard;
    SilentSheet? sheet;

    /// <summary>A folder for pictures of the moments that it complains about.</summary>
    public string? Album { get; init; }

    /// <summary>Does it also say what could be better?</summary>
    public bool IsStrict { get; init; }

    /// <summary>Does it notice what looks or sounds wrong? That takes most of its time.</summary>
    public bool IsAttentive { get; init; } = true;

    /// <summary>Is called at every moment at which the child looks on.</summary>
    public Action? Onlooker { get; init; }

    /// <summary>So many of 1000 points earn one.</summary>
    public const int Prize = 700;

    /// <param name="Score">Of 1000 points, what a closing quiz was worth.</param>
    /// <param name="Slips">Answers that were called wrong.</param>
    public sealed record Result(string Key, bool Finished, double Seconds, int Tries, int Slips, int? Score, string[] Complaints, (PageFlaw Flaw, string What)[] Hints)
    {
        public bool IsGood => Finished && Complaints.Length == 0;
        public bool HasPrize => Score >= Prize;
        public override string ToString() => $"{(IsGood ? "ok  " : "FAIL")} {Key,-14} {Seconds,5:0} s {Tries,4} tries {Score,4}  {string.Join("\n       ", Complaints)}{string.Concat(Hints.Select(h => $"\n  hint {h.What}"))}".TrimEnd();
    }

    int Ends => stage.Services.Advanced + stage.Services.QuizScores.Count + stage.Services.Tests.Count;

    /// <summary>A folder for a picture of every line that is said.</summary>
    public string? Lines { get; init; }

    /// <summary>Only questions are drawn, without what is said.</summary>
    public bool IsSilent { get; init; }

    // Two things that belong together are each wrong without the other: after so many tries it doubts what it has learnt.
    const int Doubts = 30;

    (string Question, int Tries) doubted = ("", 0);

    /// <param name="patience">Seconds without anything new after which the child gives up.</param>
    public Result Finish(string key, float patience = 400)
    {
        stage.Complaints.Clear();
        tried.Clear();
        var (ends, scores) = (Ends, stage.Services.QuizScores.Count);
        var (begin, tries) = (stage.World.Time, 0);
        watch = new(stage, key, Album, Temper == Temper.Patient, IsStrict);
        stage.Services.Stays = true;
        stage.World.SoundStarted += Hear;
        if (Temper is Temper.Thoughtful or Temper.Clumsy) referee = stage.Add(new Referee(what => watch.Tell(what)) { Questions = Questions });
        stage.Play(key);
        using var board = Lines is null || IsSilent ? null : new Storyboard(stage, key, Lines) { KeepsQuestions = Temper == Temper.Thoughtful };
        using var silent = Lines is not null && IsSilent ? new SilentSheet(stage, key, Lines) : null;
        (storyboard, sheet) = (board, silent);
        var (seen, news) = (new HashSet<int>(), begin);
        stage.Complaints.AddRange(stage.Player.mainPanelTrans!.Values<Sprite>().Where(s => s.IsMissing).Distinct().Select(s => $"there is no picture \"{s.Name}\""));
        while (Ends == ends && stage.World.Time - news < patience && stage.World.Time - begin < Longest && stage.Complaints.Count == 0)
        {
            LookForQuestion();
            if (Temper == Temper.Thoughtful) Think();
            else if (Temper == Temper.Clumsy) Fumble();
            else if (Temper == Temper.Playful && stage.World.Time - begin < Playful) PlayAbout();
            else if (Temper == Temper.Hasty) Hurry();
            else if (Temper == Temper.Careless) TapAnything();
            else PlayOn();
            tries++;
            if (seen.Add(Eyes.Glance(stage.World))) news = stage.World.Time;
        }
        var time = stage.World.Time - begin;
        // Tapping alone doesn't finish what wants to be dragged.
        var finished = Ends > ends || Temper == Temper.Careless;
        if (!finished && stage.Complaints.Count == 0) stage.Complaints.Add($"the child gave up at \"{stage.Subtitle}\"{string.Concat(Eyes.Covered(stage.World).Select(c => "; " + c))}");
        // A late step must not end the part again.
        if (finished) Wait(8);
        Look();
        stage.World.SoundStarted -= Hear;
        if (Ends > ends + 1) stage.Complaints.Add($"it ended {Ends - ends} times");
        var score = stage.Services.QuizScores.Count > scores ? stage.Services.QuizScores[^1] : default(int?);
        if (Temper == Temper.Hasty && slips == 0 && score < 1000) stage.Complaints.Add($"{score} of 1000 points without a mistake");
        return new(key, finished, time, tries, slips, score, [.. stage.Complaints, .. watch.Complaints], [.. watch.Hints]);
    }

    /// <summary>Listens to the end, and then presses next or tries something.</summary>
    public void PlayOn()
    {
        var ends = Ends;
        Listen();
        if (Ends == ends && !Write()) PressOrTry(stage.Player.nextButtonObj);
    }

    // Whoever has a letter before him writes it before he goes on, and looks at what comes of it.
    bool Write()
    {
        if (stage.Player.mainPanelTrans!.AllBelow<LetterGuide>(hidden: false).FirstOrDefault(IsOpen) is not { } letter || !tried.TryAdd($"write {letter.Text} at {stage.Subtitle}", 1)) return false;
        for (var strokes = 0; IsOpen(letter) && strokes < 40; strokes++) stage.Draw(letter.Way);
        stage.World.PointerMove(new(World.Width / 2, -200));
        Wait(4);
        return true;
    }

    static bool IsOpen(PenTask task) => task is { IsDone: false, Pen: { Enabled: true, Node.Shown: true }, Way.Count: > 0 };

    void PlayAbout()
    {
        var (ends, player) = (Ends, stage.Player);
        Wait(dice.NextSingle() * 3);
        if (Ends == ends) PressOrTry(player.prevButtonObj, player.refreshButtonObj, player.nextButtonObj);
    }

    void PressOrTry(params Node?[] buttons)
    {
        LookForQuestion();
        if (buttons[dice.Next(buttons.Length)] is { Shown: true } button) stage.Tap(button);
        else Try();
        // It takes its hand away to see what it has done.
        stage.World.PointerMove(new(World.Width / 2, -200));
    }

    bool IsQuiet => !stage.World.Root.AllBelow<Speaker>(hidden: false).Any(s => s.IsPlaying && !s.Loop);

    void Listen()
    {
        Wait(.4f);
        Wait(30, () => IsQuiet || stage.Player.nextButtonObj!.Shown);
    }

    // Nobody notices at once that something has changed.
    const int EveryFrames = 5;

    // It looks on while it waits.
    void Wait(float atMost, Func<bool>? until = null) => stage.Until(() =>
    {
        if (IsAttentive) watch?.Frame();
        storyboard?.Frame();
        Onlooker?.Invoke();
        return until is not null && stage.World.FrameNumber % EveryFrames == 0 && until();
    }, atMost);

    void Try()
    {
        var (state, question) = (stage.Subtitle + "|", Question());
        doubted = (question, doubted.Question == question ? doubted.Tries + 1 : 1);
        var choices = Choices().ToList();
        if (choices.Count == 0) return;
        var trust = doubted.Tries < Doubts ? 100 : 0;
        var (name, act) = choices.MinBy(c => Mistakes.GetValueOrDefault(question + c.Name) * trust + tried.GetValueOrDefault(state + c.Name) + dice.NextSingle());
        tried[state + name] = tried.GetValueOrDefault(state + name) + 1;
        Remember(name);
        referee?.Act();
        if (sheet is null) act();
        else sheet.See(name, slips, act);
    }
}
