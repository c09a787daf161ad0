namespace Kestova.Engine;

/// <summary>What a note sounds like: overtones as (times the pitch, strength, seconds to fade), and how softly it starts.</summary>
sealed record Timbre(float Attack, params (float Times, float Strength, float Fade)[] Overtones)
{
    public static readonly Timbre
        Xylophone = new(0.002f, (1, 1, 0.22f), (3, 0.25f, 0.08f), (6.2f, 0.08f, 0.03f)),
        Bell = new(0.002f, (1, 1, 0.3f), (2.76f, 0.3f, 0.14f), (5.4f, 0.12f, 0.06f)),
        Wood = new(0.002f, (1, 1, 0.04f), (2.7f, 0.2f, 0.015f)),
        Marimba = new(0.004f, (1, 1, 0.16f), (4, 0.12f, 0.04f)),
        Bass = new(0.008f, (1, 1, 0.3f), (2, 0.35f, 0.2f), (3, 0.1f, 0.1f)),
        Flute = new(0.05f, (1, 1, 0.3f), (2, 0.2f, 0.2f), (3, 0.06f, 0.15f));
}

/// <summary>A strip of sound to put notes, glides and noises on. All of it is reckoned, so it is the same every time.</summary>
sealed class Synth(float seconds)
{
    readonly float[] samples = new float[(int)(seconds * Wave.Rate)];
    readonly Random random = new(7);

    /// <summary>Notes that ring past the end come in again at the start, for loops without a seam.</summary>
    public bool Wraps { get; init; }

    public void Note(float at, float pitch, Timbre timbre, float volume = 1)
    {
        foreach (var (times, strength, fade) in timbre.Overtones)
            if (pitch * times < 16000)
                Draw(at, fade * 7, t => volume * strength * Math.Min(1, t / timbre.Attack) * MathF.Exp(-t / fade) * MathF.Sin(MathF.Tau * pitch * times * t));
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

    /// <summary>The finished sound: its loudest moment at <paramref name="peak"/>, without the unheard rest of its last note.</summary>
    public Wave Finish(float peak = 0.7f)
    {
        var loudest = samples.Max(Math.Abs);
        var end = Wraps ? samples.Length : Math.Min(samples.Length, Array.FindLastIndex(samples, sample => Math.Abs(sample) > loudest / 40) + 1);
        var fade = Wraps ? 0 : Math.Min(end, Wave.Rate / 10);
        var result = samples[..end];
        for (var i = 0; i < end; i++)
            result[i] *= peak / loudest * (i < end - fade ? 1 : (end - 1f - i) / fade);
        return new(result, 1, end);
    }
}
