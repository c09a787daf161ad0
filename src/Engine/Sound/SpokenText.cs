using System.Text;
using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>Turns what stands on the screen into what a voice can say.</summary>
static partial class SpokenText
{
    const string Accented = "àáâãäåçèéêëìíîïñòóôõöùúûüýÀÁÂÃÄÅÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜÝ";
    const string Plain = "aaaaaaceeeeiiiinooooouuuuyAAAAAACEEEEIIIINOOOOOUUUUY";

    /// <summary>Plain English letters, digits and marks; empty when nothing is left to say.</summary>
    public static string Clean(string text)
    {
        var clean = new StringBuilder();
        foreach (var letter in Tag().Replace(text, ""))
            clean.Append(letter switch
            {
                >= '0' and <= '9' or >= 'a' and <= 'z' or >= 'A' and <= 'Z' => letter.ToString(),
                ' ' or '.' or ',' or '!' or '?' or ':' or ';' or '\'' or '-' or '%' or '$' => letter.ToString(),
                '’' or '‘' => "'",
                '。' => ". ",
                '！' => "! ",
                '？' => "? ",
                '，' or '、' or '：' or '；' or '…' or '—' or '–' or '(' or ')' or '"' or '“' or '”' => ", ",
                '+' => " plus ",
                '=' => " equals ",
                '×' => " times ",
                '÷' => " divided by ",
                '&' => " and ",
                '@' => " at ",
                _ => Accented.IndexOf(letter) is >= 0 and var i ? Plain[i].ToString() : " ",
            });
        var spoken = Minus().Replace(clean.ToString(), " minus ");
        spoken = LetterA().Replace(spoken, "ay");
        // One pause where several marks meet.
        spoken = BeforeStop().Replace(Spaces().Replace(spoken, " "), "");
        spoken = Commas().Replace(AfterStop().Replace(spoken, " "), ", ").Trim(' ', ',', '-');
        return spoken.Any(char.IsAsciiLetterOrDigit) ? spoken : "";
    }

    // What the narrator gets wrong, and how to write it so that it is right.
    static readonly Dictionary<string, string> respelled = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Z"] = "zed", ["Mei"] = "May", ["Jun"] = "June", ["Zarir"] = "Zuh reer", ["herb"] = "hurb", ["herbs"] = "hurbs", ["aubergine"] = "ohburzheen", ["aubergines"] = "ohburzheens", ["PE"] = "peeyee",
    };

    // How the letters sound in their words, in the narrator's own signs.
    static readonly Dictionary<char, string> sounds = new()
    {
        ['a'] = "ae", ['b'] = "b ah", ['c'] = "k ah", ['d'] = "d ah", ['e'] = "eh", ['f'] = "f f ah", ['g'] = "g ah", ['h'] = "hh ah", ['i'] = "ih", ['j'] = "jh ah", ['k'] = "k ah",
        ['l'] = "l ah", ['m'] = "m m ah", ['n'] = "n n ah", ['o'] = "aa", ['p'] = "p ah", ['q'] = "k w ah", ['r'] = "r ah", ['s'] = "s s s", ['t'] = "t ah", ['u'] = "ah", ['v'] = "v v ah",
        ['w'] = "w ah", ['x'] = "k s s", ['y'] = "y ah", ['z'] = "z z z",
    };

    /// <summary>
    /// What is read, and what is sounded: in "b, b, bear" a small letter that stands alone is the sound that the word begins with. "The letter b" and "B" are the letter's name.
    /// </summary>
    public static IEnumerable<(string Text, bool IsSound)> Pieces(string clean)
    {
        var from = 0;
        foreach (Match letter in LoneLetter().Matches(clean))
        {
            if (Read(clean[from..letter.Index]) is { } before) yield return (before, false);
            yield return ($"pau {sounds[letter.Value[0]]} pau", true);
            from = letter.Index + letter.Length;
        }
        if (Read(clean[from..]) is { } rest) yield return (rest, false);
    }

    static string? Read(string text) => text.Any(char.IsAsciiLetterOrDigit) ? Word().Replace(text.TrimStart(' ', ',', '.', '!', '?'), word => respelled.GetValueOrDefault(word.Value, word.Value)) : null;

    /// <summary>Seconds that the voice takes for a text, close enough to run without voices.</summary>
    public static float Estimate(string text)
    {
        var clean = Clean(text);
        return clean == ""
            ? 0.5f + 0.2f * text.Count(char.IsLetter) // time to read what can't be said
            : 0.38f + 0.076f * clean.Sum(Letters) + 0.33f * Pause().Count(clean);

        static int Letters(char letter) => char.IsAsciiLetter(letter) ? 1 : char.IsAsciiDigit(letter) ? 4 : 0;
    }

    // "A" and "I" are words, unless a comma or nothing follows.
    [GeneratedRegex(@"(?<![\w'.-]|[Ll]etter )([b-hj-z](?![\w'-]|\.\w)|[ai](?=[,.!?]|$))")]
    private static partial Regex LoneLetter();

    [GeneratedRegex(@"\b[A-Za-z]+\b")]
    private static partial Regex Word();

    [GeneratedRegex("[.!?,:;] ")]
    private static partial Regex Pause();

    [GeneratedRegex("</?[a-zA-Z][^<>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"(?<=\d) ?- ?(?=\d)")]
    private static partial Regex Minus();

    /// <summary>"A is for apple" names the letter, "A cat" doesn't.</summary>
    [GeneratedRegex(@"(?<=\bletter )A\b|\bA\b(?= (is|and|for|says|stands|looks)\b)")]
    private static partial Regex LetterA();

    [GeneratedRegex(" +")]
    private static partial Regex Spaces();

    [GeneratedRegex("[ ,]+(?=[.!?:;])")]
    private static partial Regex BeforeStop();

    [GeneratedRegex("(?<=[.!?:;])[ ,]+")]
    private static partial Regex AfterStop();

    [GeneratedRegex(" ?,[ ,]+| ,")]
    private static partial Regex Commas();
}
