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
        float Top(float x) => height * (low + swing * (MathF.Sin(x / width * 6.1f + phase) * .6f + MathF.Sin(x / width * 11 + phase * 2.3f) * .28f + Math.Abs(x / width - .5f) * -.5f));
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, height);
        for (var x = 0f; x <= width; x += 12) builder.LineTo(x, Top(x));
        builder.LineTo(width, height);
        builder.Close();
        using var land = builder.Detach();
        using (var fill = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, height * (low - swing)), new(0, height), [colors.At(.95f), colors.At(.6f), colors.At(.4f)], [0, .4f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawPath(land, fill);
        canvas.Save();
        canvas.ClipPath(land, antialias: true);
        // Fields lie on the slopes, each ploughed or mown in its own direction.
        for (var i = 0; i < 7; i++)
        {
            var (x, wide) = ((i + Between(.1f, .9f)) / 7 * width, Between(.07f, .13f) * width);
            var (y, deep) = (Top(x) + height * Between(.07f, .16f), height * Between(.05f, .08f));
            var color = i % 3 == 1 ? Ramp.Mix(colors.At(.9f), SKColor.Parse("#FFE08A"), colors.At(1).Blue < 230 ? .5f : 0) : colors.At(i % 2 == 0 ? .92f : .5f);
            using var field = Ink(color.WithAlpha(150), 1.5f);
            Oval(canvas, x, y, wide, deep, field, Between(-5, 5));
        }
        for (var i = 0; i < 2600; i++)
        {
            var x = Between(0, width);
            var y = Top(x) + MathF.Pow(chance.NextSingle(), 1.3f) * height * .45f;
            using var tuft = Line(colors.At(Between(.15f, 1)).WithAlpha(90), tree * .045f);
            canvas.DrawLine(x, y, x + Between(-3, 3), y - tree * .16f, tuft);
        }
        canvas.Restore();
        // Little trees stand in groups, mostly aside.
        for (var i = 0; i < 17; i++)
        {
            var x = width * (i % 2 == 0 ? Between(-.01f, .36f) : Between(.62f, 1.01f));
            for (var k = 0; k < 3; k++) SmallTree(canvas, x + k * tree * Between(.7f, 1.1f), Top(x) + tree * Between(.1f, 1.1f), tree * Between(.7f, 1.25f), colors);
        }
        foreach (var share in new[] { .42f, .47f, .55f }) SmallTree(canvas, width * share, Top(width * share) + tree * .5f, tree * .75f, colors);
    }

    void SmallTree(SKCanvas canvas, float x, float foot, float size, Ramp colors)
    {
        using (var shade = Ink(colors.At(0).WithAlpha(90), size * .06f)) Oval(canvas, x + size * .14f, foot, size * .9f, size * .18f, shade);
        using (var trunk = Line(Ramp.Mix(colors.At(0), SKColor.Parse("#7A5040"), .55f), size * .1f)) canvas.DrawLine(x, foot, x, foot - size * .4f, trunk);
        var crown = Cloud(x, foot - size * .68f, size * 1.05f, size, 5, size * .22f);
        Cover(canvas, crown, colors, 130, size * .13f);
    }
}
