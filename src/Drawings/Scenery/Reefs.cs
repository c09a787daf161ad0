/*
 * Paints one wide scene under water from the back to the front. UnderSea is the only way in and
 * sets the order of the steps, which matters because later ones hide the feet and edges of earlier
 * ones. It also works out the level where water meets sand and hands it on, so that gardens,
 * floor, kelp, reefs and chest agree. The helpers for single corals and fronds take their colours
 * as a ramp and are used again at many sizes. Their shapes come from the random numbers of the
 * seeded base class, so the order of calls decides those too.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>The bottom of the sea with its gardens.</summary>
sealed class Reefs(int seed) : Brush(seed)
{
    static readonly Ramp sand = new("#7DB3D6", "#C2D3D8", "#F3E3C4", "#FFF1D4", "#FFFFFF");
    static readonly Ramp rock = new("#3F3B7C", "#5C58A4", "#8580C4", "#B7AEE0", "#E8DDF8"), kelp = new("#1C6B74", "#27907E", "#49B884", "#8EDB8C", "#D4F5A8"), haze = new("#2C82C4", "#3A95CF", "#55ADDC", "#7CC6E8");
    /// <summary>
    /// Reef picks from these by position and Anemone takes entry 3 for its tips, so a change of
    /// order recolours the reefs.
    /// </summary>
    static readonly Ramp[] corals =
    [
        new("#A83A6B", "#E0607E", "#FF8F96", "#FFC2B4", "#FFF0E2"), new("#B3552F", "#EE7F3F", "#FFA95C", "#FFD08A", "#FFF3CF"), new("#6C3FA0", "#9663CC", "#BF8FEA", "#E0BDFA", "#FAEDFF"),
        new("#A88A1F", "#E0B83A", "#FADB62", "#FFEE9A", "#FFFCE0"), new("#1F7F90", "#2FB0B0", "#62D6C6", "#A6F0DC", "#EAFFF6"),
    ];

    public void UnderSea(SKCanvas canvas, float width, float height)
    {
        // Water fills the top .685 of the picture, and the sand is painted over the rest.
        var floor = height * .685f;
        using (var water = Fading(0, floor, [.. new[] { "#C4FAF2", "#7FE2EC", "#47BFE6", "#2E9BD8", "#3B9AD2" }.Select(SKColor.Parse)], [0, .1f, .36f, .75f, 1])) canvas.DrawRect(0, 0, width, height, water);
        for (var i = 0; i < 130; i++)
        {
            // deep is squared for the height but not for the size, which crowds thin, bright
            // streaks at the surface. At .5 a streak lies 22.5 down, is 125 wide and 8.5 high, and
            // has an alpha of 60.
            var deep = chance.NextSingle();
            using var surface = Ink(SKColors.White.WithAlpha((byte)(120 * (1 - deep))), 2);
            Oval(canvas, Between(0, width), deep * deep * 90, 60 + deep * 130, 4 + deep * 9, surface);
        }
        Gardens(canvas, width, floor);
        Rays(canvas, width, height);
        Floor(canvas, width, floor, height);
        // Even ones grow at the left, odd ones at the right, which leaves the middle open. They
        // come before the reefs, which then cover their feet.
        for (var i = 0; i < 9; i++) Kelp(canvas, i % 2 == 0 ? Between(10, 150) : Between(width - 150, width - 10), floor + Between(20, 70), Between(330, 600));
        Reef(canvas, -20, 330, floor + 92, 0);
        // Here inner is smaller than edge, which mirrors the reef. Starting at colour 2 keeps it
        // from repeating the colours of the left one place by place.
        Reef(canvas, width + 20, width - 330, floor + 92, 2);
        Treasure(canvas, width - 118, floor + 128);
        // These places are fixed points and do not follow width or height; the rightmost bubble
        // needs a picture almost 1500 wide.
        foreach (var (x, y, size) in new[] { (452, 470, 34), (484, 396, 22), (446, 330, 15), (1452, 300, 30), (1486, 226, 19), (1440, 170, 13), (700, 96, 22), (1270, 80, 17) }) Bubble(canvas, x, y, size);
    }

    /// <summary>Pale gardens far away, high at both sides.</summary>
    void Gardens(SKCanvas canvas, float width, float floor)
    {
        for (var layer = 0; layer < 2; layer++)
        {
            var colors = layer == 0 ? new Ramp("#3D9BD6", "#46A6DC", "#5AB6E3", "#73C6EA") : haze;
            // Height of the ridge at x, low in the middle and rising to both sides. Without the
            // wave it stands 20 above the floor at the centre; at the edges it is 257.5 for the
            // far layer and 172 for the near one, so the far one shows behind.
            float Top(float x) => floor - (20 + 190 * MathF.Pow(Math.Abs(x / width * 2 - 1), 1.6f) * (layer == 0 ? 1.25f : .8f)) - 22 * MathF.Sin(x * .012f + layer * 2);
            for (var i = 0; i < 44; i++)
            {
                // Each plant gets its own slot of a 44th of the width and moves only within it, so
                // no wide gap opens. The kinds take turns: a branching coral, a round one, a bunch
                // of four fronds.
                var x = (i + Between(0, 1)) / 44 * width;
                var y = Top(x);
                if (i % 3 == 0) Branches(canvas, x, y + 16, -90, Between(24, 44), 9, 4, colors);
                else if (i % 3 == 1) Pearl(canvas, x, y + 16, Between(60, 110), Between(50, 80), colors);
                else for (var k = 0; k < 4; k++) Frond(canvas, x + k * 9, y + 26, Between(60, 130), 9, colors);
            }
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, floor + 20);
            // The ridge lies 12 below Top while the plants are rooted 16 or 26 below it, so
            // painting it after them buries their feet.
            for (var x = 0f; x <= width; x += 10) builder.LineTo(x, Top(x) + 12);
            builder.LineTo(width, floor + 20);
            builder.Close();
            using var ridge = builder.Detach();
            using var ground = Fading(floor - 240, floor, [colors.At(.75f), colors.At(.25f)]);
            canvas.DrawPath(ridge, ground);
        }
    }

    void Rays(SKCanvas canvas, float width, float height)
    {
        for (var i = 0; i < 13; i++)
        {
            // The rays start a tenth of the width outside the left edge, because they lean to the
            // right on the way down.
            var (x, wide) = (width * (-.1f + i * .088f) + Between(-30, 30), Between(22, 80));
            using var ray = Fading(0, height * .8f, [SKColors.White.WithAlpha((byte)Between(50, 110)), SKColors.White.WithAlpha(0)]);
            // The blur softens all edges, so the ray begins 30 above the picture to keep its faded
            // upper end out of sight.
            ray.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 11);
            // The lower end is shifted right and spreads: a ray 50 wide at the top is 190 wide at
            // the bottom. Its light reaches zero there, at .8 of the height, which the sand has
            // covered by then.
            using var way = Way($"M{x} -30 H{x + wide} L{x + wide * 2.6f + 290} {height * .8f} H{x + 230} Z");
            canvas.DrawPath(way, ray);
        }
    }

    /// <summary>Sand on which the light draws its net.</summary>
    void Floor(SKCanvas canvas, float width, float top, float height)
    {
        float Edge(float x) => top + 5 * MathF.Sin(x * .009f) + 3 * MathF.Sin(x * .023f + 1);
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, height);
        for (var x = 0f; x <= width; x += 8) builder.LineTo(x, Edge(x));
        builder.LineTo(width, height);
        builder.Close();
        using var shape = builder.Detach();
        using (var ground = Fading(top, height, [sand.At(.42f), sand.At(.68f), sand.At(.5f)], [0, .34f, 1])) canvas.DrawPath(shape, ground);
        canvas.Save();
        // Ripples and net are drawn over the full width and beyond the edge of the sand; the clip
        // holds them inside its wavy outline.
        canvas.ClipPath(shape, antialias: true);
        new Waters(9).Ripples(canvas, width, top, height, sand);
        for (var row = 0; row < 15; row++)
        {
            var near = (row + .5f) / 15;
            var size = 34 + near * 120;
            // Each row starts at a random point left of the edge, so the meshes do not line up
            // from row to row.
            for (var x = -size * chance.NextSingle(); x < width + size; x += size * Between(.8f, 1.1f))
            {
                var y = top + MathF.Pow(near, 1.5f) * (height - top);
                using var light = Line(SKColors.White.WithAlpha((byte)(90 + near * 40)), 1.5f + near * 3.5f, 1 + near * 1.6f);
                // Each use draws a new number, so no two corners move alike. T mirrors the last
                // control point, which keeps the outline smooth where two curves meet.
                float Off() => Between(-.16f, .16f) * size;
                using var mesh = Way($"M{x} {y} Q{x + size * .2f + Off()} {y - size * .3f} {x + size * .55f} {y - size * .24f + Off() * .3f} T{x + size + Off()} {y + Off() * .3f} Q{x + size * .8f} {y + size * .3f} {x + size * .45f} {y + size * .22f + Off() * .3f} T{x} {y} Z");
                canvas.DrawPath(mesh, light);
            }
        }
        canvas.Restore();
    }

    /// <summary>Rocks in a heap, overgrown with everything that the sea has to give. It grows from its edge towards the middle.</summary>
    void Reef(SKCanvas canvas, float edge, float inner, float foot, int first)
    {
        // Counts on from first and starts again after the last ramp: Coral(4) is entry 4 at the
        // left and entry 1 at the right, where first is 2.
        Ramp Coral(int i) => corals[(first + i) % corals.Length];
        // Negative for the right reef. Every x is edge plus a share of wide, so one set of numbers
        // serves both sides; only the width of the shadow needs Abs.
        var wide = inner - edge;
        using (var shade = Ink(SKColor.Parse("#234A7E").WithAlpha(110), 14)) Oval(canvas, edge + wide * .5f, foot + 4, Math.Abs(wide) * 1.16f, 50, shade);
        // Branches and fan come before the rocks, which hide their lower ends and make them seem
        // to grow from behind.
        Branches(canvas, edge + wide * .22f, foot - 190, -90, 92, 26, 5, Coral(0));
        Fan(canvas, edge + wide * .5f, foot - 120, 190, Coral(2));
        var rocks = new List<Ball>();
        for (var i = 0; i < 13; i++)
        {
            var share = i / 12f;
            // The heap falls from the edge to the middle: the first ball sits 170 above the foot
            // with radius 78, the last 20 above it with radius 40. Every second one is set lower
            // to fill the gaps.
            rocks.Add(new(edge + wide * share * .9f, foot - (1 - share) * 150 * (i % 2 == 0 ? 1 : .45f) - 20, i % 3 * 20, 78 - share * 38));
        }
        Cover(canvas, rocks, rock, 3600, 21, .8f);
        for (var i = 0; i < 16; i++)
        {
            // Soft sand over the lowest rocks hides where they end. It must follow the rocks and
            // precede the corals in front, or it would cover them too.
            using var drift = Ink(sand.At(Between(.5f, .6f)).WithAlpha(230), 5);
            Oval(canvas, edge + wide * (i / 15f) * 1.06f, foot + 26 + Between(-5, 5), 110, 40, drift);
        }
        Sponges(canvas, edge + wide * .3f, foot - 96, 92, Coral(4));
        Brain(canvas, edge + wide * .12f, foot - 100, 128, Coral(3));
        Branches(canvas, edge + wide * .66f, foot - 44, -90, 46, 17, 5, Coral(1));
        Anemone(canvas, edge + wide * .46f, foot - 36, 88, Coral(0));
        Brain(canvas, edge + wide * .9f, foot - 8, 66, Coral(2));
        Sponges(canvas, edge + wide * .2f, foot - 2, 62, Coral(1));
        for (var i = 0; i < 12; i++) Frond(canvas, edge + wide * Between(.5f, 1.04f), foot + Between(0, 14), Between(26, 62), 6, kelp);
    }

    /// <summary>
    /// Draws an arm and, from its end, two thinner ones until depth runs out. Depth 5 gives 31
    /// arms, the last about .37 as thick as the first. depth should be 1 or more; at 1 only the arm
    /// itself is drawn.
    /// </summary>
    void Branches(SKCanvas canvas, float x, float y, float angle, float length, float thick, int depth, Ramp colors)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var (ex, ey) = (x + cos * length, y + sin * length);
        // The smaller arms are painted first, so the thicker one lies over the joint and hides
        // their blunt starts.
        if (depth > 1)
            foreach (var side in new[] { -1, 1 }) Branches(canvas, ex, ey, angle + side * Between(18, 38), length * Between(.66f, .84f), thick * .78f, depth - 1, colors);
        using var arm = Way($"M{x} {y} Q{x + cos * length * .5f + Between(-3, 3)} {y + sin * length * .5f} {ex} {ey}");
        Tube(canvas, arm, thick, colors);
    }

    /// <summary>A sea fan: fine branches in a net.</summary>
    void Fan(SKCanvas canvas, float x, float y, float size, Ramp colors)
    {
        for (var i = -13; i <= 13; i++)
        {
            // The ribs spread 80.6 degrees to each side of upright. The arcs below reach 78
            // degrees to each side, so their ends stay just inside the outermost ribs.
            var (sin, cos) = MathF.SinCos((i * 6.2f - 90) * MathF.PI / 180);
            var far = size * Between(.86f, 1);
            using var rib = Way($"M{x} {y} Q{x + cos * far * .35f} {y + sin * far * .6f} {x + cos * far} {y + sin * far}");
            Tube(canvas, rib, 6, colors);
        }
        for (var ring = 3; ring < 12; ring++)
        {
            using var across = Line(colors.At(.55f).WithAlpha(190), 2.6f);
            var reach = size * ring / 12.4f;
            canvas.DrawArc(new(x - reach, y - reach, x + reach, y + reach), -168, 156, false, across);
        }
    }

    void Sponges(SKCanvas canvas, float x, float y, float size, Ramp colors)
    {
        // The later pipes stand in front: the tall middle one covers the two beside it, and the
        // two short ones come last.
        foreach (var (aside, up) in new[] { (-.34f, .78f), (.32f, .9f), (0, 1.3f), (-.56f, .42f), (.54f, .5f) })
        {
            var (tx, ty, wide) = (x + aside * size * 1.15f, y - up * size, size * .3f);
            using (var pipe = Way($"M{x + aside * size * .6f} {y} Q{x + aside * size * .7f} {y - up * size * .5f} {tx} {ty}")) Tube(canvas, pipe, wide, colors);
            // The rim is a little wider than the pipe and the dark mouth narrower, so a ring of
            // light coral stays visible. At size 92 the pipe is 27.6 wide, the rim 29.8 and the
            // mouth 18.2.
            Pearl(canvas, tx, ty - wide * .16f, wide * 1.08f, wide * .62f, colors);
            using var mouth = Ink(colors.At(0));
            Oval(canvas, tx, ty - wide * .17f, wide * .66f, wide * .32f, mouth);
        }
    }

    /// <summary>A round coral with winding grooves.</summary>
    void Brain(SKCanvas canvas, float x, float y, float size, Ramp colors)
    {
        Pearl(canvas, x, y, size, size * .84f, colors);
        canvas.Save();
        using (var rim = new SKPathBuilder())
        {
            // Slightly smaller than the coral itself, so the grooves stop short of its rim.
            rim.AddOval(SKRect.Create(x - size * .48f, y - size * .4f, size * .96f, size * .8f));
            using var clip = rim.Detach();
            canvas.ClipPath(clip, antialias: true);
        }
        for (var row = -4; row <= 4; row++)
        {
            using var groove = Line(colors.At(.14f).WithAlpha(130), size * .026f);
            var (sy, step) = (y + row * size * .1f, size * .1f);
            // One q and nine t make ten arcs of a tenth of the size each, which is the full width.
            // Each t mirrors the arc before it, so the line winds up and down in turn.
            using var way = Way($"M{x - size * .5f} {sy} q{step * .5f} {-step} {step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0 t{step} 0");
            canvas.DrawPath(way, groove);
        }
        canvas.Restore();
    }

    void Anemone(SKCanvas canvas, float x, float y, float size, Ramp colors)
    {
        for (var i = 0; i < 34; i++)
        {
            // The remainder spreads the arms evenly from side to side without clumps: arm 1 gets
            // .236, arm 2 gets -.528.
            var aside = (i * .618f % 1) * 2 - 1;
            // Arms in the middle reach up .8 of the size and those at the sides only about .4,
            // give or take a little, which makes a dome.
            var (tx, ty) = (x + aside * size * .62f, y - size * (.8f - Math.Abs(aside) * .42f) * Between(.8f, 1.08f));
            using (var arm = Way($"M{x + aside * size * .26f} {y} Q{x + aside * size * .62f} {y - size * .3f} {tx} {ty}")) Tube(canvas, arm, size * .085f, colors);
            Pearl(canvas, tx, ty, size * .13f, size * .13f, corals[3]);
        }
    }

    void Frond(SKCanvas canvas, float x, float y, float height, float thick, Ramp colors)
    {
        var sway = Between(-.2f, .2f) * height;
        // The two control points lie on opposite sides of the root, so the blade bends like an S
        // before it ends on the first side.
        using var blade = Way($"M{x} {y} C{x + sway} {y - height * .35f} {x - sway} {y - height * .65f} {x + sway * .7f} {y - height}");
        Tube(canvas, blade, thick, colors);
    }

    /// <summary>A long stalk with leaves that the current moves.</summary>
    void Kelp(SKCanvas canvas, float x, float y, float height)
    {
        // One phase for the whole plant, so leaves and stalk follow the same wave. In At the swing
        // grows with share and is 0 at the foot, which keeps the root in place.
        var phase = Between(0, 6);
        (float X, float Y) At(float share) => (x + MathF.Sin(share * 5 + phase) * 26 * share, y - height * share);
        for (var i = 1; i < 22; i++)
        {
            var share = i / 22f;
            var (px, py) = At(share);
            foreach (var side in new[] { -1, 1 })
            {
                // Leaves shorten upwards, from about 1.07 of the drawn length at the lowest to .53
                // at the highest.
                var (length, down) = (Between(50, 78) * (1.1f - share * .6f), Between(-26, 6));
                using var leaf = Way($"M{px} {py} Q{px + side * length * .5f} {py + down - 22} {px + side * length} {py + down} Q{px + side * length * .5f} {py + down + 10} {px} {py} Z");
                // The fade runs across both sides of the stalk, so a leaf to the left gets its
                // light half and one to the right its dark half.
                using var ink = Fading(px - length, px + length, [kelp.At(Between(.7f, .9f)), kelp.At(Between(.2f, .4f))], across: true);
                canvas.DrawPath(leaf, ink);
            }
        }
        using var builder = new SKPathBuilder();
        builder.MoveTo(x, y);
        for (var share = 0f; share <= 1; share += .05f) builder.LineTo(At(share).X, At(share).Y);
        using var stalk = builder.Detach();
        // Painted after the leaves to cover the points where they join.
        Tube(canvas, stalk, 10, kelp);
    }

    /// <summary>An old chest, half in the sand, out of which gold shines.</summary>
    void Treasure(SKCanvas canvas, float x, float y)
    {
        Ramp wood = new("#3B3A62", "#6B5270", "#96705F", "#C79A70"), gold = new("#A8782F", "#E6B23C", "#FFDB62", "#FFF8CC");
        canvas.Save();
        // From here to Restore, 0, 0 is the given point and the chest is tilted as one piece.
        canvas.Translate(x, y);
        canvas.RotateDegrees(-7);
        using (var lid = Way($"M-74 -62 L-62 -104 Q0 -132 66 -104 L74 -62 Z"))
        using (var ink = Fading(-124, -60, [wood.At(.9f), wood.At(.25f)])) canvas.DrawPath(lid, ink);
        // Abs piles the gold upwards only, from 58 to 74 above the origin. The front of the box,
        // painted next, starts at 54 and hides the lower halves of the coins that lie deepest.
        for (var i = 0; i < 40; i++) Pearl(canvas, Between(-62, 62), -58 - MathF.Abs(Between(-16, 16)), 17, 11, gold);
        using (var box = Fading(-54, 20, [wood.At(.85f), wood.At(.3f)])) canvas.DrawRoundRect(-76, -54, 152, 74, 9, 9, box);
        foreach (var at in new[] { -32, -10 })
        {
            using var gap = Line(wood.At(0).WithAlpha(150), 3);
            canvas.DrawLine(-74, at, 74, at, gap);
        }
        foreach (var at in new[] { -58, 58 })
        {
            using var band = Fading(-54, 20, [gold.At(.8f), gold.At(.1f)]);
            canvas.DrawRoundRect(at - 8, -56, 16, 78, 4, 4, band);
        }
        Pearl(canvas, 0, -42, 26, 30, gold);
        canvas.Restore();
        // Drawn after Restore, so the sand lies level although the chest is tilted, and it buries
        // the lower edge of the box.
        using (var drift = Ink(sand.At(.52f), 5)) Oval(canvas, x, y + 19, 210, 30, drift);
        // The remainders 0, 7, 3, 10, 6, 2 and 9 scatter the coins in depth without chance.
        for (var i = 0; i < 7; i++) Pearl(canvas, x - 40 + i * 19, y + 13 + i * 7 % 11, 17, 9, gold);
    }

    /// <summary>
    /// Nearly clear in the middle and bright at the rim: the fade has the same radius as the
    /// circle, so its strongest value falls exactly on the edge. The gleam sits at the upper left.
    /// </summary>
    static void Bubble(SKCanvas canvas, float x, float y, float size)
    {
        using (var ball = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), size / 2, [SKColors.White.WithAlpha(20), SKColors.White.WithAlpha(60), SKColors.White.WithAlpha(190)], [0, .7f, 1], SKShaderTileMode.Clamp) }) canvas.DrawCircle(x, y, size / 2, ball);
        using var gleam = Ink(SKColors.White.WithAlpha(230), .6f);
        Oval(canvas, x - size * .18f, y - size * .2f, size * .26f, size * .17f, gleam, -40);
    }
}
