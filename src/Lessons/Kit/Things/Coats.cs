using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Colours that emoji don't have: "black cat", "white dog", "gray horse", "brown cow", "purple octopus", and notes that can be seen at night.</summary>
public static class Coats
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Dye("head of a gray horse", Face.Horse, new(1.2f, 1.23f, 1.32f), .02f);
        Dye("head of a brown cow", "🐮", new(.8f, .5f, .34f), .04f);
        // Noses, tongues and eyes keep their colours, or can be seen at night.
        Sprite.Paint("head of a white dog", 256, canvas =>
        {
            Dyed(canvas, "🐶", new(1.42f, 1.42f, 1.46f), -.12f);
            canvas.ClipRect(new(106, 190, 150, 256));
            ((Sprite)"🐶").Paint(canvas, new(0, 0, 256, 256));
        });
        Sprite.Paint("head of a black cat", 256, canvas =>
        {
            Dyed(canvas, "🐱", new(.4f, .38f, .48f), .02f);
            foreach (var x in new[] { 97, 159 })
            {
                Ink.Oval(canvas, x, 148, 17, 18, "#FFE27A", "#F2B632");
                Ink.Oval(canvas, x, 148, 7, 12, "#2A1C23");
            }
            Ink.Oval(canvas, 128, 171, 9, 6, "#FF7FB0");
            canvas.Translate(128, 194);
            Mouths.Smile(canvas, 29, -13, 27, hasTeeth: false);
        });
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
