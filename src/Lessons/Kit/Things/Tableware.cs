using System.Runtime.CompilerServices;
using static Kestova.Lessons.Drawn;

namespace Kestova.Lessons;

/// <summary>What stands on a table, each thing alone: "plate", "fork", "glass", "napkin", "jug" with water, and the "table" itself.</summary>
static class Tableware
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("plate", 512, canvas =>
        {
            Fill(canvas, "M 16 256 A 240 240 0 0 1 496 256 A 240 240 0 0 1 16 256 Z", "#FFFFFF", "#C9D9EA");
            Line(canvas, "M 46 256 A 210 210 0 0 1 466 256 A 210 210 0 0 1 46 256 Z", "#58A8FF", 14);
            Fill(canvas, "M 106 256 A 150 150 0 0 1 406 256 A 150 150 0 0 1 106 256 Z", "#E3ECF6", "#FFFFFF");
        });
        Sprite.Paint("fork", 512, canvas =>
        {
            Line(canvas, "M 256 250 V 480", "#8FA3BC", 46);
            Line(canvas, "M 160 40 V 170 Q 166 250 256 258 Q 346 250 352 170 V 40 M 224 40 V 190 M 288 40 V 190", "#8FA3BC", 34);
            Line(canvas, "M 256 262 V 470", "#C9D6E6", 20);
            Line(canvas, "M 160 44 V 170 Q 168 236 256 244 Q 344 236 352 170 V 44 M 224 44 V 190 M 288 44 V 190", "#DCE6F2", 14);
        });
        Sprite.Paint("glass", 512, canvas =>
        {
            Fill(canvas, "M 112 40 H 400 L 362 470 Q 360 486 344 486 H 168 Q 152 486 150 470 Z", "#D6F0FFB0", "#A9DBF7C0");
            Line(canvas, "M 112 40 H 400 L 362 470 Q 360 486 344 486 H 168 Q 152 486 150 470 Z", "#7FB6DC", 12);
            Line(canvas, "M 168 90 L 192 420", "#FFFFFF", 20);
        });
        Sprite.Paint("napkin", 512, canvas =>
        {
            Fill(canvas, "M 66 60 H 446 Q 458 60 458 72 V 330 L 330 458 H 66 Q 54 458 54 446 V 72 Q 54 60 66 60 Z", "#FFC3D9", "#FF9CC0");
            Line(canvas, "M 92 98 H 420 V 320 M 92 98 V 420 H 320", "#FFFFFF", 14);
            Fill(canvas, "M 458 330 L 330 458 V 346 Q 330 330 346 330 Z", "#F2647A", "#E0557A");
        });
        Sprite.Paint("jug", 512, canvas =>
        {
            Line(canvas, "M 366 150 Q 486 150 470 262 Q 456 360 360 356", "#7FB6DC", 32);
            Fill(canvas, "M 70 60 L 130 84 H 372 L 392 440 Q 392 480 352 480 H 150 Q 110 480 112 440 L 126 130 Z", "#D6F0FF", "#BFE6FF");
            Fill(canvas, "M 124 210 Q 190 180 250 210 T 378 208 L 390 440 Q 390 478 352 478 H 152 Q 112 478 114 440 Z", "#58BFFF", "#2F8FE0");
            Line(canvas, "M 70 60 L 130 84 H 372 L 392 440 Q 392 480 352 480 H 150 Q 110 480 112 440 L 126 130 Z", "#7FB6DC", 12);
        });
        Sprite.Paint("table", 512, canvas =>
        {
            Line(canvas, "M 130 210 V 350 M 382 210 V 350", "#8A5A3C", 28);
            Line(canvas, "M 62 220 V 440 M 450 220 V 440", "#A9704A", 38);
            Fill(canvas, "M 110 120 H 402 L 500 220 Q 504 248 480 248 H 32 Q 8 248 12 220 Z", "#E0A878", "#B97B4B");
        });
    }
}
