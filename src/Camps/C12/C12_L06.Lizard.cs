/*
 * Paints the lizard in three forms out of two painters, LizardsTail and LizardsBody, and registers
 * them together with the leaf while the assembly loads. The whole animal calls both painters and
 * each part calls one, so a change to a painter shows in the whole and in the part alike. Both
 * colour with scales, which keeps tail and body of one piece.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.SoftShapes;

namespace Kestova.Camps;

// A lizard on its four feet, whose tail comes off, and a leaf that is broad enough for a frog.
public sealed partial class C12_L06
{
    const string Lizard = "lizard on four feet";

    static readonly Color scales = "#3DBE8B";

    [ModuleInitializer]
    internal static void PaintTheLizard()
    {
        Sprite.Paint(Lizard, 512, canvas =>
        {
            canvas.Save();
            canvas.Translate(74, 44);
            LizardsTail(canvas);
            canvas.Restore();
            LizardsBody(canvas);
        });
        Sprite.Paint(NoTail, 512, LizardsBody);
        Sprite.Paint(Tail, 512, LizardsTail);
        Sprite.Paint(Leaf, 512, canvas =>
        {
            Solid(canvas, "M 24 300 C 100 96 380 70 492 196 C 420 400 150 440 24 300 Z", "#4DB85A", 34);
            Drawn.Line(canvas, "M 4 318 Q 200 240 470 200", "#C6EEA2", 13);
            Drawn.Line(canvas, "M 150 266 Q 190 200 250 160 M 250 238 Q 300 184 350 150 M 170 262 Q 230 320 290 346 M 270 234 Q 330 276 390 290", "#9BDA84", 7);
        });
    }

    /// <summary>It begins in the middle.</summary>
    static void LizardsTail(SKCanvas canvas) => Solid(canvas, "M 240 210 C 330 220 372 236 420 130 C 446 250 360 340 236 306 Z", scales, 24);

    static void LizardsBody(SKCanvas canvas)
    {
        // These two legs are darker and come before the body, which covers their tops; the next
        // two come after it and look nearer. The feet point left, to the side where the head is.
        foreach (var leg in new[] { "M 196 340 Q 232 384 206 426 h -30", "M 318 340 Q 356 380 332 426 h -30" }) Drawn.Tube(canvas, leg, scales.Darker(.25f), 34);
        Solid(canvas, "M 92 300 C 110 220 300 222 356 300 C 362 372 250 392 190 388 C 120 384 84 350 92 300 Z", scales, 30);
        foreach (var leg in new[] { "M 160 356 Q 122 392 140 440 h -34", "M 284 360 Q 248 396 266 440 h -34" }) Drawn.Tube(canvas, leg, scales, 38);
        foreach (var (x, y) in new[] { (230f, 268f), (282, 276), (256, 312) }) Ball(canvas, x, y, 13, 11, "#2A9A6C");
        Ball(canvas, 136, 222, 116, 98, scales);
        Ball(canvas, 126, 262, 88, 44, "#BFEFC0");
        foreach (var x in new[] { 86, 174 })
        {
            Ball(canvas, x, 172, 46, 48, scales);
            Ball(canvas, x - 3, 174, 35, 38, Color.White);
            Ball(canvas, x - 6, 178, 24, 29, "#2B1A20");
            Ball(canvas, x - 14, 166, 9, 10, Color.White);
            Ball(canvas, x + 2, 190, 5, 5, Color.White);
            using var blush = new SKPaint { Color = (SKColor)(Color)"#FF7D92C0", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
            // Sets the cheeks 1.7 times as far from 130 as the eyes: the eye at 86 gives 130 - 44
            // * 1.7 = 55.2, the one at 174 gives 204.8.
            canvas.DrawOval(130 + (x - 130) * 1.7f, 240, 19, 14, blush);
        }
        Drawn.Line(canvas, "M 84 246 Q 128 286 172 246", "#1F6B4C", 9);
    }
}
