/*
 * Paints two views from a ship: a planked deck with its railing, and a mast with sails and ropes.
 * The two public methods don't need each other, and both work from back to front, so later shapes
 * hide the ends of earlier ones and the order of the steps matters. Deck lays planks in a slanted
 * grid and then sets the railing on their far end. Sails draws ropes, cloth, yard and mast, and
 * leaves the cloth to Sail. Ramps run from dark at 0 to light at 1.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>What one sees on board a sailing ship.</summary>
sealed class Ships(int seed) : Brush(seed)
{
    static readonly Ramp wood = new("#8A5638", "#B97B4B", "#DDA673", "#F0C795", "#FFE7C2"), paint = new("#94A8CF", "#C4D2EA", "#EAF0FA", "#FFFFFF"), rope = new("#8A6647", "#BF9766", "#E6C793", "#FFF0D0");

    /// <summary>Planks that run towards the horizon, and the rail at their end.</summary>
    public void Deck(SKCanvas canvas, float width, float height)
    {
        var (top, middle) = (height * .31f, width / 2);
        // Twenty-two planks lie around the middle, each 200 * .6 = 120 wide at the rail and 200 at
        // the eye. Together they span 2640 at the rail, so a wider canvas would need more of them.
        for (var plank = -11; plank < 11; plank++)
        {
            // From the plank's left to its right edge, from the rail to the eye.
            SKPoint At(float across, float along) => new(middle + (plank + across) * 200 * (.6f + .4f * along), top + (height - top) * along);
            using var builder = new SKPathBuilder();
            builder.MoveTo(At(0, 0));
            foreach (var corner in new[] { At(1, 0), At(1, 1), At(0, 1) }) builder.LineTo(corner);
            builder.Close();
            using var shape = builder.Detach();
            // The sine takes the tone from the plank's number alone and keeps it between .43 and
            // .57, so the tones used below stay within the ramp.
            var tone = .5f + .07f * MathF.Sin(plank * 2.4f);
            using (var ground = Fading(top, height, [wood.At(tone + .2f), wood.At(tone), wood.At(tone - .1f)], [0, .4f, 1])) canvas.DrawPath(shape, ground);
            canvas.Save();
            canvas.ClipPath(shape, antialias: true);
            for (var i = 0; i < 60; i++)
            {
                // A streak may start before the rail at -.2 and end as far as .9 + .7 = 1.6; the
                // clip cuts whatever leaves the plank.
                var (across, from, length, bend) = (Between(.02f, .98f), Between(-.2f, .9f), Between(.15f, .7f), Between(-.05f, .05f));
                using var grain = Line(wood.At(i % 3 == 0 ? .95f : .1f).WithAlpha((byte)Between(40, 100)), Between(1, 3.4f), .5f);
                // The middle point only pulls at the curve, so a streak bows by half of bend.
                var (a, b, c) = (At(across, from), At(across + bend, from + length / 2), At(across, from + length));
                using var way = Way($"M{a.X} {a.Y} Q{b.X} {b.Y} {c.X} {c.Y}");
                canvas.DrawPath(way, grain);
            }
            var knot = At(Between(.25f, .75f), Between(.2f, .9f));
            for (var ring = 3; ring > 0; ring--)
            {
                using var dark = Line(wood.At(.06f).WithAlpha(90), 2);
                canvas.DrawOval(knot, new(ring * 7, ring * 4), dark);
            }
            canvas.Restore();
            // The gap lies on the left edge because the right neighbour is painted later and would
            // cover half of a line there. The clip must be gone by now, or the half on the left
            // neighbour would be lost.
            using (var gap = Line(wood.At(0), 5)) canvas.DrawLine(At(0, 0), At(0, 1), gap);
            using (var gleam = Line(wood.At(1).WithAlpha(150), 3, .8f)) canvas.DrawLine(At(.025f, 0), At(.025f, 1), gleam);
            // Planks end at different places; two nails hold each end.
            var end = (plank * 37 + 500) % 10 / 12f + .1f;
            // Adding 500 keeps the remainder from turning negative: plank -11 gives 93, remainder
            // 3, and an end at 3 / 12 + .1 = .35. Ends lie from .1 to .85, which leaves room for
            // nails .05 before and behind.
            using (var gap = Line(wood.At(0), 4)) canvas.DrawLine(At(0, end), At(1, end), gap);
            foreach (var (across, along) in new[] { (.16f, -.05f), (.84f, -.05f), (.16f, .05f), (.84f, .05f) })
            {
                var nail = At(across, end + along);
                Pearl(canvas, nail.X, nail.Y, 8, 5.5f, new("#5B4A5E", "#8D7E8C", "#DCD6DA"));
            }
        }
        using (var shade = Ink(SKColor.Parse("#5A3558").WithAlpha(90), 12)) canvas.DrawRect(-30, top - 2, width + 60, 22, shade);
        // Covers the planks' far ends and the upper part of the shade, which shows only below top
        // + 6.
        using (var sill = Fading(top - 22, top + 6, [paint.At(1), paint.At(.5f)])) canvas.DrawRect(0, top - 22, width, 28, sill);
        for (var x = 26f; x < width; x += 66)
        {
            using (var post = Way($"M{x} {top - 16} V30")) Tube(canvas, post, 15, paint);
            foreach (var (y, size) in new[] { (top - 28, 28f), (top * .62f, 30), (top * .47f, 24), (38, 26) }) Pearl(canvas, x, y, size, size * .62f, paint);
        }
        // Drawn after the posts, so that it hides their upper ends at 30.
        using (var rail = Way($"M-20 19 H{width + 20}")) Tube(canvas, rail, 30, wood);
        for (var i = 0; i < 260; i++)
        {
            using var grain = Line(wood.At(i % 2 == 0 ? .95f : .15f).WithAlpha(80), 1.6f);
            var (x, y) = (Between(0, width), Between(8, 28));
            canvas.DrawLine(x, y, x + Between(30, 120), y + Between(-1, 1), grain);
        }
    }

    /// <summary>A mast between a white sail and a red one, with the ropes that hold them.</summary>
    public void Sails(SKCanvas canvas, float width, float height)
    {
        // Only the mast's place and the outer ropes follow the width. Sails, yard and windings
        // have fixed sizes in pixels, and the lowest winding lies near 717, so the canvas has to
        // be taller than that.
        var mast = width * .5f;
        foreach (var (from, to) in new[] { (-.46f, .1f), (-.36f, .1f), (.46f, .1f), (.36f, .1f) })
        {
            using var stay = Way($"M{mast + from * width} {height - 90} L{mast} {height * to}");
            Tube(canvas, stay, 5, rope);
        }
        Sail(canvas, Way($"M{mast - 30} 30 C{mast - 250} 110 {mast - 310} 330 {mast - 270} 478 Q{mast - 140} 424 {mast - 30} 478 Z"), -1, mast, new("#A9B7DC", "#D0DAF0", "#F0F2F8", "#FFFDF6", "#FFFFFF"));
        Sail(canvas, Way($"M{mast + 30} 30 C{mast + 220} 120 {mast + 270} 330 {mast + 226} 478 Q{mast + 120} 430 {mast + 30} 478 Z"), 1, mast, new("#B23E5C", "#E0606A", "#FF8A7A", "#FFB39A", "#FFE0CC"));
        using (var yard = Way($"M{mast - 286} 492 Q{mast} 474 {mast + 246} 492")) Tube(canvas, yard, 17, wood);
        using (var pole = Way($"M{mast} {height} V-30")) Tube(canvas, pole, 44, wood);
        // Each winding spans 44, as wide as the pole, and four of them lie 9 apart. They come last
        // because they go around both pole and yard.
        foreach (var y in new[] { 60, 484, 690 })
            for (var turn = 0; turn < 4; turn++)
            {
                using var winding = Way($"M{mast - 22} {y + turn * 9} q22 9 44 0");
                Tube(canvas, winding, 9, rope);
            }
    }

    /// <summary>
    /// Side is -1 for a sail left of the mast and 1 for one to its right. The method takes over the
    /// shape and disposes it, so a caller must hand in a path of its own and not use it afterwards.
    /// </summary>
    void Sail(SKCanvas canvas, SKPath shape, int side, float mast, Ramp cloth)
    {
        using (shape)
        {
            // The bright centre lies 40 left of the belly on both sides, at mast - 170 or mast +
            // 90, so the light comes from the same direction for both sails.
            using (var body = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(mast + side * 130 - 40, 190), 330, [cloth.At(1), cloth.At(.72f), cloth.At(.3f)], [0, .45f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPath(shape, body);
            canvas.Save();
            canvas.ClipPath(shape, antialias: true);
            for (var y = 110; y < 480; y += 74)
            {
                using var seam = Line(cloth.At(.12f).WithAlpha(130), 2.4f);
                // Seams reach 320 from the mast, further than the cloth, and the clip trims them
                // to its edge.
                using var way = Way($"M{mast} {y} q{side * 150} 46 {side * 320} 0");
                canvas.DrawPath(way, seam);
            }
            // Folds run from the corners into the belly.
            for (var i = 0; i < 9; i++)
            {
                var far = side * (40 + i * 30);
                // Each fold is a dark line with a light one 9 to its left, whichever side the sail
                // is on, to agree with the light.
                foreach (var (shift, light) in new[] { (0, .04f), (-9, 1f) })
                {
                    using var fold = Line(cloth.At(light).WithAlpha(80), 11, 6);
                    using var way = Way($"M{mast + side * 26 + shift} 40 Q{mast + far * 1.1f + shift} 230 {mast + far + shift} 480");
                    canvas.DrawPath(way, fold);
                }
            }
            canvas.Restore();
            // The hem waits until the clip is gone; inside it only the inner half of the line
            // would show.
            using var hem = Line(cloth.At(.95f), 5);
            canvas.DrawPath(shape, hem);
        }
    }
}
