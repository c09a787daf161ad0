using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>
/// What Panda has: "panda headache", "panda cough", "panda cold", "panda fever"; and Panda in bed, who gets well: "panda in bed 0" to "panda in bed 5".
/// The mouths of a robot: "robot says a", "robot says o", "robot says m", "robot is glad", "robot is worried". And a "blanket".
/// </summary>
static class Ailing
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("panda headache", 512, canvas =>
        {
            Panda(canvas, 76, 130, 360, -1);
            foreach (var (x, y, angle) in new[] { (104f, 96f, -28f), (256, 56, 0), (408, 96, 28) })
            {
                canvas.Save();
                canvas.RotateDegrees(angle, x, y);
                ((Sprite)"⚡").Paint(canvas, SKRect.Create(x - 62, y - 62, 124, 124));
                canvas.Restore();
            }
            Squeeze(canvas, 76, 130, 360);
        });
        Sprite.Paint("panda cough", 512, canvas =>
        {
            Panda(canvas, 20, 60, 380, 0);
            Round(canvas, 210, 346, 34, 40, "#6E1730");
            Round(canvas, 210, 366, 20, 16, "#FF7D94");
            foreach (var (x, y, size) in new[] { (300f, 376f, 64f), (372, 410, 88), (456, 360, 110) }) Round(canvas, x, y, size / 2, size / 2 * .84f, "#BFD9F2");
            foreach (var way in new[] { "M 282 330 L 322 310", "M 300 446 L 346 482" }) Drawn.Line(canvas, way, "#7FA6D6", 10);
        });
        Sprite.Paint("panda cold", 512, canvas =>
        {
            Panda(canvas, 66, 10, 380, -1);
            RedNose(canvas, 66, 10, 380);
            foreach (var (x, y) in new[] { (244f, 300f), (270, 330) }) Drop(canvas, x, y, 26);
            ((Sprite)"🧣").Paint(canvas, new(116, 290, 396, 570));
        });
        Sprite.Paint("panda fever", 512, canvas =>
        {
            Panda(canvas, 46, 110, 380, -1);
            foreach (var x in new[] { 132f, 340 }) Round(canvas, x, 360, 44, 28, "#FF5D5DB0");
            foreach (var (x, y) in new[] { (120f, 190f), (352, 200), (390, 260) }) Drop(canvas, x, y, 40);
            Thermometer(canvas, 250, 392, 430, 300);
            foreach (var x in new[] { 150, 236, 322 }) Drawn.Line(canvas, $"M {x} 96 Q {x - 26} 70 {x} 48 T {x} 6", "#FF8A7A", 13);
        });
        for (var i = 0; i <= 5; i++)
        {
            var well = i;
            Sprite.Paint($"panda in bed {i}", 512, canvas => InBed(canvas, well));
        }
        // A patchwork one, with a corner turned over.
        Sprite.Paint("blanket", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 44 96 Q 150 60 256 88 Q 360 116 468 84 Q 484 190 462 280 Q 446 370 474 452 Q 360 480 256 456 Q 150 432 40 462 Q 60 360 46 280 Q 30 190 44 96 Z", "#FFFFFF", "#DCE6F2");
            string[] patches = ["#FF9DAB", "#8EC5FF", "#FFE07A", "#9BDB8A", "#C4A2FA", "#FFB46B", "#8EC5FF", "#FFE07A", "#FF9DAB"];
            for (var i = 0; i < 9; i++)
            {
                var (x, y) = (70 + i % 3 * 126, 112 + i / 3 * 114);
                Drawn.Fill(canvas, $"M {x} {y} Q {x + 58} {y + 10} {x + 116} {y} V {y + 104} Q {x + 58} {y + 112} {x} {y + 104} Z", patches[i], ((Color)patches[i]).Darker(.12f));
                if (i % 2 == 0) ((Sprite)"⭐").Paint(canvas, SKRect.Create(x + 30, y + 26, 56, 56));
            }
            Drawn.Fill(canvas, "M 474 452 Q 400 470 330 462 Q 350 380 462 330 Q 456 400 474 452 Z", "#F4F8FF", "#B9C8DE");
        });
        Screen("robot says a", "M 176 220 Q 256 200 336 220 Q 346 300 256 312 Q 166 300 176 220 Z", true);
        Screen("robot says o", "M 216 256 A 40 44 0 0 1 296 256 A 40 44 0 0 1 216 256 Z", true);
        Screen("robot says m", "M 176 256 H 336", false);
        Screen("robot is glad", "M 150 216 Q 256 340 362 216", false);
        Screen("robot is worried", "M 150 296 Q 180 226 206 264 T 262 264 T 318 264 T 362 240", false);
    }

    static void Screen(string name, string mouth, bool isOpen) => Sprite.Paint(name, 512, canvas =>
    {
        Drawn.Fill(canvas, "M 90 140 H 422 Q 472 140 472 190 V 322 Q 472 372 422 372 H 90 Q 40 372 40 322 V 190 Q 40 140 90 140 Z", "#24324F", "#141D33");
        if (isOpen) Drawn.Fill(canvas, mouth, "#7FF0FF", "#38C6F0");
        else Drawn.Line(canvas, mouth, "#6FE6FF", 24);
    });

    static void Round(SKCanvas canvas, float x, float y, float wide, float high, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawOval(x, y, wide, high, paint);
    }

    static void Drop(SKCanvas canvas, float x, float y, float size) =>
        Drawn.Fill(canvas, FormattableString.Invariant($"M {x} {y - size} Q {x + size * .9f} {y + size * .2f} {x + size * .5f} {y + size * .7f} Q {x} {y + size * 1.1f} {x - size * .5f} {y + size * .7f} Q {x - size * .9f} {y + size * .2f} {x} {y - size} Z"), "#A8E0FF", "#3F9FE8");

    /// <summary>A panda's head, whose mouth smiles (1), is straight (0) or sad (-1).</summary>
    static void Panda(SKCanvas canvas, float x, float y, float size, int mood)
    {
        Sprite head = "🐼";
        head.Paint(canvas, SKRect.Create(x, y, size, size));
        var (mx, my) = (x + size * .5f, y + size * .745f);
        Round(canvas, mx, my + size * .012f, size * .13f, size * .06f, head.ColorAt(.5f, .85f));
        var bend = mood * size * .055f;
        Drawn.Line(canvas, FormattableString.Invariant($"M {mx - size * .08f} {my - bend / 2} Q {mx} {my + bend * 1.2f} {mx + size * .08f} {my - bend / 2}"), "#3A2B3B", size * .024f);
    }

    // Eyes that are shut tight.
    static void Squeeze(SKCanvas canvas, float x, float y, float size)
    {
        Sprite head = "🐼";
        foreach (var side in new[] { -1, 1 })
        {
            var (ex, ey) = (x + size * (.5f + side * .122f), y + size * .515f);
            Round(canvas, ex, ey, size * .05f, size * .07f, head.ColorAt(.5f + side * .122f, .61f));
            Drawn.Line(canvas, FormattableString.Invariant($"M {ex + side * size * .035f} {ey - size * .04f} L {ex - side * size * .03f} {ey} L {ex + side * size * .035f} {ey + size * .04f}"), "#FFFFFF", size * .02f);
        }
    }

    static void RedNose(SKCanvas canvas, float x, float y, float size) => Drawn.Fill(canvas,
        FormattableString.Invariant($"M {x + size * .43f} {y + size * .655f} A {size * .07f} {size * .055f} 0 0 1 {x + size * .57f} {y + size * .655f} A {size * .07f} {size * .055f} 0 0 1 {x + size * .43f} {y + size * .655f} Z"), "#FF7F7F", "#E23A4A");

    static void Thermometer(SKCanvas canvas, float x, float y, float toX, float toY)
    {
        Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} L {toX} {toY}"), "#FFFFFF", 34);
        Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} L {x + (toX - x) * .8f} {y + (toY - y) * .8f}"), "#F2364D", 13);
    }

    static void InBed(SKCanvas canvas, int well)
    {
        Drawn.Fill(canvas, "M 30 210 Q 30 130 110 130 H 402 Q 482 130 482 210 V 400 H 30 Z", "#FFFFFF", "#DCE6F2");
        Panda(canvas, 106, 50, 300, well < 3 ? -1 : well < 4 ? 0 : 1);
        if (well < 1) Squeeze(canvas, 106, 50, 300);
        if (well < 4) RedNose(canvas, 106, 50, 300);
        if (well < 3) foreach (var x in new[] { 178f, 334 }) Round(canvas, x, 250, 32, 20, "#FF5D5D98");
        if (well < 2)
        {
            foreach (var (x, y) in new[] { (150f, 130f), (372, 140) }) Drop(canvas, x, y, 26);
            Drawn.Fill(canvas, "M 196 70 Q 256 20 316 70 Q 330 108 256 108 Q 182 108 196 70 Z", "#BFE6FF", "#5FB0F0");
        }
        if (well < 3) Thermometer(canvas, 268, 276, 400, 220);
        if (well == 5) foreach (var (x, y, size) in new[] { (60f, 60f, 80f), (400, 30, 100) }) ((Sprite)"✨").Paint(canvas, SKRect.Create(x, y, size, size));
        Drawn.Fill(canvas, "M 10 330 Q 256 280 502 330 V 500 H 10 Z", "#8FD88A", "#4FA862");
        foreach (var (x, y) in new[] { (90f, 400f), (210, 370), (330, 420), (440, 380) }) ((Sprite)"🎋").Paint(canvas, SKRect.Create(x - 34, y - 14, 68, 68));
    }
}
