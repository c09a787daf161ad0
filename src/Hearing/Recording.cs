namespace Kestova.Hearing;

/// <summary>A recording heard with one stretch of the ear.</summary>
sealed class Recording
{
    // Shorter pauses belong to a sentence, and to the "pp" of an apple.
    const int LeastPause = 20;

    readonly AcousticModel model;
    readonly float[][] features;
    readonly bool[] isStill;
    readonly int[] phones;

    public Recording(AcousticModel model, float[][] spectra, double stretch)
    {
        this.model = model;
        features = Cepstra.Features(spectra, stretch);
        isStill = Cepstra.Still(spectra);
        phones = [.. Enumerable.Range(0, model.Phones.Length).Where(p => model.Phones[p][0] != '+')];
    }

    /// <summary>How likely each script is, measured by the best that could have been said.</summary>
    public float[] Fit(IReadOnlyList<Script> scripts) => [.. Follow(scripts).Select(reading => reading.Best)];

    /// <summary>Compares each phone with the best other one in its place, and all of it with the best that could have been said. 0 is as clear as can be.</summary>
    public float[] Judge(IReadOnlyList<Script> scripts)
    {
        var readings = Follow(scripts).Select(reading => (reading.Best, Takes: reading.WalkBack().Where(take => take.Line.Word >= 0).ToList())).ToList();
        Compare([.. readings.SelectMany(reading => reading.Takes)]);
        return [.. readings.Select(reading => Clarity(reading.Takes, reading.Best))];
    }

    static float Clarity(List<Take> said, float fit)
    {
        const float weightOfRest = 0.3f, leftOut = -1.5f, weightOfWord = 0.7f;
        if (said.Count == 0) return float.NegativeInfinity;
        var clarity = said.Average(take => take.Clarity) + weightOfRest * fit / said.Sum(take => take.Length);
        // Who leaves out a word has not said the sentence, however long it is. Words of one phone, such as "a", nobody hears for sure.
        var words = said.GroupBy(take => take.Line.Word).Where(word => word.Count() > 1).Select(word => word.Average(take => take.Clarity));
        return said[^1].Line.Word == 0 ? clarity : clarity + weightOfWord * Math.Min(0, words.DefaultIfEmpty().Min() - leftOut);
    }

    /// <summary>Reads all scripts along. Each may begin and end in any pause, so that whatever else was talked about doesn't count.</summary>
    List<Reading> Follow(IReadOnlyList<Script> scripts)
    {
        var readings = scripts.Select(script => new Reading(script, features.Length)).ToList();
        var (moment, anything, pause) = (new AcousticModel.Moment(model), new Anything(model, phones), LeastPause);
        for (var t = 0; t < features.Length; t++)
        {
            moment.Hear(features[t]);
            var before = pause >= LeastPause ? anything.Best : float.NegativeInfinity;
            anything.Hear(moment);
            pause = anything.IsSilent || isStill[t] ? pause + 1 : 0;
            var isEnd = pause >= LeastPause || t == features.Length - 1;
            foreach (var reading in readings)
            {
                reading.Hear(t, moment, before);
                if (isEnd) reading.MayEnd(t, anything.Best);
            }
        }
        return readings;
    }

    /// <summary>Lets all phones fill the time of each take.</summary>
    void Compare(List<Take> takes)
    {
        var (moment, rivals) = (new AcousticModel.Moment(model), phones.Where(p => p != model.Silence).ToArray());
        for (var t = 0; t < features.Length; t++)
        {
            var now = takes.FindAll(take => take.From <= t && t < take.To);
            if (now.Count == 0) continue;
            moment.Hear(features[t]);
            foreach (var take in now) take.Compare(moment, model, rivals, t);
        }
    }
}
