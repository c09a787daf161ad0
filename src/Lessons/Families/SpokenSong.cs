using static Kestova.Lessons.Kit;
using static Kestova.Engine.Make;
using System.Globalization;

namespace Kestova.Lessons;

/// <summary>A song: the friends speak its lines on the beat, over the tune of the part's own speaker, and the pictures change with it. It ends with its tune.</summary>
public abstract class SpokenSong : IntroPart
{
    /// <summary>How loud a tune is under the voices.</summary>
    public const float Softly = .35f;

    /// <summary>The song's pictures; the first one is there from the beginning.</summary>
    public Node[] itemsList = [];

    /// <summary>Who speak the lines in turn.</summary>
    public string[] singers = ["pip", "fox"];

    /// <summary>The lines, each with the time until the next one. An empty line is a pause in which the last one stays.</summary>
    protected abstract (string Line, float Seconds)[] Lines { get; }

    /// <summary>How long each picture shows; the last one stays.</summary>
    protected abstract (int Picture, float Seconds)[] Pictures { get; }

    protected virtual bool IsSilentInPauses => false;

    Speaker? voices;

    // Spoken ahead, no line comes late.
    protected override void OnStart()
    {
        Sounds.Current.Prepare(Lines.Where(l => l.Line != "").Select((l, i) => VoiceOf(l.Line, i).Name));
        base.OnStart();
    }

    Clip VoiceOf(string line, int turn) => Kit.Spoken(line, singers[turn % singers.Length]);

    protected void Sing()
    {
        _audioSource.Volume = Softly;
        _audioSource.Play();
        isStart = true;
        Run(ShowLines());
        Run(ShowPictures());
    }

    Steps ShowLines()
    {
        var (turn, due) = (0, World.Time);
        foreach (var (line, seconds) in Lines)
        {
            if (line != "")
            {
                Player.ShowDescText(line);
                var clip = VoiceOf(line, turn++);
                voices ??= Node.Add(new Speaker());
                // Where there are many words for a short time, they come a little faster.
                voices.Pitch = seconds > 0 ? Math.Clamp(clip.Length / seconds, 1, 1.2f) : 1;
                voices.PlayOnce(clip);
            }
            else if (IsSilentInPauses) Player.ShowDescText("");
            // Counted from the beginning, they don't fall behind the tune.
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
