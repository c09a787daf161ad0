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

    /// <summary>What grows, ripples or lies on it.</summary>
    public Terrain Terrain { get; set => Look(ref field, value); }

    // One colour is laid on more quickly than a copy of it.
    internal override bool CanRest => Terrain != Terrain.None || Node.Get<Surface>() is not null;

    internal override bool IsSolid => !Oval && Radius <= 0 && Color.A == 255 && (Bottom ?? Color).A == 255;

    /// <summary>Lit up a little, as under the mouse; what is clear stays so.</summary>
    internal bool Glow { get; set => Look(ref field, value); }

    internal override bool Stamp(SKCanvas canvas, SKRect box, SKPaint ink, float opacity)
    {
        bool Hides(Color color) => color.A * opacity >= 128;
        if (Hides(Color) && Hides(Bottom ?? Color)) Paint(canvas, box, ink);
        else if (Border > 0 && Hides(BorderColor)) return false;
        return true;
    }

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (Node.Get<Surface>()?.Draw(canvas, box, Color, Bottom ?? Color, Radius, opacity) != true) box = Solid(canvas, box, paint, opacity);
        if (Terrain != Terrain.None)
        {
            (paint.Color, paint.Shader) = (Color.White.Fade(opacity * Color.A / 255), Terrains.Tile(Terrain));
            Paint(canvas, box, paint);
            paint.Shader = null;
        }
        if (Glow)
        {
            paint.Color = Color.White.Fade(.15f * opacity * Color.A / 255);
            Paint(canvas, box, paint);
        }
        if (Border <= 0) return;
        paint.Color = BorderColor.Fade(opacity);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = Border;
        box.Inflate(-Border / 2, -Border / 2);
        Paint(canvas, box, paint, Border / 2);
    }

    // Its face, which a lower edge leaves less room.
    SKRect Solid(SKCanvas canvas, SKRect box, SKPaint paint, float opacity)
    {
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
        Fill(canvas, box, paint, opacity);
        return box;
    }

    void Fill(SKCanvas canvas, SKRect box, SKPaint paint, float opacity)
    {
        var top = Color.Fade(opacity);
        paint.Color = top;
        if (Bottom?.Fade(opacity) is not { } bottom) Paint(canvas, box, paint);
        else if (Radius <= 0 && !Oval) Stripes(canvas, box, paint, top, bottom);
        else
        {
            using var edge = new SKRoundRect(box, Math.Min(Radius, Math.Min(box.Width, box.Height) / 2));
            if (Oval) edge.SetOval(box);
            canvas.Save();
            canvas.ClipRoundRect(edge, antialias: true);
            Stripes(canvas, box, paint, top, bottom, beyond: 3);
            canvas.Restore();
        }
    }

    // Whole skies get one stripe for each colour that a screen can show between two, which is many times quicker than reckoning every point.
    /// <param name="beyond">So far its outer colours reach further, where an edge is cut softly.</param>
    internal static void Stripes(SKCanvas canvas, SKRect box, SKPaint paint, Color top, Color bottom, float beyond = 0)
    {
        int[] ways = [top.R - bottom.R, top.G - bottom.G, top.B - bottom.B, top.A - bottom.A];
        var count = Math.Max(1, ways.Max(Math.Abs));
        float Edge(int i) => box.Top + box.Height * i / count;
        paint.IsAntialias = false;
        for (var i = 0; i < count; i++)
        {
            paint.Color = top.Mix(bottom, (i + .5f) / count);
            canvas.DrawRect(new SKRect(box.Left - beyond, i == 0 ? box.Top - beyond : Edge(i), box.Right + beyond, i == count - 1 ? box.Bottom + beyond : Edge(i + 1)), paint);
        }
        paint.IsAntialias = true;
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
