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

    /// <summary>Seconds that the voice takes for a text, close enough to run without voices.</summary>
    public static float Estimate(string text)
    {
        var clean = Clean(text);
        return clean == ""
            ? 0.5f + 0.2f * text.Count(char.IsLetter) // time to read what can't be said
            : 0.38f + 0.076f * clean.Sum(Letters) + 0.33f * Pause().Count(clean);

        static int Letters(char letter) => char.IsAsciiLetter(letter) ? 1 : char.IsAsciiDigit(letter) ? 4 : 0;
    }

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
