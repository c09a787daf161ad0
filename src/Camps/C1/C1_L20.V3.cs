/*
 * Builds the sponge game, in which letters and steamed panes are wiped from eight surfaces and
 * show what is underneath. The strings in boards drive it: a character's string picks the surface,
 * its position gives the place, and its case tells a written letter from a misty picture. V3 turns
 * each character into a card and a node below it, groups them into one panel per board, and
 * derives the right counts from the questions. Surface, PlaceOf, Below and Written all switch on
 * the same board number, so a new or moved board must be followed through all of them.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

// Somebody has written on everything: Fox and Horse go round with a sponge.
public sealed partial class C1_L20
{
    // Nobody asks for the last pane of the bus and of the hut, so what is found last isn't the only thing left.
    static readonly string[] boards = ["FHFHHF", "GFFGFG", "HIHHII", "FJGIHJ", "afi", "jhf", "bgi", "JIIJJIIJ"];

    // On a bus, on tiles, on the barn, on the blackboard, on the fridge, and on the ice. One of them washes, and somebody looks on.
    static IEnumerable<Node> Surface(int board) => board switch
    {
        0 =>
        [
            Landscape(Place.Street, 1.3f, 0, 60),
            .. new[] { -360f, 380 }.SelectMany(x => new[] { Oval(x, -345, 230, 230, "#4A5578"), Oval(x, -345, 110, 110, "#DCE7F5") }),
            Box(0, 30, 1360, 720, 90, "#FFD65C", "#F5B83C"),
            Box(0, -290, 1360, 30, 0, "#F2647A"),
            Washes("fox", -800),
            Friend("🐦", 500, Pose.Cheer, .4f, 385),
        ],
        1 =>
        [
            Box(0, 0, 1960, 1120, 0, "#D5F1F7", "#A6DCEC"),
            .. Enumerable.Range(0, 15).Select(i => Near("wall tiles", (i % 5 - 2) * 398, (1 - i / 5) * 398, 400)),
            Washes("pip", -800),
            Friend(horse, 840, Pose.Laugh, .85f, -500),
            Pic("🫧", 790, 330, 230),
        ],
        2 =>
        [
            Grounds.Stretched("boards", 0, 0, 1960, 1300, "#E8695A"),
            Box(0, 425, 1960, 44, 6, "#FFF3E4", "#E3CDB8"),
            Near("wheat", 820, -480, 560),
            Washes("fox", -800),
            Friend("🐄", 830, Pose.Cheer, .75f, -450),
        ],
        3 =>
        [
            Landscape(Place.Classroom),
            Panel("board", 0, 30, 1380, 760, "#C08552", Panel("surface", 0, 0, 1320, 700, "#2F7D5C")).Wooden(),
            AsOne([new TurnsWithQuestions { First = 3 }, .. TooMuchWater().Select(Later)]),
        ],
        // Windows that are all steam: at home, on a bus, and in the mountains.
        4 => Window(board, new(Place.Garden, Mood.Evening), "#C98E5C"),
        5 => Window(board, new(Place.Farm), "#FFD65C"),
        6 => Window(board, new(Place.Snow, Mood.Evening), "#7FB2E8"),
        _ =>
        [
            Landscape(Place.Snow, 1.3f),
            Box(0, 0, 1860, 700, 60, "#E9FAFF", "#9FD8F2").Edged(20, "#FFFFFFC0"),
            Pic(IceCream, 0, 10, 760).Floating(),
            Pic("💧", -90, -60, 90).Moves(-90, -330, .3f, .6f), Pic("💧", 110, 0, 110).Moves(110, -330, .9f, .6f),
            Friend("fox", -640, Pose.Mouth, 1.1f, -340).Feels(Feeling.Yummy).Meant(),
            Friend(horse, 630, Pose.Laugh, 1, -340).Meant(),
        ],
    };

    // With each question on the blackboard there is more of it.
    static IEnumerable<Node> TooMuchWater()
    {
        // The water's centre lies 200 under y and it is 400 high, so y is its surface: -330 first,
        // then -300, a little higher. It comes last to cover the feet of those standing in it.
        static Node Flooded(float y, params IEnumerable<Node> there) => AsOne([.. there, Flat("water", 0, y - 200, 1960, 400, "#4FB8DC", 0)]);
        // Five pictures for the five questions on the blackboard, which are numbers 3 to 7 in V3's
        // list, counted from 0. That is why Surface sets First = 3; a question put in before them,
        // or one more for the blackboard, has to be matched there and here.
        return
        [
            AsOne(Washes("panda", -810), Friend("owl", 810, Pose.Clap, 1.1f, -470)),
            AsOne(Friend("panda", -790, Pose.Laugh, .95f, -470), Friend("owl", 810, Pose.Shrug, 1.1f, -470).Feels(Feeling.Surprised).OnFace(Pic("🧽", 0, 0, 0), -.5f, .7f), Pic("💧", 700, -60, 90)),
            AsOne(Washes("panda", -810), Friend("owl", 810, Pose.Head, 1.1f, -470).Feels(Feeling.Surprised), Pic("🫧", -780, 330, 300), Pic("🫧", 800, 360, 330), Pic("🫧", 760, -360, 330)),
            Flooded(-330, Friend("panda", -800, Pose.Eyes, .95f, -450).Feels(Feeling.Surprised), Friend("owl", 820, Pose.Cheer, 1.1f, -430).Feels(Feeling.Surprised)),
            Flooded(-300, Friend("panda", -800, Pose.Cheer, .95f, -400).Feels(Feeling.Laughs), Pic("🛟", -800, -270, 330), Friend("owl", 800, Pose.Cheer, 1, -330).Feels(Feeling.Laughs), Pic("rubber-duck", 800, -290, 330)),
        ];
    }

    static IEnumerable<Node> Window(int board, Backdrop outside, Color frame)
    {
        var panes = boards[board].Length;
        var width = 1800f / panes;
        // Three panes are 600 wide, so the four posts stand at -947, -300, 300 and 947. The outer
        // ones are 130 wide instead of 36, and the shift of 47 is half that difference: it keeps
        // their inner edge at 882, just where PlaceOf ends the outer panes. The two bars leave 790
        // between them, the height Written gives a pane.
        return
        [
            Landscape(outside, 1.4f, 0, 60),
            .. Enumerable.Range(0, panes + 1).Select(i => Box((i - panes / 2f) * width + (i == 0 ? -47 : i == panes ? 47 : 0), 25, i % panes == 0 ? 130 : 36, 830, 0, frame, frame.Darker(.1f))),
            .. new[] { 505f, -455 }.Select(y => Box(0, y, 1960, 170, 0, frame, frame.Darker(.1f))),
        ];
    }

    // Who is behind a pane, and with what.
    static Node Behind(char thing, float x) => thing switch
    {
        'f' => Friend("bear", x, Pose.Hold, .9f, -350, Fish),
        'i' => Friend("rabbit", x, Pose.Eat, .85f, -350, IceCream),
        'a' => Friend("mouse", x, Pose.Eat, .95f, -350, "🍎"),
        'h' => Friend("pip", x, Pose.RideAHorse, .95f, -350),
        'j' => Friend("panda", x, Pose.Drink, .95f, -350, Juice),
        'b' => Friend("jun", x, Pose.Hold, .95f, -350, "⚽"),
        _ => Friend("owl", x, Pose.Eat, 1, -350, TheGrapes),
    };

    static Node Washes(string who, float x) => Friend(who, x - 55, Pose.Hold, .95f, -470, "🧽").FacingRight();

    /// <summary>
    /// The letter comes as its index in FGHIJ. Written asks for ink only on boards 0 to 3, so the
    /// last case serves the blackboard, where the colours have to be light.
    /// </summary>
    static Color Ink(int board, int letter) => board switch
    {
        0 or 1 => colours[letter].Darker(.12f),
        2 => Color.White.Mix(colours[letter], .25f),
        _ => colours[letter].Lighter(.45f),
    };

    public Node V3()
    {
        var part = new C1_L20_V3 { startupAnimationType = 1 };
        // Apple and ball aren't among the lesson's words and are named here. The others rely on
        // Words being in the order f, g, h, i, j; any further letter would give index -1 and
        // throw.
        Sprite Drawn(char letter) => letter switch { 'a' => "🍎", 'b' => "⚽", _ => Words["fghij".IndexOf(letter)].Picture };
        // One flat list, board after board. Cards, their nodes and the panels are all taken from
        // it, so cards and cardTransList agree index by index.
        var all = boards.SelectMany((board, b) => board.Select((letter, i) => (Board: b, Letter: letter, Below: Below(b, letter, i), Card: Written(b, letter, i)))).ToArray();
        // Links a card's mark to the node below it, so Written must already have put the mark into
        // the card.
        foreach (var (_, _, below, card) in all) card["right"].Add(new ComesAlive { Does = below });
        (part.cards, part.cardTransList) = (
            [.. all.Select(a => new Card { _identifier = $"{a.Letter}", _sprite = char.IsLower(a.Letter) ? Drawn(a.Letter) : null })],
            [.. all.Select(a => a.Card)]);
        // The order matters: the surface, then what is hidden, then the letters that cover it. The
        // panel sits at y 25, and the surface is moved back by 25 so that its own coordinates hold
        // for the whole scene.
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
            ("Rub out the F.", "F", 3),
            ("Now the I.", "I", 3),
            ("Rub out the G.", "G", 3),
            ("And now the H.", "H", 3),
            ("F is for fish. Find the fish!", "f", 4),
            ("I is for ice cream. Find the ice cream!", "i", 4),
            ("A is for apple. Find the apple!", "a", 4),
            ("H is for horse. Find the horse!", "h", 5),
            ("J is for juice. Find the juice!", "j", 5),
            ("B is for ball. Find the ball!", "b", 6),
            ("G is for grapes. Find the grapes!", "g", 6),
            ("What is behind the letters? Rub out every J.", "J", 7), ("Rub out every I. Look!", "I", 7),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        // Counted from the board itself, so changing a string keeps the number right: F in FHFHHF
        // gives 3, J in JIIJJIIJ gives 4. Case counts, as it does in the card identifiers.
        part.rightAnswersCount = [.. questions.Select(q => boards[q.Board].Count(c => q.Answer[0] == c))];
        part.eraser = Sponge.Wet();
        part.animator = part.eraser.Get<Animator>();
        return On(Place.Street, Scene(part,
        [
            Group("opening", 0, 1100, 900, 700, Friend("fox", -220, Pose.Cheer, 1.2f, -420, "🧽"), Friend(horse, 330, Pose.Wave, 1, -420)),
            .. part.itemsPanelList,
            part.eraser,
        ]));

        static bool IsPane(int b) => b is >= 4 and < 7;

        // They stand a little crooked, as on every wall; those on the ice hide all of it.
        static (Vector2 At, float Size) PlaceOf(int b, int i)
        {
            // Three panes come to stand at -600, 0 and 600, each 564 wide. The 36 left over is the
            // width of an inner post in Window.
            if (IsPane(b)) return (new(((i - (boards[b].Length - 1) / 2f) * 1800 / boards[b].Length), 0), 1800f / boards[b].Length - 36);
            // The letters stand in two rows, and an odd number would put the extra one on top.
            // Panes have returned already, so b > 3 below can only mean the ice.
            var columns = (boards[b].Length + 1) / 2;
            var (step, first) = (b > 3 ? 430 : 1240f / columns, i < columns);
            // Centres each row on 0 by its own length: with six letters, 0 to 2 and 3 to 5 both
            // give -1, 0 and 1.
            var x = first ? i - (columns - 1) / 2f : i - columns - (boards[b].Length - columns - 1) / 2f;
            // On the ice a tile is 432 wide at a step of 430, and 334 high with rows 330 apart, so
            // neighbours overlap slightly and no gap gives the picture away.
            return (new(x * step + (b < 3 ? 25 : 0), (first ? 165 : -165) + 0), b == 7 ? 432 : 380);
        }

        // Out of a letter comes what it is for, or somebody who likes it; behind a misty pane is who has the thing, and its letter. Behind the last ones is one picture.
        Node Below(int b, char letter, int i)
        {
            var (at, size) = PlaceOf(b, i);
            // The ice cream is part of the surface here, yet the card's link still needs a node,
            // so it gets an empty one.
            if (b == 7) return Later(AsOne());
            if (IsPane(b)) return Later(AsOne(Behind(letter, at.X - 90), Clay($"{char.ToUpperInvariant(letter)}/cheers/glad", at.X + 145, -355, 310)));
            // Tells repeated letters apart, so that they don't all bring the same thing. The Fs of
            // FHFHHF have 0, 1 and 2 before them: the first brings the plain fish, the second Fox
            // with a fish, the third Bear fishing. Pairs without a case of their own fall through
            // to the plain picture.
            var before = boards[b][..i].Count(l => l == letter);
            Sprite shows = (letter, before) switch
            {
                ('F', 1) => Doing("fox", Pose.Hold, "🐠"),
                ('F', 2) => Doing("bear", Pose.Fish),
                ('G', 1) => Doing("panda", Pose.Eat, TheGrapes),
                ('G', 2) => Doing("mouse", Pose.Eat, TheGrapes),
                ('H', 1) => Doing("mouse", Pose.RideAHorse),
                ('H', 2) => Doing("pip", Pose.RideAHorse),
                ('I', _) => Doing("jun", Pose.Eat, IceCream),
                ('H', 0) when b == 3 => Doing("mei", Pose.RideAHorse),
                ('J', 1) => Doing("pip", Pose.Drink, Juice),
                _ => Drawn(char.ToLowerInvariant(letter)),
            };
            // It looks about, and jumps off.
            return Later(AsOne(Pic(shows, at.X, at.Y, 300).Grows(b == 3 ? 1.65f : 1.3f, 0, .3f).Moves(at.X * 1.3f, -1000, 2.1f, .6f).Leaves(2.7f).Floating()));
        }

        static Color Tile(char letter) => colours["FGHIJ".IndexOf(letter)];

        // The I has its strokes.
        static Node Letter(char letter, float size, Color color) => letter == 'I'
            ? AsOne(Box(0, 0, size * .17f, size * .68f, size * .06f, color), Box(0, size * .27f, size * .46f, size * .15f, size * .06f, color), Box(0, size * -.27f, size * .46f, size * .15f, size * .06f, color))
            : Named("written", Text($"{letter}", size, 0, 14, 380, 760, color, weight: 800));

        Node Written(int b, char letter, int i)
        {
            var (at, size) = PlaceOf(b, i);
            var isIce = b == 7;
            var height = isIce ? 334 : IsPane(b) ? 790 : 300;
            // The name carries letter, board and position because the same letter occurs several
            // times on a board. A small letter becomes its picture with a pale pane laid over it;
            // a capital becomes the letter itself, with a tile under it on the ice.
            return Group($"{letter} {b} {i}", at.X, at.Y, size, height,
                new Shape { Color = isIce ? Tile(letter).Darker(.12f) : Color.Clear, Radius = isIce ? 8 : 50 },
                RightMark(size, height),
                Group("face", 0, 0, size, height,
                    char.IsLower(letter) ? Named("Image", AsOne(Pic(Drawn(letter), 0, 0, Math.Min(size * .86f, 600)).Floating(), Box(0, 0, size, height, 0, "#EAF6FF98", "#CFE4F5B0")))
                        : isIce ? AsOne(Box(0, 0, size - 14, height - 14, 44, Tile(letter).Lighter(.3f), Tile(letter)), Letter(letter, 300, Color.White))
                        : Letter(letter, 420, Ink(b, "FGHIJ".IndexOf(letter)))),
                WrongSign(Math.Min(size, height) * .7f));
        }
    }
}
