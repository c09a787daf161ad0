/*
 * Turns a word that the dictionary lacks into phones in the dictionary's notation, going through
 * its letters from left to right; Lexicon.Find gives the result as the word's only way.
 */
namespace Kestova.Hearing;

/// <summary>A guess at how an unknown word is spoken, such as a name: from its letters, the longest known group first.</summary>
static class Spelling
{
    /// <summary>
    /// Split only at the first space, since x stands for two phones, "K S", and the apostrophe for
    /// none.
    /// </summary>
    static readonly Dictionary<string, string> groups = (
        "a AE|ai EY|ar AA R|au AO|aw AO|ay EY|b B|bb B|c K|cc K|ce S EH|ch CH|ci S IH|ck K|cy S IY|d D|dd D|e EH|ea IY|ee IY|er ER|ew UW|ey IY|f F|ff F|g G|gg G|h HH|i IH|ie IY|igh AY|ir ER|" +
        "j JH|k K|kn N|l L|ll L|m M|mm M|n N|ng NG|nn N|o AA|oa OW|oi OY|oo UW|or AO R|ou AW|ow OW|oy OY|p P|ph F|pp P|qu K W|r R|rr R|s S|sh SH|ss S|t T|tch CH|th TH|tt T|u AH|ur ER|" +
        "v V|w W|wh W|x K S|y Y|z Z|zz Z|' ")
        .Split('|').Select(g => g.Split(' ', 2)).ToDictionary(g => g[0], g => g[1]);

    public static string Sound(string word)
    {
        var phones = new List<string>();
        for (var i = 0; i < word.Length;)
        {
            // No key is longer than three letters: "night" is read n, igh, t.
            var length = Math.Min(3, word.Length - i);
            while (length > 1 && !groups.ContainsKey(word.Substring(i, length))) length--;
            var group = word.Substring(i, length);
            i += length;
            var isLast = i == word.Length;
            // The count is of groups already read, so "he" keeps its EH and "yes" its Y.
            phones.Add((group, isLast, phones.Count) switch
            {
                ("e", true, > 1) => "", // silent, as in "cake"
                ("y", _, > 0) => "IY",
                ("a", true, _) => "AH",
                ("o", true, _) => "OW",
                _ => groups[group],
            });
        }
        // Silent groups leave spare spaces, which Lexicon.WaysOf drops.
        return string.Join(' ', phones);
    }
}
