using System.Globalization;

namespace Kestova.Engine;

/// <summary>
/// Plays under a song: "band@picnic:abBad" has a bar to begin with, the phrases a, b, a and d under the words, phrase b once more without any
/// (a capital letter: the child's turn), and a last chord that rings. "band@picnic/1.5:ab" begins with a second and a half.
/// </summary>
sealed class Band
{
    const float Loudness = .023f, LastChord = 1.8f;

    /// <summary>While somebody sings, nothing rings for long and nothing hisses: both would cover the words.</summary>
    const float Short = .4f;
    const string Quiet = "kwv";

    static readonly Dictionary<string, (string Instrument, string Bar)[]> bands = Songbook.Bands.Split('\n', StringSplitOptions.TrimEntries).Select(line => line.Split(": "))
        .ToDictionary(line => line[0], line => line[1].Split(" | ").Select(Part).ToArray());

    // Drums have no name before their bar.
    static (string, string) Part(string text) => text.Split(' ') is [var instrument, var bar] ? (instrument, bar) : ("", text);

    readonly Melody tune;
    readonly float introduction;
    readonly string phrases;
    readonly (string Instrument, string Bar)[] parts;
    Synth synth = new(0);

    Band(string style, string phrases)
    {
        var name = style.Split('/');
        (tune, this.phrases) = (Melody.Named(name[0]), phrases);
        introduction = name.Length > 1 ? float.Parse(name[1], CultureInfo.InvariantCulture) : tune.Introduction;
        parts = bands[tune.Band];
    }

    public static float Length(string style, string phrases) => new Band(style, phrases).Seconds;

    public static Wave Play(string style, string phrases) => new Band(style, phrases).Play();

    float Seconds => Begin(phrases.Length) + LastChord;

    Wave Play()
    {
        synth = new(Seconds);
        // It begins with the end of the tune.
        var last = tune[phrases.Length == 0 ? 'a' : char.ToLowerInvariant(phrases[^1])];
        Phrase(last, introduction - tune.PhraseLength, false, from: Math.Max(0, last.Places - (int)(introduction / tune.Step + .01f)));
        foreach (var (i, phrase) in phrases.Index()) Phrase(tune[char.ToLowerInvariant(phrase)], Begin(i), char.IsLower(phrase));
        End(last, Begin(phrases.Length));
        return Darken(synth.Level(Loudness, HasWords));
    }

    /// <summary>Words are told apart by their high tones, so there the band steps back while somebody sings.</summary>
    Wave Darken(Wave wave)
    {
        var (dark, share) = (Filter.Shelf(900, -14, Wave.Rate), 0f);
        for (var i = 0; i < wave.Samples.Length; i++)
        {
            share += ((HasWords((float)i / Wave.Rate) ? 1 : 0) - share) * .001f;
            wave.Samples[i] += (dark.Next(wave.Samples[i]) - wave.Samples[i]) * share;
        }
        return wave;
    }

    bool HasWords(float second) => (int)MathF.Floor((second - introduction) / tune.PhraseLength) is >= 0 and var i && i < phrases.Length && char.IsLower(phrases[i]);

    float Begin(int phrase) => introduction + phrase * tune.PhraseLength;

    void Phrase(Melody.Phrase phrase, float begin, bool hasWords, int from = 0)
    {
        for (var place = from; place < phrase.Places; place++)
            foreach (var (i, (instrument, bar)) in parts.Index())
            {
                var (sign, at, chord) = (bar[place % tune.PlacesABar], begin + tune.Time(place), phrase.ChordAt(place));
                if (sign == '.') continue;
                if (i == 0) Bass(Timbre.Named(instrument)!, sign, chord, at, hasWords);
                else if (instrument == "") Drum(sign, at, hasWords);
                else Strike(Timbre.Named(instrument)!, sign, chord, at, hasWords);
            }
        foreach (var note in phrase.Notes.Where(n => n.Place >= from))
            if (note.Key is { } key)
            {
                if (!hasWords) synth.Note(begin + tune.Time(note.Place), tune.Pitch(key + 12), Timbre.Glockenspiel, .3f);
            }
            else if (note.End < phrase.Places && note.Length > 1)
                // Where the tune leaves a hole, everybody claps.
                for (var place = note.Place; place < note.End; place += 2) Clap(begin + tune.Time(place));
    }

    void Bass(Timbre timbre, char sign, Melody.Chord chord, float at, bool hasWords)
    {
        var root = Root(chord);
        var step = sign switch { '3' => chord.IsMinor ? 3 : 4, '5' => root > 50 ? -5 : 7, _ => 0 };
        synth.Note(at, tune.Pitch(root + step), timbre, .55f, hasWords ? Short : 1);
    }

    void Strike(Timbre timbre, char sign, Melody.Chord chord, float at, bool hasWords)
    {
        var (keys, ring) = (Keys(chord), hasWords ? Short : 1);
        // From string to string, and softer on the way up.
        if (sign is 'd' or 'u')
            for (var i = 0; i < keys.Length; i++)
                synth.Note(at + i * .012f, tune.Pitch(sign == 'd' ? keys[i] : keys[^(i + 1)]), timbre, sign == 'd' ? .2f : .13f, ring);
        else if (sign is 'x' or 'X')
            foreach (var key in keys)
                if (timbre.IsHeld) synth.Hold(at, (sign == 'X' ? tune.Bar : tune.Count * .9f) * ring, tune.Pitch(key), timbre, .1f);
                else synth.Note(at, tune.Pitch(key), timbre, .2f, ring);
        else synth.Note(at, tune.Pitch(sign == '4' ? keys[0] + 12 : keys[sign - '1']), timbre, .26f, ring);
    }

    /// <summary>From A2 to G#3.</summary>
    static int Root(Melody.Chord chord) => 45 + (chord.Root - 45 + 120) % 12;

    /// <summary>Three notes close together, from E4 to D#5. A seventh takes the fifth's place.</summary>
    static int[] Keys(Melody.Chord chord) => [.. new[] { 0, chord.IsMinor ? 3 : 4, chord.HasSeventh ? 10 : 7 }.Select(step => 64 + (chord.Root + step - 64 + 120) % 12).Order()];

    void Drum(char sign, float at, bool hasWords)
    {
        const float all = .45f;
        if (hasWords && !Quiet.Contains(sign)) return;
        if (sign == 'k') synth.Glide(at, .16f, 150, 55, all * 1.1f);
        else if (sign == 's') synth.Rush(at, .12f, 2200, 2200, .04f, all * .5f);
        else if (sign == 'h') synth.Rush(at, .05f, 6000, 6000, .35f, all * .22f);
        else if (sign == 'c') Clap(at);
        else if (sign == 't') synth.Note(at, 3520, Timbre.Triangle, all * .12f);
        else synth.Note(at, sign == 'w' ? 1050 : 700, Timbre.Woodblock, all * .5f);
    }

    // Hands never meet at the same moment.
    void Clap(float at)
    {
        for (var i = 0; i < 3; i++) synth.Rush(at + i * .011f, .022f, 1400, 1400, .1f, .4f);
        synth.Rush(at + .03f, .1f, 1200, 1200, .03f, .36f);
    }

    void End(Melody.Phrase phrase, float at)
    {
        var chord = phrase.Chords[^1];
        synth.Note(at, tune.Pitch(Root(chord)), Timbre.Bass, .55f);
        foreach (var (i, key) in Keys(chord).Index()) synth.Note(at + i * .012f, tune.Pitch(key), Timbre.Harp, .2f);
        synth.Note(at, tune.Pitch(phrase.Last.Key!.Value + 12), Timbre.Glockenspiel, .3f);
    }
}
