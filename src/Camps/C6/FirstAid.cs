using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>What a doctor sees: "X-ray" of a foot in a sock, "X-ray of teddy", who has a key in him, "X-ray of dog", and a "button".</summary>
static class FirstAid
{
    public const string Doctor = "👩🏻‍⚕️", Nurse = "👨🏻‍⚕️", Degrees = "🌡️", Plaster = "🩹";
    public const string XRay = "X-ray", Crutches = "🩼", Tablet = "💊", Medicine = "medicine-bottle", Cast = "plaster-cast";

    public static Sprite Rest => Doing("bear", Pose.SleepInBed);

    /// <summary>Walks on two legs of wood. One foot is white.</summary>
    public static Node OnCrutches(string who, float x, float size = 1) => Group(who, x, 0, 0, 0, Crutch(-150 * size, 36),
        Friend(who, 0, Pose.Shoulders, size).Dressed(otherShoe: Color.White).Feels(Feeling.Happy),
        Crutch(150 * size, 54));

    static Node Crutch(float x, float angle)
    {
        var crutch = Pic(Crutches, x, Ground + 210, 420);
        crutch.Angle = angle;
        return crutch;
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(XRay, 512, canvas =>
        {
            Plate(canvas);
            // The big toe looks out of the sock.
            Toe(canvas, 168, 130, 46, "#8DB2DC");
            foreach (var (x, y, size) in toes[1..]) Toe(canvas, x, y, size, "#5F86B8");
            Drawn.Fill(canvas, "M 130 210 Q 150 150 256 156 Q 372 160 392 220 Q 400 300 362 350 Q 346 400 350 470 H 176 Q 176 400 150 340 Q 120 270 130 210 Z",
                "#6A92C6", "#4A6C9C");
            foreach (var y in new[] { 424, 452 }) Drawn.Line(canvas, $"M 184 {y} H 342", "#8DB2DC", 12);
            foreach (var (i, (x, y, size)) in toes.Index())
            {
                Bone(canvas, FormattableString.Invariant($"M {214 + i * 21} 330 L {x + (256 - x) * .16f} {y + 100}"), size * .46f);
                Bone(canvas, FormattableString.Invariant($"M {x + (256 - x) * .08f} {y + 56} L {x} {y + 14}"), size * .42f);
                Bone(canvas, FormattableString.Invariant($"M {x} {y - 10} L {x} {y - 14}"), size * .38f);
            }
            Drawn.Fill(canvas, "M 206 384 A 50 34 0 0 1 306 384 A 50 40 0 0 1 206 384 Z", "#F2F8FF", "#D5E6F7");
        });
        Sprite.Paint("X-ray of teddy", 512, canvas =>
        {
            Plate(canvas);
            const string bear = "M 256 60 Q 360 70 352 180 Q 350 220 330 240 Q 420 300 400 400 Q 380 470 256 470 Q 132 470 112 400 Q 92 300 182 240 Q 162 220 160 180";
            Drawn.Fill(canvas, bear + " Q 152 70 256 60 Z", "#6F96C8", "#50739F");
            foreach (var (x, y, size) in new[] { (180f, 100f, 70f), (332, 100, 70), (220, 330, 74), (300, 300, 86), (250, 400, 82), (330, 390, 62), (180, 390, 62) })
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} V {y + 1}"), "#D6E8F8", size);
            ((Sprite)"🗝️").Paint(canvas, SKRect.Create(176, 270, 160, 160));
            foreach (var x in new[] { 216, 296 }) Drawn.Line(canvas, $"M {x} 160 V 162", "#E9F4FF", 26);
        });
        Sprite.Paint("button", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 26 256 A 230 230 0 0 1 486 256 A 230 230 0 0 1 26 256 Z", "#FF8A8A", "#E05858");
            Drawn.Fill(canvas, "M 86 256 A 170 170 0 0 1 426 256 A 170 170 0 0 1 86 256 Z", "#E05858", "#FF7A7A");
            foreach (var (x, y) in new[] { (200, 200), (312, 200), (200, 312), (312, 312) }) Drawn.Line(canvas, $"M {x} {y} V {y + 1}", "#8E2F3B", 56);
        });
        Sprite.Paint("X-ray of dog", 512, canvas =>
        {
            Plate(canvas);
            Drawn.Fill(canvas,
                "M 90 200 Q 100 120 180 120 Q 230 120 240 180 H 400 Q 450 190 440 290 V 430 H 390 V 340 H 220 V 430 H 170 V 290 Q 90 290 90 200 Z",
                "#6F96C8",
                "#50739F");
            ((Sprite)"🦴").Paint(canvas, SKRect.Create(236, 180, 170, 170));
            Drawn.Line(canvas, "M 150 180 V 182", "#E9F4FF", 24);
        });
    }

    static readonly (float X, float Y, float Size)[] toes = [(168, 130, 46), (236, 104, 36), (290, 112, 33), (338, 134, 30), (378, 170, 27)];

    static void Toe(SKCanvas canvas, float x, float y, float size, Color color) =>
        Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y - size * .3f} V {y + size * 1.6f}"), color, size * 1.7f);

    static void Plate(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 60 16 H 452 Q 490 16 490 54 V 458 Q 490 496 452 496 H 60 Q 22 496 22 458 V 54 Q 22 16 60 16 Z", "#8FA3BF", "#6D819E");
        Drawn.Fill(canvas, "M 70 34 H 442 Q 472 34 472 64 V 448 Q 472 478 442 478 H 70 Q 40 478 40 448 V 64 Q 40 34 70 34 Z", "#2A4068", "#16233D");
    }

    static void Bone(SKCanvas canvas, string way, float width) => Drawn.Line(canvas, way, "#F2F8FF", width);
}
