using System.Globalization;
using System.Runtime.InteropServices;
using Wasmtime;
using static System.FormattableString;

namespace Kestova.Engine;

/// <summary>Speaks English: flite runs inside the process, shut off from everything but one empty folder a sentence.</summary>
/// <param name="kept">The file that keeps the compiled voices where the build left none.</param>
sealed class Narrator(string program, DiskCache? cache, Action<string> log, string? kept = null)
{
    sealed record Flite(Wasmtime.Engine Engine, Module Module);

    // A part's lines are spoken all at once. Then nobody needs it for minutes, and its 20 MB may go.
    readonly WeakReference<Flite?> flite = new(null);
    readonly Lock gate = new();

    // Too dear to be made twice.
    Flite? compiledHere;
    bool isMute;

    /// <summary>Seconds before and after a new word that comes alone, besides a breath.</summary>
    public const float Rest = .3f;

    // Another number belongs into a key whenever the same words begin to sound different.
    /// <summary>The text as a WAV file, null when it can't be spoken.</summary>
    /// <param name="pace">Words a minute.</param>
    public byte[]? Speak(string character, string text, int pace)
    {
        var voice = Voice.Of(character);
        return Keep($"spoken 6 {voice} {pace} {text}", text, flite =>
        {
            var samples = new List<float>();
            foreach (var part in SpokenText.Parts(text))
            {
                if (samples.Count > 0) samples.AddRange(new float[(int)(Rest * Rate)]);
                foreach (var piece in SpokenText.Pieces(part)) samples.AddRange(Speak(flite, voice, piece.IsSound ? piece : (Phrasing.Grouped(piece.Text, pace), false), pace));
            }
            return SoundFile.WriteWav([.. samples], Rate);
        });
    }

    static float[] Speak(Flite flite, Voice voice, (string Text, bool IsSound) piece, int pace)
    {
        // Its words are clearest a little quicker than it speaks by itself: what makes a line slow is added later.
        const float own = 198, clear = .95f;
        // A word that stands alone is new, and is said more slowly.
        if (piece.Text.Count(letter => letter == ' ') < 2) pace = pace * 3 / 4;
        var (samples, phones) = Run(flite, voice with { Tempo = clear }, piece);
        return voice.Speak(samples, Rate, phones, Delivery.Of(phones, piece.Text, voice.Tempo / clear * own / pace));
    }

    /// <summary>A word or a whole line, each syllable on its note. Low voices sing an octave lower.</summary>
    /// <param name="seconds">The clip's length. The last sound ends there.</param>
    public byte[]? Sing(string character, string text, IReadOnlyList<SungNote> notes, float seconds)
    {
        var voice = Voice.Of(character);
        if (voice.IsLow) notes = [.. notes.Select(note => note with { Pitch = note.Pitch / 2 })];
        return Keep(Invariant($"sung 3 {voice} {text} {seconds:0.000} {string.Join(' ', notes.Select(n => Invariant($"{n.At:0.000}:{n.Pitch:0.0}")))}"), text, flite =>
        {
            // Spoken slowly where there is time, but never dragged.
            var tempo = Math.Clamp((seconds - notes[0].At) / notes.Count / .3f, 1, 2);
            var (samples, phones) = Run(flite, voice with { Tempo = tempo }, text);
            return SoundFile.WriteWav(voice.Sing(samples, Rate, new([.. phones.Select(p => p with { End = p.End / voice.Size })], notes, seconds)), Rate);
        });
    }

    /// <summary>A word alone, in its own rhythm: the clearest way to sing it. Its first vowel begins at <see cref="Melody.Overlap"/>.</summary>
    /// <param name="pitches">A note for each syllable.</param>
    /// <param name="seconds">From its first vowel to its end, as far as it can be hurried and drawn out.</param>
    /// <param name="isLast">There is time after it, so it may be held.</param>
    public byte[]? Sing(string character, string word, float[] pitches, float seconds, bool isLast)
    {
        var voice = Voice.Of(character);
        var octave = voice.IsLow ? .5f : 1;
        return Keep(Invariant($"word 4 {voice} {word} {seconds:0.00} {isLast} {string.Join(' ', pitches.Select(p => Invariant($"{p:0.0}")))}"), word, flite =>
        {
            var usual = Spoken(1);
            if (usual.Vowels.Length == 0) return SoundFile.WriteWav([], Rate);
            // Words that are dragged aren't understood.
            var (samples, phones, vowels, end) = Spoken(Math.Clamp(seconds / (usual.End - usual.Vowels[0]), .7f, isLast ? 1.2f : .95f));
            var late = Melody.Overlap - vowels[0];
            var notes = vowels.Select((at, i) => new SungNote(at + late, pitches[Math.Min(i, pitches.Length - 1)] * octave));
            return SoundFile.WriteWav(voice.Sing(samples, Rate, new(phones, [.. notes], end + late)), Rate);

            (float[] Samples, Phone[] Phones, float[] Vowels, float End) Spoken(float tempo)
            {
                var (samples, phones) = Run(flite, voice with { Tempo = tempo }, SpokenText.Pieces(word).Single());
                phones = [.. phones.Select(p => p with { End = p.End / voice.Size })];
                return (samples, phones, [.. Enumerable.Range(1, phones.Length - 1).Where(i => phones[i].IsVowel).Select(i => phones[i - 1].End)], phones.Last(p => p.Sound != "pau").End);
            }
        });
    }

