/*
 * Checks that Photo.Read turns a picture upright, shrinks it to a given length and gives null for
 * what it can't or won't read. Corners paints each quarter in another colour, so that CornersOf
 * can tell after decoding how the picture was turned or scaled. File puts the bytes into a
 * temporary file, as Photo.Read takes a path.
 */
using System.Buffers.Binary;
using System.Diagnostics;
using Kestova.App;
using SkiaSharp;

namespace Kestova.Tests.App;

public class PhotoTests
{
    // Red, green, blue and yellow corners.
    static SKBitmap Corners(int width, int height)
    {
        // Width and height should be even: the halves are whole numbers, so an odd size would
        // leave its last column or row unpainted.
        var picture = new SKBitmap(new SKImageInfo(width, height));
        foreach (var (x, y, color) in new[] { (0, 0, SKColors.Red), (1, 0, SKColors.Green), (0, 1, SKColors.Blue), (1, 1, SKColors.Yellow) })
            picture.Erase(color, SKRectI.Create(x * width / 2, y * height / 2, width / 2, height / 2));
        return picture;
    }

    static string File(byte[] bytes)
    {
        var file = Path.GetTempFileName();
        System.IO.File.WriteAllBytes(file, bytes);
        return file;
    }

    static Color[] CornersOf(Sprite picture) => [picture.ColorAt(.1f, .1f), picture.ColorAt(.9f, .1f), picture.ColorAt(.1f, .9f), picture.ColorAt(.9f, .9f)];

    // What a camera writes into its file when it was held that way.
    static byte[] Held(byte[] jpeg, byte way) =>
        [.. jpeg[..2], 0xFF, 0xE1, 0, 34, .. "Exif\0\0MM\0*"u8, 0, 0, 0, 8, 0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, way, 0, 0, 0, 0, 0, 0, .. jpeg[2..]];

    [Fact]
    public void However_a_camera_was_held_its_photo_is_upright()
    {
        using var photo = Corners(96, 64);
        var jpeg = photo.Encode(SKEncodedImageFormat.Jpeg, 100).ToArray();
        for (byte way = 1; way <= 8; way++)
        {
            var held = Held(jpeg, way);
            // Sprite.Read gives the picture to compare with. At 96 by 64 a quarter turn swaps the
            // sides, so the size shows it as well as the corners.
            var (wanted, read) = (Sprite.Read(held)!, Photo.Read(File(held), 512, square: false)!);
            Assert.Equal(wanted.Size, read.Size);
            Assert.Equal(CornersOf(wanted), CornersOf(read));
        }
    }

    [Theory]
    [InlineData(SKEncodedImageFormat.Jpeg)]
    [InlineData(SKEncodedImageFormat.Png)]
    public void Photos_that_would_fill_the_memory_are_read_smaller(SKEncodedImageFormat format)
    {
        using var photo = Corners(9000, 4000);
        using var packed = format == SKEncodedImageFormat.Png ? photo.PeekPixels().Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, 1)) : photo.Encode(format, 50);
        var read = Photo.Read(File(packed!.ToArray()), 900, square: false)!;
        // The longer side sets the scale: 9000 becomes 900, so 4000 becomes 400.
        Assert.Equal(new Vector2(900, 400), read.Size);
        var corners = CornersOf(read);
        // Packing and shrinking may shift the colours a little, and SKColors.Green has only 128 of
        // green, hence the 115.
        Assert.True(corners is [{ R: > 240, G: < 15 }, { R: < 15, G: > 115 }, { B: > 240, R: < 15 }, { R: > 240, G: > 240 }], string.Join(", ", corners));
    }

    [Fact]
    public void What_is_no_picture_is_none() => Assert.Null(Photo.Read(File([1, 2, 3]), 512, square: true));

    [Fact]
    public void A_small_file_that_claims_to_be_huge_is_refused_at_once()
    {
        using var dot = new SKBitmap(1, 1);
        var png = dot.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        // Its width, height and their checksum.
        BinaryPrimitives.WriteInt32BigEndian(png.AsSpan(16), 900_000);
        BinaryPrimitives.WriteInt32BigEndian(png.AsSpan(20), 900_000);
        // Covers bytes 12 to 28, so it comes after both sizes are written. With a wrong checksum
        // the file could be refused as damaged, whatever its size.
        BinaryPrimitives.WriteUInt32BigEndian(png.AsSpan(29), Crc(png.AsSpan(12, 17)));
        var watch = Stopwatch.StartNew();
        Assert.Null(Photo.Read(File(png), 512, square: false));
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 5);

        static uint Crc(ReadOnlySpan<byte> data)
        {
            var crc = ~0u;
            foreach (var b in data)
            {
                crc ^= b;
                // Works the polynomial in where the lowest bit is 1; where it is 0, the product is
                // 0 and only the shift is left.
                for (var bit = 0; bit < 8; bit++) crc = crc >> 1 ^ (crc & 1) * 0xEDB88320;
            }
            return ~crc;
        }
    }
}
