namespace Kestova.Engine;

/// <summary>What a note sounds like: overtones as (times the pitch, strength, seconds to fade), and how softly it starts. One that never fades is held as long as its note.</summary>
sealed record Timbre(float Attack, params (float Times, float Strength, float Fade)[] Overtones)
{
    const float Held = float.PositiveInfinity;

    public static readonly Timbre
        Xylophone = new(0.002f, (1, 1, 0.22f), (3, 0.25f, 0.08f), (6.2f, 0.08f, 0.03f)),
        Bell = new(0.002f, (1, 1, 0.3f), (2.76f, 0.3f, 0.14f), (5.4f, 0.12f, 0.06f)),
        Wood = new(0.002f, (1, 1, 0.04f), (2.7f, 0.2f, 0.015f)),
        Marimba = new(0.004f, (1, 1, 0.16f), (4, 0.12f, 0.04f)),
        Bass = new(0.008f, (1, 1, 0.3f), (2, 0.5f, 0.22f), (3, 0.25f, 0.12f)),
        Flute = new(0.05f, (1, 1, 0.3f), (2, 0.2f, 0.2f), (3, 0.06f, 0.15f)),
        Tuba = new(0.025f, (1, 1, 0.22f), (2, 0.7f, 0.18f), (3, 0.4f, 0.13f), (4, 0.18f, 0.09f)),
        Ukulele = new(0.002f, (1, 1, 0.3f), (2, 0.55f, 0.2f), (3, 0.28f, 0.13f), (4, 0.16f, 0.08f), (5, 0.08f, 0.05f)),
        Piano = new(0.003f, (1, 1, 0.4f), (2, 0.45f, 0.28f), (3, 0.22f, 0.18f), (4, 0.1f, 0.12f)),
        Harp = new(0.004f, (1, 1, 0.55f), (2, 0.3f, 0.35f), (3, 0.1f, 0.2f)),
        Glass = new(0.003f, (1, 1, 0.6f), (3, 0.14f, 0.25f), (4.2f, 0.1f, 0.15f)),
        Glockenspiel = new(0.001f, (1, 1, 0.6f), (2.76f, 0.3f, 0.22f), (5.4f, 0.1f, 0.08f)),
        Pipa = new(0.001f, (1, 1, 0.2f), (2, 0.7f, 0.15f), (3, 0.45f, 0.1f), (4, 0.3f, 0.07f), (5, 0.18f, 0.05f)),
        // Two reeds, nearly alike, beat against each other.
        Accordion = new(0.03f, (1, 1, Held), (1.005f, 0.8f, Held), (2, 0.55f, Held), (3, 0.4f, Held), (4, 0.2f, Held), (5, 0.12f, Held)),
        Pad = new(0.5f, (1, 1, Held), (1.004f, 0.8f, Held), (2, 0.25f, Held), (3, 0.08f, Held)),
        Woodblock = new(0.001f, (1, 1, 0.035f), (2.7f, 0.25f, 0.012f)),
        Triangle = new(0.001f, (1, 1, 0.5f), (1.47f, 0.5f, 0.35f));

    static readonly Dictionary<string, Timbre> named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["xylophone"] = Xylophone, ["bell"] = Bell, ["marimba"] = Marimba, ["bass"] = Bass, ["flute"] = Flute, ["tuba"] = Tuba, ["ukulele"] = Ukulele, ["piano"] = Piano, ["harp"] = Harp,
        ["glass"] = Glass, ["glockenspiel"] = Glockenspiel, ["pipa"] = Pipa, ["accordion"] = Accordion, ["pad"] = Pad,
    };

    public static Timbre? Named(string name) => named.GetValueOrDefault(name);

    public bool IsHeld => Overtones[0].Fade == Held;
}

/// <summary>A strip of sound to put notes, glides and noises on. All of it is reckoned, so it is the same every time.</summary>
sealed class Synth(float seconds)
{
    readonly float[] samples = new float[(int)(seconds * Wave.Rate)];
    readonly Random random = new(7);

    /// <summary>Notes that ring past the end come in again at the start, for loops without a seam.</summary>
    public bool Wraps { get; init; }

