/*
 * Paints landmarks for distant hills, each laid out in a picture of the given width and height,
 * with y growing downwards. The methods work from back to front, since later shapes cover earlier
 * ones. Solid parts come from Form, Block and Ball of the base class, soft and thin ones from
 * paints such as Line and Ink. Windmill and Lake end with Bushes, which hides the line where
 * things meet the ground.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>What is seen far away on the hills, in each town something else.</summary>
sealed class Horizons(int seed) : Relief(seed)
{
    static readonly string[] tulips = ["#F2566E", "#FFC93C", "#FF8FBE", "#A97CF0", "#FF8A4A"];

    /// <summary>A white mill with a red cap, among bushes.</summary>
    public void Windmill(SKCanvas canvas, float width, float height)
    {
        var (x, foot, hub) = (width / 2, height - 16, height * .37f);
        using (var tower = Way($"M{x - width * .19f} {foot} L{x - width * .11f} {hub} H{x + width * .11f} L{x + width * .19f} {foot} Z")) Form(canvas, tower, "#FFF3DE", 9);
        Block(canvas, x - width * .045f, foot - height * .14f, width * .09f, height * .14f, "#5C94D8", 12, 5);
        foreach (var up in new[] { .3f, .44f }) Block(canvas, x - width * .03f, foot - height * up, width * .06f, height * .055f, "#7DB4E0", 5, 3);
        using (var cap = Way($"M{x - width * .14f} {hub + 6} Q{x - width * .12f} {hub - height * .13f} {x} {hub - height * .14f} Q{x + width * .12f} {hub - height * .13f} {x + width * .14f} {hub + 6} Z")) Form(canvas, cap, "#DE6A55", 8);
        // Each sail is drawn upright with the hub as origin, under a turn of 28, 118, 208 or 298
        // degrees. Save and Restore keep the turns from adding up.
        for (var sail = 0; sail < 4; sail++)
        {
            canvas.Save();
            canvas.Translate(x, hub - height * .03f);
            canvas.RotateDegrees(28 + sail * 90);
            Block(canvas, 8, -height * .33f, width * .1f, height * .27f, "#FFFBF0", 3, 4);
            for (var bar = 0; bar < 6; bar++) Block(canvas, 6, -height * (.32f - bar * .047f), width * .11f, 4, "#C98A5E", 2, 2);
            Block(canvas, -3, -height * .34f, 9, height * .34f, "#A9714F", 3, 3);
            canvas.Restore();
        }
        Ball(canvas, x, hub - height * .03f, 11, "#C98A5E");
        Bushes(canvas, width, foot, .34f);
    }

    /// <summary>Beds of tulips that run over a hill towards the eye, each in its own colour.</summary>
    public void Tulips(SKCanvas canvas, float width, float height)
    {
        for (var row = 0; row < 17; row++)
        {
            var near = row / 16f;
            var (y, half) = (height * (.12f + .8f * MathF.Pow(near, 1.3f)), width * (.22f + .27f * near));
            for (var x = -half; x < half; x += Between(3, 6))
            {
                // bed runs from 0 to just under 9 across a row, whatever its width, so the nine
                // beds spread towards the eye. The middle, x = 0, gives 4.5: bed 4, orange. The
                // square lowers both ends by a tenth of the height and rounds the hill.
                var (bed, at, bend) = ((x / half + 1) * 4.5f, width / 2 + x, y + height * .1f * MathF.Pow(x / half, 2));
                using (var stalk = Line(Plants.Leaf.At(Between(.2f, .7f)), 3)) canvas.DrawLine(at, bend + 8 + near * 8, at, bend, stalk);
                // The last fifth of each bed keeps its stalks but gets no flower, which leaves
                // green lanes between the colours.
                if (bed % 1 > .8f) continue;
                using var flower = Ink(Tones(tulips[(int)bed % tulips.Length]).At(Between(.35f, .95f)));
                Oval(canvas, at, bend, 6 + near * 5, 7 + near * 7, flower);
            }
        }
    }

    /// <summary>A lake between the hills with the sky in it, and two white sails.</summary>
    public void Lake(SKCanvas canvas, float width, float height)
    {
        var shore = height * .42f;
        using (var water = Way($"M{width * .03f} {height * .72f} Q{width * .1f} {shore} {width * .36f} {shore} H{width * .7f} Q{width * .93f} {shore} {width * .97f} {height * .7f} Q{width * .8f} {height * .98f} {width * .46f} {height * .95f} T{width * .03f} {height * .72f} Z"))
        {
            // Drawn before the water, which covers the inner half of the line; the outer half
            // stays as a bank.
            using (var green = Line(Plants.Leaf.At(.55f), 12, 2)) canvas.DrawPath(water, green);
            using (var blue = Fade(0, shore, 0, height, SKColor.Parse("#CDEFFC"), SKColor.Parse("#7CCBEE"), SKColor.Parse("#4BA9DD"))) canvas.DrawPath(water, blue);
            canvas.Save();
            // Ripples start anywhere in a rectangle, and the clip hides what falls outside the
            // lake. The boats follow after Restore, as their sails rise above the shore.
            canvas.ClipPath(water, antialias: true);
            for (var i = 0; i < 90; i++)
            {
                using var ripple = Line(SKColors.White.WithAlpha((byte)Between(70, 200)), 2.4f);
                var (x, y) = (Between(0, width), Between(shore, height));
                canvas.DrawLine(x, y, x + Between(10, 54), y, ripple);
            }
            canvas.Restore();
        }
        foreach (var (x, y, size) in new[] { (.44f, .66f, .36f), (.66f, .56f, .25f) })
        {
            using (var sail = Way($"M{width * x} {height * y} V{height * (y - size)} Q{width * x + height * size * .5f} {height * (y - size * .4f)} {width * x + height * size * .5f} {height * y} Z")) Form(canvas, sail, "#FFFFFF", 4);
            using var hull = Way($"M{width * x - height * size * .3f} {height * y + 3} H{width * x + height * size * .6f} L{width * x + height * size * .42f} {height * (y + size * .18f)} H{width * x - height * size * .14f} Z");
            Form(canvas, hull, "#E8735F", 3);
        }
        Bushes(canvas, width, shore + 10, .5f, height * .11f);
    }

    /// <summary>A lighthouse with red stripes on its rocks.</summary>
    public void Lighthouse(SKCanvas canvas, float width, float height)
    {
        var (x, foot, top) = (width / 2, height * .9f, height * .2f);
        for (var i = 0; i < 26; i++)
        {
            var aside = Between(-1, 1);
            // 1 - aside * aside is 1 in the middle and 0 at the sides, so the rocks pile up there,
            // by at most 7% of the height.
            Ball(canvas, x + aside * width * .42f, height * (.95f - (1 - aside * aside) * Between(0, .07f)), width * Between(.05f, .1f), i % 2 == 0 ? "#A79CB8" : "#C4B8C6");
        }
        // Half the tower's width at height y, from 10% of the width at the top to 17% at the foot.
        // Both ends of a band use it, so neighbouring bands meet without a step.
        float Half(float y) => width * (.1f + .07f * (y - top) / (foot - top));
        for (var i = 0; i < 6; i++)
        {
            var (from, to) = (top + (foot - top) * i / 6, top + (foot - top) * (i + 1) / 6);
            using var ring = Way($"M{x - Half(from)} {from} H{x + Half(from)} L{x + Half(to)} {to + 2} H{x - Half(to)} Z");
            Form(canvas, ring, i % 2 == 0 ? "#FFF8EC" : "#E8655C", 6);
        }
        Block(canvas, x - width * .15f, top - 6, width * .3f, 12, "#6D7FA6", 4, 4);
        Block(canvas, x - width * .075f, top - height * .09f, width * .15f, height * .085f, "#FFE9A0", 4, 4);
        using var cap = Way($"M{x - width * .12f} {top - height * .085f} Q{x} {top - height * .2f} {x + width * .12f} {top - height * .085f} Z");
        Form(canvas, cap, "#E8655C", 5);
    }

    /// <summary>White cliffs with grass on top, which fall from the left into the sea.</summary>
    public void Cliffs(SKCanvas canvas, float width, float height)
    {
        // The far cliff comes first, bluish, wide and low; the near one covers part of it, .72 as
        // wide and higher.
        foreach (var (share, rise, rock, grass) in new[] { (1f, .62f, "#DCE3EE", "#9CCDB0"), (.72f, .86f, "#F6EBDC", "#7CC56A") })
        {
            var end = width * share * .96f;
            // Gives the y of the cliff's upper edge. The last factor falls from 1 on the left to
            // .45 at the sea, and the cube makes the drop come late: halfway it is still .93. The
            // near cliff starts at about .23 of the height.
            float Top(float x) => height * (1 - rise * (.9f + .1f * MathF.Sin(x * .012f)) * (1 - .55f * MathF.Pow(Math.Max(0, x / end), 3)));
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, height);
            for (var x = 0f; x <= end; x += 8) builder.LineTo(x, Top(x));
            // Here up is 0 at the edge and 1 at the foot: the wall runs downwards with small
            // bulges and leans about 18 pixels out to sea.
            for (var up = 0f; up <= 1; up += .1f) builder.LineTo(end + MathF.Sin(up * 21) * 7 + up * 18, Top(end) + (height - Top(end)) * up);
            builder.Close();
            using var wall = builder.Detach();
            Form(canvas, wall, rock, 10);
            canvas.Save();
            canvas.ClipPath(wall, antialias: true);
            for (var i = 0; i < 150; i++)
            {
                using var crack = Line(Tones(rock).At(i % 2 == 0 ? .1f : .95f).WithAlpha(110), Between(3, 9), 1.5f);
                var (x, y) = (Between(0, end), Between(height * .2f, height));
                canvas.DrawLine(x, y, x + Between(-8, 8), y + Between(20, 70), crack);
            }
            canvas.Restore();
            // The grass comes after Restore, so that it may stick out over the rock; three tufts
            // every 5 pixels hide the hard edge.
            for (var x = 0f; x < end; x += 5)
                for (var i = 0; i < 3; i++)
                {
                    using var tuft = Ink(Tones(grass).At(Between(.2f, .95f)));
                    Oval(canvas, x, Top(x) + Between(-6, 22) * share, 22, 13, tuft);
                }
        }
    }

    /// <summary>Three striped huts in which people change at the beach.</summary>
    public void Huts(SKCanvas canvas, float width, float height)
    {
        foreach (var (i, (wall, roof)) in new[] { ("#FF8FA0", "#5B9FC0"), ("#FFC94A", "#E8735F"), ("#6CC5D9", "#F2A03E") }.Index())
        {
            // Huts of .29 with gaps of .03 and margins of .035 fill the width: the last one ends
            // at .035 + .64 + .29 = .965.
            var (wide, left, foot) = (width * .29f, width * (.035f + i * .32f), height - 16);
            var eaves = height * .42f;
            using (var shade = Ink(Violet.WithAlpha(70), 6)) Oval(canvas, left + wide * .62f, foot, wide * 1.1f, 26, shade);
            using (var front = Way($"M{left} {foot} V{eaves} L{left + wide / 2} {height * .14f} L{left + wide} {eaves} V{foot} Z"))
            {
                canvas.Save();
                canvas.ClipPath(front, antialias: true);
                // Nine stripes, an odd number, give both outer edges the wall colour. Each is 1
                // pixel wider than its share, so no slit shows between them, and the clip cuts
                // them to the gable.
                for (var k = 0; k < 9; k++) Block(canvas, left + k * wide / 9, 0, wide / 9 + 1, height, k % 2 == 0 ? wall : "#FFFBF2", 1, 4);
                using (var dark = Fade(left, 0, left + wide, 0, SKColors.White.WithAlpha(40), Violet.WithAlpha(60))) canvas.DrawPaint(dark);
                canvas.Restore();
            }
            Block(canvas, left + wide * .28f, height * .52f, wide * .44f, foot - height * .52f, roof, 8, 7);
            Ball(canvas, left + wide * .64f, height * .74f, 6, "#FFD46B");
            using var edge = Way($"M{left - 14} {eaves + 16} L{left + wide / 2} {height * .12f} L{left + wide + 14} {eaves + 16}");
            // The broad dark line goes first and the narrower light one on top, so the dark one
            // stays visible as a rim.
            using (var rim = Line(Tones(roof).At(.3f), 24)) canvas.DrawPath(edge, rim);
            using (var shine = Line(Tones(roof).At(.62f), 13)) canvas.DrawPath(edge, shine);
        }
    }

    void Bushes(SKCanvas canvas, float width, float foot, float reach, float size = 17)
    {
        List<Ball> balls = [];
        // The step is a share of the width: size 17 on a width of 400 sets the balls 11.9 pixels
        // apart. Their last factor rises from .55 in the middle to 1.05 at both ends, so the row
        // stays low in front of what it surrounds.
        for (var x = -reach; x <= reach; x += size * .7f / width) balls.Add(new(width * (.5f + x), foot - size * .55f, Between(-5, 5), size * Between(.55f, 1) * (.55f + Math.Abs(x / reach) * .5f)));
        Greenery(canvas, balls, Plants.Leaf, 1500, size * .4f);
    }
}
