using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Teeth with faces, "tooth/white/happy" or "tooth/brown/angry", and a large mouth to walk into.</summary>
static class Teeth
{
    public const string Crocodile = "crocodile", Tail = "tail of a crocodile", Dentist = "dentist", Healthy = "healthy", ChocolateEgg = "chocolate egg";

    public static Sprite Tooth(bool isWhite, string face) => $"tooth/{(isWhite ? "white" : "brown")}/{face}";

    /// <summary>Crocodile's mouth, wide open. Its tongue ends 250 below its middle.</summary>
    public static Node Jaws(float x, float y, float size = 1, int brown = -1)
    {
        var jaws = Group("jaws", x, y, 1100, 640,
        [
            .. new[] { -250, 250 }.SelectMany(eye => new[]
            {
                Pill("bump", eye, 300, 250, 230, "#7CC95E"),
                Pill("eye", eye, 320, 150, 150, "#FFF9DC"),
                Pill("pupil", eye, 316, 62, 86, Color.Ink),
            }),
            Flat("head", 0, 0, 1100, 620, "#7CC95E", 230),
            Flat("mouth", 0, -20, 980, 500, "#9E2F45", 190),
            Pill("throat", 0, 10, 560, 260, "#6B1B30"),
            Pill("tongue", 0, -170, 660, 190, "#FF8FA3"),
            .. SideBySide(9, 100).SelectMany((at, i) => new[]
            {
                Tip(at, 196 - MathF.Abs(i - 4) * 9, i == brown),
                Tip(at, -236 + MathF.Abs(i - 4) * 9, false),
            }),
        ]);
        jaws.Zoom = size;
        return jaws;

        static Node Tip(float x, float y, bool isBrown) => Flat("tooth", x, y, 84, 84, isBrown ? "#A9713F" : "#FFFFFF", 30);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tooth", 512, (canvas, looks) =>
        {
            Tinted(canvas, "🦷", new(16, 16, 496, 496), looks[0] == "brown" ? "#B98552" : Color.White);
            const string ink = "#4A2F3A";
            foreach (var (x, side) in new[] { (196, 1), (316, -1) })
            {
                if (looks[1] == "asleep") Drawn.Line(canvas, $"M {x - 26} 196 Q {x} 220 {x + 26} 196", ink, 13);
                else Drawn.Fill(canvas, $"M {x - 17} 200 A 17 24 0 0 1 {x + 17} 200 A 17 24 0 0 1 {x - 17} 200 Z", ink, ink);
                if (looks[1] == "angry") Drawn.Line(canvas, $"M {x - side * 34} 148 L {x + side * 22} 168", ink, 13);
            }
            Drawn.Line(canvas,
                looks[1] switch { "happy" => "M 206 256 Q 256 312 306 256", "asleep" => "M 240 268 H 272", _ => "M 212 286 Q 256 246 300 286" },
                ink, 14);
        });
        // It lies to the right of whatever hides the rest of him.
        Sprite.Paint(Tail, 512, canvas =>
        {
            for (var i = 0; i < 6; i++) Drawn.Fill(canvas,
                FormattableString.Invariant($"M {30 + i * 66} {216 + i * i * 4} L {62 + i * 66} {150 + i * i * 6} L {96 + i * 66} {222 + i * i * 4} Z"),
                "#3F9A4A", "#3F9A4A");
            Drawn.Fill(canvas, "M 0 200 Q 240 190 380 290 Q 450 340 500 300 Q 512 400 400 400 Q 300 400 230 376 Q 120 350 0 372 Z", "#8FD468", "#4FA552");
        });
        Sprite.Paint(ChocolateEgg, 512, canvas =>
        {
            Tinted(canvas, "🥚", new(10, 10, 502, 502), "#9A5B33");
            Drawn.Line(canvas, "M 116 300 L 176 250 L 236 300 L 296 250 L 356 300 L 404 258", "#FFD76A", 20);
        });
        Sprite.Paint(Dentist, 512, canvas =>
        {
            Doing("👩🏻‍⚕️", Pose.Hold, "🦷").Paint(canvas, new(0, 0, 470, 512));
            ((Sprite)"dentists-mirror").Paint(canvas, new(300, 40, 512, 252));
        });
        Sprite.Paint(Healthy, 512, canvas =>
        {
            ((Sprite)"💚").Paint(canvas, new(0, 0, 512, 512));
            ((Sprite)"🍎").Paint(canvas, new(70, 110, 260, 300));
            ((Sprite)"🥕").Paint(canvas, new(256, 96, 446, 286));
            ((Sprite)"🥦").Paint(canvas, new(156, 250, 356, 450));
        });
    }

    static void Tinted(SKCanvas canvas, Sprite what, SKRect place, Color color)
    {
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate) };
        canvas.SaveLayer(paint);
        what.Paint(canvas, place);
        canvas.Restore();
    }
}
