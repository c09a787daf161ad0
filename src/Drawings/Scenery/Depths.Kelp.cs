/*
 * Paints a kelp forest in four rows, from small and hazy at the back to large and clear in front,
 * with the ground, beams and two small reefs set between or before them. Forest spreads the stalks
 * on both sides of a clearing, Stalk draws one plant from its roots to beyond the top of the
 * picture, and Leaf builds each blade from coloured triangles. Roots, stems, leaves and bladders
 * all take their colours from the shared ramp gold, so changing it recolours every plant.
 */
using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings;

// A forest of weed that reaches from the ground to the sun.
sealed partial class Depths
{
    static readonly Ramp gold = new("#1F4F4A", "#44793C", "#86A836", "#CBCB4C", "#F6E985", "#FFFCD6");

    public void Kelp(SKCanvas canvas)
    {
        SKColor sun = SKColor.Parse("#FFFBD2"), haze = SKColor.Parse("#6CC7B4");
        Water(canvas, new("#0F6C80", "#1F8E94", "#43B3A5", "#86D3AE", "#CDEDB4", "#FBFAD0"), sun, 820, .42f, .75f);
        Away(canvas, haze, .82f, 3, () => Forest(22, .5f, 60, 700));
        Away(canvas, haze, .58f, 1.6f, () => Forest(14, .74f, 300, 730));
        // The ground comes after the two far rows, so it veils their feet. At y = 700 it is only
        // about a third opaque, and the stalks still show through.
        Ground(canvas, new("#3F7F78", "#77A88C", "#BFCB9A", "#EFE7B8", "#FFFBE0"), sun, .55f);
        Beams(canvas, sun, 820, .3f);
        // A blur of 0 leaves out the blur filter, so this row is tinted but sharp.
        Away(canvas, haze, .2f, 0, () => Forest(10, 1.05f, 590, 800));
        Forest(6, 1.5f, 810, 1000);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(-40, 0, 0), 330, 120, "#6E8FA0", "#C6D98A").Rock(new(130, 0, 60), 190, 66, "#6E8FA0", "#C6D98A")
            .Anemone(new(20, 90, 50), 96, "#FF8A5C", "#FFF0A0").Pipes(new(110, 50, 60), 90, "#B27BE0").Brain(new(-70, 20, 130), 90, "#FFB84D").Grass(new(220, 0, 110), 90, "#7DB84A").Branches(new(-130, 90, 40), 130, "#FF7F8E", 3), 120, 1040, 620, 400, 1.1f);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(50, 0, 0), 330, 130, "#6E8FA0", "#C6D98A").Rock(new(-120, 0, 60), 180, 60, "#6E8FA0", "#C6D98A")
            .Branches(new(-100, 50, 60), 140, "#B27BE0", 6).Anemone(new(40, 80, 100), 90, "#FF6F9F", "#FFF0A0").Brain(new(-40, 6, 150), 70, "#FF9A6A").Grass(new(-230, 0, 100), 84, "#7DB84A"), 1810, 1040, 620, 400, 1.1f);
        Specks(canvas, 240, sun);

        // Stalks on both sides of a clearing that is twice as wide as that.
        void Forest(int count, float size, float clearing, float foot)
        {
            for (var i = 0; i < count; i++)
            {
                var side = i % 2 == 0 ? -1 : 1;
                // Both divisions by 2 are whole, which gives each side its own slots. With count
                // 22, i = 5 falls in slot 2 of 11 on the right, so share lies between .2 and .25.
                // The draw stays within .2 to .8 of a slot, so neighbours never coincide.
                var share = (i / 2 + Between(.2f, .8f)) / ((count + 1) / 2);
                // The outer limit of 1010 is 50 more than half the width, so the outermost stalks
                // may stand beyond the edge.
                Stalk(canvas, Width / 2 + side * (clearing + share * (1010 - clearing)), foot + Between(-14, 22) * size, size);
            }
        }
    }

    /// <summary>A stalk that sways up to the surface, with a leaf and its air bladder at each knot.</summary>
    void Stalk(SKCanvas canvas, float x, float foot, float size)
    {
        var (phase, sway, lean) = (Between(0, 6), Between(16, 34) * size, Between(-.05f, .05f));
        // The point of the stem at a height above the foot. The sway grows from 0 to its full
        // width over the first 300, so the stem stays fixed where the roots begin. Stem, leaves
        // and bladders all use this curve and therefore stay joined.
        SKPoint At(float up) => new(x + lean * up + MathF.Sin(up / 300 / size + phase) * sway * Math.Min(1, up / 300), foot - up);
        using (var shade = Ink(SKColor.Parse("#1B4F5C").WithAlpha(90), 9 * size)) Oval(canvas, x + 22 * size, foot + 6 * size, 190 * size, 34 * size, shade);
        for (var i = 0; i < 11; i++)
        {
            // i * 4 % 11 runs through 0, 4, 8, 1, 5 and so on, meeting each value from 0 to 10
            // once. The roots thus cover every place from -35 to 35 times the size, but overlap in
            // mixed order.
            var (aside, thick) = ((i * 4 % 11 - 5) * 7 * size, Between(7, 12) * size);
            using var root = Way($"M{x} {foot - 26 * size} Q{x + aside * .7f} {foot - Between(16, 26) * size} {x + aside} {foot + (6 - Math.Abs(aside / size) * .2f) * size}");
            Tube(canvas, root, thick, gold);
        }
        // Sand painted over the root ends, so that they seem to go into the ground.
        using (var drift = Ink(SKColor.Parse("#B9C79C"), 4 * size)) Oval(canvas, x, foot + 15 * size, 104 * size, 17 * size, drift);
        using (var builder = new SKPathBuilder())
        {
            builder.MoveTo(At(12 * size));
            for (var up = 12 * size; up < foot + 60; up += 12) builder.LineTo(At(up));
            using var stem = builder.Detach();
            Tube(canvas, stem, 10 * size, gold);
        }
        var side = 1;
        // Knots go on to 90 above the picture, so that leaves near the top edge are not missing.
        // The side changes at each knot.
        for (var up = 84f * size; up < foot + 90; up += Between(38, 60) * size, side = -side)
        {
            var (knot, high) = (At(up), Math.Clamp(up / 1000, 0, 1));
            // Minus 90 points up, and the side tilts the leaf 34 to 76 degrees away from that.
            // Light grows with height: at 500 it is .26 + .18 = .44, give or take .09.
            Leaf(canvas, knot.X + side * 13 * size, knot.Y - 8 * size, side * Between(34, 76) - 90, Between(140, 230) * size, Between(32, 46) * size, -side * Between(-20, 70), .26f + high * .36f + Between(-.09f, .09f));
            Pearl(canvas, knot.X + side * 10 * size, knot.Y - 6 * size, 21 * size, 17 * size, gold);
        }
    }

    /// <summary>A long leaf with a rib and wavy edges, through which the light shines.</summary>
    void Leaf(SKCanvas canvas, float x, float y, float angle, float length, float wide, float bend, float light)
    {
        const int steps = 30;
        var (rib, left, right, points, colors) = (new SKPoint[steps + 1], new SKPoint[steps + 1], new SKPoint[steps + 1], new List<SKPoint>(), new List<SKColor>());
        var (at, phase) = (new Vector2(x, y), Between(0, 6));
        var last = 0f;
        for (var i = 0; i <= steps; i++)
        {
            var share = i / (float)steps;
            var (sin, cos) = MathF.SinCos((angle + bend * share + 9 * MathF.Sin(share * 7 + phase)) * MathF.PI / 180);
            // The width is 0 at both ends and greatest where share to the power .62 is .5, about a
            // third of the way along. Rounding can make the sine at the tip slightly negative, and
            // without the Max its root would be NaN.
            var half = wide / 2 * MathF.Sqrt(Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(share, .62f))));
            var wave = MathF.Sin(share * 25 + phase);
            // One edge swells by as much as the other shrinks, so the leaf ripples while its whole
            // width stays the same.
            var (one, other) = (half * (1 + .17f * wave), half * (1 - .17f * wave));
            (rib[i], left[i], right[i]) = (new(at.X, at.Y), new(at.X + sin * one, at.Y - cos * one), new(at.X - sin * other, at.Y + cos * other));
            if (i > 0)
            {
                // Whichever side looks up is brighter, and so is every crest of its edge.
                var (up, grows) = (cos * .1f, light + share * .2f - .1f);
                Strip(left, i, grows + up + .13f * last, grows + up + .13f * wave, grows + up * .5f);
                Strip(right, i, grows - up - .13f * last, grows - up - .13f * wave, grows - up * .5f - .05f);
            }
            // Kept so that the next strip can begin with the crest brightness that this one ended
            // with.
            last = wave;
            at += new Vector2(cos, sin) * length / steps;
        }
        using (var ink = Ink(SKColors.White)) canvas.DrawVertices(SKVertexMode.Triangles, [.. points], [.. colors], ink);
        // DrawVertices does not smooth the edges of its triangles; these thin lines along both
        // sides cover the steps.
        using (var rim = Line(gold.At(light + .1f), 1.6f))
        {
            rim.Shader = SKShader.CreateLinearGradient(rib[0], rib[steps], [gold.At(light - .1f), gold.At(light + .2f)], SKShaderTileMode.Clamp);
            canvas.DrawPoints(SKPointMode.Polygon, [.. left], rim);
            canvas.DrawPoints(SKPointMode.Polygon, [.. right], rim);
        }
        using var line = Line(gold.At(light + .34f), wide * .06f);
        canvas.DrawPoints(SKPointMode.Polygon, rib, line);

        void Strip(SKPoint[] edge, int i, float outer, float nextOuter, float inner)
        {
            // Two triangles between edge and rib. The colours below must keep the same order of
            // six, one for each point, and both points i must be set before the call.
            points.AddRange([edge[i - 1], edge[i], rib[i - 1], edge[i], rib[i - 1], rib[i]]);
            SKColor before = gold.At(outer), here = gold.At(nextOuter), deep = gold.At(inner);
            colors.AddRange([before, here, deep, here, deep, deep]);
        }
    }
}
