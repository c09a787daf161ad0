/*
 * Paints trees, bushes and flowers on a SkiaSharp canvas from the back to the front, so what is
 * drawn later covers what came before. Sizes are shares of the width and height passed in, y grows
 * downwards, and trunks stand 14 above the lower edge to leave room for the ground. The public
 * methods paint whole plants and lean on shared helpers for trunk, fronds, grass and blossoms. The
 * scatter comes from Between in the base class, which is given the seed, so one more or one fewer
 * draw changes what the same object paints afterwards.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Trees, bushes and flowers, each standing in the middle of its picture's lower edge.</summary>
sealed class Plants(int seed) : Brush(seed)
{
    /// <summary>
    /// Each ramp runs from dark to light, and the shares given to At count the same way: .04 for
    /// the gloom inside a fir, .95 for snow. A new ramp has to keep this order, or light and shade
    /// change places.
    /// </summary>
    public static readonly Ramp Leaf = new("#2E6B52", "#3F9459", "#62B85C", "#93D867", "#CDEF8E"), Linden = new("#3A7A4C", "#5BA851", "#8CC95A", "#BBE36F", "#E9F7A6"),
        Fir = new("#1F5A55", "#2C7A60", "#46996A", "#74BC7C", "#B0DF9C"), Blossom = new("#A65A8A", "#D683A8", "#F5A9C2", "#FFCFDC", "#FFF1F3"), Snow = new("#8FA6D6", "#B4C8EC", "#D8E6FA", "#F3F8FF", "#FFFFFF"),
        Autumn = new("#9A3A2E", "#D2552C", "#F28A2E", "#FFC13F", "#FFE58A"),
        Palm = new("#22695A", "#2F8C5E", "#4FB062", "#8AD16A", "#CDEE8B"), Bark = new("#5A3B3F", "#7E5244", "#A9714F", "#CB9568", "#E8BD8B");

    /// <summary>A round crown on a trunk with two boughs.</summary>
    public void Tree(SKCanvas canvas, float width, float height, Ramp leaves)
    {
        // The trunk comes first so that the crown hides its upper end and its boughs. In a picture
        // 400 high the foot lies at 386, the trunk ends at 186 and the crown is centred on 148.
        var foot = height - 14;
        Trunk(canvas, width / 2, foot, height * .5f, width * .085f);
        var crown = Cloud(width / 2, height * .37f, width * .94f, height * .7f, 12, width * .165f);
        Cover(canvas, crown, leaves, 5200, width * .042f);
    }

    /// <summary>Red and yellow, with a carpet of leaves below it.</summary>
    public void AutumnTree(SKCanvas canvas, float width, float height)
    {
        Tree(canvas, width, height, Autumn);
        for (var i = 0; i < 90; i++)
        {
            // y is multiplied by 1 - |x|, so the carpet thins out to the sides: in the middle it
            // lies between .95 and .985 of the height, at the outer ends only between about .965
            // and .985.
            var (x, y) = (Between(-.44f, .44f), Between(0, 1));
            using var leaf = Ink(Autumn.At(Between(.15f, .95f)));
            Oval(canvas, width * (.5f + x), height * (.985f - .035f * y * (1 - MathF.Abs(x))), width * .036f, width * .02f, leaf, Between(-40, 40));
        }
        // These five hang in the air at set places, still falling, and so turn more freely than
        // those on the ground.
        foreach (var (x, y) in new[] { (.1f, .82f), (.26f, .76f), (.74f, .8f), (.9f, .74f), (.66f, .9f) })
        {
            using var leaf = Ink(Autumn.At(Between(.3f, .9f)));
            Oval(canvas, width * x, height * y, width * .045f, width * .026f, leaf, Between(0, 180));
        }
    }

    /// <summary>Without leaves. Snow may lie on its boughs.</summary>
    public void BareTree(SKCanvas canvas, float width, float height, bool snowy = false)
    {
        var foot = height - 14;
        // Grow only gathers the boughs; they are painted afterwards, because the snow needs the
        // same list a second time. A bough enters before those that spring from it, so the thinner
        // ones lie on top.
        var boughs = new List<(SKPoint From, SKPoint To, float Thick)>();
        // It starts at .3 of the height while the trunk reaches .43, so the trunk, painted later,
        // covers the joint. An angle of -90 points straight up.
        Grow(new(width / 2, foot - height * .3f), -90, height * .14f, width * .092f);
        foreach (var (from, to, thick) in boughs)
        {
            using var way = Way($"M{from.X} {from.Y} L{to.X} {to.Y}");
            Tube(canvas, way, thick, Bark);
        }
        Trunk(canvas, width / 2, foot, height * .43f, width * .105f, isBare: true);
        if (!snowy) return;
        // Snow lies only on boughs that are thick enough, which are the first four generations,
        // and that lean more than about 19 degrees from upright. The first bough points straight
        // up and stays bare.
        foreach (var (from, to, thick) in boughs.Where(b => b.Thick > width * .02f && Math.Abs(b.To.X - b.From.X) > Math.Abs(b.To.Y - b.From.Y) * .35f))
        {
            // Lifted by .4 and .55 wide, the snow spans from .125 to .675 of the thickness above
            // the middle, so it covers the upper rim and leaves the underside dark.
            using var snow = Line(Snow.At(.95f), thick * .55f);
            canvas.DrawLine(from.X, from.Y - thick * .4f, to.X, to.Y - thick * .4f, snow);
        }
        using var drift = Ink(Snow.At(.85f));
        Oval(canvas, width / 2, foot, width * .62f, height * .05f, drift);

        // Adds one bough and then those that grow from its end, each .66 as thick. From .092 of
        // the width the sixth generation falls to about .0115, below the limit of .016, so it is
        // added but grows no further.
        void Grow(SKPoint from, float angle, float length, float thick)
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            SKPoint to = new(from.X + cos * length, from.Y + sin * length);
            boughs.Add((from, to, thick));
            if (thick < width * .016f) return;
            // The side boughs always pass this test; the middle one needs a thickness above .08 of
            // the width, which only the first bough has. That makes 1, 3, 6, 12, 24 and 48 boughs,
            // 94 in all. The clamp keeps each at least 8 degrees above level, so none hangs down.
            foreach (var aside in new[] { Between(-46, -28), Between(-8, 8), Between(28, 46) })
                if (Math.Abs(aside) > 12 || thick > width * .08f) Grow(to, Math.Clamp(angle + aside, -172, -8), length * Between(.78f, .96f), thick * .66f);
        }
    }

    /// <summary>The wind comes from the left, and takes leaves along.</summary>
    public void WindyTree(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        // The canvas applies these to a point in reverse: first the scaling about (.36 of the
        // width, height), then the skew, then this shift. The skew alone would push the foot far
        // to the left, and the shift takes that back. At 400 by 400 the trunk's foot comes to x
        // 133 and the line above it leans right to about 234 at the top.
        canvas.Translate(height * .26f * .97f - width * .06f, 0);
        canvas.Skew(-.26f, 0);
        canvas.Scale(.8f, .97f, width * .36f, height);
        Tree(canvas, width * .82f, height, Leaf);
        canvas.Restore();
        // From here on the canvas is upright again, so the streaks of air and the flying leaves
        // are placed in plain shares of the picture.
        foreach (var (x, y, length) in new[] { (.02f, .2f, .2f), (0, .34f, .26f), (.04f, .5f, .2f) })
        {
            using var way = Way($"M{width * x} {height * y} Q{width * (x + length * .5f)} {height * (y - .04f)} {width * (x + length)} {height * y}");
            using var air = Line(SKColor.Parse("#9CCBF0"), width * .016f);
            canvas.DrawPath(way, air);
        }
        foreach (var (x, y) in new[] { (.93f, .5f), (.84f, .62f), (.97f, .68f), (.74f, .7f) })
        {
            using var leaf = Ink(Leaf.At(Between(.4f, .8f)));
            Oval(canvas, width * x, height * y, width * .05f, width * .026f, leaf, Between(-50, 30));
        }
    }

    /// <summary>A part of a crown: what grows needs several.</summary>
    public void Crown(SKCanvas canvas, float width, float height) => Cover(canvas, Cloud(width / 2, height / 2, width * .94f, height * .94f, 9, height * .24f), Leaf, 2400, width * .062f);

    /// <summary>
    /// Paints boughs, then the stem over their lower ends, then grooves. The stem is 2.5 widths
    /// broad at the foot, one width at .4 of its height and .8 at the top. isBare leaves out the
    /// two boughs, since BareTree brings its own.
    /// </summary>
    void Trunk(SKCanvas canvas, float x, float foot, float height, float width, bool isBare = false)
    {
        foreach (var side in isBare ? [] : new[] { -1, 1 })
        {
            using var bough = Line(Bark.At(side < 0 ? .55f : .25f), width * .55f);
            // Invariant writes a point as the decimal sign whatever the culture; a comma would be
            // read as a separator and spoil the path.
            using var way = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x} {foot - height * .45f} Q{x + side * width} {foot - height * .75f} {x + side * width * 2.6f} {foot - height * 1.02f}"));
            canvas.DrawPath(way, bough);
        }
        using var shape = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x - width * 1.25f} {foot} Q{x - width * .5f} {foot - height * .12f} {x - width * .5f} {foot - height * .4f} L{x - width * .4f} {foot - height} H{x + width * .4f} L{x + width * .5f} {foot - height * .4f} Q{x + width * .5f} {foot - height * .12f} {x + width * 1.25f} {foot} Q{x} {foot + width * .25f} {x - width * 1.25f} {foot} Z"));
        using var wood = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(x - width * .7f, 0), new(x + width * .7f, 0), [Bark.At(.95f), Bark.At(.6f), Bark.At(.15f)], [0, .4f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPath(shape, wood);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // The grooves are strewn .6 of the width to each side, wider than most of the stem, and
        // the clip cuts off what sticks out. Every third is light, the others dark.
        for (var i = 0; i < 34; i++)
        {
            var (at, up, length) = (x + Between(-.6f, .6f) * width, foot - Between(0, 1) * height, Between(.08f, .2f) * height);
            using var groove = Line(Bark.At(i % 3 == 0 ? .9f : .1f).WithAlpha(90), width * .05f);
            canvas.DrawLine(at, up, at + Between(-2, 2), up - length, groove);
        }
        canvas.Restore();
    }

    /// <summary>Boughs hang in skirts, the lowest widest; each shades the one below.</summary>
    public void FirTree(SKCanvas canvas, float width, float height, Ramp needles, bool snowy = false)
    {
        var (x, foot) = (width / 2, height - 14);
        Trunk(canvas, x, foot, height * .3f, width * .1f);
        const int skirts = 8;
        // Skirts run from the lowest to the highest, so each new one covers the upper part of the
        // one below. share goes from 0 to 1 and takes reach from .46 to .13 of the width and depth
        // from .21 to .15 of the height.
        for (var skirt = 0; skirt < skirts; skirt++)
        {
            var share = skirt / (skirts - 1f);
            var (low, reach, deep) = (foot - height * (.11f + share * .69f), width * (.46f - share * .33f), height * (.21f - share * .06f));
            // The dark shape fills the gaps between the single strokes, through which the
            // background would show.
            using (var mass = Ink(needles.At(.04f)))
            using (var shape = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x - reach * .9f} {low} Q{x} {low + deep * .3f} {x + reach * .9f} {low} L{x} {low - deep * 1.2f} Z")))
                canvas.DrawPath(shape, mass);
            // From the hidden upper end of each bough to its tips, in rows that overlap.
            const int rows = 8;
            for (var row = 0; row < rows; row++)
                for (var i = 0; i < 26; i++)
                {
                    // Each row takes its own eighth of the way down and leaves a tenth of it
                    // empty, so later rows lie over earlier ones like tiles.
                    var (aside, down) = (Between(-1, 1), (row + Between(0, .9f)) / rows);
                    var spread = reach * (.2f + .8f * down);
                    // The last term is greatest at aside 0, so the lower edge of the skirt bulges
                    // in the middle.
                    var (px, py) = (x + aside * spread, low - deep * 1.05f * (1 - down) + (1 - aside * aside) * deep * .2f);
                    var light = Light(aside * .9f, -.2f, .5f) * .75f + down * .5f - .26f + Between(-.1f, .1f);
                    var length = width * Between(.055f, .09f) * (1.1f - share * .35f);
                    // Snow takes rows 5 and 7 and the lower part of row 4; row 6 stays green
                    // because it divides by three, which lets needles show between. The choice
                    // draws no random number, so with the same draws a snowy fir has the same
                    // boughs as a green one.
                    using var bough = Line(snowy && down > .55f && row % 3 != 0 ? Snow.At(light + .25f) : needles.At(light), length * .3f);
                    canvas.DrawLine(px, py, px + aside * length * .8f, py + length * (.8f - Math.Abs(aside) * .35f), bough);
                }
        }
        using var tip = Line(snowy ? Snow.At(.9f) : needles.At(.6f), width * .03f);
        canvas.DrawLine(x, height * .075f, x, height * .02f + 8, tip);
    }

    /// <summary>A bent trunk with rings, and fronds whose leaves hang.</summary>
    public void PalmTree(SKCanvas canvas, float width, float height)
    {
        var (x, foot, top) = (width * .39f, height - 14, height * .32f);
        const int rings = 26;
        // Rings are stacked upwards and overlap, which leaves no gap in the bent trunk. At a
        // height of 500 they lie about 12.5 apart and are 18 tall.
        for (var i = 0; i <= rings; i++)
        {
            var share = i / (float)rings;
            var (at, y, wide) = (x + MathF.Sin(share * 1.7f) * width * .12f, foot + (top - foot) * share, width * (.1f - share * .035f));
            using var ring = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(at - wide / 2, 0), new(at + wide / 2, 0), [Bark.At(.98f), Bark.At(.65f), Bark.At(.2f)], [0, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRoundRect(at - wide / 2, y - height * .03f, wide, height * .036f, 9, 9, ring);
        }
        // This repeats the bend of the trunk at share 1, about .51 of the width. The two formulas
        // have to change together, or the fronds leave the trunk.
        var head = x + MathF.Sin(1.7f) * width * .12f;
        foreach (var (angle, length) in new[] { (-178f, .4f), (-2f, .42f), (-160f, .47f), (-20f, .48f), (-112f, .36f), (-68f, .38f), (-140f, .47f), (-40f, .48f), (-92f, .33f) })
            Frond(canvas, head, top, angle + Between(-5, 5), width * length * .98f);
        foreach (var (aside, down) in new[] { (-.045f, .02f), (.04f, .03f), (0, .05f) })
        {
            using var nut = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(head + aside * width - 6, top + down * width - 6), width * .05f, [Bark.At(.85f), Bark.At(.2f)], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(head + aside * width, top + down * width, width * .038f, nut);
        }
    }

    /// <summary>A rib with long leaves that hang from both its sides.</summary>
    void Frond(SKCanvas canvas, float x, float y, float angle, float length)
    {
        // Level fronds droop most: at angle 0 the end hangs .56 of the length below the start,
        // while the knee stays .16 above it. At -90 the end is still .48 above, but under the
        // knee, so the frond bends over.
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var end = (X: x + cos * length, Y: y + sin * length * .62f + length * (.14f + Math.Abs(cos) * .42f));
        var knee = (X: x + cos * length * .6f, Y: y + sin * length * .85f - length * .16f);
        const int leaves = 24;
        foreach (var side in new[] { -1, 1 })
            for (var i = 1; i <= leaves; i++)
            {
                var t = i / (float)leaves;
                // Point and direction at share t of the curve that the rib follows later, with
                // knee as its control point. The factor 2 of the true derivative is left out,
                // because the direction is brought to length one next.
                var (px, py) = ((1 - t) * (1 - t) * x + 2 * t * (1 - t) * knee.X + t * t * end.X, (1 - t) * (1 - t) * y + 2 * t * (1 - t) * knee.Y + t * t * end.Y);
                var (ax, ay) = ((1 - t) * (knee.X - x) + t * (end.X - knee.X), (1 - t) * (knee.Y - y) + t * (end.Y - knee.Y));
                var along = MathF.Sqrt(ax * ax + ay * ay);
                (ax, ay) = (ax / along, ay / along);
                // Those on the upper side bend over, those on the lower side hang.
                var reach = length * .34f * MathF.Sin(MathF.PI * (.12f + t * .74f)) * Between(.9f, 1.08f);
                // Together with the .1 below, an upper leaf rises by about .24 of its reach and a
                // lower one hangs by .86, before the slope of the rib is added. The lower side is
                // painted second and lies in front.
                var lift = side < 0 ? -.42f : .95f;
                var (tx, ty) = (px + ax * reach * .62f - (cos < 0 ? 1 : -1) * ay * reach * .1f, py + ay * reach * .35f + lift * reach * .8f + reach * .1f);
                var (mx, my) = ((px + tx) / 2 + ax * reach * .14f, (py + ty) / 2 - reach * .1f);
                var wide = length * .026f;
                using var blade = Way($"M{px} {py} Q{mx + wide} {my - wide} {tx} {ty} Q{mx - wide} {my + wide} {px} {py} Z");
                using var ink = Ink(Palm.At((side < 0 ? .8f : .42f) - cos * .12f + Between(-.09f, .09f)));
                canvas.DrawPath(blade, ink);
            }
        using var way = Way($"M{x} {y} Q{knee.X} {knee.Y} {end.X} {end.Y}");
        using var rib = Line(Palm.At(.95f), length * .02f);
        canvas.DrawPath(way, rib);
    }

    /// <summary>A bush, perhaps with berries or blossoms on it.</summary>
    public void Bush(SKCanvas canvas, float width, float height, Ramp leaves, string? dots = null)
    {
        var balls = new List<Ball>();
        for (var i = 0; i < 9; i++)
        {
            // aside goes from -1 to 1. The middle balls are the largest, and the outer ones are
            // pulled in by 1.1 times their radius, so they stay within the width.
            var aside = (i - 4) / 4f;
            var radius = height * (.4f - Math.Abs(aside) * .13f) * Between(.85f, 1.1f);
            balls.Add(new(width / 2 + aside * (width / 2 - radius * 1.1f), height - radius * (i % 2 == 0 ? .8f : 1.25f) - 6, i % 2 * -20, radius));
        }
        canvas.Save();
        canvas.ClipRect(new(0, 0, width, height - 14));
        Cover(canvas, balls, leaves, 2200, height * .1f);
        canvas.Restore();
        Grass(canvas, width * .06f, width * .94f, height - 6, height * .16f, leaves);
        if (dots is null) return;
        foreach (var ball in balls)
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
                var far = ball.Radius * Between(.1f, .85f);
                // The limit of height - 24 keeps blossoms on low balls from sinking into the
                // ground.
                Blossom5(canvas, ball.X + cos * far, Math.Min(height - 24, ball.Y + sin * far), height * .05f, SKColor.Parse(dots));
            }
    }

    /// <summary>Blades that hide where something meets the ground.</summary>
    void Grass(SKCanvas canvas, float from, float to, float y, float height, Ramp color)
    {
        // The step is a share of the blade height, so height must be above zero for the loop to
        // end.
        for (var x = from; x < to; x += height * Between(.1f, .3f))
        {
            using var blade = Line(color.At(Between(.25f, .75f)), height * .09f);
            canvas.DrawLine(x, y, x + Between(-.3f, .3f) * height, y - height * Between(.5f, 1.1f), blade);
        }
    }

    /// <summary>Five petals around a yellow middle.</summary>
    public void Blossom5(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // Five petals repeat every 72 degrees, so a larger turn would give nothing new. Petals 1
        // and 2 then fall between 72 and 216 degrees, mostly to the lower left, and are tinted
        // violet as the shaded side.
        var turn = Between(0, 72);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos((turn + i * 72) * MathF.PI / 180);
            using var petal = Ink(Ramp.Mix(color, i is 1 or 2 ? SKColor.Parse("#8A5AB0") : SKColors.White, .16f));
            canvas.DrawCircle(x + cos * size * .55f, y + sin * size * .5f, size * .5f, petal);
        }
        using var middle = Ink(SKColor.Parse("#FFC93C"));
        canvas.DrawCircle(x, y, size * .34f, middle);
    }

    /// <summary>Flowers of one kind on stems with leaves, thick as in a border.</summary>
    public void Flowers(SKCanvas canvas, float width, float height, params string[] colors)
    {
        for (var i = 0; i < 46; i++)
        {
            using var blade = Line(Leaf.At(Between(.05f, .8f)), Between(5, 9));
            var x = Between(.08f, .92f) * width;
            using var way = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x} {height - 8} Q{x + Between(-6, 6)} {height * .7f} {x + Between(-30, 30)} {height * Between(.42f, .7f)}"));
            canvas.DrawPath(way, blade);
        }
        for (var i = 0; i < 13; i++)
        {
            // The remainders of these multiples spread the flowers evenly where chance would make
            // clumps, and the places are the same for every seed. Flower 1 stands at .594 of the
            // width and .537 of the height, flower 2 at .289 and .415.
            var (x, y) = (width * (.1f + .8f * (i * .618f % 1)), height * (.16f + .5f * (i * .7549f % 1)));
            using var stem = Line(Leaf.At(.35f), 6);
            canvas.DrawLine(x, y, x + Between(-12, 12), height - 10, stem);
            // The colours take turns by remainder, so at least one must be passed: with none, %
            // divides by zero and throws.
            Blossom5(canvas, x, y, height * Between(.085f, .12f), SKColor.Parse(colors[i % colors.Length]));
        }
    }
}
