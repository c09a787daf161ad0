/*
 * Paints pictures that are made of other pictures, paths and masks, and registers them under the
 * names by which they are asked for. Paint runs when the module is loaded and gives each name a
 * drawing function; one that takes about gets what follows the slash in the name, so a single
 * entry serves many animals. Tail, Lake and Pond do the longer drawing. Lake and Pond leave the
 * canvas clipped to their water, so what is drawn after them stays inside it.
 */
namespace Kestova.Camps;

public sealed partial class C3_L06
{
    [ModuleInitializer]
    internal static void Paint()
    {
        const int side = 512;
        SKRect all = new(0, 0, side, side);
        // Thrown at an animal, and only there: "splashed/🐖".
        Sprite.Paint("splashed", side, (canvas, about) =>
        {
            // SrcATop keeps the mud to where something is painted already. Without a layer for the
            // animal alone, the mud would stick to the background as well.
            canvas.SaveLayer();
            ((Sprite)about[0]).Paint(canvas, all);
            using var onIt = new SKPaint { BlendMode = SKBlendMode.SrcATop };
            canvas.SaveLayer(onIt);
            // The face and the tail are left to be seen.
            var (x, y) = about[0] switch { TheMonkey => (.44f, .56f), "🐌" => (.66f, .52f), "🐢" => (.64f, .68f), "🦛" => (.62f, .46f), _ => (.62f, .62f) };
            ((Sprite)"mud that drips").Paint(canvas, SKRect.Create(x * side - 120, y * side - 120, 240, 240));
            // The first Restore lays the mud on the animal, the second lays both on the canvas.
            canvas.Restore();
            canvas.Restore();
        });
        // Upside down, pale and wavy: "in the water/elephant drinks".
        Sprite.Paint("in the water", 768, (canvas, about) =>
        {
            const int strip = 2, size = 768;
            using var pale = new SKPaint { Color = SKColors.White.WithAlpha(190) };
            canvas.SaveLayer(pale);
            // The whole picture is painted 384 times, and each time two rows of it are let
            // through.
            for (var y = 0; y < size; y += strip)
            {
                canvas.Save();
                // The clip comes before the shift, so the strip stays where it is and only its
                // content sways, by 3 at the top and by about 7.6 at the bottom.
                canvas.ClipRect(new(0, y, size, y + strip));
                canvas.Translate(MathF.Sin(y * .07f) * (3 + y * .006f), 0);
                // Turned over about the middle, so row y shows what the picture has at 768 - y.
                canvas.Scale(1, -1, 0, size / 2);
                ((Sprite)about[0]).Paint(canvas, new(0, 0, size, size));
                canvas.Restore();
            }
            canvas.Restore();
        });
        Sprite.Paint("lake at night", 1024, canvas => Lake(canvas, "#6F7FD8", "#2B3486"));
        Sprite.Paint("flood", 1024, canvas =>
        {
            // It is shown wide and low, so its waves are high here.
            var crests = string.Concat(Enumerable.Range(0, 9).Select(i => $" q 30 {-150 - i * 37 % 60} 64 -20 q 32 {90 + i * 23 % 40} 64 20"));
            // Each of the nine waves goes 128 to the right and ends as high as it began, as -20
            // and 20 cancel out. They reach from -64 to 1088, so the sides of the path and the
            // foam on them fall outside the picture. The remainders make the crests uneven but the
            // same each time: -150, -187, -164 and so on.
            using var waves = SKPath.ParseSvgPathData($"M -64 190{crests} V 1090 H -64 Z");
            using var foam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 46, Color = SKColors.White.WithAlpha(210), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
            // Clipped before the foam is drawn, so the outer half of that line is cut away.
            canvas.ClipPath(waves, antialias: true);
            ((Sprite)"scenery/sea").Paint(canvas, new(0, 0, 1024, 1024));
            canvas.DrawPath(waves, foam);
        });
        // Her formed pictures all say what she does.
        Sprite.Paint(muddy, side, canvas => ((Sprite)$"{muddy} stands").Paint(canvas, all));
        Sprite.Paint("tail below the leaves", side, canvas => Tail(canvas, "M 256 0 C 300 130 190 200 230 330 C 260 430 380 420 370 330 C 360 270 300 290 305 335", 46));
        Sprite.Paint("longest tail", 1024, canvas => Tail(canvas,
            "M 120 860 C 330 900 420 820 380 640 C 340 440 180 420 200 300 C 230 160 460 190 480 360 C 500 560 520 720 640 720 C 800 720 700 420 820 360 C 940 310 980 470 890 500 C 840 510 820 460 850 440", 52));
        Sprite.Paint("hanging monkey", 1000, (canvas, about) =>
        {
            // The tail comes first, while the canvas is still upright and whole; the turn and the
            // cut below are meant for the monkey alone.
            Tail(canvas, "M 500 420 C 640 330 330 300 420 190 C 470 130 440 40 500 40 C 565 40 545 130 560 180 C 580 240 660 220 640 165", 40);
            const int middle = 735, half = 400;
            // The turn is about the middle of his square, so he stays in place, head down. From
            // here on the coordinates are turned, too: the corner cut out at 624, 875 is seen at
            // 376, 595 and lies to the upper left of it.
            canvas.RotateDegrees(180, 500, middle);
            // His own tail is too short for this.
            canvas.ClipRect(new(500 + half * .31f, middle + half * .35f, 1000, 2000), SKClipOperation.Difference);
            ((Sprite)$"monkey {about[0]}").Paint(canvas, new(500 - half, middle - half, 500 + half, middle + half));
        });
        // The four numbers are edges, not a size: the water is 972 wide and 176 high.
        Sprite.Paint("stony pond", 1024, canvas => Pond(canvas, new(26, 424, 998, 600)));
        // Somebody has just jumped in.
        Sprite.Paint("big splash", side, () => Group("", 0, 0, 500, 500, Pic("splash", 0, 10, 560), Pic("rubber-duck", 0, 60, 200)));
        // Only what the word means shines.
        Sprite.Paint("long trunk", side, canvas =>
        {
            var whole = SKRect.Create(-40, -50, 600, 600);
            ((Sprite)"elephant sprays").Paint(canvas, whole);
            // A shadow without offset spreads to all sides and so becomes a glow. It is made when
            // the layer is restored.
            using var glow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 0, 9, 9, (Color)"#FFB81F") };
            canvas.SaveLayer(glow);
            ((Sprite)"trunk that sprays").Paint(canvas, whole);
            canvas.Restore();
        });
        Sprite.Paint("long tail", side, canvas => ((Sprite)"hanging monkey/waves").Paint(canvas, all));
    }

    static void Tail(SKCanvas canvas, string path, float thickness) => Drawn.Tube(canvas, path, "#93604C", thickness);

    /// <summary>Water behind an uneven bank.</summary>
    static void Lake(SKCanvas canvas, Color far, Color near)
    {
        // The sides and the bottom lie outside the 1024 of the picture, so the foam is seen along
        // the uneven upper edge alone.
        using var bank = SKPath.ParseSvgPathData("M -90 40 C 120 10 200 50 330 34 C 460 18 520 46 640 40 C 780 32 860 8 1110 36 L 1110 1110 L -90 1110 Z");
        using var foam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 60, Color = (SKColor)(Color)"#FFFFFFB0", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) };
        canvas.ClipPath(bank, antialias: true);
        ((Sprite)"scenery/sea").Paint(canvas, new(0, 0, 1024, 1024));
        canvas.DrawPath(bank, foam);
        using var hour = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1024), [far, near], SKShaderTileMode.Clamp), BlendMode = SKBlendMode.SrcOver };
        // The alpha of the colour weakens the shader: at 190 of 255, about a quarter of the sea
        // and its foam shows through.
        hour.Color = SKColors.White.WithAlpha(190);
        canvas.DrawRect(new(0, 0, 1024, 1024), hour);
    }

    /// <summary>Water with stones around it. What is painted next is seen in it.</summary>
    static void Pond(SKCanvas canvas, SKRect water)
    {
        Color[] stones = ["#D9D3E3", "#C3BBD3", "#E6DACF", "#B5AFC8"];
        const int count = 56;
        for (var i = 0; i < count; i++)
        {
            // Starts at the top, a quarter turn back. SinCos gives the sine first, hence y before
            // x.
            var (y, x) = MathF.SinCos(i * MathF.Tau / count - MathF.PI / 2);
            // The sizes run through 21, 25, 29, 23 and 27 and the colours through four, so the
            // pattern repeats after 20 stones.
            var (wide, color) = (21 + i * 7 % 5 * 2, stones[i * 3 % stones.Length]);
            using var stone = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, -wide * .6f), new(0, wide * .6f), [color.Lighter(.5f), color.Darker(.25f)], SKShaderTileMode.Clamp) };
            canvas.Save();
            canvas.Translate(water.MidX + x * water.Width / 2, water.MidY + y * water.Height / 2);
            canvas.DrawOval(0, 0, wide, wide * .6f, stone);
            canvas.Restore();
        }
        using var edge = new SKPathBuilder();
        edge.AddOval(water);
        using var path = edge.Detach();
        canvas.ClipPath(path, antialias: true);
        ((Sprite)"scenery/sea").Paint(canvas, water);
    }
}
