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

    static readonly string[] pointers = ["here", "there", "me", "not"];

    // Who is spoken to more slowly than this needs a pause in short lines, too.
    const int Beginners = 120;

    // "Find the word … nut."
    static readonly string[] announcers = ["word", "letter", "number"];

    /// <summary>The text with commas between its groups of words. The slower somebody speaks, the shorter they are.</summary>
    /// <param name="pace">Words a minute.</param>
    public static string Grouped(string text, int pace)
    {
        var most = Math.Max(3, (pace - 85) / 10);
        return Run().Replace(text, run => string.Join(' ', Group(run.Value.Split(' '), most, isAll: pace < Beginners && run.Length >= text.Length - 1)));
    }

    /// <param name="isAll">It is a beginner's whole line. Then there may also be a pause within a group, before what is named: "This is … a kite."</param>
    static string[] Group(string[] words, int most, bool isAll = false)
    {
        // "Where is … Grandpa?"
        if (isAll && words is [var who, var verb, var told] && openers[2].Contains(verb) && !openers.Any(o => o.Contains(told)) && !pointers.Contains(told)) return [who, verb + ",", told];
        if (words.Length <= most) return words;
        var (worth, at) = Best(openers);
        if (worth <= 0 && isAll) (worth, at) = Best(openers[^1..]);
        if (worth <= 0) return words;
        string[] before = Group(words[..at], most);
        before[^1] += ",";
        return [.. before, .. Group(words[at..], most)];

        (float Worth, int At) Best(string[][] unbroken) => Enumerable.Range(1, words.Length - 1).Select(i => (Worth(words, i, unbroken), i)).Max();
    }

    /// <param name="unbroken">Small words that stay with the next one.</param>
    static float Worth(string[] words, int at, string[][] unbroken)
    {
        var (before, here) = (words[at - 1].ToLowerInvariant(), words[at].ToLowerInvariant());
        if (announcers.Contains(before) && at > 1) return 5;
        var opens = Array.FindIndex(openers, o => o.Contains(here));
        if (opens < 0 || at < 2 || at > words.Length - 2 || unbroken.Any(o => o.Contains(before))) return 0;
        // Rather in the middle than near an end.
        return openers.Length - opens + 2 - Math.Abs(at - words.Length / 2f) / 2;
    }

    [GeneratedRegex("[^.,!?:; ][^.,!?:;]*")]
    private static partial Regex Run();
}
