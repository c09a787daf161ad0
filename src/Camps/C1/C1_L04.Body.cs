using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

// Teddy with a neck, long arms with hands, and long legs with feet.
public sealed partial class C1_L04
{
    const string StretchedOut = "teddy stretched out/rests";

    /// <summary>He kicks with a leg or waves an arm, or half so: 0 and 1 are his legs, 3 and 4 his arms.</summary>
    internal static Sprite Tickled(int place, bool half) => place switch
    {
        0 or 1 => $"teddy stretched out/leg {place}{(half ? "/half" : "")}",
        3 or 4 => $"teddy stretched out/arm {place - 3}{(half ? "/half" : "")}",
        _ => StretchedOut,
    };

    [ModuleInitializer]
    internal static void PaintTheLongTeddy() => Sprite.Paint("teddy stretched out", 1024, (canvas, about) =>
    {
        Color fur = "#EE9A50", dark = "#CB6E38", pale = "#FFCB92", paler = "#F0A878";
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            canvas.Scale(side, 1, 512, 512);
            var (number, part) = (side > 0 ? 0 : 1, canvas.Save());
            // An arm makes room for the leg that kicks.
            canvas.RotateDegrees(Lifted($"arm {number}", 75) + Lifted($"leg {number}", 55), 380, 590);
            Limb(new(380, 590), new(205, 668), 150);
            // Four fingers and a palm.
            foreach (var (x, y) in new[] { (96f, 632f), (74, 682), (92, 732), (140, 756) }) Ball(x, y, 33, 33, fur, dark);
            Ball(152, 684, 80, 76, fur, dark);
            Ball(150, 688, 44, 41, pale, paler);
            canvas.RestoreToCount(part);
            canvas.RotateDegrees(Lifted($"leg {number}", 30), 410, 825);
            Limb(new(410, 825), new(190, 880), 160);
            // The sole shows, and its toes.
            Ball(112, 890, 88, 104, fur, dark);
            Ball(110, 914, 48, 54, pale, paler);
            foreach (var (x, y) in new[] { (60f, 846f), (92, 824), (130, 824), (162, 848) }) Ball(x, y, 17, 17, pale, paler);
            canvas.Restore();
        }
        Limb(new(512, 460), new(512, 530), 210);
        Ball(512, 738, 236, 244, fur, dark);
        Ball(512, 752, 156, 168, pale, paler);
        // The head is that of the toy, without its ears' shadow on the shoulders.
        canvas.Save();
        canvas.Translate(512, 288);
        canvas.Scale(.95f);
        canvas.Translate(-512, -297);
        using var head = SKPath.ParseSvgPathData("M 256 293 A 256 217 0 0 1 768 293 A 256 217 0 0 1 256 293 Z M 276 140 A 76 76 0 0 1 428 140 A 76 76 0 0 1 276 140 Z M 596 140 A 76 76 0 0 1 748 140 A 76 76 0 0 1 596 140 Z");
        canvas.ClipPath(head, antialias: true);
        ((Sprite)"🧸").Paint(canvas, SKRect.Create(1024, 1024));
        canvas.Restore();

        float Lifted(string limb, float angle) => about[0] != limb ? 0 : about.Length > 1 ? angle * .5f : angle;

        void Limb(SKPoint from, SKPoint to, float thick) => Plush.Limb(canvas, from, to, thick, fur, dark);

        void Ball(float x, float y, float wide, float high, Color light, Color edge) => Plush.Ball(canvas, x, y, wide, high, light, edge);
    });
}
