using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A whole landscape or room behind everything else on its node.</summary>
public class Backdrop : Visual
{
    const long Room = 32 << 20;

    /// <summary>How far a calm place is blurred, as a part of its height.</summary>
    const float Softness = .006f;

    /// <summary>The same for what is far away in any place.</summary>
    const float Distance = .0035f;

    // The one that was used last stands at the end.
    static readonly List<Copy> kept = [];

    SKSizeI last;

    public Backdrop() => Touchable = false;

    public Backdrop(Place place, Mood mood = Mood.Day) : this() => (Place, Mood) = (place, mood);

    public Place Place { get; set => Look(ref field, value); }

    /// <summary>The hour and the weather, as <c>Mood.Night | Mood.Snow</c>. Rooms show them in their windows.</summary>
    public Mood Mood { get; set => Look(ref field, value); }

    /// <summary>What it leaves out, as <c>Furnishing.Bed | Furnishing.Shelf</c>.</summary>
    public Furnishing Without { get; set => Look(ref field, value); }

    /// <summary>Lies far behind what stands before it, soft and without furniture, so that a child sees which things count.</summary>
    public bool IsCalm { get; set => Look(ref field, value); }

    Sight Seen => new(Place, Mood, IsCalm ? Furnishing.All : Without, IsCalm);

    /// <summary>Where feet stand in a place, counted up from the stage's middle. So far it is the same everywhere, and friends can go from one place to the next.</summary>
    public static float GroundOf(Place place) => -345;

    /// <summary>The node on which everything stands that is seen before it.</summary>
    internal Node Stage => Node.Children.Count > 0 || Node.Parent is null ? Node : Node.Parent;

    /// <summary>Can anything stand there, and not only float or hang? Points count from the stage's middle.</summary>
    internal bool HasGround(Vector2 at) => at.Y > -World.Height / 2 && at.Y < 10 + Place switch
    {
        Place.Paper => float.NaN,
        Place.River => -284,
        Place.OpenSea => -325,
        Place.Beach or Place.Sea => Dune(at.X, 1300, -450, 250),
        Place.Island => Dune(at.X, 850, -415, 225),
        _ => -200,
    };

    // The height of a flat hill at x.
    static float Dune(float x, float wide, float middle, float high) => middle + high * MathF.Sqrt(Math.Max(0, 1 - x * x / wide / wide));

    internal override bool IsSolid => true;

