/*
 * Paints two pictures in code when the assembly loads, a fire and its glow, and builds scene
 * pieces from them: a blaze on the ground, a campfire, burning trees. Pic looks the pictures up by
 * name, so the painting has to come before the first scene. The helpers work in scene coordinates,
 * where y grows upwards, while the painted canvas counts y downwards.
 */
namespace Kestova.Camps;

// Fire, its light on the trees, and what puts it out.
public sealed partial class C11_L23
{
    const string Flames = "wall of flames", Firelight = "light of a fire";

    [ModuleInitializer]
    internal static void PaintTheFire()
    {
        Sprite.Paint(Firelight, 256, canvas =>
        {
            // Clamp carries the last colour into the corners, which lie farther from the middle
            // than the radius of 128.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFB040D0", (Color)"#FF6A2A60", (Color)"#FF5A2000"], [0, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(light);
        });
        Sprite.Paint(Flames, 768, canvas =>
        {
            (float X, float Wide, float High)[] tongues = [(120, 190, 300), (650, 200, 340), (250, 220, 470), (530, 230, 520), (390, 270, 700)];
            // The order matters: each smaller layer covers the middle of the one before, and all
            // stand on the same foot, so the red stays visible as a rim.
            Burn(1, 0, "#F53C2A", "#FF7A24");
            Burn(.74f, 8, "#FF8A24", "#FFB52E");
            Burn(.48f, 12, "#FFC53A", "#FFF0A0");

            void Burn(float share, float soft, Color top, Color bottom)
            {
                // The colours run from 720 - 620 * share down to 720, so from 100 at full size and
                // from about 422 at .48; whatever is higher keeps the top colour.
                using var glow = new SKPaint
                {
                    IsAntialias = true,
                    Shader = SKShader.CreateLinearGradient(new(0, 720 - 620 * share), new(0, 720), [top, bottom],
                    SKShaderTileMode.Clamp),
                    MaskFilter = soft > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, soft) : null
                };
                foreach (var (x, wide, high) in tongues)
                {
                    var (w, h) = (wide * share / 2, high * share);
                    // The last curve dips to 734 at its middle and ends where the path began,
                    // which closes the outline.
                    using var tongue = new SKPathBuilder();
                    tongue.MoveTo(x - w, 716);
                    tongue.CubicTo(x - w * 1.7f, 720 - h * .4f, x - w * .1f, 720 - h * .5f, x + w * .3f, 720 - h);
                    tongue.CubicTo(x + w * .2f, 720 - h * .7f, x + w * 1.8f, 720 - h * .45f, x + w, 716);
                    tongue.QuadTo(x, 752, x - w, 716);
                    using var path = tongue.Detach();
                    canvas.DrawPath(path, glow);
                }
            }
        });
    }

    /// <summary>Flames on the ground, with their light around them.</summary>
    static Node Blaze(float x, float ground, float size) => Group("fire", x, ground, 0, 0, Pic(Firelight, 0, size * .4f, size * 2.6f), Pic(Flames, 0, size * .44f, size));

    /// <summary>A small fire, and how far it lights the evening.</summary>
    static Node Campfire(float x, float y, float size) => AsOne(Pic(Firelight, x, y, size * 3.4f), Pic("campfire", x, y, size));

    /// <summary>Two trees that burn.</summary>
    static Node Fire(float x, float size, float ground = -330) => AsOne(
        Pic(Firelight, x, ground + size * .7f, size * 4),
        Pic("smoke", x + size * .1f, ground + size * 1.5f, size * 1.1f),
        Firs(x, size, ground),
        Pic(Flames, x - size * .5f, ground + size * .95f, size * .4f), Pic(Flames, x + size * .52f, ground + size * 1.1f, size * .45f),
        Blaze(x, ground - 20, size * 1.5f));

    static Node Firs(float x, float size, float ground = -330) => AsOne(Pic("scenery/fir", x - size * .5f, ground + size * .72f, size * 1.5f), Pic("scenery/fir", x + size * .5f, ground + size * .8f, size * 1.65f));

    /// <summary>Water flies to the right, and falls in drops.</summary>
    static Node Jet(float x, float y, float toX, float toY)
    {
        // In its picture it comes from the other side.
        Vector2 start = new(-.475f, .055f), way = new(.775f, -.225f), flies = new(toX - x, toY - y);
        // Scales and turns the picture until way covers flies: a jet over (807, 0) gets a size of
        // about 1000 and a turn of about 16.2 degrees.
        var (size, turn) = (flies.Length() / way.Length(), MathF.Atan2(flies.Y, flies.X) - MathF.Atan2(way.Y, way.X));
        // Sets the middle so that the turned start falls on (x, y); in that example, from (0, 0),
        // it is about (472, 80).
        var middle = new Vector2(x, y) - Vector2.Transform(start * size, Matrix3x2.CreateRotation(turn));
        return Pic("jet of water", middle.X, middle.Y, size).Turned(turn * 180 / MathF.PI).Mirrored();
    }

    /// <summary>He has a helmet, and his hose grows in his face.</summary>
    static Node Fireman(float x, Pose pose = Pose.Stand, float size = 1.7f, float y = Ground) => Friend(Elephant, x, pose, size, y, wears: "fire hat");
}
