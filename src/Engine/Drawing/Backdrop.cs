using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A whole landscape or room behind everything else on its node.</summary>
public class Backdrop : Visual
{
    const long Room = 8 << 20;

    /// <summary>How far a calm place is blurred, as a part of its height.</summary>
    const float Softness = .006f;

    /// <summary>The same for what is far away in any place.</summary>
    const float Distance = .0035f;

    // The one that was used last stands at the end.
    static readonly List<Copy> kept = [];

    /// <summary>So long it has had the same size when it has come to rest. Whatever comes nearer slowly keeps it for a picture or two.</summary>
    const double AtRest = .15;

    /// <summary>Nobody saw it grow that wasn't drawn for so long.</summary>
    const double Unseen = .5;

    /// <summary>Enlarged by more, a copy looks dim, and even what still grows gets a new one.</summary>
    const float MostEnlarged = 1.7f;

    SKSizeI last;
    double drawn, changed = double.NegativeInfinity;

    public Backdrop() => Touchable = false;

    public Backdrop(Place place, Mood mood = Mood.Day) : this() => (Place, Mood) = (place, mood);

    /// <summary>The place by day.</summary>
    public static implicit operator Backdrop(Place place) => new(place);

    public Place Place { get; set => Look(ref field, value); }

    /// <summary>The hour and the weather, as <c>Mood.Night | Mood.Snow</c>. Rooms show them in their windows.</summary>
    public Mood Mood { get; set => Look(ref field, value); }

    internal Color Light => Engine.Light.In(Place, Place switch { Place.Night => Mood | Mood.Night, Place.Snow => Mood | Mood.Snow, _ => Mood });

    /// <summary>What it leaves out, as <c>Furnishing.Bed | Furnishing.Shelf</c>.</summary>
    public Furnishing Without { get; set => Look(ref field, value); }

    /// <summary>Lies far behind what stands before it, soft and without furniture, so that a child sees which things count.</summary>
    public bool IsCalm { get; set => Look(ref field, value); }

    /// <summary>What a shop has on its shelves, as emoji; food and toys if nothing is said.</summary>
    public string Goods { get; set => Look(ref field, value); } = "";