    // Painting a place takes longer than all that moves before it. So a copy in the screen's own pixels is shown.
    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        var here = canvas.TotalMatrix;
        var seen = here.MapRect(box);
        seen.Inflate(-.01f, -.01f);
        // On its way it stays as large as it is at rest.
        var area = SKRectI.Create((int)MathF.Floor(seen.Left), (int)MathF.Floor(seen.Top), (int)MathF.Ceiling(seen.Width), (int)MathF.Ceiling(seen.Height));
        if (area.Width <= 0 || area.Height <= 0) return;
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, opacity))) };
        lock (kept)
        {
            var copy = Find(area.Size, box.Size);
            if (copy.Pixels == area.Size && here is { ScaleX: > 0, ScaleY: > 0, SkewX: 0, SkewY: 0 })
            {
                canvas.Save();
                canvas.SetMatrix(SKMatrix.CreateTranslation(area.Left, area.Top));
                canvas.DrawImage(copy.Image, 0, 0, SKSamplingOptions.Default, paint);
                canvas.Restore();
            }
            else canvas.DrawImage(copy.Image, box, Picture.Smooth, paint);
        }
    }

    Copy Find(SKSizeI pixels, SKSize box)
    {
        var isGrowing = last != default && last != pixels;
        last = pixels;
        var copy = kept.FindLast(c => c.Sight == Seen && c.Pixels == pixels);
        if (copy is null && isGrowing && (copy = kept.FindLast(c => c.Sight == Seen)) is not null)
        {
            // While it grows or turns, the copy does so, too. It gets its own one when it has come to rest.
            World.Touch();
            return copy;
        }
        copy ??= Paint(pixels, box);
        kept.Remove(copy);
        kept.Add(copy);
        while (kept.Count > 2 && kept.Sum(c => c.Image.Info.BytesSize64) > Room) Forget(kept[0]);
        return copy;
    }

    static void Forget(Copy copy)
    {
        copy.Image.Dispose();
        kept.Remove(copy);
    }

    /// <summary>Keeps the places on the stage, and the one that was seen last: it often comes again.</summary>
    internal static void ForgetOthers()
    {
        var shown = World.Current.Root.AllBelow<Backdrop>(hidden: false).Select(b => b.Seen).ToHashSet();
        lock (kept)
            foreach (var copy in kept.SkipLast(1).Where(c => !shown.Contains(c.Sight)).ToArray()) Forget(copy);
    }

    Copy Paint(SKSizeI pixels, SKSize box)
    {
        using var picture = Blank(pixels);
        // What is soft needs few pixels.
        using var small = Blank(new(pixels.Width / 4 + 1, pixels.Height / 4 + 1));
        if (IsCalm)
        {
            Paint(small, box);
            using var soft = Soft(small, pixels, Softness);
            Strips.Paint(picture, canvas => Cover(canvas, soft, pixels.Height));
        }
        else
        {
            Paint(picture, box);
            if (Place != Place.Paper) SoftenWhatIsFar(picture, small);
        }
        picture.SetImmutable();
        return new(Seen, pixels, SKImage.FromBitmap(picture));
    }

    static SKBitmap Blank(SKSizeI pixels) => new(new SKImageInfo(pixels.Width, pixels.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));

    // As the eye sees it while it looks at somebody near: the farther, the softer. The ground at their feet is sharp.
    static void SoftenWhatIsFar(SKBitmap picture, SKBitmap small)
    {
        using var half = Blank(new(picture.Width / 2 + 1, picture.Height / 2 + 1));
        Halve(picture, half);
        Halve(half, small);
        var (far, near) = (picture.Height * .55f, picture.Height * .8f);
        using var soft = Soft(small, picture.Info.Size, Distance);
        using var fading = SKShader.CreateLinearGradient(new(0, far), new(0, near), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        using var softer = SKShader.CreateCompose(soft, fading, SKBlendMode.DstIn);
        Strips.Paint(picture, canvas => Cover(canvas, softer, near));
    }

    static void Halve(SKBitmap from, SKBitmap to)
    {
        using var pixels = from.PeekPixels();
        using var image = SKImage.FromPixels(pixels);
        Strips.Paint(to, canvas => canvas.DrawImage(image, SKRect.Create(to.Width, to.Height), Picture.Smooth));
    }

    static void Cover(SKCanvas canvas, SKShader shader, float height)
    {
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, canvas.DeviceClipBounds.Width, height, paint);
    }

    static SKShader Soft(SKBitmap small, SKSizeI pixels, float softness)
    {
        var blur = small.Height * softness;
        using var surface = SKSurface.Create(small.Info);
        using var paint = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp) };
        using var sharp = SKImage.FromBitmap(small);
        surface.Canvas.DrawImage(sharp, 0, 0, SKSamplingOptions.Default, paint);
        using var soft = surface.Snapshot();
        return soft.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScale((float)pixels.Width / small.Width, (float)pixels.Height / small.Height));
    }

    void Paint(SKBitmap picture, SKSize box)
    {
        // The whole box is covered, whatever its shape; and y points up, as everywhere on the stage.
        var scale = Math.Max(box.Width / World.Width, box.Height / World.Height);
        using var pieces = new Pieces();
        using var nowhere = new SKNoDrawCanvas(picture.Width, picture.Height);
        Paint(nowhere);
        pieces.Unpack();
        // Puddles mirror what stands above them.
        if (Mood.HasFlag(Mood.Rain)) Strips.Paint(picture, Paint, 1);
        else Strips.Paint(picture, Paint);

        void Paint(SKCanvas canvas)
        {
            canvas.Translate(picture.Width / 2f, picture.Height / 2f);
            canvas.Scale(scale * picture.Width / box.Width, -scale * picture.Height / box.Height);
            new Painter(canvas, pieces, Mood, Seen.Without).Paint(Place);
        }
    }

    readonly record struct Sight(Place Place, Mood Mood, Furnishing Without, bool IsCalm);

    sealed record Copy(Sight Sight, SKSizeI Pixels, SKImage Image);
}
