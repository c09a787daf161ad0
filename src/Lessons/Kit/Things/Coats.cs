using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Colours that emoji don't have: "purple octopus", notes that can be seen at night, and whatever <see cref="Kit.Dyed"/> and <see cref="Kit.Silhouette"/> ask for.</summary>
public static class Coats
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Dye("purple octopus", "🐙", new(1.1f, .6f, 1.6f), .14f);
        // The sign that may follow an emoji calls their own black picture.
        Sprite.Paint("dyed", Side, (canvas, about) => Dyed(canvas, string.Join('/', about[1..]), about[0]));
        Sprite.Paint("silhouette", 768, (canvas, about) =>
        {
            using var ink = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode((Color)about[0], SKBlendMode.SrcIn), ImageFilter = SKImageFilter.CreateBlur(3, 3) };
            canvas.SaveLayer(ink);
            Drawn.Put(canvas, string.Join('/', about[1..]), 0, 0, 768);
            canvas.Restore();
        });
        foreach (var notes in new[] { "🎵", "🎶" }) Dye(notes, notes + "\uFE0F", new(3, .6f, 1.6f), .14f);
    }

    /// <summary>Makes a picture of a name of its own: each colour becomes its brightness in the new one, and the light is what even the darkest spot has.</summary>
    public static void Dye(string name, Sprite thing, Vector3 color, float light, [CallerFilePath] string file = "") => Sprite.Paint(name, 256, canvas => Dyed(canvas, thing, color, light), file);

    static void Dyed(SKCanvas canvas, Sprite thing, Vector3 color, float light)
    {
        static float[] Row(float by, float light) => [.3f * by, .59f * by, .11f * by, 0, light];
        using var dye = SKColorFilter.CreateColorMatrix([.. Row(color.X, light), .. Row(color.Y, light), .. Row(color.Z, light), 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = dye };
        canvas.SaveLayer(paint);
        thing.Paint(canvas, canvas.LocalClipBounds);
        canvas.Restore();
    }

    const int Side = 512;

    // So near must a hue be to the picture's own to change with it: eyes, cheeks and leaves stay as they are.
    const float Near = 52;

    static void Dyed(SKCanvas canvas, Sprite thing, Color color)
    {
        using var picture = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using (var copy = new SKCanvas(picture)) thing.Paint(copy, picture.Info.Rect);
        var pixels = picture.Pixels;
        var (hue, full, bright) = MainOf(pixels);
        ((SKColor)color).ToHsv(out var toHue, out var toFull, out var toBright);
        for (var i = 0; i < pixels.Length; i++)
        {
            pixels[i].ToHsv(out var h, out var s, out var v);
            var away = (h - hue + 540) % 360 - 180;
            if (pixels[i].Alpha == 0 || s < 8 || MathF.Abs(away) > Near) continue;
            pixels[i] = SKColor.FromHsv((toHue + away * .5f + 360) % 360, Math.Min(100, s * toFull / full), Math.Min(100, v * (.35f + .65f * toBright / bright)), pixels[i].Alpha);
        }
        picture.Pixels = pixels;
        picture.SetImmutable();
        using var image = SKImage.FromBitmap(picture);
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }

    static readonly ConcurrentDictionary<string, Color> colours = new();

    /// <summary>The colour that most of a picture has.</summary>
    internal static Color MainOf(string thing) => colours.GetOrAdd(thing, _ =>
    {
        const int small = 64;
        using var picture = new SKBitmap(new SKImageInfo(small, small, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using (var copy = new SKCanvas(picture)) ((Sprite)thing).Paint(copy, picture.Info.Rect);
        var (hue, full, bright) = MainOf(picture.Pixels);
        var colour = SKColor.FromHsv(hue, full, bright);
        return new(colour.Red, colour.Green, colour.Blue);
    });

    static (float Hue, float Full, float Bright) MainOf(SKColor[] pixels)
    {
        const int hues = 24;
        var all = new (float Weight, float Full, float Bright)[hues];
        foreach (var pixel in pixels)
        {
            if (pixel.Alpha < 128) continue;
            pixel.ToHsv(out var h, out var s, out var v);
            ref var here = ref all[(int)(h * hues / 360) % hues];
            here = (here.Weight + s, here.Full + s * s, here.Bright + s * v);
        }
        var most = Enumerable.Range(0, hues).MaxBy(i => all[i].Weight);
        return ((most + .5f) * 360 / hues, Math.Max(1, all[most].Full / Math.Max(1, all[most].Weight)), Math.Max(1, all[most].Bright / Math.Max(1, all[most].Weight)));
    }
}
