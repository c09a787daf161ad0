using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>Which syllables of a line are strong: 0 for "the", 2 for "zoo", 2.5 where the rhyme is.</summary>
static partial class Prosody
{
    /// <param name="Word">The number of its word.</param>
    /// <param name="Pauses">A comma or a full stop follows.</param>
    public readonly record struct Syllable(int Word, float Stress, bool Pauses = false);

    static readonly HashSet<string> weak = Words("""
        a an the to of and or but in on at for from with by as than so if is are was were am be been it its it's i i'm my your his her our their he
        she we they would could some i'll we'll you'll he's she's that's there's let's into
        """);

    static readonly HashSet<string> middling = Words("you me him them us this that there when like up can do does did has have must will should all here no");

    // Where the main syllable isn't where rules find it.
    static readonly Dictionary<string, int> main = Words("""
        achoo:2 adventure:2 advice:2 afternoon:3 already:2 antarctica:2 australia:2 baguette:2 bamboo:2 beijing:2 cartoon:2 certificate:2
        chandelier:3 chinese:2 cinderella:3 clarinet:3 correct:2 croissant:2 digest:2 directions:2 director:2 disagree:3 disappear:3 disappeared:3
        disappointed:3 eighteen:2 electricity:3 endangered:2 english:1 expedition:3 fifteen:2 garage:2 goodbye:2 gymnastics:2 herself:2 himself:2
        hooray:2 horizon:2 hotel:2 idea:2 important:2 insect:1 instrument:1 invitation:3 july:2 kangaroo:3 koala:2 maracas:2 maria:2 meow:2 museum:2
        musician:2 myself:2 november:2 october:2 olympic:2 orangutan:2 parade:2 perfume:2 piano:2 pretends:2 raccoon:2 recycle:2 referee:3 remind:2
        security:2 shampoo:2 sixteen:2 sombrero:2 souvenir:3 tangerine:3 tanzania:2 themselves:2 thermometer:2 tornado:2 trampoline:3 translates:2
        trombone:2 unbelievable:3 underneath:3 understand:3 vegetarian:3 violin:3 volcano:2 volcanoes:2 without:2 yippee:2 yourself:2 yourselves:2
        zimbabwe:2
        """).Select(w => w.Split(':')).ToDictionary(w => w[0], w => w[1][0] - '1');

    static HashSet<string> Words(string text) => [.. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>All syllables of a line whose words have these vowels, in the narrator's own signs.</summary>
    public static List<Syllable> Of(IReadOnlyList<(string Word, string[] Vowels, bool Pauses)> words)
    {
        var syllables = new List<Syllable>();
        foreach (var (i, (word, vowels, pauses)) in words.Index())
        {
            var strong = Main(word.ToLowerInvariant(), vowels);
            for (var s = 0; s < vowels.Length; s++)
            {
                var stress = vowels.Length == 1 ? Alone(word.ToLowerInvariant())
                    : s == strong ? 2
                    : Math.Abs(s - strong) > 1 && vowels[s] != "ax" ? 1 : 0;
                if (i == words.Count - 1 && s == strong) stress = 2.5f;
                syllables.Add(new(i, stress, pauses && s == vowels.Length - 1));
            }
        }
        return syllables;
    }

    static float Alone(string word) => weak.Contains(word) ? 0 : middling.Contains(word) ? 1 : 2;

    static int Main(string word, string[] vowels)
    {
        if (vowels.Length == 1) return 0;
        if (main.TryGetValue(word, out var known) || word.EndsWith('s') && main.TryGetValue(word[..^1], out known)) return Math.Min(known, vowels.Length - 1);
        return vowels[0] == "ax" || vowels[0] is "ih" or "er" && WeakBeginning().IsMatch(word) ? 1 : 0;
    }

    // "begin", "return", "explain", "surprise" …
    [GeneratedRegex("^(be|de|re(?!f|al)|dis[cgp]|e[lmnqrsx]|i[nt][gscvefs]|ar|surp|for|perh|gor|gir|gui|mi[sr]t|mus)")]
    private static partial Regex WeakBeginning();

    /// <summary>About how many syllables a line has, where no voice can tell: groups of vowels without the silent ones.</summary>
    public static int Estimate(string line) => Word().Matches(line).Sum(word => Math.Max(1, Vowels().Count(word.Value) - (SilentE().IsMatch(word.Value) ? 1 : 0)));

    [GeneratedRegex(@"[\w']+")]
    private static partial Regex Word();

    [GeneratedRegex("[aeiouy]+", RegexOptions.IgnoreCase)]
    private static partial Regex Vowels();

    // "home", "makes" and "jumped", but neither "apple" nor "boxes" nor "wanted".
    [GeneratedRegex("(?<=[aeiouy][^aeiouy]+)((?<![^aeiouy]l)(?<![sxzhcg](?=es))es?|(?<![td])ed)$", RegexOptions.IgnoreCase)]
    private static partial Regex SilentE();
}
