namespace Kestova.Lessons;

/// <summary>
/// Plays a part to its end as a patient child would: listens, presses next when it shows, and else tries every tap, drag and word,
/// those first that were tried least.
/// </summary>
public sealed class TirelessChild(LessonStage stage)
{
    readonly Dictionary<string, int> tried = [];

    // Among things tried equally often chance decides, so that a tap that needs another one before it gets it in the end.
    readonly Random dice = new(1);

    // Nobody plays one part for longer.
    const double Longest = 1800;

    Watch? watch;
    Storyboard? storyboard;

    /// <summary>A folder for pictures of the moments that it complains about.</summary>
    public string? Album { get; init; }

    /// <summary>Is called at every moment at which the child looks on.</summary>
    public Action? Onlooker { get; init; }

    public sealed record Result(string Key, bool Finished, double Seconds, int Tries, string[] Complaints)
    {
        public bool IsGood => Finished && Complaints.Length == 0;
        public override string ToString() => $"{(IsGood ? "ok  " : "FAIL")} {Key,-14} {Seconds,5:0} s {Tries,4} tries  {string.Join("\n       ", Complaints)}".TrimEnd();
    }

    int Ends => stage.Services.Advanced + stage.Services.QuizScores.Count + stage.Services.Tests.Count;

    /// <summary>A folder for a picture of every line that is said.</summary>
    public string? Lines { get; init; }

    /// <summary>Which answers to which questions turned out wrong, and how often: who has played the part before tries them last.</summary>
    public Dictionary<string, int> Mistakes { get; init; } = [];

    string? attempt;
    int shaken;

    // Two things that belong together are each wrong without the other: after so many tries it doubts what it has learnt.
    const int Doubts = 30;

    (string Question, int Tries) asked = ("", 0);

    void Hear(Speaker speaker, Clip clip)
    {
        if (clip == stage.Player.WrongClip || clip.Name.Contains(":No, ")) Learn();
    }

    // Not everything wrong has a sound.
    void Look()
    {
        if (stage.Player.HeadShakes > shaken) Learn();
        shaken = stage.Player.HeadShakes;
    }

    void Learn()
    {
        if (attempt is not null) Mistakes[attempt] = Mistakes.GetValueOrDefault(attempt) + 1;
        attempt = null;
    }

