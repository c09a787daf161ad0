/*
 * Registers three telephone pictures under names, so that scenes can use them like any other
 * sprite. Two are painted on a canvas, the third is put together from nodes.
 */
namespace Kestova.Camps;

/// <summary>What one does with a telephone: "finger on a phone", "hand on a receiver"; and "phone rings".</summary>
static class OnThePhone
{
    /// <summary>
    /// The runtime calls this when the assembly's module is initialised, so no lesson has to call
    /// it before it uses the names.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("finger on a phone", 512, canvas =>
        {
            Drawn.PutAround(canvas, "📱", 200, 236, 470);
            Drawn.PutAround(canvas, "👆", 330, 370, 290);
        });
        Sprite.Paint("hand on a receiver", 512, canvas =>
        {
            // Shift and scale are meant for the telephone's body alone. Restore ends them, and the
            // receiver is drawn in plain picture coordinates.
            canvas.Save();
            canvas.Translate(42, 98);
            canvas.Scale(.82f);
            Drawn.Part(canvas, "☎️", "M 155 135 Q 170 122 186 135 V 160 H 326 V 135 Q 343 122 360 135 V 178 H 384 L 428 217 H 512 V 512 H 0 V 217 H 84 L 128 178 H 155 Z");
            canvas.Restore();
            Drawn.Tube(canvas, "M 84 178 Q 92 118 160 108 L 352 82 Q 420 78 442 132", "#CE2F5C", 62);
            // Turns the fist almost upside down about a point close to its middle, so it stays on
            // the receiver. It comes last because whatever followed would be turned too.
            canvas.RotateDegrees(172, 256, 90);
            Drawn.PutAround(canvas, "✊", 256, 96, 220);
        });
        Sprite.Paint("phone rings", 512, () => Group("", 0, 0, 512, 512,
            [
                Pic("☎️", 0, -30, 380).Turned(12),
                .. new[] { -1, 1 }.SelectMany(side => new[] { 205, 240 }.Select(far =>
                    Stroke($"M {side * far} -150 Q {side * (far + 26)} -90 {side * far} -30", 16, Color.Orange))),
            ]));
    }
}
