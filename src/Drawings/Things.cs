/*
 * Turns each SVG file of a folder into an Order, whose function draws it as a square WebP picture
 * only when it is called.
 */
using SkiaSharp;
using Svg.Skia;

namespace Kestova.Drawings;

/// <summary>Turns drawings (SVG) into pictures, so that the app needs no program for drawings.</summary>
static class Things
{
    const int Side = 384, Quality = 92;

    public static IEnumerable<Order> In(string folder)
    {
        // This source is hashed along with the drawing, so a new size or quality also changes the
        // hash.
        var way = File.ReadAllText("Things.cs");
        return Directory.GetFiles(folder, "*.svg").Select(file => new Order(Path.GetFileNameWithoutExtension(file), Workshop.Hash(way, File.ReadAllText(file)), to => Draw(file, to)));
    }

    static void Draw(string from, string to)
    {
        using var drawing = new SKSvg();
        var picture = drawing.Load(from) ?? throw new InvalidDataException($"{from} holds no drawing");
        using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
        // Each direction has its own scale, so a 48 by 24 drawing is stretched by 8 and 16 to fill
        // the square.
        surface.Canvas.Scale(Side / picture.CullRect.Width, Side / picture.CullRect.Height);
        surface.Canvas.DrawPicture(picture);
        using var image = surface.Snapshot();
        using var packed = image.Encode(SKEncodedImageFormat.Webp, Quality);
        File.WriteAllBytes(to, packed.ToArray());
    }
}
