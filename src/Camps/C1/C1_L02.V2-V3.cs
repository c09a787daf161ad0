/*
 * Builds two parts in which the child draws over the page. In V2 a number is written on a sheet;
 * when the guide reports it done, the part waits for the praise, hides the sheet and shows the
 * number alive. In V3 two to five things sit in a row over spots for lines, and after eight
 * seconds the answer appears and the things jump. The parts reach into the pages by the names
 * "alive", "paper" and "things" and by child index, and each has one canvas for all of its pages,
 * which is wiped between sections.
 */
namespace Kestova.Camps;

// Numbers to write while a bath runs over, and a line for each of those who sit in a row.
public sealed partial class C1_L02
{
    // The bath runs over, and carries Pip out into the world.
    static Backdrop[] Floats => [new(Place.Bathroom), new(Place.Street), new(Place.River), new(Place.Island), new(Place.Beach, Mood.Evening)];

    public Node V2()
    {
        var part = new C1_L02_V2();
        Tell(part,
            "This is number one. Write one.", "This is number two. Write two.", "This is number three. Write three.",
            "This is number four. Write four.", "This is number five. Write five.");
        // Said when the number is written, so they have to follow the order of things.
        string[] praises = ["One bus!", "Two ducks!", "Three stars!", "Four fish!", "Five flowers!"];
        var scene = Scene(part, things.Select((thing, i) =>
        {
            // The water rises by 65 with each number, from -480 to -220.
            var water = -480 + i * 65;
            // As many things as the number says are glad when it is written.
            Node[] all = [.. dice[i].At.Select(at => InABubble(thing, at.X, at.Y, dice[i].Size * .95f))];
            // The letter gets the very nodes that the page shows in "things", so those in the
            // picture are the ones that are glad.
            var letter = ToWrite($"{i + 1}", praises[i], all);
            // Later children cover earlier ones: the water hides the lower part of the bath, and
            // the sheet lies over the water. The part looks up "alive" and "paper" by name each
            // time it changes the page.
            var page = Page(Floats[i],
            [
                Pic("soft light", 585, 90, 1200),
                .. PipBathes(i, water),
                Later("alive", Alive(i, thing)),
                Water(water),
                Sheet(i, letter),
                Group("things", 560, 90, 800, 800, all).Sized(.95f),
            ]).Bare();
            var guide = letter.Get<LetterGuide>()!;
            guide.Tint = sheets[i].Tint;
            // The page goes along with the call, so that the part can tell whether the child has
            // moved on to another section while it waited, and then leave everything as it is.
            guide.Done.Add(part.ComesAlive, page);
            return page;
        }));
        // The canvas is added last, so it lies over the pages and they keep their numbers.
        part.mouseDraw = scene.Add(Canvas(Color.Orange, 16)).Get<MouseDraw>();
        return On(Place.Bathroom, scene);
    }

    // She writes on the steamy mirror, on a café's board, a leaf, a sail, and at last in the sand.
    static readonly (Color Top, Color Bottom, Color Rim, float Round, Color Tint)[] sheets =
    [
        ("#DDF6FF", "#A6DBEE", "#F2C45A", 120, "#FFFFFF"),
        ("#3B7A66", "#2A5E4E", "#B97C48", 30, "#78B39F"),
        ("#A6E07F", "#5FB55A", "#4C9A4A", 300, "#D9F5BE"),
        ("#FFFDF6", "#F3E3CC", "#E8657E", 20, "#CFE3F7"),
        ("#FBE2AE", "#E9BE7C", "#D39C5B", 70, "#D9A55E"),
    ];

    static Node Sheet(int i, Node letter)
    {
        // The tint is left out here, because V2 gives it to the letter's guide.
        var (top, bottom, rim, round, _) = sheets[i];
        // Leaf and sail are just other corners and colours: 300 is nearly half of the width of 620
        // and makes the ends round, 20 keeps them almost square.
        return Group("paper", -150, 90, 620, 790, new Shape { Color = top, Bottom = bottom, Radius = round, Border = 26, BorderColor = rim, Shadow = 14 }, new Paper(), letter);
    }

