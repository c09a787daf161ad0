/*
 * Paints two pictures of foam once, when the module is loaded, so that Froth and RedFroth can
 * later ask for them by name.
 */
namespace Kestova.Camps;

static class Foaming
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Balls("froth", "#FFFFFF", "#F4F3FF", "#AFAEE0");
        Balls("red froth", "#FFE3D6", "#FF9A7A", "#D93A2B");
    }

    /// <summary>
    /// The shading has three stops, so exactly three shades are needed, from the light spot to the
    /// rim.
    /// </summary>
    static void Balls(string name, params Color[] shades) => Sprite.Paint(name, 512, canvas =>
    {
        // From the back to the front: how high, how wide, how many.
        foreach (var (row, (y, width, count)) in new[] { (138, 150, 3), (190, 290, 4), (250, 370, 6), (318, 380, 5), (372, 300, 5) }.Index())
            for (var i = 0; i < count; i++)
            {
                // The sizes are 52, 61, 70 and 79, without chance: the first row gets 52, 61 and
                // 70.
                var radius = 52 + (i * 5 + row * 3) % 4 * 9f;
                // Each row is spread evenly about 256, the first at 181, 256 and 331. It needs at
                // least two balls, because count - 1 divides.
                var at = new SKPoint(256 + width * (i / (count - 1f) - .5f), y + (i + row) % 2 * 16);
                using var ball = new SKPaint
                {
                    IsAntialias = true,
                    Shader = SKShader.CreateRadialGradient(new(at.X - radius * .3f, at.Y - radius * .4f), radius * 1.4f, [.. shades.Select(shade => (SKColor)shade)], [0, .5f, 1], SKShaderTileMode.Clamp),
                };
                canvas.DrawCircle(at, radius, ball);
            }
    });

    /// <summary>Foam, from a beard to a whole kitchen.</summary>
    public static Node Froth(float x, float y, float size) => Pic("froth", x, y, size * 1.15f).Floating();

    /// <summary>The same with red colour in it.</summary>
    public static Node RedFroth(float x, float y, float size) => Pic("red froth", x, y, size * 1.15f).Floating();
}
