using System.Collections.Concurrent;
using System.Text;
using System.Text.RegularExpressions;

namespace Kestova.Hearing;

/// <summary>How words are spoken, in America and in Britain.</summary>
sealed partial class Lexicon
{
    static readonly string[] small =
    [
        "zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve",
        "thirteen", "fourteen", "fifteen", "sixteen", "seventeen", "eighteen", "nineteen",
    ];
    static readonly string[] tens = ["", "", "twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"];

    // As text the dictionary takes a tenth of what its 130,000 words would take one by one.
    readonly byte[] lines;
    readonly ConcurrentDictionary<string, int[][]> found = new();
    readonly Dictionary<string, int> phones;

    /// <summary>Reads a dictionary with lines such as "apple AE P AH L".</summary>
    public Lexicon(string file, string[] phones)
    {
        this.phones = phones.Select((phone, i) => (phone, i)).ToDictionary(p => p.phone, p => p.i);
        using var text = File.OpenRead(file);
        lines = new byte[text.Length + 1];
        lines[0] = (byte)'\n';
        text.ReadExactly(lines.AsSpan(1));
    }

    IEnumerable<string> Find(string word)
    {
        var (ways, name) = (new List<string>(), Encoding.ASCII.GetBytes('\n' + word));
        for (var at = 0; lines.AsSpan(at).IndexOf(name) is >= 0 and var next;)
        {
            at += next + name.Length;
            // "read(2)" is another way to say "read".
            if (lines[at] is not ((byte)' ' or (byte)'(')) continue;
            var line = lines.AsSpan(at);
            line = line[..(line.IndexOf((byte)'\n') is >= 0 and var end ? end : line.Length)];
            ways.Add(Encoding.ASCII.GetString(line[line.IndexOf((byte)' ')..]).TrimEnd());
        }
        return ways.Count > 0 ? ways : [Spelling.Sound(word)];
    }

    /// <summary>Each word of a text with all the ways to say it.</summary>
    public IReadOnlyList<IReadOnlyList<int[]>> Read(string text) => [.. Words(text).Select(WaysOf)];

    /// <summary>"It's 21." has the words "it's", "twenty" and "one"; a café is a "cafe".</summary>
    public static IEnumerable<string> Words(string text) =>
        Word().Matches(text.ToLowerInvariant().Replace('’', '\'').Replace('é', 'e')).SelectMany(match => int.TryParse(match.Value, out var number) ? Count(number) : [match.Value]);

    static IEnumerable<string> Count(int number) => number switch
    {
        < 20 => [small[number]],
        < 100 => [tens[number / 10], .. number % 10 == 0 ? [] : Count(number % 10)],
        < 1000 => [.. Count(number / 100), "hundred", .. number % 100 == 0 ? [] : Count(number % 100)],
        _ => [.. Count(number / 1000), "thousand", .. number % 1000 == 0 ? [] : Count(number % 1000)],
    };

    IReadOnlyList<int[]> WaysOf(string word) => found.GetOrAdd(word, _ =>
        [.. Find(word).SelectMany(way => new[] { way, British(way) }).Distinct().Select(way => way.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(p => phones[p]).ToArray())]);

    public static int Difference(ReadOnlySpan<int> one, ReadOnlySpan<int> other)
    {
        var row = Enumerable.Range(0, other.Length + 1).ToArray();
        foreach (var phone in one)
        {
            var corner = row[0]++;
            for (var i = 0; i < other.Length; i++)
                (corner, row[i + 1]) = (row[i + 1], Math.Min(corner + (phone == other[i] ? 0 : 1), Math.Min(row[i], row[i + 1]) + 1));
        }
        return row[^1];
    }

    // No r is heard in "cart" and "sister", and the o of "pot" is rounder.
    static string British(string way) => ROfCart().Replace(way, "").Replace("ER", "AH");

    [GeneratedRegex(@"\d+|[a-z]+('[a-z]+)*")]
    private static partial Regex Word();

    [GeneratedRegex("(?<=(AA|AO|EH|IH|UH)) R(?! [AEIOU])")]
    private static partial Regex ROfCart();
}
