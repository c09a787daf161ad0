/*
 * Draws plants for the near edge of a picture straight on the canvas, with y growing downwards.
 * Each public method is a picture of its own, sized by width and height, and lays its shapes from
 * back to front, so the order of its loops is what makes the depth. Outlines start at or below the
 * bottom edge, where their cut feet do not show. The random numbers come from the base class, so
 * an extra draw changes what is drawn after it.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>What stands so near that it reaches into a picture at its lower left corner.</summary>
sealed class Verges(int seed) : Relief(seed)
{
    /// <summary>Tulips among their broad leaves, highest at the left.</summary>
    public void Tulips(SKCanvas canvas, float width, float height, params string[] colors)
    {
        // Gives the upper limit of the plants: .12 of the height at the left end and .82 at the
        // right, where they are lowest. The power needs x of 0 or more, which the shares below
        // keep to.
        float Top(float x) => height * (.12f + .7f * MathF.Pow(x, 1.4f));
        const int count = 27;
        for (var i = 0; i < count * 2; i++)
        {
            // Steps of .618, taken modulo 1, spread the leaves evenly without a visible row: 0,
            // .618, .236, .854 and so on.
            var share = i * .618f % 1;
            var (x, top) = (width * (share * .94f - .02f), Top(share) + height * Between(.14f, .4f));
            using var leaf = Way($"M{x - 14} {height + 8} Q{x - 22} {(height + top) / 2} {x + Between(-50, 50)} {top} Q{x + 26} {(height + top) / 2} {x + 14} {height + 8} Z");
            using var ink = Fade(x - 20, top, x + 20, height, Plants.Leaf.At(Between(.6f, .9f)), Plants.Leaf.At(.15f));
            canvas.DrawPath(leaf, ink);
        }
        // The sorting number is the same that lowers the blossom by up to .36 of the height below.
        // Higher flowers thus tend to come first, and the lower, nearer ones cover their stems.
        foreach (var i in Enumerable.Range(0, count).OrderBy(i => i * .7549f % 1))
        {
            var share = i * .618f % 1;
            var (x, y, size) = (width * (.05f + share * .82f), Top(share) + height * .36f * (i * .7549f % 1), width * Between(.052f, .064f));
            using (var stem = Way($"M{x} {y} Q{x + 8} {(y + height) / 2} {x + Between(-14, 14)} {height + 6}")) Tube(canvas, stem, 9, Plants.Leaf);
            // At least one colour is needed, since a remainder by zero throws.
            var color = colors[i % colors.Length];
            foreach (var side in new[] { -1, 1 })
                using (var petal = Way($"M{x} {y + size} Q{x + side * size * 1.25f} {y + size * .8f} {x + side * size * .95f} {y - size * 1.05f} Q{x + side * size * .3f} {y - size * .5f} {x} {y + size} Z")) Form(canvas, petal, color, size * .3f);
            using var middle = Way($"M{x} {y + size} Q{x - size * .95f} {y} {x} {y - size * 1.2f} Q{x + size * .95f} {y} {x} {y + size} Z");
            Form(canvas, middle, color, size * .3f);
        }
    }

    /// <summary>Sunflowers, which look over a fence.</summary>
    public void Sunflowers(SKCanvas canvas, float width, float height)
    {
        const int count = 7;
        // The even flowers stand high, at .2 of the height, and must come first; the odd ones at
        // .36 then stand before them.
        foreach (var i in new[] { 0, 2, 4, 6, 1, 3, 5 })
        {
            var (x, y, size) = (width * (.09f + i * .82f / (count - 1)), height * (i % 2 == 0 ? .2f : .36f) + Between(-12, 12), width * .074f);
            using (var stem = Way($"M{x} {y} Q{x + 10} {(y + height) / 2} {x} {height}")) Tube(canvas, stem, 13, Plants.Leaf);
            foreach (var side in new[] { -1, 1 })
                using (var leaf = Way($"M{x} {y + size * 2.6f} Q{x + side * size * .7f} {y + size * 1.5f} {x + side * size * 1.5f} {y + size * 2.3f} Q{x + side * size * .7f} {y + size * 2.9f} {x} {y + size * 2.6f} Z")) Form(canvas, leaf, side < 0 ? "#7CC95F" : "#57A858", 6);
            // The second ring is turned by 9 degrees, about half the 20 between petals, and drawn
            // in by .84, so its yellow petals fill the gaps of the orange ones.
            foreach (var (ring, reach) in new[] { (0, 1f), (9, .84f) })
                for (var petal = 0; petal < 18; petal++)
                {
                    var angle = petal * 20 + ring;
                    var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                    using var ink = Ink(Tones(ring == 0 ? "#F5A623" : "#FFCB3A").At(Light(cos, sin, .4f)));
                    Oval(canvas, x + cos * size * .72f * reach, y + sin * size * .72f * reach, size * .66f, size * .26f, ink, angle);
                }
            Pearl(canvas, x, y, size * 1.05f, size, new("#4A2B2B", "#74452F", "#A86C3C"));
        }
    }

    /// <summary>Ferns, as they grow in woods.</summary>
    public void Ferns(SKCanvas canvas, float width, float height)
    {
        foreach (var (angle, length, light) in new[] { (-78f, .8f, .1f), (-30f, .8f, .12f), (-92f, .96f, .35f), (-52f, .98f, .45f), (-14f, .84f, .4f), (-70f, .9f, .62f), (-34f, .72f, .68f) })
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            var reach = height * length;
            // The frond starts below the picture and hangs over to the right. The added .12 of the
            // reach does this even at -92 degrees, where the cosine alone would carry the tip
            // slightly to the left.
            SKPoint from = new(width * .1f, height * 1.02f), knee = new(from.X + cos * reach * .7f, from.Y + sin * reach * 1.02f), end = new(from.X + cos * reach * 1.35f + reach * .12f, from.Y + sin * reach * .8f);
            using var rib = Way($"M{from.X} {from.Y} Q{knee.X} {knee.Y} {end.X} {end.Y}");
            using var measure = new SKPathMeasure(rib);
            // Goes from tip to foot, so lower leaflets lie over upper ones. The sine below makes
            // them longest near i = 13 and shorter towards both ends.
            for (var i = 26; i > 1; i--)
            {
                measure.GetPositionAndTangent(measure.Length * i / 27, out var at, out var along);
                foreach (var side in new[] { -1, 1 })
                {
                    canvas.Save();
                    canvas.Translate(at);
                    canvas.RotateDegrees(MathF.Atan2(along.Y, along.X) * 180 / MathF.PI + side * 66);
                    var size = reach * .24f * MathF.Sin(MathF.PI * (.1f + i / 27f * .84f));
                    using var leaf = Way($"M0 0 Q{size * .5f} {-size * .16f} {size} 0 Q{size * .5f} {size * .16f} 0 0 Z");
                    using var ink = Ink(Plants.Leaf.At(light + (side < 0 ? .2f : 0) + Between(-.05f, .05f)));
                    canvas.DrawPath(leaf, ink);
                    canvas.Restore();
                }
            }
            using var line = Line(Plants.Leaf.At(light + .3f), 4);
            canvas.DrawPath(rib, line);
        }
    }

    /// <summary>A wooden tub full of flowers, as it stands on pavements.</summary>
    public void Tub(SKCanvas canvas, float width, float height, string wood, params string[] blossoms)
    {
        var rim = height * .56f;
        List<Ball> balls = [];
        // These thirteen balls form the crown, a bow in which every second ball stands higher.
        // Number 6 lies .23 of the height above the rim, number 7 about .3. They must stay first
        // in the list, because the blossoms below choose with i % 13 and would otherwise sit on
        // the small balls at the rim.
        for (var i = 0; i < 13; i++) balls.Add(new(width * (.1f + i * .8f / 12), rim - height * (.1f + .13f * MathF.Sin(i / 12f * MathF.PI)) - i % 2 * height * .07f, i % 3 * 8, height * Between(.12f, .16f)));
        for (var x = .12f; x < .9f; x += .07f) balls.Add(new(width * x, rim, -4, height * .09f));
        Cover(canvas, balls, Plants.Leaf, 2300, width * .05f);
        // Each stave is 1 wider than its step, so no slit shows between them.
        for (var x = 0; x < 9; x++) Block(canvas, width * (.08f + x * .84f / 9), rim, width * .84f / 9 + 1, height * .46f, wood, 6, 6);
        foreach (var y in new[] { rim + height * .06f, rim + height * .3f }) Block(canvas, width * .06f, y, width * .88f, height * .05f, "#7E86A8", 5, 5);
        for (var i = 0; i < 40; i++)
        {
            var ball = balls[i % 13];
            // The seed i fixes what a blossom draws from its own Plants, while place and size come
            // from this object's numbers. As with the tulips, an empty list of colours throws.
            new Plants(i).Blossom5(canvas, ball.X + Between(-.8f, .8f) * ball.Radius, ball.Y + Between(-.9f, .9f) * ball.Radius, width * Between(.034f, .05f), SKColor.Parse(blossoms[i % blossoms.Length]));
        }
    }

    /// <summary>Long grass of the dunes.</summary>
    public void Reeds(SKCanvas canvas, float width, float height)
    {
        Ramp dry = new("#5E8A5A", "#8DB068", "#BFCF7C", "#E6E39A", "#FFF6C4");
        for (var i = 0; i < 150; i++)
        {
            // One number sets place and height together: at .5 a blade stands at .3 of the width
            // and its tip lies between .36 and .66 of the height. Blades further right are shorter
            // and lean less.
            var share = chance.NextSingle();
            var (x, top) = (width * share * .6f, height * (.06f + share * .6f + Between(0, .3f)));
            var lean = Between(.05f, .4f) * width * (1 - share * .5f);
            using var blade = Way($"M{x - 6} {height + 6} Q{x} {top + height * .1f} {x + lean} {top} Q{x + 10} {top + height * .18f} {x + 6} {height + 6} Z");
            using var ink = Fade(0, top, 0, height, dry.At(Between(.5f, 1)), dry.At(Between(0, .3f)));
            canvas.DrawPath(blade, ink);
        }
    }
}
