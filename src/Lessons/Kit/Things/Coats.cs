using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Colours that emoji don't have: "purple octopus", and notes that can be seen at night.</summary>
public static class Coats
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Dye("purple octopus", "🐙", new(1.1f, .6f, 1.6f), .14f);
        // The sign that may follow an emoji calls their own black picture.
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
}
