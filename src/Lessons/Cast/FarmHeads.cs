/*
 * Registers two painters with Sprite.Paint, under Face.Horse and Face.Sheep, which draw each head
 * from the front around a middle line at x = 256. A painter works from back to front, so the order
 * of its calls decides what covers what. Paired parts go through Both, which draws a half and its
 * mirror image, while Form fills single outlines with a vertical fade.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>A horse and a sheep who look at the child: emoji show them only from the side.</summary>
static class FarmHeads
{
    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so nobody has to call it.
    /// For that it must stay static, without parameters or result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Face.Horse, 512, canvas =>
        {
            // These go first, because the face painted next has to cover the places where they
            // join it.
            Both(canvas, c =>
            {
                Form(c, "M 256 66 C 330 40 400 90 414 190 C 424 270 404 330 376 372 C 372 300 360 180 256 130 Z", "#5E4658", "#35243A");
                Form(c, "M 318 132 C 312 70 336 22 368 16 C 392 48 400 104 376 154 Z", "#C08465", "#8E5647");
                Form(c, "M 338 122 C 336 84 348 54 364 46 C 376 72 376 104 364 134 Z", "#FFB3B0", "#E88A94");
            });
            Form(canvas, "M 256 92 C 350 92 388 150 384 226 C 381 290 356 330 352 386 C 348 440 316 470 256 470 C 196 470 164 440 160 386 C 156 330 131 290 128 226 C 124 150 162 92 256 92 Z", "#C48868", "#8A4F4A");
            Form(canvas, "M 256 150 C 286 150 288 210 280 262 C 276 292 270 330 256 336 C 242 330 236 292 232 262 C 224 210 226 150 256 150 Z", "#FFF6EC", "#F3DCCB");
            Face.Ball(canvas, new(138, 322, 374, 494), "#F3CDB4", "#C98E86");
            Form(canvas, "M 214 66 C 262 44 326 66 336 112 C 318 126 306 122 298 152 C 284 148 276 152 262 190 C 246 164 232 160 208 158 C 190 130 190 90 214 66 Z", "#6A5063", "#3A2940");
            Eyes(canvas, 182, 238);
            foreach (var x in new[] { 208, 304 }) Ink.Oval(canvas, x, 376, 11, 15, "#8E505C");
            Ink.Stroke(canvas, "M 214 428 Q 256 462 298 428", 13);
        });
        Sprite.Paint(Face.Sheep, 512, canvas =>
        {
            // This wool lies behind ears and face. Its x values come in pairs that add up to 512,
            // such as 132 and 380, which keeps the head even without Both.
            foreach (var (x, y, size) in new[] { (132, 190, 74), (380, 190, 74), (106, 284, 66), (406, 284, 66), (136, 372, 62), (376, 372, 62) }) Wool(canvas, x, y, size);
            Both(canvas, c =>
            {
                Form(c, "M 360 226 C 410 196 474 212 496 262 C 484 312 420 322 368 284 Z", "#E5B083", "#B97A5C");
                Form(c, "M 384 240 C 418 226 456 236 472 262 C 458 290 418 292 386 272 Z", "#FFB9B4", "#EE929B");
            });
            Form(canvas, "M 256 150 C 340 150 384 200 382 280 C 380 330 356 360 344 404 C 332 450 304 476 256 476 C 208 476 180 450 168 404 C 156 360 132 330 130 280 C 128 200 172 150 256 150 Z", "#F2C39A", "#BE7F66");
            // These must follow the face, whose upper edge at y = 150 they cover. The lowest end
            // at 186 + 46 = 232, clear of the eyes, which begin at 270.
            foreach (var (x, y, size) in new[] { (176, 148, 66), (336, 148, 66), (256, 122, 82), (214, 186, 46), (298, 186, 46) }) Wool(canvas, x, y, size);
            Eyes(canvas, 192, 294);
            Form(canvas, "M 226 372 C 226 358 286 358 286 372 C 286 390 266 402 256 402 C 246 402 226 390 226 372 Z", "#8A5560", "#6A3C4C");
            Ink.Stroke(canvas, "M 206 410 C 208 442 250 444 256 416 C 262 444 304 442 306 410 M 256 400 V 418", 13);
        });
    }

    static void Wool(SKCanvas canvas, float x, float y, float size) => Face.Ball(canvas, new(x - size, y - size, x + size, y + size), "#FBF9FF", "#CFC3E4");

    static void Eyes(SKCanvas canvas, float x, float y) => Both(canvas, c =>
    {
        // Corners of 12 on a width of 24 make a pill. Its middle is at x, y, and an x of 182 puts
        // the other eye at 330.
        using var dark = new SKPaint { IsAntialias = true, Shader = Ink.Fading(y - 24, y + 24, "#54414A", Ink.Dark) };
        c.DrawRoundRect(x - 12, y - 24, 24, 48, 12, 12, dark);
    });

    // One half, and its mirror.
    static void Both(SKCanvas canvas, Action<SKCanvas> draw)
    {
        // The second run turns x into 512 - x, so 318 lands at 194. Restore keeps the mirroring
        // from what is drawn later.
        draw(canvas);
        canvas.Save();
        canvas.Scale(-1, 1, 256, 0);
        draw(canvas);
        canvas.Restore();
    }

    static void Form(SKCanvas canvas, string path, Color top, Color bottom)
    {
        // The fade spans the bounds of the path itself: the horse's face runs from 92 to 470.
        var shape = Ink.Shape(path);
        using var paint = new SKPaint { IsAntialias = true, Shader = Ink.Fading(shape.Bounds.Top, shape.Bounds.Bottom, top, bottom) };
        canvas.DrawPath(shape, paint);
    }
}
