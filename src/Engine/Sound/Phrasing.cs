using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>Where a teacher pauses within a sentence: before the small words that open a new group, never after them.</summary>
static partial class Phrasing
{
    // The first ones open a group most clearly.
    static readonly string[][] openers =
    [
        [.. "and or but because when if so who that while until before after than".Split(' ')],
        [.. "in on at for from with by into under behind over about near between next without through around like as".Split(' ')],
        [.. "is are was were isn't aren't can can't will has have had do does did must should would".Split(' ')],
        [.. "a an the my your his her our their some to of i you he she we they it".Split(' ')],
    ];

    // "Find the word … nut."
    static readonly string[] announcers = ["word", "letter", "number"];

    /// <summary>The text with commas between its groups of words. The slower somebody speaks, the shorter they are.</summary>
    /// <param name="pace">Words a minute.</param>
    public static string Grouped(string text, int pace)
    {
        var most = Math.Max(3, (pace - 85) / 10);
        return Run().Replace(text, run => string.Join(' ', Group(run.Value.Split(' '), most)));
    }

    static string[] Group(string[] words, int most)
    {
        if (words.Length <= most) return words;
        var (worth, at) = Enumerable.Range(1, words.Length - 1).Select(i => (Worth(words, i), i)).Max();
        if (worth <= 0) return words;
        string[] before = Group(words[..at], most);
        before[^1] += ",";
        return [.. before, .. Group(words[at..], most)];
    }

    static float Worth(string[] words, int at)
    {
        var (before, here) = (words[at - 1].ToLowerInvariant(), words[at].ToLowerInvariant());
        if (announcers.Contains(before) && at > 1) return 5;
        var opens = Array.FindIndex(openers, o => o.Contains(here));
        if (opens < 0 || at < 2 || at > words.Length - 2 || openers.Any(o => o.Contains(before))) return 0;
        // Rather in the middle than near an end.
        return openers.Length - opens + 2 - Math.Abs(at - words.Length / 2f) / 2;
    }

    [GeneratedRegex("[^.,!?:; ][^.,!?:;]*")]
    private static partial Regex Run();
}
