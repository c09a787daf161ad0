namespace Kestova.Camps;

/// <summary>Mud on somebody, as large as the picture of who is muddy. A sponge rubs over it and leaves foam in its place.</summary>
public sealed class Dirt : Picture
{
    const int Rows = 5;

    /// <summary>Where in that picture it lies, and how far it reaches, as shares of it. y counts up from the middle.</summary>
    public Vector2 At, Spread;

    /// <summary>When somebody begins to wash it; never, unless it is said.</summary>
    public float Begins = float.PositiveInfinity;

    public float Seconds = 1.3f;

    public Node? Sponge;

    double since;
    float rubbed;

    public bool IsClean => rubbed >= 1;

    protected override void OnShown() => (since, rubbed) = (World.Time, 0);

    /// <summary>Somebody washes it now.</summary>
    public void Wash() => Begins = (float)(World.Time - since);

    protected override void OnFrame()
    {
        var now = Math.Clamp(((float)(World.Time - since) - Begins) / Seconds, 0, 2.2f);
        if (now == rubbed) return;
        rubbed = now;
        if (Sponge is not null && rubbed < 1) Sponge.Position = Node.Position + Rubbing(rubbed) * Node.Size;
        World.Touch();
    }

    // To and fro, from the top down.
    Vector2 Rubbing(float share) => At + Spread * new Vector2(MathF.Sin(share * Rows * MathF.PI + MathF.PI / 2) * .5f, .5f - share);

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (rubbed == 0)
        {
            base.Draw(canvas, box, opacity);
            return;
        }
        SKPoint Place(float share)
        {
            var at = Rubbing(share);
            return new(box.MidX + at.X * box.Width, box.MidY - at.Y * box.Height);
        }
        if (rubbed < 1)
        {
            canvas.SaveLayer();
            base.Draw(canvas, box, opacity);
            using var wet = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = Spread.Y * box.Height * .45f,
                StrokeCap = SKStrokeCap.Round,
                StrokeJoin = SKStrokeJoin.Round,
                BlendMode = SKBlendMode.DstOut,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6),
            };
            using var way = new SKPathBuilder();
            way.MoveTo(Place(0));
            for (var share = .02f; share < rubbed; share += .02f) way.LineTo(Place(share));
            using var path = way.Detach();
            canvas.DrawPath(path, wet);
            canvas.Restore();
        }
        // The foam stays a little longer.
        using var foam = new SKPaint { IsAntialias = true };
        for (var share = 0f; share < Math.Min(rubbed, 1); share += .045f)
        {
            var age = rubbed - share;
            var size = Spread.Y * box.Height * (.09f + .07f * MathF.Abs(MathF.Sin(share * 40))) * Math.Clamp(1.8f - age * 1.5f, 0, 1);
            if (size < 1) continue;
            var at = Place(share);
            foam.Color = new(255, 255, 255, 225);
            canvas.DrawCircle(at, size, foam);
            foam.Color = new(150, 205, 255, 90);
            canvas.DrawCircle(at.X + size * .2f, at.Y + size * .25f, size * .7f, foam);
            foam.Color = SKColors.White;
            canvas.DrawCircle(at.X - size * .2f, at.Y - size * .25f, size * .35f, foam);
        }
    }
}
