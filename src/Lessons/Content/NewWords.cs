using System.Text.RegularExpressions;

namespace Kestova.Lessons;

/// <summary>What a lesson teaches is said alone and slowly before it comes in a sentence for the first time.</summary>
sealed partial class NewWords(IEnumerable<string> words)
{
    // The library card before the library.
    readonly List<string> left = [.. words.OrderByDescending(word => word.Length)];
    readonly Dictionary<string, string> told = [];

    /// <summary>"Look! |kite| I have a kite!" for the first line with a kite. Where it stands alone already, as in "A kite! I have a kite!", the line stays as it is.</summary>
    public string Introduce(string line)
    {
        // A scene may ask for the same line twice.
        if (told.TryGetValue(line, out var known)) return known;
        return told[line] = Sentence().Replace(line, sentence => string.Join(", ", Take(sentence.Value, line)) is { Length: > 0 } found ? $"|{found}| {sentence}" : sentence.Value);
    }

    IEnumerable<string> Take(string sentence, string line)
    {
        var found = new SortedList<int, string>();
        foreach (var word in left.ToArray())
        {
            var itself = $@"(?<![\w-]){Regex.Escape(word)}(e?s)?(?![\w-])";
            var at = Regex.Match(sentence, itself, RegexOptions.IgnoreCase) is { Success: true } match ? match.Index : -1;
            if (at < 0 || found.Any(f => at >= f.Key && at < f.Key + f.Value.Length)) continue;
            left.Remove(word);
            if (!Regex.IsMatch(line, $@"(^|[^\w' ]|\b(and|or)\b)\s*((an?|the|my|your|some|one|no) )?{itself}\s*($|[^\w' ]|(and|or)\b)", RegexOptions.IgnoreCase)) found.Add(at, word);
        }
        return found.Values;
    }

    [GeneratedRegex(@".+?([.!?]""?(?= )|$)\s*")]
    private static partial Regex Sentence();
}