    /// <summary>The sounds of a text, "pau" where it rests; each vowel is a syllable. Empty without voices.</summary>
    public IReadOnlyList<Phone> Phones(string text) => Start() is { } flite ? Run(flite, Voice.Of("dad") with { Tempo = .1f }, text).Phones : [];

    // It is spoken once and kept.
    byte[]? Keep(string key, string text, Func<Flite, byte[]> speak)
    {
        if (cache?.Read(key) is { } kept)
            return kept;
        if (Start() is not { } flite)
            return null;
        try
        {
            var spoken = speak(flite);
            cache?.Write(key, spoken);
            return spoken;
        }
        catch (Exception error)
        {
            // Whatever went wrong in there, the lesson goes on.
            log($"Can't speak \"{text}\": {error.Message}");
            return null;
        }
    }

    Flite? Start()
    {
        lock (gate)
        {
            if (isMute) return null;
            if (flite.TryGetTarget(out var running)) return running;
            try
            {
                var engine = new Wasmtime.Engine();
                var started = (ReadCompiled(engine, besideProgram) ?? ReadCompiled(engine, kept)) is { } module ? new Flite(engine, module) : compiledHere = new(engine, CompileHere(engine));
                flite.SetTarget(started);
                return started;
            }
            catch (Exception error)
            {
                // A damaged file, or a computer that Wasmtime has no library for.
                log($"The voices can't start, so narration is silent: {error.Message}");
                isMute = true;
                return null;
            }
        }
    }

    static readonly string besideProgram = Path.Combine(AppContext.BaseDirectory, "flite.compiled");

    /// <summary>Leaves the voices beside the program, ready to run: compiling them takes a second, and memory that never comes back.</summary>
    public static void Compile(string program)
    {
        using var engine = new Wasmtime.Engine();
        using var module = Module.FromFile(engine, program);
        File.WriteAllBytes(besideProgram, module.Serialize());
    }

    Module CompileHere(Wasmtime.Engine engine)
    {
        var module = Module.FromFile(engine, program);
        try
        {
            if (kept is not null) AtomicFile.Write(kept, module.Serialize());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Then the next start compiles them, too.
        }
        return module;
    }

    static Module? ReadCompiled(Wasmtime.Engine engine, string? file)
    {
        try
        {
            return File.Exists(file) ? Module.DeserializeFile(engine, "flite", file) : null;
        }
        catch (WasmtimeException)
        {
            // For another processor, or by another Wasmtime.
            return null;
        }
    }

    // Lines still being made when the program ends leave nothing behind.
    static readonly Lazy<string> workshop = new(() =>
    {
        var folder = Directory.CreateTempSubdirectory("kestova-voices-");
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            try
            {
                folder.Delete(true);
            }
            catch (IOException)
            {
                // A line is being written this very moment.
            }
        };
        return folder.FullName;
    });

    static int made;

    // What all voices are made with.
    const int Rate = 16000;

    static (float[] Samples, IReadOnlyList<Phone> Phones) Run(Flite flite, Voice voice, string text)
    {
        var (samples, phones) = (new List<float>(), new List<Phone>());
        foreach (var piece in SpokenText.Pieces(text))
        {
            var (more, sounds) = Run(flite, voice, piece);
            phones.AddRange(sounds.Select(sound => sound with { End = sound.End + (float)samples.Count / Rate }));
            samples.AddRange(more);
        }
        return ([.. samples], phones);
    }

    static (float[] Samples, Phone[] Phones) Run(Flite flite, Voice voice, (string Text, bool IsSound) piece)
    {
        var name = $"{Interlocked.Increment(ref made)}";
        var (sound, phones) = (Path.Combine(workshop.Value, name + ".wav"), Path.Combine(workshop.Value, name + ".txt"));
        try
        {
            // Both files stay open until the store is closed, and Windows reads none that is open for writing.
            using (var linker = new Linker(flite.Engine))
            using (var store = new Store(flite.Engine))
            {
                linker.DefineWasi();
                store.SetWasiConfiguration(new WasiConfiguration()
                    .WithArgs("flite", "-voice", voice.Name, "--setf", Invariant($"duration_stretch={voice.Tempo * voice.Size}"), "-psdur", piece.IsSound ? "-p" : "-t", piece.Text, $"/out/{name}.wav")
                    .WithStandardOutput(phones)
                    .WithPreopenedDirectory(workshop.Value, "/out", true));
                linker.Instantiate(store, flite.Module).GetFunction("_start")!.Invoke();
            }
            return ([.. MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(sound).AsSpan(44)).ToArray().Select(sample => sample / 32768f)],
                [.. File.ReadAllText(phones).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(p => p.Split(':')).Select(p => new Phone(p[0], float.Parse(p[1], CultureInfo.InvariantCulture)))]);
        }
        finally
        {
            File.Delete(sound);
            File.Delete(phones);
        }
    }
}
