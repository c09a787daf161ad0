/*
 * Paints two trees whose parts are placed mainly by shares of the width and height. Birch builds
 * its trunks as tubes, marks their bark and then hangs a crown on each. Fruit lets Plants paint a
 * linden and strews blossoms over it.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Trees that not every town has.</summary>
sealed class Groves(int seed) : Brush(seed)
{
    static readonly Ramp bark = new("#8E86A2", "#C4BCC8", "#EDE8E8", "#FFFFFF");

    public static readonly Ramp Airy = new("#4C9150", "#6DB452", "#9BD35F", "#CBEB83", "#F3FBB4");

    /// <summary>Three white trunks with a crown that lets the sky through.</summary>
    public void Birch(SKCanvas canvas, float width, float height, Ramp leaves)
    {
        var foot = height - 14;
        var trunks = new[] { (-.05f, -.25f, .3f), (.05f, .24f, .34f), (0f, .02f, .1f) };
        foreach (var (from, to, top) in trunks)
        {
            var (x, end) = (width * (.5f + from), width * (.5f + to));
            using var way = Way($"M{x} {foot} Q{x} {height * .6f} {end} {height * top}");
            Tube(canvas, way, width * .06f, bark);
            using var measure = new SKPathMeasure(way);
            // Walks up the trunk by its measured length, so the marks keep to its bend.
            for (var at = 12f; at < measure.Length; at += Between(16, 38))
            {
                if (!measure.GetPosition(at, out var mark)) break;
                using var ink = Ink(SKColor.Parse("#4C4055").WithAlpha(210));
                Oval(canvas, mark.X + Between(-.012f, .012f) * width, mark.Y, width * Between(.02f, .045f), Between(3, 6), ink);
            }
        }
        // The crowns wait until all trunks stand, since they must lie over them.
        foreach (var (_, to, top) in trunks)
            Cover(canvas, Cloud(width * (.5f + to), height * (top + .14f), width * .52f, height * .5f, 9, width * .1f), leaves, 1500, width * .036f, .5f, .16f);
    }

    /// <summary>A fruit tree in spring: green, and full of white blossoms.</summary>
    public void Fruit(SKCanvas canvas, float width, float height)
    {
        // The tree gets the constant 8, so its seed doesn't change with the one given to this
        // class.
        new Plants(8).Tree(canvas, width, height, Plants.Linden);
        for (var i = 0; i < 170; i++)
        {
            // The square root spreads the blossoms evenly over the crown; a plain random radius
            // would crowd them in the middle.
            var ((sin, cos), far) = (MathF.SinCos(Between(0, MathF.Tau)), MathF.Sqrt(chance.NextSingle()));
            new Plants(i).Blossom5(canvas, width * (.5f + cos * far * .42f), height * (.37f + sin * far * .31f), width * Between(.022f, .036f), SKColor.Parse(i % 3 == 0 ? "#FFDCE8" : "#FFFFFF"));
        }
    }
}
