/*
 * Finds the cheapest rising row of places by dynamic programming. A table holds, for each syllable
 * and place, the lowest cost of the line so far, built from the cost of standing there and of the
 * gap since the syllable before. The best end is then followed back through the remembered
 * predecessors.
 */
namespace Kestova.Engine;

/// <summary>Sets a line to a phrase: each syllable gets a place, strong ones on the beat.</summary>
static class Setting
{
    const float Never = 1e6f;

    /// <summary>The place of each syllable, the cheapest row of all, with what it costs; null when there are more syllables than places.</summary>
    public static (int[] Places, float Cost)? Of(IReadOnlyList<Prosody.Syllable> syllables, Melody tune, Melody.Phrase phrase)
    {
        // The last syllable leaves time for itself and a breath.
        var (first, count, latest) = (-Melody.PickUp, syllables.Count, phrase.Places - 3);
        if (count == 0 || latest - first + 1 < count) return null;
        var (end, beat) = (phrase.Last.Place, tune.Count);
        // The gap if syllables were spread evenly from place 0 to the last note; Max keeps a
        // single syllable from dividing by zero.
        var even = tune.Time(end) / Math.Max(1, count - 1);
        var starts = phrase.Notes.Where(n => n.Key is not null).Select(n => n.Place).ToHashSet();
        var places = latest - first + 1;
        var (costs, before) = (new float[count, places], new int[count, places]);
        for (var i = 0; i < count; i++)
            for (var p = 0; p < places; p++)
            {
                var here = On(syllables[i].Stress, p + first);
                if (i == count - 1) here += .7f * Math.Abs(end - (p + first)) * tune.Step / beat;
                (costs[i, p], before[i, p]) = (i == 0 ? here + Beginning(p + first) : Never, -1);
                // Only earlier places are tried, so no two syllables share one. Columns count from
                // 0, hence "+ first" wherever a real place is needed.
                for (var q = i - 1; i > 0 && q < p; q++)
                {
                    var cost = costs[i - 1, q] + here + Between(syllables[i - 1], q + first, p + first);
                    if (cost < costs[i, p]) (costs[i, p], before[i, p]) = (cost, q);
                }
            }
        var last = Enumerable.Range(0, places).MinBy(p => costs[count - 1, p]);
        var result = new int[count];
        // At the first syllable the predecessor is -1, but the loop ends before using it.
        for (var (i, p) = (count - 1, last); i >= 0; p = before[i--, p]) result[i] = p + first;
        return (result, costs[count - 1, last]);

        float On(float stress, int place)
        {
            var weight = tune.Weight(place);
            // A strong syllable at weight 0 costs 3 and from 2.5 up nothing; a weak one pays more
            // as weight grows.
            var cost = stress >= 2 ? 1.2f * Math.Max(0, 2.5f - weight) : stress >= 1 ? weight == 0 ? .5f : 0 : .7f * weight;
            if (place < 0 || starts.Contains(place)) return cost;
            return cost + (phrase.Notes.Any(n => n.Key is null && n.Place <= place && place < n.End) ? .8f : .35f);
        }

        static float Beginning(int place) => place < 0 ? -.1f * place : .6f * place;

        float Between(Prosody.Syllable syllable, int from, int to)
        {
            var seconds = tune.Time(to) - tune.Time(from);
            var cost = .2f * starts.Count(s => s > from && s < to);
            cost += seconds < .17f ? 6 : seconds < .22f ? .8f : 0;
            if (syllable.Pauses && seconds < .4f) cost += .8f;
            // Half or double the even gap costs .6, four times 2.4.
            cost += .6f * MathF.Pow(MathF.Log2(seconds / even), 2);
            if (syllable.Stress == 0) cost += 2.5f * Math.Max(0, seconds - Math.Max(.55f, 1.1f * beat));
            return cost;
        }
    }
}
