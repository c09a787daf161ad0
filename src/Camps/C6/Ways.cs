/*
 * Registers six pictures by name, so that other code can ask for them as sprites. Paint is a
 * module initializer: the runtime calls it once, before the module's other code is first used, so
 * no call to it is needed. Scenery puts three of the pictures together from pieces; the other
 * three are drawn on a canvas, where later strokes cover earlier ones.
 */
namespace Kestova.Camps;

/// <summary>Where things are: "tree near", "tree far", "houses opposite"; a river, a bridge; and a mouse who is lost.</summary>
static class Ways
{
    public const string Near = "tree near", Far = "tree far", Opposite = "houses opposite", River = "river from above", Bridge = "bridge of stone";

    /// <summary>
    /// Finds the last picture painted below by its plain text, so both texts must change together.
    /// </summary>
    public static Sprite Lost => Doing("mouse", Pose.Hold, "map upside down");

    [ModuleInitializer]
    internal static void Paint()
    {
        static void Ground(SKCanvas canvas)
        {
            Drawn.Fill(canvas, "M 20 60 Q 20 20 60 20 H 452 Q 492 20 492 60 V 452 Q 492 492 452 492 H 60 Q 20 492 20 452 Z", "#8FD3FF", "#E4F6FF");
            Drawn.Fill(canvas, "M 20 250 Q 150 200 280 236 T 492 220 V 452 Q 492 492 452 492 H 60 Q 20 492 20 452 Z", "#A5E08A", "#6FC45A");
        }
        static Node Scenery(params IEnumerable<IPiece?> with) => Group("", 0, 0, 500, 500, Flat("frame", 0, 0, 496, 496, Color.White, 70), Group("view", 0, 0, 456, 456, [new Mask { Radius = 54 }, Kit.Landscape(Place.Hills, .5f, 0, 40), .. with]));
        // A nose at the window; a house no larger than a flower; two who wave across the street.
        Sprite.Paint(Near, 512, () => Scenery(Pic("🏠", 70, -20, 320), Pic("🌳", -100, -10, 300)));
        Sprite.Paint(Far, 512, () => Scenery(Pic("🌻", -130, -110, 330), Pic("🏠", 100, 50, 84), Pic("🚩", 130, 100, 50)));
        Sprite.Paint(Opposite, 512, () => Scenery(Flat("street", 0, -180, 110, 420, "#8D97AB", 0), Pic("🏠", -150, 50, 240), Pic("🏡", 150, 50, 240), Friend("bear", -120, Pose.Wave, .36f, -230).FacingRight(), Friend("panda", 120, Pose.Wave, .36f, -230)));
        Sprite.Paint(River, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 60 Q 20 20 60 20 H 452 Q 492 20 492 60 V 452 Q 492 492 452 492 H 60 Q 20 492 20 452 Z", "#A5E08A", "#6FC45A");
            Drawn.Line(canvas, "M 120 36 Q 330 120 210 250 T 380 476", "#4FA9F0", 110);
            Drawn.Line(canvas, "M 150 90 Q 250 150 214 210 M 250 330 Q 330 380 350 430", "#BFE6FF", 14);
        });
        Sprite.Paint(Bridge, 512, canvas =>
        {
            Ground(canvas);
            Drawn.Fill(canvas, "M 20 380 Q 100 356 180 380 T 340 380 T 492 380 V 452 Q 492 492 452 492 H 60 Q 20 492 20 452 Z", "#5FB4F5", "#3A8FDB");
            // The water must be drawn before the stone, since it shows through the arch. At x 256
            // the stone's upper edge is at 300 / 4 + 130 / 2 + 300 / 4 = 215 and the opening
            // begins at 250, which leaves 35 of stone between them.
            Drawn.Fill(canvas, "M 20 300 Q 256 130 492 300 V 400 H 400 Q 390 250 256 250 Q 122 250 112 400 H 20 Z", "#C9B49A", "#A08A70");
            Drawn.Line(canvas, "M 20 286 Q 256 116 492 286", "#8F7A62", 24);
            Drawn.Line(canvas, "M 130 262 V 300 M 200 226 V 262 M 312 226 V 262 M 382 262 V 300", "#8F7A62", 10);
        });
        Sprite.Paint("map upside down", 512, canvas =>
        {
            // The turn must come first, as it only affects what is drawn after it. Around the
            // centre of the 512 square it keeps the picture inside.
            canvas.RotateDegrees(180, 256, 256);
            Drawn.PutAround(canvas, "🗺️", 256, 256, 512);
        });
    }
}