    // The number itself gets arms and legs, and takes what it counts for a ride, or a ride on it.
    static Node Alive(int i, Sprite thing) => i switch
    {
        1 => AsOne(Pic(thing, -150, -130, 620).Floating(), ClayLetters.Clay("2/sits/glad", -110, -50, 560)).Moves(0, 40, .1f, .4f).Moves(0, 0, .5f, .4f),
        3 => AsOne(ClayLetters.Clay("4/cheers/glad", -130, -330, 820), Pic(thing, -420, 130, 260).Bobs(0, 120, .2f, .5f)).Moves(0, 40, .1f, .4f).Moves(0, 0, .5f, .4f),
        _ => AsOne(ClayLetters.Clay($"{i + 1}/carries/glad", -150, -360 + i * 20, 640), Pic(thing, -150, 330 + i * 10, 290)).Moves(0, 40, .1f, .4f).Moves(0, 0, .5f, .4f),
    };

    /// <summary>
    /// The thing takes .88 of the bubble and leaves a rim; the gleam comes last, to lie on top.
    /// </summary>
    static Node InABubble(Sprite thing, float x, float y, float size) => Group("bubble", x, y, size, size,
        new Springy(),
        Oval(0, 0, size, size, "#FFFFFF50", "#9FE8FF66").Edged(5, "#FFFFFFB0"),
        Pic(thing, 0, 0, size * .88f),
        Gleam(new(size, size), .84f, size * .04f));

    // With each number there is more of it.
    static Node Water(float y) => AsOne(
        Box(0, y - 420, 1960, 780, 0, "#7FDDF2B0", "#2E9FDCD8"),
        Pic("scenery/swell", 0, y - 60, 2300));

    // Her number always turns out crooked, and so she looks over at the child's. At last her bath is a boat.
    static IEnumerable<Node> PipBathes(int i, float water)
    {
        // The bath stands at -170 for the first three numbers, as the water is still too low to
        // lift it. Then it floats up, to -135 and to -70.
        var rim = Math.Max(-170, water + 150);
        // Two colours further on than the number's own, and round again after six: five gets
        // colour 0.
        var colour = Balloons.Colours[(i + 2) % 6];
        // Her one is a plain bar, the other numbers are text. Either way it is then tilted and
        // squeezed.
        var written = i == 0 ? Box(0, 0, 34, 180, 17, colour, colour) : Text($"{i + 1}", 210, 0, 0, 230, 260, colour, weight: 800);
        (written.Angle, written.Scale) = (i % 2 == 0 ? -22 : 24, new(1.25f, .8f));
        // The sheet turns up at 3.4, the moment she cheers; at 6 she starts to doubt and looks
        // across.
        var sheet = Panel("her sheet", -742, 290, 250, 250, Color.White, written).Comes(3.4f);
        sheet.Angle = i % 2 == 0 ? 7 : -7;
        // The bath is level for one and two. After that it rocks, by -5, 5 and -5.
        return
        [
            sheet,
            Group("bath", -742, rim, 0, 0,
                Bath(0, -70, 620,
                    Friend("pip", 0, Pose.Write, .95f, -85).InAHole(110)
                        .Does(Pose.Cheer, 3.4f).Feels(Feeling.Proud, 3.4f)
                        .Does(Pose.Think, 6).Feels(Feeling.Surprised, 6).Looks(8, -3, 6))).Turned(i > 1 ? (i % 2 * 2 - 1) * 5 : 0),
        ];
    }

    // So many things, as the dots of a die.
    static readonly (float Size, Vector2[] At)[] dice =
    [
        (720, [new(0, 0)]),
        (430, [new(-205, 0), new(205, 0)]),
        (400, [new(0, 190), new(-205, -170), new(205, -170)]),
        (400, [new(-205, 195), new(205, 195), new(-205, -195), new(205, -195)]),
        (310, [new(-255, 225), new(255, 225), new(0, 0), new(-255, -225), new(255, -225)]),
    ];

