using Kestova.Drawings;
using Kestova.Drawings.Figures;
using SkiaSharp;
using Svg.Skia;

// Turns drawings (SVG) into the pictures that the app shows, so that it needs no program for drawings, and paints the pieces of its places: FROM TO. Forms animals and puddles: figures TO.
const int Side = 384, Quality = 92;

Directory.CreateDirectory(args[1]);
if (args[0] == "figures")
{
    Bakery.Fill(args[1]);
    return;
}
foreach (var old in Directory.EnumerateFiles(args[1])) File.Delete(old);
Parallel.ForEach(Directory.EnumerateFiles(args[0], "*.svg"), file =>
{
    using var drawing = new SKSvg();
    var picture = drawing.Load(file) ?? throw new InvalidDataException($"{file} holds no drawing");
    using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
    surface.Canvas.Scale(Side / picture.CullRect.Width, Side / picture.CullRect.Height);
    surface.Canvas.DrawPicture(picture);
    Save(surface.Snapshot(), Path.GetFileNameWithoutExtension(file));
});
Catalogue.PaintEmoji(args[1]);
Catalogue.PaintAll(Path.Combine(args[1], "scenery"));

void Save(SKImage image, string name)
{
    using var packed = image.Encode(SKEncodedImageFormat.Webp, Quality);
    File.WriteAllBytes(Path.Combine(args[1], name + ".webp"), packed.ToArray());
    image.Dispose();
}
