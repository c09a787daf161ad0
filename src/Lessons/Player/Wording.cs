/*
 * Checks English lines against a table of regular expressions, each paired with a better wording,
 * and gathers the lines to be checked from clips and scenes. Flaw takes plain text and reports the
 * first habit in table order that matches, so a line with two faults shows the second one after
 * the first is mended. Lines gets its text through WordsOf, which gives null for a clip without
 * words; it filters those out beforehand, drops empty texts and keeps each pair of voice and words
 * once. Written reads labels instead. Neither calls Flaw: their caller has to pass the texts on.
 */
using System.Text.RegularExpressions;

namespace Kestova.Lessons;

/// <summary>Hears lines as a British parent does: what does nobody say to a child?</summary>
public static partial class Wording
{
    // Each was written more than once. What is right in some sentences isn't here.
    static readonly (Regex Habit, string Better)[] habits =
    [
        (new(@"\bWhat's the weather\?"), "What's the weather like?"),
        (new(@"\bFind the word \w+ \w+\."), "Find the words."),
        (new(@"\b(am|are|is|was|were|'m|'re|'s) the (first|second|third)[.!?]"), "I'm first."),
        (new(@"\b[Ww]e(('re| are| were) (two|three|four|five|six)[.!?])"), "There are two of us."),
        (new(@"\b(ears?|feet|foot|head|nose|tail|toes?|tongue|trunk) looks? out\b"), "It sticks out."),
        (new(@"\bagainst (the )?(cold|fires?|rain|sun)\b"), "It keeps the rain off."),
        (new(@"\b[Hh]old your (cap|hat)\b"), "Hold on to your hat!"),
        (new(@"\bfull mouth\b"), "with your mouth full"),
        (new(@"\b([Ll]isten|[Ll]ook) well\b"), "Listen carefully!"),
        (new(@"\b(Ssh|Sh|Atchoo|Atishoo|Hurray|Miaow)\b", RegexOptions.IgnoreCase), "Shh! Achoo! Hooray! Meow!"),
        (new(@"\b(fun fair|lunch time|road works|tree tops?|water holes?)\b", RegexOptions.IgnoreCase), "one word"),
        (new(@"\b(airplane|apartment|color|cookie|diaper|elevator|faucet|favorite|flashlight|fries|mom|mommy|movie|neighbor|pajama|rooster|sidewalk|(?<!baking )soda|theater|trash)s?\b", RegexOptions.IgnoreCase), "the British word"),
        (new(@"^(Look|Listen|Help|Oh|Oh no|Ouch|Pop|Splash|Whoosh)[!,] ([Ii]t|[Hh]e|[Ss]he|[Tt]he \w+|(?!Here|There)[A-Z]\w+) (comes|cries|dances|eats|falls|flies|jumps|laughs|plays|rides|runs|sings|sits|sleeps|smiles|stands|swims)\b"), "It's coming!"),
        (new(@"\bha(s|ve) cold (ears|feet|hands)\b"), "Her feet are cold."),
        (new(@"\bballs? (is|are) hopping\b"), "It's bouncing."),
        (new(@"\b[Nn]ow (I|you|we|they) stay\b"), "Now you'll stay dry."),
        (new(@"\bWho( is|'s) so \w+\?"), "Who is very tall?"),
        (new(@"\b(may|must) nobody\b"), "Nobody is allowed to."),
        (new(@"\bfrom near\b"), "close up"),
        (new(@"\b([Ii]t's|[Ii]t is) far[.!]"), "It's far away."),
        (new(@"\b(sits?|stands?) in front[.,!?]"), "at the front"),
        (new(@"\b(a|one|two) breads?[.,!?]"), "a loaf"),
        (new(@"\bon the phone with\b"), "on the phone to"),
        (new(@"\bdear (audience|customers)\b"), "Ladies and gentlemen! Everybody!"),
        (new(@"\bbelongs? together\b"), "They go together."),
        (new(@"\bha(s|ve) the same colour as\b"), "They're the same colour."),
        (new(@"\b[Tt]urn (a|two) cards?\b"), "Turn over two cards."),
        (new(@"^\("), "the line itself, not a note about it"),
    ];

    /// <summary>What is said or sung in it; null when nobody speaks.</summary>
    public static string? WordsOf(Clip clip) => clip.HasWords ? NewWord().Replace(clip.Name[(clip.Name.IndexOf(':') + 1)..], "").Split('|')[^1] : null;

    /// <summary>
    /// Matches a stretch between two bars together with the space after it, so that WordsOf cuts it
    /// out and keeps what stands before: "The |cat| sits" becomes "The sits". Without the closing
    /// space nothing matches, and the split that follows keeps what comes after the last bar:
    /// "a|b|c" becomes "c".
    /// </summary>
    [GeneratedRegex(@"\|[^|]+\| ")]
    private static partial Regex NewWord();

    /// <summary>What is wrong with the line, or null.</summary>
    public static string? Flaw(string line) => habits
        .Where(h => h.Habit.IsMatch(line))
        .Select(h => $"\"{line}\" has \"{h.Habit.Match(line)}\", which no British child hears; better: {h.Better}")
        .FirstOrDefault();

    /// <summary>Who says it, and the words.</summary>
    public static IEnumerable<(string Voice, string Words)> Lines(IEnumerable<Clip> clips) =>
        clips.Where(c => c.HasWords).Select(c => (Voice: c.Voice ?? "", Words: WordsOf(c)!)).Where(l => l.Words != "").Distinct();

    /// <summary>What is written in a scene, if it is more than a word.</summary>
    public static IEnumerable<string> Written(Node scene) => scene.AllBelow<Label>().Select(l => RichText.Plain(l.Text).Replace('\n', ' ')).Where(text => TwoWords().IsMatch(text)).Distinct();

    /// <summary>
    /// Wants a small letter, perhaps some punctuation, one space and another letter: "Oh, no"
    /// passes, "Stop!" doesn't. Case counts, so "STOP NOW" and "A cat" are left out too. Written
    /// turns line breaks into spaces first, or words on separate rows of a label wouldn't match.
    /// </summary>
    [GeneratedRegex("[a-z]+[,.!?]* [A-Za-z]")]
    private static partial Regex TwoWords();
}
