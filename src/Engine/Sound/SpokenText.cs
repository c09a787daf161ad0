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
                ' ' or '.' or ',' or '!' or '?' or ':' or ';' or '\'' or '-' or '%' or '$' or '|' => letter.ToString(),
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
    static readonly Dictionary<string, string> respelled = """
        Z zed, Mei May, Jun June, Zarir Zuh reer, PE peeyee
        isn't izunt, hasn't hazunt, haven't havvunt, mustn't mussunt
        metre meter, metres meters, centimetre centimeter, centimetres centimeters, kilometre kilometer, kilometres kilometers, litre liter, litres liters
        aubergine ohberjeen, aubergines ohberjeens, bows boes, chameleon kuh meelian, chameleons kuh meelians, cucumbers cucumber's, globes globe's, herb hurb, herbs hurbs, kiwis kiwi's
        maracas muh racka's, orangutan uh rang uh tan, orangutans uh rang uh tans, petrol petrul, toothache toothake, yoghurt yogurt, yoghurts yogurts
        fireflies fire flies, hairdryer hair dryer, headscarf head scarf, motorway motor way, nutshell nut shell, ponytail pony tail, rucksack ruck sack, scarecrow scare crow, superhero super hero
        aww aw, Goldilocks goldy locks, hooray hooray, moustaches mustaches, neighbours neighbors, ow aow, pyjamas pajamas, somersault summersalt, somersaults summersalts, stripy strypee
        practise practice, practised practiced, practises practices, practising practicing, sews soze, unties un ties
        """.Split([',', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split(' ', 2)).ToDictionary(pair => pair[0], pair => pair[1], StringComparer.OrdinalIgnoreCase);

    // Of a word with two sounds it often takes the wrong one.
    static string Choose(string text)
    {
        text = ReadNow().Replace(text, "reed");
        text = CloseIt().Replace(text, "kloze");
        text = LiveHere().Replace(text, "liv");
        text = BowTie().Replace(text, "boe");
        text = LeadTheWay().Replace(text, "leed");
        return ExcuseMe().Replace(text, "excuze");
    }

    const string Past = @"\b(yesterday|last (night|week|month|year|time|\w+day)|ago)\b";

    [GeneratedRegex($@"(?<!\b(have|has|had|\w've|ha(ve|s|d)n't)( (I|you|we|they|he|she|ever|never|already|just|not|all|both))* |{Past}[^.!?]*)\bread\b(?![^.!?]*{Past})", RegexOptions.IgnoreCase)]
    private static partial Regex ReadNow();

    [GeneratedRegex(@"(?<!\b(is|are|was|were|come|stay|so|too|very|how) )\bclose\b(?! (to|up|by)\b)", RegexOptions.IgnoreCase)]
    private static partial Regex CloseIt();

    [GeneratedRegex(@"\blive\b(?! (show|music|band|concert))", RegexOptions.IgnoreCase)]
    private static partial Regex LiveHere();

    [GeneratedRegex(@"(?<!\b(take|takes|took|taking) a )\bbow\b(?! (to|down|wow)\b|-)", RegexOptions.IgnoreCase)]
    private static partial Regex BowTie();

    [GeneratedRegex(@"\blead\b", RegexOptions.IgnoreCase)]
    private static partial Regex LeadTheWay();

    [GeneratedRegex(@"\bexcuse\b(?= (me|us)\b)", RegexOptions.IgnoreCase)]
    private static partial Regex ExcuseMe();

    // How the letters sound in their words, in the narrator's own signs.
    static readonly Dictionary<char, string> sounds = new()
    {
        ['a'] = "ae", ['b'] = "b ah", ['c'] = "k ah", ['d'] = "d ah", ['e'] = "eh", ['f'] = "f f ah", ['g'] = "g ah", ['h'] = "hh ah", ['i'] = "ih", ['j'] = "jh ah", ['k'] = "k ah",
        ['l'] = "l ah", ['m'] = "m m ah", ['n'] = "n n ah", ['o'] = "aa", ['p'] = "p ah", ['q'] = "k w ah", ['r'] = "r ah", ['s'] = "s s s", ['t'] = "t ah", ['u'] = "ah", ['v'] = "v v ah",
        ['w'] = "w ah", ['x'] = "k s s", ['y'] = "y ah", ['z'] = "z z z",
    };

    // What isn't a word at all would be spelled out: "Mmm", "Shh", "Brrr".
    static readonly Dictionary<string, string> murmured = new()
    {
        ["m"] = "m m m", ["hm"] = "hh m m m", ["sh"] = "sh sh sh", ["br"] = "b r r r", ["brm"] = "b r r r m", ["gr"] = "g r r r", ["z"] = "z z z", ["bz"] = "z z z", ["s"] = "s s s", ["pst"] = "p s s t", ["pf"] = "p f f f",
    };

    /// <summary>
    /// What is read, and what is sounded: in "b, b, bear" a small letter that stands alone is the sound that the word begins with. "The letter b" and "B" are the letter's name.
    /// </summary>
    public static IEnumerable<(string Text, bool IsSound)> Pieces(string clean)
    {
        var from = 0;
        foreach (Match sound in Sound().Matches(clean))
        {
            if (Read(clean[from..sound.Index]) is { } before) yield return (before, false);
            yield return ($"pau {(sound.Length == 1 ? sounds[sound.Value[0]] : murmured[Repeated().Replace(sound.Value.ToLowerInvariant(), "$1")])} pau", true);
            from = sound.Index + sound.Length;
        }
        if (Read(clean[from..]) is { } rest) yield return (rest, false);
    }

    static string? Read(string text)
    {
        if (!text.Any(char.IsAsciiLetterOrDigit)) return null;
        text = Choose(DrawnOut().Replace(text, letters => letters.Value[..1]));
        return Word().Replace(text.TrimStart(' ', ',', '.', '!', '?'), word => respelled.GetValueOrDefault(word.Value, word.Value));
    }

    /// <summary>What is said each for itself: "Look! |kite| I have a kite!" has three.</summary>
    public static string[] Parts(string text) => text.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Seconds that the voice takes for a text, close enough to run without voices.</summary>
    public static float Estimate(string text, int pace)
    {
        if (Parts(text) is { Length: > 1 } parts) return parts.Sum(part => Estimate(part, pace)) + (parts.Length - 1) * Narrator.Rest;
        var clean = Clean(text);
        return clean == ""
            ? 0.5f + 0.2f * text.Count(char.IsLetter) // time to read what can't be said
            : 0.2f + (0.1f + 0.076f * clean.Sum(Letters) + 0.33f * Pause().Count(clean)) * 170 / pace;

        static int Letters(char letter) => char.IsAsciiLetter(letter) ? 1 : char.IsAsciiDigit(letter) ? 3 : 0;
    }

    // "A" and "I" are words, unless a comma or nothing follows.
    [GeneratedRegex(@"(?<![\w'.-]|[Ll]etter )([b-hj-z](?![\w'-]|\.\w)|[ai](?=[,.!?]|$)|(?<!\d )(?i:h?m{2,}|hm|s+h+|[bg]r{2,}m?|b?z{2,}|s{3,}|ps+t|pf{2,})(?![\w'-]))")]
    private static partial Regex Sound();

    // "Nooo!" and "Ahhh!", but not "Wheee!" or "Oooh!"
    [GeneratedRegex(@"(?<=[aou])hh+|([a-df-z])\1{2,}(?!h)")]
    private static partial Regex DrawnOut();

    [GeneratedRegex(@"(.)\1+")]
    private static partial Regex Repeated();

    [GeneratedRegex(@"\b[A-Za-z]+?(?:n't)?\b")]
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
