using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Wasmtime;

namespace Kestova.Engine;

/// <summary>Speaks English: flite runs inside the process, shut off from everything but one empty folder a sentence.</summary>
sealed class Narrator(string program, DiskCache? cache, Action<string> log)
{
    /// <param name="Bright">Strength of the treble: the woman's voice is a little dull, the man's hisses.</param>
    /// <param name="Size">Above 1 a smaller speaker: pitch and timbre go up together, as with children.</param>
    /// <param name="Tempo">How much the words are drawn out, for small listeners who learn the language.</param>
    sealed record Voice(string Name, float Bright, float Size = 1, float Tempo = 1.25f);

    static readonly Dictionary<string, Voice> voices = new()
    {
        ["mom"] = new("slt", 1.7f),
        ["dad"] = new("rms", 0.5f),
        ["grandpa"] = new("awb", 1.2f, 0.94f, 1.3f),
        ["child"] = new("slt", 1.5f, 1.22f),
        ["girl"] = new("slt", 1.4f, 1.32f),
        ["boy"] = new("slt", 1.5f, 1.14f),
        ["mouse"] = new("slt", 1.3f, 1.5f, 1.15f),
        ["bear"] = new("rms", 0.5f, 0.82f),
        ["robot"] = new("kal16", 1),
        ["slt"] = new("slt", 1.7f),
        ["rms"] = new("rms", 0.5f),
        ["awb"] = new("awb", 1.2f),
        ["kal"] = new("kal16", 1),
    };

    readonly Lazy<(Wasmtime.Engine Engine, Module Module)?> flite = new(() => Start(program, cache, log));

    /// <summary>The text as a WAV file, null when it can't be spoken.</summary>
    public byte[]? Speak(string character, string text)
    {
        var voice = voices.GetValueOrDefault(character) ?? voices["mom"];
        var key = $"spoken 1 {voice} {text}"; // another number when Polish changes
        if (cache?.Read(key) is { } kept)
            return kept;
        if (flite.Value is not var (engine, module))
            return null;
        try
        {
            var spoken = Polish(Run(engine, module, voice, text), voice);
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

    static (Wasmtime.Engine, Module)? Start(string program, DiskCache? cache, Action<string> log)
    {
        try
        {
            return Compile(program, cache);
        }
        catch (Exception error)
        {
            // A damaged file, or a computer that Wasmtime has no library for.
            log($"The voices can't start, so narration is silent: {error.Message}");
            return null;
        }
    }

    /// <summary>Compiling takes a quarter second, so the result is kept.</summary>
    static (Wasmtime.Engine, Module) Compile(string program, DiskCache? cache)
    {
        var engine = new Wasmtime.Engine();
        var file = new FileInfo(program);
        var key = $"compiled {typeof(Module).Assembly.GetName().Version} {file.Length} {file.LastWriteTimeUtc:O}";
        if (cache?.Read(key) is { } compiled)
        {
            try
            {
                return (engine, Module.Deserialize(engine, "flite", compiled));
            }
            catch (WasmtimeException)
            {
                // Compiled for another processor.
            }
        }
        var module = Module.FromFile(engine, program);
        cache?.Write(key, module.Serialize());
        return (engine, module);
    }

    static byte[] Run(Wasmtime.Engine engine, Module module, Voice voice, string text)
    {
        var folder = Directory.CreateTempSubdirectory("kestova-voice-");
        try
        {
            using var linker = new Linker(engine);
            using var store = new Store(engine);
            linker.DefineWasi();
            store.SetWasiConfiguration(new WasiConfiguration()
                .WithArgs("flite", "-voice", voice.Name, "--setf", FormattableString.Invariant($"duration_stretch={voice.Tempo * voice.Size}"), "-t", text, "/out/a.wav")
                .WithPreopenedDirectory(folder.FullName, "/out", true));
            linker.Instantiate(store, module).GetFunction("_start")!.Invoke();
            return File.ReadAllBytes(Path.Combine(folder.FullName, "a.wav"));
        }
        finally
        {
            folder.Delete(true);
        }
    }

    /// <summary>Trims the silence, brings every voice to one loudness, and sets the speaker's size by the rate.</summary>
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
