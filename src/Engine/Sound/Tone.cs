namespace Kestova.Engine;

/// <summary>
/// Gives a voice another tone, and keeps its timbre, its tempo and its consonants: single swings of the voice are laid closer together or further apart.
/// </summary>
static class Tone
{
    const float Lowest = 60, Highest = 400, Step = .005f, Breath = .004f;

    // One sample is too wide a step for a high voice.
    const int Fine = 4;

    /// <summary>One swing of the voice, in fine samples. Where there is no tone its length is 0.</summary>
    readonly record struct Swing(int At, int Length);

    /// <summary>Hertz at a second of the result, from the tone that was spoken there and the middle one of the whole clip.</summary>
    public delegate float Melody(float second, float tone, float middle);

    /// <param name="seconds">How long the result lasts.</param>
    /// <param name="source">Which second of the samples is heard at a second of the result.</param>
    public static float[] Change(float[] samples, int rate, Melody melody, float seconds, Func<float, float> source)
    {
        var smooth = Smooth(samples, rate);
        var tones = Tones(smooth, rate);
        var (middle, fine, breath) = (Median(tones, 1), rate * Fine, (int)(Breath * rate * Fine));
        var voice = Wave.Resample(samples, 1, 1, Fine);
        var swings = Swings(Wave.Resample(smooth, 1, 1, Fine), tones, fine);
        var result = new float[(int)(seconds * rate) * Fine];
        var next = 0;
        for (double place = 0; place < result.Length;)
        {
            var (at, second) = ((int)place, (float)(place / fine));
            var from = (int)(source(second) * fine);
            while (next < swings.Count - 1 && swings[next].At < from) next++;
            while (next > 1 && swings[next - 1].At >= from) next--;
            var (before, after) = (swings[Math.Max(0, next - 1)], swings[next]);
            var share = after.At == before.At ? 0 : Math.Clamp((from - before.At) / (float)(after.At - before.At), 0, 1);
            var near = share < .5f ? before : after;
            if (near.Length == 0)
            {
                Add(result, at, voice, from, breath, 1);
                place += breath;
                continue;
            }
            var step = fine / melody(second, (float)fine / near.Length, middle);
            var loud = MathF.Sqrt(step / near.Length);
            // One swing heard again and again before the next one takes over would growl.
            if (before.Length > 0 && after.Length > 0)
            {
                Add(result, at, voice, before.At, before.Length, loud * (1 - share));
                Add(result, at, voice, after.At, after.Length, loud * share);
            }
            else
                Add(result, at, voice, near.At, near.Length, loud);
            place += step;
        }
        var changed = new float[result.Length / Fine];
        for (var i = 0; i < changed.Length; i++) changed[i] = result[i * Fine];
        return changed;
    }

    static void Add(float[] to, int at, float[] from, int around, int reach, float loud)
    {
        if (loud == 0) return;
        var (first, end) = (Math.Max(-reach, -Math.Min(at, around)), Math.Min(reach, Math.Min(to.Length - at, from.Length - around)));
        // Each cosine follows from the two before it, which is much quicker than asking for it.
        var (turn, window, last) = (2 * Math.Cos(Math.PI / reach), Math.Cos(Math.PI * first / reach), Math.Cos(Math.PI * (first - 1) / reach));
        for (var k = first; k < end; k++)
        {
            to[at + k] += from[around + k] * loud * (.5f + .5f * (float)window);
            (window, last) = (turn * window - last, window);
        }
    }

    /// <summary>What tells the tone: the voice without its treble and without rumble.</summary>
    static float[] Smooth(float[] samples, int rate)
    {
        float Share(float hertz) => 1 - MathF.Exp(-2 * MathF.PI * hertz / rate);
        var (treble, rumble) = (Share(900), Share(Lowest));
        float first = 0, second = 0, low = 0;
        var smooth = new float[samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            first += (samples[i] - first) * treble;
            second += (first - second) * treble;
            low += (second - low) * rumble;
            smooth[i] = second - low;
        }
        return smooth;
    }

    /// <summary>Hertz for each step, 0 where the voice has no tone.</summary>
    static float[] Tones(float[] smooth, int rate)
    {
        var (window, shortest, longest) = ((int)(.032f * rate), (int)(rate / Highest), (int)(rate / Lowest));
        var raw = new float[(int)(smooth.Length / (Step * rate))];
        var alike = new float[longest + 2];
        var energies = new double[smooth.Length + 1];
        for (var i = 0; i < smooth.Length; i++) energies[i + 1] = energies[i] + smooth[i] * smooth[i];
        float Energy(int from) => (float)(energies[from + window] - energies[from]);
        var quiet = .0025 * energies[^1] * window / smooth.Length;
        for (var i = 0; i < raw.Length; i++)
        {
            var from = (int)(i * Step * rate) - window / 2;
            if (from < 0 || from + window + longest + 1 >= smooth.Length) continue;
            var here = smooth.AsSpan(from, window);
            var energy = Energy(from);
            if (energy < quiet) continue;
            var best = 0f;
            for (var lag = shortest - 1; lag < alike.Length; lag++)
            {
                alike[lag] = Wave.Dot(here, smooth.AsSpan(from + lag, window)) / MathF.Sqrt(energy * Energy(from + lag) + 1e-12f);
                best = Math.Max(best, alike[lag]);
            }
            if (best < .55f) continue;
            for (var lag = shortest; lag <= longest; lag++)
                if (alike[lag] >= .9f * best && alike[lag] >= alike[lag - 1] && alike[lag] >= alike[lag + 1])
                {
                    raw[i] = (float)rate / lag;
                    break;
                }
        }
        var tones = new float[raw.Length];
        for (var i = 0; i < raw.Length; i++) tones[i] = Median(raw.AsSpan(Math.Max(0, i - 2)..Math.Min(raw.Length, i + 3)), 3);
        return tones;
    }

    /// <summary>The middle one of the tones, 0 where there are too few.</summary>
    static float Median(ReadOnlySpan<float> tones, int least)
    {
        Span<float> heard = new float[tones.Length];
        var count = 0;
        foreach (var tone in tones)
            if (tone > 0) heard[count++] = tone;
        heard[..count].Sort();
        return count < least ? 0 : heard[count / 2];
    }

    static List<Swing> Swings(float[] smooth, float[] tones, int rate)
    {
        var swings = new List<Swing> { new(0, 0) };
        while (swings[^1].At is var last && last < smooth.Length)
        {
            var tone = tones[Math.Min(tones.Length - 1, (int)(last / (Step * rate)))];
            if (tone == 0)
            {
                swings.Add(new(last + (int)(Breath * rate), 0));
                continue;
            }
            var length = (int)(rate / tone);
            var (top, end) = (last + length * 4 / 5, Math.Min(smooth.Length, last + length * 6 / 5));
            for (var i = top; i < end; i++)
                if (smooth[i] > smooth[top]) top = i;
            swings.Add(new(top, length));
        }
        return swings;
    }
}
