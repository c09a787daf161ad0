/*
 * Paints pictures by laying shapes and emoji over one another on a canvas of 512. Paint registers
 * them when the module loads: jam and zoo have drawings of their own, and the sleeping heads share
 * Asleep, which differs only in where the eyes are. Within a drawing the order of the calls
 * decides what covers what.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Things that no emoji shows: "jam", "zoo", and heads of animals that sleep: "wolf asleep", "lion asleep", "tiger asleep".</summary>
public static class Pictures
{
    [ModuleInitializer]
    public static void Paint()
    {
        Sprite jar = "🫙", strawberry = "🍓";
        Sprite.Paint("jam", 512, canvas =>
        {
            jar.Paint(canvas, new(0, 0, 512, 512));
            // Multiplying tints the jar red and keeps its light and shade, where plain painting
            // would hide them.
            using var jam = new SKPaint { IsAntialias = true, Color = (Color)"#E02438", BlendMode = SKBlendMode.Multiply };
            canvas.DrawRoundRect(new(new(84, 130, 428, 476), 40), jam);
            // The label has the usual blending, so it covers the jam, and the strawberry goes on
            // top of it.
            using var label = new SKPaint { IsAntialias = true, Color = Color.White };
            canvas.DrawRoundRect(new(new(126, 186, 386, 390), 26), label);
            strawberry.Paint(canvas, new(166, 198, 346, 378));
        });
        Sprite.Paint("zoo", 512, canvas =>
        {
            Round(canvas, "#8FD468", new(16, 130, 496, 496), 70);
            // Here x and y are the top left corner, not the middle: the giraffe fills 60 to 280
            // across and 150 to 370 down.
            foreach (var (animal, x, y, size) in new[] { ((Sprite)"🦒", 60f, 150f, 220f), ("🐘", 230, 170, 210), ("🦁", 160, 290, 170) }) animal.Paint(canvas, new(x, y, x + size, y + size));
            // Eight posts, from x 24 to x 430. They come after the animals, so the lion, which
            // reaches down to 460, stands behind the fence.
            for (var x = 24; x < 480; x += 58) Round(canvas, "#D9985B", new(x, 400, x + 34, 490), 14);
            Round(canvas, "#C17F47", new(16, 428, 496, 456), 10);
            // Its sign says ZOO.
            Round(canvas, "#2F4B80", new(96, 16, 416, 150), 36);
            // The letters are drawn as strokes and need no font: a zigzag for the Z and two ovals
            // for the Os.
            using var line = new SKPaint { IsAntialias = true, Color = (Color)"#FFD23F", Style = SKPaintStyle.Stroke, StrokeWidth = 20, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
            using var z = SKPath.ParseSvgPathData("M 132 52 L 192 52 L 132 114 L 192 114");
            canvas.DrawPath(z, line);
            canvas.DrawOval(262, 83, 32, 32, line);
            canvas.DrawOval(350, 83, 32, 32, line);
        });
        // The two figures are parts of the picture's size: how far down the eyes are, and how far
        // each is from the middle.
        Asleep("wolf asleep", "🐺", .48f, .122f);
        Asleep("lion asleep", "🦁", .45f, .122f);
        Asleep("tiger asleep", "🐯", .48f, .13f);
    }

    static void Round(SKCanvas canvas, Color colour, SKRect box, float radius)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawRoundRect(new(box, radius), paint);
    }

    // Lids in the colour of the fur below, and a line where they meet.
    static void Asleep(string name, Sprite head, float eyes, float apart) => Sprite.Paint(name, 512, canvas =>
    {
        head.Paint(canvas, new(0, 0, 512, 512));
        using var line = new SKPaint { IsAntialias = true, Color = (Color)"#4A2C35", Style = SKPaintStyle.Stroke, StrokeWidth = 10, StrokeCap = SKStrokeCap.Round };
        foreach (var side in new[] { -1, 1 })
        {
            // For the wolf's left eye this is x (.5 - .122) * 512 = 193.5 and y 245.8.
            var (x, y) = ((.5f + side * apart) * 512, eyes * 512);
            // The colour is taken .085 below the eye, about 43 pixels. The lid reaches 36 down, so
            // the sample lies outside it, on the fur and not on the eye.
            using var lid = new SKPaint { IsAntialias = true, Color = head.ColorAt(.5f + side * apart, eyes + .085f) };
            canvas.DrawOval(x, y, 22, 36, lid);
            // Angles run clockwise from the right, so 20 to 160 degrees is the lower side of the
            // oval: a line that sags like a closed lid.
            canvas.DrawArc(SKRect.Create(x - 26, y - 10, 52, 26), 20, 140, false, line);
        }
    });
}
