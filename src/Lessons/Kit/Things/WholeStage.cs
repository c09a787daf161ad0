using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Pictures as large as the stage, painted as one sees them: counted from its middle, and down.</summary>
public static class WholeStage
{
    /// <param name="side">For a card half of it is enough.</param>
    public static void Paint(string name, Action<SKCanvas> paint, int side = 1536, [CallerFilePath] string file = "") => Sprite.Paint(name, side, canvas =>
    {
        canvas.Translate(side / 2, side / 2);
        canvas.Scale(side / World.Width, side / World.Height);
        paint(canvas);
    }, file);

    public static Node Of(string picture) => Scenic.Stretched(picture, 0, 0, World.Width, World.Height);
}
