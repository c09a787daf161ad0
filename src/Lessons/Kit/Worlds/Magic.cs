/*
 * Draws three holders for quiz answers, bubbles, sky lanterns and snow globes, each as a StageSet
 * that Kit picks by Staging. StageFor and Holders spread the number of answers over Sizes, then
 * ask Scenery for what stands around them, while Behind and Before wrap each picture or word.
 * Found plays when an answer is found, and an Over beside it takes that back before the card is
 * used again. The sets remember nothing between questions, as whatever changes is kept in the
 * nodes of the face.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>Bubbles, as under water, in the bath or in a laboratory.</summary>
sealed class BubbleSet : StageSet
{
    /// <summary>
    /// Room for four, six, eight and ten answers. StageFor takes Most of the last entry as the
    /// limit of the place, so the largest stays last. Width equals height, or the ovals and the
    /// ring would not be round.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(346, 346, 296, 0, new Rank([-310, 40, 390, 740], 74, 46)),
        new(340, 340, 268, 0, new([-185, 215, 615], 239, 221), new([-185, 215, 615], -144, -126)),
        new(340, 340, 268, 0, new([-310, 40, 390, 740], 239, 221), new([-310, 40, 390, 740], -126, -144)),
        new(278, 278, 238, 0, new([-345, -65, 215, 495, 775], 239, 211), new([-345, -65, 215, 495, 775], -144, -116)),
    ];

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
        new (float X, float Y, float Size)[] { (-440, 70, 24), (-160, 55, 38), (310, 30, 30), (620, 60, 34), (890, 45, 26) }
            .Select(b => Oval(b.X, b.Y, b.Size, b.Size, "#FFFFFF40").Edged(4, "#FFFFFFB2"));

    public override IEnumerable<Node> Behind(Spots size, Spot spot) => [Oval(0, 0, size.Width, size.Height, "#F4FCFFEB", "#B9E6FBEB").Edged(8, Color.White)];

    public override IEnumerable<Node> Before(Spots size, Spot spot) =>
        [Gleam(size.Size, .83f, 13), Oval(size.Width * .33f, size.Height * -.27f, size.Width * .06f, size.Width * .06f, "#FFFFFFD9")];

    protected override Node Mark(Spots size) => Ring(size.Width, size.Height);

    // It bursts, and what was in it bobs up and down; with the next question it gets a new one.
    public override void Found(Found found, Node face)
    {
        Bubble(face, false);
        var burst = face.Add(Pic("✨", 0, 0, face.Width));
        burst.ScaleTo(1.3f, .35f);
        burst.FadeTo(0, .35f).Then(burst.Destroy);
        if (found.Meaning is not null) return;
        // Two full swings, 16 up and 16 down: at p = .125 the picture is highest, and at p = 1 the
        // sine is back at 0, so it ends at home.
        var home = face["Image"].Position;
        found.Count(0, 1, 2, p => face["Image"].Position = home + new Vector2(0, 16 * MathF.Sin(p * 4 * MathF.PI)));
    }

    public override void Over(Found found, Node face)
    {
        Bubble(face, true);
        Springy.Spring(face["behind"]);
    }

    // A written word needs its bubble to be read.
    static void Bubble(Node face, bool shown)
    {
        // A missing sprite marks a written word, so for it both layers stay on even when Found
        // passes false.
        face["behind"].Active = face["before"].Active = shown || face["Image"].Get<Picture>()!.Sprite is null;
    }
}

/// <summary>Paper lanterns glow in the evening.</summary>
sealed class LanternSet : StageSet
{
    public override Spots[] Sizes { get; } =
    [
        new(338, 404, 304, 12, new Rank([-310, 40, 390, 740], 74, 46)),
        new(334, 336, 264, 12, new([-185, 215, 615], 234, 212), new([-185, 215, 615], -146, -124)),
        new(334, 336, 264, 12, new([-310, 40, 390, 740], 234, 212), new([-310, 40, 390, 740], -124, -146)),
        new(270, 326, 240, 12, new([-345, -65, 215, 495, 775], 236, 212), new([-345, -65, 215, 495, 775], -142, -118)),
    ];

    /// <summary>
    /// Any mood but Day makes Kit put a Backdrop of that mood behind the set instead of a Still.
    /// </summary>
    public override Mood Mood => Mood.Night;

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) => [];

    public override IEnumerable<Node> Behind(Spots size, Spot spot)
    {
        var (w, h) = (size.Width, size.Height);
        // Paths in Cut count y downwards, while Box and Oval count it upwards. So the rim is the
        // open lower end, 26 above the bottom, and the band at 20 - h / 2 covers it. The control
        // points lie outside the card, but the curve itself swells only to about half of w on
        // either side.
        var rim = h / 2 - 26;
        return
        [
            Oval(0, 0, w + 70, h + 60, "#FFD36B21"),
            Oval(0, 0, w + 34, h + 28, "#FFD36B2E"),
            Cut($"M {Point(-.36f * w, rim)} C {Point(-.56f * w, .14f * h)} {Point(-.62f * w, -h / 2)} {Point(0, -h / 2)} " +
                $"C {Point(.62f * w, -h / 2)} {Point(.56f * w, .14f * h)} {Point(.36f * w, rim)} Z", 10, "#FFF8DF", "#FFC871"),
            Box(0, 20 - h / 2, .72f * w + 14, 16, 8, "#E58B3A"),
            Box(0, 6 - h / 2, 30, 22, 11, "#FFE680", "#FF9A3D"),
        ];
    }

    protected override Node Mark(Spots size) => Light(Math.Max(size.Width, size.Height));

    protected override Node MarkForWords(Spots size) => Ring(size.Width, size.Height);

    public override void Found(Found found, Node face) => found.Rise(face, 40);

    public override void Over(Found found, Node face) => found.Sink(face);
}

/// <summary>Snow globes on shelves, for the days when it is cold.</summary>
sealed class SnowGlobeSet : StageSet
{
    /// <summary>
    /// Height is always width + 44: the glass is a circle as wide as the card, raised by 22, so it
    /// touches the upper edge and leaves 44 for the foot. Each rank has one height, because a shelf
    /// is level.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(340, 384, 282, 24, new Rank([-310, 40, 390, 740], -10)),
        new(282, 326, 240, 24, new([-185, 215, 615], 237), new([-185, 215, 615], -113)),
        new(282, 326, 240, 24, new([-310, 40, 390, 740], 237), new([-310, 40, 390, 740], -113)),
        new(276, 320, 234, 24, new([-345, -65, 215, 495, 775], 240), new([-345, -65, 215, 495, 775], -110)),
    ];

    protected override Vector2 Pivot => new(.5f, 0);

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots)
    {
        // A shelf lies just under its globes: -10 - 384 / 2 - 8 = -210. The posts reach from -350
        // up to boards[0], here 140 high, so the upper rank must come first in Sizes.
        float[] boards = [.. size.Ranks.Select(rank => rank.Y[0] - size.Height / 2 - 8)];
        return
        [
            .. new[] { -425, 855 }.Select(x => Box(x, (boards[0] - 350) / 2, 30, boards[0] + 350, 8, "#B97F4F", "#8D5932")),
            .. boards.SelectMany(y => new[] { Box(Middle, y - 16, 1420, 40, 16, "#C98E5C", "#9C6539"), Box(Middle, y, 1430, 20, 10, Color.White, "#E6F1FC") }),
        ];
    }

    public override IEnumerable<Node> Behind(Spots size, Spot spot)
    {
        // In the path of Cut, foot is the lower edge, as y counts downwards there; the ovals are
        // placed with y upwards.
        var (d, foot) = (size.Width, size.Height / 2);
        return
        [
            Cut($"M {Point(-.34f * d, foot - 44)} L {Point(.34f * d, foot - 44)} L {Point(.4f * d, foot)} L {Point(-.4f * d, foot)} Z", 0, spot.Strong.Lighter(.12f), spot.Strong.Darker(.12f)),
            Oval(0, 22, d, d, "#F8FDFF", "#CBE7FA").Edged(7, Color.White),
            Oval(0, 22 - .36f * d, .62f * d, .2f * d, Color.White, "#E6F1FC"),
        ];
    }

    public override IEnumerable<Node> Before(Spots size, Spot spot) => [Gleam(new(size.Width, size.Width), .83f, 13).At(0, 22)];

    protected override Node Mark(Spots size)
    {
        var mark = Ring(size.Width, size.Width);
        mark.Position = new(0, 22);
        return mark;
    }

    // It is shaken, and snow falls in it.
    public override void Found(Found found, Node face)
    {
        found.Swing(face, 6, 3, .9f);
        var radius = face.Width * .4f;
        for (var i = 0; i < 14; i++)
        {
            // As 5 and 14 share no factor, the 14 flakes get 14 different columns, from -.8 to .8
            // of the radius: i = 0, 1, 2 give -.8, -.18 and .43. That keeps the root below
            // positive, and high is how far the circle reaches above its middle in that column.
            var x = (i * 5 % 14 / 6.5f - 1) * radius * .8f;
            var high = MathF.Sqrt(radius * radius - x * x);
            var flake = face.Add(Oval(x, 22 + high * .9f, 12, 12, Color.White));
            flake.MoveTo(new Vector2(x + (i % 3 - 1) * 14, 22 - high * .7f), 1.3f).Delay(.2f + i * .04f).Then(flake.Destroy);
        }
    }
}
