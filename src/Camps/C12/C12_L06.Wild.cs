using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.SoftShapes;

namespace Kestova.Camps;

// A crocodile that looks like a log, and a snake whose mouth is wide enough for an egg.
public sealed partial class C12_L06
{
    const string Crocodile = "crocodile like a log", Snake = "snake with a wide mouth", Bulge = "bulge in a snake";

    static readonly Color bark = "#93784A", snakeGreen = "#4CC46F";

    [ModuleInitializer]
    internal static void PaintTheWild()
    {
        Sprite.Paint(Crocodile, 1000, canvas =>
        {
            canvas.Scale(1, 1.35f, 0, 580);
            foreach (var x in new[] { 520, 800 }) Drawn.Tube(canvas, $"M {x} 620 q 10 50 -6 84 h -34", bark.Darker(.25f), 52);
            for (var x = 520; x < 940; x += 62) Ball(canvas, x, 486 + (x - 520) * .06f, 34, 34, bark.Darker(.15f));
            Solid(canvas, "M 380 560 C 400 470 520 480 640 484 C 780 488 880 530 990 500 C 950 610 800 660 640 664 C 500 668 400 650 380 560 Z", bark, 30);
            Solid(canvas, "M 70 612 C 200 632 330 626 470 606 L 480 650 C 330 676 170 662 96 648 C 70 640 60 626 70 612 Z", "#D9C48F", 14);
            for (var x = 84; x < 400; x += 52) Drawn.Fill(canvas, $"M {x} 604 h 30 l -15 32 Z", "#FFFFFF", "#F1EBDD");
            Solid(canvas, "M 24 566 C 24 530 70 520 130 528 C 240 538 330 530 400 486 C 480 470 520 540 490 604 C 330 626 140 620 50 608 C 30 602 24 588 24 566 Z", bark, 26);
            foreach (var x in new[] { 470, 750 }) Drawn.Tube(canvas, $"M {x} 630 q 10 50 -6 90 h -34", bark, 56);
            Ball(canvas, 414, 476, 58, 46, bark);
            Ball(canvas, 404, 472, 36, 27, Color.White);
            Ball(canvas, 398, 474, 27, 21, "#2B1A20");
            Ball(canvas, 389, 466, 9, 7, Color.White);
            Drawn.Line(canvas, "M 60 606 Q 300 628 470 596 q 24 -8 30 -30", "#5C4728", 9);
            Ball(canvas, 66, 538, 12, 8, "#5C4728");
        });
        Sprite.Paint(Bulge, 256, canvas => Ball(canvas, 128, 128, 110, 100, snakeGreen));
        Sprite.Paint(Snake, 1000, canvas =>
        {
            Drawn.Tube(canvas, "M 300 660 L 800 660 Q 900 660 968 600", snakeGreen, 110);
            for (var x = 480; x < 900; x += 120) Ball(canvas, x, 628, 34, 13, "#F4E25A");
            Ball(canvas, 230, 540, 206, 196, snakeGreen);
            Ball(canvas, 180, 612, 124, 104, "#8E3048");
            Ball(canvas, 184, 664, 70, 40, "#E5697C");
            foreach (var x in new[] { 140, 290 })
            {
                Ball(canvas, x, 430, 46, 52, Color.White);
                Ball(canvas, x - 6, 436, 29, 34, "#2B1A20");
                Ball(canvas, x - 16, 422, 9, 11, Color.White);
            }
        });
    }
}