    /// <param name="patience">Seconds without anything new after which the child gives up.</param>
    /// <param name="playful">So many seconds it plays about first: it listens to nothing and presses any button, also back.</param>
    public Result Finish(string key, float patience = 400, float playful = 0)
    {
        stage.Complaints.Clear();
        tried.Clear();
        var ends = Ends;
        var (begin, tries) = (stage.World.Time, 0);
        watch = new(stage, key, Album);
        stage.Services.Stays = true;
        stage.World.SoundStarted += Hear;
        stage.Play(key);
        using var board = Lines is null ? null : new Storyboard(stage, key, Lines);
        storyboard = board;
        var (seen, news) = (new HashSet<int>(), begin);
        stage.Complaints.AddRange(stage.Player.mainPanelTrans!.Values<Sprite>().Where(s => s.IsMissing).Distinct().Select(s => $"there is no picture \"{s.Name}\""));
        while (Ends == ends && stage.World.Time - news < patience && stage.World.Time - begin < Longest && stage.Complaints.Count == 0)
        {
            if (stage.World.Time - begin < playful) PlayAbout();
            else PlayOn();
            tries++;
            if (seen.Add(Eyes.Glance(stage.World))) news = stage.World.Time;
        }
        var time = stage.World.Time - begin;
        var finished = Ends > ends;
        if (!finished && stage.Complaints.Count == 0) stage.Complaints.Add($"the child gave up at \"{stage.Subtitle}\"{string.Concat(Eyes.Covered(stage.World).Select(c => "; " + c))}");
        // A late step must not end the part again.
        if (finished) Wait(8);
        Look();
        stage.World.SoundStarted -= Hear;
        if (Ends > ends + 1) stage.Complaints.Add($"it ended {Ends - ends} times");
        return new(key, finished, time, tries, [.. stage.Complaints, .. watch.Complaints]);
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

    // It looks on while it waits.
    void Wait(float atMost, Func<bool>? until = null) => stage.Until(() =>
    {
        watch?.Frame();
        storyboard?.Frame();
        Onlooker?.Invoke();
        return until?.Invoke() == true;
    }, atMost);

    void Try()
    {
        var choices = Choices().ToList();
        if (choices.Count == 0) return;
        Look();
        var (state, question) = (stage.Subtitle + "|", Question());
        asked = (question, asked.Question == question ? asked.Tries + 1 : 1);
        var trust = asked.Tries < Doubts ? 100 : 0;
        var (name, act) = choices.MinBy(c => Mistakes.GetValueOrDefault(question + c.Name) * trust + tried.GetValueOrDefault(state + c.Name) + dice.NextSingle());
        tried[state + name] = tried.GetValueOrDefault(state + name) + 1;
        attempt = question + name;
        act();
    }

    string Question() => Storyboard.QuestionOf(stage) is >= 0 and var number ? $"{number}|" : stage.Subtitle + "|";

    IEnumerable<(string Name, Action Act)> Choices()
    {
        var panel = stage.Player.mainPanelTrans!;
        var shown = panel.Tree().Where(n => n.Shown && n != panel).ToList();
        // What counts its taps wants more of them.
        if (shown.Find(n => n.Name == "count" && n.Parent?.Get<Button>() is not null) is { Parent: { } counting })
        {
            yield return ($"tap {counting.Path}", () => stage.Tap(counting));
            yield break;
        }
        var slots = shown.Where(n => n.Get<IDrop>() is not null || n.Get<Hitbox>() is not null).ToList();
        // Many letters want somebody who can spell, and errs now and then.
        var spelling = shown.SelectMany(n => n.All<Component>()).OfType<ISpelling>().FirstOrDefault();
        var letters = shown.SelectMany(n => n.All<Component>()).OfType<ILetterTaps>().FirstOrDefault();
        foreach (var node in shown)
        {
            if (letters?.Misses(node) == true && dice.Next(40) > 0) continue;
            // Nobody finds words among a hundred letters by chance: it leaves out those that belong to none.
            if (node is { Name: "", Parent.Name: "letterArray" }) continue;
            if (node.All<Component>().Any(c => c is IClick and not InputField && c is not Button { Interactable: false })) yield return ($"tap {node.Path}", () => stage.Tap(node));
            if (node.Get<PenTask>() is { } task && IsOpen(task)) yield return ($"draw {node.Path}", () => stage.Draw(task.Way));
            // Nobody finds a telephone number by chance.
            if (node.Child("key 0") is not null && node.Child("display") is not null)
                foreach (var number in Words().Where(w => w.Any(char.IsDigit))) yield return ($"dial {number}", () => Dial(node, number));
            if (node.Get<InputField>() is { Interactable: true })
                foreach (var word in Results() ?? Words()) yield return ($"type {word}", () => Type(node, word));
            if (node.Get<IDrag>() is null || node.Get<InputField>() is not null || node.Get<ScrollView>() is not null) continue;
            foreach (var slot in slots)
                if (slot != node && Reaches(node, slot) && (spelling?.Wants(node, slot) != false || dice.Next(200) == 0)) yield return ($"drag {node.Path} to {slot.Path}", () => stage.Drag(node.Middle, slot.Middle));
            if (slots.Count == 0) yield return ($"stroke {node.Path}", () => stage.Drag(node.Middle - node.Extent * .3f, node.Middle + node.Extent * .3f));
        }
    }

    // A card that already lies in its slot isn't dragged there again.
    static bool Reaches(Node item, Node slot) => item.Parent != slot && (item.Middle - slot.Middle).Length() > 12;

    void Dial(Node phone, string number)
    {
        // What it tried before doesn't belong to it.
        for (var i = 0; i < 12 && phone["display"].Get<Label>() is { Text.Length: > 0 }; i++) stage.Tap(phone["key *"]);
        foreach (var key in number)
        {
            if (phone.Child($"key {key}") is { Shown: true } button) stage.Tap(button);
            // It hears each key before it presses the next one.
            Wait(.5f, () => IsQuiet);
        }
    }

    void Type(Node field, string word)
    {
        field.Get<InputField>()!.Text = "";
        stage.Tap(field);
        stage.World.TypeText(word);
        stage.World.KeyDown(Key.Enter);
        stage.Frame();
    }

    // Whoever counts writes numbers and nothing else.
    IEnumerable<string>? Results() => stage.Player.mainPanelTrans!.Below<ICounting>()?.Results;

    // The child knows the lesson's words: every answer that the part names.
    IEnumerable<string> Words() => stage.Player.mainPanelTrans!.AllBelow<Part>()
        .SelectMany(part => part.GetType().GetFields().Select(f => f.GetValue(part)))
        .SelectMany(value => value switch
        {
            IEnumerable<Question> questions => questions.Select(q => q._answer),
            IEnumerable<BigQuestion> questions => questions.Select(q => q._answer),
            IEnumerable<QuestionWrong> questions => questions.Select(q => q._answer),
            string[] answers => answers,
            int[] numbers => numbers.Select(n => $"{n}"),
            string answer => [answer],
            _ => [],
        })
        .SelectMany(a => a.Split(',').Prepend(a)).Where(a => a.Length is > 0 and < 40).Distinct();
}
