namespace Kestova.Lessons;

/// <summary>Keeps eyes and ears on a lesson part while somebody plays it. What is wrong for longer than a moment is told once, with its time and its line.</summary>
public sealed class Watch
{
    readonly LessonStage stage;
    readonly string part;
    readonly string? album;
    readonly bool isStrict;

    // Things pass each other all the time. What stays so for this long is seen.
    const double Moment = .7;

    /// <summary>So long a child waits for something to look at.</summary>
    const double Opening = 2.5;

    const int EveryFrames = 42;

    readonly double begin;
    readonly Ears ears;
    readonly Dictionary<Eyes.Flaw, double> since = [];
    readonly HashSet<string> told = [];
    readonly Dictionary<int, HashSet<Eyes.Flaw>> known = [];

    public List<string> Complaints { get; } = [];

    /// <summary>What could be better. It is looked for only when somebody wants to know.</summary>
    public List<(Hint Hint, string What)> Hints { get; } = [];

    public Watch(LessonStage stage, string part, string? album = null, bool isStrict = false)
    {
        this.isStrict = isStrict;
        (this.stage, this.part, this.album, begin) = (stage, part, album, stage.World.Time);
        ears = new(stage.World, what => { if (told.Add(what)) Tell(what); });
    }

    /// <summary>To be called in every frame.</summary>
    public void Frame()
    {
        var world = stage.World;
        ears.Frame();
        if (world.FrameNumber % EveryFrames != 0) return;
        // Looking takes long, and most of the time friends only breathe.
        var arrangement = Eyes.Glance(world);
        if (!known.TryGetValue(arrangement, out var all)) known[arrangement] = all = [.. Eyes.Look(world), .. Strictly(world)];
        // While a quiz takes no taps, something may pass over its cards.
        var now = stage.Player.CurrentPart is QuizPart { canClick: false } ? [.. all.Where(flaw => !flaw.IsOfFingers)] : all;
        foreach (var gone in since.Keys.Where(flaw => !now.Contains(flaw)).ToList()) since.Remove(gone);
        foreach (var flaw in now) since.TryAdd(flaw, world.Time);
        foreach (var (flaw, first) in since)
            if (world.Time - first >= Moment && told.Add(flaw.Hint is null ? $"{flaw}" : $"{flaw.Hint} {flaw.Node.Path}")) Tell($"{flaw}", flaw.Hint);
    }

    // A stage may be dark or empty later on, and after its end.
    IEnumerable<Eyes.Flaw> Strictly(World world) => isStrict && stage.Player.CurrentPart is { } part
        ? Eyes.LookStrictly(world, part.Node).Where(flaw => flaw.Hint != Hint.EmptyStage || world.Time - begin < Opening) : [];

    /// <summary>Notes it with its time and the line that stands there.</summary>
    public void Tell(string what, Hint? hint = null)
    {
        what = $"{stage.World.Time - begin:0.0} s, \"{stage.Subtitle}\": {what}";
        if (hint is { } kind) Hints.Add((kind, what));
        else Complaints.Add(what);
        if (album is not null) stage.Save(Path.Combine(album, $"{part} {Complaints.Count + Hints.Count}.png"));
    }
}
