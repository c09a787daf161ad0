using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>A mouse and its chairs: "mouse in front of", "mouse next to", "mouse between", "mouse behind"; and a "red chair" of its own.</summary>
static class MousePlaces
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // All chairs are equally large, and all mice stand on one floor.
        Sprite.Paint("mouse in front of", 512, canvas =>
        {
            Chair(canvas, 156);
            Mouse(canvas, 256, 500, 350, Pose.Cheer);
        });
        Sprite.Paint("mouse next to", 512, canvas =>
        {
            Chair(canvas, 20);
            Mouse(canvas, 384, 480, 350, Pose.Wave);
        });
        Sprite.Paint("mouse between", 512, canvas =>
        {
            Chair(canvas, -26);
            Chair(canvas, 338);
            Mouse(canvas, 256, 480, 350, Pose.Stand);
        });
        Sprite.Paint("mouse behind", 512, canvas =>
        {
            Mouse(canvas, 256, 400, 350, Pose.Stand);
            Chair(canvas, 156);
        });
        Sprite.Paint("red chair", 512, canvas =>
        {
            canvas.Scale(512 / 350f);
            canvas.Translate(75, -134);
            Chair(canvas, 0);
        });
    }

    /// <summary>A wall, a floor and a carpet, and nothing else: for furniture of one's own.</summary>
    public static Node[] EmptyRoom(Color wall) =>
    [
        Flat("wall", 0, 0, 1924, 1084, wall, 0),
        Flat("floor", 0, -275, 1924, 534, "#E0B285", 0),
        Flat("skirting", 0, -4, 1924, 22, Color.White, 0),
        Scenic.Oval(0, -235, 1500, 230, wall.Darker(.05f)),
        Scenic.Oval(0, -235, 1380, 190, wall),
    ];

    // 200 wide; its feet stand at 480, and its back reaches up to 150.
    static void Chair(SKCanvas canvas, float x)
    {
        canvas.Save();
        canvas.Translate(x, 0);
        Drawn.Line(canvas, "M 26 370 V 468 M 174 370 V 468", "#8A5A3C", 22);
        Drawn.Fill(canvas, "M 14 190 Q 14 146 58 146 H 142 Q 186 146 186 190 V 360 H 14 Z", "#FF7C7F", "#D9404B");
        Drawn.Fill(canvas, "M 44 200 Q 44 176 68 176 H 132 Q 156 176 156 200 V 320 H 44 Z", "#FFB0A8", "#F4767C");
        Drawn.Fill(canvas,
            "M 12 334 H 188 Q 200 334 200 350 V 372 Q 200 388 188 388 H 12 Q 0 388 0 372 V 350 Q 0 334 12 334 Z", "#F4636A", "#B9303C");
        canvas.Restore();
    }

    static void Mouse(SKCanvas canvas, float x, float feet, float high, Pose pose) =>
        Actor.Paint(canvas, SKRect.Create(x - high / 2, feet - high, high, high), "mouse", pose);
}
