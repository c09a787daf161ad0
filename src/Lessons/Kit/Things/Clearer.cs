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
        // No moon grows out of it.
        Sprite.Paint("⛺", 512, canvas =>
            Within(canvas, "M 124 215 H 376 Q 383 215 387 224 L 478 462 Q 482 480 468 481 H 24 V 460 Z", () => ((Sprite)("⛺" + Old)).Paint(canvas, new(0, 0, 512, 512))));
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
            Within(canvas, "M 20 262 H 403 V 464 H 388 V 490 H 20 Z", () => ((Sprite)"🛋").Paint(canvas, new(0, 0, 512, 512)));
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
        // It stood on its head.
        Sprite.Paint("🐊", 512, canvas =>
        {
            Drawn.Line(canvas, "M 236 340 L 222 404 H 200 M 380 336 L 392 404 H 370", "#3B8F49", 42);
            foreach (var (x, y) in new[] { (232f, 226f), (284, 216), (336, 220), (388, 232), (432, 236), (466, 214) }) Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 26} {y + 20} L {x} {y - 22} L {x + 26} {y + 20} Z"), "#FFD76A", "#EBA93A");
            Drawn.Fill(canvas, "M 170 236 Q 280 204 376 232 Q 454 256 500 168 Q 520 300 424 342 Q 320 378 170 356 Z", "#8FD468", "#45A152");
            Drawn.Fill(canvas, "M 176 320 Q 290 352 400 326 Q 330 374 176 358 Z", "#E9F5A8", "#CDE58A");
            Drawn.Fill(canvas, "M 30 318 L 210 322 Q 216 372 150 374 Q 50 366 30 318 Z", "#6FBE5C", "#45A152");
            for (var x = 46; x < 170; x += 30) Drawn.Fill(canvas, $"M {x} 312 H {x + 24} L {x + 12} 342 Z", "#FFFFFF", "#EEF3F8");
            Drawn.Fill(canvas, "M 8 282 Q 12 250 50 258 L 118 262 Q 122 200 168 200 Q 214 204 218 262 L 222 322 H 40 Q 8 318 8 282 Z", "#9BDB72", "#5DB35A");
            Drawn.Line(canvas, "M 166 236 l .1 0", "#FFFFFF", 52);
            Drawn.Line(canvas, "M 160 238 l .1 0", "#2B1720", 27);
            Drawn.Line(canvas, "M 36 276 l .1 0", "#3B7A3F", 13);
        });
        // White, so that nobody takes it for a duck.
        Sprite.Paint("🪿", 512, canvas =>
        {
            Dyed(canvas, "🪿" + Old, .72f, .56f);
            Within(canvas, "M 60 50 H 160 V 140 H 60 Z M 182 87 A 12 12 0 0 1 206 87 A 12 12 0 0 1 182 87 Z M 180 414 H 340 V 512 H 180 Z", () => ((Sprite)("🪿" + Old)).Paint(canvas, new(0, 0, 512, 512)));
        });
        // What a torch leaves around a thing.
        Sprite.Paint("soft light", 256, canvas =>
        {
            using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFE89A90", (Color)"#FFE89A60", (Color)"#FFE89A00"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(128, 128, 128, paint);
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

    static void Within(SKCanvas canvas, string outline, Action paint)
    {
        canvas.Save();
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.ClipPath(path, antialias: true);
        paint();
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

    // All its colours become one white, as dark as they were.
    static void Dyed(SKCanvas canvas, Sprite thing, float by, float light)
    {
        float[] row = [.3f * by, .59f * by, .11f * by, 0, light];
        using var dye = SKColorFilter.CreateColorMatrix([.. row, .. row, .. row, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = dye };
        canvas.SaveLayer(paint);
        thing.Paint(canvas, new(0, 0, 512, 512));
        canvas.Restore();
    }
}
