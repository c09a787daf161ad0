/*
 * Draws sea, shores, river and what belongs to them straight on the canvas, with y growing
 * downwards. Most scenes follow one path: a function gives the height of an edge, Bow makes a
 * closed shape from it, the shape is filled and used as a clip, and Waves, Ripples or Foam give it
 * life. Far things are small and come first, near ones are large and cover them. Random numbers
 * come from the base class in order of use, so an added draw changes what follows. Swell, Surf and
 * River alter the canvas or the pixels already on it, so their callers must allow for that.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>The sea with its shores, and a river.</summary>
sealed class Waters(int seed) : Brush(seed)
{
    /// <summary>
    /// Runs from dark to light: Dry takes its wet edge from near 0 and its palest sand from near 1.
    /// </summary>
    public static readonly Ramp Sand = new("#B98A62", "#DDB27C", "#F3D29B", "#FDE8BE", "#FFF8E2");
    static readonly Ramp water = new("#1F78BE", "#2F97D6", "#4DB9E8", "#93DDF4", "#F2FDFF");

    /// <summary>Open water below the horizon: waves grow towards the eye, where it is shallow and green, and the light dances on them.</summary>
    public void Sea(SKCanvas canvas, float width, float height)
    {
        using (var deep = Fading(0, height, [.. new[] { "#A6DDF3", "#4FB0E4", "#2F9CDA", "#38B4D9", "#6FDBD8" }.Select(SKColor.Parse)], [0, .07f, .32f, .66f, 1])) canvas.DrawRect(0, 0, width, height, deep);
        for (var i = 0; i < 110; i++)
        {
            // The power crowds the swells towards the horizon: halfway through the loop near is
            // only about .35. The same number sets place and size, so an oval grows from 180 to
            // 740 wide on its way down.
            var near = MathF.Pow((i + .5f) / 110, 1.5f);
            using var swell = Ink(water.At(i % 2 == 0 ? .85f : .1f).WithAlpha(52), 2 + near * 12);
            Oval(canvas, Between(0, width), near * height, 180 + near * 560, 4 + near * 34, swell);
        }
        Waves(canvas, width, height, 1, water);
        for (var i = 0; i < 620; i++)
        {
            var near = MathF.Pow(chance.NextSingle(), 1.6f);
            // The product of two random numbers falls mostly near 0, so the sparks gather in a
            // streak at .3 of the width. It spreads from .12 of the width to either side at the
            // horizon to .42 at the bottom.
            var aside = Between(-1, 1) * Between(0, 1);
            using var spark = Ink(SKColors.White.WithAlpha((byte)Between(110, 250)), .4f);
            Oval(canvas, width * (.3f + aside * (.12f + near * .3f)), near * height, 3 + near * 22, 1.2f + near * 4, spark);
        }
    }

    /// <summary>The wave before a ship that lies in the sea. At its sides and below it runs into what is there.</summary>
    public void Swell(SKCanvas canvas, float width, float height)
    {
        // Stays between 34 and 58; the fill below starts at 34, the highest crest.
        static float Edge(float x) => 46 + 8 * MathF.Sin(x * .034f) + 4 * MathF.Sin(x * .079f + 1);
        // This clip, and the translation and scale further down, stay on the canvas when the
        // method returns. Nothing above 25 is touched, neither by loose foam nor by the fading at
        // the end.
        canvas.ClipRect(new(0, 25, width, height));
        using var wave = Bow(0, width, Edge, height);
        using (var body = Fading(34, height, [water.At(.8f), water.At(.52f), water.At(.3f)], [0, .3f, 1])) canvas.DrawPath(wave, body);
        canvas.Save();
        canvas.ClipPath(wave, antialias: true);
        canvas.Translate(0, 40);
        Waves(canvas, width, height, .5f, water);
        canvas.Restore();
        Foam(canvas, 0, width, Edge);
        // Makes the unit circle of the gradient an ellipse round the top middle of the wave, as
        // wide as the picture and ending 4 above its bottom.
        canvas.Translate(width / 2, 40);
        canvas.Scale(width / 2, height - 44);
        // DstIn keeps what is on the canvas only as far as the gradient is opaque: whole up to .66
        // of the way out, gone at the rim. It works on whatever lies within the clip, so the wave
        // needs a layer of its own, or the picture behind it fades too.
        using var soft = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateRadialGradient(default, 1, [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, .66f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(soft);
    }

    /// <summary>Waves before all that swims, from one side of the stage to the other.</summary>
    public void Surf(SKCanvas canvas, float width, float height)
    {
        // Whole numbers of waves, 5 and 11, fit into the width, so the edge has the same height at
        // both sides of the stage, about 55.
        float Edge(float x) => 48 + 13 * MathF.Sin(x / width * MathF.Tau * 5) + 8 * MathF.Sin(x / width * MathF.Tau * 11 + 1);
        using var wave = Bow(-20, width + 20, Edge, height + 20);
        using (var body = Fading(34, height, [water.At(.78f), water.At(.5f), water.At(.34f)], [0, .25f, 1])) canvas.DrawPath(wave, body);
        canvas.Save();
        canvas.ClipPath(wave, antialias: true);
        canvas.Translate(0, 44);
        Waves(canvas, width, height, .8f, water);
        canvas.Restore();
        // Only its own crest: what ran up a beach stays there.
        using var crest = Bow(-20, width + 20, x => Edge(x) - 12, height + 20);
        // Foam also sets a loose second row, with its middles 25 to 43 above the edge. This clip
        // reaches only 12 above it and so removes that row. It is not restored before the method
        // returns.
        canvas.ClipPath(crest, antialias: true);
        Foam(canvas, -20, width + 20, Edge);
    }

    /// <summary>The way that a low sun lays over the waves.</summary>
    public void Sunlight(SKCanvas canvas, float width, float height)
    {
        for (var i = 0; i < 420; i++)
        {
            // Small and strong far away, large and faint near the eye: from top to bottom a spark
            // grows from 12 to 46 wide, while its alpha falls from 235 to 115.
            var near = MathF.Pow(chance.NextSingle(), 1.4f);
            using var spark = Ink(SKColor.Parse(i % 3 == 0 ? "#FFFFFF" : "#FFE7A0").WithAlpha((byte)(235 - near * 120)), .6f);
            Oval(canvas, width * (.5f + Between(-1, 1) * Between(0, 1) * (.14f + near * .32f)), near * height * .97f + 2, 12 + near * 34, 2 + near * 4.5f, spark);
        }
    }

    /// <summary>Crests with the sky on their backs and a dark trough before them.</summary>
    void Waves(SKCanvas canvas, float width, float height, float size, Ramp colors)
    {
        const int rows = 46;
        // Rows run from the horizon to the eye, so near waves cover far ones. The power packs the
        // far rows closely: row 23 of 46 lies at only about a third of the height.
        for (var row = 0; row < rows; row++)
        {
            var near = (row + .5f) / rows;
            var (y, wide) = (MathF.Pow(near, 1.65f) * height, (16 + near * 130) * size);
            // Starts up to one wave left of the edge, so that the rows do not line up. The step is
            // at least .9 of wide, which must be above 0 for the loop to end; hence size must be
            // positive.
            for (var x = -wide * chance.NextSingle(); x < width; x += wide * Between(.9f, 2.6f))
            {
                var (length, high, at) = (wide * Between(.6f, 1.3f), wide * Between(.07f, .13f), y + Between(-.4f, .4f) * wide * .2f);
                using var trough = Ink(colors.At(.08f).WithAlpha((byte)(40 + near * 36)), near * 1.6f);
                // A crescent: a curve reaches half as far as its control point, so the trough
                // hangs 1.1 of high below its ends. The crest after it rises about as far above
                // the same ends, and comes second to lie over the trough.
                using var hollow = Way($"M{x} {at} Q{x + length * .5f} {at + high * 2.2f} {x + length} {at} Q{x + length * .5f} {at - high * .5f} {x} {at} Z");
                canvas.DrawPath(hollow, trough);
                using var crest = Ink(colors.At(Between(.72f, 1)).WithAlpha((byte)(120 + near * 60)), near * .5f);
                using var back = Way($"M{x} {at} Q{x + length * .46f} {at - high * 2.1f} {x + length} {at} Q{x + length * .5f} {at - high * .7f} {x} {at} Z");
                canvas.DrawPath(back, crest);
            }
        }
    }

    /// <summary>Sand that rises out of the water in a wide bow, with foam where the waves end.</summary>
    public void Beach(SKCanvas canvas, float width, float height, bool snowy = false)
    {
        // A flat arch that is highest, at about 70, in the middle. The root has no value beyond
        // 1300 from the middle, and Bow asks for 120 outside each side, so width may be at most
        // 2360. For a width of 1920 the arch alone gives about 151 at x = 0.
        float Edge(float x) => 320 - 250 * MathF.Sqrt(1 - MathF.Pow((x - width / 2) / 1300, 2)) + 7 * Math.Abs(MathF.Sin(x * .0093f + 1)) + 4 * MathF.Sin(x * .031f);
        // Sides and foot lie 120 outside the picture, because Shallows and Dry draw lines along
        // the whole outline and only the upper edge should show them.
        using var shore = Bow(-120, width + 120, Edge, height + 120);
        // Shallows comes first, so that the sand covers the inner half of its lines; foam then
        // hides the seam, and what lies on the beach comes last.
        Shallows(canvas, shore);
        Dry(canvas, shore, width, 60, height, snowy ? Plants.Snow : Sand);
        Foam(canvas, 0, width, Edge);
        foreach (var (x, y, size, color) in new[] { (96, 300, 60, "#FF9A6B"), (1796, 332, 66, "#FF8FA6"), (1630, 196, 34, "#FFB25E") }) Starfish(canvas, x, y, size, SKColor.Parse(color));
        foreach (var (x, y, size, turn, color) in new[] { (190, 348, 46, -18, "#FFC4CF"), (1700, 268, 42, 24, "#FFE3C2"), (1868, 236, 34, -8, "#D9C8FF"), (40, 214, 32, 20, "#FFD9B8"), (1560, 372, 36, 8, "#FFC4CF") }) Shell(canvas, x, y, size, turn, SKColor.Parse(color));
        for (var i = 0; i < 44; i++)
        {
            // Pebbles keep to both sides and leave the middle free. The right range starts at
            // 1460, so the picture must be wider than that.
            var x = i % 2 == 0 ? Between(0, 420) : Between(1460, width);
            var size = Between(5, 13);
            Pearl(canvas, x, Edge(x) + Between(34, 300), size * 1.3f, size, i % 3 == 0 ? new("#8A7C92", "#C9BFCB", "#F6F0F2") : new("#A87F66", "#DDB48F", "#FFF1DA"));
        }
    }

    /// <summary>Sand all around, with grass in the middle. The sea is seen on both sides.</summary>
    public void Island(SKCanvas canvas, float width, float height, bool snowy = false)
    {
        var middle = (X: width / 2, Y: height * .56f);
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 240; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 240);
            // Two slow waves change the radius by at most 2 percent, so the ellipse of 850 by 232
            // looks less regular.
            var far = 1 + .012f * MathF.Sin(i * .37f) + .008f * MathF.Sin(i * .81f + 1);
            var at = new SKPoint(middle.X + cos * 850 * far, middle.Y + sin * 232 * far);
            if (i == 0) builder.MoveTo(at);
            else builder.LineTo(at);
        }
        builder.Close();
        using var shore = builder.Detach();
        Shallows(canvas, shore);
        Dry(canvas, shore, width, middle.Y - 232, height, snowy ? Plants.Snow : Sand);
        using var measure = new SKPathMeasure(shore);
        // Walks along the outline, since Foam can follow only an edge with one height for each x.
        // Bubbles grow from about .5 at the far shore to about 1.5 at the near one.
        for (var at = 0f; at < measure.Length; at += 2.2f)
            if (measure.GetPosition(at, out var point)) Bubble(canvas, point.X, point.Y, .5f + (point.Y - middle.Y + 232) / 464, at);
        var grass = snowy ? Plants.Snow : Plants.Linden;
        // Rows go from back to front, from 222 to 78 above the middle, so nearer blades cover the
        // feet of those behind.
        for (var row = 0; row < 46; row++)
        {
            var y = middle.Y - 222 + row * 3.2f;
            // Half the width of a row on an oval lawn: about 103 in row 0 and 500 in row 23,
            // before the wobble. Max keeps the root valid if rows are added beyond the oval.
            var half = 500 * MathF.Sqrt(Math.Max(0, 1 - MathF.Pow((row - 23) / 23.5f, 2))) + 26 * MathF.Sin(row * .7f) * MathF.Sin(row * .23f);
            // The right limit is drawn anew at each step, which frays that side of the lawn.
            for (var x = middle.X - half + Between(0, 30); x < middle.X + half - Between(0, 30); x += Between(3, 8))
            {
                using var blade = Line(grass.At(Between(.25f, .75f) + row * .003f), 3.4f);
                canvas.DrawLine(x, y + 6, x + Between(-7, 7), y - Between(9, 20), blade);
            }
        }
        Starfish(canvas, 430, 330, 52, SKColor.Parse("#FF9A6B"));
        Shell(canvas, 1530, 300, 44, 14, SKColor.Parse("#FFC4CF"));
        Shell(canvas, 1450, 350, 36, -20, SKColor.Parse("#D9C8FF"));
    }

    /// <summary>
    /// Closes the area between an edge and a level foot. The edge is sampled every 6, so between 0
    /// and 100 the last sample is at 96 and the side runs from there to the foot at 100. The caller
    /// owns the path and must dispose of it.
    /// </summary>
    static SKPath Bow(float from, float to, Func<float, float> edge, float foot)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(from, foot);
        for (var x = from; x <= to; x += 6) builder.LineTo(x, edge(x));
        builder.LineTo(to, foot);
        builder.Close();
        return builder.Detach();
    }

    /// <summary>Sand shines through the water where it is shallow.</summary>
    static void Shallows(SKCanvas canvas, SKPath shore)
    {
        foreach (var (wide, color) in new[] { (120f, "#5CD8D450"), (74, "#8FEBDD80"), (34, "#D2F8E6B0") })
        {
            // The table writes alpha last, but Parse expects it first: "#5CD8D450" becomes
            // "#505CD8D4". Lines go from wide to narrow, so the light gathers at the shore.
            using var shine = Line(SKColor.Parse("#" + color[7..] + color[1..7]), wide, wide * .16f);
            canvas.DrawPath(shore, shine);
        }
    }

    void Foam(SKCanvas canvas, float from, float to, Func<float, float> edge)
    {
        for (var x = from; x < to; x += 2.2f)
        {
            Bubble(canvas, x, edge(x), 1, x);
            // The two sines switch the loose second row on and off along the shore, so it comes in
            // stretches, and the remainder leaves holes within them.
            if (MathF.Sin(x * .011f + 2) + MathF.Sin(x * .029f) * .6f > -.1f && x % 3 < 1.6f) Bubble(canvas, x, edge(x) - 34 - 9 * MathF.Sin(x * .017f), .55f, x);
        }
    }

    // Foam is thick here and thin there.
    void Bubble(SKCanvas canvas, float x, float y, float size, float along)
    {
        // Lies between .1 and 1 times size. As along moves on by small steps, neighbouring bubbles
        // are alike and the foam swells and thins gradually.
        var thick = (.55f + .45f * MathF.Sin(along * .021f) * MathF.Sin(along * .0077f + 1)) * size;
        using var shade = Ink(SKColor.Parse("#6E9FC0").WithAlpha(26), 2);
        canvas.DrawCircle(x + 1, y + 7 * thick + 3, 4 + 6 * thick, shade);
        using var white = Ink(SKColors.White.WithAlpha((byte)Between(170, 255)));
        canvas.DrawCircle(x + Between(-4, 4), y + Between(-9, 7) * thick, Between(1.5f, 7.5f) * thick + 1, white);
    }

    /// <summary>Dry sand with ripples and grains; it is dark where the last wave wetted it.</summary>
    public void Dry(SKCanvas canvas, SKPath shore, float width, float top, float bottom, Ramp colors)
    {
        // Fills the shape, which stays the caller's to dispose of, then works inside it. Ripples
        // covers a whole rectangle from top to bottom, so it relies on the clip that follows.
        using (var ground = Fading(top, bottom, [colors.At(.9f), colors.At(.72f), colors.At(.5f)], [0, .35f, 1])) canvas.DrawPath(shore, ground);
        canvas.Save();
        canvas.ClipPath(shore, antialias: true);
        Ripples(canvas, width, top, bottom, colors);
        // Both lines run along the outline, and the clip leaves their inner halves, 38 and 23
        // wide. Where they overlap the sand is darkest, right at the water.
        foreach (var (wide, strong) in new[] { (76f, 40), (46, 70) })
        {
            using var wet = Line(colors.At(.12f).WithAlpha((byte)strong), wide, 7);
            canvas.DrawPath(shore, wet);
        }
        canvas.Restore();
    }

    public void Ripples(SKCanvas canvas, float width, float top, float bottom, Ramp colors)
    {
        var deep = bottom - top;
        for (var i = 0; i < 70; i++)
        {
            // Grows evenly and is squared for the place, so the dunes crowd at the far end:
            // halfway through the loop they are only a quarter of the way down.
            var near = (i + .5f) / 70;
            using var dune = Ink(colors.At(i % 2 == 0 ? 1 : .15f).WithAlpha(46), 5 + near * 12);
            Oval(canvas, Between(0, width), top + near * near * deep, 220 + near * 420, 10 + near * 40, dune);
        }
        for (var i = 0; i < 120; i++)
        {
            // The root undoes the square below: each ripple falls into its own 120th of the depth,
            // which spreads them evenly, while near still sets their size.
            var near = MathF.Sqrt((i + chance.NextSingle()) / 120);
            var (x, y, length, high) = (Between(-160, width), top + near * near * deep, Between(70, 210) * (.35f + near), Between(2.5f, 5) * (.3f + near));
            foreach (var (down, light, strong) in new[] { (high * .9f, .2f, 58), (0, 1f, 110) })
            {
                using var ripple = Ink(colors.At(light).WithAlpha((byte)strong), .5f + near * 1.2f);
                // The relative steps add up to zero both ways, so the thin band returns to its
                // start before it closes. The dark one is drawn first and a little lower, as the
                // shadow of the light one.
                using var way = Way($"M{x} {y + down} q{length * .25f} {-high * 3} {length * .5f} {-high * .3f} t{length * .5f} {high * .3f} q{length * -.25f} {high * 1.4f} {length * -.5f} {high * -.5f} t{length * -.5f} {high * .5f} Z");
                canvas.DrawPath(way, ripple);
            }
        }
        for (var i = 0; i < 5200; i++)
        {
            var near = MathF.Sqrt(chance.NextSingle());
            using var grain = Ink(colors.At(i % 2 == 0 ? 1 : .05f).WithAlpha(80));
            canvas.DrawCircle(Between(0, width), top + near * near * deep, .5f + near * 1.1f, grain);
        }
    }

    public void Starfish(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The scale is set before the turn, so the star is turned first and then flattened, as if
        // it lay on the ground. A random turn below 72 degrees is enough, since five arms repeat
        // after that.
        canvas.Scale(size, size * .66f);
        canvas.RotateDegrees(Between(0, 72));
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            // Ten corners, 36 degrees apart, alternate between tips at .5 and notches at .2.
            var far = i % 2 == 0 ? .5f : .2f;
            if (i == 0) builder.MoveTo(cos * far, sin * far);
            else builder.LineTo(cos * far, sin * far);
        }
        builder.Close();
        using var star = builder.Detach();
        // Four layers from below: shadow, dark rim, body and a light line. Those with down of 0 or
        // more are filled as well as stroked, which makes the arms plump; the last stays a line.
        // Each paint is made with the array and disposed of after its own pass.
        foreach (var (down, ink) in new[]
        {
            (.12f, Line(SKColor.Parse("#5A3B6E").WithAlpha(80), .24f, .05f)), (.03f, Line(Ramp.Mix(color, SKColor.Parse("#8A3F6E"), .4f), .22f)),
            (0, Line(color, .2f)), (-.02f, Line(Ramp.Mix(color, SKColors.White, .4f), .08f, .03f)),
        })
            using (ink)
            {
                if (down >= 0) ink.Style = SKPaintStyle.StrokeAndFill;
                canvas.Save();
                canvas.Translate(0, down);
                canvas.DrawPath(star, ink);
                canvas.Restore();
            }
        using var dot = Ink(Ramp.Mix(color, SKColors.White, .7f));
        for (var i = 0; i < 5; i++)
            for (var step = 1; step < 5; step++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 2.5f);
                canvas.DrawCircle(cos * step * .115f, sin * step * .115f, .03f - step * .004f, dot);
            }
        canvas.Restore();
    }

    public void Shell(SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Drawn before the turn, so the shadow stays level however the shell lies.
        using (var shade = Ink(SKColor.Parse("#5A3B6E").WithAlpha(80), size * .06f)) Oval(canvas, size * .08f, size * .3f, size, size * .3f, shade);
        canvas.RotateDegrees(turn);
        canvas.Scale(size, size * .82f);
        using var fan = Way($"M0 .42 L-.14 .34 C-.5 .2 -.6 -.1 -.42 -.22 Q-.36 -.36 -.24 -.34 Q-.14 -.46 0 -.42 Q.14 -.46 .24 -.34 Q.36 -.36 .42 -.22 C.6 -.1 .5 .2 .14 .34 Z");
        using (var body = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(-.16f, -.2f), .8f, [Ramp.Mix(color, SKColors.White, .7f), color, Ramp.Mix(color, SKColor.Parse("#7A4A80"), .5f)], SKShaderTileMode.Clamp) })
            canvas.DrawPath(fan, body);
        for (var i = -3; i <= 3; i++)
        {
            using var groove = Line(Ramp.Mix(color, SKColor.Parse("#7A4A80"), .42f).WithAlpha(170), .025f);
            canvas.DrawLine(i * .02f, .3f, i * .13f, -.36f + Math.Abs(i) * .06f, groove);
        }
        canvas.Restore();
    }

    /// <summary>A wooded coast far away. It rises to the right.</summary>
    public void Coast(SKCanvas canvas, float width, float height)
    {
        foreach (var (share, colors) in new[] { (1f, new Ramp("#8FC3D2", "#A8D6D3", "#C3E6D3", "#E2F6E0")), (.66f, new Ramp("#5FA79C", "#7DC39A", "#A2DA9E", "#D0F0B8")) })
        {
            var from = width * (1 - share) * .8f;
            // Starts at the foot where x equals from and rises to the right. Left of from the
            // power would have no value, so Bow and the trees below keep to its right. The second
            // hill starts at about .27 of the width and is lower, so the pale one shows behind it.
            float Top(float x) => height - height * share * (.84f + .05f * MathF.Sin(x * .03f)) * MathF.Pow((x - from) / (width - from), .7f);
            using var hill = Bow(from, width, Top, height);
            using (var ground = Fading(0, height, [colors.At(.9f), colors.At(.45f)])) canvas.DrawPath(hill, ground);
            canvas.Save();
            canvas.ClipRect(new(0, 0, width, height));
            for (var i = 0; i < 60; i++)
            {
                var x = Between(from + 20, width);
                var size = height * Between(.06f, .1f);
                // Puts a tree into the upper three quarters of the slope below the edge, never
                // above it; only its crown may stand out.
                var y = Top(x) + chance.NextSingle() * (height - Top(x)) * .75f;
                Cover(canvas, [new(x, y, 0, size), new(x + size, y + size * .3f, -4, size * .8f)], colors, 60, size * .4f);
            }
            canvas.Restore();
        }
    }

    /// <summary>A river between two green banks, with what it mirrors, stones and water lilies.</summary>
    public void River(SKCanvas canvas, float width, float height, bool snowy = false)
    {
        var (top, bottom, grass) = (height * .3f, height * .76f, snowy ? Plants.Snow : Plants.Leaf);
        float Far(float x) => top + 3 * MathF.Sin(x * .011f) + 2 * MathF.Sin(x * .037f);
        float Near(float x) => bottom + 5 * MathF.Sin(x * .008f + 1) + 2 * MathF.Sin(x * .03f);
        // Reaches 12 below top, further than Far ever dips, so no gap opens before the water is
        // drawn over it.
        using (var bank = Fading(0, top, [grass.At(.85f), grass.At(.55f)])) canvas.DrawRect(0, 12, width, top, bank);
        Tufts(canvas, width, _ => 16, 14, grass, .55f);
        Tufts(canvas, width, x => Far(x) - 12, 16, grass, .35f);
        using var whole = Bow(0, width, Far, height);
        using var lawn = Bow(0, width, x => Near(x) + 12, height);
        // What lies below the far bank, less what lies below the near one, leaves the river. This
        // local path hides the field of the same name, hence Waters.water below.
        using var water = whole.Op(lawn, SKPathOp.Difference);
        using (var deep = Fading(top, bottom, [.. new[] { "#5FA98F", "#6CC3D8", "#4FB2E2", "#3A9DDA" }.Select(SKColor.Parse)], [0, .3f, .6f, 1])) canvas.DrawPath(water, deep);
        canvas.Save();
        canvas.ClipPath(water, antialias: true);
        for (var i = 0; i < 150; i++)
        {
            using var mirrored = Line(grass.At(Between(.1f, .8f)).WithAlpha(70), Between(8, 26), 3);
            var x = Between(0, width);
            canvas.DrawLine(x, top, x + Between(-3, 3), top + Between(8, 42), mirrored);
        }
        canvas.Translate(0, top);
        // Near and its offset reach at most 19 below bottom, so the extra 20 lets the waves run
        // under the near bank.
        Waves(canvas, width, bottom - top + 20, .62f, Waters.water);
        canvas.Restore();
        // The second number is a share of the river's breadth: with top at 120 and bottom at 304,
        // .5 gives 212. The first is a fixed place in pixels and does not follow width.
        foreach (var (x, y, size) in new[] { (760, .5f, 46), (815, .62f, 30), (1130, .36f, 34), (1850, .6f, 54), (30, .66f, 50) })
        {
            var at = top + (bottom - top) * y;
            using (var foam = Ink(SKColors.White.WithAlpha(190), 2)) Oval(canvas, x, at + size * .2f, size * 1.5f, size * .34f, foam);
            Pearl(canvas, x, at, size, size * .62f, snowy ? Plants.Snow : new("#5E6B86", "#8C9AB0", "#BCC8D4", "#EEF4F6"));
        }
        if (!snowy)
            foreach (var (x, y, size) in new[] { (1350, .62f, 74), (1425, .42f, 56), (1500, .72f, 80), (1585, .48f, 60) }) Lily(canvas, x, top + (bottom - top) * y, size, x % 2 == 0);
        // The near bank hangs over the water.
        for (var step = 0; step < 4; step++) Tufts(canvas, width, x => Near(x) + 10 + step * 9, 30, grass, .5f - step * .03f);
        // Fades the last 26 rows to nothing, together with anything drawn there before, so the
        // river needs a layer of its own.
        using var soft = Fading(height - 26, height, [SKColors.White, SKColors.Transparent]);
        soft.BlendMode = SKBlendMode.DstIn;
        canvas.DrawRect(0, height - 26, width, 26, soft);
    }

    void Tufts(SKCanvas canvas, float width, Func<float, float> foot, float size, Ramp grass, float light)
    {
        // Steps depend on size, which must be above 0 for the loop to end. Blades start half a
        // size below the foot, so their roots overlap the ground.
        for (var x = -5f; x < width + 5; x += size * Between(.1f, .26f))
        {
            var (y, lean) = (foot(x), Between(-.4f, .4f) * size);
            using var blade = Line(grass.At(light + Between(-.2f, .25f)), size * .12f);
            using var way = Way($"M{x} {y + size * .5f} Q{x + lean * .2f} {y - size * .4f} {x + lean} {y - size * Between(.5f, 1)}");
            canvas.DrawPath(way, blade);
        }
    }

    void Lily(SKCanvas canvas, float x, float y, float size, bool blooms)
    {
        using (var shade = Ink(SKColor.Parse("#1B4F86").WithAlpha(90), 3)) Oval(canvas, x + 3, y + 5, size, size * .36f, shade);
        Pearl(canvas, x, y, size, size * .36f, Plants.Linden);
        using (var rib = Line(Plants.Leaf.At(.4f).WithAlpha(150), 1.6f))
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
                canvas.DrawLine(x, y, x + cos * size * .4f, y + sin * size * .14f, rib);
            }
        if (!blooms) return;
        // The outer petals come first and the upright one last, so it covers the others. Each
        // petal has its lower end at the turning point, which makes the angles open like a fan.
        foreach (var (angle, long1, light) in new[] { (-80, .4f, .35f), (80, .4f, .35f), (-50, .5f, .5f), (50, .5f, .5f), (-22, .54f, .7f), (22, .54f, .7f), (0, .52f, .9f) })
        {
            canvas.Save();
            canvas.Translate(x, y - size * .02f);
            canvas.RotateDegrees(angle);
            Pearl(canvas, 0, -size * long1 * .5f, size * .2f, size * long1, new("#C45A92", "#F08DB4", "#FFC0D6", "#FFF0F5"));
            canvas.Restore();
        }
    }

    /// <summary>Bulrushes with their brown heads.</summary>
    public void Reeds(SKCanvas canvas, float width, float height)
    {
        for (var i = 0; i < 26; i++)
        {
            var (x, lean) = (width * Between(.3f, .7f), Between(-.34f, .34f) * width);
            using var blade = Way($"M{x} {height - 6} Q{x + lean * .15f} {height * .45f} {x + lean} {height * Between(.18f, .55f)}");
            Tube(canvas, blade, width * .028f, Plants.Linden);
        }
        foreach (var (share, up) in new[] { (.24f, .16f), (.4f, .05f), (.56f, .12f), (.7f, .03f), (.83f, .2f) })
        {
            var (x, top) = (width * share, height * up);
            // The foot lies half as far from the middle as the head: a share of .24 starts at .37.
            // So the stems spread upwards like a bunch.
            using (var stem = Way($"M{width * (.5f + (share - .5f) * .5f)} {height - 6} Q{x} {height * .6f} {x} {top}")) Tube(canvas, stem, width * .022f, Plants.Leaf);
            using var head = Way($"M{x} {top + height * .05f} V{top + height * .2f}");
            Tube(canvas, head, width * .07f, Plants.Bark);
        }
    }

    /// <summary>An arched bridge of planks with a rail.</summary>
    public void Bridge(SKCanvas canvas, float width, float height)
    {
        // A parabola: .94 of the height at both ends and .44 in the middle. Beam, Posts and the
        // planks all follow it, so a change here bends the whole bridge.
        float Arch(float x) => height * .94f - height * .5f * (1 - MathF.Pow(x / width * 2 - 1, 2));
        void Beam(float up, float thick, float from = .04f)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(width * from, Arch(width * from) - up);
            for (var x = width * from; x <= width * (1 - from); x += 8) builder.LineTo(x, Arch(x) - up);
            using var way = builder.Detach();
            Tube(canvas, way, thick, Plants.Bark);
        }
        void Posts(float up, float thick)
        {
            for (var i = 0; i < 7; i++)
            {
                var x = width * (.08f + i * .14f);
                using var post = Way($"M{x} {Arch(x)} V{Arch(x) - up}");
                Tube(canvas, post, thick, Plants.Bark);
            }
        }
        // The far rail comes first, moved up by .09 of the height. Planks then cover its feet, and
        // the near beam, posts and rail come last, in front of them.
        canvas.Save();
        canvas.Translate(0, -height * .09f);
        Posts(height * .3f, 11);
        Beam(height * .3f, 11);
        canvas.Restore();
        for (var x = width * .03f; x < width * .97f; x += 17)
        {
            // Takes the slope from two points 18 apart, so each plank, 16 wide at steps of 17,
            // lies along the arch.
            var slope = MathF.Atan2(Arch(x + 9) - Arch(x - 9), 18) * 180 / MathF.PI;
            canvas.Save();
            canvas.Translate(x, Arch(x) - height * .05f);
            canvas.RotateDegrees(slope);
            using var plank = Fading(-20, 16, [Plants.Bark.At(Between(.85f, 1)), Plants.Bark.At(Between(.5f, .65f)), Plants.Bark.At(.15f)], [0, .6f, 1]);
            canvas.DrawRoundRect(-8, -18, 16, 34, 4, 4, plank);
            canvas.Restore();
        }
        Beam(-4, 20, .03f);
        Posts(height * .34f, 17);
        Beam(height * .34f, 17);
    }
}
