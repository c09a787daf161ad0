/*
 * Paints desert scenery onto a Skia canvas, either a broad view with pyramids or a single cactus.
 * Dunes works from back to front, and later layers hide the lower parts of earlier ones, so the
 * order of its calls matters. Ridge, Pyramid and Dune are its helpers and take fixed canvas
 * positions, while Cactus derives its arms from the width and height it is given. The seed goes to
 * Brush, whose generator also varies the stones of the pyramids.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Dunes, pyramids and what grows without rain.</summary>
sealed class Deserts(int seed) : Brush(seed)
{
    /// <summary>
    /// Colors run from dark to light, so the code asks At for high shares on sunlit sides and low
    /// ones in shade.
    /// </summary>
    static readonly Ramp sand = new("#B97A66", "#DE9E6C", "#F6C581", "#FFE0A4", "#FFF4D2"), far = new("#E0B79C", "#EDCBA4", "#F8DFB6", "#FFF0D4"), stone = new("#B07F68", "#CE9E72", "#E9C08B", "#FBDDAE", "#FFF0D0");

    /// <summary>Sand as far as one sees, with two pyramids on it.</summary>
    public void Dunes(SKCanvas canvas, float width, float height)
    {
        using (var dust = Fading(60, 200, [far.At(1).WithAlpha(0), far.At(1).WithAlpha(200)])) canvas.DrawRect(0, 60, width, 140, dust);
        Ridge(canvas, width, height, 176, 18, 2, far);
        Pyramid(canvas, 1250, 44, 300, 250);
        Pyramid(canvas, 1030, 150, 180, 160);
        // The slopes of the three dunes end at y 380, 388 and 372. The ground drawn afterwards
        // starts no lower than 353, so it covers those ends.
        Dune(canvas, 330, 120, 1150, 260, height);
        Dune(canvas, 1500, 158, 1200, 230, height);
        Dune(canvas, 900, 262, 1300, 110, height);
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, height);
        // The two sines add up to at most 13, which keeps this edge between 327 and 353. The
        // gradient below starts just above that, at 326.
        for (var x = 0f; x <= width; x += 10) builder.LineTo(x, 340 + 9 * MathF.Sin(x * .0052f) + 4 * MathF.Sin(x * .013f));
        builder.LineTo(width, height);
        builder.Close();
        using var ground = builder.Detach();
        using (var ink = Fading(326, height, [sand.At(.78f), sand.At(.62f), sand.At(.44f)], [0, .4f, 1])) canvas.DrawPath(ground, ink);
        canvas.Save();
        // The waves start left of the canvas and swing above their own line, so this clip keeps
        // them on the sand until Restore.
        canvas.ClipPath(ground, antialias: true);
        new Waters(12).Ripples(canvas, width, 330, height, sand);
        // The wind draws long soft waves.
        for (var i = 0; i < 13; i++)
        {
            // Runs from about .04 to .96. Its square sets y, so the waves crowd together far away
            // and spread out towards the viewer.
            var close = (i + .5f) / 13;
            var y = 346 + close * close * (height - 330);
            foreach (var (down, light) in new[] { (4 + close * 7, .16f), (0, 1f) })
            {
                using var wave = Line(sand.At(light).WithAlpha(light > .5f ? (byte)60 : (byte)40), 2 + close * 5, 1 + close * 2);
                // Drawn anew for the dark and the light stroke, so the two don't run parallel.
                var (x, step) = (Between(-300, 0), Between(260, 420));
                // The q arc and the eight t arcs mirror one another, so humps and hollows
                // alternate. Nine steps of at least 260 make 2340, which from x -300 still reaches
                // 2040.
                using var way = Way($"M{x} {y + down} q{step / 2} {-9 - close * 14} {step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0");
                canvas.DrawPath(way, wave);
            }
        }
        canvas.Restore();
        foreach (var (x, y, size) in new[] { (60, 470, 60), (118, 488, 34), (1858, 458, 54), (1800, 476, 30), (1640, 380, 22), (300, 386, 20) })
        {
            using (var shade = Ink(SKColor.Parse("#7A4A78").WithAlpha(80), 4)) Oval(canvas, x + size * .3f, y + size * .3f, size * 1.3f, size * .26f, shade);
            Pearl(canvas, x, y, size, size * .7f, stone);
        }
    }

    /// <summary>
    /// Fills from a wavy skyline down to the canvas floor. The second sine has half the swing, so
    /// the line stays within 1.5 swings of top: for 176 and 18, between 149 and 203.
    /// </summary>
    void Ridge(SKCanvas canvas, float width, float height, float top, float swing, float phase, Ramp colors)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, height);
        for (var x = 0f; x <= width; x += 10) builder.LineTo(x, top + swing * MathF.Sin(x * .005f + phase) + swing * .5f * MathF.Sin(x * .0113f));
        builder.LineTo(width, height);
        builder.Close();
        using var ridge = builder.Detach();
        using var ink = Fading(top - swing, top + 140, [colors.At(.9f), colors.At(.4f)]);
        canvas.DrawPath(ridge, ink);
    }

    /// <summary>The sun lies on one side. A sharp crest winds down from the top and parts it from the shade.</summary>
    void Dune(SKCanvas canvas, float x, float top, float wide, float high, float foot)
    {
        // The dune at x 330 with a width of 1150 spans -302.5 to 905. Below low its sides drop
        // straight to foot.
        var (left, right, low) = (x - wide * .55f, x + wide * .5f, top + high);
        using var whole = Way($"M{left - 60} {foot} V{low} C{x - wide * .34f} {low - high * .1f} {x - wide * .2f} {top + high * .04f} {x} {top} C{x + wide * .12f} {top + high * .16f} {x + wide * .26f} {low - high * .1f} {right} {low} V{foot} Z");
        using (var lit = Fading(top, low, [sand.At(.95f), sand.At(.66f)])) canvas.DrawPath(whole, lit);
        canvas.Save();
        canvas.ClipPath(whole, antialias: true);
        for (var i = 0; i < 60; i++)
        {
            var share = i / 60f;
            using var ripple = Line(sand.At(i % 2 == 0 ? 1 : .3f).WithAlpha(50), 3, 1);
            // Ripples climb the sunny side from the left and end just past the crest, where the
            // shade painted next covers their ends.
            using var way = Way($"M{left} {low - high * .8f * share} Q{x - wide * .2f} {low - high * (share * 1.2f - .2f)} {x + wide * .05f} {low - high * (share - .3f)}");
            canvas.DrawPath(way, ripple);
        }
        // Starts 4 above the summit so that no lit sliver is left there, and reaches past the
        // right side, where the clip trims it.
        using (var shade = Way($"M{x} {top - 4} C{x - wide * .05f} {top + high * .3f} {x + wide * .1f} {top + high * .5f} {x - wide * .03f} {low + 20} H{right + 50} V{top} Z"))
        {
            using (var ink = Fading(top, low, [sand.At(.2f), sand.At(.5f)])) canvas.DrawPath(shade, ink);
            using var crest = Line(sand.At(1).WithAlpha(170), 5, 1.6f);
            // Strokes the whole outline of the shade, yet just the crest should show: the clip
            // removes the top and right sides, and Dunes later paints its ground over the bottom
            // one.
            canvas.DrawPath(shade, crest);
        }
        canvas.Restore();
    }

    /// <summary>Courses of real stones, which time has rounded. It stands far away and is pale.</summary>
    void Pyramid(SKCanvas canvas, float x, float top, float half, float height)
    {
        const int courses = 27;
        // Foot of the corner between the two visible faces. It lies right of the middle, so the
        // sunny left face is the wider one.
        var edge = x + half * .3f;
        for (var course = 0; course < courses; course++)
        {
            var (upper, lower) = (course / (float)courses, (course + 1f) / courses);
            var (y, deep) = (top + height * upper, height / courses);
            // Taken at the lower edge of the course, which gives the sides their steps. With half
            // 300 the first course reaches about 11 to either side of x.
            var (left, middle, right) = (x - half * lower, x + (edge - x) * lower, x + half * lower);
            foreach (var (from, to, tone) in new[] { (left, middle, .82f), (middle, right, .3f) })
                for (var at = from - chance.NextSingle() * 6; at < to; at += deep * Between(1.5f, 2.6f))
                {
                    // A block is as long as the largest step, so the next one overlaps it and no
                    // gap opens. The last is cut at the face's edge.
                    var end = Math.Min(to, at + deep * 2.6f);
                    using var block = Fading(y, y + deep, [Ramp.Mix(stone.At(tone + Between(-.07f, .1f)), SKColor.Parse("#E6EAF2"), .18f), Ramp.Mix(stone.At(tone - .16f), SKColor.Parse("#E6EAF2"), .18f)]);
                    // The extra .6 reaches under the next course and hides the seam.
                    canvas.DrawRoundRect(Math.Max(from, at), y, end - Math.Max(from, at), deep + .6f, 2.5f, 2.5f, block);
                }
        }
    }

    /// <summary>Ribs and spines, and a blossom on every arm.</summary>
    public void Cactus(SKCanvas canvas, float width, float height, bool alone = false)
    {
        Ramp green = new("#1F6B5E", "#2F8F6A", "#55B576", "#92D68C", "#D0F2B0"), rose = new("#B8386B", "#F0608F", "#FF9DB8", "#FFE3EA");
        var (x, foot, thick) = (width * .5f, height - 12, width * .27f);
        void Arm(SKPath way, float wide)
        {
            Tube(canvas, way, wide, green);
            using var measure = new SKPathMeasure(way);
            // Shares of the arm's width, measured sideways from its middle line.
            foreach (var rib in new[] { -.32f, -.14f, .06f, .26f, .4f })
            {
                using var builder = new SKPathBuilder();
                for (var at = 0f; at <= measure.Length; at += 5)
                    if (measure.GetPositionAndTangent(at, out var point, out var along))
                    {
                        // The tangent turned by a quarter gives the sideways direction. On a stem
                        // that runs straight up it is (0, -1), so a negative rib lies to the left.
                        var spot = new SKPoint(point.X - along.Y * rib * wide, point.Y + along.X * rib * wide);
                        if (at == 0) builder.MoveTo(spot);
                        else builder.LineTo(spot);
                    }
                using var groove = builder.Detach();
                using (var dark = Line(green.At(.04f).WithAlpha(110), wide * .05f, .8f)) canvas.DrawPath(groove, dark);
                using var line = new SKPathMeasure(groove);
                // The start depends on the rib, from 5.6 for -.32 to 20 for .4, so spines on
                // neighboring ribs don't line up.
                for (var at = 12f + rib * 20; at < line.Length; at += 26)
                    if (line.GetPosition(at, out var point))
                        foreach (var lean in new[] { -5, 5 })
                        {
                            using var spine = Line(SKColor.Parse("#FFFBE6").WithAlpha(210), 1.5f);
                            canvas.DrawLine(point, new(point.X + lean, point.Y - 3), spine);
                        }
            }
            if (measure.GetPosition(measure.Length, out var tip))
                for (var petal = 0; petal < 7; petal++)
                {
                    canvas.Save();
                    // Moves the origin above the tip, so that the petals turn about one point,
                    // from -75 to 75 degrees. This counts on arms that end pointing upwards, as
                    // the three paths below do.
                    canvas.Translate(tip.X, tip.Y - wide * .46f);
                    canvas.RotateDegrees(-75 + petal * 25);
                    Pearl(canvas, 0, -wide * .14f, wide * .18f, wide * .36f, rose);
                    canvas.Restore();
                }
        }
        // Both side arms begin at the middle of the stem, which is drawn last and covers their
        // roots.
        using (var left = Way($"M{x} {height * .66f} H{width * .27f} Q{width * .14f} {height * .66f} {width * .14f} {height * .54f} V{height * .42f}")) Arm(left, thick * .62f);
        using (var right = Way($"M{x} {height * .52f} H{width * .74f} Q{width * .86f} {height * .52f} {width * .86f} {height * .4f} V{height * .3f}")) Arm(right, thick * .6f);
        using (var stem = Way($"M{x} {foot - thick * .42f} V{height * .2f}")) Arm(stem, thick);
        if (alone) return;
        using var drift = Ink(sand.At(.66f), 3);
        Oval(canvas, x, foot - 3, thick * 1.9f, 20, drift);
    }
}
