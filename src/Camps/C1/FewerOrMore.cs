/*
 * Paints two pictures from SVG paths and registers them with Sprite by name. The module
 * initializer does so as the assembly starts, so nobody has to call Paint.
 */
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>The emoji shows a pair of socks, but S is for "one sock"; and noodles want a "fork and chopsticks".</summary>
static class FewerOrMore
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("one sock", 512, Sock);
        Sprite.Paint("fork and chopsticks", 512, canvas =>
        {
            Line(canvas, "M 92 50 V 190 M 144 50 V 190 M 196 50 V 190", "#8FA3BF", 24);
            Fill(canvas, "M 80 176 H 208 Q 212 268 144 276 Q 76 268 80 176 Z", "#B9C8DC", "#8FA3BF");
            Line(canvas, "M 144 262 V 462", "#8FA3BF", 32);
            Line(canvas, "M 296 44 L 316 470 M 400 44 L 372 470", "#E2574C", 24);
            // Covers the upper ends of the red lines, so it comes after them: at y 130 the left
            // one is at 296 + 20 * 86 / 426 = 300.
            Line(canvas, "M 296 44 L 300 130 M 400 44 L 395 130", "#FFC93C", 24);
        });
    }

    static void Sock(SKCanvas canvas)
    {
        const string whole = "M -28 -60 H 18 V 2 Q 20 16 36 20 L 50 25 Q 64 34 56 49 Q 48 60 30 58 L -8 50 Q -32 42 -30 18 Z";
        canvas.Translate(196, 256);
        canvas.Scale(3.8f);
        Fill(canvas, whole, "#6BDB7C", "#43B257");
        using var sock = SKPath.ParseSvgPathData(whole);
        // Cuts only what follows: the patches and stripes reach past the outline, to x 70 and -40.
        canvas.ClipPath(sock, antialias: true);
        Fill(canvas, "M 34 10 H 70 V 64 H 26 Q 44 40 34 10 Z", "#55ACFF", "#2F86EA");
        Fill(canvas, "M -40 14 Q -8 18 -4 60 H -40 Z", "#55ACFF", "#2F86EA");
        Line(canvas, "M -30 -48 H 20 M -30 -34 H 20", "#FFD95A", 7);
    }
}
