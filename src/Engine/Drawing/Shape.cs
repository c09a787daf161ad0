using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A rounded box, a pill or an oval, with a gradient, a border and a soft lower edge.</summary>
public class Shape : Visual
{
    public float Radius { get; set => Look(ref field, value); }
    public bool Oval { get; set => Look(ref field, value); }

    /// <summary>The colour at the lower end, where it is to run from one colour into another.</summary>
    public Color? Bottom { get; set => Look(ref field, value); }

    public float Border { get; set => Look(ref field, value); }
    public Color BorderColor { get; set => Look(ref field, value); } = Color.Green;

    /// <summary>How thick it looks: a darker edge below, into which a pressed button sinks.</summary>
    public float Lip { get; set => Look(ref field, value); }

    public Color? LipColor { get; set => Look(ref field, value); }

    /// <summary>How far its shadow reaches below it.</summary>
    public float Shadow { get; set => Look(ref field, value); }

    /// <summary>Lit up a little, as under the mouse.</summary>
    internal bool Glow { get; set => Look(ref field, value); }

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (Shadow > 0)
        {
            paint.Color = new Color(30, 60, 100, 40).Fade(opacity);
            Paint(canvas, Moved(box, Shadow), paint);
        }
        if (Lip > 0)
        {
            paint.Color = (LipColor ?? Color.Darker()).Fade(opacity);
            Paint(canvas, box, paint);
            box.Bottom -= Lip;
            box = Moved(box, Lip * Node.Sink);
        }
        // The shader counts as far as the paint is opaque.
        paint.Color = SKColors.White;
        if (Bottom is { } bottom)
            paint.Shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), [Color.Fade(opacity), bottom.Fade(opacity)], SKShaderTileMode.Clamp);
        else paint.Color = Color.Fade(opacity);
        Paint(canvas, box, paint);
        paint.Shader = null;
        if (Glow)
        {
            paint.Color = Color.White.Fade(.15f * opacity);
            Paint(canvas, box, paint);
        }
        if (Border <= 0) return;
        paint.Color = BorderColor.Fade(opacity);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = Border;
        box.Inflate(-Border / 2, -Border / 2);
        Paint(canvas, box, paint, Border / 2);
    }

    static SKRect Moved(SKRect box, float down)
    {
        box.Offset(0, down);
        return box;
    }

    void Paint(SKCanvas canvas, SKRect box, SKPaint paint, float inside = 0)
    {
        if (Oval) canvas.DrawOval(box, paint);
        else if (Radius <= 0) canvas.DrawRect(box, paint);
        else
        {
            var radius = Math.Min(Math.Max(Radius - inside, 0), Math.Min(box.Width, box.Height) / 2);
            canvas.DrawRoundRect(box, radius, radius, paint);
        }
    }
}
