using System.Globalization;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A song: the friends sing its lines to the tune of the part's own speaker, and the pictures change with it. It ends with its tune.</summary>
public abstract class SpokenSong : IntroPart
{
    /// <summary>How loud a tune is under the voices.</summary>
    public const float Softly = .35f;

    /// <summary>The song's pictures; the first one is there from the beginning.</summary>
    public Node[] itemsList = [];

    /// <summary>Who sing the lines in turn.</summary>
    public string[] singers = ["pip", "fox"];

    /// <summary>The lines, each with the time until the next one. An empty line is a pause in which the last one stays.</summary>
    protected abstract (string Line, float Seconds)[] Lines { get; }

    /// <summary>How long each picture shows; the last one stays.</summary>
    protected abstract (int Picture, float Seconds)[] Pictures { get; }

    protected virtual bool IsSilentInPauses => false;

    IEnumerable<(float At, Clip Clip)> Voices => VoicesOf(_audioSource.Clip!, Lines, singers);

    // Sung ahead, no line comes late.
    protected override void OnStart()
    {
        Sounds.Current.Prepare(Voices.Select(v => v.Clip.Name));
        base.OnStart();
    }

    protected void Sing()
    {
        _audioSource.Volume = Softly;
        _audioSource.Play();
        isStart = true;
        Run(ShowLines());
        Run(SingAlong(Node.Add(new Speaker()), Voices));
        Run(ShowPictures());
    }

    /// <summary>Lines sung in turn to what a tune plays meanwhile, and when each clip begins.</summary>
    public static IEnumerable<(float At, Clip Clip)> VoicesOf(Clip tune, IEnumerable<(string Line, float Seconds)> lines, params string[] singers)
    {
        const float last = 3;
        var (turn, at) = (0, 0f);
        foreach (var (line, seconds) in lines)
        {
            // What begins with the tune comes a little late, and is as much shorter.
            var late = Math.Max(0, Melody.Overlap - at);
            if (line != "") yield return (at + late - Melody.Overlap, tune.Sung(singers[turn++ % singers.Length], line, at, (seconds > 0 ? seconds : last) - late));
            at += seconds;
        }
    }

    // Counted from the beginning, they don't fall behind the tune.
    public static Steps SingAlong(Speaker speaker, IEnumerable<(float At, Clip Clip)> voices)
    {
        var begin = World.Current.Time;
        foreach (var (at, clip) in voices)
        {
            yield return begin + at - World.Current.Time;
            speaker.PlayOnce(clip);
        }
    }

    Steps ShowLines()
    {
        var due = World.Time;
        foreach (var (line, seconds) in Lines)
        {
            if (line != "" || IsSilentInPauses) Player.ShowDescText(line);
            yield return (due += seconds) - World.Time;
        }
    }

    Steps ShowPictures()
    {
        var due = World.Time;
        foreach (var (picture, seconds) in Pictures)
        {
            itemsList.ShowOnly(picture);
            yield return (due += seconds) - World.Time;
        }
    }

    protected override void OnFrame()
    {
        if (HasTold()) EndPart();
    }

    /// <summary>Notes that are all as long.</summary>
    public static Clip Tune(float each, params string[] lines) =>
        "tune@marimba:" + string.Join(' ', string.Join(' ', lines).Split(' ').Select(note => string.Create(CultureInfo.InvariantCulture, $"{note}:{each}")));

    /// <summary>Lets a melody take exactly so many seconds; its notes' lengths are shares: "C3+E4 D4:2 -".</summary>
    public static string Fit(float seconds, string notes)
    {
        var all = notes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(n => n.Split(':')).Select(n => (Note: n[0], Share: n.Length > 1 ? float.Parse(n[1], CultureInfo.InvariantCulture) : 1)).ToList();
        var unit = seconds / all.Sum(n => n.Share);
        return string.Join(' ', all.Select(n => string.Create(CultureInfo.InvariantCulture, $"{n.Note}:{n.Share * unit:0.###}")));
    }
}
