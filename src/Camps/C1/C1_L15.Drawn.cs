/*
 * Paints the pictures of the robot, his car, the torchlight and the toy mountain in code, under
 * names that Pic can use like any other. The robot is drawn once as a whole, and the pieces are
 * cut from that picture by the outlines in pieces. The body has no outline and is drawn by hand.
 * Robot puts pieces together again from the same measures, so they fit where they were cut.
 */
namespace Kestova.Camps;

// What the robot and his car are built of, and the mountain of toys under which all of it lay.
public sealed partial class C1_L15
{
    /// <summary>
    /// Painted at 1024, and CutOut names that size again, so both must agree.
    /// </summary>
    const string Whole = "whole robot";

    /// <summary>Where each piece is in the picture of the whole robot, how large, and its outline there.</summary>
    static readonly Dictionary<string, (float X, float Y, float Size, string Outline)> pieces = new()
    {
        ["robot's body"] = (512, 640, 400, ""),
        ["robot's legs"] = (475, 862, 370, "M 300 762 H 404 Q 512 806 622 762 H 660 V 962 H 300 Z"),
        ["robot's right arm"] = (290, 590, 290, "M 160 480 H 330 L 372 514 L 395 534 H 425 Q 385 575 350 625 L 326 650 H 160 Z"),
        ["robot's left arm"] = (734, 590, 290, "M 864 480 H 694 L 652 514 L 629 534 H 599 Q 639 575 674 625 L 698 650 H 864 Z"),
        ["robot's head"] = (512, 341, 430, "M 310 130 H 714 V 440 H 677 V 455 Q 677 533 595 533 H 430 Q 347 533 347 455 V 440 H 310 Z"),
        ["robot's face"] = (512, 374, 340, "M 414 252 H 610 Q 670 252 670 312 V 436 Q 670 496 610 496 H 414 Q 354 496 354 436 V 312 Q 354 252 414 252 Z"),
    };

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, so the names are known before
    /// any scene asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintThePieces()
    {
        Sprite.Paint(Whole, 1024, () => Group("", 0, 0, 640, 640, Friend("robot", 0, Pose.Explain, 1, -300).AtIt()));
        // Skips the body, which must therefore stay the first entry in pieces. Its outline is
        // empty, and there would be nothing to cut.
        foreach (var name in pieces.Keys.Skip(1)) Sprite.Paint(name, 512, canvas => CutOut(canvas, name));
        Sprite.Paint("robot's body", 512, canvas =>
        {
            LookAt(canvas, "robot's body");
            Drawn.Fill(canvas, "M 512 492 C 600 492 646 560 666 620 C 706 716 650 782 512 782 C 374 782 318 716 358 620 C 378 560 424 492 512 492 Z", "#C6CDE2", "#AFAACB");
            Drawn.PutAround(canvas, "💛", 512, 660, 110);
        });
        Sprite.Paint("head without a face", 512, canvas =>
        {
            CutOut(canvas, "robot's head");
            // CutOut has left the canvas in the measures of the whole robot, so the outline of the
            // face fits without being converted.
            Drawn.Fill(canvas, pieces["robot's face"].Outline, "#2B2145", "#57457E");
            Drawn.PutAround(canvas, "⚙️", 440, 340, 130);
            Drawn.PutAround(canvas, "⚙️", 570, 420, 170);
        });
        // The hole has a radius of 131 and the wheel below one of 123, which leaves 8 all round
        // when the two are laid together.
        Sprite.Paint("car without wheels", 1024, canvas => Drawn.Without(canvas, Wheels(131), () => Car(canvas)));
        Sprite.Paint("car wheels", 1024, canvas => Drawn.Within(canvas, Wheels(123), () => Car(canvas)));
        Sprite.Paint("torchlight in the dark", 512, canvas =>
        {
            // Clear up to .3 of the radius, about 77 pixels, and dark from .63, about 161. Clamp
            // carries the dark on into the corners.
            using var shade = new SKPaint
            {
                Shader = SKShader.CreateRadialGradient(new(256, 256), 256,
                [((SKColor)(Color)"#FFC860").WithAlpha(0), ((SKColor)(Color)"#FFB040").WithAlpha(50), ((SKColor)(Color)"#0E1030").WithAlpha(205)], [.3f, .55f, .63f], SKShaderTileMode.Clamp)
            };
            canvas.DrawPaint(shade);
        });
        Sprite.Paint("mountain of toys", 1280, canvas =>
        {
            Sprite[] toys = ["🧸", "🚗", "📘", "⚽", "🦖", "🪁", "🧩", "🚂", "🎲", "🪀", "🚀", "🎾", "🪆", "📕", "🥁"];
            // Row r has r + 2 toys, from 2 at the top to 9 at the bottom, 44 in all, and toy
            // counts on through the rows. Steps of 4 through 15 toys meet each of them before one
            // repeats. Nothing is random: toy 1 is always the dinosaur, turned by 17 degrees and
            // 251 large.
            for (var (row, toy) = (0, 0); row < 8; row++)
                for (var i = 0; i <= row + 1; i++, toy++)
                {
                    // Without saving and restoring, each toy would be shifted and turned from
                    // where the last one lay.
                    canvas.Save();
                    canvas.Translate(640 + (i * 2 - row - 1) * 84, 130 + row * 132);
                    canvas.RotateDegrees(toy * 47 % 60 - 30);
                    Drawn.PutAround(canvas, toys[toy * 4 % toys.Length], 0, 0, 220 + toy * 31 % 70);
                    canvas.Restore();
                }
        });
    }

    /// <summary>
    /// Makes the square around a piece fill a canvas of 512. For the body the scale is 512 / 400 =
    /// 1.28, and its middle 512, 640 lands on 256, 256. The scale comes first, so the shift is
    /// counted in units of the whole picture.
    /// </summary>
    static void LookAt(SKCanvas canvas, string piece)
    {
        var (x, y, size, _) = pieces[piece];
        canvas.Scale(512 / size);
        canvas.Translate(size / 2 - x, size / 2 - y);
    }

    static void CutOut(SKCanvas canvas, string piece)
    {
        LookAt(canvas, piece);
        Drawn.Part(canvas, Whole, pieces[piece].Outline, 1024);
    }

    static void Car(SKCanvas canvas) => ((Sprite)"scenery/car").Paint(canvas, new(0, 266, 1024, 758));

    static string Wheels(float radius) => Drawn.Circle(249, 614, radius) + Drawn.Circle(801, 614, radius);

    /// <summary>Some pieces of the robot, each where it belongs.</summary>
    static Node Robot(float x, float y, float size, params IEnumerable<string> some) => Group("robot", x, y, 0, 0, some.Select(name =>
    {
        // Finds only names in pieces; another, such as "head without a face", throws a
        // KeyNotFoundException.
        var piece = pieces[name];
        // Counts from the middle of the picture and turns y over, since the canvas counts
        // downwards. At size 1 the head, at 512, 341, goes to 0, 171.
        return Pic(name, (piece.X - 512) * size, (512 - piece.Y) * size, piece.Size * size).Floating();
    }));
}
