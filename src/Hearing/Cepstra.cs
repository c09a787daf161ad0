using System.Numerics;

namespace Kestova.Hearing;

/// <summary>
/// What an ear keeps of a sound: a hundred times a second, the shape of its spectrum on the scale on which people hear pitch.
/// </summary>
static class Cepstra
{
    public const int Rate = 16000, Step = 160, Kept = 13, Size = Kept * 3;
    const int Window = 410, Points = 512, Bands = 25, Lifter = 22;
    const float Range = 3000;
    const double Lowest = 130, Highest = 6800, Emphasis = 0.97;

    static readonly double[] hamming = [.. Enumerable.Range(0, Window).Select(i => 0.54 - 0.46 * Math.Cos(2 * Math.PI * i / (Window - 1)))];
    static readonly double[,] cosines = Cosines();

    /// <summary>From just before somebody speaks to just after. Nothing is left of a recording in which nobody does.</summary>
    public static ReadOnlySpan<float> Trim(ReadOnlySpan<float> samples)
    {
        const float quietest = 1e-6f, least = 3;
        const int around = 10;
        var power = new float[samples.Length / Step];
        for (var t = 0; t < power.Length; t++)
            foreach (var sample in samples.Slice(t * Step, Step)) power[t] += sample * sample / Step;
        var order = power.Order().ToArray();
        // A click or two is louder than any word. What never changes is a hum or a wind, but nobody who speaks.
        var (loud, quiet) = (order.ElementAtOrDefault((int)(power.Length * 0.98)), order.ElementAtOrDefault((int)(power.Length * 0.02)));
        if (loud < Math.Max(quietest, quiet * least)) return [];
        var (first, last) = (Array.FindIndex(power, p => p > loud / Range), Array.FindLastIndex(power, p => p > loud / Range));
        return samples[(Math.Max(0, first - around) * Step)..(Math.Min(power.Length, last + around + 1) * Step)];
    }

    /// <summary>The strength of each frequency at each step, from samples between -1 and 1.</summary>
    public static float[][] Spectra(ReadOnlySpan<float> samples)
    {
        var spectra = new float[Math.Max(0, (samples.Length - Window) / Step + 1)][];
        var wave = new Complex[Points];
        for (var t = 0; t < spectra.Length; t++)
        {
            Array.Clear(wave);
            for (var i = 0; i < Window; i++)
            {
                var at = t * Step + i;
                wave[i] = hamming[i] * 32768 * (samples[at] - (at == 0 ? 0 : Emphasis * samples[at - 1]));
            }
            Fourier(wave);
            var spectrum = spectra[t] = new float[Points / 2 + 1];
            for (var i = 0; i < spectrum.Length; i++) spectrum[i] = (float)(wave[i].Real * wave[i].Real + wave[i].Imaginary * wave[i].Imaginary);
        }
        return spectra;
    }

    /// <summary>The steps at which nobody speaks.</summary>
    public static bool[] Still(float[][] spectra)
    {
        const float aboveNoise = 3;
        var powers = Array.ConvertAll(spectra, spectrum => spectrum.Average());
        var order = powers.Order().ToArray();
        var least = Math.Max(order[^1] / Range, order[order.Length / 20] * aboveNoise);
        return Array.ConvertAll(powers, power => power < least);
    }

    /// <summary>Who thinks for a while between two words says the same as somebody who doesn't.</summary>
    public static float[][] ShortenPauses(float[][] spectra)
    {
        const int longest = 30;
        if (spectra.Length == 0) return spectra;
        var (isStill, pause) = (Still(spectra), 0);
        return [.. spectra.Where((_, t) => (pause = isStill[t] ? pause + 1 : 0) <= longest)];
    }

