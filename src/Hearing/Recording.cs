namespace Kestova.Hearing;

/// <summary>A recording heard with one stretch of the ear.</summary>
sealed class Recording
{
    const int States = AcousticModel.States;

    readonly AcousticModel model;
    readonly AcousticModel.Moment[] moments;
    readonly int[] phones;
    readonly float anything;

    public Recording(AcousticModel model, double[][] spectra, double stretch)
    {
        this.model = model;
        moments = Array.ConvertAll(Cepstra.Features(spectra, stretch), feature => new AcousticModel.Moment(model, feature));
        phones = [.. Enumerable.Range(0, model.Phones.Length).Where(p => model.Phones[p][0] != '+')];
        anything = Anything();
    }

    /// <summary>The likeliest string of any phones: what nobody's words can surpass by much.</summary>
    float Anything()
    {
        var (scores, end) = (new float[model.Phones.Length * States], 0f);
        Array.Fill(scores, float.NegativeInfinity);
        foreach (var moment in moments)
        {
            var start = end;
            end = float.NegativeInfinity;
            foreach (var phone in phones)
            {
                Advance(scores.AsSpan(phone * States, States), moment, model.StatesOf(phone), model.Moves[phone], start);
                end = Math.Max(end, scores[phone * States + States - 1] + model.Moves[phone][^1].Go);
            }
        }
        return end;
    }

    static void Advance(Span<float> scores, AcousticModel.Moment moment, ReadOnlySpan<ushort> states, (float Stay, float Go)[] moves, float start)
    {
        for (var s = States - 1; s >= 0; s--)
            scores[s] = Math.Max(scores[s] + moves[s].Stay, s == 0 ? start : scores[s - 1] + moves[s - 1].Go) + moment[states[s]];
    }

    /// <summary>How likely a phone fills the time of another.</summary>
    float Instead(Take take, int phone)
    {
        Span<float> scores = [float.NegativeInfinity, float.NegativeInfinity, float.NegativeInfinity];
        var (line, moves) = (take.Line, model.Moves[phone]);
        var states = model.StatesOf(phone, line.Before, line.After, line.Place);
        for (var t = take.From; t < take.To; t++) Advance(scores, moments[t], states, moves, t == take.From ? 0 : float.NegativeInfinity);
        return scores[^1];
    }

    /// <summary>How likely a script is, measured by the best that could have been said.</summary>
    public float Fit(Script script) => script.Follow(moments) is { } takes ? takes[^1].Score - anything : float.NegativeInfinity;

    /// <summary>Compares each phone with the best other one in its place, and all of it with the best that could have been said. 0 is as clear as can be.</summary>
    public float Judge(Script script)
    {
        const float worst = 3, weightOfRest = 0.3f, leftOut = -1.5f, weightOfWord = 0.7f;
        if (script.Follow(moments) is not { } takes) return float.NegativeInfinity;
        var said = takes.Where(t => t.Line.Word >= 0).Select(take =>
        {
            var other = phones.Where(p => p != take.Line.Phone && p != model.Silence).Max(p => Instead(take, p));
            return (take.Line.Word, take.Length, Clarity: Math.Clamp((Instead(take, take.Line.Phone) - other) / take.Length, -worst, 0));
        }).ToList();
        var clarity = said.Average(s => s.Clarity) + weightOfRest * (takes[^1].Score - anything) / said.Sum(s => s.Length);
        // Who leaves out a word has not said the sentence, however long it is. Words of one phone, such as "a", nobody hears for sure.
        var words = said.GroupBy(s => s.Word).Where(word => word.Count() > 1).Select(word => word.Average(s => s.Clarity));
        return script.Words == 1 ? clarity : clarity + weightOfWord * Math.Min(0, words.DefaultIfEmpty().Min() - leftOut);
    }
}
