using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// Pictures as the screen needs them: halved as long as they have twice the pixels that show, and without their clear margins.
/// That looks smooth, and draws far quicker than the large ones.
/// </summary>
static class Smaller
{
    const long Room = 48 << 20;
    static readonly SKSamplingOptions halving = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    // Every thread that draws asks for each of its pictures.
    static readonly ConcurrentDictionary<(SKImage, int, Tint), Entry> made = new();
    static long taken, most = Room;

    /// <param name="Part">Where it lies in the whole picture, as fractions.</param>
    /// <param name="HasHardEdges">Most pictures fade out before their border, and need no smoothing there, which would double the time of drawing them.</param>
    internal readonly record struct Copy(SKImage Image, SKRect Part, bool HasHardEdges)
    {
        public SKRect In(SKRect place) => new(
            place.Left + place.Width * Part.Left, place.Top + place.Height * Part.Top,
            place.Left + place.Width * Part.Right, place.Top + place.Height * Part.Bottom);
    }

    public static Copy Of(SKImage image, float pixels) => Of(image, pixels, Tint.None);

    public static Copy Of(SKImage image, float pixels, Tint tint)
    {
        var halvings = 0;
        for (var (width, height) = (image.Width, image.Height); width >= 2 * pixels && Math.Min(width, height) > 16; width /= 2, height /= 2) halvings++;
        if (halvings == 0 && !image.IsLazyGenerated && tint == Tint.None) return new(image, new(0, 0, 1, 1), true);
        if (!made.TryGetValue((image, halvings, tint), out var entry))
            entry = made.GetOrAdd((image, halvings, tint), new Entry(() => Keep(tint != Tint.None ? Dyed(Of(image, pixels), tint) : Larger(image, halvings) ?? Halve(image, halvings))));
        entry.Seen = World.Drawn;
        return entry.Value;
    }

    // Many threads draw, and the same picture is halved once.
    sealed class Entry(Func<Copy> halve) : Lazy<Copy>(halve)
    {
        public long Seen;
    }

    static Copy Keep(Copy copy)
    {
        if (taken > most)
        {
            Forget(World.StillShown);
            // What is still shown isn't gone through again for each new one.
            most = Math.Max(Room, taken + Room / 8);
        }
        Interlocked.Add(ref taken, copy.Image.Info.BytesSize64);
        return copy;
    }

    /// <param name="since">What was drawn since then stays.</param>
    public static void Forget(long since = long.MaxValue)
    {
        // Another thread may be drawing one, so none is disposed of.
        foreach (var (key, entry) in made)
            if (entry.IsValueCreated && entry.Seen < since && made.TryRemove(key, out _)) Interlocked.Add(ref taken, -entry.Value.Image.Info.BytesSize64);
    }

    // To halve one that is there already takes a tenth of the time that unpacking does.
    static Copy? Larger(SKImage image, int halvings)
    {
        for (var times = 1; times <= halvings; times++)
        {
            if (!made.TryGetValue((image, halvings - times, Tint.None), out var entry) || entry is not { IsValueCreated: true, Value: var large }) continue;
            using var bitmap = new SKBitmap(new SKImageInfo(Math.Max(1, large.Image.Width >> times), Math.Max(1, large.Image.Height >> times)));
            Shrink(large.Image, bitmap);
            bitmap.SetImmutable();
            return large with { Image = SKImage.FromBitmap(bitmap) };
        }
        return null;
    }

    static Copy Halve(SKImage image, int times)
    {
        var (width, height) = (image.Width >> times, image.Height >> times);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height));
        if (!Unpack(image, bitmap)) Shrink(image, bitmap);
        using var pixels = bitmap.PeekPixels();
        var (ink, isHard) = Ink(pixels.GetPixelSpan<uint>(), width, height);
        using var part = pixels.ExtractSubset(ink);
        return new(SKImage.FromPixelCopy(part), new((float)ink.Left / width, (float)ink.Top / height, (float)ink.Right / width, (float)ink.Bottom / height), isHard);
    }

    static Copy Dyed(Copy plain, Tint tint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(plain.Image.Width, plain.Image.Height));
        using var paint = new SKPaint { ColorFilter = tint.Filter };
        surface.Canvas.DrawImage(plain.Image, 0, 0, SKSamplingOptions.Default, paint);
        return plain with { Image = surface.Snapshot() };
    }

    // Right into the pixels that are needed, which takes half the time.
    static bool Unpack(SKImage image, SKBitmap bitmap)
    {
        using var data = image.EncodedData;
        using var packed = data is null ? null : SKCodec.Create(data);
        return packed?.EncodedFormat is SKEncodedImageFormat.Webp or SKEncodedImageFormat.Jpeg && packed.GetPixels(bitmap.Info, bitmap.GetPixels()) == SKCodecResult.Success;
    }

    static void Shrink(SKImage image, SKBitmap bitmap)
    {
        // Unpacked for this moment only: the drawing library would keep it in full size.
        using var unpacked = image.IsLazyGenerated ? image.ToRasterImage(ensurePixelData: true) : null;
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.DrawImage(unpacked ?? image, SKRect.Create(bitmap.Width, bitmap.Height), halving);
    }

    // The box around all that isn't clear, one point wider, and whether something solid reaches the border.
    static (SKRectI Box, bool IsHard) Ink(ReadOnlySpan<uint> pixels, int width, int height)
    {
        var (left, top, right, bottom, isHard) = (width, height, 0, 0, false);
        for (var y = 0; y < height; y++)
        {
            var row = pixels.Slice(y * width, width);
            if (row.IndexOfAnyExcept(0u) is >= 0 and var first)
                (left, top, right, bottom) = (Math.Min(left, first), Math.Min(top, y), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1), y + 1);
            isHard |= IsSolid(row[0]) || IsSolid(row[^1]) || y == 0 && HasSolid(row) || y == height - 1 && HasSolid(row);
        }
        return left >= right ? (new(0, 0, width, height), false)
            : (new(Math.Max(0, left - 1), Math.Max(0, top - 1), Math.Min(width, right + 1), Math.Min(height, bottom + 1)), isHard);

        static bool IsSolid(uint pixel) => pixel >> 24 > 40;

        static bool HasSolid(ReadOnlySpan<uint> row)
        {
            foreach (var pixel in row)
                if (IsSolid(pixel)) return true;
            return false;
        }
    }
}

/// <summary>What colours a whole picture.</summary>
/// <param name="IsBlank">Pale and without colours.</param>
readonly record struct Tint(Color Color, bool IsBlank)
{
    public static readonly Tint None = new(Color.White, false);

    // Each colour becomes its brightness, and that comes close to white.
    static readonly SKColorFilter blank = SKColorFilter.CreateColorMatrix([.. Enumerable.Repeat(new[] { .07f, .19f, .02f, 0, .72f }, 3).SelectMany(row => row), 0, 0, 0, 1, 0]);

    public SKColorFilter? Filter => IsBlank ? blank : this == None ? null : SKColorFilter.CreateBlendMode(Color, SKBlendMode.Modulate);
}
