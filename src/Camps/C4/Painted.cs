using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>
/// Pictures of things that no emoji shows: "pencil case", "sticker", "hill", "fox postman", "balcony", "slipper", "blue butterfly", a "cake" without candles;
/// a cat and its basket: "cat in", "cat on", "cat under", "cat over"; Zarir, who falls asleep: "zarir in bed 0" to "zarir in bed 5"; "great-grandma" and "great-grandpa".
/// </summary>
static class Painted
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Coats.Dye("blue butterfly", "🦋", new(.6f, 1.3f, 2.6f), .06f);
        Sprite.Paint("pencil case", 512, canvas =>
        {
            foreach (var (x, top, color) in new[] { (120f, 40f, "#FF6F6F"), (206, 16, "#FFC93C"), (292, 52, "#5CCB72"), (378, 26, "#B58CF5") })
            {
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 30} 300 V {top + 76} L {x} {top} L {x + 30} {top + 76} V 300 Z"), "#F8DDB4", "#F8DDB4");
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 12} {top + 30} L {x} {top} L {x + 12} {top + 30} Z"), color, color);
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 30} 300 V {top + 72} H {x + 30} V 300 Z"), color, color);
            }
            Drawn.Fill(canvas, "M 60 200 H 452 Q 496 200 496 250 V 424 Q 496 480 440 480 H 72 Q 16 480 16 424 V 250 Q 16 200 60 200 Z", "#5CB8FF", "#2F7FD6");
            Drawn.Line(canvas, "M 50 250 H 462", "#E8F4FF", 16);
            for (var x = 56; x < 460; x += 26) Drawn.Line(canvas, $"M {x} 242 V 258", "#8FA9C7", 6);
            Drawn.Fill(canvas, "M 420 240 H 452 V 318 Q 436 334 420 318 Z", "#FFD23F", "#F2A93B");
            ((Sprite)"⭐").Paint(canvas, new(176, 292, 336, 452));
        });
        // A round one, whose edge comes off its paper.
        Sprite.Paint("sticker", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 12 A 244 244 0 1 0 500 256 A 244 244 0 0 0 256 12 Z", "#FFFFFF", "#E3EAF3");
            Drawn.Fill(canvas, "M 256 44 A 212 212 0 1 0 468 256 A 212 212 0 0 0 256 44 Z", "#8FD4FF", "#4FA3FF");
            ((Sprite)"🌟").Paint(canvas, new(86, 76, 426, 416));
            Drawn.Fill(canvas, "M 500 300 Q 380 300 330 500 Q 470 450 500 300 Z", "#F7FAFD", "#B9C8DA");
        });
        Sprite.Paint("hill", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 4 470 Q 90 150 256 140 Q 422 150 508 470 Z", "#A5E07C", "#4FA25C");
            Drawn.Line(canvas, "M 256 146 Q 200 220 270 290 Q 350 370 236 466", "#F6E2B4", 26);
            foreach (var (x, y) in new[] { (120f, 400f), (392, 390), (160, 300) }) ((Sprite)"🌼").Paint(canvas, SKRect.Create(x - 26, y - 26, 52, 52));
        });
        Sprite.Paint("fox postman", 512, canvas =>
        {
            ((Sprite)"🦊").Paint(canvas, new(46, 92, 466, 512));
            Drawn.Fill(canvas, "M 116 186 Q 96 30 256 22 Q 416 30 396 186 Z", "#4F8DF0", "#2A5FC4");
            Drawn.Fill(canvas, "M 84 196 Q 256 130 428 196 Q 452 226 416 230 Q 256 176 96 230 Q 60 226 84 196 Z", "#23437F", "#182F5C");
            ((Sprite)"✉️").Paint(canvas, new(206, 58, 306, 158));
        });
        Sprite.Paint("balcony", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 16 H 472 Q 496 16 496 40 V 496 H 16 V 40 Q 16 16 40 16 Z", "#FFD9B0", "#F2B98A");
            Drawn.Fill(canvas, "M 160 70 H 352 V 420 H 160 Z", "#A8E0FF", "#58BFFF");
            Drawn.Line(canvas, "M 160 420 V 70 H 352 V 420 M 256 74 V 420", "#FFFFFF", 18);
            Drawn.Fill(canvas, "M 4 416 H 508 V 470 H 4 Z", "#C98E5C", "#A9704A");
            for (var x = 24; x <= 488; x += 58) Drawn.Line(canvas, $"M {x} 290 V 420", "#5C6F92", 12);
            Drawn.Line(canvas, "M 12 284 H 500", "#43557A", 22);
            foreach (var x in new[] { 60, 180, 300, 420 }) ((Sprite)(x % 40 == 20 ? "🌷" : "🌼")).Paint(canvas, SKRect.Create(x - 42, 198, 92, 92));
        });
        Sprite.Paint("slipper", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 330 Q 30 300 120 320 L 250 330 Q 270 200 380 200 Q 500 210 502 380 L 20 380 Z", "#FF9CC0", "#E8628F");
            Drawn.Fill(canvas, "M 6 370 H 506 Q 512 424 470 424 H 40 Q 4 424 6 370 Z", "#FFF3F8", "#E3C9D6");
            ((Sprite)"🩷").Paint(canvas, new(330, 250, 430, 350));
        });
        Sprite.Paint("cake", 512, canvas =>
        {
            canvas.ClipRect(new(0, 150, 512, 512));
            ((Sprite)"🎂").Paint(canvas, new(0, 0, 512, 512));
        });
        for (var i = 0; i <= 5; i++)
        {
            var closed = i / 5f;
            Sprite.Paint($"zarir in bed {i}", 512, canvas => InBed(canvas, closed));
        }
        Sprite.Paint("great-grandma", 512, canvas =>
        {
            ((Sprite)"👵🏻").Paint(canvas, new(46, 92, 466, 512));
            ((Sprite)"👒").Paint(canvas, new(96, -70, 416, 250));
        });
        Sprite.Paint("great-grandpa", 512, canvas =>
        {
            ((Sprite)"👴🏻").Paint(canvas, new(46, 92, 466, 512));
            ((Sprite)"🎩").Paint(canvas, new(126, -50, 386, 210));
        });
        Sprite cat = "🐱", basket = "🧺";
        WithCat("cat on", () => [(basket, 86, 176, 340), (cat, 116, -8, 280)]);
        WithCat("cat in", () => [(cat, 116, 30, 280), (basket, 36, 96, 440)]);
        WithCat("cat under", () => [(cat, 121, 246, 270), (basket, 76, -40, 360)]);
        WithCat("cat over", () => [(basket, 106, 222, 300), ("🎈", 316, -6, 150), (cat, 131, 4, 220)]);
    }

    // The lids come down, and the eyes are where a raccoon has them.
    static void InBed(SKCanvas canvas, float closed)
    {
        Sprite head = "🦝";
        Drawn.Fill(canvas, "M 30 210 Q 30 130 110 130 H 402 Q 482 130 482 210 V 400 H 30 Z", "#FFFFFF", "#DCE6F2");
        head.Paint(canvas, SKRect.Create(106, 50, 300, 300));
        using var line = new SKPaint { IsAntialias = true, Color = (Color)"#2B1720", Style = SKPaintStyle.Stroke, StrokeWidth = 7, StrokeCap = SKStrokeCap.Round };
        foreach (var side in new[] { -1, 1 })
        {
            var (x, y) = (256 + side * .122f * 300, 50 + .64f * 300);
            if (closed <= 0) continue;
            using var lid = new SKPaint { IsAntialias = true, Color = head.ColorAt(.5f + side * .122f, .64f + .085f) };
            var eye = SKRect.Create(x - 17, y - 26, 34, 52);
            canvas.Save();
            canvas.ClipRect(SKRect.Create(x - 20, y - 30, 40, 60 * closed));
            canvas.DrawOval(eye, lid);
            canvas.Restore();
            if (closed >= 1) canvas.DrawArc(SKRect.Create(x - 17, y - 6, 34, 20), 20, 140, false, line);
        }
        Drawn.Fill(canvas, "M 10 330 Q 256 280 502 330 V 500 H 10 Z", "#8E6FE8", "#6342BF");
        foreach (var (x, y) in new[] { (90f, 400f), (210, 370), (330, 420), (440, 380) }) ((Sprite)"⭐").Paint(canvas, SKRect.Create(x - 30, y - 10, 60, 60));
    }

    static void WithCat(string name, Func<(Sprite Picture, float X, float Y, float Size)[]> things) => Sprite.Paint(name, 512, canvas =>
    {
        foreach (var (picture, x, y, size) in things()) picture.Paint(canvas, SKRect.Create(x, y, size, size));
    });
}
