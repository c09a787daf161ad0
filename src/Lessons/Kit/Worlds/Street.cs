using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>A red bus, with two decks for more than four. Passengers sit in its windows.</summary>
sealed class BusSet : StageSet
{
    public override Spots[] Sizes { get; } =
    [
        new(318, 330, 296, -8, new Rank([-310, 40, 390, 740], -7)),
        new(372, 246, 220, -8, new([-252, 215, 682], 235), new([-252, 215, 682], -49)),
        new(318, 246, 220, -8, new([-310, 40, 390, 740], 235), new([-310, 40, 390, 740], -49)),
        new(248, 246, 220, -8, new([-345, -65, 215, 495, 775], 235), new([-345, -65, 215, 495, 775], -49)),
    ];

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        var roof = size.Ranks.Length == 1 ? 202 : Top;
        return
        [
            Oval(Middle, -338, 1430, 34, Color.Ink.Fade(.18f)),
            .. new[] { -215, 645 }.Select(x => Oval(x, -272, 150, 150, "#4A5570", "#2E3750")),
            Box(Middle, (roof - 268) / 2, 1400, roof + 268, 62, "#F0525A", "#CF3441"),
            Box(Middle, roof - 22, 1290, 10, 5, "#FFFFFF59"),
            Box(Middle, -198, 1400, 14, 0, "#FFE9C2"),
            .. size.Ranks.Length == 1 ? [] : new[] { Box(Middle, 93, 1400, 14, 0, "#FFE9C2") },
            Oval(875, -234, 44, 44, "#FFF3B8", "#FFD34D").Edged(6, Color.White),
            Box(-463, -234, 26, 44, 10, "#FFB03A"),
            .. new[] { -215, 645 }.SelectMany(x => new[] { Oval(x, -266, 184, 150, "#A92632"), Oval(x, -272, 150, 150, "#4A5570", "#2E3750"), Oval(x, -272, 74, 74, "#F4F7FB", "#C4CEDD") }),
            .. spots.SelectMany(s => new[]
            {
                Box(s.At.X, s.At.Y, size.Width, size.Height, 34, "#E9F8FF", "#BFE5FA").Edged(9, Color.White),
                Box(s.At.X - size.Width * .2f, s.At.Y, 22, size.Height * .62f, 11, "#FFFFFF66").Turned(-24),
            }),
        ];
    }

    public override IEnumerable<Node> ForWords(Spots size, Spot[] spots) =>
    [
        Oval(Middle, -352, 1430, 30, Color.Ink.Fade(.18f)),
        Box(Middle, -205, 1436, 286, 54, "#F0525A", "#CF3441"),
        .. new[] { -255, 685 }.SelectMany(x => new[] { Oval(x, -340, 96, 96, "#4A5570", "#2E3750"), Oval(x, -340, 40, 40, "#F4F7FB", "#C4CEDD") }),
        .. spots.Select(s => Box(s.At.X, s.At.Y, size.Width, size.Height, 30, "#F4FCFF", "#CBEAFB").Edged(7, Color.White)),
    ];

    // The light goes on behind the passenger.
    protected override Node Mark(Spots size)
    {
        var mark = Frame(size);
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

    public override Spots[] Sizes { get; } =
    [
        new(307, 370, 279, 6, new Rank([-284, 49, 381, 714], 320)),
        new(330, 272, 206, 6, new([-228, 215, 658], 388), new([-228, 215, 658], 46)),
        new(307, 272, 206, 6, new([-284, 49, 381, 714], 388), new([-284, 49, 381, 714], 46)),
        new(240, 272, 206, 6, new([-317, -51, 215, 481, 747], 388), new([-317, -51, 215, 481, 747], 46)),
        new(182, 240, 150, 6, new([-367, -173, 21, 215, 409, 603, 797], 388), new([-367, -173, 21, 215, 409, 603, 797], 46)),
    ];

    protected override Vector2 Pivot => new(.5f, 1);

    // Each hangs from the line, which is as high as the row says only at its ends.
    protected override float HeightOf(Rank line, float x, int column, Spots size) => Sagging(line.Y[0], x) + 8 - size.Height / 2;

    static float Sagging(float y, float x)
    {
        var t = (x - Middle) / 696;
        return y - Sags * (1 - t * t);
    }

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        var top = size.Ranks[0].Y[0] + 16;
        return
        [
            .. new[] { -481, 911 }.SelectMany(x => new[] { Oval(x, Foot - 3, 90, 20, Color.Ink.Fade(.18f)), Box(x, (top - 338) / 2, 26, top + 338, 10, "#D29A66", "#A56B3D") }),
            .. size.Ranks.Select(line => Cord(Color.White, 7, Enumerable.Range(0, 25).Select(i => -481 + i * 58f).Select(x => new Vector2(x, Sagging(line.Y[0], x))))),
            .. size.Ranks.Length == 1 ? new[] { Engine.Make.Pic("🧺", Middle, -235, 190) } : [],
        ];
    }

    public override IEnumerable<Node> ForWords(Spots size, Spot[] spots) =>
    [
        .. new[] { -493, 923 }.Select(x => Box(x, -205, 22, 300, 10, "#D29A66", "#A56B3D")),
        .. spots.Select(s => s.At.Y + size.Height / 2 - 6).Distinct().Select(y => Cord(Color.White, 7, new Vector2(-493, y), new(923, y))),
    ];

    // No two hang quite alike.
    public override IEnumerable<Node> Behind(Spots size, Spot spot) =>
    [
        Engine.Make.Group("towel", 0, 0, 0, 0,
            Box(0, 0, size.Width, size.Height, 20, spot.Pastel.Lighter(.25f), spot.Pastel).Shaded(8),
            Box(0, 33 - size.Height / 2, size.Width, 9, 0, spot.Strong.Fade(.55f)),
            Box(0, 18 - size.Height / 2, size.Width, 5, 0, spot.Strong.Fade(.55f))).Turned(spot.Column % 2 == 0 ? 1.2f : -1.2f),
    ];

    public override IEnumerable<Node> Before(Spots size, Spot spot) => new[] { -.34f, .34f }.Select(x => Box(x * size.Width, size.Height / 2 - 6, 15, 44, 6, "#F6C98F", "#D0925A"));

    protected override Node Mark(Spots size) => Frame(size);

    public override void Found(Found found, Node face) => found.Swing(face, 8, 2);
}

