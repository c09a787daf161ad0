/*
 * Paints a cave in two passes for its caller: Cave lays down the rock, the floor, the mouth and
 * the dripstones, and Treasures adds glowing crystals and mushrooms near the lower edge. Within
 * Cave the order of painting matters, for the mouth is wiped out of rock that is already there and
 * the stones are then set over its rim. Boulder, Cone and Glow do the shading for the larger
 * shapes. Heights follow the picture's size, but several things stand at fixed x places that suit
 * a picture about 1900 wide.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>A cave whose mouth lets the day in, and what glows in its corners.</summary>
sealed class Caves(int seed) : Brush(seed)
{
    /// <summary>
    /// Both ramps run from dark to light, so a greater value given to At means a brighter spot.
    /// </summary>
    static readonly Ramp rock = new("#3E335E", "#5A4A7C", "#7D6B9C", "#A794BD", "#D9C8DC"), floor = new("#5B4A74", "#7C6A90", "#A08DAA", "#C9B5C2", "#F0E0DC");

    /// <summary>Rock all around, with a clear hole where the day is.</summary>
    public void Cave(SKCanvas canvas, float width, float height)
    {
        var (middle, ground) = (width / 2, height * .685f);
        using (var dark = new SKPaint { Shader = SKShader.CreateRadialGradient(new(middle, height * .5f), width * .56f, [rock.At(.62f), rock.At(.36f), rock.At(.08f)], [.3f, .6f, 1], SKShaderTileMode.Clamp) }) canvas.DrawRect(0, 0, width, height, dark);
        // Ledge over ledge, brighter towards the day.
        for (var y = -30f; y < ground + 30; y += 46)
            for (var x = -Between(0, 200); x < width + 100; x += Between(90, 210))
            {
                // Nearness to the day is 1 just below the middle and 0 from 860 above or below it.
                // Sideways the .6 stretches that to about 1110, so the light given to Boulder runs
                // from .12 to .52.
                var near = Math.Max(0, 1 - MathF.Sqrt((x - middle) * (x - middle) * .6f + (y - height * .55f) * (y - height * .55f)) / 860);
                Boulder(canvas, x, y + Between(-18, 18), Between(190, 340), Between(100, 170), .12f + near * .4f);
            }
        // The floor comes after the boulders, to cover those that hang below its line, and before
        // the mouth, whose clip leaves it whole.
        Ground(canvas, width, ground, height);
        // The mouth, and the stones around it on which the daylight lies.
        using var mouth = Way($"M{middle - 340} {height} V{height * .574f} A340 330 0 0 1 {middle + 340} {height * .574f} V{height} Z");
        // The mouth's outline runs down to the picture's lower edge. This clip ends it at the
        // floor, so neither the wiping nor the stones around it touch the ground.
        canvas.Save();
        canvas.ClipRect(new(0, 0, width, ground));
        // The stroke lies on both sides of the outline. The hole wipes its inner half next, so the
        // shine stays on the rock only.
        using (var shine = Line(SKColor.Parse("#FFF0C8").WithAlpha(120), 130, 34)) canvas.DrawPath(mouth, shine);
        // Clear makes the pixels transparent, whatever was painted there. The cave therefore needs
        // a layer of its own, or the picture behind it is wiped as well.
        using (var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear }) canvas.DrawPath(mouth, hole);
        for (var i = 0; i <= 27; i++)
        {
            // The 28 stones go from -32.4 to 212.4 degrees in steps of about 9, from low on the
            // left, over the top, to low on the right.
            var angle = MathF.PI * (i / 27f * 1.36f - .18f);
            var (sin, cos) = MathF.SinCos(angle);
            var (x, y) = (middle - cos * 352, height * .574f - sin * 342);
            // Below the arch's ends the sides are upright, so x stays 352 from the middle. The
            // first stone has a sine of -.54 and lies 134 below the arch's end.
            if (sin < 0) (x, y) = (middle - MathF.Sign(cos) * 352, height * .574f - sin * 250);
            Boulder(canvas, x + Between(-9, 9), y + Between(-8, 8), Between(84, 128), Between(64, 96), .5f + .2f * sin + Between(-.08f, .1f));
        }
        canvas.Restore();
        for (var i = 0; i < 13; i++)
        {
            var x = width * (i + .5f) / 13 + Between(-22, 22);
            // 0 in the middle and .92 at the outermost two before they are shifted. Stalactites
            // grow longer towards the sides and stay short over the mouth.
            var aside = Math.Abs(x - middle) / middle;
            Stalactite(canvas, x, Between(46, 84), Between(90, 150) + aside * Between(20, 170));
        }
        foreach (var (x, size) in new[] { (70, 150f), (190, 92), (1846, 140), (1740, 80) }) Stalagmite(canvas, x, ground + 34, size * .6f, size * 1.7f);
    }

    /// <summary>
    /// x and y are the stone's middle. Turning comes before scaling, so that the finished oval is
    /// turned and not skewed.
    /// </summary>
    void Boulder(SKCanvas canvas, float x, float y, float width, float height, float light)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(Between(-14, 14));
        canvas.Scale(width / 2, height / 2);
        // After the scaling 1 is half the stone's size, so the offsets and the softness here are
        // shares of that and not pixels.
        using (var shade = Ink(rock.At(0).WithAlpha(90), .12f)) canvas.DrawCircle(.06f, .12f, 1, shade);
        // The light's middle is up on the left. A light of .12 asks the ramp for -.02 at the rim,
        // so At has to take values a little outside 0 to 1.
        using var clay = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(-.35f, -.55f), 1.7f, [rock.At(light + .2f), rock.At(light + .06f), rock.At(light - .14f)], [0, .45f, 1], SKShaderTileMode.Clamp) };
        using var shape = Way($"M-1 .1 C-1 -.5 -.72 -.9 -.2 -.96 C.4 -1.02 .92 -.7 1 -.05 C1.06 .6 .6 .98 .05 1 C-.6 1.02 -1 .65 -1 .1 Z");
        canvas.DrawPath(shape, clay);
        canvas.Restore();
    }

    /// <summary>Trodden rock; the day lies on it as a path of light.</summary>
    void Ground(SKCanvas canvas, float width, float top, float height)
    {
        canvas.Save();
        canvas.ClipRect(new(0, top, width, height));
        using (var ink = Fading(top, height, [floor.At(.62f), floor.At(.5f), floor.At(.26f)], [0, .35f, 1])) canvas.DrawRect(0, top, width, height, ink);
        for (var i = 0; i < 150; i++)
        {
            var near = (i + .5f) / 150;
            // Squaring crowds the slabs towards the wall: halfway through the loop they lie only a
            // quarter of the way down. They also grow with nearness, and going from far to near
            // lets the front ones cover those behind.
            var (x, y, wide) = (Between(0, width), top + near * near * (height - top), 60 + near * 210);
            using (var hollow = Ink(floor.At(.05f).WithAlpha(60), 2 + near * 5)) Oval(canvas, x + 4, y + 5 + near * 6, wide, 8 + near * 30, hollow);
            using var slab = Ink(floor.At(Between(.5f, .8f)).WithAlpha(110), 1.5f + near * 4);
            Oval(canvas, x, y, wide, 7 + near * 26, slab);
        }
        using (var day = Fading(top, height, [SKColor.Parse("#FFF3D0").WithAlpha(190), SKColor.Parse("#FFF3D0").WithAlpha(0)]))
        {
            day.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 34);
            // The path starts 60 above the floor, so that its blurred end falls outside the clip
            // and the light begins at full strength. It leans to the right, reaching 620 on that
            // side and 420 on the other.
            using var way = Way($"M{width / 2 - 330} {top - 60} H{width / 2 + 330} L{width / 2 + 620} {height} H{width / 2 - 420} Z");
            canvas.DrawPath(way, day);
        }
        canvas.Restore();
    }

    /// <summary>
    /// wide is half the width at the root. The root starts 10 above the picture, which hides its
    /// edge, and the rounded tip comes to .99 of the length.
    /// </summary>
    void Stalactite(SKCanvas canvas, float x, float wide, float length)
    {
        using var cone = Way($"M{x - wide} -10 Q{x - wide * .3f} {length * .25f} {x - wide * .1f} {length * .94f} Q{x} {length * 1.04f} {x + wide * .1f} {length * .94f} Q{x + wide * .36f} {length * .25f} {x + wide} -10 Z");
        Cone(canvas, cone, x, wide, 0, length);
    }

    void Stalagmite(SKCanvas canvas, float x, float foot, float wide, float height)
    {
        // The shade lies a little to the right, as the cone is lit from the left, and goes first
        // so that the foot covers it.
        using (var shade = Ink(rock.At(0).WithAlpha(110), 10)) Oval(canvas, x + wide * .3f, foot, wide * 2.2f, wide * .5f, shade);
        using var cone = Way($"M{x - wide} {foot} Q{x - wide * .4f} {foot - height * .3f} {x - wide * .16f} {foot - height * .94f} Q{x} {foot - height * 1.04f} {x + wide * .16f} {foot - height * .94f} Q{x + wide * .42f} {foot - height * .3f} {x + wide} {foot} Q{x} {foot + wide * .3f} {x - wide} {foot} Z");
        Cone(canvas, cone, x, wide, foot - height, foot);
    }

    // Drop by drop it has grown in rings.
    void Cone(SKCanvas canvas, SKPath cone, float x, float wide, float top, float bottom)
    {
        using (var ink = Fading(x - wide * .7f, x + wide * .7f, [rock.At(.72f), rock.At(.46f), rock.At(.1f)], [0, .4f, 1], across: true)) canvas.DrawPath(cone, ink);
        canvas.Save();
        // The rings are as wide as the root all the way along, so the clip has to trim them to the
        // outline.
        canvas.ClipPath(cone, antialias: true);
        // Each step has to be above zero or the loop would not end. A dark ring with a light one 4
        // below it looks like a raised edge.
        for (var y = top; y < bottom; y += Between(13, 24))
            foreach (var (down, light) in new[] { (0, .04f), (4, .9f) })
            {
                using var ring = Line(rock.At(light).WithAlpha(34), 4, 1.6f);
                // The ring's middle hangs 9 lower than its ends, which makes the cone look round.
                using var way = Way($"M{x - wide} {y + down - 6} Q{x} {y + down + 12} {x + wide} {y + down - 6}");
                canvas.DrawPath(way, ring);
            }
        canvas.Restore();
    }

    /// <summary>Crystals and mushrooms, with the light that they give.</summary>
    public void Treasures(SKCanvas canvas, float width, float height)
    {
        var foot = height - 40;
        // The last number in the lists below is a place in this array, so a change of order here
        // recolours the crystals and mushrooms.
        Ramp[] colors = [new("#B43A8A", "#F06AB8", "#FFA8DA", "#FFE3F4"), new("#2478B0", "#3FC0E4", "#92EBF8", "#EAFEFF"), new("#5A3CB4", "#8F6CEE", "#C2A9FF", "#F1EAFF"), new("#1F8F6E", "#48D69A", "#A2F5C8", "#EEFFF6")];
        foreach (var (x, y, size, color) in new[] { (150, 0, 210f, 0), (400, 0, 170, 1), (1520, 0, 170, 2), (1768, 0, 210, 3), (40, -30, 130, 2), (1884, -30, 130, 0) }) Crystals(canvas, x, foot + y, size, colors[color]);
        foreach (var (x, size, color) in new[] { (270, 74f, 1), (318, 50, 1), (232, 44, 1), (1640, 72, 0), (1686, 46, 0), (1600, 44, 0) }) Mushroom(canvas, x, foot + 12, size, colors[color]);
    }

    /// <summary>
    /// The colour has faded to nothing at the rim, so the circle shows no edge.
    /// </summary>
    static void Glow(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), size, [color.WithAlpha(130), color.WithAlpha(50), color.WithAlpha(0)], [0, .45f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, size, light);
    }

    void Crystals(SKCanvas canvas, float x, float y, float size, Ramp colors)
    {
        Glow(canvas, x, y - size * .35f, size * 1.05f, colors.At(.6f));
        // The tall middle crystal comes after its four neighbours to stand before them, and the
        // two small outer ones come last.
        foreach (var (lean, length, thick) in new[] { (-44f, .52f, .12f), (42, .56f, .12f), (-24, .78f, .15f), (24, .72f, .15f), (0, 1, .19f), (-60, .32f, .1f), (58, .34f, .1f) })
        {
            canvas.Save();
            // The foot moves the way the crystal leans: at size 210 a lean of -44 shifts it 28 to
            // the left, so the feet do not all share one point.
            canvas.Translate(x + lean * size * .003f, y);
            canvas.RotateDegrees(lean);
            var (half, top) = (thick * size * .62f, -length * size);
            // Three faces side by side, bright on the left and dark on the right. They share their
            // borders at -.3 and .42 and meet in one tip, so a changed border must be changed in
            // both faces.
            foreach (var (from, to, light) in new[] { (-1f, -.3f, .95f), (-.3f, .42f, .62f), (.42f, 1, .2f) })
            {
                using var face = Way($"M{from * half * .8f} 6 L{from * half} {top + half * 1.3f} L{half * .1f} {top} L{to * half} {top + half * 1.3f} L{to * half * .8f} 6 Z");
                using var ink = Fading(top, 0, [colors.At(light + .1f), colors.At(light - .2f)]);
                canvas.DrawPath(face, ink);
            }
            using (var gleam = Line(SKColors.White.WithAlpha(210), half * .16f)) canvas.DrawLine(-half * .62f, top + half * 1.7f, -half * .58f, top * .4f, gleam);
            canvas.Restore();
        }
        // Nine pebbles in the rock's colours, in two staggered rows, cover the feet, which reach 6
        // below the ground.
        for (var i = 0; i < 9; i++) Pearl(canvas, x + (i - 4) * size * .085f, y + 5 + i % 2 * 6, size * .13f, size * .1f, rock);
    }

    void Mushroom(SKCanvas canvas, float x, float y, float size, Ramp colors)
    {
        Glow(canvas, x, y - size * .7f, size * 1.5f, colors.At(.6f));
        // The stem goes up to .7 of the size, past the cap's lower rim, so the cap has to be
        // painted after it to hide its end.
        using (var stem = Way($"M{x} {y} Q{x - size * .08f} {y - size * .4f} {x} {y - size * .7f}")) Tube(canvas, stem, size * .2f, new("#8F86B4", "#C9C2E0", "#F0ECFA", "#FFFFFF"));
        using var cap = Way($"M{x - size * .5f} {y - size * .62f} C{x - size * .5f} {y - size * 1.24f} {x + size * .5f} {y - size * 1.24f} {x + size * .5f} {y - size * .62f} Q{x} {y - size * .48f} {x - size * .5f} {y - size * .62f} Z");
        using (var ink = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - size * .2f, y - size * .95f), size * .8f, [colors.At(1), colors.At(.6f), colors.At(.1f)], [0, .4f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPath(cap, ink);
        foreach (var (aside, up, dot) in new[] { (-.22f, .82f, .13f), (.1f, .92f, .11f), (.28f, .74f, .1f), (0, .72f, .08f) }) Pearl(canvas, x + aside * size, y - up * size, dot * size, dot * size * .8f, new("#D9D0F0", "#FFFFFF"));
    }
}
