using SkiaSharp;

namespace Kestova.Engine;

public enum FillFrom { Left, Bottom, Clockwise }

/// <summary>A picture, tinted, kept in shape, and perhaps shown only in part.</summary>
public class Picture : Visual
{
    Tint? last;

    public Picture() { }

    public Picture(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set => Look(ref field, value); }

    /// <summary>Keeps the picture's own proportions inside the box.</summary>
    public bool KeepAspect { get; set => Look(ref field, value); } = true;

    /// <summary>Its foot, and not its clear margin, is on the lower edge of the box, as on a shelf.</summary>
    public bool Stands { get; set => Look(ref field, value); }

    /// <summary>Pale and without colours, as in a book to paint in.</summary>
    public bool IsBlank { get; set => Look(ref field, value); }

    /// <summary>How much of it is there, 0 to 1.</summary>
    public float Filled { get; set => Look(ref field, value); } = 1;

    public FillFrom FillFrom { get; set => Look(ref field, value); }

    /// <summary>Draws it just now, as long as it has all its own colours: an animal in its stride. The box is that of the picture.</summary>
    [NotStored] public Action<SKCanvas, SKRect>? Acts { get; set => Look(ref field, value); }

    /// <summary>Touches go through where it is less opaque than this.</summary>
    public float TouchAlpha { get; set; }

    protected internal override bool IsAlive => Acts is not null && Color == Color.White;

    // Others may move what they show.
    internal override bool CanRest => Acts is null && GetType() == typeof(Picture);

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (Sprite?.Image is not { } image || Filled <= 0) return;
        var place = Place(box, image);
        if (Acts is not null && Filled == 1 && !IsBlank && Color == Color.White && opacity > .99f)
        {
            Acts(canvas, place);
            return;
        }
        var tint = new Tint(IsAlive ? Color.White : InLight, IsBlank);
        // While its colour changes it is dyed in every frame, which takes ten times as long.
        var isChanging = last is not null && last != tint;
        last = tint;
        var small = Smaller.Of(image, place.Width * Enlarged(canvas.TotalMatrix), isChanging ? Tint.None : tint);
        using var paint = new SKPaint { IsAntialias = small.HasHardEdges, Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, opacity) * Color.A / 255)) };
        if (isChanging) paint.ColorFilter = tint.Filter;
        if (Filled < 1)
        {
            canvas.Save();
            Cut(canvas, place);
        }
        canvas.DrawImage(small.Image, small.In(place), Smooth, paint);
        if (Filled < 1) canvas.Restore();
    }

    internal override bool Stamp(SKCanvas canvas, SKRect box, SKPaint ink, float opacity)
    {
        if (Filled < 1 || Acts is not null) return false;
        if (Color.A * opacity >= 128 && Sprite?.Image is { } image) Silhouette.Of(image).Fill(canvas, Place(box, image), ink);
        return true;
    }

    /// <summary>Its shape, whatever it looks like just now.</summary>
    internal void Fill(SKCanvas canvas, SKRect box) => canvas.DrawImage(Sprite!.Image, Place(box, Sprite.Image!), Smooth);

    internal static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    // A card that flips is narrow for a moment, yet as high as before.
    static float Enlarged(SKMatrix by) => Math.Max(new Vector2(by.ScaleX, by.SkewY).Length(), new Vector2(by.SkewX, by.ScaleY).Length());

    void Cut(SKCanvas canvas, SKRect place)
    {
        switch (FillFrom)
        {
            case FillFrom.Left: canvas.ClipRect(place with { Right = place.Left + place.Width * Filled }); break;
            case FillFrom.Bottom: canvas.ClipRect(place with { Top = place.Bottom - place.Height * Filled }); break;
            default:
                using (var pie = new SKPathBuilder())
                {
                    place.Inflate(place.Width, place.Height);
                    pie.MoveTo(place.MidX, place.MidY);
                    pie.ArcTo(place, -90, 360 * Filled, false);
                    pie.Close();
                    using var path = pie.Detach();
                    canvas.ClipPath(path);
                }
                break;
        }
    }

    /// <summary>Where a picture lies in its box.</summary>
    internal SKRect Place(SKRect box, SKImage image)
    {
        if (!KeepAspect) return box;
        var scale = Math.Min(box.Width / image.Width, box.Height / image.Height);
        var (width, height) = (image.Width * scale, image.Height * scale);
        var top = Stands ? box.Bottom - height * Hull.Of(image).Bottom : box.MidY - height / 2;
        return SKRect.Create(box.MidX - width / 2, top, width, height);
    }

    /// <summary>The box around what it shows, without its clear margins.</summary>
    public (Vector2 Corner, Vector2 Extent) Solid
    {
        get
        {
            if (Sprite?.Image is not { } image) return (Node.Corner, Node.Extent);
            var (place, hull) = (Place(World.Box(Node), image), Hull.Of(image));
            var size = new Vector2(place.Width, place.Height);
            return (new(place.Left + hull.First.X * size.X, -place.Top - hull.Last.Y * size.Y), (hull.Last - hull.First) * size);
        }
    }

    protected internal override bool Covers(Vector2 point)
    {
        if (!base.Covers(point)) return false;
        if (TouchAlpha <= 0 || Sprite?.Image is not { } image) return true;
        var corner = Node.Corner;
        var place = Place(SKRect.Create(corner.X, corner.Y, Node.Width, Node.Height), image);
        var x = (int)((point.X - place.Left) / place.Width * image.Width);
        var y = (int)((place.Bottom - point.Y) / place.Height * image.Height);
        return x >= 0 && y >= 0 && x < image.Width && y < image.Height && Sprite.AlphaAt(x, y) >= TouchAlpha;
    }
}
