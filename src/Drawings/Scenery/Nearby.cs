/*
 * Paints plants that frame a picture: a bough with leaves and perhaps blossoms, palm fronds from
 * the upper left, and a bank of wild flowers. Each public method is a picture part of its own and
 * paints from back to front, darker layers first where leaves overlap. Bough hands its leaves to
 * Leaf, and Wildflowers its heads to Poppy and Rays. Angles are in degrees and, as y grows
 * downwards, positive ones turn clockwise.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>What is so near to the eye that it reaches into a picture from its edge: boughs from above, flowers from below.</summary>
sealed class Nearby(int seed) : Brush(seed)
{
    static readonly Ramp twig = new("#4A3140", "#6E4A48", "#94674F", "#BC8B66");

    /// <summary>It grows from the left, and is whole: it may hang anywhere.</summary>
    public void Bough(SKCanvas canvas, float width, float height, Ramp leaves, string? blossom = null)
    {
        // Shift and scale are not undone here, so they still apply to what the caller draws on
        // this canvas afterwards.
        canvas.Translate(width * .06f, height * .17f);
        canvas.Scale(.92f, .82f);
        using var way = Way($"M{-width * .02f} {height * .08f} Q{width * .42f} {height * .02f} {width * .9f} {height * .5f}");
        using var measure = new SKPathMeasure(way);
        (SKPoint At, float Angle) On(float share)
        {
            // The share is turned into a distance along the curve, so equal steps stay equally far
            // apart however it bends.
            measure.GetPositionAndTangent(measure.Length * share, out var at, out var along);
            return (at, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
        }
        // Leaves in the shade behind it, the bough itself, and then those in the light.
        foreach (var isNear in new[] { false, true })
        {
            const int twigs = 15;
            for (var i = 0; i < twigs; i++)
            {
                // The two passes are half a step apart, so twigs behind show between those in
                // front: the first stand at .2/15 and .7/15.
                var share = (i + (isNear ? .7f : .2f)) / twigs;
                var (at, angle) = On(share);
                // Even twigs turn 62 degrees down from the bough, odd ones 18 up, each give or
                // take 14.
                var (sin, cos) = MathF.SinCos((angle + (i % 2 == 0 ? 62 : -18) + Between(-14, 14)) * MathF.PI / 180);
                // Twigs shorten from .34 of the height at the root to .17 at the tip, before
                // chance varies them.
                var reach = height * (.34f - share * .17f) * Between(.7f, 1.1f);
                SKPoint end = new(at.X + cos * reach, at.Y + sin * reach);
                using (var ink = Line(twig.At(isNear ? .6f : .2f), width * .006f)) canvas.DrawLine(at, end, ink);
                for (var leaf = 0; leaf < 6; leaf++)
                {
                    var (far, side) = (leaf / 5f, leaf % 2 == 0 ? -1 : 1);
                    // Adding .55 to the downward part pulls the leaves towards the ground: on a
                    // level twig they hang by about 29 degrees.
                    var hangs = MathF.Atan2(sin + .55f, cos) * 180 / MathF.PI;
                    // Leaves alternate sides and close up towards the end of the twig: they spread
                    // 58 degrees at its root, but 8 at its tip.
                    Leaf(canvas, at.X + (end.X - at.X) * far, at.Y + (end.Y - at.Y) * far, hangs + side * (58 - far * 50) + Between(-12, 12), width * Between(.078f, .11f), leaves, (isNear ? .58f : .2f) + Between(-.1f, .12f));
                }
                // Only the front pass bears blossoms, so no leaves of the back pass cover them.
                // The seed i * 3 + flower differs for each flower, from 0 to 44.
                if (blossom is not null && isNear)
                    for (var flower = 0; flower < 3; flower++) new Plants(i * 3 + flower).Blossom5(canvas, end.X + Between(-46, 46), end.Y + Between(-40, 40), width * Between(.022f, .03f), SKColor.Parse(blossom));
            }
            // Drawn between the two passes, so the bough covers the rear twigs and the front ones
            // cover it.
            if (!isNear) Tube(canvas, way, width * .022f, twig);
        }
    }

    /// <summary>Bent a little, with a rib; one half of it lies in the light.</summary>
    void Leaf(SKCanvas canvas, float x, float y, float angle, float length, Ramp colors, float light)
    {
        // The leaf is drawn along the x axis from its stalk at 0 to its tip at length; only the
        // canvas is turned.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(angle);
        var (wide, bend) = (length * .3f, length * Between(-.1f, .1f));
        using var blade = Way($"M0 0 C{length * .2f} {-wide} {length * .68f} {-wide + bend} {length} {bend} C{length * .72f} {wide + bend} {length * .2f} {wide} 0 0 Z");
        // The light comes from above, however the leaf is turned.
        var isUpright = MathF.Cos(angle * MathF.PI / 180) > 0;
        // Turned by 150 degrees, a leaf has its upper side at +wide, so the two colours change
        // places.
        using (var ink = Fading(-wide, wide, isUpright ? [colors.At(light + .3f), colors.At(light)] : [colors.At(light), colors.At(light + .3f)])) canvas.DrawPath(blade, ink);
        // The shaded half and the side veins are drawn too large on purpose; the clip cuts them to
        // the blade.
        canvas.ClipPath(blade, antialias: true);
        using (var half = Way($"M0 0 Q{length * .5f} {bend * .3f} {length} {bend} L{length} {wide * 2} L0 {wide * 2} Z"))
        using (var shade = Ink(colors.At(light - .2f).WithAlpha(70))) canvas.DrawPath(half, shade);
        using var vein = Line(colors.At(light + .42f).WithAlpha(190), length * .018f);
        // The rib must come before the paint is made thinner and fainter, because the side veins
        // reuse it.
        using (var rib = Way($"M0 0 Q{length * .5f} {bend * .3f} {length} {bend}")) canvas.DrawPath(rib, vein);
        (vein.StrokeWidth, vein.Color) = (length * .01f, vein.Color.WithAlpha(110));
        // The starting points follow the rib closely: i = 3 begins at half the length and .375 of
        // bend, where the rib runs at .4.
        for (var i = 1; i < 6; i++)
            foreach (var side in new[] { -1, 1 }) canvas.DrawLine(length * i / 6, bend * i / 8, length * (i / 6f + .16f), side * wide * .8f + bend * i / 8, vein);
        canvas.Restore();
    }

    /// <summary>Palm leaves that hang into the picture from its upper left corner.</summary>
    public void Palms(SKCanvas canvas, float width, float height)
    {
        // The two dark fronds come first and lie behind the two bright ones. All start outside the
        // upper left corner, so their common root stays hidden.
        foreach (var (angle, length, light) in new[] { (4f, .82f, .2f), (58f, .62f, .25f), (20f, .98f, .5f), (40f, .84f, .62f) })
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            SKPoint from = new(-width * .05f, -height * .1f), end = new(cos * length * width, sin * length * width * .7f + height * .16f), knee = new(cos * length * width * .55f, sin * length * width * .2f - height * .06f);
            // From the tip back to the root, so that each pair of blades overlaps the pair further
            // out.
            for (var i = 34; i > 0; i--)
            {
                var t = i / 34f;
                SKPoint On(float t) => new((1 - t) * (1 - t) * from.X + 2 * t * (1 - t) * knee.X + t * t * end.X, (1 - t) * (1 - t) * from.Y + 2 * t * (1 - t) * knee.Y + t * t * end.Y);
                // The curve is followed a little past its end: with t capped at 1, the last two
                // points would coincide and give no direction.
                var (at, next) = (On(t), On(Math.Min(1.02f, t + .02f)));
                var along = MathF.Atan2(next.Y - at.Y, next.X - at.X) * 180 / MathF.PI;
                foreach (var side in new[] { -1, 1 })
                {
                    canvas.Save();
                    canvas.Translate(at.X, at.Y);
                    // Blades stand wide at the root and close up at the tip. The unequal 6 and 14
                    // turn both sides clockwise: at t = .5 they lie at 51 and -31 degrees, before
                    // chance.
                    canvas.RotateDegrees(along + side * (62 - t * 34) + (side > 0 ? 6 : 14) + Between(-3, 3));
                    // The sine makes blades longest near t = .47 and shorter at both ends, about
                    // .48 of the peak at the root and .37 at the tip.
                    var reach = width * .3f * MathF.Sin(MathF.PI * (.16f + t * .72f)) * length;
                    var thick = width * .013f;
                    using var blade = Way($"M0 0 Q{reach * .45f} {-thick - reach * .05f} {reach} {reach * .1f} Q{reach * .5f} {thick * 1.2f} 0 0 Z");
                    using var ink = Ink(Plants.Palm.At(light + (side < 0 ? .24f : -.04f) + Between(-.06f, .06f)));
                    canvas.DrawPath(blade, ink);
                    canvas.Restore();
                }
            }
            // The same three points as in On, so the rib runs exactly over the roots of the blades
            // and covers them.
            using var way = Way($"M{from.X} {from.Y} Q{knee.X} {knee.Y} {end.X} {end.Y}");
            using var rib = Line(Plants.Palm.At(light + .45f), width * .009f);
            canvas.DrawPath(way, rib);
        }
    }

    /// <summary>Poppies, daisies and cornflowers among long grass, highest at the left.</summary>
    public void Wildflowers(SKCanvas canvas, float width, float height)
    {
        // The clamp is needed because blades start at -.02 width, and a negative number to the
        // power 1.3 is not a number. The line falls from .1 of the height at the left, over about
        // .42 in the middle, to .88 at the right.
        float Top(float x) => height * (.1f + .78f * MathF.Pow(Math.Clamp(x / width, 0, 1), 1.3f));
        for (var i = 0; i < 150; i++)
        {
            var x = Between(-.02f, .96f) * width;
            var up = Top(x) + Between(.0f, .25f) * height;
            // Up one side and down the other; the foot is 14 wide and lies 8 below the edge, so no
            // blade ends inside the picture.
            using var blade = Way($"M{x - 7} {height + 8} Q{x + Between(-10, 10)} {(height + up) / 2} {x + Between(-60, 70)} {up} Q{x + 12} {(height + up) / 2} {x + 7} {height + 8} Z");
            using var ink = Fading(up, height, [Plants.Leaf.At(Between(.5f, .95f)), Plants.Leaf.At(Between(.08f, .3f))]);
            canvas.DrawPath(blade, ink);
        }
        const int flowers = 13;
        for (var i = 0; i < flowers; i++)
        {
            // Steps of .618, taken modulo 1, scatter the flowers without clumps: the first three
            // stand at .06, .55 and .25 of the width. The .7549 below does the same for the
            // height.
            var x = width * (.06f + .8f * (i * .618f % 1));
            var y = Top(x) + height * (.04f + .3f * (i * .7549f % 1));
            if (y > height * .93f) continue;
            // The stem goes first, so that the head covers its upper end.
            using (var way = Way($"M{x} {y} Q{x + Between(-20, 20)} {(y + height) / 2} {x + Between(-24, 24)} {height + 6}")) Tube(canvas, way, 8, Plants.Leaf);
            var size = width * Between(.062f, .078f);
            if (i % 3 == 0) Poppy(canvas, x, y, size * 1.15f);
            else if (i % 3 == 1) Rays(canvas, x, y, size, new("#B9B4DC", "#E6E2F6", "#FFFFFF"), 15, .24f, new("#D9812A", "#FFB52E", "#FFE27A"), .36f);
            else Rays(canvas, x, y, size * .86f, new("#3A4FB8", "#5E7DF0", "#A9C0FF"), 11, .36f, new("#4A2C8A", "#7A4FC4", "#B08CF0"), .34f);
        }
    }

    void Poppy(SKCanvas canvas, float x, float y, float size)
    {
        Ramp red = new("#A81C3C", "#DE3340", "#FF5E4E", "#FF9C7A");
        // Back, left, right and front petal, in the order they overlap. All gradients are centred
        // on the flower, so the petals darken together towards its middle.
        foreach (var (aside, up, wide, light) in new[] { (0f, -.42f, 1.25f, .35f), (-.5f, .02f, 1.1f, .6f), (.5f, .04f, 1.1f, .42f), (0f, .34f, 1.3f, .78f) })
        {
            using var petal = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), size * 1.15f, [red.At(light - .34f), red.At(light), red.At(light + .25f)], [.1f, .6f, 1], SKShaderTileMode.Clamp) };
            Oval(canvas, x + aside * size, y + up * size, wide * size, .95f * size, petal, aside * 40);
        }
        Pearl(canvas, x, y, size * .5f, size * .44f, new("#2B1C2B", "#4A3550", "#8A7A96"));
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            using var dust = Ink(SKColor.Parse("#F2C14E"));
            canvas.DrawCircle(x + cos * size * .33f, y + sin * size * .29f, size * .04f, dust);
        }
    }

    /// <summary>Long petals around a button, as daisies have them.</summary>
    void Rays(SKCanvas canvas, float x, float y, float size, Ramp petals, int count, float slim, Ramp button, float middle)
    {
        for (var i = 0; i < count; i++)
        {
            // Even spacing with a little chance: 15 petals stand 24 degrees apart, give or take 4.
            var angle = i * 360f / count + Between(-4, 4);
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            using var petal = Ink(petals.At(Light(cos, sin, .5f) + Between(-.08f, .08f)));
            Oval(canvas, x + cos * size * .6f, y + sin * size * .56f, size * .86f, size * slim, petal, angle);
        }
        // The button comes last and hides the inner ends of the petals. middle counts from the
        // centre, hence the doubling: .36 makes it .72 of size wide.
        Pearl(canvas, x, y, size * middle * 2, size * middle * 1.9f, button);
    }
}
