/*
 * Draws four table things from path strings on canvases of 512 by 512, with y counted downwards,
 * and hands each drawing to Sprite.Paint under its name. Nobody has to call Paint: as a module
 * initializer it is run by the runtime before other code of this module is used. Within a drawing,
 * what is painted later covers what came before.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Drawn;

namespace Kestova.Lessons;

/// <summary>What stands on a table, each thing alone: "fork", "glass", "jug" with water, and the "table" itself. "plate", "napkin" and "🍽️" are formed in space.</summary>
static class Tableware
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("fork", 512, canvas =>
        {
            // Both dark strokes come before both light ones, so no dark edge crosses the light
            // handle. The rim is the difference in width: 46 under 20 leaves 13 on each side.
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
        Sprite.Paint("jug", 512, canvas =>
        {
            // The handle comes first, and its ends lie inside the body, which then covers them.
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
