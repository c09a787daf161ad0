using System.Globalization;
using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>
/// A tune of the songbook, by its name: "picnic". Time goes in places, half beats (in 6/8 eighths), and each phrase begins at place 0.
/// What comes before it is sung as its pick-up.
/// </summary>
public sealed partial class Melody
{
    /// <summary>A line begins so much before its first place, since consonants come before their beat, and may end while the next one begins.</summary>
    public const float Overlap = .2f;

    /// <summary>The last two places of a phrase are free for the first words of the next one.</summary>
    internal const int PickUp = 2;

    static readonly Lazy<IReadOnlyList<Melody>> all = new(() => [.. Songbook.Tunes.ReplaceLineEndings("\n").Split("\n\n").Select(tune => new Melody(tune))]);

    readonly float beatsAMinute;
    readonly int placesABeat;

    /// <summary>How much of a beat its second half comes late.</summary>
    readonly float swing;
    readonly Dictionary<char, Phrase> phrases;
    readonly string form;

    /// <summary>Keys as on a piano: C4 is 60. Null rests.</summary>
    internal readonly record struct Note(int Place, int Length, int? Key)
    {
        public int End => Place + Length;
    }

    internal readonly record struct Chord(int Place, int Root, bool IsMinor, bool HasSeventh)
    {
        /// <summary>Whether a key belongs to it, in any octave.</summary>
        public bool Has(int key) => (key - Root + 120) % 12 is var step && (step is 0 or 7 || step == (IsMinor ? 3 : 4) || HasSeventh && step == 10);
    }

    internal sealed record Phrase(Note[] Notes, Chord[] Chords)
    {
        public int Places => Notes[^1].End;
        public Note Last => Notes.Last(n => n.Key is not null);
        public Chord ChordAt(int place) => Chords.Last(c => c.Place <= place);
    }

