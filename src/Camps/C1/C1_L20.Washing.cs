/*
 * Builds a rubbing-out game with a wet sponge on six surfaces. V3 flattens boards into one list,
 * pairing the card for a letter with the node that lies beneath it, and hands cards, panels,
 * questions and answer counts to a C1_L20_V3. Its local functions PlaceOf, Below and Written turn
 * a board number and a position in that board's string into nodes, while Surface and Ink choose
 * the scenery and the letter colour. The board number ties these together, so a new board needs
 * its own case in both and a question that names it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Somebody has written on everything: Fox and Horse go round with a sponge.
public sealed partial class C1_L20
{
    /// <summary>
    /// One string is one board and one character is one card. Capitals are written letters; lower
    /// case stands for pictures, f to j for the lesson's words and a and b for two extras. Pictures
    /// and colours are looked up with IndexOf, so a character outside these sets gives -1 and
    /// throws.
    /// </summary>
    static readonly string[] boards = ["FGFHJF", "GFIGHG", "HIHFHGHJ", "FIGJHGFJIH", "fghijfghijab", "IJJIIJIJ"];

    // On the street, on tiles, on the barn, on the blackboard, on the fridge, and on the ice.
    static IEnumerable<Node> Surface(int board) => board switch
    {
        0 =>
        [
            Grounds.Stretched("cobbles", 0, 0, 1960, 1300, "#A9A3C9"),
            Pic("🍂", -850, -430, 170).Floating(),
            Pic("🪣", 830, -430, 230).Floating(),
        ],
        1 =>
        [
            Box(0, 0, 1960, 1120, 0, "#D5F1F7", "#A6DCEC"),
            .. Enumerable.Range(0, 15).Select(i => Near("wall tiles", (i % 5 - 2) * 398, (1 - i / 5) * 398, 400)),
            Pic("rubber-duck", -830, -430, 220).Floating(),
            Friend(horse, 820, Pose.Laugh, .55f, -620),
        ],
        2 =>
        [
            Grounds.Stretched("boards", 0, 0, 1960, 1300, "#E8695A"),
            Box(0, 385, 1960, 44, 6, "#FFF3E4", "#E3CDB8"),
            Near("wildflowers", -800, -430, 420),
            Near("wheat", 800, -480, 560),
        ],
        3 => [Landscape(new(Place.Classroom)), .. Sponge.Onlookers(390, "fox", "🐴"), Panel("board", 0, 25, 1800, 730, "#C08552", Panel("surface", 0, 0, 1740, 670, "#2F7D5C"))],
        4 =>
        [
            Box(0, 0, 1960, 1120, 0, "#DDF3FF", "#A9CDEB"),
            Box(0, 395, 1960, 14, 0, "#8FB4D6"),
            Box(-900, 60, 44, 560, 22, "#FFFFFF", "#B4C4DC"),
            Friend("mouse", 850, Pose.Hush, .7f, -560),
        ],
        _ =>
        [
            Landscape(new(Place.Snow), 1.3f),
            Box(0, 0, 1860, 700, 60, "#E9FAFF", "#9FD8F2").Edged(20, "#FFFFFFC0"),
            Pic("🍦", 0, 20, 690).Floating(),
        ],
    };

    /// <summary>
    /// The letter is an index into colours, from 0 for F to 4 for J. Only boards 0 to 3 come here:
    /// board 4 holds pictures, and board 5 is written in white.
    /// </summary>
    static Color Ink(int board, int letter) => board switch
    {
        1 => colours[letter].Darker(.12f),
        2 => Color.White.Mix(colours[letter], .25f),
        _ => colours[letter].Lighter(.45f),
    };

    public Node V3()
    {
        var part = new C1_L20_V3 { startupAnimationType = 1 };
        Sprite Drawn(char letter) => letter switch { 'a' => "🍎", 'b' => "⚽", _ => Words["fghij".IndexOf(letter)].Picture };
        // ToArray matters: the list is walked several times, and a lazy one would build new nodes
        // on each pass, so the cards linked here would not be the ones in the panels. Cards run on
        // across boards, so board 1 starts at index 6.
        var all = boards.SelectMany((board, b) => board.Select((letter, i) => (Board: b, Letter: letter, Below: Below(b, letter, i), Card: Written(b, letter, i)))).ToArray();
        foreach (var (_, _, below, card) in all) card["right"].Add(new ComesAlive { Does = below });
        (part.cards, part.cardTransList) = (
            [.. all.Select(a => new Card { _identifier = $"{a.Letter}", _sprite = char.IsLower(a.Letter) ? Drawn(a.Letter) : null })],
            [.. all.Select(a => a.Card)]);
        // The surface comes first, then what lies below, then the cards that cover it. The panel
        // stands at y 25, and the surface is shifted by -25 so that its coordinates count from the
        // middle of the scene.
        part.itemsPanelList = [.. boards.Select((_, b) => Later(Group($"panel {b}", 0, 25, 1720, 670,
        [
            AsOne(Surface(b)).At(0, -25),
            .. all.Where(a => a.Board == b).Select(a => a.Below),
            .. all.Where(a => a.Board == b).Select(a => a.Card),
        ])))];
        (string Line, string Answer, int Board)[] questions =
        [
            ("Rub out every F.", "F", 0), ("Rub out every G.", "G", 1), ("Rub out every H.", "H", 2),
            ("Two Js! Rub them out.", "J", 3),
            ("Rub out every F.", "F", 3),
            ("Now every I.", "I", 3),
            ("Rub out every G.", "G", 3),
            ("And now every H.", "H", 3),
            ("F is for fish. Rub out the fish.", "f", 4),
            ("I is for ice cream. Rub out the ice cream.", "i", 4),
            ("A is for apple. Rub out the apple.", "a", 4),
            ("H is for horse. Rub out the horses.", "h", 4),
            ("J is for juice. Rub out the juice.", "j", 4),
            ("B is for ball. Rub out the ball.", "b", 4),
            ("G is for grapes. Rub out the grapes.", "g", 4),
            ("What is behind the letters? Rub out every J.", "J", 5), ("Rub out every I. Look!", "I", 5),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        // Counts by exact case: F in FGFHJF gives 3, while f on board 4 gives 2 and a gives 1. On
        // board 3 five questions with 2 each use up its ten letters.
        part.rightAnswersCount = [.. questions.Select(q => boards[q.Board].Count(c => q.Answer[0] == c))];
        part.eraser = Sponge.Wet();
        part.animator = part.eraser.Get<Animator>();
        return On(Place.Street, Scene(part,
        [
            Group("opening", 0, 1100, 900, 700, Friend("fox", -220, Pose.Cheer, 1.2f, -420, "🧽"), Friend(horse, 330, Pose.Wave, 1, -420)),
            .. part.itemsPanelList,
            part.eraser,
        ]));

        // They stand a little crooked, as on every wall.
        static (Vector2 At, float Size) PlaceOf(int b, int i)
        {
            // Makes two rows, the upper one longer if the length is odd. Ten letters give 5
            // columns, a step of 336 and a size of 290; twelve give 6, 280 and 260.
            var columns = (boards[b].Length + 1) / 2;
            var step = Math.Min(420, 1680f / columns);
            return (new((i % columns - (columns - 1) / 2f) * step, (i < columns ? 165 : -160) + i % 3 * 20 - 20), Math.Min(step - 20, 290));
        }

        // Where a letter was, there is what it is for; where a thing was, there is its letter. Behind the last ones all is one picture.
        Node Below(int b, char letter, int i)
        {
            var (at, size) = PlaceOf(b, i);
            return Later(b == 5 ? AsOne()
                : Pic(char.IsLower(letter) ? $"clay letter/{char.ToUpperInvariant(letter)}/cheers/glad" : Drawn(char.ToLowerInvariant(letter)), at.X, at.Y, size, new Springy()).Floating());
        }

        Node Written(int b, char letter, int i)
        {
            // The same b and i as in Below put the card exactly over what it hides. Only the ice
            // has coloured tiles; elsewhere the shape is clear and the surface shows through.
            var (at, size) = PlaceOf(b, i);
            var isIce = b == 5;
            return Group($"{letter} {b} {i}", at.X, at.Y, size, 300,
                new Shape { Color = isIce ? colours["FGHIJ".IndexOf(letter)] : Color.Clear, Radius = 50 },
                RightMark(size, 300),
                Group("face", 0, 0, size, 300,
                    char.IsLower(letter) ? Named("Image", Pic(Drawn(letter), 0, 0, size))
                        : Text($"{letter}", 280, 0, 0, size, 300, isIce ? Color.White : Ink(b, "FGHIJ".IndexOf(letter)), weight: 800)),
                WrongSign(size * .7f));
        }
    }
}
