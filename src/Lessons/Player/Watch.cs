namespace Kestova.Lessons;

/// <summary>Keeps eyes and ears on a lesson part while somebody plays it. What is wrong for longer than a moment is told once, with its time and its line.</summary>
public sealed class Watch
{
    readonly LessonStage stage;
    readonly string part;
    readonly string? album;
    readonly bool seesPages, isStrict;

    // Things pass each other all the time. What stays so for this long is seen.
    const double Moment = .7;

    /// <summary>A picture that has changed by then was only on its way.</summary>
    const double Page = 1.4;

    /// <summary>So long a child waits for something to look at.</summary>
    const double Opening = 2.5;

    const int EveryFrames = 42;

    readonly double begin;
    readonly Ears ears;
    readonly Dictionary<Eyes.Flaw, double> since = [];
    readonly HashSet<string> told = [];
    readonly Dictionary<int, HashSet<Eyes.Flaw>> known = [];

    public List<string> Complaints { get; } = [];

    /// <summary>What could be better, for those who want to know.</summary>
    public List<(PageFlaw Flaw, string What)> Hints { get; } = [];

    /// <param name="seesPages">Are these pictures also good pages of a book? Whoever hurries doesn't see how friends come to rest.</param>
    public Watch(LessonStage stage, string part, string? album = null, bool seesPages = true, bool isStrict = false)
    {
        (this.seesPages, this.isStrict) = (seesPages, isStrict);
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
        if (!known.TryGetValue(arrangement, out var all)) known[arrangement] = all = [.. Look(world)];
        // While a quiz takes no taps, something may pass over its cards; and a stage may be dark or empty later on, and after its end.
        var (takesNoTaps, isOpening) = (stage.Player.CurrentPart is QuizPart { canClick: false }, world.Time - begin < Opening);
        HashSet<Eyes.Flaw> now = [.. all.Where(flaw => (!takesNoTaps || !flaw.IsOfFingers) && (isOpening || flaw.OfPage != PageFlaw.EmptyStage))];
        foreach (var gone in since.Keys.Where(flaw => !now.Contains(flaw)).ToList()) since.Remove(gone);
        foreach (var flaw in now) since.TryAdd(flaw, world.Time);
        foreach (var (flaw, first) in since)
            if (world.Time - first >= (flaw.OfPage is null ? Moment : Page) && told.Add(NameOf(flaw))) Tell($"{flaw}", flaw.IsTaste ? flaw.OfPage : null);
    }

    // Each friend and answer is named once, however near one comes.
    static string NameOf(Eyes.Flaw flaw) => flaw.OfPage is null ? $"{flaw}" : $"{flaw.OfPage} {flaw.IsTaste} {flaw.Node.Path}";

    IEnumerable<Eyes.Flaw> Look(World world) =>
        seesPages && stage.Player.CurrentPart is { } part ? Eyes.Look(world, part.Node).Where(flaw => isStrict || !flaw.IsTaste) : Eyes.Look(world);

    /// <summary>Notes it with its time and the line that stands there.</summary>
    /// <param name="taste">It could be better, but needn't.</param>
    public void Tell(string what, PageFlaw? taste = null)
    {
        what = $"{stage.World.Time - begin:0.0} s, \"{stage.Subtitle}\": {what}";
        if (taste is { } kind) Hints.Add((kind, what));
        else Complaints.Add(what);
        if (album is not null) stage.Save(Path.Combine(album, $"{part} {Complaints.Count + Hints.Count}.png"));
    }
}
