using SkiaSharp;
using Svg.Skia;

namespace Kestova.Drawings;

/// <summary>Turns drawings (SVG) into pictures, so that the app needs no program for drawings.</summary>
static class Things
{
    const int Side = 384, Quality = 92;

    public static void Draw(string from, string to)
    {
        foreach (var old in Directory.EnumerateFiles(to)) File.Delete(old);
        Workshop.Make("drawing things", Directory.GetFiles(from, "*.svg"), file =>
        {
            using var drawing = new SKSvg();
            var picture = drawing.Load(file) ?? throw new InvalidDataException($"{file} holds no drawing");
            using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
            surface.Canvas.Scale(Side / picture.CullRect.Width, Side / picture.CullRect.Height);
            surface.Canvas.DrawPicture(picture);
            using var image = surface.Snapshot();
            using var packed = image.Encode(SKEncodedImageFormat.Webp, Quality);
            File.WriteAllBytes(Path.Combine(to, Path.GetFileNameWithoutExtension(file) + ".webp"), packed.ToArray());
        });
        Catalogue.PaintEmoji(to);
    }
}
