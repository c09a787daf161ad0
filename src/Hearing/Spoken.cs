namespace Kestova.Hearing;

/// <summary>A word as it was heard.</summary>
/// <param name="Clarity">How clear its phones were, from 0 to -3.</param>
/// <param name="Fit">How likely each of its moments is, measured by the best that could have been said.</param>
sealed record Spoken(int Word, int Phones, int Length, float Clarity, float Fit)
{
    const float WeightOfFit = 0.3f;

    /// <summary>Puts phones together, which follow each other, to words.</summary>
    public static IEnumerable<Spoken> Words(IEnumerable<Take> takes, float[] anything)
    {
        var word = new List<Take>();
        foreach (var take in takes)
        {
            word.Add(take);
            if (take.Line.Place is not (Place.Last or Place.Only)) continue;
            var (from, to) = (word[0].From, take.To);
            var fit = word.Sum(t => t.Likelihood) - (anything[to] - anything[from]);
            yield return new(take.Line.Word, word.Count, to - from, word.Average(t => t.Clarity), fit / (to - from));
            word.Clear();
        }
    }

    /// <summary>What a sentence is worth: as much as its words on average, and less when one of them is missing or another one was said.</summary>
    public static float Judge(IEnumerable<Spoken> words, float fit)
    {
        const float strictness = 2, least = -2.4f, leastOfShort = -2.9f;
        // Who says a word again means the last one.
        var said = words.GroupBy(word => word.Word).Select(again => again.Last()).ToList();
        if (said.Count == 0) return float.NegativeInfinity;
        var clarity = said.Sum(word => word.Clarity * word.Phones) / said.Sum(word => word.Phones) + WeightOfFit * fit / said.Sum(word => word.Length);
        // Words of one phone, such as "a", nobody hears for sure.
        var worst = said.Where(word => word.Phones > 1).Select(word => word.Clarity + WeightOfFit * word.Fit - (word.Phones == 2 ? leastOfShort : least)).DefaultIfEmpty().Min();
        return said.Count == 1 ? clarity : clarity + strictness * Math.Min(0, worst);
    }
}
