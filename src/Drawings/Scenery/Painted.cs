using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Makes pictures of what is in the catalogue.</summary>
static class Painted
{
    // They lie so far away that they are shown out of focus: half of their size is enough, and is unpacked much quicker.
    static readonly string[] far = ["countryside", "mountains", "far mountains", "wood", "jungle", "dunes", "castle", "town", "school", "train", "cloud bank"];

    /// <summary>Less can be seen through.</summary>
    const int Solid = 220;

    public static IEnumerable<Order> Emoji(Sources sources) => Catalogue.Emoji.Select(piece => new Order(piece.Name, sources.RecipeOf(piece.Name), file =>
    {
        const int side = 512;
        var isLarge = piece.Width > side;
        using var surface = SKSurface.Create(isLarge ? new SKImageInfo(piece.Width, piece.Height) : new SKImageInfo(side, side));
        if (!isLarge) surface.Canvas.Translate((side - piece.Width) / 2f, piece.Height < 400 ? (side - piece.Height * .8f) / 2 : side - piece.Height - 16);
        piece.Paint(surface.Canvas, piece.Width, piece.Height);
        Save(surface, file);
    }));

    public static IEnumerable<Order> Places(Sources sources) => Catalogue.Pieces.Select(piece => new Order(piece.Name, sources.RecipeOf(piece.Name), file =>
    {
        var size = far.Contains(piece.Name.Replace(" snow", "").Replace(" lights", "")) ? .5f : 1;
        using var surface = SKSurface.Create(new SKImageInfo((int)(piece.Width * size), (int)(piece.Height * size)));
        surface.Canvas.Scale(size);
        piece.Paint(surface.Canvas, piece.Width, piece.Height);
        Save(surface, file);
    }));

    static void Save(SKSurface surface, string file)
    {
        using var image = surface.Snapshot();
        using var pixels = image.PeekPixels();
        // What fills the stage is unpacked ten times as quickly from a JPEG. Whoever reads it looks at what is in the file, and not at its name.
        var isSolid = pixels.GetPixelSpan<uint>().ToArray().All(pixel => pixel >> 24 > Solid);
        using var packed = isSolid ? image.Encode(SKEncodedImageFormat.Jpeg, 92) : image.Encode(SKEncodedImageFormat.Webp, 88);
        File.WriteAllBytes(file, packed.ToArray());
    }
}
