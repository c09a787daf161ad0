/*
 * Draws four places in which picture cards are laid out: windows of a bus, towels on a line, goods
 * on market shelves and signs under a station roof. Each class gives StageSet a table of card
 * sizes with their rows, draws the scenery around the chosen one, and says how a card is marked
 * and how it moves when found. Coordinates are centres, with y growing upwards, and what comes
 * later in a list covers what comes before. The classes keep no changing state, but row heights in
 * a table and fixed heights in the scenery depend on each other, so change them together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>A red bus, with two decks for more than four. Passengers sit in its windows.</summary>
sealed class BusSet : StageSet
{
    /// <summary>
    /// Width, height, picture size and picture offset come first, then the rows with their column
    /// centres and height. Two rows of 292 at 240 and -64 cover 94 to 386 and -210 to 82, which
    /// leaves 12 between the decks and keeps the lower one above the stripe at -226.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(338, 392, 322, -8, new Rank([-310, 40, 390, 740], 30)),
        new(384, 292, 274, -6, new([-212, 215, 642], 240), new([-212, 215, 642], -64)),
        new(334, 292, 274, -6, new([-310, 40, 390, 740], 240), new([-310, 40, 390, 740], -64)),
        new(272, 292, 260, -6, new([-345, -65, 215, 495, 775], 240), new([-345, -65, 215, 495, 775], -64)),
    ];

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        // The body reaches from -302 up to this height, hence its centre (roof - 302) / 2 and its
        // height roof + 302. With 276 that is -13 and 578.
        var roof = size.Ranks.Length == 1 ? 276 : Top;
        // The order matters: the arches cover the body, the wheels cover the arches, and the hubs
        // come last. Windows follow the spots, so their number and size fit whatever row was
        // chosen.
        return
        [
            Oval(Middle, -372, 1430, 34, Color.Ink.Fade(.18f)),
            .. new[] { -215, 645 }.Select(x => Oval(x, -306, 150, 150, "#4A5570", "#2E3750")),
            Box(Middle, (roof - 302) / 2, 1400, roof + 302, 62, "#F0525A", "#CF3441"),
            Box(Middle, roof - 12, 1290, 8, 4, "#FFFFFF59"),
            Box(Middle, -226, 1400, 14, 0, "#FFE9C2"),
            Oval(875, -262, 44, 44, "#FFF3B8", "#FFD34D").Edged(6, Color.White),
            Box(-463, -262, 26, 44, 10, "#FFB03A"),
            .. new[] { -215, 645 }.SelectMany(x => new[] { Oval(x, -306, 184, 140, "#A92632"), Oval(x, -306, 150, 150, "#4A5570", "#2E3750"), Oval(x, -306, 74, 74, "#F4F7FB", "#C4CEDD") }),
            .. spots.SelectMany(s => new[]
            {
                Box(s.At.X, s.At.Y, size.Width, size.Height, 34, "#E9F8FF", "#BFE5FA").Edged(9, Color.White),
                Box(s.At.X - size.Width * .2f, s.At.Y, 22, size.Height * .62f, 11, "#FFFFFF66").Turned(-24),
            }),
        ];
    }

    // The light goes on behind the passenger.
    protected override Node Mark(Spots size)
    {
        var mark = Frame(size);
        // This relies on Frame returning a node that carries a Shape itself; without one, the next
        // line fails.
        var light = mark.Get<Shape>()!;
        (light.Color, light.Bottom, light.Radius) = ("#FFF1A8", "#FFCF5A", 44);
        return mark;
    }

    public override void Found(Found found, Node face) => found.Hop(face, 24);
}

/// <summary>Towels hang between poles, on one line or two.</summary>
sealed class WashingLineSet : StageSet
{
    const float Sags = 24;

    /// <summary>
    /// The row height here is that of the line at its poles, not of a towel's centre, which
    /// HeightOf works out. Both lines sag alike, so the gap between rows is the same in every
    /// column: 392 + 8 - 322 is 78 and 38 + 8 is 46, which leaves 32.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(326, 420, 312, -6, new Rank([-292, 46, 384, 722], 340)),
        new(384, 322, 266, -10, new([-212, 215, 642], 392), new([-212, 215, 642], 38)),
        new(324, 322, 266, -10, new([-292, 46, 384, 722], 392), new([-292, 46, 384, 722], 38)),
        new(260, 322, 254, -10, new([-317, -51, 215, 481, 747], 392), new([-317, -51, 215, 481, 747], 38)),
        new(182, 240, 150, 6, new([-367, -173, 21, 215, 409, 603, 797], 388), new([-367, -173, 21, 215, 409, 603, 797], 46)),
    ];

    /// <summary>
    /// The upper edge stays where it is, so a found towel swings from its line.
    /// </summary>
    protected override Vector2 Pivot => new(.5f, 1);

    // Each hangs from the line, which is as high as the row says only at its ends.
    protected override float HeightOf(Rank line, float x, int column, Spots size) => Sagging(line.Y[0], x) + 8 - size.Height / 2;

    /// <summary>
    /// A parabola, used for the cord and for the towels, so that both follow the same curve.
    /// </summary>
    static float Sagging(float y, float x)
    {
        // Half the way between the poles at -481 and 911 is 696, so t is -1 and 1 there and 0 in
        // the middle.
        var t = (x - Middle) / 696;
        // At a pole nothing is taken off, in the middle all of Sags. At x = 46 a row at 340 comes
        // to about 317.
        return y - Sags * (1 - t * t);
    }

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        // The poles rise 16 above the first row, so that row must be the highest.
        var top = size.Ranks[0].Y[0] + 16;
        // The cord's 25 points, 58 apart, end exactly at the poles. The basket comes only with a
        // single row, since a second row hangs down to where it stands.
        return
        [
            .. new[] { -481, 911 }.SelectMany(x => new[] { Oval(x, Foot - 3, 90, 20, Color.Ink.Fade(.18f)), Box(x, (top - 338) / 2, 26, top + 338, 10, "#D29A66", "#A56B3D") }),
            .. size.Ranks.Select(line => Cord(Color.White, 7, Enumerable.Range(0, 25).Select(i => -481 + i * 58f).Select(x => new Vector2(x, Sagging(line.Y[0], x))))),
            .. size.Ranks.Length == 1 ? new[] { Engine.Make.Pic("🧺", Middle, -255, 170) } : [],
        ];
    }

    // No two hang quite alike.
    public override IEnumerable<Node> Behind(Spots size, Spot spot) =>
    [
        Engine.Make.Group("towel", 0, 0, 0, 0,
            Box(0, 0, size.Width, size.Height, 20, spot.Pastel.Lighter(.25f), spot.Pastel).Shaded(8),
            Box(0, 33 - size.Height / 2, size.Width, 9, 0, spot.Strong.Fade(.55f)),
            Box(0, 18 - size.Height / 2, size.Width, 5, 0, spot.Strong.Fade(.55f))).Turned(spot.Column % 2 == 0 ? 1.2f : -1.2f),
    ];

    /// <summary>
    /// Positions count from the towel's centre. A peg reaches 16 above the upper edge and 28 below
    /// it, and so grips the line, which runs 8 below that edge.
    /// </summary>
    public override IEnumerable<Node> Before(Spots size, Spot spot) => new[] { -.34f, .34f }.Select(x => Box(x * size.Width, size.Height / 2 - 6, 15, 44, 6, "#F6C98F", "#D0925A"));

    protected override Node Mark(Spots size) => Frame(size);

    public override void Found(Found found, Node face) => found.Swing(face, 8, 2);
}

/// <summary>Things stand on shelves, under a striped awning.</summary>
sealed class MarketSet : StageSet
{
    /// <summary>
    /// Heights go with the shelves in Scenery: a card of 330 at 8 ends at -157, just where the
    /// plank at -172, 30 thick, has its top.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(330, 330, 326, -2, new Rank([-292, 46, 384, 722], 8)),
        new(300, 266, 262, -2, new([-212, 215, 642], 164), new([-212, 215, 642], -116)),
        new(300, 266, 262, -2, new([-292, 46, 384, 722], 164), new([-292, 46, 384, 722], -116)),
        new(264, 266, 262, -2, new([-317, -51, 215, 481, 747], 164), new([-317, -51, 215, 481, 747], -116)),
    ];

    public override bool HoldsWords => false;

    protected override bool IsShelf => true;

    /// <summary>
    /// The lower edge stays on the shelf when a card is scaled or turned.
    /// </summary>
    protected override Vector2 Pivot => new(.5f, 0);

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        float[] shelves = size.Ranks.Length == 1 ? [-172] : [14, -266];
        // The underside of the lowest plank, so shelves must be listed from top to bottom. The
        // counter fills what is between here and Foot - 50.
        var counter = shelves[^1] - 15;
        return
        [
            Box(Middle, 20, 1360, 640, 18, "#FFF7E4", "#FFE7BD"),
            .. new[] { -471, 901 }.Select(x => Box(x, 30, 28, 730, 10, "#D29A66", "#A56B3D")),
            .. shelves.SelectMany(y => new[] { Box(Middle, y - 20, 1344, 16, 8, Color.Ink.Fade(.12f)), Plank(Middle, y, 1370, 30) }),
            Plank(Middle, (counter + Foot - 50) / 2, 1420, counter - Foot + 50),
            .. Awning(Middle, 403, 1420, 14, "#FF6B6B"),
        ];
    }

    protected override Node Mark(Spots size) => Light(Math.Max(size.Width, size.Height));

    public override void Found(Found found, Node face) => found.Hop(face, 30);
}

/// <summary>Signs hang from a station's roof, so high that a train fits below them.</summary>
sealed class SignSet : StageSet
{
    /// <summary>
    /// Two rows of 262 leave 28 between the signs, and the lower ones end at -173.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(332, 350, 300, 0, new Rank([-310, 40, 390, 740], 120)),
        new(384, 262, 238, 0, new([-212, 215, 642], 248), new([-212, 215, 642], -42)),
        new(330, 262, 238, 0, new([-310, 40, 390, 740], 248), new([-310, 40, 390, 740], -42)),
        new(270, 262, 238, 0, new([-345, -65, 215, 495, 775], 248), new([-345, -65, 215, 495, 775], -42)),
    ];

    /// <summary>
    /// Each rod starts 8 inside its sign and ends Rods above it. For a single row that is 295 + 90
    /// = 385, within the beam at 379 to 405; in a lower row it is 121, just past the lower edge of
    /// the sign above.
    /// </summary>
    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        .. new[] { -483, 913 }.Select(x => Box(x, 30, 26, 740, 8, "#5E7FB3", "#3F5F92")),
        .. spots.SelectMany(s => new[] { -70, 70 }.Select(x => Box(s.At.X + x, s.At.Y + (size.Height + Rods(size)) / 2 - 4, 8, Rods(size) + 8, 3, "#5E7FB3"))),
        Box(Middle, 392, 1440, 26, 13, "#5E7FB3", "#3F5F92"),
    ];

    // A single row hangs lower.
    static float Rods(Spots size) => size.Ranks.Length == 1 ? 90 : 32;

    /// <summary>
    /// Drawn around the sign's own centre, unlike the rods, which need the spot's place on the
    /// stage.
    /// </summary>
    public override IEnumerable<Node> Behind(Spots size, Spot spot) =>
        [Box(0, 0, size.Width, size.Height, 30, Color.White, spot.Pastel).Edged(8, spot.Strong.Lighter(.35f))];

    protected override Vector2 Pivot => new(.5f, 1);

    protected override Node Mark(Spots size) => Frame(size);

    public override void Found(Found found, Node face) => found.Swing(face, 6, 2);
}
