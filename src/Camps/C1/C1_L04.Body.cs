using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

// Teddy with a neck, long arms with hands, and long legs with feet.
public sealed partial class C1_L04
{
    const string StretchedOut = "teddy stretched out";

    [ModuleInitializer]
    internal static void PaintTheLongTeddy() => Sprite.Paint(StretchedOut, 1024, canvas =>
    {
        SKColor fur = new(0xEE, 0x9A, 0x50), dark = new(0xCB, 0x6E, 0x38), pale = new(0xFF, 0xCB, 0x92), paler = new(0xF0, 0xA8, 0x78);
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            canvas.Scale(side, 1, 512, 512);
            Limb(new(380, 590), new(205, 668), 150);
            Limb(new(410, 825), new(190, 880), 160);
            // Four fingers and a palm.
            foreach (var (x, y) in new[] { (96f, 632f), (74, 682), (92, 732), (140, 756) }) Ball(x, y, 33, 33, fur, dark);
            Ball(152, 684, 80, 76, fur, dark);
            Ball(150, 688, 44, 41, pale, paler);
            // The sole shows, and its toes.
            Ball(112, 890, 88, 104, fur, dark);
            Ball(110, 914, 48, 54, pale, paler);
            foreach (var (x, y) in new[] { (60f, 846f), (92, 824), (130, 824), (162, 848) }) Ball(x, y, 17, 17, pale, paler);
            canvas.Restore();
        }
        Limb(new(512, 460), new(512, 530), 210);
        Ball(512, 712, 234, 214, fur, dark);
        Ball(512, 726, 154, 148, pale, paler);
        // The head is that of the toy, without its ears' shadow on the shoulders.
        canvas.Save();
        canvas.Translate(512, 288);
        canvas.Scale(.95f);
        canvas.Translate(-512, -297);
        using var head = SKPath.ParseSvgPathData("M 256 293 A 256 217 0 0 1 768 293 A 256 217 0 0 1 256 293 Z M 276 140 A 76 76 0 0 1 428 140 A 76 76 0 0 1 276 140 Z M 596 140 A 76 76 0 0 1 748 140 A 76 76 0 0 1 596 140 Z");
        canvas.ClipPath(head, antialias: true);
        ((Sprite)"🧸").Paint(canvas, SKRect.Create(1024, 1024));
        canvas.Restore();

        void Limb(SKPoint from, SKPoint to, float thick)
        {
            using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = thick, Color = dark };
            canvas.DrawLine(from, to, paint);
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, thick * .11f);
            (paint.MaskFilter, paint.StrokeWidth, paint.Color) = (soft, thick * .68f, fur);
            canvas.DrawLine(from - new SKPoint(0, thick * .08f), to - new SKPoint(0, thick * .08f), paint);
        }

        void Ball(float x, float y, float wide, float high, SKColor light, SKColor edge)
        {
            using var shade = SKShader.CreateRadialGradient(new(x - wide * .2f, y - high * .3f), Math.Max(wide, high) * 1.35f, [light, light, edge], [0, .45f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = shade };
            canvas.DrawOval(x, y, wide, high, paint);
        }
    });
}
