/*
 * Holds interleaved samples at 44100 frames a second and changes their rate on the way in and out.
 * From brings samples of another rate to 44100; ToMono mixes the channels and then goes to the
 * rate asked for. When the rates differ, Resample has Kernels build one table for the call and
 * gets each output sample as the Dot of a stretch of input with one kernel.
 */
using System.Numerics;

namespace Kestova.Engine;

/// <summary>Samples ready for the mixer. Silence has a length but no samples.</summary>
sealed record Wave(float[] Samples, int Channels, int Frames)
{
    public const int Rate = 44100;
    const int Reach = 16, Phases = 256, Part = 4096;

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
        // Runs over Samples, not Frames, so silence comes out as Frames zeros.
        for (var i = 0; i < Samples.Length; i++)
            mono[i / Channels] += Samples[i] / Channels;
        return Resample(mono, 1, Rate, rate);
    }

    /// <summary>Through a windowed sinc, so that neither hiss nor dullness is added.</summary>
    public static float[] Resample(float[] samples, int channels, int from, int to)
    {
        // The caller gets its own array back here, not a copy.
        if (from == to)
            return samples;
        // Going down, everything above the new rate's half must go, which takes a wider kernel.
        var cut = Math.Min(1, (double)to / from) * 0.97;
        // From 44100 to 22050 cut is 0.485 and reach 33, so a kernel spans 66 input frames; going
        // up, reach is 17.
        var reach = (int)Math.Ceiling(Reach / cut);
        var kernels = Kernels(cut, reach);
        var frames = samples.Length / channels;
        var result = new float[(int)((long)frames * to / from) * channels];
        // A little at a time: what is lent out for a whole song would be kept for the next one.
        var part = new float[(int)((long)Part * from / to) + reach * 2 + 2];
        for (var channel = 0; channel < channels; channel++)
            for (var begin = channel; begin < result.Length; begin += Part * channels)
            {
                var start = (int)((double)(begin / channels) * from / to);
                // part[i] holds input frame start + i - reach + 1, with zeros beyond both ends.
                // The span from first - start thus begins at frame first - reach + 1, which is
                // where a kernel's k = 0 lies.
                for (var i = 0; i < part.Length; i++)
                    part[i] = start + i - reach + 1 is >= 0 and var frame && frame < frames ? samples[frame * channels + channel] : 0;
                for (var i = begin; i < Math.Min(result.Length, begin + Part * channels); i += channels)
                {
                    var place = (double)(i / channels) * from / to;
                    var first = (int)place;
                    // The fraction picks the kernel: place 10.5 takes number 128 of 256.
                    result[i] = Dot(part.AsSpan(first - start, reach * 2), kernels[(int)((place - first) * Phases)]);
                }
            }
        return result;
    }

    /// <summary>
    /// The length of left counts; right must be at least as long.
    /// </summary>
    public static float Dot(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        var sums = Vector<float>.Zero;
        var i = 0;
        for (; i <= left.Length - Vector<float>.Count; i += Vector<float>.Count)
            sums += new Vector<float>(left[i..]) * new Vector<float>(right[i..]);
        var sum = Vector.Sum(sums);
        for (; i < left.Length; i++)
            sum += left[i] * right[i];
        return sum;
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
            // Dividing by the sum gives every phase a gain of 1, so a constant signal keeps its
            // level.
            var sum = kernel.Sum();
            for (var k = 0; k < kernel.Length; k++)
                kernel[k] /= sum;
        }
        return kernels;
    }
}
