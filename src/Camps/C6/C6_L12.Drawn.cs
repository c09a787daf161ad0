namespace Kestova.Camps;

// Whoever asks for left and right has to look where Mouse looks.
public sealed partial class C6_L12
{
    const string MousesBack = "mouse from behind";

    [ModuleInitializer]
    internal static void PaintHerBack() => Sprite.Paint(MousesBack, 1024, canvas =>
    {
        canvas.SaveLayer();
        Drawn.Put(canvas, Doing("mouse", Pose.Stand), 0, 0, 1024);
        using var fur = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.SrcATop };
        void Ball(float x, float y, float size)
        {
            fur.Shader = SKShader.CreateRadialGradient(new(x - size * .3f, y - size * .4f), size * 1.5f, [(Color)"#E4D8F4", (Color)"#BBA9DA", (Color)"#8E78BC"], [0, .5f, 1], SKShaderTileMode.Clamp);
            canvas.DrawOval(x, y, size, size, fur);
        }
        // Her ears, and then her head.
        Ball(303, 146, 102);
        Ball(660, 154, 100);
        Ball(484, 322, 197);
        canvas.Restore();
    });

    /// <summary>Her feet are at y.</summary>
    static Node Back(float x, float size = 1, float y = -430) => Pic(MousesBack, x, y + 194 * size, 414 * size);
}
