namespace Kestova.Camps;

/// <summary>What soft toys are painted with: round pieces with light on their upper left, and arms and legs.</summary>
static class Plush
{
    /// <summary>Width and height are those from its middle to its edge.</summary>
    public static void Ball(SKCanvas canvas, float x, float y, float wide, float high, Color light, Color edge)
    {
        using var shade = SKShader.CreateRadialGradient(new(x - wide * .2f, y - high * .3f), Math.Max(wide, high) * 1.35f, [light, light, edge], [0, .45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shade };
        canvas.DrawOval(x, y, wide, high, paint);
    }

    public static void Limb(SKCanvas canvas, SKPoint from, SKPoint to, float thick, Color light, Color edge)
    {
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = thick, Color = edge };
        canvas.DrawLine(from, to, paint);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, thick * .11f);
        (paint.MaskFilter, paint.StrokeWidth, paint.Color) = (soft, thick * .68f, light);
        canvas.DrawLine(from - new SKPoint(0, thick * .08f), to - new SKPoint(0, thick * .08f), paint);
    }
}
