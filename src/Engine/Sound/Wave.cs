namespace Kestova.Engine;

/// <summary>Samples ready for the mixer. Silence has a length but no samples.</summary>
sealed record Wave(float[] Samples, int Channels, int Frames)
{
    public const int Rate = 44100;
    const int Reach = 16, Phases = 256;

    public float Seconds => (float)Frames / Rate;

    public static Wave Silence(float seconds) => new([], 1, (int)(seconds * Rate));

    public static Wave From(float[] samples, int channels, int rate)
    {
        samples = Resample(samples, channels, rate, Rate);
        return new(samples, channels, samples.Length / channels);
    }

    public float[] ToMono(int rate)
    {
        var mono = new float[Frames];
        for (var i = 0; i < Samples.Length; i++)
            mono[i / Channels] += Samples[i] / Channels;
        return Resample(mono, 1, Rate, rate);
    }

    /// <summary>Through a windowed sinc, so that neither hiss nor dullness is added.</summary>
    static float[] Resample(float[] samples, int channels, int from, int to)
    {
        if (from == to)
            return samples;
        // Going down, everything above the new rate's half must go, which takes a wider kernel.
        var cut = Math.Min(1, (double)to / from) * 0.97;
        var reach = (int)Math.Ceiling(Reach / cut);
        var kernels = Kernels(cut, reach);
        var frames = samples.Length / channels;
        var result = new float[(int)((long)frames * to / from) * channels];
        for (var i = 0; i < result.Length / channels; i++)
        {
            var place = (double)i * from / to;
            var first = (int)place - reach + 1;
            var kernel = kernels[(int)((place - (int)place) * Phases)];
            for (var k = Math.Max(0, -first); k < kernel.Length && first + k < frames; k++)
                for (var channel = 0; channel < channels; channel++)
                    result[i * channels + channel] += samples[(first + k) * channels + channel] * kernel[k];
        }
        return result;
    }

    static float[][] Kernels(double cut, int reach)
    {
        var kernels = new float[Phases][];
        for (var phase = 0; phase < Phases; phase++)
        {
            var kernel = kernels[phase] = new float[reach * 2];
            for (var k = 0; k < kernel.Length; k++)
            {
                var x = k - reach + 1 - (phase + 0.5) / Phases;
                var window = 0.42 + 0.5 * Math.Cos(Math.PI * x / reach) + 0.08 * Math.Cos(2 * Math.PI * x / reach);
                kernel[k] = (float)(x == 0 ? cut : Math.Sin(Math.PI * cut * x) / (Math.PI * x) * window);
            }
            var sum = kernel.Sum();
            for (var k = 0; k < kernel.Length; k++)
                kernel[k] /= sum;
        }
        return kernels;
    }
}
