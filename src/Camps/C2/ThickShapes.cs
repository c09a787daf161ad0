namespace Kestova.Camps;

/// <summary>Shapes as thick as toys: one sees their right and their lower side, too.</summary>
static class ThickShapes
{
    /// <param name="deep">How thick it is, and how round its corners are.</param>
    public static void Solid(SKCanvas canvas, string outline, Color paint, float deep)
    {
        using var corners = SKPathEffect.CreateCorner(deep);
        using var round = new SKPaint { PathEffect = corners };
        using var path = SKPath.ParseSvgPathData(outline);
        using var form = round.GetFillPath(path)!;
        using var side = new SKPaint { IsAntialias = true, Color = paint.Darker(.32f) };
        const int layers = 24;
        for (var i = layers; i > 0; i--)
        {
            canvas.Save();
            canvas.Translate(deep * i / layers, deep * .8f * i / layers);
            canvas.DrawPath(form, side);
            canvas.Restore();
        }
        Clay.Fill(canvas, form, paint.Lighter(.2f), paint.Darker(.04f), isWood: false);
    }
}
