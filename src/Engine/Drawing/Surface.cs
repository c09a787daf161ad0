using SkiaSharp;

namespace Kestova.Engine;

/// <summary>What the shape on its node is made of. Each look is painted once, and everything of that size shows the same copy.</summary>
public sealed class Surface : Component
{
    const long Room = 16 << 20;

    /// <summary>Whole walls are as they were: their copies would push out all others.</summary>
    const float Largest = 700_000;

    /// <summary>Copies for a few sizes of the screen serve all that lies between them.</summary>
    static readonly float[] scales = [.5f, .75f, 1, 1.5f, 2, 3];

    // The one that was used last stands at the end.
    static readonly OrderedDictionary<Look, Copy> kept = [];

    public Material Material { get; set => Look(ref field, value); }

    /// <summary>A picture is on it, which lies on a card wherever it is.</summary>
    public bool HasPicture { get; set => Look(ref field, value); }

    /// <summary>Neighbours with other numbers have other trimmings. Planks below 0 have none.</summary>
    public int Kind;

    Look? last;

    /// <summary>False when its shape has to paint itself: while it grows or changes its colour, and where nothing of its material would be seen.</summary>
    internal bool Draw(SKCanvas canvas, SKRect box, Color top, Color foot, float radius, float opacity)
    {
        if (top.A == 0 && foot.A == 0) return true;
        if (Material is Material.Clay or Material.Earth && (top.A < 255 || foot.A < 255 || Math.Min(box.Width, box.Height) < 12 || box.Width * box.Height > Largest)) return false;
        return Draw(canvas, box, opacity, new(HasPicture ? Material.Card : Material, Kind, top, foot, radius, MathF.Ceiling(box.Width / 4) * 4, MathF.Ceiling(box.Height / 4) * 4, Scale(canvas)));
    }

    /// <summary>The same for any form, whose path is drawn in so many times its size.</summary>
    internal bool Draw(SKCanvas canvas, Form form, SKRect box, float times, float opacity)
    {
        var foot = form.Bottom ?? form.Color;
        if (form.Color.A < 255 || foot.A < 255 || Math.Min(box.Width, box.Height) < 12 || box.Width * box.Height > Largest) return false;
        return Draw(canvas, box, opacity, new(Material is Material.Earth ? Material.Earth : Material.Clay, 0, form.Color, foot, form.Edge, box.Width, box.Height, Scale(canvas), form.Path, times));
    }

    static float Scale(SKCanvas canvas)
    {
        var by = canvas.TotalMatrix;
        var seen = Math.Max(new Vector2(by.ScaleX, by.SkewY).Length(), new Vector2(by.SkewX, by.ScaleY).Length());
        return Array.Find(scales, s => s >= seen * .97f) is > 0 and var enough ? enough : scales[^1];
    }

    bool Draw(SKCanvas canvas, SKRect box, float opacity, Look look)
    {
        if (look.Material is Material.Clay or Material.Earth && last != look)
        {
            var isChanging = last is not null;
            last = look;
            if (isChanging)
            {
                World.Touch();
                return false;
            }
        }
        using var ink = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, opacity))) };
        box.Inflate(Materials.Margin, Materials.Margin);
        while (true)
        {
            Copy copy;
            lock (kept) copy = Find(look);
            // Many looks are painted at once, each by one processor. Meanwhile others may push one out, and it is painted again.
            var image = copy.Image;
            lock (kept)
            {
                if (kept.GetValueOrDefault(look) != copy) continue;
                canvas.DrawImage(image, box, Picture.Smooth, ink);
                return true;
            }
        }
    }

    static Copy Find(Look look)
    {
        if (!kept.Remove(look, out var copy)) copy = new(look);
        copy.Seen = World.Drawn;
        kept.Add(look, copy);
        while (kept.GetAt(0).Value.Seen < World.StillShown && kept.Values.Sum(c => c.Size) > Room) ForgetOldest();
        return copy;
    }

    static void ForgetOldest()
    {
        kept.GetAt(0).Value.Dispose();
        kept.RemoveAt(0);
    }

    /// <param name="since">What was drawn since then stays.</param>
    internal static void Forget(long since = long.MaxValue)
    {
        lock (kept)
            while (kept.Count > 0 && kept.GetAt(0).Value.Seen < since) ForgetOldest();
    }

    static SKImage Paint(Look look)
    {
        const float more = Materials.Margin;
        using var surface = SKSurface.Create(look.Pixels);
        surface.Canvas.Scale(look.Scale);
        if (look.Form is not null)
        {
            using var form = Form.Outline(look.Form, look.Radius);
            var bounds = form.TightBounds;
            surface.Canvas.Translate(more, more);
            surface.Canvas.Scale(look.Times);
            surface.Canvas.Translate(-bounds.Left, -bounds.Top);
            Clay.Fill(surface.Canvas, form, look.Top, look.Foot, isWood: look.Material is Material.Earth ? false : null);
        }
        else Materials.Paint(surface.Canvas, SKRect.Create(more, more, look.Width, look.Height), look.Material, look.Top, look.Foot, look.Radius, look.Kind);
        return surface.Snapshot();
    }

    readonly record struct Look(Material Material, int Kind, Color Top, Color Foot, float Radius, float Width, float Height, float Scale, string? Form = null, float Times = 1)
    {
        public SKImageInfo Pixels => new((int)((Width + 2 * Materials.Margin) * Scale), (int)((Height + 2 * Materials.Margin) * Scale));
    }

    sealed class Copy(Look look) : IDisposable
    {
        readonly Lazy<SKImage> image = new(() => Paint(look));

        public SKImage Image => image.Value;
        public long Size { get; } = look.Pixels.BytesSize64;
        public long Seen { get; set; }

        public void Dispose()
        {
            if (image.IsValueCreated) image.Value.Dispose();
        }
    }
}
