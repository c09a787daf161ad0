/*
 * Enlarges a small striped bitmap by one half and compares each pixel with colours worked out by
 * hand.
 */
using Kestova.Desktop;
using SkiaSharp;

namespace Kestova.Tests.Desktop;

public class EnlargedTests
{
    [Fact]
    public void Between_two_pixels_comes_one_that_has_half_of_each()
    {
        SKColor red = new(200, 0, 0), blue = new(0, 0, 100), black = SKColors.Black;
        // Wide enough that most of a line is mixed many pixels at a time, and some remain.
        using var small = new SKBitmap(Painting.Info(22, 4));
        // 22 by 4 becomes 33 by 6: two pixels turn into three, the middle one mixed from its
        // neighbours.
        using var large = new SKBitmap(Painting.Info(33, 6));
        small.Pixels = [.. from y in Enumerable.Range(0, 4) from x in Enumerable.Range(0, 22) select y % 2 == 1 ? black : x % 2 == 0 ? red : blue];
        Assert.True(Enlarged.Fits(small, large));
        Enlarged.Paint(small, large);
        // Halfway from red to blue is (100, 0, 50); halfway from there to the black row, (50, 0,
        // 25).
        SKColor[] bright = [red, new(100, 0, 50), blue], dim = [new(100, 0, 0), new(50, 0, 25), new(0, 0, 50)];
        for (var y = 0; y < 6; y++)
            for (var x = 0; x < 33; x++) Assert.Equal((y % 3) switch { 0 => bright[x % 3], 1 => dim[x % 3], _ => black }, large.GetPixel(x, y));
    }
}
