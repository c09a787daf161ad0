/*
 * Registers the painter of the sprite "waterfall" as soon as the module loads, so no other code
 * has to call it first. The painter builds the scene from back to front, each step covering part
 * of what stands already: rocks, falling water, bushes, pool, loose stones and foam. Its helpers
 * share only the canvas and its coordinates, where x = 512 is the middle.
 */
namespace Kestova.Camps;

/// <summary>"waterfall": a river falls between round rocks into a pool.</summary>
static class Waterfall
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint() => Sprite.Paint("waterfall", 1024, canvas =>
    {
        Rocks(canvas);
        Drawn.Within(canvas, "M 318 210 C 330 128 420 108 512 108 C 604 108 694 128 706 210 C 726 420 740 640 790 880 H 234 C 284 640 298 420 318 210 Z", () => Falling(canvas));
        foreach (var (x, y, size) in new[] { (30f, 130f, 220f), (774, 130, 220), (90, 50, 270), (664, 50, 270) }) Bush(canvas, SKRect.Create(x, y, size, size * .57f));
        Drawn.Within(canvas, "M 32 890 A 480 100 0 0 1 992 890 A 480 100 0 0 1 32 890 Z", () => ((Sprite)"scenery/sea").Paint(canvas, SKRect.Create(32, 790, 960, 200)));
        foreach (var (x, y, size) in new[] { (110f, 860f, 180f), (918, 870, 160), (210, 940, 110), (830, 946, 100) }) Drawn.PutAround(canvas, "🪨", x, y, size);
        // Remainders scatter the foam without chance, so each painting looks the same. x stays
        // within 230 to 793 and y within 812 to 887: for i = 6, 582 % 564 = 18 gives x = 248.
        foreach (var i in Enumerable.Range(0, 60)) Foam(canvas, 230 + i * 97 % 564, 812 + i * 41 % 76, 16 + i * 29 % 32);
    });

    static void Bush(SKCanvas canvas, SKRect box)
    {
        // A layer of its own keeps the fade to the bush; without it, the rocks and water behind
        // would fade too.
        canvas.SaveLayer(box, null);
        ((Sprite)"scenery/bush").Paint(canvas, box);
        Drawn.Fade(canvas, box.Bottom - 34, box.Bottom - 6);
        canvas.Restore();
    }

    static void Rocks(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 190 240 Q 512 60 834 240 L 850 860 H 174 Z", "#8C92AE", "#555B7C");
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            // For side = -1 this mirrors around x = 512, so the rock at 240 also stands at 784.
            canvas.Scale(side, 1, 512, 0);
            foreach (var (x, y, size) in new[] { (240f, 260f, 300f), (160, 350, 260), (250, 460, 310), (160, 580, 290), (250, 700, 330), (160, 790, 290) }) Drawn.PutAround(canvas, "🪨", x, y, size);
            canvas.Restore();
        }
    }

    // Bright where it bends over the edge, and white below.
    static void Falling(SKCanvas canvas)
    {
        using var water = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 100), new(0, 880), [(Color)"#5DB9EC", (Color)"#DDF6FF", (Color)"#8FD6F8", (Color)"#C9EEFD", SKColors.White], [0, .16f, .36f, .7f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(water);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(3, 3) };
        canvas.SaveLayer(soft);
        foreach (var i in Enumerable.Range(0, 90))
        {
            // 37 and 90 share no factor, so the 90 strands get 90 different places from -1 to 1; i
            // = 1 gives 37 / 89 * 2 - 1, about -0.17.
            var at = i * 37 % 90 / 89f * 2 - 1;
            var (from, to) = (110 + i * 53 % 420, 330 + i * 71 % 560);
            using var strand = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeCap = SKStrokeCap.Round,
                StrokeWidth = 5 + i * 13 % 13,
                Color = ((Color)(i % 3 == 0 ? "#4FAEE6" : "#FFFFFF")).Fade(i % 3 == 0 ? .4f : .65f),
            };
            // Here "to" is a length, so the strand ends at from + to. The factor .07 spreads
            // strands outwards as they fall.
            canvas.DrawLine(512 + at * (190 + from * .07f), from, 512 + at * (190 + (from + to) * .07f), from + to, strand);
        }
        canvas.Restore();
    }

    static void Foam(SKCanvas canvas, float x, float y, float radius)
    {
        using var ball = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - radius * .3f, y - radius * .4f), radius * 1.5f, [SKColors.White, (Color)"#F2FBFF", (Color)"#A9D8F4"], [0, .55f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, radius, ball);
    }
}
