/*
 * Paints the layers between foreground and sky: meadows, mountains, woods and a wheat field.
 * Countryside stacks three Ridges with their SmallTrees, Mountains and Mountain build on Peak, and
 * Mountain and Wood borrow bushes and firs from Plants. Far things are painted first and near ones
 * over them. Mountains and Wood lay mist just where something is painted already, so they need a
 * transparent layer of their own, or the sky would be tinted too. Chance is shared within an
 * object, so the order of calls affects the shapes.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>What lies between the ground in front and the sky: ridges, the farthest palest.</summary>
sealed class Lands(int seed) : Brush(seed)
{
    /// <summary>Rolling meadows with fields, hedges and little trees. Their foot is the picture's lower edge.</summary>
    public void Countryside(SKCanvas canvas, float width, float height, bool snowy = false)
    {
        Ridge(canvas, width, height, .3f, .13f, 1.2f, snowy ? new("#A9BEE0", "#C3D5EF", "#DDE9F8", "#F3F9FF") : new("#84BFC4", "#A0D3C4", "#C3E8CB", "#E4F5D8"), 24);
        Ridge(canvas, width, height, .5f, .15f, 2.6f, snowy ? new("#93AAD6", "#B7CCEC", "#D9E6F8", "#F8FBFF") : new("#5FA88A", "#7FC588", "#A5DB8C", "#D2F0A8"), 38);
        Ridge(canvas, width, height, .74f, .12f, 4.4f, snowy ? new("#7F99CC", "#A9C1E8", "#D3E2F7", "#FFFFFF") : new("#449A66", "#62B762", "#8CD26C", "#C2EB8C"), 58);
    }

    void Ridge(SKCanvas canvas, float width, float height, float low, float swing, float phase, Ramp colors, float tree)
    {
        // The y of the crest at x; smaller is higher. Two waves add up to .88 of swing at most,
        // and the last term lifts both sides by a quarter of it. With .3 and .13 the crest stays
        // between about .15 and .41 of the height.
        float Top(float x) => height * (low + swing * (MathF.Sin(x / width * 6.1f + phase) * .6f + MathF.Sin(x / width * 11 + phase * 2.3f) * .28f + Math.Abs(x / width - .5f) * -.5f));
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, height);
        for (var x = 0f; x <= width; x += 12) builder.LineTo(x, Top(x));
        builder.LineTo(width, height);
        builder.Close();
        using var land = builder.Detach();
        using (var fill = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, height * (low - swing)), new(0, height), [colors.At(.95f), colors.At(.6f), colors.At(.4f)], [0, .4f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawPath(land, fill);
        // The clip keeps fields and grass on the land. It ends before the trees, which may rise
        // above the crest.
        canvas.Save();
        canvas.ClipPath(land, antialias: true);
        // Fields lie on the slopes, each ploughed or mown in its own direction.
        for (var i = 0; i < 7; i++)
        {
            var (x, wide) = ((i + Between(.1f, .9f)) / 7 * width, Between(.07f, .13f) * width);
            var (y, deep) = (Top(x) + height * Between(.07f, .16f), height * Between(.05f, .08f));
            // Fields 1 and 4 turn half yellow in summer. The snowy ramps end in a blue of 255, not
            // below 230, so there the share is 0 and no ripe field lies in the snow.
            var color = i % 3 == 1 ? Ramp.Mix(colors.At(.9f), SKColor.Parse("#FFE08A"), colors.At(1).Blue < 230 ? .5f : 0) : colors.At(i % 2 == 0 ? .92f : .5f);
            using var field = Ink(color.WithAlpha(150), 1.5f);
            Oval(canvas, x, y, wide, deep, field, Between(-5, 5));
        }
        for (var i = 0; i < 2600; i++)
        {
            var x = Between(0, width);
            // The power 1.3 draws the grass up towards the crest: half of the tufts lie within
            // about .18 of the height below it.
            var y = Top(x) + MathF.Pow(chance.NextSingle(), 1.3f) * height * .45f;
            using var tuft = Line(colors.At(Between(.15f, 1)).WithAlpha(90), tree * .045f);
            canvas.DrawLine(x, y, x + Between(-3, 3), y - tree * .16f, tuft);
        }
        canvas.Restore();
        // Little trees stand in groups, mostly aside.
        for (var i = 0; i < 17; i++)
        {
            // Groups of three stand left and right in turn and leave the middle of the view open,
            // but for the three single trees set below.
            var x = width * (i % 2 == 0 ? Between(-.01f, .36f) : Between(.62f, 1.01f));
            for (var k = 0; k < 3; k++) SmallTree(canvas, x + k * tree * Between(.7f, 1.1f), Top(x) + tree * Between(.1f, 1.1f), tree * Between(.7f, 1.25f), colors);
        }
        foreach (var share in new[] { .42f, .47f, .55f }) SmallTree(canvas, width * share, Top(width * share) + tree * .5f, tree * .75f, colors);
    }

    void SmallTree(SKCanvas canvas, float x, float foot, float size, Ramp colors)
    {
        // Foot is the y of the ground. Shadow, trunk and crown follow in this order, so the crown,
        // centred .68 of size above the ground, hides the top of the trunk.
        using (var shade = Ink(colors.At(0).WithAlpha(90), size * .06f)) Oval(canvas, x + size * .14f, foot, size * .9f, size * .18f, shade);
        using (var trunk = Line(Ramp.Mix(colors.At(0), SKColor.Parse("#7A5040"), .55f), size * .1f)) canvas.DrawLine(x, foot, x, foot - size * .4f, trunk);
        var crown = Cloud(x, foot - size * .68f, size * 1.05f, size, 5, size * .22f);
        Cover(canvas, crown, colors, 130, size * .13f);
    }

    /// <summary>Mountains with snow on their heads; one side lies in the sun.</summary>
    public void Mountains(SKCanvas canvas, float width, float height, params (float X, float Height, float Haze)[] peaks)
    {
        // Peaks are painted in the order given, so the caller has to name the farthest first.
        foreach (var (x, high, haze) in peaks) Peak(canvas, width * x, height, height * high, height * high * 1.25f, haze);
        // SrcATop colours what is there and leaves empty pixels empty. The mist starts at half the
        // height and grows to alpha 200 at the foot.
        using var mist = new SKPaint { BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateLinearGradient(new(0, height * .5f), new(0, height), [SKColor.Parse("#00E4F3FF"), SKColor.Parse("#C8E4F3FF")], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, width, height, mist);
    }

    /// <summary>One alone, over a green foot with firs.</summary>
    /// <param name="snow">How far down it reaches.</param>
    /// <param name="flat">Its top is cut off, as a crater is.</param>
    public void Mountain(SKCanvas canvas, float width, float height, float snow, bool flat = false)
    {
        var foot = height * .93f;
        canvas.Save();
        // The crater's peak would reach up to .01 of the height. The clip cuts it at .14, where it
        // is roughly 12 % of the width across.
        if (flat) canvas.ClipRect(new(0, height * .14f, width, height));
        if (!flat) Peak(canvas, width * .74f, foot, height * .5f, width * .3f, .12f, snow * .8f);
        Peak(canvas, width * (flat ? .5f : .43f), foot, height * (flat ? .92f : .8f), width * (flat ? .5f : .46f), 0, snow);
        canvas.Restore();
        canvas.Save();
        canvas.Translate(0, height * .8f);
        new Plants(4).Bush(canvas, width, height * .2f, Plants.Leaf);
        canvas.Restore();
        foreach (var (x, size) in new[] { (.1f, .2f), (.2f, .27f), (.83f, .26f), (.92f, .19f), (.7f, .18f) })
        {
            canvas.Save();
            canvas.Translate(width * x - height * size * .32f, height * (.97f - size));
            // Each fir gets a Plants with the same number 3, whatever the seed of this object,
            // whereas Wood takes a new number for each tree. The shift sets the firs' feet at .97
            // of the height.
            new Plants(3).FirTree(canvas, height * size * .64f, height * size, Plants.Fir);
            canvas.Restore();
        }
    }

    void Peak(SKCanvas canvas, float x, float foot, float height, float half, float haze, float snow = .36f)
    {
        var (rock, air) = (new Ramp("#5B5F9C", "#7A80B8", "#A3A9D4", "#CFC9DE", "#F2E2D8"), SKColor.Parse("#CFE6F8"));
        var phase = Between(0, 6);
        // Half the breadth at a share down from the summit: .43 of half at the middle and the full
        // half at the foot, so the slopes flatten out below, with a small ripple.
        float Half(float down) => half * (down * .82f + .18f * MathF.Pow(down, 3)) + MathF.Sin(down * 23 + phase) * half * .012f;
        using var builder = new SKPathBuilder();
        builder.MoveTo(x, foot - height);
        for (var down = 0f; down <= 1; down += .02f) builder.LineTo(x + Half(down) + MathF.Sin(down * 41 + phase) * half * .014f, foot - height * (1 - down));
        for (var down = 1f; down >= 0; down -= .02f) builder.LineTo(x - Half(down) + MathF.Sin(down * 37 - phase) * half * .014f, foot - height * (1 - down));
        builder.Close();
        using var shape = builder.Detach();
        using (var mass = Ink(Ramp.Mix(rock.At(.4f), air, haze))) canvas.DrawPath(shape, mass);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        for (var i = 0; i < 9000; i++)
        {
            // The root puts a quarter of the strokes in the upper half, which is about its share
            // of a triangle's area, so the cover is even. Strokes beyond the slope are trimmed by
            // the clip.
            var (down, aside) = (MathF.Sqrt((i + 1) / 9000f), Between(-1.05f, 1.05f));
            // A wavering line near the middle parts sun from shade: left of it strokes start at
            // .72, right of it at .26. Gullies and chance move the tone by up to .23.
            var edge = .1f * MathF.Sin(down * 9 + phase) + .07f * MathF.Sin(down * 21 + phase * 2);
            var gully = MathF.Sin(aside * 11 + phase + MathF.Sin(down * 7) * 1.3f);
            var light = (aside < edge ? .72f : .26f) + gully * .13f + Between(-.1f, .1f) + (aside < edge ? -.12f * Math.Abs(aside - edge) : 0);
            // Gullies bend the snow line: with snow at .36 it wanders between .21 and .51 of the
            // way down.
            var isSnow = down < snow + .1f * gully + .05f * MathF.Sin(aside * 29 + phase);
            using var stroke = Line(Ramp.Mix(isSnow ? Plants.Snow.At(light + .18f) : rock.At(light), air, haze), height * .02f);
            var (px, py) = (x + aside * Half(down), foot - height * (1 - down));
            canvas.DrawLine(px, py, px + aside * half * .03f, py + height * .035f, stroke);
        }
        canvas.Restore();
    }

    /// <summary>Rows of firs, one behind the other in the mist.</summary>
    public void Wood(SKCanvas canvas, float width, float height, bool snowy = false)
    {
        var air = SKColor.Parse(snowy ? "#DCE9F9" : "#CBEAD9");
        foreach (var (far, low) in new[] { (.62f, .1f), (.4f, .05f), (.16f, 0f) })
        {
            // Mixes five tones of the fir with air and builds a new ramp from them as text, since
            // a colour writes itself as a hex string. The farthest row is 62 % air.
            var needles = new Ramp([.. new[] { 0, .25f, .5f, .75f, 1 }.Select(l => $"{Ramp.Mix(Plants.Fir.At(l), air, far)}")]);
            for (var x = -30f; x < width + 30; x += Between(52, 92) * (1.25f - far))
            {
                var (aside, size) = (Math.Abs(x / width - .5f) * 2, height * (.62f - far * .2f) * Between(.8f, 1.1f));
                // Trees grow towards the sides, from .72 of their size in the middle to 1.34 at
                // the edges, which opens a view.
                size *= .72f + aside * aside * .62f;
                canvas.Save();
                canvas.Translate(x - size * .3f, height * (1 - low) - size);
                new Plants(chance.Next()).FirTree(canvas, size * .6f, size, needles, snowy);
                canvas.Restore();
            }
            // Each veil also falls on the rows behind, so the farthest gets three. The alphas are
            // 161, 104 and 41; far has to stay below about .98, or the value no longer fits a
            // byte.
            using var mist = new SKPaint { BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateLinearGradient(new(0, height * .45f), new(0, height), [air.WithAlpha(0), air.WithAlpha((byte)(far * 260))], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, width, height, mist);
        }
    }

    /// <summary>A field of ripe wheat with a few poppies.</summary>
    public void Wheat(SKCanvas canvas, float width, float height)
    {
        var ears = new Ramp("#B07A2E", "#D79C3A", "#F2C453", "#FFE08A", "#FFF3C4");
        for (var row = 0; row < 26; row++)
            for (var x = -10f; x < width + 10; x += Between(5, 13))
            {
                var (near, y) = (row / 25f, height * (.2f + .8f * row / 25f));
                // The field is round, as the hill is on which it grows.
                if (Math.Abs(x / width - .5f) * 2 > MathF.Sqrt(.35f + .65f * near) - Between(0, .04f)) continue;
                var size = height * (.1f + near * .16f);
                using var stalk = Line(ears.At(.1f + near * .15f + Between(0, .2f)), 2 + near * 1.5f);
                var lean = Between(-.25f, .4f) * size;
                canvas.DrawLine(x, y, x + lean, y - size, stalk);
                using var ear = Ink(ears.At(.45f + Between(0, .5f) + MathF.Sin(x * .01f) * .1f));
                Oval(canvas, x + lean, y - size, 5 + near * 5, 11 + near * 12, ear, lean);
                // About one stalk in ninety also gets a poppy, set above its root and not moved by
                // the lean.
                if (chance.Next(90) == 0) new Plants(row).Blossom5(canvas, x, y - size, 6 + near * 6, SKColor.Parse("#F2554E"));
            }
    }
}
