using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>
/// Sings a line over one of four phrases of a tune, each word on its note: "sing@mei/2:Little frog, sing with me." A line lasts whole beats, however long its words are.
/// </summary>
static partial class Singer
{
    const float Beat = .5f;

    // The four phrases of a small song, over the chords of C, F, G and C.
    static readonly float[][] phrases = [.. new[] { "E4 G4 E4 C4 D4 E4 C4", "F4 A4 F4 C4 D4 F4 A4", "D4 G4 D4 B3 C4 D4 G4", "E4 G4 F4 D4 C4 C4 C4" }.Select(p => p.Split(' ').Select(Tune.Pitch).ToArray())];

    sealed record Note(string Word, float At, float Seconds, float Pitch);

    public static Wave Sing(string style, string text, Func<string, string, float, float, byte[]?>? voice)
    {
        var (who, phrase) = style.Split('/') is [var name, var number] && int.TryParse(number, out var n) && n >= 0 ? (name, n % phrases.Length) : (style, 0);
        var notes = Notes(SpokenText.Clean(text), phrases[phrase]).ToList();
        var length = notes.Count == 0 ? Beat : MathF.Ceiling((notes[^1].At + notes[^1].Seconds) / Beat - .01f) * Beat;
        if (voice is null || notes.Count == 0) return Wave.Silence(length);
        var samples = new float[(int)(length * Wave.Rate)];
        foreach (var note in notes)
        {
            if (voice(who, note.Word, note.Pitch, note.Seconds) is not { } wav || SoundFile.Read(wav) is not { } wave) continue;
            var from = (int)(note.At * Wave.Rate);
            for (var i = 0; i < wave.Samples.Length && from + i < samples.Length; i++) samples[from + i] += wave.Samples[i];
        }
        return new(samples, 1, samples.Length);
    }

    // Short lines have a beat for each syllable, longer ones half a beat.
    static IEnumerable<Note> Notes(string clean, float[] phrase)
    {
        var words = Word().Matches(clean).Select(m => m.Value).ToList();
        var each = words.Sum(Syllables) <= 7 ? Beat : Beat / 2;
        var sung = 0;
        foreach (var word in words)
        {
            var syllables = Syllables(word);
            yield return new(word, sung * each, syllables * each, phrase[sung % phrase.Length]);
            sung += syllables;
        }
    }

    /// <summary>Groups of vowels, without a silent one at the end.</summary>
    static int Syllables(string word) => Math.Max(1, Vowels().Count(word) - (SilentE().IsMatch(word) ? 1 : 0));

    [GeneratedRegex(@"[\w']+")]
    private static partial Regex Word();

    [GeneratedRegex("[aeiouy]+", RegexOptions.IgnoreCase)]
    private static partial Regex Vowels();

    // "home", "makes" and "jumped", but neither "apple" nor "boxes" nor "wanted".
    [GeneratedRegex("(?<=[aeiouy][^aeiouy]+)((?<![^aeiouy]l)(?<![sxzhcg](?=es))es?|(?<![td])ed)$", RegexOptions.IgnoreCase)]
    private static partial Regex SilentE();
}
