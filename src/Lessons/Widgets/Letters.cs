/*
 * Turns text into pen strokes by looking up each character's path and setting the letters side by
 * side. Strokes has Line.Along cut a path into points, places each letter by the width it really
 * covers, not by its box, and centres the text once the last letter is placed. Has reads the same
 * table and also accepts a space, for which Strokes leaves a blank. The table is filled once and
 * then only read, so calls share no changing state.
 */
namespace Kestova.Lessons;

/// <summary>
/// Letters and digits as a child learns to write them: one path a character, one part of it a stroke, in writing order.
/// Each fills a box 100 wide; capitals reach from 0 down to the line at 100, small letters begin at 44, tails end at 140.
/// </summary>
public static class Letters
{
    /// <summary>
    /// Each M begins a new stroke, so 'A' has three: two slants from the top, then the bar. Where
    /// the pen goes back over a line the path does so too: 'n' runs down to 100 and up to 72 before
    /// its arch, in one stroke. Full rounds are two half arcs, since an arc that ends where it
    /// starts draws nothing. A key entered twice raises no error; the later path wins.
    /// </summary>
    static readonly Dictionary<char, string> paths = new()
    {
        ['A'] = "M50 0 L12 100 M50 0 L88 100 M27 62 H73",
        ['B'] = "M20 0 V100 M20 0 H50 A24 24 0 0 1 50 48 H24 H54 A26 26 0 0 1 54 100 H20",
        ['C'] = "M84 20 A42 50 0 1 0 84 80",
        ['D'] = "M18 0 V100 M18 0 H38 A48 50 0 0 1 38 100 H18",
        ['E'] = "M22 0 V100 M22 0 H80 M22 48 H70 M22 100 H80",
        ['F'] = "M22 0 V100 M22 0 H80 M22 48 H70",
        ['G'] = "M84 20 A42 50 0 1 0 91 58 H58",
        ['H'] = "M18 0 V100 M82 0 V100 M18 48 H82",
        ['I'] = "M50 0 V100 M28 0 H72 M28 100 H72",
        ['J'] = "M66 0 V70 A25 30 0 0 1 16 70",
        ['K'] = "M22 0 V100 M80 0 L24 54 L82 100",
        ['L'] = "M24 0 V100 H80",
        ['M'] = "M12 0 V100 M12 0 L50 66 L88 0 V100",
        ['N'] = "M17 0 V100 M17 0 L83 100 V0",
        ['O'] = "M50 0 A42 50 0 0 0 50 100 A42 50 0 0 0 50 0",
        ['P'] = "M22 0 V100 M22 0 H52 A27 27 0 0 1 52 54 H22",
        ['Q'] = "M50 0 A42 50 0 0 0 50 100 A42 50 0 0 0 50 0 M60 70 L90 104",
        ['R'] = "M22 0 V100 M22 0 H52 A27 27 0 0 1 52 54 H26 L82 100",
        ['S'] = "M80 18 C70 -8 20 -6 20 25 C20 56 82 44 82 75 C82 108 26 108 16 80",
        ['T'] = "M50 0 V100 M14 0 H86",
        ['U'] = "M18 0 V64 A32 36 0 0 0 82 64 V0",
        ['V'] = "M14 0 L50 100 L86 0",
        ['W'] = "M6 0 L29 100 L50 30 L71 100 L94 0",
        ['X'] = "M16 0 L84 100 M84 0 L16 100",
        ['Y'] = "M14 0 L50 50 M86 0 L50 50 V100",
        ['Z'] = "M16 0 H84 L16 100 H84",
        ['a'] = "M76 60 C66 38 20 38 20 72 C20 108 68 106 76 82 V44 V100",
        ['b'] = "M24 0 V100 V74 C28 38 80 36 80 72 C80 108 32 106 24 84",
        ['c'] = "M72 54 A28 28 0 1 0 72 90",
        ['d'] = "M76 60 C66 38 20 38 20 72 C20 108 68 106 76 82 V0 V100",
        ['e'] = "M22 72 H78 A28 28 0 1 0 71 91",
        ['f'] = "M72 8 C56 -6 42 6 42 26 V100 M22 46 H66",
        ['g'] = "M76 60 C66 38 20 38 20 72 C20 108 68 106 76 82 V44 V114 C76 146 34 146 24 126",
        ['h'] = "M24 0 V100 V72 A27 28 0 0 1 78 72 V100",
        ['i'] = "M50 44 V100 M50 18 V22",
        ['j'] = "M58 44 V116 C58 142 32 144 20 130 M58 18 V22",
        ['k'] = "M26 0 V100 M74 44 L28 74 L78 100",
        ['l'] = "M50 0 V100",
        ['m'] = "M12 44 V100 V66 A19 22 0 0 1 50 66 V100 V66 A19 22 0 0 1 88 66 V100",
        ['n'] = "M24 44 V100 V72 A27 28 0 0 1 78 72 V100",
        ['o'] = "M50 44 A28 28 0 0 0 50 100 A28 28 0 0 0 50 44",
        ['p'] = "M24 44 V140 V74 C28 38 80 36 80 72 C80 108 32 106 24 84",
        ['q'] = "M76 60 C66 38 20 38 20 72 C20 108 68 106 76 82 V44 V140",
        ['r'] = "M30 44 V100 V72 C34 50 52 40 72 50",
        ['s'] = "M72 54 C64 40 28 40 28 58 C28 76 74 68 74 86 C74 104 34 104 26 90",
        ['t'] = "M46 12 V82 C46 102 62 102 72 95 M22 44 H72",
        ['u'] = "M22 44 V72 A27 28 0 0 0 76 72 V44 V100",
        ['v'] = "M20 44 L50 100 L80 44",
        ['w'] = "M8 44 L29 100 L50 56 L71 100 L92 44",
        ['x'] = "M22 44 L78 100 M78 44 L22 100",
        ['y'] = "M20 44 L50 100 M80 44 L28 140",
        ['z'] = "M22 44 H78 L22 100 H78",
        ['0'] = "M50 0 A32 50 0 0 0 50 100 A32 50 0 0 0 50 0",
        ['1'] = "M50 0 V100",
        ['2'] = "M20 26 C24 -10 80 -8 78 28 C76 54 34 72 18 100 H82",
        ['3'] = "M22 14 C36 -8 78 -4 76 24 C75 40 60 48 46 48 C66 48 82 58 80 76 C77 106 30 106 18 84",
        ['4'] = "M58 0 L16 66 H86 M66 34 V100",
        ['5'] = "M28 0 L24 46 C42 30 80 38 80 68 C80 104 34 108 18 86 M28 0 H76",
        ['6'] = "M70 2 C40 12 20 42 20 70 C20 110 80 110 80 70 C80 36 30 38 21 64",
        ['7'] = "M18 0 H82 L42 100",
        ['8'] = "M76 22 C72 -8 26 -6 26 24 C26 50 80 46 80 76 C80 108 20 108 20 76 C20 50 78 48 76 22",
        ['9'] = "M78 30 C78 -10 22 -10 22 30 C22 66 70 62 78 32 V100",
        // Shapes are drawn in the same way.
        ['●'] = "M50 0 A50 50 0 0 0 50 100 A50 50 0 0 0 50 0",
        ['■'] = "M0 0 V100 H100 V0 H0",
        ['▲'] = "M50 0 L-8 100 H108 L50 0",
        ['▬'] = "M-30 10 V90 H130 V10 H-30",
        ['♥'] = "M50 24 C38 -12 -4 -4 2 36 C8 64 38 82 50 100 C62 82 92 64 98 36 C104 -4 62 -12 50 24",
    };

