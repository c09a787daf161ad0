/*
 * Gives a coughing panda, a blanket and five robot mouths to Sprite.Paint, each as a name, a size
 * of 512 and a drawing callback. The runtime starts this as the module loads, so no lesson has to
 * call it first. Screen, Round and Panda are the shared brushes; within a callback, later shapes
 * cover earlier ones, so the order of the calls is part of the picture.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>
/// Panda, who coughs: "panda cough". The mouths of a robot: "robot says a", "robot says o", "robot says m", "robot is glad", "robot is worried". And a "blanket".
/// </summary>
static class Ailing
{
    /// <summary>
    /// A module initializer has to stay static, without parameters or result, and at least
    /// internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("panda cough", 512, canvas =>
        {
            Panda(canvas, 20, 60, 380);
            // Wide enough to hide the flat mouth that Panda has just drawn: that reaches about 30
            // to either side of 210, this 34.
            Round(canvas, 210, 346, 34, 40, "#6E1730");
            Round(canvas, 210, 366, 20, 16, "#FF7D94");
            foreach (var (x, y, size) in new[] { (300f, 376f, 64f), (372, 410, 88), (456, 360, 110) }) Round(canvas, x, y, size / 2, size / 2 * .84f, "#BFD9F2");
            foreach (var way in new[] { "M 282 330 L 322 310", "M 300 446 L 346 482" }) Drawn.Line(canvas, way, "#7FA6D6", 10);
        });
        // A patchwork one, with a corner turned over.
        Sprite.Paint("blanket", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 44 96 Q 150 60 256 88 Q 360 116 468 84 Q 484 190 462 280 Q 446 370 474 452 Q 360 480 256 456 Q 150 432 40 462 Q 60 360 46 280 Q 30 190 44 96 Z", "#FFFFFF", "#DCE6F2");
            string[] patches = ["#FF9DAB", "#8EC5FF", "#FFE07A", "#9BDB8A", "#C4A2FA", "#FFB46B", "#8EC5FF", "#FFE07A", "#FF9DAB"];
            for (var i = 0; i < 9; i++)
            {
                // Column, then row by whole division: patch 5 starts at 322, 226. Patches are 116
                // wide in steps of 126, so white seams stay between them.
                var (x, y) = (70 + i % 3 * 126, 112 + i / 3 * 114);
                Drawn.Fill(canvas, $"M {x} {y} Q {x + 58} {y + 10} {x + 116} {y} V {y + 104} Q {x + 58} {y + 112} {x} {y + 104} Z", patches[i], ((Color)patches[i]).Darker(.12f));
                if (i % 2 == 0) ((Sprite)"⭐").Paint(canvas, SKRect.Create(x + 30, y + 26, 56, 56));
            }
            // Comes last, since it lies over the ninth patch.
            Drawn.Fill(canvas, "M 474 452 Q 400 470 330 462 Q 350 380 462 330 Q 456 400 474 452 Z", "#F4F8FF", "#B9C8DE");
        });
        Screen("robot says a", "M 176 220 Q 256 200 336 220 Q 346 300 256 312 Q 166 300 176 220 Z", true);
        Screen("robot says o", "M 216 256 A 40 44 0 0 1 296 256 A 40 44 0 0 1 216 256 Z", true);
        Screen("robot says m", "M 176 256 H 336", false);
        Screen("robot is glad", "M 150 216 Q 256 340 362 216", false);
        Screen("robot is worried", "M 150 296 Q 180 226 206 264 T 262 264 T 318 264 T 362 240", false);
    }

    /// <summary>
    /// An open mouth needs a closed path to fill; any other is only a stroke.
    /// </summary>
    static void Screen(string name, string mouth, bool isOpen) => Sprite.Paint(name, 512, canvas =>
    {
        Drawn.Fill(canvas, "M 90 140 H 422 Q 472 140 472 190 V 322 Q 472 372 422 372 H 90 Q 40 372 40 322 V 190 Q 40 140 90 140 Z", "#24324F", "#141D33");
        if (isOpen) Drawn.Fill(canvas, mouth, "#7FF0FF", "#38C6F0");
        else Drawn.Line(canvas, mouth, "#6FE6FF", 24);
    });

    /// <summary>
    /// Takes the middle and half the width and height, so callers halve their sizes.
    /// </summary>
    static void Round(SKCanvas canvas, float x, float y, float wide, float high, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawOval(x, y, wide, high, paint);
    }

    /// <summary>A panda's head that doesn't smile.</summary>
    static void Panda(SKCanvas canvas, float x, float y, float size)
    {
        Sprite head = "🐼";
        head.Paint(canvas, SKRect.Create(x, y, size, size));
        var (mx, my) = (x + size * .5f, y + size * .745f);
        // Covers the smile in a colour taken from the head itself, before the straight mouth goes
        // on top.
        Round(canvas, mx, my + size * .012f, size * .13f, size * .06f, head.ColorAt(.5f, .85f));
        // These are fractions, and a decimal comma from the computer's language would spoil the
        // path.
        Drawn.Line(canvas, FormattableString.Invariant($"M {mx - size * .08f} {my} H {mx + size * .08f}"), "#3A2B3B", size * .024f);
    }
}
