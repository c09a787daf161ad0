using System.Diagnostics.CodeAnalysis;

namespace Kestova.Engine;

/// <summary>
/// A sound named by what it is: "say:This is an apple.", "say@dad:Hello!", "say@dad_105:Hello!" (at 105 words a minute), "say:Look! |kite| I have a kite!" (with a new word, first alone), "sing@pip/picnic/a:Hello, hello!" (to a phrase of a tune), "band@picnic:abad" (what is played to it), "fx:right", "tune:C4 E4 G4",
/// a file in one of the sound folders ("songs/abc.ogg"), or an address whose bytes came through <see cref="Decode"/>.
/// </summary>
public sealed class Clip
{
    readonly Func<Wave> load;
    readonly Func<float?>? measure;
    readonly Shelf? shelf;
    volatile Lazy<Wave> wave;
    float length = -1;

    /// <param name="measure">Finds the length without loading, where that is quicker.</param>
    /// <param name="shelf">Counts the loaded samples and drops those that can be loaded again.</param>
    internal Clip(string name, Func<Wave> load, Func<float?>? measure = null, Shelf? shelf = null)
    {
        (Name, this.load, this.measure, this.shelf) = (name, load, measure, shelf);
        wave = new(load);
    }

    public string Name { get; }

    /// <summary>Who speaks it: "fox" for "say@fox:Hello!". Null when nobody is named.</summary>
    public string? Voice => Style?.Split('/', ' ', '_')[0];

    /// <summary>Somebody speaks or sings.</summary>
    public bool HasWords => Kind is "say" or "sing";

    /// <summary>A bell, a splash, some notes: what must not cover words.</summary>
    internal bool IsEffect => Kind is "fx" or "tune";

    string Kind => Name.Split(':', 2) is [var kind, _] ? kind.Split('@')[0] : "";

    /// <summary>How somebody says it who can be seen: "happy" for "say@fox happy:Hello!". It sounds the same.</summary>
    public string Manner => Style?.Split(' ', 2) is [_, var manner] ? manner : "";

    string? Style => Name.Split(':', 2) is [var kind, _] && kind.Split('@', 2) is [_, var style] ? style : null;

    /// <summary>How loud it is around that second, 0 to about 1. What isn't loaded yet flutters as a voice does.</summary>
    public float LoudnessAt(float second)
    {
        if (!wave.IsValueCreated || wave.Value.Samples.Length == 0) return .5f + .5f * MathF.Sin(second * 21);
        var samples = wave.Value.Samples;
        var each = (int)(samples.Length / wave.Value.Seconds);
        var from = Math.Clamp((int)(second * each) - each / 40, 0, samples.Length);
        var to = Math.Min(samples.Length, from + each / 20);
        var sum = 0f;
        for (var i = from; i < to; i += 8) sum += Math.Abs(samples[i]);
        return to <= from ? 0 : Math.Min(1, sum / ((to - from) / 8 + 1) * 6);
    }

    /// <summary>Seconds, known at once: waits until the voice has spoken. What can't be loaded counts as silence.</summary>
    public float Length => length >= 0 ? length : length = measure?.Invoke() ?? Load().Seconds;

    /// <summary>An empty name is no clip, like null.</summary>
    [return: NotNullIfNotNull(nameof(name))]
    public static implicit operator Clip?(string? name) => string.IsNullOrEmpty(name) ? null! : Sounds.Current[name];

    /// <summary>A recording or a made sound: one channel, <paramref name="rate"/> samples a second.</summary>
    public static Clip FromSamples(string name, float[] samples, int rate)
    {
        var wave = Wave.From(samples, 1, rate);
        var clip = new Clip(name, () => wave);
        clip.Load();
        return clip;
    }

    /// <summary>The sound in a downloaded WAV, Ogg or MP3 file, also found by its name from now on. Null when it can't be read.</summary>
    public static Clip? Decode(string name, byte[] bytes) => Sounds.Current.Add(name, bytes);

    /// <summary>A copy of the samples in one channel, to compare speech or to draw.</summary>
    public float[] ToSamples(int rate = Wave.Rate) => Load().ToMono(rate);

    /// <summary>The sound as a WAV file of 16 bits, one channel.</summary>
    public byte[] ToWav(int rate = Wave.Rate) => SoundFile.WriteWav(ToSamples(rate), rate);

    /// <summary>Words sung to what this "tune:…" plays from a second on. They begin <see cref="Melody.Overlap"/> seconds after their clip, since consonants come before a beat.</summary>
    public Clip Sung(string singer, string words, float from, float seconds) => $"sing@{singer}:{Tune.Part(Name[(Name.IndexOf(':') + 1)..], from, seconds)}|{words}";

    internal bool IsLoaded => wave.IsValueCreated;

    /// <summary>Whoever asks first does the work; others who ask meanwhile wait for it.</summary>
    internal Wave Load()
    {
        var loaded = wave.Value;
        shelf?.Use(this, loaded);
        return loaded;
    }

    internal void Unload() => wave = new(load);

    internal void Renew()
    {
        length = -1;
        Unload();
    }

    public override string ToString() => Name;
}