    internal Melody(string text)
    {
        var lines = text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        var head = lines[0].Split(" · ");
        (Name, Metre, Themes) = (head[0], head[1], head[7]);
        (placesABeat, PlacesABar) = Metre switch
        {
            "4/4" => (2, 8),
            "3/4" => (2, 6),
            "6/8" => (1, 6),
            _ => throw new FormatException($"{Name}: no song is in {Metre}."),
        };
        beatsAMinute = float.Parse(head[2], CultureInfo.InvariantCulture);
        Keynote = KeyOf(head[3].TrimEnd('m') + "4") % 12;
        Shift = int.Parse(head[4], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
        swing = head[5] switch { "swing" => 1 / 8f, "skip" => 1 / 6f, _ => 0 };
        Band = head[6];
        phrases = lines[1..^1].ToDictionary(l => l[0], l => Read(l[2..]));
        form = lines[^1]["form ".Length..].Replace(" ", "");
    }

    public string Name { get; }

    /// <summary>"4/4", "3/4" or "6/8".</summary>
    public string Metre { get; }

    /// <summary>What it suits.</summary>
    public string Themes { get; }

    /// <summary>Nobody is kept awake by it.</summary>
    public bool IsLullaby => Band == "lullaby";

    /// <summary>Whether a line is short enough for a phrase.</summary>
    public bool Holds(string line) => Prosody.Estimate(line) <= (Metre == "6/8" ? 11 : 15);

    internal string Band { get; }
    internal int PlacesABar { get; }
    internal int Keynote { get; }

    /// <summary>By how many semitones everything is moved when it sounds: written notes are easy to read, these are easy to sing for a small child.</summary>
    internal int Shift { get; }

    /// <summary>All there are, in the songbook's order.</summary>
    public static IReadOnlyList<Melody> All => all.Value;

    /// <summary>Whoever names none that exists hears which ones do.</summary>
    public static Melody Named(string name) => All.FirstOrDefault(m => m.Name == name)
        ?? throw new ArgumentException($"There is no tune \"{name}\". There are: {string.Join(", ", All.Select(m => m.Name))}.");

    /// <summary>From one beat to the next, as feet feel it.</summary>
    public float Beat => 60 / beatsAMinute;

    /// <summary>One place, when nothing swings.</summary>
    internal float Step => Beat / PlacesOfBeat;

    /// <summary>A beat as notes are written: a quarter, and in 6/8 an eighth.</summary>
    internal float Count => placesABeat * Step;

    internal int PlacesOfBeat => Metre == "6/8" ? 3 : 2;

    public float Bar => PlacesABar * Step;

    /// <summary>How long it plays before the first phrase begins.</summary>
    public float Introduction => Metre == "3/4" ? 2 * Bar : Bar;

    public float PhraseLength => phrases['a'].Places * Step;

    /// <summary>So many seconds before its phrase a sung line begins: time for the pick-up and its first consonants.</summary>
    public float Lead => PickUp * Step + Overlap;

    /// <summary>A line sung over a phrase. It begins <see cref="Lead"/> seconds before the phrase does.</summary>
    public Clip Line(string singer, char phrase, string words, Manner manner = Manner.Clearly) =>
        $"sing@{singer}/{Name}/{phrase}{(manner == Manner.Clearly ? "" : $"/{manner}")}:{words}";

    /// <summary>One word, or a letter, on one beat of a phrase. It begins <see cref="Overlap"/> seconds before its beat.</summary>
    public Clip Word(string singer, char phrase, int beat, string word) => $"sing@{singer}/{Name}/{phrase}{beat}:{word}";

    /// <summary>The band's clip: the phrases in small letters for words, in capitals for the child's turn.</summary>
    /// <param name="introduction">How long it plays before the first phrase; 0 is as long as it likes.</param>
    public Clip Music(string phrases, float introduction = 0) =>
        string.Create(CultureInfo.InvariantCulture, $"band@{Name}{(introduction > 0 ? $"/{introduction:0.###}" : "")}:{phrases}");

    /// <summary>The phrase that a line of a song takes. The last one always comes home.</summary>
    public char PhraseOf(int line, int lines) => line == lines - 1 ? form[^1] : form[line % form.Length];

    internal Phrase this[char phrase] => phrases.TryGetValue(phrase, out var found) ? found : phrases['a'];

    internal IEnumerable<char> Phrases => phrases.Keys;

    /// <summary>When a place sounds, counted from the phrase's beginning.</summary>
    internal float Time(int place) => (place + (place % placesABeat != 0 ? swing * placesABeat : 0)) * Step;

    /// <summary>Hertz of a written key.</summary>
    internal float Pitch(int key) => 440 * MathF.Pow(2, (key + Shift - 69) / 12f);

    /// <summary>How heavy a place is in its bar: words' stressed syllables look for the heavy ones.</summary>
    internal float Weight(int place) => Weights[(place % PlacesABar + PlacesABar) % PlacesABar];

    float[] Weights => Metre switch { "4/4" => [3, 0, 1.5f, 0, 2.5f, 0, 1.5f, 0], "3/4" => [3, 0, 1, 0, 1, 0], _ => [3, 0, .5f, 2.5f, 0, .5f] };

    Phrase Read(string text)
    {
        var (notes, chords, place) = (new List<Note>(), new List<Chord>(), 0);
        foreach (var sign in text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Append("|"))
        {
            if (sign == "|")
            {
                if (place % PlacesABar != 0) throw new FormatException($"{Name}: the bar before place {place} isn't full in \"{text}\".");
            }
            else if (ChordSign().Match(sign) is { Success: true } chord)
                chords.Add(new(place, KeyOf(chord.Groups["root"].Value + "4") % 12, chord.Groups["minor"].Success, chord.Groups["seventh"].Success));
            else if (NoteSign().Match(sign) is { Success: true } note)
            {
                var beats = note.Groups["beats"] is { Success: true } given ? float.Parse(given.Value, CultureInfo.InvariantCulture) : 1;
                notes.Add(new(place, (int)MathF.Round(beats * placesABeat), note.Groups["key"].Success ? KeyOf(note.Groups["key"].Value) : null));
                place = notes[^1].End;
            }
            else throw new FormatException($"{Name}: \"{sign}\" is neither a note nor a chord.");
        }
        return new([.. notes], [.. chords]);
    }

    static int KeyOf(string note) => (int)MathF.Round(12 * MathF.Log2(Tune.Pitch(note) / 440)) + 69;

    [GeneratedRegex(@"^\[(?<root>[A-G][#b]?)(?<minor>m)?(?<seventh>7)?\]$")]
    private static partial Regex ChordSign();

    [GeneratedRegex(@"^(-|(?<key>[A-G][#b]?[1-7]))(:(?<beats>\d?\.?\d))?$")]
    private static partial Regex NoteSign();
}
