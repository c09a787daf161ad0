using System.Globalization;
using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>Short melodies as text: "C4 E4 G4:0.5 - C4+E4+G4". A note lasts a quarter second unless it says otherwise, "-" is a rest.</summary>
static partial class Tune
{
    /// <summary>Null when the notes or the instrument can't be read.</summary>
    public static Wave? Play(string notes, string instrument)
    {
        var steps = Read(notes);
        if (steps.Count == 0 || Timbre.Named(instrument == "" ? "xylophone" : instrument) is not { } timbre)
            return null;
        var synth = new Synth(Math.Min(600, steps.Sum(step => step.Seconds) + 1.5f));
        var at = 0f;
        foreach (var (pitches, seconds) in steps)
        {
            foreach (var pitch in pitches)
                if (timbre.IsHeld) synth.Hold(at, seconds, pitch, timbre);
                else synth.Note(at, pitch, timbre);
            at += seconds;
        }
        return synth.Finish();
    }

    /// <summary>None when one of them can't be read.</summary>
    public static List<(float[] Pitches, float Seconds)> Read(string notes)
    {
        var steps = notes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ReadStep).ToList();
        return steps.Contains(null) ? [] : [.. steps.Select(step => step!.Value)];
    }

    /// <summary>What is played from one second on, as text again.</summary>
    public static string Part(string notes, float from, float seconds)
    {
        var (at, part) = (0f, new List<string>());
        foreach (var step in notes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (ReadStep(step) is not var (_, length)) continue;
            // What began a moment earlier still counts as its first note.
            var (begin, end) = (Math.Max(from, at), Math.Min(from + seconds, at + length));
            if (end - begin > .05f) part.Add(string.Create(CultureInfo.InvariantCulture, $"{step.Split(':')[0]}:{end - begin:0.###}"));
            at += length;
        }
        return string.Join(' ', part);
    }

    static (float[] Pitches, float Seconds)? ReadStep(string step)
    {
        var match = Step().Match(step);
        if (!match.Success)
            return null;
        var seconds = match.Groups["seconds"] is { Success: true } given ? float.Parse(given.Value, CultureInfo.InvariantCulture) : 0.25f;
        return ([.. match.Groups["note"].Captures.Select(note => Pitch(note.Value))], seconds);
    }

    /// <summary>"A4" is 440.</summary>
    public static float Pitch(string note)
    {
        var key = "C D EF G A B".IndexOf(note[0]) + note.Count(letter => letter == '#') - note.Count(letter => letter == 'b');
        return 440 * MathF.Pow(2, (key - 9) / 12f + note[^1] - '4');
    }

    [GeneratedRegex(@"^(-|(?<note>[A-G][#b]?[1-7])(\+(?<note>[A-G][#b]?[1-7]))*)(:(?<seconds>\d{1,2}(\.\d{1,3})?))?$")]
    private static partial Regex Step();
}
