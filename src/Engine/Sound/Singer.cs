using System.Globalization;
using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>How a line is sung.</summary>
public enum Manner
{
    /// <summary>Word by word, which is the clearest: for lines that teach. In a lullaby each word lasts until the next one.</summary>
    Clearly,

    /// <summary>In one breath, for a line that has been heard before.</summary>
    Flowing,

    /// <summary>Word by word, and friends join in.</summary>
    Choir,
}

/// <summary>
/// Sings a line over a phrase of a tune: "sing@mei/picnic/a:We went to the zoo." Each syllable has its note and its beat.
/// However long the words are, the line lasts as long as its phrase.
/// </summary>
static partial class Singer
{
    /// <summary>A consonant before a vowel takes about so long.</summary>
    const float Consonant = .07f;

    /// <param name="Sung">How it is written for the voice.</param>
    internal sealed record Word(string Text, string Sung, bool Pauses);

    /// <summary>A word with its syllables' notes, seconds counted in the line's clip.</summary>
    internal sealed record Placed(Word Word, List<SungNote> Notes, float End);

    /// <param name="style">
    /// Who sings, the tune, its phrase, and the manner. A number after the phrase is the beat on which a single word stands: "mei/ring/a3".
    /// </param>
    public static Wave Sing(string style, string text, Narrator? narrator)
    {
        if (!style.Contains('/')) return Over(style, text, narrator);
        if (style.Split('/') is not [var who, var name, [var phrase, .. var beat], .. var manner])
            throw new ArgumentException($"Nobody can sing \"{style}\": a singer, a tune and a phrase are needed.");
        var tune = Melody.Named(name);
        var (strip, words) = (new Strip(beat == "" ? tune.PhraseLength + Melody.Overlap : Melody.Overlap + tune.Beat), Words(text));
        if (narrator is null || words.Count == 0) return strip.Finish();
        if (beat != "")
        {
            var key = KeyAt(tune, tune[phrase], int.Parse(beat, CultureInfo.InvariantCulture) * tune.PlacesOfBeat);
            strip.Put(narrator.Sing(who, words[0].Sung, [tune.Pitch(key)], tune.Beat, isLast: true));
        }
        else if (Place(words, tune, tune[phrase], narrator) is not { } placed)
            // Better spoken than not heard.
            strip.Put(narrator.Speak(who, SpokenText.Clean(text), Sounds.UsualPace), tune.Lead);
        else if (manner is [nameof(Manner.Choir)]) Together(strip, who, placed, narrator);
        else if (manner is [nameof(Manner.Flowing)]) Flowing(strip, who, placed, narrator);
        else Clearly(strip, who, placed, narrator, isConnected: tune.IsLullaby);
        return strip.Finish();
    }

    /// <summary>Null when the line doesn't fit, or the voice and the text don't agree about its words.</summary>
    internal static List<Placed>? Place(List<Word> words, Melody tune, Melody.Phrase phrase, Narrator narrator) => Place(words, narrator, syllables =>
    {
        if (Setting.Of(syllables, tune, phrase) is not var (places, _)) return null;
        var notes = places.Select(place => new SungNote(tune.Lead + tune.Time(place), tune.Pitch(KeyAt(tune, phrase, place)))).ToList();
        // The last syllable comes home, wherever it stands.
        notes[^1] = notes[^1] with { Pitch = tune.Pitch(phrase.Last.Key!.Value) };
        return (notes, tune.Lead + tune.Time(Math.Max(phrase.Last.End, places[^1] + 1)));
    });

    /// <param name="set">Gives each syllable its note, and says where the last one ends.</param>
    static List<Placed>? Place(List<Word> words, Narrator narrator, Func<List<Prosody.Syllable>, (List<SungNote> Notes, float End)?> set)
    {
        var sounds = Split(narrator.Phones(string.Join(", ", words.Select(w => w.Sung))));
        if (sounds.Count != words.Count || sounds.Any(word => !word.Exists(s => s.IsVowel))) return null;
        var syllables = Prosody.Of([.. words.Select((w, i) => (w.Text, sounds[i].Where(s => s.IsVowel).Select(s => s.Sound).ToArray(), w.Pauses))]);
        if (set(syllables) is not var (notes, end)) return null;
        return [.. words.Select((word, i) =>
        {
            var mine = notes.Where((_, n) => syllables[n].Word == i).ToList();
            var next = notes.Find(n => n.At > mine[^1].At);
            return new Placed(word, mine, i == words.Count - 1 ? end : next.At - Onset(sounds[i + 1]));
        })];

        static float Onset(List<Phone> word) => Consonant * word.FindIndex(s => s.IsVowel);
    }

