/*
 * Paints a jungle in separate layers, each by one public method: Woods for the distance, Giant for
 * a great tree, Roof, Floor, and Frame for the leaves close by. Within a layer the far things come
 * first and the near ones cover them. Masses of leaves are lists of balls handed to Cover, while
 * Leaf, Liana, Blade, Fern and Orchid draw single plants; Liana hangs Blades and Orchids on its
 * stem. The Ramps are shared and run from dark to light. The random numbers come from the base
 * class, so one draw more or less changes what is painted after it by the same object.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>The jungle: misty far away, and so near in front that its leaves frame the picture.</summary>
sealed class Jungles(int seed) : Brush(seed)
{
    static readonly Ramp mist = new("#7FC4B4", "#99D5BC", "#B9E5C8", "#DDF5DA"), middle = new("#2F8A6C", "#45A671", "#6CC27A", "#A3DE8E", "#D6F4B4"), near = new("#155747", "#217553", "#37985A", "#6BC066", "#B4E683"),
        bright = new("#1E6B45", "#2F914D", "#54B455", "#93D663", "#D9F59A"), orchid = new("#A2347F", "#DB5AA6", "#FF8FC8", "#FFC6E2", "#FFF2F8");

    /// <summary>Crowns over crowns, and a waterfall between them.</summary>
    public void Woods(SKCanvas canvas, float width, float height)
    {
        // Far to near: pale crowns, the waterfall, then two darker walls. The water ends at .7 of
        // the height, and at its place the second wall begins between about .6 and .67, so its
        // foot is hidden.
        Crowns(canvas, width, height, .3f, .26f, 88, mist, 16);
        Waterfall(canvas, width * .62f, height * .2f, 76, height * .5f);
        Crowns(canvas, width, height, .64f, .5f, 66, middle, 26);
        Crowns(canvas, width, height, .88f, .36f, 58, near, 30);
        for (var i = 0; i < 40; i++)
        {
            // One fern stands in each fortieth of the width, at a random spot, so there are no
            // large gaps. The factor grows from .6 in the middle to 1.1 at the sides.
            var x = width * (i + Between(0, 1)) / 40;
            Fern(canvas, x, height + 6, Between(50, 100) * (.6f + Math.Abs(x / width - .5f)), i % 2 == 0 ? bright : near);
        }
    }

    /// <summary>A wall of leaves; it is low in the middle and rises to both sides.</summary>
    void Crowns(SKCanvas canvas, float width, float height, float low, float rise, float size, Ramp colors, int count)
    {
        var balls = new List<Ball>();
        for (var i = 0; i <= count; i++)
        {
            var x = width * (i + Between(-.3f, .3f)) / count;
            // The wall starts at low in the middle and at low - rise at the edges: with .64 and .5
            // that is .64 and .14 of the height, plus up to .07 by chance. Abs is needed because a
            // negative base with the power 1.7 gives NaN.
            var top = height * (low - rise * MathF.Pow(Math.Abs(x / width * 2 - 1), 1.7f)) + Between(0, .07f) * height;
            // A ball's radius is at least .8 of size and the step down is 1.2, so the balls in a
            // column overlap. The start is held at size or lower to keep their centres off the top
            // edge.
            for (var y = Math.Max(top, size); y < height + size; y += size * 1.2f) balls.Add(new(x + Between(-.3f, .3f) * size, y, (y - top) * .3f, size * Between(.8f, 1.25f)));
        }
        // Dark discs, 4 % larger than the balls, lie beneath so that gaps between the leaves look
        // deep and do not let the background through. The count for Cover rises with the number of
        // balls to keep big and small walls equally dense.
        using (var dark = Ink(colors.At(.15f)))
            foreach (var ball in balls) canvas.DrawCircle(ball.X, ball.Y, ball.Radius * 1.04f, dark);
        Cover(canvas, balls, colors, balls.Count * 330, size * .2f);
    }

    void Waterfall(SKCanvas canvas, float x, float top, float wide, float height)
    {
        using (var cliff = Fading(top, top + height, [.. new[] { "#C9DDCB", "#93B9AE" }.Select(SKColor.Parse)])) canvas.DrawRoundRect(x - wide * 1.1f, top - 12, wide * 2.2f, height, 34, 34, cliff);
        // Cracks are strewn over the breadth of the rock, behind the water too; the water painted
        // next hides those in the middle.
        for (var i = 0; i < 46; i++)
        {
            using var crack = Line(SKColor.Parse(i % 2 == 0 ? "#E6F2E2" : "#7FA7A0").WithAlpha(130), Between(3, 9), 2);
            var (aside, from) = (x + Between(-1, 1) * wide, top + Between(0, .8f) * height);
            canvas.DrawLine(aside, from, aside + Between(-8, 8), from + Between(24, 80), crack);
        }
        using (var water = Fading(top, top + height, [.. new[] { "#EFFDFF", "#BDECF8", "#E6FBFF" }.Select(SKColor.Parse)])) canvas.DrawRoundRect(x - wide * .5f, top, wide, height, 20, 20, water);
        for (var i = 0; i < 70; i++)
        {
            using var thread = Line(i % 3 == 0 ? SKColor.Parse("#7CCBE8").WithAlpha(150) : SKColors.White.WithAlpha(210), Between(1.5f, 5), .7f);
            // A thread starts at .7 of the height at most and is .3 long at most, so it never runs
            // out below the fall. Sideways it stays within .48 or so of the water's breadth.
            var (aside, from) = (x + Between(-.46f, .46f) * wide, top + Between(0, .7f) * height);
            canvas.DrawLine(aside, from, aside + Between(-2, 2), from + Between(.1f, .3f) * height, thread);
        }
        // The spray comes last and lies on the lowest quarter, where it veils the end of rock and
        // water.
        for (var i = 0; i < 30; i++)
        {
            using var spray = Ink(SKColors.White.WithAlpha(70), 14);
            canvas.DrawCircle(x + Between(-1.1f, 1.1f) * wide, top + height * Between(.75f, 1), Between(20, 44), spray);
        }
    }

    /// <summary>A giant that goes up through the roof, on roots like walls.</summary>
    public void Giant(SKCanvas canvas, float width, float height)
    {
        Ramp bark = new("#54493A", "#78664C", "#9F8A64", "#C8B688", "#E8DDB2");
        // Reach is how far from the middle a root ends, from how high it leaves the trunk. With a
        // width of 1000, -.46 starts at 454, bends near 362 and ends at 40. The trunk is painted
        // after the roots and hides their upper ends.
        foreach (var (reach, from) in new[] { (-.46f, .5f), (.46f, .54f), (-.27f, .62f), (.29f, .66f), (.04f, .72f) })
        {
            using var root = Way($"M{width * (.5f + reach * .1f)} {height * (from - .2f)} Q{width * (.5f + reach * .3f)} {height * .84f} {width * (.5f + reach)} {height * .985f}");
            Tube(canvas, root, width * .15f, bark);
        }
        using (var trunk = Way($"M{width * .52f} -30 Q{width * .47f} {height * .4f} {width * .5f} {height * .86f}")) Tube(canvas, trunk, width * .36f, bark);
        for (var i = 0; i < 60; i++)
        {
            using var crack = Line(bark.At(i % 3 == 0 ? .95f : .1f).WithAlpha(70), Between(2, 5), 1);
            var (x, y) = (width * Between(.36f, .62f), height * Between(0, .8f));
            canvas.DrawLine(x, y, x + Between(-5, 5), y + Between(30, 90), crack);
        }
        // Moss grows where the rain runs down, and a liana climbs round it.
        var moss = new List<Ball>();
        // Sixteen balls run down the left side of the trunk, nine more lie along the ground over
        // the ends of the roots.
        for (var i = 0; i < 16; i++) moss.Add(new(width * (.34f + Between(0, .07f)), height * Between(.04f, .82f), 0, width * Between(.03f, .07f)));
        for (var i = 0; i < 9; i++) moss.Add(new(width * Between(.1f, .9f), height * .97f, 0, width * Between(.04f, .07f)));
        Cover(canvas, moss, middle, 1500, width * .032f);
        // Two separate strokes, each from the right edge of the trunk down to the left. The
        // stretch from .3 to .42 of the height is not drawn, so the liana seems to pass behind.
        using (var climbs = Way($"M{width * .68f} {height * .1f} C{width * .5f} {height * .2f} {width * .4f} {height * .22f} {width * .33f} {height * .3f} M{width * .68f} {height * .42f} C{width * .5f} {height * .52f} {width * .4f} {height * .54f} {width * .32f} {height * .62f}"))
            Tube(canvas, climbs, width * .03f, bright);
    }

    /// <summary>The roof: crowns from side to side, and the light that falls through them.</summary>
    public void Roof(SKCanvas canvas, float width, float height)
    {
        // Each beam shifts left by a tenth of the width and widens to 2.3 times its breadth. At
        // .24 and 90, on a width of 1000, it goes from 240-330 at the top to 113-320 at the foot.
        // The crowns come later and cover where it starts.
        foreach (var (x, wide) in new[] { (.24f, 90f), (.4f, 150), (.6f, 110), (.74f, 70) })
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(width * x, 0);
            builder.LineTo(width * x + wide, 0);
            builder.LineTo(width * (x - .1f) + wide * 2, height);
            builder.LineTo(width * (x - .1f) - wide * .3f, height);
            using var beam = builder.Detach();
            using var light = Fading(0, height, [SKColor.Parse("#FFFBD0").WithAlpha(120), SKColor.Parse("#FFFBD0").WithAlpha(0)]);
            canvas.DrawPath(beam, light);
        }
        foreach (var (colors, low, size) in new[] { (mist, .3f, 60f), (middle, .2f, 56), (near, .1f, 52) })
        {
            var balls = new List<Ball>();
            for (var i = 0; i <= 34; i++)
            {
                var x = width * i / 34;
                // Distant crowns hang lowest, about .3 of the height in the middle against .1 for
                // the near ones, so a rim of each layer shows below the next. Adding low * 30
                // shifts the waves, so that the layers do not sway alike.
                var depth = height * (low + .09f * MathF.Sin(i * 1.3f + low * 30) + .1f * MathF.Abs(x / width * 2 - 1));
                for (var y = -20f; y < depth; y += size) balls.Add(new(x + Between(-.3f, .3f) * size, y, -y * .2f, size * Between(.8f, 1.15f)));
            }
            Cover(canvas, balls, colors, balls.Count * 260, size * .24f);
        }
    }

    /// <summary>Moss and fallen leaves, with spots of sun that found their way through the roof.</summary>
    public void Floor(SKCanvas canvas, float width, float height)
    {
        Ramp moss = new("#2A7A52", "#3F9A5A", "#62B862", "#98D672", "#DDF5A0");
        using (var ground = Fading(0, height, [moss.At(.5f), moss.At(.58f), moss.At(.3f)], [0, .3f, 1])) canvas.DrawRect(0, 0, width, height, ground);
        for (var i = 0; i < 90; i++)
        {
            // Close goes from 0 at the far edge to 1 in front. Squaring it crowds the patches far
            // away, and their size grows with it, which makes the ground look flat and deep.
            var close = (i + .5f) / 90;
            using var patch = Ink(moss.At(i % 2 == 0 ? 1 : .02f).WithAlpha(i % 2 == 0 ? (byte)70 : (byte)50), 5 + close * 9);
            Oval(canvas, Between(0, width), close * close * height, 90 + close * 260, 9 + close * 42, patch);
        }
        for (var i = 0; i < 9000; i++)
        {
            // The root undoes the square below, so tufts are spread evenly down the picture while
            // their size still follows the distance. Tuft 2250 has close at about .5: it stands at
            // a quarter of the height and is 6.5 in size. Counting upwards also paints near tufts
            // over far ones.
            var close = MathF.Sqrt((i + .5f) / 9000);
            var (x, y, size) = (Between(0, width), close * close * height, 2 + close * 9);
            using var tuft = Line(moss.At(.5f + .2f * MathF.Sin(x * .007f + close * 5) + Between(-.25f, .25f)).WithAlpha(190), 1 + close * 2.6f);
            canvas.DrawLine(x, y, x + Between(-.6f, .6f) * size, y - size * Between(.5f, 1.1f), tuft);
        }
        for (var i = 0; i < 46; i++)
        {
            // Fallen leaves keep to the outer 30 % on either side and leave the middle free.
            var x = i % 2 == 0 ? Between(0, width * .3f) : Between(width * .7f, width);
            var close = chance.NextSingle();
            Blade(canvas, x, close * height, Between(0, 360), 16 + close * 26, i % 3 == 0 ? new("#A8552F", "#D98542", "#F5B45E", "#FFE0A0") : bright, .45f);
        }
    }

    /// <summary>The left edge: a mossy trunk, great leaves, and lianas with orchids that hang from above.</summary>
    public void Frame(SKCanvas canvas, float width, float height)
    {
        using (var trunk = Way($"M-14 -20 Q50 {height * .4f} 6 {height * .74f}")) Tube(canvas, trunk, 120, new("#3F3A44", "#6A5650", "#957A62", "#C4A97E"));
        var moss = new List<Ball>();
        for (var i = 0; i < 12; i++) moss.Add(new(Between(0, 50), i * 62 + 30, 0, Between(16, 34)));
        Cover(canvas, moss, bright, 1300, 13);
        // Order counts from here: the leaves after the lianas hide where those begin above the
        // edge, and the ferns and orchids at the foot cover the stalks of the lower leaves.
        foreach (var (x, length, sway) in new[] { (92, 470, 36), (176, 330, -30), (262, 250, 24), (352, 170, -18) }) Liana(canvas, x, length, sway);
        // Angles run clockwise from the right, so 90 points straight down. The dark ramp goes to
        // the leaves at 240 and 60, whose x divides by 20.
        foreach (var (x, angle, length) in new[] { (10, 118f, 250f), (130, 104, 190), (240, 84, 170), (330, 66, 130), (60, 82, 210), (190, 112, 150) }) Leaf(canvas, x, -24, angle, length, x % 20 == 0 ? near : bright);
        var foot = height * .83f;
        foreach (var (angle, length) in new[] { (-84f, 330f), (-22, 300), (-64, 350), (-40, 340), (-6, 230), (-52, 240) }) Leaf(canvas, -16, foot, angle, length, angle < -60 ? near : bright);
        for (var i = 0; i < 5; i++) Fern(canvas, 30 + i * 46, foot + 26, 120 - i * 12, i % 2 == 0 ? near : bright);
        foreach (var (x, y, size) in new[] { (66, -34, 62), (128, -6, 52), (24, 10, 50) }) Orchid(canvas, x, foot + y, size);
    }

    /// <summary>A broad leaf with its veins, cut in at the edge as by rain and wind.</summary>
    void Leaf(SKCanvas canvas, float x, float y, float angle, float length, Ramp colors)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(angle);
        var wide = length * .25f;
        using (var shade = Ink(SKColor.Parse("#123C48").WithAlpha(70), 8)) Oval(canvas, length * .56f, 14, length * .86f, wide * 1.5f, shade);
        foreach (var side in new[] { 1, -1 })
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, 0);
            const int cuts = 7;
            for (var i = 1; i <= cuts; i++)
            {
                // Half the leaf's breadth at a share of its length; it is widest at about .42,
                // where share to the power .8 is .5. At the tip the sine of a float PI comes out
                // slightly below 0, and Max keeps Pow from making NaN of it.
                float Reach(float share) => side * wide * MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(share, .8f))), .75f);
                var (from, to) = ((i - 1f) / cuts, (float)i / cuts);
                builder.QuadTo(length * (from + to) / 2, Reach((from + to) / 2) * 1.12f, length * to, Reach(to) + (i < cuts ? side * 2 : 0));
                // Between two bows the outline steps back by .012 of the length and in to .8 of
                // the breadth, which makes the notch. The seventh bow has none, so that the leaf
                // ends in a point.
                if (i < cuts) builder.LineTo(length * (to - .012f), Reach(to) * .8f);
            }
            builder.LineTo(0, 0);
            using var half = builder.Detach();
            // The half that faces up after turning is lighter by .34, so its tones run from .72 to
            // .96 and not from .38 to .62. The test holds for angles from -270 to 270; beyond that
            // the light would fall on the wrong half.
            var upper = (angle is > -90 and < 90 ? side < 0 : side > 0) ? .34f : 0;
            using (var ink = Fading(0, side * wide, [colors.At(.38f + upper), colors.At(.62f + upper)])) canvas.DrawPath(half, ink);
            canvas.Save();
            // The clip keeps the slanting veins within the half. It must be lifted before the
            // other side is drawn, or that would be cut away.
            canvas.ClipPath(half, antialias: true);
            for (var i = 1; i < 14; i++)
            {
                using var vein = Line(colors.At(.95f).WithAlpha(90), length * .008f);
                canvas.DrawLine(length * i / 15, 0, length * (i / 15f + .13f), side * wide * 1.05f, vein);
            }
            canvas.Restore();
        }
        using (var rib = Way($"M{length * -.06f} 0 Q{length * .5f} {length * .012f} {length * .97f} 0")) Tube(canvas, rib, length * .03f, bright);
        canvas.Restore();
    }

    void Liana(SKCanvas canvas, float x, float length, float sway)
    {
        using var way = Way($"M{x} -20 C{x + sway} {length * .35f} {x - sway} {length * .7f} {x + sway * .3f} {length}");
        Tube(canvas, way, 9, near);
        using var measure = new SKPathMeasure(way);
        // Leaves sit every 24 along the stem, in turn pointing down to the right and down to the
        // left. Where the measure gives no position, nothing is drawn.
        for (var (at, i) = (30f, 0); at < measure.Length; at += 24, i++)
            if (measure.GetPosition(at, out var point)) Blade(canvas, point.X, point.Y, i % 2 == 0 ? Between(20, 60) : Between(120, 160), Between(30, 44), i % 3 == 0 ? near : bright, .55f);
        foreach (var share in new[] { .55f, .8f, 1 })
            if (measure.GetPosition(measure.Length * share, out var point)) Orchid(canvas, point.X + Between(-8, 8), point.Y, Between(30, 42));
    }

    /// <summary>A small leaf: light on one half, shade on the other.</summary>
    void Blade(SKCanvas canvas, float x, float y, float angle, float length, Ramp colors, float wide)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(angle);
        foreach (var side in new[] { 1, -1 })
        {
            using var half = Way($"M0 0 Q{length * .4f} {side * length * wide} {length} 0 Z");
            // A half is light when it faces up. The cosine tells this for any angle, which Floor
            // needs as it turns leaves from 0 to 360: at 0 it is the half with side -1, at 180 the
            // other.
            using var ink = Ink(colors.At(side * MathF.Cos(angle * MathF.PI / 180) < 0 ? .82f : .45f));
            canvas.DrawPath(half, ink);
        }
        canvas.Restore();
    }

    void Fern(SKCanvas canvas, float x, float y, float size, Ramp colors)
    {
        for (var frond = -3; frond <= 3; frond++)
        {
            // The seven tips spread like a fan: for size 100 the middle one rises 100, the
            // outermost lie 90 aside and 49 up.
            var (tx, ty) = (x + frond * size * .3f, y - size * (1 - Math.Abs(frond) * .17f));
            var (kx, ky) = (x + frond * size * .12f, y - size * .8f);
            for (var i = 2; i < 15; i++)
            {
                var t = i / 15f;
                // A point on the quadratic curve from the root over (kx, ky) to the tip. The stem
                // itself is not drawn; pairs of leaflets along it show its line, and they shrink
                // from about .155 of size to .027.
                var (px, py) = (2 * t * (1 - t) * kx + t * t * tx + (1 - t) * (1 - t) * x, 2 * t * (1 - t) * ky + t * t * ty + (1 - t) * (1 - t) * y);
                foreach (var side in new[] { -1, 1 })
                {
                    using var leaf = Line(colors.At((side < 0 ? .75f : .4f) + Between(-.1f, .1f)), size * .035f);
                    canvas.DrawLine(px, py, px + side * size * .16f * (1.1f - t), py - size * .03f + frond * side * size * .015f, leaf);
                }
            }
        }
    }

    void Orchid(SKCanvas canvas, float x, float y, float size)
    {
        // Three narrow petals first, then two broad ones over them, and the golden lip on top. A
        // petal is centred half its length above the turned origin, so each one starts at the
        // heart of the flower.
        foreach (var (angle, length, wide) in new[] { (-130f, .5f, .24f), (130, .5f, .24f), (0, .52f, .24f), (-62, .55f, .4f), (62, .55f, .4f) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(angle);
            Pearl(canvas, 0, -size * length * .5f, size * wide, size * length, orchid);
            canvas.Restore();
        }
        Pearl(canvas, x, y + size * .13f, size * .22f, size * .26f, new("#B3552F", "#F0A03C", "#FFD75E", "#FFF6C8"));
    }
}