    /// <param name="ring">Makes it fade sooner than its timbre does.</param>
    public void Note(float at, float pitch, Timbre timbre, float volume = 1, float ring = 1)
    {
        foreach (var (times, strength, fade) in timbre.Overtones)
            if (pitch * times < 16000)
                Draw(at, fade * ring * 7, t => volume * strength * Math.Min(1, t / timbre.Attack) * MathF.Exp(-t / (fade * ring)) * MathF.Sin(MathF.Tau * pitch * times * t));
    }

    /// <summary>A note that lasts, as of an accordion, and then ends softly.</summary>
    public void Hold(float at, float seconds, float pitch, Timbre timbre, float volume = 1)
    {
        const float end = 0.06f;
        foreach (var (times, strength, _) in timbre.Overtones)
            Draw(at, seconds + end, t => volume * strength * Math.Min(1, Math.Min(t / timbre.Attack, (seconds + end - t) / end)) * MathF.Sin(MathF.Tau * pitch * times * t));
    }

    /// <summary>A tone that slides from one pitch to another and swells and dies on the way.</summary>
    public void Glide(float at, float seconds, float from, float to, float volume = 1)
    {
        var phase = 0f;
        Draw(at, seconds, t =>
        {
            phase += MathF.Tau * from * MathF.Pow(to / from, t / seconds) / Wave.Rate;
            return volume * Swell(t / seconds, 0.1f) * MathF.Sin(phase);
        });
    }

    /// <summary>Noise around a pitch that moves, like air or water. It is loudest at <paramref name="crest"/> of its time.</summary>
    public void Rush(float at, float seconds, float from, float to, float crest, float volume = 1)
    {
        float low = 0, band = 0;
        Draw(at, seconds, t =>
        {
            var tune = 2 * MathF.Sin(MathF.PI * from * MathF.Pow(to / from, t / seconds) / Wave.Rate);
            low += tune * band;
            band += tune * (random.NextSingle() * 2 - 1 - low - 0.7f * band);
            return volume * Swell(t / seconds, crest) * band;
        });
    }

    /// <summary>Up to 1 at the crest and down again, without an edge anywhere.</summary>
    static float Swell(float part, float crest)
    {
        var height = part < crest ? part / crest : (1 - part) / (1 - crest);
        return height * height * (3 - 2 * height);
    }

    void Draw(float at, float length, Func<float, float> wave)
    {
        var first = (int)(at * Wave.Rate);
        for (var i = 0; i < (int)(length * Wave.Rate) && (Wraps || first + i < samples.Length); i++)
            samples[(first + i) % samples.Length] += wave((float)i / Wave.Rate);
    }

    /// <summary>The whole strip, so loud that the mean of what sounds in this part of it is <paramref name="loudness"/>. A clap doesn't make the others quiet.</summary>
    public Wave Level(float loudness, Func<float, bool> counts)
    {
        float Mean(float from)
        {
            var (sum, heard) = (0.0, 0);
            for (var i = 0; i < samples.Length; i++)
                if (Math.Abs(samples[i]) > from && counts((float)i / Wave.Rate)) (sum, heard) = (sum + samples[i] * samples[i], heard + 1);
            return heard == 0 ? loudness : (float)Math.Sqrt(sum / heard);
        }
        var gain = loudness / Mean(Mean(0) / 20);
        return new([.. samples.Select(sample => sample * gain)], 1, samples.Length);
    }

    /// <summary>The finished sound, as loud as the others, without the unheard rest of its last note.</summary>
    public Wave Finish(float loudness = Loudness.Usual)
    {
        const float highest = 0.5f;
        var loudest = samples.Max(Math.Abs);
        var end = Wraps ? samples.Length : Math.Min(samples.Length, Array.FindLastIndex(samples, sample => Math.Abs(sample) > loudest / 40) + 1);
        var fade = Wraps ? 0 : Math.Min(end, Wave.Rate / 10);
        var result = samples[..end];
        // A click is too short to be as loud as a bell.
        var gain = Math.Min(highest / loudest, MathF.Pow(10, (loudness - Loudness.Of(result, Wave.Rate)) / 20));
        for (var i = 0; i < end; i++)
            result[i] *= gain * (i < end - fade ? 1 : (end - 1f - i) / fade);
        return new(result, 1, end);
    }
}
