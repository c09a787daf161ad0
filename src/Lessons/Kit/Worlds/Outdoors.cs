/*
 * Draws and moves three stagings for the cards of a quiz: boats on a pond, balloons tied to a
 * present, plates on a blanket. StageSet.Spread picks an entry of Sizes and the spots in it;
 * Scenery gets all spots at once, while Card asks for Behind, Before and a mark for a single card.
 * The component on the mark calls Found when the mark is shown and Over when it is hidden. The
 * sets keep no state between calls, so StageSet.Of can make a new one each time. SVG paths count y
 * downwards and nodes count it upwards, hence the turned signs.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>Boats on a pond. The sail carries the picture, so that anything can go by boat.</summary>
sealed class PondSet : StageSet
{
    /// <summary>
    /// These hold 4, 6, 8 and 10 cards and must stay in rising order, since Spread takes the first
    /// that is large enough. Five boats take the second: three above, two below at 1.5 and 428.5.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(338, 470, 322, 35, new Rank([-310, 40, 390, 740], 10)),
        new(384, 352, 266, 35, new([-212, 215, 642], 226), new([-212, 215, 642], -138)),
        new(334, 352, 266, 35, new([-310, 40, 390, 740], 226), new([-310, 40, 390, 740], -138)),
        new(270, 352, 256, 35, new([-345, -65, 215, 495, 775], 226), new([-345, -65, 215, 495, 775], -138)),
    ];

    /// <summary>
    /// A boat rocks about the bottom of its hull; Card lowers the face by half its height to match.
    /// </summary>
    protected override Vector2 Pivot => new(.5f, 0);

    // A lake from edge to edge. Who leads stands on this shore; the sea has no other one.
    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        // The water's upper edge. The sea reaches from there down to -540: with 150 its middle is
        // -195 and its height 690.
        var top = size.Ranks.Length == 1 ? -60f : 150;
        var isSea = Lesson.Here is Place.Beach or Place.Sea or Place.Island or Place.ShipDeck;
        (Color Light, Color Dark) shore = isSea ? ("#FBE7B8", "#F2D08C") : ("#B9E38C", "#7DBB57");
        return
        [
            .. isSea ? [] : OtherShore(top),
            Stretched("scenery/sea", 0, (top - 540) / 2, 1920, top + 540),
            Cut("M -980 215 Q -580 225 -455 370 Q -395 460 -385 560 L -980 560 Z", 0, shore.Light, shore.Dark),
            .. isSea ? [Make.Pic("🐚", -520, -330, 70)] : new[] { Make.Pic("scenery/reeds", -400, -400, 190), Make.Pic("scenery/flowers", -880, -250, 150) },
        ];
    }

    /// <summary>
    /// Comes before the sea in the list, so the water covers the lowest 10 of the hill, and the
    /// hill covers the feet of the trees.
    /// </summary>
    static IEnumerable<Node> OtherShore(float top) =>
    [
        .. new (float X, float Size)[] { (-800, 150), (-655, 110), (-60, 120), (840, 150) }.Select(tree => Make.Pic("🌳", tree.X, top + 52 + tree.Size * .4f, tree.Size)),
        Cut($"M -980 {-top + 10} L -980 {-top - 58} Q -560 {-top - 96} -120 {-top - 52} T 980 {-top - 66} L 980 {-top + 10} Z", 0, "#C4E8A0", "#93CC6E"),
    ];

    public override IEnumerable<Node> Behind(Spots size, Spot spot)
    {
        // The sail begins 74 above the card's bottom and ends at its top: with a height of 352 it
        // is 278 high, around y = 37, close to the picture's 35.
        var (sail, foot) = (size.Height - 74, -size.Height / 2);
        return
        [
            Box(0, foot + 50 + sail / 2, 14, sail + 40, 7, "#C98E5C", "#9C6539"),
            Box(0, foot + 74 + sail / 2, size.Width - 12, sail, 40, "#FFFDF6", "#FFEFD0"),
            Box(0, size.Height / 2 - 6, size.Width - 12, 13, 6, "#C98E5C"),
        ];
    }

    public override IEnumerable<Node> Before(Spots size, Spot spot)
    {
        // Here top counts downwards, for the path; the boxes take it negated. The deck lies 66
        // above the card's bottom, so the hull hides the foot of the mast.
        var (half, top) = (Math.Min(size.Width, 300) / 2, size.Height / 2 - 66);
        return
        [
            Cut($"M {Point(-half, top)} L {Point(half, top)} L {Point(half, top + 8)} Q {Point(half, top + 58)} {Point(half - 50, top + 58)} " +
                $"L {Point(50 - half, top + 58)} Q {Point(-half, top + 58)} {Point(-half, top + 8)} Z",
                0, spot.Strong.Lighter(.12f), spot.Strong.Darker(.12f)),
            Box(0, -top - 14, half * 2 - 12, 9, 4, "#FFFFFFB2"),
            Box(0, -top - 62, half * 2 + 10, 9, 4, "#FFFFFFB2"),
        ];
    }

    protected override Node Mark(Spots size) => Light(Math.Max(size.Width, size.Height));

    /// <summary>
    /// Card takes this one when a word has a meaning to show or the size has no picture.
    /// </summary>
    protected override Node MarkForWords(Spots size) => Frame(size);

    /// <summary>
    /// Both run together for 1.2 seconds: Swing turns the boat, Hop lifts it by up to 20, then by
    /// up to 6, and sets it back.
    /// </summary>
    public override void Found(Found found, Node face)
    {
        found.Swing(face, 6, 2, 1.2f);
        found.Hop(face, 20, 1.2f);
    }
}

/// <summary>Balloons are tied to a present.</summary>
sealed class BalloonSet : StageSet
{
    static readonly Vector2 present = new(Middle, -290);

    /// <summary>
    /// Two heights take turns by column: four balloons hang at 147, 183, 147, 183. With six, the
    /// lower row is shifted by 200 into the gaps of the upper one.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(342, 384, 292, 2, new Rank([-310, 40, 390, 740], 147, 183)),
        new(324, 300, 256, 2, new([-285, 115, 515], 250), new([-85, 315, 715], -58)),
        new(324, 300, 256, 2, new([-310, 40, 390, 740], 252, 236), new([-310, 40, 390, 740], -66, -50)),
        new(274, 296, 240, 2, new([-345, -65, 215, 495, 775], 252, 236), new([-345, -65, 215, 495, 775], -66, -50)),
    ];

    /// <summary>
    /// Sideways the cord follows a smooth step, downwards a straight one, so it leaves the balloon
    /// and meets the present upright. It ends 50 above the present's middle, where the picture
    /// drawn later covers it.
    /// </summary>
    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        .. spots.Select(s => s.At - new Vector2(0, size.Height / 2 + 20)).Select(knot => Cord("#FFFFFFD9", 5, Enumerable.Range(0, 17).Select(i => i / 16f).Select(t =>
            new Vector2(knot.X + (present.X - knot.X) * t * t * (3 - 2 * t), knot.Y + (present.Y + 50 - knot.Y) * t)))),
        Oval(Middle, -350, 140, 22, Color.Ink.Fade(.18f)),
        Engine.Make.Pic("🎁", present.X, present.Y, 120),
    ];

    /// <summary>
    /// The knot's tip is tucked 4 into the balloon and its foot is 24 below it, overlapping the
    /// cord, which begins at 20.
    /// </summary>
    public override IEnumerable<Node> Behind(Spots size, Spot spot) =>
    [
        Cut("M 0 0 L 17 28 L -17 28 Z", 8, spot.Strong.Darker(.1f)).At(0, -size.Height / 2 + 4),
        Oval(0, 0, size.Width, size.Height, spot.Strong.Lighter(.22f), spot.Strong),
        Oval(0, 0, size.Width * .84f, size.Height * .84f, "#FFFFFFE6", spot.Pastel),
    ];

    public override IEnumerable<Node> Before(Spots size, Spot spot) => [Gleam(size.Size, .915f, 9)];

    // A piece of its string goes up with it.
    protected override Node Mark(Spots size)
    {
        // The piece is 62 long: after a rise of 40 it still reaches 22 below the balloon's old
        // edge, past the 20 where the fixed cord begins.
        var mark = Ring(size.Width, size.Height);
        mark.Add(Cord("#FFFFFFD9", 5, new Vector2(0, -size.Height / 2), new(0, -size.Height / 2 - 62)), 0);
        return mark;
    }

    public override void Found(Found found, Node face) => found.Rise(face, 40);

    /// <summary>
    /// Rise doesn't come back by itself, unlike Hop and Swing, so the balloon has to be brought
    /// down here.
    /// </summary>
    public override void Over(Found found, Node face) => found.Sink(face);
}

/// <summary>Plates on a check blanket, seen a little from above.</summary>
sealed class PicnicSet : StageSet
{
    /// <summary>
    /// The lower rows are spread a little wider than the upper ones, as the blanket is: with ten
    /// plates 1104 against 1076 from first to last.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(340, 334, 288, 6, new Rank([-302, 44, 386, 732], 5)),
        new(360, 300, 262, 6, new([-205, 215, 635], 192), new([-212, 215, 642], -148)),
        new(328, 300, 262, 6, new([-296, 45, 385, 726], 192), new([-308, 41, 389, 738], -148)),
        new(266, 262, 246, 6, new([-323, -54, 215, 484, 753], 192), new([-337, -61, 215, 491, 767], -148)),
    ];

    // The blanket is narrower at its far edge.
    const float Near = -345, Far = 378, Narrower = 30;

    static string Across(float from, float to) => Patch(At(0, from), At(1, from), At(1, to), At(0, to));

    static string Along(float from, float to) => Patch(At(from, 0), At(to, 0), At(to, 1), At(from, 1));

    /// <summary>
    /// Turns shares of the blanket, 0 to 1 each way, into a place on the stage. The far edge runs
    /// from -455 to 885, so its middle stays at 215.
    /// </summary>
    static Vector2 At(float across, float up) => new(Left + Narrower * up + (Right - Left - 2 * Narrower * up) * across, Near + (Far - Near) * up);

    static string Patch(params Vector2[] corners) => $"M {string.Join(" L ", corners.Select(c => Point(c.X, -c.Y)))} Z";

    /// <summary>
    /// Stripes are half as wide as their step, with half a stripe free at both ends: the first
    /// lengthwise one covers .025 to .075. The two directions are separate see-through pieces, so
    /// crossings look deeper. The plates belong to the scenery and stay when a face moves.
    /// </summary>
    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        // A lawn hides whatever is behind it.
        Stretched("scenery/lawn from above", 0, -90, 1940, 960),
        Cut(Along(0, 1), 26, "#2A5A3A40").At(0, -12),
        Cut(Along(0, 1), 26, Color.White, "#FFF4F2"),
        Cut(string.Join(' ', Enumerable.Range(0, 10).Select(i => Along((2 * i + .5f) / 20, (2 * i + 1.5f) / 20))), 0, "#FF8A8A42"),
        Cut(string.Join(' ', Enumerable.Range(0, 5).Select(i => Across((2 * i + .5f) / 10, (2 * i + 1.5f) / 10))), 0, "#FF8A8A42"),
        .. spots.SelectMany(s => new[]
        {
            Oval(s.At.X, s.At.Y, size.Width, size.Height, Color.White, "#E3EAF3").Shaded(9),
            Oval(s.At.X, s.At.Y, size.Width * .8f, size.Height * .8f, "#EEF3F9", Color.White),
        }),
    ];

    protected override Node Mark(Spots size) => Ring(size.Width, size.Height);

    /// <summary>
    /// Only the picture or word hops, since the plate isn't part of the face.
    /// </summary>
    public override void Found(Found found, Node face) => found.Hop(face, 24);
}