    /// <summary>Words to notes of any tune, "C4:0.5 E4:0.5|Hello, you!"; they begin <see cref="Melody.Overlap"/> seconds late.</summary>
    static Wave Over(string who, string text, Narrator? narrator)
    {
        var (tune, words) = text.Split('|') is [var played, var sung] ? (Tune.Read(played), Words(sung)) : ([], []);
        var strip = new Strip(Melody.Overlap + tune.Sum(n => n.Seconds));
        if (narrator is null || words.Count == 0 || !tune.Exists(n => n.Pitches.Length > 0)) return strip.Finish();
        var place = 0f;
        var notes = new List<SungNote>();
        foreach (var (pitches, seconds) in tune)
        {
            if (pitches.Length > 0) notes.Add(new(place, pitches[^1]));
            // Between two beats there is room for a short syllable.
            if (notes.Count > 0 && seconds > .4f) notes.Add(notes[^1] with { At = place + seconds / 2 });
            place += seconds;
        }
        var octave = MathF.Pow(2, MathF.Round(MathF.Log2(300 / notes.Average(n => n.Pitch))));
        if (Place(words, narrator, syllables =>
        {
            var each = place / (syllables.Count + 1);
            var (result, from) = (new List<SungNote>(), 0);
            for (var i = 0; i < syllables.Count; i++)
            {
                // The nearest note that leaves one for each of the others.
                var end = notes.Count - (syllables.Count - 1 - i);
                var near = from < end ? Enumerable.Range(from, end - from).MinBy(n => Math.Abs(notes[n].At - i * each)) : -1;
                var note = near < 0 ? notes[^1] with { At = i * each } : notes[near];
                result.Add(new(Melody.Overlap + note.At, note.Pitch * octave));
                from = Math.Max(from, near + 1);
            }
            return (result, Melody.Overlap + place);
        }) is { } placed) Clearly(strip, who, placed, narrator);
        return strip.Finish();
    }

    static List<List<Phone>> Split(IReadOnlyList<Phone> phones)
    {
        var words = new List<List<Phone>>();
        foreach (var (i, phone) in phones.Index())
            if (phone.Sound != "pau")
            {
                if (i == 0 || phones[i - 1].Sound == "pau") words.Add([]);
                words[^1].Add(phone);
            }
        return words;
    }

    /// <param name="isConnected">Each word is drawn out until the next one.</param>
    static void Clearly(Strip strip, string who, List<Placed> words, Narrator narrator, bool isConnected = false, float loud = 1, float cents = 0, float late = 0)
    {
        foreach (var word in words)
        {
            var (at, isLast) = (word.Notes[0].At, isConnected || word.Word.Pauses || word == words[^1]);
            var pitches = word.Notes.Select(n => n.Pitch * MathF.Pow(2, cents / 1200)).ToArray();
            strip.Put(narrator.Sing(who, word.Word.Sung, pitches, word.End - at, isLast), at - Melody.Overlap + late, loud);
        }
    }

    static void Flowing(Strip strip, string who, List<Placed> words, Narrator narrator)
    {
        var text = string.Concat(words.Select(w => w.Word.Sung + (w.Word.Pauses ? ", " : " "))).TrimEnd(' ', ',');
        strip.Put(narrator.Sing(who, text, [.. words.SelectMany(w => w.Notes)], words[^1].End));
    }

    // Friends join in, and nobody sings exactly like the other.
    static void Together(Strip strip, string who, List<Placed> words, Narrator narrator)
    {
        var friends = new[] { "pip", "rabbit", "jun" }.Where(friend => friend != who).ToArray();
        Clearly(strip, who, words, narrator, loud: .7f);
        Clearly(strip, friends[0], words, narrator, loud: .35f, cents: 7, late: .018f);
        Clearly(strip, friends[1], words, narrator, loud: .35f, cents: -8, late: .027f);
    }

    /// <summary>The note that sounds there. The pick-up takes the fifth of the key where that lies near below, else the first note.</summary>
    static int KeyAt(Melody tune, Melody.Phrase phrase, int place)
    {
        var notes = phrase.Notes.Where(n => n.Key is not null).ToList();
        var first = notes[0].Key!.Value;
        if (place >= 0) return notes.LastOrDefault(n => n.Place <= place, notes[0]).Key!.Value;
        return (first - tune.Keynote - 7 + 120) % 12 is > 0 and <= 5 and var below ? first - below : first;
    }

    // Alone, a small letter would be sounded as in "a, a, apple"; "a" before a word is no letter.
    internal static List<Word> Words(string text) => [.. WordAndMark().Matches(SpokenText.Clean(text)).Select(m =>
    {
        var (word, pauses) = (m.Groups["word"].Value, m.Groups["mark"].Success);
        return new Word(word, word is "a" or "A" && !pauses ? "uh" : word, pauses);
    })];

    [GeneratedRegex(@"(?<word>[\w'-]+)(?<mark>[.,!?:;])?")]
    private static partial Regex WordAndMark();

    /// <summary>Sounds laid over each other, each from its second on.</summary>
    sealed class Strip(float seconds)
    {
        readonly Wave silence = Wave.Silence(seconds);
        float[]? samples;

        public void Put(byte[]? wav, float at = 0, float loud = 1)
        {
            if (wav is null || SoundFile.Read(wav) is not { } wave) return;
            samples ??= new float[silence.Frames];
            var from = (int)(at * Wave.Rate);
            for (var i = Math.Max(0, -from); i < wave.Samples.Length && from + i < samples.Length; i++) samples[from + i] += wave.Samples[i] * loud;
        }

        public Wave Finish()
        {
            if (samples is null) return silence;
            // What doesn't end in time ends softly.
            const int fade = Wave.Rate / 50;
            for (var i = 1; i <= Math.Min(fade, samples.Length); i++) samples[^i] *= (i - 1f) / fade;
            return new(samples, 1, samples.Length);
        }
    }
}
