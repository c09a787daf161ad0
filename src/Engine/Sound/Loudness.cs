namespace Kestova.Engine;

/// <summary>How loud a sound is to the ear, which hears a high bell better than a low drum of the same strength.</summary>
static class Loudness
{
    /// <summary>No effect is louder than speech; music goes on for long.</summary>
    public const float Usual = -18, Soft = -22;

    const float Window = .4f;

    /// <summary>The loudest moment in LUFS, as radio stations measure it: speech has about -18, and 6 less sounds clearly softer.</summary>
    public static float Of(ReadOnlySpan<float> samples, int rate)
    {
        var (treble, bass) = (Filter.Shelf(1682, 4, rate), Filter.HighPass(38, rate));
        var window = (int)(Window * rate);
        var powers = new double[samples.Length + window + 1];
        for (var i = 0; i < samples.Length + window; i++)
        {
            var heard = i < samples.Length ? bass.Next(treble.Next(samples[i])) : 0;
            powers[i + 1] = powers[i] + heard * heard;
        }
        var loudest = 0.0;
        for (var end = window; end < powers.Length; end++) loudest = Math.Max(loudest, powers[end] - powers[end - window]);
        return (float)(-.691 + 10 * Math.Log10(loudest / window + 1e-12));
    }
}
