using SkiaSharp;

namespace Kestova.App;

/// <summary>Reads pictures of cameras and phones, however large: only about as many of their pixels are unpacked as are wanted.</summary>
public static class Photo
{
    /// <summary>So many are unpacked at once, which takes 128 MB.</summary>
    const int MostPixels = 32_000_000;

    /// <summary>More than any camera makes. A tiny file may claim a million times as many, and would take as long.</summary>
    const long LargestPicture = 400_000_000;

    /// <summary>A copy with no side longer than that; a square one keeps the middle. Null when the file holds no picture.</summary>
    public static Sprite? Read(string path, int longest, bool square)
    {
        using var codec = SKCodec.Create(path);
        if (codec is null || (long)codec.Info.Width * codec.Info.Height > LargestPicture) return null;
        var side = square ? Math.Min(codec.Info.Width, codec.Info.Height) : Math.Max(codec.Info.Width, codec.Info.Height);
        // It looks smooth when it has twice the pixels, and is halved then.
        var share = Math.Min(1, 2f * longest / side);
        using var picture = Unpack(codec, share) ?? Shrink(codec, share);
        return picture is null ? null : new Sprite(Upright(picture, codec.EncodedOrigin)).Copy(longest, square);
    }

    // Files of most kinds can be unpacked smaller than they are.
    static SKBitmap? Unpack(SKCodec codec, float share)
    {
        var size = codec.GetScaledDimensions(share);
        if ((long)size.Width * size.Height > MostPixels) return null;
        var picture = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        return codec.GetPixels(picture.Info, picture.GetPixels()) is SKCodecResult.Success or SKCodecResult.IncompleteInput ? picture : null;
    }

    // Others come strip by strip.
    static SKBitmap? Shrink(SKCodec codec, float share)
    {
        var whole = new SKImageInfo(codec.Info.Width, codec.Info.Height);
        var picture = new SKBitmap(new SKImageInfo((int)(whole.Width * share), (int)(whole.Height * share)));
        using var canvas = new SKCanvas(picture);
        canvas.Scale((float)picture.Width / whole.Width, (float)picture.Height / whole.Height);
        for (int top = 0, lines = Math.Max(1, MostPixels / whole.Width); top < whole.Height; top += lines)
        {
            using var strip = new SKBitmap(whole.WithSize(whole.Width, Math.Min(lines, whole.Height - top)));
            if (codec.StartIncrementalDecode(whole, strip.GetPixels(), strip.RowBytes, new(new SKRectI(0, top, whole.Width, top + strip.Height))) != SKCodecResult.Success) return null;
            codec.IncrementalDecode();
            strip.SetImmutable();
            using var image = SKImage.FromBitmap(strip);
            canvas.DrawImage(image, 0, top, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return picture;
    }

    // Cameras write down how they were held.
    static SKImage Upright(SKBitmap picture, SKEncodedOrigin held)
    {
        picture.SetImmutable();
        if (held == SKEncodedOrigin.TopLeft) return SKImage.FromBitmap(picture);
        var (wide, high) = (picture.Width, picture.Height);
        var turn = held switch
        {
            SKEncodedOrigin.TopRight => new SKMatrix(-1, 0, wide, 0, 1, 0, 0, 0, 1),
            SKEncodedOrigin.BottomRight => new(-1, 0, wide, 0, -1, high, 0, 0, 1),
            SKEncodedOrigin.BottomLeft => new(1, 0, 0, 0, -1, high, 0, 0, 1),
            SKEncodedOrigin.LeftTop => new(0, 1, 0, 1, 0, 0, 0, 0, 1),
            SKEncodedOrigin.RightTop => new(0, -1, high, 1, 0, 0, 0, 0, 1),
            SKEncodedOrigin.RightBottom => new(0, -1, high, -1, 0, wide, 0, 0, 1),
            _ => new(0, 1, 0, -1, 0, wide, 0, 0, 1),
        };
        var seen = turn.MapRect(SKRect.Create(wide, high));
        using var surface = SKSurface.Create(new SKImageInfo((int)seen.Width, (int)seen.Height));
        surface.Canvas.SetMatrix(turn);
        surface.Canvas.DrawBitmap(picture, 0, 0, SKSamplingOptions.Default);
        return surface.Snapshot();
    }
}