    /// <summary>A line of this thickness writes them.</summary>
    public const float Thickness = 14;

    /// <summary>
    /// Space is the width of a character without a path, Gap the clear distance between the painted
    /// edges of neighbours.
    /// </summary>
    const float Space = 40, Gap = 14;

    /// <summary>The strokes of a text in writing order, as points 3 apart; x from its middle, y upwards from its line. A letter that can't be written has none.</summary>
    public static List<Vector2[]> Strokes(string text)
    {
        var strokes = new List<Vector2[]>();
        var x = 0f;
        foreach (var letter in text)
        {
            var written = paths.TryGetValue(letter, out var path) ? Line.Along(path, 3) : [];
            // Without points the defaults give 0 and 40, so a blank has its width and Min and Max
            // don't throw.
            var left = written.SelectMany(s => s).Select(p => p.X).DefaultIfEmpty(0).Min();
            var right = written.SelectMany(s => s).Select(p => p.X).DefaultIfEmpty(Space).Max();
            // The leftmost point lands on x. ToArray and AddRange work the points out at once, as
            // x changes on the next line and a later query would see the new value.
            strokes.AddRange(written.Select(s => s.Select(p => p + new Vector2(x - left, 100)).ToArray()));
            // Half the thickness sticks out on either side of the points, so it is added to the
            // gap: after 'l', which has no width, x grows by 28, after a space by 68.
            x += right - left + Thickness + Gap;
        }
        // The spacing after the last letter doesn't count: "ll" ends with x at 56, the middle is
        // 14, and the lines stand at -14 and 14. Blanks at either end do count and push the
        // letters aside.
        var middle = new Vector2((x - Thickness - Gap) / 2, 0);
        return [.. strokes.Select(s => s.Select(p => p - middle).ToArray())];
    }

    /// <summary>
    /// Case matters, and for a character that gives false Strokes leaves a blank as wide as a
    /// space.
    /// </summary>
    public static bool Has(char letter) => letter == ' ' || paths.ContainsKey(letter);
}
