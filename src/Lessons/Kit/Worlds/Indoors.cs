/*
 * Builds three backgrounds for answers: a theatre, a gallery and a plain board. Each lists in
 * Sizes how large its spots are and where their rows lie, and draws its surroundings in Scenery,
 * where later parts cover earlier ones. Mark gives what shows on a marked answer. Theatre and
 * gallery have fixed tables for 4, 6, 8 and 10 spots, while the board works out its own for 1 to
 * 20.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>A small stage with a step, and curtains around it.</summary>
sealed class TheatreSet : StageSet
{
    /// <summary>
    /// Width, height and picture size come first, the rows last. Faces may touch but not overlap:
    /// those 326 wide stand 326 apart, and rows at 166 and -98 are 264 apart, just their height.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(326, 330, 322, 2, new Rank([-274, 52, 378, 704], -66)),
        new(300, 264, 260, 2, new([-202, 215, 632], 166), new([-202, 215, 632], -98)),
        new(300, 264, 260, 2, new([-274, 52, 378, 704], 166), new([-274, 52, 378, 704], -98)),
        new(254, 264, 256, 2, new([-293, -39, 215, 469, 723], 166), new([-293, -39, 215, 469, 723], -98)),
    ];

    public override bool HoldsWords => false;

    protected override bool IsShelf => true;

    protected override Vector2 Pivot => new(.5f, 0);

    /// <summary>
    /// The step is there only for two rows. Its edge at 24 carries the upper faces, whose feet are
    /// at 166 - 264 / 2 = 34.
    /// </summary>
    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        Box(Middle, 30, 1400, 740, 30, "#FFF0D2", "#FFD9A0"),
        .. new[] { -165, 215, 595 }.Select(x => Cut("M -40 -380 L 40 -380 L 270 190 L -270 190 Z", 0, "#FFFFFF80", "#FFFFFF0D").At(x, 0)),
        .. size.Ranks.Length == 1 ? [] : new[] { Box(Middle, -60, 1340, 160, 16, "#F8D6AC", "#EDBB86"), Box(Middle, 24, 1350, 26, 12, "#D98F5A", "#C27B48") },
        Box(Middle, -285, 1430, 110, 16, "#C98250", "#9E5F35"),
        Box(Middle, -236, 1440, 28, 12, "#EDB07C"),
        .. Enumerable.Range(0, 2).SelectMany(i => new[] { Left + 26 + i * 27, Right - 26 - i * 27 }.Select(x => Box(x, 60, 40, 640, 20, i % 2 == 0 ? "#E5484D" : "#C93540", "#A62733"))),
        .. Enumerable.Range(0, 12).Select(i => Box(-426 + i * 116.5f, 372, 122, 76, 38, i % 2 == 0 ? "#E5484D" : "#C93540", "#A62733")),
        Box(Middle, 398, 1424, 26, 10, "#FFD56A", "#D99A2B"),
    ];

    protected override Node Mark(Spots size) => Light(Math.Max(size.Width, size.Height));

    public override void Found(Found found, Node face) => found.Bow(face, 12);
}

/// <summary>Golden frames on a calm wall, behind a rope.</summary>
sealed class GallerySet : StageSet
{
    public override Spots[] Sizes { get; } =
    [
        new(338, 420, 296, 0, new Rank([-310, 40, 390, 740], 95)),
        new(384, 318, 258, 0, new([-212, 215, 642], 240), new([-212, 215, 642], -86)),
        new(330, 318, 258, 0, new([-310, 40, 390, 740], 240), new([-310, 40, 390, 740], -86)),
        new(272, 318, 238, 0, new([-345, -65, 215, 495, 775], 240), new([-345, -65, 215, 495, 775], -86)),
    ];

    /// <summary>
    /// They stand 420 apart, as wide as the rope drawn from one to the next, so both must change
    /// together.
    /// </summary>
    static readonly int[] posts = [-415, 5, 425, 845];

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        Box(0, 145, 1920, 800, 0, "#D9ECEA", "#C3DEDC"),
        Box(0, -262, 1920, 22, 0, Color.White),
        .. spots.SelectMany(s => new[]
        {
            Box(s.At.X, s.At.Y, size.Width, size.Height, 18, "#FFD56A", "#D99A2B").Shaded(12),
            Box(s.At.X, s.At.Y, size.Width - 16, size.Height - 16, 12, "#E9AE3C", "#F7CB5E"),
            Box(s.At.X, s.At.Y, size.Width - 34, size.Height - 34, 8, s.Pastel.Lighter(.4f), s.Pastel),
        }),
        .. posts.SkipLast(1).Select(x => Stroke("M 0 0 Q 210 80 420 0", 15, "#E5484D", "#B52D39").At(x, -268)),
        .. posts.SelectMany(x => new[] { Oval(x, -366, 74, 18, "#C98A1F"), Box(x, -316, 15, 100, 4, "#FFD56A", "#D99A2B"), Oval(x, -258, 30, 30, "#FFE28F", "#E5A52F") }),
    ];

    // Light falls on it from above.
    protected override Node Mark(Spots size)
    {
        var mark = Frame(size);
        var half = size.Width / 2;
        // Paths count downwards, unlike the places of nodes, so the top is the negative half.
        var (top, foot) = (-size.Height / 2, size.Height / 2);
        // The beam is 60 wide at the top and as wide as the spot at its foot. Put in at 0, it lies
        // behind what the frame already holds.
        mark.Add(Cut($"M {Point(-30, top)} L {Point(30, top)} L {Point(half, foot)} L {Point(-half, foot)} Z", 0, "#FFF3B8B2", "#FFF3B840"), 0);
        return mark;
    }

    public override void Found(Found found, Node face) { }
}

/// <summary>The plain board: a blackboard at school, a wooden frame elsewhere.</summary>
sealed class BoardSet : StageSet
{
    public override Spots[] Sizes { get; } = [.. Enumerable.Range(1, 20).Select(Size)];

    static Spots Size(int count)
    {
        // From 5 on there are two rows, and the upper one gets the odd spot: 7 become 4 and 3.
        var columns = count <= 4 ? count : (count + 1) / 2;
        // Leaves a gap of 20 between neighbours. Ten spots make 5 columns, each 1380 / 5 - 20 =
        // 256 wide, and 305 high, as 1.2 times the width would be 307.2.
        var width = Math.Min(330, 1380f / columns - 20);
        var height = Math.Min(count <= 4 ? 380 : 305, width * 1.2f);
        float[] Xs(int many) => [.. Kit.SideBySide(many, width + 20).Select(x => x + 195)];
        var picture = Math.Min(width, height) * .88f;
        // Two rows keep 15 each from the line at 50: with a height of 305 they lie at 217.5 and
        // -117.5.
        return count <= 4 ? new(width, height, picture, 0, new Rank(Xs(count), 125))
            : new(width, height, picture, 0, new(Xs(columns), 50 + height / 2 + 15), new(Xs(count - columns), 50 - height / 2 - 15));
    }

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) => [Kit.Board(spots.Length)];

    public override IEnumerable<Node> Behind(Spots size, Spot spot) => [Kit.Named(Crafts.Sheet, Box(0, 0, size.Width, size.Height, 50, Color.White))];

    protected override Node Mark(Spots size) => Frame(size);

    public override void Found(Found found, Node face) { }
}
