namespace Kestova.Hearing;

/// <summary>Reads a script along with a recording, moment by moment.</summary>
sealed class Reading(Script script, int moments)
{
    const int States = AcousticModel.States;

    // What each moment of speech that it explains is worth. Without this, all words squeezed into the last one would seem likelier than a whole sentence.
    readonly float gain = script.Words > 1 ? 2 : 0;

    readonly int[][] origins = new int[moments][];
    float[] now = Nowhere(script), next = Nowhere(script);
    float worth = float.NegativeInfinity;
    int end, last;

    static float[] Nowhere(Script script)
    {
        var scores = new float[script.Lines.Count * States];
        Array.Fill(scores, float.NegativeInfinity);
        return scores;
    }

    /// <summary>Who begins at this moment starts with the given score.</summary>
    public void Hear(int t, AcousticModel.Moment moment, float start)
    {
        var origin = origins[t] = new int[now.Length];
        for (var i = 0; i < script.Lines.Count; i++)
        {
            var (line, states, moves, before) = script.Lines[i];
            for (var s = 0; s < States; s++)
            {
                var here = i * States + s;
                var (best, from) = (now[here] + moves[s].Stay, here);
                if (s > 0 && now[here - 1] + moves[s - 1].Go > best) (best, from) = (now[here - 1] + moves[s - 1].Go, here - 1);
                if (s == 0)
                    foreach (var earlier in before)
                    {
                        var score = earlier < 0 ? start : Left(earlier);
                        if (score > best) (best, from) = (score, earlier < 0 ? -1 : earlier * States + States - 1);
                    }
                (next[here], origin[here]) = (best + moment[states[s]] + (line.Word < 0 ? 0 : gain), from);
            }
        }
        (now, next) = (next, now);
    }

    float Left(int line) => now[line * States + States - 1] + script.Lines[line].Moves[^1].Go;

    /// <summary>The script may be over after this moment, when anything else would have had the given score.</summary>
    public void MayEnd(int t, float anything)
    {
        if (script.Words == 0) return;
        var line = script.Ends.MaxBy(Left);
        if (Left(line) - anything is var fit && fit > worth) (worth, end, last) = (fit, t, line * States + States - 1);
    }

    /// <summary>The words of the best way through the script, and how likely it is, measured by the best that could have been said in that time.</summary>
    public (List<Take> Said, float Fit) Result()
    {
        var said = WalkBack().Where(take => take.Line.Word >= 0).ToList();
        return (said, worth - gain * said.Sum(take => take.Length));
    }

    List<Take> WalkBack()
    {
        var takes = new List<Take>();
        if (float.IsNegativeInfinity(worth)) return takes;
        for (int t = end, to = end + 1, at = last; at >= 0; t--)
        {
            var from = origins[t][at];
            if (from < 0 || from / States != at / States || from > at)
            {
                takes.Add(new(script.Lines[at / States].Line, t, to));
                to = t;
            }
            at = from;
        }
        takes.Reverse();
        return takes;
    }
}

/// <summary>The likeliest string of any phones: what nobody's words can surpass by much.</summary>
sealed class Anything(AcousticModel model, int[] phones)
{
    readonly Contest contest = new(phones.Select(p => (model.StatesOf(p).ToArray(), model.Moves[p])));

    public float Best { get; private set; }

    /// <summary>Nobody speaks at this moment.</summary>
    public bool IsSilent { get; private set; }

    public void Hear(AcousticModel.Moment moment)
    {
        contest.Hear(moment, Best);
        Best = float.NegativeInfinity;
        for (var i = 0; i < phones.Length; i++)
            if (contest[i] + model.Moves[phones[i]][^1].Go is var score && score > Best) (Best, IsSilent) = (score, phones[i] == model.Silence);
    }
}

/// <summary>A line as it was heard, from one moment to another, and how likely each other phone would have been in its place.</summary>
sealed record Take(Line Line, int From, int To)
{
    const float Worst = 3;

    Contest? contest;

    public int Length => To - From;

    /// <summary>How likely the line is in its time.</summary>
    public float Likelihood { get; private set; }

    /// <summary>From 0, which is clear, to -3.</summary>
    public float Clarity { get; private set; }

    public void Compare(AcousticModel.Moment moment, AcousticModel model, int[] phones, int t)
    {
        contest ??= new(phones.Select(p => (model.StatesOf(p, Line.Before, Line.After, Line.Place).ToArray(), model.Moves[p])));
        contest.Hear(moment, t == From ? 0 : float.NegativeInfinity);
        if (t < To - 1) return;
        var mine = Array.IndexOf(phones, Line.Phone);
        var other = Enumerable.Range(0, phones.Length).Where(i => i != mine).Max(i => contest[i]);
        Likelihood = contest[mine];
        Clarity = Math.Clamp((Likelihood - other) / Length, -Worst, 0);
        contest = null;
    }
}

/// <summary>Phones that try to fill the same time.</summary>
sealed class Contest(IEnumerable<(ushort[] States, (float Stay, float Go)[] Moves)> phones)
{
    const int States = AcousticModel.States;

    readonly (ushort[] States, (float Stay, float Go)[] Moves, float[] Scores)[] phones =
        [.. phones.Select(p => (p.States, p.Moves, Enumerable.Repeat(float.NegativeInfinity, States).ToArray()))];

    /// <summary>How likely a phone has come to its end.</summary>
    public float this[int phone] => phones[phone].Scores[^1];

    public void Hear(AcousticModel.Moment moment, float start)
    {
        foreach (var (states, moves, scores) in phones)
            for (var s = States - 1; s >= 0; s--)
                scores[s] = Math.Max(scores[s] + moves[s].Stay, s == 0 ? start : scores[s - 1] + moves[s - 1].Go) + moment[states[s]];
    }
}
