namespace Kestova.Hearing;

/// <summary>One phone of what somebody should say, between its neighbours. Way tells in which way the word is said; word -1 is a pause.</summary>
sealed record Line(int Phone, int Before, int After, Place Place, int Word, int Way);

/// <summary>What somebody should say: its phones in all the ways that its words allow, with pauses that may be left out.</summary>
sealed class Script
{
    readonly AcousticModel model;
    readonly List<(Line Line, ushort[] States, (float Stay, float Go)[] Moves, int[] Before)> lines = [];
    readonly List<int> starts = [];
    int[] ends = [-1];

    public int Words { get; }

    /// <summary>Each line with the numbers of those that may stand before it; -1 is the beginning.</summary>
    public IReadOnlyList<(Line Line, ushort[] States, (float Stay, float Go)[] Moves, int[] Before)> Lines => lines;

    /// <summary>The lines that may be the last.</summary>
    public IReadOnlyList<int> Ends => ends;

    /// <summary>Each word comes with all the ways to say it.</summary>
    public Script(AcousticModel model, IReadOnlyList<IReadOnlyList<int[]>> words)
    {
        (this.model, Words) = (model, words.Count);
        Pause();
        for (var i = 0; i < words.Count; i++)
        {
            var (before, after) = (i == 0 ? model.Silence : words[i - 1][0][^1], i == words.Count - 1 ? model.Silence : words[i + 1][0][0]);
            int[] said = [.. words[i].Select((way, number) => Say(way, before, after, i, number))];
            starts.AddRange(said.Zip(words[i], (end, way) => end - way.Length + 1));
            ends = said;
            Pause();
            if (Words > 1) MayRepeat(i);
        }
    }

    void Pause()
    {
        int[] before = [.. ends, .. Enumerable.Range(lines.Count, model.Pauses.Length)];
        foreach (var phone in model.Pauses) Add(new(phone, -1, -1, Place.Inside, -1, 0), before);
        ends = before;
    }

    // Small children begin again: "The, the cat".
    void MayRepeat(int word)
    {
        const int most = 3;
        var silence = lines.Count - model.Pauses.Length;
        foreach (var start in starts.Where(start => lines[start].Line.Word > word - most))
            lines[start] = lines[start] with { Before = [.. lines[start].Before, silence] };
    }

    int Say(int[] way, int before, int after, int word, int number)
    {
        var from = ends;
        for (var i = 0; i < way.Length; i++)
        {
            var (isFirst, isLast) = (i == 0, i == way.Length - 1);
            var place = isFirst && isLast ? Place.Only : isFirst ? Place.First : isLast ? Place.Last : Place.Inside;
            from = [Add(new(way[i], isFirst ? before : way[i - 1], isLast ? after : way[i + 1], place, word, number), from)];
        }
        return from[0];
    }

    int Add(Line line, int[] before)
    {
        lines.Add((line, model.StatesOf(line.Phone, line.Before, line.After, line.Place).ToArray(), model.Moves[line.Phone], before));
        return lines.Count - 1;
    }
}
