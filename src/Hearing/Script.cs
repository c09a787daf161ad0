namespace Kestova.Hearing;

/// <summary>One phone of what somebody should say, between its neighbours. Word -1 is a pause.</summary>
sealed record Line(int Phone, int Before, int After, Place Place, int Word);

/// <summary>A line as it was heard, from one moment to another.</summary>
readonly record struct Take(Line Line, int From, int To, float Score)
{
    public int Length => To - From;
}

/// <summary>What somebody should say: its phones in all the ways that its words allow, with pauses that may be left out.</summary>
sealed class Script
{
    const int States = AcousticModel.States;

    readonly AcousticModel model;
    readonly List<(Line Line, ushort[] States, int[] Before)> lines = [];
    int[] ends = [-1];

    public int Words { get; }

    /// <summary>Each word comes with all the ways to say it.</summary>
    public Script(AcousticModel model, IReadOnlyList<IReadOnlyList<int[]>> words)
    {
        (this.model, Words) = (model, words.Count);
        Pause();
        for (var i = 0; i < words.Count; i++)
        {
            var (before, after) = (i == 0 ? model.Silence : words[i - 1][0][^1], i == words.Count - 1 ? model.Silence : words[i + 1][0][0]);
            ends = [.. words[i].Select(way => Say(way, before, after, i))];
            Pause();
        }
    }

    void Pause() => ends = [.. ends, Add(new(model.Silence, -1, -1, Place.Inside, -1), ends)];

    int Say(int[] way, int before, int after, int word)
    {
        var from = ends;
        for (var i = 0; i < way.Length; i++)
        {
            var (isFirst, isLast) = (i == 0, i == way.Length - 1);
            var place = isFirst && isLast ? Place.Only : isFirst ? Place.First : isLast ? Place.Last : Place.Inside;
            from = [Add(new(way[i], isFirst ? before : way[i - 1], isLast ? after : way[i + 1], place, word), from)];
        }
        return from[0];
    }

    int Add(Line line, int[] before)
    {
        lines.Add((line, model.StatesOf(line.Phone, line.Before, line.After, line.Place).ToArray(), before));
        return lines.Count - 1;
    }

    /// <summary>The likeliest way through all moments; null when they are too few.</summary>
    public List<Take>? Follow(AcousticModel.Moment[] moments)
    {
        var (now, next) = (new float[lines.Count * States], new float[lines.Count * States]);
        var origins = new int[moments.Length][];
        Array.Fill(now, float.NegativeInfinity);
        for (var t = 0; t < moments.Length; t++)
        {
            var (moment, origin) = (moments[t], origins[t] = new int[now.Length]);
            for (var i = 0; i < lines.Count; i++)
            {
                var (line, states, before) = lines[i];
                var moves = model.Moves[line.Phone];
                for (var s = 0; s < States; s++)
                {
                    var here = i * States + s;
                    var (best, from) = (now[here] + moves[s].Stay, here);
                    if (s > 0 && now[here - 1] + moves[s - 1].Go > best) (best, from) = (now[here - 1] + moves[s - 1].Go, here - 1);
                    if (s == 0)
                        foreach (var earlier in before)
                        {
                            var score = earlier < 0 ? t == 0 ? 0 : float.NegativeInfinity : now[earlier * States + States - 1] + model.Moves[lines[earlier].Line.Phone][^1].Go;
                            if (score > best) (best, from) = (score, earlier < 0 ? -1 : earlier * States + States - 1);
                        }
                    (next[here], origin[here]) = (best + moment[states[s]], from);
                }
            }
            (now, next) = (next, now);
        }
        var last = ends.Select(e => e * States + States - 1).MaxBy(e => now[e]);
        return moments.Length == 0 || float.IsNegativeInfinity(now[last]) ? null : WalkBack(origins, last, now[last]);
    }

    List<Take> WalkBack(int[][] origins, int last, float score)
    {
        var takes = new List<Take>();
        var to = origins.Length;
        for (int t = to - 1, at = last; t >= 0; t--)
        {
            var from = origins[t][at];
            if (from < 0 || from / States != at / States)
            {
                takes.Add(new(lines[at / States].Line, t, to, score));
                to = t;
            }
            at = from;
        }
        takes.Reverse();
        return takes;
    }
}
