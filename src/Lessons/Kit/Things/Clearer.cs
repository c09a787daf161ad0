using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>Emoji that a small child would take for something else, painted so that they can be told. Each keeps its name; its old look is the emoji with a sign behind it that can't be seen.</summary>
static class Clearer
{
    const string Old = "\uFE0F";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("🐙", 512, () => Group("", 0, 0, 640, 640, Octopus.Swims(0, 40, 1)));
        // Somebody speaks: an empty bubble says nothing.
        Sprite.Paint("💬", 512, canvas =>
        {
            ((Sprite)("💬" + Old)).Paint(canvas, new(0, 0, 512, 512));
            ((Sprite)"👄").Paint(canvas, SKRect.Create(126, 82, 260, 260));
        });
        // It stands on its sole, and not on its toes.
        Sprite.Paint("👟", 512, canvas =>
        {
            canvas.Scale(.94f, .94f, 256, 256);
            canvas.RotateDegrees(-42, 256, 256);
            ((Sprite)("👟" + Old)).Paint(canvas, new(0, 0, 512, 512));
        });
        // No moon grows out of it.
        Sprite.Paint("⛺", 512, canvas =>
            Drawn.Part(canvas, "⛺" + Old, "M 124 215 H 376 Q 383 215 387 224 L 478 462 Q 482 480 468 481 H 24 V 460 Z"));
        // Gold is yellow. Bronze isn't.
        foreach (var medal in new[] { "🥇", "🏅" })
            Sprite.Paint(medal, 512, canvas =>
            {
                ((Sprite)(medal + Old)).Paint(canvas, new(0, 0, 512, 512));
                using var gold = new SKRoundRect(new(94, 155, 418, 479), 162);
                canvas.ClipRoundRect(gold, antialias: true);
                Tinted(canvas, medal + Old, 1.02f, 1.26f, .75f);
            });
        Sprite.Paint("🎿", 512, canvas =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                Pole(canvas, side);
                Ski(canvas, side);
            }
        });
        // Milk is white, and looks so on a white card.
        Sprite.Paint("🥛", 512, canvas =>
        {
            Tinted(canvas, "🥛" + Old, .7f, .86f, .98f);
            Drawn.Fill(canvas, "M 99 96 H 413 L 371 412 Q 369 428 352 428 H 160 Q 143 428 141 412 Z", "#FFFFFF", "#F1F5FC");
            Drawn.Line(canvas, "M 350 130 L 330 340", "#DCE9F8", 20);
        });
        // The sofa alone, without its lamp. The old look of these two has no sign.
        Sprite.Paint("🛋️", 512, canvas =>
        {
            canvas.Scale(1.2f, 1.2f, 68, 480);
            Drawn.Part(canvas, "🛋", "M 20 262 H 403 V 464 H 388 V 490 H 20 Z");
        });
        Sprite.Paint("🛏️", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 64 440 H 112 V 480 H 64 Z M 400 440 H 448 V 480 H 400 Z", "#8A5A3C", "#7A4E34");
            Drawn.Fill(canvas, "M 76 268 H 479 V 340 H 76 Z", "#FFFFFF", "#DDE8F5");
            Drawn.Fill(canvas, "M 33 184 Q 33 160 57 160 Q 82 160 82 184 V 332 H 479 V 430 Q 479 446 463 446 H 49 Q 33 446 33 430 Z", "#E0A56C", "#B97B4B");
            Drawn.Fill(canvas, "M 84 272 V 232 Q 86 208 114 213 L 196 234 Q 218 242 216 272 Z", "#D5E8FC", "#A6CBF0");
            Drawn.Fill(canvas, "M 232 350 V 264 Q 232 246 250 246 H 420 Q 486 250 486 316 V 350 Q 486 362 474 362 H 244 Q 232 362 232 350 Z", "#5FB0FF", "#2F86E0");
            Drawn.Line(canvas, "M 292 254 V 354 M 352 254 V 354 M 412 256 V 354", "#BFE0FF", 14);
        });
    }

    static void Ski(SKCanvas canvas, int side)
    {
        var x = 256 + side * 66;
        canvas.Save();
        canvas.RotateDegrees(side * 7, x, 400);
        Drawn.Fill(canvas, $"M {x - 36} 120 Q {x - 36} 20 {x} 14 Q {x + 36} 20 {x + 36} 120 V 474 Q {x + 36} 498 {x} 498 Q {x - 36} 498 {x - 36} 474 Z", "#FF7A6B", "#E0384F");
        Drawn.Line(canvas, $"M {x} 66 V 210 M {x} 400 V 462", "#FFD9A0", 14);
        Drawn.Fill(canvas, $"M {x - 42} 244 H {x + 42} V 362 H {x - 42} Z", "#4E6190", "#33446E");
        Drawn.Line(canvas, $"M {x - 28} 278 H {x + 28} M {x - 28} 326 H {x + 28}", "#9FB4DE", 13);
        canvas.Restore();
    }

    static void Pole(SKCanvas canvas, int side)
    {
        var x = 256 + side * 170;
        canvas.Save();
        canvas.RotateDegrees(side * 9, x, 400);
        Drawn.Line(canvas, $"M {x} 90 V 490", "#8FA3C4", 16);
        Drawn.Line(canvas, $"M {x} 80 V 138", "#2F8BE0", 36);
        Drawn.Line(canvas, $"M {x - 30} 440 H {x + 30}", "#2F8BE0", 17);
        canvas.Restore();
    }

    // So much stays of its red, green and blue.
    static void Tinted(SKCanvas canvas, Sprite thing, float red, float green, float blue)
    {
        using var dye = SKColorFilter.CreateColorMatrix([red, 0, 0, 0, 0, 0, green, 0, 0, 0, 0, 0, blue, 0, 0, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = dye };
        canvas.SaveLayer(paint);
        thing.Paint(canvas, new(0, 0, 512, 512));
        canvas.Restore();
    }
}
