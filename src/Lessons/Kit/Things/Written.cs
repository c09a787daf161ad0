/*
 * Draws the pictures for books on canvases of 512 by 512 and hands them to Sprite.Paint, each
 * under its name. Paint runs as a module initializer, so the names are registered without a call
 * from elsewhere. The drawings share Write for their words, and Write shares one typeface. Shapes
 * come first and words, lines and emoji on top, so the order of the calls is the order of depth.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Drawn;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>What a book is made of, as pictures: "page", "word", "sentence", "title" and "writer"; and a "scribble" in white, which any crayon colours.</summary>
public static class Written
{
    /// <summary>
    /// Being lazy, it opens the font file when the first word is written, not when the class is
    /// first touched, and keeps the typeface for later words. Where the file gives no typeface, the
    /// default one is used.
    /// </summary>
    static readonly Lazy<SKTypeface> letters = new(() => SKTypeface.FromFile(Assets.Module("@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf")) ?? SKTypeface.Default);

    [ModuleInitializer]
    public static void Paint()
    {
        // One page of an open book stands up and is about to be turned.
        Sprite.Paint("page", 512, canvas =>
        {
            Fill(canvas, "M 20 190 Q 20 170 40 170 H 472 Q 492 170 492 190 V 440 Q 492 460 472 460 H 40 Q 20 460 20 440 Z", "#4FA3FF", "#2F7FD6");
            Fill(canvas, "M 42 180 Q 150 146 256 190 V 438 Q 150 396 42 430 Z", "#FFFDF5", "#EFE6D0");
            Fill(canvas, "M 470 180 Q 362 146 256 190 V 438 Q 362 396 470 430 Z", "#FFFDF5", "#EFE6D0");
            Lines(canvas, 76, 216, 4, 140);
            // The raised page comes after both flat ones and their lines, and starts and ends on
            // the fold at x 256, from 190 down to 438.
            Fill(canvas, "M 256 190 Q 290 70 440 40 Q 452 40 450 54 L 424 300 Q 316 330 256 438 Z", "#FFE08A", "#FFC04A");
            Line(canvas, "M 312 170 L 412 128 M 306 222 L 406 184 M 300 274 L 398 240", "#B97B4B", 15);
        });
        Sprite.Paint("word", 512, canvas =>
        {
            Fill(canvas, "M 60 130 H 452 Q 492 130 492 170 V 342 Q 492 382 452 382 H 60 Q 20 382 20 342 V 170 Q 20 130 60 130 Z", "#FFE08A", "#FFC93C");
            Write(canvas, "fox", 256, 312, 210, "#35507F");
        });
        Sprite.Paint("sentence", 512, canvas =>
        {
            Fill(canvas, "M 40 60 H 472 Q 500 60 500 88 V 424 Q 500 452 472 452 H 40 Q 12 452 12 424 V 88 Q 12 60 40 60 Z", "#FFFFFF", "#EDF3FA");
            Line(canvas, "M 44 196 H 468 M 44 312 H 468 M 44 420 H 468", "#BFE0FA", 8);
            // The baselines 180, 296 and 406 lie 16, 16 and 14 above the ruled lines. Whoever
            // moves one set must move the other.
            Write(canvas, "The fox", 256, 180, 100, "#35507F");
            Write(canvas, "has a red", 256, 296, 100, "#35507F");
            Write(canvas, "car.", 256, 406, 100, "#35507F");
        });
        Sprite.Paint("title", 512, canvas =>
        {
            Fill(canvas, "M 96 16 H 420 Q 444 16 444 40 V 472 Q 444 496 420 496 H 96 Q 68 496 68 468 V 44 Q 68 16 96 16 Z", "#FF8FB8", "#E0557A");
            Line(canvas, "M 104 18 V 494", "#C23F66", 16);
            Fill(canvas, "M 140 66 H 404 Q 416 66 416 78 V 250 Q 416 262 404 262 H 140 Q 128 262 128 250 V 78 Q 128 66 140 66 Z", "#FFF6E0", "#FFE9C2");
            Write(canvas, "My first", 272, 150, 66, "#C23F66");
            Write(canvas, "book", 272, 236, 92, "#C23F66");
            ((Sprite)"🦊").Paint(canvas, new(182, 286, 362, 466));
        });
        Sprite.Paint("writer", 512, canvas =>
        {
            ((Sprite)"👩🏻").Paint(canvas, new(86, 4, 426, 344));
            // The sheet begins at 330, above the lower edge of the figure at 344, and so hides
            // where the figure is cut off.
            Fill(canvas, "M 30 330 H 482 L 506 488 H 6 Z", "#FFFDF5", "#E3ECF6");
            Line(canvas, "M 76 376 H 300 M 66 420 H 250", "#8FA9C7", 15);
            ((Sprite)"✍️").Paint(canvas, new(250, 240, 500, 490));
        });
        Sprite.Paint("scribble", 512, canvas =>
        {
            var way = "M 40 120";
            // Each turn adds one stroke up and one down, a little further right. Turn 0 goes to 70
            // 36 and 44 452, turn 8 to 438 64 and 444 452; the remainders make the ends uneven.
            for (var i = 0; i < 9; i++) way += FormattableString.Invariant($" L {70 + i * 46} {36 + i % 3 * 14} L {44 + i * 50} {452 - i % 4 * 16}");
            Line(canvas, way, "#FFFFFF", 34);
        });

        static void Lines(SKCanvas canvas, float x, float y, int count, float width)
        {
            // Rows are 48 apart: from 216, the fourth lies at 360. The invariant format keeps a
            // decimal comma out of the path, which would change its numbers.
            for (var i = 0; i < count; i++) Line(canvas, FormattableString.Invariant($"M {x} {y + i * 48} q {width / 2} -16 {width} 8"), "#B9C6D6", 14);
        }
    }

    /// <summary>
    /// The x is the middle of the text and y its baseline, not its top.
    /// </summary>
    static void Write(SKCanvas canvas, string text, float x, float y, float size, Color color)
    {
        using var font = new SKFont(letters.Value, size);
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawText(text, x, y, SKTextAlign.Center, font, paint);
    }
}
