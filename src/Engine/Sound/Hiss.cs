namespace Kestova.Engine;

/// <summary>
/// Makes an "s" as loud beside its vowels for each speaker: small voices hiss by nature, and soft ones lose it, and with it the plural.
/// </summary>
static class Hiss
{
    /// <summary>Decibels beside the vowels of the line, 0 for what stays as it is.</summary>
    static float Wanted(string sound) => sound switch { "s" or "z" or "sh" or "zh" => -8, "f" or "th" => -19, _ => 0 };

    /// <param name="sounds">With the seconds at which they end in these samples.</param>
    public static float[] Balance(float[] samples, int rate, IReadOnlyList<Phone> sounds)
    {
        var vowels = Enumerable.Range(0, sounds.Count).Where(i => sounds[i].IsVowel).Select(Power).ToArray();
        if (vowels.Length == 0) return samples;
        for (var i = 0; i < sounds.Count; i++)
            if (Wanted(sounds[i].Sound) is < 0 and var wanted && Power(i) is > 0 and var power)
                Lift(Part(i), Math.Clamp(MathF.Sqrt(vowels.Average() / power) * MathF.Pow(10, wanted / 20), .3f, 3));
        return samples;

        (int From, int To) Part(int i) => (At(i == 0 ? 0 : sounds[i - 1].End), At(sounds[i].End));
        int At(float second) => Math.Clamp((int)(second * rate), 0, samples.Length);

        // At its edges a sound is half its neighbour.
        float Power(int i)
        {
            var (from, to) = Part(i);
            var middle = samples.AsSpan((from * 4 + to) / 5, (to - from) * 3 / 5);
            return middle.IsEmpty ? 0 : Wave.Dot(middle, middle) / middle.Length;
        }

        void Lift((int From, int To) part, float gain)
        {
            var edge = rate / 100f;
            for (var k = part.From; k < part.To; k++) samples[k] *= 1 + (gain - 1) * Math.Min(1, Math.Min(k - part.From, part.To - k) / edge);
        }
    }
}
