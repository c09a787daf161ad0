using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

public sealed partial class C4_L14
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tall mirror", 512, () => Group("", 0, 0, 500, 500, Mirror(golden, 0, 490, -245)));
        const string block = "M 8 150 L 90 70 H 504 V 440 H 8 Z";
        Sprite.Paint("great cheese", 512, canvas => Cheese(canvas, block));
        Sprite.Paint("bitten cheese", 512, canvas => Cheese(canvas, "M 8 150 L 90 70 H 150 A 58 58 0 0 0 250 104 A 52 52 0 0 0 346 70 H 504 V 440 H 8 Z"));
        // Who is behind it looks out of the hole.
        Sprite.Paint("cheese with a hole", 512, canvas => Cheese(canvas, block + " M 256 130 A 116 116 0 0 0 256 362 A 116 116 0 0 0 256 130 Z"));
        Sprite.Paint("two pieces of cheese", 512,
            canvas => Cheese(canvas, "M 8 150 L 90 70 H 130 L 104 250 L 128 440 H 8 Z M 384 70 H 504 V 440 H 390 L 412 260 Z"));
        Sprite.Paint("empty plate", 512, canvas => ((Sprite)"crumbs").Paint(canvas, SKRect.Create(0, 230, 512, 300)));
        Sprite.Paint("mirror with cheese", 512, () => Group("", 0, 0, 500, 500, Mirror(golden, 0, 490, -245, Pic("🧀", 0, -40, 190))));
        Sprite.Paint("rainy window", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 66 90 H 446 V 400 H 66 Z", "#6F8CC4", "#B7CBE8");
            for (var i = 0; i < 26; i++) Drawn.Line(canvas, FormattableString.Invariant($"M {90 + i * 67 % 340} {100 + i * 41 % 250} l -9 34"), "#E3F3FF", 7);
            Drawn.Put(canvas, "scenery/window", 0, 6, 500);
        });
        // Each room has furniture of its own colour.
        foreach (var (color, dye) in new (string, float[])[]
        {
            ("red", [1, 0, 0, 0, 1, 0, 0, 0, 1]),
            ("blue", [0, 0, 1, 0, 1, 0, 1, 0, 0]),
            ("golden", [1, 0, 0, .6f, .4f, 0, 0, 0, 1]),
        })
        {
            Sprite.Paint($"{color} sofa", 1024, canvas => Dyed(canvas, "scenery/sofa", SKRect.Create(0, 416, 1024, 608), dye));
            Sprite.Paint($"{color} chair", 512, canvas => Dyed(canvas, "C4/red chair", SKRect.Create(0, 0, 512, 512), dye));
        }
        Sprite.Paint("mouse behind the sofa", () => [Friend("mouse", 0, Pose.Wave, .8f, -150), Pic("🛋️", 0, -90, 590)]);
        Sprite.Paint("mouse's tail", 512,
            canvas => Drawn.Line(canvas, "M 0 400 C 160 470 300 420 300 300 C 300 200 180 200 200 290 C 220 380 440 330 470 120", "#F29DB8", 36));
    }

    // Makes the three colours anew, each out of the three that were there.
    static void Dyed(SKCanvas canvas, Sprite thing, SKRect place, float[] dye)
    {
        using var filter = SKColorFilter.CreateColorMatrix([.. dye.Chunk(3).SelectMany(row => row.Append(0).Append(0)), 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        thing.Paint(canvas, place);
        canvas.Restore();
    }

    static void Cheese(SKCanvas canvas, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.ClipPath(path, antialias: true);
        Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#FFD94F", "#F7AE2B");
        Drawn.Fill(canvas, "M 0 0 H 512 V 150 H 0 Z", "#FFEB9A", "#FFE070");
        foreach (var (x, y, size) in new[] { (70f, 230f, 60f), (60, 370, 90), (200, 410, 50), (440, 220, 80), (460, 380, 60), (340, 420, 40) })
        {
            Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} v .1"), "#D98A1E", size);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x + size * .06f} {y + size * .08f} v .1"), "#F2AE3E", size * .82f);
        }
    }
}
