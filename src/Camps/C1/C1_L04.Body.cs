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
        SKColor fur = new(0xE8, 0x93, 0x48), dark = new(0xB9, 0x5A, 0x2C), pale = new(0xFF, 0xCB, 0x92), paler = new(0xF0, 0xA8, 0x78);
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            canvas.Scale(side, 1, 512, 512);
            Limb(new(390, 530), new(190, 625), 128);
            Limb(new(410, 750), new(200, 855), 160);
            // Four fingers and a palm.
            foreach (var (x, y) in new[] { (80f, 600f), (56, 648), (74, 698), (122, 722) }) Ball(x, y, 31, 31, fur, dark);
            Ball(134, 650, 74, 70, fur, dark);
            Ball(134, 652, 42, 39, pale, paler);
            // The sole shows, and its toes.
            Ball(122, 880, 92, 106, fur, dark);
            Ball(122, 905, 50, 56, pale, paler);
            foreach (var (x, y) in new[] { (70f, 836f), (104, 815), (142, 815), (174, 838) }) Ball(x, y, 17, 17, pale, paler);
            canvas.Restore();
        }
        Limb(new(512, 380), new(512, 470), 200);
        Ball(512, 628, 214, 190, fur, dark);
        Ball(512, 640, 138, 130, pale, paler);
        // The head is that of the toy, without its ears' shadow on the shoulders.
        canvas.Save();
        canvas.Translate(512, 232);
        canvas.Scale(.84f);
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