    /// <summary>
    /// Features of each step: the spectrum's shape, its change, and the change of that. A small voice has all its resonances higher;
    /// a stretch of 1.2 reads them where a voice a fifth lower would have them.
    /// </summary>
    public static float[][] Features(float[][] spectra, double stretch = 1)
    {
        var filters = Filters(stretch);
        // Perfect silence is unlike anything that the model knows, so there is always a little noise.
        var noise = spectra.Max(spectrum => spectrum.Average()) * 5e-7;
        var shapes = Array.ConvertAll(spectra, spectrum => Shape(spectrum, filters, noise));
        var mean = new double[Kept];
        foreach (var shape in shapes)
            for (var i = 0; i < Kept; i++) mean[i] += shape[i] / shapes.Length;
        double At(int t, int i) => shapes[Math.Clamp(t, 0, shapes.Length - 1)][i];
        var features = new float[shapes.Length][];
        for (var t = 0; t < features.Length; t++)
        {
            var feature = features[t] = new float[Size];
            for (var i = 0; i < Kept; i++)
            {
                feature[i] = (float)(At(t, i) - mean[i]);
                feature[Kept + i] = (float)(At(t + 2, i) - At(t - 2, i));
                feature[Kept * 2 + i] = (float)(At(t + 3, i) - At(t - 1, i) - At(t + 1, i) + At(t - 3, i));
            }
        }
        return features;
    }

    static double[] Shape(float[] spectrum, (int First, double[] Weights)[] filters, double noise)
    {
        var bands = new double[Bands];
        for (var b = 0; b < Bands; b++)
        {
            var (first, weights) = filters[b];
            double sum = 0;
            for (var i = 0; i < weights.Length; i++) sum += weights[i] * spectrum[first + i];
            bands[b] = Math.Log(Math.Max(sum + noise, 1e-4));
        }
        var shape = new double[Kept];
        for (var i = 0; i < Kept; i++)
            for (var b = 0; b < Bands; b++) shape[i] += cosines[i, b] * bands[b];
        return shape;
    }

    /// <summary>Triangles of equal area, evenly spaced on the mel scale.</summary>
    static (int First, double[] Weights)[] Filters(double stretch)
    {
        const double bin = (double)Rate / Points;
        static double Mel(double hertz) => 2595 * Math.Log10(1 + hertz / 700);
        static double Hertz(double mel) => 700 * (Math.Pow(10, mel / 2595) - 1);
        double Edge(int i) => Math.Round(Math.Min(Rate / 2, stretch * Hertz(Mel(Lowest) + (Mel(Highest) - Mel(Lowest)) * i / (Bands + 1))) / bin) * bin;
        return [.. Enumerable.Range(0, Bands).Select(b =>
        {
            var (left, middle, right) = (Edge(b), Edge(b + 1), Edge(b + 2));
            var first = (int)(left / bin) + 1;
            var weights = new double[Math.Max(0, (int)Math.Ceiling(right / bin) - first)];
            for (var i = 0; i < weights.Length; i++)
            {
                var at = (first + i) * bin;
                weights[i] = 2 / (right - left) * (at <= middle ? (at - left) / (middle - left) : (right - at) / (right - middle));
            }
            return (first, weights);
        })];
    }

    static double[,] Cosines()
    {
        var table = new double[Kept, Bands];
        for (var i = 0; i < Kept; i++)
            for (var b = 0; b < Bands; b++)
                table[i, b] = Math.Sqrt((i == 0 ? 1.0 : 2.0) / Bands) * Math.Cos(Math.PI * i * (b + 0.5) / Bands) * (1 + Lifter / 2.0 * Math.Sin(Math.PI * i / Lifter));
        return table;
    }

    static void Fourier(Complex[] wave)
    {
        for (int i = 1, j = 0; i < wave.Length; i++)
        {
            var bit = wave.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (wave[i], wave[j]) = (wave[j], wave[i]);
        }
        for (var size = 2; size <= wave.Length; size <<= 1)
        {
            var turn = Complex.FromPolarCoordinates(1, -2 * Math.PI / size);
            for (var start = 0; start < wave.Length; start += size)
            {
                var angle = Complex.One;
                for (var i = start; i < start + size / 2; i++, angle *= turn)
                {
                    var other = wave[i + size / 2] * angle;
                    (wave[i], wave[i + size / 2]) = (wave[i] + other, wave[i] - other);
                }
            }
        }
    }
}