/// <summary>Things stand on shelves, under a striped awning.</summary>
sealed class MarketSet : StageSet
{
    public override Spots[] Sizes { get; } =
    [
        new(319, 305, 293, -2, new Rank([-284, 49, 381, 714], 15)),
        new(250, 222, 210, -2, new([-228, 215, 658], 170), new([-228, 215, 658], -90)),
        new(250, 222, 210, -2, new([-284, 49, 381, 714], 170), new([-284, 49, 381, 714], -90)),
        new(250, 222, 210, -2, new([-317, -51, 215, 481, 747], 170), new([-317, -51, 215, 481, 747], -90)),
    ];

    public override bool HoldsWords => false;

    protected override bool IsShelf => true;

    protected override Vector2 Pivot => new(.5f, 0);

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        float[] shelves = size.Ranks.Length == 1 ? [-150] : [46, -214];
        var counter = shelves[^1] - 15;
        return
        [
            Box(Middle, 20, 1360, 640, 18, "#FFF7E4", "#FFE7BD"),
            .. new[] { -471, 901 }.Select(x => Box(x, 30, 28, 730, 10, "#D29A66", "#A56B3D")),
            .. shelves.SelectMany(y => new[] { Box(Middle, y - 20, 1344, 16, 8, Color.Ink.Fade(.12f)), Plank(Middle, y, 1370, 30) }),
            Plank(Middle, (counter + Foot) / 2, 1420, counter - Foot),
            .. Awning(Middle, 403, 1420, 14, "#FF6B6B"),
        ];
    }

    protected override Node Mark(Spots size) => Light(Math.Max(size.Width, size.Height));

    public override void Found(Found found, Node face) => found.Hop(face, 30);
}

/// <summary>Signs hang from a station's roof, so high that a train fits below them.</summary>
sealed class SignSet : StageSet
{
    public override Spots[] Sizes { get; } =
    [
        new(318, 330, 270, 0, new Rank([-310, 40, 390, 740], 130)),
        new(330, 226, 192, 0, new([-185, 215, 615], 262), new([-185, 215, 615], 8)),
        new(300, 226, 192, 0, new([-310, 40, 390, 740], 262), new([-310, 40, 390, 740], 8)),
        new(250, 226, 192, 0, new([-345, -65, 215, 495, 775], 262), new([-345, -65, 215, 495, 775], 8)),
    ];

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        .. new[] { -483, 913 }.Select(x => Box(x, 30, 26, 740, 8, "#5E7FB3", "#3F5F92")),
        .. spots.SelectMany(s => new[] { -70, 70 }.Select(x => Box(s.At.X + x, s.At.Y + (size.Height + Rods(size)) / 2 - 4, 8, Rods(size) + 8, 3, "#5E7FB3"))),
        Box(Middle, 392, 1440, 26, 13, "#5E7FB3", "#3F5F92"),
    ];

    public override bool HangsHigh => true;

    public override IEnumerable<Node> ForWords(Spots size, Spot[] spots) =>
    [
        .. spots.SelectMany(s => new[] { -80, 80 }.Select(x => Box(s.At.X + x, s.At.Y + size.Height / 2 + 12, 8, 40, 3, "#5E7FB3"))),
        Box(Middle, 400, 1440, 20, 10, "#5E7FB3", "#3F5F92"),
    ];

    // A single row hangs lower.
    static float Rods(Spots size) => size.Ranks.Length == 1 ? 90 : 32;

    public override IEnumerable<Node> Behind(Spots size, Spot spot) =>
        [Box(0, 0, size.Width, size.Height, 30, Color.White, spot.Pastel).Edged(8, spot.Strong.Lighter(.35f))];

    protected override Vector2 Pivot => new(.5f, 1);

    protected override Node Mark(Spots size) => Frame(size);

    public override void Found(Found found, Node face) => found.Swing(face, 6, 2);
}
