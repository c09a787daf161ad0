namespace Kestova.Engine;

/// <summary>One speaker: a voice of flite's, and what makes it somebody's own.</summary>
/// <param name="Name">Flite's name for it.</param>
/// <param name="Size">Above 1 a smaller speaker: tone and timbre go up together. Words are clearest around 1.06 with a man's voice ("rms"), around .94 with a woman's ("slt").</param>
/// <param name="Pitch">How many times higher than flite's voice the speaker talks, which leaves the timbre alone.</param>
/// <param name="Melody">Above 1 the tone moves in wider steps, below in smaller ones.</param>
/// <param name="Tempo">Above 1 a slower speaker than Dad. The women's voice ("slt") is quicker by itself.</param>
/// <param name="Bright">Strength of the treble.</param>
/// <param name="Colour">The throat's own sound: what lies around so many hertz is louder …</param>
/// <param name="Lift">… by so many decibels.</param>
/// <param name="Tremor">How much an old voice shakes.</param>
/// <param name="Loud">Loudness beside that of the others.</param>
sealed record Voice(string Name, float Size, float Pitch, float Melody, float Tempo, float Bright, float Colour = 0, float Lift = 0, float Tremor = 0, float Loud = 1)
{
    static readonly Dictionary<string, Voice> all = new()
    {
        ["mum"] = new("slt", .94f, 1.2f, 1.1f, 1.15f, 1),
        ["dad"] = new("rms", 1, 1, 1, 1, .6f, Loud: 1.05f),
        ["pip"] = new("rms", 1.08f, 2.3f, 1.3f, .95f, 1.4f, 1100, 4, Loud: .95f),
        ["fox"] = new("rms", 1.07f, 2f, 1.4f, .95f, 1, 900, 4),
        ["bear"] = new("rms", 1.04f, .78f, .9f, 1.1f, .6f, 1000, 4, Loud: 1.1f),
        ["panda"] = new("rms", 1.06f, 1.2f, .9f, 1.05f, .5f, 900, 3, Loud: 1.07f),
        ["rabbit"] = new("rms", 1.08f, 2.5f, 1.1f, .97f, 1, 1600, 4, Loud: .95f),
        ["mouse"] = new("rms", 1.07f, 2.7f, 1, .97f, 1.8f, 1200, 4, Loud: .92f),
        ["owl"] = new("slt", .93f, .94f, 1.3f, 1.2f, 1.1f, 700, 4, Loud: 1.05f),
        ["snail"] = new("rms", 1.06f, 1.8f, .8f, 1.17f, .7f, 700, 4),
        ["zarir"] = new("rms", 1.05f, 1.32f, 1.4f, .95f, 1.4f, 1200, 6),
        ["mei"] = new("slt", .94f, 1.47f, 1.15f, 1.12f, 1, 900, 3, Loud: .98f),
        ["jun"] = new("rms", 1.06f, 1.9f, 1.1f, .97f, .8f, 1000, 4),
        ["grandma"] = new("slt", .93f, 1.06f, 1.1f, 1.22f, .8f, 700, 3, .08f),
        ["grandpa"] = new("rms", 1.04f, .92f, 1.1f, 1.07f, 1, 1000, 5, .1f, 1.05f),
        // Amina, and all cats.
        ["👧🏿"] = new("slt", .95f, 1.65f, 1.3f, 1.12f, 1.2f, 1200, 4, Loud: .97f),
        ["🐱"] = new("slt", .95f, 1.85f, 1.5f, 1.15f, .9f, 1500, 4, Loud: .96f),
        ["robot"] = new("kal16", 1, 1, 1, 1.2f, 1, Loud: 1.1f),
    };

    // Guests who come often borrow a voice, always the same.
    static readonly Dictionary<string, string> borrowed = new() { ["teddy"] = "bear", ["🐮"] = "bear", ["🐵"] = "rabbit", ["duck"] = "snail", ["🐈"] = "🐱" };

