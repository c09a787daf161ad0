/*
 * Puts together homes for sea creatures as Clay models, each a rock with corals set around or on
 * it by chained calls. IsInRoom is off, so no shade is painted on a floor or wall behind them.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

// Where somebody can live.
static partial class Corals
{
    /// <summary>A rock with a dark hole, and corals around its door.</summary>
    public static Clay Cave()
    {
        var (stone, moss, dark) = (Skin.Mixed("#9A8FCB"), Skin.Mixed("#A9D3B8"), Skin.Mixed("#1C1546"));
        // Used twice: it is cut out of the rock, and the skin measures from it to find the inside.
        var hole = Ball(0, 100, 150, 270, 290, 420);
        var rock = Puffed(0, 196, 0, 490, 400, 300, 2.1f).With(Puffed(0, 50, 0, 520, 110, 320, 2.6f), 50).Folded(p => (Noise.Rough(p * .009f) - .5f) * 44, 22).Without(hole, 16);
        // The 14 allows for the softened cut, and the limit on z leaves the front rim stone. Moss
        // needs a surface facing up: without noise, a normal's y of .5 gives none and 1 gives the
        // full .62.
        var skin = new Skin((p, n) => hole.Distance(p)[0] < 14 && p.Z < 128 ? dark : Vector3.Lerp(stone * (.72f + .5f * Noise.Rough(p * .03f)), moss, Math.Clamp(n.Y * 1.6f - .9f + Noise.At(p * .04f) * .5f, 0, .62f)), .06f, .12f);
        return new Clay { IsInRoom = false }.Add(skin, rock)
            .Branches(new(-215, 0, 120), 150, "#FF7F8E", 3).Anemone(new(215, 0, 130), 100, "#FF6FA8", "#FFE08A").Pipes(new(130, 318, 40), 100, "#FFB24D").Grass(new(-140, 0, 190), 80, "#48C79A").Brain(new(120, 0, 200), 74, "#7FD3C4");
    }

    /// <summary>Corals in all colours on a low rock.</summary>
    public static Clay Garden() => new Clay { IsInRoom = false }.Rock(new(0, 0, 0), 500, 130)
        .Branches(new(-130, 90, 0), 300, "#B07BE8", 2).Branches(new(130, 90, -20), 330, "#FF8FB8", 5).Fan(new(10, 90, -70), 300, "#8F7BF0")
        .Pipes(new(190, 60, 80), 120, "#FFC34D").Anemone(new(-190, 40, 90), 100, "#3FCFC0", "#FFF3B0").Brain(new(60, 20, 130), 90, "#FFD34F").Grass(new(-70, 0, 150), 80, "#48C79A");
}
