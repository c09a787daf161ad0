using System.Runtime.InteropServices;
using Wasmtime;
using static System.FormattableString;

namespace Kestova.Engine;

/// <summary>Speaks English: flite runs inside the process, shut off from everything but one empty folder a sentence.</summary>
sealed class Narrator(string program, DiskCache? cache, Action<string> log)
{
    sealed record Flite(Wasmtime.Engine Engine, Module Module);

    // A part's lines are spoken all at once. Then nobody needs it for minutes, and its 20 MB may go.
    readonly WeakReference<Flite?> flite = new(null);
    readonly Lock gate = new();

    // Too dear to be made twice.
    Flite? compiledHere;
    bool isMute;

    // Other numbers belong into the keys whenever the same words begin to sound different.
    /// <summary>The text as a WAV file, null when it can't be spoken.</summary>
    public byte[]? Speak(string character, string text)
    {
        var voice = Voice.Of(character);
        return Keep($"spoken 3 {voice} {text}", text, flite => Join([.. SpokenText.Pieces(text).Select(piece => voice.Shape(Run(flite, voice, piece)))]));
    }

    /// <summary>One word on one note, in so many seconds. Low voices sing an octave lower.</summary>
    public byte[]? Sing(string character, string word, float pitch, float seconds)
    {
        var voice = Voice.Of(character);
        // Neighbouring words overlap a little.
        voice = voice with { Loud = voice.Loud * .9f };
        if (voice.Usual < 180) pitch /= 2;
        return Keep(Invariant($"sung 2 {voice} {word} {pitch:0} {seconds:0.00}"), word, flite =>
        {
            var spoken = Run(flite, voice with { Tempo = 1 }, SpokenText.Pieces(word).Single());
            var stretch = seconds / (SoundFile.Measure(voice.Shape(spoken, pitch)) ?? seconds);
            return voice.Shape(Run(flite, voice with { Tempo = Math.Clamp(stretch, .6f, 2.5f) }, SpokenText.Pieces(word).Single()), pitch);
        });
    }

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
                var started = ReadCompiled(engine) is { } module ? new Flite(engine, module) : compiledHere = new(engine, Module.FromFile(engine, program));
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

    static readonly string compiled = Path.Combine(AppContext.BaseDirectory, "flite.compiled");

    /// <summary>Leaves the voices beside the program, ready to run: compiling them takes a second, and memory that never comes back.</summary>
    public static void Compile(string program)
    {
        using var engine = new Wasmtime.Engine();
        using var module = Module.FromFile(engine, program);
        File.WriteAllBytes(compiled, module.Serialize());
    }

    static Module? ReadCompiled(Wasmtime.Engine engine)
    {
        try
        {
            return File.Exists(compiled) ? Module.DeserializeFile(engine, "flite", compiled) : null;
        }
        catch (WasmtimeException)
        {
            // For another processor.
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

    static byte[] Run(Flite flite, Voice voice, (string Text, bool IsSound) piece)
    {
        var name = $"{Interlocked.Increment(ref made)}.wav";
        var file = Path.Combine(workshop.Value, name);
        try
        {
            using var linker = new Linker(flite.Engine);
            using var store = new Store(flite.Engine);
            linker.DefineWasi();
            store.SetWasiConfiguration(new WasiConfiguration()
                .WithArgs(["flite", "-voice", voice.Name, "--setf", Invariant($"duration_stretch={voice.Tempo * voice.Size}"), piece.IsSound ? "-p" : "-t", piece.Text, "/out/" + name])
                .WithPreopenedDirectory(workshop.Value, "/out", true));
            linker.Instantiate(store, flite.Module).GetFunction("_start")!.Invoke();
            return File.ReadAllBytes(file);
        }
        finally
        {
            File.Delete(file);
        }
    }

    // One breath lies between the sound of a letter and what follows.
    static byte[] Join(IReadOnlyList<byte[]> pieces)
    {
        if (pieces.Count == 1) return pieces[0];
        var rate = BitConverter.ToInt32(pieces[0], 24);
        return SoundFile.WriteWav([.. pieces.SelectMany(wav => MemoryMarshal.Cast<byte, short>(wav.AsSpan(44)).ToArray()).Select(sample => sample / 32768f)], rate);
    }
}
