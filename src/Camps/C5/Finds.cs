using System.Runtime.CompilerServices;
using static Kestova.Camps.Drawn;

namespace Kestova.Camps;

/// <summary>Pictures of things that no emoji shows: an "acorn", a "forest", a "vase", a "pirate hat".</summary>
static class Finds
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint("acorn", 512, canvas =>
        {
            canvas.RotateDegrees(16, 256, 256);
            Line(canvas, "M 262 96 Q 262 52 292 26", "#7A4A2C", 26);
            Fill(canvas, "M 112 214 H 400 Q 402 372 256 490 Q 110 372 112 214 Z", "#F0B05A", "#C4772E");
            Fill(canvas, "M 156 236 H 204 Q 190 340 240 430 Q 150 350 156 236 Z", "#FFD692A0", "#FFD69200");
            Fill(canvas, "M 70 214 Q 78 84 256 80 Q 434 84 442 214 Q 446 250 410 250 H 102 Q 66 250 70 214 Z", "#A9704A", "#7A4A2C");
            // Its cap has little scales.
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 7 - row; i++)
                    Line(canvas, FormattableString.Invariant($"M {110 + row * 24 + i * 48} {214 - row * 44} q 18 18 36 0"), "#C99468", 9);
        });
        Sprite.Paint("forest", 512, canvas =>
        {
            Fill(canvas, "M 8 440 Q 10 396 90 392 H 422 Q 502 396 504 440 Q 502 492 256 494 Q 10 492 8 440 Z", "#9BDB72", "#5DB05F");
            foreach (var (tree, x, y, size) in new[] { ("🌲", 132f, 150f, 250f), ("🌳", 256, 140, 280), ("🌲", 384, 150, 250), ("🌳", 80, 270, 270), ("🌲", 216, 274, 290), ("🌳", 330, 280, 260), ("🌲", 434, 286, 250) })
                ((Sprite)tree).Paint(canvas, new(x - size / 2, y - size / 2 + 40, x + size / 2, y + size / 2 + 40));
        });
        Sprite.Paint("vase", 512, canvas =>
        {
            const string body = "M 186 40 H 326 Q 344 40 340 62 Q 318 116 330 156 Q 436 222 428 322 Q 420 420 338 472 H 174 Q 92 420 84 322 Q 76 222 182 156 Q 194 116 172 62 Q 168 40 186 40 Z";
            Fill(canvas, body, "#FFFFFF", "#D5E2F2");
            Line(canvas, "M 186 60 H 326 M 188 146 H 324 M 172 452 H 340", "#3F6FD0", 16);
            Line(canvas, "M 110 246 Q 256 210 402 246", "#3F6FD0", 12);
            // Blue flowers on white.
            foreach (var (x, y, size) in new[] { (256f, 332f, 44f), (150, 326, 28), (362, 326, 28) })
            {
                for (var i = 0; i < 5; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 - MathF.PI / 2);
                    Line(canvas, FormattableString.Invariant($"M {x + cos * size * .8f} {y + sin * size * .8f} l .1 0"), "#4F86E8", size);
                }
                Line(canvas, FormattableString.Invariant($"M {x} {y} l .1 0"), "#FFD23F", size * .7f);
            }
            Line(canvas, "M 196 404 Q 256 436 316 404", "#3F6FD0", 12);
        });
        Sprite.Paint("pirate hat", 512, canvas =>
        {
            Fill(canvas, "M 20 330 Q 60 300 96 240 Q 140 110 256 104 Q 372 110 416 240 Q 452 300 492 330 Q 500 392 430 396 Q 340 350 256 350 Q 172 350 82 396 Q 12 392 20 330 Z", "#3F4A6B", "#232B42");
            Line(canvas, "M 44 350 Q 150 300 256 300 Q 362 300 468 350", "#FFD23F", 16);
            Line(canvas, "M 212 208 Q 212 166 256 166 Q 300 166 300 208 Q 300 232 280 238 V 256 H 232 V 238 Q 212 232 212 208 Z", "#FFFFFF", 10);
            Fill(canvas, "M 212 208 Q 212 166 256 166 Q 300 166 300 208 Q 300 232 280 238 V 256 H 232 V 238 Q 212 232 212 208 Z", "#FFFFFF", "#E9EDF4");
            Line(canvas, "M 238 210 l .1 0 M 274 210 l .1 0", "#232B42", 20);
        });
    }
}