    public Node V3()
    {
        var part = new C1_L02_V3();
        (Sprite Thing, string Name, int Count, Backdrop Place, Func<float, Node> Seat, Color Spot, Node Watches)[] rows =
        [
            ("🐈", "cats", 2, new(Place.LivingRoom, Mood.Night), SofasBack, "#FFE7A0", Friend("mouse", 730, Pose.Hush, 1.7f, -650)),
            ("🐇", "rabbits", 3, new(Place.Snow), SnowWall, "#8FD0FA", Friend("bear", 730, Pose.Think, 1.2f, -810, wears: "woolly-hat")),
            ("🍌", "bananas", 5, new(Place.Jungle), Trunk, "#D4F29A", Friend("🐒", 760, Pose.Stand, 1.1f, -520).Feels(Feeling.Hungry)),
            ("🚗", "cars", 4, new(Place.River, Mood.Evening), Bridge, "#FFF0DC", Friend("fox", 730, Pose.Refuse, 1.3f, -740, wears: "police cap")),
        ];
        // Two lines for each row, question and answer, since the part divides the section by two
        // to find the page. Names have to be plurals with a plain s, because the last letter is
        // cut off: "cats" becomes "cat".
        Tell(part, [.. rows.SelectMany(r => new[] { $"How many {r.Name}? Draw a line for each {r.Name[..^1]}.", $"{numbers[r.Count - 1]} {r.Name}!" })]);
        // The answer has to be the first child, which the part hides at the question and shows
        // after eight seconds; the one who watches cheers at 8.1, just after it. The seat's top
        // follows the size of the things: 37.9 for two, 91.2 for five, so that they sit on it.
        var scene = Scene(part, rows.Select(r => Page(r.Place,
            // Whoever watches gets a balloon with the answer.
            Later(Group("answer", 730, 300, 0, 0, new PopUp(), Balloons.Full(Balloons.Colours[r.Count - 1], 0, 0, 360, $"{r.Count}"))),
            r.Seat(206 - Wide(r.Count) * .41f),
            r.Watches.Looks(-8, 4).Does(Pose.Cheer, 8.1f),
            Group("things", -215, 60, 1400, 700, ToCount(r.Thing, r.Count, r.Spot))).Bare()));
        // After the rows, so that sections still find their pages by number and the lines are
        // drawn on top.
        part.mouseDraw = scene.Add(Canvas(Color.Blue, 12)).Get<MouseDraw>();
        return On(Place.Hills, scene);
    }

    /// <summary>
    /// The row never gets wider than 1400. Two or three things are held at 410 each, four get 350
    /// and five get 280.
    /// </summary>
    static float Wide(int count) => Math.Min(410, 1400f / count);

    static Node SofasBack(float top) => Furniture("sofa", -215, top - 560, 2.5f, "#E8657E");

    /// <summary>
    /// Each seat is placed by its upper edge: a wall 1000 high has its middle 500 below top.
    /// </summary>
    static Node SnowWall(float top) => AsOne(
        Box(0, top - 500, 2100, 1000, 70, "#F4F9FF", "#9DBDEB"),
        Pic("scenery/fir snow", -930, top - 60, 620));

    static Node Trunk(float top) => AsOne(
        Box(-260, top - 40, 1560, 90, 45, "#B98258", "#6E4630"),
        Pic("scenery/jungle leaves", -900, 0, 520));

    static Node Bridge(float top)
    {
        Color[] stones = ["#E6C3CB", "#D7ADBD", "#C99FB8"];
        // Every second row of stones is moved by 89, half a stone's step, as in a real wall. The
        // ledge comes last and covers the upper edge.
        return AsOne(
        [
            Box(0, top - 400, 2000, 800, 0, "#A987A4", "#7C6A98"),
            .. Enumerable.Range(0, 7).SelectMany(row => SideBySide(12, 178).Select((x, i) => Box(x + row % 2 * 89, top - 75 - row * 92, 166, 80, 26, stones[(i + row * 2) % 3], stones[(i + row * 2) % 3].Darker(.1f)))),
            Box(0, top - 12, 2000, 46, 20, "#FFE9D8", "#D3A5B4"),
        ]);
    }

    /// <summary>Below each thing is a light spot for its line.</summary>
    static IEnumerable<Node> ToCount(Sprite thing, int count, Color color)
    {
        // The same width that V3 used for the seat, or the things would float above it or sink in.
        var size = Wide(count);
        foreach (var x in SideBySide(count, size))
        {
            // The picture is a direct child of "things", because the part lets those children jump
            // that have a Picture. Its spot is tied to it by ToMark and stays on the ground.
            var picture = Pic(thing, x, 140, size * .95f);
            yield return picture;
            yield return Group("spot", x, -185, size * .78f, 280, new Shape { Color = color.Lighter(.3f), Bottom = color, Radius = 60, Border = 12, BorderColor = color.Darker(.3f) }, new Paper(), ToMark(picture));
        }
    }
}
