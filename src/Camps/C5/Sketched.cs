using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pictures of things that no emoji shows: "sandcastle", "sun cream".</summary>
static class Sketched
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint("sandcastle", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 150 V 20 M 92 236 V 130 M 420 236 V 130", "#B97B4B", 10);
            Drawn.Fill(canvas, "M 260 16 L 344 46 L 260 76 Z", "#FF6F6F", "#E5484D");
            Drawn.Fill(canvas, "M 96 128 L 156 150 L 96 172 Z", "#58BFFF", "#2F8BE0");
            Drawn.Fill(canvas, "M 424 128 L 484 150 L 424 172 Z", "#FFC93C", "#F2A93B");
            Tower(256, 138, 150, 330);
            Tower(92, 222, 132, 250);
            Tower(420, 222, 132, 250);
            Drawn.Fill(canvas, "M 100 316 H 412 V 470 H 100 Z", "#FFD98A", "#E3AE55");
            for (var x = 118; x < 400; x += 60) Drawn.Fill(canvas, $"M {x} 322 V 290 H {x + 34} V 322 Z", "#FFE29A", "#F6CC78");
            Drawn.Fill(canvas, "M 210 470 V 400 A 46 46 0 0 1 302 400 V 470 Z", "#A9704A", "#7A4E2E");
            foreach (var (x, y) in new[] { (256f, 226f), (92, 296), (420, 296) }) Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 15} {y + 30} V {y} A 15 15 0 0 1 {x + 15} {y} V {y + 30} Z"), "#A9704A", "#7A4E2E");
            Drawn.Fill(canvas, "M 2 474 Q 40 438 130 452 Q 256 430 384 452 Q 472 438 510 474 Q 480 500 256 500 Q 32 500 2 474 Z", "#FFE29A", "#D9A04A");
            ((Sprite)"🐚").Paint(canvas, new(130, 344, 190, 404));
            ((Sprite)"⭐").Paint(canvas, new(326, 346, 384, 404));

            void Tower(float x, float top, float wide, float high)
            {
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - wide / 2 + 8} {top} H {x + wide / 2 - 8} L {x + wide / 2} {top + high} H {x - wide / 2} Z"), "#FFE29A", "#E3AE55");
                for (var i = -1; i <= 1; i++) Drawn.Fill(canvas, FormattableString.Invariant($"M {x + i * wide * .36f - 17} {top + 8} V {top - 26} H {x + i * wide * .36f + 17} V {top + 8} Z"), "#FFE9B0", "#FFE29A");
            }
        });
        // The sun stands where the bottle has its drop.
        Sprite.Paint("sun cream", 512, canvas =>
        {
            ((Sprite)"🧴").Paint(canvas, new(0, 0, 512, 512));
            Drawn.Fill(canvas, "M 166 256 H 346 Q 366 256 366 276 V 436 Q 366 456 346 456 H 166 Q 146 456 146 436 V 276 Q 146 256 166 256 Z", "#FFFFFF", "#FFF0D6");
            ((Sprite)"☀️").Paint(canvas, new(166, 266, 346, 446));
        });
    }
}
