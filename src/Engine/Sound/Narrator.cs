using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Wasmtime;
using static System.FormattableString;

namespace Kestova.Engine;

/// <summary>Speaks English: flite runs inside the process, shut off from everything but one empty folder a sentence.</summary>
sealed class Narrator(string program, DiskCache? cache, Action<string> log)
{
    /// <param name="Bright">Strength of the treble.</param>
    /// <param name="Size">Above 1 a smaller speaker: pitch and timbre go up together, as with children.</param>
    /// <param name="Pitch">How much higher than usual the speaker talks, which leaves the timbre alone; "rms" takes no notice.</param>
    /// <param name="Tempo">How much the words are drawn out, for small listeners who learn the language.</param>
    sealed record Voice(string Name, float Bright, float Size = 1, float Pitch = 1, float Tempo = 1.25f);

    // Small speakers are made of men's voices and high pitch rather than of much size, which blurs their words.
    static readonly Dictionary<string, Voice> voices = new()
    {
        ["mum"] = new("slt", 1.5f),
        ["dad"] = new("rms", .6f),
        ["pip"] = new("awb", 1.1f, 1.2f, 1.65f, 1.2f),
        ["fox"] = new("awb", 1.1f, 1.13f, 1.3f, 1.2f),
        ["bear"] = new("rms", .6f, .94f, 1, 1.3f),
        ["panda"] = new("rms", .7f, 1.06f, 1, 1.3f),
        ["rabbit"] = new("slt", 1.3f, .95f, 1.7f),
        ["mouse"] = new("slt", 1.3f, 1, 1.85f, 1.2f),
        ["owl"] = new("slt", 1.4f, .93f, 1.15f, 1.3f),
        ["snail"] = new("slt", 1.3f, .97f, 1.3f, 1.45f),
        ["zarir"] = new("awb", 1.1f, 1.06f, 1.05f, 1.15f),
        ["mei"] = new("slt", 1.3f, .99f, 1.5f),
        ["jun"] = new("rms", .8f, 1.15f, 1, 1.2f),
        ["grandma"] = new("slt", 1.4f, .92f, .88f, 1.35f),
        ["grandpa"] = new("awb", 1.1f, .95f, .85f, 1.3f),
        ["robot"] = new("kal16", 1),
    };

    /// <summary>Everybody who has a voice. Men who have none speak like Dad, and all others like Mum.</summary>
    public static IReadOnlyCollection<string> Speakers => voices.Keys;

    static Voice Of(string who) => voices.GetValueOrDefault(who)
        ?? voices[who.Contains('♂') || !who.Contains('♀') && "👨👴🤴🎅🧔👮👷💂🕵🤵👲🧛".EnumerateRunes().Any(man => who.StartsWith($"{man}", StringComparison.Ordinal)) ? "dad" : "mum"];

    sealed record Flite(Wasmtime.Engine Engine, Module Module);

    // A part's lines are spoken all at once. Then nobody needs it for minutes, and its 20 MB may go.
    readonly WeakReference<Flite?> flite = new(null);
    readonly Lock gate = new();

    // Too dear to be made twice.
    Flite? compiledHere;
    bool isMute;

    /// <summary>The text as a WAV file, null when it can't be spoken.</summary>
    public byte[]? Speak(string character, string text)
    {
        var voice = Of(character);
        return Keep($"spoken 2 {voice} {text}", text, flite => Join([.. SpokenText.Pieces(text).Select(piece => Polish(Run(flite, voice, piece), voice))]));
    }

    /// <summary>One word on one note, in so many seconds.</summary>
    public byte[]? Sing(string character, string word, float pitch, float seconds)
    {
        var voice = Of(character);
        // The other men's voices know only one tone.
        if (voice.Name is not ("slt" or "awb")) voice = voice with { Name = "awb" };
        var usual = (voice.Name == "slt" ? 170 : 130) * voice.Pitch * voice.Size;
        var tone = pitch * MathF.Pow(2, MathF.Round(MathF.Log2(usual / 330))) / voice.Size;
        voice = voice with { Tempo = 1 };
        return Keep(Invariant($"sung 1 {voice} {word} {tone:0} {seconds:0.00}"), word, flite =>
        {
            var note = SpokenText.Pieces(word).Single();
            string[] how = [Invariant($"int_f0_target_mean={tone}"), "int_f0_target_stddev=4"];
            byte[] At(float tempo) => Polish(Run(flite, voice with { Tempo = tempo }, note, how), voice);
            var spoken = SoundFile.Measure(At(1)) ?? seconds;
            return At(Math.Clamp(seconds / spoken, .6f, 2.5f));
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

    static byte[] Run(Flite flite, Voice voice, (string Text, bool IsSound) piece, params string[] how)
    {
        var name = $"{Interlocked.Increment(ref made)}.wav";
        var file = Path.Combine(workshop.Value, name);
        try
        {
            using var linker = new Linker(flite.Engine);
            using var store = new Store(flite.Engine);
            linker.DefineWasi();
            if (how.Length == 0) how = [Invariant($"f0_shift={voice.Pitch}")];
            store.SetWasiConfiguration(new WasiConfiguration()
                .WithArgs(["flite", "-voice", voice.Name, .. how.Prepend(Invariant($"duration_stretch={voice.Tempo * voice.Size}")).SelectMany(h => new[] { "--setf", h }), piece.IsSound ? "-p" : "-t", piece.Text, "/out/" + name])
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

    /// <summary>Trims the silence, brings every voice to one loudness, and sets the speaker's size by the rate.</summary>
    /// <remarks>Another number belongs into the keys above when this changes.</remarks>
    static byte[] Polish(byte[] wav, Voice voice)
    {
        const float loudness = 0.17f, quiet = 0.01f, peak = 0.7f;
        var rate = BitConverter.ToInt32(wav, 24);
        var samples = MemoryMarshal.Cast<byte, short>(wav.AsSpan(44)).ToArray().Select(sample => sample / 32768f).ToArray();
        float hum = 0, low = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var sample = samples[i] - (hum += (samples[i] - hum) * 0.025f); // nothing below 60 Hz
            low += (sample - low) * 0.45f; // treble is what lies above 1500 Hz
            samples[i] = low + (sample - low) * voice.Bright;
        }
        var heard = samples.Where(sample => Math.Abs(sample) > quiet).ToArray();
        if (heard.Length == 0)
            return SoundFile.WriteWav(samples, rate);

        var first = Math.Max(0, Array.FindIndex(samples, sample => Math.Abs(sample) > quiet) - rate / 50);
        // The breath after a sentence stays, since the next one often follows at once.
        var end = Math.Min(samples.Length, Array.FindLastIndex(samples, sample => Math.Abs(sample) > quiet) + rate / 7);
        var gain = loudness / MathF.Sqrt(heard.Average(sample => sample * sample));
        samples = samples[first..end];
        var fade = rate / 100;
        for (var i = 0; i < samples.Length; i++)
        {
            var edge = Math.Min(1f, Math.Min(i, samples.Length - 1 - i) / (float)fade);
            samples[i] = peak * MathF.Tanh(samples[i] * gain / peak) * edge;
        }
        return SoundFile.WriteWav(samples, (int)(rate * voice.Size));
    }
}