    /// <summary>Everybody who has a voice. Men who have none speak like Dad, and all others like Mum.</summary>
    public static IReadOnlyCollection<string> Speakers => all.Keys;

    public static Voice Of(string who) => all.GetValueOrDefault(borrowed.GetValueOrDefault(who, who))
        ?? all[who.Contains('♂') || !who.Contains('♀') && "👨👴🤴🎅🧔👮👷💂🕵🤵👲🧛".EnumerateRunes().Any(man => who.StartsWith($"{man}", StringComparison.Ordinal)) ? "dad" : "mum"];

    /// <summary>Men sing an octave lower than women and children.</summary>
    public bool IsLow => Name != "slt" && Pitch < 1.5f;

    /// <summary>Makes flite's voice the speaker's own.</summary>
    /// <param name="spoken">The sounds as flite has spoken them …</param>
    /// <param name="heard">… and when each of them is to be heard.</param>
    public float[] Speak(float[] samples, int rate, IReadOnlyList<Phone> spoken, IReadOnlyList<Phone> heard)
    {
        var moments = new Moments();
        moments.Add(0, 0);
        foreach (var (said, sound) in spoken.Zip(heard)) moments.Add(sound.End, said.End);
        samples = Tone.Change(samples, rate, (_, tone, middle) => middle * Pitch * MathF.Pow(tone / middle, Melody), moments.Seconds, moments.Source);
        samples = Hiss.Balance(Tint(Resize(samples, rate), rate), rate, [.. heard.Select(sound => sound with { End = sound.End / Size })]);
        return Level(Trim(samples, rate), rate);
    }

    public float[] Sing(float[] samples, int rate, Score score)
    {
        samples = Tone.Change(samples, rate, (second, _, _) => score.Pitch(second / Size) / Size, score.Seconds * Size, second => score.Moments.Source(second / Size) * Size);
        return Level(Tint(Resize(samples, rate), rate), rate);
    }

    // Before the limiter, or peaks would grow again.
    float[] Resize(float[] samples, int rate) => Wave.Resample(samples, 1, (int)(rate * Size), rate);

    float[] Tint(float[] samples, int rate)
    {
        float hum = 0, low = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var sample = samples[i] - (hum += (samples[i] - hum) * .025f); // nothing below 60 Hz
            low += (sample - low) * .45f; // treble is what lies above 1500 Hz
            samples[i] = (low + (sample - low) * Bright) * (1 + Tremor * MathF.Sin(2 * MathF.PI * 5 * i / rate));
        }
        if (Lift == 0) return samples;
        var throat = Filter.Peak(Colour, Lift, rate);
        for (var i = 0; i < samples.Length; i++) samples[i] = throat.Next(samples[i]);
        return samples;
    }

    const float Quiet = .01f;

    // The breath after a sentence stays, since the next one often follows at once.
    static float[] Trim(float[] samples, int rate)
    {
        var (first, last) = (Array.FindIndex(samples, sample => Math.Abs(sample) > Quiet), Array.FindLastIndex(samples, sample => Math.Abs(sample) > Quiet));
        return first < 0 ? samples : samples[Math.Max(0, first - rate / 50)..Math.Min(samples.Length, last + rate / 7)];
    }

    // All speakers are equally loud, and no clip begins or ends with a click.
    float[] Level(float[] samples, int rate)
    {
        const float loudness = .17f, peak = .7f;
        var heard = samples.Where(sample => Math.Abs(sample) > Quiet).ToArray();
        if (heard.Length == 0) return samples;
        var gain = loudness * Loud / MathF.Sqrt(heard.Average(sample => sample * sample));
        for (var i = 0; i < samples.Length; i++)
            samples[i] = peak * MathF.Tanh(samples[i] * gain / peak) * Math.Min(1, Math.Min(i, samples.Length - 1 - i) * 100f / rate);
        return samples;
    }
}