    Sight Seen => new(Place, Mood, IsCalm ? Furnishing.All : Without, IsCalm, World.Current.Town, Goods);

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
        var extent = here.MapRect(box);
        extent.Inflate(-.01f, -.01f);
        // On its way it stays as large as it is at rest.
        var area = SKRectI.Create((int)MathF.Floor(extent.Left), (int)MathF.Floor(extent.Top), (int)MathF.Ceiling(extent.Width), (int)MathF.Ceiling(extent.Height));
        var isUpright = here is { ScaleX: > 0, ScaleY: > 0, SkewX: 0, SkewY: 0 };
        var seen = SKRectI.Intersect(area, isUpright ? canvas.DeviceClipBounds : area);
        if (seen.Width <= 0 || seen.Height <= 0) return;
        seen.Offset(-area.Left, -area.Top);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, opacity))) };
        while (true)
        {
            Copy copy;
            lock (kept) copy = Find(area.Size, seen, box.Size);
            // Several places are painted at once. Meanwhile others may push one out, and it is painted again.
            var image = copy.Image;
            lock (kept)
            {
                if (!kept.Contains(copy)) continue;
                if (copy.Pixels == area.Size && isUpright)
                {
                    canvas.Save();
                    canvas.SetMatrix(SKMatrix.CreateTranslation(area.Left + copy.Part.Left, area.Top + copy.Part.Top));
                    canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
                    canvas.Restore();
                }
                else canvas.DrawImage(image, copy.PartOf(box), Picture.Smooth, paint);
                return;
            }
        }
    }

    Copy Find(SKSizeI pixels, SKRectI seen, SKSize box)
    {
        var now = World.Current.Time;
        if (last != default && last != pixels) changed = now < drawn + Unseen ? now : double.NegativeInfinity;
        (last, drawn) = (pixels, now);
        var isGrowing = now < changed + AtRest;
        var copies = kept.Where(c => c.Sight == Seen);
        var copy = copies.LastOrDefault(c => c.Pixels == pixels && c.Part.Contains(seen));
        if (copy is null && isGrowing && (copy = copies.LastOrDefault(c => c.Shows(seen, pixels))) is not null)
        {
            // While it grows or turns, the copy does so, too. It gets its own one when it has come to rest.
            World.Touch();
        }
        else if (copy is null)
        {
            // What lies beside the window or a mask isn't painted, until more of it comes in: then all of it will.
            var known = copies.FirstOrDefault(c => c.Pixels == pixels);
            var part = known is null && !isGrowing ? Around(seen, pixels) : SKRectI.Create(pixels);
            copy = new(Seen, pixels, part, () => Paint(pixels, part, box));
            if (known is not null) Forget(known);
        }
        kept.Remove(copy);
        kept.Add(copy);
        copy.Seen = World.Drawn;
        while (kept.Count > 2 && kept.Sum(c => c.Size) > Room && kept[0].Seen < World.StillShown) Forget(kept[0]);
        return copy;
    }

    // What is soft takes some of its neighbours' colours.
    static SKRectI Around(SKRectI seen, SKSizeI pixels)
    {
        var more = pixels.Height / 32;
        seen.Inflate(more, more);
        return SKRectI.Intersect(seen, SKRectI.Create(pixels));
    }

    static void Forget(Copy copy)
    {
        kept.Remove(copy);
        copy.Dispose();
    }

    /// <summary>Keeps the places on the stage, and the one that was seen last: it often comes again.</summary>
    internal static void ForgetOthers()
    {
        var shown = World.Current.Root.AllBelow<Backdrop>(hidden: false).Select(b => b.Seen).ToHashSet();
        lock (kept)
            foreach (var copy in kept.SkipLast(1).Where(c => !shown.Contains(c.Sight)).ToArray()) Forget(copy);
    }

    SKImage Paint(SKSizeI pixels, SKRectI part, SKSize box)
    {
        using var picture = Blank(part.Size);
        // What is soft needs few pixels.
        using var small = Blank(new(part.Width / 4 + 1, part.Height / 4 + 1));
        if (IsCalm)
        {
            Paint(small, pixels, part, box);
            using var soft = Soft(small, part.Size, pixels.Height * Softness);
            Strips.Paint(picture, canvas => Cover(canvas, soft, 0, part.Height));
        }
        else
        {
            Paint(picture, pixels, part, box);
            if (Place != Place.Paper) SoftenWhatIsFar(picture, small, pixels.Height, part.Top);
        }
        if (Place != Place.Paper) Frame(picture, pixels, part.Location);
        picture.SetImmutable();
        return SKImage.FromBitmap(picture);
    }

    static SKBitmap Blank(SKSizeI pixels) => new(new SKImageInfo(pixels.Width, pixels.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));

    // As the eye sees it while it looks at somebody near: the farther, the softer. The ground at their feet is sharp.
    static void SoftenWhatIsFar(SKBitmap picture, SKBitmap small, int height, int top)
    {
        var (far, near) = (height * .55f - top, height * .8f - top);
        if (near <= 0) return;
        using var half = Blank(new(picture.Width / 2 + 1, picture.Height / 2 + 1));
        Halve(picture, half);
        Halve(half, small);
        using var soft = Soft(small, picture.Info.Size, height * Distance);
        using var fading = SKShader.CreateLinearGradient(new(0, far), new(0, near), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        using var softer = SKShader.CreateCompose(soft, fading, SKBlendMode.DstIn);
        Strips.Paint(picture, canvas =>
        {
            Cover(canvas, soft, 0, far);
            Cover(canvas, softer, Math.Max(0, far), near);
        });
    }

    // A little shade in the corners leads the eye to whoever stands in the middle.
    static void Frame(SKBitmap picture, SKSizeI pixels, SKPointI part)
    {
        var (wide, high) = (pixels.Width / 2f, pixels.Height / 2f);
        using var shade = SKShader.CreateRadialGradient(new(0, 0), MathF.Sqrt(2), [shadeless, shadeless, corner], [0, .5f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(wide, high, wide - part.X, high - part.Y));
        Strips.Paint(picture, canvas => Cover(canvas, shade, 0, picture.Height));
    }

    static readonly SKColor corner = (Color)"#2B176052", shadeless = (Color)"#2B176000";

    static void Halve(SKBitmap from, SKBitmap to)
    {
        using var pixels = from.PeekPixels();
        using var image = SKImage.FromPixels(pixels);
        Strips.Paint(to, canvas => canvas.DrawImage(image, SKRect.Create(to.Width, to.Height), Picture.Smooth));
    }

    static void Cover(SKCanvas canvas, SKShader shader, float top, float bottom)
    {
        if (bottom <= top) return;
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(new(0, top, canvas.DeviceClipBounds.Right, bottom), paint);
    }

    /// <param name="blur">In pixels of the whole picture.</param>
    static SKShader Soft(SKBitmap small, SKSizeI pixels, float blur)
    {
        blur /= 4;
        using var surface = SKSurface.Create(small.Info);
        using var paint = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp) };
        using var sharp = SKImage.FromBitmap(small);
        surface.Canvas.DrawImage(sharp, 0, 0, SKSamplingOptions.Default, paint);
        using var soft = surface.Snapshot();
        return soft.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScale((float)pixels.Width / small.Width, (float)pixels.Height / small.Height));
    }

    // The picture shows a part of it, in as many pixels as it has room for.
    void Paint(SKBitmap picture, SKSizeI pixels, SKRectI part, SKSize box)
    {
        // The whole box is covered, whatever its shape; and y points up, as everywhere on the stage.
        var scale = Math.Max(box.Width / World.Width, box.Height / World.Height);
        var (pieces, town, without) = (new Pieces(), World.Current.Town, Seen.Without);
        using var nowhere = new SKNoDrawCanvas(picture.Width, picture.Height);
        Paint(nowhere);
        pieces.Unpack();
        // Puddles mirror what stands above them.
        if (Mood.HasFlag(Mood.Rain)) Strips.Paint(picture, Paint, 1);
        else Strips.Paint(picture, Paint);

        void Paint(SKCanvas canvas)
        {
            canvas.Scale((float)picture.Width / part.Width, (float)picture.Height / part.Height);
            canvas.Translate(pixels.Width / 2f - part.Left, pixels.Height / 2f - part.Top);
            canvas.Scale(scale * pixels.Width / box.Width, -scale * pixels.Height / box.Height);
            new Painter(canvas, pieces, Mood, town, without, Goods).Paint(Place);
        }
    }

    readonly record struct Sight(Place Place, Mood Mood, Furnishing Without, bool IsCalm, int Town, string Goods);

    /// <param name="Pixels">What all of it would take.</param>
    /// <param name="Part">What is painted of them.</param>
    sealed class Copy(Sight sight, SKSizeI pixels, SKRectI part, Func<SKImage> paint) : IDisposable
    {
        readonly Lazy<SKImage> image = new(paint);

        public Sight Sight => sight;
        public SKSizeI Pixels => pixels;
        public SKRectI Part => part;
        public SKImage Image => image.Value;
        public long Size => 4L * part.Width * part.Height;
        public long Seen { get; set; }

        public void Dispose()
        {
            if (image.IsValueCreated) image.Value.Dispose();
        }

        /// <summary>Does it show what is seen when it is drawn in another size?</summary>
        public bool Shows(SKRectI seen, SKSizeI inPixels)
        {
            var (wide, high) = ((float)Pixels.Width / inPixels.Width, (float)Pixels.Height / inPixels.Height);
            return 1 < wide * MostEnlarged && Part.Left <= seen.Left * wide + 1 && Part.Right >= seen.Right * wide - 1 && Part.Top <= seen.Top * high + 1 && Part.Bottom >= seen.Bottom * high - 1;
        }

        public SKRect PartOf(SKRect box)
        {
            var (wide, high) = (box.Width / Pixels.Width, box.Height / Pixels.Height);
            return SKRect.Create(box.Left + Part.Left * wide, box.Top + Part.Top * high, Part.Width * wide, Part.Height * high);
        }
    }
}
