/*
 * Gives a StageSet its drums in four layouts. Scenery draws the step and the drum bodies, Behind
 * the bright skin at each spot, and Mark a ring of the skin's size.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>Golden drums on a stage.</summary>
sealed class DrumSet : StageSet
{
    /// <summary>
    /// They hold 4, 6, 8 and 10 spots. Each row is even about x 215: from -345 to 775, for example.
    /// </summary>
    public override Spots[] Sizes { get; } =
    [
        new(338, 358, 312, 0, new Rank([-310, 40, 390, 740], -88)),
        new(300, 272, 250, 0, new([-200, 215, 630], 208), new([-200, 215, 630], -126)),
        new(300, 272, 250, 0, new([-310, 40, 390, 740], 208), new([-310, 40, 390, 740], -126)),
        new(270, 266, 238, 0, new([-345, -65, 215, 495, 775], 208), new([-345, -65, 215, 495, 775], -126)),
    ];

    // Those further back stand on a step.
    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        .. size.Ranks.Length == 1 ? [] : new[] { Box(Middle, -130, 1400, 330, 16, "#B9774A", "#8A5330"), Box(Middle, 24, 1420, 46, 14, "#E0A26E", "#C98250") },
        .. spots.SelectMany(s => Drum(s.At.X, s.At.Y - size.Height / 2, size.Width * .83f)),
    ];

    /// <summary>
    /// The top is the lower edge of the spot. The body reaches 2 above it, and the rim, drawn last,
    /// covers that edge.
    /// </summary>
    static Node[] Drum(float x, float top, float width) =>
    [
        Oval(x, top - 44, width * 1.04f, 26, Color.Ink.Fade(.2f)),
        Box(x, top - 20, width, 44, 20, "#F0B63E", "#C98A1F"),
        Oval(x, top, width, 34, "#FFE28F", "#F5C452"),
    ];

    // Light keeps the curtain from shining through.
    public override IEnumerable<Node> Behind(Spots size, Spot spot) =>
    [
        Oval(0, 0, size.Width + 28, size.Height + 26, "#FFF3C838"),
        Oval(0, 0, size.Width, size.Height, "#FFFBEA", "#FFE7B0"),
    ];

    /// <summary>
    /// The same width and height as the inner oval in Behind, so ring and skin meet.
    /// </summary>
    protected override Node Mark(Spots size) => Ring(size.Width, size.Height);

    public override void Found(Found found, Node face) => found.Hop(face, 30);
}
