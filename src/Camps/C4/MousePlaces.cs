namespace Kestova.Camps;

/// <summary>A mouse and its chairs: "mouse in front of", "mouse next to", "mouse between", "mouse behind"; and a "red chair" of its own.</summary>
static class MousePlaces
{
    [ModuleInitializer]
    internal static void Paint()
    {
        // All mice stand on one floor.
        Sprite.Paint("mouse in front of", 512, canvas =>
        {
            Nearer(canvas, 1.34f);
            Chair(canvas, 156);
            Mouse(canvas, 256, 500, 350, Pose.Cheer);
        });
        Sprite.Paint("mouse next to", 512, canvas =>
        {
            Nearer(canvas, 1.2f);
            Chair(canvas, 48);
            Mouse(canvas, 372, 480, 350, Pose.Wave);
        });
        Sprite.Paint("mouse between", 512, canvas =>
        {
            Chair(canvas, -26);
            Chair(canvas, 338);
            Mouse(canvas, 256, 480, 350, Pose.Stand);
        });
        Sprite.Paint("mouse behind", 512, canvas =>
        {
            Nearer(canvas, 1.2f);
            Mouse(canvas, 256, 410, 350, Pose.Stand);
            Chair(canvas, 156);
        });
        // Morning, and a tree behind the panes.
        Sprite.Paint("red chair", 512, canvas =>
        {
            canvas.Scale(512 / 350f);
            canvas.Translate(75, -134);
            Chair(canvas, 0);
        });
    }

    // What is small comes nearer, and stays on the floor.
    static void Nearer(SKCanvas canvas, float times) => canvas.Scale(times, times, 256, 500);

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
