using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Engine;

// The pieces that were painted when the app was built: trees with their leaves, lawns with their blades. src/Drawings/Scenery paints them.
sealed partial class Painter
{
    /// <summary>
    /// A piece that stands with the middle of its foot at a point, as wide as that. In snow its winter picture comes, and in the dark its lights, if there are any.
    /// What is white in it takes a colour.
    /// </summary>
    void Piece(string name, float x, float y, float width, bool turned = false, float height = 0, Color? color = null)
    {
        Show(File(Snows ? name + " snow" : name) ?? File(name), x, y, width, turned, height, color ?? Color.White);
        if (IsNight || IsEvening || Rains) Shining(() => Show(File(name + " lights"), x, y, width, turned, height, Color.White));
    }

    void Show(string? file, float x, float y, float width, bool turned, float height, Color color)
    {
        // What lies beside the picture needn't be unpacked.
        if (file is null || canvas.QuickReject(new SKRect(x - width / 2, y, x + width / 2, y + World.Height * 2))) return;
        if (pieces.Get(file, width * canvas.TotalMatrix.ScaleX) is not { } image) return;
        var stands = height == 0;
        if (stands) height = width * image.Height / image.Width;
        Upright(x, y, () =>
        {
            if (turned) canvas.Scale(-1, 1);
            if (stands && isOutside && !Rains && light != Color.White && (IsNight || IsEvening))
            {
                // The moon stands on the left, the setting sun on the right. Feet are in the shade.
                canvas.Save();
                canvas.ClipRect(new(-width, -height * 2, width, height * -.3f));
                using var rim = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(IsNight ? new Color(190, 208, 255, 130) : new Color(255, 232, 170, 190), SKBlendMode.SrcIn) };
                canvas.DrawImage(image, SKRect.Create(-width / 2 + (IsNight == turned ? 2.5f : -2.5f), -height - 2.5f, width, height), Picture.Smooth, rim);
                canvas.Restore();
            }
            using var paint = new SKPaint();
            if (Lit(color) is var tint && tint != Color.White) paint.ColorFilter = SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
            canvas.DrawImage(image, SKRect.Create(-width / 2, -height, width, height), Picture.Smooth, paint);
        });
    }

    static SKSizeI SizeOf(string name) => Pieces.SizeOf(File(name)!);

    // Each processor that paints a strip asks for every piece.
    static readonly ConcurrentDictionary<string, string?> files = new();

    static string? File(string name) => files.GetOrAdd(name, n => Assets.Module($".drawings/scenery/{n}.webp") is var file && System.IO.File.Exists(file) ? file : null);

    /// <summary>A plant on the ground, with its shade on the side that the sun doesn't reach.</summary>
    void Plant(string name, float x, float y, float width, bool turned = false)
    {
        Oval(x + width * .12f, y - width * .05f, width * .86f, width * .13f, "#1B3D5A38", "#1B3D5A38");
        Piece(name, x, y, width, turned);
    }
}

/// <summary>The pieces of one picture, unpacked once for all who paint it. Which ones, it learns from a first painter, who gets none and paints nothing.</summary>
sealed class Pieces
{
    /// <summary>Most places have the sky, the lawn or the trees of the one before. So many of their pixels stay unpacked.</summary>
    const long Room = 32 << 20;

    static readonly ConcurrentDictionary<string, SKSizeI> sizes = new();

    // The one that was used last stands at the end.
    static readonly List<Unpacked> kept = [];

    readonly ConcurrentDictionary<(string File, int Halvings), SKImage?> all = new();

    public static SKSizeI SizeOf(string file) => sizes.GetOrAdd(file, _ =>
    {
        using var packed = SKCodec.Create(file);
        return packed.Info.Size;
    });

    /// <param name="width">In so many pixels it is shown. The picture has up to twice as many.</param>
    public SKImage? Get(string file, float width = float.MaxValue)
    {
        var halvings = 0;
        for (var pixels = SizeOf(file).Width; pixels >= 2 * width && pixels > 32; pixels /= 2) halvings++;
        return all.GetOrAdd((file, halvings), _ => null);
    }

    // The largest ones first: else all would wait for one in the end.
    public void Unpack() => World.Together(all.Keys.OrderByDescending(piece => new FileInfo(piece.File).Length), piece => all[piece] = Known(piece.File, piece.Halvings));

    public static void Forget()
    {
        lock (kept) kept.Clear();
    }

    static SKImage Known(string file, int halvings)
    {
        Unpacked? piece;
        lock (kept)
        {
            piece = kept.Find(k => k.File == file && k.Halvings == halvings);
            if (piece is null) piece = new(file, halvings);
            else kept.Remove(piece);
            kept.Add(piece);
            // Another thread may be painting with one, so none is disposed of.
            while (kept.Sum(k => k.Size) > Room) kept.RemoveAt(0);
        }
        return piece.Image.Value;
    }

    sealed record Unpacked(string File, int Halvings)
    {
        public Lazy<SKImage> Image { get; } = new(() => Read(File, Halvings));
        public long Size { get; } = 4L * SizeOf(File).Width * SizeOf(File).Height >> 2 * Halvings;
    }

    static SKImage Read(string file, int halvings)
    {
        using var packed = SKCodec.Create(file);
        var size = packed.GetScaledDimensions(1f / (1 << halvings));
        using var pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        packed.GetPixels(pixels.Info, pixels.GetPixels());
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }
}
