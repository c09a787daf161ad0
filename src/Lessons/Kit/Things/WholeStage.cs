using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Pictures as large as the stage, painted as one sees them: counted from its middle, and down.</summary>
public static class WholeStage
{
    const float Side = 1536;

    public static void Paint(string name, Action<SKCanvas> paint, [CallerFilePath] string file = "") => Sprite.Paint(name, (int)Side, canvas =>
    {
        canvas.Translate(Side / 2, Side / 2);
        canvas.Scale(Side / World.Width, Side / World.Height);
        paint(canvas);
    }, file);

    public static Node Of(string picture) => Scenic.Stretched(picture, 0, 0, World.Width, World.Height);
}
