/*
 * Registers a drawn "one sock" with Sprite as the assembly starts: body first, then toe, heel and
 * stripes, clipped to its outline.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>The emoji shows a pair of socks; S is for "one sock".</summary>
static class OneSock
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint() => Sprite.Paint("one sock", 512, canvas =>
    {
        const string whole = "M -28 -60 H 18 V 2 Q 20 16 36 20 L 50 25 Q 64 34 56 49 Q 48 60 30 58 L -8 50 Q -32 42 -30 18 Z";
        canvas.Translate(196, 256);
        // Comes after the move, so 196 and 256 stay unscaled: the cuff's y of -60 lands at 256 -
        // 60 * 3.8 = 28.
        canvas.Scale(3.8f);
        Fill(canvas, whole, "#6BDB7C", "#43B257");
        using var sock = SKPath.ParseSvgPathData(whole);
        canvas.ClipPath(sock, antialias: true);
        Fill(canvas, "M 34 10 H 70 V 64 H 26 Q 44 40 34 10 Z", "#55ACFF", "#2F86EA");
        Fill(canvas, "M -40 14 Q -8 18 -4 60 H -40 Z", "#55ACFF", "#2F86EA");
        Line(canvas, "M -30 -48 H 20 M -30 -34 H 20", "#FFD95A", 7);
    });
}
