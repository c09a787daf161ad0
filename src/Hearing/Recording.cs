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
    public float[] Fit(IReadOnlyList<Script> scripts) => [.. Follow(scripts, out _).Select(reading => reading.Result().Fit)];

    /// <summary>In which way each word of a script was said, and how likely that is.</summary>
    public (float Fit, int[] Ways) Understand(Script script)
    {
        var (said, fit) = Follow([script], out _)[0].Result();
        return (fit, [.. said.GroupBy(take => take.Line.Word).Select(word => word.Last().Line.Way)]);
    }

    /// <summary>Compares each phone with the best other one in its place, and each word with the best that could have been said. 0 is as clear as can be.</summary>
    public float[] Judge(IReadOnlyList<Script> scripts)
    {
        var readings = Follow(scripts, out var anything).ConvertAll(reading => reading.Result());
        Compare([.. readings.SelectMany(reading => reading.Said)]);
        return [.. readings.Select(reading => Spoken.Judge(Spoken.Words(reading.Said, anything), reading.Fit))];
    }

    /// <summary>Reads all scripts along. Each may begin and end in any pause, so that whatever else was talked about doesn't count.</summary>
    /// <param name="best">How likely the best that could have been said up to each moment is.</param>
    List<Reading> Follow(IReadOnlyList<Script> scripts, out float[] best)
    {
        var readings = scripts.Select(script => new Reading(script, features.Length)).ToList();
        var (moment, anything, pause) = (new AcousticModel.Moment(model), new Anything(model, phones), LeastPause);
        best = new float[features.Length + 1];
        for (var t = 0; t < features.Length; t++)
        {
            moment.Hear(features[t], isStill[t]);
            anything.Hear(moment);
            best[t + 1] = anything.Best;
            var start = pause >= LeastPause ? best[t] : float.NegativeInfinity;
            pause = anything.IsSilent || isStill[t] ? pause + 1 : 0;
            var isEnd = pause >= LeastPause || t == features.Length - 1;
            foreach (var reading in readings)
            {
                reading.Hear(t, moment, start);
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
            moment.Hear(features[t], isStill[t]);
            foreach (var take in now) take.Compare(moment, model, rivals, t);
        }
    }
}
