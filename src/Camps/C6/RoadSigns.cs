/*
 * Paints road signs, and puts a picture on one by means of its name. MustDo and MustntDo only set
 * a word and a slash before the sprite's name; the painter that Paint registered for that word
 * gets the rest in parts, and Inside joins them and draws the picture so named. A picture with
 * arguments of its own therefore works too: "must/mane/curls/12" arrives as mane, curls and 12.
 * Each painter works on a square of 512 with its middle at 256.
 */
namespace Kestova.Camps;

/// <summary>
/// Signs without words: blue ones say what people must do, and those with a red ring and a bar what they mustn't.
/// Without a deed they stand for the two words themselves.
/// </summary>
static class RoadSigns
{
    public const string Must = "must/❗", Mustnt = "mustnt/anything", Stop = "stop sign", Litter = "rubbish", Cross = "cross the road", Ahead = "ahead", Hush = "finger before a mouth";

    public static Sprite MustDo(Sprite what) => $"must/{what.Name}";

    public static Sprite MustntDo(Sprite what) => $"mustnt/{what.Name}";

    /// <summary>A sign on a post. It stands on y.</summary>
    public static Node Post(Sprite sign, float x, float size = 330, float y = Ground, float high = 210) =>
        Group("post", x, y + high, 0, 0, Flat("pole", 0, -high / 2, 26, high, "#8796B5", 10), Big(sign, 0, size * .4f, size));

    // What is white on a real sign.
    static readonly string[] white = ["👣", "✋", "🚲", "❗"];

    /// <summary>
    /// The runtime calls this when the module loads, so the names are registered before other code
    /// here asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("must", 512, (canvas, what) =>
        {
            Disc(canvas, 250, "#FFFFFF", "#E3ECF8");
            Disc(canvas, 228, "#4FA3FF", "#1F6FD0");
            Inside(canvas, what, 340, Color.White);
        });
        Sprite.Paint("mustnt", 512, (canvas, what) =>
        {
            Disc(canvas, 250, "#FF6B6B", "#D93A45");
            Disc(canvas, 196, "#FFFFFF", "#EDF1F7");
            if (what is not ["anything"]) Inside(canvas, what, 300, "#35507F");
            // Drawn last to cross the picture. Its ends are about 204 from the middle, inside the
            // red ring that runs from 196 to 250.
            Drawn.Line(canvas, "M 112 112 L 400 400", "#E8505B", 46);
        });
        Sprite.Paint(Stop, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 156 12 H 356 L 500 156 V 356 L 356 500 H 156 L 12 356 V 156 Z", "#FFFFFF", "#E9EDF4");
            Drawn.Fill(canvas, "M 164 36 H 348 L 476 164 V 348 L 348 476 H 164 L 36 348 V 164 Z", "#FF6B6B", "#D93A45");
            Inside(canvas, ["✋"], 310, Color.White);
        });
        // A finger before a mouth.
        Sprite.Paint(Hush, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 16 256 A 240 240 0 0 1 496 256 A 240 240 0 0 1 16 256 Z", "#FFFFFF", "#EAF2FD");
            Drawn.Line(canvas, "M 150 170 V 200 M 362 170 V 200", "#1F5FB8", 54);
            Drawn.Line(canvas, "M 160 330 H 352", "#1F5FB8", 34);
            Drawn.Line(canvas, "M 256 268 V 470", "#1F5FB8", 96);
            // Lies over the blue line of 96 and leaves 19 of it on each side as the finger's edge.
            Drawn.Line(canvas, "M 256 268 V 480", "#FFFFFF", 58);
        });
        Sprite.Paint(Ahead, 512, canvas => Drawn.Fill(canvas, "M 256 20 L 440 220 H 330 V 492 H 182 V 220 H 72 Z", "#FFFFFF", "#FFFFFF"));
        Sprite.Paint(Cross, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 300 H 482 L 508 500 H 4 Z", "#98A2B8", "#7B86A0");
            // Each stripe grows from 50 at the top to 64 at the bottom, and the steps from 87 to
            // 98, so the road seems to come nearer.
            for (var i = 0; i < 5; i++) Drawn.Fill(canvas,
                FormattableString.Invariant($"M {50 + i * 87} 312 H {100 + i * 87} L {94 + i * 98} 488 H {30 + i * 98} Z"),
                "#FFFFFF", "#EDF1F7");
            Doing("pip", Pose.Run).Paint(canvas, new(76, 0, 436, 440));
        });
    }

    static void Disc(SKCanvas canvas, float radius, Color top, Color bottom) =>
        Drawn.Fill(canvas,
            FormattableString.Invariant($"M {256 - radius} 256 A {radius} {radius} 0 0 1 {256 + radius} 256 A {radius} {radius} 0 0 1 {256 - radius} 256 Z"),
            top, bottom);

    static void Inside(SKCanvas canvas, string[] what, float size, Color plain)
    {
        var name = string.Join('/', what);
        // SrcIn keeps the picture's shape and replaces its colours with plain, but only for names
        // in white; others keep their own colours.
        using var colour = new SKPaint { ColorFilter = white.Contains(name) ? SKColorFilter.CreateBlendMode(plain, SKBlendMode.SrcIn) : null };
        canvas.SaveLayer(colour);
        ((Sprite)name).Paint(canvas, new(256 - size / 2, 256 - size / 2, 256 + size / 2, 256 + size / 2));
        // Puts the layer on the sign, and only here does the colour filter take effect.
        canvas.Restore();
    }
}
